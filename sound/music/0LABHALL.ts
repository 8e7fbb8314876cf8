// The laboratories' lobby: harp music for visitors with a badge. Somewhere behind the wall, relays click along.
import type { Song } from '../tools/score.ts';

/**
 * The harp has this in A and the clarinet in A2. The clarinet's transpose of -12 makes the second
 * time sound an octave lower, which leaves the upper range to the harp's broken chords.
 */
const tune = `
  g5 - eb5 f5 - g5 bb5 - | ab5 - - f5 - - . . | bb5 - f5 g5 - bb5 d6 - | c6 - - g5 - - . . |
  ab5 - f5 g5 - ab5 c6 - | bb5 - - f5 - - . . | g5 - f5 - eb5 - g5 - | f5 - - - d5 - . .`;
/**
 * The patterns differ in length on purpose of rhythm: rim and claves run over two bars, pizz, bass
 * and shaker over one. The claves fall on slot 7 of the first bar and slot 5 of the second, so
 * their click does not land in the same place twice running.
 */
const A = {
  chords: 'Ebmaj7 | Fm7 | Gm7 | Abmaj7 | Fm7 | Bb7 | Gm7 Cm7 | Fm7 Bb7',
  harp: tune,
  pizz: 'x..x..x.',
  bass: '1--5..1.',
  drums: { rim: '..x...x.|..x..x..', claves: '......o.|....o...', shaker: 'o.oxo.ox' },
};
/**
 * A2 keeps A's chords and rhythm and changes only who has the tune. B is written out in full, with
 * the strings leading and the bells climbing through bars 4 and 8 while the strings hold or rest.
 * Its closing Bb7 leads back to the Ebmaj7 that starts A.
 */
const song: Song = {
  bpm: 108,
  swing: 0.53,
  seed: 311,
  lufs: -21,
  tracks: {
    harp: { program: 46, kind: 'melody', db: 0, pan: 0.1, reverb: 0.5, gate: 1.8 },
    clarinet: { program: 69, kind: 'melody', db: -1, pan: -0.15, reverb: 0.45, swell: true, transpose: -12 },
    strings: { program: 49, kind: 'melody', db: -1, pan: -0.2, reverb: 0.55, swell: true },
    bells: { program: 11, kind: 'melody', db: -5, pan: 0.3, reverb: 0.5, gate: 1.4 },
    pizz: { program: 45, kind: 'chords', db: -9, pan: -0.35, reverb: 0.35, center: 63 },
    bass: { program: 32, kind: 'bass', db: -4, reverb: 0.1, center: 31 },
    drums: { program: 40, kind: 'drums', db: -10, pan: 0.1, reverb: 0.2 },
  },
  sections: {
    A,
    A2: {
      ...A,
      harp: `eb5 g5 bb5 - - . . . | . . . . f5 ab5 c6 - | d5 g5 bb5 - - . . . | . . . . eb5 ab5 c6 - |
        c5 f5 c6 - - . . . | . . . . d5 f5 bb5 - | . . . . . . . . | . . . . d5 f5 ab5 -`,
      clarinet: tune,
    },
    B: {
      chords: 'Abmaj7 | Bb | Gm7 | Cm7 | Abmaj7 | Adim7 | Bb7sus4 | Bb7',
      strings: `c5 - - - eb5 - g5 - | f5 - - - d5 - bb4 - | d5 - - - f5 - bb5 - | g5 - - - - - . . |
        eb5 - - - g5 - c6 - | c6 - - - a5 - eb5 - | eb5 - - - f5 - ab5 - | d5 - - - - - . .`,
      bells: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . eb5 g5 bb5 - - - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . d5 f5 ab5 - bb5 -`,
      harp: '',
      pizz: 'x...x...',
      bass: '1---5---',
      drums: { rim: '..x...x.', shaker: 'o.o.o.oo' },
    },
  },
  form: 'A A2 B',
};
export default song;
