// The Center for Disease: a clinic that looks after plants.
import type { Area } from '../core/picture.ts';
import { BYSTANDERS } from '../rooms/bystanders.ts';
import { GUARD } from '../rooms/guard.ts';

const area: Area = { pictures: { GUARDIA: GUARD, ...BYSTANDERS } };
export default area;
