import { at, type Placement } from '../../framework/story/facts.ts';
import type { Chapter4 } from './memory.ts';

/** A ceiling lamp, and the dust in its light. */
export const lamp = (x: number): Placement<Chapter4>[] => [
  at('LUCICAP4', x, 100, { z: 1 }),
  at('LUPARTC4', x, 170, { z: 7 }),
];
