// Motions built from key poses or from a phase: idle, jump, swim.
import { cosine, hang, lerp } from '../core/geometry.ts';
import { BONES } from './figure.ts';
import { between, ease, type Foot, type Pose, pose } from './pose.ts';
import { POSES } from './poses.ts';

/** Four frames of breathing. The chest leads, the head follows, the arms come last. */
export function idle(phase: number, blinking = false): Pose {
  const breath = (late: number) => 0.5 - 0.5 * cosine(phase - late);
  const body = between(POSES.idle, POSES.breathe, breath(0));
  const arms = between(POSES.idle, POSES.breathe, breath(0.12));
  return pose(
    {
      nearArm: arms.nearArm,
      farArm: arms.farArm,
      head: lerp(POSES.idle.head, POSES.breathe.head, breath(0.06)),
      hair: { y: 1.2 * breath(0.18) },
      face: { eyes: blinking ? 0 : 1 },
    },
    body,
  );
}

/** Six moments of a jump: push-off, rise, knees up, top, fall, and feet that look for the floor. */
export const JUMP: Pose[] = [
  pose(
    {
      hip: { x: 8, y: -16 },
      lean: 16,
      nearFoot: { x: -36, lift: 12, pitch: 62, toe: 44 },
      farFoot: { x: 20, lift: 50, pitch: 8 },
      nearArm: { upper: 24, fore: 58 },
      farArm: { upper: 116, fore: 150 },
      hair: { x: -5, y: 7 },
    },
    POSES.jump,
  ),
  POSES.jump,
  pose(
    {
      lean: 4,
      nearFoot: { x: -26, lift: 48, pitch: 40, toe: 8 },
      farFoot: { x: 18, lift: 68, pitch: 4 },
      nearArm: { upper: -66, fore: -24 },
      farArm: { upper: 92, fore: 128 },
      cloth: 4,
      hair: { x: -4, y: 0 },
    },
    POSES.jump,
  ),
  pose(
    {
      hip: { x: 2, y: -34 },
      lean: 2,
      head: 0,
      nearFoot: { x: -16, lift: 56, pitch: 26, toe: 0 },
      farFoot: { x: 24, lift: 62, pitch: -4 },
      nearArm: { upper: -62, fore: -104, hand: 'open' },
      farArm: { upper: 64, fore: 118, hand: 'open' },
      face: { look: { x: 1, y: 0.5 }, mouth: 'smile' },
      cloth: -3,
      hair: { x: 0, y: -5 },
    },
    POSES.jump,
  ),
  pose({ hair: { x: 3, y: -9 } }, POSES.fall),
  pose(
    {
      hip: { x: -4, y: -16 },
      lean: 6,
      nearFoot: { x: -24, lift: 24, pitch: 14 },
      farFoot: { x: 30, lift: 10, pitch: -20 },
      nearArm: { upper: -92, fore: -142 },
      farArm: { upper: 86, fore: 140 },
      face: { mouth: 'grit' },
      hair: { x: 2, y: -11 },
    },
    POSES.fall,
  ),
];

/** The landing gives way at once and comes up with a small overshoot. */
export const land = (share: number): Pose => between(POSES.land, POSES.idle, ease.overshoot(share));

/** A swimming leg is placed by its direction from the hip, not by the floor. */
function kickingFoot(hip: Pose['hip'], angle: number, reach: number): Foot {
  const [x, y] = hang([hip.x, hip.y - BONES.hips], angle, (BONES.thigh + BONES.shin) * reach);
  return { x, lift: -y - BONES.ankle, pitch: -angle + 30, toe: 0 };
}

interface Stroke {
  lean: number;
  rise: number;
  /** Upper arm and forearm. */
  arms: [number, number];
  /** Direction of the legs, and how far they are stretched. */
  legs: [number, number];
}

/** Breast stroke: glide, pull, tuck, kick. The arms stay below the chin, so the face is always free. */
const STROKES: Stroke[] = [
  { lean: 76, rise: 0, arms: [76, 82], legs: [-84, 0.99] },
  { lean: 70, rise: 5, arms: [30, 2], legs: [-80, 0.96] },
  { lean: 62, rise: 8, arms: [-14, 84], legs: [-58, 0.62] },
  { lean: 70, rise: 3, arms: [46, 92], legs: [-74, 0.8] },
];

export function swim(phase: number): Pose {
  const place = (((phase % 1) + 1) % 1) * STROKES.length;
  const next = STROKES[(Math.floor(place) + 1) % STROKES.length];
  const { lean, rise, arms, legs } = between(STROKES[Math.floor(place)], next, ease.inOut(place % 1));
  const hip = { x: -34, y: -40 - rise };
  return pose({
    hip,
    lean,
    bend: -6,
    head: -lean * 0.78,
    nearFoot: kickingFoot(hip, legs[0], legs[1]),
    farFoot: kickingFoot(hip, legs[0] + 9, legs[1] * 0.97),
    nearArm: { upper: arms[0], fore: arms[1], hand: 'open', wrist: -10 },
    farArm: { upper: arms[0] + 14, fore: arms[1] + 12, hand: 'open', wrist: -10 },
    face: { look: { x: 1.2, y: 0 }, mouth: rise > 4 ? 'o' : 'flat' },
    hair: { x: -6 + rise * 0.5, y: 4 - rise * 0.6 },
  });
}
