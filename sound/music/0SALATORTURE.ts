// The torture chamber: somebody hums a nursery rhyme there, and gets the second bar wrong on purpose.
import { scatter, struck, TIN } from '../effects/common.ts';
import { sample } from '../tools/samples.ts';
import type { Song } from '../tools/score.ts';
import { mix } from '../tools/signal.ts';

/**
 * A music-box rhyme in three, joined by a violin that then takes over in B. The box tune and
 * chords are shared by A and A2, and the bed scatters iron and chains over the whole length, with
 * its own seeds for each ear.
 */
const rhyme = `
  e5 - c5 - a4 - | bb4 - - - . . | e5 - c5 - a4 - | f5 - - - . . |
  f5 - d5 - a4 - | e5 - c5 - a4 - | d5 - bb4 - f4 - | g#4 - - - . .`;
/**
 * The first six chords all have A as their lowest note, so the bass can stay put while the harmony
 * shifts above it; it first moves at Bb.
 */
const A = {
  chords: 'Am | Bb/A | Am | Dm/A | Dm/A | Am | Bb | E7b9',
  box: rhyme,
  low: '1-----|....5.',
  shiver: 'o',
};
const song: Song = {
  bpm: 84,
  beats: 3,
  seed: 291,
  lufs: -20,
  tracks: {
    box: { program: 10, kind: 'melody', db: 0, pan: 0.12, reverb: 0.6, gate: 1.4 },
    violin: { program: 40, kind: 'melody', db: 0, pan: -0.15, reverb: 0.55, swell: true },
    shiver: { program: 44, kind: 'chords', db: -8, pan: 0.25, reverb: 0.5, center: 64 },
    low: { program: 43, kind: 'bass', db: -4, reverb: 0.3, center: 28, swell: true },
    drums: { program: 48, kind: 'drums', db: -8, reverb: 0.6 },
  },
  sections: {
    A,
    // the violin knows the rhyme too, a sixth lower
    A2: {
      ...A,
      violin: `c5 - a4 - e4 - | f4 - - - . . | c5 - a4 - e4 - | a4 - - - . . |
        a4 - f4 - d4 - | c5 - a4 - e4 - | bb4 - f4 - d4 - | e4 - - - . .`,
      drums: { taiko: 'x.....|....oo' },
    },
    B: {
      chords: 'F | Bb/F | Em7b5 | Am | F | Bb | Bdim7 | E7',
      violin: `a5 - - - c5 - | bb5 - - - d5 - | bb5 - a5 - g5 - | e5 - - - . . |
        a5 - - - c5 - | d5 - - - f5 - | g#5 - f5 - d5 - | b4 - - - . .`,
      box: '. . . . . . | . . . . . . | . . . . . . | . . . . a5 e5 | . . . . . . | . . . . . . | . . . . . . | . . e5 - g#5 -',
      shiver: 'x',
      low: '1-----',
      drums: { taiko: 'x...o.' },
    },
  },
  form: 'A A2 B',
  bedDb: -12,
  bed: (sec) => {
    // The callback gets its own r from scatter and picks a pitch from 240 up to 500 Hz. The span
    // is cut to 0.9 of sec: 24 bars at 84 last about 51.4 s, so some 5 s are left for a 1.4 s
    // strike and its room to die away.
    const iron = (seed: number) =>
      scatter(
        7,
        sec * 0.9,
        (r) =>
          struck(240 + 260 * r(), 1.4, TIN)
            .lp(3000)
            .room(2, 0.5),
        seed,
      );
    const chains = (seed: number) =>
      scatter(
        9,
        sec * 0.92,
        (r) =>
          sample('Sleigh Bells')
            .speed(0.35 + 0.2 * r())
            .room(1.2, 0.3)
            .gain(-5),
        seed,
      );
    // Four different seeds keep the two sides from matching, while the same seeds bring the same
    // scatter back each time the bed is made.
    return [mix(iron(5), chains(8)).x, mix(iron(9), chains(13)).x];
  },
};
export default song;
