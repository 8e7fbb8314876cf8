// The girl on her yellow towel: curls, a reddened nose, no hurry. 0,0 is the sand under her middle.
import { LINE, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, limb, placed, stroked } from '../core/drawing.ts';
import { type Point, randomFrom, sine } from '../core/geometry.ts';
import { COSTUMES } from './costumes.ts';
import { drawHand } from './extremities.ts';
import { drawFace } from './face.ts';
import { drawEar, drawSkull } from './head.ts';
import { type Face, type Mouth, STANDING } from './pose.ts';

/**
 * Draws a woman lying on a towel as one SVG string, posed by a sway value. The pieces are added
 * from back to front: towel, far leg, near leg, far arm, body, head, near arm, so moving one in
 * the sum changes what it hides. One swing value drives shins, feet and the tilt of the head,
 * while trunk and arms keep still. The head is layered in the same way, with one group of curls
 * behind the skull and another over face and ear.
 */
const { skin: SKIN, skinShadow: SKIN_SHADOW, shirt: SHIRT = '' } = COSTUMES.sunbather;
const HAIR = '#7a3b34';
const TOWEL = '#f8d65a';

/** A ring of curls; lines first, so that they merge into one shape. */
function drawCurls(curls: [x: number, y: number, radius: number][]): string {
  // The generator starts from the same seed on every call, so the swirls keep their angles from
  // one redraw to the next. Angles are handed out in list order: a curl inserted in the middle
  // turns those after it.
  const random = randomFrom(3);
  const swirls = curls.map(([x, y, radius]) => {
    const size = radius * 0.5;
    return placed(x, y, stroked(`M${-size} 2A${size} ${size} 0 1 1 ${size * 0.5} ${size}`, '#b0614a', 2.6), {
      turn: random() * 360,
    });
  });
  // The dark discs are 3 units larger than the coloured ones, which leaves a rim of 3 around the
  // whole cluster. Curls 0, 3 and 6 get the darker tone.
  return (
    curls.map(([x, y, radius]) => circle(x, y, radius + 3, LINE)).join('') +
    curls.map(([x, y, radius], i) => circle(x, y, radius, i % 3 ? HAIR : shadowOf(HAIR, 0.3))).join('') +
    swirls.join('')
  );
}

const BEHIND: [number, number, number][] = [
  [-34, -24, 17],
  [-42, -2, 17],
  [-40, 22, 16],
  [-28, 40, 14],
  [-16, -44, 17],
];
const OVER: [number, number, number][] = [
  [-20, -32, 15],
  [-2, -46, 16],
  [18, -48, 15],
  [34, -38, 12],
  [-26, -10, 12],
  [8, -34, 11],
  [24, -32, 9],
];

/**
 * The ear follows the face and the front curls follow both, so that hair falls over them.
 */
export function drawSunbatherHead(face: Face): string {
  const style = { brows: HAIR, browWidth: 4, iris: '#3a5a3c', nose: '#ee6a52', noseLine: '#b0443a' };
  return (
    drawCurls(BEHIND) +
    drawSkull(SKIN, SKIN_SHADOW, '#e86a52', face.turn) +
    drawFace(face, style) +
    drawEar(SKIN, SKIN_SHADOW, face.turn) +
    drawCurls(OVER)
  );
}

/**
 * The three widths belong to the three points, from thigh to ankle.
 */
const leg = (points: Point[], far: boolean) => limb(points, [12, 10, 7], far ? shadowOf(SKIN, 0.2) : SKIN);

/**
 * Drawn from the ankle at 0,0 upwards, because her shins point up; `turn` tilts it around that
 * ankle.
 */
const bareFoot = (x: number, y: number, turn: number) =>
  placed(x, y, inked('M-7 6C-9 -8 -8 -22 -3 -26C4 -28 9 -18 8 6Z', SKIN, 2.6), { turn });

/** Lies on her front, chin up, one foot swinging. */
export function drawSunbather(sway: number, mouth: Mouth = 'smile', blinking = false): string {
  // The shins move against each other: at a swing of 7 the far ankle goes from -84 to -77 and the
  // near one from -108 to -112.2. The feet repeat these x terms and would come off the legs if
  // only one of the two were changed.
  const swing = sine(sway) * 7;
  const face = { ...STANDING.face, eyes: blinking ? 0 : 0.9, look: { x: 1, y: -0.5 }, turn: 0.5, mouth };
  const towel = 'M-134 -6L118 -6L136 8L-120 8Z';
  // Each stripe leans 14 units to the right over the towel's height of 14. The wide gap between
  // -50 and 62 is where her body lies.
  const stripes = [-92, -50, 62, 100].map((x) =>
    filled(`M${x} -6L${x + 12} -6L${x + 26} 8L${x + 14} 8Z`, '#f2905a'),
  );
  const body = 'M-44 -6C-50 -24 -34 -34 -10 -32C14 -34 36 -44 52 -40C62 -30 58 -10 46 -6Z';
  return (
    ellipse(4, 10, 140, 8, '#7a5a52', 0.24) +
    inked(towel, TOWEL, 2.4) +
    stripes.join('') +
    leg(
      [
        [-40, -14],
        [-92, -10],
        [-84 + swing, -52],
      ],
      true,
    ) +
    bareFoot(-82 + swing, -56, 20 + swing) +
    leg(
      [
        [-40, -16],
        [-100, -12],
        [-108 - swing * 0.6, -56],
      ],
      false,
    ) +
    bareFoot(-108 - swing * 0.6, -60, -14 - swing) +
    limb(
      [
        [44, -30],
        [64, -6],
        [90, -10],
      ],
      [9, 8, 7],
      shadowOf(SKIN, 0.18),
    ) +
    limb(
      [
        [-34, -18],
        [-52, -16],
        [-70, -14],
      ],
      [14, 14, 13.5],
      '#f0824f',
    ) +
    inked(body, SHIRT, 3) +
    filled('M-44 -6C-50 -24 -34 -34 -10 -32C-24 -24 -20 -12 0 -6Z', shadowOf(SHIRT, 0.32)) +
    stroked(
      'M-22 -31C-26 -20 -24 -12 -20 -7M2 -33C-2 -20 0 -12 4 -7M26 -39C22 -24 24 -12 28 -7',
      '#fff4d8',
      4,
      0.9,
    ) +
    placed(60, -76, drawSunbatherHead(face), { scale: 0.86, turn: -4 + swing * 0.2 }) +
    limb(
      [
        [36, -28],
        [50, -5],
        [74, -16],
      ],
      [9.5, 8, 7],
      SKIN,
    ) +
    drawHand([75, -17], 110, 'rest', SKIN, SKIN_SHADOW)
  );
}
