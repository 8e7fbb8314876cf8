// Davi Town, where the first steps are learned.
import { contactShadow, placed } from '../core/drawing.ts';
import { type Area, cycle, type Picture, states, still } from '../core/picture.ts';
import { drawLeaf } from '../nature/foliage.ts';
import {
  FAIR_SKY,
  FAIR_STREET,
  RAIN_SKY,
  RAIN_STREET,
  SKY_WIDTH,
  TOWN_SPRITES,
} from '../rooms/town/davi-town.ts';
import {
  drawBall,
  drawBench,
  drawBranch,
  drawBuck,
  drawButterfly,
  drawGarbage,
  drawLitterBin,
  drawPlaneTree,
  drawRainbow,
  drawStreetLamp,
} from '../rooms/town/town-things.ts';

/**
 * Gathers the town's pictures under the names by which they are looked up, with the sprites that
 * some of them place. Most entries wrap a ready drawing in still or states, where the position in
 * the list becomes the animation number. The butterflies share this helper, which draws four wing
 * phases, 0 to 0.75, in 0.45 seconds and varies only the colour.
 */
const butterfly = (colour: string): Picture => ({
  size: [60, 60],
  animations: { 0: cycle(4, 0.45, (phase) => drawButterfly(colour, phase)) },
});

/**
 * Both leaves sit near the bottom of the ball's 70 by 70 box. The string must follow drawBall()
 * when joined, since SVG paints later elements over earlier ones.
 */
const leavesOverBall =
  placed(12, 66, drawLeaf(26, 9, 20, '#6ab552')) + placed(58, 68, drawLeaf(24, 8, -34, '#5fae4d'));

/**
 * Sky and street both list fair weather first and rain second, so state 1 means rain in each;
 * reordering one list would break the match. In the lit street lamp both glows centre on x = 40,
 * the middle of the 80 wide box (-200 + 480 / 2 and -20 + 120 / 2). The large one comes before the
 * lamp and shines behind it, the small one comes after and lies over it.
 */
const area: Area = {
  sprites: TOWN_SPRITES,
  pictures: {
    TUTCIELO: states(SKY_WIDTH, 720, [FAIR_SKY, RAIN_SKY]),
    TUTCASE: states(1920, 720, [FAIR_STREET, RAIN_STREET]),
    TUTALBERO: still(420, 530, drawPlaneTree()),
    PALLONE: states(
      70,
      70,
      [drawBall() + leavesOverBall, drawBall(), placed(35, 68, contactShadow(32)) + drawBall()],
      { margin: 8 },
    ),
    BUCK: { size: [130, 180], animations: { 0: cycle(6, 0.9, drawBuck) } },
    PANCHINA: still(260, 210, drawBench()),
    BIRRA: states(100, 110, [drawGarbage(), drawGarbage(true)]),
    RAMO: states(150, 158, [drawBranch(), drawBranch(true)], { margin: 20 }),
    LAMPIONCINO: states(80, 520, [
      drawStreetLamp(false),
      [
        { sprite: 'glow', x: -200, y: -162, width: 480, height: 480, tint: '#ffe08a', opacity: 0.6 },
        drawStreetLamp(true),
        { sprite: 'glow', x: -20, y: 2, width: 120, height: 120, tint: '#fff3c0', opacity: 0.7 },
      ],
    ]),
    CESTINO: still(90, 250, drawLitterBin()),
    PPTUT1: states(280, 280, [
      [{ sprite: 'frontFence', x: 0, y: -80, height: 360 }],
      [{ sprite: 'frontFence', x: 0, y: -80, height: 360, tint: '#a9b8cc' }],
    ]),
    PPTUT2: states(320, 170, [
      [{ sprite: 'frontTwigs', x: -50, y: 0 }],
      [{ sprite: 'frontTwigs', x: -50, y: 0, tint: '#a9b8cc' }],
    ]),
    PIOGGIA: still(640, 720, [{ sprite: 'farRain', x: 0, y: 0 }]),
    PIOGGIAB: still(640, 720, [{ sprite: 'nearRain', x: 0, y: 0 }]),
    FARFALLA: butterfly('#f2b632'),
    FARFALLA2: butterfly('#5aa2e0'),
    FARFALLA3: butterfly('#f4eee0'),
    ARCOBALENO: still(400, 200, drawRainbow(), { detail: 1 }),
  },
};
export default area;
