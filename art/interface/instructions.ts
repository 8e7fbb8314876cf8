// The panel that teaches the controls: a phone in two hands, or keys and mouse, and what Tolvan does then.
import { lightOf } from '../core/colour.ts';
import { box, ellipse, filled, gradient, inked, limb, placed, stroked } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { type Frame, type Picture, states, still } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { HERO } from '../figure/costumes.ts';
import { drawFigure, type FigureOptions } from '../figure/figure.ts';
import { run, walk } from '../figure/gait.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { drawGarbage, drawUmbrella } from '../items/town.ts';
import { drawKey, drawMouse, LETTERS } from './controls.ts';
import {
  ACTION,
  CREAM,
  drawAnswer,
  drawPlate,
  drawRoundButton,
  drawTick,
  MOVE,
  NAVY,
  plate,
  plateSprite,
  STEEL,
  YES,
} from './parts.ts';
import { SIGNS } from './signs.ts';

/**
 * Draws the pages that teach the controls, as SVG strings put together when the module loads.
 * Pieces such as the phone, the hands, the lit areas and the keyboard are built once and shared,
 * and a page is a frame that lists its pieces from back to front. Places on the phone's display
 * are given in units of the 1280 by 720 playing screen and pass through onPhone; the rest uses the
 * 420 by 280 picture directly. PAGES numbers the frames, and PANEL hands them out as one picture
 * with an animation for each page number.
 */
const WIDTH = 420;
const HEIGHT = 280;

/** The screen of the phone; `scale` is how much smaller it is than the game. */
const SCREEN = { x: 66, y: 32, scale: 0.225 };

/**
 * Turns a place of the playing screen into a place of this picture. The far corner 1280, 720 lands
 * on 66 + 288 = 354 and 32 + 162 = 194, which is still inside the phone's inner box.
 */
const onPhone = (x: number, y: number): Point => [SCREEN.x + x * SCREEN.scale, SCREEN.y + y * SCREEN.scale];

/**
 * Flips about the middle of the picture, so x becomes 420 - x. The phone spans 42 to 378 and is
 * centred on 210, which is why a flipped left hand fits its right side.
 */
const mirrored = (drawing: string): string => placed(WIDTH, 0, drawing, { mirror: true });

/**
 * The x values are in playing screen units, and each is the centre of a button. At radius 66 a
 * button placed at y 650 reaches down to 716, just inside the 720 of the screen.
 */
const BUTTONS: [x: number, sign: string, colour: string][] = [
  [100, SIGNS.left, MOVE],
  [300, SIGNS.right, MOVE],
  [830, SIGNS.run, MOVE],
  [1005, SIGNS.jump, MOVE],
  [1180, SIGNS.act, ACTION],
];

const drawTray = (x: number, isSelected = false): string =>
  box(x, 8, 112, 82, STEEL, isSelected ? { radius: 16, line: ACTION, width: 5 } : { radius: 16 });

/** A small playing screen: bars and buttons are where they really are. */
const phone =
  `<defs>${gradient('sky', [
    [0, '#a9dfe4'],
    [1, '#eef7e4'],
  ])}</defs>` +
  box(42, 14, 336, 198, '#0a1218', { radius: 28 }) +
  box(45, 17, 330, 192, '#40525e', { radius: 25 }) +
  box(51, 23, 318, 180, '#0d161c', { radius: 20 }) +
  placed(
    SCREEN.x,
    SCREEN.y,
    `<clipPath id="screen">${box(0, 0, 1280, 720, '#ffffff', { radius: 24 })}</clipPath><g clip-path="url(#screen)">` +
      box(0, 0, 1280, 720, 'url(#sky)') +
      ellipse(170, 470, 250, 130, '#9fcfa4') +
      ellipse(1110, 470, 280, 160, '#9fcfa4') +
      box(0, 480, 1280, 240, '#dfcba8') +
      box(0, 480, 1280, 14, '#b99f7c') +
      box(0, 0, 1280, 100, NAVY) +
      Array.from({ length: 8 }, (_, i) => drawTray(i * 125 + 6)).join('') +
      placed(62, 48, drawUmbrella()) +
      placed(187, 48, drawGarbage()) +
      box(0, 95, 1280, 9, ACTION) +
      box(0, 636, 1280, 84, NAVY) +
      BUTTONS.map(([x, sign, colour]) => placed(x, 650, drawRoundButton(sign, colour, 66))).join('') +
      '</g>',
    { scale: SCREEN.scale },
  );

/** A palm beside the phone, its fingers behind it. */
const palm =
  inked('M46 96C22 92 6 108 5 134C3 164 4 196 16 220L66 232L78 150Z', HERO.skin, 3) +
  filled('M24 102C10 110 6 120 5 134C3 164 4 196 16 220L34 224C22 190 18 140 24 102Z', HERO.skinShadow) +
  inked('M10 214C28 206 54 210 72 224L60 254C44 242 20 238 4 244Z', HERO.mustard, 3) +
  filled('M10 214C16 211 22 210 28 210L20 240C14 240 8 242 4 244Z', HERO.mustardShadow) +
  inked('M4 240C22 234 46 238 62 252L56 290L-6 290Z', HERO.teal, 3) +
  filled('M4 240C10 238 16 237 22 238L12 290L-6 290Z', HERO.tealShadow);

/** The sleeves fade out where the picture ends. */
const fading = (drawing: string): string =>
  `<defs>${gradient('fade', [
    [0.84, '#ffffff'],
    [0.99, '#000000'],
  ])}<mask id="sleeves" maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}">` +
  `${box(0, 0, WIDTH, HEIGHT, 'url(#fade)')}</mask></defs><g mask="url(#sleeves)">${drawing}</g>`;
/**
 * Both hands share one mask, with the mirroring done inside it. The mask is white down to 0.84 of
 * the height, about y 235, and black from 0.99, about y 277.
 */
const palms = fading(palm + mirrored(palm));

/** A left thumb that comes from beside the phone and bends over the buttons. */
function drawThumb([x, y]: Point): string {
  // The root is fixed beside the phone. The joint lies near the middle between root and tip, 16
  // above the higher of the two, so the thumb arches whichever end is higher. For a tip at 111,
  // 153.5 the joint is 71.5, 137.5, and the nail turns by about 22 degrees to follow the last
  // segment.
  const root: Point = [28, 158];
  const joint: Point = [(root[0] + x) / 2 + 2, Math.min(root[1], y) - 16];
  return (
    limb([root, joint, [x, y]], [19, 14.5, 11], HERO.skin, { shadow: HERO.skinShadow }) +
    placed(x - 2, y - 1, ellipse(0, 0, 7.4, 5.4, lightOf(HERO.skin, 0.65)), {
      turn: (Math.atan2(y - joint[1], x - joint[0]) * 180) / Math.PI,
    })
  );
}

/** The right thumb over a place of the playing screen. */
function drawRightThumb(viewX: number, viewY: number): string {
  // drawThumb has its root on the left only, so the target is flipped to the left, drawn there and
  // flipped back. For 830, 500 the place is 252.75, 144.5; the thumb is drawn to 167.25 and
  // mirroring returns it to 252.75.
  const [x, y] = onPhone(viewX, viewY);
  return mirrored(drawThumb([WIDTH - x, y]));
}

/**
 * The tip hangs midway between the left button at 100 and the right one at 300, above the bar that
 * starts at 636.
 */
const leftThumb = drawThumb(onPhone(200, 540));
/**
 * These tips are in picture units, not screen units: 92 on the left and, mirrored, 328 on the
 * right.
 */
const restingThumbs = drawThumb([92, 108]) + mirrored(drawThumb([92, 108]));

/** A hand from below, its index finger on an item. */
const FINGER = `M-13 100L-13 12C-13 -5 13 -5 13 12L13 66C20 58 31 62 33 72C42 66 52 72 53 83C62 80 69 88 68 99
  L62 138C56 158 8 160 -6 144L-36 114C-44 102 -30 90 -20 98Z`;
/**
 * The finger is drawn with its tip near 0,0, so turning and shrinking it leaves the tip on the
 * chosen spot, inside the first tray. The fade is wrapped around the placed hand and not put
 * inside it; otherwise the mask would turn and shrink as well.
 */
const pointing = fading(
  placed(
    ...onPhone(75, 58),
    inked('M4 176L80 164L106 300L24 320Z', HERO.teal, 3) +
      filled('M4 176L30 172L54 312L24 320Z', HERO.tealShadow) +
      inked('M-8 138C16 152 46 152 66 134L82 172L0 186Z', HERO.mustard, 3) +
      inked(FINGER, HERO.skin, 3) +
      filled('M-13 100L-13 12C-13 6 -9 2 -5 1L-4 124L-24 108L-20 98Z', HERO.skinShadow) +
      stroked('M13 66L14 92M33 72L34 98M53 84L52 104', HERO.skinShadow, 3) +
      ellipse(1, 10, 6.4, 8, lightOf(HERO.skin, 0.65)),
    { turn: -38, scale: 0.86 },
  ),
);

/** All that a finger may touch there is lit. */
function drawArea(from: number, to: number): string {
  // The area starts at half the screen's height and runs to the bottom, so just its sides are
  // passed in. From 0 to 400 gives a box at 66, 113 that is 90 wide and 81 high.
  const [x, y] = onPhone(from, 360);
  const [width, height] = [(to - from) * SCREEN.scale, 360 * SCREEN.scale];
  return (
    box(x, y, width, height, ACTION, { radius: 7, opacity: 0.38 }) +
    box(x + 1, y + 1, width - 2, height - 2, 'none', { radius: 6, line: '#ffe9a0', width: 2.6 })
  );
}

/**
 * The three areas meet without gaps, at 930 and 1080, and each has its button exactly in the
 * middle: 830, 1005 and 1180. If a button moves in BUTTONS, its area has to move with it.
 */
const RUN_AREA = drawArea(730, 930);
const JUMP_AREA = drawArea(930, 1080);
const ACTION_AREA = drawArea(1080, 1280);

/**
 * The same path is stroked twice. The wider navy stroke leaves a rim of 2.7 on both sides, which
 * keeps the arrow readable on light and dark ground.
 */
const drawArrow = (path: string): string => stroked(path, NAVY, 11) + stroked(path, ACTION, 5.6);

const umbrella = placed(-26, 30, drawUmbrella(), { turn: 116, scale: 1.3 });

/**
 * Each entry holds the arguments for drawFigure: a pose and, where needed, options. Using
 * satisfies checks the entries but keeps the exact names, so a misspelt move in a page does not
 * compile.
 */
const MOVES = {
  stand: [POSES.idle],
  walk: [walk(0.06)],
  run: [run(0.12)],
  jump: [POSES.jump],
  act: [POSES.reach],
  arm: [pose({ face: { turn: 0.7 } }, POSES.strikeWindUp), { held: umbrella }],
  strike: [POSES.jumpSwing, { held: umbrella }],
} satisfies Record<string, [Pose, FigureOptions?]>;

/**
 * The cast gives the entries one common shape; without it the compiler would reject reading a
 * second element from the tuples that have just a pose.
 */
function drawTolvan(move: keyof typeof MOVES, x: number, y: number, scale: number, mirror = false): string {
  const [shown, options] = MOVES[move] as [Pose, FigureOptions?];
  return placed(x, y, drawFigure(shown, options), { scale, mirror });
}

/**
 * The height 622 lies just above the button bar at 636. The scale is a little larger than the
 * 0.225 of the screen.
 */
const small = (move: keyof typeof MOVES): string => drawTolvan(move, ...onPhone(600, 622), 0.25);

/**
 * Centres of the keys in the picture. Letter keys are 66 wide and stand 74 apart, which leaves
 * gaps of 8. The names also pick the label out of LETTERS, so they must exist there too.
 */
const KEYS = { a: [46, 92], s: [120, 92], d: [194, 92], space: [120, 172] } satisfies Record<string, Point>;
type Key = keyof typeof KEYS;

const placedKey = (key: Key, isLit = false): string =>
  placed(...(KEYS[key] as Point), drawKey(LETTERS[key], isLit, key === 'space' ? 190 : 66));
const keyboard = (Object.keys(KEYS) as Key[]).map((key) => placedKey(key)).join('');

/**
 * The lit key is painted over its unlit twin, at the same place and size, so it has to come after
 * the keyboard.
 */
const keyPage = (key: Key, move: keyof typeof MOVES, mirror = false): Frame => [
  keyboard,
  placedKey(key, true),
  drawTolvan(move, 326, 262, 0.78, mirror),
];

/**
 * A finished string, not a function. The item sits at 56, 49 because a tray is 112 wide and its 82
 * of height begin at 8.
 */
const drawItems = placed(
  6,
  62,
  box(0, 0, 262, 100, NAVY, { radius: 10 }) +
    box(0, 95, 262, 5, ACTION, { radius: 2 }) +
    placed(6, 0, drawTray(0, true) + placed(56, 49, drawUmbrella())) +
    placed(134, 0, drawTray(0) + placed(56, 49, drawGarbage())),
);
/**
 * The tip is at 0,0, so placing the pointer at 80, 122 puts the tip itself inside the selected
 * tray.
 */
const pointer = 'M0 0L0 34L8 27L14 41L21 38L15 24L26 24Z';

/**
 * The position in this list is the page number, from 0 to 6. The hands come before the phone,
 * which hides part of them, and the thumbs come after it. On page 5 the right hand has let go of
 * the phone to point. The arrow on page 6 runs from the middle of the jump area, x 292, to that of
 * the action area, near x 332.
 */
const TOUCH_PAGES: Frame[] = [
  [palms, phone, small('stand'), restingThumbs],
  [
    palms,
    phone,
    drawArea(0, 400),
    small('walk'),
    leftThumb,
    drawArrow('M72 96L146 96M84 84L72 96L84 108M134 84L146 96L134 108'),
  ],
  [palms, phone, RUN_AREA, small('run'), leftThumb, drawRightThumb(830, 500)],
  [palms, phone, JUMP_AREA, small('jump'), leftThumb, drawRightThumb(1005, 500)],
  [palms, phone, ACTION_AREA, small('act'), leftThumb, drawRightThumb(1180, 500)],
  [fading(palm), phone, drawTolvan('stand', ...onPhone(980, 622), 0.25), drawThumb([92, 140]), pointing],
  [
    palms,
    phone,
    JUMP_AREA,
    ACTION_AREA,
    small('strike'),
    leftThumb,
    drawRightThumb(1180, 540),
    drawArrow('M292 100C300 78 324 76 334 96M322 90L335 99L341 84'),
  ],
];

/**
 * Numbering starts at 8, so the first entry is page 8 and the last is page 14. A ninth touch page
 * would take number 8 too and be replaced by the first of these, since the later entry wins.
 */
const KEY_PAGES: Frame[] = [
  keyPage('a', 'walk', true),
  keyPage('d', 'walk'),
  keyPage('s', 'run'),
  keyPage('space', 'jump'),
  [placed(110, 140, drawMouse('right'), { scale: 2 }), drawTolvan('act', 316, 262, 0.78)],
  [
    drawItems,
    placed(80, 122, inked(pointer, CREAM, 2.6)),
    placed(330, 130, drawMouse('left'), { scale: 1.7 }),
  ],
  [
    placed(100, 66, drawKey(LETTERS.space, true, 190)),
    drawArrow('M100 118L100 146M88 136L100 148L112 136'),
    placed(100, 212, drawMouse('right'), { scale: 1.3 }),
    drawTolvan('strike', 290, 268, 0.68),
  ],
];

/** By the numbers of the pages; there is no seventh. */
const PAGES: Record<number, Frame> = Object.fromEntries([
  ...TOUCH_PAGES.map((frame, i) => [i, frame]),
  ...KEY_PAGES.map((frame, i) => [8 + i, frame]),
]);

/**
 * The key is the name by which TUTBASE asks for this sprite. Its corner of 32 is larger than the
 * radius of 28, so the curve stays within the corner.
 */
export const PANEL_SPRITES: Record<string, Drawing> = {
  panel: plateSprite(80, { radius: 28, opacity: 1 }, '', 80),
};

/**
 * States are told apart by their order: MISSIONEBASE has the plain plate first and the green one
 * with the tick second. TUTDISEGNO has an animation of a single frame for each page, named by its
 * number.
 */
export const PANEL: Record<string, Picture> = {
  MISSIONEBASE: states(
    980,
    54,
    [
      drawPlate(980, 54, { edge: ACTION, radius: 14 }),
      drawPlate(980, 54, { colour: '#1f6a48', edge: '#9fe0a8', radius: 14 }) + placed(950, 27, drawTick(16)),
    ],
    { detail: 1 },
  ),
  SEGNALE: still(60, 60, inked('M21 6L39 6L39 28L54 28L30 54L6 28L21 28Z', ACTION, 4)),
  TUTBASE: plate(1220, 460, ['panel'], { corner: 32 }),
  TUTDISEGNO: {
    size: [WIDTH, HEIGHT],
    animations: Object.fromEntries(Object.entries(PAGES).map(([page, frame]) => [page, { frames: [frame] }])),
  },
  TUTBUTTON: still(
    200,
    90,
    drawAnswer(200, 90, YES) + placed(100, 46, stroked('M-32 0L28 0M10 -18L29 0L10 18', CREAM, 9)),
  ),
};
