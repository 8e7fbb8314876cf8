// The lift: a cha-cha from a cheap organ whose motor has grown tired. It pings at the end of each phrase, but no door opens.
import type { Song } from '../tools/score.ts';

/**
 * Describes a piece as data: tracks say how an instrument sounds, sections say what it plays, and
 * form puts the sections in order. The keys of a section are the names of tracks, so renaming one
 * means renaming the other. Organ, flute and hand share this one filter, which bends their pitch
 * about once a second and makes them waver as if from one motor.
 */
const worn = 'vibrato=f=1.1:d=0.6';
/**
 * Eight bars of eight steps, one bar for each chord bar of A. A dot leaves a step silent and a
 * dash holds the note before it.
 */
const tune = `
  e5 g5 . e5 g5 - a5 - | g5 - - e5 - - . . | e5 g5 . e5 g5 - c6 - | a5 - - e5 - - . . |
  f5 a5 . f5 a5 - c6 - | b5 - - g5 - - f5 - | e5 - d#5 - e5 - g5 - | c5 - - - . . . .`;
/**
 * Fills the rests that the tune leaves in bars 4 and 8; move those rests and the two collide.
 */
const ping = `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . e6 c6 |
  . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . e6 . c6 .`;
/**
 * A2 spreads this section and adds to it. It spreads the drums separately, because naming drums
 * there replaces the whole set.
 */
const A = {
  chords: 'C6 | C6 | Am7 | Am7 | Dm7 | G7 | C6 | C6 G7',
  organ: tune,
  ping,
  hand: '..x..xx.',
  pedal: '1--5..8.',
  drums: { kick: 'x.....x.', cowbell: 'o.o.o.o.', guiro: 'x.oox.oo', conga: '......xx' },
};
const song: Song = {
  bpm: 112,
  seed: 201,
  lufs: -21,
  master: 'treble=g=2:f=4000',
  humanise: 0.3,
  tracks: {
    organ: {
      program: 16,
      kind: 'melody',
      db: 0,
      transpose: 12,
      pan: 0.08,
      reverb: 0.25,
      gate: 0.85,
      filter: worn,
    },
    flute: { program: 79, kind: 'melody', db: -1, pan: -0.15, reverb: 0.35, swell: true, filter: worn },
    ping: { program: 11, kind: 'melody', db: -4, pan: 0.35, reverb: 0.5, gate: 1.5 },
    hand: {
      program: 16,
      kind: 'chords',
      db: -9,
      pan: -0.3,
      reverb: 0.2,
      center: 72,
      gate: 0.5,
      filter: worn,
    },
    pedal: { program: 39, kind: 'bass', db: -5, center: 33, gate: 0.7 },
    drums: { program: 25, kind: 'drums', db: -7, pan: 0.1, reverb: 0.1 },
  },
  sections: {
    A,
    // the player has discovered the second keyboard
    A2: {
      ...A,
      flute: `. . . . . . . . | . . . . c6 b5 a5 g5 | . . . . . . . . | . . . . e5 g5 c6 - |
        . . . . . . . . | . . . . . . . . | c5 - b4 - c5 - e5 - | e5 - - - . . . .`,
      drums: { ...A.drums, claves: 'x..x..x.|..x.x...' },
    },
    B: {
      chords: 'Fmaj7 | Fm6 | Em7 | Ebdim7 | Dm7 | G7 | C6 A7 | Dm7 G7',
      flute: `a5 - - - c6 - a5 - | ab5 - - - - - f5 - | g5 - - - b5 - g5 - | gb5 - - - - - eb5 - |
        f5 - - a5 - - f5 - | d5 - - g5 - - f5 - | e5 - - g5 - - c#5 - | d5 - - - f5 - - -`,
      organ: `. . . . . . . . | . . . . . . c5 d5 | . . . . . . . . | . . . . . . a4 c5 |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . b4 d5 f5 g5`,
      hand: 'x..x..x.',
      pedal: '1---5---',
      drums: { kick: 'x.....x.', guiro: 'x.oox.oo', claves: 'x..x..x.|..x.x...' },
    },
  },
  form: 'A A2 B',
};
export default song;
