// The hall before the throne: its background as data, and the looks of everything in it.
import { placed } from '../../core/drawing.ts';
import { type Picture, type Piece, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { SWORD } from '../../figure/held.ts';
import { DUNGEON_SET, stripBetween } from './dungeon-set.ts';
import { centred, foundThing, SHARED_SPRITES } from './dungeon-things.ts';
import { drawDoorBack } from './pointed-doors.ts';
import { drawDisplay, SITTING_KING, THRONE, THRONE_THINGS } from './throne-hall-things.ts';

/** The windows are holes in the wall; the far hall lies behind it and moves more slowly. */
const WINDOW = { top: 110, foot: 230, width: 140, distance: 240 };
/**
 * The nine left edges run from 60 to 1980 in steps of 240. The last hole therefore ends at 2120,
 * inside the 2200 of the wall.
 */
const WINDOWS = Array.from({ length: 9 }, (_, i) => 60 + i * WINDOW.distance);

/**
 * One drawing with two uses: the background sprite table holds it, and SPADAFISICA hands it to
 * foundThing together with the key 'foundSword'. Rename that key in both places.
 */
const FOUND_SWORD = centred(200, 190, placed(-62, -56, SWORD, { turn: -48, scale: 1.5 }));

/**
 * In these spreads a later key replaces an earlier one of the same name. The three wall strips are
 * cut at the window's top and foot, so a change to WINDOW moves the cuts and the placed pieces
 * together.
 */
export const THRONE_SPRITES = {
  ...SHARED_SPRITES,
  ...DUNGEON_SET,
  ...THRONE_THINGS,
  foundSword: FOUND_SWORD,
  wallAbove: stripBetween(0, WINDOW.top),
  wallBeside: stripBetween(WINDOW.top, WINDOW.foot),
  wallBelow: stripBetween(WINDOW.foot, 720),
};
/**
 * The union of the sprite keys; a misspelt sprite in Pieces or in a gate then fails to compile.
 */
type Name = keyof typeof THRONE_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 2200;
const BETWEEN = WINDOW.distance - WINDOW.width;
const CREAM = '#ffe0b0';

/**
 * No strip may cover the height from 110 to 230 where a window is. The extra start at 60 - 240
 * gives a pier from -40 to 60, which closes the wall left of the first window; the last pier runs
 * from 2120 to 2220, past the right edge. The lancets come last and start 14 to the left of their
 * holes.
 */
const wall: Pieces = [
  { sprite: 'wallAbove', x: 0, y: 0, width: WIDTH, height: WINDOW.top },
  ...[WINDOWS[0] - WINDOW.distance, ...WINDOWS].map((x): Pieces[number] => ({
    sprite: 'wallBeside',
    x: x + WINDOW.width,
    y: WINDOW.top,
    width: BETWEEN,
    height: WINDOW.foot - WINDOW.top,
  })),
  { sprite: 'wallBelow', x: 0, y: WINDOW.foot, width: WIDTH, height: 720 - WINDOW.foot },
  ...[0, 1, 2, 3, 4, 5, 6].map((i): Pieces[number] => ({
    sprite: i % 2 ? 'blocksOld' : 'blocks',
    x: i * 320,
    y: 236,
    width: 320,
    height: 356,
  })),
  ...WINDOWS.map((x): Pieces[number] => ({ sprite: 'lancet', x: x - 14, y: 106 })),
];

/**
 * Apart from the wall itself, everything here starts below the window foot at 230, even the fades
 * at 232, so that nothing veils the far hall. The three tall glows overlap (760 to 1000, 1500 to
 * 1760), which hides where one ends.
 */
const background: Pieces = [
  ...wall,
  ...[564, 1784].map((x): Pieces[number] => ({ sprite: 'banner', x, y: 262 })),
  { sprite: 'glow', x: -100, y: 250, width: 1100, height: 440, tint: CREAM, opacity: 0.34 },
  { sprite: 'glow', x: 760, y: 240, width: 1000, height: 460, tint: CREAM, opacity: 0.46 },
  { sprite: 'glow', x: 1500, y: 250, width: 800, height: 440, tint: CREAM, opacity: 0.36 },
  { sprite: 'glow', x: 200, y: 590, width: 1900, height: 120, tint: CREAM, opacity: 0.42 },
  { sprite: 'candles', x: 2080, y: 284 },
  { sprite: 'candles', x: 1648, y: 284 },
  { sprite: 'fade', x: 0, y: 232, width: 90, height: 488, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 90, y: 232, width: 90, height: 488, opacity: 0.4, mirror: true },
];

/**
 * Odd copies are mirrored, so that equal edges meet at the joints. They span 0 to 641, 639 to
 * 1280, 1280 to 1921 and 1919 to 2560. From 96 to 256 they reach beyond the windows above and
 * below.
 */
const farHall: Piece[] = [0, 1, 2, 3].map((i) => ({
  sprite: 'farHall',
  x: i * 640 - (i % 2),
  y: 96,
  width: 641,
  height: 160,
  mirror: i % 2 === 1,
}));

const beams: Piece[] = [200, 640, 1080, 1520].map((x) => ({ sprite: 'beam', x, y: 120 }));

/** The throne, and the light that the room has left for it. */
const throne = (...sitting: Piece[]): Piece[] => [
  { sprite: 'throne', ...THRONE },
  ...sitting,
  { sprite: 'glow', x: -160, y: 70, width: 720, height: 520, tint: '#ffe6bc', opacity: 0.2 },
];

/** Two points that look back. */
const eyes = (opacity: number): Piece[] =>
  [190, 216].flatMap((x): Piece[] => [
    { sprite: 'glow', x: x - 26, y: 212, width: 52, height: 52, tint: '#a6f25e', opacity },
    { sprite: 'glow', x: x - 7, y: 231, width: 14, height: 14, tint: '#efffc0', opacity },
    { sprite: 'glow', x: x - 7, y: 231, width: 14, height: 14, tint: '#efffc0', opacity },
  ]);

const gate = (sprite: Name): Picture => still(180, 380, [{ sprite, x: 0, y: 0 }]);

const display = (hasSword: boolean): Picture['animations'][number] => ({ frames: [drawDisplay(hasSword)] });

/** A heavy door without a handle; `opening` 1 shows it almost from its edge. */
function studdedDoor(opening: number): Piece[] {
  // The narrower the leaf, the lower its tip: the frame is pointed, too.
  const top = 112 * opening;
  // Top and height add up to 380, so the foot stays on the floor, and x stays at 20, as on a
  // hinge. At `opening` 1 the leaf is 160 * 0.16 = 25.6 wide and starts at 112, with a height of
  // 268.
  const leaf = { sprite: 'studdedLeaf', x: 20, y: top, width: 160 * (1 - opening * 0.84), height: 380 - top };
  const stairs = opening ? [{ sprite: 'stairsDown', x: 20, y: 0 }] : [];
  // Back to front: the stairs, then the leaf that hides them, then the frame over the edges of
  // both.
  return [...stairs, leaf, { sprite: 'pointedFrame', x: -10, y: -12 }];
}

/**
 * `satisfies` checks the pictures but keeps their exact names in the type. The door's state 1
 * starts at 0.3, since the closed leaf is already state 0.
 */
export const THRONE_PICTURES = {
  FONDOPRETRONO: still(WIDTH, 720, background),
  SFTRONO: still(2020, 720, farHall),
  LUCETRONO: still(2020, 720, beams),
  PORTAESCISALAPRETRONO: still(200, 380, drawDoorBack(), { margin: 10 }),
  SCUDOBELLEZZA: { size: [220, 360], animations: { 0: display(true), 1: display(false) }, margin: 30 },
  SPADAFISICA: foundThing(220, 200, FOUND_SWORD, 'foundSword'),
  CAVALIERE: still(140, 330, [{ sprite: 'armour', x: 0, y: -4 }]),
  PORTASALARINFORZI: gate('gate'),
  PORTASALARINFORZI2: gate('gateNightcap'),
  TRONO: {
    size: [400, 520],
    animations: {
      0: { frames: [throne(SITTING_KING, ...eyes(1)), throne(SITTING_KING, ...eyes(0.45))], seconds: 4 },
      1: { frames: [throne()] },
    },
  },
  PORTASALATORTURE: {
    size: [200, 380],
    animations: {
      0: { frames: [studdedDoor(0)] },
      1: { frames: [0.3, 0.6, 0.85, 1].map(studdedDoor), seconds: 0.6, once: true },
    },
  },
} satisfies Record<string, Picture>;
