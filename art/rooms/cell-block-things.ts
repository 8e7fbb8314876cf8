// The cell block: two cells, a banana tree that nobody planted, a mouse with manners.
import { LINE, lightOf, outlineOf, shadowOf } from '../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  inked,
  placed,
  stroked,
} from '../core/drawing.ts';
import { lerp, type Point, randomFrom } from '../core/geometry.ts';
import { bezier, ribbon } from '../core/paths.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawFigure } from '../figure/figure.ts';
import { pose } from '../figure/pose.ts';
import { BONE, drawBone } from '../foes/bones.ts';
import { drawCap } from '../foes/prison-guard.ts';
import { drawLeaf } from './foliage.ts';

/**
 * Builds the sprites of a cell block as SVG strings, with their sizes. Plants and bones are made
 * from curves or simple shapes around an origin and then placed, while the cell, bars, door and
 * archway are stacked from boxes and paths. Within a drawing the order of the joined strings is
 * the order of depth, so moving a term changes what covers what. Everything is drawn once, when
 * CELL_THINGS is built at load. Some sprites are made to fit together in the room: the hands
 * repeat the prisoner, and the door fills a gap beside the bars.
 */
const IRON = '#7f8aa0';

/** One long blade along a curve, torn between its ribs. */
export function drawBananaLeaf(curve: [Point, Point, Point, Point], width: number, colour: string): string {
  // The steps below count on exactly 20 points: t divides by 19, the ribs take points 2 to 17, and
  // point 10 stands for the middle.
  const spine = bezier(...curve, 20);
  const radii = spine.map((_, i) => {
    const t = i / 19;
    // The angle runs from 0.05π to 0.98π, so the sine stays positive; a negative one raised to 0.6
    // would give NaN. The blade starts at about a third of its width and ends at about a fifth.
    // Points 3, 8, 13 and 18 are drawn in to 84 percent, which makes the torn edge.
    return width * Math.sin(Math.PI * Math.min(1, t * 0.93 + 0.05)) ** 0.6 * (i % 5 === 3 ? 0.84 : 1);
  });
  const blade = ribbon(spine, radii);
  // Where the middle normal points down the page, the shadow belongs on the positive side,
  // otherwise on the negative one. So the underside is dark whichever way the curve runs.
  const dark = blade.normals[10][1] > 0 ? 1 : -1;
  // The slice drops the ends, where the blade is too narrow for ribs. Its index starts at 0 again,
  // hence the i + 2 for normals and radii.
  const ribs = spine.slice(2, 18).map(([x, y], i) => {
    const [nx, ny] = blade.normals[i + 2];
    const r = radii[i + 2] * 0.86;
    // Both ends are moved 7 units the same way along the blade, so a rib becomes a V with its
    // point on the middle line. At 0.86 of the radius it stops short of the edge.
    const end = (side: number) => `${x + nx * r * side + ny * 7} ${y + ny * r * side - nx * 7}`;
    return `M${end(-1)}L${x} ${y}L${end(1)}`;
  });
  const middle = spine.map(([x, y], i) => `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join('');
  return (
    inked(blade.outline, colour, 2.2, outlineOf(colour)) +
    filled(blade.band(dark * 0.04, dark * 0.96), shadowOf(colour, 0.28)) +
    stroked(ribs.join(''), shadowOf(colour, 0.34), 1.6, 0.55) +
    stroked(middle, lightOf(colour, 0.5), 3)
  );
}

/**
 * Four curve points, then width and colour. The order matters: drawBananaTree puts the first two
 * leaves behind the trunk and the others before it.
 */
const LEAVES: [Point, Point, Point, Point, number, string][] = [
  [[104, 130], [120, 40], [190, 10], [214, 96], 22, '#3f7f58'],
  [[96, 130], [70, 30], [10, 6], [-26, 84], 24, '#3f7f58'],
  [[102, 126], [130, 60], [176, 70], [206, 178], 20, '#4f9a55'],
  [[98, 128], [86, 40], [60, -10], [36, -46], 20, '#5fa85a'],
  [[100, 126], [110, 40], [130, -10], [166, -40], 19, '#5fa85a'],
];

/** It came up through the floor. The cap of somebody who shook it hangs in its leaves. */
function drawBananaTree(): Drawing {
  // Runs from the floor up to the crown, so low indices are the thick end: the radius falls from
  // 27 to 14.
  const trunk: Point[] = bezier([104, 408], [92, 320], [116, 230], [100, 118], 16);
  const body = ribbon(
    trunk,
    trunk.map((_, i) => lerp(27, 14, i / 15)),
  );
  const rings = [0, 1, 2, 3, 4, 5].map((i) => {
    // Takes points 2, 4, 6, 8, 10 and 12, which leaves the foot to the slabs and the top to the
    // leaves.
    const [x, y] = trunk[2 + i * 2];
    // Kept close to the trunk's own radius so that the rings end near its edge: at point 2 it is
    // 24.5 against 25.3. Whoever changes the trunk's radii must change these too.
    const r = lerp(26, 15, (2 + i * 2) / 15);
    return stroked(`M${x - r} ${y + 6}Q${x} ${y + 16} ${x + r} ${y - 8}`, '#4d5a3c', 2.6);
  });
  const slabs =
    furniture('M34 432L66 414L92 424L84 440L44 444Z', '#7d8496', 2) +
    furniture('M112 426L140 412L178 428L166 442L118 444Z', '#8a91a3', 2) +
    furniture('M72 432L96 424L126 427L136 440L100 446L70 443Z', '#959cae', 2) +
    stroked('M30 436L8 430L-6 438M176 434L200 428L214 436M84 442L72 452', '#3a4258', 3);
  const green = '#86a058';
  // The inner shift by 40 and 70 brings leaves with negative coordinates into the picture: the tip
  // at (-26, 84) comes to (14, 154).
  return {
    width: 340,
    height: 520,
    content: placed(
      40,
      70,
      placed(104, 440, contactShadow(86)) +
        stroked('M100 136C84 88 40 90 27 126', LINE, 15) +
        stroked('M100 136C84 88 40 90 27 126', '#7f9a4a', 9) +
        LEAVES.slice(0, 2)
          .map(([a, b, c, d, width, colour]) => drawBananaLeaf([a, b, c, d], width, colour))
          .join('') +
        inked(body.outline, green, 2.6, outlineOf(green)) +
        filled(body.band(0.96, 0.25), shadowOf(green, 0.38)) +
        filled(body.band(-0.5, -0.78), lightOf(green, 0.4), 0.7) +
        rings.join('') +
        slabs +
        LEAVES.slice(2)
          .map(([a, b, c, d, width, colour]) => drawBananaLeaf([a, b, c, d], width, colour))
          .join('') +
        placed(196, 92, drawCap(), { turn: 22, scale: 0.86 }),
    ),
  };
}

/** Three hands of bananas, far too yellow for this place. Hangs from its top right corner. */
function drawBananaBunch(): Drawing {
  const yellow = '#ffd23f';
  // The sign of lean sets the side to which the fruit bends, and its size how far. The curve
  // swings out to 1.5 times lean and comes back to 0.9; with lean 0 it hangs straight.
  const fruit = (x: number, y: number, lean: number) => {
    const spine = bezier(
      [x, y],
      [x + lean * 0.9, y + 6],
      [x + lean * 1.5, y + 26],
      [x + lean * 0.9, y + 44],
      9,
    );
    // The sine is cut off at both ends, so the fruit is blunt: about 4.9 at the top, 8.4 at its
    // thickest and 3.6 at the tip.
    const body = ribbon(
      spine,
      spine.map((_, i) => 8.4 * Math.sin(Math.PI * lerp(0.2, 0.86, i / 8))),
    );
    const [tipX, tipY] = spine[8];
    return (
      inked(body.outline, yellow, 2.4) +
      filled(body.band(lean > 0 ? 0.95 : 0.95, 0.2), '#d9962e') +
      circle(tipX, tipY, 2.4, '#6d4a30')
    );
  };
  // The lowest hand comes first, so that the higher ones hang over it, and in a hand the outer
  // fruits come before the middle one. Higher tiers lean less: a lean of 30 stays 30 in the lowest
  // and becomes 22.8 in the highest.
  const tiers = [92, 62, 32].map((y, tier) =>
    [-30, 30, -17, 17, 0]
      .map((lean) => fruit(60 + lean * 0.5, y - Math.abs(lean) * 0.2, lean * (1 - tier * 0.12)))
      .join(''),
  );
  const stalk = 'M108 4C90 4 66 10 60 34L60 112';
  return {
    width: 120,
    height: 170,
    content:
      stroked(stalk, LINE, 13) +
      stroked(stalk, '#7f9a4a', 8) +
      tiers.join('') +
      inked('M60 132C72 140 70 156 60 164C50 156 48 140 60 132Z', '#8a3f5f', 2.4),
  };
}

/** The leaf that reaches through the bars of the first cell. */
function drawLongLeaf(): Drawing {
  // The curve starts at the right, so the narrower end of the blade, at its last point, lies at
  // the lower left.
  return {
    width: 510,
    height: 220,
    content: drawBananaLeaf(
      [
        [504, 60],
        [380, -30],
        [160, 10],
        [10, 200],
      ],
      34,
      '#4f9a55',
    ),
  };
}

/** Inside of Zuro's cell: poor, and tidier than any office upstairs. */
function drawCellInside(): Drawing {
  // The stones take their numbers from this one sequence, first the tone, then the opacity. One
  // more draw in between would change the stones after it.
  const random = randomFrom(4);
  const back: [number, string][] = [
    [0, '#566079'],
    [0.5, '#8b8f9f'],
    [1, '#a9a09c'],
  ];
  // Seven columns by five rows. Shifted rows reach x = 510, past the wall's edge at 480, which is
  // why they are drawn inside a clip path.
  const stones = Array.from({ length: 35 }, (_, i) => {
    const [column, row] = [i % 7, Math.floor(i / 7)];
    return box(
      50 + column * 62 + (row % 2) * 30,
      30 + row * 58,
      58,
      54,
      random() > 0.5 ? '#fff0d0' : '#1c2740',
      { radius: 6, opacity: 0.06 + random() * 0.07 },
    );
  });
  // The index is split into two blocks of three rows with ten strokes each. Number 47 is in the
  // second block, second row, eighth place: x = 62 + 63 + 104 = 229, y = 111.
  const bolts = Array.from({ length: 60 }, (_, i) =>
    box(62 + (i % 10) * 9 + Math.floor(i / 30) * 104, 96 + (Math.floor(i / 10) % 3) * 15, 3, 10, '#e9e2d0', {
      opacity: 0.7,
    }),
  );
  // Half the size is taken off the height, so the circles stand on one line at y = 396 however
  // large they are: the first has its centre at 387 and a radius of 9.
  const row = [18, 16, 14, 12, 10, 8, 6].map((size, i) =>
    circle(322 + i * 24, 396 - size / 2, size / 2, '#b3a690', '#4a4450', 1.6),
  );
  return {
    width: 520,
    height: 430,
    content:
      `<defs>${gradient('back', back)}</defs>` +
      box(0, 0, 520, 430, '#3a445c') +
      box(40, 16, 440, 346, 'url(#back)') +
      `<clipPath id="b"><rect x="40" y="16" width="440" height="346"/></clipPath>` +
      `<g clip-path="url(#b)">${stones.join('')}</g>` +
      bolts.join('') +
      box(212, 40, 84, 54, '#2a3348', { radius: 4 }) +
      box(216, 44, 76, 46, '#bcd6d0') +
      [230, 250, 270].map((x) => box(x, 44, 6, 46, '#3a445c')).join('') +
      filled('M0 430L40 362L480 362L520 430Z', '#8a8790') +
      filled('M216 362L292 362L330 430L150 430Z', '#fff0c4', 0.22) +
      furniture('M54 376L176 376L184 400L46 400Z', '#b7a78c', 2) +
      furniture('M56 366L96 366L98 380L54 380Z', '#d9cfb8', 1.8) +
      row.join(''),
  };
}

/** Stone frame and bars. All of them have been wiped. */
function drawBars(): Drawing {
  // The last bar ends at x = 338, though the frame goes on to 506. The room puts the door into
  // this gap, at 1710 - 1340 = 370, so the number of bars and the door's place belong together.
  const bars = Array.from({ length: 7 }, (_, i) => 26 + i * 50).map(
    (x) =>
      box(x, 10, 12, 412, IRON, { radius: 3, line: '#2b3347', width: 2.5 }) +
      box(x + 1.5, 12, 4, 408, shadowOf(IRON, 0.36)) +
      box(x + 8, 12, 2, 408, lightOf(IRON, 0.6)),
  );
  const cross = (y: number) =>
    box(10, y, 500, 11, IRON, { radius: 2, line: '#2b3347', width: 2.5 }) +
    box(12, y + 1.5, 496, 2.5, lightOf(IRON, 0.4));
  // The frame follows the bars because it hides their ends: they run from 10 to 422, under the top
  // beam and the sill. The cross bar ends at 123, just above the door, which begins at 126 in this
  // drawing's units.
  return {
    width: 520,
    height: 430,
    content:
      bars.join('') +
      cross(112) +
      box(-4, -4, 528, 18, '#7d879b') +
      box(-4, 10, 528, 5, '#2b3347', { opacity: 0.5 }) +
      box(-4, -4, 18, 438, '#7d879b') +
      box(10, 10, 4, 424, '#2b3347', { opacity: 0.4 }) +
      box(506, -4, 18, 438, '#8a94a8') +
      box(0, 420, 520, 12, '#5b6379'),
  };
}

/** A barred door; its lock is older than the building. Zuro has tied a bow around it. */
function drawCellDoor(): Drawing {
  const bar = (x: number) =>
    box(x, 8, 12, 288, IRON, { radius: 3, line: '#2b3347', width: 2.5 }) +
    box(x + 1.5, 10, 4, 284, shadowOf(IRON, 0.36)) +
    box(x + 8, 10, 2, 284, lightOf(IRON, 0.6));
  const rust = '#9a6448';
  // The bars come first, as the rusty frame covers both their ends; lock and bow lie on top. The
  // ribbon's tails are stroked twice, wide and dark, then narrow and pink, which leaves a dark
  // edge.
  return {
    width: 130,
    height: 304,
    content:
      [24, 50, 76].map(bar).join('') +
      box(4, 4, 112, 14, rust, { radius: 3, line: outlineOf(rust), width: 2.5 }) +
      box(4, 284, 112, 14, rust, { radius: 3, line: outlineOf(rust), width: 2.5 }) +
      box(4, 4, 14, 294, rust, { radius: 3, line: outlineOf(rust), width: 2.5 }) +
      box(102, 4, 14, 294, rust, { radius: 3, line: outlineOf(rust), width: 2.5 }) +
      box(5.5, 18, 5, 266, shadowOf(rust, 0.4)) +
      furniture('M84 126L124 126L124 178L84 178Z', '#b9833f', 2.4) +
      filled('M84 126L97 126L97 178L84 178Z', '#7a4f34') +
      circle(106, 146, 5.5, '#2b2430') +
      filled('M104 148L108 148L110 164L102 164Z', '#2b2430') +
      inked(
        `M104 122C92 108 80 112 84 122C86 130 96 128 104 122C112 128 124 130 125 121
        C126 111 114 108 104 122Z`,
        '#d98a9a',
        2,
      ) +
      stroked('M102 124L94 138M106 124L114 137', '#2b2430', 7) +
      stroked('M102 124L94 138M106 124L114 137', '#d98a9a', 3.6) +
      circle(104, 122, 4, '#b5647c', '#2b2430', 1.8),
  };
}

/** Cold light, and far away a red dot that looks for somebody. */
function drawArchway(): Drawing {
  const cold: [number, string][] = [
    [0, '#5f86a3'],
    [0.6, '#bfe0e6'],
    [1, '#e4f4f0'],
  ];
  const opening = 'M22 362L22 110C22 40 60 14 100 14C140 14 178 40 178 110L178 362Z';
  // A stone is drawn 80 to 104 units above the origin and then turned around the arch's centre at
  // (100, 110). The turns go from -88 to 88 in steps of 22, so stone 4 stands upright at the top.
  const stones = Array.from({ length: 9 }, (_, i) =>
    placed(
      100,
      110,
      box(-15, -104, 30, 24, i % 2 ? '#8a94a8' : '#7a849a', { radius: 3, line: '#4a556e', width: 2 }),
      { turn: -88 + i * 22 },
    ),
  );
  // Five stones of 48 in steps of 50 reach from 112 to 360, from the spring of the arch to the
  // floor line at 362.
  const post = (x: number) =>
    [0, 1, 2, 3, 4]
      .map((i) =>
        box(x, 112 + i * 50, 26, 48, i % 2 ? '#7a849a' : '#8a94a8', { radius: 3, line: '#4a556e', width: 2 }),
      )
      .join('');
  // The fills refer to the gradients by name, so a name changed in the defs must be changed in its
  // url as well.
  return {
    width: 200,
    height: 420,
    content:
      `<defs>${gradient('cold', cold)}${glow('dot', [
        [0, '#ff5a45', 0.9],
        [0.3, '#ff5a45', 0.4],
        [1, '#ff5a45', 0],
      ])}${gradient('spill', [
        [0, '#d5eef0', 0.6],
        [1, '#d5eef0', 0],
      ])}</defs>` +
      filled(opening, 'url(#cold)') +
      filled('M60 362L60 150C60 116 80 104 100 104C120 104 140 116 140 150L140 362Z', '#9cc3d0', 0.6) +
      filled('M22 362L60 300L140 300L178 362Z', '#7fa3b3', 0.6) +
      ellipse(122, 122, 26, 26, 'url(#dot)') +
      circle(122, 122, 4.5, '#ff5a45') +
      post(0) +
      post(174) +
      stones.join('') +
      filled('M22 362L178 362L200 414L0 414Z', 'url(#spill)'),
  };
}

/** Since Zuro tidied it up, sorted by size at one corner. */
function drawBoneHeap(): Drawing {
  const random = randomFrom(9);
  // The bone reaches as far to the left of its origin as to the right, so length is half of what
  // is seen, and it turns around its middle.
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
  const pile = Array.from({ length: 46 }, (_, i) => {
    const y = 206 - Math.floor(i / 9) * 30 - random() * 10;
    // Makes the heap narrower towards the top: at y = 206 a bone may lie up to 93 units from the
    // middle, at y = 56 only 18. With nine bones to a layer, the last of the 46 lies alone in the
    // sixth.
    const half = (y - 20) * 0.5;
    return bone(96 + (random() * 2 - 1) * half, y, 14 + random() * 12, random() * 180);
  });
  // The longest bone lies at the bottom. Half lengths fall from 22 to 8 while the rows climb from
  // 210 to 162.
  const sorted = [0, 1, 2, 3, 4].map((i) => bone(176, 210 - i * 12, 22 - i * 3.5, 0));
  // The plain grey shape under the pile closes the gaps between the bones. The skulls come after
  // the pile so that no loose bone crosses a face.
  const heap =
    placed(100, 216, contactShadow(100)) +
    filled('M10 214L60 80L100 40L140 84L180 214Z', '#6a6a7c') +
    pile.join('') +
    skull(66, 176, -14) +
    skull(120, 140, 12) +
    skull(92, 86, -6, 0.94) +
    skull(36, 202, 20, 0.8) +
    sorted.join('');
  return { width: 250, height: 240, content: placed(26, 0, heap) };
}

/** Small, grey, and dressed for dinner. */
function drawMouse(): Drawing {
  const grey = '#a3a6b3';
  return {
    width: 80,
    height: 50,
    content:
      ellipse(30, 34, 26, 18, '#232a3a') +
      inked('M22 46C20 30 30 22 44 24C56 26 66 34 70 40C66 46 50 48 40 48Z', grey, 2.4) +
      filled('M22 46C20 30 30 22 38 23C30 30 30 42 36 48Z', shadowOf(grey, 0.34)) +
      circle(38, 22, 8.5, '#c3a3ac', LINE, 2.4) +
      circle(53, 33, 2.8, LINE) +
      circle(70, 40, 2.6, '#d98a9a', LINE, 1.4) +
      stroked('M62 42L76 46M62 40L78 38', LINE, 1.4) +
      placed(44, 46, drawLeaf(16, 7, 200, '#7fbc55') + drawLeaf(14, 6, 150, '#5fa348')),
  };
}

const ZURO_SCALE = 0.94;

/** At his bars, both hands around the iron. */
const PLEADING = pose({
  hip: { x: -4, y: 4 },
  lean: 2,
  bend: 1,
  head: 5,
  nearFoot: { x: -12 },
  farFoot: { x: 12 },
  nearArm: { upper: 24, fore: 92, hand: 'fist' },
  farArm: { upper: 6, fore: 138, hand: 'fist' },
  face: { eyes: 1.1, look: { x: 1.1, y: 0.1 }, brow: { tilt: -20, raise: 4 }, mouth: 'frown', turn: 0.35 },
  hair: { x: 2 },
});

function drawZuro(): Drawing {
  // The figure's origin is set 4 units above the lower edge. Moving or scaling it also moves the
  // hands, and the clip rectangle in drawZuroHands has to follow.
  const figure = placed(100, 316, drawFigure(PLEADING, { costume: 'zuro', shadow: false }), {
    mirror: true,
    scale: ZURO_SCALE,
  });
  return { width: 200, height: 320, content: figure };
}

/** The same drawing again, cut down to his hands: they lie before the bars. */
function drawZuroHands(): Drawing {
  const clip = '<clipPath id="h"><rect x="36" y="142" width="34" height="60"/></clipPath>';
  // Size and content are those of drawZuro, so both sprites must stand at the same place in the
  // room, with the bars between them.
  return { width: 200, height: 320, content: `${clip}<g clip-path="url(#h)">${drawZuro().content}</g>` };
}

/**
 * The keys are the sprite names that the room's placements use. With satisfies, the compiler
 * checks the drawings and still knows the exact keys, from which a type of names can be made.
 */
export const CELL_THINGS = {
  bananaTree: drawBananaTree(),
  bananaBunch: drawBananaBunch(),
  longLeaf: drawLongLeaf(),
  cellInside: drawCellInside(),
  bars: drawBars(),
  cellDoor: drawCellDoor(),
  archway: drawArchway(),
  boneHeap: drawBoneHeap(),
  mouse: drawMouse(),
  zuro: drawZuro(),
  zuroHands: drawZuroHands(),
} satisfies Record<string, Drawing>;
