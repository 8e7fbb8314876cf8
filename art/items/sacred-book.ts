// The book of those who believe in the plants.
import { outlineOf, shadowOf } from '../core/colour.ts';
import { circle, filled, furniture, placed, stroked } from '../core/drawing.ts';
import { drawLeaf } from '../nature/foliage.ts';

const GOLD = '#e0b458';

/** Thick, with a bottle and a leaf on its cover; around 0,0 and 108 x 72. Lies open to whoever believes. */
export function drawSacredBook(): string {
  const cover = '#7a3f5c';
  return (
    furniture('M-52 18L-44 -30L44 -34L54 14L48 30L-46 34Z', cover, 2.4) +
    filled('M-50 20L50 16L47 27L-45 31Z', '#f4e6c4') +
    stroked('M-48 24L48 20M-47 28L47 24', '#b99a78', 1.8) +
    furniture('M-52 16L-44 -30L44 -34L54 12Z', cover, 2.4) +
    filled('M-52 16L-44 -30L-28 -31L-34 15Z', shadowOf(cover, 0.36)) +
    stroked('M-24 -24L38 -27L45 6L-28 9Z', GOLD, 3) +
    filled('M-4 -20L4 -20L4 -14C10 -12 10 -8 10 -4L9 4L-9 5L-9 -4C-9 -8 -9 -12 -4 -14Z', '#f0883a') +
    filled('M-9 -3L10 -4L9 4L-9 5Z', '#fff0cf') +
    placed(18, 0, drawLeaf(20, 6, 30, '#8fc45a', { lined: false })) +
    [
      [-42, -26],
      [42, -30],
      [50, 10],
      [-48, 13],
    ]
      .map(([x, y]) => circle(x, y, 4, GOLD, outlineOf(GOLD), 1.6))
      .join('')
  );
}
