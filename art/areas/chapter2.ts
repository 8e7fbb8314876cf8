// The Center for Disease: a clinic that looks after plants.
import { type Area, withDetail } from '../core/picture.ts';
import { BIN_YARD_PICTURES, BIN_YARD_SPRITES } from '../rooms/chapter2/bin-yard.ts';
import { BYSTANDERS } from '../rooms/chapter2/bystanders.ts';
import { CLINIC_PICTURES, CLINIC_SPRITES } from '../rooms/chapter2/clinic-corridor.ts';
import { CLINIC_FRONT } from '../rooms/chapter2/clinic-front.ts';
import { OFFICE_PICTURES, OFFICE_SPRITES } from '../rooms/chapter2/office.ts';
import { OPERATING_PICTURES, OPERATING_SPRITES } from '../rooms/chapter2/operating-room.ts';
import { RESTROOM_PICTURES, RESTROOM_SPRITES } from '../rooms/chapter2/restroom.ts';
import { WARD_PICTURES, WARD_SPRITES } from '../rooms/chapter2/ward.ts';
import { DOCTOR } from '../rooms/chapter2/zorozaza.ts';
import { GUARD } from '../rooms/guard.ts';

/**
 * Gathers the sprites and pictures of the clinic's rooms into one area, both sides passed through
 * withDetail with 1.1. Keys must differ between the spreads, because in an object literal a later
 * entry silently replaces an earlier one: a GUARDIA inside BYSTANDERS or CLINIC_FRONT would win
 * over the one named here. The guard is shared with chapter 3, so a change to GUARD reaches both
 * chapters.
 */
const area: Area = {
  sprites: withDetail(1.1, {
    ...CLINIC_SPRITES,
    ...OFFICE_SPRITES,
    ...WARD_SPRITES,
    ...OPERATING_SPRITES,
    ...RESTROOM_SPRITES,
    ...BIN_YARD_SPRITES,
  }),
  pictures: withDetail(1.1, {
    ...CLINIC_PICTURES,
    ...OFFICE_PICTURES,
    ...WARD_PICTURES,
    ...OPERATING_PICTURES,
    ...RESTROOM_PICTURES,
    ...BIN_YARD_PICTURES,
    GUARDIA: GUARD,
    DOTTORESSA: DOCTOR,
    ...BYSTANDERS,
    ...CLINIC_FRONT,
  }),
};
export default area;
