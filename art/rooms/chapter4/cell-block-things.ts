// The cell block: two cells, a trap with a price tag, and what a guard leaves lying about.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  inked,
  linedBox,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { lerp, type Point, randomFrom, sine } from '../../core/geometry.ts';
import { ribbon } from '../../core/paths.ts';
import { cycle, type Frame, type Picture, type Piece } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { LEG_TRAP, SHOVEL } from '../../figure/held.ts';
import { BONE, drawBone } from '../../foes/bones.ts';
import { drawPrisonKey } from '../../foes/prison-guard.ts';
import { drawAccessCard } from '../../items/chapter1.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { centred, drawBar, foundThing, IRON, RUST, scratched, shining } from './dungeon-things.ts';

/** The part of both cells that is the same, 520 x 430: back wall, window, floor. */
function drawCellInside(content: string): Drawing {
  // Each call starts again from the same number, so both cells get the same stones. Every stone
  // draws twice, first for its tone and then for its opacity; an extra draw in between would
  // change all stones after it.
  const random = randomFrom(4);
  const back: Stops = [
    [0, '#566079'],
    [0.5, '#8b8f9f'],
    [1, '#a9a09c'],
  ];
  // Seven columns by five rows, with gaps of 4 and every second row moved by 30. Stone 13 is
  // column 6 of row 1 and starts at 452, 88. It ends at 510, beyond the wall's edge at 480, which
  // is why the stones are drawn inside a clip.
  const stones = Array.from({ length: 35 }, (_, i) => {
    const [column, row] = [i % 7, Math.floor(i / 7)];
    const tone = random() > 0.5 ? '#fff0d0' : '#1c2740';
    const [x, y] = [50 + column * 62 + (row % 2) * 30, 30 + row * 58];
    return box(x, y, 58, 54, tone, { radius: 6, opacity: 0.06 + random() * 0.07 });
  });
  // The window follows the stones to cover them, and the patch of light on the floor lies below
  // it. The cell's own content comes last and is not clipped, so it may lie on the wall as well as
  // on the floor.
  return {
    width: 520,
    height: 430,
    content:
      `<defs>${gradient('back', back)}</defs>` +
      box(0, 0, 520, 430, '#3a445c') +
      box(40, 16, 440, 346, 'url(#back)') +
      `<clipPath id="b"><rect x="40" y="16" width="440" height="346"/></clipPath>` +
      `<g clip-path="url(#b)">${stones.join('')}</g>` +
      box(212, 40, 84, 54, '#2a3348', { radius: 4 }) +
      box(216, 44, 76, 46, '#bcd6d0') +
      [230, 250, 270].map((x) => box(x, 44, 6, 46, '#3a445c')).join('') +
      filled('M0 430L40 362L480 362L520 430Z', '#8a8790') +
      filled('M216 362L292 362L330 430L150 430Z', '#fff0c4', 0.22) +
      content,
  };
}

/** Five days, and a lot of moss. */
const TOLVANS_CELL =
  scratched('M330 150L330 176M340 150L340 176M350 150L350 176M360 150L360 176M324 172L366 154', 3) +
  [70, 130, 420, 452].map((x, i) => ellipse(x, 362, 26 + i * 4, 7, '#6f8a62', 0.6)).join('') +
  filled('M40 300C60 306 66 330 88 336C96 350 110 356 120 362L40 362Z', '#6f8a62', 0.35) +
  stroked('M60 392L104 386M72 400L130 396M50 404L92 404M96 408L150 404', '#c9b27a', 3, 0.7);

/** Bolts in rows of ten, stones sorted by size: tidier than any office upstairs. */
function drawZurosCell(): string {
  // Two blocks of three rows of ten, the second block 104 further right. Bolt 47 is the eighth in
  // the middle row of the second block: x is 62 + 63 + 104 = 229 and y is 111. The top row starts
  // at 96, just under the window frame.
  const bolts = Array.from({ length: 60 }, (_, i) => {
    const [x, y] = [62 + (i % 10) * 9 + Math.floor(i / 30) * 104, 96 + (Math.floor(i / 10) % 3) * 15];
    return box(x, y, 3, 10, '#e9e2d0', { opacity: 0.7 });
  });
  // The sizes are diameters. Taking half of each from 396 rests all the stones on one line: the
  // largest has its centre at 387, the smallest at 393.
  const row = [18, 16, 14, 12, 10, 8, 6].map((size, i) =>
    circle(322 + i * 24, 396 - size / 2, size / 2, '#b3a690', '#4a4450', 1.6),
  );
  return (
    bolts.join('') +
    furniture('M54 376L176 376L184 400L46 400Z', '#b7a78c', 2) +
    furniture('M56 366L96 366L98 380L54 380Z', '#d9cfb8', 1.8) +
    row.join('')
  );
}

/**
 * Starts and ends at x 182, the centre of bar 3 in drawBars: 26 + 150 - 2 + 8. It therefore only
 * fits a `bent` of 3; with another number the gap and the bent bar would be in different places.
 */
const BEND = 'M182 12L182 150C182 190 214 210 214 250C214 290 182 310 182 350L182 420';
/** By somebody with more strength. */
const BENT_BAR =
  stroked(BEND, '#2b3347', 17) + stroked(BEND, IRON, 12) + stroked(BEND, lightOf(IRON, 0.6), 2.4);

/** Stone frame and bars, 520 x 430, open where the door hangs. `bent` is the bar that gave way. */
export function drawBars(bent?: number): Piece[] {
  const flat = (x: number, y: number, width: number, height: number, tint: string, opacity = 1): Piece => ({
    sprite: 'plain',
    x,
    y,
    width,
    height,
    tint,
    opacity,
  });
  // A full bar ends at 422, a little below the top of the sill at 420, so no gap shows. The short
  // ones end at 122, behind the cross rail, and leave the doorway free beneath it.
  const bar = (x: number, height = 412): Piece => ({ sprite: 'bar', x: x - 2, y: 10, height, width: 16 });
  // The x values are the centres of bars 0, 2, 4 and 6. The remainder scatters the heights: y
  // becomes 60, 210, 120 and 270.
  const wiped = [32, 132, 232, 332].map((x, i) => flat(x, 60 + ((i * 150) % 240), 3, 42, '#ffffff', 0.9));
  // The bars come first so that the rail, frame and sill cover their ends. Without `bent` the
  // filter keeps all seven and the wiped marks are added. The test is against undefined because 0
  // is a bar number too. The rail is three rectangles, a dark one, an iron one inside it that
  // leaves 2.5 above and below, and a light strip. The doorway lies between the end of the sill at
  // 364 and the post at 486.
  return [
    ...[0, 1, 2, 3, 4, 5, 6].filter((i) => i !== bent).map((i) => bar(26 + i * 50)),
    ...(bent === undefined ? wiped : [BENT_BAR]),
    ...[376, 426, 468].map((x) => bar(x, 112)),
    flat(10, 109.5, 500, 16, '#2b3347'),
    flat(10, 112, 500, 11, IRON),
    flat(10, 113.5, 500, 2.5, lightOf(IRON, 0.4)),
    flat(0, 14, 520, 5, '#2b3347', 0.5),
    flat(0, 0, 520, 14, '#7d879b'),
    flat(14, 10, 4, 420, '#2b3347', 0.4),
    flat(0, 0, 14, 430, '#7d879b'),
    flat(500, 0, 20, 430, '#8a94a8'),
    flat(486, 118, 16, 312, '#5b6379'),
    flat(14, 420, 350, 10, '#5b6379'),
  ];
}

/** A barred door, 120 x 300; its lock is older than the building. */
function drawCellDoor(): Drawing {
  const rust = (x: number, y: number, w: number, h: number) =>
    box(x, y, w, h, RUST, { radius: 3, line: outlineOf(RUST), width: 2.5 });
  // The bars run from 8 to 296 and are covered at both ends by the rust frame, which is drawn
  // after them. The lock plate reaches out to 122, past the frame's edge at 116, so the sprite is
  // wider than the door's size of 120.
  return {
    width: 126,
    height: 304,
    content:
      [24, 50, 76].map((x) => drawBar(x, 8, 288)).join('') +
      rust(4, 4, 112, 14) +
      rust(4, 284, 112, 14) +
      rust(4, 4, 14, 294) +
      rust(102, 4, 14, 294) +
      box(5.5, 18, 5, 266, shadowOf(RUST, 0.4)) +
      furniture('M80 126L122 126L122 182L80 182Z', '#b9833f', 2.4) +
      filled('M80 126L93 126L93 182L80 182Z', '#7a4f34') +
      circle(103, 147, 6, '#2b2430') +
      filled('M101 149L105 149L107 167L99 167Z', '#2b2430'),
  };
}

/** Zuro has tied it around the lock. He likes things to look cared for. */
export const RAG_BOW =
  inked(
    'M102 122C90 108 78 112 82 122C84 130 94 128 102 122C110 128 122 130 123 121C124 111 112 108 102 122Z',
    '#d98a9a',
    2,
  ) +
  stroked('M100 124L92 138M104 124L112 137', '#2b2430', 7) +
  stroked('M100 124L92 138M104 124L112 137', '#d98a9a', 3.6) +
  circle(102, 122, 4, '#b5647c', '#2b2430', 1.8);

/** Since Zuro tidied it up, sorted by size at one corner. */
function drawBoneHeap(): Drawing {
  const random = randomFrom(9);
  // `length` is measured from the middle to each end, so the bone is twice as long, and it turns
  // around its middle.
  const bone = (x: number, y: number, length: number, turn: number) =>
    placed(x, y, drawBone([-length, 0], [length, 0], { half: 3.4, line: 2.2, vine: false }), { turn });
  const skull = (x: number, y: number, turn: number, scale = 1) =>
    placed(
      x,
      y,
      inked('M-18 2C-20 -18 -8 -26 2 -26C16 -26 22 -14 20 0L16 8L14 16L-8 16L-10 8Z', BONE, 2.2) +
        filled('M-18 2C-20 -18 -8 -26 2 -26C-8 -18 -12 -8 -8 16L-10 8Z', shadowOf(BONE, 0.34)) +
        ellipse(-1, -4, 5, 6, '#232a44') +
        ellipse(12, -4, 4, 5.4, '#232a44') +
        stroked('M-2 12L-2 16M4 12L4 16M10 12L10 16', '#6d6658', 1.8),
      { turn, scale },
    );
  // Nine bones to a layer, from the floor up, so that higher ones lie over lower ones; the sixth
  // layer has just one. The spread narrows with height: bone 20 is in the third layer, with y
  // between 136 and 146, and lies at most 58 to 63 from the middle.
  const pile = Array.from({ length: 46 }, (_, i) => {
    const y = 206 - Math.floor(i / 9) * 30 - random() * 10;
    const half = (y - 20) * 0.5;
    return bone(96 + (random() * 2 - 1) * half, y, 14 + random() * 12, random() * 180);
  });
  // Half lengths from 22 down to 8, the longest at the bottom, each 12 above the last. They use no
  // random numbers, so changing them leaves the pile as it is.
  const sorted = [0, 1, 2, 3, 4].map((i) => bone(176, 210 - i * 12, 22 - i * 3.5, 0));
  const heap =
    placed(100, 216, contactShadow(100)) +
    filled('M10 214L60 80L100 40L140 84L180 214Z', '#6a6a7c') +
    pile.join('') +
    skull(66, 176, -14) +
    skull(120, 140, 12) +
    skull(92, 86, -6, 0.94) +
    skull(36, 202, 20, 0.8) +
    sorted.join('');
  // A bone at the far left of the lowest layer can reach 96 - 93 - 26 = -23. The shift of 26
  // brings that inside the sprite, and the width of 250 still holds the right side.
  return { width: 250, height: 240, content: placed(26, 0, heap) };
}

/** Jaws that lie flat on the floor when it is open. Somebody paid 9.90 for it. */
function drawTrap(closing: number): string {
  const tag =
    stroked('M14 44C4 48 0 40 -4 46', LINE, 3.4) +
    stroked('M14 44C4 48 0 40 -4 46', '#e9dcc0', 1.6) +
    placed(
      -8,
      50,
      inked('M-12 -7L8 -7L13 0L8 7L-12 7Z', '#fff4d8', 2) + stroked('M-8 -2L3 -2M-8 3L0 3', '#c8463a', 2),
      {
        turn: -14,
      },
    );
  // The last step uses the finished sprung trap instead of the two jaws below. The exact
  // comparison relies on the caller passing 1 itself; the price tag stays in the same place
  // throughout.
  if (closing === 1) return placed(60, 44, LEG_TRAP, { scale: 1.06 }) + tag;
  // Drives all the movement of the jaws. At 0.7 it is 21: the far teeth rise from 34 to 17.2,
  // while the near ones rise by only 4.2 and grow from 15 to 19.2.
  const lift = closing * 30;
  // Six triangles, 12 wide with gaps of 3, standing on `y` and pointing upwards by `up`.
  const teeth = (y: number, up: number) =>
    [12, 27, 42, 57, 72, 87].map((x) =>
      inked(`M${x} ${y}L${x + 12} ${y}L${x + 6} ${y - up}Z`, '#e3e9ec', 1.8),
    );
  const rust = '#a8745a';
  // From far to near: back jaw and its teeth, the plate, then the front jaw and its teeth, so that
  // the front closes over the plate.
  return (
    contactShadow(60, 60, 54) +
    inked(
      `M10 42C10 ${22 - lift} 110 ${22 - lift} 110 42L102 42C98 ${31 - lift} 22 ${31 - lift} 18 42Z`,
      '#7d5a50',
      2.6,
    ) +
    teeth(34 - lift * 0.8, 13).join('') +
    inked('M40 42L80 42L84 49L36 49Z', '#8d97a3', 2.2) +
    circle(60, 45, 4.4, '#f2b632', LINE, 2) +
    inked('M6 46C20 62 100 62 114 46L106 42C94 53 26 53 14 42Z', rust, 2.6) +
    filled('M6 46C16 57 46 60 60 59L60 53C40 52 22 49 14 42Z', shadowOf(rust, 0.4)) +
    placed(0, 12 - lift * 0.2, teeth(44, 15 + lift * 0.2).join('')) +
    tag
  );
}

/**
 * In state 2 map also hands over the index, which drawTrap ignores. A second parameter added there
 * would receive it.
 */
export const TRAP: Picture = {
  size: [120, 60],
  animations: {
    0: { frames: [drawTrap(0)] },
    /** In Tolvan's arms, or at his feet: the same trap, sprung. */
    2: { frames: [0.3, 0.7, 1].map(drawTrap), seconds: 0.2, once: true },
  },
  margin: 24,
};

/** On its arm it looks along the block: `look` from -1, left, to 1, right. */
function drawCamera(look: number): string {
  // The head is always drawn facing right and mirrored for the left; a `look` of 0 counts as
  // right.
  const side = look < 0 ? -1 : 1;
  // Foreshortening: the housing is 46 long when it looks fully sideways and 28.4 at 0.2. Every
  // part of the head is a share of this length, so they shrink together.
  const long = 24 + 22 * Math.abs(look);
  const body = `M${-long * 0.6} -14L${long * 0.8} -14L${long * 0.8} 14L${-long * 0.6} 14Z`;
  const grey = '#b9c3cf';
  const head =
    inked(body, grey, 2.6) +
    filled(`M${-long * 0.6} 2L${long * 0.8} 2L${long * 0.8} 14L${-long * 0.6} 14Z`, shadowOf(grey, 0.3)) +
    inked(`M${-long * 0.66} -19L${long} -19L${long * 0.9} -12L${-long * 0.6} -12Z`, '#5d6a80', 2.2) +
    inked(`M${long * 0.8} -9L${long * 0.8 + 11} -11L${long * 0.8 + 11} 11L${long * 0.8} 9Z`, '#33405a', 2.4) +
    ellipse(long * 0.8 + 11, 0, 4, 9, '#8fd0e6') +
    circle(-long * 0.3, -4, 3.4, '#ff5a45');
  return (
    linedBox(36, 2, 28, 16, '#5d6a80', 3) +
    stroked('M50 14L50 42', LINE, 12) +
    stroked('M50 14L50 42', '#7d8aa0', 6.5) +
    placed(50, 54, head, { turn: 12 * side, mirror: side < 0 })
  );
}

/**
 * One entry per frame of the cycle below, so both counts must agree. The short views of 0.2 stand
 * between the long ones, which makes the head seem to swing through the middle.
 */
const LOOKS = [-1, -0.2, 1, 0.2];
export const CAMERA: Picture = {
  size: [100, 90],
  animations: { 0: cycle(4, 4, (_, i) => drawCamera(LOOKS[i])) },
  margin: 16,
};

/** No bread for those behind bars. */
export const BREAD_SIGN =
  inked('M4 6L106 4L104 84L8 86Z', '#d8453f', 2.8) +
  filled('M4 6L24 5.600L26 85.600L8 86Z', shadowOf('#d8453f', 0.34)) +
  stroked('M12 13L98 11.500L97 77L15 79Z', '#fff4d8', 2.6) +
  [30, 46, 62, 78].map((x) => stroked(`M${x} 18L${x} 73`, '#fff4d8', 3.6, 0.55)).join('') +
  inked('M24 52C20 34 36 28 56 28C76 28 92 34 88 50C86 62 74 62 56 62C38 62 27 62 24 52Z', '#e2b06a', 2.6) +
  filled('M24 52C20 34 34 29 46 28C36 38 36 52 44 62C34 62 26 60 24 52Z', '#a8703f') +
  stroked('M44 36L50 48M58 34L64 46M72 36L77 46', '#fbe3b0', 3.4) +
  stroked('M22 70L92 20', '#1b2230', 10) +
  stroked('M22 70L92 20', '#fff4d8', 5.4) +
  circle(10, 12, 2.4, '#5a1f2a') +
  circle(100, 10, 2.4, '#5a1f2a');

const leaningShovel = placed(34, 94, SHOVEL, { turn: 7, scale: 1.42 });
/**
 * Kept apart from the smaller bone in state 0 because state 2 shows this one with the shovel but
 * without the other.
 */
const LARGE_BONE = placed(38, 248, drawBone([-40, 14], [44, -16], { half: 9, line: 2.8, vine: false }));

/**
 * State 1 is one empty frame: the picture stays valid but shows nothing.
 */
export const LEANING_SHOVEL: Picture = {
  size: [80, 280],
  animations: {
    0: {
      frames: [
        leaningShovel +
          LARGE_BONE +
          placed(26, 226, drawBone([-30, -10], [36, 12], { half: 7, line: 2.8, vine: false })),
      ],
    },
    1: { frames: [''] },
    2: shining(36, 150, 62, 130, [leaningShovel, LARGE_BONE]),
  },
  margin: 40,
};

/**
 * The scale is applied first, then the skew, then the move. Squeezing the height to 0.38 and
 * slanting the result lays the card flat on the floor. The leaf is inside the same group, so it is
 * flattened with it.
 */
const cardOnFloor = `<g transform="translate(30 178) skewX(-24) scale(0.62 0.38)">${drawAccessCard('#8d5fc0', '')}${placed(
  15,
  -2,
  drawLeaf(30, 12, 24, '#9fe07a'),
)}</g>`;

export const CARD_ON_FLOOR: Picture = {
  size: [60, 190],
  animations: {
    0: shining(30, 172, 42, 34, cardOnFloor),
    1: { frames: [''] },
  },
  margin: 30,
};

/** Broken slabs around dark earth. */
const HOLE =
  ellipse(60, 32, 50, 15, '#2c2030') +
  ellipse(60, 35, 42, 10, '#4a3234') +
  furniture('M2 26L22 12L40 18L30 30L12 36Z', '#8a91a3', 2) +
  furniture('M84 14L106 14L118 28L102 36L90 26Z', '#959cae', 2) +
  furniture('M10 40L34 38L44 48L20 50Z', '#7d8496', 2) +
  furniture('M78 40L106 38L110 46L84 50Z', '#8a91a3', 2);

function drawWorm(x: number, y: number, turn: number, phase: number, colour: string): string {
  // Twelve points from -24 to 24.4. Adding the phase to the position in the wave makes the bend
  // travel along the body instead of only growing and shrinking.
  const spine = Array.from({ length: 12 }, (_, i): Point => [i * 4.4 - 24, 6 * sine(i / 8 + phase)]);
  // Thin at both ends, about 3 at the first point and 2.5 at the last, and close to 5.6 around
  // point 5. The lighter rings on points 4 to 6 mark this thickest part.
  const body = ribbon(
    spine,
    spine.map((_, i) => 5.6 * Math.sin(Math.PI * lerp(0.18, 0.85, i / 11))),
  );
  const ring = spine.slice(4, 7).map(([px, py]) => ellipse(px, py, 2, 4.8, lightOf(colour, 0.3)));
  return placed(
    x,
    y,
    inked(body.outline, colour, 2) + filled(body.band(0.95, 0.2), shadowOf(colour, 0.3)) + ring.join(''),
    { turn },
  );
}

/**
 * The added phases keep the three worms from wriggling in step. The last one lies over the other
 * two.
 */
const drawWorms = (phase: number): string =>
  drawWorm(44, 30, 18, phase, '#e08a8a') +
  drawWorm(76, 31, -24, phase + 0.35, '#d9788a') +
  drawWorm(60, 26, -4, phase + 0.7, '#eb9c90');

/**
 * The hole comes first in each frame, so the worms lie on top of it; state 1 is the hole without
 * them.
 */
export const WORM_HOLE: Picture = {
  size: [120, 50],
  animations: { 0: cycle(4, 0.8, (phase) => [HOLE, drawWorms(phase)]), 1: { frames: [HOLE] } },
  margin: 10,
};

const FOUND_KEY = centred(50, 70, placed(0, -16, drawPrisonKey(), { scale: 1.15 }));
/**
 * The name must match the key in CELL_SPRITES, where the same drawing is registered.
 */
export const FLYING_KEY = foundThing(80, 80, FOUND_KEY, 'foundKey');

/** Seen almost from its edge when it is open. */
const doorSwung = (share: number): Frame => [
  { sprite: 'cellDoor', x: 0, y: 0, width: 126 * lerp(1, 0.2, share), height: 304 },
];

/**
 * Only the width shrinks while x stays 0, so the door turns around its left edge and the lock side
 * moves. The steps are about 90.7, 50.4 and 25.2 of 126.
 */
export const CELL_DOOR: Picture = {
  size: [120, 300],
  animations: {
    0: { frames: [doorSwung(0)] },
    1: { frames: [0.35, 0.75, 1].map(doorSwung), seconds: 0.4, once: true },
  },
};

/** The iron post at the right end of the first cell's bars. */
export const IRON_POST =
  box(2, 0, 31, 430, '#7d879b', { line: '#2b3347', width: 2.5 }) +
  box(4, 0, 9, 430, shadowOf('#7d879b', 0.34)) +
  [24, 130, 240, 350].map((y) => circle(20, y, 4, '#b9c3cf', '#4a556e', 2)).join('');

/**
 * Each cell is the shared room with its own content on top. Only these two carry a `detail` of
 * their own.
 */
export const CELL_SPRITES = {
  tolvansCell: { ...drawCellInside(TOLVANS_CELL), detail: 0.75 },
  zurosCell: { ...drawCellInside(drawZurosCell()), detail: 0.75 },
  foundKey: FOUND_KEY,
  cellDoor: drawCellDoor(),
  boneHeap: drawBoneHeap(),
} satisfies Record<string, Drawing>;
