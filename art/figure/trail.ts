// The air that a weapon has cut.
import { filled } from '../core/drawing.ts';
import { hang, lerp, type Point } from '../core/geometry.ts';
import { curveThrough } from '../core/paths.ts';
import { HERO } from './costumes.ts';

interface Trail {
  shoulder: Point;
  /** From the shoulder to the tip of the weapon. */
  reach: number;
  /** Degrees from hanging: where the blow came from, and where it is now. */
  directions: [from: number, to: number];
  colours?: [outer: string, inner: string];
}

/** A crescent around the shoulder, between two directions of the arm. */
export function drawTrail({
  shoulder,
  reach,
  directions,
  colours = ['#fffdf2', HERO.mustard],
}: Trail): string {
  const steps = [0, 0.2, 0.4, 0.6, 0.8, 1];
  const [from, to] = directions;
  const crescent = (outer: number, inner: number) =>
    curveThrough(
      [
        ...steps.map((t) => hang(shoulder, lerp(from, to, t), reach * outer)),
        ...steps.map((t) => hang(shoulder, lerp(to, from, t), reach * lerp(inner, outer, t))),
      ],
      true,
      0.9,
    );
  return filled(crescent(1, 0.58), colours[0], 0.88) + filled(crescent(0.9, 0.72), colours[1], 0.6);
}
