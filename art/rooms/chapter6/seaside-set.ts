// What lies behind everything at the seaside: sky and sea at three times of the day, a coast, and the ground.
import { shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, placed, type Stops, stroked } from '../../core/drawing.ts';
import { randomFrom, round, sine } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';
import { drawCloud, drawHeadland, drawSand } from './beach.ts';

/**
 * Makes the backdrop of a seaside scene: full strips of sky and sea in three colourings, and
 * separate sprites to lay over them, from stars and foam to boards, railing and plants. All of it
 * is drawn once, when the table at the end is built, so the scattered details are fixed by their
 * seeds or by plain arithmetic on an index. Sprites 640 or 320 wide fit a whole number of times
 * into the repeat distance, and those meant to join have matching sides. Several drawings reach
 * left of or above their origin, and the table shifts them into their frame.
 */
export const HORIZON = 400;
/** Backgrounds repeat after this. */
export const TILE = 1280;

const drawSky = (sky: Stops, sea: Stops, line: string) =>
  drawWallStrip(
    [
      [0, sky],
      [HORIZON, sea],
    ],
    [[HORIZON, 3, line, 0.6]],
  );

/** Light on the water, in rows that grow wider towards the shore. */
function drawGlitter(): Drawing {
  const random = randomFrom(7);
  const dashes = Array.from({ length: 64 }, () => {
    // One draw decides position, width and thickness together: a dash at depth 0 is 12 wide at y
    // 6, one near depth 1 is almost 58 wide at y 156. Separate draws would lose the sense of
    // distance.
    const depth = random();
    const width = 12 + depth * 46;
    // The width is taken off the range of x, so a dash never crosses the side of the sprite.
    return box(random() * (640 - width), 6 + depth * 150, width, 1.6 + depth * 2.2, '#ffffff', {
      radius: 1,
      opacity: 0.25 + random() * 0.45,
    });
  });
  return { width: 640, height: 170, detail: 1, content: dashes.join('') };
}

function drawStars(): Drawing {
  const random = randomFrom(31);
  // The power of 1.6 crowds the stars towards the top: a draw of 0.5 gives y 75, where an even
  // spread would give 111. The margin of 10 at either side is wider than the largest radius, so no
  // star is cut.
  const stars = Array.from({ length: 34 }, () =>
    circle(10 + random() * 620, 6 + random() ** 1.6 * 210, 0.9 + random() * 1.5, '#fff6e0'),
  );
  return { width: 640, height: 230, detail: 1, content: stars.join('') };
}

/** A lighthouse on its rock. The lamp is out, and something has grown up the stairs. */
function drawLighthouse(): string {
  const vine = stroked('M70 186C46 160 96 140 66 112C50 92 84 84 74 62', '#6f9a86', 4);
  // The shaded shapes repeat the left outlines of rock and tower and must change with them. The
  // drawing spans x -10 to 168 and ends at y 222, which is why the table moves it by 10 and 4 into
  // 180 x 226.
  return (
    filled('M-10 222C10 190 40 184 62 180C104 178 132 196 168 222Z', '#8fb0ac') +
    filled('M-10 222C10 190 40 184 62 180C44 196 40 210 44 222Z', '#7c9ca4') +
    filled('M54 186L60 62L90 62L96 186Z', '#f4ead8') +
    filled('M57 128L93 128L94.500 152L55.800 152ZM59 82L91 82L92 104L58 104Z', '#dc8f80') +
    filled('M54 186L60 62L68 62L64 186Z', '#8fa4b0', 0.35) +
    box(62, 42, 26, 20, '#7c8ca4') +
    filled('M58 42L75 26L92 42Z', '#b97a80') +
    vine +
    placed(74, 60, drawLeaf(22, 7, -30, '#6f9a86', { lined: false, rib: false })) +
    placed(66, 112, drawLeaf(18, 6, -80, '#6f9a86', { lined: false, rib: false })) +
    placed(80, 140, drawLeaf(18, 6, 70, '#6f9a86', { lined: false, rib: false }))
  );
}

/** The town's hill, and the side of it that the postcards do not show. */
const drawWholeHeadland = (): string =>
  filled('M-336 402C-290 360 -220 338 -158 338L-158 402Z', '#8fc0a8') +
  filled('M-300 402C-250 376 -210 368 -158 366L-158 402Z', '#a9cfae') +
  drawHeadland();

/**
 * The points go from -20 to 660, past both sides. The wave is 320 long and fits twice into 640, so
 * neighbouring foam sprites meet at the same height.
 */
const foamEdge = (y: number, late: number) =>
  `M${Array.from({ length: 35 }, (_, i) => `${i * 20 - 20} ${round(y + 5 * sine((i * 20 - 20) / 320 + late))}`).join('L')}`;

/**
 * The order matters: the bright foam is drawn over the brown line, leaving only its lower part
 * visible as wet sand.
 */
const drawFoam = (): string =>
  stroked(foamEdge(13, 0.4), '#ffffff', 5, 0.5) +
  stroked(foamEdge(30, 0.05), '#c99a6c', 8, 0.35) +
  stroked(foamEdge(25, 0), '#ffffff', 7, 0.95);

/** Long boards, and what comes up between them. */
function drawPlanks(): string {
  const random = randomFrom(5);
  const joints = [0, 1, 2, 3].flatMap((row) =>
    [0, 1].map((i) => {
      // The remainder staggers the joints without a generator: the rows start at 40, 177, 54 and
      // 191, and the second joint of a row is 320 further on. That is half the sprite, so the
      // spacing holds across the seam too.
      const x = 40 + i * 320 + ((row * 137) % 260);
      return (
        box(x, 2 + row * 40, 3, 37, '#7d8794', { opacity: 0.6 }) +
        [x - 8, x + 9].map((nail) => circle(nail, 12 + row * 40, 2.2, '#7d8794')).join('')
      );
    }),
  );
  const grain = Array.from({ length: 22 }, () => {
    // Whole rows of 40 plus 10 to 32 keep the grain inside one board, clear of the seams. It
    // starts at 540 at most and is at most 90 long, so it ends by 630.
    const [x, y] = [random() * 540, Math.floor(random() * 4) * 40 + 10 + random() * 22];
    return stroked(
      `M${round(x)} ${round(y)}q30 ${random() > 0.5 ? 4 : -4} ${round(50 + random() * 40)} 0`,
      '#8a94a0',
      1.8,
      0.45,
    );
  });
  return grain.join('') + joints.join('');
}

const WHITE = '#f8f4e6';

/** Two fields of the railing. It is painted every spring, and every spring something has bitten it. */
function drawRailing(): string {
  // The knob reaches up to y -2, so the table lowers the whole railing by 4.
  const post = (x: number) =>
    box(x - 8, 10, 16, 98, WHITE) +
    box(x - 8, 10, 5, 98, shadowOf(WHITE, 0.24)) +
    circle(x, 8, 10, WHITE) +
    filled(`M${x - 10} 8A10 10 0 0 0 ${x} 18A13 13 0 0 1 ${x - 10} 8Z`, shadowOf(WHITE, 0.24));
  const rail = (y: number, height: number) =>
    box(0, y, 320, height, WHITE) + box(0, y + height - 3.5, 320, 3.5, shadowOf(WHITE, 0.26));
  // The rails run the full 320 and the posts stand at 80 and 240, so posts are 160 apart both
  // within a sprite and from one sprite to the next. They are drawn after the rails to stand in
  // front.
  return (
    ellipse(80, 108, 30, 5, '#5f6b78', 0.3) +
    ellipse(240, 108, 30, 5, '#5f6b78', 0.3) +
    rail(24, 11) +
    rail(62, 8) +
    post(80) +
    post(240)
  );
}

/** A lamp of the promenade with a basket of flowers, soft like the railing; it stands on its foot. */
function drawLamp(): string {
  const metal = '#7f9cab';
  const flowers = [
    [32, 150],
    [44, 156],
    [56, 150],
    [38, 142],
    [50, 143],
  ].map(([x, y], i) => circle(x, y, 5.5, ['#ee8fa0', '#f6d27a', '#f7f0dc'][i % 3]));
  // The order builds the lamp up: arms before the globes that cover their ends, then basket,
  // leaves and flowers, each over the one before.
  return (
    ellipse(80, 352, 26, 5, '#5f6b78', 0.3) +
    box(76, 40, 8, 312, metal) +
    box(76, 40, 3, 312, shadowOf(metal, 0.2)) +
    box(68, 330, 24, 22, metal, { radius: 4 }) +
    stroked('M80 58C60 40 40 44 36 58M80 58C100 40 120 44 124 58M80 96C64 92 44 96 42 138', metal, 4.5) +
    circle(36, 74, 16, '#fbf6e2') +
    circle(124, 74, 16, '#fbf6e2') +
    circle(80, 26, 18, '#fbf6e2') +
    filled('M26 146C28 168 60 168 62 146Z', '#b98a6c') +
    filled(
      'M22 148C20 134 68 134 66 148C60 158 54 150 50 164C46 152 38 154 34 168C32 156 24 158 22 148Z',
      '#8fb888',
    ) +
    flowers.join('')
  );
}

/** Grass that holds the sand together. */
const drawDuneGrass = (): string =>
  ellipse(60, 62, 56, 6, '#c99a6c', 0.4) +
  Array.from({ length: 13 }, (_, i) => {
    // Runs from -54 to 54 across the tuft. The same value sets the curl, from -0.6 to 0.6, so the
    // outer blades bend the most and the middle one stays straight.
    const lean = (i - 6) * 9;
    return placed(
      60 + (i - 6) * 4,
      62,
      drawLeaf(34 + ((i * 17) % 22), 3.4, lean, i % 3 ? '#a9b878' : '#c4c68a', {
        lined: false,
        rib: false,
        curl: lean / 90,
      }),
    );
  }).join('');

/**
 * The flower is drawn around its base at the tip of the stem and rises above y 0 there, so the
 * table moves the plant down by 20.
 */
const drawBittenVine = (): string =>
  stroked('M20 96C46 84 18 62 44 50C66 40 40 22 66 14', '#5f9a7a', 5) +
  placed(44, 50, drawLeaf(26, 8, 70, '#6fae84', { lined: false })) +
  placed(26, 76, drawLeaf(24, 8, -60, '#6fae84', { lined: false })) +
  placed(
    66,
    14,
    filled('M0 8C-14 6 -20 -10 -10 -20L-6 -11L-1 -21L4 -11L10 -20C20 -10 14 6 0 8Z', '#d98a9c') +
      filled('M0 8C-14 6 -20 -10 -10 -20C-9 -10 -7 0 0 8Z', '#a8647c'),
    { turn: 24 },
  );

/** Far stones in shallow water, without a line. */
function drawFarStones(): string {
  // y is the waterline, and the foot lies 4 below it. The second path follows the first up the
  // left flank to the top and then cuts back inside, so that curve has to be changed in both.
  const stone = (x: number, y: number, width: number, height: number) =>
    ellipse(x, y + 3, width * 0.66, 7, '#ffffff', 0.5) +
    filled(
      `M${x - width / 2} ${y + 4}C${x - width * 0.5} ${y - height * 0.7} ${x - width * 0.2} ${y - height}
        ${x + width * 0.06} ${y - height}C${x + width * 0.36} ${y - height * 0.9} ${x + width * 0.5} ${y - height * 0.3}
        ${x + width / 2} ${y + 4}Z`,
      '#7fa3ab',
    ) +
    filled(
      `M${x - width / 2} ${y + 4}C${x - width * 0.5} ${y - height * 0.7} ${x - width * 0.2} ${y - height}
        ${x + width * 0.06} ${y - height}C${x - width * 0.16} ${y - height * 0.7} ${x - width * 0.24} ${y - height * 0.3}
        ${x - width * 0.2} ${y + 4}Z`,
      '#638a98',
    );
  // The tallest stone reaches y 32 - 44 = -12, which the shift of 16 in the table makes up for.
  // The nearer stones come last and overlap those behind.
  return (
    stone(90, 30, 90, 30) +
    stone(170, 38, 60, 20) +
    stone(352, 32, 130, 44) +
    stone(520, 40, 80, 26) +
    stone(566, 62, 90, 26) +
    stone(250, 68, 110, 30) +
    stone(60, 84, 100, 24)
  );
}

/**
 * Sizes here must follow the drawings. For seaCloud, replace swaps only the first match and does
 * nothing if drawCloud no longer uses that colour. The headland is moved right by 336 because its
 * far slope begins at x -336.
 */
export const SEASIDE_SPRITES = {
  day: drawSky(
    [
      [0, '#4fb9d0'],
      [0.5, '#8fdbe2'],
      [1, '#dcf5ee'],
    ],
    [
      [0, '#58bfcf'],
      [0.18, '#7fd8d8'],
      [0.4, '#a9e6de'],
      [1, '#8fd6d4'],
    ],
    '#ffffff',
  ),
  sunset: drawSky(
    [
      [0, '#6d8cc4'],
      [0.34, '#c79ab8'],
      [0.66, '#ffae7c'],
      [1, '#ffdf92'],
    ],
    [
      [0, '#ee9a72'],
      [0.2, '#f5bd8c'],
      [0.45, '#e9b4a0'],
      [1, '#c99aa4'],
    ],
    '#fff3c0',
  ),
  dusk: drawSky(
    [
      [0, '#353470'],
      [0.45, '#6f58a4'],
      [0.8, '#c884b4'],
      [1, '#f5b4a4'],
    ],
    [
      [0, '#7d62a8'],
      [0.2, '#9c84c0'],
      [0.45, '#a894c8'],
      [1, '#8d7fb4'],
    ],
    '#ffd9c0',
  ),
  light: { width: 8, height: 8, detail: 1, content: box(0, 0, 8, 8, '#ffffff') },
  glitter: drawGlitter(),
  stars: drawStars(),
  headland: { width: 840, height: 174, detail: 1, content: placed(336, -230, drawWholeHeadland()) },
  houseEye: { width: 26, height: 20, detail: 2, content: ellipse(13, 10, 11, 8, '#ffe9a0') },
  pupil: { width: 12, height: 12, detail: 2, content: circle(6, 6, 4.8, '#2c2a48') },
  lighthouse: { width: 180, height: 226, detail: 1.2, content: placed(10, 4, drawLighthouse()) },
  seaCloud: {
    width: 170,
    height: 70,
    detail: 1.2,
    content: drawCloud(85, 46, 1).replace('#b9e2e6', '#cfdcec'),
  },
  sand: drawWallStrip(
    [
      [
        0,
        [
          [0, '#e9d2a0'],
          [0.08, '#fbebc2'],
          [0.4, '#f0d39a'],
          [1, '#c99a6c'],
        ],
      ],
    ],
    [],
    250,
  ),
  sandDetails: { width: 640, height: 250, detail: 0.8, content: placed(0, -470, drawSand()) },
  foam: { width: 640, height: 44, detail: 1, content: drawFoam() },
  boards: drawWallStrip(
    [
      [
        0,
        [
          [0, '#b4bcc2'],
          [0.3, '#ced3d2'],
          [0.55, '#bfc5c8'],
          [1, '#8a93a0'],
        ],
      ],
    ],
    [0, 1, 2, 3].map((row) => [row * 40, 2.5, '#7d8794', 0.75]),
    160,
  ),
  planks: { width: 640, height: 160, detail: 0.85, content: drawPlanks() },
  railing: { width: 320, height: 118, detail: 1.2, content: placed(0, 4, drawRailing()) },
  lamp: { width: 160, height: 360, detail: 1, content: drawLamp() },
  duneGrass: { width: 120, height: 70, detail: 1, content: drawDuneGrass() },
  bittenVine: { width: 100, height: 124, detail: 1.4, content: placed(0, 20, drawBittenVine()) },
  /** The sea behind shines through, whatever colour it has. */
  shallows: drawWallStrip(
    [
      [
        0,
        [
          [0, '#a4e0da', 0],
          [0.24, '#8fd4d4', 0.6],
          [1, '#3f8fa8', 0.9],
        ],
      ],
    ],
    [],
    250,
  ),
  farStones: {
    width: 640,
    height: 116,
    detail: 0.7,
    content: placed(0, 16, blurred('soft', 0.7, drawFarStones())),
  },
} satisfies Record<string, Drawing>;
