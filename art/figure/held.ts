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

/** Upright, its valve at 0,0; the hose ends in a nozzle at 50,-8. */
export const EXTINGUISHER =
  inked('M-17 12C-17 0 17 0 17 12L17 78C17 86 -17 86 -17 78Z', RED, 2.8) +
  filled('M-17 12C-17 4 -8 2 -4 2L-4 83C-12 83 -17 82 -17 78Z', shadowOf(RED, 0.36)) +
  box(-11, 30, 24, 22, '#fff4d8', { radius: 3 }) +
  inked('M-10 -8L12 -8L12 2L-10 2Z', '#39434d', 2.4) +
  stroked('M10 -3C28 10 34 -8 50 -8', LINE, 8) +
  stroked('M10 -3C28 10 34 -8 50 -8', '#4a5560', 3.6) +
  inked('M46 -14L68 -18L68 2L46 -3Z', '#39434d', 2.4);

/** The leg trap from the cell block, sprung and heavy. 0,0 is its middle. */
export const LEG_TRAP =
  inked('M-38 -4C-38 -34 38 -34 38 -4L30 0C26 -20 -26 -20 -30 0Z', '#8d97a3', 2.8) +
  filled('M-30 -2L-26 -19L-19 -5L-12 -24L-5 -7L2 -25L9 -7L16 -23L22 -5L28 -17L31 -1Z', '#e3e9ec') +
  stroked('M-30 -2L-26 -19L-19 -5L-12 -24L-5 -7L2 -25L9 -7L16 -23L22 -5L28 -17L31 -1', LINE, 2.2) +
  inked('M-42 -4L42 -4L36 12L-36 12Z', '#6d7885', 2.8) +
  filled('M-42 -4L-18 -4L-16 12L-36 12Z', '#4a5364') +
  circle(8, 4, 5, '#f2b632', LINE, 2.2) +
  stroked('M36 8C48 14 44 26 54 30C60 34 56 44 62 50', LINE, 8) +
  stroked('M36 8C48 14 44 26 54 30C60 34 56 44 62 50', '#8d97a3', 3.4);
