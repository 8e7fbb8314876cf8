// Inside of the two great tanks: light above, depth below, riveted walls, and what has grown there. No lines.
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';
import { gradientStrip } from '../../core/strip.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Measures of a tank, in room pixels from the top. The water is 2940 deep, from 100 to 3040, and
 * 90 px are left below the floor line. The walls stand 50 px in from either side of the 1280. With
 * as const they stay a pair of exact numbers that cannot be reassigned in typed code.
 */
export const TANK = { width: 1280, height: 3130, surface: 100, floor: 3040, walls: [50, 1230] as const };

/**
 * Height of one piece of wall; ten of them cover a tank 3130 high, since nine reach only 2880. The
 * rivets in drawTankWall have fixed heights down to 300, so a shorter piece would cut them off and
 * a longer one would leave a gap.
 */
export const WALL_PIECE = 320;

/** Grey, so that each tank can tint it. The room's edge is at its left. */
const drawTankWall = (): Drawing => ({
  width: 76,
  height: WALL_PIECE,
  detail: 1,
  content:
    `<defs>${gradient(
      'w',
      [
        [0, '#4a4f66'],
        [0.6, '#8a90a8'],
        [0.82, '#c3c9dc'],
        [1, '#6f7590'],
      ],
      'right',
    )}</defs>` +
    box(0, 0, 52, WALL_PIECE, 'url(#w)') +
    box(52, 0, 24, WALL_PIECE, '#1c2a44', { opacity: 0.16 }) +
    box(0, 0, 60, 22, '#9aa0b8', { radius: 4 }) +
    box(0, 0, 60, 4, '#dfe4f2', { radius: 2 }) +
    box(0, 18, 60, 5, '#4a4f66') +
    [12, 44].map((x) => circle(x, 11, 4, '#4a4f66') + circle(x - 1, 10, 2.4, '#dfe4f2')).join('') +
    [70, 130, 190, 250, 300]
      .map((y) => circle(36, y, 4.4, '#5f657e') + circle(35, y - 1, 2.6, '#dfe4f2'))
      .join(''),
});

/** A seam that runs around the tank, seen from inside. */
const drawSeam = (): Drawing => ({
  width: 40,
  height: 30,
  detail: 1,
  content:
    box(0, 6, 40, 16, '#ffffff', { opacity: 0.16 }) +
    box(0, 6, 40, 2.4, '#ffffff', { opacity: 0.4 }) +
    box(0, 20, 40, 4, '#10283a', { opacity: 0.22 }) +
    circle(20, 14, 3.4, '#ffffff') +
    circle(20.6, 14.8, 2.6, '#8a9ab0'),
});

/**
 * Four waves of 80 px make up the 320. The line starts and ends at 12 and with the same slope, so
 * pieces laid side by side join without a step or a kink. Another width has to hold an even number
 * of waves, because every second one bends the other way.
 */
const drawSurface = (): Drawing => ({
  width: 320,
  height: 44,
  detail: 0.8,
  content:
    filled('M0 12Q40 2 80 12T160 12T240 12T320 12L320 44L0 44Z', '#ffffff', 0.3) +
    stroked('M0 12Q40 2 80 12T160 12T240 12T320 12', '#ffffff', 5, 0.9) +
    stroked('M20 28Q50 22 80 28M130 34Q170 26 210 34M240 26Q268 20 300 26', '#ffffff', 3, 0.5),
});

/** The underside of the hall. */
const drawLid = (): Drawing => ({
  width: 320,
  height: 100,
  detail: 0.8,
  content:
    box(0, 0, 320, 100, '#2a3258') +
    box(0, 70, 320, 18, '#49537f') +
    box(0, 70, 320, 4, '#8a96c4') +
    [40, 120, 200, 280].map((x) => circle(x, 79, 4, '#c3cfee')).join(''),
});

/** Its round opening, with the light of the hall in it. */
const drawManhole = (): Drawing => ({
  width: 260,
  height: 100,
  detail: 0.8,
  content:
    filled('M0 0L260 0L236 100L24 100Z', '#8fa6cc') +
    filled('M18 0L242 0L220 100L40 100Z', '#e6f8ff') +
    filled('M18 0L44 0L62 100L40 100Z', '#b6cfe6'),
});

/**
 * The beam widens from 80 px at the top to 260 at the bottom. The third number of each stop is its
 * opacity, which falls to 0, so the beam has no lower edge. With a blur this wide, a very low
 * detail is enough.
 */
const drawRay = (): Drawing => ({
  width: 300,
  height: 900,
  detail: 0.2,
  content: `<defs>${gradient('r', [
    [0, '#ffffff', 0.8],
    [0.6, '#ffffff', 0.25],
    [1, '#ffffff', 0],
  ])}</defs>${blurred('soft', 14, filled('M110 0L190 0L280 900L20 900Z', 'url(#r)'))}`,
});

/**
 * One leaf of a clump that grows from the lower edge of its drawing.
 */
interface Frond {
  /**
   * Where it is rooted, in pixels from the left edge of the drawing.
   */
  x: number;
  length: number;
  /**
   * Lean in degrees: 0 is upright, negative to the left, positive to the right.
   */
  turn: number;
}

/** Long leaves that all lean the same way, as if they listened. */
function drawAlgae(fronds: Frond[], width: number, height: number): Drawing {
  // The roots lie 4 px below the lower edge, which hides the blunt ends. Width and green depend on
  // the place in the list: the widths go 15, 19, 23 and start again, so the fourth leaf has the
  // width and colour of the first. Moving an entry therefore changes its looks as well as what it
  // covers.
  const leaves = fronds.map(({ x, length, turn }, i) =>
    placed(
      x,
      height + 4,
      drawLeaf(length, 15 + (i % 3) * 4, turn, ['#4f9a4a', '#6fb84f', '#3a8050'][i % 3], { lined: false }),
    ),
  );
  return { width, height, detail: 1, content: leaves.join('') };
}

/**
 * The two short leaves with the strongest lean come last and so stand in front of the long ones.
 * The longest, 236, starts at 254 in a drawing 250 high and ends about 18 px below its top; much
 * longer ones need a higher drawing.
 */
const ALGAE: Frond[] = [
  { x: 40, length: 150, turn: -20 },
  { x: 76, length: 214, turn: -6 },
  { x: 112, length: 170, turn: 8 },
  { x: 146, length: 236, turn: 2 },
  { x: 180, length: 180, turn: 16 },
  { x: 210, length: 130, turn: 28 },
  { x: 94, length: 110, turn: -30 },
  { x: 164, length: 120, turn: 34 },
];

/** The same, out of a crack in the left wall. */
const drawWallAlgae = (): Drawing => {
  // Each row is y, length and turn. The first number is a height here and not an x as in Frond,
  // because all of them are rooted at the left edge. The turns fan out from 34, steeply upwards,
  // over 84, almost level, to 104, which already droops.
  const fronds = [
    [110, 120, 34],
    [136, 170, 52],
    [162, 190, 68],
    [188, 160, 84],
    [208, 120, 104],
    [150, 100, 40],
  ];
  const leaves = fronds.map(([y, length, turn], i) =>
    placed(
      0,
      y,
      drawLeaf(length, 13 + (i % 3) * 3, turn, ['#4f9a4a', '#6fb84f', '#3a8050'][i % 3], { lined: false }),
    ),
  );
  // The crack is painted first, so that the leaves come out over it.
  return {
    width: 200,
    height: 270,
    detail: 1,
    content: stroked('M2 90L8 130L0 160L10 200L2 240', '#3a5a40', 6) + leaves.join(''),
  };
};

/** It belonged to a doctor. The photograph has begun to grow. */
const drawBadge = (): Drawing => ({
  width: 120,
  height: 110,
  content:
    stroked('M62 30C40 10 20 10 4 24M70 28C90 4 104 6 116 0', '#c8404a', 5, 0.9) +
    placed(
      62,
      60,
      box(-40, -27, 80, 56, '#8a9a8a', { radius: 5, opacity: 0.6 }) +
        box(-42, -29, 80, 56, '#fffbe8', { radius: 5 }) +
        box(-42, -29, 80, 13, '#3f8fa8', { radius: 4 }) +
        box(-35, -11, 26, 31, '#c3dcd6') +
        circle(-22, -2, 7, '#5a7a70') +
        filled('M-34 20C-32 8 -12 8 -10 20Z', '#5a7a70') +
        words(15, 2, 'Dr.', { size: 17, colour: '#3a4a5c' }) +
        stroked('M0 10L30 10M0 17L22 17', '#8a9aa8', 3) +
        box(-8, -36, 16, 9, '#a9b6c0', { radius: 2 }),
      { turn: -13 },
    ) +
    placed(30, 104, drawLeaf(62, 11, 14, '#5fae4a', { lined: false })) +
    placed(88, 106, drawLeaf(54, 10, -20, '#4f9a4a', { lined: false })),
});

/**
 * The ground's outline starts and ends at 22, so that pieces of 320 px meet at the same height.
 * The light layer follows the same upper line; if one of the two paths changes, the other has to
 * change with it.
 */
const drawFloor = (): Drawing => ({
  width: 320,
  height: 110,
  detail: 1,
  content:
    filled('M0 22Q50 10 110 20T220 16T320 22L320 110L0 110Z', '#8a96a8') +
    filled('M0 22Q50 10 110 20T220 16T320 22L320 30Q260 22 220 26T110 30T0 32Z', '#dfe6ee', 0.8) +
    ellipse(70, 52, 34, 6, '#5f6a80', 0.5) +
    ellipse(226, 64, 48, 7, '#5f6a80', 0.45) +
    [30, 130, 180, 284].map((x, i) => ellipse(x, 40 + (i % 2) * 18, 6, 4, '#c3ccd8')).join(''),
});

const drawScaleMark = (number: number): Drawing => ({
  width: 110,
  height: 300,
  detail: 0.9,
  content:
    box(0, 18, 62, 7, '#fff6d8') +
    [72, 124, 176, 228, 280].map((y) => box(0, y, 26, 4, '#fff6d8', { opacity: 0.7 })).join('') +
    words(88, 37, `${number}`, { size: 44, colour: '#fff6d8' }),
});

/** Plates of the far wall meet here. */
const drawPlateEdge = (): Drawing => ({
  width: 10,
  height: 40,
  detail: 1,
  content: box(0, 0, 4, 40, '#10283a', { opacity: 0.22 }) + box(4, 0, 3, 40, '#ffffff', { opacity: 0.34 }),
});

/**
 * For the leaves in the pod: no outline and no rib. They are 30 px long and lie under a blur,
 * where such fine lines would only smear.
 */
const PLAIN = { lined: false, rib: false };

/** A seed as large as a man. Something in it sleeps with its knees drawn up. */
const drawPod = (): Drawing => ({
  width: 190,
  height: 260,
  detail: 0.6,
  content: blurred(
    'soft',
    1.6,
    stroked('M96 24C92 10 100 4 96 -20', '#3f8050', 7) +
      filled('M95 20C160 60 172 150 138 210C120 240 74 242 54 212C18 152 30 62 95 20Z', '#5a9a50') +
      filled('M95 40C144 74 152 150 126 198C110 220 82 222 66 200C38 152 46 76 95 40Z', '#c9ec84') +
      placed(92, 76, drawLeaf(30, 9, -44, '#5a9a50', PLAIN) + drawLeaf(30, 9, 40, '#5a9a50', PLAIN)) +
      circle(88, 100, 27, '#5a9a50') +
      filled(
        'M104 118C146 134 148 196 102 206C80 210 60 196 64 178C68 164 86 162 96 170C86 156 88 134 104 118Z',
        '#5a9a50',
      ) +
      stroked('M104 140C92 142 80 146 76 156', '#5a9a50', 11) +
      stroked('M72 104Q78 109 84 104', '#c9ec84', 3.4),
  ),
});

/** The suit that belongs to the helmet in the hall. Nobody is in it; it waves. */
const drawDivingSuit = (): Drawing => ({
  width: 260,
  height: 330,
  detail: 0.6,
  content: blurred(
    'soft',
    1.6,
    stroked('M92 96C56 108 36 84 28 50', '#8a7a6a', 36) +
      stroked('M168 98C204 120 214 160 204 196', '#8a7a6a', 36) +
      stroked('M108 210C100 250 92 270 96 300', '#8a7a6a', 42) +
      stroked('M152 210C164 244 170 262 162 292', '#8a7a6a', 42) +
      filled('M84 84C100 72 160 72 176 84C184 130 178 180 176 222L84 222C82 180 76 130 84 84Z', '#a3937e') +
      filled('M84 84C92 78 104 75 112 75C100 120 104 180 108 222L84 222C82 180 76 130 84 84Z', '#73655f') +
      ellipse(130, 78, 38, 13, '#c8a860') +
      ellipse(130, 76, 27, 8, '#24345c') +
      box(86, 176, 88, 14, '#5a4c50') +
      ellipse(28, 44, 17, 19, '#c8a860') +
      ellipse(204, 206, 17, 19, '#c8a860') +
      ellipse(100, 312, 34, 15, '#5a4c50') +
      ellipse(168, 304, 34, 15, '#5a4c50'),
  ),
});

/** Four and four and four. They begin where the seventh mark ends. */
const drawScratches = (): Drawing => ({
  width: 200,
  height: 220,
  detail: 0.9,
  content: [
    [20, 20, 10],
    [80, 60, -8],
    [110, 10, 16],
  ]
    .map(([x, y, turn]) =>
      placed(
        x,
        y,
        [0, 14, 28, 42]
          .map((dx, i) =>
            stroked(
              `M${dx} ${i * 4}C${dx + 5} 40 ${dx - 6} 80 ${dx + 3} ${120 - i * 9}`,
              '#e6f4ff',
              3.6,
              0.75,
            ),
          )
          .join(''),
        { turn },
      ),
    )
    .join(''),
});

/**
 * Object.fromEntries forgets the exact names, and the cast brings them back, so that mark7 is
 * known to the type checker. The cast is not checked against the list: a number added only to the
 * type would compile and give undefined when the room loads, so the two have to be changed
 * together.
 */
const marks = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map((n) => [`mark${n}`, drawScaleMark(n)]),
) as Record<`mark${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`, Drawing>;

/**
 * Every piece is drawn once, when the module loads. The two depths have their stops at the same
 * places and differ only in colour, so both tanks darken at the same rate. Their 626 is a fifth of
 * TANK.height, and a new height should keep that relation in mind. The clump of algae gets its
 * size here, while the leaves in ALGAE are measured for exactly 250 px of height.
 */
export const TANKS_SET = {
  greenDepth: gradientStrip(
    626,
    [
      [0, '#e6f7a8'],
      [0.2, '#b6de6a'],
      [0.55, '#74b654'],
      [1, '#3c8056'],
    ],
    1,
  ),
  blueDepth: gradientStrip(
    626,
    [
      [0, '#d6f4fb'],
      [0.2, '#93d0ea'],
      [0.55, '#5a9cd0'],
      [1, '#39649e'],
    ],
    1,
  ),
  tankWall: drawTankWall(),
  tankSeam: drawSeam(),
  surface: drawSurface(),
  tankLid: drawLid(),
  manhole: drawManhole(),
  ray: drawRay(),
  wallAlgae: drawWallAlgae(),
  algae: drawAlgae(ALGAE, 320, 250),
  badge: drawBadge(),
  tankFloor: drawFloor(),
  scratches: drawScratches(),
  plateEdge: drawPlateEdge(),
  pod: drawPod(),
  divingSuit: drawDivingSuit(),
  ...marks,
};
