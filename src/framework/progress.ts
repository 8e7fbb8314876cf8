// The keys that outlast the game. Only their existence counts; their names never change, or old saves are lost.
import type { Game } from '../engine/game.ts';
import type { Store } from '../engine/store.ts';

const CHAPTERS = [1, 2, 3, 4, 5, 6];
const CHAPTERS_WITH_COIN = [1, 2, 5];

export const fileOf = (chapter: number): string => `CAPITOLO${chapter}`;
export const checkpointElement = (progress: number): string => `CAPITOLISAVE${progress}`;

export const isFinished = (store: Store, chapter: number): boolean => store.has(fileOf(chapter), 'CAPITOLI');
export const hasCoin = (store: Store, chapter: number): boolean => store.has(fileOf(chapter), 'DKCOIN');
export const hasCheckpoint = (store: Store, chapter: number, progress: number): boolean =>
  store.has(fileOf(chapter), checkpointElement(progress));

/** Every checkpoint that a chapter may write, in per cent of the way through it. */
export const CHECKPOINTS = [10, 20, 25, 30, 35, 40, 45, 50, 55, 60, 65, 70, 75, 80, 85, 90, 100] as const;
export type Progress = (typeof CHECKPOINTS)[number];

export const hasAnyCheckpoint = (store: Store, chapter: number): boolean =>
  CHECKPOINTS.some((progress) => hasCheckpoint(store, chapter, progress));

/** The training counts once in each weather: 0 fair, 1 rain. */
export const trainingElement = (weather: number): string => checkpointElement(weather === 1 ? 200 : 100);
export const isTrained = (store: Store, weather: number): boolean =>
  store.has(fileOf(0), trainingElement(weather));

/** 0 to 100: six chapters, three coins, the training in both weathers. */
export function completionPercentage(store: Store): number {
  const chapters = CHAPTERS.filter((chapter) => isFinished(store, chapter)).length;
  const coins = CHAPTERS_WITH_COIN.filter((chapter) => hasCoin(store, chapter)).length;
  const trainings = [0, 1].filter((weather) => isTrained(store, weather)).length;
  return chapters * 14 + coins * 4 + trainings * 2;
}

/** A new game: chapters, coins and unlocked pages go; training, language and display mode stay. */
export function newGameWipe(store: Store): void {
  for (const chapter of CHAPTERS) store.clear(fileOf(chapter));
  store.delete('UNLOCKALL', 'ON');
}

/** Reads the choices of earlier runs. Before the first choice the language is the browser's. */
export function restoreChoices({ store, globals }: Game, browserLanguage: string): void {
  const isItalian = store.has('LINGUA', 'ITALIANO') || browserLanguage.toLowerCase().startsWith('it');
  globals.LINGUAATTIVA = isItalian && !isEnglishChosen(store) ? 1 : 0;
  globals.SBLOCCATUTTO = store.has('UNLOCKALL', 'ON') ? 1 : 0;
  globals.MODOIMMERSIVO = store.has('IMMERSIVE', 'ON') ? 1 : 0;
}

/** "ENGLISH" stays once it was chosen; "ITALIANO" exists while the last choice was Italian. */
const isEnglishChosen = (store: Store): boolean =>
  store.has('LINGUA', 'ENGLISH') && !store.has('LINGUA', 'ITALIANO');
