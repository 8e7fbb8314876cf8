// Tolvan in the clinic: knife, extinguisher, lockers, and a plant that holds him.
import { placed } from '../core/drawing.ts';
import { type Area, cycle } from '../core/picture.ts';
import { avatarPicture, showPose, swings } from '../figure/avatar.ts';
import { CROWBAR, EXTINGUISHER, SHORT_BLADE, WRENCH } from '../figure/held.ts';
import { between, pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { besideHand, reachFor } from '../figure/reach.ts';

/** Braced against the jet; the extinguisher is heavier than he is brave. */
function sprays(frame: number): string {
  // Over frames 0, 1 and 2, x runs 24, 23, 22 and y runs -136, -134, -136, while the hip moves
  // back from -4 to -6. Hands and extinguisher all take their places from this x and y, so they
  // jolt together.
  const [x, y] = [24 - frame, -136 + (frame % 2) * 2];
  const braced = pose({ hip: { x: -4 - frame, y: 14 }, lean: -6 }, POSES.fightStance);
  // The arms are set in turn: the near arm starts from the result for the far arm, because
  // starting again from braced would lose the first reach.
  const far = reachFor(braced, 'far', [x + 42, y + 2]);
  const shown = reachFor(far, 'near', [x, y + 4]);
  return showPose(shown, { held: besideHand(shown, placed(x, y, EXTINGUISHER, { scale: 0.9 })) });
}

const pries = pose(
  { nearArm: { upper: 62, fore: 100, hand: 'fist' }, farArm: { upper: 58, fore: 96 } },
  POSES.reach,
);

/** A bolt at the height of his eyes: a quarter of a turn, and back for the next. */
function unscrews(phase: number): string {
  // 6.28 is roughly a full circle, so the four frames give a turn of about 0, 1, 0 and -1. The
  // near hand then goes from (62, -166) to (64, -175), back, and on to (60, -157).
  const turn = Math.sin(phase * 6.28);
  const stands = pose(
    {
      hip: { x: -4 },
      head: -5,
      face: { eyes: 0.8, look: { x: 1.2, y: -0.4 }, brow: { tilt: 10 }, mouth: 'grit' },
    },
    POSES.reach,
  );
  // This target does not depend on turn, so the far hand holds still while the near one works.
  const steadies = reachFor(stands, 'far', [60, -146], 'open');
  return showPose(reachFor(steadies, 'near', [62 + 2 * turn, -166 - 9 * turn]), { held: WRENCH });
}

/**
 * In 42 the feet move against each other: at phase 0.25 the near lift is about 80 and the far one
 * 64, at 0.75 they are about 48 and 96.
 */
const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      9: swings({ held: SHORT_BLADE, length: 56, seconds: 0.5 }),
      21: cycle(3, 0.3, (_, i) => sprays(i)),
      22: {
        frames: [POSES.windUp, pries, between(pries, POSES.strikeFollow, 0.4), pries].map((shown) =>
          showPose(shown, { held: CROWBAR }),
        ),
        seconds: 0.8,
        once: true,
      },
      30: cycle(4, 0.4, unscrews),
      42: cycle(4, 0.5, (phase) =>
        showPose(
          pose(
            {
              hip: { x: Math.sin(phase * 6.28) * 7, y: -58 },
              head: Math.cos(phase * 6.28) * 9,
              nearFoot: { lift: 64 + Math.sin(phase * 6.28) * 16 },
              farFoot: { lift: 80 - Math.sin(phase * 6.28) * 16 },
            },
            POSES.seized,
          ),
          { inAir: true },
        ),
      ),
    }),
  },
};
export default area;
