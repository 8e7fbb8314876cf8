import { approach, clamp, distance, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { NO_ENERGY, type Play } from '../play.ts';
import { awayFrom, roomFacts } from '../rooms/room-facts.ts';
import { strikePose } from './poses.ts';

/** Seconds after a hit in which nothing hurts, in which the room pushes him, and between two blinks. */
const PEACE = 1.5;
const PUSH_TIME = 0.25;
const BLINK = 0.1;
/** The card comes this long after the last hit or the capture. */
const CARD_DELAY = 1;
const POWER_UP_REACH = 200;
/** The bar swells as it fills up, so that one looks there in the middle of a fight. */
const REFILLED = 1.4;
/** So long the can stands there before it flies to him, seconds; how fast, px in a step; and how fast it fades. */
const STANDS = 0.5;
const FLIES = 14;
const FADES = 5;
/** Before everything else. */
const HELD = 9;
const POWER_UP_DISTANCE = 400;
const POWER_UP_HEIGHT = 120;

/** Play ends here: the game-over card comes after `delay` seconds. */
export function loseGame(play: Play, delay = CARD_DELAY): void {
  if (play.gameOverAt !== undefined) return;
  play.gameOverAt = play.clock.seconds + delay;
}

/** His last blow has landed before the card came: victory counts. */
export function surviveInTime(play: Play): void {
  if (play.gameOverAt === undefined) return;
  play.gameOverAt = undefined;
  play.ENERGYATOLVAN = NO_ENERGY - 1;
}

/** A guard has caught him. */
export function catchPlayer(play: Play): void {
  play.MORTO = 1;
  strikePose(play, 'handsUp');
  loseGame(play);
}

/** Somebody speaks with him, or has just stopped: he had no hands for anything else. */
const listens = (play: Play): boolean => !!play.conversation || play.roomClock.seconds < play.hushedUntil;

/** A foe or hazard strikes him, unless he has just been struck, or listens. Tells whether it hurt. */
export function hurtPlayer(play: Play, { sparesLastStep = false } = {}): boolean {
  if (play.TOLVANCOLPITO === 1 || play.change || play.gameOverAt !== undefined || play.FINE === 1)
    return false;
  if (listens(play)) return false;
  play.TOLVANCOLPITO = 1;
  play.timers.restart('colpito');
  if (!sparesLastStep || play.ENERGYATOLVAN < NO_ENERGY - 1) play.ENERGYATOLVAN++;
  play.sound.play('0HITTOLVAN.mp3');
  strikePose(play, 'isHurt');
  if (play.ENERGYATOLVAN >= NO_ENERGY) loseGame(play);
  return true;
}

/** He is pushed by the last hit. */
const isPushed = (play: Play): boolean => play.TOLVANCOLPITO === 1 && play.timers.read('colpito') < PUSH_TIME;

function recover(play: Play): void {
  if (play.TOLVANCOLPITO !== 1) return;
  const time = play.timers.read('colpito');
  play.avatar.opacity = Math.floor(time / BLINK) % 2 === 0 ? 120 : 255;
  if (time < PEACE || play.gameOverAt !== undefined) return;
  play.TOLVANCOLPITO = 0;
  play.avatar.opacity = 255;
}

/** Only where something can hurt him: nobody wants to hear it through a whole evening on the beach. */
function soundAlarm(play: Play): void {
  const isLow = play.ENERGYATOLVAN === NO_ENERGY - 1 && play.gameOverAt === undefined;
  const isInDanger = play.FIGHTMODE === 1 || !!play.room?.hurts?.(play);
  play.sound.loopWhile(isLow && isInDanger, '0CRITICAL.mp3');
}

/** Near him, on the side where there is more room. */
function placeForHelp(play: Play): Point {
  const { bounds, floor } = roomFacts(play);
  const [left, right] = bounds;
  const [x] = play.avatar.middle;
  const side = x - left > right - x ? -1 : 1;
  const middle = clamp(x + side * POWER_UP_DISTANCE, left + 60, right - 60);
  return [middle - 40, floor - POWER_UP_HEIGHT];
}

/** Offers help in a fight. It stays there afterwards. */
function offerPowerUp(play: Play): void {
  const { POWERUP } = play.things;
  const { helps, helpAt } = play.fight;
  if (!helps || play.ASSORBIPOWERUP === 1 || POWERUP.exists || play.ENERGYATOLVAN < 2) return;
  const [x, y] = helpAt ?? placeForHelp(play);
  POWERUP.create({ x, y, z: 4 });
}

/** Who needs nothing leaves it for later. */
const wantsPowerUp = (play: Play, can: Thing): boolean =>
  play.ENERGYATOLVAN > 0 &&
  play.ENERGYATOLVAN < NO_ENERGY &&
  can.animationTime >= STANDS &&
  awayFrom(play, can) <= POWER_UP_REACH;

function drink(play: Play): void {
  play.ENERGYATOLVAN = Math.max(0, play.ENERGYATOLVAN - 2);
  play.things.ENERGYA.set({ scale: REFILLED });
  play.ASSORBIPOWERUP = 1;
  play.sound.play('0POWERUP2.mp3');
}

/** It flies over his head and fades there, so that he sees what has helped. */
function takePowerUp(play: Play): void {
  const { POWERUP } = play.things;
  const { x, y, width } = play.avatar.body.box;
  for (const can of POWERUP) {
    const isEmpty = can.opacity < 255;
    if (!isEmpty && !wantsPowerUp(play, can)) continue;
    const overHead: Point = [x + (width - can.width) / 2, y - can.height];
    can.set({ x: approach(can.x, overHead[0], FLIES), y: approach(can.y, overHead[1], FLIES), z: HELD });
    if (!isEmpty && distance([can.x, can.y], overHead) > FLIES) continue;
    if (!isEmpty) drink(play);
    can.opacity -= FADES;
    if (can.opacity <= 0) POWERUP.delete(can);
  }
}

/** Whoever has fallen through a room does not fall for ever. */
function endFall(play: Play): void {
  if (play.avatar.y > roomFacts(play).floor) loseGame(play, 0);
}

export function energyRules(play: Play): void {
  endFall(play);
  recover(play);
  soundAlarm(play);
  offerPowerUp(play);
  takePowerUp(play);
}

/** Pushes him along for as long as the hit is fresh. `speed` is in px/s; negative is to the left. */
export function pushPlayer(play: Play, speed: number): void {
  if (isPushed(play)) play.avatar.body.pushBy(speed);
}
