// Freedom, the barn owl.
import { LINE } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { type Face, STANDING } from './pose.ts';

/**
 * Shared by the sitting and the flying owl and by the head they have in common, so a change here
 * recolours all three drawings.
 */
export const OWL_COLOURS = { feathers: '#c98b4b', shadow: '#84502f', breast: '#fbf1dc' };

function drawOwlEye(x: number, radius: number, face: Face): string {
  // 'squeezed' becomes 0, so the comparisons below deal with numbers only.
  const open = face.eyes === 'squeezed' ? 0 : face.eyes;
  // Below 0.1 the eye is a single line sagging 4.5 in the middle, and nothing else of it is drawn.
  if (open < 0.1) return stroked(`M${x - radius} 0Q${x} 9 ${x + radius} 0`, LINE, 3.4);
  const { look } = face;
  const brim = `M${x - radius} 0Q${x} -3 ${x + radius} 0`;
  // Runs along the brim to the right and back over the top of the eye in a half circle, so the lid
  // fills the upper half only.
  const lid = `${brim}A${radius} ${radius} 0 0 0 ${x - radius} 0Z`;
  // From 0.1 up to 0.7 the lid is drawn, at one fixed height: 0.2 and 0.6 look the same. The inner
  // disc moves 1.5 units for each unit of look; at the larger eye a sideways look of 1 reaches 8.5
  // + 1.5 = 10, inside the radius of 12.5. The highlights stay put.
  return (
    ellipse(x, 0, radius + 3, radius + 4, '#b07a4a', 0.55) +
    circle(x, 0, radius, '#1c1622') +
    circle(x + look.x * 1.5, 1 + look.y * 1.5, radius - 4, '#4a2a2c') +
    circle(x + 4, -5, 3.8, '#ffffff') +
    ellipse(x - 4, 5, 1.8, 1.8, '#ffffff', 0.7) +
    (open < 0.7 ? filled(lid, '#c9a87c') + stroked(brim, LINE, 2.6) : '')
  );
}

/** The barn owl of the lift: a heart for a face. It shares only the eyes' language with the people. */
export function drawOwlHead(face: Face): string {
  const { feathers, shadow, breast } = OWL_COLOURS;
  const speckles = [
    [-24, -46],
    [-10, -52],
    [8, -54],
    [24, -48],
    [38, -38],
  ].map(([x, y]) => filled(`M${x - 3} ${y}Q${x} ${y + 6} ${x + 3} ${y}Z`, '#fbe0ad'));
  // Starts and ends in the notch at 6,-26. That x is the middle of the face: the eyes at -14 and
  // 27 lie about evenly to either side, so shift them together.
  const heart = 'M6 -26C14 -48 46 -44 46 -10C46 16 24 38 6 46C-14 38 -38 16 -38 -10C-38 -44 -4 -48 6 -26Z';
  // Speckles go on before the heart, so the face lies over them. The beak comes last, on top of
  // the ridge between the eyes.
  return (
    inked(
      'M-48 10C-60 -28 -36 -60 2 -60C42 -60 62 -28 52 10C42 42 20 52 3 52C-16 52 -38 40 -48 10Z',
      feathers,
    ) +
    filled(
      'M-48 10C-60 -28 -36 -60 2 -60C-28 -50 -42 -24 -34 14C-28 34 -12 46 3 52C-16 52 -38 40 -48 10Z',
      shadow,
    ) +
    speckles.join('') +
    inked(heart, breast, 2.4) +
    filled('M6 46C-14 38 -38 16 -38 -10C-38 -22 -34 -31 -28 -36C-32 -10 -18 18 6 34Z', '#dcc3a0') +
    filled('M6 -26C2 -10 0 4 2 18L11 18C12 4 10 -10 6 -26Z', '#dcc3a0') +
    drawOwlEye(-14, 12.5, face) +
    drawOwlEye(27, 11.5, face) +
    inked('M1 10C4 6 10 6 13 10C13 20 9 27 7 29C3 26 1 18 1 10Z', '#f0a83c', 2.4) +
    filled('M1 10C2 8 4 7.5 5 7C4 16 5 24 7 29C3 26 1 18 1 10Z', '#b96d22')
  );
}

/** Freedom, the barn owl: 0,0 is the ground under her feet, about 190 high. Looks out of the picture. */
export function drawOwl(look = { x: 0, y: 0 }, eyes = 1): string {
  const { feathers, shadow, breast } = OWL_COLOURS;
  // Each pair becomes a small crescent: the lower curve sags 4 and the returning one 1.5, leaving
  // 2.5 in the middle.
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
  // Rises 10 above the ground line and dips 4 below it, 18 wide around x.
  const claw = (x: number) =>
    inked(`M${x - 9} 2L${x - 4} -10L${x + 4} -10L${x + 9} 2L${x + 3} -2L${x} 4L${x - 3} -2Z`, '#f0a83c', 2);
  // Back to front: tail, claws, body, breast, folded wings, head. The head takes only look and
  // eyes from the caller; the rest of the face comes from STANDING.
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
  // The left wing, used again mirrored for the right, so whatever is added here shows on both
  // sides. Its root at x -10 to -8 lies under the body.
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
  // Wings and tail come first, so that the body covers their roots. The head goes on last at 0.72
  // of its size, glancing left.
  return (
    wing +
    placed(0, 0, wing, { mirror: true }) +
    inked('M-26 30C-32 60 -20 76 0 80C20 76 32 60 26 30Z', shadow, 2.8) +
    inked('M-36 -30C-44 10 -28 48 0 52C28 48 44 10 36 -30Z', feathers) +
    inked('M-22 -20C-28 12 -16 40 0 42C16 40 28 12 22 -20Z', breast, 2) +
    placed(-3, -34, drawOwlHead({ ...STANDING.face, look: { x: -0.6, y: 0 } }), { scale: 0.72 })
  );
}
