// The cavern of the Great Architect: pale light from a shaft, roots, and what became of the orange bottles.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../../core/colour.ts';
import { blurred, box, ellipse, filled, glow, gradient, inked, placed, stroked } from '../../core/drawing.ts';
import { lerp, type Point, randomFrom, sine } from '../../core/geometry.ts';
import { bezier, curveThrough, ribbon } from '../../core/paths.ts';
import { drawGreatPlan } from './great-plan.ts';

/**
 * Where the wall meets the floor. Heaps and floor are measured from it, but the floor lines, the
 * pool of light and the plan have their own numbers and do not move with it.
 */
const HORIZON = 566;

/**
 * The ids here are what the `url(#...)` fills further down refer to, so this string has to be part
 * of any picture that uses those fills.
 */
const DEFINITIONS = `<defs>${gradient('cave', [
  [0, '#241838'],
  [0.35, '#56426e'],
  [0.72, '#b3a0bb'],
  [1, '#cbb9c4'],
])}${gradient('caveFloor', [
  [0, '#a98f97'],
  [0.3, '#846a76'],
  [1, '#382842'],
])}${gradient('shaft', [
  [0, '#fff3cf', 0.6],
  [1, '#ffe9c0', 0.06],
])}${glow('bottleGlow', [
  [0, '#ffb45a', 0.6],
  [1, '#ffb45a', 0],
])}</defs>`;

/** A ragged mass of rock that hangs down or stands up; it ends at `edge`, give or take `depth`. */
function drawRock(seed: number, edge: number, depth: number, border: number, colour: string): string {
  // A fixed seed per rock keeps its outline the same each time the set is drawn.
  const random = randomFrom(seed);
  const points: Point[] = [
    [-140, border],
    [-140, edge],
  ];
  // Steps of 58 with a shift of less than 24 keep the points in order from left to right, so the
  // edge cannot fold back. The height strays by half of `depth` either way: edge 250 and depth 120
  // give 190 to 310.
  for (let x = -60; x <= 1340; x += 58) points.push([x + random() * 24, edge + (random() - 0.5) * depth]);
  // The corners lie at -140 and 1440, outside the drawn area of -100 to 1400, which keeps the
  // rounded ends of the curve out of sight.
  points.push([1440, edge], [1440, border]);
  return filled(curveThrough(points, true, 0.55), colour);
}

/** An empty bottle, 24 x 60, around its middle. */
function drawBottle(haze: number): string {
  // Every part of the bottle is mixed towards one tone, which is also a stop in the gradient of
  // the cave wall, so distant bottles sink into the background.
  const toned = (colour: string) => mix(colour, '#b3a0bb', haze);
  const body = 'M-12 30L-12 -4C-12 -14 -5 -15 -5 -24L5 -24C5 -15 12 -14 12 -4L12 30Z';
  return (
    stroked(body, toned('#8f4f58'), 3) +
    filled(body, toned('#ee8a3c')) +
    filled('M-12 30L-12 -4C-12 -14 -5 -15 -5 -24L-1 -24C-2 -14 -6 -12 -6 -2L-6 30Z', toned('#b85a44')) +
    box(-7, -32, 14, 9, toned('#ffe3b0'), { radius: 2 }) +
    box(5, -3, 3, 28, toned('#ffd9a0'))
  );
}

/** What he has drunk until now. The heaps fade into the haze. */
function drawBottleHeaps(): string {
  // One series serves all the heaps in turn. A wider first heap takes more draws and so rearranges
  // every heap after it.
  const random = randomFrom(12);
  const heaps = [
    { x: 30, width: 300, height: 70 },
    { x: 250, width: 200, height: 36 },
    { x: 480, width: 290, height: 62 },
    { x: 700, width: 220, height: 40 },
    { x: 920, width: 340, height: 96 },
  ];
  return heaps
    .map(({ x, width, height }) => {
      // One bottle for every 8 of width, rounded: a heap of 300 gets 38.
      const bottles = Array.from({ length: Math.round(width / 8) }, () => {
        const across = random() * 2 - 1;
        // The limit is a parabola, full height in the middle and nothing at the ends. Halfway out,
        // `across` is 0.5, and in the heap of height 96 a bottle can lie up to 72 high.
        const up = random() * height * (1 - across * across);
        // A quarter turn to either side, give or take 35 degrees, so bottles lie rather than
        // stand. Sorting by y afterwards paints the lower ones last, in front of those above.
        return {
          x: x + (across * width) / 2,
          y: HORIZON - 10 - up,
          turn: (random() > 0.5 ? 90 : -90) + random() * 70 - 35,
        };
      }).sort((one, other) => one.y - other.y);
      // A quadratic curve rises to half the height of its control point, hence the doubled height.
      // The mound then has the same parabola as the bottles, which lie 10 above it at most and
      // hide most of its edge.
      const mound = `M${x - width / 2} ${HORIZON}Q${x} ${HORIZON - height * 2} ${x + width / 2} ${HORIZON}Z`;
      // Higher bottles get more haze: about 0.15 at the foot of a heap and about 0.41 at the top
      // of the highest one.
      return (
        filled(mound, '#8f5f6c') +
        bottles
          .map(({ turn, ...at }) =>
            placed(at.x, at.y, drawBottle(0.12 + ((HORIZON - at.y) / 110) * 0.3), { turn }),
          )
          .join('')
      );
    })
    .join('');
}

/** Great roots before the far wall, soft and without a line. */
function drawFarRoots(): string {
  const roots: [Point, Point, Point, Point, number][] = [
    [[1300, 90], [960, 150], [820, 60], [470, 190], 30],
    [[1300, 210], [1010, 260], [900, 190], [690, 300], 24],
    [[700, -30], [660, 120], [760, 200], [640, 330], 20],
    [[210, -30], [240, 90], [150, 160], [196, 300], 22],
  ];
  return roots
    .map(([a, b, c, d, girth]) => {
      const spine = bezier(a, b, c, d);
      // The root narrows evenly from its girth to 4. The division needs a spine of at least two
      // points.
      const body = ribbon(
        spine,
        spine.map((_, i) => lerp(girth, 4, i / (spine.length - 1))),
      );
      return filled(body.outline, '#75608a') + filled(body.band(0.2, 0.7, 1), '#8b769c');
    })
    .join('');
}

/** The view of 1280 x 720, and 100 px more on every side. */
export function drawCavernSet(): string {
  // Gaps and thickness grow downwards: the lines are 48 and then 62 apart, and 2, 3 and 4 thick,
  // which makes the floor come towards the viewer.
  const floor = [592, 640, 702].map((y, i) => box(-100, y, 1500, 2 + i, '#ffe9d0', { opacity: 0.17 }));
  // Painted from far to near. The wall reaches to y 600 and the shaft of light to y 620, and the
  // floor, laid over both, cuts them off cleanly at the horizon. The pool of light has to come
  // after the floor, or it would vanish under it.
  return (
    DEFINITIONS +
    box(-100, -100, 1500, 700, 'url(#cave)') +
    blurred(
      'caveFar',
      2,
      drawRock(5, 250, 120, -120, '#4a3862') + ellipse(560, 500, 620, 150, 'url(#bottleGlow)'),
    ) +
    placed(150, 478, drawGreatPlan()) +
    drawFarRoots() +
    drawBottleHeaps() +
    drawRock(9, 122, 90, -120, '#33234a') +
    blurred('caveShaft', 16, filled('M96 -20L300 -20L520 620L60 620Z', 'url(#shaft)')) +
    box(-100, HORIZON, 1500, 720 - HORIZON, 'url(#caveFloor)') +
    box(-100, HORIZON, 1500, 6, '#d9c4c4', { opacity: 0.7 }) +
    box(-100, HORIZON + 6, 1500, 5, '#5a4458', { opacity: 0.6 }) +
    floor.join('') +
    ellipse(290, 640, 250, 30, '#fff3cf', 0.28)
  );
}

const VEIN = '#86607c';

function drawRoot(spine: Point[], girth: number, pulse: number): string {
  const last = spine.length - 1;
  // A bulge that travels: each point lags 1/16 behind the one before, so a growing `pulse` pushes
  // it towards the tip. The negative half is cut to 0, and the fourth power makes the bulge short,
  // since a sine of 0.5 leaves only 0.0625.
  const swell = (i: number) => Math.max(0, sine(pulse - i / 16)) ** 4;
  // The vein thins from `girth` to 2.5, somewhat faster near its start. A passing bulge adds up to
  // 0.3 of the girth at any point: 5.7 for a girth of 19.
  const body = ribbon(
    spine,
    spine.map((_, i) => lerp(girth, 2.5, (i / last) ** 0.8) + swell(i) * girth * 0.3),
  );
  // The first two and the last four points carry no light. Indices start again at 0 after the
  // slice, so `i + 2` is needed to light the same point that is swollen. Between bulges the
  // opacity is 0.
  const lights = spine
    .slice(2, -4)
    .map(([x, y], i) => ellipse(x, y, girth * 0.3, girth * 0.42, '#c8f07a', swell(i + 2) * 0.9))
    .join('');
  return (
    inked(body.outline, VEIN, 3, MONSTER_LINE) +
    filled(body.band(-0.98, -0.15), shadowOf(VEIN, 0.42)) +
    filled(body.band(0.45, 0.7, 1), lightOf(VEIN, 0.36), 0.8) +
    lights
  );
}

/** Where a vein ends, what it has brought grows. 0,0 is its stalk. */
const drawPod = (size: number, pulse: number): string => {
  // Swings between 0.05 and 0.85, so the light in the pod never goes out completely.
  const light = 0.45 + 0.4 * sine(pulse);
  return placed(
    0,
    0,
    inked('M0 -6C16 2 20 22 12 36C6 46 -6 46 -12 36C-20 22 -16 2 0 -6Z', '#6f9a4e', 3, MONSTER_LINE) +
      filled('M0 -6C-16 2 -20 22 -12 36C-9 41 -5 43 -1 43C-9 30 -9 10 0 -6Z', '#44703f') +
      ellipse(3, 22, 7, 11, '#e2ff9a', light) +
      ellipse(3, 21, 3, 5.5, '#fbffe0', light),
    { scale: size },
  );
};

/** A thick vein, 110 x 240, out of the ceiling. What it carries swells as it passes. */
export function drawVein(pulse: number, length = 240): string {
  const sway = 7 * sine(pulse);
  // A point at a share of the length. The sway is multiplied by that share, so the vein is still
  // at the ceiling and swings most at its end: with sway 7 and length 240, share 0.5 moves 3.5
  // sideways at y 120.
  const at = (x: number, share: number): Point => [x + sway * share, length * share];
  // Starts at y -130, well above the box, so the upper end stays hidden when the vein sways.
  const trunk = bezier([10, -130], at(-22, 0.1), at(26, 0.55), at(-6, 1), 22);
  const left = bezier(at(0, 0.24), at(-34, 0.34), at(-26, 0.6), at(-50, 0.76), 14);
  const right = bezier(at(4, 0.4), at(40, 0.46), at(30, 0.72), at(54, 0.9), 14);
  // The side veins go first and the trunk covers their joints. They run 0.2 and 0.3 behind it, so
  // a bulge enters them later. Each pod repeats the end point of its vein; change one and the
  // other has to follow, or the pod hangs loose.
  return (
    drawRoot(left, 9, pulse - 0.2) +
    drawRoot(right, 9, pulse - 0.3) +
    drawRoot(trunk, 19, pulse) +
    placed(...at(-50, 0.76), drawPod(0.62, pulse + 0.4)) +
    placed(...at(54, 0.9), drawPod(0.7, pulse + 0.3)) +
    placed(...at(-6, 1), drawPod(1, pulse))
  );
}
