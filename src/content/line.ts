/** What the player reads, in both languages side by side. */
export interface Line {
  it: string;
  en: string;
}
export type Language = keyof Line;

/** `{n}` in a text stands for a number that the game fills in. */
export const withNumber = (text: string, n: number): string => text.replace('{n}', String(n));
