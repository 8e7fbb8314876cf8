// The set of the operating room: green tiles, steel, a drain in the floor, and what its owner believes in.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, placed, stroked, words } from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';
import { BAND, FOOT } from './restroom-set.ts';

/**
 * The tile and the floor are base tones: the zones in drawStrip derive their light and dark ends
 * from them.
 */
const TILE = '#a3cdb4';
const FLOOR = '#8fa8a8';
/**
 * Tone of the metal band along the wall; the rest of the equipment here carries its own greys.
 */
const STEEL = '#c3d2d6';

/**
 * BAND and FOOT come from the restroom's set because its tile panels are laid over this strip in
 * operating-room.ts, and the edges have to meet. The pale lines from 130 to 370 are 40 apart.
 * Their map needs the written tuple type, since TypeScript would otherwise widen each entry to an
 * array of strings and numbers. Bands that start at the same height are listed with the lighter,
 * thinner one last.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#4f7a82'],
      [
        98,
        [
          [0, '#7faea6'],
          [0.45, '#b9dcc6'],
          [1, lightOf(TILE, 0.45)],
        ],
      ],
      [
        BAND,
        [
          [0, '#dfe9ea'],
          [0.5, STEEL],
          [1, shadowOf(STEEL, 0.16)],
        ],
      ],
      [
        FOOT,
        [
          [0, lightOf(FLOOR, 0.34)],
          [0.3, FLOOR],
          [1, shadowOf(FLOOR, 0.5)],
        ],
      ],
    ],
    [
      [90, 8, '#d9ebe2'],
      [98, 6, '#24464f', 0.32],
      ...[130, 170, 210, 250, 290, 330, 370].map((y): [number, number, string, number] => [
        y,
        2,
        '#e6f6ea',
        0.55,
      ]),
      [BAND, 10, '#4f8f78', 0.85],
      [BAND + 10, 3, '#ffffff', 0.8],
      [BAND + 72, 2, '#8fa5aa', 0.7],
      [BAND + 74, 2, '#ffffff', 0.6],
      [FOOT - 14, 14, '#5f858a'],
      [FOOT - 14, 3, '#b9d3d3'],
      [FOOT, 5, '#24464f', 0.45],
      [602, 1.5, '#eafff4', 0.34],
      [648, 2.5, '#eafff4', 0.2],
    ],
  );

/** A round lamp with seven eyes, on an arm from the ceiling. */
function drawOperatingLamp(): Drawing {
  // The pairs are offsets from the middle of the dish at 96, 118. Each bulb is a white oval with a
  // smaller tinted one set 1 lower, which leaves more white at the upper rim. The outer bulbs
  // reach 45 from the middle, well within the glass, which extends 70 to each side.
  const bulbs = [
    [0, 0],
    [-34, -3],
    [34, -3],
    [-18, 8],
    [18, 8],
    [-18, -11],
    [18, -11],
  ].map(([x, y]) => ellipse(96 + x, 118 + y, 11, 6, '#ffffff') + ellipse(96 + x, 119 + y, 8, 4, '#d3f4f0'));
  // The arm is painted first: the two discs cover its bends at 30, 34 and 96, 64, and the dish
  // hides its end. Then come rim, glass and bulbs, each on top of the last. The dish is centred at
  // 96, not at half the width of 190, and the glows in operating-room.ts are placed by that.
  return {
    width: 190,
    height: 150,
    content:
      box(10, 0, 40, 9, '#7f9da5', { radius: 2 }) +
      stroked('M30 0L30 34L96 62L96 86', '#55757f', 11) +
      stroked('M27 6L27 34L94 62', '#a9c3c8', 3) +
      circle(30, 34, 9, '#7f9da5') +
      circle(96, 64, 9, '#7f9da5') +
      filled('M26 112C30 92 60 84 96 84C132 84 162 92 166 112L170 122L22 122Z', '#b3c9cd') +
      filled('M26 112C30 92 50 86 74 85C58 92 52 106 52 122L22 122Z', '#7f9fa8') +
      ellipse(96, 121, 75, 18, '#8fadb4') +
      ellipse(96, 119, 70, 15, '#eafaf6') +
      bulbs.join('') +
      stroked('M96 134L96 146', '#55757f', 6),
  };
}

/** The first one he ever earned. */
const drawDollar = (): Drawing => ({
  width: 126,
  height: 74,
  detail: 1,
  content:
    box(4, 7, 122, 68, '#24464f', { opacity: 0.22, radius: 3 }) +
    box(0, 0, 122, 68, '#c9a24a', { radius: 3 }) +
    box(0, 0, 122, 5, '#f0d590', { radius: 2 }) +
    box(8, 8, 106, 52, '#fbfaec') +
    box(16, 16, 90, 36, '#8fbf8f', { radius: 2 }) +
    box(20, 20, 82, 28, '#b9dcae', { radius: 2 }) +
    ellipse(61, 34, 14, 13, '#8fbf8f') +
    words(61, 42, '$', { size: 24, colour: '#3f7a58' }) +
    circle(29, 34, 4, '#6fa878') +
    circle(93, 34, 4, '#6fa878') +
    filled('M14 12L40 12L22 60L8 60L8 28Z', '#ffffff', 0.35),
});

/** Pictures of the inside of somebody. The ribs are his own. */
function drawLightBox(): Drawing {
  // Each rib is a piece of path text, not a finished drawing, so that all five can join the spine
  // in a single stroke.
  const ribs = [0, 1, 2, 3, 4].map((i) => {
    // Ribs are 13 apart, from 34 to 86. The width shrinks with the distance from the middle one:
    // 15.2, 17.6, 20, 17.6, 15.2, which rounds the chest.
    const [y, w] = [34 + i * 13, 20 - Math.abs(i - 2) * 2.4];
    // The second half repeats the first with every x negated. Each half opens with its own M, so
    // it starts again at the spine and isn't joined to the rib before.
    return `M0 ${y}C${w} ${y - 8} ${w + 6} ${y + 2} ${w} ${y + 9}M0 ${y}C${-w} ${y - 8} ${-w - 6} ${y + 2} ${-w} ${y + 9}`;
  });
  // Pictures are drawn around x = 0 and moved to x + 37, the middle of a film 74 wide. The opacity
  // is set on the group and not on each shape, so parts that overlap don't turn brighter where
  // they meet. The two films span 12 to 86 and 92 to 166, inside the lit face that ends at 170.
  const film = (x: number, inside: string) =>
    `${box(x, 14, 74, 108, '#2c5566')}<g opacity="0.85">${placed(x + 37, 10, inside)}</g>`;
  // Spine and ribs are one path with one width. The two leaves spring from a single point at 92 on
  // the spine and lean apart, where lungs would be.
  const chest =
    stroked(`M0 20L0 104${ribs.join('')}`, '#cfeef0', 4) +
    placed(
      0,
      92,
      drawLeaf(36, 9, -22, '#9fe0c0', { lined: false, rib: false }) +
        drawLeaf(38, 9, 24, '#9fe0c0', { lined: false, rib: false }),
    );
  // The eye sockets have the colour of the film itself, so they look like holes; if the film's
  // colour changes, theirs must too. The jaw overlaps the round head in the same tone and merges
  // with it. A sprout grows inside, with a leaf at its tip.
  const skull =
    circle(0, 48, 24, '#cfeef0') +
    box(-13, 60, 26, 20, '#cfeef0', { radius: 5 }) +
    ellipse(-9, 50, 6, 7, '#2c5566') +
    ellipse(9, 50, 6, 7, '#2c5566') +
    stroked('M2 24C6 12 -4 10 0 4', '#9fe0c0', 4) +
    placed(0, 6, drawLeaf(14, 5, 60, '#9fe0c0', { lined: false, rib: false }));
  // Housing, lit face and films are stacked in this order. The bar at 134 lies over the housing's
  // lower edge and ends at 139, inside the height of 142.
  return {
    width: 178,
    height: 142,
    detail: 1,
    content:
      box(0, 0, 178, 136, '#dfe9ea', { radius: 4 }) +
      box(0, 0, 5, 136, '#a3b9bd', { radius: 2 }) +
      box(8, 8, 162, 120, '#d6f6f2') +
      film(12, chest) +
      film(92, skull) +
      box(0, 134, 178, 5, '#7f9fa4'),
  };
}

/** Hooks with things that have handles. Nobody asks what they are for. */
const drawInstruments = (): Drawing => ({
  width: 120,
  height: 130,
  detail: 1,
  content:
    box(0, 8, 120, 8, '#8fa9ae', { radius: 3 }) +
    box(0, 8, 120, 3, '#e9f3f3', { radius: 1.5 }) +
    stroked('M16 16L16 60M16 60L8 92M16 60L24 92', '#9fb6bb', 5) +
    circle(8, 100, 8, 'none', '#9fb6bb', 4) +
    circle(25, 100, 8, 'none', '#9fb6bb', 4) +
    stroked('M48 16L48 54', '#9fb6bb', 5) +
    filled('M40 54L57 54L57 108L48 118L40 104Z', '#b9ccd0') +
    [62, 72, 82, 92].map((y) => filled(`M57 ${y}L62 ${y + 5}L57 ${y + 9}Z`, '#b9ccd0')).join('') +
    stroked('M78 16L78 100', '#9fb6bb', 5) +
    filled('M70 96C70 86 86 86 86 96C86 112 70 112 70 96Z', '#b9ccd0') +
    stroked('M104 16L104 50C104 60 94 62 94 74C94 88 114 88 114 72', '#9fb6bb', 5),
});

/** A drain that has been used. It is trying to give something back. */
const drawFloorDrain = (): Drawing => ({
  width: 130,
  height: 40,
  content:
    ellipse(65, 26, 62, 11, '#4f6f76', 0.5) +
    ellipse(65, 24, 48, 8, '#b9ccd0') +
    ellipse(65, 24, 42, 6, '#38525a') +
    [-28, -14, 0, 14, 28].map((x) => box(63 + x, 18, 4, 12, '#b9ccd0', { radius: 1 })).join('') +
    placed(
      52,
      24,
      drawLeaf(20, 5, -34, '#7fb87a', { lined: false, rib: false }) +
        drawLeaf(18, 5, 22, '#8fc88a', { lined: false, rib: false }),
    ) +
    placed(84, 25, drawLeaf(13, 4, 40, '#7fb87a', { lined: false, rib: false })),
});

/** Somebody has wiped the wall. Nearly all of it. */
const drawStain = (): Drawing => ({
  width: 200,
  height: 120,
  detail: 0.5,
  content: blurred(
    's',
    3,
    filled(
      'M30 100C20 60 60 20 110 30C160 20 190 60 176 96L160 112L150 70L130 104L112 60L90 108L70 66L52 112Z',
      '#6fa85a',
      0.3,
    ),
  ),
});

/**
 * All of it is drawn once on loading, and the placements in operating-room.ts use these keys as
 * sprite names. Because satisfies leaves the keys exact, renaming one here makes the compiler
 * point to each placement that used it.
 */
export const OPERATING_SET = {
  operatingStrip: drawStrip(),
  operatingLamp: drawOperatingLamp(),
  dollar: drawDollar(),
  lightBox: drawLightBox(),
  instruments: drawInstruments(),
  floorDrain: drawFloorDrain(),
  stain: drawStain(),
} satisfies Record<string, Drawing>;
