// The Center for Disease: a clinic that looks after plants.
import type { Area } from '../core/picture.ts';
import { BYSTANDERS } from '../rooms/bystanders.ts';
import { CLINIC_PICTURES, CLINIC_SPRITES } from '../rooms/clinic-corridor.ts';
import { GUARD } from '../rooms/guard.ts';

const area: Area = {
  sprites: CLINIC_SPRITES,
  pictures: { ...CLINIC_PICTURES, GUARDIA: GUARD, ...BYSTANDERS },
};
export default area;
