// The yard by night: crickets, a double bass on tiptoe, and somebody far away who practises the guitar.
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, tone } from '../tools/signal.ts';

/**
 * A swung night piece: guitar over a written-out bass line, then a clarinet with the guitar
 * dropping in, all above a bed of crickets. Two bars of bass serve as a building block for A, A2
 * spreads A and adds strings, and B brings its own parts. The form has 24 bars of eight steps,
 * which the bed's patterns are counted to fit.
 */
const creep = 'e2 . . e2 g2 . f#2 . | e2 . . . b2 . . .';
/**
 * The block has no bar line at either end, so one must follow each use. The bass then comes to 2 +
 * 1 + 1 + 2 + 1 + 1, the eight bars of the chords.
 */
const A = {
  chords: 'Em | Em | Am6 | Em | Em | Em | F#m7b5 | B7',
  bass: `${creep} | a2 . . a2 c3 . b2 . | e2 . . . b2 . . . | ${creep} | f#2 . . f#2 a2 . c3 . | b2 . . . f#2 . d#2 .`,
  guitar: `. . b4 - e5 - g5 - | f#5 - - e5 - - . . | . . c5 - e5 - a5 - | g5 - - e5 - - . . |
    . . . . . . . . | . . b4 - e5 - a5 - | g5 - - f#5 e5 - - - | d#5 - - - . . . .`,
  drums: { rim: '........|......x.', shaker: '..o...o.' },
};
const song: Song = {
  bpm: 86,
  swing: 0.58,
  seed: 91,
  lufs: -21,
  tracks: {
    guitar: { program: 25, kind: 'melody', db: 0, pan: 0.25, reverb: 0.75, gate: 1.5 },
    bass: { program: 32, kind: 'melody', db: -1, reverb: 0.2, gate: 0.9 },
    strings: { program: 44, kind: 'chords', db: -11, pan: -0.2, reverb: 0.6, center: 64 },
    clarinet: { program: 71, kind: 'melody', db: -3, pan: -0.15, reverb: 0.5, swell: true, transpose: -12 },
    drums: { program: 40, kind: 'drums', db: -12, reverb: 0.4 },
  },
  sections: {
    A,
    A2: { ...A, strings: 'o-------|........' },
    B: {
      chords: 'Am | Em | Cmaj7 | B7 | Am | Em/G | F#m7b5 | B7',
      bass: `a2 - . e3 a2 . . . | e2 - . b2 e2 . . . | c3 - . g2 c3 . . . | b2 - . f#2 b2 . . . |
        a2 - . e3 a2 . . . | g2 - . b2 g2 . . . | f#2 - . c3 a2 . . . | b2 . a2 . g2 . f#2 .`,
      clarinet: `e5 - - - c5 - a4 - | b4 - - - - - . . | g5 - - - e5 - c5 - | d#5 - - - - - . . |
        e5 - - - a5 - g5 - | g5 - - - e5 - b4 - | c5 - - - a4 - e5 - | d#5 - - - b4 - - -`,
      guitar: '. . . . . . . . | . . . . e5 b4 g4 - | . . . . . . . . | . . . . f#5 d#5 b4 -',
      strings: 'o',
      drums: { shaker: '..o...o.', rim: '..x.....|........' },
    },
  },
  form: 'A A2 B',
  bedDb: -15,
  bed: (sec) => {
    // Three pips of 0.03 s start 0.05 s apart, so 0.02 s of silence separates them.
    const chirp = (hz: number) => () =>
      mix(...[0, 0.05, 0.1].map((at) => tone(hz, 0.03).env(0, 0, 0.008, 1, 0.03, 0).delay(at))).room(
        0.5,
        0.1,
      );
    // Sixteen steps twelve times make 192, eight a bar. The near cricket takes even steps 0 to 8,
    // the far one odd steps 7 to 13.
    const near = inTime(sec, 'x.x.x.x.x.......'.repeat(12), chirp(4300));
    const far = inTime(sec, '.......x.x.x.x..'.repeat(12), chirp(3850));
    // Both crickets reach both ears; the level differences, 9 dB and 7 dB, put one left and one
    // right.
    return [mix(near, far.gain(-9)).x, mix(near.gain(-9), far.gain(-2)).x];
  },
};
export default song;
