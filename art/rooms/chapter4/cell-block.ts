// The cell block: its background as data, and the looks of everything in it.
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, type Piece, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { BANANA, BANANA_BUNCH, BANANA_SPRITES, BANANA_TREE, LONG_LEAF } from './banana-tree.ts';
import {
  BREAD_SIGN,
  CAMERA,
  CARD_ON_FLOOR,
  CELL_DOOR,
  CELL_SPRITES,
  drawBars,
  FLYING_KEY,
  IRON_POST,
  LEANING_SHOVEL,
  RAG_BOW,
  TRAP,
  WORM_HOLE,
} from './cell-block-things.ts';
import { DUNGEON_SET } from './dungeon-set.ts';
import { ARCHWAYS, SHARED_SPRITES, WARM } from './dungeon-things.ts';
import { MOUSE, MOUSE_SPRITES } from './mouse.ts';

/**
 * The sets are merged in this order, so if two of them share a key the later one wins. The sprite
 * names allowed in the background come from the keys of this table, which makes a misspelt name a
 * type error.
 */
export const CELL_BLOCK_SPRITES = {
  ...SHARED_SPRITES,
  ...DUNGEON_SET,
  ...ARCHWAYS,
  ...CELL_SPRITES,
  ...BANANA_SPRITES,
  ...MOUSE_SPRITES,
};
type Name = keyof typeof CELL_BLOCK_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 2200;
/**
 * One name for each stretch of 320, laid from the left. The seven start at 0 to 1920, and an
 * eighth would start at 2240, beyond the WIDTH of 2200. A wider room needs more names here.
 */
const PANELS: Name[] = [
  'blocks',
  'blocksOld',
  'blocksRooted',
  'blocksOld',
  'blocks',
  'blocksOld',
  'blocksRooted',
];

/** Warm and hazy behind whoever walks there; dark only above. */
const background: Pieces = [
  { sprite: 'dungeonStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...PANELS.map((sprite, i) => ({ sprite, x: i * 320, y: 100 })),
  ...[350, 990, 1630, 2190].flatMap(
    (x): Pieces => [
      { sprite: 'glow', x: x - 320, y: 160, width: 640, height: 480, tint: WARM, opacity: 0.38 },
      { sprite: 'glow', x: x - 340, y: 590, width: 680, height: 120, tint: WARM, opacity: 0.42 },
    ],
  ),
  { sprite: 'tolvansCell', x: 100, y: 180 },
  { sprite: 'zurosCell', x: 1340, y: 180 },
  { sprite: 'mouseHole', x: 962, y: 546 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 260, opacity: 0.6 },
  { sprite: 'fade', x: 0, y: 0, width: 120, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 120, y: 0, width: 120, height: 720, opacity: 0.4, mirror: true },
];

/** Far away a red dot looks for somebody. */
const searchingDot = (phase: number): Piece[] => {
  // x stays between 70 and 130, y between 104 and 136. y runs through its sine twice while x does
  // so once, so the dot draws a lying figure of eight. Both glows are shifted back by half their
  // size, 24 and 6, which keeps them centred on this point.
  const [x, y] = [100 + 30 * sine(phase), 120 + 16 * sine(phase * 2)];
  return [
    { sprite: 'coldArch', x: 0, y: 0 },
    { sprite: 'glow', x: x - 24, y: y - 24, width: 48, height: 48, tint: '#ff5a45', opacity: 0.8 },
    { sprite: 'glow', x: x - 6, y: y - 6, width: 12, height: 12, tint: '#ff3a2a' },
  ];
};

/**
 * `satisfies` checks that each value is a Picture and still keeps the exact keys in the type. The
 * two camera keys share one object, so a change to CAMERA shows in both.
 */
export const CELL_BLOCK_PICTURES = {
  FONDOSECURITY1: still(WIDTH, 720, background),
  CELLA: still(520, 430, drawBars(3)),
  COPRISESALTA: still(35, 430, IRON_POST, { margin: 2 }),
  PORTACELLA: CELL_DOOR,
  FOGLIABANANO: LONG_LEAF,
  BANANO: BANANA_TREE,
  CASCOBANANE: BANANA_BUNCH,
  BANANAFISICA: BANANA,
  MICE: MOUSE,
  CHIAVEFISICA: FLYING_KEY,
  TRAP,
  SBARREDX: still(520, 430, drawBars()),
  PORTACELLADX: still(120, 300, [{ sprite: 'cellDoor', x: 0, y: 0 }, RAG_BOW], { margin: 6 }),
  TELECAMERALATICH4: CAMERA,
  TELECAMERALATICH42: CAMERA,
  ALERTCROC: still(110, 90, BREAD_SIGN, { margin: 4 }),
  SECURITYROOM: { size: [200, 390], animations: { 0: cycle(32, 6, searchingDot) } },
  PILASCHELETRI: still(200, 220, [{ sprite: 'boneHeap', x: -26, y: 0 }]),
  PALAFISICA: LEANING_SHOVEL,
  TESSERINAV: CARD_ON_FLOOR,
  VERMIFISICI: WORM_HOLE,
} satisfies Record<string, Picture>;
