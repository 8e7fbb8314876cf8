// Who stands about in the clinic's corridor: clothes of the guard, clothes and heads of two employees.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import type { BodySpace } from './body-space.ts';
import type { Costume } from './costumes.ts';
import { drawFace, type FaceStyle } from './face.ts';
import { drawEar, drawSkull, looseHair } from './head.ts';
import type { Face, Pose } from './pose.ts';

const GOLD = '#f2b632';

/** Seven petals. He waters it. */
const DAISY =
  [0, 51, 103, 154, 206, 257, 309]
    .map((turn) => placed(0, 0, ellipse(0, -5, 2.6, 4.2, '#fffdf2'), { turn }))
    .join('') + circle(0, 0, 3, '#f2c53a', '#8a5a20', 1.2);

/** A uniform that has been let out twice. */
export function drawUniform(space: BodySpace, costume: Costume): string {
  const { torso } = space;
  const cloth = costume.sleeve;
  // Body units: 0,0 is the hip, up is negative and right is the front. The paunch reaches 50 in
  // front and less than 38 behind; its top at -74 stays just below the neck joint at -76.
  const belly = `M-29 4C-37 -14 -38 -42 -31 -57C-24 -70 -9 -74 2 -74C18 -74 31 -68 36 -55
    C42 -45 50 -32 50 -19C50 -8 45 0 38 5C16 14 -11 12 -29 4Z`;
  // The first curve repeats the back edge of `belly` number for number. Reshape only one of them
  // and the shade leaks past the outline or leaves a bright gap.
  const shade = `M-29 4C-37 -14 -38 -42 -31 -57C-27 -64 -21 -68 -14 -70C-21 -44 -20 -18 -10 10
    C-18 10 -24 7 -29 4Z`;
  // Only the daisy's centre goes through the torso transform; the flower itself is just scaled. It
  // travels with the chest, but a lean or a curl does not turn or distort the petals.
  const [daisyX, daisyY] = torso(32, -52);
  // Later pieces cover earlier ones: the shirt hides the lower end of the neck and the top of the
  // trousers, the collar flaps lie over the dark strip, and the belt covers the waist seam.
  return (
    inked(warp('M-28 -6C-30 6 -26 16 -18 21C-5 24 16 24 27 19C35 12 38 3 38 -6Z', torso), costume.trousers) +
    inked(warp('M-11 -60L-12 -84L17 -84L16 -60Z', torso), costume.skin, 2.6) +
    inked(warp(belly, torso), cloth) +
    filled(warp(shade, torso), costume.sleeveShadow) +
    filled(warp('M34 -49C41 -40 47 -30 47 -18C42 -29 35 -39 27 -45Z', torso), lightOf(cloth, 0.2)) +
    filled(warp('M5 -72L19 -72L15 -50Z', torso), '#dfe6e6') +
    filled(warp('M11 -70L17 -70L19 -30L14 -22L11 -30Z', torso), '#171f33') +
    stroked(warp('M17 -50C23 -34 25 -16 22 8', torso), LINE, 2.2) +
    inked(
      warp('M-5 -76C-2 -66 6 -56 14 -48L5 -44C-5 -52 -12 -60 -13 -68Z', torso),
      lightOf(cloth, 0.1),
      2.2,
    ) +
    inked(
      warp('M24 -74C24 -64 21 -56 17 -48L25 -46C31 -54 32 -62 31 -68Z', torso),
      lightOf(cloth, 0.1),
      2.2,
    ) +
    inked(warp('M-9 -38L4 -37L4 -27C1 -22 -3 -21 -3 -21C-6 -22 -9 -25 -9 -29Z', torso), GOLD, 2) +
    placed(daisyX, daisyY, DAISY, { scale: 1.15 }) +
    inked(warp('M-30 -3C-10 7 16 8 41 -2L38 10C16 18 -10 17 -29 9Z', torso), '#1d2233', 2.4) +
    inked(warp('M18 1L31 0L31 14L18 15Z', torso), GOLD, 2) +
    inked(warp('M-25 2L-12 5L-13 27C-17 30 -22 28 -24 24Z', torso), '#4a3a3a', 2.2)
  );
}

/** Shirt sleeves, and a tie that has given up. */
export function drawLooseTie(space: BodySpace, costume: Costume): string {
  // The knot is drawn with `torso`, the long part below it with `hanging`. Above y -6 both give
  // the same point, so the two stay joined at about -45 however much the cloth swings.
  const { torso, hanging } = space;
  const shirt = `M-23 4C-25 -16 -29 -40 -25 -56C-21 -68 -9 -71 2 -71C15 -71 25 -66 27 -54
    C29 -38 27 -16 26 4C10 11 -9 11 -23 4Z`;
  // Shares its back edge with `shirt`; change the two together.
  const shade = `M-23 4C-25 -16 -29 -40 -25 -56C-23 -62 -19 -66 -14 -68C-18 -44 -14 -20 -6 8
    C-14 8 -19 6 -23 4Z`;
  // The bare skin at the open collar is no hole in the shirt but a patch painted over it, so it
  // has to follow the shirt and precede the collar. The belt comes last and hides the hem.
  return (
    inked(warp('M-22 -8C-24 4 -22 12 -16 17C-6 20 8 20 17 16C23 10 25 2 25 -8Z', torso), costume.trousers) +
    inked(warp('M-7 -60L-8 -82L12 -82L11 -60Z', torso), costume.skin, 2.6) +
    filled(warp('M-8 -82L12 -82L11 -70C4 -70 -2 -74 -7 -78Z', torso), costume.skinShadow) +
    inked(warp(shirt, torso), costume.sleeve) +
    filled(warp(shade, torso), costume.sleeveShadow) +
    filled(warp('M2 -70L20 -70L13 -54Z', torso), costume.skin) +
    inked(warp('M-8 -74C-4 -66 4 -60 11 -54L4 -50C-6 -56 -14 -62 -15 -68Z', torso), '#fbfbf2', 2.2) +
    inked(warp('M21 -74C20 -66 17 -60 13 -54L19 -51C25 -56 27 -62 26 -68Z', torso), '#fbfbf2', 2.2) +
    inked(warp('M8 -53L17 -54L16 -46L9 -45Z', torso), '#b5566a', 2) +
    inked(warp('M10 -45L16 -46L25 -12L19 -3L11 -9Z', hanging), '#b5566a', 2.2) +
    filled(warp('M10 -45L13 -45L16 -6L11 -9Z', hanging), shadowOf('#b5566a', 0.35)) +
    inked(warp('M-22 -2C-8 5 10 5 26 -2L25 5C10 11 -9 11 -22 6Z', torso), '#4a3f44', 2.2)
  );
}

/** What weeks of orange drinks leave under the eyes. */
function drawTiredEyes(turn: number): string {
  // Middles of the two rings: 9 and 28 at turn 0, -2 and 21 at turn 1, so 3.5 and 24.5 halfway.
  // The near one travels further than the far one.
  const [near, far] = [lerp(9, -2, turn), lerp(28, 21, turn)];
  // The far ring is 11 units wide against 14, as it lies on the side turned away. A curve goes
  // only halfway to its control point: at turn 0 the near ring sags from 12 to 15, not to 18.
  const rings = `M${near - 7} 12Q${near} 18 ${near + 7} 12M${far - 5} 11Q${far} 16 ${far + 6} 11`;
  return stroked(rings, '#7d6286', 3.6, 0.75);
}

/**
 * The nose takes its colours from the costume's skin, so one style serves both employees. Only the
 * brows are passed in, because they differ from head to head.
 */
const faceStyle = (costume: Costume, brows: string): FaceStyle => ({
  brows,
  browWidth: 3.8,
  iris: '#3a4a52',
  nose: shadowOf(costume.skin, 0.14),
  noseLine: shadowOf(costume.skinShadow, 0.3),
});

/** Hair that has been torn at, from both sides. */
export function drawEmployeeHead(face: Face, hair: Pose['hair'], costume: Costume): string {
  const [brown, dark] = ['#a8794c', '#6f4a38'];
  // Mop, shade and bright strands must all go through this one transform, or they drift apart when
  // the hair moves. Skull, ear and face are drawn without it.
  const loose = looseHair(hair);
  const mop = `M-31 16C-42 4 -44 -18 -36 -30L-50 -40L-32 -42L-36 -60L-18 -50L-12 -66L0 -52L14 -64L18 -50
    L36 -56L34 -40C42 -32 42 -22 39 -14C34 -26 24 -32 14 -32C2 -33 -8 -28 -13 -16L-15 4
    C-19 4 -21 0 -24 2C-28 6 -26 14 -27 18Z`;
  const shade = `M-31 16C-42 4 -44 -18 -36 -30L-50 -40L-32 -42L-36 -60L-22 -50C-28 -30 -26 -14 -15 -8L-15 4
    C-19 4 -21 0 -24 2C-28 6 -26 14 -27 18Z`;
  return (
    drawSkull(costume.skin, costume.skinShadow, '#d98a80', face.turn, { jaw: -0.06 }) +
    drawTiredEyes(face.turn) +
    drawFace(face, faceStyle(costume, dark)) +
    drawEar(costume.skin, costume.skinShadow, face.turn) +
    inked(warp(mop, loose), brown) +
    filled(warp(shade, loose), dark) +
    stroked(warp('M-4 -48C4 -50 12 -48 20 -44M-16 -44L-10 -48', loose), lightOf(brown, 0.4), 3)
  );
}

/** Bald, round, and in leaf: it has sprouted behind his ear. */
export function drawColleagueHead(face: Face, _hair: Pose['hair'], costume: Costume): string {
  const fringe =
    'M-31 14C-40 4 -40 -10 -34 -17C-28 -13 -22 -8 -17 -7L-16 5C-20 4 -22 1 -24 3C-28 7 -27 12 -28 15Z';
  const leaf =
    inked('M0 0C-16 -4 -24 -18 -20 -34C-6 -30 4 -16 0 0Z', '#6fae4a', 2) +
    filled('M0 0C-16 -4 -24 -18 -20 -34C-16 -22 -10 -10 0 0Z', '#3f7f45') +
    stroked('M-1 -2L-16 -26', '#bfe08a', 1.8);
  // The leaf has its stem at 0,0, the point it is turned about, and is drawn before the ear and
  // the fringe. The fringe covers the root, which makes the leaf seem to grow from behind.
  return (
    drawSkull(costume.skin, costume.skinShadow, '#c96f5c', face.turn, { jaw: 0.16, chin: -1 }) +
    filled('M4 -37C18 -36 28 -28 31 -18C22 -26 12 -29 2 -30Z', lightOf(costume.skin, 0.5), 0.9) +
    drawTiredEyes(face.turn) +
    drawFace(face, faceStyle(costume, '#5d4a44')) +
    placed(-24 - 3 * face.turn, 0, leaf, { turn: -14 }) +
    drawEar(costume.skin, costume.skinShadow, face.turn) +
    inked(fringe, '#6d5a52', 2.4) +
    stroked('M2 -42C2 -50 10 -50 9 -44', LINE, 2.2)
  );
}

/** Zodede Zuze. 0,0 is its middle. */
export const ORANGE_CAN =
  inked('M-9 -14C-9 -17 9 -17 9 -14L10 -10L10 12L8 16C4 18 -4 18 -8 16L-10 12L-10 -10Z', '#f0873a', 2.4) +
  filled('M-9 -14L-4 -15L-4 17L-8 16L-10 12L-10 -10Z', '#b4503a') +
  box(-3, -7, 12, 13, '#fff4d8', { radius: 2 }) +
  filled('M0 4C0 -2 4 -5 7 -5C7 1 4 4 0 4Z', '#5fa348') +
  ellipse(0, -15, 8, 2, '#e3e8ea');

/** Blocky, old, and always loaded. The grip is at 0,0; the muzzle points down, along the forearm. */
export const PISTOL =
  inked('M-7 -12L7 -14L9 2L6 42L-6 42L-7 8L-16 10L-18 -2Z', '#4a5568', 2.6) +
  filled('M-7 -12L0 -13L0 42L-6 42L-7 8L-16 10L-18 -2Z', '#2c3446') +
  stroked('M-2 16C-14 16 -14 24 -6 26', LINE, 3) +
  inked('M-5 40L5 40L4 47L-4 47Z', '#2c3446', 2) +
  box(7, 8, 3.5, 20, '#8a97aa', { radius: 1 });
