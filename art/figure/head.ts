// Heads: skull, ear and hair around the shared face. Centre of the skull = 0,0.
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, type Transform } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { type Costume, HERO } from './costumes.ts';
import { drawFace, type FaceStyle } from './face.ts';
import type { Face, Pose } from './pose.ts';

const SKULL = `M-30 -6C-30 10 -27 22 -18 30C-10 38 2 43 13 42C26 41 36 31 37 16
  C38 8 36 0 36 -8C36 -30 20 -40 2 -40C-18 -40 -30 -28 -30 -6Z`;
/**
 * Follows the skull's left edge and jaw point for point before cutting back inside. Change that
 * stretch in SKULL and it must change here too, or the shadow leaves the outline.
 */
const CHEEK_SHADOW = `M-30 -6C-30 10 -27 22 -18 30C-10 38 2 43 13 42C20 41.5 26 38 30 33
  C18 38 2 34 -8 24C-15 16 -16 4 -14 -10Z`;

const HAIR = `M-33 20C-45 8 -49 -16 -40 -34C-33 -50 -12 -59 3 -54C14 -66 38 -66 50 -51
  C44 -52 42 -49 43 -44C48 -41 50 -34 46 -26C38 -31 28 -25 20 -21C10 -17 3 -24 -4 -21
  C-10 -16 -11 -4 -13 6C-17 8 -20 3 -22 0C-28 2 -28 16 -27 24C-30 24 -32 22 -33 20Z`;
/**
 * Its outer edge and the strands by the ear repeat the curves of HAIR, so edit the two together.
 */
const HAIR_SHADOW = `M-33 20C-45 8 -49 -16 -40 -34C-42 -16 -36 -6 -22 -8C-18 -8 -12 -14 -10 -16
  C-11 -8 -12 0 -13 6C-17 8 -20 3 -22 0C-28 2 -28 16 -27 24C-30 24 -32 22 -33 20Z`;
const HAIR_LIGHT = `M-24 -43C-14 -51 -4 -52 4 -47C14 -57 30 -58 40 -52
  C30 -53 18 -50 8 -41C-2 -46 -14 -44 -24 -36Z`;

export interface SkullBuild {
  /** Share by which the jaw is wider (+) or narrower (-). */
  jaw?: number;
  /** Units by which the chin hangs lower. */
  chin?: number;
}

/** When the head turns to the player, the far cheek fills and the chin comes to the middle. */
const shapedSkull =
  (turn: number, { jaw = 0, chin = 0 }: SkullBuild): Transform =>
  (x, y) => {
    // 0 from the centre of the skull upwards, 1 at y 42, the chin. Jaw and chin therefore grow
    // gradually downwards and leave the forehead alone.
    const low = Math.max(0, y / 42);
    // With turn 1, jaw 0.1 and chin 4, the chin point 13,42 goes to 13 × 1.1 - 5 = 9.3 and 46. At
    // y 10 or above, a turn moves only points right of the middle, by 1 outwards.
    return [x * (1 + jaw * low) + turn * (y > 10 ? -5 : x > 0 ? 1 : 0), y + chin * low];
  };

/** Hair moves more the higher it stands. */
export const looseHair =
  (hair: Pose['hair']): Transform =>
  (x, y): Point => {
    // Nothing moves at y -22 or lower; the share is 0.25 at y -42 and 1 at y -62. The maximum must
    // come before the square, or points low on the head would turn positive again and swing too.
    const loose = Math.max(0, (-y - 22) / 40) ** 2;
    // A sideways swing to either side also presses the hair down by a quarter of its size. For
    // hair.x 6 and hair.y 0, a point at y -42 moves 1.5 sideways and 0.375 down.
    return [x + hair.x * loose, y + (hair.y + Math.abs(hair.x) * 0.25) * loose];
  };

export function drawSkull(
  skin: string,
  shadow: string,
  blush: string,
  turn: number,
  build: SkullBuild = {},
): string {
  const shape = shapedSkull(turn, build);
  // Outline and shadow go through the same shape so they stay together. The blush is not warped;
  // it follows the turn alone, its left spot sliding from x 2 to -9 while the right one widens
  // from 3.5 to 5.
  return (
    inked(warp(SKULL, shape), skin) +
    filled(warp(CHEEK_SHADOW, shape), shadow, 0.55) +
    ellipse(lerp(2, -9, turn), 19, 7, 4.5, blush, 0.45) +
    ellipse(lerp(33, 29, turn), 18, lerp(3.5, 5, turn), 4, blush, 0.45)
  );
}

export function drawEar(skin: string, shadow: string, turn: number): string {
  const ear =
    inked('M-17 0C-24 -5 -31 1 -29 9C-28 17 -20 20 -16 14Z', skin, 2.4) +
    stroked('M-20 5Q-26 4 -24 12', shadow, 2.4);
  // At a full turn the ear slides 5 to the left, the same distance as the lower face.
  return placed(-5 * turn, 0, ear);
}

/** The screwdriver behind the ear: Tolvan's sign. */
function drawScrewdriver(): string {
  const handle = 'M10 -5.5Q24 -7 32 -4Q34 0 32 4Q24 7 10 5.5Z';
  const tool =
    inked('M-8 -2L14 -2L14 2L-8 2Z', '#b8c4cc', 2) +
    inked(handle, HERO.mustard, 2.2) +
    filled('M11 1Q24 3 32 1Q32 4 30 5Q20 6.5 11 5Z', HERO.mustardShadow);
  // Nearly half a turn, so the handle, drawn to the right, points backwards past the ear and the
  // short steel end lies towards the face.
  return placed(-22, -1, tool, { turn: -164, scale: 0.86 });
}

export function drawTolvanHead(face: Face, hair: Pose['hair'], costume: Costume): string {
  const style: FaceStyle = {
    brows: HERO.hair,
    browWidth: 4.6,
    iris: '#2a1b26',
    nose: '#eb9f7c',
    noseLine: '#a9573f',
    clownNose: costume.clownNose,
  };
  const loose = looseHair(hair);
  // The order is the layering: hair covers the top of ear and face, and the screwdriver goes on
  // last so that it lies over the hair. The three hair shapes share one `loose`, or shadow and
  // light would slip off the hair.
  return (
    drawSkull(HERO.skin, HERO.skinShadow, '#ee8a6c', face.turn) +
    drawFace(face, style) +
    drawEar(HERO.skin, HERO.skinShadow, face.turn) +
    inked(warp(HAIR, loose), HERO.hair) +
    filled(warp(HAIR_SHADOW, loose), HERO.hairShadow) +
    filled(warp(HAIR_LIGHT, loose), HERO.hairLight) +
    (costume.screwdriver ? drawScrewdriver() : '')
  );
}

/** The cleaner: grey knot, dotted headscarf, heavy lids. */
export function drawCleanerHead(face: Face, hair: Pose['hair'], costume: Costume): string {
  const grey = '#8d8a96';
  const scarf = '#d95c46';
  // The scarf holds the hair, so only 0.3 of the sideways swing gets through and none of hair.y.
  // With hair.x 10 the scarf's top at y -54 shifts 1.92 units, little enough for the unwarped dots
  // and shadow to stay on it.
  const loose = looseHair({ x: hair.x * 0.3, y: 0 });
  const style: FaceStyle = {
    brows: '#5f5d70',
    browWidth: 4.6,
    iris: '#2a1b26',
    nose: '#a5603f',
    noseLine: '#6f3a2c',
    eyelids: costume.skin,
  };
  const dots = [
    [-18, -34],
    [2, -46],
    [22, -46],
    [-30, -12],
  ].map(([x, y]) => circle(x, y, 4, '#ffe2b8'));
  // The knot comes first so that the skull covers its inner edge. The grey front hair precedes the
  // scarf, which hides its roots.
  return (
    inked('M-30 -4C-48 0 -52 20 -42 32C-34 42 -18 38 -14 26Z', grey) +
    drawSkull(costume.skin, costume.skinShadow, '#a8443a', face.turn) +
    stroked('M2 14Q9 18 16 14M24 13Q28 16 33 13', '#7a4334', 2.4) +
    drawFace(face, style) +
    drawEar(costume.skin, costume.skinShadow, face.turn) +
    inked('M-12 -30C0 -44 30 -46 40 -26C32 -30 20 -28 10 -22C2 -18 -8 -20 -12 -30Z', grey, 2.6) +
    inked(
      warp(
        `M-34 6C-48 -14 -40 -48 -8 -54C20 -58 40 -44 42 -28C26 -40 4 -38 -12 -26
        C-20 -18 -24 -6 -26 6C-30 10 -32 10 -34 6Z`,
        loose,
      ),
      scarf,
    ) +
    filled('M-34 6C-48 -14 -40 -48 -8 -54C-28 -40 -32 -18 -26 6C-30 10 -32 10 -34 6Z', '#963549') +
    dots.join('') +
    inked('M-34 2C-48 0 -58 8 -60 18C-50 20 -40 16 -34 8Z', scarf, 2.6)
  );
}

/** Seen from behind, on ladders: nape, both ears, the crown of the hair, the screwdriver at the right. */
export function drawTolvanHeadFromBehind(costume: Costume): string {
  const ear = inked('M27 -2C34 -7 40 -2 38 7C37 14 31 16 27 12Z', HERO.skin, 2.4);
  const crown = `M-32 8C-42 -10 -40 -38 -22 -50C-14 -62 14 -66 26 -54C42 -44 44 -12 33 8
    C32 18 26 27 20 29C17 24 14 24 12 30C6 26 2 26 -2 31C-6 26 -10 26 -13 30C-18 28 -28 22 -32 8Z`;
  const handle =
    inked('M-4 -2L12 -2L12 2L-4 2Z', '#b8c4cc', 2) +
    inked('M10 -5Q20 -6 27 -4Q29 0 27 4Q20 6 10 5Z', HERO.mustard, 2.2);
  // Nape and ears go down before the crown, which covers their inner edges. One ear is drawn and
  // mirrored about x 0. The screwdriver is not mirrored: it sits left in the front view, so from
  // behind it belongs on the right.
  return (
    inked('M-15 14L-14 31L14 31L15 14Z', HERO.skin, 2.6) +
    filled('M-15 24L15 24L14 31L-14 31Z', HERO.skinShadow) +
    ear +
    placed(0, 0, ear, { mirror: true }) +
    inked(crown, HERO.hair) +
    filled('M-32 8C-42 -10 -40 -38 -22 -50C-30 -28 -26 6 -8 28C-18 28 -28 22 -32 8Z', HERO.hairShadow) +
    filled('M2 -50C14 -54 28 -44 32 -28C24 -38 14 -42 2 -42Z', HERO.hairLight) +
    stroked('M4 -22C12 -20 16 -12 12 -4M-4 -18C-2 -10 4 -6 12 -4', HERO.hairShadow, 2.6) +
    (costume.screwdriver ? placed(33, -2, handle, { turn: -28, scale: 0.9 }) : '')
  );
}
