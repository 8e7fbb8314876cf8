// Tolvan in the doctor's coat.
import type { Area } from '../core/picture.ts';
import {
  acts,
  avatarPicture,
  handsUp,
  isHurt,
  jumps,
  looksUp,
  runs,
  stands,
  walks,
} from '../figure/avatar.ts';

const coat = { costume: 'coat' } as const;

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      6: walks(coat),
      7: stands(coat),
      11: acts(coat),
      16: jumps(coat),
      24: looksUp(coat),
      32: runs(coat),
      45: handsUp(coat),
      46: isHurt(coat),
    }),
  },
};
export default area;
