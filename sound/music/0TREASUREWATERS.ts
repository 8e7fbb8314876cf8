// The shallows: light comes through the water, marimbas scatter it over the sand, and there may well be gold down there.
import { bubbles } from '../effects/common.ts';
import type { Song } from '../tools/score.ts';
import { carpet } from '../tools/signal.ts';

/**
 * Eight complete bars with no bar line at the end, because they serve unchanged as a whole part:
 * the strings play them in A, the flute in A2. Each line must keep its four bars to stay level
 * with the eight chords.
 */
const tune = `
  a4 - d5 - - e5 f#5 - | e5 - - - c#5 - . . | b4 - d5 - - f#5 a5 - | g5 - - - - - . . |
  g5 - - f#5 e5 - b4 - | a4 - d5 - f#5 - a5 - | b5 - - a5 g5 - e5 - | e5 - - - c#5 - . .`;
/**
 * A2 takes chords, marimba, bass and pad from here. It has to replace strings, since the spread
 * would otherwise double the tune that the flute now plays.
 */
const A = {
  chords: 'D | A/C# | Bm7 | Gmaj7 | Em7 | D/F# | G | A7',
  strings: tune,
  marimba: '1234543212345432',
  bass: '1---5---',
  pad: 'o',
};
const song: Song = {
  bpm: 96,
  seed: 361,
  lufs: -21,
  tracks: {
    strings: { program: 48, kind: 'melody', db: 0, pan: -0.1, reverb: 0.6, swell: true },
    flute: { program: 73, kind: 'melody', db: 0, pan: 0.12, reverb: 0.65, swell: true },
    bells: { program: 11, kind: 'melody', db: -4, pan: 0.25, reverb: 0.7, gate: 1.6 },
    marimba: { program: 12, kind: 'arp', db: -6, pan: 0.35, reverb: 0.45, center: 62 },
    pad: { program: 89, kind: 'chords', db: -9, pan: -0.2, reverb: 0.6, chorus: 0.6, center: 59, gate: 1.04 },
    bass: { program: 35, kind: 'bass', db: -6, reverb: 0.2, center: 33 },
    drums: { program: 40, kind: 'drums', db: -12, reverb: 0.5 },
  },
  sections: {
    A,
    A2: {
      ...A,
      strings: `f#4 - - - a4 - - - | e4 - - - a4 - - - | d4 - - - f#4 - - - | b4 - - - d5 - - - |
        b4 - - - g4 - - - | a4 - - - d5 - - - | d5 - - - b4 - - - | c#5 - - - a4 - - -`,
      flute: tune,
      drums: { shaker: 'o.xoo.xo', triangle: 'x.......|........' },
    },
    B: {
      chords: 'Bb | F/A | Gm | D | Bb | F/A | Em7b5 | A7',
      flute: `d5 - - - f5 - bb5 - | a5 - - - f5 - c5 - | bb4 - - - d5 - g5 - | f#5 - - - - - . . |
        d5 - - - f5 - bb5 - | c6 - - - a5 - f5 - | g5 - - - bb5 - g5 - | e5 - - - c#5 - . .`,
      bells: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . a5 d6 f#6 - - - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . g5 e5`,
      marimba: '1.2.3.4.5.4.3.2.',
      bass: '1-------',
      pad: 'x',
      drums: { triangle: 'x.......|........' },
    },
  },
  form: 'A A2 B',
  bedDb: -16,
  // Takes the length in seconds and gives back one array of samples for each side.
  bed: (sec) => {
    const air = bubbles(26, 4, 260).lp(2400);
    // Both sides draw on the same air, and the third argument is the one difference between them;
    // with equal numbers the two calls would be identical and the bed would lose its width.
    return [carpet(air, sec, 2, 1).x, carpet(air, sec, 6, 1).x];
  },
};
export default song;
