import type { Chapter4 } from './memory.ts';

/** Somewhere water drips from the ceiling, at another place on every visit. */
export function placeLeak(play: Chapter4, upTo: number): void {
  const x = play.game.random.between(100, upTo);
  play.things.PERDITE.create({ x, y: 110, z: 2 });
  play.things.RIPPLE.create({ x: x - 6, y: 600, z: 2 });
}
