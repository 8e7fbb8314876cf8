// What the night air carries past the title.
import { shadowOf } from '../core/colour.ts';
import { circle, filled, glow, placed, stroked } from '../core/drawing.ts';
import { drawLeaf } from '../nature/foliage.ts';

/** All three are 40 x 40 and turn about their middle. */
export const drawFallingLeaf = (): string => placed(11, 34, drawLeaf(34, 12, 28, '#7fbf4f', { curl: 0.3 }));

export const drawPetal = (): string =>
  filled('M6 26C2 12 14 2 28 6C38 10 36 26 26 32C18 36 8 34 6 26Z', shadowOf('#e58aa8', 0.5)) +
  filled('M8 25C5 13 15 5 27 8C35 12 34 25 25 30C18 33 10 32 8 25Z', '#f3a3b8') +
  filled('M8 25C5 13 15 5 20 7C12 12 12 24 18 32C13 32 9 30 8 25Z', '#d9748f') +
  stroked('M11 27C16 20 22 14 29 12', '#ffdbe0', 1.8, 0.8);

export const drawWingedSeed = (): string =>
  filled('M7 30C6 24 12 22 16 24C22 12 32 4 36 6C38 14 30 26 19 30C16 35 9 35 7 30Z', '#57452f') +
  filled('M16 25C22 14 31 7 35 8C36 14 29 24 18 28Z', '#e3cf9a') +
  stroked('M18 26C24 18 29 13 33 10M19 28C25 24 30 19 34 13', '#a98a58', 1.4) +
  circle(12, 29, 4.6, '#9a6b3f');

/** A soft point, 10 x 10; the title stretches it. */
export const drawSpeck = (colour: string, heart: string): string =>
  `<defs>${glow('speck', [
    [0, heart, 1],
    [0.3, colour, 0.9],
    [1, colour, 0],
  ])}</defs>${circle(5, 5, 5, 'url(#speck)')}`;
