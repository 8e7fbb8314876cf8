// Title: the city at night. A four-note question over a bass that sinks by semitones; B opens to the relative major.
import type { Song } from '../tools/score.ts';

/**
 * Six bars of eight steps each, ending in an open bar line. A closes the tune with two bars on the
 * vibraphone, A2 with two different ones on the horn. Both closings must bring exactly two bars,
 * or the melody no longer matches the eight bars of chords.
 */
const tune = `
  a4 d5 f5 - - - e5 d5 | e5 - - - - - . . | a4 d5 f5 - - - g5 f5 | e5 - - d5 - - . . |
  bb4 d5 f5 - - - a5 g5 | f5 - e5 - d5 - . . |`;
/**
 * Six bars of chords with the next bar line already set. A adds Em7b5 and A7, one bar each, and
 * stays open. A2 squeezes both into bar seven, where the horn reaches c#5, the third of A7, and so
 * has bar eight free for Dm.
 */
const noir = 'Dm | Dm/C# | Dm7/C | Bm7b5 | Bbmaj7 | Gm7 |';
/**
 * A2 spreads this object and overrides chords, vibes, pluck and keys, so a change to bass, strings
 * or drums here reaches A2 too.
 */
const A = {
  chords: `${noir}Em7b5 | A7`,
  vibes: `${tune}e5 - g5 - bb5 - a5 g5 | a5 - - - e5 - c#5 -`,
  pluck:
    '. . . . . . . . | . . . . a5 . e5 . | . . . . . . . . | . . . . . . f5 d5 | . . . . . . . . | . . . . . . bb4 d5 | . . . . . . . . | . . . . . . . .',
  bass: '1--51--a',
  keys: '..x-...o | ..x-.x-.',
  strings: 'o',
  drums: { ride: 'x.xxx.xx', kick: 'o.......|o....o..', rim: '......x.', pedal: '..o...o.' },
};
/**
 * Apart from chords, the keys inside a section are names from tracks, and form lists names from
 * sections; rename them together.
 */
const song: Song = {
  bpm: 92,
  swing: 0.6,
  seed: 3,
  lufs: -20,
  tracks: {
    vibes: { program: 11, kind: 'melody', db: 0, pan: 0.1, reverb: 0.55, gate: 1.3 },
    horn: { program: 59, kind: 'melody', db: -1, pan: -0.15, reverb: 0.5, swell: true },
    pluck: { program: 45, kind: 'melody', db: -6, pan: 0.45, reverb: 0.5, gate: 0.5 },
    keys: { program: 4, kind: 'chords', db: -9, pan: -0.4, reverb: 0.35, chorus: 0.4, center: 60 },
    strings: {
      program: 49,
      kind: 'chords',
      db: -11,
      pan: 0.2,
      reverb: 0.6,
      center: 64,
      gate: 1.05,
      swell: true,
    },
    bass: { program: 32, kind: 'bass', db: -4, reverb: 0.12, center: 33 },
    drums: { program: 40, kind: 'drums', db: -9, pan: 0.05, reverb: 0.3 },
  },
  sections: {
    A,
    // the horn takes the tune; the vibraphone only answers in its pauses
    A2: {
      ...A,
      chords: `${noir}Em7b5 A7 | Dm`,
      vibes:
        '. . . . . . . . | . . . . a5 c#6 e6 - | . . . . . . . . | . . . . f5 a5 d6 - | . . . . . . . . | . . . . bb5 d6 f6 - | . . . . . . . . | . . . . d5 f5 a5 d6',
      horn: `${tune}e5 - g5 f5 e5 - c#5 - | d5 - - - - - . .`,
      pluck: '',
      keys: '..x-.x-.',
    },
    B: {
      chords: 'Bbmaj7 | C6 | Fmaj7 | Dm7 | Gm7 | Em7b5 | A7sus4 | A7',
      horn: 'f5 - - - d5 - f5 - | g5 - - - e5 - - - | a5 - - g5 f5 - e5 - | f5 - - - d5 - - - | bb4 - d5 - f5 - - g5 | e5 - - - g5 - bb5 - | a5 - - - g5 - - - | e5 - - - c#5 - . .',
      vibes:
        '. . a5 d6 - - . . | . . e5 a5 - - . . | . . . . . . . . | . . f5 a5 c6 - - . | . . . . . . . . | . . . . . . . . | . . . . d6 - - - | . . . . . . a4? c#5?',
      keys: 'x---..x-',
      strings: 'x',
      bass: '1--.5-1a',
      drums: { ride: 'x.x.x.xx', kick: 'x....o..', rim: '....x...|....x..o', pedal: '..o...o.' },
    },
  },
  form: 'A A2 B',
};
export default song;
