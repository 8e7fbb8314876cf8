// Tolvan in the clinic: knife, extinguisher, lockers, and a plant that holds him.
import { type Area, cycle } from '../core/picture.ts';
import { avatarPicture, showPose, swings } from '../figure/avatar.ts';
import { SWISS_KNIFE } from '../figure/blades.ts';
import { EXTINGUISHER } from '../figure/held.ts';
import { between, pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { CROWBAR } from '../figure/tools.ts';

const sprays = pose(
  { lean: 4, nearArm: { upper: 44, fore: 30, hand: 'fist' }, farArm: { upper: 52, fore: 96, hand: 'fist' } },
  POSES.fightStance,
);
const pries = pose(
  { nearArm: { upper: 62, fore: 100, hand: 'fist' }, farArm: { upper: 58, fore: 96 } },
  POSES.reach,
);

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      9: swings({ held: SWISS_KNIFE, seconds: 0.5 }),
      21: cycle(3, 0.3, (_, i) =>
        showPose(pose({ hip: { x: -4 - i, y: 14 } }, sprays), { held: EXTINGUISHER }),
      ),
      22: {
        frames: [POSES.windUp, pries, between(pries, POSES.strikeFollow, 0.4), pries].map((shown) =>
          showPose(shown, { held: CROWBAR }),
        ),
        seconds: 0.8,
        once: true,
      },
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
