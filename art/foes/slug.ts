// Slugs as big as sofas: a grey one with leaves on its back, a red one with fire in its belly, and one that leaps.
// The belly works like a row of feet: every point stands still, then steps, one after the other.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, rotation, round, sine, type Transform } from '../core/geometry.ts';
import { curveThrough } from '../core/paths.ts';
import { drawLeaf } from '../nature/foliage.ts';

export interface SlugLook {
  body: string;
  belly: string;
  moustache: string;
  /** Colour of the leaves that grow from its back. */
  leaves?: string;
  /** Its belly glows, and its eye stalks smoke. */
  burns?: boolean;
  /** Height of the body; 1 is a sofa. */
  height: number;
  /** A belly in rings, like a spring. */
  springy?: boolean;
}

export const SLUGS = {
  leafy: { body: '#93a57e', belly: '#d2d3a4', moustache: '#c98aa6', leaves: '#5f9c52', height: 1 },
  burning: { body: '#c8483f', belly: '#ffb04a', moustache: '#8a2a48', burns: true, height: 0.96 },
  leaping: { body: '#b9cf4a', belly: '#f4eeb0', moustache: '#e08a6a', height: 0.74, springy: true },
} satisfies Record<string, SlugLook>;

/** Ground covered in one cycle of six frames; at 80 px/s that is 10 frames a second. */
const SLUG_STRIDE = 48;

const LENGTH = 168;
const TAIL = -92;

/** Height of the back from tail to head. */
const BACK = [5, 20, 38, 52, 62, 68, 71, 71, 68, 64, 60, 58, 58, 52, 30];

/** Share of the cycle during which a point of the belly rests on the floor. */
const REST = 0.58;

export interface SlugState {
  look: SlugLook;
  phase: number;
  /** 0 crawls, 1 has reared up: the sign before the bite. */
  rear?: number;
  /** Opening of the mouth, 0 to 1. */
  bite?: number;
  /** Pressed to the floor, 0 to 1. */
  flat?: number;
  /** Fire in its belly, 0 to 1. */
  heat?: number;
  eyes?: 'open' | 'dizzy' | 'shut';
  /** Out of breath: its tongue hangs out so far, 0 to 1. */
  tongue?: number;
}

const share = (i: number) => i / (BACK.length - 1);

/** How far a point of the belly is ahead of the even movement, and how high it is lifted. */
function bellyStep(phase: number, place: number): { ahead: number; lift: number } {
  const own = phase - place * 1.1;
  const moment = own - Math.floor(own);
  const step = Math.max(0, (moment - REST) / (1 - REST));
  return { ahead: SLUG_STRIDE * (step * step * (3 - 2 * step) - moment), lift: 7 * Math.sin(Math.PI * step) };
}

/** Raises the front half; everything on the head goes with it. */
function raiseFront(rear: number): Transform {
  return (x, y) => {
    const along = Math.max(0, x + 6);
    const angle = -rear * Math.min(50, along * 0.8);
    return along ? rotation(angle, [-6, -14])(x, y) : [x, y];
  };
}

function drawBody({ look, phase, flat = 0, heat = 0 }: SlugState, raise: Transform): string {
  const { belly: pale, leaves, springy, burns } = look;
  const colour = mix(look.body, '#ff9a4a', heat * 0.4);
  const low: Point[] = [];
  const back: Point[] = [];
  BACK.forEach((height, i) => {
    const { ahead, lift } = bellyStep(phase, share(i));
    const x = (TAIL + share(i) * LENGTH) * (1 + flat * 0.12) + ahead * 0.5 + SLUG_STRIDE * 0.25;
    low.push(raise(x + ahead * 0.5, -lift));
    back.push(raise(x, -height * look.height * (1 - flat * 0.6) - lift * 0.9));
  });
  const at = (i: number, up: number): Point => [
    lerp(low[i][0], back[i][0], up),
    lerp(low[i][1], back[i][1], up),
  ];
  const inner = (from: number, to: number) =>
    curveThrough([...low.map((_, i) => at(i, from)), ...low.map((_, i) => at(i, to)).reverse()]);
  const spots = [3, 5, 7, 9].map((i) => {
    const [x, y] = at(i, 0.62);
    return ellipse(x, y, 7 - (i % 3), 5 - flat * 2, shadowOf(colour, 0.3), 0.7);
  });
  const rings = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((i) => {
    const [[ax, ay], [bx, by]] = [at(i, 0.04), at(i, 0.46)];
    return `M${round(ax)} ${round(ay)}Q${round(ax + 9)} ${round((ay + by) / 2)} ${round(bx)} ${round(by)}`;
  });
  const embers = [3, 5, 7, 9, 11].map((i) => {
    const [x, y] = at(i, 0.3);
    return ellipse(x, y, 9, 6 - flat * 2, '#fff0a0', 0.45 + heat * 0.5);
  });
  const growing = (leaves ? back.slice(2, 9) : [])
    .filter((_, i) => i % 2 === 0)
    .map(([x, y], i) =>
      placed(
        x,
        y + 5,
        drawLeaf(
          44 + (i % 2) * 14,
          11,
          (-42 + i * 15) * (1 + flat * 0.6) + 7 * sine(phase - i * 0.12 - 0.2),
          leaves ?? '',
        ),
      ),
    );
  return (
    inked(curveThrough([...low, ...back.slice().reverse()]), colour, 3, MONSTER_LINE) +
    filled(inner(0.02, springy ? 0.46 : 0.3), springy ? pale : shadowOf(colour, 0.36)) +
    (springy
      ? stroked(rings.join(''), shadowOf(pale, 0.4), 3.4)
      : filled(inner(0.02, burns ? 0.24 : 0.15), pale)) +
    (burns ? embers.join('') : '') +
    filled(inner(0.82, 0.92), lightOf(colour, 0.45), 0.8) +
    spots.join('') +
    growing.join('')
  );
}

/** The eyes stay upright even when the head rises. */
function drawEye(state: SlugState, root: Point, lean: number): string {
  const { look, phase, flat = 0, eyes = 'open' } = state;
  const sway = sine(phase - 0.15) * 3;
  const [x, y] = [root[0] + lean * (1 + flat) + sway, root[1] - 40 * (1 - flat * 0.7)];
  const stalk = `M${round(root[0])} ${round(root[1])}C${round(root[0])} ${round(root[1] - 18 * (1 - flat))}
    ${round(root[0] + lean)} ${round(y + 16)} ${round(x)} ${round(y)}`;
  const pupil = {
    open:
      circle(x + 3.5, y + 1, 4.5, MONSTER_LINE) +
      stroked(`M${round(x - 9)} ${round(y - 10)}L${round(x + 10)} ${round(y - 4)}`, MONSTER_LINE, 4),
    dizzy: stroked(
      `M${round(x - 1)} ${round(y)}c3 -3 5 2 1 4c-5 2 -8 -4 -4 -8c5 -4 12 1 9 8`,
      MONSTER_LINE,
      2.4,
    ),
    shut: stroked(
      `M${round(x - 7)} ${round(y)}Q${round(x)} ${round(y + 5)} ${round(x + 7)} ${round(y)}`,
      MONSTER_LINE,
      3,
    ),
  }[eyes];
  const smoke = look.burns
    ? [0, 0.5].map((delay) => {
        const age = (phase + delay + lean * 0.03 + 1) % 1;
        return ellipse(
          x - 4 - age * 10,
          y - 14 - age * 22,
          4 + age * 6,
          3 + age * 5,
          '#5a4a66',
          0.55 * (1 - age),
        );
      })
    : [];
  return (
    smoke.join('') +
    stroked(stalk, MONSTER_LINE, 13) +
    stroked(stalk, look.body, 7) +
    circle(x, y, 10.5, eyes === 'shut' ? look.body : '#fffdf2', MONSTER_LINE, 3) +
    pupil
  );
}

function drawMouth(bite: number, heat: number): string {
  if (bite < 0.1) return stroked('M56 -18Q68 -24 80 -17', MONSTER_LINE, 3);
  const jaw = `M50 -30C60 -38 84 -38 92 -28C94 ${-22 + bite * 18} 80 ${-14 + bite * 20} 68 ${-14 + bite * 20}
    C56 ${-14 + bite * 18} 48 -20 50 -30Z`;
  const teeth = [56, 64, 72, 80].map((x) =>
    filled(`M${x} -33L${x + 7} -33L${x + 3.5} ${-26 + bite * 6}Z`, '#fbf4de'),
  );
  return (
    inked(jaw, heat ? '#ff9a4a' : '#5a1230', 2.4, MONSTER_LINE) +
    teeth.join('') +
    ellipse(70, -16 + bite * 12, 11, 5 * bite, heat ? '#fff3b0' : '#a8365f')
  );
}

/** It lies on the floor before the mouth. */
const drawTongue = (length: number): string => {
  const path = `M72 -20C88 -22 84 -7 ${round(96 + length * 16)} -7`;
  return stroked(path, MONSTER_LINE, 17) + stroked(path, '#ff8aa8', 11) + stroked(path, '#c8486a', 2.2);
};

/** Two tentacles to each side: a moustache that feels its way. */
function drawMoustache(phase: number, bite: number, colour: string): string {
  const tentacle = (side: number, i: number) => {
    const curl = sine(phase - i * 0.15 + side * 0.05) * 3;
    const end = 68 + side * (19 - i * 8);
    const tip = -20 + i * 6 - bite * 12;
    const root = `M${68 + side * 3} -38C${68 + side * 12} ${-42 + i * 6}`;
    return `${root} ${end + side * 4} -34 ${end + curl} ${tip}`;
  };
  const all = [tentacle(-1, 0), tentacle(1, 0), tentacle(-1, 1), tentacle(1, 1)].join('');
  return stroked(all, MONSTER_LINE, 10) + stroked(all, colour, 5);
}

function drawFace(state: SlugState, raise: Transform): string {
  const { look, phase, rear = 0, bite = 0, flat = 0, heat = 0, tongue = 0 } = state;
  const shift = bellyStep(phase, 0.9).ahead * 0.5 + 8 + flat * 8;
  const top = -50 * look.height * (1 - flat * 0.55);
  const [x, y] = raise(68 + shift, -30 * look.height * (1 - flat * 0.5));
  const mouth = drawMouth(bite, heat) + (tongue ? drawTongue(tongue) : '');
  const face = placed(-68, 30, mouth + drawMoustache(phase, bite, look.moustache));
  return (
    drawEye(state, raise(44 + shift, top), -5 - rear * 4) +
    drawEye(state, raise(60 + shift, top), 7 - rear * 4) +
    placed(x, y, face, { turn: -rear * 40, scale: 1 - flat * 0.25 })
  );
}

/** Faces right; 0,0 is the floor under its middle. */
export function drawSlug(state: SlugState): string {
  const { rear = 0 } = state;
  const raise = raiseFront(rear);
  return contactShadow(92 - rear * 20, -rear * 14, 2) + drawBody(state, raise) + drawFace(state, raise);
}

/** Rolled up like a bun. Nothing that hits it now hurts it. */
export function drawCurledSlug(look: SlugLook, breath: number): string {
  const { body, belly, leaves, burns, springy } = look;
  const leaf = (x: number, y: number, angle: number, i: number) =>
    placed(x, y, drawLeaf(40 + (i % 2) * 12, 11, angle + breath * 3 * (i % 2 ? 1 : -1), leaves ?? ''));
  const crown: Point[] = [
    [-50, -58],
    [-26, -76],
    [2, -84],
    [30, -76],
    [54, -56],
  ];
  const shell = 'M-80 -2C-98 -44 -52 -92 2 -92C58 -92 94 -44 78 -2C50 6 -50 6 -80 -2Z';
  const coil = 'M-64 -6C-66 -46 -34 -74 4 -72C40 -70 60 -44 50 -22C42 -4 8 -2 2 -22C-2 -38 20 -48 30 -34';
  const curled =
    inked(shell, body, 3, MONSTER_LINE) +
    filled('M-80 -2C-98 -44 -52 -92 2 -92C-44 -78 -66 -40 -52 2C-64 1 -74 0 -80 -2Z', shadowOf(body, 0.36)) +
    (burns
      ? filled(
          'M-50 -8C-52 -40 -28 -62 4 -60C32 -58 46 -38 40 -20C30 -4 -30 2 -50 -8Z',
          belly,
          0.55 + breath * 0.2,
        )
      : '') +
    (springy
      ? [-40, -22, -4, 14, 32].map((x) => stroked(`M${x - 12} -2Q${x} -14 ${x + 12} -2`, belly, 5)).join('')
      : '') +
    stroked(coil, shadowOf(body, 0.5), 5) +
    stroked('M-30 -80C0 -92 40 -84 60 -54', lightOf(body, 0.5), 5, 0.8) +
    stroked('M34 -12Q42 -6 50 -12M54 -16Q62 -10 70 -17', MONSTER_LINE, 3.4);
  return (
    contactShadow(88, 0, 2) +
    `<g transform="scale(${1 + breath * 0.02} ${1 + breath * 0.05})">` +
    (leaves ? crown.map(([x, y], i) => leaf(x, y + 6, -60 + i * 30, i)).join('') : '') +
    curled +
    '</g>'
  );
}

/** On its back, everything in the air. */
export function drawFallenSlug(look: SlugLook, phase: number): string {
  const wriggle = 5 * sine(phase);
  const stubs = [-54, -32, -10, 12, 34].map((x, i) => {
    const tip = 9 * sine(phase + i * 0.2);
    const path = `M${x} -52L${round(x + tip)} -70`;
    return stroked(path, MONSTER_LINE, 13) + stroked(path, look.belly, 7);
  });
  const state: SlugState = { look, phase, eyes: 'dizzy', flat: 0.3 };
  const over = placed(
    0,
    -56,
    `<g transform="scale(1 -1)">${drawBody({ look, phase: 0 }, (x, y) => [x, y])}</g>`,
  );
  return (
    contactShadow(88, 0, 2) +
    placed(0, 0, stubs.join('') + over, { turn: wriggle }) +
    drawEye(state, [74, -24 + wriggle], 14) +
    drawEye(state, [58, -18 + wriggle], 24) +
    placed(8, -6 + wriggle, drawMoustache(phase, 0, look.moustache), { turn: 8 })
  );
}

/** It runs out like a dropped pudding: 0 the last blow, 1 flat. */
export function drawDeadSlug(look: SlugLook, melted: number): string {
  const colour = mix(look.body, '#8a8a86', melted * 0.35);
  const puddle = ellipse(0, -2, 60 + melted * 44, 6 + melted * 4, lightOf(colour, 0.3), 0.8);
  const bubbles = [
    [-70, 5],
    [-30, 7],
    [52, 6],
    [84, 4],
  ].map(([x, size]) => circle(x, -4 - size * 0.4, size * melted, lightOf(colour, 0.5), MONSTER_LINE, 1.8));
  return (
    puddle +
    drawSlug({
      look: { ...look, body: colour },
      phase: 0,
      flat: 0.25 + melted * 0.85,
      eyes: melted < 0.3 ? 'dizzy' : 'shut',
    }) +
    bubbles.join('')
  );
}
