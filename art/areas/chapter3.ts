// The processing floor, from the goods lift down to the tanks.
import { type Area, withDetail } from '../core/picture.ts';
import { CENTER_ONE_PICTURES, CENTER_ONE_SPRITES } from '../rooms/center-one.ts';
import { CENTER_THREE_PICTURES, CENTER_THREE_SPRITES } from '../rooms/center-three.ts';
import { CENTER_TWO_PICTURES, CENTER_TWO_SPRITES } from '../rooms/center-two.ts';
import { EVIDENCE } from '../rooms/evidence.ts';
import { GOODS_LIFT_PICTURES, GOODS_LIFT_SPRITES } from '../rooms/goods-lift.ts';
import { GUARD } from '../rooms/guard.ts';
import { PROCESSING_FRONT } from '../rooms/processing-front.ts';
import { PROCESSING_SPRITES } from '../rooms/processing-set.ts';
import { SAD_MAN } from '../rooms/sad-man.ts';
import { TANKS_PICTURES, TANKS_SPRITES } from '../rooms/tanks.ts';
import { TUNNELS_PICTURES, TUNNELS_SPRITES } from '../rooms/tunnels.ts';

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
