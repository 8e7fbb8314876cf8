// What stands in the laboratory. Things have their origin at the top left of their box.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBurner, drawFlask, drawGlueFlask, FLAME, POTIONS } from '../../items/glassware.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Base tones. Darker and lighter shades are derived from them by shadowOf, lightOf and outlineOf,
 * so a change here moves edges and lit sides along with the surface. Hex colours written out
 * inside the drawings do not follow.
 */
const WOOD = '#a8703f';
const STEEL = '#a9b4c4';
const BRASS = '#d99a5a';
const CREAM = '#fff6e0';

/**
 * x and y are the top left of the card. drawShowcase puts it 4 below the top of a board that is 7
 * thick; being 9 high, it hangs 6 over the lower edge.
 */
const priceTag = (x: number, y: number): string =>
  furniture(`M${x} ${y}L${x + 14} ${y}L${x + 14} ${y + 9}L${x} ${y + 9}Z`, CREAM, 1.4) +
  stroked(`M${x + 3} ${y + 5}L${x + 10} ${y + 5}`, '#b8345f', 2);

/** Showcase with two doors, 160 x 350: yellow flasks behind the left one, a gas burner behind the right one. */
export function drawShowcase(withBurner: boolean): string {
  const [violet, glass, shelf] = ['#8a6a9a', '#d5ecea', '#a98cb4'];
  // The heights 158 and 250 are the tops of the two boards below. Whoever moves a board has to
  // move its flasks too, and on the right the burner or the ellipse that replaces it.
  const flasks = [
    [24, 158],
    [45, 158],
    [24, 250],
    [45, 250],
  ].map(([x, y]) => drawFlask(x, y, POTIONS.yellow));
  // At each height there is one board per door: 48 wide from 11 and 82 wide from 67. Both end just
  // inside their panes, which span 10 to 60 and 66 to 150.
  const shelves = [158, 250].map(
    (y) => box(11, y, 48, 7, shelf) + box(67, y, 82, 7, shelf) + priceTag(28, y + 4) + priceTag(104, y + 4),
  );
  // Later SVG covers earlier, so this goes from back to front: the panes, what stands behind them,
  // the half transparent reflection, and then the handles. Put the reflection earlier and the
  // flasks would seem to stand in front of the glass.
  return (
    contactShadow(84, 80, 348) +
    linedBox(0, 0, 160, 342, violet, 7) +
    box(3, 3, 16, 336, shadowOf(violet, 0.34), { radius: 4 }) +
    linedBox(10, 340, 16, 10, '#5d4a72', 2) +
    linedBox(134, 340, 16, 10, '#5d4a72', 2) +
    linedBox(10, 36, 50, 250, glass, 3) +
    linedBox(66, 36, 84, 250, glass, 3) +
    shelves.join('') +
    flasks.join('') +
    (withBurner ? placed(60, 200, drawBurner()) : ellipse(82, 249, 18, 3, '#8fb0b4')) +
    filled('M20 38L36 38L12 120L12 74ZM88 38L118 38L68 164L68 92Z', '#ffffff', 0.5) +
    linedBox(54, 176, 5, 26, '#f2c987', 2) +
    linedBox(68, 176, 5, 26, '#f2c987', 2) +
    linedBox(18, 298, 124, 32, '#a07cb0', 4) +
    stroked('M60 314L100 314', outlineOf(violet), 4)
  );
}

/** Display stand with red flasks, 160 x 330: three steps under a lamp of its own. */
export function drawDisplayStand(): string {
  // Left edge and top of the three steps, from the highest down.
  const steps = [
    [40, 120],
    [24, 200],
    [8, 280],
  ].map(([x, y]) => {
    // The steps are centred in 160, so the left edge fixes the width: 40 gives 80, 24 gives 112
    // and 8 gives 144. By the limits 90 and 120 they hold two, three and four flasks.
    const width = 160 - 2 * x;
    // Array.from hands its callback two arguments, so the third parameter falls back to its
    // default, and that is how the count reaches the formula. Both expressions must stay the same,
    // or the flasks are spaced for another number. On the middle step three flasks share 112 and
    // stand at about 42.7, 80 and 117.3.
    const flasks = Array.from(
      { length: width > 120 ? 4 : width > 90 ? 3 : 2 },
      (_, i, { length } = { length: width > 120 ? 4 : width > 90 ? 3 : 2 }) =>
        drawFlask(x + ((i + 0.5) * width) / length, y, POTIONS.red),
    );
    return (
      linedBox(x, y, width, 14, lightOf(WOOD, 0.12), 3) +
      box(x + 2, y + 8, width - 4, 5, shadowOf(WOOD, 0.3)) +
      flasks.join('')
    );
  });
  // The id given to glow has to match url(#red). The light comes after the body and before the
  // steps, so it falls on the stand and does not veil the flasks.
  return (
    `<defs>${glow('red', [
      [0, '#ffd0b0', 0.85],
      [1, '#ff8a6a', 0],
    ])}</defs>` +
    contactShadow(84, 80, 328) +
    furniture('M26 20L134 20L152 326L8 326Z', '#6f5588') +
    filled('M26 20L50 20L36 326L8 326Z', shadowOf('#6f5588', 0.3)) +
    ellipse(82, 150, 84, 150, 'url(#red)') +
    steps.join('') +
    linedBox(16, 4, 128, 20, '#4a3a68', 6) +
    box(30, 20, 100, 6, '#fff3cf', { radius: 3 }) +
    linedBox(6, 292, 148, 34, WOOD, 4) +
    box(9, 295, 34, 28, shadowOf(WOOD, 0.3), { radius: 3 })
  );
}

/** A stand with a plate for flasks and a shelf for the burner, 120 x 170; a pipe leads to the mixer. */
export function drawHolder(mixerIsRight: boolean): string {
  // The two paths mirror each other about x = 60, the middle of the stand: 100 becomes 20, and 160
  // becomes -40. The pipe thus ends 40 outside the box on the mixer's side, at a height of 54.
  // Change both together.
  const pipe = mixerIsRight
    ? 'M100 22L118 22C134 22 132 54 148 54L160 54'
    : 'M20 22L2 22C-14 22 -12 54 -28 54L-40 54';
  // A pipe is the same path stroked three times. 15 under 10 leaves an edge of 2.5 on either side,
  // and the thin light line on top makes it look round. Post and plate come later and cover its
  // beginning.
  return (
    contactShadow(58, 60, 168) +
    stroked(pipe, outlineOf(BRASS), 15) +
    stroked(pipe, BRASS, 10) +
    stroked(pipe, lightOf(BRASS, 0.5), 2.6) +
    linedBox(12, 6, 8, 158, STEEL, 2) +
    linedBox(100, 6, 8, 158, STEEL, 2) +
    linedBox(4, 0, 112, 11, '#5d6a80', 4) +
    box(7, 2, 106, 3, '#c9d3de', { radius: 1.5 }) +
    linedBox(6, 60, 108, 9, STEEL, 3) +
    linedBox(2, 158, 116, 11, '#5d6a80', 4)
  );
}

/** From the drum down to where the pipes of the two holders arrive. */
const SIDE_PIPES = 'M34 112L16 112C4 112 1 120 1 132L1 180M126 112L144 112C156 112 159 120 159 132L159 180';

/**
 * Centre and inner radius of the glass. The swirl sprites take their size and place from here, but
 * the side pipes, the water and the shine are drawn with fixed numbers and would have to be moved
 * by hand.
 */
const DRUM = { x: 80, y: 112, radius: 54 };

/** One of three arms that swirl in the drum. It is white: the frames give it the colours of what is mixed. */
function drawSwirl(start: number): Drawing {
  // The sprite has a box of its own, 108 x 108, with the centre of the drum at 54,54. drawMixer
  // brings it into place by subtracting the radius from x and y.
  const { radius } = DRUM;
  // Nine points on a spiral, 34 degrees and 5 px further out each time, from radius 6 to 46. With
  // half the stroke of 13 added, the arm reaches 52.5 and so stays inside the glass of 54 without
  // a clip.
  const arm = Array.from({ length: 9 }, (_, i) => {
    const angle = ((start + i * 34) * Math.PI) / 180;
    return `${round(radius + Math.cos(angle) * (6 + i * 5))} ${round(radius + Math.sin(angle) * (6 + i * 5))}`;
  });
  return { width: 2 * radius, height: 2 * radius, content: stroked(`M${arm.join('L')}`, '#ffffff', 13, 0.9) };
}

/**
 * The arms start 120 degrees apart, so three of them fill the drum evenly, and swapping sprites
 * looks like a turn by a third.
 */
export const SWIRL_SPRITES = { swirl0: drawSwirl(0), swirl1: drawSwirl(120), swirl2: drawSwirl(240) };
/**
 * The order follows the start angles. drawMixer moves on by one entry for every 60 degrees of the
 * crank: at phase 0 the first colour has swirl0, at 1/6 swirl1, at 1/3 swirl2, and at 1/2 swirl0
 * again. A fourth colour would land on the same arm as the first.
 */
const ARMS = ['swirl0', 'swirl1', 'swirl2'] as const;

/** What goes in, and what comes of it: orange, green, glue, or nothing of any use. */
export const MIXES = [
  [POTIONS.red, POTIONS.yellow, POTIONS.orange],
  [POTIONS.yellow, POTIONS.blue, POTIONS.green],
  [POTIONS.orange, POTIONS.green, POTIONS.magenta],
  ['#9a8468', '#7f8a72', '#8a6f7c'],
];

/** Potion mixer, 160 x 300: a glass drum between two pipes. The crank turns, but nobody turns it. */
export function drawMixer(phase?: number, colours: readonly string[] = []): Piece[] {
  // Compared with undefined because phase 0 is a proper frame of the mixing, and a test for truth
  // would take it for rest.
  const mixing = phase !== undefined;
  // At rest the crank stands at 36 degrees. The same number also chooses the swirl arms, but at
  // rest the colours are normally left out, and an empty list gives no swirl.
  const turn = (phase ?? 0.1) * 360;
  const { x, y, radius } = DRUM;
  const angle = (turn * Math.PI) / 180;
  // The grip runs on a circle of 30 around 80,214, clockwise, as y points down. At rest it is at
  // about 104.3,231.6. The hub and the rod in front repeat the 214.
  const [gripX, gripY] = [x + Math.cos(angle) * 30, 214 + Math.sin(angle) * 30];
  // Four bubbles, alternately 6 and 4 in radius. The shift of 0.3 per bubble keeps them from
  // bobbing in step.
  const foam = mixing
    ? [58, 74, 92, 104]
        .map((bx, i) => circle(bx, 80 + 8 * sine(phase + i * 0.3), 6 - (i % 2) * 2, '#ffffff'))
        .join('')
    : '';
  // The steel ring comes last and hides the inner ends of the side pipes at 34 and 126; the brass
  // sockets hide their lower ends. The sockets stick out 10 on either side of the box of 160.
  const body =
    contactShadow(80, 80, 298) +
    furniture('M30 296L44 170L116 170L130 296Z', '#6f5588') +
    filled('M30 296L44 170L64 170L56 296Z', shadowOf('#6f5588', 0.32)) +
    linedBox(18, 288, 124, 11, '#4a3a68', 4) +
    stroked(SIDE_PIPES, outlineOf(BRASS), 21) +
    stroked(SIDE_PIPES, BRASS, 16) +
    stroked(SIDE_PIPES, lightOf(BRASS, 0.5), 3) +
    linedBox(-10, 170, 22, 26, BRASS, 4) +
    linedBox(148, 170, 22, 26, BRASS, 4) +
    linedBox(66, 22, 28, 34, BRASS, 4) +
    linedBox(58, 10, 44, 16, '#5d6a80', 5) +
    circle(x, y, 60, STEEL, outlineOf(STEEL), 2.6);
  // The still liquid is wider than the drum and is cut to it by the clip path. While mixing it is
  // left out, and the swirl takes its place.
  const drum =
    `<clipPath id="drum"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath>` +
    circle(x, y, radius, '#dff0ee', outlineOf(STEEL), 2.2) +
    (mixing
      ? ''
      : `<g clip-path="url(#drum)">${filled('M20 138C50 132 90 144 140 136L140 180L20 180Z', '#b9cfe0')}</g>`);
  // Each frame turns the swirl by one arm.
  const swirl = colours.map((tint, i) => ({
    sprite: ARMS[(i + Math.round(turn / 60)) % ARMS.length],
    x: x - radius,
    y: y - radius,
    tint,
  }));
  // Foam, reflections and crank form a piece of their own because the tinted sprites must lie
  // between them and the drum.
  const front =
    foam +
    filled('M42 104C46 84 60 70 78 66L70 80C58 86 52 96 50 108Z', '#ffffff', 0.85) +
    stroked('M108 146C118 136 122 124 122 114', '#ffffff', 4, 0.5) +
    circle(x, 214, 16, '#5d6a80', outlineOf(STEEL), 2.4) +
    stroked(`M${x} 214L${round(gripX)} ${round(gripY)}`, outlineOf(STEEL), 12) +
    stroked(`M${x} 214L${round(gripX)} ${round(gripY)}`, '#c9d3de', 7) +
    circle(gripX, gripY, 9, '#d9564a', outlineOf('#d9564a'), 2.2);
  // Listed from back to front. The swirl adds one piece per colour, so the length of the list
  // varies and the front is best found from the end.
  return [body, drum, ...swirl, front];
}

// The projector's slides, drawn on 172 x 128 from 4,12

const filmClub =
  linedBox(38, 50, 62, 44, '#5d4a72', 5) +
  [48, 82]
    .map(
      (x) =>
        circle(x, 38, 17, '#7f6b94', outlineOf('#7f6b94'), 2.4) +
        [0, 120, 240]
          .map((turn) =>
            circle(
              x + 9 * Math.cos((turn * Math.PI) / 180),
              38 + 9 * Math.sin((turn * Math.PI) / 180),
              3.4,
              CREAM,
            ),
          )
          .join(''),
    )
    .join('') +
  furniture('M100 62L118 54L118 90L100 82Z', '#5d4a72') +
  filled('M122 58L160 42L160 104L122 88Z', '#f2c53a', 0.6) +
  stroked('M58 94L48 122M80 94L92 122', outlineOf('#5d4a72'), 4) +
  placed(138, 116, drawLeaf(20, 7, -30, '#5f9a4a') + drawLeaf(20, 7, 34, '#5f9a4a'));

const glueFormula = (() => {
  // A hexagon of radius 19 that stands on a corner, beginning at the top. It is about 32.9 wide,
  // so two rings with centres 33 apart, at 56 and 89, share a side.
  const ring = (x: number, y: number) => {
    const corners = Array.from(
      { length: 6 },
      (_, i) =>
        `${round(x + 19 * Math.sin((i * Math.PI) / 3))} ${round(y - 19 * Math.cos((i * Math.PI) / 3))}`,
    );
    return stroked(`M${corners.join('L')}Z`, '#7a4f9c', 4.6);
  };
  // Two orange and two green atoms: the pair that makes glue in the third row of MIXES. Their
  // centres repeat end points of the bonds below.
  const atoms: [number, number, string][] = [
    [40, 36, POTIONS.orange],
    [40, 110, POTIONS.orange],
    [108, 40, POTIONS.green],
    [128, 76, POTIONS.green],
  ];
  // The bonds come first, so that the atoms cover their ends.
  return (
    stroked('M56 82L40 110M56 44L40 36M89 63L108 40M89 82L108 92L128 76', '#7a4f9c', 4.6) +
    ring(56, 63) +
    ring(89, 63) +
    atoms.map(([x, y, colour]) => circle(x, y, 10, colour, outlineOf(colour), 2)).join('') +
    drawGlueFlask(152, 126)
  );
})();

/**
 * The flame is under the orange flask alone; the green one stays cold. Its yellow core has half
 * the size within a group scaled by 1.3, which makes 0.65 of FLAME.
 */
const heatOneSide =
  drawFlask(62, 92, POTIONS.orange) +
  placed(
    62,
    126,
    placed(0, 0, filled(FLAME, '#ff9a4a') + placed(0, 0, filled(FLAME, '#ffe27a'), { scale: 0.5 }), {
      scale: 1.3,
    }),
  ) +
  stroked('M94 78L110 78M102 70L102 86', '#7a5f86', 5) +
  drawFlask(140, 92, POTIONS.green);

/**
 * A hint for the mixer: the large dots are what goes in, and a small dot halfway between two of
 * them is the result. Yellow at 90,34 and red at 50,106 have orange at 70,70 between them, as in
 * the first row of MIXES.
 */
const colourWheel = (() => {
  const dot = (x: number, y: number, colour: string, radius = 17) =>
    circle(x, y, radius, colour, outlineOf(colour), 2.2);
  return (
    stroked('M90 36L54 104L126 104Z', '#cbb9c4', 6) +
    dot(90, 34, POTIONS.yellow) +
    dot(50, 106, POTIONS.red) +
    dot(130, 106, POTIONS.blue) +
    dot(70, 70, POTIONS.orange, 11) +
    dot(110, 70, POTIONS.green, 11) +
    dot(90, 106, '#8a5fc0', 11)
  );
})();

/** Projector screen, 180 x 150, and its four slides. */
export const SCREENS = [filmClub, glueFormula, heatOneSide, colourWheel].map(
  (slide) =>
    linedBox(-6, 0, 192, 14, '#5d4a72', 6) +
    linedBox(4, 12, 172, 128, CREAM, 2) +
    box(4, 12, 12, 128, '#e4d5cf') +
    slide +
    linedBox(0, 138, 180, 8, '#5d4a72', 4),
);

/** Desk with a laboratory computer, and a slide projector that is high enough for the microscope, 160 x 200. */
export function drawDesk(flicker: number): string {
  // Any number but 0 gives the second look. It changes the curve, the tone of the screen and the
  // lens of the projector together.
  const curve = flicker ? 'M23 40L35 28L45 36L58 18L74 30' : 'M23 34L33 40L46 22L58 34L74 20';
  return (
    contactShadow(84, 80, 198) +
    linedBox(8, 84, 12, 114, STEEL, 2) +
    linedBox(140, 84, 12, 114, STEEL, 2) +
    linedBox(92, 92, 46, 76, '#9c86a8', 3) +
    linedBox(100, 104, 30, 5, '#f2c987', 2) +
    linedBox(100, 130, 30, 5, '#f2c987', 2) +
    linedBox(0, 74, 160, 14, WOOD, 3) +
    box(3, 82, 154, 4, shadowOf(WOOD, 0.3)) +
    linedBox(34, 60, 26, 14, STEEL, 2) +
    linedBox(8, 4, 82, 58, '#d9d2dc', 6) +
    linedBox(15, 11, 68, 42, flicker ? '#1f3f4c' : '#24495a', 3) +
    stroked(curve, '#7ff0c4', 3) +
    linedBox(98, 2, 58, 72, '#8a5f8e', 5) +
    box(100, 4, 12, 68, shadowOf('#8a5f8e', 0.3), { radius: 4 }) +
    circle(128, 28, 14, '#5d6a80', outlineOf('#5d6a80'), 2.4) +
    circle(128, 28, 8, flicker ? '#fff3cf' : '#ffe9a8') +
    [52, 60].map((y) => box(114, y, 32, 3, '#4a3a58', { radius: 1.5 })).join('')
  );
}

/** Microscope, 60 x 60. */
export const MICROSCOPE =
  linedBox(8, 50, 44, 9, '#5d6a80', 3) +
  furniture('M38 50C52 40 52 18 38 12L34 18C42 24 42 38 32 50Z', '#8d9cab') +
  placed(28, 24, linedBox(-7, -20, 14, 34, '#e4e2ea', 3) + linedBox(-5, 14, 10, 8, '#39707c', 2), {
    turn: 24,
  }) +
  linedBox(12, 40, 24, 5, '#5d6a80', 1);

/**
 * A little grey, so that the pure white reflection and the cold air still stand out against it.
 */
const WHITE = '#dfe3ee';
/**
 * Shared by the shut and the open refrigerator, so the flasks keep their places when the door
 * opens. The glass board at 108 belongs to the upper two; the one at 162 is added when it is open.
 */
const blueFlasks =
  drawFlask(46, 108, POTIONS.blue) +
  drawFlask(78, 108, POTIONS.blue) +
  box(18, 108, 104, 6, '#d9f4fa') +
  drawFlask(94, 162, POTIONS.blue);

/** The lower half with its warning is the same, open or shut. */
const fridgeBody =
  contactShadow(76, 70, 318) +
  linedBox(0, 0, 140, 312, WHITE, 10) +
  box(3, 3, 24, 306, shadowOf(WHITE, 0.24), { radius: 8 }) +
  linedBox(14, 310, 18, 10, '#5d6a80', 2) +
  linedBox(108, 310, 18, 10, '#5d6a80', 2);
const fridgeDrawer =
  stroked('M3 188L137 188', outlineOf(WHITE), 2.5) +
  linedBox(118, 204, 8, 54, '#8d9cab', 4) +
  linedBox(34, 212, 48, 30, '#f2c53a', 3) +
  stroked('M58 218L58 232M58 236L58 237', '#3a2a3c', 4.5);

/** Laboratory refrigerator, 140 x 320, with blue light in its window. */
export const drawFridge = (): string =>
  fridgeBody +
  linedBox(16, 20, 108, 150, '#6fd0ea', 8) +
  blueFlasks +
  filled('M40 22L74 22L18 130L18 66Z', '#ffffff', 0.42) +
  fridgeDrawer;

/** The door stands out to the left; cold air rolls down. */
export const drawOpenFridge = (): string =>
  fridgeBody +
  linedBox(12, 14, 116, 164, '#9fe6f6', 4) +
  filled('M12 14L30 14L30 178L12 178Z', '#5fb4d0') +
  blueFlasks +
  box(18, 162, 104, 6, '#d9f4fa') +
  fridgeDrawer +
  furniture('M8 10L-20 2L-20 192L8 184Z', WHITE) +
  filled('M-12 14L3 19L3 172L-12 178Z', '#8fd8ec') +
  filled('M-20 2L-15 4L-15 190L-20 192Z', shadowOf(WHITE, 0.3)) +
  [
    [20, 190, 20],
    [56, 196, 26],
    [92, 192, 22],
    [-16, 200, 18],
  ]
    .map(([x, y, radius]) => ellipse(x, y, radius, radius * 0.5, '#ffffff', 0.5))
    .join('');
