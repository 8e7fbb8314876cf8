// The game's name in letters that something has begun to eat. Its O is awake, and Tolvan sits on the L.
import { lightOf, mix, shadowOf } from '../core/colour.ts';
import { blurred, circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { type Point, randomFrom, round } from '../core/geometry.ts';
import { curveThrough, ribbon } from '../core/paths.ts';
import type { Frame } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawFigure } from '../figure/figure.ts';
import { type Pose, pose } from '../figure/pose.ts';
import { SITTING } from '../figure/staff.ts';
import { drawLeaf } from '../nature/foliage.ts';

/**
 * The margin is spare room around the logo for the blurred light, so it is not cut off at the
 * edges.
 */
export const LOGO = { width: 1134, height: 252, margin: 40 };

const DARK = '#0a1226';
const FACE = '#f5bf3f';
const ROOT = '#4f7a3c';
const GLOW = '#c8f56a';

const TOP = 30;
const FOOT = 230;
/**
 * Upper edge of the L's foot, which runs from here down to 230.
 */
const SEAT = 178;

/**
 * Shared by the letter and the eye, so moving the O takes the eye along. The wood of the ring is
 * 45 thick.
 */
const O = { x: 286, y: 130, outer: 106, inner: 61 };

/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing.
 */
const ring = (radius: number) =>
  `M${O.x - radius} ${O.y}A${radius} ${radius} 0 1 1 ${O.x + radius} ${O.y}A${radius} ${radius} 0 1 1 ${O.x - radius} ${O.y}Z`;

/**
 * The second shapes in the O and the A are their holes. Both rings of the O run the same way
 * round, so only the evenodd rule keeps its middle open.
 */
const LETTERS = [
  `M8 ${TOP + 6}L182 ${TOP - 4}L184 ${TOP + 48}L125 ${TOP + 52}L128 ${FOOT}L70 ${FOOT + 2}L67 ${TOP + 55}L10 ${TOP + 58}Z`,
  ring(O.outer) + ring(O.inner),
  `M406 ${TOP}L463 ${TOP - 3}L464 ${SEAT}L596 ${SEAT}L594 ${FOOT}L408 ${FOOT}Z`,
  `M574 ${TOP - 2}L636 ${TOP - 4}L674 ${TOP + 128}L708 ${TOP - 2}L770 ${TOP}L704 ${FOOT + 2}L646 ${FOOT + 2}Z`,
  `M818 ${TOP - 2}L876 ${TOP}L944 ${FOOT}L882 ${FOOT + 2}L874 ${FOOT - 32}L816 ${FOOT - 32}L806 ${FOOT}L748 ${FOOT}Z
   M846 ${TOP + 46}L821 ${TOP + 124}L869 ${TOP + 124}Z`,
  `M958 ${TOP + 2}L1012 ${TOP - 2}L1070 ${TOP + 104}L1068 ${TOP}L1126 ${TOP + 4}L1122 ${FOOT + 2}L1070 ${FOOT}
   L1014 ${TOP + 102}L1014 ${FOOT}L956 ${FOOT + 2}Z`,
];

const letters = (attributes: string): string =>
  LETTERS.map((path) => `<path d="${path}" fill-rule="evenodd" stroke-linejoin="round" ${attributes}/>`).join(
    '',
  );

/** Thick as if sawn from planks: the side shows below, the light lies on the upper edges. */
function drawLetters(): string {
  const side = mix(FACE, '#6a2a2c', 0.72);
  // The deepest copy goes first. They are 3 apart and stroked 5 wide, so they close into one solid
  // side below the face.
  const depth = [13, 10, 7, 4].map((drop) =>
    placed(0, drop, letters(`fill="${side}" stroke="${side}" stroke-width="5"`)),
  );
  // A wavy edge across the middle of the letters, closed far below them; the clip trims it to the
  // wood.
  const shade = `M0 260L0 ${TOP + 128}C200 ${TOP + 92} 340 ${TOP + 150} 560 ${TOP + 122}
    C760 ${TOP + 96} 900 ${TOP + 150} 1134 ${TOP + 112}L1134 260Z`;
  // Inside a clipPath it is clip-rule that counts, not fill-rule. Without it the shade would also
  // fill the O.
  const clip = `<clipPath id="letters">${LETTERS.map((path) => `<path d="${path}" clip-rule="evenodd"/>`).join('')}</clipPath>`;
  // Two dark outlines come first, the wider one 8 lower, then the side, the face, and what is
  // clipped to the face. The light is an outline moved 4 left and 5 down: along upper and right
  // edges it falls on the wood, along lower and left edges it falls outside and is clipped away.
  return (
    placed(0, 8, letters(`fill="${DARK}" stroke="${DARK}" stroke-width="30"`)) +
    letters(`fill="${DARK}" stroke="${DARK}" stroke-width="22"`) +
    depth.join('') +
    letters(`fill="${FACE}" stroke="${FACE}" stroke-width="5"`) +
    `<defs>${clip}</defs><g clip-path="url(#letters)">` +
    filled(shade, mix(FACE, '#d9622e', 0.42)) +
    placed(-4, 5, letters(`fill="none" stroke="${lightOf(FACE, 0.72)}" stroke-width="6"`)) +
    '</g>' +
    SCREWS.map(([x, y, turn]) => placed(x, y, drawScrew(turn))).join('')
  );
}

/**
 * The heights hang on TOP, SEAT and FOOT, so the screws follow when a letter's lines move.
 */
const SCREWS: [x: number, y: number, turn: number][] = [
  [30, TOP + 31, 20],
  [430, TOP + 24, -50],
  [572, SEAT + 29, 70],
  [600, TOP + 20, -20],
  [906, FOOT - 22, 40],
  [1096, FOOT - 22, -35],
];

/**
 * Only the slot turns. The shade stays at the bottom, so the screws are lit from the same side.
 */
const drawScrew = (turn: number): string =>
  circle(0, 0, 8.5, '#c9a45a', DARK, 2.4) +
  filled('M-6 3A7 7 0 0 0 6 3A8 8 0 0 1 -6 3Z', '#8a5a3a') +
  placed(0, 0, stroked('M-5 0L5 0', DARK, 2.6), { turn });

/** Half asleep while nobody touches anything. */
function drawEye(awake: boolean): string {
  const iris = awake ? '#d8ff7a' : '#7fb85a';
  // How far the iris sits to the right. With its radius of 32 it reaches 49 at most, still inside
  // the opening of 61.
  const look = awake ? 4 : 17;
  const lid = mix('#5f8f45', '#1c3b3a', 0.25);
  // The lid hangs to about -50 in the middle when awake and to about -19.5 when asleep. Its
  // corners at 70 lie outside the clip and are not seen.
  const upper = awake
    ? `M-70 -70L70 -70L70 -26C36 -58 -36 -58 -70 -26Z`
    : `M-70 -70L70 -70L70 -2C36 -24 -36 -26 -70 -4Z`;
  // Follows the lower rim of the lid above; the two curves have to be changed together.
  const edge = awake ? 'M-66 -24C-36 -58 36 -58 66 -24' : 'M-66 -4C-36 -26 36 -24 66 -2';
  const lower = 'M-70 70L70 70L70 24C36 50 -36 50 -70 24Z';
  const veins = 'M-54 6Q-40 2 -34 8M-50 20Q-38 18 -32 26M56 18Q46 12 40 18';
  // Fourteen strokes around the iris, from radius 17 to 26. The pupil is painted over them and
  // swallows the ones it reaches.
  const spokes = Array.from({ length: 14 }, (_, i) => {
    const turn = (i / 14) * 2 * Math.PI;
    const at = (radius: number) => `${round(Math.cos(turn) * radius)} ${round(Math.sin(turn) * radius)}`;
    return `M${at(17)}L${at(26)}`;
  });
  // Lids and iris are clipped to a circle one wider than the opening. The dark ring is drawn after
  // the clipped group and covers its edge, from 58 to 64.
  return placed(
    O.x,
    O.y,
    `<clipPath id="socket"><circle r="${O.inner + 1}"/></clipPath><g clip-path="url(#socket)">` +
      circle(0, 0, O.inner + 2, awake ? '#fbffdf' : '#eef0cf') +
      filled('M-62 -62L62 -62L62 -10C30 -34 -30 -34 -62 -10Z', '#9fb08a', awake ? 0.35 : 0.7) +
      stroked(veins, '#c8685a', 1.8, 0.7) +
      placed(
        look,
        4,
        circle(0, 0, 32, iris, DARK, 4) +
          stroked(spokes.join(''), shadowOf(iris, 0.5), 2.6) +
          ellipse(0, 0, awake ? 8 : 12, awake ? 21 : 16, DARK) +
          circle(10, -12, 6, '#ffffff'),
      ) +
      filled(upper, lid) +
      filled(lower, lid) +
      stroked(edge, DARK, 6) +
      stroked(
        awake ? 'M-50 -50C-30 -64 30 -64 50 -50' : 'M-50 -28C-28 -44 28 -44 50 -28',
        shadowOf(lid, 0.4),
        3,
      ) +
      stroked('M-66 26C-36 50 36 50 66 26', DARK, 4) +
      '</g>' +
      `<circle r="${O.inner}" fill="none" stroke="${DARK}" stroke-width="6"/>`,
  );
}

/** Where roots climb: their way, and how thick they are at the ground. */
const ROOTS: { way: Point[]; thick: number }[] = [
  {
    way: [
      [566, 254],
      [480, 250],
      [400, 258],
      [310, 252],
      [230, 260],
      [140, 252],
      [60, 258],
      [10, 244],
    ],
    thick: 9,
  },
  {
    way: [
      [560, 254],
      [660, 252],
      [740, 260],
      [830, 252],
      [920, 259],
      [1010, 252],
      [1080, 258],
      [1128, 242],
    ],
    thick: 9,
  },
  {
    way: [
      [60, 256],
      [86, 226],
      [78, 186],
      [104, 150],
      [92, 112],
      [112, 78],
      [150, 62],
      [172, 40],
    ],
    thick: 8,
  },
  {
    way: [
      [140, 256],
      [118, 236],
      [122, 200],
      [92, 172],
      [70, 150],
    ],
    thick: 6,
  },
  {
    way: [
      [236, 256],
      [218, 226],
      [196, 190],
      [194, 150],
      [206, 110],
      [196, 84],
    ],
    thick: 7,
  },
  {
    way: [
      [330, 256],
      [352, 222],
      [376, 176],
      [372, 130],
      [350, 84],
      [316, 46],
      [276, 38],
    ],
    thick: 8,
  },
  {
    way: [
      [392, 256],
      [424, 214],
      [444, 170],
      [420, 128],
      [440, 90],
      [424, 54],
      [440, 20],
    ],
    thick: 7,
  },
  {
    way: [
      [640, 256],
      [664, 220],
      [690, 184],
      [706, 140],
      [722, 96],
      [746, 58],
      [742, 22],
    ],
    thick: 8,
  },
  {
    way: [
      [700, 256],
      [676, 236],
      [650, 196],
      [636, 160],
      [628, 122],
    ],
    thick: 5,
  },
  {
    way: [
      [756, 256],
      [790, 220],
      [796, 184],
      [820, 150],
      [822, 104],
      [850, 66],
      [846, 28],
    ],
    thick: 7,
  },
  {
    way: [
      [948, 256],
      [912, 220],
      [896, 180],
      [888, 140],
    ],
    thick: 5,
  },
  {
    way: [
      [980, 256],
      [974, 216],
      [992, 172],
      [976, 128],
      [996, 84],
      [984, 48],
    ],
    thick: 7,
  },
  {
    way: [
      [1100, 254],
      [1084, 214],
      [1104, 170],
      [1092, 130],
      [1108, 88],
      [1096, 52],
      [1112, 18],
    ],
    thick: 8,
  },
  {
    way: [
      [1030, 256],
      [1048, 226],
      [1046, 186],
      [1030, 150],
    ],
    thick: 5,
  },
];

/**
 * Lays a Catmull-Rom curve through the given points, so the root passes through each of them.
 * Every stretch gives five points, and the end is added once: a way of 8 points becomes 36, one of
 * 5 becomes 21.
 */
function smooth(way: Point[]): Point[] {
  const steps = 5;
  // Before the start and after the end the nearest point is repeated, so the first and last
  // stretch also find their four points.
  const at = (i: number) => way[Math.min(way.length - 1, Math.max(0, i))];
  const points: Point[] = [];
  for (let i = 0; i < way.length - 1; i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // The step stops at 0.8, because 1 would be the start of the next stretch and give the same
    // point twice.
    for (let step = 0; step < steps; step++) {
      const t = step / steps;
      // At t 0 it gives b itself. On the first root, from x 566 to 480, the third point with t 0.4
      // comes to about 537.5.
      const blend = (axis: 0 | 1) =>
        0.5 *
        (2 * b[axis] +
          (c[axis] - a[axis]) * t +
          (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
          (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3);
      points.push([blend(0), blend(1)]);
    }
  }
  return [...points, way[way.length - 1]];
}

/** Bodies, the hairs that grow out of them, and leaves. */
function growRoots(lit: boolean) {
  // The fixed seed and the same number of draws give lit and unlit roots the same hairs and
  // leaves. Being lit may change colours only; a draw that depended on it would make the leaves
  // jump at the press.
  const random = randomFrom(11);
  const hairs: string[] = [];
  const leaves: string[] = [];
  const bodies = ROOTS.map(({ way, thick }) => {
    const spine = smooth(way);
    const last = spine.length - 1;
    // The width falls from 1.4 + thick at the ground to 1.4 at the tip, so the end stays visible.
    // A root of 9 goes from 10.4 to 1.4 and measures about 6.6 halfway.
    const body = ribbon(
      spine,
      spine.map((_, i) => 1.4 + thick * (1 - i / last) ** 0.8),
    );
    // Starts a little above the ground. The step of 5 is odd, so the index changes between even
    // and odd and the hairs change sides. A root of 36 points gets six hairs.
    for (let i = 6; i < last; i += 5) {
      const side = i % 2 ? 1 : -1;
      const [x, y] = spine[i];
      const [nx, ny] = body.normals[i];
      const [reach, rise] = [14 + random() * 14, 8 + random() * 12];
      const bend: Point = [x + nx * reach * 0.7 * side, y + ny * reach * 0.7 * side];
      // Only the tip is lifted, by 8 to 20, so the hair leaves the root sideways and then curls
      // up.
      const tip: Point = [x + nx * reach * side, y + ny * reach * side - rise];
      hairs.push(curveThrough([[x, y], bend, tip], false, 1));
      // About 42 in 100 hairs stay without a leaf.
      if (random() < 0.42) continue;
      // The leaf leans to the side its hair grows to, by 30 to 80.
      const angle = (side * nx > 0 ? 1 : -1) * (30 + random() * 50);
      const green = mix(lit ? '#a8e05a' : '#6fae4a', '#2f7f5a', random() * 0.6);
      leaves.push(placed(tip[0], tip[1], drawLeaf(15 + random() * 12, 6.5, angle, green, { rib: false })));
    }
    return body;
  });
  return { bodies, outlines: bodies.map((body) => body.outline).join(''), hairs: hairs.join(''), leaves };
}

function drawRoots(lit: boolean): string {
  const { bodies, outlines, hairs, leaves } = growRoots(lit);
  const colour = lit ? GLOW : ROOT;
  const shadows = bodies.map((body) => {
    // Adds up how far the normals point up and to the right, where the light on the letters comes
    // from. A positive sum puts the shadow on the other side. One side is chosen for the whole
    // root, so the band does not jump across at a bend.
    const dark = body.normals.reduce((sum, [nx, ny]) => sum + nx * 0.5 - ny, 0) > 0 ? -1 : 1;
    return filled(body.band(dark * 0.9, dark * 0.2), lit ? '#7fc23f' : shadowOf(ROOT, 0.4));
  });
  // The hairs are stroked twice, dark beneath the bodies and coloured above them. That leaves 1.8
  // of outline on either side and no dark line where a hair joins its root.
  return (
    stroked(hairs, DARK, 6) +
    inked(outlines, colour, 2.6, DARK) +
    stroked(hairs, colour, 2.4) +
    shadows.join('') +
    leaves.join('')
  );
}

/** On the foot of the L, for a short rest; then he finds out what he sits beside. */
const RESTING: Pose = pose(
  {
    lean: -5,
    head: 4,
    nearFoot: { x: 26, lift: 2, pitch: 8 },
    farFoot: { x: 42, lift: 12, pitch: -10 },
    nearArm: { upper: -34, fore: -6 },
    farArm: { upper: 30, fore: 96, hand: 'fist' },
    face: { mouth: 'smile', look: { x: -0.6, y: 0.1 }, turn: 0.8, brow: { tilt: 0, raise: 2 } },
  },
  SITTING,
);
/**
 * Built on RESTING, so what is not named here, such as the smaller details of the sitting pose,
 * changes along with it.
 */
const STARTLED: Pose = pose(
  {
    hip: { x: -16 },
    lean: -16,
    bend: -4,
    head: 6,
    nearFoot: { x: 30, lift: 14, pitch: -8 },
    farFoot: { x: 46, lift: 26, pitch: -20 },
    nearArm: { upper: -52, fore: -20, hand: 'open' },
    farArm: { upper: 70, fore: 150, hand: 'open' },
    face: {
      eyes: 1.15,
      mouth: 'ouch',
      look: { x: 1.3, y: 0 },
      turn: 0.2,
      brow: { tilt: -12, raise: 6 },
      sweat: 1,
    },
    hair: { x: 2, y: -6 },
  },
  RESTING,
);

/**
 * When startled he is mirrored, which swings his feet from the right to the left, towards the O.
 * The 4 added to his place belongs to that turn.
 */
const drawTolvan = (startled: boolean): string =>
  placed(startled ? 534 : 530, FOOT + 4, drawFigure(startled ? STARTLED : RESTING, { shadow: false }), {
    scale: 0.8,
    mirror: startled,
  });

/**
 * The eye fills the hole of the O, the roots climb over letters and eye, and Tolvan sits in front
 * of them. One flag wakes the eye, lights the roots and startles him.
 */
const drawLogo = (lit: boolean): string => drawLetters() + drawEye(lit) + drawRoots(lit) + drawTolvan(lit);

/**
 * Drawn while the module loads, so the constants it uses, from SCREWS to STARTLED, have to stand
 * above it.
 */
export const UNLIT_LOGO = drawLogo(false);

/**
 * The margin is used twice: the light is drawn 40 inwards in a sprite of 1214 x 332, and the
 * sprite is then placed at -40, -40. The two cancel out and the light falls on the roots.
 */
const { width, height, margin } = LOGO;

/** The light of the roots is soft; few pixels are enough for it. */
export const LOGO_SPRITES = {
  rootLight: {
    width: width + 2 * margin,
    height: height + 2 * margin,
    content: placed(margin, margin, blurred('light', 11, stroked(growRoots(true).outlines, GLOW, 15))),
    detail: 0.5,
  },
} satisfies Record<string, Drawing>;

/** The moment after the press. */
export const LIT_LOGO: Frame = [
  drawLogo(true),
  { sprite: 'rootLight', x: -margin, y: -margin, blend: 'add', opacity: 0.6 },
];
