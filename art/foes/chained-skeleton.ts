// The oldest prisoner: chained to the wall by one foot, and proud of his iron ball.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, lerp, type Point, sine } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { cycle, type Frame, motion, type Picture, type Piece } from '../core/picture.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { FIGURE_SCALE } from '../figure/figure.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { reachFor } from '../figure/reach.ts';
import { FALL, GROUND, type Outfit, type SkeletonState, skeletonLayers, standingAt } from './skeleton.ts';

/**
 * Draws a prisoner on a leash, his spiked ball and chain, and the scraps that fly when somebody is
 * hit. His poses are changes laid over STANCE; show puts the outfit on them and the leash behind
 * them, and the animations string the results together. Ball and chain come from the same helpers,
 * whether he whirls them or they fly as pictures of their own. A frame depends only on the numbers
 * passed in, so finished frames can be used again.
 */
const CREAM = '#e6dcc4';
const STRIPE = '#4f5a78';
const IRON = '#6d7890';

/** Prison stripes, torn at the hem. */
function drawStripes({ torso, hanging }: BodySpace): string {
  const shirt = `M-30 -60C-34 -40 -34 -14 -32 10L-24 4L-16 14L-6 4L4 14L13 4L22 13L31 6
    C33 -16 34 -40 28 -60C16 -72 -16 -72 -30 -60Z`;
  // Stripes lie 14 apart and are 6.5 wide, so 7.5 of cream shows between them. Both control points
  // sit 7 below the ends, which rounds the chest.
  const stripes = [-56, -42, -28, -14, 0].map((y) =>
    stroked(warp(`M-30 ${y}C-12 ${y + 7} 12 ${y + 7} 30 ${y}`, hanging), STRIPE, 6.5),
  );
  // The shadow goes over cream and stripes alike. The patch follows the torso, while the cloth
  // follows the hanging space.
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

/**
 * One path stroked three times: width 7 gives a dark line of 11, iron of 7, and light dashes of
 * 3.5 that read as single links.
 */
const links = (path: string, width = 7): string =>
  stroked(path, LINE, width + 4) +
  stroked(path, IRON, width) +
  `<path d="${path}" fill="none" stroke="${lightOf(IRON, 0.5)}" stroke-width="${width * 0.5}" stroke-dasharray="7 7"/>`;

/** It would rather be a football. */
function drawBall(turn: number, worry: number): string {
  // The spikes start 20 from the centre, inside the ball's radius of 23, so the ball must be drawn
  // after them to hide their bases.
  const spikes = Array.from({ length: 8 }, (_, i) =>
    placed(0, 0, inked('M-6 -20L6 -20L0 -35Z', '#a9b4c6', 2.4), { turn: i * 45 }),
  );
  // Only the spikes take the turn; the face stays upright. Worry lifts the inner ends of the brows
  // and bends the mouth: from 0 to 4 its corners sink from 10 to 14 and its middle control point
  // rises from 5 to 1.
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
const LEASH = links('M80 306C50 322 14 318 8 292C4 268 20 246 28 230', 5);

/**
 * Every other pose here is laid over this one, so a change to it shows in all animations of the
 * man.
 */
const STANCE = pose({
  hip: { x: 0, y: 4 },
  lean: -3,
  nearFoot: { x: -20 },
  farFoot: { x: 22 },
  nearArm: { upper: -12, fore: 26, hand: 'fist' },
  farArm: { upper: 34, fore: 84, hand: 'fist' },
});

/** The fist circles beside his cap. */
const whirling = (phase: number): Pose =>
  reachFor(pose({ lean: -8, head: 6, nearArm: { upper: -20, fore: 30, hand: 'fist' } }, STANCE), 'far', [
    38 + 5 * sine(phase),
    -216 + 5 * cosine(phase),
  ]);

/** Where the chain leaves his hand when the ball is out. */
const HAND: Point = [40, -190];

/** He leans against the pull; both fists are on the chain. */
const holding = (pull: number): Pose => {
  const braced = pose(
    {
      hip: { x: -16, y: 12 },
      lean: -16 + pull * 5,
      head: 8,
      nearFoot: { x: -30 },
      farFoot: { x: 28 },
    },
    STANCE,
  );
  // The far fist stays at HAND while the near one hauls: its target goes from 14, -176 at pull 0
  // to 2, -176 at pull 1.
  return reachFor(reachFor(braced, 'far', HAND), 'near', [HAND[0] - 26 - pull * 12, HAND[1] + 14]);
};

/**
 * Hip and lean share one sine, so he sinks lowest as he bends furthest; animation 5 opens the jaw
 * on the same beat.
 */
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
    STANCE,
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
    STANCE,
  );

/**
 * At share 0.4 the far foot is at x 33.2 and lifted 23.2; at 1 it is at 68 and lifted 58. The
 * frames run 0.4, 1, 0.6, 0: out fast, then back.
 */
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
    STANCE,
  );

/**
 * The leash is a fixed string in the picture's own coordinates, put first so that the body covers
 * it.
 */
const show = (shown: Pose, state?: SkeletonState): Piece[] => [
  LEASH,
  ...standingAt(GROUND, skeletonLayers(shown, PRISONER, state)),
];

const RAGE: SkeletonState = { rage: 1, jaw: 0.5 };

/** The ball circles over his head; the chain follows it. */
function drawWhirl(phase: number): Frame {
  // The same small circle as the target in whirling, moved by 104, 300 into the picture. Change
  // both together, or the chain leaves the fist.
  const hand = [142 + 5 * sine(phase), 84 + 5 * cosine(phase)];
  // A flat ellipse, 70 to each side but only 20 up and down, looks like a level circle seen from
  // the side. At phase 0 the hand is at 142, 89 and the ball at 156, 25.
  const [x, y] = [hand[0] + 14 + 70 * sine(phase), hand[1] - 84 + 20 * cosine(phase)];
  const chain = links(`M${hand[0]} ${hand[1]}Q${(hand[0] + x) / 2} ${y + 46} ${x} ${y}`, 6);
  const man = show(whirling(phase), RAGE);
  const ball = chain + placed(x, y, drawBall(phase * 360, 2));
  // A negative cosine means the upper, far half of the round, where the ball has to pass behind
  // him.
  return cosine(phase) < 0 ? [ball, ...man] : [...man, ball];
}

/**
 * One round in four frames. The throw uses 4 + 4 + 2 of them and then 7 of holding: 17 frames in
 * 1.7 s, so 0.1 s each. Another number of frames needs other seconds.
 */
const WHIRL = [0, 0.25, 0.5, 0.75].map(drawWhirl);
/**
 * Out and back again, so that the loop closes without a jerk. The later jaw overrides the one in
 * RAGE.
 */
const PULLS = [0, 0.5, 1, 0.5].map((pull) => show(holding(pull), { ...RAGE, jaw: 0.3 }));

export const CHAINED_SKELETON: Picture = {
  size: [200, 315],
  animations: {
    0: cycle(4, 1.2, (phase) =>
      show(pose({ hip: { y: 4 + 3 * sine(phase) }, lean: -3 - 2 * sine(phase) }, STANCE)),
    ),
    /** Two and a half rounds, 1 s; then he lets go, and holds on to the end of the chain. */
    1: {
      frames: [
        ...WHIRL,
        ...WHIRL,
        ...WHIRL.slice(0, 2),
        ...Array.from({ length: 7 }, () => show(holding(0), RAGE)),
      ],
      seconds: 1.7,
      once: true,
    },
    2: {
      frames: FALL.map((apart) => show(struck(0), { apart, jaw: 0.4, asleep: apart === 1 })),
      seconds: 0.8,
      once: true,
    },
    3: { frames: PULLS, seconds: 0.4 },
    4: cycle(2, 0.2, (_, i) => show(struck(i * 5), { jaw: 1 })),
    5: cycle(4, 1, (phase) => show(gasping(phase), { jaw: 0.5 + 0.4 * sine(phase) })),
    6: {
      frames: [0.4, 1, 0.6, 0].map((share) => show(kicking(share), RAGE)),
      seconds: 0.4,
      once: true,
    },
  },
  margin: 70,
};

/**
 * The eight spikes stand 45 degrees apart, so a turn of 45 looks like none and the loop closes
 * unseen.
 */
const flying = (worry: number): Picture['animations'][number] =>
  cycle(2, 0.24, (phase) => placed(35, 35, drawBall(phase * 45, worry)));

export const SPIKED_BALL: Picture = {
  size: [70, 70],
  animations: { 0: flying(4), 1: flying(0) },
  margin: 6,
};

/** `length` 1 reaches the ball at the far end. Slack chain hangs. */
const drawChain = (length: number): string =>
  length < 0.05 ? '' : links(`M2 36Q${121 * length} ${lerp(70, 40, length)} ${6 + 232 * length} 36`);

/**
 * Going out ends at length 1, where coming back begins, and both have 0.14 at the other end. At 1
 * the chain ends at x 238 and is almost straight; at 0.14 it ends near 38 and its control point
 * hangs at 65.8.
 */
export const CHAIN: Picture = {
  size: [242, 70],
  animations: {
    0: motion(7, 0.7, (share) => drawChain(lerp(0.14, 1, share))),
    1: motion(6, 0.6, (share) => drawChain(1 - share * 0.86)),
  },
  margin: 10,
};

const TORN_LEAF = inked('M-8 4C-6 -8 4 -10 10 -8C8 2 0 8 -8 4Z', '#7fbc55', 2);
const SMALL_BONE = inked(
  'M-9 -3C-14 -8 -16 2 -11 2C-16 6 -10 10 -8 5L8 5C10 10 16 6 11 2C16 2 14 -8 9 -3Z',
  '#efe6cf',
  2.2,
);

/** Whatever came off when somebody was hit. */
export const BONE_BURST: Picture = {
  size: [140, 140],
  animations: {
    0: motion(
      6,
      0.6,
      (share) =>
        Array.from({ length: 9 }, (_, i) => {
          // Steps of 137.5 degrees scatter the pieces without visible rows: 0, 137.5, 275, then
          // 52.5.
          const angle = (i * 137.5 * Math.PI) / 180;
          // The root makes them burst out fast and slow down: piece 2 is 48 from the centre at
          // share 0.25 and 84 at share 1.
          const way = 12 + (48 + (i % 3) * 12) * Math.sqrt(share);
          // The squared term is their fall: 1.6 at share 0.25, 26 at the end.
          const [x, y] = [70 + Math.cos(angle) * way, 66 + Math.sin(angle) * way + share * share * 26];
          // Pieces 2, 5 and 8 are leaves, the same ones that fly furthest.
          const piece = i % 3 === 2 ? TORN_LEAF : SMALL_BONE;
          return placed(x, y, piece, { turn: i * 50 + share * 220, scale: 1.1 - share * 0.5 });
        }).join('') +
        (share < 0.3 ? ellipse(70, 66, 26 + share * 60, 24 + share * 50, '#fff3cf', 0.7 - share * 2) : ''),
    ),
    /** What stays on the floor. */
    1: {
      frames: [
        ellipse(70, 132, 30, 5, '#0d1830', 0.28) +
          placed(74, 126, SMALL_BONE, { turn: -12, scale: 1.5 }) +
          placed(50, 131, TORN_LEAF, { turn: 24 }),
      ],
    },
  },
  margin: 20,
};
