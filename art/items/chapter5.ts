// What is carried through the laboratories and down to the Great Architect.
import { lightOf, shadowOf } from '../core/colour.ts';
import { filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { OLD_SWORD } from '../figure/held.ts';
import { drawLeaf } from '../nature/foliage.ts';
import { drawBurner, drawFlask, drawGlueFlask, POTIONS } from './glassware.ts';
import { itemPicture } from './item-picture.ts';
import { drawSacredBook } from './sacred-book.ts';

/**
 * Builds the table of this chapter's item pictures once, when the module loads. Drawing functions
 * return markup as strings, `placed` shifts, turns and scales that markup, and `itemPicture` makes
 * a `Picture` of it. The potions in the five plain colours share this helper. A flask stands with
 * its foot at 0,0 and reaches 57 up, so scale 1.36 makes that about 78, and the shift of 39 sets
 * its middle near 0.
 */
const flask = (colour: string): Picture =>
  itemPicture(placed(0, 39, drawFlask(0, 0, colour), { scale: 1.36, turn: 5 }));

/** Iron on ash. It has opened graves, and soon it will open a window. */
function drawPickaxe(): string {
  // The shaded and lit faces are derived from these two, so a new base colour carries its shades
  // along.
  const [ash, iron] = ['#b9794a', '#93a3b4'];
  return placed(
    0,
    2,
    inked('M-5 -26L5 -26L6 44L-6 44Z', ash, 2.6) +
      filled('M-5 -26L-1 -26L-1 44L-6 44Z', shadowOf(ash, 0.34)) +
      inked(
        'M-45 -10C-34 -32 -14 -40 0 -40C14 -40 34 -32 45 -10C30 -22 14 -27 0 -27C-14 -27 -30 -22 -45 -10Z',
        iron,
        2.8,
      ) +
      filled(
        'M-45 -10C-30 -22 -14 -27 0 -27C14 -27 30 -22 45 -10C32 -26 14 -32 0 -32C-14 -32 -32 -26 -45 -10Z',
        shadowOf(iron, 0.34),
      ) +
      inked('M-8 -42L8 -42L8 -24L-8 -24Z', lightOf(iron, 0.3), 2.4),
    { turn: 38, scale: 0.92 },
  );
}

/** Rolled up; the leaf at its end still shows. */
function drawRolledCarpet(): string {
  const yellow = '#f6d23c';
  // Later pieces cover earlier ones: the spiral end hides the roll's left edge, and the red tie
  // comes last so that it runs over the leaves.
  const roll =
    inked('M-36 -15L34 -15C42 -15 42 17 34 17L-36 17Z', yellow, 2.8) +
    filled('M-36 5L38 5C37 13 36 17 34 17L-36 17Z', shadowOf(yellow, 0.3)) +
    stroked('M-20 -14L-20 16M22 -14L22 16', '#b98a24', 3.6) +
    stroked('M-10 -8L14 -8', '#fff6b8', 4) +
    inked('M-36 -15C-46 -15 -46 17 -36 17C-26 17 -26 -15 -36 -15Z', lightOf(yellow, 0.3), 2.6) +
    stroked('M-36 -8C-41 -8 -41 10 -36 10C-32 10 -32 -2 -36 -2', '#b98a24', 3) +
    placed(2, 12, drawLeaf(20, 7, -34, '#5f9a4a') + drawLeaf(20, 7, 34, '#5f9a4a')) +
    stroked('M4 -17L4 19', '#a83f4c', 5);
  // Turned only as a whole, so the parts above can keep upright coordinates.
  return placed(0, 0, roll, { turn: -14 });
}

/**
 * The burner is 40 wide and drawn from its left edge: at 1.54 half of that is about 31, hence the
 * shift of -31. It gets no `flame`, so it is carried unlit.
 */
export const CHAPTER5_ITEMS: Record<string, Picture> = {
  ITEMSPADA: itemPicture(placed(-31, 26, OLD_SWORD, { turn: -130, scale: 0.8 })),
  ITEMPICCONE: itemPicture(drawPickaxe()),
  ITEMPOZROSSA: flask(POTIONS.red),
  ITEMPOZGIALLA: flask(POTIONS.yellow),
  ITEMPOZBLU: flask(POTIONS.blue),
  ITEMPOZARA: flask(POTIONS.orange),
  ITEMPOZVERDE: flask(POTIONS.green),
  ITEMLIGHTER: itemPicture(placed(-31, -40, drawBurner(), { scale: 1.54 })),
  ITEMPOZMAG: itemPicture(placed(0, 39, drawGlueFlask(0, 0), { scale: 1.36, turn: -5 })),
  ITEMLIBRO: itemPicture(placed(0, 2, drawSacredBook(), { scale: 0.82, turn: -6 })),
  ITEMTAPPETO: itemPicture(drawRolledCarpet()),
};
