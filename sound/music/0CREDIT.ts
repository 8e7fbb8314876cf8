// The credits' button: the title's notes, merry and over at once.
import type { Song } from '../tools/score.ts';

const song: Song = {
  bpm: 168,
  loop: false,
  seed: 151,
  lufs: -17,
  tracks: {
    bells: { program: 9, kind: 'melody', db: 0, pan: 0.15, reverb: 0.35 },
    bassoon: { program: 70, kind: 'melody', db: -2, pan: -0.15, reverb: 0.2, gate: 0.5 },
  },
  sections: {
    A: {
      chords: 'D',
      bells: 'a5 d6 f#6 - e6 d6 a6 -',
      bassoon: 'd3 . a2 . c#3 . d3 .',
    },
  },
  form: 'A',
};
export default song;
