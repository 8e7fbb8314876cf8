/*
 * Checks the remarks of the music teacher twice: on tiny songs whose remarks are known, then on
 * the real scores, which must get none.
 */
import { readdirSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import type { Song } from '../sound/tools/score.ts';
import { remarksOn } from '../sound/tools/teacher.ts';

/**
 * Taken from the folder, so a new score is tested without being listed here.
 */
const NAMES = readdirSync('sound/music').map((file) => file.replace('.ts', ''));

const song = (chords: string, tune: string): Song => ({
  bpm: 100,
  tracks: { flute: { program: 73, kind: 'melody', db: 0 } },
  sections: { A: { chords, flute: tune } },
  form: 'A',
});

// The tune repeats under the chords, so a one-bar f5 meets both F and C. The end also leads back
// to the start: g4 to e6 is 21 semitones up, e6 to c4 is 28 down.
describe('a score is read as it is played', () => {
  it.each([
    [
      'a long note a semitone above the chord',
      song('C', 'f5'),
      ['A flute bar 1 beat 1.0: f5 rubs against C'],
    ],
    ['the same note that steps down', song('C', 'f5 e5'), []],
    [
      'a repeated bar that fits its first chord only',
      song('F | C', 'f5'),
      ['A flute bar 2 beat 1.0: f5 rubs against C'],
    ],
    [
      'a leap from the last note back to the first',
      song('C', 'c4 e4 g4 e6'),
      ['A flute bar 1 beat 4.0: e6 leaps 21 semitones', 'A flute bar 1 beat 1.0: c4 leaps -28 semitones'],
    ],
    ['a leap over a rest', song('C', 'c4 . e6 .'), []],
  ])('%s', (_, score, remarks) => {
    expect(remarksOn(score)).toEqual(remarks);
  });

  it.each(NAMES)('%s has no wrong note', async (name) => {
    expect(remarksOn((await import(`../sound/music/${name}.ts`)).default)).toEqual([]);
  });
});
