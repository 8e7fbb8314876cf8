// Tolvan as the game shows him: every pose in a box of 200 x 320, his ground point at 100,320, looking right.

import { placed } from '../core/drawing.ts';
import { lerp, sine } from '../core/geometry.ts';
import { type Animation, cycle, type Picture } from '../core/picture.ts';
import { idle, jump } from './actions.ts';
import { drawClimber } from './back-view.ts';
import type { CostumeName } from './costumes.ts';
import { drawFigure } from './figure.ts';
import { run, walk } from './gait.ts';
import { between, type Pose, type PoseChange, pose } from './pose.ts';
import { POSES } from './poses.ts';
import { SMEAR } from './tools.ts';

const FRAMES = 8;
/** Vertical speeds that stand for the six frames of a jump, px/s. */
const JUMP_SPEEDS = [-650, -450, -200, 60, 400, 650];

/** The box and its reach are the same for all his clothes. */
export const avatarPicture = (animations: Record<number, Animation>): Picture => ({
  size: [200, 320],
  margin: 130,
  // He is on the screen all the time, in many poses: a little less than sharpest saves a third of the memory.
  detail: 1.25,
  animations,
});

interface Look {
  costume?: CostumeName;
  held?: string;
  /** Lies behind him, such as the trail of a blow. */
  behind?: string;
  inAir?: boolean;
}

const show = (shown: Pose, { costume = 'work', held, behind = '', inAir = false }: Look = {}): string =>
  placed(100, 320, behind + drawFigure(shown, { costume, held, shadow: !inAir }));

/** A pose that is reached quickly, held, and left again: frames that repeat take no memory. */
const hold = (peak: Pose, look: Look, seconds: number, held = 4): Animation => {
  const halfway = show(between(POSES.idle, peak, 0.55), look);
  const reached = show(peak, look);
  return { frames: [halfway, ...Array<string>(held).fill(reached), halfway], seconds, once: true };
};

/** Three breaths, and a blink at the end of the last one. */
export const stands = (look: Look = {}): Animation => {
  const breath = [0, 0.25, 0.5, 0.75].map((phase) => show(idle(phase), look));
  const blink = show(idle(0.75, true), look);
  return { frames: [...breath, ...breath, ...breath.slice(0, 3), blink], seconds: 4 };
};

/** The game chooses the frame by the ground covered. */
export const walks = (look: Look = {}): Animation => cycle(FRAMES, 0.7, (phase) => show(walk(phase), look));
export const runs = (look: Look = {}): Animation => cycle(FRAMES, 0.4, (phase) => show(run(phase), look));

export const jumps = (look: Look = {}): Animation => ({
  frames: JUMP_SPEEDS.map((speed) => show(jump(speed), { ...look, inAir: true })),
  seconds: 1.2,
});

export const acts = (look: Look = {}): Animation => {
  const back = show(between(POSES.reach, POSES.idle, 0.5), look);
  const reached = show(POSES.reach, look);
  return { frames: [show(POSES.windUp, look), reached, reached, reached, back], seconds: 0.8, once: true };
};

export const looksUp = (look: Look = {}): Animation => hold(POSES.lookUp, look, 1.3, 8);
export const bends = (look: Look = {}): Animation => hold(POSES.bendDown, look, 1.3, 5);

export const isHurt = (look: Look = {}): Animation => {
  const hit = show(POSES.hurt, look);
  const recovers = show(between(POSES.hurt, POSES.idle, 0.5), look);
  return { frames: [hit, hit, recovers], seconds: 0.6, once: true };
};

/** Hands up, and they tremble. */
export const handsUp = (look: Look = {}): Animation =>
  cycle(2, 0.3, (_, i) =>
    show(
      pose(
        { hip: { x: -2 - i, y: 4 }, nearArm: { fore: -184 + i * 7 }, farArm: { fore: 182 - i * 7 } },
        POSES.caught,
      ),
      look,
    ),
  );

export const climbs = (costume: CostumeName = 'work'): Animation =>
  cycle(4, 0.5, (phase) => placed(100, 298, drawClimber(phase, costume)));

/** Upright in the water: the arms sweep, the legs kick in turn. */
export const treadsWater = (look: Look = {}): Animation =>
  cycle(4, 0.9, (phase) => {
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
    return show(pose(change), { ...look, inAir: true });
  });

/** Puts the arms, the lean and the face of a blow on the legs of a jump. */
function inTheAir({ nearArm, farArm, lean, face, hair }: Pose): Pose {
  return pose({ nearArm, farArm, lean: lean * 0.6, face, hair }, POSES.jump);
}

interface Swing {
  held: string;
  seconds: number;
  inAir?: boolean;
}

/** Wind-up, blow with its trail, follow-through. */
export const swings = ({ held, seconds, inAir = false }: Swing): Animation => {
  const lay = (shown: Pose, behind = '') => show(inAir ? inTheAir(shown) : shown, { held, behind, inAir });
  const windUp = lay(POSES.strikeWindUp);
  const trail = inAir ? placed(0, -34, SMEAR) : SMEAR;
  const follow = lay(POSES.strikeFollow);
  const back = lay(between(POSES.strikeFollow, POSES.idle, 0.6));
  return { frames: [windUp, windUp, lay(POSES.strikeHit, trail), follow, back], seconds, once: true };
};

/** Two poses in turn, such as working at a machine. */
export const alternates = (one: Pose, other: Pose, look: Look, seconds: number): Animation => ({
  frames: [show(one, look), show(other, look)],
  seconds,
});

export const showPose = show;

const DISGUISED = { stands, walks, runs, jumps, acts, looksUp, handsUp, isHurt };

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
