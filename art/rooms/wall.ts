// Walls that change only from top to bottom: one strip, 8 px wide, stretched over the whole room.
import { box, gradient, type Stops } from '../core/drawing.ts';
import type { Drawing } from '../core/sprite.ts';

/** A band reaches down to the next one, the last one to the lower edge. */
type Band = [top: number, colour: string | Stops];
export type Line = [top: number, height: number, colour: string, opacity?: number];

export function drawWallStrip(bands: Band[], lines: Line[], height = 720): Drawing {
  const gradients = bands.map(([, colour], i) =>
    typeof colour === 'string' ? '' : gradient(`b${i}`, colour),
  );
  const filled = bands.map(([top, colour], i) => {
    const foot = bands[i + 1]?.[0] ?? height;
    return box(0, top, 8, foot - top, typeof colour === 'string' ? colour : `url(#b${i})`);
  });
  const drawn = lines.map(([top, thickness, colour, opacity = 1]) =>
    box(0, top, 8, thickness, colour, { opacity }),
  );
  return {
    width: 8,
    height,
    content: `<defs>${gradients.join('')}</defs>${filled.join('')}${drawn.join('')}`,
  };
}
