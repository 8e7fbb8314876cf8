// Pictures that fill the screen or cross it: covers, the chapter's name and its end.
import { box, gradient, placed } from '../core/drawing.ts';
import { type Frame, type Picture, states, still } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawJaws } from '../nature/foliage.ts';
import { GAME_OVER, GAME_OVER_SPRITES } from './game-over.ts';
import { drawGrowth, type Growth } from './leaves.ts';
import { ACTION } from './parts.ts';

/**
 * One even colour, so four units can be stretched over 1280 x 720 without a visible difference.
 */
export const BLACK: Drawing = { width: 4, height: 4, content: box(0, 0, 4, 4, '#000000'), detail: 1 };
const allBlack = { sprite: 'black', x: 0, y: 0, width: 1280, height: 720 };

/** One tiny sprite covers the whole screen. */
export const COVER: Picture = still(1280, 720, [allBlack]);

/**
 * The leaves get a narrower sprite than the band, since they grow just at its left end.
 */
const CARD = { width: 1280, height: 170, leaves: 400 };

/**
 * Solid up to 60 percent, which is x 768, then fading out to the right. The two threads are
 * painted over it and begin to fade at 640.
 */
const band =
  `<defs>${gradient(
    'band',
    [
      [0, '#06110f', 1],
      [0.6, '#0a1a1c', 1],
      [1, '#0a1a1c', 0],
    ],
    'right',
  )}${gradient(
    'thread',
    [
      [0, ACTION],
      [0.5, ACTION],
      [1, ACTION, 0],
    ],
    'right',
  )}</defs>` +
  box(0, 0, CARD.width, CARD.height, 'url(#band)') +
  box(0, 0, CARD.width, 4, 'url(#thread)') +
  box(0, CARD.height - 4, CARD.width, 4, 'url(#thread)');

/**
 * Both bunches have their roots outside the sprite, at y 176 below its height of 170 and at y -10
 * above it, so that no cut ends show. Turns count clockwise from upright: the lower bunch leans
 * right, the upper one hangs down.
 */
const cardLeaves =
  drawGrowth({
    seed: 4,
    count: 12,
    from: [-10, 176],
    to: [70, 176],
    turns: [8, 82],
    lengths: [120, 300],
    colours: ['#0f3a30', '#1c5f46', '#2f8f63', '#5fb87a'],
  }) +
  drawGrowth({
    seed: 12,
    count: 6,
    from: [-10, -10],
    to: [120, -10],
    turns: [112, 152],
    lengths: [60, 170],
    colours: ['#0f3a30', '#2f8f63'],
  });

const DARK_LEAVES = ['#0a2422', '#0e302a', '#154234', '#1d553c'];

/** From the left, from above, from the right and from below. */
const EDGES: Omit<Growth, 'colours'>[] = [
  { seed: 21, count: 26, from: [-30, 780], to: [-30, -40], turns: [64, 128], lengths: [130, 330] },
  { seed: 22, count: 30, from: [-20, -30], to: [1300, -30], turns: [146, 214], lengths: [80, 210] },
  { seed: 23, count: 26, from: [1310, -40], to: [1310, 780], turns: [232, 296], lengths: [130, 330] },
  { seed: 24, count: 32, from: [1300, 750], to: [-20, 750], turns: [-40, 40], lengths: [90, 240] },
];

/** Leaves close in from all sides, and not only leaves. */
const closingLeaves =
  placed(250, 60, drawJaws('#0a2422'), { turn: 120, scale: 1.7 }) +
  placed(1110, 560, drawJaws('#0a2422'), { turn: -50, scale: 1.5 }) +
  EDGES.map((edge) => drawGrowth({ ...edge, colours: DARK_LEAVES })).join('');

/**
 * The keys are the names that frames ask for. GAME_OVER also uses closingLeaves, although its own
 * sprites do not include it, so renaming that key breaks the end of a try as well.
 */
export const CARD_SPRITES: Record<string, Drawing> = {
  black: BLACK,
  cardBand: { width: CARD.width, height: CARD.height, content: band, detail: 0.5 },
  cardLeaves: { width: CARD.leaves, height: CARD.height, content: cardLeaves },
  closingLeaves: { width: 1280, height: 720, content: closingLeaves, detail: 0.6 },
  ...GAME_OVER_SPRITES,
};

const card: Frame = [
  { sprite: 'cardBand', x: 0, y: 0 },
  { sprite: 'cardLeaves', x: 0, y: 0 },
];

/**
 * CAPITOLO1 and NEROX share one object, so a change to COVER shows in both. CAPITELLO has two
 * states that look alike. FINECAPITOLO needs the black first, because the leaves leave gaps.
 */
export const CARDS: Record<string, Picture> = {
  CAPITOLO1: COVER,
  NEROX: COVER,
  CAPITELLO: states(CARD.width, CARD.height, [card, card]),
  FINECAPITOLO: still(1280, 720, [allBlack, { sprite: 'closingLeaves', x: 0, y: 0 }]),
  GAMEOVER: still(1280, 720, GAME_OVER),
};
