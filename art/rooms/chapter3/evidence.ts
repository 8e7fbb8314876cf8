// What Tolvan has to lay down at gunpoint. Each lies in the lowest 25 px of a box of 100 x 80.
import { contactShadow, placed } from '../../core/drawing.ts';
import { type Picture, still } from '../../core/picture.ts';
import { CROWBAR, drawWrench } from '../../figure/held.ts';
import { drawAccessCard } from '../../items/chapter1.ts';
import { drawSsd } from '../../items/chapter3.ts';

/** Seen from the side, flat things are half as high. */
const lying = (thing: string, halfWidth: number, flat = 1): Picture =>
  still(
    100,
    80,
    contactShadow(halfWidth, 50, 76) + placed(50, 66, `<g transform="scale(1 ${flat})">${thing}</g>`),
    {
      margin: 10,
    },
  );

export const EVIDENCE = {
  FLOORPDP: lying(placed(-30, 3, CROWBAR, { turn: -86 }), 48),
  FLOORHERO: lying(placed(0, 0, drawWrench(), { turn: 82, scale: 0.74 }), 38, 0.8),
  FLOORROSSA: lying(placed(0, 0, drawAccessCard('#d8453f', '2'), { scale: 0.78 }), 34, 0.42),
  FLOORSSD: lying(placed(0, 0, drawSsd(), { scale: 0.74 }), 30, 0.42),
} satisfies Record<string, Picture>;
