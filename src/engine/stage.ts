import { type Point, VIEW } from './geometry.ts';
import type { Layer, Thing } from './thing.ts';

/** Where the middle of a layer's view is. */
export interface Camera {
  x: number;
  y: number;
}

/** The place in the room that shows in the upper left corner of the picture. */
export const cornerOf = ({ x, y }: Camera): Point => [x - VIEW.width / 2, y - VIEW.height / 2];

/** What others see of the running scene. */
export interface Stage {
  readonly cameras: Readonly<Record<Layer, Camera>>;
  readonly everything: Iterable<Thing>;
  step(): void;
}
