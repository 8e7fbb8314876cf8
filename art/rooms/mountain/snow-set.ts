// The mountain's set: pale sky, white peaks, snow over blue ice. No lines, quiet colours.
import { mix, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import { type Point, randomFrom, round } from '../../core/geometry.ts';
import { curveThrough } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { gradientStrip } from '../../core/strip.ts';
import { drawBiter } from '../../nature/foliage.ts';
import { TOWN_SET_SPRITES } from '../town/town-set.ts';

const SNOW = '#f3f7fc';
const SHADE = '#b3c6e3';
const ROCK = '#8d9fc0';
const ICE = '#4f79a8';

const angular = (points: Point[]) => curveThrough(points, true, 0);

/**
 * `x` is the middle, `top` the height of the summit, smaller meaning higher, and `width` the full
 * width at the foot. The foot itself is given to `drawPeak` separately, as all peaks of a row
 * share it.
 */
interface Peak {
  x: number;
  top: number;
  width: number;
  seed: number;
}

/** A white pyramid: its ridge parts the light from the shadow, rock shows where the snow slid off. */
function drawPeak({ x, top, width, seed }: Peak, foot: number, haze: number): string {
  // The seed fixes the shape. Numbers are taken in a set order, left flank, right flank, then the
  // four scars, so an added or moved call to `random` reshapes what comes after it.
  const random = randomFrom(seed);
  const height = foot - top;
  const steps = [0.12, 0.26, 0.42, 0.6, 0.8, 1];
  // Each colour of the peak passes through here, so the haze tints it as a whole. The far row uses
  // 0.62, the near row 0.18.
  const tone = (colour: string) => mix(colour, '#c9d8ec', haze);
  // The unevenness fades out towards the foot: a peak 460 wide may stray 9 units sideways at the
  // first step and none at the last. The flank therefore ends exactly at x ± width / 2 on the foot
  // line, which is what `wrapped` reckons with.
  const flank = (side: number) =>
    steps.map(
      (down): Point => [
        x + side * width * 0.5 * (down + (random() - 0.5) * 0.09 * (1 - down)),
        top + height * (down + (random() - 0.5) * 0.05 * (1 - down)),
      ],
    );
  // Zigzags without chance: odd steps go right, even ones left, in swings that widen downwards. It
  // drifts to the right on the whole and ends 0.113 of the width beside the middle.
  const ridge = steps.map(
    (down, i): Point => [
      x + width * (0.05 * down + (i % 2 ? 0.045 : -0.03) * (0.4 + down)),
      top + height * down,
    ],
  );
  const [left, right] = [flank(-1), flank(1)];
  const summit: Point = [x, top];
  // A strip of rock that begins at the share `down` of the height, somewhere between 0.35 and 0.65
  // of the way from the middle to the flank. `side` is -1 for the shaded left and 1 for the lit
  // right, where the rock is paler.
  const scar = (side: number, down: number, length: number) => {
    const from: Point = [x + side * width * 0.5 * down * (0.35 + random() * 0.3), top + height * down];
    // Goes outwards and down by the same share of half width and height, so the scar runs parallel
    // to the slope. On a peak 400 wide and 200 high, a length of 0.16 leads 32 out and 32 down;
    // `lower` gives the strip its thickness.
    const reach = (share: number, lower: number): Point => [
      from[0] + side * width * 0.5 * length * share,
      from[1] + height * (length * share + lower),
    ];
    return filled(
      angular([from, reach(0.5, -0.012), reach(1, 0), reach(0.62, 0.03), reach(0.3, 0.014)]),
      tone(side > 0 ? mix(ROCK, SNOW, 0.35) : ROCK),
      0.8,
    );
  };
  // The whole silhouette is laid down in shade, then the part right of the ridge is covered with
  // light. The outline goes down one side and back up the other, hence the reversed lists; they
  // are copies, because `reverse` turns an array round in place.
  return (
    filled(angular([summit, ...right, ...[...left].reverse()]), tone(SHADE)) +
    filled(angular([summit, ...right, ...[...ridge].reverse()]), tone(SNOW)) +
    scar(-1, 0.2, 0.16) +
    scar(-1, 0.42, 0.2) +
    scar(1, 0.3, 0.14) +
    scar(1, 0.52, 0.2)
  );
}

/** Wide pictures that continue themselves: what crosses one end comes in at the other. */
const TILE = 1500;
/**
 * Each peak is tried in three places, one tile apart, and kept where it touches the picture. The
 * one at 1490, 360 wide, spans 1310 to 1670; its copy at -10 brings the missing part in at the
 * left, and the copy at 2990 is dropped. The copies keep their seed, so the two halves match.
 */
const wrapped = (peaks: Peak[], foot: number, haze: number) =>
  peaks
    .flatMap((peak) => [peak, { ...peak, x: peak.x - TILE }, { ...peak, x: peak.x + TILE }])
    .filter(({ x, width }) => x + width / 2 > 0 && x - width / 2 < TILE)
    .map((peak) => drawPeak(peak, foot, haze))
    .join('');

/** All ranges share the peaks at their ends, and so any of them fits to any other. */
const FAR_ENDS: Peak[] = [
  { x: 90, top: 130, width: 420, seed: 2 },
  { x: 1330, top: 140, width: 400, seed: 17 },
];
const NEAR_ENDS: Peak[] = [{ x: 1490, top: 232, width: 360, seed: 41 }];

/**
 * The peaks handed in should stay between 0 and 1500 with their whole width, as those of both
 * ranges do. One that crossed the edge would be cut off wherever the other range stands next to
 * it.
 */
function drawRange(farPeaks: Peak[], nearPeaks: Peak[]): Drawing {
  const far = [...FAR_ENDS, ...farPeaks];
  // The shared near peak is painted last, so that no peak of a single range can cover it and
  // change the seam.
  const near = [...nearPeaks, ...NEAR_ENDS];
  return {
    width: TILE,
    height: 400,
    detail: 0.75,
    content: wrapped(far, 400, 0.62) + wrapped(near, 400, 0.18),
  };
}

/** One peak for itself, to lay between the others. At second sight it sleeps, and has teeth. */
function drawSleeper(): Drawing {
  const eyelid = (x: number, y: number, turn: number) =>
    placed(x, y, filled('M-36 0C-20 12 16 14 38 -2C30 14 8 22 -8 20C-22 18 -32 10 -36 0Z', '#9db1d4'), {
      turn,
    });
  const icicles = [24, 44, 30, 54, 34, 46, 22].map((length, i) => {
    // The roots follow the arch of the upper lip: about y 301 at the first icicle, 286 in the
    // middle and 302 at the last. Each then starts 6 higher still, to leave no gap.
    const [x, y] = [200 + i * 24, 306 - Math.sin(((i + 0.6) / 7) * Math.PI) * 20];
    return filled(
      `M${x - 13} ${round(y - 6)}L${x + 13} ${round(y - 6)}L${x + 1} ${round(y + length)}Z`,
      '#dde7f4',
    );
  });
  // The face is fitted by hand to the peak that seed 52 gives, so another seed or size means
  // moving eyelids and mouth. The peak fills the width exactly and is not wrapped, for this
  // picture is no tile.
  return {
    width: 560,
    height: 400,
    detail: 0.75,
    content:
      drawPeak({ x: 280, top: 20, width: 560, seed: 52 }, 400, 0.1) +
      eyelid(214, 214, 8) +
      eyelid(346, 212, -10) +
      filled('M176 304C214 274 326 270 370 300C362 342 330 400 268 400C212 400 186 348 176 304Z', '#9aafd3') +
      icicles.join(''),
  };
}

/**
 * Two tiers in one outline, with `x`, `y` at the middle of the foot. A fir of size 30 is 24 wide
 * below and has its notch about 11 above the ground.
 */
const tinyFir = (x: number, y: number, size: number, colour: string) =>
  filled(
    `M${x} ${y - size}L${round(x + size * 0.3)} ${round(y - size * 0.36)}L${round(x + size * 0.18)} ${round(y - size * 0.36)}L${round(x + size * 0.4)} ${y}L${round(x - size * 0.4)} ${y}L${round(x - size * 0.18)} ${round(y - size * 0.36)}L${round(x - size * 0.3)} ${round(y - size * 0.36)}Z`,
    colour,
  );

/** Snow fields before the range, with woods the size of moss. */
function drawFields(): Drawing {
  const random = randomFrom(71);
  // Each wood is a start, a height and a number of trees, 19 apart with up to 9 of chance. The
  // last one ends before x 1350, so no tree is cut at the edge of the tile.
  const woods = [
    [120, 70, 9],
    [520, 96, 7],
    [760, 62, 10],
    [1180, 86, 8],
  ].flatMap(([x, y, count]) =>
    Array.from({ length: count }, (_, i) =>
      tinyFir(
        round(x + i * 19 + random() * 9),
        round(y + random() * 16),
        round(26 + random() * 16),
        mix('#8fa9c6', '#7f9db4', random()),
      ),
    ),
  );
  // Both hills begin and end at the same height, y 50 and y 120, which lets the tiles join. The
  // woods stand between them in painting order, so the near hill covers any foot that comes too
  // low.
  return {
    width: TILE,
    height: 240,
    detail: 0.75,
    content:
      `<defs>${gradient('field', [
        [0, '#dbe6f4'],
        [1, '#eef3f9'],
      ])}${gradient('nearField', [
        [0, '#f5f8fc'],
        [1, '#dfe8f4'],
      ])}</defs>` +
      filled(
        'M0 50C160 16 300 22 460 52C640 84 760 30 940 26C1120 22 1300 82 1500 50L1500 240L0 240Z',
        'url(#field)',
      ) +
      woods.join('') +
      filled(
        'M0 120C200 148 340 92 560 104C780 116 900 146 1100 134C1260 124 1360 100 1500 120L1500 240L0 240Z',
        'url(#nearField)',
      ) +
      stroked('M300 118Q440 98 590 112M960 150Q1080 148 1200 134', '#c3d3ea', 4, 0.6),
  };
}

/** The company has a glasshouse even here. It is warm inside. */
function drawOutpost(): Drawing {
  // The snow caps are drawn in the coordinates of the domes and lie on top of them; if the domes
  // change their shape, these paths must follow.
  const { width, height, content } = TOWN_SET_SPRITES.domes;
  return {
    width,
    height,
    content:
      content +
      filled(
        'M14 116C24 74 48 66 60 66C74 66 100 78 107 116C94 104 88 92 74 96C62 84 48 88 44 98C32 94 24 104 14 116Z',
        SNOW,
      ) +
      filled(
        'M107 134C114 108 130 104 142 104C156 104 172 110 177 134C164 122 158 124 150 118C138 122 122 118 107 134Z',
        SNOW,
      ) +
      filled('M0 196C40 178 90 186 130 182C160 178 190 184 200 196L200 220L0 220Z', '#e6eef8'),
  };
}

/** Width of a piece of ground. Both its ends fit each other. */
export const GROUND = 1000;

/** The trodden snow, from its soft upper edge down to where it becomes ice. */
function drawSnow(): Drawing {
  const random = randomFrom(83);
  const mounds = [70, 300, 470, 700, 880].map((x, i) =>
    filled(
      `M${x - 80} ${34 + (i % 3) * 7}C${x - 40} ${20 + (i % 3) * 7} ${x + 30} ${20 + (i % 3) * 7} ${x + 76} ${34 + (i % 3) * 7}C${x + 20} ${30 + (i % 3) * 7} ${x - 40} ${31 + (i % 3) * 7} ${x - 80} ${34 + (i % 3) * 7}Z`,
      '#c2d2e9',
      0.8,
    ),
  );
  // Sparkles stay between y 14 and 66, inside the snow: its wavy upper edge lies above that band
  // and its lower edge below it.
  const glitter = Array.from({ length: 46 }, () =>
    circle(round(random() * GROUND), round(14 + random() * 52), round(0.8 + random() * 1.3), '#ffffff'),
  );
  // Upper and lower edge return to the heights they started from, y 10 and y 74, so that one piece
  // of ground continues in the next.
  return {
    width: GROUND,
    height: 96,
    content:
      `<defs>${gradient('snow', [
        [0, '#fbfdff'],
        [0.28, '#e9f0f9'],
        [1, '#cddbee'],
      ])}</defs>` +
      filled(
        `M0 10C80 4 150 12 240 9C330 5 400 2 500 8C600 13 680 5 780 6C860 7 930 13 1000 10
          L1000 74C940 84 900 70 840 76C780 84 740 92 680 82C610 70 560 78 500 84C430 92 380 74 310 74
          C240 74 200 90 130 86C80 84 40 68 0 74Z`,
        'url(#snow)',
      ) +
      mounds.join('') +
      glitter.join(''),
  };
}

/** Planes, cracks and bubbles of the ice. */
function drawIce(): Drawing {
  const random = randomFrom(97);
  const planes = [
    'M60 20L210 6L150 92L40 120Z',
    'M330 0L420 10L470 150L380 130Z',
    'M600 24L740 6L690 110Z',
    'M820 10L950 30L900 150L800 120Z',
  ].map((path, i) => filled(path, i % 2 ? '#a9cdea' : '#7fa9d2', 0.32));
  // Centres keep to x 16 to 976 with a radius of 5 at most, so no bubble is cut in two where
  // pieces of ice meet.
  const bubbles = Array.from({ length: 34 }, () => {
    const [x, y, size] = [
      round(16 + random() * 960),
      round(20 + random() * 130),
      round(1.5 + random() * 3.5),
    ];
    // The smaller, darker circle is shifted down and to the left, which leaves a light crescent at
    // the upper right. At size 5 the rim is 3 thick there and 1 on the opposite side.
    return circle(x, y, size, '#cfe6f6') + circle(x - 0.6, y + 0.8, size * 0.6, '#86add4');
  });
  return {
    width: GROUND,
    height: 170,
    content:
      planes.join('') +
      stroked(
        'M250 10L276 48L262 84L300 128M276 48L318 64M560 0L548 46L580 88L566 150M548 46L510 74M770 30L752 80L778 120',
        '#c9e2f4',
        2.4,
        0.75,
      ) +
      bubbles.join(''),
  };
}

/** What the ice keeps is seen through a light bluish veil. */
const frozen = (width: number, height: number, content: string): Drawing => ({
  width,
  height,
  content:
    content +
    stroked(`M${width * 0.3} 10L${width * 0.16} 40M${width * 0.74} 16L${width * 0.56} 52`, '#d9edf8', 3, 0.6),
});

const frozenPlant = () =>
  frozen(
    220,
    120,
    placed(104, 118, drawBiter(70, 12, '#4a93a4', 20, 0.55), { scale: 0.9 }) +
      placed(166, 120, drawBiter(52, -12, '#4284a0', -22, 0.45), { scale: 0.6 }),
  );

/** Somebody has tried to sell drinks up here. */
const frozenMachine = () => {
  const red = '#8f6f96';
  // Two shelves of three: the remainder gives the column, the division the shelf. Can 4 stands at
  // -12, -64, the middle of the lower shelf, and all six fit within the glass.
  const cans = [0, 1, 2, 3, 4, 5].map((i) =>
    box(-25 + (i % 3) * 13, -88 + Math.floor(i / 3) * 24, 8, 15, i % 2 ? '#e5d59a' : '#a8d9cf', {
      radius: 2,
    }),
  );
  return frozen(
    120,
    130,
    placed(
      62,
      128,
      box(-36, -104, 72, 112, red, { radius: 5 }) +
        box(-36, -104, 14, 112, shadowOf(red, 0.3), { radius: 5 }) +
        box(-29, -95, 42, 56, '#c9e6ea', { radius: 3 }) +
        cans.join('') +
        box(18, -92, 11, 30, '#4a5f8c', { radius: 2 }) +
        box(-26, -30, 46, 14, '#41557f', { radius: 3 }),
      { turn: 12 },
    ),
  );
};

/** It pointed at something. */
const frozenHand = () =>
  frozen(
    110,
    100,
    stroked('M20 104L48 66M32 108L58 72', '#d9e6ee', 7) +
      stroked(
        'M50 66L44 40L54 22M55 62L60 30L74 10M60 64L78 40L82 36M62 70L84 62L88 66M48 70L32 58L30 52',
        '#d9e6ee',
        5.5,
      ) +
      circle(56, 66, 9, '#d9e6ee'),
  );

/** Boot prints; they end in the middle of the snow. */
const drawPrint = (): Drawing => ({
  width: 30,
  height: 12,
  content:
    ellipse(18, 6, 11, 4.4, '#a9bfdf') +
    ellipse(5, 6, 4.6, 3.4, '#a9bfdf') +
    ellipse(19, 7.4, 9, 2.4, '#c3d4ea'),
});

/**
 * White rim, ice and dark water lie inside each other, and six icicles hang from the far edge. The
 * first and last begin 2 lower, because the edge curves down there.
 */
const drawHole = (): Drawing => ({
  width: 130,
  height: 30,
  content:
    ellipse(65, 16, 62, 13, '#ffffff') +
    ellipse(65, 16, 52, 9.5, ICE) +
    ellipse(65, 18, 46, 7, '#33507f') +
    [24, 38, 52, 66, 80, 94]
      .map((x, i) => filled(`M${x} ${i % 5 ? 8 : 10}L${x + 12} ${i % 5 ? 8 : 10}L${x + 6} 18Z`, '#f3f7fc'))
      .join(''),
});

/**
 * All of this is drawn once, while the module loads, so the constants and arrow functions it calls
 * must stand above it. `satisfies` checks every entry but keeps the exact names, from which the
 * room derives its list of permitted sprites.
 */
export const SNOW_SPRITES = {
  sky: gradientStrip(900, [
    [0, '#6f9fd8'],
    [0.3, '#9dc3ea'],
    [0.48, '#cfe0f2'],
    [0.6, '#fdeedb'],
  ]),
  range: drawRange(
    [
      { x: 420, top: 96, width: 460, seed: 5 },
      { x: 760, top: 150, width: 400, seed: 9 },
      { x: 1050, top: 84, width: 480, seed: 11 },
    ],
    [
      { x: 250, top: 176, width: 440, seed: 21 },
      { x: 610, top: 64, width: 620, seed: 26 },
      { x: 930, top: 216, width: 380, seed: 33 },
      { x: 1220, top: 190, width: 470, seed: 38 },
    ],
  ),
  secondRange: drawRange(
    [
      { x: 520, top: 60, width: 400, seed: 61 },
      { x: 900, top: 120, width: 560, seed: 66 },
    ],
    [
      { x: 330, top: 120, width: 560, seed: 71 },
      { x: 700, top: 228, width: 420, seed: 74 },
      { x: 1010, top: 40, width: 540, seed: 79 },
      { x: 1200, top: 250, width: 300, seed: 83 },
    ],
  ),
  /** From one pylon to the next. */
  cable: {
    width: 1200,
    height: 60,
    detail: 1,
    content:
      stroked('M0 4Q600 74 1200 4', '#5f7288', 3.4) + stroked('M0 4Q600 70 1200 4', '#d9e6f2', 1.4, 0.8),
  },
  sleeper: drawSleeper(),
  fields: drawFields(),
  outpost: drawOutpost(),
  deepIce: gradientStrip(160, [
    [0, '#a3c6e6'],
    [0.3, '#7ba6d0'],
    [1, ICE],
  ]),
  ice: drawIce(),
  snow: drawSnow(),
  frozenPlant: frozenPlant(),
  frozenMachine: frozenMachine(),
  frozenHand: frozenHand(),
  print: drawPrint(),
  hole: drawHole(),
} satisfies Record<string, Drawing>;
