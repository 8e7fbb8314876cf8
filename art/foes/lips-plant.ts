// The mouth plant as the game knows it: a body that stands in the floor, and lips that rise and sink before it.
import { MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { contactShadow, filled, inked, placed } from '../core/drawing.ts';
import { cosine, lerp, type Point, sine } from '../core/geometry.ts';
import { cycle, motion, type Picture, type Piece } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { ease } from '../figure/pose.ts';
import { drawSawLeaf } from '../nature/saw-leaf.ts';
import { drawVine } from '../nature/vine.ts';
import {
  drawArms,
  drawBurstFloor,
  drawPlantHead,
  drawPlantLips,
  drawPlantSkull,
  PLANT_SCALE,
  type PlantState,
  painter,
} from './mouth-plant.ts';

/** The lips fill their box of 160 x 130. */
const HEAD_SCALE = 0.54;
const PETAL = '#c8324a';

const PETAL_SHAPE = 'M-12 0C-44 -40 -40 -96 0 -124C40 -96 44 -40 12 0Z';
const PETAL_SHADE = 'M-12 0C-44 -40 -40 -96 0 -124C-18 -90 -16 -40 -2 0Z';

/** One that has been knocked off. */
export const drawPetal = (): string =>
  placed(4, 12, inked(PETAL_SHAPE, PETAL, 5, MONSTER_LINE) + filled(PETAL_SHADE, shadowOf(PETAL, 0.42)), {
    turn: 84,
    scale: 0.42,
  });

/** Petals in which the head rests when it hangs. */
function drawCollar(sway: number, paint: (colour: string) => string): string {
  const colour = paint(PETAL);
  return [-100, -64, -30, 30, 64, 100, 142, -142, 180, 0]
    .map((turn, i) =>
      placed(
        0,
        0,
        inked(PETAL_SHAPE, i % 2 ? shadowOf(colour, 0.2) : colour, 3, MONSTER_LINE) +
          filled(PETAL_SHADE, shadowOf(colour, 0.42)),
        {
          turn: turn + 3 * sine(sway - i * 0.07),
          scale: i % 2 ? 1 : 1.1,
        },
      ),
    )
    .join('');
}

/** The neck goes up and comes back, so that the head always hides where it ends. */
const NECK: Point[] = [
  [44, -190],
  [84, -270],
  [82, -350],
  [44, -410],
  [-8, -420],
  [-54, -380],
  [-64, -300],
  [-36, -200],
];

const FLOOR = placed(150, 400, contactShadow(144, 0, 4, 0.45));
const PLATES = placed(150, 400, drawBurstFloor(), { scale: PLANT_SCALE });

/** Neck, stem and collar; 150,400 of the box is the floor. */
function drawTrunk(state: PlantState): string {
  const paint = painter(state);
  const stem: Point[] = [
    [24, -62],
    [52, -90],
    [30, -160],
    [0, -220],
  ];
  const leaves = [-116, -78, 70, 108].map((turn, i) =>
    placed(
      turn < 0 ? -20 : 50,
      -70,
      drawSawLeaf(130 - (i % 2) * 24, 30, turn, paint(i % 2 ? '#3c7a4d' : '#5f9c42')),
    ),
  );
  const trunk =
    drawVine(NECK, { radii: [36, 26], colour: paint('#3f7a45'), thorns: 9, line: 4 }) +
    leaves.join('') +
    drawVine(stem, { radii: [62, 50], colour: paint('#4f8a3f'), thorns: 7, line: 4 }) +
    placed(0, -226, drawCollar(0, paint));
  return placed(150, 400, trunk, { scale: PLANT_SCALE });
}

const LOOKS = {
  lipsWhole: { sway: 0, opening: 0, damage: 0 },
  lipsTorn: { sway: 0, opening: 0, damage: 0.7 },
  lipsStruck: { sway: 0, opening: 0, damage: 0.2, flinch: 1 },
} satisfies Record<string, PlantState>;

/** Everything but the lips. The vines sway on their own. */
function drawBody(look: keyof typeof LOOKS, sway: number, squashed = 0): Piece[] {
  // Nobody looks at the vines of a torn plant: they are those of the whole one.
  const state = { ...LOOKS[look === 'lipsTorn' ? 'lipsWhole' : look], sway };
  const { behind, before } = drawArms(state, painter(state));
  const breath = 0.014 * sine(sway) - squashed * 0.1;
  const [width, height] = [300 * (1 - breath * 0.7), 410 * (1 + breath)];
  return [
    FLOOR,
    placed(150, 400, behind, { scale: PLANT_SCALE }),
    { sprite: look, x: 150 - width / 2 + 2.4 * cosine(sway), y: 400 - (400 * height) / 410, width, height },
    placed(150, 400, before, { scale: PLANT_SCALE }),
    PLATES,
  ];
}

/** One last scream. Then it comes down, petal by petal, and has never looked so small. */
function drawWilting(share: number): string {
  const fall = ease.inOut(Math.min(1, Math.max(0, (share - 0.15) / 0.7)));
  const scream = Math.max(0, 1 - Math.abs(share - 0.08) / 0.2);
  const state: PlantState = {
    sway: share * 0.5,
    opening: Math.max(scream * 0.9, 0.16 * (1 - fall)),
    damage: lerp(0.7, 1, share),
    height: -fall,
  };
  const paint = painter(state);
  const arms = drawArms(state, paint);
  const up = 1 - fall;
  const spine: Point[] = [
    [24, -56],
    [lerp(96, 56, up), lerp(-70, -130, up)],
    [lerp(40, 40, up), lerp(-96, -250, up)],
    [lerp(-40, 0, up), lerp(-74, -300, up)],
    [lerp(-110, -10, up), lerp(-56, -230, up)],
  ];
  const head = placed(lerp(-104, 0, up), lerp(-74, -212, up), drawPlantHead(state), {
    turn: -16 * fall,
    scale: HEAD_SCALE / PLANT_SCALE,
  });
  const petals = [
    [-236, -10, -70],
    [120, -8, 64],
    [206, -6, 100],
  ].map(([x, y, turn]) =>
    placed(
      x,
      y,
      inked('M0 0C-12 -16 -12 -40 0 -52C14 -40 14 -16 0 0Z', mix(PETAL, '#7a4a48', 0.4), 3, MONSTER_LINE),
      {
        turn,
        scale: Math.max(0.01, fall),
      },
    ),
  );
  const plant =
    arms.behind +
    drawVine(spine, { radii: [52, 34], colour: paint('#4f8a3f'), thorns: 8, line: 4 }) +
    (up > 0.1
      ? placed(lerp(-60, 0, up), lerp(-80, -226, up), drawCollar(share, paint), { scale: 0.6 + 0.4 * up })
      : '') +
    arms.before;
  return placed(150, 400, plant + drawBurstFloor() + petals.join('') + head, { scale: PLANT_SCALE });
}

const WILTING = Array.from(
  { length: 8 },
  (_, i): Drawing => ({
    width: 440,
    height: 440,
    // Only the last one stays.
    detail: i < 7 ? 0.7 : 1,
    content: placed(70, 20, drawWilting(i / 7)),
  }),
);

/** The head, looking to the right; its lips come over it. */
const SKULL: Drawing = {
  width: 320,
  height: 300,
  content: placed(160, 150, drawPlantSkull({ sway: 0, opening: 0, damage: 0, height: 0.7 }), {
    mirror: true,
    scale: HEAD_SCALE,
  }),
};

/** What is the same in many frames. Trunks and head are shifted and stretched as they breathe. */
export const LIPS_SPRITES: Record<string, Drawing> = {
  ...Object.fromEntries(
    Object.entries(LOOKS).map(([name, state]) => [
      name,
      { width: 300, height: 410, content: drawTrunk(state) },
    ]),
  ),
  ...Object.fromEntries(WILTING.map((drawing, i) => [`lipsWilting${i}`, drawing])),
  lipsSkull: SKULL,
};

export const LIPS_PLANT: Picture = {
  size: [300, 400],
  animations: {
    0: cycle(8, 2.4, (sway) => drawBody('lipsWhole', sway)),
    1: { frames: [drawBody('lipsStruck', 0.2, 1)] },
    2: cycle(8, 1.8, (sway) => drawBody('lipsTorn', sway)),
    3: motion(8, 1.6, (_, i) => [FLOOR, { sprite: `lipsWilting${i}`, x: -70, y: -20 }]),
  },
  margin: 70,
};

/** The lips tilt a little against the head, which only nods. */
const showHead = (state: PlantState, tilt: number, x = 0, y = 0): Piece[] => [
  { sprite: 'lipsSkull', x: x - 80, y: y - 85 },
  placed(80 + x, 65 + y, drawPlantLips(state), { mirror: true, scale: HEAD_SCALE, turn: tilt }),
];

/** It opens early, so that a shot out of turn still comes out of an open mouth. */
function drawRising(share: number): Piece[] {
  const opening = ease.out(Math.min(1, share / 0.42));
  const charge = Math.min(1, Math.max(0, (share - 0.2) / 0.6));
  const tremble = charge > 0.5 ? 2 * sine(share * 9) : 0;
  const state = { sway: 0, opening: lerp(0.08, 0.66 + 0.34 * charge, opening), damage: 0 };
  return showHead(state, 5 - 8 * opening, tremble, -tremble);
}

const drawStruck = (i: number): string =>
  placed(
    80 - (i ? 6 : 18),
    61,
    drawPlantHead({ sway: 0.7, opening: 0, damage: 0, height: 0.1, flinch: i ? 0.25 : 1 }),
    { mirror: true, scale: HEAD_SCALE, turn: i ? -4 : -18 },
  );

export const LIPS: Picture = {
  size: [160, 130],
  animations: {
    0: cycle(2, 2, (sway, i) =>
      showHead({ sway, opening: 0.03 + i * 0.05, damage: 0, height: 0.5 }, 6, 0, i * 3),
    ),
    1: motion(8, 2, drawRising),
    2: cycle(4, 0.9, (sway) =>
      showHead(
        { sway, opening: 0.26 + 0.1 * sine(sway), damage: 0, height: 0.05 },
        12,
        0,
        4 + 4 * sine(sway),
      ),
    ),
    3: motion(2, 0.5, (_, i) => drawStruck(i)),
  },
  margin: 100,
};
