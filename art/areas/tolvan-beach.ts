// Tolvan in swimming trunks.
import type { Area } from '../core/picture.ts';
import {
  acts,
  avatarPicture,
  bends,
  brakes,
  isHurt,
  isHurtInAir,
  jumps,
  runs,
  stands,
  walks,
  worries,
} from '../figure/avatar.ts';
import { cheers, firesInWater, firesOnLand, rakes, remarks, swims } from '../figure/beach-moves.ts';

/**
 * Builds one picture, TOLVANC6, whose animations 0 to 15 come from two sets of pose functions.
 * Those from avatar.ts receive the shared beach costume, while those from beach-moves.ts are
 * called without arguments, so a change to the constant does not reach them.
 */
const beach = { costume: 'beach' } as const;

const area: Area = {
  pictures: {
    TOLVANC6: avatarPicture({
      0: stands(beach),
      1: walks(beach),
      2: acts(beach),
      3: jumps(beach),
      4: swims(),
      5: { ...bends(beach), seconds: 0.8 },
      6: rakes(),
      7: isHurt(beach),
      8: firesOnLand(),
      9: runs(beach),
      10: firesInWater(),
      11: remarks(),
      12: brakes(beach),
      13: isHurtInAir(beach),
      14: cheers(),
      15: worries(beach),
    }),
  },
};
export default area;
