// Large pictures are laid from small sprites, as a table of placements: that saves memory.
import type { Box } from './geometry.ts';

export interface Placement<Name extends string = string> {
  sprite: Name;
  x: number;
  y: number;
  /** The sprite is stretched when these differ from its own size. */
  width?: number;
  height?: number;
  mirror?: boolean;
  tint?: string;
  opacity?: number;
  /** 'add' brightens what lies below: lamps, reflections, glow. */
  blend?: 'normal' | 'add';
  /** Seen through a window of the wall; `rate` is how fast it follows the camera, 1 = like the wall. */
  behind?: Box & { rate: number };
}

/** The same again every `step` px, until `width` is full. */
export const every = <Name extends string>(
  step: number,
  width: number,
  lay: (x: number, i: number) => Placement<Name>,
): Placement<Name>[] => Array.from({ length: Math.ceil(width / step) }, (_, i) => lay(i * step, i));

export const lowered = <Name extends string>(by: number, placements: Placement<Name>[]): Placement<Name>[] =>
  placements.map((placement) => {
    const { y, behind } = placement;
    return { ...placement, y: y + by, behind: behind && { ...behind, y: behind.y + by } };
  });
