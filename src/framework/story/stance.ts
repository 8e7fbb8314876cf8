import type { Thing } from '../../engine/thing.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import type { PoseName } from '../player/pose-table.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import type { Stance } from './facts.ts';

/** Between the middles of two who talk, px: neither hides the other. */
const APART = 150;
/** From the edge of a desk or the like. */
const BEFORE_DESK = 40;
/** From his middle to what he has in his hands. */
const ARM = 50;
/** Before a thing as wide as this his hands always find something. */
const WIDE = 220;
const HALF_STEP = 280;
const HANDIWORK: readonly (PoseName | undefined)[] = ['acts', 'bends', 'repairs', 'forcesLocker'];
/** His middle cannot come nearer to the ends of a room. */
const MARGIN = 110;

/** Where he stands while he talks with somebody, on the side from which he has come. */
export function placeBeside(play: Play, { middle: [x], width }: Thing): number {
  const [player] = play.avatar.middle;
  const apart = Math.max(APART, width / 2 + BEFORE_DESK);
  const isClose = Math.abs(player - x) < apart / 4;
  const side = (isClose ? play.DIREZIONE === RIGHT : player < x) ? -1 : 1;
  if (Math.abs(player - x) >= apart) return player;
  const place = x + side * apart;
  return place < MARGIN || place > roomFacts(play).width - MARGIN ? x - side * apart : place;
}

/** Steps back to his place, with his eyes on the other. */
export function stepBack(play: Play, { place, partner }: Stance): void {
  const { body, middle } = play.avatar;
  if (!body?.onFloor) return;
  const gap = place - middle[0];
  const braking = body.speedX ** 2 / (2 * body.acceleration);
  if (Math.abs(gap) > braking + 4) body.press(gap < 0 ? 'left' : 'right');
  play.DIREZIONE = partner.middle[0] < place ? LEFT : RIGHT;
}

/** He turns to what he is about to touch. */
export function turnTo(play: Play, thing: Thing): void {
  const gap = thing.middle[0] - play.avatar.middle[0];
  if (Math.abs(gap) > ARM / 2) play.DIREZIONE = gap < 0 ? LEFT : RIGHT;
  play.handles = thing.width < WIDE ? thing : undefined;
}

/** Whoever stands right before a thing takes half a step back, so that his hands meet it. */
export function handleRules(play: Play): void {
  const { handles, avatar } = play;
  if (!handles) return;
  if (!HANDIWORK.includes(play.pose) || play.FIGHTMODE === 1 || !avatar.body?.onFloor) {
    play.handles = undefined;
    return;
  }
  const ahead = play.DIREZIONE === RIGHT ? 1 : -1;
  const distance = (handles.middle[0] - avatar.middle[0]) * ahead;
  if (distance < ARM) avatar.body.pushBy(-ahead * HALF_STEP);
}
