// The five monsters as the game shows them: bursting out, hunting, struck, dead. They face left.
import { placed } from '../core/drawing.ts';
import { type Animation, cycle, type Picture } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import {
  bodyShift,
  drawCapsuleMonster,
  MONSTER_MOTIONS,
  MONSTERS,
  type MonsterKind,
} from './capsule-monster.ts';
import { drawnOn, poser, type Shift } from './posed.ts';

const SIZE: Picture['size'] = [220, 330];
/** Wide enough for one that lies on its back. */
const CANVAS = { width: 620, height: 396, x: 230, y: 368 };
const stand = poser(CANVAS, SIZE);

/** At which moments of a movement a pose is drawn. */
const POSES: [motion: keyof typeof MONSTER_MOTIONS, times: number[]][] = [
  ['growl', [0.3, 1]],
  ['leap', [0.05, 0.7]],
  ['reel', [0, 0.25]],
  ['die', [0.45, 0.7, 1]],
];

const STEPS = 8;

const drawing = (...monster: Parameters<typeof drawCapsuleMonster>): Drawing =>
  drawnOn(CANVAS, placed(CANVAS.x, CANVAS.y, drawCapsuleMonster(...monster), { mirror: true }));

/** All five walk on the same legs; each kind tints them with its skin. */
const PALE: MonsterKind = { ...MONSTERS[0], skin: '#fff8ec' };
const LEGS = Object.fromEntries(
  Array.from({ length: STEPS }, (_, i) => [
    `monsterLegs${i}`,
    drawing(MONSTER_MOTIONS.walk(PALE, i / STEPS), 'legs'),
  ]),
);

/** Whose roots pull it on also crawls. */
const CRAWL: typeof POSES = [['crawl', [0, 1]]];

const posesOf = (kind: MonsterKind, name: string): [string, Drawing][] => [
  [`${name}body0`, drawing(MONSTER_MOTIONS.walk(kind, 0), 'body')],
  [`${name}body1`, drawing(MONSTER_MOTIONS.walk(kind, 0.5), 'body')],
  ...(kind.rootHands ? [...POSES, ...CRAWL] : POSES).flatMap(([movement, times]) =>
    times.map((time, i): [string, Drawing] => [
      `${name}${movement}${i}`,
      drawing(MONSTER_MOTIONS[movement](kind, time)),
    ]),
  ),
];

/** The legs walk, and carry a body that leans from one side to the other. */
function walkingFrame(name: string, { skin, girth }: MonsterKind, index: number) {
  const leansBack = index > 1 && index < 6;
  const [x, y] = bodyShift(index / STEPS);
  const [restX, restY] = leansBack ? bodyShift(0.5) : [0, 0];
  return [
    ...stand(`monsterLegs${index}`, { tint: skin, wide: Math.min(1.12, girth) }),
    ...stand(`${name}body${leansBack ? 1 : 0}`, { x: restX - x, y: y - restY }),
  ];
}

type Step = [pose: string, shift?: Shift];

/** Crouches behind the glass, leaps over the plinth, lands, gets up. */
const BURST: Step[] = [
  ['growl0', { x: -18, y: -40, wide: 0.84, tall: 0.84 }],
  ['growl1', { x: -18, y: -44, wide: 0.88, tall: 0.88 }],
  ['leap0', { x: -20, y: -60, wide: 0.94, tall: 0.94 }],
  ['leap1', { x: -14, y: -58 }],
  ['leap1', { x: -8, y: -30 }],
  ['growl1', { tall: 0.96 }],
  ['growl0'],
];
/** Crouches, growls until its eyes glow, leaps. */
const ATTACK: Step[] = [
  ['growl0'],
  ['growl0', { tall: 0.96, wide: 1.02 }],
  ['growl1', { tall: 0.98 }],
  ['leap0'],
  ['leap1', { y: -12 }],
  ['leap1', { x: -4 }],
];
/** Falls on its back, and its middle stays about where it stood. */
const DEATH: Step[] = [
  ['reel1'],
  ['die0', { x: -14 }],
  ['die1', { x: -44 }],
  ['die2', { x: -82, tall: 1.12 }],
  ['die2', { x: -92 }],
];
const REEL: Step[] = [
  ['reel0'],
  ['reel1', { x: 4 }],
  ['reel0', { x: 2, tall: 0.98 }],
  ['reel1', { x: -3, tall: 1.01 }],
];
/** Struck twice, it falls on its back, and gets up again. */
const FALL: Step[] = [
  ['reel1'],
  ['die0', { x: -14 }],
  ['die1', { x: -44 }],
  ['die1', { x: -44, tall: 0.97 }],
  ['die1', { x: -44 }],
  ['die1', { x: -44, tall: 0.97 }],
  ['die0', { x: -14 }],
  ['reel0'],
];
/** Its roots pull it along, whatever the rest of it feels. */
const DRAGGED: Step[] = [
  ['reel0', { x: 6 }],
  ['reel1', { x: -2 }],
  ['reel0', { x: -8, wide: 1.04 }],
  ['reel1', { x: -4 }],
];
/** Also when it has fallen. */
const CRAWLS: Step[] = [
  ['reel1'],
  ['crawl0'],
  ['crawl1'],
  ['crawl0'],
  ['crawl1'],
  ['crawl0'],
  ['crawl1'],
  ['reel0'],
];

function picturesOf(name: string, kind: MonsterKind): { alive: Picture; bursting: Picture } {
  const frames = (steps: Step[]) => steps.map(([pose, shift]) => stand(name + pose, shift));
  const run = (steps: Step[], seconds: number, once = true): Animation => ({
    frames: frames(steps),
    seconds,
    once,
  });
  return {
    alive: {
      size: SIZE,
      animations: {
        0: run(ATTACK, 1.6),
        1: cycle(STEPS, 0.9, (_, i) => walkingFrame(name, kind, i)),
        2: run(DEATH, 0.6),
        3: run(kind.rootHands ? DRAGGED : REEL, 0.6, false),
        4: run(kind.rootHands ? CRAWLS : FALL, 2.4),
      },
    },
    bursting: {
      size: SIZE,
      animations: {
        0: { frames: [...frames(BURST), walkingFrame(name, kind, 0)], seconds: 0.8, once: true },
      },
    },
  };
}

/** The game tells them apart by their numbers; the first has none. */
const FAMILY = MONSTERS.map((kind, i) => ({ kind, name: `monster${i + 1}`, number: i ? `${i + 1}` : '' }));

export const MONSTER_SPRITES: Record<string, Drawing> = {
  ...LEGS,
  ...Object.fromEntries(FAMILY.flatMap(({ kind, name }) => posesOf(kind, name))),
};

export const MONSTER_PICTURES: Record<string, Picture> = Object.fromEntries(
  FAMILY.flatMap(({ kind, name, number }) => {
    const { alive, bursting } = picturesOf(name, kind);
    return [
      [`TECAMONSTER${number}`, alive],
      [`TECAMONVETRI${number}`, bursting],
    ];
  }),
);
