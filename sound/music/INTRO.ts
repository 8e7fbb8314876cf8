// The telephone rings in an empty flat. Its tone, an A, stays in the strings while the piano looks for a way around it.
import { inTime, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { tone } from '../tools/signal.ts';

/**
 * Each section has eight bars of chords, and piano must fill them all: two lines of four bars, in
 * A as in B.
 */
const A = {
  chords: 'Dm | Bbmaj7 | Gm6 | A7sus4 | Dm | F/C | Bm7b5 | A7',
  piano: `d4 - f4 - a4 - - - | bb4 - a4 - - - . . | e4 - g4 - bb4 - - - | a4 - - - . . . . |
    d4 - f4 - a4 - c5 - | c5 - a4 - - - f4 - | d4 - f4 - b4 - - - | a4 - - - c#4 - - -`,
  held: 'a4 - - - - - - - | a4 - - - - - - - | . . . . a4? - - - | a4 - - - - - - -',
  low: '1-------',
};
const song: Song = {
  bpm: 76,
  seed: 17,
  lufs: -22,
  tracks: {
    piano: { program: 0, kind: 'melody', db: 0, reverb: 0.6, gate: 1.4, filter: 'lowpass=f=2400' },
    held: { program: 48, kind: 'melody', db: -8, pan: 0.2, reverb: 0.7, swell: true, gate: 1.02 },
    pad: { program: 49, kind: 'chords', db: -10, pan: -0.2, reverb: 0.6, center: 57, swell: true },
    low: { program: 43, kind: 'bass', db: -7, reverb: 0.4, center: 33 },
  },
  sections: {
    A,
    B: {
      chords: 'Gm | Dm/F | Em7b5 | A7 | Gm | Dm/F | Em7b5 | A7sus4 A7',
      piano: `g4 - bb4 - d5 - - - | d5 - a4 - f4 - - - | g4 - bb4 - d5 - e5 - | c#5 - - - . . . . |
        g4 - bb4 - d5 - f5 - | e5 - d5 - a4 - - - | bb4 - - - g4 - e4 - | d4 - - - c#4 - - -`,
      held: '. . . . . . . . | a4 - - - - - - -',
      pad: 'o',
      low: '1---5---',
    },
  },
  form: 'A B',
  bedDb: -17,
  bed: (sec) => {
    // inTime hands over the number of the hit, but ring ignores it, so all rings sound alike.
    const ring = () => tone(440, 1).env(0, 0, 0.04, 1, 0.94, 1, 1, 0).gain(-4).lp(1400);
    // The pattern has 32 places, 8 written and 24 silent, with hits at 0, 2, 4 and 6. If sec were
    // 64, a place would last 2 s and the rings would start at 0, 4, 8 and 12 s: all in the first
    // quarter, then quiet. spread delays the right side by 11 ms.
    return spread(inTime(sec, `x.x.x.x.${'.'.repeat(24)}`, ring).room(1.6, 0.3));
  },
};
export default song;
