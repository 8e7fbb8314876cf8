// The steam tunnels: riveted arches, and through them the far vats. Walls without lines; far things soft.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';
import { gradientStrip } from '../../core/strip.ts';
import { WALL_FOOT } from './processing-set.ts';

/**
 * The pipe end derives its shade and light from this colour. The hot pipe, the collar and the
 * joint have their darker tones written out, so those must be changed by hand along with it.
 */
const RUST = '#b0684e';

// Far away

const drawHaze = (): Drawing =>
  gradientStrip(720, [
    [0, '#262750'],
    [0.3, '#4a5a80'],
    [0.62, '#86a98c'],
    [0.84, '#b4cf90'],
    [1, '#7f9a78'],
  ]);

/** As high as a house, full to the brim. Nobody stirs it, and yet it turns. */
function drawVat(): Drawing {
  const wall = '#5f7a86';
  // A hoop around the vat, 14 high. A quadratic curve goes only halfway to its control point, so
  // the 34 in the path lets the middle sag by 17: band(150) passes y 167 at its centre.
  const band = (y: number) =>
    filled(`M24 ${y}Q210 ${y + 34} 396 ${y}L396 ${y + 14}Q210 ${y + 48} 24 ${y + 14}Z`, '#7d9a9a', 0.8);
  // All parts sit inside one blur, so none of them stands out sharper than the rest. The liquid is
  // a smaller ellipse on the rim's centre, leaving 16 of rim at the sides and 8 at the front and
  // back. The spill is painted after the hoops and so runs over them.
  return {
    width: 420,
    height: 430,
    detail: 0.5,
    content: blurred(
      'soft',
      1.6,
      filled('M20 60L40 420L380 420L400 60Z', wall) +
        filled('M20 60L40 420L130 420L116 60Z', '#496274') +
        filled('M330 60L340 420L380 420L400 60Z', '#7d9a9a', 0.6) +
        band(150) +
        band(270) +
        ellipse(210, 60, 194, 40, '#88a3a0') +
        ellipse(210, 60, 178, 32, '#9ed65a') +
        ellipse(240, 54, 110, 16, '#d6f58a') +
        filled('M300 84C304 130 292 160 300 220C310 180 318 130 316 82Z', '#b6e86a', 0.8) +
        stroked('M70 420L58 470M350 420L362 470', wall, 16),
    ),
  };
}

/** Lamps burn along it, and nobody walks there. */
const drawWalkway = (): Drawing => ({
  width: 400,
  height: 130,
  detail: 0.5,
  content: blurred(
    'soft',
    1.2,
    box(0, 60, 400, 9, '#55688a') +
      stroked('M0 24L400 24M0 42L400 42', '#6a809a', 4) +
      [0, 80, 160, 240, 320, 400].map((x) => box(x - 3, 22, 6, 44, '#55688a')).join('') +
      stroked('M0 120L80 68L160 120L240 68L320 120L400 68', '#55688a', 5) +
      [40, 240].map((x) => ellipse(x, 18, 20, 20, '#fff3b0', 0.3) + ellipse(x, 18, 6, 6, '#fff3b0')).join(''),
  ),
});

/**
 * Nothing changes from left to right, so this narrow strip can be repeated or widened without a
 * visible seam.
 */
const drawFarPipe = (): Drawing => ({
  width: 8,
  height: 30,
  detail: 0.5,
  content: box(0, 0, 8, 30, '#4a5a80') + box(0, 5, 8, 7, '#7f98ac') + box(0, 22, 8, 8, '#35406a'),
});

// The tunnel

export const BAY = 320;

/**
 * Takes the centres. The dark disc is smaller and sits a little lower and to the left, so a light
 * edge remains at the upper right of each rivet.
 */
const rivets = (places: [number, number][]) =>
  places.map(([x, y]) => circle(x, y, 4, '#a89ac4') + circle(x - 1, y + 1.4, 2.6, '#574c78')).join('');

/** One arch; half a pillar at each side. What is not wall stays open. */
function drawArch(): Drawing {
  // A closed outline, because it is cut out of the wall below. Its foot follows WALL_FOOT and
  // stops 26 above it, leaving a strip for the sill.
  const hole = `M46 ${WALL_FOOT - 26}L46 300C46 222 98 186 160 186C222 186 274 222 274 300L274 ${WALL_FOOT - 26}Z`;
  // The same curve as the hole, but left open so that no line crosses the bottom. Its feet are
  // fixed at 548. A change to the arch has to be made in both paths, or the stone ring leaves the
  // edge of the opening.
  const ring = 'M46 548L46 300C46 222 98 186 160 186C222 186 274 222 274 300L274 548';
  // Fifteen rivets, mirrored around x 160: the two of a pair add up to 320, as 33 and 287 do. Four
  // pairs climb the pillars and seven rivets follow the curve.
  const around: [number, number][] = [
    ...[330, 400, 470, 530].flatMap((y): [number, number][] => [
      [33, y],
      [287, y],
    ]),
    [38, 262],
    [62, 216],
    [104, 184],
    [160, 172],
    [216, 184],
    [258, 216],
    [282, 262],
  ];
  // The rectangle and the hole are one path. Under the even-odd rule, the area inside both is left
  // unpainted, and whatever lies behind the arch shows through. The ring is painted after the
  // wall; its 26 wide stroke reaches 13 to either side of the cut and covers it. The sill is 228
  // wide, exactly from x 46 to x 274.
  return {
    width: BAY,
    height: WALL_FOOT,
    detail: 1,
    content:
      `<defs>${gradient('w', [
        [0, '#23224a'],
        [0.26, '#4b4678'],
        [0.7, '#7a6f9c'],
        [1, '#6a5f8c'],
      ])}</defs>` +
      `<path fill-rule="evenodd" fill="url(#w)" d="M0 0L320 0L320 ${WALL_FOOT}L0 ${WALL_FOOT}Z ${hole}"/>` +
      stroked(ring, '#8f83b0', 26) +
      stroked(ring, '#a89cc8', 5, 0.8) +
      placed(0, 0, stroked('M46 548L46 300C46 240 76 206 116 192', '#4b4272', 12, 0.7)) +
      rivets(around) +
      box(46, WALL_FOOT - 34, 228, 8, '#a89cc8') +
      box(46, WALL_FOOT - 26, 228, 10, '#574c78') +
      filled(
        'M20 300C28 340 16 380 24 440C14 410 8 350 20 300ZM292 190C300 220 296 250 304 290C290 270 286 220 292 190Z',
        RUST,
        0.6,
      ) +
      filled('M128 20C140 60 130 90 140 130C122 110 116 60 128 20Z', RUST, 0.35),
  };
}

/** Solid wall between two arches, with plates that have been mended often. */
function drawBlindBay(): Drawing {
  // Plates are half transparent, so the shading of the wall still runs through them. A light strip
  // on top and a dark one below give thickness. The rivets are measured from the edges: the plate
  // at (8, 176), 180 by 150, has them at x 18 and 178, y 188 and 312.
  const plate = (x: number, y: number, width: number, height: number, tone: string) =>
    box(x, y, width, height, tone, { opacity: 0.5, radius: 3 }) +
    box(x, y, width, 3, '#b9aed6', { opacity: 0.5 }) +
    box(x, y + height - 4, width, 4, '#2f2a56', { opacity: 0.4 }) +
    rivets([
      [x + 10, y + 12],
      [x + width - 10, y + 12],
      [x + 10, y + height - 14],
      [x + width - 10, y + height - 14],
    ]);
  // The plates fit together with joints 8 wide. The first ends at x 188 and its neighbour starts
  // at 196; the upper left one ends at y 326 and the next row starts at 334. All the lower ones
  // end at y 544. Whoever resizes one must move its neighbours too. The rust comes last and runs
  // across the joints.
  return {
    width: BAY,
    height: WALL_FOOT,
    detail: 1,
    content:
      `<defs>${gradient('w', [
        [0, '#23224a'],
        [0.26, '#4b4678'],
        [0.7, '#7f74a4'],
        [1, '#6f6494'],
      ])}</defs>` +
      box(0, 0, 320, WALL_FOOT, 'url(#w)') +
      plate(8, 176, 180, 150, '#8a7eae') +
      plate(196, 176, 116, 210, '#6a5f90') +
      plate(8, 334, 120, 210, '#6f6498') +
      plate(136, 334, 52, 210, '#8a7eae') +
      plate(196, 394, 116, 150, '#948ab8') +
      filled('M60 330C70 370 54 420 66 480C48 450 44 380 60 330Z', RUST, 0.32) +
      filled('M236 390C250 420 238 460 250 500C230 480 226 420 236 390Z', RUST, 0.28),
  };
}

/** The needle is where the nose would be. All of them are in the same mood. */
function drawGauge(): Drawing {
  // The stem is painted first and begins at y 66, while the dial reaches down to 74, so the join
  // stays hidden. Eyes, mouth and needle are arranged around x 38, the middle of the dial. The
  // shine comes last, as it lies on the glass.
  return {
    width: 76,
    height: 96,
    content:
      box(31, 66, 14, 30, '#7a5a5c') +
      box(31, 66, 5, 30, '#4f3a48') +
      circle(38, 38, 36, '#7a5a5c') +
      circle(38, 38, 30, '#f4ecd2') +
      filled('M8 38A30 30 0 0 1 38 8C22 16 14 28 14 44C10 44 8 42 8 38Z', '#c9bda6') +
      stroked('M20 44C24 58 52 58 56 44', '#c8404a', 5) +
      stroked('M20 44L17 41M56 44L59 41', '#3a3350', 3) +
      circle(27, 29, 3.6, '#3a3350') +
      circle(49, 29, 3.6, '#3a3350') +
      stroked('M38 38L41 47', '#3a3350', 3.4) +
      filled('M44 12C54 15 62 24 64 34C56 26 50 20 42 18Z', '#ffffff', 0.8),
  };
}

/**
 * Each line spans the full 8 units, so the floor can go on sideways without a seam. The lower
 * light line is thicker than the upper one, which makes the front of the floor seem nearer.
 */
const drawFloor = (): Drawing => ({
  width: 8,
  height: 146,
  content:
    `<defs>${gradient('f', [
      [0, '#a294b4'],
      [0.35, '#7d7098'],
      [1, '#3c3460'],
    ])}</defs>` +
    box(0, 0, 8, 146, 'url(#f)') +
    box(0, 0, 8, 6, '#4b4272') +
    box(0, 24, 8, 1.6, '#d9cdea', { opacity: 0.3 }) +
    box(0, 66, 8, 2.4, '#d9cdea', { opacity: 0.25 }),
});

/** What lies in the floor: a slot, hot around its edge. */
const drawVent = (): Drawing => ({
  width: 130,
  height: 26,
  content:
    ellipse(65, 13, 64, 12, '#ff9a4a', 0.22) +
    filled('M16 4L114 4L126 22L4 22Z', '#55497a') +
    filled('M22 7L108 7L117 19L13 19Z', '#1d1838') +
    stroked('M30 13L100 13', '#ff9a4a', 3, 0.7) +
    stroked('M34 6L28 20M50 6L47 20M65 6L65 20M80 6L83 20M96 6L102 20', '#8a7eae', 4.6),
});

/**
 * The collar is 6 wider than the pipe on each side and covers its last 6 units. The dark opening
 * is centred just below the collar, with the acid inside it, and the drop ends at y 120, the very
 * bottom of the drawing.
 */
const drawPipeEnd = (): Drawing => ({
  width: 64,
  height: 120,
  content:
    box(14, 0, 36, 94, RUST) +
    box(14, 0, 11, 94, shadowOf(RUST, 0.45)) +
    box(38, 0, 5, 94, lightOf(RUST, 0.28)) +
    box(8, 88, 48, 20, '#8a5a50', { radius: 4 }) +
    box(8, 88, 14, 20, '#5c3c42', { radius: 4 }) +
    ellipse(32, 109, 20, 5, '#24401a') +
    ellipse(32, 109, 14, 3.4, '#b6f23c') +
    filled('M36 112C38 116 38 119 36 120C34 119 34 116 36 112Z', '#b6f23c'),
});

/** Where acid has met the floor too often. */
const drawBurnt = (): Drawing => ({
  width: 190,
  height: 34,
  detail: 0.8,
  content:
    ellipse(95, 17, 92, 15, '#3a2f4c', 0.5) +
    ellipse(95, 17, 66, 9, '#2a2038', 0.7) +
    ellipse(100, 16, 40, 4.4, '#9ade4a', 0.6) +
    circle(48, 20, 3, '#b6f23c') +
    circle(146, 14, 2.4, '#b6f23c'),
});

/**
 * The pipe takes the upper 26 units. Below it 4 units stay empty before a faint shadow begins, and
 * that gap lifts the pipe off whatever is behind it.
 */
const drawHotPipe = (): Drawing => ({
  width: 8,
  height: 40,
  content:
    box(0, 0, 8, 26, RUST) +
    box(0, 4, 8, 6, '#f0b08a') +
    box(0, 19, 8, 7, '#7a4646') +
    box(0, 30, 8, 8, '#1d1838', { opacity: 0.2 }),
});

/**
 * At 34 high it is 8 taller than the hot pipe, so set 4 above the pipe's top it overlaps both
 * edges evenly.
 */
const drawPipeJoint = (): Drawing => ({
  width: 30,
  height: 38,
  content:
    box(2, 0, 26, 34, '#8a5a50', { radius: 4 }) +
    box(2, 0, 8, 34, '#5c3c42', { radius: 3 }) +
    circle(15, 9, 2.6, '#f0c8a8') +
    circle(15, 26, 2.6, '#f0c8a8'),
});

/**
 * Every drawing is made once, when the module loads. The keys are the sprite names, and
 * `satisfies` keeps them exact, so renaming one shows up as a type error wherever the old name is
 * looked up through this type.
 */
export const TUNNELS_SET = {
  haze: drawHaze(),
  farVat: drawVat(),
  walkway: drawWalkway(),
  farPipe: drawFarPipe(),
  arch: drawArch(),
  blindBay: drawBlindBay(),
  gauge: drawGauge(),
  tunnelFloor: drawFloor(),
  steamVent: drawVent(),
  pipeEnd: drawPipeEnd(),
  burnt: drawBurnt(),
  hotPipe: drawHotPipe(),
  pipeJoint: drawPipeJoint(),
} satisfies Record<string, Drawing>;
