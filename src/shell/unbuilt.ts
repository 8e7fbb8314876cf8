import type { Line } from '../content/line.ts';
import { GameScene } from '../framework/game-scene.ts';

const NOT_YET: Line = {
  en: 'This chapter is still being written. Press to go back to the menu.',
  it: 'Questo capitolo è ancora in lavorazione. Premi per tornare al menu.',
};

/** Stands for a chapter that is not there yet, and leads back to the menu. */
export class Unbuilt extends GameScene {
  override rules(): void {
    const { ADDIO } = this.things;
    if (this.clock.steps === 1) ADDIO.create({ x: 640, y: 330, text: this.read(NOT_YET) });
    this.movePointer();
    if (this.game.input.pressAnywhere()) this.game.goTo('MENU');
  }
}
