// Turns SVG into pixels, lays sprites over each other as the game does, and writes PNG files.
import { existsSync, mkdirSync, readdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type RenderedImage, Resvg, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Box } from '../core/geometry.ts';

/** Pixels as red, green, blue, opacity; colours are already multiplied by their opacity. */
export interface Sprite {
  width: number;
  height: number;
  pixels: Uint8Array;
}

const fontFolder = fileURLToPath(new URL('../fonts/', import.meta.url));
const fontFiles = existsSync(fontFolder) ? readdirSync(fontFolder).map((name) => fontFolder + name) : [];

function svgOf({ x, y, width, height }: Box, content: string): string {
  if (content.includes('NaN')) throw new Error('A drawing contains "NaN"; the path would vanish silently.');
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="${x} ${y} ${width} ${height}">${content}</svg>`
  );
}

const optionsFor = (content: string, zoom: number): ResvgRenderOptions => ({
  fitTo: { mode: 'zoom', value: zoom },
  font: { fontFiles: content.includes('<text') ? fontFiles : [], loadSystemFonts: false },
});

const spriteOf = (image: RenderedImage): Sprite => ({
  width: image.width,
  height: image.height,
  pixels: new Uint8Array(image.pixels),
});

/** `zoom` gives more pixels for the same drawing. */
export const draw = (width: number, height: number, content: string, zoom = 1): Sprite =>
  spriteOf(new Resvg(svgOf({ x: 0, y: 0, width, height }, content), optionsFor(content, zoom)).render());

/** The same beside other work, on another core. */
export const renderPixels = async (view: Box, content: string, zoom = 1): Promise<Sprite> =>
  spriteOf(await renderAsync(svgOf(view, content), optionsFor(content, zoom)));

export const blank = (width: number, height: number): Sprite => ({
  width,
  height,
  pixels: new Uint8Array(width * height * 4),
});

interface Blit {
  x: number;
  y: number;
  /** Size on the picture; the sprite is stretched to it. */
  width?: number;
  height?: number;
  mirror?: boolean;
  opacity?: number;
  /** Multiplies the colours: '#ffffff' changes nothing. */
  tint?: string;
  /** 'add' brightens what lies below: lamps, reflections, glow. */
  blend?: 'normal' | 'add';
  /** Only this part of the picture is touched. */
  clip?: Box;
}

/** Which two source pixels mix into a target pixel, along one axis; the border repeats outwards. */
function sampling(start: number, length: number, source: number, from: number, to: number, mirror = false) {
  const count = Math.max(0, to - from);
  const first = new Int32Array(count);
  const second = new Int32Array(count);
  const share = new Float32Array(count);
  for (let i = 0; i < count; i++) {
    const along = (from + i + 0.5 - start) / length;
    const place = (mirror ? 1 - along : along) * source - 0.5;
    const cell = Math.floor(place);
    first[i] = Math.min(source - 1, Math.max(0, cell));
    second[i] = Math.min(source - 1, Math.max(0, cell + 1));
    share[i] = place - cell;
  }
  return { first, second, share };
}

/** Draws a sprite on a picture, with soft sampling when it is stretched. */
export function blit(picture: Sprite, sprite: Sprite, options: Blit): void {
  const { x, y, width = sprite.width, height = sprite.height, opacity = 1, tint = '#ffffff' } = options;
  const clip = options.clip ?? { x: 0, y: 0, width: picture.width, height: picture.height };
  const left = Math.max(0, Math.round(x), Math.round(clip.x));
  const right = Math.min(picture.width, Math.round(x + width), Math.round(clip.x + clip.width));
  const top = Math.max(0, Math.round(y), Math.round(clip.y));
  const bottom = Math.min(picture.height, Math.round(y + height), Math.round(clip.y + clip.height));
  const columns = sampling(x, width, sprite.width, left, right, options.mirror);
  const rows = sampling(y, height, sprite.height, top, bottom);
  const factors = [1, 3, 5].map((i) => (parseInt(tint.slice(i, i + 2), 16) / 255) * opacity).concat(opacity);
  const covers = options.blend === 'add' ? 0 : opacity / 255;
  const from = sprite.pixels;
  const to = picture.pixels;
  for (let row = top; row < bottom; row++) {
    const upper = rows.first[row - top] * sprite.width;
    const lower = rows.second[row - top] * sprite.width;
    const down = rows.share[row - top];
    for (let column = left; column < right; column++) {
      const i = column - left;
      const across = columns.share[i];
      const [a, b] = [(upper + columns.first[i]) * 4, (upper + columns.second[i]) * 4];
      const [c, d] = [(lower + columns.first[i]) * 4, (lower + columns.second[i]) * 4];
      const target = (row * picture.width + column) * 4;
      let below = 1;
      for (let channel = 3; channel >= 0; channel--) {
        const above = from[a + channel] + (from[b + channel] - from[a + channel]) * across;
        const under = from[c + channel] + (from[d + channel] - from[c + channel]) * across;
        const value = above + (under - above) * down;
        if (channel === 3) {
          if (value === 0) break;
          below = 1 - value * covers;
        }
        to[target + channel] = Math.min(255, to[target + channel] * below + value * factors[channel] + 0.5);
      }
    }
  }
}

/** Colours as files keep them: not multiplied by their opacity. */
export function straightAlpha({ pixels }: Sprite): Uint8Array {
  const straight = new Uint8Array(pixels);
  for (let i = 0; i < straight.length; i += 4) {
    const alpha = straight[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let c = 0; c < 3; c++) straight[i + c] = Math.min(255, Math.round((straight[i + c] * 255) / alpha));
  }
  return straight;
}

/** Writes a PNG file and returns its size in bytes. */
export async function save(file: string, sprite: Sprite): Promise<number> {
  mkdirSync(dirname(file), { recursive: true });
  const raw = { width: sprite.width, height: sprite.height, channels: 4 as const };
  const written = await sharp(straightAlpha(sprite), { raw }).png({ compressionLevel: 9 }).toFile(file);
  return written.size;
}
