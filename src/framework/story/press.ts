import { TOO_FAR } from '../../content/interface.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { swingWeapon, weaponOf } from '../foes/swing.ts';
import { putBack } from '../interface/item-bar.ts';
import { closeBox, inTurn, say, writeWrongItemLine } from '../interface/text-boxes.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import { goOnTalking } from './conversation.ts';
import { handRules, isPerson, touch, turnTo } from './hands.ts';
import { type InReach, inReach, isWantedNearby } from './reach.ts';

/** A foe this near leaves no time for doors. */
const PRESSED = 400;

/** He looks at what he is about to touch; through a way out he just walks. */
function lookAt(play: Play, { hotspot, thing }: InReach, { withItem = false } = {}): void {
  if ((withItem || !hotspot.isWay) && play.avatar.body?.onFloor) turnTo(play, thing);
}

function useItem(play: Play, item: ThingName, found: InReach | undefined): void {
  const use = found?.hotspot.use?.[item];
  const { useOnSelf, isWholePrompt } = play.itemFacts[item] ?? {};
  if (found && use) {
    lookAt(play, found, { withItem: true });
    use(play, found.thing);
    touch(play, found.thing);
  } else if (found?.hotspot.first) found.hotspot.act?.(play, found.thing);
  else if (useOnSelf && (isWholePrompt || !found?.hotspot.isWay)) useOnSelf(play);
  else if (found?.hotspot.isWay) found.hotspot.act?.(play, found.thing);
  else if (!found || isWantedNearby(play, item)) {
    say(play, inTurn(play, ...TOO_FAR));
    return;
  } else writeWrongItemLine(play);
  // A weapon that is being swung stays in his hand.
  if (play.selected === item && play.COLPISCI !== 1 && !play.itemFacts[item]?.staysInHand?.(play))
    putBack(play);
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

/** He has turned his back on the room: a press at the way out is no mistake. */
const facesOut = (play: Play, { thing }: InReach): boolean =>
  play.DIREZIONE === (thing.middle[0] < roomFacts(play).width / 2 ? LEFT : RIGHT);

/** A foe is upon him. */
function isPressed({ foes, avatar }: Play): boolean {
  const [x] = avatar.middle;
  return foes.some(({ isAwake, standsAt = x }) => isAwake && Math.abs(standsAt - x) < PRESSED);
}

/** Even in a fight this is worth a bare hand: what the fight needs, and who must be heard. */
const isUrgent = ({ hotspot: { first, inFight, last }, thing }: InReach): boolean =>
  !!first || !!inFight || (isPerson(thing) && !last);

/** In a fight a press strikes, or takes up the weapon. Tells whether it has done so. */
function fightOn(play: Play, item: ThingName | undefined): boolean {
  const found = inReach(play);
  const isArmed = !!item && !!weaponOf(play, item);
  const wantsOut = !!found?.hotspot.isWay && facesOut(play, found);
  if (wantsOut && !play.shutBy && !isPressed(play)) return false;
  if (found && !isArmed && (isUrgent(found) || (item && found.hotspot.use?.[item]))) return false;
  if (isArmed) swingWeapon(play, item);
  else if (!takeUpWeapon(play)) return false;
  if (wantsOut && play.shutBy) say(play, play.shutBy);
  return true;
}

/** Takes up the weapon used last, or the best one carried, if there is any. */
export function takeUpWeapon(play: Play): boolean {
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
