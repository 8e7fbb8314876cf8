// The reef as data, and what grows and floats there.
import { box, ellipse, placed, stroked } from '../../core/drawing.ts';
import { round, sine } from '../../core/geometry.ts';
import { cycle, type Picture, still, stillOf } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawBottle } from '../../items/seaside-finds.ts';
import { warmReedGap } from './beach-things.ts';
import { drawFrontReeds, drawFrontRock, type REEF_SPRITES } from './reef-set.ts';

/**
 * Lays out a long reef from two short tables of positions and offers it, with the water and the
 * things around it, as named pictures. The gaps between the rocks become pools, each rock is
 * turned into stretched tiles with broken ends and posts, and all of it goes into one list that is
 * painted from back to front. The moving pictures are functions of a phase that is used only
 * inside sine, which lets their frames run in a loop.
 */
type Piece = Placement<keyof typeof REEF_SPRITES>;

/**
 * A rock that reaches this x counts as running on, so layRock gives it no broken end.
 */
const WIDTH = 6000;

/** From where to where rock is; between them lie the pools. */
const ROCKS = [
  [0, 1500],
  [2100, 3500],
  [4100, 5100],
  [5900, WIDTH],
];
/**
 * Left edges of the steps, two to a pool, one at each bank: a step is 140 wide, so 1960 ends at
 * 2100, where the next rock begins. They are not derived from ROCKS and must be moved along with
 * it.
 */
const STEPS = [1500, 1960, 3500, 3960, 5100, 5760];

/** How much of a rock's end is its broken edge; the rest of it hangs over the pool, for whoever stands on the brink. */
const EDGE = 25;

function layRock([from, to]: number[]): Piece[] {
  const begins = from > 0;
  const ends = to < WIDTH;
  const left = begins ? from + EDGE : from;
  const right = ends ? to - EDGE : to + 600;
  // The tiles are stretched to fill the rock exactly: 2100 to 3500 leaves 2125 to 3475, which is
  // 1350, so two tiles of 675. A span under 320 would round to no tile at all; the 600 added to
  // the last rock keeps it above that.
  const count = Math.round((right - left) / 640);
  const width = (right - left) / count;
  const pieces = Array.from(
    { length: count },
    (_, i): Piece => ({ sprite: 'reefRock', x: left + i * width, y: 0, width, height: 420 }),
  );
  // The 90 is the width of reefBreak. Mirrored, its rock side meets the first tile, and 65 of the
  // 90 hang over the pool.
  if (begins) pieces.push({ sprite: 'reefBreak', x: left - 90, y: 0, height: 420, mirror: true });
  if (ends) pieces.push({ sprite: 'reefBreak', x: right, y: 0, height: 420 });
  if (begins && ends) pieces.push({ sprite: 'reefPost', x: from + 30, y: -72, mirror: true });
  if (ends) pieces.push({ sprite: 'reefPost', x: to - 90, y: -72 });
  return pieces;
}

/**
 * Dropping the first rock shifts the index by one, so ROCKS[i] is the rock before. The first pool
 * is 1500 to 2100. ROCKS has to stay sorted from left to right.
 */
const pools = ROCKS.slice(1).map(([to], i) => ({ from: ROCKS[i][1], to }));

/**
 * Water and rim reach 40 and 20 beneath the rocks on either side, so the rocks must come last to
 * cover those ends.
 */
const REEF: Piece[] = [
  ...pools.flatMap(({ from, to }): Piece[] => [
    { sprite: 'openWater', x: from - 40, y: 16, width: to - from + 80 },
    { sprite: 'poolRim', x: from - 20, y: 116, width: to - from + 40, height: 70 },
    { sprite: 'poolBack', x: from, y: 180, width: to - from, height: 220 },
    { sprite: 'poolFloor', x: from, y: 372, width: to - from, height: 60 },
  ]),
  ...STEPS.map((x): Piece => ({ sprite: 'reefStep', x, y: 190 })),
  ...ROCKS.flatMap(layRock),
];

/** Light that runs along the surface of a pool. */
const drawShimmer = (phase: number): string =>
  [0, 1, 2, 3]
    .map((i) => {
      // Even at full swing a bar ends at 12 + 234 + 10 + 60 = 316, inside the 320 of the picture.
      const x = 12 + i * 78 + 10 * sine(phase + i * 0.3);
      const y = 8 + (i % 2) * 9 + 2 * sine(phase + i * 0.21);
      return box(x, y, 46 + 14 * sine(phase + i * 0.4), 3.4, '#ffffff', {
        radius: 2,
        opacity: round(0.65 + 0.25 * sine(phase + i * 0.17)),
      });
    })
    .join('') +
  [0, 1, 2]
    .map((i) =>
      stroked(
        `M${40 + i * 100} ${60 + i * 30}q${14 + 6 * sine(phase + i * 0.3)} -9 30 0q14 8 28 0`,
        '#dffaf8',
        3,
        0.34,
      ),
    )
    .join('');

export const REEF_PICTURES = {
  /** All rocks, steps and pools at once. It stands at 0,550; feet are 80 px below its upper edge. */
  SCOGLITILED: still(WIDTH, 420, REEF),
  ACQUASCOGLI: {
    size: [320, 195],
    animations: {
      0: cycle(6, 1.8, (phase) => [
        { sprite: 'poolWater', x: 0, y: 0, width: 320, height: 195 },
        drawShimmer(phase),
      ]),
    },
    detail: 0.7,
  },
  BACKFROMSCOGLI: { size: [180, 400], animations: { 0: warmReedGap() }, margin: 20 },
  BOTTIGLIA: {
    size: [60, 60],
    animations: {
      0: cycle(
        4,
        1.6,
        (phase, i) =>
          placed(
            30,
            32 + 3 * sine(phase),
            drawBottle() + (i === 1 ? placed(-6, -16, stroked('M0 -12L0 12M-12 0L12 0', '#ffffff', 4)) : ''),
            { scale: 0.74, turn: 5 * sine(phase + 0.2) },
          ) + ellipse(30, 50, 34, 4, '#ffffff', 0.6),
      ),
      1: { frames: [''] },
    },
    margin: 14,
  },
  PPSCOGLI: stillOf(drawFrontRock(3)),
  PPSCOGLI2: stillOf(drawFrontRock(11)),
  PPSCOGLI3: stillOf(drawFrontRock(29)),
  PPCANNETTE: {
    size: [260, 720],
    animations: { 0: cycle(4, 3.2, drawFrontReeds) },
    detail: 0.3,
    margin: 220,
  },
} satisfies Record<string, Picture>;
