// Lockers and cabinets with two doors, shut with a padlock or forced open. Their foot is at 340.
import { lightOf, outlineOf, shadowOf } from '../core/colour.ts';
import { box, circle, contactShadow, filled, furniture, linedBox, placed, stroked } from '../core/drawing.ts';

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

export interface Locker {
  style: LockerStyle;
  inside: string;
  /** What will be taken out of it. */
  find?: string;
}

/** Shut, open, and without what has been taken out of it. */
export const looksOfLocker = ({ style, inside, find = '' }: Locker): string[][] => [
  drawShutLocker(style),
  drawOpenLocker(style, inside + find),
  ...(find ? [drawOpenLocker(style, inside)] : []),
];
