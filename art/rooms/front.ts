// What hangs or stands in front of everything in a room: so near to the eye that it is dark and soft.
import { blurred, placed, stroked } from '../core/drawing.ts';
import { type Picture, stillOf } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawBush, drawLeaf } from '../nature/foliage.ts';

/** Soft edges need room on every side, or they end in a straight cut. */
const SOFT = 44;

export const frontPiece = (width: number, height: number, content: string): Picture => ({
  ...stillOf({ width, height, detail: 0.36, content: blurred('soft', 3.2, content) }),
  margin: SOFT,
});

function drawFrontLeaves(): Drawing {
  const bush = drawBush({
    seed: 21,
    leaves: 8,
    length: 250,
    width: 40,
    colour: '#123a40',
    spread: 66,
    lined: false,
    rib: false,
  });
  return {
    width: 420,
    height: 330,
    detail: 0.36,
    content: blurred('soft', 3.4, placed(190, 340, bush, { turn: 8 })),
  };
}

/** Hangs from above the picture, so that neither end is ever seen. */
function drawFrontVine(): Drawing {
  const vine = 'M20 -20C30 90 70 150 130 138C200 124 236 70 262 -20';
  const leaves = [
    [34, 70, 150],
    [70, 122, 205],
    [128, 138, 165],
    [186, 112, 190],
    [234, 56, 150],
  ].map(([x, y, angle]) => placed(x, y, drawLeaf(64, 14, angle, '#164048', { lined: false, rib: false })));
  return {
    width: 290,
    height: 220,
    detail: 0.36,
    content: blurred('soft', 3.4, stroked(vine, '#123a40', 11) + leaves.join('')),
  };
}

/** Plants are everywhere. */
export const FRONT_GREENERY = {
  FRONTLEAVES: { ...stillOf(drawFrontLeaves()), margin: SOFT },
  FRONTVINE: { ...stillOf(drawFrontVine()), margin: SOFT },
} satisfies Record<string, Picture>;
