// Closing music: the question of the title has found its answer, in major.
import type { Song } from '../tools/score.ts';

/**
 * Lays out a calm closing piece in D whose main tune is written once and passed from hand to hand.
 * The vibes play it in A; in A2 the whistle takes it over and the vibes answer above its long
 * notes, in bars 2, 4 and 8. In B the whistle rests and the vibes lead again.
 */
const tune = `
  a4 d5 f#5 - - - e5 d5 | e5 - - - - - . . | a4 d5 f#5 - - - g5 a5 | f#5 - - e5 - - . . |
  b4 d5 g5 - - - f#5 e5 | f#5 - - a5 - - d5 - | e5 - f#5 - g5 - e5 c#5 | d5 - - - - - . .`;
const A = {
  chords: 'D | A/C# | Bm7 | F#m7 | Gmaj7 | D/F# | Em7 A7 | D',
  vibes: tune,
  guitar: '12345432',
  bass: '1--.5-1.',
  drums: { ride: 'x.xxx.xx', rim: '..x...x.', kick: 'x.....o.' },
};
/**
 * A2 must spread A before it names vibes, since the later key wins and the tune would otherwise
 * sound on both instruments. B closes on A7, which leads home to the D of A.
 */
const song: Song = {
  bpm: 96,
  swing: 0.58,
  seed: 31,
  lufs: -20,
  tracks: {
    vibes: { program: 11, kind: 'melody', db: 0, pan: 0.1, reverb: 0.5, gate: 1.3 },
    whistle: { program: 78, kind: 'melody', db: -2, pan: -0.15, reverb: 0.45, swell: true },
    guitar: { program: 24, kind: 'arp', db: -5, pan: -0.35, reverb: 0.3, center: 60, gate: 2 },
    strings: { program: 49, kind: 'chords', db: -11, pan: 0.25, reverb: 0.6, center: 64, swell: true },
    bass: { program: 32, kind: 'bass', db: -4, reverb: 0.1, center: 33 },
    drums: { program: 40, kind: 'drums', db: -9, reverb: 0.25 },
  },
  sections: {
    A,
    A2: {
      ...A,
      vibes: `. . . . . . . . | . . . . a5 c#6 e6 - | . . . . . . . . | . . . . c#6 a5 f#5 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . f#5 a5 d6 - - -`,
      whistle: tune,
      strings: 'o',
    },
    B: {
      chords: 'G | A/G | F#m7 | Bm7 | Em7 | A7 | Dmaj7 | A7sus4 A7',
      vibes: `b5 - - a5 g5 - d5 - | c#5 - e5 - a5 - - - | a5 - - g5 f#5 - c#5 - | d5 - f#5 - b5 - - - |
        g5 - - f#5 e5 - b4 - | c#5 - e5 - g5 - - - | f#5 - - e5 d5 - a4 - | d5 - - - c#5 - . .`,
      guitar: '1.3.5.3.',
      strings: 'x',
      bass: '1--.5-.a',
      drums: { ride: 'x.x.x.xx', rim: '....x...', kick: 'x..x....' },
    },
  },
  form: 'A A2 B',
};
export default song;
