// What doctors keep in their cabinets.
import { outlineOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, furniture, stroked } from '../../core/drawing.ts';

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
  // Room for one folder. Only whole ones are set: from 0 to 100 gives 9 and leaves 1 free, and
  // less than 11 gives an empty string.
  const width = 11;
  return Array.from({ length: Math.floor((to - from) / width) }, (_, i) => {
    // Adding y makes shelves differ without chance. With 5 colours and y = 100 the picks run 0, 2,
    // 4. The list may not be empty, nor y negative, or the index finds no colour.
    const colour = colours[(i * 7 + Math.round(y)) % colours.length];
    // Takes off 0, 3, 6 or 9, so no folder rises above the given height.
    const tall = height - ((i * 5 + Math.round(y)) % 4) * 3;
    const x = from + i * width;
    // The label hangs from the folder's top and the hole is measured from its foot, so holes line
    // up along the shelf while labels do not.
    return (
      box(x, y - tall, width - 1, tall, colour, { radius: 1.5, line: outlineOf(colour), width: 1.6 }) +
      box(x + 1, y - tall + 1, 3, tall - 2, shadowOf(colour, 0.26)) +
      box(x + 2.5, y - tall + 8, 5, 10, '#fffbe8') +
      circle(x + 5, y - 7, 1.8, '#22303c')
    );
  }).join('');
}
