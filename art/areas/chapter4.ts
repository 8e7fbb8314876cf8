// The security area: cells, surveillance, servers, a throne, a dungeon, and a way up.
import { type Area, withDetail } from '../core/picture.ts';
import { CELL_BLOCK_PICTURES, CELL_BLOCK_SPRITES } from '../rooms/cell-block.ts';
import { CELLS_PICTURES, CELLS_SPRITES } from '../rooms/cells.ts';
import { DUNGEON_FRONT } from '../rooms/dungeon-front.ts';
import { DUNGEON_PICTURES } from '../rooms/dungeon-things.ts';
import { OLD_DUNGEON_PICTURES, OLD_DUNGEON_SPRITES } from '../rooms/old-dungeon.ts';
import { OWL, ZURO } from '../rooms/prisoners.ts';
import { SURVEILLANCE_PICTURES, SURVEILLANCE_SPRITES } from '../rooms/surveillance.ts';
import { THRONE_PICTURES, THRONE_SPRITES } from '../rooms/throne-hall.ts';

/** Rooms this dark have few edges. */
const DETAIL = 0.92;

const area: Area = {
  sprites: withDetail(DETAIL, {
    ...CELL_BLOCK_SPRITES,
    ...CELLS_SPRITES,
    ...SURVEILLANCE_SPRITES,
    ...THRONE_SPRITES,
    ...OLD_DUNGEON_SPRITES,
  }),
  pictures: withDetail(DETAIL, {
    ...DUNGEON_PICTURES,
    ...DUNGEON_FRONT,
    ...CELL_BLOCK_PICTURES,
    ...CELLS_PICTURES,
    ...SURVEILLANCE_PICTURES,
    ...THRONE_PICTURES,
    ...OLD_DUNGEON_PICTURES,
    ZURO,
    OWL,
  }),
};
export default area;
