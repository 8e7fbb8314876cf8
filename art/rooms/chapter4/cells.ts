// The two cells from inside: Tolvan's is damp, Zuro's is tidy.
import { box, ellipse, placed } from '../../core/drawing.ts';
import { cycle, type Frame, type Picture, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import {
  BRAMBLES,
  DRIPPING_HOLE,
  drawBarredWindow,
  drawNearGrass,
  drawNeatRows,
  drawWallArt,
  FOUND_GLOVE,
  FOUND_LAMP,
  MATTRESSES,
  NEAR_STONES,
  PAPER_LAMP,
  swayOf,
} from './cells-things.ts';
import { DUNGEON_SET } from './dungeon-set.ts';
import { SHARED_SPRITES, scratched, WARM } from './dungeon-things.ts';

const drawMoss = (): Drawing => ({
  width: 300,
  height: 60,
  detail: 0.7,
  content: [0, 1, 2, 3, 4, 5]
    .map((i) => ellipse(30 + i * 48, 46 - (i % 3) * 8, 40, 15 + (i % 2) * 8, '#6f8a62', 0.5))
    .join(''),
});

const drawTally = (): Drawing => ({
  width: 130,
  height: 70,
  content: scratched('M16 10L14 56M36 12L35 58M56 9L57 56M76 12L76 58M6 46L92 18', 4.4),
});

/** Too high to look out of. Something green looks in. */
const drawHighWindow = (): Drawing => ({
  width: 130,
  height: 110,
  detail: 1,
  content:
    box(4, 4, 122, 78, '#66718a', { radius: 5 }) +
    box(14, 13, 102, 60, '#cfe9f0') +
    placed(92, 74, drawLeaf(48, 13, -24, '#7fae7a', { lined: false })) +
    placed(100, 74, drawLeaf(34, 10, 14, '#6f9a66', { lined: false })) +
    [34, 60, 86].map((x) => box(x, 12, 8, 62, '#3f4a62')).join('') +
    box(0, 82, 130, 9, '#8d99b0', { radius: 2 }),
});

export const CELLS_SPRITES = {
  ...SHARED_SPRITES,
  ...DUNGEON_SET,
  moss: drawMoss(),
  tally: drawTally(),
  highWindow: drawHighWindow(),
  neatRows: drawNeatRows(),
  nearGrass: drawNearGrass(),
  foundGlove: FOUND_GLOVE,
  foundLamp: FOUND_LAMP,
};
type Name = keyof typeof CELLS_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 1280;

const walls = (panels: Name[], tint: string): Pieces => [
  { sprite: 'dungeonStrip', x: 0, y: 0, width: WIDTH, height: 720, tint },
  ...panels.map((sprite, i): Pieces[number] => ({ sprite, x: i * 320, y: 100 })),
];

/** Light falls in through the door at the right; the corners stay dark. */
const doorLight: Pieces = [
  { sprite: 'glow', x: 660, y: 130, width: 840, height: 600, tint: WARM, opacity: 0.55 },
  { sprite: 'glow', x: 160, y: 240, width: 900, height: 420, tint: '#ffe6b8', opacity: 0.34 },
  { sprite: 'glow', x: 300, y: 590, width: 900, height: 120, tint: WARM, opacity: 0.42 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 280, opacity: 0.66 },
  { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, opacity: 0.6 },
  { sprite: 'fade', x: WIDTH - 110, y: 0, width: 110, height: 720, opacity: 0.5, mirror: true },
];

const damp: Pieces = [
  ...walls(['blocksOld', 'blocks', 'blocksOld', 'blocks'], '#e6f2ee'),
  { sprite: 'moss', x: 20, y: 548 },
  { sprite: 'moss', x: 560, y: 552 },
  { sprite: 'moss', x: 830, y: 544, mirror: true },
  { sprite: 'tally', x: 300, y: 330 },
  { sprite: 'highWindow', x: 470, y: 176 },
  { sprite: 'cone', x: 360, y: 210, width: 330, height: 420, tint: '#dff2ff', opacity: 0.34 },
  ...doorLight,
];

const tidy: Pieces = [
  ...walls(['blocks', 'blocksOld', 'blocks', 'blocksOld'], '#eaf4e2'),
  { sprite: 'wallLeaves', x: 20, y: 90 },
  { sprite: 'wallLeaves', x: 620, y: 70, mirror: true },
  { sprite: 'wallLeaves', x: 990, y: 40 },
  { sprite: 'neatRows', x: 440, y: 598 },
  ...doorLight,
];

const doorInside = still(160, 380, [{ sprite: 'doorFromInside', x: 0, y: 0 }]);

const grass = (phase: number): Frame =>
  [0, 1, 2, 3].map((i) => {
    const lean = swayOf(phase, i);
    return { sprite: 'nearGrass', x: i * 320 - 24 + lean * 0.4, y: lean * 0.5, mirror: i % 2 === 1 };
  });

export const CELLS_PICTURES = {
  CELLASX: still(WIDTH, 720, damp),
  CELLADX: still(WIDTH, 720, tidy),
  ...MATTRESSES,
  POZZAPRIG: DRIPPING_HOLE,
  PORTACELLAIN: doorInside,
  PORTACELLA2DX: doorInside,
  MUROCELLAART: still(260, 130, drawWallArt()),
  CELLASBARREIN: still(100, 440, drawBarredWindow(), { margin: 8 }),
  ...NEAR_STONES,
  PPERBA: { size: [1280, 120], animations: { 0: cycle(12, 2.4, grass) } },
  EXDETENUTO: BRAMBLES,
  SCUDOFISICO: PAPER_LAMP,
} satisfies Record<string, Picture>;
