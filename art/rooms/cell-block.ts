// The cell block after the escape, as data. Positions of things are those of the room's design.
import { CELL_THINGS } from './cell-block-things.ts';
import { SET_SPRITES } from './corridor-set.ts';
import { DUNGEON_SET } from './dungeon-set.ts';
import type { Cameras, Placement, Room } from './room.ts';

/**
 * Lays out a cell block as lists of placed sprites. The sprite sheets are merged into one, and its
 * keys become the type of names, so a placement with an unknown name does not compile. Four lists,
 * joined in a fixed order, make up the room: walls and cells, light, things, and the front layer.
 */
export const CELL_SPRITES = { ...SET_SPRITES, ...DUNGEON_SET, ...CELL_THINGS };
type Name = keyof typeof CELL_SPRITES;
type Things = Placement<Name>[];

const WIDTH = 2200;

export const CELL_CAMERAS: Cameras = {
  base: { rate: 1, stops: [640, 1560] },
  front: { rate: 1.5, stops: [955, 2335] },
};

/**
 * Set 320 apart, seven panels reach 2240 and so cover the width of 2200; six would end at 1920.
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
/**
 * Used twice, for the light behind the things and for the lamps among them, so both stay together.
 */
const LAMPS = [250, 890, 1530, 2170];
const WARM = '#ffcf86';

const set: Things = [
  { sprite: 'dungeonStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...PANELS.map((sprite, i) => ({ sprite, x: i * 320, y: 100 })),
  { sprite: 'cellInside', x: 100, y: 180 },
  { sprite: 'cellInside', x: 1340, y: 180 },
];

/** Warm and hazy behind the hero; dark only above. */
const light: Things = [
  ...LAMPS.flatMap(
    (x): Things => [
      { sprite: 'cone', x: x - 60, y: 116, width: 320, height: 500, tint: WARM, opacity: 0.5 },
      { sprite: 'glow', x: x - 220, y: 160, width: 640, height: 480, tint: WARM, opacity: 0.38 },
      { sprite: 'glow', x: x - 240, y: 590, width: 680, height: 120, tint: WARM, opacity: 0.42 },
      { sprite: 'dust', x: x - 60, y: 190 },
    ],
  ),
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 260, opacity: 0.6 },
];

/**
 * Order is depth here: the prisoner, then bars and door, then his hands at the very same place, so
 * that they seem to hold the iron.
 */
const things: Things = [
  { sprite: 'archway', x: 1100, y: 230 },
  { sprite: 'mouse', x: 960, y: 562 },
  { sprite: 'zuro', x: 1466, y: 292 },
  { sprite: 'boneHeap', x: 1790, y: 400 },
  { sprite: 'bars', x: 1340, y: 180 },
  { sprite: 'cellDoor', x: 1710, y: 306 },
  { sprite: 'zuroHands', x: 1466, y: 292 },
  { sprite: 'longLeaf', x: 310, y: 250 },
  { sprite: 'bananaTree', x: 760, y: 110 },
  { sprite: 'bananaBunch', x: 720, y: 300 },
  ...LAMPS.flatMap(
    (x): Things => [
      { sprite: 'cagedLamp', x, y: 100 },
      { sprite: 'glow', x: x - 30, y: 70, width: 260, height: 150, tint: WARM, opacity: 0.5, blend: 'add' },
    ],
  ),
];

/**
 * This layer has its own camera stops, up to 2335, so an x beyond WIDTH is in order.
 */
const front: Things = [
  { sprite: 'frontVine', x: 1330, y: -20, layer: 'front' },
  { sprite: 'frontLeaves', x: 2400, y: 490, layer: 'front', mirror: true },
];

export const CELL_BLOCK: Room<Name> = { width: WIDTH, placements: [...set, ...light, ...things, ...front] };
