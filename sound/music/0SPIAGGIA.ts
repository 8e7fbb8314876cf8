// The beach: a guitar with more springs in its amplifier than strings, and real waves.
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { noise } from '../tools/signal.ts';

/**
 * A fast guitar tune over strummed chords, with a saxophone that answers in A2 and C and leads in
 * B. Five sections fill a form of seven, 56 bars or about 86.2 s at 156, since A2 and B come round
 * twice. The waves in the bed keep their own slow time across it.
 */
const tune = `
  e5 e5 . c#5 e5 - a5 - | f#5 - e5 - c#5 - . . | f#5 f#5 . d5 f#5 - a5 - | e5 - - - - - . . |
  f#5 f#5 . d5 f#5 - a5 - | e5 - c#5 - a4 - . . | b4 - c#5 - d5 - g#5 - | a5 - - - . . . .`;
/**
 * A2 takes these drums as they are. C2 spreads them too, in place of C's own set: the snare and
 * crash come in, tom3 drops out and tom1 gets a new pattern.
 */
const A = {
  chords: 'A | A | D | A | D | A | E7 | A',
  guitar: tune,
  strum: 'x.xxx.xx',
  bass: '1.1.5.5.',
  drums: {
    kick: 'x...x...',
    snare: '..xx..x.',
    ride: 'xoxoxoxo',
    crash: 'x.......|........|........|........',
  },
};
/** Far out on the board: low strings and toms, the saxophone calls from the beach. */
const C = {
  chords: 'F#m | F#m | D | E | F#m | F#m | B7 | E7',
  guitar: `f#4 f#4 a4 f#4 b4 a4 f#4 e4 | f#4 - - - . . . . | f#4 f#4 a4 f#4 b4 a4 f#4 d4 | e4 - - - . . . . |
    f#4 f#4 a4 f#4 c#5 b4 a4 f#4 | a4 - f#4 - . . . . | d#5 - b4 - f#4 - a4 - | g#4 - b4 - e5 - - -`,
  sax: `. . . . . . . . | . . . . a4 c#5 f#5 - | . . . . . . . . | . . . . b4 e5 g#5 - |
    . . . . . . . . | . . . . c#5 f#5 a5 - | . . . . . . . . | . . . . . . . .`,
  bass: '1.1.1.5.',
  drums: { kick: 'x...x...', tom1: '..xx..x.', tom3: 'x...x.xx', ride: 'o.o.o.o.' },
};
/**
 * The guitar is written an octave above where it sounds: with a transpose of -12, e5 comes out as
 * e4.
 */
const song: Song = {
  bpm: 156,
  seed: 341,
  lufs: -20,
  tracks: {
    guitar: {
      program: 27,
      kind: 'melody',
      db: 0,
      pan: 0.1,
      reverb: 0.75,
      transpose: -12,
      filter: 'tremolo=f=7.5:d=0.45,treble=g=4:f=3000',
    },
    sax: { program: 66, kind: 'melody', db: -1, pan: -0.15, reverb: 0.4, swell: true },
    strum: { program: 27, kind: 'chords', db: -9, pan: -0.35, reverb: 0.4, center: 62, gate: 0.5 },
    organ: { program: 17, kind: 'chords', db: -11, pan: 0.35, reverb: 0.3, center: 77 },
    bass: { program: 34, kind: 'bass', db: -4, center: 31, gate: 0.75 },
    drums: { program: 8, kind: 'drums', db: -7, reverb: 0.25 },
  },
  sections: {
    A,
    A2: {
      ...A,
      organ: '..x...x.',
      sax: `. . . . . . . . | . . . . . . a4 c#5 | . . . . . . . . | . . . . c#5 e5 a5 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . e5 c#5 a4 -`,
    },
    B: {
      chords: 'F#m | D | A | E | F#m | D | B7 | E7',
      sax: `c#5 - - - a4 - c#5 - | d5 - - - f#5 - - - | e5 - - - c#5 - a4 - | b4 - - - - - . . |
        c#5 - - - f#5 - a5 - | f#5 - - - d5 - - - | d#5 - f#5 - a5 - f#5 - | g#5 - - - e5 - . .`,
      guitar: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . e5 d5 c#5 b4 |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . e5 d5 b4 g#4`,
      organ: 'o',
      strum: '..x...x.',
      bass: '1-1-5-5a',
      drums: { kick: 'x...x...', snare: '....x...|....x.xx', ride: 'x.x.x.x.' },
    },
    C,
    C2: {
      ...C,
      organ: '..x...x.',
      strum: 'x.xxx.xx',
      drums: { ...A.drums, tom1: '....xx..|..xx....' },
    },
  },
  form: 'A A2 B C C2 A2 B',
  bedDb: -12,
  bed: (sec) => {
    // The middle of the noise band climbs from 380 Hz to 1880 at 3.75 s and falls back, while the
    // loudness peaks at 3.6 s, so a wave is brightest just as it is fullest. The 7.5 appears three
    // times, as length, sweep and end of the envelope, and must be changed in all three.
    const wave = (seed: number) => () =>
      noise(7.5, seed)
        .bp((t) => 380 + 1500 * Math.sin((Math.PI * t) / 7.5) ** 2, 0.7)
        .env(0, 0, 3, 0.9, 3.6, 1, 7.5, 0);
    // Eight steps on the left against sixteen on the right put left waves about 10.8 s apart and
    // start each right one 5.4 s after its partner. A wave lasts longer than that, so one side is
    // still running out as the other rises.
    return [inTime(sec, 'x'.repeat(8), wave(4)).x, inTime(sec, '.x'.repeat(8), wave(9)).x];
  },
};
export default song;
