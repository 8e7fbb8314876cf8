// The laboratory: a waltz on glasses of different fill. The professor dances with a bassoon.
import type { Song } from '../tools/score.ts';

/**
 * Sixteen bars of three slots, one for each of the sixteen chords in A. The glasses play it in A,
 * and in A2 the bassoon takes the same string.
 */
const glasses = `
  d5 c#5 d5 | bb5 - g5 | c5 b4 c5 | a5 - f#5 | d5 eb5 d5 | c6 - a5 | bb5 a5 g5 | d5 - . |
  d5 c#5 d5 | b5 - g5 | c6 b5 c6 | eb6 - c6 | c#6 - a5 | g5 - e5 | f#5 a5 c6 | d6 - .`;
const A = {
  chords: 'Gm | Gm | D7 | D7 | D7 | D7 | Gm | Gm | Gm | G7 | Cm | Cm | A7 | A7 | D7 | D7',
  glasses,
  bass: '1..|5..',
  pah: '.xx',
  drums: { triangle: '...|...|...|..o', rim: '.xo' },
};
/**
 * With beats at 3, a section of sixteen bars has 48 beats, about 17 seconds at 168 bpm. The
 * bassoon's transpose of -24 puts the borrowed tune two octaves down, so d5 becomes d3. In A2 the
 * glasses override must follow the spread, or they would double the tune; their two short answers
 * come in bars 8 and 16, around the tune's closing rests. A and B both end on D7, which leads back
 * to the Gm that opens A.
 */
const song: Song = {
  bpm: 168,
  beats: 3,
  seed: 321,
  lufs: -20,
  tracks: {
    glasses: { program: 98, kind: 'melody', db: 0, pan: 0.1, reverb: 0.45, gate: 1.2 },
    bassoon: { program: 70, kind: 'melody', db: 0, pan: -0.15, reverb: 0.3, gate: 0.75, transpose: -24 },
    bottles: { program: 75, kind: 'melody', db: -1, pan: 0.2, reverb: 0.5, swell: true },
    pah: { program: 45, kind: 'chords', db: -7, pan: -0.35, reverb: 0.3, center: 62, gate: 0.5 },
    bass: { program: 58, kind: 'bass', db: -5, reverb: 0.15, center: 31, gate: 0.6 },
    drums: { program: 40, kind: 'drums', db: -10, reverb: 0.3 },
  },
  sections: {
    A,
    // the bassoon leads; the glasses giggle where it breathes
    A2: {
      ...A,
      bassoon: glasses,
      glasses: `. . . | . . . | . . . | . . . | . . . | . . . | . . . | . bb5 d6 |
        . . . | . . . | . . . | . . . | . . . | . . . | . . . | . c6 a5`,
    },
    B: {
      chords: 'Eb | Eb | Bb | Bb | F7 | F7 | Bb | Bb | Eb | Edim7 | Bb/F | G7 | Cm | Cm | D7 | D7',
      bottles: `g5 - - | bb5 - g5 | f5 - - | d5 - . | eb5 - - | a5 - eb5 | d5 - - | f5 - . |
        g5 - - | bb5 - g5 | f5 - - | b5 - g5 | c6 - g5 | eb5 - c5 | d5 - f#5 | a5 - c6`,
      glasses: `. . . | . . . | . . . | . f5 bb5 | . . . | . . . | . . . | . d5 bb5 |
        . . . | . . . | . . . | . . . | . . . | . . . | . . . | . . .`,
      bass: '1..|5..',
      pah: '.xx',
      drums: { triangle: 'o..|...', rim: '.x.' },
    },
  },
  form: 'A A2 B',
};
export default song;
