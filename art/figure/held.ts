// Whatever a hand can hold. The grip is at 0,0; the far end points down, along the forearm.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { HERO } from './costumes.ts';

/**
 * Scaled by 1.3 and moved down 10, the handle runs from about y -6 to 26, around the grip at 0,
 * and the tip ends at 59.4. The steel starts at y 10, under the handle's end at 12, and the handle
 * is painted later to hide the joint.
 */
export const SCREWDRIVER = placed(
  0,
  10,
  inked('M-3 10L3 10L2.5 38L-2.5 38Z', '#c9d3d9', 1.5) +
    box(-5.5, -12, 11, 24, HERO.mustard, { radius: 4, line: LINE, width: 2.4 }),
  { scale: 1.3 },
);

/**
 * The shadows on handle and jaw are derived from this colour, so changing it keeps them in step.
 * The screw and the white gleam have their own colours.
 */
const WRENCH_STEEL = '#c3d0d9';

/** An adjustable wrench with tape around its handle: he has worked with it for years. */
export function drawWrench(): string {
  // Drawn with the jaw at the top, against the rule for held things; WRENCH turns it over.
  const jaw = 'M-10 -14C-22 -18 -26 -34 -18 -44L-8 -38L-7 -27L5 -25L10 -46C24 -42 26 -22 14 -13L9 -8L-7 -8Z';
  // Painted from the bottom up: steel handle, the slightly wider tape, then the jaw over the
  // handle's upper end, and the screw on top of the jaw.
  return (
    inked('M-7 -12L8 -12L10 40C10 48 -9 48 -9 40Z', WRENCH_STEEL, 2.8) +
    filled('M-7 -12L-2 -12L-3 46C-7 46 -9 44 -9 40Z', shadowOf(WRENCH_STEEL, 0.4)) +
    inked('M-10 12L11 12L12 40C12 48 -11 48 -11 40Z', '#5f6f98', 2.4) +
    filled('M-10 12L-4 12L-5 46C-9 45 -11 43 -11 40Z', shadowOf('#5f6f98', 0.4)) +
    stroked('M-9 22L10 17M-9 31L11 26M-9 40L11 35', '#98a8d0', 2.2) +
    inked(jaw, WRENCH_STEEL, 2.8) +
    filled(
      'M-10 -14C-22 -18 -26 -34 -18 -44L-14 -41C-19 -32 -14 -20 -4 -16L-6 -8Z',
      shadowOf(WRENCH_STEEL, 0.4),
    ) +
    stroked('M14 -38C18 -32 17 -24 13 -20', '#ffffff', 3, 0.9) +
    circle(2, -17, 4.6, '#8a98a6', LINE, 2)
  );
}

/**
 * Half a turn brings the jaw down along the forearm, its highest point going from y -46 to 0.8 ×
 * 46 + 22 = 58.8. The grip at 0 falls on y 27.5 of the drawing, inside the tape that starts at 12.
 */
export const WRENCH = placed(0, 22, drawWrench(), { turn: 180, scale: 0.8 });

/**
 * The hook is at the top here and the straight end at y 30. CROWBAR turns it over.
 */
const BAR = 'M-4 30L-4 -62C-4 -80 14 -84 20 -72L14 -68C10 -74 4 -72 4 -62L4 30Z';

/**
 * Four degrees short of half a turn, so the bar hangs slightly aslant. The straight end lands
 * about 22 above the grip and the hook reaches some 87 below it.
 */
export const CROWBAR = placed(
  0,
  8,
  inked(BAR, '#d8453f', 2.5) + filled('M-4 30L-4 -62L-1 -66L-1 30Z', '#8a2438'),
  {
    turn: 176,
  },
);

/** The pocketknife and the scalpel: what tells them apart is hidden in his fist. */
export const SHORT_BLADE =
  inked('M-4 0L6 0L6 14C8 32 4 46 -4 56Z', '#dfe8ec', 2.2) + filled('M-4 0L0 0L0 14L-1 48L-4 56Z', '#93a5b4');

/** The old sword from the display: notched, heavy, honest. */
export const OLD_SWORD =
  inked('M-6 12L7 12L7 100L1 118L-6 100Z', '#d5dde2', 2.4) +
  filled('M-6 12L0 12L0 116L-6 100Z', '#8c9bb0') +
  filled('M7.500 44L2 49L7.500 54ZM7.500 78L3 81L7.500 84Z', LINE) +
  inked('M-20 5L20 5L21 14L-21 14Z', '#b98a3e', 2.4) +
  inked('M-4 -14L4 -14L4 6L-4 6Z', '#6d4436', 2) +
  circle(0, -17, 5.5, '#d9a94e', LINE, 2.2);

/**
 * Colours only the lit steel. The dark half of the sword has its own fixed colour, so a new blade
 * colour needs a matching one there.
 */
const BLADE = '#cfd8dc';

/** The sword from the dungeon: nicked, but straight. */
export const SWORD =
  inked('M-8 16L8 16L8 60L5 64L8 70L7 112L0 130L-7 112L-8 84L-4 80L-8 76Z', BLADE, 2.6) +
  filled('M-8 16L-1 16L0 130L-7 112L-8 84L-4 80L-8 76Z', '#8d9cab') +
  stroked('M1 22L1 100', '#f6fbfb', 2) +
  inked('M-23 10C-12 5 12 5 23 10L21 18C10 14 -10 14 -21 18Z', '#a8683a', 2.6) +
  inked('M-5 -14L5 -14L5 10L-5 10Z', '#7a3f52', 2.4) +
  stroked('M-5 -8L5 -4M-5 0L5 4', '#4f2738', 2) +
  circle(0, -18, 6.5, '#a8683a', LINE, 2.4);

/**
 * Handle, shadow, head and the light strip on the head all derive from this one green.
 */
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
/**
 * For the tank and the small box at y 50. The tank's left edge at x 14 disappears under the orange
 * body, which is painted after it and reaches 16 to 18.
 */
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

/**
 * Shared by the shafts of shovel and pickaxe and by the shovel's crosspiece.
 */
const WOOD = '#a8703f';
const STEEL = '#c3ced6';

/**
 * `from` is the end behind the hand, so it is negative, and `to` the end at the tool's head. The
 * shaft narrows from 9 to 8 units, and the shadow keeps to its left side.
 */
const shaft = (from: number, to: number): string =>
  inked(`M-4.5 ${from}L4.5 ${from}L4 ${to}L-4 ${to}Z`, WOOD, 2.4) +
  filled(`M-4.5 ${from}L-1 ${from}L-1 ${to}L-4 ${to}Z`, shadowOf(WOOD, 0.35));

/**
 * The blade begins at y 74, just where the shaft stops, so change both numbers together. The
 * crosspiece spans -52 to -45 and caps the shaft's upper end at -46.
 */
export const SHOVEL =
  shaft(-46, 74) +
  inked('M-12 -52L12 -52L12 -45L-12 -45Z', WOOD, 2.4) +
  inked('M-18 74L18 74C21 96 14 116 0 126C-14 116 -21 96 -18 74Z', STEEL, 2.8) +
  filled('M-18 74L-7 74L-5 120C-16 110 -20 94 -18 74Z', shadowOf(STEEL, 0.35)) +
  stroked('M2 80L2 108', '#f6fbfb', 2.6);

/**
 * The shaft ends at y 92, behind steel that covers about 88 to 99 in the middle. The head must
 * therefore be painted after it.
 */
export const PICKAXE =
  shaft(-40, 92) +
  inked('M-52 104C-30 84 30 84 56 96L58 102C32 96 -22 98 -46 112Z', STEEL, 2.8) +
  filled('M-52 104C-34 88 -12 86 0 86L0 98C-18 98 -34 102 -46 112Z', shadowOf(STEEL, 0.32));

/**
 * Umbrella and extinguisher share this red and derive their shadows from it. The umbrella's crook
 * and the extinguisher's hose are stroked twice along one path, a wide dark line below a narrow
 * coloured one: 9 under 4.5 leaves an outline of 2.25 on each side. Change both copies of such a
 * path together.
 */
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
