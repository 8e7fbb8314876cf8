/*
 * Runs the same stretch of corridor in two states: first seen from behind the bars of the left
 * cell, then open for him to walk. Entering picks the foe, a CellEscape while he is locked in or a
 * FuriousGuard while the guard lives, and each of the two hotspot lists is tied to one state by
 * isLockedIn or isOut. The first list hands presses on to the CellEscape in play.foes. The second
 * changes flags on play, and the places, looks and conditions of the things read those flags back,
 * so most figures follow without being told.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Line } from '../../content/line.ts';
import { dungeon } from '../../content/rooms.ts';
import type { ThingName } from '../../content/things.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { inTurn, say, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { type Call, door, examine, LOCKED_SOUND } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import { CellEscape, mouseRules } from './cell-escape.ts';
import { asItFell, HEAP_TOP, lamp, placeLeak } from './common.ts';
import { FuriousGuard } from './furious-guard.ts';
import {
  type Chapter4,
  guardLives,
  gunIsOff,
  hasBeatenGuards,
  hasCard,
  hasShovel,
  isOut,
  mayDig,
  owlIsFed,
  zuroHasNews,
  zuroIsFree,
} from './memory.ts';
import { bringZuro, COMPANION, HANGS_HEAD, talkToZuro, tellOfOwl } from './zuro.ts';

/**
 * The worms lie open when PICCONA reaches this. Four digs lead from 1 to 5, one for each line in
 * digAtTree, so a further dig line needs a higher number here and in checkpoint 60, which restores
 * PICCONA as 5.
 */
const WORMS_BARE = 5;

const isLockedIn = (play: Chapter4): boolean => !isOut(play);
/**
 * Finds nothing once he is out, because watchDoor swaps the whole foe list for a FuriousGuard.
 * That is why the hotspots call the result with a question mark.
 */
const escapeOf = (play: Chapter4) => play.foes.find((foe) => foe instanceof CellEscape);

const aboutGuard = (play: Chapter4): Line => inTurn(play, LINES.guardFirst, LINES.guardLeaps);

interface CellDoor {
  /** The cell, and the same door from inside. */
  leadsTo: readonly ['CELLASX' | 'CELLADX', ThingName];
  shut: Line;
}

/** It falls shut behind him, and wants the key each time. */
const cellDoor = (on: ThingName, { leadsTo, shut }: CellDoor): Hotspot<Chapter4> =>
  door(on, LINES.nameCellDoor, leadsTo, {
    sound: '0PORTAXELLA.mp3',
    // The order decides. While the guard lives, even the key gets only a line about him. After
    // that a selected key gives undefined, so nothing keeps the door shut, and anything else gets
    // the locked sound and this door's own line.
    shut(play) {
      if (guardLives(play)) return aboutGuard(play);
      if (play.selected === 'ITEMCHIAVEPRIG') return undefined;
      play.sound.play(LOCKED_SOUND, { channel: 'doors' });
      return shut;
    },
    key: ['ITEMCHIAVEPRIG'],
  });

// The leg trap

/** He lifts it, or puts it down again. */
function moveTrap(play: Chapter4): void {
  if (play.TRAPANIM === 1) {
    play.TRAPANIM = 0;
    return;
  }
  // 5 lasts for the time he is busy lifting. The two trap hotspots ask for 0 and for 1, so neither
  // answers a press until the callback sets 1 and the trap counts as carried.
  play.TRAPANIM = 5;
  play.TRAPSPOST = 1;
  busyFor(play, 1, () => (play.TRAPANIM = 1));
}

/**
 * While he carries it the trap's own figure is hidden, but the room's rules keep moving it along
 * with him, so it shows up again where he puts it down. The trap starts only with SKELETONMORTO at
 * 0, so animation 2 belongs to the visit in which the guard dies.
 */
const trapLook = ({ SKELETONMORTO, TRAPANIM }: Chapter4) => ({
  animation: SKELETONMORTO === 1 ? 2 : 0,
  visible: TRAPANIM !== 1,
});

// Shovel, card, worms

const shovelIsInSight = (play: Chapter4): boolean => play.PALAINVISTA > 0 && !hasShovel(play);

/**
 * It takes two presses. The first turns PALAINVISTA from 1 to 2, which changes the hotspot's name
 * and the shovel's look, and the second takes the shovel. At 0 the hotspot is closed.
 */
function searchUnderCamera(play: Chapter4): void {
  if (play.PALAINVISTA === 1) {
    play.PALAINVISTA = 2;
    play.sound.play('0PALATROVATRA.mp3');
  } else {
    play.PALAPRESA = 1;
    takeItem(play, 'ITEMPALA');
  }
  strikePose(play, 'bends');
}

/**
 * The card is placed through starts and has no when, so clearing TESSERAUTILE closes its hotspot
 * but leaves the figure lying there. Hence the delete. The shovel needs none, as its figure hangs
 * on shovelIsInSight.
 */
function takeCard(play: Chapter4): void {
  play.TESSERINAVPRESA = 1;
  play.TESSERAUTILE = 0;
  play.things.TESSERINAV.delete();
  strikePose(play, 'bends');
  takeItem(play, 'ITEMTESSERAVIOLA');
  checkpoint(play, 40);
}

function digAtTree(play: Chapter4): void {
  if (!mayDig(play) || play.PICCONA >= WORMS_BARE) {
    lookAtTree(play);
    return;
  }
  // The line is picked before the count goes up: PICCONA 1 gives dig1 and becomes 2, PICCONA 4
  // gives dig4 and becomes 5, where the worms appear.
  const found = [LINES.dig1, LINES.dig2, LINES.dig3, LINES.dig4][play.PICCONA - 1];
  play.PICCONA++;
  // Zuro stands on the right of the tree, and would like to keep his nose.
  play.DIREZIONE = play.avatar.middle[0] < 860 ? RIGHT : LEFT;
  strikePose(play, 'pickaxe');
  play.sound.play('0SPRANGATA.mp3');
  say(play, found);
}

/**
 * VERMIPRESI closes the hotspot but does not remove the figure, whose condition reads PICCONA
 * alone. It only moves the animation from 0 to 1.
 */
function takeWorms(play: Chapter4): void {
  play.VERMIPRESI = 1;
  takeItem(play, 'ITEMVERMI');
  play.sound.play('0VERMI.mp3');
  say(play, LINES.wormsTaken);
}

/**
 * This and digAtTree call each other without looping: it hands on only when he may dig and PICCONA
 * is 2 to 4, which is just where digAtTree does not hand back. So the first dig needs the pickaxe
 * used on the tree, and after that a plain press goes on digging.
 */
function lookAtTree(play: Chapter4): void {
  const isHungry = mayDig(play) && play.VERMIPRESI === 0;
  if (isHungry && play.PICCONA > 1 && play.PICCONA < WORMS_BARE) digAtTree(play);
  else if (isHungry) say(play, inTurn(play, LINES.noFruit, LINES.digHint));
  else if (zuroHasNews(play) && !mayDig(play)) tellOfOwl(play);
  else say(play, LINES.bananaTree);
}

// The passage

/** Who keeps him from leaving. */
function heldBack(play: Chapter4): Line | Call | undefined {
  // The first reason that holds is the one he hears, and falling through them all gives undefined,
  // which leaves the way free. The card counts only once he has the shovel; before that he may
  // pass without it.
  if (guardLives(play)) return aboutGuard(play);
  if (!zuroIsFree(play)) {
    play.sound.playIfSilent('0SADMANCRY.mp3');
    return ['zuro', LINES.zuroPlea];
  }
  if (hasShovel(play) && !hasCard(play)) {
    return ['zuro', inTurn(play, LINES.zuroCalls, LINES.calledForCard)];
  }
}

/** What holds for all of them is said once. */
const during = (holds: (play: Chapter4) => boolean, hotspots: Hotspot<Chapter4>[]): Hotspot<Chapter4>[] =>
  hotspots.map((hotspot) => ({
    ...hotspot,
    // A hotspot without a condition of its own gives undefined here, which counts as yes, and only
    // false closes it. The shared condition is asked first, so the hotspot's own one is not run in
    // the wrong state.
    when: (play) => holds(play) && hotspot.when?.(play) !== false,
  }));

const CELL_HOTSPOTS: Hotspot<Chapter4>[] = [
  {
    on: 'SKELETON',
    within: 130,
    anyHeight: true,
    first: true,
    // Holds from the moment the guard bends until takeKey sets CHIAVEPRESA or he walks on.
    when: (play) => escapeOf(play)?.keyHangsFree === true,
    name: LINES.nameKey,
    act: (play) => escapeOf(play)?.takeKey(),
  },
  {
    on: 'BANANAFISICA',
    anyHeight: true,
    name: LINES.nameBanana,
    act: examine(LINES.mouseBait),
  },
  {
    on: 'OWL',
    anyHeight: true,
    // Now only the key counts, and nobody's name hides how it flies up.
    when: (play) => !escapeOf(play)?.guardBends,
    name: LINES.nameOwl,
    act: examine([LINES.owl1, LINES.owl2, LINES.owl3], { sound: '0FLYERMORTOPIANGE.mp3' }),
  },
  {
    on: 'FOGLIABANANO',
    at: [350, 450],
    anyHeight: true,
    name: LINES.nameLeaf,
    act: (play) => escapeOf(play)?.pullLeaf(),
  },
  {
    on: 'PORTACELLA',
    anyHeight: true,
    name: LINES.nameCellDoor,
    // A bare press never opens the door; the key has to be used on it. Even then he is still
    // locked in, until a jump past the trap lets watchDoor set him free.
    act: (play) => escapeOf(play)?.tryDoor(),
    use: { ITEMCHIAVEPRIG: (play) => escapeOf(play)?.unlock() },
  },
];

const BLOCK_HOTSPOTS: Hotspot<Chapter4>[] = [
  {
    on: 'TRAP',
    anyHeight: true,
    first: true,
    // Only a trap at rest can be lifted, and only while the guard lives. The entry below does not
    // ask about the guard, so a trap still in his hands can be put down later.
    when: (play) => guardLives(play) && play.TRAPANIM === 0,
    name: LINES.nameTrap,
    act: moveTrap,
  },
  {
    on: 'TRAP',
    anyHeight: true,
    first: true,
    when: (play) => play.TRAPANIM === 1,
    name: LINES.namePutTrap,
    // Over his head, and not before what he carries.
    top: 330,
    act: moveTrap,
  },
  {
    on: 'TESSERINAV',
    within: 180,
    first: true,
    when: (play) => play.TESSERAUTILE === 1,
    name: LINES.nameCard,
    act: takeCard,
  },
  {
    on: 'VERMIFISICI',
    within: 150,
    first: true,
    when: (play) => play.PICCONA === WORMS_BARE && play.VERMIPRESI === 0,
    name: LINES.nameWorms,
    act: takeWorms,
  },
  {
    on: 'PALAFISICA',
    first: true,
    when: shovelIsInSight,
    name: (play) => (play.PALAINVISTA === 2 ? LINES.nameShovel : LINES.nameSearchShovel),
    act: searchUnderCamera,
  },
  {
    on: 'TELECAMERALATICH4',
    within: 240,
    name: LINES.nameCamera,
    act: examine((play) => (gunIsOff(play) ? LINES.cameraStill : LINES.watched)),
  },
  { on: 'ALERTCROC', within: 150, name: LINES.nameWarning, act: examine(LINES.warningSign) },
  cellDoor('PORTACELLA', {
    leadsTo: ['CELLASX', 'PORTACELLAIN'],
    shut: LINES.ownDoorShut,
  }),
  {
    on: 'BANANO',
    // The same test leads lookAtTree to tellOfOwl, so the name shown and the answer given agree.
    // Change both together.
    name: (play) => (zuroHasNews(play) && !mayDig(play) ? LINES.nameZuro : LINES.nameBananaTree),
    act: lookAtTree,
    use: {
      ITEMPICCONE: digAtTree,
      ITEMPALA: examine(LINES.shovelTooWide),
      ITEMCESOIE: examine(LINES.treeSpared),
    },
  },
  door('SECURITYROOM', LINES.nameCorridor, ['SURVEILLANCE', 'TORNASECURITY1'], {
    within: 220,
    sound: '0STEPS.mp3',
    shut: heldBack,
  }),
  {
    on: 'ZURO',
    when: (play) => !owlIsFed(play),
    name: LINES.nameZuro,
    act: (play) => (guardLives(play) ? say(play, aboutGuard(play)) : talkToZuro(play)),
    use: {
      ITEMCHIAVEPRIG: examine(LINES.keyForDoor),
      ITEMVERMI: examine(LINES.zuroNotHungry, { by: 'zuro' }),
    },
  },
  cellDoor('PORTACELLADX', {
    leadsTo: ['CELLADX', 'PORTACELLA2DX'],
    shut: LINES.zuroDoorShut,
  }),
  {
    on: 'MICE',
    when: (play) => play.SKELETONMORTO === 1 && !zuroHasNews(play),
    name: LINES.nameMouse,
    act: examine(LINES.mouse),
  },
  {
    on: 'SKELETON2',
    when: (play) => play.SKELETONMORTO === 1,
    top: HEAP_TOP,
    name: LINES.nameGuard,
    act: examine(LINES.guardSearched, { pose: 'bends' }),
  },
  {
    on: 'PILASCHELETRI',
    name: LINES.nameBones,
    act: examine([LINES.bones1, LINES.bones2, LINES.bones3], { sound: '0BONES.mp3', pose: 'bends' }),
    use: { ITEMPALA: examine(LINES.bonesNoWorms), ITEMPICCONE: examine(LINES.bonesNoWorms) },
  },
  {
    on: 'TELECAMERALATICH42',
    within: 240,
    name: LINES.nameCamera,
    act: examine(LINES.watched),
  },
  COMPANION,
];

/**
 * At 3 the bars cover him, since enter sets his z to 1. When he jumps out, watchDoor gives him 5
 * and the bars drop to 1, behind him.
 */
const behindBars = (play: Chapter4) => ({ z: isLockedIn(play) ? 3 : 1 });

/** Locked in, at large, at the tree with his news: so Zuro waits here, until the owl has eaten. */
const zuroPlace = (play: Chapter4) => {
  // The first case that holds wins, and false means no figure here. In his cell z 1 keeps him
  // behind SBARREDX at 2, and by the tree z 5 puts him before BANANO at 3 and CASCOBANANE at 4.
  if (owlIsFed(play)) return false;
  if (!zuroIsFree(play)) return { x: 1490, y: 290, scale: 0.8, z: 1 };
  if (!hasBeatenGuards(play)) return { x: 1400, y: 330 };
  return { x: 950, y: 330, mirrored: true, z: 5, animation: mayDig(play) ? HANGS_HEAD : 0 };
};

export const CELL_BLOCK: Room<Chapter4> = {
  things: [
    at('FONDOSECURITY1', 0, 0),
    at('FRONTROOTS', 2000, -10, { layer: 'PP' }),
    at('FRONTVINE', 2700, -20, { layer: 'PP' }),
    ...[250, 890, 1530].flatMap(lamp),
    at('CORRIDOIOOMBRA', 0, 100, { z: 8, width: 2200, opacity: 120 }),
    at('CELLA', 100, 180, { look: behindBars }),
    at('COPRISESALTA', 585, 180, { z: 3, when: isLockedIn }),
    at('PORTACELLA', 465, 310, {
      // CELLAAPERTA stays 1 after the escape, so the open look is limited to the time he is
      // inside. From the corridor the door is shut again.
      look: (play) => ({ ...behindBars(play), animation: isLockedIn(play) ? play.CELLAAPERTA : 0 }),
    }),
    at('OWL', 150, 530, { z: 2, when: (play) => !hasBeatenGuards(play) }),
    at('FOGLIABANANO', 310, 250, { z: 3 }),
    at('BANANO', 800, 180, { z: 3 }),
    at('CASCOBANANE', 720, 300, { z: 4 }),
    at('MICE', 960, 570, { z: 4 }),
    at('SKELETON', 600, 335, { z: 5, when: isLockedIn }),
    at('SKELETON2', 600, 335, {
      z: 7,
      starts: (play) => play.SKELETONMORTO === 1 && asItFell(play, 'SKELETON2', 2),
    }),
    at('TRAP', 650, 560, { z: 4, starts: (play) => play.SKELETONMORTO === 0, look: trapLook }),
    at('SECURITYROOM', 1100, 230, { z: 1 }),
    at('SBARREDX', 1340, 180, { z: 2 }),
    at('PORTACELLADX', 1710, 310, { z: 3 }),
    at('TELECAMERALATICH4', 120, 150, { z: 2, look: (play) => (gunIsOff(play) ? { frame: 0 } : {}) }),
    at('TELECAMERALATICH42', 2050, 150, { z: 2 }),
    at('ALERTCROC', 295, 160, { z: 4 }),
    at('PILASCHELETRI', 1800, 400, { z: 2 }),
    at('PALAFISICA', 2050, 350, {
      z: 5,
      when: shovelIsInSight,
      look: (play) => ({ animation: play.PALAINVISTA === 2 ? 2 : 0 }),
    }),
    at('TESSERINAV', 1510, 450, { z: 7, starts: (play) => play.TESSERAUTILE === 1 }),
    at('VERMIFISICI', 840, 570, {
      z: 4,
      when: (play) => play.PICCONA === WORMS_BARE,
      look: (play) => ({ animation: play.VERMIPRESI }),
    }),
    at('ZURO', 1400, 330, { z: 4, starts: zuroPlace }),
  ],
  hotspots: [...during(isLockedIn, CELL_HOTSPOTS), ...during(isOut, BLOCK_HOTSPOTS)],
  // False while he is locked in, so the room's usual bounds stay, and watchDoor takes their right
  // end as the threshold. The scale stands after the spread so that 1 wins over one from dungeon.
  changes: (play) => isOut(play) && { bounds: [100, 2150], ...dungeon, scale: 1 },
  enter(play) {
    if (isLockedIn(play)) {
      play.avatar.z = 1;
      play.foes = [new CellEscape(play)];
    } else if (guardLives(play)) play.foes = [new FuriousGuard(play, 1000)];
    placeLeak(play, 2000);
    bringZuro(play);
    if (!zuroHasNews(play) || mayDig(play)) return;
    // He has seen what is wrong with the owl, and the next press is for him.
    talk(play, 'zuro', LINES.zuroCalls);
    play.answerIsDue = true;
  },
  hurts: guardLives,
  rules(play) {
    // Called by the room and not by CellEscape, because that foe is gone once he is out and the
    // mouse still has to run home.
    mouseRules(play);
    if (play.TRAPANIM === 1) play.things.TRAP.set({ x: play.avatar.middle[0] - 60 });
  },
};
