// Leaves that grow into the picture: over the chapter's name, and around its end.
import { lightOf } from '../core/colour.ts';
import { filled, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, randomFrom, rotation } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';

/** A long leaf with a few notches, as it looks against the light. */
function drawBlade(length: number, width: number, turn: number, colour: string): string {
  const place = rotation(turn);
  const bent = (x: number, y: number): Point => place(x + 0.16 * length * (y / length) ** 2, y);
  const blade = `M0 0C${-width} ${-length * 0.2} ${-width * 1.1} ${-length * 0.66} 0 ${-length}
    C${width * 1.1} ${-length * 0.66} ${width} ${-length * 0.2} 0 0Z`;
  const shade = `M0 0C${width} ${-length * 0.2} ${width * 1.1} ${-length * 0.66} 0 ${-length}L0 0Z`;
  return (
    filled(warp(blade, bent), colour) +
    filled(warp(shade, bent), '#04100f', 0.3) +
    stroked(warp(`M0 0L0 ${-length * 0.92}`, bent), lightOf(colour, 0.16), Math.max(1.6, width * 0.05), 0.8)
  );
}

export interface Growth {
  seed: number;
  count: number;
  /** The leaves stand along this line, and turn from one angle to the other. */
  from: Point;
  to: Point;
  turns: [number, number];
  lengths: [number, number];
  colours: string[];
}

/** A row of leaves; the ones drawn last are the shortest and lightest. */
export function drawGrowth({ seed, count, from, to, turns, lengths, colours }: Growth): string {
  const random = randomFrom(seed);
  const order = Array.from({ length: count }, (_, i) => ((i * 7) % count) + random() * 0.6);
  return order
    .map((place, i) => {
      const share = place / count;
      const length = lerp(lengths[1], lengths[0], i / count) * (0.85 + random() * 0.3);
      const colour = colours[Math.min(colours.length - 1, Math.floor((i / count) * colours.length))];
      const turn = lerp(turns[0], turns[1], share) + random() * 24 - 12;
      const leaf = drawBlade(length, length * (0.13 + random() * 0.05), turn, colour);
      return placed(lerp(from[0], to[0], share), lerp(from[1], to[1], share), leaf);
    })
    .join('');
}
