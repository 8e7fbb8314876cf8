/*
 * Keeps the title picture moving and waits for a press. Everything is laid on the first step;
 * after that each step drifts the night, moves the falling pieces and rising specks, and lets the
 * invitation breathe. Pieces and specks are used again once out of the picture, so none are
 * created later. A press counts only when the cover has lifted far enough and the scene is not
 * already leaving.
 */
import { SHELL } from '../content/shell.ts';
import { STEP } from '../engine/clock.ts';
import type { Thing } from '../engine/thing.ts';
import { driftNight, layNight } from './night.ts';
import { ShellScene } from './shell-scene.ts';

const PIECES = ['FPART1', 'FPART2', 'FPART3'] as const;
const SWAY = 40;
const SWAY_SECONDS = 3;
const POLLEN = 20;
const ASH = 10;

const INVITATION_DELAY = 2;
const BREATH_SECONDS = 3;

/** A piece that falls past the roofs, with a way of its own. */
interface Falling {
  thing: Thing;
  /**
   * The middle of the swaying path; the thing's own x is worked out from it each step.
   */
  x: number;
  speed: number;
  /**
   * Added to the angle each step, and also the phase of the sway, so that the pieces do not swing
   * in unison.
   */
  turn: number;
}

/** The night over Harsh Town. Any press leads on. */
export class Title extends ShellScene {
  static override readonly areas = ['title'] as const;
  override CURSEMPREACC = 2;
  private falling: Falling[] = [];
  private rising: { thing: Thing; speed: number }[] = [];

  protected open(): void {
    const { things } = this;
    const { random, sound } = this.game;
    this.game.expected = 'MENU';
    sound.play('0TITOLO.mp3', { loop: true });
    sound.expect('0MENU.mp3');
    layNight(things);
    things.STEAM.create({ layer: 'GUI', x: 73, y: 234, z: 21 });
    things.INVITO.create({ x: 640, y: 588, z: 21, text: this.read(SHELL.enter), opacity: 0 });
    this.falling = PIECES.map((name) => this.letFall(things[name].create({ layer: 'GUI', y: -100, z: 20 })));
    this.rising = [
      ...Array.from({ length: POLLEN }, () => things.PARTICELLE.create({ layer: 'GUI' })),
      ...Array.from({ length: ASH }, () => things.BLACKPART.create({ layer: 'GUI' })),
    ].map((thing) => {
      const size = random.between(4, 10);
      // Depths up to 20 put some specks behind the houses and all of them behind STEAM at 21.
      const place = { x: random.between(0, 1280), y: random.between(0, 720), z: random.whole(0, 20) };
      thing.set({ ...place, width: size, height: size });
      return { thing, speed: random.between(10, 30) * STEP };
    });
  }

  protected show(): void {
    driftNight(this.things);
    this.falling = this.falling.map((piece) => this.fall(piece));
    for (const { thing, speed } of this.rising) {
      thing.y -= speed;
      // Sizes stay within 10 px, so a speck is out of sight when it jumps to below the picture.
      if (thing.y < -10) thing.y = 730;
    }
    this.invite();
    if (this.isOpen && !this.isLeaving && this.game.input.pressAnywhere()) this.leave();
  }

  /**
   * Sends a piece off afresh from above. Its x may lie 200 px beyond the right edge, because fall
   * carries it left all the while.
   */
  private letFall(thing: Thing): Falling {
    const { random } = this.game;
    thing.y = -100;
    return {
      thing,
      x: random.whole(100, 1480),
      speed: random.between(60, 120) * STEP,
      turn: random.between(-1, 1),
    };
  }

  /** Leaves, petals and seeds sway down and start again above. */
  private fall(piece: Falling): Falling {
    const { thing, speed, turn } = piece;
    piece.x -= 0.5;
    thing.y += speed;
    thing.x = piece.x + SWAY * Math.sin((this.clock.seconds / SWAY_SECONDS) * 2 * Math.PI + turn);
    thing.angle += turn;
    return thing.y > 760 ? this.letFall(thing) : piece;
  }

  private invite(): void {
    const time = this.clock.seconds - INVITATION_DELAY;
    if (time < 0) return;
    // Two seconds in, breath is 0 and the opacity 90; at 3.5 s they are 1 and 255, and at 5 s back
    // at the start.
    const breath = 0.5 - 0.5 * Math.cos((time / BREATH_SECONDS) * 2 * Math.PI);
    this.things.INVITO.set({ opacity: 90 + 165 * breath });
  }

  private leave(): void {
    this.game.sound.playIfSilent('0TOUCH.mp3');
    this.things.STEAM.set({ animation: 1 });
    this.leaveFor('MENU');
  }
}
