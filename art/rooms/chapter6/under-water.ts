// The shallow sea behind the gangway and the deep one over the sunken quarter, as data.
import { mix, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import {
  type DEEP_SEA_SPRITES,
  drawCoral,
  drawCrystal,
  drawCrystalBed,
  drawFifeBelow,
  drawKelp,
} from './deep-sea.ts';
import { drawBubbles, drawDolphin, drawShoal } from './sea-life.ts';

/**
 * Restricts each placement to a sprite name listed in the deep-sea set, plus the glow that
 * crystalGlow lays, so a misspelt name fails at compile time instead of when the picture is drawn.
 */
type Piece = Placement<keyof typeof DEEP_SEA_SPRITES | 'glow'>;

/**
 * Width shared by both seas, the sea bed and the quarter, so that they stay in step with one
 * another when laid over the same stretch.
 */
const TILE = 1280;

/**
 * A shaft starts at y 0, the top edge of its sea, so only its place, size and strength vary.
 */
const shaft = (x: number, width: number, height: number, opacity: number): Piece => ({
  sprite: 'shaft',
  x,
  y: 0,
  width,
  height,
  opacity,
});

/**
 * The backdrop comes first so that the shafts lie over it. The longest shaft is 440 high and so
 * ends just inside the 445 of the sea.
 */
const SHALLOW: Piece[] = [
  { sprite: 'shallow', x: 0, y: 0, width: TILE, height: 445 },
  shaft(40, 300, 420, 0.6),
  shaft(420, 220, 380, 0.5),
  shaft(760, 340, 440, 0.6),
];

/** Made to be stretched over a whole room. */
const DEEP: Piece[] = [
  { sprite: 'deep', x: 0, y: 0, width: TILE, height: 445 },
  ...[60, 250, 470, 640, 880, 1080].map((x, i) => shaft(x, 90 + (i % 3) * 40, 120 + (i % 2) * 60, 0.5)),
];

/** Lamps stand before the houses and breathe one after the other. */
const drawQuarter = (frame: number): Piece[] => [
  { sprite: 'quarter', x: 0, y: 140 },
  ...[392, 744, 1210].flatMap((x, i): Piece[] => {
    // Matched to the x list by position: a further lamp needs its own height here, or the sums
    // below give NaN. The post is hung by its height, so its foot is at y 700, the bottom of the
    // picture; 380 starts at y 320.
    const height = [380, 320, 350][i];
    // The offset by i keeps neighbours out of step: in frame 1 the three lamps show lamp1, lamp2
    // and lamp3, and in frame 3 lamp3, lamp0 and lamp1. The cast only satisfies the type, as the
    // name is built at run time.
    const lamp = `lamp${(frame + i) % 4}` as 'lamp0';
    return [
      { sprite: 'lampPost', x, y: 700 - height, height, width: 40 },
      { sprite: lamp, x: x - 130, y: 700 - height - 106, width: 300, height: 300 },
    ];
  }),
];

/** Covers a length with pieces of about one size, which repeat without a seam. */
const along = (length: number, lay: (from: number, size: number) => Piece): Piece[] => {
  // Rounding picks the count whose pieces come nearest to 640, and at least one is laid for a
  // short length. A length of 3900 gives 6 pieces of 650; 500 gives a single piece of 500.
  const count = Math.max(1, Math.round(length / 640));
  // Both start and size come from the same division, so the last piece ends on the length itself:
  // the sixth of 3900 starts at 3250 and is 650 long.
  return Array.from({ length: count }, (_, i) => lay((i * length) / count, length / count));
};

/**
 * Size of a mass and the two edges that get a shore. The opposite two edges stay bare, so they
 * have to lie where nobody sees them end.
 */
interface Mass {
  width: number;
  height: number;
  /** Which of its sides the water reaches. */
  side: 'left' | 'right';
  end: 'top' | 'bottom';
}

/** A mass of rock, grown over where the water reaches it. */
function layRock({ width, height, side, end }: Mass): Piece[] {
  // Each strip is one pixel taller than its share and overlaps the next, so no hairline of water
  // shows between them.
  const inside = along(height, (y, tall) => ({ sprite: 'rockFill', x: 0, y, width, height: tall + 1 }));
  // A grid of columns and rows, mirrored like a chessboard so that the repeat is less plain. The
  // row number is recovered from y / tall and rounded because the division may not come out whole.
  // The y of 0 given here is replaced for each row.
  const layers = along(width, (x, wide) => ({ sprite: 'rockInside', x, y: 0, width: wide })).flatMap(
    (piece, column) =>
      along(height, (y, tall) => ({
        ...piece,
        y,
        height: tall,
        mirror: (column + Math.round(y / tall)) % 2 === 1,
      })),
  );
  const isRight = side === 'right';
  // The strip straddles the edge, 60 inside and 100 out in the water. It is mirrored for the left
  // side, as the sprite is used unturned on the right.
  const wall = along(height, (y, tall) => ({
    sprite: 'rockSide',
    x: isRight ? width - 60 : -100,
    y,
    height: tall,
    width: 160,
    mirror: !isRight,
  }));
  // The top edge reaches 100 to either side of the rim, the underside 60.
  const cap = along(width, (x, wide) =>
    end === 'top'
      ? { sprite: 'rockTop', x, y: -100, width: wide, height: 200 }
      : { sprite: 'rockUnder', x, y: height - 60, width: wide, height: 120 },
  );
  // Covers the spot where wall and cap meet, centred 70 in from both edges if the sprite is 300
  // square. For the mass named below, that places it at x 4980, y -80.
  const corner: Piece = {
    sprite: 'rockCorner',
    x: (isRight ? width - 70 : 70) - 150,
    y: (end === 'top' ? 70 : height - 70) - 150,
    mirror: !isRight,
  };
  // Order is depth: the corner lies lowest, so the fill and edges cover its inner part and only
  // its outline is left to show.
  return [corner, ...inside, ...layers, ...wall, ...cap];
}

/**
 * The same numbers size the picture's box and drive layRock, so change them here and both follow.
 */
const ROCKS = {
  above: { width: 3900, height: 2400, side: 'left', end: 'bottom' },
  below: { width: 5200, height: 3250, side: 'right', end: 'top' },
  wall: { width: 500, height: 2700, side: 'right', end: 'top' },
} satisfies Record<string, Mass>;

/** Posts of the gangway, 160 x 420, and a ladder between them; the water line is at y 85. */
function drawGangwayFromWater(): string {
  const wood = '#a87a54';
  const wet = mix(wood, '#3f8fa8', 0.42);
  // Dry wood runs to y 86 and wet wood starts at 84, so the two overlap under the water line.
  // Shells alternate between 0.7 and 0.3 of the width, and the weed goes on last to hide the
  // joint.
  const post = (x: number, width: number) =>
    linedBox(x, 6, width, 80, wood, 3) +
    linedBox(x, 84, width, 330, wet, 3) +
    box(x + 2, 10, width * 0.3, 400, '#101a33', { opacity: 0.24 }) +
    [120, 170, 236, 300, 360]
      .map(
        (y, i) =>
          ellipse(x + width * (i % 2 ? 0.3 : 0.7), y, 6, 8, '#d9e6dc') +
          ellipse(x + width * (i % 2 ? 0.3 : 0.7), y, 2.4, 3.4, '#5f8c94'),
      )
      .join('') +
    filled(
      `M${x - 3} 96C${x + 4} 90 ${x + width - 4} 90 ${x + width + 3} 96L${x + width} 124L${x + width * 0.7} 110L${x + width * 0.4} 130L${x + 4} 112Z`,
      '#6fa05a',
    );
  // Rungs are 44 apart; those at 30 and 74 are above the water and pale, those from 118 down take
  // its tint.
  const rungs = [30, 74, 118, 162, 206, 250].map((y) =>
    linedBox(52, y, 56, 9, y < 85 ? '#e6e2d4' : '#9fc9cc', 3),
  );
  // The deck comes after posts and ladder to cover their heads, and the wave last so that it
  // crosses everything. The rails start at y -20, which the margin of 24 in the table has to hold.
  return (
    post(6, 26) +
    post(128, 26) +
    linedBox(46, -20, 9, 300, '#cfdcdc', 3) +
    linedBox(105, -20, 9, 300, '#cfdcdc', 3) +
    rungs.join('') +
    linedBox(-10, -6, 180, 16, wood, 3) +
    box(-8, 5, 176, 4, shadowOf(wood, 0.4)) +
    stroked('M-12 85Q20 78 50 85T112 85T172 85', '#ffffff', 4, 0.8)
  );
}

/** A yellow buoy with a flag, 100 x 130; the water line is at y 70. */
function drawBuoy(phase: number): string {
  const yellow = '#f8cf4a';
  // Drawn around 0,0 so that it can tilt about its middle. The upper and lower edge of the flag
  // move by the same amount, which keeps the cloth equally wide while it waves.
  const buoy =
    stroked('M0 -34L0 -70', '#5a4a3c', 5) +
    furniture(
      `M2 -70C12 -76 22 ${-66 + 4 * sine(phase)} 36 -70L36 -50C24 ${-46 + 4 * sine(phase)} 12 -56 2 -50Z`,
      '#f2a53a',
      2,
    ) +
    inked('M-14 -36L14 -36L34 18C38 34 -38 34 -34 18Z', yellow, 2.8) +
    filled('M-14 -36L-4 -36L-16 29C-28 28 -36 24 -34 18Z', shadowOf(yellow, 0.32)) +
    filled('M-24 -8L24 -8L29 6L-29 6Z', '#e5576a') +
    circle(0, -37, 6, '#fff4d8', '#5a4a3c', 2.2);
  // Only the buoy bobs, between y 71 and 77, and its tilt runs 0.2 of phase apart from that. The
  // water stays still and lies half-transparent over the hull, which makes its foot look sunk.
  return (
    placed(50, 74 + 3 * sine(phase), buoy, { turn: 7 * sine(phase + 0.2) }) +
    filled('M4 72Q28 66 50 72T96 72L88 88Q50 104 12 88Z', '#7fdcd8', 0.5) +
    stroked('M0 72Q26 65 50 72T100 72', '#ffffff', 4, 0.85)
  );
}

/** Rope and floats, 20 x 330. */
const drawFloatRope = (): string =>
  stroked('M10 0L10 330', '#5a4a3c', 6.5) +
  stroked('M10 0L10 330', '#f0dca8', 3) +
  Array.from({ length: 9 }, (_, i) => {
    const colour = i % 2 ? '#fff4d8' : '#e5576a';
    // Floats sit 38 apart with bare rope between them. The ninth starts from 312 and its curve
    // still ends above 330, so a tenth would need a longer picture.
    return inked(
      `M2 ${8 + i * 38}C2 ${-1 + i * 38} 18 ${-1 + i * 38} 18 ${8 + i * 38}L18 ${16 + i * 38}C18 ${25 + i * 38} 2 ${25 + i * 38} 2 ${16 + i * 38}Z`,
      colour,
      2.2,
    );
  }).join('');

const BANK = '#7fa3a4';

/**
 * Does not depend on the phase, so it is built once and reused in each frame. The corals come
 * before the bank, which hides their feet.
 */
const CORAL_BANK =
  placed(142, 250, drawCoral(1.5, '#f0907c')) +
  placed(424, 252, drawCoral(0.9, '#c99ae0')) +
  placed(478, 256, drawCoral(0.7, '#f2b66a')) +
  placed(24, 254, drawCoral(0.9, '#f2b66a')) +
  furniture(
    `M8 268C0 246 40 232 70 238C110 220 170 226 196 240C230 250 290 254 330 250C380 236 440 236 466 246
      C494 244 500 262 492 268Z`,
    BANK,
    2.2,
  ) +
  filled(
    `M8 268C0 246 40 232 70 238C58 250 58 262 66 268ZM196 240C206 244 220 246 232 248C216 254 214 262 222 268
      L190 268C184 258 186 248 196 240Z`,
    shadowOf(BANK, 0.3),
  ) +
  [398, 412, 426].map((x, i) => circle(x, 258 - i * 3, 4.4, '#f8dca8', shadowOf(BANK, 0.6), 1.8)).join('');

/** A bank of coral and kelp, 500 x 270. Its middle is low: something may lie there. */
const drawCoralBank = (phase: number): string[] => [
  placed(66, 250, drawKelp(240, phase, '#4fae7c')),
  placed(452, 250, drawKelp(214, phase + 0.3, '#5fb88a')),
  placed(214, 250, drawKelp(150, phase + 0.6, '#3f9c84')),
  CORAL_BANK,
];

/**
 * One picture object serves three names, so a change to it shows in all of them.
 */
const bubble = still(16, 16, drawBubbles([[8, 8, 6.5]]), { detail: 2 });

/**
 * A colour's position is its animation number in BANCHIPESCI: add at the end, since reordering
 * would recolour fish chosen by number.
 */
const SHOAL = ['#f2a05a', '#f7d25a', '#e5576a', '#f4fbf6'];

/**
 * Centred on 60,60, the middle of the 120 box, and far larger than it. Opacity swings between 0.36
 * and 0.64, driven by the same phase as the crystal.
 */
const crystalGlow = (phase: number): Piece => ({
  sprite: 'glow',
  x: -110,
  y: -90,
  width: 340,
  height: 300,
  tint: '#fff0a8',
  opacity: 0.5 + 0.14 * sine(phase),
});

export const UNDER_WATER_PICTURES = {
  BOLLICINE: bubble,
  BOLLICINE2: bubble,
  BOLLICINE3: bubble,
  /** One fish of a shoal, in four colours. */
  BANCHIPESCI: {
    size: [20, 12],
    animations: Object.fromEntries(
      SHOAL.map((colour, i) => [
        i,
        cycle(2, 0.3, (phase) =>
          placed(11, 6, drawShoal([[0, 0]], colour), { turn: phase ? 5 : -5, scale: 0.76 }),
        ),
      ]),
    ),
    detail: 2,
  },
  /** 0 for a sea that fits into the view; 1 is stretched over the deep one. */
  FONDOMARE: states(TILE, 445, [SHALLOW, DEEP]),
  /** Reaches further down than its box, where the room does. */
  SABBIAMARE: still(TILE, 130, [
    { sprite: 'bed', x: 0, y: 0, width: TILE, height: 260 },
    { sprite: 'bedDetails', x: 0, y: 0 },
  ]),
  CITTAUW: { size: [TILE, 700], animations: { 0: cycle(4, 3.2, (_, i) => drawQuarter(i)) } },
  /** The whole masses of rock, not tiles. */
  ROCCIA1: still(ROCKS.above.width, ROCKS.above.height, layRock(ROCKS.above)),
  ROCCIA2: still(ROCKS.below.width, ROCKS.below.height, layRock(ROCKS.below)),
  ROCCIA3: still(ROCKS.wall.width, ROCKS.wall.height, layRock(ROCKS.wall)),
  PONTEGGIOUW: still(160, 420, drawGangwayFromWater(), { margin: 24 }),
  BOA: { size: [100, 130], animations: { 0: cycle(4, 2, drawBuoy) }, margin: 20 },
  CORDABOA: still(20, 330, drawFloatRope(), { margin: 4 }),
  BEACHCXW4: { size: [500, 270], animations: { 0: cycle(4, 3.2, drawCoralBank) }, margin: 40 },
  DOLPHIN: {
    size: [300, 160],
    animations: {
      0: cycle(6, 0.9, (phase) => placed(150, 84, drawDolphin(phase))),
      1: cycle(4, 0.8, (phase, i) =>
        placed(150, 84, drawDolphin(phase, i % 2 ? 1 : 0.3), { turn: -8 - 4 * sine(phase) }),
      ),
    },
    margin: 50,
    detail: 0.85,
  },
  /** The crystal on its bed, the empty bed, and the crystal alone. */
  DIAMANTE: {
    size: [120, 120],
    animations: {
      0: cycle(6, 1.8, (phase) => [
        crystalGlow(phase),
        placed(60, 116, drawCrystalBed() + drawCrystal(phase) + drawFifeBelow()),
      ]),
      1: { frames: [placed(60, 116, drawCrystalBed())] },
      2: cycle(6, 1.8, (phase) => [crystalGlow(phase), placed(60, 116, drawCrystal(phase))]),
    },
    margin: 20,
  },
} satisfies Record<string, Picture>;
