// What stands on the boardwalk: a bar, a stall, a machine. 0,0 is the top left corner of each thing's box.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  glow,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom, round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { WATER_GUN } from '../../figure/held.ts';
import { drawCompass, drawCroissant, drawFishAndChips } from '../../items/seaside-finds.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const WHITE = '#fbf6e6';
const BAMBOO = '#e2b565';
const STRAW = '#e9c77a';
const BRASS = '#e0a83f';
const STEEL = '#c3d0d6';

/** Steps down to the sand, 180 x 300, and a sign with a wave and an arrow. */
export function drawWayDown(): string {
  // x is the middle of the post. The knob comes last and covers the post's upper end.
  const post = (x: number) =>
    linedBox(x - 9, 130, 18, 160, WHITE, 3) +
    box(x - 8, 132, 5, 156, shadowOf(WHITE, 0.24)) +
    circle(x, 124, 12, WHITE, outlineOf(WHITE), 2.4);
  // The lowest step in the picture is the nearest. Each further one sits 21 higher and 6 further
  // in on both sides, so the widths go 136, 124, 112, 100 and the stairs seem to lead away and
  // down. Steps are 21 high as well, so they meet without a gap.
  const steps = [0, 1, 2, 3].map((i) => {
    const y = 238 - i * 21;
    return linedBox(22 + i * 6, y, 136 - i * 12, 21, ['#d9c3a0', '#e2cba2', '#ead4a8', '#f2dcae'][i], 2);
  });
  // Sand and water fill the opening first, and the stairs lie over them. Posts and sign come last
  // because they stand in front.
  return (
    ellipse(90, 290, 106, 8, '#3f4a58', 0.3) +
    filled('M18 152L162 152L162 262L18 262Z', '#f3dca6') +
    filled('M18 152L162 152L160 168C120 160 70 178 20 166Z', '#a9e6de') +
    steps.join('') +
    filled('M18 152L34 152L34 262L18 262Z', '#8a6a5a', 0.3) +
    stroked('M14 262L166 262', outlineOf(WHITE), 7) +
    post(10) +
    post(170) +
    linedBox(84, 40, 12, 132, '#b98a5c', 3) +
    placed(
      90,
      54,
      furniture('M-78 -40L58 -40L84 -6L58 28L-78 28Z', '#3f93b4', 2.4) +
        filled('M-78 -40L-60 -40L-60 28L-78 28Z', shadowOf('#3f93b4', 0.28)) +
        stroked('M-52 4C-42 -14 -32 -14 -24 2C-16 14 -8 14 0 0', WHITE, 7) +
        stroked('M-52 -12C-42 -30 -32 -30 -24 -14C-16 -2 -8 -2 0 -16', '#bfeaf0', 5) +
        stroked('M32 -26L32 10M20 -2L32 12L44 -2', '#f8d65a', 7),
      { turn: -4 },
    )
  );
}

const BOTTLES = ['#e5576a', '#3fa08a', '#f2c53a', '#7f6fb8', '#e98a5c', '#5fae7c', '#3a8fc8'];

/**
 * y is the top of the shelf, where the bottles stand. The end is tested against a bottle's middle,
 * so the last one may reach up to 9.5 beyond it; both shelves of the bar are long enough for that.
 * If from is not below to, the row is empty.
 */
function drawBottleRow(y: number, from: number, to: number, seed: number): string {
  const random = randomFrom(seed);
  let row = '';
  // Middles are at least 23 apart and a bottle is at most 19 wide, so neighbours never touch.
  for (let x = from; x < to; x += 23 + random() * 12) {
    const colour = BOTTLES[Math.floor(random() * BOTTLES.length)];
    const [height, half] = [30 + random() * 16, 7 + random() * 2.5];
    // From the bottom up, the body takes 0.6 of the height, the shoulder ends at 0.78, and the
    // neck is 6 wide whatever the size. The label is 1 narrower than the body on both sides.
    row +=
      furniture(
        `M${round(x - half)} ${y}L${round(x - half)} ${round(y - height * 0.6)}L${round(x - 3)} ${round(y - height * 0.78)}L${round(x - 3)} ${round(y - height)}L${round(x + 3)} ${round(y - height)}L${round(x + 3)} ${round(y - height * 0.78)}L${round(x + half)} ${round(y - height * 0.6)}L${round(x + half)} ${y}Z`,
        colour,
        1.8,
      ) + box(x - half + 1, y - height * 0.44, half * 2 - 2, height * 0.24, '#fff4d8');
  }
  return row;
}

/** Straw hangs in uneven bunches. */
function drawStrawRoof(): string {
  const random = randomFrom(9);
  // Each piece holds two points, a high one between bunches and a low tip 13 further right. They
  // are built from left to right, from -22 to 741.
  const fringe = Array.from({ length: 31 }, (_, i) => {
    const x = -22 + i * 25;
    return `L${x} ${round(96 + random() * 10)}L${x + 13} ${round(116 + random() * 16)}`;
  });
  const strands = Array.from({ length: 60 }, () => {
    const x = random() * 600 + 60;
    const y = 22 + random() * 70;
    // Upright at the middle, x 360, and up to 15 outwards at either end, so the straw fans out
    // with the slope of the roof.
    const lean = (x - 360) * 0.05;
    return stroked(
      `M${round(x)} ${round(y)}l${round(lean)} ${round(16 + random() * 16)}`,
      random() > 0.5 ? '#b98a44' : '#f8e2a4',
      2.6,
      0.7,
    );
  });
  // The outline arrives at the right end and goes back to the left, so the fringe is needed
  // backwards. Reversing the list turns only the order of the pieces; the replace then swaps the
  // two points inside each, so L-22 100L-9 120 becomes L-9 120L-22 100. It relies on exactly two
  // points per piece. The list itself is reversed in place, which is fine for a single use.
  return (
    furniture(
      `M40 8L680 8L752 104${fringe
        .reverse()
        .join('')
        .replace(/L(-?[\d.]+) (-?[\d.]+)L(-?[\d.]+) (-?[\d.]+)/g, 'L$3 $4L$1 $2')}L-32 104Z`,
      STRAW,
      2.6,
    ) +
    filled('M40 8L200 8L120 112L-32 104Z', shadowOf(STRAW, 0.2), 0.6) +
    strands.join('') +
    furniture('M34 0L686 0L690 16L30 16Z', shadowOf(STRAW, 0.24), 2.2)
  );
}

/** A palm of neon tubes. It stands where the name of the bar would be. */
const drawNeonPalm = (): string => {
  const leaves =
    'M0 -30C-14 -46 -34 -42 -40 -26M0 -30C-20 -34 -32 -18 -30 -6M0 -30C14 -46 34 -42 40 -26M0 -30C20 -34 32 -18 30 -6M0 -30C-4 -46 4 -54 12 -56';
  const trunk = 'M0 -30C6 -8 4 14 -6 38M-24 40C-10 32 10 32 24 40';
  // A dark line of 9 under a bright one of 4.4 gives each tube a rim, and the halo lies behind
  // both.
  return (
    `<defs>${glow('neon', [
      [0, '#7dffd0', 0.5],
      [1, '#7dffd0', 0],
    ])}</defs>` +
    ellipse(0, -8, 92, 78, 'url(#neon)') +
    stroked(leaves, '#2c8f74', 9) +
    stroked(trunk, '#b8456c', 9) +
    stroked(leaves, '#8dffd4', 4.4) +
    stroked(trunk, '#ff9fc0', 4.4)
  );
};

/** The bar, 720 x 470; its counter top lies at y 260. */
export function drawParadiseBar(): string {
  // Twenty-nine canes at 24.1 apart fill 10 to about 709, almost without gaps. The joints look
  // random but follow from i: 300, 353, 316 and so on, since 53 steps through the 90 unevenly.
  const canes = Array.from({ length: 29 }, (_, i) => {
    const x = 10 + i * 24.1;
    const joint = 300 + ((i * 53) % 90);
    return (
      linedBox(x, 278, 24, 174, i % 4 === 2 ? shadowOf(BAMBOO, 0.1) : BAMBOO, 6) +
      box(x + 2, 280, 7, 170, shadowOf(BAMBOO, 0.3)) +
      stroked(`M${x + 2} ${joint}L${x + 22} ${joint}`, shadowOf(BAMBOO, 0.5), 3)
    );
  });
  const pole = (x: number) =>
    linedBox(x, 90, 20, 186, BAMBOO, 5) +
    box(x + 2, 92, 6, 182, shadowOf(BAMBOO, 0.3)) +
    [140, 204].map((y) => stroked(`M${x + 2} ${y}L${x + 18} ${y}`, shadowOf(BAMBOO, 0.5), 3)).join('');
  const back = '#8fb4a8';
  // The order hides the loose ends: the counter covers the lower ends of the poles at 276 and the
  // tops of the canes at 278, and the roof covers the tops of the poles at 90. The middle pole
  // stands in the gap between the two shelves.
  return (
    ellipse(360, 464, 390, 12, '#3f4a58', 0.32) +
    box(30, 96, 660, 180, back) +
    box(30, 96, 660, 40, shadowOf(back, 0.24), { opacity: 0.6 }) +
    Array.from({ length: 16 }, (_, i) => box(68 + i * 40, 96, 2.4, 180, shadowOf(back, 0.16))).join('') +
    linedBox(206, 160, 236, 9, '#b9764a', 2) +
    drawBottleRow(160, 222, 430, 3) +
    linedBox(482, 160, 190, 9, '#b9764a', 2) +
    drawBottleRow(160, 496, 660, 8) +
    pole(14) +
    pole(450) +
    pole(686) +
    canes.join('') +
    linedBox(-8, 258, 736, 22, '#b9764a', 7) +
    box(-4, 261, 728, 6, lightOf('#b9764a', 0.45), { radius: 3 }) +
    linedBox(0, 444, 720, 16, shadowOf('#b9764a', 0.24), 4) +
    drawStrawRoof() +
    placed(360, 46, drawNeonPalm(), { scale: 1.15 })
  );
}

/**
 * drawGarland makes one glow per colour, named by its index, and both lamps and glows are picked
 * with i % 4. A fifth colour would need that 4 changed too.
 */
const LAMPS = ['#ffe08a', '#ff9f8a', '#a4f0d0', '#ffd0e8'];

/** A garland of lamps below the roof. */
export function drawGarland(phase: number): string {
  const swing = round(4 * sine(phase));
  // Two arcs of seven lamps, the first from x 24 and the second from 360, each 336 wide.
  const lamps = Array.from({ length: 14 }, (_, i) => {
    // The half puts each lamp in the middle of its seventh, so none hangs on a hook where the wire
    // is fastened.
    const place = ((i % 7) + 0.5) / 7;
    // The swing is multiplied by a curve that is 1 in the middle of the arc and falls towards the
    // hooks, so the middle lamp moves the furthest, as on a real wire.
    const x = (i < 7 ? 24 : 360) + place * 336 + swing * Math.sin(Math.PI * place);
    // This has to follow the wire, which is a different curve. In the middle, lamp 3 lies at 104 +
    // 40 + 1 = 145, and the wire also hangs at 145, halfway between 102 and its control point at
    // 188.
    const y = 104 + 40 * Math.sin(Math.PI * place) + (i % 2);
    return (
      circle(x, y + 9, 16, `url(#lamp${i % 4})`) +
      box(x - 4, y - 4, 8, 7, '#3f4a58', { radius: 2 }) +
      ellipse(x, y + 9, 6.5, 8.5, LAMPS[i % 4]) +
      ellipse(x + 2, y + 6, 2, 3, '#ffffff')
    );
  });
  const wire = (x: number) => `M${x} 102Q${x + 168 + swing * 1.4} 188 ${x + 336} 102`;
  return (
    `<defs>${LAMPS.map((colour, i) =>
      glow(`lamp${i}`, [
        [0, colour, 0.8],
        [1, colour, 0],
      ]),
    ).join('')}</defs>` +
    stroked(wire(24) + wire(360), '#3f4a58', 3) +
    lamps.join('')
  );
}

/** Under its glass dome, 100 x 80. */
export const drawCroissantDome = (isThere: boolean): string =>
  inked('M10 72L90 72L82 79L18 79Z', '#f4f0e2', 2.4) +
  (isThere
    ? placed(50, 50, drawCroissant(), { scale: 0.72 })
    : [
        [34, 69],
        [46, 66],
        [52, 70],
        [63, 68],
        [40, 71],
      ]
        .map(([x, y]) => circle(x, y, 2.4, '#d9934a'))
        .join('')) +
  filled('M16 72C12 24 30 8 50 8C70 8 88 24 84 72Z', '#e6fbff', 0.34) +
  stroked('M16 72C12 24 30 8 50 8C70 8 88 24 84 72', '#5f8c9c', 2.8) +
  stroked('M26 54C24 32 32 20 42 16', '#ffffff', 5, 0.9) +
  circle(50, 5, 5.5, BRASS, LINE, 2.2);

/** A paper cone in its wire stand, 100 x 120. */
export const drawFishStand = (steam?: number): string =>
  stroked('M50 112L50 70M28 114L72 114M26 62C26 74 74 74 74 62', LINE, 7) +
  (steam === undefined ? '' : placed(50, 62, drawFishAndChips(steam), { scale: 1.06 })) +
  stroked('M50 112L50 100M28 114L72 114', STEEL, 3.4) +
  stroked('M26 62C26 76 74 76 74 62', STEEL, 3.4) +
  (steam === undefined ? stroked('M50 104L50 70', STEEL, 3.4) : '');

/**
 * Made once and hung twice each by drawStall, around 0,0. The second mask's pupils sit slightly to
 * the right, so its mirrored copy on the other side looks left, and both look towards the middle
 * of the stall.
 */
const MASKS = [
  inked('M-22 -26C-10 -34 10 -34 22 -26C24 0 14 28 0 34C-14 28 -24 0 -22 -26Z', '#c8345c', 2.4) +
    filled(
      'M-16 -10C-12 -18 -4 -16 -3 -8C-6 -2 -14 -2 -16 -10ZM16 -10C12 -18 4 -16 3 -8C6 -2 14 -2 16 -10Z',
      LINE,
    ) +
    stroked('M-10 16Q0 22 10 16', '#f7c23c', 4) +
    stroked('M0 -30L0 4', '#f7c23c', 3),
  inked('M-24 -20C-16 -38 16 -38 24 -20C26 10 12 30 0 30C-12 30 -26 10 -24 -20Z', '#3f93b4', 2.4) +
    circle(-9, -8, 7, '#fff4d8', LINE, 2) +
    circle(9, -8, 7, '#fff4d8', LINE, 2) +
    circle(-8, -7, 2.6, LINE) +
    circle(10, -7, 2.6, LINE) +
    filled('M-11 12L-7 18L-3 12L1 18L5 12L9 18L12 12Z', '#fff4d8'),
];

/**
 * The hanging point is 40 above the middle. The glow is the same for every colour, so two lanterns
 * can repeat its id without one changing the other.
 */
const lantern = (colour: string) =>
  stroked('M0 -40L0 -22', LINE, 3) +
  `<defs>${glow('lantern', [
    [0, '#ffe9a0', 0.7],
    [1, '#ffe9a0', 0],
  ])}</defs>` +
  ellipse(0, 0, 46, 44, 'url(#lantern)') +
  inked('M-10 -22L10 -22L20 0L10 22L-10 22L-20 0Z', colour, 2.4) +
  filled('M-10 -22L-3 -22L-8 0L-3 22L-10 22L-20 0Z', shadowOf(colour, 0.3)) +
  ellipse(3, 0, 6, 10, '#fff6c8') +
  stroked('M0 22L0 34', '#c8345c', 4);

/** The stall, 620 x 470; its table top lies at y 290. */
export function drawStall(): string {
  const cloth = '#7a4f8c';
  // The awning flares: ten stripes share 572 at the top, from 24 to 596, and 648 at the bottom,
  // from -14 to 634. Each stripe ends where the next begins, so both step widths have to change
  // together with the number of stripes.
  const stripes = Array.from({ length: 10 }, (_, i) => {
    const [left, right] = [24 + i * 57.2, 24 + (i + 1) * 57.2];
    const [l, r] = [-14 + i * 64.8, -14 + (i + 1) * 64.8];
    const colour = i % 2 ? WHITE : '#e5576a';
    return (
      furniture(`M${left} 6L${right} 6L${r} 78C${r} 100 ${l} 100 ${l} 78Z`, colour, 2) +
      filled(`M${l} 72L${r} 72L${r} 78C${r} 100 ${l} 100 ${l} 78Z`, shadowOf(colour, 0.2))
    );
  });
  const pole = (x: number) =>
    linedBox(x, 70, 14, 390, '#b9764a', 4) + box(x + 1.5, 72, 4, 386, shadowOf('#b9764a', 0.34));
  const folds = Array.from({ length: 9 }, (_, i) =>
    filled(
      `M${40 + i * 64} 312C${46 + i * 64} 360 ${34 + i * 64} 410 ${42 + i * 64} 452L${56 + i * 64} 452C${50 + i * 64} 410 ${60 + i * 64} 360 ${54 + i * 64} 312Z`,
      shadowOf(cloth, 0.26),
    ),
  );
  // Nineteen tassels from 22 to 598, set on the lower edge of the yellow strip at 322.
  const tassels = Array.from({ length: 19 }, (_, i) =>
    circle(22 + i * 32, 322, 4.4, '#f7c23c', outlineOf('#f7c23c'), 1.8),
  );
  // x is the middle, and the foot is at 290. The table board is painted later from 288 on, so it
  // covers the foot and the trinket seems to stand behind its edge.
  const trinket = (x: number, colour: string, height: number) =>
    furniture(
      `M${x - 13} 290C${x - 18} ${290 - height * 0.5} ${x - 5} ${290 - height * 0.6} ${x - 6} ${290 - height}L${x + 6} ${290 - height}C${x + 5} ${290 - height * 0.6} ${x + 18} ${290 - height * 0.5} ${x + 13} 290Z`,
      colour,
      2,
    ) + stroked(`M${x - 12} ${290 - height * 0.3}L${x + 12} ${290 - height * 0.3}`, lightOf(colour, 0.5), 3);
  // Poles come before the awning, which hides their tops, and the goods before the table. The
  // table stays bare between the trinkets at 226 and 396.
  return (
    ellipse(310, 462, 336, 12, '#3f4a58', 0.32) +
    filled('M30 90L590 90L590 292L30 292Z', '#c3b4d0') +
    filled('M30 90L590 90L590 128L30 128Z', '#8a78a8', 0.7) +
    pole(18) +
    pole(588) +
    stroked('M28 118L592 118', LINE, 5) +
    placed(70, 154, MASKS[0]) +
    placed(132, 150, MASKS[1], { scale: 0.9 }) +
    placed(196, 164, lantern('#f2a04a')) +
    placed(424, 164, lantern('#5fae9c')) +
    placed(488, 152, MASKS[1], { mirror: true, scale: 0.9 }) +
    placed(548, 154, MASKS[0]) +
    trinket(196, '#3fa08a', 44) +
    trinket(226, '#e98a5c', 30) +
    trinket(396, '#f2c53a', 36) +
    linedBox(18, 300, 584, 160, cloth, 4) +
    folds.join('') +
    linedBox(6, 288, 608, 20, '#b9764a', 5) +
    filled('M10 306L610 306L606 322L14 322Z', '#f2c53a') +
    tassels.join('') +
    stripes.join('') +
    linedBox(16, -4, 588, 14, '#b9764a', 5)
  );
}

/** Three compasses, 120 x 100. Each points at the dealer, and trembles a little. */
export function drawCompasses(phase: number): string {
  // A steady 0.02 with a tremble of 0.05 to either side, so between -0.03 and 0.07. The late value
  // keeps the three needles from trembling in step.
  const needle = (late: number) => 0.02 + 0.05 * sine(phase + late);
  // The middle compass stands lowest and comes last, so it overlaps the other two.
  return (
    ellipse(60, 96, 58, 5, '#1b2230', 0.3) +
    placed(34, 54, drawCompass(needle(0)), { scale: 0.72 }) +
    placed(88, 58, drawCompass(needle(0.3)), { scale: 0.66 }) +
    placed(60, 72, drawCompass(needle(0.6)), { scale: 0.74 })
  );
}

/** The toy on its stand, 160 x 90, or what is left of the bargain. */
export const drawGunStand = (isThere: boolean): string =>
  inked('M34 82L126 82L120 89L40 89Z', '#f4f0e2', 2.4) +
  stroked('M56 82L56 54C56 46 66 46 66 54M106 82L106 50C106 42 116 42 116 50', LINE, 7) +
  stroked('M56 82L56 54C56 46 66 46 66 54M106 82L106 50C106 42 116 42 116 50', STEEL, 3.4) +
  (isThere ? placed(40, 50, WATER_GUN, { turn: -96, scale: 0.98 }) : '');

/** Cold drinks, 150 x 350. Sun and salt have been at it for years. */
export function drawDrinksMachine(isLit: boolean): Piece[] {
  const red = '#d98a7c';
  const cans = ['#7fb8c4', '#e9c77a', '#a9c48a', '#d99ab0'];
  // y is the top of the shelf, with cans standing 1 above it. It also helps choose the colours, so
  // it must be a whole number: shelf 116 starts with the first colour, shelf 158 with the third.
  const shelf = (y: number) =>
    box(26, y, 76, 4, '#8fa4ac') +
    [0, 1, 2]
      .map(
        (i) =>
          linedBox(30 + i * 24, y - 30, 17, 29, cans[(i + y) % 4], 4) +
          box(33 + i * 24, y - 20, 11, 8, '#fff4d8'),
      )
      .join('');
  // Nothing in here depends on isLit; all that changes with the light is kept in the lamps below.
  // The glare on the glass comes after the cans, so they seem to stand behind it.
  const body =
    ellipse(75, 344, 88, 9, '#3f4a58', 0.32) +
    linedBox(8, 6, 134, 334, red, 10) +
    box(10, 10, 20, 326, shadowOf(red, 0.26), { radius: 8 }) +
    filled('M30 10L60 10L42 336L30 336Z', '#fff0dc', 0.2) +
    linedBox(20, 22, 110, 40, '#f6e6cc', 6) +
    stroked('M38 42L56 42M47 33L47 51M41 36L53 48M53 36L41 48', '#5f9cb4', 3.6) +
    ellipse(92, 42, 23, 11, '#7fb8c4') +
    ellipse(88, 38, 9, 3.4, '#e6fbff') +
    linedBox(22, 74, 84, 172, '#dbeef0', 6) +
    [116, 158, 200, 240].map(shelf).join('') +
    filled('M26 78L60 78L30 200L26 200Z', '#ffffff', 0.5) +
    linedBox(112, 92, 20, 44, '#4a5a66', 4) +
    box(120, 99, 4, 18, '#14222c', { radius: 2 }) +
    linedBox(112, 146, 20, 62, '#f6e6cc', 4) +
    [156, 170, 184, 198].map((y) => circle(122, y, 4, '#8a949c', LINE, 1.6)).join('') +
    linedBox(26, 268, 80, 42, '#4a5a66', 6) +
    box(32, 274, 68, 14, '#2c3a46', { radius: 3 }) +
    stroked('M112 300C118 290 128 294 126 306C124 316 116 318 114 328', '#a86a50', 5, 0.6) +
    filled('M10 320C26 312 40 326 56 318C70 312 90 330 140 318L140 336L12 336Z', '#b97a5c', 0.5) +
    placed(134, 338, drawLeaf(30, 8, 28, '#6fae5a'));
  // Without light only the middle lamp goes grey. The two outer ones keep their colour, and the
  // soft shine on the glass disappears.
  const lamps =
    [0, 1, 2]
      .map((i) => circle(40 + i * 24, 84, 4.6, i === 1 && !isLit ? '#8fa4ac' : '#fff2a0', '#5f7480', 1.8))
      .join('') + (isLit ? ellipse(64, 96, 40, 22, '#fff6c0', 0.35) : '');
  // Two pieces, body first. Both need the same place and turn, or the lamps would slide off their
  // spots on the tilted machine.
  return [placed(0, 0, body, { turn: -1.6 }), placed(0, 0, lamps, { turn: -1.6 })];
}

/** A white bench, 200 x 150. */
export function drawPromenadeBench(): string {
  // The inset is taken off at both ends, so a slat with 4 runs from 10 to 190 and stays centred on
  // x 100.
  const slat = (y: number, height: number, inset = 0) =>
    linedBox(6 + inset, y, 188 - inset * 2, height, WHITE, 4) +
    box(8 + inset, y + height - 4, 184 - inset * 2, 3, shadowOf(WHITE, 0.26));
  // side is 1 or -1 and mirrors the curve: the left foot ends at 22 and the right at 178, both 78
  // from the middle.
  const leg = (x: number, side: number) =>
    stroked(`M${x} 96C${x - 10 * side} 112 ${x + 8 * side} 128 ${x - 6 * side} 144`, LINE, 12) +
    stroked(`M${x} 96C${x - 10 * side} 112 ${x + 8 * side} 128 ${x - 6 * side} 144`, '#4f7c8c', 6.5);
  // The back frame goes behind its slats. The legs are painted before the seat, which covers their
  // tops at 96, and the armrests come last because they are nearest.
  return (
    ellipse(100, 146, 112, 7, '#3f4a58', 0.3) +
    stroked('M26 92L22 8M174 92L178 8', LINE, 11) +
    stroked('M26 92L22 8M174 92L178 8', '#4f7c8c', 5.5) +
    slat(10, 17) +
    slat(34, 17) +
    slat(58, 14) +
    leg(28, 1) +
    leg(172, -1) +
    slat(84, 11, 4) +
    slat(94, 12) +
    stroked('M8 100C-10 96 -8 72 8 70M192 100C210 96 208 72 192 70', LINE, 10) +
    stroked('M8 100C-10 96 -8 72 8 70M192 100C210 96 208 72 192 70', '#4f7c8c', 4.8)
  );
}
