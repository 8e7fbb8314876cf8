// Things from the illustrations. Some of them are met in the game as well.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { box, circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { HERO } from '../figure/costumes.ts';

/** Open, the grip at 0,0, the dome above it. */
export function drawOpenUmbrella(colour = '#d8404a'): string {
  const dome =
    'M-118 -150C-112 -214 -58 -250 0 -250C58 -250 112 -214 118 -150C104 -164 86 -164 74 -150C60 -166 22 -166 0 -150C-22 -166 -60 -166 -74 -150C-86 -164 -104 -164 -118 -150Z';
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

/** A peel on the floor, waiting. */
export const drawBananaPeel = (): string =>
  contactShadow(34) +
  inked(
    'M-4 -20C-16 -18 -28 -8 -38 -2C-26 -2 -14 -6 -6 -10C-10 -4 -10 0 -8 2C0 0 4 -6 4 -10C12 -8 26 -4 38 0C30 -12 14 -20 4 -20L2 -28L-4 -27Z',
    '#f5cf3c',
    2.4,
  ) +
  filled('M-4 -20C-16 -18 -28 -8 -38 -2C-26 -6 -14 -12 -6 -14Z', '#c98f2a') +
  filled('M-6 -10C-10 -4 -10 0 -8 2C0 0 4 -6 4 -10Z', '#fbeec0');

/** A ripe banana, held at its stalk: 0,0, the tip points down. */
export const drawBanana = (): string =>
  inked('M-5 -8L5 -9C10 8 16 34 4 58C-2 62 -8 60 -8 56C2 36 -2 12 -7 2Z', '#f5cf3c', 2.6) +
  filled('M-5 -4C0 12 4 36 -6 57C-8 59 -8 58 -8 56C2 36 -2 12 -7 2Z', '#c98f2a') +
  box(-5, -13, 10, 8, '#7a5a2c', { radius: 2, line: LINE, width: 2 });

/** Carioca, green and red, with an opinion on everything. Faces left; 0,0 is the perch between his feet. */
export function drawParrot(): string {
  const [green, red] = ['#3fae5a', '#e2483f'];
  return (
    inked('M14 6C20 26 24 48 16 74C10 68 8 62 6 56C4 64 0 70 -4 74C-6 50 -4 26 2 4Z', red, 2.6) +
    filled('M2 4C-4 26 -6 50 -4 74C0 66 2 40 8 8Z', shadowOf(red)) +
    inked('M-18 -66C-30 -46 -26 -10 -8 4C8 12 24 4 26 -14C28 -36 20 -58 6 -70Z', green, 2.8) +
    filled('M-18 -66C-30 -46 -26 -10 -8 4C-4 6 0 7 4 7C-10 -8 -14 -40 -6 -66Z', shadowOf(green)) +
    inked('M8 -50C24 -44 30 -20 22 8C12 6 2 -8 0 -22C-2 -36 2 -46 8 -50Z', '#2f7fb0', 2.4) +
    stroked('M8 -30C14 -24 18 -12 18 0M14 -40C22 -32 24 -20 23 -8', '#1f5a86', 2) +
    inked('M-30 -74C-30 -94 -12 -104 4 -98C18 -92 20 -74 10 -62C0 -52 -18 -52 -26 -60Z', red, 2.8) +
    filled(
      'M-30 -74C-29 -84 -24 -92 -18 -96C-20 -80 -16 -64 -6 -55C-14 -54 -22 -56 -26 -60Z',
      shadowOf(red),
    ) +
    inked('M-27 -84C-44 -88 -50 -70 -42 -56C-38 -60 -32 -62 -26 -62Z', '#f4e6c0', 2.4) +
    filled(
      'M-44 -66C-44 -62 -43 -58 -42 -56C-38 -60 -32 -62 -26 -62L-27 -67C-34 -68 -40 -68 -44 -66Z',
      '#4a3a38',
    ) +
    circle(-10, -80, 9, '#fffaf0') +
    circle(-12, -80, 4.4, LINE) +
    circle(-13.5, -82, 1.5, '#ffffff') +
    stroked('M-20 -92L-4 -94', LINE, 3) +
    stroked('M-6 6L-8 12M4 7L4 13', '#5a4a44', 4)
  );
}

/** An old sailing boat on the beach side of the water, 320 x 390; 0,0 is the keel under its middle. */
export function drawOldBoat(): string {
  const wood = '#a8643f';
  const sail = '#f2e3bd';
  return (
    ellipse(0, 4, 170, 12, '#1f6f86', 0.35) +
    stroked('M-10 -70L-10 -360', LINE, 13) +
    stroked('M-10 -70L-10 -360', '#8a5636', 7) +
    inked('M2 -344C70 -290 110 -200 118 -112C78 -104 40 -102 2 -108Z', sail, 2.8) +
    filled('M2 -344C24 -280 30 -190 22 -106C14 -107 8 -107 2 -108Z', shadowOf(sail, 0.22)) +
    inked('M46 -196L80 -200L82 -164L50 -162Z', '#7fb8b0', 2) +
    stroked('M44 -190L52 -192M76 -206L78 -196M78 -170L88 -168M52 -168L50 -156', '#5a4a44', 2) +
    inked(
      'M-22 -330C-60 -270 -96 -190 -112 -112C-80 -106 -50 -106 -22 -110Z',
      mix(sail, '#e2604a', 0.5),
      2.8,
    ) +
    filled(
      'M-22 -330C-60 -270 -96 -190 -112 -112C-100 -109 -90 -108 -80 -107C-70 -190 -46 -270 -22 -330Z',
      shadowOf(mix(sail, '#e2604a', 0.5), 0.3),
    ) +
    inked(
      'M-168 -86C-120 -70 110 -68 172 -96C164 -40 130 -4 90 2C20 10 -70 10 -110 2C-144 -8 -164 -46 -168 -86Z',
      wood,
    ) +
    filled(
      'M-168 -86C-150 -80 -130 -77 -110 -75C-108 -46 -96 -14 -70 6C-86 6 -100 4 -110 2C-144 -8 -164 -46 -168 -86Z',
      shadowOf(wood, 0.36),
    ) +
    stroked('M-150 -52C-80 -38 90 -38 158 -60M-134 -24C-70 -12 80 -12 138 -30', shadowOf(wood, 0.4), 2.6) +
    inked(
      'M-174 -96C-120 -80 110 -78 178 -106L180 -92C112 -66 -122 -66 -172 -82Z',
      lightOf(wood, 0.35),
      2.6,
    ) +
    placed(126, -58, circle(0, 0, 13, '#f0e2c0', LINE, 2.6) + circle(0, 0, 5, '#7fd3de', LINE, 2))
  );
}

/** An old chest that somebody has nearly dug up, on 0,0. It is not quite shut. */
export function drawTreasure(): string {
  const wood = '#9a5f3c';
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
