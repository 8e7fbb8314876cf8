import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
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
/** So far ahead of him his hands touch nobody. */
const ELBOW_ROOM = 175;
const MARGIN = 60;

/** Where a companion stands as both come into a room: some steps behind him, or before him if there is no room. */
export function placeBehind(play: Play, friend: Thing): number {
  const [player] = play.avatar.middle;
  const behind = player + (play.DIREZIONE === RIGHT ? -APART : APART);
  const isInside = behind > MARGIN && behind < roomFacts(play).width - MARGIN;
  return (isInside ? behind : 2 * player - behind) - friend.width / 2;
}

/** He stands where Tolvan is about to put his hands. */
function isInTheWay({ handles, avatar, DIREZIONE }: Play, friend: Thing): boolean {
  const gap = friend.middle[0] - avatar.middle[0];
  const ahead = DIREZIONE === RIGHT ? gap : -gap;
  return !!handles && handles !== friend && ahead > 0 && ahead < ELBOW_ROOM;
}

/** Comes after him, some steps behind, and waits out every fight. Pictures of companions face right. */
export function followPlayer(play: Play, friend: Thing, { walks, stands, speed, near, far }: Gait): void {
  const [player] = play.avatar.middle;
  const gap = player - friend.middle[0];
  if (isInTheWay(play, friend)) friend.x -= Math.sign(gap) * speed * STEP;
  if (play.FIGHTMODE === 1 || Math.abs(gap) <= (friend.animation === walks ? near : far)) {
    friend.animation = stands;
    return;
  }
  friend.set({ animation: walks, mirrored: gap < 0 });
  friend.x = approach(friend.x, player - friend.width / 2, speed * STEP);
}
