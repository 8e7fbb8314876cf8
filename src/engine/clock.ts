/** The game counts time in steps: fades, slides and one-step pushes depend on it. */
export const STEPS_A_SECOND = 60;
export const STEP = 1 / STEPS_A_SECOND;

/** Counts steps; it stands still while the room is halted. */
export class Clock {
  steps = 0;

  get seconds(): number {
    return this.steps * STEP;
  }
}

/** Stopwatches by name. One that nobody has restarted counts from the moment it is first read. */
export class Timers {
  private readonly starts = new Map<string, number>();

  constructor(private readonly clock: Clock) {}

  restart(name: string): void {
    this.starts.set(name, this.clock.steps);
  }

  /** Seconds since the last restart. */
  read(name: string): number {
    const start = this.starts.get(name);
    if (start === undefined) this.restart(name);
    return start === undefined ? 0 : (this.clock.steps - start) * STEP;
  }
}
