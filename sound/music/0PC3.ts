// The last hall of the plant: the pumps' song again, so slow and so far down that it answers itself.
import type { Song } from '../tools/score.ts';
import plant from './0PC2.ts';

const { A, B } = plant.sections;
/** Two echoes, one and two beats later. */
const far = 'aecho=0.9:0.75:882|1765:0.34|0.18';
/**
 * The echo times in far follow from this tempo: 60000 / 68 is about 882 milliseconds, and twice
 * that 1765. A new bpm needs both worked out again. Trombone, horn and bells use the echo;
 * strings, deep and drums do without. A borrows only the trombone line and has eight chords of its
 * own, so that line must keep its eight bars; B takes chords and horn together.
 */
const song: Song = {
  bpm: 68,
  seed: 221,
  lufs: -21,
  master: 'treble=g=4:f=3500',
  tracks: {
    trombone: { program: 60, kind: 'melody', db: 0, pan: -0.12, reverb: 0.8, swell: true, filter: far },
    horn: { program: 53, kind: 'melody', db: -1, pan: 0.15, reverb: 0.85, swell: true, filter: far },
    bells: { program: 11, kind: 'arp', db: -5, pan: 0.3, reverb: 0.75, center: 76, gate: 2, filter: far },
    strings: {
      program: 49,
      kind: 'chords',
      db: -7,
      pan: -0.2,
      reverb: 0.7,
      center: 55,
      gate: 1.04,
      swell: true,
    },
    deep: { program: 43, kind: 'bass', db: -4, reverb: 0.4, center: 24, swell: true },
    drums: { program: 48, kind: 'drums', db: -9, reverb: 0.7 },
  },
  sections: {
    A: {
      chords: 'Cm | Abmaj7 | Cm | Fm | Abmaj7 | Cm/G | Dm7b5 | G7',
      trombone: A!.trombone,
      bells: '........|....3.5.',
      strings: 'o',
      deep: '1-------',
      drums: { taiko: 'x.......|......oo' },
    },
    B: {
      chords: B!.chords,
      horn: B!.horn,
      bells: '1.3.5.3.',
      strings: 'x',
      deep: '1---5---',
      drums: { taiko: 'x.......|....o...' },
    },
  },
  form: 'A B',
};
export default song;
