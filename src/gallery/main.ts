// For developers: every picture with its animations running, drawn as the game draws it, and every sound at a
// touch. The mouse wheel moves through them. This page does not ship.
import pictures from '../content/pictures.json' with { type: 'json' };
import sounds from '../content/sounds.json' with { type: 'json' };
import { type Area, catalogueOf, type ThingName } from '../content/things.ts';
import { Game, type SceneClass } from '../engine/game.ts';
import { VIEW } from '../engine/geometry.ts';
import { Scene } from '../engine/scene.ts';
import type { SoundFacts } from '../engine/sound.ts';
import type { PictureFacts } from '../engine/thing.ts';
import { Gallery } from '../platform/gallery.ts';
import { loadLetters } from '../platform/lettering.ts';
import { Runner } from '../platform/run.ts';
import { Screen } from '../platform/screen.ts';
import { Speaker } from '../platform/speaker.ts';

const COLUMNS = 8;
/**
 * The width divides the view evenly, so a full row of eight cells ends exactly at its right edge.
 */
const CELL = { width: VIEW.width / COLUMNS, height: 180 };
const CAPTION = 26;
const GAP = 10;

const areas = pictures as unknown as Record<string, Record<string, PictureFacts>>;

/** A scene that shows all pictures of one part of the game, each animation in a cell of its own. */
const shelfOf = (area: string): SceneClass =>
  class extends Scene<ThingName> {
    /**
     * Static, so that the parts to load can be read from the class itself, before a scene has been
     * made.
     */
    static readonly areas = [area];

    constructor(game: Game) {
      super(game, catalogueOf([area as Area]));
      // One count runs on over all pictures of the part, so the animations of one picture lie side
      // by side and the next picture follows without a gap.
      let cell = 0;
      for (const [name, { animations }] of Object.entries(areas[area])) {
        for (const number of Object.keys(animations)) this.lay(name as ThingName, Number(number), cell++);
      }
    }

    /**
     * The thing is created first, because its own size decides place and scale. Pictures shrink to
     * fit but never grow: a cell leaves 180 - 26 - 10 = 144 px of height, so one 288 px high is
     * drawn at half size or less.
     */
    private lay(name: ThingName, animation: number, cell: number): void {
      const thing = this.things[name].create({ animation, layer: 'base' });
      const { width, height } = thing;
      const [across, down] = [CELL.width - GAP, CELL.height - CAPTION - GAP];
      const left = (cell % COLUMNS) * CELL.width;
      // The line on which pictures stand, with the caption's strip left free below it. Cell 9 lies
      // in the second column of the second row, and its foot is at 180 + 180 - 26 = 334.
      const foot = Math.floor(cell / COLUMNS) * CELL.height + CELL.height - CAPTION;
      thing.set({
        x: left + (CELL.width - width) / 2,
        y: foot - height,
        scale: Math.min(1, across / width, down / height),
        captions: [{ text: `${name} ${animation}`, x: width / 2, y: height + 4, size: 15, align: 'center' }],
      });
    }

    /** Movements that run once are shown again and again. */
    rules(): void {
      for (const thing of this.everything) if (thing.animationIsOver) thing.startAnimation();
    }
  };

/**
 * These names serve as scene names and as button texts alike, so a pressed text can go straight to
 * `goTo`.
 */
const names = Object.keys(areas);
const game = new Game({ scenes: Object.fromEntries(names.map((name) => [name, shelfOf(name)])), sounds });

function layButtons(place: string, texts: string[], press: (text: string) => void): void {
  const buttons = texts.map((text) => {
    const button = document.createElement('button');
    button.textContent = text;
    button.addEventListener('click', () => press(text));
    return button;
  });
  document.getElementById(place)?.append(...buttons);
}

const frame = document.getElementById('game') as HTMLElement;
const gallery = new Gallery();
const [screen] = await Promise.all([Screen.open(frame, gallery, '#9fb3b0'), loadLetters()]);
const speaker = new Speaker();
const runner = new Runner(game, screen, gallery, speaker, {
  loading() {},
  trouble: () => alert('Pictures are missing. "npm run art" draws them.'),
  ended() {},
});

layButtons('areas', names, (name) => game.goTo(name));
layButtons('sounds', ['silence', ...Object.keys(sounds)], (file) => {
  // Browsers hold sound back until the player has pressed something, so this belongs inside the
  // click and before the first `play`.
  speaker.unlock();
  if (file === 'silence') game.sound.stopAll();
  else game.sound.play(file, { loop: !!(sounds as Record<string, SoundFacts>)[file].loop });
});
frame.addEventListener('wheel', ({ deltaY }) => {
  const camera = game.scene?.cameras.base;
  // Scrolling up stops at half the height of the view; downwards there is no stop.
  if (camera) camera.y = Math.max(VIEW.height / 2, camera.y + deltaY);
});
game.goTo(names[0]);
runner.start();
