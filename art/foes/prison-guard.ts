// The guard of the cell block: the rest of a uniform, a cap that is too big, very correct posture.
import { lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { round, sine } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { type Frame, motion, type Picture } from '../core/picture.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { FIGURE_SCALE } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { VINE } from './bones.ts';
import {
  carriageOf,
  drawSkeleton,
  FALL,
  GROUND,
  type Outfit,
  type SkeletonState,
  skeletonLayers,
  standingAt,
} from './skeleton.ts';

const CLOTH = '#75669f';
const CLOTH_SHADOW = shadowOf(CLOTH, 0.4);
const BRASS = '#e0a33e';
const LEATHER = '#5d3f3a';

/** The leaf that everybody wears here. */
const drawLeafBadge = (x: number, y: number, scale = 1): string =>
  placed(
    x,
    y,
    inked('M-8 6C-8 -6 0 -10 9 -10C9 0 4 8 -8 6Z', BRASS, 1.6) + stroked('M-9 8L4 -5', '#7a5226', 1.6),
    { scale },
  );

export const drawCap = (): string =>
  inked('M-40 -20C-56 -44 -30 -70 4 -68C40 -67 60 -50 46 -28L44 -18L-38 -14Z', CLOTH) +
  filled('M-40 -20C-56 -44 -30 -70 4 -68C-18 -56 -26 -36 -20 -16L-38 -14Z', CLOTH_SHADOW) +
  inked('M-40 -24C-14 -32 22 -34 46 -28L46 -17C22 -22 -14 -20 -39 -12Z', '#3a3358', 2.4) +
  inked('M14 -25C36 -30 58 -24 68 -12C52 -16 34 -14 18 -12Z', '#2b2745', 2.6) +
  stroked('M30 -23C42 -23 52 -20 58 -16', '#8379a8', 2.4) +
  drawLeafBadge(20, -44, 1.3);

/** Jacket, torn open over the ribs; the tie is still in place. */
function drawUniform({ torso, hanging }: BodySpace): string {
  const jacket = `M-27 -58C-32 -40 -30 -14 -29 8L-23 16L-19 6L-14 14L-11 4C-8 -8 -16 -24 -11 -36
    C-15 -48 -8 -58 -2 -69C-12 -73 -23 -68 -27 -58Z`;
  const shade = `M-27 -58C-32 -40 -30 -14 -29 8L-22 15L-19 8C-21 -14 -22 -40 -14 -70
    C-20 -68 -25 -64 -27 -58Z`;
  const front = 'M17 -69C26 -66 31 -54 31 -38L26 -30L27 -22L21 -27C23 -42 21 -56 15 -66Z';
  const buttons = [-50, -36, -20].map((y) => warp(`M-17 ${y}L-16.900 ${y}`, torso));
  return (
    inked(warp(jacket, hanging), CLOTH) +
    filled(warp(shade, hanging), CLOTH_SHADOW) +
    inked(warp(front, torso), CLOTH) +
    inked(warp('M5 -72L14 -72L13 -64L17 -42L11 -35L6 -42L8 -64Z', torso), '#33305a', 2) +
    inked(
      warp('M-10 -76C0 -70 14 -70 20 -75L19 -66C12 -62 0 -62 -9 -67Z', torso),
      lightOf(CLOTH, 0.35),
      2.4,
    ) +
    buttons.map((path) => stroked(path, '#2b2745', 7) + stroked(path, BRASS, 4.6)).join('') +
    inked(warp('M-25 -5C-8 2 10 2 25 -5L25 4C10 10 -9 10 -25 4Z', torso), LEATHER, 2.4) +
    inked(warp('M9 -3L18 -4L18 6L9 7Z', torso), BRASS, 1.8)
  );
}

const GUARD: Outfit = {
  scale: FIGURE_SCALE,
  half: 4.8,
  broad: 1,
  skull: 1,
  sleeve: CLOTH,
  shorts: '#4f4a70',
  boot: '#4a3a48',
  chest: drawUniform,
  hat: () => placed(0, 0, drawCap(), { turn: -4 }),
};

/** Hangs from the belt: the first thing the player should see. */
export const drawPrisonKey = (): string =>
  circle(0, 4, 9, 'none', '#1b2230', 8) +
  circle(0, 4, 9, 'none', '#e6b04a', 3.6) +
  inked('M-3 13L3 13L3 34L11 34L11 27L7 27L7 24L3 24L3 36L-3 36Z', '#e6b04a', 2);

/** Upright as a ruler: he walks like a parade of one. */
function march(phase: number): Pose {
  const step = walk(phase);
  return pose(
    {
      lean: -3,
      bend: -2,
      head: 3,
      nearArm: { upper: step.nearArm.upper * 0.8, fore: step.nearArm.upper * 0.8 + 6, hand: 'fist' },
      farArm: { upper: step.farArm.upper * 0.8, fore: step.farArm.upper * 0.8 + 6, hand: 'fist' },
      face: { look: { x: 0.8, y: 0 } },
    },
    step,
  );
}

const CROUCH: Pose = pose({
  hip: { x: -6, y: 30 },
  lean: 26,
  bend: 6,
  head: -18,
  nearFoot: { x: -26, lift: 0, pitch: 10, toe: 10 },
  farFoot: { x: 26, lift: 0, pitch: 0, toe: 0 },
  nearArm: { upper: -64, fore: -24, hand: 'open' },
  farArm: { upper: 62, fore: 118, hand: 'open' },
});

const LEAP: Pose = pose({
  hip: { x: 4, y: -50 },
  lean: 14,
  head: -8,
  nearFoot: { x: -52, lift: 46, pitch: 56, toe: 0 },
  farFoot: { x: 34, lift: 78, pitch: -12, toe: 0 },
  nearArm: { upper: -128, fore: -150, hand: 'open' },
  farArm: { upper: 118, fore: 150, hand: 'open' },
});

const STRIKE: Pose = pose({
  hip: { x: 14, y: 22 },
  lean: 30,
  bend: 6,
  head: -16,
  nearFoot: { x: -36, lift: 4, pitch: 24, toe: 24 },
  farFoot: { x: 38, lift: 0, pitch: 0, toe: 0 },
  nearArm: { upper: 84, fore: 74, hand: 'open' },
  farArm: { upper: 104, fore: 96, hand: 'open' },
});

const STOOP: Pose = pose({
  hip: { x: -16, y: 24 },
  lean: 62,
  bend: 10,
  head: -22,
  nearFoot: { x: -16, lift: 0, pitch: 0, toe: 0 },
  farFoot: { x: 20, lift: 0, pitch: 0, toe: 0 },
  nearArm: { upper: 10, fore: 16, hand: 'fist' },
  farArm: { upper: 6, fore: 0, hand: 'fist' },
  face: { look: { x: 0.6, y: 1 } },
});

/** Vines that stand on end when he is furious; `rattle` shakes them. */
function drawFury(rattle: number): string {
  const tips = [-34, -12, 12, 34].map((angle, i) => {
    const shake = 5 * sine(rattle + i * 0.3);
    const end = `${round(angle + shake)} -58 ${round(angle * 1.1 - shake)} -74`;
    return `M${angle * 0.5} -40C${angle * 0.6} -54 ${end}`;
  });
  return stroked(tips.join(''), '#1b2230', 9) + stroked(tips.join(''), VINE, 4.6);
}

const RAISED: Pose = pose({
  hip: { x: -4, y: 2 },
  lean: -6,
  head: 12,
  nearFoot: { x: -18 },
  farFoot: { x: 20, lift: 8, pitch: -10 },
  nearArm: { upper: 120, fore: 146, hand: 'fist' },
  farArm: { upper: 128, fore: 152, hand: 'fist' },
  face: { look: { x: 0.8, y: 1 } },
});

/** His pike, seen from the hand; the blade points down. It has never been used on anything larger than a mouse. */
const PIKE =
  inked('M-3 -96L3 -96L3 56L-3 56Z', '#8a5f4e', 2.4) +
  filled('M-3 -96L-0.500 -96L-0.500 56L-3 56Z', shadowOf('#8a5f4e', 0.4)) +
  inked('M-7 56L7 56L9 72L0 98L-9 72Z', '#c3ced6', 2.4) +
  filled('M-7 56L-1 56L0 98L-9 72Z', '#7f8da0') +
  inked('M-8 50L8 50L8 58L-8 58Z', BRASS, 2);

/** With the cap he is on duty, without it he is furious. */
interface Dress {
  cap?: boolean;
  key?: boolean;
  /** Shakes the vines that stand on end. */
  rattle?: number;
}

const dressed = ({ cap = true, key = false, rattle = 0 }: Dress): Outfit => ({
  ...GUARD,
  hat: cap ? GUARD.hat : () => drawFury(rattle),
  chest: (space) => {
    const [x, y] = space.torso(14, 7);
    return drawUniform(space) + (key ? placed(x, y, drawPrisonKey(), { scale: 0.9 }) : '');
  },
});

const ANGRY: SkeletonState = { rage: 1, jaw: 0.9 };

/** On duty, without his pike, for pictures. Faces right; 0,0 is the ground point between his feet. */
export const drawGuard = (phase: number): string => drawSkeleton(march(phase), dressed({}));

/** The pike hangs from a hand whose forearm has this angle. It is held `grip` px nearer to its point. */
const pikeFor = (shown: Pose, angle: number, grip = 0): string =>
  placed(0, 0, placed(0, -grip, PIKE), { turn: shown.farArm.fore - angle });

/** Pike at the shoulder, eyes straight ahead. */
const ON_PARADE = pose({
  lean: -3,
  bend: -2,
  head: 3,
  nearArm: { upper: -6, fore: 6, hand: 'fist' },
  farArm: { upper: 24, fore: 96, hand: 'fist' },
  face: { look: { x: 0.8, y: 0 } },
});

const paradeWith = (name: string, key: boolean) =>
  carriageOf(name, ON_PARADE, dressed({ key }), GROUND, { farHeld: pikeFor(ON_PARADE, 172) });

const withKey = paradeWith('guardWithKey', true);
const withoutKey = paradeWith('guardWithoutKey', false);

/** Everything in him stands on end. */
const storming = carriageOf(
  'furiousGuard',
  pose({
    lean: 8,
    head: -6,
    nearArm: { upper: -34, fore: 6, hand: 'open' },
    farArm: { upper: 36, fore: 84, hand: 'open' },
    face: { look: { x: 1, y: 0 } },
  }),
  dressed({ cap: false }),
  GROUND,
  { rage: 0.6, jaw: 0.3 },
);

export const GUARD_SPRITES = { ...withKey.sprites, ...withoutKey.sprites, ...storming.sprites };

/** It was ripe. */
const SQUASHED_BANANA = placed(
  146,
  311,
  ellipse(0, 2, 34, 7, '#0d1830', 0.25) +
    inked('M-32 2C-26 -8 -12 -4 -4 -9C6 -14 12 -5 22 -7C34 -8 36 3 24 5C8 8 -22 8 -32 2Z', '#ffd23f', 2.4) +
    filled('M-18 1C-8 -5 6 -4 16 0C8 4 -10 5 -18 1Z', '#fff3c4'),
);

const strikes = standingAt(
  GROUND,
  skeletonLayers(RAISED, dressed({ key: true }), { farHeld: pikeFor(RAISED, 8) }),
);

/** Bent over what is left of the banana, he looks for the mouse: `side` -1 behind him, 1 before him. */
const searches = (side: number, key = true): Frame => {
  const shown = pose({ head: STOOP.head + 9 * side, face: { look: { x: 1.2 * side, y: 0.9 } } }, STOOP);
  const state = { farHeld: pikeFor(shown, -26, 62) };
  return [...standingAt(GROUND, skeletonLayers(shown, dressed({ key }), state)), SQUASHED_BANANA];
};

const SEARCH = [0, 1, 0, -1].map((side) => searches(side));
const ROUNDS = 8;

export const GUARD_ON_DUTY: Picture = {
  size: [200, 315],
  animations: {
    0: withKey.walk(0.8),
    1: withKey.walk(0.8),
    /** One blow; then he searches, until it occurs to him to strike again. */
    2: {
      frames: [strikes, ...Array.from({ length: ROUNDS }, () => SEARCH).flat()],
      seconds: 0.4 * (1 + 4 * ROUNDS),
    },
    3: withoutKey.walk(0.8),
    4: withoutKey.walk(0.8),
    5: { frames: [0, 1, 0, -1].map((side) => searches(side, false)), seconds: 1.6 },
  },
  margin: 60,
};

const rages = (shown: Pose, rattle = 0, state = ANGRY): Frame =>
  standingAt(GROUND, skeletonLayers(shown, dressed({ cap: false, rattle }), state));

const breaks = (apart: number): Frame =>
  standingAt(
    GROUND,
    skeletonLayers(
      LEAP,
      { ...dressed({ cap: false }), ...(apart > 0.6 && { hat: () => '' }) },
      {
        ...ANGRY,
        apart,
        asleep: apart === 1,
      },
    ),
  );

export const GUARD_FURIOUS: Picture = {
  size: [200, 315],
  animations: {
    0: storming.walk(1),
    1: motion(4, 1.2, (share) => rages(pose({ lean: 6 + share * 20 }, LEAP), 0, { ...ANGRY, isInAir: true })),
    2: { frames: FALL.map(breaks), seconds: 0.8, once: true },
    3: { frames: [rages(STRIKE), rages(STRIKE), rages(CROUCH), rages(CROUCH)], seconds: 0.4, once: true },
    4: motion(4, 0.6, (_, i) => {
      const shake = i % 2 ? 1.6 : -1.6;
      return rages(
        pose({ hip: { x: CROUCH.hip.x + shake }, head: CROUCH.head - shake * 2 }, CROUCH),
        i % 2 ? 0.25 : 0.75,
      );
    }),
    5: storming.wait(0.9),
  },
  margin: 84,
};
