import type { Play, Snapshot } from '../play.ts';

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
export function takeSnapshot(play: Play, { x, facing }: Pick<Snapshot, 'x' | 'facing'>): void {
  play.snapshot = undefined;
  play.snapshot = { x, facing, values: copyAll(play) };
}

/** Puts variables back to what was kept: to copies of it, because it may be wanted again. */
export function restore(play: Play, values: Partial<Play>): void {
  Object.assign(play, copyAll(values));
}

/** What has been saved in this room is not lost by a defeat: it counts from the next quiet moment on. */
export function snapshotRules(play: Play): void {
  const isQuiet = play.isFree && play.FIGHTMODE === 0 && !play.moments.length;
  if (!play.hasProgressed || !play.snapshot || !isQuiet) return;
  play.hasProgressed = false;
  takeSnapshot(play, play.snapshot);
}
