/** Where the store's text is kept between runs. Both calls may throw. */
export interface Disk {
  read(file: string): string | null;
  write(file: string, text: string | null): void;
}

type Elements = Record<string, number | string>;

/**
 * Named files of named elements that outlast the game. Rules test it on every step, so it answers from
 * memory; every change is written at once. When the disk refuses, the game goes on without saving.
 */
export class Store {
  /** The disk has refused: what is reached now is lost when the game ends. */
  refused = false;
  private readonly files = new Map<string, Elements>();

  constructor(private readonly disk?: Disk) {}

  private file(name: string): Elements {
    const known = this.files.get(name);
    if (known) return known;
    const elements = this.load(name);
    this.files.set(name, elements);
    return elements;
  }

  private load(name: string): Elements {
    try {
      const text = this.disk?.read(name);
      const value: unknown = text ? JSON.parse(text) : {};
      return typeof value === 'object' && value && !Array.isArray(value) ? { ...value } : {};
    } catch (error) {
      // Damaged text counts as an empty file; anything else means that the disk cannot be read.
      if (!(error instanceof SyntaxError)) this.refused = true;
      return {};
    }
  }

  private save(name: string): void {
    const elements = this.file(name);
    try {
      this.disk?.write(name, Object.keys(elements).length ? JSON.stringify(elements) : null);
    } catch {
      this.refused = true;
    }
  }

  has(file: string, element: string): boolean {
    return Object.hasOwn(this.file(file), element);
  }

  write(file: string, element: string, value: number | string = 1): void {
    this.file(file)[element] = value;
    this.save(file);
  }

  delete(file: string, element: string): void {
    if (!this.has(file, element)) return;
    delete this.file(file)[element];
    this.save(file);
  }

  clear(file: string): void {
    this.files.set(file, {});
    this.save(file);
  }
}
