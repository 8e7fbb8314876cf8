/*
 * Describes five fights of the fourth chapter as data for testFights, which plays each of them
 * with simulated people of four habits. In each step the player asks isWon first; who heeds the
 * signs then gets his Intent from signs, and it is carried out 18 steps later. The animation
 * number of the foe is the main sign: it decides between waiting, keeping away and striking. The
 * fights keep no state of their own but read positions and flags afresh from the scene, and begin
 * has to hand out a new player for every run.
 */
import type { Chapter4 } from '../../src/chapters/chapter4/memory.ts';
import { CHAPTER4 as LINES } from '../../src/content/chapter4.ts';
import type { ThingName } from '../../src/content/things.ts';
import { hasSaid } from '../../src/framework/interface/text-boxes.ts';
import { LEFT } from '../../src/framework/play.ts';
import { beside, type Fight, type Intent, testFights } from '../newcomer.ts';
import { resume, standIn } from '../player.ts';

/**
 * Gives 900 while there is no such thing, so that foe always has a number to return.
 */
const middleOf = ({ things }: Chapter4, name: ThingName): number => things[name].first?.middle[0] ?? 900;
const isNear = ({ avatar }: Chapter4, x: number, distance: number): boolean =>
  Math.abs(avatar.middle[0] - x) < distance;

const CROUCHES = 4;
const LEAPS = 1;

/**
 * 'needs luck' accepts a loss or whatever time is measured, yet the test still fails if that habit
 * wins sooner than the one that heeds the signs.
 */
const guard: Fight<Chapter4> = {
  name: 'the furious guard',
  takes: {
    'heeds the signs': 15,
    'walks up and presses': 'needs luck',
    'stands and presses': 'loses',
    'hops and presses': 'needs luck',
  },
  begin: () => resume<Chapter4>('CHAPTER4', 10),
  foe: (scene) => middleOf(scene, 'SKELETON2'),
  signs(scene) {
    const [x] = scene.avatar.middle;
    const trap = middleOf(scene, 'TRAP');
    // Brings the trap between the two: with the trap at 1000 and the guard at 700 he goes to 1060.
    // This comes before the look of the guard, which could send him elsewhere.
    if (hasSaid(scene, LINES.guardLeaps))
      return { to: trap + (middleOf(scene, 'SKELETON2') < trap ? 60 : -60) };
    const look = scene.things.SKELETON2.first?.animation;
    // The goal is reckoned from where he is now, so it runs ahead of him: at 900 it is 1200, and
    // at 1000 it is 700, which turns him back.
    return look === CROUCHES || look === LEAPS ? { to: x < 1000 ? x + 300 : x - 300 } : {};
  },
  isWon: (scene) => scene.SKELETONMORTO === 1,
};

/** The guard with the headset: red eyes mean a blow, and bent over he is open. */
function readLasher(scene: Chapter4): Intent {
  const foe = scene.things.SKELETON4.first!;
  const [x] = foe.middle;
  // He misjudges a place by up to 35 px and is content within 15, so aiming at 150 leaves him at
  // most 200 from a foe that stands still, within reach of the blow.
  if (foe.animation === 5) return { to: beside(scene, x, 150), strikes: isNear(scene, x, 210) };
  return { to: beside(scene, x, foe.animation === 0 ? 170 : 330) };
}

/** The miner: he leaps, and then he stands there. */
function readLeaper(scene: Chapter4): Intent {
  const foe = scene.things.SKELETON6.first!;
  const [x] = foe.middle;
  if (foe.animation === 0) return { to: beside(scene, x, 150), strikes: isNear(scene, x, 200) };
  return foe.animation === 4 ? { to: beside(scene, x, 300) } : {};
}

const twoSkeletons: Fight<Chapter4> = {
  name: 'two skeletons on guard',
  takes: {
    'heeds the signs': 27,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter4>('CHAPTER4', 'SURVEILLANCE', 'TORNASECURITY1', { progress: 40 }),
  foe: (scene) => middleOf(scene, scene.SKELETON4MORTO === 0 ? 'SKELETON4' : 'SKELETON6'),
  // Switches on the same flag as foe, so that he turns towards the skeleton whose signs he reads.
  signs: (scene) => (scene.SKELETON4MORTO === 0 ? readLasher(scene) : readLeaper(scene)),
  isWon: (scene) => scene.SKELETON4MORTO + scene.SKELETON6MORTO === 2,
};

const GASPS = 5;
const REELS = 4;
const OUT_OF_REACH = 650;

const chainSwinger: Fight<Chapter4> = {
  name: 'the ball on the chain',
  takes: {
    'heeds the signs': 24,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter4>('CHAPTER4', 'SALASERVER', 'PORTAESCISALASERVER', { progress: 60 }),
  foe: (scene) => middleOf(scene, 'SKELETON3'),
  signs(scene) {
    const look = scene.things.SKELETON3.first?.animation;
    if (look === REELS) return {};
    // Place and reach are fixed here, not taken from the foe: at 350 he is 160 px from 190 and
    // strikes, at 400 he is 210 away and does not.
    return look === GASPS ? { to: 350, strikes: isNear(scene, 190, 210) } : { to: OUT_OF_REACH };
  },
  isWon: (scene) => scene.SKELETON3MORTO === 1,
};

const SHIELD_GLOWS = 4;
const PANTS = 1;

const shieldBearer: Fight<Chapter4> = {
  name: 'the knight with the shield',
  takes: {
    'heeds the signs': 24,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter4>('CHAPTER4', 'SALAPRETRONO', 'PORTAESCISALAPRETRONO', { progress: 70 }),
  foe: (scene) => middleOf(scene, 'SKELETON5'),
  signs(scene) {
    const foe = scene.things.SKELETON5.first!;
    const [x] = foe.middle;
    if (foe.animation === PANTS) return { to: beside(scene, x), strikes: isNear(scene, x, 200) };
    if (foe.animation !== SHIELD_GLOWS) return { to: beside(scene, x, 320) };
    // Over him, as soon as he comes; and on to the other side.
    if (!scene.avatar.body.onFloor) return { to: x + (scene.DIREZIONE === LEFT ? -250 : 250) };
    // A negative distance means the far side: with the foe at 1000 and him at 700 the goal is
    // 1250. Until animationTime has passed 0.4 he stands still.
    return foe.animationTime > 0.4 ? { to: beside(scene, x, -250), jumps: true } : {};
  },
  isWon: (scene) => scene.SKELETON5MORTO === 1,
};

const LIFTS_SWORD = 8;
const PULLS_SWORD = 12;
const CROUCHES_DEEP = 10;
const COMES_DOWN = 11;

const king: Fight<Chapter4> = {
  name: 'the skeleton king',
  takes: {
    'heeds the signs': 42,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin() {
    const story = { SPADAPRESA: 1, items: ['ITEMPALA', 'ITEMPICCONE', 'ITEMSWORD'] };
    return standIn<Chapter4>('CHAPTER4', 'SALAPRETRONO', 'PORTAESCISALAPRETRONO', { progress: 80, story });
  },
  foe: (scene) => middleOf(scene, 'SKELBOSS'),
  signs(scene) {
    const foe = scene.things.SKELBOSS.first!;
    const [x] = foe.middle;
    const [here] = scene.avatar.middle;
    if (foe.animation === LIFTS_SWORD || foe.animation === PULLS_SWORD) {
      const isClose = isNear(scene, x, 250);
      return { to: beside(scene, x, 180), jumps: isClose, strikes: isClose };
    }
    const isAbove = foe.animation === CROUCHES_DEEP || foe.animation === COMES_DOWN;
    // Keeps him on the move below: from 1000 he heads for 1400, from 1100 for 700.
    return isAbove ? { to: here + (here < 1100 ? 400 : -400) } : { to: beside(scene, x, 260) };
  },
  isWon: (scene) => scene.SKELBOSSMORTO === 1,
};

testFights([guard, twoSkeletons, chainSwinger, shieldBearer, king]);
