// The services corridor of chapter 1: its background as data, and the looks of everything that stands in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, states, still, stillOf } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET, GLASS, PANEL, RAIL, WALL_FOOT } from '../corridor-set.ts';
import { drawCamera, THING_SPRITES } from '../corridor-things.ts';
import { doorWith, drawDoorWith } from '../doors.ts';
import { lampLight } from './lamps.ts';
import { drawLeaningOnMop, drawMopping } from './vuzer.ts';

const { bucket, mop, passage, townWindow, note, wetSign, wetPatch, clock, extinguisher } = THING_SPRITES;

/**
 * Later spreads win when sets share a key, so a name in LIGHTS would replace the same name in
 * CORRIDOR_SET. The bucket and the mop are added because alone places them by name.
 */
export const CORRIDOR_SPRITES = { ...CORRIDOR_SET, ...LIGHTS, bucket, mop };
/**
 * Taken from the object itself, so a misspelt sprite name in a list typed as Pieces does not
 * compile.
 */
type Name = keyof typeof CORRIDOR_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 2840;

/** The row of panels starts outside the room, so that the double window fills the long empty wall. */
const FIRST_PANEL = -196;
/**
 * The number counts whole panel widths to the right of FIRST_PANEL, so panel 0 begins at -196,
 * outside the room.
 */
const onPanel = (sprite: Name, number: number, mirror = false): Pieces[number] => ({
  sprite,
  x: FIRST_PANEL + number * PANEL.width,
  y: PANEL.top,
  mirror,
});

/**
 * Later entries lie over earlier ones: the vent goes on top of plain panel 3. Odd plain panels are
 * mirrored, so that neighbours differ, and window half 7 is the mirror image of half 6.
 */
const panels: Pieces = [
  ...Array.from({ length: 10 }, (_, i) => onPanel('plainPanel', i, i % 2 === 1)),
  onPanel('vent', 3),
  onPanel('damage', 4),
  onPanel('halfWindow', 6),
  onPanel('halfWindow', 7, true),
];

/**
 * The 6 must stay the number of the left window half in panels, or the view and the green light
 * part from their window.
 */
const windowLeft = FIRST_PANEL + 6 * PANEL.width;
/**
 * GLASS counts x from the left edge of its panel, so x is moved into room coordinates; y is used
 * as it stands.
 */
const glass = { ...GLASS, x: windowLeft + GLASS.x };

/**
 * The greenhouse repeats every 640 px, starting 700 px left of the glass. Its copies and the
 * onlooker carry the same glass rectangle but different rates.
 */
const outside: Pieces = [
  ...[-640, 0, 640].map((shift) => ({
    sprite: 'greenhouse' as const,
    x: glass.x + shift - 60,
    y: glass.y - 20,
    behind: { ...glass, rate: 0.7 },
  })),
  { sprite: 'onlooker', x: glass.x + 262, y: glass.y - 10, behind: { ...glass, rate: 0.97 } },
];

const pillars: Pieces = [440, 1422, 1762, 2418].map((x) => ({ sprite: 'pillar', x: x - 32, y: 0 }));

const ceiling: Pieces = [
  { sprite: 'pipes', x: 0, y: 104, width: WIDTH, height: 60 },
  ...[36, 452, 770, 1130, 1400, 1840, 2180, 2440, 2790].map((x) => ({ sprite: 'clamp' as const, x, y: 98 })),
  { sprite: 'valve', x: 560, y: 107 },
  { sprite: 'valve', x: 2244, y: 107, mirror: true },
];

/** Green from the window, orange over the break room, cream from the hall. */
const storyLight: Pieces = [
  { sprite: 'glow', x: glass.x - 160, y: 40, width: 820, height: 600, tint: '#cdeb98', opacity: 0.3 },
  { sprite: 'windowLight', x: glass.x - 50, y: WALL_FOOT + 8, opacity: 0.75 },
  { sprite: 'toothedShadow', x: glass.x - 50, y: WALL_FOOT + 8 },
  { sprite: 'glow', x: 1390, y: 110, width: 280, height: 340, tint: '#ffc27a', opacity: 0.6 },
  { sprite: 'glow', x: 0, y: 330, width: 400, height: 400, tint: '#ffeebc', opacity: 0.5 },
];

/** The third lamp is tired: its flicker is a thing of its own. */
const background: Pieces = [
  { sprite: 'strip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...outside,
  ...panels,
  { sprite: 'radiator', x: glass.x + 126, y: RAIL + 44 },
  ...pillars,
  ...ceiling,
  ...lampLight([1, 0.9, 0.45, 0.4, 0.8]),
  ...storyLight,
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 210, opacity: 0.5 },
];

/**
 * Both states of PORTALAVAGGIO spread this list into a new one and add their own reader, so the
 * door itself cannot differ between them.
 */
const laundryDoor = doorWith('plateTub', '#e4e8f6');

/** Her tools stand in frames of another size; the game gives them that size again. */
const alone = (sprite: 'bucket' | 'mop') => ({ frames: [[{ sprite, x: 0, y: 0, width: 160, height: 320 }]] });

/**
 * The satisfies clause checks the entries against Picture and still keeps the exact keys in the
 * type. Order matters in the lists given to states: the storeroom door comes first with its plate,
 * then rusty.
 */
export const CORRIDOR_PICTURES = {
  FONDOSERVIZI: still(WIDTH, 720, background),
  HALL: stillOf(passage),
  FINESTRA: stillOf(townWindow),
  NOTA: stillOf(note),
  PORTABAGNOM: drawDoorWith('plateMan', '#dcebf2'),
  PORTABAGNOF: drawDoorWith('plateWoman', '#f2e2e8'),
  PORTASALARISTORO: drawDoorWith('plateCup', '#ffeed2'),
  PORTARIPOSTIGLIO: states(150, 380, [
    doorWith('plateBroom', '#dff0e4'),
    [{ sprite: 'rustyDoor', x: 0, y: 0 }],
  ]),
  PORTALAVAGGIO: states(150, 380, [
    [...laundryDoor, { sprite: 'reader', x: -3, y: 162 }],
    [...laundryDoor, { sprite: 'readerOpen', x: -3, y: 162 }],
  ]),
  CARTELLO: stillOf(wetSign),
  PAVBAGNATO: stillOf(wetPatch),
  DONNAPULIZIE: {
    size: [160, 320],
    animations: {
      0: cycle(6, 1.8, drawMopping),
      2: alone('bucket'),
      3: alone('mop'),
      4: cycle(4, 1.6, drawLeaningOnMop),
    },
    margin: 60,
    detail: 1.2,
  },
  OROLOGIO: stillOf(clock),
  CAMERAC1DX: { size: [120, 90], animations: { 0: cycle(2, 2, (_, i) => drawCamera(i === 0)) } },
  ESTINTORE: stillOf(extinguisher),
} satisfies Record<string, Picture>;
