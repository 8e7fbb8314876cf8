/*
 * Runs the two restrooms, whose puzzles depend on each other. The bucket under the ladies' leak
 * clears the drain, a look into it makes him think of soap, the men's dispenser fills the bottle,
 * and the soap frees the grate over the keys. Handlers mostly just change chapter variables, and
 * the `look` and `when` functions of the things turn these into pictures. Apart from that chain,
 * the men's sink yields the sprig once he wears the coat, and the ladies' cubicle moves the story
 * to phase 2.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { approach } from '../../engine/geometry.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say, talk, think } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { meetingPlace } from '../../framework/story/hands.ts';
import { after } from '../../framework/story/moments.ts';
import { darkEnds, lampsAt } from './light.ts';
import { type Chapter1, Drain, leakIsCaught, UNDER_LEAK } from './memory.ts';

/**
 * One hotspot serves both rooms, since each of them places a thing of this name.
 */
const HAND_DRYER: Hotspot<Chapter1> = {
  on: 'ASCIUGAMANI',
  name: LINES.nameHandDryer,
  act: examine([LINES.handDryer, [LINES.dryerNoise, (play) => play.sound.play('0ASCIUGAMANI.mp3')]], {
    pose: 'acts',
  }),
};

// The men's room: soap, three cubicles, and a plant that lives in the sink

const LOWERS_HAND = 0.8;

/**
 * With the idea of soap in his head, `SAPP` counts the tries: the first takes it from 0 to 1 and
 * gives the idea of the bottle, the second takes it to 2 and fills it. The test for 2 has to come
 * before the increment, or a third try would count to 3 and hand out soap again.
 */
function useSoapDispenser(play: Chapter1): void {
  strikePose(play, 'acts');
  if (play.SAPONEOK === 0) say(play, LINES.soapScent);
  else if (play.SAPP === 2) say(play, LINES.enoughSoap);
  else if (++play.SAPP === 1) say(play, LINES.bottleIdea);
  else fillBottle(play);
}

/** The bottle on the shelf is full, and goes with his hand. */
function fillBottle(play: Chapter1): void {
  play.things.BOTTIGLIETTA.set({ animation: 1 });
  // The bottle stays in view while his hand is up. On later visits `starts` keeps it off the
  // shelf, because `SAPP` is then 2.
  after(play, LOWERS_HAND, () => play.things.BOTTIGLIETTA.delete());
  takeItem(play, 'ITEMSAPONE');
  say(play, LINES.soapScent);
}

/**
 * Two things must come together for the sprig: the coat, and having heard the plant's last line.
 * If he comes in the coat but has not listened, he still goes through the lines in turn first.
 * Once the sprig is taken, the sink answers as a plain broken one, so there is no second sprig.
 */
function listenToSinkPlant(play: Chapter1): void {
  const gulps = () => play.sound.playIfSilent('0PLANTBEVE.mp3');
  if (play.ANIMLAVCLOWN === 1) say(play, LINES.brokenSink);
  // Whoever has heard all that the plant has to say gets the idea at once.
  else if (play.INCOGNITO === 1 && hasSaid(play, LINES.sinkPlant)) {
    say(play, LINES.clownNoseIdea);
    // This also changes the sink's picture and its name, which are both read from the same
    // variable.
    play.ANIMLAVCLOWN = 1;
    takeItem(play, 'ITEMCLOWN');
  } else say(play, inTurn(play, [LINES.drinkingPlant, gulps], LINES.pipeVoice, LINES.sinkPlant));
}

/**
 * Limits the factory below to the three door variables, which hold 0 or 1 and can be flipped.
 */
type CubicleState = 'ANIMWATER' | 'ANIMWATER2' | 'ANIMWATER3';

const cubicle = (on: ThingName, state: CubicleState, surprise: Line): Hotspot<Chapter1> => ({
  on,
  name: LINES.nameCubicle,
  act(play) {
    // Flips the door: 0 becomes 1 and 1 becomes 0. The surprise is spoken only on opening; on
    // closing, the third cubicle alone adds a flush.
    play[state] = 1 - play[state];
    play.sound.play('0PORTETOILET.mp3');
    if (play[state] === 1) say(play, surprise);
    else if (on === 'WATER3') play.sound.playIfSilent('TOILETFLUSH.wav');
  },
  use: { ITEMCHIAVE: examine(LINES.keysAtCubicle) },
});

export const MENS_ROOM: Room<Chapter1> = {
  things: [
    at('FONDOBAGNOM', 0, 0),
    at('PORTASERVIZI', 75, 250, { z: 1 }),
    at('ORINATOI', 240, 330, { z: 1 }),
    at('SCOLO', 420, 220, { z: 1 }),
    at('ASCIUGAMANI', 650, 330, { z: 1 }),
    at('SAPONEM', 840, 230, { z: 1, look: (play) => ({ animation: play.SAPP === 2 ? 1 : 0 }) }),
    at('BOTTIGLIETTA', 850, 309, { z: 2, starts: (play) => play.SAPP < 2 }),
    at('LAVCLOWN', 990, 330, { z: 2, look: (play) => ({ animation: play.ANIMLAVCLOWN }) }),
    at('LAVROTTO', 1170, 400, { z: 2 }),
    at('WATER', 1355, 250, { z: 2, look: (play) => ({ animation: play.ANIMWATER }) }),
    at('WATER2', 1535, 250, { z: 2, look: (play) => ({ animation: play.ANIMWATER2 }) }),
    at('WATER3', 1715, 250, { z: 2, look: (play) => ({ animation: play.ANIMWATER3 }) }),
    at('TAVOLETTA', 1890, 400, { z: 2 }),
    ...lampsAt(2200),
    ...darkEnds(2200),
    at('FRONTPIPE', 1120, -10, { layer: 'PP' }),
    at('FRONTHEAP', 2800, 520, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    door('PORTASERVIZI', LINES.nameCorridor, ['SERVIZI', 'PORTABAGNOM'], { facing: LEFT }),
    { on: 'ORINATOI', name: LINES.nameUrinals, act: examine([LINES.plantInUrinal, LINES.urinals]) },
    {
      on: 'SCOLO',
      // The drain lies in the floor, under its sign.
      top: 590,
      name: LINES.nameFloorDrain,
      act: examine(LINES.signAndDrain),
      use: { ITEMSAPONE: examine(LINES.wrongDrain), ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    HAND_DRYER,
    {
      on: 'SAPONEM',
      name: LINES.nameSoapDispensers,
      act: useSoapDispenser,
      use: { ITEMSAPONE: examine(LINES.enoughSoap) },
    },
    {
      on: 'LAVCLOWN',
      name: (play) => (play.ANIMLAVCLOWN === 1 ? LINES.nameSink : LINES.nameSinkPlant),
      act: listenToSinkPlant,
      use: { ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    {
      on: 'LAVROTTO',
      name: LINES.nameSink,
      act: examine(LINES.brokenSink),
      use: { ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    cubicle('WATER', 'ANIMWATER', LINES.plantInToilet),
    cubicle('WATER2', 'ANIMWATER2', LINES.plunger),
    cubicle('WATER3', 'ANIMWATER3', LINES.toiletStink),
    { on: 'TAVOLETTA', name: LINES.nameToilet, act: examine(LINES.raisedSeat) },
  ],
};

// The ladies' room: a leak, a flooded drain with keys in it, and somebody behind a door

/** How far the bucket slides in one step. */
const SLIDE = 12;
/**
 * Turns a middle into a left edge. At rest the bucket's edge is at 1250, so its middle is at 1305,
 * the x of the falling water.
 */
const HALF_BUCKET = 55;

/**
 * Answers the bucket at the drain as well as at the leak. `GOCCIATOLTA` shows the bucket and
 * removes the puddle, while the clear drain opens the next step in `lookIntoDrain`. Starting from
 * a hand at 1000, the bucket appears at 945 and the room's rule slides it towards 1250 by 12 a
 * step, about 26 steps.
 */
function placeBucket(play: Chapter1): void {
  loseItem(play, 'ITEMBIDONE');
  play.GOCCIATOLTA = 1;
  play.ANIMGRIGLIA = Drain.clear;
  strikePose(play, 'bends');
  // From the drain he gives it a push.
  play.bucketX = meetingPlace(play)[0] - HALF_BUCKET;
  say(play, LINES.bucketPlaced);
}

/** Whoever carries the bucket knows where it belongs. */
const bucketOr = (play: Chapter1, line: Line): Line =>
  carries(play, 'ITEMBIDONE') ? LINES.bucketForLeak : line;

/**
 * The drain goes through 0, 1, 3 and 4, and each state has its own answer. Looking moves it on
 * only from open to empty, by taking the keys; the bucket and the soap do the earlier steps.
 */
function lookIntoDrain(play: Chapter1): void {
  if (play.ANIMGRIGLIA === Drain.overflows)
    say(play, inTurn(play, LINES.cloggedDrain, bucketOr(play, LINES.leakingPipe)));
  else if (play.ANIMGRIGLIA === Drain.clear) {
    // Without this the soap dispenser in the men's room would never get past its remark on the
    // scent.
    play.SAPONEOK = 1;
    say(play, carries(play, 'ITEMSAPONE') ? LINES.soapForGrate : LINES.keysInDrain);
  } else if (play.ANIMGRIGLIA === Drain.open) takeKeys(play);
  else say(play, LINES.emptyDrain);
}

function takeKeys(play: Chapter1): void {
  play.ANIMGRIGLIA = Drain.empty;
  takeItem(play, 'ITEMCHIAVE');
  say(play, LINES.keysFound);
}

/**
 * Needs no test of the drain's state: soap can be had only after a look into the clear drain, and
 * the bottle is filled once.
 */
function freeGrate(play: Chapter1): void {
  loseItem(play, 'ITEMSAPONE');
  play.ANIMGRIGLIA = Drain.open;
  say(play, LINES.grateFree);
}

const nameOfDrain = (play: Chapter1): Line =>
  play.ANIMGRIGLIA === Drain.open ? LINES.nameBunchOfKeys : LINES.nameDrainAndLeak;

/**
 * The answer depends on the phase and on `ANGELALCES`. In phase 0 the door is just locked; in
 * phase 1 he hears crying until he has thought of Vuzer at the dryer, and the next knock then
 * finds her and starts phase 2. From then on she only says that it is occupied.
 */
function knockAtCubicle(play: Chapter1): void {
  if (play.ANGELALCES === 0) play.sound.play('12740__mirelk__locked-door2.wav');
  if (play.ULTIMAFASE === 0) say(play, LINES.doorLocked);
  else if (play.ANGELALCES === 0) {
    play.sound.playIfSilent('0DONNAPIANGE.mp3');
    talk(play, 'lockedDoor', LINES.crying);
  } else {
    talk(play, 'lockedDoor', LINES.occupied);
    // Keeps a later knock from setting phase 3 back to 2, which would make the laundry's `enter`
    // reset the dryer to done, with the coat in it again.
    if (play.ULTIMAFASE > 1) return;
    play.ULTIMAFASE = 2;
    think(play, LINES.vuzerFound);
  }
}

/** Her keys fit nothing here, and she is in no state to have them back. */
function tryKeysAtCubicle(play: Chapter1): void {
  // In phase 1 the keys count as a knock, so trying them can also find Vuzer.
  if (play.ULTIMAFASE === 0) say(play, LINES.keysAtCubicle);
  else if (play.ULTIMAFASE === 1) knockAtCubicle(play);
  else say(play, LINES.keepKeys);
}

/**
 * `leakIsCaught` switches the whole scene at once: the bucket appears, the puddle and the lowest
 * drops go, and the splash rises from 600 to 497, near the bucket's top at 500.
 */
export const LADIES_ROOM: Room<Chapter1> = {
  things: [
    at('FONDOBAGNOF', 0, 0),
    at('PORTASERVIZI2', 75, 250, { z: 1 }),
    at('SAPONEVUOTO', 260, 230, { z: 1 }),
    at('ASCIUGAMANI', 560, 330, { z: 1 }),
    at('TUBO', 900, 110, { z: 1 }),
    at('GRIGLIAF', 960, 590, { z: 1, look: (play) => ({ animation: play.ANIMGRIGLIA }) }),
    at('ACQUAPART', 1305, 160, { z: 3, look: (play) => ({ animation: play.GOCCIATOLTA }) }),
    // What the bucket does not catch reaches the floor and spreads.
    at('ACQUAPART2', 1305, 600, { z: 3, look: (play) => ({ y: leakIsCaught(play) ? 497 : 600 }) }),
    at('ACQUAPART3', 1305, 620, { z: 4, when: (play) => !leakIsCaught(play) }),
    at('POZZA', 1060, 530, { z: 1, when: (play) => !leakIsCaught(play) }),
    at('BIDONE', UNDER_LEAK, 500, { z: 2, when: leakIsCaught, look: (play) => ({ x: play.bucketX }) }),
    at('WATER4', 1625, 250, { z: 2, look: (play) => ({ animation: play.ANGELALCES }) }),
    at('LUCINO', 1700, 100, { z: 5 }),
    ...lampsAt(2200),
    ...darkEnds(2200),
    at('FRONTVINE', 1000, -20, { layer: 'PP' }),
    at('FRONTVINE', 2350, -20, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    door('PORTASERVIZI2', LINES.nameCorridor, ['SERVIZI', 'PORTABAGNOF'], { facing: LEFT }),
    {
      on: 'SAPONEVUOTO',
      name: LINES.nameSoapDispensers,
      act: examine(LINES.emptyDispensers),
      use: { ITEMSAPONE: examine(LINES.noRefill) },
    },
    HAND_DRYER,
    {
      on: 'GRIGLIAF',
      name: nameOfDrain,
      act: lookIntoDrain,
      use: { ITEMSAPONE: freeGrate, ITEMBIDONE: placeBucket },
    },
    {
      on: 'ACQUAPART',
      at: [1305, 470],
      within: 150,
      name: LINES.nameLeak,
      act: examine((play) => bucketOr(play, LINES.pipe), { pose: 'looksUp' }),
      use: { ITEMBIDONE: placeBucket },
    },
    {
      on: 'WATER4',
      name: LINES.nameCubicle,
      act: knockAtCubicle,
      use: { ITEMCHIAVE: tryKeysAtCubicle },
    },
  ],
  enter: (play) => checkpoint(play, 50),
  // Runs before the bucket is placed too, but `bucketX` starts at its goal, so nothing moves until
  // `placeBucket` sets it elsewhere.
  rules: (play) => (play.bucketX = approach(play.bucketX, UNDER_LEAK, SLIDE)),
};
