import type { ThingName } from '../content/things.ts';
import { VIEW } from '../engine/geometry.ts';
import type { Thing } from '../engine/thing.ts';
import { GameScene } from '../framework/game-scene.ts';

const COVER_DEPTH = 4000;
const COVER_STEP = 5;
const COVER_SEEN_THROUGH = 128;
const FADER_STEP = 2;

/** A pressed button sinks by so many px, for so many steps. */
const DIP = 5;
const DIP_STEPS = 8;

/** Title, menu and story screens: each comes out of the dark and goes back into it. */
export abstract class ShellScene extends GameScene {
  /** Where the fader leads. */
  private goal?: string;
  /** Buttons that have sunk, and how many steps they stay down. */
  private readonly sunk = new Map<Thing, number>();

  /** Lays what the scene shows; runs on its first step. */
  protected abstract open(): void;
  protected abstract show(): void;

  override rules(): void {
    if (this.clock.steps === 1) {
      this.things.CAPITOLO1.create({ layer: 'GUI', ...VIEW, z: COVER_DEPTH });
      this.open();
    }
    this.movePointer();
    this.raiseButtons();
    this.show();
    this.liftCover();
    this.darken();
    this.fadeMusic();
  }

  /** A button that answers is seen to do so. */
  override pressed(target: ThingName | Thing): boolean {
    const isPressed = super.pressed(target);
    const button = typeof target === 'string' ? this.things[target].first : target;
    if (isPressed && button && !this.sunk.has(button)) {
      button.y += DIP;
      this.sunk.set(button, DIP_STEPS);
    }
    return isPressed;
  }

  private raiseButtons(): void {
    for (const [button, steps] of this.sunk) {
      this.sunk.set(button, steps - 1);
      if (steps > 0) continue;
      button.y -= DIP;
      this.sunk.delete(button);
    }
  }

  /** What lies under the cover can be seen. A press before that was meant for the scene before. */
  protected get isOpen(): boolean {
    return (this.things.CAPITOLO1.first?.opacity ?? 0) < COVER_SEEN_THROUGH;
  }

  protected get isLeaving(): boolean {
    return this.things.CHSCENE.exists;
  }

  /** Fades picture and music, then changes the scene. A later goal takes the place of an earlier one. */
  protected leaveFor(scene: string): void {
    this.goal = scene;
    this.game.expected = scene;
    this.SFUMAMUSICA = 1;
    this.game.device.wantsFullScreen = true;
    if (!this.isLeaving)
      this.things.CHSCENE.create({ layer: 'GUI', ...VIEW, z: COVER_DEPTH - 1, opacity: 0 });
  }

  private liftCover(): void {
    const cover = this.things.CAPITOLO1.first;
    if (!cover) return;
    cover.opacity = Math.max(0, cover.opacity - COVER_STEP);
    if (cover.opacity === 0) this.things.CAPITOLO1.delete();
  }

  private darken(): void {
    const fader = this.things.CHSCENE.first;
    if (!fader || !this.goal) return;
    fader.opacity = Math.min(255, fader.opacity + FADER_STEP);
    if (fader.opacity === 255) this.game.goTo(this.goal);
  }
}
