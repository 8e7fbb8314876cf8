// Doors of the clinic: a white swing door, a double door under a lit sign. A room adds pictogram and tint.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, linedBox, placed, stroked } from '../../core/drawing.ts';
import { type Picture, type Piece, still } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { WALL_FOOT } from '../corridor-set.ts';

/**
 * Subtracting this from the wall's foot turns a height in the room into one in the door's own box.
 * Raising TOP shortens frame, leaves and kick plates through DOOR_FOOT, while portholes, hand
 * plates and the sprite height of 380 are fixed numbers and stay.
 */
const TOP = 250;
/** Lower edge of every door, in its own box. */
export const DOOR_FOOT = WALL_FOOT - TOP;
const WHITE = '#f4f1e6';
const BLUE = '#3f8fa8';
const STEEL = '#b9cbd0';

/** Light signs on a dark ground, within 44 x 44 around 0,0. */
export const SIGNS = {
  hospital:
    filled('M-7 -21L7 -21L7 -7L21 -7L21 7L7 7L7 21L-7 21L-7 7L-21 7L-21 -7L-7 -7Z', '#fffdf2') +
    placed(-8, 11, drawLeaf(29, 9, 40, '#5fa348')),
  bed:
    stroked('M-21 -14L-21 16M-21 7L21 7M21 16L21 0', '#fffdf2', 4.5) +
    filled('M-8 4L-8 -6L14 -6C18 -6 21 -3 21 1L21 4Z', '#fffdf2') +
    circle(-14, -3, 5, '#fffdf2'),
  scalpel:
    filled('M-22 14L6 -10L12 -4L-8 16C-12 19 -18 18 -22 14Z', '#fffdf2') +
    filled('M8 -12L18 -21L22 -17L14 -6Z', '#d6ecef'),
  way:
    filled('M-22 0L-6 -14L-6 -6L6 -6L6 6L-6 6L-6 14Z', '#fffdf2') +
    stroked('M10 -17L20 -17L20 17L10 17', '#fffdf2', 4.5),
  run:
    circle(5, -16, 5, '#fffdf2') +
    stroked('M2 -8L-3 4M1 -7L11 -2L16 -6M1 -7L-9 -6L-13 1M-3 4L6 9L5 19M-3 4L-8 12L-18 13', '#fffdf2', 4.6),
} satisfies Record<string, string>;

/**
 * Taken from the keys of SIGNS, which `satisfies` keeps literal, so a new pictogram extends this
 * type by itself and a misspelt one does not compile.
 */
type Sign = keyof typeof SIGNS;

/**
 * Pictograms are drawn around 0,0, so 30,30 puts them in the middle of the plate. At scale 0.9 the
 * 44 units become 39.6 and reach from about 10 to 50, inside the plate's edge.
 */
const drawSignPlate = (sign: Sign, colour: string): Drawing => ({
  width: 60,
  height: 60,
  content:
    linedBox(2, 2, 56, 56, colour, 9) +
    box(4, 4, 14, 52, shadowOf(colour, 0.22), { radius: 7 }) +
    placed(30, 30, SIGNS[sign], { scale: 0.9 }),
});

/** A round window. What moves behind it is the garden of the ward. */
function drawPorthole(x: number, y: number, radius: number): string {
  // The id depends on x alone, so portholes within one drawing need different x. The double door
  // gets p57 and p143 from its two leaves.
  const id = `p${x}`;
  const plant =
    drawLeaf(44, 12, -24, '#5f9a8c', { lined: false, rib: false }) +
    drawLeaf(40, 11, 18, '#6fa894', { lined: false, rib: false });
  // The order matters: ring, glass, clipped plant and shine, then the outline over the cut edges.
  // The plant's origin lies 4 below the glass and the shine runs past it on both sides; the clip
  // path takes away what sticks out.
  return (
    circle(x, y, radius + 6, STEEL, outlineOf(STEEL), 2.5) +
    `<clipPath id="${id}"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath>` +
    circle(x, y, radius, '#b9e0dc') +
    `<g clip-path="url(#${id})">${placed(x - 6, y + radius + 4, plant)}` +
    `${filled(`M${x - 30} ${y + 14}L${x + 8} ${y - 32}L${x + 20} ${y - 32}L${x - 22} ${y + 26}Z`, '#ffffff', 0.4)}</g>` +
    circle(x, y, radius, 'none', outlineOf(STEEL), 2)
  );
}

/**
 * Starts at DOOR_FOOT + 2, exactly where the frame ends, and widens by 6 on each side towards the
 * viewer: at width 150 the upper edge runs from 6 to 144, the lower from 0 to 150.
 */
const threshold = (width: number): string =>
  filled(
    `M6 ${DOOR_FOOT + 2}L${width - 6} ${DOOR_FOOT + 2}L${width} ${DOOR_FOOT + 14}L0 ${DOOR_FOOT + 14}Z`,
    '#7f989c',
  ) + box(0, DOOR_FOOT + 14, width, 3, '#31505c', { opacity: 0.4 });

const frame = (width: number): string =>
  box(2, 2, width - 4, DOOR_FOOT, '#dfe9e2', { radius: 5 }) +
  box(2, 2, 7, DOOR_FOOT, '#a3bab6', { radius: 3 });

function drawSwingDoor(): Drawing {
  // Painted from back to front. The shaded strip at the left is drawn twice, since the steel kick
  // plate covers the lower part of the first one.
  return {
    width: 150,
    height: 380,
    content:
      threshold(150) +
      frame(150) +
      linedBox(15, 15, 120, DOOR_FOOT - 14, WHITE, 3) +
      box(17, 17, 30, DOOR_FOOT - 18, shadowOf(WHITE, 0.14)) +
      box(17, DOOR_FOOT - 62, 116, 6, lightOf(BLUE, 0.3)) +
      box(17, DOOR_FOOT - 54, 116, 52, STEEL) +
      box(17, DOOR_FOOT - 54, 30, 52, shadowOf(STEEL, 0.2)) +
      drawPorthole(75, 66, 25) +
      linedBox(108, 170, 17, 62, STEEL, 4) +
      box(118, 175, 3, 50, '#ffffff', { opacity: 0.7 }) +
      box(126, 22, 3, 130, '#ffffff', { opacity: 0.7 }),
  };
}

/** The sign above the two leaves is lit from inside; here it is still empty. */
function drawDoubleDoor(): Drawing {
  // Each leaf is 84 wide, so starting at 15 and 101 leaves a gap of 2 between them. They begin at
  // 62 because the header, 52 high and placed at 8, ends at 60.
  const leaf = (x: number) =>
    linedBox(x, 62, 84, DOOR_FOOT - 60, WHITE, 3) +
    box(x + 2, 64, 22, DOOR_FOOT - 64, shadowOf(WHITE, 0.14)) +
    box(x + 2, DOOR_FOOT - 58, 80, 6, lightOf(BLUE, 0.3)) +
    box(x + 2, DOOR_FOOT - 50, 80, 49, STEEL) +
    box(x + 2, DOOR_FOOT - 50, 22, 49, shadowOf(STEEL, 0.2)) +
    drawPorthole(x + 42, 112, 20);
  // At 80 and 107 the plates lie 7 to 20 units left and right of the middle at 100, one on each
  // leaf.
  const plate = (x: number) => linedBox(x, 178, 13, 56, STEEL, 4);
  return {
    width: 200,
    height: 380,
    content:
      threshold(200) +
      frame(200) +
      leaf(15) +
      leaf(101) +
      plate(80) +
      plate(107) +
      box(182, 70, 3, 120, '#ffffff', { opacity: 0.6 }),
  };
}

/** The lit sign: one tint for each ward. */
function drawHeader(sign: Sign): Drawing {
  // The scalpel alone has its own tint, and further down its own red lamp; any other sign falls to
  // BLUE.
  const colour = sign === 'scalpel' ? '#4f7f74' : BLUE;
  return {
    width: 176,
    height: 52,
    content:
      linedBox(2, 2, 172, 48, colour, 8) +
      box(5, 5, 166, 4, lightOf(colour, 0.5), { radius: 2 }) +
      placed(88, 27, SIGNS[sign], { scale: 0.8 }) +
      (sign === 'scalpel'
        ? circle(146, 26, 9, '#e2604a', '#5a2430', 2.2) + ellipse(149, 23, 3, 3, '#ffd6c4')
        : ''),
  };
}

/** A push bar across both leaves. */
const drawPushBar = (): Drawing => ({
  width: 160,
  height: 26,
  content:
    linedBox(2, 2, 14, 22, '#8fa3aa', 3) +
    linedBox(144, 2, 14, 22, '#8fa3aa', 3) +
    linedBox(12, 7, 136, 12, '#d9564a', 5) +
    box(16, 9, 128, 3, '#ffb3a0', { radius: 1.5 }),
});

/**
 * These calls run while the module loads, so the table has to stay below the consts they use, such
 * as threshold and frame. The keys are the sprite names that the two functions below refer to.
 */
export const CLINIC_DOORS = {
  swingDoor: drawSwingDoor(),
  doubleDoor: drawDoubleDoor(),
  signHospital: drawSignPlate('hospital', BLUE),
  signWay: drawSignPlate('way', '#3f8a6a'),
  headerBed: drawHeader('bed'),
  headerScalpel: drawHeader('scalpel'),
  headerWay: drawHeader('way'),
  pushBar: drawPushBar(),
} satisfies Record<string, Drawing>;

/**
 * Only the door is mirrored, so the pictogram keeps its direction. One x serves both cases, as 45
 * plus half the plate's 60 is 75, the middle of the door.
 */
export const swingDoorWith = (sign: 'signHospital' | 'signWay', mirror = false): Picture =>
  still(150, 380, [
    { sprite: 'swingDoor', x: 0, y: 0, mirror },
    { sprite: sign, x: 45, y: 112 },
  ]);

/**
 * The header spans 12 to 188 and is centred on the door. Extra pieces are appended after door and
 * header.
 */
export const doubleDoorWith = (
  header: 'headerBed' | 'headerScalpel' | 'headerWay',
  more: Piece[] = [],
): Picture =>
  still(200, 380, [{ sprite: 'doubleDoor', x: 0, y: 0 }, { sprite: header, x: 12, y: 8 }, ...more]);
