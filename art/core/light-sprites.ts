// Light and shade that every room lays over its things. The light is white: placements tint and stretch it.
import { blurred, box, filled, glow, gradient, type Stops } from './drawing.ts';
import type { Drawing } from './sprite.ts';

const soft = (size: number, content: string, detail = 0.5): Drawing => ({
  width: size,
  height: size,
  content,
  detail,
});

const drawGlow = () =>
  soft(
    128,
    `<defs>${glow('g', [
      [0, '#ffffff', 1],
      [0.35, '#ffffff', 0.5],
      [1, '#ffffff', 0],
    ])}</defs>${box(0, 0, 128, 128, 'url(#g)')}`,
  );

function drawCone(): Drawing {
  const fall: Stops = [
    [0, '#ffffff', 0.9],
    [0.55, '#ffffff', 0.36],
    [1, '#ffffff', 0],
  ];
  return soft(
    256,
    `<defs>${gradient('fall', fall)}</defs>` +
      blurred('soft', 9, filled('M74 0L182 0L236 256L20 256Z', 'url(#fall)')),
    0.25,
  );
}

const drawFade = () => ({
  width: 64,
  height: 8,
  content: `<defs>${gradient(
    'f',
    [
      [0, '#10283a', 1],
      [1, '#10283a', 0],
    ],
    'right',
  )}</defs>${box(0, 0, 64, 8, 'url(#f)')}`,
});

const drawFadeDown = () => ({
  width: 8,
  height: 64,
  content: `<defs>${gradient('f', [
    [0, '#10283a', 1],
    [1, '#10283a', 0],
  ])}</defs>${box(0, 0, 8, 64, 'url(#f)')}`,
});

export const LIGHTS = {
  glow: drawGlow(),
  /** Below a lamp. */
  cone: drawCone(),
  /** Dark on the left. */
  fade: drawFade(),
  /** Dark at the top. */
  fadeDown: drawFadeDown(),
} satisfies Record<string, Drawing>;
