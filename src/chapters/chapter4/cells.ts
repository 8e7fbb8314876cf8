/*
 * Holds the two rooms behind the cell doors: one where he searches for gloves and cares for the
 * owl, and one where he makes a plan with Zuro and gets shears out of the brambles. They are
 * joined by items and flags on play: each of two searches gives one glove, the pair reaches into
 * the brambles, and the lamp must stand there first. The helpers set flags, and the looks and
 * conditions in the room tables read them. Both rooms are left through wayOut, which wants the
 * key.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say, talk, think } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { examine, LOCKED_SOUND } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { placeLeak } from './common.ts';
import { type Chapter4, gunIsOff, hasBeatenGuards, owlIsFed, zuroHasNews, zuroIsFree } from './memory.ts';
import { bringZuro, COMPANION, zuroSlipsOut } from './zuro.ts';

const MATTRESS_SOUND = '0MATERASSO.mp3';

// Two gloves

interface Hideout {
  /**
   * Counts the looks he has taken, and so is also the index of the next line.
   */
  counter: 'TMAT2' | 'TPOZZA';
  /** With the last one he has the glove. */
  looks: readonly Line[];
  empty: Line;
  x: number;
}

/**
 * TMAT2 runs from 0 to 4. The third look makes it 3, for which mattressLook gives 1, and the
 * fourth makes it 4, which gives 2 and brings the glove.
 */
const MATTRESS: Hideout = {
  counter: 'TMAT2',
  looks: [LINES.mattress1, LINES.mattress2, LINES.mattress3, LINES.gloveDamp],
  empty: LINES.mattressEmpty,
  x: 300,
};

const HOLE: Hideout = {
  counter: 'TPOZZA',
  looks: [LINES.hole1, LINES.hole2, LINES.hole3, LINES.hole4, LINES.hole5, LINES.hole6, LINES.holeGlove],
  empty: LINES.holeEmpty,
  x: 700,
};

/**
 * Checkpoint 30 restores TMAT2 as 4 and TPOZZA as 7, the lengths of the two lists. Whoever adds a
 * look must raise them too, or a restored game finds one more glove.
 */
const isEmpty = (play: Chapter4, { counter, looks }: Hideout): boolean => play[counter] >= looks.length;

function search(play: Chapter4, hideout: Hideout): void {
  const { counter, looks, empty, x } = hideout;
  if (isEmpty(play, hideout)) {
    say(play, empty);
    return;
  }
  // The line is read before the count goes up, and emptiness is asked again after it. At 3 the
  // mattress gives gloveDamp, the count becomes 4 and the glove comes with the same press. The
  // next press gets only the empty line.
  say(play, looks[play[counter]++]);
  if (isEmpty(play, hideout)) takeGlove(play, x);
}

function takeGlove(play: Chapter4, x: number): void {
  play.things.GUANTOFISICO.create({ layer: 'GUI', x, y: 500, z: 6, animation: 1 });
  strikePose(play, 'bends');
  // Either hideout may come first. The first find gives the single ITEMGUANTO, and the second
  // trades it for ITEMGUANTI. Only then is PRESIGUANTI set, which the brambles' lines ask for.
  if (!carries(play, 'ITEMGUANTO')) {
    takeItem(play, 'ITEMGUANTO');
    return;
  }
  loseItem(play, 'ITEMGUANTO');
  takeItem(play, 'ITEMGUANTI');
  play.PRESIGUANTI = 1;
}

/** As it was, with something that peeps out, and turned over. */
const mattressLook = ({ TMAT2 }: Chapter4) => ({ animation: Math.max(0, TMAT2 - 2) });

// The owl

function comfortOwl(play: Chapter4): void {
  if (owlIsFed(play)) {
    talk(play, 'tolvan', LINES.owlNamed);
    return;
  }
  play.sound.play('0FLYERMORTOPIANGE.mp3');
  // Asked before the guards, since he can have the worms and have beaten the guards at once, and
  // then the worms matter more.
  if (carries(play, 'ITEMVERMI')) say(play, LINES.wormsOffer);
  else if (hasBeatenGuards(play)) talk(play, 'tolvan', LINES.owlInBed);
  else say(play, inTurn(play, LINES.owl1, LINES.owl2, LINES.owl3));
}

function feedOwl(play: Chapter4): void {
  // The owl's look uses this flag as its animation, so it changes from 0 to 1 while the talk is
  // still to come.
  play.FLYERMANGIATO = 1;
  loseItem(play, 'ITEMVERMI');
  play.sound.playIfSilent('0OWLEAT.mp3');
  converse(play, [
    ['tolvan', LINES.owlRecovers],
    ['tolvan', LINES.owlNamed],
  ]);
}

// Doors

/** It belongs to this room, and to its door: whoever goes on from a saved place has not just come in. */
function sayOnEntering(play: Chapter4, line: Line): void {
  if (play.change && !hasSaid(play, line)) say(play, line);
}

/** It has shut behind him, and only the key opens it. */
function wayOut(on: ThingName, outside: ThingName, shut: Line): Hotspot<Chapter4> {
  const leave = (play: Chapter4) =>
    travel(play, 'SECURITY1', outside, { facing: RIGHT, sound: '0PORTAXELLA.mp3' });
  // A plain press only plays the locked sound and says the line. Using the key on the door is what
  // takes him to the matching door in SECURITY1.
  return {
    on,
    name: LINES.nameCellDoor,
    // As far as the wall lets him walk.
    within: 130,
    isWay: true,
    act: examine(shut, { sound: LOCKED_SOUND, channel: 'doors' }),
    use: { ITEMCHIAVEPRIG: leave },
  };
}

export const OWN_CELL: Room<Chapter4> = {
  things: [
    at('CELLASX', 0, 0),
    at('MATERASSO2', 220, 540, { z: 2, look: mattressLook }),
    at('OWL', 475, 540, {
      z: 2,
      // It sits up as soon as it has eaten. When he leaves, Zuro takes it into his arms.
      starts: (play) => !owlIsFed(play) && (hasBeatenGuards(play) ? { x: 330, y: 510, z: 3 } : true),
      look: (play) => ({ animation: play.FLYERMANGIATO }),
    }),
    at('POZZAPRIG', 660, 400, { z: 2 }),
    at('PORTACELLAIN', 1000, 240, { z: 1 }),
  ],
  hotspots: [
    {
      on: 'OWL',
      name: LINES.nameOwl,
      act: comfortOwl,
      use: { ITEMVERMI: feedOwl },
    },
    {
      on: 'MATERASSO2',
      when: (play) => !zuroHasNews(play),
      name: LINES.nameMattress,
      act(play) {
        play.sound.playIfSilent(MATTRESS_SOUND);
        search(play, MATTRESS);
      },
    },
    {
      on: 'POZZAPRIG',
      name: (play) => (gunIsOff(play) ? undefined : LINES.nameExcavation),
      act: (play) => search(play, HOLE),
      use: {
        ITEMSCUDO: examine((play) => (isEmpty(play, HOLE) ? LINES.holeEmpty : LINES.holeLit)),
        ITEMPALA: examine(LINES.holeDug),
        ITEMPICCONE: examine(LINES.holeDug),
      },
    },
    { on: 'CELLASX', at: [170, 490], name: LINES.nameCandle, act: examine(LINES.candle) },
    wayOut('PORTACELLAIN', 'PORTACELLA', LINES.keyToLeave),
    COMPANION,
  ],
  enter(play) {
    placeLeak(play, 1100);
    bringZuro(play);
    sayOnEntering(play, LINES.doorTurned);
  },
};

// The brambles

const isLit = (play: Chapter4): boolean => play.LUCEPOSATA === 1;
/**
 * 0 in the dark, 1 lit with the shears still inside, 3 lit and emptied. Without the lamp it is 0,
 * whatever CESOIEPRESE says.
 */
const bramblesLook = (play: Chapter4) => ({ animation: isLit(play) ? (play.CESOIEPRESE === 1 ? 3 : 1) : 0 });

/**
 * Goes with the redGlimmer line in lookAtBrambles. With the pair he thinks nothing, with one glove
 * he misses the other, and with none he wants gloves.
 */
function missGloves(play: Chapter4): void {
  if (play.PRESIGUANTI === 1) return;
  think(play, carries(play, 'ITEMGUANTO') ? LINES.otherGlove : LINES.needGloves);
}

function lookAtBrambles(play: Chapter4): void {
  const { shearsGone, gardening, bramblesEmpty } = LINES;
  if (play.CESOIEPRESE === 1) say(play, inTurn(play, shearsGone, gardening, bramblesEmpty));
  else if (!isLit(play)) say(play, play.PRESIGUANTI === 1 ? LINES.glovesDark : LINES.thorns);
  else say(play, inTurn(play, LINES.nowISee, [LINES.redGlimmer, missGloves], LINES.rummage));
}

function placeLamp(play: Chapter4): void {
  play.LUCEPOSATA = 1;
  // The lamp leaves his items here, and SCUDOFISICO takes its place in the room through its isLit
  // condition.
  loseItem(play, 'ITEMSCUDO');
  strikePose(play, 'bends');
  play.sound.playIfSilent('0EXDETENUTOLUCE.mp3');
  say(play, LINES.lightReveals);
}

function reachIntoBrambles(play: Chapter4): void {
  // The gloves alone are not enough. In the dark, or with the shears already taken, using them is
  // no more than a look; without the second test he would be given the shears again.
  if (!isLit(play) || play.CESOIEPRESE === 1) {
    lookAtBrambles(play);
    return;
  }
  play.CESOIEPRESE = 1;
  strikePose(play, 'bends');
  takeItem(play, 'ITEMCESOIE');
  say(play, LINES.shearsFound);
  checkpoint(play, 30);
}

/**
 * FREDLIBERATO is set when the talk ends, not when it begins, so both lines are spoken before the
 * plan counts.
 */
function makePlan(play: Chapter4): void {
  converse(
    play,
    [
      ['tolvan', LINES.plan1],
      ['zuro', LINES.plan2],
    ],
    { end: () => (play.FREDLIBERATO = 1) },
  );
}

export const ZUROS_CELL: Room<Chapter4> = {
  things: [
    at('CELLADX', 0, 0),
    at('MUROCELLAART', 380, 180, { z: 1 }),
    at('CELLASBARREIN', 880, 180, { z: 1 }),
    at('PPCELLADX', 0, 100, { layer: 'PP' }),
    at('PPCELLADX2', 1170, 100, { layer: 'PP' }),
    at('PPERBA', 0, 600, { layer: 'PP', z: 1 }),
    at('MATERASSO', 180, 540, { z: 2 }),
    at('ZURO', 450, 330, { z: 2, starts: (play) => !zuroIsFree(play) }),
    at('EXDETENUTO', 680, 320, { z: 2, look: bramblesLook }),
    at('SCUDOFISICO', 680, 500, { z: 4, animation: 2, when: isLit }),
    at('PORTACELLA2DX', 1000, 240, { z: 1 }),
  ],
  hotspots: [
    {
      on: 'ZURO',
      when: (play) => !zuroIsFree(play),
      name: LINES.nameZuro,
      act: makePlan,
    },
    {
      on: 'MATERASSO',
      name: LINES.nameMattress,
      act: examine(LINES.zuroMattress, { sound: MATTRESS_SOUND }),
    },
    {
      on: 'MUROCELLAART',
      when: zuroIsFree,
      name: LINES.nameDrawings,
      act: examine(LINES.wallDrawings, { pose: 'looksUp' }),
    },
    {
      on: 'EXDETENUTO',
      name: LINES.nameBramble,
      act: lookAtBrambles,
      use: { ITEMSCUDO: placeLamp, ITEMGUANTI: reachIntoBrambles, ITEMCESOIE: examine(LINES.gardening) },
    },
    wayOut('PORTACELLA2DX', 'PORTACELLADX', LINES.keyToLeaveZuro),
    COMPANION,
  ],
  enter(play) {
    placeLeak(play, 1100);
    bringZuro(play);
    // Chosen by how things stand as he comes in. Each of the two lines is said once, so a visit
    // before Zuro is free does not use up the one for afterwards.
    sayOnEntering(play, zuroIsFree(play) ? LINES.inAgain : LINES.firstFreeZuro);
  },
  rules: zuroSlipsOut,
};
