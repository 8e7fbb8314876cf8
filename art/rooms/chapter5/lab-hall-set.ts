// The set of the laboratories' lobby: fine stone that has cracked, slime in its joints, light through the ceiling.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { box, ellipse, filled, gradient, placed, stroked, words } from '../../core/drawing.ts';
import { type Point, randomFrom, round } from '../../core/geometry.ts';
import { curveThrough } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';
import { WALL_FOOT } from './capsule-set.ts';

/**
 * Draws the fixed scenery of the lobby and hands it over as one table keyed by sprite name. The
 * functions run once, when the module loads, and return a size with a string of shapes built by
 * the drawing helpers. Cracks, slime and the broken ceiling take their uneven outlines from seeded
 * random sequences, so the order in which numbers are drawn is part of their look. The room's data
 * in lab-hall.ts then places the results by their keys, some of them several times.
 */
const STONE = '#cdbccb';
const PANEL = '#8f7ba4';
const BRASS = '#d9b98a';
const SLIME = '#8fc45a';

/**
 * The lines are tied to the bands by plain numbers: the moulding at 84 is 14 high and ends at 98,
 * where the next band starts, and the skirting starts 22 above WALL_FOOT to end on it. Move a band
 * and its lines have to move too.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#4a3866'],
      [
        98,
        [
          [0, '#7d6993'],
          [0.4, '#b5a2bc'],
          [1, lightOf(STONE, 0.3)],
        ],
      ],
      [
        430,
        [
          [0, '#a894b4'],
          [1, '#bba9c0'],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, '#bfa6ac'],
          [0.32, '#8c7280'],
          [1, '#46324e'],
        ],
      ],
    ],
    [
      [84, 14, '#9583a8'],
      [84, 3, '#d9cbd9'],
      [98, 6, '#2c1d44', 0.4],
      [424, 9, '#e9dce2'],
      [433, 4, '#6f5c86', 0.5],
      [WALL_FOOT - 22, 22, '#8a7699'],
      [WALL_FOOT - 22, 3, '#e3d5de'],
      [WALL_FOOT, 5, '#3f2c4c', 0.45],
      [600, 2, '#fff0dc', 0.3],
      [650, 2.5, '#fff0dc', 0.2],
    ],
  );

/** Two framed fields of stone and their wainscot, 320 px wide. */
function drawFields(): Drawing {
  // The two fields start at 18 and 178 and are 124 wide, so 36 px lie between them. The margins of
  // 18 at both ends add up to the same 36 when the drawing is repeated every 320 px.
  const field = (x: number) =>
    box(x, 44, 124, 246, '#fff6ee', { radius: 3, opacity: 0.3 }) +
    box(x, 44, 5, 246, '#6f5c86', { opacity: 0.25 }) +
    box(x + 8, 52, 108, 230, '#a894b4', { radius: 2, opacity: 0.28 }) +
    box(x, 352, 124, 84, PANEL, { radius: 3, opacity: 0.36 }) +
    box(x + 118, 352, 6, 84, '#fff6ee', { opacity: 0.3 });
  return { width: 320, height: 470, detail: 0.7, content: field(18) + field(178) };
}

/** A column with a gilded head. */
const drawColumn = (): Drawing => ({
  width: 84,
  height: 494,
  detail: 0.75,
  content:
    `<defs>${gradient(
      'round',
      [
        [0, '#8a769c'],
        [0.3, '#b5a3bd'],
        [0.74, '#ece0e6'],
        [1, '#c9b9c9'],
      ],
      'right',
    )}</defs>` +
    box(14, 30, 56, 446, 'url(#round)') +
    [24, 36, 48, 60].map((x) => box(x, 42, 2, 420, '#6f5c86', { opacity: 0.22 })).join('') +
    filled('M4 0L80 0L74 16L68 34L16 34L10 16Z', BRASS) +
    filled('M4 0L30 0L30 34L16 34L10 16Z', shadowOf(BRASS, 0.3)) +
    box(2, 466, 80, 28, '#b5a3bd', { radius: 3 }) +
    box(2, 466, 24, 28, '#8a769c', { radius: 3 }),
});

/** A crack that runs down the stone, with a little green that has found it. */
function drawCrack(seed: number): Drawing {
  // Every call takes the next number of the sequence, so a call added or dropped inside the loop
  // reshapes the rest of the crack.
  const random = randomFrom(seed);
  // x ends up as the foot of the crack, where the leaves go. A step moves at most 22 px sideways
  // and 14 to 40 px down, so the loop stops once y has reached 280.
  let [x, y] = [60, 0];
  let path = `M${x} ${y}`;
  const twigs: string[] = [];
  while (y < 280) {
    x += (random() - 0.5) * 44;
    y += 14 + random() * 26;
    path += `L${round(x)} ${round(y)}`;
    // Twigs are kept apart because each starts with its own M: put straight into the path, it
    // would make the next L run on from the twig's end. Their step down is 10 to 36 px, so they
    // never point upwards.
    if (random() > 0.55)
      twigs.push(`M${round(x)} ${round(y)}l${round((random() - 0.5) * 60)} ${round(10 + random() * 26)}`);
    if (random() > 0.74) twigs.push('');
  }
  // The pale stroke is wider and lies beneath, which leaves a light edge along the dark crack.
  // Twigs join the dark stroke alone.
  return {
    width: 130,
    height: 310,
    detail: 0.75,
    content:
      stroked(path, '#fff6ee', 5, 0.4) +
      stroked(path + twigs.join(''), '#6d5a84', 3) +
      placed(
        x,
        y,
        drawLeaf(22, 7, -130, '#8aa87c', { lined: false, rib: false }) +
          drawLeaf(18, 6, 150, '#8aa87c', { lined: false, rib: false }),
      ),
  };
}

/** What comes down along the joints. It is in no hurry. */
function drawSlimeRun(seed: number): Drawing {
  const random = randomFrom(seed);
  const runs = Array.from({ length: 5 }, (_, i) => {
    // Five runs 24 px apart, 60 to 240 long and 3 to 8 in half width. At its mouth a run is twice
    // as wide, so the outermost can reach from 0 to 128 and still fit into 136.
    const [x, long, wide] = [16 + i * 24, 60 + random() * 180, 3 + random() * 5];
    // Down one side, round the drop at the bottom and up the other side. The rounding pulls
    // towards 14 px below the run's length, at most 254 of the 270 there are.
    return `M${x - wide * 2} 0C${x - wide} 20 ${x - wide} ${long - 20} ${x - wide - 1} ${round(long)}C${x - wide - 2} ${round(long + 14)} ${x + wide + 2} ${round(long + 14)} ${x + wide + 1} ${round(long)}C${x + wide} ${long - 20} ${x + wide} 20 ${x + wide * 2} 0Z`;
  });
  // The bar along the top and the runs share this colour, so no seam shows where they overlap.
  const pale = mix(SLIME, STONE, 0.3);
  return {
    width: 136,
    height: 270,
    detail: 0.65,
    content:
      box(0, 0, 136, 7, pale, { radius: 3 }) +
      filled(runs.join(''), pale) +
      stroked('M18 12L18 46M90 12L90 70', '#e4f7b4', 3, 0.7),
  };
}

/** The floor above has come a little closer. */
function drawBrokenCeiling(): Drawing {
  const random = randomFrom(9);
  // The square makes the hole sag in the middle: point 7 lies between 94 and 128, while points 0
  // and 14 are lifted by 73.5 to between 20.5 and 54.5.
  const edge = Array.from(
    { length: 15 },
    (_, i): Point => [26 + i * 17, 94 + random() * 34 - (i - 7) ** 2 * 1.5],
  );
  // The remainder gives the rods uneven ends without a random number: 64 ends at 140, 118 at 154
  // and 196 at 152.
  const rods = [64, 118, 196].map((x) =>
    stroked(`M${x} 60C${x + 4} 90 ${x - 8} 110 ${x + 6} ${136 + (x % 20)}`, '#7d6478', 4),
  );
  // The dark shape follows the same edge 17 px lower and starts further out, so it shows as a
  // broken rim around the light. Both begin at -20, which keeps their upper side above the
  // drawing.
  return {
    width: 300,
    height: 170,
    detail: 0.75,
    content:
      filled(
        curveThrough([[4, -20], ...edge.map(([x, y]): Point => [x, y + 17]), [288, -20]], true, 0.2),
        '#65527c',
      ) +
      filled(curveThrough([[18, -20], ...edge, [272, -20]], true, 0.2), '#fff3c8') +
      rods.join('') +
      [50, 96, 150, 214, 244]
        .map((x, i) =>
          placed(x, 92 - (i % 2) * 14, drawLeaf(34, 6, 170 + i * 6, '#7fa06a', { lined: false, rib: false })),
        )
        .join(''),
  };
}

/** Stones that have fallen, swept to the wall by nobody. */
const drawRubble = (): Drawing => ({
  width: 190,
  height: 50,
  detail: 0.75,
  content:
    ellipse(95, 44, 92, 6, '#33234a', 0.3) +
    filled('M10 44L22 22L48 18L62 44ZM58 44L70 8L104 4L122 44ZM118 44L132 24L156 22L176 44Z', '#a995b0') +
    filled('M10 44L22 22L30 21L28 44ZM58 44L70 8L82 7L78 44ZM118 44L132 24L140 23L138 44Z', '#7d6a90') +
    placed(
      110,
      10,
      drawLeaf(24, 6, 30, '#8aa87c', { lined: false, rib: false }) +
        drawLeaf(20, 6, -20, '#8aa87c', { lined: false, rib: false }),
    ),
});

/** The company's name over the doors. The last letter has slipped, and something green has taken its place. */
const drawGoldName = (): Drawing => ({
  width: 330,
  height: 90,
  detail: 1,
  content:
    words(140, 47, 'ZIDAVE', { size: 50, colour: '#7a6484', spacing: 5 }) +
    words(137, 44, 'ZIDAVE', { size: 50, colour: '#ecd2a0', spacing: 5 }) +
    placed(266, 56, words(0, 0, 'Z', { size: 50, colour: '#ecd2a0' }), { turn: 24 }) +
    [-40, 0, 40]
      .map((turn) => placed(262, 16, drawLeaf(20, 6, turn, '#8aa87c', { lined: false, rib: false })))
      .join(''),
});

/**
 * `satisfies` checks the entries but keeps their exact keys, and lab-hall.ts builds its type of
 * permitted sprite names from those. Renaming a key means renaming it in the background too.
 */
export const LAB_HALL_SET = {
  lobbyStrip: drawStrip(),
  fields: drawFields(),
  column: drawColumn(),
  crackA: drawCrack(5),
  crackB: drawCrack(12),
  slimeRunA: drawSlimeRun(2),
  slimeRunB: drawSlimeRun(7),
  brokenCeiling: drawBrokenCeiling(),
  rubble: drawRubble(),
  goldName: drawGoldName(),
} satisfies Record<string, Drawing>;
