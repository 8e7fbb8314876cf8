import type { RoomName } from '../../content/rooms.ts';
import type { Play } from '../play.ts';
import { roomFacts } from './room-facts.ts';

/** Starts the room's track and its ambience from the beginning, and again when a condition changes them. */
export function musicRules(play: Play): void {
  const { music, ambience } = roomFacts(play);
  const wanted = `${play.STANZA} ${music?.file} ${ambience?.file}`;
  if (wanted === play.track) return;
  const isNew = !play.track.startsWith(`${play.STANZA} ${music?.file} `);
  play.track = wanted;
  if (music && isNew) play.sound.play(music.file, music.channel, { loop: true });
  if (ambience) play.sound.play(ambience.file, ambience.channel, { loop: true });
}

/** Lets the music of these rooms be fetched before he enters them, the next one first. */
export function expectMusic(play: Play, rooms: readonly (RoomName | '')[]): void {
  play.sound.expect(...rooms.flatMap((room) => roomFacts(play, room).music?.file ?? []));
}
