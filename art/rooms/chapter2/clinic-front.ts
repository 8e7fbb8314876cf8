// Dark, soft pieces in front of the clinic's rooms. Tall ones belong to a room's ends, the others hang from above.
import { circle, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import type { Picture } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { FRONT_GREENERY, frontPiece } from '../front.ts';

const DARK = '#153a46';
const LIGHTER = '#255562';

/** A drip stand, too close to be read. */
const drawStand = (): string =>
  stroked('M70 340L70 34C70 14 100 12 100 34', DARK, 10) +
  filled('M78 46L124 46L122 104C116 122 86 122 80 104Z', LIGHTER) +
  stroked('M100 118C96 180 140 190 132 260C128 300 160 312 196 306', DARK, 7) +
  placed(134, 250, drawLeaf(54, 13, 48, LIGHTER, { lined: false, rib: false })) +
  circle(70, 180, 14, LIGHTER);

/** An operating lamp from behind. */
const drawLamp = (): string =>
  stroked('M180 -20L180 40L120 84', DARK, 14) +
  filled('M20 150C20 96 70 74 122 74C176 74 224 96 224 150Z', DARK) +
  ellipse(122, 150, 102, 18, LIGHTER) +
  circle(180, 40, 14, LIGHTER);

export const CLINIC_FRONT = {
  ...FRONT_GREENERY,
  FRONTSTAND: frontPiece(200, 330, drawStand()),
  FRONTLAMP: frontPiece(240, 180, drawLamp()),
} satisfies Record<string, Picture>;
