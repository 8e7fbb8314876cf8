// The bottling hall: tiles to half height, tired light, and trails that climb the walls. No lines.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, stroked } from '../../core/drawing.ts';
import type { Point } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { RAIL, WALL_FOOT } from '../corridor-set.ts';
import { drawWallStrip, type Line } from '../wall.ts';

/**
 * Turns plain numbers into SVG markup for the hall's scenery once, when the module loads, and
 * collects the results in one table keyed by sprite name. Each builder hands back a width, a
 * height and content in its own coordinates; where a thing stands is decided by whoever places it.
 * The two trails share one builder and differ in their points and box, while the near things all
 * pass through one helper that blurs them. Inside a content string, later shapes cover earlier
 * ones, so the order of the concatenation matters.
 */
const TILE = '#7f92b4';
const SLIME = '#8fbf6a';

/**
 * The bands and most of the lines hang on RAIL and WALL_FOOT, so moving either shifts its edge and
 * the trim around it together. The three tile joints fall 49, 89 and 129 below RAIL. Their
 * callback names Line as its return type because a bare array literal would widen to a plain array
 * and no longer fit the tuple.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, '#1b1c3e'],
          [0.3, '#33386a'],
          [1, '#6a74a8'],
        ],
      ],
      [
        RAIL,
        [
          [0, lightOf(TILE, 0.2)],
          [1, shadowOf(TILE, 0.08)],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#8f9abc'],
          [0.35, '#6c7398'],
          [1, '#2f3360'],
        ],
      ],
    ],
    [
      [RAIL - 16, 8, '#8fd64a', 0.55],
      [RAIL, 8, '#c3cfe8'],
      [RAIL + 8, 4, '#3a4270', 0.6],
      ...[1, 2, 3].map((row): Line => [RAIL + 9 + row * 40, 2, '#b9c6e2', 0.7]),
      [WALL_FOOT - 16, 16, '#4b5484'],
      [WALL_FOOT - 16, 3, '#9aa8d0'],
      [WALL_FOOT, 5, '#20244c', 0.5],
      [606, 2, '#d0dcf4', 0.2],
      [648, 2.5, '#d0dcf4', 0.2],
    ],
  );

/** It went up, looked at something under the ceiling, and came down again somewhere else. */
function drawTrail(way: Point[], width: number, height: number): Drawing {
  // Each pair of neighbouring way points becomes one curve, so eight points give seven pieces. The
  // index is clamped, which makes the first and last points serve as their own missing neighbours.
  const spine = Array.from({ length: way.length - 1 }, (_, i) => {
    const at = (k: number) => way[Math.min(way.length - 1, Math.max(0, k))];
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // Sets a control point one sixth of the way along the line between both neighbours, so the
    // direction carries on smoothly through b. In trailUp the first piece leaves [40, 440] towards
    // [45.3, 425.3] and reaches [72, 352] from [68, 380.3].
    const bend = (a: Point, b: Point, c: Point): Point => [
      b[0] + (c[0] - a[0]) / 6,
      b[1] + (c[1] - a[1]) / 6,
    ];
    // The second handle gets its neighbours in reverse order, because it must point back from the
    // end of the piece. At most five points of each piece are kept.
    return bezier(from, bend(before, from, to), bend(after, to, from), to, 6).slice(0, 5);
  }).flat();
  // It pressed harder where it had to turn.
  const trail = ribbon(
    spine,
    spine.map((_, i) => 11.5 + 5.5 * Math.sin(i * 0.62)),
  );
  // Drops hang from the first point, the last one and the one at 40 percent, and shrink in that
  // order: 34 long and 7 to each side, then 26 and 6, then 18 and 5. The round tip adds the half
  // width, so the first reaches 41 below its point.
  const drops = [spine[0], spine[spine.length - 1], spine[Math.floor(spine.length * 0.4)]].map(
    ([x, y], i) => {
      const [long, wide] = [34 - i * 8, 7 - i];
      return filled(
        `M${x - wide * 0.5} ${y}L${x - wide} ${y + long}A${wide} ${wide} 0 0 0 ${x + wide} ${y + long}L${x + wide * 0.5} ${y}Z`,
        SLIME,
      );
    },
  );
  // The opacity sits on the group and not on its shapes; otherwise the places where a drop
  // overlaps the trail would show darker. The pale band stays outside with an opacity of its own.
  return {
    width,
    height,
    detail: 1,
    content:
      `<g opacity="0.5">${filled(trail.outline, SLIME)}${drops.join('')}</g>` +
      filled(trail.band(0.35, 0.62, 2, spine.length - 2), '#d9ecb4', 0.4),
  };
}

/** Pipes over the line, with a valve that drips what it should fill. */
const drawFillingPipe = (): Drawing => ({
  width: 8,
  height: 52,
  content:
    box(0, 0, 8, 26, '#5f7fa0') +
    box(0, 5, 8, 6, '#b6d6e8') +
    box(0, 19, 8, 7, '#3a4f7c') +
    box(0, 34, 8, 12, '#6f9a58') +
    box(0, 36, 8, 4, '#c3e68a'),
});

const drawPillar = (): Drawing => ({
  width: 70,
  height: WALL_FOOT + 8,
  detail: 1,
  content:
    box(0, 0, 12, WALL_FOOT, '#14163a', { opacity: 0.2 }) +
    box(12, 0, 46, WALL_FOOT, '#5f6a9c') +
    box(12, 0, 13, WALL_FOOT, '#3f4778') +
    box(44, 0, 6, WALL_FOOT, '#9aa8d4') +
    [190, 392]
      .map(
        (y) =>
          box(6, y, 58, 12, '#8a97c4', { radius: 2 }) + box(6, y + 12, 58, 4, '#20244c', { opacity: 0.5 }),
      )
      .join('') +
    box(6, WALL_FOOT - 24, 58, 32, '#4b5484', { radius: 3 }),
});

/** A high window. On the other side a row of bottles goes by, although the line stands still. */
function drawBottleWindow(): Drawing {
  // x is the middle and the foot stays at 110; tall only lifts the shoulders and neck. The sixth
  // bottle, at x 204, gets 14, so its mouth is at 28 instead of 42, and the three small circles
  // are placed on it.
  const bottle = (x: number, tall: number) =>
    filled(
      `M${x - 10} 110L${x - 10} ${66 - tall}C${x - 10} ${54 - tall} ${x - 4} ${52 - tall} ${x - 4} ${42 - tall}L${x + 4} ${42 - tall}C${x + 4} ${52 - tall} ${x + 10} ${54 - tall} ${x + 10} ${66 - tall}L${x + 10} 110Z`,
      '#5f9a58',
      0.8,
    );
  return {
    width: 300,
    height: 130,
    detail: 1,
    content:
      box(0, 0, 300, 122, '#8a97c4', { radius: 5 }) +
      box(0, 0, 8, 122, '#4b5484', { radius: 4 }) +
      box(10, 10, 280, 102, '#8fbf7a') +
      box(10, 10, 280, 46, '#c3e68a', { opacity: 0.6 }) +
      [34, 68, 102, 136, 170, 204, 238, 272].map((x, i) => bottle(x, i === 5 ? 14 : 0)).join('') +
      circle(204, 48, 3, '#f2ffd0') +
      circle(198, 70, 2.4, '#1f4a34') +
      circle(209, 70, 2.4, '#1f4a34') +
      filled('M30 112L92 10L130 10L68 112ZM150 112L212 10L224 10L162 112Z', '#ffffff', 0.16) +
      box(146, 10, 8, 102, '#8a97c4') +
      box(-4, 118, 308, 9, '#b9c6e2', { radius: 2 }),
  };
}

// Close to the eye

const DARK = '#15183a';
/**
 * The near drawings run past their box, for example from y -20, so that the softened ends of pipes
 * and hose lie outside it.
 */
const soft = (width: number, height: number, content: string): Drawing => ({
  width,
  height,
  detail: 0.5,
  content: blurred('soft', 3.4, content),
});

/** Everything above y 200 and below 640: pipes that dive in and out, and a hose that nobody has coiled. */
const drawNearPipes = (): Drawing =>
  soft(
    340,
    180,
    stroked('M40 -20L40 96C40 128 60 142 92 142L240 142C272 142 292 126 292 96L292 -20', DARK, 30) +
      stroked('M34 -20L34 96C34 132 60 149 92 149L240 149', '#2c3166', 5) +
      [40, 292].map((x) => box(x - 23, 44, 46, 16, '#232752', { radius: 4 })).join('') +
      box(150, 119, 18, 46, '#232752', { radius: 4 }),
  );

const drawHose = (): Drawing =>
  soft(
    260,
    200,
    stroked('M20 -20C30 130 90 190 130 150C166 112 110 90 112 130C116 190 210 170 226 -20', DARK, 15) +
      stroked('M17 -10C30 120 84 178 122 146', '#2c3166', 3),
  );

/**
 * The bar runs from -10 to 330 in a box of 320, and the posts go below its lower edge, so no
 * blurred end shows when pieces stand in a row.
 */
const drawNearRailing = (): Drawing =>
  soft(
    320,
    80,
    box(-10, 20, 340, 13, DARK) +
      box(-10, 21, 340, 3, '#2c3166') +
      [30, 190].map((x) => box(x, 20, 13, 70, DARK)).join(''),
  );

export const CENTER_TWO_SET = {
  bottlingStrip: drawStrip(),
  trailUp: drawTrail(
    [
      [40, 440],
      [72, 352],
      [64, 270],
      [106, 180],
      [110, 96],
      [172, 62],
      [204, 120],
      [228, 190],
    ],
    260,
    474,
  ),
  trailOver: drawTrail(
    [
      [24, 262],
      [60, 196],
      [128, 150],
      [190, 88],
      [262, 48],
      [318, 92],
      [302, 160],
    ],
    350,
    310,
  ),
  fillingPipe: drawFillingPipe(),
  bottlingPillar: drawPillar(),
  bottleWindow: drawBottleWindow(),
  nearPipes: drawNearPipes(),
  nearHose: drawHose(),
  nearRailing: drawNearRailing(),
  slimeSpot: {
    width: 180,
    height: 26,
    content:
      ellipse(90, 13, 88, 11, '#a9c86a', 0.4) +
      ellipse(96, 12, 60, 6, '#d6f09a', 0.5) +
      ellipse(120, 10, 20, 2.4, '#ffffff', 0.7),
  },
} satisfies Record<string, Drawing>;
