// The plants of the clinic that look back, and what is used against them.
import { LIGHTS } from '../core/light-sprites.ts';
import { type Area, type Picture, withDetail } from '../core/picture.ts';
import { BOMB_PLANT, BOMB_SPRITES, FEELER, SWEEP_SPRITES } from '../foes/bomb-plant.ts';
import { EYE_PLANT, FOAM } from '../foes/eye-plant.ts';
import { BOMB_FRUIT, FRUIT, FRUIT_SPRITES, POD, SAP, SHOT } from '../foes/falling-fruit.ts';
import { PITCHER_PLANT, PITCHER_SPRITES } from '../foes/pitcher-plant.ts';
import { CUT_HAND, GREEN_SPLASH, SINK_PLANT, SINK_SPRITES } from '../foes/sink-plant.ts';

/** Eight fruits that look alike. The game tells them apart by their numbers; the first has none. */
const numbered = (name: string, count: number, picture: Picture): Record<string, Picture> =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [i ? `${name}${i + 1}` : name, picture]));

/** They are large, and never stand still. */
const DETAIL = 1;

const area: Area = {
  sprites: withDetail(DETAIL, {
    ...FRUIT_SPRITES,
    ...BOMB_SPRITES,
    ...PITCHER_SPRITES,
    ...SWEEP_SPRITES,
    ...SINK_SPRITES,
    glow: LIGHTS.glow,
  }),
  pictures: withDetail(DETAIL, {
    OCCHIO: EYE_PLANT,
    VAPORE: FOAM,
    NEMICO1: SINK_PLANT,
    MANOV: CUT_HAND,
    COLPITACLORO: GREEN_SPLASH,
    LINFA: SAP,
    ...numbered('FRUTTO', 8, FRUIT),
    ...numbered('PROIETTILE', 8, SHOT),
    FRUTTOBOMBA: BOMB_FRUIT,
    BOMBAFALL1: POD,
    BOMBAFALL2: POD,
    BOMBAFALL3: POD,
    CARNVAG: BOMB_PLANT,
    CARNVAGPEN: FEELER,
    CARN: PITCHER_PLANT,
  }),
};
export default area;
