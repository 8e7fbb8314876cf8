// The operating room: its background as data, and the looks of everything in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET } from '../corridor-set.ts';
import { looksOfLocker } from '../lockers.ts';
import { doubleDoorWith } from './clinic-doors.ts';
import { OPERATING_SET } from './operating-set.ts';
import {
  CABINET,
  drawBigMonitor,
  drawLonelyPlant,
  drawOperatingTable,
  drawSafe,
  drawXray,
} from './operating-things.ts';
import { RESTROOM_SET } from './restroom-set.ts';

/**
 * Taken singly, so that the room's list of sprites holds no more of the corridor than it uses.
 */
const { pillar, vent } = CORRIDOR_SET;

/**
 * The tiles are borrowed from the restroom and stay outside withDetail, which is applied to this
 * room's own set only. The keys of this object are the names that the background may use.
 */
export const OPERATING_SPRITES = {
  ...withDetail(0.9, OPERATING_SET),
  tilesSpotless: RESTROOM_SET.tilesSpotless,
  ...LIGHTS,
  pillar,
  vent,
};
/**
 * A piece that names a sprite missing from the object above fails to compile.
 */
type Pieces = Placement<keyof typeof OPERATING_SPRITES>[];

/**
 * Seven tile panels start at 0, 320 and so on up to 1920, which leaves 280 for the last one. A
 * much wider room would need an eighth.
 */
const WIDTH = 2200;
/**
 * Shared by the glows over the table, so that lamps and lit floor keep one tone.
 */
const COLD = '#e3fff6';

/**
 * Painted from back to front, with every second tile panel mirrored to hide the repeat. The lamps
 * come after the ceiling's fade, so they stay bright, and their additive glows come after the
 * lamps. The first lamp's dish is centred at 904 + 96 = 1000, and so is its glow, 880 + 120. The
 * second lamp and its glow are both shifted by 244 to the right and 14 up; keep the pairs together
 * when moving them.
 */
const background: Pieces = [
  { sprite: 'operatingStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 7 }, (_, i): Pieces[number] => ({
    sprite: 'tilesSpotless',
    x: i * 320,
    y: 100,
    mirror: i % 2 === 1,
    tint: '#c9f0d6',
    opacity: 0.8,
  })),
  { sprite: 'vent', x: 1668, y: 100 },
  { sprite: 'stain', x: 850, y: 440 },
  { sprite: 'instruments', x: 848, y: 240 },
  { sprite: 'dollar', x: 982, y: 232 },
  { sprite: 'lightBox', x: 1492, y: 224 },
  ...[366, 1806].map((x): Pieces[number] => ({ sprite: 'pillar', x: x - 32, y: 0, tint: '#e3fff2' })),
  { sprite: 'cone', x: 30, y: 110, width: 420, height: 480, tint: '#fff6d0', opacity: 0.36 },
  { sprite: 'glow', x: 560, y: 60, width: 1100, height: 560, tint: COLD, opacity: 0.55 },
  { sprite: 'glow', x: 760, y: 570, width: 720, height: 140, tint: COLD, opacity: 0.6 },
  { sprite: 'glow', x: 1420, y: 180, width: 330, height: 260, tint: '#d3fbff', opacity: 0.5 },
  { sprite: 'cone', x: 1760, y: 110, width: 420, height: 480, tint: '#fff6d0', opacity: 0.36 },
  { sprite: 'floorDrain', x: 1268, y: 586 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 240, opacity: 0.5 },
  { sprite: 'operatingLamp', x: 904, y: 64 },
  { sprite: 'operatingLamp', x: 1148, y: 50, mirror: true },
  { sprite: 'glow', x: 880, y: 120, width: 240, height: 120, tint: COLD, opacity: 0.34, blend: 'add' },
  { sprite: 'glow', x: 1124, y: 106, width: 240, height: 120, tint: COLD, opacity: 0.34, blend: 'add' },
  { sprite: 'fade', x: 0, y: 0, width: 190, height: 720, opacity: 0.5 },
  { sprite: 'fade', x: WIDTH - 190, y: 0, width: 190, height: 720, opacity: 0.5, mirror: true },
];

/** It hangs from the ceiling, so it looks the same wherever it has swung. */
const monitor = cycle(4, 1.2, drawBigMonitor);

/**
 * The monitor uses one animation for both its states, and its margin of 224 is exactly how far
 * drawBigMonitor runs the arm above the picture. The safe's looks are listed as shut, full, money,
 * and that order must stay in step with the states. The plant needs a margin because its head
 * sways. The operating light is built from background sprites, not from a drawing, and its first
 * cone starts 30 left of the picture.
 */
export const OPERATING_PICTURES = {
  FONDOSALAOP: still(WIDTH, 720, background),
  PORTASERVIZIOP: doubleDoorWith('headerWay'),
  RADIOGRAFIA: still(200, 340, drawXray(), { margin: 8 }),
  ARMADIETTOOP: states(130, 350, looksOfLocker(CABINET), { margin: 14 }),
  LETTINOOP: still(260, 200, drawOperatingTable(), { margin: 8 }),
  MONITOROP: { size: [220, 240], animations: { 0: monitor, 1: monitor }, margin: 224 },
  CASSAFORTE: states(120, 120, [drawSafe('shut'), drawSafe('full'), drawSafe('money')], { margin: 16 }),
  PIANTAVASO: { size: [120, 230], animations: { 0: cycle(6, 4.2, drawLonelyPlant) }, margin: 16 },
  PORTACORSIEOP: doubleDoorWith('headerBed', [{ sprite: 'pushBar', x: 20, y: 194 }]),
  LUCISALAOP2: still(500, 480, [
    { sprite: 'cone', x: -30, y: 40, width: 300, height: 440, tint: '#f2fffc', opacity: 0.5 },
    { sprite: 'cone', x: 210, y: 30, width: 300, height: 450, tint: '#f2fffc', opacity: 0.5 },
    { sprite: 'glow', x: 20, y: 280, width: 460, height: 200, tint: '#f2fffc', opacity: 0.36 },
  ]),
} satisfies Record<string, Picture>;
