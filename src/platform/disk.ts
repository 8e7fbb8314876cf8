import type { Disk } from '../engine/store.ts';

const PREFIX = 'tolvan/';

/** The browser's own storage. It may refuse, and says so by throwing. */
export const browserDisk: Disk = {
  read: (file) => localStorage.getItem(PREFIX + file),
  write(file, text) {
    if (text === null) localStorage.removeItem(PREFIX + file);
    else localStorage.setItem(PREFIX + file, text);
  },
};
