// Lamps of the clinic's rooms: what they do to wall and floor, and how they look themselves.
import type { Placement } from '../../core/placement.ts';

/** Middle of a lamp, and its strength: 1 shines, 0.1 is nearly dead. */
export type Lamp = [x: number, light: number];

const TOP = 126;

/** Lies over the wall, before anything stands there. */
export const lampShine = (lamps: Lamp[], tint: string): Placement<'cone' | 'glow'>[] =>
  lamps.flatMap(([x, light]) => [
    { sprite: 'cone', x: x - 230, y: TOP + 16, width: 460, height: 470, tint, opacity: 0.5 * light },
    { sprite: 'glow', x: x - 240, y: 578, width: 480, height: 120, tint, opacity: 0.4 * light },
  ]);

interface LampLook<Name extends string> {
  sprite: Name;
  width: number;
  y?: number;
  tint: string;
}

/** The lamps with their halo. They come after the shade under the ceiling. */
export const lampBodies = <Name extends string>(
  lamps: Lamp[],
  { sprite, width, y = TOP, tint }: LampLook<Name>,
): Placement<Name | 'glow'>[] =>
  lamps.flatMap(([x, light]) => {
    const halo = { x: x - width, y: y - 30, width: width * 2, height: 110, tint, opacity: 0.45 * light };
    return [
      { sprite, x: x - width / 2, y },
      { sprite: 'glow', ...halo, blend: 'add' },
    ];
  });
