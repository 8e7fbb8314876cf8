// The two hands of one plant: the left hangs from the laboratory's ceiling, the right guards the library door.
import { mix } from '../core/colour.ts';
import { ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { type Point, sine } from '../core/geometry.ts';
import { bezier } from '../core/paths.ts';
import { cycle, motion, type Picture } from '../core/picture.ts';
import type { Placement } from '../core/placement.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawStraightSawLeaf } from '../nature/saw-leaf.ts';
import { drawDevilHand, drawStem, type HandState } from './devil-hand.ts';

// The left hand, 240 x 230 under the ceiling. Stem and hand are sprites, so that it can reach down.

const HAND = { width: 300, height: 320, x: 150, y: 50 };
const STEM = { width: 120, height: 640 };

const hangingHand = (state: HandState, more = ''): Drawing => ({
  width: HAND.width,
  height: HAND.height,
  content: placed(HAND.x, HAND.y, drawDevilHand({ ring: true, ...state }) + more, { scale: 0.84 }),
});

/** All that is left of the scientist: his goggles, by their strap. */
const GOGGLES =
  stroked('M-2 150C-26 172 -34 186 -30 200M6 150C34 166 40 184 34 204', '#1a1026', 9) +
  stroked('M-2 150C-26 172 -34 186 -30 200M6 150C34 166 40 184 34 204', '#7a4a3a', 5) +
  [-16, 20]
    .map(
      (x) =>
        ellipse(x, 210, 20, 20, '#1a1026') +
        ellipse(x, 210, 17, 17, '#4a6b62') +
        ellipse(x, 210, 12, 12, '#8fe6d2') +
        stroked(`M${x - 5} 212L${x + 4} 203`, '#ffffff', 3, 0.8),
    )
    .join('');

export const HAND_SPRITES: Record<string, Drawing> = {
  handOpen0: hangingHand({ sway: 0, grip: -0.1, mouth: 0.4 }),
  handOpen1: hangingHand({ sway: 0.25, grip: -0.24, mouth: 0.5 }),
  handOpen2: hangingHand({ sway: 0.75, grip: 0.04, mouth: 0.3 }),
  handShut0: hangingHand({ sway: 0, grip: 0.94, mouth: 0 }, GOGGLES),
  handShut1: hangingHand({ sway: 0.25, grip: 1, mouth: 0 }, GOGGLES),
  handWide: hangingHand({ sway: 0.2, grip: -1, mouth: 1 }),
  handClosing: hangingHand({ sway: 0.5, grip: 0.45, mouth: 0.7 }),
  handStem: {
    width: STEM.width,
    height: STEM.height,
    content: drawStem(
      Array.from(
        { length: 26 },
        (_, i): Point => [60 + 12 * Math.sin(i * 0.42), (i / 25) * (STEM.height - 20)],
      ),
      25,
      17,
    ),
  },
};

/** `drop` is how far the wrist has come down from its place under the ceiling. */
const hanging = (sprite: string, drop = 0, aside = 0): Placement[] => [
  { sprite: 'handStem', x: 62 + aside * 0.4, y: 20 - STEM.height + 20 + drop },
  { sprite, x: 120 - HAND.x + aside, y: 6 - HAND.y + 14 + drop },
];

const REACH: [sprite: string, drop: number][] = [
  ['handOpen0', -16],
  ['handWide', 80],
  ['handWide', 220],
  ['handClosing', 268],
  ['handShut0', 262],
  ['handShut1', 120],
];

export const LEFT_HAND: Picture = {
  size: [240, 230],
  animations: {
    0: cycle(6, 1.5, (phase, i) =>
      hanging(`handOpen${[0, 1, 1, 0, 2, 2][i]}`, 3 * sine(phase), 4 * sine(phase + 0.2)),
    ),
    1: cycle(4, 1.6, (phase, i) => hanging(`handShut${i % 2}`, 4 * sine(phase), 2 * sine(phase + 0.25))),
    2: motion(REACH.length, 0.8, (_, i) => hanging(...REACH[i])),
  },
};

// The right hand, 260 x 300 before the library door. It comes out of the same place on the floor in all that it does.

const ROOT: Point = [-34, 325];
/** How far higher the box lies once the hand is glued to the ceiling. */
const LIFT = 220;
const WRIST = { width: 460, height: 460, x: 230, y: 230 };

const rightHand = (state: HandState): Drawing => ({
  width: WRIST.width,
  height: WRIST.height,
  content: placed(WRIST.x, WRIST.y, drawDevilHand(state), { scale: 0.8 }),
});

export const RIGHT_HAND_SPRITES = {
  handGuards: rightHand({ sway: 0, turn: -98, mouth: 0.2 }),
  handGlued: rightHand({ sway: 0, turn: 180, mouth: 0.4 }),
  handTwitching: rightHand({ sway: 0.3, turn: 184, mouth: 0.9, grip: 0.1 }),
  handTense: rightHand({ sway: 0, turn: 24, mouth: 0.6, grip: -0.6 }),
  handSpread: rightHand({ sway: 0.4, turn: 22, mouth: 0.7, grip: -0.9 }),
  handLunges: rightHand({ sway: 0.3, turn: 52, mouth: 1, grip: -0.5 }),
  handSnatches: rightHand({ sway: 0.5, turn: 58, mouth: 0.4, grip: 0.8 }),
  handReturns: rightHand({ sway: 0.7, turn: 0, mouth: 0.2, grip: 0.4 }),
  handSleeps: rightHand({ sway: 0, turn: -64, mouth: 0, grip: 0.38 }),
} satisfies Record<string, Drawing>;

/** It comes along the floor and turns up to the wrist; `turn` is where the hand looks. */
function drawStalk([x, y]: Point, turn: number, root = ROOT): string {
  const angle = ((turn + 90) * Math.PI) / 180;
  const before: Point = [x - Math.cos(angle) * 110, y - Math.sin(angle) * 110];
  const joint = [-78, -34, 12].map((lean, i) =>
    placed(root[0] - 4 + i * 8, root[1] + 6, drawStraightSawLeaf(50, 14, i % 2 ? '#79ac4a' : '#4f8a4a'), {
      turn: lean,
    }),
  );
  return drawStem(bezier(root, [root[0] + 80, root[1] + 8], before, [x, y], 18), 20, 16) + joint.join('');
}

const handAt = (sprite: keyof typeof RIGHT_HAND_SPRITES, [x, y]: Point): Placement => ({
  sprite,
  x: x - WRIST.x,
  y: y - WRIST.y,
});

const GLUE = '#e0468f';
/** Magenta glue between the fingers and the ceiling, with threads that will not let go. */
const GLUE_PATCH = placed(
  0,
  26,
  inked(
    'M-10 -8C10 -20 60 -16 130 -18C190 -18 250 -20 268 -6C276 10 244 12 236 16C230 44 220 44 216 16L176 14C172 34 160 34 158 14L104 16C100 52 88 52 84 16L40 14C36 30 26 30 22 14C2 14 -20 6 -10 -8Z',
    GLUE,
    2.8,
    '#1a1026',
  ) +
    filled(
      'M-6 2C30 8 60 6 84 10L84 16L40 14C36 30 26 30 22 14C4 14 -12 10 -6 2Z',
      mix(GLUE, '#101a33', 0.36),
    ) +
    stroked('M40 -6L120 -9M140 -9L160 -9', '#ffc4e0', 5, 0.9),
);

const GUARDS: Point = [62, 186];
const GLUED: Point = [126, 250];
const TENSE: Point = [168, 72];
const ASLEEP: Point = [70, 206];

const gluedStalk = drawStalk(GLUED, 180, [ROOT[0], ROOT[1] + LIFT]);
const tenseStalk = drawStalk(TENSE, 24);
const reachingStalk = drawStalk([96, 92], 52);
const sleepingStalk = drawStalk(ASLEEP, -64);

/** How it snatches: back, over, shut, and home. */
const SNATCH: [hand: keyof typeof RIGHT_HAND_SPRITES, wrist: Point, stalk: string][] = [
  ['handSpread', [172, 60], tenseStalk],
  ['handLunges', [96, 92], reachingStalk],
  ['handSnatches', [84, 118], reachingStalk],
  ['handReturns', TENSE, tenseStalk],
];

export const RIGHT_HAND: Picture = {
  size: [260, 300],
  margin: 280,
  animations: {
    0: { frames: [[drawStalk(GUARDS, -98), handAt('handGuards', GUARDS)]] },
    1: cycle(4, 0.8, (_, i) => [
      gluedStalk,
      handAt(i % 2 ? 'handTwitching' : 'handGlued', [GLUED[0] + (i > 1 ? 3 : 0), GLUED[1]]),
      GLUE_PATCH,
    ]),
    2: cycle(4, 0.5, (phase, i) => [
      tenseStalk,
      handAt(i % 2 ? 'handSpread' : 'handTense', [TENSE[0], TENSE[1] + 3 * sine(phase)]),
    ]),
    3: {
      frames: SNATCH.map(([hand, wrist, stalk]) => [stalk, handAt(hand, wrist)]),
      seconds: 0.5,
      once: true,
    },
    20: cycle(2, 2, (_, i) => [sleepingStalk, handAt('handSleeps', [ASLEEP[0], ASLEEP[1] + i * 3])]),
  },
};

/** The stem from behind the refrigerator to the hand, over the floor. It lies in the refrigerator's box. */
export const drawFloorStem = (): string => {
  const spine = bezier([96, 268], [190, 296], [230, 350], [366, 336], 18);
  return ellipse(270, 344, 130, 9, '#0d1830', 0.3) + drawStem(spine, 20, 20);
};
