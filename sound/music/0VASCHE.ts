// The tanks: acid bubbles, and a synthesizer says one thing twice, the second time half a step too high.
import { bubbles } from '../effects/common.ts';
import type { Song } from '../tools/score.ts';
import { carpet } from '../tools/signal.ts';

/**
 * Eight steps, one bar, on the notes of F#m. The bass track has kind melody, so its notes are
 * spelled out here.
 */
const riff = 'f#2 . f#2 f#2 . a2 . c#3';
/**
 * Not a plain shift of riff: f#2 and c#3 rise by a semitone, but a2 rises by two to b2, because G
 * has a major third where F#m has a minor one. Moving every note by one would give a#2 and clash
 * with the chord.
 */
const risen = 'g2 . g2 g2 . b2 . d3';
/**
 * The bass bars must keep the order of the chords: riff stands under F#m, risen under G, and the
 * fifth bar spells out Bm. The last bar leaves the riff to walk down from c#3 to c3.
 */
const A = {
  chords: 'F#m | G | F#m | G | Bm | F#m | G | F#m',
  lead: `c#5 - - a4 f#4 - . . | d5 - - b4 g4 - . . | c#5 - - a4 f#4 - a4 - | b4 - - - d5 - . . |
    f#5 - - d5 b4 - . . | c#5 - - a4 f#4 - . . | b4 - a4 - g4 - d4 - | f#4 - - - - - . .`,
  bass: `${riff} | ${risen} | ${riff} | ${risen} | b2 . b2 b2 . d3 . f#3 | ${riff} | ${risen} | f#2 . f#2 f#2 . c#3 . c3`,
  drums: { kick: 'x.......|x.....x.', snare: '....x...', hat: '..o...o.', rim: '.......o|...o....' },
};
const song: Song = {
  bpm: 102,
  seed: 231,
  lufs: -20,
  humanise: 0.4,
  tracks: {
    lead: { program: 81, kind: 'melody', db: 0, pan: 0.1, reverb: 0.45, filter: 'lowpass=f=2600' },
    bass: { program: 38, kind: 'melody', db: -4, reverb: 0.05, gate: 0.7 },
    drops: { program: 12, kind: 'arp', db: -8, pan: -0.35, reverb: 0.5, center: 69, gate: 0.6 },
    siren: { program: 78, kind: 'melody', db: -2, pan: -0.15, reverb: 0.7, swell: true },
    pad: {
      program: 90,
      kind: 'chords',
      db: -10,
      pan: 0.2,
      reverb: 0.5,
      center: 59,
      filter: 'lowpass=f=1800',
    },
    drums: { program: 25, kind: 'drums', db: -8, reverb: 0.25 },
  },
  sections: {
    A,
    A2: { ...A, drops: '3.1.4.2.|.5.3...1', pad: 'o' },
    B: {
      chords: 'D | C# | F#m | F#m | D | E | G | C#7',
      siren: `a5 - - - f#5 - d5 - | g#5 - - - f5 - c#5 - | a5 - - - - - g#5 f#5 | c#5 - - - - - . . |
        a5 - - - f#5 - a5 - | b5 - - - g#5 - e5 - | d5 - - - b4 - g4 - | c#5 - - - f5 - - -`,
      bass: `d3 . . d3 . . a2 . | c#3 . . c#3 . . g#2 . | f#2 . . f#2 . . c#3 . | f#2 . . f#2 . a2 . c#3 |
        d3 . . d3 . . a2 . | e3 . . e3 . . b2 . | g2 . . g2 . . d3 . | c#3 . . c#3 . b2 . g#2`,
      pad: 'x',
      drops: '1.3.2.4.',
      drums: { kick: 'x..x....', snare: '....x...', hat: 'o.o.o.o.' },
    },
  },
  form: 'A A2 B',
  bedDb: -9,
  bed: (sec) => {
    // Made and filtered once, so that both sides are laid out of the same bubbles.
    const acid = bubbles(70, 4, 220).lp(2600);
    return [carpet(acid, sec, 3, 1).x, carpet(acid, sec, 4, 1).x];
  },
};
export default song;
