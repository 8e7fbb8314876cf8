import type { Layer, Thing } from './thing.ts';

/** Where the middle of a layer's view is. */
export interface Camera {
  x: number;
  y: number;
}

/** What others see of the running scene. */
export interface Stage {
  readonly cameras: Readonly<Record<Layer, Camera>>;
  /** Everything in the scene, in no order. */
  everything(): Iterable<Thing>;
  step(): void;
}
