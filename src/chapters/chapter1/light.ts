import { at, type Placement } from '../../framework/story/facts.ts';
import type { Chapter1 } from './memory.ts';

const LAMP = 5;
const SHADE = 6;

/** Ceiling lamps along a room. */
export const lampsAt = (width: number): Placement<Chapter1>[] =>
  Array.from({ length: Math.ceil((width - 200) / 640) }, (_, i) =>
    at('PLAFO', 200 + 640 * i, 100, { z: LAMP }),
  );

/** The two ends of a long room lie in the dark. */
export const darkEnds = (width: number): Placement<Chapter1>[] => [
  at('SFUMATURA', 0, 0, { z: SHADE }),
  at('SFUMATURA2', width - 200, 0, { z: SHADE }),
];
