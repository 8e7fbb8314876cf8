import { ROOMS, type RoomFacts, type RoomName } from '../../content/rooms.ts';
import type { Thing } from '../../engine/thing.ts';
import type { Play } from '../play.ts';

/** The row of a room, as the story has it now; of the one in which he is, if none is named. */
export function roomFacts(play: Play, room: RoomName | '' = play.STANZA): RoomFacts {
  if (!room) throw new Error('He is in no room yet.');
  const facts: RoomFacts = ROOMS[room];
  const changes = play.rooms[room]?.changes?.(play);
  return changes ? { ...facts, ...changes } : facts;
}

/** How high his feet are above the floor of the room, px. */
export const feetAbove = (play: Play): number => roomFacts(play).floor - play.avatar.y - play.avatar.height;

/** How far he is from a thing or an x, along the room, px. */
export function awayFrom(play: Play, place: Thing | number): number {
  const x = typeof place === 'number' ? place : place.middle[0];
  return Math.abs(play.avatar.middle[0] - x);
}
