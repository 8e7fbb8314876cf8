// Skies, floors and nights change only from top to bottom: they are 8 px wide, and placements stretch them.
import { box, gradient, type Stops } from './drawing.ts';
import type { Drawing } from './sprite.ts';

export const gradientStrip = (height: number, stops: Stops, detail = 0.5): Drawing => ({
  width: 8,
  height,
  detail,
  content: `<defs>${gradient('strip', stops)}</defs>${box(0, 0, 8, height, 'url(#strip)')}`,
});
