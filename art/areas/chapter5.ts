// The research laboratories: capsules, a hall that drips, a laboratory, an old library, and a cavern below.
import { type Area, withDetail } from '../core/picture.ts';
import { CAVERN_PICTURES } from '../rooms/chapter5/architect-cavern.ts';
import { CAPSULE_PICTURES, CAPSULE_SPRITES } from '../rooms/chapter5/capsule-rooms.ts';
import { LAB_HALL_PICTURES, LAB_HALL_SPRITES } from '../rooms/chapter5/lab-hall.ts';
import { LABORATORY_PICTURES, LABORATORY_SPRITES } from '../rooms/chapter5/laboratory-room.ts';
import { LIBRARY_PICTURES, LIBRARY_SPRITES } from '../rooms/chapter5/old-library.ts';

/**
 * Gathers the rooms of the laboratories into one area, with this single number as the detail for
 * both sprites and pictures. The cavern adds pictures only, while the other four rooms bring both
 * kinds.
 */
const DETAIL = 1;

/**
 * Names must not repeat across the spreads, since the later one would win without any error.
 */
const area: Area = {
  sprites: withDetail(DETAIL, {
    ...CAPSULE_SPRITES,
    ...LAB_HALL_SPRITES,
    ...LABORATORY_SPRITES,
    ...LIBRARY_SPRITES,
  }),
  pictures: withDetail(DETAIL, {
    ...CAPSULE_PICTURES,
    ...LAB_HALL_PICTURES,
    ...LABORATORY_PICTURES,
    ...LIBRARY_PICTURES,
    ...CAVERN_PICTURES,
  }),
};
export default area;
