// The overgrown restroom: a held C sharp, half steps around it, water, and stems that creak as they grow.
import { creak, scatter } from '../effects/common.ts';
import { sample } from '../tools/samples.ts';
import type { Song } from '../tools/score.ts';
import { carpet, mix } from '../tools/signal.ts';

/**
 * Sets slow strings and voices over a bed of water and creaking stems. The song's data gives the
 * notes, and bed builds the background for a length handed to it in seconds, as a left and a right
 * channel. This helper gives a creak a rate that climbs with time: from 30 it has reached 50.4
 * after 1.7 s.
 */
const growing = (hz: number) => (t: number) => hz * (1 + 0.4 * t);

/**
 * In A the chords have C sharp as root or as the bass after the slash, which keeps the drone on
 * one note for eight bars. B leaves it and ends on G#7, which pulls back to C#m.
 */
const song: Song = {
  bpm: 72,
  seed: 101,
  lufs: -20,
  tracks: {
    cello: { program: 42, kind: 'melody', db: 0, pan: -0.1, reverb: 0.5, swell: true },
    drone: { program: 43, kind: 'bass', db: -4, reverb: 0.4, center: 25, gate: 1.05 },
    tremolo: { program: 44, kind: 'chords', db: -7, pan: 0.2, reverb: 0.6, center: 61 },
    voice: { program: 53, kind: 'melody', db: -5, pan: 0.15, reverb: 0.8, swell: true },
    taiko: { program: 48, kind: 'drums', db: -7, reverb: 0.5 },
  },
  sections: {
    A: {
      chords: 'C#m | Dmaj7/C# | C#m | Dmaj7/C# | C#m | F#m/C# | Dmaj7/C# | C#m',
      cello: `c#3 - e3 - d3 - c#3 - | f#3 - - - - - . . | c#3 - e3 - g3 - f#3 - | d3 - - - - - . . |
        c#3 - e3 - d3 - c#3 - | a3 - - - g#3 - f#3 - | d3 - f#3 - a3 - f#3 - | g#3 - - - - - . .`,
      drone: '1-------',
      tremolo: '....o---',
      taiko: { taiko: 'x.......|......oo' },
    },
    B: {
      chords: 'A/C# | G#m/B | Dmaj7 | C#m | A/C# | G#m/B | Dmaj7 | G#7',
      voice: `e5 - - - c#5 - - - | d#5 - - - b4 - - - | f#5 - - - d5 - a4 - | g#4 - - - - - . . |
        e5 - - - a5 - - - | g#5 - - - d#5 - - - | f#5 - - - a5 - - - | g#5 - - - c5 - - -`,
      cello: `. . . . . . . . | . . . . . . c#3 d3 | . . . . . . . . | . . . . c#3 - g#2 - |
        . . . . . . . . | . . . . . . c#3 d3 | . . . . . . . . | . . . . d#3 - g#2 -`,
      drone: '1-------',
      tremolo: 'o',
      taiko: { taiko: 'x...o...|x.....oo' },
    },
  },
  form: 'A B',
  bedDb: -8,
  bed: (sec) => {
    const water = carpet(sample('River').lp(1100), sec, 5).gain(-6);
    // Nine creaks of 0.7 to 1.7 s use the seeds from seed upwards. The two calls, with 3 and 31,
    // are far enough apart to share none. Spreading them over 92 percent of the length leaves the
    // last ones time to finish.
    const stems = (seed: number) =>
      scatter(
        9,
        sec * 0.92,
        (r, k) => creak(growing(30 + 25 * r()), 0.7 + r(), 300 + 200 * r(), seed + k),
        seed,
      );
    // Both sides get the same water but their own stems, so the river stays in the middle and the
    // creaks move about.
    return [mix(water, stems(3)).x, mix(water, stems(31)).x];
  },
};
export default song;
