// Blocks of flats and the old wall. Set pieces: no lines, but somebody behind every second window.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import { drawBiter, drawLeaf } from '../../nature/foliage.ts';

/**
 * Builds the facades of the street as strings of SVG markup, drawn from a corner at or near 0, 0.
 * The three blocks share one routine for masonry and one for windows, and both derive their
 * lighter and darker tones from the wall colour they are given. The order within a string is the
 * order of painting, so the wall comes first and washing, shutters and signs cover it. No state
 * passes from one drawing to the next.
 */
const LIT = '#ffdb94';
const DARK = '#4c5880';

const plain = { lined: false, rib: false };

/** What is seen against the light of a window. The last tenant was a present from the company. */
const TENANTS = [
  '',
  filled('M-9 0L-10 -24C-14 -28 -13 -42 -2 -43C9 -43 11 -30 7 -25L10 0Z', '#7a5a5e'),
  placed(0, 0, drawLeaf(30, 8, -22, '#6d7a52', plain) + drawLeaf(34, 8, 16, '#6d7a52', plain)) +
    filled('M-9 0L-7 -9L9 -9L11 0Z', '#8a5a4a'),
  filled('M-14 0C-16 -12 -8 -18 -4 -18L-4 -26L1 -21L6 -26L7 -17C14 -12 14 -4 13 0Z', '#5f4f66'),
  placed(0, 0, drawBiter(120, 14, '#4d6b45', -16, 1), { scale: 0.42 }),
];

/**
 * The glass alone, in the coordinates of the block. The frame adds 5 px on each side, and the sill
 * sticks out 9 px to the left and right and ends 10 px below the glass.
 */
interface Opening {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The tenant is an index into TENANTS, and leaving it out gives a dark window. The test has to be
 * against undefined, since 0 is a valid index and would count as false.
 */
function drawWindow({ x, y, width, height }: Opening, wall: string, tenant?: number): string {
  const isLit = tenant !== undefined;
  const frame = lightOf(wall, 0.45);
  // The inner viewBox has the size of the glass, so nothing is scaled, but its origin lies at the
  // middle of the lower edge. For 58 by 84 it reads -29 -84 58 84: a tenant drawn upwards from 0,
  // 0 stands on the sill, and whatever is larger than the glass is cut off. A dark window gets a
  // slanting reflection instead.
  const behind = isLit
    ? `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${-width / 2} ${-height} ${width} ${height}">${TENANTS[tenant]}</svg>`
    : filled(
        `M${x} ${y + height * 0.8}L${x + width * 0.7} ${y}L${x + width} ${y}L${x} ${y + height}Z`,
        '#a9a9cc',
        0.3,
      );
  // Painted from the back: halo, frame, glass, tenant, curtain, bar and sill. Curtain and bar must
  // follow the tenant, or he would stand in front of them.
  return (
    (isLit ? box(x - 12, y - 12, width + 24, height + 24, LIT, { radius: 12, opacity: 0.16 }) : '') +
    box(x - 5, y - 5, width + 10, height + 10, frame, { radius: 2 }) +
    box(x, y, width, height, isLit ? LIT : DARK) +
    behind +
    (isLit
      ? filled(
          `M${x} ${y}L${x + width * 0.24} ${y}C${x + width * 0.2} ${y + height * 0.5} ${x + 6} ${y + height * 0.7} ${x} ${y + height * 0.8}Z`,
          '#d98f6a',
          0.8,
        )
      : '') +
    box(x + width / 2 - 1.5, y, 3, height, frame) +
    box(x - 9, y + height + 4, width + 18, 6, shadowOf(wall, 0.25))
  );
}

/** Wall, shadow side, ledges and plinth. */
function drawWall(width: number, height: number, colour: string, ledges: number[]): string {
  // The seed comes from the size alone. The grey block and the shop are both 560 by 500, so both
  // start from 1060, and a changed size moves the stains.
  const random = randomFrom(width + height);
  const stains = Array.from({ length: 7 }, () => {
    // Four numbers are drawn per stain, in the order x, y, width, height; a further draw in
    // between would rearrange the stains after it. With draws between 0 and 1, a wall of 560 by
    // 500 gets them at x 40 to 520 and y 70 to 370, clear of the plinth.
    const [x, y] = [round(40 + random() * (width - 80)), round(70 + random() * (height - 200))];
    return box(x, y, round(18 + random() * 40), round(10 + random() * 16), shadowOf(colour, 0.12), {
      radius: 3,
      opacity: 0.6,
    });
  });
  // Stains lie below the ledges, so a ledge covers any that it crosses. A ledge is named by its
  // upper edge: 9 px of light stone, then 6 px of shadow. The gradient's name has to match the url
  // in the fill.
  return (
    `<defs>${gradient('wall', [
      [0, shadowOf(colour, 0.24)],
      [0.4, colour],
      [1, lightOf(colour, 0.12)],
    ])}</defs>` +
    box(0, 0, width, height, 'url(#wall)') +
    stains.join('') +
    box(0, 0, width * 0.07, height, shadowOf(colour, 0.36), { opacity: 0.6 }) +
    ledges
      .map(
        (y) =>
          box(-4, y, width + 8, 9, lightOf(colour, 0.24)) + box(0, y + 9, width, 6, shadowOf(colour, 0.3)),
      )
      .join('') +
    box(0, height - 34, width, 34, shadowOf(colour, 0.34))
  );
}

/** The grey block. The front door, a thing of its own, covers 240 to 390. */
export function drawGreyBlock(): string {
  const colour = '#9297b0';
  // Windows stand 132 px apart from x 52, so four of them end at 506 on a wall of 560.
  const row = (y: number, tenants: (number | undefined)[]) =>
    tenants
      .map((tenant, i) => drawWindow({ x: 52 + i * 132, y, width: 58, height: 84 }, colour, tenant))
      .join('');
  // Bars for the window at x 60. They run from y 316 to 420, 6 px beyond its glass at both ends,
  // and have to be painted after it.
  const bars = [0, 1, 2, 3, 4].map((i) => box(58 + i * 24, 316, 4, 104, '#5d6380')).join('');
  return (
    drawWall(560, 500, colour, [8, 246]) +
    row(34, [undefined, 1, undefined, 2]) +
    row(148, [4, undefined, 0, undefined]) +
    drawWindow({ x: 60, y: 322, width: 96, height: 92 }, colour) +
    bars +
    drawWindow({ x: 438, y: 322, width: 84, height: 92 }, colour, 3) +
    // Bells: eleven names, and one that is only a leaf.
    box(404, 330, 18, 62, '#d9c9a8', { radius: 2 }) +
    Array.from({ length: 12 }, (_, i) =>
      circle(409 + (i % 2) * 8, 336 + Math.floor(i / 2) * 10, 2.2, i === 7 ? '#7fbf4f' : '#6d6478'),
    ).join('') +
    box(412, 250, 8, 82, '#6d7390') +
    stroked('M532 10V466', '#7b809c', 9)
  );
}

/**
 * Hangs from y 0 with its middle at x 0, as balcony expects of washing. The second shape repeats
 * the left outline of the first, so the shaded side ends flush with it.
 */
const shirt = (colour: string) =>
  filled('M-15 0L15 0L28 14L20 22L15 16L15 42L-15 42L-15 16L-20 22L-28 14Z', colour) +
  filled('M-15 0L-7 0L-7 42L-15 42L-15 16L-20 22L-28 14Z', shadowOf(colour, 0.2));
const trousers = filled('M-13 0L13 0L16 52L4 52L0 18L-4 52L-16 52Z', '#6f86b0');
const sheet =
  filled('M-34 0L34 0L36 46C20 40 -10 52 -36 45Z', '#ece4da') +
  filled('M-34 0L-20 0L-24 48L-36 45Z', '#b9b2c0');
/** Somebody here works for the company; his coat has been bitten. */
const coat =
  filled(
    'M-16 0L16 0L32 34L24 40L16 20L20 60L8 54L2 62L-4 53L-10 61L-19 58L-16 20L-24 40L-32 34Z',
    '#dfe8e4',
  ) +
  filled('M-16 0L-8 0L-10 61L-19 58L-16 20L-24 40L-32 34Z', '#a3b4bc') +
  circle(8, 18, 4, '#7fbf4f');

/** The taller block: washing on every balcony. */
export function drawBalconyBlock(): string {
  const colour = '#c0989a';
  // Takes the same corner as doors. The washing sinks along a sine as the line sags: a piece at
  // 110 hangs at y + 17, and one near either end at about y + 13. The railing is painted after the
  // washing, which therefore hangs behind it.
  const balcony = (x: number, y: number, things: [at: number, thing: string][]) =>
    stroked(`M${x + 6} ${y + 8}Q${x + 110} ${y + 20} ${x + 214} ${y + 8}`, '#6f5f72', 2.4) +
    things
      .map(([at, thing]) =>
        placed(x + at, y + 13 + Math.sin((at / 220) * Math.PI) * 4, thing, { scale: 0.92 }),
      )
      .join('') +
    Array.from({ length: 15 }, (_, i) => box(x + 4 + i * 15, y + 74, 4, 40, '#5f5876')).join('') +
    box(x - 2, y + 70, 224, 7, '#746b8a') +
    box(x - 8, y + 112, 236, 13, lightOf(colour, 0.3)) +
    box(x - 4, y + 125, 228, 6, shadowOf(colour, 0.35));
  // The glass ends at y + 112, exactly where the balcony's slab begins. The slab also covers the
  // sill, at y + 116 to 122, so doors have to be painted before the balcony with the same corner.
  const doors = (x: number, y: number, tenants: (number | undefined)[]) =>
    tenants
      .map((tenant, i) =>
        drawWindow({ x: x + 26 + i * 108, y: y + 8, width: 60, height: 104 }, colour, tenant),
      )
      .join('');
  const potted = (x: number, y: number) =>
    placed(
      x,
      y,
      placed(0, -8, drawBiter(90, 14, '#5f8a55', 14, 0.9), { scale: 0.34 }) +
        filled('M-11 0L-8 14L10 14L13 0Z', '#a8624a'),
    );
  return (
    drawWall(600, 540, colour, [2]) +
    doors(50, 50, [undefined, 0]) +
    doors(330, 50, [1, undefined]) +
    doors(50, 186, [2, undefined]) +
    doors(330, 186, [undefined, 3]) +
    balcony(50, 50, [
      [40, shirt('#e8a05c')],
      [104, trousers],
      [170, sheet],
    ]) +
    balcony(330, 50, [
      [60, sheet],
      [136, shirt('#8fb6c9')],
      [190, shirt('#d98a9a')],
    ]) +
    balcony(50, 186, [
      [56, sheet],
      [140, coat],
    ]) +
    balcony(330, 186, [
      [40, trousers],
      [100, shirt('#f0d28a')],
      [164, trousers],
    ]) +
    potted(306, 297) +
    // Ground floor: shutters that nobody has opened for years, and a cat flap.
    [60, 178, 420]
      .map((x) => {
        // Nine slats from y 378 to 471 stay within the shutter, which spans 372 to 478.
        const slats = Array.from({ length: 9 }, (_, i) => box(x + 4, 378 + i * 11, 78, 5, '#5d7a7c'));
        return (
          box(x - 6, 366, 98, 118, lightOf(colour, 0.4), { radius: 3 }) +
          box(x, 372, 86, 106, '#7d9c98') +
          slats.join('') +
          box(x + 41, 372, 4, 106, '#5d7a7c')
        );
      })
      .join('') +
    box(306, 366, 78, 174, '#6d5a72', { radius: 3 }) +
    box(314, 374, 62, 166, '#86718a') +
    box(332, 508, 26, 28, '#463a56', { radius: 8 }) +
    ellipse(340, 520, 2.6, 3.4, '#d8f07a') +
    ellipse(351, 520, 2.6, 3.4, '#d8f07a') +
    box(540, 330, 40, 28, '#d9c9a8', { radius: 3 })
  );
}

/** The florist has closed. His goods have not. */
export function drawShopBlock(): string {
  const colour = '#93a8a2';
  // Thirteen stripes of 30 px span 52 to 442, the width of the sign board. Each is 2 px wider at
  // its lower edge and laps under the next, so no gap opens between them. They are painted over
  // the top of the shutter.
  const awning = Array.from({ length: 13 }, (_, i) => {
    const x = 52 + i * 30;
    return filled(
      `M${x} 258L${x + 30} 258L${x + 32} 304Q${x + 16} 318 ${x} 304Z`,
      i % 2 ? '#e9dcc6' : '#7f9a5c',
    );
  });
  const slats = Array.from({ length: 14 }, (_, i) => box(68, 324 + i * 12, 358, 4, '#7a8398'));
  const escaping: [number, number, number][] = [
    [96, 470, -30],
    [118, 470, 20],
    [210, 466, -12],
    [300, 470, 34],
    [330, 470, -26],
    [404, 462, 26],
  ];
  // Size repeats after three leaves and colour after two, so none of the six has the same pair.
  const leaves = escaping.map(([x, y, turn], i) =>
    placed(x, y, drawLeaf(44 + (i % 3) * 14, 13, turn, i % 2 ? '#5c8f56' : '#6fa05a', plain)),
  );
  // The shade runs from x - 2 to x + 34 and is centred on the end of the bracket at x + 16.
  const lamp = (x: number) =>
    stroked(`M${x} 196V214H${x + 16}V224`, '#5d6380', 4) +
    filled(`M${x + 4} 224L${x + 28} 224L${x + 34} 236L${x - 2} 236Z`, '#5d6380');
  const upstairs = [undefined, 0, 2, undefined].map((tenant, i) =>
    drawWindow({ x: 54 + i * 128, y: 66, width: 66, height: 92 }, colour, tenant),
  );
  // The sign's flower sits at x 247. Its leaves lie 55 and 87 px to either side, and the test
  // against 247 turns them in opposite directions.
  return (
    drawWall(560, 500, colour, [20, 182]) +
    upstairs.join('') +
    box(52, 204, 390, 54, '#48604e', { radius: 4 }) +
    lamp(110) +
    lamp(360) +
    // His sign: a flower that laughs a little too widely.
    placed(
      247,
      231,
      [0, 60, 120, 180, 240, 300]
        .map((turn) => placed(0, 0, ellipse(0, -15, 8, 9, '#f0b7b0'), { turn }))
        .join('') +
        circle(0, 0, 11, '#f6d58a') +
        filled('M-8 0Q0 5 8 0Q6 10 0 10Q-6 10 -8 0Z', '#6b3a4a') +
        filled('M-7 1L-4 5L-1 2L2 5L5 2L7 1Q0 5 -7 1Z', '#fffaf0'),
    ) +
    [160, 192, 302, 334]
      .map((x) => placed(x, 246, drawLeaf(28, 8, x < 247 ? 60 : -60, '#b8cf8a', plain)))
      .join('') +
    box(60, 304, 374, 196, mix('#9aa3b6', colour, 0.2)) +
    slats.join('') +
    awning.join('') +
    box(46, 252, 402, 8, '#566b46', { radius: 3 }) +
    leaves.join('') +
    drawWindow({ x: 466, y: 300, width: 60, height: 92 }, colour, 1)
  );
}

/** Coping and colour of the old wall; bricks are laid over it. */
export const drawWallBase = (): string =>
  `<defs>${gradient('old', [
    [0, '#b07a74'],
    [1, '#a5807f'],
  ])}</defs>${box(0, 14, 460, 366, 'url(#old)')}`;

export function drawWallTop(): string {
  // Stones of 57 px at steps of 59 leave joints of 2 px. The row runs from -6 to 464, past both
  // ends of the 460 px wall, and the remainder of i by 3 makes its top uneven by up to 2 px.
  const stones = Array.from({ length: 8 }, (_, i) =>
    box(-6 + i * 59, 0 + (i % 3), 57, 20, i % 2 ? '#c4b2b4' : '#b5a3aa', { radius: 3 }),
  );
  const ivy: [number, number, number][] = [
    [20, 18, 150],
    [34, 20, 178],
    [50, 18, 205],
    [400, 20, 160],
    [418, 18, 186],
    [436, 20, 210],
    [446, 46, 170],
    [14, 46, 190],
  ];
  // The shadow goes first: the stones cover its upper part and leave 8 to 10 px showing below the
  // coping.
  return (
    box(0, 18, 460, 12, '#5d4a66', { opacity: 0.4 }) +
    stones.join('') +
    ivy
      .map(([x, y, turn], i) =>
        placed(x, y, drawLeaf(38 + (i % 3) * 8, 12, turn, i % 2 ? '#5f8a5c' : '#6d9a62', plain)),
      )
      .join('') +
    box(0, 350, 460, 30, '#6d5a72', { opacity: 0.5 })
  );
}
