// The night over Harsh Town, in rows that pass each other: sky, stars, moon and three rows of roofs.
// Every row continues itself after 1280 px.
import { lightOf, mix, shadowOf } from '../core/colour.ts';
import { blurred, box, circle, ellipse, filled, glow, gradient, placed, stroked } from '../core/drawing.ts';
import { lerp, randomFrom, round } from '../core/geometry.ts';
import { drawBiter, drawLeaf } from '../nature/foliage.ts';

/**
 * The period of the rows in px. Whatever has to join up at the seam, such as the end of a wire,
 * must lie exactly this far from its start.
 */
export const TILE = 1280;

/**
 * The far blocks and the middle roofs' edges are mixed towards this colour, and the haze is made
 * of it, so changing it shifts several rows together.
 */
const HORIZON = '#5fae8f';
const LAMP = '#ffd27a';
const SICK = '#a6ee5c';

/** What reaches over the end of a row appears again at its start. */
const repeated = (content: string): string => [-TILE, 0, TILE].map((x) => placed(x, 0, content)).join('');

/**
 * Each cloud is x, y, two radii and an opacity. They are so faint, 0.26 at most, because they
 * overlap and add up before the blur of 14 melts them into bands.
 */
export const drawNightSky = (): string =>
  `<defs>${gradient('night', [
    [0, '#0b1233'],
    [0.3, '#152a55'],
    [0.55, '#235d70'],
    [0.72, '#3f8f80'],
    [1, '#2b6a66'],
  ])}</defs>` +
  box(0, 0, TILE, 720, 'url(#night)') +
  blurred(
    'clouds',
    14,
    [
      [180, 330, 330, 16, 0.16],
      [420, 372, 420, 14, 0.2],
      [900, 300, 360, 15, 0.14],
      [1120, 356, 330, 13, 0.18],
      [640, 420, 620, 18, 0.26],
      [1060, 120, 300, 20, 0.08],
      [260, 96, 320, 22, 0.07],
    ]
      .map(([x, y, rx, ry, opacity]) => ellipse(x, y, rx, ry, '#a9e0c0', opacity))
      .join(''),
  );

/**
 * Small dots from a seeded generator, then six larger stars set by hand.
 */
export function drawStars(): string {
  // Each dot takes five numbers in a fixed order: x, y, size, colour, opacity. One more or one
  // fewer call would move all the dots after it.
  const random = randomFrom(41);
  const dots = Array.from({ length: 150 }, () => {
    // The power of 1.5 crowds the stars towards the top: 0.5 becomes about 0.354, so y is about
    // 139 instead of 196.
    const [x, y] = [random() * TILE, random() ** 1.5 * 392];
    // Cubing keeps most stars small: 0.5 gives about 0.79, and the limit is 2.1.
    const size = 0.6 + random() ** 3 * 1.5;
    // About one star in five is warm. Stars fade towards the horizon, but since y stays below 392
    // the first factor never falls under about 0.15.
    return ellipse(
      x,
      y + 4,
      size,
      size,
      random() > 0.8 ? '#ffe9b8' : '#dff2ff',
      (1 - y / 460) * (0.4 + random() * 0.6),
    );
  });
  const twinkles = [
    [96, 60],
    [388, 30],
    [610, 96],
    [846, 44],
    [1016, 152],
    [212, 190],
  ].map(([x, y], i) => {
    // Arms of 7, 9 and 11 px in turn.
    const arm = 7 + (i % 3) * 2;
    // All four curves take the centre as their control point, which pulls the sides inwards and
    // leaves four thin tips. The first star, at 96,60 with arm 7, has them at 96,53, 103,60, 96,67
    // and 89,60.
    return filled(
      `M${x} ${y - arm}Q${x} ${y} ${x + arm} ${y}Q${x} ${y} ${x} ${y + arm}Q${x} ${y} ${x - arm} ${y}Q${x} ${y} ${x} ${y - arm}Z`,
      '#f2fbff',
      0.9,
    );
  });
  return dots.join('') + twinkles.join('');
}

/** 64 px across; its light reaches further. */
export const drawMoon = (): string =>
  `<defs><radialGradient id="halo">${[
    [0, 0.55],
    [0.3, 0.3],
    [0.6, 0.1],
    [1, 0],
  ]
    .map(([at, opacity]) => `<stop offset="${at}" stop-color="#d6ffcf" stop-opacity="${opacity}"/>`)
    .join('')}</radialGradient></defs>` +
  circle(32, 32, 150, 'url(#halo)') +
  circle(32, 32, 32, '#f0ffd9') +
  filled('M12 8A32 32 0 1 0 62 42A34 34 0 0 1 12 8Z', '#c9e8b4') +
  ellipse(40, 22, 6, 5, '#cfe8b8') +
  ellipse(26, 38, 8, 7, '#b3d6a2') +
  ellipse(46, 42, 4, 3.4, '#b8dba8');

/**
 * No height is kept, because every block is drawn from its top down to 720. In the code that uses
 * it, x is the left edge.
 */
interface Block {
  x: number;
  width: number;
  top: number;
}

/** Windows in rows; only a few people are still awake. */
function drawWindows(
  { x, width, top }: Block,
  random: () => number,
  size: [number, number],
  awake: number,
  dark: string,
): string {
  // One generator serves all the blocks of a row, so the order of the blocks is part of the
  // picture.
  const [w, h] = size;
  // A gap is as wide as a window. Width 112 with windows of 8 gives 104 / 16, rounded down to 6
  // columns. A block narrower than three windows gets none.
  const columns = Math.floor((width - w) / (w * 2));
  // Centres the columns. Six windows and five gaps of 8 take 88 of 112 px, which leaves 12 on
  // either side.
  const first = x + (width - (columns * 2 - 1) * w) / 2;
  let windows = '';
  // Only the upper edge of a row has to lie above 720, so the last one may run off the bottom.
  // With top 446 and height 11 the rows start at 462, 20.9 apart, and the thirteenth starts at
  // 712.8.
  for (let row = 0; top + 16 + row * h * 1.9 < 720; row++) {
    for (let column = 0; column < columns; column++) {
      // A lit window takes a second number for its colour, a dark one does not. Changing the share
      // of lit windows or the size of one block therefore reshuffles the windows that follow.
      const lit = random() < awake;
      const colour = lit ? mix(LAMP, '#f2a05a', random() * 0.6) : dark;
      windows += box(round(first + column * 2 * w), round(top + 16 + row * h * 1.9), w, h, colour, {
        opacity: lit ? 0.95 : 0.5,
      });
    }
  }
  return windows;
}

/** Farthest: blocks of flats, hardly more than haze. */
export function drawFarBlocks(): string {
  // Passed on to drawWindows for every block, from left to right.
  const random = randomFrom(8);
  const colour = '#2f6272';
  // The last block ends at 1272 and the next copy's first one starts at 1270, so the row closes at
  // the seam. Where neighbours overlap, the later one covers the earlier.
  const blocks: Block[] = [
    { x: -10, width: 112, top: 474 },
    { x: 96, width: 74, top: 446 },
    { x: 176, width: 150, top: 492 },
    { x: 322, width: 84, top: 452 },
    { x: 410, width: 128, top: 500 },
    { x: 534, width: 92, top: 434 },
    { x: 634, width: 60, top: 470 },
    { x: 690, width: 146, top: 506 },
    { x: 832, width: 96, top: 458 },
    { x: 934, width: 120, top: 484 },
    { x: 1050, width: 70, top: 438 },
    { x: 1122, width: 150, top: 498 },
  ];
  const bodies = blocks.map((block, i) => {
    const { x, width, top } = block;
    // Shares of 0.1, 0.19 and 0.28 in turn keep neighbours apart in tone. With twelve blocks this
    // also holds across the seam, where a 0.28 meets a 0.1.
    const tone = mix(colour, HORIZON, 0.1 + (i % 3) * 0.09);
    // Both kinds reach 1 px into the block below, so no slit opens between them.
    const roof =
      i % 3 === 0
        ? box(x + width * 0.3, top - 12, 26, 13, tone)
        : box(x + width * 0.62, top - 20, 3, 21, tone);
    // The shaded left fifth and the light upper edge go on the wall before the windows, which
    // would otherwise be tinted by them.
    return (
      roof +
      box(x, top, width, 720 - top, tone) +
      box(x, top, width * 0.2, 720 - top, shadowOf(tone, 0.16)) +
      box(x, top, width, 4, lightOf(tone, 0.14)) +
      drawWindows(block, random, [8, 11], 0.09, shadowOf(tone, 0.34))
    );
  });
  // The haze lies over the blocks and grows from nothing at 520 to 0.75 at 720. It stays outside
  // repeated: it is 4 px wider than a tile, so copies would overlap and show a denser stripe
  // there.
  return (
    `<defs>${gradient('haze', [
      [0, HORIZON, 0],
      [1, HORIZON, 0.75],
    ])}</defs>` +
    repeated(bodies.join('')) +
    `<rect x="0" y="520" width="1284" height="200" fill="url(#haze)"/>`
  );
}

/**
 * x and y are the foot. The three crossbars hang at fixed distances below the tip, down to 24 px,
 * so a mast has to be taller than that.
 */
const aerial = (x: number, y: number, height: number, colour: string): string =>
  stroked(
    `M${x} ${y}L${x} ${y - height}M${x - 14} ${y - height + 4}L${x + 14} ${y - height + 8}M${x - 10} ${y - height + 13}L${x + 10} ${y - height + 16}M${x - 6} ${y - height + 22}L${x + 6} ${y - height + 24}`,
    colour,
    2.4,
  );

/**
 * The foot is at x,y, and the bowl turns around a point 16 px above it.
 */
const dish = (x: number, y: number, colour: string): string =>
  stroked(`M${x} ${y}L${x} ${y - 12}`, colour, 3) +
  placed(x, y - 16, filled('M-13 -6A14 14 0 0 0 11 10Z', colour) + stroked('M-2 3L9 -9', colour, 2), {
    turn: -12,
  });

/**
 * The wall goes 8 px deeper than y. On a sloping roof this keeps the foot buried, provided that
 * the roof is drawn afterwards.
 */
const chimney = (x: number, y: number, width: number, height: number, colour: string): string =>
  box(x, y - height, width, height + 8, colour) + box(x - 3, y - height, width + 6, 6, lightOf(colour, 0.1));

/** Middle: old houses with everything that people put on roofs. */
export function drawMiddleRoofs(): string {
  // Again one generator for all windows of the row, so houses must keep their order.
  const random = randomFrom(23);
  const colour = '#1c3f52';
  const edge = lightOf(mix(colour, HORIZON, 0.3), 0.05);
  // Neighbours overlap by 4 px. The last house ends at 1252 and the next copy starts at 1250, so
  // no sky shows at the seam.
  const houses: (Block & { gable?: boolean })[] = [
    { x: -30, width: 190, top: 560, gable: true },
    { x: 156, width: 130, top: 536 },
    { x: 282, width: 170, top: 580, gable: true },
    { x: 448, width: 110, top: 516 },
    { x: 554, width: 210, top: 574, gable: true },
    { x: 760, width: 140, top: 544 },
    { x: 896, width: 180, top: 584, gable: true },
    { x: 1072, width: 180, top: 528 },
  ];
  const bodies = houses.map((house, i) => {
    const { x, width, top, gable } = house;
    // Two tones alternate. The number of houses is even, so they alternate across the seam as
    // well.
    const tone = mix(colour, i % 2 ? '#27505c' : '#17344a', 0.5);
    const rise = 44;
    // A gable rises 44 px and reaches 8 px past the walls; its base lies 4 px below the wall's
    // top, where the wall covers it. For the first house the peak is at 65,516. Only the right
    // slope gets a light line. Flat roofs get a ledge instead.
    const body = gable
      ? filled(
          `M${x - 8} ${top + 4}L${x + width / 2} ${top - rise}L${x + width + 8} ${top + 4}Z`,
          shadowOf(tone, 0.25),
        ) + stroked(`M${x + width / 2} ${top - rise}L${x + width + 8} ${top + 4}`, edge, 3)
      : box(x - 4, top - 5, width + 8, 9, edge);
    // The chimney must come before the roof, which hides its foot, and the wall after the roof.
    return (
      (gable ? chimney(x + width * 0.68, top - 20, 18, 26, tone) : '') +
      body +
      box(x, top, width, 720 - top, tone) +
      box(x, top, width * 0.16, 720 - top, shadowOf(tone, 0.22)) +
      drawWindows(house, random, [13, 18], 0.2, shadowOf(tone, 0.4))
    );
  });
  // Masts, dishes and the chimney stand 4 px above the top of a flat-roofed house, such as 532 on
  // 536, and are drawn before the houses so that the ledge covers their feet. When a top changes,
  // they must move with it. The long wire ends at 1466,492, which is 186,492 one tile later, so it
  // carries on in the next copy.
  const things =
    aerial(186, 532, 44, colour) +
    aerial(520, 512, 38, colour) +
    aerial(1226, 524, 50, colour) +
    dish(256, 532, colour) +
    dish(800, 540, colour) +
    chimney(1100, 524, 24, 30, colour) +
    stroked('M186 492Q350 548 520 478M520 480Q860 560 1226 478M1226 478Q1350 530 1466 492', colour, 1.8) +
    stroked('M520 496Q700 556 852 512', colour, 1.6);
  // Three crows and a pair of trainers: somebody threw them up there.
  const crow = filled('M-9 0C-8 -9 0 -12 5 -10L11 -7L6 -5C5 2 -2 4 -8 3L-15 6Z', '#10283a');
  // Hung by the laces: 0,0 is the point where they cross the wire.
  const trainers =
    stroked('M0 0L-4 14M0 0L5 12', '#10283a', 1.6) +
    filled('M-9 14L-1 13L0 19L-10 20ZM2 12L9 11L13 16L3 18Z', '#10283a');
  // Crows and trainers stay outside repeated. They are far from both ends, so nothing of them
  // would have to reappear on the other side.
  return (
    repeated(things + bodies.join('')) +
    placed(690, 518, crow) +
    placed(716, 521, crow) +
    placed(752, 523, crow, { mirror: true }) +
    placed(350, 521, trainers)
  );
}

/**
 * Almost black, so roofs of this row would melt into one another; the lighter edge colour below
 * draws the lines that part them.
 */
const NEAR = '#0a1524';
const NEAR_EDGE = '#1d3a48';

/** A tall window of the company. Something stands behind the glass. */
function drawGreenWindow(x: number, y: number, tenant: number): string {
  // All shapes stand on 0,0 with the plant or figure rising into negative y, which is what the
  // view box below expects.
  const shapes = [
    drawBiter(50, 8, '#3d7a35', -20, 0.32),
    placed(
      0,
      0,
      drawLeaf(44, 12, -16, '#3d7a35', { lined: false, rib: false }) +
        drawLeaf(36, 10, 28, '#3d7a35', { lined: false, rib: false }),
    ),
    filled('M-12 0L-11 -24C-16 -30 -14 -44 -1 -44C12 -44 14 -30 9 -24L11 0Z', '#3d7a35'),
    drawBiter(38, -10, '#3d7a35', 24, 0.36),
    '',
  ];
  // The inner svg puts 0,0 at the middle of the sill and cuts off whatever is larger than the 46 x
  // 60 pane. The bars come last, in front of the tenant. The fill needs the 'sick' gradient that
  // drawNearRoofs defines.
  return (
    box(x - 3, y - 3, 52, 66, '#060d18') +
    box(x, y, 46, 60, 'url(#sick)') +
    `<svg x="${x}" y="${y}" width="46" height="60" viewBox="-23 -60 46 60">${shapes[tenant % shapes.length]}</svg>` +
    box(x + 21, y, 3, 60, '#0a1a20') +
    box(x, y + 22, 46, 3, '#0a1a20')
  );
}

/** Nearest: black roofs, and the one house in which nobody sleeps. */
export function drawNearRoofs(): string {
  // Windows, glow, creepers' height, dome and stack are all measured from this box. The x
  // positions of creepers, leaves and dome are fixed numbers, though, and don't follow it.
  const company = { x: 380, width: 560, top: 606 };
  // The tenants become 0, 2, 4, 6, 8, 11, 13, 15, 17, which pick the shapes 0, 2, 4, 1, 3, 1, 3,
  // 0, 2. The extra 1 after the fifth window keeps the second half from repeating the first.
  const windows = Array.from({ length: 9 }, (_, i) =>
    drawGreenWindow(company.x + 26 + i * 58, company.top + 34, i * 2 + (i > 4 ? 1 : 0)),
  );
  // Centred on the panes: 26 + 23 = 49 across and 34 + 30 = 64 down. A radius of 66 at a spacing
  // of 58 lets the lights flow together.
  const glowing = Array.from({ length: 9 }, (_, i) =>
    ellipse(company.x + 49 + i * 58, company.top + 64, 66, 74, 'url(#shine)'),
  );
  const random = randomFrom(64);
  // Each creeper uses nine numbers, one for its height and two for each of four leaves. Heights
  // run from 26 to 66 px.
  const creepers = [388, 440, 498, 612, 674, 760, 846, 926].map((x, i) => {
    const height = 26 + random() * 40;
    // The root starts 4 px below the roof line, where the ledge drawn later covers it. Odd stalks
    // lean right, even ones left.
    const stalk = stroked(
      `M${x} ${company.top + 4}C${x - 8} ${company.top - height * 0.4} ${x + 14} ${company.top - height * 0.6} ${x + (i % 2 ? 12 : -10)} ${company.top - height}`,
      '#123226',
      5,
    );
    // Leaves sit at 0.2, 0.44, 0.68 and 0.92 of the height, follow the lean of the stalk and turn
    // to alternate sides.
    const leaves = Array.from({ length: 4 }, (_, k) =>
      placed(
        x + lerp(0, i % 2 ? 10 : -8, k / 4),
        company.top - height * (0.2 + k * 0.24),
        drawLeaf(22 + random() * 12, 8, (k % 2 ? 1 : -1) * (40 + random() * 40), '#1b4a30', {
          lined: false,
          rib: false,
        }),
      ),
    );
    return stalk + leaves.join('');
  });
  // Turns between 140 and 196 point these leaves downwards, over the front of the house.
  const hanging = [470, 586, 702, 818, 878].map((x, i) =>
    placed(
      x,
      company.top + 8,
      drawLeaf(38 + (i % 3) * 12, 9, 168 + (i % 2) * 26, '#1b4a30', { lined: false, rib: false }) +
        drawLeaf(26, 8, 140 + i * 14, '#245c38', { lined: false, rib: false }),
    ),
  );
  const dome = { x: 660, y: company.top };
  // One path for both the glass and the clip, so plants can't stick out. Control points 58 px up
  // give a curve that peaks at three quarters of that, 43.5, which is where the middle bar ends.
  const vault = `M${dome.x - 96} ${dome.y}C${dome.x - 92} ${dome.y - 58} ${dome.x + 92} ${dome.y - 58} ${dome.x + 96} ${dome.y}Z`;
  // The plants root 10 px below the dome's base and are cut there; the bars are drawn after the
  // clipped group and lie over them.
  const glasshouse =
    filled(vault, 'url(#sick)', 0.85) +
    `<g clip-path="url(#dome)">` +
    placed(dome.x - 40, dome.y + 10, drawBiter(70, -8, '#3d7a35', -14), { scale: 0.42 }) +
    placed(dome.x + 34, dome.y + 10, drawBiter(64, 12, '#3d7a35', 16), { scale: 0.42 }) +
    '</g>' +
    stroked(
      `M${dome.x - 96} ${dome.y}C${dome.x - 92} ${dome.y - 58} ${dome.x + 92} ${dome.y - 58} ${dome.x + 96} ${dome.y}M${dome.x} ${dome.y}L${dome.x} ${dome.y - 44}M${dome.x - 48} ${dome.y}Q${dome.x - 44} ${dome.y - 30} ${dome.x - 34} ${dome.y - 40}M${dome.x + 48} ${dome.y}Q${dome.x + 44} ${dome.y - 30} ${dome.x + 34} ${dome.y - 40}`,
      NEAR,
      4,
    );
  const factory =
    filled(
      `M${company.x + 16} ${company.top}L${company.x + 22} ${company.top - 34}L${company.x + 46} ${company.top - 34}L${company.x + 52} ${company.top}Z`,
      NEAR,
    ) + ellipse(company.x + 34, company.top - 36, 11, 3, SICK, 0.8);
  // The houses leave room for the company from 382 to 938, 2 px less than its box on each side.
  // The last ends at 1224, 4 px past the start of the next copy.
  const neighbours: (Block & { gable?: boolean })[] = [
    { x: -60, width: 210, top: 640, gable: true },
    { x: 146, width: 236, top: 624 },
    { x: 938, width: 160, top: 650, gable: true },
    { x: 1094, width: 130, top: 618 },
  ];
  const houses = neighbours.map(
    ({ x, width, top, gable }) =>
      (gable
        ? filled(`M${x - 14} ${top + 6}L${x + width / 2} ${top - 50}L${x + width + 14} ${top + 6}Z`, NEAR) +
          stroked(`M${x + width / 2} ${top - 50}L${x + width + 14} ${top + 6}`, NEAR_EDGE, 3)
        : box(x - 6, top - 6, width + 12, 10, NEAR) + box(x - 6, top - 6, width + 12, 2.5, NEAR_EDGE)) +
      box(x, top, width, 720 - top, NEAR),
  );
  // Its feet are on 0,0; placed at 246,618 it sits on the ledge of the house whose top is 624.
  const cat =
    filled(
      'M-16 0C-20 -18 -12 -28 -6 -30C-12 -40 -8 -46 -7 -52L-1 -46L6 -46L12 -52C14 -44 14 -36 8 -30C16 -22 16 -8 14 0Z',
      NEAR,
    ) +
    stroked('M14 -3C30 -4 26 -20 34 -24', NEAR, 5) +
    ellipse(-2, -39, 2, 2.6, SICK) +
    ellipse(7, -39, 2, 2.6, SICK);
  // This one sits on a chimney: foot at 628, height 36, so the top is at 592, where the owl is
  // placed.
  const owl =
    filled('M-12 0C-17 -20 -14 -36 -11 -42L-4 -38L5 -38L12 -42C15 -36 18 -20 12 0Z', NEAR) +
    circle(-4.5, -30, 3.6, LAMP) +
    circle(5.5, -30, 3.6, LAMP) +
    circle(-4.5, -30, 1.6, NEAR) +
    circle(5.5, -30, 1.6, NEAR);
  // The definitions stand once, outside repeated, and all three copies refer to them by id.
  // Inside, the order matters: creepers, stack and dome come before the company's wall and ledge,
  // which hide their feet; the glow lies on the wall but under the windows; the hanging leaves
  // fall in front of both.
  return (
    `<defs>${gradient('sick', [
      [0, '#d3ff86'],
      [1, '#6fc248'],
    ])}${glow('shine', [
      [0, SICK, 0.42],
      [0.5, SICK, 0.2],
      [1, SICK, 0],
    ])}<clipPath id="dome"><path d="${vault}"/></clipPath></defs>` +
    repeated(
      chimney(196, 622, 26, 30, NEAR) +
        chimney(1150, 614, 22, 26, NEAR) +
        aerial(300, 620, 46, NEAR) +
        chimney(996, 628, 24, 36, NEAR) +
        houses.join('') +
        box(266, 654, 26, 32, LAMP, { opacity: 0.9 }) +
        box(278, 654, 2.5, 32, NEAR) +
        box(1040, 672, 24, 28, '#e8a35a', { opacity: 0.85 }) +
        creepers.join('') +
        factory +
        glasshouse +
        box(company.x, company.top, company.width, 120, '#0d1c2a') +
        box(company.x - 8, company.top - 5, company.width + 16, 12, NEAR) +
        box(company.x - 8, company.top - 5, company.width + 16, 2.5, '#4f8f5a') +
        glowing.join('') +
        windows.join('') +
        hanging.join('') +
        placed(246, 618, cat) +
        placed(1007, 592, owl),
    )
  );
}
