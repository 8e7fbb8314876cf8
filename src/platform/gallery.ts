import { Rectangle, Texture } from 'pixi.js';
import { Downloads } from './downloads.ts';
import type { LaidSprite, SheetPicture, SheetTable } from './sheet-format.ts';

/** A piece of a frame, ready to be drawn. */
export interface Piece extends LaidSprite {
  texture: Texture;
}

interface LoadedArea {
  table: SheetTable;
  sheets: Texture[];
  frames: Map<LaidSprite[], Piece[]>;
}

async function unpack(blob: Blob): Promise<Texture> {
  const image = await createImageBitmap(blob, { premultiplyAlpha: 'premultiply' });
  const texture = Texture.from({ resource: image, alphaMode: 'premultiplied-alpha' });
  texture.source.autoGarbageCollect = false;
  return texture;
}

/** The pictures in memory, by the parts of the game in which they are loaded. */
export class Gallery {
  private readonly areas = new Map<string, LoadedArea>();
  private shown: readonly string[] = [];
  /** Files that are not unpacked yet. */
  private readonly packed = new Downloads('pictures');

  /** Loads what is missing of these parts. `report` hears the share that has arrived. */
  async load(names: readonly string[], report: (share: number) => void = () => {}): Promise<void> {
    const missing = names.filter((name) => !this.areas.has(name));
    const tables = await Promise.all(missing.map((name) => this.fetchTable(name)));
    const count = tables.reduce((sum, { sheets }) => sum + sheets.length, 0);
    let arrived = 0;
    const loadAndReport = async ({ file }: { file: string }): Promise<Texture> => {
      const texture = await unpack(await this.packed.get(file));
      report(++arrived / count);
      return texture;
    };
    // Parts that have arrived stay, so that a second try has less to load.
    await Promise.all(
      tables.map(async (table, i) => {
        const sheets = await Promise.all(table.sheets.map(loadAndReport));
        this.areas.set(missing[i], { table, sheets, frames: new Map() });
      }),
    );
    this.packed.clear();
  }

  /** Fetches what these parts will need. Whatever does not arrive is asked for again when they are loaded. */
  async fetchAhead(names: readonly string[]): Promise<void> {
    const missing = names.filter((name) => !this.areas.has(name));
    await Promise.allSettled(
      missing.map(async (name) => {
        const { sheets } = await this.fetchTable(name, 'low');
        await Promise.all(sheets.map(({ file }) => this.packed.get(file, 'low')));
      }),
    );
  }

  private async fetchTable(area: string, priority?: RequestPriority): Promise<SheetTable> {
    return JSON.parse(await (await this.packed.get(`${area}.json`, priority)).text());
  }

  /** Says which parts the next scene uses, the first one counting most, and frees all others. */
  keep(names: readonly string[]): void {
    this.shown = names;
    for (const [name, { sheets }] of this.areas) {
      if (names.includes(name)) continue;
      for (const sheet of sheets) {
        const image: ImageBitmap = sheet.source.resource;
        sheet.destroy(true);
        image.close();
      }
      this.areas.delete(name);
    }
  }

  picture(name: string): SheetPicture | undefined {
    for (const area of this.shown) {
      const picture = this.areas.get(area)?.table.pictures[name];
      if (picture) return picture;
    }
    return undefined;
  }

  /** The pieces of a frame, or nothing if no part knows the picture. */
  frame(name: string, animation: number, index: number): Piece[] | undefined {
    for (const areaName of this.shown) {
      const area = this.areas.get(areaName);
      const frame = area?.table.pictures[name]?.animations[animation]?.[index];
      if (!area || !frame) continue;
      const known = area.frames.get(frame) ?? frame.map((laid) => this.cutOut(area, laid));
      area.frames.set(frame, known);
      return known;
    }
    return undefined;
  }

  private cutOut({ sheets }: LoadedArea, laid: LaidSprite): Piece {
    const { source } = sheets[laid.sheet];
    return { ...laid, texture: new Texture({ source, frame: new Rectangle(...laid.cut) }) };
  }

  /** Megabytes of decoded pictures. */
  get megabytes(): number {
    let pixels = 0;
    for (const { table } of this.areas.values()) {
      for (const { width, height } of table.sheets) pixels += width * height;
    }
    return (pixels * 4) / 2 ** 20;
  }
}
