import type { Game } from '../engine/game.ts';
import { serve, stayLit } from './device.ts';
import type { Gallery } from './gallery.ts';
import { Pace } from './pace.ts';
import type { Screen } from './screen.ts';
import type { Speaker } from './speaker.ts';

/** How often those who wait hear how much has arrived. */
const REPORT_EVERY = 250;

interface RunnerEvents {
  /** Pictures are on their way; `undefined` once they are there. */
  loading(share: number | undefined): void;
  /** Pictures have not arrived. */
  trouble(retry: () => void): void;
  /** The player has left the game. */
  ended(): void;
}

/** Keeps the game going: steps at their own pace, pictures and sound as often as the display asks. */
export class Runner {
  private readonly pace = new Pace();
  /** Why the game stands still. All reasons must have gone before it goes on. */
  private readonly holds = new Set<string>();
  private isLoading = false;
  /** The scene whose pictures are being fetched before it is asked for. */
  private expected?: string;
  /** Script time of steps and pictures, in ms, for measurements. */
  spent = 0;

  constructor(
    readonly game: Game,
    private readonly screen: Screen,
    private readonly gallery: Gallery,
    private readonly speaker: Speaker,
    private readonly events: RunnerEvents,
  ) {
    document.addEventListener('visibilitychange', () => {
      this.hold('hidden page', document.hidden);
      if (!document.hidden) void stayLit();
    });
  }

  start(): void {
    requestAnimationFrame((now) => this.frame(now));
  }

  /** Stops play and sound while something is in the way, and goes on from the same step. */
  hold(reason: string, lasts = true): void {
    if (this.holds.has(reason) === lasts) return;
    if (lasts) this.holds.add(reason);
    else this.holds.delete(reason);
    this.game.input.letGo();
    this.pace.rest();
    if (this.holds.size) this.speaker.sleep();
    else this.speaker.wake();
  }

  private frame(now: number): void {
    if (this.game.hasEnded) {
      this.advance(0);
      this.events.ended();
      return;
    }
    this.start();
    if (this.holds.size) {
      void this.enterNext();
      return;
    }
    const before = performance.now();
    this.advance(this.pace.due(now));
    this.spent += performance.now() - before;
  }

  /** Runs some steps and shows the result. */
  advance(steps: number): void {
    void this.enterNext();
    this.lookAhead();
    for (let i = 0; i < steps; i++) {
      this.game.step();
      // On a slow phone a click begins and ends between two pictures.
      this.speaker.follow(this.game.sound);
    }
    this.screen.draw(this.isLoading ? undefined : this.game.scene);
    this.screen.hasOwnPointer = this.game.device.hasOwnPointer;
    serve(this.game.device);
  }

  /** Plays on without waiting for the clock, through changes of scene too: for tools and tests. */
  async playOn(steps: number): Promise<void> {
    for (let i = 0; i < steps; i++) {
      await this.enterNext();
      this.game.step();
    }
    this.advance(0);
  }

  /** Begins the scene that was asked for, as soon as its pictures are there. */
  async enterNext(): Promise<void> {
    const { game, gallery, events } = this;
    if (game.next === undefined || this.isLoading) return;
    const { areas } = game.classOf(game.next);
    this.isLoading = true;
    // From now on the screen is black, and the old pictures make room for the new ones.
    gallery.keep(areas);
    while (!(await this.load(areas))) await new Promise<void>((retry) => events.trouble(retry));
    game.enter();
    this.isLoading = false;
    document.body.dataset.scene = game.sceneName;
  }

  private lookAhead(): void {
    const { expected } = this.game;
    if (expected === this.expected) return;
    this.expected = expected;
    if (expected) void this.gallery.fetchAhead(this.game.classOf(expected).areas);
  }

  private async load(areas: readonly string[]): Promise<boolean> {
    let share = 0;
    const watch = setInterval(() => this.events.loading(share), REPORT_EVERY);
    try {
      await this.gallery.load(areas, (arrived) => (share = arrived));
      return true;
    } catch (error) {
      console.warn(error);
      return false;
    } finally {
      clearInterval(watch);
      this.events.loading(undefined);
    }
  }
}
