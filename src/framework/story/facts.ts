// What a chapter tells as data: rooms, things that answer, items, conversations, checkpoints. `P` is the chapter.
import type { Line } from '../../content/line.ts';
import type { RoomFacts, RoomName } from '../../content/rooms.ts';
import type { Speaker } from '../../content/speakers.ts';
import type { ThingName } from '../../content/things.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Setting, Thing } from '../../engine/thing.ts';
import type { Progress } from '../progress.ts';

/** A function of the story. Written as a method, so that a chapter's own rules fit where any play is asked for. */
type Rule<P, Result = void> = { rule(play: P, thing: Thing): Result }['rule'];

/** A thing of a room: where it stands, and what the story makes of it. */
export interface Placement<P> {
  name: ThingName;
  x: number;
  y: number;
  setting?: Setting;
  /** It is there just as long as this holds; always, if this is missing. */
  when?(play: P): boolean;
  /** What follows from the story, such as an open door. It is true on every step. */
  look?(play: P): Setting;
  /**
   * Whether somebody stands there as he comes in, who goes his own way from then on; and how, if not as laid:
   * `starts: (play) => play.kingIsDead && { animation: LIES }`
   */
  starts?(play: P): Setting | boolean;
}

type Rest<P> = Setting & Pick<Placement<P>, 'when' | 'look' | 'starts'>;

/** `at('TICKET', 480, 330, { z: 2 })` */
export function at<P>(name: ThingName, x: number, y: number, rest: Rest<P> = {}): Placement<P> {
  const { when, look, starts, ...setting } = rest;
  return { name, x, y, setting, when, look, starts };
}

/** What can be examined, used or entered. The nearest one in reach answers a press and shows its name. */
export interface Hotspot<P> {
  on: ThingName;
  /** Which of several things of that name: the how manieth that was made, from 0, which is meant if this is missing. */
  nth?: number;
  /** How near his middle must be, px: for a way, or for what is in reach from farther away than other things. */
  within?: number;
  /** The place that counts, if it is not the thing's middle at the height of an avatar on the floor. */
  at?: Point;
  /** Where its name points to, if it lies lower than its picture's box. */
  top?: number;
  /** Only his place along the room counts, not his height. */
  anyHeight?: boolean;
  /** Answers before all others in reach, whatever item is selected: a thing that lies there to be taken. */
  first?: boolean;
  /** Answers only where nothing else does: a companion, who may stand before anything. */
  last?: boolean;
  /** It has nothing new to tell just now: it does not come before anything nearer, nor hold him to a talk. */
  isMute?(play: P): boolean;
  when?(play: P): boolean;
  name?: Line | Rule<P, Line | undefined>;
  /** Answers a press with no item selected. */
  act?(play: P, thing: Thing): void;
  /** Answers a press with one of these items selected. What is missing here is refused. */
  use?: { [Item in ThingName]?: Rule<P> };
  /** A way out: with an item selected it is taken as well, and the item goes back. */
  isWay?: boolean;
}

export interface Room<P> {
  things: readonly Placement<P>[];
  hotspots: readonly Hotspot<P>[];
  /** What the story has changed in its row of `content/rooms.ts`, such as its bounds or its music. */
  changes?(play: P): Partial<RoomFacts> | false;
  /** Once the room stands and he is in it. */
  enter?(play: P): void;
  /** Once the views have found him there. */
  arrive?(play: P): void;
  /** On every step in this room, but not during a change of rooms. */
  rules?(play: P): void;
  /** Before the room is cleared. */
  leave?(play: P): void;
  /** What its fight is like. Without a word there is one while a foe of the room is awake. */
  fight?(play: P): Fight;
  /** Something here hurts him that is no foe: his alarm can sound without a fight. */
  hurts?(play: P): boolean;
}

export type Weapon = 'blade' | 'crowbar' | 'shovel' | 'pickaxe' | 'sword' | 'umbrella';

export interface Item<P> {
  /** What the selected item will do, such as "USE TICKET WITH". */
  prompt?: Line;
  /** The prompt is a whole sentence, such as "DRINK COFFEE": no name of a thing follows. */
  isWholePrompt?: true;
  /** Money: its prompt stands alone before people and whatever else is not for sale. */
  isForGoods?: true;
  /** It needs no thing: a press uses it on himself where nothing in reach wants it. */
  useOnSelf?(play: P): void;
  /** A press swings it. */
  weapon?: Weapon;
  /** Nobody refuses it: where nothing wants it, a press is for the thing, as with a bare hand. */
  isNeverRefused?: true;
  /** Its look in the bar, if the story changes that: 0, or a later pair of carried and selected. */
  look?(play: P): number;
  /** He has just put it down: its place in the bar stays empty, so that the others do not move under his finger. */
  isAway?(play: P): boolean;
  /** Once it has been of use, it is at hand for the next thing of the same name, without being picked out again. */
  isForMany?: true;
  /** He is on the right way with it: it stays in his hand after a press that came to nothing. */
  staysInHand?(play: P): boolean;
}
export type Items<P> = { readonly [Name in ThingName]?: Item<P> };

/** A line of a conversation, and what happens as it is said. */
export type SpokenLine = readonly [speaker: Speaker, line: Line, happens?: () => unknown];

/** Where he stands while he talks, and with whom. */
export interface Stance {
  partner: Thing;
  place: number;
}

export interface Conversation {
  lines: readonly SpokenLine[];
  /** The line on screen, from 0. */
  line: number;
  /** Seconds until the next-line button comes. */
  pause: number;
  end?(): void;
}

/** The name of what is in reach, and where it stands in the room. */
export interface Named<P> extends Pick<Hotspot<P>, 'at' | 'top' | 'use' | 'first'> {
  name: Line;
  thing: Thing;
  /** What comes to hand there by itself. */
  item?: ThingName;
}

/** A foe of the room. */
export interface Fighter {
  /** On every step in its room. */
  rules(): void;
  /** It is awake and alive: there is a fight. A hazard is neither; a friend or a dead foe is not awake. */
  readonly isAwake?: boolean;
  /** The x of its middle; everywhere, if it is missing. */
  readonly standsAt?: number;
  /** It warns or strikes just now; others give way. */
  readonly threatens?: boolean;
}

/** What a room says of its fight. */
export interface Fight {
  /** There is one: as long as a foe of the room is awake, if this is missing. */
  isOn?: boolean;
  /** Who needs help finds some: as long as the fight lasts, if this is missing. */
  helps?: boolean;
  /** Where help stands; near him, if this is missing. */
  helpAt?: Point;
  /** After the fight the weapon stays in his hand. */
  keepsWeapon?: boolean;
  /** No way leads out before the foe is beaten: what comes of trying. */
  shutBy?(): void;
}

/** What a saved place in the chapter brings back, on top of the ones before it. */
export interface Checkpoint<P> {
  /** How much of the chapter is done, in per cent; it names the saved element. */
  progress: Progress;
  /** Variables of the story. */
  restores: { [Variable in keyof P]?: P[Variable] };
  /** All that he carries. */
  carries: readonly ThingName[];
  room: RoomName;
  /** The thing before which he stands, or the x of his middle. */
  at: ThingName | number;
}

/** The way to another room. */
export interface RoomChange {
  room: RoomName;
  at: ThingName | number;
  facing?: number;
  /** Steps since the black began to fall. */
  step: number;
  /** Until the black begins to lift he can do nothing. */
  isDark: boolean;
}

/** A thought that comes by itself. It is not lost before it has been read. */
export interface Thought {
  line: Line;
  /** It belongs to a fight, and is of no use after it: known as soon as he has time for it. */
  isOfFight?: boolean;
  /** A foe makes him think of it: once there is a fight, it belongs to that. */
  isWarning: boolean;
  /** The second of the room's clock before which it does not come. */
  from: number;
  /** How often it has come. */
  times: number;
}

/** Something that happens by itself a little later, if he is still in this room. */
export interface Moment {
  /** The second of the room's clock. */
  at: number;
  /** Until then he can do nothing. */
  isBusy?: boolean;
  happens(): void;
}
