// Last battle: a running riff in E minor with the flat fifth, brass over it, a wide choir, and an organ that knows the riff by heart.
import type { Song } from '../tools/score.ts';

/**
 * Builds a battle theme out of a few shared strings and sections. The two-bar riff goes into the
 * strings and, rewritten, into the horns, while A and C are each spread into a fuller second
 * version. Form then strings the sections together, 56 bars in all. A change to the riff or to A
 * or C is therefore heard in several places.
 */
const riff = 'e3 e3 g3 e3 bb3 a3 g3 e3 | e3 e3 g3 e3 d4 b3 g3 f#3';
/**
 * A2 spreads this and hands the brass line to the horns as well. The horns track is transposed by
 * -12, so they double it an octave lower. The crash pattern is four bars long and comes round
 * twice in the eight bars, while the kick and snare patterns repeat after two.
 */
const A = {
  chords: 'Em | Cmaj7 | Am | B7 | Em | C | F | B7',
  brass:
    'e5 - - b4 e5 - g5 - | f#5 - - e5 - - . . | e5 - - c5 e5 - a5 - | g5 - - f#5 - - . . | b5 - - a5 g5 - f#5 - | g5 - - e5 - - c5 e5 | f5 - - - a5 - c6 - | b5 - - - - - f#5 d#5',
  ostinato: '12131213',
  guitar: 'X-..x-xx',
  bass: '11811181',
  choir: '',
  drums: {
    kick: 'X..xX...|X..xX.x.',
    snare: '..X...X.|..X...Xo',
    hat: 'xoxoxoxo',
    crash: 'X.......|........|........|........',
  },
};
/** The Architect plays himself: an organ that takes the riff note by note, each eight times as long. */
const C = {
  chords: 'Em | C7 | Am | B7 | Em | Bb | Am/C | B7',
  organ: `e5 - - - g5 - - - | e5 - - - bb5 - - - | a5 - - - g5 - e5 - | f#5 - - - d#5 - b4 - |
    e5 - - - g5 - - - | f5 - - - bb5 - d6 - | c6 - - b5 a5 - e5 - | d#5 - f#5 - a5 - b5 -`,
  toccata: '1234321234321234',
  bass: '1-------',
  timpani: '1..1....',
  choir: 'o',
  drums: { kick: 'X..x....', tom3: '......x.|....x.x.', crash: 'X.......|........|........|........' },
};
/**
 * The horns of the riff section take their line from riff by changing octave digits, 4 to 6 and 3
 * to 5. That lifts it two octaves, and the track's transpose of -12 brings it back one, so a
 * written e3 sounds as e4. This holds only while the riff stays in octaves 3 and 4 and has no
 * other digits. The sections all end on B7, which leads back to E minor. C2 names its own drums
 * and so loses the toms of C, while A2 keeps the drums of A.
 */
const song: Song = {
  bpm: 150,
  seed: 11,
  lufs: -18,
  humanise: 0.6,
  tracks: {
    brass: { program: 61, kind: 'melody', db: 0, pan: 0.1, reverb: 0.4, swell: true },
    horns: { program: 60, kind: 'melody', db: -3, pan: -0.25, reverb: 0.5, swell: true, transpose: -12 },
    strings: { program: 48, kind: 'melody', db: -4, pan: 0.3, reverb: 0.4, gate: 0.7 },
    ostinato: { program: 48, kind: 'arp', db: -7, pan: -0.35, reverb: 0.35, center: 64, gate: 0.6 },
    choir: { program: 52, kind: 'chords', db: -5, reverb: 0.6, center: 69, swell: true },
    guitar: {
      program: 30,
      kind: 'chords',
      power: true,
      db: -11,
      pan: -0.1,
      reverb: 0.15,
      center: 50,
      gate: 0.7,
      filter: 'highpass=f=110,lowpass=f=5200',
    },
    bass: { program: 34, kind: 'bass', db: -4, center: 28, gate: 0.8 },
    timpani: { program: 47, kind: 'bass', db: -9, reverb: 0.4, center: 36 },
    organ: { program: 19, kind: 'melody', db: -1, pan: -0.05, reverb: 0.6 },
    toccata: { program: 19, kind: 'arp', db: -8, pan: 0.2, reverb: 0.5, center: 57, gate: 0.8 },
    drums: { program: 16, kind: 'drums', db: -5, reverb: 0.15 },
  },
  sections: {
    riff: {
      chords: 'Em | Em | Em | B7',
      strings: `${riff}|e3 e3 g3 e3 bb3 a3 g3 e3 | f#3 a3 b3 d#4 f#4 a4 b4 d#5`,
      guitar: 'X-..x-xx',
      bass: '11811181',
      timpani: '1......1|1...1.11',
      horns: `${riff.replaceAll('4', '6').replaceAll('3', '5')} | . . . . . . . . | . . . . . . . .`,
      brass: '. . . . . . . . | . . . . . . . . | e5! - - b4 e5! - - - | f#5! - - - b5! - - -',
      drums: {
        kick: 'X..x..x.',
        tom3: '..x..x..|..x.....',
        tom1: '........|....xxxx',
        snare: '....X...|....X.xx',
        crash: 'X.......|........|........|........',
      },
    },
    A,
    A2: {
      ...A,
      horns: A.brass,
      timpani: '1....... | 1...1.11',
      strings:
        'e5 - g5 - b5 - - - | e5 - g5 - c6 - - - | e5 - a5 - c6 - - - | d#5 - f#5 - b5 - - - | b5 - g5 - e5 - - - | c6 - g5 - e5 - - - | c6 - a5 - f5 - - - | b5 - a5 - f#5 - . .',
    },
    C,
    C2: {
      ...C,
      bass: '11811181',
      guitar: 'X-..x-xx',
      drums: {
        kick: 'X..xX...|X..xX.x.',
        snare: '..X...X.|..X...Xo',
        hat: 'xoxoxoxo',
        crash: 'X.......|........|........|........',
      },
    },
    B: {
      // half time, long lines
      chords: 'Am | Em | F | C | Am | Em/G | F#m7b5 | B7',
      horns:
        'c6 - - - - - b5 a5 | b5 - - - g5 - - - | a5 - - - - - g5 f5 | g5 - - - e5 - - - | c6 - - - - - d6 c6 | b5 - - - e6 - - - | c6 - - - a5 - - - | b5 - - - - - - -',
      choir: 'x',
      ostinato: '12341234',
      bass: '1---1--a',
      guitar: 'X-------',
      timpani: '1.......|....1.11',
      drums: {
        kick: 'X.....x.',
        snare: '....X...',
        ride: 'x.x.x.x.',
        crash: 'X.......|........|........|........',
      },
    },
  },
  form: 'riff A A2 B C C2 riff A2',
};
export default song;
