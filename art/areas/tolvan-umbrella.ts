// Tolvan with his umbrella, which works indoors too.
import type { Area } from '../core/picture.ts';
import { avatarPicture, swings } from '../figure/avatar.ts';
import { UMBRELLA } from '../figure/held.ts';

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      20: swings({ held: UMBRELLA, length: 116, seconds: 0.5, inAir: true }),
    }),
  },
};
export default area;
