// The ward of chapter 2: soft blue light, drawn blinds, wallpaper that has grown since yesterday.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { blurred, box, filled, gradient, placed, type Stops, stroked } from '../../core/drawing.ts';
import { randomFrom, rotation } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBiter, drawJaws, drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';

const WALL = '#e3ecdf';
const LOWER = '#a8c9c4';
const FLOOR = '#93a7a6';
/**
 * Shared by the strip and the wall edge, so the rail carries on at the same height where the wall
 * ends.
 */
const RAIL = 420;
const FOOT = 574;

/** Wall, rail, boards, skirting and floor. */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#6d9fae'],
      [
        92,
        [
          [0, '#a3cbd0'],
          [0.35, '#c6dfdc'],
          [1, lightOf(WALL, 0.1)],
        ],
      ],
      [RAIL, LOWER],
      [
        FOOT,
        [
          [0, lightOf(FLOOR, 0.3)],
          [0.3, FLOOR],
          [1, shadowOf(FLOOR, 0.45)],
        ],
      ],
    ],
    [
      [92, 8, '#e9f3ec'],
      [100, 5, '#4d7f8e', 0.35],
      [RAIL, 8, '#f7f5e9'],
      [RAIL + 8, 4, shadowOf(LOWER, 0.25), 0.7],
      [FOOT - 18, 18, '#6c979a'],
      [FOOT - 18, 3, '#b5d3cf'],
      [FOOT, 5, '#45606a', 0.4],
      [600, 1.5, '#f4ffe8', 0.3],
      [646, 2.5, '#f4ffe8', 0.22],
    ],
  );

/**
 * The colour of the print at rest. Growing twigs are mixed from here towards a stronger green.
 */
const PRINT = mix(WALL, '#5fa08c', 0.42);

/** One twig of the print; the wilder it is, the more its tip looks like a mouth. */
function drawTwig(size: number, lean: number, colour: string, toothed: boolean): string {
  // Lengths and widths both follow `size`, so a twig keeps its proportions as it grows.
  const leaf = (angle: number, share: number) =>
    drawLeaf(size * share, size * 0.28, angle + lean, colour, { lined: false, rib: false });
  // Turns a point straight above the foot by the twig's lean. The middle leaf is 1.2 sizes long
  // and this point lies at 1.15, so the mouth sits just short of the tip: at size 20 and no lean,
  // 23 px up on a leaf of 24.
  const [tipX, tipY] = rotation(lean)(0, -size * 1.15);
  const mouth = toothed ? placed(tipX, tipY, drawJaws(colour), { scale: size * 0.009, turn: lean }) : '';
  // The stalk ignores the lean and hangs straight down. The mouth comes last so that no leaf
  // covers it.
  return leaf(-46, 1) + leaf(46, 1) + leaf(0, 1.2) + stroked('M0 0L0 14', colour, 2) + mouth;
}

/** `growth` 0 is the pattern as it was hung; at 1 the twigs reach for each other. */
function drawWallpaper(growth: number, seed: number): Drawing {
  // Two numbers are taken per twig, first for growth and then for lean. A change in that order
  // redraws the whole paper.
  const random = randomFrom(seed);
  let print = '';
  for (let row = 0; row < 5; row++) {
    for (let column = 0; column < 5; column++) {
      // The first and last columns and the top row count as border; the bottom row does not.
      const atBorder = column === 0 || column === 4 || row === 0;
      // Each twig grows by 0.4 to 1.3 times the panel's growth, and border twigs by 0.4 of that.
      // At growth 0.9 a border twig reaches at most 0.47, below the 0.7 a mouth needs, so mouths
      // appear in the inner twelve alone.
      const own = growth * (0.4 + random() * 0.9) * (atBorder ? 0.4 : 1);
      // Inner twigs lean up to 30 degrees either way at full growth, border twigs up to 5.
      const lean = (random() - 0.5) * (atBorder ? 10 : 60) * growth;
      const twig = drawTwig(14 + own * 24, lean, mix(PRINT, '#3f8a76', own * 0.3), own > 0.7);
      // Even rows move 8 px left and odd rows 8 px right, which staggers the print by 16 px.
      print += placed(32 + column * 64 + (row % 2 ? 8 : -8), 62 + row * 56, twig);
    }
  }
  // There is no seam at x 320: the first seam of a panel set alongside closes the last board.
  const boards = [0, 80, 160, 240].map((x) => box(x, 332, 2, 124, '#7fa9a8', { opacity: 0.5 }));
  // The opacity belongs to the whole group. Set on single leaves, it would darken every spot where
  // two of them overlap.
  return {
    width: 320,
    height: 474,
    detail: 0.75,
    content: `<g opacity="0.52">${print}</g>${boards.join('')}`,
  };
}

/** Drawn blinds. The shadows on them are only the garden. Probably. */
function drawBlinds(): Drawing {
  // Eleven slats at steps of 15, each 12 px of light and 2.5 px of shade. The last shade ends at
  // 178.5, just inside the opening, which ends at 180. The fill refers to the gradient defined in
  // the returned content, so the two ids must agree.
  const slats = Array.from(
    { length: 11 },
    (_, i) =>
      box(14, 14 + i * 15, 252, 12, 'url(#slat)') +
      box(14, 26 + i * 15, 252, 2.5, '#6fa0a6', { opacity: 0.55 }),
  );
  const shadow = '#4f9088';
  // They stand at y 190, below the opening, and the clip hides their feet.
  const visitors =
    placed(70, 190, drawBiter(120, 26, shadow, 14, 0.66)) +
    placed(196, 190, drawBiter(86, -22, shadow, -20, 0.5)) +
    placed(240, 190, drawBiter(140, -16, shadow, -8, 0.4));
  const slat: Stops = [
    [0, '#f4ffe2'],
    [1, '#d5ecd4'],
  ];
  // The visitors are painted over the slats, since their shadows fall on the blind. The cord
  // follows and stays clear of them.
  return {
    width: 280,
    height: 206,
    content:
      `<defs>${gradient('slat', slat)}</defs>` +
      `<clipPath id="g"><rect x="14" y="14" width="252" height="166"/></clipPath>` +
      box(0, 0, 280, 194, '#f7f5e9', { radius: 4 }) +
      box(0, 0, 5, 194, '#b9c9c2', { radius: 2 }) +
      box(14, 14, 252, 166, '#8fc7cf') +
      slats.join('') +
      `<g clip-path="url(#g)" opacity="0.42">${blurred('s', 2.2, visitors)}</g>` +
      stroked('M252 14L252 150', '#f7f5e9', 2.5) +
      box(-2, 192, 284, 8, lightOf(WALL, 0.4)) +
      box(-2, 200, 284, 4, '#9fbdb8'),
  };
}

/** A gathered curtain that hangs from the rail between two beds. */
function drawCurtain(): Drawing {
  const blue = '#7fb4c6';
  // Each fold is 13 px wide at the top and 16 at the hem, while the step is 13. Every fold after
  // the first therefore laps over the one before, which makes the cloth look gathered.
  const folds = [0, 1, 2, 3].map((i) => {
    const x = 4 + i * 13;
    return (
      filled(`M${x} 8L${x + 13} 8L${x + 15} 372C${x + 10} 380 ${x + 4} 380 ${x - 1} 372Z`, blue) +
      filled(`M${x} 8L${x + 5} 8L${x + 4} 376L${x - 1} 372Z`, shadowOf(blue, 0.22)) +
      box(x + 9, 10, 2, 362, lightOf(blue, 0.5), { opacity: 0.5 })
    );
  });
  return { width: 64, height: 384, content: folds.join('') + box(0, 200, 60, 9, '#f4f1e6', { radius: 4 }) };
}

/**
 * Each stripe runs the full width and nothing changes from left to right, so the piece can be
 * stretched to any length.
 */
const drawCurtainRail = (): Drawing => ({
  width: 8,
  height: 12,
  content:
    box(0, 0, 8, 5, '#eef5ee') + box(0, 5, 8, 3, '#6f9aa4') + box(0, 8, 8, 4, '#45606a', { opacity: 0.14 }),
});

/** The next patient has been ready since this morning, with a blanket over his knees. He has no knees. */
function drawWheelchair(): Drawing {
  const [steel, cloth] = ['#7ba3ab', '#5f8f9c'];
  // The arc stops 0.1 px short of its start. An SVG arc whose two ends coincide is not drawn at
  // all.
  const wheel = (x: number, y: number, r: number, width: number) =>
    stroked(`M${x} ${y - r}A${r} ${r} 0 1 1 ${x - 0.1} ${y - r}`, '#4f7a86', width);
  // Each line passes through the hub at (78, 152), so six lines make twelve spokes. They end at
  // 50, at the inner edge of the rim. The hub is repeated in the wheel's own call and has to move
  // with it.
  const spokes = [0, 1, 2, 3, 4, 5].map((i) => {
    const [x, y] = rotation(i * 30)(0, 50);
    return `M${78 - x} ${152 - y}L${78 + x} ${152 + y}`;
  });
  // Pairs of turn and length, longest near the middle. All leaves grow from one point that the
  // blanket later covers.
  const patient = [
    [-52, 86],
    [-24, 108],
    [4, 122],
    [30, 104],
    [56, 82],
  ].map(([turn, length], i) =>
    placed(96, 92, drawLeaf(length, 20, turn, ['#6fa58c', '#86b898'][i % 2], { lined: false })),
  );
  // The shift of 36 makes room at the top: the longest leaf reaches about y -30 and ends up near
  // 6.
  return {
    width: 210,
    height: 250,
    content: placed(
      0,
      36,
      filled('M16 208L196 208L180 214L30 214Z', '#45606a', 0.25) +
        patient.join('') +
        stroked('M46 34L24 34M48 34L58 122L150 122L168 182L194 182', steel, 9) +
        filled('M46 48L62 46L72 118L58 122Z', cloth) +
        filled('M62 102C84 84 128 84 150 102L160 152C130 164 92 162 72 148Z', '#e9dcc0') +
        filled('M62 102C70 94 80 90 88 89L96 158C86 156 78 152 72 148Z', '#c9b9a0') +
        stroked('M74 120L152 122M78 136L156 140', '#d98a7a', 4, 0.7) +
        stroked(spokes.join(''), '#8fb4ba', 2) +
        wheel(78, 152, 54, 7) +
        wheel(166, 192, 14, 6) +
        filled('M72 146L84 146L84 158L72 158Z', '#4f7a86'),
    ),
  };
}

/** The doctor's shadow. It is taller than she is, and it is hungry. */
function drawDoctorShadow(): Drawing {
  // Its foot is set at y 398, just above the lower edge of the 400 px drawing.
  const shape = drawBiter(300, -26, '#2f5d68', -14, 1.5);
  return { width: 240, height: 400, detail: 0.5, content: blurred('soft', 1.6, placed(140, 398, shape)) };
}

/** Where the wall to the office ends. Behind it begins what the visitors see. */
const drawWallEdge = (): Drawing => ({
  width: 40,
  height: 720,
  detail: 1,
  content:
    `<defs>${gradient(
      'e',
      [
        [0, '#5d8794'],
        [0.7, '#9fc3c6'],
        [1, '#dcebe4'],
      ],
      'right',
    )}</defs>` +
    box(0, 0, 40, 720, 'url(#e)') +
    box(34, 0, 6, 720, '#f4f8ee') +
    box(0, RAIL - 2, 40, 12, '#f7f5e9') +
    box(0, RAIL + 10, 40, 4, '#4d7f8e', { opacity: 0.4 }) +
    filled('M0 632L40 596L40 640L0 690Z', '#5f8a90') +
    filled('M0 632L40 596L40 601L0 637Z', '#b5d3cf') +
    box(0, 0, 26, 720, '#10283a', { opacity: 0.22 }),
});

/** A trolley close to the eye: only its edge and two bottles. */
function drawFrontTrolley(): Drawing {
  const dark = '#183b48';
  // Both bottles are one path. They reach down to 108 while the tray starts at 106, so no gap
  // opens between them.
  const bottles = filled(
    `M34 108L34 60L42 52L42 34L58 34L58 52L66 60L66 108ZM84 108L84 76C84 70 112 70 112 76
    L112 108Z`,
    dark,
  );
  // The leaf starts inside the neck of the first bottle and is painted before it, so the glass
  // hides its foot.
  const leaf = placed(50, 36, drawLeaf(44, 11, 24, '#1f4a4c', { lined: false, rib: false }));
  // Tray and lower bar begin at x -30 and the post runs past the bottom, so the trolley seems to
  // continue outside the picture.
  const frame = box(-30, 106, 186, 14, dark) + box(132, 106, 12, 230, dark) + box(-30, 210, 170, 9, dark);
  // One blur over all the parts together; blurred singly, they would show soft seams where they
  // touch.
  return {
    width: 220,
    height: 300,
    detail: 0.5,
    content: blurred('soft', 3.6, placed(0, 52, leaf + bottles + frame)),
  };
}

/**
 * The three papers differ in growth and seed. At 0.05 no twig can grow a mouth, at 0.6 roughly one
 * inner twig in seven does, and at 0.9 more than half.
 */
export const WARD_SET = {
  wardStrip: drawStrip(),
  paperNew: drawWallpaper(0.05, 4),
  paperGrown: drawWallpaper(0.6, 9),
  paperWild: drawWallpaper(0.9, 15),
  blinds: drawBlinds(),
  curtain: drawCurtain(),
  curtainRail: drawCurtainRail(),
  wheelchair: drawWheelchair(),
  doctorShadow: drawDoctorShadow(),
  wallEdge: drawWallEdge(),
  frontTrolley: drawFrontTrolley(),
} satisfies Record<string, Drawing>;
