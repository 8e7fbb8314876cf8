// The grey-green slug: as big as a sofa, leaves on its back, a moustache of tentacles.
// Its belly works like a row of feet: every point stands still, then steps, one after the other.
import { lightOf, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, rotation, round, sine, type Transform } from '../core/geometry.ts';
import { curveThrough } from '../core/paths.ts';
import { drawLeaf } from '../rooms/foliage.ts';

const BODY = '#93a57e';
const BELLY = '#d2d3a4';
const LINE = '#1a1026';

/** Ground covered in one cycle of six frames; at 80 px/s that is 10 frames a second. */
export const SLUG_STRIDE = 48;

const LENGTH = 168;
const TAIL = -92;

/** Height of the back from tail to head. */
const BACK = [5, 20, 38, 52, 62, 68, 71, 71, 68, 64, 60, 58, 58, 52, 30];

/** Share of the cycle during which a point of the belly rests on the floor. */
const REST = 0.58;

export interface SlugState {
  phase: number;
  /** 0 crawls, 1 has reared up: the sign before the bite. */
  rear?: number;
  /** Opening of the mouth, 0 to 1. */
  bite?: number;
}

const share = (i: number) => i / (BACK.length - 1);

/** How far a point of the belly is ahead of the even movement, and how high it is lifted. */
export function bellyStep(phase: number, place: number): { ahead: number; lift: number } {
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

function drawBody(phase: number, raise: Transform): string {
  const belly: Point[] = [];
  const back: Point[] = [];
  BACK.forEach((height, i) => {
    const { ahead, lift } = bellyStep(phase, share(i));
    const x = TAIL + share(i) * LENGTH + ahead * 0.5 + SLUG_STRIDE * 0.25;
    belly.push(raise(x + ahead * 0.5, -lift));
    back.push(raise(x, -height - lift * 0.9));
  });
  const inner = (from: number, to: number) =>
    curveThrough([
      ...belly.map((low, i): Point => [lerp(low[0], back[i][0], from), lerp(low[1], back[i][1], from)]),
      ...belly.map((low, i): Point => [lerp(low[0], back[i][0], to), lerp(low[1], back[i][1], to)]).reverse(),
    ]);
  const spots = [3, 5, 7, 9].map((i) => {
    const [x, y] = [lerp(belly[i][0], back[i][0], 0.62), lerp(belly[i][1], back[i][1], 0.62)];
    return ellipse(x, y, 7 - (i % 3), 5, shadowOf(BODY, 0.3), 0.7);
  });
  return (
    inked(curveThrough([...belly, ...back.slice().reverse()]), BODY, 3, LINE) +
    filled(inner(0.02, 0.3), shadowOf(BODY, 0.36)) +
    filled(inner(0.02, 0.15), BELLY) +
    filled(inner(0.82, 0.92), lightOf(BODY, 0.45), 0.8) +
    spots.join('') +
    back
      .slice(2, 9)
      .filter((_, i) => i % 2 === 0)
      .map(([x, y], i) =>
        placed(
          x,
          y + 5,
          drawLeaf(44 + (i % 2) * 14, 11, -42 + i * 15 + 7 * sine(phase - i * 0.12 - 0.2), '#5f9c52'),
        ),
      )
      .join('')
  );
}

/** The eyes stay upright even when the head rises. */
function drawEye(phase: number, root: Point, lean: number): string {
  const sway = sine(phase - 0.15) * 3;
  const [x, y] = [root[0] + lean + sway, root[1] - 40];
  const stalk = `M${round(root[0])} ${round(root[1])}C${round(root[0])} ${round(root[1] - 18)}
    ${round(root[0] + lean)} ${round(y + 16)} ${round(x)} ${round(y)}`;
  return (
    stroked(stalk, LINE, 13) +
    stroked(stalk, BODY, 7) +
    circle(x, y, 10.5, '#fffdf2', LINE, 3) +
    circle(x + 3.5, y + 1, 4.5, LINE) +
    stroked(`M${round(x - 9)} ${round(y - 10)}L${round(x + 10)} ${round(y - 4)}`, LINE, 4)
  );
}

function drawMouth(bite: number): string {
  if (bite < 0.1) return stroked('M56 -18Q68 -24 80 -17', LINE, 3);
  const jaw = `M50 -30C60 -38 84 -38 92 -28C94 ${-22 + bite * 18} 80 ${-14 + bite * 20} 68 ${-14 + bite * 20}
    C56 ${-14 + bite * 18} 48 -20 50 -30Z`;
  const teeth = [56, 64, 72, 80].map((x) =>
    filled(`M${x} -33L${x + 7} -33L${x + 3.5} ${-26 + bite * 6}Z`, '#fbf4de'),
  );
  return (
    inked(jaw, '#5a1230', 2.4, LINE) + teeth.join('') + ellipse(70, -16 + bite * 12, 11, 5 * bite, '#a8365f')
  );
}

/** Two tentacles to each side: a moustache that feels its way. */
function drawMoustache(phase: number, bite: number): string {
  const tentacle = (side: number, i: number) => {
    const curl = sine(phase - i * 0.15 + side * 0.05) * 3;
    const end = 68 + side * (19 - i * 8);
    const tip = -20 + i * 6 - bite * 12;
    const root = `M${68 + side * 3} -38C${68 + side * 12} ${-42 + i * 6}`;
    return `${root} ${end + side * 4} -34 ${end + curl} ${tip}`;
  };
  const all = [tentacle(-1, 0), tentacle(1, 0), tentacle(-1, 1), tentacle(1, 1)].join('');
  return stroked(all, LINE, 10) + stroked(all, '#c98aa6', 5);
}

function drawFace(phase: number, rear: number, bite: number, raise: Transform): string {
  const shift = bellyStep(phase, 0.9).ahead * 0.5 + 8;
  const [x, y] = raise(68 + shift, -30);
  const face = placed(-68, 30, drawMouth(bite) + drawMoustache(phase, bite));
  return (
    drawEye(phase, raise(44 + shift, -50), -5 - rear * 4) +
    drawEye(phase, raise(60 + shift, -50), 7 - rear * 4) +
    placed(x, y, face, { turn: -rear * 40 })
  );
}

/** Faces right; 0,0 is the floor under its middle. */
export function drawSlug({ phase, rear = 0, bite = 0 }: SlugState): string {
  const raise = raiseFront(rear);
  return (
    contactShadow(92 - rear * 20, -rear * 14, 2) + drawBody(phase, raise) + drawFace(phase, rear, bite, raise)
  );
}
