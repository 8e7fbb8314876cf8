import type { RoomName } from '../../content/rooms.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { Play } from '../play.ts';
import { roomFacts } from './room-facts.ts';

/** Lets the room's music and its ambience sound. Entering a room starts both, a condition what it changes. */
export function musicRules(play: Play): void {
  const wanted = roomFacts(play);
  for (const kind of ['music', 'ambience'] as const) {
    const [track, before] = [wanted[kind], play.tracks[kind]];
    if (track?.file === before?.file) continue;
    if (before) play.sound.stop(before.channel);
    if (track) play.sound.play(track.file, { loop: true, channel: track.channel });
    play.tracks[kind] = track;
  }
}

/** Lets the music of these rooms, and these pieces, be fetched before they are needed, the next one first. */
export function expectMusic(
  play: Play,
  rooms: readonly (RoomName | '')[],
  themes: readonly SoundName[] = [],
): void {
  play.sound.expect(...rooms.flatMap((room) => roomFacts(play, room).music?.file ?? []), ...themes);
}
