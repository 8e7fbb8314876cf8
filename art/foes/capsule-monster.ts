// The plant people of the capsules: wood grown in the shape of a man, a seed pod for a head.
// They move on the hero's skeleton; five rows of data make five of them. They face right.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { contactShadow, ellipse, filled, glow, inked, limb, placed, stroked } from '../core/drawing.ts';
import { hang, lerpPoint, type Point, round, solveJoint } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { ankleOf, BONES, sockets, torsoTransform } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { type Arm, between, type Foot, type Pose, pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { drawLeaf } from '../nature/foliage.ts';

const GLOW = '#ff4f8f';

export interface MonsterKind {
  skin: string;
  leaves: string;
  /** 1 is lean; 1.3 fills a door. */
  girth: number;
  /** Leaves that sprout from the pod; more than six make a wreath around it. */
  crown: number;
  /** Strokes on the collector's tag; 0 has none. */
  tag: number;
  thorns: boolean;
  /** A second face, in the chest. */
  chestFace?: boolean;
  /** Roots that crawl on by themselves instead of hands. */
  rootHands?: boolean;
  /** Still wet: pondweed over the shoulders. */
  pondweed?: boolean;
  eyes: number;
}

export const MONSTERS: MonsterKind[] = [
  { skin: '#a38d66', leaves: '#7fae4a', girth: 0.96, crown: 2, tag: 1, thorns: true, eyes: 1 },
  { skin: '#8d7c62', leaves: '#5f9c56', girth: 1.36, crown: 11, tag: 2, thorns: false, eyes: 0.85 },
  {
    skin: '#ab9468',
    leaves: '#a3a84a',
    girth: 1.04,
    crown: 3,
    tag: 3,
    thorns: false,
    chestFace: true,
    eyes: 0.9,
  },
  {
    skin: '#85776a',
    leaves: '#6a9a72',
    girth: 1.12,
    crown: 2,
    tag: 4,
    thorns: false,
    rootHands: true,
    eyes: 1,
  },
  {
    skin: '#8f9468',
    leaves: '#4fb088',
    girth: 1.06,
    crown: 3,
    tag: 5,
    thorns: false,
    pondweed: true,
    eyes: 1.5,
  },
];

interface MonsterState {
  kind: MonsterKind;
  pose: Pose;
  /** 0 to 1: eyes glow before the leap. */
  rage?: number;
  /** 0 shut, 1 roaring. */
  mouth?: number;
  /** Degrees by which the whole body has fallen over: less than 0 on its back, more on its front. */
  fallen?: number;
  /** Eyes shut: it floats in its capsule, or will not get up again. */
  asleep?: boolean;
}

const arm = (upper: number, fore: number): Arm => ({ upper, fore, hand: 'open', wrist: 0 });

const STALK = pose(
  { hip: { x: -2, y: 12 }, lean: 17, bend: 9, head: -10, nearArm: arm(28, 66), farArm: arm(58, 92) },
  POSES.idle,
);

/** Walks with its arms before it; legs like everybody's. */
function stalking(phase: number): Pose {
  const step = walk(phase);
  const reach = (step.nearArm.upper * 0.22) | 0;
  return pose(
    {
      hip: { x: step.hip.x, y: step.hip.y + 10 },
      twist: step.twist,
      nearFoot: step.nearFoot,
      farFoot: step.farFoot,
      nearArm: arm(34 + reach, 74 + reach),
      farArm: arm(60 - reach, 96 - reach),
    },
    STALK,
  );
}

const CROUCH = pose(
  { hip: { y: 34 }, lean: 34, head: -22, nearArm: arm(-30, 34), farArm: arm(14, 70) },
  POSES.crouch,
);
const LEAP = pose(
  { hip: { x: 6, y: -20 }, lean: 44, head: -34, nearArm: arm(96, 104), farArm: arm(126, 118) },
  POSES.jump,
);

/** On its back: the arms may not reach behind it, where the floor is. */
const FALLEN = pose(
  {
    lean: 0,
    head: -6,
    nearFoot: { x: 2 },
    farFoot: { x: 22, lift: 10 },
    nearArm: arm(16, 44),
    farArm: arm(152, 128),
  },
  POSES.idle,
);

/** On its front, one arm before the other. */
const crawling = (reach: number): Pose =>
  pose(
    {
      lean: 0,
      head: -46,
      nearFoot: { x: -4 },
      farFoot: { x: 14, lift: 8 + 14 * reach },
      nearArm: arm(106 + 14 * reach, 116 + 20 * reach),
      farArm: arm(134 - 12 * reach, 158 - 18 * reach),
    },
    POSES.idle,
  );

/** The animations of the game, each as a function of its own time from 0 to 1. */
export const MONSTER_MOTIONS = {
  walk: (kind: MonsterKind, time: number): MonsterState => ({ kind, pose: stalking(time), mouth: 0.25 }),
  growl: (kind: MonsterKind, time: number): MonsterState => ({
    kind,
    pose: between(STALK, CROUCH, Math.min(1, time * 2.5)),
    rage: Math.min(1, time * 1.4),
    mouth: 0.4 + time * 0.3,
  }),
  leap: (kind: MonsterKind, time: number): MonsterState => ({
    kind,
    pose: between(CROUCH, LEAP, Math.min(1, 0.2 + time * 3)),
    rage: 1,
    mouth: 1,
  }),
  reel: (kind: MonsterKind, time: number): MonsterState => ({
    kind,
    pose: between(POSES.hurt, POSES.scared, 0.35 + 0.35 * Math.sin(time * 2 * Math.PI)),
    mouth: 0.7,
  }),
  crawl: (kind: MonsterKind, time: number): MonsterState => ({
    kind,
    pose: crawling(time),
    mouth: 0.6,
    fallen: 70,
  }),
  die: (kind: MonsterKind, time: number): MonsterState => ({
    kind,
    pose: between(POSES.hurt, FALLEN, Math.min(1, time * 1.1)),
    mouth: 0.5 * (1 - time),
    fallen: -88 * Math.min(1, time * 1.15) ** 2,
    asleep: time === 1,
  }),
};

/** Thorns stand on the outer side of a bone. */
function drawThorns(from: Point, to: Point, radius: number): string {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const [ax, ay] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
  return [0.2, 0.55, 0.9]
    .map((share) => {
      const [x, y] = lerpPoint(from, to, share);
      const [bx, by] = [x - ay * -radius, y - ax * radius];
      const tip = `${round(bx + ay * 13 + ax * 5)} ${round(by - ax * 13 + ay * 5)}`;
      const foot = (side: number) => `${round(bx + ax * 5 * side)} ${round(by + ay * 5 * side)}`;
      return inked(`M${foot(-1)}L${tip}L${foot(1)}Z`, '#f0d9a0', 2, MONSTER_LINE);
    })
    .join('');
}

/** Fingers and toes are twigs. */
function drawTwigs(at: Point, angle: number, kind: MonsterKind, reach: number): string {
  const roots = kind.rootHands && reach > 1;
  const spread = roots ? [-46, -20, 4, 26, 50] : [-34, -6, 22];
  const twigs = spread
    .map((turn, i) => {
      const [x, y] = hang(at, angle + turn, (roots ? 38 : 19) * (i % 2 ? 1.15 : 0.95));
      const [mx, my] = hang(at, angle + turn * 1.5, roots ? 20 : 10);
      return `M${round(at[0])} ${round(at[1])}Q${round(mx)} ${round(my)} ${round(x)} ${round(y)}`;
    })
    .join('');
  return (
    stroked(twigs, MONSTER_LINE, 12) + stroked(twigs, kind.skin, 6.5) + ellipse(at[0], at[1], 8, 8, kind.skin)
  );
}

function drawMonsterArm(shoulder: Point, bend: Arm, kind: MonsterKind, far: boolean): string {
  const elbow = hang(shoulder, bend.upper, BONES.upperArm * 1.2);
  const wrist = hang(elbow, bend.fore, BONES.forearm * 1.35);
  const colour = far ? shadowOf(kind.skin, 0.28) : kind.skin;
  const radii = [12.5, 9.5, 7.5].map((radius) => radius * kind.girth);
  return (
    (kind.thorns ? drawThorns(shoulder, elbow, 9) + drawThorns(elbow, wrist, 7) : '') +
    drawTwigs(wrist, bend.fore, { ...kind, skin: colour }, 2) +
    limb([shoulder, elbow, wrist], radii, colour, { line: MONSTER_LINE })
  );
}

function drawMonsterLeg(hip: Point, foot: Foot, kind: MonsterKind, far: boolean): string {
  const ankle = ankleOf(foot);
  const knee = solveJoint(hip, ankle, BONES.thigh, BONES.shin);
  const colour = far ? shadowOf(kind.skin, 0.28) : kind.skin;
  const radii = [16, 12, 8.5].map((radius) => radius * Math.min(1.2, kind.girth));
  const heel: Point = [ankle[0] + 3, ankle[1] + 7];
  return (
    drawTwigs(heel, 72 - foot.pitch, { ...kind, skin: colour }, 1) +
    limb([hip, knee, ankle], radii, colour, { line: MONSTER_LINE })
  );
}

const TRUNK = `M-17 20C-22 8 -16 -8 -18 -20C-26 -32 -32 -46 -27 -58C-22 -70 -8 -75 3 -75C17 -75 28 -68 30 -55
  C32 -42 24 -30 19 -18C17 -6 22 8 17 20C8 27 -8 27 -17 20Z`;
const TRUNK_SHADOW = `M-17 20C-22 8 -16 -8 -18 -20C-26 -32 -32 -46 -27 -58C-24 -64 -18 -69 -12 -72
  C-20 -52 -12 -34 -6 -18C-6 0 -10 14 0 25C-8 25 -13 23 -17 20Z`;
/** Plates of bark, open along the ribs. */
const PLATES = `M-24 -50C-12 -44 2 -46 12 -54M-20 -36C-10 -30 4 -32 16 -42M-14 -22C-6 -18 6 -18 16 -26
  M-14 0C-4 4 8 4 16 -2M4 -70C2 -58 4 -40 2 -20M-6 4C-8 12 -4 18 -6 24M8 4C6 12 10 18 8 23`;

const CHEST_FACE =
  ellipse(0, 0, 5, 7, MONSTER_LINE) +
  ellipse(18, -1, 4.5, 6.5, MONSTER_LINE) +
  inked('M-5 17C4 11 16 11 23 15C19 30 2 31 -5 17Z', '#3a1026', 2, MONSTER_LINE) +
  filled('M-1 16L4 22L8 14L12 22L17 15Z', '#f6e6c0');

function drawTrunk(shown: Pose, kind: MonsterKind): string {
  const torso = torsoTransform(shown);
  const wide = (path: string) => warp(path, (x, y) => torso(x * kind.girth, y));
  const [faceX, faceY] = torso(2, -44);
  const vine = 'M-20 -6C-6 6 12 0 20 -14M-26 -52C-16 -66 8 -72 26 -62';
  const weed = 'M-28 -62C-22 -40 -30 -30 -24 -8M-14 -72C-8 -50 -16 -40 -10 -20M22 -70C26 -50 20 -44 24 -20';
  const [leafX, leafY] = torso(18 * kind.girth, -14);
  return (
    inked(wide(TRUNK), kind.skin, 3, MONSTER_LINE) +
    filled(wide(TRUNK_SHADOW), shadowOf(kind.skin, 0.36)) +
    (kind.chestFace
      ? placed(faceX, faceY, CHEST_FACE, { turn: shown.lean })
      : stroked(wide(PLATES), shadowOf(kind.skin, 0.46), 2.6)) +
    stroked(wide(vine), MONSTER_LINE, 9) +
    stroked(wide(vine), kind.leaves, 4.5) +
    placed(leafX, leafY, drawLeaf(26, 9, 64, kind.leaves)) +
    (kind.pondweed ? stroked(wide(weed), MONSTER_LINE, 10) + stroked(wide(weed), '#3f9a78', 5.5) : '')
  );
}

/** The collector's tag on a string: somebody has counted them, in strokes that can be read from both sides. */
function drawTag(number: number, swing: number): string {
  const tally = Array.from({ length: Math.min(4, number) }, (_, i) => {
    const x = (i - (Math.min(4, number) - 1) / 2) * 4.6;
    return `M${x} 21.500L${x} 33.500`;
  });
  const tag =
    stroked('M0 -2L0 12', '#e8dcc0', 2.4) +
    inked('M-12 18L0 10L12 18L12 38L-12 38Z', '#fff0cf', 2.2, MONSTER_LINE) +
    stroked(tally.join('') + (number > 4 ? 'M-9.500 31L9.500 24' : ''), '#b8345f', 2.4);
  return placed(0, 0, tag, { turn: swing });
}

const POD = `M-32 16C-42 -10 -30 -34 -8 -46C0 -52 -4 -62 -18 -64C0 -76 20 -68 22 -48C40 -36 46 -8 40 16
  C32 42 -20 44 -32 16Z`;
const POD_SHADOW = `M-32 16C-42 -10 -30 -34 -8 -46C0 -52 -4 -62 -18 -64C-12 -68 -6 -70 0 -69
  C8 -60 6 -50 -2 -42
  C-20 -22 -22 10 2 35C-14 34 -27 28 -32 16Z`;
const RIBS = 'M4 -46C-8 -34 -16 -18 -17 -2M12 -46C10 -38 9 -30 10 -24M18 -46C28 -38 34 -28 36 -18';

/** Sprouts from the tip, or a wreath around the whole pod. */
function drawCrown(kind: MonsterKind): string {
  const wreath = kind.crown > 6;
  return Array.from({ length: kind.crown }, (_, i) => {
    const colour = i % 2 ? kind.leaves : mix(kind.leaves, '#d9e07a', 0.25);
    if (!wreath) return placed(-14, -64, drawLeaf(36 - i * 4, 12, -62 + i * 58, colour));
    const turn = (i * 360) / kind.crown;
    const [x, y] = hang([4, -6], 180 - turn, 26);
    return placed(x, y, drawLeaf(44, 15, turn, colour));
  }).join('');
}

function drawSocket(x: number, y: number, size: number, rage: number): string {
  const light = mix('#ffe27a', GLOW, rage);
  return (
    (rage > 0.1 ? ellipse(x, y, size * 4.2, size * 4.2, 'url(#rage)', rage) : '') +
    ellipse(x, y, size + 3, size + 4.5, MONSTER_LINE) +
    ellipse(x + 0.5, y + 1, size * 0.72, size * 0.82, light) +
    ellipse(x + 2, y - 1, size * 0.24, size * 0.3, '#fffbe8')
  );
}

/** A crack that has learned to bite; its edges are thorns. */
function drawCrack(mouth: number): string {
  const [up, down] = [17 - mouth * 5, 21 + mouth * 17];
  const upper = `M-10 ${up - 3}L-2 ${up + 3}L4 ${up - 3}L11 ${up + 5}L18 ${up - 3}L25 ${up + 5}L31 ${up - 2}
    L41 ${up + 1}`;
  const lower = `L34 ${down - 2}L28 ${down - 9}L22 ${down + 2}L15 ${down - 7}L8 ${down + 2}L2 ${down - 7}
    L-4 ${down - 2}Z`;
  return inked(upper + lower, '#3a1026', 2.6, MONSTER_LINE) + stroked(upper, '#f6e6c0', 2.2);
}

/** An eye that is shut: only the crack of the bark. */
const drawShutSocket = (x: number, y: number, size: number): string =>
  stroked(`M${x - size - 2} ${y}Q${x} ${y + size + 1} ${x + size + 2} ${y}`, MONSTER_LINE, 4.4);

function drawMonsterHead({ kind, rage = 0, mouth = 0, asleep }: MonsterState): string {
  const sepals = [-64, -28, 8, 46].map((turn) => placed(2, 30, drawLeaf(32, 12, 180 + turn, kind.leaves)));
  return (
    drawCrown(kind) +
    sepals.join('') +
    inked(POD, kind.skin, 3, MONSTER_LINE) +
    filled(POD_SHADOW, shadowOf(kind.skin, 0.36)) +
    stroked(RIBS, shadowOf(kind.skin, 0.46), 2.6) +
    (asleep
      ? drawShutSocket(8, -4, 7 * kind.eyes) + drawShutSocket(30, -7, 5 * kind.eyes)
      : drawSocket(8, -6, 7 * kind.eyes, rage) + drawSocket(30, -9, 5 * kind.eyes, rage)) +
    drawCrack(mouth) +
    filled('M20 -42C30 -36 37 -26 39 -14C32 -24 26 -32 17 -38Z', lightOf(kind.skin, 0.45), 0.9)
  );
}

/** The arm stays behind the body, so that the second face can see. */
const uncovered = (bend: Arm): Arm => ({ ...bend, upper: bend.upper - 84, fore: bend.fore - 96 });

const RAGE_GLOW = `<defs>${glow('rage', [
  [0, GLOW, 0.7],
  [1, GLOW, 0],
])}</defs>`;

const SCALE = 1.12;

/** Standing on 0,0; about 300 px tall. Legs and the rest may be drawn apart, for a walk that needs both. */
export function drawCapsuleMonster(state: MonsterState, part: 'all' | 'legs' | 'body' = 'all'): string {
  const { kind, pose: shown, fallen = 0 } = state;
  const joints = sockets(shown);
  const nearArm = kind.chestFace ? uncovered(shown.nearArm) : shown.nearArm;
  const [neckX, neckY] = joints.neck;
  const [tagX, tagY] = hang(joints.nearShoulder, nearArm.upper, BONES.upperArm * 1.2);
  const lying = Math.min(1, Math.abs(fallen) / 88);
  const farArm = drawMonsterArm(joints.farShoulder, shown.farArm, kind, true);
  const legs =
    drawMonsterLeg(joints.farHip, shown.farFoot, kind, true) +
    drawMonsterLeg(joints.nearHip, shown.nearFoot, kind, false);
  const rest = [
    drawTrunk(shown, kind),
    placed(neckX + 8, neckY - 24, drawMonsterHead(state), { turn: shown.head + shown.lean * 0.35 }),
    drawMonsterArm(joints.nearShoulder, nearArm, kind, false),
    kind.tag ? placed(tagX, tagY, drawTag(kind.tag, shown.cloth - shown.lean * 0.2 - fallen)) : '',
  ].join('');
  const shownParts = { all: farArm + legs + rest, legs, body: farArm + rest }[part];
  return (
    RAGE_GLOW +
    (part === 'body' ? '' : contactShadow(58 + lying * 90, fallen < 0 ? -lying * 110 : 0, 2)) +
    // On its front it lies in the middle of its place.
    placed(fallen > 0 ? -150 * lying : 0, -36 * lying, shownParts, { turn: fallen, scale: SCALE })
  );
}

/** How far the body rides up and down while the legs walk. */
export const bodyShift = (time: number): Point => {
  const [now, first] = [stalking(time).hip, stalking(0).hip];
  return [(now.x - first.x) * SCALE, (now.y - first.y) * SCALE];
};
