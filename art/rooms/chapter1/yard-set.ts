// The set of the back yard at night: sky, town, the rear wall of the company, cracked ground. No lines.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  glow,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBiter, drawLeaf } from '../../nature/foliage.ts';

/** Where the yard's pictures begin: as high as one sees from the highest jump. */
export const TOP = -510;
export const FOOT = 574;
const WALL = '#8b8fae';
const STONE = '#a9adc2';

const strip = (height: number, stops: Stops, lines = ''): Drawing => ({
  width: 8,
  height,
  content: `<defs>${gradient('s', stops)}</defs>${box(0, 0, 8, height, 'url(#s)')}${lines}`,
});

const drawNightSky = (): Drawing =>
  strip(920, [
    [0, '#1f2a52'],
    [0.4, '#3d4c80'],
    [0.62, '#75739c'],
    [0.8, '#b98f96'],
  ]);

function drawMoon(): Drawing {
  return {
    width: 160,
    height: 160,
    content:
      `<defs>${glow('g', [
        [0, '#eef2dc', 0.5],
        [0.5, '#cfdcf0', 0.2],
        [1, '#cfdcf0', 0],
      ])}</defs>` +
      box(0, 0, 160, 160, 'url(#g)') +
      circle(80, 80, 30, '#f4f3de') +
      ellipse(70, 72, 7, 5, '#d9dcc8') +
      ellipse(90, 90, 9, 6, '#d9dcc8') +
      ellipse(88, 68, 4, 3, '#d9dcc8'),
  };
}

/** Windows of a block: five across, eight down. */
export const BLOCK = { width: 140, height: 360, window: { width: 14, height: 20 } };
export const windowOnBlock = (column: number, row: number) => ({ x: 12 + column * 26, y: 20 + row * 40 });

/** A grey block of Harsh Town. */
function drawBlock(): Drawing {
  const windows = Array.from({ length: 40 }, (_, i) => {
    const { x, y } = windowOnBlock(i % 5, Math.floor(i / 5));
    return box(x, y, BLOCK.window.width, BLOCK.window.height, '#b9bdd0');
  });
  return {
    ...BLOCK,
    detail: 0.75,
    content:
      box(0, 0, 140, 360, '#dfe2ee') +
      box(0, 0, 30, 360, '#b3b8d0') +
      windows.join('') +
      box(-2, 0, 144, 7, '#f4f6ff'),
  };
}

const drawLitWindow = (): Drawing => ({
  ...BLOCK.window,
  content: box(0, 0, 14, 20, '#ffd98a') + box(0, 12, 14, 8, '#f0a860'),
});

/** Its smoke is green, and it never seems to go away. */
function drawChimney(): Drawing {
  const puffs = [
    [62, 120, 20],
    [74, 96, 27],
    [98, 70, 35],
    [134, 48, 42],
    [180, 34, 38],
    [222, 28, 28],
  ];
  return {
    width: 270,
    height: 420,
    detail: 0.75,
    content:
      blurred(
        'b',
        4,
        puffs.map(([x, y, r]) => ellipse(x, y, r, r * 0.72, '#9fc46a', 0.75)).join('') +
          puffs
            .map(([x, y, r]) => ellipse(x + r * 0.2, y - r * 0.2, r * 0.6, r * 0.4, '#d3e89a', 0.6))
            .join(''),
      ) +
      filled('M34 420L44 130L76 130L86 420Z', '#565a80') +
      filled('M34 420L44 130L54 130L48 420Z', '#444a70') +
      [150, 176]
        .map((y) => filled(`M${42 - (y - 150) * 0.04} ${y}L78 ${y}L79 ${y + 12}L41 ${y + 12}Z`, '#b9606a'))
        .join(''),
  };
}

/** Two halves of the same wall: the upper one can fade away and shows what lies behind it. */
const WALL_LIGHT = (y: number): string => mix('#4b5078', WALL, Math.min(1, (y + 200) / 560));
export const LEDGE_FOOT = 330;
const drawUpperWall = (): Drawing =>
  strip(530, [
    [0, WALL_LIGHT(-200)],
    [1, WALL_LIGHT(LEDGE_FOOT)],
  ]);
const drawLowerWall = (): Drawing =>
  strip(
    FOOT - LEDGE_FOOT,
    [
      [0, WALL_LIGHT(LEDGE_FOOT)],
      [1, lightOf(WALL, 0.16)],
    ],
    box(0, FOOT - LEDGE_FOOT - 26, 8, 26, '#5d6286') + box(0, FOOT - LEDGE_FOOT - 26, 8, 4, '#a3a8c4'),
  );

/** What nobody has seen for years: the old front, set back behind the ledge. */
const drawHiddenWall = (): Drawing => {
  const from = (y: number) => (y - TOP) / (LEDGE_FOOT - TOP);
  return strip(LEDGE_FOOT - TOP, [
    [from(-200), '#3d4a76'],
    [from(118), '#7f8cb4'],
    [from(277), '#a3a9c8'],
    [from(279), '#4d5478'],
    [1, '#6f7698'],
  ]);
};

/** Both fronts have the same arches: when the bricks before them fade away, only what fills them changes. */
const archWith = (filling: string): Drawing => ({
  width: 160,
  height: 320,
  detail: 0.75,
  content:
    filled('M0 320L0 84C0 -26 160 -26 160 84L160 320Z', '#c3c8dc') +
    filled('M0 320L0 84C0 30 24 6 60 2C30 20 16 44 16 92L16 320Z', '#8f96b8') +
    `<clipPath id="a"><path d="M16 320L16 92C16 0 144 0 144 92L144 320Z"/></clipPath>` +
    `<g clip-path="url(#a)">${filling}</g>`,
});

/** Plants stand where there was once a door. */
function drawArch(): Drawing {
  const leaves = [-70, -44, -20, 6, 30, 54, 74].map((angle, i) =>
    placed(
      80,
      306,
      drawLeaf(96 + (i % 3) * 22, 17, angle, i % 2 ? '#4f7f7a' : '#5f9484', { lined: false, rib: false }),
    ),
  );
  return archWith(box(0, 0, 160, 320, '#465180') + box(0, 180, 160, 140, '#5f6c98') + leaves.join(''));
}

/** Bricked up a long time ago. Where something pushes, bricks lean outwards in the middle, and it has found a way. */
function drawBricking(left: number, right: number, top: number, rows: number, pushedFrom = rows): string {
  const middle = (left + right) / 2;
  const bricks = Array.from({ length: rows }, (_, row) =>
    [-2, -1, 0, 1, 2].map((column) => {
      const [x, y] = [middle - 8 + column * 32 - (row % 2) * 16, top + row * 20];
      const loose = row - pushedFrom;
      if (column === 0 && loose >= 0 && loose < 3) {
        const brick = box(-14, -9, 29, 17, '#a3a3bc') + box(-14, 5, 29, 5, '#4a4d6e');
        return placed(x + 14, y + 9, brick, { turn: (loose - 1) * 9 + 4 });
      }
      const from = Math.max(left, x);
      const width = Math.min(right, x + 30) - from;
      return width > 0 ? box(from, y, width, 18, row % 2 ? '#7f83a4' : '#8a8eae') : '';
    }),
  );
  const sprout =
    stroked('M2 26C10 30 16 40 12 54C10 64 16 70 24 70', '#5f9a6a', 4) +
    placed(12, 42, drawLeaf(22, 7, 70, '#6fae74', { lined: false })) +
    placed(13, 60, drawLeaf(20, 6, -80, '#5f9a6a', { lined: false }));
  return bricks.flat().join('') + (pushedFrom < rows ? placed(middle, top + pushedFrom * 20, sprout) : '');
}

const drawBlindArch = (pushedFrom?: number): Drawing =>
  archWith(
    box(0, 0, 160, 320, '#5a5e82') +
      drawBricking(16, 144, 20, 15, pushedFrom) +
      filled('M16 320L16 92C16 0 144 0 144 92L144 104C144 12 28 12 28 104L28 320Z', '#3d4168', 0.5),
  );

const drawBlindWindow = (pushedFrom?: number): Drawing => ({
  width: 120,
  height: 190,
  detail: 1,
  content:
    box(2, 8, 116, 168, STONE) +
    box(2, 8, 10, 168, shadowOf(STONE, 0.26)) +
    box(14, 20, 92, 146, '#5a5e82') +
    drawBricking(14, 106, 26, 7, pushedFrom) +
    box(14, 20, 92, 9, '#3d4168', { opacity: 0.6 }) +
    box(-4, 168, 128, 13, lightOf(STONE, 0.2)) +
    box(-4, 177, 128, 5, shadowOf(STONE, 0.4)) +
    box(-2, 0, 124, 11, lightOf(STONE, 0.1)),
});

/** Behind these curtains somebody works late. It is tall, and it has leaves. */
const drawWatchedWindow = (): Drawing => ({
  width: 120,
  height: 190,
  detail: 1,
  content:
    box(2, 8, 116, 168, STONE) +
    box(2, 8, 10, 168, shadowOf(STONE, 0.26)) +
    `<defs>${gradient('curtains', [
      [0, '#c9d98a'],
      [1, '#f0e6a0'],
    ])}</defs><clipPath id="w"><rect x="14" y="20" width="92" height="146"/></clipPath>` +
    box(14, 20, 92, 146, 'url(#curtains)') +
    `<g clip-path="url(#w)" opacity="0.55">${placed(66, 172, drawBiter(100, -14, '#3f6f56', -12, 0.5))}</g>` +
    filled('M14 20L40 20C34 60 30 110 14 140ZM106 20L80 20C86 60 92 110 106 140Z', '#a98f9a', 0.8) +
    box(57, 20, 6, 146, STONE) +
    box(14, 88, 92, 5, STONE) +
    box(-4, 168, 128, 13, lightOf(STONE, 0.2)) +
    box(-4, 177, 128, 5, shadowOf(STONE, 0.4)) +
    box(-2, 0, 124, 11, lightOf(STONE, 0.1)),
});

/** A moulding along the wall, to be stretched. */
const drawMoulding = (): Drawing =>
  strip(
    24,
    [
      [0, lightOf(STONE, 0.24)],
      [0.6, STONE],
      [1, shadowOf(STONE, 0.4)],
    ],
    box(0, 19, 8, 5, '#3d4168', { opacity: 0.5 }),
  );

/** A corner of dressed stone, to be stretched: it ends whatever meets it. */
const drawPilaster = (): Drawing => ({
  width: 34,
  height: 60,
  detail: 1,
  content:
    box(0, 0, 34, 60, STONE) +
    box(0, 0, 9, 60, shadowOf(STONE, 0.26)) +
    box(27, 0, 7, 60, lightOf(STONE, 0.24)) +
    box(0, 57, 34, 3, shadowOf(STONE, 0.4)) +
    box(0, 0, 34, 2, lightOf(STONE, 0.3)),
});

/** Concrete that gave up, from the wall to the view's lower edge. */
const drawGround = (): Drawing =>
  strip(
    720 - FOOT,
    [
      [0, '#a5a0b0'],
      [0.32, '#86839c'],
      [1, '#3f4060'],
    ],
    box(0, 0, 8, 5, '#3d4168', { opacity: 0.5 }) +
      box(0, 30, 8, 1.5, '#dfe6ff', { opacity: 0.26 }) +
      box(0, 76, 8, 2.5, '#dfe6ff', { opacity: 0.18 }),
  );

/** Cracks, weeds and one that bites. It repeats every 480 px. */
function drawCracks(): Drawing {
  const random = randomFrom(21);
  const weeds = [
    [30, 12],
    [196, 10],
    [330, 14],
    [446, 9],
  ].flatMap(([x, length]) =>
    [-40, -12, 16, 44].map((angle) =>
      placed(x, 16, drawLeaf(length + random() * 10, 3.4, angle, '#6f9a78', { lined: false, rib: false })),
    ),
  );
  return {
    width: 480,
    height: 90,
    detail: 1,
    content:
      stroked(
        'M20 24L64 32L92 26L130 40L166 36M92 26L104 18M230 60L272 52L310 62L352 54M310 62L322 76M400 22L440 30L470 26',
        '#4a4a6a',
        2.6,
        0.65,
      ) +
      stroked('M22 27L64 35L92 29M232 63L272 55L310 65M402 25L440 33', '#dfe3f4', 1.4, 0.4) +
      weeds.join('') +
      placed(338, 18, drawBiter(110, 20, '#5f9078', 14, 0.9), { scale: 0.2 }),
  };
}

/** The low wall towards the town. */
const drawParapet = (): Drawing =>
  strip(
    264,
    [
      [0, '#767aa0'],
      [1, '#9296b6'],
    ],
    box(0, 238, 8, 26, '#5d6286'),
  );

/** A lamp over the back door. It is the only warm thing out here. */
const drawYardLamp = (): Drawing => ({
  width: 90,
  height: 70,
  content:
    stroked('M45 0C45 16 60 14 60 26', '#3d4168', 6) +
    filled('M40 26L80 26L86 42L34 42Z', '#3d4168') +
    filled('M40 42L80 42C80 56 70 60 60 60C50 60 40 56 40 42Z', '#fff0b8'),
});

/** What stands between that lamp and the wall is not in the picture. Its shadow is. */
const drawTallShadow = (): Drawing => ({
  width: 300,
  height: 260,
  detail: 0.5,
  content: blurred(
    'b',
    4,
    `<g opacity="0.34">${placed(120, 262, drawBiter(190, 60, '#23264a', 20, 1.05))}</g>`,
  ),
});

const drawCable = (): Drawing => ({
  width: 640,
  height: 70,
  detail: 0.75,
  content:
    stroked('M0 8C160 60 420 66 640 12', '#2a2e50', 4) +
    stroked('M0 22C200 50 460 60 640 30', '#2a2e50', 2.4),
});

export const YARD_SET = {
  nightSky: drawNightSky(),
  moon: drawMoon(),
  block: drawBlock(),
  litWindow: drawLitWindow(),
  chimney: drawChimney(),
  upperWall: drawUpperWall(),
  lowerWall: drawLowerWall(),
  hiddenWall: drawHiddenWall(),
  arch: drawArch(),
  blindWindow: drawBlindWindow(),
  pushedWindow: drawBlindWindow(2),
  blindArch: drawBlindArch(),
  pushedArch: drawBlindArch(7),
  watchedWindow: drawWatchedWindow(),
  moulding: drawMoulding(),
  pilaster: drawPilaster(),
  yardGround: drawGround(),
  cracks: drawCracks(),
  parapet: drawParapet(),
  yardLamp: drawYardLamp(),
  tallShadow: drawTallShadow(),
  cable: drawCable(),
} satisfies Record<string, Drawing>;
