// Tolvan's workshop in Davi Town, with a machine in pieces and a telephone that never rings for pleasure.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { flattened } from '../core/composition.ts';
import {
  blurred,
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  inked,
  linedBox,
  placed,
  stroked,
} from '../core/drawing.ts';
import type { Box } from '../core/geometry.ts';
import { beam, halo, wash } from '../core/light.ts';
import { HERO } from '../figure/costumes.ts';
import { drawBush, drawLeaf } from '../nature/foliage.ts';
import { BRICKS, drawBricks } from '../rooms/bricks.ts';
import { ORANGE_BOTTLE } from '../rooms/chapter1/break-room-things.ts';
import { drawCoil, drawGear, RECEIVER } from './scenery.ts';

/**
 * Builds the workshop as one SVG string out of small painters and ready-made strings, joined from
 * back to front because later markup covers earlier markup. Machine, door, phone, lamp and loose
 * parts are drawn around their own 0,0 and moved into place by drawWorkshopRoom; the basin is
 * written directly in room coordinates. The view given to that function affects the bricks and
 * decides whether the window is drawn. drawBenchFront stays apart, so that a scene can put people
 * between the room and the bench.
 */
const WOOD = '#8f5a44';
const STEEL = '#aebbc4';

/** Roofs of the town before the evening sky. */
function drawDusk(x: number, y: number, w: number, h: number): string {
  // left and top count from the pane's corner. The walls run down to the pane's lower edge, and
  // the ridge rises above top by 0.34 of the width: about 33 for a house 96 wide.
  const roof = (left: number, top: number, width: number, colour: string) =>
    filled(
      `M${x + left} ${y + h}V${y + top}L${x + left + width / 2} ${y + top - width * 0.34}L${x + left + width} ${y + top}V${y + h}Z`,
      colour,
    );
  // Needs to be drawn after the roofs, or they would cover the light.
  const lit = (left: number, top: number) => box(x + left, y + top, 13, 16, '#ffdb8a', { radius: 1 });
  // The clip cuts off what sticks out: the first roof starts 20 left of the pane, and another ends
  // at 366 while the pane is 330 wide. The pale, higher roofs come first and the dark, lower ones
  // after them, which gives depth. The id 'pane' is fixed, so two windows in one document would
  // share it.
  return (
    `<clipPath id="pane"><rect x="${x}" y="${y}" width="${w}" height="${h}"/></clipPath><g clip-path="url(#pane)">` +
    wash('dusk', x, y, w, h, [
      [0, '#5b4b90'],
      [0.38, '#c8608a'],
      [0.66, '#f9a46c'],
      [1, '#ffe3a2'],
    ]) +
    halo('sunset', x + w * 0.66, y + h * 0.66, 190, '#fff3c4', 0.95) +
    circle(x + w * 0.66, y + h * 0.66, 32, '#fff6cf') +
    filled(`M${x} ${y + h * 0.34}q70 -22 150 -6q60 -16 120 4l0 8q-140 -14 -270 4Z`, '#f2a08c', 0.6) +
    filled(`M${x + 190} ${y + h * 0.2}q70 -16 150 -2l0 8q-90 -10 -150 2Z`, '#e58aa0', 0.5) +
    roof(-20, h * 0.8, 120, '#8a5a86') +
    roof(84, h * 0.74, 96, '#7d5080') +
    roof(236, h * 0.82, 130, '#8a5a86') +
    roof(20, h * 0.92, 130, '#5b3c66') +
    roof(160, h * 0.88, 110, '#65426c') +
    lit(58, h * 0.9) +
    lit(96, h * 0.93) +
    lit(206, h * 0.9) +
    '</g>'
  );
}

/** The window that the evening comes through. Two pots on its sill, one of them has been forgotten. */
function drawWindow(x: number, y: number, w: number, h: number): string {
  // The strokes are centred on this outline, so the wood covers the rim of the dusk, 12 deep on
  // each side for the widest one.
  const frame = `M${x} ${y}H${x + w}V${y + h}H${x}Z`;
  // Each bar is stroked dark and wide, then lighter and narrower, which leaves an even edge. The
  // bush is drawn before its pot, so that the stems vanish behind the rim.
  return (
    drawDusk(x, y, w, h) +
    stroked(frame, shadowOf(WOOD, 0.7), 24) +
    stroked(frame, WOOD, 17) +
    stroked(`M${x - 5} ${y + h + 5}V${y - 5}H${x + w + 5}`, lightOf(WOOD, 0.3), 3, 0.7) +
    stroked(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h * 0.42}H${x + w}`, shadowOf(WOOD, 0.5), 12) +
    stroked(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h * 0.42}H${x + w}`, WOOD, 7) +
    linedBox(x - 26, y + h + 6, w + 52, 17, lightOf(WOOD, 0.16), 3) +
    placed(
      x + 44,
      y + h - 24,
      drawBush({ seed: 4, leaves: 7, length: 54, width: 11, colour: '#4f8a5a', rib: false }),
    ) +
    placed(
      x + 44,
      y + h + 6,
      inked('M-19 -32L19 -32L14 0L-14 0Z', '#c9704a', 2.4) +
        filled('M-19 -32L-7 -32L-6 0L-14 0Z', shadowOf('#c9704a')),
    )
  );
}

/** Every tool has its shadow on the board; one shadow is alone, and the hero wears what is missing. */
function drawToolBoard(x: number, y: number): string {
  // 0,0 is at the open jaw and size is the distance to the ring. Spanners of 62, 50 and 40
  // therefore hang with their jaws in one row and end at different heights.
  const spanner = (dx: number, size: number) =>
    placed(
      x + dx,
      y + 38,
      stroked(`M0 0L0 ${size}`, LINE, 12) +
        stroked(`M0 0L0 ${size}`, STEEL, 6) +
        inked(
          'M-12 -8C-12 -18 -4 -20 -4 -14L-4 -6L4 -6L4 -14C4 -20 12 -18 12 -8C12 0 6 4 0 4C-6 4 -12 0 -12 -8Z',
          STEEL,
          2.4,
        ) +
        circle(0, size, 9, STEEL, LINE, 2.6) +
        circle(0, size, 3.4, '#5a4148'),
    );
  // The handle covers 0 to 34 and the blade goes on to 74. The blade is drawn first, so the handle
  // covers its upper end.
  const driver = (dx: number, colour: string) =>
    placed(
      x + dx,
      y + 32,
      stroked('M0 34L0 74', LINE, 7) +
        stroked('M0 34L0 74', '#d5dee2', 3) +
        inked('M-7 0C-3 -3 3 -3 7 0L6 34L-6 34Z', colour, 2.6) +
        filled('M-7 0C-5 -2 -3 -2 -2 -2L-2 34L-6 34Z', shadowOf(colour)),
    );
  // The holes form 12 columns and 4 rows. The last one, i = 47, is in column 11 and row 3, at
  // 271.3 and 117, still inside the board of 286 by 136. The flat brown shape after the drivers is
  // a shadow without a tool; it spans 84 to 97, between the driver at 60 and the spanner at 128.
  return (
    linedBox(x, y, 286, 136, '#a8705a', 5) +
    Array.from({ length: 48 }, (_, i) =>
      circle(x + 15 + (i % 12) * 23.3, y + 18 + Math.floor(i / 12) * 33, 1.9, '#6f4238'),
    ).join('') +
    driver(30, '#d8503f') +
    driver(60, '#3f8fb0') +
    filled(
      `M${x + 84} ${y + 31}L${x + 97} ${y + 31}L${x + 95} ${y + 66}L${x + 92} ${y + 66}L${x + 92} ${y + 106}L${x + 89} ${y + 106}L${x + 89} ${y + 66}L${x + 86} ${y + 66}Z`,
      '#7f4d40',
    ) +
    spanner(128, 62) +
    spanner(160, 50) +
    spanner(190, 40) +
    placed(
      x + 240,
      y + 42,
      stroked('M0 6L0 70', LINE, 12) +
        stroked('M0 6L0 70', '#d9a05a', 7) +
        inked('M-26 -10L14 -12C22 -10 26 -4 30 2L14 4L14 10L-26 10Z', STEEL, 2.6),
    )
  );
}

/** Counter under the window, with the basin in which he has just washed his hands. The tap is still running. */
function drawBasin(): string {
  const white = '#e8ebe2';
  // The bowl is in two pieces with the counter top between them: the lower piece goes behind the
  // top, the rim in front of it. The cupboard starts at x -30, so its left edge stays outside the
  // picture. The tap is a dark stroke, a steel stroke and a shine, and the water follows so that
  // it runs in front of the bowl.
  return (
    linedBox(-30, 432, 410, 190, '#7f5468', 4) +
    box(-30, 432, 410, 20, shadowOf('#7f5468', 0.3)) +
    linedBox(22, 470, 150, 140, '#8d6074', 4) +
    linedBox(186, 470, 150, 140, '#8d6074', 4) +
    circle(158, 540, 6, HERO.mustard, LINE, 2) +
    circle(200, 540, 6, HERO.mustard, LINE, 2) +
    inked('M120 432L128 470C132 486 296 486 300 470L308 432Z', shadowOf(white, 0.12), 3) +
    linedBox(-34, 418, 424, 18, lightOf(WOOD, 0.22), 4) +
    inked('M104 408L324 408L320 426L108 426Z', white, 3) +
    filled('M104 408L150 408L152 426L108 426Z', shadowOf(white, 0.2)) +
    stroked('M236 412L236 372C236 346 276 346 276 374L276 380', LINE, 17) +
    stroked('M236 412L236 372C236 346 276 346 276 374L276 380', STEEL, 10) +
    stroked('M233 400L233 374C233 356 250 350 262 356', '#f2f8f8', 2.6, 0.8) +
    inked('M218 392L254 392L254 400L218 400Z', '#d8503f', 2.4) +
    stroked('M276 388L275 416', '#c4f0f6', 8, 0.95) +
    stroked('M274 390L273 414', '#ffffff', 2.4) +
    placed(
      352,
      416,
      inked('M-20 0C-22 -14 22 -14 20 0Z', '#8fd0a0', 2.4) + ellipse(2, -8, 8, 2.4, '#dff6dc'),
    ) +
    stroked('M338 402q4 -7 9 -3M354 397q3 -8 9 -4', '#ffffff', 2.4, 0.8)
  );
}

/** A drink machine, opened like a patient. 0,0 is the floor under its middle. */
function drawOpenMachine(): string {
  const red = '#c8503f';
  const inside = '#2b3448';
  // x and y are the left foot of the first loop, and the next loops follow every 9. All the
  // outlines are drawn before all the bright wires; in a single pass, each new outline would cut
  // across the wire before it.
  const coil = (x: number, y: number) =>
    Array.from({ length: 5 }, (_, i) => stroked(`M${x + i * 9} ${y}c-5 -20 13 -20 8 0`, LINE, 6)).join('') +
    Array.from({ length: 5 }, (_, i) => stroked(`M${x + i * 9} ${y}c-5 -20 13 -20 8 0`, '#c9d3d9', 2.6)).join(
      '',
    );
  // y is the upper edge. Coils stand 2 above it, as with the shelf at -288 and its coils at -290,
  // so a shelf and its goods must move together.
  const shelf = (y: number) => linedBox(-84, y, 168, 8, '#6d7f92', 2);
  // Case, dark inside and glow come first, then the shelves, then what stands on them. The yellow
  // cable is near the end because it leaves the case: the right wall is at 112 and the cable runs
  // on to 196, close to the floor.
  return (
    contactShadow(150) +
    inked('M-112 -376L112 -376L112 -8L-112 -8Z', red, 4) +
    filled('M-112 -376L-82 -376L-82 -8L-112 -8Z', shadowOf(red)) +
    filled('M96 -376L112 -376L112 -8L96 -8Z', lightOf(red, 0.3)) +
    linedBox(-92, -356, 184, 262, inside, 4) +
    halo('inside', 0, -300, 110, '#ffe6a8', 0.5, 90) +
    shelf(-288) +
    shelf(-220) +
    shelf(-152) +
    coil(-66, -290) +
    coil(12, -290) +
    coil(-66, -222) +
    placed(36, -222, ORANGE_BOTTLE, { scale: 0.94 }) +
    coil(-30, -154) +
    placed(-52, -154, ORANGE_BOTTLE, { scale: 0.94, turn: -14 }) +
    linedBox(-92, -84, 184, 62, mix(inside, '#4f5f80', 0.4), 4) +
    linedBox(-70, -74, 60, 42, '#8a96a4', 6) +
    stroked('M-10 -56C16 -70 24 -30 52 -50M-10 -46C20 -40 20 -70 56 -64', '#3fb0a0', 4) +
    stroked('M40 -60C90 -90 120 -40 150 -4C166 6 190 2 196 -6', LINE, 8) +
    stroked('M40 -60C90 -90 120 -40 150 -4C166 6 190 2 196 -6', '#f2b632', 4) +
    box(-98, -8, 30, 10, '#2b3040') +
    box(68, -8, 30, 10, '#2b3040')
  );
}

/** Its door leans on the wall; somebody has painted a happy bottle on it. */
const MACHINE_DOOR = placed(
  0,
  0,
  contactShadow(84, 10) +
    inked('M-84 -350L84 -350L84 0L-84 0Z', '#d9604a', 4) +
    filled('M-84 -350L-62 -350L-62 0L-84 0Z', shadowOf('#d9604a')) +
    linedBox(-66, -332, 96, 220, '#9fc4cc', 5) +
    filled('M-62 -180L10 -328L26 -328L26 -290L-62 -130Z', '#ffffff', 0.4) +
    linedBox(42, -320, 30, 44, '#20303c', 3) +
    Array.from({ length: 9 }, (_, i) =>
      box(44 + (i % 3) * 10, -262 + Math.floor(i / 3) * 11, 7, 8, '#f3e6c8', { radius: 1.5 }),
    ).join('') +
    linedBox(46, -212, 22, 6, '#20303c', 2) +
    linedBox(-60, -92, 120, 52, '#7a2f38', 6),
  { turn: -7 },
);

/** What comes out of a machine, in the order in which it will go back. */
const PARTS_ON_THE_FLOOR =
  filled('M-250 8L-200 -52L190 -56L250 4C120 22 -130 24 -250 8Z', '#6f8f9a', 0.95) +
  filled('M-250 8C-130 24 120 22 250 4L252 12C120 32 -130 34 -252 16Z', '#3f5a68') +
  placed(-176, -8, drawGear(20)) +
  placed(-126, -14, drawGear(12, STEEL)) +
  placed(-98, 0, drawCoil(), { scale: 0.7 }) +
  placed(14, -4, ORANGE_BOTTLE, { turn: 86 }) +
  placed(80, 0, inked('M-22 -20L22 -20L26 0L-26 0Z', '#8a96a4', 2.4) + stroked('M-14 -10H14', '#e8f0f2', 3)) +
  [134, 152, 168].map((x, i) => circle(x, -14 + (i % 2) * 8, 4.6, '#d5dee2', LINE, 2)).join('') +
  placed(
    198,
    -8,
    stroked('M-20 0L16 -6', LINE, 8) +
      stroked('M-20 0L16 -6', '#d5dee2', 4) +
      placed(-26, 1, box(-14, -5, 26, 11, '#d8503f', { radius: 4, line: LINE, width: 2.2 }), { turn: -8 }),
  );

/** It jumps on its hook. */
const RINGING_PHONE =
  halo('ring', 0, -10, 190, '#ffe9a0', 0.75) +
  stroked('M34 46C70 70 24 92 52 118C74 140 30 150 40 172', LINE, 8) +
  stroked('M34 46C70 70 24 92 52 118C74 140 30 150 40 172', '#d8404a', 4) +
  linedBox(-46, -50, 92, 122, '#a8333f', 16) +
  filled('M-46 -34C-46 -44 -40 -50 -30 -50L-24 -50L-24 72L-30 72C-40 72 -46 66 -46 56Z', '#7a2336') +
  circle(4, 24, 27, '#f6e8c4', LINE, 3) +
  Array.from({ length: 9 }, (_, i) => {
    // Nine holes at steps of 40 degrees make a full turn. They lie 18 from the middle of the dial,
    // so with their own radius of 3.6 they reach 21.6, inside the disc of 27.
    const turn = (i * Math.PI) / 4.5;
    return circle(4 + Math.cos(turn) * 18, 24 + Math.sin(turn) * 18, 3.6, '#6a3a40');
  }).join('') +
  circle(4, 24, 7, '#d8404a', LINE, 2) +
  placed(0, -72, placed(0, 0, RECEIVER, { turn: 90, scale: 1.5 }), { turn: -10 }) +
  stroked('M-70 -112L-88 -132M-84 -82L-108 -90M70 -118L88 -140M84 -88L108 -98M0 -134L0 -162', '#fff3bc', 7);

/** He has never torn off July. */
const CALENDAR =
  linedBox(-42, -54, 84, 108, '#fff4d8', 3) +
  box(-36, -48, 72, 52, '#7fd0e0') +
  box(-36, -18, 72, 22, '#f2d79a') +
  filled('M-36 -24H36V-14H-36Z', '#2f9fc0') +
  stroked('M8 0L2 -30', LINE, 2.6) +
  filled('M-16 -26C-12 -42 14 -44 20 -30Z', '#e2483f') +
  circle(-20, -36, 6, '#fff3b0') +
  Array.from({ length: 15 }, (_, i) =>
    box(-34 + (i % 5) * 14.5, 12 + Math.floor(i / 5) * 13, 10, 8, '#d9c8a0', { radius: 1 }),
  ).join('') +
  circle(-0.5, 29, 9, 'none', '#d8404a', 3);

/**
 * 0,0 is the middle of the lower rim, and the cord goes up from there to -120. The room puts the
 * lamp at y 10 and its glow 60 lower, at y 70, so the light seems to fall from the shade.
 */
const LAMP =
  stroked('M0 -120L0 -40', LINE, 5) +
  inked('M-56 0C-50 -30 -20 -44 0 -44C20 -44 50 -30 56 0Z', '#2f7f79', 3.4) +
  filled('M-56 0C-50 -30 -20 -44 0 -44C-20 -34 -28 -18 -28 0Z', shadowOf('#2f7f79')) +
  ellipse(0, 2, 40, 7, '#fff3c0');

/**
 * The height is that of the painted wall, not of the picture: below 600 there is floor and no
 * brick.
 */
const WHOLE: Box = { x: 0, y: 0, width: 1280, height: 600 };

/**
 * Everything but the people. The light falls in from the left and leaves the right to the lamp.
 * `view` is the part that will be seen.
 */
export function drawWorkshopRoom(view = WHOLE): string {
  // Four columns and three rows of one tile. Tile 5 is in column 1 and row 1, at x BRICKS.width
  // and y BRICKS.height - 60. The start at -60 lets the first row begin above the picture, and the
  // opacity lets the wall's colours show through.
  const bricks = Array.from({ length: 12 }, (_, i) => ({
    sprite: 'bricks',
    x: (i % 4) * BRICKS.width,
    y: Math.floor(i / 4) * BRICKS.height - 60,
    opacity: 0.62,
  }));
  // The order is the depth of the room. The wall reaches down to 600 and the floor starts at 560,
  // so no gap can open between them. The pane ends at 64 + 330 = 394, so a view that starts at 500
  // can do without the window. The beams come after board and basin and lie over them as light;
  // calendar, machine and phone come later and keep their full colour. The loose parts follow the
  // machine because they lie in front of it.
  return (
    wash('wall', 0, 0, 1280, 600, [
      [0, '#6f4560'],
      [0.5, '#a8676c'],
      [1, '#b87a6c'],
    ]) +
    flattened(bricks, { bricks: drawBricks(8) }, view) +
    wash('floor', 0, 560, 1280, 160, [
      [0, '#8a5a58'],
      [1, '#4a3044'],
    ]) +
    box(0, 548, 1280, 14, '#5f3a4c') +
    stroked('M0 604H1280M0 662H1280', '#5f3a4c', 3, 0.6) +
    halo('evening', 250, 210, 520, '#ffb87a', 0.55, 420) +
    (view.x < 400 ? drawWindow(64, 62, 330, 270) : '') +
    drawToolBoard(520, 40) +
    linedBox(868, 150, 170, 12, WOOD, 3) +
    ['#3f8f9a', '#e0a04a', '#d8503f']
      .map((colour, i) => linedBox(880 + i * 50, 104 + (i % 2) * 10, 40, 46 - (i % 2) * 10, colour, 4))
      .join('') +
    drawBasin() +
    beam(
      'beam1',
      [
        [100, 60],
        [220, 60],
        [760, 620],
        [520, 640],
      ],
      '#ffd79a',
      0.26,
    ) +
    beam(
      'beam2',
      [
        [240, 60],
        [390, 60],
        [1030, 600],
        [800, 620],
      ],
      '#ffd79a',
      0.24,
    ) +
    placed(462, 112, CALENDAR, { turn: -3 }) +
    placed(1000, 590, MACHINE_DOOR) +
    placed(828, 596, drawOpenMachine()) +
    placed(828, 10, halo('lamplight', 0, 60, 260, '#ffe2a0', 0.5) + LAMP) +
    placed(900, 648, PARTS_ON_THE_FLOOR) +
    placed(1146, 262, RINGING_PHONE)
  );
}

/** Close to the camera, and out of focus: the vice on the bench, and a plant that gets on well. */
export const drawBenchFront = (): string =>
  blurred(
    'front',
    4,
    filled('M1010 720L1020 676L1290 660L1290 720Z', '#2a1a2c') +
      filled('M1120 674L1120 630L1104 630L1104 604L1190 600L1190 626L1174 628L1176 672Z', '#241626') +
      placed(
        -6,
        730,
        drawLeaf(250, 42, 24, '#2a2238', { lined: false, rib: false }) +
          drawLeaf(210, 38, 58, '#31263f', { lined: false, rib: false }) +
          drawLeaf(190, 34, -6, '#241a30', { lined: false, rib: false }),
      ),
  );
