// The storeroom: a transformer hums a D, metal cools and ticks, and something low walks about in half steps.
import { struck, TIN } from '../effects/common.ts';
import { hum, inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, random } from '../tools/signal.ts';

/**
 * A bassoon walks over chords that mostly keep D in the bass, then plucked strings take the tune
 * in B. The bed puts the same hum in both ears and different ticks in each, so the hum sits in the
 * middle and the ticks to the sides.
 */
const walk = `
  d3 - f3 - eb3 - d3 - | . . . . a2 - c3 - | d3 - f3 - ab3 - g3 - | f3 - - - . . . . |
  d3 - f3 - eb3 - d3 - | . . . . c3 - eb3 - | d3 - g3 - f3 - eb3 - | d3 - - - - - . .`;
const A = {
  chords: 'Dm | Dm | Ebmaj7/D | Dm | Dm | Cm/D | Ebmaj7/D | Dm',
  bassoon: walk,
  bass: '1-------|....1.5.',
  pizz: '. . . . . . . . | . . d5 . . . . . | . . . . . . . . | . . . . . a5 . f5',
};
const song: Song = {
  bpm: 84,
  swing: 0.57,
  seed: 74,
  lufs: -22,
  tracks: {
    bassoon: { program: 70, kind: 'melody', db: 0, reverb: 0.4, gate: 0.8 },
    strings: { program: 44, kind: 'chords', db: -9, pan: 0.2, reverb: 0.5, center: 62 },
    pizz: { program: 45, kind: 'melody', db: -4, pan: -0.3, reverb: 0.5 },
    bass: { program: 32, kind: 'bass', db: -5, reverb: 0.15, center: 28 },
  },
  sections: {
    A,
    B: {
      chords: 'Gm/D | Dm | Gm/D | Abmaj7 | Gm/D | Dm | Em7b5 | A7b9',
      bassoon: '',
      pizz: `g4 . bb4 . d5 . bb4 . | a4 . f4 . d4 . . . | g4 . bb4 . d5 . eb5 . | c5 . ab4 . eb4 . . . |
        g4 . bb4 . d5 . g5 . | f5 . d5 . a4 . . . | bb4 . g4 . e4 . d4 . | c#4 . . . a3 . . .`,
      strings: '....o---',
      bass: '1.......|1...5...',
    },
  },
  form: 'A B',
  bedDb: -10,
  bed: (sec) => {
    // The second hum doubles the first and the third is three times it, an octave and then a fifth
    // above. The last gain brings the three to -9, -16 and -24 dB.
    const transformer = mix(hum(73.42, sec), hum(146.8, sec).gain(-7), hum(220.3, sec).gain(-15)).gain(-9);
    // One seeded source feeds the ticks of both sides. The left side is built first, so reordering
    // the two changes the draws each side gets.
    const r = random(7);
    const tick = () =>
      struck(1500 + 1400 * r(), 0.25, TIN)
        .room(0.7, 0.3)
        .gain(-8 * r());
    const side = (pattern: string) => mix(transformer, inTime(sec, pattern.repeat(4), tick));
    return [side('....x...|......xx|........|..x.....').x, side('........|x.......|....x..x|........').x];
  },
};
export default song;
