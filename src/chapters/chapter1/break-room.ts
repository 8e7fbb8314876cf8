/*
 * Furnishes the break room and decides how its vending machines and the chairs answer. Progress
 * lives in flags on `play`, and the answers that change are worked out from them at the moment of
 * the click. The broken machine has to be looked at and then surveyed before its repair can be
 * reported in the hall. The two drink machines share one builder and differ in the function that
 * picks a thought; that thought also decides whether the vending key brews a cup.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import type { Line } from '../../content/line.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { converse, exchange } from '../../framework/story/conversation.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import { lampsAt } from './light.ts';
import { type Chapter1, vuzerIsIll } from './memory.ts';

const SURVEY = 4;
const BREWING = 4;

/**
 * The first click raises DISTRX to 1 and brings a mere look; the second raises it to 2 and starts
 * the survey. Once DISTRAGGIUSTATO is 1 the counter rests, and the line depends on whether the
 * repair has been reported (AGGIUSTATO above 0).
 */
function lookAtBrokenMachine(play: Chapter1): void {
  if (play.DISTRAGGIUSTATO === 1) say(play, play.AGGIUSTATO === 0 ? LINES.outOfOrder : LINES.partsOrdered);
  else if (++play.DISTRX === 1) say(play, LINES.brokenMachineLook);
  else surveyMachine(play);
}

function surveyMachine(play: Chapter1): void {
  say(play, LINES.brokenMachineSurvey);
  play.sound.play('0AGGIUSTA.mp3');
  strikePose(play, 'repairs');
  busyFor(play, SURVEY, () => {
    // The receptionist takes his report as soon as this is 1, so it is set when the work is over
    // and not when it starts.
    play.DISTRAGGIUSTATO = 1;
    think(play, LINES.reportToDuv);
  });
}

/** With Duv's key in his pocket he thinks of what it is for. */
function thinkOfCoffee(play: Chapter1): Line {
  // `drinkMachine` sets 1 when it brews the coffee. Both CAFFEPRESO tests come before the key, or
  // he could brew a second cup.
  if (play.CAFFEPRESO === 1) return LINES.drinkItHot;
  if (play.CAFFEPRESO === 2) return LINES.oneCoffeeOnly;
  return carries(play, 'ITEMCHIAVETTA') ? LINES.coffeeForKey : LINES.coffeeMachine;
}

/**
 * With the key and no tea taken yet, a CAFFEPRESO of 0 gives ownCoffeeFirst, 1 gives drinkItHot
 * and 2 gives teaForKey, the one line that lets the machine brew.
 */
function thinkOfTea(play: Chapter1): Line {
  if (play.CAFFEPRESO === 1) return LINES.drinkItHot;
  if (play.TEPRESO === 1 || !carries(play, 'ITEMCHIAVETTA')) return LINES.teaMachine;
  return play.CAFFEPRESO === 0 ? LINES.ownCoffeeFirst : LINES.teaForKey;
}

interface Drink {
  name: Line;
  /**
   * The flag set to 1 when a cup is brewed. `thinkOf` has to read it, or the key would bring cup
   * after cup.
   */
  taken: 'TEPRESO' | 'CAFFEPRESO';
  cup: ThingName;
  sound: SoundName;
  /**
   * Answers a plain click and also guards the key: a cup is brewed when this returns the very line
   * given as `offer`.
   */
  thinkOf(play: Chapter1): Line;
  /** What he thinks before it while nothing speaks against a cup. */
  offer: Line;
  brews: Line;
  isReady: Line;
}

/** With the key, and nothing against it, the machine works for some seconds; then the cup is in his hand. */
const drinkMachine = (
  on: ThingName,
  { name, taken, cup, sound, thinkOf, offer, brews, isReady }: Drink,
): Hotspot<Chapter1> => ({
  on,
  name: (_play, machine) => (machine.animation === 1 ? LINES.nameVendingMachine : name),
  act: examine(thinkOf),
  use: {
    ITEMCHIAVETTA(play, machine) {
      const thought = thinkOf(play);
      say(play, thought === offer ? brews : thought);
      if (thought !== offer) return;
      // Set before the wait and not with the cup, so that `thinkOf` speaks against another cup
      // while this one brews.
      play[taken] = 1;
      play.sound.play(sound);
      machine.set({ animation: 1 });
      busyFor(play, BREWING, () => {
        machine.set({ animation: 0 });
        takeItem(play, cup);
        say(play, isReady);
      });
    },
    ITEMCHIAVE: examine(LINES.doorKeysOnly),
  },
});

function talkToVuzer(play: Chapter1): void {
  if (!vuzerIsIll(play)) {
    const isLookedFor = play.ULTIMAFASE === 1 && play.ANGELALCES === 1;
    say(play, isLookedFor ? LINES.vuzerLeft : LINES.mintyChairs);
    return;
  }
  // Runs with his line in the talk below; without the keys in his pocket nothing is added.
  const keepsKeys = () => carries(play, 'ITEMCHIAVE') && think(play, LINES.keepKeys);
  // Asked before the talk starts, because the talk itself says this line.
  const speak = hasSaid(play, LINES.leaveCleaner) ? exchange : converse;
  speak(play, [
    ['vuzer', LINES.cleanerAche],
    ['tolvan', LINES.leaveCleaner, keepsKeys],
  ]);
}

/**
 * Each hotspot's `on` names a thing placed in `things`, so the two lists have to change together.
 * The picture, name, click and door keys of SEDIE all ask `vuzerIsIll`, which keeps them in step.
 */
export const BREAK_ROOM: Room<Chapter1> = {
  things: [
    at('FONDORISTORO', 0, 0),
    at('PORTASERVIZI3', 75, 250, { z: 1 }),
    at('SEDIE', 230, 430, { z: 2, look: (play) => ({ animation: vuzerIsIll(play) ? 1 : 0 }) }),
    at('TV', 510, 160, { z: 1 }),
    at('LUCITV', 580, 215, { z: 3 }),
    at('DISTROTTO', 760, 280, { z: 2 }),
    at('TE', 930, 280, { z: 2 }),
    at('CAFFE', 1100, 280, { z: 2 }),
    at('EROGATORE', 1300, 380, { z: 2 }),
    at('CABINATO', 1470, 290, { z: 2 }),
    at('LUCICAP1', 1540, 380, { z: 3 }),
    at('SPAZZATURA', 1660, 470, { z: 2 }),
    ...lampsAt(1920),
    at('FRONTVINE', 1080, -30, { layer: 'PP' }),
    at('FRONTLEAVES', 2300, 470, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    door('PORTASERVIZI3', LINES.nameCorridor, ['SERVIZI', 'PORTASALARISTORO']),
    {
      on: 'SEDIE',
      name: (play) => (vuzerIsIll(play) ? LINES.nameCleanerOnChairs : LINES.nameChairs),
      act: talkToVuzer,
      use: {
        ITEMCHIAVE: examine((play) => (vuzerIsIll(play) ? LINES.keepKeys : LINES.mintyChairs)),
        ITEMBIDONE: examine(LINES.bucketForVuzer),
      },
    },
    {
      on: 'TV',
      within: 170,
      name: LINES.nameScreen,
      act: examine(LINES.tvInterference),
    },
    {
      on: 'DISTROTTO',
      name: LINES.nameVendingMachine,
      act: lookAtBrokenMachine,
      use: { ITEMCHIAVETTA: examine(LINES.partsOrdered), ITEMCHIAVE: examine(LINES.doorKeysOnly) },
    },
    drinkMachine('TE', {
      name: LINES.nameTea,
      taken: 'TEPRESO',
      cup: 'ITEMTE',
      sound: '0VENDING.mp3',
      thinkOf: thinkOfTea,
      offer: LINES.teaForKey,
      brews: LINES.teaBrewing,
      isReady: LINES.teaTaken,
    }),
    drinkMachine('CAFFE', {
      name: LINES.nameCoffee,
      taken: 'CAFFEPRESO',
      cup: 'ITEMCAFFE',
      sound: 'CAFFE.mp3',
      thinkOf: thinkOfCoffee,
      offer: LINES.coffeeForKey,
      brews: LINES.brewing,
      isReady: LINES.cupTaken,
    }),
    {
      on: 'EROGATORE',
      name: LINES.nameWaterCooler,
      act: examine(LINES.waterCooler),
      use: { ITEMCHIAVETTA: examine(LINES.freeWater), ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    {
      on: 'CABINATO',
      name: LINES.nameArcade,
      act: examine(LINES.arcade, { sound: '0CABINATO.mp3' }),
      use: { ITEMCHIAVETTA: examine(LINES.arcadeWantsCoins) },
    },
    { on: 'SPAZZATURA', name: LINES.nameTrash, act: examine(LINES.trash) },
  ],
};
