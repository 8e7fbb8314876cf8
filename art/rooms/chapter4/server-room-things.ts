// The racks that remember everything, and what keeps them cold and alone.
import { LINE, lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  inked,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Draws the fittings of a server room as SVG strings: a chained lift, a ceiling gun and its bolt,
 * racks with frost and roots to lay over them, and an iced fan. Most shapes are built up from a
 * dark base to light details, so the order of the joined strings is the order of depth. The gun
 * and the fan take a number for the moment, which their animations supply frame by frame.
 */
const PALE = '#f0ead6';
const LIFT_LEAF = '#9aa6b8';

/** Out of order since somebody asked it to be quiet. */
export function drawChainedLift(): string {
  // With x at 25 and 91 the leaves cover 25 to 89 and 91 to 155. The 2 left between them show the
  // dark shaft as a seam.
  const leaf = (x: number) =>
    box(x, 38, 64, 342, LIFT_LEAF, { line: outlineOf(LIFT_LEAF), width: 2.5 }) +
    box(x + 2, 40, 15, 338, shadowOf(LIFT_LEAF, 0.28)) +
    box(x + 54, 44, 4, 328, lightOf(LIFT_LEAF, 0.5));
  // Three strokes on one path: a dark edge, the metal, and a dashed line that breaks it into
  // links.
  const chain = (path: string) =>
    stroked(path, LINE, 14) +
    stroked(path, '#a3aebf', 8.6) +
    `<path d="${path}" fill="none" stroke="#4a566e" stroke-width="4" stroke-dasharray="9 9"/>`;
  // A spanner lying on its side with two letters z, so the sign says that the lift is asleep.
  const wrench =
    placed(
      0,
      4,
      inked('M-6 -10L6 -10L7 22C8 32 -8 32 -7 22Z', PALE, 1.6, '#33405a') +
        inked(
          'M-15 -12C-18 -26 -8 -32 -6 -30L-6 -18L6 -18L6 -30C10 -32 18 -26 15 -12C10 -4 -10 -4 -15 -12Z',
          PALE,
          1.6,
          '#33405a',
        ),
      { turn: 74, scale: 0.8 },
    ) +
    words(16, -8, 'z', { size: 17, colour: PALE }) +
    words(27, -15, 'z', { size: 13, colour: PALE });
  // The upper chain sags to about y 222 in the middle and the lower one rises to 232. The padlock,
  // placed at y 226 and drawn last, covers the spot where they nearly meet.
  return (
    linedBox(0, 0, 180, 380, '#66718a', 5) +
    box(24, 34, 132, 346, '#2b364e') +
    leaf(25) +
    leaf(91) +
    linedBox(44, 6, 92, 24, '#33405a', 4) +
    placed(90, 18, stroked('M-24 -5L-16 6L-8 -5M8 6L16 -5L24 6', '#5d6a82', 4)) +
    placed(90, 128, box(-40, -34, 80, 66, '#4f6f9a', { radius: 7, line: '#33405a', width: 2.5 }) + wrench) +
    chain('M14 190C60 232 120 232 166 190') +
    chain('M14 262C60 222 120 222 166 262') +
    placed(
      90,
      226,
      furniture('M-16 -6L16 -6L16 22L-16 22Z', '#c99a4e', 2.4) +
        stroked('M-9 -6L-9 -14C-9 -24 9 -24 9 -14L9 -6', '#7d8aa0', 5) +
        circle(0, 6, 4, '#3a2a1f'),
    )
  );
}

/** Hangs from the ceiling rail. `heat` 1 is about to shoot. */
function drawGun(heat: number, isOff = false): string {
  const steel = '#77849c';
  const lamp = isOff ? '#4a566e' : mix('#8a3a42', '#ff4f3d', heat);
  const wheel = (x: number) => circle(x, -2, 9, '#4a566e', LINE, 2.6) + circle(x, -2, 3, '#b9c3cf');
  // Drawn around its own origin, so that a turn swings it about its mounting at (80, 44). Switched
  // off, it hangs at 34 degrees and loses its glowing tip.
  const barrel =
    inked('M-11 -4L11 -4L8 42L-8 42Z', '#55617a', 2.8) +
    filled('M-11 -4L-3 -4L-3 42L-8 42Z', shadowOf('#55617a', 0.4)) +
    inked('M-12 18L12 18L12 25L-12 25Z', '#c3ced6', 2) +
    (isOff ? '' : inked('M-7 38L7 38L6 46L-6 46Z', lamp, 2));
  // The gradient is defined under the same condition as the two ellipses that use it; keep them
  // alike. The limit is strict, so a heat of 0.1 has no glow, while 0.3 gives one of 15.6 by 13.8.
  return (
    (heat > 0.1 && !isOff
      ? `<defs>${glow('aim', [
          [0, '#ff5a45', 0.95],
          [0.4, '#ff5a45', 0.4],
          [1, '#ff5a45', 0],
        ])}</defs>`
      : '') +
    wheel(42) +
    wheel(118) +
    inked('M28 4L132 4L124 22L36 22Z', steel, 2.8) +
    filled('M28 4L58 4L56 22L36 22Z', shadowOf(steel, 0.4)) +
    placed(80, 44, barrel, { turn: isOff ? 34 : 0 }) +
    inked('M46 20L114 20C118 40 104 54 80 54C56 54 42 40 46 20Z', steel, 2.8) +
    filled('M46 20L66 20C60 34 64 46 74 54C54 52 42 40 46 20Z', shadowOf(steel, 0.4)) +
    circle(80, 36, 11, lamp, LINE, 2.6) +
    (isOff ? stroked('M74 30L86 42M86 30L74 42', '#8d99b0', 2.6) : circle(84, 32, 3.4, '#ffe0d0')) +
    (heat > 0.1 && !isOff
      ? ellipse(80, 36, 52 * heat, 46 * heat, 'url(#aim)') +
        ellipse(80, 88, 26 * heat, 24 * heat, 'url(#aim)')
      : '')
  );
}

/** Eight moments between two shots; the last 0.6 of 2 s are the warning. */
const HEAT = [0.3, 0.1, 0, 0, 0, 0.35, 0.8, 1];

/**
 * At full heat the lower glow reaches 88 + 24 = 112, past the height of 90, so the margin has to
 * leave room for it.
 */
export const CEILING_GUN: Picture = {
  size: [160, 90],
  animations: {
    0: { frames: HEAT.map((heat) => drawGun(heat)), seconds: 2 },
    1: { frames: [drawGun(0, true)] },
  },
  margin: 30,
};

/**
 * The widest stroke is the faintest and comes first, so the light seems to fade outwards from a
 * pale core.
 */
export const LASER_BOLT = still(
  20,
  60,
  stroked('M10 8L10 52', '#ff4f3d', 18, 0.3) +
    stroked('M10 6L10 54', '#ff4f3d', 11, 0.75) +
    stroked('M10 8L10 52', '#fff0e0', 4.6),
  { margin: 8 },
);

/** A rack of servers with a number, 160 x 380; its lamps are laid over it. */
export function drawRack(number: string, root = ''): Drawing {
  const steel = '#56657f';
  // Nine units of 27 with gaps of 5. The last runs from 330 to 357, clear of the cabinet's lower
  // edge at 378.
  const units = Array.from({ length: 9 }, (_, i) => {
    const y = 74 + i * 32;
    return (
      box(18, y, 124, 27, '#2b364e', { radius: 3 }) +
      box(18, y, 124, 3, '#7d8aa0', { radius: 1, opacity: 0.7 }) +
      [84, 92, 100, 108, 116, 124].map((x) => box(x, y + 8, 4, 13, '#141d30')).join('')
    );
  });
  // Taller than the cabinet, which leaves room for the shadow on the floor. `root` is markup in
  // the rack's own coordinates and comes last, so it lies over the units.
  return {
    width: 160,
    height: 392,
    content:
      contactShadow(80, 80, 380) +
      linedBox(2, 2, 156, 376, steel, 6) +
      box(4, 5, 18, 370, shadowOf(steel, 0.34), { radius: 4 }) +
      linedBox(50, 14, 60, 46, '#dfe6ea', 4) +
      words(80, 52, number, { size: 40, colour: '#3f5a7a' }) +
      units.join('') +
      root,
  };
}

const OUTGROWN = 'M40 384C44 366 30 352 44 336C58 322 52 304 66 296';

/**
 * Each stretch is stroked twice, dark and wide, then brown and narrow, which leaves an even
 * outline. The main stem shares one path, so its two strokes can't drift apart.
 */
export const SERVER_ROOT =
  stroked(OUTGROWN, LINE, 13) +
  stroked(OUTGROWN, '#8a6a58', 8) +
  stroked('M36 384L14 388M46 386L74 390', LINE, 9) +
  stroked('M36 384L14 388M46 386L74 390', '#8a6a58', 5) +
  placed(64, 298, drawLeaf(26, 9, 40, '#8fc65a') + drawLeaf(22, 8, -30, '#6fae4a')) +
  placed(44, 338, drawLeaf(20, 7, -80, '#8fc65a'));

/** Frost, as white as the sound of it. */
export const FROST =
  `<defs>${gradient('frost', [
    [0, '#eafaff', 0],
    [1, '#eafaff', 0.9],
  ])}</defs>` +
  box(18, 330, 124, 50, 'url(#frost)') +
  [26, 44, 62, 84, 104, 126]
    .map((x, i) => filled(`M${x - 8} 380L${x} ${344 + (i % 3) * 8}L${x + 9} 380Z`, '#f4fcff', 0.85))
    .join('');

/** Behind a round grille; somebody has hung icicles on it, or they came by themselves. */
function drawFan(turn: number): string {
  // Five blades stand 72 degrees apart, and a `turn` of 1 moves them by just that much. Each then
  // stands where its neighbour was, so the loop closes after a fifth of a turn.
  const blades = [0, 1, 2, 3, 4].map((i) =>
    placed(75, 72, furniture('M-6 -10C-20 -30 -14 -52 6 -56C20 -50 16 -26 6 -10Z', '#7d93b0', 2), {
      turn: i * 72 + turn * 72,
    }),
  );
  const rings = [20, 36, 52].map(
    (r) => `<circle cx="75" cy="72" r="${r}" fill="none" stroke="#c3d0de" stroke-width="3"/>`,
  );
  return (
    circle(75, 72, 69, '#66758f', '#1f2a40', 3) +
    circle(75, 72, 60, '#1c2a42') +
    blades.join('') +
    rings.join('') +
    stroked('M15 72L135 72M75 12L75 132M33 30L117 114M117 30L33 114', '#c3d0de', 3) +
    circle(75, 72, 12, '#8d9bb2', '#1f2a40', 2.4) +
    [22, 38, 58, 82, 104, 124]
      .map((x, i) => {
        // Finds the rim of the circle of radius 69 below x, then goes up 4 so the icicle is rooted
        // in the metal. For x 22 that is 72 + 44.2 - 4 = 112.2. The `max` keeps the root from
        // failing for an x outside the circle.
        const y = 72 + Math.sqrt(Math.max(0, 69 ** 2 - (x - 75) ** 2)) - 4;
        return inked(`M${x - 6} ${y}L${x + 6} ${y}L${x} ${y + 20 + (i % 3) * 9}Z`, '#e3f6ff', 1.4, '#7fa3c0');
      })
      .join('')
  );
}

/**
 * The longest icicle ends near y 173, below the box of 150, and the margin of 26 takes it in.
 */
export const ICY_FAN: Picture = { size: [150, 150], animations: { 0: cycle(4, 0.5, drawFan) }, margin: 26 };
