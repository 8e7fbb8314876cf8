// Flasks and the burner of the laboratory.
import { outlineOf, shadowOf } from '../core/colour.ts';
import { box, circle, filled, furniture, linedBox, placed, stroked } from '../core/drawing.ts';
import { sine } from '../core/geometry.ts';

const CORK = '#a8703f';

export const POTIONS = {
  red: '#e2483f',
  yellow: '#f4c53a',
  blue: '#3f78d8',
  orange: '#f0883a',
  green: '#5fbf5a',
  magenta: '#e0468f',
};

const LIQUID = 'M-9 -22L9 -22L14 -8C16 -2 12 -1 8 -1L-8 -1C-12 -1 -16 -2 -14 -8Z';

/** A small flask on its foot, 30 x 60. */
export function drawFlask(x: number, y: number, colour: string): string {
  const glass = 'M-5 -52L5 -52L5 -34L14 -8C16 -2 12 0 8 0L-8 0C-12 0 -16 -2 -14 -8L-5 -34Z';
  return placed(
    x,
    y,
    furniture(glass, '#e4eef0') +
      filled(LIQUID, colour) +
      filled('M-9 -22L-3 -22L-6 -1L-8 -1C-12 -1 -16 -2 -14 -8Z', shadowOf(colour, 0.34)) +
      stroked('M7 -18L10 -9', '#ffffff', 2.4, 0.85) +
      box(-7, -57, 14, 6, CORK, { radius: 2, line: outlineOf(CORK), width: 1.8 }),
  );
}

/** The glue has not found its way back into the flask entirely. */
export const drawGlueFlask = (x: number, y: number): string =>
  drawFlask(x, y, POTIONS.magenta) +
  placed(x, y, stroked('M-5 -50C-12 -44 -8 -34 -11 -28M5 -50C12 -40 8 -30 13 -20', POTIONS.magenta, 3.4));

export const FLAME = 'M0 0C-7 -6 -6 -14 0 -22C6 -14 7 -6 0 0Z';

/** Small gas burner, 40 x 50, its foot at the lower edge. `flame` 0 to 1 makes it burn. */
export function drawBurner(flame?: number): string {
  const red = '#d9564a';
  const licks =
    flame === undefined
      ? ''
      : placed(
          20,
          10,
          filled(FLAME, '#5fb4f0') +
            placed(0, 0, filled(FLAME, '#ff9a4a'), { scale: 0.78 }) +
            placed(0, 0, filled(FLAME, '#fff0a8'), { scale: 0.44 }),
          { scale: 1.05 + 0.2 * sine(flame), turn: 5 * sine(flame + 0.3) },
        );
  return (
    licks +
    linedBox(14, 10, 12, 28, '#8d9cab', 2) +
    box(16, 12, 3, 24, shadowOf('#8d9cab', 0.3)) +
    linedBox(12, 18, 16, 5, '#f2c987', 2) +
    furniture('M4 48L8 38L32 38L36 48Z', red) +
    filled('M4 48L8 38L16 38L14 48Z', shadowOf(red, 0.3)) +
    circle(33, 32, 4, '#f2b632', outlineOf('#f2b632'), 1.8)
  );
}
