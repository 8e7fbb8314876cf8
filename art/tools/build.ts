// npm run art [area ...]   draws all pictures, packs them into sheets and writes the table of their facts.
// Only drawings that changed since the last run are drawn again.
import { existsSync, readFileSync } from 'node:fs';
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Animation, Area, Frame, Picture } from '../core/picture.ts';
import { packSheets } from './pack.ts';
import { hashOf, type RenderJob, renderAll } from './render.ts';

const folder = (path: string) => fileURLToPath(new URL(`../../${path}/`, import.meta.url));
const SOURCES = folder('art/areas');
const OUTPUT = folder('public/pictures');
const FACTS = `${folder('src/content')}pictures.json`;
const DETAIL = 1.5;

/** A sheet's sprite on a thing: index in the area's list of sprites, place, size, and how it is laid. */
export interface LaidSprite {
  sprite: number;
  x: number;
  y: number;
  width: number;
  height: number;
  mirror?: boolean;
  tint?: string;
  opacity?: number;
  blend?: 'normal' | 'add';
  behind?: { x: number; y: number; width: number; height: number; rate: number };
}

const errors: string[] = [];

/** Turns the frames of an area into drawing jobs, and remembers which frame uses which of them. */
class AreaPlan {
  readonly jobs: RenderJob[] = [];
  private readonly known = new Map<string, number>();

  constructor(
    readonly name: string,
    readonly area: Area,
  ) {}

  private job(job: RenderJob): number {
    const key = hashOf(job);
    const index = this.known.get(key) ?? this.jobs.push(job) - 1;
    this.known.set(key, index);
    return index;
  }

  private frame(picture: Picture, frame: Frame): LaidSprite[] {
    const [width, height] = picture.size;
    if (typeof frame === 'string') {
      if (!frame) return [];
      const margin = picture.margin ?? 0;
      const sprite = this.job({ width, height, content: frame, margin, detail: picture.detail ?? DETAIL });
      return [{ sprite, x: 0, y: 0, width, height }];
    }
    return frame.map(({ sprite: name, layer: _, when: __, ...laid }) => {
      const drawing = this.area.sprites?.[name];
      if (!drawing) throw new Error(`There is no sprite "${name}".`);
      const { content, detail = DETAIL } = drawing;
      const sprite = this.job({ width: drawing.width, height: drawing.height, content, margin: 0, detail });
      return { ...laid, sprite, width: laid.width ?? drawing.width, height: laid.height ?? drawing.height };
    });
  }

  /** What the browser needs to show each picture: sprites for each frame of each animation. */
  look() {
    const entries = Object.entries(this.area.pictures).map(([name, picture]) => {
      const animations = Object.entries(picture.animations).map(([number, { frames }]) => {
        try {
          return [number, frames.map((frame) => this.frame(picture, frame))];
        } catch (error) {
          errors.push(`${this.name}, ${name}, animation ${number}: ${(error as Error).message}`);
          return [number, []];
        }
      });
      return [name, { corner: picture.corner, animations: Object.fromEntries(animations) }];
    });
    return Object.fromEntries(entries);
  }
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
  const plan = new AreaPlan(name, area);
  const look = plan.look();
  const state = hashOf([plan.jobs, look]);
  const table = `${OUTPUT}${name}.json`;
  const isCurrent = existsSync(table) && JSON.parse(readFileSync(table, 'utf8')).state === state;
  if (!isCurrent) {
    const sprites = await renderAll(plan.jobs, (message) => errors.push(`${name}: ${message}`));
    const sheets = await packSheets(sprites, OUTPUT, name);
    await writeFile(table, JSON.stringify({ state, ...sheets, pictures: look }));
    const pixels = sheets.pages.reduce((sum, page) => sum + page.width * page.height, 0);
    const size = `${(sheets.bytes / 1024).toFixed(0)} KB, ${((pixels * 4) / 2 ** 20).toFixed(0)} MB decoded`;
    console.log(`${name}: ${sprites.length} sprites, ${sheets.pages.length} sheets, ${size}`);
  }
  return factsOf(area);
}

const wanted = process.argv.slice(2);
const names = (await readdir(SOURCES))
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.slice(0, -3));
for (const name of wanted) if (!names.includes(name)) errors.push(`There is no area "${name}".`);
await mkdir(OUTPUT, { recursive: true });

const before = existsSync(FACTS) ? JSON.parse(readFileSync(FACTS, 'utf8')) : {};
const built: Record<string, unknown> = {};
for (const name of names.sort()) {
  if (wanted.length && !wanted.includes(name)) continue;
  built[name] = await buildArea(name);
}
const facts = Object.fromEntries(
  names.flatMap((name) => (name in built || name in before ? [[name, built[name] ?? before[name]]] : [])),
);
await writeFile(FACTS, `${JSON.stringify(facts)}\n`);
for (const file of await readdir(OUTPUT)) {
  if (!names.includes(file.replace(/(-\d+)?\.\w+$/, ''))) await rm(OUTPUT + file);
}
for (const error of errors) console.error(error);
if (errors.length) process.exit(1);
