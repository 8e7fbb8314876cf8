// Keys and mouse, drawn around 0,0 like the round buttons.
import { box, filled, placed, stroked } from '../core/drawing.ts';
import { ACTION, NAVY } from './parts.ts';

const DARK = '#081118';
const IVORY = '#eef1ea';
const SIDE = '#8ba0ab';

/** A key that sinks when it is held, and is lit when it is the one in question. */
export const drawKey = (letter: string, isLit = false, width = 66): string =>
  box(-width / 2, -32, width, 68, DARK, { radius: 13 }) +
  box(-width / 2 + 2, -28, width - 4, 62, isLit ? '#a8741c' : SIDE, { radius: 12 }) +
  box(-width / 2 + 2, isLit ? -26 : -30, width - 4, 54, isLit ? ACTION : IVORY, { radius: 12 }) +
  placed(0, isLit ? 1 : -3, letter);

/** Letters are strokes here, so that a key needs no font. */
export const LETTERS = {
  a: stroked('M-11 16L0 -16L11 16M-7 6L7 6', NAVY, 6),
  s: stroked('M10 -11C6 -19 -10 -18 -10 -8C-9 2 11 -2 11 8C11 18 -7 18 -11 9', NAVY, 6),
  d: stroked('M-9 -16L-9 16L-2 16C14 16 14 -16 -2 -16Z', NAVY, 6),
  space: stroked('M-30 -4L-30 6L30 6L30 -4', NAVY, 5.5),
};

const BUTTON = 'M-2 -37L-2 -5L-27 -5L-27 -12C-27 -28 -17 -37 -2 -37Z';

export function drawMouse(lit: 'left' | 'right'): string {
  const button = (side: typeof lit) =>
    placed(0, 0, filled(BUTTON, side === lit ? ACTION : '#c9d6da'), { mirror: side === 'right' });
  return (
    box(-30, -40, 60, 84, DARK, { radius: 29 }) +
    box(-27, -37, 54, 78, IVORY, { radius: 26 }) +
    button('left') +
    button('right') +
    box(-4, -27, 8, 17, NAVY, { radius: 4 })
  );
}
