// The restroom as data. Positions of things are those of the room's design.

import { SET_SPRITES } from './corridor-set.ts';
import { THING_SPRITES } from './corridor-things.ts';
import { RESTROOM_SET } from './restroom-set.ts';
import { RESTROOM_THINGS } from './restroom-things.ts';
import type { Cameras, Placement, Room } from './room.ts';

/**
 * Lays out the restroom as data: a sprite table, two cameras and one flat list of placements,
 * joined into the exported room. The keys of the merged table become the type Name, so a placement
 * with an unknown sprite does not compile. Where two of the spread tables share a key, the later
 * one wins. The list keeps the order set, light, things, front.
 */
export const RESTROOM_SPRITES = {
  ...SET_SPRITES,
  ...RESTROOM_SET,
  ...RESTROOM_THINGS,
  door: THING_SPRITES.door,
};
type Name = keyof typeof RESTROOM_SPRITES;
type Things = Placement<Name>[];

const WIDTH = 2560;

/**
 * The base stops are the middles of the two 1280 px halves of the room. The front stops lie 1920
 * px apart, which is 1.5 times the 1280 between the base stops, so rate and stops belong together.
 */
export const RESTROOM_CAMERAS: Cameras = {
  base: { rate: 1, stops: [640, 1920] },
  front: { rate: 1.5, stops: [955, 2875] },
};

/**
 * The index gives the place: eight panels of 320 px fill the 2560 px exactly. An entry put in or
 * taken out shifts all that follow it.
 */
const PANELS: [Name, mirror?: boolean][] = [
  ['tilesClean'],
  ['tilesRooted'],
  ['tilesClean', true],
  ['tilesRooted', true],
  ['tilesBroken'],
  ['tilesRooted'],
  ['tilesBroken', true],
  ['tilesBroken'],
];

const set: Things = [
  { sprite: 'restroomStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...PANELS.map(([sprite, mirror], i) => ({ sprite, mirror, x: i * 320, y: 100 })),
  { sprite: 'mirror', x: 420, y: 212 },
];

/** A cold green lamp over the sink; the warm one hangs at the far end. Darker towards the right. */
const light: Things = [
  { sprite: 'cone', x: 250, y: 118, width: 520, height: 480, tint: '#e6ffc8', opacity: 0.7 },
  { sprite: 'glow', x: 200, y: 570, width: 620, height: 130, tint: '#e6ffc8', opacity: 0.45 },
  { sprite: 'glow', x: 820, y: 240, width: 620, height: 380, tint: '#f0f4cf', opacity: 0.4 },
  { sprite: 'cone', x: 1500, y: 118, width: 400, height: 480, tint: '#ffe2a0', opacity: 0.7 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 230, opacity: 0.5 },
];

/**
 * The mapped fruits need "as const", because the callback would otherwise widen the sprite to
 * string, which is no Name.
 */
const things: Things = [
  { sprite: 'door', x: 75, y: 250, tint: '#d6e9ec' },
  { sprite: 'puddle', x: 410, y: 612 },
  { sprite: 'leafDryer', x: 360, y: 330 },
  { sprite: 'greenSoap', x: 860, y: 330 },
  { sprite: 'urinals', x: 1010, y: 330 },
  { sprite: 'cubicle', x: 1215, y: 250 },
  { sprite: 'ceilingPlant', x: 880, y: 92 },
  ...[1010, 1130, 1250].map((x) => ({ sprite: 'rattleFruit' as const, x, y: 170 })),
  { sprite: 'tiredLamp', x: 450, y: 100 },
  { sprite: 'glow', x: 400, y: 60, width: 220, height: 110, tint: '#e6ffc8', opacity: 0.5, blend: 'add' },
  { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, opacity: 0.5 },
];

const front: Things = [{ sprite: 'frontLeaves', x: 200, y: 470, layer: 'front' }];

export const RESTROOM: Room<Name> = { width: WIDTH, placements: [...set, ...light, ...things, ...front] };
