// The set of the old library: a study like a chapel. Dark wood above, lamplight behind the reader, a vault at the end.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  glow,
  gradient,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';
import { WALL_FOOT } from './capsule-set.ts';

/**
 * The tones of wall, wainscot and vault. PLASTER is also written out as a hex value where the wood
 * is mixed lighter, so a new plaster tone has to be entered there as well.
 */
const PLASTER = '#d3bdb4';
const WOOD = '#94695c';
const STONE = '#a596b0';

/**
 * The first list holds bands by their upper edge, with one colour or a run of stops: dark down to
 * 92, plaster to 452, wood to WALL_FOOT, then the floor. The second holds lines as y, thickness,
 * colour and sometimes opacity. A broad moulding stands before the thin light line at the same y,
 * which would otherwise vanish under it. The tuple type on the map is needed, as TypeScript would
 * infer a plain array of mixed values.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#38253f'],
      [
        92,
        [
          [0, '#5c4250'],
          [0.3, '#a88688'],
          [0.7, PLASTER],
          [1, lightOf(PLASTER, 0.3)],
        ],
      ],
      [
        452,
        [
          [0, WOOD],
          [1, mix(WOOD, '#d3bdb4', 0.24)],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#a87f6c'],
          [0.32, '#835f5e'],
          [1, '#40283f'],
        ],
      ],
    ],
    [
      [74, 18, '#6f4c4e'],
      [74, 4, '#a87c68'],
      [92, 6, '#1f1228', 0.45],
      [444, 10, '#b98a70'],
      [444, 3, '#e3bf9c'],
      [454, 4, '#4f3440', 0.5],
      [WALL_FOOT - 18, 18, '#6f4c4e'],
      [WALL_FOOT - 18, 3, '#c99c80'],
      [WALL_FOOT, 5, '#2c1730', 0.45],
      ...[594, 622, 660].map((y): [number, number, string, number] => [y, 2, '#3f2436', 0.3]),
      [596, 1.5, '#ffdcb0', 0.24],
    ],
  );

/** Two pointed arches of plaster over a wooden wainscot, 320 px wide. */
function drawArches(): Drawing {
  // x is the left edge of an arch 132 wide. At 14 and 174 they leave 14 at either end and 28
  // between them, so pieces set side by side keep an even rhythm.
  const arch = (x: number) => {
    // The same outline drawn inwards: the sides move in and the point moves down by inset, while
    // the foot stays at 336. With 0 the point is at y 6, with 9 at 15, which leaves a darker rim
    // around the light field.
    const shape = (inset: number) =>
      `M${x + inset} 336L${x + inset} 130C${x + inset} 76 ${x + 40} ${34 + inset} ${x + 66} ${6 + inset}C${x + 92} ${34 + inset} ${x + 132 - inset} 76 ${x + 132 - inset} 130L${x + 132 - inset} 336Z`;
    // The stroke follows the left side of the inner outline and repeats its inset of 9. The two
    // boxes below the arch are the panel in the wainscot and its lit edge.
    return (
      filled(shape(0), '#8a666c', 0.3) +
      filled(shape(9), '#f3dfcf', 0.34) +
      stroked(`M${x + 9} 336L${x + 9} 130C${x + 9} 80 ${x + 44} 40 ${x + 66} 15`, '#6f4c54', 3, 0.4) +
      box(x + 6, 372, 120, 76, '#6f4850', { radius: 3, opacity: 0.34 }) +
      box(x + 120, 372, 4, 76, '#ffdcb0', { opacity: 0.26 })
    );
  };
  return { width: 320, height: 474, detail: 0.7, content: arch(14) + arch(174) };
}

/** A beam that carries the roof, with its knee. */
const drawBeam = (): Drawing => ({
  width: 150,
  height: 484,
  detail: 0.8,
  content:
    filled('M0 0L150 0C112 12 96 44 94 96L56 96C54 44 38 12 0 0Z', '#6a464c') +
    filled('M0 0L40 0C58 24 64 60 66 96L56 96C54 44 38 12 0 0Z', '#4a2f3c') +
    box(56, 60, 38, 424, '#7f5852') +
    box(56, 60, 12, 424, '#5c3d44') +
    box(86, 60, 4, 424, '#b98a70', { opacity: 0.6 }) +
    box(50, 452, 50, 32, '#6a464c', { radius: 3 }),
});

/** A lamp with a shade of green glass, on an arm of the beam. */
const drawSconce = (): Drawing => ({
  width: 60,
  height: 90,
  content:
    stroked('M30 80L30 44', '#c99a5c', 6) +
    filled('M20 74L40 74L36 88L24 88Z', '#c99a5c') +
    filled('M12 42L48 42L40 16C38 8 22 8 20 16Z', '#7fae8c') +
    filled('M12 42L24 42L25 12C22 12 20 14 20 16Z', '#4f8070') +
    box(14, 41, 32, 6, '#fff3cf', { radius: 3 }),
});

/** The founder, they say. The painter has left out one eye, or painted the other one twice as large. */
const drawPortrait = (): Drawing => ({
  width: 110,
  height: 136,
  detail: 0.9,
  content:
    ellipse(55, 68, 54, 66, '#8a6248') +
    ellipse(57, 66, 47, 59, '#c99a5c') +
    ellipse(55, 68, 42, 54, '#6f5a5c') +
    filled('M22 100C24 82 40 80 55 80C72 80 86 84 88 100C78 116 32 116 22 100Z', '#4a3a4c') +
    ellipse(55, 58, 22, 27, '#b4b48c') +
    filled('M33 58C33 40 42 31 55 31C44 40 42 66 50 84C40 80 33 70 33 58Z', '#8a8c74') +
    ellipse(56, 54, 10, 7, '#f4ecd8') +
    circle(54, 54, 4, '#8c3f62') +
    stroked('M46 73L64 72', '#5c4a4c', 3) +
    [-50, -24, 4, 30, 54]
      .map((turn) => placed(55, 36, drawLeaf(17, 5, turn, '#6f9468', { lined: false, rib: false })))
      .join(''),
});

/** Courses of heavy stone where the library ends and something older begins; 420 px wide. */
function drawVault(): Drawing {
  // A fixed seed, so the wall has the same stones each time. A stone draws two numbers, first the
  // direction of its tint and then the strength; one more draw in the loop would change the stones
  // after it.
  const random = randomFrom(17);
  let stones = '';
  // Nine rows, 53 apart: the last begins at 520 and ends at 568, just above the foot at 574.
  for (let row = 0; row < 9; row++) {
    // Odd rows begin half a stone further left, at -46, so that joints do not run on from row to
    // row. Both kinds of row overshoot the right edge, which the clip path cuts.
    for (let x = row % 2 ? -46 : 0; x < 420; x += 92) {
      // At most half way from STONE to a lighter or a darker tone, so no stone leaps out.
      const colour = mix(STONE, random() > 0.5 ? '#c9b9c4' : '#8a7c9c', random() * 0.5);
      // A stone fills 86 of 92 and 48 of 53. What remains is the joint, where the box behind the
      // stones shows through.
      stones +=
        box(x + 3, 96 + row * 53, 86, 48, colour, { radius: 5 }) +
        box(x + 3, 96 + row * 53, 10, 48, shadowOf(colour, 0.2), { radius: 5 });
    }
  }
  // The two lines along the edge are drawn outside the clipped group, or half their thickness
  // would be cut away.
  return {
    width: 420,
    height: 574,
    detail: 0.6,
    content:
      `<clipPath id="v"><path d="M0 574L0 150C20 118 44 100 76 92L420 92L420 574Z"/></clipPath>` +
      `<g clip-path="url(#v)">${box(0, 80, 420, 494, '#6f6080')}${stones}</g>` +
      stroked('M5 574L5 152C24 122 48 104 78 96L420 96', '#c9b9c4', 11, 0.8) +
      stroked('M12 574L12 156C30 130 52 112 82 104L420 104', '#5d4f70', 4, 0.6),
  };
}

/** Behind the window: an altar, candles, and a stone on a plate. It has been dusted today. 230 x 420. */
function drawAltar(): Drawing {
  // top is where the wax begins; the foot is fixed at 278, the upper edge of the altar, so a
  // smaller number makes a taller candle: 214 gives 64, 236 gives 42. The halo uses the gradient
  // c, defined in the drawing below, and is centred 12 above the wax, in the flame.
  const candle = (x: number, top: number) =>
    `<ellipse cx="${x}" cy="${top - 12}" rx="34" ry="40" fill="url(#c)"/>` +
    box(x - 5, top, 10, 278 - top, '#f4e6cc') +
    box(x - 5, top, 3, 278 - top, '#c4a894') +
    filled(
      `M${x} ${top - 20}C${x + 7} ${top - 9} ${x + 5} ${top} ${x} ${top}C${x - 5} ${top} ${x - 7} ${top - 9} ${x} ${top - 20}Z`,
      '#ffd76a',
    );
  // The clip path is the outline ARCH of the window in old-library-things.ts, moved by 15 to the
  // right and 10 down. The two meet when the altar is placed 15 to the left of the window and 10
  // above it. Inside, the blurred distance comes first, then candles, altar and the stone on its
  // plate.
  return {
    width: 230,
    height: 420,
    detail: 1,
    content:
      `<defs>${gradient('deep', [
        [0, '#2a1a40'],
        [0.6, '#5f4470'],
        [1, '#8f6a80'],
      ])}${glow('c', [
        [0, '#ffe9a0', 0.85],
        [1, '#ffb45a', 0],
      ])}<clipPath id="arch"><path d="M25 400L25 140C25 84 67 46 115 16C163 46 205 84 205 140L205 400Z"/></clipPath></defs>` +
      '<g clip-path="url(#arch)">' +
      box(0, 0, 230, 420, 'url(#deep)') +
      blurred(
        'far',
        2,
        filled('M60 300L60 120C60 70 90 44 115 24C140 44 170 70 170 120L170 300Z', '#3a2650') +
          stroked('M100 30C80 120 130 160 96 290M150 60C140 140 170 200 144 290', '#6f5474', 9),
      ) +
      candle(44, 214) +
      candle(66, 236) +
      candle(166, 236) +
      candle(188, 206) +
      filled('M20 278L210 278L218 296L12 296Z', '#c9b4bc') +
      box(26, 296, 178, 92, '#9c8698') +
      box(26, 296, 50, 92, '#77647c') +
      stroked('M115 310L115 374M96 326L134 326M100 344C108 356 122 356 130 344', '#5d4a68', 4) +
      ellipse(115, 277, 36, 6, '#e9cf94') +
      filled('M94 274C92 254 104 242 118 244C132 246 140 260 136 274Z', '#5f8f8c') +
      filled('M94 274C92 254 104 242 112 243C106 252 106 264 110 274Z', '#3d6470') +
      stroked('M122 252L128 262', '#d6f4e6', 3) +
      box(0, 388, 230, 32, '#6f5468') +
      '</g>',
  };
}

/**
 * The drawings are made once, when the module is loaded. With satisfies each entry is checked as a
 * Drawing, while the type still knows the exact names.
 */
export const LIBRARY_SET = {
  libraryStrip: drawStrip(),
  arches: drawArches(),
  beam: drawBeam(),
  sconce: drawSconce(),
  portrait: drawPortrait(),
  vault: drawVault(),
  altar: drawAltar(),
} satisfies Record<string, Drawing>;
