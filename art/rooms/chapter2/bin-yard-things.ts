// What stands, lies and sits in the clinic's yard. Lined, two tones, one accent. Origin: top left.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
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
} from '../../core/drawing.ts';
import { cosine, type Point, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { ORANGE_BOTTLE } from '../chapter1/break-room-things.ts';
import { drawBag } from '../chapter1/yard-things.ts';
import { SIGNS } from './clinic-doors.ts';

/**
 * The same tone is written out in the chapter 1 yard, where it is not exported; a change has to be
 * made in both places to keep the stone alike.
 */
const STONE = '#9a9db6';

/** It has been scratched from outside. By something that wanted to stay outside. */
export function drawExitFromOutside(): string {
  const green = '#5a8f7f';
  // Frame and leaf use the same measures as the rusty door in chapter 1, so both doors have the
  // same size. The handle and the scratches do not depend on this number.
  const foot = 324;
  // The scratches are stroked twice: wide and dark, then thin and light with the same lines moved
  // 3 to the right. That makes them look cut into the door. Both sets of coordinates must be
  // changed together.
  return (
    filled(`M10 ${foot + 6}L140 ${foot + 6}L150 ${foot + 30}L0 ${foot + 30}Z`, '#5d6286', 0.8) +
    box(2, 2, 146, foot, STONE, { radius: 4 }) +
    box(2, 2, 8, foot, shadowOf(STONE, 0.3), { radius: 3 }) +
    linedBox(15, 15, 120, foot - 14, green, 2) +
    box(17, 17, 32, foot - 18, shadowOf(green, 0.3)) +
    linedBox(44, 34, 62, 52, '#3f7a62', 6) +
    placed(75, 60, SIGNS.run, { scale: 0.94, mirror: true }) +
    stroked('M58 128L86 232M72 122L98 222M86 120L110 208M46 142L70 236', shadowOf(green, 0.5), 5) +
    stroked('M61 128L89 232M75 122L101 222M89 120L113 208M49 142L73 236', lightOf(green, 0.55), 2) +
    linedBox(108, 162, 17, 36, '#4a4a62', 4) +
    stroked('M116 180L96 180', '#22263a', 9) +
    stroked('M116 180L96 180', '#c3cad8', 4.5) +
    box(18, foot - 34, 114, 30, shadowOf(green, 0.36)) +
    placed(30, foot - 2, drawLeaf(26, 8, -24, '#6aa87a') + drawLeaf(22, 7, 30, '#5f9a6a'))
  );
}

// The heap and the cat behind it

const PIN =
  inked(
    'M-5 0C-12 -14 -12 -28 -5 -38C-2 -44 -7 -50 -4 -58C-2 -63 4 -63 6 -58C9 -50 4 -44 7 -38C14 -28 14 -14 7 0Z',
    '#f6f3e6',
    2.4,
    outlineOf('#8a8698'),
  ) +
  filled('M-5 0C-12 -14 -12 -28 -5 -38C-3 -42 -5 -46 -5 -50C-1 -44 -2 -36 -3 0Z', '#b9b8c6') +
  stroked('M-4 -45L6 -45M-4 -41L6 -41', '#d8404a', 3);

/** High at the left and low at the right: the cat behind it wants to be seen. */
export const drawHeapWithPin = (): string =>
  placed(85, 136, contactShadow(88)) +
  placed(58, 120, drawBag(60, 50, '#5f7f7c', 4)) +
  placed(26, 92, PIN, { turn: -16, scale: 1.1 }) +
  placed(32, 138, drawBag(72, 62, '#59648c', -3)) +
  placed(140, 138, drawBag(62, 46, '#7a6488', 6)) +
  placed(86, 139, drawBag(74, 52, '#4f5f84')) +
  placed(60, 128, ORANGE_BOTTLE, { turn: -72, scale: 0.9 }) +
  placed(120, 136, PIN, { turn: 82, scale: 0.8 });

const FUR = '#d98a4a';
const STRIPE = '#9a5530';

/**
 * Lies along x with its tail end at the origin, where the paw holds it and around which it turns.
 * Lines are laid dark and wide first, then pale and thin, to leave an outline. The ribs get
 * shorter towards the head, from 11 to 8 on either side.
 */
const BONE =
  stroked('M0 0L66 0', LINE, 8) +
  stroked('M0 0L66 0', '#f4efdc', 4) +
  [14, 26, 38, 50].map((x, i) => stroked(`M${x} ${-11 + i}L${x + 4} 0L${x} ${11 - i}`, LINE, 7)).join('') +
  [14, 26, 38, 50]
    .map((x, i) => stroked(`M${x} ${-11 + i}L${x + 4} 0L${x} ${11 - i}`, '#f4efdc', 3.4))
    .join('') +
  inked('M64 -9L82 0L64 9Z', '#f4efdc', 2, LINE) +
  circle(71, -2, 1.8, LINE) +
  inked('M2 0L-10 -8L-8 8Z', '#f4efdc', 2, LINE);

interface CatMood {
  /** 0 sits, 1 has left the ground with all his hair on end. */
  fright: number;
  /**
   * How far the jaw drops, in drawing units; the bone rocks with it. The mouth shows it in the
   * calm face alone.
   */
  chew: number;
  /**
   * Sideways sway, from -1 to 1; the tip moves 14 for a full step.
   */
  tail: number;
}

/** He has seen every film with swords in it. Looks to the left. */
function drawCat({ fright, chew, tail }: CatMood): string {
  // The root stays at 84, 92 while fright lifts the other points, the further out the more: 20, 26
  // and 36. With fright 1 and no sway the tip goes from y 40 to y 4.
  const spine = bezier(
    [84, 92],
    [116, 96 - fright * 20],
    [120 + tail * 8, 60 - fright * 26],
    [98 + tail * 14, 40 - fright * 36],
    12,
  );
  // The sine is zero at both ends and highest in the middle, so a frightened tail puffs up from 6
  // to almost 11 halfway along and keeps its width at root and tip.
  const brush = ribbon(
    spine,
    spine.map((_, i) => 6 + fright * 5 * Math.sin((i / 11) * Math.PI)),
  );
  // Spikes, eye and mouth ask just whether there is fright, while tail and paws scale with it. A
  // value in between would give a fully startled face on a half-raised tail; the two callers pass
  // 0 or 1.
  const spikes = fright
    ? [0, 1, 2, 3, 4, 5]
        .map((i) =>
          inked(
            `M${52 + i * 7} ${50 + i * 6}L${70 + i * 8} ${34 + i * 7}L${62 + i * 7} ${60 + i * 6}Z`,
            FUR,
            2,
            LINE,
          ),
        )
        .join('')
    : '';
  const ear = (x: number, turn: number) =>
    placed(x, 18, inked('M-8 6L-3 -15L10 3Z', FUR, 2.2, LINE) + filled('M-3 3L-1 -8L5 2Z', '#f0b09a'), {
      turn,
    });
  const eye = fright
    ? circle(33, 31, 7, '#fff8d0', LINE, 2) + circle(32, 31, 2.2, LINE)
    : filled('M26 32Q33 24 40 31Q33 37 26 32Z', '#e8e05a') + box(31.6, 27.5, 2.6, 7, LINE, { radius: 1.3 });
  const patch =
    stroked('M24 14L62 34', LINE, 2.6) + inked('M44 24L58 26L56 38C52 42 46 40 44 36Z', '#2c3048', 2, LINE);
  // Chewing lengthens the line under the nose and carries the lips down by the same amount, so
  // they stay joined: with chew 2.4 they meet at y 46.4 instead of 44.
  const mouth = fright
    ? inked('M30 44C34 40 42 40 46 44C46 52 32 52 30 44Z', '#7a2230', 1.8, LINE)
    : stroked(
        `M38 41L38 ${44 + chew}M38 ${44 + chew}Q33 ${48 + chew} 29 ${44 + chew}M38 ${44 + chew}Q43 ${48 + chew} 47 ${44 + chew}`,
        LINE,
        2.2,
      );
  // Bone and foreleg both take their position from here, so the grip holds when fright lifts it
  // from y 66 to 52.
  const paws: Point = [24, 66 - fright * 14];
  // The bone is drawn before the foreleg, so that the paw closes over it. It rests at a turn of
  // -122, rocks by twice the chew and tips to -148 in the leap. The ears come before the head,
  // which covers their roots.
  return (
    inked(brush.outline, FUR, 2.4, LINE) +
    spikes +
    inked(
      `M40 46C30 64 34 86 32 ${102}L58 102C60 96 64 96 68 102L94 102C102 82 88 58 66 46Z`,
      FUR,
      2.6,
      LINE,
    ) +
    filled('M66 48C86 62 100 82 93 101L76 101C86 84 78 62 60 50Z', shadowOf(FUR, 0.32)) +
    stroked('M84 68L74 74M90 80L78 84M72 58L66 64', STRIPE, 4) +
    filled('M41 50C36 66 40 80 46 84C52 76 54 62 52 50Z', '#f7e6cc') +
    ear(28, -14) +
    ear(54, 14) +
    inked('M20 30C20 16 32 12 43 12C56 12 66 20 65 33C64 46 54 53 42 53C29 53 20 44 20 30Z', FUR, 2.6, LINE) +
    stroked('M42 13L42 21M34 14L36 21M50 14L48 21', STRIPE, 3.6) +
    filled('M28 42C34 36 42 36 48 42C48 50 30 52 28 42Z', '#f7e6cc') +
    eye +
    patch +
    filled('M35 38L41 38L38 42Z', '#d9707a') +
    mouth +
    stroked('M26 40L10 36M26 44L11 46M52 42L68 40', '#f7f3ea', 1.6) +
    placed(paws[0], paws[1], BONE, { turn: -122 + chew * 2 - fright * 26, scale: 0.86 }) +
    inked(
      `M44 58C36 56 ${paws[0] + 4} ${paws[1] - 6} ${paws[0] - 4} ${paws[1] - 2}C${paws[0] - 8} ${paws[1] + 6} ${paws[0] + 4} ${paws[1] + 9} 42 72Z`,
      lightOf(FUR, 0.1),
      2.4,
      LINE,
    )
  );
}

/** A knight at supper. */
export const drawGnawingCat = (phase: number): string =>
  placed(64, 106, contactShadow(42)) +
  drawCat({ fright: 0, chew: 2.4 * Math.max(0, sine(phase * 2)), tail: cosine(phase) });

/** En garde! Or rather: up, and away. */
export const drawLeapingCat = (share: number): string =>
  placed(
    0,
    -34 * Math.sin(Math.PI * Math.min(1, share + 0.15)),
    drawCat({ fright: 1, chew: 0, tail: share * 2 - 1 }),
  );

// Four bins

interface Bin {
  colour: string;
  /**
   * Drawn around 0,0, because drawBin sets it on the middle of the front and enlarges it by 1.24.
   */
  sign: string;
  /** What hangs out of it. */
  more?: string;
}

const PALE = '#fff8e6';

/**
 * The signs are centred on their own origin, while whatever hangs out is placed in the bin's
 * coordinates, from its top left. It has to rise above the lid, at about y 12, to be seen: the
 * bottle at 66, 18 reaches 34 further up, to about -15.
 */
export const BINS = {
  BIDONENERO: {
    colour: '#4a5070',
    sign: stroked('M-11 -12L11 12M11 -12L-11 12', PALE, 6),
    more:
      placed(26, 22, drawLeaf(28, 8, -40, '#8a9a5a')) + furniture('M56 8L80 4L86 26L62 28Z', '#7a6488', 2),
  },
  BIDONEORGANICO: {
    colour: '#9a6a48',
    sign: filled(
      'M-3 -16L3 -17L4 -4C16 -4 18 8 14 16C12 8 8 4 3 4C5 12 0 18 -6 18C-2 12 -3 8 -5 4C-12 6 -14 12 -14 16C-20 6 -14 -4 -5 -4Z',
      PALE,
    ),
    more: placed(70, 20, drawLeaf(34, 10, 28, '#6fae4a') + drawLeaf(30, 9, -20, '#5fa348')),
  },
  BIDONECARTA: {
    colour: '#e0b23a',
    sign:
      filled('M-12 -16L6 -16L13 -9L13 17L-12 17Z', PALE) +
      filled('M6 -16L6 -9L13 -9Z', '#b98a2c') +
      stroked('M-7 -3L8 -3M-7 4L8 4M-7 11L2 11', '#b98a2c', 2.6),
    more: placed(30, 14, furniture('M-18 -10L14 -14L18 12L-14 14Z', '#fffdf2', 1.8), { turn: -10 }),
  },
  BIDONEPLASTICA: {
    colour: '#6fb6d9',
    sign:
      filled('M-4 -18L4 -18L4 -11C10 -7 10 -2 10 2L10 17L-10 17L-10 2C-10 -2 -10 -7 -4 -11Z', PALE) +
      box(-10, 1, 20, 7, '#4f93b8'),
    more: placed(66, 18, furniture('M-7 -4L-7 -22L-3 -27L-3 -34L3 -34L3 -27L7 -22L7 -4Z', '#f08a3c', 1.8), {
      turn: 14,
    }),
  },
} satisfies Record<string, Bin>;

export function drawBin({ colour, sign, more = '' }: Bin): string {
  // What hangs out is painted before the body and the lid, so they hide its lower part and it
  // seems to stick out from under the lid. A bin without it adds an empty string and looks merely
  // closed.
  return (
    placed(50, 146, contactShadow(52)) +
    more +
    furniture('M10 30L90 30L82 140L18 140Z', colour, 2.2) +
    filled('M11 30L34 30L36 139L18 139Z', shadowOf(colour, 0.34)) +
    stroked('M80 40L74 128', lightOf(colour, 0.45), 4) +
    furniture('M4 18C6 10 94 10 96 18L96 33L4 33Z', lightOf(colour, 0.18), 2.2) +
    filled('M5 19C7 15 18 13 30 12L30 32L5 32Z', shadowOf(colour, 0.24)) +
    box(30, 18, 60, 3, lightOf(colour, 0.6), { radius: 1.5 }) +
    placed(50, 84, sign, { scale: 1.24 }) +
    [24, 76].map((x) => circle(x, 141, 8, '#2c3048', '#14182a', 2) + circle(x, 141, 3, '#a9b3c4')).join('')
  );
}

/** Flies around the black one: they sort nothing either. */
export function drawFlies(phase: number): string {
  return Array.from({ length: 5 }, (_, i) => {
    // Gives the flies the same path at different moments, 0.21 apart.
    const own = phase + i * 0.21;
    // The height runs at twice the rate of the sideways swing, which makes an arc instead of a
    // circle: lowest in the middle, 26 higher at both ends, 40 to either side. Odd and even flies
    // cross it in opposite directions, and each arc lies 5 above the one before. Together they
    // stay between y -37 and 9.
    const [x, y] = [50 + 40 * sine(own * (i % 2 ? 1 : -1)), -4 + 13 * cosine(own * 2) - i * 5];
    return (
      ellipse(x - 2.4, y - 2.4, 3.2, 1.7, '#e9eef8', 0.85) +
      ellipse(x + 2.4, y - 2.4, 3.2, 1.7, '#e9eef8', 0.85) +
      ellipse(x, y, 2.6, 2.1, '#14182a')
    );
  }).join('');
}

// The site

const PLANK = '#c39a70';

/** From its edge: a post, boards behind each other, and the bolt on the far side. */
export function drawFenceEdge(): string {
  // Painted from the far side to the near one: the post first, then the board that overlaps its
  // left edge, then the metal straps. The bolt with its red bar comes last, so nothing covers it.
  return (
    placed(20, 416, contactShadow(30)) +
    linedBox(17, 6, 19, 408, PLANK, 2) +
    box(29, 8, 5, 404, lightOf(PLANK, 0.35)) +
    furniture('M4 22L13 6L22 22L22 414L4 414Z', shadowOf(PLANK, 0.12), 2.2) +
    filled('M4 22L10 12L10 413L4 413Z', shadowOf(PLANK, 0.42)) +
    [70, 200, 330]
      .map((y) => linedBox(1, y, 26, 13, '#8d96a8', 2) + circle(8, y + 6, 2.2, '#33384e'))
      .join('') +
    linedBox(27, 218, 13, 30, '#8d96a8', 3) +
    linedBox(25, 228, 17, 8, '#d8504a', 2)
  );
}

/** The gate from its front, hinges at the right edge. */
export function drawGate(): string {
  // Four boards, 28 wide and 30 apart, so 2 remain between neighbours and the last ends at 120.
  // The tones alternate to keep them distinct.
  const boards = [0, 1, 2, 3].map((i) => {
    const x = 2 + i * 30;
    const tone = i % 2 ? PLANK : shadowOf(PLANK, 0.1);
    return furniture(`M${x} 14L${x + 14} 2L${x + 28} 14L${x + 28} 372L${x} 372Z`, tone, 2);
  });
  // The brace runs between y 330 and 60, the middle lines of the two crossbars. They are drawn
  // after it and cover its ends.
  return (
    boards.join('') +
    stroked('M8 330L116 60', outlineOf(PLANK), 14) +
    stroked('M8 330L116 60', lightOf(PLANK, 0.16), 9) +
    [60, 330].map((y) => linedBox(2, y - 7, 120, 14, lightOf(PLANK, 0.2), 2)).join('')
  );
}

/** A small crater. Somebody has put a lamp beside it and gone home for good. */
export function drawPit(lit: boolean): string {
  const earth = '#8f6a54';
  // Lit or not, the shapes keep their places, so one picture can replace the other without a jump.
  // The light adds two halos and a brighter shade; the halos come before the shade and therefore
  // glow behind it.
  return (
    placed(120, 86, contactShadow(124)) +
    furniture('M4 84C16 52 46 40 70 42C92 26 150 26 170 42C196 40 226 54 236 84Q120 98 4 84Z', earth, 2.4) +
    filled('M5 84C16 52 46 40 70 42C50 54 42 70 44 88C30 88 16 86 5 84Z', shadowOf(earth, 0.36)) +
    ellipse(120, 62, 70, 20, outlineOf(earth)) +
    ellipse(120, 62, 66, 17, '#2f2436') +
    filled('M56 58C70 46 170 46 184 58C170 52 70 52 56 58Z', lightOf(earth, 0.2)) +
    [
      [26, 74, 7],
      [212, 76, 8],
      [188, 50, 5],
      [60, 84, 5],
    ]
      .map(([x, y, r]) => ellipse(x, y, r, r * 0.7, lightOf(earth, 0.3)))
      .join('') +
    linedBox(14, 34, 34, 10, '#3d4468', 2) +
    stroked('M18 42L12 78M44 42L50 78', '#3d4468', 5) +
    (lit ? ellipse(31, 20, 34, 30, '#ffb13a', 0.3) + ellipse(31, 20, 22, 20, '#ffd070', 0.4) : '') +
    furniture('M19 35C17 8 45 8 43 35Z', lit ? '#ffb13a' : '#b56a30', 2.2) +
    stroked('M36 16C39 20 40 25 39 30', '#fff3cf', 3)
  );
}

/** A dry leaf for the wind. */
export const drawDryLeaf = (): string =>
  placed(50, 92, drawLeaf(84, 24, 0, '#c98f4a', { curl: 0.3 }) + stroked('M0 0L-4 10', '#7a4f2c', 4));

// Ways up

/** How far a ladder goes on above its box: whoever stands at its end still has something to hold. */
export const HANDHOLD = 270;

/** Metal, a rung every 50 px, as wide as a climber holds his hands. */
export function drawLadder(): string {
  const steel = '#b3bccb';
  // The part above the box plus the 344 within it: 614 in all. The rails start at 2 - HANDHOLD and
  // end at 346.
  const height = HANDHOLD + 344;
  const rail = (x: number) =>
    linedBox(x, 2 - HANDHOLD, 11, height, steel, 3) +
    box(x + 2, 4 - HANDHOLD, 3.5, height - 4, shadowOf(steel, 0.34));
  // Listed by hand, so they do not follow HANDHOLD. The top one at -230 fits under the rails'
  // upper end at -268; a shorter handhold needs a shorter list.
  const rungs = [-230, -180, -130, -80, -30, 20, 70, 120, 170, 220, 270, 320].map(
    (y) => linedBox(-10, y, 100, 9, lightOf(steel, 0.2), 3) + box(-8, y + 5, 96, 3, shadowOf(steel, 0.3)),
  );
  // The rungs reach from -10 to 90 and end behind the rails, which are drawn later. The clamps go
  // over both.
  return (
    placed(40, 344, contactShadow(60)) +
    rungs.join('') +
    rail(-18) +
    rail(87) +
    [-180, 70, 220]
      .map((y) => linedBox(-24, y - 8, 18, 10, '#6d7690', 2) + linedBox(86, y - 8, 18, 10, '#6d7690', 2))
      .join('')
  );
}

/** A ledge on brackets; its top edge can be walked on. */
export function drawWallLedge(width: number): string {
  const stone = lightOf(STONE, 0.26);
  // One bracket for every full 170 of width, plus one, spread evenly from 26 to width - 46. A
  // width of 340 gives three, at 26, 160 and 294. The width has to be at least 170, because the
  // same count is the divisor of the spacing.
  const brackets = Array.from({ length: Math.floor(width / 170) + 1 }, (_, i) => {
    const x = 26 + (i * (width - 72)) / Math.floor(width / 170);
    return furniture(
      `M${x} 16L${x + 22} 16L${x + 20} 30C${x + 18} 40 ${x + 4} 40 ${x + 2} 30Z`,
      shadowOf(STONE, 0.14),
      2,
    );
  });
  const joints = Array.from(
    { length: Math.floor(width / 92) },
    (_, i) => `M${(i + 1) * 92} 2L${(i + 1) * 92} 13`,
  );
  // The slab is drawn over the tops of the brackets, so they seem to carry it from below. Its
  // upper edge is y 0 at any width. The moss starts at 0.3 of the width but keeps its own size, 32
  // across.
  return (
    brackets.join('') +
    furniture(`M0 0L${width} 0L${width - 3} 18L3 18Z`, stone, 2.2) +
    filled(`M2 11L${width - 2} 11L${width - 4} 17L4 17Z`, shadowOf(stone, 0.28)) +
    stroked(joints.join(''), shadowOf(stone, 0.36), 2.2) +
    box(6, 2, width - 12, 2.6, lightOf(stone, 0.6), { radius: 1.3 }) +
    filled(
      `M${width * 0.3} 17C${width * 0.3 + 4} 30 ${width * 0.3 + 12} 24 ${width * 0.3 + 16} 34C${width * 0.3 + 22} 26 ${width * 0.3 + 28} 28 ${width * 0.3 + 32} 17Z`,
      '#6f9a78',
    )
  );
}
