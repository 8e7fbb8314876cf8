// What is carried through Davi Town.
import { lightOf, shadowOf } from '../core/colour.ts';
import { ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { itemPicture } from './item-picture.ts';

/**
 * Draws the two things carried in town and turns them into item pictures once, at load. Both are
 * strings of markup painted from back to front, with shades derived from a few base colours.
 */
const PAPER = '#d9b27a';
const CAN = '#d8453f';

export function drawGarbage(): string {
  const bag = 'M-40 30L-36 -20L-30 -30L-24 -24L-16 -32L-8 -25L0 -31L6 -22L10 30C-6 35 -26 35 -40 30Z';
  // Drawn around its own 0,0 so that it can be leaned as one piece. The dark ellipse under the
  // smaller grey one leaves a rim around the lid.
  const can =
    inked('M-13 -20L13 -20L15 -8L9 0L15 8L13 22L-13 22L-15 8L-10 -1L-15 -9Z', CAN, 2.6) +
    filled('M-13 -20L-5 -20L-8 -9L-3 -1L-8 8L-5 22L-13 22L-15 8L-10 -1L-15 -9Z', shadowOf(CAN, 0.42)) +
    stroked('M-10 -1L2 -3M9 0L3 3', '#7a1f2c', 2.2) +
    filled('M-14 9L14 9L13 15L-14 15Z', '#fff4d8') +
    ellipse(0, -20, 13, 4.6, '#14222c') +
    ellipse(0, -20.5, 11, 3, '#d9e1e4');
  // The can comes last: leaning at 22,9, it covers part of the bag's right edge.
  return (
    inked(bag, PAPER, 2.8) +
    filled(
      'M-40 30L-36 -20L-30 -30L-24 -24C-28 -6 -28 14 -26 33C-31 33 -36 32 -40 30Z',
      shadowOf(PAPER, 0.34),
    ) +
    stroked('M-18 -16L-22 4M-8 -12L-4 0L-9 12M-18 12L-14 22', shadowOf(PAPER, 0.36), 2.4) +
    stroked('M-14 -26L-9 -20', lightOf(PAPER, 0.6), 3) +
    placed(22, 9, can, { turn: 14 })
  );
}

/** Closed and tied; it will do for a hit at a ball. */
export function drawUmbrella(): string {
  const red = '#d8353f';
  const canopy = 'M-5 -36C-12 -14 -14 8 -10 24L10 24C14 8 12 -14 5 -36Z';
  // Tip and handle are open lines, so each gets its outline from a wider dark stroke beneath: 9
  // under 4.4 leaves 2.3 showing on either side of the handle. The canopy then hides their inner
  // ends.
  const umbrella =
    stroked('M0 -46L0 -34M0 22L0 40C0 50 14 50 14 41', '#14222c', 9) +
    stroked('M0 -46L0 -34', '#d9e1e4', 3.6) +
    stroked('M0 22L0 40C0 50 14 50 14 41', '#c98547', 4.4) +
    inked(canopy, red, 2.8) +
    filled('M-5 -36C-12 -14 -14 8 -10 24L-3 24C-6 6 -5 -16 -2 -36Z', shadowOf(red, 0.42)) +
    stroked('M3 -30C6 -12 7 6 5 22', '#ff9a88', 2.6, 0.8) +
    filled('M-13 6C-4 10 6 10 13.500 6L13.500 13C6 17 -4 17 -13 13Z', '#8f1f34');
  return placed(0, -2, umbrella, { turn: 54, scale: 1.04 });
}

export const TOWN_ITEMS: Record<string, Picture> = {
  ITEMRIFIUTO: itemPicture(drawGarbage()),
  ITEMOMBRELLO: itemPicture(drawUmbrella()),
};
