import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { swingWeapon, weaponOf } from '../foes/swing.ts';
import { putBack } from '../interface/item-bar.ts';
import { writeWrongItemLine } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import { goOnTalking } from './conversation.ts';
import type { Hotspot } from './facts.ts';
import { handleRules, turnTo } from './stance.ts';

const REACH = 80;
/** An avatar on the floor has his middle this far above it. */
const MIDDLE_HEIGHT = 160;
/** Names are looked up this often, in seconds. */
const LOOK = 0.3;

interface InReach {
  hotspot: Hotspot<Play>;
  thing: Thing;
  distance: number;
}

function thingOf(play: Play, { on, nth }: Hotspot<Play>): Thing | undefined {
  const things = [...play.things[on]];
  return nth === undefined ? things[0] : things[nth];
}

function measure(play: Play, hotspot: Hotspot<Play>): InReach | undefined {
  const thing = thingOf(play, hotspot);
  if (!thing || hotspot.when?.(play) === false) return undefined;
  const [x, y] = play.avatar.middle;
  const [placeX, placeY] = hotspot.at ?? [thing.middle[0], roomFacts(play).floor - MIDDLE_HEIGHT];
  const distance = Math.hypot(placeX - x, hotspot.anyHeight ? 0 : placeY - y);
  return distance <= (hotspot.within ?? REACH) ? { hotspot, thing, distance } : undefined;
}

const rank = ({ first, last }: Hotspot<Play>): number => (first ? 0 : last ? 2 : 1);

/** What is in reach: things that lie there to be taken first, then the nearest, companions last. */
function inReach(play: Play): InReach | undefined {
  const room = play.STANZA && play.rooms[play.STANZA];
  if (!room) return undefined;
  let best: InReach | undefined;
  for (const hotspot of room.hotspots) {
    const found = measure(play, hotspot);
    if (!found) continue;
    const before = best ? rank(hotspot) - rank(best.hotspot) : -1;
    if (!best || before < 0 || (before === 0 && found.distance < best.distance)) best = found;
  }
  return best;
}

function lookAt(play: Play, { hotspot, thing }: InReach): void {
  if (!hotspot.isWay && play.avatar.body?.onFloor) turnTo(play, thing);
}

function useItem(play: Play, item: ThingName, found: InReach | undefined): void {
  const use = found?.hotspot.use?.[item];
  const { useOnSelf } = play.itemFacts[item] ?? {};
  if (found && use) {
    lookAt(play, found);
    use(play, found.thing);
  } else if (found?.hotspot.first || found?.hotspot.isWay) found.hotspot.act?.(play, found.thing);
  else if (useOnSelf) useOnSelf(play);
  else writeWrongItemLine(play);
  // A weapon that is being swung stays in his hand.
  if (play.selected === item && play.COLPISCI !== 1) putBack(play);
}

/** Answers an action press: the next line, a swing, the use of an item, or what is in reach. */
function answer(play: Play): void {
  if (play.conversation) {
    goOnTalking(play);
    return;
  }
  if (!play.isFree) return;
  const found = inReach(play);
  const item = play.selected;
  // A weapon strikes in a fight; elsewhere it is used like any item.
  const strikes = play.FIGHTMODE === 1 && !!weaponOf(play, item);
  if (item && strikes) swingWeapon(play, item);
  else if (item) useItem(play, item, found);
  else if (found?.hotspot.act) {
    lookAt(play, found);
    found.hotspot.act(play, found.thing);
  } else if (play.FIGHTMODE === 1) takeUpWeapon(play);
}

/** With nothing in reach, a press in a fight takes up the weapon used last, or the best one carried. */
function takeUpWeapon(play: Play): void {
  const weapons = play.items.filter((item) => weaponOf(play, item));
  const last = play.lastWeapon && weapons.includes(play.lastWeapon) ? play.lastWeapon : undefined;
  const weapon = last ?? weapons.at(-1);
  if (!weapon) return;
  play.selected = weapon;
  play.sound.play('ITEMSELEZIONATO.wav', 66);
}

function nameOf(play: Play, { hotspot: { name }, thing }: InReach): Line | undefined {
  return typeof name === 'function' ? name(play, thing) : name;
}

/** Looks up the name of what is in reach, now and then. */
function nameRules(play: Play): void {
  if (play.timers.read('oggettoauto') < LOOK && play.isFree) return;
  play.timers.restart('oggettoauto');
  const found = inReach(play);
  play.nameInReach = found && nameOf(play, found);
}

export function pressRules(play: Play): void {
  if (play.PREMUTOAZIONE === 1) answer(play);
  play.PREMUTOAZIONE = 0;
  handleRules(play);
  nameRules(play);
}
