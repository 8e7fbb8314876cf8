// What the people of the company do all day: poses for the receptionist and the cleaner.
import { sine } from '../core/geometry.ts';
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
