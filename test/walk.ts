import { expect, test } from 'vitest';
import type { Play } from '../src/framework/play.ts';
import { type Player, resume, STARTS } from './player.ts';

/** A part of a chapter. It begins where the saved place `progress` puts him, or at the beginning with 0. */
interface Leg<S extends Play> {
  progress: number;
  walk(me: Player<S>): void;
}

/** Plays a chapter to its last second and on to the next scene: from its beginning, and from each saved place. */
export function testWalk<S extends Play>(scene: string, legs: readonly Leg<S>[], next: string): void {
  const places = STARTS.filter((start) => start.scene === scene);
  const everything = places.flatMap(({ saved }) => saved);

  test.each(places)('from saved place $progress to the last second', ({ progress }) => {
    const me = resume<S>(scene, progress);
    const file = `CAPITOLO${me.scene.NUMCAPITOLO}`;
    for (const leg of legs) if (leg.progress >= progress) leg.walk(me);
    expect(me.cutShort).toEqual([]);
    expect(me.game.sceneName).toBe(next);
    expect(me.store.has(file, 'CAPITOLI')).toBe(true);
    expect(everything.filter((element) => me.store.has(file, element.split('/')[1]))).toEqual([]);
  });
}
