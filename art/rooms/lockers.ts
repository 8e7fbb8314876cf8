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

/** The left door is -1, the right one 1. */
type Side = -1 | 1;

function drawShutDoor({ width, colour }: LockerStyle, side: Side): string {
  const half = width / 2;
  const x = side === -1 ? 9 : half + 2;
  return (
    linedBox(x, 15, half - 11, 306, lightOf(colour, 0.14), 2) +
    box(x + 2, 17, 11, 302, shadowOf(colour, 0.14)) +
    [32, 42, 52].map((y) => box(x + 9, y, half - 29, 4, shadowOf(colour, 0.5), { radius: 2 })).join('') +
    box(x + half - 18, 70, 3, 180, '#ffffff', { opacity: 0.4 }) +
    linedBox(side === -1 ? half - 14 : half + 3, 158, 11, 28, '#dfe7e4', 2)
  );
}

function drawOpenDoor({ width, colour }: LockerStyle, side: Side): string {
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
}

const drawSticker = ({ width, sticker = '' }: LockerStyle): string => placed(width * 0.26, 98, sticker);

/** The locker and its sticker; lockers of one colour share the first piece. */
export const drawShutLocker = (style: LockerStyle): string[] => [
  drawBody(style) + drawShutDoor(style, -1) + drawShutDoor(style, 1) + placed(style.width / 2, 176, PADLOCK),
  drawSticker(style),
];

/** Its padlock hangs open from the right door. */
const drawUnlockedLocker = (style: LockerStyle): string[] => [
  drawBody(style) + drawShutDoor(style, -1) + drawShutDoor(style, 1) + drawOpenPadlock(style.width / 2 + 9),
  drawSticker(style),
];

const drawOpenPadlock = (x: number): string => placed(x, 196, PADLOCK, { turn: 24, scale: 0.8 });

/** The shelves are at 104 and 218, the floor at 318. */
function drawInside({ width, colour }: LockerStyle): string {
  const shelf = (y: number) =>
    box(12, y, width - 24, 6, lightOf(colour, 0.2)) +
    box(12, y + 6, width - 24, 7, '#14242c', { opacity: 0.5 });
  return (
    box(9, 12, width - 18, 311, '#2f4650', { line: outlineOf(colour), width: 2 }) +
    box(10, 13, 16, 309, '#1b2c36') +
    shelf(104) +
    shelf(218)
  );
}

const drawHalfOpenLocker = (style: LockerStyle): string[] => [
  drawBody(style) +
    drawInside(style) +
    drawOpenDoor(style, -1) +
    drawShutDoor(style, 1) +
    drawOpenPadlock(style.width / 2 + 9),
];

/** `inside` is drawn between the two open doors. */
const drawOpenLocker = (style: LockerStyle, inside: string): string[] => [
  drawBody(style) +
    drawInside(style) +
    drawOpenDoor(style, -1) +
    drawOpenDoor(style, 1) +
    drawOpenPadlock(style.width - 4),
  inside,
];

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

/** A door is opened after the other: shut, unlocked, half open, open, and with what he finds in it. */
export const looksOfOwnLocker = ({ style, inside, find = '' }: Locker): string[][] => [
  drawShutLocker(style),
  drawUnlockedLocker(style),
  drawHalfOpenLocker(style),
  drawOpenLocker(style, inside),
  drawOpenLocker(style, inside + find),
];
