// What the story's pictures share: light, people from behind, the owl, a workshop's odds and ends.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, limb, placed, stroked } from '../core/drawing.ts';
import { type Point, round } from '../core/geometry.ts';
import { HERO } from '../figure/costumes.ts';
import { drawOwlHead, OWL_COLOURS } from '../figure/people.ts';
import { STANDING } from '../figure/pose.ts';

/** Freedom, the barn owl: 0,0 is the ground under her feet, about 190 high. Looks out of the picture. */
export function drawOwl(look = { x: 0, y: 0 }, eyes = 1): string {
  const { feathers, shadow, breast } = OWL_COLOURS;
  const speckles: Point[] = [
    [-12, -92],
    [6, -98],
    [22, -88],
    [-18, -68],
    [0, -72],
    [18, -66],
    [-8, -48],
    [10, -46],
  ];
  const claw = (x: number) =>
    inked(`M${x - 9} 2L${x - 4} -10L${x + 4} -10L${x + 9} 2L${x + 3} -2L${x} 4L${x - 3} -2Z`, '#f0a83c', 2);
  return (
    inked('M-40 -30C-52 0 -44 18 -30 26L-8 -14Z', shadow, 2.8) +
    claw(-14) +
    claw(16) +
    inked('M-50 -112C-62 -60 -46 -14 2 -6C48 -14 62 -60 52 -112Z', feathers) +
    inked('M-32 -108C-42 -60 -26 -22 3 -14C32 -22 44 -60 36 -108Z', breast, 2.2) +
    speckles
      .map(([x, y]) =>
        filled(`M${x - 4} ${y}Q${x} ${y + 8} ${x + 4} ${y}Q${x} ${y + 3} ${x - 4} ${y}Z`, shadow),
      )
      .join('') +
    inked('M-48 -112C-66 -76 -62 -34 -38 -10C-30 -40 -30 -80 -36 -110Z', feathers, 2.6) +
    filled('M-48 -112C-66 -76 -62 -34 -38 -10C-44 -40 -46 -80 -42 -112Z', shadow) +
    inked('M50 -112C68 -76 64 -34 42 -10C34 -40 34 -80 38 -110Z', feathers, 2.6) +
    placed(0, -140, drawOwlHead({ ...STANDING.face, look, eyes }))
  );
}

/** The same bird ahead of everybody, wings wide open; 0,0 is her middle. */
export function drawFlyingOwl(): string {
  const { feathers, shadow, breast } = OWL_COLOURS;
  const wing =
    inked(
      'M-10 -22C-60 -70 -130 -84 -190 -66C-176 -58 -172 -50 -176 -40C-160 -40 -154 -34 -154 -24C-138 -26 -132 -18 -130 -8C-112 -14 -106 -4 -102 6C-74 -4 -30 12 -8 14Z',
      feathers,
    ) +
    filled(
      'M-10 -4C-60 -30 -120 -50 -178 -48C-172 -46 -174 -42 -176 -40C-160 -40 -154 -34 -154 -24C-138 -26 -132 -18 -130 -8C-112 -14 -106 -4 -102 6C-74 -4 -30 12 -8 14Z',
      shadow,
    ) +
    stroked('M-150 -30L-110 -34M-126 -14L-86 -22M-98 0L-62 -10', breast, 3, 0.8);
  return (
    wing +
    placed(0, 0, wing, { mirror: true }) +
    inked('M-26 30C-32 60 -20 76 0 80C20 76 32 60 26 30Z', shadow, 2.8) +
    inked('M-36 -30C-44 10 -28 48 0 52C28 48 44 10 36 -30Z', feathers) +
    inked('M-22 -20C-28 12 -16 40 0 42C16 40 28 12 22 -20Z', breast, 2) +
    placed(-3, -34, drawOwlHead({ ...STANDING.face, look: { x: -0.6, y: 0 } }), { scale: 0.72 })
  );
}

/** An orange of the tree, as large as a fist. */
export const drawOrange = (x: number, y: number, radius: number, leafy = false): string =>
  circle(x, y, radius, '#f2912f', LINE, 2.6) +
  filled(
    `M${x - radius * 0.9} ${y - radius * 0.2}A${radius * 0.92} ${radius * 0.92} 0 0 0 ${x + radius * 0.5} ${y + radius * 0.78}C${x - radius * 0.2} ${round(y + radius * 0.6)} ${round(x - radius * 0.7)} ${round(y + radius * 0.3)} ${x - radius * 0.9} ${y - radius * 0.2}Z`,
    '#c4602a',
  ) +
  ellipse(x + radius * 0.34, y - radius * 0.42, radius * 0.24, radius * 0.15, '#ffd89a', 0.9) +
  (leafy
    ? filled(
        `M${x} ${y - radius}C${x + 6} ${y - radius - 14} ${x + 20} ${y - radius - 16} ${x + 28} ${y - radius - 8}C${x + 20} ${y - radius + 2} ${x + 8} ${y - radius + 4} ${x} ${y - radius}Z`,
        '#5fa348',
      )
    : '');

/** A coil, a gear, a can: what a machine leaves on the floor. 0,0 is the floor. */
export const drawCoil = (): string =>
  Array.from({ length: 7 }, (_, i) =>
    stroked(`M${i * 13} 0C${i * 13 - 8} -34 ${i * 13 + 20} -34 ${i * 13 + 13} 0`, LINE, 8),
  ).join('') +
  Array.from({ length: 7 }, (_, i) =>
    stroked(`M${i * 13} 0C${i * 13 - 8} -34 ${i * 13 + 20} -34 ${i * 13 + 13} 0`, '#c3ced4', 3.6),
  ).join('');

export function drawGear(radius: number, colour = '#e0a63c'): string {
  const teeth = Array.from({ length: 9 }, (_, i) =>
    placed(
      0,
      0,
      box(-radius * 0.18, -radius * 1.24, radius * 0.36, radius * 0.5, colour, {
        radius: 3,
        line: LINE,
        width: 3,
      }),
      { turn: i * 40 },
    ),
  ).join('');
  return (
    teeth +
    circle(0, 0, radius, colour, LINE, 3) +
    filled(
      `M${-radius * 0.94} 0A${radius * 0.94} ${radius * 0.94} 0 0 0 0 ${radius * 0.94}C${-radius * 0.5} ${radius * 0.7} ${-radius * 0.8} ${radius * 0.4} ${-radius * 0.94} 0Z`,
      shadowOf(colour),
    ) +
    circle(0, 0, radius * 0.36, shadowOf(colour, 0.6), LINE, 3)
  );
}

/** A receiver, its middle at 0,0, standing upright. */
export const RECEIVER =
  inked(
    'M-11 -34C-20 -36 -24 -28 -22 -18L-10 -14C-6 -4 -6 4 -10 14L-22 18C-24 28 -20 36 -11 34C4 28 8 14 8 0C8 -14 4 -28 -11 -34Z',
    '#d8404a',
    2.8,
  ) +
  filled('M-22 18C-24 28 -20 36 -11 34C-4 31 1 26 4 20C-2 24 -10 24 -16 22Z', shadowOf('#d8404a')) +
  stroked('M-4 -24C1 -16 2 -6 1 4', lightOf('#d8404a', 0.5), 3);

type Side = -1 | 1;

function legFromBehind(side: Side, step: number): string {
  const colour = HERO.trousers;
  const ankle: Point = [side * 15, -16 - step];
  return (
    placed(
      ankle[0],
      ankle[1] + 3,
      inked('M-13 -8C-14 4 -14 10 -12 13C-5 15 7 15 13 13C15 9 14 2 13 -8Z', HERO.boots) +
        filled('M-13 9L14 9L13 13C7 15 -5 15 -12 13Z', HERO.soles),
    ) + limb([[side * 11, -104], [side * 14, -58], ankle], [17, 14, 12], colour)
  );
}

/** What he carries hangs from 0,0. */
function armFromBehind(side: Side, carried: string): string {
  const wrist: Point = [side * 40, -96];
  const hand = inked(
    `M${side * 40 - 9} -94L${side * 40 + 9} -94L${side * 40 + 8} -78C${side * 40 + 4} -72 ${side * 40 - 4} -72 ${side * 40 - 8} -78Z`,
    HERO.skin,
    2.6,
  );
  return (
    placed(side * 40, -80, carried) +
    hand +
    limb([[side * 25, -160], [side * 38, -128], wrist], [12, 11, 10], HERO.teal, {
      shadow: HERO.tealShadow,
    }) +
    inked(
      `M${side * 40 - 11} -100L${side * 40 + 11} -100L${side * 40 + 11} -91L${side * 40 - 11} -91Z`,
      HERO.mustard,
      2.4,
    )
  );
}

interface BackView {
  head: string;
  back: string;
  left?: string;
  right?: string;
  /** How far the right foot is lifted. */
  step?: number;
}

/** Somebody who walks away from us. 0,0 is the ground. */
export const drawWalkingAway = ({ head, back, left = '', right = '', step = 0 }: BackView): string =>
  ellipse(0, 1, 52, 7.5, '#101a33', 0.34) +
  legFromBehind(-1, 0) +
  legFromBehind(1, step) +
  armFromBehind(-1, left) +
  armFromBehind(1, right) +
  placed(0, -108, back + placed(0, -98, head));
