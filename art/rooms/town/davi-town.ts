// Davi Town, the place of the first steps, as data: sky and street, in fair weather and in rain.
import type { Placement } from '../../core/placement.ts';
import { HOUSE_HEIGHT, HOUSE_LIGHTS, HOUSE_SPRITES } from './town-houses.ts';
import { LAWN_TOP, PAVEMENT, TOWN_SET_SPRITES } from './town-set.ts';

/**
 * Composes two skies and two streets for the same town, one pair for fair weather and one for
 * rain. Houses, hills and garden are listed once; the rain takes tinted copies of them and adds
 * lit windows, puddles and reflections. The lists run from back to front, so the order of the
 * spreads matters as much as the positions. Sky and street have widths of their own, 1790 and
 * 1920.
 */
export const TOWN_SPRITES = { ...TOWN_SET_SPRITES, ...HOUSE_SPRITES, ...HOUSE_LIGHTS };
type Name = keyof typeof TOWN_SPRITES;
type Piece = Placement<Name>;

const WIDTH = 1920;

/**
 * Makes new pieces instead of changing the old ones, because the fair lists share the same hills,
 * houses and garden. A tint that a piece already had is replaced.
 */
const tinted = (pieces: Piece[], tint: string): Piece[] => pieces.map((piece) => ({ ...piece, tint }));

// The sky moves slowly; it is as wide as what is ever seen of it.

export const SKY_WIDTH = 1790;
/**
 * Centre of the sun. Each glow is set back by half its size, as 1010 − 330 for a width of 660, so
 * both stay round the same point.
 */
const SUN = { x: 1010, y: 186 };

/**
 * The factor keeps the proportions of the cloud picture, 80 / 208 ≈ 0.385. A width of 170 gives a
 * height of about 65.
 */
const cloud = (x: number, y: number, width: number, mirror = false): Piece => ({
  sprite: 'cloud',
  x,
  y,
  width,
  height: width * 0.385,
  mirror,
});

const HILLS = 300;
/**
 * The domes come first, so that the hills can hide their foot. The hills stand 640 px apart, the
 * width of their picture, and run from −290 to 2270, past both ends of the sky.
 */
const hills: Piece[] = [
  { sprite: 'domes', x: 1028, y: HILLS - 118 },
  ...[-290, 350, 990, 1630].map((x): Piece => ({ sprite: 'hills', x, y: HILLS })),
];

export const FAIR_SKY: Piece[] = [
  { sprite: 'fairSky', x: 0, y: 0, width: SKY_WIDTH, height: 720 },
  { sprite: 'glow', x: SUN.x - 330, y: SUN.y - 330, width: 660, height: 660, tint: '#fff0b0', opacity: 0.8 },
  { sprite: 'glow', x: SUN.x - 90, y: SUN.y - 90, width: 180, height: 180, tint: '#fffbe4' },
  cloud(170, 196, 170),
  cloud(460, 128, 230),
  cloud(750, 232, 150, true),
  cloud(1160, 104, 190),
  cloud(1440, 150, 250, true),
  ...hills,
];

export const RAIN_SKY: Piece[] = [
  { sprite: 'rainSky', x: 0, y: 0, width: SKY_WIDTH, height: 720 },
  ...[-210, 290, 830, 1310].map(
    (x, i): Piece => ({ sprite: 'rainCloud', x, y: 110 + (i % 2) * 34, mirror: i % 2 === 1 }),
  ),
  ...[-70, 550, 1130].map(
    (x, i): Piece => ({
      sprite: 'rainCloud',
      x,
      y: 14 + (i % 2) * 26,
      width: 700,
      height: 210,
      tint: '#c3ccd6',
    }),
  ),
  ...tinted(hills, '#8397a6'),
];

// The street

const HOUSES: { x: number; house: keyof typeof HOUSE_SPRITES; mirror?: boolean }[] = [
  { x: -66, house: 'blueHouse' },
  { x: 176, house: 'lilacHouse' },
  { x: 376, house: 'yellowHouse' },
  { x: 560, house: 'bakery' },
  { x: 846, house: 'lilacHouse', mirror: true },
  { x: 1212, house: 'iceShop' },
  { x: 1400, house: 'blueHouse', mirror: true },
  { x: 1690, house: 'yellowHouse', mirror: true },
];
/**
 * Puts the feet of the houses 8 px below the top of the lawn: 532 + 8 − 214 = 326. The ground
 * comes later in the list and covers that strip.
 */
const houseTop = LAWN_TOP + 8 - HOUSE_HEIGHT;

const houses: Piece[] = HOUSES.map(({ x, house, mirror }) => ({ sprite: house, x, y: houseTop, mirror }));
/**
 * Position and mirror must equal those of the house, or the light would miss its window.
 */
const litWindows: Piece[] = HOUSES.map(({ x, house, mirror }) => ({
  sprite: `${house}Lights` as const,
  x,
  y: houseTop,
  mirror,
}));

/**
 * Six verges of 320 px fill the 1920 exactly.
 */
const garden: Piece[] = [
  { sprite: 'washing', x: 1066, y: 398, width: 176, height: 70 },
  { sprite: 'ground', x: 0, y: 0, width: WIDTH, height: 720 },
  ...[-40, 392, 822, 1052, 1560, 1760].map((x): Piece => ({ sprite: 'hedge', x, y: LAWN_TOP - 26 })),
  ...Array.from({ length: 6 }, (_, i): Piece => ({ sprite: 'verge', x: i * 320, y: PAVEMENT - 18 })),
];

/** Light that leans on the ground: long soft spots below lamp, shops and windows. */
const REFLECTIONS: [x: number, width: number, tint: string][] = [
  [640, 130, '#8fd0c8'],
  [740, 70, '#ffd98a'],
  [1010, 160, '#ffe9a0'],
  [1270, 130, '#f0a070'],
  [240, 80, '#ffd98a'],
  [1480, 90, '#ffd98a'],
  [1720, 70, '#ffd98a'],
];
const reflections = REFLECTIONS.map(
  ([x, width, tint]): Piece => ({ sprite: 'glow', x, y: 560, width, height: 170, tint, opacity: 0.5 }),
);

const wetStreet: Piece[] = [
  { sprite: 'veil', x: 0, y: PAVEMENT, width: WIDTH, height: 136, tint: '#3f5572', opacity: 0.4 },
  ...reflections,
  { sprite: 'puddle', x: 380, y: 632 },
  { sprite: 'puddle', x: 880, y: 598, width: 200, height: 24, mirror: true },
  { sprite: 'puddle', x: 1130, y: 640, width: 330, height: 38 },
  { sprite: 'puddle', x: 1560, y: 606, width: 220, height: 26 },
];

/** Darker above: the eye stays in the street. */
const shade = (height: number, opacity: number): Piece => ({
  sprite: 'fadeDown',
  x: 0,
  y: 0,
  width: WIDTH,
  height,
  opacity,
});

export const FAIR_STREET: Piece[] = [...houses, ...garden, shade(170, 0.28)];

/**
 * The windows follow the tinted houses and get no tint themselves, so they stay warm in the grey.
 */
export const RAIN_STREET: Piece[] = [
  ...tinted(houses, '#8799ae'),
  ...litWindows,
  ...tinted(garden, '#8b9fb0'),
  ...wetStreet,
  shade(260, 0.6),
];
