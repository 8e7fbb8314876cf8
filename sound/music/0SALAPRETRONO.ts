// The throne room: a dance for horns that was already old when the castle was new. It must carry a fight as well.
import type { Song } from '../tools/score.ts';

/**
 * A dance in three, six steps to the bar, that grows by handing its tunes around. The horn has the
 * first tune, the recorder the second and the quick third, and later sections bring these back
 * with more players on top. Variants are made by spreading an earlier section and overriding keys,
 * so a change to A or C also reaches A2 or C2 wherever they don't replace it.
 */
const tune = `
  a4 - - b4 c5 - | b4 - g4 - - - | a4 - - b4 c5 - | d5 - e5 - - - |
  e5 - - d5 c5 - | b4 - - c5 d5 - | c5 - b4 - g4 - | a4 - - - . .`;
/**
 * The spread in A2 is shallow: naming drums there replaces the whole set. That is why A2 spreads
 * A.drums inside it as well; without that, taiko, tamb and tom3 would fall silent when the snare
 * comes in.
 */
const A = {
  chords: 'A5 | G | Am | C | Am | G | Em | A5',
  horn: tune,
  choir: 'o',
  bass: '1--5..',
  drums: { taiko: 'X..x..|X..xxx', tamb: '...o.o', tom3: '....x.|......' },
};
/** What the servants dance when the king is not looking: quick steps over one held note. */
const C = {
  chords: 'Dm | Am | Dm | C | F | C | Dm | Am',
  recorder: `d5 e5 f5 e5 d5 - | c5 - a4 - . . | d5 e5 f5 g5 a5 - | g5 - e5 - . . |
    a5 - f5 g5 a5 f5 | g5 - e5 f5 g5 e5 | f5 e5 d5 e5 f5 d5 | e5 - - - . .`,
  lute: '1.3.2.',
  bass: '1-----',
  drums: { taiko: 'x.....', tamb: 'x.ox.o' },
};
/**
 * Seven sections of eight bars are 168 beats, or 80 seconds at 126. In B2 the horn repeats the
 * recorder's line from B for seven bars, then plays g#4 b4 e5, since E7 stands where B had Em. C2
 * makes the same swap of its last chord, which leads back to the A of A2. The lines are copied by
 * hand, so a new note in one must be written in the other too.
 */
const song: Song = {
  bpm: 126,
  beats: 3,
  seed: 281,
  lufs: -19,
  humanise: 0.8,
  tracks: {
    horn: { program: 60, kind: 'melody', db: 0, pan: -0.12, reverb: 0.6, swell: true },
    recorder: { program: 74, kind: 'melody', db: -2, pan: 0.25, reverb: 0.5, gate: 0.85 },
    trumpet: { program: 56, kind: 'melody', db: -3, pan: 0.15, reverb: 0.6, gate: 0.9 },
    choir: { program: 52, kind: 'chords', db: -7, reverb: 0.75, center: 52, gate: 1.03, swell: true },
    lute: { program: 46, kind: 'arp', db: -8, pan: 0.35, reverb: 0.45, center: 64 },
    bass: { program: 43, kind: 'bass', db: -5, reverb: 0.3, center: 28 },
    drums: { program: 48, kind: 'drums', db: -5, reverb: 0.5 },
  },
  sections: {
    A,
    A2: {
      ...A,
      trumpet: `. . . . . . | . . . . d5 b4 | . . . . . . | . . . . g5 e5 |
        c5 - - b4 a4 - | g4 - - a4 b4 - | a4 - g4 - e4 - | e4 - - - . .`,
      lute: '123432',
      drums: { ...A.drums, snare: 'o.oo.o|o.oooo' },
    },
    B: {
      chords: 'C | G | Am | Em | F | G | Em | Em',
      recorder: `e5 - - - d5 c5 | d5 - - - b4 - | c5 - - b4 a4 - | b4 - - - . . |
        a4 - - b4 c5 - | d5 - - - g5 - | e5 - d5 - b4 - | e5 - - - . .`,
      choir: 'x',
      lute: '1.3.2.',
      bass: '1-----',
      drums: { taiko: 'x.....|x...o.', tamb: '...o.o' },
    },
    // the same with everybody who has a trumpet
    B2: {
      chords: 'C | G | Am | Em | F | G | Em | E7',
      horn: `e5 - - - d5 c5 | d5 - - - b4 - | c5 - - b4 a4 - | b4 - - - . . |
        a4 - - b4 c5 - | d5 - - - g5 - | e5 - d5 - b4 - | g#4 - - b4 e5 -`,
      trumpet: `g5 - - - f5 e5 | g5 - - - d5 - | e5 - - d5 c5 - | e5 - - - . . |
        f5 - - g5 a5 - | b5 - - - d5 - | g5 - e5 - g5 - | b4 - - d5 g#5 -`,
      choir: 'x',
      lute: '123432',
      bass: '1--1-5',
      drums: { ...A.drums, snare: 'o.oo.o|o.oooo', crash: 'x.....|......|......|......' },
    },
    C,
    // he has heard it, and joins in
    C2: {
      ...C,
      chords: 'Dm | Am | Dm | C | F | C | Dm | E7',
      horn: `a4 - - - f4 - | e4 - - - c5 - | a4 - - - d5 - | c5 - - - g4 - |
        c5 - - - a4 - | c5 - - - g4 - | a4 - - - f4 - | g#4 - - - b4 -`,
      choir: 'o',
      lute: '123432',
      bass: '1--1-5',
      drums: { ...A.drums, tamb: 'x.ox.o', snare: 'o.oo.o|o.oooo' },
    },
  },
  form: 'A A2 B C C2 A2 B2',
};
export default song;
