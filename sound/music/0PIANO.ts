// Somebody beyond the yard plays for a plant that has died.
import type { Song } from '../tools/score.ts';

/**
 * A quiet piece for two hands that share one program, held as plain data and exported. Eight bars
 * of A and three of end make 44 beats, or 40 seconds at 66. Each section's right hand needs as
 * many bars as its chords.
 */
const song: Song = {
  bpm: 66,
  seed: 191,
  lufs: -23,
  tracks: {
    right: { program: 0, kind: 'melody', db: 0, reverb: 0.85, gate: 1.5, filter: 'lowpass=f=1900' },
    left: {
      program: 0,
      kind: 'arp',
      db: -6,
      pan: -0.1,
      reverb: 0.85,
      center: 55,
      gate: 2.5,
      filter: 'lowpass=f=1500',
    },
  },
  sections: {
    A: {
      chords: 'Em | Bm/D | Cmaj7 | G/B | Am7 | Em/G | F#m7b5 | B7',
      right: `b4 - - e5 - - d5 - | d5 - - b4 - - . . | e5 - - g5 - - f#5 e5 | d5 - - - - - . . |
        c5 - - e5 - - a5 - | g5 - - b4 - - e5 - | e5 - - c5 - - a4 - | b4 - - - a4 - - -`,
      left: '1.3.2.3.',
    },
    end: {
      chords: 'Em | Am/E | Em',
      right: 'g4 - - b4 - - e5 - | c5 - - a4 - - e4 - | e4 - - - - - . .',
      left: '1.3.2.3.|1.3.2.3.|1.3-....',
    },
  },
  form: 'A end',
};
export default song;
