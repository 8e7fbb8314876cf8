export type Value = number | string;

/** Elements by "FILE/ELEMENT". One without a value is gone. */
export type Changes = ReadonlyMap<string, Value | undefined>;

/** Where the elements are kept between runs. It may refuse anything. */
export interface Disk {
  read(): Promise<Changes>;
  /** Done once the changes are safe, even if the browser is killed right after. */
  write(changes: Changes): Promise<void>;
  /** Reports what other pages of the game have changed. */
  listen(report: (changes: Changes) => void): void;
}

/**
 * Named files of named elements that outlast the game. Rules test it on every step, so it answers from memory.
 * Each element is kept by itself: two pages of the game never undo each other. When the disk refuses, the game
 * goes on without saving.
 */
export class Store {
  /** The disk has refused: what is reached now is lost when the game ends. */
  refused = false;
  /** The player has been told so. */
  isRefusalTold = false;
  private readonly elements = new Map<string, Value>();
  /** Changes that the disk has not confirmed yet. What it refuses is offered again with the next change. */
  private readonly unsaved = new Map<string, Value | undefined>();
  private isWriting = false;

  constructor(private readonly disk?: Disk) {}

  /** Remembers what earlier runs have kept. */
  async open(): Promise<void> {
    try {
      this.disk?.listen((changes) => this.remember(changes));
      const kept = await this.disk?.read();
      // What has been changed meanwhile is newer.
      this.remember(new Map([...(kept ?? []), ...this.unsaved]));
    } catch {
      this.refused = true;
    }
  }

  /** All that was written is there even if the browser is killed now. */
  get isSafe(): boolean {
    return this.unsaved.size === 0;
  }

  has(file: string, element: string): boolean {
    return this.elements.has(`${file}/${element}`);
  }

  write(file: string, element: string, value: Value = 1): void {
    this.change(`${file}/${element}`, value);
  }

  delete(file: string, element: string): void {
    if (this.has(file, element)) this.change(`${file}/${element}`, undefined);
  }

  clear(file: string): void {
    for (const key of this.elements.keys()) if (key.startsWith(`${file}/`)) this.change(key, undefined);
  }

  private remember(changes: Changes): void {
    for (const [key, value] of changes) {
      if (value === undefined) this.elements.delete(key);
      else this.elements.set(key, value);
    }
  }

  private change(key: string, value: Value | undefined): void {
    this.remember(new Map([[key, value]]));
    if (!this.disk) return;
    this.unsaved.set(key, value);
    if (!this.isWriting) void this.save(this.disk);
  }

  private async save(disk: Disk): Promise<void> {
    this.isWriting = true;
    try {
      while (!this.isSafe) {
        // What changes in one step is kept together, or not at all.
        await Promise.resolve();
        const changes = new Map(this.unsaved);
        await disk.write(changes);
        for (const [key, value] of changes) if (this.unsaved.get(key) === value) this.unsaved.delete(key);
        this.refused = false;
      }
    } catch {
      this.refused = true;
    }
    this.isWriting = false;
  }
}
