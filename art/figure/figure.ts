// One skeleton for everybody. The figure faces right; 0,0 is the ground point between the feet.
import { shadowOf } from '../core/colour.ts';
import { ellipse, limb, placed, stroked } from '../core/drawing.ts';
import {
  hang,
  lerpPoint,
  type Point,
  rotation,
  round,
  solveJoint,
  type Transform,
} from '../core/geometry.ts';
import {
  drawBarmaidHead,
  drawDealerHead,
  drawKidHead,
  drawLifeguardHead,
  drawReaderHead,
  drawSailorHead,
  drawSilentHead,
  drawSunHatHead,
  drawSurferHead,
} from './beach-people.ts';
import type { BodySpace } from './body-space.ts';
import { drawColleagueHead, drawEmployeeHead } from './clinic-people.ts';
import { COSTUMES, type Costume, type CostumeName, HERO } from './costumes.ts';
import { drawDoctorHead } from './doctor.ts';
import { drawCuff, drawHand, drawShoe } from './extremities.ts';
import { drawCleanerHead, drawTolvanHead } from './head.ts';
import { drawGuardHead, drawReceptionistHead, drawZirevuHead } from './people.ts';
import type { Arm, Face, Foot, Pose } from './pose.ts';
import { drawSunbatherHead } from './sunbather.ts';
import { drawTorso } from './torsos.ts';
import { drawWinterHead } from './winter.ts';
import { drawZuroHead } from './zuro.ts';

/**
 * Lengths in figure units. A standing hip is at 108 and an ankle at 15, which leaves 93 between
 * them for a leg of 48 + 46 = 94: almost straight. Lengthen one bone alone and the knees bend or
 * the feet fall short.
 */
export const BONES = { hips: 108, torso: 68, thigh: 48, shin: 46, upperArm: 33, forearm: 27, ankle: 15 };

/** Drawings are in figure units; a standing hero measures 290 px at this scale. */
export const FIGURE_SCALE = 1.07;

export interface FigureOptions {
  costume?: CostumeName;
  shadow?: boolean;
  /** A drawing in the near hand; its handle is at 0,0 and its far end points down. */
  held?: string;
}

/**
 * `pose.hip` is an offset from standing, and positive y sinks: y 9 puts the hip at -99.
 */
const hipPoint = (pose: Pose): Point => [pose.hip.x, pose.hip.y - BONES.hips];

/** Upright body units to figure units: the torso leans, and curls more towards the neck. */
export function torsoTransform(pose: Pose): Transform {
  const hip = hipPoint(pose);
  const lean = rotation(pose.lean, hip);
  // The curl grows with the square of the height: a bend of 5 shifts the neck end at y -68 by 5,
  // but the middle at -34 by only 1.25. It is added before the lean, so it leans too.
  return (x, y) => lean(x + hip[0] + pose.bend * (y / BONES.torso) ** 2, y + hip[1]);
}

/** How upright drawings follow the leaning body. */
export function bodySpace(pose: Pose): BodySpace {
  const torso = torsoTransform(pose);
  const hanging: Transform = (x, y) => {
    // 0 down to y -6, just above the belt, then rising to 1 at y 44 and beyond it further down.
    const loose = Math.max(0, (y + 6) / 50) ** 2;
    // Swinging cloth also lifts a little, whichever way it goes: cloth -5 at y 44 moves the hem 5
    // back and 0.6 up.
    return torso(x + pose.cloth * loose, y - Math.abs(pose.cloth) * loose * 0.12);
  };
  return { torso, hanging };
}

/** Joints from which the limbs hang. Twisting brings one shoulder and the other hip forward. */
export function sockets(pose: Pose) {
  const torso = torsoTransform(pose);
  // At twist 1 the near shoulder goes back from -10 to -16 while the near hip comes forward from
  // -7 to -3; the far side does the reverse.
  return {
    nearShoulder: torso(-10 - pose.twist * 6, -56),
    farShoulder: torso(15 + pose.twist * 6, -57),
    nearHip: torso(-7 + pose.twist * 4, 0),
    farHip: torso(8 - pose.twist * 4, -1),
    neck: torso(2, -76),
  };
}

export const ankleOf = (foot: Foot): Point => [foot.x, -BONES.ankle - foot.lift];

function drawLeg(hip: Point, foot: Foot, costume: Costume, far: boolean): string {
  const ankle = ankleOf(foot);
  // The pose fixes hip and foot, and the knee is solved from them. Arms work the other way round,
  // from angles to a wrist.
  const knee = solveJoint(hip, ankle, BONES.thigh, BONES.shin);
  const colour = far ? shadowOf(costume.trousers, 0.22) : costume.trousers;
  const shadow = costume.torso === 'bare' ? shadowOf(costume.skinShadow, far ? 0.2 : 0) : undefined;
  const shoe = drawShoe(ankle, foot.pitch, foot.toe, costume, far);
  const leg = shoe + limb([hip, knee, ankle], costume.legRadii, colour, { shadow });
  return leg + (costume.torso === 'bare' ? drawShorts(hip, knee, far) : drawKneeFold(knee, ankle, colour));
}

function drawShorts(hip: Point, knee: Point, far: boolean): string {
  const end = lerpPoint(hip, knee, 0.72);
  const colour = far ? shadowOf(HERO.mustard, 0.25) : HERO.mustard;
  return limb([hip, lerpPoint(hip, end, 0.5), end], [18, 18, 17.5], colour);
}

function drawKneeFold(knee: Point, ankle: Point, colour: string): string {
  const [x, y] = lerpPoint(knee, ankle, 0.12);
  // Dividing by the shin's length gives a step of length 1 across the leg. For an upright shin
  // that is 1,0, so the fold reaches 8 units to either side.
  const across: Point = [(ankle[1] - knee[1]) / BONES.shin, -(ankle[0] - knee[0]) / BONES.shin];
  const [ax, ay] = [across[0] * 8, across[1] * 8];
  const fold = `M${round(x + ax)} ${round(y + ay)}Q${round(x - ay * 0.6)} ${round(y + ax * 0.6)}`;
  return stroked(`${fold} ${round(x - ax)} ${round(y - ay + 3)}`, shadowOf(colour, 0.45), 2, 0.7);
}

function drawArm(shoulder: Point, arm: Arm, costume: Costume, far: boolean): string {
  const elbow = hang(shoulder, arm.upper, BONES.upperArm);
  // `fore` is measured from straight down, like `upper`, and not from the upper arm. Raising the
  // upper arm alone moves the forearm without turning it.
  const wrist = hang(elbow, arm.fore, BONES.forearm);
  const darker = (colour: string) => (far ? shadowOf(colour, 0.2) : colour);
  const sleeve = limb([shoulder, elbow, wrist], costume.armRadii, darker(costume.sleeve), {
    shadow: darker(costume.sleeveShadow),
  });
  // The hand starts a little beyond the wrist, further out where a sleeve would otherwise swallow
  // it.
  const reach = hang(wrist, arm.fore, costume.torso === 'bare' ? 1 : 6);
  const [skin, shadow] = costume.gloves
    ? [costume.gloves, shadowOf(costume.gloves, 0.3)]
    : [costume.skin, costume.skinShadow];
  const hand = drawHand(reach, arm.fore + arm.wrist, arm.hand, skin, shadow);
  const cuff = costume.cuffs ? drawCuff(wrist, arm.fore, far ? HERO.mustardShadow : costume.cuffs) : '';
  // The sleeve covers the root of the hand, and the cuff covers the sleeve's end.
  return hand + sleeve + cuff;
}

/** Puts a thing into a hand, in line with the forearm. */
function drawHeld(shoulder: Point, arm: Arm, thing: string): string {
  const elbow = hang(shoulder, arm.upper, BONES.upperArm);
  // Must find the same elbow as `drawArm`, or the thing leaves the hand.
  const palm = hang(elbow, arm.fore, BONES.forearm + 9);
  return placed(palm[0], palm[1], thing, { turn: -arm.fore });
}

export function drawGroundShadow(pose: Pose): string {
  // The lower foot counts: with one foot on the floor the shadow keeps its full size.
  const height = Math.max(0, Math.min(pose.nearFoot.lift, pose.farFoot.lift));
  // At a height of 50 this is 0.14; from 55 up it stays at 0.12.
  const opacity = Math.max(0.12, 0.34 - height * 0.004);
  return ellipse(pose.hip.x + 2, 1, 52 - height * 0.35, 7.5 - height * 0.05, '#101a33', opacity);
}

type HeadDrawing = (face: Face, hair: Pose['hair'], costume: Costume) => string;

/** Everybody who is not named here has the hero's head. */
const HEADS: Partial<Record<CostumeName, HeadDrawing>> = {
  winter: drawWinterHead,
  cleaner: drawCleanerHead,
  receptionist: drawReceptionistHead,
  doctor: drawDoctorHead,
  zirevu: drawZirevuHead,
  zuro: drawZuroHead,
  guard: drawGuardHead,
  employee: drawEmployeeHead,
  colleague: drawColleagueHead,
  sunbather: drawSunbatherHead,
  lifeguard: drawLifeguardHead,
  sunHat: drawSunHatHead,
  reader: drawReaderHead,
  kid: drawKidHead,
  sailor: drawSailorHead,
  surfer: drawSurferHead,
  dealer: drawDealerHead,
  barmaid: drawBarmaidHead,
  silentMan: drawSilentHead,
};

/** The head that belongs to these clothes, upright around 0,0. */
export const drawHead = ({ face, hair }: Pose, name: CostumeName): string =>
  (HEADS[name] ?? drawTolvanHead)(face, hair, COSTUMES[name]);

export function drawFigure(pose: Pose, options: FigureOptions = {}): string {
  const name = options.costume ?? 'work';
  const costume: Costume = COSTUMES[name];
  const joints = sockets(pose);
  const [neckX, neckY] = joints.neck;
  // The pivot -4,28 lands exactly on the neck joint once the head is placed at +4,-28 below.
  // Change one pair and the other must follow, or the head slides off the neck when it nods.
  const tilt = `rotate(${round(pose.head + pose.lean * 0.35)} -4 28)`;
  const head = `<g transform="${tilt}">${drawHead(pose, name)}</g>`;
  // Painted from the far side to the near one. The held thing comes after the torso but before the
  // near arm, so the fingers close over its handle.
  const parts = [
    options.shadow === false ? '' : drawGroundShadow(pose),
    drawArm(joints.farShoulder, pose.farArm, costume, true),
    drawLeg(joints.farHip, pose.farFoot, costume, true),
    drawLeg(joints.nearHip, pose.nearFoot, costume, false),
    drawTorso(bodySpace(pose), costume),
    placed(neckX + 4, neckY - 28, head),
    options.held ? drawHeld(joints.nearShoulder, pose.nearArm, options.held) : '',
    drawArm(joints.nearShoulder, pose.nearArm, costume, false),
  ];
  // Everything above is in figure units; the scale is applied once, here. The gait divides its
  // stride by the same number to keep the feet from sliding.
  return `<g transform="scale(${FIGURE_SCALE})">${parts.join('')}</g>`;
}
