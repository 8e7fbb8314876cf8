// The commonest answers to a press, ready to stand in a list of hotspots.
import type { Line } from '../../content/line.ts';
import type { RoomName } from '../../content/rooms.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import { inTurn, say, talk, writeCameraComment } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import type { PoseName } from '../player/pose-table.ts';
import { strikePose } from '../player/poses.ts';
import { travel } from '../rooms/travel.ts';
import type { SpokenLine } from './facts.ts';
import { faceWhoAnswers } from './stance.ts';

/** An indoor door: handle, hinges, soft closing. */
export const DOOR_SOUND = '369619__tastrum__door-open-close-int.wav';
/** A handle that gives way no further. */
export const LOCKED_SOUND = '391724__quennic__vk-circuitbox-locked01.wav';

interface Manner {
  pose?: PoseName;
  sound?: SoundName;
  channel?: number;
}

/** He looks at the thing and says what he thinks of it. Several lines take turns. */
export const examine =
  (line: Line | readonly Line[], { pose, sound, channel = 5 }: Manner = {}) =>
  (play: Play): void => {
    if (pose) strikePose(play, pose);
    if (sound) play.sound.playIfSilent(sound, channel);
    say(play, 'en' in line ? line : inTurn(play, ...line));
  };

/** He looks up at a camera of ZIDAVEZ. */
export function examineCamera(play: Play): void {
  strikePose(play, 'looksUp');
  writeCameraComment(play);
}

/** Through an ordinary door. */
export const goThrough =
  (room: RoomName, door: ThingName, facing?: number) =>
  (play: Play): void =>
    travel(play, room, door, { facing, sound: DOOR_SOUND });

/** Spoken lines that take turns, each with its speaker. Gives the line that is said. */
export function talkInTurn(play: Play, ...lines: readonly SpokenLine[]): Line {
  const said = inTurn(play, ...lines.map(([, line]) => line));
  const [speaker, line, happens] = lines.find((spoken) => spoken[1] === said) ?? lines[0];
  faceWhoAnswers(play, lines);
  talk(play, speaker, line);
  happens?.();
  return line;
}
