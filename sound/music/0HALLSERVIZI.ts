// Reception: the music of people who are on hold. Everything is in order but one note in the bass, which is put right at once.
import type { Song } from '../tools/score.ts';

/**
 * Eight bars of eight slots, shared by two parts: the vibes play it in A and the keys in A2, so an
 * edit here changes both sections.
 */
const tune = `
  a4 c5 - e5 - d5 c5 - | a4 - - - . . . . | bb4 d5 - f5 - e5 d5 - | c5 - - - . . . . |
  a4 c5 - e5 - g5 f5 - | e5 - d5 - c5 - a4 - | bb4 - d5 - e5 - g5 - | f5 - - - - - . .`;
/**
 * Bar 2 is the odd one. Its third and fourth chords put F# and then F under Dm7, and the bass
 * pattern there strikes on slots 1, 5 and 7 to catch D, F# and F. The keys have f#3 on slot 5 and
 * the full chord on slot 7, so chords, bass and keys must be changed together.
 */
const A = {
  chords: 'Fmaj7 | Dm7 Dm7 Dm7/F# Dm7/F | Gm7 | C7 | Fmaj7 | Dm7 | Gm7 C7 | F6',
  vibes: tune,
  keys: `. . . . . . . . | . . . . f#3! . f3+a3+c4 - | . . . . . . . . | . . . . g4+bb4 - e5 . |
    . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . a4+c5 - d5 .`,
  chairs: '..x...x-',
  bass: `1--5..1. | 1...1.1. | ${'1--5..1. |'.repeat(6)}`,
  drums: { shaker: 'x.xxx.xx', rim: 'x..x..x.|..x..x..', kick: 'x......o' },
};
/**
 * A2 spreads A first and then replaces vibes and keys, so chords, chairs, bass and drums stay the
 * same; with the spread last, A's own parts would win. The new vibes enter on slot 5 of bars 2 and
 * 4, where the tune rests.
 */
const song: Song = {
  bpm: 102,
  swing: 0.52,
  seed: 51,
  lufs: -21,
  tracks: {
    vibes: { program: 11, kind: 'melody', db: 0, pan: 0.12, reverb: 0.45, gate: 1.2 },
    keys: { program: 4, kind: 'melody', db: -3, pan: -0.25, reverb: 0.35, chorus: 0.5 },
    flute: { program: 73, kind: 'melody', db: -2, pan: -0.1, reverb: 0.4, swell: true },
    chairs: { program: 5, kind: 'chords', db: -9, pan: -0.35, reverb: 0.3, chorus: 0.4, center: 62 },
    bass: { program: 35, kind: 'bass', db: -4, reverb: 0.1, center: 31, gate: 0.85 },
    drums: { program: 40, kind: 'drums', db: -10, pan: 0.1, reverb: 0.2 },
  },
  sections: {
    A,
    A2: {
      ...A,
      vibes: `. . . . . . . . | . . . . c5 e5 a5 - | . . . . . . . . | . . . . e5 g5 bb5 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . a5 - c6 - - -`,
      keys: tune,
    },
    B: {
      chords: 'Bbmaj7 | Am7 | Gm7 | Fmaj7 | Bbmaj7 | Am7 D7 | Gm7 Gm7/C# | C7sus4 C7',
      flute: `d5 - - - f5 - a5 - | g5 - - - e5 - - - | f5 - - - d5 - bb4 - | c5 - - - - - . . |
        d5 - - - f5 - a5 - | g5 - - - f#5 - a5 - | bb5 - - - a5 - g5 - | f5 - - - e5 - - -`,
      vibes: '. . . . . . . . | . . . . . . c5 e5 | . . . . . . . . | . . a4 c5 e5 - - -',
      chairs: 'x--x..x-',
      bass: '1---5-1-',
      drums: { shaker: 'x.x.x.xx', rim: '..x...x.', triangle: 'x.......|........' },
    },
  },
  form: 'A A2 B A',
};
export default song;
