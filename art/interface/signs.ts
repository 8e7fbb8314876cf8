// Signs on buttons: cream shapes around 0,0, within a radius of 32 px.
import { circle, filled, placed, stroked } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { CREAM, MOVE, NAVY } from './parts.ts';

/**
 * Builds the signs once, when the module loads, as strings of SVG markup; adding two strings puts
 * the second on top of the first. Point lists become path data here, person uses that for a body
 * and its limbs, and the two figures it yields join the table of signs at the end. The first point
 * becomes a move and the later ones lines, so 4,-10 and -3,4 give M4 -10L-3 4.
 */
const line = (points: Point[]): string => points.map(([x, y], i) => `${i ? 'L' : 'M'}${x} ${y}`).join('');

/** A person as a sign: a head, a body, and limbs of three points each. */
const person = (head: Point, body: [Point, Point], limbs: Point[][]): string =>
  circle(head[0], head[1], 7.6, CREAM) +
  stroked(line(body), CREAM, 11.5) +
  limbs.map((limb, i) => stroked(line(limb), CREAM, i < 2 ? 6 : 7.4)).join('');

/**
 * The order of the limbs counts: person strokes the first two 6 px wide, as arms, and the rest
 * 7.4, as legs. Both arms start near the top of the body, both legs near its foot at -3,4.
 */
const runner = person(
  [11, -24],
  [
    [4, -10],
    [-3, 4],
  ],
  [
    [
      [5, -13],
      [16, -4],
      [25, -11],
    ],
    [
      [2, -13],
      [-11, -13],
      [-17, -2],
    ],
    [
      [-2, 6],
      [11, 11],
      [7, 27],
    ],
    [
      [-4, 6],
      [-10, 19],
      [-25, 19],
    ],
  ],
);

/**
 * Same limb order as the runner. Both hands end above the shoulders, at y -24 and -20, as y grows
 * downwards.
 */
const leaper = person(
  [8, -23],
  [
    [3, -9],
    [-4, 4],
  ],
  [
    [
      [4, -12],
      [17, -13],
      [24, -24],
    ],
    [
      [1, -12],
      [-12, -10],
      [-20, -20],
    ],
    [
      [-3, 5],
      [12, 2],
      [21, 13],
    ],
    [
      [-5, 5],
      [-14, 15],
      [-27, 10],
    ],
  ],
);

const HAND = `M-20 6C-28 -4 -34 -2 -32 4L-18 26C-12 34 18 36 22 22L26 -6C27 -14 18 -15 17 -8L15 2L15 -20
  C15 -28 5 -28 5 -20L4 -2L3 -26C3 -34 -7 -34 -7 -26L-6 -1L-9 -20C-10 -27 -19 -26 -18 -19L-14 8Z`;
/**
 * The tip of the tail at -12,31 is about 33.2 from the middle; the scale of 0.9 in SIGNS brings it
 * to about 29.9 and so inside the 32 px.
 */
const BUBBLE = `M-20 -24L20 -24C27 -24 30 -20 30 -14L30 8C30 14 27 18 20 18L2 18L-12 31L-10 18L-20 18
  C-27 18 -30 14 -30 8L-30 -14C-30 -20 -27 -24 -20 -24Z`;

/**
 * Eight steps of 45 degrees, from 0 to 315, close the circle. The teeth reach inwards to y -17
 * while the gear's ring covers radius 9.5 to 20.5, so the two overlap and leave no gap.
 */
const teeth = Array.from({ length: 8 }, (_, i) =>
  placed(0, 0, filled('M-6 -17L-4.6 -29L4.6 -29L6 -17Z', CREAM), { turn: i * 45 }),
).join('');

/** An arrow head at the end of a line that comes from the left. */
const arrowTo = (x: number, y: number, colour = CREAM, size = 9): string =>
  stroked(`M${x - size} ${y - size}L${x} ${y}L${x - size} ${y + size}`, colour, 6);

/**
 * Navy details follow the cream shape they lie on, or it would hide them. The trail on the map is
 * a raw path with dashes: 0.1 px long with round caps 4 px wide, they show as dots. In leave,
 * arrowTo(30, 0, CREAM, 11) gives M19 -11L30 0L19 11, a head with its tip at 30,0.
 */
export const SIGNS = {
  left: stroked('M10 -23L-13 0L10 23', CREAM, 11),
  right: stroked('M-10 -23L13 0L-10 23', CREAM, 11),
  run: placed(3, 0, runner) + stroked('M-30 -17L-21 -17M-34 -5L-25 -5M-32 7L-25 7', MOVE, 4.5),
  jump: placed(1, -4, leaper) + stroked('M-17 29Q0 24 17 29', MOVE, 5),
  act: placed(1, 0, filled(HAND, CREAM), { scale: 0.92 }),
  nextLine: placed(0, 0, filled(BUBBLE, CREAM) + stroked('M-5 -14L6 -3L-5 8', NAVY, 7), { scale: 0.9 }),
  gear: teeth + circle(0, 0, 15, 'none', CREAM, 11),
  again:
    stroked('M14 -16.5A21.5 21.5 0 1 0 21.3 3', CREAM, 8) +
    filled('M8 -33L29 -18L6 -5C10 -14 11 -24 8 -33Z', CREAM),
  question: stroked('M-11 -13C-11 -30 13 -30 13 -13C13 -2 0 -3 0 10', CREAM, 8.5) + circle(0, 24, 5.4, CREAM),
  back:
    stroked('M24 18L24 2C24 -8 18 -12 10 -12L-18 -12', CREAM, 7) + stroked('M-8 -24L-21 -12L-8 0', CREAM, 7),
  controls:
    filled(
      `M-18 -17L18 -17C32 -17 36 6 35 16C34 25 24 25 19 17L14 10L-14 10L-19 17C-24 25 -34 25 -35 16C-36 6 -32 -17 -18 -17Z`,
      CREAM,
    ) +
    stroked('M-17 -10L-17 4M-24 -3L-10 -3', NAVY, 4.6) +
    circle(13, 1, 3.6, NAVY) +
    circle(21, -7, 3.6, NAVY),
  sliders:
    stroked('M-28 -16L28 -16M-28 0L28 0M-28 16L28 16', CREAM, 5) +
    circle(-10, -16, 6.6, NAVY, CREAM, 5) +
    circle(14, 0, 6.6, NAVY, CREAM, 5) +
    circle(-4, 16, 6.6, NAVY, CREAM, 5),
  map:
    filled('M-32 -16L-12 -23L12 -16L32 -23L32 17L12 24L-12 17L-32 24Z', CREAM) +
    stroked('M-12 -21L-12 16M12 -15L12 22', '#b9b397', 2.4) +
    `<path d="M-24 12C-14 -6 -4 14 6 2S16 -6 20 -10" fill="none" stroke="${NAVY}" stroke-width="4" stroke-linecap="round" stroke-dasharray="0.1 7"/>` +
    stroked('M16 -14L25 -5M25 -14L16 -5', '#c8463a', 4.4),
  leave:
    filled('M-26 -25L4 -25L4 -15L-4 -15L-4 15L4 15L4 25L-26 25Z', CREAM) +
    filled('M-26 -25L-10 -19L-10 31L-26 25Z', '#b9b397') +
    stroked('M4 0L26 0', CREAM, 7) +
    arrowTo(30, 0, CREAM, 11),
};
