/*
 * Describes five fights of the fifth chapter for testFights, two of them built by plantMen, which
 * shares begin, foe and signs between them. The signs put dangers before blows: what is about to
 * hit him makes him jump, and only then does he look for somebody to strike or a place to stand.
 * Distances come from gapTo, whose sign tells the side, and strikeAt turns a chosen foe into
 * walking or striking. Since nothing is remembered between steps, the order of the checks alone
 * settles which sign wins.
 */
import type { Chapter5 } from '../../src/chapters/chapter5/memory.ts';
import type { RoomName } from '../../src/content/rooms.ts';
import type { ThingName } from '../../src/content/things.ts';
import type { Thing } from '../../src/engine/thing.ts';
import { beside, type Fight, type Intent, testFights } from '../newcomer.ts';
import { type Player, standIn } from '../player.ts';

/**
 * Positive when the thing is to his right, negative when it is to his left.
 */
const gapTo = (scene: Chapter5, thing: Thing): number => thing.middle[0] - scene.avatar.middle[0];

/**
 * Sorts a copy, so the list passed in keeps its order; an empty list gives undefined.
 */
const nearest = (scene: Chapter5, things: readonly Thing[]): Thing | undefined =>
  things.toSorted((a, b) => Math.abs(gapTo(scene, a)) - Math.abs(gapTo(scene, b)))[0];

/** Goes up to a foe until the weapon reaches it. */
const strikeAt = (scene: Chapter5, foe: Thing): Intent =>
  Math.abs(gapTo(scene, foe)) < 250 ? { strikes: true } : { to: beside(scene, foe.middle[0], 170) };

// Plant men

const SPRINGS = 0;
const DEAD = 2;
/** From this frame on its eyes are red. */
const GLOWS = 2;

/**
 * The dead are still among the things, so they are told by their look; otherwise he would go on
 * striking at them.
 */
const living = ({ things }: Chapter5, names: readonly ThingName[]): Thing[] =>
  names.flatMap((name) => [...things[name]]).filter(({ animation }) => animation !== DEAD);

/** The glass breaks as he comes to this x. */
const plantMen = (
  room: RoomName,
  x: number,
  names: readonly ThingName[],
): Pick<Fight<Chapter5>, 'begin' | 'foe' | 'signs'> => ({
  begin() {
    const me: Player<Chapter5> = standIn('CHAPTER5', room, x, { progress: 10 });
    // Waits before the player is handed over, so the time until the fight begins does not count in
    // what is measured.
    me.until(() => me.scene.FIGHTMODE === 1, 3, 'the fight begins');
    return me;
  },
  foe: (scene) => nearest(scene, living(scene, names))?.middle[0] ?? x - 300,
  signs(scene) {
    const foes = living(scene, names);
    // One glowing plant man is enough to make him jump, even if another is nearer. A missing frame
    // counts as 0, which is below GLOWS.
    if (foes.some(({ animation, frame = 0 }) => animation === SPRINGS && frame >= GLOWS)) {
      return { jumps: true };
    }
    const foe = nearest(scene, foes);
    // While the nearest one springs but does not glow yet, he stands still and neither walks into
    // it nor strikes.
    return foe && foe.animation !== SPRINGS ? strikeAt(scene, foe) : {};
  },
});

/**
 * A measured time may differ from the planned one by a factor below 1.4: for 9 seconds, 7 to 12
 * pass and 13 fails.
 */
const onePlantMan: Fight<Chapter5> = {
  name: 'a plant man',
  takes: {
    'heeds the signs': 9,
    'walks up and presses': 17,
    'stands and presses': 19,
    'hops and presses': 13,
  },
  ...plantMen('TECHE2', 1700, ['TECAMONSTER']),
  isWon: (scene) => scene.TECAMONST1MORTO === 1,
};

const twoPlantMen: Fight<Chapter5> = {
  name: 'two plant men at once',
  takes: {
    'heeds the signs': 15,
    'walks up and presses': 22,
    'stands and presses': 24,
    'hops and presses': 23,
  },
  ...plantMen('TECHE3', 1540, ['TECAMONSTER3', 'TECAMONSTER4']),
  isWon: (scene) => scene.TECAMONST3MORTO + scene.TECAMONST4MORTO === 2,
};

// Slime

const SPITS = 3;
/** Frames of that look: it purses its lips; its mouth stays open. */
const PURSES = 3;
/**
 * Frame 3 is for jumping and frames from 4 on are for striking, so one look of the blob carries
 * two signs.
 */
const GAPES = 4;

const blobs: Fight<Chapter5> = {
  name: 'two blobs',
  takes: {
    'heeds the signs': 33,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn('CHAPTER5', 'LABHALL', 'PORTALABSIN', { progress: 20, story: { BLOBFATTO: 1 } }),
  foe: (scene) => nearest(scene, [...scene.things.BLOB, ...scene.things.BLOB2])?.middle[0] ?? 1000,
  signs(scene) {
    const { BLOB, BLOB2, SPUTOBLOB, SPUTOBLOB2 } = scene.things;
    const foes = [...BLOB, ...BLOB2];
    const comes = [...SPUTOBLOB, ...SPUTOBLOB2].some((spit) => {
      const gap = gapTo(scene, spit);
      // The comparison with 0 binds first: a spit to his left counts only if it is mirrored, one
      // to his right only if it is not. The others do not make him jump.
      return Math.abs(gap) < 420 && spit.mirrored === gap < 0;
    });
    const purses = foes.some(({ animation, frame }) => animation === SPITS && frame === PURSES);
    if (comes || purses) return { jumps: true };
    const gaping = foes.find(({ animation, frame = 0 }) => animation === SPITS && frame >= GAPES);
    if (gaping) return strikeAt(scene, gaping);
    const foe = nearest(scene, foes);
    return foe ? { to: beside(scene, foe.middle[0], 330) } : {};
  },
  isWon: (scene) => scene.BLOBMORTO + scene.BLOB2MORTO === 2,
};

// The scientist

const RAISES = 1;
const THROWS = 3;
/**
 * The limit lies 10 px beyond: with the man at 1311 he goes to strike, at 1310 he returns to 920,
 * where he began.
 */
const DESK = 1300;

const scientist: Fight<Chapter5> = {
  name: 'the scientist',
  takes: {
    'heeds the signs': 12,
    'walks up and presses': 16,
    'stands and presses': 21,
    'hops and presses': 16,
  },
  begin: () => standIn('CHAPTER5', 'LABORATORI', 920, { progress: 30 }),
  foe: (scene) => scene.things.MADSCI.first?.middle[0] ?? 1500,
  signs(scene) {
    const { MADSCI, POZMADSCI } = scene.things;
    const [man] = MADSCI;
    if (!man) return {};
    // Only flasks to his right count; one that has passed him has a negative gap and no longer
    // makes him jump.
    const comes = POZMADSCI.some((flask) => gapTo(scene, flask) > 0 && gapTo(scene, flask) < 450);
    if (comes || (man.animation === RAISES && man.frameShown === THROWS)) return { jumps: true };
    // With no flask left he goes to stand before his plant.
    return man.middle[0] > DESK + 10 ? strikeAt(scene, man) : { to: 920 };
  },
  isWon: (scene) => scene.GIRAINLABADESSO === 1,
};

// The Great Architect

const EYE = 1110;
const OPEN = 1;
/** Where nothing falls before the eye, and it opens; and from where a jump takes his blade to it. */
const WAITS = 700;
const LEAPS = 890;

const architect: Fight<Chapter5> = {
  name: 'the head in the wall',
  takes: {
    'heeds the signs': 56,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn('CHAPTER5', 'BOSSFINALE', 200, { progress: 90 }),
  foe: () => EYE,
  signs(scene) {
    const { BOSSVOMIT, OMBRAC5, OCCHIO } = scene.things;
    const [x] = scene.avatar.middle;
    // Reaches 100 px behind him as well, so that he still jumps while a wave is passing under him.
    if (BOSSVOMIT.some((wave) => gapTo(scene, wave) > -100 && gapTo(scene, wave) < 420)) {
      return { jumps: true };
    }
    const isDark = (place: number) =>
      OMBRAC5.some((shadow) => place > shadow.x - 20 && place < shadow.x + shadow.width + 20);
    // A shadow at 600 that is 100 wide darkens 580 to 720. Standing at 650 he tries 400 first, and
    // goes to 900 only if 400 is dark too.
    if (isDark(x)) return { to: isDark(x - 250) ? x + 250 : x - 250 };
    if (OCCHIO.first?.animation !== OPEN || isDark(LEAPS)) return { to: WAITS };
    // The 50 px make up for his aim: misjudging by 35 and content within 15, he may come to rest
    // at 840. With a narrower margin he could stand there and never jump.
    return x < LEAPS - 50 ? { to: LEAPS } : { jumps: true, strikes: true };
  },
  isWon: (scene) => scene.BOSSFINALEMORTO === 1,
};

testFights([onePlantMan, twoPlantMen, blobs, scientist, architect]);
