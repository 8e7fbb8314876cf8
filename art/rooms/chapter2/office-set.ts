// The set of the doctor's office: white panels, a blue stripe, frosted glass, and pollen where dust would be.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBiter, drawLeaf } from '../../nature/foliage.ts';
import { WALL_FOOT } from '../corridor-set.ts';
import { drawWallStrip } from '../wall.ts';

/**
 * The stripe's top edge is also where the lower wall colour starts in drawStrip, so moving this
 * one number shifts the colour zone, the 18-high blue band and its dark lower line together. With
 * 432 the band runs to 450.
 */
const STRIPE = 432;
const LOWER = '#c3dad6';
const FLOOR = '#9db3b6';

/**
 * The first list gives zones, each starting at its height and reaching down to the next one, as a
 * plain colour or as stops from 0 to 1. The second list lays thin bands over them: height,
 * thickness, colour and sometimes opacity. Where two bands share a height, the thinner light one
 * comes second so that it shows as an edge. office.ts stretches the result over the whole room, so
 * nothing here may depend on a horizontal position.
 */
const drawStrip = (): Drawing =>
  drawWallStrip(
    [
      [0, '#6f9fae'],
      [
        98,
        [
          [0, '#a9cdd0'],
          [0.4, '#e3eee6'],
          [1, '#f9f8ec'],
        ],
      ],
      [
        STRIPE,
        [
          [0, lightOf(LOWER, 0.35)],
          [1, shadowOf(LOWER, 0.08)],
        ],
      ],
      [
        WALL_FOOT,
        [
          [0, lightOf(FLOOR, 0.4)],
          [0.35, FLOOR],
          [1, shadowOf(FLOOR, 0.46)],
        ],
      ],
    ],
    [
      [90, 8, '#eef5ee'],
      [98, 6, '#2f5a68', 0.26],
      [STRIPE, 18, '#3f8fa8', 0.85],
      [STRIPE, 3, '#8fc7d4'],
      [STRIPE + 18, 3, '#2f5a68', 0.25],
      [WALL_FOOT - 18, 18, '#6f9aa2'],
      [WALL_FOOT - 18, 3, '#bcd8d8'],
      [WALL_FOOT, 5, '#31505c', 0.4],
      [600, 1.5, '#ffffff', 0.4],
      [648, 2.5, '#ffffff', 0.24],
    ],
  );

/** Panels of the wall: only joints and a faint shine, so they suit any colour. */
const drawPanels = (): Drawing => ({
  width: 320,
  height: WALL_FOOT - 118,
  detail: 0.75,
  content: [0, 160]
    .map(
      (x) =>
        box(x, 0, 2, 456, '#7fa9ac', { opacity: 0.55 }) +
        box(x + 2, 0, 2, 456, '#ffffff', { opacity: 0.7 }) +
        filled(`M${x + 40} 0L${x + 92} 0L${x + 30} 314L${x + 4} 314L${x + 4} 180Z`, '#ffffff', 0.18) +
        [12, 148].flatMap((dx) => [8, 300].map((y) => circle(x + dx, y, 2, '#9fbfc0'))).join(''),
    )
    .join(''),
});

/** Frosted, so that nobody is distracted by the garden. The garden is not distracted either. */
function drawFrostedWindow(): Drawing {
  // One colour for plants and visitor alike, so that they melt into silhouettes once blurred.
  const shade = '#5f9f8a';
  // The plants are rooted at 224, below the pane's lower edge at 14 + 190 = 204, so the clip hides
  // where they begin. The last two lines make a small figure: a body with three ovals fanned out
  // by 26 degrees around one point.
  const visitors =
    placed(60, 224, drawBiter(150, 20, shade, 16, 0.62)) +
    placed(190, 224, drawBiter(104, -26, shade, -18, 0.5)) +
    placed(270, 224, drawBiter(170, -34, shade, -20, 0.72)) +
    ellipse(126, 120, 9, 13, shade, 0.9) +
    [-26, 0, 26].map((turn) => placed(126, 116, ellipse(0, -18, 5, 14, shade), { turn })).join('');
  // The clip sits on the group around the blur, which keeps the soft edges from spreading over the
  // frame. Shine and middle bar come after the visitors, so these stay behind the glass. The ids
  // 'pane' and 'w' are each written twice, once where defined and once in a url, and must change
  // together. The sill starts at -4 and is 328 wide, so it sticks out 4 on both sides.
  return {
    width: 320,
    height: 232,
    detail: 1,
    content:
      `<defs>${gradient('pane', [
        [0, '#b9dcd0'],
        [1, '#eef6d0'],
      ])}</defs><clipPath id="w"><rect x="14" y="14" width="292" height="190"/></clipPath>` +
      box(0, 0, 320, 218, '#fbfaef', { radius: 4 }) +
      box(0, 0, 5, 218, '#b3c9c6', { radius: 2 }) +
      box(14, 14, 292, 190, 'url(#pane)') +
      `<g clip-path="url(#w)" opacity="0.8">${blurred('f', 4, visitors)}</g>` +
      filled('M60 14L126 14L50 204L14 204L14 130ZM150 14L166 14L90 204L74 204Z', '#ffffff', 0.3) +
      box(157, 14, 6, 190, '#fbfaef') +
      box(14, 14, 292, 5, '#9fbfb8', { opacity: 0.7 }) +
      box(-4, 216, 328, 9, '#ffffff') +
      box(-4, 225, 328, 5, '#93b3b4'),
  };
}

/** Letters are for people. These rows are read by other eyes. */
function drawEyeChart(): Drawing {
  // Row 0 has one leaf and row 4 has five, fifteen in all; flatMap puts them into a single list.
  const rows = [1, 2, 3, 4, 5].flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => {
      // Sizes fall by 7 for each row: 38, 31, 24, 17, 10. A sixth row would come down to 3.
      const size = 38 - row * 7;
      // Subtracting (count - 1) / 2 centres each row on 62, half the drawing's width. In the third
      // row the size is 24 and the step 31, which gives 31, 62 and 93.
      const x = 62 + (i - (count - 1) / 2) * (size + 7);
      // Each leaf points in one of four directions. Adding 3 per leaf, modulo 4, turns every
      // neighbour a quarter back: the third row reads 180, 90, 0 and the last one 0, 270, 180, 90,
      // 0.
      const leaf = drawLeaf(size, size * 0.28, ((i * 3 + row) % 4) * 90, '#4f6f78', {
        lined: false,
        rib: false,
      });
      // The squared term draws the rows closer together as the leaves shrink: the heights are 42,
      // 74.4, 103.6, 129.6 and 152.4, and the last stays above the sheet's lower edge at 182.
      return placed(round(x), 42 + row * 34 - row * row * 1.6, leaf);
    }),
  );
  // The first box is the sheet's shadow, shifted 4 right and 6 down, so it has to be painted
  // before the sheet. The cord ends at -10, above the drawing's own top.
  return {
    width: 124,
    height: 190,
    detail: 1,
    content:
      box(6, 8, 118, 180, '#5f8f98', { opacity: 0.24, radius: 3 }) +
      box(2, 2, 118, 180, '#fffef4', { radius: 3 }) +
      box(2, 2, 118, 8, '#3f8fa8', { radius: 3 }) +
      rows.join('') +
      stroked('M62 0L62 -10', '#8fa9ac', 3),
  };
}

/** How tall the patients are. The last marks go on over the rail and up the wall. */
function drawGrowthChart(): Drawing {
  // Marks stand 20 apart, from 12 down to 312. Every fourth one, starting with the first, is 22
  // long instead of 12, because i % 4 is zero there.
  const marks = Array.from({ length: 16 }, (_, i) => box(24, 12 + i * 20, i % 4 ? 12 : 22, 2.5, '#7f9fa6'));
  // Each pair holds the height of the tip and a number that only bends the stem. All stems start
  // at 332, so a smaller first number means a taller patient: 236 gives a stem 96 high, 58 one of
  // 274. The second number moves the first control point sideways, from 50.4 for 22 to 58 for 60.
  // Two leaves sit on each tip.
  const records = [
    [236, 22],
    [204, 30],
    [120, 44],
    [58, 60],
  ].map(
    ([y, length]) =>
      stroked(`M50 332C${46 + length * 0.2} 280 ${58} ${y + 40} 56 ${y}`, '#7fb57a', 3, 0.65) +
      placed(
        56,
        y,
        drawLeaf(20, 6, -48, '#7fb57a', { lined: false, rib: false }) +
          drawLeaf(20, 6, 40, '#8fc48a', { lined: false, rib: false }),
      ),
  );
  return {
    width: 100,
    height: 336,
    detail: 1,
    content: box(18, 0, 6, 334, '#a9c3c4') + marks.join('') + records.join(''),
  };
}

/** Coats of the staff. One has not been empty for some time. */
function drawCoats(): Drawing {
  // The path is drawn around the middle of the collar, so x is the coat's centre and it reaches 32
  // to either side. Hung at 16 and 176 long, it ends at 192, just inside the height of 200. Shadow
  // and seams are derived from the cloth colour.
  const coat = (x: number, white: string) =>
    placed(
      x,
      16,
      filled('M-8 0L8 0L26 14L32 112L18 116L17 176L-17 176L-18 116L-32 112L-26 14Z', white) +
        filled('M-8 0L-26 14L-32 112L-18 116L-17 176L-6 176L-8 60Z', shadowOf(white, 0.2)) +
        stroked('M0 6L0 174M-18 40L-18 112M18 40L18 112', shadowOf(white, 0.3), 2.2),
    );
  const sprout = (x: number, turn: number, size: number) =>
    placed(x, 128, drawLeaf(size, size * 0.3, turn, '#7fb87a', { lined: false, rib: false }));
  // Order decides what grows from where. The first two sprouts come before the coats, so the coat
  // at 40, which spans 8 to 72, covers their roots. The last sprout comes after both coats and
  // lies on top of the right one's edge.
  return {
    width: 170,
    height: 200,
    detail: 1,
    content:
      box(4, 10, 162, 10, '#8fb0b6', { radius: 3 }) +
      [40, 92, 144].map((x) => box(x - 3, 8, 6, 16, '#5f858f', { radius: 3 })).join('') +
      sprout(58, 150, 34) +
      sprout(66, 196, 30) +
      coat(40, '#f6f6ec') +
      coat(100, '#eceee6') +
      sprout(132, 176, 26),
  };
}

/** It lies on every shelf and dances in every light. It is not dust. */
function drawPollen(): Drawing {
  // One generator, started from a fixed number, serves all the grains. An extra call to it
  // anywhere would shift every value drawn afterwards.
  const random = randomFrom(44);
  // Four numbers go into each grain, in this order: x, y, radius, colour. Radii lie between 1 and
  // 2.8, and the two yellows are about equally likely.
  const grains = Array.from({ length: 60 }, () =>
    circle(
      round(random() * 320),
      round(random() * 300),
      round(1 + random() * 1.8),
      random() > 0.5 ? '#f4d95a' : '#fff0a0',
    ),
  );
  return { width: 320, height: 300, detail: 1, content: grains.join('') };
}

/** A flat panel of light, let into the ceiling's edge. */
const drawPanelLamp = (): Drawing => ({
  width: 200,
  height: 18,
  content:
    box(0, 0, 200, 8, '#dfeeec', { radius: 2 }) +
    box(6, 6, 188, 11, '#fffff0', { radius: 4 }) +
    box(6, 6, 188, 3, '#cfe8e0', { radius: 2 }),
});

/**
 * Everything is drawn once, when the module loads. The keys are the sprite names used in the
 * background of office.ts; satisfies checks the values but keeps the exact keys, so a misspelt
 * name there fails to compile.
 */
export const OFFICE_SET = {
  officeStrip: drawStrip(),
  officePanels: drawPanels(),
  frosted: drawFrostedWindow(),
  eyeChart: drawEyeChart(),
  growthChart: drawGrowthChart(),
  coats: drawCoats(),
  pollen: drawPollen(),
  panelLamp: drawPanelLamp(),
} satisfies Record<string, Drawing>;
