// The skeletons of the security area, and what they throw.
import { LIGHTS } from '../core/light-sprites.ts';
import { type Area, withDetail } from '../core/picture.ts';
import { BONE_BURST, CHAIN, CHAINED_SKELETON, SPIKED_BALL } from '../foes/chained-skeleton.ts';
import { GUARD_FURIOUS, GUARD_ON_DUTY, GUARD_SPRITES } from '../foes/prison-guard.ts';
import { SECURITY_SKELETONS, SECURITY_SPRITES } from '../foes/security-skeletons.ts';
import { KING_SPRITES, SKELETON_KING } from '../foes/skeleton-king.ts';
import { KNIGHT_SPRITES, SKELETON_KNIGHT } from '../foes/skeleton-knight.ts';

/** They are large, and never stand still. */
const DETAIL = 0.87;

/**
 * The place of SECURITY_SKELETONS in the list matters: a key in it would replace SKELETON or
 * SKELETON2, which stand before it, but would itself be replaced by SKELETON3 and the entries
 * after it. The same DETAIL goes to sprites and pictures, so both change together when the number
 * is tuned. The glow is borrowed from the common lights.
 */
const area: Area = {
  sprites: withDetail(DETAIL, {
    ...GUARD_SPRITES,
    ...SECURITY_SPRITES,
    ...KNIGHT_SPRITES,
    ...KING_SPRITES,
    glow: LIGHTS.glow,
  }),
  pictures: withDetail(DETAIL, {
    SKELETON: GUARD_ON_DUTY,
    SKELETON2: GUARD_FURIOUS,
    ...SECURITY_SKELETONS,
    SKELETON3: CHAINED_SKELETON,
    PALLASPINE: SPIKED_BALL,
    CATENA: CHAIN,
    SKELETON5: SKELETON_KNIGHT,
    SKELBOSS: SKELETON_KING,
    OSSA: BONE_BURST,
  }),
};
export default area;
