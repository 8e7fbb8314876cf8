import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { type Chapter4, gunIsOff } from './memory.ts';

/** It follows more slowly than he walks. */
const SPEED = 220 * STEP;
const SHOT_EVERY = 2;
const SHOT_SPEED = 900 * STEP;
const FLOOR = 550;
const REACH = 55;
const FRAMES = 8;

export const CART_SOUND = '0CARRELLO.mp3';
/** Through walls. */
const MUFFLED = 35;

/** The gun's cart hums on its rail, in every room, until its wire is cut. */
export function cartRules(play: Chapter4): void {
  if (play.hasMetGun !== 1 || gunIsOff(play)) return;
  const volume = play.STANZA === 'SURVEILLANCE' ? 100 : MUFFLED;
  play.sound.playIfSilent(CART_SOUND, { loop: true, volume });
}

/** A gun on a rail along the ceiling: it shoots straight down, every two seconds. */
export class CeilingGun extends Foe<Chapter4, 'aims'> {
  constructor(play: Chapter4) {
    super(play, 'CEILINGUN', 'aims', {});
  }

  rules(): void {
    const { play, phase, figure } = this;
    if (gunIsOff(play)) return;
    this.shotRules();
    figure.x = approach(figure.x, play.avatar.middle[0] - figure.width / 2, SPEED);
    // Its lamp tells how soon it will shoot.
    figure.frame = Math.floor((phase.time / SHOT_EVERY) * FRAMES);
    if (phase.time < SHOT_EVERY) return;
    this.begin('aims');
    play.things.LASERBEAN.create({ x: figure.x + 70, y: figure.y + 60, z: 7 });
    play.sound.play('0LASERGUN.mp3');
  }

  private shotRules(): void {
    const { play } = this;
    for (const shot of play.things.LASERBEAN) {
      shot.y += SHOT_SPEED;
      const meets = shot.y + shot.height > play.avatar.y + 30;
      const isNear = awayFrom(play, shot) < REACH;
      if ((meets && isNear && hurtPlayer(play)) || shot.y > FLOOR) play.things.LASERBEAN.delete(shot);
    }
  }
}
