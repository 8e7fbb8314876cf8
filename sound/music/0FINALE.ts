// The ending: dark strings, a door that opens, and a summer that has been earned. Played once.
import type { Song } from '../tools/score.ts';

/**
 * Plays four sections of eight bars straight through and does not repeat. A track sounds where a
 * section names it, and that is how the colour changes: cello and strings in the dark, flute and
 * harp from light on, then guitar, vibes, strum and drums for the summer alone. The harmony joins
 * the sections: A7 turns the opening D minor into D major, and the D7 at the end of wide leads to
 * the G that opens summer.
 */
const song: Song = {
  bpm: 68,
  loop: false,
  seed: 23,
  lufs: -19,
  tracks: {
    cello: { program: 42, kind: 'melody', db: 0, pan: -0.15, reverb: 0.6, swell: true },
    flute: { program: 73, kind: 'melody', db: 0, pan: 0.12, reverb: 0.55, swell: true },
    vibes: { program: 11, kind: 'melody', db: -3, pan: 0.25, reverb: 0.6, gate: 1.5 },
    guitar: { program: 24, kind: 'melody', db: 0, reverb: 0.4, gate: 1.3 },
    harp: { program: 46, kind: 'arp', db: -6, pan: 0.35, reverb: 0.5, center: 62, gate: 2.5 },
    strum: { program: 24, bank: 8, kind: 'chords', db: -8, pan: -0.35, reverb: 0.25, center: 66, gate: 0.8 },
    strings: { program: 49, kind: 'chords', db: -7, reverb: 0.6, center: 57, gate: 1.03, swell: true },
    bass: { program: 43, kind: 'bass', db: -6, reverb: 0.25, center: 29 },
    drums: { program: 40, kind: 'drums', db: -11, reverb: 0.3 },
  },
  sections: {
    dark: {
      chords: 'Dm | Dm/C# | Dm7/C | Bm7b5 | Bbmaj7 | Gm | Em7b5 | A7',
      cello: `a3 - d4 - f4 - - - | e4 - - d4 e4 - - - | a3 - d4 - f4 - g4 - | f4 - - d4 - - - - |
        bb3 - d4 - f4 - a4 - | g4 - - f4 d4 - - - | g4 - - f4 e4 - d4 - | c#4 - - - e4 - - -`,
      strings: 'o',
      bass: '1-------',
    },
    light: {
      chords: 'D | A/C# | Bm7 | F#m7 | G | D/F# | Em7 | A7',
      flute: `a4 - d5 - f#5 - - - | e5 - - d5 e5 - - - | a4 - d5 - f#5 - a5 - | f#5 - - e5 c#5 - - - |
        b4 - d5 - g5 - b5 - | a5 - - f#5 d5 - - - | g5 - - f#5 e5 - b4 - | c#5 - - - e5 - - -`,
      harp: '12345432',
      strings: 'o',
      bass: '1---5---',
    },
    wide: {
      chords: 'G | A/G | F#m7 | Bm | Em7 | A7 | D | D7',
      flute: `b5 - - a5 g5 - d5 - | e5 - - c#5 e5 - a5 - | a5 - - g5 f#5 - c#5 - | d5 - - - f#5 - b5 - |
        b5 - - a5 g5 - e5 - | g5 - - f#5 e5 - c#5 - | d5 - - - a5 - - - | f#5 - - - - - - -`,
      cello: `d4 - - - b3 - - - | c#4 - - - e4 - - - | c#4 - - - a3 - - - | d4 - - - f#4 - - - |
        e4 - - - g4 - - - | e4 - - - c#4 - - - | f#4 - - - d4 - - - | c4 - - - - - - -`,
      harp: '12345432',
      strings: 'x',
      bass: '1---5-1-',
    },
    summer: {
      chords: 'G | A | F#m7 | Bm7 | Em7 | A7 | D | D',
      guitar: `b4 d5 g5 - - f#5 e5 d5 | e5 - c#5 - a4 - . . | a4 c#5 f#5 - - e5 d5 c#5 | d5 - b4 - f#4 - . . |
        g4 b4 e5 - - f#5 g5 b5 | a5 - g5 - e5 - c#5 - | d5 - - a4 f#4 - a4 - | d5 - - - - - - -`,
      vibes: `. . . . . . . . | . . . . . . a5 c#6 | . . . . . . . . | . . . . . . f#5 b5 |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . f#5? a5? d6? - - -`,
      strum: `x.xxx.xx | x.xxx.xx | x.xxx.xx | x.xxx.xx | x.xxx.xx | x.xxx.xx | x.x.o... | o-------`,
      bass: '1--.5-1. | 1--.5-1. | 1--.5-1. | 1--.5-1. | 1--.5-1. | 1--.5-1. | 1---5--- | 1-------',
      drums: {
        shaker: 'xoxoxoxo|xoxoxoxo|xoxoxoxo|xoxoxoxo|xoxoxoxo|xoxoxoxo|xoxoo.o.|........',
        triangle: '........|........|........|........|........|........|........|o.......',
      },
    },
  },
  form: 'dark light wide summer',
};
/**
 * Because the piece stops for good, summer writes its strum, bass and drums out for all eight bars
 * instead of repeating a short pattern. The strum thins out in bar 7 and holds one chord through
 * bar 8, where the shaker is silent and the triangle strikes once. A bar added to its chords needs
 * one in those strings too.
 */
export default song;
