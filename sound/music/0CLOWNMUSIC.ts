// Somebody with a red nose enters: six bars of a circus march on an organ that has been left in the rain.
import type { Song } from '../tools/score.ts';

const song: Song = {
  bpm: 156,
  beats: 2,
  loop: false,
  seed: 131,
  lufs: -16,
  tracks: {
    organ: { program: 20, kind: 'melody', db: 0, reverb: 0.3, gate: 0.75, filter: 'vibrato=f=5.5:d=0.25' },
    pipes: { program: 74, kind: 'melody', db: -5, pan: 0.25, reverb: 0.3, gate: 0.7, transpose: 12 },
    hands: { program: 20, kind: 'chords', db: -6, pan: -0.2, reverb: 0.2, center: 60, gate: 0.5 },
    bass: { program: 58, kind: 'bass', db: -3, center: 31, gate: 0.6 },
    drums: { program: 8, kind: 'drums', db: -7, reverb: 0.2 },
  },
  sections: {
    A: {
      chords: 'C | G7 | C | F F#dim | C/G G7 | C',
      organ: 'g5 e5 c5 e5 | f5 d5 b4 . | g5 e5 c5 e5 | a5 g#5 a5 c6 | g5 e5 d5 b4 | c5 . c6! .',
      pipes: '. . . . | . . g5 f5 | . . . . | . . . . | . . . . | . . c6 .',
      hands: '.x.x',
      bass: '1.5.',
      drums: { kick: 'x...', snare: '..x.', splash: '....|....|....|....|....|..x.' },
    },
  },
  form: 'A',
};
export default song;
