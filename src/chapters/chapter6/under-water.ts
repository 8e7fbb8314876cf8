// What lives and bubbles around a swimmer.
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Chapter6 } from './memory.ts';

/** Of the shallow and of the deep sea. */
export const WATER_LINE = 275;
const FISH = 9;

interface Drift {
  every: number;
  lives: number;
  /** Px in a second. */
  speed: readonly [x: number, y: number];
}

const BUBBLES: Drift = { every: 1, lives: 3, speed: [0, -60] };
const SHOAL: Drift = { every: 5, lives: 8, speed: [70, 0] };

/** Makes some now and then, moves all of them, and lets them fade away. */
function drift(play: Chapter6, name: ThingName, { every, lives, speed }: Drift, make: () => void): void {
  if (play.timers.read(name) >= every) {
    play.timers.restart(name);
    make();
  }
  for (const thing of play.things[name]) {
    thing.x += speed[0] * STEP;
    thing.y += speed[1] * STEP;
    const left = lives - thing.animationTime;
    thing.opacity = 200 * Math.min(1, left, thing.animationTime * 2);
    if (left <= 0) play.things[name].delete(thing);
  }
}

/** Where something bursts or breaks, and where bubbles rise by themselves. */
export function leaveBubbles(
  play: Chapter6,
  name: ThingName,
  [x, y]: readonly [number, number],
  spread: number,
  count = 4,
): void {
  const { random } = play.game;
  for (let i = 0; i < count; i++) {
    play.things[name].create({
      x: x + random.between(-spread, spread),
      y: y + random.between(-spread / 3, spread / 3),
      z: 6,
      opacity: 0,
      scale: random.between(0.3, 0.7),
    });
  }
}

/** Bubbles rise around a place, within so many px. */
export function bubbles(
  play: Chapter6,
  name: ThingName,
  place: readonly [number, number],
  spread: number,
): void {
  const rising = play.things[name];
  drift(play, name, BUBBLES, () => leaveBubbles(play, name, place, spread));
  // They burst at the surface.
  for (const bubble of rising) if (bubble.y < WATER_LINE) rising.delete(bubble);
}

/** A shoal of one colour passes near him, between two depths. */
export function shoals(play: Chapter6, depths: readonly [top: number, bottom: number]): void {
  const { random } = play.game;
  const { avatar } = play;
  drift(play, 'BANCHIPESCI', SHOAL, () => {
    const animation = random.whole(0, 3);
    const x = avatar.x + random.between(-500, 300);
    const y = random.between(...depths);
    for (let i = 0; i < FISH; i++) {
      play.things.BANCHIPESCI.create({
        x: x + 26 * i + random.between(-8, 8),
        y: y + random.between(-24, 24),
        // Rocks hide them.
        z: 0,
        animation,
        opacity: 0,
      });
    }
  });
}

/** His feet go through the surface in this step. */
function fallsIn({ avatar }: Chapter6, waterLine: number): boolean {
  const below = avatar.y + avatar.height - waterLine;
  const fall = avatar.body.speedY * STEP;
  return below >= 0 && below < fall;
}

/** Water flies up where something breaks the surface. */
export function splash({ things }: Chapter6, x: number, waterLine: number, scale = 1): void {
  const drops = things.SPLASH.create({ z: 8, scale });
  drops.set({ x: x - drops.width / 2, y: waterLine - drops.height });
}

/** He strokes in this step, and his arms reach the air. */
const strokesOut = ({ avatar: { body } }: Chapter6, waterLine: number): boolean =>
  body.hasStroked && body.box.y <= waterLine;

/** Each stroke and each fall throws up water where it meets the air. */
export function splashes(play: Chapter6, waterLine: number): void {
  const { avatar, things } = play;
  const falls = fallsIn(play, waterLine);
  if (falls) play.sound.play('SPLASH.wav', { channel: 'doors' });
  if ((falls || strokesOut(play, waterLine)) && !things.SPLASH.exists) {
    splash(play, avatar.x + 100, waterLine);
  }
  things.SPLASH.deleteFinished();
}
