// Zuro, who used to repair what is broken here. In a box of 200 x 320 he stands on 100,320 and looks to the right.
import { placed } from '../../core/drawing.ts';
import { cosine, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import { drawFigure } from '../../figure/figure.ts';
import { walk } from '../../figure/gait.ts';
import { drawWrench } from '../../figure/held.ts';
import { type Pose, pose } from '../../figure/pose.ts';
import { reachFor } from '../../figure/reach.ts';

/**
 * Sets the figure's 0,0 on the middle of the lower edge of the box. Without a second argument he
 * holds nothing.
 */
const show = (shown: Pose, held?: string): string =>
  placed(100, 320, drawFigure(shown, { costume: 'zuro', held }));

const SAD = { tilt: -16, raise: 4 };

/** Arms around himself. It is not even cold. */
function shivering(phase: number, index: number): Pose {
  // The sign changes with every frame. The loop has an even number of frames, so the jump from the
  // last one back to the first is a shake like the others.
  const shake = index % 2 ? 1.4 : -1.4;
  const body = pose({
    hip: { x: shake * 0.4, y: 5 },
    lean: 3,
    bend: 7,
    head: 8 + shake,
    nearFoot: { x: -9 },
    farFoot: { x: 9 },
    face: { brow: SAD, mouth: 'frown', look: { x: 0.4, y: 0.7 }, eyes: index === 3 ? 0.1 : 0.9, turn: 0.4 },
    hair: { x: shake },
  });
  const breath = sine(phase);
  // The inner call bends the far arm and the outer call gets that pose to bend the near one, so
  // both arms stay bent. Both targets move with the shake; otherwise the hands would stand still
  // while the body trembles.
  return reachFor(
    reachFor(body, 'far', [-10 + shake, -136 + breath], 'fist'),
    'near',
    [22 + shake, -128 + breath],
    'fist',
  );
}

/** The last thing that he owns. */
function offering(i: number): Pose {
  // With i at 0 and 1 he sinks by 1, his head tips from 2 to 4 and the hand goes from -112 to
  // -110. The near arm is left out here because reachFor sets it below.
  const body = pose({
    hip: { x: 3, y: 3 + i },
    lean: 6,
    bend: 4,
    head: 2 + i * 2,
    nearFoot: { x: -14 },
    farFoot: { x: 14 },
    farArm: { upper: 6, fore: 24 },
    face: { brow: SAD, mouth: 'smile', look: { x: 1, y: 0 }, turn: 0.3 },
  });
  return reachFor(body, 'near', [50, -112 + i * 2], 'fist');
}

/** Somebody has listened to him. His shoulders still do not believe it. */
function calm(phase: number, index: number): Pose {
  // Runs from 0 at the start of the loop to 1 at half a turn and back, and is never negative, so
  // he only rises from his rest pose and returns to it.
  const breath = 0.5 - 0.5 * cosine(phase);
  return pose({
    hip: { x: 1, y: 2 + breath },
    lean: 1,
    bend: 4 + breath,
    head: 3 - breath,
    nearFoot: { x: -12 },
    farFoot: { x: 12 },
    nearArm: { upper: -6 - breath, fore: 12 },
    farArm: { upper: 8 + breath, fore: 22 },
    face: { brow: SAD, mouth: index < 2 ? 'flat' : 'smile', eyes: index === 3 ? 0.1 : 1, turn: 0.3 },
    hair: { x: -breath },
  });
}

const trudging = (phase: number): Pose => {
  // The gait supplies the step and is passed on whole; only the swing of the upper arms is halved,
  // so that 20 would become 10.
  const step = walk(phase);
  return pose(
    {
      bend: 6,
      head: 6,
      nearArm: { upper: step.nearArm.upper * 0.5 },
      farArm: { upper: step.farArm.upper * 0.5 },
      face: { brow: SAD, mouth: 'flat' },
    },
    step,
  );
};

/** Small steps from one foot to the other; without them he stands and trembles. */
const surrendering = (phase: number, side = sine(phase)): Pose => {
  const tremble = 4 * sine(phase * 2);
  // A positive side lifts the near foot, a negative one the far foot, and Math.max keeps the other
  // on the ground. At 0.5 the near foot is lifted by 5.5 and pitched by 6.
  return pose({
    hip: { x: 2 * side, y: 3 + Math.abs(side) },
    lean: -1,
    head: 2 * side,
    nearFoot: { x: -13, lift: Math.max(0, side) * 11, pitch: Math.max(0, side) * 12 },
    farFoot: { x: 13, lift: Math.max(0, -side) * 11, pitch: Math.max(0, -side) * 12 },
    nearArm: { upper: -146, fore: -172 + tremble, hand: 'open' },
    farArm: { upper: 150, fore: 172 - tremble, hand: 'open' },
    face: { brow: { tilt: -18, raise: 6 }, mouth: 'ouch', eyes: 1.1, sweat: 1, look: { x: side, y: 0 } },
    hair: { x: -side },
  });
};

const WRENCH = placed(0, -2, drawWrench(), { turn: 180, scale: 0.86 });

/**
 * The poses count on these frame numbers: shivering and calm close the eyes on frame 3, so a cycle
 * of fewer than four frames would lose the blink. Animations 4 and 5 share one pose, but 5 passes
 * a fifth of the sway, which lifts a foot by 2.2 at most instead of 11.
 */
export const SAD_MAN: Picture = {
  size: [200, 320],
  animations: {
    0: cycle(4, 0.56, (phase, i) => show(shivering(phase, i))),
    1: cycle(2, 0.9, (_, i) => show(offering(i), WRENCH)),
    2: cycle(4, 3.2, (phase, i) => show(calm(phase, i))),
    3: cycle(8, 0.82, (phase) => show(trudging(phase))),
    4: cycle(8, 0.9, (phase) => show(surrendering(phase))),
    5: cycle(4, 0.9, (phase) => show(surrendering(phase, 0.2 * sine(phase)))),
  },
  margin: 40,
  detail: 1.1,
};
