import type { ThingName } from '../../content/things.ts';
import { distance, overlap, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { putBack } from '../interface/item-bar.ts';
import { interruptThoughts } from '../interface/text-boxes.ts';
import { LEFT, type Play } from '../play.ts';
import { surviveInTime } from '../player/energy.ts';
import { poseFacts } from '../player/pose-table.ts';
import { clothesOf, strikePose } from '../player/poses.ts';
import type { Fight } from '../story/facts.ts';
import { INSIDE } from './moves.ts';
import { showVainBlow } from './signs.ts';

const REACH = 200;
/** From his body to the tip of what he swings. */
const BLADE = 175;
/** Seconds after a fight in which a press does nothing. */
const BREATH = 0.8;
/** He draws back for this share of a swing; only then the weapon comes down. */
const DRAWS_BACK = 0.2;

const hasAwakeFoe = (play: Play): boolean => play.foes.some(({ isAwake }) => isAwake);

/** Whether there is a fight, and whether it offers help. */
export function fightRules(play: Play): void {
  const fight: Fight = play.room?.fight?.(play) ?? {};
  const { isOn = hasAwakeFoe(play), helps = isOn, helpAt, keepsWeapon, shutBy } = fight;
  if (play.FIGHTMODE === 1 && !isOn) {
    surviveInTime(play);
    // One blow too many must not open a door.
    if (weaponOf(play, play.selected)) play.hushedUntil = play.roomClock.seconds + BREATH;
    if (!keepsWeapon) putBack(play);
  }
  play.FIGHTMODE = isOn ? 1 : 0;
  // The foe is dead: the next one may ask for help anew.
  if (play.fight.helps && !helps) play.ASSORBIPOWERUP = 0;
  play.fight = { helps, helpAt, shutBy };
}

export const weaponOf = (play: Play, item: ThingName | undefined) =>
  item ? play.itemFacts[item]?.weapon : undefined;

/** Swings the weapon, as soon as the last swing is over. */
export function swingWeapon(play: Play, item: ThingName): void {
  const weapon = weaponOf(play, item);
  if (!weapon) return;
  if (play.COLPISCI === 1) {
    play.pressWaitsFor = item;
    return;
  }
  play.struck.clear();
  play.hasRefused = false;
  strikePose(play, weapon);
  play.COLPISCI = 1;
  play.lastWeapon = item;
  interruptThoughts(play);
  play.sound.play(weapon === 'blade' ? 'SVIZZERO.wav' : '0SPRANGATA.mp3');
}

/** A press that has come too early counts now: for the next blow with what he still holds, and for nothing else. */
export function strikesAgain(play: Play): boolean {
  const weapon = play.pressWaitsFor;
  if (!weapon || play.COLPISCI === 1) return false;
  play.pressWaitsFor = undefined;
  return play.selected === weapon && play.FIGHTMODE === 1 && play.isFree && !play.hasRefused;
}

const faces = (play: Play, x: number): boolean => {
  const [middle] = play.avatar.middle;
  // Whoever stands in him cannot be missed.
  if (Math.abs(x - middle) < INSIDE) return true;
  return play.DIREZIONE === LEFT ? x <= middle : x >= middle;
};

/** The weapon is seen to lie on the foe, however wide that is. */
function liesOn(play: Play, foe: Thing): boolean {
  const body = play.avatar.body.box;
  const x = play.DIREZIONE === LEFT ? body.x - BLADE : body.x;
  return overlap({ ...body, x, width: body.width + BLADE }, foe.hitBox);
}

const drawsBack = (play: Play): boolean =>
  !!play.pose && play.timers.read('pose') < DRAWS_BACK * poseFacts(play.pose, clothesOf(play)).seconds;

interface Blow {
  /** How near the middles must be, px. */
  within?: number;
  /** Strikes what is behind him too. */
  anySide?: boolean;
  /** The place that must be met, if it is not the foe's middle. */
  at?: Point;
  /** It can be hurt just now. If not, a spark says so. */
  isOpen?: boolean;
  /** What comes of a blow that does no harm. */
  inVain?(): void;
}

/** A swing under way strikes this foe: once for each swing, and only if he faces it. */
export function strikes(
  play: Play,
  foe: Thing,
  { within = REACH, anySide = false, at, isOpen = true, inVain }: Blow = {},
): boolean {
  if (play.COLPISCI !== 1 || play.struck.has(foe) || drawsBack(play)) return false;
  const isMet = distance(at ?? foe.middle, play.avatar.middle) <= within || (!at && liesOn(play, foe));
  if (!isMet || !(anySide || faces(play, (at ?? foe.middle)[0]))) return false;
  play.struck.add(foe);
  if (!isOpen) {
    showVainBlow(play, foe);
    inVain?.();
  }
  return isOpen;
}
