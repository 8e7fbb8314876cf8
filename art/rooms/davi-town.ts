// Davi Town, the place of the first steps, as data: in fair weather and in rain.
import type { Cameras, Layer, Placement, Room } from './room.ts';
import { HOUSE_HEIGHT, HOUSE_LIGHTS, HOUSE_SPRITES } from './town-houses.ts';
import { LAWN_TOP, PAVEMENT, TOWN_SET_SPRITES } from './town-set.ts';
import { TOWN_THING_SPRITES } from './town-things.ts';

/**
 * Sprite names are the keys of this merged object, so the four sets must not share a key: a later
 * spread silently replaces an earlier entry of the same name.
 */
export const TOWN_SPRITES = {
  ...TOWN_SET_SPRITES,
  ...HOUSE_SPRITES,
  ...HOUSE_LIGHTS,
  ...TOWN_THING_SPRITES,
};
type Name = keyof typeof TOWN_SPRITES;
type Thing = Placement<Name>;

/**
 * Ground, veil and shade stretch with this number. Houses, hedges and hills stand at written
 * positions, and six verges 320 apart fill exactly 1920, so a new width needs new numbers there
 * too.
 */
const WIDTH = 1920;

/**
 * The stops of a layer are roughly its rate times the base stops: 1280 gives 1024 for far, where
 * 1020 is set, and 1920 for front. Change rate and stops together.
 */
export const TOWN_CAMERAS: Cameras = {
  far: { rate: 0.8, stops: [510, 1020] },
  base: { rate: 1, stops: [640, 1280] },
  front: { rate: 1.5, stops: [955, 1920] },
};

const on = (layer: Layer, things: Thing[]): Thing[] => things.map((thing) => ({ ...thing, layer }));
/**
 * The new `when` is spread last and wins over one that a thing already has. Lists that mix both
 * weathers, like lamp and shade, must therefore stay out of here.
 */
const during = (when: 'fair' | 'rain', things: Thing[]): Thing[] =>
  things.map((thing) => ({ ...thing, when }));

/** The same things in both weathers; the rain takes their warmth. */
const weathered = (things: Thing[], tint: string): Thing[] => [
  ...during('fair', things),
  ...during(
    'rain',
    things.map((thing) => ({ ...thing, tint })),
  ),
];

/**
 * Centre of both glows. Half of their size is taken off, so the large one starts at x 880 - 330 =
 * 550.
 */
const SUN = { x: 880, y: 186 };

const fairSky: Thing[] = [
  { sprite: 'fairSky', x: -300, y: 0, width: 2400, height: 720 },
  { sprite: 'glow', x: SUN.x - 330, y: SUN.y - 330, width: 660, height: 660, tint: '#fff0b0', opacity: 0.8 },
  { sprite: 'glow', x: SUN.x - 90, y: SUN.y - 90, width: 180, height: 180, tint: '#fffbe4' },
  { sprite: 'cloud', x: 330, y: 128, width: 230, height: 88 },
  { sprite: 'cloud', x: 620, y: 232, width: 150, height: 58, mirror: true },
  { sprite: 'cloud', x: 1030, y: 104, width: 190, height: 73 },
  { sprite: 'cloud', x: 1310, y: 150, width: 250, height: 96, mirror: true },
  { sprite: 'cloud', x: 40, y: 196, width: 170, height: 65 },
  { sprite: 'cloud', x: 1580, y: 250, width: 150, height: 58 },
];

const rainSky: Thing[] = [
  { sprite: 'rainSky', x: -300, y: 0, width: 2400, height: 720 },
  ...[-340, 160, 700, 1180, 1640].map(
    (x, i): Thing => ({
      sprite: 'rainCloud',
      x,
      y: 110 + (i % 2) * 34,
      mirror: i % 2 === 1,
    }),
  ),
  ...[-200, 420, 1000, 1520].map(
    (x, i): Thing => ({
      sprite: 'rainCloud',
      x,
      y: 14 + (i % 2) * 26,
      width: 700,
      height: 210,
      tint: '#c3ccd6',
    }),
  ),
];

const HILLS = 300;
const hills: Thing[] = [
  { sprite: 'domes', x: 898, y: HILLS - 118 },
  ...[-420, 220, 860, 1500].map((x): Thing => ({ sprite: 'hills', x, y: HILLS })),
];

/**
 * Tiles follow each other in steps of 640. They start left of the room and run past its width,
 * since the front layer, with its stops up to 1920, uses them as well.
 */
const rainTiles = (sprite: Name): Thing[] => [-300, 340, 980, 1620, 2260].map((x) => ({ sprite, x, y: 0 }));

/**
 * Fair and rainy skies are different sprites, while the hills are shared and merely tinted. The
 * rain comes last, so it falls in front of the hills.
 */
const far: Thing[] = on('far', [
  ...during('fair', fairSky),
  ...during('rain', rainSky),
  ...weathered(hills, '#8397a6'),
  ...during('rain', rainTiles('farRain')),
]);

/**
 * Houses and lit windows are both made from this table, which keeps them aligned. A house added
 * here also needs a sprite with its name plus `Lights`.
 */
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
 * The foot of a house ends 8 below the lawn's top, so the garden, listed later, overlaps it.
 */
const houseTop = LAWN_TOP + 8 - HOUSE_HEIGHT;

const houses: Thing[] = HOUSES.map(({ x, house, mirror }) => ({ sprite: house, x, y: houseTop, mirror }));
/**
 * Kept apart from the houses so that the rain's tint doesn't dull them: they are added untinted,
 * right after the houses.
 */
const litWindows: Thing[] = HOUSES.map(({ x, house, mirror }) => ({
  sprite: `${house}Lights` as const,
  x,
  y: houseTop,
  mirror,
}));

const garden: Thing[] = [
  { sprite: 'washing', x: 1066, y: 398, width: 176, height: 70 },
  { sprite: 'ground', x: 0, y: 0, width: WIDTH, height: 720 },
  ...[-40, 392, 822, 1052, 1560, 1760].map((x): Thing => ({ sprite: 'hedge', x, y: LAWN_TOP - 26 })),
  ...Array.from({ length: 6 }, (_, i): Thing => ({ sprite: 'verge', x: i * 320, y: PAVEMENT - 18 })),
];

/** Light that leans on the ground: long soft spots below lamp, shops and windows. */
const reflections: Thing[] = [
  [640, 130, '#8fd0c8'],
  [740, 70, '#ffd98a'],
  [1010, 160, '#ffe9a0'],
  [1270, 130, '#f0a070'],
  [240, 80, '#ffd98a'],
  [1480, 90, '#ffd98a'],
  [1720, 70, '#ffd98a'],
].map(([x, width, tint]) => ({
  sprite: 'glow',
  x: x as number,
  y: 560,
  width: width as number,
  height: 170,
  tint: tint as string,
  opacity: 0.5,
}));

/**
 * The veil darkens the paving first; reflections and puddles follow, so they stay bright on top of
 * it.
 */
const wetStreet: Thing[] = [
  { sprite: 'veil', x: 0, y: PAVEMENT, width: WIDTH, height: 136, tint: '#3f5572', opacity: 0.4 },
  ...reflections,
  { sprite: 'puddle', x: 380, y: 632 },
  { sprite: 'puddle', x: 880, y: 598, width: 200, height: 24, mirror: true },
  { sprite: 'puddle', x: 1130, y: 640, width: 330, height: 38 },
  { sprite: 'puddle', x: 1560, y: 606, width: 220, height: 26 },
];

const things: Thing[] = [
  { sprite: 'planeTree', x: 0, y: 100 },
  { sprite: 'ball', x: 200, y: 140 },
  { sprite: 'bench', x: 600, y: 420 },
  { sprite: 'bench', x: 1250, y: 420 },
  { sprite: 'branch', x: 1340, y: 472 },
  { sprite: 'garbage', x: 710, y: 520 },
  { sprite: 'buck', x: 350, y: 450 },
  { sprite: 'litterBin', x: 1740, y: 380 },
];

/**
 * Here the weather changes the sprite itself, so each entry names its own `when`. Both glows are
 * centred on x 1090: 850 + 240 and 1030 + 60.
 */
const lamp: Thing[] = [
  { sprite: 'streetLamp', x: 1050, y: 110, when: 'fair' },
  { sprite: 'streetLampLit', x: 1050, y: 110, when: 'rain' },
  { sprite: 'glow', x: 850, y: -52, width: 480, height: 480, tint: '#ffe08a', opacity: 0.6, when: 'rain' },
  { sprite: 'glow', x: 1030, y: 112, width: 120, height: 120, tint: '#fff3c0', opacity: 0.7, when: 'rain' },
];

const shade: Thing[] = [
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 170, opacity: 0.28, when: 'fair' },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 260, opacity: 0.6, when: 'rain' },
];

const front: Thing[] = on('front', [
  { sprite: 'frontFence', x: 350, y: 440 },
  { sprite: 'frontTrunk', x: 1500, y: 0 },
  ...during('rain', rainTiles('nearRain')),
]);

/**
 * Listed from back to front. Moving a group changes what covers what: the lit windows must follow
 * the houses, and the shade must follow the lamp to darken it too.
 */
export const DAVI_TOWN: Room<Name> = {
  width: WIDTH,
  placements: [
    ...far,
    ...weathered(houses, '#8799ae'),
    ...during('rain', litWindows),
    ...weathered(garden, '#8b9fb0'),
    ...during('rain', wetStreet),
    ...weathered(things, '#b3c1d0'),
    ...lamp,
    ...shade,
    ...front,
  ],
};
