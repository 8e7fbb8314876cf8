/*
 * Lists the credits as ordered sections, each pairing a heading in two languages with the names
 * that belong under it. Array order is the only order given, for sections and names alike, so
 * moving an entry changes the sequence a reader of the list receives.
 */
import type { Line } from './line.ts';

/**
 * Both fields are required, so a section without names still needs an empty array. The outer list
 * and each names array are readonly to the compiler only; nothing is frozen at run time.
 */
export interface CreditSection {
  /**
   * May contain \n to break a long heading by hand. The longest one here has three breaks, hence
   * four rows, in both languages; keep the rows short when adding a role.
   */
  heading: Line;
  /**
   * Plain strings, not Line values, because a name reads the same in English and Italian.
   */
  names: readonly string[];
}

/** Who made the game. The owner replaces the names here; until then its characters stand in. */
export const CREDITS: readonly CreditSection[] = [
  {
    heading: { en: 'BACKERS', it: 'DONATORI' },
    names: [
      'Buck',
      'Lipsplant',
      'Madsci',
      'Skeleton I',
      'Skeleton II',
      'Skeleton III',
      'Skeleton IV',
      'Skeleton V',
      'Skeleton VI',
      'Slug I',
      'Slug II',
      'Slug III',
      'Blob I',
      'Blob II',
      'Monster I',
      'Monster II',
      'Monster III',
      'Monster IV',
      'Monster V',
      'Shark I',
      'Shark II',
    ],
  },
  {
    heading: {
      en: 'PROGRAMMER, GAME DESIGNER,\nLEVEL DESIGNER, STORY, DIALOG,\nNARRATIVE, GRAPHICS, ANIMATOR,\nSOUND DESIGNER',
      it: 'PROGRAMMATORE, GAME DESIGNER,\nLEVEL DESIGNER, STORIA, DIALOGHI,\nNARRATIVA, GRAFICA, ANIMAZIONI,\nDESIGNER DEL SUONO',
    },
    names: ['Tolvan Brennick'],
  },
  {
    heading: { en: 'ENGLISH LOCALIZATION', it: 'LOCALIZZAZIONE INGLESE' },
    names: ['Dr. Zirevu', 'Zuzaz Zorozaza', 'Carioca', 'Duv Dazura'],
  },
  {
    heading: { en: 'A SPECIAL THANKS TO', it: 'UN RINGRAZIAMENTO SPECIALE A' },
    names: ['Zuro', 'Vuzer', 'Freedom'],
  },
];
