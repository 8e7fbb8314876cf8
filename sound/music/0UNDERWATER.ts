// Flooded tanks: slow lydian chords that never arrive, a harp like rising bubbles, a far voice; everything behind a wall of water.
import { bubbles } from '../effects/common.ts';
import type { Song } from '../tools/score.ts';
import { carpet, noise } from '../tools/signal.ts';

/**
 * Bar eight holds two chords and the bell follows them: b5 belongs to E7sus4 and E7 alike, while
 * g#5, the third of E7, waits for the second half. B writes bell and voice anew and keeps the
 * rest.
 */
const A = {
  chords: 'Fmaj9 | G/F | Em7 | Am9 | Fmaj9 | G/F | Dm9 | E7sus4 E7',
  harp: '1.2.3.4.5.4.3.2.',
  pad: 'x',
  bass: '1-------|1-----5-',
  voice: '',
  bell: 'e5 - - - b5 - - - | . . . . . . a5 g5 | . . . . d6 - - - | c6 - - - . . . . | e5 - - - b5 - - - | . . . . . . a5 b5 | c6 - - - - - a5 - | b5 - - - g#5 - - -',
};
const song: Song = {
  bpm: 76,
  seed: 21,
  lufs: -21,
  master: 'lowpass=f=2600:p=1',
  tracks: {
    bell: { program: 11, kind: 'melody', db: 0, reverb: 0.8, gate: 1.6 },
    voice: { program: 53, kind: 'melody', db: -1, pan: -0.15, reverb: 0.8, swell: true },
    harp: { program: 46, kind: 'arp', db: -6, pan: 0.3, reverb: 0.7, center: 62, gate: 3 },
    pad: { program: 89, kind: 'chords', db: -7, reverb: 0.7, chorus: 0.6, center: 60, gate: 1.1 },
    bass: { program: 35, kind: 'bass', db: -7, reverb: 0.3, center: 29 },
  },
  sections: {
    A,
    B: {
      ...A,
      bell: '',
      voice:
        'e5 - - - - - c5 d5 | b4 - - - - - - - | g4 - - - b4 - d5 - | c5 - - - - - . . | e5 - - - - - g5 a5 | b5 - - - a5 - g5 - | f5 - - - e5 - d5 - | e5 - - - d5 - - -',
    },
  },
  form: 'A B',
  bedDb: -13,
  bed: (sec) => {
    // pressure and slow bubbles
    const deep = carpet(noise(4, 3).lp(240), sec),
      b = bubbles(40, sec * 0.95, 180)
        .lp(900)
        .gain(-3);
    // Both sides share the same deep noise, so it stays in the middle; the right side reads the
    // bubbles 400 samples ahead, about 9 ms at 44.1 kHz. The modulo starts b again where it is
    // shorter than the loop: with 1000 samples and i = 700, the left reads 700 and the right 100.
    // An empty b adds 0.
    return [0, 1].map((c) => deep.x.map((v, i) => v + (b.x[(i + c * 400) % b.x.length] ?? 0))) as [
      Float32Array,
      Float32Array,
    ];
  },
};
export default song;
