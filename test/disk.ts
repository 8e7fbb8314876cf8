import type { Changes, Disk, Value } from '../src/engine/store.ts';

/** The storage of one browser, for any number of open pages. */
export class TestDisk {
  readonly kept = new Map<string, Value>();
  isFull = false;
  private readonly reports = new Map<Disk, (changes: Changes) => void>();

  page(): Disk {
    const page: Disk = {
      read: async () => new Map(this.kept),
      write: async (changes) => {
        if (this.isFull) throw new DOMException('full', 'QuotaExceededError');
        for (const [key, value] of changes) {
          if (value === undefined) this.kept.delete(key);
          else this.kept.set(key, value);
        }
        for (const [other, report] of this.reports) if (other !== page) report(changes);
      },
      listen: (report) => void this.reports.set(page, report),
    };
    return page;
  }

  /** Waits until all that was written has been confirmed or refused. */
  settle = (): Promise<void> => new Promise((done) => setTimeout(done));
}
