// Skeletons move with the figure's own rig: the same poses, the same feet on the floor, other parts.
import { shadowOf } from '../core/colour.ts';
import { limb, placed } from '../core/drawing.ts';
import { cosine, hang, lerp, lerpPoint, type Point, round, solveJoint } from '../core/geometry.ts';
import { type Animation, cycle, type Piece } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { COSTUMES } from '../figure/costumes.ts';
import { drawShoe } from '../figure/extremities.ts';
import { ankleOf, BONES, bodySpace, drawGroundShadow, sockets } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { type Arm, between, type Foot, type Pose, pose, STANDING } from '../figure/pose.ts';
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
  /** No shadow lies under his feet. */
  isInAir?: boolean;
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

function drawHeld(shoulder: Point, arm: Arm, held = ''): string {
  const [x, y] = hang(hang(shoulder, arm.upper, BONES.upperArm), arm.fore, BONES.forearm + 9);
  return held && placed(x, y, held, { turn: -arm.fore });
}

function drawArm(shoulder: Point, arm: Arm, outfit: Outfit, far: boolean): string {
  const elbow = hang(shoulder, arm.upper, BONES.upperArm);
  const wrist = hang(elbow, arm.fore, BONES.forearm);
  const bone = far ? shadowOf(BONE, 0.2) : BONE;
  const style = { half: outfit.half * 0.92, line: lineOf(outfit), far };
  const cloth = outfit.sleeve && (far ? shadowOf(outfit.sleeve, 0.25) : outfit.sleeve);
  const end = lerpPoint(shoulder, elbow, 0.5);
  return (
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

/** A skeleton in pieces that lie over each other. What several frames share takes memory only once. */
export interface Layers {
  shadow: string;
  behind: string;
  /** What the far hand holds. */
  held: string;
  farArm: string;
  legs: string;
  /** Ribs, head and near arm. */
  front: string;
}

/** The figure's frame without its flesh. Faces right; 0,0 is the ground point between the feet. */
export function skeletonLayers(shown: Pose, outfit: Outfit, state: SkeletonState = {}): Layers {
  const apart = state.apart ?? 0;
  const stance = apart ? between(shown, STANDING, Math.min(1, apart * 1.2)) : shown;
  const { neck, nearHip, farHip, ...shoulders } = sockets(stance);
  const nearShoulder: Point = [shoulders.nearShoulder[0] - outfit.broad, shoulders.nearShoulder[1]];
  const farShoulder: Point = [shoulders.farShoulder[0] + outfit.broad, shoulders.farShoulder[1]];
  const skull: Point = [neck[0] + 4, neck[1] - 26 * outfit.skull];
  const head = placed(skull[0], skull[1], drawHead(stance, outfit, state), { scale: outfit.skull });
  const middleOf = (hip: Point): Point => [hip[0], hip[1] / 2];
  const part = (content: string, centre: Point, aside: number, rest: number, turn: number) =>
    dropped(content, apart, { centre, aside, rest: rest + outfit.half * 1.4, turn });
  const scaled = (...parts: string[]) => {
    const content = parts.join('');
    return content && `<g transform="scale(${outfit.scale})">${content}</g>`;
  };
  const nearArm =
    drawHeld(nearShoulder, stance.nearArm, state.held) + drawArm(nearShoulder, stance.nearArm, outfit, false);
  return {
    shadow: scaled(state.isInAir ? '' : drawGroundShadow(stance)),
    behind: scaled(outfit.behind?.(stance, apart) ?? ''),
    held: scaled(part(drawHeld(farShoulder, stance.farArm, state.farHeld), farShoulder, 44, 14, 96)),
    farArm: scaled(part(drawArm(farShoulder, stance.farArm, outfit, true), farShoulder, 44, 14, 96)),
    legs: scaled(
      part(drawLeg(farHip, stance.farFoot, outfit, true), middleOf(farHip), 34, 12, 84),
      part(drawLeg(nearHip, stance.nearFoot, outfit, false), middleOf(nearHip), -38, 12, -80),
    ),
    front: scaled(
      part(drawTrunk(stance, outfit), bodySpace(stance).torso(2, -40), -6, 26, -62),
      part(head, skull, 30, 36 * outfit.skull, 24),
      part(nearArm, nearShoulder, -52, 10, -100),
    ),
  };
}

export const drawSkeleton = (shown: Pose, outfit: Outfit, state?: SkeletonState): string =>
  Object.values(skeletonLayers(shown, outfit, state)).join('');

/** Where a skeleton stands in its box. */
export interface Ground {
  x: number;
  y: number;
}

/** The box of everybody but the king. */
export const GROUND: Ground = { x: 100, y: 315 };

/** A frame whose pieces may be found again in other frames. */
export const standingAt = ({ x, y }: Ground, layers: Layers): Piece[] => {
  const { shadow, behind, legs, held, farArm, front } = layers;
  return [shadow + behind + legs, held, farArm + front]
    .filter((layer) => layer)
    .map((layer) => placed(x, y, layer));
};

/** How far a skeleton has come apart in the eight frames of its end. At the last three it lies still. */
export const FALL = [0, 0.16, 0.36, 0.58, 0.82, 1, 1, 1];

/** Everything above the hips, drawn once: the game only moves it. */
interface Carriage {
  sprites: Record<string, Drawing>;
  /** The pieces of a frame in which the body rides on these legs. */
  on(legs: Pose): Piece[];
  walk(seconds: number): Animation;
  /** He stands there, breathes and sways a little. */
  wait(seconds: number, stance?: Pose): Animation;
}

const ROOM = { left: 170, above: 360, width: 400, height: 380 };

/** Skeletons hold themselves still while they walk. It saves seven drawings of eight, and suits them. */
export function carriageOf(
  name: string,
  held: Pose,
  outfit: Outfit,
  ground: Ground,
  state?: SkeletonState,
): Carriage {
  const { scale } = outfit;
  const size = { left: ROOM.left * scale, above: ROOM.above * scale };
  const sprite = (content: string): Drawing => ({
    width: ROOM.width * scale,
    height: ROOM.height * scale,
    content: placed(size.left, size.above, content),
  });
  const { behind, held: inHand, farArm, front } = skeletonLayers(held, outfit, state);
  const body = `${name}Body`;
  const cloak = `${name}Cloak`;
  const on = (legs: Pose): Piece[] => {
    const layers = skeletonLayers(pose({ lean: held.lean }, legs), outfit);
    const [x, y] = [legs.hip.x - held.hip.x, legs.hip.y - held.hip.y].map((by) => by * scale);
    const place = { x: ground.x - size.left + x, y: ground.y - size.above + y };
    if (!behind) return [placed(ground.x, ground.y, layers.shadow + layers.legs), { sprite: body, ...place }];
    return [
      placed(ground.x, ground.y, layers.shadow),
      // A cloak hangs from the shoulders and ends at the floor, however deep he sits.
      { sprite: cloak, ...place, height: ROOM.height * scale - y * (ROOM.height / ROOM.above) },
      placed(ground.x, ground.y, layers.legs),
      { sprite: body, ...place },
    ];
  };
  return {
    sprites: { [body]: sprite(inHand + farArm + front), ...(behind && { [cloak]: sprite(behind) }) },
    on,
    walk: (seconds) => cycle(8, seconds, (phase) => on(walk(phase))),
    wait: (seconds, stance = STANDING) =>
      // There and back: half of the drawings serve twice.
      cycle(6, seconds, (phase) => {
        const { x, y } = stance.hip;
        const breath = 1 - cosine(phase);
        return on(pose({ hip: { x: x + 1.4 * breath, y: y + 2.6 * breath } }, stance));
      }),
  };
}
