// The clinic: cold chords, and a monitor that says somebody is still there.
import type { Song } from '../tools/score.ts';

/**
 * One short note at the head of each bar, about every 2.9 seconds at 82 bpm. It keeps to e6
 * whatever the chord, and all three sections use it, so the beep never changes pace.
 */
const monitor = 'e6? . . . . . . . | e6? . . . . . . .';
/**
 * The chords change every second bar, and the glass pattern is two bars long to match: one chord
 * struck and held through both. In B the chords change each bar, so the glass there has a one-bar
 * pattern.
 */
const A = {
  chords: 'Em9 | Em9 | Cmaj7 | Cmaj7 | Am9 | Am9 | Bm7 | Bm7',
  celesta: `b4 - e5 - - - f#5 - | g5 - - f#5 - - . . | b4 - e5 - - - g5 - | f#5 - - e5 - - . . |
    c5 - e5 - - - a5 - | g5 - - e5 - - c5 - | d5 - f#5 - - - a5 - | f#5 - - - - - . .`,
  monitor,
  pad: 'o',
  glass: 'o-------|--------',
  bass: '1-------|....1---',
};
/**
 * The horn's tune in A2 is written out, not shared with the celesta, because it differs at the
 * end: bar 6 rests where the celesta has c5, and bar 8 goes up to b5. The celesta's replacement
 * enters on slot 5 of the even bars, over the horn's tails.
 */
const song: Song = {
  bpm: 82,
  seed: 111,
  lufs: -22,
  humanise: 0.6,
  tracks: {
    celesta: { program: 8, kind: 'melody', db: 0, pan: 0.15, reverb: 0.7, gate: 1.4 },
    horn: { program: 69, kind: 'melody', db: -1, pan: -0.15, reverb: 0.6, swell: true },
    monitor: {
      program: 80,
      kind: 'melody',
      db: -11,
      pan: -0.3,
      reverb: 0.4,
      gate: 0.7,
      filter: 'lowpass=f=1700',
    },
    pad: { program: 89, kind: 'chords', db: -5, reverb: 0.6, chorus: 0.5, center: 59, gate: 1.05 },
    glass: { program: 92, kind: 'chords', db: -9, pan: 0.2, reverb: 0.7, center: 71, gate: 1.02 },
    bass: { program: 38, kind: 'bass', db: -7, reverb: 0.2, center: 28, filter: 'lowpass=f=420' },
  },
  sections: {
    A,
    A2: {
      ...A,
      celesta: `. . . . . . . . | . . . . e5 b5 e6 - | . . . . . . . . | . . . . g5 c6 e6 - |
        . . . . . . . . | . . . . e5 a5 c6 - | . . . . . . . . | . . . . f#5 b5 d6 -`,
      horn: `b4 - e5 - - - f#5 - | g5 - - f#5 - - . . | b4 - e5 - - - g5 - | f#5 - - e5 - - . . |
        c5 - e5 - - - a5 - | g5 - - e5 - - . . | d5 - f#5 - - - a5 - | b5 - - - - - . .`,
    },
    B: {
      chords: 'Am7 | D/F# | Gmaj7 | Cmaj7 | Am7 | F#m7b5 | B7sus4 | B7',
      horn: `c5 - - - e5 - a5 - | a5 - - - f#5 - - - | b5 - - - g5 - d5 - | e5 - - - - - . . |
        c5 - - - e5 - g5 - | e5 - - - c5 - a4 - | b4 - - - e5 - - - | d#5 - - - - - . .`,
      celesta: '. . . . . . . . | . . . . . . d6 a5 | . . . . . . . . | . . . . . . b5 g5',
      monitor,
      pad: 'x',
      glass: 'o',
      bass: '1---5---',
    },
  },
  form: 'A A2 B',
};
export default song;
