// Turns drawings into pixels, on all cores, and keeps the results of earlier runs.
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { deflateSync, inflateSync } from 'node:zlib';
import type { Box } from '../core/geometry.ts';
import { renderPixels, type Sprite } from './pixels.ts';

/** Raised when drawings come out differently for the same source. */
const VERSION = 2;
const CACHE = fileURLToPath(new URL('../../.cache/pictures/', import.meta.url));
const WIDEST = 2048;
/**
 * The place of a drawing that failed.
 */
const NOWHERE = { x: 0, y: 0, width: 1, height: 1 };

export interface RenderJob {
  width: number;
  height: number;
  content: string;
  margin: number;
  detail: number;
}

/** Pixels without their transparent border. `x`, `y` and the size say where they lie, in units of the drawing. */
export interface Trimmed extends Sprite {
  place: Box;
}

/**
 * The text depends on the order of the properties too, so equal jobs must be built in the same
 * order to share a hash.
 */
export const hashOf = (value: unknown): string =>
  createHash('sha1')
    .update(VERSION + JSON.stringify(value))
    .digest('hex');

function trim(sprite: Sprite, job: RenderJob): Trimmed {
  const { width, height, pixels } = sprite;
  const isClear = (x: number, y: number) => pixels[(y * width + x) * 4 + 3] === 0;
  const rowIsClear = (y: number) => {
    for (let x = 0; x < width; x++) if (!isClear(x, y)) return false;
    return true;
  };
  // Right and bottom lie one past the last pixel kept. Each loop stops while a row or column is
  // left, so a wholly clear picture becomes 1 x 1 and never has a size of zero.
  let [top, bottom, left, right] = [0, height, 0, width];
  while (top < height - 1 && rowIsClear(top)) top++;
  while (bottom > top + 1 && rowIsClear(bottom - 1)) bottom--;
  // Looks only at the rows that were kept; the others are known to be clear.
  const columnIsClear = (x: number) => {
    for (let y = top; y < bottom; y++) if (!isClear(x, y)) return false;
    return true;
  };
  while (left < width - 1 && columnIsClear(left)) left++;
  while (right > left + 1 && columnIsClear(right - 1)) right--;
  const kept = { width: right - left, height: bottom - top };
  const cut = new Uint8Array(kept.width * kept.height * 4);
  for (let y = 0; y < kept.height; y++) {
    const start = ((y + top) * width + left) * 4;
    cut.set(pixels.subarray(start, start + kept.width * 4), y * kept.width * 4);
  }
  // A picture has whole pixels, so its detail differs a little from what was asked, most of all in narrow ones.
  const { margin } = job;
  // Units of the drawing per pixel, from the size that really came out. If a drawing 10 wide at
  // detail 0.25 gets 3 pixels, each stands for 3.33 units, not 4.
  const [across, down] = [(job.width + 2 * margin) / width, (job.height + 2 * margin) / height];
  const place = {
    x: left * across - margin,
    y: top * down - margin,
    width: kept.width * across,
    height: kept.height * down,
  };
  return { ...kept, pixels: cut, place };
}

async function render(job: RenderJob): Promise<Trimmed> {
  const { width, height, margin, detail } = job;
  const [fullWidth, fullHeight] = [width + 2 * margin, height + 2 * margin];
  // Measured with the margin and before any drawing: 1000 wide with a margin of 20 at detail 2
  // would be 2080 pixels and is refused. The error ends up in the report of renderAll.
  if (Math.max(fullWidth, fullHeight) * detail > WIDEST) {
    const size = `${fullWidth} x ${fullHeight} at ${detail}`;
    throw new Error(`A drawing of ${size} is too large for a sheet. Lay it from small sprites.`);
  }
  // The view starts at minus the margin, so the content keeps its own coordinates and what sticks
  // out is still drawn.
  const box = { x: -margin, y: -margin, width: fullWidth, height: fullHeight };
  return trim(await renderPixels(box, job.content, detail), job);
}

async function renderOrRecall(job: RenderJob): Promise<Trimmed> {
  // The name comes from the whole job, so a change of content, size, margin or detail leads to
  // another file. A change in the renderer does not, which is why VERSION goes into the hash.
  const file = `${CACHE}${hashOf(job)}`;
  if (existsSync(file)) {
    const data = await readFile(file);
    // The file holds four bytes with the length of the facts, then the facts as JSON, then the
    // compressed pixels. Reading and writing must agree on this; raise VERSION when the layout
    // changes.
    const length = data.readUInt32LE(0);
    const facts = JSON.parse(data.subarray(4, 4 + length).toString());
    return { ...facts, pixels: new Uint8Array(inflateSync(data.subarray(4 + length))) };
  }
  const { pixels, ...facts } = await render(job);
  const head = Buffer.from(JSON.stringify(facts));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(head.length);
  await writeFile(file, Buffer.concat([length, head, deflateSync(pixels, { level: 1 })]));
  return { ...facts, pixels };
}

/** Draws all jobs. One that fails is reported and leaves an empty sprite. */
export async function renderAll(jobs: RenderJob[], report: (message: string) => void): Promise<Trimmed[]> {
  await mkdir(CACHE, { recursive: true });
  const results: Trimmed[] = [];
  let next = 0;
  const work = async () => {
    while (next < jobs.length) {
      // Nothing is awaited between the check and this step, so no two workers take the same job.
      const index = next++;
      try {
        results[index] = await renderOrRecall(jobs[index]);
      } catch (error) {
        report((error as Error).message);
        // Results are stored by index, not in the order in which they finish, so each stays at the
        // place of its job even after a failure.
        results[index] = { width: 1, height: 1, pixels: new Uint8Array(4), place: NOWHERE };
      }
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return results;
}
