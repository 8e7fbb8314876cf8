/*
 * Plays the fights of the second chapter as a newcomer would, and measures what they cost him.
 * Each Fight tells testFights how to begin, where the foe is, what to do on seeing its signs, and
 * when it is won; takes holds what is expected of each way to play. The other tests use walkOn,
 * which sends him to the right past a danger and counts the hits.
 */
import { expect, test } from 'vitest';
import type { Chapter2 } from '../../src/chapters/chapter2/memory.ts';
import { type Fight, testFights } from '../newcomer.ts';
import { type Player, standIn } from '../player.ts';

/**
 * The first shot bears no number: PROIETTILE, then PROIETTILE2 to PROIETTILE8. The fruits follow
 * the same pattern.
 */
const SHOTS = (['', 2, 3, 4, 5, 6, 7, 8] as const).map((nth) => `PROIETTILE${nth}` as const);
const FRUITS = SHOTS.map((shot) => shot.replace('PROIETTILE', 'FRUTTO'));

const sinkPlant: Fight<Chapter2> = {
  name: 'the hand in the sink',
  takes: {
    'heeds the signs': 20,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () =>
    standIn<Chapter2>('CHAPTER2', 'BAGNOV', 300, {
      progress: 25,
      story: { items: ['ITEMSVIZZERO'], ESCIGUARDIA: 1, GATESPENTO: 1 },
    }),
  foe: () => 480,
  signs(scene) {
    const plant = scene.things.NEMICO1.first!;
    const [x] = scene.avatar.middle;
    // Until a weapon is selected he goes near and presses, which takes it up. After that he comes
    // close only when the plant has lain on the floor for more than 0.2 s, and else keeps away.
    if (!scene.selected) return { to: 330, strikes: x > 280 };
    const restsOnFloor = plant.animation === 2 && plant.animationTime > 0.2;
    if (restsOnFloor) return { to: 300, strikes: x > 240 };
    return { to: plant.animation === 0 ? 260 : 150 };
  },
  isWon: (scene) => scene.UCCISA === 1,
};

const bombPlant: Fight<Chapter2> = {
  name: 'the bomb plant',
  takes: {
    'heeds the signs': 56,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () =>
    standIn<Chapter2>('CHAPTER2', 'BAGNOV', 1760, {
      progress: 85,
      story: { items: ['ITEMBISTURI'], ANIMNEMICO1: 9, fallen: new Set(FRUITS) },
    }),
  foe: () => 2080,
  signs(scene) {
    const { CARNVAGPEN, BOMBAFALL1, BOMBAFALL2, BOMBAFALL3 } = scene.things;
    const feeler = CARNVAGPEN.first!;
    const [x] = scene.avatar.middle;
    if (!scene.selected) return { strikes: true };
    const liesOnFloor = feeler.animation === 3 && feeler.animationTime > 0.3;
    // This comes before the pods: a feeler on the floor is worth a blow even if something hangs
    // above him.
    if (liesOnFloor) return { to: 1760, strikes: true };
    const rears = feeler.animation === 1;
    if (rears) return { jumps: x > 1650 };
    const pods = [...BOMBAFALL1, ...BOMBAFALL2, ...BOMBAFALL3].filter(({ animation }) => animation < 2);
    const above = pods.find((pod) => Math.abs(pod.middle[0] - x) < 130)?.middle[0];
    // He gets 200 away from the pod, towards the side with more room: from one at 1800 to 1600,
    // from one at 1700 to 1900.
    return above ? { to: above + (above > 1750 ? -200 : 200) } : {};
  },
  isWon: (scene) => scene.UCCISABOMBA === 1,
};

testFights([sinkPlant, bombPlant]);

/** Goes right, and does something else as long as he sees danger, 0.3 s late. Counts what has hurt him. */
function walkOn(me: Player<Chapter2>, to: number, seesDanger: () => boolean, steps: 'left' | 'none'): number {
  const seen: boolean[] = [];
  let hits = 0;
  // The limit of 1800 steps, 30 s, ends the loop even if he never arrives.
  for (let step = 0; step < 1800 && me.scene.avatar.middle[0] < to; step++) {
    seen.push(seesDanger());
    me.release('left');
    me.release('right');
    // Reads what he saw 17 steps earlier. While fewer than 18 steps are noted there is nothing to
    // read, and he goes right.
    const button = seen.at(-18) ? steps : 'right';
    if (button !== 'none') me.hold(button);
    const before = me.scene.ENERGYATOLVAN;
    me.step();
    // The value rises when he is hit and falls when he drinks, so only a rise is counted.
    if (me.scene.ENERGYATOLVAN > before) hits++;
  }
  return hits;
}

test.each([
  { who: 'walks on', hits: 2 },
  { who: 'runs', hits: 0 },
  { who: 'stops as they fall', hits: 0 },
  // Under the last ones, which fall on both sides of him.
  { who: 'steps back as they fall', hits: 1 },
])('rotten fruits hit whoever $who: $hits', ({ who, hits }) => {
  const story = { ANIMNEMICO1: 9, UCCISABOMBA: 1 };
  const me = standIn<Chapter2>('CHAPTER2', 'BAGNOV', 700, { progress: 85, story });
  if (who === 'runs') me.hold('run');
  // The words of the row steer the test: an ending in 'fall' makes him heed the fruits, a
  // beginning with 'steps' sends him back instead of standing still.
  const heeds = who.endsWith('fall');
  const falls = () =>
    SHOTS.some((name) => [...me.scene.things[name]].some(({ animation }) => animation !== 1));
  expect(walkOn(me, 1900, () => heeds && falls(), who.startsWith('steps') ? 'left' : 'none')).toBe(hits);
});

test('the plant in the yard gapes before it bites: a step back is enough', () => {
  const begin = () => standIn<Chapter2>('CHAPTER2', 'FUORI', 800, { progress: 75 });
  const careless = begin();
  // Without this the zero below would prove little: whoever heeds nothing is indeed bitten here.
  expect(walkOn(careless, 1400, () => false, 'none')).toBeGreaterThan(0);
  const careful = begin();
  const gapes = () => careful.scene.things.CARN.first?.animation === 1;
  expect(walkOn(careful, 1400, gapes, 'left')).toBe(0);
});
