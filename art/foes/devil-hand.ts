// The plant that is shaped like a devil's hand: five fingers with thorns for nails, a mouth in the palm.
// The wrist is at 0,0 and the fingers point down.
import { lightOf, MONSTER_LINE, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, round, sine } from '../core/geometry.ts';
import { ribbon } from '../core/paths.ts';
import { drawStraightSawLeaf } from '../nature/saw-leaf.ts';

/**
 * Draws a clawed plant hand and the thorny stem it grows on, as strings around a wrist at the
 * origin. The state bends a spine for each finger, the spine gets a thickness, and a ribbon along
 * it gives outline, shading and folds. Palm, cuff and fingers are then stacked in an order that
 * depends on the grip. The stem uses the same ribbon on a spine that the caller supplies.
 */
const FLESH = '#c23c64';
const PALM = '#ef8a86';
const STEM = '#5f9440';
const NAIL = '#f4dfae';

export interface HandState {
  /**
   * Phase of the idle movement. Fingers, cuff and wrist all read it, the first two with a small
   * lag from one to the next.
   */
  sway: number;
  /** 0 hangs open, 1 is a fist; below 0 the fingers spread: the sign before it snatches. */
  grip?: number;
  /** Opening of the mouth in the palm. */
  mouth?: number;
  /** Turns the hand at the wrist, for hands that lean on something. */
  turn?: number;
  /** One of the hands wears the ring of somebody it has met. */
  ring?: boolean;
}

interface Finger {
  root: Point;
  /**
   * Of the whole finger, shared equally by its steps.
   */
  length: number;
  girth: number;
  /** Directions of the three bones; 90 points down. */
  open: [number, number, number];
  /**
   * Blended with `open` as plain numbers, not wrapped at 360. So 256 and -40 also say which way
   * round a finger curls, and must not be normalised.
   */
  fist: [number, number, number];
}

/**
 * The order counts: spreading fans out from the third finger, the second can wear the ring, and
 * later ones cover earlier ones.
 */
const FINGERS: Finger[] = [
  { root: [48, 96], length: 108, girth: 13, open: [56, 66, 92], fist: [70, 150, 236] },
  { root: [20, 110], length: 136, girth: 15, open: [78, 84, 102], fist: [86, 164, 250] },
  { root: [-12, 110], length: 146, girth: 15.5, open: [96, 96, 106], fist: [96, 172, 256] },
  { root: [-42, 94], length: 124, girth: 14.5, open: [116, 110, 108], fist: [108, 46, -40] },
  { root: [-52, 42], length: 100, girth: 16, open: [158, 132, 104], fist: [128, 62, 6] },
];

const BONES = 3;
/**
 * Four steps to a bone. The swelling, the folds at 4 and 8 and the ring at 3 rely on that.
 */
const STEPS = 12;

function fingerSpine(finger: Finger, index: number, state: HandState): Point[] {
  const grip = state.grip ?? 0;
  // At grip -1 the outer fingers turn 24 degrees away from the middle one, which stays as it is.
  const spread = Math.max(0, -grip) * (index - 2) * 12;
  const spine: Point[] = [finger.root];
  for (let i = 1; i <= STEPS; i++) {
    // The small subtraction keeps the last step in bone 2: 2.999 instead of 3, which would read
    // past the list.
    const place = (i / STEPS) * BONES - 0.001;
    const bone = Math.floor(place);
    // Over the last 30% of a bone the direction moves up to halfway to the next one, so joints
    // bend softly.
    const soft = Math.max(0, (place - bone - 0.7) / 0.3) * 0.5;
    const bend = (list: number[]) => lerp(list[bone], list[Math.min(BONES - 1, bone + 1)], soft);
    // Grows from the root to 5 degrees at the tip.
    const twitch = sine(state.sway + index * 0.17) * 5 * (place / BONES);
    // A negative grip counts as 0 here; it acts through the spread alone.
    const direction = lerp(bend(finger.open), bend(finger.fist), Math.max(0, grip)) + spread + twitch;
    const angle = (direction * Math.PI) / 180;
    const [x, y] = spine[i - 1];
    spine.push([
      x + (Math.cos(angle) * finger.length) / STEPS,
      y + (Math.sin(angle) * finger.length) / STEPS,
    ]);
  }
  return spine;
}

/** A finger swells at its joints and ends in a curved thorn. */
function drawFinger(finger: Finger, index: number, state: HandState): string {
  const spine = fingerSpine(finger, index, state);
  // Tapers to 66% while a wave with a period of four steps thickens the joints by 14%. Girth 15
  // gives 17.1 at the root, 12.2 in mid-bone and 11.3 at the tip.
  const radii = spine.map(
    (_, i) => finger.girth * (1 - (i / STEPS) * 0.34) * (1 + 0.14 * Math.cos((i / 4) * 2 * Math.PI)),
  );
  const body = ribbon(spine, radii);
  const [tip, before] = [spine[STEPS], spine[STEPS - 1]];
  // The thorn is drawn pointing down, which is 90 degrees, so that much comes off the direction of
  // the last step.
  const turn = (Math.atan2(tip[1] - before[1], tip[0] - before[0]) * 180) / Math.PI - 90;
  const nail =
    inked('M-8 -6C-10 10 -6 24 6 34C8 20 10 6 8 -6Z', NAIL, 2.6, MONSTER_LINE) +
    filled('M-8 -6C-10 10 -6 24 6 34C0 20 -2 6 -2 -6Z', '#c79a6a');
  const folds = [4, 8].map((i) => {
    const [[x, y], [nx, ny], radius] = [spine[i], body.normals[i], radii[i] * 0.8];
    return `M${round(x + nx * radius)} ${round(y + ny * radius)}
      Q${round(x - ny * 5)} ${round(y + nx * 5)} ${round(x - nx * radius)} ${round(y - ny * radius)}`;
  });
  const ring = index === 1 && state.ring ? drawRing(spine[3], body.normals[3], radii[3]) : '';
  return (
    placed(tip[0], tip[1], nail, { turn }) +
    inked(body.outline, FLESH, 3.2, MONSTER_LINE) +
    filled(body.band(-0.98, -0.24), shadowOf(FLESH, 0.36)) +
    filled(body.band(0.5, 0.74, 1, STEPS), lightOf(FLESH, 0.42), 0.85) +
    stroked(folds.join(''), shadowOf(FLESH, 0.5), 2.6) +
    ring
  );
}

function drawRing([x, y]: Point, [nx, ny]: Point, radius: number): string {
  const reach = radius + 2;
  const band = `M${round(x + nx * reach)} ${round(y + ny * reach)}
    L${round(x - nx * reach)} ${round(y - ny * reach)}`;
  return (
    stroked(band, MONSTER_LINE, 13) +
    stroked(band, '#f4c95a', 7.5) +
    circle(x, y, 7, '#8fe0e8', MONSTER_LINE, 2.6)
  );
}

const BACK = `M-22 -6C-30 14 -62 26 -66 52C-66 84 -58 112 -34 120C-10 132 30 132 48 116C68 104 66 66 52 40
  C40 20 28 10 22 -6Z`;
/**
 * Its first two curves repeat those of BACK; change them together, or the shadow leaves the edge.
 */
const BACK_SHADOW = `M-22 -6C-30 14 -62 26 -66 52C-66 84 -58 112 -34 120C-40 90 -34 40 -6 -6Z`;

function drawPalm(mouth: number): string {
  // Even at 0 a gape of 6 remains, so a closed mouth still shows as a slit; at 1 it is 30.
  const gape = 6 + mouth * 24;
  const lips = `M-34 72C-18 ${72 - gape} 20 ${72 - gape} 36 70C22 ${76 + gape} -18 ${76 + gape} -34 72Z`;
  // The teeth hang from the upper lip and grow with the gape: 9 long when shut, 21 when wide open.
  const teeth = [-22, -8, 6, 20].map(
    (x) => `M${x - 5} ${74 - gape * 0.7}L${x + 6} ${74 - gape * 0.7}L${x + 1} ${80 - gape * 0.2}Z`,
  );
  const drops = [
    [-40, 50],
    [44, 48],
    [-34, 100],
    [40, 98],
    [4, 112],
    [2, 34],
  ];
  return (
    ellipse(2, 74, 50, 44, shadowOf(PALM, 0.12)) +
    ellipse(6, 68, 42, 34, PALM) +
    inked(lips, '#4a1030', 2.8, MONSTER_LINE) +
    filled(teeth.join(''), '#fbf0d4') +
    drops.map(([x, y]) => circle(x, y, 5, '#ffe2a0', '#a3324f', 2)).join('')
  );
}

/** Leaves around the wrist, like the cuff of a shirt. */
const drawCuff = (sway: number): string =>
  [-96, 96, -62, 62, -26, 26]
    .map((turn, i) =>
      placed(turn * 0.2, 8, drawStraightSawLeaf(56 - (i % 2) * 6, 15, i % 2 ? '#4f8a4a' : '#79ac4a'), {
        turn: turn + 4 * sine(sway - i * 0.1),
      }),
    )
    .join('');

export function drawDevilHand(state: HandState): string {
  // Above half a grip the fingers lie over the palm; otherwise they go behind the back of the
  // hand, which hides their roots. 0.45 is still behind, 0.8 in front.
  const fist = (state.grip ?? 0) > 0.5;
  const fingers = FINGERS.map((finger, i) => drawFinger(finger, i, state)).join('');
  const hand =
    drawCuff(state.sway) +
    (fist ? '' : fingers) +
    inked(BACK, FLESH, 3.4, MONSTER_LINE) +
    filled(BACK_SHADOW, shadowOf(FLESH, 0.36)) +
    drawPalm(state.mouth ?? 0.3) +
    (fist ? fingers : '');
  return placed(0, 0, hand, { turn: (state.turn ?? 0) + 3 * sine(state.sway) });
}

/** The thick stem on which a hand grows, along any spine. */
export function drawStem(spine: Point[], from: number, to: number, sway = 0): string {
  // The spine needs at least two points, since the taper divides by this.
  const last = spine.length - 1;
  const radii = spine.map((_, i) => lerp(from, to, i / last) * (1 + 0.05 * sine(sway + i * 0.3)));
  const body = ribbon(spine, radii);
  const thorns = spine
    .slice(1, -1)
    .filter((_, i) => i % 2 === 0)
    .map(([x, y], i) => {
      // Finds the thorn's place in the full spine again after slice and filter: the third one, i =
      // 2, sits at point 5.
      const at = i * 2 + 1;
      const side = i % 2 ? 1 : -1;
      const [nx, ny] = [body.normals[at][0] * side, body.normals[at][1] * side];
      // The base lies inside the stem, which is drawn later and covers it.
      const radius = radii[at] * 0.8;
      // Measures along the stem and outwards from it, so a thorn keeps its shape whichever way the
      // stem runs.
      const corner = (along: number, out: number) =>
        `${round(x + nx * (radius + out) - ny * along)} ${round(y + ny * (radius + out) + nx * along)}`;
      return inked(`M${corner(-7, 0)}L${corner(5, 17)}L${corner(7, 0)}Z`, NAIL, 2.4, MONSTER_LINE);
    });
  const rings = spine
    .filter((_, i) => i % 3 === 2)
    .map(
      ([x, y]) =>
        `M${round(x - 7)} ${round(y - 5)}Q${round(x)} ${round(y + 5)} ${round(x + 8)} ${round(y + 3)}`,
    );
  return (
    thorns.join('') +
    inked(body.outline, STEM, 3.2, MONSTER_LINE) +
    filled(body.band(-0.98, -0.2), shadowOf(STEM, 0.4)) +
    filled(body.band(0.5, 0.74, 1), lightOf(STEM, 0.4), 0.8) +
    stroked(rings.join(''), shadowOf(STEM, 0.45), 2.4, 0.7)
  );
}
