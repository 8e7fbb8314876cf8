// Dark, soft pieces in front of everything. Tall ones belong to a room's ends, the others hang from above.
import { box, circle, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import type { Picture } from '../../core/picture.ts';
import { FRONT_GREENERY, frontPiece } from '../front.ts';

const DARK = '#153540';
const LIGHTER = '#24505a';

/** A water pipe with a wheel, so close that only its bend is seen. */
const drawPipeBend = (): string =>
  stroked('M36 -20L36 96C36 130 62 146 96 146L200 146C232 146 250 128 250 96L250 -20', DARK, 28) +
  stroked('M31 -20L31 96C31 132 62 152 96 152L200 152', LIGHTER, 5, 0.6) +
  [54, 240].map((x) => box(x - 42, 34, 48, 16, LIGHTER, { radius: 5 })).join('') +
  box(140, 120, 18, 62, LIGHTER) +
  ellipse(149, 186, 44, 11, DARK);

/** Washing that nobody has taken down. */
const drawWashingLine = (): string =>
  stroked('M-20 26C120 62 300 62 440 16', DARK, 6) +
  filled('M60 42C100 54 150 56 186 56L194 176C160 190 110 168 62 184Z', DARK) +
  filled('M214 57L300 52L306 120L286 122L292 196L226 198L228 124L208 124Z', LIGHTER) +
  [72, 176, 226, 292].map((x) => box(x, 34, 11, 28, '#3a6f74', { radius: 3 })).join('');

/** Cables, and a hook that has held something. */
const drawCables = (): string =>
  stroked('M-20 10C60 120 190 130 330 -20M30 -20C90 70 200 80 280 -20', DARK, 9) +
  stroked('M160 98L160 150C160 178 196 178 194 152', DARK, 10) +
  circle(160, 98, 12, LIGHTER);

/** A heap at the edge of the picture: boxes indoors, bags outdoors. */
const drawHeap = (): string =>
  placed(60, 110, box(0, 0, 180, 240, DARK) + box(0, 0, 180, 12, LIGHTER), { turn: -4 }) +
  placed(180, 190, box(0, 0, 150, 160, '#1d434c') + box(0, 0, 150, 10, LIGHTER), { turn: 5 }) +
  filled('M-30 350C-40 250 0 200 50 214L54 196L74 214C130 220 160 280 150 350Z', '#1a3c48');

export const FRONT_PICTURES = {
  ...FRONT_GREENERY,
  FRONTPIPE: frontPiece(290, 210, drawPipeBend()),
  FRONTWASHING: frontPiece(420, 210, drawWashingLine()),
  FRONTCABLES: frontPiece(310, 190, drawCables()),
  FRONTHEAP: frontPiece(340, 330, drawHeap()),
} satisfies Record<string, Picture>;
