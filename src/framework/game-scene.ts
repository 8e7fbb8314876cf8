import type { Line } from '../content/line.ts';
import type { SoundName } from '../content/sounds.ts';
import { type Area, catalogueOf, type ThingName } from '../content/things.ts';
import type { Game } from '../engine/game.ts';
import { DESKTOP } from '../engine/input.ts';
import { Scene } from '../engine/scene.ts';
import type { Thing } from '../engine/thing.ts';
import { completionPercentage } from './progress.ts';

/** The pointer is full above this line, over the item bar, and dims below it. */
const DIM_LINE = 80;
const POINTER_DEPTH = 10_000;

/** What every scene of the game shares: language, presses on things, the mouse pointer, the music fade. */
export abstract class GameScene extends Scene<ThingName, SoundName> {
  static readonly areas: readonly Area[] = [];

  /** Which page of a menu is open; 0 none. */
  DOVESEI = 0;
  /** 1: the music gets quieter until it is gone. */
  SFUMAMUSICA = 0;
  /** How much of the game is done, 0 to 100; summed when the scene starts. */
  CALCOLOPERC: number;
  /** The mouse pointer: 0 dims over the playing area, 1 always full. */
  CURSEMPREACC = 0;

  constructor(game: Game<SoundName>) {
    super(game, catalogueOf((new.target as unknown as typeof GameScene).areas));
    this.CALCOLOPERC = completionPercentage(game.store);
  }

  /** 0 touch, 1 mouse and keyboard: whatever the player used last. */
  get MODOINPUT(): number {
    return this.game.input.mode;
  }

  get isItalian(): boolean {
    return this.game.globals.LINGUAATTIVA === 1;
  }

  /** The line in the player's language. */
  read(line: Line): string {
    return this.isItalian ? line.it : line.en;
  }

  /** A fresh press on one of the visible things of this name, or on this thing. */
  pressed(target: ThingName | Thing): boolean {
    const things = typeof target === 'string' ? this.things[target] : [target];
    for (const thing of things) if (thing.visible && this.game.input.press(thing.hitBox)) return true;
    return false;
  }

  /** The player's press leads to another scene. Browsers let the game fill the screen only with a press. */
  goByPress(scene: string): void {
    this.game.device.wantsFullScreen = true;
    this.game.goTo(scene);
  }

  /** The game's own pointer follows the mouse. */
  protected movePointer(): void {
    const { MOUSECURSOR } = this.things;
    const [x, y] = this.game.input.mouse;
    this.game.device.hasOwnPointer = this.MODOINPUT === DESKTOP;
    if (this.MODOINPUT !== DESKTOP || x < 0) {
      MOUSECURSOR.delete();
      return;
    }
    const pointer = MOUSECURSOR.first ?? MOUSECURSOR.create({ layer: 'GUI', z: POINTER_DEPTH });
    const dims = y > DIM_LINE && this.DOVESEI === 0 && this.CURSEMPREACC === 0;
    const opacity = dims ? Math.max(95, pointer.opacity - 10) : Math.min(255, pointer.opacity + 10);
    pointer.set({ x, y, opacity });
  }

  protected fadeMusic(): void {
    if (this.SFUMAMUSICA !== 1) return;
    this.game.sound.fade('music', 4);
    this.game.sound.fade('slowMusic', 1);
  }
}
