// The restrooms' cubicles, and what waits in them.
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
} from '../../core/drawing.ts';
import { cosine, type Point, randomFrom, sine } from '../../core/geometry.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Two origins meet in these drawings. Toilets and what belongs to them stand on 0,0 and grow
 * towards negative y, while cubicles are measured from their top left corner. `IN_CUBICLE` is the
 * step from one to the other.
 */
const WHITE = '#f1f1ea';
const CHROME = '#b9c6ca';

/** Seen from the front, standing on 0,0; 180 high with its tank. */
export function drawToilet(seatIsUp = true): string {
  const seat = '#d9c3a0';
  // The raised lid and seat are drawn before the bowl, so the rim covers their lower ends at about
  // -76. With `seatIsUp` false these parts are simply left out. Three ellipses of shrinking size
  // make the outline, the rim and the water.
  return (
    contactShadow(44) +
    linedBox(-40, -178, 80, 54, WHITE, 7) +
    box(-38, -176, 20, 50, shadowOf(WHITE, 0.2), { radius: 6 }) +
    ellipse(0, -170, 12, 4, CHROME) +
    (seatIsUp
      ? furniture('M-38 -76C-46 -140 46 -140 38 -76Z', lightOf(seat, 0.1), 2) +
        filled('M-37 -77C-42 -112 -24 -124 -10 -124C-26 -112 -28 -92 -26 -77Z', shadowOf(seat, 0.26)) +
        furniture('M-22 -78C-26 -114 26 -114 22 -78Z', shadowOf(seat, 0.12), 1.8)
      : '') +
    furniture('M-27 0C-25 -18 -30 -36 -36 -50L36 -50C30 -36 25 -18 27 0Z', WHITE, 2) +
    filled('M-26 -1C-24 -18 -29 -36 -34 -49L-16 -49C-14 -30 -14 -14 -12 -1Z', shadowOf(WHITE, 0.26)) +
    furniture('M-46 -74C-46 -44 -22 -36 0 -36C22 -36 46 -44 46 -74Z', WHITE, 2) +
    filled('M-45 -73C-45 -46 -24 -38 -8 -37C-26 -44 -32 -58 -31 -73Z', shadowOf(WHITE, 0.24)) +
    ellipse(0, -75, 48, 11, outlineOf(WHITE)) +
    ellipse(0, -75, 46, 9, '#ffffff') +
    ellipse(0, -74.5, 35, 6, '#7f98a2')
  );
}

/** A mystery that may stay one. */
export const drawRaisedSeat = (): string => placed(80, 222, drawToilet(), { scale: 1.16 });

export interface CubicleStyle {
  /**
   * Paints the door, with its panels and shaded side derived from it.
   */
  colour: string;
  /**
   * Paints the recess behind the door, including its floor.
   */
  wall: string;
}

export const MENS_CUBICLE: CubicleStyle = { colour: '#7f9fb4', wall: '#86a0ae' };

export const LADIES_CUBICLE: CubicleStyle = { colour: '#c98f92', wall: '#b08a8c' };

/**
 * The opaque ground of both kinds of cubicle, so it has to come first. The floor begins at y 322
 * and the recess ends at 368.
 */
const drawRecess = ({ wall }: CubicleStyle): string =>
  box(4, 6, 142, 362, shadowOf(wall, 0.24)) +
  [60, 112, 164, 216, 268].map((y) => box(4, y, 142, 2, lightOf(wall, 0.1), { opacity: 0.6 })).join('') +
  box(4, 322, 142, 46, shadowOf(wall, 0.5)) +
  box(4, 322, 142, 4, shadowOf(wall, 0.7));

/** A door that ends above the floor: there is room for a look, or for two shoes. */
export function drawClosedCubicle(style: CubicleStyle, bolt: string, below = ''): string {
  // `below` goes between recess and door, in cubicle coordinates, and the door covers whatever
  // reaches above its lower edge at 316. The work shoes, for example, start at 308, so their top 8
  // units vanish behind it. `bolt` is the colour shown in the lock.
  const { colour } = style;
  return (
    drawRecess(style) +
    below +
    linedBox(7, 10, 136, 306, colour, 3) +
    box(9, 12, 32, 302, shadowOf(colour, 0.22)) +
    box(26, 34, 98, 116, shadowOf(colour, 0.09), { radius: 3 }) +
    box(26, 176, 98, 116, shadowOf(colour, 0.09), { radius: 3 }) +
    box(26, 147, 98, 3, lightOf(colour, 0.4)) +
    box(26, 289, 98, 3, lightOf(colour, 0.4)) +
    box(134, 18, 3, 150, '#ffffff', { opacity: 0.45 }) +
    linedBox(108, 152, 24, 20, '#dfe7e4', 5) +
    box(112, 156, 16, 12, bolt, { radius: 3 })
  );
}

/** Where a toilet stands in its cubicle. */
export const IN_CUBICLE: Point = [80, 352];

/** The door stands inwards; `inside` is what one sees then. */
export function drawOpenCubicle(style: CubicleStyle, inside: string): string {
  // The clip sits on the outer group and the shift on the inner one, so the clip is measured in
  // cubicle coordinates while `inside` keeps its own origin. It cuts off tall contents such as the
  // plunger's rays. The door leaf follows and covers the left edge of what stands inside.
  const { colour } = style;
  return (
    drawRecess(style) +
    `<clipPath id="in"><rect x="4" y="6" width="142" height="366"/></clipPath>` +
    `<g clip-path="url(#in)">${placed(...IN_CUBICLE, inside)}</g>` +
    furniture('M8 12L32 26L32 296L8 316Z', shadowOf(colour, 0.28), 2) +
    box(26, 156, 4, 18, '#dfe7e4', { radius: 2 })
  );
}

/** It is thriving. Of all the places. */
export function drawToiletPlant(): string {
  // Six petals, 60 degrees apart. The eyes are lines of zero length, which SVG shows only with
  // round or square line ends, so they depend on the caps that `stroked` sets.
  const flower =
    [0, 60, 120, 180, 240, 300]
      .map((turn) => placed(0, 0, drawLeaf(17, 7, turn, '#f2b0c0'), { turn: 0 }))
      .join('') +
    circle(0, 0, 8, '#f2c53a', outlineOf('#f2c53a'), 2) +
    stroked('M-3 -1L-3 -1M3 -1L3 -1', '#3a2a34', 3) +
    stroked('M-4 3Q0 6 4 3', '#3a2a34', 1.8);
  // The stem starts at the rim and is stroked twice, with the dark 10 under the green 5.5 as its
  // outline. Leaves alternate between two greens by index, and the flower sits just above the
  // stem's end at 2,-206.
  return (
    drawToilet() +
    stroked('M0 -76C-6 -120 10 -160 2 -206', '#2c5a40', 10) +
    stroked('M0 -76C-6 -120 10 -160 2 -206', '#5fae5a', 5.5) +
    [
      [-2, -96, 58, -82],
      [2, -104, 60, 80],
      [0, -138, 56, -58],
      [4, -148, 58, 56],
      [4, -176, 46, -36],
      [3, -184, 46, 40],
    ]
      .map(([x, y, length, angle], i) =>
        placed(x, y, drawLeaf(length, 14, angle, i % 2 ? '#4f9f55' : '#6ab552')),
      )
      .join('') +
    placed(2, -212, flower)
  );
}

/** Whoever pulls it out becomes king of the plumbers. */
export function drawPlungerInStone(): string {
  // The rays share one point at 0,-390 and widen from 8 to 32 over a length of 330. In a cubicle
  // that point comes to y -38, above the clip's upper edge at 6, so the light seems to enter from
  // beyond the picture.
  const rays = [-17, -6, 5, 15].map((turn) =>
    placed(0, -390, filled('M-4 0L4 0L16 330L-16 330Z', '#fff0b0', 0.17), { turn }),
  );
  const wood = '#b9824a';
  // Rays first, so they shine from behind. The rubber cup follows the handle and hides its lower
  // end, which reaches -104 while the cup begins at -108. Each sparkle is a four-pointed star 14
  // across, centred on its pair of numbers.
  return (
    rays.join('') +
    drawToilet() +
    furniture('M-4 -208L4 -208L4 -104L-4 -104Z', wood, 2) +
    box(-3, -206, 2.5, 100, shadowOf(wood, 0.3)) +
    furniture('M-17 -186C-17 -190 17 -190 17 -186L17 -182L-17 -182Z', '#d8a83c', 1.8) +
    circle(0, -212, 6, '#d8404a', outlineOf('#d8404a'), 2) +
    furniture(
      'M-22 -76C-22 -98 -10 -108 0 -108C10 -108 22 -98 22 -76C12 -72 -12 -72 -22 -76Z',
      '#c8453c',
      2,
    ) +
    filled('M-21 -77C-21 -96 -12 -105 -4 -107C-12 -98 -13 -86 -11 -74C-16 -74 -20 -75 -21 -77Z', '#8a2838') +
    [
      [-30, -160],
      [30, -140],
      [24, -196],
    ]
      .map(([x, y]) => filled(`M${x} ${y - 7}l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2Z`, '#fff6d0'))
      .join('')
  );
}

/**
 * The ellipse has to follow the toilet, since it lies over the water.
 */
export const drawUnspeakable = (): string => drawToilet() + ellipse(0, -76, 34, 9, '#5f6f2c');

/** Haze and flies instead of details, around a toilet that stands on 0,0. Nobody has ever asked for the details. */
export function drawHaze(phase: number): string {
  // The seed is fixed and set anew on each call, so the clouds get the same places and sizes for
  // every phase and only the drift moves them. A generator kept between calls would make them jump
  // from frame to frame.
  const random = randomFrom(9);
  const haze = Array.from({ length: 9 }, (_, i) => {
    const [x, y, size] = [-30 + random() * 60, -40 - random() * 190, 22 + random() * 26];
    const drift = sine(phase + i * 0.37);
    return ellipse(
      x + 5 * drift,
      y - 4 * cosine(phase + i * 0.2),
      size,
      size * 0.5,
      i % 2 ? '#a9c24f' : '#7f9a3f',
      0.42,
    );
  });
  // The flies are spread by sixths of the cycle and stacked 14 apart, from -120 up to -190. Those
  // with an odd index bob twice as fast as they circle. The factor is a whole number, so their
  // paths still close when the cycle repeats.
  const flies = Array.from({ length: 6 }, (_, i) => {
    const angle = phase + i / 6;
    const [x, y] = [38 * sine(angle + i * 0.21), -120 - i * 14 + 16 * cosine(angle * (1 + (i % 2)))];
    return (
      ellipse(x - 2.4, y - 2.6, 3, 1.6, '#eef4e0', 0.8) +
      ellipse(x + 2.4, y - 2.6, 3, 1.6, '#eef4e0', 0.8) +
      ellipse(x, y, 2.6, 2, '#1b2230')
    );
  });
  // Two curves with opposite bends make an S from -96 to -152. The cosine moves only the control
  // points, so the ends stay in place while the middle sways and changes sides.
  const waves = [-22, 0, 22].map((x) =>
    stroked(`M${x} -96q${8 * cosine(phase)} -14 0 -28q${-8 * cosine(phase)} -14 0 -28`, '#d3e27a', 5, 0.7),
  );
  return haze.join('') + waves.join('') + flies.join('');
}

/** Two work shoes under the door, toes turned in. */
export const WORK_SHOES =
  ellipse(75, 350, 66, 16, '#f3cfc0', 0.4) +
  [-1, 1]
    .map((side) =>
      placed(
        75 + side * 24,
        352,
        furniture('M-17 0C-19 -12 -10 -17 0 -17L10 -34L18 -34L18 0Z', '#9a7080', 2.2) +
          box(-17, -2, 35, 5, '#f0e6d0', { radius: 2 }) +
          box(8, -44, 11, 12, '#6d8f52'),
        { mirror: side < 0 },
      ),
    )
    .join('');
