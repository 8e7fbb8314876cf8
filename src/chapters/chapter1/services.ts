/*
 * Runs the services corridor, which joins the hall, restrooms, refreshment room, storeroom and
 * laundry. Most doors have a `shut` function that looks at the story so far and returns either the
 * refusal to be spoken or `undefined` to let him pass. `floorIsWet` divides the room into two
 * versions: first Vuzer with her sign and wet floor, afterwards her mop and, until he takes it,
 * her bucket. Talking to her is what opens the refreshment room.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import type { Line } from '../../content/line.ts';
import type { Setting } from '../../engine/thing.ts';
import { carries, takeItem } from '../../framework/interface/item-bar.ts';
import { forget, isSpeaking, say, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import {
  type Call,
  door,
  examine,
  examineCamera,
  LOCKED_SOUND,
  withPose,
} from '../../framework/story/answers.ts';
import { converse, exchange } from '../../framework/story/conversation.ts';
import { at, type Room, type SpokenLine } from '../../framework/story/facts.ts';
import { darkEnds, lampsAt } from './light.ts';
import { bucketIsLeft, type Chapter1, floorIsWet } from './memory.ts';

// Vuzer, and what she leaves behind

function talkToCleaner(play: Chapter1): void {
  // The end of the first talk doubles as the whole of each later one. His line in it sets
  // `PIANGECUORE`, which both shortens the next talk and unlocks the refreshment room's door.
  const goodbye: readonly SpokenLine[] = [
    ['tolvan', LINES.cleaner5, () => (play.PIANGECUORE = 1)],
    ['vuzer', LINES.cleaner6],
  ];
  if (play.PIANGECUORE === 1) exchange(play, goodbye);
  else
    converse(play, [
      ['tolvan', LINES.cleaner1],
      ['vuzer', LINES.cleaner2],
      ['tolvan', LINES.cleaner3],
      ['vuzer', LINES.cleaner4],
      ...goodbye,
    ]);
}

function lookAtBucket(play: Chapter1): void {
  strikePose(play, 'bends');
  // The first look counts to 1 and only describes the bucket, the second counts to 2 and takes it.
  // `bucketIsLeft` is then false, so picture and hotspot vanish and the count goes no further.
  if (++play.SECCHIO === 2) takeItem(play, 'ITEMBIDONE');
  say(play, play.SECCHIO === 2 ? LINES.bucketTaken : LINES.bucket);
}

/** Looks of `DONNAPULIZIE`: she mops, then only her things are left. */
const MOPS = 0;
const BUCKET = 2;
const MOP = 3;
const TURNED_TO_HIM = 4;
/**
 * Compared with the middle of the player to turn her to him: at 1300 he is on her right and she is
 * mirrored, at 1000 she is not.
 */
const HER_PLACE = 1190;

/** She looks at him while they talk; her mouth only moves when it is her turn. */
function lookOfVuzer(play: Chapter1): Setting {
  if (play.VARDIALOGO === 0) return { animation: MOPS, mirrored: false };
  const mirrored = play.avatar.middle[0] > HER_PLACE;
  // Frame 0 holds her still while somebody else speaks; `undefined` sets no fixed frame for her
  // own lines.
  return { animation: TURNED_TO_HIM, mirrored, frame: isSpeaking(play, 'vuzer') ? undefined : 0 };
}

// The doors

/** Nobody goes in before the floor is dry. */
const vuzerCalls =
  (line: Line) =>
  (play: Chapter1): Call | undefined => {
    // Once the floor is dry, `undefined` leaves the door open to him, without a sound or a call
    // from her.
    if (!floorIsWet(play)) return undefined;
    play.sound.playIfSilent('0STOPANGEL.mp3');
    return ['vuzer', line];
  };

/**
 * Makes the noise as well as returning the line, so calling it matters even when the line goes
 * unused.
 */
function rattle(play: Chapter1): Line {
  play.sound.play(LOCKED_SOUND);
  return LINES.doorLocked;
}

/** Keys and card stay in his pocket, and their doors want to see them every time. */
function lockOfStoreroom(play: Chapter1): Line | undefined {
  // Holding out the keys lifts the refusal, and the door's `key` entry then runs
  // `unlockStoreroom`. With the keys merely in his pocket the door still rattles.
  if (play.selected === 'ITEMCHIAVE') return undefined;
  // Whoever has been in the yard behind it knows which door they fit.
  if (play.RUDOD === 0 && carries(play, 'ITEMCHIAVE')) thinkOnce(play, LINES.storeroomTag);
  return rattle(play);
}

function unlockStoreroom(play: Chapter1): void {
  forget(play, LINES.storeroomTag);
  play.sound.play('quorvelle-2847199-long-keychain-jingling-rattle.mp3');
}

/**
 * A refusal always sounds the denial and the rattle; only the words differ. Held-out keys get the
 * remark on the missing keyhole, even if he also carries the card; otherwise a card in the pocket
 * is hinted at, and without one the door is simply locked.
 */
function lockOfLaundry(play: Chapter1): Line | undefined {
  if (play.selected === 'ITEMTESSERABLU') return undefined;
  play.sound.play('0ACCESSDENIED.mp3');
  // Fetched early for its sound, since the two more specific answers below do not use the line.
  const line = rattle(play);
  if (play.selected === 'ITEMCHIAVE') return LINES.noKeyhole;
  return carries(play, 'ITEMTESSERABLU') ? LINES.cardInPocket : line;
}

/** A doctor whom Duv knows does not get past her. */
function hidesFace(play: Chapter1): Line | undefined {
  // Without the coat he is free to go, and with the nose on as well. In the coat and with `CLOWN`
  // still 0 he is stopped, and the words depend on whether he already has the sprig.
  if (play.INCOGNITO === 0 || play.CLOWN > 0) return undefined;
  return carries(play, 'ITEMCLOWN') ? LINES.noseInPocket : LINES.faceUncovered;
}

/**
 * Bucket and mop share the thing name `DONNAPULIZIE`, so their hotspots give their own points. The
 * x values are the middles of the pictures: 1135 + 110 / 2 = 1190 and 1320 + 80 / 2 = 1360.
 */
const MIDDLE_HEIGHT = 470;

export const SERVICES: Room<Chapter1> = {
  things: [
    at('FONDOSERVIZI', 0, 0),
    at('HALL', 90, 150, { z: 1 }),
    at('FINESTRA', 270, 180, { z: 1 }),
    at('NOTA', 470, 250, { z: 1 }),
    at('PAVBAGNATO', 590, 600, { z: 1, when: floorIsWet }),
    at('PORTABAGNOM', 605, 250, { z: 1 }),
    at('CARTELLO', 810, 480, { z: 3, when: floorIsWet }),
    at('PORTABAGNOF', 945, 250, { z: 1 }),
    at('DONNAPULIZIE', 1110, 310, { z: 2, when: floorIsWet, look: lookOfVuzer }),
    at('DONNAPULIZIE', 1135, 500, {
      z: 2,
      width: 110,
      height: 130,
      animation: BUCKET,
      when: bucketIsLeft,
    }),
    at('DONNAPULIZIE', 1320, 330, {
      z: 2,
      width: 80,
      height: 300,
      animation: MOP,
      when: (play) => !floorIsWet(play),
    }),
    at('PORTASALARISTORO', 1455, 250, { z: 1 }),
    at('OROLOGIO', 1655, 150, { z: 1 }),
    at('CAMERAC1DX', 1970, 150, { z: 1 }),
    at('ESTINTORE', 2325, 400, { z: 1 }),
    at('PORTARIPOSTIGLIO', 2450, 250, { z: 1 }),
    at('PORTALAVAGGIO', 2615, 250, {
      z: 1,
      // The door shows as open only while he is leaving for the laundry; with no change of room
      // under way, `change?.room` is `undefined` and the picture is 0.
      look: ({ change }) => ({ animation: change?.room === 'LAVAGGIO' ? 1 : 0 }),
    }),
    at('LUCINO', 1500, 100, { z: 5 }),
    ...lampsAt(2840),
    ...darkEnds(2840),
    at('FRONTLEAVES', 180, 446, { layer: 'PP' }),
    at('FRONTVINE', 1330, 0, { layer: 'PP' }),
    at('FRONTVINE', 2700, -20, { layer: 'PP', mirrored: true }),
    at('FRONTLEAVES', 3660, 452, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    door('HALL', LINES.nameEntrance, ['HALL', 'SERVICESAREA'], { sound: undefined, shut: hidesFace }),
    { on: 'FINESTRA', name: LINES.nameWindow, act: examine(LINES.town) },
    {
      on: 'NOTA',
      name: LINES.nameNotice,
      act: examine([LINES.lostKeysNote, [LINES.wantedDocument, withPose('acts')]]),
      use: { ITEMCHIAVE: examine(LINES.keysFound) },
    },
    door('PORTABAGNOM', LINES.nameMensRoom, ['BAGNOM', 'PORTASERVIZI'], {
      shut: vuzerCalls(LINES.mensRoomStop),
    }),
    { on: 'CARTELLO', name: LINES.nameHazardSign, act: examine(LINES.wetFloorSign) },
    door('PORTABAGNOF', LINES.nameLadiesRoom, ['BAGNOF', 'PORTASERVIZI2'], {
      shut: vuzerCalls(LINES.ladiesRoomStop),
    }),
    {
      on: 'DONNAPULIZIE',
      when: floorIsWet,
      name: LINES.nameCleaner,
      act: talkToCleaner,
      use: {
        ITEMTE: examine(LINES.noTea, { by: 'vuzer' }),
        ITEMCAFFE: examine(LINES.noCoffee, { by: 'vuzer' }),
        ITEMCHIAVETTA: examine(LINES.noCoffee, { by: 'vuzer' }),
      },
    },
    {
      on: 'DONNAPULIZIE',
      at: [1190, MIDDLE_HEIGHT],
      when: bucketIsLeft,
      name: LINES.nameBucket,
      act: lookAtBucket,
    },
    {
      on: 'DONNAPULIZIE',
      at: [1360, MIDDLE_HEIGHT],
      when: (play) => !floorIsWet(play),
      name: LINES.nameMop,
      act: examine((play) => (play.SECCHIO === 2 ? LINES.mop : [LINES.toolsLeft, LINES.mop])),
      use: { ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    door('PORTASALARISTORO', LINES.nameRefreshmentRoom, ['SALARISTORO', 'PORTASERVIZI3'], {
      shut: (play) => (play.PIANGECUORE === 0 ? LINES.greetCleanerFirst : undefined),
    }),
    { on: 'OROLOGIO', name: LINES.nameClock, act: examine(LINES.clock) },
    { on: 'CAMERAC1DX', within: 240, name: LINES.nameCamera, act: examineCamera },
    {
      on: 'ESTINTORE',
      name: LINES.nameExtinguisher,
      act: examine([[LINES.extinguisher, (play) => play.sound.play('0FIREBELL.mp3')]]),
    },
    door('PORTARIPOSTIGLIO', LINES.nameStoreroom, ['RIPOSTIGLIO', 'PORTASERVIZI4'], {
      shut: lockOfStoreroom,
      key: ['ITEMCHIAVE', unlockStoreroom],
    }),
    door('PORTALAVAGGIO', LINES.nameLaundry, ['LAVAGGIO', 'PORTASERVIZI5'], {
      shut: lockOfLaundry,
      key: ['ITEMTESSERABLU'],
    }),
  ],
  enter(play) {
    // While the floor is wet this returns without setting `ADDETTAVIA`, so the remark is kept for
    // the first visit after the cleaner has gone and is made once.
    if (floorIsWet(play) || play.ADDETTAVIA === 1) return;
    play.ADDETTAVIA = 1;
    say(play, LINES.cleanerGone);
  },
};
