// What the player can use in the restrooms. Lined, two tones, one accent. Origin: top left.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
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
import { cosine, type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Piece } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const WHITE = '#f1f1ea';
const CHROME = '#b9c6ca';
const SOAP = '#f08fae';

/** Two of them and a screen for shy people. In one drain something has begun to grow. */
export function drawUrinals(): string {
  const one = (x: number) =>
    furniture(
      `M${x} 26C${x} 12 ${x + 62} 12 ${x + 62} 26L${x + 64} 130C${x + 62} 168 ${x + 46} 178 ${x + 31} 178
      C${x + 16} 178 ${x} 168 ${x - 2} 130Z`,
      WHITE,
      2,
    ) +
    filled(
      `M${x + 1} 26C${x + 2} 18 ${x + 12} 16 ${x + 18} 16L${x + 16} 174C${x + 6} 168 ${x} 158 ${x - 1} 130Z`,
      shadowOf(WHITE, 0.24),
    ) +
    furniture(
      `M${x + 11} 70C${x + 11} 56 ${x + 51} 56 ${x + 51} 70L${x + 50} 128C${x + 46} 150 ${x + 16} 150 ${x + 12} 128Z`,
      '#8fa6b0',
      1.8,
    ) +
    filled(
      `M${x + 12} 118C${x + 24} 126 ${x + 40} 126 ${x + 50} 118C${x + 50} 146 ${x + 14} 148 ${x + 12} 118Z`,
      '#c3d0d4',
    ) +
    ellipse(x + 31, 136, 8, 3, '#33444f') +
    stroked(`M${x + 31} 0L${x + 31} 16`, outlineOf(CHROME), 9) +
    stroked(`M${x + 31} 0L${x + 31} 16`, CHROME, 5) +
    linedBox(x + 22, 22, 18, 14, '#d8b868', 4);
  return (
    one(4) +
    one(94) +
    furniture('M76 40C76 34 86 34 86 40L88 190L74 190Z', '#7fa0b0', 1.8) +
    box(75, 42, 4, 146, shadowOf('#7fa0b0', 0.3)) +
    placed(125, 136, drawLeaf(17, 5, -28, '#6aa84f') + drawLeaf(14, 4.5, 34, '#7fb85a'))
  );
}

const DROP = 'M0 -8C5 -1 6 2 6 4A6 6 0 0 1 -6 4C-6 2 -5 -1 0 -8Z';

const WASHED_HANDS =
  filled('M-24 -30L-2 -30C6 -30 8 -25 8 -18L0 -18C0 -22 -2 -22 -6 -22L-24 -22Z', '#fffaf0') +
  box(-16, -36, 6, 8, '#fffaf0', { radius: 2 }) +
  placed(4, -6, filled(DROP, '#8fd8f0'), { scale: 0.8 }) +
  stroked('M-20 12L16 8M-20 19L20 17M-18 26L14 26', '#fffaf0', 7) +
  stroked('M-22 14L-10 2L2 4', '#fffaf0', 6) +
  box(-28, 8, 14, 22, '#fffaf0', { radius: 5 });

/** A sign about clean hands, and a drain for whatever is left of the advice. */
export function drawHandsSignAndDrain(): string {
  const blue = '#2f7f9a';
  return (
    linedBox(34, 4, 72, 86, blue, 8) +
    box(36, 6, 14, 82, shadowOf(blue, 0.24), { radius: 6 }) +
    placed(74, 50, WASHED_HANDS, { scale: 0.94 }) +
    stroked('M40 10L44 14M100 10L96 14', lightOf(blue, 0.5), 2) +
    drawFloorGrate(70, 392, 42, 9)
  );
}

/** A small drain that lies in the floor. */
function drawFloorGrate(x: number, y: number, halfWidth: number, halfHeight: number): string {
  const bars = [-0.6, -0.2, 0.2, 0.6].map((share) =>
    stroked(
      `M${round(x + halfWidth * share)} ${round(y - halfHeight * 0.7)}L${round(x + halfWidth * share * 1.08)} ${round(y + halfHeight * 0.7)}`,
      CHROME,
      3,
    ),
  );
  return (
    ellipse(x, y, halfWidth, halfHeight, outlineOf(CHROME)) +
    ellipse(x, y, halfWidth - 2.5, halfHeight - 2, CHROME) +
    ellipse(x, y + 0.5, halfWidth - 9, halfHeight - 4, '#22323a') +
    bars.join('')
  );
}

/** Chrome, loud, and dented by somebody who was still wet. */
export function drawHandDryer(): string {
  return (
    box(8, 10, 70, 64, '#22323a', { opacity: 0.14, radius: 12 }) +
    linedBox(5, 4, 70, 62, '#dbe3e2', 13) +
    box(7, 6, 17, 58, '#a3b3b8', { radius: 9 }) +
    filled('M34 22C42 16 58 20 60 32C60 42 46 46 38 40C32 36 30 26 34 22Z', '#b7c5c8') +
    stroked('M36 24C44 18 56 22 58 32M42 30L50 36M47 27L52 31', '#8b9ca2', 2) +
    stroked('M30 9L66 9', '#ffffff', 3) +
    furniture('M28 65L54 65L50 82L32 82Z', '#8fa0a6') +
    ellipse(41, 82, 9, 3, '#22323a') +
    circle(64, 56, 3, '#e2604a')
  );
}

/** Behind the small window: strawberry, or jam that took a wrong turn. Its spout is at 30, 80. */
export function drawSoapDispenser(level: number): string {
  const top = 52 - 34 * level;
  return (
    box(10, 8, 56, 58, '#22323a', { opacity: 0.14, radius: 9 }) +
    linedBox(6, 3, 52, 58, '#e3eaea', 9) +
    box(8, 5, 12, 54, '#a9b8bc', { radius: 7 }) +
    linedBox(20, 14, 30, 40, '#5d6f7c', 4) +
    box(22, top, 26, 52 - top, SOAP, { radius: 2 }) +
    box(22, top, 26, 3, lightOf(SOAP, 0.5)) +
    filled('M24 50L36 16L42 16L30 50Z', '#ffffff', 0.35) +
    furniture('M22 61L40 61L36 74L27 74Z', '#8fa0a6') +
    circle(31.5, 76, 2.4, SOAP)
  );
}

export function drawSoapBottle(isFull: boolean): string {
  const glass = '#dcecec';
  return (
    furniture('M10 18C10 14 30 14 30 18L32 44C32 48 8 48 8 44Z', isFull ? SOAP : glass, 1.8) +
    (isFull
      ? filled('M10 19L15 17L15 46C10 46 9 45 9 44Z', shadowOf(SOAP, 0.3))
      : filled('M9 40L31 40L31 45L9 45Z', SOAP)) +
    stroked('M27 22L28 38', '#ffffff', 2.4, 0.9) +
    furniture('M15 7L25 7L25 15L15 15Z', '#8fa0a6', 1.6)
  );
}

/** A basin on a column. Its tap is gone; only the hole is left. */
function drawBasin(top: number): string {
  return (
    placed(70, 294, contactShadow(42)) +
    furniture(`M52 ${top + 46}L88 ${top + 46}L84 274L94 292L46 292L56 274Z`, WHITE, 2) +
    filled(`M53 ${top + 47}L64 ${top + 47}L63 274L58 291L47 291L57 274Z`, shadowOf(WHITE, 0.26)) +
    furniture(
      `M4 ${top}L136 ${top}L134 ${top + 14}C130 ${top + 44} 96 ${top + 54} 70 ${top + 54}C44 ${top + 54} 10 ${top + 44} 6 ${top + 14}Z`,
      WHITE,
      2.2,
    ) +
    filled(
      `M5 ${top + 1}L30 ${top + 1}C28 ${top + 24} 40 ${top + 44} 58 ${top + 53}C34 ${top + 52} 10 ${top + 42} 7 ${top + 14}Z`,
      shadowOf(WHITE, 0.22),
    ) +
    furniture(`M0 ${top - 6}L140 ${top - 6}L138 ${top + 6}L2 ${top + 6}Z`, lightOf(WHITE, 0.3), 2) +
    ellipse(70, top - 4, 48, 4, '#9fb0b6')
  );
}

/** The plant swallows: a bulge runs up its stem, the leaves give way, the berry nods. */
export function drawSinkPlant(phase: number): Piece[] {
  const top = 158;
  const green = '#3f8f4f';
  const gulp = (share: number) => Math.exp(-(((share - phase * 1.5 + 0.2) * 6) ** 2));
  const nod = sine(phase - 0.2);
  const stem = (from: Point, a: Point, b: Point, to: Point, width: number) => {
    const spine = bezier(from, a, b, to, 14);
    const body = ribbon(
      spine,
      spine.map((_, i) => width * (1 - i * 0.03) + 5 * gulp(i / 13)),
    );
    return furniture(body.outline, green, 2) + filled(body.band(-0.95, -0.2), shadowOf(green, 0.34));
  };
  const leaf = (x: number, y: number, length: number, angle: number, colour: string, delay: number) =>
    placed(
      x,
      y,
      drawLeaf(length * (1 - 0.08 * gulp(delay)), 11, angle + 7 * gulp(delay) * Math.sign(angle), colour),
    );
  const berry =
    circle(0, 0, 16, '#d8262c', outlineOf('#d8262c'), 2.4) +
    filled('M-15 2A15 15 0 0 0 10 11C-2 12 -10 6 -12 -6A15 15 0 0 0 -15 2Z', '#96142b') +
    ellipse(5, -6, 4, 3, '#ffc9b8') +
    stroked('M-2 -15L2 -13', '#5a1f2c', 2.4);
  const plant =
    stem([66, top - 2], [58, 120], [90, 96], [70, 44], 6) +
    stem([74, top - 2], [92, 130], [110, 110], [112, 80], 4.4) +
    stem([60, top - 2], [44, 134], [28, 118], [26, 88], 4.4) +
    leaf(62, 132, 46, -74, '#4f9f55', 0.2) +
    leaf(82, 128, 46, 72, '#3f8f4f', 0.25) +
    leaf(27, 92, 44, -44, '#4f9f55', 0.8) +
    leaf(28, 96, 34, 22, '#5fae5a', 0.75) +
    leaf(112, 84, 44, 46, '#3f8f4f', 0.8) +
    leaf(111, 88, 34, -24, '#5fae5a', 0.75) +
    leaf(76, 86, 46, 58, '#4f9f55', 0.55) +
    leaf(76, 92, 46, -56, '#5fae5a', 0.5) +
    leaf(70, 48, 46, -30, '#4f9f55', 1) +
    leaf(70, 48, 48, 26, '#5fae5a', 1) +
    placed(71 + 1.5 * nod, 74 + 2.5 * gulp(0.6) + nod, berry);
  return [
    drawBasin(top),
    plant + stroked(`M46 ${top - 2}Q70 ${top + 3 - 2 * gulp(0)} 94 ${top - 2}`, '#d9f0f2', 2.6, 0.8),
  ];
}

export const drawBareSink = (): string =>
  drawBasin(158) +
  stroked('M66 156L64 148M73 156L76 150', '#3f8f4f', 4) +
  placed(88, 156, drawLeaf(18, 5, 74, '#8fa050'));

/** It has retired from public life. */
export const drawCrackedSink = (): string =>
  placed(
    0,
    -66,
    drawBasin(158) +
      stroked('M96 153L88 166L98 176L84 192L90 206M98 176L112 182M84 192L72 196', '#6f7f88', 2.6) +
      filled('M118 152L132 152L130 163L122 168Z', '#7d8f96') +
      ellipse(70, 153, 5, 2, '#33444f') +
      stroked('M60 152C50 146 56 140 48 136', '#7d9a6a', 3) +
      placed(48, 137, drawLeaf(14, 4.5, -50, '#6aa84f')),
  );

/** Seen from the front, standing on 0,0; 180 high with its tank. */
export function drawToilet(seatIsUp = true): string {
  const seat = '#d9c3a0';
  return (
    contactShadow(44) +
    linedBox(-40, -178, 80, 54, WHITE, 7) +
    box(-38, -176, 20, 50, shadowOf(WHITE, 0.2), { radius: 6 }) +
    ellipse(0, -170, 12, 4, CHROME) +
    (seatIsUp
      ? furniture('M-38 -76C-46 -140 46 -140 38 -76Z', lightOf(seat, 0.1), 2) +
        filled('M-37 -77C-42 -112 -24 -124 -10 -124C-26 -112 -28 -92 -26 -77Z', shadowOf(seat, 0.26)) +
        furniture('M-22 -78C-26 -114 26 -114 22 -78Z', shadowOf(seat, 0.12), 1.8)
      : '') +
    furniture('M-27 0C-25 -18 -30 -36 -36 -50L36 -50C30 -36 25 -18 27 0Z', WHITE, 2) +
    filled('M-26 -1C-24 -18 -29 -36 -34 -49L-16 -49C-14 -30 -14 -14 -12 -1Z', shadowOf(WHITE, 0.26)) +
    furniture('M-46 -74C-46 -44 -22 -36 0 -36C22 -36 46 -44 46 -74Z', WHITE, 2) +
    filled('M-45 -73C-45 -46 -24 -38 -8 -37C-26 -44 -32 -58 -31 -73Z', shadowOf(WHITE, 0.24)) +
    ellipse(0, -75, 48, 11, outlineOf(WHITE)) +
    ellipse(0, -75, 46, 9, '#ffffff') +
    ellipse(0, -74.5, 35, 6, '#7f98a2')
  );
}

/** A mystery that may stay one. */
export const drawRaisedSeat = (): string => placed(80, 222, drawToilet(), { scale: 1.16 });

export interface CubicleStyle {
  colour: string;
  wall: string;
}
export const MENS_CUBICLE: CubicleStyle = { colour: '#7f9fb4', wall: '#86a0ae' };
export const LADIES_CUBICLE: CubicleStyle = { colour: '#c98f92', wall: '#b08a8c' };

const drawRecess = ({ wall }: CubicleStyle): string =>
  box(4, 6, 142, 362, shadowOf(wall, 0.24)) +
  [60, 112, 164, 216, 268].map((y) => box(4, y, 142, 2, lightOf(wall, 0.1), { opacity: 0.6 })).join('') +
  box(4, 322, 142, 46, shadowOf(wall, 0.5)) +
  box(4, 322, 142, 4, shadowOf(wall, 0.7));

/** A door that ends above the floor: there is room for a look, or for two shoes. */
export function drawClosedCubicle(style: CubicleStyle, bolt: string, below = ''): string {
  const { colour } = style;
  return (
    drawRecess(style) +
    below +
    linedBox(7, 10, 136, 306, colour, 3) +
    box(9, 12, 32, 302, shadowOf(colour, 0.22)) +
    box(26, 34, 98, 116, shadowOf(colour, 0.09), { radius: 3 }) +
    box(26, 176, 98, 116, shadowOf(colour, 0.09), { radius: 3 }) +
    box(26, 147, 98, 3, lightOf(colour, 0.4)) +
    box(26, 289, 98, 3, lightOf(colour, 0.4)) +
    box(134, 18, 3, 150, '#ffffff', { opacity: 0.45 }) +
    linedBox(108, 152, 24, 20, '#dfe7e4', 5) +
    box(112, 156, 16, 12, bolt, { radius: 3 })
  );
}

/** Where a toilet stands in its cubicle. */
export const IN_CUBICLE: Point = [80, 352];

/** The door stands inwards; `inside` is what one sees then. */
export function drawOpenCubicle(style: CubicleStyle, inside: string): string {
  const { colour } = style;
  return (
    drawRecess(style) +
    `<clipPath id="in"><rect x="4" y="6" width="142" height="366"/></clipPath>` +
    `<g clip-path="url(#in)">${placed(...IN_CUBICLE, inside)}</g>` +
    furniture('M8 12L32 26L32 296L8 316Z', shadowOf(colour, 0.28), 2) +
    box(26, 156, 4, 18, '#dfe7e4', { radius: 2 })
  );
}

/** It is thriving. Of all the places. */
export function drawToiletPlant(): string {
  const flower =
    [0, 60, 120, 180, 240, 300]
      .map((turn) => placed(0, 0, drawLeaf(17, 7, turn, '#f2b0c0'), { turn: 0 }))
      .join('') +
    circle(0, 0, 8, '#f2c53a', outlineOf('#f2c53a'), 2) +
    stroked('M-3 -1L-3 -1M3 -1L3 -1', '#3a2a34', 3) +
    stroked('M-4 3Q0 6 4 3', '#3a2a34', 1.8);
  return (
    drawToilet() +
    stroked('M0 -76C-6 -120 10 -160 2 -206', '#2c5a40', 10) +
    stroked('M0 -76C-6 -120 10 -160 2 -206', '#5fae5a', 5.5) +
    [
      [-2, -96, 58, -82],
      [2, -104, 60, 80],
      [0, -138, 56, -58],
      [4, -148, 58, 56],
      [4, -176, 46, -36],
      [3, -184, 46, 40],
    ]
      .map(([x, y, length, angle], i) =>
        placed(x, y, drawLeaf(length, 14, angle, i % 2 ? '#4f9f55' : '#6ab552')),
      )
      .join('') +
    placed(2, -212, flower)
  );
}

/** Whoever pulls it out becomes king of the plumbers. */
export function drawPlungerInStone(): string {
  const rays = [-17, -6, 5, 15].map((turn) =>
    placed(0, -390, filled('M-4 0L4 0L16 330L-16 330Z', '#fff0b0', 0.17), { turn }),
  );
  const wood = '#b9824a';
  return (
    rays.join('') +
    drawToilet() +
    furniture('M-4 -208L4 -208L4 -104L-4 -104Z', wood, 2) +
    box(-3, -206, 2.5, 100, shadowOf(wood, 0.3)) +
    furniture('M-17 -186C-17 -190 17 -190 17 -186L17 -182L-17 -182Z', '#d8a83c', 1.8) +
    circle(0, -212, 6, '#d8404a', outlineOf('#d8404a'), 2) +
    furniture(
      'M-22 -76C-22 -98 -10 -108 0 -108C10 -108 22 -98 22 -76C12 -72 -12 -72 -22 -76Z',
      '#c8453c',
      2,
    ) +
    filled('M-21 -77C-21 -96 -12 -105 -4 -107C-12 -98 -13 -86 -11 -74C-16 -74 -20 -75 -21 -77Z', '#8a2838') +
    [
      [-30, -160],
      [30, -140],
      [24, -196],
    ]
      .map(([x, y]) => filled(`M${x} ${y - 7}l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2Z`, '#fff6d0'))
      .join('')
  );
}

export const drawUnspeakable = (): string => drawToilet() + ellipse(0, -76, 34, 9, '#5f6f2c');

/** Haze and flies instead of details, around a toilet that stands on 0,0. Nobody has ever asked for the details. */
export function drawHaze(phase: number): string {
  const random = randomFrom(9);
  const haze = Array.from({ length: 9 }, (_, i) => {
    const [x, y, size] = [-30 + random() * 60, -40 - random() * 190, 22 + random() * 26];
    const drift = sine(phase + i * 0.37);
    return ellipse(
      x + 5 * drift,
      y - 4 * cosine(phase + i * 0.2),
      size,
      size * 0.5,
      i % 2 ? '#a9c24f' : '#7f9a3f',
      0.42,
    );
  });
  const flies = Array.from({ length: 6 }, (_, i) => {
    const angle = phase + i / 6;
    const [x, y] = [38 * sine(angle + i * 0.21), -120 - i * 14 + 16 * cosine(angle * (1 + (i % 2)))];
    return (
      ellipse(x - 2.4, y - 2.6, 3, 1.6, '#eef4e0', 0.8) +
      ellipse(x + 2.4, y - 2.6, 3, 1.6, '#eef4e0', 0.8) +
      ellipse(x, y, 2.6, 2, '#1b2230')
    );
  });
  const waves = [-22, 0, 22].map((x) =>
    stroked(`M${x} -96q${8 * cosine(phase)} -14 0 -28q${-8 * cosine(phase)} -14 0 -28`, '#d3e27a', 5, 0.7),
  );
  return haze.join('') + waves.join('') + flies.join('');
}

/** Two work shoes under the door, toes turned in. */
export const WORK_SHOES =
  ellipse(75, 350, 66, 16, '#f3cfc0', 0.4) +
  [-1, 1]
    .map((side) =>
      placed(
        75 + side * 24,
        352,
        furniture('M-17 0C-19 -12 -10 -17 0 -17L10 -34L18 -34L18 0Z', '#9a7080', 2.2) +
          box(-17, -2, 35, 5, '#f0e6d0', { radius: 2 }) +
          box(8, -44, 11, 12, '#6d8f52'),
        { mirror: side < 0 },
      ),
    )
    .join('');

/** Whoever saw that coming, please raise a dirty hand. */
export function drawEmptyDispensers(): string {
  const one = (x: number, turn: number) =>
    placed(
      x,
      0,
      linedBox(-24, 4, 48, 54, '#efe3dc', 8) +
        box(-22, 6, 11, 50, '#c3aeb0', { radius: 6 }) +
        linedBox(-10, 14, 26, 34, '#5d5a68', 4) +
        stroked('M-4 42L6 18', '#ffffff', 3, 0.35) +
        furniture('M-8 58L8 58L5 70L-5 70Z', '#a9a0a6'),
      { turn },
    );
  return (
    box(6, 58, 188, 5, '#6a4450', { opacity: 0.14 }) +
    one(34, 0) +
    one(100, 0) +
    one(164, 7) +
    stroked('M94 44C90 50 98 54 94 62', '#c9d6d8', 1.6, 0.8) +
    circle(116, 24, 0.1, '#5d5a68')
  );
}

/** Rust, old tape, and at 405 the joint that gave up. */
export function drawLeakingPipe(): string {
  const rust = '#a5694a';
  const pipe: [number, string][] = [
    [0, lightOf(rust, 0.12)],
    [0.35, lightOf(rust, 0.34)],
    [0.6, rust],
    [1, shadowOf(rust, 0.44)],
  ];
  const collar = (x: number, width: number) =>
    linedBox(x, 8, width, 34, shadowOf(rust, 0.12), 4) +
    box(x + 2, 11, width - 4, 6, lightOf(rust, 0.3), { radius: 3 });
  const tape = (x: number, colour: string) =>
    [0, 1, 2, 3]
      .map((i) =>
        furniture(
          `M${x + i * 13} 10L${x + 13 + i * 13} 8L${x + 9 + i * 13} 41L${x - 4 + i * 13} 42Z`,
          i % 2 ? colour : lightOf(colour, 0.16),
          1.4,
        ),
      )
      .join('');
  const random = randomFrom(17);
  const scabs = Array.from({ length: 22 }, () => {
    const x = 20 + random() * 760;
    return ellipse(
      x,
      16 + random() * 18,
      5 + random() * 14,
      2 + random() * 3,
      random() > 0.5 ? '#7a4436' : '#c98a5a',
      0.55,
    );
  });
  return (
    `<defs>${gradient('pipe', pipe)}</defs>` +
    [60, 250, 560, 740].map((x) => box(x, -12, 8, 24, '#7a6a70')).join('') +
    box(0, 12, 800, 26, 'url(#pipe)', { line: outlineOf(rust), width: 2.5 }) +
    scabs.join('') +
    [56, 246, 556, 736].map((x) => box(x, 8, 16, 34, '#8f7f84', { radius: 3 })).join('') +
    collar(388, 34) +
    tape(330, '#b9b3a0') +
    tape(424, '#a9a48f') +
    stroked('M398 40C396 46 402 48 404 52M410 40L407 50', '#bfe2ea', 3)
  );
}

/** Falling drops: each frame shows the same rain a little later. `length` is the height of the fall. */
export function drawDrip(phase: number, length: number): string {
  const count = 6;
  const drops = Array.from({ length: count }, (_, i) => {
    const time = (i + phase) / count;
    const y = length * time * time;
    const stretch = 3 + 15 * time;
    return (
      ellipse(1, y - stretch / 2, 2.2 + (1 - time) * 1.2, stretch / 2 + 2, '#cfeaf2') +
      ellipse(1.8, y - stretch * 0.4, 0.9, stretch * 0.3, '#ffffff')
    );
  });
  return drops.join('');
}

/** Drops that jump up where the water lands. */
export function drawSplash(phase: number, width: number): string {
  const drops = [-1, -0.55, 0.1, 0.6, 1].map((side, i) => {
    const time = (phase + i * 0.23) % 1;
    const [x, y] = [1 + side * width * time, -4 * (16 + (i % 3) * 5) * time * (1 - time)];
    return ellipse(x, y, 2.6 * (1 - time * 0.4), 2.6 * (1 - time * 0.4), '#dff2f6', 1 - time * 0.5);
  });
  const ring = (share: number) =>
    stroked(
      `M${1 - width * share} 0A${width * share} ${width * share * 0.2} 0 1 0 ${1 + width * share} 0A${width * share} ${width * share * 0.2} 0 1 0 ${1 - width * share} 0`,
      '#eef8fa',
      2,
      round(0.8 * (1 - share)),
    );
  return ring(0.2 + phase * 0.8) + drops.join('');
}

/** It has plans for the whole room. The drops fall at 245, 82. */
export function drawRunningPuddle(phase: number): string {
  const shape = `M-92 76C-60 66 40 68 110 66C180 62 262 64 274 76C284 90 236 96 170 95C90 98 20 92 -40 90
    C-90 90 -108 84 -92 76Z`;
  const ring = (delay: number) => {
    const share = (phase + delay) % 1;
    const r = 12 + 60 * share;
    return stroked(
      `M${245 - r} 82A${r} ${r * 0.17} 0 1 0 ${245 + r} 82A${r} ${r * 0.17} 0 1 0 ${245 - r} 82`,
      '#f2fbfc',
      2.2,
      round(0.8 * (1 - share)),
    );
  };
  return (
    `<clipPath id="p"><path d="${shape}"/></clipPath>` +
    filled(shape, '#8fb6c2', 0.72) +
    `<g clip-path="url(#p)">${ellipse(60, 74, 90, 4, '#e6f4f6', 0.7)}${ellipse(190, 90, 60, 2.6, '#e6f4f6', 0.6)}` +
    `${ring(0)}${ring(0.5)}` +
    [0, 0.34, 0.67]
      .map((delay) => {
        const x = 170 - 250 * ((phase / 3 + delay) % 1);
        return stroked(`M${x} ${80 + delay * 8}q-14 -2 -28 1`, '#f2fbfc', 2, 0.6);
      })
      .join('') +
    `</g>`
  );
}

const KEYS =
  circle(0, -6, 6, 'none', '#3a2a34', 5) +
  circle(0, -6, 6, 'none', '#d9e1e4', 2.4) +
  stroked('M4 -4L22 -1M18 -2L18 4M22 -1L22 4', '#3a2a34', 5.5) +
  stroked('M4 -4L22 -1M18 -2L18 4M22 -1L22 4', '#f2b632', 2.8) +
  stroked('M-4 -3L-20 4M-16 2L-14 7M-20 4L-18 9', '#3a2a34', 5.5) +
  stroked('M-4 -3L-20 4M-16 2L-14 7M-20 4L-18 9', '#c9d3d9', 2.8) +
  stroked('M0 0C-4 4 4 6 2 11M1 0C8 4 6 8 10 9', '#e8697a', 3);

type Drain = 'overflowing' | 'clear' | 'open' | 'empty';

/** The heavy grate in the floor, and what lies under it. */
export function drawFloorDrain(state: Drain, phase = 0): Piece[] {
  const iron = '#6f7f88';
  const rim = 'M22 3L138 3L156 35L4 35Z';
  const hole = 'M30 7L130 7L144 31L16 31Z';
  const bars = Array.from({ length: 8 }, (_, i) => {
    const [top, bottom] = [36 + i * 12.5, 25 + i * 15.7];
    return (
      filled(`M${top} 6L${top + 7} 6L${bottom + 9} 32L${bottom} 32Z`, iron) +
      stroked(`M${top + 5} 7L${bottom + 6.5} 31`, lightOf(iron, 0.4), 1.6)
    );
  }).join('');
  const glint = Math.max(0, sine(phase));
  const star = (x: number, y: number, size: number) =>
    filled(
      `M${x} ${y - size}L${x + size * 0.24} ${y - size * 0.24}L${x + size} ${y}L${x + size * 0.24} ${y + size * 0.24}L${x} ${y + size}L${x - size * 0.24} ${y + size * 0.24}L${x - size} ${y}L${x - size * 0.24} ${y - size * 0.24}Z`,
      '#fffbe0',
    );
  const frame =
    furniture(rim, iron, 2) + filled(hole, '#1c2a32') + filled('M30 7L130 7L133 12L27 12Z', '#0f181e');
  const isShut = state === 'overflowing' || state === 'clear';
  const keys = state === 'clear' || state === 'open' ? placed(82, 22, KEYS, { scale: 0.86 }) : '';
  const liftedGrate = placed(
    128,
    -2,
    furniture('M0 4L96 -2L112 18L12 26Z', iron, 2) +
      [0, 1, 2, 3, 4, 5]
        .map((i) => filled(`M${16 + i * 14} ${5 - i * 0.8}l5 -0.400l8 15l-6 0.500Z`, '#1c2a32'))
        .join(''),
  );
  const bubbles = [0, 1, 2, 3, 4].map((i) => {
    const share = (phase + i * 0.2) % 1;
    return ellipse(44 + i * 18, 20 - 5 * share, 3 + 4 * share, 2 + 2.4 * share, '#e3f4f6', 1 - share * 0.7);
  });
  const flood =
    ellipse(80, 20, 92 + 3 * sine(phase), 17, '#8fb6c2', 0.75) +
    ellipse(72, 16, 50, 5, '#dff0f2', 0.7) +
    bubbles.join('');
  const moving = {
    overflowing: flood,
    clear: glint > 0.1 ? star(90, 18, 13 * glint) + star(66, 25, 6 * glint) : '',
    open: star(88, 14, 7),
    empty: ellipse(70, 26, 24, 2.4, mix('#8fb6c2', '#1c2a32', 0.4), 0.8),
  };
  return [frame + keys + (isShut ? bars : liftedGrate), moving[state]];
}

/** Water in the bucket: rings where the drops fall in. To be laid over the bucket. */
export function drawBucketWater(phase: number): string {
  const r = 6 + 30 * phase;
  return (
    ellipse(55, 41, 45, 6, '#2f4a5c') +
    ellipse(55, 42, 42, 4.6, '#9fd0dc') +
    stroked(
      `M${55 - r} 42A${r} ${r * 0.11} 0 1 0 ${55 + r} 42A${r} ${r * 0.11} 0 1 0 ${55 - r} 42`,
      '#f2fbfc',
      1.8,
      round(1 - phase),
    )
  );
}
