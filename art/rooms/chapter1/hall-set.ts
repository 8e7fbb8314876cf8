// The set of the entrance hall: strip, panels, greenhouse window, street door. No lines, quiet colours.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { blurred, box, ellipse, filled, gradient, placed, type Stops, stroked } from '../../core/drawing.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBiter, drawLeaf } from '../../nature/foliage.ts';
import { CORRIDOR_SET } from '../corridor-set.ts';
import { drawWallStrip } from '../wall.ts';

/**
 * Height at which wall and floor meet, in room units. Panels, columns and the passages in the
 * hall's things are measured from it.
 */
export const WALL_FOOT = 574;
const RAIL = 498;
const CORNICE = 96;
/**
 * Panel drawings start at the cornice and not at the ceiling: a room height of 190 is 190 - 96 =
 * 94 inside a panel. The room therefore places them at y PANEL.top.
 */
export const PANEL = { width: 320, height: WALL_FOOT - CORNICE, top: CORNICE };

const CREAM = '#f5eed6';
const CREAM_SHADOW = '#cdbf9d';
const WALL = '#dfe8d2';

/**
 * Used twice: for the strip and for the wall corners around the window arch. Both stretch it from
 * the ceiling to the wall's foot, so that the colours meet without a seam.
 */
const WALL_LIGHT: Stops = [
  [0, '#a9c9ba'],
  [0.35, WALL],
  [1, '#f1ead0'],
];

/** Wall, rail, panelling, skirting and stone floor: one strip, stretched over the whole hall. */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, WALL_LIGHT],
      [
        WALL_FOOT,
        [
          [0, '#d6c4a8'],
          [0.3, '#bfa78b'],
          [1, '#70605f'],
        ],
      ],
    ],
    [
      [0, CORNICE - 12, '#a3c2b4'],
      [CORNICE - 12, 12, CREAM],
      [CORNICE - 5, 5, CREAM_SHADOW],
      [CORNICE, 8, '#5f8378', 0.25],
      [RAIL, WALL_FOOT - RAIL, '#9db8a2'],
      [RAIL - 6, 9, CREAM],
      [RAIL + 3, 4, '#7d9c8a'],
      [WALL_FOOT - 14, 14, '#6b8a80'],
      [WALL_FOOT - 14, 3, '#a3bfae'],
      [WALL_FOOT, 5, '#5a4b50', 0.5],
      [600, 1.5, '#fff1cf', 0.28],
      [646, 2.5, '#fff1cf', 0.24],
      [706, 3.5, '#fff1cf', 0.2],
    ],
  );

/** A groove between two wall boards, from the cornice to the skirting. */
const drawGroove = (): Drawing => ({
  width: 4,
  height: PANEL.height,
  detail: 1,
  content:
    box(0, 0, 2, RAIL - CORNICE - 6, '#bccab0', { opacity: 0.9 }) +
    box(2, 0, 2, RAIL - CORNICE - 6, '#fffbe6', { opacity: 0.9 }) +
    box(0, RAIL - CORNICE + 8, 2, 60, '#86a590', { opacity: 0.8 }) +
    box(2, RAIL - CORNICE + 8, 2, 60, '#b7cfb9', { opacity: 0.8 }),
});

/** Walls have no lines, so they need no more pixels than the view has. */
const panel = (content: string): Drawing => ({
  width: PANEL.width,
  height: PANEL.height,
  detail: 1,
  content,
});

/** A plaster leaf, pressed into the wall: lit from above right, no colour of its own. */
function drawPressedLeaf(length: number, width: number, angle: number): string {
  const leaf = (colour: string) =>
    drawLeaf(length, width, angle, colour, { lined: false, rib: false, curl: 0.12 });
  // The order makes the relief: a dark copy shifted down and left, a light one shifted up and
  // right, and the flat colour over both. Only thin edges of the first two remain in sight.
  return placed(-2, 3, leaf('#b9c8ad')) + placed(2, -2, leaf('#fbf7e4')) + leaf('#dde4c9');
}

/** The company's taste in art: a lovely calyx, and what sleeps in it has fingers. */
function drawReliefPanel(): Drawing {
  const [low, high, flat] = ['#aebfa4', '#fdf8e4', '#d9e1c8'];
  // The leaves come in pairs, the outermost first. Halving the index gives both leaves of a pair
  // one length: 88 for 78 degrees, 100 for 52 and 112 for 27. The long inner ones lie on top.
  const leaves = [-78, 78, -52, 52, -27, 27].map((angle, i) =>
    drawPressedLeaf(88 + Math.floor(i / 2) * 12, 19, angle),
  );
  // Each call covers most of the one before, which leaves rings. The outer rim has its light at
  // the upper right and stands out; for the inner one low and high change places, so the middle
  // looks sunk.
  const oval = (grow: number, colour: string, x = 0, y = 0) => ellipse(x, y, 98 + grow, 122 + grow, colour);
  const sleeper = `M-22 -30C-32 -58 -22 -92 6 -94C26 -94 34 -76 26 -62C36 -54 38 -30 22 -14
    C8 -2 -14 -8 -22 -30Z`;
  // The same three layers as in drawPressedLeaf, then the finer lines of face and hand in the dark
  // tone.
  const figure =
    placed(-3, 4, filled(sleeper, low)) +
    placed(2, -3, filled(sleeper, high)) +
    filled(sleeper, flat) +
    stroked('M24 -62C14 -56 4 -58 -2 -64M2 -76Q7 -72 12 -76', low, 2.6) +
    stroked('M-12 -34C2 -26 14 -34 18 -46', low, 3) +
    stroked('M18 -46L16 -54M21 -46L22 -55M24 -44L28 -52', low, 2.6);
  return panel(
    placed(
      160,
      256,
      oval(9, low, -3, 4) +
        oval(9, high, 2, -2) +
        oval(6, flat) +
        oval(-2, high, -2, 3) +
        oval(-2, low, 2, -2) +
        oval(-5, '#cdd8bf') +
        placed(0, 92, leaves.join('') + figure),
    ),
  );
}

/** Glass of the double window, in room units from the left edge of its first panel. */
export const GLASS = { x: 56, y: 190, width: 528, height: 296 };

/** Half of the arched greenhouse window; mirrored it is the other half. The glass stays open. */
function drawWindowPanel(): Drawing {
  // From room height to panel height: 190 - 96 = 94 for the top of the glass, and 390 for its
  // bottom.
  const top = GLASS.y - PANEL.top;
  const bottom = top + GLASS.height;
  // Outer edge of the frame, left open at its right end, from the lower left up and over to the
  // middle of the window. `grow` is how far it lies outside the glass. It runs to 321, one past
  // the panel's width, so that no gap opens where the mirrored half joins.
  const arch = (grow: number) =>
    `M${GLASS.x - grow} ${bottom}L${GLASS.x - grow} ${top + 74}
      C${GLASS.x - grow} ${top + 20} 120 ${top - grow}
      321 ${top - grow}`;
  // The way back along the edge of the glass, from the middle to the left. Joined to arch(17) it
  // closes the frame; joined to the upper left corner of the glass it encloses the piece of wall
  // above the curve.
  const curve = `L321 ${top}C124 ${top} ${GLASS.x} ${top + 22} ${GLASS.x} ${top + 76}`;
  // A glazing bar with its shadow on the left. The one at 316 is 8 wide and crosses the panel's
  // edge at 320; the mirrored panel supplies the other side. `from` lowers the start where the
  // arch has already begun to fall.
  const bar = (x: number, from: number) =>
    box(x, top + from, 8, GLASS.height - from, CREAM) +
    box(x, top + from, 3, GLASS.height - from, CREAM_SHADOW);
  const shine = `M150 ${top + 8}L226 ${top}L116 ${bottom}L58 ${bottom}L58 ${top + 220}Z
    M250 ${top}L272 ${top}L162 ${bottom}L140 ${bottom}Z`;
  // What lies behind is cut to a plain rectangle, but the window is arched. The corner between the
  // two is therefore painted over with wall first. Its box starts at -96 and is 574 high, so the
  // gradient runs exactly as it does on the strip; a box of the corner's own size would show other
  // colours. Shine and bars follow, and the frame covers their ends.
  return panel(
    `<defs>${gradient('wall', WALL_LIGHT)}</defs>` +
      `<clipPath id="corner"><path d="M${GLASS.x} ${top}${curve}Z"/></clipPath>` +
      `<g clip-path="url(#corner)">${box(0, -PANEL.top, 321, WALL_FOOT, 'url(#wall)')}</g>` +
      filled(shine, '#ffffff', 0.17) +
      bar(184, 6) +
      bar(316, 0) +
      box(GLASS.x, top + 104, 265, 7, CREAM) +
      box(GLASS.x, top + 109, 265, 2, CREAM_SHADOW) +
      filled(`${arch(17)}${curve}L${GLASS.x} ${bottom}Z`, CREAM) +
      filled(
        `${arch(17)}L321 ${top - 13}C118 ${top - 13} ${GLASS.x - 12} ${top + 14} ${GLASS.x - 12} ${top + 74}
        L${GLASS.x - 12} ${bottom}Z`,
        CREAM_SHADOW,
      ) +
      box(GLASS.x - 28, bottom, 293, 11, '#fbf5df') +
      box(GLASS.x - 28, bottom + 11, 293, 4, '#8fa793'),
  );
}

/** The greenhouse through frosted glass: soft light, wrong shapes. It repeats every 640 px. */
function drawGreenhouse(): Drawing {
  const far = mix('#2f7d62', '#cfe79a', 0.46);
  const near = '#2c735e';
  const light: Stops = [
    [0, '#4f9c7c'],
    [0.5, '#9fd08a'],
    [1, '#eaf2ae'],
  ];
  // Every plant is drawn three times, one tile width apart, so that what leans out over one edge
  // comes in at the other. The plant at 610, for example, also stands at -30, and its right side
  // fills the left edge of the tile. Without the copies plants would be cut off where two tiles
  // meet.
  const row = (plants: [number, number, number, number, number][], colour: string) =>
    plants
      .flatMap(([x, height, bend, turn, size]) =>
        [x - 640, x, x + 640].map((at) => placed(at, 330, drawBiter(height, bend, colour, turn, size))),
      )
      .join('');
  // The step of 160 goes on across the seam: after 520 comes 680, which is 40 in the next tile.
  // The ribs stay outside the blur and keep their sharp edges.
  const ribs = [40, 200, 360, 520].map((x) => box(x, 0, 6, 330, '#e9f4cf', { opacity: 0.35 }));
  const plants =
    row(
      [
        [90, 250, 30, -8, 0.62],
        [280, 212, -26, 12, 0.56],
        [470, 262, 22, -14, 0.66],
        [610, 190, -20, 10, 0.5],
      ],
      far,
    ) +
    row(
      [
        [20, 150, 30, 24, 0.74],
        [372, 168, -30, -22, 0.86],
      ],
      near,
    );
  // The far row is painted before the near one, and one blur goes over both. Shapes this soft lose
  // little at half the detail.
  return {
    width: 640,
    height: 330,
    detail: 0.5,
    content:
      `<defs>${gradient('light', light)}</defs>${box(0, 0, 640, 330, 'url(#light)')}${ribs.join('')}` +
      blurred('fog', 2.2, plants),
  };
}

/** Somebody works in the greenhouse. The tall plant has noticed. */
function drawGardener(): Drawing {
  const dark = '#1b5a52';
  const man =
    ellipse(60, 66, 17, 20, dark) +
    filled('M28 230L32 124C34 96 46 90 60 90C76 90 88 98 90 124L94 230Z', dark) +
    filled('M84 106L128 132L124 146L80 130Z', dark) +
    filled('M122 126L140 120L142 132L126 146Z', dark);
  // It is rooted at the right edge and leans left, towards the man. The hall places the whole
  // sprite mirrored, so there the plant stands on his other side.
  const hunter = drawBiter(226, -46, '#154a46', -58, 1.05);
  return {
    width: 330,
    height: 300,
    detail: 0.5,
    content: blurred('soft', 2.6, `<g opacity="0.62">${man}</g>${placed(252, 300, hunter)}`),
  };
}

/** The street outside, after dark: grey blocks, one lamp, the last bus. */
function drawStreet(): Drawing {
  const dusk: Stops = [
    [0, '#3d4f78'],
    [0.55, '#7d7796'],
    [1, '#c99a8a'],
  ];
  // Each entry is x, height, width and colour, with the height before the width. The blocks grow
  // upwards from 290, so one of height 210 starts at 80.
  const blocks: [number, number, number, string][] = [
    [0, 210, 62, '#4b4f70'],
    [56, 252, 48, '#434868'],
    [100, 178, 56, '#555877'],
    [150, 232, 60, '#474b6c'],
  ];
  // Window positions are counted from the top of the picture and not from their block. If a block
  // is moved or lowered, its windows must be moved by hand.
  const lights = [
    [14, 130],
    [34, 160],
    [70, 92],
    [84, 124],
    [70, 156],
    [118, 160],
    [164, 108],
    [184, 140],
  ];
  // The pavement starts at 286 and hides the last 4 of the blocks. The hall stretches this picture
  // from 210 to 290 in width but only from 320 to 336 in height, so everything appears wider there
  // than it is drawn here.
  return {
    width: 210,
    height: 320,
    detail: 0.75,
    content:
      `<defs>${gradient('dusk', dusk)}</defs>${box(0, 0, 210, 320, 'url(#dusk)')}` +
      blocks.map(([x, height, width, colour]) => box(x, 290 - height, width, height, colour)).join('') +
      lights.map(([x, y]) => box(x, y, 9, 11, '#f3cf8c')).join('') +
      box(0, 286, 210, 34, '#4a4860') +
      box(0, 286, 210, 4, '#8a8298') +
      box(140, 176, 5, 112, '#2d3350') +
      ellipse(142, 176, 24, 20, '#ffe6a0', 0.28) +
      ellipse(142, 176, 9, 7, '#fff3cf'),
  };
}

/** Sliding glass doors to the street. The panes stay open; the street lies behind them. */
function drawStreetDoor(): Drawing {
  // Placed at y 202, a height of 372 brings the sill down to 574, the foot of the wall.
  const [width, height] = [236, 372];
  const steel = '#86a39b';
  // The left 35 percent of a post is in shadow, which agrees with light from the right on the
  // other pieces of the wall.
  const post = (x: number, w: number) =>
    box(x, 20, w, height - 20, steel) + box(x, 20, w * 0.35, height - 20, shadowOf(steel, 0.25));
  // Both handles keep a distance of 6 from the middle post, which spans 110 to 126: one covers 98
  // to 104, the other 132 to 138.
  const handle = (x: number) => box(x, 196, 6, 84, lightOf(steel, 0.6), { radius: 3 });
  return {
    width,
    height,
    detail: 1,
    content:
      filled('M24 40L92 40L30 350L14 350L14 96ZM136 40L160 40L110 350L86 350Z', '#ffffff', 0.15) +
      box(0, 0, width, 26, CREAM, { radius: 4 }) +
      box(0, 20, width, 6, CREAM_SHADOW) +
      post(0, 12) +
      post(width - 12, 12) +
      post(width / 2 - 8, 16) +
      box(0, height - 22, width, 22, steel) +
      box(0, height - 22, width, 4, lightOf(steel, 0.5)) +
      handle(width / 2 - 20) +
      handle(width / 2 + 14) +
      box(12, 176, width - 24, 10, '#f2fbf2', { opacity: 0.5 }),
  };
}

/** A column with a leaf capital: light and shadow only, so it suits the wall behind it. */
function drawColumn(): Drawing {
  // The third number is the opacity. The dark colour has almost vanished at 0.35, before the light
  // one takes over, so no hard change of hue shows on the shaft.
  const round: Stops = [
    [0, '#1d3a3a', 0.26],
    [0.35, '#1d3a3a', 0.02],
    [0.5, '#fff8dc', 0.4],
    [0.82, '#fff8dc', 0.7],
    [1, '#fff8dc', 0.3],
  ];
  // From the outside in, so that the upright leaf lies on top of its neighbours.
  const capital = [-58, 58, -30, 30, 0].map((angle) => drawPressedLeaf(54, 12, angle));
  // Unlike the panels, a column is drawn from the ceiling down and stands at y 0, so room heights
  // can be used as they are. The extra 8 let its base, from 550 to 582, stand a little out on the
  // floor.
  return {
    width: 100,
    height: WALL_FOOT + 8,
    detail: 1,
    content:
      `<defs>${gradient('round', round, 'right')}</defs>` +
      box(20, CORNICE, 8, WALL_FOOT - CORNICE, '#1d3a3a', { opacity: 0.1 }) +
      box(28, CORNICE, 46, WALL_FOOT - CORNICE, 'url(#round)') +
      placed(51, 158, capital.join('')) +
      box(24, 156, 54, 9, CREAM) +
      box(24, 165, 54, 4, '#9fb5a0') +
      box(10, CORNICE - 12, 82, 18, CREAM) +
      box(10, CORNICE + 2, 82, 4, CREAM_SHADOW) +
      box(22, WALL_FOOT - 24, 58, 32, '#6b8a80', { radius: 2 }) +
      box(22, WALL_FOOT - 24, 58, 4, '#b3cbb9'),
  };
}

const { windowLight, toothedShadow } = CORRIDOR_SET;

/**
 * The drawings are made once, when the module loads. Their keys become the sprite names that the
 * hall may place, so renaming one here means renaming it there. Where a spread brings a name that
 * already exists, the later entry wins.
 */
export const HALL_SET_SPRITES = {
  hallStrip: drawStrip(),
  groove: drawGroove(),
  hallRelief: drawReliefPanel(),
  hallWindow: drawWindowPanel(),
  frostedGreenhouse: drawGreenhouse(),
  gardener: drawGardener(),
  street: drawStreet(),
  streetDoor: drawStreetDoor(),
  column: drawColumn(),
  ...LIGHTS,
  windowLight,
  toothedShadow,
} satisfies Record<string, Drawing>;
