// The oldest prisoner: chained to the wall by one foot, and proud of his iron ball.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, sine } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { cycle, type Frame, motion, type Picture } from '../core/picture.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { FIGURE_SCALE } from '../figure/figure.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { drawSkeleton, type Outfit, type SkeletonState } from './skeleton.ts';

const CREAM = '#e6dcc4';
const STRIPE = '#4f5a78';
const IRON = '#6d7890';

/** Prison stripes, torn at the hem. */
function drawStripes({ torso, hanging }: BodySpace): string {
  const shirt = `M-30 -60C-34 -40 -34 -14 -32 10L-24 4L-16 14L-6 4L4 14L13 4L22 13L31 6
    C33 -16 34 -40 28 -60C16 -72 -16 -72 -30 -60Z`;
  const stripes = [-56, -42, -28, -14, 0].map((y) =>
    stroked(warp(`M-30 ${y}C-12 ${y + 7} 12 ${y + 7} 30 ${y}`, hanging), STRIPE, 6.5),
  );
  return (
    inked(warp(shirt, hanging), CREAM) +
    stripes.join('') +
    filled(
      warp(
        'M-30 -60C-34 -40 -34 -14 -32 10L-24 4L-18 12C-22 -14 -22 -42 -14 -67C-21 -66 -26 -64 -30 -60Z',
        hanging,
      ),
      '#28304a',
      0.34,
    ) +
    inked(warp('M4 -56L22 -56L22 -44L4 -44Z', torso), '#fff4d8', 1.8) +
    stroked(warp('M8 -50L18 -50', torso), LINE, 2.4)
  );
}

/** A cap that matches. */
const CAP =
  inked('M-38 -20C-42 -44 -24 -58 4 -58C32 -58 46 -42 42 -20C18 -30 -14 -30 -38 -20Z', CREAM) +
  stroked('M-30 -36C-10 -46 18 -46 38 -36M-36 -24C-12 -34 18 -34 42 -24', STRIPE, 6) +
  filled('M-38 -20C-42 -44 -24 -58 4 -58C-14 -50 -22 -38 -22 -26Z', '#28304a', 0.34);

export const PRISONER: Outfit = {
  scale: FIGURE_SCALE,
  half: 6.4,
  broad: 5,
  skull: 1,
  sleeve: CREAM,
  shorts: STRIPE,
  chest: drawStripes,
  hat: () => CAP,
};

const links = (path: string, width = 7): string =>
  stroked(path, LINE, width + 4) +
  stroked(path, IRON, width) +
  `<path d="${path}" fill="none" stroke="${lightOf(IRON, 0.5)}" stroke-width="${width * 0.5}" stroke-dasharray="7 7"/>`;

/** It would rather be a football. */
function drawBall(turn: number, worry: number): string {
  const spikes = Array.from({ length: 8 }, (_, i) =>
    placed(0, 0, inked('M-6 -20L6 -20L0 -35Z', '#a9b4c6', 2.4), { turn: i * 45 }),
  );
  return (
    placed(0, 0, spikes.join(''), { turn }) +
    circle(0, 0, 23, IRON, LINE, 3) +
    filled('M-21 -8C-24 10 -10 23 6 22C-6 16 -12 2 -8 -20C-14 -18 -19 -14 -21 -8Z', shadowOf(IRON, 0.4)) +
    stroked(`M-9 -8L-2 ${-11 - worry}M15 -8L8 ${-11 - worry}`, '#e9eef2', 2.6) +
    circle(-4, -2, 2.8, '#e9eef2') +
    circle(10, -2, 2.8, '#e9eef2') +
    stroked(`M-3 ${10 + worry}Q3 ${5 - worry} 10 ${10 + worry}`, '#e9eef2', 2.6)
  );
}

/** From his ankle back to the ring in the wall. */
const LEASH = links('M78 300C50 320 22 316 -8 306', 5);

const standing = (phase: number): Pose =>
  pose({
    hip: { x: 0, y: 4 + sine(phase) },
    lean: -3,
    nearFoot: { x: -20 },
    farFoot: { x: 22 },
    nearArm: { upper: -12, fore: 26, hand: 'fist' },
    farArm: { upper: 34, fore: 84, hand: 'fist' },
  });

const whirling = (phase: number): Pose =>
  pose(
    {
      lean: -6 + 4 * sine(phase),
      head: 5,
      nearArm: { upper: 22, fore: 70, hand: 'fist' },
      farArm: { upper: 140 + 12 * sine(phase), fore: 166 + 16 * sine(phase), hand: 'fist' },
    },
    standing(0),
  );

/** Hand over hand. */
const hauling = (phase: number): Pose =>
  pose(
    {
      hip: { x: -8, y: 14 },
      lean: -12 + 5 * sine(phase),
      nearFoot: { x: -26 },
      farFoot: { x: 28 },
      nearArm: { upper: 58 + 30 * sine(phase), fore: 84 + 14 * sine(phase), hand: 'fist' },
      farArm: { upper: 58 - 30 * sine(phase), fore: 88 - 14 * sine(phase), hand: 'fist' },
    },
    standing(0),
  );

const gasping = (phase: number): Pose =>
  pose(
    {
      hip: { x: -12, y: 22 + 2 * sine(phase) },
      lean: 44 + 3 * sine(phase),
      bend: 8,
      head: -12,
      nearArm: { upper: 6, fore: 34, hand: 'fist' },
      farArm: { upper: 14, fore: 30, hand: 'open' },
      face: { look: { x: 0.4, y: 1 } },
    },
    standing(0),
  );

const struck = (shake: number): Pose =>
  pose(
    {
      hip: { x: -14 + shake, y: 8 },
      lean: -22,
      head: -18 - shake,
      nearArm: { upper: -70, fore: -34, hand: 'open' },
      farArm: { upper: 100, fore: 134, hand: 'open' },
    },
    standing(0),
  );

const kicking = (share: number): Pose =>
  pose(
    {
      hip: { x: -6, y: 6 },
      lean: -14 * share,
      farFoot: { x: lerp(10, 68, share), lift: 58 * share, pitch: -24 * share },
      nearFoot: { x: -10 },
      nearArm: { upper: -50 * share, fore: -10, hand: 'fist' },
      farArm: { upper: 60, fore: 100, hand: 'fist' },
    },
    standing(0),
  );

const show = (shown: Pose, state?: SkeletonState): Frame => [
  LEASH,
  placed(100, 315, drawSkeleton(shown, PRISONER, state)),
];

/** The ball circles over his head; the chain follows it. */
function drawWhirl(phase: number): Frame {
  const [x, y] = [128 + 62 * sine(phase + 0.25), 26 + 20 * sine(phase)];
  const ball =
    links(`M128 100Q${(128 + x) / 2} ${y + 40} ${x} ${y}`, 6) + placed(x, y, drawBall(phase * 360, 2));
  const man = show(whirling(phase), { rage: 1, jaw: 0.5 });
  return phase < 0.5 ? [...man, ball] : [ball, ...man];
}

export const CHAINED_SKELETON: Picture = {
  size: [200, 315],
  animations: {
    0: { frames: [show(standing(0))] },
    1: cycle(4, 0.6, drawWhirl),
    2: motion(8, 0.8, (apart) => show(struck(0), { apart, jaw: 0.4, asleep: apart === 1 })),
    3: cycle(4, 0.6, (phase) => show(hauling(phase), { jaw: 0.3 })),
    4: cycle(2, 0.2, (_, i) => show(struck(i * 5), { jaw: 1 })),
    5: cycle(4, 1, (phase) => show(gasping(phase), { jaw: 0.5 + 0.4 * sine(phase) })),
    6: {
      frames: [0.4, 1, 0.6, 0].map((share) => show(kicking(share), { rage: 1, jaw: 0.6 })),
      seconds: 0.4,
      once: true,
    },
  },
  margin: 70,
  points: { chain: [140, 110] },
};

const flying = (worry: number): Picture['animations'][number] =>
  cycle(2, 0.24, (phase) => placed(35, 35, drawBall(phase * 45, worry)));

export const SPIKED_BALL: Picture = {
  size: [70, 70],
  animations: { 0: flying(4), 1: flying(0) },
  margin: 6,
};

/** `length` 1 reaches the ball at the far end. Slack chain hangs. */
const drawChain = (length: number): string =>
  length < 0.05 ? '' : links(`M2 20Q${145 * length} ${lerp(64, 26, length)} ${6 + 280 * length} 34`);

export const CHAIN: Picture = {
  size: [290, 70],
  animations: {
    0: motion(7, 0.7, (share) => drawChain(lerp(0.14, 1, share))),
    1: motion(6, 0.6, (share) => drawChain(1 - share * 0.86)),
  },
  margin: 10,
};

/** Whatever came off when somebody was hit. */
export const BONE_BURST: Picture = {
  size: [140, 140],
  animations: {
    0: motion(
      6,
      0.6,
      (share) =>
        Array.from({ length: 9 }, (_, i) => {
          const angle = (i * 137.5 * Math.PI) / 180;
          const way = 12 + (48 + (i % 3) * 12) * Math.sqrt(share);
          const [x, y] = [70 + Math.cos(angle) * way, 66 + Math.sin(angle) * way + share * share * 26];
          const piece =
            i % 3 === 2
              ? inked('M-8 4C-6 -8 4 -10 10 -8C8 2 0 8 -8 4Z', '#7fbc55', 2)
              : inked(
                  'M-9 -3C-14 -8 -16 2 -11 2C-16 6 -10 10 -8 5L8 5C10 10 16 6 11 2C16 2 14 -8 9 -3Z',
                  '#efe6cf',
                  2.2,
                );
          return placed(x, y, piece, { turn: i * 50 + share * 220, scale: 1.1 - share * 0.5 });
        }).join('') +
        (share < 0.3 ? ellipse(70, 66, 26 + share * 60, 24 + share * 50, '#fff3cf', 0.7 - share * 2) : ''),
    ),
  },
  margin: 20,
};
