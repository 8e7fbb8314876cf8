// Hands and shoes. A hand hangs from the wrist at 0,0; a shoe hangs from the ankle at 0,0.
import { lightOf, shadowOf } from '../core/colour.ts';
import { filled, inked, stroked } from '../core/drawing.ts';
import { type Point, rotation, type Transform } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { type Costume, HERO } from './costumes.ts';
import type { HandShape } from './pose.ts';

/**
 * Wrist at 0,0, fingers towards positive y. The palm is a closed outline; the thumb is laid over
 * it, and an empty one means that the palm's outline already includes it.
 */
const HANDS: Record<HandShape, { palm: string; thumb: string }> = {
  rest: {
    palm: 'M-7 -4C-10 4 -9 13 -4 18C0 21 7 20 8 14C9 8 8 0 6 -4Z',
    thumb: 'M6 0C11 3 13 9 10 12C7 13 6 8 5 6Z',
  },
  fist: {
    palm: 'M-8 -4C-12 3 -11 14 -3 16C5 18 11 13 10 4C10 0 8 -4 6 -4Z',
    thumb: 'M-2 6C3 3 10 5 10 9C8 12 2 11 -1 10Z',
  },
  open: {
    palm: `M-8 -4C-11 3 -13 10 -15 16C-14 20 -10 19 -8 15C-8 20 -7 25 -3 25C0 25 0 20 0 17
      C1 21 4 24 7 22C9 20 7 14 8 9C12 10 17 8 17 5C16 2 11 3 7 -4Z`,
    thumb: '',
  },
  point: {
    palm: 'M-8 -4C-11 4 -10 12 -5 15C-4 20 -4 27 0 28C4 28 4 20 4 15C9 13 10 3 6 -4Z',
    thumb: 'M6 0C11 3 12 8 9 11C6 12 5 8 5 6Z',
  },
};

const moved =
  (turn: Transform, by: Point): Transform =>
  (x, y) => {
    // Turn first, shift second: the shape has to turn about its own 0,0. Shifted first, it would
    // swing round the origin of the whole figure.
    const [turnedX, turnedY] = turn(x, y);
    return [turnedX + by[0], turnedY + by[1]];
  };

export function drawHand(
  wrist: Point,
  angle: number,
  shape: HandShape,
  skin: string,
  shadow: string,
): string {
  // The minus makes a positive angle swing the fingers forward, to the right: at 90 degrees a
  // fingertip at 0,20 lands 20 units in front of the wrist.
  const place = moved(rotation(-angle), wrist);
  const { palm, thumb } = HANDS[shape];
  return (
    inked(warp(palm, place), skin, 2.6) +
    filled(warp('M-8 -2C-11 4 -10 12 -5 15C-6 9 -5 3 -3 -2Z', place), shadow, 0.7) +
    (thumb &&
      filled(warp(thumb, place), lightOf(skin, 0.15)) + stroked(warp(thumb, place), shadowOf(shadow), 1.8))
  );
}

export function drawCuff(wrist: Point, angle: number, colour: string): string {
  const place = moved(rotation(-angle), wrist);
  return (
    inked(warp('M-9.5 -2C-4 1 5 1 9.5 -2L9 7C4 10 -5 10 -9 7Z', place), colour, 2.4) +
    filled(warp('M-9.5 -2C-7 0 -5 0 -4 0L-4 9C-6 9 -8 8 -9 7Z', place), shadowOf(colour, 0.4))
  );
}

/** Points of the sole on which a tilted foot stands, seen from the ankle. */
export const BALL: Point = [13, 14];
/**
 * `plantedFoot` in the gait pins this point or the ball to the floor. Both must match the soles
 * drawn below, or a tilted shoe slides or sinks.
 */
export const HEEL: Point = [-13, 14];

/** `pitch` raises the heel; the toes before the ball bend back by `toe`. */
export function drawShoe(ankle: Point, pitch: number, toe: number, costume: Costume, far: boolean): string {
  const tilt = moved(rotation(pitch), ankle);
  const bendToes = rotation(-toe, [12, 12]);
  // Only what lies before x 12 bends, and it bends before the whole shoe tilts. With pitch 30 and
  // toe 30 the two turns cancel for the toes: they stay level while the heel rises.
  const place: Transform = (x, y) => tilt(...(x > 12 && toe ? bendToes(x, y) : ([x, y] as Point)));
  if (!costume.boots) {
    const foot = 'M-8 -8C-9 2 -12 8 -10 13C0 14 18 14 27 13C29 8 22 5 15 2C9 -1 8 -5 8 -8Z';
    const sole = 'M-10 9C2 11 18 10 27 11L27 13C18 14 0 14 -10 13Z';
    return inked(warp(foot, place), costume.skin, 2.8) + filled(warp(sole, place), costume.skinShadow);
  }
  const leather = far ? shadowOf(costume.boots, 0.25) : costume.boots;
  // The sole is painted after the leather and its shade, so it covers their lower edge.
  return (
    inked(
      warp('M-12 -12C-13 0 -15 8 -14 14C0 15 14 15 30 14C32 6 25 0 17 -2C11 -3 10 -8 11 -12Z', place),
      leather,
    ) +
    filled(warp('M-12 -12C-13 0 -15 6 -14 10C-5 10 -4 -4 -3 -12Z', place), shadowOf(leather, 0.35)) +
    filled(warp('M-14 9.5C0 11 14 11 30.5 9.5L30 14.5C14 15.5 0 15.5 -14 14.5Z', place), HERO.soles) +
    stroked(warp('M9 -5L15 -3M7 0L14 1', place), HERO.mustard, 2.4)
  );
}
