// The snow of the mountain, and who lives in it.
import { type Area, cycle, still, withDetail } from '../core/picture.ts';
import {
  drawGlidingCondor,
  drawNut,
  drawPassingCondor,
  drawPenguin,
  drawWalrus,
} from '../rooms/mountain/animals.ts';
import {
  GROUND_WIDTH,
  MOUNTAIN_SPRITES,
  MOUNTAINS,
  MOUNTAINS_WIDTH,
  SNOW_GROUND,
} from '../rooms/mountain/snow-room.ts';
import {
  BROKEN_FIR,
  bowingFir,
  drawChair,
  drawFlake,
  drawHut,
  drawIgloo,
  drawPylon,
  watchedFir,
  YOUNG_FIR,
} from '../rooms/mountain/snow-things.ts';

/**
 * Lists the scenery and animals of the mountain, with 1.25 as the common detail; the hut, the
 * penguin, the nut and the snowflakes state their own. The two gliding condors share one drawing:
 * CONDOR3 passes true as its second argument, and CONDOR goes through an arrow that hands over the
 * phase alone, so that argument stays unset. Each snowflake is drawn with the size of its picture,
 * 8 in 8 by 8 and 5 in 5 by 5, and the two numbers must change together. The widths of backdrop
 * and ground come from the room's own constants.
 */
const area: Area = {
  sprites: MOUNTAIN_SPRITES,
  pictures: withDetail(1.25, {
    WHITEBK: still(MOUNTAINS_WIDTH, 940, MOUNTAINS),
    BASESOTTO: still(GROUND_WIDTH, 220, SNOW_GROUND),
    /** 0 is watched, 1 bows to him, 2 is young, 3 is broken. */
    ABETE: {
      size: [260, 420],
      animations: {
        0: watchedFir(),
        1: bowingFir(),
        2: { frames: [YOUNG_FIR] },
        3: { frames: [BROKEN_FIR] },
      },
      margin: 70,
    },
    PILONE: still(200, 390, drawPylon(), { margin: 10 }),
    SEGGIOVIA: { size: [160, 190], animations: { 0: cycle(6, 4, drawChair) }, margin: 16 },
    FUNE: still(1200, 60, [{ sprite: 'cable', x: 0, y: 0 }]),
    BAITA: { size: [380, 300], animations: { 0: cycle(4, 1.6, drawHut) }, margin: 40, detail: 1 },
    TANAPINGUINO: still(340, 230, drawIgloo(), { margin: 50 }),
    PINGUINO: { size: [80, 100], animations: { 0: cycle(6, 1.5, drawPenguin) }, margin: 16, detail: 1.5 },
    TRICHECO: { size: [340, 180], animations: { 0: cycle(6, 3, drawWalrus) }, margin: 10 },
    CONDOR: {
      size: [240, 100],
      animations: { 0: cycle(6, 2, (phase) => drawGlidingCondor(phase)) },
      margin: 20,
    },
    CONDOR2: { size: [240, 100], animations: { 0: cycle(6, 2, drawPassingCondor) }, margin: 20 },
    CONDOR3: {
      size: [240, 100],
      animations: { 0: cycle(6, 2, (phase) => drawGlidingCondor(phase, true)) },
      margin: 20,
    },
    NUT: still(50, 50, drawNut(), { detail: 1.5 }),
    NEVE: still(8, 8, drawFlake(8), { detail: 2 }),
    NEVE2: still(5, 5, drawFlake(5), { detail: 2 }),
  }),
};
export default area;
