// A banana tree that nobody planted. One of its leaves reaches through the bars of a cell.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import { circle, contactShadow, filled, furniture, inked, placed, stroked } from '../../core/drawing.ts';
import { cosine, lerp, type Point, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import { cycle, type Frame, type Picture, type Piece, states } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawCap } from '../../foes/prison-guard.ts';
import { drawBanana } from '../../nature/fruit.ts';

/** One long blade along a curve, torn between its ribs. */
function drawBananaLeaf(curve: [Point, Point, Point, Point], width: number, colour: string): string {
  // The 20 points are assumed further down: the divisor 19, the middle index 10 and the slice up
  // to 18 all have to change with this count.
  const spine = bezier(...curve, 20);
  // The sine swells the blade towards the middle, and the power 0.6 keeps it broad for longer.
  // Points 3, 8, 13 and 18 shrink to 84 percent, which makes the tears in the edge. With a width
  // of 22, point 9 gets about 22 and point 8 only about 18.3. The sine's argument must stay
  // between 0 and 1, as a negative sine raised to 0.6 gives NaN.
  const radii = spine.map((_, i) => {
    const t = i / 19;
    return width * Math.sin(Math.PI * Math.min(1, t * 0.93 + 0.05)) ** 0.6 * (i % 5 === 3 ? 0.84 : 1);
  });
  const blade = ribbon(spine, radii);
  // Takes the side whose normal points down at the middle of the leaf, as y grows downwards. The
  // shade thus falls on the lower half whether the leaf runs left or right.
  const dark = blade.normals[10][1] > 0 ? 1 : -1;
  // Two points at either end get no rib, so i + 2 leads back to the matching normal and radius.
  // The ends are moved 7 along the spine, which bends each rib into a V, and 0.86 of the radius
  // keeps them inside the edge, even at a tear.
  const ribs = spine.slice(2, 18).map(([x, y], i) => {
    const [nx, ny] = blade.normals[i + 2];
    const r = radii[i + 2] * 0.86;
    const end = (side: number) => `${x + nx * r * side + ny * 7} ${y + ny * r * side - nx * 7}`;
    return `M${end(-1)}L${x} ${y}L${end(1)}`;
  });
  const middle = spine.map(([x, y], i) => `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join('');
  return (
    inked(blade.outline, colour, 2.2, outlineOf(colour)) +
    filled(blade.band(dark * 0.04, dark * 0.96), shadowOf(colour, 0.28)) +
    stroked(ribs.join(''), shadowOf(colour, 0.34), 1.6, 0.55) +
    stroked(middle, lightOf(colour, 0.5), 3)
  );
}

/**
 * Four curve points from stalk to tip, then width and colour. The order decides the layer: the
 * first two leaves go behind the trunk, the others in front of it.
 */
const LEAVES: [Point, Point, Point, Point, number, string][] = [
  [[104, 130], [120, 40], [190, 10], [214, 96], 22, '#3f7f58'],
  [[96, 130], [70, 30], [10, 6], [-26, 84], 24, '#3f7f58'],
  [[102, 126], [130, 60], [176, 70], [206, 178], 20, '#4f9a55'],
  [[98, 128], [86, 40], [60, -10], [36, -46], 20, '#5fa85a'],
  [[100, 126], [110, 40], [130, -10], [166, -40], 19, '#5fa85a'],
];

/** Its leaves reach far out of the tree's own box of 200 x 440. */
const TREE = { x: -40, y: -70, width: 340, height: 520 };
/**
 * Moves tree coordinates into the sprite's own box, which starts at 0. A leaf tip at -26, -46
 * lands at 14, 24; placing the sprite at TREE.x, TREE.y undoes the shift.
 */
const treePart = (content: string): Drawing => ({ ...TREE, content: placed(-TREE.x, -TREE.y, content) });

/** It came up through the floor. */
function drawTrunk(): string {
  const trunk: Point[] = bezier([104, 408], [92, 320], [116, 230], [100, 118], 16);
  const body = ribbon(
    trunk,
    trunk.map((_, i) => lerp(27, 14, i / 15)),
  );
  // The rings sit on trunk points 2, 4 and so on up to 12, with nearly the trunk's own taper: 24.5
  // against 25.3 at point 2. An eighth ring would ask for point 16, which the 16 points do not
  // have.
  const rings = [0, 1, 2, 3, 4, 5].map((i) => {
    const [x, y] = trunk[2 + i * 2];
    const r = lerp(26, 15, (2 + i * 2) / 15);
    return stroked(`M${x - r} ${y + 6}Q${x} ${y + 16} ${x + r} ${y - 8}`, '#4d5a3c', 2.6);
  });
  const slabs =
    furniture('M34 432L66 414L92 424L84 440L44 444Z', '#7d8496', 2) +
    furniture('M112 426L140 412L178 428L166 442L118 444Z', '#8a91a3', 2) +
    furniture('M72 432L96 424L126 427L136 440L100 446L70 443Z', '#959cae', 2) +
    stroked('M30 436L8 430L-6 438M176 434L200 428L214 436M84 442L72 452', '#3a4258', 3);
  const green = '#86a058';
  return (
    placed(104, 440, contactShadow(86)) +
    inked(body.outline, green, 2.6, outlineOf(green)) +
    filled(body.band(0.96, 0.25), shadowOf(green, 0.38)) +
    filled(body.band(-0.5, -0.78), lightOf(green, 0.4), 0.7) +
    rings.join('') +
    slabs
  );
}

const drawCrown = (leaves: typeof LEAVES): string =>
  leaves.map(([a, b, c, d, width, colour]) => drawBananaLeaf([a, b, c, d], width, colour)).join('');

/**
 * The same path twice: the wider dark stroke leaves an outline of 3 on both sides of the green
 * one.
 */
const drawBunchStalk = (): string =>
  stroked('M100 136C84 88 40 90 27 126', LINE, 15) + stroked('M100 136C84 88 40 90 27 126', '#7f9a4a', 9);

/** The leaf that reaches through the bars of the first cell: its tip at the left, its stalk at the right. */
function drawLongLeaf(): Drawing {
  const curve: [Point, Point, Point, Point] = [
    [492, 62],
    [380, -30],
    [160, 10],
    [10, 200],
  ];
  // The spine rises to about y 15 and the blade reaches up to 34 beyond it, so without the shift
  // of 40 its top would be cut off.
  return { width: 510, height: 260, content: placed(0, 40, drawBananaLeaf(curve, 34, '#4f9a55')) };
}

/** Three hands of bananas, far too yellow for this place. Hangs from its top right corner. */
function drawBananaBunch(): Drawing {
  const yellow = '#ffd23f';
  const fruit = (x: number, y: number, lean: number) => {
    const spine = bezier(
      [x, y],
      [x + lean * 0.9, y + 6],
      [x + lean * 1.5, y + 26],
      [x + lean * 0.9, y + 44],
      9,
    );
    const body = ribbon(
      spine,
      spine.map((_, i) => 8.4 * Math.sin(Math.PI * lerp(0.2, 0.86, i / 8))),
    );
    const [tipX, tipY] = spine[8];
    return (
      inked(body.outline, yellow, 2.4) +
      filled(body.band(lean > 0 ? 0.95 : 0.95, 0.2), '#d9962e') +
      circle(tipX, tipY, 2.4, '#6d4a30')
    );
  };
  // The lowest tier comes first and is overlapped by those above; within a tier the outer fruit
  // come before the middle one. In the first tier a lean of 30 starts a fruit at 75, 86; in the
  // third the curve shrinks to 22.8.
  const tiers = [92, 62, 32].map((y, tier) =>
    [-30, 30, -17, 17, 0]
      .map((lean) => fruit(60 + lean * 0.5, y - Math.abs(lean) * 0.2, lean * (1 - tier * 0.12)))
      .join(''),
  );
  const stalk = 'M108 4C90 4 66 10 60 34L60 112';
  return {
    width: 120,
    height: 170,
    content:
      stroked(stalk, LINE, 13) +
      stroked(stalk, '#7f9a4a', 8) +
      tiers.join('') +
      inked('M60 132C72 140 70 156 60 164C50 156 48 140 60 132Z', '#8a3f5f', 2.4),
  };
}

export const BANANA: Picture = {
  size: [60, 50],
  animations: { 0: { frames: [placed(32, 2, drawBanana(), { turn: 22, scale: 0.74 })] } },
  margin: 10,
};

/** Hangs from the top right corner of its box, and swings around it. */
const hanging = (turn: number): string =>
  placed(110, 0, placed(-97, -4, BUNCH.content, { scale: 0.9 }), { turn });

/**
 * Has to be set before BANANA_BUNCH, whose map calls hanging and so reads it at once. The stalk's
 * top at 108, 4, scaled by 0.9, is what the shift of -97, -4 brings to the turning point.
 */
const BUNCH = drawBananaBunch();
export const BANANA_BUNCH: Picture = {
  ...states(110, 150, [0, 0, 15, 30, -13].map(hanging)),
  margin: 60,
};

type SpriteName = keyof typeof BANANA_SPRITES;

/** The banana tree; its crown stirs by a hair's breadth. */
function stirringTree(phase: number): Frame {
  // Widens and flattens around a fixed centre: with 2, x becomes -42 and the width 344, while y
  // becomes -69 and the height 518.
  const moved = (sprite: SpriteName, by: number): Piece => ({
    sprite,
    x: TREE.x - by,
    y: TREE.y + by * 0.5,
    width: TREE.width + by * 2,
    height: TREE.height - by,
  });
  // Sine and cosine keep the two crowns from reaching their extremes together, while the trunk
  // between them stays still.
  return [
    moved('crownBack', 2 * sine(phase)),
    { sprite: 'trunk', ...TREE },
    moved('crownFront', 3 * cosine(phase)),
  ];
}

export const BANANA_TREE: Picture = { size: [200, 440], animations: { 0: cycle(4, 1.6, stirringTree) } };

/**
 * The 260 high sprite is squeezed to between 215 and 225, with its top edge fixed, so the tip at
 * the lower left moves more than the upper parts.
 */
export const LONG_LEAF: Picture = {
  size: [510, 220],
  animations: {
    0: cycle(
      4,
      1.6,
      (phase): Frame => [{ sprite: 'longLeaf', x: 0, y: 0, width: 510, height: 220 + 5 * sine(phase) }],
    ),
  },
};

/**
 * All three tree parts share one box, so they line up without offsets of their own. The cap
 * belongs to the front crown and stirs with it.
 */
export const BANANA_SPRITES = {
  trunk: treePart(drawTrunk()),
  crownBack: treePart(drawBunchStalk() + drawCrown(LEAVES.slice(0, 2))),
  /** The cap of somebody who shook the tree hangs in its leaves. */
  crownFront: treePart(drawCrown(LEAVES.slice(2)) + placed(196, 92, drawCap(), { turn: 22, scale: 0.86 })),
  longLeaf: drawLongLeaf(),
} satisfies Record<string, Drawing>;
