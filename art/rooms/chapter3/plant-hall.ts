// The stage of the mouth plant: the stretch of the processing hall in which it grows, one view wide.
import { placed } from '../../core/drawing.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawMouthPlant, type PlantState, waking } from '../../foes/mouth-plant.ts';
import { PROCESSING_SPRITES, WALL_FOOT } from './processing-set.ts';

/** Frame of the plant: its ground point stands at 270, 470. */
const PLANT_FRAME = { width: 500, height: 490, x: 270, y: 470 };

/**
 * Moves the plant so that its own 0,0 lands on the ground point of the frame. The drawing then
 * sits in a box with a corner at the top left, like every other sprite, and PLANT_HALL takes the
 * same offset off again when it places it.
 */
const plantFrame = (state: PlantState): Drawing => ({
  width: PLANT_FRAME.width,
  height: PLANT_FRAME.height,
  content: placed(PLANT_FRAME.x, PLANT_FRAME.y, drawMouthPlant(state)),
});

export const PLANT_HALL_SPRITES = { ...PROCESSING_SPRITES, mouthPlant: plantFrame(waking(1)) };
type Thing = Placement<keyof typeof PLANT_HALL_SPRITES>;

const WIDTH = 1280;
/**
 * Ground point of the plant in the room, 58 px below WALL_FOOT and so on the floor. With the
 * frame's 270, 470 taken off, the sprite's corner comes to 660, 162. The two green glows take only
 * their x from here; their heights are fixed and have to be moved by hand.
 */
const PLANT = { x: 930, y: 632 };

/**
 * Six bays of 220 px run from -6 to 1314 and so cover the 1280 px of the room; five would stop at
 * 1094. The tanks are 150 px wide, which puts their middles at 121, 329 and 543. The light list
 * repeats these numbers, so a tank that moves needs its glow moved too.
 */
const wall: Thing[] = [
  { sprite: 'strip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 6 }, (_, i): Thing => ({ sprite: 'bay', x: i * 220 - 6, y: 0 })),
  { sprite: 'sleeperTank', x: 46, y: WALL_FOOT - 426 },
  { sprite: 'sleeperTank', x: 254, y: WALL_FOOT - 426 },
  { sprite: 'seedlingTank', x: 468, y: WALL_FOOT - 426, mirror: true },
  ...Array.from(
    { length: 4 },
    (_, i): Thing => ({
      sprite: 'hazard',
      x: i * 320,
      y: WALL_FOOT + 5,
    }),
  ),
];

const lampAt = (x: number, y: number): Thing[] => [
  { sprite: 'glow', x: x - 100, y: y - 100, width: 200, height: 200, tint: '#ff8a3a', opacity: 0.6 },
  { sprite: 'warningLamp', x: x - 24, y: y - 22 },
];

/** Green from the tanks and from the plant's throat, orange from the warning lamps. */
const light: Thing[] = [
  ...[121, 329, 543].map(
    (x): Thing => ({
      sprite: 'glow',
      x: x - 190,
      y: 200,
      width: 380,
      height: 420,
      tint: '#a7d957',
      opacity: 0.2,
    }),
  ),
  { sprite: 'cone', x: 40, y: -40, width: 420, height: 660, tint: '#b9f0a0', opacity: 0.22 },
  { sprite: 'cone', x: 420, y: -40, width: 380, height: 660, tint: '#b9f0a0', opacity: 0.18 },
  { sprite: 'glow', x: PLANT.x - 460, y: -110, width: 860, height: 860, tint: '#9ade4a', opacity: 0.36 },
  { sprite: 'glow', x: PLANT.x - 380, y: 590, width: 700, height: 110, tint: '#b6f23c', opacity: 0.45 },
  ...lampAt(672, 208),
  ...lampAt(1206, 196),
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 220, opacity: 0.7 },
];

const front: Thing[] = [
  { sprite: 'spores', x: 0, y: 120 },
  { sprite: 'spores', x: 640, y: 100, mirror: true },
  { sprite: 'fade', x: 0, y: 0, width: 240, height: 720, opacity: 0.6 },
  { sprite: 'fade', x: WIDTH - 200, y: 0, width: 200, height: 720, opacity: 0.6, mirror: true },
  { sprite: 'frontRoot', x: -40, y: 520 },
  { sprite: 'frontRoot', x: 1110, y: -70, mirror: true },
];

/**
 * The list runs from back to front: the glows come before the plant and lie behind it, while
 * spores, fades and roots come after it and cover it.
 */
export const PLANT_HALL: Thing[] = [
  ...wall,
  ...light,
  { sprite: 'mouthPlant', x: PLANT.x - PLANT_FRAME.x, y: PLANT.y - PLANT_FRAME.y },
  ...front,
];
