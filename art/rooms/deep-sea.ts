// The deep sea over the sunken quarter. Far layer: houses with open doors, a tram, jellyfish for lamps.
import { lightOf, mix, outlineOf, shadowOf } from '../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  placed,
  stroked,
} from '../core/drawing.ts';
import { type Point, randomFrom, round, sine } from '../core/geometry.ts';
import { bezier, ribbon } from '../core/paths.ts';
import { drawLampJelly, SEA_GLOWS } from './sea-life.ts';

/**
 * Height of the sea floor in a picture of 1280 x 720. Houses, tram and lamp posts measure upwards
 * from it with negative y, and the floor painted later covers what reaches below.
 */
const BED = 636;

/**
 * Fills refer to these gradients by id, as in `url(#deepBed)`, so a renamed id must change in both
 * places. The last one stays clear up to 0.55 and darkens from there to the rim.
 */
const DEFINITIONS = `${SEA_GLOWS}<defs>${gradient('deepWater', [
  [0, '#2489a4'],
  [0.3, '#45aebc'],
  [0.7, '#7fcfcb'],
  [1, '#8fd0c4'],
])}${gradient('deepBed', [
  [0, '#d9d0a4'],
  [0.4, '#a9b59a'],
  [1, '#3f7484'],
])}${gradient('deepShaft', [
  [0, '#eafff4', 0.55],
  [1, '#eafff4', 0],
])}${glow('deepDark', [
  [0.55, '#0d4a68', 0],
  [1, '#0d3f60', 0.55],
])}</defs>`;

/** A crooked house; its front door stands open, and it is lighter inside than it should be. */
function drawHouse(x: number, width: number, height: number, tilt: number, colour: string): string {
  const roof = shadowOf(colour, 0.2);
  // `top` counts upwards from the foot of the house, hence the minus sign.
  const window = (left: number, top: number) =>
    box(left, -top, width * 0.2, height * 0.15, shadowOf(colour, 0.26), { radius: 3 });
  // The wall goes 20 below the foot because tilting lifts one corner: a width of 120 at 5 degrees
  // raises it by about 10, and no gap may show above the floor.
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
  return placed(x, BED + 4, content, { turn: tilt });
}

/**
 * Its colour is used as written, without the sea tone that the houses get. The wheels reach 5
 * below its origin and so sink slightly into the floor.
 */
function drawTram(x: number): string {
  const colour = '#8fbcb4';
  const windows = [0, 1, 2, 3].map((i) => box(16 + i * 46, -86, 36, 34, '#5f9cac', { radius: 5 }));
  return placed(
    x,
    BED + 2,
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
 * The jelly is placed separately, 22 above the top of the post: with height 260 its origin lies at
 * 636 - 260 - 22 = 354.
 */
function drawLampPost(x: number, height: number, breath: number): string {
  return (
    placed(
      x,
      BED,
      box(-4, -height, 8, height, '#4f8c9c') +
        box(-14, -10, 28, 12, '#4f8c9c', { radius: 4 }) +
        box(-12, -height, 24, 6, '#4f8c9c', { radius: 3 }),
    ) + placed(x, BED - height - 22, drawLampJelly(breath))
  );
}

function drawBed(): string {
  // A fixed seed gives the same ripples on every call; otherwise they would jump whenever the set
  // is drawn again with another breath. Adding a call to random shifts all later ripples.
  const random = randomFrom(23);
  const ripples = Array.from({ length: 20 }, () => {
    const [x, y] = [random() * 1280, BED + 12 + random() * 70];
    return stroked(`M${round(x)} ${round(y)}q34 -7 ${round(60 + random() * 40)} 0`, '#7f9c8c', 3, 0.5);
  });
  const flipFlop = placed(
    452,
    BED + 26,
    filled('M-30 2C-32 -9 8 -12 26 -7C38 -2 32 9 18 9C0 9 -26 12 -30 2Z', '#f0824f') +
      stroked('M-2 -8Q8 0 -4 8M6 0L18 0', '#fff4d8', 3.5),
    { turn: -12 },
  );
  return box(0, BED, 1280, 90, 'url(#deepBed)') + ripples.join('') + flipFlop;
}

/**
 * Only the three lamp jellies depend on breath, with offsets of 0.3 and 0.6 so that they don't
 * pulse together.
 */
export function drawDeepSeaSet(breath: number): string {
  const tone = (colour: string) => mix(colour, '#6cc0c2', 0.62);
  // The third number is what the foot has beyond the top width, not its whole width. The first
  // shaft runs from 140 to 250 above and from -50 to 320 below: 370, which is 110 + 260.
  const shafts = [
    [140, 110, 260],
    [430, 70, 200],
    [760, 120, 270],
    [1060, 60, 170],
  ].map(([x, top, foot]) =>
    filled(`M${x} -20L${x + top} -20L${x + top - 190 + foot} 640L${x - 190} 640Z`, 'url(#deepShaft)'),
  );
  const city =
    drawHouse(-20, 130, 250, -3, tone('#e9b89a')) +
    drawHouse(128, 104, 190, 4, tone('#d9d0a4')) +
    drawHouse(520, 120, 270, 3, tone('#c9a8b8')) +
    drawHouse(664, 104, 200, -5, tone('#e9c9a4')) +
    drawHouse(1000, 140, 280, -3, tone('#b8b8d0')) +
    drawHouse(1160, 120, 210, 5, tone('#e9b89a')) +
    drawTram(262);
  // Order makes the depth: shafts shine over city and lamps, the bed then hides their lower ends
  // at 640, and the dark rim lies over everything.
  return (
    DEFINITIONS +
    box(0, 0, 1280, 720, 'url(#deepWater)') +
    blurred('deepCity', 1.2, city) +
    drawLampPost(250, 260, breath) +
    drawLampPost(490, 190, breath + 0.3) +
    drawLampPost(806, 250, breath + 0.6) +
    blurred('deepShafts', 12, shafts.join('')) +
    drawBed() +
    box(0, 0, 1280, 720, 'url(#deepDark)')
  );
}

/** Kelp: ribbons that sway from the root up. */
export function drawKelp(height: number, sway: number, colour: string): string {
  return [-22, 0, 20]
    .map((x, i) => {
      // The middle ribbon has full height and its neighbours 0.76 of it: 250 gives 190, 250, 190.
      const tall = height * (1 - Math.abs(i - 1) * 0.24);
      // Bend enters just the upper two points of the curve, so the root stays put. The small shift
      // per ribbon makes them sway one after another.
      const bend = 22 * sine(sway + i * 0.16);
      const spine: Point[] = bezier(
        [x, 6],
        [x - 30, -tall * 0.34],
        [x + 34 + bend, -tall * 0.66],
        [x + bend * 1.4, -tall],
        14,
      );
      // Before the ripple, the width starts near 6.9, peaks at 10 around the fourth or fifth point
      // and shrinks towards the tip. The cap at 0.96 holds it at about 1.25 there instead of
      // letting it reach zero.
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
  // One path stroked three times: 19 wide in the outline colour, then 13.5, which leaves a rim of
  // 2.75 on either side, then a thin, shifted light. Each branch starts on or close to another, so
  // the strokes merge.
  const branches =
    'M0 4L0 -40M0 -24L-30 -50L-34 -84M-18 -40L-48 -48M0 -34L26 -62L22 -98M14 -50L46 -60L54 -84M0 -40L-4 -78';
  return placed(
    0,
    0,
    stroked(branches, outlineOf(colour), 19) +
      stroked(branches, colour, 13.5) +
      placed(3, -2, stroked(branches, lightOf(colour, 0.4), 3, 0.8)),
    { scale: size },
  );
}

/** A crystal as big as a melon on its bed of stone, 120 x 120; 0,0 is its foot. */
export function drawCrystal(): string {
  // The glow needs a gradient with the id `lampGlow` in the surrounding picture. Facets and edge
  // lines repeat corners of the crystal's outline, such as -12 -100, so move them together.
  return (
    ellipse(0, -56, 130, 110, 'url(#lampGlow)') +
    furniture('M-58 2C-62 -20 -40 -26 -24 -24C0 -32 30 -28 44 -22C62 -18 62 -4 58 2Z', '#7a8c94') +
    filled('M-58 2C-62 -20 -40 -26 -24 -24C-36 -14 -34 -4 -28 2Z', shadowOf('#7a8c94', 0.34)) +
    furniture('M-30 -24L-38 -62L-12 -100L18 -104L40 -66L30 -26Z', '#8ff0dc', 2.6) +
    filled('M-30 -24L-38 -62L-12 -100L-8 -60L-6 -24Z', '#3fb0b0') +
    filled('M-12 -100L18 -104L14 -62L-8 -60Z', '#e4fff4') +
    stroked('M-8 -60L14 -62L40 -66M14 -62L12 -25', '#3f9c9c', 2.2)
  );
}

/** Dark weed close to the camera. */
export const drawWeedFront = (): string =>
  blurred(
    'weedFront',
    5,
    [
      [-10, 0.1, 250],
      [40, 0.4, 170],
      [1262, 0.7, 230],
    ]
      .map(([x, sway, height]) => placed(x, 740, drawKelp(height, sway, '#0f4a62')))
      .join(''),
  );
