// The skeleton king: enormous, a ruff and cloak of dead leaves, one gold tooth, a sword of green light.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, randomFrom, round, sine } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import {
  type Animation,
  cycle,
  type Frame,
  motion,
  type Picture,
  type Piece,
  withDetail,
} from '../core/picture.ts';
import type { BodySpace } from '../figure/body-space.ts';
import { bodySpace, sockets } from '../figure/figure.ts';
import { between, ease, type Pose, pose } from '../figure/pose.ts';
import { reachFor } from '../figure/reach.ts';
import { drawTrail } from '../figure/trail.ts';
import { drawLeaf } from '../nature/foliage.ts';
import {
  carriageOf,
  FALL,
  type Ground,
  type Layers,
  type Outfit,
  type SkeletonState,
  skeletonLayers,
  standingAt,
} from './skeleton.ts';

const GOLD = '#eeb03c';
const DEAD_LEAVES = ['#a5623c', '#8a4f3f', '#b97a3f', '#7a4a4a', '#8f7a3f'];
const LIGHT = '#a6f25e';
const DANGER = '#ff4f3d';
const THIN = 1.8;
/**
 * Used twice, for the exported sprites and for the picture itself. Keep both on this one constant,
 * or the body and the things drawn around it differ in sharpness.
 */
const KING_DETAIL = 0.7;

/** `depth` 1 lies in the deepest shadow. */
function deadLeaf(random: () => number, length: number, angle: number, depth = 0): string {
  // Every leaf takes two numbers from `random`, first the colour and then the curl. A further draw
  // in here would rearrange all leaves that follow from the same generator. Even at depth 1 a leaf
  // keeps 28 percent of its own colour.
  const colour = mix(DEAD_LEAVES[Math.floor(random() * DEAD_LEAVES.length)], '#2c2236', depth * 0.72);
  return drawLeaf(length, length * 0.3, angle, colour, { curl: random() * 0.5 - 0.25, rib: depth < 0.5 });
}

/** Rows of leaves from the hem up to the shoulders. Dark inside, so that the bones stand out before it. */
function drawCloak(shown: Pose, apart: number): string {
  // Outline and leaves both go through `hanging`, so the whole cloak follows the pose as one
  // cloth.
  const { hanging } = bodySpace(shown);
  // The generator starts afresh with the same number on each call. The leaves therefore keep their
  // places from frame to frame instead of flickering.
  const random = randomFrom(8);
  const outline = `M-30 -66C-50 -30 -60 36 -66 78C-40 92 40 92 62 76C60 36 52 -30 36 -66
    C16 -76 -12 -76 -30 -66Z`;
  let leaves = '';
  // Nine rows, from y 62 up to -50. The hem comes first, so that each higher row overlaps the one
  // below it like tiles on a roof.
  for (let y = 62; y > -64; y -= 14) {
    // The rows narrow towards the shoulders: at y 62 half is about 60 and holds 9 leaves, at y -50
    // it is about 33 and holds 5.
    const half = lerp(30, 64, (y + 64) / 142);
    const count = Math.round(half / 6.5);
    for (let i = 0; i < count; i++) {
      // The added 0.5 puts each leaf in the middle of its share of the row, and the random part
      // pushes it up to 5 to the right.
      const across = lerp(-half, half, (i + 0.5) / count) + random() * 5;
      const [x, top] = hanging(across, y + random() * 6);
      // Depth is 1 in the middle, about 0.84 halfway out and 0 from roughly 93 percent of the half
      // width, where the maximum stops it from going negative. Only the hem row, y 62, is
      // lightened by the 0.55.
      const depth = Math.max(0, 1 - Math.abs(across / half) ** 3 * 1.25) * (y > 60 ? 0.55 : 1);
      leaves += placed(x, top, deadLeaf(random, 30 + random() * 8, 180 - across * 0.28, depth));
    }
  }
  const cloak = inked(warp(outline, hanging), '#5a3a40', THIN) + leaves;
  // While he falls apart the cloak spreads and sinks: at 1 it is 1.3 times as wide and a fifth as
  // high.
  return apart
    ? `<g transform="scale(${round(1 + apart * 0.3)} ${round(1 - apart * 0.8)})">${cloak}</g>`
    : cloak;
}

/** A ruff, as on old portraits, but raked together. */
function drawRuff({ torso }: BodySpace): string {
  const random = randomFrom(21);
  const leaves = Array.from({ length: 13 }, (_, i) => {
    // Thirteen leaves fan out evenly, a good 17 degrees apart, while their roots stay close
    // together, between about -7.5 and 11.5 across.
    const angle = lerp(-106, 106, i / 12);
    const [x, y] = torso(2 + angle * 0.09, -68);
    return placed(x, y, deadLeaf(random, 34 - Math.abs(angle) * 0.04, 180 + angle));
  });
  // Only this one point goes through `torso`; the gold band is built from fixed offsets around it.
  // It travels with the neck but does not tilt with the chest.
  const [x, y] = torso(2, -69);
  return (
    leaves.join('') +
    inked(`M${x - 15} ${y}Q${x} ${y + 9} ${x + 16} ${y}L${x + 13} ${y - 8}L${x - 13} ${y - 8}Z`, GOLD, THIN)
  );
}

/** A seed glows where a heart would be. */
function drawHeart({ torso }: BodySpace): string {
  // The halo finds its gradient by the id `heart`, so the name in the definition and the one in
  // the fill must change together.
  const [x, y] = torso(3, -42);
  return (
    `<defs>${glow('heart', [
      [0, LIGHT, 0.95],
      [0.4, LIGHT, 0.45],
      [1, LIGHT, 0],
    ])}</defs>` +
    ellipse(x, y, 27, 27, 'url(#heart)') +
    ellipse(x, y, 7, 9, '#efffc0')
  );
}

/**
 * Goes in as the outfit's `chest` and brings the ruff along as its last part, so the ruff lies
 * over skirt, belt and buckle.
 */
function drawBelt(space: BodySpace): string {
  // The skirt leaves are placed with `hanging`, while belt and buckle are bent with `torso` and
  // stay tight to the body.
  const { torso, hanging } = space;
  const random = randomFrom(5);
  const skirt = [-18, -9, 0, 9, 18].map((x) => {
    const [px, py] = hanging(x, 2);
    return placed(px, py, deadLeaf(random, 34, 180 - x * 0.7));
  });
  return (
    skirt.join('') +
    inked(warp('M-25 -6C-8 2 10 2 25 -6L25 4C10 11 -9 11 -25 4Z', torso), '#6d4436', THIN) +
    inked(warp('M-7 -4L9 -4L9 10L-7 10Z', torso), GOLD, THIN) +
    filled(warp('M-3 6C-3 -1 2 -3 6 -2C6 4 3 8 -3 6Z', torso), '#6d4fa0') +
    drawRuff(space)
  );
}

/** Root-wood over each shoulder, with leaves as fringe. */
function drawPauldron(far: boolean): string {
  const wood = far ? '#5f4247' : '#86583f';
  // Each side has its own number, so the two fringes are not copies of each other.
  const random = randomFrom(far ? 3 : 4);
  const fringe = [-34, -12, 10, 32].map((angle) =>
    placed(angle * 0.35, 6, deadLeaf(random, 24, 180 - angle)),
  );
  return (
    fringe.join('') +
    inked('M-19 8C-22 -10 -10 -20 2 -19C15 -18 22 -6 19 9C8 14 -8 14 -19 8Z', wood, THIN) +
    filled('M-19 8C-22 -10 -10 -20 2 -19C-8 -12 -10 0 -8 12C-13 11 -16 10 -19 8Z', shadowOf(wood, 0.35)) +
    stroked('M2 -12C8 -12 13 -7 14 0', lightOf(wood, 0.4), 2.4) +
    (far ? '' : inked('M-3 -16L2 -32L8 -16Z', '#e9dfc6', THIN))
  );
}

/** Old gold, its points grown into leaves. `askew` tips it over one eye. */
function drawCrown(askew: number): string {
  // Drawn around the crown's own origin, which `placed` then shifts and turns. An `askew` of 1
  // moves it 10 left and 4 down and turns it by -20; the -0.5 used for the hiding king tips it
  // half as far the other way.
  const crown = `M-36 -26L-45 -58L-26 -44L-14 -72L2 -46L18 -74L28 -46L48 -62L42 -28
    C18 -36 -12 -34 -36 -26Z`;
  const gem = (x: number, y: number, colour: string) => circle(x, y, 4.4, colour, LINE, 1.8);
  const gems = gem(-25, -34, '#8d6bb8') + gem(3, -39, '#d8453f') + gem(31, -37, '#8d6bb8');
  const drawing =
    inked(crown, GOLD, 2.1) +
    filled('M-36 -26L-45 -58L-26 -44L-14 -72L-9 -62L-20 -34Z', '#a86a35') +
    stroked('M18 -66L22 -50M42 -54L38 -42', '#ffe9a8', 2.6) +
    gems;
  return placed(askew * -10, askew * 4, drawing, { turn: askew * -20 });
}

/** The blade turns from green light to the danger colour while `heat` rises from 0 to 1. */
function drawLightSword(heat: number): string {
  // The sword hangs straight down from the grip at 0,0. Callers count on this: a turn of 0 means
  // hanging, and every angle of the blade is measured from there.
  const light = mix(LIGHT, DANGER, heat);
  const blade = 'M-6 10L6 10L8 112L0 134L-8 112Z';
  // Two wide, faint strokes under the blade make its shine. Both grow denser with heat, the outer
  // from 0.16 to 0.24 and the inner from 0.24 to 0.36.
  return (
    stroked('M0 16L0 126', light, 34, 0.16 + heat * 0.08) +
    stroked('M0 16L0 126', light, 24, 0.24 + heat * 0.12) +
    inked(blade, light, THIN, mix(light, '#14301f', 0.72)) +
    filled('M-2.500 14L2.500 14L3 108L0 122L-3 108Z', mix(light, '#ffffff', 0.72)) +
    inked('M-24 4C-16 12 -8 8 0 8C8 8 16 12 24 4C20 18 10 17 0 16C-10 17 -20 18 -24 4Z', '#86583f', THIN) +
    inked('M-4 -14L4 -14L4 9L-4 9Z', '#5a3a40', THIN) +
    circle(0, -17, 5.5, GOLD, LINE, THIN)
  );
}

/**
 * There is no `hat` here, because the crown depends on the state. `layersOf` and `majestic` each
 * add their own.
 */
const KING: Outfit = {
  scale: 1.8,
  half: 6.6,
  broad: 10,
  skull: 0.8,
  goldTooth: true,
  behind: drawCloak,
  heart: drawHeart,
  chest: drawBelt,
  shoulder: drawPauldron,
};

/**
 * The base for `SEATED` and for each case of `kingPose`, which name only what differs. A change
 * here shifts all of them.
 */
const STANCE: Pose = pose({
  hip: { x: 0, y: 6 },
  lean: 3,
  head: -2,
  nearFoot: { x: -28, lift: 0, pitch: 0, toe: 0 },
  farFoot: { x: 30, lift: 0, pitch: 0, toe: 0 },
  nearArm: { upper: -24, fore: 22, hand: 'open' },
  farArm: { upper: 30, fore: 84, hand: 'fist' },
  face: { look: { x: 0.9, y: 0.4 } },
});

/**
 * Each move has its angle in either `GRIP` or `AIM`. A new one needs an entry there and a case in
 * `kingPose`; without an angle the blade simply continues the forearm.
 */
type KingMove = 'ready' | 'lift' | 'strike' | 'struck' | 'stagger' | 'gather' | 'leap' | 'stuck';

/** Degrees between forearm and blade for each move. */
const GRIP: Partial<Record<KingMove, number>> = { ready: 86, lift: 54, strike: 18, struck: 60, stagger: 30 };
/** With both hands on the hilt: where the blade points, in degrees from hanging. */
const AIM: Partial<Record<KingMove, number>> = { gather: -104, leap: 6, stuck: 10 };

/**
 * The far hand goes to the given point and the near hand grips 4 to the left and 12 higher. The
 * forearm angles come out of the reach, which is why these moves set the blade through `AIM`.
 */
const withBothHands = (body: Pose, [x, y]: Point): Pose =>
  reachFor(reachFor(body, 'far', [x, y]), 'near', [x - 4, y - 12]);

/** On his throne, hands on the roots. */
const SEATED: Pose = pose(
  {
    hip: { x: -34, y: 44 },
    lean: 6,
    head: 12,
    nearFoot: { x: 6 },
    farFoot: { x: 34 },
    nearArm: { upper: 10, fore: 66, hand: 'fist' },
    farArm: { upper: 26, fore: 70, hand: 'fist' },
    face: { look: { x: 0.6, y: 0.8 } },
  },
  STANCE,
);

function kingPose(move: KingMove, phase: number): Pose {
  // One whole phase is one full swing, and at phase 0 the sway is 0. A loop of two frames has to
  // start at 0.25, as gather and stuck do, to catch both ends of the swing; at 0 and 0.5 its
  // frames would be alike.
  const sway = sine(phase);
  switch (move) {
    case 'ready':
      return pose({ hip: { y: 6 + sway } }, STANCE);
    // Forearm 162 plus grip 54 puts the blade at 216 degrees from hanging, 36 past upright, so it
    // leans back behind him.
    case 'lift':
      return pose(
        {
          hip: { x: -6, y: 10 },
          lean: -8,
          head: 10,
          nearArm: { upper: -58, fore: -20 },
          farArm: { upper: 136 + sway * 3, fore: 162 + sway * 4 },
          cloth: 2,
        },
        STANCE,
      );
    // Forearm 64 plus grip 18 gives 82 degrees: the blade ends just short of level in front of
    // him.
    case 'strike':
      return pose(
        {
          hip: { x: 16, y: 20 },
          lean: 24,
          head: -14,
          farFoot: { x: 44 },
          nearFoot: { x: -40, pitch: 20, toe: 20, lift: 3 },
          nearArm: { upper: -74, fore: -40 },
          farArm: { upper: 74, fore: 64 },
          cloth: -4,
        },
        STANCE,
      );
    case 'struck':
      return pose(
        {
          hip: { x: -12, y: 8 },
          lean: -18,
          bend: -8,
          head: -16 + sway * 3,
          farFoot: { x: 40, lift: 8, pitch: -16 },
          nearArm: { upper: -86, fore: -50 },
          farArm: { upper: 70, fore: 112 },
          cloth: 3,
        },
        STANCE,
      );
    case 'stagger':
      return pose(
        {
          hip: { x: -8, y: 22 },
          lean: 18,
          head: 14,
          nearArm: { upper: 24, fore: 74 },
          farArm: { upper: 20, fore: 8 },
        },
        STANCE,
      );
    // Deep in his knees, the blade behind him.
    case 'gather':
      // The hands are reached for after the body is posed, so they stay on their point while the
      // hips sway by 2 to either side.
      return withBothHands(
        pose(
          {
            hip: { x: -10 + sway * 2, y: 30 },
            lean: 30,
            head: -20,
            nearFoot: { x: -40, pitch: 12, toe: 10 },
            farFoot: { x: 26 },
            cloth: -2,
          },
          STANCE,
        ),
        [-6, -92],
      );
    // Above somebody's head, the blade first.
    case 'leap':
      return withBothHands(
        pose(
          {
            hip: { x: 0, y: -16 },
            lean: 14,
            head: 16,
            nearFoot: { x: -44, lift: 44, pitch: 50 },
            farFoot: { x: 10, lift: 58, pitch: 30 },
            cloth: 5,
          },
          STANCE,
        ),
        [46, -142],
      );
    // The blade is in the floor up to its middle. He pulls, one foot against it.
    case 'stuck':
      // Hip and lean swing with the phase, but the hands keep the same target and the blade its
      // aim. So he tugs and the sword does not budge.
      return withBothHands(
        pose(
          {
            hip: { x: -24 - sway * 4, y: 16 },
            lean: 8 - sway * 7,
            head: 18,
            nearFoot: { x: -46 },
            farFoot: { x: 34, lift: 10, pitch: -20 },
            face: { look: { x: 0.8, y: 1 } },
          },
          STANCE,
        ),
        [50, -118],
      );
  }
}

/** The floor has split where the blade went in. */
const CRACK =
  filled('M20 2L34 -7L52 -9L74 -5L92 3L70 10L44 11Z', '#4a4258') +
  inked('M26 1L38 -9L46 -2L40 6Z', '#7d7590', 1.8) +
  inked('M56 -4L68 -12L76 -1L64 6Z', '#6a6280', 1.8) +
  stroked('M20 2L6 6M92 3L108 0M50 10L46 18', '#3a3444', 2.2);

interface KingState {
  move: KingMove;
  phase?: number;
  /** 0 green light, 1 the sign before a strike. */
  heat?: number;
  /** 0 whole, 1 finished: the crown rolls off. */
  apart?: number;
  /** Where the sword has passed, in degrees from hanging. */
  trail?: [from: number, to: number];
}

/** Only his blow hurts. */
const isDangerous = (move: KingMove): boolean => move === 'lift' || move === 'strike';

function drawnState(king: KingState): SkeletonState {
  // `move` must be unpacked before `heat`, whose default reads it. Without a given heat a lifted
  // sword glows at 0.9 and any other is green, so a strike has to bring its own.
  const { move, phase = 0, apart = 0, heat = move !== 'strike' && isDangerous(move) ? 0.9 : 0 } = king;
  // Being stuck opens his jaw here, but does not count as hurt in `layersOf`, where the crown
  // stays straight.
  const hurt = move === 'struck' || move === 'stagger' || move === 'stuck';
  const rage = isDangerous(move) ? 1 : 0;
  const aim = AIM[move];
  // The sword is attached to the forearm, so a fixed aim is turned into a grip by taking the
  // forearm's angle away. With a forearm at 40 and an aim of 6 the grip is -34, and the blade
  // still points to 6.
  const grip = aim === undefined ? (GRIP[move] ?? 0) : aim - kingPose(move, phase).farArm.fore;
  // Once he falls apart the hand is empty, because `collapses` draws the sword by itself.
  const farHeld = apart ? '' : placed(0, 0, drawLightSword(heat), { turn: -grip });
  return { rage, jaw: hurt ? 1 : rage * 0.7, farHeld, apart, asleep: apart > 0.9, isInAir: move === 'leap' };
}

function layersOf(king: KingState): Layers {
  const { move, phase = 0, apart = 0 } = king;
  const hurt = move === 'struck' || move === 'stagger';
  // The crown leaves his head as soon as `apart` is anything but 0, for `collapses` draws that
  // too.
  const outfit: Outfit = { ...KING, hat: () => (apart ? '' : drawCrown(hurt ? 1 : 0)) };
  return skeletonLayers(kingPose(move, phase), outfit, drawnState(king));
}

/**
 * The middle of the bottom edge of the 420 by 530 picture. Whatever is placed here is measured
 * from the floor between his feet, with y negative upwards.
 */
const THRONE_ROOM: Ground = { x: 210, y: 530 };

function show(king: KingState): Piece[] {
  const standing = standingAt(THRONE_ROOM, layersOf(king));
  // The crack comes after the figure, so the broken floor covers the end of the blade.
  if (king.move === 'stuck')
    return [...standing, placed(THRONE_ROOM.x + 40, THRONE_ROOM.y, CRACK, { scale: 1.8 })];
  if (!king.trail) return standing;
  const { farShoulder } = sockets(kingPose(king.move, 0));
  // `sockets` knows the pose but not the outfit, so the extra breadth of the king's shoulder is
  // added by hand.
  const shoulder: Point = [farShoulder[0] + KING.broad, farShoulder[1]];
  const cut = drawTrail({ shoulder, reach: 196, directions: king.trail, colours: ['#ffe0cf', DANGER] });
  // The trail is worked out in the figure's own units and enlarged here like him. It goes first,
  // to lie behind the body.
  return [placed(THRONE_ROOM.x, THRONE_ROOM.y, cut, { scale: KING.scale }), ...standing];
}

/** Sword and crown go their own ways. */
function collapses(apart: number): Piece[] {
  // The fall gathers speed: at 0.5 only 36 percent of the height is gone, and from about 0.83 on
  // sword and crown are down, while they still slide and turn.
  const down = Math.min(1, apart * 1.2) ** 2;
  const blade = placed(lerp(70, 30, apart), lerp(-230, -12, down), drawLightSword(0), {
    turn: -60 - 32 * apart,
    scale: 1.8,
  });
  const crown = placed(lerp(10, 210, apart), lerp(-420, 34, down), drawCrown(0), {
    turn: apart * 354,
    scale: 1.4,
  });
  const { x, y } = THRONE_ROOM;
  // The floor of 0.001 matters at the very start. With an `apart` of 0 the body would still hold
  // its sword and wear its crown, and both would appear twice.
  return [
    placed(x, y, blade),
    ...show({ move: 'struck', apart: Math.max(0.001, apart) }),
    placed(x, y, crown),
  ];
}

/** He has pulled his cloak over his head. Nothing gets through so many leaves. */
function drawShell(): string {
  const random = randomFrom(12);
  let leaves = '';
  for (let y = 4; y > -92; y -= 12) {
    // Half the width of an ellipse 80 wide and 100 high: about 80 at the floor and 48 in the top
    // row at y -80. Rows must stay within 100 of zero, or the root has no value.
    const half = 80 * Math.sqrt(1 - (y / 100) ** 2);
    const count = Math.round(half / 7);
    for (let i = 0; i < count; i++) {
      const across = lerp(-half, half, (i + 0.5) / count) + random() * 4;
      leaves += placed(across, y - 26, deadLeaf(random, 32 + random() * 8, 180 - across * 0.5, 0.1));
    }
  }
  // Gap and eyes are added after the leaves, otherwise the leaves would cover them.
  const gap = inked('M22 -58C36 -74 62 -66 64 -48C56 -36 32 -38 22 -58Z', '#1d1826', THIN);
  const eyes = circle(40, -55, 5, LIGHT) + circle(55, -52, 4.4, LIGHT);
  return inked('M-84 4C-86 -70 -46 -104 0 -104C46 -104 86 -70 84 4Z', '#4a3038', THIN) + leaves + gap + eyes;
}

const hides = (phase: number): Frame => {
  const shell = placed(0, 62, drawCrown(-0.5), { turn: -4 * sine(phase) });
  // Height varies by 2.5 percent either way, measured from the floor line at 0, so he breathes
  // without lifting off the ground.
  const breath = 1 + 0.025 * sine(phase);
  // The crown is drawn before the heap, whose top hides its lower edge.
  const content = `<g transform="scale(1 ${round(breath)})">${placed(-6, -122, shell)}${drawShell()}</g>`;
  const { x, y } = THRONE_ROOM;
  // The shadow stays outside the breathing group and keeps its size.
  return [placed(x, y, contactShadow(180, 20, 0, 0.34)), placed(x, y, content, { scale: KING.scale })];
};

/**
 * Built once from the calm state with a straight crown; waiting, walking, rising from the throne
 * and the end of the strike all draw on it.
 */
const majestic = carriageOf(
  'king',
  STANCE,
  { ...KING, hat: () => drawCrown(0) },
  THRONE_ROOM,
  drawnState({ move: 'ready' }),
);

export const KING_SPRITES = withDetail(KING_DETAIL, majestic.sprites);

/** A hold, the blow, and the way back. */
const STRIKE: KingState[] = [
  { move: 'lift', heat: 1 },
  { move: 'strike', heat: 0.8, trail: [208, 92] },
  { move: 'strike', heat: 0.8, trail: [150, 88] },
  { move: 'strike', heat: 0.3 },
];

/**
 * Held for the last two of the six frames of a strike, so the blow ends in the stance from which
 * he waits.
 */
const ready = majestic.on(STANCE);
const staggers: Animation = { frames: [show({ move: 'stagger' })] };

/**
 * Animation 8 heats the lifted sword from 0.2 to 1, and animation 1 opens with the same pose at 1.
 * Keep the two values equal, or the light jumps when the blow begins.
 */
export const SKELETON_KING: Picture = {
  size: [420, 530],
  animations: {
    0: majestic.wait(2, STANCE),
    1: { frames: [...STRIKE.map(show), ready, ready], seconds: 0.8, once: true },
    2: staggers,
    3: staggers,
    4: cycle(4, 0.6, (phase) => show({ move: 'struck', phase })),
    5: cycle(4, 1.2, hides),
    6: { frames: FALL.map(collapses), seconds: 1, once: true },
    7: majestic.walk(1.4),
    8: motion(4, 0.8, (share) => show({ move: 'lift', heat: 0.2 + share * 0.8 })),
    9: motion(8, 1.5, (share) => majestic.on(between(SEATED, STANCE, ease.inOut(share)))),
    /** Before he leaps, in the air, and with his sword in the floor. */
    10: cycle(2, 0.2, (phase) => show({ move: 'gather', phase: phase + 0.25 })),
    11: { frames: [show({ move: 'leap' })] },
    12: cycle(2, 0.6, (phase) => show({ move: 'stuck', phase: phase + 0.25 })),
  },
  margin: 300,
  /** He is larger than anybody else, and so are his pixels. */
  detail: KING_DETAIL,
};
