// The laboratory: tiled wall, glassware, furniture. The right half belongs to the plant.
// Things have their origin at the top left, in the sizes of the room's table.
import { lightOf, mix, outlineOf, shadowOf } from '../core/colour.ts';
import {
  blurred,
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  placed,
  stroked,
} from '../core/drawing.ts';
import { type Point, randomFrom } from '../core/geometry.ts';
import { bezier, ribbon } from '../core/paths.ts';
import { drawJaws, drawLeaf } from './foliage.ts';

export const WALL = '#7f6b94';
/**
 * From here to WALL_FOOT are 176, exactly four rows of TILE; moving either means changing the
 * number of rows in drawTiles.
 */
const RAIL = 396;
const WALL_FOOT = 572;
const TILE = 44;
const WOOD = '#a8703f';
const STEEL = '#a9b4c4';
const CREAM = '#f4eacb';

/**
 * The outline is derived from the fill, so a piece needs just one colour.
 */
const lined = (x: number, y: number, w: number, h: number, colour: string, radius = 4) =>
  box(x, y, w, h, colour, { radius, line: outlineOf(colour), width: 2.5 });

/**
 * The ids are looked up within one SVG document. drawLamp and drawFridge use labCone and coldGlow
 * without defining them, so they need the set from drawLaboratorySet in the same picture.
 */
const DEFINITIONS = `<defs>${gradient('labWall', [
  [0, '#33234a'],
  [0.3, '#6b5785'],
  [0.62, '#b5a3bd'],
  [1, '#c6b5c4'],
])}${gradient('labFloor', [
  [0, '#a58a92'],
  [0.35, '#846a76'],
  [1, '#43304a'],
])}${gradient('labCone', [
  [0, '#ffe0a0', 0.62],
  [1, '#ffe0a0', 0],
])}${glow('labHaze', [
  [0, '#ffeccb', 0.55],
  [1, '#ffeccb', 0],
])}${glow('coldGlow', [
  [0, '#7fd8f0', 0.55],
  [1, '#7fd8f0', 0],
])}</defs>`;

/** Towards `wild` the tiles are pushed out of line by what grows behind them. */
function drawTiles(width: number, wild: number): string {
  // A fixed seed: the wall comes out the same each time it is drawn.
  const random = randomFrom(31);
  let tiles = '';
  for (let row = 0; row < 4; row++) {
    for (let x = 0; x < width; x += TILE) {
      // 0 up to `wild`, then rising slowly at first: halfway to the right edge it is 0.5 ** 1.4,
      // about 0.38. `wild` may equal `width`, which leaves the whole wall in order, but must not
      // exceed it.
      const push = Math.max(0, (x - wild) / (width - wild)) ** 1.4;
      const tone = random();
      // Some tiles have fallen off: about 16 in 100 where push is 0.38, close to 42 in 100 at the
      // far end. The second number is drawn only past 0.25, so changing this limit also changes
      // the look of the tiles that follow.
      if (push > 0.25 && random() < push * 0.42) continue;
      const colour = tone > 0.75 ? '#d6c9d6' : tone < 0.2 ? '#a592b3' : '#bcacc2';
      // At most 8 either way at full push, and nothing before `wild`, where the tiles stay in a
      // strict grid.
      const shift = push * (random() - 0.5) * 16;
      // Drawn around its own middle so that it turns in place; being 4 smaller than the grid, it
      // leaves a joint.
      const tile = box(-20, -20, TILE - 4, TILE - 4, colour, { radius: 2 });
      // One shift serves both directions and the turn, so a tile that slips further is also more
      // askew, up to about 13 degrees.
      tiles += placed(x + 22 + shift, RAIL + 30 + row * TILE + shift, tile, { turn: shift * 1.6 });
    }
  }
  return tiles;
}

/** Roots behind the tiles, soft and without a line: they are the wall's, not the player's. */
function drawWallRoots(width: number): string {
  // The first three start 20 beyond the right edge and the last one above the picture, so no cut
  // end is seen.
  const paths: Point[][] = [
    bezier([width + 20, 330], [width - 150, 400], [width - 260, 370], [width - 420, 470]),
    bezier([width + 20, 470], [width - 120, 520], [width - 220, 440], [width - 330, 560]),
    bezier([width + 20, 210], [width - 140, 180], [width - 160, 330], [width - 380, 300]),
    bezier([width - 170, -30], [width - 210, 200], [width - 120, 260], [width - 200, 380]),
  ];
  return paths
    .map((spine) => {
      // Tapers by 0.85 a point: 17 at the start, 9.35 at the tenth. It would reach 0 at the
      // twenty-first point, so a spine with more points needs a smaller step.
      const body = ribbon(
        spine,
        spine.map((_, i) => 17 - i * 0.85),
      );
      // One leaf covers the thin end, another sits at the tenth point; a spine must therefore have
      // at least ten points.
      const tip = spine[spine.length - 1];
      return (
        filled(body.outline, '#6c6a72') +
        filled(body.band(0.2, 0.8), '#8d8c80') +
        placed(tip[0], tip[1], drawLeaf(34, 11, -70, '#6f9470', { lined: false })) +
        placed(spine[9][0], spine[9][1], drawLeaf(30, 10, 40, '#7fa070', { lined: false }))
      );
    })
    .join('');
}

/** Glassware behind glass. One of the jars looks back. */
export function drawGlassCase(x: number, y: number): string {
  // The contents begin 40% down and end 3 above the bottom, whatever the height; the lid sticks
  // out 5 above `top`.
  const jar = (left: number, top: number, w: number, h: number, colour: string) =>
    box(left, top, w, h, '#d9d3e4', { radius: 6, opacity: 0.55 }) +
    box(left + 3, top + h * 0.4, w - 6, h * 0.6 - 3, colour, { radius: 4, opacity: 0.6 }) +
    box(left + 2, top - 5, w - 4, 6, '#8a7a9c', { radius: 2 });
  // Placed by hand in the middle of the jar at 120,20, so it has to move along with that jar.
  const eye =
    ellipse(137, 40, 9, 8, '#f4ecdf', 0.9) + circle(134, 41, 4.4, '#7a4a6c') + circle(133, 41, 2, '#2c1d38');
  // The jars differ in height but share a bottom: 64 in the upper row, just above the shelf at 66,
  // and 130 in the lower, where the back panel ends. The pale streak comes last, as a reflection
  // on the pane in front of them.
  const content =
    box(0, 0, 190, 138, '#8d7a9f', { radius: 6 }) +
    box(8, 8, 174, 122, '#5d4a72', { radius: 3 }) +
    jar(18, 24, 26, 40, '#8fc4a0') +
    jar(52, 34, 20, 30, '#d9a070') +
    jar(80, 28, 30, 36, '#a0a8d8') +
    jar(120, 20, 34, 44, '#9cc8a8') +
    eye +
    box(8, 66, 174, 6, '#a394b4') +
    jar(20, 90, 34, 40, '#c88aa4') +
    jar(64, 84, 18, 46, '#8fc4c8') +
    jar(96, 96, 40, 34, '#b4c48a') +
    jar(146, 88, 22, 42, '#d9b080') +
    filled('M40 8L74 8L20 130L8 130L8 80Z', '#ffffff', 0.16);
  return placed(x, y, content);
}

function drawPipes(width: number): string {
  // Highlight and shade are fractions of the size, so a pipe of any thickness looks equally round.
  const pipe = (y: number, size: number, colour: string) =>
    box(0, y, width, size, colour) +
    box(0, y + size * 0.2, width, size * 0.2, lightOf(colour, 0.3)) +
    box(0, y + size * 0.78, width, size * 0.22, shadowOf(colour, 0.3));
  return pipe(112, 18, '#6a5a86') + pipe(138, 10, '#5c6f86');
}

/** Everything that lies behind the things, `width` wide; the plant takes over from `wild` on. */
export function drawLaboratorySet(width: number, wild: number, lamps: number[]): string {
  // The lines get thicker, 2, 3 and 4, and further apart towards the viewer, which gives the floor
  // its depth.
  const floor = [596, 640, 700].map((y, i) => box(0, y, width, 2 + i, '#ffe9d0', { opacity: 0.16 }));
  // Painted from back to front. The last row of tiles reaches to 578, below the wall's foot at
  // 572, and the skirting and floor painted after it cover that edge. The roots also come before
  // them, and the haze of the lamps lies over everything.
  return (
    DEFINITIONS +
    box(0, 0, width, WALL_FOOT, 'url(#labWall)') +
    drawPipes(width) +
    box(0, RAIL, width, WALL_FOOT - RAIL, '#94829f') +
    drawTiles(width, wild) +
    box(0, RAIL - 6, width, 10, '#d9ccd6') +
    box(0, RAIL + 4, width, 4, '#6c5a7c', { opacity: 0.6 }) +
    drawWallRoots(width) +
    box(0, WALL_FOOT - 12, width, 14, '#5f4d70') +
    box(0, WALL_FOOT, width, 720 - WALL_FOOT, 'url(#labFloor)') +
    floor.join('') +
    lamps
      .map((x) => ellipse(x, 420, 280, 230, 'url(#labHaze)') + ellipse(x, 640, 190, 26, '#ffe9c0', 0.16))
      .join('')
  );
}

/** Lamp and cone; the cone is laid over the wall and under the things. */
export const drawLamp = (x: number): string =>
  blurred(
    `cone${x}`,
    6,
    filled(`M${x - 46} 104L${x + 46} 104L${x + 150} 560L${x - 150} 560Z`, 'url(#labCone)'),
  ) +
  box(x - 54, 92, 108, 12, '#40305a', { radius: 4 }) +
  box(x - 48, 102, 96, 7, '#fff3cf', { radius: 3 });

/** A small flask on its foot, 30 x 60. */
export function drawFlask(x: number, y: number, colour: string): string {
  // The origin is the middle of the foot, unlike the furniture with its origin at the top left. A
  // caller passes the height of the shelf as y, and the flask stands on it.
  const glass = 'M-5 -52L5 -52L5 -34L14 -8C16 -2 12 0 8 0L-8 0C-12 0 -16 -2 -14 -8L-5 -34Z';
  return placed(
    x,
    y,
    furniture(glass, '#e4eef0') +
      filled('M-9 -22L9 -22L14 -8C16 -2 12 -1 8 -1L-8 -1C-12 -1 -16 -2 -14 -8Z', colour) +
      filled('M-9 -22L-3 -22L-6 -1L-8 -1C-12 -1 -16 -2 -14 -8Z', shadowOf(colour, 0.34)) +
      stroked('M7 -18L10 -9', '#ffffff', 2.4, 0.85) +
      box(-7, -57, 14, 6, WOOD, { radius: 2, line: outlineOf(WOOD), width: 1.8 }),
  );
}

/** Showcase with two doors, 160 x 350: yellow flasks, a gas burner. */
export function drawShowcase(withBurner: boolean): string {
  const glass = '#d5ecea';
  // The y values are the tops of the two shelves behind the left door; if a shelf moves, its
  // flasks must move too.
  const flasks = [
    [26, 166],
    [54, 166],
    [26, 258],
    [54, 258],
  ].map(([x, y]) => drawFlask(x, y, '#f4c53a'));
  // Its foot ends at 258, the top of the lower shelf behind the right door.
  const burner =
    box(104, 220, 12, 30, '#8d9cab', { radius: 2, line: outlineOf(STEEL), width: 2 }) +
    box(94, 250, 32, 8, '#d9564a', { radius: 3, line: outlineOf('#d9564a'), width: 2 }) +
    circle(122, 238, 4, '#f2b632', outlineOf('#f2b632'));
  // Flasks and burner come after the panes and shelves, or the panes would hide them; the
  // reflections follow and put them back behind glass.
  return (
    contactShadow(84, 80, 348) +
    lined(0, 0, 160, 342, '#8a6a9a', 7) +
    box(3, 3, 22, 336, shadowOf('#8a6a9a', 0.34), { radius: 4 }) +
    lined(10, 340, 16, 10, '#5d4a72', 2) +
    lined(134, 340, 16, 10, '#5d4a72', 2) +
    lined(12, 38, 64, 248, glass, 3) +
    lined(84, 38, 64, 248, glass, 3) +
    box(12, 166, 64, 7, '#a98cb4') +
    box(12, 258, 64, 7, '#a98cb4') +
    box(84, 258, 64, 7, '#a98cb4') +
    box(84, 130, 64, 7, '#a98cb4') +
    flasks.join('') +
    (withBurner ? burner : '') +
    filled('M22 38L44 38L12 130L12 74ZM100 38L126 38L84 156L84 92Z', '#ffffff', 0.5) +
    lined(68, 176, 5, 26, '#f2c987', 2) +
    lined(87, 176, 5, 26, '#f2c987', 2) +
    lined(18, 298, 124, 32, '#a07cb0', 4)
  );
}

/** Projector screen, 180 x 150, with the recipe of the glue as pictures. */
export function drawScreen(): string {
  // Drawn upwards from its base, 28 high. Set at 126 it ends at 98, just under the flask that
  // stands at 92.
  const flame = 'M-9 0C-14 -12 -4 -16 0 -28C8 -18 14 -10 9 0Z';
  return (
    lined(-6, 0, 192, 14, '#5d4a72', 6) +
    lined(4, 12, 172, 128, '#fff6e0', 2) +
    box(4, 12, 18, 128, '#e4d5cf') +
    drawFlask(62, 92, '#f0883a') +
    placed(62, 126, filled(flame, '#ff9a4a') + filled('M-4 0C-6 -8 0 -10 1 -16C6 -10 6 -4 4 0Z', '#ffe27a')) +
    stroked('M94 78L110 78M102 70L102 86', '#7a5f86', 5) +
    drawFlask(140, 92, '#6fbf5a') +
    lined(0, 138, 180, 8, '#5d4a72', 4)
  );
}

/** Desk with a laboratory computer and a slide projector, 160 x 200. */
export function drawDesk(): string {
  const screen = '#1f3f4c';
  // The table top is painted after legs and drawers to hide their upper ends, and the screen after
  // its stand for the same reason.
  return (
    contactShadow(84, 80, 198) +
    lined(8, 84, 12, 114, STEEL, 2) +
    lined(140, 84, 12, 114, STEEL, 2) +
    lined(92, 92, 46, 76, '#9c86a8', 3) +
    lined(100, 104, 30, 5, '#f2c987', 2) +
    lined(100, 130, 30, 5, '#f2c987', 2) +
    lined(0, 74, 160, 14, WOOD, 3) +
    box(3, 82, 154, 4, shadowOf(WOOD, 0.3)) +
    lined(34, 60, 26, 14, STEEL, 2) +
    lined(10, 2, 78, 60, '#d9d2dc', 6) +
    lined(17, 9, 64, 44, screen, 3) +
    stroked('M23 40L35 28L45 36L58 18L74 30', '#7ff0c4', 3)
  );
}

/** Microscope, 60 x 60. */
export const MICROSCOPE =
  lined(8, 50, 44, 9, '#5d6a80', 3) +
  furniture('M38 50C52 40 52 18 38 12L34 18C42 24 42 38 32 50Z', '#8d9cab') +
  placed(28, 24, lined(-7, -20, 14, 34, '#e4e2ea', 3) + lined(-5, 14, 10, 8, '#39707c', 2), { turn: 24 }) +
  lined(12, 40, 24, 5, '#5d6a80', 1);

/** Laboratory refrigerator, 140 x 320, with blue light in its window. */
export function drawFridge(): string {
  const white = '#dfe3ee';
  // The cold glow comes first and spreads beyond the body, so that it shows on the wall around it
  // and not on the door. The flasks stand at 108 and 162, both within the window, which ends at
  // 170.
  return (
    ellipse(70, 110, 150, 170, 'url(#coldGlow)') +
    contactShadow(76, 70, 318) +
    lined(0, 0, 140, 312, white, 10) +
    box(3, 3, 30, 306, shadowOf(white, 0.24), { radius: 8 }) +
    lined(16, 20, 108, 150, '#6fd0ea', 8) +
    drawFlask(46, 108, '#3f78d8') +
    drawFlask(78, 108, '#3f78d8') +
    box(18, 108, 104, 6, '#d9f4fa') +
    drawFlask(94, 162, '#3f78d8') +
    filled('M40 22L74 22L18 130L18 66Z', '#ffffff', 0.42) +
    stroked('M3 188L137 188', outlineOf(white), 2.5) +
    lined(118, 204, 8, 54, '#8d9cab', 4) +
    lined(30, 212, 52, 30, '#f2c53a', 3) +
    stroked('M56 218L56 232M56 236L56 237', '#3a2a3c', 4.5) +
    lined(14, 310, 18, 10, '#5d6a80', 2) +
    lined(108, 310, 18, 10, '#5d6a80', 2)
  );
}

/** Ring stand, 120 x 170, with a pipe to the mixer at its left. */
export function drawRingStand(flask?: string): string {
  // The pipe is stroked twice, 13 wide in the outline colour and then 8, which leaves a rim of 2.5
  // on each side. The pole rises 40 above the origin, so the piece needs room there. Without a
  // flask the ring at 62 stays empty.
  return (
    contactShadow(56, 62, 168) +
    stroked('M0 40L20 40L20 62', outlineOf('#c98a5a'), 13) +
    stroked('M0 40L20 40L20 62', '#c98a5a', 8) +
    lined(88, -40, 8, 200, STEEL, 3) +
    lined(20, 156, 90, 13, '#5d6a80', 4) +
    lined(14, 62, 80, 9, STEEL, 4) +
    (flask ? drawFlask(44, 62, flask) : '')
  );
}

/** Heavy wooden door with a book on it, 150 x 380. */
export function drawLibraryDoor(): string {
  // Drawn around 0,0, the middle of the spine, so that it can be set in the round plate.
  const book =
    'M0 -16C-10 -24 -24 -24 -32 -18L-32 16C-24 10 -10 10 0 18C10 10 24 10 32 16L32 -18C24 -24 10 -24 0 -16Z';
  // Dark gaps 31 apart that make one board look like planks.
  const planks = [44, 75, 106].map((x) => box(x, 20, 2.5, 346, shadowOf(WOOD, 0.5)));
  // The frame sticks out 14 at the left, right and top but ends level with the door at 380, where
  // the floor is. Its colour is mixed from WALL, so it follows when the wall is repainted.
  return (
    box(-14, -14, 178, 394, mix(WALL, '#33234a', 0.3), { radius: 8 }) +
    lined(0, 0, 150, 380, '#6f4a3c', 8) +
    lined(12, 12, 126, 368, WOOD, 4) +
    box(14, 14, 30, 364, shadowOf(WOOD, 0.32)) +
    planks.join('') +
    [70, 300].map((y) => lined(10, y, 130, 16, '#5d6a80', 3)).join('') +
    circle(75, 150, 46, CREAM, outlineOf(WOOD), 3) +
    placed(75, 152, filled(book, '#7a4f9c') + stroked('M0 -14L0 16', CREAM, 3)) +
    circle(122, 216, 9, '#f2c987', outlineOf(WOOD), 2.5)
  );
}

/** Dark jaws and leaves close to the camera. */
export const drawForeground = (): string =>
  blurred(
    'labFront',
    5,
    placed(1262, 30, drawLeaf(190, 44, -150, '#2b2140', { lined: false, rib: false })) +
      placed(1290, 20, drawLeaf(230, 50, -172, '#241a38', { lined: false, rib: false })) +
      placed(1250, 722, drawJaws('#2b2140'), { turn: -30, scale: 1 }),
  );
