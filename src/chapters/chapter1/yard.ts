import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import type { Line } from '../../content/line.ts';
import type { SoundName } from '../../content/sounds.ts';
import { approach } from '../../engine/geometry.ts';
import type { Setting } from '../../engine/thing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { hasCoin } from '../../framework/progress.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse, exchange } from '../../framework/story/conversation.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { showCard } from '../../framework/story/hands.ts';
import type { Chapter1 } from './memory.ts';

/** Steps of `RUDOD`. */
const LOOKED_TWICE = 2;
const DOCTOR_SPEAKS = 4;
const HOLDS_OUT_CARD = 8;
const CARD_TAKEN = 13;

/** Seconds for which the card shows in his hand. */
const HAND_OVER = 0.45;

/** The storeroom's door as it looks from outside. */
const RUSTY = 1;

/** Looks of the doctor behind the garbage. */
const HIDES = 0;
const HOLDS_CARD = 1;
const LIES = 2;
const SPEAKS = 3;

function lookOfDoctor({ RUDOD }: Chapter1): Setting {
  if (RUDOD < DOCTOR_SPEAKS) return { animation: HIDES };
  if (RUDOD < HOLDS_OUT_CARD) return { animation: SPEAKS };
  return { animation: RUDOD === HOLDS_OUT_CARD ? HOLDS_CARD : LIES };
}

function searchGarbage(play: Chapter1): void {
  if (play.RUDOD < LOOKED_TWICE) {
    strikePose(play, 'bends');
    say(play, [LINES.yard1, LINES.yard2][play.RUDOD++]);
  } else if (play.RUDOD < HOLDS_OUT_CARD) findDoctor(play);
  else
    exchange(play, [
      ['tolvan', LINES.callZirevu],
      ['zirevu', LINES.zirevuSilent],
    ]);
}

function findDoctor(play: Chapter1): void {
  const heard = (sound: SoundName) => () => {
    play.RUDOD++;
    play.sound.playIfSilent(sound);
  };
  const speaks = heard('0DIALWALK.MP3');
  converse(play, [
    ['tolvan', LINES.yard3, heard('242194__holvarine__help-me.wav')],
    ['zirevu', LINES.yard4, speaks],
    ['zirevu', LINES.yard5, speaks],
    ['zirevu', LINES.yard6, speaks],
    ['zirevu', LINES.yard7, speaks],
    ['zirevu', LINES.yard8, speaks],
  ]);
}

function takeCard(play: Chapter1): void {
  play.RUDOD = CARD_TAKEN;
  play.ULTIMAFASE = 1;
  takeItem(play, 'ITEMTESSERABLU');
  strikePose(play, 'acts');
  showCard(play, 'TESSERINA', HAND_OVER);
}

function nameOfGarbage(play: Chapter1): Line {
  return play.RUDOD < HOLDS_OUT_CARD ? LINES.nameTrash : LINES.nameDoctor;
}

function lookIntoSewer(play: Chapter1): void {
  if (play.INCOGNITO === 1) say(play, LINES.signAndDrain);
  else {
    strikePose(play, 'bends');
    play.sound.playIfSilent('0FROG.mp3');
    say(play, LINES.frog);
  }
}

// The ledge behind the wall front, with the hidden coin

/** Feet above this line are on the upper level. */
const UPPER_LEVEL = 300;
/** How much of the wall front stays when he jumps below it. Once he stands behind it, it is gone. */
const HINT = 150;

/** He stands up there behind what lies before the wall. */
const behind = (z: number) => (play: Chapter1) => ({ z: play.isBehindFront ? 10 : z });

function showUpperLevel(play: Chapter1): void {
  const { avatar } = play;
  const feet = avatar.y + avatar.height;
  const isUp = feet <= UPPER_LEVEL;
  const jumpsBelow = feet < 400 && avatar.middle[0] < 1250;
  // He is farther away there, and smaller; never from one step of a jump to the next.
  if (avatar.body.onFloor) play.isBehindFront = isUp;
  for (const front of play.things.DKHIDE) {
    const goal = isUp ? 0 : jumpsBelow ? HINT : 255;
    front.opacity = approach(front.opacity, goal, 8);
  }
}

export const YARD: Room<Chapter1> = {
  things: [
    at('SFRETRO', -130, -510, { layer: 'SF' }),
    at('FONDORETRO', 0, -510),
    at('CORNICIONE', 300, 280, { z: 1, solid: 'ledge' }),
    at('DKHIDE', 280, -510, { z: 3 }),
    at('DKCOINCOVER', 440, -60, { z: 1 }),
    at('DKCOIN', 440, -60, { z: 2, when: (play) => !hasCoin(play.game.store, 1) }),
    at('PORTARIPOSTIGLIO', 75, 250, { z: 1, animation: RUSTY }),
    at('FOGNA', 270, 330, { z: 1 }),
    at('SCOLO', 440, 350, { z: 1, height: 280, animation: 1 }),
    at('GATTO', 640, 520, { z: 4 }),
    at('RUDO', 800, 410, { z: 4 }),
    at('WALKER', 880, 450, { z: 5, look: lookOfDoctor }),
    at('MUCCHIOTERRA', 1050, 510, { z: 3 }),
    at('MUCCHIOTERRA2', 1050, 560, { look: behind(4) }),
    at('GRADINO', 1260, 540, { solid: 'wall', look: behind(2) }),
    at('GRADINO4', 1460, 450, { solid: 'wall', look: behind(2) }),
    at('FUORIDX2', 1660, 130, { z: 4 }),
    // The top of the low wall behind the steps carries him; the high one ends the yard, but can be climbed.
    at('OSTACOLO', 1250, 298, { width: 410, height: 10, solid: 'ledge' }),
    at('OSTACOLO', 1655, 170, { width: 265, height: 460 }),
    at('FRONTHEAP', 130, 500, { layer: 'PP' }),
    at('FRONTLEAVES', 2350, 490, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    door('PORTARIPOSTIGLIO', LINES.nameStoreroom, ['RIPOSTIGLIO', 'PORTARETRO'], {
      facing: LEFT,
      shut: (play) => (play.RUDOD === HOLDS_OUT_CARD ? ['zirevu', LINES.blueCardCall] : undefined),
    }),
    { on: 'FOGNA', name: LINES.nameSewage, act: examine(LINES.sewage) },
    { on: 'SCOLO', top: 590, name: LINES.nameGrid, act: lookIntoSewer },
    { on: 'GATTO', name: LINES.nameCat, act: examine(LINES.cat) },
    // He holds out the card: whatever else lies there has to wait.
    {
      on: 'WALKER',
      within: 260,
      first: true,
      when: (play) => play.RUDOD === HOLDS_OUT_CARD,
      name: LINES.nameBlueCard,
      act: takeCard,
    },
    {
      on: 'RUDO',
      within: 125,
      name: nameOfGarbage,
      act: searchGarbage,
      use: { ITEMTESSERABLU: examine(LINES.callZirevu, { by: 'tolvan' }) },
    },
    { on: 'MUCCHIOTERRA', name: LINES.nameEarthPile, act: examine(LINES.earthPile) },
    {
      on: 'FUORIDX2',
      within: 250,
      anyHeight: true,
      name: LINES.nameBarbedWire,
      act: examine(LINES.barbedWire),
    },
  ],
  enter: (play) => checkpoint(play, 65),
  rules: showUpperLevel,
  changes: (play) => ({ scale: play.isBehindFront ? 0.95 : 1, isGrave: play.RUDOD >= DOCTOR_SPEAKS }),
  leave: (play) => (play.isBehindFront = false),
};
