// The menu that is opened during play: headings, buttons, answers and the options page.
import { lightOf, shadowOf } from '../core/colour.ts';
import { box, gradient, placed, stroked } from '../core/drawing.ts';
import { type Frame, type Picture, states, still } from '../core/picture.ts';
import type { Placement } from '../core/placement.ts';
import type { Drawing } from '../core/sprite.ts';
import { gradientStrip } from '../core/strip.ts';
import { drawFigure } from '../figure/figure.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { BLACK, COVER } from './cards.ts';
import { drawGrowth } from './leaves.ts';
import { ACTION, drawAnswer, drawPlate, drawRoundButton, EDGE, MOVE, NO, plate, YES } from './parts.ts';
import { SIGNS } from './signs.ts';

/**
 * Builds the pictures of the menu from two tables that work together. MENU_SPRITES holds drawings
 * under a name, and the frames in MENU either place such a sprite by its name or carry their own
 * markup. The names are plain strings, so renaming a sprite means changing each placement that
 * uses it. The options preview is put together from placements, with the fading buttons as a
 * separate layer that one of its two states leaves out.
 */
const GREEN = '#17463c';
const MINT = '#8fd0a8';

/**
 * The leaves are rooted along y 108 and drawn from the longest, near 118, to the shortest, near
 * 58, before a random factor. drawGrowth picks their slots with i * 7 % count, which for 9 gives
 * 0, 7, 5, 3, 1, 8, 6, 4, 2. A count divisible by 7 would put several leaves into the same slot.
 */
const leafyEnd = drawGrowth({
  seed: 6,
  count: 9,
  from: [10, 108],
  to: [64, 108],
  turns: [-18, 74],
  lengths: [50, 118],
  colours: ['#2f8f63', '#3f9c5a', '#7fc25a'],
});

/** Words stand in the middle; the leaves keep to the ends. */
const heading =
  drawPlate(600, 110, { colour: GREEN, edge: MINT, radius: 22, opacity: 1 }) +
  leafyEnd +
  placed(600, 0, leafyEnd, { mirror: true });

const bandFace = gradient('band', [
  [0, lightOf(GREEN, 0.1)],
  [0.5, GREEN],
  [1, shadowOf(GREEN, 0.3)],
]);
/**
 * Nothing here changes from left to right, so stretching 40 units to the 1280 of BARRASUBMENU does
 * not distort it.
 */
const band =
  `<defs>${bandFace}</defs>` +
  box(0, 0, 40, 100, 'url(#band)') +
  box(0, 0, 40, 2.5, MINT) +
  box(0, 97.5, 40, 2.5, MINT, { opacity: 0.6 });

/**
 * The line is 4.5 wide and reaches 2.25 beyond the box, from 0.75 to 69.25, so it still fits the
 * 70 units of FLAG.
 */
const drawCheckBox = (isOn: boolean): string =>
  box(3, 3, 64, 64, '#0c1a22', { radius: 14, line: isOn ? ACTION : EDGE, width: 4.5 }) +
  (isOn ? stroked('M18 36L31 49L53 22', '#7fd06a', 9.5) : '');

/** The sign stands over the word. Both languages share the picture. */
function pageButton(sign: string): Picture {
  // The plate is a shared sprite, while the sign is markup painted over it at 120, half the width.
  // One frame serves as both states.
  const look: Frame = [{ sprite: 'pageButton', x: 0, y: 0 }, placed(120, 34, sign, { scale: 0.84 })];
  return states(240, 100, [look, look]);
}

/** Its ends fade, so that the words need no room beside them. */
const stripeFace = gradient(
  'stripe',
  [
    [0, '#081118', 0],
    [0.3, '#081118', 0.4],
    [0.7, '#081118', 0.4],
    [1, '#081118', 0],
  ],
  'right',
);

/**
 * Only the height is set here. The placement in emptyScreen pulls the strip out to the width of
 * 1280.
 */
const backdrop = gradientStrip(720, [
  [0, '#0b1a22'],
  [0.5, '#15323d'],
  [1, '#0a171e'],
]);

/** A play button of which only some can still be seen. */
const drawVanishing = (sign: string, colour: string, left: number): string =>
  placed(0, 0, drawRoundButton(sign, colour, 47), { opacity: left }) +
  `<circle r="43" fill="none" stroke="${colour}" stroke-width="3.500" stroke-linecap="round" ` +
  `stroke-dasharray="9 11" opacity="0.5"/>`;

/**
 * The last number is the opacity that remains for the button. At 0 just the dashed ring is seen,
 * because the ring has an opacity of its own. The position in the list becomes part of the
 * sprite's name, from vanishing0 to vanishing4.
 */
const VANISHING: [x: number, sign: string, colour: string, left: number][] = [
  [100, SIGNS.left, MOVE, 0.9],
  [300, SIGNS.right, MOVE, 0.6],
  [830, SIGNS.run, MOVE, 0.3],
  [1005, SIGNS.jump, MOVE, 0.12],
  [1180, SIGNS.act, ACTION, 0],
];

/**
 * One sprite is placed eight times, edge to edge, and fills 0 to 1000. The gap of 8 between trays
 * comes from the margins inside the sprite.
 */
const trays = Array.from({ length: 8 }, (_, i): Placement => ({ sprite: 'faintTray', x: i * 125, y: 0 }));

/** The playing screen, and on it the play buttons, which fade out one after the other. */
const emptyScreen: Placement[] = [
  { sprite: 'backdrop', x: 0, y: 0, width: 1280 },
  ...trays,
  { sprite: 'floor', x: 0, y: 600, width: 1280, height: 120 },
  { sprite: 'watcher', x: 1050, y: 310, mirror: true },
];
/**
 * Sprites are placed by their corner and the buttons are centred at 50, 50 in theirs, hence the 50
 * taken off: the button at 830 is placed at 780. The index must run over the same list as in
 * MENU_SPRITES.
 */
const vanishingButtons = VANISHING.map(
  ([x], i): Placement => ({ sprite: `vanishing${i}`, x: x - 50, y: 620 }),
);

/**
 * The stripe's fading ends are 0.3 of 64 wide, about 19, so they fit into the corner of 20 that
 * WALKTHROUGHSTRIPE gives it, and the part between them has an even tone.
 */
export const MENU_SPRITES: Record<string, Drawing> = {
  black: BLACK,
  band: { width: 40, height: 100, content: band },
  pageButton: {
    width: 240,
    height: 100,
    content: drawPlate(240, 100, { colour: '#1f404d', radius: 18, opacity: 1 }),
  },
  stripe: {
    width: 64,
    height: 80,
    content: `<defs>${stripeFace}</defs>${box(0, 0, 64, 80, 'url(#stripe)')}`,
  },
  backdrop,
  pageLeaves: {
    width: 640,
    height: 200,
    detail: 0.75,
    content: drawGrowth({
      seed: 14,
      count: 18,
      from: [130, 210],
      to: [650, 210],
      turns: [-34, 6],
      lengths: [70, 160],
      colours: ['#123a36', '#174a40', '#1d5a48'],
    }),
  },
  faintTray: {
    width: 125,
    height: 100,
    content: box(4, 7, 117, 84, '#2c4a5a', { radius: 12, opacity: 0.4 }),
  },
  floor: { width: 8, height: 8, content: box(0, 0, 8, 8, '#081118', { opacity: 0.45 }), detail: 1 },
  watcher: {
    width: 170,
    height: 320,
    content: placed(84, 306, drawFigure(pose({ face: { turn: 0.9, mouth: 'grin' } }, POSES.idle))),
  },
  ...Object.fromEntries(
    VANISHING.map(([, sign, colour, left], i): [string, Drawing] => [
      `vanishing${i}`,
      { width: 100, height: 100, content: placed(50, 50, drawVanishing(sign, colour, left)) },
    ]),
  ),
};

/**
 * The order of states carries meaning: FLAG is off and then on, and IMMERSIVEMODE is first with
 * the play buttons and then without them.
 */
export const MENU: Record<string, Picture> = {
  SUBMENU: COVER,
  SUBMENU2: COVER,
  BARRASUBMENU: plate(1280, 100, ['band'], { corner: 6 }),
  MENU: still(600, 110, heading),
  NO: pageButton(SIGNS.back),
  COMANDI: pageButton(SIGNS.controls),
  OPTIONS: pageButton(SIGNS.sliders),
  WALKTHROUGH: pageButton(SIGNS.map),
  YES: pageButton(SIGNS.leave),
  /** By touch; with a mouse there are no play buttons. */
  IMMERSIVEMODE: states(1280, 720, [[...emptyScreen, ...vanishingButtons], emptyScreen]),
  FLAG: states(70, 70, [drawCheckBox(false), drawCheckBox(true)]),
  OK: still(560, 100, drawAnswer(560, 100, YES)),
  WALKTHROUGHSTRIPE: plate(840, 80, ['stripe', 'stripe'], { corner: 20 }),
  DELETEYES: still(180, 100, drawAnswer(180, 100, YES)),
  DELETENO: still(180, 100, drawAnswer(180, 100, NO)),
};
