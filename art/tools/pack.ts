// Lays sprites on sheets, as few and as small as possible, and writes the sheets as WebP.
import { readdir, rm, writeFile } from 'node:fs/promises';
import { MaxRectsPacker, PACKING_LOGIC } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp from 'sharp';
import type { LaidSprite } from '../../src/platform/sheet-format.ts';
import { blank, straightAlpha } from './pixels.ts';
import type { Trimmed } from './render.ts';

const SHEET = 2048;
/**
 * The outermost pixels are repeated so many times around each sprite, so that stretched neighbours never shine
 * through. Strips a few pixels wide are stretched over whole rooms. Compression lets colours run into each other
 * within blocks of 8 pixels: so wide an edge keeps strange ones away.
 */
export const EDGES = { usual: 2, strip: 8, stripWidth: 16 };
const edgeOf = ({ width }: Trimmed): number => (width <= EDGES.stripWidth ? EDGES.strip : EDGES.usual);

/** Where a sprite lies on which sheet. */
export type SheetPlace = Pick<LaidSprite, 'sheet' | 'cut'>;

function copyWithEdge(sheet: { width: number; pixels: Uint8Array }, sprite: Trimmed, x: number, y: number) {
  const edge = edgeOf(sprite);
  for (let row = -edge; row < sprite.height + edge; row++) {
    const from = Math.min(sprite.height - 1, Math.max(0, row)) * sprite.width * 4;
    const to = ((y + row) * sheet.width + x) * 4;
    sheet.pixels.set(sprite.pixels.subarray(from, from + sprite.width * 4), to);
    const last = from + (sprite.width - 1) * 4;
    for (let i = 1; i <= edge; i++) {
      sheet.pixels.set(sprite.pixels.subarray(from, from + 4), to - i * 4);
      sheet.pixels.set(sprite.pixels.subarray(last, last + 4), to + (sprite.width - 1 + i) * 4);
    }
  }
}

export async function packSheets(sprites: Trimmed[], folder: string, name: string) {
  const logic = PACKING_LOGIC.MAX_EDGE;
  const packer = new MaxRectsPacker(SHEET, SHEET, 0, { smart: true, pot: false, square: false, logic });
  const boxes = sprites.map((sprite, data) => ({
    x: 0,
    y: 0,
    width: sprite.width + 2 * edgeOf(sprite),
    height: sprite.height + 2 * edgeOf(sprite),
    data,
  }));
  packer.addArray(boxes);

  const places: SheetPlace[] = [];
  const old = new RegExp(`^${name}-\\d+\\.webp$`);
  for (const file of await readdir(folder)) if (old.test(file)) await rm(folder + file);
  const pages = await Promise.all(
    packer.bins.map(async ({ width, height, rects }, page) => {
      const sheet = blank(width, height);
      for (const rect of rects) {
        const sprite = sprites[rect.data];
        const edge = edgeOf(sprite);
        const [x, y] = [rect.x + edge, rect.y + edge];
        copyWithEdge(sheet, sprite, x, y);
        places[rect.data] = { sheet: page, cut: [x, y, sprite.width, sprite.height] };
      }
      const file = `${name}-${page}.webp`;
      const image = sharp(straightAlpha(sheet), { raw: { width, height, channels: 4 } });
      const data = await image.webp({ quality: 90, alphaQuality: 95, effort: 4 }).toBuffer();
      await writeFile(folder + file, data);
      return { file, width, height, bytes: data.length };
    }),
  );
  const bytes = pages.reduce((sum, page) => sum + page.bytes, 0);
  return { bytes, sheets: pages.map(({ file, width, height }) => ({ file, width, height })), places };
}
