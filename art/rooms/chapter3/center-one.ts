// Center One, the first hall of the processing floor: its background as data, and the looks of what stands there.
import { placed } from '../../core/drawing.ts';
import { cycle, type Picture, type Piece, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CENTER_ONE_SET, PLATES } from './center-one-set.ts';
import {
  drawBarrelStack,
  drawGrate,
  drawHallLiftLeaf,
  drawLiftFrame,
  drawLiftReader,
  drawMannequin,
  drawReader,
  drawSparks,
  drawSteps,
  drawVaultGate,
  drawVaultLamp,
  HALL_LIFT_LEAF,
} from './center-one-things.ts';
import { PROCESSING_SPRITES, WALL_FOOT } from './processing-set.ts';
import { CEILING_LAMP, DIAMOND_LAMP } from './processing-things.ts';

/**
 * Gathers the sprites this hall may use, lays them out as a background, and pairs each thing in
 * the hall with its looks. The sprite table comes first because its keys type the background's
 * placements, so a misspelt sprite name fails to compile. Small helpers turn one position into a
 * thing with its glow, and the background list spreads their results between wall, haze and edge
 * fades. The lift frame and the gate are drawn once and shared by the states that differ in lamps
 * or doors.
 */
const { strip, bay, hazard, sleeperTank, seedlingTank, warningLamp, spores, glow, cone, fade, fadeDown } =
  PROCESSING_SPRITES;

/**
 * Later entries win. The spores keep their shared drawing but get detail 0.5, and a key in the
 * hall's own set would replace a shared sprite of the same name.
 */
export const CENTER_ONE_SPRITES = {
  strip,
  bay,
  hazard,
  sleeperTank,
  seedlingTank,
  warningLamp,
  spores: { ...spores, detail: 0.5 },
  glow,
  cone,
  fade,
  fadeDown,
  ...withDetail(1, CENTER_ONE_SET),
  hallLiftLeaf: { ...HALL_LIFT_LEAF, content: drawHallLiftLeaf() },
};
type Pieces = Placement<keyof typeof CENTER_ONE_SPRITES>[];

const WIDTH = 2200;

/**
 * The tank's top hangs 426 above the wall foot, while its glow has a fixed height on the wall, so
 * moving the foot would part them. A tank at 1206 gets a glow from 1091 to 1471, centred on 1281.
 */
const tankAt = (x: number, sprite: 'sleeperTank' | 'seedlingTank', mirror = false): Pieces => [
  { sprite, x, y: WALL_FOOT - 426, mirror },
  { sprite: 'glow', x: x - 115, y: 200, width: 380, height: 420, tint: '#b9e86a', opacity: 0.24 },
];

/**
 * Here x and y are the middle of the light, not a corner: half the glow's 200 is taken off both
 * ways.
 */
const warning = (x: number, y: number): Pieces => [
  { sprite: 'glow', x: x - 100, y: y - 100, width: 200, height: 200, tint: '#ff8a3a', opacity: 0.5 },
  { sprite: 'warningLamp', x: x - 24, y: y - 22 },
];

/**
 * The strips of hazard marking step by 320, so the seventh starts at 1920 and its step reaches
 * 2240, past the hall's 2200. Six would reach no further than 1920.
 */
const background: Pieces = [
  { sprite: 'strip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 7 }, (_, i): Pieces[number] => ({
    sprite: 'plates',
    x: i * PLATES.width,
    y: PLATES.top,
    mirror: i % 3 === 1,
  })),
  { sprite: 'ceilingPipes', x: 0, y: 96, width: WIDTH, height: 74 },
  { sprite: 'riser', x: 244, y: 0 },
  { sprite: 'riser', x: 1050, y: 0, mirror: true },
  { sprite: 'bentPlate', x: 480, y: 362 },
  ...tankAt(1206, 'seedlingTank'),
  ...tankAt(1746, 'sleeperTank'),
  { sprite: 'riser', x: 2122, y: 0 },
  ...Array.from({ length: 7 }, (_, i): Pieces[number] => ({
    sprite: 'hazard',
    x: i * 320,
    y: WALL_FOOT + 5,
  })),
  { sprite: 'drain', x: 1123, y: 602 },
  // Behind the hero the hall is hazy, never dark.
  ...[320, 900, 1500, 2060].map((x): Pieces[number] => ({
    sprite: 'glow',
    x: x - 420,
    y: 250,
    width: 840,
    height: 420,
    tint: '#b9b6ff',
    opacity: 0.3,
  })),
  { sprite: 'glow', x: 1180, y: 60, width: 760, height: 720, tint: '#a9e64a', opacity: 0.3 },
  { sprite: 'glow', x: 1220, y: 590, width: 660, height: 110, tint: '#b6f23c', opacity: 0.35 },
  { sprite: 'steam', x: 420, y: 330 },
  { sprite: 'steam', x: 1880, y: 380, mirror: true },
  ...warning(660, 216),
  ...warning(1944, 232),
  { sprite: 'spores', x: 1250, y: 130 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 230, opacity: 0.6 },
  { sprite: 'fade', x: 0, y: 0, width: 120, height: 720, opacity: 0.45 },
  { sprite: 'fade', x: WIDTH - 120, y: 0, width: 120, height: 720, opacity: 0.45, mirror: true },
];

const LIFT = drawLiftFrame();
/**
 * The outer edges stay at 14 and 116 whatever the width, so the leaves draw back into the frame.
 * At width 9 they cover 14 to 23 and 107 to 116, which leaves 84 open between them.
 */
const leaves = (width: number): Piece[] => [
  { sprite: 'hallLiftLeaf', x: 14, y: 70, width },
  { sprite: 'hallLiftLeaf', x: 116 - width, y: 70, width, mirror: true },
];
const GATE = drawVaultGate();

/**
 * The check with satisfies holds every entry to Picture yet keeps the exact names as keys.
 */
export const CENTER_ONE_PICTURES = {
  FONDOPISCINE: still(WIDTH, 720, background),
  LUCICAP3: CEILING_LAMP,
  NEONPISCINE: DIAMOND_LAMP,
  PORTATORNAASC: states(150, 380, [
    [LIFT, ...leaves(HALL_LIFT_LEAF.width), drawLiftReader('red')],
    [LIFT, ...leaves(9), drawLiftReader('green')],
  ]),
  MANICHINO: states(120, 300, [drawMannequin(true), drawMannequin(false)], { margin: 8 }),
  PORTAPC2: states(
    360,
    460,
    [
      [GATE, drawVaultLamp('red')],
      [GATE, drawVaultLamp('green')],
    ],
    { margin: 8 },
  ),
  FPSCANNER: states(70, 100, [0, 1, 2, 3, 4, 5].map(drawReader), { margin: 30 }),
  SCINTILLE: { size: [90, 120], animations: { 0: cycle(6, 2, drawSparks) }, margin: 24 },
  BARILI: still(130, 160, drawBarrelStack(), { margin: 10 }),
  // Its size is where feet find a hold: less than the steps are wide, or he would stand on air beside them.
  GRADINI: still(140, 90, placed(-30, 0, drawSteps()), { margin: 42 }),
  PORTAVASCHE: states(160, 330, [drawGrate(false), drawGrate(true)], { margin: 24 }),
} satisfies Record<string, Picture>;
