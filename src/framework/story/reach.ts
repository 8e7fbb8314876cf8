// What he can reach, and which of it a press is meant for.
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import type { Play } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import type { Hotspot } from './facts.ts';
import { isPerson, poseFor, sideOf, standsAt } from './hands.ts';

/** To the middle of a way out, and to that of anything else. */
const REACH = { way: 80, thing: 110 };
/** So near the pictures seem to touch, however wide a thing is. */
const TOUCH = 40;
/** So near one can be spoken to. */
const TALK = 85;
/** What wants the item in his hand is in reach a step before he touches it, and always when its middle is so near. */
const A_STEP = 90;
const WANTED = 170;
/** So near he stands at a thing, and in a doorway. */
const CLOSE = 25;
/** So far beyond its middle he is still at it: nobody lets go of an arrow to the step. */
const HARDLY_PAST = 45;
const DOORWAY = 60;
/** So much nearer seems what he stands at and faces, and what has a word for the item. */
const BEFORE = 80;
const MEANT = 45;
/** So much farther seems what is behind him, a door in which he does not stand, who is mute, and what hangs high. */
const ASIDE = 150;
const HIGH = 50;
/** However wide a thing is, whoever stands before it seems no farther from its middle. */
const HALF_BODY = 60;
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
  const { box, slide } = play.avatar.body;
  const { x, width } = thing.hitBox;
  return Math.max(x - box.x - slide - box.width, box.x + slide - x - width);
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

function measure(play: Play, hotspot: Hotspot<Play>): InReach | undefined {
  const thing = thingOf(play, hotspot);
  if (!thing || hotspot.when?.(play) === false) return undefined;
  const isWanted = wants(hotspot, play.selected);
  const [placeX, placeY] = hotspot.at ?? [thing.middle[0], roomFacts(play).floor - MIDDLE_HEIGHT];
  const height = hotspot.anyHeight ? 0 : placeY - play.avatar.middle[1];
  const distance = Math.hypot(placeX - standsAt(play), height);
  // Whoever has just had his hands on something does not mean a door of which he touches the edge.
  const mayTouch = hotspot.isWay ? !play.handles : !hotspot.last;
  const canTouch = mayTouch && !hotspot.at && Math.abs(height) < REACH.thing;
  const arm = (isPerson(thing) ? TALK : TOUCH) + (isWanted ? A_STEP : 0);
  const touches = canTouch && gapBetween(play, thing) < arm;
  const isNear = distance <= Math.max(reachOf(hotspot, thing), isWanted ? WANTED : 0);
  const staysInReach = !hotspot.at && isAtHand(play, thing);
  return isNear || touches || staysInReach ? { hotspot, thing, distance } : undefined;
}

/** He has turned his back on it. */
function isBehind(play: Play, { hotspot, thing }: InReach): boolean {
  const [x] = hotspot.at ?? thing.middle;
  const side = sideOf(play, x);
  return side !== undefined && side !== play.DIREZIONE;
}

/** He has passed a way out, and only touches its edge. */
const isPassed = (play: Play, found: InReach): boolean => {
  const { hotspot, thing, distance } = found;
  return !!hotspot.isWay && distance > reachOf(hotspot, thing) && isBehind(play, found);
};

/** Somebody whom he faces, and who has something to say. */
function mayAnswer(play: Play, found: InReach): boolean {
  const { at, last, isMute } = found.hotspot;
  return isPerson(found.thing) && !at && !last && !isMute?.(play) && !isBehind(play, found);
}

const isInDoorway = (play: Play, found: InReach): boolean =>
  !!found.hotspot.isWay && found.distance < DOORWAY && !isBehind(play, found);

/** He stands at it, and faces it, or is hardly past its middle; what hangs over his head does not count. */
function isBeforeHim(play: Play, found: InReach): boolean {
  const { hotspot, thing, distance } = found;
  const isThing = !hotspot.isWay && !isPerson(thing) && poseFor(play, thing) !== 'looksUp';
  return isThing && gapBetween(play, thing) < CLOSE && (distance < HARDLY_PAST || !isBehind(play, found));
}

/** How far away it looks, px: of something wide only its edge counts. */
function looksAway({ hotspot, thing, distance }: InReach): number {
  const half = hotspot.at || hotspot.isWay || isPerson(thing) ? 0 : thing.hitBox.width / 2;
  if (half <= HALF_BODY) return distance;
  return distance <= half ? (distance * HALF_BODY) / half : distance - half + HALF_BODY;
}

/** The less, the surer he means it: first what he stands at and faces, then what he faces, then what is behind him. */
function farness(play: Play, found: InReach): number {
  const { hotspot } = found;
  const item = play.selected;
  const stands = isInDoorway(play, found);
  const isHigh = !isPerson(found.thing) && poseFor(play, found.thing) === 'looksUp';
  const isBefore = stands || mayAnswer(play, found) || isBeforeHim(play, found);
  const isAside = !isBefore && (isBehind(play, found) || !!hotspot.isWay || !!hotspot.isMute?.(play));
  const hasWord = !!item && !!hotspot.use?.[item] && (!isAside || gapBetween(play, found.thing) < 0);
  const words = [hasWord, wants(hotspot, item)].filter(Boolean);
  const against = (isAside ? ASIDE : 0) + (isHigh ? HIGH : 0);
  return looksAway(found) + against - (isBefore ? BEFORE : 0) - MEANT * words.length;
}

function rank(play: Play, found: InReach): number {
  const { hotspot, thing } = found;
  if (hotspot.first) return 0;
  if (isAtHand(play, thing)) return 1;
  // Whoever stands face to face with a stranger means him, and no doorway; and from farther off if he has just come in.
  const isFaceToFace = gapBetween(play, thing) < CLOSE && !play.met.has(thing);
  if ((isFaceToFace || play.hasJustCome) && mayAnswer(play, found)) return 2;
  if (hotspot.last) return 4;
  // He can still turn back to it, where there is nothing else.
  return isPassed(play, found) ? 5 : 3;
}

function refusesItem(play: Play, found: InReach): boolean {
  const { use, first } = found.hotspot;
  return !!play.selected && !use?.[play.selected] && !first && !isInDoorway(play, found);
}

/** What answers a press, and gives its name: the nearest; if that refuses the item in his hand, what wants it. */
export function inReach(play: Play): InReach | undefined {
  const found = (play.room?.hotspots ?? [])
    .flatMap((hotspot) => measure(play, hotspot) ?? [])
    // With an item in his hand he does not mean to turn back.
    .filter((each) => !play.selected || !isPassed(play, each))
    .sort((a, b) => rank(play, a) - rank(play, b) || farness(play, a) - farness(play, b));
  const [nearest] = found;
  if (!nearest || !refusesItem(play, nearest)) return nearest;
  return found.find(({ hotspot }) => wants(hotspot, play.selected)) ?? nearest;
}
