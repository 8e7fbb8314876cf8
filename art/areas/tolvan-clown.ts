// Tolvan in the doctor's coat, with a clown's nose.
import { disguisePicture } from '../figure/avatar.ts';

export default {
  pictures: {
    TOLVANC3: disguisePicture('clown', {
      stands: 12,
      walks: 13,
      runs: 31,
      brakes: 18,
      jumps: 38,
      acts: 14,
      looksUp: 15,
      handsUp: 19,
      isHurt: 41,
    }),
  },
};
