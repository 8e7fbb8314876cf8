import type { RoomFacts, RoomName } from '../../content/rooms.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import { clamp, VIEW } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { putBack } from '../interface/item-bar.ts';
import { closeBox } from '../interface/text-boxes.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import type { PoseName } from '../player/pose-table.ts';
import { endPose, strikePose } from '../player/poses.ts';
import type { Placement } from '../story/facts.ts';
import { cameraRules } from './cameras.ts';
import { expectMusic } from './music.ts';
import { roomFacts } from './room-facts.ts';
import { takeSnapshot } from './snapshot.ts';

/** Steps in which the black falls, stays and lifts. */
const FALL = 17;
const STAY = 10;
const LIFT = 17;
const DEPTH = 5;
/** Seconds after which he may leave again. */
const SETTLES = 0.4;
const FAR = 2000;
/** There was nothing to open. */
const WALKS_ON: SoundName = '0STEPS.mp3';
/** Half of what meets walls. */
const HALF_BODY = 60;

export interface Arrival {
  /** 0 left, 1 right; into the room, if it is missing. */
  facing?: number;
  sound?: SoundName;
  /** How he goes, if he does not just reach out for the door. */
  pose?: PoseName;
  /** The screen is black already. */
  isDark?: boolean;
}

/** Leads him to another room, behind a short black. `at` is the door there, or the x of his middle. */
export function travel(
  play: Play,
  room: RoomName,
  at: ThingName | number,
  { facing, sound, pose, isDark = false }: Arrival = {},
): void {
  if (play.change) return;
  play.change = { room, at, facing, step: isDark ? FALL - 1 : 0, isDark: true };
  expectMusic(play, [room]);
  closeBox(play);
  putBack(play);
  if (sound) play.sound.play(sound);
  if (pose) strikePose(play, pose);
  else if (!sound || sound === WALKS_ON) endPose(play);
  play.things.NEROX.create({ layer: 'GUI', ...VIEW, z: DEPTH, opacity: isDark ? 255 : 0 });
}

/** Runs the change of rooms that is under way. */
export function travelRules(play: Play): void {
  const { change } = play;
  if (!change) return;
  const { NEROX } = play.things;
  change.step++;
  if (change.step <= FALL) NEROX.set({ opacity: (change.step / FALL) * 255 });
  if (change.step === FALL) enterRoom(play, change.room, change.at, change.facing);
  const lifted = change.step - FALL - STAY;
  if (lifted === 0) change.isDark = false;
  if (lifted > 0) NEROX.set({ opacity: 255 - (lifted / LIFT) * 255 });
  if (lifted < LIFT) return;
  NEROX.delete();
  play.change = undefined;
  play.staysUntil = play.roomClock.seconds + SETTLES;
}

/** Everything that belongs to a room stands outside the interface; only Tolvan comes along. */
function clearRoom(play: Play): void {
  play.room?.leave?.(play);
  for (const thing of play.everything) {
    if (thing.layer !== 'GUI' && thing !== play.avatar) play.things[thing.name as ThingName].delete(thing);
  }
  play.sound.stopLoops();
  play.FIGHTMODE = 0;
  play.fight = {};
  play.gaze = undefined;
  play.shake = 0;
  play.named = undefined;
  play.moments = [];
  // What he has thought here once is of no use elsewhere.
  play.thoughts = play.thoughts.filter(({ times, isWarning }) => times === 0 && !isWarning);
  play.foes = [];
  play.met.clear();
  play.laid.clear();
}

function lay(play: Play, placement: Placement<Play>): void {
  const { name, x, y, setting, starts } = placement;
  const start = starts?.(play) ?? true;
  if (start === false) return;
  play.laid.set(placement, play.things[name].create({ x, y, ...setting, ...(start !== true && start) }));
}

/** What the story wants in the room is there, and looks as the story has it. */
export function placementRules(play: Play): void {
  for (const placement of play.room?.things ?? []) {
    const { name, when, look } = placement;
    const thing = play.laid.get(placement);
    if (when?.(play) === false) {
      if (thing) play.things[name].delete(thing);
      play.laid.delete(placement);
    } else if (when && !thing) lay(play, placement);
    if (look) play.laid.get(placement)?.set(look(play));
  }
}

/** Puts him into a room that is built from its data and the story's variables alone. */
export function enterRoom(play: Play, name: RoomName, at: ThingName | number, facing?: number): void {
  const room = play.rooms[name];
  if (!room) throw new Error(`This chapter has no room "${name}".`);
  clearRoom(play);
  play.STANZA = name;
  play.tracks = {};
  play.row = undefined;
  for (const wall of ['MUROSX', 'MURODX', 'MUROCX', 'MUROAX'] as const) play.things[wall].create();
  for (const placement of room.things) if (placement.when?.(play) !== false) lay(play, placement);
  placementRules(play);
  wallRules(play);
  placePlayer(play, at, facing);
  takeSnapshot(play, { x: play.avatar.middle[0], facing: play.DIREZIONE });
  room.enter?.(play);
  cameraRules(play, { atOnce: true });
  room.arrive?.(play);
}

/** Stands him on the floor, before a thing or at an x. */
export function placePlayer(play: Play, at: ThingName | number, facing?: number): void {
  const { avatar } = play;
  const facts = roomFacts(play);
  const door = typeof at === 'string' ? play.things[at].first : undefined;
  if (typeof at === 'string' && !door) throw new Error(`There is no ${at} in ${play.STANZA}.`);
  const [left, right] = facts.bounds;
  const middle = clamp(door ? door.middle[0] : Number(at), left + HALF_BODY, right - HALF_BODY);
  avatar.set({ x: middle - avatar.width / 2, y: facts.floor - avatar.height });
  avatar.body.settle();
  play.stance = undefined;
  play.lastHeard = undefined;
  endPose(play);
  play.handles = undefined;
  play.hasJustCome = true;
  play.DIREZIONE = facing ?? (middle < facts.width / 2 ? RIGHT : LEFT);
}

const wallBoxes = ({ bounds: [left, right], floor, ceiling = -FAR, width }: RoomFacts) => ({
  MUROSX: { x: left - FAR, y: -FAR * 2, width: FAR, height: floor + FAR * 4 },
  MURODX: { x: right, y: -FAR * 2, width: FAR, height: floor + FAR * 4 },
  MUROCX: { x: -FAR, y: floor, width: width + FAR * 2, height: FAR },
  MUROAX: { x: -FAR, y: ceiling - FAR, width: width + FAR * 2, height: FAR },
});

/** Whoever grows beside a wall must not come to stand in it. */
function resize(avatar: Thing, { scale = 1, bounds: [left, right] }: RoomFacts): void {
  if (avatar.scale === scale) return;
  avatar.scale = scale;
  const half = HALF_BODY * scale;
  avatar.x = clamp(avatar.middle[0], left + half, right - half) - avatar.width / 2;
}

/** Puts the walls where the room's row says, and gives him the room's jump. A change of the row works at once. */
export function wallRules(play: Play): void {
  const facts = roomFacts(play);
  if (facts !== play.row) {
    for (const [name, box] of Object.entries(wallBoxes(facts))) play.things[name as ThingName].set(box);
    play.row = facts;
  }
  const { avatar } = play;
  const { body } = avatar;
  resize(avatar, facts);
  body.jumpSpeed = facts.jump.speed;
  body.gravity = facts.jump.gravity;
  body.fallSpeed = facts.jump.fall;
  body.swims = facts.waterFrom !== undefined && avatar.y >= facts.waterFrom;
}
