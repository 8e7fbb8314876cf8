// Lockers and cabinets with two doors, shut with a padlock or forced open. Their foot is at 340.
import { lightOf, outlineOf, shadowOf } from '../core/colour.ts';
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
} from '../core/drawing.ts';

export interface LockerStyle {
  width: number;
  colour: string;
  /** What somebody has put on the left door, around 0,0. */
  sticker?: string;
}

const PADLOCK =
  stroked('M-6 -4L-6 -11C-6 -19 6 -19 6 -11L6 -4', '#33444f', 7) +
  stroked('M-6 -4L-6 -11C-6 -19 6 -19 6 -11L6 -4', '#dfe7e4', 3) +
  furniture('M-10 -5L10 -5L10 11L-10 11Z', '#e0b04a', 2) +
  filled('M-10 -5L-4 -5L-4 11L-10 11Z', '#a87428') +
  circle(1, 2, 2.4, '#3a2a20');

function drawBody({ width, colour }: LockerStyle): string {
  return (
    placed(width / 2, 342, contactShadow(width * 0.56)) +
    [12, width - 24].map((x) => linedBox(x, 326, 12, 16, shadowOf(colour, 0.35), 2)).join('') +
    linedBox(3, 4, width - 6, 326, colour, 4) +
    box(5, 6, width - 10, 5, lightOf(colour, 0.5), { radius: 2 })
  );
}

/** The locker and its sticker; lockers of one colour share the first piece. */
export function drawShutLocker(style: LockerStyle): string[] {
  const { width, colour, sticker = '' } = style;
  const half = width / 2;
  const door = (x: number) =>
    linedBox(x, 15, half - 11, 306, lightOf(colour, 0.14), 2) +
    box(x + 2, 17, 11, 302, shadowOf(colour, 0.14)) +
    [32, 42, 52].map((y) => box(x + 9, y, half - 29, 4, shadowOf(colour, 0.5), { radius: 2 })).join('') +
    box(x + half - 18, 70, 3, 180, '#ffffff', { opacity: 0.4 });
  return [
    drawBody(style) +
      door(9) +
      door(half + 2) +
      linedBox(half - 14, 158, 11, 28, '#dfe7e4', 2) +
      linedBox(half + 3, 158, 11, 28, '#dfe7e4', 2) +
      placed(half, 176, PADLOCK),
    placed(half * 0.52, 98, sticker),
  ];
}

/** The shelves are at 104 and 218, the floor at 318. `inside` is drawn between the two open doors. */
export function drawOpenLocker(style: LockerStyle, inside: string): string[] {
  const { width, colour } = style;
  const dark = '#2f4650';
  const shelf = (y: number) =>
    box(12, y, width - 24, 6, lightOf(colour, 0.2)) +
    box(12, y + 6, width - 24, 7, '#14242c', { opacity: 0.5 });
  const door = (side: 1 | -1) => {
    const x = side === -1 ? 10 : width - 10;
    const out = x + side * 17;
    return (
      furniture(
        `M${x} 14L${out} 6L${out} 334L${x} 322Z`,
        side === 1 ? lightOf(colour, 0.2) : shadowOf(colour, 0.2),
        2,
      ) +
      [34, 46, 58]
        .map((y) =>
          filled(
            `M${x + side * 4} ${y}L${out - side * 4} ${y - 2}L${out - side * 4} ${y + 3}L${x + side * 4} ${y + 4}Z`,
            shadowOf(colour, 0.5),
          ),
        )
        .join('')
    );
  };
  return [
    drawBody(style) +
      box(9, 12, width - 18, 311, dark, { line: outlineOf(colour), width: 2 }) +
      box(10, 13, 16, 309, '#1b2c36') +
      shelf(104) +
      shelf(218) +
      door(-1) +
      door(1) +
      placed(width - 4, 196, PADLOCK, { turn: 24, scale: 0.8 }),
    inside,
  ];
}

/** Somebody's, once. It stands on 0,0. */
export const SKULL =
  furniture(
    'M-17 -20C-18 -36 17 -37 18 -20C19 -12 14 -9 12 -7L11 0L-9 0L-10 -7C-14 -9 -17 -13 -17 -20Z',
    '#efe6cc',
    2,
  ) +
  filled(
    'M-17 -20C-17 -30 -8 -34 -2 -34C-9 -26 -10 -12 -5 -1L-9 0L-10 -7C-14 -9 -17 -13 -17 -20Z',
    '#c4b497',
  ) +
  ellipse(-6, -18, 4.6, 5.4, '#2a2030') +
  ellipse(9, -18, 4.6, 5.4, '#2a2030') +
  filled('M0 -12L4 -12L2 -8Z', '#2a2030') +
  stroked('M-4 -5L-4 -1M1 -5L1 -1M6 -5L6 -1', '#7a6a58', 1.8);

/** Half of a drawing of a dial. It hangs on 0,0. */
export const TORN_SHEET =
  furniture('M-17 -20L14 -21L10 -12L16 -4L9 5L13 14L7 22L-16 21Z', '#fff8df', 1.8) +
  stroked('M10 -12A15 15 0 1 0 9 13', '#3f8fa8', 2.8) +
  stroked('M-4 0L3 -9M-12 0L-8 0M-3 -13L-3 -9M-3 10L-3 14', '#3f8fa8', 2.4);

/** Standing folders between two edges, their foot on `y`. */
export function drawFolders(from: number, to: number, y: number, height: number, colours: string[]): string {
  const width = 11;
  return Array.from({ length: Math.floor((to - from) / width) }, (_, i) => {
    const colour = colours[(i * 7 + Math.round(y)) % colours.length];
    const tall = height - ((i * 5 + Math.round(y)) % 4) * 3;
    const x = from + i * width;
    return (
      box(x, y - tall, width - 1, tall, colour, { radius: 1.5, line: outlineOf(colour), width: 1.6 }) +
      box(x + 1, y - tall + 1, 3, tall - 2, shadowOf(colour, 0.26)) +
      box(x + 2.5, y - tall + 8, 5, 10, '#fffbe8') +
      circle(x + 5, y - 7, 1.8, '#22303c')
    );
  }).join('');
}
