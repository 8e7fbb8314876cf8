// The security area: cells, surveillance, servers, a throne, a dungeon, and a way up.
import { type Area, withDetail } from '../core/picture.ts';
import { CELL_BLOCK_PICTURES, CELL_BLOCK_SPRITES } from '../rooms/chapter4/cell-block.ts';
import { CELLS_PICTURES, CELLS_SPRITES } from '../rooms/chapter4/cells.ts';
import { DUNGEON_FRONT } from '../rooms/chapter4/dungeon-front.ts';
import { DUNGEON_PICTURES } from '../rooms/chapter4/dungeon-things.ts';
import { OLD_DUNGEON_PICTURES, OLD_DUNGEON_SPRITES } from '../rooms/chapter4/old-dungeon.ts';
import { OWL, ZURO } from '../rooms/chapter4/prisoners.ts';
import { SURVEILLANCE_PICTURES, SURVEILLANCE_SPRITES } from '../rooms/chapter4/surveillance.ts';
import { THRONE_PICTURES, THRONE_SPRITES } from '../rooms/chapter4/throne-hall.ts';

/** Rooms this dark have few edges. */
const DETAIL = 0.92;

/**
 * ZURO and OWL are written in shorthand, so the names of the constants are also the keys of the
 * pictures: renaming a constant in its own module would rename the picture too. This OWL is a
 * prisoner, not the OWL of the chapter 3 foes, which is listed there as FLYER. The dungeon's
 * things and its foreground bring pictures but no sprites to this list.
 */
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
