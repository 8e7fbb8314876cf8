// The two cells from inside: Tolvan's is damp, Zuro's is tidy.
import { box, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import { cycle, type Frame, type Picture, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import {
  BRAMBLES,
  DRIPPING_HOLE,
  drawBarredWindow,
  drawNearGrass,
  drawNeatRows,
  drawWallArt,
  FOUND_GLOVE,
  FOUND_LAMP,
  LANTERN,
  MATTRESSES,
  NEAR_STONES,
  swayOf,
} from './cells-things.ts';
import { DUNGEON_SET } from './dungeon-set.ts';
import { SHARED_SPRITES, scratched, WARM } from './dungeon-things.ts';

/**
 * The patches are 80 wide and only 48 apart, so they overlap, and at half opacity the overlaps
 * come out denser. The remainders vary height and thickness without any random numbers.
 */
const drawMoss = (): Drawing => ({
  width: 300,
  height: 60,
  detail: 0.7,
  content: [0, 1, 2, 3, 4, 5]
    .map((i) => ellipse(30 + i * 48, 46 - (i % 3) * 8, 40, 15 + (i % 2) * 8, '#6f8a62', 0.5))
    .join(''),
});

/**
 * Four upright strokes and one slanting across them make a count of five.
 */
const drawTally = (): Drawing => ({
  width: 130,
  height: 70,
  content: scratched('M16 10L14 56M36 12L35 58M56 9L57 56M76 12L76 58M6 46L92 18', 4.4),
});

/** A calendar: bars for the days that were, and at last only leaves. Whoever kept it has stopped counting. */
const drawCalendar = (): Drawing => {
  // Four weeks of seven days, in fields of 26 by 30. Day 17, the first with a leaf, falls in
  // column 3 of row 2, so its field starts at 90, 94.
  const days = Array.from({ length: 28 }, (_, i) => {
    const [x, y] = [12 + (i % 7) * 26, 34 + Math.floor(i / 7) * 30];
    // The first 17 days are crossed out, and the other 11 fall through to the leaf below.
    if (i < 17)
      return scratched(`M${x + 4} ${y + 5}L${x + 20} ${y + 23}M${x + 20} ${y + 6}L${x + 5} ${y + 22}`, 2.6);
    // Length and turn follow from the day's number, so the leaves vary but stay the same each
    // time. Day 17 gets a length of 26 and a turn of 0.
    return placed(
      x + 12,
      y + 25,
      drawLeaf(20 + (i % 3) * 3, 6, (i % 5) * 16 - 32, '#86a878', { lined: false }),
    );
  });
  // Five lines and eight posts enclose the seven by four fields, with the same steps of 30 and 26
  // as the days. The small remainders make them a little crooked. If the number of days changes,
  // these lists must follow.
  const lines = [0, 1, 2, 3, 4].map((i) => `M10 ${32 + i * 30}L${194 + (i % 2) * 3} ${31 + i * 30}`);
  const posts = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => `M${11 + i * 26} ${30 + (i % 3)}L${12 + i * 26} 153`);
  const sun = 'M96 12C106 12 106 26 96 26C86 26 86 12 96 12M96 6L96 2M80 19L74 19M112 19L118 19';
  return {
    width: 206,
    height: 160,
    content: scratched(lines.join('') + posts.join(''), 1.8) + scratched(sun, 2.4) + days.join(''),
  };
};

/** All that he owned, in the order in which he used it: a mug, a spoon, a candle, a plant that he gave a name. */
const drawShelf = (): Drawing => ({
  width: 190,
  height: 110,
  content:
    box(6, 78, 178, 10, '#8a6a5c', { radius: 2 }) +
    box(6, 78, 178, 3, '#b58f78', { radius: 1 }) +
    box(6, 88, 178, 5, '#232c3e', { opacity: 0.3 }) +
    filled('M26 88L38 88L30 108L26 108ZM164 88L152 88L160 108L164 108Z', '#5f4a4c') +
    box(24, 48, 32, 30, '#a9b4c4', { radius: 3 }) +
    box(24, 48, 10, 30, '#7d8aa0', { radius: 3 }) +
    stroked('M56 54C68 54 68 70 56 70', '#a9b4c4', 4) +
    stroked('M46 50L58 24', '#c9d3dd', 3.4) +
    ellipse(59, 21, 4.5, 7, '#c9d3dd') +
    box(88, 58, 13, 20, '#efe4c4', { radius: 2 }) +
    filled('M84 78C84 68 92 74 96 70C104 72 108 74 106 78Z', '#e0d2aa') +
    stroked('M94 58L95 51', '#3a3440', 2.4) +
    filled('M128 54L158 54L154 78L132 78Z', '#a8705a') +
    filled('M128 54L137 54L139 78L132 78Z', '#7a4f4c') +
    placed(
      143,
      55,
      [-50, -16, 20, 54].map((turn) => drawLeaf(30, 8, turn, '#7fa86a', { lined: false })).join(''),
    ),
});

/** What drips beside the hole has gathered under the window, and shows it upside down. */
const drawPuddle = (): Drawing => ({
  width: 210,
  height: 34,
  content:
    ellipse(105, 17, 103, 15, '#5f7486', 0.75) +
    ellipse(108, 17, 92, 11, '#a9c6d2', 0.8) +
    filled('M70 9L142 9L150 25L60 25Z', '#e6f6fa', 0.85) +
    [84, 104, 124]
      .map((x) =>
        filled(`M${x} 9L${x + 6} 9L${x + 5 + (x - 104) / 6} 25L${x - 2 + (x - 104) / 6} 25Z`, '#5f7486'),
      )
      .join('') +
    stroked('M18 20C40 27 60 28 84 28.5', '#f4fcff', 2, 0.7),
});

/** Too high to look out of. Something green looks in. */
const drawHighWindow = (): Drawing => ({
  width: 130,
  height: 110,
  detail: 1,
  content:
    box(4, 4, 122, 78, '#66718a', { radius: 5 }) +
    box(14, 13, 102, 60, '#cfe9f0') +
    placed(92, 74, drawLeaf(48, 13, -24, '#7fae7a', { lined: false })) +
    placed(100, 74, drawLeaf(34, 10, 14, '#6f9a66', { lined: false })) +
    [34, 60, 86].map((x) => box(x, 12, 8, 62, '#3f4a62')).join('') +
    box(0, 82, 130, 9, '#8d99b0', { radius: 2 }),
});

/**
 * The drawings are made once, when the module loads. `foundGlove` and `foundLamp` must keep these
 * names, because GUANTOFISICO and LANTERN ask for them by text. A key written here wins over the
 * same key in the two shared sets.
 */
export const CELLS_SPRITES = {
  ...SHARED_SPRITES,
  ...DUNGEON_SET,
  moss: drawMoss(),
  tally: drawTally(),
  highWindow: drawHighWindow(),
  calendar: drawCalendar(),
  shelf: drawShelf(),
  puddle: drawPuddle(),
  neatRows: drawNeatRows(),
  nearGrass: drawNearGrass(),
  foundGlove: FOUND_GLOVE,
  foundLamp: FOUND_LAMP,
};
type Name = keyof typeof CELLS_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 1280;

/**
 * Four panels at steps of 320 fill the width of 1280. The tint goes only to the strip behind them;
 * the panels keep their own colours.
 */
const walls = (panels: Name[], tint: string): Pieces => [
  { sprite: 'dungeonStrip', x: 0, y: 0, width: WIDTH, height: 720, tint },
  ...panels.map((sprite, i): Pieces[number] => ({ sprite, x: i * 320, y: 100 })),
];

/** Light falls in through the door at the right; the corners stay dark. */
const doorLight: Pieces = [
  { sprite: 'glow', x: 660, y: 130, width: 840, height: 600, tint: WARM, opacity: 0.55 },
  { sprite: 'glow', x: 160, y: 240, width: 900, height: 420, tint: '#ffe6b8', opacity: 0.34 },
  { sprite: 'glow', x: 300, y: 590, width: 900, height: 120, tint: WARM, opacity: 0.42 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 280, opacity: 0.66 },
  { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, opacity: 0.6 },
  { sprite: 'fade', x: WIDTH - 110, y: 0, width: 110, height: 720, opacity: 0.5, mirror: true },
];

/**
 * The order matters: first the walls, then what is on them, then the light and the dark corners
 * over it. The puddle comes after `doorLight`, so the glow on the floor does not lie over its
 * reflection.
 */
const damp: Pieces = [
  ...walls(['blocksOld', 'blocks', 'blocksOld', 'blocks'], '#e6f2ee'),
  { sprite: 'moss', x: 20, y: 548 },
  { sprite: 'moss', x: 560, y: 552 },
  { sprite: 'moss', x: 830, y: 544, mirror: true },
  { sprite: 'tally', x: 300, y: 330 },
  { sprite: 'calendar', x: 748, y: 196 },
  { sprite: 'shelf', x: 76, y: 300 },
  { sprite: 'highWindow', x: 470, y: 176 },
  { sprite: 'cone', x: 360, y: 210, width: 330, height: 420, tint: '#dff2ff', opacity: 0.34 },
  ...doorLight,
  { sprite: 'puddle', x: 470, y: 600 },
];

/**
 * Shares `doorLight` with the damp cell, so any change to the light there is seen in both. Here
 * everything in the cell comes before the light.
 */
const tidy: Pieces = [
  ...walls(['blocks', 'blocksOld', 'blocks', 'blocksOld'], '#eaf4e2'),
  { sprite: 'wallLeaves', x: 20, y: 90 },
  { sprite: 'wallLeaves', x: 620, y: 70, mirror: true },
  { sprite: 'wallLeaves', x: 990, y: 40 },
  { sprite: 'neatRows', x: 440, y: 598 },
  ...doorLight,
];

/**
 * One picture for both doors, which therefore can't differ.
 */
const doorInside = still(160, 380, [{ sprite: 'doorFromInside', x: 0, y: 0 }]);

const grass = (phase: number): Frame =>
  [0, 1, 2, 3].map((i) => {
    // The lean is at most 7, which moves a piece by up to 2.8 sideways and 3.5 up or down. The
    // pieces are 368 wide at steps of 320, so neighbours overlap by 48, far more than they can
    // drift apart. The first starts at -24 and the last ends at 1304, so the ends of the room stay
    // covered too.
    const lean = swayOf(phase, i);
    return { sprite: 'nearGrass', x: i * 320 - 24 + lean * 0.4, y: lean * 0.5, mirror: i % 2 === 1 };
  });

/**
 * The mattresses and the near stones bring their own keys with them. `satisfies` checks each entry
 * as a Picture but keeps the exact keys in the type.
 */
export const CELLS_PICTURES = {
  CELLASX: still(WIDTH, 720, damp),
  CELLADX: still(WIDTH, 720, tidy),
  ...MATTRESSES,
  POZZAPRIG: DRIPPING_HOLE,
  PORTACELLAIN: doorInside,
  PORTACELLA2DX: doorInside,
  MUROCELLAART: still(260, 130, drawWallArt()),
  CELLASBARREIN: still(100, 440, drawBarredWindow(), { margin: 8 }),
  ...NEAR_STONES,
  PPERBA: { size: [1280, 120], animations: { 0: cycle(12, 2.4, grass) } },
  EXDETENUTO: BRAMBLES,
  SCUDOFISICO: LANTERN,
} satisfies Record<string, Picture>;
