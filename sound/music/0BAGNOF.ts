// The ladies' restroom: the tune from beyond the wall, on a music box that somebody has wound up to feel less alone.
import { drop } from '../effects/common.ts';
import { inTime, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import neighbour from './0BAGNOM.ts';

const { A, B } = neighbour.sections;
const song: Song = {
  bpm: 72,
  seed: 62,
  lufs: -22,
  tracks: {
    notes: { program: 10, kind: 'melody', db: 0, pan: 0.1, reverb: 0.6, transpose: 12 },
    low: { program: 40, kind: 'melody', db: -5, pan: -0.2, reverb: 0.7, swell: true },
    box: { program: 10, kind: 'arp', db: -8, pan: 0.25, reverb: 0.55, center: 72 },
    pad: { program: 49, kind: 'chords', db: -10, reverb: 0.7, center: 60, swell: true },
    bass: { program: 32, kind: 'bass', db: -9, reverb: 0.3, center: 33 },
  },
  sections: {
    A: { ...A, chords: 'Am | Am/G | Fmaj7 | Fmaj7 | Dm7 | Dm/C | E7sus4 | E7', box: '1.3.2.3.' },
    B: { ...B, box: '13243423' },
  },
  form: 'A B',
  bedDb: -18,
  bed: (sec) =>
    spread(
      inTime(sec, '........|....x...'.repeat(8), () => drop(980).room(1.2, 0.4)),
      0.02,
    ),
};
export default song;
