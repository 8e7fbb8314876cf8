// What is carried out of the cells and down to the throne.
import { lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { drawLeaf } from '../nature/foliage.ts';
import { drawAccessCard } from './chapter1.ts';
import { INK, itemPicture } from './item-picture.ts';

/**
 * Draws what is carried in the fourth chapter, as SVG strings joined from back to front, and wraps
 * it into pictures in the table at the end. The exported drawings carry no tilt of their own; the
 * table, or a constant before it, turns, scales and shifts them to fit as items. Helpers written
 * as arrow functions have to stand above whatever calls them while the module loads.
 */
const BRASS = '#e6b04a';
const GREY = '#aab4be';

/** It has opened the same five doors for two hundred years. */
function drawLargeKey(): string {
  // The bow is stroked twice along one path, 14 px of ink and later 8 px of brass, which leaves 3
  // px dark on either side; without a fill its hole stays open. The shaft comes between the two,
  // so the brass runs over its upper edge, and the collar from y -6 to 2 then covers the joint.
  const key =
    `<path d="M0 -40C-14 -40 -20 -30 -20 -22C-20 -12 -12 -4 0 -4C12 -4 20 -12 20 -22C20 -30 14 -40 0 -40Z" fill="none" ` +
    `stroke="${INK}" stroke-width="14"/>` +
    inked('M-5 -6L5 -6L5 20L20 20L20 29L12 29L12 35L20 35L20 43L-5 43Z', BRASS, 2.8) +
    `<path d="M0 -40C-14 -40 -20 -30 -20 -22C-20 -12 -12 -4 0 -4C12 -4 20 -12 20 -22C20 -30 14 -40 0 -40Z" fill="none" ` +
    `stroke="${BRASS}" stroke-width="8"/>` +
    stroked('M8 -37C15 -34 18 -28 18 -22', lightOf(BRASS, 0.7), 3) +
    filled('M-5 -2L-1 -2L-1 43L-5 43Z', shadowOf(BRASS, 0.4)) +
    inked('M-9 -6L9 -6L9 2L-9 2Z', BRASS, 2.2);
  return placed(0, 1, key, { turn: 42 });
}

/** A grey work glove, fingers up, 60 x 76. */
export const drawWorkGlove = (): string =>
  inked(
    `M-18 12C-26 2 -34 -4 -31 -11C-27 -17 -19 -11 -14 -5L-15 -27C-15 -34 -6 -34 -5 -27L-4 -15L-3 -33C-2 -40 7 -39 7 -32
    L7 -15L11 -29C13 -36 21 -33 20 -26L16 -10L22 -18C26 -23 32 -18 29 -12L17 14L18 24L-18 24Z`,
    GREY,
    2.8,
    INK,
  ) +
  filled(
    'M-18 12C-26 2 -34 -4 -31 -11C-26 -6 -16 2 -10 6C-10 -6 -14 -22 -13 -31C-9 -16 -8 0 -4 12L-4 24L-18 24Z',
    shadowOf(GREY, 0.34),
  ) +
  filled('M-2 2C6 -4 14 -2 15 5C12 13 2 14 -3 9Z', '#c98547', 0.85) +
  inked('M-20 20L20 20L21 36L-21 36Z', '#c8463a', 2.6, INK) +
  filled('M-20 20L-8 20L-8 36L-21 36Z', shadowOf('#c8463a', 0.36)) +
  stroked('M-14 28L16 28', '#f0b8a0', 2.4);

/**
 * The same glove twice. Its thumb points left, so the second one is mirrored and the thumbs of the
 * pair point outwards. The right glove is painted later and lies in front where they overlap.
 */
const GLOVES =
  placed(-17, 2, drawWorkGlove(), { turn: -14, scale: 0.86 }) +
  placed(17, 2, drawWorkGlove(), { turn: 12, scale: 0.86, mirror: true });

/** Red pruning shears, half open; the blades point up. */
export const drawShears = (): string => {
  const red = '#d8353f';
  // The second handle is the first with the sign of x changed, so a change to one belongs in the
  // other. They cross near 0,5, and the screw is painted last to cover the crossing and the feet
  // of the blades.
  return (
    inked('M2 2C14 10 22 24 20 38C16 42 10 40 9 34C8 24 2 14 -6 8Z', red, 2.6, INK) +
    inked('M-2 2C-14 10 -22 24 -20 38C-16 42 -10 40 -9 34C-8 24 -2 14 6 8Z', red, 2.6, INK) +
    filled('M-5 5C-14 12 -21 26 -19 37C-18 39 -17 39 -16 39C-17 26 -10 14 0 7Z', shadowOf(red, 0.4)) +
    inked('M-7 4C-12 -12 -8 -30 2 -42C8 -30 9 -14 5 4Z', '#dfe8ec', 2.6, INK) +
    filled('M-7 4C-12 -12 -8 -30 2 -42C0 -28 -2 -12 -1 4Z', '#93a5b4') +
    inked('M6 4C14 -2 18 -14 14 -24C8 -18 2 -8 -2 2Z', '#b9c6d0', 2.4, INK) +
    circle(0, 5, 4.6, '#f2b632', INK, 2.2)
  );
};

const WOOD = '#a8703f';
/**
 * A separate constant from the STEEL in chapter 3, with a slightly different value; changing one
 * leaves the other alone.
 */
const STEEL = '#c3ced6';

/** Tools are drawn anew for the bar: shorter and stouter than in his hands. Their heads point up. */
const shaft = (from: number, to: number): string =>
  inked(`M-5 ${from}L5 ${from}L5 ${to}L-5 ${to}Z`, WOOD, 2.8, INK) +
  filled(`M-5 ${from}L-1 ${from}L-1 ${to}L-5 ${to}Z`, shadowOf(WOOD, 0.36));

/**
 * The shaft goes first and is a little too long at both ends: it starts at y -8 and stops at 44,
 * while the blade reaches down to -6 and the grip starts at 42. Both cover its cut ends.
 */
const drawShovel = (): string =>
  shaft(-8, 44) +
  inked('M-13 42L13 42L13 50L-13 50Z', WOOD, 2.8, INK) +
  inked('M-17 -6L17 -6C21 -28 14 -44 0 -54C-14 -44 -21 -28 -17 -6Z', STEEL, 2.8, INK) +
  filled('M-17 -6L-7 -6C-10 -24 -8 -40 0 -54C-14 -44 -21 -28 -17 -6Z', shadowOf(STEEL, 0.36)) +
  stroked('M7 -14C9 -26 7 -36 3 -43', '#f6fbfb', 3);

/**
 * The head lies across the shaft, and the block from y -42 to -22 is painted last, over the
 * crossing and the shaft's upper end at -40.
 */
const drawPickaxe = (): string =>
  shaft(-40, 48) +
  inked('M-42 -14C-30 -40 30 -42 44 -18L40 -14C24 -28 -20 -28 -36 -10Z', STEEL, 2.8, INK) +
  filled('M-42 -14C-34 -32 -14 -38 2 -37L2 -25C-14 -25 -28 -20 -36 -10Z', shadowOf(STEEL, 0.36)) +
  inked('M-8 -42L8 -42L8 -22L-8 -22Z', '#7d8aa0', 2.4, INK);

/** Notched, heavy, honest. */
const drawSword = (): string =>
  inked('M-9 16L-9 -34L0 -52L9 -34L9 -8L5 -4L9 0L9 16Z', '#d5dde2', 2.8, INK) +
  filled('M-9 16L-9 -34L0 -52L0 16Z', '#8c9bb0') +
  inked('M-24 14L24 14L22 23L-22 23Z', '#b98a3e', 2.8, INK) +
  inked('M-5 23L5 23L5 40L-5 40Z', '#8a4152', 2.6, INK) +
  circle(0, 45, 7, '#d9a94e', INK, 2.6);

/** A camping lamp: glass between two caps, and a ring to carry it by. 0,0 is the middle of its foot, 62 x 96. */
export const drawLantern = (): string =>
  stroked('M-20 -62C-22 -102 22 -102 20 -62', INK, 8) +
  stroked('M-20 -62C-22 -102 22 -102 20 -62', '#a3b0c2', 3.6) +
  inked('M-21 -62L21 -62L24 -16L-24 -16Z', '#ffe27a', 2.8, INK) +
  filled('M-21 -62L-10 -62L-12 -16L-24 -16Z', '#f0b04a', 0.7) +
  ellipse(2, -38, 11, 17, '#fff6c8') +
  filled('M2 -56C11 -44 9 -30 2 -26C-5 -30 -7 -44 2 -56Z', '#ffffff') +
  stroked('M16 -58L18 -20', '#fffbe6', 3) +
  inked('M-25 -62C-20 -76 20 -76 25 -62Z', '#d8453f', 2.8, INK) +
  inked('M-28 -17L28 -17L31 0L-31 0Z', '#d8453f', 2.8, INK) +
  filled('M-28 -17L-15 -17L-17 0L-31 0Z', shadowOf('#d8453f', 0.36)) +
  circle(16, -8, 3.6, '#fff6c8', INK, 1.8);

/**
 * drawLantern has its origin at the foot, so it is moved down by 44: 96 px at a scale of 0.92 are
 * about 88, which then reach from y 44 up to about -44. The glow comes first and stays behind the
 * lamp.
 */
const LANTERN = ellipse(0, 4, 42, 40, '#ffe27a', 0.3) + placed(0, 44, drawLantern(), { scale: 0.92 });

/**
 * One path in three widths: ink, body, and a thin light line along the middle. 14 px under 8.6
 * leave an outline of 2.7 on either side.
 */
const worm = (path: string, colour: string): string =>
  stroked(path, INK, 14) + stroked(path, colour, 8.6) + stroked(path, lightOf(colour, 0.5), 2.4, 0.8);

/** Three of them, on a scrap of leaf. */
const WORMS =
  placed(-36, 22, drawLeaf(84, 26, 82, '#5fa850', { curl: 0.08 })) +
  worm('M-26 10C-18 -6 -10 16 0 0C6 -10 12 -2 10 -18', '#e08a8a') +
  worm('M-8 26C2 14 10 30 20 16C26 8 30 14 32 4', '#d9788a') +
  worm('M-30 24C-24 34 -12 26 -8 34', '#eb9c90');

/** The leaf is the only thing on it that anybody reads. */
const PURPLE_CARD =
  drawAccessCard('#8d5fc0', '') + placed(12, 6, drawLeaf(30, 12, 22, '#a6e87a'), { turn: -8 });

/**
 * The scales make up for the different lengths of the drawings. The shovel measures 104 px from y
 * -54 to 50, and 0.84 brings it to about 87; the sword, also 104 px long, comes to about 89 with
 * 0.86. Whoever lengthens a drawing has to lower its scale here.
 */
export const CHAPTER4_ITEMS: Record<string, Picture> = {
  ITEMCHIAVEPRIG: itemPicture(drawLargeKey()),
  ITEMGUANTO: itemPicture(placed(0, 0, drawWorkGlove())),
  ITEMGUANTI: itemPicture(GLOVES),
  ITEMSCUDO: itemPicture(LANTERN),
  ITEMCESOIE: itemPicture(placed(0, 1, drawShears(), { turn: 40, scale: 0.98 })),
  ITEMPALA: itemPicture(placed(0, 0, drawShovel(), { turn: 48, scale: 0.84 })),
  ITEMTESSERAVIOLA: itemPicture(PURPLE_CARD),
  ITEMPICCONE: itemPicture(placed(-4, 4, drawPickaxe(), { turn: 38, scale: 0.86 })),
  ITEMVERMI: itemPicture(WORMS),
  ITEMSWORD: itemPicture(placed(0, 0, drawSword(), { turn: 48, scale: 0.86 })),
};
