// What belongs to no scene: the mouse pointer, the phone that wants to be turned, and plain black.
import { LINE, lightOf } from '../core/colour.ts';
import { box, circle, filled, inked, placed, stroked } from '../core/drawing.ts';
import { type Picture, still } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawLeaf } from '../nature/foliage.ts';

/** One black point, stretched over the whole view. */
export const COVER_SPRITES = {
  black: { width: 4, height: 4, content: box(0, 0, 4, 4, '#000000'), detail: 1 },
} satisfies Record<string, Drawing>;

const cover = still(1280, 720, [{ sprite: 'black', x: 0, y: 0, width: 1280, height: 720 }]);

/** A young leaf whose tip points at things: 48 x 48, the tip at 0,0. */
function drawPointer(): string {
  const green = '#7fd05a';
  const leaf = 'M2 2C18 4 36 10 38 24C39 32 32 39 24 38C10 36 4 18 2 2Z';
  return (
    stroked('M26 27C32 33 37 38 42 45', LINE, 8) +
    stroked('M26 27C32 33 37 38 42 45', '#4f9a45', 4) +
    inked(leaf, green, 2.4) +
    filled('M2 2C10 12 18 22 27 29C26 34 25 37 24 38C10 36 4 18 2 2Z', '#3f8f4a') +
    stroked('M5 5C12 14 20 23 30 31M14 15L26 14M14 16L14 27M21 22L33 22', lightOf(green, 0.6), 1.8)
  );
}

/** The phone that the page turns on its side, to ask the player to do the same. */
export const drawPhone = (): string =>
  box(-52, -94, 104, 188, '#2b4252', { radius: 18, line: LINE, width: 6 }) +
  box(-42, -78, 84, 150, '#6fbf7a', { radius: 8 }) +
  filled('M-42 10C-20 -8 10 22 42 0L42 64C42 68 38 72 34 72L-34 72C-38 72 -42 68 -42 64Z', '#2f7f5a') +
  placed(0, 20, drawLeaf(52, 17, -24, '#bfe06a') + drawLeaf(46, 15, 34, '#8fd05a')) +
  circle(0, 83, 5, '#8fb0bc') +
  box(-14, -88, 28, 4, '#8fb0bc', { radius: 2 });

export const MOUSE_POINTER: Record<string, Picture> = { MOUSECURSOR: still(48, 48, drawPointer()) };

export const COVERS: Record<string, Picture> = { CAPITOLO1: cover, CHSCENE: cover };
