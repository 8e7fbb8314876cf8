import { ROOMS, type RoomFacts } from '../../content/rooms.ts';
import type { Play } from '../play.ts';

/** Rows with their changes, made once. */
const merged = new Map<object, RoomFacts>();

const variableOf = (play: Play, name: string): unknown =>
  (play as unknown as Record<string, unknown>)[name] ??
  (play.game.globals as unknown as Record<string, unknown>)[name];

/** The row of the room in which he is, as the story has it now. */
export function roomFacts(play: Play): RoomFacts {
  if (!play.STANZA) throw new Error('He is in no room yet.');
  const facts: RoomFacts = ROOMS[play.STANZA];
  const change = facts.changes?.findLast(({ variable, is }) => variableOf(play, variable) === is);
  if (!change) return facts;
  const known = merged.get(change) ?? { ...facts, ...change };
  merged.set(change, known);
  return known;
}
