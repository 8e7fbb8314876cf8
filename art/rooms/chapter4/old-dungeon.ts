// The old dungeon under the throne. It grows greener and lighter towards the orange tree at its end.
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, type Piece, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { DUNGEON_SET, stripBetween } from './dungeon-set.ts';
import { SHARED_SPRITES, WARM } from './dungeon-things.ts';
import { drawTornBanner, TORCH } from './old-dungeon-light.ts';
import {
  drawBroomCupboard,
  drawCave,
  drawCeilingHole,
  drawNearChains,
  drawSockLine,
  drawStairsFoot,
  drawTowelRack,
  drawTuft,
  drawWallChains,
  drawWindowPanel,
  OPENING,
  spikesOf,
  TRAPDOOR,
} from './old-dungeon-things.ts';
import { drawRootLadder, ORANGE_TREE, ORANGE_TREE_SPRITES, ROOT } from './orange-tree.ts';
import { THRONE_THINGS } from './throne-hall-things.ts';

/**
 * Lays out a long dungeon hall as lists of named sprites and turns them into pictures, along with
 * a narrower cave layer and the movable things of the hall. The sprites are drawn while the module
 * loads, and the Name type rejects a piece of the backdrop that has no sprite. One panel grid
 * decides where the windows are, and the wall strips leave those spots open. Later pieces lie over
 * earlier ones, so the order within a list matters.
 */
const WIDTH = 4400;
const PANEL = 320;
/** Every third panel has a window. It is a hole; the cave lies behind it and moves more slowly. */
const WINDOW_PANELS = [2, 5, 8, 11];
/**
 * The 100 is the y of the panels in `wall`, and OPENING is measured inside a panel. Move both
 * together.
 */
const WINDOW = { top: 100 + OPENING.y, foot: 100 + OPENING.y + OPENING.height };
/**
 * Left edge of each hole: panels 2, 5, 8 and 11 start at 640, 1600, 2560 and 3520, plus the offset
 * of the opening.
 */
const WINDOWS = WINDOW_PANELS.map((panel) => panel * PANEL + OPENING.x);

export const OLD_DUNGEON_SPRITES = {
  ...SHARED_SPRITES,
  ...DUNGEON_SET,
  ...ORANGE_TREE_SPRITES,
  overWindows: stripBetween(0, WINDOW.top),
  atWindows: stripBetween(WINDOW.top, WINDOW.foot),
  underWindows: stripBetween(WINDOW.foot, 720),
  blocksWindow: drawWindowPanel(),
  cave: drawCave(),
  broomCupboard: drawBroomCupboard(),
  towelRack: drawTowelRack(),
  wallChains: drawWallChains(),
  ceilingHole: drawCeilingHole(),
  tuft: drawTuft(),
  beam: THRONE_THINGS.beam,
  rootLadder: drawRootLadder(),
  tornBanner: drawTornBanner(),
};
type Name = keyof typeof OLD_DUNGEON_SPRITES;
type Pieces = Placement<Name>[];

/** Panels stop before a window and go on after it. */
const besideWindows = [0, ...WINDOWS.map((x) => x + OPENING.width)].map((from, i) => ({
  from,
  to: WINDOWS[i] ?? WIDTH,
}));

/**
 * Repeated over 14 panels (4400 / 320 = 13.75, rounded up), so places 2 and 5 give windows at 2,
 * 5, 8 and 11. This must agree with WINDOW_PANELS, or solid wall would show behind a hole.
 */
const PANELS: Name[] = ['blocksOld', 'blocks', 'blocksWindow', 'blocksRooted', 'blocksOld', 'blocksWindow'];

/**
 * Strips lie under the panels and colour goes on top. The glows overlap, the first reaching 2200
 * while the second starts at 1300, so one part of the hall runs into the next.
 */
const wall: Pieces = [
  { sprite: 'overWindows', x: 0, y: 0, width: WIDTH, height: WINDOW.top },
  ...besideWindows.map(({ from, to }): Pieces[number] => ({
    sprite: 'atWindows',
    x: from,
    y: WINDOW.top,
    width: to - from,
    height: WINDOW.foot - WINDOW.top,
  })),
  { sprite: 'underWindows', x: 0, y: WINDOW.foot, width: WIDTH, height: 720 - WINDOW.foot },
  ...Array.from({ length: Math.ceil(WIDTH / PANEL) }, (_, i): Pieces[number] => ({
    sprite: PANELS[i % PANELS.length],
    x: i * PANEL,
    y: 100,
  })),
  // Three parts of one hall: fire, damp, green.
  { sprite: 'glow', x: -700, y: 60, width: 2900, height: 760, tint: '#e07a3c', opacity: 0.34 },
  { sprite: 'glow', x: 1300, y: 60, width: 2200, height: 760, tint: '#5a9a8c', opacity: 0.4 },
  { sprite: 'glow', x: 2300, y: 60, width: 2600, height: 760, tint: '#8fbf4a', opacity: 0.36 },
];

const GREEN = '#d6f2a8';

/** From lamplight to daylight. */
const light: Pieces = [
  ...[300, 1000, 1700].flatMap(
    (x): Pieces => [
      { sprite: 'glow', x: x - 440, y: 180, width: 880, height: 480, tint: WARM, opacity: 0.42 },
      { sprite: 'glow', x: x - 420, y: 588, width: 840, height: 124, tint: WARM, opacity: 0.4 },
    ],
  ),
  ...[2400, 3050].flatMap(
    (x): Pieces => [
      { sprite: 'glow', x: x - 460, y: 160, width: 920, height: 520, tint: GREEN, opacity: 0.4 },
      { sprite: 'glow', x: x - 420, y: 588, width: 840, height: 124, tint: GREEN, opacity: 0.42 },
    ],
  ),
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 230, opacity: 0.5 },
  { sprite: 'glow', x: 3100, y: -140, width: 1500, height: 900, tint: '#f4ffd8', opacity: 0.66 },
  { sprite: 'glow', x: 3160, y: 580, width: 1360, height: 140, tint: '#f4ffc8', opacity: 0.66 },
  { sprite: 'glow', x: 3300, y: -320, width: 1000, height: 640, tint: '#fbffe6', opacity: 0.85 },
  { sprite: 'cone', x: 3440, y: -80, width: 720, height: 760, tint: '#fbffe6', opacity: 0.72 },
  { sprite: 'beam', x: 3360, y: -60, width: 560, height: 720, opacity: 0.8 },
  { sprite: 'beam', x: 3700, y: -60, width: 560, height: 720, opacity: 0.8, mirror: true },
  { sprite: 'fade', x: 0, y: 0, width: 120, height: 720, opacity: 0.42 },
  { sprite: 'fade', x: WIDTH - 80, y: 0, width: 80, height: 720, opacity: 0.3, mirror: true },
];

/**
 * Things, leaves and tufts come before `light` and are tinted by it; the ceiling hole comes after
 * it and is not. The four leaf heights belong to the four x values by index, so keep both lists
 * equally long.
 */
const background: Pieces = [
  ...wall,
  { sprite: 'wallChains', x: 400, y: 180 },
  { sprite: 'broomCupboard', x: 1060, y: 284 },
  { sprite: 'wallChains', x: 1360, y: 190, mirror: true },
  { sprite: 'tornBanner', x: 1896, y: 190 },
  { sprite: 'towelRack', x: 2170, y: 386 },
  { sprite: 'wallChains', x: 3220, y: 170 },
  ...[2660, 3020, 3420, 4110].map((x, i): Pieces[number] => ({
    sprite: 'wallLeaves',
    x,
    y: [20, 60, 30, 40][i],
    mirror: i % 2 === 1,
  })),
  ...[2560, 2760, 3000, 3180, 3360, 3560, 4080, 4240].map((x, i): Pieces[number] => ({
    sprite: 'tuft',
    x,
    y: 514 + (i % 3) * 4,
    mirror: i % 2 === 1,
  })),
  ...light,
  { sprite: 'ceilingHole', x: 3670, y: 0 },
];

/**
 * Tiles are 631 wide but 630 apart, and the pixel of overlap closes the seam. Each second one is
 * mirrored, so neighbours meet at the same edge. They reach 5 * 630 + 631 = 3781, enough for a
 * picture of 3780.
 */
const cave: Piece[] = [0, 1, 2, 3, 4, 5].map((i) => ({
  sprite: 'cave',
  x: i * 630,
  y: 160,
  width: 631,
  height: 260,
  mirror: i % 2 === 1,
}));

/**
 * Spike pictures of the same width share one object, so a change to it shows in all of them.
 */
const narrow = spikesOf(140);
const wide = spikesOf(200);

export const OLD_DUNGEON_PICTURES = {
  FONDOTORTURE: still(WIDTH, 720, background),
  SFTORTURE: still(3780, 720, cave),
  TORCIA: TORCH,
  PPCATENE: {
    size: [200, 260],
    animations: { 0: cycle(4, 4, (phase) => drawNearChains(9 * sine(phase))) },
    margin: 20,
    detail: 0.5,
  },
  PORTAESCITORTURE: still(200, 380, drawStairsFoot(), { margin: 8 }),
  SPINEMOBILI1: narrow,
  SPINEMOBILI2: wide,
  SPINEMOBILI3: narrow,
  SPINEMOBILI4: wide,
  SPINEMOBILI5: wide,
  TRAPBOTOLA: TRAPDOOR,
  SPINEFISSE1: still(400, 70, drawSockLine(), { margin: 30 }),
  ALBERO: ORANGE_TREE,
  RAMO: still(160, 520, [{ sprite: 'rootLadder', ...ROOT }]),
} satisfies Record<string, Picture>;
