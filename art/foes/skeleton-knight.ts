// The knight before the throne. His shield is as tall as he is, and he has never needed his back.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, filled, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, sine } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { type Animation, cycle, type Frame, motion, type Picture, type Piece } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { FIGURE_SCALE } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { drawLeaf } from '../nature/foliage.ts';
import {
  carriageOf,
  FALL,
  GROUND,
  type Outfit,
  type SkeletonState,
  skeletonLayers,
  standingAt,
} from './skeleton.ts';

/**
 * Builds the drawings and animations of a skeleton who carries a great shield. Body and shield are
 * separate pieces: shieldAt comes after the body in a frame, so the shield lies in front. Where
 * only the legs change, the body is a ready sprite made by carriageOf; where the whole pose
 * changes, show draws the layers again. Frames refer to sprites by name, so SKELETON_KNIGHT needs
 * the entries of KNIGHT_SPRITES beside it.
 */
const STEEL = '#a3b0c2';
const PURPLE = '#8d6bb8';
const DANGER = '#ff5a45';

/**
 * The paths are bent by warp, so the plate follows the torso as it leans. The purple cloth goes
 * through `hanging` instead, and comes last so that its outline lies over the rim of the plate.
 */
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

/**
 * Without a `behind`, carriageOf makes no cloak sprite, and a frame needs just the shadow with the
 * legs, then the body. The boot goes on the near foot; drawLeg leaves the far one bare.
 */
const KNIGHT: Outfit = {
  scale: FIGURE_SCALE,
  half: 5,
  broad: 2,
  skull: 0.98,
  shorts: '#5c5578',
  boot: '#59647c',
  chest: BREASTPLATE,
  // Ignores the state of the skull, so one string serves any jaw or look. drawHead adds it inside
  // the skull's own rotation, and the two nod together.
  hat: () => HELMET,
};

/** 88 x 264, its middle at 0,0. */
const SHIELD = ((): string => {
  const shape = 'M-40 -120C-14 -134 14 -134 40 -120C48 -50 44 60 0 132C-44 60 -48 -50 -40 -120Z';
  const inner = 'M-31 -110C-10 -121 10 -121 31 -110C37 -48 33 46 0 112C-33 46 -37 -48 -31 -110Z';
  return (
    inked(shape, STEEL) +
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
})();

/** The shield in the few positions that he knows, in degrees. The last is flat on the floor. */
const TURNS = [4, 12, 24, 50, 74, 94] as const;
/**
 * The outline reaches about 132 from its middle, so a square with 145 on each side holds the
 * shield at any turn.
 */
const ROOM = 290;
const shieldSprite = (turn: number): Drawing => ({
  width: ROOM,
  height: ROOM,
  content: placed(ROOM / 2, ROOM / 2, SHIELD, { turn }),
});

interface Held {
  /** Where its middle is. */
  x: number;
  y: number;
  /**
   * The sprite's name is built from this number, so an angle that is not in TURNS would have no
   * drawing.
   */
  turn: (typeof TURNS)[number];
  /** How brightly it glows before he charges. */
  heat?: number;
}

function shieldAt({ x, y, turn, heat = 0 }: Held): Piece[] {
  // Centres a glow on the shield's middle: 0.42 is half of 0.84, and 0.76 half of 1.52. Opacity
  // grows with heat, so 0.9 at a heat of 1/3 gives 0.3.
  const glow = (size: number, opacity: number, blend?: 'add'): Piece => ({
    sprite: 'glow',
    x: x - size * 0.42,
    y: y - size * 0.76,
    width: size * 0.84,
    height: size * 1.52,
    tint: DANGER,
    opacity: opacity * heat,
    blend,
  });
  const shield: Piece = { sprite: `shield${turn}`, x: x - ROOM / 2, y: y - ROOM / 2 };
  // Order counts: the wide glow lies behind the shield, the small one is added over its face.
  // Without heat neither is made.
  return heat ? [glow(260, 0.9), shield, glow(170, 0.6, 'add')] : [shield];
}

/** Behind his shield, as he walks. */
const COVERED = pose({
  lean: 8,
  head: -4,
  nearArm: { upper: 44, fore: 84, hand: 'fist' },
  farArm: { upper: 48, fore: 70, hand: 'fist' },
});

const walking = carriageOf('knight', COVERED, KNIGHT, GROUND);
/**
 * Takes its arms from COVERED. It needs a name of its own, since sprites are keyed by name and
 * would overwrite the walking body.
 */
const charging = carriageOf('chargingKnight', pose({ lean: 16, head: -10 }, COVERED), KNIGHT, GROUND, {
  rage: 1,
  jaw: 0.6,
});

export const KNIGHT_SPRITES = {
  ...walking.sprites,
  ...charging.sprites,
  ...Object.fromEntries(TURNS.map((turn) => [`shield${turn}`, shieldSprite(turn)])),
};

const show = (shown: Pose, shield: Held, state?: SkeletonState): Frame => [
  ...standingAt(GROUND, skeletonLayers(shown, KNIGHT, state)),
  ...shieldAt(shield),
];

/** Both hands on the rim of it, getting his breath. */
const panting = (phase: number): Pose =>
  pose({
    hip: { x: -16, y: 16 + 3 * sine(phase) },
    lean: 24 + 3 * sine(phase),
    head: 4,
    nearFoot: { x: -24 },
    farFoot: { x: 12 },
    nearArm: { upper: 10, fore: 36, hand: 'open' },
    farArm: { upper: 66, fore: 92, hand: 'fist' },
    face: { look: { x: 0.5, y: 1 } },
  });

/**
 * The shake moves the hip alone: 0 and 5 put it at -14 and -9 while the feet keep their places,
 * and the legs are solved anew between them.
 */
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

/** Four frames of warning, 0.75 s; then four of charge. */
function drawCharge(index: number): Frame {
  // Runs 1/3, 2/3, 1 and then stays at 1. It also lifts the shield during the warning, from about
  // 167 to 156.
  const heat = Math.min(1, (index + 1) / 3);
  if (index < 4) {
    const braced = pose({ hip: { x: -6, y: 10 }, nearFoot: { x: -26 }, farFoot: { x: 20 } });
    return [...charging.on(braced), ...shieldAt({ x: 146, y: 172 - 16 * heat, turn: 4, heat })];
  }
  // Indices 4 to 7 give phases 1, 1.25, 1.5 and 1.75, quarter steps through the gait.
  return [...charging.on(walk(index / 4)), ...shieldAt({ x: 152, y: 160, turn: 12, heat })];
}

/** He looks over the rim and breathes, and so does the shield. */
const { frames, seconds } = walking.wait(1.8);
/**
 * The shield follows the same cosine as the breath in `wait`: both start at their highest, 171 for
 * the shield, and sink together.
 */
const waiting: Animation = {
  frames: frames.map((frame, i) => [
    ...(frame as Piece[]),
    ...shieldAt({ x: 146, y: 174 - 3 * cosine(i / frames.length), turn: 4 }),
  ]),
  seconds,
};

/**
 * Read by the same index as FALL, so both need an entry for each of the eight frames. The first
 * entry is the shield's place while he is struck, so it does not jump when the fall begins.
 */
const FALLING: Held[] = [
  { x: 160, y: 168, turn: 24 },
  { x: 162, y: 176, turn: 24 },
  { x: 156, y: 196, turn: 50 },
  { x: 146, y: 220, turn: 50 },
  { x: 134, y: 246, turn: 74 },
  { x: 122, y: 270, turn: 74 },
  { x: 110, y: 286, turn: 94 },
  { x: 106, y: 290, turn: 94 },
];

export const SKELETON_KNIGHT: Picture = {
  size: [200, 315],
  animations: {
    0: cycle(8, 1.4, (phase) => [
      ...walking.on(walk(phase)),
      ...shieldAt({ x: 146, y: 172 + 2 * sine(phase * 2), turn: 4 }),
    ]),
    1: cycle(4, 0.8, (phase) =>
      show(panting(phase), { x: 172, y: 184, turn: 12 }, { jaw: 0.6 + 0.3 * sine(phase) }),
    ),
    2: cycle(2, 0.2, (_, i) => show(struck(i * 5), { x: 160, y: 168, turn: 24 }, { jaw: 1 })),
    3: motion(8, 0.8, (_, i) => show(struck(0), FALLING[i], { apart: FALL[i], asleep: FALL[i] === 1 })),
    4: motion(8, 1.5, (_, index) => drawCharge(index)),
    5: waiting,
  },
  margin: 70,
};
