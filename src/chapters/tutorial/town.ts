/*
 * Describes the training street: its scenery, what can be examined or used there, and the two
 * items the player collects. The hotspots read NUMMISSIONE to decide whether a deed counts now or
 * only earns a remark. They set RIFIUTOPRESO and RAMOPRESO, which the mission rules test and from
 * which the two props take their drawing. The looks are functions of the chapter, because they
 * depend on the weather and on these flags. Tidying up ends its mission from here, while the hit
 * on the ball is worked out in the scene class.
 */
import type { Line } from '../../content/line.ts';
import { track } from '../../content/rooms.ts';
import type { ThingName } from '../../content/things.ts';
import { TUTORIAL } from '../../content/tutorial.ts';
import { swingWeapon } from '../../framework/foes/swing.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { say, writeWrongItemLine } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { examine } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Items, type Room } from '../../framework/story/facts.ts';
import type { Tutorial } from './memory.ts';
import { markMissionDone } from './missions.ts';

/**
 * These numbers count from 1, but the list in missions.ts is indexed from 0: COLLECTING is
 * MISSIONS[3]. If a mission is inserted or moved there, these three must follow.
 */
const COLLECTING = 4;
const TIDYING = 5;
const KNOCKING = 6;

/**
 * This stays true in the pause after both things have been collected, because NUMMISSIONE changes
 * only when the next mission begins.
 */
const isCollecting = (town: Tutorial): boolean => town.NUMMISSIONE === COLLECTING;

/**
 * PIOGGIATOWN is 0 in fair weather. byWeather hands the same number on as the animation, so the
 * fair drawing has to come first and the rainy one second.
 */
const FAIR = 0;

/** The weather changes how sky, street, lamp and foreground look; everything stands in the same place. */
const byWeather = (town: Tutorial) => ({ animation: town.game.globals.PIOGGIATOWN });

/** Rain takes the warmth from the things in the street. */
const inGreyLight = (town: Tutorial) => ({
  tint: town.game.globals.PIOGGIATOWN === FAIR ? '#ffffff' : '#b3c1d0',
});

/** He leaves it there until he is asked to collect it. */
const toCollect = (
  on: 'BIRRA' | 'RAMO',
  taken: 'RIFIUTOPRESO' | 'RAMOPRESO',
  item: ThingName,
  name: Line,
  later: Line,
): Hotspot<Tutorial> => ({
  on,
  first: true,
  anyHeight: true,
  // Once the flag is 1 the condition fails, so the same prop cannot be collected twice while it is
  // still fading away.
  when: (town) => town[taken] === 0,
  name,
  act(town) {
    // Outside mission four he only comments and the flag stays 0. Otherwise the fourth mission
    // could be fulfilled before it has begun.
    if (!isCollecting(town)) say(town, later);
    else {
      // The flag's name comes in as a parameter, so one function serves both props. Its value also
      // becomes the prop's animation, and animation 1 is what floatAwayTakenProps in the scene
      // waits for.
      town[taken] = 1;
      takeItem(town, item);
      strikePose(town, 'bends');
    }
  },
});

function throwGarbageInBin(town: Tutorial): void {
  if (town.NUMMISSIONE !== TIDYING) say(town, TUTORIAL.bin);
  else {
    // The item goes before the mission is marked done. NUMMISSIONE stays at 5 during the pause
    // that follows, so an item still in his hands could be thrown in again and restart that pause.
    loseItem(town, 'ITEMRIFIUTO');
    town.sound.play('0BUTTALIBRI.mp3');
    // Mission five has no isDone test, so missionRules would never end it by itself; this call
    // does.
    markMissionDone(town);
  }
}

/**
 * NUMMISSIONE stays at 6 after the ball has been hit, so the number alone is not enough: without
 * isComplete he would still be told to jump for a ball that is already down.
 */
const isKnocking = (town: Tutorial): boolean => town.NUMMISSIONE === KNOCKING && !town.isComplete;

/** The umbrella is a weapon in the air only. */
function swingUmbrella(town: Tutorial): void {
  if (town.avatar.body.onFloor) writeWrongItemLine(town);
  else swingWeapon(town, 'ITEMOMBRELLO');
}

/** Who tries from the ground hears that he is on the right way. */
function reachForBall(town: Tutorial): void {
  // Only from the ground and during mission six does he get the hint. In the air, or at another
  // time, the ball is treated like any other target of the umbrella.
  if (town.avatar.body.onFloor && isKnocking(town)) say(town, TUTORIAL.jumpFirst);
  else swingUmbrella(town);
}

/**
 * The cases are tested in order: a finished training comes first, then mission six seen from the
 * ground, and everything else gets the line about the tree.
 */
function lookAtBall(town: Tutorial): Line {
  if (town.isComplete) return TUTORIAL.ballOnGround;
  // Who jumps with bare hands hears that they are not enough.
  return isKnocking(town) && town.avatar.body.onFloor ? TUTORIAL.jumpFirst : TUTORIAL.ballInTree;
}

/**
 * Each staysInHand follows the missions: the garbage until mission five begins, the umbrella from
 * the start of mission six until the training is complete. The umbrella's useOnSelf is the same
 * function that reachForBall falls back on, so both ways obey the rule about the air.
 */
export const ITEMS: Items<Tutorial> = {
  ITEMRIFIUTO: { prompt: TUTORIAL.promptGarbage, staysInHand: (town) => town.NUMMISSIONE < TIDYING },
  ITEMOMBRELLO: {
    prompt: TUTORIAL.promptUmbrella,
    weapon: 'umbrella',
    useOnSelf: swingUmbrella,
    staysInHand: isKnocking,
  },
};

/**
 * BIRRA and RAMO spread the grey light first and add their animation from the flags, so they show
 * the weather and whether they were taken. The bin gives its line about garbage only when he
 * carries some and mission four is over; in the pause right after collecting he still gets the
 * ordinary one. A thing used in a hotspot must also stand in the list of things.
 */
export const LETOTOWN: Room<Tutorial> = {
  things: [
    at('TUTCIELO', -130, 0, { layer: 'SF', look: byWeather }),
    at('TUTCASE', 0, 0, { look: byWeather }),
    at('TUTALBERO', 0, 100, { z: 2, look: inGreyLight }),
    at('PALLONE', 200, 140, { z: 4, look: inGreyLight }),
    at('BUCK', 350, 450, { z: 2, mirrored: true, look: inGreyLight }),
    at('PANCHINA', 600, 420, { z: 2, look: inGreyLight }),
    at('PANCHINA', 1250, 420, { z: 2, look: inGreyLight }),
    at('BIRRA', 710, 520, { z: 3, look: (town) => ({ ...inGreyLight(town), animation: town.RIFIUTOPRESO }) }),
    at('RAMO', 1340, 472, { z: 3, look: (town) => ({ ...inGreyLight(town), animation: town.RAMOPRESO }) }),
    at('LAMPIONCINO', 1050, 110, { z: 2, look: byWeather }),
    at('CESTINO', 1740, 380, { z: 2, look: inGreyLight }),
    at('PPTUT1', 350, 440, { layer: 'PP', look: byWeather }),
    at('PPTUT2', 1480, 90, { layer: 'PP', look: byWeather }),
  ],
  hotspots: [
    toCollect('BIRRA', 'RIFIUTOPRESO', 'ITEMRIFIUTO', TUTORIAL.nameGarbage, TUTORIAL.garbageLater),
    toCollect('RAMO', 'RAMOPRESO', 'ITEMOMBRELLO', TUTORIAL.nameUmbrella, TUTORIAL.umbrellaLater),
    {
      on: 'CESTINO',
      anyHeight: true,
      name: TUTORIAL.nameBin,
      act: examine((town) =>
        carries(town, 'ITEMRIFIUTO') && !isCollecting(town) ? TUTORIAL.binForGarbage : TUTORIAL.bin,
      ),
      use: { ITEMRIFIUTO: throwGarbageInBin },
    },
    { on: 'BUCK', anyHeight: true, name: TUTORIAL.nameBuck, act: examine(TUTORIAL.buck) },
    {
      on: 'LAMPIONCINO',
      anyHeight: true,
      name: TUTORIAL.nameLamppost,
      act: examine(TUTORIAL.lamppost, { pose: 'looksUp' }),
    },
    {
      on: 'PALLONE',
      anyHeight: true,
      name: TUTORIAL.nameBall,
      act: examine(lookAtBall),
      use: { ITEMOMBRELLO: reachForBall },
    },
  ],
  // In fair weather the comparison is false and so is the whole result, which means nothing
  // changes; only otherwise does it yield the other music.
  changes: (town) => town.game.globals.PIOGGIATOWN !== FAIR && { music: track('0TUTORIALRAIN.mp3') },
};
