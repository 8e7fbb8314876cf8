import { CREDITS } from '../content/credits.ts';
import { MENU as WORDS } from '../content/menu.ts';
import { PORTRAITS, type Portrait } from '../content/speakers.ts';
import { MINT } from '../content/things.ts';
import { STEP } from '../engine/clock.ts';
import type { Lettering } from '../engine/thing.ts';
import { driftNight, layNight } from './night.ts';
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
/** How far the roofs sink, so that names rise out of them into the sky. */
const ROOFS_SINK = 150;
const CAST: readonly Portrait[] = [
  'duv',
  'vuzer',
  'zirevu',
  'doctor',
  'zuro',
  'owl',
  'skeleton',
  'guard',
  'lifeguard',
  'kid',
  'sailor',
  'parrot',
  'surfer',
  'tolvan',
];
const CAST_FROM = 800;
const FACE = 140;
/** A press ends the roll, but not by accident. */
const AT_LEAST = 1;

/** Everybody who had a part in the game rises past the stars over Harsh Town. */
export class Credits extends ShellScene {
  static override readonly areas = ['credits', 'title', 'portraits'] as const;
  /** Where the next words of the roll begin. */
  private end = 720;

  protected open(): void {
    this.game.expected = 'MENU';
    this.game.sound.play('0CREDITI.mp3', { loop: true });
    layNight(this.things, ROOFS_SINK);
    const title = {
      text: this.read(WORDS.credits),
      x: 200,
      y: -50,
      size: 60,
      weight: 700,
      align: 'center',
    } as const;
    this.things.CREDITI.create({ layer: 'GUI', x: 440, y: this.end, z: 2, animation: 1, captions: [title] });
    this.end += HEADING;
    for (const { heading, names } of CREDITS) {
      this.write(this.read(heading), HEADING_LETTERS, GAP);
      this.write(names.join('\n'), NAME_LETTERS, BREAK);
    }
    this.showCast();
  }

  /** Whoever had a part passes by, left and right of the names in turn. */
  private showCast(): void {
    const every = (this.end - CAST_FROM) / CAST.length;
    for (const [i, speaker] of CAST.entries()) {
      this.things.DIALOGODARVELO.create({
        layer: 'GUI',
        x: i % 2 ? 1020 : 120,
        y: CAST_FROM + i * every,
        z: 4,
        width: FACE,
        height: FACE,
        angle: i % 2 ? 4 : -4,
        animation: PORTRAITS[speaker],
      });
    }
  }

  /** Adds words to the end of the roll. */
  private write(text: string, lettering: Lettering, emptyLines: number): void {
    const height = text.split('\n').length * LINE;
    this.things.BBCREDITI.create({ x: 640, y: this.end, z: 2, height, text, lettering });
    this.end += height + emptyLines * LINE;
  }

  protected show(): void {
    driftNight(this.things);
    const { CREDITI, BBCREDITI, DIALOGODARVELO } = this.things;
    for (const group of [CREDITI, BBCREDITI, DIALOGODARVELO]) for (const thing of group) thing.y -= SPEED;
    this.end -= SPEED;
    const isPressed = this.clock.seconds >= AT_LEAST && this.game.input.pressAnywhere();
    // Nobody looks at an empty sky: it darkens as the last name leaves.
    if ((isPressed || this.end < BREAK * LINE) && !this.isLeaving) this.leaveFor('MENU');
  }
}
