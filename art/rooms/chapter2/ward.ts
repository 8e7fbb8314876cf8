// The ward: its background as data, and the looks of everything in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, states, still, stillOf, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET } from '../corridor-set.ts';
import { drawCamera } from '../corridor-things.ts';
import { doubleDoorWith } from './clinic-doors.ts';
import { WARD_SET } from './ward-set.ts';
import {
  drawCoveredBed,
  drawDeadPatient,
  drawDrip,
  drawEmptyBed,
  drawExitSign,
  drawHeartMonitor,
  drawPatient,
  drawPotBed,
  drawWardClock,
} from './ward-things.ts';

/**
 * These two become pictures of their own below. Taking them out here keeps them from being names
 * that the background can place.
 */
const { wallEdge, frontTrolley, ...set } = WARD_SET;
const { windowLight } = CORRIDOR_SET;

/**
 * The detail of 0.9 is given to the ward's own set alone. The lights and the corridor's window
 * light are spread in afterwards as they are, and would win if a name occurred twice.
 */
export const WARD_SPRITES = { ...withDetail(0.9, set), ...LIGHTS, windowLight };
/**
 * Ties every `sprite` to a key of WARD_SPRITES, so a misspelt name fails to compile.
 */
type Pieces = Placement<keyof typeof WARD_SPRITES>[];

/**
 * Six papers of 320 fill it exactly. Another width needs another number of entries in PAPERS.
 */
const WIDTH = 1920;

/** The paper is as new beside the door and wild beside the patient. */
const PAPERS = ['paperWild', 'paperGrown', 'paperGrown', 'paperNew', 'paperNew', 'paperNew'] as const;

/**
 * The list goes from the wall to the things before it, then to the glows and at last to the dark
 * edges. The right-hand fade is the left one mirrored and set 170 in from the edge.
 */
const background: Pieces = [
  { sprite: 'wardStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...PAPERS.map((sprite, i): Pieces[number] => ({ sprite, x: i * 320, y: 100 })),
  { sprite: 'blinds', x: 596, y: 178 },
  { sprite: 'blinds', x: 1290, y: 178 },
  { sprite: 'curtainRail', x: 0, y: 152, width: WIDTH, height: 12 },
  ...[466, 912, 1210].map((x): Pieces[number] => ({ sprite: 'curtain', x, y: 156 })),
  { sprite: 'wheelchair', x: 1350, y: 348 },
  { sprite: 'glow', x: 420, y: 60, width: 640, height: 520, tint: '#f2ffd8', opacity: 0.5 },
  { sprite: 'glow', x: 40, y: 200, width: 460, height: 420, tint: '#f6ffe4', opacity: 0.42 },
  { sprite: 'glow', x: 1180, y: 90, width: 560, height: 480, tint: '#f2ffd8', opacity: 0.36 },
  { sprite: 'windowLight', x: 430, y: 582, opacity: 0.6 },
  { sprite: 'windowLight', x: 1130, y: 582, opacity: 0.5 },
  { sprite: 'doctorShadow', x: 92, y: 186, opacity: 0.46 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 220, opacity: 0.42 },
  { sprite: 'fade', x: 0, y: 0, width: 170, height: 720, opacity: 0.42 },
  { sprite: 'fade', x: WIDTH - 170, y: 0, width: 170, height: 720, opacity: 0.42, mirror: true },
];

/**
 * The number of an animation is the state it shows. In HEART, LETTO2 and FLEBO state 1 is the end:
 * flat line, dead patient, empty bag, each a single frame. HEART also has 2 for the missed beat.
 * `satisfies` checks the entries and still keeps their exact keys.
 */
export const WARD_PICTURES = {
  FONDOCORSIE: still(WIDTH, 720, background),
  OSPEDALESXINT: stillOf(wallEdge),
  HEART: {
    size: [100, 130],
    animations: {
      0: cycle(6, 0.9, (phase) => drawHeartMonitor(phase, 'beats')),
      1: { frames: [drawHeartMonitor(0, 'flat')] },
      2: cycle(4, 0.4, (phase) => drawHeartMonitor(phase, 'misses')),
    },
  },
  LETTO2: {
    size: [150, 230],
    animations: { 0: cycle(6, 3.6, drawPatient), 1: { frames: [drawDeadPatient()] } },
    margin: 14,
  },
  FLEBO: {
    size: [70, 350],
    animations: { 0: cycle(4, 1.2, (phase) => drawDrip(0.8, phase)), 1: { frames: [drawDrip(0)] } },
    margin: 24,
  },
  LETTO1: still(150, 230, drawEmptyBed(), { margin: 6 }),
  LETTO3: still(150, 230, drawPotBed(), { margin: 6 }),
  LETTO4: still(150, 230, drawCoveredBed(), { margin: 14 }),
  OROLOGIOCORSIE: { size: [90, 90], animations: { 0: cycle(2, 2, (_, i) => drawWardClock(i)) } },
  TELECAMERA2: { size: [120, 90], animations: { 0: cycle(2, 2, (_, i) => drawCamera(i === 0)) } },
  PORTAOSPEDALE2: doubleDoorWith('headerWay'),
  EXIT: states(100, 50, [drawExitSign()], { margin: 6 }),
  PPCORSIE: stillOf(frontTrolley),
} satisfies Record<string, Picture>;
