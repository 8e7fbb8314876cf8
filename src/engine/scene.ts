import { Clock, Timers } from './clock.ts';
import type { Game } from './game.ts';
import { VIEW } from './geometry.ts';
import type { Camera, Stage } from './stage.ts';
import { LAYERS, type Layer, type Setting, type Thing } from './thing.ts';
import { type Catalogue, makeThings, type Things } from './things.ts';

const CENTRE: Camera = { x: VIEW.width / 2, y: VIEW.height / 2 };

/**
 * A scene owns its variables, things, timers and cameras, and has one method that runs its rules in order.
 * All of it ends with the scene.
 */
export abstract class Scene<Name extends string = string, Sound extends string = string> implements Stage {
  readonly things: Things<Name>;
  /** Runs on for ever; the interface lives by it. */
  readonly clock = new Clock();
  /** Time in the room, which an open menu stops; `once` lives by it. */
  readonly roomClock = new Clock();
  readonly timers = new Timers(this.roomClock);
  readonly cameras = Object.fromEntries(LAYERS.map((layer) => [layer, { ...CENTRE }])) as Record<
    Layer,
    Camera
  >;
  /** While true nothing moves in the room: its clock, bodies and animations rest. */
  isHalted = false;
  private readonly reached = new Map<string, number>();
  /** Truly private: whoever copies the scene's variables must not take it along. */
  readonly #everything = new Set<Thing>();

  constructor(
    readonly game: Game<Sound>,
    catalogue: Catalogue<Name>,
  ) {
    const clockFor = ({ layer }: Setting) => (layer === 'GUI' ? this.clock : this.roomClock);
    this.things = makeThings(catalogue, clockFor, this.#everything);
  }

  /** All that there is, the oldest first. */
  get everything(): ReadonlySet<Thing> {
    return this.#everything;
  }

  /** Runs the scene's rules in their order, once a step. */
  abstract rules(): void;

  /**
   * Holds on the first step of an unbroken run of steps on which the rules get as far as this. It is asked as
   * the last condition of a rule, with a name of its own.
   */
  once(rule: string): boolean {
    const last = this.reached.get(rule);
    this.reached.set(rule, this.roomClock.steps);
    return last === undefined || last < this.roomClock.steps - 1;
  }

  step(): void {
    this.clock.steps++;
    if (!this.isHalted) {
      this.roomClock.steps++;
      this.moveBodies();
    }
    this.rules();
  }

  private moveBodies(): void {
    const solids: Thing[] = [];
    const moving: Thing[] = [];
    for (const thing of this.everything) {
      if (thing.solid) solids.push(thing);
      if (thing.body) moving.push(thing);
    }
    for (const { body } of moving) body?.step(solids);
  }
}
