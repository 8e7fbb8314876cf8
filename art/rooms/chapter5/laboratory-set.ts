// The set of the laboratory: tiles, pipes, glassware behind glass. Towards the library the wall is overgrown.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import { type Point, randomFrom } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip, type Line } from '../wall.ts';

/**
 * Draws the laboratory's wall and what is fixed to it, once, when the module loads. The wall
 * itself is a strip of bands and lines; tiles, roots, glass cases and the table of elements are
 * separate drawings laid over it. A single tile function yields the neat, the loose and the wild
 * run, with a pair of numbers saying how far things have gone at its left and right end. The
 * exported table is merged into the room's sprites, where the background refers to it by key.
 */
const RAIL = 396;
const WALL_FOOT = 574;
const TILE = 44;
/**
 * 528 is twelve tiles of 44, so runs placed 528 px apart continue the same grid.
 */
const TILES = { width: 528, height: 4 * TILE };

/** A pipe under the ceiling, as lines of the strip. */
const pipe = (y: number, size: number, colour: string): Line[] => [
  [y, size, colour],
  [y + size * 0.2, size * 0.2, lightOf(colour, 0.3)],
  [y + size * 0.78, size * 0.22, shadowOf(colour, 0.3)],
];

const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, '#33234a'],
          [0.44, '#6b5785'],
          [1, '#c0afc6'],
        ],
      ],
      [RAIL, '#94829f'],
      [
        WALL_FOOT,
        [
          [0, '#b39aa0'],
          [0.35, '#846a76'],
          [1, '#43304a'],
        ],
      ],
    ],
    [
      ...pipe(108, 18, '#6a5a86'),
      ...pipe(134, 10, '#5c6f86'),
      [RAIL - 6, 10, '#e3d7df'],
      [RAIL + 4, 4, '#6c5a7c', 0.6],
      [WALL_FOOT - 14, 14, '#6b5880'],
      [WALL_FOOT, 5, '#33234a', 0.4],
      [598, 2, '#ffe9d0', 0.26],
      [648, 3, '#ffe9d0', 0.18],
    ],
  );

/** Twelve tiles in a row. `wild` 0 is as they were laid; at 1 whatever grows behind has pushed the last ones out. */
function drawTiles(seed: number, wild: [left: number, right: number]): Drawing {
  // The number of draws depends on `wild`, since the test for a missing tile draws only above
  // 0.25. Changing `wild` therefore also changes the tones of the tiles that follow.
  const random = randomFrom(seed);
  let tiles = '';
  for (let row = 0; row < 4; row++) {
    for (let x = 0; x < TILES.width; x += TILE) {
      // Grows evenly from left to right. With [0.45, 1] the tile at x 264 gets 0.725; the last
      // one, at 484, gets 0.954, just short of the right value.
      const push = wild[0] + ((wild[1] - wild[0]) * x) / TILES.width;
      const tone = random();
      // At a push of 0.725 about 30 in 100 tiles are missing. In the loose run, which goes from 0
      // to 0.45, the limit is first passed at x 308, so its first seven columns are complete.
      if (push > 0.25 && random() < push * 0.42) continue;
      const colour = tone > 0.75 ? '#d9ccd9' : tone < 0.2 ? '#a995b6' : '#c0b0c6';
      // One number moves the tile both ways and turns it, so the furthest out are also the most
      // askew. At full push it is up to 8 px and 12.8 degrees; at 0 the tile lies exactly in the
      // grid.
      const shift = push * (random() - 0.5) * 16;
      // Drawn around its own middle, so the turn spins it in place. It is 40 px in a cell of 44,
      // which leaves a joint of 4.
      const tile = box(-20, -20, TILE - 4, TILE - 4, colour, { radius: 2 });
      tiles += placed(x + 22 + shift, 22 + row * TILE + shift, tile, { turn: shift * 1.6 });
    }
  }
  return { ...TILES, detail: 0.75, content: tiles };
}

/** Roots behind the tiles, soft and without a line: they are the wall's, not the player's. */
function drawWallRoots(): Drawing {
  // Measured from the right edge: three roots enter 20 px outside it and grow to the left, the
  // fourth comes down from above.
  const [width, height] = [460, 560];
  const paths: Point[][] = [
    bezier([width + 20, 330], [width - 150, 400], [width - 260, 370], [width - 420, 470]),
    bezier([width + 20, 450], [width - 120, 500], [width - 220, 420], [width - 330, 530]),
    bezier([width + 20, 210], [width - 140, 180], [width - 160, 330], [width - 380, 300]),
    bezier([width - 170, -30], [width - 210, 200], [width - 120, 260], [width - 200, 380]),
  ];
  const roots = paths.map((spine) => {
    // The root thins by 0.85 per point and would reach 0 at index 20. A spine with more points
    // than that would get negative widths.
    const body = ribbon(
      spine,
      spine.map((_, i) => 17 - i * 0.85),
    );
    const tip = spine[spine.length - 1];
    // One leaf sits at the tip and one at the tenth point, so a spine must have at least ten
    // points.
    return (
      filled(body.outline, '#7c7684') +
      filled(body.band(0.2, 0.8), '#9a978f') +
      placed(tip[0], tip[1], drawLeaf(34, 11, -70, '#7c9f7c', { lined: false })) +
      placed(spine[9][0], spine[9][1], drawLeaf(30, 10, 40, '#8bab7c', { lined: false }))
    );
  });
  return { width, height, detail: 0.65, content: roots.join('') };
}

/** Glassware behind glass. One of the jars looks back. */
function drawGlassCase(withEye: boolean): Drawing {
  // The contents fill the lower 60 per cent with 3 px of glass around them: in a jar 40 high they
  // start at 16 and end at 37. The lid sits above `top`, outside the height given.
  const jar = (left: number, top: number, w: number, h: number, colour: string) =>
    box(left, top, w, h, '#d9d3e4', { radius: 6, opacity: 0.55 }) +
    box(left + 3, top + h * 0.4, w - 6, h * 0.6 - 3, colour, { radius: 4, opacity: 0.6 }) +
    box(left + 2, top - 5, w - 4, 6, '#8a7a9c', { radius: 2 });
  // Its middle, 137, is that of the jar at 120, which is 34 wide. Move the jar and the eye has to
  // follow.
  const eye =
    ellipse(137, 40, 9, 8, '#f4ecdf', 0.9) + circle(134, 41, 4.4, '#7a4a6c') + circle(133, 41, 2, '#2c1d38');
  // The upper jars all end at 64, just above the shelf at 66, and the lower ones at 130, the floor
  // of the case. For a new jar, top and height must add up to one of these. The pale streak comes
  // last, as a reflection over everything.
  return {
    width: 190,
    height: 138,
    detail: 0.9,
    content:
      box(0, 0, 190, 138, '#9583a8', { radius: 6 }) +
      box(8, 8, 174, 122, '#68557e', { radius: 3 }) +
      jar(18, 24, 26, 40, '#8fc4a0') +
      jar(52, 34, 20, 30, '#d9a070') +
      jar(80, 28, 30, 36, '#a0a8d8') +
      jar(120, 20, 34, 44, '#9cc8a8') +
      (withEye ? eye : '') +
      box(8, 66, 174, 6, '#a394b4') +
      jar(20, 90, 34, 40, '#c88aa4') +
      jar(64, 84, 18, 46, '#8fc4c8') +
      jar(96, 96, 40, 34, '#b4c48a') +
      jar(146, 88, 22, 42, '#d9b080') +
      filled('M40 8L74 8L20 130L8 130L8 80Z', '#ffffff', 0.16),
  };
}

const drawTubeLamp = (): Drawing => ({
  width: 116,
  height: 24,
  content: box(0, 0, 116, 13, '#40305a', { radius: 4 }) + box(6, 11, 104, 8, '#fff3cf', { radius: 3 }),
});

/** A table of elements that have not been found elsewhere. */
const drawElements = (): Drawing => ({
  width: 170,
  height: 120,
  detail: 0.9,
  content:
    box(0, 0, 170, 120, '#e9dce4', { radius: 3 }) +
    Array.from({ length: 40 }, (_, i) => {
      const [column, row] = [i % 8, Math.floor(i / 8)];
      // Leaves the notch at the top of the table: row 0 lacks columns 1 to 5, row 1 columns 1 to
      // 4. The sprig below is placed in that space.
      const gap = row < 2 && column > 0 && column < 6 - row;
      // A step of 3 per row shifts the four colours, so neighbours beside and beneath differ.
      const colour = ['#a9c4c8', '#c9b48f', '#b59cc0', '#a4bf98'][(column + row * 3) % 4];
      return gap ? '' : box(9 + column * 19.5, 9 + row * 21, 16, 17, colour, { radius: 2 });
    }).join('') +
    placed(
      73,
      44,
      stroked('M-22 0L22 0', '#7a6a8a', 3) +
        drawLeaf(20, 7, 40, '#6f9a70', { lined: false }) +
        drawLeaf(18, 7, -40, '#6f9a70', { lined: false }),
    ),
});

/**
 * The loose run ends at 0.45, where the wild one begins, so the damage goes on without a step when
 * they are set side by side.
 */
export const LABORATORY_SET = {
  labStrip: drawStrip(),
  tiles: drawTiles(31, [0, 0]),
  tilesLoose: drawTiles(12, [0, 0.45]),
  tilesWild: drawTiles(8, [0.45, 1]),
  wallRoots: drawWallRoots(),
  glassCase: drawGlassCase(false),
  glassCaseEye: drawGlassCase(true),
  tubeLamp: drawTubeLamp(),
  elements: drawElements(),
} satisfies Record<string, Drawing>;
