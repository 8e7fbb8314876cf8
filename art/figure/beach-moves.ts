// What Tolvan does in swimming trunks only: raking sand, firing a toy, wondering about jellyfish.
import { ellipse, filled, placed } from '../core/drawing.ts';
import { cosine, lerp, type Point, sine } from '../core/geometry.ts';
import { type Animation, cycle } from '../core/picture.ts';
import { swim } from './actions.ts';
import { showPose } from './avatar.ts';
import { RAKE, WATER_GUN } from './held.ts';
import { type Pose, type PoseChange, pose } from './pose.ts';
import { POSES } from './poses.ts';
import { besideHand, reachFor } from './reach.ts';

/**
 * Spread into the look of each pose in these moves. `as const` keeps the type at the literal
 * 'beach'; a plain string would not fit `CostumeName`.
 */
const beach = { costume: 'beach' } as const;

/** From the grip to the teeth. */
const RAKE_REACH = 132;

/** Pulls the rake through the sand and lifts it back out. */
export const rakes = (): Animation =>
  cycle(6, 0.75, (phase) => {
    // Goes from 0 to 1 and back in one cycle, and drives the hip, lean, head, near foot and rake
    // together, so they stay in step.
    const pulled = 0.5 - 0.5 * cosine(phase);
    // Zero while `pulled` grows, so the teeth stay in the sand on the way in; on the way back out
    // they rise up to 16 units.
    const lift = Math.max(0, -sine(phase)) * 16;
    const body = pose({
      hip: { x: lerp(10, -12, pulled), y: 14 },
      lean: lerp(26, 6, pulled),
      head: lerp(-6, 4, pulled),
      bend: 4,
      nearFoot: { x: -30, pitch: lerp(20, 0, pulled), toe: lerp(20, 0, pulled) },
      farFoot: { x: 30 },
      face: { look: { x: 1, y: 0.9 }, brow: { tilt: 8, raise: 0 }, mouth: pulled > 0.5 ? 'grit' : 'flat' },
      hair: { x: lerp(4, -5, pulled), y: 0 },
    });
    // The rake is laid first, between these two points, and the hands are brought to it
    // afterwards. Up is negative, so `lift` is subtracted.
    const teeth: Point = [lerp(122, 72, pulled), -2 - lift];
    const top: Point = [lerp(30, 2, pulled), -150];
    const length = Math.hypot(teeth[0] - top[0], teeth[1] - top[1]);
    // Finds a point on the shaft, counted from the grip: a positive `along` lies nearer the teeth.
    // With `pulled` 0 the teeth are at 122,-2 and the top at 30,-150, about 174 apart, so
    // `onShaft(0)` is near 52,-114.
    const onShaft = (along: number): Point => [
      teeth[0] + ((top[0] - teeth[0]) / length) * (RAKE_REACH - along),
      teeth[1] + ((top[1] - teeth[1]) / length) * (RAKE_REACH - along),
    ];
    // Degrees from upright: 0 when the top is straight above the teeth, about -32 at the start of
    // the pull, when it leans back to the left.
    const turn = (Math.atan2(top[0] - teeth[0], teeth[1] - top[1]) * 180) / Math.PI;
    // The far hand grips 28 units below the grip point, the near hand 14 above it. The second call
    // must start from the result of the first, or the far arm would lose its place.
    const far = reachFor(body, 'far', onShaft(28));
    const shown = reachFor(far, 'near', onShaft(-14));
    return showPose(shown, { ...beach, held: besideHand(shown, placed(...onShaft(0), RAKE, { turn })) });
  });

/** Where the water leaves the gun, in figure units. */
const MUZZLE: Point = [68, -142];
const GUN_SCALE = 0.62;

const SPRAY =
  filled('M0 -5C14 -14 30 -16 44 -10C34 -6 40 0 52 2C38 6 30 12 16 10C8 8 2 6 0 4Z', '#bfeef8') +
  ellipse(48, -14, 4, 3, '#bfeef8') +
  ellipse(56, 10, 5, 3.4, '#8fd8ea');

/** Fired from the hip, with both hands and more pride than the toy deserves. */
function fires(body: Pose, frame: number, inAir: boolean): string {
  // The grip is counted back from the muzzle, plus a recoil for each frame: 2,-130, then -5,-133,
  // then -1,-131. `frame` must be 0, 1 or 2, as other values find no offset.
  const [x, y] = [MUZZLE[0] - 66 - [0, 7, 3][frame], MUZZLE[1] + 12 + [0, -3, -1][frame]];
  const far = reachFor(body, 'far', [x + 38, y]);
  const shown = reachFor(far, 'near', [x, y + 6]);
  const gun = placed(x, y, WATER_GUN, { turn: -100, scale: GUN_SCALE });
  // Water shows in the first frame only, where the recoil is zero and the gun's end still matches
  // `MUZZLE`.
  const spray = frame === 0 ? placed(...MUZZLE, SPRAY) : '';
  return showPose(shown, { ...beach, inAir, held: besideHand(shown, gun + spray) });
}

/**
 * Three frames, because the recoil and lean tables of both versions have three entries.
 */
const firing = (frameOf: (frame: number) => string): Animation => ({
  frames: [0, 1, 2].map(frameOf),
  seconds: 0.4,
  once: true,
});

const aiming: PoseChange['face'] = { look: { x: 1.2, y: 0.1 }, brow: { tilt: 14, raise: 0 }, mouth: 'grin' };

export const firesOnLand = (): Animation =>
  firing((frame) =>
    fires(
      pose(
        { lean: [-4, -12, -7][frame], head: 2, hip: { x: -6 - frame, y: 5 }, face: aiming },
        POSES.fightStance,
      ),
      frame,
      false,
    ),
  );

export const firesInWater = (): Animation =>
  firing((frame) => {
    // The feet shift 6 units in opposite directions with each frame, so the legs keep paddling
    // while he fires.
    const body = pose({
      hip: { x: -8 - 2 * frame, y: -34 },
      lean: [16, 8, 12][frame],
      head: -8,
      nearFoot: { x: -58 + 6 * frame, lift: 44, pitch: 60, toe: 0 },
      farFoot: { x: -30 - 6 * frame, lift: 30, pitch: 54, toe: 0 },
      face: aiming,
      hair: { x: -5, y: -4 },
    });
    // `true` leaves out the shadow, since there is no floor below him here.
    return fires(body, frame, true);
  });

export const swims = (): Animation =>
  cycle(8, 0.9, (phase) => showPose(swim(phase), { ...beach, inAir: true }));

/** Both fists up, and his feet leave the ground. */
export const cheers = (): Animation =>
  cycle(6, 0.6, (phase) => {
    // At 0 both feet are still lifted by 10, so he is off the ground in every frame and is drawn
    // without a shadow.
    const up = 0.5 - 0.5 * cosine(phase);
    const body = pose({
      hip: { x: 0, y: lerp(-6, -26, up) },
      lean: -4,
      head: lerp(-4, -12, up),
      nearFoot: { x: -16, lift: lerp(10, 46, up), pitch: lerp(20, 50, up) },
      farFoot: { x: 18, lift: lerp(10, 34, up), pitch: lerp(20, 40, up) },
      nearArm: { upper: lerp(-112, -138, up), fore: lerp(-176, -160, up), hand: 'fist' },
      farArm: { upper: lerp(104, 132, up), fore: lerp(172, 156, up), hand: 'fist' },
      face: { turn: 0.6, look: { x: 0.4, y: -0.2 }, brow: { tilt: 0, raise: 5 }, mouth: 'grin' },
      hair: { x: 0, y: lerp(3, -4, up) },
    });
    return showPose(body, { ...beach, inAir: true });
  });

/** Hand at his chin. */
export function remarks(): Animation {
  // Only the far arm is given by angles; the near one is bent by `reachFor` until its hand is at
  // 26,-172. The two drawings differ in head and face alone.
  const thinks = (head: number, face: PoseChange['face']) =>
    showPose(
      reachFor(
        pose({ lean: -2, head, farArm: { upper: 30, fore: 92 }, face }, POSES.idle),
        'near',
        [26, -172],
      ),
      beach,
    );
  const ponders = thinks(-4, {
    turn: 0.3,
    look: { x: 0.8, y: -0.9 },
    brow: { tilt: -6, raise: 4 },
    mouth: 'flat',
  });
  const concludes = thinks(2, {
    turn: 0.8,
    look: { x: 0.2, y: 0 },
    brow: { tilt: 0, raise: 5 },
    mouth: 'smile',
  });
  // Repeating a drawing is how it is held: five frames in 0.8 s are 0.16 s each, so he ponders for
  // 0.48 s and concludes for 0.32 s.
  return { frames: [ponders, ponders, ponders, concludes, concludes], seconds: 0.8, once: true };
}
