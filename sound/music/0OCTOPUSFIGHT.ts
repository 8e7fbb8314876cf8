// The treasure has an owner. The tune of the shallows, in minor, twice as fast, with eight arms at the drums.
import type { Song } from '../tools/score.ts';

/**
 * One bar in which each digit is an octave number 3. The opening section relies on that: it
 * replaces every 3 with a 4 to get the horn's part an octave higher, so a note from another octave
 * would not move with the rest.
 */
const arms = 'c3 c3 db3 c3 eb3 c3 db3 c3';
const grip = 'c3 c3 db3 c3 f#3 f3 eb3 db3';
/**
 * The opening section quotes the first two bars of this by hand, with b4 in place of bb4 because
 * the chord there is G7. A change to the start of the tune has to be copied there.
 */
const tune = `
  g4 - c5 - - d5 eb5 - | d5 - - - bb4 - . . | ab4 - c5 - - eb5 g5 - | f5 - - - - - . . |
  f5 - - eb5 d5 - ab4 - | g4 - c5 - eb5 - g5 - | ab5 - - g5 f5 - d5 - | b4 - - - d5 - . .`;
/**
 * Loops of different length: hat one bar, kick, snare and tom3 two, crash four. The crash
 * therefore marks bars 1 and 5 of an eight-bar section. A and A2 share this object.
 */
const drums = {
  kick: 'X..x..x.|X..x.xx.',
  snare: '..x...x.|..x...xx',
  tom3: '....xx..|....x...',
  hat: 'xoxoxoxo',
  crash: 'X.......|........|........|........',
};
const A = {
  chords: 'Cm | Gm/Bb | Ab | Fm | Dm7b5 | Cm/Eb | Fm | G7',
  trumpet: tune,
  strings: '12131213',
  bass: '11811181',
  timpani: '1......1|1...1.11',
  drums,
};
/**
 * The name arms serves as a constant, a track and a section, and form means the section. That
 * opening has four bars and the others eight, so one pass is 36 bars, about 53 seconds at 164 bpm.
 * In A2 the marimba has sixteen characters to the bar against eight in the strings, so it moves
 * twice as fast. In B the trumpet stays out until the second half of bars 4 and 8, where it climbs
 * through the notes of the chord: g4, b4, d5, f5 over G7.
 */
const song: Song = {
  bpm: 164,
  seed: 371,
  lufs: -18,
  humanise: 0.6,
  tracks: {
    trumpet: { program: 61, kind: 'melody', db: 0, pan: 0.1, reverb: 0.4, gate: 0.92 },
    horn: { program: 60, kind: 'melody', db: -1, pan: -0.2, reverb: 0.5, swell: true },
    arms: { program: 48, kind: 'melody', db: -2, pan: 0.2, reverb: 0.35, gate: 0.7 },
    strings: { program: 48, kind: 'arp', db: -7, pan: -0.35, reverb: 0.35, center: 65, gate: 0.6 },
    marimba: { program: 12, kind: 'arp', db: -8, pan: 0.4, reverb: 0.3, center: 72 },
    bass: { program: 34, kind: 'bass', db: -4, center: 28, gate: 0.8 },
    timpani: { program: 47, kind: 'bass', db: -9, reverb: 0.4, center: 36 },
    drums: { program: 16, kind: 'drums', db: -5, reverb: 0.2 },
  },
  sections: {
    arms: {
      chords: 'Cm | Cm | Cm | G7',
      arms: `${arms} | ${grip} | ${arms} | b2 d3 f3 ab3 b3 d4 f4 ab4`,
      horn: `${arms.replaceAll('3', '4')} | ${grip.replaceAll('3', '4')} | . . . . . . . . | . . . . . . . .`,
      trumpet: '. . . . . . . . | . . . . . . . . | g4! - c5 - - d5 eb5 - | d5! - - - b4 - . .',
      bass: '1.......|1.....11',
      timpani: '1..1..1.',
      drums: {
        kick: 'X..x..x.',
        tom3: '..x..x..',
        tom1: '........|....xxxx',
        crash: 'X.......|........|........|........',
      },
    },
    A,
    A2: {
      ...A,
      horn: `eb4 - - - g4 - c5 - | bb4 - - - g4 - . . | eb4 - - - ab4 - c5 - | c5 - - - ab4 - . . |
        ab4 - - - f4 - d4 - | eb4 - - - g4 - c5 - | c5 - - - ab4 - f4 - | d4 - - - g4 - . .`,
      marimba: '1234543212345432',
    },
    B: {
      chords: 'Ab | Eb/G | Fm | Cm | Ab | Bb | Dm7b5 | G7',
      horn: `c5 - - - eb5 - ab5 - | g5 - - - eb5 - bb4 - | ab4 - - - c5 - f5 - | eb5 - - - - - . . |
        c5 - - - eb5 - ab5 - | bb5 - - - f5 - d5 - | f5 - - - ab5 - f5 - | d5 - - - b4 - . .`,
      trumpet: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . g4 c5 eb5 g5 |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . g4 b4 d5 f5`,
      strings: '12341234',
      bass: '1---1--a',
      timpani: '1.......|1...1.11',
      drums: {
        kick: 'X.....x.',
        snare: '....X...',
        ride: 'x.x.x.x.',
        crash: 'X.......|........|........|........',
      },
    },
  },
  form: 'arms A A2 B A2',
};
export default song;
