import { ROOMS, type RoomFacts } from '../../content/rooms.ts';
import type { Play } from '../play.ts';

/** The row of the room in which he is, as the story has it now. */
export function roomFacts(play: Play): RoomFacts {
  if (!play.STANZA) throw new Error('He is in no room yet.');
  const facts: RoomFacts = ROOMS[play.STANZA];
  const changes = play.rooms[play.STANZA]?.changes?.(play);
  return changes ? { ...facts, ...changes } : facts;
}
