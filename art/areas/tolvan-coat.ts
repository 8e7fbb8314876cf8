// Tolvan in the doctor's coat.
import { disguisePicture } from '../figure/avatar.ts';

/**
 * Passes disguisePicture the costume key 'coat' with a number for each pose, and exports the
 * result as TOLVANC3.
 */
export default {
  pictures: {
    TOLVANC3: disguisePicture('coat', {
      stands: 7,
      walks: 6,
      runs: 32,
      brakes: 8,
      jumps: 16,
      acts: 11,
      looksUp: 24,
      handsUp: 45,
      isHurt: 46,
    }),
  },
};
