import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { closeBox, isRead, secondsToRead, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { catchPlayer } from '../../framework/player/energy.ts';
import { WEAR } from '../../framework/player/pose-table.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { endChapter } from '../../framework/story/ending.ts';
import type { Hotspot } from '../../framework/story/facts.ts';
import { after, busyFor } from '../../framework/story/moments.ts';
import type { Chapter3 } from './memory.ts';

/** How far Tolvan has followed the guard's orders. */
const AT_READER = 3;
const LEAVES = 4;

/** Looks of the guard. */
const WALKS = 1;
const AIMS = 2;

const LIFT_DOOR = 150;
const GATE = 880;
const READER = 1165;

const GUARD_COMES = 1.5;
const GUN = '0LASERGUNSHOT.mp3';
const SPEED = 200 * STEP;
/** The guard keeps this far behind. On the way to the lift Zuro walks between them. */
const KEEPS_AWAY = 260;
const LEAVES_ROOM = 430;
const CATCHES = 100;
/** From his middle to where Tolvan gets no further. */
const BARS = 100;
/** Tolvan may step about so far from where he is to stand. */
const STRAYS = 200;
/** From the shout to the order, once more. */
const SHOUT_TIME = 1;
/** Tolvan walks backwards out of the guard's way. */
const BACKS_OFF = { after: 0.7, to: 500 };
const HANDS_UP_AFTER = 0.3;
/** Looks of Tolvan with his hands up. */
const HANDS_UP = { stands: 17, walks: 49 };
/** From one thing that he lays down to the next. */
const SPREAD = 70;

const ON_FLOOR = {
  ITEMPDPORCO: 'FLOORPDP',
  ITEMHEROKEY: 'FLOORHERO',
  ITEMTESSERAROSSA: 'FLOORROSSA',
  ITEMSSD: 'FLOORSSD',
} satisfies { [Item in ThingName]?: ThingName };
type Evidence = keyof typeof ON_FLOOR;
export const EVIDENCE = Object.keys(ON_FLOOR) as Evidence[];

const orderInForce = (play: Chapter3): Line => {
  if (play.ARRESTO === LEAVES) return LINES.order4;
  if (play.POSATE === 1) return play.laidDown.length === 3 ? LINES.guardPocket : LINES.order2;
  return play.ALLONFLOOR === 1 ? LINES.order3 : LINES.order1;
};

const shout = (play: Chapter3, line = orderInForce(play)): void => talk(play, 'guard', line);

/** The lift door opens, and somebody stands in it. */
export function beginArrest(play: Chapter3): void {
  play.ARRESTO = 1;
  play.timers.restart('arresto');
  after(play, GUARD_COMES, () => {
    play.things.GUARDIA.create({ x: 110, y: 310, z: 4, animation: AIMS });
    play.things.LASERGUN.create({ x: 300, y: 400, z: 7 });
    play.sound.play(GUN, { loop: true });
    play.sound.play('0AGITATO.mp3', { channel: 87 });
  });
  const shouts = Math.max(GUARD_COMES, secondsToRead(play, LINES.liftCardRead));
  after(play, shouts, () => shout(play));
  busyFor(play, shouts + 3, () => {
    play.things.LASERGUN.delete();
    play.sound.stop(GUN);
  });
}

/** Who has understood need not hear it to the end, and who has been warned of the door hears it again. */
function hearOrder(play: Chapter3): void {
  const isAtGate = awayFrom(play, GATE) < 80;
  const isWarned = play.line === LINES.guardHey;
  if (!isRead(play)) closeBox(play);
  else shout(play, isAtGate && !isWarned ? LINES.guardHey : orderInForce(play));
}

function layDown(play: Chapter3, item: Evidence): void {
  if (play.POSATE === 0) {
    hearOrder(play);
    return;
  }
  strikePose(play, 'bends');
  play.laidDown.push(item);
  const { length } = play.laidDown;
  const x = play.avatar.middle[0] - 50 + SPREAD * (length - 2.5);
  play.things[ON_FLOOR[item]].create({ x, y: 550, z: 4 });
  if (length === EVIDENCE.length) followToReader(play);
  else if (length === EVIDENCE.length - 1) {
    shout(play);
    play.timers.restart('tasca');
  }
}

function followToReader(play: Chapter3): void {
  for (const item of EVIDENCE) loseItem(play, item);
  play.POSATE = 0;
  play.ALLONFLOOR = 1;
  shout(play);
}

/** At gunpoint every press gets the same answer: the order in force. */
export const AT_GUNPOINT: Hotspot<Chapter3> = {
  on: 'GUARDIA',
  within: Number.POSITIVE_INFINITY,
  anyHeight: true,
  first: true,
  when: (play) => play.ARRESTO > 0,
  act: hearOrder,
  use: Object.fromEntries(EVIDENCE.map((item) => [item, (play: Chapter3) => layDown(play, item)])),
};

/** Who keeps the last thing in his pocket has ten seconds; then the guard comes to look for himself. */
const hidesSomething = (play: Chapter3): boolean =>
  play.POSATE === 1 && play.laidDown.length === 3 && play.timers.read('tasca') >= 10;

function guardWalk(play: Chapter3): void {
  const guard = play.things.GUARDIA.first;
  if (!guard || play.MORTO === 1) return;
  const [player] = play.avatar.middle;
  const [x] = guard.middle;
  guard.mirrored = player < x;
  const searches = hidesSomething(play);
  const distance = searches ? CATCHES : play.ARRESTO === LEAVES ? LEAVES_ROOM : KEEPS_AWAY;
  const isNear = Math.abs(player - x) <= distance;
  if (searches && isNear) catchPlayer(play);
  const walks = !isNear && (searches || play.ALLONFLOOR === 1);
  guard.animation = walks ? WALKS : AIMS;
  if (walks) guard.x = approach(guard.x, player - guard.width / 2, SPEED);
}

const standsAt = (play: Chapter3): number => (play.ALLONFLOOR === 0 ? GATE : READER);

/** From the guard, who lets him pass only to the lift, to a little beyond the place where he is to stand. */
export function boundsAtGunpoint(play: Chapter3): [left: number, right: number] {
  const guard = play.things.GUARDIA.first;
  const isBarred = guard && play.ARRESTO !== LEAVES;
  return [isBarred ? guard.middle[0] + BARS : 50, standsAt(play) + STRAYS];
}

/** The first step the wrong way brings a shout, and then the order again. */
function callBack(play: Chapter3): void {
  const { body, middle } = play.avatar;
  const gap = (play.ARRESTO === LEAVES ? LIFT_DOOR : standsAt(play)) - middle[0];
  const strays = Math.abs(gap) > STRAYS && body.speedX * gap < 0;
  if (!strays || !play.isFree || play.line === LINES.guardHey) return;
  shout(play, LINES.guardHey);
  after(play, SHOUT_TIME, () => shout(play));
}

function backOff(play: Chapter3): void {
  const { avatar } = play;
  if (play.timers.read('arresto') < BACKS_OFF.after) return;
  play.DIREZIONE = LEFT;
  if (avatar.middle[0] < BACKS_OFF.to) avatar.body.press('right');
  else if (play.pose !== 'surrenders') strikePose(play, 'surrenders');
}

/** At gunpoint he keeps his hands up, until he is told to use them. */
function holdHandsUp(play: Chapter3): void {
  const { avatar } = play;
  if (play.pose || avatar.body.isMoving) play.timers.restart('mani');
  if (!play.things.GUARDIA.exists) return;
  if (play.timers.read('mani') > HANDS_UP_AFTER) strikePose(play, 'surrenders');
  const { animation, frame = 0 } = avatar;
  const { worries, brakes, jumps, walks, runs } = WEAR.plain;
  if ([worries, brakes, jumps].includes(animation))
    avatar.set({ animation: HANDS_UP.stands, frame: undefined });
  // The same steps, running too, in fewer frames.
  const share = animation === walks ? 1 / 2 : animation === runs ? 2 / 3 : 0;
  if (share) avatar.set({ animation: HANDS_UP.walks, frame: Math.floor(frame * share) });
}

/** Once he has done what he was told, and has heard it to the end, comes the next order. */
export function arrestRules(play: Chapter3): void {
  if (play.ARRESTO === 0) return;
  const { avatar } = play;
  // "Stop there" is also for whoever runs past the gate.
  const overshoots = avatar.middle[0] > GATE + 100;
  if (!play.hasControl && play.ARRESTO === 1 && play.MORTO === 0) backOff(play);
  guardWalk(play);
  callBack(play);
  holdHandsUp(play);
  if (avatar.body.isMoving) play.timers.restart('fermo');
  if (play.ARRESTO === LEAVES) {
    if (awayFrom(play, LIFT_DOOR) >= 100) return;
    play.ALLONFLOOR = 2;
    endChapter(play);
  } else if (play.ARRESTO === AT_READER) {
    if (play.timers.read('fermo') < 3 || !isRead(play)) return;
    play.ARRESTO = LEAVES;
    shout(play);
  } else if (play.ALLONFLOOR === 1) {
    if (awayFrom(play, READER) < 200) play.ARRESTO = AT_READER;
  } else if (play.POSATE === 0 && play.isFree && awayFrom(play, GATE) < 150 && (isRead(play) || overshoots)) {
    play.POSATE = 1;
    shout(play);
  }
}
