// Tolvan in the dungeon: the shovel, and the trap that he carries.
import { placed } from '../core/drawing.ts';
import { type Area, cycle } from '../core/picture.ts';
import { avatarPicture, showPose, swings } from '../figure/avatar.ts';
import { walk } from '../figure/gait.ts';
import { LEG_TRAP, SHOVEL } from '../figure/held.ts';
import { pose } from '../figure/pose.ts';
import { besideHand, reachFor } from '../figure/reach.ts';

/** The leg trap before his chest, at arm's length: it has bitten before. */
function carries(phase: number): string {
  const step = pose(
    { lean: -7, head: 5, face: { mouth: 'grit', brow: { tilt: 10, raise: 0 }, look: { x: 1, y: 0.8 } } },
    walk(phase),
  );
  const [x, y] = [40, -126 + step.hip.y];
  const far = reachFor(step, 'far', [x + 24, y + 10]);
  const shown = reachFor(far, 'near', [x - 20, y + 10]);
  return showPose(shown, { held: besideHand(shown, placed(x, y, LEG_TRAP, { turn: 3 })) });
}

const blow = { held: SHOVEL, length: 126, seconds: 0.5 };

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      28: swings(blow),
      34: cycle(8, 1, carries),
      35: swings({ ...blow, inAir: true }),
    }),
  },
};
export default area;
