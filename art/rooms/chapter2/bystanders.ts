// Two employees who have had too much of the orange drink. In a box of 120 x 320 they stand on 60,316.
import { placed } from '../../core/drawing.ts';
import { cosine, type Point, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import { ORANGE_CAN } from '../../figure/clinic-people.ts';
import type { CostumeName } from '../../figure/costumes.ts';
import { drawFigure, FIGURE_SCALE } from '../../figure/figure.ts';
import { type Pose, type PoseChange, pose } from '../../figure/pose.ts';
import { reachFor } from '../../figure/reach.ts';

/** Both hands around the can; the figure is drawn first, then the can, then the fingers that hold it. */
function drawWithCan(body: Pose, can: Point, costume: CostumeName, scale: number): string {
  const far = reachFor(body, 'far', [can[0] + 5, can[1] + 4], 'fist');
  const held = reachFor(far, 'near', [can[0] - 5, can[1] + 6], 'fist');
  const inHands = placed(can[0] * FIGURE_SCALE, (can[1] - 9) * FIGURE_SCALE, ORANGE_CAN, {
    turn: 6,
    scale: 1.15,
  });
  return placed(58, 316, drawFigure(held, { costume }) + inHands, { scale });
}

/** Where he looks in six moments: over one shoulder, over the other, into the can. */
const GLANCES: PoseChange[] = [
  { head: -6, face: { look: { x: 1.2, y: -0.2 }, turn: 0, eyes: 1.1 } },
  { head: -4, face: { look: { x: 1.2, y: 0 }, turn: 0.2, eyes: 1.1 } },
  { head: 0, face: { look: { x: -0.6, y: 0 }, turn: 0.8, eyes: 1.12 } },
  { head: 2, face: { look: { x: -1.2, y: 0 }, turn: 1, eyes: 1.15 } },
  { head: 1, face: { eyes: 0, turn: 0.8 } },
  { head: 5, face: { look: { x: 0.4, y: 1 }, turn: 0.4, eyes: 0.9 } },
];

function drawWatchful(phase: number, index: number): string {
  const breath = 0.5 - 0.5 * cosine(phase * 2);
  const body = pose(
    {
      hip: { x: -2, y: 5 + breath },
      lean: 3,
      bend: 5 + breath,
      nearFoot: { x: -12 },
      farFoot: { x: 12 },
      face: { brow: { tilt: -16, raise: 4 }, mouth: index === 3 ? 'ouch' : 'frown', sweat: 1 },
    },
    pose(GLANCES[index]),
  );
  return drawWithCan(body, [27, -124 + breath], 'employee', 1);
}

/** No. No, no. He has seen nothing. */
function drawDenying(phase: number): string {
  const shake = sine(phase * 2);
  const breath = 0.5 - 0.5 * cosine(phase);
  const body = pose({
    hip: { x: 1, y: 3 + breath },
    lean: -1 + shake,
    bend: 2 + breath,
    head: 2 * shake,
    nearFoot: { x: -15 },
    farFoot: { x: 15 },
    face: {
      turn: 0.55 + 0.45 * shake,
      look: { x: -shake, y: 0.2 },
      eyes: phase > 0.6 && phase < 0.9 ? 0 : 1.05,
      brow: { tilt: -14, raise: 4 },
      mouth: phase < 0.5 ? 'flat' : 'frown',
    },
  });
  return drawWithCan(body, [29, -122 + breath], 'colleague', 0.88);
}

const bystander = (seconds: number, draw: (phase: number, index: number) => string): Picture => ({
  size: [120, 320],
  animations: { 0: cycle(6, seconds, draw) },
  margin: 20,
  detail: 1.2,
});

export const BYSTANDERS = {
  INNOCENT: bystander(4.2, drawWatchful),
  INNOCENT2: bystander(2.4, drawDenying),
} satisfies Record<string, Picture>;
