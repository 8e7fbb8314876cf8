import type sounds from './sounds.json';

/** Every sound of the game, by its file. */
export type SoundName = keyof typeof sounds;
