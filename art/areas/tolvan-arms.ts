// Tolvan in the later chapters: under water, and with heavier things on the ground and in the air.
import { placed } from '../core/drawing.ts';
import { type Area, cycle } from '../core/picture.ts';
import { avatarPicture, showPose, swings, treadsWater } from '../figure/avatar.ts';
import { walk } from '../figure/gait.ts';
import { CROWBAR, LEG_TRAP, PICKAXE, SHOVEL, SWORD } from '../figure/held.ts';
import { pose } from '../figure/pose.ts';
import { besideHand, reachFor } from '../figure/reach.ts';

/** The leg trap before his chest, at arm's length: it has bitten before. */
function carries(phase: number): string {
  const step = pose(
    { lean: -7, head: 5, face: { mouth: 'grit', brow: { tilt: 10, raise: 0 }, look: { x: 1, y: 0.8 } } },
    walk(phase),
  );
  // The trap's height follows the hip, so it rises and falls with the walk. With a hip at 3 it
  // hangs at -123 and both hands reach for -113.
  const [x, y] = [40, -126 + step.hip.y];
  const far = reachFor(step, 'far', [x + 24, y + 10]);
  // This reach starts from the result of the first one. Starting from step again would lose the
  // far arm.
  const shown = reachFor(far, 'near', [x - 20, y + 10]);
  // The trap is set beside the hand of the finished pose, so it must come after both reaches.
  return showPose(shown, { held: besideHand(shown, placed(x, y, LEG_TRAP, { turn: 3 })) });
}

/**
 * Tools that swing on the ground and in the air have two entries with equal length and seconds,
 * such as 28 and 35 for the shovel; change both together.
 */
const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      26: treadsWater(),
      27: swings({ held: CROWBAR, length: 84, seconds: 0.8 }),
      28: swings({ held: SHOVEL, length: 126, seconds: 0.5 }),
      34: cycle(8, 1, carries),
      35: swings({ held: SHOVEL, length: 126, seconds: 0.5, inAir: true }),
      36: swings({ held: PICKAXE, length: 108, seconds: 0.5 }),
      37: swings({ held: PICKAXE, length: 108, seconds: 0.5, inAir: true }),
      39: swings({ held: CROWBAR, length: 84, seconds: 0.8, inAir: true }),
      43: swings({ held: SWORD, length: 130, seconds: 0.5 }),
      44: swings({ held: SWORD, length: 130, seconds: 0.5, inAir: true }),
    }),
  },
};
export default area;
