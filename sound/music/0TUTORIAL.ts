// Tutorial town: a sunny stroll. Whistled tune of repeated notes and small sighs; ukulele, double bass, hand drums.
import type { Song } from '../tools/score.ts';

/**
 * The last bar holds six of its eight steps, g5 - - - . ., and the user of the tune must add the
 * missing two. A adds two rests. A2 adds g5 b5, an upbeat into section B, where the flute starts
 * on g5.
 */
const tune = `
  d5 - g5 a5 b5 . b5 . | a5 g5 - e5 - - . . | e5 - g5 a5 c6 . c6 . | b5 a5 - f#5 - - . . |
  d5 - g5 a5 b5 . d6 . | c6 b5 - a5 - - g5 a5 | b5 . b5 . a5 . f#5 . | g5 - - - . .`;
/**
 * 0TUTORIALRAIN takes the sections over whole, so new notes here change the rain version as well.
 * A2 spreads A, and a spread copies one level deep: its drums must spread A.drums again, otherwise
 * tamb alone would replace kick, shaker, rim and wood.
 */
const A = {
  chords: 'G | Em | C | D7 | G/B | C Am | G/D D7 | G',
  whistle: `${tune} . .`,
  uke: '.x.xx.xo',
  bass: '1--.5-.. | 1--.5-.a',
  pizz: '. . . . . . . . | . . . . g4 . b4 . | . . . . . . . . | . . . . a4 . c5 . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . b4 d5 g5 . g4 .',
  drums: { kick: 'x...x...', shaker: 'xoxoxoxo', rim: '..x...x.', wood: '........|......x.' },
};
/**
 * 0TUTORIALRAIN picks whistle, flute, pizz, uke and bass out of these tracks by name and asserts
 * that they exist. A track renamed here can therefore arrive there as undefined, and spreading
 * undefined adds nothing, so its kind and pan would vanish without an error at run time.
 */
const song: Song = {
  bpm: 108,
  swing: 0.6,
  seed: 5,
  lufs: -20,
  tracks: {
    whistle: {
      program: 78,
      kind: 'melody',
      db: 0,
      pan: 0.08,
      reverb: 0.4,
      gate: 0.9,
      swell: true,
      transpose: 0,
    },
    flute: { program: 73, kind: 'melody', db: -3, pan: -0.2, reverb: 0.35, swell: true },
    glock: { program: 9, kind: 'melody', db: -9, pan: 0.35, reverb: 0.45, transpose: 12 },
    pizz: { program: 45, kind: 'melody', db: -5, pan: 0.4, reverb: 0.4, gate: 0.5 },
    uke: { program: 24, bank: 8, kind: 'chords', db: -7, pan: -0.35, reverb: 0.2, center: 67, gate: 0.6 },
    bass: { program: 32, kind: 'bass', db: -4, reverb: 0.1, center: 31, gate: 0.8 },
    drums: { program: 8, kind: 'drums', db: -9, reverb: 0.2 },
  },
  sections: {
    A,
    // again, with a bell on top and the flute a sixth below
    A2: {
      ...A,
      whistle: `${tune} g5 b5`,
      glock:
        '. . . . b5 . b5 . | . . . . . . . . | . . . . c6 . c6 . | . . . . . . . . | . . . . b5 . d6 . | . . . . . . . . | . . . . . . . . | . . b5 d6 g6 . . .',
      flute:
        'b4 - - - d5 - - - | b4 - - - g4 - - - | c5 - - - e5 - - - | c5 - - - a4 - - - | b4 - - - d5 - - - | e5 - - - c5 - - - | d5 - - - c5 - - - | b4 - - - . . . .',
      drums: { ...A.drums, tamb: '..x...x.' },
    },
    B: {
      chords: 'C | G/B | Am7 | G | C | G/B | A7 | D7',
      flute:
        'g5 - - e5 - - g5 - | d5 - - b4 - - d5 - | c5 - e5 - a5 - g5 - | b5 - - - - - . . | g5 - - e5 - - c5 - | d5 - - g5 - - b5 - | a5 - g5 - e5 - c#5 - | d5 - - - - - . .',
      whistle:
        '. . . . . . . . | . . . . . . g5 a5 | . . . . . . . . | . . . . d6 . b5 . | . . . . . . . . | . . . . . . . . | . . . . . . . . | a5 . c6 . b5 a5 f#5 e5',
      pizz: 'c4 . e4 . g4 . e4 . | b3 . d4 . g4 . d4 . | a3 . c4 . e4 . c4 . | g3 . b3 . d4 . g4 . | c4 . e4 . g4 . e4 . | b3 . d4 . g4 . d4 . | a3 . c#4 . e4 . g4 . | f#4 . a4 . c5 . d5 .',
      uke: '..x...x.',
      bass: '1---5--.',
      drums: { shaker: 'x.xxx.xx', kick: 'x.......', wood: '..x..x..', triangle: 'x.......|........' },
    },
  },
  form: 'A A2 B',
};
export default song;
