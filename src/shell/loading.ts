import { SHELL } from '../content/shell.ts';
import { GameScene } from '../framework/game-scene.ts';

/** The unlit logo, until the first press. Browsers let sound and full screen begin only with it. */
export class Loading extends GameScene {
  static override readonly areas = ['title'] as const;

  override rules(): void {
    if (this.clock.steps === 1) this.open();
    this.warn();
    this.movePointer();
    if (!this.game.input.pressAnywhere()) return;
    this.goByPress('Titolo');
  }

  private open(): void {
    this.game.sound.expect('0TITOLO.mp3');
    this.things.LOGOCARICA.create({ layer: 'GUI', x: 73, y: 234, opacity: 128 });
    this.things.CARICAMENTO.create({ x: 640, y: 588, text: this.read(SHELL.begin) });
    // Some browsers refuse only when something is written.
    this.game.store.write('PROVA', 'PROVA');
  }

  /** Who cannot save learns it before he begins. */
  private warn(): void {
    const { store } = this.game;
    if (!store.refused || store.isRefusalTold) return;
    store.isRefusalTold = true;
    const lettering = { size: 26, weight: 500 as const, align: 'center' as const, wrap: 1000 };
    this.things.CARICAMENTO.create({ x: 640, y: 646, lettering, text: this.read(SHELL.noStorage) });
  }
}
