// Round shapes with a restless edge: tree crowns, hedges, clouds, fur.
import { type Point, randomFrom } from '../core/geometry.ts';
import { curveThrough } from '../core/paths.ts';

/** An oval whose outline swells and sinks `tufts` times. */
export function fluffy(x: number, y: number, width: number, height: number, seed: number, tufts = 9): string {
  const random = randomFrom(seed);
  const points = Array.from({ length: tufts * 2 }, (_, i): Point => {
    const angle = (i / tufts) * Math.PI;
    const reach = i % 2 ? 1.02 + random() * 0.1 : 0.86 + random() * 0.05;
    return [x + (Math.cos(angle) * reach * width) / 2, y + (Math.sin(angle) * reach * height) / 2];
  });
  return curveThrough(points, true, 1);
}
