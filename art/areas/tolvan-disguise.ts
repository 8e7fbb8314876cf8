// Tolvan as a doctor, and as a doctor with a clown's nose.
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

/**
 * Puts two costumes into one picture, TOLVANC3, with the coat and clown poses interleaved under a
 * single set of animation numbers. A number can belong to one pose in one costume, so looksUp
 * needs 24 for the coat and 15 for the clown.
 */
const coat = { costume: 'coat' } as const;
const clown = { costume: 'clown' } as const;

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      6: walks(coat),
      7: stands(coat),
      11: acts(coat),
      12: stands(clown),
      13: walks(clown),
      14: acts(clown),
      15: looksUp(clown),
      16: jumps(coat),
      19: handsUp(clown),
      24: looksUp(coat),
      31: runs(clown),
      32: runs(coat),
      38: jumps(clown),
      41: isHurt(clown),
    }),
  },
};
export default area;
