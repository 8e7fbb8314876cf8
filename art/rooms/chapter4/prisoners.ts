// Zuro, who tidies up wherever he is locked in, and the barn owl that he carries.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { contactShadow, filled, inked, placed, stroked } from '../../core/drawing.ts';
import { cosine, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import { drawFigure, type FigureOptions } from '../../figure/figure.ts';
import { walk } from '../../figure/gait.ts';
import { drawOwlHead, OWL_COLOURS } from '../../figure/owl.ts';
import { type Face, type Pose, pose, STANDING } from '../../figure/pose.ts';
import { POSES } from '../../figure/poses.ts';
import { besideHand, reachFor } from '../../figure/reach.ts';

/**
 * Draws a barn owl, lying or sitting, and a prisoner who shivers, hangs his head, limps and
 * carries the owl. Poses are built in layers: a set of changes is laid over a base such as SAD or
 * a walking step, then the hands are sent to their places, and only then is the figure drawn. The
 * sitting owl serves both as a picture of its own and as the bundle in his arms.
 */
const { feathers, shadow, breast } = OWL_COLOURS;
const CLOTH = '#aab2ba';

/**
 * The merge is shallow: a `look` that is passed in replaces the whole one from STANDING.
 */
const owlHead = (face: Partial<Face>): string => drawOwlHead({ ...STANDING.face, ...face });

/** A strip of grey shirt, tied by somebody who cared. */
const BANDAGE =
  inked('M-46 -34C-20 -52 30 -52 54 -30L52 -16C28 -36 -18 -36 -46 -20Z', CLOTH, 3) +
  stroked('M-34 -30C-12 -40 24 -40 42 -28', shadowOf(CLOTH, 0.3), 2.6) +
  inked(
    'M-46 -30C-60 -36 -66 -26 -62 -20C-56 -18 -50 -20 -46 -24ZM-46 -26C-58 -20 -60 -8 -54 -6C-48 -8 -46 -16 -44 -22Z',
    CLOTH,
    2.6,
  );

/** On its side on the floor, 110 x 80; `breath` 0 to 1 lifts the ribs. */
const lyingOwl = (breath: number): string =>
  contactShadow(50, 56, 76) +
  inked('M96 62C108 64 112 70 108 75L78 76Z', shadow, 2.4) +
  inked(
    `M26 72C20 ${48 - breath * 4} 46 ${36 - breath * 5} 68 42C90 48 102 62 96 75C76 80 40 80 26 72Z`,
    feathers,
    2.6,
  ) +
  filled(`M30 73C34 62 50 58 62 62C70 66 70 74 66 78C50 79 38 77 30 73Z`, breast) +
  inked(`M52 ${46 - breath * 4}C74 44 94 56 98 71C80 72 58 66 52 ${46 - breath * 4}Z`, shadow, 2.4) +
  stroked('M64 52C78 54 88 62 92 68M60 56C72 62 80 66 86 69', lightOf(shadow, 0.25), 2) +
  stroked('M70 76L78 80M76 75L84 79', '#e0a33e', 3.4) +
  placed(27, 52 + (1 - breath) * 1.5, owlHead({ eyes: 0.45, look: { x: 0.4, y: 1 } }) + BANDAGE, {
    turn: -16,
    scale: 0.43,
  });

/** Fluffed up and content. */
const sittingOwl = (breath: number, eyes = 1): string =>
  contactShadow(32, 55, 77) +
  stroked('M44 74L40 78M48 74L48 79M62 74L62 79M66 74L70 78', '#e0a33e', 3.6) +
  inked(
    `M${22 - breath} 58C20 36 36 26 55 26C74 26 92 36 ${89 + breath} 58C86 74 70 77 56 77C40 77 26 72 ${22 - breath} 58Z`,
    feathers,
    2.6,
  ) +
  filled('M36 56C38 42 46 38 57 38C70 38 76 46 76 58C74 70 66 74 56 74C44 74 37 68 36 56Z', breast) +
  stroked('M48 54L51 58L54 54M60 54L63 58L66 54M54 63L57 67L60 63', shadow, 2) +
  inked('M24 42C16 54 18 68 30 73C36 62 34 48 24 42Z', shadow, 2.4) +
  inked('M87 42C96 54 94 68 82 73C76 62 78 48 87 42Z', shadow, 2.4) +
  placed(55, 24 - breath, owlHead({ eyes, look: { x: 0.4, y: 0 } }) + BANDAGE, { scale: 0.42 });

/**
 * Here the frame index does the work, not the phase. Sitting, the breath goes 0, 1, 0, 1, and the
 * eyes close in the fourth frame for a blink.
 */
export const OWL: Picture = {
  size: [110, 80],
  animations: {
    0: cycle(2, 2, (_, i) => lyingOwl(i)),
    1: cycle(4, 2.4, (_, i) => sittingOwl(i % 2, i === 3 ? 0 : 1)),
  },
  margin: 14,
  detail: 1.2,
};

/**
 * Puts the figure's origin at the middle of the lower edge of the 200 x 320 box. Heights above the
 * floor are therefore negative, as in the -132 of a hand. Options come after the costume and can
 * replace it.
 */
const show = (shown: Pose, options: FigureOptions = {}): string =>
  placed(100, 320, drawFigure(shown, { costume: 'zuro', ...options }), { scale: 0.98 });

const SAD: Pose = pose({
  lean: 4,
  bend: 5,
  head: 7,
  nearFoot: { x: -10 },
  farFoot: { x: 12 },
  face: { eyes: 1, look: { x: 0.8, y: 0.3 }, brow: { tilt: -20, raise: 3 }, mouth: 'frown', turn: 0.3 },
  hair: { x: 2 },
});

/** Arms around himself; it is cold down here. */
function shivering(phase: number): Pose {
  // Between -1 and 1. The hands get it with opposite signs, so they rub against each other instead
  // of moving as one.
  const shake = sine(phase);
  const body = pose({ hip: { x: -2 + shake * 0.8, y: 4 }, head: 7 + shake }, SAD);
  // The arms come after the body, because each reach starts from the finished hip and lean. The
  // far arm's result is handed on to the near one, so both are kept.
  return reachFor(reachFor(body, 'far', [-4, -132 + shake], 'fist'), 'near', [26, -126 - shake], 'fist');
}

const hangingHead = (breath: number): Pose =>
  pose(
    {
      hip: { y: 5 + breath },
      bend: 9 + breath,
      head: 24 + breath * 2,
      nearArm: { upper: 2, fore: 8 },
      farArm: { upper: 6, fore: 14 },
      face: { eyes: 0.4, look: { x: 0.4, y: 1 } },
    },
    SAD,
  );

/** He spares his left foot: one step is longer and deeper than the other. */
function limping(phase: number): Pose {
  const step = walk(phase);
  // Above zero just between phase 0.45 and 0.95, with its peak at 0.7. There the hip sinks by 5
  // more, the lean grows from 7 to 11 and the head goes from 6 to 3. The cut at zero leaves the
  // other step as `walk` made it.
  const sore = Math.max(0, cosine(phase - 0.7));
  // Legs come from `walk`, arms swing at 60 percent of it, and the sad face is set again because
  // the base is now the step.
  return pose(
    {
      hip: { y: step.hip.y + 5 * sore },
      lean: 7 + 4 * sore,
      bend: 5,
      head: 6 - 3 * sore,
      nearArm: { upper: step.nearArm.upper * 0.6, fore: step.nearArm.fore * 0.6 + 8 },
      farArm: { upper: step.farArm.upper * 0.6, fore: step.farArm.fore * 0.6 + 8 },
      face: SAD.face,
    },
    step,
  );
}

/** In both arms, like something that might break. */
function withOwl(body: Pose, eyes: number, shadow = true): string {
  // Tied to the hip, so that owl and hands go up and down with the body. With the hip at zero this
  // is (22, -128).
  const [x, y] = [22 + body.hip.x, -128 + body.hip.y];
  const far = reachFor(body, 'far', [x + 22, y + 20], 'rest');
  const shown = reachFor(far, 'near', [x + 2, y + 26], 'rest');
  // Takes off the owl's shadow on the floor, which would otherwise hang in the air with it. This
  // works as long as that shadow is a single ellipse and the first thing `sittingOwl` draws.
  const owl = placed(x - 42, y - 34, sittingOwl(0, eyes).replace(/^<ellipse[^>]*>/, ''), { scale: 0.86 });
  // Needs the pose with both arms done, since the owl is placed by the hand. Here `shadow` is the
  // parameter, a yes or no, and hides the owl colour of the same name.
  return show(shown, { held: besideHand(shown, owl), shadow });
}

const carried = pose(
  { face: { brow: { tilt: -10, raise: 4 }, mouth: 'flat', look: { x: 0.7, y: 0.6 } } },
  SAD,
);

/** In the air he holds on to the owl, and both are astonished. */
const hopping = pose(
  { head: 4, face: { eyes: 1.15, look: { x: 0.8, y: 0.7 }, brow: { tilt: -20, raise: 5 }, mouth: 'o' } },
  POSES.jump,
);

/**
 * The numbers are keys, not places in a list, and 5 is not used. Frame 7 is drawn without a
 * shadow, because his feet are off the floor.
 */
export const ZURO: Picture = {
  size: [200, 320],
  animations: {
    0: cycle(4, 0.6, (phase) => show(shivering(phase))),
    1: cycle(4, 0.6, (phase) => show(shivering(phase))),
    2: cycle(2, 2, (_, i) => show(hangingHead(i))),
    // It is asleep.
    3: cycle(8, 1, (phase) => withOwl(pose({ face: carried.face }, limping(phase)), 0)),
    4: cycle(4, 2.4, (phase) => withOwl(pose({ hip: { y: 2 + sine(phase) } }, carried), 0)),
    6: cycle(8, 1, (phase) => show(limping(phase))),
    7: { frames: [withOwl(hopping, 1.2, false)] },
  },
  margin: 40,
};

/** At his bars, both hands around the iron. For pictures of the cell block. */
export const PLEADING: Pose = pose({
  hip: { x: -4, y: 4 },
  lean: 2,
  head: 5,
  nearFoot: { x: -12 },
  farFoot: { x: 12 },
  nearArm: { upper: 24, fore: 92, hand: 'fist' },
  farArm: { upper: 6, fore: 138, hand: 'fist' },
  face: { eyes: 1.1, look: { x: 1.1, y: 0.1 }, brow: { tilt: -20, raise: 4 }, mouth: 'frown', turn: 0.35 },
  hair: { x: 2 },
});
