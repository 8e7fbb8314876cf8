// Tolvan in his work clothes: what every chapter on dry land shows.
import type { Area } from '../core/picture.ts';
import {
  acts,
  avatarPicture,
  bends,
  brakes,
  climbs,
  handsUp,
  isHurt,
  isHurtInAir,
  jumps,
  looksUp,
  repairsMachine,
  runs,
  stands,
  walks,
  worries,
} from '../figure/avatar.ts';

/**
 * Builds TOLVANC3 from pose functions called without arguments, so their own defaults decide the
 * look. The gaps in the numbering matter: under the same picture name, tolvan-disguise.ts uses 6
 * and 7, and tolvan-work.ts uses 9.
 */
const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      0: stands(),
      1: looksUp(),
      2: walks(),
      3: acts(),
      4: repairsMachine(),
      5: brakes(),
      10: climbs(),
      17: handsUp(),
      23: bends(),
      25: runs(),
      29: jumps(),
      40: isHurt(),
      47: isHurtInAir(),
      48: worries(),
    }),
  },
};
export default area;
