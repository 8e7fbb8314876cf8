// Doors with a pointed arch, 220 x 400, and what stands behind them.
import { LINE, lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, linedBox, placed, stroked } from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';

/**
 * Draws a stone frame with a pointed opening and the things seen in it: a steel door, a studded
 * wooden door, and stairs. All are written in the frame's coordinates, 200 wide with the opening
 * from x 20 to 180. The steel door includes its frame; the other two are clipped to the arch and
 * moved 20 to the left, into a box of their own.
 */
const CARVED = '#7a859b';
/**
 * `pointedFrame` has this same curve, run backwards, as its hole. Change both together, or the
 * door no longer fills the opening.
 */
const DOOR_ARCH = 'M20 380L20 128C22 66 62 30 100 12C138 30 178 66 180 128L180 380Z';

/** Stone around a pointed opening of 160 px, in a box of 200 x 380. */
export const pointedFrame = (): string =>
  `<path d="M0 380L0 122C4 54 54 14 100 -8C146 14 196 54 200 122L200 380ZM20 380L180 380L180 128C178 66 138 30 100 12C62 30 22 66 20 128Z" ` +
  `fill="${CARVED}" fill-rule="evenodd" stroke="${outlineOf(CARVED)}" stroke-width="2.5"/>` +
  stroked('M10 376L10 124C14 62 58 22 100 2C142 22 186 62 190 124L190 376', lightOf(CARVED, 0.3), 3, 0.7);

/** The way back: the steel door of the corridor, which never learned to be pointed. */
export const drawDoorBack = (): string => {
  const steel = '#8a8ba6';
  // The frame comes last, so that its stone covers the edges of what lies behind.
  return (
    filled(DOOR_ARCH, '#33304a') +
    linedBox(28, 92, 144, 288, steel, 3) +
    box(30, 94, 30, 284, shadowOf(steel, 0.28)) +
    box(160, 98, 4, 276, lightOf(steel, 0.5)) +
    box(44, 300, 112, 22, '#f2c53a') +
    [0, 1, 2, 3]
      .map((i) =>
        filled(`M${48 + i * 28} 322L${60 + i * 28} 300L${72 + i * 28} 300L${60 + i * 28} 322Z`, '#33405a'),
      )
      .join('') +
    placed(
      100,
      190,
      box(-30, -28, 60, 56, '#3f7a6a', { radius: 5 }) +
        stroked('M16 0L-16 0M-4 -13L-17 0L-4 13', '#f0ead6', 7),
    ) +
    filled('M40 84C60 54 84 40 100 32C116 40 140 54 160 84Z', '#5d5a7a') +
    pointedFrame()
  );
};

const WOODEN = '#8a5f4e';

/** What the pointed frame leaves open, 160 x 380. */
const inDoorway = (content: string): Drawing => ({
  width: 160,
  height: 380,
  content: `<clipPath id="d"><path d="${DOOR_ARCH}"/></clipPath>${placed(-20, 0, `<g clip-path="url(#d)">${content}</g>`)}`,
});

export function drawStuddedLeaf(): Drawing {
  // Each row is 8 below the top of an iron band, at 112, 228 and 332, and so sits in the middle of
  // its 17.
  const studs = [120, 236, 340].flatMap((y) =>
    [32, 66, 100, 134, 168].map((x) => circle(x, y, 4.4, '#c3ced6', LINE, 2)),
  );
  return inDoorway(
    filled(DOOR_ARCH, WOODEN) +
      filled('M20 380L20 128C21 92 36 64 56 44L56 380Z', shadowOf(WOODEN, 0.34)) +
      stroked('M52 56L52 378M84 28L84 378M116 28L116 378M148 56L148 378', shadowOf(WOODEN, 0.5), 3) +
      [112, 228, 332].map((y) => box(20, y, 160, 17, '#59647c', { line: '#232c3e', width: 2 })).join('') +
      studs.join('') +
      stroked(DOOR_ARCH, outlineOf(WOODEN), 3),
  );
}

/** Behind it, stairs go down to where it is greener. */
export function drawStairsDown(): Drawing {
  // Each step is 6 narrower on either side and 17 higher, so they stack without gaps around x 100.
  // The last has x 56, y 253 and width 88, and is three quarters of the way to the dark colour.
  const steps = Array.from({ length: 7 }, (_, i) => {
    const [x, y, width] = [20 + i * 6, 355 - i * 17, 160 - i * 12];
    return (
      box(x, y, width, 17, mix('#a9b08a', '#33405a', i / 8)) +
      box(x, y, width, 4, mix('#d9deaa', '#33405a', i / 8))
    );
  });
  return inDoorway(
    box(20, 0, 160, 380, '#26324a') + ellipse(100, 250, 70, 150, '#8fb26a', 0.5) + steps.join(''),
  );
}
