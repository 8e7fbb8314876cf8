// Everything that watches, and what it has been watching instead.
import { LINE, lightOf, mix, shadowOf } from '../../core/colour.ts';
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
  words,
} from '../../core/drawing.ts';
import { cosine, randomFrom, sine } from '../../core/geometry.ts';
import { cycle, type Frame, type Picture, states } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { PICKAXE } from '../../figure/held.ts';
import { drawLantern } from '../../items/chapter4.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { centred, RUST } from './dungeon-things.ts';

/**
 * Builds the props of the watching rooms as strings of vector markup, joined so that later shapes
 * paint over earlier ones. Some results are drawings with a width and height, ready to serve as
 * sprites; some are bare markup that the caller must give a size; the rest are pictures whose
 * animations are keyed by state number. Most constants are put together when the module loads, so
 * a helper or colour has to stand above whatever uses it. Coordinates are absolute within each
 * prop, so moving one part usually means moving the parts drawn to match it.
 */
const PALE = '#f0ead6';

/** Steel plates that do not quite cover the old stone, 320 x 494. */
export function drawPlates(seed: number): Drawing {
  // The random numbers are drawn in a fixed order: two for the heights, then two for each plate.
  // An extra call anywhere shifts everything drawn after it, and changes the look of both seeds in
  // use.
  const random = randomFrom(seed);
  const plate = (x: number, y: number, w: number, h: number) => {
    // The first draw picks a warm or a bluish grey, the second how much of it is mixed in, 0.6 at
    // the most, so neighbouring plates differ but stay one family.
    const tone = mix('#8f9bb0', random() > 0.5 ? '#b9bcc0' : '#7a879e', random() * 0.6);
    const rivets = [x + 9, x + w - 9].flatMap((px) =>
      [y + 9, y + h - 9].map((py) => circle(px, py, 2.6, '#5d6a82')),
    );
    // The shadow lies 3 right and 4 down and has to come first. The plate itself is only 0.78
    // opaque, which lets the stone behind it show through.
    return (
      box(x + 3, y + 4, w, h, '#1c2740', { radius: 4, opacity: 0.22 }) +
      box(x, y, w, h, tone, { radius: 4, opacity: 0.78 }) +
      box(x, y, w, 4, '#fff3d8', { radius: 2, opacity: 0.28 }) +
      box(x, y + h - 5, w, 5, '#1c2740', { radius: 2, opacity: 0.2 }) +
      rivets.join('')
    );
  };
  // A streak 46 long that tapers downwards. The three calls start it 6 or 14 below the upper edge
  // of a plate, so a changed plate position needs a changed streak.
  const rust = (x: number, y: number) =>
    filled(`M${x} ${y}L${x + 9} ${y}L${x + 6} ${y + 46}L${x + 3} ${y + 30}Z`, RUST, 0.3);
  // The upper plates are 150 to 190 high on the left and 120 to 180 on the right; the lower ones
  // take what is left. With 170 on the left, the upper plate ends at 266, the lower starts at 274
  // after a gap of 8 and is 198 high. Both columns end at 472 whatever was drawn.
  const heights = [150 + random() * 40, 120 + random() * 60];
  return {
    width: 320,
    height: 494,
    detail: 0.8,
    content:
      plate(6, 96, 148, heights[0]) +
      plate(160, 70, 152, heights[1]) +
      plate(6, 104 + heights[0], 148, 480 - 112 - heights[0]) +
      plate(160, 78 + heights[1], 152, 480 - 86 - heights[1]) +
      rust(20, 110) +
      rust(286, 84 + heights[1]) +
      rust(130, 118 + heights[0]),
  };
}

/** Runs along the whole ceiling; stretched. */
export const drawRail = (): Drawing => ({
  width: 8,
  height: 26,
  content:
    box(0, 0, 8, 12, '#3a465e') +
    box(0, 0, 8, 3, '#8d99b0') +
    box(0, 12, 8, 4, '#66718a') +
    box(0, 16, 8, 10, '#1c2740', { opacity: 0.25 }),
});

/** Cables that nobody dares to pull, 320 wide; both ends meet those of the next piece. */
export const drawCables = (): Drawing => {
  // A darker stroke 2 wider than the cable goes underneath and leaves an edge of 1 on either side.
  const cable = (y: number, sag: number, colour: string, width: number) => {
    // Both ends lie at the same height and 6 outside the piece, so that repeated pieces overlap
    // without a visible joint. The middle hangs three quarters of the sag below the ends: 6 with a
    // sag of 50 gives 43.5.
    const path = `M-6 ${y}C80 ${y + sag} 240 ${y + sag} 326 ${y}`;
    return stroked(path, shadowOf(colour, 0.4), width + 2) + stroked(path, colour, width);
  };
  // The clamp comes last and spans y 2 to 48, just enough to cover the lowest cable where it
  // passes the middle.
  return {
    width: 320,
    height: 70,
    detail: 1,
    content:
      cable(6, 50, '#4a566e', 6) +
      cable(10, 36, '#7a5a52', 5) +
      cable(4, 24, '#5d6a82', 7) +
      box(150, 2, 16, 46, '#5d6a82', { radius: 3 }),
  };
};

/** Six monitors; five are dead, and one of them shows an empty cell. */
export function drawMonitors(): Drawing {
  // The content goes in before the slanted reflection, so the glass seems to lie over it. It is
  // not moved to x and y: the caller has to draw it where that screen stands.
  const screen = (x: number, y: number, content = '') =>
    box(x, y, 92, 66, '#3a465e', { radius: 6 }) +
    box(x + 6, y + 6, 80, 54, '#232c42', { radius: 4 }) +
    content +
    filled(`M${x + 12} ${y + 54}L${x + 40} ${y + 8}L${x + 56} ${y + 8}L${x + 28} ${y + 54}Z`, '#cfe3ea', 0.1);
  // Drawn for the screen at 98, 0 alone: its 80 by 54 area at 104, 6 is exactly the glass of that
  // screen. The bars follow the wall and floor, so they stand in front of them.
  const cell =
    box(104, 6, 80, 54, '#7fa98a', { radius: 4 }) +
    box(104, 44, 80, 16, '#5f8a72', { radius: 3 }) +
    [116, 128, 140, 152, 164].map((x) => box(x, 8, 4, 50, '#2c4a44')).join('') +
    filled('M168 50C170 44 178 44 180 50Z', '#2c4a44') +
    circle(176, 14, 3, '#ff5a45');
  // Screens are 92 by 66 and set 98 and 74 apart, which leaves gaps of 6 and 8. The crack in the
  // third is likewise given in coordinates of the whole wall.
  return {
    width: 290,
    height: 150,
    detail: 1.2,
    content:
      screen(0, 0) +
      screen(98, 0, cell) +
      screen(196, 0, stroked('M226 12L238 30L230 36L246 58', '#8fa3b4', 2)) +
      screen(0, 74) +
      screen(98, 74) +
      screen(196, 74),
  };
}

/**
 * The leaf is placed before the bars and so looks out from behind them. The plate is markup
 * without a size; surveillance.ts wraps it in 160 by 90.
 */
export const BRASS_PLATE =
  linedBox(2, 4, 156, 82, '#c99a4e', 6) +
  box(6, 8, 40, 74, '#9a6f38', { radius: 4, opacity: 0.5 }) +
  box(9, 11, 142, 68, 'none', { radius: 4, line: '#f3d796', width: 2 }) +
  words(80, 34, 'ZIDAVEZ', { size: 24, colour: '#3f2f22', spacing: 1.5 }) +
  placed(30, 76, drawLeaf(44, 17, 52, '#3f7a4a', { lined: false })) +
  [30, 41, 52, 63, 74].map((x) => box(x, 41, 3.4, 35, '#3f2f22')).join('') +
  box(25, 39, 57, 3.4, '#3f2f22') +
  stroked('M94 59L130 59M117 47L132 59L117 71', '#3f2f22', 5.6) +
  [14, 146].flatMap((x) => [16, 74].map((y) => circle(x, y, 2.6, '#6d4a28'))).join('');

/**
 * Shared by the shut and the open case, so that it stays the same box when the state changes.
 */
const CASE = '#f1ece0';

/** A metal table on thin legs. */
const TABLE =
  contactShadow(76, 80, 194) +
  [18, 132].map((x) => linedBox(x, 104, 9, 90, '#7d8aa0', 2)).join('') +
  linedBox(18, 158, 122, 7, '#66718a', 2) +
  linedBox(4, 92, 152, 14, '#a3b0c2', 3) +
  box(6, 93.5, 148, 3.4, '#dfe8ec');

/**
 * Centred on x, y; size is half the full span, and the arms are a third of that span wide. A size
 * of 13 gives a cross 26 across with arms about 8.6 thick.
 */
const cross = (x: number, y: number, size: number) =>
  filled(
    `M${x - size * 0.33} ${y - size}L${x + size * 0.33} ${y - size}L${x + size * 0.33} ${y - size * 0.33}L${x + size} ${y - size * 0.33}
    L${x + size} ${y + size * 0.33}L${x + size * 0.33} ${y + size * 0.33}L${x + size * 0.33} ${y + size}L${x - size * 0.33} ${y + size}
    L${x - size * 0.33} ${y + size * 0.33}L${x - size} ${y + size * 0.33}L${x - size} ${y - size * 0.33}L${x - size * 0.33} ${y - size * 0.33}Z`,
    '#3f9a6a',
  );

/**
 * The handle is stroked twice, 9 dark and then 4 light, for an outline of 2.5 on both sides. The
 * body follows and hides its ends. The case ends at y 92, where the table top begins; the open one
 * must do the same.
 */
const SHUT_CASE =
  stroked('M64 34L64 22L96 22L96 34', LINE, 9) +
  stroked('M64 34L64 22L96 22L96 34', '#c3ced6', 4) +
  furniture('M28 34L132 34L134 92L26 92Z', CASE, 2.6) +
  filled('M28 34L52 34L50 92L26 92Z', '#b9b8b4') +
  stroked('M27 58L133 58', '#8f96a0', 3) +
  circle(80, 62, 20, '#fffdf4', '#8f96a0', 2) +
  cross(80, 62, 13);

/**
 * The content is painted between the lid and the front wall. Whatever reaches below y 58 is hidden
 * by the front and seems to stand inside the case.
 */
const openCase = (content: string) =>
  furniture('M30 2L130 2L132 58L28 58Z', '#d5d2c8', 2.6) +
  filled('M36 8L124 8L125 52L35 52Z', '#a9b4b4') +
  cross(80, 30, 13) +
  content +
  furniture('M26 58L134 58L134 92L26 92Z', CASE, 2.6) +
  filled('M26 58L50 58L50 92L26 92Z', '#b9b8b4');

/**
 * These reach down to between 60 and 65, a little past the rim at 58, so that no lower edge shows
 * and nothing floats above the case.
 */
const BANDAGES =
  circle(54, 54, 11, '#fff8ea', '#8f96a0', 2) +
  circle(54, 54, 4, '#c9c3b4') +
  linedBox(72, 42, 20, 18, '#d8453f', 3) +
  linedBox(98, 38, 13, 22, '#7fb8d0', 3);

/** Something glimmers under the table: a lamp, on its side. */
const GLIMMER =
  ellipse(82, 182, 46, 20, '#fff2b8', 0.45) + placed(104, 182, drawLantern(), { turn: -84, scale: 0.5 });

/**
 * The looks follow the order of the states: shut, filled, emptied with the glimmer below, and
 * twice emptied without it. The last two are alike on purpose of the numbering: each state needs
 * its own entry.
 */
export const FIRST_AID: Picture = states(
  160,
  200,
  [
    TABLE + SHUT_CASE,
    TABLE + openCase(BANDAGES),
    TABLE + GLIMMER + openCase(''),
    TABLE + openCase(''),
    TABLE + openCase(''),
  ],
  { margin: 6 },
);

/**
 * The part that stays the same in both states and all frames. The keys are 7.6 wide at steps of
 * 9.8; the eighth ends at 97.2, inside the keyboard that ends at 104. The glass at 13, 9, sized 94
 * by 60, is repeated in the warning screen, which has to cover it entirely.
 */
const COMPUTER =
  linedBox(4, 2, 112, 76, '#66718a', 6) +
  box(8, 6, 22, 68, '#4a566e', { radius: 4 }) +
  box(13, 9, 94, 60, '#1c3a4a', { radius: 4 }) +
  linedBox(16, 82, 88, 22, '#8d99b0', 4) +
  [0, 1, 2]
    .flatMap((row) =>
      [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
        box(21 + i * 9.8, 86 + row * 5.4, 7.6, 3.6, '#e6ecee', { radius: 1 }),
      ),
    )
    .join('') +
  circle(98, 74, 2, '#8fe65a');

/**
 * Only the cursor depends on isLit. It stands at 62, after the third dot at 54, and the field
 * itself does not change between frames.
 */
const passwordField = (isLit: boolean) =>
  box(26, 38, 68, 16, '#0f2430', { radius: 3, line: '#6fd0c0', width: 2 }) +
  [34, 44, 54].map((x) => circle(x, 46, 2.8, '#6fd0c0')).join('') +
  (isLit ? box(62, 41, 7, 10, '#d9fff4') : '');

/**
 * Drawn around its own origin and moved to x 60, the middle of the glass. Its body ends at y 33,
 * clear of the password field that starts at 38.
 */
const PADLOCK = placed(
  60,
  24,
  box(-8, -3, 16, 12, '#6fd0c0', { radius: 2 }) +
    stroked('M-5 -3L-5 -8C-5 -13 5 -13 5 -8L5 -3', '#6fd0c0', 3),
);

/** It misses its gun, and still wants a password. */
const GUN_OFF =
  box(13, 9, 94, 60, '#4a3a2a', { radius: 4 }) +
  filled('M60 14L73 34L47 34Z', '#f2c53a') +
  stroked('M60 14L73 34L47 34Z', '#f2c53a', 3) +
  box(58.5, 19, 3, 8, '#3a2a1f', { radius: 1 }) +
  circle(60, 31, 1.9, '#3a2a1f');

/**
 * It stands on the upper edge of the computer at y 2, and all that rises from it has a negative y,
 * up to about -40 at the tip of the mould.
 */
const MOULDY_CUP =
  inked('M84 -18L106 -18L104 2L86 2Z', PALE, 2.2) +
  stroked('M106 -14C114 -14 114 -4 105 -4', LINE, 5) +
  stroked('M106 -14C114 -14 114 -4 105 -4', PALE, 2) +
  inked('M83 -18C82 -26 90 -26 92 -22C94 -30 102 -28 102 -22C108 -24 108 -18 107 -17Z', '#8fb86a', 1.8) +
  stroked('M95 -26L95 -34', '#5f8a4a', 2) +
  circle(95, -36, 3, '#b9d98a', '#4f7a42', 1.4);

/**
 * Each frame has two layers: the computer, and over it what the screen shows. State 0 has the
 * padlock, state 1 the warning; in both the cursor is lit in the first frame and dark in the
 * second. The margin grows to 42 with something on top, because the cup reaches about 40 above the
 * box and would otherwise not fit.
 */
const wallComputer = (onTop = ''): Picture => ({
  size: [120, 110],
  animations: {
    0: cycle(2, 2, (_, i) => [COMPUTER + onTop, PADLOCK + passwordField(i === 0)]),
    1: cycle(2, 2, (_, i) => [COMPUTER + onTop, GUN_OFF + passwordField(i === 0)]),
  },
  margin: onTop ? 42 : 4,
});

export const WALL_COMPUTER = wallComputer();
export const WALL_COMPUTER_WITH_CUP = wallComputer(MOULDY_CUP);

/** `turn` in parts of a full circle. At 0 its back is to the left: whoever sits there looks at the screens. */
function drawChair(turn: number): string {
  // The side part moves the back of the chair left or right, and the depth part tells whether the
  // sitter faces the viewer (positive) or looks away (negative).
  const [side, depth] = [cosine(turn), sine(turn)];
  const purple = '#7a5f8e';
  // Seen edge-on the back is 24 wide, seen square 76. The sign of the depth is dropped because
  // front and rear view are equally wide.
  const half = 12 + 26 * Math.abs(depth);
  // The back lies opposite to where the sitter looks. At turn 0 it is centred on 31, at a quarter
  // turn on 65, right over the column.
  const x = 65 - side * 34;
  const back =
    linedBox(x - 5, 84, 10, 30, '#4a566e', 3) +
    furniture(
      `M${x - half} 12C${x - half} 0 ${x + half} 0 ${x + half} 12L${x + half * 0.9} 88L${x - half * 0.9} 88Z`,
      purple,
      2.6,
    ) +
    filled(
      `M${x - half} 12C${x - half} 4 ${x - half * 0.5} 2 ${x - half * 0.3} 2L${x - half * 0.3} 88L${x - half * 0.9} 88Z`,
      shadowOf(purple, 0.36),
    ) +
    (depth > 0.3
      ? ''
      : stroked(
          `M${x + half * 0.1} 22L${x + half * 0.5} 30M${x + half * 0.2} 60L${x - half * 0.1} 70`,
          lightOf(purple, 0.4),
          2.6,
        ));
  // The seat is round enough to look the same from all sides, so it ignores the turn.
  const seat =
    furniture('M24 112C24 98 106 98 106 112C110 128 98 132 65 132C32 132 20 128 24 112Z', purple, 2.6) +
    filled(
      'M24 112C24 104 42 101 54 101C44 110 42 122 52 132C32 131 20 127 24 112Z',
      shadowOf(purple, 0.36),
    ) +
    ellipse(74, 110, 20, 4, lightOf(purple, 0.4), 0.7);
  // Five feet a fifth of a circle apart, on an ellipse 46 wide and 8 high for a floor seen at a
  // slant. They follow the turn, which makes the spin visible below the seat too.
  const feet = [0, 1, 2, 3, 4].map((i) => {
    const angle = turn + i / 5;
    const [px, py] = [65 + 46 * cosine(angle), 176 + 8 * sine(angle)];
    return (
      stroked(`M65 166L${px} ${py}`, LINE, 9) +
      stroked(`M65 166L${px} ${py}`, '#66718a', 5) +
      circle(px, py + 5, 5, '#33405a', LINE, 2)
    );
  });
  const base = contactShadow(56, 65, 186) + feet.join('') + linedBox(60, 130, 10, 38, '#8d99b0', 2);
  // Whichever is nearer is painted last. At 0.94 the depth is about -0.37, so the back covers the
  // seat; with a positive depth the seat covers the back.
  return base + (depth < 0 ? seat + back : back + seat);
}

/**
 * The spin adds its phase to the resting angle of 0.94, so both states share one pose. Going past
 * 1 is harmless, as sine and cosine repeat after a full circle.
 */
export const SPINNING_CHAIR: Picture = {
  size: [130, 190],
  animations: { 0: { frames: [drawChair(0.94)] }, 1: cycle(8, 0.9, (phase) => drawChair(0.94 + phase)) },
  margin: 10,
};

/** A pot for a tree, and in it all that came. */
export const SEEDLING_POT =
  contactShadow(50, 55, 146) +
  furniture('M8 58L102 58L90 146L20 146Z', '#a8644a', 2.8) +
  filled('M8 58L34 58L38 146L20 146Z', shadowOf('#a8644a', 0.4)) +
  furniture('M2 46L108 46L108 64L2 64Z', '#bf7a58', 2.8) +
  filled('M2 46L30 46L30 64L2 64Z', shadowOf('#bf7a58', 0.36)) +
  ellipse(55, 47, 46, 5, '#4a3234') +
  stroked('M55 46C52 34 60 26 56 10', LINE, 5) +
  stroked('M55 46C52 34 60 26 56 10', '#8fc65a', 2.4) +
  placed(56, 12, drawLeaf(18, 6, -64, '#a6d96a') + drawLeaf(16, 6, 58, '#8fc65a')) +
  stroked('M70 46L70 22', LINE, 4) +
  inked('M62 14L84 14L84 27L62 27Z', PALE, 2) +
  stroked('M66 20L79 20', '#8a6f58', 2);

/**
 * The veins of the leaf are stroked in this same colour and therefore look cut out of the emblem;
 * they must change along with the cloth.
 */
const CLOTH = mix('#9a4450', '#68748c', 0.24);

/** The banner has lost a third of itself; where it is missing the wire runs up to the rail. */
const BANNER =
  linedBox(0, 0, 400, 10, '#a58a5c', 4) +
  [4, 396].map((x) => circle(x, 5, 8, '#c9a86a', '#5a4526', 2.4)).join('') +
  furniture(
    'M14 10L208 10L200 60L212 96L198 140L206 190L190 214L150 196L112 224L70 200L14 216Z',
    CLOTH,
    2.4,
  ) +
  filled('M14 10L58 10L56 205L14 216Z', shadowOf(CLOTH, 0.34)) +
  stroked('M92 12L88 206M150 12L152 194', shadowOf(CLOTH, 0.24), 4, 0.7) +
  furniture('M282 10L388 10L384 92L360 74L342 108L318 78L296 90Z', CLOTH, 2.4) +
  filled('M282 10L306 10L312 80L296 90Z', shadowOf(CLOTH, 0.34)) +
  filled('M118 42C156 72 154 126 118 156C82 126 80 72 118 42Z', '#e6d9b4') +
  filled('M118 42C80 72 82 126 118 156C108 126 108 72 118 42Z', '#b5a78c') +
  stroked('M118 50L118 180M118 88L138 74M118 112L140 98M118 88L98 74M118 112L96 98', CLOTH, 4) +
  ellipse(150, 18, 60, 5, '#d9d2c4', 0.4) +
  stroked('M240 -30L240 -12', '#5d6a82', 12);

/**
 * Three strokes of one path, from wide and dark to thin and pale. In another order the widest
 * would hide the core.
 */
const wire = (path: string): string =>
  stroked(path, '#3a0f1c', 9) + stroked(path, '#ff4f3d', 5) + stroked(path, '#ffb09a', 1.6);

/**
 * Drawn around 0,0, so that the turn spins it on the spot before it is moved to x, y.
 */
const spark = (x: number, y: number, turn: number) =>
  placed(
    x,
    y,
    filled('M0 -13L3 -3L13 0L3 3L0 13L-3 3L-13 0L-3 -3Z', '#fff6c8') +
      stroked('M16 -8L24 -14M14 10L22 16M-16 6L-24 12', '#ffe27a', 3),
    { turn },
  );

/**
 * Two loose ends in one path: one hangs from above to 254, 104, the other curls from the cloth to
 * 222, 182. The sparks are placed close to these tips.
 */
const CUT_ENDS: Frame = [
  BANNER,
  wire('M240 -28L240 70C240 84 250 92 254 104M176 196C196 230 224 238 232 214C236 200 228 190 222 182'),
];

/**
 * In state 0 one unbroken wire joins the same two anchor points, 176, 196 and 240, -28, that the
 * cut ends keep. State 1 plays once, and its last frame has no spark left. The margin of 34 makes
 * room for the wire above the box.
 */
export const BANNER_WITH_WIRE: Picture = {
  size: [400, 240],
  animations: {
    0: { frames: [[BANNER, wire('M176 196C196 232 240 240 240 196L240 -28')]] },
    1: {
      frames: [
        [...CUT_ENDS, spark(256, 112, 0) + spark(222, 176, 20)],
        [...CUT_ENDS, spark(258, 120, 40)],
        [...CUT_ENDS, spark(220, 172, 10)],
        CUT_ENDS,
      ],
      seconds: 0.8,
      once: true,
    },
  },
  margin: 34,
};

/**
 * surveillance.ts uses this twice, as a sprite and inside the picture of the found thing, where it
 * is named by its sprite key.
 */
export const FOUND_PICKAXE = centred(130, 110, placed(-26, 24, PICKAXE, { turn: -128, scale: 0.66 }));

/** An iron ring, and scratches as far as a chain reaches. */
export const drawWallRing = (): Drawing => ({
  width: 200,
  height: 200,
  detail: 1,
  content:
    stroked(
      'M30 20L70 34M24 50L74 58M40 150L84 132M120 26L156 12M128 60L180 54M130 110L178 132M110 138L128 174M70 150L62 184',
      '#dfe6ee',
      3,
      0.5,
    ) +
    circle(98, 84, 20, '#5d6a82') +
    circle(98, 84, 8, '#33405a') +
    `<ellipse cx="98" cy="108" rx="17" ry="21" fill="none" stroke="#4a566e" stroke-width="8"/>` +
    `<ellipse cx="98" cy="108" rx="17" ry="21" fill="none" stroke="#a3aebf" stroke-width="2.4"/>`,
});
