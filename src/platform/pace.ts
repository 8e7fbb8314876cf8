import { STEP } from '../engine/clock.ts';

/** Displays near 60 pictures a second get one step for each, without a stutter, while the debt stays below this. */
const SLACK = 0.75;
/** After a hitch the game goes on where it was, at most this many steps at once. */
const MOST_STEPS = 6;

/** Tells how many steps are due with each picture, so that there are 60 a second on every display. */
export class Pace {
  private last?: number;
  /** Steps that time has brought and the game has not made yet; below 0 it is ahead. */
  private owed = 0;

  /** `now` in milliseconds. */
  due(now: number): number {
    this.owed += this.last === undefined ? 1 : (now - this.last) / 1000 / STEP;
    this.last = now;
    const isOnTime = Math.abs(this.owed - 1) <= SLACK;
    const steps = isOnTime ? 1 : Math.min(MOST_STEPS, Math.max(0, Math.round(this.owed)));
    this.owed -= steps;
    if (this.owed > SLACK) this.owed = 0;
    return steps;
  }

  /** Nothing is owed for the time until the next picture. */
  rest(): void {
    this.last = undefined;
    this.owed = 0;
  }
}
