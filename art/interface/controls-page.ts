// The page that explains the controls: six cards, each with a button or a key, and Tolvan who does it.
import { box, placed } from '../core/drawing.ts';
import { type Frame, type Picture, type Piece, states } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawFigure } from '../figure/figure.ts';
import { run, walk } from '../figure/gait.ts';
import { CROWBAR } from '../figure/held.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { drawTea, drawTicket } from '../items/chapter1.ts';
import { drawKey, drawMouse, LETTERS } from './controls.ts';
import { ACTION, drawPlate, drawRoundButton, EDGE, MOVE, STEEL } from './parts.ts';
import { SIGNS } from './signs.ts';

/**
 * Cards stand 415 apart, which leaves gaps of 25; the third ends at 1250, as far from the right
 * edge as the first is from the left.
 */
const WIDTH = 390;
const HEIGHT = 225;
/** Below this line stand the words. */
const GROUND = 156;

/** An item in its tray; the selected one is lit. */
const inTray = (item: string, isSelected = true): string =>
  box(-46, -37, 92, 74, STEEL, { radius: 11, line: isSelected ? ACTION : EDGE, width: isSelected ? 4 : 2 }) +
  placed(0, 0, item, { scale: 0.82 });

const crowbar = placed(24, -10, CROWBAR, { turn: 62, scale: 0.72 });

/**
 * A card's place in CARDS decides both its place on the page and the number in its sprite names.
 */
interface Card {
  /** Drawings side by side. */
  touch: string[];
  desktop: string[];
  pose: Pose;
  held?: string;
}

/**
 * A radius of 46 leaves 12 between two buttons that sideBySide sets 104 apart.
 */
const round = (sign: string, colour = MOVE): string => drawRoundButton(sign, colour, 46);

/**
 * The first three fill the upper row, the others the lower one. Changing the order moves a card's
 * buttons and figure together, since both are looked up by the same index.
 */
const CARDS: Card[] = [
  {
    touch: [round(SIGNS.left), round(SIGNS.right)],
    desktop: [drawKey(LETTERS.a), drawKey(LETTERS.d)],
    pose: walk(0.06),
  },
  { touch: [round(SIGNS.run)], desktop: [drawKey(LETTERS.s)], pose: run(0.12) },
  { touch: [round(SIGNS.jump)], desktop: [drawKey(LETTERS.space, false, 150)], pose: POSES.jump },
  { touch: [round(SIGNS.act, ACTION)], desktop: [drawMouse('right')], pose: POSES.reach },
  {
    touch: [inTray(drawTea()), inTray(drawTicket(), false)],
    desktop: [inTray(drawTea()), drawMouse('left')],
    pose: POSES.reach,
    held: placed(2, 16, drawTea(), { turn: 84, scale: 0.8 }),
  },
  {
    touch: [inTray(crowbar)],
    desktop: [inTray(crowbar), drawMouse('right')],
    pose: pose({ nearArm: { upper: -88 } }, POSES.strikeWindUp),
    held: CROWBAR,
  },
];

const sideBySide = (drawings: string[]): string => {
  // The wide space key is recognised by the width written in its drawing. Its half is 75, so at 64
  // it would stick out 11 to the left of the sprite; at 90 it starts at 15. Whoever changes the
  // 150 in CARDS must change it here too.
  const first = drawings[0].includes('width="150"') ? 90 : 64;
  return drawings.map((drawing, i) => placed(first + i * 104, 64, drawing)).join('');
};

/** He may jump over the edge of his card. */
const HEADROOM = 24;
/**
 * The sprite has 24 extra units on top, so the floor lies at 180 in it. The page sets it 24 higher
 * than the card, which brings his feet back to 156.
 */
const doing = ({ pose, held }: Card): string =>
  placed(306, GROUND + HEADROOM, drawFigure(pose, { held }), { scale: 0.48 });

/**
 * Both versions use the same cards and figures; just the sprites named after the input differ.
 */
const page = (input: 'touch' | 'desktop'): Frame => [
  { sprite: 'backdrop', x: 0, y: 0, width: 1280 },
  { sprite: 'pageLeaves', x: 640, y: 520 },
  ...CARDS.flatMap((_, i): Piece[] => {
    // Three to a row: card 4 is in column 1 of row 1, at x 445 and y 350.
    const place = { x: 30 + 415 * (i % 3), y: 110 + 240 * Math.floor(i / 3) };
    return [
      { sprite: 'card', ...place },
      { sprite: `doing${i}`, x: place.x, y: place.y - HEADROOM },
      { sprite: `${input}${i}`, ...place },
    ];
  }),
];

/**
 * These names must match those that page builds. The height of a figure's sprite is 184: headroom,
 * ground and 4 more below his feet.
 */
export const CONTROLS_SPRITES: Record<string, Drawing> = {
  card: {
    width: WIDTH,
    height: HEIGHT,
    content: drawPlate(WIDTH, HEIGHT, { colour: '#1f404d', radius: 18, opacity: 1 }),
    detail: 1,
  },
  ...Object.fromEntries(
    CARDS.flatMap((card, i): [string, Drawing][] => [
      [`doing${i}`, { width: WIDTH, height: GROUND + HEADROOM + 4, content: doing(card) }],
      [`touch${i}`, { width: 230, height: 120, content: sideBySide(card.touch) }],
      [`desktop${i}`, { width: 230, height: 120, content: sideBySide(card.desktop) }],
    ]),
  ),
};

/** By touch, then by mouse and keyboard; each once for either language. */
export const CONTROLS_PAGE: Picture = states(1280, 720, [
  page('touch'),
  page('touch'),
  page('desktop'),
  page('desktop'),
]);
