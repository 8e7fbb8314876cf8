// What he can reach, and which of it a press is meant for.
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import type { Play } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import type { Hotspot } from './facts.ts';
import { isPerson, sideOf } from './hands.ts';

/** To the middle of a way out, and to that of anything else. */
const REACH = { way: 80, thing: 110 };
/** So near the pictures seem to touch, however wide a thing is. */
const TOUCH = 40;
/** So near one can be spoken to. */
const TALK = 85;
/** What wants the item in his hand is in reach a step before he touches it, and always when its middle is so near. */
const A_STEP = 90;
const WANTED = 170;
/** So much farther seems what is hardly meant, and so much nearer what is, for each reason to think so, px. */
const ASIDE = 70;
const MEANT = 45;
const DOORWAY = 60;
/** An avatar on the floor has his middle this far above it. */
const MIDDLE_HEIGHT = 160;

export interface InReach {
  hotspot: Hotspot<Play>;
  thing: Thing;
  distance: number;
}

export const thingOf = (play: Play, { on, nth = 0 }: Hotspot<Play>): Thing | undefined =>
  play.things[on].nth(nth);

/** Between his body and the picture of a thing, along the room. */
function gapBetween(play: Play, thing: Thing): number {
  const body = play.avatar.body.box;
  const { x, width } = thing.hitBox;
  return Math.max(x - body.x - body.width, body.x - x - width);
}

/** A way out must not be taken by mistake, nor a companion come between him and a thing. */
const isStrict = ({ isWay, last }: Hotspot<Play>): boolean => !!isWay || !!last;

/** How near his middle must be. For most things what is written is the least; a gate is as wide as its picture. */
export function reachOf(hotspot: Hotspot<Play>, thing: Thing): number {
  const { within, isWay, at } = hotspot;
  if (!isStrict(hotspot)) return Math.max(within ?? 0, REACH.thing);
  return Math.max(within ?? REACH.way, isWay && !at ? thing.hitBox.width / 2 : 0);
}

/** Until he walks on, a press is for whom he talks with, or for what he has had his hands on. */
const isAtHand = ({ stance, handles }: Play, thing: Thing): boolean =>
  thing === stance?.partner || thing === handles;

/** It has a use for the item, and not just a remark on it. */
export function wants({ use }: Pick<Hotspot<Play>, 'use'>, item: ThingName | undefined): boolean {
  const answer = item && use?.[item];
  return !!answer && !('isRemark' in answer);
}

function isBehind(play: Play, { at }: Hotspot<Play>, thing: Thing): boolean {
  const side = sideOf(play, at?.[0] ?? thing.middle[0]);
  return side !== undefined && side !== play.DIREZIONE;
}

function measure(play: Play, hotspot: Hotspot<Play>): InReach | undefined {
  const thing = thingOf(play, hotspot);
  if (!thing || hotspot.when?.(play) === false) return undefined;
  const isWanted = wants(hotspot, play.selected);
  const [x, y] = play.avatar.middle;
  const [placeX, placeY] = hotspot.at ?? [thing.middle[0], roomFacts(play).floor - MIDDLE_HEIGHT];
  const height = hotspot.anyHeight ? 0 : placeY - y;
  const distance = Math.hypot(placeX - x, height);
  const mayTouch = hotspot.isWay ? !isBehind(play, hotspot, thing) : !hotspot.last;
  const canTouch = mayTouch && !hotspot.at && Math.abs(height) < REACH.thing;
  const arm = (isPerson(thing) ? TALK : TOUCH) + (isWanted ? A_STEP : 0);
  const touches = canTouch && gapBetween(play, thing) < arm;
  const isNear = distance <= Math.max(reachOf(hotspot, thing), isWanted ? WANTED : 0);
  const staysInReach = !hotspot.at && isAtHand(play, thing);
  return isNear || touches || staysInReach ? { hotspot, thing, distance } : undefined;
}

const isInDoorway = (play: Play, { hotspot, thing, distance }: InReach): boolean =>
  !!hotspot.isWay && distance < DOORWAY && !isBehind(play, hotspot, thing);

/** Somebody whom he faces, and who has something to say. */
function mayAnswer(play: Play, { hotspot, thing }: InReach): boolean {
  const { at, last, isMute } = hotspot;
  return isPerson(thing) && !at && !last && !isMute?.(play) && !isBehind(play, hotspot, thing);
}

/**
 * What is behind him seems farther away, and so does a door of which he only touches the edge. People seem nearer, and
 * so do the doorway in which he stands and what has a word for the item.
 */
function farness(play: Play, found: InReach): number {
  const { hotspot, thing, distance } = found;
  const item = play.selected;
  const isAtEdge = hotspot.isWay && distance > reachOf(hotspot, thing);
  const isAside = isAtEdge || isBehind(play, hotspot, thing);
  const reasons = [
    mayAnswer(play, found) || isInDoorway(play, found),
    item && hotspot.use?.[item] && !isAside,
    wants(hotspot, item),
  ].filter(Boolean);
  return distance + (isAside ? ASIDE : 0) - MEANT * reasons.length;
}

function rank(play: Play, found: InReach): number {
  const { hotspot, thing } = found;
  if (hotspot.first) return 0;
  if (isAtHand(play, thing)) return 1;
  // Whoever has just come in has the door at his back, and means who stands before him.
  if (play.hasJustCome && mayAnswer(play, found)) return 2;
  return hotspot.last ? 4 : 3;
}

function refusesItem(play: Play, found: InReach): boolean {
  const { use, first } = found.hotspot;
  return !!play.selected && !use?.[play.selected] && !first && !isInDoorway(play, found);
}

/** What answers a press, and gives its name: the nearest; if that refuses the item in his hand, what wants it. */
export function inReach(play: Play): InReach | undefined {
  const found = (play.room?.hotspots ?? [])
    .flatMap((hotspot) => measure(play, hotspot) ?? [])
    .sort((a, b) => rank(play, a) - rank(play, b) || farness(play, a) - farness(play, b));
  const [nearest] = found;
  if (!nearest || !refusesItem(play, nearest)) return nearest;
  return found.find(({ hotspot }) => wants(hotspot, play.selected)) ?? nearest;
}
