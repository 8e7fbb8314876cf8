// The giant octopus as the fight shows it: the head, and the arms that move on their own in front of it.
import { placed } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { cycle, motion, type Picture } from '../core/picture.ts';
import {
  type Attitude,
  drawOctopusArms,
  drawOctopusHead,
  type OctopusState,
  octopusArmMiddles,
  withoutHead,
} from './octopus.ts';

/** The game shows the head at this scale; the arms are drawn to match. */
const SCALE = 0.8;
/** The arms' common root in their picture, so that it lies below the face while the game moves both together. */
const ROOT: Point = [396, 178];
/** The middle of the head, seen from that root. */
const HEAD: Point = [30, -92];

const show = (state: OctopusState): string =>
  placed(
    ROOT[0],
    ROOT[1],
    withoutHead(drawOctopusArms(state, 'behind'), HEAD) + drawOctopusArms(state, 'front'),
    { scale: SCALE },
  );

const stays = (attitude: Attitude, seconds: number) =>
  cycle(6, seconds, (sway) => show({ sway, from: attitude }));

const middles = octopusArmMiddles().map(([x, y], i): [string, Point] => [
  `ARM${i + 1}`,
  [Math.round(ROOT[0] + x * SCALE), Math.round(ROOT[1] + y * SCALE)],
]);

/** 0 a fence before the head, 1 spread with glowing tips, 2 coils for a bite, 3 beaten. */
export const OCTOPUS_ARMS: Picture = {
  size: [440, 420],
  animations: {
    0: stays('guard', 1.8),
    1: stays('spread', 1.2),
    2: motion(4, 0.5, (share) => show({ sway: share * 0.3, from: 'guard', to: 'coil', share })),
    3: { frames: [show({ sway: 0.2, from: 'limp' })] },
  },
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
