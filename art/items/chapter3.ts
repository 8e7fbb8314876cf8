// What is carried through the processing floor. Some of it also lies about there.
import { lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { drawWrench } from '../figure/held.ts';
import { CHAPTER2_ITEMS } from './chapter2.ts';
import { INK, itemPicture } from './item-picture.ts';

/**
 * Draws what is carried in the third chapter and gathers it in a table when the module loads. The
 * exported functions return bare SVG strings, not pictures, so they can be placed in other
 * drawings too, as the hook is in the grapple. Two items are not drawn here but taken over from
 * the second chapter's table, which has to be complete first; the import sees to that.
 */
const STEEL = '#c3d0d9';

const ORANGE = '#f0863a';

/** A can with a spout as long as a heron's beak. What is in it shines. */
export function drawOilCan(full: boolean): string {
  const spout = 'M8 -8L38 -34L42 -31L18 0Z';
  // A full can gets its glow before the spout and its bright drops after everything else, so the
  // mouth at 40,-33 shines from behind and in front. For an empty one both places add nothing, and
  // the drop on the belly turns brown.
  return (
    (full ? ellipse(40, -33, 15, 15, '#b6f23c', 0.45) : '') +
    stroked('M-26 0C-46 -6 -44 24 -24 22', INK, 8) +
    stroked('M-26 0C-46 -6 -44 24 -24 22', lightOf(ORANGE, 0.2), 3.4) +
    inked(spout, STEEL, 2.6) +
    filled('M8 -8L38 -34L39.500 -33L12 -3Z', shadowOf(STEEL, 0.4)) +
    inked('M-26 6C-26 -10 -14 -18 -3 -18C8 -18 22 -10 22 6L24 32C24 38 -28 38 -28 32Z', ORANGE, 2.8) +
    filled(
      'M-26 6C-26 -10 -14 -18 -3 -18C-14 -10 -16 6 -15 36C-22 36 -28 35 -28 32Z',
      shadowOf(ORANGE, 0.4),
    ) +
    stroked('M14 -4L17 24', lightOf(ORANGE, 0.6), 3.4, 0.9) +
    box(-9, -25, 13, 8, STEEL, { radius: 2, line: INK, width: 2.2 }) +
    filled('M0 4C7 13 6 22 0 22C-7 22 -8 13 0 4Z', full ? '#d6ff6a' : '#7a3f1f') +
    (full
      ? circle(40, -33, 4.6, '#d6ff6a') +
        filled('M41 -28C46 -20 45 -15 41 -15C37 -15 36 -20 41 -28Z', '#b6f23c') +
        ellipse(-2, 31, 20, 3, '#d6ff6a', 0.7)
      : '')
  );
}

const IRON = '#8d97a8';

export function drawHook(): string {
  const bend = 'M0 -14L0 6C0 30 -32 30 -32 6L-32 0';
  // The drawing is lopsided, from x -38 at the point to about 15 at the ring; the shift by 14
  // brings it near the middle. The point follows the bend and covers its blunt end at -32,0.
  return placed(
    14,
    4,
    circle(0, -25, 10, 'none', INK, 11) +
      circle(0, -25, 10, 'none', IRON, 5.6) +
      stroked(bend, INK, 15) +
      stroked(bend, IRON, 9.4) +
      inked('M-38 4L-34 -18L-25 4Z', IRON, 2.6) +
      stroked('M-2.500 -12L-2.500 6C-3 24 -27 24 -29 8', shadowOf(IRON, 0.45), 3) +
      stroked('M2.500 -10L2.500 6', '#e3e9f0', 2.4),
  );
}

const ROPE = '#f0c24a';

/** Loops over each other, and strands across them. */
export function drawRopeCoil(): string {
  // Ink, rope and ink again: the innermost ellipse is the dark hole. The strands lie on the front
  // of the loop, which rises towards the sides, so they are lifted by 4 px times their share: in
  // loop(17, 37) the share 0.7 starts at x 25.9 and y 23.2.
  const loop = (y: number, width: number) =>
    ellipse(0, y, width + 3, 14, INK) +
    ellipse(0, y, width, 11, ROPE) +
    ellipse(0, y - 1, width - 10, 5.4, INK) +
    [-0.8, -0.5, -0.2, 0.1, 0.4, 0.7]
      .map((share) =>
        stroked(`M${share * width} ${y + 9 - Math.abs(share) * 4}l5 -5`, shadowOf(ROPE, 0.45), 2.4),
      )
      .join('');
  const end = 'M30 18C44 22 40 34 30 34';
  // The loops go from the bottom up, as the higher one has to lie on the lower. The loose end is
  // painted before them and comes out from under the pile.
  return (
    stroked(end, INK, 10) +
    stroked(end, ROPE, 5.4) +
    loop(17, 37) +
    loop(6, 36) +
    loop(-5, 35) +
    loop(-15, 33)
  );
}

function drawGrapple(): string {
  const tail = 'M6 -26C34 -34 42 -14 22 -8C0 -2 2 14 26 12C40 10 40 28 28 34';
  // The hook's ring comes to about -1,-11 here, since the hook's own shift by 14,4 is scaled by
  // 0.92 as well. The last turn of rope follows the hook and covers the top of that ring.
  return (
    stroked(tail, INK, 11) +
    stroked(tail, ROPE, 6) +
    placed(-14, 8, drawHook(), { scale: 0.92 }) +
    inked('M-8 -30L10 -34L12 -24L-6 -20Z', ROPE, 2.4) +
    stroked('M-2 -31L0 -22M4 -32L6 -23', shadowOf(ROPE, 0.5), 2.2)
  );
}

/** A souvenir: a horseshoe magnet with the handle of a coffee cup. */
export function drawMagnet(): string {
  const red = '#d8353f';
  // The handle goes first, so that the body hides its two ends. The steel caps start at x -30 and
  // 7 and are 19 px wide, just like the two arms they sit on.
  return (
    stroked('M24 -10C46 -14 46 20 20 18', INK, 12) +
    stroked('M24 -10C46 -14 46 20 20 18', red, 6.4) +
    inked('M-30 -34L-11 -34L-11 2C-11 12 7 12 7 2L7 -34L26 -34L26 4C26 42 -30 42 -30 4Z', red, 2.8) +
    filled('M-30 -16L-23 -16L-23 6C-23 18 -18 26 -10 31C-24 28 -30 18 -30 4Z', shadowOf(red, 0.42)) +
    [-30, 7].map((x) => inked(`M${x} -34L${x + 19} -34L${x + 19} -17L${x} -17Z`, STEEL, 2.6)).join('') +
    stroked('M17 -8L17 4C17 12 13 18 8 22', '#ff9a88', 3.4, 0.9)
  );
}

/** Small, silver, and worth a laboratory. */
export function drawSsd(): string {
  // Five contacts, 8 px apart, end at y 28 on the lower edge. The two lists of x and y give four
  // screws, one in each corner; flatMap is needed because join on nested lists would leave commas
  // in the markup.
  const drive =
    inked(
      'M-34 -22C-34 -26 -31 -28 -28 -28L28 -28C31 -28 34 -26 34 -22L34 22C34 26 31 28 28 28L-28 28C-31 28 -34 26 -34 22Z',
      '#47566e',
      2.8,
    ) +
    filled('M-34 -22C-34 -26 -31 -28 -28 -28L-18 -28L-18 28L-28 28C-31 28 -34 26 -34 22Z', '#2c374e') +
    box(-24, -20, 48, 30, '#fff3d0', { radius: 2 }) +
    stroked('M-18 -13L8 -13M-18 -6L0 -6', '#8a93a6', 3) +
    [-20, -12, -4, 4, 12].map((x) => box(x, 18, 5, 10, '#f2b632')).join('') +
    placed(
      14,
      2,
      filled('M0 -13C8 -2 10 4 0 10C-10 4 -8 -2 0 -13Z', '#6fb83a', 0.95) + ellipse(3, 2, 2, 3, '#e6ffb0'),
    ) +
    [-29, 29].flatMap((x) => [-23, 23].map((y) => circle(x, y, 2, '#aab6c9'))).join('');
  return placed(0, 0, drive, { turn: -9 });
}

/**
 * These are the same picture objects, not copies. If one of the keys is renamed in chapter 2, its
 * value here becomes undefined.
 */
const { ITEMTESSERAROSSA, ITEMPDPORCO } = CHAPTER2_ITEMS;

export const CHAPTER3_ITEMS: Record<string, Picture> = {
  ITEMTESSERAROSSA,
  ITEMPDPORCO,
  ITEMHEROKEY: itemPicture(placed(0, 0, drawWrench(), { turn: 52, scale: 0.86 })),
  ITEMOIL: itemPicture(drawOilCan(false)),
  ITEMOILFULL: itemPicture(drawOilCan(true)),
  ITEMGANCIO: itemPicture(drawHook()),
  ITEMCORDA: itemPicture(drawRopeCoil()),
  ITEMRAMPINO: itemPicture(drawGrapple()),
  ITEMCALAMITA: itemPicture(drawMagnet()),
  ITEMSSD: itemPicture(drawSsd()),
};
