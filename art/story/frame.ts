// What lies over every picture of the story: the band behind the words, and the buttons.
import { type Picture, still } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { gradientStrip } from '../core/strip.ts';
import { ACTION, drawPlate } from '../interface/parts.ts';
import { COVER_SPRITES, COVERS, MOUSE_POINTER } from '../shell/signs.ts';

/**
 * Pairs a table of sprites with the stills that place them, and mixes in the shared covers and
 * mouse pointer. BANDA finds its drawing by the key 'band', so both must be renamed together.
 */
export const FRAME_SPRITES = {
  ...COVER_SPRITES,
  band: gradientStrip(
    200,
    [
      [0, '#05090f', 0],
      [0.16, '#05090f', 0.62],
      [1, '#05090f', 0.78],
    ],
    1,
  ),
} satisfies Record<string, Drawing>;

/**
 * The spreads come last, so a key they share with an entry above would win.
 */
export const FRAME_PICTURES: Record<string, Picture> = {
  BANDA: still(1280, 200, [{ sprite: 'band', x: 0, y: 0, width: 1280, height: 200 }]),
  SALTA: still(160, 64, drawPlate(160, 64, { radius: 14 })),
  GIRAPAGINA: still(160, 64, drawPlate(160, 64, { radius: 14, edge: ACTION })),
  ...COVERS,
  ...MOUSE_POINTER,
};
