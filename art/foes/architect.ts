// The Great Architect: a head as large as a room, grown out of the wall, half plant, half stranger.
// Compass lines run through its skin, and a pencil sits behind its ear. It looks left.
// Drawn on a canvas of 380 x 600 in parts, because the eye and the mouth move by themselves.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, lerp, type Point, randomFrom, round, sine, type Transform } from '../core/geometry.ts';
import { bezier, ribbon, warp } from '../core/paths.ts';
import { drawStraightSawLeaf } from '../nature/saw-leaf.ts';

/**
 * Shadows and lights are mostly worked out from these base colours, so changing one carries its
 * shades along.
 */
const SKIN = '#c3cf9a';
const BARK = '#7b5a58';
const TEAL = '#2f9f98';
const IRIS = '#d23f7c';
const SLIME = '#a9e04a';

/**
 * Without eye, the eye is wide open; without mouth, the mouth stays shut. Sway is required, though
 * the eye itself does not use it.
 */
interface ArchitectState {
  /** 0 to 1: the slow sway of the whole head. */
  sway: number;
  /** 0 shut, 1 wide open: only then can it be struck. */
  eye?: number;
  /** 0 shut, 1 open. */
  mouth?: number;
  /** 0 unhurt, 1 just struck. */
  hurt?: number;
  /** Where the pupil looks, from -1 to 1. */
  look?: { x: number; y: number };
}

/**
 * Left open at the forehead, 52,96: HEAD and HEAD_SHADOW both go on from there. Sharing it makes
 * the shadow end exactly at the outline of the face.
 */
const PROFILE = `M96 470C62 452 44 428 40 398C28 384 28 362 42 348C20 348 -2 336 0 312C2 290 26 268 34 236
  C20 200 16 140 52 96`;
/**
 * The back runs to x 420, beyond the canvas of 380, so the line along that side falls outside it.
 */
const HEAD = `${PROFILE}C96 34 196 -14 420 -10L420 520C330 500 230 520 176 500C146 496 118 484 96 470Z`;
const HEAD_SHADOW = `${PROFILE}C40 150 46 200 60 236C54 272 34 288 30 310C34 322 50 326 66 330
  C60 372 84 424 130 448C210 478 320 450 420 470L420 520C330 500 230 520 176 500C146 496 118 484 96 470Z`;
const HEAD_LIGHT = 'M118 62C170 24 250 6 330 8C250 22 180 44 132 84C122 88 112 74 118 62Z';

/**
 * Eye and mouth are drawn around their own 0,0 and then placed here. Socket, compass lines and the
 * eye box in architect-parts.ts follow these points too.
 */
export const ARCHITECT_EYE: Point = [126, 200];
export const ARCHITECT_MOUTH: Point = [138, 398];

const arc = (x: number, y: number, radius: number, from: number, to: number): string => {
  // Angles are counted in whole turns, from the right and clockwise on the screen: 0.5 is the
  // left, 0.75 the top, and 1.08 ends where 0.08 would.
  const end = (turn: number) => `${round(x + cosine(turn) * radius)} ${round(y + sine(turn) * radius)}`;
  return `M${end(from)}A${radius} ${radius} 0 0 1 ${end(to)}`;
};

/** Construction lines, as if somebody had drawn this face with ruler and compass before it grew. */
function drawGeometry(): string {
  const [x, y] = ARCHITECT_EYE;
  const ticks = Array.from({ length: 15 }, (_, i) => {
    // Fifteen marks from 0.56 to 0.924 of a turn, so they run over the top of the eye.
    const turn = 0.56 + i * 0.026;
    // As on a ruler, each fifth mark is longer, 14 px instead of 7. They end at radius 120, that
    // of the outer ring.
    const inner = i % 5 ? 113 : 106;
    return `M${round(x + cosine(turn) * inner)} ${round(y + sine(turn) * inner)}
      L${round(x + cosine(turn) * 120)} ${round(y + sine(turn) * 120)}`;
  });
  const rings = arc(x, y, 98, 0.5, 1.14) + arc(x, y, 120, 0.55, 1.08) + arc(x + 90, y - 40, 150, 0.6, 0.86);
  const hexagons = 'M196 44L218 32L240 44L240 69L218 82L196 69ZM218 32L218 8M240 69L262 82M196 69L176 80';
  const cheek = 'M180 306L216 284L252 306L252 334M180 306L216 328L252 306M216 284L216 328';
  // The dots sit on corners of the hexagon and the cheek lines and repeat their coordinates, so
  // they have to be moved together.
  return (
    stroked(rings + ticks.join(''), TEAL, 2.4, 0.85) +
    stroked(hexagons + cheek, TEAL, 2.2, 0.6) +
    [
      [218, 32],
      [240, 69],
      [196, 69],
      [216, 328],
      [180, 306],
    ]
      .map(([dotX, dotY]) => circle(dotX, dotY, 4, TEAL))
      .join('')
  );
}

/** The eyeball with an iris of rings and spokes; lids close over it from above and below. */
export function drawArchitectEye(state: ArchitectState): string {
  const { eye = 1, hurt = 0, look = { x: -0.8, y: 0.4 } } = state;
  // A blow shuts even a wide-open eye: with hurt 1 this is 0 whatever eye says.
  const open = eye * (1 - hurt);
  // The pupil moves at most 20 px sideways and 14 up or down. Iris, spokes and highlight all hang
  // on this point, so they travel as one.
  const [px, py] = [look.x * 20, look.y * 14];
  // From the edge of the pupil, radius 17, to the edge of the light ring, radius 31.
  const spokes = Array.from({ length: 12 }, (_, i) => {
    const [cos, sin] = [cosine(i / 12), sine(i / 12)];
    return `M${round(px + cos * 17)} ${round(py + sin * 17)}L${round(px + cos * 31)} ${round(py + sin * 31)}`;
  });
  const veins = 'M60 -18C48 -14 44 -18 36 -10M62 8C52 8 48 14 40 14M-64 14C-56 14 -54 20 -46 20';
  const ball =
    ellipse(0, 0, 78, 60, '#fff6dc') +
    filled('M-78 0A78 60 0 0 1 60 -40C10 -52 -50 -34 -56 30C-70 22 -78 12 -78 0Z', '#d9c9b4', 0.75) +
    stroked(veins, IRIS, 2.4, 0.6) +
    circle(px, py, 36, IRIS, MONSTER_LINE, 3.4) +
    circle(px, py, 31, '#f07aa2') +
    stroked(spokes.join(''), '#8c1f55', 2.6) +
    circle(px, py, 17, '#1f0d24') +
    circle(px + 11, py - 13, 7, '#ffffff');
  // The inner edge bends towards reach, the outer one lies at 74 above or below, beyond the
  // socket; side -1 is the upper lid, 1 the lower.
  const lid = (side: number, reach: number) =>
    `M-92 ${side * 74}L-84 0C-60 ${round(reach)} 56 ${round(reach)} 82 -4L92 ${side * 74}Z`;
  // Both lids have a reach of 10 when shut, so their edges meet in one line. Open, they part to
  // -74 and 66. The curve goes only about three quarters of the way, to -56 in the middle above.
  const upper = lerp(10, -74, open);
  const lower = lerp(10, 66, open);
  // The inner curve of the lid once more, without its outer part, so that the stroke follows the
  // rim alone. The two paths must stay equal.
  const edge = (reach: number) => `M-84 0C-60 ${round(reach)} 56 ${round(reach)} 82 -4`;
  // Any hurt above 0 brings the full set of wrinkles, while the lids close by degrees.
  const wrinkles = hurt
    ? `M-98 -34L-60 -6M-106 6L-66 4M-94 40L-58 12M64 -8L100 -34M68 4L108 8M60 12L96 42M-34 -44L-22 -10
      M0 -48L0 -12
      M34 -44L22 -10M-26 44L-18 16M20 44L14 16`
    : 'M-56 -62C-20 -82 36 -78 66 -52';
  // The clip cuts ball and lids to the socket; otherwise the lids' outer corners, at 92,74, would
  // stick out on the face. Its id can be fixed because its shape is the same in each state.
  return (
    ellipse(0, 2, 92, 70, shadowOf(SKIN, 0.46)) +
    `<clipPath id="architectEye"><ellipse cx="0" cy="0" rx="84" ry="63"/></clipPath>` +
    `<g clip-path="url(#architectEye)">${ball}` +
    filled(lid(-1, upper), mix(SKIN, '#a8657c', 0.3)) +
    filled(lid(1, lower), mix(SKIN, '#a8657c', 0.45)) +
    `${stroked(edge(upper), MONSTER_LINE, 6)}${stroked(edge(lower), MONSTER_LINE, 4)}</g>` +
    stroked('M-84 2A84 63 0 1 1 84 0A84 63 0 1 1 -84 2', MONSTER_LINE, 4) +
    stroked(wrinkles, shadowOf(SKIN, 0.66), hurt ? 6 : 4)
  );
}

/** Lips, teeth, tongue and slime follow one number. 0,0 is the middle of the mouth. */
export function drawArchitectMouth(opening: number): string {
  // The clip changes its shape with the opening, so its id does too. The head contains a mouth of
  // 0.03, id 3, and an open one may lie in the same drawing; with a shared id one could be clipped
  // by the hole of the other.
  const id = `architectMouth${Math.round(opening * 100)}`;
  // The upper lip rises from -6 to -46, the lower one drops from 6 to 68: most of the opening
  // comes from the jaw. Hole, lips, teeth and slime are built on these two numbers.
  const up = -6 - opening * 40;
  const down = 6 + opening * 62;
  const hole = `M-84 4C-70 ${up * 1.3} 40 ${up * 1.4} 88 -6C70 ${down * 1.25} -50 ${down * 1.3} -84 4Z`;
  const lips = `M-100 6C-86 ${up * 1.3 - 8} -40 ${up * 1.3 - 14} -8 ${up * 1.1 - 8}
    C26 ${up * 1.3 - 16} 84 ${up - 8}
    104 -10C88 ${down + 16} 40 ${down * 1.1 + 18} -8 ${down * 1.1 + 16}
    C-56 ${down * 1.1 + 16} -90 ${down * 0.9 + 8} -100 6Z`;
  const tooth = (x: number, top: boolean, i: number) => {
    // 1 in the middle and 0 at 96 px to either side; at 62 it is 0.58. It makes the row of teeth
    // follow the bend of the lips.
    const bow = 1 - (x / 96) ** 2;
    const y = top ? up * bow - 8 : down * bow + 10;
    // The sign gives the direction: upper teeth grow down, lower ones up. Outer teeth are shorter,
    // and each third one is a fifth longer.
    const size = (top ? 25 : -19) * (0.6 + 0.4 * bow) * (i % 3 === 1 ? 1.2 : 1);
    return inked(
      `M${x - 9} ${y}L${x + 9} ${y}L${x + 8} ${y + size}L${x - 7} ${y + size * 0.92}Z`,
      '#fbf0d4',
      1.4,
      MONSTER_LINE,
    );
  };
  const places = [-62, -42, -21, 0, 21, 42, 62];
  // Teeth and slime are clipped by the hole, so a nearly shut mouth hides most of them. The lower
  // row is shifted by 8 px and by one index, so long teeth do not face each other.
  return (
    inked(lips, '#8c6a7e', 3.6, MONSTER_LINE) +
    filled(
      `M-100 6C-90 ${down * 0.9 + 8} -56 ${down * 1.1 + 16} -8 ${down * 1.1 + 16}C40 ${down * 1.1 + 18} 88
      ${down + 16} 104 -10C78 ${down + 6} 40 ${down + 12} -8 ${down + 10}
      C-50 ${down + 10} -82 ${down * 0.8} -100 6Z`,
      '#5d4560',
    ) +
    `<clipPath id="${id}"><path d="${hole}"/></clipPath>` +
    inked(hole, '#2c0f2c', 2.6, MONSTER_LINE) +
    `<g clip-path="url(#${id})">` +
    (opening > 0.2
      ? ellipse(-4, down, 56, 26 * opening + 8, SLIME) + ellipse(8, down - 4, 30, 10, '#dcf78a')
      : '') +
    places.map((x, i) => tooth(x, true, i) + tooth(x + 8, false, i + 1)).join('') +
    `</g>` +
    stroked(`M20 ${up * 1.3 - 8}C46 ${up * 1.3 - 8} 66 ${up - 2} 82 -8`, '#cfa9b4', 4, 0.8)
  );
}

/** A pencil of a tree trunk, worn like a craftsman's. */
function drawPencil(): string {
  // Lies flat with its point to the left; the head turns it. The wood runs 2 px into the shaft so
  // that no gap opens between them.
  const wood = 'M-128 0L-88 -16L-88 16Z';
  return (
    inked('M-90 -17L150 -17L150 17L-90 17Z', '#e0743c', 3.2, MONSTER_LINE) +
    filled('M-90 5L150 5L150 17L-90 17Z', '#9c4330') +
    filled('M-90 -11L150 -11L150 -6L-90 -6Z', '#ffb27a') +
    inked(wood, '#f0cf96', 3.2, MONSTER_LINE) +
    filled('M-128 0L-88 5L-88 16Z', '#b98a5e') +
    filled('M-129 0L-114 -6L-114 6Z', MONSTER_LINE)
  );
}

/**
 * From the back of the head to the forehead, and painted in that order, so the front leaves cover
 * those behind. The angles fall from 18 to -84 as the skull curves down.
 */
const HAIR: [x: number, y: number, length: number, angle: number][] = [
  [330, 0, 120, 18],
  [292, 2, 150, -4],
  [246, 10, 132, -20],
  [206, 24, 158, -34],
  [160, 46, 124, -48],
  [118, 72, 138, -66],
  [84, 96, 96, -84],
];

export const drawArchitectCrest = (sway: number): string =>
  HAIR.map(([x, y, length, angle], i) => {
    const colour = i % 2 ? '#3f7d6a' : '#5c9a58';
    // The foot is sunk 12 px into the head, which is painted afterwards and hides it. Each leaf
    // lags 0.06 of a cycle behind the last, so the sway runs through the crest as a wave.
    return placed(x, y + 12, drawStraightSawLeaf(length, 30, colour), {
      turn: angle + 4 * sine(sway - 0.1 - i * 0.06),
    });
  }).join('');

/** Roots carry the head out of the wall and down to the floor. */
export function drawArchitectRoots(sway: number): string {
  // The same seed at each call, so the rings in the bark stay put. Sway changes nothing but their
  // opacity, between 0.4 and 0.6.
  const random = randomFrom(8);
  // Each root starts under the head and ends near the floor. The last one reaches x -34, left of
  // the canvas, and needs the extra room its sprite has there.
  const roots: Point[][] = [
    bezier([260, 470], [150, 500], [150, 540], [34, 538]),
    bezier([300, 480], [240, 520], [190, 560], [90, 572]),
    bezier([360, 470], [330, 540], [300, 560], [220, 590]),
    bezier([200, 470], [120, 470], [70, 500], [-34, 520]),
  ];
  return roots
    .map((spine, i) => {
      // One radius for each point, from 40 down to 7 for the first root. The power of 0.7 thins it
      // early: halfway it measures 19.7 instead of 23.5.
      const radii = spine.map((_, at) => lerp(40 - i * 3, 7, (at / (spine.length - 1)) ** 0.7));
      const body = ribbon(spine, radii);
      // A ring at each third point, beginning with the second, so the very start of the root stays
      // bare.
      const rings = spine
        .filter((_, at) => at % 3 === 1)
        .map(
          ([x, y]) =>
            `M${round(x - 6)} ${round(y - 12)}q${round(8 + random() * 6)} 10 2 ${round(20 + random() * 6)}`,
        );
      return (
        inked(body.outline, BARK, 3.2, MONSTER_LINE) +
        filled(body.band(-0.98, -0.2), shadowOf(BARK, 0.42)) +
        filled(body.band(0.55, 0.78, 1), lightOf(BARK, 0.32), 0.8) +
        stroked(rings.join(''), shadowOf(BARK, 0.5), 2.2, 0.5 + 0.1 * sine(sway))
      );
    })
    .join('');
}

/** An ear that is a folded leaf. */
const EAR =
  inked(
    'M-8 44C-34 20 -36 -22 -14 -42C12 -60 44 -40 42 -8C40 18 18 26 14 48C10 60 -2 56 -8 44Z',
    '#9fb87c',
    3,
    MONSTER_LINE,
  ) +
  filled('M-8 44C-34 20 -36 -22 -14 -42C-20 -14 -12 16 2 34C2 44 -4 48 -8 44Z', shadowOf('#9fb87c', 0.35)) +
  stroked('M2 30C-6 4 4 -20 26 -26M0 8C10 2 18 -2 30 -4', shadowOf('#9fb87c', 0.5), 3);

/** Skin, nose and ear, with a shut mouth and an empty socket. */
export const drawArchitectHead = (): string =>
  inked(HEAD, SKIN, 4, MONSTER_LINE) +
  filled(HEAD_SHADOW, shadowOf(SKIN, 0.3)) +
  filled(HEAD_LIGHT, lightOf(SKIN, 0.5), 0.9) +
  drawGeometry() +
  placed(232, 138, drawPencil(), { turn: 35 }) +
  placed(240, 206, EAR, { turn: 8, scale: 0.86 }) +
  stroked(
    `M18 326C28 316 40 318 44 330M52 296C66 304 70 318 62 332M232 330C252 352 254 396 236 424
      M30 260L44 264`,
    shadowOf(SKIN, 0.6),
    4,
  ) +
  ellipse(...ARCHITECT_EYE, 92, 70, shadowOf(SKIN, 0.46)) +
  stroked('M26 132C60 104 130 96 196 122', '#3f5a4a', 13) +
  placed(...ARCHITECT_MOUTH, drawArchitectMouth(0.03), { turn: -4, scale: 0.94 });

/**
 * The order matters: the head hides the feet of the crest and the tops of the roots, and the eye
 * fills its empty socket. Up to a mouth of 0.1 the shut one in the head is enough; beyond that an
 * open one is laid over it at the same place, turn and scale.
 */
export function drawArchitect(state: ArchitectState): string {
  const { sway, mouth = 0 } = state;
  return (
    drawArchitectCrest(sway) +
    drawArchitectRoots(sway) +
    drawArchitectHead() +
    placed(...ARCHITECT_EYE, drawArchitectEye(state)) +
    (mouth > 0.1 ? placed(...ARCHITECT_MOUTH, drawArchitectMouth(mouth), { turn: -4, scale: 0.94 }) : '')
  );
}

/** What flies along with the vomit: nobody asks where the orange bottles went. */
const BOTTLE =
  inked('M-9 -14L9 -14L10 20L-10 20Z', '#f0883a', 2.2, MONSTER_LINE) +
  inked('M-6 -26L6 -26L6 -14L-6 -14Z', '#f4eacb', 2, MONSTER_LINE) +
  filled('M-9 -2L9 -2L10 10L-10 10Z', '#fff0cf');

const WAVE = `M128 4C96 -6 76 -36 56 -66C34 -98 2 -122 -38 -122C-78 -122 -108 -98 -110 -66
  C-110 -52 -98 -48 -92 -58
  C-84 -76 -64 -80 -52 -68C-38 -54 -46 -28 -70 -16C-92 -8 -112 -10 -120 4Z`;
/**
 * The curl repeats the curves of WAVE point for point, and both go through the same warp, so the
 * shadow keeps to the edge as it rolls.
 */
const WAVE_SHADOW = `M-92 -58C-84 -76 -64 -80 -52 -68C-38 -54 -46 -28 -70 -16C-92 -8 -112 -10 -120 4L-20 4
  C10 -20 4 -78 -36 -90C-66 -98 -88 -84 -92 -58Z`;

/** A wave of 240 x 130 that rolls left; 0,0 is the floor under its middle. */
export function drawVomitWave(roll: number): string {
  // The sideways push grows with the height: up to 8 px at y -120, nothing at y 0. So the crest
  // sways while the foot stays on the floor. The height itself swells by 5 percent.
  const wobble: Transform = (x, y) => [
    x + (4 * sine(roll - y / 160) * -y) / 60,
    y * (1 + 0.05 * sine(roll * 2 + x / 200)),
  ];
  // Thrown from the front of the wave: a drop starts at y -78, is at -108 halfway and ends at -38,
  // 44 px farther left and shrunk from radius 9 to 5.
  const drops = Array.from({ length: 6 }, (_, i) => {
    const flight = (roll + i / 6) % 1;
    const x = -104 - flight * 44 + i * 9;
    return circle(
      x,
      -78 - Math.sin(flight * Math.PI) * 50 + flight * 40,
      9 - flight * 4,
      SLIME,
      MONSTER_LINE,
      2.6,
    );
  });
  // The bottles are painted over the wave and are not warped: glass keeps its shape and merely
  // rocks, each at its own angle.
  return (
    ellipse(0, 5, 140, 10, '#0d1830', 0.35) +
    inked(warp(WAVE, wobble), SLIME, 3.4, MONSTER_LINE) +
    filled(warp(WAVE_SHADOW, wobble), shadowOf(SLIME, 0.36)) +
    filled(warp('M20 0C52 -14 70 -14 128 4Z', wobble), shadowOf(SLIME, 0.36)) +
    filled(warp('M-34 -112C0 -110 28 -88 46 -58C20 -84 -4 -98 -36 -102Z', wobble), '#e9ffae', 0.95) +
    placed(34, -34, BOTTLE, { turn: 50 + 40 * sine(roll) }) +
    placed(-2, -72, BOTTLE, { turn: -28 + 30 * cosine(roll), scale: 0.8 }) +
    drops.join('')
  );
}
