// Dark, soft pieces in front of the clinic's rooms. Tall ones belong to a room's ends, the others hang from above.
import { blurred, box, circle, ellipse, filled, placed, stroked } from '../core/drawing.ts';
import { type Picture, stillOf } from '../core/picture.ts';
import { SET_SPRITES } from './corridor-set.ts';
import { drawLeaf } from './foliage.ts';

const DARK = '#153a46';
const LIGHTER = '#255562';

const soft = (width: number, height: number, content: string): Picture =>
  stillOf({ width, height, detail: 0.5, content: blurred('soft', 3.2, content) });

/** A drip stand, so close that only its lower half is seen. */
const drawStand = (): string =>
  box(62, 0, 11, 330, DARK) +
  filled('M20 -10L112 -10L108 60C100 84 40 84 28 60Z', LIGHTER) +
  stroked('M68 80C60 140 130 150 120 240C116 290 150 300 190 300', DARK, 7) +
  placed(122, 236, drawLeaf(54, 13, 48, LIGHTER, { lined: false, rib: false })) +
  circle(68, 150, 14, LIGHTER);

/** An operating lamp from behind. */
const drawLamp = (): string =>
  stroked('M180 -20L180 40L120 84', DARK, 14) +
  filled('M20 150C20 96 70 74 122 74C176 74 224 96 224 150Z', DARK) +
  ellipse(122, 150, 102, 18, LIGHTER) +
  circle(180, 40, 14, LIGHTER);

/** Barbed wire over the yard. A feather has stayed in it. */
const drawWire = (): string =>
  stroked('M-20 30C100 110 240 120 380 20', DARK, 7) +
  [30, 90, 150, 210, 270, 330]
    .map((x) => {
      const y = 48 + Math.sin(((x + 20) / 400) * Math.PI) * 50;
      return stroked(
        `M${x - 12} ${y - 14}L${x + 12} ${y + 14}M${x + 12} ${y - 14}L${x - 12} ${y + 14}`,
        DARK,
        5,
      );
    })
    .join('') +
  placed(212, 104, drawLeaf(58, 11, 168, LIGHTER, { lined: false, rib: false }));

export const CLINIC_FRONT = {
  FRONTLEAVES: stillOf(SET_SPRITES.frontLeaves),
  FRONTVINE: stillOf(SET_SPRITES.frontVine),
  FRONTSTAND: soft(200, 330, drawStand()),
  FRONTLAMP: soft(240, 180, drawLamp()),
  FRONTWIRE: soft(360, 170, drawWire()),
} satisfies Record<string, Picture>;
