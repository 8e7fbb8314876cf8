// High up: wind, a few bells, and a horn that nobody answers.

import { wander } from '../effects/common.ts';
import type { Song } from '../tools/score.ts';
import { carpet, noise } from '../tools/signal.ts';

/**
 * The first six chords all stand on D in the bass; only Am7 in bar 7 leaves it before the close
 * comes home. The bells enter in the even bars, under the horn's long notes or in its rests.
 */
const A = {
  chords: 'Dm | C/D | Bbmaj7/D | Dm | Gm/D | C/D | Am7 | Dsus4 D5',
  horn: `d4 - a4 - - - - - | g4 - - a4 - - . . | d4 - bb4 - - - a4 - | a4 - - - - - . . |
    d4 - d5 - - - - - | c5 - - g4 - - . . | a4 - - g4 e4 - c4 - | d4 - - - - - - -`,
  bells: `. . . . . . . . | . . . . . . d6 a5 | . . . . . . . . | . . . . a5 d6 e6 - |
    . . . . . . . . | . . . . . . e6 c6 | . . . . . . . . | . . a5 - d6 - - -`,
  strings: 'o',
};
/**
 * B spreads A and so keeps the strings, while the harp has a part in B alone.
 */
const song: Song = {
  bpm: 66,
  seed: 41,
  lufs: -21,
  tracks: {
    horn: { program: 60, kind: 'melody', db: 0, pan: -0.1, reverb: 0.85, swell: true },
    bells: { program: 9, kind: 'melody', db: -6, pan: 0.35, reverb: 0.7 },
    harp: { program: 46, kind: 'arp', db: -6, pan: 0.2, reverb: 0.6, center: 64, gate: 2.5 },
    strings: { program: 49, kind: 'chords', db: -8, reverb: 0.7, center: 57, swell: true, gate: 1.04 },
  },
  sections: {
    A,
    B: {
      ...A,
      chords: 'F | C/E | Dm | Bbmaj7 | F/A | Gm7 | Em7b5 | A7sus4 A7',
      horn: `c5 - - - a4 - c5 - | g4 - - - - - . . | a4 - - - f4 - a4 - | d4 - - - - - . . |
        c5 - - - a4 - f4 - | bb4 - - - a4 - g4 - | bb4 - - - g4 - e4 - | d4 - - - c#4 - - -`,
      bells: `. . . . . . . . | . . . . . . e6 c6 | . . . . . . . . | . . . . a5 d6 f6 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . a5 - e6 - - -`,
      harp: '1.3.5.3.',
    },
  },
  form: 'A B',
  bedDb: -8,
  bed: (sec) => {
    // The seed feeds the wander, the noise and the carpet. The band's centre drifts around 480: a
    // stray of 0.5 puts it at 610, one of -0.5 at 350. Five seconds of noise are laid out to cover
    // sec.
    const gust = (seed: number) => {
      const stray = wander(0.4, seed);
      return carpet(
        noise(5, seed).bp((t) => 480 + 260 * stray(t), 2.4),
        sec,
        seed,
        3,
      ).x;
    };
    // Different seeds give each channel its own wind; with one seed both would be the same.
    return [gust(3), gust(8)];
  },
};
export default song;
