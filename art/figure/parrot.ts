// Carioca, the sailor's parrot: green, red, and never wrong. The centre of the head is 0,0; it looks to the right.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';

/**
 * Most shadows and lights are mixed from these by `shadowOf` and `lightOf`, so a new colour brings
 * its shading along. Head, body and whole bird all draw on them.
 */
const PARROT = { green: '#3fa65a', red: '#e0453c', blue: '#3a7ac0', beak: '#f0c66a' };

/** `open` from 0 to 1: how far the beak gapes. */
export function drawParrotHead(open: number): string {
  const { green, red, beak } = PARROT;
  const skull = `M-38 44C-48 14 -44 -24 -18 -40C8 -54 38 -40 42 -14C44 6 34 24 30 44Z`;
  const crest =
    'M-26 -32C-44 -44 -50 -56 -48 -66C-38 -62 -32 -58 -28 -52C-30 -62 -26 -70 -20 -74C-14 -64 -10 -56 -8 -42Z';
  // The only part that moves. It is drawn in its closed position, so `open` 0 leaves it as it
  // stands here.
  const lower = 'M20 14C22 26 30 32 40 30C44 26 44 20 42 14Z';
  const upper = `M18 -20C38 -28 62 -18 64 4C65 18 58 30 50 34C50 26 46 20 38 17C30 15 22 16 17 12C14 2 14 -10 18 -20Z`;
  // At `open` 0.5 the lower beak drops 2 and turns 7 degrees, and at 1 it drops 4 and turns 14.
  // Nothing clamps the value, so keep it between 0 and 1. The lower beak is painted before the
  // pale face and the upper beak, which cover its root while it swings.
  return (
    inked(crest, red) +
    filled('M-26 -32C-44 -44 -50 -56 -48 -66C-42 -56 -32 -46 -18 -38Z', shadowOf(red, 0.36)) +
    inked(skull, green) +
    filled('M-38 44C-48 14 -44 -24 -18 -40C-30 -16 -28 16 -18 44Z', shadowOf(green, 0.38)) +
    filled('M-12 -42C10 -52 36 -40 41 -18C28 -30 6 -34 -12 -28Z', red) +
    placed(0, 4 * open, inked(lower, shadowOf(beak, 0.45), 2.8), { turn: 14 * open }) +
    inked(
      'M-12 -6C-12 -20 -2 -26 8 -26C16 -26 20 -20 20 -10C20 6 14 16 4 16C-6 16 -12 6 -12 -6Z',
      '#fbf4e2',
      2,
    ) +
    stroked('M-6 8Q2 13 10 9M-8 3Q0 8 8 5', '#b9a890', 1.8) +
    circle(5, -8, 8.5, '#f7a93c', LINE, 2.6) +
    circle(7, -8, 4.2, '#231a24') +
    circle(8.6, -10, 1.6, '#ffffff') +
    stroked('M-6 -17L14 -19', LINE, 3.2) +
    inked(upper, beak) +
    filled(
      'M18 -4C32 -2 50 4 52 24C51 28 50 31 50 34C50 26 46 20 38 17C30 15 22 16 17 12C16 6 16 0 18 -4Z',
      shadowOf(beak, 0.3),
    ) +
    ellipse(26, -12, 2.6, 2, '#8a5a34') +
    stroked('M34 -18C46 -16 54 -10 57 0', lightOf(beak, 0.7), 3)
  );
}

/** Neck, breast and folded wing below the head. */
export function drawParrotBody(): string {
  const { green, red, blue } = PARROT;
  // Uses the same origin as `drawParrotHead`. The neck starts at y 30 to 34 while the skull
  // reaches down to 44, so the two overlap without a gap. The blue lies inside the red wing and
  // shares its lower edge at y 110; the feather lines go on last, over both colours.
  return (
    inked('M-38 30C-58 50 -64 76 -62 110L50 110C52 80 44 54 30 34Z', green) +
    filled('M-4 44C20 52 34 76 34 110L6 110C8 84 4 62 -4 44Z', lightOf(green, 0.35)) +
    inked('M-40 44C-60 60 -68 84 -66 110L-8 110C-6 82 -18 56 -40 44Z', red, 2.6) +
    filled('M-62 84C-46 92 -26 92 -9 86C-7 94 -7 102 -8 110L-66 110Z', blue) +
    stroked('M-52 64C-42 70 -28 70 -18 64M-60 82C-46 90 -26 90 -10 84', LINE, 2.2)
  );
}

/** Carioca, green and red, with an opinion on everything. Faces left; 0,0 is the perch between his feet. */
export function drawParrot(): string {
  // A separate drawing of the whole bird: it shares the colours with `drawParrotHead` but none of
  // its shapes, so a change to crest or beak has to be made in both.
  const { green, red, blue, beak } = PARROT;
  // The tail comes first and hangs below the perch to about y 76, its top hidden by the body.
  // Crest before head and head before beak hides their roots in the same way. The feet are painted
  // last, from y 6 to 13, so that they lie over the tail.
  return (
    inked('M14 6C20 26 24 48 16 74C10 68 8 62 6 56C4 64 0 70 -4 74C-6 50 -4 26 2 4Z', red, 2.6) +
    filled('M2 4C-4 26 -6 50 -4 74C0 66 2 40 8 8Z', shadowOf(red)) +
    inked('M-18 -66C-30 -46 -26 -10 -8 4C8 12 24 4 26 -14C28 -36 20 -58 6 -70Z', green, 2.8) +
    filled('M-18 -66C-30 -46 -26 -10 -8 4C-4 6 0 7 4 7C-10 -8 -14 -40 -6 -66Z', shadowOf(green)) +
    inked('M8 -50C24 -44 30 -20 22 8C12 6 2 -8 0 -22C-2 -36 2 -46 8 -50Z', red, 2.4) +
    filled('M4 -10C10 -4 18 -4 25 -10C25 -4 24 2 22 8C14 6 8 -2 4 -10Z', blue) +
    stroked('M8 -30C14 -24 18 -12 18 0M14 -40C22 -32 24 -20 23 -8', shadowOf(red), 2) +
    inked('M-4 -96C-6 -108 0 -116 8 -120C8 -112 12 -108 18 -108C16 -102 14 -98 12 -92Z', red, 2.6) +
    inked('M-30 -74C-30 -94 -12 -104 4 -98C18 -92 20 -74 10 -62C0 -52 -18 -52 -26 -60Z', green, 2.8) +
    filled(
      'M-30 -74C-29 -84 -24 -92 -18 -96C-20 -80 -16 -64 -6 -55C-14 -54 -22 -56 -26 -60Z',
      shadowOf(green),
    ) +
    filled('M-27 -86C-22 -98 -8 -101 4 -97C12 -93 15 -86 14 -78C4 -90 -12 -92 -27 -86Z', red) +
    inked('M-27 -84C-44 -88 -50 -70 -42 -56C-38 -60 -32 -62 -26 -62Z', beak, 2.4) +
    filled(
      'M-44 -66C-44 -62 -43 -58 -42 -56C-38 -60 -32 -62 -26 -62L-27 -67C-34 -68 -40 -68 -44 -66Z',
      '#4a3a38',
    ) +
    circle(-10, -80, 9, '#fffaf0') +
    circle(-12, -80, 4.4, LINE) +
    circle(-13.5, -82, 1.5, '#ffffff') +
    stroked('M-20 -92L-4 -94', LINE, 3) +
    stroked('M-6 6L-8 12M4 7L4 13', '#5a4a44', 4)
  );
}
