// An orange tree that grew towards the light for so long that it got there, and the root that leads up beside it.
import { LINE, lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import { box, circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../../core/drawing.ts';
import { cosine, lerp, type Point, randomFrom, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import { cycle, type Frame, type Picture, type Piece } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Draws an orange tree and a climbable root as SVG strings, from leaves, fruit and tapering
 * ribbons along curves. The tree is split into a back crown, a trunk with limbs and a front crown,
 * all three in the same oversized box, so they line up when stacked. An animation then stretches
 * the two crowns a little while the trunk stays put. The root is a separate drawing with its own
 * box, which other code places by the exported ROOT.
 */
const BARK = '#8a644e';

const ORANGE = '#ff9a2e';
/**
 * Painted from back to front: ball, shade along the lower left, a highlight at the upper right,
 * and a leaf at the top.
 */
const orange = (x: number, y: number, r = 13): string =>
  circle(x, y, r, ORANGE, LINE, 2.4) +
  filled(
    `M${x - r * 0.9} ${y - r * 0.2}C${x - r} ${y + r * 0.7} ${x - r * 0.2} ${y + r} ${x + r * 0.3} ${y + r * 0.92}C${x - r * 0.4} ${y + r * 0.6} ${x - r * 0.5} ${y} ${x - r * 0.4} ${y - r * 0.8}Z`,
    '#c9622a',
  ) +
  circle(x + r * 0.34, y - r * 0.36, r * 0.2, '#ffe0a4') +
  placed(x, y - r + 1, drawLeaf(12, 4.6, 40, '#6fae4a'));

/** The tree reaches out of its box of 600 x 620 on both sides. */
const TREE = { x: -40, y: -20, width: 680, height: 680 };
/**
 * Shifts the content by 40 and 20, so paths can be written in the coordinates of the 600 x 620
 * box. A root tip at (152, 616) lands at (192, 636) in the sprite.
 */
const treePart = (content: string): Drawing => ({
  ...TREE,
  detail: 0.8,
  content: placed(-TREE.x, -TREE.y, content),
});

/** A limb of the tree, thick at its start. */
function drawLimb(curve: [Point, Point, Point, Point], from: number, to: number, colour = BARK): string {
  const spine = bezier(...curve, 16);
  // Sixteen points, hence i / 15 to reach `to` at the last one. The sine makes the thickness swell
  // and shrink by up to 7 percent, so the limb looks grown.
  const body = ribbon(
    spine,
    spine.map((_, i) => lerp(from, to, i / 15) * (1 + 0.07 * Math.sin(i * 2.1))),
  );
  // The normal halfway along tells which side of the ribbon faces right. The shade goes to the
  // other side, so limbs that lean left and right are both dark on their left.
  const dark = body.normals[8][0] > 0 ? -1 : 1;
  // The ends are left out to keep the grain inside the limb. After the slice the index starts at 0
  // again, which gives the first point its M.
  const grain = spine
    .slice(1, 14)
    .map(([x, y], i) => `${i ? 'L' : 'M'}${(x + dark * from * 0.1).toFixed(1)} ${y.toFixed(1)}`);
  return (
    inked(body.outline, colour, 2.8, outlineOf(colour)) +
    filled(body.band(dark * 0.96, dark * 0.3), shadowOf(colour, 0.36)) +
    filled(body.band(-dark * 0.55, -dark * 0.76, 1, 15), lightOf(colour, 0.4), 0.7) +
    stroked(grain.join(''), shadowOf(colour, 0.34), 2.4, 0.6)
  );
}

/** One piece from the roots to the ceiling. */
const TRUNK = `M240 -30C254 120 250 300 240 410C234 500 222 556 190 588C178 600 166 608 152 616C172 622 186 616 202 606
  C216 616 222 624 212 638C252 632 268 618 282 606C292 618 298 628 294 642C322 634 332 618 338 604C362 614 378 624 374 636
  C402 630 412 616 414 602C462 614 522 620 572 612C540 602 500 594 472 578C410 548 388 480 382 400C372 290 380 120 374 -30Z`;
/**
 * Follows the left edge of TRUNK number for number as far as (202, 606), then returns up the
 * inside. Change both paths together, or the shade leaves the outline.
 */
const TRUNK_SHADE = `M240 -30C254 120 250 300 240 410C234 500 222 556 190 588C178 600 166 608 152 616C172 622 186 616 202 606
  C254 570 282 520 286 400C290 280 286 120 276 -30Z`;

function drawTrunk(): string {
  // Both limbs start inside the trunk, which is painted after them and hides the joints. Their
  // tips, at (530, 190) and (90, 176), end within clouds of the front crown, which cover them.
  const limbs: [Point, Point, Point, Point][] = [
    [
      [320, 360],
      [400, 270],
      [450, 240],
      [530, 190],
    ],
    [
      [300, 330],
      [230, 250],
      [170, 220],
      [90, 176],
    ],
  ];
  const fallen = [
    [188, 634, 13],
    [440, 628, 14],
    [500, 624, 12],
    [548, 630, 13],
  ];
  return (
    placed(300, 616, contactShadow(250)) +
    limbs.map((curve) => drawLimb(curve, 30, 8)).join('') +
    inked(TRUNK, BARK, 2.8, outlineOf(BARK)) +
    filled(TRUNK_SHADE, shadowOf(BARK, 0.36)) +
    stroked(
      `M318 -20C322 120 318 280 322 400C326 470 344 540 380 580M344 40C346 160 342 260 348 380M300 440C300 500 296 560 288 590`,
      shadowOf(BARK, 0.36),
      3.4,
      0.7,
    ) +
    stroked('M364 20C364 160 358 290 368 400C374 460 392 520 424 556', lightOf(BARK, 0.45), 4.4, 0.8) +
    inked(
      'M304 300C312 286 336 286 344 302C340 322 310 324 304 300Z',
      shadowOf(BARK, 0.6),
      2.2,
      outlineOf(BARK),
    ) +
    fallen.map(([x, y, r]) => orange(x, y, r)).join('')
  );
}

/** A cloud of leaves with fruit in it. */
function drawCrown(seed: number, centres: Point[], colour: string, fruit: number): string {
  // One generator serves all clouds in turn, so an extra call to it changes the leaves and fruit
  // that come after.
  const random = randomFrom(seed);
  return centres
    .map(([x, y]) => {
      // Leaves stand around an ellipse, clockwise from the top. `sine` and `cosine` take fractions
      // of a turn, but the leaf takes degrees: i = 11 gives the bottom, y + 40, and 180 degrees,
      // give or take 10.
      const outline = Array.from({ length: 22 }, (_, i) => {
        const angle = (i / 22) * 360;
        const [px, py] = [x + 56 * sine(i / 22), y - 40 * cosine(i / 22)];
        return placed(
          px,
          py,
          drawLeaf(
            34 + random() * 14,
            12,
            angle + random() * 20 - 10,
            mix(colour, '#c9e07a', random() * 0.22),
          ),
        );
      });
      const inner = Array.from({ length: 12 }, () =>
        placed(
          x + random() * 90 - 45,
          y + random() * 60 - 26,
          drawLeaf(28 + random() * 10, 11, random() * 360, mix(colour, '#d9ec8a', random() * 0.4)),
        ),
      );
      const oranges = Array.from({ length: fruit }, (_, i) =>
        orange(x - 44 + i * 42 + random() * 12, y + 14 + random() * 26),
      );
      // The cloud's ellipse of 62 by 46 is larger than the ring of 56 by 40, so it hides where the
      // outer leaves are attached.
      return (
        outline.join('') +
        ellipse(x, y, 62, 46, colour) +
        ellipse(x - 14, y + 12, 46, 30, shadowOf(colour, 0.3), 0.8) +
        inner.join('') +
        oranges.join('')
      );
    })
    .join('');
}

export const ORANGE_TREE_SPRITES = {
  orangeTrunk: treePart(drawTrunk()),
  orangeBack: treePart(
    drawCrown(
      3,
      [
        [150, 120],
        [470, 120],
        [300, 60],
      ],
      '#3f7f4a',
      0,
    ),
  ),
  orangeFront: treePart(
    drawCrown(
      7,
      [
        [80, 170],
        [210, 190],
        [420, 200],
        [536, 176],
        [380, 90],
        [230, 84],
      ],
      '#5a9c4e',
      2,
    ),
  ),
} satisfies Record<string, Drawing>;

/** Its crown breathes; the trunk does not. */
function stirringOranges(phase: number): Frame {
  // Widens to both sides and keeps the centre: with `by` at 2, x goes from -40 to -42 and the
  // width from 680 to 684. A negative value shrinks it. The top edge stays where it is.
  const moved = (sprite: keyof typeof ORANGE_TREE_SPRITES, by: number): Piece => ({
    sprite,
    x: TREE.x - by,
    y: TREE.y,
    width: TREE.width + by * 2,
    height: TREE.height + by,
  });
  // The trunk has to lie between the crowns. Sine against cosine puts them a quarter turn apart,
  // so they don't swell together.
  return [
    moved('orangeBack', 2 * sine(phase)),
    { sprite: 'orangeTrunk', ...TREE },
    moved('orangeFront', 3 * cosine(phase)),
  ];
}

export const ORANGE_TREE: Picture = { size: [600, 620], animations: { 0: cycle(4, 2, stirringOranges) } };

/** The way up: it grows out of its box of 160 x 520, through the leaves and into the daylight. */
export const ROOT = { x: -190, y: -110, width: 370, height: 670 };

/** A side root with steps worn into it. */
export function drawRootLadder(): Drawing {
  const spine = bezier([104, 474], [150, 310], [110, 110], [-130, -130], 26);
  // From 42 at the foot to 24 at the top; the 25 goes with the 26 points of the spine.
  const radii = spine.map((_, i) => lerp(42, 24, i / 25));
  const body = ribbon(spine, radii);
  const steps = [2, 5, 8, 11, 14, 17].map((i) => {
    const [x, y] = spine[i];
    const half = radii[i] * 0.84;
    const step = `M${-half} -10L${half} -10L${half * 0.9} 9L${-half * 0.9} 9Z`;
    // The normal points across the root, so the step lies along it. Beyond 90 degrees the step
    // would be upside down, with its light edge below; 170 becomes -10 instead.
    const turn = (Math.atan2(body.normals[i][1], body.normals[i][0]) * 180) / Math.PI;
    return placed(
      x,
      y,
      inked(step, '#c9a27c', 2.2, outlineOf(BARK)) +
        box(2 - half, -9, half * 2 - 4, 5, '#f3dcb4') +
        box(-half * 0.9, 5, half * 1.8, 4, shadowOf('#c9a27c', 0.4)),
      { turn: Math.abs(turn) > 90 ? turn - 180 : turn },
    );
  });
  const leaves = [
    [142, 330, 64],
    [104, 120, -70],
    [30, 6, 40],
    [-30, -50, -80],
  ].map(([x, y, turn]) =>
    placed(x, y, drawLeaf(34, 12, turn, '#8fc65a') + drawLeaf(26, 10, turn + 50, '#6fae4a')),
  );
  const foot =
    'M66 470C58 500 40 512 10 520C60 528 90 520 104 516C124 524 150 524 176 518C154 508 148 494 146 470Z';
  // The foot is filled a second time after the root's outline, which wipes out the line between
  // them and makes one piece of wood. The shading and the steps must therefore come later.
  return {
    ...ROOT,
    detail: 0.8,
    content: placed(
      -ROOT.x,
      -ROOT.y,
      contactShadow(84, 96, 518) +
        inked(foot, BARK, 2.8, outlineOf(BARK)) +
        inked(body.outline, BARK, 2.8, outlineOf(BARK)) +
        filled(foot, BARK) +
        filled(body.band(0.96, 0.4), shadowOf(BARK, 0.38)) +
        filled(body.band(-0.96, -0.8), lightOf(BARK, 0.4), 0.7) +
        steps.join('') +
        leaves.join(''),
    ),
  };
}
