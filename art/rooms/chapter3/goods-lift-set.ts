// The cabin of the goods lift: dented steel, two narrow windows, and the shaft around it.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawWallStrip } from '../wall.ts';

/**
 * Draws the parts of the cabin and its shaft as separate sprites and gathers them in one table
 * when the module loads. Besides the table, the floor line and the window opening are exported,
 * because the layout of the lift has to agree with both. Dents and the hand get their depth from
 * the same shape repeated in light and dark with a small shift. The window leaves its pane open,
 * so that what is placed behind it can be seen.
 */
export const WALL_FOOT = 574;
const WALL = '#7d7fb6';

/**
 * Trim is measured from WALL_FOOT and moves with it; the ceiling lines at 154 and 158 and the
 * floor joint at 642 are fixed.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#34345f'],
      [
        100,
        [
          [0, '#45467e'],
          [1, '#5f61a0'],
        ],
      ],
      [
        158,
        [
          [0, shadowOf(WALL, 0.34)],
          [0.4, WALL],
          [1, lightOf(WALL, 0.24)],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#8f88ae'],
          [0.35, '#6f698f'],
          [1, '#3b3860'],
        ],
      ],
    ],
    [
      [154, 4, '#a9abe0'],
      [158, 7, '#20204a', 0.4],
      [WALL_FOOT - 20, 20, '#55578f'],
      [WALL_FOOT - 20, 3, '#a9abe0'],
      [WALL_FOOT, 5, '#20204a', 0.5],
      [642, 2.5, '#c9c6ee', 0.25],
    ],
  );

/** Corrugated steel. Both borders are half a groove. */
const drawRibs = (): Drawing => ({
  width: 110,
  height: 396,
  content:
    box(0, 0, 3, 396, '#2b2b5c', { opacity: 0.5 }) +
    box(3, 0, 4, 396, '#c3c5f4', { opacity: 0.34 }) +
    box(106, 0, 4, 396, '#2b2b5c', { opacity: 0.4 }) +
    box(52, 0, 6, 396, '#2b2b5c', { opacity: 0.16 }) +
    box(58, 0, 3, 396, '#c3c5f4', { opacity: 0.3 }) +
    [16, 380].flatMap((y) => [16, 44, 72, 96].map((x) => circle(x, y, 2.4, '#c3c5f4'))).join(''),
});

/**
 * All shapes span the full width of 8, so the slice can be drawn out to the 650 of the cabin's
 * rail without a visible joint.
 */
const drawRail = (): Drawing => ({
  width: 8,
  height: 22,
  content:
    box(0, 0, 8, 11, '#c98a5a') +
    box(0, 1, 8, 3, '#ffd9a8') +
    box(0, 8, 8, 3, '#8a5644') +
    box(0, 15, 8, 6, '#20204a', { opacity: 0.2 }),
});

/**
 * The bolt sits at 22, low enough to show under the bar: the post is placed 6 below the rail's
 * top, and the bar is only 11 high.
 */
const drawRailPost = (): Drawing => ({
  width: 20,
  height: 36,
  content:
    box(3, 0, 14, 30, '#6d4a54', { radius: 4 }) +
    circle(10, 22, 3.4, '#ffd9a8') +
    box(3, 0, 4, 30, '#4c3244', { radius: 2 }),
});

/** From outside in, something has pressed its hand against the wall. */
function drawHandDent(): Drawing {
  // The line break inside the path is harmless, since SVG path data treats it as a space.
  const hand = `M34 96C20 84 14 66 10 50C8 42 16 40 20 48L28 62L22 22C21 13 31 12 33 21L40 52L42 12C43 3 53 4 53 13L54 52
    L64 20C67 12 76 15 74 24L66 60L80 46C87 40 93 47 88 54C78 70 72 92 58 100C50 104 40 102 34 96Z`;
  // Light shifted to the lower right, then dark, then the middle tone shifted a little further: a
  // bright rim remains on one side and a dark one on the other, which makes the hand look pressed
  // in.
  return {
    width: 100,
    height: 112,
    content:
      placed(3, 4, filled(hand, '#d6d8ff', 0.6)) +
      filled(hand, '#3d3d72', 0.62) +
      placed(4, 5, filled(hand, '#5f61a0', 0.75)),
  };
}

const drawDent = (): Drawing => ({
  width: 110,
  height: 70,
  content:
    ellipse(56, 36, 50, 30, '#d6d8ff', 0.35) +
    ellipse(53, 33, 49, 29, '#4a4b88', 0.5) +
    ellipse(57, 37, 40, 22, '#8688c0', 0.8) +
    stroked('M22 20L6 6M94 52L106 66M88 18L100 8', '#4a4b88', 3, 0.6),
});

/** The open pane, from the corner of its frame. */
export const LIFT_PANE = { x: 11, y: 11, width: 42, height: 174 };

const drawWindow = (): Drawing => {
  // Only the inner edges of the frame follow the pane. The outer 64 and 204 are written out: 11 +
  // 42 + 11 across and 11 + 174 + 19 down, so a new pane size needs new numbers here.
  const { x, y, width, height } = LIFT_PANE;
  // Painted first, so the frame lies over it. Beyond this faint streak the pane stays empty.
  const shine = filled('M14 120L48 60L48 82L14 142Z', '#ffffff', 0.16);
  return {
    width: 64,
    height: 204,
    content:
      shine +
      box(0, 0, 64, y, '#9a9cd4', { radius: 4 }) +
      box(0, y + height, 64, 19, '#9a9cd4', { radius: 4 }) +
      box(0, 2, x, height + 16, '#55578f', { radius: 3 }) +
      box(x + width, 2, x, height + 16, '#9a9cd4', { radius: 3 }) +
      box(0, y + height + 14, 64, 5, '#55578f', { radius: 2 }) +
      [5, 59].flatMap((px) => [7, 196].map((py) => circle(px, py, 2.2, '#e0e1ff'))).join(''),
  };
};

/** What passes the window: a lamp of the shaft, drawn long by the speed. */
const drawShaftLight = (): Drawing => ({
  width: 42,
  height: 96,
  content: `<defs>${gradient('l', [
    [0, '#ffe9a8', 0],
    [0.14, '#ffe9a8', 1],
    [0.4, '#ffc86a', 0.6],
    [1, '#ffc86a', 0],
  ])}</defs>${box(0, 0, 42, 96, 'url(#l)')}`,
});

/** Beside the cabin: girders, cables, and a long way down. */
const drawShaft = (): Drawing => ({
  width: 90,
  height: 720,
  detail: 0.8,
  content:
    box(0, 0, 90, 720, '#121430') +
    stroked('M24 0L24 720M36 0L36 720', '#3a3c6a', 4) +
    [40, 220, 400, 580].map((y) => box(0, y, 90, 16, '#23254c') + box(0, y, 90, 3, '#41447a')).join('') +
    box(78, 0, 12, 720, '#55578f') +
    box(78, 0, 4, 720, '#20204a'),
});

/**
 * The keys are the sprite names used by the layout; satisfies checks the values without losing
 * those literal names.
 */
export const GOODS_LIFT_SET = {
  liftStrip: drawStrip(),
  liftRibs: drawRibs(),
  liftRail: drawRail(),
  liftRailPost: drawRailPost(),
  handDent: drawHandDent(),
  dent: drawDent(),
  liftWindow: drawWindow(),
  shaftLight: drawShaftLight(),
  shaft: drawShaft(),
} satisfies Record<string, Drawing>;
