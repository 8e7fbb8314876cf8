// Tolvan in winter clothes.
import type { Area } from '../core/picture.ts';
import { avatarPicture, brakes, jumps, runs, stands, walks } from '../figure/avatar.ts';

/**
 * Fills five animation numbers of TOLVANC7 with poses that share the winter costume; 4 to 8 have
 * no entry here.
 */
const winter = { costume: 'winter' } as const;

const area: Area = {
  pictures: {
    TOLVANC7: avatarPicture({
      0: stands(winter),
      1: walks(winter),
      2: brakes(winter),
      3: jumps(winter),
      9: runs(winter),
    }),
  },
};
export default area;
