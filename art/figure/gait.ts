// Walking and running as functions of a phase from 0 to 1.
// The sole that touches the floor moves back exactly as fast as the figure moves on, so it stands still.
import { cosine, lerp, type Point, rotation, sine } from '../core/geometry.ts';
import { BALL, HEEL } from './extremities.ts';
import { FIGURE_SCALE } from './figure.ts';
import { ease, type Foot, type Pose, pose } from './pose.ts';

interface Gait {
  /** Ground covered in one cycle, in pixels of the room. */
  stride: number;
  /** Share of the cycle during which a foot is on the floor. */
  contact: number;
  /** Where the sole lands, in figure units before the ground point. */
  landing: number;
  /** Degrees of the foot at a moment of its contact, 0 to 1. */
  roll(moment: number): number;
  /** Height of the swinging foot, and how far the heel is thrown up. */
  swing: { lift: number; heel: number };
}

const WALK: Gait = {
  stride: 196,
  contact: 0.56,
  landing: 49,
  roll: (t) => (t < 0.16 ? lerp(-20, 0, t / 0.16) : t > 0.6 ? 44 * ((t - 0.6) / 0.4) ** 1.5 : 0),
  swing: { lift: 13, heel: 16 },
};

const RUN: Gait = {
  stride: 274,
  contact: 0.32,
  landing: 37,
  roll: (t) => (t < 0.12 ? lerp(-7, 0, t / 0.12) : t > 0.42 ? 52 * ((t - 0.42) / 0.58) ** 1.4 : 0),
  swing: { lift: 46, heel: 44 },
};

/** A foot whose sole lies at `sole`. Tilted, it stands on the ball or on the heel, and that point stays. */
function plantedFoot(sole: number, pitch: number): Foot {
  const pivot: Point = pitch > 0 ? BALL : HEEL;
  const [x, y] = rotation(pitch)(...pivot);
  return { x: sole + pivot[0] - x, lift: y - pivot[1], pitch, toe: Math.max(0, pitch) };
}

const strideUnits = (gait: Gait) => gait.stride / FIGURE_SCALE;

/** Where the sole of a standing foot lies, `moment` 0 to 1 of its contact. */
const soleAt = (gait: Gait, moment: number): number =>
  gait.landing - strideUnits(gait) * gait.contact * moment;

/** From one point to another, leaving and arriving with the given speeds. */
function glide(from: number, to: number, leave: number, arrive: number, t: number): number {
  const rest = 1 - t;
  return (
    from * (1 + 2 * t) * rest * rest +
    to * t * t * (3 - 2 * t) +
    leave * t * rest * rest -
    arrive * t * t * rest
  );
}

/** One foot at a moment of its own cycle: contact first, then the swing forward. */
function footAt(gait: Gait, phase: number): Foot {
  const t = ((phase % 1) + 1) % 1;
  if (t < gait.contact) return plantedFoot(soleAt(gait, t / gait.contact), gait.roll(t / gait.contact));
  const swing = (t - gait.contact) / (1 - gait.contact);
  const start = plantedFoot(soleAt(gait, 1), gait.roll(1));
  const end = plantedFoot(gait.landing, gait.roll(0));
  const speed = -strideUnits(gait) * (1 - gait.contact);
  const arc = Math.sin(Math.PI * swing);
  return {
    x: glide(start.x, end.x, speed * 0.6, speed * 0.3, swing),
    lift: lerp(start.lift, end.lift, ease.inOut(swing)) + gait.swing.lift * arc ** 1.15,
    pitch:
      lerp(start.pitch, end.pitch, ease.inOut(Math.min(1, swing * 1.1))) +
      gait.swing.heel * arc * (1 - swing) * 1.6,
    toe: lerp(start.toe, 0, Math.min(1, swing * 3)),
  };
}

/** The near foot lands at phase 0, the far foot at 0.5. */
export function walk(phase: number): Pose {
  const swing = cosine(phase);
  const late = cosine(phase - 0.07);
  const bounce = cosine(2 * phase - 0.14);
  return pose({
    hip: { x: 0, y: 5.5 + 3.5 * bounce },
    lean: 4 + 1.2 * bounce,
    head: -2 - 2 * cosine(2 * phase - 0.3),
    twist: swing * 0.9,
    nearFoot: footAt(WALK, phase),
    farFoot: footAt(WALK, phase + 0.5),
    nearArm: { upper: -4 - 30 * swing, fore: 14 - 30 * late, wrist: -8 * sine(phase - 0.1) },
    farArm: { upper: 2 + 28 * swing, fore: 22 + 28 * late, wrist: 8 * sine(phase - 0.1) },
    cloth: -2 - 5 * sine(2 * phase - 0.12),
    hair: { x: -2 - 2.5 * cosine(2 * phase - 0.3), y: 2.5 * cosine(2 * phase - 0.34) },
  });
}

/** Two flights in a cycle. The elbows stay behind the ribs, the fists before them: the chest is free. */
export function run(phase: number): Pose {
  const swing = cosine(phase - 0.05);
  const late = cosine(phase - 0.11);
  const bounce = cosine(2 * phase - 0.32);
  const fist = { hand: 'fist' as const };
  return pose({
    hip: { x: -1, y: 7 + 7.5 * bounce },
    lean: 15,
    bend: 5,
    head: -9 - 2 * cosine(2 * phase - 0.45),
    twist: swing,
    nearFoot: footAt(RUN, phase),
    farFoot: footAt(RUN, phase + 0.5),
    nearArm: { upper: -16 - 54 * swing, fore: 62 - 50 * late, ...fist },
    farArm: { upper: -4 + 54 * swing, fore: 76 + 44 * late, ...fist },
    face: { look: { x: 1.2, y: 0 }, brow: { tilt: 8 }, mouth: 'grit' },
    cloth: -12 - 5 * sine(2 * phase - 0.1),
    hair: { x: -8 - 2 * cosine(2 * phase - 0.45), y: 5 * cosine(2 * phase - 0.48) },
  });
}
