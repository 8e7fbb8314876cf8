import { CREDITS } from '../content/credits.ts';
import { MENU as WORDS } from '../content/menu.ts';
import { MINT } from '../content/things.ts';
import { STEP } from '../engine/clock.ts';
import type { Lettering } from '../engine/thing.ts';
import { ShellScene } from './shell-scene.ts';

const SPEED = 40 * STEP;
const LINE = 38;
const HEADING = 130;
/** Empty lines below a heading, and below the names of a section. */
const GAP = 1;
const BREAK = 3;
const LETTERS = { align: 'center', leading: LINE } as const;
const HEADING_LETTERS: Lettering = { ...LETTERS, size: 30, weight: 700, colour: MINT };
const NAME_LETTERS: Lettering = { ...LETTERS, size: 32, weight: 500 };
/** A press ends the roll, but not by accident. */
const AT_LEAST = 1;

/** Everybody who had a part in the game rises past the stars. */
export class Credits extends ShellScene {
  static override readonly areas = ['credits', 'title'] as const;
  /** Where the next words of the roll begin. */
  private end = 720;

  protected open(): void {
    this.game.expected = 'MENU';
    this.game.sound.play('0CREDITI.mp3', 0, { loop: true });
    const { CIELOSQ, STELLE, CREDITI } = this.things;
    CIELOSQ.create({ layer: 'GUI' });
    for (const x of [0, 1280]) STELLE.create({ layer: 'GUI', x, z: 1 });
    const title = {
      text: this.read(WORDS.credits),
      x: 200,
      y: -50,
      size: 60,
      weight: 700,
      align: 'center',
    } as const;
    CREDITI.create({ layer: 'GUI', x: 440, y: this.end, z: 2, animation: 1, captions: [title] });
    this.end += HEADING;
    for (const { heading, names } of CREDITS) {
      this.write(this.read(heading), HEADING_LETTERS, GAP);
      this.write(names.join('\n'), NAME_LETTERS, BREAK);
    }
  }

  /** Adds words to the end of the roll. */
  private write(text: string, lettering: Lettering, emptyLines: number): void {
    const height = text.split('\n').length * LINE;
    this.things.BBCREDITI.create({ x: 640, y: this.end, z: 2, height, text, lettering });
    this.end += height + emptyLines * LINE;
  }

  protected show(): void {
    const { STELLE, CREDITI, BBCREDITI } = this.things;
    for (const stars of STELLE) {
      stars.x -= 0.1;
      if (stars.x <= -1280) stars.x += 2560;
    }
    for (const group of [CREDITI, BBCREDITI]) for (const thing of group) thing.y -= SPEED;
    this.end -= SPEED;
    const isPressed = this.clock.seconds >= AT_LEAST && this.isOpen && this.game.input.pressAnywhere();
    if ((isPressed || this.end < 0) && !this.isLeaving) this.leaveFor('MENU');
  }
}
