// What lies behind the window of the server room: rows of racks, as far as the cold lets one see.
import { mix } from '../../core/colour.ts';
import { box, circle, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, type Piece } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const STEEL = '#6d83a6';

/** One rack from far away, without lines: it is counted, not used. */
const drawFarRack = (): Drawing => ({
  width: 100,
  height: 300,
  detail: 0.7,
  content:
    box(2, 0, 96, 300, STEEL, { radius: 5 }) +
    box(2, 0, 14, 300, mix(STEEL, '#22304c', 0.34), { radius: 4 }) +
    Array.from({ length: 10 }, (_, i) => {
      // Ten slots, 28 apart and 20 high. The last one ends at y 286, inside the height of 300.
      const y = 14 + i * 28;
      return box(22, y, 70, 20, mix(STEEL, '#22304c', 0.5), { radius: 2 }) + box(22, y, 70, 2, '#a9c0dc');
    }).join(''),
});

/** In one of them something has been stored that is still growing. */
const drawGrownRack = (): Drawing => {
  // Starts from the plain rack and paints over it, so both keep the same outline in the row. The
  // dark opening from y 40 to 230 hides seven of the ten slots, those at 42 to 210. The root is
  // longer than the opening and reaches over the slots left above and below it.
  const rack = drawFarRack();
  const root = 'M50 250C30 200 66 170 44 120C34 90 58 60 50 30';
  return {
    ...rack,
    content:
      rack.content +
      box(24, 40, 66, 190, '#31466a', { radius: 4 }) +
      stroked(root, '#6f9a7a', 12) +
      stroked(root, '#a4c8a0', 4) +
      [
        [48, 60, 60],
        [44, 110, -70],
        [56, 160, 74],
        [42, 206, -60],
      ]
        .map(([x, y, turn]) => placed(x, y, drawLeaf(34, 11, turn, '#8fbf8a', { lined: false })))
        .join('') +
      ellipse(56, 78, 14, 10, '#eef6e0') +
      circle(53, 79, 5, '#2c3f5e'),
  };
};

/** A cable as thick as an arm, from a rack up into the ceiling. The other one is no cable. */
const drawRiser = (isVine: boolean): Drawing => {
  // The path is stroked three times, each time thinner and 2 further to the right, which leaves
  // the dark on the left and a light line on the right. It ends at y -10, above the picture, so no
  // end shows at the ceiling. The clamps of the cable are shifted by a remainder: those at 40, 110
  // and 180 start at x 20, 26 and 14.
  const path = 'M40 230C40 170 14 150 22 90C28 50 46 40 42 -10';
  const colour = isVine ? '#6f9a7a' : '#566a8c';
  return {
    width: 70,
    height: 230,
    detail: 0.8,
    content:
      stroked(path, mix(colour, '#22304c', 0.4), 18) +
      placed(2, 0, stroked(path, colour, 12)) +
      placed(4, 0, stroked(path, mix(colour, '#dfeaf4', 0.45), 2.6)) +
      (isVine
        ? placed(20, 104, drawLeaf(32, 11, -80, '#8fbf8a', { lined: false })) +
          placed(36, 50, drawLeaf(28, 10, 74, '#8fbf8a', { lined: false })) +
          placed(30, 164, drawLeaf(30, 10, 100, '#7fae7a', { lined: false }))
        : [40, 110, 180].map((y) => box(14 + (y % 3) * 6, y, 34, 8, '#3f5070', { radius: 2 })).join('')),
  };
};

/** A window's frame: posts and a sill, without lines. */
const drawPost = (): Drawing => ({
  width: 18,
  height: 8,
  content: box(0, 0, 18, 8, '#5a6c8c') + box(0, 0, 5, 8, '#3f4f70') + box(14, 0, 2, 8, '#a9c0dc'),
});
/**
 * Its bands run along the sill, and those of the post run along the post. Both can therefore be
 * stretched from 8 to the full length of a window without looking distorted.
 */
const drawSill = (): Drawing => ({
  width: 8,
  height: 18,
  content: box(0, 0, 8, 18, '#5a6c8c') + box(0, 0, 8, 4, '#b9cee6') + box(0, 14, 8, 4, '#34435f'),
});

/** Frost on glass, from the corner inwards. */
const drawRime = (): Drawing => ({
  width: 150,
  height: 120,
  detail: 0.7,
  content:
    filled('M0 120L0 10C14 40 20 62 46 70C60 88 96 92 150 120Z', '#f2fbff', 0.42) +
    [
      [0, 60, 40],
      [20, 90, 56],
      [60, 110, 62],
      [4, 26, 20],
    ]
      .map(([x, y, turn]) =>
        placed(
          x,
          y,
          stroked('M0 0L0 -40M0 -14L10 -24M0 -14L-10 -24M0 -26L8 -34M0 -26L-8 -34', '#ffffff', 2.4, 0.8),
          {
            turn,
          },
        ),
      )
      .join(''),
});

export const DATA_HALL_SPRITES = {
  farRack: drawFarRack(),
  grownRack: drawGrownRack(),
  riser: drawRiser(false),
  vineRiser: drawRiser(true),
  windowPost: drawPost(),
  windowSill: drawSill(),
  rime: drawRime(),
};
/**
 * `glow` and `coldStrip` are not in the table above, so whoever shows these pieces has to supply
 * them from another set.
 */
type Pieces = Placement<keyof typeof DATA_HALL_SPRITES | 'glow' | 'coldStrip'>[];

interface Pane {
  x: number;
  width: number;
}
const TOP = 236;
const FOOT = 520;
/**
 * The first window lies left of 640 and is wider than 300; the code below uses these two facts to
 * choose the grown rack and the middle post. Moving or resizing a window can change both.
 */
const PANES: Pane[] = [
  { x: 150, width: 440 },
  { x: 1390, width: 240 },
];

/** Two rows of racks in the mist; the farther one moves less. */
const rowsBehind = ({ x, width }: Pane): Pieces => {
  // The rectangle of the window, handed to the pieces behind it together with their rate, since
  // racks and mist reach beyond its edges.
  const behind = (rate: number) => ({ x, y: TOP, width, height: FOOT - TOP, rate });
  // A row starts 160 left of the window and is made for 400 more than its width, so there are
  // racks in reserve on both sides. In the wide window the near row has 7 racks, 128 apart. The
  // grown rack is the third of them, at x 246; the limit of 0.8 on the rate keeps it out of the
  // far row. `look` is spread last, so its `y` replaces TOP.
  const row = (step: number, from: number, rate: number, look: Partial<Pieces[number]>): Pieces =>
    Array.from({ length: Math.ceil((width + 400) / step) }, (_, i) => ({
      sprite: x < 640 && i === 2 && rate > 0.8 ? 'grownRack' : 'farRack',
      x: x - 160 + i * step + from,
      y: TOP,
      behind: behind(rate),
      ...look,
    }));
  return [
    { sprite: 'coldStrip', x, y: TOP, width, height: FOOT - TOP },
    ...row(74, 20, 0.6, { y: TOP + 74, width: 60, height: 180, tint: '#c9defa', opacity: 0.55 }),
    {
      sprite: 'glow',
      x: x - 60,
      y: TOP + 130,
      width: width + 120,
      height: 240,
      opacity: 0.6,
      behind: behind(1),
    },
    ...row(128, 0, 0.84, { y: TOP + 30 }),
    {
      sprite: 'glow',
      x: x - 80,
      y: FOOT - 110,
      width: width + 160,
      height: 200,
      opacity: 0.75,
      behind: behind(1),
    },
  ];
};

/** Everything that stands still in and around the windows. */
export const dataHall: Pieces = PANES.flatMap((pane): Pieces => {
  const { x, width } = pane;
  // The outer posts straddle the edges of the window. Only a window wider than 300 gets a third
  // post, moved back by 9, half its width, to stand in the middle: at 361 in the first window.
  const posts = [x - 12, x + width - 6, ...(width > 300 ? [x + width / 2 - 9] : [])];
  return [
    ...rowsBehind(pane),
    { sprite: 'rime', x, y: FOOT - 120 },
    { sprite: 'rime', x: x + width - 150, y: FOOT - 120, mirror: true },
    ...posts.map((left): Pieces[number] => ({ sprite: 'windowPost', x: left, y: TOP, height: FOOT - TOP })),
    { sprite: 'windowSill', x: x - 20, y: TOP - 16, width: width + 40 },
    { sprite: 'windowSill', x: x - 28, y: FOOT - 2, width: width + 56, height: 22 },
  ];
});

const LAMPS = ['#8fe65a', '#6fd0ff', '#ffc66a'];

/** The lamps of the nearer row. Now and then all of them agree. */
export const FAR_LAMPS: Picture = {
  size: [1920, 720],
  animations: {
    0: cycle(6, 3, (phase, frame) =>
      PANES.flatMap(({ x, width }) =>
        Array.from({ length: Math.floor(width / 22) }, (_, i): Piece => {
          // In the last of the six frames all lamps are at full light. Otherwise each is 0.37 of
          // phase ahead of its neighbour, and `Math.max` holds it at 0.35 or more, so none goes
          // out.
          const light = frame === 5 ? 1 : 0.35 + 0.65 * Math.max(0, sine(phase + i * 0.37));
          // Lamps stand 22 apart. Steps of 5 through 9 levels touch every level before one
          // repeats, so they look scattered, from y 288 to 480. Lamp 1 of the first window is at
          // 176, 408 and has the second colour.
          return {
            sprite: 'glow',
            x: x + 12 + i * 22 - 8,
            y: TOP + 52 + ((i * 5) % 9) * 24,
            width: 16,
            height: 16,
            tint: LAMPS[(i * 7) % 3],
            opacity: light * 0.9,
          };
        }),
      ),
    ),
  },
};
