// The cells: water drops, a cello that paces up and down, and a harmonica somewhere behind three walls.
import { drop } from '../effects/common.ts';
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';

/**
 * The harmonica leads in A while the cello answers; in B they change places. Beneath the tracks,
 * bed makes a stereo pair of water drops to the length it is given in sec. Melodies are written
 * eight steps to the bar, and a bar may hold two chords: over F#7sus4 F#7 the cello's b3 falls to
 * a#3 halfway, just as the chord changes.
 */
const song: Song = {
  bpm: 66,
  seed: 251,
  lufs: -22,
  tracks: {
    harmonica: {
      program: 22,
      kind: 'melody',
      db: 0,
      pan: 0.3,
      reverb: 0.9,
      swell: true,
      filter: 'lowpass=f=1700,highpass=f=250',
    },
    cello: { program: 42, kind: 'melody', db: 0, pan: -0.2, reverb: 0.5, swell: true },
    strings: { program: 49, kind: 'chords', db: -9, reverb: 0.6, center: 54, gate: 1.03, swell: true },
    bass: { program: 43, kind: 'bass', db: -6, reverb: 0.3, center: 28 },
  },
  sections: {
    A: {
      chords: 'Bm | Bm | Em | Bm | G | D/F# | Em | F#7',
      harmonica: `f#4 - b4 - - - d5 - | c#5 - b4 - - - . . | e5 - - d5 b4 - g4 - | f#4 - - - - - . . |
        b4 - d5 - - - g5 - | f#5 - d5 - - - . . | e5 - - d5 b4 - g4 - | a#4 - - - - - . .`,
      cello: `. . . . . . . . | . . . . . . b2 c#3 | . . . . . . . . | d3 - c#3 - b2 - . . |
        . . . . . . . . | . . . . . . a3 g3 | . . . . . . . . | . . c#3 - e3 - f#3 -`,
      strings: 'o',
      bass: '1-------',
    },
    B: {
      chords: 'Bm | A | G | F#7 | Bm | A | Em | F#7sus4 F#7',
      cello: `f#3 - b3 - - - d4 - | c#4 - a3 - - - . . | b3 - d4 - - - g4 - | f#4 - - - c#4 - a#3 - |
        b3 - d4 - - - f#4 - | e4 - c#4 - - - a3 - | g3 - b3 - e4 - d4 - | b3 - - - a#3 - - -`,
      harmonica: `. . . . . . . . | . . . . . . e5 f#5 | . . . . . . . . | . . . . . . . . |
        . . . . . . . . | . . . . . . e5 c#5 | . . . . . . . . | . . . . . . . .`,
      strings: 'x',
      bass: '1---5---',
    },
  },
  form: 'A B',
  bedDb: -15,
  bed: (sec) => {
    // Returns a maker, not a drop, because inTime wants something it can call.
    const fall = (hz: number) => () => drop(hz).room(2, 0.5, 2500);
    // Thirty-two steps four times over are 128, eight for each of the form's 16 bars. Left has
    // steps 3 and 23, right 9 and 29, so the ears take turns and every drop falls between beats.
    const left = inTime(sec, '...x............|.......x........'.repeat(4), fall(700));
    const right = inTime(sec, '.........x......|.............x..'.repeat(4), fall(960));
    return [left.x, right.x];
  },
};
export default song;
