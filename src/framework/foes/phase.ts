import { type Clock, STEPS_A_SECOND } from '../../engine/clock.ts';

/** What a foe does just now, and for how long it has done so. */
export class Phase<Name extends string> {
  private since: number;

  constructor(
    private readonly clock: Clock,
    public name: Name,
  ) {
    this.since = clock.steps;
  }

  /** Goes over to something else, from its beginning. */
  begin(name: Name): void {
    this.name = name;
    this.since = this.clock.steps;
  }

  /** Seconds since it began. */
  get time(): number {
    return (this.clock.steps - this.since) / STEPS_A_SECOND;
  }

  /** Holds in the one step in which this second passes. */
  passes(second: number): boolean {
    return this.clock.steps - this.since === Math.round(second * STEPS_A_SECOND);
  }
}
