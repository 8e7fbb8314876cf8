// The giant octopus as the fight shows it: the head, and the arms that move on their own in front of it.
import { placed } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { cycle, motion, type Picture } from '../core/picture.ts';
import {
  type Attitude,
  drawOctopusArm,
  drawOctopusHead,
  type OctopusState,
  octopusArmMiddles,
} from './octopus.ts';

/** The game shows the head at this scale; the arms are drawn to match. */
const SCALE = 0.8;
/** The arms' common root in their picture, so that it lies below the face while the game moves both together. */
const ROOT: Point = [396, 178];

const ARMS = 8;

const show = (arm: number, state: OctopusState): string =>
  placed(ROOT[0], ROOT[1], drawOctopusArm(arm, state), { scale: SCALE });

const stays = (arm: number, attitude: Attitude, count: number, seconds: number) =>
  cycle(count, seconds, (sway) => show(arm, { sway, from: attitude }));

const looksOf = (arm: number) => [
  stays(arm, 'guard', 6, 1.8),
  stays(arm, 'spread', 6, 1.2),
  motion(4, 0.5, (share) => show(arm, { sway: share * 0.3, from: 'guard', to: 'coil', share })),
  stays(arm, 'limp', 4, 2.4),
];

const middles = octopusArmMiddles().map(([x, y], i): [string, Point] => [
  `ARM${i + 1}`,
  [Math.round(ROOT[0] + x * SCALE), Math.round(ROOT[1] + y * SCALE)],
]);

/** Each arm has four looks: 0 a fence before the head, 1 spread with a glowing tip, 2 coils for a bite, 3 limp. */
export const OCTOPUS_ARMS: Picture = {
  size: [440, 420],
  animations: Object.fromEntries(
    Array.from({ length: ARMS }, (_, arm) => looksOf(arm))
      .flat()
      .map((look, i) => [i, look]),
  ),
  points: Object.fromEntries(middles),
  margin: 90,
  detail: 0.8,
};

const head = (state: OctopusState, turn = 0): string => placed(150, 176, drawOctopusHead(state), { turn });

/** 0 drifts, 1 hit and in flight, 2 beaten. */
export const OCTOPUS_HEAD: Picture = {
  size: [320, 320],
  animations: {
    0: cycle(6, 1.8, (sway) => head({ sway })),
    1: cycle(4, 0.5, (sway) => head({ sway, hurt: 1 }, sway > 0.4 ? 4 : -4)),
    2: motion(4, 1.2, (share) => head({ sway: share, hurt: 1 }, share * 16)),
  },
  margin: 40,
  detail: 0.78,
};
