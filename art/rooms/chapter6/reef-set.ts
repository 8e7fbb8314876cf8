// The reef: flat rocks with pools between them. Sets of small sprites, and the rock posts that warn in vain.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  furniture,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { curveThrough } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawWallStrip } from '../wall.ts';
import { drawReeds } from './beach-things.ts';

/**
 * Draws the pieces from which a rocky shore with pools is laid, as strings of vector shapes, and
 * gathers them in one table with the size each was drawn for. The functions behind the table run
 * once, when it is built, so a sprite has the same content wherever it is placed. Scattered
 * details come from seeded generators, and the order of the draws decides where they land. Two
 * exported functions stand apart from the table: they take a seed or a sway and return blurred,
 * dark shapes for the foreground.
 */
const FACE = '#5d7488';
const TOP = '#93a9b0';
const WEED = '#6fa05a';

/** Everything that repeats begins and ends alike. */
const wave = (x: number, length: number, ...parts: [times: number, height: number, late: number][]) =>
  parts.reduce((sum, [times, height, late]) => sum + height * sine((x / length) * times + late), 0);

/** Flat rock seen a little from above, 640 x 400: its back edge at y 20, its front edge at y 96. */
function drawRock(): string {
  // Cracks, ledges, mussels and weed share this one generator and are built in that order, so one
  // more draw in an earlier list moves everything in the later ones.
  const random = randomFrom(12);
  // Runs from -10 to 650, ten beyond either side, so that the ends of curves and strokes fall
  // outside the 640 of the sprite.
  const xs = Array.from({ length: 34 }, (_, i) => i * 20 - 10);
  const edge = (y: number, ...parts: [number, number, number][]) =>
    xs.map((x): Point => [x, round(y + wave(x, 640, ...parts))]);
  // Closes an edge line into an area by going down to foot on both sides. 650 and -10 have to
  // match the last and first x in xs, or the sides slant.
  const shape = (line: Point[], foot: number) => `${curveThrough(line, false, 0.8)}L650 ${foot}L-10 ${foot}Z`;
  const back = edge(22, [2, 4, 0.1], [5, 3, 0.4]);
  const front = edge(97, [3, 5, 0.2], [7, 2.5, 0.6]);
  // Centre, then half width and half height. The dark ellipse lies 2 lower and is slightly bigger,
  // which leaves a shaded rim around the water. The lowest pool reaches about y 84, while the
  // points of the front edge stay at 89.5 or more (97 - 5 - 2.5), so the face does not cut into
  // it.
  const pools = [
    [150, 62, 62, 9],
    [430, 50, 44, 7],
    [560, 74, 40, 6],
  ].map(
    ([x, y, w, h]) =>
      ellipse(x, y + 2, w + 4, h + 2, shadowOf(TOP, 0.3)) +
      ellipse(x, y, w, h, '#a9e0e4') +
      ellipse(x + w * 0.3, y - h * 0.3, w * 0.36, h * 0.26, '#ffffff', 0.8),
  );
  const cracks = Array.from({ length: 9 }, () => {
    const [x, y] = [40 + random() * 540, 130 + random() * 220];
    return stroked(
      `M${round(x)} ${round(y)}l${round(8 + random() * 14)} ${round(20 + random() * 20)}l${round(-16 + random() * 12)} ${round(16 + random() * 22)}`,
      shadowOf(FACE, 0.34),
      3,
    );
  });
  // A ledge starts at 500 at most and is at most 120 wide, so it ends by 620 and is not cut off
  // where two rocks meet.
  const ledges = Array.from({ length: 8 }, () => {
    const [x, y, w] = [20 + random() * 480, 140 + random() * 220, 60 + random() * 60];
    return filled(
      `M${round(x)} ${round(y)}C${round(x + w * 0.3)} ${round(y - 12)} ${round(x + w * 0.8)} ${round(y - 10)} ${round(x + w)} ${round(y + 2)}C${round(x + w * 0.7)} ${round(y + 6)} ${round(x + w * 0.3)} ${round(y + 8)} ${round(x)} ${round(y)}Z`,
      lightOf(FACE, 0.16),
    );
  });
  const mussels = Array.from({ length: 14 }, (_, i) =>
    placed(
      36 + i * 43 + random() * 16,
      128 + random() * 24,
      filled('M-7 6C-9 -6 -2 -12 2 -12C8 -8 8 4 5 8Z', '#33425c') +
        stroked('M0 -9C4 -5 5 1 3 5', '#7d93b4', 1.8),
      { turn: random() * 70 - 35 },
    ),
  );
  const weed = Array.from({ length: 12 }, (_, i) => {
    const x = 22 + i * 53 + random() * 18;
    // The same wave as front, worked out again for an x between its points. Change both together,
    // or the weed comes away from the edge.
    const y = 97 + wave(x, 640, [3, 5, 0.2], [7, 2.5, 0.6]);
    const [half, long] = [9 + random() * 16, 12 + random() * 40];
    const fringe = `M${-half} -5C${-half * 0.4} -9 ${half * 0.5} -9 ${half} -4C${half * 0.9} ${long * 0.4}
      ${half * 0.5} ${long * 0.5} ${half * 0.4} ${long}C${half * 0.1} ${long * 0.7} ${half * 0.2} 10 0 10
      C${-half * 0.2} 10 ${-half * 0.3} ${long * 0.5} ${-half * 0.6} ${long * 0.7}C${-half * 0.7} 12 ${-half} 10 ${-half} -5Z`;
    return placed(x, y, filled(fringe, mix(WEED, '#b9a04a', random() * 0.6)));
  });
  // Later shapes cover earlier ones. The top surface is filled down to 130 and the face is laid
  // over it from the front edge, whose points lie at 104.5 or less, so no gap opens between them.
  return (
    filled(shape(back, 130), TOP) +
    stroked(curveThrough(back, false, 0.8), lightOf(TOP, 0.5), 3.4) +
    filled(shape(edge(74, [2, 5, 0.3], [5, 2, 0.2]), 130), shadowOf(TOP, 0.12)) +
    pools.join('') +
    filled(shape(front, 400), FACE) +
    filled(shape(edge(250, [2, 14, 0.5], [5, 5, 0.1]), 400), shadowOf(FACE, 0.2)) +
    stroked(curveThrough(front, false, 0.8), lightOf(FACE, 0.36), 4) +
    ledges.join('') +
    cracks.join('') +
    mussels.join('') +
    weed.join('')
  );
}

/** Where a rock has broken off, 90 x 400; the rock is on the left. */
function drawBreak(): string {
  const outline =
    'M0 22L38 20C56 24 62 40 54 58C70 76 62 96 68 120C54 150 66 190 56 230C66 280 54 330 60 400L0 400Z';
  // The darker band starts at y 253 on the left because the band in drawRock stands there at both
  // of its ends: 250 + 14 * 0 + 5 * 0.59 is about 253.
  return (
    filled(outline, FACE) +
    filled('M0 253C20 250 40 260 60 256L60 400L0 400Z', shadowOf(FACE, 0.2)) +
    filled('M0 22L38 20C56 24 62 40 54 58C58 70 56 82 50 92L0 97Z', TOP) +
    filled(
      'M54 58C70 76 62 96 68 120C54 150 66 190 56 230C66 280 54 330 60 400L34 400C30 330 42 280 34 230C44 190 30 150 42 122C40 100 46 80 54 58Z',
      shadowOf(FACE, 0.34),
    ) +
    stroked('M38 20C56 24 62 40 54 58C70 76 62 96 68 120', lightOf(FACE, 0.44), 3.4) +
    filled(
      'M18 92C34 84 56 84 64 96C60 118 52 120 50 138C42 124 40 110 34 110C28 112 28 128 22 130C20 116 18 106 18 92Z',
      WEED,
    )
  );
}

/** A low ledge with mussels, 140 x 190; feet stand at its top. */
function drawStep(): string {
  const stone = shadowOf(FACE, 0.12);
  const mussel =
    filled('M-8 7C-10 -7 -2 -13 2 -13C9 -8 9 5 6 9Z', '#2b3a54') +
    stroked('M0 -10C4 -5 5 1 3 6', '#8fa4c4', 2);
  // The index spreads the mussels without a generator: their heights are 54, 68, 82, 54, 68 and
  // their turns -60, -29, 2, 33, 64.
  return (
    furniture('M2 8C30 0 112 0 138 8C144 60 132 130 136 190L6 190C8 130 -4 60 2 8Z', stone, 2.4) +
    filled('M2 10C10 22 26 26 34 27C28 76 40 130 34 190L6 190C8 130 -4 60 2 10Z', shadowOf(stone, 0.3)) +
    filled('M1 8C30 -2 112 -2 139 8C132 24 104 30 70 30C34 30 8 24 1 8Z', lightOf(TOP, 0.4)) +
    stroked('M4 10C34 1 108 1 136 10', '#ffffff', 3, 0.8) +
    [30, 52, 68, 92, 110].map((x, i) => placed(x, 54 + (i % 3) * 14, mussel, { turn: i * 31 - 60 })).join('')
  );
}

/** Driftwood, 60 x 170, with a fin carved into it by somebody who was in a hurry. */
function drawPost(): string {
  const wood = '#c9b49a';
  // The shaded side repeats the left outline of the post, so the two paths must change together.
  return (
    ellipse(30, 164, 34, 6, '#2f4558', 0.4) +
    furniture('M14 164C18 110 8 60 16 14L26 4L36 10L46 2C52 50 40 110 48 164Z', wood, 2.6) +
    filled('M14 164C18 110 8 60 16 14L26 4C20 60 30 110 26 164Z', shadowOf(wood, 0.32)) +
    stroked('M36 24C34 60 38 100 36 150', shadowOf(wood, 0.24), 2.4) +
    filled('M17 84C22 78 22 58 36 46C34 62 38 76 46 84Z', '#b8384e') +
    stroked('M14 92Q20 86 25 92T36 92T47 92', '#b8384e', 3.4) +
    circle(30, 20, 3, outlineOf(wood))
  );
}

/**
 * Opacity rises from 0 to 0.85 within the first 16 percent, so the water begins without a hard
 * line.
 */
const OPEN_WATER: Stops = [
  [0, '#2f8ca6', 0],
  [0.16, '#2f8ca6', 0.85],
  [1, '#1f6f92', 1],
];

/** The sea between two rocks, 640 x 150: whoever stands on one of them sees that the ground ends. */
function drawOpenWater(): string {
  const random = randomFrom(17);
  // Three waves to each of six rows. A wave starts at 572 at most and is at most 64 long, so it
  // ends by 636, inside the sprite.
  const waves = Array.from({ length: 18 }, (_, i) => {
    const [x, y, length] = [12 + random() * 560, 26 + (i % 6) * 17 + random() * 8, 24 + random() * 40];
    // The t mirrors the control point of the q before it, so a crest is followed by an equal dip.
    return stroked(
      `M${round(x)} ${round(y)}q${round(length / 4)} -6 ${round(length / 2)} 0t${round(length / 2)} 0`,
      '#d9f6f4',
      3,
      0.3 + random() * 0.4,
    );
  });
  return (
    `<defs>${gradient('open-water', OPEN_WATER)}</defs>` +
    filled('M0 0L640 0L640 150L0 150Z', 'url(#open-water)') +
    waves.join('')
  );
}

/** The far side of a pool, 640 x 70: low stones that hold the water back. */
function drawRim(): string {
  const random = randomFrom(6);
  // Stones stand 71 apart but are at least 92 wide, so neighbours overlap by 21 or more. The first
  // begins at -10 or further left, the last ends at 650 or further right, which leaves no hole at
  // the sides.
  const stones = Array.from({ length: 9 }, (_, i) => {
    const [x, w, h] = [i * 71 + 36, 92 + random() * 16, 30 + random() * 18];
    return filled(
      `M${round(x - w / 2)} 70C${round(x - w / 2)} ${round(70 - h)} ${round(x - w * 0.2)} ${round(66 - h)} ${x} ${round(66 - h)}C${round(x + w * 0.3)} ${round(67 - h)} ${round(x + w / 2)} ${round(74 - h)} ${round(x + w / 2)} 70Z`,
      i % 2 ? '#7f9cae' : '#8fabb8',
    );
  });
  return stones.join('') + box(0, 62, 640, 8, '#7f9cae');
}

const blob = (seed: number, width: number, height: number): string => {
  const random = randomFrom(seed);
  const count = 9;
  const line = Array.from({ length: count + 1 }, (_, i): Point => {
    const place = i / count;
    // The sine is 0 at both ends, which brings the line down to the full height there, and the
    // power of 0.6 makes the flanks steep. With height 96 and i = 4 the y lies between about 3 and
    // 37, depending on the draw.
    return [place * width, height - height * Math.sin(Math.PI * place) ** 0.6 * (0.62 + random() * 0.36)];
  });
  // The foot goes 40 deeper than the height asked for. In drawFrontRock it lies at 60 + 96 + 40 =
  // 196, so the flat underside is below the sprite's 160.
  return `${curveThrough(line, false, 0.9)}L${width} ${height + 40}L0 ${height + 40}Z`;
};

/** Rock so near that it is only a shape, 400 x 160. */
export const drawFrontRock = (seed: number): Drawing => ({
  width: 400,
  height: 160,
  detail: 0.4,
  content: blurred(
    'soft',
    4,
    placed(0, 60, filled(blob(seed, 400, 96), '#183a4c')) +
      placed(70, 96, filled(blob(seed + 5, 250, 60), '#23505f')),
  ),
});

/**
 * Turns the reeds into silhouettes by replacing each quoted colour with one dark tone. The pattern
 * matches six lower-case hex digits only; a colour written in another way would keep its own tone.
 */
export const drawFrontReeds = (sway: number): string =>
  blurred(
    'soft',
    4,
    drawReeds(
      [
        [30, 690, 30],
        [74, 560, 20],
        [112, 640, 46],
        [156, 470, 40],
        [200, 380, 44],
      ],
      760,
      sway,
    ).replace(/"#[0-9a-f]{6}"/g, '"#17414c"'),
  );

/**
 * Width and height repeat the coordinates used inside each drawing, so a changed outline may need
 * a changed size here. The satisfies keeps the exact keys, and reef.ts builds its type of allowed
 * sprite names from them.
 */
export const REEF_SPRITES = {
  reefRock: { width: 640, height: 400, detail: 0.8, content: drawRock() },
  reefBreak: { width: 90, height: 400, detail: 0.9, content: drawBreak() },
  reefStep: { width: 140, height: 190, detail: 1, content: drawStep() },
  reefPost: { width: 60, height: 170, detail: 1.1, content: drawPost() },
  openWater: { width: 640, height: 150, detail: 0.8, content: drawOpenWater() },
  poolRim: { width: 640, height: 70, detail: 0.8, content: drawRim() },
  poolBack: drawWallStrip(
    [
      [
        0,
        [
          [0, '#7f9cae'],
          [0.1, '#7fb8c4'],
          [0.7, '#6faab8'],
          [1, '#5a8ea0'],
        ],
      ],
    ],
    [],
    220,
  ),
  poolFloor: drawWallStrip(
    [
      [
        0,
        [
          [0, '#d9cfa4'],
          [1, '#9fae98'],
        ],
      ],
    ],
    [],
    40,
  ),
  poolWater: drawWallStrip(
    [
      [
        0,
        [
          [0, '#c4f4f0', 0.75],
          [0.08, '#6fd0d8', 0.5],
          [1, '#2f86a4', 0.56],
        ],
      ],
    ],
    [],
    195,
  ),
} satisfies Record<string, Drawing>;
