// The set of the first hall of the processing floor: metal panels, pipes, and something green behind them.
import { lightOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  inked,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { WALL_FOOT } from './processing-set.ts';

const TOP = 100;
export const PLATES = { width: 320, height: WALL_FOOT - TOP, top: TOP };
/**
 * Upper edges of the four rows, closed by the lower edge of the wall. A row's height is the
 * distance to the next entry, so the values must rise, and PLATES.height has to stay above 372.
 */
const ROWS = [0, 128, 262, 372, PLATES.height];
const GLEAM = '#a9e64a';

/** Light comes through the joints, because the plates do not quite meet. Borders carry half a joint. */
function drawJoint(x: number, y: number, width: number, height: number): string {
  // Widens the joint by `by` on each side and rounds it by as much. A joint 2 wide becomes a band
  // 16 wide with `by` 7.
  const grown = (by: number, opacity: number) =>
    box(x - by, y - by, width + by * 2, height + by * 2, GLEAM, { opacity, radius: by });
  // The halos lie on top of each other, so their opacities build up towards the middle: 0.06, 0.1
  // and 0.2 together cover about 0.32 there, before the bright core is added.
  return (
    grown(7, 0.06) + grown(4, 0.1) + grown(1.5, 0.2) + box(x, y, width, height, '#d6ff7a', { opacity: 0.5 })
  );
}

function drawPlates(seed: number): Drawing {
  // The same seed gives the same wall each time. One number is drawn per plate, left before right
  // and row by row; an extra call to `random` would change the plates after it.
  const random = randomFrom(seed);
  const plates = ROWS.slice(0, -1).flatMap((y, row) => {
    const height = ROWS[row + 1] - y;
    return [0, 160].map((x) => {
      // One number decides the whole look of a plate. With 0.75 it is the lighter colour at
      // opacity 0.18 and, being above 0.7, gets a slanting gleam; with 0.3 it is dark, at 0.144,
      // without one.
      const tone = random();
      const rivets = [10, 150].flatMap((rx) =>
        [10, height - 12].map((ry) => circle(x + rx, y + ry, 2.4, '#aaa8dc')),
      );
      return (
        box(x + 2, y + 2, 156, height - 4, tone > 0.5 ? '#8d8fd0' : '#3d3c78', {
          opacity: 0.12 + tone * 0.08,
        }) +
        box(x + 2, y + 2, 156, 3, '#b9bbf0', { opacity: 0.35 }) +
        box(x + 2, y + height - 5, 156, 3, '#1d1c42', { opacity: 0.4 }) +
        (tone > 0.7
          ? filled(
              `M${x + 24} ${y + height - 20}L${x + 70} ${y + 14}L${x + 88} ${y + 14}L${x + 42} ${y + height - 20}Z`,
              '#ffffff',
              0.07,
            )
          : '') +
        rivets.join('')
      );
    });
  });
  // Joints come after the plates so that their light spills over the edges. The half joints at the
  // sides are 1.5 wide and make 3 where two copies of the picture meet.
  const joints = [
    ...ROWS.slice(1, -1).map((y) => drawJoint(0, y - 1, 320, 2)),
    drawJoint(159, 0, 2, PLATES.height),
    box(0, 0, 1.5, PLATES.height, '#d6ff7a', { opacity: 0.4 }),
    box(318.5, 0, 1.5, PLATES.height, '#d6ff7a', { opacity: 0.4 }),
  ];
  return {
    width: PLATES.width,
    height: PLATES.height,
    detail: 1,
    content: plates.join('') + joints.join(''),
  };
}

/** The corner of a plate has been peeled off from behind, and something holds on to it. */
function drawBentPlate(): Drawing {
  // The leaves start near the torn edge and their lengths form a hand: 33.6, 39.6, 38.4 and 32.4,
  // longest in the middle.
  const fingers = [
    [86, 34, 196],
    [104, 46, 190],
    [120, 60, 182],
    [134, 74, 172],
  ].map(([x, y, turn], i) =>
    placed(x, y, drawLeaf(42 - Math.abs(i - 1.4) * 6, 8, turn, '#7fc04f', { lined: false, rib: false })),
  );
  // The dark hole and its green depth come first, then the flap folded over the same edge. The
  // fingers are last, because they grip the flap from outside.
  return {
    width: 160,
    height: 130,
    content:
      filled('M48 2L158 2L158 104Z', '#14161f') +
      filled('M92 2L158 2L158 62Z', '#5f9a3c', 0.55) +
      inked('M48 2L158 104L92 92Z', '#7c7ec4', 2.4) +
      stroked('M48 2L158 104', '#c9caf4', 3) +
      fingers.join(''),
  };
}

/** A pipe as thick as a man. It stands before the wall and goes through the floor. */
function drawRiser(): Drawing {
  // A collar is 76 wide around a pipe of 56, so it stands out by 10 on both sides.
  const collar = (y: number) =>
    box(0, y, 76, 16, '#5b5d98', { radius: 4 }) +
    box(0, y, 20, 16, '#393a70', { radius: 4 }) +
    box(0, y, 76, 3, '#a2a4de', { radius: 2 }) +
    [14, 38, 62].map((x) => circle(x, y + 9, 2.6, '#b9bbf0')).join('');
  // The 8 beyond WALL_FOOT belong to the base plate, which starts 14 above that line and is 22
  // high. The rust streak begins at 420, the lower edge of the second collar.
  return {
    width: 76,
    height: WALL_FOOT + 8,
    detail: 1,
    content:
      `<defs>${gradient(
        'pipe',
        [
          [0, '#2c2c5a'],
          [0.3, '#4c4d88'],
          [0.66, '#8486c4'],
          [0.8, '#9fa2dc'],
          [1, '#5f619e'],
        ],
        'right',
      )}</defs>` +
      box(0, 0, 10, WALL_FOOT, '#14142e', { opacity: 0.2 }) +
      box(10, 0, 56, WALL_FOOT, 'url(#pipe)') +
      collar(168) +
      collar(404) +
      box(2, WALL_FOOT - 14, 72, 22, '#3d3e76', { radius: 3 }) +
      ellipse(38, 290, 15, 15, '#2c2c5a', 0.6) +
      filled('M30 420L40 420L38 520L33 506Z', '#c07048', 0.35),
  };
}

/** Where water runs off; so does oil. */
const drawDrain = (): Drawing => ({
  width: 84,
  height: 20,
  content:
    ellipse(42, 10, 41, 9, '#7d79ac') +
    ellipse(42, 11, 36, 7, '#1c1b3a') +
    stroked('M16 11L68 11M22 7L62 7M22 15L62 15', '#7d79ac', 2.4),
});

/** It thins out on all sides, so that nobody sees where the picture of it ends. */
const drawSteam = (): Drawing => {
  const random = randomFrom(12);
  // Even the largest puff, 76.8 by 48 from its centre, stays at least 32 away from the edges of
  // the picture. That leaves the blur room to fade out before it is cut.
  const puffs = Array.from({ length: 16 }, () => {
    const [x, y] = [120 + random() * 160, 80 + random() * 60];
    const size = 22 + random() * 26;
    return ellipse(x, y, size * 1.6, size, '#d9dcff', 0.07);
  });
  return { width: 400, height: 220, detail: 0.4, content: blurred('soft', 12, puffs.join('')) };
};

/**
 * Each band spans the full width of 8 and nothing varies from left to right, so the strip can be
 * stretched or repeated sideways without a seam.
 */
const drawBeam = (): Drawing => ({
  width: 8,
  height: 74,
  content:
    box(0, 0, 8, 74, '#2f2e5e') +
    box(0, 4, 8, 26, lightOf('#4c4d88', 0.08)) +
    box(0, 9, 8, 6, '#9fa2dc', { opacity: 0.7 }) +
    box(0, 24, 8, 6, shadowOf('#4c4d88', 0.4)) +
    box(0, 38, 8, 15, '#a8664e') +
    box(0, 41, 8, 4, '#e0a080', { opacity: 0.8 }) +
    box(0, 60, 8, 8, '#55588f'),
});

/**
 * The drawings are made once, when the module loads.
 */
export const CENTER_ONE_SET = {
  plates: drawPlates(15),
  bentPlate: drawBentPlate(),
  riser: drawRiser(),
  drain: drawDrain(),
  steam: drawSteam(),
  ceilingPipes: drawBeam(),
} satisfies Record<string, Drawing>;
