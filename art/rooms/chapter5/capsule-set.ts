// The set of the capsule rooms: a museum at night. Lilac wall, niches with dark, empty glasses. No lines.
import { mix, shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import { type Point, randomFrom } from '../../core/geometry.ts';
import { bezier, curveThrough, ribbon } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';

/**
 * The height at which the wall ends and the floor begins. The skirting is counted back from it,
 * but the two pale floor lines at 598 and 648 are fixed and do not follow.
 */
export const WALL_FOOT = 574;

const FLOOR = '#846a76';
/**
 * Colours the two thin metal lines, one near the top of the wall and one in the skirting.
 */
const BRASS = '#d9b98a';

/**
 * The first list gives the colour bands by their starting height: 0, 96 and 574. The second lays
 * strips on them, and later ones cover earlier ones: the skirting of 26 ends exactly at the wall
 * foot, and its pale edge of 3 must follow it to be seen.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#3d2c58'],
      [
        96,
        [
          [0, '#5f4b7c'],
          [0.3, '#8a76a0'],
          [0.72, '#c6b5cb'],
          [1, '#d6c6d2'],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#b79fa8'],
          [0.32, FLOOR],
          [1, '#432f4c'],
        ],
      ],
    ],
    [
      [86, 10, '#75608f'],
      [96, 5, '#2c1d44', 0.5],
      [112, 3, BRASS, 0.4],
      [WALL_FOOT - 26, 26, '#7d6a94'],
      [WALL_FOOT - 26, 3, '#d9cadb'],
      [WALL_FOOT - 9, 2.5, BRASS, 0.6],
      [WALL_FOOT, 5, '#3f2c4c', 0.45],
      [598, 1.5, '#ffe9d0', 0.3],
      [648, 2.5, '#ffe9d0', 0.2],
    ],
  );

/** Joints of large stone slabs; a row of these has no visible beginning. */
const drawSlabs = (): Drawing => ({
  width: 420,
  height: 448,
  detail: 0.6,
  content:
    [0, 210]
      .map(
        (x) =>
          box(x, 0, 2.5, 448, '#5f4b7c', { opacity: 0.32 }) +
          box(x + 2.5, 0, 2, 448, '#fff3e4', { opacity: 0.2 }),
      )
      .join('') + [104, 236, 360].map((y) => box(0, y, 420, 2, '#5f4b7c', { opacity: 0.2 })).join(''),
});

/** Somebody is still in there, standing up. He is not asleep; he has only stopped asking. */
const FORGOTTEN =
  filled(
    'M58 286C54 240 56 210 60 186C56 172 62 160 74 154C66 146 64 126 72 114C78 104 94 104 100 114C108 126 104 146 96 154C108 160 114 172 110 186C114 210 116 240 112 286Z',
    '#5f4d7a',
    0.75,
  ) +
  [78, 94]
    .map((x) => ellipse(x, 128, 7, 5, '#d9f0c8', 0.24) + ellipse(x, 128, 3.4, 2.6, '#e9ffd8', 0.85))
    .join('');

/** Somebody has left. The glass went first, and roots have come to look for him. */
const ABANDONED = (() => {
  // Two strokes on one path: a dark one, and a light one 0.3 as wide on top, which makes the root
  // look round. A width of 11 gets a highlight of 3.3.
  const root = (path: string, width: number) =>
    stroked(path, '#8a7a84', width) + stroked(path, '#b3a3a4', width * 0.3);
  // Drawn in the niche's own coordinates, because drawNiche inserts it as it stands. The roots run
  // down past 294, where the base of the niche covers them.
  return (
    filled(
      'M50 90L74 62L96 84L84 118L108 136L92 176L118 206L96 240L72 214L60 232L48 190L62 160L46 130Z',
      '#453560',
    ) +
    stroked('M96 84L118 66M108 136L130 128M118 206L132 214M48 190L38 200M72 62L66 48', '#e3d6ea', 2.2, 0.6) +
    root('M78 200C90 240 60 262 74 290C84 310 60 320 64 334', 11) +
    root('M92 170C108 214 116 250 108 288C104 306 118 318 114 332', 8) +
    root('M66 150C48 190 40 240 46 276C48 300 34 314 36 332', 7) +
    placed(74, 284, drawLeaf(28, 9, -70, '#8fa88a', { lined: false, rib: false })) +
    placed(108, 276, drawLeaf(26, 8, 64, '#8fa88a', { lined: false, rib: false })) +
    placed(46, 262, drawLeaf(24, 8, -80, '#8fa88a', { lined: false, rib: false }))
  );
})();

/** A niche with a glass that is clearly off: no light, a cover over the lamps. */
function drawNiche(inside = ''): Drawing {
  // The order of the layers makes the depth: `inside` goes over the glass but under its highlight,
  // the bar and the base, so whatever is in there seems to be behind the glass. The recess keeps
  // its colour for 0.72 of its gradient and then runs out to opacity 0, melting into the wall.
  const [recess, glass, metal] = ['#9884ac', '#7c6a96', '#ae9cbc'];
  return {
    width: 170,
    height: 330,
    detail: 0.75,
    content:
      `<defs>${gradient('g', [
        [0, '#675483'],
        [0.5, glass],
        [1, '#9583a8'],
      ])}${gradient(
        'recess',
        [
          [0, recess],
          [0.72, recess],
          [1, recess, 0],
        ],
        'right',
      )}</defs>` +
      filled('M4 330L4 84C4 30 40 4 85 4C130 4 166 30 166 84L166 330Z', 'url(#recess)') +
      filled('M4 330L4 84C4 30 40 4 85 4C60 12 24 40 24 92L24 330Z', shadowOf(recess, 0.3)) +
      filled('M36 300L36 92C36 58 58 40 85 40C112 40 134 58 134 92L134 300Z', 'url(#g)') +
      inside +
      filled('M50 284L50 98C50 78 58 66 68 62L62 96L62 284Z', '#d9cbe2', 0.34) +
      box(118, 110, 4, 150, '#d9cbe2', { opacity: 0.2 }) +
      box(30, 150, 110, 6, metal, { opacity: 0.6 }) +
      box(24, 294, 122, 36, metal, { radius: 4 }) +
      box(24, 294, 36, 36, shadowOf(metal, 0.2), { radius: 4 }) +
      [66, 85, 104].map((x) => circle(x, 312, 4, '#6a5880')).join('') +
      box(48, 28, 74, 14, metal, { radius: 4 }),
  };
}

/** Somebody has tried to get out: a hand on the inside of the glass, and where it slid down. */
const drawFingerMarks = (): Drawing => {
  // The trail starts 6 below the fingertip and ends 88 below it. It drifts sideways by twice
  // `lean` and comes back to 1.6 times: the first finger, at 14 with a lean of 3, ends at 18.8.
  const finger = (x: number, y: number, lean: number) =>
    ellipse(x, y, 4.6, 6.4, '#f6ecf4', 0.75) +
    stroked(
      `M${x} ${y + 6}C${x + lean} ${y + 36} ${x + lean * 2} ${y + 60} ${x + lean * 1.6} ${y + 88}`,
      '#f6ecf4',
      5,
      0.3,
    );
  // The outer fingers lean towards the middle, so the trails draw together. The lowest ends at 48
  // + 88 = 136, just within the height of 140.
  return {
    width: 80,
    height: 140,
    content:
      finger(14, 34, 3) + finger(27, 18, 2) + finger(41, 14, 0) + finger(55, 22, -2) + finger(68, 48, -5),
  };
};

/** Cables that leave the ceiling as cables, and arrive as roots. */
function drawCables(seed: number): Drawing {
  // The seed fixes the shape. Each cable takes four numbers, two for its end and two for its
  // curve, so one more call to random() would change all the cables after it.
  const random = randomFrom(seed);
  const cables = Array.from({ length: 4 }, (_, i) => {
    const x = 30 + i * 34;
    // The end lies up to 40 to either side of the start and between 250 and 400 deep, which leaves
    // room for the leaf within 420.
    const end: Point = [x + (random() - 0.5) * 80, 250 + random() * 150];
    // Starting at -10 keeps the cut upper end out of the picture.
    const spine = bezier([x, -10], [x - 20 + random() * 40, 110], [end[0] + 40 - random() * 80, 170], end);
    // The cable thins towards its tip, from 7.5 at the first point to 3.42 at point 12.
    const body = ribbon(
      spine,
      spine.map((_, at) => 7.5 - at * 0.34),
    );
    // From the first cable to the last the colour moves from lilac towards a root's grey-green, in
    // steps of a quarter; the last is at 0.75.
    const colour = mix('#6f5c8a', '#8a8a78', i / 4);
    // Point 12 serves as the tip that carries the leaf. The curve must have at least thirteen
    // points, or this line throws.
    const [tipX, tipY] = spine[12];
    return (
      filled(body.outline, colour) +
      filled(body.band(0.15, 0.7, 1), mix(colour, '#e9dcea', 0.3)) +
      placed(tipX, tipY, drawLeaf(20, 6, i % 2 ? 80 : -70, '#86a38a', { lined: false, rib: false }))
    );
  });
  return { width: 180, height: 420, detail: 0.6, content: cables.join('') };
}

/** A ragged hole in the ceiling, with the day behind it. */
function drawCeilingHole(): Drawing {
  const random = randomFrom(6);
  // Fifteen points from x 30 to 268. The square lifts both ends by 73.5, so the hole hangs lowest
  // in the middle: between 76 and 106 there, between 2.5 and 32.5 at the sides.
  const edge = Array.from(
    { length: 15 },
    (_, i): Point => [30 + i * 17, 76 + random() * 30 - (i - 7) ** 2 * 1.5],
  );
  // The curve closes through two points at -20, so its upper side stays above the picture and the
  // hole seems open to the sky.
  const hole = curveThrough([[22, -20], ...edge, [276, -20]], true, 0.5);
  // A blade for each point of the edge, rooted 8 above it. Lengths go 26, 35, 44 and round again,
  // and the lean alternates about 180, so that the row does not look combed.
  const grass = edge.map(([x, y], i) =>
    placed(
      x,
      y - 8,
      drawLeaf(26 + (i % 3) * 9, 5, 180 + (i % 2 ? 16 : -18), '#7fa06a', { lined: false, rib: false }),
    ),
  );
  // The dark shape follows the same edge 14 lower and has to come before the sky, which then
  // leaves a lip of broken ceiling showing. The grass comes last, over both.
  return {
    width: 300,
    height: 150,
    detail: 0.75,
    content:
      `<defs>${gradient('sky', [
        [0, '#fffbe6'],
        [1, '#ffe9b0'],
      ])}</defs>` +
      filled(
        curveThrough([[10, -20], ...edge.map(([x, y]): Point => [x, y + 14]), [288, -20]], true, 0.5),
        '#6d5878',
      ) +
      filled(hole, 'url(#sky)') +
      grass.join(''),
  };
}

/** What a lit capsule leaves on the polished floor. */
const drawReflection = (): Drawing => ({
  width: 160,
  height: 90,
  detail: 0.5,
  content: `<defs>${gradient('r', [
    [0, '#ffffff', 0.7],
    [0.8, '#ffffff', 0],
  ])}</defs>${blurred('soft', 5, filled('M24 0L136 0L128 84L32 84Z', 'url(#r)'))}`,
});

/**
 * Everything is drawn once, at load. The keys are the names that the rooms place, and `satisfies`
 * keeps them exact for that. The two cable sets differ in their seed alone; the rooms mirror them
 * for more variety.
 */
export const CAPSULE_SET = {
  museumStrip: drawStrip(),
  slabs: drawSlabs(),
  niche: drawNiche(),
  nicheForgotten: drawNiche(FORGOTTEN),
  nicheAbandoned: drawNiche(ABANDONED),
  fingerMarks: drawFingerMarks(),
  cablesA: drawCables(3),
  cablesB: drawCables(8),
  ceilingHole: drawCeilingHole(),
  reflection: drawReflection(),
} satisfies Record<string, Drawing>;
