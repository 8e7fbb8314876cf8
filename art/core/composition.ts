// Makes one drawing out of many: for illustrations that borrow rooms, things and people.
import { multiplied } from './colour.ts';
import type { Box } from './geometry.ts';
import type { Frame } from './picture.ts';
import type { Placement } from './placement.ts';
import type { Drawing } from './sprite.ts';

function nameOf(content: string): string {
  let hash = 7;
  for (let i = 0; i < content.length; i++) hash = (Math.imul(hash, 31) + content.charCodeAt(i)) | 0;
  return `i${(hash >>> 0).toString(36)}-`;
}

/** Gradients and clips are found by their ids, and those must differ within one drawing. */
export function withOwnIds(content: string): string {
  if (!content.includes(' id="')) return content;
  const prefix = nameOf(content);
  return content
    .replace(/ id="([^"]+)"/g, ` id="${prefix}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${prefix}$1"`);
}

/** Without blur and other filters: for drawings that will be blurred as a whole. */
export const unfiltered = (content: string): string => content.replace(/ filter="[^"]*"/g, '');

/** Sends every colour of a drawing through a function: dusk, distance, lamplight. */
export const graded = (content: string, change: (colour: string) => string): string =>
  content.replace(/"(#[0-9a-fA-F]{6})"/g, (_, colour: string) => `"${change(colour)}"`);

function drawPlacement(placement: Placement, sprites: Record<string, Drawing>): string {
  const { sprite, x, y, mirror, tint, opacity = 1, blend, behind } = placement;
  const drawing = sprites[sprite];
  if (!drawing) throw new Error(`There is no sprite "${sprite}".`);
  const { width = drawing.width, height = drawing.height } = placement;
  const content = tint ? graded(drawing.content, (colour) => multiplied(colour, tint)) : drawing.content;
  const [across, down] = [width / drawing.width, height / drawing.height];
  const place = mirror ? `${x + width} ${y}) scale(${-across} ${down}` : `${x} ${y}) scale(${across} ${down}`;
  const light = blend === 'add' ? ' style="mix-blend-mode:screen"' : '';
  const laid = `<g transform="translate(${place})"${opacity < 1 ? ` opacity="${opacity}"` : ''}${light}>${withOwnIds(content)}</g>`;
  if (!behind) return laid;
  const { x: left, y: top, width: w, height: h } = behind;
  return `<svg x="${left}" y="${top}" width="${w}" height="${h}" viewBox="${left} ${top} ${w} ${h}">${laid}</svg>`;
}

const meet = (a: Box, b: Box): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/**
 * A frame of a room or thing as one drawing. Of a large room, name the part that will be seen: the renderer
 * fails on clipped drawings that lie far outside the picture.
 */
export function flattened(frame: Frame, sprites: Record<string, Drawing> = {}, view?: Box): string {
  const isSeen = (placement: Placement) => {
    const { width, height } = { ...sprites[placement.sprite], ...placement };
    const place = { x: placement.x, y: placement.y, width, height };
    return (!view || meet(place, view)) && (!placement.behind || meet(place, placement.behind));
  };
  return (typeof frame === 'string' ? [frame] : frame)
    .map((piece) => {
      if (typeof piece === 'string') return withOwnIds(piece);
      return isSeen(piece) ? drawPlacement(piece, sprites) : '';
    })
    .join('');
}
