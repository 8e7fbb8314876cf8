// ZIDAVEZ by night: the entrance hall and the rooms behind it.
import { type Area, still } from '../core/picture.ts';
import { BREAK_ROOM_PICTURES, BREAK_ROOM_SPRITES } from '../rooms/break-room.ts';
import { DOOR_SPRITES } from '../rooms/doors.ts';
import { HALL_PICTURES, HALL_SPRITES } from '../rooms/entrance-hall.ts';
import { FRONT_PICTURES } from '../rooms/front.ts';
import { LIGHT_PICTURES } from '../rooms/lamps.ts';
import { CORRIDOR_PICTURES, CORRIDOR_SPRITES } from '../rooms/services-corridor.ts';
import { HANDS_SIGN, WASHROOM_PICTURES, WASHROOM_SPRITES } from '../rooms/washrooms.ts';

const area: Area = {
  sprites: {
    ...HALL_SPRITES,
    ...CORRIDOR_SPRITES,
    ...BREAK_ROOM_SPRITES,
    ...WASHROOM_SPRITES,
    ...DOOR_SPRITES,
  },
  pictures: {
    ...HALL_PICTURES,
    ...CORRIDOR_PICTURES,
    ...BREAK_ROOM_PICTURES,
    ...WASHROOM_PICTURES,
    SCOLO: still(140, 410, HANDS_SIGN),
    ...LIGHT_PICTURES,
    ...FRONT_PICTURES,
  },
};
export default area;
