// The mouth plant of the processing floor. One function draws it in every state; the frames are numbers.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, inked, placed } from '../core/drawing.ts';
import { cosine, hang, lerp, lerpPoint, type Point, sine } from '../core/geometry.ts';
import { bezier } from '../core/paths.ts';
import { ease } from '../figure/pose.ts';
import { drawSawLeaf } from '../nature/saw-leaf.ts';
import { drawVine } from '../nature/vine.ts';
import { drawMaw } from './maw.ts';

export interface PlantState {
  /** Phase of the swaying, in cycles. */
  sway: number;
  /** Mouth: 0 pressed shut, 1 wide open. */
  opening: number;
  /** 0 whole, from 0.5 on torn, 1 withered. */
  damage: number;
  /** Head: 1 above the stem, 0 hangs beside it, -1 lies on the floor. */
  height?: number;
  /** Moment of a hit: 1 squashed and pale, 0 recovered. */
  flinch?: number;
}

/** In the game it stands 450 px high; the lips are 190 px wide. */
export const PLANT_SCALE = 0.68;

const TORN = 0.5;

/** Everything the plant wears loses its colour with the damage, and flashes cream when it is hit. */
export const painter =
  ({ damage, flinch = 0 }: PlantState) =>
  (colour: string): string => {
    const withered = mix(colour, '#7a6648', Math.max(0, damage - TORN) * 1.3);
    return mix(withered, '#fff3cf', flinch * 0.55);
  };

/** Where the head is and how it is tilted, in units of the drawing. The acid ball starts here. */
function headOf({ sway, height = 1, flinch = 0 }: PlantState): { at: Point; turn: number } {
  const [up, hanging, fallen]: Point[] = [
    [-36, -440],
    [-150, -238],
    [-190, -116],
  ];
  const place = height > 0 ? lerpPoint(hanging, up, height) : lerpPoint(hanging, fallen, -height);
  const life = height > 0 ? 1 : 1 + height;
  const turn = height > 0 ? lerp(14, -7, height) : lerp(14, -10, -height);
  return {
    at: [place[0] + sine(sway) * 10 * life + flinch * 34, place[1] + cosine(sway) * 6 * life - flinch * 12],
    turn: turn + sine(sway) * 4 * life + flinch * 16,
  };
}

/** The stem swings up and over; its last part always points into the head. */
function stemOf(state: PlantState): Point[] {
  const { height = 1 } = state;
  const { at } = headOf(state);
  const up = Math.max(0, height);
  const limp = Math.max(0, -height);
  const shoulder: Point = [lerp(170, 190, up) - limp * 60, lerp(-300, -150, up) + limp * 190];
  const neck: Point = [lerp(-60, 90, up) - limp * 20, lerp(-480, -330, up) + limp * 330];
  const end: Point = [at[0] + lerp(44, 40, up), at[1] + lerp(-30, 60, up)];
  return bezier([24, -52], shoulder, neck, end, 20);
}

const GREEN = '#4f8a3f';
const DEEP_GREEN = '#35684a';

/** Vines behind and before the stem. The one at the right has a small mouth of its own. */
export function drawArms(state: PlantState, paint: (colour: string) => string) {
  const { sway, damage, height = 1 } = state;
  const limp = Math.max(0, -height);
  const [s, c] = [sine(sway) * (1 - limp), cosine(sway) * (1 - limp)];
  const drop = (point: Point): Point => [point[0], lerp(point[1], -14, limp)];
  const rear = bezier([60, -24], drop([210, -70]), drop([200, -250 + c * 14]), drop([150 + s * 12, -318]));
  const whip = bezier([80, -20], drop([180, -14]), drop([250, -90]), drop([232 + s * 10, -190 + c * 12]));
  const front = bezier(
    [-40, -22],
    drop([-150, -60]),
    drop([-200, -110 + s * 14]),
    drop([-252, -22 + c * 10]),
  );
  const bud = drawMaw({ id: 'bud', opening: 0.55 * (1 - limp), torn: damage > TORN, paint });
  const [budX, budY] = rear[rear.length - 1];
  return {
    behind:
      drawVine(rear, { radii: [24, 8], colour: paint(DEEP_GREEN), thorns: 8 }) +
      drawVine(whip, { radii: [18, 5], colour: paint(DEEP_GREEN), thorns: 6 }) +
      placed(budX, budY, bud, { turn: -40 + limp * 90, scale: 0.3 }),
    before: drawVine(front, { radii: [22, 6], colour: paint(GREEN), thorns: 7 }),
  };
}

/** Saw-edged leaves around the head. Near the floor the lower ones fold; a torn plant has lost some. */
function drawMane({ sway, damage, height = 1 }: PlantState, paint: (colour: string) => string): string {
  const droop = Math.max(0, -height) * 24;
  const angles = [-150, -118, -86, -54, -22, 10, 42, 74, 106, 138, 172];
  const leaves = angles.map((angle, i) => {
    if (damage > TORN && i % 4 === 1) return '';
    const [x, y] = hang([0, 0], 180 - angle, 1);
    const pressed = Math.abs(angle) > 100 ? 1 - 0.5 * Math.min(1, 1 - height) : 1;
    const length = ((damage > TORN && i % 4 === 3 ? 116 : 158) + (i % 2) * 32) * pressed;
    const swing = angle + 3 * sine(sway - 0.1) * (i % 2 ? 1 : -1) + Math.sign(angle) * droop;
    const colour = paint(i % 2 ? '#3c7a4d' : '#5f9c42');
    return placed(x * 74, y * 62 + 10, drawSawLeaf(length, 32, swing, colour));
  });
  return leaves.join('');
}

const WARTS: [x: number, y: number, size: number][] = [
  [-130, -44, 9],
  [-104, -78, 7],
  [-70, -106, 8],
  [104, -84, 8],
  [138, -34, 7],
  [-140, 50, 8],
  [-112, 100, 9],
  [120, 96, 10],
  [144, 46, 7],
  [72, -112, 6],
];

/** Three cuts that the crowbar left; sap runs out of them. */
const CUTS =
  inked('M92 -104L126 -56L112 -62L88 -98Z', '#3a1440', 2, MONSTER_LINE) +
  inked('M-132 62L-96 104L-104 112L-138 72Z', '#3a1440', 2, MONSTER_LINE) +
  filled('M116 -60C122 -40 112 -30 120 -8C128 -24 130 -44 124 -58Z', '#b6f23c', 0.9) +
  filled('M-100 108C-96 124 -104 134 -96 150C-88 138 -88 120 -94 106Z', '#b6f23c', 0.9);

function drawBulb(paint: (colour: string) => string): string {
  const violet = paint('#7a3f78');
  return (
    inked(
      'M-166 6C-176 -92 -96 -142 4 -140C104 -142 174 -88 166 8C170 118 92 164 0 164C-96 164 -170 112 -166 6Z',
      violet,
      4,
      MONSTER_LINE,
    ) +
    filled(
      `M-166 6C-176 -92 -96 -142 4 -140C-70 -120 -124 -70 -122 6C-124 90 -70 140 0 164
        C-96 164 -170 112 -166 6Z`,
      shadowOf(violet, 0.45),
    ) +
    filled('M30 -128C90 -122 138 -86 146 -40C116 -82 78 -104 26 -112Z', lightOf(violet, 0.4), 0.9) +
    WARTS.map(
      ([x, y, size]) =>
        circle(x, y, size, paint('#d9c65a')) +
        ellipse(x - 1.5, y + 2, size * 0.62, size * 0.62, '#a8752f', 0.6),
    ).join('')
  );
}

/** Bulb and mane, upright around 0,0. */
export function drawPlantSkull(state: PlantState): string {
  const paint = painter(state);
  return drawMane(state, paint) + drawBulb(paint) + (state.damage > TORN ? CUTS : '');
}

/** The lips, where they belong on the bulb. */
export function drawPlantLips(state: PlantState): string {
  const { opening, damage, height = 1 } = state;
  const panting = height < 0.4 && damage < 1 && opening > 0.1;
  const maw = drawMaw({
    id: 'head',
    opening,
    charge: height > 0.6 ? Math.max(0, (opening - 0.6) / 0.4) : 0,
    tongue: panting ? Math.min(1, (0.4 - height) * 2.5) : 0,
    torn: damage > TORN,
    paint: painter(state),
  });
  return placed(-8, 4 - opening * 10, maw);
}

export function drawPlantHead(state: PlantState): string {
  const { height = 1, flinch = 0 } = state;
  const limp = Math.max(0, -height);
  const squash = `scale(${1 + flinch * 0.08 + limp * 0.06} ${1 - flinch * 0.12 - limp * 0.28})`;
  return `<g transform="${squash}">${drawPlantSkull(state)}${drawPlantLips(state)}</g>`;
}

function drawHead(state: PlantState): string {
  const { at, turn } = headOf(state);
  return placed(at[0], at[1], drawPlantHead(state), { turn });
}

/** Floor plates that it has lifted, and the acid that runs between them. */
export function drawBurstFloor(): string {
  const steel = '#5f6296';
  const plates = `M-196 -10L-172 -58L-132 -44L-104 -72L-62 -46L-24 -66L20 -48L62 -72L104 -46L146 -66L176 -50
    L196 -10L168 6L-170 6Z`;
  const stripes = [-140, -92, -44, 4, 52, 100].map((x) =>
    filled(`M${x} -26L${x + 22} -26L${x + 12} -12L${x - 10} -12Z`, '#23223f'),
  );
  return (
    inked(plates, steel, 2.6, MONSTER_LINE) +
    filled('M-195 -10L-172 -57L-134 -44L-122 4L-169 5Z', shadowOf(steel, 0.5)) +
    filled('M-186 -26L184 -26L178 -12L-180 -12Z', '#e0a83a') +
    stripes.join('') +
    filled(
      `M-50 -54C-42 -30 -56 -16 -46 4C-36 -8 -32 -34 -22 -62ZM66 -68C72 -42 62 -26 74 -8
        C82 -20 82 -46 90 -52Z`,
      '#b6f23c',
      0.9,
    )
  );
}

/** 0,0 is the floor under the stem. */
export function drawMouthPlant(state: PlantState): string {
  const paint = painter(state);
  const arms = drawArms(state, paint);
  const stem = drawVine(stemOf(state), { radii: [56, 36], colour: paint(GREEN), thorns: 12, line: 4 });
  const fallen = (state.height ?? 1) < -0.4;
  const plant = arms.behind + stem + (fallen ? '' : drawHead(state));
  return placed(
    0,
    0,
    contactShadow(214, 0, 6, 0.45) + plant + arms.before + drawBurstFloor() + (fallen ? drawHead(state) : ''),
    { scale: PLANT_SCALE },
  );
}

/** Two seconds: the head rises, then the lips part, then the throat glows. */
export function waking(share: number, damage = 0): PlantState {
  const rise = ease.out(Math.min(1, share / 0.5));
  const open = ease.inOut(Math.min(1, Math.max(0, (share - 0.3) / 0.6)));
  return { sway: share * 0.4, opening: lerp(0.04, 1, open), damage, height: lerp(0.4, 1, rise) };
}
