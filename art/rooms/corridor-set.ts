// The set of the services corridor: wall strip, panels, pipes, light. No lines, quiet colours.
import { lightOf, mix, shadowOf } from '../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../core/drawing.ts';
import { randomFrom } from '../core/geometry.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawBiter, drawJaws, drawLeaf } from '../nature/foliage.ts';
import { drawWallStrip, type Line } from './wall.ts';

/** Heights that all panels share. */
export const RAIL = 396;
export const WALL_FOOT = 574;
const PANEL_TOP = 100;
export const PANEL = { width: 320, height: WALL_FOOT - PANEL_TOP, top: PANEL_TOP };

const TILE = 40;
const TILE_COLOUR = '#a6c7b1';

/** Everything that changes only from top to bottom: one strip, stretched over the whole room. */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, '#8fb5a8'],
          [0.4, '#cfdfca'],
          [1, '#ece9d0'],
        ],
      ],
      [
        RAIL,
        [
          [0, lightOf(TILE_COLOUR, 0.22)],
          [1, shadowOf(TILE_COLOUR, 0.1)],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#c9b093'],
          [0.3, '#b5967b'],
          [1, '#6a575b'],
        ],
      ],
    ],
    [
      [RAIL, 9, '#f4edd3'],
      [RAIL + 9, 4, '#7d9c8a', 0.7],
      ...[1, 2, 3].map((row): Line => [RAIL + 9 + row * TILE, 2, '#d3e3cd', 0.8]),
      [WALL_FOOT - 16, 16, '#64857c'],
      [WALL_FOOT - 16, 3, '#9dbcab'],
      [WALL_FOOT, 5, '#5a4b50', 0.5],
      [598, 1.5, '#fff1cf', 0.25],
      [642, 2.5, '#fff1cf', 0.22],
      [704, 3.5, '#fff1cf', 0.2],
    ],
  );

/** Left edge and top of a tile: eight in a row, counted from the left. */
const tilePlace = (i: number) => [(i % 8) * TILE + 1, RAIL + 11 - PANEL.top + Math.floor(i / 8) * TILE];

/** Where a tile has fallen off. */
function drawLostTile(i: number): string {
  const [x, y] = tilePlace(i);
  return box(x, y, TILE - 2, TILE - 2, '#7b8f84') + box(x, y, TILE - 2, 6, '#5f746c');
}

/** Tiles from edge to edge. Each border carries half a joint, so any panel continues any other. */
function drawTiles(seed: number): string {
  const random = randomFrom(seed);
  const top = RAIL + 11 - PANEL.top;
  let tiles = '';
  for (let i = 0; i < 32; i++) {
    const [x, y] = tilePlace(i);
    const height = i < 24 ? TILE - 2 : 30;
    const tile = (colour: string, opacity = 1) => box(x, y, TILE - 2, height, colour, { opacity });
    const tone = random();
    if (tone > 0.72) tiles += tile('#c3dcc4', 0.45);
    else if (tone < 0.2) tiles += tile('#7fa794', 0.35);
    if (tone > 0.5 && tone < 0.6) {
      const shine = `M${x + 7} ${y + 26}L${x + 23} ${y + 6}L${x + 29} ${y + 6}L${x + 7} ${y + 34}Z`;
      tiles += filled(shine, '#ffffff', 0.25);
    }
  }
  const joints = Array.from({ length: 9 }, (_, i) =>
    box(i * TILE - 1, top - 2, 2, 152, '#d3e3cd', { opacity: 0.8 }),
  );
  return tiles + joints.join('');
}

/** Walls have no lines, so they need no more pixels than the view has. */
const panel = (content: string): Drawing => ({
  width: PANEL.width,
  height: PANEL.height,
  detail: 1,
  content,
});

const drawPlainPanel = () => panel(drawTiles(3));

/** A grille with something growing out of it. */
function drawVent(): string {
  const slats = [0, 1, 2, 3, 4].map((i) => box(14, 12 + i * 11, 96, 5, '#5d7a72'));
  const tendril = 'M52 60C48 90 70 98 62 124C58 140 68 146 74 146';
  const grille =
    box(0, 0, 124, 72, '#c3d0bb', { radius: 5 }) +
    box(0, 67, 124, 5, '#9db2a0', { radius: 2 }) +
    box(8, 7, 108, 57, '#48645f', { radius: 3 }) +
    slats.join('') +
    filled('M14 74L32 74L28 134L20 120Z', '#8aa797', 0.25) +
    stroked(tendril, '#5f9a6a', 4) +
    placed(54, 80, drawLeaf(26, 8, -70, '#6fae74', { lined: false })) +
    placed(66, 110, drawLeaf(28, 9, 64, '#5f9f70', { lined: false })) +
    placed(62, 132, drawLeaf(20, 7, -100, '#6fae74', { lined: false })) +
    placed(76, 146, drawJaws('#4d8a62'), { turn: 70, scale: 0.2 });
  return placed(24, 110, grille);
}

/** Fallen plaster, three lost tiles, and the root that pushed them out. */
function drawDamage(): string {
  const hole =
    'M92 160L128 146L150 158L190 150L216 176L206 204L226 226L196 252L150 246L126 258L98 236L104 204L84 186Z';
  const bricks = [0, 1, 2, 3, 4].flatMap((row) =>
    [0, 1, 2, 3].map((i) =>
      box(70 + i * 44 + (row % 2) * 22, 146 + row * 23, 41, 20, i % 2 ? '#bd8f74' : '#b08468', { radius: 2 }),
    ),
  );
  const root = 'M146 408C150 384 138 372 152 356C166 342 160 322 174 316';
  return (
    [11, 12, 19].map(drawLostTile).join('') +
    `<clipPath id="hole"><path d="${hole}"/></clipPath>` +
    placed(-3, 3, filled(hole, '#f6f1da')) +
    `<g clip-path="url(#hole)">${box(60, 140, 200, 130, '#8d6b5a')}${bricks.join('')}` +
    `${placed(6, -8, stroked(hole, '#4f4650', 12, 0.35))}</g>` +
    stroked(
      'M216 176L238 158L244 132L262 118M226 226L250 236L262 262M92 160L76 138L80 112',
      '#94a890',
      2.5,
      0.9,
    ) +
    stroked(root, '#5b7f56', 9) +
    stroked(root, '#86ae6c', 4) +
    placed(150, 366, drawLeaf(34, 10, -62, '#6aa86c', { lined: false })) +
    placed(164, 340, drawLeaf(36, 11, 70, '#5b9a68', { lined: false })) +
    placed(176, 314, drawJaws('#4d8a62'), { turn: 24, scale: 0.36 })
  );
}

/** The glass of a double window, in room units from the left edge of its first panel. */
export const GLASS = { x: 70, y: 186, width: 500, height: 198 };

/** Half of a wide window; the same panel mirrored is the other half. The glass itself stays open. */
function drawHalfWindow(): string {
  const top = GLASS.y - PANEL.top;
  const bottom = top + GLASS.height;
  const frame = '#f3ecd2';
  const bar = (x: number, width: number) =>
    box(x, top, width, GLASS.height, frame) + box(x, top, 3, GLASS.height, '#c9bd9b');
  const shine = `M130 ${top}L190 ${top}L120 ${bottom}L60 ${bottom}Z
    M206 ${top}L222 ${top}L152 ${bottom}L136 ${bottom}Z`;
  return (
    filled(shine, '#ffffff', 0.16) +
    box(GLASS.x - 14, top - 14, 264, 14, frame) +
    box(GLASS.x - 14, top - 3, 264, 4, '#c9bd9b') +
    box(GLASS.x - 14, top - 14, 14, GLASS.height + 14, frame) +
    box(GLASS.x - 14, top - 14, 4, GLASS.height + 14, '#c9bd9b') +
    bar(192, 8) +
    bar(316, 4) +
    box(GLASS.x, top + 66, 250, 6, frame) +
    box(GLASS.x - 24, bottom, 274, 10, '#fbf5df') +
    box(GLASS.x - 24, bottom + 10, 274, 5, '#a9b79f')
  );
}

/** Only light and shadow, no colour of its own: it takes on whatever wall it stands before. */
function drawPillar(): Drawing {
  const round: Stops = [
    [0, '#1d3a3a', 0.3],
    [0.3, '#1d3a3a', 0.04],
    [0.45, '#fff8dc', 0.3],
    [0.8, '#fff8dc', 0.55],
    [1, '#fff8dc', 0.2],
  ];
  const ring = (y: number, height: number) =>
    box(6, y, 52, height, '#f4edd3', { opacity: 0.9 }) +
    box(6, y + height, 52, 4, '#7d9c8a', { opacity: 0.8 });
  return {
    width: 64,
    height: WALL_FOOT + 8,
    detail: 1,
    content:
      `<defs>${gradient('round', round, 'right')}</defs>` +
      box(0, 0, 10, WALL_FOOT, '#1d3a3a', { opacity: 0.1 }) +
      box(10, 0, 44, WALL_FOOT, 'url(#round)') +
      ring(172, 10) +
      ring(RAIL - 2, 10) +
      box(6, WALL_FOOT - 22, 52, 30, '#64857c', { radius: 2 }) +
      box(6, WALL_FOOT - 22, 52, 4, '#a6c3b2'),
  };
}

const CABLE = '#4f6f6b';

/** Two pipes and a cable tray, stretched along the ceiling. */
function drawPipeStrip(): Drawing {
  const pipe = (y: number, size: number, colour: string) =>
    box(0, y, 8, size, colour) +
    box(0, y + size * 0.2, 8, size * 0.18, lightOf(colour, 0.45)) +
    box(0, y + size * 0.66, 8, size * 0.34, shadowOf(colour, 0.3));
  return {
    width: 8,
    height: 60,
    content:
      pipe(4, 22, '#8fb0a6') +
      pipe(32, 12, '#c08a66') +
      box(0, 48, 8, 4, CABLE, { opacity: 0.5 }) +
      box(0, 53, 8, 7, '#3d5a58', { opacity: 0.14 }),
  };
}

function drawPipeClamp(): Drawing {
  return {
    width: 30,
    height: 74,
    content:
      box(12, 0, 6, 10, '#4f6f6b') +
      box(5, 6, 20, 54, '#5f827b', { radius: 3 }) +
      box(5, 6, 5, 54, '#45635f', { radius: 2 }) +
      circle(15, 33, 3, '#a9c3b5') +
      box(8, 60, 14, 5, '#3d5a58', { opacity: 0.2 }),
  };
}

/** A valve wheel on the copper pipe, with the patch of rust that it left below. */
function drawValve(): Drawing {
  return {
    width: 56,
    height: 96,
    content:
      filled('M20 52L36 52L33 92L28 84L24 94Z', '#a8704f', 0.28) +
      box(12, 28, 32, 20, '#a5714f', { radius: 4 }) +
      box(12, 40, 32, 8, '#7d5040', { radius: 3 }) +
      box(25, 44, 6, 14, '#7d5040') +
      ellipse(28, 60, 19, 6, '#a34a50') +
      ellipse(28, 59, 12, 3, '#6d8f84') +
      box(26, 54, 4, 10, '#7c3440'),
  };
}

/** A radiator under the window: part of the set, so it has no line. */
function drawRadiator(): Drawing {
  const ribs = Array.from({ length: 13 }, (_, i) => {
    const x = 14 + i * 17;
    return box(x, 8, 14, 100, '#d8dfca', { radius: 6 }) + box(x, 8, 5, 100, '#a9bba9', { radius: 3 });
  });
  return {
    width: 250,
    height: 126,
    content:
      box(10, 96, 232, 26, '#3c5a55', { radius: 10, opacity: 0.2 }) +
      box(4, 26, 242, 8, '#b7c6b3') +
      box(4, 88, 242, 8, '#9db09f') +
      ribs.join('') +
      box(236, 84, 12, 16, '#a5714f', { radius: 3 }),
  };
}

/** What the window shows: the greenhouse. Friendly light, wrong shapes. It repeats every 640 px. */
function drawGreenhouse(): Drawing {
  const far = mix('#2f7d62', '#cfe79a', 0.4);
  const near = '#2c735e';
  const row = (plants: [number, number, number, number, number][], colour: string) =>
    plants
      .flatMap(([x, height, bend, turn, size]) =>
        [x, x - 640, x + 640].map((place) => placed(place, 240, drawBiter(height, bend, colour, turn, size))),
      )
      .join('');
  const light: Stops = [
    [0, '#5fae8a'],
    [0.45, '#a9d78f'],
    [1, '#eef2ae'],
  ];
  const ribs = [0, 160, 320, 480].map((x) => box(x, 0, 6, 240, '#e9f4cf', { opacity: 0.4 }));
  return {
    width: 640,
    height: 240,
    detail: 0.5,
    content:
      `<defs>${gradient('light', light)}</defs>${box(0, 0, 640, 240, 'url(#light)')}${ribs.join('')}` +
      row(
        [
          [60, 150, 24, 0, 0.5],
          [230, 190, -30, -10, 0.6],
          [420, 140, 20, 14, 0.5],
          [560, 176, -16, -20, 0.55],
        ],
        far,
      ) +
      row(
        [
          [140, 110, 30, 20, 0.62],
          [330, 128, -20, -26, 0.74],
          [500, 96, 24, 24, 0.6],
        ],
        near,
      ),
  };
}

/** The one that leans against the pane and looks in. */
function drawOnlooker(): Drawing {
  const body = drawBiter(150, -34, '#16504b', -34, 0.98);
  const hand = [-58, -30, -4, 22, 48].map((angle) =>
    drawLeaf(40, 8, angle, '#1d5f55', { lined: false, rib: false, curl: 0 }),
  );
  return {
    width: 260,
    height: 230,
    detail: 0.75,
    content:
      ellipse(96, 66, 64, 40, '#f4ffe0', 0.28) +
      blurred('soft', 1.4, placed(160, 236, body) + placed(214, 112, hand.join(''))) +
      stroked('M214 112C224 150 214 190 196 230', '#1d5f55', 9),
  };
}

/** Greenhouse light on the floor, fading towards the player. */
function drawWindowLight(): Drawing {
  const fall: Stops = [
    [0, '#e6f6a8', 0.95],
    [0.6, '#e6f6a8', 0.45],
    [1, '#e6f6a8', 0],
  ];
  const pane = filled('M40 4L560 4L596 110L4 110Z', 'url(#fall)');
  return {
    width: 600,
    height: 116,
    detail: 0.5,
    content: `<defs>${gradient('fall', fall)}</defs>${blurred('soft', 2.4, pane)}`,
  };
}

/** What the light shows: the bars of the window, and teeth. */
function drawToothedShadow(): Drawing {
  const dark = '#4b4a50';
  const flat = `<g transform="translate(250 4) scale(1.1 -0.26)">${drawBiter(170, 90, dark, 30, 1.5)}</g>`;
  const bars = [-130, 0, 130].map((x) =>
    filled(`M${297 + x} 4L${305 + x} 4L${306 + x * 1.12} 96L${296 + x * 1.12} 96Z`, dark),
  );
  const shadow = `<g opacity="0.55">${flat}${bars.join('')}</g>`;
  return { width: 600, height: 116, detail: 0.5, content: blurred('soft', 1.6, shadow) };
}

export const CORRIDOR_SET = {
  strip: drawStrip(),
  plainPanel: drawPlainPanel(),
  /** Details to lay over a plain panel: they share its place and take little memory. */
  vent: panel(drawVent()),
  damage: panel(drawDamage()),
  halfWindow: panel(drawHalfWindow()),
  ventPanel: panel(drawTiles(11) + drawVent()),
  damagedPanel: panel(drawTiles(19) + drawDamage()),
  windowPanel: panel(drawTiles(27) + drawHalfWindow()),
  pillar: drawPillar(),
  pipes: drawPipeStrip(),
  clamp: drawPipeClamp(),
  valve: drawValve(),
  radiator: drawRadiator(),
  greenhouse: drawGreenhouse(),
  onlooker: drawOnlooker(),
  windowLight: drawWindowLight(),
  toothedShadow: drawToothedShadow(),
} satisfies Record<string, Drawing>;
