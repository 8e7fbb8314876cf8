// What the people of the company do all day: poses for the receptionist and the cleaner.
import { cosine, sine } from '../core/geometry.ts';
import { type Pose, pose } from './pose.ts';

/** On a seat 46 px high. Thighs lie flat, shins stand upright. */
export const SITTING = pose({
  hip: { x: -20, y: 49 },
  lean: 2,
  nearFoot: { x: 24 },
  farFoot: { x: 34 },
  nearArm: { upper: 14, fore: 62 },
  farArm: { upper: 22, fore: 70 },
});

/** Fingers on a keyboard; the eyes go from the screen to whoever comes in. */
export function typing(phase: number): Pose {
  return pose(
    {
      head: 1 + sine(phase),
      nearArm: { upper: 26 + 3 * sine(phase), fore: 88 + 5 * sine(phase * 2), hand: 'rest' },
      farArm: { upper: 32 - 3 * sine(phase), fore: 92 - 5 * sine(phase * 2), hand: 'rest' },
      face: { look: { x: 0.9, y: 0.3 }, brow: { tilt: -4, raise: 3 } },
    },
    SITTING,
  );
}

/** At the desk, talking: she leans in, one hand keeps the rhythm. */
export function talkingAtDesk(phase: number): Pose {
  return pose(
    {
      lean: 5 + sine(phase),
      head: 3 * sine(phase - 0.15),
      face: {
        turn: 0.12,
        mouth: Math.round(phase * 4) % 2 ? 'talk' : 'grin',
        brow: { tilt: -6, raise: 5 },
      },
      nearArm: { upper: 38, fore: 96 + 10 * sine(phase), hand: 'open' },
    },
    typing(phase),
  );
}

/** Standing with one hand on the hip: the receptionist outside her desk. */
export function waiting(phase: number): Pose {
  const breath = 0.5 - 0.5 * cosine(phase);
  return pose({
    hip: { x: 3, y: 1 + breath },
    lean: -2,
    head: 3,
    nearFoot: { x: -8 },
    farFoot: { x: 16 },
    nearArm: { upper: -44, fore: 44, hand: 'fist' },
    farArm: { upper: 20, fore: 100 + 4 * breath, hand: 'open' },
    face: { mouth: 'smile', brow: { tilt: -4, raise: 3 } },
  });
}

/** The cleaner at the end of her shift: back bent, arms hanging. */
export function worn(phase: number): Pose {
  const breath = 0.5 - 0.5 * cosine(phase);
  return pose({
    hip: { x: -2, y: 4 + breath },
    lean: 7,
    bend: 4 + breath,
    head: 4,
    nearFoot: { x: -14 },
    farFoot: { x: 14 },
    nearArm: { upper: -4, fore: 10 },
    farArm: { upper: 8, fore: 24 },
    face: { eyes: 0.78, look: { x: 0.7, y: 0.5 }, brow: { tilt: -12, raise: 1 }, mouth: 'frown' },
  });
}

/** The cleaner on the chairs of the refreshment room, elbows on her knees. */
export function resting(phase: number): Pose {
  const breath = 0.5 - 0.5 * cosine(phase);
  return pose(
    {
      lean: 20 + breath,
      bend: 6,
      head: 6 + 2 * breath,
      nearArm: { upper: 12, fore: 52, hand: 'rest' },
      farArm: { upper: 20, fore: 60, hand: 'rest' },
      face: { eyes: 0.5, look: { x: 0.5, y: 1 }, brow: { tilt: -14, raise: 1 }, mouth: 'frown' },
    },
    SITTING,
  );
}
