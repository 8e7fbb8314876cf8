// The storeroom: bare bricks, one weak lamp, and the back door.
import { shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, gradient, placed, type Stops, stroked } from '../../core/drawing.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, type Piece, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { BRICKS, drawBricks } from '../bricks.ts';
import { doorToCorridor } from '../doors.ts';
import { drawWallStrip } from '../wall.ts';
import {
  drawBasin,
  drawCoatRack,
  drawFloorBottles,
  drawIronDoor,
  drawNarrowCabinet,
  drawProductBoxes,
  drawShelves,
  drawTallies,
  drawToolParade,
} from './storeroom-things.ts';

/**
 * The line where wall meets floor. The strip changes its gradient here, and the brick rows are
 * counted upwards from it, so both move together.
 */
const FOOT = 574;
const BRICK = '#b98468';

/**
 * Two gradients, the wall from 0 and the floor from FOOT, with stops given as shares of their own
 * band. The thin lines are listed apart; the first is 8 px high and ends exactly on the floor
 * line.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, shadowOf(BRICK, 0.6)],
          [0.45, BRICK],
          [1, '#c4967c'],
        ],
      ],
      [
        FOOT,
        [
          [0, '#b0a294'],
          [0.32, '#8f847c'],
          [1, '#4a4450'],
        ],
      ],
    ],
    [
      [FOOT - 8, 8, '#6d5450', 0.7],
      [FOOT, 5, '#3a3038', 0.55],
      [604, 1.5, '#ffe9c0', 0.22],
      [650, 2.5, '#ffe9c0', 0.16],
    ],
  );

/** A brick is missing, and the hole looks back: `look` px to the side. Without it the eyes are shut. */
const drawHole = (look?: number): string => {
  // The test is for undefined, not for a falsy value, because 0 is a real glance, straight ahead.
  // At 3 px to the side the pupil, 2 px in radius, still lies inside the eye's 7.
  const eye = (x: number): string =>
    look === undefined
      ? stroked(`M${x - 6} 23L${x + 6} 23`, '#6f8a4a', 2)
      : ellipse(x, 22, 7, 5, '#b9e07a') + ellipse(x + look, 22, 2, 4.4, '#1d3a2a');
  // The two slanted lids come last, in the colour of the hole, and cut off the tops of the eyes.
  return (
    filled('M6 8L20 4L66 6L76 12L74 32L60 35L14 34L7 28Z', '#2a1e2c') +
    filled('M6 8L20 4L66 6L76 12L74 15L60 11L20 10L8 13Z', '#120c18') +
    eye(30) +
    eye(52) +
    filled('M22 17L38 20L38 15L22 13ZM60 17L44 20L44 15L60 13Z', '#2a1e2c')
  );
};

/** Left, right, a blink, and straight ahead for a while. */
const GLANCES = [-3, -3, 3, 3, undefined, 0, 0, 0, 0, undefined, 0, 0];

/** Old cartons, too dusty to have an outline. */
const drawCartons = (): Drawing => ({
  width: 200,
  height: 230,
  detail: 1,
  content:
    ellipse(100, 222, 104, 9, '#1d1830', 0.3) +
    box(10, 110, 104, 110, '#a87f5e') +
    box(10, 110, 28, 110, '#8a6650') +
    box(56, 110, 14, 110, '#bf9a74') +
    box(108, 134, 84, 86, '#b58c66') +
    box(108, 134, 22, 86, '#94704f') +
    box(142, 134, 12, 86, '#c9a880') +
    placed(
      30,
      44,
      box(0, 0, 92, 66, '#b08460') + box(0, 0, 24, 66, '#8f6b54') + box(40, 0, 12, 66, '#c7a27c'),
      { turn: 2 },
    ) +
    stroked('M26 142L40 134M124 160L134 154', '#7a5a48', 3, 0.6),
});

/** The only lamp, on its own wire. */
const drawBulb = (): Drawing => ({
  width: 60,
  height: 150,
  content:
    stroked('M30 0L30 84', '#2a2030', 3) +
    filled('M20 84L40 84L42 100L18 100Z', '#4a4650') +
    circle(30, 112, 15, '#fff0b8') +
    stroked('M24 110L28 104L32 112L36 105', '#e8a04a', 2.4),
});

/** A barred window under the ceiling. The moon looks in; nobody looks out. */
const drawCellarWindow = (): Drawing => ({
  width: 150,
  height: 84,
  detail: 1,
  content:
    box(0, 0, 150, 76, '#7d5f58', { radius: 3 }) +
    box(10, 9, 130, 58, '#5f7fb0') +
    box(10, 38, 130, 29, '#7f9cc4') +
    circle(112, 28, 11, '#f2f6e4') +
    filled('M10 67L10 54L28 54L28 46L46 46L46 58L70 58L70 50L84 50L84 67Z', '#3f5684') +
    [34, 58, 82, 106].map((x) => box(x, 9, 6, 58, '#3a3440')).join('') +
    box(-4, 74, 158, 9, '#a58a7c'),
});

/**
 * The names that the background may place. The tallies get their size here because drawTallies
 * returns bare content, while the other draw functions called here return a full Drawing.
 */
export const STOREROOM_SPRITES = {
  ...LIGHTS,
  storeStrip: drawStrip(),
  bricks: drawBricks(),
  cartons: drawCartons(),
  bulb: drawBulb(),
  cellarWindow: drawCellarWindow(),
  tallies: { width: 110, height: 80, content: drawTallies() },
};
type Name = keyof typeof STOREROOM_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 1920;
/**
 * The x of the bulb's middle. The warm lights around it subtract half their own width: 860 - 470 =
 * 390 with a width of 940 is centred on 860. Change an offset and its width together.
 */
const LAMP = 860;
const WARM = '#ffdf9a';

/**
 * Painted from back to front. Three rows of six brick pieces rise from the floor line; row 1 has
 * its lower edge on FOOT. The lights follow the window, tallies and cartons and so fall on them,
 * and the bulb comes last, above its own glow. The return type on the inner function keeps the
 * sprite name from widening to a plain string.
 */
const background: Pieces = [
  { sprite: 'storeStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...[1, 2, 3].flatMap((row) =>
    [0, 1, 2, 3, 4, 5].map(
      (column): Placement<Name> => ({
        sprite: 'bricks',
        x: column * BRICKS.width,
        y: FOOT - row * BRICKS.height,
      }),
    ),
  ),
  { sprite: 'cellarWindow', x: 1226, y: 166 },
  { sprite: 'tallies', x: 1206, y: 400 },
  { sprite: 'cartons', x: 1456, y: 386 },
  { sprite: 'cone', x: LAMP - 470, y: 120, width: 940, height: 520, tint: WARM, opacity: 0.62 },
  { sprite: 'glow', x: LAMP - 420, y: 170, width: 840, height: 520, tint: WARM, opacity: 0.42 },
  { sprite: 'glow', x: LAMP - 360, y: 580, width: 720, height: 110, tint: WARM, opacity: 0.5 },
  { sprite: 'cone', x: 1150, y: 190, width: 330, height: 420, tint: '#b4cdf0', opacity: 0.42 },
  { sprite: 'glow', x: 1560, y: 480, width: 360, height: 220, tint: '#b9d2f2', opacity: 0.5 },
  { sprite: 'glow', x: -60, y: 280, width: 420, height: 420, tint: '#fff0cc', opacity: 0.3 },
  { sprite: 'bulb', x: LAMP - 30, y: 36 },
];

const DARK = '#120d1c';

/**
 * The width is a parameter because the band serves the two ends of 400 px and the middle of 1120
 * px, which together make the room's 1920. Height and opacity are shared, so the three match where
 * they meet.
 */
const darkAbove = (width: number): Piece => ({
  sprite: 'nightFadeDown',
  x: 0,
  y: 0,
  width,
  height: 180,
  opacity: 0.8,
});

/** Darkness at the room's left end. The doors stay readable in it. */
const darkSide = (mirror: boolean): Picture =>
  still(400, 720, [
    darkAbove(400),
    { sprite: 'nightFade', x: 0, y: 0, width: 400, height: 720, mirror, opacity: 0.6 },
    { sprite: 'nightFade', x: mirror ? 300 : 0, y: 0, width: 100, height: 720, mirror, opacity: 0.5 },
  ]);

/**
 * The sprite varies along one axis, so 8 px across are enough; the placements stretch it to the
 * size they need.
 */
const drawNightFade = (direction: 'down' | 'right'): Drawing => {
  // At half way the opacity is 0.42 instead of an even 0.5, so the dark falls off faster at first
  // and then trails out.
  const stops: Stops = [
    [0, DARK, 1],
    [0.5, DARK, 0.42],
    [1, DARK, 0],
  ];
  const [width, height] = direction === 'right' ? [64, 8] : [8, 64];
  // The id f in the definition and in the fill must agree, or the box loses its gradient.
  return {
    width,
    height,
    content: `<defs>${gradient('f', stops, direction)}</defs>${box(0, 0, width, height, 'url(#f)')}`,
  };
};

/**
 * The keys are the names that darkAbove and darkSide place. They are not part of
 * STOREROOM_SPRITES, so the typed background list cannot use them.
 */
export const NIGHT_SPRITES = { nightFade: drawNightFade('right'), nightFadeDown: drawNightFade('down') };

/**
 * OCCHI takes its frame count from GLANCES, so a glance added there is shown without a change
 * here. In LUCINO2 both lights are far wider than the picture's 200 px, but centred on its middle:
 * -220 + 320 and -70 + 170 both give 100.
 */
export const STOREROOM_PICTURES = {
  FONDORIPOSTIGLIO: still(WIDTH, 720, background),
  PORTASERVIZI4: doorToCorridor('#dff0e4'),
  ATTREZZI: still(160, 330, drawToolParade()),
  SCAFFALI: { size: [300, 430], animations: { 0: cycle(16, 6, drawShelves) } },
  BACINELLA: still(140, 110, drawBasin(), { margin: 6 }),
  ATTACCAPANNI: still(120, 380, drawCoatRack(), { margin: 8 }),
  OCCHI: { size: [84, 40], animations: { 0: cycle(GLANCES.length, 6, (_, i) => drawHole(GLANCES[i])) } },
  ARMADIETTO: still(90, 190, drawNarrowCabinet()),
  BOTTIGLIE: still(110, 70, drawFloorBottles()),
  PULIZIEDIS: still(90, 70, drawProductBoxes()),
  PORTARETRO: still(150, 380, drawIronDoor(), { margin: 30 }),
  LUCINO2: still(200, 160, [
    { sprite: 'cone', x: -220, y: 40, width: 640, height: 500, tint: WARM, opacity: 0.3 },
    { sprite: 'glow', x: -70, y: -50, width: 340, height: 200, tint: WARM, opacity: 0.6, blend: 'add' },
  ]),
  NERORIP: darkSide(false),
  NERORIP2: darkSide(true),
  NERORIP3: still(1120, 180, [darkAbove(1120)]),
} satisfies Record<string, Picture>;
