// The giant octopus: violet, proud, a ship's porthole for a monocle. It faces left.
// Its arms are chains of directions, so any two attitudes have in-betweens.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, lerp, type Point, sine, type Transform } from '../core/geometry.ts';
import { curveThrough, ribbon, warp } from '../core/paths.ts';

/**
 * Draws the octopus in separate pieces of SVG markup: single arms, the head and a ball of ink. An
 * arm's attitude is a list of directions; two attitudes are blended, a travelling wave is added,
 * and the result is walked step by step into a spine that carries skin, suckers and glow. The head
 * is warped on its own, but from the same `sway`, a phase in cycles that repeats after 1. Optional
 * parts of the state are filled in by `complete` before the drawing functions use them.
 */
const SKIN = '#8a55a8';
const PALE = '#f0b9c4';
const BRASS = '#d9a13f';
const DANGER = '#ff4a5e';

/** What the arms do: a fence before the head, spread before a shot, drawn back for a bite, beaten. */
export type Attitude = 'guard' | 'spread' | 'coil' | 'limp';

export interface OctopusState {
  /** 0 to 1: drifting, breathing, waving. */
  sway: number;
  /**
   * Guard if left out.
   */
  from?: Attitude;
  /**
   * Same as `from` if left out, so a held attitude needs `from` alone and `share` then changes
   * nothing.
   */
  to?: Attitude;
  /** How far `from` has become `to`. */
  share?: number;
  /** 0 unhurt, 1 just struck. */
  hurt?: number;
}

interface Arm {
  /**
   * Offset from the point that all arms share.
   */
  root: Point;
  /**
   * Length along the curve, the same in whatever attitude.
   */
  length: number;
  /**
   * Half the width at the root, less the 4 that remain at the tip.
   */
  girth: number;
  /**
   * Puts the arm in the layer behind the head and darkens its skin.
   */
  behind: boolean;
  /** Directions along the arm, from root to tip; 180 points left, 270 up, 90 down. */
  attitudes: Record<Attitude, number[]>;
}

/**
 * The lists are sampled separately, so they may differ in length, but each needs at least two
 * directions to blend between.
 */
const arm = (
  root: Point,
  length: number,
  girth: number,
  behind: boolean,
  guard: number[],
  spread: number[],
  coil: number[],
  limp: number[],
): Arm => ({ root, length, girth, behind, attitudes: { guard, spread, coil, limp } });

/**
 * The position in this list is the arm's number: it picks the anchor's holder and shifts the wave,
 * so reordering changes more than the stacking. Directions above 360 are deliberate input for the
 * curl: 340 to 480 turns on by 140, whereas 340 to 120 would turn back by 220.
 */
const ARMS: Arm[] = [
  arm(
    [44, -14],
    400,
    25,
    true,
    [176, 186, 226, 276, 262],
    [215, 236, 250, 222, 160],
    [200, 250, 340, 480, 600],
    [120, 100, 88, 84, 100],
  ),
  arm(
    [20, -20],
    380,
    25,
    true,
    [182, 196, 250, 274, 300],
    [196, 214, 232, 250, 330],
    [190, 230, 300, 420, 560],
    [140, 110, 92, 80, 60],
  ),
  arm(
    [52, 18],
    330,
    24,
    true,
    [150, 170, 210, 268, 290],
    [96, 110, 140, 170, 230],
    [120, 160, 230, 340, 470],
    [80, 84, 90, 104, 130],
  ),
  arm(
    [64, 2],
    350,
    23,
    true,
    [204, 220, 250, 290, 310],
    [188, 194, 206, 226, 262],
    [230, 280, 350, 470, 590],
    [60, 66, 80, 96, 120],
  ),
  arm(
    [-6, 0],
    330,
    28,
    false,
    [176, 182, 214, 272, 262],
    [178, 196, 226, 214, 140],
    [186, 214, 280, 390, 540],
    [150, 118, 96, 90, 110],
  ),
  arm(
    [10, 18],
    350,
    30,
    false,
    [160, 172, 214, 266, 276],
    [150, 158, 176, 150, 70],
    [158, 170, 232, 350, 500],
    [130, 112, 98, 82, 56],
  ),
  arm(
    [34, 28],
    290,
    29,
    false,
    [136, 156, 172, 120, 50],
    [128, 142, 156, 124, 50],
    [130, 150, 200, 320, 470],
    [100, 96, 92, 90, 100],
  ),
  arm(
    [62, 26],
    260,
    26,
    false,
    [84, 100, 140, 200, 290],
    [70, 74, 104, 160, 240],
    [80, 110, 170, 280, 420],
    [70, 78, 88, 100, 120],
  ),
];

/** Which arm has never let go of the anchor. */
const HOLDS_ANCHOR = 6;

/**
 * A spine has one point more than this. Keep it even, because the middle of an arm is read at
 * STEPS / 2.
 */
const STEPS = 26;

/** A direction between those of the list; `place` runs from 0 to 1. */
function directionAt(list: number[], place: number): number {
  const at = place * (list.length - 1);
  // Stops at the last pair, so that place 1 gives share 1 of that pair instead of reading past the
  // end.
  const i = Math.min(list.length - 2, Math.floor(at));
  const share = at - i;
  // Eases in and out of each listed direction, so the bend has no sudden change there. For 176 to
  // 186 at share 0.4 the eased share is 0.352, giving 179.52.
  return lerp(list[i], list[i + 1], share * share * (3 - 2 * share));
}

/**
 * Follows the blended direction in equal steps from the root. Blending angles rather than points
 * keeps the arm from stretching between attitudes.
 */
function spineOf(shape: Arm, index: number, state: Required<OctopusState>): Point[] {
  const spine: Point[] = [shape.root];
  for (let i = 1; i <= STEPS; i++) {
    const place = i / STEPS;
    const calm = directionAt(shape.attitudes[state.from], place);
    const next = directionAt(shape.attitudes[state.to], place);
    // In degrees: nothing at the root, up to 17 either way at the tip. The lag along `place` sends
    // the wave outwards, and 0.19 per arm keeps neighbours out of step.
    const wave = sine(state.sway + index * 0.19 - place * 0.7) * 17 * place;
    // Math.cos needs radians, while the `sine` helper above takes cycles.
    const angle = ((lerp(calm, next, state.share) + wave) * Math.PI) / 180;
    const [x, y] = spine[i - 1];
    const step = shape.length / STEPS;
    spine.push([x + Math.cos(angle) * step, y + Math.sin(angle) * step]);
  }
  return spine;
}

/** Suckers sit on the pale underside and shrink towards the tip. */
function drawSuckers(spine: Point[], normals: Point[], radii: number[]): string {
  let suckers = '';
  // Thick parts take a sucker at every second point, thin ones at each point, so the gaps narrow
  // with the suckers.
  for (let i = 3; i < STEPS - 1; i += radii[i] > 12 ? 2 : 1) {
    const [nx, ny] = normals[i];
    const size = radii[i];
    // Against the normal, in the middle of the pale band that drawArm fills from -0.98 to -0.28.
    const [x, y] = [spine[i][0] - nx * size * 0.62, spine[i][1] - ny * size * 0.62];
    suckers += circle(x, y, size * 0.27, '#fff0e2') + circle(x, y, size * 0.12, '#b8647c');
  }
  return suckers;
}

/** What has been struck hangs down, and has lost its colour. */
const TIRED = '#a9a3b4';

function drawArm(shape: Arm, index: number, state: Required<OctopusState>, glowing: number): string {
  // Looks at `from` alone, so an arm on its way to limp keeps its colour until limp is the
  // starting attitude.
  const tired = state.from === 'limp' ? 0.8 : 0;
  const [skin, pale] = [mix(SKIN, TIRED, tired), mix(PALE, TIRED, tired / 2)];
  const spine = spineOf(shape, index, state);
  // The exponent below 1 keeps the arm fuller than a straight taper: with girth 25 it runs from 29
  // over about 17.9 at the middle to 4.
  const radii = spine.map((_, i) => 4 + shape.girth * (1 - i / STEPS) ** 0.85);
  const body = ribbon(spine, radii);
  const colour = shape.behind ? shadowOf(skin, 0.34) : skin;
  const [x, y] = spine[STEPS];
  // The halo goes under the arm, the red tip over the suckers. Both vanish when `glowing` is 0.
  return (
    (glowing ? ellipse(x, y, 52, 52, 'url(#armGlow)', glowing) : '') +
    inked(body.outline, colour, 3, MONSTER_LINE) +
    filled(body.band(-0.98, -0.28), shape.behind ? shadowOf(pale, 0.4) : pale) +
    filled(body.band(-0.28, 0.06), shadowOf(colour, 0.3)) +
    filled(body.band(0.62, 0.82, 2, STEPS - 3), lightOf(colour, 0.36), 0.8) +
    drawSuckers(spine, body.normals, radii) +
    (glowing ? filled(body.band(-0.9, 0.9, STEPS - 6), DANGER, glowing) + circle(x, y, 5, '#ffd9c9') : '')
  );
}

/** The old anchor, hanging from 0,0. */
const ANCHOR = (() => {
  const shape = `M-6 -8L6 -8L7 66C24 64 38 52 42 34L32 36L48 12L60 38L52 36C48 66 26 86 0 90
    C-26 86 -48 66 -52 36L-60 38L-48 12L-32 36L-42 34C-38 52 -24 64 -7 66Z`;
  // The ring is a dark stroke of 11 under a grey one of 5, which leaves an outline of 3 on both
  // sides.
  return (
    circle(0, -18, 11, 'none', MONSTER_LINE, 11) +
    circle(0, -18, 11, 'none', '#8a7f86', 5) +
    inked(shape, '#8a7f86', 3, MONSTER_LINE) +
    inked('M-26 4L26 4L26 14L-26 14Z', '#a58f84', 2.6, MONSTER_LINE) +
    filled('M-6 16L0 16L-1 66L0 90C-26 86 -48 66 -52 36L-47 35C-42 58 -26 70 -7 74Z', '#5c5163') +
    ellipse(20, 70, 7, 4, '#c9744a') +
    ellipse(3, 36, 3, 8, '#c9744a')
  );
})();

/**
 * Used by the arms and by the ink ball; the id must match their url.
 */
const ARM_GLOW = `<defs>${glow('armGlow', [
  [0, DANGER, 0.75],
  [0.45, DANGER, 0.3],
  [1, DANGER, 0],
])}</defs>`;

const complete = (state: OctopusState): Required<OctopusState> => {
  const from = state.from ?? 'guard';
  return { from, to: state.to ?? from, share: state.share ?? 0, hurt: state.hurt ?? 0, sway: state.sway };
};

/** The middle of each arm while they stand guard, seen from their common root. */
export const octopusArmMiddles = (): Point[] =>
  ARMS.map((shape, i) => spineOf(shape, i, complete({ sway: 0 }))[STEPS / 2]);

/** Which arms are behind the head. */
export const isBehind = (index: number): boolean => ARMS[index].behind;

/** One of its eight arms, around their common root at 0,0. */
export function drawOctopusArm(index: number, given: OctopusState): string {
  const state = complete(given);
  // Adds both ends of the blend: guard to spread at share 0.25 gives 0.25, spread to guard gives
  // 0.75, and holding spread gives 1.
  const spreading =
    (state.to === 'spread' ? state.share : 0) + (state.from === 'spread' ? 1 - state.share : 0);
  // Three steps before the tip, on the same spine that drawArm computes again, so the anchor
  // follows the arm.
  const [x, y] = spineOf(ARMS[index], index, state)[STEPS - 3];
  // The ring's centre is 18 above the anchor's origin, about 15.5 after scaling, so the offset of
  // 16 brings it onto the arm. The arm is painted afterwards and passes over it.
  const held =
    index === HOLDS_ANCHOR
      ? placed(x, y + 16, ANCHOR, { turn: 8 * sine(state.sway - 0.2) + 10, scale: 0.86 })
      : '';
  // Pulses twice per sway between half and full strength; 0 unless the arm is spreading.
  const glowing = spreading * (0.75 + 0.25 * cosine(state.sway * 2));
  return (glowing ? ARM_GLOW : '') + held + drawArm(ARMS[index], index, state, glowing);
}

/** All arms on one side of the head. */
export const drawOctopusArms = (state: OctopusState, layer: 'behind' | 'front'): string =>
  ARMS.map((_, i) => (isBehind(i) === (layer === 'behind') ? drawOctopusArm(i, state) : '')).join('');

const MANTLE = `M-104 66C-136 34 -134 -18 -104 -44C-100 -118 -30 -170 54 -160C132 -150 166 -84 148 -16
  C138 34 108 78 66 104C10 128 -66 112 -104 66Z`;
/**
 * Shares its outer left and lower edge with MANTLE, and goes through the same warp, so both must
 * change together.
 */
const MANTLE_SHADOW = `M-104 66C-136 34 -134 -18 -104 -44C-103 -66 -94 -88 -78 -106C-92 -52 -84 -22 -96 6
  C-100 44 -40 84 66 104C10 128 -66 112 -104 66Z`;
const MANTLE_LIGHT = 'M34 -146C88 -144 130 -112 134 -60C116 -102 82 -126 30 -130Z';

/** The mantle swells towards its far end; the face keeps its shape. */
const breathing =
  (sway: number, hurt: number): Transform =>
  (x, y) => {
    // 0 around the eyes and about 1 at the far end. The eyes are drawn without this warp, so the
    // skin beneath them must not move.
    const loose = Math.max(0, (x - y * 0.9 + 20) / 200);
    // A hit shrinks the mantle and pushes it to the right: with `hurt` 1 and `sway` 0, (54, -160)
    // has looseness 1.09 and lands near (63, -146).
    const swell = 1 + (0.05 * sine(sway) - 0.1 * hurt) * loose;
    return [x * swell + hurt * 14 * loose, y * swell + 4 * sine(sway - 0.15) * loose];
  };

/** A porthole from a sunken ship, worn as a monocle. */
function drawMonocle(x: number, y: number, hurt: number): string {
  const bolts = Array.from({ length: 8 }, (_, i) => {
    // On a circle of 40, between the glass at 32 and the rim at 47.
    const turn = i / 8 + 0.06;
    return circle(x + cosine(turn) * 40, y + sine(turn) * 40, 3.4, '#8a5a24');
  });
  const pupil = ellipse(x - 11, y + 2, 11, 14, '#2a1430') + circle(x - 7, y - 5, 4.5, '#ffffff');
  const crack = stroked(
    `M${x - 18} ${y - 22}L${x - 2} ${y - 4}L${x - 12} ${y + 8}L${x + 4} ${y + 26}`,
    MONSTER_LINE,
    2.4,
  );
  // The lid follows the pupil to cover its top; the crack comes last, over glass and bolts.
  return (
    circle(x, y, 47, BRASS, MONSTER_LINE, 3.4) +
    filled(`M${x - 46} ${y - 6}A46 46 0 0 0 ${x + 20} ${y + 42}A50 50 0 0 1 ${x - 46} ${y - 6}Z`, '#9a6526') +
    circle(x, y, 32, '#fff6d8', MONSTER_LINE, 3) +
    (hurt > 0.5
      ? stroked(`M${x - 18} ${y - 12}L${x + 10} ${y + 2}L${x - 18} ${y + 14}`, MONSTER_LINE, 5)
      : pupil) +
    filled(`M${x - 31} ${y - 9}A32 32 0 0 1 ${x + 31} ${y - 9}Q${x} ${y - 16} ${x - 31} ${y - 9}Z`, SKIN) +
    stroked(`M${x - 31} ${y - 9}Q${x} ${y - 16} ${x + 31} ${y - 9}`, MONSTER_LINE, 3.4) +
    filled(`M${x + 4} ${y + 24}L${x + 22} ${y - 6}L${x + 28} ${y}L${x + 13} ${y + 26}Z`, '#ffffff', 0.5) +
    bolts.join('') +
    (hurt > 0.5 ? crack : '')
  );
}

function drawFarEye(x: number, y: number, hurt: number): string {
  // Same threshold as the monocle and the mouth, so the whole face changes at once.
  if (hurt > 0.5) return stroked(`M${x + 10} ${y - 12}L${x - 8} ${y}L${x + 10} ${y + 12}`, MONSTER_LINE, 5);
  return (
    ellipse(x, y, 14, 21, MONSTER_LINE) +
    ellipse(x, y, 11, 18, '#fff6d8') +
    ellipse(x - 5, y + 2, 6, 10, '#2a1430') +
    filled(`M${x - 13} ${y - 6}C${x - 12} ${y - 26} ${x + 12} ${y - 26} ${x + 13} ${y - 6}Z`, SKIN) +
    stroked(`M${x - 13} ${y - 6}L${x + 13} ${y - 6}`, MONSTER_LINE, 3.4)
  );
}

/** The head around its middle; 320 x 320. */
export function drawOctopusHead(given: OctopusState): string {
  const { sway, hurt } = complete(given);
  const skin = mix(SKIN, '#fff3cf', hurt * 0.45);
  const breathe = breathing(sway, hurt);
  const spots: [number, number, number][] = [
    [70, -96, 17],
    [106, -52, 12],
    [30, -112, 10],
    [92, -4, 15],
    [60, -54, 8],
  ];
  // The struck mouth is a closed shape to be filled, the calm one an open line to be stroked. The
  // choice in the return must use the same condition.
  const mouth =
    hurt > 0.5 ? 'M-84 84C-82 66 -48 64 -46 82C-56 76 -72 78 -84 84Z' : 'M-88 84C-76 70 -54 68 -40 78';
  return (
    inked(warp(MANTLE, breathe), skin, 3.4, MONSTER_LINE) +
    filled(warp(MANTLE_SHADOW, breathe), shadowOf(skin, 0.32)) +
    filled(warp(MANTLE_LIGHT, breathe), lightOf(skin, 0.4)) +
    spots
      .map(([x, y, size]) => {
        // Moves the spot's centre with the skin but leaves its size alone.
        const [cx, cy] = breathe(x, y);
        return ellipse(cx, cy, size, size * 0.78, shadowOf(skin, 0.22));
      })
      .join('') +
    drawFarEye(-102, 18, hurt) +
    drawMonocle(-34, 16, hurt) +
    stroked('M-112 -22L-92 -14', MONSTER_LINE, 8) +
    stroked(`M-76 ${-40 + hurt * 12}C-52 -62 -18 -62 6 -44`, MONSTER_LINE, 9) +
    (hurt > 0.5 ? inked(mouth, '#5a1230', 2, MONSTER_LINE) : stroked(mouth, MONSTER_LINE, 4.4)) +
    stroked('M6 50C30 62 44 84 40 104', '#9a6526', 3.4) +
    circle(40, 106, 4, BRASS, MONSTER_LINE, 2)
  );
}

/** A ball of glowing ink, 60 x 60, around 0,0. */
export function drawInkBall(sway: number): string {
  const rim = Array.from({ length: 18 }, (_, i): Point => {
    // i / 6 makes three whole waves over 18 points, so the rim closes without a jump. Every third
    // point juts out by 4; the radius stays between 20.5 and 29.5.
    const size = 23 + 2.5 * sine(sway + i / 6) + (i % 3 ? 0 : 4);
    return [cosine(i / 18) * size, sine(i / 18) * size];
  });
  return (
    ARM_GLOW +
    ellipse(0, 0, 64, 64, 'url(#armGlow)') +
    inked(curveThrough(rim, true, 0.9), '#3a1a4c', 3, DANGER) +
    ellipse(4, -4, 11, 10, DANGER) +
    ellipse(7, -7, 4.5, 4, '#ffe3d0')
  );
}
