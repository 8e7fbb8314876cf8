// What stands and hangs in the laboratories' lobby. Origin: top left of each thing's box.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { lerp, sine } from '../../core/geometry.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawShutLocker } from '../lockers.ts';
import { FLASK_SIGN } from './lab-doors.ts';

/**
 * Draws the objects of the lobby as strings of shapes, from the bent elevator doors to the sign.
 * Those that move take a phase and compute a whole frame from it, keeping nothing between calls;
 * lab-hall.ts passes these functions to `cycle` and calls the still ones directly. Where a drawing
 * has several layers they are listed from back to front, so the order of the parts decides what
 * covers what.
 */
const STEEL = '#a9a0bc';
const SLIME = '#8fd24a';
const SLIME_LINE = '#2f5a3c';
const CREAM = '#f4eacb';

/** 200 x 430: two leaves that something has bent from below, and no elevator. Only its cables move. */
export function drawElevatorShaft(phase: number): string[] {
  // The upper end is fixed at y 30, the lower bend takes 0.4 of the sway and the tip all of it, so
  // a cable swings from its top. The offset of 0.21 keeps the four from moving as one.
  const cables = [64, 88, 112, 132].map((x, i) => {
    const sway = 7 * sine(phase + i * 0.21);
    const long = [260, 330, 214, 300][i];
    return `M${x} 30C${x} 110 ${x + sway * 0.4} ${long - 80} ${x + sway} ${long}`;
  });
  // Loose strands on the first and third cable. They repeat those cables' numbers and must stay in
  // step with them: the second entry here has an offset of 0.42, which is 2 * 0.21, and the length
  // 214. Change a cable alone and its strands float beside it.
  const frayed = [64, 112].map((x, i) => {
    const [endX, endY] = [x + 7 * sine(phase + i * 0.42), [260, 214][i]];
    return `M${endX} ${endY}l-6 14M${endX} ${endY}l1 17M${endX} ${endY}l8 12`;
  });
  const leaf = 'M0 0L46 0L46 150C46 176 26 184 34 214C40 240 30 262 14 302L0 316Z';
  // One outline serves both leaves. The left one covers 24 to 70, the mirrored one starts at 176,
  // which is 200 - 24, and reaches back to 130. That leaves 60 px open at the top, and more below,
  // where the leaf is bent away.
  const door = (mirror: boolean) =>
    placed(
      mirror ? 176 : 24,
      46,
      furniture(leaf, STEEL) +
        filled('M0 0L14 0L14 290L0 314Z', shadowOf(STEEL, 0.3)) +
        stroked('M30 16L30 130M22 210C24 226 20 240 14 256', lightOf(STEEL, 0.55), 3.4),
      {
        mirror,
      },
    );
  const shaft =
    filled('M6 378L194 378L200 392L0 392Z', '#6f5a78') +
    linedBox(2, 4, 196, 374, '#7d6a94', 6) +
    box(5, 7, 14, 368, shadowOf('#7d6a94', 0.3), { radius: 4 }) +
    linedBox(22, 30, 156, 346, '#38284e', 3) +
    box(24, 32, 152, 70, '#211534', { opacity: 0.7 }) +
    [130, 220, 310].map((y) => box(28, y, 144, 5, '#594572')).join('');
  // The same path twice: the dark stroke of 8 outlines the brown one of 3.6.
  const hanging =
    stroked(cables.join(''), '#160d24', 8) +
    stroked(cables.join(''), '#b59a7c', 3.6) +
    stroked(frayed.join(''), '#e0c9a0', 2.4);
  const doors =
    door(false) +
    door(true) +
    linedBox(70, 10, 60, 15, '#2c1d40', 4) +
    circle(86, 17.5, 3.4, '#6a4a5a') +
    circle(100, 17.5, 3.4, '#ff5a5a') +
    circle(114, 17.5, 3.4, '#6a4a5a');
  // Back to front: the cables hang before the shaft's dark inside and pass behind the doors.
  return [shaft, hanging, doors];
}

/** 100 x 130, by one corner. */
export function drawTornNotice(phase: number): string {
  const lift =
    linedBox(-17, -24, 34, 44, '#dfe6ea', 3) +
    stroked('M0 -24L0 20', outlineOf(STEEL), 2.6) +
    filled('M-9 -34L-3 -28L-15 -28ZM9 -28L15 -34L3 -34Z', '#7a6a96');
  // The lift's picture comes first and the red stroke after it, so that the stroke crosses it out.
  const sheet =
    furniture('M-4 -4L74 -4L76 60L62 74L66 92L40 88L28 98L-2 94Z', CREAM) +
    filled('M-4 -4L14 -4L14 96L-2 94Z', shadowOf(CREAM, 0.18)) +
    placed(38, 46, placed(0, 4, lift, { scale: 0.9 }) + stroked('M-28 32L28 -28', '#d23f5c', 8)) +
    filled('M62 74L76 60L66 92Z', shadowOf(CREAM, 0.3));
  // The sheet's origin is close to the pin, and the turn swings it about that point. The pin is
  // drawn outside the turned group and stays still.
  return (
    placed(14, 16, sheet, { turn: 14 + 4 * sine(phase) }) +
    circle(16, 17, 6, '#d23f5c', outlineOf('#d23f5c'), 2) +
    circle(18, 15, 1.8, '#ffd0d8')
  );
}

/** Grass has taken the top floor. */
export const drawGrassyLockers = (): string[] => [
  ...drawShutLocker({ width: 160, colour: '#8d86a8' }),
  furniture('M4 8C20 -8 50 -14 84 -10C120 -12 146 -6 156 8Z', '#7a5a4a', 1.8) +
    [12, 28, 44, 58, 76, 92, 108, 124, 142]
      .map((x, i) =>
        placed(
          x,
          -2 - (i % 3) * 3,
          drawLeaf(26 + (i % 3) * 8, 5, (i % 2 ? 1 : -1) * (8 + i), i % 2 ? '#7fb04f' : '#5f9648'),
        ),
      )
      .join('') +
    filled('M84 16L150 16L150 322L118 322Z', '#fff3c4', 0.24) +
    stroked('M18 96C30 92 40 100 52 94M20 250C34 246 44 254 60 248', '#e9e2ee', 3, 0.5),
];

/** Flat at the top, 180 x 70; rings spread where the last drop fell. */
export function drawPuddle(phase: number): string {
  // Outside the range from 0 to 1 there is no ring, which also keeps radii and opacity from going
  // negative. At phase 0.5 the two calls below have ages 0.16 and 0.4: one ring 16.3 px in half
  // width at opacity 0.84, the other 28.8 at 0.60.
  const ring = (age: number) =>
    age > 0 && age < 1
      ? `<ellipse cx="92" cy="34" rx="${8 + age * 52}" ry="${3 + age * 11}" fill="none" stroke="#efffc0" stroke-width="3" opacity="${(1 - age).toFixed(2)}"/>`
      : '';
  // The factor 2.4 lets the fall end well before the cycle does. At phase 1/6 the drop is at -24,
  // at 1/3 at 12, and from about 0.4 it has passed 26 and is no longer drawn.
  const drop = lerp(-60, 30, phase * 2.4);
  return (
    inked(
      'M2 40C0 24 30 18 62 20C84 12 128 14 142 22C172 22 184 36 176 48C168 62 120 66 84 64C40 68 4 60 2 40Z',
      SLIME,
      2.6,
      SLIME_LINE,
    ) +
    filled('M2 40C2 30 16 24 36 21C24 32 30 52 64 64C34 66 4 58 2 40Z', shadowOf(SLIME, 0.3)) +
    ellipse(130, 30, 22, 5, '#efffc0', 0.9) +
    ellipse(60, 50, 7, 4, '#c9f08a') +
    ellipse(116, 52, 5, 3, '#c9f08a') +
    ring(phase - 0.34) +
    ring(phase - 0.1) +
    (drop < 26
      ? filled(
          `M92 ${drop - 12}C100 ${drop} 99 ${drop + 8} 92 ${drop + 8}C85 ${drop + 8} 84 ${drop} 92 ${drop - 12}Z`,
          '#b6ec6a',
        )
      : '')
  );
}

/**
 * The bars do not move, so their string is built once and shared by all frames. The numbers are
 * the middles of the bars.
 */
const BARS = [34, 68, 102, 136, 170, 204].map((x) => linedBox(x - 3, 4, 7, 20, '#8d86a8', 1)).join('');

/** 240 x 30 in the ceiling; what hangs from its edge is not water. */
export function drawGrate(phase: number): string {
  const drops = [40, 92, 150, 206].map((x, i) => {
    // The remainder brings a drop back to its start, so the cycle closes without a jump of its
    // own. At phase 0 the four ages are 0, 0.27, 0.54 and 0.81, and they never fall together.
    const age = (phase + i * 0.27) % 1;
    // From 8 px to nearly 30. The tip hangs 28 px lower still, so it leaves the 30 px box, and the
    // picture needs a margin.
    const long = 8 + age * 22;
    return filled(
      `M${x - 7} 26C${x - 3} ${26 + long * 0.5} ${x - 6} ${26 + long} ${x} ${28 + long}C${x + 6} ${26 + long} ${x + 3} ${26 + long * 0.5} ${x + 7} 26Z`,
      SLIME,
    );
  });
  // The drops go first: the frame and the slime along its edge then hide their flat tops at y 26.
  return (
    drops.join('') +
    linedBox(0, 0, 240, 28, '#6d5f88', 4) +
    box(10, 5, 220, 18, '#231735', { radius: 2 }) +
    BARS +
    filled('M2 24C30 20 60 30 96 25C130 21 170 31 238 24L238 30L2 30Z', SLIME)
  );
}

/** One hinge has held. */
export const drawOpenGrate = (): string =>
  linedBox(0, 0, 240, 28, '#6d5f88', 4) +
  box(10, 5, 220, 22, '#160d24', { radius: 2 }) +
  filled('M20 24C50 30 60 44 66 24C100 28 120 60 128 24C170 28 190 40 220 24Z', SLIME) +
  placed(
    14,
    24,
    linedBox(0, 0, 26, 178, '#6d5f88', 4) +
      [24, 52, 80, 108, 136].map((y) => linedBox(5, y, 16, 7, '#8d86a8', 1)).join('') +
      filled('M2 170C8 176 6 196 13 198C20 196 18 176 24 170Z', SLIME),
    { turn: -7 },
  );

/** 200 x 110: flask, book, and the way. */
export const drawLabSign = (): string =>
  stroked('M40 2L40 18M160 2L160 18', '#5d4a72', 5) +
  linedBox(4, 14, 192, 92, '#4a3a68', 10) +
  box(8, 18, 184, 5, '#a08cc0', { radius: 2.5 }) +
  linedBox(18, 30, 164, 62, CREAM, 7) +
  placed(46, 62, FLASK_SIGN) +
  placed(
    96,
    62,
    filled(
      'M0 -14C-8 -20 -20 -20 -27 -15L-27 14C-20 9 -8 9 0 15C8 9 20 9 27 14L27 -15C20 -20 8 -20 0 -14Z',
      '#7a4f9c',
    ) + stroked('M0 -12L0 13', CREAM, 3),
  ) +
  filled('M134 54L150 54L150 44L172 61L150 78L150 68L134 68Z', '#39b0a4');
