// The laundry: white tiles, steam, and a rail of coats under the ceiling.
import { box, circle, ellipse } from '../../core/drawing.ts';
import { lerp, randomFrom } from '../../core/geometry.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { CORRIDOR_SET } from '../corridor-set.ts';
import { doorToCorridor } from '../doors.ts';
import {
  drawDeadDryer,
  drawDryerBody,
  drawDryerState,
  drawDryingRack,
  drawHangingCoat,
  drawRunawayFoam,
  drawTurningCoat,
  drawWash,
  drawWashingMachine,
  WASH,
} from './laundry-things.ts';
import { drawWashroomPanel, drawWashroomStrip, PANEL_TOP, type Washroom } from './washroom-set.ts';

/**
 * Taken from the corridor's set, so the pipes here look like those outside the door.
 */
const { pipes, clamp } = CORRIDOR_SET;

/**
 * One palette for both the long strip and the panels set on it; changing a colour here keeps the
 * two in step.
 */
const WHITE_TILES: Washroom = {
  plaster: '#d3e3e4',
  tile: '#dbe7e6',
  joint: '#b3c8cc',
  frieze: '#5f9aa4',
  skirting: '#7fa0a8',
  floor: '#a3aeb0',
};

/**
 * The middle is at x 55, which is why the background places a dome at lamp minus 55. The rod comes
 * first so that the cap hides its lower end, and the bright ellipse last, along the cap's lower
 * edge.
 */
const drawDome = (): Drawing => ({
  width: 110,
  height: 76,
  content:
    box(52, 0, 6, 30, '#5f7a82') +
    `<path d="M14 58C14 18 96 18 96 58Z" fill="#4f8a94"/><path d="M14 58C14 30 40 24 52 25C36 32 30 44 30 58Z" fill="#3a6c78"/>` +
    ellipse(55, 59, 42, 7, '#fffbe6'),
});

/**
 * Number of drawn wash frames and also the length of the loop that shows them. The second machine
 * runs 3 frames ahead, which is half of 6: at frame 4 it shows (4 + 3) % 6 = wash1. Change this
 * number and that 3 has to follow.
 */
const WASH_FRAMES = 6;
/**
 * wash0 to wash5 at phases 0, 1/6 and so on to 5/6. Phase 1 is left out because the clothes would
 * stand as they do at 0, and the loop would halt for a frame.
 */
const washes = Object.fromEntries(
  Array.from({ length: WASH_FRAMES }, (_, i) => [
    `wash${i}`,
    { width: WASH.size, height: WASH.size, content: drawWash(i / WASH_FRAMES) },
  ]),
);

/**
 * What the room's background may be built from. The names here become the Name type, so a misspelt
 * sprite in a Pieces list fails to compile.
 */
const SET = {
  ...LIGHTS,
  pipes,
  clamp,
  laundryStrip: drawWashroomStrip(WHITE_TILES),
  laundryPanel: drawWashroomPanel(WHITE_TILES, 15, 0.14),
  hangingCoat: { width: 100, height: 200, detail: 1, content: drawHangingCoat(false) },
  rootedCoat: { width: 100, height: 200, detail: 1, content: drawHangingCoat(true) },
  rail: { width: 8, height: 10, content: box(0, 0, 8, 7, '#8fa6ac') + box(0, 0, 8, 2, '#dbe7e6') },
  dome: drawDome(),
  darkDisc: { width: 100, height: 100, detail: 1, content: circle(50, 50, 48, '#22384f') },
};

/**
 * The set plus the machines and wash frames. Those stay out of SET, so Name does not know them and
 * they cannot slip into the background.
 */
export const LAUNDRY_SPRITES = {
  ...SET,
  ...washes,
  dryer: { width: 180, height: 330, detail: 1.25, content: drawDryerBody() },
  washingMachine: { width: 200, height: 300, detail: 1.25, content: drawWashingMachine() },
};
type Name = keyof typeof SET;
type Pieces = Placement<Name>[];

/**
 * Six panels of 320 fill it exactly.
 */
const WIDTH = 1920;
const LIGHT = '#f6fff0';

/**
 * Both shapes are centred on x: 600 wide from x - 300, 560 wide from x - 280. The cone ends at y
 * 620 and the pool of light starts at 580, so they run into each other.
 */
const lampAt = (x: number): Pieces => [
  { sprite: 'cone', x: x - 300, y: 170, width: 600, height: 450, tint: LIGHT, opacity: 0.5 },
  { sprite: 'glow', x: x - 280, y: 580, width: 560, height: 110, tint: LIGHT, opacity: 0.4 },
];
/**
 * Read twice, for the light and for the domes, so a lamp moves as a whole.
 */
const LAMPS = [470, 1120, 1690];

/** Steam between two places along the room, as a row of soft puffs. */
function puffs(from: number, to: number, y: number, size: number, opacity: number): Pieces {
  // Seeded from the row's own start and size: a row looks the same each time, while the three rows
  // in this room get different patterns.
  const random = randomFrom(from + size);
  // One puff for each 0.42 of the size. From 540 to 1800 at size 260 that is 11.5, rounded to 12,
  // or a step of 105. The narrowest puff is 208 wide, so the row has no gaps. A very short stretch
  // rounds to 0 and gives an empty row.
  const count = Math.round((to - from) / (size * 0.42));
  return Array.from({ length: count }, (_, i) => {
    const width = size * (0.8 + random() * 0.7);
    // Centres the puff in its slot, so the first sits half a step after the start, and the outer
    // puffs reach past both ends.
    const x = lerp(from, to, (i + 0.5) / count) - width / 2;
    return {
      sprite: 'glow',
      x,
      y: y + random() * size * 0.2,
      width,
      height: width * 0.46,
      tint: '#f4fbfb',
      opacity,
    };
  });
}

/**
 * Steps of 76 for coats 88 wide, so each overlaps the one before it by 12. The rail runs from 1130
 * to 1600 and has to cover them.
 */
const COATS = [1160, 1236, 1312, 1388, 1464];

/**
 * Listed from back to front. Odd panels are mirrored so that neighbours meet with the same edge.
 * Light and steam lie over the coats, then the darkness at the ceiling and the ends; the domes
 * come after it so that they stay bright.
 */
const background: Pieces = [
  { sprite: 'laundryStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...[0, 1, 2, 3, 4, 5].map(
    (i): Placement<Name> => ({
      sprite: 'laundryPanel',
      x: i * 320,
      y: PANEL_TOP,
      mirror: i % 2 === 1,
    }),
  ),
  { sprite: 'pipes', x: 0, y: 108, width: WIDTH, height: 56 },
  ...[150, 560, 820, 1610, 1880].map((x): Placement<Name> => ({ sprite: 'clamp', x, y: 102 })),
  { sprite: 'rail', x: 1130, y: 168, width: 470, height: 10 },
  ...COATS.map(
    (x, i): Placement<Name> => ({
      sprite: i === 3 ? 'rootedCoat' : 'hangingCoat',
      x,
      y: 166,
      width: 88,
      height: 176,
    }),
  ),
  ...LAMPS.flatMap(lampAt),
  { sprite: 'glow', x: 560, y: 330, width: 1060, height: 330, tint: '#bfe6ea', opacity: 0.3 },
  { sprite: 'glow', x: 120, y: 300, width: 560, height: 380, tint: '#ffe39a', opacity: 0.34 },
  ...puffs(540, 1800, 500, 260, 0.34),
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 220, opacity: 0.45 },
  { sprite: 'fade', x: 0, y: 0, width: 220, height: 720, opacity: 0.5 },
  { sprite: 'fade', x: WIDTH - 220, y: 0, width: 220, height: 720, opacity: 0.5, mirror: true },
  ...LAMPS.map((x): Placement<Name> => ({ sprite: 'dome', x: x - 55, y: 116 })),
];

const dryer = (tint = '#ffffff') => ({ sprite: 'dryer', x: 0, y: 0, tint });

/** Two machines side by side; the second is half a turn behind the first. */
const washingMachines = cycle(WASH_FRAMES, 1.5, (_, i) => [
  ...[0, 202].flatMap((x, machine) => [
    { sprite: 'washingMachine', x, y: 0 },
    { sprite: `wash${(i + machine * 3) % WASH_FRAMES}`, x: x + WASH.x, y: WASH.y },
  ]),
  drawRunawayFoam(),
]);

/**
 * The tumbling coat is 120 square because its drawing is centred on 60, 60. The dryer's states
 * keep the order in which they are listed, and its margin of 24 makes room for the open door,
 * which sticks out by 13.
 */
export const LAUNDRY_PICTURES = {
  RETROLAV: still(WIDTH, 720, background),
  PORTASERVIZI5: doorToCorridor('#e4e8f6'),
  STENDINO: still(220, 300, drawDryingRack(), { margin: 6 }),
  ASCIUGATRICE: states(
    180,
    330,
    (['running', 'done', 'open', 'empty'] as const).map((state) => [dryer(), drawDryerState(state)]),
    { margin: 24 },
  ),
  OBLO5: { size: [120, 120], animations: { 0: cycle(6, 1.1, drawTurningCoat) } },
  ASCIUGATRICE2: still(180, 330, [dryer('#aebac2'), drawDeadDryer()]),
  LAVATRICI: { size: [400, 300], animations: { 0: washingMachines } },
  /** Behind the portholes. */
  BLUDIETRO: still(1000, 180, [
    { sprite: 'darkDisc', x: 50, y: 30 },
    { sprite: 'darkDisc', x: 330, y: 30 },
    { sprite: 'darkDisc', x: 628, y: 64 },
    { sprite: 'darkDisc', x: 830, y: 64 },
  ]),
  SFUMATURA3: still(WIDTH, 140, [
    ...puffs(-40, WIDTH + 40, -60, 300, 0.36),
    ...puffs(0, WIDTH, -30, 190, 0.3),
  ]),
} satisfies Record<string, Picture>;
