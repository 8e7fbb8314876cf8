// The servers: they hum a G, and the bass has had too much coffee.
import { hum, spread } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix } from '../tools/signal.ts';

/**
 * A driving piece on a two-bar bass riff, with keys on top in A and strings in B, above a steady
 * hum. A2 and B are both spread from A, so the stabs and drums written there run through the whole
 * form.
 */
const riff = 'g2 g2 . bb2 c3 . g2 f2 | g2 . d3 c3 . bb2 c3 .';
/**
 * The riff counts as two bars and has no outer bar lines, so the bass makes 2 + 2 + 1 + 1 + 1 + 1
 * = 8. Its last bar ends c3 a2, which steps down to the g2 that opens the riff again. The hat has
 * 16 signs in a bar where the kick has 8, so it moves twice as fast.
 */
const A = {
  chords: 'Gm7 | Gm7 | Gm7 | Gm7 | Cm7 | Cm7 | Gm7 | D7',
  bass: `${riff} | ${riff} | c3 c3 . eb3 f3 . c3 bb2 | c3 . g3 f3 . eb3 f3 . |
    g2 g2 . bb2 c3 . g2 f2 | d3 d3 . f#3 a3 . c3 a2`,
  keys: `. . g5 - - f5 d5 - | f5 - - d5 - - . . | . . g5 - - f5 d5 - | c5 - - d5 - - . . |
    . . bb5 - - g5 eb5 - | g5 - - eb5 - - . . | d5 - f5 - g5 - bb5 - | a5 - - - f#5 - . .`,
  stabs: '...x....|.....x..',
  drums: {
    kick: 'x..x..x.|x.....x.',
    snare: '....x...|....x..o',
    hat: 'xoxoxoxoxoxoxoxx',
  },
};
const song: Song = {
  bpm: 140,
  seed: 271,
  lufs: -20,
  humanise: 0.4,
  tracks: {
    bass: { program: 33, kind: 'melody', db: -1, reverb: 0.05, gate: 0.7 },
    keys: { program: 17, kind: 'melody', db: 0, transpose: 12, pan: 0.15, reverb: 0.3, gate: 0.85 },
    data: { program: 80, kind: 'arp', db: -12, pan: 0.4, reverb: 0.3, center: 79, gate: 0.35 },
    stabs: { program: 4, kind: 'chords', db: -8, pan: -0.3, reverb: 0.25, center: 65, gate: 0.6 },
    strings: { program: 50, kind: 'melody', db: -2, pan: -0.1, reverb: 0.5, swell: true },
    drums: { program: 8, kind: 'drums', db: -7, reverb: 0.1 },
  },
  sections: {
    A,
    A2: { ...A, data: '4.36.5.41.63.2.5' },
    B: {
      ...A,
      chords: 'Ebmaj7 | F | Gm7 | Gm7 | Ebmaj7 | F | D7sus4 | D7',
      bass: `eb3 eb3 . g3 bb3 . eb3 d3 | f3 f3 . a3 c4 . f3 eb3 | ${riff} | eb3 eb3 . g3 bb3 . eb3 d3 |
        f3 f3 . a3 c4 . f3 eb3 | d3 d3 . g3 a3 . d3 c3 | d3 . a3 f#3 . d3 c3 a2`,
      keys: '',
      strings: `g5 - - - - - f5 eb5 | f5 - - - c5 - f5 - | d5 - - - - - . . | . . . . g5 - a5 - |
        bb5 - - - - - a5 g5 | a5 - - - f5 - c5 - | g5 - - - - - a5 - | f#5 - - - - - . .`,
    },
  },
  form: 'A A2 B A2',
  bedDb: -14,
  // The hums are G in two octaves and D in two octaves, root and fifth with no third, so they fit
  // Gm7 without leaning to major or minor.
  bed: (sec) =>
    spread(mix(hum(98, sec), hum(196, sec).gain(-6), hum(294, sec).gain(-12), hum(587, sec).gain(-22))),
};
export default song;
