// Inside of the two great tanks: light above, depth below, riveted walls, and what has grown there. No lines.
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  placed,
  type Stops,
  stroked,
  words,
} from '../core/drawing.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawLeaf } from './foliage.ts';

/**
 * Draws the parts of a tall water tank as SVG strings and gathers them in one table of sprites.
 * Each helper returns a Drawing with its size and content, and the table calls the helpers once,
 * when the module loads. Nothing here places a part in a room: TANK holds the measures for that,
 * with y growing downwards from the surface at 100 to the floor at 3040. Wall, surface and floor
 * are short pieces meant to be repeated, while the depth is a narrow strip meant to be stretched.
 */
export const TANK = { width: 1280, height: 3130, surface: 100, floor: 3040, walls: [50, 1230] as const };

/**
 * The colour changes only from top to bottom, so 8 px of width are enough. The height of 626 is a
 * fifth of TANK.height (5 × 626 = 3130), so a stretch to the full tank keeps the stops in
 * proportion: 0.2 lands at 626 px.
 */
const drawDepth = (stops: Stops): Drawing => ({
  width: 8,
  height: 626,
  detail: 1,
  content: `<defs>${gradient('d', stops)}</defs>${box(0, 0, 8, 626, 'url(#d)')}`,
});

/**
 * Height of one wall piece, and so the step at which pieces must be stacked. Ten of them reach
 * 3200 px, enough for the 3130 of the tank; nine stop at 2880.
 */
export const WALL_PIECE = 320;

/** Grey, so that each tank can tint it. The room's edge is at its left. */
const drawTankWall = (): Drawing => ({
  width: 76,
  height: WALL_PIECE,
  detail: 1,
  content:
    `<defs>${gradient(
      'w',
      [
        [0, '#4a4f66'],
        [0.6, '#8a90a8'],
        [0.82, '#c3c9dc'],
        [1, '#6f7590'],
      ],
      'right',
    )}</defs>` +
    box(0, 0, 52, WALL_PIECE, 'url(#w)') +
    box(52, 0, 24, WALL_PIECE, '#1c2a44', { opacity: 0.16 }) +
    box(0, 0, 60, 22, '#9aa0b8', { radius: 4 }) +
    box(0, 0, 60, 4, '#dfe4f2', { radius: 2 }) +
    box(0, 18, 60, 5, '#4a4f66') +
    [12, 44].map((x) => circle(x, 11, 4, '#4a4f66') + circle(x - 1, 10, 2.4, '#dfe4f2')).join('') +
    [70, 130, 190, 250, 300]
      .map((y) => circle(36, y, 4.4, '#5f657e') + circle(35, y - 1, 2.6, '#dfe4f2'))
      .join(''),
});

/** A seam that runs around the tank, seen from inside. */
const drawSeam = (): Drawing => ({
  width: 40,
  height: 30,
  detail: 1,
  content:
    box(0, 6, 40, 16, '#ffffff', { opacity: 0.16 }) +
    box(0, 6, 40, 2.4, '#ffffff', { opacity: 0.4 }) +
    box(0, 20, 40, 4, '#10283a', { opacity: 0.22 }) +
    circle(20, 14, 3.4, '#ffffff') +
    circle(20.6, 14.8, 2.6, '#8a9ab0'),
});

/**
 * Four half waves of 80 px, crest and trough in turn, because each T mirrors the control point
 * before it. Both ends lie at y 12 with the same slope, so copies set 320 px apart join without a
 * kink.
 */
const drawSurface = (): Drawing => ({
  width: 320,
  height: 44,
  detail: 0.8,
  content:
    filled('M0 12Q40 2 80 12T160 12T240 12T320 12L320 44L0 44Z', '#ffffff', 0.3) +
    stroked('M0 12Q40 2 80 12T160 12T240 12T320 12', '#ffffff', 5, 0.9) +
    stroked('M20 28Q50 22 80 28M130 34Q170 26 210 34M240 26Q268 20 300 26', '#ffffff', 3, 0.5),
});

/** The underside of the hall, with its round opening. */
const drawLid = (): Drawing => ({
  width: 640,
  height: 100,
  detail: 0.8,
  content:
    box(0, 0, 640, 100, '#2a3258') +
    box(0, 70, 640, 18, '#49537f') +
    box(0, 70, 640, 4, '#8a96c4') +
    filled('M200 0L440 0L416 100L224 100Z', '#dff4ff', 0.8) +
    filled('M200 0L224 0L246 100L224 100Z', '#8fa6cc') +
    [40, 110, 530, 600].map((x) => circle(x, 79, 4, '#c3cfee')).join(''),
});

/**
 * The beam widens from 80 px at the top to 260 at the foot, which leaves 20 px on each side for
 * the blur. The gradient fades to nothing at the foot, so no hard edge shows there.
 */
const drawRay = (): Drawing => ({
  width: 300,
  height: 900,
  detail: 0.2,
  content: `<defs>${gradient('r', [
    [0, '#ffffff', 0.8],
    [0.6, '#ffffff', 0.25],
    [1, '#ffffff', 0],
  ])}</defs>${blurred('soft', 14, filled('M110 0L190 0L280 900L20 900Z', 'url(#r)'))}`,
});

interface Frond {
  /**
   * Root of the leaf, measured from the left edge of the picture.
   */
  x: number;
  length: number;
  turn: number;
}

/** Long leaves that all lean the same way, as if they listened. */
function drawAlgae(fronds: Frond[], width: number, height: number): Drawing {
  // Roots sit 4 px below the lower edge, so the cut ends stay out of sight. Width and colour both
  // follow i % 3: leaf 0 is 15 wide, leaf 1 is 19, leaf 2 is 23, then the row starts again. Moving
  // an entry in the list therefore changes its look too.
  const leaves = fronds.map(({ x, length, turn }, i) =>
    placed(
      x,
      height + 4,
      drawLeaf(length, 15 + (i % 3) * 4, turn, ['#4f9a4a', '#6fb84f', '#3a8050'][i % 3], { lined: false }),
    ),
  );
  return { width, height, detail: 1, content: leaves.join('') };
}

/**
 * Later entries are painted over earlier ones, so the two short leaves at the end lie in front of
 * the tall ones.
 */
const ALGAE: Frond[] = [
  { x: 40, length: 150, turn: -20 },
  { x: 76, length: 214, turn: -6 },
  { x: 112, length: 170, turn: 8 },
  { x: 146, length: 236, turn: 2 },
  { x: 180, length: 180, turn: 16 },
  { x: 210, length: 130, turn: 28 },
  { x: 94, length: 110, turn: -30 },
  { x: 164, length: 120, turn: 34 },
];

/** It belonged to a doctor. The photograph has begun to grow. */
const drawBadge = (): Drawing => ({
  width: 120,
  height: 110,
  content:
    stroked('M62 30C40 10 20 10 4 24M70 28C90 4 104 6 116 0', '#c8404a', 5, 0.9) +
    placed(
      62,
      60,
      box(-40, -27, 80, 56, '#8a9a8a', { radius: 5, opacity: 0.6 }) +
        box(-42, -29, 80, 56, '#fffbe8', { radius: 5 }) +
        box(-42, -29, 80, 13, '#3f8fa8', { radius: 4 }) +
        box(-35, -11, 26, 31, '#c3dcd6') +
        circle(-22, -2, 7, '#5a7a70') +
        filled('M-34 20C-32 8 -12 8 -10 20Z', '#5a7a70') +
        words(15, 2, 'Dr.', { size: 17, colour: '#3a4a5c' }) +
        stroked('M0 10L30 10M0 17L22 17', '#8a9aa8', 3) +
        box(-8, -36, 16, 9, '#a9b6c0', { radius: 2 }),
      { turn: -13 },
    ) +
    placed(30, 104, drawLeaf(62, 11, 14, '#5fae4a', { lined: false })) +
    placed(88, 106, drawLeaf(54, 10, -20, '#4f9a4a', { lined: false })),
});

/**
 * The upper edge starts and ends at y 22, so that floor pieces side by side meet at the same
 * height.
 */
const drawFloor = (): Drawing => ({
  width: 320,
  height: 110,
  detail: 1,
  content:
    filled('M0 22Q50 10 110 20T220 16T320 22L320 110L0 110Z', '#8a96a8') +
    filled('M0 22Q50 10 110 20T220 16T320 22L320 30Q260 22 220 26T110 30T0 32Z', '#dfe6ee', 0.8) +
    ellipse(70, 52, 34, 6, '#5f6a80', 0.5) +
    ellipse(226, 64, 48, 7, '#5f6a80', 0.45) +
    [30, 130, 180, 284].map((x, i) => ellipse(x, 40 + (i % 2) * 18, 6, 4, '#c3ccd8')).join(''),
});

/**
 * One long line and four short ones, 60 px apart. The picture is 300 high, so a mark placed 300 px
 * further down carries on the same spacing: 240, then 300.
 */
const drawScaleMark = (number: number): Drawing => ({
  width: 110,
  height: 300,
  detail: 0.9,
  content:
    box(0, 0, 62, 7, '#fff6d8') +
    [60, 120, 180, 240].map((y) => box(0, y, 26, 4, '#fff6d8', { opacity: 0.7 })).join('') +
    words(88, 17, `${number}`, { size: 44, colour: '#fff6d8' }),
});

/** Four and four and four. They begin where the seventh mark ends. */
const drawScratches = (): Drawing => ({
  width: 200,
  height: 220,
  detail: 0.9,
  content: [
    [20, 20, 10],
    [80, 60, -8],
    [110, 10, 16],
  ]
    .map(([x, y, turn]) =>
      placed(
        x,
        y,
        [0, 14, 28, 42]
          .map((dx, i) =>
            stroked(
              `M${dx} ${i * 4}C${dx + 5} 40 ${dx - 6} 80 ${dx + 3} ${120 - i * 9}`,
              '#e6f4ff',
              3.6,
              0.75,
            ),
          )
          .join(''),
        { turn },
      ),
    )
    .join(''),
});

/**
 * Object.fromEntries gives up the exact key names, and the cast puts them back. The compiler does
 * not compare the two lists: a number added to the union but not to the array would promise a
 * sprite that is undefined at run time.
 */
const marks = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map((n) => [`mark${n}`, drawScaleMark(n)]),
) as Record<`mark${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`, Drawing>;

export const TANKS_SET = {
  greenDepth: drawDepth([
    [0, '#e6f7a8'],
    [0.2, '#b6de6a'],
    [0.55, '#74b654'],
    [1, '#3c8056'],
  ]),
  blueDepth: drawDepth([
    [0, '#d6f4fb'],
    [0.2, '#93d0ea'],
    [0.55, '#5a9cd0'],
    [1, '#39649e'],
  ]),
  tankWall: drawTankWall(),
  tankSeam: drawSeam(),
  surface: drawSurface(),
  tankLid: drawLid(),
  ray: drawRay(),
  algae: drawAlgae(ALGAE, 260, 250),
  badge: drawBadge(),
  tankFloor: drawFloor(),
  scratches: drawScratches(),
  ...marks,
};
