// Surveillance: a pulse that cannot sit still, a tune that looks over its shoulder, and a radar that finds something.
import type { Song } from '../tools/score.ts';

/**
 * A restless tune over a quick pulse, with a single high ping that echoes away; a high line joins
 * in A2 and leads in B. The echo times are worked out from the tempo: a beat at 138 lasts 434.8
 * ms, three quarters of it 326, and the other two delays are twice and three times that. A new bpm
 * needs new delays, or the echoes drift off the beat.
 */
const echo = 'aecho=0.9:0.8:326|652|978:0.5|0.3|0.15';
/**
 * One note in two bars, about 3.5 s, gives the last echo at 978 ms ample time to fade before the
 * next ping. A and B both use this string.
 */
const radar = `e6 . . . . . . . | . . . . . . . .`;
const tune = `
  a4 a4 . c5 . b4 . a4 | e4 . . . . . . . | a4 a4 . c5 . b4 . d5 | e5 . . . . . . . |
  f5 f5 . e5 . d5 . c5 | a4 . . d5 . . . . | b4 b4 . d5 . c5 . b4 | g#4 . . . . . . .`;
/**
 * The pulse has 16 signs to a bar against the tune's eight, so it runs in sixteenths.
 */
const A = {
  chords: 'Am | Am | Am | Am | F | Dm | E7 | E7',
  lead: tune,
  radar,
  pulse: '1.213.211.213.21',
  bass: '1.1..1..|1.1..1.5',
  drums: { kick: 'x.......|x....x..', hat: 'o.o.o.oo', rim: '....x...' },
};
const song: Song = {
  bpm: 138,
  seed: 261,
  lufs: -20,
  humanise: 0.2,
  tracks: {
    lead: { program: 80, kind: 'melody', db: 0, pan: 0.1, reverb: 0.3, gate: 0.7, filter: 'lowpass=f=2800' },
    high: { program: 44, kind: 'melody', db: -3, pan: -0.2, reverb: 0.6 },
    radar: { program: 11, kind: 'melody', db: -5, pan: 0.4, reverb: 0.7, gate: 2, filter: echo },
    pulse: {
      program: 81,
      kind: 'arp',
      db: -9,
      pan: -0.35,
      reverb: 0.15,
      center: 60,
      gate: 0.5,
      filter: 'lowpass=f=1500',
    },
    bass: { program: 38, kind: 'bass', db: -4, center: 28, gate: 0.6 },
    drums: { program: 25, kind: 'drums', db: -9, reverb: 0.15 },
  },
  sections: {
    A,
    A2: {
      ...A,
      high: `. . . . . . . . | . . . . a5 - - - | . . . . . . . . | . . . . c6 - b5 - |
        . . . . . . . . | . . . . f5 - d5 - | . . . . . . . . | . . . . b5 - e5 -`,
      drums: { ...A.drums, snare: '....x...|....x..o' },
    },
    B: {
      chords: 'Dm | Dm | Am | Am | Bb | Bb | E7 | E7',
      high: `f5 - - - - - e5 d5 | a5 - - - - - . . | e5 - - - - - d5 c5 | a5 - - - - - . . |
        d5 - - - - - f5 a5 | bb5 - - - - - . . | b5 - - - - - g#5 e5 | d5 - - - - - . .`,
      lead: `. . . . . . . . | . . . . d5 . f5 d5 | . . . . . . . . | . . . . c5 . e5 c5 |
        . . . . . . . . | . . . . d5 . f5 d5 | . . . . . . . . | . . . . e4 g#4 b4 d5`,
      radar,
      pulse: '1.1.2.1.1.1.3.1.',
      bass: '1.......|1..1..5.',
      drums: { kick: 'x.......', hat: 'o.o.o.o.' },
    },
  },
  form: 'A A2 B A2',
};
export default song;
