// What the player meets in the overgrown restroom. Lined, two tones, one accent. Origin: top left.
import { lightOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { warp } from '../../core/paths.ts';
import type { Placement } from '../../core/placement.ts';
import type { BodySpace } from '../../figure/body-space.ts';
import { FIGURE_SCALE } from '../../figure/figure.ts';
import { pose } from '../../figure/pose.ts';
import { reachFor } from '../../figure/reach.ts';
import { SITTING } from '../../figure/staff.ts';
import { drawSkeleton } from '../../foes/skeleton.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import {
  type CubicleStyle,
  drawClosedCubicle,
  drawOpenCubicle,
  drawToilet,
  IN_CUBICLE,
} from '../chapter1/cubicles.ts';

const WHITE = '#f4f1e6';

/** Dries leaves. Hands are not mentioned. */
export const drawLeafDryer = (): string =>
  linedBox(4, 4, 72, 62, '#dfe7e4', 12) +
  box(6, 6, 18, 58, '#a9b8bb', { radius: 9 }) +
  furniture('M28 64L52 64L48 78L32 78Z', '#8fa0a6') +
  placed(46, 46, drawLeaf(30, 10, 24, '#5fa348')) +
  stroked('M24 84L22 90M40 84L40 90M56 84L58 90', '#8fc7cf', 3, 0.9) +
  circle(66, 56, 3, '#8fd64a');

/**
 * The drop starts at y 78, two pixels under the spout, and ends at 90, the full height of the
 * picture.
 */
export const drawGreenSoap = (): string =>
  linedBox(16, 4, 48, 62, '#e9f0ea', 9) +
  box(18, 6, 13, 58, '#a9b8bb', { radius: 7 }) +
  linedBox(26, 24, 28, 32, '#8fd64a', 4) +
  box(28, 26, 8, 28, '#4f9a3f', { radius: 3 }) +
  furniture('M32 66L48 66L46 76L34 76Z', '#8fa0a6') +
  filled('M40 78C45 84 44 90 40 90C36 90 35 84 40 78Z', '#8fd64a');

/** Two of them, with moss. Nobody has ever dared to count the teeth. */
export function drawMossyUrinals(): string {
  // Shared by both urinals, so the second gets other moss than the first. Swapping the two calls
  // at the end would swap their leaves.
  const random = randomFrom(6);
  const bowl = `M4 18C4 2 66 2 66 18L68 140C66 172 50 180 35 180C20 180 4 172 2 140Z`;
  // `longer` stretches the teeth alone: they measure 9 px at 0 and 13 px at 4.
  const one = (longer: number) => {
    // Teeth 6 px wide at steps of 7, from x 17 to 51, inside a mouth that spans 14 to 56.
    const teeth = [17, 24, 31, 38, 45].map((x) =>
      filled(`M${x} 86L${x + 6} 86L${x + 3} ${95 + longer}Z`, '#fffaf0'),
    );
    // Six leaves follow the round underside. The outermost sit at y 165.5 and the inner ones at
    // 175.5, and each is turned 20 degrees further than its neighbour, so they fan out.
    const moss = [-2.5, -1.5, -0.5, 0.5, 1.5, 2.5].map((place) => {
      const leaf = drawLeaf(13 + random() * 9, 5, 180 + place * 20, '#6fa34f');
      return placed(35 + place * 10, 178 - Math.abs(place) * 5, leaf);
    });
    // Painted from back to front: the teeth need the dark mouth beneath them, and the moss covers
    // the lower rim.
    return (
      furniture(bowl, WHITE, 2) +
      filled('M4 18C5 10 14 6 24 6L20 176C8 170 3 158 2 140Z', shadowOf(WHITE, 0.24)) +
      furniture('M14 88C14 78 56 78 56 88L55 128C52 146 18 146 15 128Z', '#58717a', 1.6) +
      teeth.join('') +
      ellipse(35, 128, 14, 5, '#8fb84f') +
      linedBox(28, 22, 14, 20, '#c3ced2', 5) +
      moss.join('')
    );
  };
  return placed(4, 0, one(0)) + placed(84, 0, one(4));
}

// The cubicles

const BLUE: CubicleStyle = { colour: '#7fb0bd', wall: '#6f9aa2' };

/**
 * The dark stroke shows 2 px on either side of the green one as an outline. It is handed to the
 * closed cubicle only, so the root is gone once the door stands open.
 */
const ROOT =
  stroked('M26 350C40 338 60 352 84 342', '#2b2430', 9) +
  stroked('M26 350C40 338 60 352 84 342', '#5f9a4a', 5) +
  placed(80, 343, drawLeaf(22, 7, 62, '#6fae4a') + drawLeaf(18, 6, -10, '#5f9a4a'));

/** Posts and rail; they stand on the floor before the cubicle. */
const FRAME =
  [0, 139].map((x) => linedBox(x, 4, 11, 370, '#a9c3c9', 2) + box(x + 2, 6, 3, 366, '#e3eff0')).join('') +
  linedBox(0, 0, 150, 13, '#a9c3c9', 3) +
  box(3, 2, 144, 3, '#e3eff0', { radius: 1.5 });
/**
 * The frame goes on after the cubicle so that posts and rail lie over the door's edges.
 */
const CLOSED = drawClosedCubicle(BLUE, '#8fd64a', ROOT) + FRAME;
/**
 * The frame is already part of this piece, and what is inside gets painted after it. That is why
 * the clip below starts at y 14, under the 13 px rail, and ends at x 139, where the right post
 * begins.
 */
const OPEN = drawOpenCubicle(BLUE, '') + FRAME;
/** All open cubicles share the first piece. The door covers nothing of what is inside. */
const opened = (inside: string): string[] => [
  OPEN,
  `<clipPath id="in"><rect x="33" y="14" width="106" height="356"/></clipPath><g clip-path="url(#in)">${placed(...IN_CUBICLE, inside)}</g>`,
];

/** Over the green bolt: taken. Nobody has ever seen it otherwise. */
const TAKEN = box(112, 156, 16, 12, '#d9564a', { radius: 3 });

/**
 * Two states, each a list of pieces: first the closed door alone, then the open cubicle with its
 * contents.
 */
export const drawPlungerCubicle = (): string[][] => [[CLOSED], opened(drawToilet(false) + drawPlunger())];

/** It has been here long enough to take root, and to turn green. */
function drawPlunger(): string {
  const green = '#5fae4a';
  // Heights are negative because the origin is at the foot. The stick ends at -104 and the rubber
  // begins at -110, so the rubber has to come later to hide the joint.
  return (
    furniture('M-4.5 -196L4.5 -196L4.5 -104L-4.5 -104Z', '#b9824a', 2) +
    box(-3, -194, 2.5, 88, '#7a5234') +
    furniture('M-26 -74C-26 -98 -12 -110 0 -110C12 -110 26 -98 26 -74C14 -69 -14 -69 -26 -74Z', green, 2.2) +
    filled(
      'M-25 -75C-25 -97 -12 -109 -4 -109C-14 -98 -15 -84 -12 -72C-18 -72 -22 -73 -25 -75Z',
      shadowOf(green, 0.4),
    ) +
    stroked('M12 -100Q18 -92 18 -82', lightOf(green, 0.55), 3) +
    placed(4, -150, drawLeaf(24, 8, 58, '#7fbc55')) +
    placed(-4, -172, drawLeaf(20, 7, -58, '#6fae4a'))
  );
}

/** The coat has outlived the chemist. */
const drawLabCoat = ({ torso }: BodySpace): string =>
  inked(
    warp(
      'M-25 14C-30 -10 -32 -44 -24 -60C-18 -68 -10 -70 -4 -70C-8 -44 -6 -16 2 14C-8 18 -18 18 -25 14Z',
      torso,
    ),
    '#f3f1e8',
    2.6,
  ) +
  filled(
    warp(
      'M-25 14C-30 -10 -32 -44 -24 -60C-21 -64 -18 -66 -15 -67C-20 -40 -19 -10 -14 16C-18 16 -22 15 -25 14Z',
      torso,
    ),
    '#b9c3cf',
  ) +
  inked(
    warp('M24 -66C30 -60 31 -40 29 -20C28 -4 27 6 25 14L18 12C20 -12 20 -44 18 -68Z', torso),
    '#dfe0da',
    2.4,
  ) +
  inked(warp('M-19 -38L-8 -38L-8 -25L-18 -25Z', torso), '#fffdf6', 1.8) +
  stroked(warp('M-16 -44L-16 -33M-11 -44L-11 -33', torso), '#3f8fa8', 2.6);

/**
 * Drawn around its own middle, 30 by 20, so that turning and scaling leave it in place. Both the
 * raised hand and the flash use it.
 */
const CARD =
  furniture('M-15 -10L15 -10L15 10L-15 10Z', '#d8353f', 2) +
  box(-11, -6, 8, 7, '#f6d98a', { radius: 1.5 }) +
  stroked('M1 -5L11 -5M1 0L8 0', '#ffd6cc', 2);

/** From the foot of the toilet to his own. */
const SEAT: Point = [-9, -16];

/** Very patient. One hand is still raised, in case anybody has a question. */
function drawPatientChemist(hand: 'dark' | 'card' | 'empty'): string {
  // The point the far hand reaches for, in the figure's own units. The card's position is worked
  // out from it further down, so hand and card move together.
  const lifted: Point = [42, -166];
  const waiting = pose(
    {
      lean: 3,
      bend: 3,
      head: 4,
      nearArm: { upper: 8, fore: 52, hand: 'rest' },
      face: { look: { x: 0.6, y: 0 } },
    },
    SITTING,
  );
  // The hand is a fist while it holds something, or might, and opens once the card is gone.
  const skeleton = drawSkeleton(
    reachFor(waiting, 'far', lifted, hand === 'empty' ? 'open' : 'fist'),
    {
      scale: FIGURE_SCALE * 0.94,
      half: 4.6,
      broad: 1,
      skull: 0.96,
      sleeve: '#e9e9e0',
      chest: drawLabCoat,
    },
    { asleep: true },
  );
  // Turns the raised hand's point into cubicle units with the same scale as the skeleton, then
  // adds the seat. The 4 and -8 push the card a little past the hand. If 0.94 changes here but not
  // in the skeleton, the card floats away from the fingers.
  const [x, y] = [
    (lifted[0] + 4) * FIGURE_SCALE * 0.94 + SEAT[0],
    (lifted[1] - 8) * FIGURE_SCALE * 0.94 + SEAT[1],
  ];
  // Three discs of 0.16 lie on one another, so the glow grows towards the middle, to about 0.41
  // where all three overlap. It is red around the card and dark without it.
  const halo = [44, 30, 18]
    .map((size) => ellipse(x, y, size, size, hand === 'card' ? '#ff6a50' : '#16222c', 0.16))
    .join('');
  // The odd leaves are 24 px longer and darker, which breaks up the fan behind him.
  const behind = [-52, -24, 8, 38, 60].map((turn, i) =>
    placed(-6 + i * 5, -96, drawLeaf(112 + (i % 2) * 24, 17, turn, i % 2 ? '#4f8f55' : '#5fa348')),
  );
  // From back to front: leaves, toilet, skeleton, glow, card. The card must follow the glow or it
  // would be tinted by it.
  return (
    behind.join('') +
    drawToilet() +
    placed(...SEAT, skeleton) +
    (hand === 'empty' ? '' : halo) +
    (hand === 'card' ? placed(x, y, CARD, { turn: -12 }) : '')
  );
}

/**
 * Five states in playing order: taken, hand in the dark, card visible, hand empty, closed without
 * the red bolt. Inserting one shifts the number of those after it.
 */
export const drawChemistCubicle = (): string[][] => [
  [CLOSED, TAKEN],
  ...(['dark', 'card', 'empty'] as const).map((hand) => opened(drawPatientChemist(hand))),
  [CLOSED],
];

/** The card flashes once, and is somebody else's. */
export function drawRedCardFlash(share: number): string {
  // Starts at about 9, peaks at 30 when `share` is near 0.44, and is back at 0 when it reaches 1.
  // The cap keeps a larger share from making the rays negative.
  const size = 30 * Math.sin(Math.PI * Math.min(1, share * 0.9 + 0.1));
  const ray = (turn: number) =>
    placed(0, 0, filled(`M-3 0L0 ${round(-size * 1.5)}L3 0Z`, '#fffbe0'), { turn });
  // The card rises from y 20 to 8 and turns from -12 to 6 degrees. The rays come first and stay
  // behind it.
  return placed(
    30,
    20 - 12 * share,
    [0, 45, 90, 135, 180, 225, 270, 315].map(ray).join('') +
      placed(0, 0, CARD, { turn: -12 + 18 * share, scale: 1.25 }),
  );
}

/**
 * The body is painted last and covers the roots of both wings.
 */
export const GNAT = {
  width: 14,
  height: 10,
  content:
    ellipse(4, 3, 3.4, 1.7, '#e9f4ea', 0.85) +
    ellipse(10, 3, 3.4, 1.7, '#e9f4ea', 0.85) +
    ellipse(7, 6, 2.8, 2.2, '#1a1026'),
};

/** Gnats above the wet leaves. They fly in eights. */
export const drawGnats = (phase: number): Placement<'gnat'>[] =>
  Array.from({ length: 11 }, (_, i) => {
    // Each gnat runs a little ahead of the one before, so the swarm does not swing in step.
    const own = phase + i * 0.173;
    // The height swings twice for each swing sideways, and that draws the eight. The remainder
    // scatters the resting heights without chance: 0, 23, 12, 1 for the first four.
    return {
      sprite: 'gnat',
      x: round(43 + i * 82 + 26 * sine(own)),
      y: round(69 + ((i * 23) % 34) + 12 * sine(own * 2)),
    };
  });
