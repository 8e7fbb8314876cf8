// The end of a try: four notes down the stairs, and a shrug.
import type { Song } from '../tools/score.ts';

/**
 * Two bars of eight slots: the chords change every second slot while the line falls d5, c#5, c5,
 * bb4, then the last note is held over half of bar two. Trumpet, clarinet and bass must stop
 * together there.
 */
const song: Song = {
  bpm: 132,
  loop: false,
  seed: 161,
  lufs: -17,
  tracks: {
    trumpet: { program: 59, kind: 'melody', db: 0, pan: 0.1, reverb: 0.35, swell: true },
    clarinet: { program: 71, kind: 'melody', db: -2, pan: -0.15, reverb: 0.3, swell: true, transpose: -12 },
    bass: { program: 32, kind: 'bass', db: -5, reverb: 0.1, center: 31 },
  },
  sections: {
    A: {
      chords: 'Gm A7 D7 Gm | Gm',
      trumpet: 'd5 - c#5 - c5 - bb4 - | - - - - . . . .',
      clarinet: 'bb4 - a4 - f#4 - g4 - | - - - - . . . .',
      bass: '1.1.1.1- | ----....',
    },
  },
  form: 'A',
};
export default song;
