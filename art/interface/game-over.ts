// The end of a try: Tolvan's tool bag on the floor of an empty room, and something that has found it.
import { lightOf, shadowOf } from '../core/colour.ts';
import {
  blurred,
  circle,
  contactShadow,
  ellipse,
  filled,
  glow,
  gradient,
  inked,
  placed,
  stroked,
} from '../core/drawing.ts';
import { type Point, sine } from '../core/geometry.ts';
import { curveThrough, ribbon } from '../core/paths.ts';
import type { Frame } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { gradientStrip } from '../core/strip.ts';
import { HERO } from '../figure/costumes.ts';
import { SCREWDRIVER } from '../figure/held.ts';
import { drawLeaf } from '../nature/foliage.ts';

const LEATHER = HERO.boots;
const SHOOT = '#5fae4d';

/** The handle of the bag, from its left end to the right one, and the shoot that winds around it. */
const handleAt = (share: number, out = 0): Point => [
  230 - (78 + out) * Math.cos(share * Math.PI),
  128 - (70 + out) * Math.sin(share * Math.PI),
];
/**
 * Thirteen points from 152,128 over the top at 230,58 to 308,128. The false leaves the curve open,
 * as an arc that is stroked and not filled.
 */
const handle = curveThrough(
  Array.from({ length: 13 }, (_, i) => handleAt(i / 12)),
  false,
);

/**
 * Takes one radius for each point of the spine, so a stem can taper. The darker band along one
 * side makes it look round.
 */
function drawStem(spine: Point[], radii: number[]): string {
  const { outline, band } = ribbon(spine, radii);
  return inked(outline, SHOOT, 2.5) + filled(band(0.9, 0.22), shadowOf(SHOOT, 0.34));
}

/** The windings before the handle, or those behind it. */
function drawWindings(isBefore: boolean): string {
  // Three and a half turns in seven pieces make each piece half a wave. The even ones swing to the
  // outside of the handle, the odd ones to the inside.
  const turns = 3.5;
  // Runs backwards from the right end of the handle, where ROOT arrives, and stops at 0.14, close
  // to the place of the bud.
  const at = (share: number): Point => handleAt(1 - share * 0.86, 11 * sine(share * turns));
  // Pieces 0, 2, 4 and 6 lie before the handle, 1, 3 and 5 behind it. The bag calls this twice, so
  // that other things can be painted in between.
  const pieces = Array.from({ length: 7 }, (_, i) => i).filter((i) => (i % 2 === 0) === isBefore);
  return pieces
    .map((i) => {
      // Dividing by 7.4 instead of 8 makes a piece run a little past both its ends, so neighbours
      // overlap and no gap shows where the shoot changes sides.
      const spine = Array.from({ length: 9 }, (_, step) => at((i + 0.5 + (step - 4) / 7.4) / 7));
      // Thins from 6.4 to about 3.3 over all seven pieces, without a jump from one to the next;
      // ROOT ends at 6.6, so the two fit together.
      const radii = spine.map((_, step) => 6.4 - (i + step / 9) * 0.45);
      return drawStem(spine, radii);
    })
    .join('');
}

const wrench =
  inked(
    'M-6 40L6 40L6 -22C17 -27 20 -42 13 -52L10 -37L-3 -35L-8 -47C-18 -40 -16 -25 -6 -20Z',
    '#b8c4cc',
    2.8,
  ) + filled('M-6 40L-1 40L-1 -24L-6 -20Z', '#7f92a0');

/**
 * The handle comes first, so that the head covers its upper end.
 */
const hammer =
  inked('M-5 40L5 40L5 -34L-5 -34Z', '#c98547', 2.6) +
  inked('M-22 -48L14 -48C24 -48 30 -40 32 -32L14 -32L-22 -30Z', '#8fa0ab', 2.8) +
  filled('M-22 -38L14 -38L28 -36L32 -32L14 -32L-22 -30Z', '#5f7480');

/** The tip of the shoot is a mouth. */
const bud =
  inked('M0 8C-16 8 -26 -4 -24 -20L-17 -12L-14 -20L-8 -12L-3 -18C0 -8 2 0 0 8Z', '#d23f7c', 2.4) +
  inked('M0 8C16 10 28 -2 27 -18L20 -11L16 -19L11 -11L5 -17C1 -8 -2 0 0 8Z', SHOOT, 2.4) +
  filled('M0 8C-9 8 -18 2 -22 -8C-14 0 -6 3 0 3Z', '#8f2a5c');

/** It has come out of the floor. */
const ROOT: Point[] = [
  [420, 246],
  [428, 222],
  [416, 190],
  [384, 164],
  [344, 150],
  [313, 134],
];

/**
 * The order is the depth: the tools must precede the front of the bag, which hides their lower
 * ends, and the front windings must follow the handle. The dark ellipse comes last and covers the
 * foot of the root, as if it rose from a hole.
 */
const bag =
  placed(226, 248, contactShadow(190, 0, 0, 0.6)) +
  drawWindings(false) +
  placed(134, 108, wrench, { turn: -18 }) +
  placed(186, 112, hammer, { turn: 6 }) +
  placed(262, 92, SCREWDRIVER, { turn: 12, scale: 1.3 }) +
  placed(322, 104, SCREWDRIVER, { turn: 24, scale: 1.1 }) +
  inked('M96 132C140 118 320 118 364 132L360 160L100 160Z', shadowOf(LEATHER, 0.62), 3) +
  stroked(handle, '#14202c', 21) +
  stroked(handle, shadowOf(LEATHER, 0.1), 15) +
  stroked(handle, lightOf(LEATHER, 0.3), 3, 0.7) +
  inked(
    'M92 136C150 150 310 150 368 136C384 172 388 222 376 246C330 254 130 254 84 246C72 222 76 172 92 136Z',
    LEATHER,
    3.4,
  ) +
  filled(
    'M92 136C108 141 124 143 140 145C124 180 124 222 136 250C116 249 98 248 84 246C72 222 76 172 92 136Z',
    shadowOf(LEATHER, 0.4),
  ) +
  filled('M79 196C160 206 300 206 381 196L382 214C300 224 160 224 78 214Z', HERO.mustard) +
  filled('M79 196C98 199 114 200 129 201L129 219C112 218 96 217 78 214Z', HERO.mustardShadow) +
  inked('M186 170L274 170L278 238L182 238Z', shadowOf(LEATHER, 0.08), 2.6) +
  filled('M186 170L200 170L198 238L182 238Z', shadowOf(LEATHER, 0.4)) +
  inked('M182 166C210 160 250 160 278 166L272 194C250 200 210 200 188 194Z', lightOf(LEATHER, 0.16), 2.6) +
  circle(230, 190, 6, HERO.mustard, '#14202c', 2.4) +
  stroked('M104 148C160 158 300 158 356 148', lightOf(LEATHER, 0.4), 2, 0.6) +
  drawWindings(true) +
  placed(150, 96, bud, { turn: -34, scale: 0.95 }) +
  drawStem(ROOT, [9, 9, 8.4, 7.8, 7.2, 6.6]) +
  placed(424, 214, drawLeaf(56, 15, 62, '#6ab552')) +
  placed(398, 174, drawLeaf(44, 12, 14, '#7fc25a')) +
  placed(420, 248, drawLeaf(40, 12, -64, '#4f9c50')) +
  ellipse(420, 254, 26, 6, '#0a1416', 0.9);

/**
 * The stops at 0.66 and 0.661 almost coincide: a sharp edge at about y 475, where the wall meets
 * the floor.
 */
const night = gradientStrip(720, [
  [0, '#040a0d'],
  [0.62, '#0d2027'],
  [0.66, '#0b1a20'],
  [0.661, '#16303a'],
  [1, '#060e12'],
]);

/**
 * The beam starts 40 above the sprite, so its blurred upper end stays out of sight.
 */
const lamp: Drawing = {
  width: 320,
  height: 500,
  detail: 0.5,
  content: `<defs>${gradient('beam', [
    [0, '#fff0c0', 0.3],
    [1, '#fff0c0', 0.04],
  ])}</defs>${blurred('soft', 12, filled('M130 -40L190 -40L280 500L40 500Z', 'url(#beam)'))}`,
};

/**
 * Fades to nothing at its rim, so it can be stretched to 680 x 150 without showing an edge.
 */
const pool: Drawing = {
  width: 128,
  height: 64,
  detail: 1,
  content: `<defs>${glow('pool', [
    [0, '#ffe9b0', 0.75],
    [0.6, '#ffe0a0', 0.3],
    [1, '#ffe0a0', 0],
  ])}</defs>${ellipse(64, 32, 64, 32, 'url(#pool)')}`,
};

/**
 * GAME_OVER shows the bag at 424 x 238, about 0.88 of its size in both directions, so it keeps its
 * shape; its middle is at x 640, as are those of the lamp and the pool.
 */
export const GAME_OVER_SPRITES: Record<string, Drawing> = {
  night,
  lamp,
  pool,
  bag: { width: 480, height: 270, content: bag },
};

/** Words stand above the bag and below it. */
export const GAME_OVER: Frame = [
  { sprite: 'night', x: 0, y: 0, width: 1280 },
  { sprite: 'lamp', x: 340, y: 0, width: 600, height: 500 },
  { sprite: 'pool', x: 300, y: 430, width: 680, height: 150 },
  { sprite: 'bag', x: 428, y: 307, width: 424, height: 238 },
  { sprite: 'closingLeaves', x: -190, y: -70, width: 1660, height: 934 },
];
