// What stands and hangs in the old library. Origin: top left of each thing's box.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * OAK is for boards and edges, DARK_OAK for carcasses, rungs and feet. Shadows and outlines are
 * derived from both.
 */
const OAK = '#a06a44';
const DARK_OAK = '#7a4c3c';
const GOLD = '#e0b458';
/**
 * The colours drawBooks uses unless it is given others. A book picks by position, so a new entry
 * or another order recolours the rows that use this list.
 */
const LEATHER = ['#a83f4c', '#4f7f5c', '#c98a44', '#5f5a94', '#8a4f6a', '#3f7f88', '#d9b98a'];

// The four mirrors

const INK = '#4a3450';

/** Icons within 60 x 60 around 0,0, in one colour. */
const ICONS = {
  // Five petals, 36 degrees apart, turn about 0,6, where the stem begins. The middle one reaches
  // up to -28 and the stem down to 28.
  flower: (colour: string) =>
    [-72, -36, 0, 36, 72]
      .map((turn) => placed(0, 6, filled('M0 0C-13 -12 -10 -26 0 -34C10 -26 13 -12 0 0Z', colour), { turn }))
      .join('') + stroked('M0 6L0 28M0 22C-8 22 -14 18 -17 12M0 22C8 22 14 18 17 12', colour, 4.6),
  // The crescent stands in a ring of 14 short rays. Each ray begins with its own M, so they can be
  // joined into one path.
  moon: (colour: string) =>
    filled('M8 -20C-12 -18 -20 -4 -14 10C-8 22 8 24 17 14C4 14 -4 4 -2 -6C-1 -13 3 -18 8 -20Z', colour) +
    stroked(
      Array.from({ length: 14 }, (_, i) => {
        const angle = (i / 14) * 2 * Math.PI;
        const at = (radius: number) =>
          `${round(Math.cos(angle) * radius)} ${round(Math.sin(angle) * radius)}`;
        // Rays run from 27 to 32, but the remainder is 0 for i = 0 and i = 7, and those two, at
        // the far right and far left, reach 35.
        return `M${at(27)}L${at(i % 7 ? 32 : 35)}`;
      }).join(''),
      colour,
      3.4,
    ),
  // Twelve rays, 30 degrees apart, long and short in turn. They begin at 17, which leaves a gap of
  // 4 around the disc.
  sun: (colour: string) =>
    circle(0, 0, 13, colour) +
    Array.from({ length: 12 }, (_, i) =>
      placed(0, 0, filled(`M-4.500 -17L0 ${i % 2 ? -28 : -33}L4.500 -17Z`, colour), { turn: i * 30 }),
    ).join(''),
  // A ringed planet above three small figures with feelers; each stands 3 lower than the one to
  // its left.
  visitors: (colour: string) =>
    circle(12, -14, 12, colour) +
    stroked('M-8 -6C-2 0 30 -16 32 -26', colour, 4) +
    [-24, -8, 8]
      .map((x, i) =>
        placed(
          x,
          12 + i * 3,
          ellipse(0, 0, 5.4, 6.4, colour) +
            stroked('M0 6L0 13M0 8L-5 12M0 8L5 12M0 13L-4 20M0 13L4 20M-2 -6L-5 -11M2 -6L5 -11', colour, 2.8),
        ),
      )
      .join(''),
} satisfies Record<string, (colour: string) => string>;

/**
 * Taken from the keys above, so a new icon becomes a valid name by being added there. This works
 * because satisfies keeps the keys exact.
 */
export type Icon = keyof typeof ICONS;

/**
 * One entry per state: the glass, the printed icon, and the light around the mirror, which
 * drawMirror paints only if shine is truthy.
 */
const MIRRORS = {
  unlit: { glass: '#c4cfd6', ink: INK, shine: '' },
  lit: { glass: '#ffe27a', ink: '#7a4a1c', shine: '#ffd24a' },
  red: { glass: '#ef6a62', ink: '#5a1228', shine: '#ff5a5a' },
};

/** Round wall mirror with a printed icon, 110 x 110. */
export function drawMirror(icon: Icon, state: keyof typeof MIRRORS): string {
  const { glass, ink, shine } = MIRRORS[state];
  // Sixteen beads on a radius of 47, in the gold between the glass at 41 and the rim at 52.
  const beads = Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * 2 * Math.PI;
    return circle(55 + Math.cos(angle) * 47, 55 + Math.sin(angle) * 47, 2.6, lightOf(GOLD, 0.5));
  });
  // The halo has radius 86 and so reaches 31 beyond the box of 110. It has to come first, behind
  // the gold. Its colour begins to fade at 0.4, about 34 from the centre, which the glass covers.
  return (
    (shine
      ? `<defs>${glow('shine', [
          [0.4, shine, 0.85],
          [1, shine, 0],
        ])}</defs>${circle(55, 55, 86, 'url(#shine)')}`
      : '') +
    circle(55, 55, 52, GOLD, outlineOf(GOLD), 2.6) +
    filled('M3 55A52 52 0 0 1 55 3A60 60 0 0 0 30 94A52 52 0 0 1 3 55Z', shadowOf(GOLD, 0.34)) +
    beads.join('') +
    circle(55, 55, 41, glass, outlineOf(GOLD), 2.4) +
    filled('M14 55A41 41 0 0 0 80 87A46 46 0 0 1 14 55Z', shadowOf(glass, 0.24)) +
    placed(55, 55, ICONS[icon](ink), { scale: 0.94 }) +
    stroked('M70 22C80 27 87 36 89 46', '#ffffff', 4.4, 0.85)
  );
}

// Furniture

interface Books {
  /**
   * Left and right limits of the row, in the same coordinates as y.
   */
  from: number;
  to: number;
  /** The board they stand on. */
  y: number;
  /**
   * The room above the board, not the size of a book: the books take between 0.68 and 0.98 of it.
   */
  height: number;
  /**
   * The same seed with the same limits and colours gives the same row, so neighbouring shelves
   * need different ones.
   */
  seed: number;
  colours?: string[];
}

/** A row with a gap, a leaning one, and one that lies. */
function drawBooks({ from, to, y, height, seed, colours = LEATHER }: Books): string {
  // Width, height, colour and the chance of lying are drawn for each step, and the chance of
  // leaning only for a book that stands. Another order or one more draw rearranges the rest of the
  // row.
  const random = randomFrom(seed);
  let row = '';
  let x = from;
  // Stops when 8 or less is left, since a standing book is meant to be at least 8 wide. This also
  // leaves the small gap at the end.
  while (x < to - 8) {
    // Between 8 and 17, but cut to what is left, so that no book passes the right limit.
    const width = Math.min(to - x, 8 + random() * 9);
    const tall = height * (0.68 + random() * 0.3);
    const colour = colours[Math.floor(random() * colours.length)];
    // About one time in eight two volumes lie on each other, the lower one 30 wide. They need more
    // than 34 of room and use up 35; without that room the step goes on as a standing book.
    if (random() > 0.88 && x + 34 < to) {
      const flat =
        linedBox(x + 2, y - 9, 30, 9, colour, 2) + linedBox(x + 5, y - 17, 24, 8, shadowOf(colour, 0.2), 2);
      row += flat;
      x += 35;
      continue;
    }
    // A leaning book needs 9 more than its width, and 8 of that is added to x afterwards, so that
    // its tilted top has space before the next one.
    const leans = random() > 0.86 && x + width + 9 < to;
    // The book is built upwards from 0,0, its lower left corner, because placed turns it about
    // that point and the corner stays on the board. It is 1 narrower than its share, which
    // separates it from its neighbour.
    const book =
      box(0, -tall, width - 1, tall, colour, { radius: 1.6, line: outlineOf(colour), width: 1.7 }) +
      box(0.8, -tall + 1, width * 0.3, tall - 2, shadowOf(colour, 0.28)) +
      box(1.6, -tall + 8, width - 4, 3, lightOf(GOLD, 0.3)) +
      (width > 12 ? box(2, -14, width - 5, 3, lightOf(GOLD, 0.3)) : '');
    row += placed(x, y, book, { turn: leans ? 9 : 0 });
    x += width + (leans ? 8 : 0);
  }
  return row;
}

interface Case {
  width: number;
  height: number;
  shelves: number;
  seed: number;
  /**
   * May be left out. The undefined is passed on to drawBooks, where the default LEATHER then
   * applies.
   */
  colours?: string[];
}

function drawCase({ width, height, shelves, seed, colours }: Case): string {
  // The shelves share the space between the top board and the plinth.
  const [top, foot] = [30, height - 24];
  const step = (foot - top) / shelves;
  const rows = Array.from({ length: shelves }, (_, i) => {
    // The upper edge of the board, which is 8 thick, so the last one ends exactly at foot. With
    // height 400 and five shelves a step is 69.2, and the boards lie at 91.2, 160.4 and so on down
    // to 368.
    const y = top + (i + 1) * step - 8;
    // From back to front: the dark niche, the shadow under the board above, the books, and their
    // own board. The books get step - 14 as height, 55.2 in the large case, so the tallest still
    // ends below the board above. The seed grows by 5 per shelf.
    return (
      box(13, y - step + 8, width - 26, step - 4, '#4a2c34') +
      box(13, y - step + 8, width - 26, 9, '#2c1826', { opacity: 0.6 }) +
      drawBooks({ from: 16, to: width - 16, y, height: step - 14, seed: seed + i * 5, colours }) +
      linedBox(11, y, width - 22, 8, OAK, 1)
    );
  });
  // Top board and plinth come after the rows and cover the edges of the carcass.
  return (
    contactShadow(width * 0.54, width / 2, height - 2) +
    linedBox(5, 18, width - 10, height - 24, DARK_OAK, 3) +
    box(7, 20, 7, height - 28, shadowOf(DARK_OAK, 0.3)) +
    rows.join('') +
    linedBox(0, 8, width, 17, OAK, 5) +
    box(4, 11, width - 8, 3, lightOf(OAK, 0.4), { radius: 1.5 }) +
    linedBox(2, height - 22, width - 4, 20, OAK, 3)
  );
}

/**
 * Spun from the corner at 0,0 to the right and down, so it belongs in an upper left corner; the
 * large bookcase hangs it at 14,32, under its top board.
 */
const web = stroked(
  'M0 0C18 4 30 14 34 34M0 0L22 26M0 14C8 14 14 12 18 8M0 24C12 24 22 18 28 12',
  '#f4ecec',
  1.6,
  0.75,
);

/** 170 x 400, dust, and a web that is older than the newest book. */
export const drawLargeBookcase = (): string =>
  drawCase({ width: 170, height: 400, shelves: 5, seed: 4 }) +
  placed(14, 32, web) +
  [28, 70, 118].map((x) => ellipse(x, 8, 22, 4, '#d9c9c0', 0.8)).join('') +
  placed(134, 8, drawLeaf(30, 8, 20, '#7f9f5a') + drawLeaf(24, 7, -24, '#7f9f5a'));

/** 140 x 300, old and new books. */
export const drawSmallBookcase = (): string =>
  drawCase({
    width: 140,
    height: 300,
    shelves: 4,
    seed: 41,
    colours: [...LEATHER, '#f2b632', '#3f9fc0', '#ef7a5a'],
  }) +
  linedBox(28, -12, 44, 10, '#c98a44', 2) +
  linedBox(32, -2, 38, 10, '#5f5a94', 2) +
  placed(
    104,
    8,
    linedBox(-9, -24, 18, 24, '#d9b98a', 3) +
      drawLeaf(22, 7, -20, '#6f9a4c') +
      drawLeaf(26, 7, 22, '#6f9a4c'),
  );

/** 160 x 370: two shelves on the wall, and a chair that leans below them. */
export function drawWallShelves(): string {
  const colours = ['#4f8a5c', '#a83f4c', '#6fa06a', '#c4545a'];
  // y is the upper edge of the board. The books stand on it, and the two brackets hang from its
  // lower edge at y + 11.
  const shelf = (y: number, seed: number) =>
    drawBooks({ from: 10, to: 150, y, height: 62, seed, colours }) +
    linedBox(0, y, 160, 11, OAK, 3) +
    [24, 128]
      .map((x) => furniture(`M${x} ${y + 11}L${x + 10} ${y + 11}L${x + 8} ${y + 28}Z`, '#5d6a80', 1.6))
      .join('');
  // Drawn around 0,0 on the floor between the legs, with everything above it negative. The turn of
  // -5 degrees therefore tips the chair to the left about its foot and not about a corner of its
  // box.
  const chair =
    linedBox(-32, -154, 8, 152, DARK_OAK, 3) +
    linedBox(22, -154, 8, 152, DARK_OAK, 3) +
    [-144, -124, -104].map((y) => linedBox(-30, y, 58, 9, OAK, 3)).join('') +
    furniture('M-38 -76L36 -76L42 -62L-42 -62Z', '#a83f4c', 2) +
    filled('M-38 -76L-16 -76L-18 -62L-42 -62Z', shadowOf('#a83f4c', 0.34)) +
    linedBox(-38, -62, 8, 62, OAK, 3) +
    linedBox(30, -62, 8, 62, OAK, 3) +
    linedBox(-34, -32, 68, 6, DARK_OAK, 2);
  // The chair is last, as it stands in front of the shelves.
  return shelf(76, 8) + shelf(172, 23) + contactShadow(54, 80, 368) + placed(82, 366, chair, { turn: -5 });
}

/** Its board in the upper half, 170 x 350. Somebody has drawn bottles until the chalk was used up. */
export function drawBlackboard(): string {
  const chalk = '#eaf2e4';
  // The bottle is scaled about its foot, so bottles of different size stand on one line at 152.
  // level is the height of the liquid before scaling: 20 at size 0.9 is drawn 18 above the foot. A
  // second stroke lies about 6 lower.
  const bottle = (x: number, size: number, level: number) =>
    placed(
      x,
      152,
      stroked(`M-5 -44L-5 -30C-5 -24 -13 -22 -13 -14L-13 0L13 0L13 -14C13 -22 5 -24 5 -30L5 -44Z`, chalk, 3) +
        stroked(`M-12 ${-level}L12 ${-level}M-9 ${-level + 6}L8 ${-level + 5}`, '#f2a86a', 3),
      { scale: size },
    );
  // The legs come first, and the board covers their upper part. On the board the faint white field
  // lies under the drawing like wiped chalk; then follow the open book, the arrow down, and the
  // bottles it points to. The ledge with the chalk closes the lower edge.
  return (
    contactShadow(80, 85, 348) +
    linedBox(16, 150, 10, 196, OAK, 3) +
    linedBox(144, 150, 10, 196, OAK, 3) +
    linedBox(14, 262, 142, 9, DARK_OAK, 3) +
    linedBox(4, 336, 36, 10, DARK_OAK, 4) +
    linedBox(130, 336, 36, 10, DARK_OAK, 4) +
    linedBox(0, 0, 170, 186, OAK, 5) +
    box(3, 3, 8, 180, shadowOf(OAK, 0.3), { radius: 3 }) +
    linedBox(11, 11, 148, 162, '#3f5f5c', 2) +
    filled('M16 60C60 40 100 70 154 40L154 84C110 104 60 76 16 100Z', '#ffffff', 0.07) +
    stroked(
      'M85 34C76 27 62 27 54 31L54 62C62 58 76 58 85 65C94 58 108 58 116 62L116 31C108 27 94 27 85 34L85 65',
      chalk,
      3,
    ) +
    stroked('M64 41L76 42M64 49L76 50M94 42L106 41M94 50L106 49', chalk, 2.2, 0.8) +
    stroked('M85 74L85 92M78 85L85 93L92 85', '#f2a86a', 3) +
    bottle(40, 0.82, 14) +
    bottle(72, 0.9, 20) +
    bottle(104, 0.82, 9) +
    bottle(134, 0.74, 24) +
    linedBox(30, 172, 110, 9, DARK_OAK, 2) +
    box(48, 167, 18, 6, chalk, { radius: 2 }) +
    box(72, 168, 9, 5, '#f2a86a', { radius: 2 })
  );
}

/** Low reading stool, 120 x 60. */
export const drawStool = (): string =>
  contactShadow(60, 60, 58) +
  linedBox(16, 16, 10, 42, DARK_OAK, 3) +
  linedBox(94, 16, 10, 42, DARK_OAK, 3) +
  linedBox(22, 36, 76, 7, DARK_OAK, 2) +
  furniture('M6 4L114 4C120 8 120 18 114 20L6 20C0 18 0 8 6 4Z', '#8a4f6a', 2) +
  filled('M6 4L36 4L30 20L6 20C0 18 0 8 6 4Z', shadowOf('#8a4f6a', 0.3)) +
  [30, 60, 90].map((x) => circle(x, 11, 2.6, GOLD)).join('');

// The window, 200 x 400

const ARCH = 'M10 390L10 130C10 74 52 36 100 6C148 36 190 74 190 130L190 390Z';
/**
 * The tone of the strips between the panes, used for the mosaic and for the altar in it.
 */
const LEAD = '#3a2a48';

/** An altar of coloured glass, with candles and a stone on a plate. */
const drawGlassAltar = (): string =>
  [42, 158]
    .map(
      (x) =>
        circle(x, 310, 15, '#f6d23c', LEAD, 2.4) +
        furniture(
          `M${x} 296C${x + 8} 308 ${x + 6} 318 ${x} 318C${x - 6} 318 ${x - 8} 308 ${x} 296Z`,
          '#f2934a',
          2,
        ) +
        furniture(`M${x - 7} 320L${x + 7} 320L${x + 7} 352L${x - 7} 352Z`, '#fff0cf', 2.4),
    )
    .join('') +
  furniture('M76 340C72 314 88 298 104 300C120 302 130 320 124 340Z', '#5fb4a4', 2.6) +
  stroked('M100 300L94 340M124 326L98 320', LEAD, 2.2) +
  furniture('M62 338L138 338L128 352L72 352Z', '#e9b94a', 2.6) +
  furniture('M20 352L180 352L172 390L28 390Z', '#c98aa8', 2.8) +
  stroked('M74 352L78 390M126 352L122 390', LEAD, 2.4);

/** An eye among leaves, of coloured glass. */
function drawMosaic(): string {
  const greens = ['#4f9a5c', '#7fbf5a', '#2f7f70', '#a8c94a'];
  // Two rings of 15 leaves, 24 degrees apart. i runs through two full turns, and the second turn
  // is the outer ring.
  const leaves = Array.from({ length: 30 }, (_, i) => {
    const angle = (i / 15) * 2 * Math.PI;
    const ring = i < 15 ? 0 : 1;
    // With sine for x and minus cosine for y the count begins at the top and goes clockwise. The
    // outer ring is larger and shifted by 0.2 radians, so its leaves fall beside the inner ones:
    // leaf 0 is at 100,126 and leaf 15 at about 119.9,46.9.
    const [x, y] = [
      100 + Math.sin(angle + ring * 0.2) * (58 + ring * 42),
      192 - Math.cos(angle + ring * 0.2) * (66 + ring * 82),
    ];
    // The leaf is drawn with its tip up, so turning it by its own angle points the tip outwards.
    const turn = (angle * 180) / Math.PI;
    // Leaves this low would lie behind the altar. Only the outer ring is affected, as the inner
    // one ends at 258.
    if (y > 280) return '';
    return placed(
      x,
      y,
      furniture('M0 20C-20 4 -16 -20 0 -38C16 -20 20 4 0 20Z', greens[i % 4], 2.2) +
        stroked('M0 18L0 -32', LEAD, 2.2) +
        filled('M0 16C-14 4 -12 -16 0 -30Z', shadowOf(greens[i % 4], 0.24)),
      { turn, scale: 0.9 },
    );
  });
  // Eight strokes across the iris, from the edge of the pupil at 13 to just short of the rim at
  // 30.
  const spokes = Array.from({ length: 8 }, (_, i) =>
    placed(100, 190, stroked('M0 -13L0 -29', LEAD, 2.6), { turn: i * 45 }),
  );
  // The outer leaves reach beyond the arch, so this has to be used inside a clip path, as
  // drawWindow does. The eye comes after the leaves and covers the inner ones in part.
  return (
    filled(ARCH, '#5f7fb8') +
    stroked('M10 130L190 130M10 250L190 250M10 320L190 320M60 10L60 390M140 10L140 390', LEAD, 3) +
    leaves.join('') +
    drawGlassAltar() +
    furniture('M34 190C60 150 140 150 166 190C140 230 60 230 34 190Z', '#fff0cf', 3) +
    stroked(
      'M34 190L70 190M130 190L166 190M70 166L76 176M130 166L124 176M70 214L76 204M130 214L124 204',
      LEAD,
      2.6,
    ) +
    circle(100, 190, 30, '#e0568a', LEAD, 3) +
    spokes.join('') +
    circle(100, 190, 13, '#2c1738', LEAD, 3) +
    circle(106, 184, 4, '#ffffff') +
    filled('M150 60L176 100L60 380L30 380Z', '#ffffff', 0.16)
  );
}

const FRAME = '#b5a5bc';
/**
 * The strokes are centred on the arch, so half of the 20 lies over the glass. The frame must be
 * painted after the glass to hide its cut edge. 20 under 14 leaves an outline of 3.
 */
const frame =
  stroked(ARCH, outlineOf(FRAME), 20) +
  stroked(ARCH, FRAME, 14) +
  stroked('M7 388L7 130C7 74 50 34 100 3', shadowOf(FRAME, 0.3), 4) +
  linedBox(-8, 382, 216, 18, FRAME, 4);

/** The glass that has stayed, and would like to keep him too. */
const SPLINTERS =
  'M10 390L10 220L34 268L46 236L52 320L74 338L96 326L112 350L138 322L150 344L156 262L172 280L190 210L190 390ZM10 210L10 130C10 74 52 36 100 6C148 36 190 74 190 130L190 190L172 150L164 186L150 104L128 120L112 62L92 92L78 70L58 128L44 108L34 170Z';

/** The altar behind it belongs to the room, so that it is seen wherever the glass is gone. */
export function drawWindow(state: 'whole' | 'broken' | 'covered'): string[] {
  // The result is a list of layers from back to front: one for whole and broken, two for covered.
  if (state === 'whole')
    return [
      `<clipPath id="w"><path d="${ARCH}"/></clipPath><g clip-path="url(#w)">${drawMosaic()}</g>${frame}`,
    ];
  // The same mosaic, cut to the splinters in place of the arch, so the remaining pieces match the
  // whole window. The pale stroke is the broken edge.
  const broken = `<clipPath id="s"><path d="${SPLINTERS}"/></clipPath><g clip-path="url(#s)">${drawMosaic()}</g>${stroked(SPLINTERS, '#e9f4f0', 3)}${frame}`;
  if (state === 'broken') return [broken];
  const yellow = '#f6d23c';
  // The yellow cover is a layer of its own on top of the broken glass. It hangs from 318 to beyond
  // 420 and so hides the sill as well.
  return [
    broken,
    furniture(
      'M18 318C60 306 140 306 182 318L190 402C194 416 180 424 170 414C160 424 148 424 140 414C128 426 112 426 102 414C90 426 76 424 68 414C56 424 42 424 34 414C22 422 8 416 12 402Z',
      yellow,
      2.6,
    ) +
      filled(
        'M18 318C30 314 46 312 60 311L54 418C46 420 38 419 34 414C22 422 8 416 12 402Z',
        shadowOf(yellow, 0.26),
      ) +
      stroked('M26 332C70 322 130 322 176 332M20 392C70 384 130 384 182 392', '#b98a24', 3.4) +
      placed(100, 376, [-58, -20, 20, 58].map((turn) => drawLeaf(34, 10, turn, '#5f9a4a')).join('')) +
      stroked('M150 326L156 380', '#fff6b8', 6, 0.8),
  ];
}

/** Piece of vault wall, 240 x 450, with a door that nobody has ever opened by its handle. */
export function drawVaultDoor(): string {
  // The stone and the two tones it is mixed with are the same as in drawVault of
  // old-library-set.ts; changed in one place only, the door would no longer match the wall around
  // it.
  const [stone, steel] = ['#a596b0', '#7f8ca4'];
  const random = randomFrom(5);
  // Nine rows of four. The last row begins at 400 and is 46 high, which ends exactly at the clip
  // height of 446.
  const stones = Array.from({ length: 36 }, (_, i) => {
    const [row, column] = [Math.floor(i / 4), i % 4];
    // Odd rows are shifted 36 further left. There the fourth stone, from 212, is needed to fill
    // the width of 240; in even rows it starts at 248 and is cut away.
    const x = column * 84 - (row % 2 ? 40 : 4);
    const colour = mix(stone, random() > 0.5 ? '#c9b9c4' : '#8a7c9c', random() * 0.5);
    return linedBox(x, row * 50, 80, 46, colour, 5);
  });
  // Fourteen bolts on a radius of 84, between the inner plate at 66 and the edge of the door at
  // 96.
  const bolts = Array.from({ length: 14 }, (_, i) => {
    const angle = (i / 14) * 2 * Math.PI;
    return circle(
      120 + Math.cos(angle) * 84,
      226 + Math.sin(angle) * 84,
      5.6,
      '#c9d3de',
      outlineOf(steel),
      2,
    );
  });
  // Each bar runs through the centre, so three of them make six spokes. They reach 48 and stick
  // out past the rim, whose outline ends at 41.5, as grips. The extra 12 degrees keep the wheel
  // from standing straight.
  const spokes = [0, 60, 120].map((turn) =>
    placed(120, 226, linedBox(-48, -5, 96, 10, GOLD, 5), { turn: turn + 12 }),
  );
  // The outline of the wall is a box without filling, drawn after the clipped stones so that its
  // line stays complete. The door is built from circles that get smaller towards the front, and
  // the rim of the wheel is a ring stroked twice, 11 under 6, laid over the spokes.
  return (
    `<clipPath id="d"><rect x="0" y="0" width="240" height="446" rx="4"/></clipPath>` +
    `<g clip-path="url(#d)">${box(0, 0, 240, 446, '#5d4f70')}${stones.join('')}</g>` +
    box(1, 1, 238, 444, 'none', { radius: 4, line: outlineOf(stone), width: 3 }) +
    circle(120, 226, 104, shadowOf(steel, 0.4), outlineOf(steel), 3) +
    circle(120, 226, 96, steel, outlineOf(steel), 2.6) +
    filled('M24 226A96 96 0 0 1 120 130A120 120 0 0 0 66 306A96 96 0 0 1 24 226Z', shadowOf(steel, 0.32)) +
    bolts.join('') +
    circle(120, 226, 66, lightOf(steel, 0.14), outlineOf(steel), 2.4) +
    spokes.join('') +
    circle(120, 226, 36, 'none', outlineOf(GOLD), 11) +
    circle(120, 226, 36, 'none', GOLD, 6) +
    circle(120, 226, 14, '#f4dfa0', outlineOf(GOLD), 2.4) +
    stroked('M176 164C190 180 196 196 198 212', '#ffffff', 5, 0.7) +
    linedBox(12, 186, 26, 26, steel, 3) +
    linedBox(12, 240, 26, 26, steel, 3) +
    placed(30, 438, drawLeaf(30, 8, -20, '#7f9f5a') + drawLeaf(24, 7, 26, '#7f9f5a'))
  );
}
