// What Tolvan does that nobody asked for: small things while he waits, and the way he works, aches and gives up.
import { LINE } from '../core/colour.ts';
import { filled, placed, stroked } from '../core/drawing.ts';
import { idle } from './actions.ts';
import type { CostumeName } from './costumes.ts';
import { SCREWDRIVER } from './held.ts';
import { type Face, type Pose, type PoseChange, pose } from './pose.ts';
import { POSES } from './poses.ts';
import { reachFor } from './reach.ts';

/** What he shows for a few beats of an animation. What lies `behind` and `inFront` has his ground point at 0,0. */
export interface Moment {
  /**
   * A complete pose, not a change, so it can be drawn without knowing the moment before it.
   */
  shown: Pose;
  beats: number;
  /**
   * Drawing for the hand, with its grip at 0,0. It differs from `behind` and `inFront`, which are
   * laid out from the ground point and do not follow the hand.
   */
  held?: string;
  behind?: string;
  inFront?: string;
  /** The screwdriver is not behind his ear. */
  tinkers?: boolean;
}

/**
 * The gestures that start here share `idle(0)` as their base, so a change names only what differs
 * from plain standing.
 */
const standing = (change: PoseChange) => pose(change, idle(0));
/**
 * `face` is spread last, so a `look` inside it would replace the one made from x and y.
 */
const looking = (x: number, y: number, face: PoseChange['face'] = {}): PoseChange['face'] => ({
  look: { x, y },
  ...face,
});

/** He turns to the player: are you still there? */
export function glance(): Moment[] {
  const amused: PoseChange['face'] = { turn: 1, look: { x: 0, y: 0 }, brow: { tilt: 0, raise: 3 } };
  const turning = standing({ head: -1, face: { turn: 0.5, look: { x: 0.4, y: 0 }, eyes: 0.5 } });
  const asks = standing({ head: 5, hip: { y: 2 }, face: amused });
  // Built on `asks` instead of on standing, so head and hip hold still while eyes and mouth
  // change. Move `asks` and the wink moves with it.
  const winks = pose({ face: { eyes: 0, mouth: 'grin' } }, asks);
  return [
    { shown: turning, beats: 1 },
    { shown: asks, beats: 7 },
    { shown: winks, beats: 1 },
    { shown: asks, beats: 5 },
    { shown: turning, beats: 1 },
  ];
}

/**
 * SCREWDRIVER already carries a scale of 1.3, so the net size here is 0.82 × 1.3, about 1.07. The
 * repairs use the full size.
 */
const SMALL_DRIVER = placed(0, 0, SCREWDRIVER, { scale: 0.82 });
const flying = (x: number, y: number, turn: number) => placed(x, y, SMALL_DRIVER, { turn });

/** The screwdriver from behind his ear goes up, turns over and is caught. Usually. */
function tossScrewdriver(): Moment[] {
  // Near hand up at the ear, used as first and last moment. Neither sets `tinkers`, because the
  // screwdriver still sits, or sits again, behind the ear.
  const toEar = reachFor(
    standing({ head: 3, face: looking(-0.6, 0.2, { mouth: 'flat' }) }),
    'near',
    [-46, -206],
  );
  // `open` defaults to true, which suits the moments with the tool in the air. Those that spread
  // `holds` must pass false, or he would hold it with an open hand.
  const hand = (x: number, y: number, face: PoseChange['face'], change: PoseChange = {}, open = true) =>
    reachFor(standing({ ...change, face }), 'near', [x, y], open ? 'open' : 'fist');
  const watching = (y: number, face: PoseChange['face'] = {}) =>
    looking(1.2, y, { brow: { tilt: 0, raise: 3 }, ...face });
  // Both belong together while he grips the tool. In flight only `tinkers` stays and the tool
  // moves to `inFront`; with `held` left in, it would be drawn twice.
  const holds = { held: SMALL_DRIVER, tinkers: true };
  // Sixteen beats. The four flying moments climb from y -192 to -256 and come down to -184, while
  // the turn runs from 200 to 560: exactly one full turn between release and catch. Keep that
  // difference at 360 if moments are added. The hip dips to 5 before the throw and again at the
  // catch, to give the tool weight.
  return [
    { shown: toEar, beats: 2 },
    { shown: hand(26, -128, watching(0.8), {}, false), beats: 2, ...holds },
    { shown: hand(30, -112, watching(0.9, { mouth: 'flat' }), { hip: { y: 5 } }, false), beats: 1, ...holds },
    {
      shown: hand(34, -140, watching(0), { hip: { y: -1 } }),
      beats: 1,
      tinkers: true,
      inFront: flying(74, -192, 200),
    },
    {
      shown: hand(32, -132, watching(-1, { mouth: 'o' }), { head: -9 }),
      beats: 1,
      tinkers: true,
      inFront: flying(84, -256, 330),
    },
    {
      shown: hand(34, -134, watching(-0.8, { mouth: 'o' }), { head: -8 }),
      beats: 1,
      tinkers: true,
      inFront: flying(84, -248, 430),
    },
    {
      shown: hand(36, -138, watching(0.2, { mouth: 'flat' }), {}),
      beats: 1,
      tinkers: true,
      inFront: flying(72, -184, 560),
    },
    { shown: hand(32, -114, watching(0.9, { mouth: 'grin' }), { hip: { y: 5 } }, false), beats: 1, ...holds },
    { shown: hand(28, -126, looking(0.6, 0.2, { mouth: 'grin', turn: 0.6 }), {}, false), beats: 4, ...holds },
    { shown: toEar, beats: 2 },
  ];
}

/** Nobody is watching. He tries the red nose. */
function honkNose(): Moment[] {
  const sly = standing({ face: looking(-1, 0, { turn: 0.5, mouth: 'flat' }) });
  const squeezes = (face: PoseChange['face'], head: number) =>
    reachFor(standing({ head, face }), 'near', [36, -184], 'fist');
  // Three strokes placed from the ground point, just right of the fist at 36,-184. They do not
  // follow the hand, so move both together.
  const sound = stroked('M66 -214L78 -224M74 -200L90 -202M68 -186L80 -180', '#fff4d8', 4);
  return [
    { shown: sly, beats: 5 },
    { shown: squeezes({ look: { x: 1, y: 0.8 }, mouth: 'flat' }, 2), beats: 3 },
    { shown: squeezes({ eyes: 'squeezed', mouth: 'o' }, -2), beats: 2, inFront: sound },
    { shown: squeezes({ look: { x: 1, y: 0.8 }, mouth: 'grin' }, 2), beats: 3 },
  ];
}

/** Chin up, lapels straight: a doctor, obviously. */
function straightenCoat(): Moment[] {
  const tug = (y: number, face: PoseChange['face']): Pose => {
    const body = standing({ lean: -4, head: -6, face });
    // The inner call sets the far arm and its result is the base for the near one, so both arms
    // end up in a single pose. The fists share one height, 20 units apart.
    return reachFor(reachFor(body, 'far', [26, y], 'fist'), 'near', [6, y], 'fist');
  };
  const grave = looking(1, 0.2, { mouth: 'flat', brow: { tilt: 10, raise: 2 }, eyes: 0.8 });
  // The tug is the step from y -142 to -134 and back, 8 units down with the eyes shut. The last
  // moment drops both reaches, so the arms return to standing while lean and head ease by one.
  return [
    { shown: tug(-142, grave), beats: 3 },
    { shown: tug(-134, { ...grave, eyes: 0 }), beats: 2 },
    { shown: tug(-142, grave), beats: 4 },
    { shown: standing({ lean: -3, head: -5, face: grave }), beats: 4 },
  ];
}

/** Pulls the cap down, blows into his gloves. */
function warmHands(): Moment[] {
  const hands = (y: number, face: PoseChange['face'], head: number): Pose => {
    const body = standing({ head, bend: 4, hip: { y: 5 }, face });
    // The near fist sits 10 units left of the far one and 3 lower, so the two stay distinct at
    // whatever height is asked for.
    return reachFor(reachFor(body, 'far', [46, y], 'fist'), 'near', [36, y + 3], 'fist');
  };
  const rubs = [1, 2, 3].flatMap(() => [
    { shown: hands(-146, { mouth: 'grit', look: { x: 1, y: 0.8 } }, 3), beats: 1 },
    { shown: hands(-138, { mouth: 'grit', look: { x: 1, y: 0.8 } }, 3), beats: 1 },
  ]);
  const blows: Moment = { shown: hands(-164, { mouth: 'o', eyes: 0 }, 8), beats: 6 };
  // 6 beats of rubbing, 6 of blowing, 6 of rubbing. `rubs` is spread twice, so the same Moment
  // objects appear in both halves; treat them as read-only.
  return [...rubs, blows, ...rubs];
}

/** Nobody is looking. Is that a muscle? */
function flex(): Moment[] {
  // `as const` keeps the hand as the literal 'fist'. Without it the type widens to string and no
  // longer fits a pose.
  const bent = { upper: 84, fore: 176, hand: 'fist' as const };
  const face: PoseChange['face'] = { look: { x: 1.2, y: -0.3 }, brow: { tilt: 6, raise: 4 }, mouth: 'grin' };
  const shows = standing({ lean: -4, head: -3, farArm: bent, face });
  return [
    { shown: standing({ farArm: { upper: 50, fore: 120, hand: 'fist' }, face }), beats: 1 },
    { shown: shows, beats: 7 },
    {
      shown: pose({ farArm: { upper: 90, fore: 182 }, face: { eyes: 'squeezed', mouth: 'grit' } }, shows),
      beats: 4,
    },
    {
      shown: pose({ face: { look: { y: 0.6 }, brow: { tilt: -10, raise: 2 }, mouth: 'frown' } }, shows),
      beats: 6,
    },
  ];
}

/**
 * Functions, not finished lists, so poses are built only when a habit is asked for. Partial lets a
 * costume go without one.
 */
const HABITS: Partial<Record<CostumeName, () => Moment[]>> = {
  work: tossScrewdriver,
  coat: straightenCoat,
  clown: honkNose,
  winter: warmHands,
  beach: flex,
};

/**
 * A costume without an entry gives an empty list, so callers need no check for undefined.
 */
export const habitIn = (costume: CostumeName): Moment[] => HABITS[costume]?.() ?? [];

/** Turns, looks closely, turns again, wipes his brow. */
export function repairs(): Moment[] {
  const turns = (high: boolean, beats: number): Moment => ({
    shown: high ? POSES.repairHigh : POSES.repairLow,
    beats,
    held: SCREWDRIVER,
    tinkers: true,
  });
  // `shown` must come after the spread, or the plain high pose would win. Beats, tool and
  // `tinkers` are kept from `turns`.
  const peers: Moment = {
    ...turns(true, 4),
    shown: pose(
      { lean: 24, head: -4, face: { eyes: 0.55, brow: { tilt: 6, raise: 3 }, mouth: 'flat' } },
      POSES.repairHigh,
    ),
  };
  const wipes: Moment = {
    ...turns(true, 4),
    shown: reachFor(
      pose(
        { lean: 4, head: -5, face: { eyes: 0, sweat: 1, mouth: 'o', brow: { tilt: -8, raise: 2 } } },
        POSES.repairHigh,
      ),
      'far',
      [50, -170],
      'rest',
    ),
  };
  const work = [1, 2, 3, 4].flatMap(() => [turns(false, 1), turns(true, 1)]);
  // Eight beats of turning, four of peering, eight more of turning, four of wiping: 24 in all.
  return [...work, peers, ...work, wipes];
}

/**
 * Drawn around 0,0 so that IMPACT can stack it at several scales on one centre. The dark copy at
 * 1.28 shows as a rim around the pale one at 1.08; the yellow core ends at 0.56 × 1.08, about 0.6.
 */
const BURST = 'M0 -34L8 -13L30 -22L17 -3L36 10L14 11L12 34L-2 15L-22 26L-13 6L-34 -4L-12 -10L-18 -30L-4 -15Z';

/** Where it hurts, for a tenth of a second. */
const IMPACT =
  placed(34, -150, filled(BURST, LINE), { scale: 1.28 }) +
  placed(34, -150, filled(BURST, '#fff4d8') + placed(0, 0, filled(BURST, '#f2b632'), { scale: 0.56 }), {
    scale: 1.08,
  });

const pained = (mouth: Face['mouth'], eyes: Face['eyes']): PoseChange['face'] => ({
  eyes,
  mouth,
  brow: { tilt: -14, raise: 2 },
});

/** Thrown back, flailing, standing again. */
export function hurts(): Moment[] {
  const struck = pose(
    {
      hip: { x: -6, y: 16 },
      lean: -30,
      bend: -14,
      head: 14,
      nearArm: { upper: 30, fore: 80 },
      farArm: { upper: 84, fore: 60 },
    },
    POSES.hurt,
  );
  // Starts from idle, not from the hurt pose, because he is already finding his feet: the lean has
  // gone from -30 to 10 and the feet are apart.
  const staggers = pose(
    {
      hip: { x: -6, y: 12 },
      lean: 10,
      bend: 2,
      nearFoot: { x: -26 },
      farFoot: { x: 18 },
      nearArm: { upper: -50, fore: -10, hand: 'open' },
      farArm: { upper: 44, fore: 96, hand: 'open' },
      face: pained('grit', 0.6),
      cloth: -6,
      hair: { x: 6 },
    },
    POSES.idle,
  );
  // Six beats. The burst belongs to the first alone; the last keeps a trace of pain over the idle
  // pose, so the return to standing is not abrupt.
  return [
    { shown: struck, beats: 1, inFront: IMPACT },
    { shown: POSES.hurt, beats: 2 },
    { shown: staggers, beats: 2 },
    { shown: pose({ hip: { y: 4 }, face: pained('flat', 0.8) }, POSES.idle), beats: 1 },
  ];
}
