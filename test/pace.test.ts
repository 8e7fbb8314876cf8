/*
 * Feeds a fresh pace the times of a simulated display's pictures and checks how many game steps it
 * asks for with each.
 */
import { expect, test } from 'vitest';
import { Random } from '../src/engine/random.ts';
import { Pace } from '../src/platform/pace.ts';

/** Steps with each picture of a display, whose pictures come up to 2 ms too early or too late. */
function watch(picturesASecond: number, seconds: number): number[] {
  const [pace, random] = [new Pace(), new Random(1)];
  return Array.from({ length: picturesASecond * seconds }, (_, picture) =>
    pace.due((picture * 1000) / picturesASecond + random.between(-2, 2)),
  );
}

test.each([20, 30, 48, 50, 59.94, 60, 75, 90, 120, 144, 165, 240])(
  'a display with %d pictures a second shows 60 steps a second',
  (pictures) => {
    const steps = watch(pictures, 100).reduce((sum, due) => sum + due, 0);
    // A hundred seconds make 6000 steps on every display: at 20 pictures a second about three
    // steps a picture, at 240 one step in about four pictures.
    expect(Math.abs(steps - 6000)).toBeLessThanOrEqual(2);
  },
);

test('a display with 60 pictures a second shows each step once', () => {
  expect(new Set(watch(60, 100))).toEqual(new Set([1]));
});

test('the game does not catch up after a hitch or a pause', () => {
  const pace = new Pace();
  pace.due(0);
  expect(pace.due(5000)).toBeLessThanOrEqual(6);
  // This picture comes a sixtieth of a second after the last, so a single step shows that nothing
  // of the 5 seconds is still owed.
  expect(pace.due(5016.7)).toBe(1);
  pace.rest();
  expect(pace.due(90_000)).toBe(1);
});
