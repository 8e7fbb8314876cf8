// What the story's pictures share: people from behind and a workshop's odds and ends.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, limb, placed, stroked } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { HERO } from '../figure/costumes.ts';

/** A coil, a gear, a can: what a machine leaves on the floor. 0,0 is the floor. */
export const drawCoil = (): string =>
  Array.from({ length: 7 }, (_, i) =>
    stroked(`M${i * 13} 0C${i * 13 - 8} -34 ${i * 13 + 20} -34 ${i * 13 + 13} 0`, LINE, 8),
  ).join('') +
  Array.from({ length: 7 }, (_, i) =>
    stroked(`M${i * 13} 0C${i * 13 - 8} -34 ${i * 13 + 20} -34 ${i * 13 + 13} 0`, '#c3ced4', 3.6),
  ).join('');

export function drawGear(radius: number, colour = '#e0a63c'): string {
  // Nine teeth, 40 degrees apart, close the circle. For radius 20 a tooth reaches from 24.8 down
  // to 14.8, so its inner part lies under the disc.
  const teeth = Array.from({ length: 9 }, (_, i) =>
    placed(
      0,
      0,
      box(-radius * 0.18, -radius * 1.24, radius * 0.36, radius * 0.5, colour, {
        radius: 3,
        line: LINE,
        width: 3,
      }),
      { turn: i * 40 },
    ),
  ).join('');
  // The disc has to follow the teeth, or their inner outlines would show on it.
  return (
    teeth +
    circle(0, 0, radius, colour, LINE, 3) +
    filled(
      `M${-radius * 0.94} 0A${radius * 0.94} ${radius * 0.94} 0 0 0 0 ${radius * 0.94}C${-radius * 0.5} ${radius * 0.7} ${-radius * 0.8} ${radius * 0.4} ${-radius * 0.94} 0Z`,
      shadowOf(colour),
    ) +
    circle(0, 0, radius * 0.36, shadowOf(colour, 0.6), LINE, 3)
  );
}

/** A receiver, its middle at 0,0, standing upright. */
export const RECEIVER =
  inked(
    'M-11 -34C-20 -36 -24 -28 -22 -18L-10 -14C-6 -4 -6 4 -10 14L-22 18C-24 28 -20 36 -11 34C4 28 8 14 8 0C8 -14 4 -28 -11 -34Z',
    '#d8404a',
    2.8,
  ) +
  filled('M-22 18C-24 28 -20 36 -11 34C-4 31 1 26 4 20C-2 24 -10 24 -16 22Z', shadowOf('#d8404a')) +
  stroked('M-4 -24C1 -16 2 -6 1 4', lightOf('#d8404a', 0.5), 3);

/**
 * A factor for x: -1 puts a limb on the left, 1 on the right, so one set of numbers serves both.
 */
type Side = -1 | 1;

/**
 * Lifts only the ankle and the boot; hip and knee keep their height, so a step shortens the lower
 * leg.
 */
function legFromBehind(side: Side, step: number): string {
  const colour = HERO.trousers;
  // Without a step the sole ends on the ground: -16 + 3 + 13 = 0. A step of 10 raises it to -10.
  const ankle: Point = [side * 15, -16 - step];
  return (
    placed(
      ankle[0],
      ankle[1] + 3,
      inked('M-13 -8C-14 4 -14 10 -12 13C-5 15 7 15 13 13C15 9 14 2 13 -8Z', HERO.boots) +
        filled('M-13 9L14 9L13 13C7 15 -5 15 -12 13Z', HERO.soles),
    ) + limb([[side * 11, -104], [side * 14, -58], ankle], [17, 14, 12], colour)
  );
}

/** What he carries hangs from 0,0. */
function armFromBehind(side: Side, carried: string): string {
  const wrist: Point = [side * 40, -96];
  // The offsets are equal to left and right of the middle, so the outline also holds when side is
  // -1.
  const hand = inked(
    `M${side * 40 - 9} -94L${side * 40 + 9} -94L${side * 40 + 8} -78C${side * 40 + 4} -72 ${side * 40 - 4} -72 ${side * 40 - 8} -78Z`,
    HERO.skin,
    2.6,
  );
  // The hand comes after what it carries and closes over it. The cuff is last and hides the joint
  // between hand and sleeve.
  return (
    placed(side * 40, -80, carried) +
    hand +
    limb([[side * 25, -160], [side * 38, -128], wrist], [12, 11, 10], HERO.teal, {
      shadow: HERO.tealShadow,
    }) +
    inked(
      `M${side * 40 - 11} -100L${side * 40 + 11} -100L${side * 40 + 11} -91L${side * 40 - 11} -91Z`,
      HERO.mustard,
      2.4,
    )
  );
}

/**
 * The strings are finished markup. The back's 0,0 is 108 above the ground and the head's another
 * 98 higher, at 206. Hands left out carry nothing.
 */
interface BackView {
  head: string;
  back: string;
  left?: string;
  right?: string;
  /** How far the right foot is lifted. */
  step?: number;
}

/** Somebody who walks away from us. 0,0 is the ground. */
export const drawWalkingAway = ({ head, back, left = '', right = '', step = 0 }: BackView): string =>
  ellipse(0, 1, 52, 7.5, '#101a33', 0.34) +
  legFromBehind(-1, 0) +
  legFromBehind(1, step) +
  armFromBehind(-1, left) +
  armFromBehind(1, right) +
  placed(0, -108, back + placed(0, -98, head));
