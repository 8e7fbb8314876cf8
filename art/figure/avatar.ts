// Tolvan as the game shows him: every pose in a box of 200 x 320, his ground point at 100,320, looking right.
import { placed } from '../core/drawing.ts';
import { lerp, sine } from '../core/geometry.ts';
import { type Animation, cycle, type Picture } from '../core/picture.ts';
import { idle, JUMP, land } from './actions.ts';
import { drawClimber } from './back-view.ts';
import type { CostumeName } from './costumes.ts';
import { drawFigure, FIGURE_SCALE, sockets } from './figure.ts';
import { run, walk } from './gait.ts';
import { glance, habitIn, hurts, type Moment, repairs } from './gestures.ts';
import { between, type Pose, type PoseChange, pose } from './pose.ts';
import { POSES } from './poses.ts';
import { drawTrail } from './trail.ts';

/** The box and its reach are the same for all his clothes. */
export const avatarPicture = (animations: Record<number, Animation>): Picture => ({
  size: [200, 320],
  margin: 180,
  // He is on the screen all the time, in many poses: a little less than sharpest saves a third of the memory.
  detail: 1.2,
  animations,
});

interface Look {
  costume?: CostumeName;
  held?: string;
  /** Drawings in the space of the figure: the trail of a blow, a thing in the air. */
  behind?: string;
  inFront?: string;
  inAir?: boolean;
}

export const showPose = (shown: Pose, look: Look = {}): string => {
  const { costume = 'work', held, behind = '', inFront = '', inAir = false } = look;
  const around = (drawing: string) => drawing && placed(0, 0, drawing, { scale: FIGURE_SCALE });
  const figure = drawFigure(shown, { costume, held, shadow: !inAir });
  return placed(100, 320, around(behind) + figure + around(inFront));
};

/** Moments one after another, each for its number of beats. Drawings that repeat take no memory. */
function play(moments: Moment[], look: Look = {}): { frames: string[] } {
  const costume = look.costume ?? 'work';
  const frames = moments.flatMap(({ shown, beats, tinkers, ...things }) => {
    const clothes = tinkers && costume === 'work' ? 'tinkering' : costume;
    return Array<string>(beats).fill(showPose(shown, { ...look, ...things, costume: clothes }));
  });
  return { frames };
}

const once = (seconds: number, moments: Moment[], look?: Look): Animation => ({
  ...play(moments, look),
  seconds,
  once: true,
});

const BEAT = 0.1;
const loop = (moments: Moment[], look?: Look): Animation => {
  const { frames } = play(moments, look);
  return { frames, seconds: frames.length * BEAT };
};

const BREATH = [0, 1, 2, 3, 4, 5].map((i): Moment => ({ shown: idle(i / 6), beats: 4 }));
const BREATH_AND_BLINK: Moment[] = [
  ...BREATH.slice(0, 4),
  { shown: idle(4 / 6), beats: 2 },
  { shown: idle(4 / 6, true), beats: 2 },
  BREATH[5],
];

/** He breathes and blinks. If nothing happens for a while, he looks for the player, or for something to do. */
export const stands = (look: Look = {}): Animation =>
  loop(
    [
      ...BREATH_AND_BLINK,
      ...BREATH_AND_BLINK,
      ...glance(),
      ...BREATH,
      ...BREATH_AND_BLINK,
      ...habitIn(look.costume ?? 'work'),
      ...BREATH_AND_BLINK,
    ],
    look,
  );

/** He breathes, and there is nothing to smile about. */
export const worries = (look: Look = {}): Animation =>
  loop(
    BREATH.map(({ shown, beats }) => ({
      shown: pose(
        {
          head: 6,
          lean: 3,
          face: { look: { x: 1, y: 0.7 }, brow: { tilt: -24, raise: -3 }, mouth: 'frown' },
        },
        shown,
      ),
      beats,
    })),
    look,
  );

/** The game chooses the frame by the ground covered. More frames slide less; his own clothes are seen most. */
export const walks = (look: Look = {}): Animation =>
  cycle(look.costume ? 12 : 16, 0.7, (phase) => showPose(walk(phase), look));
export const runs = (look: Look = {}): Animation =>
  cycle(look.costume ? 10 : 12, 0.4, (phase) => showPose(run(phase), look));

/** The game chooses the frame by the vertical speed, and shows the last two when he lands. */
export const jumps = (look: Look = {}): Animation => ({
  frames: [
    ...JUMP.map((shown) => showPose(shown, { ...look, inAir: true })),
    ...[0, 0.1].map((share) => showPose(land(share), look)),
  ],
  seconds: 1.2,
});

/** Turning at a run. */
export const brakes = (look: Look = {}): Animation => ({ frames: [showPose(POSES.skid, look)] });

export const acts = (look: Look = {}): Animation =>
  once(
    0.8,
    [
      { shown: POSES.windUp, beats: 1 },
      { shown: between(POSES.windUp, POSES.reach, 1.16), beats: 1 },
      { shown: POSES.reach, beats: 4 },
      { shown: between(POSES.reach, POSES.idle, 0.5), beats: 1 },
      { shown: idle(0), beats: 1 },
    ],
    look,
  );

export const looksUp = (look: Look = {}): Animation => {
  // The elbow leads; an arm that swings up straight looks like a barrier.
  const halfway = pose(
    { hip: { y: 7 }, head: -7, farArm: { upper: 62, fore: 148 } },
    between(POSES.idle, POSES.lookUp, 0.6),
  );
  const wonders = pose(
    { head: -14, farArm: { upper: 130, fore: 156 }, face: { look: { x: 0.2 } } },
    POSES.lookUp,
  );
  return once(
    1.3,
    [
      { shown: halfway, beats: 1 },
      { shown: POSES.lookUp, beats: 5 },
      { shown: wonders, beats: 5 },
      { shown: halfway, beats: 1 },
      { shown: idle(0), beats: 1 },
    ],
    look,
  );
};

/** Down to the floor, where both hands look for the thing. */
export const bends = (look: Look = {}): Animation => {
  const halfway = between(POSES.idle, POSES.bendDown, 0.55);
  const { nearArm, farArm } = POSES.bendDown;
  const rummages = pose(
    {
      hip: { y: 33 },
      nearArm: { upper: farArm.upper + 14, fore: 40 },
      farArm: { upper: nearArm.upper - 8, fore: 4 },
    },
    POSES.bendDown,
  );
  return once(
    1.3,
    [
      { shown: halfway, beats: 1 },
      ...[1, 2].flatMap(() => [
        { shown: POSES.bendDown, beats: 3 },
        { shown: rummages, beats: 2 },
      ]),
      { shown: halfway, beats: 1 },
      { shown: idle(0), beats: 1 },
    ],
    look,
  );
};

export const isHurt = (look: Look = {}): Animation => once(0.6, hurts(), look);
export const repairsMachine = (): Animation => loop(repairs());

/** Hands up, and they tremble. */
export const handsUp = (look: Look = {}): Animation =>
  cycle(2, 0.3, (_, i) =>
    showPose(
      pose(
        { hip: { x: -2 - i, y: 4 }, nearArm: { fore: -176 + i * 6 }, farArm: { fore: 170 - i * 6 } },
        POSES.caught,
      ),
      look,
    ),
  );

export const climbs = (costume: CostumeName = 'work'): Animation =>
  cycle(8, 0.5, (phase) => placed(100, 298, drawClimber(phase, costume)));

/** Upright in the water: from above his head the arms sweep down, the legs kick in turn. */
export const treadsWater = (look: Look = {}): Animation =>
  cycle(8, 0.9, (sinceStroke) => {
    const phase = sinceStroke + 0.25;
    const [sweep, kick] = [sine(phase), sine(phase + 0.25)];
    const change: PoseChange = {
      hip: { x: 0, y: -26 - 5 * sweep },
      lean: 12,
      head: -6,
      nearFoot: { x: -20 + 20 * kick, lift: 30 + 14 * kick, pitch: 44, toe: 10 },
      farFoot: { x: 4 - 20 * kick, lift: 30 - 14 * kick, pitch: 44, toe: 10 },
      nearArm: {
        upper: lerp(20, 92, 0.5 + 0.5 * sweep),
        fore: lerp(-20, 104, 0.5 + 0.5 * sweep),
        hand: 'open',
      },
      farArm: {
        upper: lerp(34, 104, 0.5 + 0.5 * sweep),
        fore: lerp(-6, 116, 0.5 + 0.5 * sweep),
        hand: 'open',
      },
      face: { mouth: sweep > 0.5 ? 'o' : 'flat', brow: { tilt: 0, raise: 2 } },
      hair: { x: -4, y: -7 },
      cloth: 6 * sweep,
    };
    return showPose(pose(change), { ...look, inAir: true });
  });

/** Puts the arms, the lean and the face of a blow on the legs of a jump. */
function inTheAir({ nearArm, farArm, lean, face, hair }: Pose): Pose {
  return pose({ nearArm, farArm, lean: lean * 0.6, face, hair }, POSES.jump);
}

/** Struck in the air: no ground is under him. */
export const isHurtInAir = (look: Look = {}): Animation => {
  const moments = hurts().map((moment) => ({ ...moment, shown: inTheAir(moment.shown) }));
  return once(0.6, moments, { ...look, inAir: true });
};

interface Swing {
  held: string;
  /** From the grip to the far end, in figure units. */
  length: number;
  seconds: number;
  inAir?: boolean;
}

/** A blow strikes as soon as the button is pressed: the wind-up is one beat, what follows takes its time. */
export const swings = ({ held, length, seconds, inAir = false }: Swing): Animation => {
  const reach = length + 60;
  const moment = (blow: Pose, beats: number, trail?: [from: number, to: number]): Moment => {
    const shown = inAir ? inTheAir(blow) : blow;
    const behind = trail && drawTrail({ shoulder: sockets(shown).nearShoulder, reach, directions: trail });
    return { shown, beats, behind };
  };
  const overhead = pose(
    { nearArm: { upper: 134, fore: 160, hand: 'fist' }, face: POSES.strikeHit.face },
    between(POSES.strikeWindUp, POSES.strikeHit, 0.5),
  );
  return once(
    seconds,
    [
      moment(POSES.strikeWindUp, 1),
      moment(overhead, 1, [222, 162]),
      moment(POSES.strikeHit, 3, [196, 96]),
      moment(POSES.strikeFollow, 3, [84, 30]),
      moment(between(POSES.strikeFollow, POSES.idle, 0.6), 2),
    ],
    { held, inAir },
  );
};

const DISGUISED = { stands, walks, runs, brakes, jumps, acts, looksUp, handsUp, isHurt };

/** All that he does in disguise, with the numbers by which the rules know it. */
export const disguisePicture = (
  costume: CostumeName,
  numbers: Record<keyof typeof DISGUISED, number>,
): Picture =>
  avatarPicture(
    Object.fromEntries(
      Object.entries(DISGUISED).map(([name, draw]) => [
        numbers[name as keyof typeof DISGUISED],
        draw({ costume }),
      ]),
    ),
  );
