// The plant people of the capsules, the slime, the scientist and his plant, and the Great Architect.
import { type Area, withDetail } from '../core/picture.ts';
import { ARCHITECT_PICTURES, ARCHITECT_SPRITES } from '../foes/architect-parts.ts';
import { MONSTER_PICTURES, MONSTER_SPRITES } from '../foes/capsule-monsters.ts';
import { HAND_SPRITES, LEFT_HAND, RIGHT_HAND, RIGHT_HAND_SPRITES } from '../foes/devil-hands.ts';
import { SCIENTIST, SCIENTIST_SPRITES, THROWN_FLASK } from '../foes/scientist-moves.ts';
import { BLOB, SLIME_ON_SCREEN, SLIME_SPRITES, SPIT } from '../foes/slime-blob.ts';

/** They are many, and never stand still. */
const DETAIL = 0.86;

const area: Area = {
  sprites: withDetail(DETAIL, {
    ...MONSTER_SPRITES,
    ...SLIME_SPRITES,
    ...SCIENTIST_SPRITES,
    ...HAND_SPRITES,
    ...RIGHT_HAND_SPRITES,
    ...ARCHITECT_SPRITES,
  }),
  pictures: withDetail(DETAIL, {
    ...MONSTER_PICTURES,
    BLOB,
    BLOB2: BLOB,
    SPUTOBLOB: SPIT,
    SPUTOBLOB2: SPIT,
    ...SLIME_ON_SCREEN,
    MADSCI: SCIENTIST,
    POZMADSCI: THROWN_FLASK,
    DEVILSHAND: LEFT_HAND,
    DEVILSRIGHTHAND: RIGHT_HAND,
    ...ARCHITECT_PICTURES,
  }),
};
export default area;
