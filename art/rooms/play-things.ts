// What any room may hold: the can that gives strength back, the hidden coin, water in motion.
import { lightOf, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, lerp, type Point, sine } from '../core/geometry.ts';
import { curveThrough } from '../core/paths.ts';
import { cycle, motion, type Picture, states } from '../core/picture.ts';

const GOLD = '#f7c23c';
const WATER = '#7fd3ee';
const WATER_LINE = '#23628a';
const FOAM = '#f2fdff';

/** Four points: the sign for "take me" in every room. */
export const sparkle = (x: number, y: number, size: number): string => {
  // The waist at a fifth of the size makes the star slim: size 10 has its inner corners at 2,2.
  // Below size 1 nothing is drawn, which lets callers shrink a star away.
  const waist = size * 0.2;
  const path = `M0 ${-size}L${waist} ${-waist}L${size} 0L${waist} ${waist}L0 ${size}L${-waist} ${waist}L${-size} 0L${-waist} ${-waist}Z`;
  return size < 1 ? '' : placed(x, y, filled(path, '#fffbe2'));
};

/** A can with lightning on it, as high as a knee; 0,0 is the middle of its foot. */
function drawCan(): string {
  // Heights are negative because the foot is the origin: drawPowerUp can set the can down, tilt
  // and scale it without working out an offset.
  const [blue, metal] = ['#2f8fd6', '#d5dfe6'];
  const body =
    'M-19 -8L-19 -54C-19 -58 -15 -62 -13 -64L13 -64C15 -62 19 -58 19 -54L19 -8C19 -6 15 -2 13 0L-13 0C-15 -2 -19 -6 -19 -8Z';
  return (
    inked(body, metal) +
    filled('M-19 -10L-19 -53C-8 -48 8 -48 19 -53L19 -10C8 -5 -8 -5 -19 -10Z', blue) +
    filled(
      'M-19 -10L-19 -53C-16 -51.500 -13 -50.500 -10 -50L-10 -7.500C-13 -8 -16 -9 -19 -10Z',
      shadowOf(blue, 0.38),
    ) +
    filled('M12 -50.500L16 -52L16 -9L12 -7.500Z', lightOf(blue, 0.5)) +
    ellipse(0, -64, 13, 3.6, shadowOf(metal, 0.25)) +
    stroked('M-3 -65L5 -65', '#ffffff', 2.4) +
    inked('M5 -49L-10 -27L-1 -27L-6 -10L10 -33L1 -33Z', GOLD, 2)
  );
}

/** The can hops a little in its own light; sparks rise around it one after the other. */
function drawPowerUp(phase: number): string {
  // Swell runs from 0 to 1. At the top of the hop the can is 10 up instead of 5, and its shadow
  // shrinks from 24 to 20 and grows fainter, which makes the lift readable.
  const swell = 0.5 + 0.5 * sine(phase);
  const rise = 5 + 5 * swell;
  const sparks: [x: number, y: number, start: number][] = [
    [10, 66, 0],
    [69, 80, 0.34],
    [64, 30, 0.67],
  ];
  return (
    `<defs>${glow('shine', [
      [0, '#fff6c8', 0.95],
      [0.45, '#ffe27a', 0.5],
      [1, '#ffd95a', 0],
    ])}</defs>` +
    ellipse(40, 74, 46 + 5 * swell, 50 + 5 * swell, 'url(#shine)') +
    contactShadow(24 - 4 * swell, 40, 115, 0.34 - 0.08 * swell) +
    placed(40, 114 - rise, drawCan(), { turn: 6 + 3 * cosine(phase), scale: 1.06 }) +
    sparks
      .map(([x, y, start]) => {
        // Each spark runs the same life from its own start. At phase 0.5 the third one is at 1.17,
        // wrapped to 0.17: it has risen 2.7 and is about 5 large. The size is zero at both ends of
        // a life, so the jump back down goes unseen.
        const age = (phase + start) % 1;
        return sparkle(x, y - 16 * age, 10 * Math.sin(Math.PI * age));
      })
      .join('')
  );
}

/** Both faces carry the leaf, so half a turn is a whole cycle. */
function drawCoin(phase: number): string {
  // Phase 0 to 1 takes the cosine from 1 to -1, half a turn. At 0.5 the coin is edge-on, and the
  // floor of 0.1 keeps it from vanishing. The thickness shows on the left before that moment and
  // on the right after it: -3.5 at phase 0.25, 3.5 at 0.75.
  const across = cosine(phase / 2);
  const width = Math.max(0.1, Math.abs(across));
  const edge = 5 * sine(phase / 2) * (across < 0 ? 1 : -1);
  const [radius, dark] = [24, shadowOf(GOLD, 0.42)];
  const leaf =
    filled('M-11 13C-17 -2 -6 -15 13 -15C14 3 4 15 -11 13Z', '#4f9a4a') +
    stroked('M-14 17C-8 6 0 -3 8 -10M-4 4L-5 -5M-4 4L5 3', '#e9f7b0', 2.2);
  const face =
    circle(0, 0, radius, GOLD) +
    filled(
      `M${-radius} 0A${radius} ${radius} 0 0 0 12 20.800C-6 18 -16 4 -12 -20.800A${radius} ${radius} 0 0 0 ${-radius} 0Z`,
      '#d9942c',
    ) +
    circle(0, 0, 18.5, 'none', dark, 1.8) +
    leaf +
    stroked('M6 -21.500A22.500 22.500 0 0 1 20.500 -9', '#fff8d8', 2.6);
  const rim = (x: number, grow: number, colour: string) =>
    ellipse(30 + x, 30, radius * width + grow, radius + grow, colour);
  // Both dark outlines go first, or the second would cover the coloured edge. Just the face is
  // squeezed by the transform; the rims compute their own width, so their outline stays 2.6 thick
  // even edge-on. The glint appears at a phase of exactly 0.
  return (
    rim(edge, 2.6, '#1b2230') +
    rim(0, 2.6, '#1b2230') +
    rim(edge, 0, dark) +
    `<g transform="translate(30 30) scale(${width.toFixed(3)} 1)">${face}</g>` +
    (phase === 0 ? sparkle(46, 13, 9) : '')
  );
}

/** Thrown up at its own speed, pulled down like the others. `age` runs from 0 to 1. */
const thrown = (aside: number, speed: number, age: number): Point => [
  80 + aside * (0.35 + 0.65 * age),
  96 - speed * age + speed * 1.05 * age * age,
];

/**
 * Both terms of the height in thrown scale with speed, so all drops peak together at an age of
 * about 0.48 and differ in how high they get: 360 rises about 86, 210 just 50.
 */
const DROPS: [aside: number, speed: number, radius: number][] = [
  [-66, 210, 5],
  [-44, 300, 6.5],
  [-20, 360, 5],
  [12, 340, 7],
  [38, 290, 5.5],
  [62, 230, 6.5],
];

/** The crown: its points lean outwards, its foot stays narrow. */
function crownOf(half: number, height: number): string {
  // Even points are tips and odd ones the dips between them. With half at 54 the outermost tip
  // lies 67.5 from the middle, at 0.65 of the height, while the foot reaches 37.8.
  const points = Array.from({ length: 11 }, (_, i): Point => {
    const along = i / 5 - 1;
    const isTip = i % 2 === 0;
    const reach = isTip ? 1.25 : 0.85;
    return [80 + along * half * reach, 97 - height * (isTip ? 1 - 0.35 * along * along : 0.45)];
  });
  const [left, right] = [80 - half * 0.7, 80 + half * 0.7];
  // The curve's own opening move is cut off up to its first C, so it carries on from the left
  // side. Left in, it would start a second outline and the fill would break.
  return `M${left} 97Q${left} ${97 - height * 0.3} ${points[0].join(' ')}${curveThrough(points, false, 0.6).replace(/^M[^C]*/, '')}Q${right} ${97 - height * 0.3} ${right} 97Z`;
}

/** Opens, tears into drops and falls back. */
function drawSplash(share: number): string {
  // The clamp matters: past an age of about 0.89 the sine would turn negative, and a negative
  // number to the power 0.8 is NaN, which would spoil the path.
  const age = lerp(0.16, 0.94, share);
  const height = 70 * Math.sin(Math.PI * Math.min(1, age * 1.12)) ** 0.8;
  const half = lerp(20, 54, age);
  const drops = DROPS.map(([aside, speed, radius]) => {
    const [x, y] = thrown(aside, speed, age);
    const size = radius * (1 - 0.35 * age);
    const shine = circle(x + size * 0.3, y - size * 0.3, size * 0.35, FOAM);
    return y > 94 ? '' : circle(x, y, size, WATER, WATER_LINE, 2) + shine;
  });
  const crown =
    inked(crownOf(half, height), WATER, 2, WATER_LINE) +
    filled(crownOf(half * 0.7, height * 0.6), FOAM, 0.85);
  return (
    ellipse(80, 96, half + 20, 4, FOAM, 0.8 * (1 - age * 0.6)) + (height > 6 ? crown : '') + drops.join('')
  );
}

/** Flies to the right: round in front, torn behind. */
function drawWaterBall(phase: number): string {
  // The nose at 36,20 has no wobble in it, so the front holds still while the belly and the torn
  // tail flutter.
  const wobble = sine(phase) * 2;
  const body = `M36 20C36 ${28 + wobble} 29 ${32 + wobble} 22 32C13 32 10 ${27 - wobble} 2 ${27 + wobble}
    C7 24 7 22 ${1 + wobble} ${19 - wobble}C8 18 8 15 5 ${11 - wobble}C13 13 15 8 22 8C29 ${8 - wobble} 36 ${12 - wobble} 36 20Z`;
  return (
    inked(body, WATER, 2.2, WATER_LINE) +
    filled(`M33 23C30 30 20 31 13 ${26 + wobble}C20 27 28 27 33 23Z`, '#3f9ccb') +
    ellipse(26, 15, 5, 3.4, FOAM) +
    circle(17, 14 + wobble * 0.4, 1.8, FOAM)
  );
}

const HEART =
  'M15 27C9 22 2 16 2 9.500C2 5 5.500 2 9 2C11.800 2 14 3.500 15 6C16 3.500 18.200 2 21 2C24.500 2 28 5 28 9.500C28 16 21 22 15 27Z';
const BLOOD = '#e4483f';

/** What a foe has left, and what it has just lost. */
const drawHeart = (isLost: boolean): string =>
  isLost
    ? inked(HEART, '#8d97a0', 2.6) + stroked('M15 6L11 12L18 16L14 25', '#2a3238', 2.6)
    : inked(HEART, BLOOD, 2.6) + ellipse(9, 8, 3, 2.2, lightOf(BLOOD, 0.65));

/** Steel on something hard: a star that bursts and goes out. */
function drawSpark(share: number): string {
  // The rays reach furthest, 38, at a share of 0.25. From 0.75 on the clamp holds the outer radius
  // at 16 instead of letting the sine go below zero.
  const [near, far] = [6 + 16 * share, 16 + 22 * Math.sin(Math.PI * Math.min(1, 0.25 + share))];
  const rays = Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [cosine(i / 8 + 0.04), sine(i / 8 + 0.04)];
    const reach = i % 2 ? far * 0.7 : far;
    return `M${40 + near * x} ${40 + near * y}L${40 + reach * x} ${40 + reach * y}`;
  }).join('');
  return (
    stroked(rays, '#1b2230', 8 - 4 * share) +
    stroked(rays, '#fff3b8', 5 - 2.5 * share) +
    sparkle(40, 40, 16 * (1 - share))
  );
}

/**
 * The heart's states follow the order of the list: 0 is whole, 1 is lost. Margins hold what leaves
 * the size: the glow of the can reaches 91 in a width of 80, within its 16.
 */
export const PLAY_THINGS = {
  CUORE: states(30, 30, [drawHeart(false), drawHeart(true)], { detail: 1.5 }),
  SCINTILLA: { size: [80, 80], animations: { 0: motion(5, 0.4, drawSpark) }, margin: 4 },
  POWERUP: { size: [80, 120], animations: { 0: cycle(6, 0.9, drawPowerUp) }, margin: 16 },
  DKCOIN: { size: [60, 60], animations: { 0: cycle(6, 0.8, drawCoin) }, margin: 4 },
  SPLASH: { size: [160, 100], animations: { 0: motion(6, 0.5, drawSplash) }, margin: 10 },
  WATERBALL: { size: [40, 40], animations: { 0: cycle(3, 0.2, drawWaterBall) }, margin: 4 },
} satisfies Record<string, Picture>;
