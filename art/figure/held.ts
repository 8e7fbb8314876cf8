// More things for Tolvan's hand. The grip is at 0,0; the far end points down, along the forearm.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, filled, inked, stroked } from '../core/drawing.ts';

const WOOD = '#a8703f';
const STEEL = '#c3ced6';

const shaft = (from: number, to: number): string =>
  inked(`M-4.5 ${from}L4.5 ${from}L4 ${to}L-4 ${to}Z`, WOOD, 2.4) +
  filled(`M-4.5 ${from}L-1 ${from}L-1 ${to}L-4 ${to}Z`, shadowOf(WOOD, 0.35));

export const SHOVEL =
  shaft(-46, 74) +
  inked('M-12 -52L12 -52L12 -45L-12 -45Z', WOOD, 2.4) +
  inked('M-18 74L18 74C21 96 14 116 0 126C-14 116 -21 96 -18 74Z', STEEL, 2.8) +
  filled('M-18 74L-7 74L-5 120C-16 110 -20 94 -18 74Z', shadowOf(STEEL, 0.35)) +
  stroked('M2 80L2 108', '#f6fbfb', 2.6);

export const PICKAXE =
  shaft(-40, 92) +
  inked('M-52 104C-30 84 30 84 56 96L58 102C32 96 -22 98 -46 112Z', STEEL, 2.8) +
  filled('M-52 104C-34 88 -12 86 0 86L0 98C-18 98 -34 102 -46 112Z', shadowOf(STEEL, 0.32));

const RED = '#d8353f';

/** Closed, but willing. */
export const UMBRELLA =
  stroked('M0 -14L0 -40C0 -58 20 -58 20 -44', LINE, 9) +
  stroked('M0 -14L0 -40C0 -58 20 -58 20 -44', '#b9764a', 4.5) +
  inked('M-6 -14L6 -14C14 20 12 60 3 104L-3 104C-12 60 -14 20 -6 -14Z', RED, 2.8) +
  filled('M-6 -14L-1 -14C-4 24 -4 62 -3 104C-12 60 -14 20 -6 -14Z', shadowOf(RED, 0.36)) +
  stroked('M3 -8C8 26 6 62 2 96', lightOf(RED, 0.4), 2.4) +
  inked('M-8 18L9 18L9 26L-8 26Z', '#f2b632', 2) +
  stroked('M0 104L0 116', LINE, 4);

export const EXTINGUISHER =
  stroked('M6 -18C30 -24 38 4 34 40', LINE, 8) +
  stroked('M6 -18C30 -24 38 4 34 40', '#4a5560', 3.6) +
  inked('M28 38L41 42L38 60L24 56Z', '#39434d', 2.4) +
  inked('M-17 -4C-17 -16 17 -16 17 -4L17 62C17 70 -17 70 -17 62Z', RED, 2.8) +
  filled('M-17 -4C-17 -12 -8 -14 -4 -14L-4 67C-12 67 -17 66 -17 62Z', shadowOf(RED, 0.36)) +
  box(-11, 14, 24, 22, '#fff4d8', { radius: 3 }) +
  inked('M-8 -24L12 -24L12 -14L-8 -14Z', '#39434d', 2.4);

/** The leg trap from the cell block, sprung and heavy. */
export const LEG_TRAP =
  inked('M-52 16C-52 -8 52 -8 52 16L44 24C40 4 -40 4 -44 24Z', '#8d97a3', 2.8) +
  filled('M-44 10L-38 -8L-32 6L-22 -12L-16 4L-6 -14L0 3L8 -14L16 4L24 -12L30 6L38 -8L44 12Z', LINE) +
  circle(0, 20, 10, '#6d7885', LINE, 2.6);
