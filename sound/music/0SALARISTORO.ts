// The break room: a waltz for three machines. Two of them keep time; the broken one only ever manages a clunk.
import { struck, TIN, thud, tick } from '../effects/common.ts';
import { hum, inTime, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix } from '../tools/signal.ts';

/**
 * A waltz of three 16-bar sections in which accordion, trumpet, chords, bass and a faulty machine
 * in the bed share the bar between them. The tune leaves its last beat free in six bars, and in A2
 * the cabinet answers in exactly those. Melodies have six steps to the bar, so two steps make a
 * beat.
 */
const tune = `
  d5 - g5 - f#5 - | e5 - d5 - . . | e5 - a5 - g5 - | f#5 - e5 - . . |
  c5 - e5 - a5 - | g5 - f#5 - c5 - | b4 - d5 - e5 - | d5 - - - . . |
  d5 - g5 - f#5 - | f5 - e5 - . . | e5 - a5 - g5 - | eb5 - g5 - . . |
  d5 - g5 - b5 - | b5 - a5 - g#5 - | a5 - e5 - f#5 - | g5 - - - . .`;
/**
 * In the bar Am7 - D7 the dash holds the first chord for a second beat, and D7 arrives on the
 * third together with the tune's f#5. Tea and hat both leave the third beat of every second bar
 * empty; the bed's clunk lands there, so these patterns have to move together.
 */
const A = {
  chords: 'G | G | Am7 | D7 | Am7 | D7 | G | G | G | G7 | C | Cm6 | G/D | E7 | Am7 - D7 | G',
  accordion: tune,
  tea: '..x.x.|..x...',
  coffee: '1.....|5.....',
  drums: { hat: '..o.o.|..o...' },
};
const song: Song = {
  bpm: 138,
  beats: 3,
  swing: 0.55,
  seed: 66,
  lufs: -21,
  tracks: {
    accordion: {
      program: 21,
      kind: 'melody',
      db: 0,
      pan: 0.1,
      reverb: 0.35,
      gate: 0.9,
      swell: true,
      filter: 'lowpass=f=3400',
    },
    trumpet: {
      program: 59,
      kind: 'melody',
      db: -1,
      pan: -0.12,
      reverb: 0.45,
      swell: true,
      filter: 'lowpass=f=2400',
    },
    // the cabinet in the corner has heard the tune all day
    cabinet: {
      program: 80,
      kind: 'melody',
      db: -9,
      pan: 0.45,
      reverb: 0.25,
      gate: 0.6,
      filter: 'lowpass=f=3000',
    },
    tea: { program: 24, kind: 'chords', db: -8, pan: -0.3, reverb: 0.25, center: 62, gate: 0.5 },
    coffee: { program: 32, kind: 'bass', db: -4, reverb: 0.12, center: 31, gate: 0.8 },
    drums: { program: 40, kind: 'drums', db: -13, pan: 0.2, reverb: 0.2 },
  },
  sections: {
    A,
    A2: {
      ...A,
      cabinet: `. . . . . . | . . . . g5 b5 | . . . . . . | . . . . f#5 a5 | . . . . . . | . . . . . . | . . . . . . | . . . . b5 d6 |
        . . . . . . | . . . . g5 bb5 | . . . . . . | . . . . eb6 c6 | . . . . . . | . . . . . . | . . . . . . | . . . . b5 g5`,
    },
    B: {
      chords: 'Em | Em | B7 | B7 | B7 | B7 | Em | Em | Am | Am | Em | Em/G | C | Am7 | D7sus4 | D7',
      trumpet: `b4 - - - e5 - | g5 - - - f#5 - | f#5 - - - d#5 - | b4 - - - . . |
        a4 - - - d#5 - | f#5 - - - a5 - | g5 - - - e5 - | b4 - - - . . |
        c5 - - - e5 - | a5 - - - g5 - | g5 - - - e5 - | b4 - - - . . |
        c5 - - - e5 - | a5 - - - g5 - | g5 - - - a5 - | f#5 - - - c5 -`,
      tea: '..x.x.|..x...',
      coffee: '1.....',
      drums: { hat: '..o.o.|..o...', triangle: 'o.....|......|......|......' },
    },
  },
  form: 'A A2 B',
  bedDb: -15,
  bed: (sec) => {
    // Three octaves of G, the home note of the tune, at -24, -32 and -42 dB once the outer gain is
    // added.
    const cooling = mix(hum(98, sec), hum(196, sec).gain(-8), hum(392, sec).gain(-18)).gain(-24);
    const clunk = () =>
      mix(
        thud(150, 0.12).gain(-3),
        struck(330, 0.22, TIN).lp(2400),
        tick(1400, 0.03),
        tick(2100, 0.02).delay(0.07),
      );
    // Here a step is a whole beat: 6 times 24 gives 144 beats, 48 bars of three. The x is the
    // sixth beat, the third of every second bar. The room is put on the clunks alone, so the hum
    // stays dry.
    return spread(mix(cooling, inTime(sec, '.....x'.repeat(24), clunk).room(0.4, 0.15)), 0.006);
  },
};
export default song;
