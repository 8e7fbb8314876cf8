// Buttons, dots, stamps and the greenhouse behind the main menu.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, gradient, inked, placed, stroked } from '../core/drawing.ts';
import { halo, vignette, wash } from '../core/light.ts';
import { cycle, type Frame, type Picture, states, still } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { CREAM, drawAnswer, drawPlate, drawTick, YES } from '../interface/parts.ts';
import { drawBiter, drawBush, drawLeaf } from '../nature/foliage.ts';

/** Glass, moonlight, and rows of something that is better left alone at night. */
function drawGreenhouse(): string {
  // The nine plants stand 165 px apart and their string grows from left to right, so a later plant
  // covers an earlier one. Each gets its own bush seed, seed + i, which keeps neighbours from
  // being copies.
  const row = (y: number, colour: string, seed: number, size: number) =>
    Array.from({ length: 9 }, (_, i) => {
      // Seeds 2 and 5 both leave 2 when divided by 3, so both rows start at 60 and end at 60 + 8 *
      // 165 = 1380, past the right edge.
      const x = i * 165 + (seed % 3) * 40 - 20;
      // Five steps from -24 to 24. With seed 2, plant 1 gives 39 % 5 = 4 and so 24, and plant 4
      // gives 150 % 5 = 0 and so -24.
      const bends = ((i * 37 + seed) % 5) * 12 - 24;
      // A remainder of 0 makes a biter, any other a bush. For both seeds used here that puts
      // biters at i = 1, 4 and 7.
      return (i + seed) % 3
        ? placed(
            x,
            y,
            drawBush({
              seed: seed + i,
              leaves: 8,
              length: size,
              width: size / 8,
              colour,
              lined: false,
              rib: false,
            }),
          )
        : placed(x, y, drawBiter(size * 1.35, bends, colour, bends / 2, size / 190));
    }).join('');
  // The pale line is 2 wide at x + 4, so it stays inside the right edge of the 10 px bar and reads
  // as light on it.
  const pane = (x: number) =>
    stroked(`M${x} 0V720`, '#0a1a26', 10) + stroked(`M${x + 4} 0V720`, '#2f5a66', 2, 0.7);
  // What comes later in the string lies on top. The plants must precede the bars and the two
  // slanted reflections to stand behind the glass. The dark box from 580 down then hides the feet
  // of the row at 600, the two corner bushes come in front of it, and the vignette darkens
  // everything at the end.
  return (
    wash('night', 0, 0, 1280, 720, [
      [0, '#0b1c30'],
      [0.55, '#12404a'],
      [1, '#0a1e28'],
    ]) +
    halo('moonlight', 1000, 90, 480, '#8fd8c0', 0.34, 300) +
    row(470, '#175048', 2, 200) +
    row(600, '#103a3a', 5, 230) +
    [150, 400, 650, 900, 1150].map(pane).join('') +
    stroked('M0 250H1280', '#0a1a26', 10) +
    filled('M0 0L210 0L60 720L0 720Z', '#9fe8d8', 0.05) +
    filled('M520 0L640 0L470 720L350 720Z', '#9fe8d8', 0.05) +
    box(0, 580, 1280, 140, '#081820', { opacity: 0.82 }) +
    stroked('M0 580H1280', '#3f8f7a', 3, 0.8) +
    placed(-20, 590, drawBush({ seed: 31, leaves: 9, length: 190, width: 24, colour: '#1d6a52' }), {
      turn: 30,
    }) +
    placed(1300, 590, drawBush({ seed: 32, leaves: 9, length: 190, width: 24, colour: '#1d6a52' }), {
      turn: -30,
    }) +
    vignette(1280, 720, '#040c14', 0.6)
  );
}

/** A leaf that has curled into an arrow; it points to the right. */
const drawLeafArrow = (): string =>
  placed(
    48,
    70,
    inked(
      'M-34 -58C8 -50 40 -22 42 0C40 22 8 50 -34 58C-18 38 -12 20 -12 0C-12 -20 -18 -38 -34 -58Z',
      '#5fb85a',
      3.4,
    ) +
      filled('M42 0C40 22 8 50 -34 58C-18 38 -12 20 -12 0Z', shadowOf('#5fb85a', 0.34)) +
      stroked('M-8 0L34 0M4 -4L-2 -30M18 -3L12 -24M4 4L-2 30M18 3L12 24', lightOf('#5fb85a', 0.6), 2.6) +
      stroked('M-34 -58C-42 -62 -44 -54 -38 -50', '#3f8f4a', 4),
  );

/**
 * The plate is named, not drawn, so the name must stay a key of MENU_THINGS_SPRITES. Icons are
 * drawn around 0,0 and land at 90,34: a flag from -34 to 34 covers 56 to 124 of the plate's 180
 * px.
 */
const withPlate = (content: string): Frame => [{ sprite: 'footPlate', x: 0, y: 0 }, placed(90, 34, content)];

const pole = (colour: string) => box(-34, -26, 68, 44, colour, { radius: 5, line: LINE, width: 3 });

/**
 * The diagonals run out to 36 and are cut by the clip path at the rounded box. White goes under
 * red each time, and the upright cross covers the diagonals. The outline follows after the group
 * is closed, or the clip would cut off its outer half.
 */
const BRITISH =
  `<defs><clipPath id="flag"><rect x="-34" y="-26" width="68" height="44" rx="5"/></clipPath></defs><g clip-path="url(#flag)">` +
  box(-34, -26, 68, 44, '#2b4a8f') +
  stroked('M-36 -28L36 20M36 -28L-36 20', '#f6f1e4', 9) +
  stroked('M-36 -28L36 20M36 -28L-36 20', '#d0404a', 3.4) +
  stroked('M0 -30V22M-36 -4H36', '#f6f1e4', 15) +
  stroked('M0 -30V22M-36 -4H36', '#d0404a', 8) +
  `</g>${box(-34, -26, 68, 44, 'none', { radius: 5, line: LINE, width: 3 })}`;
/**
 * No clip here: the green and red fields carry the rounded corners in their own paths, and the
 * cream base shows between -11 and 11. The fields cover the inner half of the first outline, so it
 * is drawn once more.
 */
const ITALIAN =
  pole('#f6f1e4') +
  filled('M-30 -26L-11 -26L-11 18L-30 18C-33 18 -34 16 -34 13L-34 -21C-34 -24 -33 -26 -30 -26Z', '#3f9c5a') +
  filled('M11 -26L30 -26C33 -26 34 -24 34 -21L34 13C34 16 33 18 30 18L11 18Z', '#d0404a') +
  box(-34, -26, 68, 44, 'none', { radius: 5, line: LINE, width: 3 });

/**
 * Leaves first, so that the pot hides where they start; the rim last, over the upper edge of the
 * pot.
 */
const SPROUT =
  placed(0, -4, drawLeaf(26, 10, -38, '#8fd05a') + drawLeaf(24, 9, 42, '#6fc25a')) +
  inked('M-18 -4L18 -4L14 20L-14 20Z', '#c9704a', 2.8) +
  filled('M-18 -4L-6 -4L-5 20L-14 20Z', shadowOf('#c9704a')) +
  inked('M-21 -8L21 -8L20 0L-20 0Z', '#e08a5a', 2.6);

/**
 * The juice repeats the lower corners of the bottle's path, so a change to one needs the same
 * change in the other. Its surface slopes from -1 to -5.
 */
const BOTTLE =
  inked(
    'M-7 -28L7 -28L7 -18C14 -14 16 -8 16 0L16 14C16 18 14 20 10 20L-10 20C-14 20 -16 18 -16 14L-16 0C-16 -8 -14 -14 -7 -18Z',
    '#cfeaf0',
    2.8,
  ) +
  filled('M-16 -1L16 -5L16 14C16 18 14 20 10 20L-10 20C-14 20 -16 18 -16 14Z', '#f2912f') +
  filled('M-16 -1L-8 -2L-8 20L-10 20C-14 20 -16 18 -16 14Z', '#c4602a') +
  box(-9, -33, 18, 8, '#3f9c5a', { radius: 3, line: LINE, width: 2.4 });

/**
 * One hole, 13 px from the hub, repeated every 72 degrees. With radius 5 it leaves 23 - 18 = 5 px
 * of reel outside it.
 */
const FILM =
  circle(-6, -4, 23, '#5d7890', LINE, 3) +
  [0, 72, 144, 216, 288].map((turn) => placed(-6, -4, circle(0, -13, 5, '#16242f'), { turn })).join('') +
  circle(-6, -4, 4, '#16242f') +
  inked('M-6 19C10 20 26 12 38 18L40 6C28 0 20 8 14 8Z', '#2b4353', 2.6) +
  stroked('M12 14L13 11M20 13L21 9M28 12L29 8', CREAM, 3);

/**
 * The moon comes first, so the roofs cut off its lower edge.
 */
const MOON_OVER_ROOFS =
  circle(8, -12, 15, '#f6ecc0', LINE, 2.8) +
  circle(3, -16, 3.4, '#d9c890') +
  circle(13, -7, 2.6, '#d9c890') +
  inked('M-36 20L-36 2L-24 -8L-12 2L-12 -4L4 -4L4 6L16 -2L28 6L36 6L36 20Z', '#34506a', 2.8) +
  box(-28, 6, 6, 7, '#ffd27a') +
  box(-6, 4, 6, 7, '#ffd27a') +
  box(14, 8, 6, 7, '#ffd27a');

/**
 * The door's free edge runs from -20 to 26 while the hinge side runs from -28 to 20. That slant
 * makes it stand open, and the light behind stays visible from x = 6 to 16.
 */
const DOOR =
  box(-20, -30, 40, 50, '#16242f', { line: LINE, width: 3 }) +
  filled('M-16 -26L16 -26L16 20L-16 20Z', '#ffe9a0') +
  inked('M-18 -28L6 -20L6 26L-18 20Z', '#8a5a44', 2.8) +
  filled('M-18 -28L-12 -26L-12 21.500L-18 20Z', shadowOf('#8a5a44')) +
  circle(0, 2, 2.8, '#f2c53a');

/**
 * The shackle is drawn before the body, which hides the ends of its legs. Closed, both legs reach
 * y = 0, well below the body's top at -18. Open, the left one still ends behind it at -14, but the
 * right one stops at -38, in the air.
 */
function drawPadlock(isOpen = false): string {
  const shackle = isOpen
    ? 'M-26 -14L-26 -34C-26 -62 24 -62 24 -38'
    : 'M-24 0L-24 -28C-24 -60 24 -60 24 -28L24 0';
  // The same path twice, 20 wide and then 12, leaves a dark edge of 4 px on both sides.
  return (
    stroked(shackle, LINE, 20) +
    stroked(shackle, '#c3ced4', 12) +
    inked(
      'M-42 -8C-42 -16 -36 -18 -30 -18L30 -18C36 -18 42 -16 42 -8L40 44C38 54 -38 54 -40 44Z',
      '#f2b632',
      3.6,
    ) +
    filled(
      'M-42 -8C-42 -16 -36 -18 -30 -18L-14 -18C-20 4 -20 34 -12 51C-28 50 -39 48 -40 44Z',
      shadowOf('#f2b632'),
    ) +
    circle(0, 10, 9, LINE) +
    stroked('M0 14L0 32', LINE, 8)
  );
}

/**
 * Drawn over the closed padlock, with the same trick of two widths for its edge. The open padlock
 * goes without it.
 */
const VINE =
  stroked('M-52 34C-30 20 -16 56 8 34C30 14 40 40 56 20', '#2a5a34', 12) +
  stroked('M-52 34C-30 20 -16 56 8 34C30 14 40 40 56 20', '#5fa348', 7) +
  placed(-30, 28, drawLeaf(26, 9, -30, '#7fc25a')) +
  placed(24, 24, drawLeaf(28, 10, 24, '#7fc25a')) +
  placed(50, 22, drawLeaf(22, 8, 70, '#7fc25a'));

/** A stamp that somebody has pressed on with satisfaction. */
const DONE = placed(50, 50, circle(0, 0, 44, mix(YES, '#0a1a1a', 0.35), CREAM, 5) + drawTick(33), {
  turn: -12,
});

/**
 * The handle goes behind the body and the spout in front of it.
 */
const WATERING_CAN =
  stroked('M-26 -6C-44 -26 -10 -38 -2 -16', LINE, 9) +
  stroked('M-26 -6C-44 -26 -10 -38 -2 -16', '#5fc9bd', 4) +
  inked('M-28 -12L12 -12L16 24L-32 24Z', '#5fc9bd', 3) +
  filled('M-28 -12L-14 -12L-16 24L-32 24Z', shadowOf('#5fc9bd')) +
  inked('M12 6L36 -20L44 -14L15 18Z', '#5fc9bd', 2.8) +
  stroked('M44 -8L48 6M50 -12L58 0M40 -2L42 10', '#bfeaf2', 3.4);

/**
 * This is a definition, not a shape. The lit dot has to carry it in its own defs, because its fill
 * refers to the id 'dot'.
 */
const playFace = gradient('dot', [
  [0, '#b6f06a'],
  [1, '#5fb85a'],
]);

/** Points up, and nods. */
const POINTING_HAND = cycle(8, 1, (phase) =>
  placed(
    30,
    30 - 4 * Math.sin(phase * 2 * Math.PI),
    inked(
      'M-6 -24C-6 -30 4 -30 4 -24L4 -4C12 -8 22 -4 20 4L18 16C16 24 -10 26 -14 18L-20 2C-20 -4 -12 -4 -10 2L-6 8Z',
      '#f4bd93',
      2.8,
    ) +
      filled('M-6 8L-6 -20C-4 -10 -2 6 2 20C-6 22 -12 22 -14 18L-20 2C-20 -4 -12 -4 -10 2Z', '#d98a68') +
      ellipse(4, 24, 14, 5, '#1f9d98'),
  ),
);

/**
 * Shared by every frame that withPlate makes; 180 x 96 is also the size of those pictures, so the
 * plate fills them exactly.
 */
export const MENU_THINGS_SPRITES: Record<string, Drawing> = {
  footPlate: {
    width: 180,
    height: 96,
    content: drawPlate(180, 96, { colour: '#143038', edge: '#3f8f7a', radius: 16, opacity: 0.9 }),
  },
};

/**
 * MENUSX is the right arrow mirrored: flipping sends 0..96 to -96..0, and the shift by 96 brings
 * it back into the picture. The lit PALLINO has radius 9 and half a 2 px line, which just fills
 * its 20 px. In LINGUA the order of the frames is the order of the states: British, then Italian.
 */
export const MENU_THINGS: Record<string, Picture> = {
  SFONDOMENU: still(1280, 720, drawGreenhouse(), { detail: 0.75 }),
  PALLINO: states(20, 20, [
    circle(10, 10, 6, '#0c1a22', '#6f8d9c', 2.4),
    `<defs>${playFace}</defs>${circle(10, 10, 9, 'url(#dot)', CREAM, 2)}`,
  ]),
  MENUDX: still(96, 140, drawLeafArrow()),
  MENUSX: still(96, 140, placed(96, 0, drawLeafArrow(), { mirror: true })),
  PLAY: still(284, 120, drawAnswer(284, 120, '#3f9c5a')),
  UNLOCKALL: still(
    284,
    120,
    drawAnswer(284, 120, '#8a5a9a') + placed(50, 58, drawPadlock(true), { scale: 0.6 }),
  ),
  LUCCHETTO: still(120, 140, placed(60, 80, drawPadlock() + VINE), { margin: 8 }),
  CAPFIN: still(100, 100, DONE),
  LINGUA: states(180, 96, [withPlate(BRITISH), withPlate(ITALIAN)]),
  NEW: still(180, 96, withPlate(SPROUT)),
  PERCENTUALE: still(180, 96, withPlate(BOTTLE)),
  CREDITI: still(180, 96, withPlate(FILM)),
  BACKTITLE: still(180, 96, withPlate(MOON_OVER_ROOFS)),
  QUIT: still(180, 96, withPlate(DOOR)),
  SUPPORTWWW: still(370, 90, drawAnswer(370, 90, '#c9704a') + placed(48, 40, WATERING_CAN, { scale: 0.72 })),
  HAND: { size: [60, 60], animations: { 0: POINTING_HAND } },
};
