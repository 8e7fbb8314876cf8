// The set of Davi Town: sky, hills, lawn, pavement, rain. No lines, quiet colours.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import type { Drawing } from '../../core/sprite.ts';
import { gradientStrip } from '../../core/strip.ts';
import { fluffy } from '../../nature/fluff.ts';
import { drawBush } from '../../nature/foliage.ts';

/** Where lawn and pavement meet. */
export const LAWN_TOP = 532;
/**
 * The lawn is the 52 px between LAWN_TOP and this line. The town also hangs its verge and its wet
 * veil on it, so moving it moves them too.
 */
export const PAVEMENT = 584;

/**
 * Stops are shares of the strip's 720 px. The pale colour is reached at about 446, low in the sky,
 * where hills and houses begin to cover it.
 */
const FAIR_SKY: Stops = [
  [0, '#4fa9d2'],
  [0.38, '#a3dbe6'],
  [0.62, '#fdeec2'],
];
const RAIN_SKY: Stops = [
  [0, '#3f5570'],
  [0.4, '#6d8598'],
  [0.66, '#a2b1b2'],
];

/**
 * The shade repeats the lower outline of the body, so that it lies on the cloud and does not stick
 * out. A new outline needs both paths changed.
 */
function drawCloud(): Drawing {
  const body =
    'M18 74C-4 74 -6 46 22 44C24 16 62 8 76 28C88 0 138 2 144 32C168 18 196 36 186 56C208 58 204 76 188 74Z';
  const shade = `M18 74C2 74 -2 58 10 50C24 62 68 64 98 60C138 64 168 60 192 58C204 62 202 76 188 74Z`;
  return { width: 208, height: 80, content: filled(body, '#fffaf0') + filled(shade, '#cfe3ea') };
}

/** Low rain cloud. It dissolves downwards, so that a row of them closes the sky without seams. */
function drawRainCloud(): Drawing {
  const body = `M4 190C-14 100 50 84 78 104C84 40 176 22 214 70C250 8 366 4 396 74C440 40 520 60 520 104
    C566 92 612 104 596 190Z`;
  // The same curve as the upper part of the body, left open, so that only the top gets a light
  // rim. Keep the numbers of both paths equal.
  const edge = 'M78 104C84 40 176 22 214 70C250 8 366 4 396 74C440 40 520 60 520 104';
  return {
    width: 600,
    height: 190,
    detail: 0.5,
    content:
      `<defs>${gradient('belly', [
        [0, '#93a5b5'],
        [0.45, '#74899c', 0.9],
        [1, '#5f7488', 0],
      ])}</defs>` +
      filled(body, 'url(#belly)') +
      stroked(edge, '#b3c2cd', 4, 0.35),
  };
}

/** Soft hills; both ends have the same height, so the picture continues itself. */
function drawHills(): Drawing {
  const fields = [
    [80, 130, 90],
    [250, 96, 70],
    [450, 128, 110],
    [570, 104, 60],
  ].map(([x, y, w]) => ellipse(x, y, w, 9, '#cfe0a4', 0.35));
  // The trees stand at heights of 84, 96 and 108 in turn. Each passes its own number, i + 3, to
  // fluffy instead of sharing one.
  const trees = [30, 52, 190, 372, 390, 520].map((x, i) =>
    filled(fluffy(x, 84 + (i % 3) * 12, 34, 26, i + 3, 6), '#7fae92', 0.8),
  );
  // The far ridge has y 60 at both ends and the near one y 104. Those pairs must stay equal, since
  // the town sets the hills edge to edge every 640 px.
  return {
    width: 640,
    height: 260,
    detail: 0.5,
    content:
      filled('M0 60C120 0 230 20 330 54C430 84 540 92 640 60L640 260L0 260Z', '#9fc9c0') +
      filled('M0 104C90 120 170 66 300 84C420 100 520 130 640 104L640 260L0 260Z', '#8fbf9c') +
      fields.join('') +
      trees.join(''),
  };
}

/** The company, small and far away: glass domes, one chimney, smoke the colour of leaves. */
function drawDomes(): Drawing {
  const glass = '#cfe6dc';
  const rib = '#6f9fa0';
  // The chimney is painted first and ends at y 150, inside the right dome, which is painted later
  // and covers its foot.
  return {
    width: 200,
    height: 220,
    content:
      filled('M112 150L116 40L130 40L134 150Z', mix(rib, '#47707c', 0.3)) +
      filled('M116 34C104 12 134 14 146 4C176 -4 172 34 140 34C132 40 122 40 116 34Z', '#b9d77c', 0.95) +
      filled('M10 190L10 128C14 62 106 62 110 128L110 190Z', glass) +
      filled('M10 190L10 128C12 98 30 80 52 78C34 96 30 130 32 190Z', shadowOf(glass, 0.16)) +
      filled('M104 190L104 142C108 98 176 98 180 142L180 190Z', lightOf(glass, 0.1)) +
      stroked('M34 186C36 118 50 84 60 84C70 84 84 118 86 186M60 80L60 186M12 128L108 128', rib, 3) +
      stroked('M124 186C126 132 136 116 142 116C148 116 158 132 160 186M104 146L180 146', rib, 3),
  };
}

/** Lawn, pavement, kerb and street: one strip, stretched over the town. */
function drawGround(): Drawing {
  // A band across the whole 8 px of the strip. Since the strip is stretched sideways, nothing in
  // it may vary from left to right.
  const line = (y: number, height: number, colour: string, opacity = 1) =>
    box(0, y, 8, height, colour, { opacity });
  const lawn: Stops = [
    [0, '#a9cf7c'],
    [1, '#6fb058'],
  ];
  const stone: Stops = [
    [0, '#dcc8a8'],
    [1, '#b39a85'],
  ];
  // Above LAWN_TOP nothing is painted, so houses and sky show through there. The stone runs to
  // 668, 4 px under the kerb that starts at 664, which leaves no gap between them. The street ends
  // at 679 + 41 = 720, the full height.
  return {
    width: 8,
    height: 720,
    content:
      `<defs>${gradient('lawn', lawn)}${gradient('stone', stone)}</defs>` +
      box(0, LAWN_TOP, 8, PAVEMENT - LAWN_TOP, 'url(#lawn)') +
      box(0, PAVEMENT, 8, 668 - PAVEMENT, 'url(#stone)') +
      line(PAVEMENT, 7, '#f1e4c8') +
      line(PAVEMENT + 7, 3, '#a48f7c', 0.6) +
      line(620, 2, '#a48f7c', 0.35) +
      line(664, 10, '#f1e4c8') +
      line(674, 5, '#8d7a72') +
      line(679, 41, '#8a7872') +
      line(700, 2, '#a8958a', 0.5),
  };
}

/** Grass that grows over the edge of the pavement, and the joints of the kerb. It repeats every 320 px. */
function drawVerge(): Drawing {
  // A fixed seed instead of Math.random, so that the verge does not depend on chance at load time.
  const random = randomFrom(77);
  // The last blade starts at 300 at most (12 × 24 + 12) and is 9 px wide, so none is cut off at
  // the seam at 320.
  const blades = Array.from({ length: 13 }, (_, i) => {
    const [x, height] = [i * 24 + random() * 12, 9 + random() * 9];
    // Blades stand on y 22. The town places the verge 18 px above the pavement, so the grass ends
    // 4 px over its edge.
    return filled(`M${round(x)} 22l4 ${-round(height)}l5 ${round(height)}Z`, '#5fa24e');
  });
  const joints = [40, 146, 268].map((x) => box(x, 82, 2.5, 10, '#c3b193'));
  const slabs = [96, 236].map((x) => box(x, 27, 2, 50, '#a48f7c', { opacity: 0.3 }));
  // Flower heights go 4, 8, 12 and back to 4, all within the grass.
  const daisies = [70, 190, 204, 290].map((x, i) => circle(x, 4 + (i % 3) * 4, 2.4, '#fff8e2'));
  return {
    width: 320,
    height: 96,
    content: blades.join('') + joints.join('') + slabs.join('') + daisies.join(''),
  };
}

/** A hedge behind a low white fence; it hides where the houses touch the lawn. */
function drawHedge(): Drawing {
  const green = '#6aa955';
  const bushes = [24, 70, 118, 166, 212];
  // Posts are 10 px wide and 19 px apart. The twelfth ends at 227, inside the 240 of the picture.
  const posts = Array.from({ length: 12 }, (_, i) =>
    filled(
      `M${8 + i * 19} 66L${8 + i * 19} 30L${13 + i * 19} 24L${18 + i * 19} 30L${18 + i * 19} 66Z`,
      '#f7efd8',
    ),
  );
  // Painted from back to front: dark leaves, lighter leaves, blossoms, rails, and the posts last,
  // so that they cross over the rails.
  return {
    width: 240,
    height: 70,
    content:
      bushes
        .map((x, i) => filled(fluffy(x, 34, 66, 54 + (i % 2) * 8, i + 40, 8), shadowOf(green, 0.16)))
        .join('') +
      bushes.map((x, i) => filled(fluffy(x + 5, 28, 44, 34, i + 50, 7), lightOf(green, 0.16))).join('') +
      [40, 102, 190].map((x, i) => circle(x, 24 + (i % 2) * 9, 4, '#f2a0ae')).join('') +
      box(2, 38, 236, 5, '#e3d6ba') +
      box(2, 54, 236, 5, '#e3d6ba') +
      posts.join(''),
  };
}

/** Washing between two houses. The smallest shirt has three sleeves. */
function drawWashing(): Drawing {
  // The sleeves come as a path of their own, so a shirt can have as many as its path has closed
  // shapes. All of it hangs from y 0, the height at which it is placed on the line.
  const shirt = (sleeves: string, colour: string) =>
    filled('M-12 0L12 0L13 34L-13 34Z', colour) +
    filled(sleeves, colour) +
    box(-13, 26, 5, 8, shadowOf(colour, 0.16));
  const trousers = filled('M-11 0L11 0L14 44L3 44L0 16L-3 44L-14 44Z', '#6f86b0');
  return {
    width: 200,
    height: 80,
    content:
      stroked('M0 8C60 24 140 24 200 6', '#6f6a6a', 2) +
      placed(42, 17, shirt('M-12 0L-24 14L-16 20L-10 12ZM12 0L24 14L16 20L10 12Z', '#f4f1e6')) +
      placed(84, 19, trousers) +
      placed(
        122,
        19,
        shirt('M-12 0L-22 12L-15 18L-10 11ZM12 0L22 12L15 18L10 11ZM13 16L27 24L22 32L12 26Z', '#e8808a'),
        {
          scale: 0.78,
        },
      ) +
      placed(160, 15, filled('M-16 0L16 0L17 24L-15 25Z', '#f2c870') + box(-15, 6, 31, 4, '#fff4d8')),
  };
}

/** Rain that repeats on all four sides. */
function drawRain(count: number, longest: number, width: number, seed: number): Drawing {
  // Every value of a drop comes from this one generator, in a fixed order. An added or moved call
  // to random changes all the drops after it.
  const random = randomFrom(seed);
  const drops = Array.from({ length: count }, () => {
    // Lengths run from half of longest up to longest: 13 to 26 px for the far rain, 27 to 54 for
    // the near.
    const [x, y, length] = [random() * 640, random() * 720, longest * (0.5 + random() * 0.5)];
    const opacity = round(0.25 + random() * 0.45);
    // A drop falls down and to the left, so it can leave only through the lower or the left edge.
    // The copies one picture to the right and one picture up bring the missing part back in. One
    // that starts at 3, 715 with length 20 ends at −1, 735; its copies start at 643, 715 and at 3,
    // −5, and the fourth serves the corner.
    const copies = [0, 640].flatMap((dx) => [0, -720].map((dy) => [x + dx, y + dy]));
    const path = copies.map(
      ([px, py]) => `M${round(px)} ${round(py)}l${round(-length * 0.2)} ${round(length)}`,
    );
    // All four copies share one path, so they keep the same opacity and the seam does not show.
    return stroked(path.join(''), '#dcecf5', width, opacity);
  });
  return { width: 640, height: 720, content: drops.join('') };
}

/** A puddle with the sky in it, and rings where drops fall. */
function drawPuddle(): Drawing {
  // Two curves, upper and lower, make a flat ring. A cubic reaches three quarters of the way to
  // its control points, so size 14 gives 14 px to each side but only 4.2 up and down.
  const ring = (x: number, y: number, size: number) =>
    stroked(
      `M${x - size} ${y}C${x - size} ${y - size * 0.4} ${x + size} ${y - size * 0.4} ${x + size} ${y}
      C${x + size} ${y + size * 0.4} ${x - size} ${y + size * 0.4} ${x - size} ${y}Z`,
      '#e3f0f5',
      1.6,
      0.75,
    );
  return {
    width: 280,
    height: 36,
    content:
      filled(
        'M6 18C30 2 110 8 150 5C220 0 276 8 274 20C268 34 190 30 140 32C80 36 0 32 6 18Z',
        '#a9c3d0',
        0.6,
      ) +
      ellipse(170, 13, 66, 4, '#e3f0f0', 0.7) +
      ring(70, 20, 14) +
      ring(214, 22, 10) +
      ring(128, 15, 7),
  };
}

/** Close and soft, in front of everything: a bush with a piece of fence. */
function drawFrontFence(): Drawing {
  const leaves = { seed: 12, leaves: 9, length: 112, width: 22, colour: '#1d4a44', spread: 66 };
  const post = (x: number) => `M${x} 290L${x} 176L${x + 15} 160L${x + 30} 176L${x + 30} 290Z`;
  // Posts and rails run round in the same direction, so under SVG's usual fill rule their
  // crossings stay filled when they are joined into one path.
  const rails = 'M8 196L268 196L268 214L8 214ZM8 252L268 252L268 270L8 270Z';
  const fence = post(26) + post(84) + post(206) + rails;
  // Posts go down to 290 and the bush stands at 292, below the picture's 280, so that the blur
  // does not fade them out along the lower edge.
  return {
    width: 280,
    height: 280,
    detail: 0.5,
    content: blurred(
      'soft',
      3.2,
      filled(fence, '#315653') + placed(156, 292, drawBush({ ...leaves, lined: false, rib: false })),
    ),
  };
}

/** Twigs of a tree so close that only they hang into the picture. */
function drawFrontTwigs(): Drawing {
  // Both twigs share these values and differ in seed and length. They are set 14 px above the
  // picture and turned by 180 degrees, so they hang down and their roots stay hidden.
  const leaves = { leaves: 9, width: 20, colour: '#2a5a50', spread: 62, lined: false, rib: false };
  return {
    width: 420,
    height: 170,
    detail: 0.5,
    content: blurred(
      'soft',
      3,
      placed(160, -14, drawBush({ ...leaves, seed: 5, length: 128 }), { turn: 180 }) +
        placed(265, -14, drawBush({ ...leaves, seed: 9, length: 96 }), { turn: 180 }),
    ),
  };
}

/**
 * Plain white, so that a tint decides the colour. The wet street uses it as a blue veil of 1920 by
 * 136.
 */
const white = (): Drawing => ({ width: 8, height: 8, content: box(0, 0, 8, 8, '#ffffff') });

/**
 * Here satisfies checks each entry but keeps the exact names, from which the town builds its type
 * of allowed sprites. LIGHTS comes last, so a light with the same name as an entry above would
 * replace it.
 */
export const TOWN_SET_SPRITES = {
  fairSky: gradientStrip(720, FAIR_SKY),
  rainSky: gradientStrip(720, RAIN_SKY),
  cloud: drawCloud(),
  rainCloud: drawRainCloud(),
  hills: drawHills(),
  domes: drawDomes(),
  ground: drawGround(),
  verge: drawVerge(),
  hedge: drawHedge(),
  washing: drawWashing(),
  farRain: drawRain(70, 26, 1.4, 5),
  nearRain: drawRain(34, 54, 2.6, 9),
  puddle: drawPuddle(),
  frontFence: drawFrontFence(),
  frontTwigs: drawFrontTwigs(),
  veil: white(),
  ...LIGHTS,
} satisfies Record<string, Drawing>;
