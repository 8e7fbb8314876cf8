// Capsules and whatever else stands in their rooms. Origin: top left of each thing's box.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  inked,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { hang, lerp, type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { curveThrough } from '../../core/paths.ts';
import type { Frame } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawOwl } from '../../figure/owl.ts';
import { pose } from '../../figure/pose.ts';
import { POSES } from '../../figure/poses.ts';
import { drawCapsuleMonster, MONSTERS, type MonsterKind } from '../../foes/capsule-monster.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawOrange } from '../../nature/fruit.ts';
import { capsuleSigns } from './lab-doors.ts';

const METAL = '#7a6a96';
const BRASS = '#e0b878';

// Capsules, 180 x 400. Between its back and its front there is room for somebody.

const DEFINITIONS = `<defs>${glow('lamp', [
  [0, '#eaffe0', 0.95],
  [1, '#8fe8cc', 0],
])}</defs>`;

/**
 * One outline for the whole glass: the back fills it, clips the lamp light with it, and the front
 * lays its thin shine over it. Because all three share this path they stay in register; a second
 * copy with other numbers would let light or shine spill past the edge.
 */
const TUBE = 'M20 356L20 84C20 48 50 30 90 30C130 30 160 48 160 84L160 356Z';

/** Inside of the glass, lit from below. `liquid` is green. */
export const drawCapsuleBack = (liquid = false): string =>
  DEFINITIONS +
  placed(90, 396, contactShadow(96)) +
  furniture(TUBE, liquid ? '#7fc98a' : '#a9dcd2', 2.2) +
  filled('M22 356L22 84C22 56 42 38 70 34C48 60 46 90 46 130L46 356Z', liquid ? '#3f8a62' : '#5fa3a8', 0.8) +
  `<clipPath id="tube"><path d="${TUBE}"/></clipPath><g clip-path="url(#tube)">` +
  ellipse(92, 350, 92, 190, 'url(#lamp)') +
  '</g>' +
  (liquid ? filled('M20 96C60 88 110 104 160 94L160 356L20 356Z', '#5fc46a', 0.5) : '');

/** Socket and cap. They hold the glass, so they are there with and without it. */
const drawMount = (lit: string): string => {
  // Four round lamps in the socket, 26 apart. `lit` is their fill alone; the whole capsule passes
  // a bright green and the broken one a dull violet, while the socket around them stays the same.
  const slots = [52, 78, 104, 130].map((x) => circle(x, 380, 5, lit, outlineOf(METAL), 2));
  return (
    linedBox(6, 354, 168, 44, METAL, 7) +
    box(9, 357, 40, 38, shadowOf(METAL, 0.3), { radius: 5 }) +
    box(9, 357, 162, 4, lightOf(METAL, 0.5), { radius: 2 }) +
    box(9, 365, 162, 4, BRASS) +
    slots.join('')
  );
};

/**
 * Reaches from y 2 to y 54, so it hides the top of the glass dome, which starts at y 30. That
 * works because both the whole front and the broken capsule add it after their glass.
 */
const CAP =
  furniture('M30 44C30 14 56 2 90 2C124 2 150 14 150 44L160 54L20 54Z', METAL) +
  filled('M31 44C31 18 52 6 78 4C58 16 54 34 54 53L22 53Z', shadowOf(METAL, 0.34)) +
  stroked('M24 50L156 50', BRASS, 4) +
  stroked('M112 12C126 16 136 26 138 38', lightOf(METAL, 0.6), 4);

/** The glass in front, with its cold shine. `crack`: it has been knocked on, from within. */
export const drawCapsuleFront = (crack = false): string =>
  filled(TUBE, '#c9fff0', 0.16) +
  filled('M36 330L36 100C36 80 44 66 56 60L50 100L50 330Z', '#ffffff', 0.66) +
  box(58, 92, 5, 200, '#ffffff', { radius: 2.5, opacity: 0.5 }) +
  stroked('M148 108L148 316', '#ffffff', 4, 0.5) +
  (crack
    ? stroked('M118 138L108 160L116 176L100 198L108 216M116 176L132 184M108 160L92 158', '#ffffff', 3, 0.95)
    : '') +
  drawMount('#d8ff9a') +
  CAP;

/** Glass that has stayed in its mount: still clear, with a bright edge. */
const drawSplinters = (shape: string): string =>
  filled(shape, '#b9ece2', 0.62) + stroked(shape, '#3f6f7c', 4.4) + stroked(shape, '#e9fffa', 1.8);

/** Nobody at home: a jagged rim, pieces on the floor. */
export function drawBrokenCapsule(): string {
  // Glass still standing in the socket. Its straight lower edge at y 356 ends just below the top
  // of the mount at y 354, which covers the cut.
  const rim =
    'M20 356L20 232L34 262L44 214L58 286L76 268L88 312L104 282L116 300L130 240L142 270L152 190L160 224L160 356Z';
  // Glass still hanging from the cap, whose lower edge is also at y 54. The longest tip here ends
  // at y 132 and the highest tip of the rim is at y 190, so a band of at least 58 stays open
  // between them.
  const upper =
    'M20 54L20 120L32 96L42 128L54 84L70 100L80 66L96 92L108 62L124 110L136 78L146 132L160 88L160 54Z';
  // Each entry is x, y and turn. They lie below y 400 and one starts left of 0, so they stick out
  // of the 180 x 400 box, and whoever places the capsule must leave room for them.
  const shards = [
    [22, 402, 20],
    [58, 410, -30],
    [112, 406, 60],
    [152, 412, 10],
    [-8, 408, 80],
  ].map(([x, y, turn]) => placed(x, y, furniture('M-12 4L2 -8L14 3L0 7Z', '#c9f2ea', 1.6), { turn }));
  // Painted from back to front: dark inside, loose cables, lower glass, upper glass, then mount
  // and cap over the straight edges of the glass, and the pieces on the floor last. The cables are
  // stroked twice, 6 wide in dark and 3 wide in green, which leaves a dark border on both sides.
  return (
    placed(90, 396, contactShadow(96)) +
    furniture('M24 356L24 84C24 52 52 34 90 34C128 34 156 52 156 84L156 356Z', '#6a5a80', 2) +
    filled('M24 356L24 84C24 56 44 40 70 36C52 60 50 90 50 130L50 356Z', '#4a3b62') +
    stroked('M76 54C70 90 84 110 76 150M104 54C112 80 100 96 106 124', '#4a3b62', 6) +
    stroked('M76 54C70 90 84 110 76 150M104 54C112 80 100 96 106 124', '#8fae7a', 3) +
    drawSplinters(rim) +
    filled('M20 356L20 232L34 262L44 214L46 300L46 356Z', '#6fb0b4', 0.8) +
    drawSplinters(upper) +
    filled('M28 250L34 280L34 340L28 340Z', '#ffffff', 0.7) +
    drawMount('#6a5880') +
    CAP +
    shards.join('')
  );
}

/**
 * Shared by the drawings and by `sleeperAt`, which stretches this size while breathing. If the two
 * used different numbers, a sleeper would be distorted even at rest.
 */
const SLEEPER = { width: 150, height: 320 };
/**
 * Starts from the idle pose and changes head, arms and feet. The feet get unequal lifts, 4 and 10,
 * so that they do not look planted side by side on a floor.
 */
const FLOATING = pose(
  {
    head: 8,
    nearArm: { upper: 8, fore: 14, hand: 'open' },
    farArm: { upper: -4, fore: 10, hand: 'open' },
    nearFoot: { x: -8, lift: 4, pitch: -16 },
    farFoot: { x: 8, lift: 10, pitch: -22 },
  },
  POSES.idle,
);

/** What has run out of the fifth capsule. */
export const SPILLED =
  inked(
    'M-46 404C-50 392 10 388 90 390C180 388 236 394 230 406C226 420 150 422 84 420C0 422 -42 416 -46 404Z',
    '#7fd06a',
    2.2,
    '#2f6a3c',
  ) + ellipse(150, 400, 44, 4, '#dcffb0', 0.9);

/** The one that never wakes: no thorns, no tag, and the only one with a peaceful face. */
const PLANT_MAN: MonsterKind = {
  ...MONSTERS[0],
  skin: '#a9825a',
  leaves: '#8fb85a',
  thorns: false,
  crown: 4,
  tag: 0,
};

/** With its arm at its side, so that the second face in its chest can dream too. */
const FACING = pose({ nearArm: { upper: 76, fore: 100 } }, FLOATING);

/**
 * A kind with a face in its chest gets the pose with the arm moved away, all others the plain
 * floating one. The figure is mirrored, scaled to 0.84 and set at 84,306 inside the shared box.
 */
function drawSleeper(kind: MonsterKind): Drawing {
  const monster = drawCapsuleMonster({ kind, pose: kind.chestFace ? FACING : FLOATING, asleep: true });
  return { ...SLEEPER, content: placed(84, 306, monster, { mirror: true, scale: 0.84 }) };
}

/**
 * The names count from 1 and the list of monsters from 0, so `sleeper1` is `MONSTERS[0]`. All six
 * are drawn once when the module loads. `satisfies` checks the values but keeps the literal keys,
 * which is what lets `sleeperAt` accept these names and no others.
 */
export const SLEEPERS = {
  plantMan: drawSleeper(PLANT_MAN),
  sleeper1: drawSleeper(MONSTERS[0]),
  sleeper2: drawSleeper(MONSTERS[1]),
  sleeper3: drawSleeper(MONSTERS[2]),
  sleeper4: drawSleeper(MONSTERS[3]),
  sleeper5: drawSleeper(MONSTERS[4]),
} satisfies Record<string, Drawing>;

/** Where a sleeper floats; its chest lifts and sinks. */
export function sleeperAt(sprite: keyof typeof SLEEPERS, phase: number) {
  // Drives all four numbers below at once, so that the body swells around fixed points and does
  // not wander.
  const breath = 3.5 * sine(phase);
  // The factors cancel out. When sine gives 1, breath is 3.5 and the box becomes x 13.95, y 40.5,
  // 152.1 wide and 323.5 high. The lower edge stays at 40.5 + 323.5 = 364, and the middle stays at
  // x 90, the middle of the capsule. Changing one factor alone would make the sleeper slide.
  return {
    sprite,
    x: 15 - breath * 0.3,
    y: 44 - breath,
    width: SLEEPER.width + breath * 0.6,
    height: SLEEPER.height + breath,
  };
}

/** Air that finds its way up, 140 x 340. */
export function drawBubbles(phase: number): string {
  // The seed is fixed, so every call deals the same bubbles and `phase` is the one thing that
  // moves them. A seed that changed between frames would make them jump about.
  const random = randomFrom(23);
  return Array.from({ length: 13 }, () => {
    // Three draws per bubble, in this order: x from 20 to 120, a head start, and a size from 3 to
    // 9. One more or one fewer draw here would shift the values of every bubble after it.
    const [x, start, size] = [20 + random() * 100, random(), 3 + random() * 6];
    // The head start spreads the bubbles over the whole height. With phase 0.5 and start 0.75 the
    // sum 1.25 wraps to 0.25, a quarter of the way up. Adding 1 to `phase` gives the same picture
    // again. A negative sum would give a negative share, and the bubble would be left out.
    const rise = (phase + start) % 1;
    const y = lerp(322, 60, rise);
    // Climbs from 0 to 1 in the first eighth of the way and falls back in the last eighth. The
    // test below drops a bubble under 0.1, that is within 0.0125 of either end, so the leap from
    // the top back to the bottom is not seen.
    const shown = Math.min(1, rise * 8, (1 - rise) * 8);
    // The sideways swing hangs on the bubble's own rise and start, not on `phase` directly, so it
    // closes together with the loop.
    const drift = x + 6 * sine(rise * 2 + start);
    // A bubble grows from 0.6 to 1.1 times its size on the way up. Its highlight is measured from
    // the unscaled size.
    return shown < 0.1
      ? ''
      : circle(drift, y, size * (0.6 + rise * 0.5), '#c9f7c0', '#e9ffe0', 1.8) +
          circle(drift + size * 0.3, y - size * 0.3, size * 0.25, '#ffffff');
  }).join('');
}

// Signs, tile, carpet

/** Plate with three capsules, 200 x 110. */
export const drawCapsulePlate = (lit: number): string =>
  stroked('M40 2L40 18M160 2L160 18', '#5d4a72', 5) +
  linedBox(4, 14, 192, 92, '#4a3a68', 10) +
  box(8, 18, 184, 5, '#a08cc0', { radius: 2.5 }) +
  linedBox(18, 30, 164, 62, '#f4eacb', 7) +
  placed(100, 61, capsuleSigns(lit), { scale: 1.36 });

/** Wall tile with a sun in relief, 90 x 90. */
export function drawSunTile(state: 'dull' | 'open' | number): string {
  // A number is the phase of the glow, and the type is tested, not the truth of the value, so that
  // phase 0 shines as well.
  const shines = typeof state === 'number';
  const stone = shines ? '#f0cf7a' : '#b8a6b8';
  // The open tile has no sun to draw, so it returns before the rays are worked out. Its lid is
  // seen edge on at the right, around x 86, and sticks out past the tile's box.
  if (state === 'open') {
    return (
      linedBox(3, 3, 84, 84, '#b8a6b8', 5) +
      linedBox(13, 13, 64, 64, '#3d2c52', 3) +
      filled('M14 14L76 14L64 26L26 26L26 66L14 76Z', '#231735') +
      box(26, 66, 50, 10, '#6d5880') +
      placed(
        86,
        46,
        furniture('M-4 -36L14 -30L14 34L-4 38Z', '#d9c29a') +
          stroked('M2 -16L9 -14M2 0L9 1M2 16L9 16', outlineOf('#d9c29a'), 2.4),
      )
    );
  }
  // Runs from 0 to 1 while sine runs from -1 to 1, so the glow behind the tile swells from 74 to
  // 88.
  const pulse = shines ? 0.5 + 0.5 * sine(state) : 0;
  // Twelve triangles, 30 degrees apart, long and short in turn. Ray 0 points right: its base is at
  // radius 21, 0.16 radians to either side, and its tip at 45 + 35 = 80, still within the stone
  // that ends at 87. The disc has radius 17, so a strip of stone shows between it and the rays.
  const rays = Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * 2 * Math.PI;
    const reach = i % 2 ? 30 : 35;
    const at = (turn: number, radius: number) =>
      `${round(45 + Math.cos(angle + turn) * radius)} ${round(45 + Math.sin(angle + turn) * radius)}`;
    return `M${at(-0.16, 21)}L${at(0, reach)}L${at(0.16, 21)}Z`;
  });
  const sun = shines ? '#ffe89a' : '#d3c4cf';
  return (
    (shines
      ? `<defs>${glow('sunlight', [
          [0, '#fff0a0', 0.9],
          [1, '#ffd24a', 0],
        ])}</defs>${ellipse(45, 45, 74 + pulse * 14, 74 + pulse * 14, 'url(#sunlight)')}`
      : '') +
    linedBox(3, 3, 84, 84, stone, 5) +
    box(5, 5, 14, 80, shadowOf(stone, 0.2), { radius: 4 }) +
    furniture(rays.join(''), sun, 1.8) +
    circle(45, 45, 17, sun, outlineOf(stone), 2.4) +
    stroked('M38 42L38 44M52 42L52 44M39 51C42 55 48 55 51 51', outlineOf(stone), 2.6)
  );
}

/** Velvet, canary yellow, flat on the floor, 360 x 70. The company has woven itself into its end. */
export function drawCarpet(): string {
  const [yellow, dark] = ['#f6d23c', '#b98a24'];
  // Nine threads on each short side. Going 5.6 down moves a thread 4.6 outwards, which roughly
  // follows the slanting edge of the carpet. The inner ends lie a little inside that edge, and the
  // carpet painted afterwards covers them.
  const fringe = Array.from({ length: 9 }, (_, i) => {
    const [y, out] = [11 + i * 5.6, i * 4.6];
    return `M${44 - out} ${y}L${30 - out} ${y + 2}M${316 + out} ${y}L${330 + out} ${y + 2}`;
  });
  // The lines stand 37 apart at the top and 40.6 at the bottom, so they fan out towards the viewer
  // as the carpet itself does.
  const pile = Array.from({ length: 7 }, (_, i) => `M${70 + i * 37} 9L${58 + i * 40.6} 57`);
  // The darker shape reaches 6 lower than the yellow one on top of it; that strip is the thickness
  // of the velvet. Lettering and leaves are squashed in height, to 0.62 and 0.55, so that they
  // seem to lie on the floor.
  return (
    ellipse(180, 64, 190, 8, '#0d1830', 0.3) +
    stroked(fringe.join(''), outlineOf(yellow), 5) +
    stroked(fringe.join(''), '#fff0b8', 2.4) +
    furniture('M46 8L314 8L360 60L360 66L0 66L0 60Z', shadowOf(yellow, 0.4), 2.2) +
    filled('M46 8L314 8L360 60L0 60Z', yellow) +
    stroked(pile.join(''), dark, 1.6, 0.3) +
    filled('M46 8L116 8L84 60L0 60Z', shadowOf(yellow, 0.2), 0.6) +
    stroked('M58 14L302 14L334 53L26 53Z', dark, 2.8) +
    `<g transform="translate(192 45) skewX(4) scale(1 0.62)">${words(0, 0, 'ZIDAVEZ', { size: 34, colour: '#8a5a1c', spacing: 2 })}</g>` +
    `<g transform="translate(78 47) scale(1 0.55)">${[-58, -20, 20, 58].map((turn) => drawLeaf(38, 11, turn, '#5f9a4a')).join('')}</g>` +
    filled('M254 9L280 9L316 59L280 59Z', '#fffbd0', 0.3)
  );
}

// Freedom

/** On a folded rag, 130 x 150: still weak, but his eyes are open again. */
export function drawRestingOwl(phase: number, blinks: boolean): string {
  const rag = '#8f9cc0';
  const bed =
    placed(65, 106, contactShadow(62)) +
    furniture('M4 104C-2 88 14 80 34 82C60 76 90 76 104 82C124 82 132 92 126 104C90 112 40 112 4 104Z', rag) +
    filled('M4 104C-2 88 14 80 34 82C26 88 26 98 34 107C20 107 8 106 4 104Z', shadowOf(rag, 0.3)) +
    stroked('M46 92C66 88 88 90 108 94', shadowOf(rag, 0.4), 2.6);
  // The bed is drawn 40 too high and moved down here. The owl comes after it, so it sits on the
  // rag, and rises and tilts with the same sine: 1.5 up, and one degree around -3. A blink sets
  // its eyes from 0.66 to 0.
  return (
    placed(0, 40, bed) +
    placed(66, 134 - 1.5 * sine(phase), drawOwl({ x: -0.6, y: 0.2 }, blinks ? 0 : 0.66), {
      scale: 0.66,
      turn: -3 + sine(phase),
    })
  );
}

// The orange tree

const BARK = '#8a5f46';
/**
 * Measured in the tree's own box, like the trunk, so negative y is above its top edge. The order
 * is the painting order and also feeds the seed and the colour, so moving an entry changes how
 * clumps look.
 */
const CLUMPS: [x: number, y: number, size: number][] = [
  [30, -96, 70],
  [196, -110, 74],
  [112, -70, 80],
  [20, 0, 72],
  [204, -16, 76],
  [64, 58, 66],
  [168, 66, 64],
  [16, 112, 54],
  [206, 120, 56],
];

/** Round masses of leaves with a few single ones at the rim. */
function drawClump(size: number, seed: number): string {
  const random = randomFrom(seed);
  // `drawCrown` passes index + 3, so neighbours in the list get different greens and the fourth
  // clump returns to the first colour.
  const green = ['#4f9a4c', '#5fa850', '#438a4c'][seed % 3];
  // Eleven points around a flattened ring, alternately far out and drawn in, each varied by a few
  // percent. As eleven is odd, the last and the first are both far ones, which gives one broader
  // bulge on the right side.
  const bumps = Array.from({ length: 11 }, (_, i): Point => {
    const angle = (i / 11) * 2 * Math.PI;
    const reach = size * (i % 2 ? 0.84 : 1.04) * (0.92 + random() * 0.14);
    return [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.74];
  });
  // The same outline, shrunk and shifted by shares of `size`, so that shade and light follow the
  // clump's own bulges. For size 80 the shade moves 11.2 left and 19.2 down, the light 20.8 right
  // and 24 up.
  const within = (wide: number, tall: number, x: number, y: number) =>
    curveThrough(
      bumps.map(([px, py]): Point => [px * wide + size * x, py * tall + size * y]),
      true,
      1,
    );
  // These draws come after the eleven for the bumps, from the same series. Changing the number of
  // bumps therefore moves the leaves too.
  const leaves = Array.from({ length: 9 }, (_, i) => {
    const [x, y] = hang([0, 0], 180 - i * 40 - random() * 20, size);
    return placed(
      x * 0.62,
      y * 0.46,
      drawLeaf(size * 0.5, 10, i * 40 + 8, i % 2 ? lightOf(green, 0.16) : green),
    );
  });
  // The single leaves go first, so the mass covers their inner ends.
  return (
    leaves.join('') +
    inked(curveThrough(bumps, true, 1), green, 2.4, outlineOf(green)) +
    filled(within(0.8, 0.6, -0.14, 0.24), shadowOf(green, 0.28)) +
    filled(within(0.5, 0.36, 0.26, -0.3), lightOf(green, 0.3), 0.85)
  );
}

/**
 * Also in the tree's own box. Each half paints its fruit after its clumps, and an orange moves
 * with the half that its x falls into; 118 is just right of the dividing line at 115.
 */
const ORANGES: Point[] = [
  [22, 36],
  [74, 96],
  [196, 30],
  [160, 104],
  [118, -6],
  [10, 142],
  [214, 154],
];

/** The left and the right half of the crown, which stir one after the other. Laid at -100,-180 of the tree's box. */
const drawCrown = (isMine: (x: number) => boolean): Drawing => ({
  width: 420,
  height: 390,
  detail: 0.9,
  content: placed(
    100,
    180,
    CLUMPS.map(([x, y, size], i) => (isMine(x) ? placed(x, y, drawClump(size, i + 3)) : '')).join('') +
      ORANGES.map(([x, y], i) => (isMine(x) ? drawOrange(x, y, 13 - (i % 2)) : '')).join(''),
  ),
});

/**
 * The two tests complement each other, so each clump and each orange lands in exactly one half.
 * Both halves keep the full 420 x 390 canvas and the same coordinates, which lets them be laid at
 * the same spot without a seam to work out.
 */
export const TREE_SPRITES = {
  crownLeft: drawCrown((x) => x < 115),
  crownRight: drawCrown((x) => x >= 115),
} satisfies Record<string, Drawing>;

/** 220 x 470, up through the ceiling; its foot stands in a hole that it has made. */
function drawTrunk(): string {
  const trunk = `M46 460C78 440 88 396 84 330C80 268 64 220 76 150C82 90 92 -60 92 -170L142 -170
    C142 -60 152 40 146 110C140 180 162 250 148 330C142 400 154 440 186 460C150 452 132 456 116 462C96 454 80 452 46 460Z`;
  // Its first curves repeat the left edge of the trunk number for number and then come back
  // further in. If that edge of the trunk is changed, this path has to follow.
  const shade = `M46 460C78 440 88 396 84 330C80 268 64 220 76 150C82 90 92 -60 92 -170L106 -170C104 -60 106 60 100 140
    C92 216 106 268 106 330C108 396 104 436 92 455C80 454 66 455 46 460Z`;
  // A stroke of 17 under one of 12 leaves an outline of 2.5 on both sides.
  const branch = (path: string) => stroked(path, outlineOf(BARK), 17) + stroked(path, BARK, 12);
  // Each entry is x, y, half the width, and turn. They are painted last, so they overlap the foot
  // of the trunk and the rim of the hole.
  const stones = [
    [14, 456, 26, -12],
    [52, 468, 20, 8],
    [176, 468, 24, -6],
    [214, 456, 24, 14],
  ].map(([x, y, size, turn]) =>
    placed(x, y, furniture(`M${-size} 8L${-size * 0.7} -8L${size * 0.5} -10L${size} 6Z`, '#a892a8', 1.8), {
      turn,
    }),
  );
  return (
    ellipse(114, 460, 126, 15, '#2c1d38', 0.75) +
    inked(trunk, BARK, 3, outlineOf(BARK)) +
    filled(shade, shadowOf(BARK, 0.38)) +
    stroked(
      'M126 200C138 260 122 310 130 400M114 240C118 300 120 340 114 386M136 262C142 280 140 300 134 312',
      shadowOf(BARK, 0.46),
      3,
    ) +
    branch('M88 190C64 184 40 160 24 130') +
    branch('M142 200C168 190 190 170 204 140') +
    stones.join('')
  );
}

/**
 * Nothing in the trunk depends on the phase, so one string serves all frames.
 */
const TRUNK = drawTrunk();

export function orangeTree(phase: number): Frame {
  // The sway goes around -100,-180, the offset that undoes the shift inside the crown drawings. It
  // is 3 sideways and 1.5 up and down, the latter at double pace.
  const half = (sprite: keyof typeof TREE_SPRITES, lag: number) => ({
    sprite,
    x: -100 + 3 * sine(phase - lag),
    y: -180 + 1.5 * sine(phase * 2 - lag),
  });
  return [TRUNK, half('crownLeft', 0), half('crownRight', 0.2)];
}
