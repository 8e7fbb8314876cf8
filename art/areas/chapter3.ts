// The processing floor, from the goods lift down to the tanks.
import { type Area, withDetail } from '../core/picture.ts';
import { CENTER_ONE_PICTURES, CENTER_ONE_SPRITES } from '../rooms/chapter3/center-one.ts';
import { CENTER_THREE_PICTURES, CENTER_THREE_SPRITES } from '../rooms/chapter3/center-three.ts';
import { CENTER_TWO_PICTURES, CENTER_TWO_SPRITES } from '../rooms/chapter3/center-two.ts';
import { EVIDENCE } from '../rooms/chapter3/evidence.ts';
import { GOODS_LIFT_PICTURES, GOODS_LIFT_SPRITES } from '../rooms/chapter3/goods-lift.ts';
import { PROCESSING_FRONT } from '../rooms/chapter3/processing-front.ts';
import { PROCESSING_SPRITES } from '../rooms/chapter3/processing-set.ts';
import { SAD_MAN } from '../rooms/chapter3/sad-man.ts';
import { TANKS_PICTURES, TANKS_SPRITES } from '../rooms/chapter3/tanks.ts';
import { TUNNELS_PICTURES, TUNNELS_SPRITES } from '../rooms/chapter3/tunnels.ts';
import { GUARD } from '../rooms/guard.ts';

/**
 * Gathers the rooms of the processing floor, its evidence, its foreground and two people into one
 * area with 1.1 as the common detail. From PROCESSING_SPRITES only frontRoot is taken, and it
 * stands after the spreads, so it wins over a sprite of the same name in them. GUARDIA is a copy
 * of the shared guard with its detail set to 1.1; writing to GUARD itself would change chapter 2
 * as well.
 */
const area: Area = {
  sprites: withDetail(1.1, {
    ...CENTER_ONE_SPRITES,
    ...GOODS_LIFT_SPRITES,
    ...TUNNELS_SPRITES,
    ...CENTER_TWO_SPRITES,
    ...CENTER_THREE_SPRITES,
    ...TANKS_SPRITES,
    frontRoot: PROCESSING_SPRITES.frontRoot,
  }),
  pictures: withDetail(1.1, {
    ...CENTER_ONE_PICTURES,
    ...GOODS_LIFT_PICTURES,
    ...TUNNELS_PICTURES,
    ...CENTER_TWO_PICTURES,
    ...CENTER_THREE_PICTURES,
    ...TANKS_PICTURES,
    ...EVIDENCE,
    ...PROCESSING_FRONT,
    SADMAN: SAD_MAN,
    GUARDIA: { ...GUARD, detail: 1.1 },
  }),
};
export default area;
