// What has taken over the corridor's ceiling: thorny vines, a head that hangs down asleep, and curious roots.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../../core/colour.ts';
import { ellipse, filled, inked, placed, stroked } from '../../core/drawing.ts';
import { lerp, type Point, randomFrom, round } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import { drawSawLeaf } from '../../nature/saw-leaf.ts';
import { drawVine } from '../../nature/vine.ts';

/**
 * Leaves of the vines take a colour between this and DEEP; the head and the roots use the two as
 * they are.
 */
const GREEN = '#4c8f4d';
const DEEP = '#33705a';

/** Vines from wall to wall. The thickest one carries the head at 150. */
function drawVines(): string {
  // A fixed seed, so the vines look the same on each run. Every leaf draws four numbers in turn:
  // colour, fall, height, length. One more call in between changes all that follow.
  const random = randomFrom(8);
  const back = bezier([-40, 8], [120, 74], [430, 40], [560, -130], 26);
  const front = bezier([610, -130], [540, 60], [360, 50], [212, 10], 22);
  // Ends at 152,44, just above the point where the head is hung. Move one and the other has to
  // follow.
  const neck = bezier([-30, 26], [60, -6], [150, -14], [152, 44], 16);
  const leaves = Array.from({ length: 13 }, (_, i) => {
    const colour = mix(DEEP, GREEN, random());
    // Up to 48 degrees to either side of 180.
    const fall = 180 + (random() - 0.5) * 96;
    return placed(14 + i * 41, 8 + random() * 18, drawSawLeaf(40 + random() * 30, 13, fall, colour));
  });
  // Even leaves lie behind all the vines, odd ones between the back vine and the two others, which
  // gives the tangle its depth. The neck is last because nothing may cross it.
  return (
    leaves.filter((_, i) => i % 2 === 0).join('') +
    drawVine(back, { radii: [17, 12], colour: DEEP, thorns: 15 }) +
    leaves.filter((_, i) => i % 2 === 1).join('') +
    drawVine(front, { radii: [20, 9], colour: GREEN, thorns: 11 }) +
    drawVine(neck, { radii: [24, 15], colour: GREEN, thorns: 6 })
  );
}

/** Two lobes whose thorns close like the fingers of somebody at prayer. It breathes through them. */
function drawSleepingHead(opening: number): string {
  const colour = '#8a4f86';
  // Side is 1 or -1 and multiplies each x, so one outline serves for both lobes.
  const lobe = (side: 1 | -1) => {
    const shade = side === -1 ? shadowOf(colour, 0.4) : colour;
    // Lengths are 19, 22, 25, 22, 19. Each thorn starts 3 off the middle on its own side and
    // points across to the other: for side 1 from x 3 to -22. That is how the two rows interlock.
    const thorns = [0, 1, 2, 3, 4].map((i) => {
      const along = 26 + i * 13;
      const length = 25 - Math.abs(i - 2) * 3;
      const x = 3 * side;
      return inked(
        `M${x} ${along - 4}L${x - length * side} ${along + 7}L${x} ${along + 5}Z`,
        '#f2dcae',
        2,
        MONSTER_LINE,
      );
    });
    const shape = `M0 0C${34 * side} -4 ${64 * side} 18 ${58 * side} 50C${52 * side} 78 ${24 * side} 94 ${2 * side} 96
      C${8 * side} 66 ${8 * side} 34 0 0Z`;
    // The thorns go first so that the lobe covers their roots. The lobe turns outwards by 3
    // degrees at rest, 7.5 at half a breath and 12 at a full one; the bright streak is only on the
    // lighter lobe.
    return placed(
      0,
      0,
      thorns.join('') +
        inked(shape, shade, 3, MONSTER_LINE) +
        stroked(
          `M${12 * side} 16C${32 * side} 30 ${34 * side} 60 ${20 * side} 82M${20 * side} 10C${46 * side} 28 ${46 * side} 56 ${38 * side} 72`,
          shadowOf(shade, 0.3),
          2.4,
        ) +
        (side === 1 ? stroked('M44 22C52 34 53 48 48 60', lightOf(colour, 0.5), 4) : ''),
      { turn: -side * (3 + opening * 9) },
    );
  };
  // Lies behind both lobes and shows where they part.
  const throat = filled('M-10 10C-24 40 -20 78 0 92C20 78 24 40 10 10Z', '#4a1238');
  // The three leaves come last to hide the join between neck and lobes.
  return placed(
    152,
    46,
    throat +
      lobe(-1) +
      lobe(1) +
      placed(-8, 4, drawSawLeaf(40, 12, 128, GREEN)) +
      placed(8, 4, drawSawLeaf(44, 12, -128, GREEN)) +
      placed(0, -2, drawSawLeaf(34, 11, 182, DEEP)),
  );
}

/**
 * Drawn once and shared by all four frames; only the head is drawn anew.
 */
const VINES = drawVines();
/**
 * One value for each frame of the cycle below, and the last leads back to the first without a
 * jump. More frames need more values here.
 */
const BREATH = [0, 0.5, 1, 0.5];

/** It leans its fingers against the wall. */
function drawRoots(): string {
  const wood = '#7d8f5a';
  // Tapers from the first radius to the second, with a sine adding or taking up to 12 percent for
  // knobbly wood. The divisor 15 belongs to the 16 handed to bezier: change them together.
  const root = (way: [Point, Point, Point, Point], radii: [number, number]) => {
    const spine = bezier(...way, 16);
    const body = ribbon(
      spine,
      spine.map((_, i) => lerp(radii[0], radii[1], i / 15) * (1 + 0.12 * Math.sin(i * 1.9))),
    );
    return (
      inked(body.outline, wood, 2.6, MONSTER_LINE) +
      filled(body.band(0.98, 0.2), shadowOf(wood, 0.38)) +
      filled(body.band(-0.4, -0.75, 1, 14), lightOf(wood, 0.35), 0.8)
    );
  };
  // Ten faint ellipses, set off to the lower left, that darken where they overlap.
  const shadow = bezier([26, -10], [16, 90], [52, 140], [30, 244], 10)
    .map(([x, y]) => ellipse(x - 12, y + 6, 11, 14, '#123040', 0.09))
    .join('');
  const knots = [40, 92, 132].map((y) => `M${22 + (y % 3)} ${y}Q${30} ${y + 6} ${40} ${y - 1}`);
  // The shadow has to be first. The thick root ends at 34,176 and its three fingers start at 172
  // to 174, inside it, so that no gap opens at the fork. The leaves on top hide where the roots
  // begin, above the picture.
  return (
    shadow +
    root(
      [
        [52, -20],
        [62, 60],
        [40, 110],
        [62, 196],
      ],
      [9, 3.5],
    ) +
    root(
      [
        [12, -20],
        [2, 70],
        [22, 110],
        [6, 178],
      ],
      [8, 3],
    ) +
    root(
      [
        [30, -20],
        [20, 80],
        [50, 130],
        [34, 176],
      ],
      [16, 10],
    ) +
    root(
      [
        [34, 172],
        [26, 196],
        [16, 206],
        [10, 232],
      ],
      [7, 3.4],
    ) +
    root(
      [
        [35, 174],
        [34, 200],
        [34, 220],
        [30, 248],
      ],
      [7, 3.4],
    ) +
    root(
      [
        [38, 172],
        [46, 192],
        [52, 210],
        [50, 238],
      ],
      [6.5, 3],
    ) +
    stroked(
      knots.map((knot) => knot.replace(/\d+\.\d+/g, (n) => String(round(+n)))).join(''),
      shadowOf(wood, 0.5),
      2.2,
    ) +
    placed(58, 120, drawSawLeaf(26, 8, 66, GREEN)) +
    [-30, -4, 26]
      .map((turn, i) => placed(14 + i * 20, -30, drawSawLeaf(40, 13, 180 - turn, i % 2 ? GREEN : DEEP)))
      .join('')
  );
}

/**
 * The frame's index, not its phase, picks the breath. The head follows the vines so that it hangs
 * in front of the neck.
 */
export const CEILING_PLANT = {
  PIANTASPINE: {
    size: [600, 150],
    animations: { 0: cycle(4, 3.6, (_, i) => [VINES, drawSleepingHead(BREATH[i])]) },
    margin: 110,
    detail: 1,
  },
  RADICI: still(70, 250, drawRoots(), { margin: 36 }),
} satisfies Record<string, Picture>;
