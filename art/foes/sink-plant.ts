// The plant in the sink: a vine out of the drain that ends in something human.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { box, contactShadow, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { hang, lerp, lerpPoint, type Point, round, sine } from '../core/geometry.ts';
import { bezier, ribbon } from '../core/paths.ts';
import { cycle, motion, type Picture, type Piece } from '../core/picture.ts';
import { between, ease } from '../figure/pose.ts';
import { drawLeaf } from '../nature/foliage.ts';

const GREEN = '#5fa348';
const DARK = shadowOf(GREEN, 0.38);
const THORN = '#f2dcae';
const DANGER = '#ff5340';

/** Height of the drain above the floor. */
const DRAIN: Point = [4, -172];

interface Bend {
  /** Handles and end of the vine, seen from the floor under the sink. */
  first: { x: number; y: number };
  second: { x: number; y: number };
  hand: { x: number; y: number };
  /** Direction of the hand: 0 hangs down, 90 points right, -90 points left. */
  turn: number;
  /** 0 flat, 1 a fist. */
  curl: number;
  /** Degrees between the fingers. */
  spread: number;
}

const BENDS = {
  sway: {
    first: { x: 44, y: -300 },
    second: { x: -40, y: -400 },
    hand: { x: -88, y: -318 },
    turn: -34,
    curl: 0.34,
    spread: 15,
  },
  rear: {
    first: { x: 110, y: -260 },
    second: { x: 96, y: -420 },
    hand: { x: 16, y: -372 },
    turn: -112,
    curl: 0.12,
    spread: 25,
  },
  lash: {
    first: { x: -10, y: -290 },
    second: { x: -110, y: -60 },
    hand: { x: -226, y: -50 },
    turn: -88,
    curl: 0.08,
    spread: 17,
  },
  /** The blow has cost its strength: it lies where it has slid back to. */
  rest: {
    first: { x: -40, y: -310 },
    second: { x: -150, y: -170 },
    hand: { x: -84, y: -46 },
    turn: -84,
    curl: 0.16,
    spread: 14,
  },
  wince: {
    first: { x: 84, y: -290 },
    second: { x: 30, y: -420 },
    hand: { x: -52, y: -362 },
    turn: -74,
    curl: 0.86,
    spread: 9,
  },
  sag: {
    first: { x: -6, y: -286 },
    second: { x: -150, y: -300 },
    hand: { x: -196, y: -44 },
    turn: -10,
    curl: 0.5,
    spread: 8,
  },
} satisfies Record<string, Bend>;

interface SinkPlantState {
  sway?: number;
  /** 0 sways, 1 has drawn back: fingertips red. */
  rear?: number;
  /** 0 to 1: from rearing to lying along the floor. */
  lash?: number;
  /** 0 to 1: from there back to the foot of the sink. */
  rest?: number;
  /** It has been cut, and makes a fist. */
  winces?: boolean;
  /** The hand is cut off; the rest twitches. */
  stump?: boolean;
  /** The thin vine at the right has caught somebody, 0 to 1. */
  grips?: number;
  /** 0 stands, 1 hangs over the rim. */
  sag?: number;
  /** Stretched on the floor it cramps once more. */
  twitch?: number;
  /** Cut off at the drain. */
  dry?: boolean;
}

/** The bend of the vine between its three great moves. */
function bendOf(state: SinkPlantState): Bend {
  const { sway = 0, rear = 0, lash = 0, rest = 0, sag = 0 } = state;
  const awake = state.winces ? BENDS.wince : BENDS.sway;
  const raised = between(between(awake, BENDS.rear, ease.inOut(rear)), BENDS.lash, ease.out(lash));
  const moved = between(between(raised, BENDS.rest, rest), BENDS.sag, ease.inOut(sag));
  // A stump has less to swing, and swings more.
  const loose = (1 - Math.max(lash, rear * 0.6, sag)) * (state.stump ? 2.6 : 1);
  const [x, y] = [sine(sway) * 12 * loose, sine(sway * 2 + 0.2) * 5 * loose];
  return {
    ...moved,
    second: { x: moved.second.x + x * 0.7, y: moved.second.y + y },
    hand: { x: moved.hand.x + x, y: moved.hand.y + y },
    turn: moved.turn + sine(sway - 0.15) * 9 * loose,
    curl: moved.curl + 0.22 * (state.twitch ?? 0),
  };
}

/** A ribbon with thorns on both sides and leaves where nobody would hold it. */
function drawVine(spine: Point[], from: number, to: number, seed = 0): string {
  const radii = spine.map((_, i) => lerp(from, to, (i / (spine.length - 1)) ** 0.7));
  const body = ribbon(spine, radii);
  const last = spine.length - 1;
  const thorns = spine.slice(2, last - 1).map((point, i) => {
    if (i % 3 !== seed % 3) return '';
    const side = i % 2 ? 1 : -1;
    const [nx, ny] = body.normals[i + 2];
    const radius = radii[i + 2];
    const at = (out: number, along: number): string =>
      `${round(point[0] + nx * side * out - ny * along)} ${round(point[1] + ny * side * out + nx * along)}`;
    return inked(
      `M${at(radius - 2, -6)}L${at(radius + 15, 3)}L${at(radius - 2, 6)}Z`,
      THORN,
      2.2,
      MONSTER_LINE,
    );
  });
  const rings = spine.slice(1, last).map(([x, y], i) => {
    if (i % 2) return '';
    const [nx, ny] = body.normals[i + 1];
    const r = radii[i + 1] * 0.8;
    return stroked(
      `M${round(x - nx * r)} ${round(y - ny * r)}Q${round(x + ny * 4)} ${round(y - nx * 4)}
        ${round(x + nx * r)} ${round(y + ny * r)}`,
      DARK,
      2,
      0.65,
    );
  });
  const dark = body.normals[Math.floor(last / 3)][0] > 0 ? -1 : 1;
  return (
    thorns.join('') +
    inked(body.outline, GREEN, 3, MONSTER_LINE) +
    filled(body.band(dark * 0.98, dark * 0.2), DARK) +
    filled(body.band(-dark * 0.56, -dark * 0.8, 1, last), lightOf(GREEN, 0.4), 0.8) +
    rings.join('')
  );
}

/** One finger: three joints, and a thorn for a nail. */
function drawFinger(root: Point, angle: number, length: number, curl: number, heat: number): string {
  const first = hang(root, angle, length * 0.42);
  const second = hang(first, angle + curl * 62, length * 0.34);
  const tip = hang(second, angle + curl * 128, length * 0.28);
  const spine = bezier(root, first, lerpPoint(first, second, 0.85), tip, 9);
  const hot = mix(GREEN, DANGER, heat);
  const body = ribbon(
    spine,
    spine.map((_, i) => lerp(11.5, 7.4, i / 8)),
  );
  const end = angle + curl * 128;
  const [left, right, nail] = [hang(tip, end - 90, 6.5), hang(tip, end + 90, 6.5), hang(tip, end, 21)];
  const claw = `M${left.map(round).join(' ')}L${nail.map(round).join(' ')}L${right.map(round).join(' ')}Z`;
  const glowing = heat > 0.05 ? ellipse(tip[0], tip[1], 24, 24, 'url(#tip)', heat) : '';
  return (
    inked(claw, mix(THORN, DANGER, heat), 2.4, MONSTER_LINE) +
    inked(body.outline, GREEN, 3, MONSTER_LINE) +
    filled(body.band(-0.98, -0.15), DARK, 0.85) +
    filled(body.band(0.5, 0.8, 1, 6), lightOf(GREEN, 0.45), 0.75) +
    (heat > 0.05 ? filled(body.band(-0.9, 0.9, 6, 9), hot) + ellipse(tip[0], tip[1], 6.2, 6.2, hot) : '') +
    glowing
  );
}

/** A big hand that hangs from the wrist at 0,0. Its palm has a lifeline. */
function drawPlantHand(curl: number, spread: number, heat: number): string {
  const palm = `M-13 -6C-24 6 -32 24 -28 44C-18 56 16 58 27 46C34 26 24 6 13 -6Z`;
  const fingers = [-1.5, -0.5, 0.5, 1.5].map((place, i) =>
    drawFinger([place * 14, 42 - Math.abs(place) * 3], place * spread, [46, 56, 58, 48][i], curl, heat),
  );
  const thumb = drawFinger([24, 16], 64 - curl * 130, 46, -curl * 0.5, heat);
  return (
    `<defs>${glow('tip', [
      [0, DANGER, 0.75],
      [0.4, DANGER, 0.3],
      [1, DANGER, 0],
    ])}</defs>` +
    thumb +
    fingers.join('') +
    inked(palm, GREEN, 3, MONSTER_LINE) +
    filled('M-13 -6C-24 6 -32 24 -28 44C-24 49 -18 51 -12 52C-18 34 -14 12 -4 -5Z', DARK) +
    stroked('M14 8C6 18 4 30 8 44M-8 22C0 16 10 16 20 24', DARK, 2.6) +
    stroked('M-16 50Q-14 45 -9 47M0 53Q3 47 8 50', DARK, 2.2)
  );
}

const WHITE = '#f4f1e6';
const CERAMIC_LINE = '#4a5a68';

/** What lies behind the vine: the pillar, the far rim and the dark drain. */
const drawSinkBack = (): string =>
  contactShadow(64, 4, 2) +
  inked('M-16 -112L24 -112L30 0L-22 0Z', WHITE, 2, CERAMIC_LINE) +
  filled('M-16 -112L-2 -112L-4 0L-22 0Z', shadowOf(WHITE, 0.26)) +
  inked('M-100 -184C-100 -198 108 -198 108 -184L104 -172L-96 -172Z', lightOf(WHITE, 0.4), 2, CERAMIC_LINE) +
  ellipse(4, -184, 86, 8, '#5c7a78');

/** The bowl hides the root of the vine. It is cracked from inside. */
const drawSinkFront = (): string =>
  inked(
    `M-96 -180C-40 -172 48 -172 104 -180C102 -140 72 -108 40 -104L-32 -104
    C-62 -108 -92 -140 -96 -180Z`,
    WHITE,
    2,
    CERAMIC_LINE,
  ) +
  filled(
    `M-96 -180C-80 -178 -66 -177 -52 -176C-50 -140 -34 -112 -14 -104L-32 -104
    C-62 -108 -92 -140 -96 -180Z`,
    shadowOf(WHITE, 0.26),
  ) +
  stroked('M-90 -172C-36 -165 46 -165 98 -172', '#ffffff', 3) +
  stroked('M60 -174L52 -152L62 -138L50 -120M52 -152L38 -142M-60 -174L-54 -156L-62 -146', '#5d7378', 2.6) +
  filled('M50 -120L62 -138L68 -128Z', '#6f8a86');

const drawTap = (): string =>
  inked(
    `M70 -188L70 -214C70 -226 50 -226 48 -212L40 -212C42 -236 80 -236 80 -212L80 -188Z`,
    '#a9bcc2',
    2,
    '#42545f',
  ) +
  inked('M62 -194L90 -194L90 -186L62 -186Z', '#c9d6d8', 2, '#42545f') +
  box(84, -204, 12, 6, '#d9564a', { radius: 3, line: '#5a2430', width: 1.8 });

const crownLeaf = (angle: number, i: number): string =>
  placed(
    DRAIN[0] + angle * 0.3,
    DRAIN[1] + 4,
    drawLeaf(50 - (i % 2) * 12, 12, angle + sine(-i * 0.1) * 5, i % 2 ? '#3f8a55' : '#6fae4a', {
      curl: angle * 0.005,
    }),
  );

/** The thin vine beside the tap. It is not asleep either. */
function drawSideVine(grips: number, sway: number): string {
  const tip: Point = [lerp(120 + sine(sway) * 8, 232, grips), lerp(-300, -204 + sine(sway) * 6, grips)];
  const side = bezier(DRAIN, [60, -250], [lerp(130, 150, grips), lerp(-240, -270, grips)], tip, 14);
  const fingers = grips
    ? [-60, -20, 20, 60].map((turn) => drawLeaf(44, 10, 96 + turn, turn > 0 ? '#6fae4a' : '#3f8a55')).join('')
    : drawLeaf(34, 10, 18, '#6fae4a') + drawLeaf(30, 9, -50, '#3f8a55');
  return drawVine(side, lerp(9, 14, grips), lerp(4, 9, grips), 1) + placed(side[13][0], side[13][1], fingers);
}

const CROWN = [-64, -34, -8, 22, 50, 76].map(crownLeaf);

/** In the game's box the sink stands here. */
const STAND: Point = [165, 380];
/** From the corner of a layer of the sink to the floor under its middle. */
const FOOT: Point = [120, 258];

/** It stays as white as it is while the plant withers. */
const layOfSink = (sprite: 'sinkBack' | 'sinkFront'): Piece => ({
  sprite,
  x: STAND[0] - FOOT[0],
  y: STAND[1] - FOOT[1],
  tint: '#ffffff',
});
const SINK_BACK = layOfSink('sinkBack');
const SINK_FRONT = layOfSink('sinkFront');
const sinkLayer = (content: string) => ({ width: 240, height: 272, content: placed(...FOOT, content) });

/**
 * From back to front: sink, vine, bowl, hand. What does not move is the same piece in every frame.
 * Origin: the floor under the middle of the sink. The hand reaches to the left.
 */
function drawSinkPlant(state: SinkPlantState): Piece[] {
  const { rear = 0, lash = 0, grips = 0, sway = 0 } = state;
  if (state.dry) return [drawSinkBack() + drawTap() + drawRest() + drawSinkFront()];
  const bend = bendOf(state);
  const full = bezier(
    DRAIN,
    [bend.first.x, bend.first.y],
    [bend.second.x, bend.second.y],
    [bend.hand.x, bend.hand.y],
    22,
  );
  const spine = state.stump ? full.slice(0, 11) : full;
  const [endX, endY] = spine[spine.length - 1];
  const heat = rear * (1 - lash * 0.5);
  const drip = 8 * sine(sway);
  const cut = state.stump
    ? placed(
        endX,
        endY,
        ellipse(0, 0, 14, 9, '#cfe6a0') + stroked(`M-4 4L-7 ${22 + drip}M5 4L7 ${15 - drip}`, '#a6d95a', 5),
      )
    : placed(bend.hand.x, bend.hand.y, drawPlantHand(bend.curl, bend.spread, heat), {
        turn: -bend.turn,
        scale: 1.14 + 0.26 * heat,
      });
  return [
    SINK_BACK,
    drawSideVine(grips, grips ? sway : 0),
    drawVine(spine, 25, state.stump ? 17 : 14),
    SINK_FRONT,
    cut,
  ];
}

const drawRest = (): string =>
  [-40, -14, 12, 38].map((angle) => placed(4, -176, drawLeaf(34, 8, angle * 1.6, '#8a7a4a'))).join('') +
  inked('M-14 -168L-12 -190L-2 -186L6 -194L18 -188L20 -168Z', '#9a8a55', 2.6, MONSTER_LINE);

const inBox = (state: SinkPlantState): Piece[] =>
  drawSinkPlant(state).map((piece) => (typeof piece === 'string' ? placed(...STAND, piece) : piece));

export const SINK_SPRITES = {
  sinkBack: sinkLayer(drawSinkBack() + drawTap() + CROWN.slice(0, 3).join('')),
  sinkFront: sinkLayer(CROWN.slice(3).join('') + drawSinkFront()),
  /** What the eye sees of a hand that is too fast. Soft things need few pixels. */
  lashTrail: {
    width: 340,
    height: 400,
    detail: 0.5,
    content: placed(
      360,
      424,
      filled(
        'M-40 -420C-190 -400 -330 -240 -356 -40L-300 -36C-270 -190 -170 -330 -40 -420Z',
        '#f4ffd8',
        0.8,
      ) +
        filled('M-90 -400C-210 -350 -310 -220 -340 -60L-316 -50C-280 -200 -200 -320 -90 -400Z', DANGER, 0.6),
    ),
  },
};

/** Dust where it hits the floor. */
const IMPACT = stroked('M-352 -14L-376 -22M-330 -4L-352 6M-216 -2L-196 8M-350 -34L-374 -48', '#fffde6', 6);

export const SINK_PLANT: Picture = {
  size: [300, 380],
  animations: {
    // There and back: the middle frames serve twice.
    0: cycle(8, 2, (_, i) => inBox({ sway: 0.25 + Math.min(i, 8 - i) / 8 })),
    1: motion(4, 0.7, (share) =>
      inBox({ rear: [0.45, 0.86, 1, 1][Math.round(share * 3)], sway: share > 0.9 ? 0.1 : 0 }),
    ),
    // Frames of 0.15 s: the blow, the floor, and then it lies there.
    2: {
      frames: [
        [{ sprite: 'lashTrail', x: STAND[0] - 360, y: STAND[1] - 424 }, ...inBox({ rear: 1, lash: 0.34 })],
        [...inBox({ rear: 1, lash: 1 }), placed(...STAND, IMPACT)],
        inBox({ lash: 1, rest: 0.6 }),
        ...Array.from({ length: 9 }, (_, i) => inBox({ lash: 1, rest: 1, twitch: i % 3 === 1 ? 1 : 0 })),
      ],
      seconds: 1.8,
      once: true,
    },
    3: cycle(2, 0.16, (_, i) => inBox({ winces: true, sway: i / 2 + 0.25 })),
    5: motion(5, 0.8, (_, i) => inBox({ stump: true, sag: [0, 0.2, 0.4, 0.5, 0.4][i], sway: 0 })),
    6: cycle(4, 0.7, (phase) => inBox({ stump: true, sway: phase })),
    7: cycle(4, 0.6, (phase) => inBox({ stump: true, grips: 1, sway: phase })),
    9: { frames: [inBox({ dry: true })] },
  },
  margin: 230,
};

/** The hand alone, as it falls and as it lies. Its fingers have not heard the news. */
const drawLooseHand = (curl: number, turn: number, x: number, y: number): string =>
  placed(x, y, drawPlantHand(curl, 13, 0) + ellipse(0, -6, 12, 6, '#cfe6a0'), { turn, scale: 0.64 });

const STAIN =
  ellipse(35, 42, 33, 6, '#7fb83f', 0.85) +
  ellipse(20, 40, 12, 3, '#b6e06a', 0.8) +
  ellipse(62, 45, 9, 2.6, '#7fb83f', 0.85);

export const CUT_HAND: Picture = {
  size: [70, 50],
  animations: {
    0: { frames: [drawLooseHand(0.5, 24, 50, -20)] },
    1: { frames: [STAIN] },
    2: cycle(4, 1.2, (_, i) => STAIN + drawLooseHand([0.3, 0.42, 0.3, 0.24][i], 82, 72, 4)),
  },
  margin: 30,
};

/** Chlorophyll on the mirror. It runs down slowly and stays. */
function drawGreenSplash(share: number): string {
  const rays = Array.from({ length: 11 }, (_, i) => {
    const angle = (i / 11) * Math.PI * 2;
    const reach = (24 + ((i * 29) % 40)) * Math.min(1, share * 1.6 + 0.25);
    const [x, y] = [80 + Math.cos(angle) * reach, 60 + Math.sin(angle) * reach * 0.8];
    return (
      stroked(`M80 60L${round(x)} ${round(y)}`, '#7fc23f', 13 - (i % 3) * 3) +
      ellipse(x, y, 9 - (i % 3) * 2, 8 - (i % 3) * 2, '#7fc23f')
    );
  });
  const runs = [52, 78, 104].map((x, i) =>
    stroked(`M${x} 66L${x} ${round(70 + share * (62 - i * 14))}`, '#7fc23f', 8 - i),
  );
  return (
    rays.join('') +
    runs.join('') +
    ellipse(80, 60, 20 + 14 * share, 17 + 11 * share, '#7fc23f') +
    ellipse(86, 53, 12 * share + 3, 6 * share + 2, '#d3f28a', 0.9)
  );
}

export const GREEN_SPLASH: Picture = {
  size: [160, 140],
  animations: { 1: motion(5, 0.5, drawGreenSplash) },
  margin: 16,
  detail: 1,
};
