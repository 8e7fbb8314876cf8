// The show cases: glass that rings when nobody touches it. Behind the glass, something breathes in its sleep.
import { inTime, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, noise, sweep, tone } from '../tools/signal.ts';

/**
 * Glass has the tune in A and falls back to short answers in B, where rim takes over with long
 * notes. Both are written eight steps to the bar over 16 bars of slow chords. The bed is one
 * breathing sound, made once per two bars and turned into a stereo pair at the end.
 */
const song: Song = {
  bpm: 66,
  seed: 301,
  lufs: -22,
  tracks: {
    glass: { program: 8, kind: 'melody', db: 0, pan: 0.12, reverb: 0.8, gate: 1.8 },
    rim: { program: 92, kind: 'melody', db: -2, pan: -0.2, reverb: 0.8, gate: 1.1 },
    panes: { program: 98, kind: 'arp', db: -10, pan: 0.35, reverb: 0.75, center: 73, gate: 2 },
    hall: { program: 89, kind: 'chords', db: -8, reverb: 0.7, center: 59, gate: 1.04 },
    deep: { program: 43, kind: 'bass', db: -8, reverb: 0.4, center: 25, swell: true },
  },
  sections: {
    A: {
      chords: 'C#m | Amaj7 | F#m7 | C#m/G# | C#m | Amaj7 | F#m7 | G#7',
      glass: `g#5 - - - c#6 - b5 - | a5 - - - e5 - . . | f#5 - - - a5 - g#5 - | g#5 - - - - - . . |
        g#5 - - - c#6 - d#6 - | e6 - - - c#6 - . . | c#6 - - a5 - - f#5 - | g#5 - - - c6 - . .`,
      panes: '........|....5.4.',
      hall: 'o',
      deep: '1-------',
    },
    B: {
      chords: 'Amaj7 | B | G#m7 | C#m | Amaj7 | F#m7 | G#7sus4 | G#7',
      rim: `e5 - - - c#5 - - - | f#5 - - - d#5 - - - | b5 - - - - - g#5 - | e5 - - - - - - - |
        e5 - - - a5 - - - | a5 - - - f#5 - - - | g#5 - - - c#5 - - - | c5 - - - - - - -`,
      glass: `. . . . . . g#5 a5 | . . . . . . . . | . . . . . . . . | . . g#5 - c#6 - e6 - |
        . . . . . . . . | . . . . . . c#6 a5 | . . . . . . . . | . . d#5 - f#5 - g#5 -`,
      panes: '1...3...',
      hall: 'x',
      deep: '1-------',
    },
  },
  form: 'A B',
  bedDb: -9,
  bed: (sec) => {
    // The tone follows the noise at a fifth of its pitch, so breathing in rises from 52 to 84 Hz
    // and breathing out sinks from 76 to 40. The swell peaks at 45 per cent of the length,
    // whatever length is asked for.
    const lungs = (from: number, to: number, length: number) =>
      mix(
        noise(length, 7).bp(sweep(from, to, length), 1.3),
        tone(sweep(from / 5, to / 5, length), length, 'saw')
          .lp(240)
          .am(19, 0.6)
          .gain(-6),
      ).env(0, 0, length * 0.45, 1, length, 0);
    // in and out once in two bars; the pause between is a little too long
    const breath = () => mix(lungs(260, 420, 2.3), lungs(380, 200, 3).delay(2.5));
    // Eight steps over 64 beats at 66 give 7.27 s each. A breath ends at 2.5 + 3 = 5.5 s, which
    // leaves about 1.8 s of silence; longer lungs would eat into it.
    return spread(inTime(sec, 'x'.repeat(8), breath), 0.017);
  },
};
export default song;
