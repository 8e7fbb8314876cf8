// The guard talks: a tuba on tiptoe, taking itself very seriously.
import type { Song } from '../tools/score.ts';

/**
 * Eight bars of eight slots. The bassoon answers where the tuba thins out: in bar 2 the tuba has
 * notes on slots 1 and 5, and the bassoon on 3, 4 and 6. Move a tuba note in the even bars and the
 * two may collide. Pizz and drums are one-bar patterns under it all.
 */
const song: Song = {
  bpm: 104,
  swing: 0.6,
  seed: 121,
  lufs: -21,
  tracks: {
    tuba: { program: 58, kind: 'melody', db: 0, reverb: 0.25, gate: 0.55 },
    bassoon: { program: 70, kind: 'melody', db: -2, pan: 0.25, reverb: 0.3, gate: 0.6 },
    pizz: { program: 45, kind: 'chords', db: -6, pan: -0.3, reverb: 0.3, center: 62 },
    drums: { program: 40, kind: 'drums', db: -5, reverb: 0.2 },
  },
  sections: {
    A: {
      chords: 'Cm | Cm | Fm | G7 | Cm | Ab | Dm7b5 G7 | Cm',
      tuba: `c3 . eb3 . d3 . c3 . | g2 . . . g2 . . . | f2 . ab2 . g2 . f2 . | g2 . . . b2 . . . |
        c3 . eb3 . d3 . c3 . | ab2 . . . c3 . . . | d3 . f3 . g2 . b2 . | c3 . g2 . c2 . . .`,
      bassoon: `. . . . . . . . | . . eb4 d4 . eb4 . . | . . . . . . . . | . . f4 eb4 . d4 . . |
        . . . . . . . . | . . eb4 d4 . c4 . . | . . . . . . . . | . . . . . . c4 .`,
      pizz: '..x...x.',
      drums: { snare: '..o.o.oo', pedal: '..x...x.', kick: 'x.......' },
    },
  },
  form: 'A',
};
export default song;
