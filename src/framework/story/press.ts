import { TOO_FAR } from '../../content/interface.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { strikesAgain, swingWeapon } from '../foes/swing.ts';
import { putBack } from '../interface/item-bar.ts';
import { closeBox, inTurn, isBoxOpen, say, writeWrongItemLine } from '../interface/text-boxes.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import { strikePose } from '../player/poses.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import { goOnTalking } from './conversation.ts';
import { handRules, isPerson, lookTo, poseFor, turnTo } from './hands.ts';
import { type InReach, inReach, wants } from './reach.ts';

/** A foe this near leaves no time for doors. */
const UPON_HIM = 400;

/** Whoever has read on quickly does not mean anything else yet. */
const HUSH = 0.4;
/** So long after a talk, in seconds, one press too many does not lead him out. */
const STAYS = 0.8;
/** So long after he has come in a press may be for the words on screen. */
const READS_IN = 3;

/** Takes a press, if it is meant for that, and tells whether it has done so. `found` is what is in reach. */
type Taker = (play: Play, found?: InReach) => boolean;

const goesOnReading: Taker = (play) => {
  if (!play.conversation) return false;
  goOnTalking(play);
  return true;
};

/** In a strangling grip nothing but a blow helps. */
const isStrangled = (play: Play): boolean => play.TOLSOFFOCA === 1 && play.FIGHTMODE === 0;

const isBusy: Taker = (play) => !play.isFree || isStrangled(play);

/** He has turned his back on the room, or will after this blow: a press at the way out is no mistake. */
const facesOut = (play: Play, { thing }: InReach): boolean =>
  (play.turnsTo ?? play.DIREZIONE) === (thing.middle[0] < roomFacts(play).width / 2 ? LEFT : RIGHT);

/** How far to the right of him each awake foe stands that is near. */
function gapsToFoes({ foes, avatar }: Play): number[] {
  const [x] = avatar.middle;
  const gaps = foes.filter(({ isAwake }) => isAwake).map(({ standsAt = x }) => standsAt - x);
  return gaps.filter((gap) => Math.abs(gap) < UPON_HIM);
}

/** It is near, or has just hit him. */
const foeIsUponHim = (play: Play): boolean => gapsToFoes(play).length > 0 || play.TOLVANCOLPITO === 1;

/** It stands between him and the way out: he strikes it, and does not mean to leave. */
const facesFoe = (play: Play): boolean =>
  gapsToFoes(play).some((gap) => (gap < 0 ? LEFT : RIGHT) === play.DIREZIONE);

/** Even in a fight this is worth a bare hand: what lies there to be taken, and who must be heard. */
const isUrgent = ({ hotspot: { first, last }, thing }: InReach): boolean =>
  !!first || (isPerson(thing) && !last);

/** The weapon in his hand, the one used last, or the best one that he carries. */
function weaponAtHand({ items, itemFacts, selected, lastWeapon }: Play): ThingName | undefined {
  const weapons = items.filter((item) => itemFacts[item]?.weapon);
  return [selected, lastWeapon].find((item) => item && weapons.includes(item)) ?? weapons.at(-1);
}

export function takeUpWeapon(play: Play): void {
  const weapon = weaponAtHand(play);
  if (!weapon || play.selected === weapon) return;
  play.selected = weapon;
  play.sound.play('ITEMSELEZIONATO.wav');
}

/** In a fight a press strikes, also with a bare hand: the weapon comes out with the blow. */
const fights: Taker = (play, found) => {
  const weapon = weaponAtHand(play);
  const item = play.selected;
  if (play.FIGHTMODE === 0 || !weapon) return false;
  const { shutBy } = play.fight;
  const wantsOut = !!found?.hotspot.isWay && facesOut(play, found);
  if (wantsOut && !shutBy && !foeIsUponHim(play)) return false;
  if (found && item !== weapon && (isUrgent(found) || (item && found.hotspot.use?.[item]))) return false;
  takeUpWeapon(play);
  swingWeapon(play, weapon);
  if (wantsOut && shutBy && !facesFoe(play)) {
    shutBy();
    play.hasRefused = true;
  }
  return true;
};

/** Whoever has just read a line does not mean to do anything, but to take what lies there. */
const hasJustRead = (play: Play, found?: InReach): boolean =>
  play.FIGHTMODE === 0 && !found?.hotspot.first && play.roomClock.seconds < play.hushedUntil;

/** One press too many after a talk does not lead him out, nor one for the words on screen as he comes in. */
const staysHere: Taker = (play, found) => {
  if (play.FIGHTMODE === 1 || play.selected || !found?.hotspot.isWay) return false;
  const seconds = play.roomClock.seconds - play.staysUntil;
  if (seconds < 0) return true;
  if (!play.hasJustCome || seconds > READS_IN || !isBoxOpen(play)) return false;
  closeBox(play);
  return true;
};

/**
 * Who still stands with somebody has read the last line, and means nothing else. If that was all there is to hear, the
 * next press is for what is nearest.
 */
const endsTalk: Taker = (play, found) => {
  if (!play.canEndTalk) return false;
  closeBox(play);
  if (found?.hotspot.isMute?.(play)) {
    play.stance = undefined;
    play.handles = undefined;
  }
  play.hushedUntil = play.roomClock.seconds + HUSH;
  play.staysUntil = play.roomClock.seconds + STAYS;
  return true;
};

/**
 * He turns to what he is about to touch, and reaches for it; what comes of it may give him another pose. His hands stay
 * with it, but not with a way out, unless he opens it.
 */
function reachOut(play: Play, { hotspot, thing }: InReach, stays = !hotspot.isWay): void {
  const x = hotspot.at?.[0] ?? thing.middle[0];
  if (!stays) lookTo(play, x);
  else if (play.avatar.body.onFloor) turnTo(play, thing, x);
  if (play.FIGHTMODE === 0 && !isPerson(thing)) strikePose(play, poseFor(play, thing));
}

const handlesThing: Taker = (play, found) => {
  if (!found?.hotspot.act) return false;
  play.met.add(found.thing);
  reachOut(play, found);
  found.hotspot.act(play, found.thing);
  return true;
};

function nameOf(play: Play, { hotspot: { name }, thing }: InReach): Line | undefined {
  return typeof name === 'function' ? name(play, thing) : name;
}

/**
 * What has opened one locker or raked one heap is at hand for the next, without being picked out again; not where a
 * bare hand does the same.
 */
function itemAtHand(play: Play, found: InReach): ThingName | undefined {
  const { item, name } = play.lastUse ?? {};
  if (!item || !play.items.includes(item) || nameOf(play, found) !== name) return undefined;
  const { act, use } = found.hotspot;
  return wants(found.hotspot, item) && use?.[item] !== act ? item : undefined;
}

function keepAtHand(play: Play, found: InReach, item: ThingName): void {
  const hasMore = play.itemFacts[item]?.isForMany && !isPerson(found.thing) && wants(found.hotspot, item);
  if (hasMore) play.lastUse = { item, name: nameOf(play, found) };
}

const usesItem: Taker = (play, found) => {
  const item = play.selected ?? (found && itemAtHand(play, found));
  if (!item) return false;
  play.selected = item;
  const { useOnSelf, isWholePrompt, staysInHand, isNeverRefused, weapon } = play.itemFacts[item] ?? {};
  const { use, first, isWay } = found?.hotspot ?? {};
  const wanted = use?.[item];
  // What is for himself alone, such as a coffee, comes before a way; a map or a weapon does not.
  const isForHimself = useOnSelf && !first && (isWholePrompt || !isWay);
  if (found && wanted) {
    keepAtHand(play, found, item);
    reachOut(play, found, true);
    wanted(play, found.thing);
  } else if (isForHimself) useOnSelf(play);
  else if (found && (first || isWay || isNeverRefused)) handlesThing(play, found);
  else if (!found && play.FIGHTMODE === 0) {
    // In a room with nothing to reach no step would help.
    if (play.room?.hotspots.length) say(play, inTurn(play, ...TOO_FAR));
    return true;
  } else writeWrongItemLine(play);
  // A weapon stays in his hand while he swings it, and in a fight.
  const isArmed = play.COLPISCI === 1 || (play.FIGHTMODE === 1 && !!weapon);
  if (play.selected === item && !isArmed && !staysInHand?.(play)) putBack(play);
  return true;
};

/** Who wants a press, in this order. The first that takes it ends it. */
const TAKERS = [
  goesOnReading,
  isBusy,
  fights,
  hasJustRead,
  staysHere,
  endsTalk,
  usesItem,
  handlesThing,
] satisfies Taker[];

function answer(play: Play, found?: InReach): void {
  for (const takes of TAKERS) if (takes(play, found)) return;
}

/** The name that shows is always that of what a press would answer. No item is offered before it can be used. */
function nameRules(play: Play): void {
  const isUseless = isStrangled(play) || (play.selected && hasJustRead(play));
  const found = isUseless ? undefined : inReach(play);
  const name = found && nameOf(play, found);
  const item = found && !play.selected ? itemAtHand(play, found) : undefined;
  play.named = found && name ? { ...found.hotspot, name, thing: found.thing, item } : undefined;
}

export function pressRules(play: Play): void {
  const isDue = strikesAgain(play);
  if (play.PREMUTOAZIONE === 1) answer(play, inReach(play));
  else if (isDue) answer(play);
  play.PREMUTOAZIONE = 0;
  handRules(play);
  nameRules(play);
}
