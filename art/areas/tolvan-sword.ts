// Tolvan with the pickaxe and the sword.
import type { Area } from '../core/picture.ts';
import { avatarPicture, swings } from '../figure/avatar.ts';
import { PICKAXE, SWORD } from '../figure/held.ts';

/**
 * Builds four swings for TOLVANC3 from two settings objects. Each object serves once as it stands
 * and once with inAir added, so both versions share length and timing.
 */
const pick = { held: PICKAXE, length: 108, seconds: 0.5 };
const cut = { held: SWORD, length: 130, seconds: 0.5 };

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      36: swings(pick),
      37: swings({ ...pick, inAir: true }),
      43: swings(cut),
      44: swings({ ...cut, inAir: true }),
    }),
  },
};
export default area;
