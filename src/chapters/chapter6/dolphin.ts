import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { STEP } from '../../engine/clock.ts';
import { approach, clamp, distance, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { think } from '../../framework/interface/text-boxes.ts';
import type { Fighter } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';

const SWIMS = 0;
const CALLS = 1;
/** From below the place where they meet: under the first rock, and down again to the crystal. */
const WAY: readonly Point[] = [
  [3600, 2620],
  [5600, 2620],
  [6400, 4800],
  [7000, 5900],
];
/** Faster than he can run. */
const SPEED = 900 * STEP;
/** It slows down before its place: it covers this share of what is left in a step. */
const EASE = 0.08;
const STEEPEST = 40;
const AHEAD = 350;
/** Never further above or below him: there the picture ends. */
const LEVEL = 170;
/** So far beyond him it looks where the way leads. */
const LOOKS_AHEAD = 700;
const TOO_FAR = 800;
const DEGREES = 180 / Math.PI;

const between = ([x, y]: Point, [toX, toY]: Point, share: number): Point => [
  x + (toX - x) * share,
  y + (toY - y) * share,
];

/** The place on the way that lies `ahead` px beyond the one nearest to him. */
function placeAhead(way: readonly Point[], him: Point, ahead: number): Point {
  const legs = way.slice(1).map((to, i) => {
    const from = way[i];
    const length = distance(from, to);
    const along = (him[0] - from[0]) * (to[0] - from[0]) + (him[1] - from[1]) * (to[1] - from[1]);
    const share = clamp(along / length ** 2, 0, 1);
    return { from, to, length, share, distance: distance(between(from, to, share), him) };
  });
  const nearest = legs.reduce((best, leg) => (leg.distance < best.distance ? leg : best));
  let left = nearest.share * nearest.length + ahead;
  for (const { from, to, length } of legs.slice(legs.indexOf(nearest))) {
    if (left <= length) return between(from, to, left / length);
    left -= length;
  }
  return way[way.length - 1];
}

/** It comes from the left, then keeps a little ahead on the way down, and calls whoever strays. */
export class Dolphin implements Fighter {
  private way = WAY;
  private hasMet = false;
  private readonly dolphin: Thing;

  /** He may begin near the crystal, with the dolphin beside him. */
  constructor(
    private readonly play: Chapter6,
    { isNearCrystal = false } = {},
  ) {
    const { avatar, things } = play;
    this.dolphin = things.DOLPHIN.create({ x: avatar.x + (isNearCrystal ? 100 : -1400), y: avatar.y, z: 4 });
    this.hasMet = isNearCrystal;
  }

  private get distance(): number {
    return distance(this.dolphin.middle, this.play.avatar.middle);
  }

  rules(): void {
    const { play, dolphin } = this;
    if (dolphin.isDeleted) return;
    if (play.hasFoundCrystal) this.leave();
    else if (!this.hasMet) this.meet();
    else this.lead();
  }

  private meet(): void {
    const { play } = this;
    this.swimTo(play.avatar.middle);
    if (this.distance > AHEAD) return;
    this.hasMet = true;
    this.way = [play.avatar.middle, ...WAY];
    think(play, LINES.dolphinMet);
  }

  private lead(): void {
    const him = this.play.avatar.middle;
    const [x, y] = placeAhead(this.way, him, AHEAD);
    const hasStrayed = distance([x, y], him) > TOO_FAR;
    const place: Point = hasStrayed ? [x, clamp(y, him[1] - LEVEL, him[1] + LEVEL)] : this.placeBefore(him);
    if (hasStrayed && distance(this.dolphin.middle, place) < 40) this.call();
    else this.swimTo(place);
  }

  /** In the picture, on the side to which the way goes on. */
  private placeBefore(him: Point): Point {
    const [x, y] = placeAhead(this.way, him, LOOKS_AHEAD);
    const down = clamp(y - him[1], -LEVEL, LEVEL);
    const across = Math.sqrt(AHEAD ** 2 - down ** 2);
    return [him[0] + (x < him[0] - AHEAD ? -across : across), him[1] + down];
  }

  private call(): void {
    const { play, dolphin } = this;
    dolphin.set({ animation: CALLS, angle: 0, mirrored: play.avatar.middle[0] < dolphin.middle[0] });
    play.sound.playIfSilent('0DOLPHIN.mp3');
  }

  private leave(): void {
    const [x, y] = this.dolphin.middle;
    this.swimTo([x - 1000, y - 200]);
    if (this.distance > 2 * TOO_FAR) this.play.things.DOLPHIN.delete(this.dolphin);
  }

  private swimTo([x, y]: Point): void {
    const { dolphin } = this;
    const [fromX, fromY] = dolphin.middle;
    const way = distance([fromX, fromY], [x, y]);
    const step = Math.min(SPEED, way * EASE);
    dolphin.animation = SWIMS;
    if (way > 0) {
      dolphin.x += ((x - fromX) / way) * step;
      dolphin.y += ((y - fromY) / way) * step;
    }
    if (Math.abs(x - fromX) > 60) dolphin.mirrored = x < fromX;
    // Its nose points where it swims.
    const slope = clamp(Math.atan2(y - fromY, Math.abs(x - fromX)) * DEGREES, -STEEPEST, STEEPEST);
    const tilt = slope * (step / SPEED);
    dolphin.angle = approach(dolphin.angle, dolphin.mirrored ? -tilt : tilt, 2);
  }
}
