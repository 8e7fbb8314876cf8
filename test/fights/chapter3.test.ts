/*
 * Plays three fights of the third chapter, with the owl, the lips and the slugs, and then two ways
 * through it without a blow. The signs of a fight are asked for again and again and look just at
 * the present scene, so what he does follows from the order of their checks: danger first, then
 * the chance to strike, then where to wait. The looks of the foes are compared as numbers of
 * animations, named below.
 */
import { expect, test } from 'vitest';
import { type Chapter3, hasBeatenSlugs } from '../../src/chapters/chapter3/memory.ts';
import type { Thing } from '../../src/engine/thing.ts';
import { beside, type Fight, testFights } from '../newcomer.ts';
import { resume, standIn } from '../player.ts';

const PANEL = 620;
const DIVES = 2;

const owl: Fight<Chapter3> = {
  name: 'the owl in the lift',
  takes: {
    'heeds the signs': 30,
    'walks up and presses': 54,
    'stands and presses': 58,
    'hops and presses': 115,
  },
  begin() {
    const me = resume<Chapter3>('CHAPTER3', 0);
    me.use('SCEGLIPIANO');
    me.until(() => me.scene.things.FLYER.exists, 5, 'the owl comes');
    return me;
  },
  // Before the owl is there, or once it is gone, the panel stands in for its place.
  foe: ({ things }) => things.FLYER.first?.middle[0] ?? PANEL,
  // Its eyes glow, and it comes down.
  signs: ({ things, selected }) => ({ strikes: things.FLYER.first?.animation === DIVES || !selected }),
  isWon: (scene) => scene.FLYERMORTO === 1,
};

const PUDDLES = ['SPUTO', 'SPUTO2', 'SPUTO3', 'SPUTO4', 'SPUTO5', 'SPUTO6'] as const;
const HANGS = 2;
const LIPS = [1550, 315] as const;
/**
 * landingOf draws the line from the lips through the ball down to this height. A ball at 1450, 400
 * is 100 to the left and 85 below, so it lands at 1550 - 100 * 255 / 85 = 1250. The divisor is at
 * least 1, for a ball that is not yet below the lips.
 */
const FLOOR = 570;
/** So far from the lips a ball can be seen coming. */
const WAITS_AT = 1180;

/** Where a ball will burst, as one sees from its way. */
const landingOf = ({ middle: [x, y] }: Thing): number =>
  LIPS[0] + ((x - LIPS[0]) * (FLOOR - LIPS[1])) / Math.max(1, y - LIPS[1]);

const lips: Fight<Chapter3> = {
  name: 'the lips in the floor',
  takes: {
    'heeds the signs': 34,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter3>('CHAPTER3', 'PISCINE', WAITS_AT, { progress: 25, story: { DIALOWL: 0 } }),
  foe: () => LIPS[0],
  signs(scene) {
    const { things, selected, FIGHTMODE, ENERGYATOLVAN } = scene;
    const [x] = scene.avatar.middle;
    const ball = things.PALLAACIDA.first;
    // He keeps 130 to the left of the landing place, and stays where he is if he is already
    // further off.
    if (ball) return { to: Math.min(x, landingOf(ball) - 130) };
    const puddles = PUDDLES.flatMap((name) => [...things[name]].map(({ middle }) => middle[0]));
    const under = puddles.find((place) => Math.abs(place - x) < 90);
    // Anything nearer than 90 counts as standing in it, so 120 to the nearer side is clear of it.
    if (under) return { to: x < under ? under - 120 : under + 120 };
    const hangs = things.MOUTH.first?.animation === HANGS;
    if (hangs && Math.abs(x - LIPS[0]) < 200) return { strikes: true };
    const can = ENERGYATOLVAN > 1 ? things.POWERUP.first : undefined;
    const to = can?.middle[0] ?? (hangs ? beside(scene, LIPS[0], 150) : WAITS_AT);
    // The product is positive when the puddle and his goal lie on the same side of him.
    const isAhead = puddles.some((place) => (place - x) * (to - x) > 0 && Math.abs(place - x) < 170);
    // He waits for a puddle in his way to vanish, unless the lips hang: then he jumps over it so
    // as not to miss the chance.
    if (isAhead && !hangs) return {};
    return { to, jumps: isAhead, strikes: FIGHTMODE === 1 && !selected };
  },
  isWon: (scene) => scene.PLANTMORTO === 1,
};

/** Looks of the slugs. */
const CURLED = 0;
const STUNNED = 2;
const REARS = 3;
const PANTS = 8;
/**
 * The same number as REARS, but for another foe: this one is compared with SLUG3, that one with
 * the first two.
 */
const LEAPS = 3;
const ON_BACK = 4;
const CROUCHES = 6;

const livingSlugs = ({ things, SLUG1MORTO, SLUG2MORTO, SLUG3MORTO }: Chapter3): Thing[] => [
  ...(SLUG1MORTO ? [] : things.SLUG),
  ...(SLUG2MORTO ? [] : things.SLUG2),
  ...(SLUG3MORTO ? [] : things.SLUG3),
];

function nearestSlug(scene: Chapter3): Thing | undefined {
  const [x] = scene.avatar.middle;
  const far = ({ middle }: Thing) => Math.abs(middle[0] - x);
  // The list is built anew for each call, so sorting it leaves the things of the scene in their
  // order. With no slug alive the result is undefined.
  return livingSlugs(scene).sort((a, b) => far(a) - far(b))[0];
}

/** So far from a slug, on his side of it, if there is room. */
function awayFrom(scene: Chapter3, slug: number, distance: number): number {
  const place = beside(scene, slug, distance);
  // A place outside the room is mirrored to the other side of the slug: for one at 300 and a place
  // at -30, he goes to 630.
  return place > 100 && place < 2100 ? place : 2 * slug - place;
}

const slugs: Fight<Chapter3> = {
  name: 'the three slugs',
  takes: {
    'heeds the signs': 72,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter3>('CHAPTER3', 'PC2', 'PORTATORNAPC1', { progress: 45 }),
  foe: (scene) => nearestSlug(scene)?.middle[0] ?? 1100,
  signs(scene) {
    const slug = nearestSlug(scene);
    if (!slug || !scene.selected) return { strikes: true };
    const [x] = scene.avatar.middle;
    const [at] = slug.middle;
    const gap = Math.abs(at - x);
    const fire = scene.things.FUOCOSLUG2.first;
    // Fire comes before any thought of the slug: within 280 he jumps, whatever else could be done.
    if (fire && Math.abs(fire.middle[0] - x) < 280) return { jumps: true };
    // He comes as near as 150, well within the 190 from which he strikes, so that a small move of
    // the slug does not spoil it.
    const strike = gap < 190 ? { strikes: true } : { to: beside(scene, at, 150) };
    if (slug.name === 'SLUG3') {
      if (slug.animation === ON_BACK) return strike;
      const isAboutToBite = slug.animation === CROUCHES || slug.animation === LEAPS;
      // Before a bite he runs to 400 away; otherwise he waits at 220, near enough to come back
      // when it lies on its back.
      return isAboutToBite ? { to: awayFrom(scene, at, 400), runs: true } : { to: awayFrom(scene, at, 220) };
    }
    if (slug.animation === PANTS) return strike;
    const hits = slug.name === 'SLUG' ? scene.SLUG1HIT : scene.SLUG2HIT;
    // A curled slug that has not been hit lets him come to 200. After the first hit the same look
    // sends him back to 330, as the other warnings do.
    if (slug.animation === CURLED && hits === 0) return { to: beside(scene, at, 200) };
    return [CURLED, STUNNED, REARS].includes(slug.animation) ? { to: awayFrom(scene, at, 330) } : {};
  },
  isWon: hasBeatenSlugs,
};

testFights([owl, lips, slugs]);

test.each([0, 1, 2, 3, 4])('whoever just walks on comes through the tunnels and back, %i s late', (late) => {
  const me = standIn<Chapter3>('CHAPTER3', 'VASCHE', 'PORTATDV', { progress: 65 });
  me.wait(late);
  me.walkTo(3960);
  me.walkTo('PORTATDV');
  expect(me.scene.gameOverAt).toBeUndefined();
});

test.each([0, 3, 5])(
  'whoever runs from the lips after %i blows is safe as soon as the fight is over',
  (PLANTHIT) => {
    const me = standIn<Chapter3>('CHAPTER3', 'PISCINE', WAITS_AT, {
      progress: 25,
      story: { DIALOWL: 0, PLANTHIT },
    });
    me.until(() => me.scene.things.PALLAACIDA.exists, 10, 'they spit');
    me.hold('left');
    me.until(() => me.scene.FIGHTMODE === 0, 10, 'the fight is over');
    me.releaseAll();
    // Taken when the fight is over, so hits during the flight do not count; what is checked is
    // that nothing harms him afterwards, even as he walks back towards the lips.
    const energy = me.scene.ENERGYATOLVAN;
    me.wait(1.5);
    me.walkTo(1090);
    expect(me.scene.ENERGYATOLVAN).toBe(energy);
  },
);
