// The mad scientist: tall, thin, singed. He faces right; 0,0 is the floor between his feet.
import { shadowOf } from '../core/colour.ts';
import {
  circle,
  contactShadow,
  ellipse,
  filled,
  glow,
  inked,
  limb,
  placed,
  stroked,
} from '../core/drawing.ts';
import { cosine, hang, lerp, type Point, rotation, round, sine, solveJoint } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { drawHand } from '../figure/extremities.ts';
import type { HandShape } from '../figure/pose.ts';

/**
 * Draws the mad scientist as strings of SVG markup, with the legs and everything above them as two
 * separate pictures that share the floor origin and the hip. The numbers for raising and releasing
 * choose a blend of three fixed attitudes, and the resulting lean and arm angles place shoulders,
 * neck, head and coat, while the sway adds breathing and laughter. Markup is painted in the order
 * in which it is joined, so the order inside a return decides what covers what. The flask in his
 * hand comes from an exported function that can also be drawn alone.
 */
const LINE = '#1b2230';
const SKIN = '#e6c3b0';
const COAT = '#f1ecec';
const COAT_SHADOW = '#b3abc4';
const GLOVE = '#e0743c';
const TROUSERS = '#6a5a80';
const SOOT = '#4a3640';
const DANGER = '#ff3f86';

interface ScientistState {
  /** 0 to 1: breathing and laughing. */
  sway: number;
  /** 0 stands, 1 holds the flask over his head. */
  raise?: number;
  /** 0 not yet, 1 the flask has left his hand. */
  release?: number;
}

/**
 * Measured from the floor, with y negative upwards. The legs start at this height and the torso
 * tilts around this point, so both halves of him depend on it.
 */
const HIP: Point = [0, -186];
/**
 * Thigh and shin add up to 176. When he stands, hip and ankle are about 171 to 172 apart, which
 * leaves the knees slightly bent.
 */
const BONES = { thigh: 90, shin: 86, upperArm: 58, forearm: 54 };

/**
 * Angles in degrees. The forearm has a direction of its own, not a bend relative to the upper arm:
 * near [10, 96] means a turn of 86 at the elbow.
 */
interface Attitude {
  lean: number;
  far: [upper: number, fore: number];
  near: [upper: number, fore: number];
}

const REST: Attitude = { lean: 8, far: [34, 108], near: [10, 96] };
/**
 * End of the raising and start of the throw. Both blends meet here, so a change alters the two
 * movements together.
 */
const RAISED: Attitude = { lean: -10, far: [118, 160], near: [40, 76] };
const THROWN: Attitude = { lean: 22, far: [98, 76], near: [-58, -18] };

/**
 * Blends number by number: halfway from REST to RAISED the lean is -1 and the far arm [76, 134].
 */
const mixed = (from: Attitude, to: Attitude, share: number): Attitude => ({
  lean: lerp(from.lean, to.lean, share),
  far: [lerp(from.far[0], to.far[0], share), lerp(from.far[1], to.far[1], share)],
  near: [lerp(from.near[0], to.near[0], share), lerp(from.near[1], to.near[1], share)],
});

function drawLeg(phase: number | undefined, far: boolean): string {
  // Half a cycle between the legs: one foot returns through the air while the other is on the
  // floor.
  const turn = (phase ?? 0) + (far ? 0.5 : 0);
  const walking = phase !== undefined;
  // In a walk the foot goes from 50 back to -50 in the first half of its cycle and forward again
  // in the second. Without a phase the feet keep fixed places.
  const x = walking ? cosine(turn) * 50 : far ? 34 : -22;
  // Positive only in the forward half: at turn 0.75 the ankle is at x 0, raised by 26 to y -42.
  const lift = walking ? Math.max(0, -sine(turn)) * 26 : 0;
  const hip: Point = [far ? 8 : -8, HIP[1]];
  const ankle: Point = [x, -16 - lift];
  const colour = far ? shadowOf(TROUSERS, 0.25) : TROUSERS;
  const boot = 'M-13 -34C-14 -10 -15 4 -14 15L34 15C36 5 26 -1 16 -4L13 -34Z';
  const place = placed(
    ankle[0],
    ankle[1],
    inked(boot, far ? '#3d5560' : '#4f7078', 3, LINE) +
      filled('M-13 -34C-14 -10 -15 4 -14 15L-2 15C-4 0 -4 -18 -3 -34Z', '#334a58') +
      filled('M-14 10L35 10L34 15L-14 15Z', '#f0e6d0'),
    { turn: walking ? -sine(turn) * 12 : 0 },
  );
  // The boot comes after the leg so that it covers the end of the shin.
  return limb([hip, solveJoint(hip, ankle, BONES.thigh, BONES.shin), ankle], [11, 9, 8], colour) + place;
}

/**
 * Works outwards from the shoulder to elbow, wrist and palm. What is held has its own 0,0 on the
 * palm and is painted last, over the hand.
 */
function drawArm(
  shoulder: Point,
  [upper, fore]: [number, number],
  hand: HandShape,
  far: boolean,
  held = '',
): string {
  const elbow = hang(shoulder, upper, BONES.upperArm);
  const wrist = hang(elbow, fore, BONES.forearm);
  const colour = far ? shadowOf(COAT, 0.14) : COAT;
  const palm = hang(wrist, fore, 14);
  // A negative length steps back from the wrist. The glove reaches back 18 and the sleeve stops 12
  // short, so the sleeve, painted later, hides the glove's edge by 6.
  return (
    drawHand(hang(wrist, fore, 5), fore, hand, GLOVE, shadowOf(GLOVE, 0.35)) +
    limb([wrist, hang(wrist, fore, -9), hang(wrist, fore, -18)], [10, 10.5, 11], GLOVE) +
    limb([shoulder, elbow, hang(wrist, fore, -12)], [12.5, 10.5, 12], colour, { shadow: COAT_SHADOW }) +
    placed(palm[0], palm[1], held)
  );
}

/**
 * Relative to the hip: parts with negative y tilt with the torso, the rest hangs as the skirt.
 */
const COAT_SHAPE = `M-25 -104C-34 -66 -27 -30 -26 0C-28 40 -40 84 -46 118L-30 112L-22 122L-8 114L4 124
  L14 116L30 124L46 112
  C42 74 28 34 25 0C28 -34 36 -74 28 -104C14 -116 -12 -116 -25 -104Z`;
/**
 * Repeats the left edge of COAT_SHAPE point for point, so coat and shadow stay flush after the
 * same warp. Change both together.
 */
const COAT_DARK = `M-25 -104C-34 -66 -27 -30 -26 0C-28 40 -40 84 -46 118L-30 112L-22 122L-14 117
  C-16 70 -8 30 -8 0
  C-8 -40 -18 -76 -12 -111Z`;

/** Pockets that something has burnt its way out of. */
const BURNT =
  filled('M-34 30L-10 32L-12 46L-18 42L-22 54L-29 44L-38 50Z', SOOT) +
  filled('M-30 33L-14 34L-18 38L-24 36Z', '#e0743c') +
  filled('M10 26L30 24L34 38L28 36L24 48L18 38L11 42Z', SOOT) +
  filled('M-46 118L-30 112L-22 122L-14 117L-20 104L-28 108L-34 98L-42 106Z', SOOT) +
  filled('M46 112L30 124L22 119L30 108L36 112L42 100Z', SOOT) +
  filled('M20 -76L30 -80L31 -66L25 -62L20 -66Z', SOOT);

function drawCoat(lean: number, sway: number): string {
  const turn = rotation(lean, HIP);
  const place = (path: string) =>
    warp(path, (x, y) => {
      // The hem trails against the lean by the square of its depth. With lean 8 and sway 0, a
      // point 60 below the hip shifts 1.6 to the left, one at 120 shifts 6.4.
      const swing = Math.max(0, y / 120) ** 2;
      return y > 0
        ? [x + HIP[0] - swing * (lean * 0.8 + 4 * sine(sway)), y + HIP[1]]
        : turn(x + HIP[0] + 10 * (y / 110) ** 2, y + HIP[1]);
    });
  // The patches are finished markup, so their path data is rewritten in place. This relies on
  // `filled` writing a double-quoted d attribute; if nothing matched, the patches would stay
  // unwarped without any error.
  const shapes = BURNT.replace(/ d="([^"]+)"/g, (_, path) => ` d="${place(path)}"`);
  return (
    inked(place(COAT_SHAPE), COAT) +
    filled(place(COAT_DARK), COAT_SHADOW) +
    shapes +
    filled(place('M0 -112L20 -112L16 -70Z'), '#7a4f9c') +
    inked(place('M-8 -114C-4 -96 8 -78 17 -68L8 -62C-6 -78 -14 -94 -16 -108Z'), '#ffffff', 2.4) +
    inked(place('M20 -114C22 -98 20 -82 17 -68L25 -72C30 -84 31 -100 28 -110Z'), '#ffffff', 2.4) +
    stroked(place('M16 -68C18 -30 17 20 20 116'), LINE, 2.4) +
    [-44, -14, 18].map((y) => filled(place(`M8 ${y}L13 ${y}L13 ${y + 6}L8 ${y + 6}Z`), SOOT)).join('')
  );
}

/** Hair that stood too close: grey, with burnt tips and a thread of smoke. */
function drawHair(sway: number): string {
  const spikes: [angle: number, length: number][] = [
    [-118, 46],
    [-96, 62],
    [-76, 50],
    [-58, 74],
    [-40, 56],
    [-22, 72],
    [-4, 50],
    [14, 58],
  ];
  const strands = spikes.map(([angle, length], i) => {
    // Neighbouring strands are 0.3 of a cycle apart, so the hair ripples instead of nodding as
    // one.
    const turn = angle + 3 * sine(sway * 2 + i * 0.3);
    const strand =
      inked(
        `M-15 0C-10 ${-length * 0.5} -4 ${-length * 0.8} 4 ${-length}
          C4 ${-length * 0.7} 10 ${-length * 0.4} 15 0Z`,
        '#cfc3d8',
        3,
        LINE,
      ) +
      filled(`M-6 ${-length * 0.62}L4 ${-length}L6 ${-length * 0.58}L0 ${-length * 0.66}Z`, SOOT) +
      filled(`M-15 0C-10 ${-length * 0.5} -6 ${-length * 0.6} -5 ${-length * 0.6}L-4 0Z`, '#9b8cb0');
    // The root uses the angle without the wobble, so a strand swings about a fixed point.
    const [x, y] = hang([2, -16], 180 - angle, 24);
    return placed(x, y, strand, { turn });
  });
  const smoke = 'M-34 -70C-46 -82 -26 -90 -36 -102C-42 -110 -32 -114 -34 -120';
  return stroked(smoke, '#e9e2ee', 5, 0.55) + strands.join('');
}

const FACE = `M-27 -22C-31 4 -27 26 -16 40C-8 58 8 68 20 64C32 60 36 42 37 24C41 4 39 -16 35 -30
  C26 -48 -20 -48 -27 -22Z`;
const FACE_SHADOW = `M-27 -22C-31 4 -27 26 -16 40C-8 58 8 68 20 64C24 62 28 58 30 52C12 54 -2 40 -8 24
  C-16 10 -18 -10 -14 -38
  C-20 -34 -25 -30 -27 -22Z`;

function drawLens(x: number, y: number, radius: number): string {
  return (
    circle(x, y, radius + 5, '#8a5f42', LINE, 3) +
    circle(x, y, radius, '#bff2d8', LINE, 2.6) +
    filled(
      `M${x - radius + 2} ${y + 4}A${radius} ${radius} 0 0 0 ${x + radius - 2} ${y + 5}
        Q${x} ${y + 2} ${x - radius + 2} ${y + 4}Z`,
      '#5fb8a4',
    ) +
    circle(x + radius * 0.22, y, 3.2, LINE) +
    filled(`M${x - 6} ${y + 5}L${x + 3} ${y - 9}L${x + 8} ${y - 7}L${x - 2} ${y + 7}Z`, '#ffffff', 0.7)
  );
}

function drawHead(sway: number, laugh: number): string {
  // Only the lower edge of the grin moves: its lowest curve point goes from 51 to 59 as `laugh`
  // goes from 0 to 1. The teeth can therefore stay still.
  const jaw = 46 + laugh * 8;
  const grin = `M-4 30C10 38 28 36 38 26C40 ${jaw} 24 ${jaw + 8} 12 ${jaw + 5}C2 ${jaw + 2} -5 42 -4 30Z`;
  return (
    drawHair(sway) +
    inked(FACE, SKIN, 3, LINE) +
    filled(FACE_SHADOW, shadowOf(SKIN, 0.3), 0.9) +
    inked('M-20 2C-30 -4 -36 6 -32 14C-30 22 -22 22 -18 16Z', SKIN, 2.6, LINE) +
    inked(grin, '#5a1230', 2.6, LINE) +
    filled('M-2 33C10 39 27 37 37 29L36 36C26 42 10 43 0 39Z', '#fffaf0') +
    stroked('M7 36L7 42M16 37L16 43M26 36L26 41', '#b8a9a9', 1.6) +
    inked('M27 4C34 4 46 8 46 14C45 21 36 22 28 20Z', SKIN, 2.6, LINE) +
    filled('M28 15C36 17 42 17 46 14C45 21 36 22 28 20Z', shadowOf(SKIN, 0.34)) +
    stroked('M-28 -8L-8 -8', LINE, 13) +
    stroked('M-27 -8L-8 -8', '#6a4a3c', 7) +
    drawLens(33, -9, 9) +
    drawLens(10, -8, 13.5) +
    stroked('M-4 -32L20 -25M44 -32L32 -25', SOOT, 6) +
    filled('M-16 22L-8 26L-14 30ZM-10 -34L0 -38L-4 -30Z', SOOT, 0.75)
  );
}

/**
 * The id must match the url in drawThrownFlask, which puts this definition in front of the shape
 * that uses it.
 */
const FLASK_GLOW = `<defs>${glow('flaskGlow', [
  [0, DANGER, 0.6],
  [0.5, DANGER, 0.2],
  [1, DANGER, 0],
])}</defs>`;

/** The flask that he throws, 50 x 70 around 0,0: its contents glow in the danger colour. */
export function drawThrownFlask(bubbling: number, halo = 74): string {
  const bubbles = [0, 1, 2].map((i) => {
    // The bubbles are a third of a cycle apart and wrap to the bottom. At `bubbling` 0.5 the first
    // is at y 7, the third at about 14. Expects no negative values, since % would keep the sign.
    const rise = (bubbling + i / 3) % 1;
    return circle(-8 + i * 8, 18 - rise * 22, 3.4 - rise, '#ffd0e0');
  });
  return (
    FLASK_GLOW +
    ellipse(0, 6, halo, halo, 'url(#flaskGlow)') +
    inked(
      'M-7 -32L7 -32L7 -12L24 20C28 30 20 34 12 34L-12 34C-20 34 -28 30 -24 20L-7 -12Z',
      '#e9f6f4',
      3,
      LINE,
    ) +
    filled('M-15 4L15 4L23 20C26 29 20 32 12 32L-12 32C-20 32 -26 29 -23 20Z', DANGER) +
    filled('M-15 4L-4 4L-8 32L-12 32C-20 32 -26 29 -23 20Z', '#a81f5c') +
    ellipse(0, 4, 15, 3.5, '#ff9ac0') +
    bubbles.join('') +
    inked('M-10 -38L10 -38L10 -31L-10 -31Z', '#e9f6f4', 2.6, LINE) +
    stroked('M11 2L17 14', '#ffffff', 3.4, 0.9)
  );
}

/** Both legs; 0,0 is the floor between them. `walk` is the share of a double step. */
export const drawScientistLegs = (walk?: number): string =>
  contactShadow(62, 4, 1) + drawLeg(walk, true) + drawLeg(walk, false);

/** Everything above the legs, at the same place. */
export function drawScientistBody(state: ScientistState): string {
  const { sway, raise = 0, release = 0 } = state;
  // Any release above 0 takes over from `raise` and starts at RAISED, so `raise` should have
  // reached 1 by then or the pose jumps.
  const shown = release ? mixed(RAISED, THROWN, release) : mixed(REST, RAISED, raise);
  // Runs from 0 to 1 and back twice per sway; it opens the jaw, lifts the head and tips it.
  const laugh = 0.5 + 0.5 * sine(sway * 2);
  const lean = shown.lean + sine(sway) * 1.5;
  const turn = rotation(lean, HIP);
  const far = turn(17, HIP[1] - 96);
  const near = turn(-13, HIP[1] - 94);
  const [neckX, neckY] = turn(16, HIP[1] - 112);
  // `raise` moves the flask from below the palm to above it, y 26 to -28, and widens its halo from
  // 46 to 60.
  const flask = placed(4, lerp(26, -28, raise), drawThrownFlask((sway * 2) % 1, 46 + raise * 14));
  return (
    drawArm(far, shown.far, release > 0.6 ? 'open' : 'fist', true, release < 0.6 ? flask : '') +
    limb([turn(4, HIP[1] - 100), [neckX, neckY], [neckX + 9, neckY - 18]], [12, 10, 10], SKIN) +
    drawCoat(lean, sway) +
    placed(neckX + 14, neckY - 46 - laugh * 2, drawHead(sway, laugh), {
      turn: round(lean * 0.3 - laugh * 4),
    }) +
    drawArm(near, shown.near, 'open', false)
  );
}
