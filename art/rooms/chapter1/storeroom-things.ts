// What the player can use in the storeroom, and what stands about there. Origin: top left.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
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
} from '../../core/drawing.ts';
import { randomFrom, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawMopHead } from '../corridor-things.ts';

const WOOD = '#c98f56';
const STEEL = '#93a3ab';

/**
 * The same line is stroked twice, 9 wide and then 5 wide, which leaves 2 px of outline on either
 * side. A circle closes the top, but the foot stays open, so a brush head has to be drawn over it
 * afterwards.
 */
const drawHandle = (x: number, top: number, foot: number, colour = WOOD): string =>
  stroked(`M${x} ${top}L${x} ${foot}`, outlineOf(colour), 9) +
  stroked(`M${x} ${top}L${x} ${foot}`, colour, 5) +
  stroked(`M${x - 1.5} ${top + 4}L${x - 1.5} ${foot - 4}`, shadowOf(colour, 0.3), 1.6) +
  circle(x, top, 4, colour, outlineOf(colour), 1.8);

/** Lined up by height, handles straight. Only the smallest has turned its head. */
export function drawToolParade(): string {
  // The handle ends at 262 and the block begins at 256, so the block hides the open foot. The
  // bristles start at 272, exactly where the block stops.
  const broom = (x: number, top: number, colour: string) =>
    drawHandle(x, top, 262) +
    furniture(`M${x - 14} 256L${x + 14} 256L${x + 18} 272L${x - 18} 272Z`, '#2f7f79', 1.8) +
    furniture(`M${x - 17} 272L${x + 17} 272L${x + 20} 318L${x - 20} 318Z`, colour, 1.8) +
    filled(`M${x - 16} 273L${x - 7} 273L${x - 9} 317L${x - 19} 317Z`, shadowOf(colour, 0.3)) +
    stroked(`M${x - 4} 280L${x - 5} 314M${x + 5} 280L${x + 7} 314`, shadowOf(colour, 0.3), 2);
  // The bundles are 5 px wide and stand 7 px apart, which leaves gaps of 2 px: the first runs from
  // x - 16.5 to x - 11.5, and the second begins at x - 9.5.
  const scrubber = (x: number, top: number) =>
    drawHandle(x, top, 292) +
    furniture(`M${x - 18} 290L${x + 18} 290L${x + 18} 302L${x - 18} 302Z`, '#9c5f44', 1.8) +
    [-14, -7, 0, 7, 14].map((dx) => box(x + dx - 2.5, 302, 5, 15, '#f2d9a0')).join('');
  // Two short pegs, 8 px to the left and right of the handle, so that the handle hangs between
  // them.
  const hook = (x: number, y: number) =>
    stroked(`M${x - 8} ${y}L${x - 8} ${y + 8}M${x + 8} ${y}L${x + 8} ${y + 8}`, STEEL, 4);
  // Drawn with the top of its handle at 0,0, so the placement below can hang it from 140,88 and
  // tilt it there.
  const whisk =
    drawHandle(0, 0, 30) +
    furniture('M-10 28L10 28L15 58C8 62 -8 62 -15 58Z', '#e0b060', 1.8) +
    stroked('M-9 38L9 38', '#d8404a', 3);
  // One bristle is drawn above the centre of the head and turned by -50, 0 and 50 degrees. It
  // reaches 11 px out and so stays inside the radius of 13.
  const roundBrush = (x: number, top: number) =>
    drawHandle(x, top, 284) +
    furniture(`M${x - 6} 282L${x + 6} 282L${x + 6} 292L${x - 6} 292Z`, '#2f7f79', 1.8) +
    circle(x, 304, 13, '#f4f1e6', outlineOf('#b9b0a0'), 2) +
    [-50, 0, 50].map((turn) => placed(x, 304, box(-1, -11, 2, 9, '#b9b0a0'), { turn })).join('');
  // Later pieces lie on top: shadow, rail, tools, pegs, and the whisk over its own peg. The
  // handles start at 6, 18, 30 and 42 from left to right, which makes the falling line.
  return (
    placed(80, 322, contactShadow(84)) +
    linedBox(2, 62, 156, 14, '#8a6a54', 3) +
    box(4, 70, 152, 4, '#5f463c') +
    broom(22, 6, '#e0b060') +
    drawHandle(56, 18, 262) +
    drawMopHead(56, 272) +
    scrubber(86, 30) +
    roundBrush(114, 42) +
    [22, 56, 86, 114, 140].map((x) => hook(x, 72)).join('') +
    placed(140, 88, whisk, { turn: 11, scale: 0.9 })
  );
}

/**
 * The shape is also the key into shapes in drawProduct. A new shape needs an entry there, or the
 * lookup does not compile.
 */
type Bottle = [shape: 'spray' | 'jug' | 'box' | 'can' | 'tin', colour: string];

/** A cleaning product that stands on 0,0. */
function drawProduct([shape, colour]: Bottle): string {
  // The stripe is 2 px high and sits in the middle: for y -24 and h 12 it starts at -19 and ends
  // at -17. It keeps 2 px of paper free at both ends.
  const label = (x: number, y: number, w: number, h: number) =>
    box(x, y, w, h, '#fff4d8', { radius: 1.5 }) + box(x + 2, y + h / 2 - 1, w - 4, 2, shadowOf(colour, 0.3));
  // The bodies grow upwards from y 0 into negative y, so a product is placed by its foot. The
  // spray is the tallest, at 54 px. All five strings are built on each call, and one is returned.
  const shapes = {
    spray:
      furniture('M-10 0L-11 -30C-11 -36 -4 -38 -4 -44L4 -44C4 -38 11 -36 11 -30L10 0Z', colour, 1.7) +
      furniture('M-14 -52L6 -54L7 -44L-5 -44L-7 -47L-14 -47Z', '#e2604a', 1.6) +
      label(-8, -24, 16, 12),
    jug:
      furniture('M-15 0L-16 -34C-15 -42 -6 -44 -4 -46L4 -46C10 -44 16 -40 16 -32L15 0Z', colour, 1.7) +
      stroked('M9 -34L9 -22', shadowOf(colour, 0.5), 4) +
      box(-5, -53, 10, 7, '#33444f', { radius: 2 }) +
      label(-13, -26, 16, 16),
    box:
      furniture('M-14 0L-14 -44L14 -44L14 0Z', colour, 1.7) +
      box(-13, -43, 7, 42, shadowOf(colour, 0.26)) +
      circle(2, -26, 8, '#fff4d8') +
      circle(2, -26, 4, lightOf(colour, 0.2)),
    can:
      furniture('M-8 0L-8 -38C-8 -42 8 -42 8 -38L8 0Z', colour, 1.7) +
      box(-4, -46, 8, 5, '#dfe7e4', { radius: 2 }) +
      label(-7, -28, 14, 12),
    tin:
      furniture('M-18 0L-18 -20L18 -20L18 0Z', colour, 1.7) +
      ellipse(0, -20, 18, 4, lightOf(colour, 0.3)) +
      label(-12, -14, 24, 8),
  };
  return shapes[shape];
}

/**
 * A quarter of a web with its corner at 0,0, spreading right and down. Mirrored, it spreads to the
 * left, as the web at the right post needs.
 */
const web = (x: number, y: number, size: number, mirror = false): string => {
  // The threads end on the slanted line between 0,size and size,0. With size 54, a share of 0.33
  // ends at about 18,36.
  const threads = [0, 0.33, 0.66, 1].map((share) => `M0 0L${size * share} ${size * (1 - share)}`).join('');
  // A ring runs from the upright thread to the level one and touches the two between them near one
  // third and two thirds. The control points lie closer to the corner, which makes the arcs sag
  // inwards.
  const rings = [0.4, 0.7, 1]
    .map(
      (r) => `M0 ${size * r}Q${size * r * 0.3} ${size * r * 0.62} ${size * 0.34 * r} ${size * 0.66 * r}
    Q${size * r * 0.42} ${size * r * 0.42} ${size * 0.66 * r} ${size * 0.34 * r}Q${size * r * 0.62} ${size * r * 0.3} ${size * r} 0`,
    )
    .join('');
  return placed(x, y, stroked(threads + rings, '#e9eef0', 1.4, 0.7), { mirror });
};

/**
 * Here y is the top edge of a board, and also the line its products stand on. Boards are 11 px
 * thick and at least 98 px apart, which leaves 87 px for a product. The x values are where the
 * products have their middle.
 */
const ROWS: { y: number; things: [x: number, bottle: Bottle][] }[] = [
  {
    y: 96,
    things: [
      [40, ['box', '#8fb8c4']],
      [74, ['box', '#e8bd5c']],
      [112, ['tin', '#b9764a']],
      [164, ['can', '#7fb85a']],
      [186, ['can', '#7fb85a']],
      [236, ['jug', '#e9e4d4']],
    ],
  },
  {
    y: 194,
    things: [
      [44, ['jug', '#5f9fc0']],
      [86, ['jug', '#f2a0b4']],
      [136, ['spray', '#8fd0c8']],
      [166, ['spray', '#f2c53a']],
      [214, ['box', '#c98fb4']],
      [250, ['box', '#7fa08a']],
    ],
  },
  {
    y: 292,
    things: [
      [52, ['tin', '#8f9fb0']],
      [96, ['can', '#d8604a']],
      [118, ['can', '#e8a04a']],
      [170, ['jug', '#a9c46a']],
      [226, ['spray', '#c9d6e4']],
      [256, ['spray', '#f08a6a']],
    ],
  },
  {
    y: 392,
    things: [
      [60, ['box', '#d9b070']],
      [92, ['box', '#8fb8c4']],
      [160, ['jug', '#e9e4d4']],
      [200, ['jug', '#7f9fb4']],
      [246, ['tin', '#c9764a']],
    ],
  },
];

/** Bleach, ammonia, floor wax, a spider. The spider takes its time. */
export function drawShelves(phase: number): Piece[] {
  // Twenty slots, 20 px apart: the first starts at 26 and the last at 406, still above the post's
  // lower end at 422.
  const post = (x: number) =>
    linedBox(x, 14, 12, 408, STEEL, 2) +
    box(x + 1, 16, 4, 404, shadowOf(STEEL, 0.3)) +
    Array.from({ length: 20 }, (_, i) => box(x + 5, 26 + i * 20, 3, 7, '#3a4a54', { radius: 1.5 })).join('');
  const board = (y: number) =>
    linedBox(6, y, 288, 11, lightOf(STEEL, 0.12), 2) + box(8, y + 7, 284, 3, shadowOf(STEEL, 0.36));
  // Products come before their own board, so the board's edge covers the outline at their feet.
  // The posts follow and hide the board ends, and the webs lie over everything else. None of this
  // depends on the phase.
  const shelves =
    placed(150, 422, contactShadow(150)) +
    box(18, 20, 264, 390, '#2a2030', { opacity: 0.3 }) +
    ROWS.map(
      ({ y, things }) => things.map(([x, bottle]) => placed(x, y, drawProduct(bottle))).join('') + board(y),
    ).join('') +
    post(8) +
    post(280) +
    web(22, 26, 54) +
    web(278, 204, 44, true) +
    web(22, 304, 36);
  // A ramp with a flat top: 0 up to phase 0.125, 1 from 0.375 to 0.625, and 0 again from 0.875.
  // Phase 0.25 gives 0.5. Both ends of the cycle give 0, so the loop closes without a jump.
  const way = Math.max(0, Math.min(1, 1.5 - Math.abs(phase - 0.5) * 4));
  // Smoothstep eases the spider in and out of its stops. The thread is 22 long at rest and 118 at
  // its lowest; way 0.5 gives 70.
  const drop = 22 + 96 * way * way * (3 - 2 * way);
  // Side flips the x values, so the left legs mirror the right ones. From leg to leg the root sits
  // 1.5 px lower and the foot reaches 1 px further out.
  const legs = [-1, 1]
    .flatMap((side) =>
      [0, 1, 2, 3].map(
        (i) => `M0 ${i * 1.5}q${side * (7 + i)} ${-7 + i * 3} ${side * (10 + i)} ${-1 + i * 4}`,
      ),
    )
    .join('');
  // The thread is drawn first and ends inside the head, whose centre lies at drop + 1 with radius
  // 4, so no gap shows while the body turns. The turn runs on twice the phase, a quicker rhythm
  // than the descent.
  const spider =
    stroked(`M206 0L206 ${drop}`, '#f4f7f7', 1.4, 0.9) +
    placed(
      206,
      drop + 4,
      stroked(legs, '#1b2230', 1.8) +
        circle(0, 4, 6.5, '#3a2f45', '#1b2230', 1.8) +
        circle(0, -3, 4, '#3a2f45', '#1b2230', 1.8) +
        circle(-1.6, -3, 1.2, '#ffffff') +
        circle(1.8, -3, 1.2, '#ffffff'),
      { turn: 6 * sine(phase * 2) },
    );
  // The second piece lies over the first. Its 96 is the y of the top row, so the thread starts at
  // that board and the spider hangs in front of the rows below.
  return [shelves, placed(0, 96, spider)];
}

/** Green, round, and with more floor cloths in it than water. */
export function drawBasin(): string {
  const green = '#4fae7a';
  // The cloths come before the tub, because the rim, from 32 to 44, has to cover both their lower
  // edge and the top of the tub at 40.
  return (
    placed(70, 102, contactShadow(62)) +
    furniture('M26 30C24 6 50 8 58 18C70 2 96 8 96 26L112 34L24 38Z', '#e9dfc4', 1.8) +
    filled('M28 32C28 14 44 12 52 20C44 24 40 30 40 36Z', shadowOf('#e9dfc4', 0.2)) +
    stroked('M62 18C64 26 74 26 78 34', '#b9a98a', 2) +
    furniture('M8 40L132 40L116 98C114 104 26 104 24 98Z', green, 2.2) +
    filled('M9 41L36 41L44 102C32 102 25 101 25 97Z', shadowOf(green, 0.34)) +
    stroked('M114 52L106 88', lightOf(green, 0.5), 5, 0.85) +
    furniture('M2 32L138 32L136 44L4 44Z', lightOf(green, 0.2), 2.2) +
    linedBox(-2, 46, 18, 10, shadowOf(green, 0.1), 4)
  );
}

/** A rail on two legs. One scarf has been waiting since last winter, or the one before. */
export function drawCoatRack(): string {
  // The hook and the triangle are one path, stroked dark and then thinner in wood colour. The hook
  // rises from 26 to 16, which takes it over the rail at 18, so the hangers must be drawn after
  // the rail.
  const hanger = (x: number) =>
    stroked(`M${x} 26q6 -6 0 -10M${x} 26L${x - 17} 42L${x + 17} 42Z`, '#33444f', 4.5) +
    stroked(`M${x} 26q6 -6 0 -10M${x} 26L${x - 17} 42L${x + 17} 42Z`, '#c3a070', 2.2);
  const red = '#c8453c';
  // Drawn around 0,0 with a fold that peaks about 9 px above it. Placed at y 24, the fold reaches
  // 15 and so passes over the rail.
  const scarf =
    furniture('M-10 0C-12 -12 12 -12 10 0L13 92L-9 94Z', red, 2) +
    filled('M-9 0C-10 -6 -6 -9 -3 -9.500L0 93L-8 93Z', shadowOf(red, 0.32)) +
    [16, 38, 60].map((y) => filled(`M-9.500 ${y}L11 ${y}L11.500 ${y + 8}L-9 ${y + 8}Z`, '#f2d9a0')).join('') +
    stroked('M-6 94L-7 106M0 94L0 107M6 93L7 106M11 92L13 104', red, 3);
  const leg = (x: number) =>
    stroked(`M${x} 18L${x} 362M${x - 14} 372L${x} 352L${x + 14} 372`, outlineOf(STEEL), 9) +
    stroked(`M${x} 18L${x} 362M${x - 14} 372L${x} 352L${x + 14} 372`, STEEL, 5);
  // The rail is drawn after the legs to cover their upper ends, which start at the same y of 18.
  return (
    placed(16, 374, contactShadow(22)) +
    placed(104, 374, contactShadow(22)) +
    leg(16) +
    leg(104) +
    stroked('M6 18L114 18', outlineOf(STEEL), 10) +
    stroked('M6 18L114 18', STEEL, 6) +
    stroked('M10 16L110 16', lightOf(STEEL, 0.6), 1.8) +
    hanger(48) +
    hanger(76) +
    placed(102, 24, scarf)
  );
}

export function drawNarrowCabinet(): string {
  const grey = '#7f9088';
  return (
    placed(45, 184, contactShadow(44)) +
    linedBox(5, 4, 80, 178, grey, 4) +
    box(7, 6, 18, 174, shadowOf(grey, 0.28), { radius: 3 }) +
    [20, 28, 36].map((y) => box(32, y, 38, 3.5, shadowOf(grey, 0.5), { radius: 1.5 })).join('') +
    linedBox(66, 84, 9, 20, '#c3ced2', 3) +
    filled('M30 182L36 150L48 166L58 158L62 182Z', '#a9663f', 0.4) +
    stroked('M80 12L80 120', lightOf(grey, 0.4), 2.5, 0.8) +
    furniture('M34 120L62 118L63 140L35 142Z', '#f2e3b4', 1.6) +
    stroked('M39 127L57 126M39 133L51 132', '#8f7348', 2)
  );
}

/**
 * A larger y stands nearer to the viewer. The can has the largest, 66, and comes last, so that it
 * overlaps the jug and the spray behind it.
 */
export const drawFloorBottles = (): string =>
  placed(55, 62, contactShadow(52)) +
  placed(24, 62, drawProduct(['jug', '#5f9fc0'])) +
  placed(58, 60, drawProduct(['spray', '#8fd0c8'])) +
  placed(86, 64, drawProduct(['tin', '#c9764a'])) +
  placed(50, 66, drawProduct(['can', '#e8a04a']), { turn: 0 });

export function drawProductBoxes(): string {
  const card = '#c99a64';
  // The carton's top edge is at 22, and the tin stands on exactly that y. Carton and small box
  // share the floor at 64.
  return (
    placed(45, 64, contactShadow(46)) +
    linedBox(4, 22, 52, 42, card, 2) +
    box(6, 24, 12, 38, shadowOf(card, 0.28)) +
    box(26, 22, 9, 42, lightOf(card, 0.3)) +
    placed(66, 64, drawProduct(['box', '#8fb8c4'])) +
    placed(24, 22, drawProduct(['tin', '#d8604a']), { scale: 0.8 }) +
    stroked('M44 42L50 36L50 48Z', shadowOf(card, 0.5), 2)
  );
}

/** Iron, bolted, cold: what comes through the gap is moonlight. */
export function drawIronDoor(): string {
  const iron = '#6f7f92';
  // Three columns of four, twelve rivets in all. The rows at 150 and 172 fall on the crossbar,
  // which spans 140 to 182, so the rivets are joined in after it.
  const rivets = [26, 74, 122].flatMap((x) =>
    [30, 150, 172, 296].map((y) => circle(x, y, 3, lightOf(iron, 0.3), outlineOf(iron), 1.4)),
  );
  // The light on the floor lies beneath the frame and runs from x -26 to 176, beyond the picture's
  // 150, so the picture needs its margin of 30. The leaf ends at 319, and the bright gap fills 320
  // to 326.
  return (
    filled('M6 326L144 326L176 376L-26 376Z', '#cfe2f6', 0.3) +
    filled('M12 326L138 326L150 350L0 350Z', '#e6f2ff', 0.4) +
    box(2, 2, 146, 326, '#4a4650', { radius: 4 }) +
    linedBox(13, 13, 124, 306, iron, 2) +
    box(15, 15, 30, 302, shadowOf(iron, 0.26)) +
    box(15, 320, 120, 6, '#eaf5ff') +
    linedBox(17, 140, 116, 42, shadowOf(iron, 0.12), 2) +
    stroked('M20 60L130 128M20 260L130 200', shadowOf(iron, 0.3), 6) +
    rivets.join('') +
    linedBox(102, 188, 20, 44, mix(iron, '#2a3038', 0.4), 4) +
    stroked('M110 206L90 206', '#22262e', 10) +
    stroked('M110 206L90 206', '#d8a83c', 5) +
    filled('M20 318L30 290L42 304L54 284L66 318Z', '#a5603f', 0.4) +
    stroked('M132 20L132 130', lightOf(iron, 0.5), 2.5, 0.7)
  );
}

/** Somebody counted days here, and stopped. */
export function drawTallies(): string {
  // The fixed seed gives the same scratches at every drawing. Another call to random in between
  // would move the strokes that follow it.
  const random = randomFrom(8);
  const groups = [0, 1, 2, 3].map((i) => {
    // Two groups to a row, 52 px apart, with rows 34 px apart: group 3 starts at 58,44.
    const [x, y] = [6 + (i % 2) * 52, 10 + Math.floor(i / 2) * 34];
    const strokes = [0, 1, 2, 3].map(
      (n) => `M${x + n * 9 + random() * 2} ${y}L${x + n * 9 + 2} ${y + 22 + random() * 4}`,
    );
    // The first three groups get the slanting fifth stroke, the last stays at four: 19 days in
    // all.
    return strokes.join('') + (i < 3 ? `M${x - 4} ${y + 18}L${x + 34} ${y + 5}` : '');
  });
  // Everything goes into one path, so the half-transparent strokes do not grow brighter where they
  // cross.
  return stroked(groups.join(''), '#f4e2cc', 2.6, 0.65);
}
