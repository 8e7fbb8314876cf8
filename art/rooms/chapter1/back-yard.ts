// The back yard at night: its background as data, and the looks of everything in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, motion, type Picture, still } from '../../core/picture.ts';
import { lowered, type Placement } from '../../core/placement.ts';
import { BRICKS, drawBricks } from '../bricks.ts';
import { BLOCK, FOOT, LEDGE_FOOT, TOP, windowOnBlock, YARD_SET } from './yard-set.ts';
import {
  drawCardFlash,
  drawCat,
  drawDoctor,
  drawEarthFront,
  drawEarthHeap,
  drawFrog,
  drawGarbageHeap,
  drawHiddenDoctor,
  drawHighWall,
  drawLedge,
  drawNiche,
  drawRustyDoor,
  drawSewage,
  drawStep,
  drawYardSign,
} from './yard-things.ts';

/**
 * Puts together a yard's backgrounds from placed sprites and gathers them with the animated
 * pictures in one table. Sky, yard and front are written in shared coordinates that reach up to
 * TOP, then moved by lowered so that TOP becomes the upper edge of the picture. The hidden storey
 * belongs to the yard, and the front is a separate picture of the same size as that storey. Both
 * use the same arches, courses and brick grid, so these must be changed together.
 */
const FROG_FRAMES = 6;
/**
 * Makes frog0 to frog5, the names that FROG_DRAIN builds again from its frame number. The phase
 * stops at 5/6, because 1 would show the first frame twice in a cycle.
 */
const frogs = Object.fromEntries(
  Array.from({ length: FROG_FRAMES }, (_, i) => [
    `frog${i}`,
    { width: 96, height: 80, content: drawFrog(i / FROG_FRAMES) },
  ]),
);

export const YARD_SPRITES = {
  ...YARD_SET,
  ...LIGHTS,
  bricks: drawBricks(),
  rustyDoor: { width: 150, height: 380, detail: 1.25, content: drawRustyDoor() },
  yardSign: { width: 140, height: 280, content: drawYardSign() },
  ...frogs,
};
type Name = keyof typeof YARD_SET | 'glow' | 'cone' | 'fade' | 'bricks';
type Pieces = Placement<Name>[];

// The sky moves slowly: 0 is its left end.

const SKY = { width: 1790, height: 720 - TOP };

/** A block of flats, and which of its windows are lit: column and row. */
function block(x: number, top: number, width: number, tint: string, lit: [number, number][] = []): Pieces {
  // Every block stands on y = 620, hidden by whatever is before it; top alone sets its height.
  // With top 156 it is 464 high.
  const height = 620 - top;
  // The block sprite is stretched to the wanted size. Places and sizes of the windows are given
  // for the unstretched sprite, so they need the same two factors to stay in their frames.
  const [across, down] = [width / BLOCK.width, height / BLOCK.height];
  const windows = lit.map(([column, row]): Pieces[number] => {
    const place = windowOnBlock(column, row);
    const size = { width: BLOCK.window.width * across, height: BLOCK.window.height * down };
    return { sprite: 'litWindow', x: x + place.x * across, y: top + place.y * down, ...size };
  });
  // The block comes first, or it would cover its own lit windows.
  return [{ sprite: 'block', x, y: top, width, height, tint }, ...windows];
}

const FAR = '#6d719c';
const NEAR = '#54598a';

/** Over the town's haze, for whoever jumps as high as that. */
const STARS = Array.from({ length: 40 }, (_, i): Pieces[number] => {
  // The remainders scatter the stars without a random source, so they are the same on each load.
  // Star 4 gets size 9, x = 1868 - 1790 = 78 and y = TOP + 388.
  const size = 7 + ((i * 5) % 9);
  return { sprite: 'glow', x: (i * 467) % SKY.width, y: TOP + ((i * 97) % 430), width: size, height: size };
});

/**
 * Built from the back: stars, moon, far blocks, near blocks, haze. The remainders vary the roofs:
 * the first four far blocks begin at 150, 203, 186 and 169.
 */
const sky = lowered(-TOP, [
  { sprite: 'nightSky', x: 0, y: TOP, ...SKY },
  ...STARS,
  { sprite: 'moon', x: 1206, y: 52 },
  ...[20, 250, 470, 700].flatMap((x, i) => block(x, 150 + ((i * 53) % 70), 160, FAR)),
  ...block(930, 156, 170, FAR),
  ...block(1120, 66, 140, FAR, [
    [1, 1],
    [3, 0],
  ]),
  ...block(1330, 150, 180, FAR),
  ...block(1560, 90, 150, FAR, [[2, 1]]),
  { sprite: 'chimney', x: 1390, y: 44 },
  ...[-30, 190, 400, 620, 800].flatMap((x, i) =>
    block(x, 216 + ((i * 71) % 60), 170, NEAR, [[(i * 2) % 5, 0]]),
  ),
  ...block(1010, 190, 160, NEAR, [
    [1, 0],
    [3, 1],
  ]),
  ...block(1230, 222, 150, NEAR, [[0, 0]]),
  ...block(1480, 200, 170, NEAR, [[1, 1]]),
  ...block(1670, 170, 160, NEAR),
  { sprite: 'glow', x: 900, y: 120, width: 1000, height: 420, tint: '#e0a59a', opacity: 0.26 },
]);

// The yard: a high wall with a hidden storey at the left, the town behind a low one at the right.

const WIDTH = 1920;
/**
 * Must equal FRONT.x + FRONT.width, 280 + 970, as the hidden storey ends where the low wall
 * begins.
 */
const CORNER = 1250;
const FRONT = { x: 280, width: 970 };

const bricksOn = (left: number, top: number, width: number, height: number, opacity: number): Pieces => {
  // Travels with each tile as the area to which its bricks belong, since whole tiles stick out
  // over the edges of a wall.
  const behind = { x: left, y: top, width, height, rate: 1 };
  // The columns start at 0 and the rows count up from FOOT, never from the wall's own corner. So
  // neighbouring walls share one grid and their joints meet.
  const columns = Array.from({ length: Math.ceil(WIDTH / BRICKS.width) }, (_, i) => i * BRICKS.width);
  // Five rows reach 1200 units above FOOT. Only tiles that overlap the wall are kept; touching an
  // edge is not enough. For a wall from 280 to 1250 these are the columns at 0, 320, 640 and 960.
  return [1, 2, 3, 4, 5].flatMap((row) =>
    columns
      .map((x): Pieces[number] => ({ sprite: 'bricks', x, y: FOOT - row * BRICKS.height, opacity, behind }))
      .filter(
        ({ x, y }) =>
          x < left + width && x + BRICKS.width > left && y < top + height && y + BRICKS.height > top,
      ),
  );
};

/**
 * Serves the wall at the left and the front beside it. As both lie on the common grid, no seam
 * shows between them.
 */
const upperWall = (x: number, width: number): Pieces => [
  { sprite: 'upperWall', x, y: TOP, width, height: LEDGE_FOOT - TOP },
  ...bricksOn(x, TOP, width, LEDGE_FOOT - TOP, 0.8),
];

/**
 * The open arches of the hidden storey and the blind ones of the front stand at the same places,
 * so one gives way to the other without a jump.
 */
const ARCHES = [350, 570, 790, 1010];
const ARCH_TOP = -38;

/** Along both fronts at the same heights, so that nothing moves when the bricks fade away. */
const courses = (tint?: string): Pieces =>
  [ARCH_TOP - 40, TOP + 130].map((y) => ({
    sprite: 'moulding',
    x: FRONT.x,
    y,
    width: FRONT.width,
    height: 22,
    tint,
  }));

const hiddenStorey: Pieces = [
  { sprite: 'hiddenWall', x: FRONT.x, y: TOP, width: FRONT.width, height: LEDGE_FOOT - TOP },
  ...courses('#8c97c4'),
  ...ARCHES.map((x): Pieces[number] => ({ sprite: 'arch', x, y: ARCH_TOP })),
  { sprite: 'glow', x: 330, y: -160, width: 280, height: 260, tint: '#ffe9a8', opacity: 0.4 },
  { sprite: 'fade', x: FRONT.x, y: TOP, width: 90, height: LEDGE_FOOT - TOP, opacity: 0.5 },
  { sprite: 'fade', x: CORNER - 90, y: TOP, width: 90, height: LEDGE_FOOT - TOP, opacity: 0.5, mirror: true },
];

/**
 * Walls come first, then their fittings and the ground, and the pools of light last, so that they
 * tint what lies below. Both lower brick areas stop 26 units above FOOT; for the low wall that is
 * 264 - 26 = 238.
 */
const yard = lowered(-TOP, [
  ...upperWall(0, FRONT.x),
  ...hiddenStorey,
  { sprite: 'lowerWall', x: 0, y: LEDGE_FOOT, width: CORNER, height: FOOT - LEDGE_FOOT },
  ...bricksOn(0, LEDGE_FOOT, CORNER, FOOT - LEDGE_FOOT - 26, 0.8),
  { sprite: 'parapet', x: CORNER, y: FOOT - 264, width: WIDTH - CORNER, height: 264 },
  ...bricksOn(CORNER, FOOT - 264, WIDTH - CORNER, 238, 0.6),
  { sprite: 'moulding', x: CORNER, y: FOOT - 276, width: WIDTH - CORNER, height: 20 },
  { sprite: 'fade', x: CORNER, y: FOOT - 256, width: 90, height: 256, opacity: 0.5 },
  { sprite: 'pilaster', x: CORNER - 34, y: LEDGE_FOOT, width: 34, height: FOOT - LEDGE_FOOT },
  { sprite: 'watchedWindow', x: 86, y: -60 },
  { sprite: 'yardLamp', x: 100, y: 176 },
  { sprite: 'yardGround', x: 0, y: FOOT, width: WIDTH, height: 720 - FOOT },
  ...[0, 480, 960, 1440].map((x): Pieces[number] => ({ sprite: 'cracks', x, y: FOOT + 6 })),
  { sprite: 'tallShadow', x: 556, y: 314 },
  { sprite: 'glow', x: -140, y: 60, width: 600, height: 620, tint: '#ffe0a0', opacity: 0.6 },
  { sprite: 'glow', x: -60, y: 560, width: 480, height: 130, tint: '#ffe0a0', opacity: 0.5 },
  { sprite: 'glow', x: 180, y: 420, width: 300, height: 260, tint: '#b9d86a', opacity: 0.34 },
  { sprite: 'glow', x: 560, y: 300, width: 800, height: 420, tint: '#d3def8', opacity: 0.4 },
  { sprite: 'glow', x: 1220, y: 330, width: 620, height: 360, tint: '#f0d0c8', opacity: 0.34 },
  { sprite: 'fade', x: 0, y: TOP, width: 120, height: SKY.height, opacity: 0.4 },
]);

/**
 * The pilasters at both ends of the front are piled up from this many stones, which fill the
 * height exactly. The front is first laid out in the yard's coordinates and moved left by FRONT.x
 * afterwards, together with the areas of its bricks. Moved earlier, the bricks would fall on other
 * places of the grid.
 */
const STONES = 9;
const STONE_HEIGHT = (LEDGE_FOOT - TOP) / STONES;

/** The front before the hidden storey. It continues the wall around it brick by brick. */
const front: Pieces = lowered(-TOP, [
  ...upperWall(FRONT.x, FRONT.width),
  ...ARCHES.map((x, i): Pieces[number] => ({ sprite: i === 1 ? 'pushedArch' : 'blindArch', x, y: ARCH_TOP })),
  { sprite: 'moulding', x: FRONT.x, y: LEDGE_FOOT - 46, width: FRONT.width, height: 26 },
  ...courses(),
  ...Array.from({ length: STONES }, (_, stone) => stone).flatMap((stone) =>
    [FRONT.x, CORNER - 34].map((x): Pieces[number] => ({
      sprite: 'pilaster',
      x,
      y: TOP + stone * STONE_HEIGHT,
      width: 34,
      height: STONE_HEIGHT,
    })),
  ),
]).map(({ behind, ...piece }) => ({
  ...piece,
  x: piece.x - FRONT.x,
  ...(behind && { behind: { ...behind, x: behind.x - FRONT.x } }),
}));

/**
 * FONDORETRO shows the yard with the hidden storey open, and DKHIDE is the piece that covers it.
 * DKHIDE starts at its own left edge, so the arch at 350 stands at 70 in it and the picture
 * belongs at x = 280 of the yard.
 */
export const YARD_PICTURES = {
  SFRETRO: still(SKY.width, SKY.height, sky),
  FONDORETRO: still(WIDTH, SKY.height, yard),
  FOGNA: { size: [120, 300], animations: { 0: cycle(6, 1.6, drawSewage) }, margin: 8 },
  GATTO: { size: [120, 110], animations: { 0: cycle(8, 2.8, drawCat) }, detail: 1.5 },
  RUDO: still(260, 220, drawGarbageHeap(), { margin: 10 }),
  WALKER: {
    size: [160, 180],
    animations: {
      0: cycle(16, 3.2, drawHiddenDoctor),
      1: cycle(4, 1, (phase) => drawDoctor(phase, 'holdsCard')),
      2: cycle(4, 3.2, (phase) => drawDoctor(phase, 'sleeps')),
      3: cycle(4, 1, (phase) => drawDoctor(phase, 'speaks')),
    },
    margin: 44,
    detail: 1.5,
    points: { card: [40, 10] },
  },
  TESSERINA: { size: [60, 40], animations: { 1: motion(6, 0.6, drawCardFlash) }, margin: 24 },
  MUCCHIOTERRA: still(200, 120, drawEarthHeap(), { margin: 60 }),
  MUCCHIOTERRA2: still(200, 70, drawEarthFront()),
  GRADINO: still(200, 90, drawStep(90), { margin: 6 }),
  GRADINO4: still(200, 180, drawStep(180), { margin: 6 }),
  CORNICIONE: still(930, 30, drawLedge(), { margin: 6 }),
  DKHIDE: still(FRONT.width, LEDGE_FOOT - TOP, front),
  DKCOINCOVER: still(60, 60, drawNiche()),
  // What there is to examine is the wire on top.
  FUORIDX2: still(260, 500, drawHighWall(), {
    margin: 6,
    detail: 1,
    hit: { x: 0, y: 0, width: 260, height: 40 },
  }),
} satisfies Record<string, Picture>;

/** The men's sign is taller. The game gives the yard's own its real height again, so here it is stretched. */
const STRETCHED = 410 / 280;
/**
 * The frog sits at 200 and is 80 high on the sign of 280. On the sign of 410 both grow by the same
 * factor, to about 293 and 117, so that they come out right once the height is squeezed back.
 * Widths are left as they are.
 */
export const FROG_DRAIN = cycle(FROG_FRAMES, 2.4, (_, i) => [
  { sprite: 'yardSign', x: 0, y: 0, width: 140, height: 410 },
  { sprite: `frog${i}`, x: 22, y: 200 * STRETCHED, width: 96, height: 80 * STRETCHED },
]);
