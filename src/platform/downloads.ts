/** The files of a folder, each asked for only once. */
export class Downloads {
  /** What has come, or is coming. */
  private readonly files = new Map<string, Promise<Blob>>();

  constructor(private readonly folder: 'pictures' | 'sounds') {}

  get(file: string, priority?: RequestPriority): Promise<Blob> {
    const known = this.files.get(file);
    if (known) return known;
    const coming = this.download(file, priority);
    this.files.set(file, coming);
    // What did not arrive is asked for again next time.
    coming.catch(() => this.files.delete(file));
    return coming;
  }

  private async download(file: string, priority?: RequestPriority): Promise<Blob> {
    const address = `${import.meta.env.BASE_URL}${this.folder}/${encodeURIComponent(file)}`;
    const response = await fetch(address, { priority });
    if (!response.ok) throw new Error(`${file}: ${response.status}`);
    return response.blob();
  }

  clear(): void {
    this.files.clear();
  }
}
