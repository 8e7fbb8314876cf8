// The corridor that watches the cells, and the cold room behind it where everything is remembered.
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, type Piece, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { gradientStrip } from '../../core/strip.ts';
import { DATA_HALL_SPRITES, dataHall, FAR_LAMPS } from './data-hall.ts';
import { DUNGEON_SET } from './dungeon-set.ts';
import { ARCHWAYS, foundThing, SHARED_SPRITES, WARM } from './dungeon-things.ts';
import {
  CEILING_GUN,
  drawChainedLift,
  drawRack,
  FROST,
  ICY_FAN,
  LASER_BOLT,
  SERVER_ROOT,
} from './server-room-things.ts';
import { CROWN_SIGN, drawSteelDoor, SERVER_SIGN, WAY_OUT_SIGN } from './steel-doors.ts';
import {
  BANNER_WITH_WIRE,
  BRASS_PLATE,
  drawCables,
  drawMonitors,
  drawPlates,
  drawRail,
  drawWallRing,
  FIRST_AID,
  FOUND_PICKAXE,
  SEEDLING_POT,
  SPINNING_CHAIR,
  WALL_COMPUTER,
  WALL_COMPUTER_WITH_CUP,
} from './surveillance-things.ts';

/**
 * Puts two rooms together from named sprites. The sprite table comes first, since the type of its
 * keys limits what the placement lists may name; those lists are painted in order, from wall to
 * lamplight to the dark at both ends. The last table binds the finished rooms, doors and props to
 * picture names, with numbered animations where a thing has several states. Positions are in room
 * coordinates, and the wall pieces repeat every 320.
 */
const serverDoor = { width: 160, sign: SERVER_SIGN, reader: 'right', details: FROST } as const;
/**
 * Without "as const" the reader would widen to string and no longer fit the 'left' or 'right' that
 * the door expects once these settings are spread into the variants.
 */
const throneDoor = { width: 200, sign: CROWN_SIGN, reader: 'left', tint: '#8d9391' } as const;

/**
 * On equal keys the later entry wins, so the names written out here would replace those of the
 * shared sets. Each card door is drawn three times from one set of settings; the variants differ
 * in their state, and the open throne door also in the light behind it.
 */
export const SURVEILLANCE_SPRITES = {
  ...SHARED_SPRITES,
  ...DUNGEON_SET,
  ...ARCHWAYS,
  ...DATA_HALL_SPRITES,
  coldStrip: gradientStrip(300, [
    [0, '#5f7ba6'],
    [0.6, '#a5c3e2'],
    [1, '#dcedfa'],
  ]),
  plates: drawPlates(4),
  platesOld: drawPlates(9),
  rail: drawRail(),
  cables: drawCables(),
  monitors: drawMonitors(),
  wallRing: drawWallRing(),
  serverDoor: drawSteelDoor(serverDoor),
  serverDoorReady: drawSteelDoor({ ...serverDoor, takesCard: true }),
  serverDoorOpen: drawSteelDoor({ ...serverDoor, isOpen: true }),
  throneDoor: drawSteelDoor(throneDoor),
  throneDoorReady: drawSteelDoor({ ...throneDoor, takesCard: true }),
  throneDoorOpen: drawSteelDoor({
    ...throneDoor,
    isOpen: true,
    beyond: [
      [0, '#33304a'],
      [1, '#c9a878'],
    ],
  }),
  wayOut: drawSteelDoor({ width: 160, sign: WAY_OUT_SIGN, tint: '#8aa3b8' }),
  foundPickaxe: FOUND_PICKAXE,
  rackOne: drawRack('1'),
  rackTwo: drawRack('2', SERVER_ROOT),
};
/**
 * Taken from the table itself, so a misspelt or removed sprite fails to compile wherever a list
 * below names it.
 */
type Name = keyof typeof SURVEILLANCE_SPRITES;
type Pieces = Placement<Name>[];

/**
 * Both room widths have to be multiples of 320: 2560 gives 8 wall pieces, 1920 gives 6. A width of
 * 2400 would give 7.5, be cut to 7 and leave the last 160 without stones. The cable lists are
 * written out by hand and must be extended along with the width.
 */
const CORRIDOR = 2560;
const SERVERS = 1920;

/**
 * The choices repeat after 2, 3 and 4 pieces, so the whole pattern repeats only after 12, more
 * than either room holds. Piece 3, for instance, gets old blocks and old plates, mirrored.
 */
const walls = (width: number, tint?: string): Pieces => [
  { sprite: 'dungeonStrip', x: 0, y: 0, width, height: 720, tint },
  ...Array.from(
    { length: width / 320 },
    (_, i): Pieces => [
      { sprite: i % 2 ? 'blocksOld' : 'blocks', x: i * 320, y: 100, tint },
      { sprite: i % 3 ? 'plates' : 'platesOld', x: i * 320, y: 100, mirror: i % 4 > 1, tint },
    ],
  ).flat(),
];

/**
 * Both edges darken over 120; the right one is the same sprite mirrored, so that its dark side
 * faces outwards.
 */
const ends = (width: number): Pieces => [
  { sprite: 'fade', x: 0, y: 0, width: 120, height: 720, opacity: 0.42 },
  { sprite: 'fade', x: width - 120, y: 0, width: 120, height: 720, opacity: 0.42, mirror: true },
];

/**
 * The pools of light are 640 wide around lamps 640 apart and therefore meet edge to edge: 30 to
 * 670, 670 to 1310. Cables and rail come after the darkening of the ceiling, which would otherwise
 * dim them.
 */
const corridor: Pieces = [
  ...walls(CORRIDOR),
  { sprite: 'monitors', x: 1100, y: 172 },
  ...[350, 990, 1630, 2270].flatMap(
    (x): Pieces => [
      { sprite: 'glow', x: x - 320, y: 170, width: 640, height: 470, tint: '#ffe0b0', opacity: 0.36 },
      { sprite: 'glow', x: x - 340, y: 590, width: 680, height: 120, tint: WARM, opacity: 0.4 },
    ],
  ),
  { sprite: 'glow', x: 1000, y: 140, width: 560, height: 420, tint: '#a9e0d0', opacity: 0.3 },
  { sprite: 'fadeDown', x: 0, y: 0, width: CORRIDOR, height: 240, opacity: 0.55 },
  ...[0, 320, 640, 960, 1280, 1600, 1920, 2240].map((x): Pieces[number] => ({ sprite: 'cables', x, y: 66 })),
  { sprite: 'rail', x: 0, y: 124, width: CORRIDOR, height: 26 },
  ...ends(CORRIDOR),
];

/**
 * Shared by the wide glows and the cones, so that beam and pool look like one light.
 */
const COLD = '#cfe6ff';

/**
 * The racks of the hall go in after the walls but before the glows, which then light both. The
 * cones begin at y -60, so their tips lie above the upper edge.
 */
const serverRoom: Pieces = [
  ...walls(SERVERS, '#b9d0ee'),
  { sprite: 'wallRing', x: 20, y: 430 },
  ...dataHall,
  ...[300, 960, 1600].flatMap(
    (x): Pieces => [
      { sprite: 'glow', x: x - 420, y: 160, width: 840, height: 500, tint: COLD, opacity: 0.44 },
      { sprite: 'glow', x: x - 400, y: 586, width: 800, height: 130, tint: '#e6f6ff', opacity: 0.5 },
    ],
  ),
  { sprite: 'fadeDown', x: 0, y: 0, width: SERVERS, height: 240, opacity: 0.6 },
  ...[0, 320, 640, 960, 1280, 1600].map((x): Pieces[number] => ({
    sprite: 'cables',
    x,
    y: 80,
    tint: '#b9d0ee',
  })),
  { sprite: 'riser', x: 668, y: 30 },
  { sprite: 'vineRiser', x: 870, y: 30 },
  ...[240, 900, 1500].map((x): Pieces[number] => ({
    sprite: 'cone',
    x: x - 200,
    y: -60,
    width: 400,
    height: 680,
    tint: COLD,
    opacity: 0.3,
  })),
  ...ends(SERVERS),
];

/**
 * The blinking below picks from these with a remainder of 3, so the list has to keep its length.
 * Steps of 5 give the order 0, 2, 1. The brightness swings between 0.24 and 1, and lamps next to
 * each other start a quarter of a round apart.
 */
const LAMP_COLOURS = ['#8fe65a', '#6fd0ff', '#ffc66a'];

/** Each unit has its own rhythm; none of them is in a hurry. */
const blinking =
  (sprite: Name) =>
  (phase: number): Piece[] => [
    { sprite, x: 0, y: 0 },
    ...Array.from(
      { length: 18 },
      (_, i): Piece => ({
        sprite: 'glow',
        x: 24 + (i % 2) * 18,
        y: 80 + Math.floor(i / 2) * 32,
        width: 15,
        height: 15,
        tint: LAMP_COLOURS[(i * 5) % 3],
        opacity: 0.62 + 0.38 * sine(phase + ((i * 3) % 4) / 4),
      }),
    ),
  ];

/**
 * The order is shut, open, ready, for states 0, 1, 2. All three are plain sprite names, so a swap
 * would still compile. The door drawing is 410 high against 380 here: the light on the floor hangs
 * 30 below the box.
 */
const door = (width: number, shut: Name, open: Name, ready: Name): Picture => ({
  size: [width, 380],
  animations: {
    0: { frames: [[{ sprite: shut, x: 0, y: 0 }]] },
    1: { frames: [[{ sprite: open, x: 0, y: 0 }]] },
    2: { frames: [[{ sprite: ready, x: 0, y: 0 }]] },
  },
});

/**
 * "satisfies" checks each entry as a picture but keeps the exact keys in the type, which a plain
 * annotation would lose. Both racks share one blinking routine and differ in the sprite beneath
 * the lamps.
 */
export const SURVEILLANCE_PICTURES = {
  FONDOSURV: still(CORRIDOR, 720, corridor),
  TORNASECURITY1: still(200, 390, [{ sprite: 'warmArch', x: 0, y: 0 }]),
  SCRITTA: still(160, 90, BRASS_PLATE, { margin: 4 }),
  PORTASALASERVER: door(160, 'serverDoor', 'serverDoorOpen', 'serverDoorReady'),
  EMERGENCY: FIRST_AID,
  WALLPC: WALL_COMPUTER,
  WALLPC2: WALL_COMPUTER_WITH_CUP,
  POLTRONA: SPINNING_CHAIR,
  VASOPRIG: still(110, 150, SEEDLING_POT, { margin: 8 }),
  STENDARDO2: BANNER_WITH_WIRE,
  ASCENS: still(180, 380, drawChainedLift(), { margin: 4 }),
  PORTASALAPRETRONO: door(200, 'throneDoor', 'throneDoorOpen', 'throneDoorReady'),
  CEILINGUN: CEILING_GUN,
  LASERBEAN: LASER_BOLT,
  PICCONEFISICO: foundThing(120, 100, FOUND_PICKAXE, 'foundPickaxe'),
  FONDOSERVER: still(SERVERS, 720, serverRoom),
  LUCISERVER: FAR_LAMPS,
  SERVER1: { size: [160, 380], animations: { 0: cycle(4, 2.4, blinking('rackOne')) } },
  SERVER2: { size: [160, 380], animations: { 0: cycle(4, 2.4, blinking('rackTwo')) } },
  VENTOLA: ICY_FAN,
  PORTAESCISALASERVER: still(160, 380, [{ sprite: 'wayOut', x: 0, y: 0 }]),
} satisfies Record<string, Picture>;
