// The commonest answers to a press, ready to stand in a list of hotspots.

import { CAMERA_REMARKS } from '../../content/interface.ts';
import type { Line } from '../../content/line.ts';
import type { RoomName } from '../../content/rooms.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { Speaker } from '../../content/speakers.ts';
import type { ThingName } from '../../content/things.ts';
import type { Channel } from '../../engine/sound.ts';
import { inTurn, say, type Turn, talk } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import type { PoseName } from '../player/pose-table.ts';
import { strikePose } from '../player/poses.ts';
import { awayFrom } from '../rooms/room-facts.ts';
import { type Arrival, travel } from '../rooms/travel.ts';
import type { Hotspot } from './facts.ts';
import { figureOf } from './stance.ts';

/** An indoor door: handle, hinges, soft closing. */
export const DOOR_SOUND = '369619__tastrum__door-open-close-int.wav';
/** A handle that gives way no further. */
export const LOCKED_SOUND = '391724__quennic__vk-circuitbox-locked01.wav';

interface Manner {
  /** Somebody says it aloud. */
  by?: Speaker;
  pose?: PoseName;
  sound?: SoundName;
  channel?: Channel;
}

/** One line, or several that take turns. */
export type Lines<P> = Line | readonly Turn<P>[];

/** A pose of its own for one of several lines: `[LINES.bottomDrawer, withPose('bends')]` */
export const withPose = (pose: PoseName) => (play: Play) => strikePose(play, pose);

/** He speaks of something up there on that side, not of what he stands before: `[LINES.clock, glance(RIGHT)]` */
export const glance = (side: number) => (play: Play) => {
  play.DIREZIONE = side;
  play.handles = undefined;
  strikePose(play, 'looksUp');
};

/**
 * He says what he thinks of the thing. Several lines take turns, and something may happen with one; or the story
 * tells which. Where the thing is tells whether he bends, reaches out or looks up, unless the story wants
 * another pose. An item that is nearly the right one gets a line of its own in the same way:
 * `use: { ITEMPDPORCO: examine(LINES.tooHard) }`
 */
export const examine = <P extends Play>(
  line: Lines<P> | ((play: P) => Lines<P>),
  { by, pose, sound, channel }: Manner = {},
) =>
  Object.assign(
    (play: P): void => {
      if (pose) strikePose(play, pose);
      if (sound) play.sound.playIfSilent(sound, { channel });
      const lines = typeof line === 'function' ? line(play) : line;
      const said = 'en' in lines ? lines : inTurn(play, ...lines);
      if (by) talk(play, by, said);
      else say(play, said);
    },
    { isRemark: true },
  );

const BESIDE = 130;

/** Somebody calls from where he stands. Unless that is beside Tolvan, the next press is still for what he is at. */
export function callOut(play: Play, speaker: Speaker, line: Line): void {
  talk(play, speaker, line);
  const caller = figureOf(play, speaker);
  if (!caller || awayFrom(play, caller) > BESIDE) play.speaker = undefined;
}

/** A camera of ZIDAVEZ. */
export const examineCamera = (play: Play): void => say(play, play.game.random.pick(CAMERA_REMARKS));

type Place<P> = Pick<Hotspot<P>, 'at' | 'top' | 'within' | 'anyHeight' | 'when' | 'use'>;

/** `['guard', LINES.stop]` */
export type Call = readonly [speaker: Speaker, line: Line];

interface Lock<P> {
  /** Why he cannot go there just now: what he thinks, or what somebody calls. */
  shut?(play: P): Line | Call | undefined;
  /** The item that opens it, and what happens as it does. Then he goes through. */
  key?: readonly [item: ThingName, opens?: (play: P) => unknown];
}

/**
 * A way to a door of another room, or to an x there. It sounds like a door indoors, unless it says otherwise:
 * `door('PORTACELLA', LINES.nameCell, ['CELLA', 640], { shut: (play) => (hasKey(play) ? undefined : LINES.locked) })`
 */
export const door = <P extends Play>(
  on: ThingName,
  name: Line,
  [room, place]: readonly [RoomName, ThingName | number],
  { at, top, within, anyHeight, when, use, shut, key, ...arrival }: Place<P> & Lock<P> & Arrival = {},
): Hotspot<P> => {
  const act = (play: P): void => {
    const why = shut?.(play);
    if (!why) travel(play, room, place, { sound: DOOR_SOUND, ...arrival });
    else if ('en' in why) say(play, why);
    else callOut(play, ...why);
  };
  const unlock = (play: P): void => {
    key?.[1]?.(play);
    act(play);
  };
  const uses = key ? { ...use, [key[0]]: unlock } : use;
  return { on, at, top, within, anyHeight, when, use: uses, name, isWay: true, act };
};
