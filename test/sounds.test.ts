/*
 * Compares the file names in public/sounds with the keys of the sound table, both sorted.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import sounds from '../src/content/sounds.json' with { type: 'json' };

test('every sound that the rules can name is there to be heard, and no file lies there unused by the table', () => {
  expect(readdirSync('public/sounds').sort()).toEqual(Object.keys(sounds).sort());
});
