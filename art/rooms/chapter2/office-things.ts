// What stands in the doctor's office. Lined, two tones, one accent. Origin: top left.
import { lightOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { ORANGE_BOTTLE } from '../chapter1/break-room-things.ts';
import type { Locker, LockerStyle } from '../lockers.ts';
import { drawFolders, SKULL, TORN_SHEET } from './cabinet-contents.ts';

/**
 * Base tone for the bookcase and the archive. Their light edges are worked out from it with
 * lightOf, so a new wood needs only this line.
 */
const WOOD = '#c9a27a';
const WHITE = '#f4f1e6';

// Four lockers of the staff

const GREY = '#a3b7c0';
/**
 * The staff lockers share width and colour and differ by their sticker alone. The width of 110 is
 * repeated in office.ts, where the pictures are sized, and the two have to agree.
 */
const locker = (sticker: string): LockerStyle => ({ width: 110, colour: GREY, sticker });

/**
 * Drawn around its own middle, as SMILE is, so that either can serve as the sticker of a locker.
 */
const nameTag = (colour: string): string =>
  linedBox(-13, -9, 27, 18, '#fffbe8', 2) +
  box(-11, -7, 23, 5, colour) +
  stroked('M-7 3L8 3', '#7f95a0', 2.2);

/**
 * The face is a disc of radius 12 around the origin with its own dark rim; the eyes and mouth must
 * follow it or they would be covered.
 */
const SMILE =
  circle(0, 0, 12, '#f7d64a', '#8a6a1c', 2) +
  circle(-4, -3, 1.8, '#3a2a20') +
  circle(5, -3, 1.8, '#3a2a20') +
  stroked('M-6 3Q1 9 7 3', '#3a2a20', 2);

/**
 * The same path is stroked twice, 7 wide in dark and then 3 wide in light, which leaves a rim of 2
 * on each side. Both paths must stay identical for the rim to be even.
 */
const hook =
  stroked('M55 18L55 34C55 46 69 46 69 36', '#22303c', 7) +
  stroked('M55 18L55 34C55 46 69 46 69 36', '#dfe7e4', 3);

/** Whoever had this locker before has wrapped something up: only a red corner shows. */
const SOMETHING_IN_RAG =
  placed(24, -14, furniture('M-12 -6L8 -6C13 -6 13 6 8 6L-12 6Z', '#b8323a', 2), { turn: -24 }) +
  furniture('M-34 0C-36 -14 -24 -22 -8 -20C8 -26 24 -20 34 -8L32 0Z', '#c9b08a', 2) +
  stroked('M-20 -14C-10 -8 4 -8 14 -16M-4 -4C6 -6 18 -6 26 -10', '#8d744f', 2);

/** An alchemist of chocolate has left his manual beside somebody. */
const MANUAL =
  furniture('M-15 -42L13 -42L13 0L-15 0Z', '#8a5f8e', 2) +
  filled('M-15 -42L-9 -42L-9 0L-15 0Z', '#5a3c66') +
  circle(3, -26, 7, '#f2d27a') +
  stroked('M-4 -9L9 -9', '#f2d27a', 2.6);

/**
 * Three rows of five, each row given by the height its bottles stand on. They are 16 apart, and
 * the scale alternates between 1.62 and 1.5 so that the row doesn't look stamped.
 */
const bottles = [102, 216, 318]
  .map((foot) =>
    [22, 38, 54, 70, 86]
      .map((x, i) => placed(x, foot, ORANGE_BOTTLE, { scale: i % 2 ? 1.5 : 1.62 }))
      .join(''),
  )
  .join('');

/**
 * Each entry has a style for the door and an inside; some also have a find, kept apart from the
 * inside so that it can be handled separately. Things stand at about 103, 217 and 317, and
 * anything new should keep to those heights. The keys become picture names in office.ts, and
 * satisfies preserves them for its types.
 */
export const LOCKERS = {
  ARMADIETTO2: {
    style: locker(nameTag('#5fbf8a')),
    inside: hook,
    find: placed(54, 317, SOMETHING_IN_RAG, { scale: 0.9 }),
  },
  ARMADIETTO3: {
    style: locker(nameTag('#b58ac0')),
    inside:
      placed(50, 103, SKULL, { scale: 1.25 }) +
      placed(44, 217, MANUAL) +
      placed(74, 316, drawLeaf(30, 9, -20, '#a58a4a')),
  },
  ARMADIETTO4: { style: locker(SMILE), inside: bottles },
  ARMADIETTO5: {
    style: locker(nameTag('#d9564a')),
    inside:
      drawFolders(28, 96, 103, 62, ['#d9564a', '#f0c65a', '#8fb4c6']) +
      drawFolders(28, 74, 317, 74, ['#8fb4c6', '#f0c65a', '#7fae8a']) +
      placed(88, 316, furniture('M-12 -12L10 -66L19 -62L-2 -8Z', '#d9564a', 1.8)),
    find: placed(54, 180, TORN_SHEET, { scale: 1.4, turn: -5 }),
  },
} satisfies Record<string, Locker>;

// Shelves

const BLUES = ['#3f8fa8', '#5fa9bd', '#3f7f9a', '#7fbcc9'];

/**
 * The parameter foot is the height of the frame, which starts 3 below the origin. For the
 * bookcase, 100 wide with a foot of 288, the wood runs from 3 to 291 and the dark inside from 11
 * to 277. The inside is painted over the wood, then a darker strip on its left and a light edge on
 * top.
 */
function drawShelfFrame(width: number, foot: number): string {
  return (
    placed(width / 2, foot + 4, contactShadow(width * 0.55)) +
    linedBox(3, 3, width - 6, foot, WOOD, 4) +
    box(11, 11, width - 22, foot - 22, '#5c4a44') +
    box(11, 11, 13, foot - 22, '#44363a') +
    box(5, 5, width - 10, 4, lightOf(WOOD, 0.5), { radius: 2 })
  );
}

/**
 * Here y is the upper face, on which folders stand; the wood is 8 thick and throws a shade of 5
 * below it. It is 8 short of the full width at each end, so it reaches slightly into the frame's
 * sides.
 */
const board = (width: number, y: number): string =>
  box(8, y, width - 16, 8, WOOD) +
  box(8, y, width - 16, 3, lightOf(WOOD, 0.45)) +
  box(11, y + 8, width - 22, 5, '#2c2228', { opacity: 0.5 });

/** The manuals, and on top the only thing in the room that is watered. */
export function drawBookcase(): string {
  // The leaves come first, so the frame hides where they start. They rise past the top of the
  // drawing, and office.ts gives the picture a margin of 34 for that. Each row of folders stands
  // at the height handed to the next board, 88 and 176; the last stands at 276, just above the
  // inner floor at 277.
  return (
    [-58, -26, 6, 38]
      .map((angle) => placed(68, 12, drawLeaf(38, 10, angle, angle > 0 ? '#6fae4a' : '#4f9a55')))
      .join('') +
    drawShelfFrame(100, 288) +
    drawFolders(14, 90, 88, 64, BLUES) +
    board(100, 88) +
    drawFolders(14, 70, 176, 64, BLUES) +
    placed(82, 174, furniture('M-8 -4L-22 -58L-13 -61L2 -4Z', '#f0c65a', 1.8)) +
    board(100, 176) +
    drawFolders(14, 90, 276, 72, BLUES)
  );
}

/** So full that the shelves have begun to smile. */
export function drawArchive(): string {
  // Shared by the rows of folders and by what is stuffed on top.
  const colours = ['#c98a5a', '#8fb4c6', '#d9b15f', '#7fae8a', '#b5707a', '#e6dcc0'];
  // These are the heights of the shelves. The last one has no board, because the folders there
  // stand at 385, almost on the inner floor at 386.
  const rows = [84, 160, 236, 312, 382].map((y, i) => {
    // Both long edges are curves with their control point 9 lower, so the middle sags by half of
    // that: a shelf at 84 hangs to 88.5. Ends and middle keep the same thickness of 8. An empty
    // string marks the shelf without a board.
    const bend = i < 4 ? `M9 ${y}Q80 ${y + 9} 151 ${y}L151 ${y + 8}Q80 ${y + 17} 9 ${y + 8}Z` : '';
    // The folders stand 3 below the shelf's ends, and the board painted afterwards covers their
    // feet. For the last row the empty string passes straight through the && and adds nothing.
    return drawFolders(13, 148, y + 3, 62, colours) + (bend && furniture(bend, WOOD, 1.6));
  });
  // Each entry holds x, y and a slight turn. The colour is picked by the remainder of x: 30 gives
  // the first colour, while 84 and 124 both give the fifth. Moving a bundle can therefore change
  // its colour.
  const stuffed = [
    [30, 20, 5],
    [84, 18, -4],
    [124, 21, 3],
  ].map(([x, y, turn]) =>
    placed(x, y, furniture('M-24 -6L24 -6L24 3L-24 3Z', colours[x % 5], 1.6), { turn }),
  );
  // The bundles go in before the frame, whose upper edge at 22 cuts off their lower part, so they
  // seem to lie on top. The loose sheet goes in last and hangs over the folders.
  return (
    placed(80, 396, contactShadow(88)) +
    stuffed.join('') +
    linedBox(3, 22, 154, 372, WOOD, 4) +
    box(11, 30, 138, 356, '#5c4a44') +
    box(11, 30, 14, 356, '#44363a') +
    rows.join('') +
    furniture('M92 250L118 246L121 278L96 280Z', '#fff8df', 1.6) +
    stroked('M99 256L113 254M100 263L114 261M100 270L110 269', '#8fa5b0', 2.2)
  );
}

// The box

/** Old records. One of them has begun to compost. */
export function drawFolderBox(): string {
  // The front, the shaded side and the open flaps all take their tone from this cardboard colour.
  const card = '#c99a64';
  // The point passed in is where the sheet turns, with 30 of it above and 24 below. The pale label
  // is grouped with the sheet and so tilts with it.
  const paper = (x: number, y: number, turn: number, colour: string) =>
    placed(x, y, furniture('M-16 -30L16 -30L16 24L-16 24Z', colour, 1.8) + box(-11, -24, 20, 6, '#fffbe8'), {
      turn,
    });
  // Sheets and leaves are painted before the front of the box, which starts at 48. Even the
  // highest sheet, placed at 26, reaches down to about 50, so no lower edge shows above the
  // cardboard. The flaps follow the front because they fold over it.
  return (
    placed(50, 114, contactShadow(56)) +
    paper(24, 34, -16, '#8fb4c6') +
    paper(46, 26, -3, '#d9b15f') +
    paper(66, 30, 7, '#b5707a') +
    paper(80, 40, 19, '#7fae8a') +
    placed(36, 12, drawLeaf(22, 7, -24, '#7fbc55') + drawLeaf(20, 6, 38, '#5fa348')) +
    furniture('M6 48L94 48L90 114L10 114Z', card, 2.2) +
    filled('M7 48L32 48L34 113L10 113Z', shadowOf(card, 0.32)) +
    furniture('M6 48L-6 62L18 66L28 50Z', lightOf(card, 0.24), 2) +
    furniture('M94 48L106 60L84 66L74 50Z', lightOf(card, 0.3), 2) +
    linedBox(40, 76, 34, 20, '#fffbe8', 2) +
    stroked('M46 83L68 83M46 89L60 89', '#8f7348', 2.4)
  );
}

// The desk

/** What a patient looks like when everything has gone well: lungs of leaves, a heart with a stalk. */
const drawAnatomy = (): string =>
  filled('M-20 6L22 6L26 12L-24 12Z', '#6d4a36') +
  furniture('M-26 -66L28 -66L28 8L-26 8Z', '#fffdf2', 2.2) +
  box(-26, -66, 7, 74, '#cfd6cc') +
  circle(2, -50, 9, '#eec6a6', '#a06a58', 1.8) +
  furniture('M-18 -36C-10 -42 14 -42 22 -36L18 0L-14 0Z', '#eec6a6', 1.8) +
  placed(-1, -8, drawLeaf(25, 8, -18, '#6fae4a')) +
  placed(5, -8, drawLeaf(25, 8, 18, '#6fae4a')) +
  filled('M2 -12C6 -20 15 -14 8 -8L3 -4L-2 -9C-6 -14 0 -18 2 -12Z', '#d9564a');

/**
 * Every second biscuit lies 4 higher, as if on a pile. The pale oval is smaller than the brown one
 * and 1 higher, which leaves a baked rim. drawDesk paints the plate after them and hides their
 * undersides.
 */
const BISCUITS = [-16, -4, 8, 18]
  .map(
    (x, i) =>
      ellipse(x, -5 - (i % 2) * 4, 9, 4.5, '#7a4a2c') +
      ellipse(x, -6 - (i % 2) * 4, 8, 3.6, '#dca35c') +
      circle(x - 2, -7 - (i % 2) * 4, 1.3, '#4f8a3f'),
  )
  .join('');

/** The top is 124 above the floor. The biscuits are for visitors. */
export function drawDesk(): string {
  // The figure and the plate are painted first and the desk top near the end, so its upper edge at
  // 76 covers their feet; the figure's stand would otherwise reach 82. In a picture 200 high, 76
  // leaves the 124 down to the floor. The handles at 101, 133 and 165 follow the drawers' spacing
  // of 32, as do the lines at 118 and 150.
  const steel = '#8fa9b4';
  return (
    placed(70, 196, contactShadow(78)) +
    placed(38, 70, drawAnatomy()) +
    placed(102, 74, BISCUITS + furniture('M-30 -3L32 -3C28 6 -24 6 -30 -3Z', WHITE, 1.8)) +
    linedBox(12, 86, 8, 108, steel, 2) +
    linedBox(72, 88, 58, 96, WHITE, 3) +
    box(74, 90, 13, 92, shadowOf(WHITE, 0.2)) +
    [118, 150].map((y) => box(74, y, 54, 2.4, '#8fa3a8')).join('') +
    [101, 133, 165].map((y) => linedBox(94, y, 18, 5, steel, 2)).join('') +
    linedBox(76, 184, 8, 10, steel, 2) +
    linedBox(118, 184, 8, 10, steel, 2) +
    linedBox(2, 76, 136, 12, '#3f8fa8', 3) +
    box(4, 78, 132, 3, '#a9dbe2', { radius: 1.5 }) +
    box(4, 84, 60, 3, '#2c6a80')
  );
}
