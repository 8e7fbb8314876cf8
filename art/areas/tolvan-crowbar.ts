// Tolvan in the processing centres: the crowbar, and water up to his neck.
import { type Area, cycle } from '../core/picture.ts';
import { avatarPicture, showPose, swings, treadsWater } from '../figure/avatar.ts';
import { walk } from '../figure/gait.ts';
import { CROWBAR } from '../figure/held.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';

const blow = { held: CROWBAR, length: 84, seconds: 0.8 };

/** At gunpoint, with his hands up. */
const walksOff = (phase: number): string => {
  const { nearArm, farArm, face } = POSES.caught;
  return showPose(pose({ lean: 0, head: -3, nearArm, farArm, face }, walk(phase)));
};

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      26: treadsWater(),
      27: swings(blow),
      39: swings({ ...blow, inAir: true }),
      49: cycle(8, 0.7, walksOff),
    }),
  },
};
export default area;
