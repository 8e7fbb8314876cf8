// A mission begins: three steps up, on tiptoe.
import type { Song } from '../tools/score.ts';
import town from './0TUTORIAL.ts';

const song: Song = {
  bpm: 190,
  loop: false,
  seed: 171,
  lufs: -20,
  tracks: { pizz: { ...town.tracks.pizz, db: 0, pan: 0 }, glock: { ...town.tracks.glock, pan: 0.1 } },
  sections: { A: { chords: 'G', pizz: 'd5 . g5 . a5 . . .', glock: '. . . . a5? . . .' } },
  form: 'A',
};
export default song;
