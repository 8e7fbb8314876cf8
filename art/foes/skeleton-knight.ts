// The knight before the throne. His shield is as tall as he is, and he has never needed his back.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, round, sine } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { cycle, type Frame, motion, type Picture } from '../core/picture.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { FIGURE_SCALE } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { drawLeaf } from '../rooms/foliage.ts';
import { drawSkeleton, type Outfit, type SkeletonState } from './skeleton.ts';

const STEEL = '#a3b0c2';
const PURPLE = '#8d6bb8';
const DANGER = '#ff5a45';

const BREASTPLATE = ({ torso, hanging }: BodySpace): string =>
  inked(
    warp(
      'M-28 -62C-34 -40 -30 -18 -24 -10C-8 -4 10 -4 25 -10C30 -24 32 -46 26 -62C12 -72 -14 -72 -28 -62Z',
      torso,
    ),
    STEEL,
  ) +
  filled(
    warp(
      'M-28 -62C-34 -40 -30 -18 -24 -10C-19 -8 -14 -7 -9 -6C-16 -24 -18 -46 -10 -68C-18 -68 -24 -66 -28 -62Z',
      torso,
    ),
    shadowOf(STEEL, 0.4),
  ) +
  stroked(warp('M14 -62C20 -48 20 -30 16 -16', torso), lightOf(STEEL, 0.6), 4) +
  inked(warp('M-25 -9C-8 -3 10 -3 26 -9L28 12L18 6L10 16L0 7L-10 16L-18 6L-27 12Z', hanging), PURPLE, 2.6);

/** A visor, and a leaf where others wear feathers. */
const HELMET =
  placed(-12, -54, drawLeaf(46, 14, -38, '#6fae4a') + drawLeaf(36, 11, -6, '#8fc65a')) +
  inked('M-40 4C-44 -34 -24 -58 4 -58C34 -58 48 -36 44 -8L20 -14L10 -10L8 10L-22 20Z', STEEL) +
  filled('M-40 4C-44 -34 -24 -58 4 -58C-18 -44 -26 -18 -20 18Z', shadowOf(STEEL, 0.42)) +
  stroked('M4 -56C12 -44 14 -30 12 -14', lightOf(STEEL, 0.6), 3.4) +
  circle(-18, -2, 4, '#d9a94e', LINE, 2);

const KNIGHT: Outfit = {
  scale: FIGURE_SCALE,
  half: 5,
  broad: 2,
  skull: 0.98,
  shorts: '#5c5578',
  boot: '#59647c',
  chest: BREASTPLATE,
  hat: () => HELMET,
};

/** 88 x 264, its middle at 0,0. `heat` lets its rim glow before he charges. */
function drawShield(heat: number): string {
  const shape = 'M-40 -120C-14 -134 14 -134 40 -120C48 -50 44 60 0 132C-44 60 -48 -50 -40 -120Z';
  const inner = 'M-31 -110C-10 -121 10 -121 31 -110C37 -48 33 46 0 112C-33 46 -37 -48 -31 -110Z';
  const shine = `<defs>${glow('heat', [
    [0, DANGER, 0.7],
    [0.6, DANGER, 0.36],
    [1, DANGER, 0],
  ])}</defs>${ellipse(0, -4, 86, 168, 'url(#heat)', heat)}`;
  return (
    (heat ? shine : '') +
    inked(shape, heat > 0.5 ? '#ffb09a' : STEEL) +
    filled(inner, PURPLE) +
    filled(
      'M-31 -110C-24 -114 -16 -117 -8 -118C-22 -50 -20 40 0 112C-33 46 -37 -48 -31 -110Z',
      shadowOf(PURPLE, 0.36),
    ) +
    filled('M0 -74C30 -46 28 4 0 34C-28 4 -30 -46 0 -74Z', '#e6d9b4') +
    filled('M0 -74C-30 -46 -28 4 0 34C-8 4 -8 -46 0 -74Z', '#b5a78c') +
    stroked('M0 -66L0 58M0 -32L15 -44M0 -8L17 -20M0 -32L-15 -44M0 -8L-17 -20', PURPLE, 3.4) +
    stroked('M26 -104C32 -60 30 -10 20 28', lightOf(PURPLE, 0.5), 3.4)
  );
}

const behindShield = (base: Pose, raise = 0): Pose =>
  pose(
    {
      lean: 8 + raise * 6,
      head: -4,
      nearArm: { upper: 44 + raise * 20, fore: 84 + raise * 10, hand: 'fist' },
      farArm: { upper: 48 + raise * 20, fore: 80 + raise * 10, hand: 'fist' },
    },
    base,
  );

interface Shielded {
  /** Where the middle of the shield is, and how far it leans. */
  x?: number;
  y?: number;
  turn?: number;
  heat?: number;
  state?: SkeletonState;
}

const show = (shown: Pose, { x = 146, y = 172, turn = 3, heat = 0, state }: Shielded = {}): Frame => [
  placed(100, 315, drawSkeleton(shown, KNIGHT, state)),
  placed(x, y, drawShield(heat), { turn }),
];

/** Both hands on the rim of it, getting his breath. */
const panting = (phase: number): Pose =>
  pose({
    hip: { x: -12, y: 16 + 3 * sine(phase) },
    lean: 26 + 3 * sine(phase),
    head: 8,
    nearFoot: { x: -20 },
    farFoot: { x: 16 },
    nearArm: { upper: 10, fore: 40, hand: 'open' },
    farArm: { upper: 66, fore: 92, hand: 'fist' },
    face: { look: { x: 0.5, y: 1 } },
  });

const struck = (shake: number): Pose =>
  pose({
    hip: { x: -14 + shake, y: 8 },
    lean: -22,
    head: -16,
    nearFoot: { x: -24 },
    farFoot: { x: 24, lift: 12, pitch: -18 },
    nearArm: { upper: -70, fore: -30, hand: 'open' },
    farArm: { upper: 84, fore: 110, hand: 'fist' },
  });

/** Three frames of warning, five of charge. */
function drawCharge(share: number, index: number): Frame {
  const rage = { rage: 1, jaw: 0.6 };
  const heat = index < 3 ? (index + 1) / 3 : 1;
  if (index < 3)
    return show(behindShield(pose({ hip: { x: -6, y: 10 } }), 1), { y: 172 - 14 * heat, heat, state: rage });
  return show(behindShield(walk(round(share * 2)), 1), { x: 152, y: 160, turn: 10, heat, state: rage });
}

export const SKELETON_KNIGHT: Picture = {
  size: [200, 315],
  animations: {
    0: cycle(8, 1.4, (phase) => show(behindShield(walk(phase)), { y: 172 + 2 * sine(phase * 2) })),
    1: cycle(4, 0.8, (phase) =>
      show(panting(phase), { x: 158, y: 180, turn: 12, state: { jaw: 0.6 + 0.3 * sine(phase) } }),
    ),
    2: cycle(2, 0.2, (_, i) => show(struck(i * 5), { x: 160, y: 168, turn: 22, state: { jaw: 1 } })),
    3: motion(8, 0.8, (apart) =>
      show(struck(0), {
        x: lerp(160, 104, apart),
        y: lerp(168, 286, apart ** 2),
        turn: lerp(22, 94, apart),
        state: { apart, asleep: apart === 1 },
      }),
    ),
    4: motion(8, 1.5, drawCharge),
  },
  margin: 70,
};
