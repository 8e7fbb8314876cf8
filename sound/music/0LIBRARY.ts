// The library: a chorale for a sleepy organ. Its first notes are the title's: somebody here has known the answer all along.
import { bell, tick } from '../effects/common.ts';
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix } from '../tools/signal.ts';

/**
 * A gentle one-pole low-pass, shared by organ and choir so that both lose the same brightness.
 */
const soft = 'lowpass=f=1500:p=1';
/**
 * Four slots to a bar here. The pedal follows the chords: it strikes twice, as 1-1-, just in the
 * bars that hold two chords, which are bars 2 and 7 of A and bar 8 of B. Split a chord bar and its
 * pedal bar should be split too.
 */
const song: Song = {
  bpm: 60,
  seed: 331,
  lufs: -22,
  humanise: 0.6,
  tracks: {
    organ: { program: 20, kind: 'melody', db: 0, pan: 0.08, reverb: 0.7, gate: 0.97, filter: soft },
    choir: {
      program: 20,
      kind: 'chords',
      db: -7,
      pan: -0.12,
      reverb: 0.7,
      center: 57,
      gate: 0.99,
      filter: soft,
    },
    flute: { program: 73, kind: 'melody', db: -2, pan: 0.25, reverb: 0.6, swell: true },
    pedal: { program: 16, kind: 'bass', db: -5, reverb: 0.5, center: 48 },
  },
  sections: {
    A: {
      chords: 'Dm | A7sus4 A | Dm | Bb | Gm | C7 | Dm Bb | A',
      organ: `a4 d5 f5 - | e5 d5 e5 - | a4 d5 f5 g5 | f5 - d5 - |
        bb4 d5 g5 f5 | e5 - c5 - | d5 e5 f5 d5 | c#5 - - .`,
      choir: 'o-o-',
      pedal: '1---|1-1-|1---|1---|1---|1---|1-1-|1---',
    },
    B: {
      chords: 'F | C/E | Dm | Am | Bb | F/A | Gm | A7sus4 A',
      organ: `c5 f5 a5 - | g5 f5 e5 - | f5 e5 d5 - | c5 - e5 - |
        d5 f5 bb5 - | a5 g5 f5 - | g5 f5 d5 bb4 | d5 - c#5 -`,
      flute: `. . . . | . . . c6 | a5 - - - | . . . . | . . . . | . . . c6 | bb5 - - - | a5 - - -`,
      choir: 'o-o-',
      pedal: '1---|1---|1---|1---|1---|1---|1---|1-1-',
    },
  },
  form: 'A B',
  bedDb: -14,
  bed: (sec) => {
    // This holds only at 60 bpm, where a beat lasts one second. The sixteen bars make 64 seconds,
    // so each clock pattern repeats 32 times and has 64 characters. The two patterns are offset by
    // one, which makes the high and low ticks alternate.
    const beats = sec;
    const clock = mix(
      inTime(sec, 'x.'.repeat(beats / 2), () => tick(1900, 0.03).room(0.8, 0.3)),
      inTime(sec, '.x'.repeat(beats / 2), () => tick(1450, 0.03).room(0.8, 0.3)),
    );
    // Eight characters whatever the length, with the mark on the last. Over 64 seconds each stands
    // for 8, so the bell sounds once, at 56 seconds.
    const strike = inTime(sec, `${'.'.repeat(7)}x`, () => bell(293.7, 4).lp(1500).room(2, 0.4).gain(-9));
    return [mix(clock, strike).x, mix(clock.gain(-5), strike).x];
  },
};
export default song;
