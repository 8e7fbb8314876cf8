import type { RoomFacts } from '../../content/rooms.ts';
import { approach, clamp } from '../../engine/geometry.ts';
import type { Layer } from '../../engine/thing.ts';
import type { Play } from '../play.ts';
import { roomFacts } from './room-facts.ts';

/** How fast each layer follows him, and where its view stops at the room's left end. */
const LAYERS: { layer: Layer; follows: 'base' | 'PP' | 'SF'; rate: number; left: number }[] = [
  { layer: 'base', follows: 'base', rate: 1, left: 640 },
  { layer: 'PP', follows: 'PP', rate: 1.5, left: 955 },
  { layer: 'SF', follows: 'SF', rate: 0.8, left: 510 },
  { layer: 'LUCEBOSS', follows: 'SF', rate: 0.8, left: 510 },
];
const MIDDLE = { x: 640, y: 360 };
/** Within a room no view moves more than this in a step, px. */
const GLIDE = 20;

function viewY(play: Play, { viewY: rule = MIDDLE.y, floor }: RoomFacts): number {
  if (typeof rule === 'number') return rule;
  const { above, lowest = Number.NEGATIVE_INFINITY, highest = floor, headroom } = rule;
  const { y, body } = play.avatar;
  const isInJump = !body.onFloor && !body.onLadder;
  // Whoever leaves the view takes it along, up or down.
  const held = headroom && isInJump ? clamp(play.cameras.base.y, y + above, y + headroom) : y + above;
  return clamp(held, lowest, highest);
}

/** Beyond the right stop of the room itself his place no longer counts, so that all layers halt together. */
function viewX(play: Play, facts: RoomFacts, { follows, rate, left }: (typeof LAYERS)[number]): number {
  const stop = facts.stops[follows];
  if (stop === undefined) return MIDDLE.x;
  if (facts.isFixed && follows !== 'SF') return stop;
  const held = Math.min(play.gaze ?? play.avatar.middle[0], facts.stops.base);
  return clamp(rate * held, left, stop);
}

/** Stone that moves is felt; not on a device that asks for calm pictures. */
const tremor = ({ game, shake }: Play): number =>
  shake && !game.device.reducedMotion ? game.random.between(-shake, shake) : 0;

/** Moves the views after him. `atOnce` is for a room that has just been entered. */
export function cameraRules(play: Play, { atOnce = false } = {}): void {
  const facts = roomFacts(play);
  const y = viewY(play, facts) + tremor(play);
  const glide = atOnce ? Number.POSITIVE_INFINITY : GLIDE;
  for (const row of LAYERS) {
    const camera = play.cameras[row.layer];
    camera.x = approach(camera.x, viewX(play, facts, row), glide);
    camera.y = approach(camera.y, y, glide);
  }
}
