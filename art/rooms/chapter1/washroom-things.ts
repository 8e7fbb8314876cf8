// What the player can use in the restrooms. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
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
import { type Point, round, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Piece } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Base tones only. Rims and shaded sides in the drawings below are computed from them with
 * outlineOf, shadowOf and lightOf, so changing one hex value shifts its derived shades too.
 */
const WHITE = '#f1f1ea';
const CHROME = '#b9c6ca';
const SOAP = '#f08fae';

/** Two of them and a screen for shy people. In one drain something has begun to grow. */
export function drawUrinals(): string {
  // Here x is the left edge of the bowl's top, and the shape spans x - 2 to x + 64. The string is
  // painted from first to last, so the shadow covers the body, the basin covers the shadow, and
  // the brass plate comes last to hide the lower end of the pipe.
  const one = (x: number) =>
    furniture(
      `M${x} 26C${x} 12 ${x + 62} 12 ${x + 62} 26L${x + 64} 130C${x + 62} 168 ${x + 46} 178 ${x + 31} 178
      C${x + 16} 178 ${x} 168 ${x - 2} 130Z`,
      WHITE,
      2,
    ) +
    filled(
      `M${x + 1} 26C${x + 2} 18 ${x + 12} 16 ${x + 18} 16L${x + 16} 174C${x + 6} 168 ${x} 158 ${x - 1} 130Z`,
      shadowOf(WHITE, 0.24),
    ) +
    furniture(
      `M${x + 11} 70C${x + 11} 56 ${x + 51} 56 ${x + 51} 70L${x + 50} 128C${x + 46} 150 ${x + 16} 150 ${x + 12} 128Z`,
      '#8fa6b0',
      1.8,
    ) +
    filled(
      `M${x + 12} 118C${x + 24} 126 ${x + 40} 126 ${x + 50} 118C${x + 50} 146 ${x + 14} 148 ${x + 12} 118Z`,
      '#c3d0d4',
    ) +
    ellipse(x + 31, 136, 8, 3, '#33444f') +
    stroked(`M${x + 31} 0L${x + 31} 16`, outlineOf(CHROME), 9) +
    stroked(`M${x + 31} 0L${x + 31} 16`, CHROME, 5) +
    linedBox(x + 22, 22, 18, 14, '#d8b868', 4);
  // The screen takes x 74 to 90, between the first body, which ends at 68, and the second, which
  // starts at 92. The two leaves sit at 125, 136 because that is the second drain: 94 + 31 across
  // and 136 down. If the second one moves, they have to be moved by hand.
  return (
    one(4) +
    one(94) +
    furniture('M76 40C76 34 86 34 86 40L88 190L74 190Z', '#7fa0b0', 1.8) +
    box(75, 42, 4, 146, shadowOf('#7fa0b0', 0.3)) +
    placed(125, 136, drawLeaf(17, 5, -28, '#6aa84f') + drawLeaf(14, 4.5, 34, '#7fb85a'))
  );
}

/**
 * Drawn around its own origin, with the tip at y -8 and the round end at 10, so that it can be
 * placed and scaled anywhere.
 */
const DROP = 'M0 -8C5 -1 6 2 6 4A6 6 0 0 1 -6 4C-6 2 -5 -1 0 -8Z';

/**
 * Coordinates run to both sides of zero because the group is placed as a whole on the sign, near
 * its middle.
 */
const WASHED_HANDS =
  filled('M-24 -30L-2 -30C6 -30 8 -25 8 -18L0 -18C0 -22 -2 -22 -6 -22L-24 -22Z', '#fffaf0') +
  box(-16, -36, 6, 8, '#fffaf0', { radius: 2 }) +
  placed(4, -6, filled(DROP, '#8fd8f0'), { scale: 0.8 }) +
  stroked('M-20 12L16 8M-20 19L20 17M-18 26L14 26', '#fffaf0', 7) +
  stroked('M-22 14L-10 2L2 4', '#fffaf0', 6) +
  box(-28, 8, 14, 22, '#fffaf0', { radius: 5 });

/** A sign about clean hands, and a drain for whatever is left of the advice. */
export function drawHandsSignAndDrain(): string {
  const blue = '#2f7f9a';
  // Sign and drain share one coordinate system although they are far apart: the sign ends at y 90
  // and the drain lies around 392. Whatever shows this string needs a height of at least 401, the
  // drain's lower edge.
  return (
    linedBox(34, 4, 72, 86, blue, 8) +
    box(36, 6, 14, 82, shadowOf(blue, 0.24), { radius: 6 }) +
    placed(74, 50, WASHED_HANDS, { scale: 0.94 }) +
    stroked('M40 10L44 14M100 10L96 14', lightOf(blue, 0.5), 2) +
    drawFloorGrate(70, 392, 42, 9)
  );
}

/** A small drain that lies in the floor. */
function drawFloorGrate(x: number, y: number, halfWidth: number, halfHeight: number): string {
  // Each share is a fraction of the half width. The lower end is multiplied by 1.08, so the bars
  // spread towards the viewer: with x 70 and halfWidth 42, the share 0.6 runs from about 95.2 at
  // the top to 97.2 at the bottom.
  const bars = [-0.6, -0.2, 0.2, 0.6].map((share) =>
    stroked(
      `M${round(x + halfWidth * share)} ${round(y - halfHeight * 0.7)}L${round(x + halfWidth * share * 1.08)} ${round(y + halfHeight * 0.7)}`,
      CHROME,
      3,
    ),
  );
  // Largest first: dark rim, chrome, hole, then the bars across it. The fixed insets need a half
  // width above 9 and a half height above 4, or the hole has no size left. At 42 by 9 the hole is
  // 33 by 5, and the bars reach 6.3 up and down, so they end on the chrome.
  return (
    ellipse(x, y, halfWidth, halfHeight, outlineOf(CHROME)) +
    ellipse(x, y, halfWidth - 2.5, halfHeight - 2, CHROME) +
    ellipse(x, y + 0.5, halfWidth - 9, halfHeight - 4, '#22323a') +
    bars.join('')
  );
}

/** Chrome, loud, and dented by somebody who was still wet. */
export function drawHandDryer(): string {
  // The faint box is the shadow on the wall. It must come first, and it shows only because it is
  // shifted 3 right and 6 down from the case.
  return (
    box(8, 10, 70, 64, '#22323a', { opacity: 0.14, radius: 12 }) +
    linedBox(5, 4, 70, 62, '#dbe3e2', 13) +
    box(7, 6, 17, 58, '#a3b3b8', { radius: 9 }) +
    filled('M34 22C42 16 58 20 60 32C60 42 46 46 38 40C32 36 30 26 34 22Z', '#b7c5c8') +
    stroked('M36 24C44 18 56 22 58 32M42 30L50 36M47 27L52 31', '#8b9ca2', 2) +
    stroked('M30 9L66 9', '#ffffff', 3) +
    furniture('M28 65L54 65L50 82L32 82Z', '#8fa0a6') +
    ellipse(41, 82, 9, 3, '#22323a') +
    circle(64, 56, 3, '#e2604a')
  );
}

/** Behind the small window: strawberry, or jam that took a wrong turn. Its spout is at 30, 80. */
export function drawSoapDispenser(level: number): string {
  // The soap's surface, measured from the window's floor at 52. Level 0.95 gives 19.7, a column
  // 32.3 high; level 0.45 gives 36.7 and 15.3. Keep level between 0 and 1: below 0 the height
  // turns negative, and well above 1 the soap climbs out of the window.
  const top = 52 - 34 * level;
  // The pale slanted reflection follows the soap so that it lies over it like glass. The drop at
  // the spout does not depend on level.
  return (
    box(10, 8, 56, 58, '#22323a', { opacity: 0.14, radius: 9 }) +
    linedBox(6, 3, 52, 58, '#e3eaea', 9) +
    box(8, 5, 12, 54, '#a9b8bc', { radius: 7 }) +
    linedBox(20, 14, 30, 40, '#5d6f7c', 4) +
    box(22, top, 26, 52 - top, SOAP, { radius: 2 }) +
    box(22, top, 26, 3, lightOf(SOAP, 0.5)) +
    filled('M24 50L36 16L42 16L30 50Z', '#ffffff', 0.35) +
    furniture('M22 61L40 61L36 74L27 74Z', '#8fa0a6') +
    circle(31.5, 76, 2.4, SOAP)
  );
}

export function drawSoapBottle(isFull: boolean): string {
  const glass = '#dcecec';
  // Only the body's colour and the shade on its left depend on isFull. Glint and neck are the same
  // in both, so the bottle does not jump when it is filled.
  return (
    furniture('M10 18C10 14 30 14 30 18L32 44C32 48 8 48 8 44Z', isFull ? SOAP : glass, 1.8) +
    (isFull ? filled('M10 19L15 17L15 46C10 46 9 45 9 44Z', shadowOf(SOAP, 0.3)) : '') +
    stroked('M27 22L28 38', '#ffffff', 2.4, 0.9) +
    furniture('M15 7L25 7L25 15L15 15Z', '#8fa0a6', 1.6)
  );
}

/** A basin on a column. Its tap is gone; only the hole is left. */
function drawBasin(top: number): string {
  // The rim and bowl move with top, while the foot and its shadow stay near y 274 to 294, so a
  // different top stretches or shortens the column. The column starts at top + 46 and the bowl
  // reaches top + 54; the bowl is painted later and covers the joint.
  return (
    placed(70, 294, contactShadow(42)) +
    furniture(`M52 ${top + 46}L88 ${top + 46}L84 274L94 292L46 292L56 274Z`, WHITE, 2) +
    filled(`M53 ${top + 47}L64 ${top + 47}L63 274L58 291L47 291L57 274Z`, shadowOf(WHITE, 0.26)) +
    furniture(
      `M4 ${top}L136 ${top}L134 ${top + 14}C130 ${top + 44} 96 ${top + 54} 70 ${top + 54}C44 ${top + 54} 10 ${top + 44} 6 ${top + 14}Z`,
      WHITE,
      2.2,
    ) +
    filled(
      `M5 ${top + 1}L30 ${top + 1}C28 ${top + 24} 40 ${top + 44} 58 ${top + 53}C34 ${top + 52} 10 ${top + 42} 7 ${top + 14}Z`,
      shadowOf(WHITE, 0.22),
    ) +
    furniture(`M0 ${top - 6}L140 ${top - 6}L138 ${top + 6}L2 ${top + 6}Z`, lightOf(WHITE, 0.3), 2) +
    ellipse(70, top - 4, 48, 4, '#9fb0b6')
  );
}

/** The plant swallows: a bulge runs up its stem, the leaves give way, the berry nods. */
export function drawSinkPlant(phase: number): Piece[] {
  // Only the stems' feet and the water line follow this value. Leaves and berry have fixed
  // coordinates and would stay behind if it changed.
  const top = 158;
  const green = '#3f8f4f';
  // A smooth bump, 1 at its centre and quickly falling to almost nothing. Its centre is at phase *
  // 1.5 - 0.2, so it climbs from below the foot (share 0) to beyond the tip (share 1): at phase
  // 0.5 it is at 0.55.
  const gulp = (share: number) => Math.exp(-(((share - phase * 1.5 + 0.2) * 6) ** 2));
  const nod = sine(phase - 0.2);
  const stem = (from: Point, a: Point, b: Point, to: Point, width: number) => {
    const spine = bezier(from, a, b, to, 14);
    // Width shrinks by 3% of the base per point, and the bump adds up to 5. Dividing by 13 turns
    // the index into the share that gulp expects, so it belongs with the 14 given to bezier.
    const body = ribbon(
      spine,
      spine.map((_, i) => width * (1 - i * 0.03) + 5 * gulp(i / 13)),
    );
    return furniture(body.outline, green, 2) + filled(body.band(-0.95, -0.2), shadowOf(green, 0.34));
  };
  // Delay is a height on the bump's way, not a time. As the bump passes, the leaf shortens by up
  // to 8% and leans up to 7 degrees further to its own side: the leaf with length 46, angle 58 and
  // delay 0.55 becomes 42.3 and 65 at phase 0.5.
  const leaf = (x: number, y: number, length: number, angle: number, colour: string, delay: number) =>
    placed(
      x,
      y,
      drawLeaf(length * (1 - 0.08 * gulp(delay)), 11, angle + 7 * gulp(delay) * Math.sign(angle), colour),
    );
  const berry =
    circle(0, 0, 16, '#d8262c', outlineOf('#d8262c'), 2.4) +
    filled('M-15 2A15 15 0 0 0 10 11C-2 12 -10 6 -12 -6A15 15 0 0 0 -15 2Z', '#96142b') +
    ellipse(5, -6, 4, 3, '#ffc9b8') +
    stroked('M-2 -15L2 -13', '#5a1f2c', 2.4);
  // Stems, then leaves, then the berry, so that the berry hides the stem and leaves behind it.
  const plant =
    stem([66, top - 2], [58, 120], [90, 96], [70, 44], 6) +
    stem([74, top - 2], [92, 130], [110, 110], [112, 80], 4.4) +
    stem([60, top - 2], [44, 134], [28, 118], [26, 88], 4.4) +
    leaf(62, 132, 46, -74, '#4f9f55', 0.2) +
    leaf(82, 128, 46, 72, '#3f8f4f', 0.25) +
    leaf(27, 92, 44, -44, '#4f9f55', 0.8) +
    leaf(28, 96, 34, 22, '#5fae5a', 0.75) +
    leaf(112, 84, 44, 46, '#3f8f4f', 0.8) +
    leaf(111, 88, 34, -24, '#5fae5a', 0.75) +
    leaf(76, 86, 46, 58, '#4f9f55', 0.55) +
    leaf(76, 92, 46, -56, '#5fae5a', 0.5) +
    leaf(70, 48, 46, -30, '#4f9f55', 1) +
    leaf(70, 48, 48, 26, '#5fae5a', 1) +
    placed(71 + 1.5 * nod, 74 + 2.5 * gulp(0.6) + nod, berry);
  // The basin is a piece of its own because it is the same for every phase; only the second piece
  // changes. The water line comes after the stems to cover their feet, and its middle rises by up
  // to 2 when the bump passes share 0.
  return [
    drawBasin(top),
    plant + stroked(`M46 ${top - 2}Q70 ${top + 3 - 2 * gulp(0)} 94 ${top - 2}`, '#d9f0f2', 2.6, 0.8),
  ];
}

/**
 * The basin uses the same 158 as the living plant, and the stubs start at 156 where its stems did,
 * so swapping one picture for the other leaves the sink in place.
 */
export const drawBareSink = (): string =>
  drawBasin(158) +
  stroked('M66 156L64 148M73 156L76 150', '#3f8f4f', 4) +
  placed(88, 156, drawLeaf(18, 5, 74, '#8fa050'));

/** It has retired from public life. */
export const drawCrackedSink = (): string =>
  placed(
    0,
    -66,
    drawBasin(158) +
      stroked('M96 153L88 166L98 176L84 192L90 206M98 176L112 182M84 192L72 196', '#6f7f88', 2.6) +
      filled('M118 152L132 152L130 163L122 168Z', '#7d8f96') +
      ellipse(70, 153, 5, 2, '#33444f') +
      stroked('M60 152C50 146 56 140 48 136', '#7d9a6a', 3) +
      placed(48, 137, drawLeaf(14, 4.5, -50, '#6aa84f')),
  );

/** Whoever saw that coming, please raise a dirty hand. */
export function drawEmptyDispensers(): string {
  // Drawn around x 0 so that a turn tilts the box about its own middle line instead of swinging it
  // across the wall.
  const one = (x: number, turn: number) =>
    placed(
      x,
      0,
      linedBox(-24, 4, 48, 54, '#efe3dc', 8) +
        box(-22, 6, 11, 50, '#c3aeb0', { radius: 6 }) +
        linedBox(-10, 14, 26, 34, '#5d5a68', 4) +
        stroked('M-4 42L6 18', '#ffffff', 3, 0.35) +
        furniture('M-8 58L8 58L5 70L-5 70Z', '#a9a0a6'),
      { turn },
    );
  return (
    box(6, 58, 188, 5, '#6a4450', { opacity: 0.14 }) +
    one(34, 0) +
    one(100, 0) +
    one(164, 7) +
    stroked('M94 44C90 50 98 54 94 62', '#c9d6d8', 1.6, 0.8) +
    circle(116, 24, 0.1, '#5d5a68')
  );
}
