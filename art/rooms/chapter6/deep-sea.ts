// Under water: the sea from inside, the bed, the old quarter that has sunk, and the rock that has grown over it.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  furniture,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { cosine, type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { bezier, curveThrough, ribbon } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawWallStrip } from '../wall.ts';
import { drawLampJelly, SEA_GLOWS } from './sea-life.ts';

/** Where the old quarter stands in its picture. */
const STREET = 700;

/** A crooked house; its front door stands open, and it is lighter inside than it should be. */
function drawHouse(x: number, width: number, height: number, tilt: number, colour: string): string {
  const roof = shadowOf(colour, 0.2);
  // Left is counted from the house's left wall and top upwards from the ground. Sizes are shares
  // of the house, so a house of 118 by 236 gets windows of 23.6 by 35.4.
  const window = (left: number, top: number) =>
    box(left, -top, width * 0.2, height * 0.15, shadowOf(colour, 0.26), { radius: 3 });
  // The walls go 20 below the ground so that a tilted house shows no gap underneath. The doorway
  // ends at 0.8 of the width, exactly where the open door is hinged, and its light colour is
  // fixed, not derived from the wall.
  const content =
    box(0, -height, width, height + 20, colour) +
    box(0, -height, width * 0.2, height + 20, shadowOf(colour, 0.1)) +
    filled(
      `M${-width * 0.1} ${-height}L${width * 0.42} ${-height - width * 0.46}L${width * 1.1} ${-height}Z`,
      roof,
    ) +
    box(width * 0.72, -height - width * 0.4, width * 0.12, width * 0.3, roof) +
    window(width * 0.18, height * 0.86) +
    window(width * 0.62, height * 0.86) +
    window(width * 0.18, height * 0.56) +
    box(width * 0.54, -height * 0.42, width * 0.26, height * 0.44, '#e9f0b8') +
    filled(
      `M${width * 0.8} ${-height * 0.42}L${width * 0.98} ${-height * 0.36}L${width * 0.98} 10
        L${width * 0.8} 2Z`,
      shadowOf(colour, 0.34),
    );
  // The tilt turns about the lower left corner, so x stays true for that corner while the roof
  // moves the most.
  return placed(x, STREET + 4, content, { turn: tilt });
}

/**
 * The tram is 208 long, and its turn is about its left end. From x 262 it reaches 470, which fits
 * the gap between the second house, ending at 246, and the third, starting at 486.
 */
function drawTram(x: number): string {
  const colour = '#8fbcb4';
  const windows = [0, 1, 2, 3].map((i) => box(16 + i * 46, -86, 36, 34, '#5f9cac', { radius: 5 }));
  return placed(
    x,
    STREET + 2,
    box(0, -100, 208, 84, colour, { radius: 16 }) +
      box(0, -44, 208, 8, '#d9e2c0') +
      box(20, -110, 168, 14, shadowOf(colour, 0.14), { radius: 6 }) +
      windows.join('') +
      circle(48, -10, 15, shadowOf(colour, 0.3)) +
      circle(160, -10, 15, shadowOf(colour, 0.3)) +
      stroked('M104 -110L84 -146L130 -146', shadowOf(colour, 0.2), 4),
    { turn: 5 },
  );
}

/**
 * The colour stays the same and only the opacity falls. It ends at 0, so the beam has no visible
 * lower edge.
 */
const SHAFT: Stops = [
  [0, '#eafff4', 0.6],
  [0.6, '#eafff4', 0.2],
  [1, '#eafff4', 0],
];

/** Light that falls through the waves. */
function drawShaft(): Drawing {
  // The beam starts at -10, above the picture, so the blur cannot soften its upper end within
  // view. The 24 left free on both sides give the blur room. The height equals that of the shallow
  // and deep strips.
  return {
    width: 300,
    height: 445,
    detail: 0.3,
    content:
      `<defs>${gradient('shaft', SHAFT)}</defs>` +
      blurred('soft', 7, filled('M170 -10L276 -10L190 445L24 445Z', 'url(#shaft)')),
  };
}

/** Ripples and pebbles, and a flip-flop. There are many down here, all of them left ones. */
function drawBedDetails(): string {
  // Ripples and pebbles draw from one generator in turn, so a change in the number of ripples also
  // moves all pebbles.
  const random = randomFrom(23);
  const ripples = Array.from({ length: 24 }, () => {
    // x stops at 1130 because a ripple can be up to 100 long, which keeps it inside the width of
    // 1280.
    const [x, y] = [20 + random() * 1110, 26 + random() * 92];
    return stroked(`M${round(x)} ${round(y)}q34 -8 ${round(60 + random() * 40)} 0`, '#8f9c84', 3, 0.55);
  });
  const pebbles = Array.from({ length: 20 }, (_, i) => {
    // The limits keep whole pebbles in the picture. The largest is just under 14, its shadow
    // reaches 18.2 to the side and 12.6 down, so it ends before 1268.2 and 124.6 in a picture of
    // 1280 by 130.
    const [x, y, size] = [20 + random() * 1230, 20 + random() * 92, 5 + random() * 9];
    const colour = ['#8fb0ac', '#c9b49a', '#a8a0b0'][i % 3];
    return (
      ellipse(x, y + size * 0.5, size * 1.3, size * 0.4, '#5f8c8c', 0.5) +
      ellipse(x, y, size, size * 0.62, colour) +
      ellipse(x + size * 0.25, y - size * 0.2, size * 0.45, size * 0.22, '#ffffff', 0.45)
    );
  });
  const flipFlop = placed(
    452,
    62,
    filled('M-30 2C-32 -9 8 -12 26 -7C38 -2 32 9 18 9C0 9 -26 12 -30 2Z', '#f0824f') +
      stroked('M-2 -8Q8 0 -4 8M6 0L18 0', '#fff4d8', 3.5),
    { turn: -12 },
  );
  // The flip-flop comes last so that no pebble can land on top of it.
  return ripples.join('') + pebbles.join('') + flipFlop;
}

/** Houses that lean on each other, and the last tram. Every front door stands open. */
function drawQuarter(): string {
  // The tint is applied before drawHouse gets the colour, so roofs, windows and shades, which are
  // derived from it, are tinted as well. The bright doorways are not, and stand out.
  const tone = (colour: string) => mix(colour, '#5fb4bc', 0.62);
  const content =
    drawHouse(14, 118, 236, -3, tone('#e9b89a')) +
    drawHouse(150, 96, 178, 4, tone('#d9d0a4')) +
    drawHouse(486, 112, 262, 3, tone('#c9a8b8')) +
    drawHouse(620, 100, 190, -5, tone('#e9c9a4')) +
    drawTram(262);
  return blurred('soft', 0.9, content);
}

/**
 * Everything is centred on x 20, and the upper 58 units of the picture stay empty.
 */
const drawLampPost = (): string =>
  filled('M16 60L24 60L25 320L15 320Z', '#4f8c9c') +
  box(6, 310, 28, 12, '#4f8c9c', { radius: 4 }) +
  box(8, 58, 24, 6, '#4f8c9c', { radius: 3 });

/**
 * All rock pieces are filled with exactly this colour and differ only in the rim. That lets them
 * join each other and the plain rockFill tile without a seam.
 */
const ROCK = '#4d7f92';

/** Rounded lumps along an edge: the outline of rock that was poured rather than broken. */
function bumps(seed: number, length: number, height: number): Point[] {
  const random = randomFrom(seed);
  // One lump per 64 units, so 640 gives ten. The function soft relies on this spacing of 64.
  const count = Math.round(length / 64);
  const heights = Array.from({ length: count }, () => height * (0.35 + random() * 0.65));
  // There is one point more than there are heights, and the remainder brings the last back to the
  // first height. Both ends are therefore level and the strip can repeat.
  return Array.from({ length: count + 1 }, (_, i) => [(i * length) / count, heights[i % count]]);
}

/**
 * Expects points from bumps: evenly spaced by 64, with the last as high as the first. foot is the
 * level at which the shape is closed, above or below the edge.
 */
const soft = (points: Point[], foot: number): string => {
  // Each end gets a neighbour borrowed from the other end, as if the strip went on. Without these
  // the curve would leave the first and last point at different slopes, and a kink would show at
  // each repeat. The second last point is used on the left because the last one equals the first.
  const edge = curveThrough(
    [
      [points[0][0] - 64, points[points.length - 2][1]],
      ...points,
      [points[points.length - 1][0] + 64, points[1][1]],
    ],
    false,
    0.9,
  );
  return `${edge}L${points[points.length - 1][0] + 64} ${foot}L${points[0][0] - 64} ${foot}Z`;
};

/** Three kinds of life that hold on to rock; 0,0 is where they hold. */
const tuft = (kind: number, colour: string, size: number): string =>
  [
    placed(0, 6, drawCoral(size * 0.8, colour)),
    [-24, -8, 8, 24]
      .map(
        (x, i) =>
          furniture(
            `M${x - 7} 6C${x - 9} ${-26 - (i % 2) * 14} ${x + 9} ${-26 - (i % 2) * 14} ${x + 7} 6Z`,
            colour,
            2,
          ) + ellipse(x, -20 - (i % 2) * 10, 4.6, 3, shadowOf(colour, 0.5)),
      )
      .join(''),
    furniture('M-34 6C-44 -22 -20 -40 0 -40C22 -40 44 -22 34 6Z', colour, 2) +
      stroked(
        'M-24 -4C-20 -22 -8 -18 -10 -6M-2 -32C-6 -20 8 -22 4 -8M16 -28C10 -16 24 -16 22 -2',
        shadowOf(colour, 0.4),
        3,
      ),
  ][kind];

const CORALS = ['#f0907c', '#c99ae0', '#f2b66a', '#7fd0b0', '#f2a0c0'];

/** Rock from above, 640 x 200; the solid part begins at y 100. Repeats. */
function drawRockTop(): string {
  // Bumps of 34 are between 11.9 and 34 high, which puts the crest between about 70 and 92, above
  // the solid part.
  const line = soft(
    bumps(4, 640, 34).map(([x, y]): Point => [x, 104 - y]),
    200,
  );
  // The tufts keep 70 away from both ends, so none is cut at the seam. Kind repeats after three
  // and colour after five.
  const tufts = [70, 176, 262, 388, 470, 570].map((x, i) =>
    placed(x, 92, tuft(i % 3, CORALS[i % 5], 0.8 + (i % 2) * 0.24)),
  );
  // Tufts go behind the rock, which hides where they are attached. The second copy of the rock
  // lies 14 lower and leaves a light band along the crest.
  return tufts.join('') + furniture(line, lightOf(ROCK, 0.2), 2.6) + placed(0, 14, filled(line, ROCK));
}

/** The same from below, where the shade is; the solid part ends at y 60. */
function drawRockUnder(): string {
  // The same edge upside down: bumps are added, so it hangs between about 73 and 106, and the
  // shape is closed at the top, at 0.
  const edge = soft(
    bumps(8, 640, 50).map(([x, y]): Point => [x, 56 + y]),
    0,
  );
  return furniture(edge, shadowOf(ROCK, 0.2), 2.6) + placed(0, -16, filled(edge, ROCK));
}

/** Where two sides meet: a lump of rock, 300 x 300, around 150,150. */
function drawRockCorner(): string {
  // Eleven points go round once; cosine and sine get i / 11 as a share of a full turn. The curve
  // closes itself, so a point at 11 / 11 would only double the first.
  const lump = curveThrough(
    Array.from({ length: 11 }, (_, i): Point => {
      // Between 106 and 130, so the lump keeps at least 20 free at the picture's edges.
      const size = 118 + 12 * sine(i * 0.37);
      return [150 + size * cosine(i / 11), 150 + size * sine(i / 11)];
    }),
    true,
    1,
  );
  // The inner copy has to shrink about 150,150. It is moved to 0,0, scaled and moved back; scaled
  // directly, its centre would slide to 132,132 and the rim would be uneven.
  return (
    placed(250, 96, tuft(2, CORALS[0], 0.9), { turn: 56 }) +
    placed(262, 190, tuft(1, CORALS[3], 0.9), { turn: 104 }) +
    furniture(lump, shadowOf(ROCK, 0.12), 2.6) +
    placed(150, 150, placed(-150, -150, filled(lump, ROCK)), { scale: 0.88 })
  );
}

/** A wall that looks to the right, 160 x 640; the solid part ends at x 60. */
function drawRockSide(): string {
  // Made once for both calls of wall, so that rim and filling have the same lumps and run side by
  // side.
  const points = bumps(15, 640, 40);
  const wall = (inset: number) => {
    const edge = soft(
      points.map(([x, y]): Point => [x, 60 + y - inset]),
      0,
    );
    // The edge is built lying down, then x and y change places in the finished path: 64 90 becomes
    // 90 64. This works only while the path consists of plain decimal pairs with one space between
    // them; a command with a single number would be swapped wrongly.
    return edge.replace(/(-?[\d.]+) (-?[\d.]+)/g, '$2 $1');
  };
  const tufts = [90, 250, 420, 560].map((y, i) =>
    placed(74, y, tuft((i + 1) % 3, CORALS[(i + 2) % 5], 0.8), { turn: 78 + (i % 2) * 20, scale: 0.9 }),
  );
  return tufts.join('') + furniture(wall(0), shadowOf(ROCK, 0.06), 2.6) + filled(wall(16), ROCK);
}

/** Layers of a long time, shells of the dead, and a house that the rock has closed around. Somebody is in. */
function drawRockInside(): string {
  // Layers use the generator first and hollows after them, so an extra layer would move every
  // hollow.
  const random = randomFrom(40);
  const layers = [56, 128, 196, 284, 372, 452, 530, 596].map((y, i) => {
    // A layer starts between 70 and 250 and is less than 370 long, so it ends before 620 and
    // leaves the picture's sides plain.
    const from = 70 + random() * 180;
    const length = 180 + random() * 190;
    const line = Array.from(
      { length: 7 },
      (_, at): Point => [from + (at / 6) * length, y + 11 * sine(at / 7 + i * 0.23)],
    );
    const colour = i % 2 ? lightOf(ROCK, 0.1) : shadowOf(ROCK, 0.14);
    return stroked(curveThrough(line, false, 0.9), colour, 12 + (i % 3) * 7, 0.7);
  });
  // A wall may end on either side of this picture, so its edges stay plain.
  const hollows = Array.from({ length: 8 }, () => {
    // x and size together keep the hollows between 102 and 538, well away from both sides.
    const [x, y, size] = [150 + random() * 340, 40 + random() * 560, 18 + random() * 30];
    return (
      ellipse(x, y, size, size * 0.56, shadowOf(ROCK, 0.16)) +
      ellipse(x + size * 0.1, y + size * 0.14, size * 0.8, size * 0.36, shadowOf(ROCK, 0.28))
    );
  });
  const spiral = stroked(
    'M0 0C8 -8 16 4 4 12C-14 18 -22 -4 -8 -18C12 -32 38 -14 34 12C28 42 -18 46 -34 20',
    lightOf(ROCK, 0.28),
    9,
    0.8,
  );
  const dark = shadowOf(ROCK, 0.36);
  // Drawn around 0,0 so that it can be tilted as one. Only the left window is lit, and the dark
  // oval in it is the one who is at home; the right window and the door share the colour of the
  // bars.
  const house =
    box(-70, -90, 140, 190, shadowOf(ROCK, 0.12), { radius: 10 }) +
    box(-50, -66, 42, 54, '#e9f0b8', { radius: 3 }) +
    box(-31, -66, 4, 54, dark) +
    box(-50, -42, 42, 4, dark) +
    ellipse(-20, -28, 9, 13, dark) +
    box(12, -66, 42, 54, dark, { radius: 3 }) +
    box(-16, 14, 44, 86, dark, { radius: 4 });
  return (
    layers.join('') +
    hollows.join('') +
    placed(300, 320, house, { turn: -9 }) +
    placed(520, 130, spiral) +
    placed(110, 500, spiral, { scale: 0.7, turn: 130 })
  );
}

/** Kelp: ribbons that sway from the root up. */
export function drawKelp(height: number, sway: number, colour: string): string {
  return [-22, 0, 20]
    .map((x, i) => {
      // The middle ribbon has the full height and its neighbours 0.76 of it: 76, 100 and 76 for a
      // height of 100.
      const tall = height * (1 - Math.abs(i - 1) * 0.24);
      const bend = 22 * sine(sway + i * 0.16);
      // The bend is left out of the first two points, so the root neither moves nor changes
      // direction. The third takes it once and the tip 1.4 times, up to 30.8 to either side.
      const spine: Point[] = bezier(
        [x, 6],
        [x - 30, -tall * 0.34],
        [x + 34 + bend, -tall * 0.66],
        [x + bend * 1.4, -tall],
        14,
      );
      // The half-width starts near 7, swells to about 10 and tapers towards the tip. The limit of
      // 0.96 stops the taper from going past zero: at step 13 the sum would be 1.005, where the
      // sine turns negative.
      const body = ribbon(
        spine,
        spine.map((_, at) => 10 * Math.sin(Math.PI * Math.min(0.96, 0.24 + at / 17)) + 2 * sine(at * 0.31)),
      );
      return (
        furniture(body.outline, colour, 2.2) +
        filled(body.band(-0.98, -0.1), shadowOf(colour, 0.32)) +
        stroked(
          `M${spine.map(([px, py]) => `${round(px)} ${round(py)}`).join('L')}`,
          lightOf(colour, 0.34),
          1.8,
        )
      );
    })
    .join('');
}

/** Branching coral; 0,0 is its foot. */
export function drawCoral(size: number, colour: string): string {
  const branches =
    'M0 4L0 -40M0 -24L-30 -50L-34 -84M-18 -40L-48 -48M0 -34L26 -62L22 -98M14 -50L46 -60L54 -84M0 -40L-4 -78';
  // The same branches are stroked three times. 19 under 13.5 leaves an outline of 2.75 on each
  // side, and the thin light line is shifted up and to the right. The scale affects the strokes
  // too, so small coral has thinner outlines.
  return placed(
    0,
    0,
    stroked(branches, outlineOf(colour), 19) +
      stroked(branches, colour, 13.5) +
      placed(3, -2, stroked(branches, lightOf(colour, 0.4), 3, 0.8)),
    { scale: size },
  );
}

/** Four moments of one breath. */
function lampJellies() {
  const jelly = (phase: number): Drawing => ({
    width: 240,
    height: 240,
    detail: 0.7,
    content: SEA_GLOWS + placed(120, 110, drawLampJelly(phase)),
  });
  // Quarter steps of the phase. There is no fifth picture, since a full phase would be the first
  // one again. The names become sprite names when the result is spread into the table below.
  return { lamp0: jelly(0), lamp1: jelly(0.25), lamp2: jelly(0.5), lamp3: jelly(0.75) };
}

/**
 * Widths must fit the drawings: the 640 of the rock strips is the length given to bumps, and
 * another value would break the repeat. The quarter is enlarged 1.6 times and moved by 560 - 1120
 * = -560, which puts its street exactly on the lower edge. With satisfies, every entry is checked
 * as a Drawing while the exact sprite names stay known.
 */
export const DEEP_SEA_SPRITES = {
  shallow: drawWallStrip(
    [
      [
        0,
        [
          [0, '#b4f0e6'],
          [0.06, '#7fdcd8'],
          [0.5, '#4fb8c4'],
          [1, '#3a9cb4'],
        ],
      ],
    ],
    [],
    445,
  ),
  deep: drawWallStrip(
    [
      [
        0,
        [
          [0, '#7fdcd8'],
          [0.15, '#3fa0b4'],
          [0.45, '#2b7894'],
          [0.75, '#2f7f98'],
          [1, '#6cbcb8'],
        ],
      ],
    ],
    [],
    445,
  ),
  shaft: drawShaft(),
  bed: drawWallStrip(
    [
      [
        0,
        [
          [0, '#e6dcae'],
          [0.2, '#c9c8a2'],
          [0.55, '#8fac9c'],
          [1, '#4a8490'],
        ],
      ],
    ],
    [[0, 3, '#fff6d0', 0.6]],
    260,
  ),
  bedDetails: { width: 1280, height: 130, detail: 0.9, content: drawBedDetails() },
  quarter: {
    width: 1280,
    height: 560,
    detail: 0.55,
    content: placed(0, 560 - STREET * 1.6, drawQuarter(), { scale: 1.6 }),
  },
  lampPost: { width: 40, height: 324, detail: 0.8, content: drawLampPost() },
  ...lampJellies(),
  rockFill: { width: 8, height: 8, detail: 1, content: box(0, 0, 8, 8, ROCK) },
  rockInside: { width: 640, height: 640, detail: 0.35, content: drawRockInside() },
  rockTop: { width: 640, height: 200, detail: 0.8, content: drawRockTop() },
  rockUnder: { width: 640, height: 120, detail: 0.8, content: drawRockUnder() },
  rockCorner: { width: 300, height: 300, detail: 0.8, content: drawRockCorner() },
  rockSide: { width: 160, height: 640, detail: 0.8, content: drawRockSide() },
} satisfies Record<string, Drawing>;

/** A bed of stone, 120 wide, empty; 0,0 is its foot. */
export const drawCrystalBed = (): string =>
  furniture('M-58 2C-62 -20 -40 -26 -24 -24C0 -32 30 -28 44 -22C62 -18 62 -4 58 2Z', '#7a8c94') +
  filled('M-58 2C-62 -20 -40 -26 -24 -24C-36 -14 -34 -4 -28 2Z', shadowOf('#7a8c94', 0.34)) +
  ellipse(4, -23, 30, 6, shadowOf('#7a8c94', 0.5));

/** The fife that lies there. */
export const drawFifeBelow = (): string =>
  furniture('M-44 -12L36 -18L37 -11L-43 -4Z', '#b9783f', 2.2) +
  [-24, -12, 0, 12, 24].map((x) => circle(x, -9.5 - x * 0.075, 2, '#3a2426')).join('');

/** A crystal as big as a melon, as it stands on its bed. */
export function drawCrystal(phase: number): string {
  // Runs between 0.5 and 1, so the star below is scaled between 0.95 and 1.3.
  const light = 0.75 + 0.25 * sine(phase);
  const star =
    'M0 -13C1.500 -3 3 -1.500 13 0C3 1.500 1.500 3 0 13C-1.500 3 -3 1.500 -13 0C-3 -1.500 -1.500 -3 0 -13Z';
  // Only the star depends on the phase. It has four equal points and turns by 90 per phase, so it
  // looks the same at 1 as at 0 and the twinkle repeats without a jump.
  return (
    furniture('M-30 -24L-38 -62L-12 -100L18 -104L40 -66L30 -26Z', '#8ff0dc', 2.6) +
    filled('M-30 -24L-38 -62L-12 -100L-8 -60L-6 -24Z', '#3fb0b0') +
    filled('M-12 -100L18 -104L14 -62L-8 -60Z', '#e4fff4') +
    stroked('M-8 -60L14 -62L40 -66M14 -62L12 -25', '#3f9c9c', 2.2) +
    placed(22, -96, filled(star, '#ffffff'), { scale: 0.6 + light * 0.7, turn: phase * 90 })
  );
}
