// Sky, sea and ground of the seaside as data. The game repeats them along the rooms.
import { mix } from '../../core/colour.ts';
import { box, circle, ellipse, placed } from '../../core/drawing.ts';
import { randomFrom, sine } from '../../core/geometry.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { type Animation, cycle, type Picture, states, still } from '../../core/picture.ts';
import { every, type Placement } from '../../core/placement.ts';
import { drawPalmFront, drawSail } from './beach.ts';
import { HORIZON, SEASIDE_SPRITES, TILE } from './seaside-set.ts';

export const SEASIDE_ROOM_SPRITES = { ...SEASIDE_SPRITES, glow: LIGHTS.glow, fade: LIGHTS.fade };
type Piece = Placement<keyof typeof SEASIDE_ROOM_SPRITES>;

interface Hour {
  sky: 'day' | 'sunset' | 'dusk';
  /** Colour of the light on land, clouds and waves. */
  land: string;
  clouds: string;
  waves: string;
  /** Of the light on everything near. */
  ground: string;
}

const HOURS: Hour[] = [
  { sky: 'day', land: '#ffffff', clouds: '#ffffff', waves: '#ffffff', ground: '#ffffff' },
  { sky: 'sunset', land: '#f2b49c', clouds: '#ffd0b4', waves: '#fff0b0', ground: '#ffdcc8' },
  { sky: 'dusk', land: '#9a86c4', clouds: '#b08cc8', waves: '#ffc8d8', ground: '#c9b8ec' },
];

const cloud = (x: number, y: number, width: number, mirror = false) =>
  ({ sprite: 'seaCloud', x, y, width, height: width * 0.41, mirror }) as const;

const CLOUDS: Piece[] = [
  cloud(70, 104, 110),
  cloud(420, 88, 150, true),
  cloud(830, 112, 96),
  cloud(1090, 96, 130),
];

const lit = (pieces: Piece[], tint: string): Piece[] => pieces.map((piece) => ({ ...piece, tint }));

const drawHour = ({ sky, clouds, waves }: Hour): Piece[] => [
  { sprite: sky, x: 0, y: 0, width: TILE, height: 720 },
  ...(sky === 'dusk' ? [0, 640].map((x): Piece => ({ sprite: 'stars', x, y: 0, mirror: x > 0 })) : []),
  ...lit(CLOUDS, clouds),
  ...lit(
    [0, 640].map((x): Piece => ({ sprite: 'glitter', x, y: HORIZON, mirror: x > 0 })),
    waves,
  ),
];

/** The dark house. Its pupil hangs back behind the camera, and so it looks at whoever walks by. */
const TOWN_EYE: Piece[] = [
  { sprite: 'houseEye', x: 599.5, y: 32 },
  { sprite: 'pupil', x: 606.5, y: 36, behind: { x: 600, y: 34, width: 25, height: 16, rate: 0.99 } },
];

/** Somebody is at home there, whatever the hour. */
const drawTown = ({ land, sky }: Hour): Piece[] => [
  { sprite: 'headland', x: 0, y: 0, tint: land },
  ...(sky === 'dusk'
    ? [{ sprite: 'glow', x: 552, y: -18, width: 120, height: 120, tint: '#ffe08a', opacity: 0.5 } as const]
    : []),
  ...TOWN_EYE,
];

const LIGHTHOUSE: Piece[] = [{ sprite: 'lighthouse', x: 0, y: 0 }];

const SAND: Piece[] = [
  { sprite: 'sand', x: 0, y: 0, width: TILE, height: 250 },
  ...every(640, TILE, (x) => ({ sprite: 'sandDetails', x, y: 0, mirror: x > 0 })),
  ...every(640, TILE, (x) => ({ sprite: 'foam', x, y: -18 })),
  { sprite: 'duneGrass', x: 300, y: 2 },
  { sprite: 'duneGrass', x: 386, y: 16, width: 84, height: 49, mirror: true },
  { sprite: 'duneGrass', x: 1050, y: 8 },
];

const BOARDWALK: Piece[] = [
  { sprite: 'boards', x: 0, y: 90, width: TILE, height: 160 },
  ...every(640, TILE, (x) => ({ sprite: 'planks', x, y: 90 })),
  ...every(640, TILE, (x) => ({ sprite: 'lamp', x: x + 240, y: -254, mirror: x > 0 })),
  ...every(320, TILE, (x) => ({ sprite: 'railing', x, y: -12 })),
  { sprite: 'bittenVine', x: 500, y: -28 },
];

/** In the evening the promenade has its lamps: their light, their globes, and what falls on the boards. */
const lamplight = (strength: number): Piece[] =>
  (strength ? [0, 640] : []).flatMap((x): Piece[] => {
    const middle = x + 320;
    const glow = (dx: number, y: number, width: number, height: number, opacity: number): Piece => ({
      sprite: 'glow',
      x: middle + dx - width / 2,
      y: y - height / 2,
      width,
      height,
      tint: '#ffd890',
      opacity: opacity * strength,
    });
    return [
      glow(0, -190, 440, 400, 0.34),
      glow(-44, -180, 92, 92, 0.9),
      glow(44, -180, 92, 92, 0.9),
      glow(0, -228, 100, 100, 0.9),
      glow(0, 134, 520, 100, 0.42),
    ];
  });

const STONES: Piece[] = [
  { sprite: 'shallows', x: 0, y: 0, width: TILE, height: 250 },
  { sprite: 'farStones', x: 40, y: 6 },
  // The same stones, further out.
  { sprite: 'farStones', x: 780, y: -4, width: 430, height: 78, mirror: true, opacity: 0.6 },
];

const LAMPS = { day: 0, sunset: 0.5, dusk: 1 };

const drawGrounds = ({ sky, ground }: Hour): Piece[][] => [
  lit(SAND, ground),
  [...lit(BOARDWALK, ground), ...lamplight(LAMPS[sky])],
  lit(STONES, ground),
];

/** How far the sun stands below the place where it stands at noon, and how large it is. */
const SUNS = [
  { drop: 0, radius: 50, colour: '#fffbe6', light: '#fff6d0' },
  { drop: 128, radius: 74, colour: '#fff0b8', light: '#ffd27a' },
  { drop: 190, radius: 74, colour: '#ffc9a0', light: '#ff9f8a' },
];

/** Light on the water under the sun, in strokes that grow wider and fainter towards the shore. */
function drawSunPath(x: number, top: number, colour: string, phase: number): string {
  const random = randomFrom(11);
  return Array.from({ length: 13 }, (_, row) => {
    const half = 26 + row * 3.2;
    const dashes = Array.from({ length: 3 }, (_, i) => {
      const width = half * (0.3 + random() * 0.6);
      const from = x - half + random() * (2 * half - width) + 5 * sine(phase + row * 0.3 + i * 0.4);
      return box(from, top + 4 + row * 5.4 + random() * 2, width, 2 + row * 0.12, colour, {
        radius: 1.2,
        opacity: 0.85 - row * 0.045,
      });
    });
    return dashes.join('');
  }).join('');
}

function drawSun({ drop, radius, colour, light }: (typeof SUNS)[number]): Animation {
  const [x, y] = [80, 80 + drop];
  const size = radius * 6.4;
  const horizon = HORIZON - 130;
  const disc = `<clipPath id="sea">${box(-200, -200, 600, 200 + horizon, '#fff')}</clipPath><g clip-path="url(#sea)">${circle(x, y, radius * 1.44, colour).replace('/>', ' opacity="0.3"/>')}${circle(x, y, radius, colour)}</g>`;
  const glow: Piece = {
    sprite: 'glow',
    x: x - size / 2,
    y: y - size / 2,
    width: size,
    height: size,
    tint: light,
    opacity: 0.62,
  };
  return cycle(4, 2.8, (phase) => [glow, disc, drawSunPath(x, horizon, colour, phase)]);
}

/** A glint on a wave, by day, at sunset and at dusk. */
const glint = (width: number, colours: [string, string, string]): Picture =>
  states(
    width,
    6,
    colours.map(
      (colour) =>
        ellipse(width / 2, 3, width / 2, 1.7, mix(colour, '#ffffff', 0.4)) +
        ellipse(width / 2, 2.6, width / 4, 0.9, '#ffffff'),
    ),
    { detail: 2 },
  );

const WAVE_LIGHTS = {
  ONDE: glint(26, ['#f2fdff', '#ffff00', '#cc00ff']),
  ONDE2: glint(16, ['#c4ecf6', '#ff0000', '#ff00cc']),
  ONDE4: glint(34, ['#f2fdff', '#ffff00', '#cc00ff']),
};

const sail = (colour: string): Picture => ({
  size: [70, 80],
  animations: {
    0: cycle(4, 2.4, (phase) =>
      placed(34, 70 + sine(phase), drawSail(0, 0, colour), { turn: 3 * sine(phase), scale: 1.1 }),
    ),
  },
  margin: 6,
});

export const SEASIDE_PICTURES = {
  /** Day, sunset and dusk, like everything far away. */
  BEACHCX1: states(TILE, 720, HOURS.map(drawHour)),
  TIDALVILLE: states(840, 172, HOURS.map(drawTown)),
  FARO: states(
    180,
    222,
    HOURS.map(({ land }) => lit(LIGHTHOUSE, land)),
  ),
  /** Sand, boardwalk and wet stones by day; 3 to 5 at sunset, 6 to 8 at dusk. */
  BEACHCX2: states(TILE, 250, HOURS.flatMap(drawGrounds)),
  /** Lies over the whole view: nothing by day, then the colour of the sunset, then of the dusk. */
  LUCESERA: states(TILE, 720, [
    '',
    [{ sprite: 'light', x: 0, y: 0, width: TILE, height: 720, tint: '#ff8a4a', opacity: 0.1 }],
    [{ sprite: 'light', x: 0, y: 0, width: TILE, height: 720, tint: '#35248a', opacity: 0.24 }],
  ]),
  /** A shadow over the whole view, that comes from the right. */
  OMBRA: still(TILE, 720, [
    { sprite: 'light', x: 0, y: 0, width: TILE, height: 720, tint: '#0b2440', opacity: 0.42 },
    { sprite: 'fade', x: 0, y: 0, width: TILE, height: 720, mirror: true, opacity: 0.8 },
  ]),
  SOLE: { size: [160, 160], animations: { ...SUNS.map(drawSun) }, margin: 240 },
  ...WAVE_LIGHTS,
  /** Leaves close to the camera, for the ends of the beach: they hang into the picture from above. */
  PPPALMA: still(330, 270, placed(-970, 0, drawPalmFront()), { detail: 0.4, margin: 80 }),
  VELA: sail('#fffdf4'),
  VELA2: sail('#e5686a'),
  OMBRELLONE: still(
    60,
    90,
    placed(
      30,
      84,
      ellipse(4, 2, 28, 4, '#c99a6c', 0.4) +
        box(-1.5, -58, 3, 60, '#c9b08a') +
        `<path d="M-30 -54C-22 -84 22 -84 30 -54Z" fill="#7fb8d8"/><path d="M-10 -54C-8 -76 8 -76 10 -54Z" fill="#fbf6e6"/>`,
    ),
  ),
} satisfies Record<string, Picture>;
