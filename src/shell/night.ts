// The night over Harsh Town, which passes behind the title and the credits.
import type { ThingName } from '../content/things.ts';
import type { Things } from '../engine/things.ts';

/** Rows of houses, far to near: depth and px a step to the left. */
const ROWS: [ThingName, z: number, speed: number][] = [
  ['STELLE', 1, 0.1],
  ['Capetown2', 2, 0.3],
  ['LAYER2', 3, 0.6],
  ['Capetown', 5, 1],
];
const TILE = 1280;

/** `sunk` leaves only the upper px of the houses in the picture, for whoever needs the sky. */
export function layNight(things: Things<ThingName>, sunk = 0): void {
  things.CIELOSQ.create({ layer: 'GUI' });
  things.LUNA.create({ layer: 'GUI', x: 1200, y: 80, z: 1.5 });
  for (const [name, z] of ROWS) {
    const y = name === 'STELLE' ? 0 : sunk;
    for (const x of [0, TILE]) things[name].create({ layer: 'GUI', x, y, z });
  }
}

export function driftNight(things: Things<ThingName>): void {
  for (const [name, , speed] of ROWS) {
    for (const tile of things[name]) {
      tile.x -= speed;
      if (tile.x <= -TILE) tile.x += 2 * TILE;
    }
  }
}
