// The security guard. In a box of 200 x 320 his ground point is 100,320; he looks to the right.
import { placed } from '../core/drawing.ts';
import { cosine, sine } from '../core/geometry.ts';
import { cycle, type Picture } from '../core/picture.ts';
import { PISTOL } from '../figure/clinic-people.ts';
import { drawFigure } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { reachFor } from '../figure/reach.ts';

const show = (shown: Pose, held?: string): string =>
  placed(100, 320, drawFigure(shown, { costume: 'guard', held }));

/** Thumbs in his belt, weight from one foot to the other. Behind the glasses nobody knows what he looks at. */
function standing(phase: number): Pose {
  const breath = 0.5 - 0.5 * cosine(phase);
  const weight = sine(phase);
  const body = pose({
    hip: { x: 1.5 * weight, y: 1 + breath },
    lean: -4 - breath,
    bend: -1 - breath,
    head: 3 + 2 * weight,
    nearFoot: { x: -20 },
    farFoot: { x: 20 },
    face: { brow: { tilt: 14, raise: -2 + breath }, mouth: 'flat' },
  });
  return reachFor(reachFor(body, 'far', [44, -106 + breath], 'fist'), 'near', [2, -103 + breath], 'fist');
}

/** Heavy, chest first, arms away from the body. */
const marching = (phase: number): Pose => {
  const step = walk(phase);
  return pose(
    {
      lean: 0,
      nearArm: { upper: step.nearArm.upper * 0.7 - 10, hand: 'fist' },
      farArm: { upper: step.farArm.upper * 0.7 + 6, hand: 'fist' },
      face: { brow: { tilt: 14, raise: -2 }, mouth: 'flat' },
    },
    step,
  );
};

/** Legs apart, both arms stretched. The pistol trembles; he has never had to use it. */
const aiming = (frame: number): Pose =>
  pose({
    hip: { x: -8, y: 12 + frame },
    lean: 3,
    head: 2,
    nearFoot: { x: -32 },
    farFoot: { x: 30 },
    nearArm: { upper: 76, fore: 88 + frame * 1.5, hand: 'fist' },
    farArm: { upper: 70, fore: 96 + frame * 1.5, hand: 'fist' },
    face: { brow: { tilt: 20, raise: -4 }, mouth: 'grit' },
  });

export const GUARD: Picture = {
  size: [200, 320],
  animations: {
    0: cycle(4, 2.4, (phase) => show(standing(phase))),
    1: cycle(8, 0.7, (phase) => show(marching(phase))),
    2: cycle(2, 0.3, (_, i) => show(aiming(i), PISTOL)),
  },
  margin: 50,
  detail: 1.2,
  points: { muzzle: [214, 130] },
};
