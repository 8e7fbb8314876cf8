// What the hero swings, pushes and fires in the later chapters. Grip at 0,0; the far end points down.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';

const STEEL = '#cfd8dc';

/** The sword from the dungeon: nicked, but straight. */
export const SWORD =
  inked('M-8 16L8 16L8 60L5 64L8 70L7 112L0 130L-7 112L-8 84L-4 80L-8 76Z', STEEL, 2.6) +
  filled('M-8 16L-1 16L0 130L-7 112L-8 84L-4 80L-8 76Z', '#8d9cab') +
  stroked('M1 22L1 100', '#f6fbfb', 2) +
  inked('M-23 10C-12 5 12 5 23 10L21 18C10 14 -10 14 -21 18Z', '#a8683a', 2.6) +
  inked('M-5 -14L5 -14L5 10L-5 10Z', '#7a3f52', 2.4) +
  stroked('M-5 -8L5 -4M-5 0L5 4', '#4f2738', 2) +
  circle(0, -18, 6.5, '#a8683a', LINE, 2.4);

const GREEN = '#4fb05a';

/** A toy rake of green plastic, almost as long as a real one. */
export const RAKE =
  inked('M-4.5 -70L4.5 -70L4 104L-4 104Z', GREEN, 2.4) +
  filled('M-4.5 -70L-1 -70L-1 104L-4 104Z', shadowOf(GREEN, 0.36)) +
  inked('M-7 -78L7 -78L6 -62L-6 -62Z', '#f5e06a', 2.2) +
  inked(
    `M-30 104L30 104L32 132L25 132L23 116L14 116L13 134L6 134L5 116L-5 116L-6 134L-13 134L-14 116
      L-23 116L-25 132L-32 132Z`,
    lightOf(GREEN, 0.12),
    2.4,
  ) +
  filled('M-30 104L30 104L30 109L-30 109Z', lightOf(GREEN, 0.5));

const ORANGE = '#f0763a';
const BLUE = '#3a86c8';

/** The big toy water gun. Held forward, its tank is on top. */
export const WATER_GUN = placed(
  0,
  22,
  inked('M14 -26C30 -30 40 -20 40 -4L40 26C40 38 28 42 14 38Z', BLUE, 2.8) +
    filled('M14 8L39 8L40 26C40 38 28 42 14 38Z', '#8fe0ee') +
    stroked('M33 -16L34 26', '#d9f6fa', 3.4, 0.8) +
    inked('M-6 -34L16 -36L18 44L10 74L0 74L-4 44Z', ORANGE, 2.8) +
    filled('M-6 -34L2 -35L4 74L0 74L-4 44Z', shadowOf(ORANGE, 0.36)) +
    inked('M-2 74L12 74L11 88L-1 88Z', '#f5e06a', 2.4) +
    box(0, 50, 14, 6, BLUE, { line: LINE, width: 2 }) +
    ellipse(9, -16, 3, 6, '#ffd0a0'),
);
