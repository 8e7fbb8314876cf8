// What stays of each slash: sap on the floor, and a plant that withers.
import { at } from '../../framework/story/facts.ts';
import type { Chapter2 } from './memory.ts';

const FLOOR = 600;
const Z = 5;
/** Its last frame. */
const DRIED = 3;
/** From fresh to dry. */
const TINTS = ['#ffffff', '#fff0c4', '#ffe29a', '#ffd27c', '#ffc06a'];

/** The colour of a plant after so many slashes. */
export const witheredBy = (slashes: number): string => TINTS[Math.min(slashes, TINTS.length - 1)];

export function spillSap(play: Chapter2, x: number): void {
  play.things.LINFA.create({ x, y: FLOOR, z: Z });
}

/** What earlier slashes have left. */
export const driedSap = (places: readonly number[], slashes: (play: Chapter2) => number) =>
  places.map((x, i) =>
    at<Chapter2>('LINFA', x, FLOOR, { z: Z, starts: (play) => slashes(play) > i && { frame: DRIED } }),
  );
