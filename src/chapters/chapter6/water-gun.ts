import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import { writeWrongItemLine } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import type { Chapter6 } from './memory.ts';

const BALL_SPEED = 700;
/** Where a ball flies to, seen from his place. */
const AIM = { [RIGHT]: 1400, [LEFT]: -800, down: 600 };
const BALL_SINKS = 300;
const WAVE_SPEED = 800;
const WAVE_PAUSE = 0.6;
const MUZZLE = 60;

/** Level under water, and in a flat arc on land. */
export function fireWaterGun(play: Chapter6): void {
  if (play.FIGHTMODE === 0) {
    writeWrongItemLine(play);
    return;
  }
  if (play.STANZA === 'SCOGLI') fireBall(play);
  else fireWave(play);
}

const muzzle = (play: Chapter6): number =>
  play.avatar.middle[0] + (play.DIREZIONE === LEFT ? -MUZZLE : MUZZLE);

function fireBall(play: Chapter6): void {
  if (play.WATERGUNNA === 1) return;
  play.WATERGUNNA = 1;
  strikePose(play, 'shoots');
  play.sound.play('0WATERGUN.mp3', 7);
  const { avatar } = play;
  const y = avatar.middle[1] - 20;
  play.things.WATERBALL.create({ x: muzzle(play) - 20, y, z: 8, mirrored: play.DIREZIONE === LEFT });
}

/** The next shot waits until the ball has come down. */
export function ballRules(play: Chapter6): void {
  const { avatar, things } = play;
  for (const ball of things.WATERBALL) {
    const toX = avatar.x + AIM[ball.mirrored ? LEFT : RIGHT] - ball.x;
    const toY = avatar.y + AIM.down - ball.y;
    const way = Math.hypot(toX, toY);
    ball.x += (toX / way) * BALL_SPEED * STEP;
    ball.y += (toY / way) * BALL_SPEED * STEP;
    if (ball.y < avatar.y + BALL_SINKS) continue;
    things.WATERBALL.delete(ball);
    play.WATERGUNNA = 0;
  }
}

function fireWave(play: Chapter6): void {
  if (play.timers.read('wave') < WAVE_PAUSE && play.WATERGUNNA === 1) return;
  play.WATERGUNNA = 1;
  play.timers.restart('wave');
  strikePose(play, 'shoots');
  play.sound.play('0WAVEGUN2.mp3', 7);
  const wave = play.things.WAVEGUN2.create({ z: 9, mirrored: play.DIREZIONE === LEFT });
  wave.set({ x: muzzle(play) - wave.width / 2, y: play.avatar.middle[1] - wave.height / 2 });
}

/** Waves run level to the ends of the arena. */
export function waveRules(play: Chapter6, [left, right]: readonly [number, number]): void {
  for (const wave of play.things.WAVEGUN2) {
    const end = wave.mirrored ? left : right;
    wave.x = approach(wave.x, end, WAVE_SPEED * STEP);
    if (wave.x === end) play.things.WAVEGUN2.delete(wave);
  }
}

/** In a fight he always has the gun in his hand; after it the gun goes back. */
export function holdGun(play: Chapter6): void {
  if (play.FIGHTMODE === 1 && !play.selected) play.selected = 'ITEMWATERGUN';
}
