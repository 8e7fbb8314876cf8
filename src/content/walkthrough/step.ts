import type { Line } from '../line.ts';

/** One step of the way through: a hint first, the solution for those who open it. */
export interface Step {
  hint: Line;
  solution: Line;
}

export const step = (en: [hint: string, solution: string], it: [hint: string, solution: string]): Step => ({
  hint: { en: en[0], it: it[0] },
  solution: { en: en[1], it: it[1] },
});
