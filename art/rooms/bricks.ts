// Bare bricks for any wall: only joints, light and shadow, no colour of their own.
import { box, filled } from '../core/drawing.ts';
import { randomFrom } from '../core/geometry.ts';
import type { Drawing } from '../core/sprite.ts';

/**
 * Draws a tile of brickwork as translucent boxes, so that the wall beneath gives the colour. Ten
 * rows of five bricks fill 320 by 240, and every second row is shifted by half a brick. The even
 * number of rows keeps that shift in step when tiles are stacked.
 */
const BRICK = { width: 64, height: 24 };
/** It repeats in both directions. */
export const BRICKS = { width: 320, height: 240 };

export function drawBricks(seed = 3): Drawing {
  const random = randomFrom(seed);
  let bricks = '';
  for (let row = 0; row < 10; row++) {
    for (let column = 0; column < 5; column++) {
      const x = column * BRICK.width + (row % 2) * 32;
      const y = row * BRICK.height;
      // In shifted rows the last brick starts at 288 and would end at 352. It gets no tone and no
      // chip, as these would break off at the tile's edge; its joint is still drawn.
      const isCut = x + BRICK.width > BRICKS.width;
      // Both numbers are drawn even for a cut brick, so the sequence moves on by two per brick.
      const [tone, chip] = [random(), random()];
      if (!isCut && tone < 0.26) bricks += box(x, y, BRICK.width, BRICK.height, '#1d1830', { opacity: 0.13 });
      else if (!isCut && tone > 0.74)
        bricks += box(x, y, BRICK.width, BRICK.height, '#fff3dc', { opacity: 0.14 });
      if (!isCut && chip > 0.9) {
        bricks += filled(
          `M${x + 44} ${y + 24}L${x + 50} ${y + 15}L${x + 64} ${y + 13}L${x + 64} ${y + 24}Z`,
          '#1d1830',
          0.26,
        );
      }
      bricks += box(x - 1, y, 2.5, BRICK.height, '#1d1830', { opacity: 0.24 });
      bricks += box(x + 1.5, y + 2, 1.5, BRICK.height - 2, '#fff3dc', { opacity: 0.2 });
    }
    bricks +=
      box(0, row * BRICK.height - 1, 320, 2.5, '#1d1830', { opacity: 0.26 }) +
      box(0, row * BRICK.height + 1.5, 320, 1.5, '#fff3dc', { opacity: 0.2 });
  }
  return { ...BRICKS, detail: 1, content: bricks };
}
