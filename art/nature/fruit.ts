// Bananas and oranges: eaten, thrown, slipped on.
import { LINE } from '../core/colour.ts';
import { box, circle, contactShadow, ellipse, filled, inked } from '../core/drawing.ts';
import { round } from '../core/geometry.ts';

/** A ripe banana, held at its stalk: 0,0, the tip points down. */
export const drawBanana = (): string =>
  inked('M-5 -8L5 -9C10 8 16 34 4 58C-2 62 -8 60 -8 56C2 36 -2 12 -7 2Z', '#f5cf3c', 2.6) +
  filled('M-5 -4C0 12 4 36 -6 57C-8 59 -8 58 -8 56C2 36 -2 12 -7 2Z', '#c98f2a') +
  box(-5, -13, 10, 8, '#7a5a2c', { radius: 2, line: LINE, width: 2 });

/** A peel on the floor, waiting. */
export const drawBananaPeel = (): string =>
  contactShadow(34) +
  inked(
    'M-4 -20C-16 -18 -28 -8 -38 -2C-26 -2 -14 -6 -6 -10C-10 -4 -10 0 -8 2C0 0 4 -6 4 -10C12 -8 26 -4 38 0C30 -12 14 -20 4 -20L2 -28L-4 -27Z',
    '#f5cf3c',
    2.4,
  ) +
  filled('M-4 -20C-16 -18 -28 -8 -38 -2C-26 -6 -14 -12 -6 -14Z', '#c98f2a') +
  filled('M-6 -10C-10 -4 -10 0 -8 2C0 0 4 -6 4 -10Z', '#fbeec0');

/** An orange of the tree, as large as a fist. */
export const drawOrange = (x: number, y: number, radius: number, leafy = false): string =>
  circle(x, y, radius, '#f2912f', LINE, 2.6) +
  filled(
    `M${x - radius * 0.9} ${y - radius * 0.2}A${radius * 0.92} ${radius * 0.92} 0 0 0 ${x + radius * 0.5} ${y + radius * 0.78}C${x - radius * 0.2} ${round(y + radius * 0.6)} ${round(x - radius * 0.7)} ${round(y + radius * 0.3)} ${x - radius * 0.9} ${y - radius * 0.2}Z`,
    '#c4602a',
  ) +
  ellipse(x + radius * 0.34, y - radius * 0.42, radius * 0.24, radius * 0.15, '#ffd89a', 0.9) +
  (leafy
    ? filled(
        `M${x} ${y - radius}C${x + 6} ${y - radius - 14} ${x + 20} ${y - radius - 16} ${x + 28} ${y - radius - 8}C${x + 20} ${y - radius + 2} ${x + 8} ${y - radius + 4} ${x} ${y - radius}Z`,
        '#5fa348',
      )
    : '');
