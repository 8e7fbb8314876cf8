// The tank hall: high, cold, lit from below by the water in its floor. No lines.
import { blurred, box, circle, ellipse, filled, glow, gradient, stroked } from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawWallStrip } from '../wall.ts';

/**
 * Draws the tank hall's own scenery as markup strings with a size, and gathers them in one table
 * for the background to place. Everything is drawn once, when the module loads. The wall strip and
 * the bays share the foot line at 574, so floor, ribs and skirting move together if it changes.
 * The net of light is drawn in plain white, and its colour comes from the tint given where it is
 * placed.
 */
const WALL_FOOT = 574;
const WALL = '#6f86ba';

/**
 * The skirting comes before its bright top edge. Both start at 560, and in the other order the 14
 * high band would cover the 3 high line.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, '#181b40'],
          [0.36, '#364a80'],
          [0.8, WALL],
          [1, '#8fb0cc'],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#8aa0c0'],
          [0.4, '#6478a4'],
          [1, '#29305c'],
        ],
      ],
    ],
    [
      [WALL_FOOT - 14, 14, '#465a90'],
      [WALL_FOOT - 14, 3, '#a9c9e0'],
      [WALL_FOOT, 5, '#1b2450', 0.5],
      [600, 2, '#d9f2ff', 0.3],
      [650, 2.5, '#d9f2ff', 0.25],
    ],
  );

/**
 * The background divides its width by this to count the bays, 1920 / 320 = 6, so it has to divide
 * evenly. The seams in the bay are written out as 320 wide and must change with it.
 */
export const HALL_BAY = 320;

/** Tall ribs of concrete with a pipe between them. */
function drawBay(): Drawing {
  // The foot block runs from 40 above the wall foot to 4 below it, which is why the sprite is 4
  // taller than the wall.
  const rib = (x: number) =>
    box(x, 0, 34, WALL_FOOT, '#5a70a6') +
    box(x, 0, 11, WALL_FOOT, '#3a4d84') +
    box(x + 27, 0, 4, WALL_FOOT, '#a3bfe0', { opacity: 0.8 }) +
    box(x - 8, WALL_FOOT - 40, 50, 44, '#465a90', { radius: 3 }) +
    box(x - 8, WALL_FOOT - 40, 50, 4, '#a9c9e0');
  const seam = [150, 300, 450]
    .map(
      (y) =>
        box(0, y, 320, 2, '#2a3a70', { opacity: 0.35 }) + box(0, y + 2, 320, 2, '#c3dcf4', { opacity: 0.25 }),
    )
    .join('');
  // The bolts sit 40 above each seam, at places that keep clear of the rib's foot, which ends at
  // 52, and of the pipe.
  const anchors = [150, 300, 450]
    .flatMap((y) =>
      [84, 204, 276].map((x) => circle(x, y - 40, 5, '#3a4d84') + circle(x + 1.5, y - 39, 3, '#8fa9d4')),
    )
    .join('');
  return {
    width: HALL_BAY,
    height: WALL_FOOT + 4,
    detail: 1,
    content:
      seam +
      anchors +
      rib(10) +
      stroked('M250 0L250 220C250 244 264 250 264 270L264 574', '#4f6a84', 9, 0.8) +
      stroked('M248 0L248 220', '#9ac0d0', 2.4, 0.7),
  };
}

/** What water does to light: a net that never lies still, thinner towards its edges. */
function drawCaustics(): Drawing {
  const random = randomFrom(23);
  const [columns, rows] = [13, 9];
  // A grid of 117 knots, each pushed off its place by up to 22 across and 18 down, with odd rows
  // shifted by 14. Knot 14 is column 1, row 1, so it starts from 56, 32. The random calls run in a
  // fixed order, and one more or less changes the whole net after it.
  const knots = Array.from({ length: columns * rows }, (_, i) => [
    (i % columns) * 42 + (Math.floor(i / columns) % 2) * 14 + random() * 22,
    Math.floor(i / columns) * 32 + random() * 18,
  ]);
  const thread = (from: number, to: number) => {
    const [[x, y], [endX, endY]] = [knots[from], knots[to]];
    const [midX, midY] = [(x + endX) / 2, (y + endY) / 2];
    // Distance from the middle, where 1 lies on an ellipse of half axes 270 and 145. A thread with
    // its middle at 395, 135 gets 0.5 and is drawn at half opacity; from 1 outwards it is dropped.
    const edge = Math.hypot((midX - 260) / 270, (midY - 135) / 145);
    const path = `M${round(x)} ${round(y)}Q${round(midX + (random() - 0.5) * 16)} ${round(midY + 9)} ${round(endX)} ${round(endY)}`;
    return edge < 1 ? stroked(path, '#ffffff', 2.4 + random() * 4, 1 - edge) : '';
  };
  // Each knot reaches right, but downwards just where column plus row is odd, which leaves wide
  // meshes instead of squares. The bounds keep a row's last knot from joining the next row's
  // first, and the bottom row from reaching past the array.
  const threads = knots.map((_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const across = column < columns - 1 ? thread(i, i + 1) : '';
    return across + (row < rows - 1 && (column + row) % 2 ? thread(i, i + columns) : '');
  });
  return {
    width: 520,
    height: 270,
    detail: 0.7,
    content: blurred('soft', 1.4, threads.join('')),
  };
}

/** A round way down, with a rim that many feet have polished. Its far half; the near rim comes over the ladder. */
function drawWell(): Drawing {
  // The layers go from the outside in. The dark hole spans 12 to 50 and the water 22 to 50, so
  // they meet at the near side and a dark band of 10 is left as the far inner wall.
  return {
    width: 250,
    height: 64,
    content:
      `<defs>${glow('water', [
        [0, '#ffffff', 1],
        [0.5, '#cfeef8', 1],
        [1, '#6fb0d0', 1],
      ])}</defs>` +
      ellipse(125, 34, 122, 27, '#1b2450', 0.5) +
      ellipse(125, 31, 118, 25, '#b6c9e6') +
      ellipse(125, 33, 118, 24, '#7f96c0') +
      ellipse(125, 31, 102, 19, '#223064') +
      ellipse(125, 36, 96, 14, 'url(#water)') +
      stroked('M60 36Q80 31 100 36M120 41Q146 35 170 40M140 30Q160 27 178 31', '#ffffff', 2.6, 0.8) +
      [-100, -60, 60, 100]
        .map((x) => circle(125 + x, 31 + (Math.abs(x) > 80 ? 0 : 19), 3, '#dfeaff'))
        .join(''),
  };
}

/**
 * The shaft is 220 wide at the top and 120 at the foot, so the light seems to spread as it climbs
 * from the well.
 */
const drawLightShaft = (): Drawing => ({
  width: 260,
  height: 400,
  detail: 0.3,
  content: `<defs>${gradient('up', [
    [0, '#ffffff', 0],
    [1, '#ffffff', 0.8],
  ])}</defs>${blurred('soft', 9, filled('M20 0L240 0L190 392L70 392Z', 'url(#up)'))}`,
});

/** Somewhere above, a crane. Its hook holds a diving helmet. */
const drawCrane = (): Drawing => ({
  width: 240,
  height: 130,
  content:
    box(0, 0, 240, 18, '#3a4d84') +
    box(0, 0, 240, 4, '#8fa9d4') +
    box(92, 10, 60, 22, '#5a70a6', { radius: 4 }) +
    stroked('M122 32L122 74', '#2a3a70', 4) +
    ellipse(122, 100, 26, 25, '#8a7a6a') +
    ellipse(114, 102, 17, 22, '#5f5460', 0.7) +
    ellipse(126, 100, 12, 12, '#24345c') +
    ellipse(130, 96, 4, 4, '#a9d9e8') +
    box(98, 118, 48, 10, '#8a7a6a', { radius: 4 }),
});

export const CENTER_THREE_SET = {
  hallStrip: drawStrip(),
  hallBay: drawBay(),
  caustics: drawCaustics(),
  well: drawWell(),
  lightShaft: drawLightShaft(),
  crane: drawCrane(),
} satisfies Record<string, Drawing>;
