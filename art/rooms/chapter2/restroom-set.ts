// The overgrown restroom of chapter 2: cracked tiles, roots in the joints, a mirror that shows nobody.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { blurred, box, ellipse, filled, gradient, placed, type Stops, stroked } from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBiter, drawBush, drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip, type Line } from '../wall.ts';

/**
 * Both the wall strip and the roots take this colour, so a new tint here shifts the growth along
 * with the tiles.
 */
const TILE = '#cfe0d6';
const LOWER = '#9cc2bd';
const FLOOR = '#93a7a6';
/**
 * Wall heights on screen. A tile panel placed at y 100 ends its seventh row at 310 of its own
 * height, which is exactly 410, and its full 474 px end at FOOT.
 */
export const BAND = 410;
export const FOOT = 574;
/**
 * The pitch of tiles, joints and root steps alike. Eight columns of 40 make up the 320 px of a
 * panel, and the roots meet the joints only because they move by the same amount.
 */
const SIZE = 40;

/**
 * The joints from 130 to 370 fill the gaps between the upper tiles: with a panel at y 100, row 0
 * covers 132 to 170 and the next joint covers 170 to 172. Moving the panels or changing SIZE means
 * moving these numbers too.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#4f7d80'],
      [
        92,
        [
          [0, '#7fa9a6'],
          [0.4, '#b9d4ca'],
          [1, lightOf(TILE, 0.3)],
        ],
      ],
      [
        BAND,
        [
          [0, lightOf(LOWER, 0.15)],
          [1, shadowOf(LOWER, 0.14)],
        ],
      ],
      [
        FOOT,
        [
          [0, lightOf(FLOOR, 0.22)],
          [0.3, FLOOR],
          [1, shadowOf(FLOOR, 0.5)],
        ],
      ],
    ],
    [
      [92, 9, '#dcebe0'],
      [101, 5, '#39535a', 0.35],
      ...[130, 170, 210, 250, 290, 330, 370].map((y): Line => [y, 2, '#eef6ea', 0.6]),
      [BAND, 10, '#3f8fa8', 0.75],
      [BAND + 10, 3, '#eef6ea', 0.8],
      ...[458, 498, 538].map((y): Line => [y, 2, '#cfe3d8', 0.7]),
      [FOOT - 14, 14, '#5f8a88'],
      [FOOT - 14, 3, '#a9cabf'],
      [FOOT, 5, '#39535a', 0.45],
      [602, 1.5, '#eaffd8', 0.25],
      [648, 2.5, '#eaffd8', 0.2],
    ],
  );

/** Roots follow the joints as if the wall were a map. */
function drawRoots(random: () => number): string {
  const colour = mix('#6a9350', TILE, 0.22);
  let roots = '';
  for (let i = 0; i < 3; i++) {
    // Starts at the panel's lower edge, on one of the joints at x 40 to 240.
    let [x, y] = [SIZE * (1 + Math.floor(random() * 6)), 474];
    let path = `M${x} ${y}`;
    // The limit is drawn anew for each step and lies between 180 and 340. The first four steps are
    // therefore certain (474, 434, 394, 354), and a root ends somewhere between y 314 and y 154.
    while (y > 180 + random() * 160) {
      const side = random() > 0.5 ? SIZE : -SIZE;
      y -= SIZE;
      path += `L${x} ${y + 4}`;
      // A sideways step is refused where it would leave the joints 40 to 280, so no root runs
      // along the panel's edge.
      if (random() > 0.45 && x + side > 20 && x + side < 300) {
        x += side;
        // The climb stopped 4 px short of the joint. This curve uses the corner as its control
        // point and runs to the middle of the tile, and the next line rounds the second corner the
        // same way, ending 4 px above the joint.
        path += `Q${x - side} ${y} ${x - side / 2} ${y}`;
        path += `L${x - Math.sign(side) * 4} ${y}Q${x} ${y} ${x} ${y - 4}`;
      }
      if (random() > 0.55) {
        const leaf = drawLeaf(20, 6, random() > 0.5 ? 60 : -60, colour, { lined: false, rib: false });
        roots += placed(x, y, leaf);
      }
    }
    // A broad dark stroke with a thin light one over it gives a round root. The widths fall from 7
    // to 5.5 to 4, and the strokes cover the feet of this root's leaves.
    roots += stroked(path, shadowOf(colour, 0.25), 7 - i * 1.5) + stroked(path, lightOf(colour, 0.25), 2);
  }
  return roots;
}

/** Tiles from edge to edge, 320 px, with as much damage as wanted. */
function drawTilePanel(seed: number, damage: number): Drawing {
  // One source feeds tiles, cracks and roots in turn. An added or dropped call changes everything
  // that is drawn after it.
  const random = randomFrom(seed);
  let tiles = '';
  for (let row = 0; row < 11; row++) {
    for (let column = 0; column < 8; column++) {
      // The 1 px offset centres a 38 px tile in its 40 px cell. Rows after the seventh move down
      // by 28 to leave room for the coloured band.
      const [x, y] = [column * SIZE + 1, 32 + row * SIZE + (row > 6 ? 28 : 0)];
      if (row === 7 && y < 320) continue;
      // A single number settles both the shade and the crack. From 0.2 to 0.84 no tile is painted
      // and the strip behind shows through.
      const tone = random();
      const size = Math.min(SIZE - 2, 460 - y);
      // At damage 1 about one tile in ten is broken, at 0.2 about one in fifty, at 0 none.
      if (tone < damage * 0.1) {
        tiles += box(x, y, SIZE - 2, size, '#9ab3aa') + box(x, y, SIZE - 2, 4, '#7b968e');
      } else if (tone < 0.2) tiles += box(x, y, SIZE - 2, size, '#86aba2', { opacity: 0.3 });
      else if (tone > 0.84) tiles += box(x, y, SIZE - 2, size, '#f6fbe9', { opacity: 0.4 });
      if (tone > 0.5 && tone < 0.5 + damage * 0.09) {
        // The crack enters on the left at height b and leaves on the right at 36 - b, so b = 6
        // runs from 6 down to 30.
        const [a, b] = [8 + random() * 12, 6 + random() * 26];
        const crack = `M${x} ${y + b}L${x + a} ${y + 17}L${x + a + 7} ${y + 12}L${x + 38} ${y + 36 - b}`;
        tiles += stroked(crack, '#6f8f88', 1.8, 0.8);
      }
    }
  }
  // Nine joints close eight columns. The outer two are centred on x 0 and 320, so panels set 320
  // px apart put theirs on the same spot.
  const joints = Array.from({ length: 9 }, (_, i) =>
    box(i * SIZE - 1, 0, 2, 460, '#eef6ea', { opacity: 0.5 }),
  );
  // Roots come last, over tiles and joints, and need a damage above 0.4.
  return {
    width: 320,
    height: 474,
    detail: 0.75,
    content: tiles + joints.join('') + (damage > 0.4 ? drawRoots(random) : ''),
  };
}

/** Long and blind: green haze, and behind it a second garden. */
function drawMirror(): Drawing {
  const glass: Stops = [
    [0, '#a9cdbf'],
    [1, '#e2f1cf'],
  ];
  const shade = '#6fa58c';
  // The plants stand at y 190, below the glass, which ends at 174. The clip cuts off their feet.
  const garden =
    placed(70, 190, drawBiter(116, 20, shade, 12, 0.55)) +
    placed(300, 190, drawBiter(130, -30, shade, -18, 0.6)) +
    placed(346, 190, drawBiter(80, 14, shade, 8, 0.4));
  const stains = ellipse(30, 168, 60, 26, '#7fa58c', 0.4) + ellipse(360, 20, 50, 22, '#7fa58c', 0.35);
  return {
    width: 380,
    height: 186,
    content:
      `<defs>${gradient('glass', glass)}</defs>` +
      `<clipPath id="m"><rect x="8" y="8" width="364" height="166"/></clipPath>` +
      box(0, 0, 380, 182, '#dfe9dc', { radius: 6 }) +
      box(0, 0, 5, 182, '#8fb0a8', { radius: 3 }) +
      box(8, 8, 364, 166, 'url(#glass)') +
      `<g clip-path="url(#m)"><g opacity="0.4">${blurred('b', 2.6, garden)}</g>${stains}` +
      filled('M70 174L150 8L190 8L110 174ZM206 8L222 8L142 174L126 174Z', '#ffffff', 0.24) +
      stroked('M300 8L286 40L304 62L290 96M304 62L330 70L372 58', '#f4fff0', 2, 0.8) +
      `</g>` +
      box(4, 182, 372, 5, '#7fa09a', { opacity: 0.6 }),
  };
}

/** The giant under the ceiling: wet, heavy, never quite still. */
function drawCeilingPlant(): Drawing {
  const random = randomFrom(12);
  let leaves = '';
  // Leaves every 24 px from x 76 to 868, along the whole vine. Each hangs within 45 degrees of
  // straight down.
  for (let i = 0; i < 34; i++) {
    const x = 76 + i * 24;
    const colour = mix('#3f7f62', '#1f4f52', random() * 0.7);
    leaves += placed(
      x,
      4 + random() * 14,
      drawLeaf(54 + random() * 34, 15, 180 + (random() - 0.5) * 90, colour, { lined: false }),
    );
  }
  // Both ends lie at y -30, above the drawing, so the vine seems to come out of the ceiling.
  const vine = 'M70 -30C76 40 200 4 330 26C460 48 600 6 720 26C800 38 860 10 880 -30';
  const stalks = [160, 280, 400, 460, 520, 580, 640, 790, 840]
    .map((x) => `M${x} 20C${x - 5} 40 ${x + 5} 60 ${x} 82`)
    .join('');
  // The dark stroke is 4 px wider than the green one and leaves a 2 px outline. The leaves go on
  // last and hide where stalks and vine meet.
  return {
    width: 900,
    height: 112,
    content:
      stroked(stalks, '#1a1026', 8) +
      stroked(stalks, '#5f8f48', 4) +
      stroked(vine, '#28564f', 22) +
      stroked(vine, '#4f8f68', 7) +
      leaves,
  };
}

/** A round lamp behind a grille. */
const drawTiredLamp = (): Drawing => ({
  width: 120,
  height: 40,
  content:
    box(10, 0, 100, 9, '#5f827b', { radius: 4 }) +
    box(16, 8, 88, 20, '#f2ffe0', { radius: 10 }) +
    stroked('M34 8L34 28M60 8L60 28M86 8L86 28', '#6f918a', 2.6),
});

/** What drips from the sink, with the lamp in it. */
const drawPuddle = (): Drawing => ({
  width: 360,
  height: 36,
  detail: 1,
  content:
    ellipse(180, 18, 172, 14, '#dff2e2', 0.4) +
    ellipse(250, 22, 96, 9, '#dff2e2', 0.4) +
    ellipse(120, 15, 60, 3.4, '#ffffff', 0.7) +
    ellipse(262, 23, 34, 2.4, '#ffffff', 0.6),
});

/** At the far end the wall has given way: what grows there has come in from both corners. */
function drawOvergrowth(): Drawing {
  // Painted in this order: the long dark layer lies at the back, the short light one in front.
  const layers = [
    { seed: 3, colour: '#2c6a64', length: 330, width: 44, leaves: 9 },
    { seed: 8, colour: '#3f8070', length: 250, width: 36, leaves: 10 },
    { seed: 15, colour: '#5f9c80', length: 170, width: 28, leaves: 9 },
  ];
  const bush = (style: (typeof layers)[number]) =>
    drawBush({ ...style, spread: 78, lined: false, rib: false });
  // Both bushes start just outside the drawing, at y -10 and 490 of a height of 480, and are
  // turned towards its middle.
  const corner = (y: number, turn: number) =>
    layers.map((layer) => placed(500, y, bush(layer), { turn })).join('');
  return {
    width: 520,
    height: 480,
    detail: 0.5,
    content: placed(420, 470, drawBiter(330, -70, '#2c6a64', -30, 0.9)) + corner(-10, 228) + corner(490, -46),
  };
}

/**
 * Everything is drawn once, when the module loads. The keys are the sprite names the room places,
 * and `satisfies` keeps them as exact names for its type check.
 */
export const RESTROOM_SET = {
  restroomStrip: drawStrip(),
  tilesSpotless: drawTilePanel(21, 0),
  tilesClean: drawTilePanel(5, 0.2),
  tilesRooted: drawTilePanel(8, 0.7),
  tilesBroken: drawTilePanel(31, 1),
  mirror: drawMirror(),
  ceilingPlant: drawCeilingPlant(),
  tiredLamp: drawTiredLamp(),
  puddle: drawPuddle(),
  overgrowth: drawOvergrowth(),
} satisfies Record<string, Drawing>;
