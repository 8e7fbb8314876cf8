import type { Memory, Play } from '../play.ts';

/** Lists and plain records are copied; what has a life of its own, such as a thing or a timer, stays as it is. */
function copy(value: unknown): unknown {
  if (Array.isArray(value)) return [...value];
  if (value instanceof Map) return new Map(value);
  if (value instanceof Set) return new Set(value);
  return value?.constructor === Object ? { ...value } : value;
}

const copyAll = (values: object): Partial<Play> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, copy(value)]));

/** Keeps the story as it is now. The place stays the one by which he came in. */
export function remember(play: Play, { x, facing }: Pick<Memory, 'x' | 'facing'>): void {
  play.memory = undefined;
  play.memory = { x, facing, values: copyAll(play) };
}

export function recall(play: Play, { values }: Memory): void {
  Object.assign(play, copyAll(values));
}
