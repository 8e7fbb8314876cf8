// Center Two, the bottling hall: its background as data, and the looks of what stands there.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { type Picture, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET, PANEL } from '../corridor-set.ts';
import { CENTER_TWO_SET } from './center-two-set.ts';
import {
  DANGERS,
  DARK_STEEL,
  DIAMOND_LAMP,
  drawBarrel,
  drawCarton,
  drawDangerSign,
  drawFloorGrate,
  drawLockLamp,
  drawPallet,
  drawSteelGate,
  NIGHT,
  RUST,
  STEEL,
  TIRED_TUBE,
} from './processing-things.ts';

/**
 * Describes the hall as data: two lists of placed sprites for the background and the nearer layer,
 * and a table of pictures for the things that stand in it. The sprite table comes first because
 * its keys decide which names the lists may use. The drawing functions return markup around a
 * local origin, and are nested through placed, so a bottle serves the line as well as the torn
 * carton. Everything meets in the picture table at the end, where each drawing gets its size and
 * margin.
 */
export const CENTER_TWO_SPRITES = { ...withDetail(1, CENTER_TWO_SET), plainPanel: CORRIDOR_SET.plainPanel };
/**
 * Sprite names are checked against the table above, so a renamed key there fails to compile here;
 * the names added by hand do not come from that table. Callbacks below state Pieces[number] as
 * their result to keep the sprite name from widening to string.
 */
type Pieces = Placement<keyof typeof CENTER_TWO_SPRITES | 'glow' | 'cone' | 'fade' | 'fadeDown' | 'steam'>[];

/**
 * The strip, the filling pipe, the right fade and the picture size follow this width. Panels,
 * pillars, lamps and trails have positions of their own and must be moved by hand if it changes.
 */
const WIDTH = 2200;

/**
 * Runs from back to front: the strip fills the whole area and would hide the rest if it came
 * later, while the fades have to darken what is before them. Every second panel is mirrored, so
 * that equal edges meet. Each lamp position is the middle of its two glows, hence the offsets of
 * half their widths: for 420 the large one spans 40 to 800 and the one on the floor 160 to 680.
 */
const background: Pieces = [
  { sprite: 'bottlingStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 7 }, (_, i): Pieces[number] => ({
    sprite: 'plainPanel',
    x: i * PANEL.width,
    y: PANEL.top,
    mirror: i % 2 === 1,
    tint: '#b3bdf4',
    opacity: 0.8,
  })),
  { sprite: 'fillingPipe', x: 0, y: 104, width: WIDTH, height: 52 },
  { sprite: 'bottleWindow', x: 940, y: 196 },
  { sprite: 'trailUp', x: 560, y: 100 },
  { sprite: 'trailOver', x: 1400, y: 226 },
  { sprite: 'trailUp', x: 1610, y: 100, mirror: true },
  { sprite: 'trailOver', x: 40, y: 190, mirror: true },
  ...[596, 1380, 2130].map((x): Pieces[number] => ({ sprite: 'bottlingPillar', x, y: 0 })),
  { sprite: 'slimeSpot', x: 700, y: 590 },
  { sprite: 'slimeSpot', x: 1500, y: 606, mirror: true },
  ...[420, 1060, 1700].flatMap(
    (x, i): Pieces => [
      {
        sprite: 'glow',
        x: x - 380,
        y: 210,
        width: 760,
        height: 460,
        tint: i === 1 ? '#d6f0b0' : '#b9dcff',
        opacity: 0.42,
      },
      { sprite: 'glow', x: x - 260, y: 582, width: 520, height: 110, tint: '#d0ecff', opacity: 0.36 },
    ],
  ),
  { sprite: 'glow', x: 1820, y: 200, width: 420, height: 460, tint: '#d0c9ff', opacity: 0.35 },
  { sprite: 'steam', x: 1100, y: 380 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 230, opacity: 0.55 },
  { sprite: 'fade', x: 0, y: 0, width: 130, height: 720, opacity: 0.45 },
  { sprite: 'fade', x: WIDTH - 130, y: 0, width: 130, height: 720, opacity: 0.45, mirror: true },
];

/**
 * Wider than the hall by 455, since a layer that moves faster needs more picture for the same
 * walk. Nine railings at steps of 300 reach from 0 to 2720 and so cover it; each is 320 wide and
 * overlaps the next by 20, which hides the joint.
 */
const FRONT_WIDTH = 2655;

/** It moves faster than the hall: pipes above, a railing below, nothing between. */
const front: Pieces = [
  { sprite: 'nearPipes', x: 690, y: 0 },
  { sprite: 'nearHose', x: -40, y: 0 },
  { sprite: 'nearPipes', x: 1760, y: 0, mirror: true },
  { sprite: 'nearHose', x: 2290, y: 0, mirror: true },
  ...Array.from({ length: 9 }, (_, i): Pieces[number] => ({ sprite: 'nearRailing', x: i * 300, y: 646 })),
];

/**
 * Used for the bottles' contents, the jet under the nozzle and the puddle, so that they read as
 * one liquid.
 */
const GLASS = '#4fa35a';

/** 26 wide, 78 high; 0,0 is where it stands. `full` is the share that has arrived in it. */
function drawBottle(full: number, colour = GLASS): string {
  // The surface of the liquid, measured upwards from the foot: -29 for a half-full bottle and -54
  // for a full one. At 0 the fill is left out altogether, since the formula would still leave a
  // thin layer at -4.
  const level = -4 - 50 * full;
  // Shade, shine and label come after the liquid because they lie on the glass in front of it. The
  // cap appears only when full is exactly 1; anything less leaves the bottle open.
  return (
    furniture(
      'M-12 0L-12 -46C-12 -58 -5 -58 -5 -68L-5 -76L5 -76L5 -68C5 -58 12 -58 12 -46L12 0Z',
      lightOf(colour, 0.5),
      2,
    ) +
    (full ? filled(`M-11 -1L-11 ${level}L11 ${level}L11 -1Z`, colour) : '') +
    filled('M-11 -1L-11 -46C-11 -50 -9 -54 -7 -58L-6 -1Z', shadowOf(colour, 0.4), 0.6) +
    box(5, -44, 3, 36, '#ffffff', { radius: 1.5, opacity: 0.7 }) +
    box(-6, -81, 12, 7, full === 1 ? '#e0a83a' : 'none', {
      radius: 2,
      line: full === 1 ? NIGHT : '',
      width: 1.6,
    }) +
    box(-11, -32, 22, 15, '#fff3d0') +
    circle(0, -24.5, 4, '#5f9a4a')
  );
}

/** It stopped in the middle of a bottle, and of a shift. */
function drawBottlingLine(): string {
  // x is the middle of the nozzle. Its tip ends at 142, which is also the height of a bottle's
  // mouth: the belt at 218 less 76.
  const nozzle = (x: number) =>
    linedBox(x - 9, 92, 18, 34, '#a9b6d8', 3) +
    filled(`M${x - 7} 126L${x + 7} 126L${x + 3} 142L${x - 3} 142Z`, DARK_STEEL) +
    circle(x, 104, 4, '#e0603a', NIGHT, 1.8);
  // Thirteen rollers from x 26 to 434 stay inside the 460 of the belt, at half its height.
  const rollers = Array.from(
    { length: 13 },
    (_, i) =>
      circle(26 + i * 34, 232, 11, '#b9c6e2', outlineOf(STEEL), 2.2) +
      circle(26 + i * 34, 232, 3.4, DARK_STEEL),
  ).join('');
  // Starts 2 above the lower edge of the belt, so no gap opens between them; the foot plate sticks
  // out 6 on both sides.
  const leg = (x: number) => linedBox(x, 244, 17, 52, DARK_STEEL, 2) + linedBox(x - 6, 290, 29, 8, STEEL, 2);
  // The step of 42 is tied to the nozzles at 86, 212, 296 and 380, which stand exactly over the
  // second, fifth, seventh and ninth bottle. The ninth, at 380, is the half-full one, and the jet
  // drawn below aims at it. Change one of these and the others have to follow.
  const bottles = Array.from({ length: 9 }, (_, i) => placed(44 + i * 42, 218, drawBottle(i < 8 ? 1 : 0.5)));
  // The posts come first so that the cabinet and the belt cover their ends. The belt follows the
  // bottles and hides the lower edge of their outlines.
  return (
    placed(230, 296, contactShadow(230, 0, 0, 0.18)) +
    linedBox(24, 30, 16, 196, DARK_STEEL, 2) +
    linedBox(420, 30, 16, 196, DARK_STEEL, 2) +
    linedBox(4, 10, 452, 62, STEEL, 8) +
    filled('M6 18C6 14 9 12 12 12L70 12L70 70L12 70C9 70 6 68 6 64Z', shadowOf(STEEL, 0.26)) +
    box(90, 16, 350, 4, '#ffffff', { radius: 2, opacity: 0.5 }) +
    box(92, 28, 120, 32, NIGHT, { radius: 5 }) +
    stroked('M102 44L130 44L138 34L148 54L156 44L202 44', '#ff8a5a', 3) +
    [244, 272, 300]
      .map((x, i) => circle(x, 44, 9, ['#5a3a4c', '#ff5a48', '#3a5a44'][i], NIGHT, 2.4))
      .join('') +
    placed(
      392,
      41,
      furniture('M-30 -16L30 -16L30 16L-30 16Z', '#fff3d0', 2) +
        stroked('M-20 6C-8 -14 8 -14 20 6M-14 8L14 8', '#5f9a4a', 4),
    ) +
    linedBox(8, 72, 444, 22, '#6fa5c0', 8) +
    box(12, 76, 436, 5, '#d0ecf8', { radius: 2 }) +
    [86, 212, 296, 380].map(nozzle).join('') +
    filled('M377 142L383 142L382 168L378 168Z', GLASS) +
    bottles.join('') +
    linedBox(0, 218, 460, 28, STEEL, 5) +
    rollers +
    leg(30) +
    leg(222) +
    leg(412) +
    filled('M418 246C422 262 414 272 420 286C428 276 430 262 428 246Z', GLASS, 0.9) +
    ellipse(424, 294, 30, 4, GLASS, 0.85)
  );
}

/** The bottle means it. The trail across its face came later. */
function drawWelcomeBoard(): string {
  const green = '#7fcf5a';
  // Stroked twice further down, once broad and once as a thin gloss shifted by 1 and -3, so both
  // keep the same course.
  const trail = 'M14 112C38 98 54 118 84 102C112 86 98 64 126 58C152 52 160 76 188 62';
  // Drawn around its own 0,0 so that it can be tilted and scaled as a whole. The arms are stroked
  // dark at 9 and then green at 4.6, which leaves an outline of 2.2 on each side.
  const bottle =
    furniture(
      'M-24 46L-24 -8C-24 -26 -10 -26 -10 -42L-10 -52L10 -52L10 -42C10 -26 24 -26 24 -8L24 46C24 52 -24 52 -24 46Z',
      green,
      2.4,
    ) +
    filled(
      'M-24 46L-24 -8C-24 -22 -15 -25 -11 -34C-10 -20 -14 0 -12 49C-18 49 -24 49 -24 46Z',
      shadowOf(green, 0.36),
    ) +
    box(-12, -60, 24, 11, '#e0603a', { radius: 3, line: NIGHT, width: 2 }) +
    circle(-8, 2, 6, '#fffdf2', NIGHT, 2) +
    circle(10, 2, 6, '#fffdf2', NIGHT, 2) +
    circle(-6, 3, 2.6, NIGHT) +
    circle(12, 3, 2.6, NIGHT) +
    filled('M-10 16C-4 32 12 32 16 15Z', '#5a1230', 1) +
    stroked('M24 6C38 -2 38 -20 46 -28', NIGHT, 9) +
    stroked('M24 6C38 -2 38 -20 46 -28', green, 4.6) +
    circle(47, -31, 7, '#fffdf2', NIGHT, 2.2) +
    stroked('M-24 12C-34 20 -34 28 -28 36', NIGHT, 9) +
    stroked('M-24 12C-34 20 -34 28 -28 36', green, 4.6);
  // The straps begin at y -22, above the board, and depend on the margin of 24 that the picture is
  // given. The trail comes after the bottle and the numeral because it runs across both.
  return (
    stroked('M36 -22L36 6M164 -22L164 6', NIGHT, 4) +
    linedBox(2, 4, 196, 134, '#f2c24a', 10) +
    box(6, 8, 28, 126, shadowOf('#f2c24a', 0.24), { radius: 7 }) +
    box(14, 16, 172, 110, '#fff6dc', { radius: 6 }) +
    placed(64, 76, bottle, { scale: 0.92, turn: -4 }) +
    words(146, 106, '2', { size: 92, colour: '#c8503a' }) +
    stroked(trail, '#8fbf6a', 15, 0.62) +
    stroked('M62 112L62 128M122 66L122 88', '#8fbf6a', 9, 0.62) +
    placed(1, -3, stroked(trail, '#e6f2c8', 2.4, 0.6))
  );
}

const drawBarrelPallet = (): string => {
  // Signs are taken by position, so their order in DANGERS decides which barrel carries which, and
  // there must be at least four.
  const signs = Object.values(DANGERS);
  const colours = ['#c8a03a', '#5f8ab0', '#a85a6a', '#6a9a5a'];
  // Rust and sign are handed into the barrel and therefore scale with it. Only the third barrel
  // rusts. The positions count from the pallet's origin at y 198, so -26 means 172.
  const barrel = (i: number, x: number, y: number) =>
    placed(x, y, drawBarrel(colours[i], (i === 2 ? RUST : '') + drawDangerSign(2, -37, 33, signs[i])), {
      scale: 1.06,
    });
  return (
    placed(0, 198, drawPallet(180)) +
    placed(0, 198, barrel(0, 48, -26) + barrel(1, 130, -26) + barrel(2, 54, -110) + barrel(3, 126, -109))
  );
};

const bottleNeck = (x: number, y: number, turn: number) => placed(x, y, drawBottle(0), { turn, scale: 0.62 });

/** Cartons of empty bottles. One has been opened from inside. */
function drawBottlePallet(width: number, torn: boolean): string {
  // Half of the width left after a border of 6 on both sides: 84 for a pallet of 180, 69 for one
  // of 150. The upper cartons are 4 narrower and overlap each other by 4.
  const half = (width - 12) / 2;
  // The order makes the depth: dark inside, then the bottle necks, then a strip of carton that
  // hides their lower ends. The shapes have a fixed size of up to 76 and suit the pallet of 180,
  // where they fall within the upper right carton.
  const hole = placed(
    width - 10 - half,
    26,
    filled('M8 58L16 18L30 30L38 10L52 26L64 14L72 34L70 60L58 70L44 62L28 72Z', '#5a3a34') +
      bottleNeck(28, 66, -16) +
      bottleNeck(48, 68, 8) +
      filled('M8 58L16 72L28 64L40 74L56 66L70 60L72 76L8 76Z', shadowOf('#c99a66', 0.1)),
  );
  return (
    placed(0, 198, drawPallet(width)) +
    placed(6, 100, drawCarton(half, 74)) +
    placed(6 + half, 100, drawCarton(half, 74, 0.1)) +
    placed(12, 26, drawCarton(half - 4, 74, 0.06)) +
    placed(width - 8 - half, 26, drawCarton(half - 4, 74)) +
    (torn ? hole : placed(width * 0.3, 2, drawCarton(half * 0.9, 24, 0.04)))
  );
}

/**
 * The bite is not cut out but painted over the carton in a wall-like blue, so the box depends on a
 * background of about that colour. The patch reaches past the carton's right edge to cover its
 * outline, and the stroke then redraws the torn edge.
 */
const drawBittenBox = (): string =>
  placed(45, 78, contactShadow(46)) +
  placed(2, 4, drawCarton(86, 74)) +
  filled(
    'M60 2L92 2L92 40C86 42 84 36 80 38C78 32 72 34 72 28C66 28 68 20 62 18C64 12 58 8 60 2Z',
    '#5a6494',
  ) +
  stroked(
    'M60 4C58 8 64 12 62 18C68 20 66 28 72 28C72 34 78 32 80 38C84 36 86 42 88 40',
    outlineOf('#c99a66'),
    2.6,
  ) +
  filled('M58 44C62 52 58 60 62 66L66 46Z', '#b9dc7a', 0.8);

/**
 * Shared by both states of PORTAPC3, which therefore differ in nothing but the lamp.
 */
const GATE = drawSteelGate(200, '3');

export const CENTER_TWO_PICTURES = {
  FONDOPC2: still(WIDTH, 720, background),
  PPPC2: still(FRONT_WIDTH, 720, front),
  LUCEPISCINE: TIRED_TUBE,
  NEONPISCINE2: DIAMOND_LAMP,
  PORTATORNAPC1: still(150, 380, drawSteelGate(150, '1'), { margin: 6 }),
  PORTAPC3: states(
    200,
    380,
    [
      [GATE, drawLockLamp(100, 22, 'red')],
      [GATE, drawLockLamp(100, 22, 'green')],
    ],
    { margin: 24 },
  ),
  WELCOMEPC2: still(200, 140, drawWelcomeBoard(), { margin: 24 }),
  BANCALESX: still(180, 200, placed(0, 0, drawBarrelPallet())),
  RULLO: still(460, 300, drawBottlingLine()),
  BANCALE: still(180, 200, drawBottlePallet(180, true), { margin: 10 }),
  BANCALEDX: still(150, 200, drawBottlePallet(150, false), { margin: 10 }),
  GRIGLIAM: still(
    140,
    40,
    drawFloorGrate(ellipse(70, 22, 44, 5, '#2f4a3a') + filled('M18 9L40 8L34 14L16 20Z', '#b0684e', 0.8)),
    { margin: 4 },
  ),
  BOX1: still(80, 70, placed(40, 68, contactShadow(42)) + placed(1, 4, drawCarton(78, 64, 0.05)), {
    margin: 6,
  }),
  BOX2: still(90, 80, drawBittenBox(), { margin: 6 }),
} satisfies Record<string, Picture>;
