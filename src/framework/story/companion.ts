import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { type Play, RIGHT } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';

interface Gait {
  /** Animations. */
  walks: number;
  stands: number;
  /** Px in a second. */
  speed: number;
  /** Sets off when Tolvan is this far away, and stops when he is that near. */
  far: number;
  near: number;
}

/** So far apart neither hides the other. */
const APART = 140;
/** So far ahead of him his hands touch nobody. Whoever follows has to stay farther away than this. */
const ELBOW_ROOM = 170;
const MARGIN = 60;

const isInside = (play: Play, x: number): boolean => x > MARGIN && x < roomFacts(play).width - MARGIN;

/** Where a companion stands as both come into a room: some steps behind him, or before him if there is no room. */
export function placeBehind(play: Play, friend: Thing): number {
  const [player] = play.avatar.middle;
  const behind = player + (play.DIREZIONE === RIGHT ? -APART : APART);
  return (isInside(play, behind) ? behind : 2 * player - behind) - friend.width / 2;
}

/**
 * Comes after him, some steps behind, and looks at him; backs away from what he has his hands on, and waits out every
 * fight. Pictures of companions face right.
 */
export function followPlayer(play: Play, friend: Thing, { walks, stands, speed, near, far }: Gait): void {
  const { avatar, handles, DIREZIONE, FIGHTMODE } = play;
  const [x] = friend.middle;
  const gap = avatar.middle[0] - x;
  const isAhead = DIREZIONE === RIGHT ? gap < 0 : gap > 0;
  const isInTheWay = !!handles && handles !== friend && isAhead;
  const backsAway = isInTheWay && Math.abs(gap) < ELBOW_ROOM && isInside(play, x);
  const enough = friend.animation === walks && !isInTheWay ? near : far;
  if (!backsAway && (FIGHTMODE === 1 || Math.abs(gap) <= enough)) {
    friend.set({ animation: stands, mirrored: gap < 0 });
    return;
  }
  friend.set({ animation: walks, mirrored: gap < 0 });
  friend.x += Math.sign(backsAway ? -gap : gap) * speed * STEP;
}
