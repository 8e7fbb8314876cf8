// The set of the refreshment room: orange walls that were meant to be cheerful. No lines, quiet colours.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawJaws, drawLeaf } from '../../nature/foliage.ts';
import { drawWallStrip } from '../wall.ts';

/**
 * Draws the set of a room in two kinds of sprite: a strip with the flat colours of wall and floor,
 * and panels that lie over it with only their own details. Panels share one size and begin at TOP,
 * so a height in the room becomes a height in a panel by taking TOP away. Wallpaper, posters,
 * award and blinds go through the same helper for this. The light of the blinds and the footprint
 * are small sprites with their own sizes.
 */
const FOOT = 574;
const RAIL = 452;
const TOP = 96;
const ORANGE = '#eebf8c';
/**
 * Fills the boards in the strip and also gives the shades of their joints in the wallpaper, so
 * both change together.
 */
const LOWER = '#cf8f68';
const FADED = '#f6dcb4';
const CREAM = '#f5e9cd';
/**
 * Reaches from TOP to the floor, 574 - 96 = 478 units. The rail at 452 in the room is at 356 in a
 * panel.
 */
export const BREAK_PANEL = { width: 320, height: FOOT - TOP, top: TOP };

/** Wall, rail, boards, skirting and a floor of worn linoleum. */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [
        0,
        [
          [0, '#b98a72'],
          [0.34, ORANGE],
          [1, '#f5d6a6'],
        ],
      ],
      [
        FOOT,
        [
          [0, '#c7b79c'],
          [0.32, '#a9987f'],
          [1, '#62545a'],
        ],
      ],
    ],
    [
      [0, TOP - 10, '#a88370'],
      [TOP - 10, 10, CREAM],
      [TOP - 3, 4, '#b58f74'],
      [RAIL - 20, 6, '#f7e3bc', 0.8],
      [RAIL - 8, 12, CREAM],
      [RAIL + 4, 4, '#a06a52'],
      [RAIL + 8, FOOT - RAIL - 8, LOWER],
      [FOOT - 14, 14, '#7d5a50'],
      [FOOT - 14, 3, '#b88a70'],
      [FOOT, 5, '#4f4048', 0.5],
      [600, 1.5, '#fff1cf', 0.26],
      [646, 2.5, '#fff1cf', 0.2],
      [704, 3.5, '#fff1cf', 0.16],
    ],
  );

/** Boards below the rail, and above it the ghosts of cheerful suns on the wallpaper. */
function drawWallpaper(): string {
  const random = randomFrom(5);
  const suns = Array.from({ length: 12 }, (_, i) => {
    // Four columns by three rows. As four is even, i % 2 also tells odd columns from even ones,
    // and the odd ones hang half a step lower: sun 5 is at x = 120, y = 46 + 104 + 52 = 202.
    // Columns 80 apart, 40 from the edges, go on evenly in the next panel.
    const [x, y] = [40 + (i % 4) * 80, 46 + Math.floor(i / 4) * 104 + (i % 2) * 52];
    // The ray is drawn above the centre, from 12 to 19 units away, and turned around it in eight
    // steps of 45 degrees.
    const rays = Array.from({ length: 8 }, (_, ray) =>
      placed(x, y, box(-1.5, -19, 3, 7, FADED), { turn: ray * 45 }),
    );
    return `<g opacity="${(0.22 + random() * 0.2).toFixed(2)}">${circle(x, y, 8, FADED)}${rays.join('')}</g>`;
  });
  // Nine joints for eight boards: the first and the last lie across the panel's edges, so that
  // panels side by side show one whole joint between them.
  const boards = Array.from({ length: 9 }, (_, i) => {
    const top = RAIL + 8 - TOP;
    return (
      box(i * 40 - 1, top, 2, 108, shadowOf(LOWER, 0.24), { opacity: 0.7 }) +
      box(i * 40 + 1, top, 1.5, 108, lightOf(LOWER, 0.3), { opacity: 0.6 })
    );
  });
  return suns.join('') + boards.join('');
}

const panel = (content: string): Drawing => ({
  width: BREAK_PANEL.width,
  height: BREAK_PANEL.height,
  detail: 1,
  content,
});

/**
 * Drawn from its upper left corner, so x and y name that corner. The two pale patches stay 2 units
 * inside the edges, because the right one starts at w - 12 and is 10 wide.
 */
const ghost = (x: number, y: number, w: number, h: number, turn = 0) =>
  placed(
    x,
    y,
    box(0, 0, w, h, '#fbe9c8', { opacity: 0.75 }) +
      box(0, h - 3, w, 3, '#dba777', { opacity: 0.5 }) +
      [
        [2, 2],
        [w - 12, 2],
      ]
        .map(([px, py]) => box(px, py, 10, 6, '#fff8e4', { opacity: 0.9 }))
        .join(''),
    { turn },
  );

/** Where posters hung. In the large square the print has stayed on the wall: it still smiles. */
function drawPosters(): Drawing {
  const smile =
    placed(196, 190, drawJaws('#e3b78a'), { scale: 0.62 }) +
    stroked('M196 196C190 214 200 226 194 240', '#e3b78a', 7);
  // The smile is put after the large square, on which it has to show, and before the small one.
  return panel(`${ghost(146, 84, 104, 150, 1)}<g opacity="0.75">${smile}</g>${ghost(272, 120, 38, 52, 2)}`);
}

/** The last one that nobody took down: the employee of the month is a cactus. */
function drawAward(): Drawing {
  const green = '#7fa878';
  // Stands around its own origin so that it can be scaled in the frame. The pot follows the stem
  // because it covers its foot: the stem ends at 4, the pot begins at 2.
  const cactus =
    box(-11, -46, 22, 50, green, { radius: 11 }) +
    box(-26, -30, 9, 20, green, { radius: 4.5 }) +
    box(-24, -18, 18, 8, green, { radius: 4 }) +
    box(17, -38, 9, 22, green, { radius: 4.5 }) +
    box(6, -24, 18, 8, green, { radius: 4 }) +
    box(-11, -46, 7, 50, shadowOf(green, 0.2), { radius: 4 }) +
    filled('M-14 2L14 2L10 20L-10 20Z', '#c07a5a') +
    filled('M-7 -42L7 -42L0 -36Z', '#b5524f') +
    circle(0, -35, 2.4, '#b5524f');
  // The darker box is the frame's shadow, the same size but 4 units further right and down, so it
  // must come before the frame.
  return panel(
    ghost(30, 110, 70, 96, 1.5) +
      box(148, 74, 96, 128, shadowOf(ORANGE, 0.28), { opacity: 0.5 }) +
      box(144, 70, 96, 128, '#b98b5a', { radius: 3 }) +
      box(152, 78, 80, 112, '#f3ead2') +
      box(152, 78, 80, 70, '#bcd6d0') +
      placed(192, 136, cactus, { scale: 0.8 }) +
      box(162, 166, 60, 5, '#a9907a') +
      box(172, 176, 40, 4, '#c3ad95') +
      filled('M226 182l10 4l-2 12l-8 -5l-8 5l-2 -12Z', '#d8a83c'),
  );
}

/** The glass of the window, in room units from the left edge of its panel. */
export const BLINDS_GLASS = { x: 52, y: 186, width: 216, height: 190 };

/** A window towards the greenhouse. Somebody out there bends a slat aside. */
function drawBlinds(): Drawing {
  const { x, width, height } = BLINDS_GLASS;
  // The glass is given in room units for use elsewhere; here it moves into the panel, from 186 to
  // 90.
  const y = BLINDS_GLASS.y - TOP;
  const slats = Array.from({ length: 12 }, (_, i) => {
    const top = y + i * 16;
    // Slat 6 bends up and slat 7 down, which opens a gap for the fingers. Between the lower edge
    // of 6 and the upper edge of 7 there are usually 7 units, from 195 to 202; in the middle it
    // becomes 24, from 186 to 210.
    const lifted = i === 6 ? -9 : i === 7 ? 8 : 0;
    const middle = x + 138;
    // The middle of such a curve moves only half as far as its control point, hence lifted * 2.
    // The shade lines stop 44 units from the middle, clear of the part that bends.
    return (
      filled(
        `M${x} ${top}L${middle - 40} ${top}Q${middle} ${top + lifted * 2} ${middle + 40} ${top}L${x + width} ${top}
        L${x + width} ${top + 9}L${middle + 40} ${top + 9}Q${middle} ${top + 9 + lifted * 2} ${middle - 40} ${top + 9}L${x} ${top + 9}Z`,
        '#f1e2c2',
      ) +
      box(x, top + 7, middle - 44 - x, 2, '#c9ab86') +
      box(middle + 44, top + 7, x + width - middle - 44, 2, '#c9ab86')
    );
  });
  // At y + 116 = 206 they begin inside the gap. They follow the slats in the picture, so they lie
  // over the edges they hold.
  const fingers = [-14, 0, 14].map((dx) =>
    placed(x + 138 + dx, y + 116, drawLeaf(26, 7, dx * 0.8, '#3f7a62', { lined: false, rib: false })),
  );
  // The frame comes last and covers the raw ends of the slats.
  return panel(
    slats.join('') +
      fingers.join('') +
      stroked(
        `M${x + 30} ${y}L${x + 30} ${y + height}M${x + width - 30} ${y}L${x + width - 30} ${y + height}`,
        '#cbb08c',
        1.6,
      ) +
      box(x - 14, y - 16, width + 28, 18, CREAM, { radius: 3 }) +
      box(x - 14, y, width + 28, 4, '#c2a27e') +
      box(x - 12, y, 12, height, CREAM) +
      box(x - 12, y, 4, height, '#c9ad88') +
      box(x + width, y, 12, height, CREAM) +
      box(x - 20, y + height, width + 40, 11, '#fbf3dc') +
      box(x - 20, y + height + 11, width + 40, 4, '#b08a6a'),
  );
}

/** Striped light of the blinds, on the floor. */
function drawBlindsLight(): Drawing {
  const stripes = Array.from({ length: 6 }, (_, i) => {
    // Each stripe lies 13 lower and is 9 wider on both sides than the one before, which makes the
    // floor seem to come nearer. Stripe 3 starts at y = 43 and goes from 13 to 287, with its
    // opacity down to 0.29.
    const [y, grow] = [4 + i * 13, i * 9];
    return filled(
      `M${40 - grow} ${y}L${260 + grow} ${y}L${264 + grow} ${y + 6}L${36 - grow} ${y + 6}Z`,
      '#dff0a4',
      0.5 - i * 0.07,
    );
  });
  return { width: 300, height: 90, detail: 0.5, content: stripes.join('') };
}

/** Green feet came out of the broken machine and went to the door. They have five toes, and a sixth. */
function drawFootprint(): Drawing {
  const green = '#5fae2e';
  // The third toe lies furthest forward, at y = 6, and the others fall back by 1.2 per step, down
  // to 9.6 for the sixth.
  const toes = [-13, -8, -3, 2, 7, 11].map((x, i) =>
    ellipse(x + 17, 6 + Math.abs(i - 2) * 1.2, 2.6, 2, green),
  );
  return {
    width: 46,
    height: 20,
    content: placed(
      0,
      0,
      filled('M8 12C6 8 28 6 34 10C42 10 44 15 38 16C28 18 10 18 8 12Z', green) +
        toes.join('') +
        filled('M12 12C16 10 24 10 28 11C24 13 16 14 12 12Z', mix(green, '#e9ffb0', 0.5)),
    ),
  };
}

/**
 * Drawn once at load. The wallpaper is passed through panel here, since its function returns bare
 * markup, unlike the others.
 */
export const BREAK_ROOM_SET = {
  breakStrip: drawStrip(),
  wallpaper: panel(drawWallpaper()),
  posters: drawPosters(),
  award: drawAward(),
  blinds: drawBlinds(),
  blindsLight: drawBlindsLight(),
  footprint: drawFootprint(),
} satisfies Record<string, Drawing>;
