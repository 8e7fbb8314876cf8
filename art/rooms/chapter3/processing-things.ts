// What stands in more than one hall of the processing floor: gates, lamps, barrels, cartons, grates.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { cycle, type Picture, type Piece, still } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';

export const STEEL = '#8b8fc4';
export const DARK_STEEL = '#555890';
export const NIGHT = '#23224a';
export const ORANGE = '#f0a23c';
const RED_LAMP = '#ff5a48';
const GREEN_LAMP = '#9cf25a';

export type Lock = 'red' | 'green';

/** Light around something that shines; it costs no memory. Its middle is at x,y. */
export const glowAt = (
  x: number,
  y: number,
  width: number,
  height: number,
  tint: string,
  opacity: number,
): Piece => ({ sprite: 'glow', x: x - width / 2, y: y - height / 2, width, height, tint, opacity });

/** The lamp on every lock: red keeps people in, green lets them out. */
export const drawLockLamp = (x: number, y: number, lock: Lock): string => {
  const colour = lock === 'red' ? RED_LAMP : GREEN_LAMP;
  return (
    `<defs>${glow('lock', [
      [0, colour, 0.7],
      [1, colour, 0],
    ])}</defs>` +
    ellipse(x, y, 44, 26, 'url(#lock)') +
    box(x - 19, y - 8, 38, 16, colour, { radius: 8, line: NIGHT, width: 3 }) +
    box(x - 10, y - 5, 18, 4, '#ffffff', { radius: 2, opacity: 0.7 })
  );
};

/** Yellow and black, as long as it is wanted. */
export function drawStripes(x: number, y: number, width: number, height: number, id: string): string {
  const stripes = Array.from({ length: Math.ceil(width / 24) + 1 }, (_, i) =>
    filled(
      `M${i * 24} 0L${i * 24 + 12} 0L${i * 24 + 12 - height} ${height}L${i * 24 - height} ${height}Z`,
      NIGHT,
    ),
  );
  return (
    `<clipPath id="${id}"><rect width="${width}" height="${height}" rx="2"/></clipPath>` +
    placed(
      x,
      y,
      `<g clip-path="url(#${id})">${box(0, 0, width, height, '#e0a83a')}${stripes.join('')}</g>` +
        box(0, 0, width, height, 'none', { line: outlineOf(DARK_STEEL), width: 2, radius: 2 }),
    )
  );
}

/** Height of a door in its own box, where the wall meets the floor. */
const DOOR_FOOT = 324;

const threshold = (width: number): string =>
  filled(
    `M6 ${DOOR_FOOT}L${width - 6} ${DOOR_FOOT}L${width + 2} ${DOOR_FOOT + 16}L-2 ${DOOR_FOOT + 16}Z`,
    '#8b87b8',
  ) + box(-2, DOOR_FOOT + 16, width + 4, 4, NIGHT, { opacity: 0.45 });

/** A steel gate that slides up. Its number is larger than any welcome. */
export function drawSteelGate(width: number, digit: string): string {
  const half = width / 2;
  const ribs = [186, 216, 246].map(
    (y) =>
      box(26, y, width - 52, 10, lightOf(STEEL, 0.16), { radius: 3 }) +
      box(26, y + 10, width - 52, 4, shadowOf(STEEL, 0.34)),
  );
  const bolts = [52, 130, 208, 286].flatMap((y) =>
    [11, width - 11].map((x) => circle(x, y, 3, lightOf(DARK_STEEL, 0.4))),
  );
  return (
    threshold(width) +
    linedBox(2, 2, width - 4, DOOR_FOOT, DARK_STEEL, 7) +
    box(4, 4, 7, DOOR_FOOT - 4, shadowOf(DARK_STEEL, 0.35), { radius: 3 }) +
    bolts.join('') +
    linedBox(20, 42, width - 40, DOOR_FOOT - 40, STEEL, 3) +
    box(22, 44, (width - 40) * 0.24, DOOR_FOOT - 44, shadowOf(STEEL, 0.24)) +
    box(width - 28, 52, 3, 110, '#ffffff', { opacity: 0.5 }) +
    ribs.join('') +
    circle(half, 118, 42, '#fff4d8', outlineOf(STEEL), 3) +
    circle(half, 118, 34, 'none', DARK_STEEL, 3) +
    words(half, 138, digit, { size: 58, colour: '#3d3c70' }) +
    drawStripes(22, 288, width - 44, 16, 'stripes') +
    box(half - 26, 16, 52, 10, NIGHT, { radius: 5, opacity: 0.7 })
  );
}

/** Let into the wall, cut like a diamond, and cold. */
const drawDiamondLamp = (light: number): string =>
  `<defs>${gradient('glass', [
    [0, '#f2fcff'],
    [0.45, light ? '#8fe4ff' : '#74c6f4'],
    [1, light ? '#4d8cf0' : '#3f6fd0'],
  ])}</defs>` +
  furniture('M45 2L88 60L45 118L2 60Z', DARK_STEEL, 2.4) +
  filled('M45 2L2 60L45 118L45 108L12 60L45 14Z', shadowOf(DARK_STEEL, 0.4)) +
  filled('M45 14L78 60L45 106L12 60Z', 'url(#glass)') +
  filled('M45 14L12 60L45 106L30 60Z', '#2f55b4', 0.34) +
  filled('M45 14L58 60L45 106L78 60Z', '#ffffff', 0.22) +
  stroked('M45 14L30 60L45 106M45 14L58 60L45 106', '#eaffff', 1.8, 0.7);

export const DIAMOND_LAMP: Picture = {
  size: [90, 120],
  animations: {
    0: cycle(2, 2, (_, i) => [
      glowAt(45, 60, 190 + i * 16, 220 + i * 16, '#8fd8ff', 0.5 + i * 0.14),
      drawDiamondLamp(i),
    ]),
  },
  margin: 4,
};

/** An enamel shade in a cage, and what falls out of it. */
export const CEILING_LAMP: Picture = still(240, 40, [
  { sprite: 'cone', x: -110, y: 26, width: 460, height: 540, tint: '#d8ddff', opacity: 0.3 },
  { sprite: 'glow', x: -20, y: -34, width: 280, height: 150, tint: '#e6e6ff', opacity: 0.55, blend: 'add' },
  box(112, -14, 16, 18, NIGHT) +
    furniture('M62 22C66 6 86 2 120 2C154 2 174 6 178 22Z', DARK_STEEL, 2) +
    filled('M62 22C66 6 86 2 104 2C92 8 86 14 84 22Z', shadowOf(DARK_STEEL, 0.4)) +
    furniture('M70 22L170 22C168 34 146 39 120 39C94 39 72 34 70 22Z', '#fdfbe2', 2) +
    stroked('M92 23L98 36M120 23L120 38M148 23L142 36', DARK_STEEL, 3),
]);

/** It has been on since the hall was built, and would like to stop. */
export const TIRED_TUBE: Picture = {
  size: [240, 40],
  animations: {
    0: cycle(2, 2, (_, i) => [
      { sprite: 'cone', x: -130, y: 24, width: 500, height: 520, tint: '#b9e6ff', opacity: i ? 0.3 : 0.2 },
      {
        sprite: 'glow',
        x: -50,
        y: -26,
        width: 340,
        height: 120,
        tint: '#9ce0ff',
        opacity: i ? 0.55 : 0.3,
        blend: 'add',
      },
      stroked('M52 -12L52 10M188 -12L188 10', NIGHT, 4) +
        linedBox(14, 8, 212, 11, DARK_STEEL, 4) +
        box(20, 19, 200, 13, i ? '#f2fdff' : '#c6e8f8', {
          radius: 6,
          line: outlineOf(DARK_STEEL),
          width: 2,
        }) +
        box(20, 19, 24, 13, '#8a7fb0', { radius: 6, opacity: 0.7 }),
    ]),
  },
  margin: 16,
};

/** What a drum contains, as warnings are drawn: within 30 x 30 around 0,0. */
export const DANGERS = {
  drop: filled('M0 -12C7 -2 9 4 0 11C-9 4 -7 -2 0 -12Z', '#3d3c70'),
  flame: filled('M1 -13C8 -5 10 2 6 9C4 13 -5 13 -7 8C-10 2 -5 -1 -4 -6C-1 -4 0 -8 1 -13Z', '#3d3c70'),
  skull:
    circle(0, -3, 8.5, '#3d3c70') +
    box(-5, 3, 10, 8, '#3d3c70') +
    circle(-3.4, -3, 2.2, '#ffd23c') +
    circle(3.4, -3, 2.2, '#ffd23c'),
  bite: stroked('M-11 -4L-6 4L-1 -4L4 4L9 -4M-11 8L9 8', '#3d3c70', 4),
} satisfies Record<string, string>;

/** A warning label, standing on its corner. */
export const drawDangerSign = (x: number, y: number, size: number, sign: string): string =>
  placed(x, y, furniture('M0 -22L22 0L0 22L-22 0Z', '#ffd23c', 2) + placed(0, 0, sign, { scale: 0.82 }), {
    scale: size / 44,
  });

/** 64 wide and 78 high; 0,0 is the floor under its middle. */
export function drawBarrel(colour: string, label = ''): string {
  const dark = shadowOf(colour, 0.4);
  const hoop = (y: number) =>
    stroked(`M-32 ${y}Q0 ${y + 9} 32 ${y}`, outlineOf(colour), 6) +
    stroked(`M-31 ${y - 0.5}Q0 ${y + 8} 31 ${y - 0.5}`, lightOf(colour, 0.22), 2.6);
  return (
    furniture('M-31 -72C-33 -48 -33 -26 -31 -4Q0 6 31 -4C33 -26 33 -48 31 -72Z', colour, 2) +
    filled('M-31 -72C-33 -48 -33 -26 -31 -4Q-22 0 -13 1C-16 -24 -16 -50 -14 -70Z', dark) +
    filled('M20 -64L25 -65C26 -44 26 -26 25 -8L20 -7Z', lightOf(colour, 0.5), 0.7) +
    hoop(-50) +
    hoop(-26) +
    ellipse(0, -72, 33, 8.5, outlineOf(colour)) +
    ellipse(0, -72, 30, 6.4, lightOf(colour, 0.2)) +
    ellipse(-2, -71, 24, 4.2, dark, 0.6) +
    label
  );
}

export const RUST =
  filled('M-20 -44C-12 -50 -4 -42 2 -46C6 -36 -2 -30 -8 -32C-14 -28 -22 -34 -20 -44Z', '#c07048', 0.8) +
  filled('M6 -20C14 -24 22 -18 24 -12C18 -6 8 -8 6 -20Z', '#a85a40', 0.75);

/** Boards and feet, its floor at 0. */
export const drawPallet = (width: number): string =>
  placed(width / 2, -1, contactShadow(width * 0.54)) +
  [4, width / 2 - 12, width - 28].map((x) => linedBox(x, -15, 24, 14, shadowOf('#b08a5a', 0.3), 1)).join('') +
  linedBox(0, -24, width, 10, '#b08a5a', 2) +
  box(2, -22, width - 4, 3, lightOf('#b08a5a', 0.4));

const CARTON = '#c99a66';

/** A sealed carton with the leaf of the company on it. Top left is 0,0. */
export const drawCarton = (width: number, height: number, tone = 0): string => {
  const colour = tone ? shadowOf(CARTON, tone) : CARTON;
  return (
    linedBox(0, 0, width, height, colour, 2) +
    box(2, 2, width * 0.2, height - 4, shadowOf(colour, 0.26)) +
    box(width / 2 - 6, 1, 12, height * 0.3, '#f2e2b8', { opacity: 0.85 }) +
    placed(
      width * 0.58 - 7,
      height * 0.9,
      drawLeaf(Math.min(26, height * 0.46), 8, 34, '#5f8f46', { lined: false }),
    )
  );
};

/** Bars in a frame, seen from above and from the side at once. */
export const drawFloorGrate = (below: string): string => {
  const bars = Array.from({ length: 9 }, (_, i) => {
    const x = 22 + i * 12;
    return `M${x} 8L${x - 3 + (i - 4) * 0.9} 31`;
  });
  return (
    furniture('M14 3L126 3L138 35L2 35Z', DARK_STEEL, 2) +
    filled('M20 8L120 8L129 31L11 31Z', '#15142e') +
    below +
    stroked(bars.join(''), '#8f93c6', 4.2) +
    stroked('M14 3L126 3', lightOf(DARK_STEEL, 0.5), 2)
  );
};

/** Two rails and their rungs, every 50 px. */
export function drawLadder(from: number, to: number): string {
  const colour = '#c3c9ec';
  const rung = (y: number) =>
    linedBox(24, y, 52, 8, colour, 3) + box(26, y + 5, 48, 2, shadowOf(colour, 0.4));
  const rail = (x: number) =>
    linedBox(x, from, 11, to - from, colour, 5) +
    box(x + 1, from + 4, 4, to - from - 8, shadowOf(colour, 0.36));
  const rungs = Array.from({ length: Math.floor((to - from - 20) / 50) }, (_, i) => rung(from + 30 + i * 50));
  return rungs.join('') + rail(16) + rail(73);
}
