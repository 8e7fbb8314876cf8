// Things that the menu's pictures show in a hand or on the ground.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, stroked } from '../core/drawing.ts';
import { HERO } from '../figure/costumes.ts';

/** Open, the grip at 0,0, the dome above it. */
export function drawOpenUmbrella(colour = '#d8404a'): string {
  // The lower edge is four scallops that meet at x = -74, 0 and 74. The shaded panel and the ribs
  // below use the same points, so they have to be changed together.
  const dome =
    'M-118 -150C-112 -214 -58 -250 0 -250C58 -250 112 -214 118 -150C104 -164 86 -164 74 -150C60 -166 22 -166 0 -150C-22 -166 -60 -166 -74 -150C-86 -164 -104 -164 -118 -150Z';
  // The stick goes first, since the dome must hide its upper part; only the stretch below the
  // scallops and the hook stay visible. Two widths of one path give it an edge of 2.5 px.
  return (
    stroked('M0 -246L0 8C0 24 16 24 16 10', LINE, 9) +
    stroked('M0 -246L0 8C0 24 16 24 16 10', '#d9b27a', 4) +
    inked(dome, colour) +
    filled(
      'M-118 -150C-112 -214 -58 -250 0 -250C-48 -234 -74 -196 -74 -150C-86 -164 -104 -164 -118 -150Z',
      shadowOf(colour),
    ) +
    filled('M8 -248C44 -244 78 -222 98 -184C78 -206 46 -230 8 -238Z', lightOf(colour, 0.4)) +
    stroked('M0 -250C-14 -220 -18 -186 0 -152M0 -250C40 -232 66 -196 74 -152', shadowOf(colour, 0.45), 2.4) +
    inked('M-4 -264L4 -264L3 -248L-3 -248Z', '#d9b27a', 2)
  );
}

/** Tolvan's red toolbox, 74 x 50; the handle is at 0,0 and it hangs down. */
export const drawToolbox = (): string =>
  stroked('M-16 6L-14 -2L14 -2L16 6', LINE, 8) +
  stroked('M-16 6L-14 -2L14 -2L16 6', HERO.mustard, 3.6) +
  inked('M-36 8L36 8L38 48L-38 48Z', '#c8463a', 2.8) +
  filled('M-36 8L-20 8L-22 48L-38 48Z', shadowOf('#c8463a', 0.36)) +
  inked('M-38 6L38 6L38 20L-38 20Z', '#e2604a', 2.4) +
  filled('M-4 8L34 8L34 12L-4 12Z', lightOf('#e2604a', 0.4)) +
  box(-22, 16, 9, 10, HERO.mustard, { radius: 2, line: LINE, width: 2 }) +
  box(14, 16, 9, 10, HERO.mustard, { radius: 2, line: LINE, width: 2 });

/** An old chest that somebody has nearly dug up, on 0,0. It is not quite shut. */
export function drawTreasure(): string {
  // Lid and body share this colour, and their shaded sides are derived from it.
  const wood = '#9a5f3c';
  // Built from back to front: lid, the glow in the gap, coins, then the body, whose upper edge
  // covers the lower part of the coins so that they seem to lie inside. Their height alternates
  // between -30 and -33. The bands come after lid and body because they cross both. The sand in
  // front is last but for the sparkles and buries the foot, which ends at y = 6.
  return (
    ellipse(0, 2, 92, 14, '#b98a5a', 0.8) +
    inked('M-52 -44C-50 -74 46 -78 52 -50L54 -38L-50 -32Z', wood, 3) +
    filled('M-52 -44C-51 -62 -34 -68 -18 -70L-14 -34L-50 -32Z', shadowOf(wood)) +
    filled('M-50 -33L54 -39L52 -30L-48 -24Z', '#ffe9a0') +
    [-32, -12, 8, 28].map((x, i) => circle(x, -30 - (i % 2) * 3, 7, '#f2c53a', LINE, 2)).join('') +
    inked('M-50 -26L54 -32L50 6L-46 6Z', wood, 3) +
    filled('M-50 -26L-18 -28L-16 6L-46 6Z', shadowOf(wood)) +
    stroked('M-30 -70L-26 4M34 -74L32 4', '#d9a13f', 6) +
    inked('M-6 -32L12 -33L11 -14L-5 -13Z', '#f2c53a', 2.4) +
    filled('M-100 10C-84 -10 -54 -12 -34 0C-10 -8 22 -10 44 0C66 -10 92 -4 104 10Z', '#e6c283') +
    stroked('M60 -78L70 -92M74 -62L90 -68M-62 -66L-78 -76', '#fff6c8', 5)
  );
}
