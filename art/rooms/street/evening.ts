// The street's set at dusk: sky, distant town, pavement and asphalt. No lines, quiet colours.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, glow, stroked } from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import { every, type Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { gradientStrip } from '../../core/strip.ts';
import { TOWN_SET_SPRITES } from '../town/town-set.ts';

/**
 * Draws the quiet layers of the street at dusk and lists where their sprites lie. The functions
 * behind the sprite table run once, when the module loads, and the keys of that table type the
 * placements. Narrow drawings are repeated along the street, while the large surfaces are gradient
 * strips given the full width. The lists count y from their own top, so whoever uses them decides
 * how high they lie.
 */
export const STREET_WIDTH = 3840;
/**
 * Shared by the haze, the foot of the sky and the tint of the houses, so that town and sky melt
 * into one tone.
 */
const HAZE = '#eebf9c';
const LIT = '#ffe0a0';

/**
 * Three tiles make up the 3840 px of the street. The near houses start 300 px further left, so
 * their three copies end at 3540 and a fourth has to close the row.
 */
const TILE = 1280;

/** One row of far houses with a few lit windows. Houses stop before the ends, so that the row continues itself. */
function drawSkyline(seed: number, colour: string, lowest: number, highest: number): Drawing {
  // Everything in the row comes from this one sequence. One more draw anywhere changes all houses
  // after it.
  const random = randomFrom(seed);
  const height = 360;
  let content = '';
  // Houses are 60 to 150 px wide, and the last is cut at the edge of the tile: at x 1230 it gets
  // at most 50 px. Once fewer than 40 px remain, none is begun.
  for (let x = 0; x < TILE - 40; ) {
    const width = Math.min(TILE - x, 60 + random() * 90);
    // The bounds are heights above the ground, while y counts downwards. For 130 and 250 the roofs
    // lie between y 230 and 110.
    const top = height - lowest - random() * (highest - lowest);
    const tone = mix(colour, HAZE, random() * 0.22);
    // The extra pixel of width slips under the next house and keeps the sky from showing through
    // the seam.
    content +=
      box(x, top, width + 1, height - top, tone) +
      box(x, top, width * 0.24, height - top, shadowOf(tone, 0.1)) +
      (random() > 0.5
        ? box(x + width * 0.6, top - 16, 4, 18, tone)
        : box(x + width * 0.3, top - 9, 24, 10, tone));
    // Rows stop 90 px above the ground, so a house of 104 px or less has no windows at all.
    for (let y = top + 14; y < height - 90; y += 24) {
      // About a quarter of the windows are lit. A dark one uses one draw, a lit one a second for
      // its colour.
      for (let column = x + 12; column < x + width - 14; column += 20) {
        if (random() > 0.74)
          content += box(column, y, 8, 11, random() > 0.3 ? LIT : '#f6b98a', { opacity: 0.75 });
      }
    }
    x += width;
  }
  return { width: TILE, height, detail: 0.5, content };
}

/** Long evening clouds, lit from where the sun has gone. */
const drawCloudBank = (): Drawing => ({
  width: 520,
  height: 90,
  detail: 0.5,
  content:
    filled(
      'M0 62C60 40 130 52 180 34C240 12 320 26 350 40C410 30 480 48 520 62C420 76 100 78 0 62Z',
      '#8d76a6',
      0.75,
    ) + filled('M40 64C120 56 220 62 300 56C380 54 460 58 500 63C400 76 140 78 40 64Z', '#f0ab92', 0.8),
});

const drawStars = (): Drawing => {
  const random = randomFrom(19);
  const stars = Array.from({ length: 34 }, () =>
    circle(round(random() * 960), round(96 + random() * 110), round(0.8 + random() * 1.2), '#fff4d8'),
  );
  return { width: 960, height: 220, content: stars.join('') };
};

/** Joints, a crack, and what people drop. It repeats every 320 px. */
const drawSlabs = (): Drawing => ({
  width: 320,
  height: 50,
  content:
    [0, 106, 213].map((x) => box(x, 6, 2, 40, '#6f6a86', { opacity: 0.5 })).join('') +
    stroked('M140 8L152 20L148 30L160 44', '#6f6a86', 1.8, 0.6) +
    ellipse(52, 34, 5, 2.4, '#c98a5a') +
    filled('M262 30L272 27L275 32L264 35Z', '#d9d3c4'),
});

const drawGutter = (): Drawing => ({
  width: 640,
  height: 110,
  content:
    ellipse(180, 60, 130, 16, '#4a4d68', 0.5) +
    box(420, 6, 62, 12, '#3c3f58', { radius: 2 }) +
    [430, 440, 450, 460, 470].map((x) => box(x, 8, 4, 8, '#1f2238')).join('') +
    [40, 120, 300, 360, 540, 600]
      .map((x, i) => ellipse(x, 22 + (i % 3) * 9, 3, 1.4, '#8b8ca4', 0.8))
      .join(''),
});

/** White light below the lamp, tinted by whoever lays it. */
const drawPool = (): Drawing => ({
  width: 160,
  height: 24,
  detail: 0.5,
  content: `<defs>${glow('pool', [
    [0, '#ffffff', 0.85],
    [0.6, '#ffffff', 0.35],
    [1, '#ffffff', 0],
  ])}</defs>${ellipse(80, 12, 80, 12, 'url(#pool)')}`,
});

/**
 * Renamed because glow is already the imported helper for gradients.
 */
const { glow: softGlow, domes, hedge, veil } = TOWN_SET_SPRITES;

/**
 * Using satisfies checks the drawings yet keeps the exact keys, which Piece needs. The sky's last
 * stop has no opacity, so the town shows through its lower end.
 */
export const STREET_SPRITES = {
  haze: gradientStrip(720, [
    [0, '#c79aa6'],
    [0.5, HAZE],
    [0.8, '#c9a0a0'],
  ]),
  sky: gradientStrip(360, [
    [0, '#2f3c72'],
    [0.34, '#5d5c96'],
    [0.62, '#a67fa6', 0.92],
    [0.84, '#e2a197', 0.5],
    [1, HAZE, 0],
  ]),
  farHouses: drawSkyline(4, '#c79ca4', 130, 250),
  nearHouses: drawSkyline(11, '#9d86a4', 80, 180),
  cloudBank: drawCloudBank(),
  stars: drawStars(),
  pavement: gradientStrip(
    50,
    [
      [0, '#b3a6b4'],
      [0.12, '#a99cae'],
      [0.86, '#8f86a0'],
      [0.88, '#c9bcc0'],
      [1, '#b9acb4'],
    ],
    1.5,
  ),
  slabs: drawSlabs(),
  asphalt: gradientStrip(110, [
    [0, '#50536e'],
    [0.2, '#63667f'],
    [1, '#4a4d68'],
  ]),
  gutter: drawGutter(),
  pool: drawPool(),
  glow: softGlow,
  domes,
  hedge,
  veil,
} satisfies Record<string, Drawing>;

type Piece = Placement<keyof typeof STREET_SPRITES>;

/** The company's domes end the street: it can be seen from everywhere, and it is awake. */
export const DISTANT_TOWN: Piece[] = [
  { sprite: 'haze', x: 0, y: 0, width: STREET_WIDTH, height: 720 },
  ...every(TILE, STREET_WIDTH, (x): Piece => ({ sprite: 'farHouses', x, y: 200 })),
  { sprite: 'glow', x: 3330, y: 120, width: 560, height: 480, tint: '#c8f56a', opacity: 0.55 },
  { sprite: 'domes', x: 3440, y: 196, width: 340, height: 374, tint: '#b9a6c0' },
  ...every(TILE, STREET_WIDTH, (x): Piece => ({ sprite: 'nearHouses', x: x - 300, y: 206 })),
  { sprite: 'nearHouses', x: 3540, y: 206 },
];

/**
 * Four fields of stars, every second one mirrored, so that neighbours do not look alike.
 */
export const EVENING_SKY: Piece[] = [
  { sprite: 'sky', x: 0, y: 0, width: STREET_WIDTH, height: 360 },
  ...every(960, STREET_WIDTH, (x, i): Piece => ({ sprite: 'stars', x, y: 0, mirror: i % 2 === 1 })),
  ...[1830, 2360, 2820, 3300].map(
    (x, i): Piece => ({ sprite: 'cloudBank', x, y: 130 + (i % 2) * 56, mirror: i % 2 === 0, opacity: 0.85 }),
  ),
];

/**
 * This pool of light and the one on the asphalt are both centred on x 945 and have to move
 * together.
 */
export const PAVEMENT: Piece[] = [
  { sprite: 'pavement', x: 0, y: 0, width: STREET_WIDTH, height: 50 },
  ...every(320, STREET_WIDTH, (x, i): Piece => ({ sprite: 'slabs', x, y: 0, mirror: i % 3 === 1 })),
  { sprite: 'pool', x: 770, y: 2, width: 350, height: 50, tint: '#ffe08a', opacity: 0.8 },
];

/**
 * Six gutters of 640 px fill the street. The fainter pool continues the light from the pavement.
 */
export const ASPHALT: Piece[] = [
  { sprite: 'asphalt', x: 0, y: 0, width: STREET_WIDTH, height: 110 },
  ...every(640, STREET_WIDTH, (x, i): Piece => ({ sprite: 'gutter', x, y: 0, mirror: i % 2 === 1 })),
  { sprite: 'pool', x: 740, y: 2, width: 410, height: 60, tint: '#ffe08a', opacity: 0.45 },
];

/** A worn yellow line along the kerb. */
export const drawYellowLine = (): Drawing => ({
  width: 320,
  height: 10,
  content:
    box(0, 1, 320, 8, '#d9a640') +
    box(0, 6, 320, 3, shadowOf('#d9a640', 0.24)) +
    [34, 120, 226, 290]
      .map((x, i) => filled(`M${x} 1L${x + 16 + i * 3} 1L${x + 10} 6L${x + 4} 5Z`, '#8f8490'))
      .join('') +
    box(0, 1, 320, 1.6, lightOf('#d9a640', 0.4)),
});
