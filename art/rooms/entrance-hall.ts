// The entrance hall of chapter 1 as data. Positions of things are those of the room's design.
import { GLASS, HALL_SET_SPRITES, PANEL, WALL_FOOT } from './hall-set.ts';
import { HALL_THING_SPRITES } from './hall-things.ts';
import type { Cameras, Placement, Room } from './room.ts';

/**
 * Were a name in both sets, the one from HALL_THING_SPRITES would win, since it is spread last.
 */
export const HALL_SPRITES = { ...HALL_SET_SPRITES, ...HALL_THING_SPRITES };
type Name = keyof typeof HALL_SPRITES;
type Things = Placement<Name>[];

const WIDTH = 2560;

export const HALL_CAMERAS: Cameras = {
  base: { rate: 1, stops: [640, 1920] },
  front: { rate: 1.5, stops: [955, 2880] },
};

/** The double window stands exactly behind the desk; everything else follows from that. */
const DESK_MIDDLE = 1380;
/**
 * Five panel widths lie left of the desk's middle, so the seam between the panels at index 4 and 5
 * falls exactly on 1380.
 */
const FIRST_PANEL = DESK_MIDDLE - 5 * PANEL.width;
/**
 * From left to right. The two window panels must stay at index 4 and 5, or the double window
 * leaves the desk; a panel added before them needs a new factor in FIRST_PANEL.
 */
const PANELS: [Name, mirror?: boolean][] = [
  ['plainPanel'],
  ['plainPanel'],
  ['plainPanel'],
  ['plainPanel'],
  ['windowPanel'],
  ['windowPanel', true],
  ['reliefPanel'],
  ['plainPanel'],
  ['plainPanel'],
];

const panels: Things = PANELS.map(([sprite, mirror], i) => ({
  sprite,
  mirror,
  x: FIRST_PANEL + i * PANEL.width,
  y: PANEL.top,
}));

/**
 * GLASS is measured from the left edge of a window panel; x is moved to the left one of the pair,
 * and must come after the spread to replace the panel's own value.
 */
const glass = { ...GLASS, x: DESK_MIDDLE - PANEL.width + GLASS.x };

/**
 * Three copies 640 apart, so that the view carries on to both sides of the glass while it moves at
 * its own rate.
 */
const greenhouse: Things = [
  ...[-640, 0, 640].map((shift) => ({
    sprite: 'greenhouse' as const,
    x: glass.x + shift - 40,
    y: glass.y - 20,
    behind: { ...glass, rate: 0.7 },
  })),
  { sprite: 'gardener', x: glass.x + 190, y: glass.y + 4, mirror: true, behind: { ...glass, rate: 0.9 } },
];

const street = { x: 22, y: 222, width: 212, height: 340 };

/**
 * The street reaches 56 past the opening on the left and 22 on the right, which leaves it room to
 * shift.
 */
const streetDoor: Things = [
  { sprite: 'street', x: -34, y: 226, width: 290, height: 336, behind: { ...street, rate: 0.94 } },
  { sprite: 'streetDoor', x: 10, y: 202 },
];

/**
 * The first two stand 336 to either side of the desk's middle at 1380.
 */
const columns: Things = [1044, 1716, 2078].map((x) => ({ sprite: 'column', x: x - 50, y: 0 }));

/**
 * Left edges of the lamps. Cones and glows are all centred on x + 120, so the lamp at 200 shines
 * around 320.
 */
const LAMPS = [200, 840, 1480, 2120];
const WARM = '#fff2bd';

const light: Things = [
  ...LAMPS.flatMap(
    (x): Things => [
      { sprite: 'cone', x: x - 130, y: 126, width: 500, height: 490, tint: WARM, opacity: 0.56 },
      { sprite: 'glow', x: x - 120, y: 582, width: 480, height: 116, tint: WARM, opacity: 0.42 },
    ],
  ),
  { sprite: 'glow', x: glass.x - 170, y: 60, width: 870, height: 620, tint: '#cdeb98', opacity: 0.26 },
  { sprite: 'windowLight', x: glass.x - 36, y: WALL_FOOT + 8, opacity: 0.7 },
  { sprite: 'toothedShadow', x: glass.x - 36, y: WALL_FOOT + 8 },
  { sprite: 'glow', x: -120, y: 420, width: 460, height: 300, tint: '#7f93c4', opacity: 0.5 },
  { sprite: 'glow', x: 2250, y: 400, width: 330, height: 320, tint: '#b9657a', opacity: 0.4 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 200, opacity: 0.5 },
];

/**
 * Kept apart from the light because these come after it, and so lie over the shade along the
 * ceiling.
 */
const lamps: Things = LAMPS.flatMap(
  (x): Things => [
    { sprite: 'lamp', x, y: 100 },
    { sprite: 'glow', x: x - 50, y: 84, width: 340, height: 96, tint: WARM, opacity: 0.4, blend: 'add' },
  ],
);

/** She types, or talks, depending on the moment of the story. */
const reception: Things = [
  ...['printing', 'ticket', 'errand'].map((when) => ({ sprite: 'reception' as const, when })),
  ...['talk', 'clown'].map((when) => ({ sprite: 'receptionTalking' as const, when })),
].map((moment) => ({ ...moment, x: 1230, y: 300 }));

/**
 * Pieces with the same `when` belong to one moment: on the errand the key lies on top of the
 * receptionist's picture, so it must follow her.
 */
const things: Things = [
  { sprite: 'lettering', x: 265, y: 150 },
  { sprite: 'gameScreen', x: 800, y: 160 },
  { sprite: 'camera', x: 1845, y: 150, mirror: true },
  { sprite: 'servicesWay', x: 2130, y: 150 },
  { sprite: 'staffWay', x: 2330, y: 150 },
  { sprite: 'halfDryPlant', x: 130, y: 400 },
  { sprite: 'aquarium', x: 625, y: 350 },
  { sprite: 'ticketMachine', x: 480, y: 330 },
  { sprite: 'ticketMachineBusy', x: 480, y: 330, when: 'printing' },
  { sprite: 'ticket', x: 512, y: 402, when: 'ticket' },
  ...reception,
  { sprite: 'vendingKey', x: 1330, y: 400, when: 'errand' },
  { sprite: 'spilledTea', x: 1260, y: 500, when: 'clown' },
];

const endShade: Things = [
  { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 200, y: 0, width: 200, height: 720, opacity: 0.45, mirror: true },
];

/**
 * Measured in the front layer, which moves at 1.5; that is why 3370 is right although the room is
 * only 2560 wide.
 */
const front: Things = [
  { sprite: 'frontLeaves', x: 50, y: 492 },
  { sprite: 'frontVine', x: 2080, y: -24 },
  { sprite: 'frontLeaves', x: 3370, y: 476, mirror: true },
].map((thing) => ({ ...thing, layer: 'front' }) as Placement<Name>);

/**
 * From back to front: the greenhouse has to come before the panels whose window it is seen
 * through, and the light before the things it must not cover.
 */
export const ENTRANCE_HALL: Room<Name> = {
  width: WIDTH,
  placements: [
    { sprite: 'strip', x: 0, y: 0, width: WIDTH, height: 720 },
    ...greenhouse,
    ...panels,
    ...streetDoor,
    ...columns,
    ...light,
    ...lamps,
    ...things,
    ...endShade,
    ...front,
  ],
};
