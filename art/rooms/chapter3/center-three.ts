// Center Three, the tank hall: its background as data, and the looks of what stands there.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, motion, type Picture, type Piece, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawMagnet, drawSsd } from '../../items/chapter3.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { CENTER_THREE_SET, HALL_BAY } from './center-three-set.ts';
import {
  DARK_STEEL,
  drawCarton,
  drawFloorGrate,
  drawLadder,
  drawSteelGate,
  glowAt,
  NIGHT,
  STEEL,
} from './processing-things.ts';

/**
 * Places the tank hall's scenery as a list and builds the pictures of the things in it. The
 * background takes this table's sprites along with glow, fade, fadeDown and steam, which the
 * placement type adds by name. Still parts such as the carton shelf and the reservoir bodies are
 * drawn once and reused by each frame or state, while the moving parts are functions of a phase or
 * a share of the way. Markup is painted in the order it is joined, so what stands in front comes
 * last.
 */
export const CENTER_THREE_SPRITES = withDetail(1, CENTER_THREE_SET);
type Pieces = Placement<keyof typeof CENTER_THREE_SPRITES | 'glow' | 'fade' | 'fadeDown' | 'steam'>[];

const WIDTH = 1920;
const CHLOROPHYLL = '#b6ec5a';
const WATER = '#7fd4f4';

/** Each well lights the wall behind it in the colour of what is in it. */
const wellAt = (x: number, tint: string): Pieces => [
  { sprite: 'lightShaft', x: x - 170, y: 130, width: 340, height: 490, tint, opacity: 0.5 },
  { sprite: 'caustics', x: x - 250, y: 190, tint, opacity: 0.5 },
  { sprite: 'glow', x: x - 260, y: 560, width: 520, height: 120, tint, opacity: 0.55 },
  { sprite: 'well', x: x - 125, y: 586, tint },
];

/**
 * The two wells stand 340 apart and their nets of light are 520 wide, so these overlap from 910 to
 * 1090 and the colours mix between the wells.
 */
const background: Pieces = [
  { sprite: 'hallStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: WIDTH / HALL_BAY }, (_, i): Pieces[number] => ({
    sprite: 'hallBay',
    x: i * HALL_BAY,
    y: 0,
  })),
  { sprite: 'crane', x: 330, y: 96 },
  { sprite: 'caustics', x: 260, y: 330, tint: '#bfe9ff', opacity: 0.3, mirror: true },
  { sprite: 'caustics', x: 1400, y: 300, tint: '#bfe9ff', opacity: 0.3, mirror: true },
  { sprite: 'glow', x: 120, y: 260, width: 800, height: 440, tint: '#cfe6ff', opacity: 0.32 },
  { sprite: 'glow', x: 1260, y: 260, width: 760, height: 440, tint: '#cfe6ff', opacity: 0.32 },
  ...wellAt(820, '#dcffb0'),
  ...wellAt(1160, '#c3f0ff'),
  { sprite: 'steam', x: 560, y: 420 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 240, opacity: 0.5 },
  { sprite: 'fade', x: 0, y: 0, width: 120, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 120, y: 0, width: 120, height: 720, opacity: 0.4, mirror: true },
];

/**
 * Drawn around 0, 0 so that scaling makes it grow from its middle instead of drifting.
 */
const SPARKLE = filled(
  'M0 -13C1.500 -3 3 -1.500 13 0C3 1.500 1.500 3 0 13C-1.500 3 -3 1.500 -13 0C-3 -1.500 -1.500 -3 0 -13Z',
  '#ffffff',
);

/** Something small and flat lies down there, and blinks when the light comes by. */
const drawGlint = (phase: number): string => {
  // The lower half of the wave is cut to 0, so the sparkle rests at scale 0.2 and peaks at 1.1.
  // Uncut, it would fall to -0.7 and come back turned over.
  const shine = Math.max(0, sine(phase));
  return (
    ellipse(74, 22, 48, 7, '#3a6a8a', 0.6) +
    placed(
      80,
      21,
      box(-13, -5, 26, 11, '#8fa6c8', { radius: 2, line: NIGHT, width: 1.6 }) + box(-8, -2, 12, 5, '#fff3d0'),
      { turn: -8 },
    ) +
    placed(90, 15, SPARKLE, { scale: 0.2 + shine * 0.9 })
  );
};

// The shelves

const BOARDS = [98, 204, 310, 414];

/**
 * Each number in boards is the top of a board, the line on which things stand. The back goes
 * first, then the posts, then the boards with a strip of shade 7 high under each, so the boards
 * cross in front of the posts.
 */
function drawShelf(width: number, height: number, boards: number[]): string {
  const post = (x: number) =>
    linedBox(x, 2, 12, height - 4, DARK_STEEL, 2) + box(x + 1, 4, 4, height - 8, shadowOf(DARK_STEEL, 0.4));
  return (
    placed(width / 2, height - 2, contactShadow(width * 0.52, 0, 0, 0.26)) +
    box(10, 6, width - 20, height - 24, '#2f3c70', { opacity: 0.55 }) +
    post(2) +
    post(width - 14) +
    boards
      .map(
        (y) => linedBox(0, y, width, 11, STEEL, 2) + box(2, y + 11, width - 4, 7, NIGHT, { opacity: 0.35 }),
      )
      .join('')
  );
}

/** Dust on every bottle, and in some of them something that does not mind. */
function drawLittleBottles(): string {
  const colours = ['#a9b6c9', '#8fb0a0', '#b3a0c0', '#a0b8cc'];
  return BOARDS.flatMap((board, row) =>
    Array.from({ length: 6 }, (_, i) => {
      // Worked out from the place instead of drawn by chance, so the shelf looks the same every
      // time. Heights run from 40 to 69: the third bottle of the second row has (34 + 23) % 30 =
      // 27 and stands 67 high. With its cork the tallest takes 76, and the closest boards leave 93
      // between them.
      const tall = 40 + ((i * 17 + row * 23) % 30);
      // Bottles are 18 wide and 24 apart. The last one ends at 159, short of the right post at
      // 166.
      const x = 30 + i * 24;
      // The row shifts the colours by one, so no bottle stands right above another of its own
      // colour.
      const colour = colours[(i + row) % 4];
      // True for three of the 24: the fourth in the top row, the second in the next and the fifth
      // in the bottom row. The third row has none. Those get a sprout in place of a cork, so
      // changing the number of bottles or rows changes who grows.
      const grows = (i * 5 + row * 3) % 7 === 1;
      return (
        (grows
          ? stroked(
              `M${x} ${board - 18}C${x - 2} ${board - tall} ${x + 4} ${board - tall - 10} ${x} ${board - tall - 16}`,
              '#5fae4a',
              3.4,
            ) +
            placed(
              x,
              board - tall - 14,
              drawLeaf(19, 6, -46, '#7fcf5a', { lined: false }) +
                drawLeaf(17, 6, 40, '#7fcf5a', { lined: false }),
            )
          : box(x - 5, board - tall - 7, 10, 8, '#8a6a5a', { radius: 2 })) +
        furniture(
          `M${x - 9} ${board}L${x - 9} ${board - tall * 0.62}C${x - 9} ${board - tall * 0.8} ${x - 4} ${board - tall * 0.8} ${x - 4} ${board - tall}L${x + 4} ${board - tall}C${x + 4} ${board - tall * 0.8} ${x + 9} ${board - tall * 0.8} ${x + 9} ${board - tall * 0.62}L${x + 9} ${board}Z`,
          colour,
          1.8,
        ) +
        box(x - 8, board - tall * 0.6, 5, tall * 0.58, shadowOf(colour, 0.34)) +
        box(x - 8, board - 22, 16, 11, '#f0e6cc')
      );
    }),
  ).join('');
}

/**
 * The tops of the three full boards, 114 apart. A board is 11 thick, which leaves 103 for cartons
 * of at most 92.
 */
const BOX_ROWS = [118, 232, 346];

/** The same carton, forty times. One of them could not wait. */
function drawCartonShelf(): string {
  const cartons = BOX_ROWS.flatMap((board, row) =>
    [0, 1, 2, 3].map((i) => {
      // The heights are 74, 83 or 92. Since 13 and 7 both leave 1 when divided by 3, this
      // remainder equals the one in the last argument below, so cartons of one height also share
      // that value.
      const height = 74 + ((i * 13 + row * 7) % 3) * 9;
      // Taking the height off the board's line sets the carton's foot on it. The third in the
      // third row is 83 high and starts at 263 to end at 346. The row fills 20 to 379, between the
      // posts.
      return placed(20 + i * 91, board - height, drawCarton(86, height, ((i + row) % 3) * 0.06));
    }),
  );
  // The lowest board, at 452, holds two cartons placed by hand: 384 + 68 and 376 + 76 both come to
  // 452. From 122 to 276 it stays free, where the open carton stands.
  return (
    drawShelf(400, 480, [...BOX_ROWS, 452]) +
    cartons.join('') +
    placed(22, 384, drawCarton(100, 68, 0.08)) +
    placed(276, 376, drawCarton(100, 76, 0.04))
  );
}

/** It stands before the shelf, half open. */
function drawOpenCarton(full: boolean): string {
  // Both cases fill the same opening, so the carton does not shift when it is emptied. Just the
  // colour changes and the pale line of the contents goes.
  const inside = full
    ? filled('M150 404L228 404L224 420L154 420Z', '#7a5340') + stroked('M164 412L214 412', '#f0e6cc', 5, 0.7)
    : filled('M150 404L228 404L224 420L154 420Z', '#4c342e');
  return (
    placed(186, 474, contactShadow(56)) +
    furniture('M138 402L240 402L236 472L142 472Z', '#c99a66', 2.2) +
    filled('M138 402L160 402L162 472L142 472Z', shadowOf('#c99a66', 0.28)) +
    inside +
    furniture('M138 402L116 384L148 378L160 402Z', lightOf('#c99a66', 0.14), 2) +
    furniture('M240 402L264 388L234 378L220 402Z', lightOf('#c99a66', 0.2), 2) +
    placed(196, 462, drawLeaf(30, 10, 34, '#5f8f46', { lined: false }))
  );
}

// The reservoirs

/** Everything of it that does not move. */
function drawReservoir(liquid: string, pipe: string): string {
  // One path serves the outline, the pipe and its shine, so they bend together. The outline is 23
  // wide and the pipe 17, which leaves a rim of 3 on either side. It starts at 226, under the
  // lower collar that is drawn later and hides the joint.
  const fall = 'M100 226L100 262C100 300 64 296 64 330L64 470';
  return (
    `<defs>${gradient('liquid', [
      [0, lightOf(liquid, 0.4)],
      [0.4, liquid],
      [1, shadowOf(liquid, 0.4)],
    ])}</defs>` +
    stroked('M60 -20L60 40M140 -20L140 40', outlineOf(DARK_STEEL), 17) +
    stroked('M60 -20L60 40M140 -20L140 40', STEEL, 11) +
    stroked(fall, outlineOf(DARK_STEEL), 23) +
    stroked(fall, pipe, 17) +
    placed(-5, 0, stroked(fall, lightOf(pipe, 0.5), 4, 0.8)) +
    linedBox(44, 452, 40, 13, DARK_STEEL, 3) +
    box(28, 34, 144, 190, lightOf(liquid, 0.7), { radius: 46, line: outlineOf(DARK_STEEL), width: 5 }) +
    filled('M31 84L169 84L169 178C169 206 152 221 126 221L74 221C48 221 31 206 31 178Z', 'url(#liquid)') +
    box(44, 62, 12, 120, '#ffffff', { radius: 6, opacity: 0.6 }) +
    box(62, 58, 5, 44, '#ffffff', { radius: 2.5, opacity: 0.5 }) +
    linedBox(20, 26, 160, 26, STEEL, 8) +
    box(24, 30, 40, 18, shadowOf(STEEL, 0.28), { radius: 5 }) +
    linedBox(26, 208, 148, 24, STEEL, 8) +
    box(30, 212, 36, 16, shadowOf(STEEL, 0.28), { radius: 5 }) +
    [84, 108, 132, 156].map((x) => circle(x, 39, 3, NIGHT)).join('')
  );
}

/**
 * The moving part, painted over the still body. Its surface starts and ends at 84, the flat top of
 * the body's liquid, so the two join without a gap.
 */
function drawBubbling(phase: number, liquid: string): string {
  const wave = 4 * sine(phase);
  // T mirrors the control point of Q, so one number moves both halves against each other. With
  // wave at 4 the left control is at 76 and the right one at 92, while the ends and the middle
  // stay at 84. At -4 both are at 84 and the surface is flat.
  const surface = `M32 84Q66 ${80 - wave} 100 84T168 84`;
  const bubbles = Array.from({ length: 8 }, (_, i) => {
    // Eight bubbles spread evenly over one rise. The remainder sends a bubble that has arrived
    // back to the bottom, so the loop closes without a jump. At phase 0.75 the fifth has 1.25,
    // which becomes 0.25, and it floats at 200 - 27 = 173.
    const age = (phase + i / 8) % 1;
    const x = 72 + ((i * 37) % 82);
    // The radius grows by up to 2 on the way and stays under 8. The rise ends at 92, so even the
    // largest bubble does not break through the resting surface at 84.
    const size = 3 + ((i * 5) % 4) + age * 2;
    return circle(
      x + 4 * sine(age * 2),
      200 - age * 108,
      size,
      lightOf(liquid, 0.6),
      shadowOf(liquid, 0.4),
      1.6,
    );
  });
  return (
    filled(`${surface}L168 90L32 90Z`, lightOf(liquid, 0.4)) +
    stroked(surface, '#ffffff', 4, 0.8) +
    bubbles.join('')
  );
}

/**
 * The body is drawn once and shared by all frames. The glow has to come before it and the bubbles
 * after it.
 */
function reservoir(liquid: string, pipe: string): Picture {
  const body = drawReservoir(liquid, pipe);
  const frame = (phase: number): Piece[] => [
    glowAt(100, 140, 380, 380, liquid, 0.6),
    body,
    drawBubbling(phase, liquid),
  ];
  // The pipe runs down to 470, which is the height of 260 and the margin of 210 together. A longer
  // pipe needs a larger margin.
  return { size: [200, 260], animations: { 0: cycle(4, 1.2, frame) }, margin: 210 };
}

/** In the hall it ends in the well: the near rim hides its foot. In the tank it hangs into the water. */
const LADDER: Picture = {
  size: [100, 300],
  animations: {
    0: {
      frames: [
        `<clipPath id="rim"><path d="M-10 -40L110 -40L110 282Q50 300 -10 282Z"/></clipPath>` +
          `<g clip-path="url(#rim)">${drawLadder(0, 320)}</g>`,
      ],
    },
    1: { frames: [drawLadder(0, 500)] },
  },
  margin: 210,
};

/** Only its point looks out of the carton. It could be a blade. */
const HOOK_POINT =
  stroked('M46 -12C44 -34 54 -44 66 -40', NIGHT, 15) +
  stroked('M46 -12C44 -34 54 -44 66 -40', '#9aa6bc', 9) +
  furniture('M60 -50L84 -34L62 -30Z', '#c9d3e2', 2.4) +
  stroked('M49 -14C48 -32 56 -40 66 -37', '#eef4fb', 2.4) +
  box(34, -14, 30, 7, '#7a5340');

/**
 * Shared by both states of the carton shelf, which differ in the open carton alone.
 */
const SHELF = drawCartonShelf();

/** From his hand to the grille in the floor. */
const CORD = 138;

/** The magnet on its cord, on the way down between the bars. */
function drawLowered(share: number): string {
  // The cord's end goes from 24 down to 162, while the clip cuts everything below 138. It slips
  // under the bars at a share of about 0.83, and the magnet, hanging 16 lower, goes before it.
  const y = 24 + share * CORD;
  // The last factor shrinks to 0, so the cord starts straight, sways on the way and hangs straight
  // again at the end.
  const swing = 7 * sine(share * 1.5) * (1 - share);
  return (
    `<clipPath id="bars"><path d="M-60 -60L120 -60L120 ${CORD}L-60 ${CORD}Z"/></clipPath><g clip-path="url(#bars)">` +
    stroked(`M30 0Q30 ${y / 2} ${30 + swing} ${y}`, NIGHT, 5) +
    stroked(`M30 0Q30 ${y / 2} ${30 + swing} ${y}`, '#f0c24a', 2.4) +
    `${placed(30 + swing, y + 16, drawMagnet(), { turn: 180, scale: 0.56 })}</g>`
  );
}

/** What all this was for, still on the magnet. */
const CATCH = placed(30, 26, drawMagnet(), { scale: 0.56 }) + placed(30, -6, drawSsd(), { scale: 0.66 });

/**
 * Both ladder entries hold the same object, so a change to LADDER shows in both. The hook's point
 * is drawn wholly above 0, outside its own size, and is seen through its margin of 60.
 */
export const CENTER_THREE_PICTURES = {
  FONDOPC3: still(WIDTH, 720, background),
  PORTATORNAPC2: still(150, 380, drawSteelGate(150, '2'), { margin: 6 }),
  GRIGLIAPC3: {
    size: [140, 40],
    animations: {
      0: cycle(4, 2, (phase) => drawFloorGrate(drawGlint(phase))),
      1: { frames: [drawFloorGrate(ellipse(74, 22, 48, 7, '#3a6a8a', 0.5))] },
    },
    margin: 10,
  },
  PESCA: {
    size: [60, 60],
    animations: {
      0: motion(8, 0.6, drawLowered),
      1: { frames: [[glowAt(30, 0, 200, 200, '#ffe9a0', 0.6), CATCH]] },
    },
    margin: 160,
  },
  SCAFFALESX: still(180, 430, drawShelf(180, 430, BOARDS) + drawLittleBottles(), { margin: 8 }),
  SCALETTA1: LADDER,
  SCALETTA2: LADDER,
  CISTERNASX: reservoir(CHLOROPHYLL, '#7fb04a'),
  CISTERNADX: reservoir(WATER, '#5f9ac4'),
  PC3DX: states(
    400,
    480,
    [
      [SHELF, drawOpenCarton(true)],
      [SHELF, drawOpenCarton(false)],
    ],
    { margin: 8 },
  ),
  GANCIOFISICO: still(90, 50, HOOK_POINT, { margin: 60 }),
} satisfies Record<string, Picture>;
