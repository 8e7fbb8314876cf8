// The set of the clinic's security corridor: strip, sockets in leaf, caged lamps, a window behind wire. No lines.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, gradient, placed, stroked, words } from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { RAIL, WALL_FOOT } from '../corridor-set.ts';
import { drawWallStrip } from '../wall.ts';

const TILE = '#b2d3c3';
const FLOOR = '#93a7a6';

/**
 * The first list holds the surfaces from top to bottom, each with the y where it begins; the
 * second holds lines as y, height, colour and opacity. Later lines lie on earlier ones, as the
 * bright edge at 603 does on the yellow stripe. The tile joints fall at RAIL + 49, + 89 and + 129.
 * The lines from 592 down are fixed numbers and do not follow WALL_FOOT.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#5f8d98'],
      [
        98,
        [
          [0, '#8ab8bb'],
          [0.45, '#cfe3d8'],
          [1, '#eef3e2'],
        ],
      ],
      [
        RAIL,
        [
          [0, lightOf(TILE, 0.2)],
          [1, shadowOf(TILE, 0.1)],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, lightOf(FLOOR, 0.32)],
          [0.3, FLOOR],
          [1, shadowOf(FLOOR, 0.48)],
        ],
      ],
    ],
    [
      [90, 8, '#dcebe2'],
      [98, 6, '#2f5a68', 0.3],
      [RAIL - 18, 10, '#3f8fa8', 0.62],
      [RAIL, 9, '#fbf9ea'],
      [RAIL + 9, 4, '#7fa394', 0.7],
      ...[1, 2, 3].map((row): [number, number, string, number] => [RAIL + 9 + row * 40, 2, '#dcebdc', 0.8]),
      [WALL_FOOT - 16, 16, '#5f8d92'],
      [WALL_FOOT - 16, 3, '#a9cdca'],
      [WALL_FOOT, 5, '#31505c', 0.45],
      [592, 1.5, '#f4ffe8', 0.35],
      [603, 9, '#f0c63c'],
      [603, 2, '#ffe9a0'],
      [612, 1.5, '#4f5a4c', 0.4],
      [652, 2.5, '#f4ffe8', 0.2],
    ],
  );

/** A cable tray under the ceiling. The green cable is not a cable. */
const drawTray = (): Drawing => ({
  width: 8,
  height: 34,
  content:
    box(0, 0, 8, 4, '#e4eee6') +
    box(0, 4, 8, 20, '#55798a') +
    box(0, 7, 8, 3, '#d9564a') +
    box(0, 12, 8, 3, '#e6ece4') +
    box(0, 17, 8, 4, '#7fc07a') +
    box(0, 24, 8, 5, '#b9d0cc') +
    box(0, 29, 8, 5, '#31505c', { opacity: 0.16 }),
});

/** Two sockets. Whatever feeds them has begun to come out. */
function drawSocket(seed: number): Drawing {
  // All four shoots draw from this one source, two numbers each, height before bend. An extra call
  // in between would change the shoots that come after it.
  const random = randomFrom(seed);
  const hole = (x: number) =>
    circle(x, 96, 10, '#c3d2cc') + circle(x - 3.5, 96, 2, '#39535a') + circle(x + 3.5, 96, 2, '#39535a');
  // Two shoots for each socket, rooted close to the middles of the holes at 16 and 45. flatMap
  // makes one flat list of the four, joined at the end.
  const shoots = [17, 47].flatMap((x, plug) =>
    [0, 1].map((i) => {
      const height = 30 + random() * 40;
      // The left socket's shoots lean left and the right one's lean right, and the second term
      // spreads each pair. With a random value of 0.5 the bends are -17 and -5 on the left, 9 and
      // 21 on the right.
      const bend = (plug ? 1 : -1) * (6 + random() * 14) + (i ? 8 : -4);
      const green = i ? '#6fb46a' : '#8cc86f';
      const tip: [number, number] = [x + bend, 92 - height];
      // The second control point stands straight below the tip, so the stem arrives upright. At
      // height 50 the control points are at 72 and 67 and the tip at 42, where both leaves are
      // attached. The i * 3 keeps the two roots of a pair apart.
      return (
        stroked(
          `M${x + i * 3} 95C${x} ${92 - height * 0.4} ${tip[0]} ${92 - height * 0.5} ${tip[0]} ${tip[1]}`,
          green,
          3.4,
        ) +
        placed(tip[0], tip[1], drawLeaf(15, 5, -40, green, { lined: false, rib: false })) +
        placed(tip[0], tip[1], drawLeaf(17, 5, 34, green, { lined: false, rib: false }))
      );
    }),
  );
  const sockets =
    box(2, 80, 60, 36, '#5f8a80', { radius: 5, opacity: 0.4 }) +
    box(0, 78, 60, 35, '#f6f6ea', { radius: 5 }) +
    box(0, 78, 5, 35, '#c3d2cc', { radius: 2 }) +
    hole(16) +
    hole(45);
  // Moving everything by 30 leaves 30 units free at the left of the plate and 34 at the right for
  // shoots that lean out. The shoots come last, over the holes they grow from.
  return { width: 124, height: 120, content: placed(30, 0, sockets + shoots.join('')) };
}

/** A bulkhead lamp behind a grille: nobody is supposed to reach it. Nothing is. */
const drawCagedLamp = (): Drawing => ({
  width: 130,
  height: 42,
  content:
    box(0, 0, 130, 10, '#4f7480', { radius: 3 }) +
    box(0, 0, 130, 3, '#a9c6c6', { radius: 2 }) +
    filled('M12 9L118 9C118 28 106 34 94 34L36 34C24 34 12 28 12 9Z', '#fbffe6') +
    filled('M12 9L30 9C30 22 34 30 42 34L36 34C24 34 12 28 12 9Z', '#cfe8c0') +
    stroked('M36 10L40 35M65 10L65 36M94 10L90 35M14 20L116 20', '#4f7480', 3) +
    stroked('M10 9C10 30 24 38 38 38L92 38C106 38 120 30 120 9', '#4f7480', 3.4),
});

/** The open pane of the quarantine window, from its sprite's corner. */
export const QUARANTINE_PANE = { x: 16, y: 16, width: 248, height: 168 };

/** Only the frame, the wire in the glass and its shine. What stands behind it belongs to the room. */
function drawQuarantineWindow(): Drawing {
  const { x, y, width, height } = QUARANTINE_PANE;
  // Twelve parallel wires, 24 apart, each moving 84 to the right over the pane's 168. The first
  // runs from -44 at the top to 40 at the bottom, so the ends pass beyond the pane and need the
  // clip path.
  const wires = Array.from(
    { length: 12 },
    (_, i) => `M${x + i * 24 - 60} ${y}L${x + i * 24 + 24} ${y + height}`,
  );
  // The same slope the other way, which makes diamonds with the first set: the first of these runs
  // from 76 at the top to -8 at the bottom.
  const crossing = Array.from(
    { length: 12 },
    (_, i) => `M${x + i * 24 + 60} ${y}L${x + i * 24 - 24} ${y + height}`,
  );
  // Wires and shine go first, so that the frame's bars cover their cut ends. The bars are fixed
  // numbers that meet the pane at 16, 264 and 184; a change to QUARANTINE_PANE has to be made here
  // too. Nothing fills the pane, which leaves it open to what the room puts behind.
  return {
    width: 280,
    height: 210,
    detail: 1,
    content:
      `<clipPath id="p"><rect x="${x}" y="${y}" width="${width}" height="${height}"/></clipPath>` +
      `<g clip-path="url(#p)">${stroked(wires.join('') + crossing.join(''), '#e9f6ea', 1.2, 0.34)}` +
      `${filled('M70 16L138 16L60 184L-8 184ZM154 16L172 16L94 184L76 184Z', '#ffffff', 0.2)}</g>` +
      box(0, 0, 280, 16, '#f6f6ea', { radius: 3 }) +
      box(0, 0, 16, 200, '#f6f6ea', { radius: 3 }) +
      box(0, 0, 5, 200, '#b9cdc6', { radius: 2 }) +
      box(264, 0, 16, 200, '#f6f6ea', { radius: 3 }) +
      box(16, 14, 248, 4, '#9fbab4') +
      box(-4, 184, 288, 12, '#fffdf2') +
      box(-4, 196, 288, 5, '#8fb0aa') +
      [8, 272].flatMap((px) => [8, 96].map((py) => circle(px, py, 2.6, '#9fbab4'))).join(''),
  };
}

/** Black and yellow, where the corridor begins to bite. */
function drawHatch(width: number, height: number): Drawing {
  // Stripes repeat every 32 and lean left by the full height. The one added at the end fills the
  // lower right corner: at 192 x 16 there are seven, and the last starts at 192 on top but covers
  // 176 to 192 at the bottom. One extra is enough up to a height of 32.
  const stripes = Array.from({ length: Math.ceil(width / 32) + 1 }, (_, i) =>
    filled(
      `M${i * 32} 0L${i * 32 + 16} 0L${i * 32 + 16 - height} ${height}L${i * 32 - height} ${height}Z`,
      '#3d4a50',
    ),
  );
  // The clip path cuts the stripes that begin left of 0 or end past the width, and rounds the
  // corners of ground and stripes together.
  return {
    width,
    height,
    content:
      `<clipPath id="h"><rect width="${width}" height="${height}" rx="2"/></clipPath>` +
      `<g clip-path="url(#h)">${box(0, 0, width, height, '#eec24a')}${stripes.join('')}</g>`,
  };
}

/** The company's name in raised letters. One of them has taken root. */
const drawRaisedName = (): Drawing => ({
  width: 330,
  height: 90,
  detail: 1,
  content:
    words(168, 57, 'ZIDAVEZ', { size: 62, colour: '#8fb5ae', spacing: 5 }) +
    words(165, 54, 'ZIDAVEZ', { size: 62, colour: '#fdfdf0', spacing: 5 }) +
    [-50, -16, 18, 48]
      .map((turn, i) =>
        placed(258, 8, drawLeaf(20 - (i % 2) * 5, 6, turn, '#8cc07f', { lined: false, rib: false })),
      )
      .join('') +
    stroked('M258 52C262 70 252 76 260 88', '#8cc07f', 3),
});

/** A beacon over the gate. */
const drawBeacon = (): Drawing => ({
  width: 44,
  height: 44,
  content:
    box(4, 0, 36, 9, '#4f7480', { radius: 2 }) +
    filled('M8 9L36 9L34 30C32 38 12 38 10 30Z', '#e2604a') +
    filled('M8 9L16 9L18 35C13 35 11 33 10 30Z', '#a83a48') +
    ellipse(27, 20, 4, 6, '#ffd0b8'),
});

/** Light that falls through a window on the floor, in the clinic's green. */
const drawFloorLight = (): Drawing => ({
  width: 400,
  height: 60,
  detail: 0.5,
  content: `<defs>${gradient('f', [
    [0, '#ffffff', 0.9],
    [1, '#ffffff', 0],
  ])}</defs>${filled('M40 0L360 0L400 60L0 60Z', 'url(#f)')}`,
});

/**
 * Drawn once, while the module loads, so the table stays below the const functions it calls. The
 * two sockets differ only by their seed.
 */
export const CLINIC_SET = {
  clinicStrip: drawStrip(),
  tray: drawTray(),
  socketA: drawSocket(4),
  socketB: drawSocket(17),
  cagedLamp: drawCagedLamp(),
  quarantine: drawQuarantineWindow(),
  wallHatch: drawHatch(192, 16),
  raisedName: drawRaisedName(),
  beacon: drawBeacon(),
  floorLight: drawFloorLight(),
} satisfies Record<string, Drawing>;
