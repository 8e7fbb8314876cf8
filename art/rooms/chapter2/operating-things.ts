// What stands in the operating room. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import type { Locker } from '../lockers.ts';
import { SKULL, TORN_SHEET } from './cabinet-contents.ts';

/**
 * The base tone for stands, beams and the monitor's arm. Shadows and outlines are derived from it,
 * so they follow a change.
 */
const STEEL = '#a9bcc2';
const WHITE = '#f4f1e6';
/**
 * The mattress of the operating table, including its shaded end and the lighter pillow.
 */
const GREEN = '#5fa88a';

// The X-ray machine

const TREFOIL = [0, 120, 240]
  .map((turn) =>
    placed(0, 0, filled('M-4 -5L-9 -17A19 19 0 0 1 9 -17L4 -5A6 6 0 0 0 -4 -5Z', '#2a2f38'), { turn }),
  )
  .join('');

/** The bed is empty. The sheet still shows where somebody lay, and how many arms he had. */
export function drawXray(): string {
  // Painted from back to front. The pale beam leaves the head at 110 and widens down to 214; the
  // mattress is painted later and covers its end, so the light seems to fall on the bed. The bed's
  // legs start at 240 but the board over them reaches 244, which hides the joint. The warning
  // triangle carries TREFOIL at two thirds of its size.
  return (
    placed(100, 336, contactShadow(104)) +
    linedBox(8, 312, 60, 18, '#6d8490', 4) +
    linedBox(24, 6, 28, 308, STEEL, 5) +
    box(26, 8, 9, 304, shadowOf(STEEL, 0.3)) +
    linedBox(46, 52, 74, 18, STEEL, 4) +
    furniture('M100 40L176 40L182 84L164 104L112 104L94 84Z', WHITE, 2.2) +
    filled('M100 40L116 40L118 103L112 104L94 84Z', shadowOf(WHITE, 0.26)) +
    box(118, 100, 40, 10, '#22303c', { radius: 2 }) +
    filled('M120 110L156 110L180 214L96 214Z', '#d9f7a0', 0.34) +
    linedBox(136, 50, 34, 26, '#17333c', 4) +
    stroked('M141 63L148 63L151 55L156 71L160 63L166 63', '#8ff27a', 2.4) +
    furniture('M8 108L64 108L36 156Z', '#f2c53a', 2.2) +
    placed(36, 128, TREFOIL, { scale: 0.66 }) +
    linedBox(76, 240, 16, 86, STEEL, 3) +
    linedBox(164, 240, 16, 86, STEEL, 3) +
    linedBox(62, 226, 134, 18, '#7f98a2', 4) +
    furniture('M60 214C66 206 190 206 198 214L198 228L60 228Z', '#9fd0d2', 2) +
    filled('M60 214C64 210 74 209 84 208L84 227L60 227Z', shadowOf('#9fd0d2', 0.3)) +
    furniture('M166 202C172 196 194 196 197 204L197 214L166 214Z', '#fffdf2', 1.8) +
    stroked('M92 218C104 214 112 222 124 217C136 213 144 221 156 217', '#6fa5aa', 2.4) +
    linedBox(70, 320, 28, 10, '#6d8490', 3) +
    linedBox(158, 320, 28, 10, '#6d8490', 3)
  );
}

// The steel cabinet

const GLOVES =
  furniture(
    'M-12 0L-13 -16C-20 -20 -18 -26 -12 -24L-11 -40L-6 -41L-5 -28L-3 -44L2 -44L3 -28L6 -41L11 -39L9 -22L10 0Z',
    '#8fc9a8',
    1.8,
  ) + filled('M-12 0L-13 -16C-20 -20 -18 -26 -12 -24L-11 -40L-8 -41L-6 -1Z', '#5c9a84');

/**
 * A dark stroke of 6 under a light one of 2.8 gives the blades a rim of 1.6. The rings have no
 * fill, so whatever lies behind shows through them.
 */
const SCISSORS =
  stroked('M-8 0L5 -30M8 0L-5 -30', '#3a4854', 6) +
  stroked('M-8 0L5 -30M8 0L-5 -30', '#e3eaec', 2.8) +
  circle(-9, 5, 6, 'none', '#d9564a', 3.4) +
  circle(9, 5, 6, 'none', '#d9564a', 3.4);

/**
 * The width of 130 has to match the size given for this cabinet in operating-room.ts. Gloves and
 * skull stand at 103 and 217, the heights used for the staff lockers too. The second glove is the
 * first one mirrored. The torn sheet is kept under find, apart from the fixed contents.
 */
export const CABINET = {
  style: {
    width: 130,
    colour: '#b9c9ce',
    sticker:
      linedBox(-11, -11, 22, 22, '#d9564a', 3) +
      filled('M-3 -8L3 -8L3 -3L8 -3L8 3L3 3L3 8L-3 8L-3 3L-8 3L-8 -3L-3 -3Z', '#fffdf2'),
  },
  inside:
    placed(44, 103, GLOVES) +
    placed(68, 103, GLOVES, { mirror: true }) +
    placed(96, 91, SCISSORS) +
    placed(50, 217, SKULL, { scale: 1.3 }) +
    linedBox(30, 276, 70, 40, '#8fb4c6', 4) +
    box(38, 284, 54, 8, '#fffbe8'),
  find: placed(92, 194, TORN_SHEET, { scale: 1.1, mirror: true, turn: 4 }),
} satisfies Locker;

// The table

/** Five straps. One for each arm, one for each leg, one for whatever comes next. */
export function drawOperatingTable(): string {
  const green = GREEN;
  // The x is the strap's left edge at the top. It starts 16 wide at 62 on the mattress and hangs
  // to 118, past the metal frame's lower edge at 92, where it is 10 wide. The darker strip follows
  // the left edge, and the buckle at 98 goes on last.
  const strap = (x: number) =>
    furniture(`M${x} 62L${x + 16} 62L${x + 16} 86L${x + 12} 118L${x + 2} 118L${x} 86Z`, '#a8683a', 1.8) +
    filled(`M${x} 62L${x + 5} 62L${x + 6} 118L${x + 2} 118L${x} 86Z`, '#744527') +
    linedBox(x + 1, 98, 13, 10, '#e6c06a', 2);
  // Size is fixed, so the fallen leaves differ by place, turn and colour alone.
  const leaf = (x: number, y: number, turn: number, colour: string) =>
    placed(x, y, drawLeaf(26, 8, turn, colour));
  // The foot and column come first, then the metal frame, and the mattress overlaps the frame's
  // upper edge by 2. The straps have to follow both, since they lie across the mattress and hang
  // down in front of the frame. Leaves come after the straps, and one of them lies at 194, on the
  // foot.
  return (
    placed(130, 196, contactShadow(120)) +
    furniture('M72 176L188 176L206 194L54 194Z', '#7f98a2', 2.2) +
    filled('M72 176L100 176L96 194L54 194Z', shadowOf('#7f98a2', 0.32)) +
    linedBox(112, 88, 36, 90, STEEL, 4) +
    box(114, 90, 12, 86, shadowOf(STEEL, 0.32)) +
    linedBox(106, 120, 48, 10, '#7f98a2', 3) +
    linedBox(8, 76, 244, 16, STEEL, 4) +
    box(11, 78, 238, 3, '#ffffff', { radius: 1.5 }) +
    furniture('M6 60C12 52 244 50 254 60L254 78L6 78Z', green, 2.2) +
    filled('M6 60C10 55 30 54 62 53L62 77L6 77Z', shadowOf(green, 0.32)) +
    stroked('M150 56L244 57', lightOf(green, 0.5), 3) +
    furniture('M206 44C214 36 246 38 250 48L252 59L204 58Z', lightOf(green, 0.25), 2) +
    strap(34) +
    strap(86) +
    strap(158) +
    leaf(66, 56, 78, '#b98a4a') +
    leaf(128, 54, -70, '#a8743c') +
    leaf(140, 55, 64, '#c9a25a') +
    leaf(222, 194, 80, '#b98a4a') +
    stroked('M88 180L80 168M170 180L178 168', '#33444f', 5)
  );
}

// The monitor

const SCREEN = { x: 14, y: 48, width: 192, height: 132 };

/**
 * Everything here is independent of the phase. The bracket on top starts at -16, above the
 * picture, and the casing is painted over its lower end so that no gap shows under the arm.
 */
function drawMonitorBody(): string {
  // The same rectangle places the moving contents in drawBigMonitor, so glass and picture shift
  // together.
  const { x, y, width, height } = SCREEN;
  return (
    linedBox(92, -16, 36, 22, '#7f98a2', 5) +
    linedBox(2, 36, 216, 158, WHITE, 12) +
    box(4, 38, 22, 154, shadowOf(WHITE, 0.24), { radius: 10 }) +
    box(x, y, width, height, '#12303a', { radius: 5, line: '#22303c', width: 2.5 }) +
    linedBox(70, 194, 80, 16, '#7f98a2', 5) +
    circle(204, 187, 3, '#8fd64a') +
    box(60, 184, 50, 4, '#9fb3b4', { radius: 2 })
  );
}
/**
 * Built once and reused as it is by every frame of the animation.
 */
const MONITOR = drawMonitorBody();
/** Up to the ceiling and beyond the picture. */
const ARM =
  stroked('M110 -224L110 40', outlineOf(STEEL), 18) +
  stroked('M110 -224L110 40', STEEL, 13) +
  stroked('M106 -224L106 40', '#e9f1f2', 3);

/** It shows whoever lay here last: a heart in a flower pot, and it still beats. */
export function drawBigMonitor(phase: number): Piece[] {
  // Max cuts off the negative half of the wave, so the heart swells to at most 1.12, returns to 1
  // and rests there before the next beat. Doubling the phase makes it run twice as fast as the
  // trace on the right.
  const beat = 1 + 0.12 * Math.max(0, sine(phase * 2));
  const { x, y, width } = SCREEN;
  // The spike's left edge travels to the right with the phase: 98 at 0, 142 at 0.5.
  const at = x + 84 + phase * 88;
  // Drawn around the origin, which keeps it in place while it is scaled. Its tip lies 20 below; at
  // the largest beat that becomes 22.4, so it ends at 126.4 and stays clear of the pot's rim at
  // 128.
  const heart = 'M0 20C-30 -2 -24 -26 -10 -26C-3 -26 0 -20 0 -16C0 -20 3 -26 10 -26C24 -26 30 -2 0 20Z';
  // A flat line at 84 with one spike that rises to 70, drops to 100, rises to 62 and is back after
  // 16. The ends are fixed and only the spike moves.
  const wave = `M${x + 80} 84L${at} 84L${at + 4} 70L${at + 8} 100L${at + 12} 62L${at + 16} 84L${x + width - 8} 84`;
  // Arm and casing are separate, unchanging pieces, and only the third depends on the phase. In it
  // the pot follows the heart, the readings sit below the trace, and the faint reflection is last,
  // so it covers everything on the screen.
  return [
    ARM,
    MONITOR,
    placed(x + 42, y + 56, filled(heart, '#ff6f5e'), { scale: round(beat) }) +
      filled(
        `M${x + 24} ${y + 80}L${x + 60} ${y + 80}L${x + 56} ${y + 110}L${x + 28} ${y + 110}Z`,
        '#4fa89a',
      ) +
      placed(
        x + 42,
        y + 34,
        drawLeaf(20, 6, -36, '#8ff27a', { lined: false }) + drawLeaf(20, 6, 34, '#8ff27a', { lined: false }),
      ) +
      stroked(wave, '#8ff27a', 3) +
      [112, 126, 140]
        .map((line, i) => box(x + 84, line, [84, 62, 74][i], 5, '#3f7f88', { radius: 2.5 }))
        .join('') +
      filled(`M${x} 150L${x + 62} ${y}L${x + 98} ${y}L${x + 34} 180L${x} 180Z`, '#ffffff', 0.07),
  ];
}

// The safe

const NOTES = [0, 1, 2, 3]
  .map(
    (i) =>
      linedBox(34 - (i % 2) * 3, 84 - i * 10, 44, 9, i % 2 ? '#9fcf9a' : '#86bd88', 1) +
      box(50 - (i % 2) * 3, 85 - i * 10, 10, 7, '#f2e3a8'),
  )
  .join('');

/**
 * A larger dark blade under a smaller light one forms the outline, and the handle repeats this
 * with strokes of 8 and 4. The star at the end is a glint on the blade.
 */
const SCALPEL =
  filled('M0 0L32 -14L38 -12C34 -2 22 4 6 6Z', '#22303c') +
  filled('M3 0L32 -12L35 -11C31 -3 20 2 7 4Z', '#eaf3f5') +
  stroked('M-26 10L4 1', '#22303c', 8) +
  stroked('M-26 10L4 1', '#8fb4c6', 4) +
  filled('M30 -30L33 -21L42 -18L33 -15L30 -6L27 -15L18 -18L27 -21Z', '#fffbe0');

/**
 * The state chooses between two quite different drawings: a closed front with a dial, or an open
 * box that serves both 'full' and 'money'.
 */
export function drawSafe(state: 'shut' | 'full' | 'money'): string {
  const grey = '#6f8790';
  // Twelve ticks, 30 degrees apart, are drawn upright and then turned around the dial's centre at
  // 60, 58. They start 27 from the centre and point inwards. Every third is 7 long instead of 4,
  // which puts the long ones at 0, 90, 180 and 270 degrees.
  const ticks = Array.from({ length: 12 }, (_, i) =>
    placed(60, 58, box(-1.2, -27, 2.4, i % 3 ? 4 : 7, '#f4f1e6'), { turn: i * 30 }),
  );
  // The closed safe returns here, so everything below may take the door to be open.
  if (state === 'shut') {
    // The dial is layered: dark disc, ticks, then the knob of radius 16 and its red pointer. The
    // ticks end at least 20 from the centre and so stay visible around the knob.
    return (
      linedBox(3, 3, 114, 114, '#8fa5ad', 6) +
      linedBox(12, 12, 96, 96, grey, 4) +
      box(14, 14, 22, 92, shadowOf(grey, 0.28)) +
      circle(60, 58, 30, '#33444f', '#1b2830', 2.5) +
      ticks.join('') +
      circle(60, 58, 16, '#b9c9ce', '#33444f', 2.5) +
      stroked('M60 58L67 46', '#d9564a', 4) +
      linedBox(92, 46, 10, 26, '#d9b15f', 3) +
      [18, 102].flatMap((x) => [18, 102].map((y) => circle(x, y, 2.6, '#b9c9ce'))).join('')
    );
  }
  // The notes are in both open states; only the scalpel depends on 'full'. It comes after the
  // notes and lies over them. The open door reaches 132, beyond the picture's width of 120, which
  // the margin of 16 in operating-room.ts allows for.
  return (
    linedBox(3, 3, 114, 114, '#8fa5ad', 6) +
    box(12, 12, 96, 96, '#23343c', { line: '#16232a', width: 2.5 }) +
    box(14, 14, 18, 92, '#16232a') +
    box(12, 93, 96, 6, '#8fa5ad') +
    placed(0, 0, NOTES) +
    (state === 'full' ? placed(66, 40, SCALPEL, { scale: 1.05 }) : '') +
    furniture('M108 10L132 2L132 118L108 110Z', grey, 2.2) +
    filled('M108 10L116 7L116 113L108 110Z', lightOf(grey, 0.3)) +
    ellipse(124, 58, 5, 13, '#b9c9ce')
  );
}

// The plant

/** Lonely. It leans towards whoever comes near, and hopes. */
export function drawLonelyPlant(phase: number): string {
  // At most 5 to either side. Head, stem and upper leaves all take their movement from this one
  // value, so they can't drift apart.
  const lean = sine(phase) * 5;
  const pot = '#d98a5c';
  // The absolute value lowers the head on both sides of the swing. Leaning by 5 puts it at 27, 48;
  // leaning by -5 at 17, 48; upright it is at 22, 46.
  const head: [number, number] = [22 + lean, 46 + Math.abs(lean) * 0.4];
  // The root is fixed at 64, 152 and the tip follows the head, 14 to the right of its centre and
  // hidden behind the flower. The upper control point takes only 0.3 of the lean, so the stem
  // bends more at the top than at the bottom.
  const stem = `M64 152C66 108 ${58 + lean * 0.3} 60 ${head[0] + 14} ${head[1]}`;
  // Nine petals at 40 degrees close the full circle. Each has its own dark oval behind it, 2
  // larger on every side, so the outlines show between neighbours.
  const petals = Array.from({ length: 9 }, (_, i) =>
    placed(0, 0, ellipse(0, -20, 7.5, 12, '#22303c') + ellipse(0, -20, 5.5, 10, '#f7d86a'), { turn: i * 40 }),
  );
  // The disc covers the inner ends of the petals and so must be drawn after them.
  const face =
    circle(0, 0, 15, '#a8683a', '#22303c', 2.4) +
    ellipse(-6, -3, 2.4, 3.4, '#22303c') +
    ellipse(4, -3, 2.4, 3.4, '#22303c') +
    stroked('M-7 6Q-1 2 5 6', '#22303c', 2.2);
  // The pot comes after stem and leaves, and its rim from 146 to 162 hides the root. Only the
  // upper pair of leaves sways; the lower pair keeps its angle. Petals and face are turned as one,
  // between -19 and -9 degrees, so the flower tilts with its lean.
  return (
    placed(60, 224, contactShadow(48)) +
    stroked(stem, '#22303c', 10) +
    stroked(stem, '#6fae4a', 5.5) +
    placed(64, 120, drawLeaf(54, 14, -62 + lean, '#5fa348') + drawLeaf(46, 13, 58 + lean, '#4f9a55')) +
    placed(62, 150, drawLeaf(50, 14, -48, '#4f9a55') + drawLeaf(54, 14, 50, '#6fae4a')) +
    placed(head[0], head[1], petals.join('') + face, { turn: -14 + lean }) +
    furniture('M30 158L94 158L86 222L38 222Z', pot, 2.2) +
    filled('M31 158L50 158L54 221L38 221Z', shadowOf(pot, 0.34)) +
    furniture('M25 146L99 146L97 162L27 162Z', lightOf(pot, 0.2), 2.2) +
    linedBox(50, 178, 26, 18, '#fffbe8', 2) +
    words(63, 192, '?', { size: 14, colour: '#8a4f39' })
  );
}
