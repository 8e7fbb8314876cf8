// The set of both restrooms: one room in two colours, once expensive. No lines, quiet colours.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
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
} from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawJaws, drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip, type Line } from '../wall.ts';

const FOOT = 574;
/**
 * The frieze fills the 28 px from here to TILES.
 */
const FRIEZE = 206;
const TILES = 234;
/**
 * Eight rows of 40 px starting at 234 end at 554, exactly where the skirting begins, 20 px above
 * FOOT. Change the rows, the tile height or TILES together.
 */
const ROWS = 8;
/**
 * Four widths make the 320 px of a panel. Another width has to divide 320 as well, or the pattern
 * breaks at the panel borders.
 */
const TILE = { width: 80, height: 40 };
/**
 * The room y at which a panel has its own y 0. It is subtracted from the heights above to turn
 * them into panel coordinates.
 */
export const PANEL_TOP = 196;

/**
 * Six base colours. The strip derives its shadows and most of its highlights from them, so a
 * further restroom needs just another set of these.
 */
export interface Washroom {
  plaster: string;
  tile: string;
  joint: string;
  frieze: string;
  skirting: string;
  floor: string;
}

export const MEN: Washroom = {
  plaster: '#d9e2dc',
  tile: '#a9bfcc',
  joint: '#d6e2e6',
  frieze: '#55788c',
  skirting: '#5d7a88',
  floor: '#9c9a9a',
};

export const LADIES: Washroom = {
  plaster: '#efe3d3',
  tile: '#dcb3ac',
  joint: '#f3dcd2',
  frieze: '#9c6472',
  skirting: '#a5727a',
  floor: '#b59a94',
};

/** Everything that changes only from top to bottom. */
export const drawWashroomStrip = ({ plaster, tile, joint, frieze, skirting, floor }: Washroom): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, shadowOf(plaster, 0.5)],
          [0.4, shadowOf(plaster, 0.24)],
          [1, plaster],
        ],
      ],
      [FRIEZE, frieze],
      [
        TILES,
        [
          [0, lightOf(tile, 0.34)],
          [1, shadowOf(tile, 0.08)],
        ],
      ],
      [
        FOOT,
        [
          [0, lightOf(floor, 0.28)],
          [0.32, floor],
          [1, shadowOf(floor, 0.5)],
        ],
      ],
    ],
    [
      [0, 88, shadowOf(plaster, 0.42)],
      [88, 8, lightOf(plaster, 0.4)],
      [96, 5, shadowOf(plaster, 0.45), 0.5],
      [FRIEZE - 5, 5, '#e6c988'],
      [TILES - 3, 3, '#e6c988'],
      [TILES, 4, shadowOf(tile, 0.3), 0.4],
      ...Array.from({ length: ROWS }, (_, i): Line => [TILES + (i + 1) * TILE.height - 1, 2, joint, 0.85]),
      [FOOT - 20, 20, skirting],
      [FOOT - 20, 3, lightOf(skirting, 0.4)],
      [FOOT, 5, shadowOf(floor, 0.6), 0.5],
      [602, 1.5, '#fff1cf', 0.3],
      [648, 2.5, '#fff1cf', 0.24],
      [706, 3.5, '#fff1cf', 0.18],
    ],
  );

/** Long tiles in running bond, and a frieze of fans from better times. 320 px, any panel fits any other. */
export function drawWashroomPanel(
  { tile, joint, frieze }: Washroom,
  seed: number,
  wear = 0.1,
  content = '',
): Drawing {
  // One seed gives one panel again and again. A crack takes three more numbers from the same
  // sequence, so a change of wear can alter the tiles after it too.
  const random = randomFrom(seed);
  let tiles = '';
  for (let row = 0; row < ROWS; row++) {
    // Starts at -1 for the odd rows, which are shifted by 40: their tiles begin at -40, 40, 120,
    // 200 and 280, so half a tile shows at either border. In even rows column -1 lies wholly
    // outside.
    for (let column = -1; column < 4; column++) {
      const x = column * TILE.width + (row % 2) * 40;
      // The first row starts at 234 - 196 = 38 in the panel.
      const y = TILES - PANEL_TOP + row * TILE.height;
      // Both numbers are drawn before the test for cut tiles, so a cut tile uses up its share of
      // the sequence too.
      const [tone, mark] = [random(), random()];
      const lies = (colour: string, opacity: number) =>
        box(x + 1, y + 1, TILE.width - 2, TILE.height - 2, colour, { opacity });
      // A tile that is cut by the border must look alike on both sides.
      const isCut = x < 0 || x + TILE.width > 320;
      // With the usual wear of 0.1, a tone below 0.032 gives a dark tile, up to 0.2 a faint shade,
      // and above 0.8 a light one. Those between add nothing and let what is behind the panel show
      // through. From a wear of 0.625 on, the dark branch takes over the faint one.
      if (!isCut && tone < wear * 0.32) tiles += lies(shadowOf(tile, 0.34), 0.55);
      else if (!isCut && tone < 0.2) tiles += lies(shadowOf(tile, 0.3), 0.28);
      else if (!isCut && tone > 0.8) tiles += lies('#ffffff', 0.2);
      // Wear 0.1 cracks about one whole tile in twenty. The shine sits in the else branch, so no
      // tile has both.
      if (!isCut && mark < wear * 0.5) {
        // The limits keep the crack inside its tile: the bend lies at most 54 px in, the end at
        // most 64 of 80, and y runs from 2 to 38 of 40.
        const [bend, end] = [14 + random() * 40, 20 + random() * 44];
        const crack = `M${x + 8 + random() * 30} ${y + 2}L${x + bend} ${y + 17}L${x + bend + 8} ${y + 25}L${x + end} ${y + 38}`;
        tiles += stroked(crack, shadowOf(tile, 0.34), 1.6, 0.7);
      } else if (!isCut && mark > 0.86) {
        tiles += filled(
          `M${x + 12} ${y + 34}L${x + 34} ${y + 6}L${x + 42} ${y + 6}L${x + 20} ${y + 34}Z`,
          '#ffffff',
          0.26,
        );
      }
      // Upright joints only, centred on the tile's left edge and drawn for cut tiles too. The
      // level joints are lines in drawWashroomStrip, so panel and strip must use the same TILES,
      // ROWS and TILE.
      tiles += box(x - 1, y, 2, TILE.height, joint, { opacity: 0.85 });
    }
  }
  // Eight fans, 40 px apart from 20 to 300. Half a step stays free at either border, so the
  // spacing carries on into the next panel.
  const fans = Array.from({ length: 8 }, (_, i) =>
    placed(
      20 + i * 40,
      TILES - PANEL_TOP - 5,
      [-56, -28, 0, 28, 56]
        .map((angle) =>
          drawLeaf(17, 3.4, angle, lightOf(frieze, 0.42), { lined: false, rib: false, curl: 0 }),
        )
        .join(''),
    ),
  );
  // The caller's content comes last and lies over tiles and fans; its coordinates count from the
  // panel's top, not from the room's.
  return { width: 320, height: FOOT - PANEL_TOP, detail: 1, content: tiles + fans.join('') + content };
}

/** Damp that came out of the ceiling and went down the wall. Its rim has small teeth. */
export function drawDampStain(): Drawing {
  const brown = '#8a6a58';
  const shape = `M10 0C0 40 30 60 24 96C20 140 44 150 52 190C60 216 76 196 80 170C92 150 108 176 116 230
    C124 262 140 240 142 206C146 170 164 168 170 130C178 96 200 90 208 50C214 28 222 14 216 0Z`;
  // Nine teeth, 18 px apart, from x 34 to 196. They hang from y 92 and, unlike the stain and its
  // rim, are not blurred.
  const teeth = Array.from({ length: 9 }, (_, i) => filled(`M${34 + i * 18} 92l9 16l9 -16Z`, brown, 0.16));
  // The same outline is used twice: filled with a wide blur for the damp, then stroked with a
  // narrow one, so the rim stays sharper than the inside.
  return {
    width: 230,
    height: 270,
    detail: 0.5,
    content:
      blurred('soft', 5, filled(shape, brown, 0.34)) +
      blurred('rim', 1.4, stroked(shape, brown, 3, 0.3)) +
      teeth.join(''),
  };
}

/** Half of a cubicle wall, seen from the front. Light grey, so that a room can tint it. */
export function drawPartition(): Drawing {
  return {
    width: 30,
    height: 390,
    content:
      box(4, 0, 22, 366, '#dfe6e4') +
      box(4, 0, 8, 366, '#a9b8bc') +
      box(23, 0, 3, 366, '#ffffff', { opacity: 0.8 }) +
      box(9, 364, 12, 22, '#8fa0a6') +
      box(3, 382, 24, 6, '#6f8088', { radius: 3 }),
  };
}

/** The beam above a row of cubicles, to be stretched along it. */
export const drawBeam = (): Drawing => ({
  width: 8,
  height: 26,
  content:
    box(0, 0, 8, 22, '#dfe6e4') +
    box(0, 0, 8, 4, '#ffffff') +
    box(0, 16, 8, 6, '#a9b8bc') +
    box(0, 22, 8, 4, '#33444f', { opacity: 0.25 }),
});

/** A cubicle that is out of the story: no line, no handle. */
export function drawDeadCubicle(): Drawing {
  // The dark box starts at 300 but the door reaches 316, so they overlap and 50 px of darkness
  // remain visible below the door.
  return {
    width: 150,
    height: 380,
    detail: 1,
    content:
      box(0, 300, 150, 66, '#5a5560', { opacity: 0.55 }) +
      box(6, 12, 138, 304, '#cfd6d4') +
      box(6, 12, 34, 304, '#b3bdbe') +
      box(24, 34, 102, 116, '#c3ccca') +
      box(24, 172, 102, 116, '#c3ccca') +
      box(24, 147, 102, 3, '#eef2ee') +
      box(24, 285, 102, 3, '#eef2ee'),
  };
}

/** The glass of the men's mirror, in its picture. */
export const MENS_GLASS = { x: 14, y: 14, width: 322, height: 118 };

/** Brass and bevelled glass. The room that it shows has a guest more. */
export function drawMensMirror(): Drawing {
  const brass = '#c3a564';
  // The hole, the shine and the upper shadow take their measures from here. The frame's outer size
  // is written out below, so a larger glass needs a larger frame as well.
  const { x, y, width, height } = MENS_GLASS;
  // With the even-odd rule the inner rectangle becomes a hole in the brass, and what stands behind
  // it can be seen. The margins are 14 px all round: 14 + 322 + 14 = 350 and 14 + 118 + 14 = 146.
  return {
    width: 350,
    height: 150,
    detail: 1,
    content:
      box(4, 6, 342, 144, '#2f4a5a', { opacity: 0.22, radius: 8 }) +
      `<path fill-rule="evenodd" d="M0 8Q0 0 8 0L342 0Q350 0 350 8L350 138Q350 146 342 146L8 146Q0 146 0 138Z
      M${x} ${y}L${x} ${y + height}L${x + width} ${y + height}L${x + width} ${y}Z" fill="${brass}"/>` +
      box(0, 4, 5, 138, shadowOf(brass, 0.3)) +
      box(6, 2, 338, 3, lightOf(brass, 0.6)) +
      filled(
        `M${x + 40} ${y}L${x + 92} ${y}L${x + 30} ${y + height}L${x} ${y + height}L${x} ${y + 76}ZM${x + 110} ${y}L${x + 124} ${y}L${x + 62} ${y + height}L${x + 48} ${y + height}Z`,
        '#ffffff',
        0.3,
      ) +
      box(x, y, width, 4, '#33505f', { opacity: 0.3 }) +
      [30, 320].map((at) => circle(at, 7, 3, lightOf(brass, 0.5))).join(''),
  };
}

/** What the mirror shows: the opposite wall, and somebody tall between the tiles. */
export function drawReflection(): Drawing {
  // The parts share one colour and are blurred as one group. The opacity of 0.8 is set on that
  // group, so overlapping parts do not show through one another.
  const guest =
    stroked('M250 170C244 120 262 90 248 58', '#3f6f72', 13) +
    placed(248, 60, drawJaws('#3f6f72'), { scale: 0.66, turn: -8 }) +
    placed(250, 128, drawLeaf(54, 13, 62, '#3f6f72', { lined: false, rib: false })) +
    placed(250, 118, drawLeaf(50, 12, -64, '#3f6f72', { lined: false, rib: false }));
  // Larger than the glass, 380 by 150 against 322 by 118, which leaves 58 px across and 32 px in
  // height to spare.
  return {
    width: 380,
    height: 150,
    detail: 0.5,
    content:
      box(0, 0, 380, 150, '#bfd4da') +
      box(0, 0, 380, 26, '#8fb0bd') +
      [36, 66, 96, 126].map((y) => box(0, y, 380, 2, '#d9e8ea')).join('') +
      box(60, 30, 74, 120, '#9db4bd') +
      box(60, 30, 74, 5, '#d9e8ea') +
      `<g opacity="0.8">${blurred('b', 2, guest)}</g>`,
  };
}

/** Long and blind. Somebody has drawn on the fog with a finger, and somebody else with six. */
export function drawLadiesMirror(): Drawing {
  const gold = '#c9a878';
  const glass: Stops = [
    [0, '#d3d6d4'],
    [1, '#f1e6dc'],
  ];
  // One colour for heart, hand and the drips below them, so that the marks look wiped from the
  // same fog.
  const drawn = '#a9b9ba';
  // The angles fan out from -62 to 60, one leaf to a finger; their common root is the origin,
  // where the palm is added later.
  const hand = [-62, -38, -14, 10, 34, 60].map((angle) =>
    drawLeaf(30, 4.5, angle, drawn, { lined: false, rib: false, curl: 0 }),
  );
  const heart = 'M0 14C-26 -4 -16 -24 0 -10C16 -24 26 -4 0 14Z';
  // Each entry holds x, y and radius, flattened to 0.6 in height. Some pass the edge of the glass,
  // such as 398 + 36 = 434 against 410, and rely on the clip path below.
  const spots = [
    [22, 22, 26],
    [398, 112, 36],
    [404, 16, 18],
    [210, 124, 22],
  ].map(([x, y, r]) => ellipse(x, y, r, r * 0.6, '#a08f86', 0.4));
  // The clip rectangle repeats the measures of the glass box, so the two must change together.
  // Inside it the stains come first, then the drawings, and the shine last, over the marks as
  // well.
  return {
    width: 420,
    height: 140,
    detail: 1,
    content:
      `<defs>${gradient('glass', glass)}</defs><clipPath id="m"><rect x="10" y="10" width="400" height="118"/></clipPath>` +
      box(4, 6, 416, 134, '#6a4450', { opacity: 0.24, radius: 8 }) +
      box(0, 0, 420, 136, gold, { radius: 7 }) +
      box(0, 4, 5, 128, shadowOf(gold, 0.3)) +
      box(6, 2, 408, 3, lightOf(gold, 0.6)) +
      box(10, 10, 400, 118, 'url(#glass)') +
      `<g clip-path="url(#m)">${blurred('b', 4, spots.join(''))}` +
      `${placed(96, 64, stroked(heart, drawn, 5))}` +
      `${stroked('M92 78L92 92M104 76L104 86', drawn, 3, 0.7)}` +
      `${placed(306, 92, hand.join('') + ellipse(0, 6, 15, 17, drawn))}` +
      `${stroked('M300 112L298 128M312 112L313 126', drawn, 3, 0.7)}` +
      `${filled('M150 128L206 10L236 10L180 128ZM250 10L260 10L204 128L194 128Z', '#ffffff', 0.35)}</g>`,
  };
}

/** Marble, three basins, no water: part of the wall by now. */
export function drawVanity(): Drawing {
  const marble = '#eadfd6';
  // Here x is the middle of the basin. The tap rises to y -18, which is why the whole vanity is
  // placed 20 px lower.
  const basin = (x: number) =>
    filled(`M${x - 46} 16C${x - 44} 44 ${x + 44} 44 ${x + 46} 16Z`, mix(marble, '#a98f92', 0.3)) +
    ellipse(x, 15, 44, 5, mix(marble, '#8f767c', 0.5)) +
    box(x - 4, -16, 8, 26, '#c3a98a', { radius: 3 }) +
    box(x - 4, -18, 20, 7, '#d6bd9c', { radius: 3 });
  // Legs, pipes and bowls come before the slab, which spans 8 to 23 and hides their upper ends:
  // the legs start at 20 and the bowls at 16.
  return {
    width: 420,
    height: 190,
    detail: 0.8,
    content: placed(
      0,
      20,
      box(24, 22, 372, 10, '#6a4450', { opacity: 0.2 }) +
        ellipse(210, 156, 214, 8, '#4a2c3c', 0.22) +
        [30, 198, 366]
          .map(
            (x) =>
              box(x, 20, 24, 134, '#c9a878', { radius: 3 }) +
              box(x, 20, 8, 134, '#a3835e', { radius: 3 }) +
              box(x - 5, 146, 34, 10, '#b8966a', { radius: 3 }),
          )
          .join('') +
        stroked(
          'M126 44L126 74C126 92 150 92 150 74L150 62M294 44L294 84C294 100 270 100 270 84L270 60',
          '#c3a98a',
          7,
        ) +
        [84, 210, 336].map(basin).join('') +
        box(0, 8, 420, 15, marble, { radius: 3 }) +
        box(0, 8, 420, 4, '#fffaf2', { radius: 2 }) +
        stroked('M40 18L90 14L120 20M240 19L280 13L330 18', '#c9b5b0', 1.6, 0.7),
    ),
  };
}

/** Something behind the tiles has had enough of waiting. */
export function drawBurstTiles(): Drawing {
  const hole = 'M34 96L58 52L96 60L124 22L168 44L214 30L236 78L222 120L188 134L150 162L104 146L60 152Z';
  // A dark stroke with a lighter one of 0.3 times its width, moved up and to the right, makes the
  // root look round. A width of 11 gets a light of 3.3.
  const root = (path: string, width: number) =>
    stroked(path, '#5f7a62', width) + placed(1.5, -1, stroked(path, '#9dbb92', width * 0.3));
  // Drawn around its own middle, so that it turns on the spot where it lies.
  const tile = (x: number, y: number, turn: number) =>
    placed(
      x,
      y,
      box(-22, -9, 44, 19, '#c9d9dc', { radius: 2 }) + box(-22, 5, 44, 5, '#8fa5ac', { radius: 2 }),
      { turn },
    );
  // The paler hole and a smaller, darker one inside it leave a broken rim. Roots follow, then
  // leaves, listed as x, y, turn and length; the leaf at 208,62 sits on the end of the first root.
  // The fallen tiles come last and cover what hangs down behind them.
  return {
    width: 280,
    height: 240,
    detail: 0.7,
    content:
      filled(hole, '#8a9aa0') +
      filled(
        'M44 98L64 62L100 70L128 34L166 54L206 42L226 80L212 114L182 126L148 152L108 136L66 142Z',
        '#54666e',
      ) +
      root('M70 130C100 90 140 120 160 84C176 58 196 70 208 62', 11) +
      root('M120 140C128 160 96 176 104 208C108 220 100 226 96 236', 9) +
      root('M176 120C180 150 204 160 196 196', 7) +
      [
        [208, 62, 50, 40],
        [160, 84, -20, 34],
        [104, 206, -76, 32],
        [196, 194, 150, 30],
        [112, 176, 70, 28],
      ]
        .map(([x, y, turn, length]) => placed(x, y, drawLeaf(length, 11, turn, '#86ab7c', { lined: false })))
        .join('') +
      tile(56, 226, -8) +
      tile(150, 230, 5) +
      tile(214, 224, -22) +
      tile(172, 216, 14),
  };
}

/** A glass shelf on the wall. */
export const drawGlassShelf = (): Drawing => ({
  width: 110,
  height: 14,
  content:
    box(0, 0, 110, 6, '#d9eef0', { radius: 2 }) +
    box(0, 0, 110, 2, '#ffffff') +
    box(12, 6, 6, 7, '#c3a564') +
    box(92, 6, 6, 7, '#c3a564'),
});

/** A round lamp in a cage. It has been about to fail for years. */
export const drawCageLamp = (): Drawing => ({
  width: 90,
  height: 42,
  content:
    box(8, 0, 74, 10, '#8f7f84', { radius: 4 }) +
    filled('M18 9L72 9C72 26 62 36 45 36C28 36 18 26 18 9Z', '#fff3cf') +
    stroked('M32 10L34 33M45 10L45 36M58 10L56 33M19 20L71 20', '#7a6a70', 2.4),
});
