// The promenade: a bossa nova at the bar's last dry table. The guitarist has never been in a hurry.
import type { Song } from '../tools/score.ts';

/**
 * Bars 1, 3 and 5 have one shape, each starting a step higher: d5, e5, f#5. The even bars end in
 * two empty slots, which the vibes fill in A2, so those rests should stay free.
 */
const tune = `
  . d5 g5 - b5 - - a5 | g5 - - e5 - - . . | . e5 a5 - c6 - - b5 | a5 - - f#5 - - . . |
  . f#5 b5 - d6 - - c6 | b5 - - g#5 - - . . | a5 - - c6 - - b5 - | a5 - - f#5 - - . .`;
/**
 * Comp and rim share one two-bar pattern, with strokes on slots 1, 4 and 7, then on 3 and 6.
 * Changing one without the other pulls the guitar chords off the rim.
 */
const A = {
  chords: 'Gmaj7 | Em7 | Am7 | D7 | Bm7 | E7 | Am7 | D7',
  guitar: tune,
  comp: 'x..x..x.|..x..x..',
  bass: '1--5--5.',
  drums: { kick: 'x..xx..x', rim: 'x..x..x.|..x..x..', shaker: 'xoxoxoxo' },
};
/**
 * The guitar is transposed down an octave and the flute is not, so the same tune sounds an octave
 * higher in A2. B keeps the comp's stroke positions but holds the chords between them, and the
 * vibes again wait for the last two slots of bars 4 and 8. The form closes on A2, not on A.
 */
const song: Song = {
  bpm: 130,
  seed: 351,
  lufs: -21,
  tracks: {
    guitar: { program: 24, kind: 'melody', db: 0, pan: 0.12, reverb: 0.35, gate: 1.3, transpose: -12 },
    flute: { program: 73, kind: 'melody', db: -1, pan: -0.15, reverb: 0.45, swell: true },
    vibes: { program: 11, kind: 'melody', db: -5, pan: 0.3, reverb: 0.5, gate: 1.4 },
    comp: { program: 24, kind: 'chords', db: -6, pan: -0.3, reverb: 0.25, center: 59, gate: 0.8 },
    bass: { program: 32, kind: 'bass', db: -4, reverb: 0.1, center: 31, gate: 0.85 },
    drums: { program: 40, kind: 'drums', db: -9, pan: 0.1, reverb: 0.2 },
  },
  sections: {
    A,
    A2: {
      ...A,
      guitar: '',
      flute: tune,
      vibes: `. . . . . . . . | . . . . . . e5 g5 | . . . . . . . . | . . . . . . f#5 a5 |
        . . . . . . . . | . . . . . . g#5 b5 | . . . . . . . . | . . . . . . c6 a5`,
    },
    B: {
      chords: 'Cmaj7 | Cm6 | Bm7 | E7b9 | Am7 | Cm6 | Gmaj7 Em7 | Am7 D7',
      guitar: `g5 - - - e5 - g5 - | a5 - - - eb5 - g5 - | f#5 - - - d5 - a5 - | g#5 - - - f5 - . . |
        e5 - - - g5 - c6 - | a5 - - - g5 - eb5 - | d5 - - f#5 - - g5 - | e5 - - - f#5 - . .`,
      vibes: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . d5 g#5 |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . a5 c6`,
      comp: 'x--x--x-|--x--x--',
      bass: '1---5---',
      drums: { kick: 'x...x...', rim: '..x..x..', shaker: 'x.xxx.xx' },
    },
  },
  form: 'A A2 B A2',
};
export default song;
