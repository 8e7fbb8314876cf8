// The hall before the throne, as data. Positions of things are those of the room's design.
import { SET_SPRITES } from './corridor-set.ts';
import { DUNGEON_SET } from './dungeon-set.ts';
import type { Cameras, Placement, Room } from './room.ts';
import { THRONE_THINGS } from './throne-hall-things.ts';

/**
 * Lays out one hall, 2200 px wide, as a flat list of placements that name sprites from three
 * merged sets. Small lists for walls, light, things and foreground are built first and then joined
 * from back to front. The cameras say how far the view may travel over them.
 */
export const THRONE_SPRITES = { ...SET_SPRITES, ...DUNGEON_SET, ...THRONE_THINGS };
type Name = keyof typeof THRONE_SPRITES;
type Things = Placement<Name>[];

const WIDTH = 2200;

/**
 * The front stops must span the base span times the front rate: 1560 − 640 = 920, and 920 × 1.5 =
 * 1380 = 2335 − 955. Change one stop or rate and the others have to follow.
 */
export const THRONE_CAMERAS: Cameras = {
  base: { rate: 1, stops: [640, 1560] },
  front: { rate: 1.5, stops: [955, 2335] },
};

/**
 * Left edges of nine windows, from 60 to 1980. The set derives both the view behind and the frame
 * from each.
 */
const WINDOWS = Array.from({ length: 9 }, (_, i) => 60 + i * 240);
/**
 * Seven panels of 320 px make 2240, just past the width of 2200; a wider hall needs more entries.
 */
const PANELS: Name[] = ['blocks', 'blocksOld', 'blocks', 'blocksOld', 'blocks', 'blocksOld', 'blocks'];

const set: Things = [
  { sprite: 'dungeonStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...PANELS.map((sprite, i) => ({ sprite, x: i * 320, y: 100 })),
  ...WINDOWS.flatMap(
    (x): Things => [
      { sprite: 'farHall', x: x - 240, y: 104, behind: { x, y: 110, width: 140, height: 122, rate: 0.5 } },
      { sprite: 'lancet', x: x - 14, y: 106 },
    ],
  ),
  ...[620, 1700, 1830].map((x) => ({ sprite: 'banner' as const, x, y: 262 })),
];

/** Beams from the hall behind; haze where the hero fights. */
const light: Things = [
  ...[520, 960, 1440, 1760].map((x) => ({ sprite: 'beam' as const, x, y: 130, opacity: 0.62 })),
  { sprite: 'glow', x: 760, y: 260, width: 1000, height: 440, tint: '#ffe0b0', opacity: 0.42 },
  { sprite: 'glow', x: 820, y: 590, width: 860, height: 120, tint: '#ffe0b0', opacity: 0.4 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 250, opacity: 0.6 },
];

const things: Things = [
  { sprite: 'armour', x: 670, y: 290 },
  { sprite: 'gate', x: 850, y: 240 },
  { sprite: 'throne', x: 1020, y: 82 },
  { sprite: 'glow', x: 860, y: 170, width: 560, height: 500, tint: '#ffe6bc', opacity: 0.52 },
  { sprite: 'gateNightcap', x: 1470, y: 240 },
  { sprite: 'candles', x: 1690, y: 288 },
  { sprite: 'dust', x: 900, y: 220 },
  { sprite: 'dust', x: 1400, y: 240 },
];

const front: Things = [
  { sprite: 'frontVine', x: 1240, y: -20, layer: 'front' },
  { sprite: 'frontVine', x: 2060, y: -10, layer: 'front', mirror: true },
];

export const THRONE_HALL: Room<Name> = { width: WIDTH, placements: [...set, ...light, ...things, ...front] };
