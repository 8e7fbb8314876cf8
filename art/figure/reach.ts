// Bends an arm so that its hand lies on a point: both hands on a rake, a finger on a button.
import { hang, type Point, solveJoint } from '../core/geometry.ts';
import { BONES, sockets } from './figure.ts';
import { type HandShape, type Pose, pose } from './pose.ts';

const PALM = 8;

const angleBetween = (from: Point, to: Point): number =>
  (Math.atan2(to[0] - from[0], to[1] - from[1]) * 180) / Math.PI;

/** The same pose with one hand at `target`, in figure units. A point too far away is only pointed at. */
export function reachFor(start: Pose, side: 'near' | 'far', target: Point, hand: HandShape = 'fist'): Pose {
  const joints = sockets(start);
  const shoulder = side === 'near' ? joints.nearShoulder : joints.farShoulder;
  const elbow = solveJoint(shoulder, target, BONES.upperArm, BONES.forearm + PALM, -1);
  const arm = { upper: angleBetween(shoulder, elbow), fore: angleBetween(elbow, target), hand, wrist: 0 };
  return pose(side === 'near' ? { nearArm: arm } : { farArm: arm }, start);
}

/** For `held`: a drawing in the space of the figure, not of the hand. It lies between the body and the near arm. */
export function besideHand({ nearArm, ...body }: Pose, drawing: string): string {
  const elbow = hang(sockets({ nearArm, ...body }).nearShoulder, nearArm.upper, BONES.upperArm);
  const [x, y] = hang(elbow, nearArm.fore, BONES.forearm + 9);
  return `<g transform="rotate(${nearArm.fore}) translate(${-x} ${-y})">${drawing}</g>`;
}
