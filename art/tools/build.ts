// npm run art [area ...]   draws all pictures, packs them into sheets and writes the table of their facts.
// Only drawings that changed since the last run are drawn again.
import { existsSync, readFileSync } from 'node:fs';
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { LaidSprite, SheetTable } from '../../src/platform/sheet-format.ts';
import {
  type Animation,
  type Area,
  type Frame,
  marginOf,
  type Picture,
  type Piece,
} from '../core/picture.ts';
import { EDGES, packSheets, type SheetPlace } from './pack.ts';
import { hashOf, type RenderJob, renderAll, type Trimmed } from './render.ts';

/**
 * Turns each area module into sprite sheets, a table of where each piece lies, and an entry in the
 * shared facts file. AreaPlan reduces frames to a list of distinct jobs, and a job's index is then
 * used to look up its rendered pixels and its place on a sheet. A hash of the plan, stored in the
 * table, tells whether drawing can be skipped. Errors are gathered on the way and reported at the
 * end, after the files are written.
 */
const folder = (path: string) => fileURLToPath(new URL(`../../${path}/`, import.meta.url));
const SOURCES = folder('art/areas');
const OUTPUT = folder('public/pictures');
const FACTS = `${folder('src/content')}pictures.json`;
const DETAIL = 1.5;

/** A drawing in a frame, before it is known where it lies on a sheet. */
interface PlannedSprite extends Omit<LaidSprite, 'sheet' | 'cut'> {
  /**
   * Index into the plan's jobs. The rendered sprites and their places are read with the same
   * index, so all three lists must keep one order.
   */
  job: number;
}

/**
 * Shared by all areas, so that one run reports everything it finds instead of stopping at the
 * first error.
 */
const errors: string[] = [];

/** Turns the frames of an area into drawing jobs, and remembers which frame uses which of them. */
class AreaPlan {
  readonly jobs: RenderJob[] = [];
  private readonly known = new Map<string, number>();

  constructor(
    readonly name: string,
    readonly area: Area,
  ) {}

  /**
   * Gives equal drawings one job, found by the hash of their content. push returns the new length,
   * so the first job gets 1 - 1 = 0. That is a valid index, hence ?? and not ||.
   */
  private job(job: RenderJob): number {
    const key = hashOf(job);
    const index = this.known.get(key) ?? this.jobs.push(job) - 1;
    this.known.set(key, index);
    return index;
  }

  /**
   * Plain markup fills the whole picture and uses its margin. A named sprite is rendered at its
   * own size without a margin; a width or height in the piece only stretches it later, so one job
   * can serve many sizes.
   */
  private piece(picture: Picture, piece: Piece): PlannedSprite {
    if (typeof piece === 'string') {
      const [width, height] = picture.size;
      const { detail = DETAIL } = picture;
      const margin = marginOf(picture);
      return { job: this.job({ width, height, content: piece, margin, detail }), x: 0, y: 0, width, height };
    }
    const { sprite: name, ...laid } = piece;
    const drawing = this.area.sprites?.[name];
    if (!drawing) throw new Error(`There is no sprite "${name}".`);
    const { width, height, content, detail = DETAIL } = drawing;
    const job = this.job({ width, height, content, margin: 0, detail });
    return { ...laid, job, width: laid.width ?? width, height: laid.height ?? height };
  }

  /**
   * Empty strings are dropped, so an empty frame becomes an empty list but still counts as a
   * frame.
   */
  private frame(picture: Picture, frame: Frame): PlannedSprite[] {
    const pieces = typeof frame === 'string' ? [frame] : frame;
    return pieces.filter((piece) => piece !== '').map((piece) => this.piece(picture, piece));
  }

  /** Which drawings make up each frame of each animation. */
  plan(): Record<string, Record<string, PlannedSprite[][]>> {
    // A missing sprite costs only its own animation, which becomes an empty list; the others are
    // still planned.
    const entries = Object.entries(this.area.pictures).map(([name, picture]) => {
      const animations = Object.entries(picture.animations).map(([number, { frames }]) => {
        try {
          return [number, frames.map((frame) => this.frame(picture, frame))];
        } catch (error) {
          errors.push(`${this.name}, ${name}, animation ${number}: ${(error as Error).message}`);
          return [number, []];
        }
      });
      return [name, Object.fromEntries(animations)];
    });
    return Object.fromEntries(entries);
  }
}

/** Where the pixels of a drawing belong: its transparent border is cut off, and it may be stretched. */
function lay({ job: _, ...planned }: PlannedSprite, job: RenderJob, pixels: Trimmed, place: SheetPlace) {
  // Sprite 100 wide, laid 200 wide: across is 2. If its pixels start at 10 and are 30 wide, x
  // becomes 20 and width 60. Mirrored, x is 200 - 20 - 60 = 120.
  const [across, down] = [planned.width / job.width, planned.height / job.height];
  const [width, height] = [pixels.place.width * across, pixels.place.height * down];
  const x = pixels.place.x * across;
  const round = (value: number) => Math.round(value * 100) / 100;
  return {
    ...planned,
    ...place,
    x: round(planned.x + (planned.mirror ? planned.width - x - width : x)),
    y: round(planned.y + pixels.place.y * down),
    width: round(width),
    height: round(height),
  };
}

const factsOfAnimation = ({ frames, seconds = 0, once }: Animation) => ({
  frames: frames.length,
  seconds,
  ...(once && { once }),
});

/** What the rules of the game need to know, without any drawing. */
function factsOf(area: Area) {
  const entries = Object.entries(area.pictures).map(([name, picture]) => {
    const { size, points, hit } = picture;
    const animations = Object.entries(picture.animations).map(([number, a]) => [number, factsOfAnimation(a)]);
    return [name, { size, animations: Object.fromEntries(animations), points, hit }];
  });
  return Object.fromEntries(entries);
}

async function buildArea(name: string) {
  const module = await import(pathToFileURL(`${SOURCES}${name}.ts`).href);
  const area: Area = module.default;
  const planner = new AreaPlan(name, area);
  const plan = planner.plan();
  const { jobs } = planner;
  // Covers jobs, plan and sheet edges, so moving a piece forces a new table even when no drawing
  // has changed.
  const state = hashOf([jobs, plan, EDGES]);
  const table = `${OUTPUT}${name}.json`;
  if (!existsSync(table) || JSON.parse(readFileSync(table, 'utf8')).state !== state) {
    const sprites = await renderAll(jobs, (message) => errors.push(`${name}: ${message}`));
    const { sheets, places, bytes } = await packSheets(sprites, OUTPUT, name);
    const pictures = Object.entries(area.pictures).map(([picture, { size, corner, sign }]) => {
      const animations = Object.entries(plan[picture]).map(([number, frames]) => {
        const laid = frames.map((frame) =>
          frame.map((piece) => lay(piece, jobs[piece.job], sprites[piece.job], places[piece.job])),
        );
        return [number, laid];
      });
      return [picture, { size, corner, sign, animations: Object.fromEntries(animations) }];
    });
    const written: SheetTable = { sheets, pictures: Object.fromEntries(pictures) };
    await writeFile(table, JSON.stringify({ state, ...written }));
    const pixels = sheets.reduce((sum, { width, height }) => sum + width * height, 0);
    const size = `${(bytes / 1024).toFixed(0)} KB, ${((pixels * 4) / 2 ** 20).toFixed(0)} MB decoded`;
    console.log(`${name}: ${sprites.length} sprites, ${sheets.length} sheets, ${size}`);
  }
  // Facts are returned after a skipped drawing too, because they come from the module and not from
  // the sheets.
  return factsOf(area);
}

/**
 * No names means all areas.
 */
const wanted = process.argv.slice(2);
const names = (await readdir(SOURCES))
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.slice(0, -3));
for (const name of wanted) if (!names.includes(name)) errors.push(`There is no area "${name}".`);
await mkdir(OUTPUT, { recursive: true });

/**
 * Facts from the last run, which keep the areas that were not asked for this time.
 */
const before = existsSync(FACTS) ? JSON.parse(readFileSync(FACTS, 'utf8')) : {};
const built: Record<string, unknown> = {};
for (const name of names.sort()) {
  if (wanted.length && !wanted.includes(name)) continue;
  built[name] = await buildArea(name);
}
/**
 * Fresh facts win over old ones. An area in neither is left out, and one whose source is gone
 * disappears because names comes from the folder.
 */
const facts = Object.fromEntries(
  names.flatMap((name) => (name in built || name in before ? [[name, built[name] ?? before[name]]] : [])),
);
await writeFile(FACTS, `${JSON.stringify(facts)}\n`);
for (const file of await readdir(OUTPUT)) {
  // Cuts off the ending and a sheet number: both hall.json and hall-2.png give hall. Files whose
  // area no longer exists are deleted.
  if (!names.includes(file.replace(/(-\d+)?\.\w+$/, ''))) await rm(OUTPUT + file);
}
for (const error of errors) console.error(error);
// The failure code comes last, so the areas that worked are already on disk.
if (errors.length) process.exit(1);
