// The beach of Tidalville. Far layer: sky, sea, headland. Things have their origin at the top left.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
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
} from '../../core/drawing.ts';
import { lerp, randomFrom, round, sine } from '../../core/geometry.ts';
import { warp } from '../../core/paths.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Sky, sea and glitter are measured from this line, but the headland's base at 402 and the two
 * boats at 412 and 420 are plain numbers and would stay behind if it moved.
 */
const HORIZON = 400;
/**
 * Sand, foam and small umbrellas hang on this value; ripples, prints and shells have fixed
 * heights. The glitter ends at 464 at the lowest, so it stays clear of the sand.
 */
const SHORE = 474;
/**
 * Used for the castle, and equal to the 0.4 stop of the beachSand gradient, so castle and beach
 * match only while both are changed together.
 */
const SAND = '#f0d39a';
const WHITE = '#fbf6e6';
const CORAL = '#e98a5c';

const lined = (x: number, y: number, w: number, h: number, colour: string, radius = 3) =>
  box(x, y, w, h, colour, { radius, line: outlineOf(colour), width: 2.4 });

/**
 * The shapes in drawBeachSet find these by id through url(#...), so an id has to change in both
 * places. The sun's glow ends at opacity 0, which keeps the rim of its 300-wide ellipse from
 * showing.
 */
const DEFINITIONS = `<defs>${gradient('beachSky', [
  [0, '#4fb9d0'],
  [0.5, '#8fdbe2'],
  [1, '#dcf5ee'],
])}${gradient('beachSea', [
  [0, '#58bfcf'],
  [0.6, '#7fd8d8'],
  [1, '#bdeee2'],
])}${gradient('beachSand', [
  [0, '#fbebc2'],
  [0.4, '#f0d39a'],
  [1, '#c99a6c'],
])}${glow('beachSun', [
  [0, '#fffbe0', 0.95],
  [0.3, '#fffbe0', 0.45],
  [1, '#fffbe0', 0],
])}</defs>`;

/**
 * Unlike the set itself, a cloud is drawn around its own middle, with its flat base at 20. At
 * scale 0.8 and y 182 the base therefore lies at 182 + 16 = 198.
 */
export function drawCloud(x: number, y: number, scale: number): string {
  const cloud =
    'M-74 20C-92 20 -92 -2 -72 -4C-70 -30 -34 -36 -22 -20C-8 -46 38 -40 40 -12C64 -20 88 0 74 20Z';
  return placed(
    x,
    y,
    filled(cloud, '#f7fcf4', 0.92) +
      filled('M-74 20C-88 18 -88 6 -80 6C-40 14 40 12 80 6C84 12 82 20 74 20Z', '#b9e2e6'),
    {
      scale,
    },
  );
}

/** The town on its headland. One house is dark, and its window follows you; without a `look` the pupil is missing. */
export function drawHeadland(look?: number): string {
  // Here y is the ground, not the top. For 34, 338, 30, 34 the wall starts at 304 and the ridge
  // sits 17 higher, at 49,287; the roof sticks out 5 on both sides.
  const house = (x: number, y: number, w: number, h: number, wall: string, roof: string) =>
    box(x, y - h, w, h, wall) +
    filled(`M${x - 5} ${y - h}L${x + w / 2} ${y - h - 17}L${x + w + 5} ${y - h}Z`, roof) +
    box(x + w * 0.3, y - h * 0.62, w * 0.2, h * 0.3, '#8fb9c4');
  // A look of 0 is a valid glance straight ahead, hence the test against undefined and not for
  // truth. With look between -1 and 1 the pupil reaches at most 5 + 4.6 = 9.6 from the centre,
  // inside the eye's 11.
  const dark =
    filled('M252 312L252 262L262 262L262 244L276 226L291 244L291 262L301 262L301 312Z', '#56607e') +
    filled('M246 264L276 218L307 264L291 258L276 240L262 258Z', '#3f4766') +
    ellipse(276.5, 272, 11, 8, '#ffe9a0') +
    (look === undefined ? '' : circle(276.5 + look * 5, 272, 4.6, '#2c2a48')) +
    box(270, 292, 13, 20, '#3f4766');
  // Both hills run down to 402, two below the horizon, so the sea painted later covers their
  // straight base. They begin at -160 because the set shifts the town by 136, which leaves their
  // left edge at -24, out of sight.
  return (
    filled(
      'M-160 402L-160 338C60 320 120 330 180 322C250 300 320 304 372 336C410 356 450 388 500 402Z',
      '#8fc0a8',
    ) +
    filled('M-160 402L-160 366C120 350 300 360 500 402Z', '#a9cfae') +
    house(34, 338, 30, 34, '#f0dcc0', '#d9896c') +
    house(74, 336, 26, 46, '#e9c8b8', '#b9767c') +
    house(112, 334, 34, 30, '#f4ead2', '#d99a6c') +
    house(160, 330, 28, 40, '#d9e2dc', '#9c7f94') +
    house(204, 322, 30, 32, '#f0dcc0', '#d9896c') +
    dark +
    house(326, 330, 28, 30, '#f4ead2', '#c98a7c')
  );
}

/**
 * The point given is the hull near the water, with the masthead 52 above it. The smaller sail
 * takes in some of the sky's middle colour, so it falls behind the larger one.
 */
export const drawSail = (x: number, y: number, colour: string): string =>
  placed(
    x,
    y,
    filled('M2 -52C26 -34 30 -16 28 -8L2 -8Z', colour) +
      filled('M-3 -44C-20 -30 -22 -16 -22 -8L-3 -8Z', mix(colour, '#8fdbe2', 0.35)) +
      filled('M-30 -5L34 -5L24 6L-20 6Z', '#b9826c'),
  );

function drawGlitter(): string {
  // A fixed seed and a new generator per call put the glints in the same places on each drawing.
  // The order of the random calls matters too: one more call shifts everything after it.
  const random = randomFrom(7);
  return Array.from({ length: 60 }, () => {
    // One number drives height, length and thickness together, which gives the perspective. At 0 a
    // glint lies at 406 and is 14 by 1.6; close to 1 it nears 464 and 58 by 3.4. Separate random
    // numbers would put long glints at the horizon.
    const depth = random();
    const [x, y] = [random() * 1280, HORIZON + 6 + depth * 58];
    return box(x, y, 14 + depth * 44, 1.6 + depth * 1.8, '#ffffff', {
      radius: 1,
      opacity: 0.25 + random() * 0.4,
    });
  }).join('');
}

/** Ripples, shells and the prints of one barefoot walker. */
export function drawSand(): string {
  const random = randomFrom(17);
  // Each ripple takes four random numbers: x, y, width and whether it bends up or down. The
  // control point is 7 off the line, so the curve itself rises or sinks by only 3.5.
  const ripples = Array.from({ length: 34 }, () => {
    const [x, y] = [random() * 1280, 520 + random() * 190];
    const width = 40 + random() * 70;
    return stroked(
      `M${round(x)} ${round(y)}q${round(width / 2)} ${random() > 0.5 ? 7 : -7} ${round(width)} 0`,
      '#d9b078',
      2.6,
      0.5,
    );
  });
  const shells = [
    [392, 664],
    [742, 676],
    [1190, 655],
    [512, 572],
  ].map(([x, y], i) =>
    placed(
      x,
      y,
      filled('M-9 5C-12 -6 12 -6 9 5L0 9Z', i % 2 ? '#f4b9a0' : '#fff6e4') +
        stroked('M0 8L-5 -2M0 8L0 -4M0 8L5 -2', '#c98a6c', 1.4),
    ),
  );
  // Seven prints, 30 apart, from x 366 to 546. The odd ones lie 12 lower, which makes a left and a
  // right foot out of one row.
  const prints = Array.from({ length: 7 }, (_, i) =>
    ellipse(366 + i * 30, 646 + (i % 2) * 12, 10, 4, '#cf9f6a', 0.6),
  );
  // Prints press into the ripples, and shells lie on both: the shell at 392,664 touches the second
  // print at 396,658 and has to come out on top.
  return ripples.join('') + prints.join('') + shells.join('');
}

export function drawBeachSet(look: number): string {
  // The foot stands at 486, a little below the shoreline, and x is the pole. The pole is painted
  // first so that the canopy hides its upper end.
  const umbrella = (x: number, colour: string) =>
    placed(
      x,
      SHORE + 12,
      box(-1.5, -58, 3, 60, '#c9b08a') +
        filled('M-32 -54C-24 -84 24 -84 32 -54Z', colour) +
        filled('M-11 -54C-8 -76 8 -76 11 -54Z', WHITE) +
        ellipse(4, 3, 30, 4, '#c99a6c', 0.4),
    );
  // Seventeen points make sixteen steps of 80, so the line runs from 0 to exactly 1280. It strays
  // at most 5 from y, and late shifts the wave so that the two foam lines do not run parallel.
  const foam = (y: number, opacity: number, late: number) => {
    const edge = Array.from({ length: 17 }, (_, i) => `${i * 80} ${round(y + 5 * sine(i * 0.31 + late))}`);
    return stroked(`M${edge.join('L')}`, '#ffffff', 6, opacity);
  };
  // Painted from far to near, and the overlaps depend on it. The sky reaches 2 below the horizon
  // so no gap opens there, the sea hides the foot of the headland, and the sand covers the sea's
  // last 16 units. The darker strip and the foam then hide the hard edge of the sand.
  return (
    DEFINITIONS +
    box(0, 0, 1280, HORIZON + 2, 'url(#beachSky)') +
    ellipse(900, 130, 300, 300, 'url(#beachSun)') +
    circle(900, 130, 50, '#fffbe6') +
    drawCloud(610, 182, 0.8) +
    drawCloud(1150, 236, 1) +
    drawCloud(420, 120, 0.6) +
    placed(136, 0, drawHeadland(look)) +
    box(0, HORIZON, 1280, 90, 'url(#beachSea)') +
    drawGlitter() +
    drawSail(640, 412, '#fffdf4') +
    drawSail(1188, 420, '#e5686a') +
    box(0, SHORE, 1280, 250, 'url(#beachSand)') +
    box(0, SHORE - 2, 1280, 16, '#d9b98a', { opacity: 0.7 }) +
    foam(SHORE, 0.95, 0) +
    foam(SHORE - 12, 0.5, 0.4) +
    umbrella(478, '#7fb8d8') +
    umbrella(1136, '#f0a080') +
    drawSand()
  );
}

/** Large umbrella, 220 x 400, drawn around the foot of its pole. */
export function drawUmbrella(colour: string): string {
  // The hem runs from right to left in five scallops that meet at 96, 34, -34 and -96. The stripes
  // and seams below use those same points, so a changed hem means changing them as well.
  const canopy = `M-150 -268C-138 -346 -66 -396 0 -398C66 -396 138 -346 150 -268C132 -282 112 -282 96 -268
      C78 -284 52 -284 34 -268C16 -284 -16 -284 -34 -268C-52 -284 -78 -284 -96 -268
      C-112 -282 -132 -282 -150 -268Z`;
  // Both ends must be meeting points of the hem. From 34 to 96 the hem controls fall at 52.6 and
  // 77.4, near the canopy's own 52 and 78, so the stripe follows the scallop.
  const stripe = (from: number, to: number) =>
    filled(
      `M0 -398C${from * 0.7} -390 ${from} -330 ${from} -268
        C${lerp(from, to, 0.3)} -281 ${lerp(from, to, 0.7)} -281 ${to} -268
        C${to} -330 ${to * 0.7} -390 0 -398Z`,
      WHITE,
    );
  // The pole goes first and disappears under the hem. The shade comes after the stripes so it
  // darkens cloth and stripe alike, and the seams come after the shade to stay crisp.
  const content =
    lined(-4, -300, 8, 302, '#c98a5a', 3) +
    furniture(canopy, colour, 2.6) +
    stripe(-96, -34) +
    stripe(34, 96) +
    filled(
      'M-150 -268C-138 -346 -66 -396 0 -398C-60 -380 -98 -330 -104 -274C-122 -282 -138 -278 -150 -268Z',
      shadowOf(colour, 0.3),
      0.75,
    ) +
    stroked(
      `M0 -398C-50 -380 -94 -330 -96 -268M0 -398C-24 -370 -34 -320 -34 -268M0 -398
        C24 -370 34 -320 34 -268M0 -398C50 -380 94 -330 96 -268`,
      outlineOf(colour),
      2,
    ) +
    circle(0, -402, 6, '#f5d35a', outlineOf('#f5d35a'));
  // The turn is about 0,0, the foot of the pole, so the foot stays put while the top swings out by
  // about 49.
  return placed(0, 0, content, { turn: -7 });
}

/** The yellow flag on top of the tower. */
export function drawTowerFlag(wind: number): string {
  // The factor (x - 130) / 74 is 0 at the pole and 1 at the free end, so the cloth stays fastened
  // and flaps by up to 5 at x 204. Subtracting x / 110 makes the wave travel along the flag as
  // wind changes. The coordinates are those of drawTower, whose flagpole stands at 126 to 133.
  const flag = warp('M130 20C150 8 176 32 204 18L204 58C178 72 152 48 130 62Z', (x, y) => [
    x,
    y + (5 * sine(wind - x / 110) * (x - 130)) / 74,
  ]);
  return furniture(flag, '#f8cf4a');
}

/** White observation tower on stilts, 260 x 500, with a ladder and nobody in it. */
export function drawTower(): string {
  const shade = shadowOf(WHITE, 0.2);
  // Both arguments are centre lines, at y 250 and 498. The calls 66 to 26 and 194 to 234 mirror
  // each other about x 130, so the legs spread by 40 on either side.
  const post = (top: number, foot: number) =>
    furniture(`M${top - 7} 250L${top + 7} 250L${foot + 8} 498L${foot - 8} 498Z`, WHITE, 2.2) +
    filled(`M${top - 7} 250L${top - 2} 250L${foot - 2} 498L${foot - 8} 498Z`, shade);
  // Each rung moves 6 to the right for 38 down, to follow the slant of the ladder's rails; the
  // last one lies at 180,468.
  const rungs = [0, 1, 2, 3, 4, 5].map((i) => lined(150 + i * 6, 278 + i * 38, 50, 7, '#e9c48a', 2));
  const planks = [0, 1, 2, 3].map((i) => box(44, 168 + i * 22, 172, 2, shade));
  // Platform and cabin come after legs and ladder to cover their cut tops at 250. Braces and
  // lifebuoy are stroked twice, wide and dark, then narrower and light, which leaves a rim. The
  // ring has no fill, so one sees through it.
  return (
    ellipse(130, 498, 150, 12, '#7a5a52', 0.32) +
    post(66, 26) +
    post(194, 234) +
    stroked('M54 320L214 440M206 320L46 440', outlineOf(WHITE), 10) +
    stroked('M54 320L214 440M206 320L46 440', '#ece2cc', 6) +
    furniture('M150 250L158 250L194 500L185 500ZM196 250L204 250L240 500L231 500Z', '#d9a86c') +
    rungs.join('') +
    lined(20, 240, 220, 16, CORAL, 3) +
    lined(40, 150, 180, 92, WHITE, 3) +
    planks.join('') +
    box(42, 152, 30, 88, shade) +
    lined(84, 168, 92, 46, '#6f9fb4', 3) +
    filled('M98 168L122 168L92 214L86 214L86 188Z', '#ffffff', 0.4) +
    lined(28, 222, 204, 9, '#e9c48a', 3) +
    furniture('M16 152L130 92L244 152Z', CORAL) +
    filled('M16 152L130 92L96 152Z', shadowOf(CORAL, 0.3)) +
    lined(126, 8, 7, 90, '#d9a86c', 3) +
    circle(130, 6, 6, WHITE, outlineOf(WHITE)) +
    circle(76, 292, 25, 'none', outlineOf('#d8504f'), 18) +
    circle(76, 292, 25, 'none', '#e5605c', 13) +
    stroked('M76 260L76 274M76 310L76 324M44 292L58 292M94 292L108 292', WHITE, 9)
  );
}

/** Mound of dark, wet sand beside a small hollow, 160 x 120; 0,0 is its foot. */
export function drawWetSand(): string {
  const wet = '#b98a5c';
  const grains = [
    [-30, -14],
    [-8, -30],
    [18, -20],
    [34, -8],
    [-46, -5],
    [2, -10],
  ];
  // The hollow goes first because the mound overlaps its left side: the hollow starts at x 20 and
  // the sand reaches 64.
  return (
    ellipse(66, -1, 46, 10, '#a3754e') +
    ellipse(70, 1, 38, 6, '#8c6244') +
    furniture('M-76 2C-60 -10 -48 -40 -14 -46C16 -50 32 -22 50 -10C58 -4 62 0 64 4Z', wet) +
    filled('M-76 2C-60 -10 -48 -40 -14 -46C-26 -28 -20 -10 -4 3Z', shadowOf(wet, 0.3)) +
    filled('M-4 -42C14 -42 26 -24 38 -14C22 -20 8 -28 -4 -42Z', lightOf(wet, 0.35)) +
    grains.map(([x, y]) => circle(x, y, 2.4, '#e2bd86')).join('') +
    placed(38, -6, drawLeaf(26, 7, -24, '#6fae5a')) +
    placed(40, -6, drawLeaf(20, 6, 34, '#8fc25f'))
  );
}

/** Sandcastle, 220 x 180, with far too many walls and no gate; 0,0 is its foot. */
export function drawSandcastle(): string {
  // x is the left edge and height the level of the gaps; the battlements rise 9 above it. Despite
  // its name, cap only decides whether the dark window is drawn.
  const tower = (x: number, width: number, height: number, cap = true) => {
    const notch = width / 5;
    // Five equal steps, the even ones raised, give three teeth and two gaps. A width of 60 and
    // height of 146 make steps of 12, with teeth at -155 and gaps at -146. The upright sides come
    // from the jump between one step and the next.
    const top = Array.from(
      { length: 5 },
      (_, i) =>
        `L${x + i * notch} ${-height - (i % 2 ? 0 : 9)}L${x + (i + 1) * notch} ${-height - (i % 2 ? 0 : 9)}`,
    );
    return (
      furniture(`M${x} 0${top.join('')}L${x + width} 0Z`, SAND) +
      filled(
        `M${x} 0L${x} ${-height}L${x + width * 0.3} ${-height}L${x + width * 0.34} 0Z`,
        shadowOf(SAND, 0.3),
      ) +
      (cap ? ellipse(x + width * 0.62, -height * 0.6, 4, 7, '#9c7050') : '')
    );
  };
  // High towers stand at the back and the two long walls come last, hiding the towers' feet. The
  // flagpole starts at -152, just inside the middle tooth of the tallest tower, and the shells sit
  // halfway up the front wall.
  return (
    ellipse(0, 2, 122, 10, '#7a5a52', 0.28) +
    tower(-30, 60, 146) +
    tower(-74, 44, 104) +
    tower(32, 46, 112) +
    tower(-108, 42, 66) +
    tower(70, 42, 70) +
    tower(-62, 124, 50, false) +
    tower(-96, 190, 26, false) +
    stroked('M0 -152L0 -188', '#8a5a3c', 3.5) +
    furniture('M0 -188L30 -178L0 -168Z', '#e5605c') +
    [-64, -22, 20, 62].map((x) => placed(x, -13, filled('M-7 5C-10 -6 10 -6 7 5L0 8Z', '#fff6e4'))).join('')
  );
}

/** Palm leaves close to the camera. */
export const drawPalmFront = (): string =>
  blurred(
    'palmFront',
    4,
    [
      [-150, 250],
      [-128, 300],
      [-104, 280],
      [-172, 210],
    ]
      .map(([turn, length], i) =>
        placed(
          1300,
          -20,
          drawLeaf(length, 34, turn, i % 2 ? '#1f5f62' : '#2a7468', { lined: false, rib: false }),
        ),
      )
      .join(''),
  );
