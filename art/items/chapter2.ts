// What is carried through the wards, the offices and the building site.
import { lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { CROWBAR } from '../figure/held.ts';
import { drawAccessCard } from './chapter1.ts';
import { INK, itemPicture } from './item-picture.ts';

/**
 * Draws what is carried in the second chapter and wraps it into pictures in one table while the
 * module loads, so the constants used on the way have to stand above it. Two drawings come in
 * variants chosen by a parameter: a syringe, empty or filled, and a torn sheet, as either half or
 * both together. The variants of the sheet end up in a single item as different animations. The
 * access cards and the crowbar are borrowed from other modules.
 */
const PAPER = '#fff3d0';

/** ZIDAVEZ is hiring. Two of the strips with the number have been torn off. */
function drawJobAd(): string {
  const orange = '#f29a4a';
  // The strips are 9 px wide and 11 px apart; the place at x 6 is left out, which opens the gap
  // from 4 to 17. They start at y 20 and the sheet, painted after them, ends at 22, so it hides
  // their upper edge.
  const strips = [-27, -16, -5, 17].map((x) => box(x, 20, 9, 16, orange, { line: INK, width: 2.2 }));
  const ad =
    strips.join('') +
    inked('M-29 -37L29 -37L29 22L-29 22Z', orange, 2.8) +
    filled('M-29 -37L-16 -37L-16 22L-29 22Z', shadowOf(orange, 0.2)) +
    ellipse(0, -19, 19, 11, PAPER) +
    ellipse(0, -19, 11, 6.5, '#3f9c5a') +
    circle(0, -19, 3, INK) +
    stroked('M-19 -1L19 -1M-19 7L19 7M-19 15L6 15', '#7a3f1f', 3.6);
  return placed(0, 1, ad, { turn: 7 });
}

function drawExtinguisher(): string {
  const red = '#d8353f';
  // The hose comes before the nozzle, which has to cover its end at 28,16.
  return (
    stroked('M8 -26C34 -26 32 2 28 16', INK, 8) +
    stroked('M8 -26C34 -26 32 2 28 16', '#4a5a66', 3.6) +
    inked('M23 14L33 15L34 30L20 29Z', '#3a4a56', 2.4) +
    inked('M-17 -10C-17 -22 17 -22 17 -10L17 33C17 38 -17 38 -17 33Z', red, 2.8) +
    filled('M-17 -10C-17 -17 -10 -18 -5 -19C-9 -8 -9 24 -6 37C-12 37 -17 36 -17 33Z', shadowOf(red, 0.42)) +
    stroked('M11 -9L11 22', '#ff9a88', 3.4, 0.85) +
    box(-11, 2, 20, 18, PAPER, { radius: 2 }) +
    filled('M-1 4C6 11 4 18 -1 18C-7 18 -7 11 -4 9C-4 12 -2 12 -1 4Z', '#f07f3a') +
    inked('M-5 -29L5 -29L6 -18L-6 -18Z', '#a9bcc2', 2.4) +
    inked('M-20 -38L10 -32L9 -26L-20 -30Z', '#2f3f4a', 2.4)
  );
}

/** All its tools want to come out at once. */
function drawPocketKnife(): string {
  // A blade stands upright on 0,0, and turn swings it round that foot. The shoulder is 10 px short
  // of length and the tip 3 px beyond it: length 34 puts them at y -24 and -37. length has to stay
  // above 10, or the shoulder drops below the foot. The rust sits at shares of the length and
  // moves with it.
  const blade = (turn: number, length: number, rusty = false) =>
    placed(
      0,
      0,
      inked(`M-5 0L-5 ${-length + 10}Q-4 ${-length} 5 ${-length - 3}L5 0Z`, '#b9c3c4', 2.4) +
        filled(`M-5 0L-5 ${-length + 10}Q-4 ${-length} 0 ${-length}L0 0Z`, '#7f8f96') +
        (rusty
          ? ellipse(1, -length * 0.62, 3.6, 6, '#b0633a') + circle(-1, -length * 0.35, 2.6, '#b0633a')
          : ''),
      { turn },
    );
  const screw = 'M0 0L-2 -8C-9 -11 6 -13 -3 -18C-9 -21 6 -23 -2 -28';
  const red = '#b83a3c';
  // The tools fan out from -44 to 38 degrees. The handle follows them and so lies in front where
  // they meet.
  return (
    placed(24, -2, blade(38, 34, true)) +
    placed(10, 0, blade(12, 38, true)) +
    placed(-8, 0, blade(-14, 32)) +
    placed(-24, 2, stroked(screw, INK, 6.4) + stroked(screw, '#b9c3c4', 2.8), { turn: -44 }) +
    inked('M-30 2L30 2C42 2 42 24 30 24L-30 24C-42 24 -42 2 -30 2Z', red, 2.8) +
    filled('M-38 14L38 14C37 20 34 24 30 24L-30 24C-34 24 -37 20 -38 14Z', shadowOf(red, 0.4)) +
    stroked('M-26 7L8 7', '#e88a7c', 2.8, 0.8) +
    stroked('M22 8L22 18M17 13L27 13', PAPER, 3.4) +
    filled('M-24 17C-18 13 -10 16 -8 20C-14 23 -22 22 -24 17Z', '#a8683a', 0.8)
  );
}

/** It is wrapped as a present, and it would rather have been one. */
function drawWrappedHand(): string {
  const green = '#7fb85a';
  const cloth = '#f1efe4';
  const hand = `M-13 4C-20 -6 -30 -10 -31 -17C-30 -23 -22 -21 -17 -14L-16 -32C-15 -39 -7 -39 -7 -32L-6 -19
    L-3 -37C-1 -43 7 -42 6 -35L4 -18L11 -33C14 -39 21 -36 19 -30L13 -14L20 -24C24 -29 30 -25 27 -20L14 6Z`;
  // The bandage comes after the hand and covers its lower edge. The bow is one path with two loops
  // that both start and end at 2,26, where the knot covers the joint.
  return (
    inked(hand, green, 2.8) +
    filled(
      'M-13 4C-20 -6 -30 -10 -31 -17C-27 -14 -18 -8 -12 -6C-12 -12 -15 -26 -13 -35C-10 -24 -8 -10 -4 -4L-2 6Z',
      shadowOf(green, 0.36),
    ) +
    stroked('M-11 -34L-11 -30M2 -38L1 -34M16 -33L14 -30', lightOf(green, 0.7), 4) +
    inked('M-19 0C-8 6 10 6 20 0L24 33C10 40 -12 40 -24 33Z', cloth, 2.8) +
    filled('M-19 0C-16 2 -12 3 -9 4L-10 38C-16 37 -21 35 -24 33Z', '#a9b9c4') +
    stroked('M-18 12C-6 18 10 18 21 12', '#b9c3c4', 2.2) +
    filled('M-22 20C-8 27 10 27 23 20L23.500 27C10 34 -8 34 -23 27Z', '#ee7fa8') +
    inked(
      'M2 26C-6 14 -18 18 -14 25C-11 30 -3 30 2 26ZM2 26C10 14 22 18 18 25C15 30 7 30 2 26Z',
      '#ee7fa8',
      2.2,
    ) +
    circle(2, 26, 3.6, '#ffd0e0', INK, 2)
  );
}

function drawFolderBox(): string {
  const card = '#c9935a';
  // A folder is 26 px wide with a tab 4 px high, and reaches down to y 6 wherever it starts. The
  // box begins at y -8 and is painted afterwards, so the lower edge does not show.
  const folder = (x: number, y: number, colour: string) =>
    inked(
      `M${x} ${y}L${x + 8} ${y}L${x + 10} ${y - 4}L${x + 20} ${y - 4}L${x + 22} ${y}L${x + 26} ${y}L${x + 26} 6L${x} 6Z`,
      colour,
      2.4,
    );
  // From left to right each folder overlaps the one before: the first spans x -31 to -5 and the
  // second starts at -20.
  return (
    folder(-31, -26, '#5fa8c8') +
    folder(-20, -31, '#f2c53a') +
    folder(-8, -25, '#d9604a') +
    folder(4, -29, '#8fc26a') +
    inked('M-36 -8L36 -8L32 34L-32 34Z', card, 2.8) +
    filled('M-36 -8L-18 -8L-16 34L-32 34Z', shadowOf(card, 0.34)) +
    inked('M-40 -13L40 -13L39 -3L-39 -3Z', lightOf(card, 0.22), 2.6) +
    inked('M-10 7L10 7C14 7 14 16 10 16L-10 16C-14 16 -14 7 -10 7Z', shadowOf(card, 0.7), 1.8) +
    stroked('M18 24L27 24', '#f3e2c0', 3.4)
  );
}

/**
 * drawSyringe mixes the shade and the bubbles from this colour, so changing it recolours the whole
 * filling.
 */
export const POISON = '#9d5bd0';

/** `liquid` is missing in an empty one. */
export function drawSyringe(liquid?: string): string {
  const glass = '#e3f1f4';
  // With liquid the plunger is drawn out: its rod starts at y -42 instead of -30, its plate moves
  // up by the same 12 px, and the stopper sits at -13 instead of 16. The stopper is 5 px high, so
  // the liquid begins right under it at -8. The glass follows the rod and hides its lower end;
  // liquid and stopper follow the glass, or it would hide them.
  const syringe =
    stroked('M0 30L0 50', INK, 5.6) +
    stroked('M0 30L0 50', '#c9d6dc', 2.2) +
    inked(`M-3.500 ${liquid ? -42 : -30}L3.500 ${liquid ? -42 : -30}L3.500 -18L-3.500 -18Z`, '#a9bcc2', 2.2) +
    inked(
      `M-11 ${liquid ? -47 : -35}L11 ${liquid ? -47 : -35}L11 ${liquid ? -41 : -29}L-11 ${liquid ? -41 : -29}Z`,
      '#c3d0d6',
      2.4,
    ) +
    inked('M-9 -20L9 -20L9 22L4 31L-4 31L-9 22Z', glass, 2.6) +
    (liquid
      ? filled('M-8 -8L8 -8L8 21.500L3.500 30L-3.500 30L-8 21.500Z', liquid) +
        filled('M-8 -8L-2 -8L-2 30L-3.500 30L-8 21.500Z', shadowOf(liquid, 0.36)) +
        circle(3, 6, 2, lightOf(liquid, 0.6)) +
        circle(0, 15, 1.5, lightOf(liquid, 0.6)) +
        box(-8, -13, 16, 5, '#4a5a66')
      : box(-8, 16, 16, 5, '#4a5a66') + filled('M-8 -19L-3 -19L-3 16L-8 16Z', '#b4c9d2')) +
    stroked('M5 -14L8 -14M5 -6L8 -6M5 2L8 2M5 10L8 10', INK, 1.8) +
    inked('M-16 -23L16 -23L16 -18L-16 -18Z', '#c3d0d6', 2.4);
  return placed(2, -2, syringe, { turn: 52, scale: 1.08 });
}

/**
 * Twelve ticks, 30 degrees apart, stand between the hub's radius of 7 and the rim's of 21. Both
 * halves of the sheet use this same string.
 */
const dial =
  circle(0, 0, 21, '#f4eacb', '#4a5a8a', 3.2) +
  circle(0, 0, 7, '#4a5a8a') +
  Array.from({ length: 12 }, (_, i) =>
    placed(0, 0, stroked('M0 -17L0 -13', '#4a5a8a', 2.6), { turn: i * 30 }),
  ).join('') +
  stroked('M0 0L10 -10', '#f4eacb', 2.6);

/** The way to the safe: one half of a drawing, later both, taped together. */
function drawCombination(part: 'left' | 'right' | 'whole'): string {
  // Both halves share the tear: left runs down it from -1,-32 to -1,32, and right runs up through
  // the same points. Move a point in both, or the taped sheet shows a gap or an overlap.
  const left = 'M-36 -32L-1 -32L4 -22L-4 -11L4 0L-4 11L3 22L-1 32L-36 32Z';
  const right = 'M-1 -32L36 -32L36 32L-1 32L3 22L-4 11L4 0L-4 -11L4 -22Z';
  // What is inside the group is cut off along the tear, so both halves get the full dial and show
  // their part of it; the margin strip, at x -36 to -28, comes out on the left half alone. The
  // outline stays outside the group, as the clip would take away the outer half of its line. The
  // two ids must differ, because the whole sheet holds both clip paths.
  const half = (shape: string, id: string) =>
    inked(shape, PAPER, 2.8) +
    `<clipPath id="${id}"><path d="${shape}"/></clipPath><g clip-path="url(#${id})">` +
    placed(0, -4, dial) +
    stroked('M-28 25L28 25', '#c8463a', 3.4) +
    filled('M-36 -32L-28 -32L-28 32L-36 32Z', '#d9c294') +
    '</g>';
  // The left half reaches from x -36 to 4, so its middle is at -16 and a shift by 16 centres it.
  // The right half needs the opposite shift.
  if (part === 'left') return placed(16, 0, half(left, 'left'), { turn: -6 });
  if (part === 'right') return placed(-16, 0, half(right, 'right'), { turn: 6 });
  // Drawn round 0,0, so that both strips turn on the spot when they are laid across the tear.
  const tape = box(-12, -6, 24, 12, '#cfe3ea', { opacity: 0.85, line: '#8fa9b4', width: 1.4 });
  return placed(
    0,
    0,
    half(left, 'left') +
      half(right, 'right') +
      placed(0, -23, tape, { turn: -8 }) +
      placed(0, 22, tape, { turn: 6 }),
    { turn: -5 },
  );
}

function drawScalpel(): string {
  const scalpel =
    inked('M-4 -8L5 -8L5 -22C5 -34 0 -42 -5 -46C-7 -34 -6 -20 -4 -8Z', '#e6eff2', 2.6) +
    filled('M-4 -8L0 -8L-1 -30L-5 -46C-7 -34 -6 -20 -4 -8Z', '#a3b6c2') +
    inked('M-5 -8L6 -8L5 40C4 45 -3 45 -4 40Z', '#7f97a6', 2.6) +
    filled('M-5 -8L-1 -8L0 43C-2 43 -4 42 -4 40Z', '#55707f') +
    stroked('M-2 8L4 8M-2 14L4 14M-2 20L4 20', '#2f4a5c', 2);
  const sparkle = filled(
    'M0 -13C1.500 -3 3 -1.500 13 0C3 1.500 1.500 3 0 13C-1.500 3 -3 1.500 -13 0C-3 -1.500 -1.500 -3 0 -13Z',
    '#ffffff',
  );
  // The sparkles are placed on their own, so they stay upright while the scalpel is turned by 54
  // degrees.
  return (
    placed(-2, 2, scalpel, { turn: 54, scale: 1.08 }) +
    placed(26, -25, sparkle) +
    placed(10, -31, sparkle, { scale: 0.5 })
  );
}

/**
 * The three versions of the sheet are made ahead of the table because ITEMPSW takes single
 * animations out of them.
 */
const leftHalf = itemPicture(drawCombination('left'));
const wholeSheet = itemPicture(drawCombination('whole'));
const rightHalf = itemPicture(drawCombination('right'));

/**
 * In ITEMPSW the spreads copy the left half and its animations into new objects, so leftHalf
 * itself stays as it was. The numbers 3 to 6 have to follow the spread: what is written later wins
 * over the same number from the left half. Number 2 is not set here.
 */
export const CHAPTER2_ITEMS: Record<string, Picture> = {
  ITEMTESSERABLU: itemPicture(drawAccessCard('#3f8fd8', '1')),
  ITEMFOGLI: itemPicture(drawJobAd()),
  ITEMESTINTORE: itemPicture(drawExtinguisher()),
  ITEMSVIZZERO: itemPicture(drawPocketKnife()),
  ITEMMANOV: itemPicture(drawWrappedHand()),
  ITEMRUDO: itemPicture(drawFolderBox()),
  ITEMSIRINGA: itemPicture(drawSyringe()),
  ITEMVELENO: itemPicture(drawSyringe(POISON)),
  ITEMPDPORCO: itemPicture(placed(-22, 14, CROWBAR, { turn: -120, scale: 0.95 })),
  /** Carried and selected: 0 and 1 the left half, 3 and 4 both, 5 and 6 the right half. */
  ITEMPSW: {
    ...leftHalf,
    animations: {
      ...leftHalf.animations,
      3: wholeSheet.animations[0],
      4: wholeSheet.animations[1],
      5: rightHalf.animations[0],
      6: rightHalf.animations[1],
    },
  },
  ITEMBISTURI: itemPicture(drawScalpel()),
  ITEMTESSERAROSSA: itemPicture(drawAccessCard('#d8453f', '2')),
};
