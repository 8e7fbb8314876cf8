import { STEP } from '../../engine/clock.ts';
import type { Chapter2 } from './memory.ts';

/** Under the bare tree behind the wall. */
const TREE = { from: 1400, to: 2100, y: 90 };
/** Seconds in which one sails. */
const SAILS = 4;
/** Px in a second at first, and faster by this much each second. */
const SPEED = 60;
const GRAVITY = 35;
const SWAY = 50;

/** Dry leaves fall in the yard, one after the other, at no even pace. */
export function leafRules(play: Chapter2): void {
  const { random } = play.game;
  const { FOGLIECH2 } = play.things;
  if (play.timers.read('foglie') >= random.whole(0, 10) && play.once('leaf')) {
    play.timers.restart('foglie');
    FOGLIECH2.create({
      x: random.between(TREE.from, TREE.to),
      y: TREE.y,
      z: random.whole(0, 10),
      scale: random.between(0.3, 0.6),
      angle: random.between(0, 360),
    });
  }
  for (const leaf of FOGLIECH2) {
    const time = leaf.animationTime;
    const swing = Math.sin(time * 3 + leaf.serial);
    leaf.x += SWAY * swing * STEP;
    leaf.y += (SPEED + GRAVITY * time) * STEP;
    leaf.angle += 90 * swing * STEP;
    leaf.opacity = Math.min(255, 255 * (SAILS - time));
    if (time >= SAILS) FOGLIECH2.delete(leaf);
  }
}
