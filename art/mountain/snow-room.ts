// The snow room as data: the mountains far away, and the ground on which everybody walks.
import type { Placement } from '../rooms/room.ts';
import { TOWN_SET_SPRITES } from '../rooms/town-set.ts';
import { GROUND, SNOW_SPRITES } from './snow-set.ts';

const { glow, cloud } = TOWN_SET_SPRITES;
export const MOUNTAIN_SPRITES = { ...SNOW_SPRITES, glow, cloud };
type Piece = Placement<keyof typeof MOUNTAIN_SPRITES>;

export const MOUNTAINS_WIDTH = 6000;
/** Where the range stands and where the fields before it end. */
const [RANGE_FOOT, FIELDS_FOOT] = [700, 830];
const every = (step: number, width: number, lay: (x: number) => Piece): Piece[] =>
  Array.from({ length: Math.ceil(width / step) }, (_, i) => lay(i * step));

const SUN = { x: 1180, y: 330 };

const drift = (x: number, y: number, width: number, mirror = false): Piece => ({
  sprite: 'cloud',
  x,
  y,
  width,
  height: width * 0.2,
  mirror,
  opacity: 0.75,
});

const sleeper = { x: 3370, width: 640, height: 457 };

export const MOUNTAINS: Piece[] = [
  // Higher than the box: when he jumps, the view rises above it.
  { sprite: 'sky', x: 0, y: -80, width: MOUNTAINS_WIDTH, height: 1000 },
  {
    sprite: 'glow',
    x: SUN.x - 520,
    y: SUN.y - 520,
    width: 1040,
    height: 1040,
    tint: '#fff6e2',
    opacity: 0.6,
  },
  { sprite: 'glow', x: SUN.x - 110, y: SUN.y - 110, width: 220, height: 220, tint: '#fffbe8' },
  ...[260, 900, 1720, 2500, 3240, 4080, 4760, 5480].map((x, i) =>
    drift(x, 190 + ((i * 67) % 150), 230 + ((i * 53) % 120), i % 2 === 1),
  ),
  ...every(1500, MOUNTAINS_WIDTH, (x) => ({ sprite: 'range', x, y: RANGE_FOOT - 400 })),
  { sprite: 'sleeper', y: RANGE_FOOT - sleeper.height, ...sleeper },
  { sprite: 'glow', x: 2010, y: 430, width: 260, height: 260, tint: '#c8f56a', opacity: 0.35 },
  { sprite: 'outpost', x: 2060, y: 474, width: 150, height: 165 },
  ...every(1500, MOUNTAINS_WIDTH, (x) => ({ sprite: 'fields', x, y: FIELDS_FOOT - 240 })),
];

export const GROUND_WIDTH = 8000;

/** They come from the igloo's side, and go no further than the hole. */
const prints = Array.from(
  { length: 12 },
  (_, i): Piece => ({ sprite: 'print', x: 3080 + i * 50, y: i % 2 ? 46 : 36 }),
);

export const SNOW_GROUND: Piece[] = [
  { sprite: 'deepIce', x: 0, y: 50, width: GROUND_WIDTH, height: 170 },
  { sprite: 'frozenPlant', x: 820, y: 78 },
  { sprite: 'frozenHand', x: 1690, y: 84 },
  { sprite: 'frozenMachine', x: 2900, y: 74 },
  { sprite: 'frozenPlant', x: 3860, y: 82, mirror: true },
  { sprite: 'frozenPlant', x: 5090, y: 76 },
  { sprite: 'frozenHand', x: 5880, y: 80, mirror: true },
  { sprite: 'frozenPlant', x: 7060, y: 80, mirror: true },
  ...every(GROUND, GROUND_WIDTH, (x): Piece => ({ sprite: 'ice', x, y: 56 })),
  ...every(GROUND, GROUND_WIDTH, (x): Piece => ({ sprite: 'snow', x, y: 0 })),
  ...prints,
  { sprite: 'hole', x: 3690, y: 34 },
];
