/*
 * Builds the bilingual walkthrough by joining each chapter's heading with its list of steps.
 * Headings are matched by position alone: index 0 belongs to the training, so `CHAPTER1` takes
 * index 1, and reordering `CHAPTER_TITLES` would silently put steps under the wrong heading.
 */
import { CHAPTER_TITLES } from '../interface.ts';
import type { Line } from '../line.ts';
import { CHAPTER1 } from './chapter1.ts';
import { CHAPTER2 } from './chapter2.ts';
import { CHAPTER3 } from './chapter3.ts';
import { CHAPTER4 } from './chapter4.ts';
import { CHAPTER5 } from './chapter5.ts';
import { CHAPTER6 } from './chapter6.ts';
import type { Step } from './step.ts';
import { TRAINING } from './training.ts';

/**
 * `satisfies` checks that each entry is a `Line` yet keeps the exact keys in the type.
 */
export const WALKTHROUGH = {
  title: { en: 'Walkthrough', it: 'Soluzione' },
  lead: {
    en: 'Every step gives a hint. Open it to read what to do.',
    it: 'Ogni passo dà un indizio. Aprilo per leggere che cosa fare.',
  },
  back: { en: 'Back to the game', it: 'Torna al gioco' },
} satisfies Record<string, Line>;

/** The way through each chapter. */
export const CHAPTERS: { number: Line; title: Line; steps: readonly Step[] }[] = [
  { ...CHAPTER_TITLES[0], steps: TRAINING },
  { ...CHAPTER_TITLES[1], steps: CHAPTER1 },
  { ...CHAPTER_TITLES[2], steps: CHAPTER2 },
  { ...CHAPTER_TITLES[3], steps: CHAPTER3 },
  { ...CHAPTER_TITLES[4], steps: CHAPTER4 },
  { ...CHAPTER_TITLES[5], steps: CHAPTER5 },
  { ...CHAPTER_TITLES[6], steps: CHAPTER6 },
];
