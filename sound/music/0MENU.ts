// Main menu: the title's question, asked without haste, while a pump waters something in the greenhouse.
import { thud } from '../effects/common.ts';
import { inTime, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, noise, sweep } from '../tools/signal.ts';
import title from './0TITOLO.ts';

/**
 * A thud starts the stroke with a rising hiss on top; a falling one follows at 0.42 seconds. The
 * whole lasts about 0.82 seconds.
 */
const pump = () =>
  mix(
    thud(62, 0.22).gain(-4),
    noise(0.34, 4)
      .bp(sweep(420, 900, 0.3), 1.2)
      .env(0, 0, 0.16, 1, 0.34, 0),
    noise(0.4, 5)
      .bp(sweep(1500, 500, 0.35), 1)
      .env(0, 0, 0.05, 0.7, 0.4, 0)
      .delay(0.42),
  );

const { A, B } = title.sections;
/**
 * Chords and tunes are read from the title, so edits there are heard here too. Overrides come
 * after each spread so that they win.
 */
const song: Song = {
  bpm: 84,
  swing: 0.56,
  seed: 14,
  lufs: -22,
  tracks: {
    vibes: { ...title.tracks.vibes, reverb: 0.65, gate: 1.5 },
    horn: { ...title.tracks.horn, program: 73, transpose: 0, db: -4 },
    keys: { ...title.tracks.keys, db: -10 },
    pad: { program: 89, kind: 'chords', db: -10, reverb: 0.6, center: 60, gate: 1.05 },
    bass: { ...title.tracks.bass, program: 35, db: -6 },
  },
  sections: {
    A: { chords: A.chords, vibes: A.vibes, keys: '..o-..o-', pad: 'o', bass: '1---5---' },
    B: { chords: B.chords, horn: B.horn, vibes: B.vibes, keys: 'o---..o-', pad: 'o', bass: '1-----5-' },
  },
  form: 'A B A',
  bedDb: -15,
  // Always 24 strokes, spread over sec; they meet the bar lines only while A B A comes to 24 bars.
  bed: (sec) => spread(inTime(sec, 'x...'.repeat(24), pump).lp(1800)),
};
export default song;
