import { STEP } from '../../engine/clock.ts';
import { approach, overlap } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { interruptThoughts, writeWrongItemLine } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { ARENA } from './ink.ts';
import type { Chapter6 } from './memory.ts';
import { splash } from './under-water.ts';

const BALL_SPEED = 700 * STEP;
/** Px a second faster in each second. */
const BALL_FALLS = 600;
const WAVE_SPEED = 800;
const WAVE_PAUSE = 0.6;
const MUZZLE = 60;

/** Level under water, and in a flat arc on land. A press made too early waits. */
export function fireWaterGun(play: Chapter6): void {
  const isOnLand = play.STANZA === 'SCOGLI';
  if (play.FIGHTMODE === 0) writeWrongItemLine(play);
  else if (play.WATERGUNNA === 1 && (isOnLand || play.timers.read('wave') < WAVE_PAUSE))
    play.pressWaitsFor = 'ITEMWATERGUN';
  else if (isOnLand) fireBall(play);
  else fireWave(play);
}

const muzzle = (play: Chapter6): number =>
  play.avatar.middle[0] + (play.DIREZIONE === LEFT ? -MUZZLE : MUZZLE);

function fireBall(play: Chapter6): void {
  play.WATERGUNNA = 1;
  strikePose(play, 'shoots');
  play.sound.play('0WATERGUN.mp3');
  interruptThoughts(play);
  const { avatar } = play;
  const y = avatar.middle[1] - 20;
  play.things.WATERBALL.create({ x: muzzle(play) - 20, y, z: 8, mirrored: play.DIREZIONE === LEFT });
}

/** It ends in a splash, and the next shot can come. */
function burstBall(play: Chapter6, ball: Thing): void {
  const [x, y] = ball.middle;
  splash(play, x, y + ball.height / 2, 0.7);
  play.things.WATERBALL.delete(ball);
  play.WATERGUNNA = 0;
}

/** A ball that touches the picture of this animal bursts on it. */
export function isHitByBall(play: Chapter6, animal: Thing): boolean {
  const ball = [...play.things.WATERBALL].find(({ hitBox }) => overlap(hitBox, animal.hitBox));
  if (ball) burstBall(play, ball);
  return !!ball;
}

/** Balls fly in an arc, down to the rock or the water. */
export function ballRules(play: Chapter6, groundAt: (x: number) => number): void {
  for (const ball of play.things.WATERBALL) {
    ball.x += ball.mirrored ? -BALL_SPEED : BALL_SPEED;
    ball.y += BALL_FALLS * ball.animationTime * STEP;
    if (ball.y + ball.height >= groundAt(ball.middle[0])) burstBall(play, ball);
  }
}

function fireWave(play: Chapter6): void {
  play.WATERGUNNA = 1;
  play.timers.restart('wave');
  strikePose(play, 'shoots');
  play.sound.play('0WAVEGUN2.mp3');
  const wave = play.things.WAVEGUN2.create({ z: 9, mirrored: play.DIREZIONE === LEFT });
  wave.set({ x: muzzle(play) - wave.width / 2, y: play.avatar.middle[1] - wave.height / 2 });
}

/** Waves run level to the ends of the arena. */
export function waveRules(play: Chapter6): void {
  for (const wave of play.things.WAVEGUN2) {
    const end = wave.mirrored ? ARENA.left : ARENA.right;
    wave.x = approach(wave.x, end, WAVE_SPEED * STEP);
    if (wave.x === end) play.things.WAVEGUN2.delete(wave);
  }
}

/** In a fight he always has the gun in his hand; after it the gun goes back. */
export function holdGun(play: Chapter6): void {
  if (play.FIGHTMODE === 1 && !play.selected) play.selected = 'ITEMWATERGUN';
}
