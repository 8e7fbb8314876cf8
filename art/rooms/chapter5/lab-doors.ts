// Doors of the laboratory floor, 150 x 380: sliding glass, a thick wall with a gap, wood with iron.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, furniture, linedBox, placed, stroked } from '../../core/drawing.ts';
import { drawFlask } from '../../items/glassware.ts';

/** Lower edge of every door, in its own box. */
const FOOT = 324;
const STEEL = '#b3a9c4';
const WOOD = '#a8703f';
const CREAM = '#f4eacb';
const TEAL = '#39b0a4';

/**
 * Belongs to every door here and is painted first, so that the frame stands on it. It begins 2
 * below `FOOT` and, with its shade, ends at y 341.
 */
const threshold =
  filled(`M6 ${FOOT + 2}L144 ${FOOT + 2}L150 ${FOOT + 14}L0 ${FOOT + 14}Z`, '#6f5a78') +
  box(0, FOOT + 14, 150, 3, '#33234a', { opacity: 0.4 });

/** A capsule as a sign, 16 x 34. */
const capsuleSign = (x: number, lit: boolean): string =>
  box(x - 8, -17, 16, 34, lit ? TEAL : '#8a7a9c', { radius: 8, line: '#33234a', width: 2.2 }) +
  (lit ? box(x - 3, -10, 6, 16, '#e4fff4', { radius: 3 }) : '');

/** Capsules side by side, the first ones lit. */
export const capsuleSigns = (lit: number, count = 3): string =>
  Array.from({ length: count }, (_, i) => capsuleSign((i - (count - 1) / 2) * 26, i < lit)).join('');

/**
 * Used as it is on the laboratory door. The wooden door enlarges it by 1.3, which makes 1.04 in
 * all and also stretches the shift of 22 to 28.6.
 */
export const FLASK_SIGN = placed(0, 22, drawFlask(0, 0, TEAL), { scale: 0.8 });

/**
 * Drawn around its spine at x 0. The corners are less than 37 from the middle, so the book fits
 * the disc of radius 42 on the wooden door.
 */
const BOOK_SIGN =
  filled(
    'M0 -16C-10 -24 -24 -24 -32 -18L-32 16C-24 10 -10 10 0 18C10 10 24 10 32 16L32 -18C24 -24 10 -24 0 -16Z',
    '#7a4f9c',
  ) + stroked('M0 -14L0 16', CREAM, 3);

/** Two panes that part in the middle; the sign is on a plate across them. */
export function drawGlassDoor(sign: string): string {
  // `x` is the left edge. With 17 and 76 the panes cover 17 to 74 and 76 to 133, leaving a slit of
  // 2 at the middle of the door, x 75.
  const pane = (x: number) =>
    linedBox(x, 18, 57, FOOT - 17, '#a9d6d6', 2) +
    box(x + 2, 20, 14, FOOT - 22, '#6fa3b0', { opacity: 0.7 }) +
    filled(`M${x + 20} 20L${x + 40} 20L${x + 8} 200L${x + 4} 200L${x + 4} 110Z`, '#ffffff', 0.4) +
    box(x + 2, FOOT - 40, 53, 38, STEEL) +
    box(x + 2, FOOT - 40, 53, 4, lightOf(STEEL, 0.5));
  // The plate is added after both panes and hides part of the slit. It runs from 27 to 123 and
  // from 84 to 142, so its middle is 75,113, where the sign is placed; a moved plate needs a moved
  // sign.
  return (
    threshold +
    linedBox(2, 2, 146, FOOT, STEEL, 5) +
    box(4, 4, 10, FOOT - 4, shadowOf(STEEL, 0.24), { radius: 4 }) +
    pane(17) +
    pane(76) +
    linedBox(64, 178, 7, 62, '#e9e2ee', 3) +
    linedBox(79, 178, 7, 62, '#e9e2ee', 3) +
    linedBox(27, 84, 96, 58, CREAM, 8) +
    placed(75, 113, sign)
  );
}

/** A gap in a wall that is thicker than anybody would build it. */
export function drawLoophole(): string {
  const stone = '#9a88a8';
  // The bright opening, from x 52 to 98. The darker shape painted before it runs from 40 to 110,
  // and the 12 left over on both sides reads as the depth of the wall.
  const gap = `M52 ${FOOT + 2}L52 66C52 40 62 26 75 26C88 26 98 40 98 66L98 ${FOOT + 2}Z`;
  const stones = [
    [4, 14, 40],
    [6, 74, 36],
    [3, 134, 42],
    [7, 194, 36],
    [4, 254, 40],
  ].map(([x, y, width], i) => {
    // Each entry yields two stones. The right one is mirrored and sits 6 lower, so the courses do
    // not match: x 4 and width 40 give a stone at 106. Three tints take turns, mixed in at 0, 0.14
    // and 0.28.
    const colour = mix(stone, '#d9cbdc', (i % 3) * 0.14);
    return linedBox(x, y, width, 52, colour, 6) + linedBox(150 - x - width, y + 6, width, 52, colour, 6);
  });
  // The order does the cutting. Stones reach as far as x 45 and the dark opening, starting at 40,
  // trims their inner ends. The light on the floor comes last and spills over the threshold,
  // widening as it leaves the gap.
  return (
    threshold +
    furniture(`M0 ${FOOT}L0 40C10 4 44 0 75 0C106 0 140 4 150 40L150 ${FOOT}Z`, stone) +
    stones.join('') +
    linedBox(44, 4, 62, 20, lightOf(stone, 0.2), 6) +
    furniture(
      `M40 ${FOOT + 1}L40 62C40 30 58 16 75 16C92 16 110 30 110 62L110 ${FOOT + 1}Z`,
      shadowOf(stone, 0.4),
    ) +
    filled(gap, '#bfe6f2') +
    filled(`M52 ${FOOT + 2}L52 66C52 40 62 26 75 26C66 40 64 60 64 90L64 ${FOOT + 2}Z`, '#7fb2cc') +
    filled(`M74 ${FOOT + 2}L78 90L90 60L94 ${FOOT + 2}Z`, '#ffffff', 0.6) +
    filled(`M44 ${FOOT + 2}L106 ${FOOT + 2}L122 ${FOOT + 16}L28 ${FOOT + 16}Z`, '#d6f2f8', 0.6)
  );
}

/** Slime has got out here, by hand. */
const SLIMY_HANDLE =
  stroked('M106 184C112 196 108 214 112 226M116 190C122 206 118 240 120 262', '#5f9a3c', 10) +
  stroked('M106 184C112 196 108 214 112 226M116 190C122 206 118 240 120 262', '#9fdc4a', 6) +
  ellipse(113, 186, 15, 8, '#9fdc4a') +
  ellipse(118, 183, 5, 2.4, '#efffc0');

/** Steel with a round window: from the hall with slime on its handle, from inside with a flask on the wall. */
export function drawLabDoor(outside: boolean): string {
  const teal = '#5f8f9c';
  const [x, y, radius] = [75, 84, 30];
  // One leaf for both sides of the door, drawn as seen from the hall. The window sits at x 75, the
  // middle of the box, so it stays in place when the leaf is mirrored.
  const door =
    linedBox(15, 15, 120, FOOT - 14, teal, 4) +
    box(17, 17, 28, FOOT - 18, shadowOf(teal, 0.28)) +
    box(17, FOOT - 66, 116, 6, '#f2c987') +
    box(17, FOOT - 58, 116, 56, STEEL) +
    box(17, FOOT - 58, 28, 56, shadowOf(STEEL, 0.24)) +
    circle(x, y, radius + 8, STEEL, outlineOf(STEEL), 2.5) +
    circle(x, y, radius, outside ? '#e9c3dc' : '#cbb9d6', outlineOf(STEEL), 2.5) +
    (outside
      ? filled(
          'M56 106C58 92 64 88 70 90L66 72L74 82L78 66L84 82L92 72L88 92C94 94 96 100 96 106C84 116 68 116 56 106Z',
          '#8a5f8e',
          0.8,
        )
      : filled('M50 98C62 90 88 90 100 98C92 112 62 114 50 98Z', '#8fd24a', 0.85)) +
    filled(
      `M${x - 16} ${y + 18}L${x + 6} ${y - 26}L${x + 15} ${y - 22}L${x - 8} ${y + 24}Z`,
      '#ffffff',
      0.55,
    ) +
    linedBox(106, 172, 14, 60, STEEL, 5) +
    box(113, 178, 3, 46, '#ffffff', { opacity: 0.7 });
  // From inside, the leaf is mirrored at x 150, which moves the handle from 106 to 30. The sign is
  // placed separately, at 90 instead of 60, so that it keeps clear of the handle without being
  // mirrored itself. The slime is laid over the handle from the hall only.
  return (
    threshold +
    linedBox(2, 2, 146, FOOT, '#8a78a0', 5) +
    (outside ? door + SLIMY_HANDLE : placed(150, 0, door, { mirror: true })) +
    placed(
      outside ? 60 : 90,
      196,
      circle(0, 0, 27, CREAM, outlineOf(teal), 2.5) +
        (outside ? FLASK_SIGN : placed(0, 0, capsuleSigns(0, 1))),
    )
  );
}

/** Old and heavy. What waits behind it is burnt into the wood. */
export function drawWoodenDoor(sign: 'book' | 'flask'): string {
  const iron = '#5d6a80';
  // Three dark seams, 31 apart, stand for the joints between the boards; the wood itself is one
  // piece.
  const planks = [44, 75, 106].map((x) => box(x, 40, 2.5, FOOT - 42, shadowOf(WOOD, 0.5)));
  const leaf = `M13 ${FOOT}L13 66C13 30 40 14 75 14C110 14 137 30 137 66L137 ${FOOT}Z`;
  // `y` is the top of the band. At 66 and 262 the two hinges leave room between them for the disc,
  // which reaches from 110 to 194.
  const hinge = (y: number) =>
    furniture(
      `M12 ${y}L104 ${y + 3}L122 ${y - 3}L116 ${y + 8}L122 ${y + 19}L104 ${y + 13}L12 ${y + 16}Z`,
      iron,
    );
  // Painted from the frame inwards, with the fittings last. The ring is two unfilled circles, 8
  // wide in dark and 4 in brass, which leaves a border of 2; the knob is added after it and covers
  // the top of the ring, so it seems to hang there.
  return (
    threshold +
    furniture(`M0 ${FOOT}L0 62C0 18 34 0 75 0C116 0 150 18 150 62L150 ${FOOT}Z`, '#6f4a3c') +
    furniture(leaf, WOOD) +
    filled(`M14 ${FOOT}L14 66C14 40 30 24 50 18C42 40 42 70 42 100L42 ${FOOT}Z`, shadowOf(WOOD, 0.32)) +
    planks.join('') +
    hinge(66) +
    hinge(262) +
    circle(75, 152, 42, CREAM, outlineOf(WOOD), 3) +
    placed(75, 154, sign === 'book' ? BOOK_SIGN : placed(0, 0, FLASK_SIGN, { scale: 1.3 })) +
    circle(121, 214, 10, 'none', outlineOf(iron), 8) +
    circle(121, 214, 10, 'none', '#f2c987', 4) +
    circle(121, 203, 5, '#f2c987', outlineOf(WOOD), 2)
  );
}
