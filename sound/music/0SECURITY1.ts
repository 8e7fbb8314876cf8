// The prison corridor: a slow march for one bassoon, who takes his duty seriously because nobody else does.
import type { Song } from '../tools/score.ts';

/**
 * A march whose bassoon tune stops for breath at the ends of its phrases, with brass calls written
 * into those stops. The horn has the tune in B and the bassoon shrinks to short links between its
 * phrases. There is no bed, so the tracks carry everything.
 */
const tune = `
  g3 - - a3 bb3 - g3 - | d4 - - - . . d4 . | eb4 - - d4 c4 - a3 - | d4 - - - . . . . |
  g3 - - a3 bb3 - d4 - | g4 - - f4 eb4 - c4 - | bb3 - - a3 g3 - f#3 - | g3 - - - . . . .`;
/**
 * A bracketed group takes one step however many notes it holds, and a plus stacks notes on one
 * step. Bar two of the brass thus counts 4 rests, 1 group, 1 chord and 2 rests, eight in all; the
 * chord ends just before the tune's d4 on the seventh step.
 */
const A = {
  chords: 'Gm | Gm | Cm | D7 | Gm | Cm | Gm/D D7 | Gm',
  bassoon: tune,
  brass: `. . . . . . . . | . . . . [d4+g4 d4+g4] d4+g4 . . | . . . . . . . . | . . . . d4+f#4 . [d4+f#4 d4+f#4] . |
    . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . d4+g4 . [d4+g4 d4+g4] .`,
  pizz: '..x...x.',
  bass: '1...5...',
  drums: { snare: 'X..oX..oX.ooX.o.|X..oX..oXoooX...', kick: 'x...x...' },
};
/**
 * The piccolo in A2 is the bassoon's tune two octaves up, g3 becoming g5, but typed out
 * separately, so both need changing together.
 */
const song: Song = {
  bpm: 84,
  seed: 241,
  lufs: -20,
  humanise: 0.7,
  tracks: {
    bassoon: { program: 70, kind: 'melody', db: 0, pan: -0.08, reverb: 0.45, gate: 0.8 },
    brass: { program: 59, kind: 'melody', db: -4, pan: 0.3, reverb: 0.5, gate: 0.6 },
    piccolo: { program: 72, kind: 'melody', db: -4, pan: 0.15, reverb: 0.55, gate: 0.85 },
    horn: { program: 60, kind: 'melody', db: -1, pan: -0.2, reverb: 0.6, swell: true },
    pizz: { program: 45, kind: 'chords', db: -8, pan: -0.3, reverb: 0.4, center: 60 },
    bass: { program: 43, kind: 'bass', db: -5, reverb: 0.25, center: 31, gate: 0.6 },
    drums: { program: 48, kind: 'drums', db: -8, pan: 0.05, reverb: 0.45 },
  },
  sections: {
    A,
    // a second guard whistles along, two floors up
    A2: {
      ...A,
      piccolo: `g5 - - a5 bb5 - g5 - | d6 - - - . . d6 . | eb6 - - d6 c6 - a5 - | d6 - - - . . . . |
        g5 - - a5 bb5 - d6 - | g6 - - f6 eb6 - c6 - | bb5 - - a5 g5 - f#5 - | g5 - - - . . . .`,
    },
    B: {
      chords: 'Eb | Bb/D | Cm | Gm | Eb | Bb/D | A7 | D7',
      horn: `g4 - - - bb4 - eb5 - | d5 - - - bb4 - . . | c5 - - - eb5 - c5 - | bb4 - - - - - . . |
        g4 - - - bb4 - eb5 - | d5 - - - f5 - d5 - | c#5 - - - e5 - a4 - | d5 - - - c5 - a4 -`,
      bassoon: `. . . . . . . . | . . . . . . d4 c4 | . . . . . . . . | . . . . g3 - bb3 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . d3 . f#3 .`,
      pizz: 'x...x...',
      bass: '1...1...',
      drums: { snare: 'o...o...o...o.oo', kick: 'x.......' },
    },
  },
  form: 'A A2 B',
};
export default song;
