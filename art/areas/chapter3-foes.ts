// What bites, spits and burns on the processing floor.
import { LIGHTS } from '../core/light-sprites.ts';
import { type Area, still, withDetail } from '../core/picture.ts';
import { ACID_BALL, ACID_DROP, ACID_FLAME, BIG_DROP, GUN_ARC, PUDDLE, steamVent } from '../foes/acid.ts';
import { drawPetal, LIPS, LIPS_PLANT, LIPS_SPRITES } from '../foes/lips-plant.ts';
import { drawFeather, OWL } from '../foes/owl.ts';
import { BURNING_SLUG, FIREBALL, LEAFY_SLUG, LEAPING_SLUG, SLIME } from '../foes/slug-pictures.ts';

/** They never stand still. */
const DETAIL = 1;

/**
 * Several names share one drawing: SPUTO to SPUTO6 are the same PUDDLE object and the four
 * FIAMMATA entries the same flame, so a change to one drawing reaches its whole set. The steam
 * vents are built by separate calls instead, with 1 for the first and third and 0 for the second.
 * PENNE states a detail of 1.5 itself, as a feather of 24 by 10 is small beside its neighbours.
 */
const area: Area = {
  sprites: withDetail(DETAIL, { ...LIPS_SPRITES, glow: LIGHTS.glow }),
  pictures: withDetail(DETAIL, {
    FLYER: OWL,
    PENNE: still(24, 10, drawFeather(), { margin: 6, detail: 1.5 }),
    SLUG: LEAFY_SLUG,
    SLUG2: BURNING_SLUG,
    SLUG3: LEAPING_SLUG,
    FUOCOSLUG2: FIREBALL,
    SLIME,
    LIPSPLANT: LIPS_PLANT,
    MOUTH: LIPS,
    PETALO: still(60, 26, drawPetal(), { margin: 8 }),
    PALLAACIDA: ACID_BALL,
    SPUTO: PUDDLE,
    SPUTO2: PUDDLE,
    SPUTO3: PUDDLE,
    SPUTO4: PUDDLE,
    SPUTO5: PUDDLE,
    SPUTO6: PUDDLE,
    GOCCIA: ACID_DROP,
    GOCCIA2: ACID_DROP,
    GOCCIA3: BIG_DROP,
    FIAMMATA: ACID_FLAME,
    FIAMMATA2: ACID_FLAME,
    FIAMMATA3: ACID_FLAME,
    FIAMMATA4: ACID_FLAME,
    LAVAUP: steamVent(1),
    LAVAUP2: steamVent(0),
    LAVAUP3: steamVent(1),
    LASERGUN: GUN_ARC,
  }),
};
export default area;
