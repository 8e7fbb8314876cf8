// The tanks below Center Three, one of chlorophyll and one of water: both as data, and what works or lies in them.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, motion, type Picture, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawRopeCoil } from '../../items/chapter3.ts';
import { DARK_STEEL, NIGHT, STEEL } from './processing-things.ts';
import { TANK_FITTINGS } from './tank-fittings.ts';
import { TANK, TANKS_SET, WALL_PIECE } from './tanks-set.ts';

/**
 * Both sets become one table. The fittings are spread last, so a name found in both would mean the
 * fitting. The keys also decide which sprite names the lists below may use.
 */
export const TANKS_SPRITES = withDetail(1, { ...TANKS_SET, ...TANK_FITTINGS });
/**
 * The four names written out here are allowed beside the table's own keys. A misspelt sprite name
 * in a tank is therefore a type error instead of a gap in the picture.
 */
type Pieces = Placement<keyof typeof TANKS_SPRITES | 'glow' | 'fade' | 'caustics' | 'spores'>[];

/**
 * What differs between the two tanks, apart from the things put inside them. Seams, rays, lids and
 * the rest of the shared build take their places from tank().
 */
interface Liquid {
  depth: 'greenDepth' | 'blueDepth';
  /**
   * Tints more than the side walls: the porthole, the old pipe, the floor and the lids take it
   * too, so that the whole shell keeps one colour.
   */
  wall: string;
  /**
   * Tints the three rays from the surface and the wide glow above the floor.
   */
  light: string;
  sign: 'leafSign' | 'dropSign';
  /** Left edge of the old pipe, and how many pieces of it are left. */
  pipe: [x: number, pieces: number];
}

/**
 * Measures in picture units, with y growing downwards. Light starts at SURFACE and plants stand on
 * FLOOR, so a change in TANK moves them along, while places written as plain numbers stay where
 * they are.
 */
const { width: WIDTH, height: HEIGHT, surface: SURFACE, floor: FLOOR } = TANK;

/** Plates of the far wall are seen only where the light from above has ended. */
const PLATES_FROM = 1500;

/**
 * Builds the full list for one tank around the things in `inside`. The pair from Liquid is
 * unpacked here, so within this function `pipe` is just the left edge and `pieces` the count.
 */
function tank({ depth, wall, light, sign, pipe: [pipe, pieces] }: Liquid, inside: Pieces): Pieces {
  // Rounding up lets the last row run past the bottom instead of leaving a gap: a height of two
  // and a half pieces would give three rows. Each row has a left piece and its mirror image, set
  // 76 in from the right edge.
  const walls = Array.from(
    { length: Math.ceil(HEIGHT / WALL_PIECE) },
    (_, i): Pieces => [
      { sprite: 'tankWall', x: 0, y: i * WALL_PIECE, tint: wall },
      { sprite: 'tankWall', x: WIDTH - 76, y: i * WALL_PIECE, mirror: true, tint: wall },
    ],
  ).flat();
  // Five rows of 29 short seams, 145 pieces in all. They run from x 58 to 1178 in steps of 40, and
  // from y 480 down to 2720 in steps of 560.
  const seams = Array.from({ length: 5 }, (_, i) =>
    Array.from({ length: 29 }, (_, j): Pieces[number] => ({
      sprite: 'tankSeam',
      x: 58 + j * 40,
      y: 480 + i * 560,
      opacity: 0.6,
    })),
  ).flat();
  // The order of this list matters. `inside` comes after the backdrop, the rays and the old pipe,
  // but before the side fades, the floor glow and the shell, so the contents belong to the water
  // and not to the walls. The pipe end starts 2 units above the foot of the last pipe piece, which
  // leaves no slit between them. The right fade ends 40 from the edge, just as the left one begins
  // 40 in. HEIGHT has to stay above PLATES_FROM, or the plate edges get no height.
  return [
    { sprite: depth, x: 0, y: 0, width: WIDTH, height: HEIGHT },
    ...seams,
    ...[290, 525, 760, 995].map((x): Pieces[number] => ({
      sprite: 'plateEdge',
      x,
      y: PLATES_FROM,
      height: HEIGHT - PLATES_FROM,
    })),
    { sprite: 'ray', x: 380, y: SURFACE, width: 520, height: 2100, tint: light, opacity: 0.75 },
    { sprite: 'ray', x: 120, y: SURFACE, width: 380, height: 1500, tint: light, opacity: 0.4 },
    { sprite: 'ray', x: 800, y: SURFACE, width: 360, height: 1300, tint: light, opacity: 0.4, mirror: true },
    ...[90, 440, 790].map((x): Pieces[number] => ({
      sprite: 'caustics',
      x,
      y: 130,
      width: 460,
      height: 260,
      opacity: 0.6,
    })),
    { sprite: 'porthole', x: 800, y: 270, tint: wall },
    { sprite: sign, x: 286, y: 300 },
    ...Array.from({ length: pieces }, (_, i): Pieces[number] => ({
      sprite: 'oldPipe',
      x: pipe,
      y: i * WALL_PIECE,
      tint: wall,
    })),
    { sprite: 'pipeEnd', x: pipe - 16, y: pieces * WALL_PIECE - 2, tint: wall },
    ...inside,
    { sprite: 'fade', x: 40, y: 0, width: 260, height: HEIGHT, opacity: 0.35 },
    { sprite: 'fade', x: WIDTH - 300, y: 0, width: 260, height: HEIGHT, opacity: 0.35, mirror: true },
    { sprite: 'daylight', x: 280, y: SURFACE - 4 },
    { sprite: 'glow', x: 60, y: FLOOR - 480, width: 1160, height: 620, tint: light, opacity: 0.4 },
    ...walls,
    ...[0, 1, 2, 3].map((i): Pieces[number] => ({
      sprite: 'tankFloor',
      x: i * 320,
      y: FLOOR - 20,
      tint: wall,
    })),
    ...[0, 1, 2, 3].map((i): Pieces[number] => ({ sprite: 'tankLid', x: i * 320, y: 0, tint: wall })),
    { sprite: 'manhole', x: 510, y: 0 },
    ...[0, 1, 2, 3].map((i): Pieces[number] => ({ sprite: 'surface', x: i * 320, y: SURFACE - 12 })),
  ];
}

/**
 * Here y is the foot of the plant, not its top, so a clump stays on the ground at any size. With
 * size 1.1 it is 352 wide and 275 high, and its top lies 275 above the given y.
 */
const algaeAt = (x: number, y: number, size: number, mirror = false): Pieces[number] => ({
  sprite: 'algae',
  x,
  y: y - 250 * size,
  width: 320 * size,
  height: 250 * size,
  mirror,
});

/**
 * Unlike algaeAt, this takes the top left corner and returns two pieces, so callers must spread
 * it. The glow comes first and shares the pod's centre: its middle is 95 right and 130 down at
 * size 1, half of 190 by 260. At size 0.8 and (180, 640) the glow starts at (92, 592) and measures
 * 328 by 304. Scale all the offsets together, or the light slips off the pod.
 */
const podAt = (x: number, y: number, size: number, mirror = false): Pieces => [
  {
    sprite: 'glow',
    x: x - 110 * size,
    y: y - 60 * size,
    width: 410 * size,
    height: 380 * size,
    tint: '#f0ffb0',
    opacity: 0.5,
  },
  { sprite: 'pod', x, y, width: 190 * size, height: 260 * size, mirror, opacity: 0.62 },
];

/**
 * The old pipe hangs on the left here and on the right in the water tank. The spores alternate
 * between x 80 and x 500, with every second cloud mirrored so that the repeat shows less.
 */
const chlorophyll = tank(
  { depth: 'greenDepth', wall: '#cfe8b4', light: '#f6ffb8', sign: 'leafSign', pipe: [84, 4] },
  [
    ...podAt(180, 640, 0.8),
    ...podAt(860, 1130, 1.1, true),
    ...podAt(420, 1700, 0.9),
    ...podAt(760, 2330, 1.2),
    ...[500, 1150, 1850, 2480].map((y, i): Pieces[number] => ({
      sprite: 'spores',
      x: 80 + (i % 2) * 420,
      y,
      mirror: i % 2 === 1,
    })),
    { sprite: 'wallAlgae', x: 50, y: 1010 },
    { sprite: 'wallAlgae', x: 1030, y: 1630, mirror: true },
    { sprite: 'wallAlgae', x: 50, y: 2146, width: 240, height: 324 },
    algaeAt(20, FLOOR, 1.1),
    algaeAt(378, FLOOR + 6, 0.7, true),
    algaeAt(860, FLOOR, 1.25),
    algaeAt(986, FLOOR, 0.9, true),
    { sprite: 'badge', x: 930, y: FLOOR - 190 },
  ],
);

/**
 * `as const` keeps the exact names; as plain strings they would not fit the sprite type. The order
 * counts as well, because the index sets how deep each mark hangs.
 */
const MARKS = ['mark1', 'mark2', 'mark3', 'mark4', 'mark5', 'mark6', 'mark7', 'mark8', 'mark9'] as const;

/**
 * The nine marks go down in steps of 300, from y 300 to y 2700. Each glow is listed just before
 * the suit or the machine it belongs to, and both use the same pale tint as the light from above.
 */
const water = tank(
  { depth: 'blueDepth', wall: '#bcd6f4', light: '#e6fbff', sign: 'dropSign', pipe: [1082, 4] },
  [
    ...MARKS.map((sprite, i): Pieces[number] => ({ sprite, x: 60, y: 300 + i * 300, opacity: 0.85 })),
    { sprite: 'glow', x: 660, y: 1180, width: 520, height: 560, tint: '#e6fbff', opacity: 0.4 },
    { sprite: 'divingSuit', x: 790, y: 1290, opacity: 0.72 },
    { sprite: 'glow', x: 600, y: 1860, width: 520, height: 540, tint: '#e6fbff', opacity: 0.36 },
    { sprite: 'drownedMachine', x: 740, y: 1890, opacity: 0.8 },
    ...[420, 900, 1700, 2240].map((y, i): Pieces[number] => ({
      sprite: 'spores',
      x: 120 + (i % 2) * 440,
      y,
      tint: '#e6fbff',
      opacity: 0.7,
      mirror: i % 2 === 0,
    })),
    { sprite: 'scratches', x: 930, y: 2330 },
    { sprite: 'scratches', x: 700, y: 2560, mirror: true, opacity: 0.6 },
    algaeAt(900, FLOOR, 0.6),
  ],
);

/**
 * Only the inside of the bubble turns glassy, and its outline stays solid. This works on the text
 * that circle() returns: the fill has to appear there exactly as fill="#ffffff", otherwise
 * replace() changes nothing and the bubble stays opaque. The glint is added afterwards and keeps
 * its full white.
 */
const BUBBLE = (x: number, y: number, size: number): string =>
  circle(x, y, size, '#ffffff', '#3f7a8a', 1.8).replace(
    'fill="#ffffff"',
    'fill="#ffffff" fill-opacity="0.35"',
  ) + ellipse(x + size * 0.3, y - size * 0.35, size * 0.26, size * 0.2, '#ffffff');

/** On the right wall, looking left. Whatever comes near its mouth goes in. */
function drawSuction(phase: number): string {
  const body = '#8f96c8';
  // Four streaks a quarter of the way apart, so that some are arriving while others set out.
  const streaks = [0, 1, 2, 3].map((i) => {
    // The remainder sends a streak that has arrived back to its start. At phase 0.5 the last one
    // has 0.5 + 0.75 = 1.25, which becomes 0.25. Phase 1 gives the same four ages as phase 0, so
    // the loop closes.
    const age = (phase + i / 4) % 1;
    // They travel from x -34 to x 36 and close in on the height of the mouth, y 90. The first
    // begins at y 51 and has lost all of its 39 units of distance on arrival.
    const [x, y] = [-34 + age * 70, 90 + (i - 1.5) * 26 * (1 - age)];
    // Opacity grows with age from nothing, so the jump back to the start is not seen.
    return stroked(`M${x - 18} ${y + (i - 1.5) * 5}L${x} ${y}`, '#ffffff', 3.4, 0.85 * age);
  });
  // Painted from back to front: wall plate and bolts, body, snout, dial, and the streaks over
  // everything. The dark throat breathes, its half height moving between 6 and 10.
  return (
    linedBox(122, 20, 26, 140, DARK_STEEL, 4) +
    [36, 90, 144].map((y) => circle(135, y, 5, '#c3c9f0', NIGHT, 1.8)).join('') +
    furniture(
      'M84 22C120 22 128 50 128 90C128 130 120 158 84 158C50 158 36 126 36 90C36 54 50 22 84 22Z',
      body,
      2.6,
    ) +
    filled(
      'M84 22C50 22 36 54 36 90C36 126 50 158 84 158C66 146 56 124 56 90C56 56 66 34 84 22Z',
      shadowOf(body, 0.38),
    ) +
    stroked('M100 32C114 44 120 66 120 88', lightOf(body, 0.6), 5, 0.8) +
    furniture('M44 66L18 76C12 78 12 102 18 104L44 114C50 100 50 80 44 66Z', '#4f5688', 2.6) +
    ellipse(19, 90, 7, 14, NIGHT) +
    ellipse(18, 90, 3.6, 8 + 2 * sine(phase), '#0d0f26') +
    circle(92, 70, 11, '#fff3d0', NIGHT, 2.4) +
    stroked(`M92 70L${92 + 7 * sine(phase * 0.5 + 0.1)} 63`, '#d8404a', 3) +
    box(74, 112, 34, 9, NIGHT, { radius: 4, opacity: 0.7 }) +
    streaks.join('')
  );
}

/**
 * Mirroring flips the drawing around its origin, so it is first moved right by 150, the full
 * width, to land inside the picture again. Change both numbers together. The streaks begin left of
 * x 0, which is why there is a margin.
 */
const suction = (mirror: boolean): Picture => ({
  size: [150, 180],
  animations: { 0: cycle(3, 0.45, (phase) => placed(mirror ? 150 : 0, 0, drawSuction(phase), { mirror })) },
  margin: 50,
});

const ROPE = '#f0c24a';

/** Good rope. Its ends wave, as if somebody had just let go of them. */
function drawSunkenRope(phase: number): string {
  // One loose end. `side` is 1 or -1 and turns the same curve to the right or the left; `delay`
  // keeps the two from waving in step.
  const end = (x: number, side: number, delay: number) => {
    const swing = 12 * sine(phase + delay);
    // The root at y 56 stays still, the upper bend takes 0.4 of the swing and the tip takes all of
    // it. The right tip therefore moves between x 146 and x 170.
    const path = `M${x} 56C${x + side * 26} 52 ${x + side * 30 + swing * 0.4} 26 ${x + side * 40 + swing} 2`;
    // Three strokes along one path: 12 wide for the outline, 7 for the rope, which leaves 2.5 of
    // outline on each side, and a thin light on top.
    return (
      stroked(path, outlineOf(ROPE), 12) + stroked(path, ROPE, 7) + stroked(path, lightOf(ROPE, 0.6), 2, 0.8)
    );
  };
  // The coil comes last and covers the roots of both ends.
  return (
    placed(90, 76, contactShadow(72)) +
    end(118, 1, 0) +
    end(58, -1, 0.3) +
    placed(88, 42, drawRopeCoil(), { scale: 1.42 })
  );
}

/** Behind a thick grille. It is not there for fresh air. */
function drawFan(phase: number): string {
  const blade = 'M0 -8C14 -20 22 -50 8 -66C-14 -64 -22 -30 0 -8Z';
  // The blades are drawn around the origin, so they turn about the hub. One round of the phase is
  // a quarter turn only: with four equal blades each then stands where the next one was, and the
  // loop closes without a jump.
  const blades = [0, 90, 180, 270].map((turn) =>
    placed(
      0,
      0,
      inked(blade, '#a9b6e0', 2.4) +
        filled('M0 -8C-22 -30 -14 -64 8 -66C-6 -50 -8 -24 0 -8Z', shadowOf('#a9b6e0', 0.36)),
      {
        turn: turn + phase * 90,
      },
    ),
  );
  const bubbles = [0, 1, 2, 3, 4, 5].map((i) => {
    const age = (phase / 4 + i / 6) % 1;
    // The sizes look random but depend on the index alone: 4, 9, 7, 5, 10 and 8. A bubble thus
    // keeps its size from frame to frame while it drifts left, spreads out and rises.
    return BUBBLE(
      30 - age * 66 + (i % 2) * 10,
      110 + (i - 2.5) * 24 * (0.4 + age) - age * 22,
      4 + ((i * 5) % 7),
    );
  });
  // Each bar is a chord of a circle of radius 76, which lies between the dark opening at 71 and
  // the rim at 82, so its ends rest on the rim. At 54 from the middle the half length is about
  // 53.5. A bar set further out than 76 would give the root of a negative number and break the
  // path.
  const bars = [-54, -27, 0, 27, 54].map(
    (x) => `M${82 + x} ${110 - Math.sqrt(76 * 76 - x * x)}L${82 + x} ${110 + Math.sqrt(76 * 76 - x * x)}`,
  );
  // The blades and hub must come before the bars to stay behind the grille. The bars are drawn
  // twice, 10 wide in the dark colour and then 5 wide in the light one, which gives them an
  // outline.
  return (
    linedBox(140, 16, 28, 188, DARK_STEEL, 4) +
    [32, 110, 188].map((y) => circle(154, y, 5, '#c3c9f0', NIGHT, 1.8)).join('') +
    circle(82, 110, 82, STEEL, outlineOf(STEEL), 3) +
    filled('M82 28A82 82 0 0 0 82 192A94 94 0 0 1 82 28Z', shadowOf(STEEL, 0.3)) +
    circle(82, 110, 71, '#1f2c58', NIGHT, 3) +
    placed(82, 110, blades.join('')) +
    circle(82, 110, 14, '#e0603a', NIGHT, 2.6) +
    stroked(`${bars.join('')}M8 110L156 110M18 74L146 74M18 146L146 146`, NIGHT, 10) +
    stroked(`${bars.join('')}M8 110L156 110M18 74L146 74M18 146L146 146`, '#c3c9f0', 5) +
    bubbles.join('')
  );
}

/** On the left wall. They open and close, and ask for nothing good. */
function drawNozzles(phase: number): string {
  const nozzle = (y: number, i: number) => {
    // Runs from 0, closed, to 1, wide open. The index shifts the phase, so the mouths do not move
    // together.
    const open = 0.5 + 0.5 * sine(phase + i * 0.3);
    const lip = '#e58a9a';
    // The hole grows from 3 by 3 to 7 by 12 in half sizes. Bubbles appear above 0.6 only: at 0.5
    // there are none, and at 1 the larger one has reached 16 beyond its base of 54.
    return placed(
      40,
      y,
      furniture('M-22 -24L16 -18C24 -12 24 12 16 18L-22 24Z', '#5a7fb0', 2.4) +
        filled('M-22 6L22 4C22 10 20 14 16 18L-22 24Z', shadowOf('#5a7fb0', 0.4)) +
        ellipse(26, 0, 13, 18, outlineOf(lip)) +
        ellipse(26, 0, 10.5, 15.5, lip) +
        ellipse(28, 0, 3 + open * 4, 3 + open * 9, '#3a1430') +
        ellipse(24, -11, 3.4, 2, '#ffd0d6') +
        (open > 0.6 ? BUBBLE(54 + open * 16, -6 - open * 10, 6) + BUBBLE(70 + open * 18, -20, 3.6) : ''),
    );
  };
  return (
    linedBox(0, 4, 26, 232, DARK_STEEL, 5) +
    box(2, 6, 8, 228, shadowOf(DARK_STEEL, 0.4), { radius: 3 }) +
    [38, 93, 148, 203].map(nozzle).join('')
  );
}

/** One breath: the bubble grows on its way, takes on the colour of the water, and a small one follows it. */
const drawBreath =
  (colour: string) =>
  (share: number): string =>
    ellipse(10, 10, 6 + share * 5, 6 + share * 5, colour, 0.7 * share) +
    BUBBLE(10, 10, 5 + share * 5) +
    BUBBLE(1 - share * 3, 24 - share * 4, 2.6 + share * 2) +
    BUBBLE(20 + share * 2, 28, 2 + share);

/**
 * `satisfies` checks every entry as a Picture and still keeps the exact keys for whoever looks one
 * up. Each size has to agree with the coordinates in its draw function. The breath uses motion()
 * and not cycle(), since it ends larger and more coloured than it began; its two animations differ
 * in colour alone.
 */
export const TANKS_PICTURES = {
  FONDOVASCASX: still(WIDTH, HEIGHT, chlorophyll),
  FONDOVASCADX: still(WIDTH, HEIGHT, water),
  ASPIRATORE: suction(false),
  ASPIRATORE2: suction(true),
  ASPIRATORE3: suction(false),
  CORDA: { size: [180, 80], animations: { 0: cycle(4, 1.8, drawSunkenRope) }, margin: 24 },
  VENTOLA: { size: [170, 220], animations: { 0: cycle(4, 0.4, drawFan) }, margin: 50 },
  BOCCHETTE: { size: [120, 240], animations: { 0: cycle(4, 1.6, drawNozzles) }, margin: 10 },
  OSSIGENO: {
    size: [20, 20],
    animations: { 0: motion(5, 1.5, drawBreath('#eaff00')), 1: motion(5, 1.5, drawBreath('#0056ff')) },
    margin: 20,
  },
} satisfies Record<string, Picture>;
