import type { Transform } from '../core/geometry.ts';

/** How clothes that are drawn upright follow the body. */
export interface BodySpace {
  /** Leans and curls with it. */
  torso: Transform;
  /** The same for what hangs below the belt and swings. */
  hanging: Transform;
}
