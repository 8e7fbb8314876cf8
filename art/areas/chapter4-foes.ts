// The skeletons of the security area, and what they throw.
import { type Area, withDetail } from '../core/picture.ts';
import { BONE_BURST, CHAIN, CHAINED_SKELETON, SPIKED_BALL } from '../foes/chained-skeleton.ts';
import { GUARD_FURIOUS, GUARD_ON_DUTY } from '../foes/prison-guard.ts';
import { SECURITY_SKELETONS } from '../foes/security-skeletons.ts';
import { SKELETON_KING } from '../foes/skeleton-king.ts';
import { SKELETON_KNIGHT } from '../foes/skeleton-knight.ts';

const area: Area = {
  pictures: withDetail(1, {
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
