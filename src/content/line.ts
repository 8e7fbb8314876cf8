export type Language = 'it' | 'en';

/** What the player reads, in both languages side by side. */
export interface Line extends Record<Language, string> {
  /** Tolvan looks worried as he says or hears it. */
  isGrave?: true;
}

/** `{n}` in a text stands for a number that the game fills in. */
export const withNumber = (text: string, n: number): string => text.replace('{n}', String(n));
