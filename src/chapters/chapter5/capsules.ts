/*
 * Builds the three capsule rooms, where creatures wait behind glass and Freedom joins Tolvan. Two
 * tables of creature facts supply the placements, the hotspots for the fallen and the
 * CapsuleMonster foes made on entering the second and third rooms. What has happened is kept on
 * the play object, in the dead flags, brokenCapsules, owlWalks, TAPPRESO and SOLEACCESO, and the
 * rooms read it from there when they are entered again. The first room also depends on the
 * library: its carpet can be taken once the window there is no longer whole.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { ThingName } from '../../content/things.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { inTurn, say, think } from '../../framework/interface/text-boxes.ts';
import { hasCheckpoint, hasCoin } from '../../framework/progress.ts';
import { examine, examineCamera } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Placement, type Room } from '../../framework/story/facts.ts';
import { CapsuleMonster, type MonsterFacts } from './capsule-monster.ts';
import { bringFreedom, commonRules, FREEDOM, followWalker, lookAtOwl, passage } from './common.ts';
import { type Chapter5, windowIsBroken, windowIsWhole } from './memory.ts';

/** The pictures of a creature carry its number, but for those of the first. */
function monster(
  number: 1 | 2 | 3 | 4 | 5,
  facts: Pick<MonsterFacts, 'dead' | 'capsule' | 'within'> & Partial<MonsterFacts>,
): MonsterFacts {
  // The suffix goes into three names, so 3 gives TECAMONSTER3, TECAMONVETRI3 and VETRI3. The facts
  // are spread last in the result, so what a row passes wins over the defaults: the fourth
  // creature has growls 10 and reels 3 instead of 7 and 2.5.
  const suffix = number === 1 ? '' : number;
  return {
    monster: `TECAMONSTER${suffix}`,
    burst: `TECAMONVETRI${suffix}`,
    shards: `VETRI${suffix}`,
    growls: 7,
    cries: 8,
    reels: 2.5,
    ...facts,
  };
}

/**
 * CAPSULES_TWO picks these rows by index to place their capsules, so their order must not change
 * on its own. The row of creature 5 adds a `wakes` test that ties it to the broken library window.
 */
const MONSTERS = [
  monster(1, { dead: 'TECAMONST1MORTO', capsule: 'TECA3', within: 300 }),
  monster(2, { dead: 'TECAMONST2MORTO', capsule: 'TECA5', within: 300 }),
  monster(5, { dead: 'TECAMONST5MORTO', capsule: 'TECAF', within: 200, wakes: windowIsBroken }),
];
/**
 * The creatures of the third room, again placed by index: the first row at 710, the second at
 * 1060. Both share the mark 1450 but have their own growls and cries.
 */
const PAIR = [
  monster(3, { dead: 'TECAMONST3MORTO', capsule: 'TECA7', within: 100, mark: 1450, growls: 8, cries: 9 }),
  monster(4, {
    dead: 'TECAMONST4MORTO',
    capsule: 'TECA8',
    within: 100,
    mark: 1450,
    growls: 10,
    cries: 11,
    reels: 3,
    isPulled: true,
  }),
];

/** Its creature is out, dead or alive. */
const isBroken = (play: Chapter5, { capsule, dead }: MonsterFacts): boolean =>
  play[dead] === 1 || play.brokenCapsules.includes(capsule);

/** A capsule and its glow. */
const capsule = (x: number, facts: MonsterFacts): Placement<Chapter5>[] => [
  at(facts.capsule, x, 230, { z: 2, look: (play) => ({ animation: isBroken(play, facts) ? 1 : 0 }) }),
  at('LUCICAP5', x - 20, 210, { z: 10, opacity: 90 }),
];

/**
 * Answers for a capsule by its name alone, without a row of facts. That is why it also serves TECA
 * in the first room, which belongs to no creature.
 */
const capsuleOf = (on: ThingName): Hotspot<Chapter5> => {
  // The glass is judged by the picture on show, where frame 0 is whole. A capsule that is not
  // there gives undefined, which counts as broken.
  const isWhole = (play: Chapter5) => play.things[on].first?.animation === 0;
  const look = (play: Chapter5) =>
    isWhole(play) ? LINES.capsule : inTurn(play, LINES.brokenCapsule, LINES.capsuleGlass);
  // A weapon gets its own answer on whole glass; on broken glass it falls back to the same texts
  // as a plain look.
  const threaten = examine((play: Chapter5) => (isWhole(play) ? LINES.weaponOnGlass : look(play)));
  return {
    on,
    name: LINES.nameCapsule,
    act: examine(look),
    use: { ITEMPICCONE: threaten, ITEMSPADA: threaten },
  };
};

/** What lies before a broken capsule. */
const lookAtFallen = ({ monster, dead }: MonsterFacts): Hotspot<Chapter5> => ({
  on: monster,
  // A creature that has broken out but still lives has no such hotspot, although isBroken already
  // holds for its capsule.
  when: (play) => play[dead] === 1,
  top: 500,
  name: LINES.nameFallen,
  act: examine([LINES.fallen1, LINES.fallen2], { pose: 'bends' }),
});

/**
 * Replaces the whole list of foes with one per row, in the order of the table. Rows of dead
 * creatures are passed on as well; nothing is filtered here.
 */
const wake = (play: Chapter5, facts: readonly MonsterFacts[]): void => {
  play.foes = facts.map((row) => new CapsuleMonster(play, row));
};

// The first room: the carpet, and Freedom

/** From now on Freedom comes along, and is seen on his way. */
function getUp(play: Chapter5): void {
  // The resting figure OWLC5 has the opposite condition, so this flag decides which of the two
  // figures of Freedom belongs in the room. It also makes bringFreedom place him in the rooms
  // entered from now on.
  play.owlWalks = true;
  think(play, LINES.owlUp);
  play.gaze = play.things.FREDC5.create({ x: 1960, y: 460, z: 5, animation: 2 }).middle[0];
}

function lookAtCarpet(play: Chapter5): void {
  // While the library window is whole he merely looks at the carpet. So whoever carries it has a
  // window to cover, and coverWindow need not check that again.
  if (windowIsWhole(play)) {
    say(play, LINES.carpetLook);
    return;
  }
  // The same flag chooses the carpet's picture and switches off its hotspot, so it cannot be taken
  // twice.
  play.TAPPRESO = 1;
  takeItem(play, 'ITEMTAPPETO');
  say(play, LINES.carpetTaken);
  // Who comes back there finds the last monster dead.
  if (play.TECAMONST5MORTO === 1) checkpoint(play, 80);
  // Whoever has run away from the last monster is not left alone either.
  if (!play.owlWalks) getUp(play);
}

export const CAPSULES_ONE: Room<Chapter5> = {
  things: [
    at('FONDOTECHE1', 0, 0),
    at('TECHE1SX', 75, 250, { z: 1 }),
    at('LCS1', 430, 160, { z: 1 }),
    at('TAPPETO', 650, 560, { z: 2, look: (play) => ({ animation: play.TAPPRESO }) }),
    at('TECA', 930, 230, { z: 2 }),
    at('LUCICAP5', 910, 210, { z: 10, opacity: 90 }),
    at('TELECAMERAC5', 1290, 150, { z: 1 }),
    at('BUCO', 1640, 160, { z: 1 }),
    at('OWLC5', 1950, 480, { z: 3, when: (play) => !play.owlWalks }),
  ],
  hotspots: [
    passage('TECHE1SX', LINES.nameLoophole, ['TECHE2', 'TECHE2DX']),
    {
      on: 'LCS1',
      within: 200,
      name: LINES.nameSign,
      act: examine([LINES.sign1a, LINES.sign1b, LINES.jellyOnJacket]),
    },
    { on: 'TAPPETO', when: (play) => play.TAPPRESO === 0, name: LINES.nameCarpet, act: lookAtCarpet },
    capsuleOf('TECA'),
    { on: 'TELECAMERAC5', within: 220, name: LINES.nameCamera, act: examineCamera },
    {
      on: 'BUCO',
      within: 120,
      name: LINES.nameOrangeTree,
      act: examine(LINES.orangeTree, { pose: 'looksUp' }),
    },
    { on: 'OWLC5', name: LINES.nameOwl, act: (play) => lookAtOwl(play, LINES.owlResting) },
    FREEDOM,
  ],
  enter(play) {
    // Freedom gets up here when the fifth creature is dead and he does not walk yet. In the other
    // cases bringFreedom decides, and that does nothing as long as owlWalks is false.
    if (play.TECAMONST5MORTO === 0 || play.owlWalks) bringFreedom(play);
    else getUp(play);
  },
  rules(play) {
    commonRules(play);
    // Keeps the gaze on Freedom while he moves. Without the test for undefined it would be set
    // again on every pass, and followWalker could not end it for good.
    if (play.gaze !== undefined) play.gaze = play.things.FREDC5.first?.middle[0];
    followWalker(play);
    // Saved place 10 doubles as the sign that the arrival thought has been shown: once it is in
    // the store, this is skipped.
    if (!play.isFree || hasCheckpoint(play.game.store, play.NUMCAPITOLO, 10)) return;
    checkpoint(play, 10);
    think(play, LINES.arrival);
  },
};

export const CAPSULES_TWO: Room<Chapter5> = {
  things: [
    at('FONDOTECHE2', 0, 0),
    at('TECHE2SX', 75, 250, { z: 1 }),
    at('LCS2', 1650, 160, { z: 1 }),
    at('TECHE2DX', 1960, 250, { z: 1 }),
    ...capsule(1350, MONSTERS[0]),
    ...capsule(770, MONSTERS[1]),
    ...capsule(560, MONSTERS[2]),
    at('BOLLE', 580, 260, { z: 3, when: (play) => !isBroken(play, MONSTERS[2]) }),
  ],
  hotspots: [
    passage('TECHE2SX', LINES.nameCapsules3, ['TECHE3', 'TECHE3DX']),
    capsuleOf('TECAF'),
    capsuleOf('TECA5'),
    capsuleOf('TECA3'),
    ...MONSTERS.map(lookAtFallen),
    { on: 'LCS2', within: 200, name: LINES.nameSign, act: examine(LINES.sign2) },
    passage('TECHE2DX', LINES.nameCapsules1, ['TECHE1', 'TECHE1SX']),
    FREEDOM,
  ],
  enter(play) {
    wake(play, MONSTERS);
    bringFreedom(play);
  },
  // When the first has fallen the second still waits behind its glass: the fight goes on.
  fight(play) {
    // A creature that is awake is enough for a fight. Otherwise the two flags must differ: 1 and 0
    // keep it on, while 0 and 0 or 1 and 1 do not. The fifth creature counts only while awake.
    const helps = play.foes.some(({ isAwake }) => isAwake);
    return { isOn: helps || play.TECAMONST1MORTO !== play.TECAMONST2MORTO, helps };
  },
  rules: commonRules,
};

// The third room: a tile behind which there is something

const isCoinTaken = (play: Chapter5): boolean => hasCoin(play.game.store, play.NUMCAPITOLO);

/**
 * SOLEACCESO goes from 0, shut, to 1, shining, when ICONAS is pressed in the library, and to 2,
 * open, here. The coin is placed at 2, unless it has been taken already.
 */
function openTile(play: Chapter5): void {
  if (play.SOLEACCESO === 0) {
    say(play, LINES.sunTileShut);
    return;
  }
  // A tile that is already open skips this, so the sound is not repeated and just the text
  // follows.
  if (play.SOLEACCESO === 1) {
    play.SOLEACCESO = 2;
    play.sound.play('0MATTONELLA.mp3');
  }
  say(play, isCoinTaken(play) ? LINES.sunTileEmpty : LINES.sunTile);
}

export const CAPSULES_THREE: Room<Chapter5> = {
  things: [
    at('FONDOTECHE3', 0, 0),
    at('TECHE3SX', 75, 250, { z: 1 }),
    at('TELECAMERAC5B', 410, 150, { z: 1 }),
    ...capsule(710, PAIR[0]),
    ...capsule(1060, PAIR[1]),
    at('MATTONELLASOLE', 1305, 380, { z: 1, look: (play) => ({ animation: play.SOLEACCESO }) }),
    at('DKCOIN', 1320, 395, { z: 2, when: (play) => play.SOLEACCESO === 2 && !isCoinTaken(play) }),
    at('LCS3', 1650, 160, { z: 1 }),
    at('TECHE3DX', 1960, 250, { z: 1 }),
  ],
  hotspots: [
    passage('TECHE3SX', LINES.nameHall, ['LABHALL', 'PORTALABEX']),
    { on: 'TELECAMERAC5B', within: 220, name: LINES.nameCamera, act: examineCamera },
    capsuleOf('TECA7'),
    capsuleOf('TECA8'),
    ...PAIR.map(lookAtFallen),
    {
      on: 'MATTONELLASOLE',
      // A secret, until it shines.
      name: (play) => (play.SOLEACCESO === 1 ? LINES.nameSunTile : undefined),
      act: openTile,
    },
    { on: 'LCS3', within: 200, name: LINES.nameSign, act: examine(LINES.sign3) },
    passage('TECHE3DX', LINES.nameCapsules2, ['TECHE2', 'TECHE2SX']),
    FREEDOM,
  ],
  enter(play) {
    // The coin is looked up in the store, not in this play. If it is there, the tile stands open
    // from the start, and ICONAS no longer changes it, since that needs a 0.
    if (isCoinTaken(play)) play.SOLEACCESO = 2;
    wake(play, PAIR);
    bringFreedom(play);
  },
  rules: commonRules,
};
