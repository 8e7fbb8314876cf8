// What he does with his hands: the pose that fits a thing, and the half step that brings them to it.
import { FIGURES } from '../../content/speakers.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { clamp, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import type { PoseName } from '../player/pose-table.ts';
import { after } from './moments.ts';

/** How high above the ground, px, a thing begins that hangs over his head, and ends that lies low. */
const HIGH = 215;
const LOW = 145;
/** Where his hands are, or the end of what they hold: px ahead of his middle, and above the ground. */
const HANDS: { readonly [Pose in PoseName]?: Point } & { readonly acts: Point } = {
  acts: [75, 154],
  looksUp: [48, 238],
  bends: [48, 40],
  repairs: [50, 76],
  unscrews: [98, 205],
  forcesLocker: [130, 150],
};
/** So far inside the edge of a thing his hands find something to hold. */
const GRIP = 20;
/** Px in a second; and the longest way that still looks like shifting his weight. */
const HALF_STEP = 400;
const LONGEST = 130;
/** He need not turn to what is right before him. */
const BEFORE_HIM = 25;

const HALF_CARD = 30;

const PEOPLE = new Set<string>(Object.values(FIGURES).flat());
export const isPerson = ({ name }: Thing): boolean => PEOPLE.has(name);

/** The x at which he comes to a stand, if he lets go now: so a name does not change while he brakes. */
export const standsAt = ({ avatar }: Play): number => avatar.middle[0] + avatar.body.slide;

/** On which side of him a place lies; on neither, if it is right before him. */
export function sideOf(play: Play, x: number): number | undefined {
  const gap = x - standsAt(play);
  if (Math.abs(gap) <= BEFORE_HIM) return undefined;
  return gap < 0 ? LEFT : RIGHT;
}

export function lookTo(play: Play, x: number): void {
  play.DIREZIONE = sideOf(play, x) ?? play.DIREZIONE;
}

/** He turns to what he is about to touch. */
export function turnTo(play: Play, thing: Thing, x = thing.middle[0]): void {
  lookTo(play, x);
  play.handles = thing;
}

/** He looks up at what hangs above his head, bends to what lies low, and reaches out to everything else. */
export function poseFor({ avatar }: Play, { hitBox: { y, height } }: Thing): PoseName {
  const ground = avatar.y + avatar.height;
  if (ground - y - height > HIGH) return 'looksUp';
  return ground - y < LOW ? 'bends' : 'acts';
}

/** Where his hands should be, along the room: at the place that the picture names, or anywhere on it. */
function gripOf(thing: Thing, hands: number): number {
  if (thing.facts?.points?.hand) return thing.point('hand')[0];
  const { x, width } = thing.hitBox;
  const edge = Math.min(GRIP, width / 2);
  return clamp(hands, x + edge, x + width - edge);
}

/** Where his hands are now, and how far they are from what they work on. */
function handsOf({ avatar, pose, handles, DIREZIONE }: Play) {
  const [ahead, up] = (pose && HANDS[pose]) ?? HANDS.acts;
  const x = avatar.middle[0] + (DIREZIONE === RIGHT ? ahead : -ahead);
  const gap = handles ? gripOf(handles, x) - x : 0;
  return { x, y: avatar.y + avatar.height - up, gap: Math.abs(gap) > LONGEST ? 0 : gap };
}

/** The place at which his hands are about to meet the thing. */
export function meetingPlace(play: Play): Point {
  const { x, y, gap } = handsOf(play);
  return [x + gap, y];
}

/** The card that he has just taken, or what he works with, shows in his hand until he lowers it. */
export function showCard(play: Play, name: ThingName, seconds: number): void {
  const [x, y] = meetingPlace(play);
  play.things[name].create({ x: x - HALF_CARD, y: y - HALF_CARD, z: 6, animation: 1 });
  play.inHand = name;
  after(play, seconds, () => lowerHand(play));
}

function lowerHand(play: Play): void {
  if (play.inHand) play.things[play.inHand].delete();
  play.inHand = undefined;
}

/** Shifts his weight until his hands meet what they work on. */
export function handRules(play: Play): void {
  const { handles, avatar, pose } = play;
  if (!pose) lowerHand(play);
  if (play.FIGHTMODE === 1) play.handles = undefined;
  const works = !!pose && pose in HANDS && avatar.body.onFloor && !handles?.isDeleted;
  if (play.handles && works) avatar.body.pushBy(clamp(handsOf(play).gap / STEP, -HALF_STEP, HALF_STEP));
}
