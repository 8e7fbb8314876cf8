import { STEP } from '../engine/clock.ts';
import type { Game } from '../engine/game.ts';
import { serve } from './device.ts';
import type { Gallery } from './gallery.ts';
import type { Screen } from './screen.ts';
import type { Speaker } from './speaker.ts';

/** After a hitch the game goes on where it was, at most this many steps at once. */
const MOST_STEPS = 4;

interface RunnerEvents {
  /** Pictures are on their way; `undefined` once they are there. */
  loading(share: number | undefined): void;
  /** Pictures have not arrived. */
  trouble(retry: () => void): void;
}

/** Keeps the game going: steps at their own pace, pictures and sound as often as the display asks. */
export class Runner {
  private last = 0;
  private owed = 0;
  private isLoading = false;
  /** Script time of steps and pictures, in ms, for measurements. */
  spent = 0;
  isHeld = false;

  constructor(
    readonly game: Game,
    private readonly screen: Screen,
    private readonly gallery: Gallery,
    private readonly speaker: Speaker,
    private readonly events: RunnerEvents,
  ) {
    document.addEventListener('visibilitychange', () => {
      this.last = 0;
      if (document.hidden) {
        game.input.letGo();
        speaker.sleep();
      } else speaker.unlock();
    });
  }

  start(): void {
    requestAnimationFrame((now) => this.frame(now));
  }

  private frame(now: number): void {
    this.start();
    const before = performance.now();
    this.owed += this.last ? (now - this.last) / 1000 : STEP;
    this.last = now;
    // Displays near 60 pictures a second get one step for each, without a stutter.
    if (Math.abs(this.owed - STEP) < STEP / 4) this.owed = STEP;
    let steps = Math.min(MOST_STEPS, Math.floor(this.owed / STEP + 1e-6));
    this.owed = Math.max(0, Math.min(STEP, this.owed - steps * STEP));
    if (this.isHeld) steps = 0;
    this.advance(steps);
    this.spent += performance.now() - before;
  }

  /** Runs some steps and shows the result. */
  advance(steps: number): void {
    this.enterNext();
    for (let i = 0; i < steps; i++) this.game.step();
    this.screen.draw(this.isLoading ? undefined : this.game.scene);
    this.speaker.follow(this.game.sound);
    serve(this.game.device);
  }

  get isBusy(): boolean {
    return this.isLoading;
  }

  /** Loads the pictures of the scene that was asked for, then lets it begin. */
  private enterNext(): void {
    const { game, gallery } = this;
    if (game.next === undefined || this.isLoading) return;
    const { areas } = game.classOf(game.next);
    this.isLoading = true;
    let share = 0;
    const report = () => this.events.loading(share);
    const watch = setInterval(report, 250);
    const done = () => {
      clearInterval(watch);
      this.events.loading(undefined);
    };
    gallery
      .load(areas, (arrived) => (share = arrived))
      .then(
        () => {
          done();
          this.isLoading = false;
          game.enter();
          gallery.keep(areas);
          document.body.dataset.scene = game.sceneName;
        },
        () => {
          done();
          this.events.trouble(() => (this.isLoading = false));
        },
      );
  }
}
