// Two who never went off shift: a security man with his headset on, and a miner whose lamp still burns.
import { LINE, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { warp } from '../core/paths.ts';
import { type Animation, cycle, type Frame, motion, type Picture, type Piece } from '../core/picture.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { FIGURE_SCALE } from '../figure/figure.ts';
import { PICKAXE } from '../figure/held.ts';
import { type Pose, pose } from '../figure/pose.ts';
import {
  carriageOf,
  FALL,
  GROUND,
  type Outfit,
  type SkeletonState,
  skeletonLayers,
  standingAt,
} from './skeleton.ts';

const NAVY = '#4a5f86';
/**
 * A cloth colour here, that of the miner's shirt, not a surface to draw on.
 */
const CANVAS = '#b98a4e';

/** What is left of a shirt, open over the ribs, and a belt. */
const rags =
  (cloth: string, belt: string) =>
  ({ torso, hanging }: BodySpace): string =>
    inked(
      warp(
        `M-27 -58C-32 -40 -30 -14 -28 6L-22 14L-19 4L-14 12C-10 -8 -16 -24 -12 -36
        C-15 -48 -8 -58 -2 -69C-12 -73 -23 -68 -27 -58Z`,
        hanging,
      ),
      cloth,
    ) +
    filled(
      warp('M-27 -58C-32 -40 -30 -14 -28 6L-22 13C-23 -14 -23 -40 -15 -69C-21 -68 -25 -64 -27 -58Z', hanging),
      shadowOf(cloth, 0.4),
    ) +
    inked(warp('M17 -69C26 -66 31 -54 30 -40L25 -33L21 -40C23 -50 20 -58 15 -66Z', torso), cloth) +
    inked(warp('M-25 -5C-8 2 10 2 25 -5L25 4C10 10 -9 10 -25 4Z', torso), belt, 2.4) +
    inked(warp('M5 -3L15 -4L15 6L5 7Z', torso), '#d9a94e', 1.8);

/** Somebody is still talking in it. */
const HEADSET =
  stroked('M-24 -2C-30 -38 -8 -54 8 -54', LINE, 10) +
  stroked('M-24 -2C-30 -38 -8 -54 8 -54', '#3e5661', 5) +
  inked('M-32 -8L-16 -10L-14 12L-30 14Z', '#3e5661', 2.6) +
  stroked('M-22 14C-18 40 2 44 12 42', LINE, 6) +
  stroked('M-22 14C-18 40 2 44 12 42', '#7d98a3', 2.4) +
  ellipse(14, 42, 7, 5, LINE) +
  circle(-23, 2, 3, '#ff5a45');

/**
 * The gradient brings its own definition, and the id 'lamp' must match the url(#lamp) below. The
 * glow is laid over the helmet, and the bright lens over the glow.
 */
const HELMET =
  `<defs>${glow('lamp', [
    [0, '#fff6c8', 0.95],
    [0.4, '#ffe27a', 0.4],
    [1, '#ffe27a', 0],
  ])}</defs>` +
  inked('M-40 -16C-42 -46 -20 -62 4 -62C32 -62 48 -44 46 -18C20 -28 -14 -26 -40 -16Z', '#e8a83c') +
  filled('M-40 -16C-42 -46 -20 -62 4 -62C-16 -52 -24 -36 -22 -21Z', shadowOf('#e8a83c', 0.42)) +
  inked('M-46 -16C-16 -30 26 -30 58 -16L56 -9C24 -20 -16 -20 -44 -8Z', '#c9822e', 2.6) +
  stroked('M2 -62L4 -28', shadowOf('#e8a83c', 0.42), 2.6) +
  inked('M20 -52L38 -50L40 -32L22 -32Z', '#7d8797', 2.4) +
  ellipse(40, -41, 34, 30, 'url(#lamp)') +
  ellipse(39, -41, 5, 9, '#fffbe0');

const SECURITY_MAN: Outfit = {
  scale: FIGURE_SCALE,
  half: 4.8,
  broad: 1,
  skull: 1,
  sleeve: NAVY,
  shorts: '#39435e',
  chest: rags(NAVY, '#33303c'),
  // The hat is asked for as a function, but the headset is the same in whatever pose, so it
  // ignores what it is given.
  hat: () => HEADSET,
};

const MINER: Outfit = {
  scale: FIGURE_SCALE,
  half: 5,
  broad: 2,
  skull: 1,
  shorts: '#7a5a48',
  boot: '#4a3a48',
  chest: rags(CANVAS, '#5d3f3a'),
  hat: () => HELMET,
};

/** Arms before him, like somebody who feels for a light switch. */
const FEELING = pose({
  lean: 9,
  head: -8,
  nearArm: { upper: 46, fore: 74, hand: 'open' },
  farArm: { upper: 62, fore: 92, hand: 'open' },
});

/**
 * Made to be followed by LASH: hip, lean and twist all change sign between the two, from -10 to
 * 16, from -12 to 26 and from -0.8 to 0.9, and that throws the whole body forwards.
 */
const WIND_UP = pose({
  hip: { x: -10, y: 12 },
  lean: -12,
  head: 8,
  twist: -0.8,
  nearFoot: { x: -28 },
  farFoot: { x: 22 },
  nearArm: { upper: -118, fore: -150, hand: 'open' },
  farArm: { upper: 70, fore: 96, hand: 'open' },
});

const LASH = pose({
  hip: { x: 16, y: 16 },
  lean: 26,
  head: -16,
  twist: 0.9,
  nearFoot: { x: -38, lift: 4, pitch: 22, toe: 22 },
  farFoot: { x: 36 },
  nearArm: { upper: 86, fore: 80, hand: 'open' },
  farArm: { upper: -30, fore: 6, hand: 'open' },
});

/**
 * Serves twice: shaken when he is hit, and as the pose from which `ending` lets the bones come
 * apart.
 */
const REEL = pose({
  hip: { x: -12, y: 8 },
  lean: -22,
  bend: -8,
  head: -18,
  nearFoot: { x: -22 },
  farFoot: { x: 26, lift: 12, pitch: -18 },
  nearArm: { upper: -70, fore: -30, hand: 'open' },
  farArm: { upper: 96, fore: 128, hand: 'open' },
});

/** He has lashed out at nothing, and his arms swing after it. */
const STUMBLE = pose({
  hip: { x: 4, y: 18 },
  lean: 46,
  bend: 8,
  head: -24,
  nearFoot: { x: -34, lift: 6, pitch: 20, toe: 16 },
  farFoot: { x: 34 },
  nearArm: { upper: 20, fore: 4, hand: 'open' },
  farArm: { upper: 34, fore: 20, hand: 'open' },
  face: { look: { x: 0.4, y: 1 } },
});

const CROUCH = pose({
  hip: { x: -8, y: 32 },
  lean: 30,
  head: -20,
  nearFoot: { x: -28, pitch: 8, toe: 8 },
  farFoot: { x: 24 },
  nearArm: { upper: -46, fore: 4, hand: 'open' },
  farArm: { upper: 40, fore: 104, hand: 'open' },
});

/**
 * `hip.y` counts downwards, so -36 lifts the body where CROUCH lowers it by 32. The lean given
 * here is replaced frame by frame in drawMiner.
 */
const LEAP = pose({
  hip: { x: 6, y: -36 },
  lean: 24,
  head: -16,
  nearFoot: { x: -50, lift: 46, pitch: 56 },
  farFoot: { x: 30, lift: 66, pitch: -10 },
  nearArm: { upper: 108, fore: 128, hand: 'open' },
  farArm: { upper: 124, fore: 148, hand: 'open' },
});

const RAGE: SkeletonState = { rage: 1, jaw: 0.9 };

/**
 * Binds an outfit once, so the rest of the code names just pose and state.
 */
type Show = (shown: Pose, state?: SkeletonState) => Piece[];

const shownAs =
  (outfit: Outfit): Show =>
  (shown, state) =>
    standingAt(GROUND, skeletonLayers(shown, outfit, state));

/**
 * Hip and head go opposite ways, so he rattles instead of sliding as a whole. Whatever isn't named
 * comes from `base`; by 0 gives the base pose itself.
 */
const shaken = (base: Pose, by: number): Pose =>
  pose({ hip: { x: base.hip.x + by }, head: base.head - by }, base);

/** Eight steps from a skeleton to a heap of bones. Backwards he rises; that needs no further drawings. */
function ending(show: Show): { falls: Piece[][]; rises: Piece[][] } {
  // `asleep` is set at exactly 1, when the bones are fully apart. FALL has to yield eight entries,
  // because drawMiner takes index 7 as the finished heap.
  const falls = FALL.map((apart) => show(REEL, { apart, asleep: apart === 1, jaw: 0.4 }));
  // Rising starts at step 5 and leaves out the last two, so it has six frames.
  return { falls, rises: [5, 4, 3, 2, 1, 0].map((i) => falls[i]) };
}

const once = (frames: Frame[], seconds: number): Animation => ({ frames, seconds, once: true });

const securityMan = carriageOf('securityMan', FEELING, SECURITY_MAN, GROUND);
const miner = carriageOf('miner', FEELING, MINER, GROUND);

/**
 * Both sets end up in one object, so the names given to carriageOf must differ or one man's
 * sprites would replace the other's.
 */
export const SECURITY_SPRITES = { ...securityMan.sprites, ...miner.sprites };

function drawSecurityMan(): Picture {
  const show = shownAs(SECURITY_MAN);
  const { falls, rises } = ending(show);
  // Drawn once and listed twice in animation 4, which holds the blow and the recovery longer than
  // the wind-up.
  const [lash, recovers] = [show(LASH, RAGE), show(CROUCH)];
  return {
    size: [200, 315],
    animations: {
      0: securityMan.walk(1.4),
      1: cycle(2, 0.3, (_, i) => show(shaken(REEL, i * 4), { jaw: 1 })),
      2: cycle(2, 0.2, (_, i) => show(shaken(WIND_UP, i * 3), RAGE)),
      3: once(falls, 0.8),
      4: once([show(WIND_UP, RAGE), lash, lash, recovers, recovers], 0.9),
      5: cycle(2, 0.5, (_, i) => show(shaken(STUMBLE, i * 5), { jaw: 0.7 })),
      6: once(rises, 1),
      7: securityMan.wait(1.6),
    },
    margin: 60,
  };
}

/** Its handle sticks out between the ribs. */
const SUNK_PICKAXE = placed(74, 262, PICKAXE, { turn: 150, scale: 0.9 });

/**
 * The numbers don't mean the same for both men: 1 is the crouch here but the reeling of the
 * security man, 2 is the reeling here but his wind-up. Look at the picture before choosing one.
 */
function drawMiner(): Picture {
  const show = shownAs(MINER);
  const { falls, rises } = ending(show);
  // The pickaxe comes first, so the bones lie over it. This heap ends the fall and also replaces
  // the first frame of rising, which keeps the pickaxe in view until he gets up.
  const heap = [SUNK_PICKAXE, ...falls[7]];
  // Keeps the arms and legs of LEAP and tips the body 8 degrees further per frame, from 10 to 34,
  // so one pose gives a whole jump.
  const leap = (lean: number) => show(pose({ lean }, LEAP), { ...RAGE, isInAir: true });
  return {
    size: [200, 315],
    animations: {
      0: miner.walk(1.2),
      1: motion(4, 0.6, (_, i) => show(shaken(CROUCH, (i % 2) * 4), RAGE)),
      2: cycle(2, 0.3, (_, i) => show(shaken(REEL, i * 4), { jaw: 1 })),
      3: once([...falls.slice(0, 7), heap], 0.8),
      4: once([leap(10), leap(18), leap(26), leap(34)], 1),
      5: { frames: [falls[7]] },
      6: once([heap, ...rises.slice(1)], 1),
      7: miner.wait(2),
    },
    margin: 60,
  };
}

export const SECURITY_SKELETONS = {
  SKELETON4: drawSecurityMan(),
  SKELETON6: drawMiner(),
} satisfies Record<string, Picture>;
