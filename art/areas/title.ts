// The first thing that anybody sees: loading screen and title.
import { type Area, states, still } from '../core/picture.ts';
import { drawFallingLeaf, drawPetal, drawSpeck, drawWingedSeed } from '../shell/drifting.ts';
import { LIT_LOGO, LOGO, LOGO_SPRITES, UNLIT_LOGO } from '../shell/logo.ts';
import {
  drawFarBlocks,
  drawMiddleRoofs,
  drawMoon,
  drawNearRoofs,
  drawNightSky,
  drawStars,
  TILE,
} from '../shell/night-city.ts';
import { COVER_SPRITES, COVERS, MOUSE_POINTER } from '../shell/signs.ts';

/**
 * Lists the layers of the night city, the two logos and the drifting particles. Sky, stars and
 * roofs share TILE as their width, so they change together; the far blocks are 4 wider. LOGOCARICA
 * shows the unlit logo alone, while STEAM holds the unlit and the lit one in that order. Both take
 * size and margin from LOGO, so the logo keeps its measure from one picture to the other and when
 * it lights up.
 */
const area: Area = {
  sprites: { ...LOGO_SPRITES, ...COVER_SPRITES },
  pictures: {
    CIELOSQ: still(TILE, 720, drawNightSky(), { detail: 0.5 }),
    STELLE: still(TILE, 400, drawStars(), { detail: 1 }),
    LUNA: still(64, 64, drawMoon(), { margin: 120, detail: 1 }),
    Capetown2: still(TILE + 4, 720, drawFarBlocks(), { detail: 1 }),
    LAYER2: still(TILE, 720, drawMiddleRoofs(), { detail: 1 }),
    Capetown: still(TILE, 720, drawNearRoofs(), { detail: 1.25 }),
    LOGOCARICA: still(LOGO.width, LOGO.height, UNLIT_LOGO, { margin: LOGO.margin }),
    STEAM: states(LOGO.width, LOGO.height, [UNLIT_LOGO, LIT_LOGO], { margin: LOGO.margin }),
    FPART1: still(40, 40, drawFallingLeaf()),
    FPART2: still(40, 40, drawPetal()),
    FPART3: still(40, 40, drawWingedSeed()),
    PARTICELLE: still(10, 10, drawSpeck('#c8f56a', '#fbffe0')),
    BLACKPART: still(10, 10, drawSpeck('#0c1a22', '#0c1a22')),
    ...MOUSE_POINTER,
    ...COVERS,
  },
};
export default area;
