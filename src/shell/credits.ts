import { CREDITS } from '../content/credits.ts';
import { ShellScene } from './shell-scene.ts';

const SPEED = 40 / 60;
const LINE = 38;
const HEADING = 130;
/** A press ends the roll, but not by accident. */
const AT_LEAST = 1;

/** Everybody who had a part in the game rises past the stars. */
export class Credits extends ShellScene {
  static override readonly areas = ['credits', 'title'] as const;

  protected open(): void {
    this.game.sound.play('0CREDITI.mp3', 0, { loop: true });
    const { CIELOSQ, STELLE, CREDITI, BBCREDITI } = this.things;
    CIELOSQ.create({ layer: 'GUI' });
    for (const x of [0, 1280]) STELLE.create({ layer: 'GUI', x, z: 1 });
    CREDITI.create({ layer: 'GUI', x: 440, y: 720, z: 2, animation: 1 });
    const text = CREDITS.map(({ heading, names }) => `${this.read(heading)}\n\n${names.join('\n')}`).join(
      '\n\n\n',
    );
    BBCREDITI.create({ x: 640, y: 720 + HEADING, z: 2, text });
  }

  protected show(): void {
    const { STELLE, CREDITI, BBCREDITI } = this.things;
    for (const stars of STELLE) {
      stars.x -= 0.1;
      if (stars.x <= -1280) stars.x += 2560;
    }
    let end = 0;
    for (const group of [CREDITI, BBCREDITI]) for (const thing of group) thing.y -= SPEED;
    for (const { y, text } of BBCREDITI) end = y + text.split('\n').length * LINE;
    const isPressed = this.clock.seconds >= AT_LEAST && this.isOpen && this.game.input.pressAnywhere();
    if ((isPressed || end < 0) && !this.isLeaving) this.leaveFor('MENU');
  }
}
