import { distance, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import type { Chapter6 } from './memory.ts';
import { leaveBubbles } from './under-water.ts';

/** The water in which they fight. Beyond it ink and waves are lost. */
export const ARENA = { left: 6600, right: 8000, top: 5100, bottom: 6250 };

const HALF = 30;
const SWAY = 1.5;
const HURTS_WITHIN = 80;

/** A ball of ink on its way: straight on, swaying up and down. */
interface Shot {
  ball: Thing;
  speed: Point;
  /** How far it sways, px. */
  sway: number;
  from: Point;
  since: number;
}

/** What the octopus spits. */
export class Ink {
  private shots: Shot[] = [];

  constructor(private readonly play: Chapter6) {}

  /** The more the octopus has been hit, the faster and wilder its shots are. */
  spit(from: Point, hits: number): void {
    const { play } = this;
    const [x, y] = play.avatar.middle;
    const way = distance(from, [x, y]);
    const speed = 280 + 20 * hits;
    this.shots.push({
      ball: play.things.MEDUSABALL.create({ z: 9, x: from[0] - HALF, y: from[1] - HALF }),
      speed: [((x - from[0]) / way) * speed, ((y - from[1]) / way) * speed],
      sway: 10 * hits,
      from,
      since: play.roomClock.seconds,
    });
    play.sound.play('0HITPOLIPOARMY.mp3');
  }

  /** Bursts what flies this near to a place. Tells whether there was anything. */
  burst(place: Point, within: number): boolean {
    const met = this.shots.filter(({ ball }) => distance(ball.middle, place) < within);
    this.shots = this.shots.filter((shot) => !met.includes(shot));
    for (const { ball } of met) {
      ball.startAnimation(1);
      leaveBubbles(this.play, 'BOLLICINE2', ball.middle, 40, 8);
      this.play.sound.play('0HITPOLIPOARMY.mp3');
    }
    return met.length > 0;
  }

  clear(): void {
    this.shots = [];
    this.play.things.MEDUSABALL.delete();
  }

  rules(): void {
    const { play } = this;
    const { MEDUSABALL } = play.things;
    for (const { ball, speed, sway, from, since } of this.shots) {
      const time = play.roomClock.seconds - since;
      ball.x = from[0] + speed[0] * time - HALF;
      ball.y = from[1] + speed[1] * time + sway * Math.sin((2 * Math.PI * time) / SWAY) - HALF;
      const [x, y] = ball.middle;
      if (distance([x, y], play.avatar.middle) < HURTS_WITHIN && hurtPlayer(play)) this.burst([x, y], 1);
      else if (x < ARENA.left || y < ARENA.top || y > ARENA.bottom) MEDUSABALL.delete(ball);
    }
    this.shots = this.shots.filter(({ ball }) => !ball.isDeleted);
    for (const ball of MEDUSABALL) if (ball.animation === 1 && ball.animationIsOver) MEDUSABALL.delete(ball);
  }
}
