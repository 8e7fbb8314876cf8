// A street of Harsh Town at dusk, with Tolvan's van.
import { placed } from '../core/drawing.ts';
import { type Area, cycle, still, withDetail } from '../core/picture.ts';
import { BRICKS, drawBricks } from '../rooms/bricks.ts';
import {
  drawBalconyBlock,
  drawGreyBlock,
  drawShopBlock,
  drawWallBase,
  drawWallTop,
} from '../rooms/street/blocks.ts';
import {
  ASPHALT,
  DISTANT_TOWN,
  drawYellowLine,
  EVENING_SKY,
  PAVEMENT,
  STREET_SPRITES,
  STREET_WIDTH,
} from '../rooms/street/evening.ts';
import {
  drawCrossing,
  drawDrivingCar,
  drawDuskTree,
  drawFrontDoor,
  drawGraffito,
  drawLamp,
  drawLampLight,
  drawLawn,
  drawParkedCar,
  drawRise,
  drawTopiary,
  signalFrames,
} from '../rooms/street/things.ts';
import { drawVan } from '../story/arrival.ts';

/**
 * Builds the street from still pictures, with a traffic light and a car as the animated ones. Wide
 * things are made by repeating a small sprite, so the tile sizes in these lists must agree with
 * the pictures that use them. Here four brick tiles fill the wall of 460 by 380: two columns of
 * 230, and two rows of 180 that start at 20 and end at 380.
 */
const bricks = [0, 1].flatMap((column) =>
  [0, 1].map((row) => ({
    sprite: 'bricks',
    x: column * 230,
    y: 20 + row * 180,
    width: 230,
    height: 180,
  })),
);
/**
 * The tiles stand 200 apart but are 204 wide, so neighbours overlap by 4 and no gap shows between
 * them. The last runs from 800 to 1004, just past the edge of the 1000 wide park.
 */
const hedges = [0, 1, 2, 3, 4].map((i) => ({
  sprite: 'hedge',
  x: i * 200,
  y: 152,
  width: 204,
  tint: '#b3a6c9',
}));
/**
 * The street's width should be a multiple of 320, because a fractional length is cut down: 1000
 * would give three tiles and leave the last 40 bare.
 */
const yellowLine = Array.from({ length: STREET_WIDTH / 320 }, (_, i) => ({
  sprite: 'yellowLine',
  x: i * 320,
  y: 0,
}));

/**
 * Both tiles that are added here must keep the names used in the lists above. In the wall, the
 * bricks come after its base and before its top.
 */
const area: Area = {
  sprites: { ...STREET_SPRITES, yellowLine: drawYellowLine(), bricks: { ...BRICKS, ...drawBricks() } },
  pictures: withDetail(1.25, {
    SFSTREET: still(STREET_WIDTH, 720, DISTANT_TOWN),
    CIELOSTREET: still(STREET_WIDTH, 360, EVENING_SKY),
    COND1: still(560, 500, drawGreyBlock(), { detail: 1 }),
    COND2: still(600, 540, drawBalconyBlock(), { detail: 1 }),
    COND3: still(560, 500, drawShopBlock(), { detail: 1 }),
    PORTA1: still(150, 230, drawFrontDoor(), { margin: 8 }),
    LAMPIONE: still(90, 430, drawLamp(), { margin: 8 }),
    LUCELAMP: still(310, 400, drawLampLight(), { detail: 0.5, margin: 50 }),
    // His van is parked before him: its wheels stand on the asphalt, below its box.
    FURGONE: still(420, 200, placed(206, 246, drawVan(false), { scale: 1.28 }), { margin: 60 }),
    MURO: still(460, 380, [drawWallBase(), ...bricks, drawWallTop()], { margin: 8 }),
    GRAFFITO: still(260, 100, drawGraffito(), { margin: 8 }),
    PARCO: still(1000, 310, [drawTopiary(), ...hedges, drawLawn()], { detail: 1 }),
    ALBERO: still(300, 380, drawDuskTree()),
    SEMAFORO: { size: [70, 440], animations: { 0: { frames: signalFrames(), seconds: 7 } }, margin: 64 },
    STRISCE: still(280, 100, drawCrossing(), { margin: 8 }),
    STREETMARCIA: still(STREET_WIDTH, 50, PAVEMENT),
    STREETYELLOW: still(STREET_WIDTH, 10, yellowLine),
    STRADACX: still(STREET_WIDTH, 110, ASPHALT),
    STREETSALITA: still(360, 80, drawRise(), { margin: 50 }),
    MACCHINAPP: {
      size: [420, 180],
      animations: { 0: cycle(2, 0.12, drawDrivingCar), 1: { frames: [drawParkedCar()] } },
      margin: 110,
    },
  }),
};
export default area;
