// Bones as shapes: long ones with knobs, the rib cage, the pelvis, the skull. Vines do the work of muscles.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { hang, lerp, type Point, round, type Transform } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import type { HandShape } from '../figure/pose.ts';
import { drawLeaf } from '../nature/foliage.ts';

/**
 * Turns joints and poses into SVG strings for long bones, a rib cage, a hand, a foot and a skull.
 * Shapes are written in a small space of their own and then moved into the body, either point by
 * point with `warp` or as a group with `placed`. The caller gives the outline width. Strokes get
 * their outline from a wider dark stroke beneath them, so the order of painting matters
 * throughout, and no state is kept between calls.
 */
export const BONE = '#e9dfc6';
const BONE_SHADOW = shadowOf(BONE, 0.34);
export const VINE = '#5f9c4a';

/** A circle as part of a path, so that neighbouring pieces share one line. */
function disc(x: number, y: number, radius: number): string {
  const k = 0.552;
  const place: Transform = (across, down) => [x + across * radius, y + down * radius];
  // Four cubic curves make a circle of radius 1, which `place` scales and moves. It runs
  // clockwise, as the shaft in `drawBone` does, so under SVG's default fill rule their overlaps
  // stay solid.
  const quarters = `M-1 0C-1 ${-k} ${-k} -1 0 -1C${k} -1 1 ${-k} 1 0C1 ${k} ${k} 1 0 1C${-k} 1 -1 ${k} -1 0Z`;
  return warp(quarters, place);
}

/** From a limb's own space (start at 0,0, end below it) to where the limb is. */
function along(from: Point, to: Point): { length: number; place: Transform; facesLight: boolean } {
  // Two joints on the same spot would divide by zero. With 1 instead, the direction is 0,0 and
  // every point lands on `from`.
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const [dx, dy] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
  return {
    length,
    // y runs along the limb and x across it, without mirroring. A limb straight down keeps x and y
    // as they are; for one pointing right, (5, 0) becomes (0, -5).
    place: (x, y) => [from[0] + dx * y + dy * x, from[1] + dy * y - dx * x],
    facesLight: dy * 0.45 + dx > 0,
  };
}

interface BoneStyle {
  /** Half the width of the shaft. */
  half?: number;
  line?: number;
  far?: boolean;
  vine?: boolean;
}

export function drawBone(from: Point, to: Point, style: BoneStyle = {}): string {
  const { half = 5, line = 3, far = false, vine = true } = style;
  const { length, place, facesLight } = along(from, to);
  const bone = far ? shadowOf(BONE, 0.2) : BONE;
  const knob = half * 1.2;
  // Two knobs at each end. With `half` 5 they have radius 6 and centres 3.5 off the axis, so an
  // end reaches 9.5 to each side while the waist narrows to 3.9.
  const ends = [0, length].flatMap((y) => [disc(-half * 0.7, y, knob), disc(half * 0.7, y, knob)]);
  const waist = half * 0.78;
  const middle = length / 2;
  const sides = `L${half} 0L${waist} ${middle}L${half} ${length}L${-half} ${length}L${-waist} ${middle}Z`;
  const shaft = `M${-half} 0${sides}`;
  // Picks the side to shade. For a level limb this is the underside whether it points left or
  // right; for one hanging straight down it is the left.
  const dark = facesLight ? -1 : 1;
  const shade = `M${dark * half * 1.7} 0L${dark * half * 0.2} 2L${dark * half * 0.2} ${length - 2}
    L${dark * half * 1.7} ${length}L${dark * waist} ${length / 2}Z`;
  return (
    inked(warp(shaft + ends.join(''), place), bone, line) +
    filled(warp(shade, place), shadowOf(bone, 0.32)) +
    (vine ? drawWinding(length, half, place, line, far) : '')
  );
}

/** A tendril that winds around the bone. */
function drawWinding(length: number, half: number, place: Transform, line: number, isFar: boolean): string {
  // Three crossings, each the mirror of the one before. At length 60 they sit at y 12, 30 and 48;
  // the stretches between them are not drawn, as if they ran behind the bone.
  const turns = [0.2, 0.5, 0.8].map((share, i) => {
    const y = length * share;
    const [near, far] = i % 2 ? [-half, half] : [half, -half];
    return `M${far * 1.7} ${y - 4}C${far} ${y + 3} ${near} ${y - 3} ${near * 1.7} ${y + 4}`;
  });
  const path = warp(turns.join(''), place);
  const green = isFar ? shadowOf(VINE, 0.3) : VINE;
  return stroked(path, LINE, half * 0.8 + line * 1.1) + stroked(path, green, half * 0.8);
}

/** Rib cage, spine and pelvis in upright body units: hips at 0,0, neck at y -76. */
export function drawRibs(torso: Transform, line: number, glow = ''): string {
  const cage = `M-21 -62C-8 -71 14 -71 24 -61C31 -48 29 -30 23 -21C10 -13 -8 -13 -19 -22
    C-27 -34 -27 -50 -21 -62Z`;
  const rib = (y: number, reach: number) => `M-22 ${y}C-14 ${y + 9} 8 ${y + 12} ${reach} ${y + 3}`;
  const ribs = [rib(-57, 23), rib(-46, 25), rib(-35, 24), rib(-25, 19)].map((path) => warp(path, torso));
  // Each vertebra is 7 high and they stand 8 apart, which leaves a gap of 1.
  const spine = [-19, -11, -3].map((y) => warp(`M-8 ${y - 4}L5 ${y - 4}L6 ${y + 3}L-9 ${y + 3}Z`, torso));
  const pelvis = `M-21 -6C-25 5 -17 16 -8 14C-4 12 -2 7 0 7C3 7 5 12 9 14C17 15 24 6 22 -6
    C15 -1 8 0 0 0C-8 0 -15 -1 -21 -6Z`;
  const vines = warp('M-14 -54C4 -60 16 -50 6 -42C-6 -34 -12 -28 4 -24C16 -21 10 -8 0 -4', torso);
  // `glow` goes between the dark cage and the ribs, so it shines out from inside. It is not passed
  // through `torso`: the caller must give it in final coordinates. Stroke widths are not warped
  // either.
  return (
    inked(warp(pelvis, torso), BONE, line) +
    filled(warp('M-21 -6C-25 5 -17 16 -8 14C-14 8 -15 2 -14 -3C-17 -4 -19 -5 -21 -6Z', torso), BONE_SHADOW) +
    spine.map((path) => inked(path, BONE, line * 0.8)).join('') +
    inked(warp(cage, torso), '#38405a', line) +
    glow +
    stroked(vines, LINE, 4 + line) +
    stroked(vines, VINE, 4) +
    ribs.map((path) => stroked(path, LINE, 5.6 + line * 1.5) + stroked(path, BONE, 5.6)).join('') +
    inked(warp('M19 -63L25 -61L25 -30L20 -26Z', torso), BONE, line * 0.8) +
    stroked(warp('M-20 -60C-25 -46 -24 -32 -18 -22', torso), LINE, 5 + line * 1.5) +
    stroked(warp('M-20 -60C-25 -46 -24 -32 -18 -22', torso), BONE_SHADOW, 5)
  );
}

/**
 * A fist has no angles because `drawBonyHand` then returns the palm alone, with knuckles drawn on
 * it.
 */
const FINGERS: Record<HandShape, { angles: number[]; length: number }> = {
  rest: { angles: [-16, -5, 6, 18], length: 11 },
  fist: { angles: [], length: 0 },
  open: { angles: [-52, -20, 4, 28, 58], length: 15 },
  point: { angles: [4], length: 17 },
};

const bothLines = (path: string, colour: string, width: number, line: number): string =>
  stroked(path, LINE, width + line * 1.7) + stroked(path, colour, width);

/** Hangs from the wrist, like a living hand. */
export function drawBonyHand(
  wrist: Point,
  angle: number,
  shape: HandShape,
  bone: string,
  line: number,
): string {
  const { angles, length } = FINGERS[shape];
  const fingers = angles.map((turn) => {
    // A finger starts 6 from the palm's middle and bends once: `length` at the full turn, then 5
    // more at half of it. Base and tip are joined by a straight line.
    const [[x, y], [tipX, tipY]] = [hang([0, 6], turn, 6), hang(hang([0, 6], turn, length), turn * 0.5, 5)];
    return `M${round(x)} ${round(y)}L${round(tipX)} ${round(tipY)}`;
  });
  const knuckles = 'M-7 11L7 11M-6 6L7 6';
  const palm =
    shape === 'fist'
      ? inked('M-8 0C-12 5 -10 16 -2 17C7 18 11 12 10 5C9 1 5 -1 0 -1Z', bone, line) +
        stroked(knuckles, shadowOf(bone, 0.45), 1.8)
      : inked(disc(0, 5, 6.5), bone, line);
  // The fingers are painted twice. The second, thinner stroke crosses the palm's outline, so that
  // no dark line cuts them off from the hand; `drawBonyFoot` does the same with its toes.
  const content = bothLines(fingers.join(''), bone, 3.8, line) + palm + stroked(fingers.join(''), bone, 3);
  return placed(wrist[0], wrist[1], shape === 'fist' ? palm : content, { turn: -angle });
}

/** Heel, arch and three long toes; hangs from the ankle. */
export function drawBonyFoot(ankle: Point, pitch: number, bone: string, line: number): string {
  const toes = 'M2 4C8 3 14 8 25 11M2 6L21 12M0 8L15 12.500';
  const content =
    bothLines(toes, bone, 4, line) +
    inked('M-8 -4L6 -5L7 6L-2 13L-12 13C-15 8 -10 2 -8 -4Z', bone, line) +
    filled('M-8 -4L-3 -4L-5 13L-12 13C-15 8 -10 2 -8 -4Z', shadowOf(bone, 0.3)) +
    stroked(toes, bone, 3);
  return placed(ankle[0], ankle[1], content, { turn: pitch });
}

export interface SkullState {
  /** 0 closed, 1 wide open. */
  jaw: number;
  /** 0 calm with green eyes, 1 about to strike: eyes in the danger colour. */
  rage: number;
  /**
   * Shifts the eyes: x in shares of the socket's width, y in steps of 3. With x at 1 the large eye
   * moves by 3 and the small one by 1.95.
   */
  look: { x: number; y: number };
}

interface SkullStyle {
  line: number;
  goldTooth?: boolean;
  /** Eyes shut: asleep or finished. */
  asleep?: boolean;
}

function drawSocket(
  x: number,
  y: number,
  width: number,
  height: number,
  state: SkullState,
  style: SkullStyle,
) {
  // The 20 lies between the two sockets, at x 8 and 29, and mirrors the tilt, so that in rage both
  // lids slope down towards the nose.
  const tilt = lerp(0, 5, state.rage) * (x > 20 ? -1 : 1);
  const lid = `M${x - width - 2} ${y - height + 1 - tilt * 0.4}L${x + width + 2} ${y - height + 1 + tilt}`;
  if (style.asleep)
    return stroked(`M${x - width} ${y}Q${x} ${y + 6} ${x + width} ${y}`, LINE, style.line * 1.1);
  // The colour flips once rage passes 0.5, while the size of the eye grows steadily.
  const colour = state.rage > 0.5 ? '#ff5a45' : '#b9f26a';
  const [px, py] = [x + state.look.x * width * 0.3, y + 1 + state.look.y * 3];
  return (
    ellipse(x, y, width, height, '#232a44') +
    ellipse(px, py, width * 0.85, width * 0.85, colour, 0.28) +
    circle(px, py, width * lerp(0.42, 0.52, state.rage), colour) +
    circle(px + width * 0.14, py - width * 0.16, width * 0.16, '#fffde6') +
    stroked(lid, LINE, 3.4 + style.line) +
    stroked(lid, lightOf(BONE, 0.3), 3.4)
  );
}

const CRANIUM = `M-33 -6C-36 -31 -18 -45 4 -45C27 -45 41 -30 39 -10C38 -4 38 0 39 3C42 8 40 14 35 15
  L33 18L32 27L4 27C1 20 -8 19 -18 16C-28 12 -32 4 -33 -6Z`;
const JAW = 'M-12 10C-11 24 -4 36 7 40C17 43 29 42 32 36L32 27L6 27C3 23 1 16 0 11Z';

/** Centre at 0,0, facing right, in the place of a living head. */
export function drawSkull(state: SkullState, style: SkullStyle): string {
  const { line } = style;
  const tooth = (x: number, y: number, gold = false) =>
    inked(
      `M${x} ${y}L${x + 5} ${y}L${x + 4.5} ${y + 6}L${x + 0.5} ${y + 6}Z`,
      gold ? '#ffc93c' : '#fffaf0',
      line * 0.4,
    );
  // Lower teeth stand half a step from the upper ones and belong to the jaw, so they swing with
  // it; the upper row is painted on the cranium.
  const lower = [9, 15, 21, 27].map((x) => tooth(x, 25)).join('');
  const upper = [6, 12, 18, 24].map((x, i) => tooth(x, 25, style.goldTooth && i === 2)).join('');
  const jaw =
    inked(JAW, BONE, line) + filled('M-12 10C-11 24 -4 36 7 40C4 34 0 26 -3 11Z', BONE_SHADOW) + lower;
  const sprout = placed(-12, -42, drawLeaf(16, 5, -24, VINE) + drawLeaf(12, 5, 34, lightOf(VINE, 0.2)));
  // The jaw is painted before the cranium, which covers its hinge. At `jaw` 1 it drops by 3 and
  // turns 22 degrees about (-8, 12), and the dark of the mouth reaches down to y 40. Up to 0.1
  // that dark is left out.
  return (
    (state.jaw > 0.1 ? filled(`M-4 16L32 26L30 ${round(30 + state.jaw * 10)}L2 32Z`, '#2a1c34') : '') +
    `<g transform="rotate(${round(state.jaw * 22)} -8 12) translate(0 ${round(state.jaw * 3)})">${jaw}</g>` +
    sprout +
    inked(CRANIUM, BONE, line) +
    filled(
      `M-33 -6C-36 -31 -18 -45 4 -45C-14 -38 -24 -22 -20 -6C-17 6 -6 12 4 16L4 27
        C1 20 -8 19 -18 16C-28 12 -32 4 -33 -6Z`,
      BONE_SHADOW,
    ) +
    stroked('M-2 -44L2 -35L-3 -30L3 -23', shadowOf(BONE, 0.5), 1.8) +
    upper +
    drawSocket(8, -2, 10, 10.5, state, style) +
    drawSocket(29, -3, 6.5, 9.5, state, style) +
    filled('M18 14L21.500 6L25 14L21.500 12Z', '#232a44') +
    stroked('M-4 17C2 15 8 15 12 18', shadowOf(BONE, 0.45), 2)
  );
}
