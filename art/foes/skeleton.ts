// Skeletons move with the figure's own rig: the same poses, the same feet on the floor, other parts.
import { shadowOf } from '../core/colour.ts';
import { limb, placed } from '../core/drawing.ts';
import { hang, lerp, lerpPoint, type Point, round, solveJoint } from '../core/geometry.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { COSTUMES } from '../figure/costumes.ts';
import { drawShoe } from '../figure/extremities.ts';
import { ankleOf, BONES, bodySpace, drawGroundShadow, sockets } from '../figure/figure.ts';
import { type Arm, between, type Foot, type Pose, STANDING } from '../figure/pose.ts';
import { BONE, drawBone, drawBonyFoot, drawBonyHand, drawRibs, drawSkull, type SkullState } from './bones.ts';

export interface Outfit {
  /** Room pixels for each figure unit. */
  scale: number;
  /** Half the width of the long bones. */
  half: number;
  /** How far the shoulders stand out beyond the hero's. */
  broad: number;
  skull: number;
  goldTooth?: boolean;
  /** Cloth left on upper arms and thighs, and the one boot. */
  sleeve?: string;
  shorts?: string;
  boot?: string;
  /** Inside the ribs, behind the whole body, over the chest, on the shoulder, on the head. */
  heart?(space: BodySpace): string;
  behind?(pose: Pose, apart: number): string;
  chest?(space: BodySpace): string;
  shoulder?(far: boolean): string;
  hat?(state: SkullState): string;
}

export interface SkeletonState {
  jaw?: number;
  rage?: number;
  asleep?: boolean;
  /** 0 whole, 1 a heap of bones on the floor. */
  apart?: number;
  /** A drawing in the near hand or in the far one; its handle is at 0,0, its far end points down. */
  held?: string;
  farHeld?: string;
  /** He does not stand: no shadow of his feet. */
  isDown?: boolean;
}

/** A line of 3 px on the screen, whatever the size of the skeleton. */
const lineOf = (outfit: Outfit) => 3 / outfit.scale;

function drawLeg(hip: Point, foot: Foot, outfit: Outfit, far: boolean): string {
  const ankle = ankleOf(foot);
  const knee = solveJoint(hip, ankle, BONES.thigh, BONES.shin);
  const style = { half: outfit.half, line: lineOf(outfit), far };
  const cloth = outfit.shorts && (far ? shadowOf(outfit.shorts, 0.25) : outfit.shorts);
  const end = lerpPoint(hip, knee, 0.68);
  const booted = outfit.boot && !far;
  return (
    (booted ? '' : drawBonyFoot(ankle, foot.pitch, far ? shadowOf(BONE, 0.2) : BONE, style.line)) +
    drawBone(knee, ankle, { ...style, half: outfit.half * 0.86 }) +
    (booted ? drawShoe(ankle, foot.pitch, foot.toe, { ...COSTUMES.work, boots: outfit.boot }, far) : '') +
    drawBone(hip, knee, style) +
    (cloth ? limb([hip, lerpPoint(hip, end, 0.5), end], [12, 11, 12.5], cloth) : '')
  );
}

function drawArm(shoulder: Point, arm: Arm, outfit: Outfit, far: boolean, held = ''): string {
  const elbow = hang(shoulder, arm.upper, BONES.upperArm);
  const wrist = hang(elbow, arm.fore, BONES.forearm);
  const palm = hang(wrist, arm.fore, 9);
  const bone = far ? shadowOf(BONE, 0.2) : BONE;
  const style = { half: outfit.half * 0.92, line: lineOf(outfit), far };
  const cloth = outfit.sleeve && (far ? shadowOf(outfit.sleeve, 0.25) : outfit.sleeve);
  const end = lerpPoint(shoulder, elbow, 0.5);
  return (
    (held ? placed(palm[0], palm[1], held, { turn: -arm.fore }) : '') +
    drawBone(elbow, wrist, { ...style, half: outfit.half * 0.8 }) +
    drawBonyHand(hang(wrist, arm.fore, 3), arm.fore + arm.wrist, arm.hand, bone, style.line) +
    drawBone(shoulder, elbow, style) +
    (cloth ? limb([shoulder, lerpPoint(shoulder, end, 0.5), end], [11.5, 10.5, 11.5], cloth) : '') +
    (outfit.shoulder ? placed(shoulder[0], shoulder[1], outfit.shoulder(far)) : '')
  );
}

/** Where a part ends up when the vines let go: a hop, a fall, a last turn on the floor. */
interface Fall {
  centre: Point;
  /** Sideways, and how high above the floor its centre comes to rest. */
  aside: number;
  rest: number;
  turn: number;
}

function dropped(content: string, apart: number, { centre, aside, rest, turn }: Fall): string {
  if (!apart || !content) return content;
  const hop = Math.sin(Math.PI * Math.min(1, apart * 1.6)) * 26;
  const y = lerp(centre[1], -rest, Math.min(1, apart * 1.15) ** 2) - hop;
  const moved = placed(-centre[0], -centre[1], content);
  return placed(centre[0] + aside * apart, y, moved, { turn: turn * apart });
}

/** Skull and hat, upright around 0,0. */
function drawHead(pose: Pose, outfit: Outfit, state: SkeletonState): string {
  const skull = { jaw: state.jaw ?? 0, rage: state.rage ?? 0, look: pose.face.look };
  const style = { line: lineOf(outfit) / outfit.skull, goldTooth: outfit.goldTooth, asleep: state.asleep };
  const nod = `rotate(${round(pose.head + pose.lean * 0.35)} -4 28)`;
  return `<g transform="${nod}">${drawSkull(skull, style)}${outfit.hat?.(skull) ?? ''}</g>`;
}

/** Neck, ribs, pelvis and what is left of the clothes. */
function drawTrunk(pose: Pose, outfit: Outfit): string {
  const space = bodySpace(pose);
  const [x, y] = sockets(pose).neck;
  const line = lineOf(outfit);
  return (
    drawBone([x, y + 8], [x + 3, y - 8], { half: outfit.half * 0.8, line, vine: false }) +
    drawRibs(space.torso, line, outfit.heart?.(space)) +
    (outfit.chest?.(space) ?? '')
  );
}

/** The figure's frame without its flesh. Faces right; 0,0 is the ground point between the feet. */
export function drawSkeleton(shown: Pose, outfit: Outfit, state: SkeletonState = {}): string {
  const apart = state.apart ?? 0;
  const pose = apart ? between(shown, STANDING, Math.min(1, apart * 1.2)) : shown;
  const { neck, nearHip, farHip, ...shoulders } = sockets(pose);
  const nearShoulder: Point = [shoulders.nearShoulder[0] - outfit.broad, shoulders.nearShoulder[1]];
  const farShoulder: Point = [shoulders.farShoulder[0] + outfit.broad, shoulders.farShoulder[1]];
  const skull: Point = [neck[0] + 4, neck[1] - 26 * outfit.skull];
  const head = placed(skull[0], skull[1], drawHead(pose, outfit, state), { scale: outfit.skull });
  const middleOf = (hip: Point): Point => [hip[0], hip[1] / 2];
  const part = (content: string, centre: Point, aside: number, rest: number, turn: number) =>
    dropped(content, apart, { centre, aside, rest: rest + outfit.half * 1.4, turn });
  const parts = [
    state.isDown ? '' : drawGroundShadow(pose),
    outfit.behind?.(pose, apart) ?? '',
    part(drawArm(farShoulder, pose.farArm, outfit, true, state.farHeld), farShoulder, 44, 14, 96),
    part(drawLeg(farHip, pose.farFoot, outfit, true), middleOf(farHip), 34, 12, 84),
    part(drawLeg(nearHip, pose.nearFoot, outfit, false), middleOf(nearHip), -38, 12, -80),
    part(drawTrunk(pose, outfit), bodySpace(pose).torso(2, -40), -6, 26, -62),
    part(head, skull, 30, 36 * outfit.skull, 24),
    part(drawArm(nearShoulder, pose.nearArm, outfit, false, state.held), nearShoulder, -52, 10, -100),
  ];
  return `<g transform="scale(${outfit.scale})">${parts.join('')}</g>`;
}
