// The snow room as data: the mountains far away, and the ground on which everybody walks.
import { every, type Placement } from '../../core/placement.ts';
import { TOWN_SET_SPRITES } from '../town/town-set.ts';
import { GROUND, SNOW_SPRITES } from './snow-set.ts';

const { glow, cloud } = TOWN_SET_SPRITES;
export const MOUNTAIN_SPRITES = { ...SNOW_SPRITES, glow, cloud };
type Piece = Placement<keyof typeof MOUNTAIN_SPRITES>;

export const MOUNTAINS_WIDTH = 7500;
/** Where the range stands and where the fields before it end. */
const [RANGE_FOOT, FIELDS_FOOT] = [700, 830];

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
  ...every(1500, MOUNTAINS_WIDTH, (x, i) => ({
    sprite: i % 2 ? 'secondRange' : 'range',
    x,
    y: RANGE_FOOT - 400,
  })),
  { sprite: 'sleeper', y: RANGE_FOOT - sleeper.height, ...sleeper },
  { sprite: 'glow', x: 2010, y: 430, width: 260, height: 260, tint: '#c8f56a', opacity: 0.35 },
  { sprite: 'outpost', x: 2060, y: 474, width: 150, height: 165 },
  ...every(1500, MOUNTAINS_WIDTH, (x) => ({ sprite: 'fields', x, y: FIELDS_FOOT - 240 })),
];

export const GROUND_WIDTH = 8000;

/** They come from the igloo's side, and go no further than the hole. */
const prints = Array.from(
  { length: 12 },
  (_, i): Piece => ({ sprite: 'print', x: 3080 + i * 50, y: i % 2 ? 36 : 27 }),
);

/** Near enough to the surface to be seen above the buttons. */
const FROZEN: [sprite: 'frozenPlant' | 'frozenHand' | 'frozenMachine', x: number, mirror?: boolean][] = [
  ['frozenPlant', 900],
  ['frozenHand', 1690],
  ['frozenMachine', 2920],
  ['frozenPlant', 3860, true],
  ['frozenPlant', 5090],
  ['frozenHand', 5880, true],
  ['frozenPlant', 7060, true],
];

export const SNOW_GROUND: Piece[] = [
  { sprite: 'deepIce', x: 0, y: 40, width: GROUND_WIDTH, height: 180 },
  ...FROZEN.map(([sprite, x, mirror]): Piece => {
    const { width, height } = SNOW_SPRITES[sprite];
    return { sprite, x, y: 58, width: width * 0.75, height: height * 0.75, mirror };
  }),
  ...every(GROUND, GROUND_WIDTH, (x): Piece => ({ sprite: 'ice', x, y: 46 })),
  ...every(GROUND, GROUND_WIDTH, (x): Piece => ({ sprite: 'snow', x, y: 2, height: 72 })),
  ...prints,
  { sprite: 'hole', x: 3690, y: 22 },
];
