// A jump-and-run from the monitor: square waves in a great hurry.
import type { Song } from '../tools/score.ts';

/**
 * loop: false makes the build leave the loop points out of the table, so this runs once. In the
 * first bar the echo repeats the lead two steps late, c5 e5 g5 c6; a change to the lead there
 * needs the same change in the echo.
 */
const song: Song = {
  bpm: 176,
  loop: false,
  seed: 141,
  lufs: -17,
  humanise: 0,
  tracks: {
    lead: { program: 80, kind: 'melody', db: 0, reverb: 0.05, gate: 0.7 },
    echo: { program: 80, kind: 'melody', db: -8, pan: 0.4, reverb: 0.05, gate: 0.5 },
    bass: { program: 80, kind: 'bass', db: -5, pan: -0.2, reverb: 0, center: 43, gate: 0.5 },
    drums: { program: 25, kind: 'drums', db: -9, reverb: 0 },
  },
  sections: {
    A: {
      chords: 'C | F G | C',
      lead: 'c5 e5 g5 c6 . g5 c6 e6 | f6 . c6 a5 g5 b5 d6 f6 | e6 . c6 . g6! - . .',
      echo: '. . c5 e5 g5 c6 . g5 | . . f5 . c5 . g5 b5 | . . e5 . c6 - . .',
      bass: '18181818|18181818|1.5.8...',
      drums: { kick: 'x...x...', snare: '..x...x.', hat: 'xxxxxxxx|xxxxxxxx|x.x.....' },
    },
  },
  form: 'A',
};
export default song;
