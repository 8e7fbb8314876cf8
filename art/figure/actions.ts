// Motions built from key poses or from a phase: idle, talk, jump, swim.
import { cosine, hang, lerp, sine } from '../core/geometry.ts';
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

/** Talking: the face turns to the player, the hand explains, the mouth opens and closes. */
export function talk(phase: number): Pose {
  const gesture = sine(phase);
  return pose(
    {
      nearArm: { upper: 20 + 6 * gesture, fore: 92 + 14 * gesture },
      head: -3 + 3 * sine(phase - 0.15),
      face: { mouth: Math.round(phase * 4) % 2 ? 'talk' : 'grin' },
    },
    POSES.talk,
  );
}

/** The jump's six frames follow the vertical speed in px/s; negative is upward. */
export function jump(speed: number): Pose {
  if (speed < -600) return between(POSES.crouch, POSES.jump, 0.45);
  if (speed < -150) return POSES.jump;
  if (speed < 150) return pose({ nearArm: { upper: -66, fore: -12 } }, between(POSES.jump, POSES.fall, 0.5));
  if (speed < 600) return POSES.fall;
  return pose({ nearArm: { upper: -86, fore: -46 } }, between(POSES.fall, POSES.land, 0.4));
}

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
