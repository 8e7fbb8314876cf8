import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import { type Changes, type Disk, Store, type Value } from '../engine/store.ts';

const NAME = 'tolvan';
const TABLE = 'elements';
/** Some browsers never answer. This long, in ms, a busy phone may take; the start of the game waits less. */
const PATIENCE = 8000;
const PATIENCE_AT_START = 2000;

interface Saves extends DBSchema {
  [TABLE]: { key: string; value: Value };
}

/** What earlier versions of the game have kept: one text for each file. */
function readOldSaves(): [key: string, value: Value][] {
  const prefix = `${NAME}/`;
  return Object.entries(localStorage).flatMap(([name, text]) => {
    if (!name.startsWith(prefix)) return [];
    try {
      const elements = Object.entries<Value>(JSON.parse(text));
      return elements.map(([element, value]) => [`${name.slice(prefix.length)}/${element}`, value]);
    } catch {
      // Damaged text counts as an empty file.
      return [];
    }
  });
}

/** Runs only once on each device: whoever has played before goes on where he was. */
function create(db: IDBPDatabase<Saves>): void {
  const table = db.createObjectStore(TABLE);
  for (const [key, value] of readOldSaves()) void table.put(value, key);
}

/** Opened anew for each use: phones cut connections that are kept open in the background. */
async function use<T>(work: (db: IDBPDatabase<Saves>) => Promise<T>): Promise<T> {
  const giveUp = new Promise<never>((_, fail) => setTimeout(fail, PATIENCE, new Error('No answer.')));
  const db = await Promise.race([openDB<Saves>(NAME, 1, { upgrade: create }), giveUp]);
  try {
    return await work(db);
  } finally {
    db.close();
  }
}

/** The browser's own storage. */
class BrowserDisk implements Disk {
  private otherPages?: BroadcastChannel;

  read(): Promise<Changes> {
    return use(async (db) => {
      const table = db.transaction(TABLE).store;
      const [keys, values] = await Promise.all([table.getAllKeys(), table.getAll()]);
      return new Map(keys.map((key, i) => [key, values[i]]));
    });
  }

  async write(changes: Changes): Promise<void> {
    await use(async (db) => {
      // Strict: it has reached the device before it counts as written.
      const { store, done } = db.transaction(TABLE, 'readwrite', { durability: 'strict' });
      const requests = [...changes].map(([key, value]) =>
        value === undefined ? store.delete(key) : store.put(value, key),
      );
      await Promise.all([...requests, done]);
    });
    this.otherPages?.postMessage(changes);
  }

  listen(report: (changes: Changes) => void): void {
    this.otherPages = new BroadcastChannel(NAME);
    this.otherPages.onmessage = ({ data }) => report(data);
  }
}

/** What the player has reached and chosen so far. What the browser finds too late for the start still counts. */
export async function openStore(): Promise<Store> {
  const store = new Store(new BrowserDisk());
  const goOn = new Promise((start) => setTimeout(start, PATIENCE_AT_START));
  await Promise.race([store.open(), goOn]);
  return store;
}
