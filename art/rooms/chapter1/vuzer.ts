// Vuzer, the cleaner: at work, in talk. She looks to the left, towards the hall.
import { placed, stroked } from '../../core/drawing.ts';
import { cosine, lerpPoint, type Point, sine } from '../../core/geometry.ts';
import { drawFigure, FIGURE_SCALE } from '../../figure/figure.ts';
import { type Pose, pose } from '../../figure/pose.ts';
import { besideHand, reachFor } from '../../figure/reach.ts';
import { SITTING } from '../../figure/staff.ts';
import { drawMopHead } from '../corridor-things.ts';

/** A mop from its wet end to the upper end of its pole. */
function drawMop(foot: Point, top: Point): string {
  const pole = `M${top.join(' ')}L${lerpPoint(foot, top, 0.12).join(' ')}`;
  const lean = (Math.atan2(top[0] - foot[0], foot[1] - top[1]) * 180) / Math.PI;
  return (
    stroked(pole, '#4a3024', 10) +
    stroked(pole, '#d9a566', 5.5) +
    placed(foot[0], foot[1], drawMopHead(0, -32), { turn: lean * 0.6 })
  );
}

function drawWithMop(body: Pose, foot: Point, top: Point, grips: [near: number, far: number]): string {
  const held = reachFor(
    reachFor(body, 'far', lerpPoint(foot, top, grips[1])),
    'near',
    lerpPoint(foot, top, grips[0]),
  );
  const figure = drawFigure(held, { costume: 'cleaner', held: besideHand(held, drawMop(foot, top)) });
  return placed(96, 316, figure, { mirror: true, scale: 1 / FIGURE_SCALE });
}

/** Push and pull. The back does the work, the eyes follow the wet end. */
export function drawMopping(phase: number): string {
  const push = sine(phase);
  const late = sine(phase - 0.12);
  const body = pose({
    hip: { x: -12 + 4 * push, y: 7 - 2 * push },
    lean: 12 + 5 * push,
    bend: 5 + late,
    head: 5 - 3 * late,
    nearFoot: { x: -28 },
    farFoot: { x: 16 },
    face: {
      eyes: phase > 0.8 ? 0 : 0.78,
      look: { x: 0.7, y: 0.8 },
      brow: { tilt: -12, raise: 1 },
      mouth: push > 0.5 ? 'flat' : 'frown',
    },
    cloth: -3 * late,
    hair: { x: -2 * late },
  });
  return drawWithMop(body, [74 + 17 * push, -2], [4 + 8 * push, -152], [0.56, 0.8]);
}

const WORDS = ['frown', 'ouch', 'flat', 'o'] as const;

/** Both hands on the pole, chin almost on them: a break that no camera can call one. */
export function drawLeaningOnMop(phase: number): string {
  const breath = 0.5 - 0.5 * cosine(phase);
  const step = Math.round(phase * WORDS.length) % WORDS.length;
  const body = pose({
    hip: { x: -4, y: 4 + breath },
    lean: 5 + breath,
    bend: 4 + breath,
    head: -2 + 3 * sine(phase),
    nearFoot: { x: -20 },
    farFoot: { x: 14 },
    face: {
      eyes: step === 2 ? 0 : 0.82,
      look: { x: 0.9, y: 0 },
      brow: { tilt: -10, raise: 2 + breath },
      mouth: WORDS[step],
      turn: 0.35,
    },
  });
  return drawWithMop(body, [46, -2], [36, -152], [0.76, 0.9]);
}

/** On the chairs of the refreshment room: bent over her stomach. One of those free drinks was enough. */
export function drawSickOnChair(phase: number): string {
  const breath = 0.5 - 0.5 * cosine(phase);
  const cramp = phase > 0.6 && phase < 0.7 ? 1 : 0;
  const body = pose(
    {
      lean: 17 + 2 * breath + 5 * cramp,
      bend: 6 + 2 * breath,
      head: 10 + 3 * breath + 4 * cramp,
      face: {
        eyes: cramp > 0.4 ? 'squeezed' : 0.5,
        look: { x: 0.5, y: 1 },
        brow: { tilt: -16, raise: 1 + 2 * cramp },
        mouth: cramp > 0.4 ? 'grit' : 'frown',
        sweat: 1,
      },
    },
    SITTING,
  );
  const stomach: Point = [16 + 3 * cramp, -84];
  const held = reachFor(
    reachFor(body, 'far', stomach, 'rest'),
    'near',
    [stomach[0] - 6, stomach[1] + 8],
    'rest',
  );
  return placed(66, 192, drawFigure(held, { costume: 'cleaner', shadow: false }), {
    scale: 1 / FIGURE_SCALE,
  });
}
