// Tidalville: a beach, a boardwalk, a reef, and what lies under the water.
import { type Area, withDetail } from '../core/picture.ts';
import { SHORE_PICTURES, SHORE_SPRITES } from '../rooms/chapter6/along-the-shore.ts';
import { BEACH_PICTURES } from '../rooms/chapter6/beach-room.ts';
import { CABIN_PAINTS, REED_SPRITES } from '../rooms/chapter6/beach-things.ts';
import { DEEP_SEA_SPRITES } from '../rooms/chapter6/deep-sea.ts';
import { REEF_PICTURES } from '../rooms/chapter6/reef.ts';
import { REEF_SPRITES } from '../rooms/chapter6/reef-set.ts';
import { SEASIDE_PICTURES, SEASIDE_ROOM_SPRITES } from '../rooms/chapter6/seaside.ts';
import { UNDER_WATER_PICTURES } from '../rooms/chapter6/under-water.ts';
import { WAY_DOWN_PICTURES, WAY_DOWN_SPRITES } from '../rooms/chapter6/way-down.ts';

/**
 * Gathers the shore, the reef and the sea below into one area, with a detail of 1 on both sides.
 * The two lists do not run in parallel: the cabin paints, the reeds and the deep sea bring only
 * sprites, the beach and the under-water rooms only pictures. A new room therefore has to be added
 * to each list that it has something for.
 */
const area: Area = {
  sprites: withDetail(1, {
    ...SEASIDE_ROOM_SPRITES,
    ...CABIN_PAINTS,
    ...REED_SPRITES,
    ...REEF_SPRITES,
    ...DEEP_SEA_SPRITES,
    ...WAY_DOWN_SPRITES,
    ...SHORE_SPRITES,
  }),
  pictures: withDetail(1, {
    ...SEASIDE_PICTURES,
    ...BEACH_PICTURES,
    ...REEF_PICTURES,
    ...UNDER_WATER_PICTURES,
    ...WAY_DOWN_PICTURES,
    ...SHORE_PICTURES,
  }),
};
export default area;
