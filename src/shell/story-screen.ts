import type { Line } from '../content/line.ts';
import { MENU as WORDS } from '../content/menu.ts';
import type { SoundName } from '../content/sounds.ts';
import { ENDING, INTRODUCTION } from '../content/story-pages.ts';
import type { ThingName } from '../content/things.ts';
import type { Setting, Words } from '../engine/thing.ts';
import { ShellScene } from './shell-scene.ts';

/** A page stays 2 s and a little for each letter; a press turns it sooner, but not at once. */
const SECONDS = 2;
const SECONDS_A_LETTER = 0.05;
const AT_LEAST = 0.5;
/** Opacity that a new page gains each step: it is there within half a second. */
const APPEARS = 9;

interface Story {
  pictures: readonly ThingName[];
  lines: readonly Line[];
  music: SoundName;
  loops: boolean;
  next: string;
  /** Where pictures, the dark band and the words lie. */
  picture: Setting;
  band: Setting;
  words: Setting;
  /** Where the button stands that turns the page. */
  turn: Setting;
  wrap: number;
}

/** Pictures with a text each, turned by time or by a press. */
abstract class StoryScreen extends ShellScene {
  protected abstract readonly story: Story;
  private page = -1;

  protected open(): void {
    const { music, loops, band, words, turn, wrap, next } = this.story;
    this.game.expected = next;
    this.game.sound.play(music, { loop: loops });
    this.things.BANDA.create({ layer: 'GUI', z: 4, ...band });
    const lettering = { size: 32, weight: 500 as const, leading: 38, wrap };
    this.things.INTROTXT.create({ z: 5, lettering, ...words });
    this.things.SALTA.create({ layer: 'GUI', x: 1100, y: 640, z: 6, captions: this.word(WORDS.skip) });
    // A press anywhere turns the page; this tells so.
    this.things.GIRAPAGINA.create({ layer: 'GUI', z: 6, ...turn, captions: this.word(WORDS.nextPage) });
    this.turnPage();
  }

  /** The word on a button. */
  private word(line: Line): Words[] {
    return [{ text: this.read(line), x: 80, y: 19, size: 36, weight: 600, align: 'center' }];
  }

  protected show(): void {
    for (const name of this.story.pictures) {
      for (const picture of this.things[name]) picture.opacity = Math.min(255, picture.opacity + APPEARS);
    }
    if (this.isLeaving) return;
    if (this.pressed('SALTA') || this.game.input.isReleased('Escape')) {
      this.game.sound.playIfSilent('0TOUCH.mp3');
      this.leaveFor(this.story.next);
      return;
    }
    const time = this.timers.read('page');
    const text = this.things.INTROTXT.first?.text ?? '';
    const isPressed = time >= AT_LEAST && this.game.input.pressAnywhere();
    if (isPressed || time >= SECONDS + SECONDS_A_LETTER * text.length) this.turnPage();
  }

  private turnPage(): void {
    const { pictures, lines, picture, next } = this.story;
    if (++this.page >= pictures.length) {
      this.leaveFor(next);
      return;
    }
    // The page before the last one is long covered.
    if (this.page > 1) this.things[pictures[this.page - 2]].delete();
    const opacity = this.page === 0 ? 255 : 0;
    this.things[pictures[this.page]].create({ layer: 'GUI', z: 1, opacity, ...picture });
    this.things.INTROTXT.set({ text: this.read(lines[this.page]) });
    this.timers.restart('page');
  }
}

/** How Tolvan is called to ZIDAVEZ. */
export class Introduction extends StoryScreen {
  static override readonly areas = ['introduction'] as const;
  protected readonly story: Story = {
    pictures: ['INTRO1', 'INTRO2', 'INTRO3'],
    lines: INTRODUCTION,
    music: 'INTRO.mp3',
    loops: true,
    next: 'CHAPTER1',
    picture: { x: 0, y: 0 },
    band: { x: 0, y: 480, width: 1280, height: 240 },
    words: { x: 60, y: 546 },
    turn: { x: 1100, y: 560 },
    wrap: 1000,
  };
}

/** What becomes of everybody. */
export class Ending extends StoryScreen {
  static override readonly areas = ['ending', 'interface'] as const;
  protected readonly story: Story = {
    pictures: ['FINTESTO1', 'FINTESTO2', 'FINTESTO3', 'FINTESTO4', 'FINTESTO5', 'FINTESTO6', 'FINTESTO7'],
    lines: ENDING,
    music: '0FINALE.mp3',
    loops: false,
    next: 'CREDITI',
    picture: { x: 0, y: 100 },
    band: { x: 0, y: 404, width: 1280, height: 240 },
    words: { x: 60, y: 466 },
    turn: { x: 920, y: 640 },
    wrap: 1160,
  };

  protected override open(): void {
    this.things.BARRAITEMS.create({ layer: 'GUI', x: 0, y: 0, z: 3, animation: 1 });
    this.things.BARRACOMANDI.create({ layer: 'GUI', x: 0, y: 620, z: 3, animation: 1 });
    super.open();
  }
}
