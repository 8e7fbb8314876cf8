// The corridor: the reception's tune, whistled by somebody who mops. Where she has forgotten how it goes on, she hums.
import { drop, struck, TIN } from '../effects/common.ts';
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, noise, sweep } from '../tools/signal.ts';

/**
 * A swung corridor tune: a whistle in A and A2, a hum in B, and the wall track answering from
 * another place. Whistle and hum have the same pan and reverb and never share a section, so they
 * pass for one person; keep those values equal. The bed adds a mop and a bucket in time with the
 * bars.
 */
const tune = `
  d5 f5 - a5 - g5 f5 - | d5 - - - . . . . | eb5 g5 - bb5 - a5 g5 - | f5 - - - . . . . |
  d5 f5 - a5 - c6 bb5 - | a5 - g5 - f5 - d5 - | eb5 - g5 - a5 - c6 - | bb5 - - - - - . .`;
/**
 * Cm7 F7 splits the seventh bar in half, and the tune's a5, the third of F7, comes on the fifth
 * step with the change.
 */
const A = {
  chords: 'Bbmaj7 | Gm7 | Cm7 | F7 | Bbmaj7 | Gm7 | Cm7 F7 | Bb6',
  whistle: tune,
  guitar: '.x.x.x.x',
  bass: '1...5...|1...5..a',
  drums: { snare: 'o.ooo.oo', kick: 'o...o...' },
};
const song: Song = {
  bpm: 118,
  swing: 0.62,
  seed: 64,
  lufs: -21,
  tracks: {
    whistle: { program: 78, kind: 'melody', db: 0, pan: 0.08, reverb: 0.6, swell: true },
    hum: { program: 53, kind: 'melody', db: -1, pan: 0.08, reverb: 0.6, swell: true },
    // the reception itself, behind two doors
    wall: {
      program: 11,
      kind: 'melody',
      db: -4,
      pan: -0.45,
      reverb: 0.7,
      gate: 1.4,
      filter: 'lowpass=f=1200',
    },
    guitar: { program: 26, kind: 'chords', db: -8, pan: -0.25, reverb: 0.25, center: 60, gate: 0.4 },
    bass: { program: 32, kind: 'bass', db: -4, reverb: 0.15, center: 31, gate: 0.7 },
    drums: { program: 40, kind: 'drums', db: -12, pan: 0.15, reverb: 0.25 },
  },
  sections: {
    A,
    A2: {
      ...A,
      wall: `. . . . . . . . | . . . . f5 a5 d6 - | . . . . . . . . | . . . . a5 c6 eb6 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . d6 - f6 - - -`,
    },
    B: {
      chords: 'Ebmaj7 | Dm7 | Cm7 | Bbmaj7 | Ebmaj7 | Dm7 G7 | Cm7 | F7',
      hum: `g4 - - f4 g4 - bb4 - | a4 - - - f4 - . . | eb4 - - d4 eb4 - g4 - | f4 - - - - - . . |
        g4 - - f4 g4 - bb4 - | a4 - - - b4 - . . | c5 - - bb4 g4 - eb4 - | f4 - - - . . . .`,
      wall: `. . . . . . . . | . . . . . . f5 a5 | . . . . . . . . | . . . . d5 f5 a5 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . c6 - a5 -`,
      guitar: '.x.x.x.x',
      bass: '1...5...',
      drums: { snare: 'o.ooo.oo' },
    },
  },
  form: 'A A2 B',
  bedDb: -14,
  bed: (sec) => {
    // the mop goes there and back; now and then it meets the bucket
    const stroke = (from: number, to: number) => () =>
      noise(0.62, 3)
        .bp(sweep(from, to, 0.55), 1.1)
        .env(0, 0, 0.14, 1, 0.4, 0.7, 0.62, 0);
    // The water follows the metal by 0.16 s, and both go through one room.
    const bucket = () =>
      mix(struck(420, 0.3, TIN).lp(2600), drop(700).gain(-4).delay(0.16))
        .room(0.9, 0.3)
        .gain(-3);
    // A step is a beat here: 96 steps for 24 bars of four. One stroke starts on the first beat and
    // the other on the third, about 1.02 s apart at 118, so a stroke of 0.62 s is over before the
    // next begins.
    const there = inTime(sec, 'x...'.repeat(24), stroke(700, 1700));
    const back = inTime(sec, '..x.'.repeat(24), stroke(1500, 600));
    // One knock in 32 beats is one per section: step 5 is the second beat of its second bar,
    // between two strokes.
    const knocks = inTime(sec, `.....x..${'.'.repeat(24)}`.repeat(3), bucket);
    return [mix(there, back.gain(-6), knocks).x, mix(there.gain(-6), back, knocks.gain(-3)).x];
  },
};
export default song;
