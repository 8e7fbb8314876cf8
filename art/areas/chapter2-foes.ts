// The plants of the clinic that look back, and what is used against them.
import type { Area } from '../core/picture.ts';
import { EYE_PLANT, FOAM } from '../foes/eye-plant.ts';

const area: Area = { pictures: { OCCHIO: EYE_PLANT, VAPORE: FOAM } };
export default area;
