// Poses as sprites: drawn once, then moved and stretched by the frames. A foe of five kinds has no room for more.
import type { Placement } from '../core/placement.ts';
import type { Drawing } from '../core/sprite.ts';

/** The canvas of all poses of a foe, with its ground point. */
interface Canvas {
  width: number;
  height: number;
  x: number;
  y: number;
}

export interface Shift {
  x?: number;
  y?: number;
  /** Stretched around the ground point. */
  wide?: number;
  tall?: number;
  /** Multiplies the colours, for a pose that several kinds share. */
  tint?: string;
}

/** Lays a pose into a box of this size, its ground point in the middle of the lower edge. */
export const poser =
  (canvas: Canvas, [boxWidth, boxHeight]: [number, number]) =>
  (sprite: string, { x = 0, y = 0, wide = 1, tall = 1, tint }: Shift = {}): Placement[] => [
    {
      sprite,
      x: boxWidth / 2 + x - canvas.x * wide,
      y: boxHeight + y - canvas.y * tall,
      width: canvas.width * wide,
      height: canvas.height * tall,
      tint,
    },
  ];

export const drawnOn = ({ width, height }: Canvas, content: string): Drawing => ({ width, height, content });
