// The laundry: drums that turn, a bass as dry as the sheets, and a tune that has gone through the wash once too often.
import { inTime, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, noise, sweep } from '../tools/signal.ts';

/**
 * Two bars, not one. Code that joins it with other bars has to count it as two, and splitting at
 * the bar line gives the first bar alone.
 */
const riff = 'a2 . a2 c3 . d3 . e3 | . g3 e3 . d3 c3 a2 .';
/**
 * The bass adds up to the eight chords: riff, riff, two bars over D9, the first half of the riff,
 * and one bar over E7. The D9 bars keep the riff's rhythm on other notes. Its track is of kind
 * melody, so it needs note names where other songs' bass parts use digits.
 */
const A = {
  chords: 'Am7 | Am7 | Am7 | Am7 | D9 | D9 | Am7 | E7',
  bass: `${riff} | ${riff} | d3 . d3 f#3 . a3 . c4 | . a3 f#3 . d3 c3 a2 . | ${riff.split('|')[0]} | e3 . e3 g#3 . b2 . g2`,
  clav: '..x..x..|.x..x...',
  marimba: `e5 . e5 g5 . a5 . . | . g5 e5 . d5 . c5 . | e5 . e5 g5 . a5 . . | . g5 e5 . c5 . a4 . |
    . . . . . . . . | a4 . c5 . d5 . e5 . | g5 . e5 . d5 c5 a4 . | b4 . d5 . e5 . . .`,
  drums: {
    kick: 'x..x..x.|x..x....',
    snare: '....x...|....x..o',
    hat: 'xoxxxoxx',
    wood: '..x.....|......x.',
  },
};
const song: Song = {
  bpm: 114,
  swing: 0.56,
  seed: 81,
  lufs: -20,
  humanise: 0.7,
  tracks: {
    bass: { program: 33, kind: 'melody', db: -1, reverb: 0.05, gate: 0.6 },
    marimba: { program: 12, kind: 'melody', db: 0, pan: 0.2, reverb: 0.3 },
    clav: { program: 7, kind: 'chords', db: -9, pan: -0.3, reverb: 0.15, center: 64, gate: 0.35 },
    flute: { program: 75, kind: 'melody', db: -2, pan: -0.1, reverb: 0.35, swell: true },
    drums: { program: 8, kind: 'drums', db: -6, reverb: 0.1 },
  },
  sections: {
    A,
    A2: {
      ...A,
      marimba: `e5 . e5 g5 . a5 . . | . g5 e5 . d5 . c5 . | e5 . e5 g5 . a5 . c6 | . a5 g5 . e5 . d5 . |
        f#5 . f#5 a5 . c6 . . | . a5 f#5 . e5 . d5 . | e5 . g5 . a5 g5 e5 . | g#5 . b5 . e5 . . .`,
    },
    B: {
      ...A,
      chords: 'Fmaj7 | G | Am7 | Am7 | Fmaj7 | G | E7 | E7',
      bass: `f2 . f2 . c3 . f2 . | g2 . g2 . d3 . g2 . | ${riff} | f2 . f2 . c3 . f2 . | g2 . g2 . d3 . g2 . |
        e2 . e2 g#2 . b2 . d3 | . e3 d3 . b2 . g#2 .`,
      marimba: '',
      flute: `a5 - - - g5 - e5 - | d5 - - - b4 - d5 - | e5 - - - - - c5 d5 | e5 - g5 - a5 - - - |
        a5 - - - c6 - a5 - | b5 - - - g5 - d5 - | e5 - - - - - g#5 - | b5 - - - - - . .`,
    },
  },
  form: 'A A2 B',
  bedDb: -13,
  bed: (sec) => {
    // One turn is two swells of noise: the first rises from 180 to 460 and peaks at 0.2 seconds,
    // the second starts at 0.5 and falls from 500 to 200. Together they last 0.95 seconds, well
    // inside a bar of about 2.1 seconds.
    const turn = () =>
      mix(
        noise(0.5, 3)
          .bp(sweep(180, 460, 0.4), 1)
          .env(0, 0, 0.2, 1, 0.5, 0),
        noise(0.45, 6)
          .bp(sweep(500, 200, 0.4), 1)
          .env(0, 0, 0.1, 0.6, 0.45, 0)
          .delay(0.5),
      );
    // The pattern has 96 characters, one for each beat of the 24 bars in the form, so the drum
    // turns once a bar. A longer form needs a larger repeat count.
    return spread(inTime(sec, 'x...'.repeat(24), turn));
  },
};
export default song;
