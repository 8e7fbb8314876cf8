// How foes move. Their pictures face right.
import { STEP } from '../../engine/clock.ts';
import { clamp } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { LEFT, type Play } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';

/** So near their middles he stands in a foe, px. */
export const INSIDE = 60;

/** How far a place lies to the right of a foe's middle. */
export const gapTo = (foe: Thing, x: number): number => x - foe.middle[0];

/** One step along the floor towards an x, up to a distance. Tells whether it is that near. */
export function walkTowards(foe: Thing, x: number, speed: number, upTo = 0): boolean {
  const gap = gapTo(foe, x);
  const left = Math.abs(gap) - upTo;
  foe.mirrored = gap < 0;
  if (left > 0) foe.x += Math.sign(gap) * Math.min(left, speed * STEP);
  return left <= speed * STEP;
}

/** Slides a foe along the floor, up to the room's bounds. `speed` is in px/s; negative is to the left. */
export function slide(play: Play, foe: Thing, speed: number): void {
  const [left, right] = roomFacts(play).bounds;
  foe.x = clamp(foe.x + speed * STEP, left, right - foe.width);
}

/** Throws a foe back from Tolvan; one in whom he stands flies where he strikes. */
export function throwBack(play: Play, foe: Thing, speed: number): void {
  const gap = gapTo(foe, play.avatar.middle[0]);
  const fliesLeft = Math.abs(gap) < INSIDE ? play.DIREZIONE === LEFT : gap > 0;
  slide(play, foe, fliesLeft ? -speed : speed);
}

/** A leap from where the foe stands to an x: `height` px high, `seconds` long. */
export class Leap {
  private readonly from: number;
  private readonly floor: number;

  constructor(
    private readonly foe: Thing,
    private readonly to: number,
    private readonly height: number,
    private readonly seconds: number,
  ) {
    this.from = foe.middle[0];
    this.floor = foe.y;
    foe.mirrored = to < this.from;
  }

  /** Puts the foe where it is after this time. Tells whether it has landed. */
  fly(time: number): boolean {
    const share = Math.min(1, time / this.seconds);
    this.foe.x = this.from + (this.to - this.from) * share - this.foe.width / 2;
    this.foe.y = this.floor - this.height * 4 * share * (1 - share);
    return share === 1;
  }
}
