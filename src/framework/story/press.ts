import { TOO_FAR } from '../../content/interface.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { swingWeapon, weaponOf } from '../foes/swing.ts';
import { putBack } from '../interface/item-bar.ts';
import { closeBox, inTurn, say, writeWrongItemLine } from '../interface/text-boxes.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import { goOnTalking } from './conversation.ts';
import type { Hotspot } from './facts.ts';
import { handRules, isPerson, sideOf, touch, turnTo } from './hands.ts';

/** To the middle of a way out, and to that of anything else. */
const REACH = { way: 80, thing: 110 };
/** So near the pictures seem to touch, however wide a thing is. */
const TOUCH = 40;
/** So near one can be spoken to. */
const TALK = 85;
/** An item that is wanted this much farther away is not refused. */
const A_STEP = 120;
/** So much farther seems what is behind him, and so much nearer what is surely meant, px. */
const BEHIND = 40;
const MEANT = 45;
const DOORWAY = 60;
/** A foe this near leaves no time for doors. */
const PRESSED = 400;
/** An avatar on the floor has his middle this far above it. */
const MIDDLE_HEIGHT = 160;

interface InReach {
  hotspot: Hotspot<Play>;
  thing: Thing;
  distance: number;
}

function thingOf(play: Play, { on, nth }: Hotspot<Play>): Thing | undefined {
  const things = [...play.things[on]];
  return nth === undefined ? things[0] : things[nth];
}

/** Between his body and the picture of a thing, along the room. */
function gapBetween(play: Play, thing: Thing): number {
  const body = play.avatar.body?.box ?? play.avatar.hitBox;
  const { x, width } = thing.hitBox;
  return Math.max(x - body.x - body.width, body.x - x - width);
}

/** A way out must not be taken by mistake, nor a companion come between him and a thing. */
const isStrict = ({ isWay, last }: Hotspot<Play>): boolean => !!isWay || !!last;

/** How near his middle must be. For most things what is written is the least; a gate is as wide as its picture. */
function reachOf(hotspot: Hotspot<Play>, thing: Thing): number {
  const { within, isWay, at } = hotspot;
  if (!isStrict(hotspot)) return Math.max(within ?? 0, REACH.thing);
  return Math.max(within ?? REACH.way, isWay && !at ? thing.hitBox.width / 2 : 0);
}

/** `further` is how much longer his arms are than usual. */
function measure(play: Play, hotspot: Hotspot<Play>, further = 0): InReach | undefined {
  const thing = thingOf(play, hotspot);
  if (!thing || hotspot.when?.(play) === false) return undefined;
  const [x, y] = play.avatar.middle;
  const [placeX, placeY] = hotspot.at ?? [thing.middle[0], roomFacts(play).floor - MIDDLE_HEIGHT];
  const height = hotspot.anyHeight ? 0 : placeY - y;
  const distance = Math.hypot(placeX - x, height);
  const canTouch = !isStrict(hotspot) && !hotspot.at && Math.abs(height) < REACH.thing;
  const touches = canTouch && gapBetween(play, thing) < (isPerson(thing) ? TALK : TOUCH) + further;
  const isNear = distance <= reachOf(hotspot, thing) + further;
  return isNear || touches ? { hotspot, thing, distance } : undefined;
}

/** Until he walks on, a press is for whom he talks with, or for what he has had his hands on. */
const isAtHand = ({ stance, handles }: Play, thing: Thing): boolean =>
  thing === stance?.partner || thing === handles;

/** What he faces seems nearer than what is behind him, and so do people, and the doorway in which he stands. */
function farness(play: Play, { hotspot, thing, distance }: InReach): number {
  const side = sideOf(play, hotspot.at?.[0] ?? thing.middle[0]);
  if (hotspot.isWay && distance < DOORWAY) return distance - MEANT;
  if (side !== undefined && side !== play.DIREZIONE) return distance + BEHIND;
  return distance - (!hotspot.at && isPerson(thing) ? MEANT : 0);
}

/** Who or what answers first; of equals the nearest does. */
function rank(play: Play, { hotspot, thing }: InReach, item: ThingName | undefined): number {
  if (hotspot.first) return 0;
  if (item && hotspot.use?.[item]) return 1;
  if (isAtHand(play, thing)) return 2;
  return hotspot.last ? 4 : 3;
}

/** What answers a press, and gives its name. What is at hand is always in reach. */
function inReach(play: Play, item = play.selected): InReach | undefined {
  return play.room?.hotspots
    .flatMap((hotspot) => {
      const thing = thingOf(play, hotspot);
      const staysInReach = !hotspot.at && !!thing && isAtHand(play, thing);
      return measure(play, hotspot, staysInReach ? Number.POSITIVE_INFINITY : 0) ?? [];
    })
    .sort((a, b) => rank(play, a, item) - rank(play, b, item) || farness(play, a) - farness(play, b))[0];
}

/** He looks at what he is about to touch; through a way out he just walks. */
function lookAt(play: Play, { hotspot, thing }: InReach, { withItem = false } = {}): void {
  if ((withItem || !hotspot.isWay) && play.avatar.body?.onFloor) turnTo(play, thing);
}

/** Something a step away wants the item: the idea is right, only his feet are wrong. */
const isWantedNearby = (play: Play, item: ThingName): boolean =>
  !!play.room?.hotspots.some((hotspot) => hotspot.use?.[item] && measure(play, hotspot, A_STEP));

function useItem(play: Play, item: ThingName, found: InReach | undefined): void {
  const use = found?.hotspot.use?.[item];
  const { useOnSelf } = play.itemFacts[item] ?? {};
  if (found && use) {
    lookAt(play, found, { withItem: true });
    use(play, found.thing);
    touch(play, found.thing);
  } else if (found?.hotspot.first) found.hotspot.act?.(play, found.thing);
  else if (useOnSelf) useOnSelf(play);
  else if (found?.hotspot.isWay) found.hotspot.act?.(play, found.thing);
  else if (!found || isWantedNearby(play, item)) {
    say(play, inTurn(play, ...TOO_FAR));
    return;
  } else writeWrongItemLine(play);
  // A weapon that is being swung stays in his hand.
  if (play.selected === item && play.COLPISCI !== 1 && !play.itemFacts[item]?.staysInHand) putBack(play);
}

/** Answers an action press: the next line, a swing, the use of an item, or what is in reach. */
function answer(play: Play): void {
  if (play.conversation) {
    goOnTalking(play);
    return;
  }
  if (!play.isFree) return;
  const item = play.selected;
  if (play.FIGHTMODE === 1 && fightOn(play, item)) return;
  if (play.FIGHTMODE === 0 && play.roomClock.seconds < play.hushedUntil) return;
  // Who still stands with somebody has read the last line, and means nothing else.
  if (!item && play.stance && play.VARDIALOGO === 1) {
    closeBox(play);
    return;
  }
  const found = inReach(play);
  if (item) useItem(play, item, found);
  else if (found?.hotspot.act) {
    lookAt(play, found);
    found.hotspot.act(play, found.thing);
    touch(play, found.thing);
    // A way that is shut still leaves him with a fight.
    if (play.FIGHTMODE === 1 && found.hotspot.isWay && !play.change) takeUpWeapon(play);
  }
}

/** He has turned his back on the fight, and no foe is upon him: a press at the way out is no mistake. */
function isLeaving(play: Play, { thing }: InReach): boolean {
  const [x] = play.avatar.middle;
  const wayOut = thing.middle[0] < roomFacts(play).width / 2 ? LEFT : RIGHT;
  const isPressed = play.foes.some(
    ({ isAwake, standsAt = x }) => isAwake && Math.abs(standsAt - x) < PRESSED,
  );
  return !play.shutBy && !isPressed && play.DIREZIONE === wayOut;
}

/** Even in a fight this is worth a bare hand: what the fight needs, and who must be heard. */
const isUrgent = ({ hotspot: { first, inFight, last }, thing }: InReach): boolean =>
  !!first || !!inFight || (isPerson(thing) && !last);

/** In a fight a press strikes, or takes up the weapon. Tells whether it has done so. */
function fightOn(play: Play, item: ThingName | undefined): boolean {
  const found = inReach(play);
  const isArmed = !!item && !!weaponOf(play, item);
  const isWay = !!found?.hotspot.isWay;
  if (found && isWay && isLeaving(play, found)) return false;
  if (found && !isArmed && (isUrgent(found) || (item && found.hotspot.use?.[item]))) return false;
  if (isArmed) swingWeapon(play, item);
  else if (!takeUpWeapon(play)) return false;
  if (isWay && play.shutBy) say(play, play.shutBy);
  return true;
}

/** Takes up the weapon used last, or the best one carried, if there is any. */
function takeUpWeapon(play: Play): boolean {
  const weapons = play.items.filter((item) => weaponOf(play, item));
  const last = play.lastWeapon && weapons.includes(play.lastWeapon) ? play.lastWeapon : undefined;
  const weapon = last ?? weapons.at(-1);
  if (!weapon) return false;
  play.selected = weapon;
  play.sound.play('ITEMSELEZIONATO.wav', 66);
  return true;
}

function nameOf(play: Play, { hotspot: { name }, thing }: InReach): Line | undefined {
  return typeof name === 'function' ? name(play, thing) : name;
}

/** The name that shows is always that of what a press would answer. */
function nameRules(play: Play): void {
  const found = inReach(play);
  const name = found && nameOf(play, found);
  play.named = found && name ? { ...found.hotspot, name, thing: found.thing } : undefined;
}

export function pressRules(play: Play): void {
  if (play.PREMUTOAZIONE === 1) answer(play);
  else if (play.FIGHTMODE === 1 && play.pressed('BARRAFIGHTMODE')) takeUpWeapon(play);
  play.PREMUTOAZIONE = 0;
  handRules(play);
  nameRules(play);
}
