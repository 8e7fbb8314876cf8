// Tolvan in the processing centres: the crowbar, and water up to his neck.
import type { Area } from '../core/picture.ts';
import { avatarPicture, swings, treadsWater } from '../figure/avatar.ts';
import { CROWBAR } from '../figure/held.ts';

const blow = { held: CROWBAR, length: 84, seconds: 0.8 };

const area: Area = {
  pictures: {
    TOLVANC3: avatarPicture({
      26: treadsWater(),
      27: swings(blow),
      39: swings({ ...blow, inAir: true }),
    }),
  },
};
export default area;
