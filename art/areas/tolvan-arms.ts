// Tolvan in the later chapters: under water, and with heavier things on the ground and in the air.
import { type Area, cycle } from '../core/picture.ts';
import { avatarPicture, showPose, swings, treadsWater } from '../figure/avatar.ts';
import { walk } from '../figure/gait.ts';
import { LEG_TRAP, PICKAXE, SHOVEL } from '../figure/held.ts';
import { pose } from '../figure/pose.ts';
import { CROWBAR } from '../figure/tools.ts';
import { SWORD } from '../figure/weapons.ts';

const carries = {
  lean: -6,
  nearArm: { upper: 34, fore: 92, hand: 'fist' },
  farArm: { upper: 40, fore: 94, hand: 'fist' },
  face: { mouth: 'grit', brow: { tilt: 10, raise: 0 } },
} as const;

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      26: treadsWater(),
      27: swings({ held: CROWBAR, seconds: 0.8 }),
      28: swings({ held: SHOVEL, seconds: 0.5 }),
      34: cycle(8, 1, (phase) => showPose(pose(carries, walk(phase)), { held: LEG_TRAP })),
      35: swings({ held: SHOVEL, seconds: 0.5, inAir: true }),
      36: swings({ held: PICKAXE, seconds: 0.5 }),
      37: swings({ held: PICKAXE, seconds: 0.5, inAir: true }),
      39: swings({ held: CROWBAR, seconds: 0.8, inAir: true }),
      43: swings({ held: SWORD, seconds: 0.5 }),
      44: swings({ held: SWORD, seconds: 0.5, inAir: true }),
    }),
  },
};
export default area;
