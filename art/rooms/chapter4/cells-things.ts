// What lies in the two cells: mattresses, a hole that drips, and a bush that has made a friend.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  inked,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { cosine, lerp, type Point, randomFrom, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import { cycle, type Frame, type Picture, type Piece, states, still } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { pose } from '../../figure/pose.ts';
import { PRISONER } from '../../foes/chained-skeleton.ts';
import { drawSkeleton } from '../../foes/skeleton.ts';
import { drawLantern, drawShears, drawWorkGlove } from '../../items/chapter4.ts';
import { drawBush, drawLeaf } from '../../nature/foliage.ts';
import { centred, drawBar, fliesUp, foundThing, scratched } from './dungeon-things.ts';

const TICKING = '#b3a68e';

/** 260 x 80, flat on the floor. `made` is Zuro's way of leaving a bed. */
function drawMattress(made: boolean): string {
  // Seven seams, 32 apart, each leaning 8 to the left on its way down to follow the slant of the
  // bed. They are drawn for both kinds of mattress, since the blanket leaves some of them open.
  const stripes = [34, 66, 98, 130, 162, 194, 226].map((x) =>
    stroked(`M${x} 36L${x - 8} 62`, '#7f8aa0', 5, 0.6),
  );
  const stains =
    ellipse(92, 46, 24, 8, '#7a6a4e', 0.55) +
    ellipse(176, 54, 30, 6, '#6f7a52', 0.5) +
    ellipse(126, 40, 10, 4, '#5d4a3e', 0.5);
  // The blanket covers only the right half, from about x 112 to 254. The last two shapes are the
  // pillow at the head, on the left, and its shaded side.
  const blanket =
    furniture('M118 28L240 30L254 66L112 66Z', '#7d8fa6', 2.4) +
    filled('M118 28L140 28.400L134 66L112 66Z', shadowOf('#7d8fa6', 0.34)) +
    stroked('M120 38L245 40', '#e6dcc4', 4) +
    stroked('M150 50L160 50M184 52L194 52M218 52L228 52', lightOf('#7d8fa6', 0.5), 3) +
    furniture(
      'M24 20C40 14 78 14 92 20C98 28 96 38 90 42C70 46 42 46 26 42C18 36 18 26 24 20Z',
      '#e0d8c4',
      2.4,
    ) +
    filled('M24 20C30 18 38 16 46 16C36 26 36 36 44 44C36 44 30 43 26 42C18 36 18 26 24 20Z', '#a9a294');
  // SVG paints in the order of the string: shadow, ticking, the darker front edge, seams, and then
  // either the blanket or the stains and the tear. The blanket has to come after the seams, or
  // they would show through it.
  return (
    contactShadow(130, 130, 73) +
    furniture(
      'M18 34C60 28 200 28 244 34C254 40 258 56 254 68C200 76 60 76 8 68C2 56 8 40 18 34Z',
      TICKING,
      2.6,
    ) +
    filled(
      'M8 68C4 58 8 52 10 50C70 60 190 60 256 50C258 58 256 64 254 68C200 76 60 76 8 68Z',
      shadowOf(TICKING, 0.36),
    ) +
    stripes.join('') +
    (made ? blanket : stains + stroked('M206 34C212 40 220 38 226 44M210 40L206 46', '#5d4a3e', 2.4))
  );
}

/** Its underside; nobody had ever wanted to know. */
const TURNED_MATTRESS =
  contactShadow(130, 130, 73) +
  furniture(
    'M30 66C20 40 60 6 90 8C150 12 220 22 246 40C258 48 258 60 250 68C180 76 90 74 30 66Z',
    shadowOf(TICKING, 0.2),
    2.6,
  ) +
  filled('M30 66C20 40 60 6 90 8C70 20 54 44 58 69C46 68 38 67 30 66Z', shadowOf(TICKING, 0.5)) +
  ellipse(150, 42, 52, 16, '#6f7a52', 0.6) +
  ellipse(206, 54, 22, 8, '#5d4a3e', 0.5) +
  [110, 140, 168].map((x, i) => placed(x, 34 - i * 2, drawMushroom(0.8 + i * 0.15))).join('') +
  stroked('M84 66L70 74M96 68L92 76M62 66L50 72', '#d9c27a', 3);

/**
 * Drawn with its foot at the origin, so `scale` grows it upwards from where the caller sets it
 * down. TURNED_MATTRESS, further up, calls this while the module loads. That works because a
 * function declaration is hoisted; a const arrow function in this place would throw.
 */
function drawMushroom(scale: number): string {
  return placed(
    0,
    0,
    inked('M-4 0L-3 -12L3 -12L4 0Z', '#efe6cf', 1.8) +
      inked('M-11 -10C-10 -22 10 -22 11 -10C4 -7 -4 -7 -11 -10Z', '#c9785a', 1.8),
    { scale },
  );
}

/** One grey finger, and it beckons. */
const FINGER = 'M222 40C220 26 222 16 228 12C234 9 240 12 243 18';
/**
 * One path stroked twice: 18 wide in dark, then 12.5 wide in grey, which leaves an outline of 2.75
 * on either side. The short strokes after it are the folds and the seam, and must stay last to be
 * seen.
 */
const GLOVE_FINGER =
  stroked(FINGER, '#1b2230', 18) +
  stroked(FINGER, '#aab4be', 12.5) +
  stroked('M219 34C218 24 220 17 224 13', '#78838f', 3.4) +
  stroked('M223 22L232 23M231 9L235 17', '#78838f', 2.2);

/**
 * Used twice: as the picture that GUANTOFISICO is made from, and as the sprite `foundGlove` in
 * CELLS_SPRITES. The name is passed to `foundThing` as plain text, so both places have to be
 * renamed together.
 */
export const FOUND_GLOVE = centred(70, 80, placed(0, 0, drawWorkGlove(), { scale: 0.86 }));

/**
 * MATERASSO2 lists its looks in order: untidy, untidy with the finger showing, and turned over.
 * MATERASSO is the made bed and has just the one look.
 */
export const MATTRESSES = {
  MATERASSO2: states(260, 80, [drawMattress(false), [GLOVE_FINGER, drawMattress(false)], TURNED_MATTRESS], {
    margin: 10,
  }),
  MATERASSO: still(260, 80, drawMattress(true), { margin: 10 }),
  GUANTOFISICO: foundThing(80, 80, FOUND_GLOVE, 'foundGlove'),
} satisfies Record<string, Picture>;

const HERBS = ['#5f9c4a', '#7fbc55', '#4f8a52'];

/** A fist-sized hole, and everything that is thankful for it. */
const WATER_HOLE = ((): string => {
  // All four tufts draw from this one generator, and each leaf takes three values: length, width
  // and colour. Another tuft or leaf put in between therefore changes the look of those that
  // follow it.
  const random = randomFrom(12);
  // Four leaves fan out from one root. A spread of 50 gives the angles -50, -15, 20 and 50; a
  // spread of -50 gives the same fan mirrored, so the tufts left and right of the hole are no
  // copies of each other.
  const herb = (x: number, y: number, spread: number) =>
    [-spread, -spread * 0.3, spread * 0.4, spread]
      .map((angle) =>
        placed(x, y, drawLeaf(22 + random() * 18, 6 + random() * 3, angle, HERBS[Math.floor(random() * 3)])),
      )
      .join('');
  return (
    ellipse(80, 204, 76, 14, '#5f8aa0') +
    ellipse(84, 202, 62, 9, '#9fd0e0', 0.75) +
    filled('M70 46C64 100 66 160 60 196L102 196C98 150 96 100 92 46Z', '#4a6a70', 0.4) +
    filled('M54 40C50 20 66 8 82 10C100 10 110 24 106 42C100 56 62 58 54 40Z', '#a9b0be') +
    inked('M60 38C58 24 70 16 82 17C96 18 102 28 99 39C92 50 66 50 60 38Z', '#1c2438', 2.4, '#4a556e') +
    herb(56, 50, 50) +
    herb(104, 48, -50) +
    herb(24, 204, 46) +
    herb(136, 206, 40)
  );
})();

/** Three threads of water, and light that runs down in them. */
function drawRunningWater(phase: number): string {
  const thread = 'M80 42C78 90 84 150 80 198';
  // Dash and gap add up to 40 in both patterns, and the offset runs through 40 in one phase, so
  // the end of the loop meets its beginning without a jump. A new pattern must keep that sum. The
  // minus sign moves the dashes along the path, which starts at the top: at phase 0.25 they are 10
  // further down.
  const dashes = (offset: number, colour: string, width: number, gap: string) =>
    `<path d="${thread}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ` +
    `stroke-dasharray="${gap}" stroke-dashoffset="${offset}"/>`;
  return (
    stroked(thread, '#7fc0d8', 10, 0.85) +
    dashes(-phase * 40, '#e6f8ff', 4, '18 22') +
    dashes(-phase * 40 - 16, '#b9e4f2', 3, '8 32') +
    [0, 0.5]
      .map((start) => {
        // Two rings, half a cycle apart, widen where the water lands. At phase 0.25 their ages are
        // 0.25 and 0.75, which gives radii of 18.5 and 35.5 and opacities of 0.69 and 0.26. A ring
        // is almost gone when its age wraps to 0, so the restart is hardly seen.
        const age = (phase + start) % 1;
        return (
          `<ellipse cx="80" cy="200" rx="${(10 + 34 * age).toFixed(1)}" ry="${(2 + 7 * age).toFixed(1)}" fill="none" ` +
          `stroke="#e6f8ff" stroke-width="2" opacity="${(0.9 - 0.85 * age).toFixed(2)}"/>`
        );
      })
      .join('')
  );
}

/**
 * The hole is drawn once, when the module loads, and the same string serves each frame. Only the
 * water is drawn anew for its phase.
 */
export const DRIPPING_HOLE: Picture = {
  size: [160, 220],
  animations: { 0: cycle(4, 0.5, (phase) => [WATER_HOLE, drawRunningWater(phase)]) },
  margin: 10,
};

/** A woman, a child, a house, and 1,204 bolts, of which these are the first. */
export function drawWallArt(): string {
  // Six rows of ten. Bolt 37, for example, falls in column 7 of row 3, at 223.5, 68. The last one
  // ends at y 114, level with the feet of the figures beside it.
  const bolts = Array.from({ length: 60 }, (_, i) => {
    const [x, y] = [150 + (i % 10) * 10.5, 14 + Math.floor(i / 10) * 18];
    return `M${x} ${y}L${x} ${y + 10}M${x - 2.5} ${y}L${x + 2.5} ${y}`;
  });
  return (
    scratched(
      `M30 44C22 44 22 28 30 28C38 28 38 44 30 44M30 44L20 96L42 96L30 44M24 96L24 114M36 96L36 114M26 60L12 76M34 60L52 78
      M60 76C54 76 54 64 60 64C66 64 66 76 60 76M60 76L60 98M60 98L54 114M60 98L66 114M60 84L50 80M60 84L70 90`,
      3,
    ) +
    scratched(
      'M82 114L82 74L106 50L132 74L132 114ZM100 114L100 92L114 92L114 114M88 80L98 80L98 90L88 90ZM122 60L122 46',
      3,
    ) +
    scratched(bolts.join(''), 1.8)
  );
}

/** A barred opening to the corridor, 100 x 440. */
export const drawBarredWindow = (): string =>
  `<defs>${gradient('c', [
    [0, '#a98e6e'],
    [0.6, '#ecc98e'],
    [1, '#f7dfae'],
  ])}</defs>` +
  box(0, 0, 100, 440, '#66718a', { radius: 4, line: outlineOf('#66718a'), width: 2.5 }) +
  box(14, 14, 72, 404, 'url(#c)') +
  box(14, 344, 72, 74, '#b59a7c') +
  [24, 46, 68].map((x) => drawBar(x, 12, 408, 10)).join('') +
  box(10, 200, 80, 10, '#7f8aa0', { line: '#2b3347', width: 2.2 }) +
  box(-6, 416, 112, 14, '#8a94a8', { radius: 3 });

const soft = (width: number, height: number, content: string): Picture =>
  still(width, height, blurred('soft', 3.6, content), { detail: 0.4, margin: 10 });

const DARK = '#1a2438';
const LESS_DARK = '#28344c';

/** Stones of the wall between the player and the cell. */
const drawNearStones = (width: number): string =>
  [0, 1, 2, 3, 4, 5, 6, 7]
    .map((row) => {
      // `Math.sin` takes radians, and the row number is its only input, so the ragged edge is the
      // same each time. The reach lies between 0.12 and 0.72 of the width: row 0 of the 160 wide
      // piece ends at about 108.
      const reach = width * (0.42 + 0.3 * Math.sin(row * 2.1 + 1));
      // The box begins 20 outside the picture and is 20 wider, so its right end still lies at
      // `reach`. Stones 74 high in rows of 80 leave gaps of 6, and the eighth ends at 628, just
      // past the height of 620.
      return box(-20, row * 80 - 6, reach + 20, 74, row % 2 ? DARK : LESS_DARK, { radius: 12 });
    })
    .join('');

/**
 * Both use the same rows. The second is mirrored, so its ragged edge faces the other way.
 */
export const NEAR_STONES = {
  PPCELLADX: soft(160, 620, drawNearStones(160)),
  PPCELLADX2: soft(110, 620, placed(110, 0, drawNearStones(110), { mirror: true })),
} satisfies Record<string, Picture>;

/** A piece of the grass along the lower edge; four of them, overlapping, make the meadow. */
export function drawNearGrass(): Drawing {
  const random = randomFrom(31);
  // The roots stand 10 apart, from x 24 to 344, and at y 126, which is 6 below the lower edge, so
  // that no blade shows its foot. The outer blades need the spare width on both sides when they
  // lean, up to 15 either way.
  const blades = Array.from({ length: 33 }, (_, i) => {
    const colour = i % 3 ? DARK : '#24403e';
    const blade = drawLeaf(62 + random() * 46, 8 + random() * 4, random() * 30 - 15, colour, {
      lined: false,
      rib: false,
    });
    return placed(24 + i * 10, 126, blade);
  });
  return { width: 368, height: 120, detail: 0.5, content: blurred('soft', 2.4, blades.join('')) };
}

const SEATED = pose({
  hip: { x: -14, y: 74 },
  lean: 4,
  head: 14,
  nearFoot: { x: 46 },
  farFoot: { x: 62 },
  nearArm: { upper: 24, fore: 66, hand: 'rest' },
  farArm: { upper: 30, fore: 84, hand: 'rest' },
  face: { look: { x: 0.5, y: 0.6 } },
});

/**
 * Drawn once and shared by the lit frames of the bush. It is set down at the same height, 292, as
 * the foot of the bush.
 */
const FRIEND = placed(104, 292, drawSkeleton(SEATED, PRISONER, { asleep: true }), { scale: 0.96 });

/** Arching stems with thorns, rooted at the foot of the bush. */
function drawBrambles(seed: number, count: number, colour: string, thorn: string): string {
  const random = randomFrom(seed);
  return Array.from({ length: count }, (_, i) => {
    // Spreads the stems evenly from left to right and then shifts each by up to 0.1. With four
    // stems the middles are -0.75, -0.25, 0.25 and 0.75. Foot, top and end are all derived from
    // this one value.
    const side = lerp(-1, 1, (i + 0.5) / count) + random() * 0.2 - 0.1;
    const foot: Point = [120 + side * 74, 294];
    // The top lies further out than the foot, and the outer stems arch lower: at a side of 0.75 it
    // is at y 107.5 to 147.5, in the middle it can rise to 40.
    const top: Point = [120 + side * 128, 40 + Math.abs(side) * 90 + random() * 40];
    // The minus sign bends the tip back over the middle to the other side, so the stems cross. A
    // stem at -0.75 ends between x 165 and 205.
    const end: Point = [120 - side * 60 + random() * 40, 90 + random() * 130];
    // The 18 here belongs together with the 17 in the width below, which thins the stem from 6.5
    // to 2.4, and with the fixed indices of thorns and leaves, which go up to 15. Change them
    // together.
    const spine = bezier(foot, [foot[0] + side * 60, 180], top, end, 18);
    const stem = ribbon(
      spine,
      spine.map((_, k) => lerp(6.5, 2.4, k / 17)),
    );
    const thorns = [3, 6, 9, 12, 15].map((k) => {
      const [x, y] = spine[k];
      // Odd points keep the normal and even ones turn it round, so the thorns at 3, 6, 9, 12 and
      // 15 stand on alternating sides.
      const [nx, ny] = stem.normals[k].map((n) => n * (k % 2 ? 1 : -1));
      // A triangle with a base of 8 along the stem and its tip 13 away from it. For a point at the
      // origin with the normal 1, 0 the corners are 0, 4 and 13, 0 and 0, -4.
      return filled(
        `M${x - ny * 4} ${y + nx * 4}L${x + nx * 13} ${y + ny * 13}L${x + ny * 4} ${y - nx * 4}Z`,
        thorn,
      );
    });
    const leaves = [5, 10, 14].map((k) =>
      placed(
        spine[k][0],
        spine[k][1],
        drawLeaf(24 + random() * 10, 10, random() * 360, mix(colour, '#8fc65a', random() * 0.3)),
      ),
    );
    return (
      inked(stem.outline, colour, 2, outlineOf(colour)) +
      filled(stem.band(0.95, 0.15), shadowOf(colour, 0.36)) +
      thorns.join('') +
      leaves.join('')
    );
  }).join('');
}

/**
 * Seed and number of leaves are fixed, so the bushes differ only in colour, length and spread.
 * That keeps the lit bush and the dark one recognisable as the same plant.
 */
const bushOf = (colour: string, length = 160, spread = 74): string =>
  placed(120, 292, drawBush({ seed: 6, leaves: 15, length, width: 34, colour, spread }));

/**
 * Centred on 124, 178 whatever its size: at 400 it starts at -76, -22.
 */
const darkness = (size: number, opacity: number): Piece => ({
  sprite: 'glow',
  x: 124 - size / 2,
  y: 178 - size / 2,
  width: size,
  height: size,
  tint: '#0a1020',
  opacity,
});

/** The one corner that no light reaches. Whoever sits in there cannot be seen; only the thorns glimmer. */
const DARK_BUSH: Frame = [
  darkness(520, 1),
  darkness(420, 1),
  contactShadow(116, 120, 296) +
    bushOf('#1a2338', 204, 40) +
    bushOf('#202e42') +
    drawBrambles(5, 9, '#2a3c4c', '#9fb0b8'),
  darkness(400, 1),
];

/**
 * The handle is put after the sleeper and before the brambles, and is all that differs between the
 * two lit states. The id `lit` in the gradient and in the fill must stay the same.
 */
const litBush = (handle: string): Frame => [
  `<defs>${glow('lit', [
    [0, '#fff0b8', 0.9],
    [0.6, '#ffe08a', 0.4],
    [1, '#ffe08a', 0],
  ])}</defs>${contactShadow(116, 120, 296)}${bushOf('#4f7f52')}${ellipse(112, 206, 104, 100, 'url(#lit)')}`,
  FRIEND,
  handle,
  drawBrambles(5, 4, '#5f8a4a', '#f4ead0'),
];

/** Only the handles look out of his lap. */
const SHEARS_IN_LAP = placed(152, 232, drawShears(), { turn: 150, scale: 0.8 });

/**
 * The keys are states: 0 is dark, 1 is lit with the shears, 3 is lit without them. The largest
 * darkness runs from x -136 to 384, far beyond the width of 240, and needs the wide margin.
 */
export const BRAMBLES: Picture = {
  size: [240, 300],
  animations: {
    0: { frames: [DARK_BUSH] },
    1: { frames: [litBush(SHEARS_IN_LAP)] },
    3: { frames: [litBush('')] },
  },
  margin: 130,
};

export const FOUND_LAMP = centred(80, 110, placed(0, 46, drawLantern()));

/**
 * `light` scales both glows together: at 0.9 their opacities are 0.72 and 0.45. The first comes
 * before the lamp in the list, the second after it and with `add`, so it brightens the lamp as
 * well.
 */
const standingLamp = (light: number): Frame => [
  { sprite: 'glow', x: -110, y: -86, width: 300, height: 300, tint: '#ffe9a0', opacity: 0.8 * light },
  contactShadow(34, 40, 117) + placed(40, 116, drawLantern()),
  {
    sprite: 'glow',
    x: -40,
    y: 0,
    width: 160,
    height: 150,
    tint: '#ffe9a0',
    opacity: 0.5 * light,
    blend: 'add',
  },
];

/**
 * State 1 is the lamp flying up, which refers to the sprite `foundLamp` by name; state 2 is the
 * lamp on the floor, flickering between full light and 0.9.
 */
export const LANTERN: Picture = {
  size: [80, 120],
  animations: {
    1: fliesUp(80, 120, FOUND_LAMP, 'foundLamp'),
    2: cycle(2, 2, (_, i) => standingLamp(i ? 0.9 : 1)),
  },
  margin: 16,
};

/** Pebbles, spoons and bolts, sorted by size, with equal distances. */
export function drawNeatRows(): Drawing {
  const pebbles = Array.from({ length: 12 }, (_, i) => {
    // Runs from 15 down to 4. The size is also the radius of the pebble, so a sixteenth one would
    // have none left. Raising the middle by 0.4 of the size keeps the lower edges nearly level,
    // between y 14.6 and 16.3.
    const size = 15 - i;
    return ellipse(14 + i * 23, 14 - size * 0.4, size * 0.75, size * 0.55, i % 2 ? '#c3b69e' : '#a9a294');
  });
  const spoons = Array.from({ length: 9 }, (_, i) =>
    stroked(`M${18 + i * 28} 30L${34 + i * 28} 30`, '#dfe6ec', 3.4, 0.8),
  );
  return { width: 290, height: 40, detail: 1, content: pebbles.join('') + spoons.join('') };
}

/** Puts life into the grass: each piece leans a little differently. */
export const swayOf = (phase: number, i: number): number => 7 * (i % 2 ? sine(phase) : cosine(phase));
