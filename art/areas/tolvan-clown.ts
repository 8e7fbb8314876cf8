// Tolvan in the doctor's coat, with a clown's nose.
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

const clown = { costume: 'clown' } as const;

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      12: stands(clown),
      13: walks(clown),
      14: acts(clown),
      15: looksUp(clown),
      19: handsUp(clown),
      31: runs(clown),
      38: jumps(clown),
      41: isHurt(clown),
    }),
  },
};
export default area;
