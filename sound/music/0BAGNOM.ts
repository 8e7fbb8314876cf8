// The men's restroom: a few notes behind a wall, and taps that keep time.
import { drop } from '../effects/common.ts';
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';

/**
 * Holds the tune and the dripping taps of one restroom. The song of the other restroom imports
 * these sections, replaces the chords of A and adds a part of its own, so an edit to the notes
 * here is heard there too, and the track names used in A and B must exist in both.
 */
const song: Song = {
  bpm: 76,
  swing: 0.54,
  seed: 61,
  lufs: -22,
  tracks: {
    notes: {
      program: 12,
      kind: 'melody',
      db: 0,
      reverb: 0.7,
      gate: 1.2,
      transpose: 12,
      filter: 'lowpass=f=2600',
    },
    low: { program: 71, kind: 'melody', db: -3, pan: -0.2, reverb: 0.5, swell: true, transpose: -12 },
    pad: { program: 89, kind: 'chords', db: -10, reverb: 0.6, center: 57, gate: 1.05 },
    bass: { program: 32, kind: 'bass', db: -6, reverb: 0.3, center: 33 },
  },
  sections: {
    A: {
      chords: 'Am9 | Am9 | Fmaj7 | Fmaj7 | Dm7 | Dm7 | E7sus4 | E7',
      notes: `e4 - a4 - - - b4 - | c5 - - - . . . . | e4 - a4 - - - c5 - | b4 - a4 - . . . . |
        d4 - a4 - - - b4 - | c5 - - b4 a4 - - - | b4 - - - e4 - - - | g#4 - - - . . . .`,
      pad: 'o',
      bass: '1-------|....5---',
    },
    B: {
      chords: 'Fmaj7 | Em7 | Dm7 | Am7 | Fmaj7 | Em7 | Bm7b5 | E7',
      low: `c5 - - - a4 - - - | b4 - - - g4 - - - | a4 - - - f4 - d4 - | e4 - - - - - . . |
        c5 - - - a4 - c5 - | b4 - - - g4 - b4 - | a4 - - - f4 - d4 - | e4 - - - g#4 - - -`,
      notes: `. . . . . . . . | . . . . . . e5 b4 | . . . . . . . . | . . . . e5 - c5 - |
        . . . . . . . . | . . . . . . e5 b4 | . . . . . . . . | . . . . e5 - b4 -`,
      pad: 'o',
      bass: '1---5---',
    },
  },
  form: 'A B',
  bedDb: -13,
  bed: (sec) => {
    // Returns a function, because inTime wants something to call for a drop and not a finished
    // sound.
    const tap = (hz: number) => () => drop(hz).room(1.1, 0.4);
    const left = inTime(sec, '..x.....|....x...'.repeat(8), tap(620));
    // Two bars times eight make sixteen, the length of A and B together. The right tap falls on
    // steps that the left one leaves free, so the two answer each other and do not coincide.
    const right = inTime(sec, '......x.|..x...x.'.repeat(8), tap(840));
    return [left.x, right.x];
  },
};
export default song;
