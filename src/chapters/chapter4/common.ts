// What the rooms of this chapter share: lamps, leaks and flying bones.
import { at, type Placement } from '../../framework/story/facts.ts';
import type { Chapter4 } from './memory.ts';

/** A ceiling lamp, and the dust in its light. */
export const lamp = (x: number): Placement<Chapter4>[] => [
  at('LUCICAP4', x, 100, { z: 1 }),
  at('LUPARTC4', x, 170, { z: 7 }),
];

/** Somewhere water drips from the ceiling, at another place on every visit. */
export function placeLeak(play: Chapter4, upTo: number): void {
  const x = play.game.random.between(100, upTo);
  play.things.PERDITE.create({ x, y: 110, z: 2 });
  play.things.RIPPLE.create({ x: x - 6, y: 600, z: 2 });
}

/** Bones that have flown apart are gone after a moment. */
export function boneRules(play: Chapter4): void {
  for (const name of ['OSSA', 'CHIAVEFISICA', 'GUANTOFISICO', 'PICCONEFISICO', 'SPADAFISICA'] as const) {
    play.things[name].deleteFinished();
  }
  // The lamp flies up as he takes it, and stays where he has put it down.
  for (const lamp of play.things.SCUDOFISICO) {
    if (lamp.animation === 1 && lamp.animationIsOver) play.things.SCUDOFISICO.delete(lamp);
  }
}
