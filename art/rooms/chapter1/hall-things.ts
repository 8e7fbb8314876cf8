// What the player can use in the entrance hall. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  linedBox,
  placed,
  type Stops,
  stroked,
  words,
} from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawFigure, FIGURE_SCALE } from '../../figure/figure.ts';
import type { Pose } from '../../figure/pose.ts';
import { fluffy } from '../../nature/fluff.ts';
import { drawBush, drawLeaf } from '../../nature/foliage.ts';
import { WALL_FOOT } from './hall-set.ts';

/**
 * A little darker than the cream of the wall set. Teal and wine tell the two ways out apart: teal
 * for the services, wine for the staff.
 */
const CREAM = '#f4eacb';
const TEAL = '#2f7f79';
const WINE = '#9c3f52';

/** An expensive vase, cracked soil, and a palm that somebody forgot to water. */
export function drawHalfDryPlant(): string {
  const vase = '#3f7f9a';
  const leaf = (length: number, angle: number, colour: string, curl: number) =>
    drawLeaf(length, 12, angle, colour, { curl });
  const stem = 'M60 142C58 110 64 92 60 70';
  // Painted from back to front: the dry lower leaves, the stem over their bases, the greener
  // leaves, then the vase. The vase's collar spans 134 to 148 and hides where the stem ends at
  // 142.
  return (
    placed(60, 222, contactShadow(46)) +
    placed(60, 100, leaf(56, -100, '#b99a4e', -0.5) + leaf(54, 96, '#a98443', 0.5)) +
    stroked(stem, '#3f4a2c', 11) +
    stroked(stem, '#8a9a52', 6) +
    placed(60, 84, leaf(62, -54, '#7fa04c', -0.2) + leaf(62, 50, '#5f9c52', 0.2)) +
    placed(60, 74, leaf(76, -20, '#4f9a55', -0.1) + leaf(70, 18, '#6aa84f', 0.12)) +
    furniture('M22 142L98 142C112 172 100 208 84 220L36 220C20 208 8 172 22 142Z', vase, 2.2) +
    filled('M23 143L44 143C34 172 38 206 50 219L37 219C21 207 10 172 23 143Z', shadowOf(vase, 0.36)) +
    filled('M14 166C40 176 80 176 106 166L106 178C80 188 40 188 14 178Z', '#f2d9a0') +
    filled('M14 166C20 168 28 170 36 171L36 183C28 182 20 180 14 178Z', '#b99b62') +
    stroked('M86 150C94 164 96 178 94 190', '#a9d6e0', 4, 0.8) +
    furniture('M16 134L104 134L101 148L19 148Z', lightOf(vase, 0.25), 2) +
    filled('M26 136L94 136L92 142L28 142Z', '#6b4a3c') +
    stroked('M44 136L50 142M66 137L60 142M80 136L84 141', '#3f2a2a', 1.8)
  );
}

/** The company's name. The small line below it says more than it should. */
export function drawLettering(): string {
  // Drawn twice: a pale copy, shifted by 2 and 3, serves as the shadow and has to come first.
  const name = (colour: string) => words(100, 62, 'ZIDAVEZ', { size: 43, spacing: 2, colour });
  const rule = 'IN + PLANT = IMPLANT';
  return (
    placed(2, 3, name('#a9bfa2')) +
    name('#27685c') +
    placed(158, 26, drawLeaf(24, 7, 40, '#3f9c5a', { lined: false })) +
    placed(158, 26, drawLeaf(18, 6, -30, '#5fb068', { lined: false })) +
    box(10, 74, 180, 2.5, '#27685c') +
    words(100, 96, rule, { size: 15.5, spacing: 0.8, colour: '#3f6f66', weight: 600 })
  );
}

/** Takes numbers for a queue that never comes. While it prints, everything on it is busy. */
export function drawTicketMachine(printing?: number): Piece[] {
  const red = '#e2604a';
  // Two columns and three rows: the remainder picks the column, the halved index the row. Key 5
  // lands at 82 + 13 = 95 and 58 + 28 = 86.
  const keys = Array.from({ length: 6 }, (_, i) =>
    box(82 + (i % 2) * 13, 58 + Math.floor(i / 2) * 14, 10, 10, '#ffe9c2', { radius: 2.5 }),
  );
  const foot =
    placed(60, 294, contactShadow(52)) +
    linedBox(22, 280, 78, 13, '#4a5a68', 6) +
    furniture('M42 124L80 124L80 282L42 282Z', '#e9e4d4', 2) +
    filled('M43 124L55 124L55 281L43 281Z', '#b3b7b4');
  // It compares with undefined because the first printing frame has phase 0, which a plain truth
  // test would take for idle.
  const isBusy = printing !== undefined;
  // Turns the phase into steps 0 to 3, and everything busy hangs on it. At phase 0.5 the step is
  // 2: two dots are lit, the rollers have turned by 90 degrees and the paper is 5 + 6 = 11 long.
  const step = Math.floor((printing ?? 0) * 4);
  const dots = [0, 1, 2].map((i) => circle(49 + i * 14, 32, 4, i < step ? '#9ff0b2' : '#3f6f66'));
  const roller = (x: number) =>
    circle(x, 81, 5, '#8fa0a6', outlineOf(red), 1.8) +
    placed(x, 81, box(-1, -4.5, 2, 9, '#33444f'), { turn: step * 45 });
  // Paper and slot belong together in this order: the dark slot first, the paper over it, then the
  // paper's shaded upper edge.
  const head =
    furniture('M10 128L15 22C16 10 24 5 34 5L86 5C98 5 104 10 106 22L112 128Z', red, 2.2) +
    filled('M11 127L16 22C17 11 24 6 33 6L28 127Z', shadowOf(red, 0.36)) +
    stroked('M42 11L84 11', lightOf(red, 0.5), 3) +
    linedBox(32, 17, 62, 30, '#173541', 5) +
    (isBusy ? dots.join('') : words(63, 40, '01', { size: 25, colour: '#9ff0b2' })) +
    keys.join('') +
    roller(38) +
    roller(66) +
    box(27, 66, 50, 9, '#3c1a28', { radius: 4 }) +
    (isBusy ? box(34, 70, 36, 5 + step * 3, '#fffbec') + box(34, 70, 36, 2, '#c9bfa4') : '') +
    (isBusy && step % 2 ? ellipse(34, 110, 10, 10, '#ffe26a', 0.35) : '') +
    circle(34, 110, 4.5, isBusy ? (step % 2 ? '#fff3a8' : '#f2a83c') : '#8fd64a', outlineOf(red), 2) +
    box(48, 108, 46, 4, shadowOf(red, 0.3), { radius: 2 });
  // The foot is a piece of its own and stays still. Only the head jolts, by 0.8 on odd steps, the
  // same steps on which the lamp flares.
  return [foot, placed(isBusy && step % 2 ? 0.8 : 0, 0, head)];
}

/** Hangs in the slot: 0,0 is the slot's left end. */
export function drawTicket(): string {
  return (
    furniture('M2 1L38 1L38 42L32 38L26 43L20 38L14 43L8 38L2 42Z', '#fffbec', 1.8) +
    box(3, 2, 34, 5, '#c9bfa4') +
    words(20, 31, '1', { size: 24, colour: WINE })
  );
}

/** `scale` below 0 looks to the right. The tail beats once in a cycle. */
function drawFish(x: number, y: number, colour: string, scale: number, phase: number): string {
  // Stretches the tail between 0.75 and 1.25 of its length; the body keeps its shape.
  const beat = 1 + 0.25 * sine(phase);
  const fish =
    furniture(`M-12 0L${-25 * beat} -9L${-22 * beat} 0L${-25 * beat} 9Z`, shadowOf(colour, 0.1), 1.6) +
    furniture('M-14 0C-7 -11 9 -11 16 0C9 11 -7 11 -14 0Z', colour, 1.6) +
    filled('M-12 3C0 10 9 8 15 1C9 10 -5 10 -12 3Z', shadowOf(colour)) +
    circle(9, -2.5, 3, '#ffffff') +
    circle(9.8, -2.5, 1.7, '#14222c');
  // The fish is drawn with its head to the right, so a positive scale has to mirror it. The sign
  // only gives the direction, the absolute value the size.
  return placed(x, y, fish, { scale: Math.abs(scale), mirror: scale > 0 });
}

/** Two fish, as far from each other as the glass allows. */
export function drawAquarium(phase: number): Piece[] {
  /** A thin chain of them, rising from the sand. */
  const bubbles = (x: number) =>
    [0, 0.25, 0.5, 0.75]
      .map((delay, i) => {
        // The remainder sends a bubble back to the sand as soon as it reaches the top, so the
        // chain has no end. The delays space the four bubbles evenly, and the part with x keeps
        // the two chains out of step.
        const rise = (phase + delay + x * 0.013) % 1;
        const size = 1.6 + (i % 3) * 0.8 + rise;
        // It climbs from 148 to just below 32, under the lid, which ends at 24, and swings by 3 to
        // either side.
        return ellipse(x + 3 * sine(rise * 2 + delay), 148 - rise * 116, size, size, '#ffffff', 0.55);
      })
      .join('');
  const weed = (x: number, seed: number, length: number, colour: string) => {
    const bush = { seed, leaves: 5, length, width: 6.5, colour, spread: 17, rib: false };
    return placed(x, 158, drawBush(bush));
  };
  const [cabinet, rim] = ['#5d6f8c', '#3f4f69'];
  const water: Stops = [
    [0, '#8fe0e0'],
    [1, '#2a86a6'],
  ];
  const furnitureBelow =
    placed(90, 272, contactShadow(86)) +
    linedBox(5, 170, 170, 102, cabinet, 6) +
    box(7, 240, 166, 30, shadowOf(cabinet, 0.22), { radius: 3 }) +
    box(7, 172, 40, 98, shadowOf(cabinet, 0.2), { radius: 3 }) +
    stroked('M90 176L90 266', outlineOf(cabinet), 2) +
    circle(80, 216, 4, '#f2b632') +
    circle(100, 216, 4, '#f2b632');
  // Back to front: water, sand, weeds and the ornament, the glare on the glass, and at last the
  // lid, which covers the upper edge of the water.
  const tank =
    `<defs>${gradient('water', water)}</defs>` +
    box(9, 22, 162, 146, 'url(#water)', { radius: 8, line: outlineOf('#2a86a6'), width: 3 }) +
    filled('M11 156C50 146 130 162 169 152L169 166L11 166Z', '#e6c98c') +
    weed(52, 3, 70, '#58b368') +
    weed(128, 8, 84, '#3c9d74') +
    placed(92, 158, furniture('M-16 0L-14 -22C-12 -34 12 -34 14 -22L16 0Z', '#b98a7c', 1.6)) +
    filled('M84 158L85 142C86 136 98 136 99 142L100 158Z', '#4a3440') +
    filled('M11 28L62 28L26 164L11 164Z', '#ffffff', 0.2) +
    linedBox(3, 6, 174, 18, rim, 5) +
    box(8, 9, 164, 3, '#8ba0bd', { radius: 1.5 });
  // The first piece does not depend on the phase; the others move in front of it. The tails get
  // three times the phase, a whole number, so they are back at their start when the cycle repeats.
  // The first fish stays between 36 and 52, the second between 131 and 145.
  return [
    furnitureBelow + tank,
    drawFish(44 + 8 * sine(phase + 0.2), 64 + 4 * sine(phase), '#f5913d', 1.05, phase * 3),
    drawFish(138 - 7 * sine(phase), 124 - 4 * sine(phase + 0.3), '#e5576a', -0.85, phase * 3 + 0.5),
    bubbles(30),
    bubbles(112),
  ];
}

/** A wall screen. Nobody plays; the gherkin on its comet jumps all the same. */
export function drawGameScreen(phase: number): Piece[] {
  // The negative half of the wave is cut off, so the gherkin stays on the ground for half of the
  // cycle. With sine counted in whole turns it is in the air from phase 0.34 to 0.84 and highest,
  // at 34, near 0.59. The spikes pass its place at 70 when 176 - 176 * phase = 70, at about 0.6.
  // Change one of the two and it lands on them.
  const jump = Math.max(0, sine(phase - 0.34)) * 34;
  const hill = (x: number) => filled(`M${x} 106L${x + 34} 76L${x + 68} 106Z`, '#9fd4ea');
  // The hills stand 80 apart and move by 80 in a cycle. At the end each is where its left
  // neighbour began, so the repeat does not show.
  const hills = [16, 96, 176].map((x) => hill(x - phase * 80));
  const spikes = filled('M-14 96L-6 80L2 96ZM0 96L7 85L14 96Z', '#6fb4d6');
  const stars = [
    [58, 38],
    [92, 22],
    [128, 34],
    [152, 22],
    [142, 56],
  ].map(([x, y]) => box(x, y, 3, 3, '#fff4d8'));
  const gherkin =
    filled('M-26 10C-46 4 -52 12 -60 8C-50 20 -36 22 -24 18Z', '#ffb25a', 0.9) +
    circle(-12, 12, 11, '#e2604a') +
    filled('M-20 2C-16 -24 10 -26 14 -6C16 8 -18 14 -20 2Z', '#7fc04a') +
    filled('M-20 2C-18 -10 -12 -16 -8 -18C-12 -8 -10 2 -4 7C-12 8 -18 6 -20 2Z', '#4f8a3f') +
    circle(4, -8, 4, '#ffffff') +
    circle(5.5, -8, 2, '#14222c');
  const frame =
    box(72, 0, 36, 10, '#3b5a60') + linedBox(3, 6, 174, 120, '#2f3f4c', 9) + circle(160, 119, 2.5, '#8fd64a');
  // The clip keeps hills, spikes and gherkin inside the screen while they move past its edges. The
  // score is written after the clipped group and lies over the glare.
  const game =
    `<clipPath id="screen"><rect x="13" y="16" width="154" height="98" rx="4"/></clipPath>` +
    `<g clip-path="url(#screen)">${box(13, 16, 154, 98, '#33437c')}${stars.join('')}${hills.join('')}` +
    `${box(13, 96, 154, 18, '#d9f1f6')}${box(13, 96, 154, 4, '#ffffff')}` +
    `${placed(176 - 176 * phase, 0, spikes)}` +
    `${placed(70, 78 - jump, gherkin, { turn: -8 - jump * 0.3 })}` +
    `${filled('M13 114L70 16L96 16L39 114Z', '#ffffff', 0.12)}</g>` +
    words(26, 32, '300', { size: 13, anchor: 'start', colour: '#f2b632' });
  return [frame, game];
}

/** Desk top in the picture of the reception: things on the desk stand here. */
const DESK_TOP = 125;

function drawDeskFront(): string {
  const wood = '#b9764a';
  // The front begins 16 below DESK_TOP. The top is painted later and reaches at least 20 down, so
  // it covers the joint.
  const front = `M10 ${DESK_TOP + 16}C8 210 14 280 24 322L276 322C286 280 292 210 290 ${DESK_TOP + 16}Z`;
  const shade = `M11 ${DESK_TOP + 16}C9 210 15 280 25 321L70 321C56 270 54 200 60 ${DESK_TOP + 16}Z`;
  // The boards draw together towards the foot, as the desk does: the end of each moves 12 percent
  // of the way to the middle at 150. The one at 62 ends near 72.6, the one at 238 near 227.4.
  const boards = [62, 106, 194, 238].map((x) =>
    stroked(
      `M${x} ${DESK_TOP + 26}C${x - 2} 210 ${x + (150 - x) * 0.04} 270 ${x + (150 - x) * 0.12} 308`,
      '#7d4a38',
      2,
      0.65,
    ),
  );
  const eye =
    ellipse(150, 218, 46, 30, outlineOf(wood)) +
    ellipse(150, 218, 43, 27, CREAM) +
    filled('M120 218C134 197 166 197 180 218C166 238 134 238 120 218Z', '#2f8f63') +
    circle(150, 218, 9.5, CREAM) +
    circle(150, 218, 5, '#1b3a3c');
  return (
    furniture(front, wood, 2.2) +
    filled('M18 284C90 292 210 292 282 284L275 321L25 321Z', shadowOf(wood, 0.3)) +
    filled(shade, shadowOf(wood, 0.34)) +
    boards.join('') +
    stroked('M262 156C266 200 262 250 256 276', lightOf(wood, 0.4), 4, 0.6) +
    eye
  );
}

function drawDeskTop(): string {
  const [top, low] = [DESK_TOP, DESK_TOP + 20];
  // The lower edge, from right to left, closes both the outline and the darker band, so the two
  // cannot drift apart.
  const edge = `L297 ${low}C200 ${low + 5} 100 ${low + 5} 3 ${low}Z`;
  return (
    furniture(`M-1 ${top}L301 ${top}${edge}`, CREAM, 2.2) +
    filled(`M1 ${top + 11}C100 ${top + 15} 200 ${top + 15} 299 ${top + 11}${edge}`, '#cbb996')
  );
}

/**
 * Its foot is at y 0, so it can be placed on DESK_TOP without any correction. The monitor and the
 * flowerpot are built the same way.
 */
function drawBell(): string {
  return (
    furniture('M-17 -3C-17 -18 17 -18 17 -3Z', '#f2b632', 1.8) +
    filled('M-16 -4C-16 -14 -8 -16 -4 -16C-9 -11 -10 -7 -9 -4Z', '#b97d1f') +
    furniture('M-21 -4L21 -4L21 0L-21 0Z', '#8a5a30', 1.6) +
    circle(0, -17, 3, '#fff3cf', outlineOf('#8a5a30'), 1.5)
  );
}

const drawMonitor = (): string =>
  furniture('M-32 -2L32 -2L37 -56L-37 -56Z', '#dfe7e4', 2) +
  filled('M-29 -6L29 -6L33 -52L-33 -52Z', '#a7b6b8') +
  filled('M-29 -6L-12 -6L-14 -52L-33 -52Z', '#8797a0') +
  circle(0, -30, 7, '#55a274');

/** Behind the desk, which hides everything below her elbows. She looks towards the street door, or the other way. */
export function drawReception(figure: Pose, { looksRight = false } = {}): Piece[] {
  // She gets no shadow of her own; the desk has one on the floor for the whole picture.
  const seated = drawFigure(figure, { costume: 'receptionist', shadow: false });
  const fern = { seed: 12, leaves: 7, length: 40, width: 8, colour: '#63b25c', spread: 74, rib: false };
  // The clip ends at -60 + 195 = 135, which is 10 below the desk's upper edge. The desk top hides
  // the cut, and nothing of her can show beneath the desk. The figure looks right by itself, so
  // the mirror is needed for the other direction.
  const woman =
    `<clipPath id="above"><rect x="0" y="-60" width="300" height="${DESK_TOP + 70}"/></clipPath>` +
    `<g clip-path="url(#above)">` +
    `${placed(186, 204, seated, { mirror: !looksRight, scale: 0.95 / FIGURE_SCALE })}</g>`;
  // The monitor comes before the desk, so the top covers its foot. The fern comes before its pot,
  // which hides where the leaves begin.
  const desk =
    placed(150, 322, contactShadow(146)) +
    placed(248, DESK_TOP, drawMonitor()) +
    drawDeskFront() +
    drawDeskTop() +
    placed(26, DESK_TOP, drawBell()) +
    placed(70, DESK_TOP - 18, drawBush(fern), { scale: 0.72 }) +
    placed(70, DESK_TOP, furniture('M-11 0L-13 -22L13 -22L11 0Z', '#8fb8c4', 1.8));
  return [woman, desk];
}

/** The vending key on its orange fob. */
export function drawVendingKey(): string {
  // The metal is stroked twice along nearly the same path, wide and dark, then narrow and light.
  // What is left of the first becomes the outline.
  const orange = '#f08a3c';
  return (
    stroked('M30 14L46 14M41 14L41 19M46 14L46 20', '#3a4650', 6) +
    stroked('M30 14L46 14M41 14L41 19M46 14L46 20', '#c9d3d9', 2.6) +
    furniture('M4 8C4 2 26 2 30 8L30 19C26 24 4 24 4 19Z', orange, 1.8) +
    filled('M5 14C10 18 24 18 29 14L29 19C25 23 5 23 5 19Z', shadowOf(orange, 0.3)) +
    circle(11, 11, 2.6, '#fff4d8')
  );
}

/** Tea that splashed against the desk and ran down; the cup is still rolling. */
export function drawSpilledTea(): string {
  const tea = '#e2a24e';
  // Three streams of different length in one closed outline. It starts inside the splash, and the
  // longest stream reaches 112, into the puddle on the floor.
  const runs = `M14 30C18 60 14 76 18 92C22 100 28 96 28 84C28 66 32 60 36 62C40 74 36 92 40 112L52 112
    C56 92 50 74 56 60C60 58 64 70 64 78C66 88 74 86 74 76C74 60 76 44 78 30Z`;
  // The puddle is a dark ellipse with a slightly smaller light one on it, which leaves a rim. The
  // cup comes last, so it lies on the tea.
  return (
    filled(fluffy(46, 26, 84, 44, 6, 8), tea, 0.92) +
    filled(runs, tea, 0.92) +
    filled(fluffy(104, 12, 12, 9, 2, 5) + fluffy(96, 44, 8, 7, 3, 5), tea, 0.92) +
    stroked('M24 18C34 10 50 10 60 16M46 66C44 80 47 92 45 104', '#fbe0ac', 3.4, 0.9) +
    ellipse(84, 116, 74, 10, '#8a5030', 0.85) +
    ellipse(82, 115, 71, 8, tea) +
    ellipse(60, 112, 26, 2.6, '#fbe6c0', 0.9) +
    placed(
      134,
      108,
      furniture('M-16 -13L14 -9L14 9L-16 13Z', '#fff8e6', 1.8) +
        filled('M-15 3L14 1L14 8L-15 12Z', '#cfc4ac') +
        ellipse(-16, 0, 5, 13, outlineOf('#fff8e6')) +
        ellipse(-16, 0, 3, 10.5, '#a8693a'),
      { turn: -6 },
    )
  );
}

/**
 * Drawn around 0,0 without a board, because it is used at two sizes: in full above the passage and
 * at 0.3 on the plate inside it.
 */
const restroomSign =
  placed(-48, 0, box(-6, -5, 12, 18, CREAM, { radius: 4 }) + circle(0, -11, 5, CREAM)) +
  placed(-24, 0, filled('M-4 -5L4 -5L11 13L-11 13Z', CREAM) + circle(0, -11, 5, CREAM)) +
  box(-4, -15, 2.5, 30, CREAM, { opacity: 0.6 }) +
  placed(
    22,
    2,
    filled('M-13 -6L9 -6L7 10C5 13 -9 13 -11 10Z', CREAM) +
      stroked('M9 -3C18 -4 17 7 7 6', CREAM, 3) +
      stroked('M-6 -10C-9 -14 -3 -14 -6 -18M3 -10C0 -14 6 -14 3 -18', CREAM, 2.6),
  ) +
  filled('M59 -14L67 -14L67 1L74 1L63 14L52 1L59 1Z', CREAM);

const STOP_HAND = `M-10 14C-14 6 -18 0 -15 -2C-12 -4 -10 0 -8 2L-8 -13C-8 -17 -4 -17 -4 -13L-3 -4L-2 -17
  C-2 -20 2 -20 2 -17L3 -4L5 -15C6 -18 9 -17 9 -14L8 -2L11 -9C13 -12 16 -10 15 -7L10 10C8 16 -6 18 -10 14Z`;

/**
 * The card's badge is in WINE, the colour of the board behind it, and so looks cut out. On another
 * board colour that effect would be lost.
 */
const staffSign =
  placed(
    -28,
    0,
    box(-13, -15, 26, 31, CREAM, { radius: 3 }) +
      circle(0, -4, 5, WINE) +
      box(-8, 4, 16, 8, WINE, { radius: 3 }) +
      box(-3, -19, 6, 6, CREAM),
  ) + placed(26, 0, filled(STOP_HAND, CREAM));

/**
 * The sign must be drawn around 0,0, since it is placed by its middle. `width` is the whole
 * passage including its frame, and must agree with the width that the picture is given in the
 * hall.
 */
interface Way {
  width: number;
  sign: string;
  colour: string;
  /** What can be seen of the next room, drawn on 0,0 with this width and height. */
  inside(width: number, height: number): string;
}

/** An open passage under a hanging sign. Both ways out of the hall are built like this. */
function drawPassage({ width, sign, colour, inside }: Way): string {
  // The wall's foot in this picture's own heights, for a picture whose top is 150 below the
  // room's: 574 - 150 = 424.
  const foot = WALL_FOOT - 150;
  const [left, top] = [16, 76];
  // What is left inside the frame, 16 narrower on each side. A passage of 200 leaves 168, one of
  // 160 leaves 128, and both are 424 - 76 = 348 high.
  const [w, h] = [width - 32, foot - top];
  // The next room is clipped to the opening, so it may draw past its edges. Frame line and inner
  // shadow follow it, and the hanging sign comes last.
  return (
    stroked(`M28 0L28 14M${width - 28} 0L${width - 28} 14`, '#3b5a60', 3) +
    box(2, 62, width - 4, foot - 62, '#f1ead2', { radius: 6 }) +
    box(2, 62, 7, foot - 62, '#bdb497', { radius: 3 }) +
    `<clipPath id="way"><rect x="${left}" y="${top}" width="${w}" height="${h}"/></clipPath>` +
    `<g clip-path="url(#way)">${placed(left, top, inside(w, h))}</g>` +
    box(left, top, w, h, 'none', { line: '#6f6a62', width: 2.5 }) +
    box(left + 1, top + 1, 18, h - 2, '#3a4a50', { opacity: 0.25 }) +
    linedBox(6, 12, width - 12, 46, colour, 7) +
    box(12, 15, width - 24, 3, lightOf(colour, 0.4), { radius: 1.5 }) +
    placed(width / 2, 36, sign)
  );
}

/** The sign above the way once more, small: spoken lines hide the large one. */
const plate = (x: number, y: number, width: number, colour: string, sign: string, scale: number): string =>
  linedBox(x - width / 2, y - 14, width, 28, colour, 4) + placed(x, y, sign, { scale });

/** The corridor beyond: tiles, pipes, a grey door, and something green that came out of the vent. */
function corridorBeyond(w: number, h: number): string {
  // Three rows of five. The step of 36 with tiles of 34 leaves joints of 2, and every fourth tile
  // is lighter. The rows start at -6 and run past the right side; the passage clips them.
  const tiles = Array.from({ length: 15 }, (_, i) =>
    box((i % 5) * 36 - 6, h - 148 + Math.floor(i / 5) * 36, 34, 34, i % 4 ? '#a6c7b1' : '#b9d5bd'),
  );
  // The floor begins at h - 40, and the door has to end there: 84 + (h - 124) and 92 + (h - 132)
  // both give that height. If a top is moved, its height must change by the same amount.
  return (
    box(0, 0, w, h, '#dfe6cc') +
    box(0, 20, w, 12, '#8fb0a6') +
    box(0, 36, w, 7, '#c08a66') +
    box(0, h - 156, w, 118, '#d3e3cd') +
    tiles.join('') +
    box(0, h - 158, w, 7, '#f4edd3') +
    box(88, 84, 66, h - 124, '#f1ead2', { radius: 3 }) +
    box(94, 92, 54, h - 132, '#a9bcc0') +
    box(94, 92, 14, h - 132, '#8fa3aa') +
    plate(121, 150, 50, TEAL, restroomSign, 0.3) +
    box(0, h - 40, w, 40, '#b5967b') +
    box(14, 66, 50, 30, '#48645f', { radius: 3 }) +
    stroked('M36 92C34 116 48 122 42 146', '#5f9a6a', 4) +
    placed(38, 112, drawLeaf(24, 8, -70, '#6fae74', { lined: false })) +
    placed(44, 132, drawLeaf(24, 8, 70, '#5f9f70', { lined: false }))
  );
}

/** The staff's way: darker, a line on the floor, and roots where a skirting should be. */
function staffWingBeyond(w: number, h: number): string {
  // The same rule for the floor holds here: 110 + (h - 150) and 117 + (h - 157) both end at h -
  // 40. The roots are stroked after wall, door and floor, so they creep over them, and they start
  // at the right edge as if they came from further on.
  return (
    box(0, 0, w, h, '#a88a98') +
    box(0, 0, w, 56, '#7d6478') +
    filled(`M34 60L${w - 34} 60L${w} 260L0 260Z`, '#ffe9c2', 0.2) +
    box(34, 50, w - 68, 10, '#ffe9c2', { radius: 5 }) +
    box(0, h - 130, w, 92, '#8a6a7c') +
    box(0, h - 134, w, 6, '#e2cdbf') +
    box(34, 110, 60, h - 150, '#c9b3b4', { radius: 3 }) +
    box(40, 117, 48, h - 157, '#6f4f66') +
    box(62, 117, 3, h - 157, '#4a3450') +
    plate(64, 170, 60, WINE, staffSign, 0.52) +
    box(0, h - 40, w, 40, '#a78478') +
    stroked(
      `M${w} ${h - 46}C96 ${h - 58} 92 ${h - 36} 66 ${h - 44}C50 ${h - 50} 44 ${h - 38} 26 ${h - 40}`,
      '#4f6a4a',
      7,
    ) +
    stroked(`M${w} ${h - 90}C112 ${h - 84} 108 ${h - 60} 92 ${h - 42}`, '#5f7d52', 5) +
    box(0, h - 12, w, 7, '#f2c53a')
  );
}

/**
 * The corridor is handed over as a function, not as a finished drawing, because drawPassage works
 * out the opening's size first.
 */
export const drawServicesWay = (): string =>
  drawPassage({ width: 200, colour: TEAL, sign: restroomSign, inside: corridorBeyond });

export const drawStaffWay = (): string =>
  drawPassage({ width: 160, colour: WINE, sign: staffSign, inside: staffWingBeyond });
