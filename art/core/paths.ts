// Outlines as text in the notation of SVG paths, always with absolute coordinates.
import { lerp, lerpPoint, type Point, round, type Transform } from './geometry.ts';

/** Sends every coordinate pair of a path through a function: lean, cloth swing, breathing, wind. */
export const warp = (path: string, transform: Transform): string =>
  path.replace(/(-?\d*\.?\d+)[\s,]+(-?\d*\.?\d+)/g, (_, x, y) => transform(+x, +y).map(round).join(' '));

/** A soft curve through points; `tension` 0 gives straight lines, 1 very round ones. */
export function curveThrough(points: Point[], closed = true, tension = 0.5): string {
  const count = points.length;
  const at = (i: number) =>
    closed ? points[(i + count) % count] : points[Math.min(count - 1, Math.max(0, i))];
  const pull = tension / 3;
  let path = `M${round(points[0][0])} ${round(points[0][1])}`;
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const handles = [
      from[0] + (to[0] - before[0]) * pull,
      from[1] + (to[1] - before[1]) * pull,
      to[0] - (after[0] - from[0]) * pull,
      to[1] - (after[1] - from[1]) * pull,
      ...to,
    ];
    path += `C${handles.map(round).join(' ')}`;
  }
  return path + (closed ? 'Z' : '');
}

interface Ribbon {
  outline: string;
  /** Unit vectors across the spine, one for each of its points. */
  normals: Point[];
  /** A lengthwise band between two shares of the radius (-1 to 1): shadow, light, stripe. */
  band(from: number, to: number, first?: number, last?: number): string;
}

/** A body of changing width along a spine: limbs, vines, tentacles, slugs, tails. */
export function ribbon(spine: Point[], radii: number[]): Ribbon {
  const last = spine.length - 1;
  const normals = spine.map((_, i): Point => {
    const [before, after] = [spine[Math.max(0, i - 1)], spine[Math.min(last, i + 1)]];
    const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
    return [(after[1] - before[1]) / length, -(after[0] - before[0]) / length];
  });
  const edge = (share: number) =>
    spine.map(
      ([x, y], i): Point => [x + normals[i][0] * radii[i] * share, y + normals[i][1] * radii[i] * share],
    );
  const cap = (i: number, side: number) =>
    [1, 2, 3].map((step): Point => {
      const [cos, sin] = [Math.cos((step * Math.PI) / 4), Math.sin((step * Math.PI) / 4)];
      const [nx, ny] = [normals[i][0] * side, normals[i][1] * side];
      return [spine[i][0] + (nx * cos - ny * sin) * radii[i], spine[i][1] + (ny * cos + nx * sin) * radii[i]];
    });
  return {
    outline: curveThrough([...edge(1), ...cap(last, 1), ...edge(-1).reverse(), ...cap(0, -1)]),
    normals,
    band: (from, to, first = 0, end = last + 1) =>
      curveThrough([...edge(from).slice(first, end), ...edge(to).slice(first, end).reverse()], true, 0.45),
  };
}

/** The spine of a bent limb. `along` runs from 0 at the start over 1 at the joint to 2 at the end. */
export function bentSpine(start: Point, joint: Point, end: Point, softness = 0.34) {
  const [into, out] = [lerpPoint(joint, start, softness), lerpPoint(joint, end, softness)];
  const spine: Point[] = [];
  const along: number[] = [];
  const add = (point: Point, place: number) => {
    spine.push(point);
    along.push(place);
  };
  for (const t of [0, 0.25, 0.5, 0.75]) add(lerpPoint(start, into, t), t * (1 - softness));
  for (const t of [0, 0.25, 0.5, 0.75, 1]) {
    add(lerpPoint(lerpPoint(into, joint, t), lerpPoint(joint, out, t), t), 1 - softness + 2 * softness * t);
  }
  for (const t of [0.25, 0.5, 0.75, 1]) add(lerpPoint(out, end, t), lerp(1 + softness, 2, t));
  return { spine, along };
}

/** Points on a cubic curve, as the spine of a vine or tail. */
export function bezier(a: Point, b: Point, c: Point, d: Point, count = 18): Point[] {
  return Array.from({ length: count }, (_, i) => {
    const t = i / (count - 1);
    const [ab, bc, cd] = [lerpPoint(a, b, t), lerpPoint(b, c, t), lerpPoint(c, d, t)];
    return lerpPoint(lerpPoint(ab, bc, t), lerpPoint(bc, cd, t), t);
  });
}
