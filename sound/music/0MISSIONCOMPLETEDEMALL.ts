// All missions done: the town's brass band has practised one bar, and plays it with pride.
import type { Song } from '../tools/score.ts';

/**
 * Two bars, four seconds at 120 bpm. All parts land together on slot 5 of the second bar, where G
 * arrives: the trumpets' b5+g5, the horns' d5, and a stroke in trombones, tuba, snare, kick and
 * crash. Shift one and the final chord comes apart.
 */
const song: Song = {
  bpm: 120,
  loop: false,
  seed: 181,
  lufs: -17,
  tracks: {
    trumpets: { program: 56, kind: 'melody', db: 0, pan: 0.15, reverb: 0.35, gate: 0.85 },
    horns: { program: 60, kind: 'melody', db: -3, pan: -0.2, reverb: 0.35, gate: 0.85 },
    trombones: { program: 57, kind: 'chords', db: -5, pan: -0.1, reverb: 0.3, center: 55, gate: 0.85 },
    tuba: { program: 58, kind: 'bass', db: -4, reverb: 0.2, center: 31, gate: 0.8 },
    drums: { program: 48, kind: 'drums', db: -6, reverb: 0.3 },
  },
  sections: {
    A: {
      chords: 'G C | D7 G',
      trumpets: 'd5 g5 a5 b5 c6 - a5 - | d6 - c6 a5 b5+g5 - - -',
      horns: 'b4 d5 f#5 g5 e5 - e5 - | f#5 - f#5 d5 d5 - - -',
      trombones: 'x...X-..|X-..X---',
      tuba: '1.5.1.5.|1.5.1---',
      drums: { snare: 'xxx.x.xx|x.xxX...', kick: 'x...x...|x...X...', crash: '........|....X...' },
    },
  },
  form: 'A',
};
export default song;
