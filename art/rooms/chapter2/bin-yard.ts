// The clinic's yard at night, with its bins and the site beyond the fence: backgrounds as data, and all things.
import { placed } from '../../core/drawing.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, motion, type Picture, still, withDetail } from '../../core/picture.ts';
import { lowered, type Placement } from '../../core/placement.ts';
import { CROWBAR } from '../../figure/held.ts';
import { drawSyringe, POISON } from '../../items/chapter2.ts';
import { BRICKS, drawBricks } from '../bricks.ts';
import { BLOCK, FOOT, windowOnBlock, YARD_SET } from '../chapter1/yard-set.ts';
import { drawNiche } from '../chapter1/yard-things.ts';
import { BIN_YARD_SET } from './bin-yard-set.ts';
import {
  BINS,
  drawBin,
  drawDryLeaf,
  drawExitFromOutside,
  drawFenceEdge,
  drawFlies,
  drawGate,
  drawGnawingCat,
  drawHeapWithPin,
  drawLadder,
  drawLeapingCat,
  drawPit,
  drawWallLedge,
  HANDHOLD,
} from './bin-yard-things.ts';

/**
 * Where two of these sets share a key the later one wins, so the order of the spreads counts:
 * YARD_SET goes over BIN_YARD_SET, the gate and bricks over both, and LIGHTS over them all. The
 * detail of 0.9 reaches BIN_YARD_SET alone.
 */
export const BIN_YARD_SPRITES = {
  ...withDetail(0.9, BIN_YARD_SET),
  ...YARD_SET,
  gate: { width: 124, height: 376, content: drawGate() },
  bricks: drawBricks(),
  ...LIGHTS,
};
/**
 * Bound to the keys above, so a misspelt sprite name fails in the type check and not on the
 * screen.
 */
type Pieces = Placement<keyof typeof BIN_YARD_SPRITES>[];

/** Both pictures begin this far above the view on the ground: he can climb. */
const TOP = -560;
/**
 * Goes with TOP: -560 + 1280 = 720, where the ground of the yard ends. Change one without the
 * other and the lower edge moves.
 */
const HEIGHT = 1280;

// The town, which moves slowly

const SKY_WIDTH = 2020;

interface House {
  /**
   * Both x and top are counted from the view's corner, so a negative top lies above it; lowered()
   * shifts them for the whole town later.
   */
  x: number;
  top: number;
  width: number;
  tint: string;
  /** Lit windows: column and row. */
  lit?: [number, number][];
}

/**
 * One block sprite stretched to the wanted width, with its lit windows laid over it. Without lit,
 * only the block comes back.
 */
function house({ x, top, width, tint, lit = [] }: House): Pieces {
  // Width stretches freely, but the height is 1.6 blocks for each house; they seem to differ in
  // height only because their tops do.
  const [across, down] = [width / BLOCK.width, 1.6];
  // windowOnBlock answers for the unstretched block, so both the offset and the size of a window
  // go through the same two factors. Scale only one of them and the light slides off its pane.
  const windows = lit.map(([column, row]): Pieces[number] => {
    const place = windowOnBlock(column, row);
    const size = { width: BLOCK.window.width * across, height: BLOCK.window.height * down };
    return { sprite: 'litWindow', x: x + place.x * across, y: top + place.y * down, ...size };
  });
  return [{ sprite: 'block', x, y: top, width, height: BLOCK.height * down, tint }, ...windows];
}

/**
 * The paler tint is for the back row, the darker one for the houses in front of it.
 */
const FAR = '#66759c';
const NEAR = '#4c5c88';

/**
 * Painted from back to front: sky, moon, far row, chimneys, near houses, haze. Remainders stand in
 * for chance, so the skyline is the same on each run. Far tops for i = 0, 1, 2, 3 come to -130,
 * -197, -134 and -201, and only every third house has a light: i = 3 gets column 3, i = 6 column
 * 1. The near row goes -40, 13, -24, 29.
 */
const town = lowered(-TOP, [
  { sprite: 'nightSky', x: 0, y: TOP, width: SKY_WIDTH, height: HEIGHT, tint: '#dff3f4' },
  { sprite: 'moon', x: 560, y: -420, width: 220, height: 220 },
  ...[-20, 190, 420, 640, 860, 1080, 1290, 1500, 1720, 1900].flatMap((x, i) =>
    house({ x, top: -130 - ((i * 67) % 130), width: 170, tint: FAR, lit: i % 3 ? [] : [[i % 5, 2]] }),
  ),
  { sprite: 'chimney', x: 300, y: -330, width: 300, height: 470 },
  { sprite: 'chimney', x: 1560, y: -250, width: 270, height: 420, mirror: true },
  ...house({ x: 1120, top: 62, width: 360, tint: NEAR }),
  { sprite: 'dome', x: 1130, y: -186 },
  ...[60, 330, 620, 880].flatMap((x, i) =>
    house({ x, top: -40 + ((i * 53) % 90), width: 190, tint: NEAR, lit: [[(i * 2) % 5, 1]] }),
  ),
  ...house({
    x: 1510,
    top: 20,
    width: 190,
    tint: NEAR,
    lit: [
      [3, 0],
      [1, 3],
    ],
  }),
  ...house({ x: 1740, top: 84, width: 210, tint: NEAR, lit: [[2, 1]] }),
  { sprite: 'glow', x: 900, y: -360, width: 820, height: 620, tint: '#d9f08a', opacity: 0.3 },
]);

// The yard

const WIDTH = 2200;
/** Here the wall ends and the site begins. */
const CORNER = 1480;
/**
 * Wall, bricks, upper moulding and pilasters all measure from here, so they move together.
 */
const WALL_TOP = -190;

/** Bricks from the foot of the wall upwards; what is too much is cut off. */
const bricks: Pieces = [1, 2, 3, 4].flatMap((row) =>
  [0, 1, 2, 3, 4].map((column) => ({
    sprite: 'bricks' as const,
    x: column * BRICKS.width,
    y: FOOT - row * BRICKS.height,
    opacity: 0.8,
    behind: { x: 0, y: WALL_TOP, width: CORNER, height: FOOT - WALL_TOP, rate: 1 },
  })),
);

/**
 * The bricks come after the plain wall or it would hide them, and the moulding then covers its raw
 * upper edge. Eight pilaster pieces of 94 are stacked without a gap, from -178 down to 574, just
 * inside the corner.
 */
const wall: Pieces = [
  { sprite: 'upperWall', x: 0, y: WALL_TOP, width: CORNER, height: FOOT - WALL_TOP, tint: '#e3f3f0' },
  ...bricks,
  { sprite: 'moulding', x: 0, y: WALL_TOP - 18, width: CORNER + 10, height: 30 },
  { sprite: 'moulding', x: 0, y: 40, width: CORNER, height: 20 },
  ...[0, 1, 2, 3, 4, 5, 6, 7].map((i): Pieces[number] => ({
    sprite: 'pilaster',
    x: CORNER - 34,
    y: WALL_TOP + 12 + i * 94,
    height: 94,
  })),
  { sprite: 'blindWindow', x: 300, y: 112 },
  { sprite: 'watchedWindow', x: 640, y: 112 },
  { sprite: 'pushedWindow', x: 900, y: 112 },
  { sprite: 'blindWindow', x: 640, y: -156 },
  { sprite: 'pushedWindow', x: 960, y: -156 },
  { sprite: 'blindWindow', x: 1280, y: -156 },
  ...[0, 480, 960].map((x): Pieces[number] => ({ sprite: 'wallCable', x, y: 58 })),
];

/**
 * The tree starts at 1210, left of the corner at 1480, and counts on the wall being painted over
 * it afterwards. The middle hoarding is mirrored so that the repeat shows less, and the watcher
 * follows the hoardings to stand in front of them.
 */
const site: Pieces = [
  { sprite: 'bareTree', x: 1210, y: -502 },
  { sprite: 'scaffold', x: 1560, y: 150 },
  ...[0, 1, 2].map((i): Pieces[number] => ({
    sprite: 'hoarding',
    x: CORNER + i * 320,
    y: FOOT - 254,
    mirror: i === 1,
    tint: '#dfe3f4',
  })),
  { sprite: 'watcher', x: CORNER + 208, y: 434 },
];

/**
 * The site comes before the wall, which hides what reaches behind the corner. Glows follow the
 * things they fall on, and the fade is last so that it darkens the left edge over the full height.
 * The ground fills what is left from FOOT to 720.
 */
const yard = lowered(-TOP, [
  ...site,
  ...wall,
  { sprite: 'yardGround', x: 0, y: FOOT, width: WIDTH, height: 720 - FOOT, tint: '#e3f3f0' },
  ...[0, 480, 960].map((x): Pieces[number] => ({ sprite: 'cracks', x, y: FOOT + 6 })),
  { sprite: 'siteGround', x: CORNER, y: FOOT - 8 },
  { sprite: 'siteGround', x: CORNER + 640, y: FOOT - 8, mirror: true },
  { sprite: 'tallShadow', x: 880, y: 314, mirror: true },
  { sprite: 'yardLamp', x: 106, y: 176 },
  { sprite: 'siteLamp', x: 2076, y: 312 },
  { sprite: 'glow', x: -130, y: 50, width: 620, height: 640, tint: '#ffe0a0', opacity: 0.62 },
  { sprite: 'glow', x: -60, y: 560, width: 520, height: 130, tint: '#ffe0a0', opacity: 0.5 },
  { sprite: 'glow', x: 380, y: 280, width: 760, height: 440, tint: '#d3e6f8', opacity: 0.42 },
  { sprite: 'glow', x: 560, y: 90, width: 280, height: 260, tint: '#e6f08a', opacity: 0.34 },
  { sprite: 'glow', x: 1000, y: 240, width: 560, height: 460, tint: '#c9f0c0', opacity: 0.3 },
  { sprite: 'glow', x: 1620, y: 230, width: 640, height: 480, tint: '#ffdca0', opacity: 0.6 },
  { sprite: 'glow', x: 1700, y: 566, width: 520, height: 120, tint: '#ffdca0', opacity: 0.55 },
  { sprite: 'fade', x: 0, y: TOP, width: 110, height: HEIGHT, opacity: 0.4 },
]);

/**
 * Drawn once for both states of RECINTO. The gate below keeps its right edge at 0, since x is
 * minus its width: a swing of 0.35 gives x -43.4 and width 43.4, a swing of 1 gives -124 and 124.
 */
const FENCE = drawFenceEdge();
/** How wide the gate looks on its way to the wall: 1 lies flat against it. */
const openGate = (swing: number): Pieces[number] => ({
  sprite: 'gate',
  x: -124 * swing,
  y: 20,
  width: 124 * swing,
});

/**
 * Object.fromEntries forgets which keys went in, so the cast names them again. BIDONENERO gets a
 * still here too, which the table below replaces.
 */
const bins = Object.fromEntries(
  Object.entries(BINS).map(([name, bin]) => [name, still(100, 150, drawBin(bin), { margin: 30 })]),
) as Record<keyof typeof BINS, Picture>;
/**
 * Kept apart because its six frames differ only in the flies.
 */
const BLACK_BIN = drawBin(BINS.BIDONENERO);

/**
 * The bins must be spread before BIDONENERO, or its still would take the place of the one with
 * flies. In RECINTO the gate precedes the fence in each frame, so the fence edge covers the hinge
 * side. PDPORCO and SIRINGA have an animation 1 but no 0. With satisfies each entry is checked as
 * a Picture while the exact keys stay known to the type checker.
 */
export const BIN_YARD_PICTURES = {
  SFFUORI: still(SKY_WIDTH, HEIGHT, town),
  FONDOFUORI: still(WIDTH, HEIGHT, yard),
  PORTAWORKING2: still(150, 380, drawExitFromOutside()),
  SPAZZATURA: still(170, 140, drawHeapWithPin()),
  GATTOBROKENSWORD: {
    size: [120, 110],
    animations: { 0: cycle(6, 1.5, drawGnawingCat), 1: motion(4, 0.4, drawLeapingCat) },
    margin: 50,
  },
  ...bins,
  BIDONENERO: {
    size: [100, 150],
    animations: { 0: cycle(6, 1.6, (phase) => [BLACK_BIN, drawFlies(phase)]) },
    margin: 36,
  },
  RECINTO: {
    size: [40, 420],
    animations: {
      0: { frames: [FENCE] },
      1: motion(3, 0.4, (share) => [openGate(0.35 + share * 0.65), FENCE]),
    },
    margin: 10,
  },
  CANTIERE: { size: [240, 90], animations: { 0: cycle(2, 1.6, (_, i) => drawPit(i === 0)) }, margin: 24 },
  /** In his hands, as he takes it out of the pit. */
  PDPORCO: {
    size: [60, 60],
    animations: { 1: { frames: [placed(0, 36, CROWBAR, { turn: -100 })] } },
    margin: 70,
  },
  SIRINGA: {
    size: [60, 60],
    animations: { 1: { frames: [placed(42, 28, drawSyringe(POISON), { turn: -150, scale: 0.8 })] } },
    margin: 20,
  },
  FOGLIECH2: still(100, 100, drawDryLeaf(), { detail: 1 }),
  DKCOINCOVER: still(60, 60, drawNiche()),
  SCALA3: still(80, 350, drawLadder(), { margin: HANDHOLD + 8 }),
  SCALINO2: still(700, 40, drawWallLedge(700), { margin: 6 }),
  SCALINO3: still(250, 40, drawWallLedge(250), { margin: 6 }),
} satisfies Record<string, Picture>;
