// The Great Architect's plan, in light on the far wall: his building, its roots, and what is to become of people.
import { box, circle, placed, stroked } from '../../core/drawing.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const LIGHT = '#c9fff0';
/**
 * Each line is stroked twice: a faint one 2.6 times as wide, then the bright one on top, which
 * makes it seem to glow. With the defaults that is 8.84 wide at an opacity of about 0.12 under 3.4
 * at 0.78.
 */
const line = (path: string, width = 3.4, opacity = 0.78): string =>
  stroked(path, LIGHT, width * 2.6, opacity * 0.16) + stroked(path, LIGHT, width, opacity);

/**
 * The arc stops 0.1 short of its start, because an SVG arc between two equal points is not drawn
 * at all.
 */
const HEAD = 'M0 -150A17 17 0 1 1 -0.100 -150';
/**
 * The feet stand on y 0 and the torso begins at -112, just under the chin at -116, so that a
 * figure can be placed by the ground it stands on.
 */
const BODY = 'M-18 -112L18 -112L13 -58L-13 -58ZM-18 -110L-34 -64M18 -110L34 -64M-8 -58L-11 0M8 -58L11 0';

/**
 * Each place is x, y, turn and length; a leaf is 0.3 times as wide as it is long. Outline and rib
 * are switched off, which suits a plan made of light.
 */
const leaves = (places: [x: number, y: number, turn: number, length: number][]): string =>
  places
    .map(([x, y, turn, length]) =>
      placed(x, y, drawLeaf(length, length * 0.3, turn, '#9be8c8', { lined: false, rib: false })),
    )
    .join('');

/** First he waters something, then he is watered. */
const PERSON = line(HEAD + BODY);
/**
 * Head, torso and hips match the first figure, but the arms go up. The leaves repeat the end
 * points of the arms and the top of the head, so they have to move with them.
 */
const CHANGING =
  line(`${HEAD}M-18 -112L18 -112L13 -58L-13 -58ZM-18 -110L-44 -142M18 -110L44 -146M-8 -58L-14 0M8 -58L16 0`) +
  leaves([
    [-44, -142, -50, 26],
    [44, -146, 46, 28],
    [0, -150, -18, 26],
    [2, -150, 22, 22],
  ]);
/**
 * Here the round head is gone and the legs run up into a trunk with branches. Pairs of leaves sit
 * at the ends of the branches, and two dots are all that is left of a face.
 */
const CHANGED =
  line(
    'M-12 0C-6 -40 -16 -70 -6 -104M12 0C6 -40 14 -70 8 -104M-12 0L-34 10M12 0L36 10M0 2L2 16M-6 -104L-38 -140M8 -104L40 -144M2 -104L2 -156',
  ) +
  leaves([
    [-38, -140, -64, 34],
    [-34, -136, -14, 34],
    [40, -144, 60, 34],
    [36, -138, 12, 36],
    [2, -156, -26, 34],
    [2, -156, 24, 36],
    [-14, -118, -76, 26],
    [16, -118, 74, 26],
  ]) +
  [-7, 9].map((x) => circle(x, -84, 3.6, LIGHT)).join('');

/**
 * Drawn around y 0 and centred near `x`. The plan calls it with 0 and leaves the moving to
 * `placed`.
 */
const arrow = (x: number): string => line(`M${x - 26} 0L${x + 22} 0M${x + 8} -10L${x + 24} 0L${x + 8} 10`, 3);

/** Half a building stands above the ground. */
const BUILDING =
  line('M-150 0L150 0', 3) +
  line(
    'M-62 0L-62 -92L62 -92L62 0M-62 -62L62 -62M-62 -31L62 -31M-20 -92L-20 -118L20 -118L20 -92M0 -118L0 -136',
  ) +
  [-44, -16, 16, 44]
    .flatMap((x) => [-78, -47].map((y) => box(x - 6, y - 6, 12, 13, LIGHT, { opacity: 0.4 })))
    .join('') +
  line(
    'M-40 0C-44 40 -90 44 -112 92M-14 0C-10 50 -44 70 -40 132M16 0C14 44 44 64 42 126M42 0C46 36 92 44 112 86M-70 40C-92 36 -110 40 -130 34M72 40C96 34 110 38 132 30',
    4,
  ) +
  [
    [-112, 104, 15],
    [-40, 146, 17],
    [42, 140, 17],
    [112, 98, 15],
    [-140, 34, 10],
    [142, 30, 10],
  ]
    .map(
      ([x, y, r]) =>
        line(`M${x} ${y - r}A${r} ${r} 0 1 1 ${x - 0.1} ${y - r}`, 3) + circle(x, y, r * 0.4, LIGHT),
    )
    .join('');

/** 0,0 is the ground under the first figure; the plan is 900 wide. */
export function drawGreatPlan(): string {
  // Verticals and rows are both 42 apart, so the grid is square. It runs from -70 to 854 across
  // and from -240 to 12 down.
  const grid = Array.from({ length: 23 }, (_, i) => `M${-70 + i * 42} -250L${-70 + i * 42} 40`);
  const rows = Array.from({ length: 7 }, (_, i) => `M-90 ${-240 + i * 42}L880 ${-240 + i * 42}`);
  const scale = 'M-40 30L400 30M-40 22L-40 38M180 24L180 36M400 22L400 38';
  // The grid goes underneath, at an opacity of 0.1. Figures stand at 0, 180 and 366 with the
  // arrows about halfway between. The building's ground is set at y -116, not at the people's
  // feet, because its roots need room below: the deepest circle ends near y 47.
  return (
    stroked(grid.join('') + rows.join(''), LIGHT, 1.6, 0.1) +
    placed(0, 0, PERSON) +
    placed(90, -84, arrow(0)) +
    placed(180, 0, CHANGING) +
    placed(274, -84, arrow(0)) +
    placed(366, 0, CHANGED) +
    line(scale, 2.4, 0.6) +
    placed(640, -116, BUILDING)
  );
}
