// The laboratories' lobby: its background as data, and the looks of everything in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { capsuleSigns, drawGlassDoor, drawLabDoor } from './lab-doors.ts';
import { LAB_HALL_SET } from './lab-hall-set.ts';
import {
  drawElevatorShaft,
  drawGrassyLockers,
  drawGrate,
  drawLabSign,
  drawOpenGrate,
  drawPuddle,
  drawTornNotice,
} from './lab-hall-things.ts';

/**
 * Puts the lobby together from its set, the shared light sprites and the drawn things. The
 * background is a list of placements that name sprites by key, painted in the order given, and the
 * table of pictures gives every object its size, margin and animations. Drawings that stand still
 * are made when the module loads, while moving ones are handed to `cycle` as functions of the
 * phase.
 */
export const LAB_HALL_SPRITES = { ...LAB_HALL_SET, ...LIGHTS };
/**
 * Taken from the merged table, so a sprite name that is not in it fails to compile.
 */
type Pieces = Placement<keyof typeof LAB_HALL_SPRITES>[];

const WIDTH = 1920;
const DAY = '#fff3c4';

/**
 * Order is depth: wall, cracks and slime, columns, then light and shade over them. The hole in the
 * ceiling comes after the dark fade, so it stays bright. Seven fields are needed because the first
 * starts at -90: six would end at 1830, short of 1920.
 */
const background: Pieces = [
  { sprite: 'lobbyStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 7 }, (_, i): Pieces[number] => ({ sprite: 'fields', x: i * 320 - 90, y: 100 })),
  { sprite: 'goldName', x: 1236, y: 308, opacity: 0.9 },
  { sprite: 'crackA', x: 612, y: 104 },
  { sprite: 'crackB', x: 1080, y: 100 },
  { sprite: 'crackA', x: 1800, y: 150, mirror: true },
  { sprite: 'slimeRunA', x: 1020, y: 98 },
  { sprite: 'slimeRunB', x: 1440, y: 98 },
  { sprite: 'slimeRunB', x: 226, y: 98, mirror: true, height: 180 },
  { sprite: 'slimeRunA', x: 1800, y: 98, mirror: true },
  ...[690, 1172, 1592].map((x): Pieces[number] => ({ sprite: 'column', x: x - 42, y: 92 })),
  { sprite: 'rubble', x: 1300, y: 540 },
  { sprite: 'rubble', x: 586, y: 548, width: 150, height: 40, mirror: true },
  ...[0, 560, 1240].map((x): Pieces[number] => ({
    sprite: 'glow',
    x: x - 80,
    y: 240,
    width: 820,
    height: 420,
    tint: '#ffeac4',
    opacity: 0.34,
  })),
  { sprite: 'glow', x: 820, y: 350, width: 400, height: 330, tint: '#d0f29a', opacity: 0.4 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 210, opacity: 0.42 },
  { sprite: 'brokenCeiling', x: 674, y: 0 },
  { sprite: 'cone', x: 580, y: 40, width: 480, height: 600, tint: DAY, opacity: 0.7 },
  { sprite: 'glow', x: 560, y: 576, width: 520, height: 120, tint: DAY, opacity: 0.55 },
  { sprite: 'fade', x: 0, y: 0, width: 170, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 150, y: 0, width: 150, height: 720, opacity: 0.4, mirror: true },
];

/**
 * Margins make room for what leaves the box. The open grate hangs down to about 222 in a picture
 * 30 high, hence its 200. Animation 0 of the grate drips, 1 is the single frame with the leaf
 * hanging open.
 */
export const LAB_HALL_PICTURES: Record<string, Picture> = {
  FONDOLABHALL: still(WIDTH, 720, background),
  PORTALABEX: still(150, 380, drawGlassDoor(capsuleSigns(3))),
  PORTAASCC5: { size: [200, 430], animations: { 0: cycle(4, 2.4, drawElevatorShaft) } },
  SIGNELOUT: { size: [100, 130], margin: 20, animations: { 0: cycle(4, 2, drawTornNotice) } },
  ARMADIETTIC5: still(160, 340, drawGrassyLockers(), { margin: 50 }),
  POZZAC5: { size: [180, 70], margin: 60, animations: { 0: cycle(6, 1.8, drawPuddle) } },
  GRATAC5: {
    size: [240, 30],
    margin: 200,
    animations: { 0: cycle(4, 1.6, drawGrate), 1: { frames: [drawOpenGrate()] } },
  },
  LHX: still(200, 110, drawLabSign()),
  PORTALABSIN: still(150, 380, drawLabDoor(true)),
};
