import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Line } from '../../content/line.ts';
import { carries, loseItem } from '../../framework/interface/item-bar.ts';
import { inTurn, say, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { after, busyFor } from '../../framework/story/moments.ts';
import { type Chapter2, eyeIsOpen } from './memory.ts';

/** Looks of the eye: pairs of growing and shrinking, by where it looks. */
const LOOKS_LEFT = 0;
const LOOKS_AT_HIM = 2;
const LOOKS_RIGHT = 4;
const SHUT = 6;
const SHUTS = 7;

const BREATH = 180;
const GROWTH = 0.18;
const NEAR = 300;
const SPRAY = 2;
/** Where the foam leaves the hose: px before his middle, and above the ground. */
const HOSE = { ahead: 84, up: 142 };
/** How far down the plant its eye is. */
const PUPIL = 0.27;

/** He looks it in the eye. */
const stare = (play: Chapter2, first: Line): void => {
  strikePose(play, 'looksUp');
  say(play, inTurn(play, first, LINES.eyeSilence));
};

export function faceEyePlant(play: Chapter2): void {
  if (!eyeIsOpen(play)) say(play, LINES.eyeLast);
  else if (carries(play, 'ITEMESTINTORE')) say(play, LINES.eyeThreat);
  else if (play.INCOGNITO === 1) stare(play, LINES.eyeDisgust);
  else {
    play.VISTOOCCHIO = 1;
    stare(play, LINES.eyeBlocks);
  }
}

/** From the hose to the eye, wherever he stands. */
function foam({ things, avatar }: Chapter2): void {
  const [eye] = things.OCCHIO;
  const cloud = things.VAPORE.create({ z: 6 });
  const [fromX, fromY] = [avatar.middle[0] + HOSE.ahead, avatar.y + avatar.height - HOSE.up];
  const [toX, toY] = [eye.middle[0], eye.y + eye.height * PUPIL];
  const width = Math.hypot(toX - fromX, toY - fromY) * 1.2;
  const angle = (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
  const [x, y] = [fromX + (toX - fromX) * 0.6, fromY + (toY - fromY) * 0.6];
  cloud.set({ x: x - width / 2, y: y - cloud.height / 2, width, angle });
}

export function sprayEyePlant(play: Chapter2): void {
  play.ACCECATAX = 1;
  loseItem(play, 'ITEMESTINTORE');
  strikePose(play, 'sprays');
  play.sound.play('0ESTINTORE.mp3');
  say(play, LINES.eyeOpenWide);
  after(play, 0.5, () => foam(play));
  busyFor(play, SPRAY, () => {
    play.OCCHIORED = 1;
    play.ACCECATAX = 0;
    play.things.OCCHIO.set({ animation: SHUTS, scale: 1 });
    think(play, LINES.eyeBurns);
  });
}

/** It breathes, follows him with its eye, and now and then glances at the board. */
export function eyePlantRules(play: Chapter2): void {
  for (const foam of play.things.VAPORE) {
    if (!eyeIsOpen(play)) foam.opacity -= 4;
    if (foam.opacity <= 0) play.things.VAPORE.delete();
  }
  const eye = play.things.OCCHIO.first;
  if (!eye || play.ACCECATAX === 1) return;
  if (!eyeIsOpen(play)) {
    if (eye.animation !== SHUTS || eye.animationTime >= 2) eye.animation = SHUT;
    return;
  }
  const steps = play.roomClock.steps % (2 * BREATH);
  const shrinks = steps >= BREATH;
  const breath = (shrinks ? 2 * BREATH - steps : steps) / BREATH;
  const isNear = awayFrom(play, eye) < NEAR;
  const glances = Math.floor(play.roomClock.steps / BREATH) % 4 === 3;
  const look = glances ? LOOKS_RIGHT : isNear ? LOOKS_AT_HIM : LOOKS_LEFT;
  eye.set({ animation: look + (shrinks ? 1 : 0), scale: 1 + GROWTH * breath });
}
