// Dark, soft pieces in front of the laboratories' rooms. Tall ones belong to a room's ends, the others hang from above.
import { box, circle, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import type { Picture } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { frontPiece } from '../front.ts';

const DARK = '#241a3a';
const LIGHTER = '#3a2c56';

const leaf = (x: number, y: number, length: number, turn: number): string =>
  placed(x, y, drawLeaf(length, length * 0.24, turn, LIGHTER, { lined: false, rib: false }));

/** Cables on their way to become roots. */
const drawRoots = (): string =>
  stroked('M-10 -20C40 110 150 150 210 120C270 90 290 40 300 -20', DARK, 15) +
  stroked('M70 -20C80 60 120 100 116 176M200 -20C190 50 236 90 226 160', DARK, 9) +
  leaf(116, 170, 44, 160) +
  leaf(226, 154, 48, 200) +
  leaf(60, 84, 46, 210);

/** Glassware that somebody has put down too close to the eye. */
const drawGlassware = (): string =>
  filled('M70 60L70 140L10 300C0 330 10 350 40 350L170 350C200 350 210 330 200 300L140 140L140 60Z', DARK) +
  box(58, 40, 94, 24, LIGHTER, { radius: 8 }) +
  filled('M34 260L176 260L196 312C200 334 190 344 170 344L40 344C20 344 10 334 14 312Z', LIGHTER) +
  circle(86, 290, 9, DARK) +
  circle(122, 310, 12, DARK) +
  filled('M214 190L214 350L268 350L268 190Z', DARK) +
  ellipse(241, 190, 32, 8, LIGHTER);

/** Books that were not worth a shelf, and a candle. */
const drawBookPile = (): string =>
  placed(10, 270, box(0, 0, 260, 44, DARK, { radius: 5 }) + box(6, 36, 250, 8, LIGHTER), { turn: -2 }) +
  placed(30, 222, box(0, 0, 210, 46, LIGHTER, { radius: 5 }) + box(0, 8, 12, 30, DARK), { turn: 3 }) +
  placed(24, 182, box(0, 0, 190, 40, DARK, { radius: 5 }), { turn: -4 }) +
  box(86, 96, 34, 84, LIGHTER, { radius: 4 }) +
  ellipse(103, 178, 50, 10, DARK) +
  filled('M103 50C118 70 116 92 103 92C90 92 88 70 103 50Z', '#6d5468');

export const LAB_FRONT = {
  FRONTROOTS: frontPiece(310, 230, drawRoots()),
  FRONTGLASS: frontPiece(280, 350, drawGlassware()),
  FRONTBOOKS: frontPiece(290, 330, drawBookPile()),
} satisfies Record<string, Picture>;
