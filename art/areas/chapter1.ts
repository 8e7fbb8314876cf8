// ZIDAVEZ by night: the entrance hall and the rooms behind it, in the order in which they are met.
import { type Area, withDetail } from '../core/picture.ts';
import { FROG_DRAIN, YARD_PICTURES, YARD_SPRITES } from '../rooms/chapter1/back-yard.ts';
import { BREAK_ROOM_PICTURES, BREAK_ROOM_SPRITES } from '../rooms/chapter1/break-room.ts';
import { HALL_PICTURES, HALL_SPRITES } from '../rooms/chapter1/entrance-hall.ts';
import { FRONT_PICTURES } from '../rooms/chapter1/front.ts';
import { LIGHT_PICTURES } from '../rooms/chapter1/lamps.ts';
import { LAUNDRY_PICTURES, LAUNDRY_SPRITES } from '../rooms/chapter1/laundry.ts';
import { CORRIDOR_PICTURES, CORRIDOR_SPRITES } from '../rooms/chapter1/services-corridor.ts';
import { NIGHT_SPRITES, STOREROOM_PICTURES, STOREROOM_SPRITES } from '../rooms/chapter1/storeroom.ts';
import { HANDS_SIGN, WASHROOM_PICTURES, WASHROOM_SPRITES } from '../rooms/chapter1/washrooms.ts';
import { DOOR_SPRITES } from '../rooms/doors.ts';

const area: Area = {
  sprites: {
    ...HALL_SPRITES,
    ...CORRIDOR_SPRITES,
    ...DOOR_SPRITES,
    ...BREAK_ROOM_SPRITES,
    ...WASHROOM_SPRITES,
    ...STOREROOM_SPRITES,
    ...NIGHT_SPRITES,
    ...YARD_SPRITES,
    ...LAUNDRY_SPRITES,
  },
  // Furniture does with fewer pixels than people, who ask for more themselves.
  pictures: withDetail(1.25, {
    ...HALL_PICTURES,
    ...CORRIDOR_PICTURES,
    ...BREAK_ROOM_PICTURES,
    ...WASHROOM_PICTURES,
    ...STOREROOM_PICTURES,
    ...YARD_PICTURES,
    ...LAUNDRY_PICTURES,
    /** In the men's room, and with a tenant in the yard. */
    SCOLO: { size: [140, 410], animations: { 0: { frames: [HANDS_SIGN] }, 1: FROG_DRAIN } },
    ...LIGHT_PICTURES,
    ...FRONT_PICTURES,
  }),
};
export default area;
