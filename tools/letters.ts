// npm run letters   measures the letters of the interface, so that the rules can break lines without a browser.
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { create } from 'fontkit';

/**
 * Resolved from this module, so the tool works from any folder.
 */
const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));
/**
 * The 95 codes from 32 to 126 are the printable ASCII characters, beginning with the space.
 */
const CHARACTERS = [
  ...Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)),
  ...'ÀÈÉÌÒÙàèéìòùç«»“”‘’…–—°×©',
];

const tables = [500, 600, 700].map((weight) => {
  const font = create(readFileSync(path(`../art/fonts/BarlowCondensed-${weight}.ttf`)));
  // fontkit may also return a collection, which has no glyphs of its own.
  if (!('glyphForCodePoint' in font)) throw new Error('This is a collection of fonts.');
  const widths = CHARACTERS.map((letter) => {
    const { advanceWidth } = font.glyphForCodePoint(letter.codePointAt(0) ?? 0);
    // Widths are thousandths of the font size: an advance of 800 in a font of 2000 units gives
    // 400.
    return [letter, Math.round((advanceWidth * 1000) / font.unitsPerEm)];
  });
  // These heights are only printed; the written table holds nothing but widths.
  console.log(
    weight,
    'capital height',
    font.capHeight / font.unitsPerEm,
    'ascent',
    font.ascent / font.unitsPerEm,
  );
  return [weight, Object.fromEntries(widths)];
});
writeFileSync(path('../src/engine/letters.json'), `${JSON.stringify(Object.fromEntries(tables), null, 2)}\n`);
