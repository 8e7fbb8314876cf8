// What every chapter may bring into a room.
import type { Area } from '../core/picture.ts';
import { PLAY_THINGS } from '../rooms/play-things.ts';

const area: Area = { pictures: PLAY_THINGS };
export default area;
