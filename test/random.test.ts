import { expect, test } from 'vitest';
import { Random } from '../src/engine/random.ts';
import { Play } from '../src/framework/play.ts';
import { type Button, play, STARTS } from './player.ts';

const BUTTONS: Button[] = ['left', 'right', 'run', 'jump', 'act'];
const MINUTES = 12;
/** Cut-scenes, fades and the game-over card are over after this time. */
const PATIENCE = 30;

/**
 * Somebody who presses anything. He must never meet an error, never fall out of a room, and never stand there
 * without a way to act.
 */
function pressAnything(scene: string, saved: string[], seed: number): string | undefined {
  const me = play(scene, { saved, seed });
  const random = new Random(seed);
  let idle = 0;
  for (let round = 0; round < MINUTES * 60; round++) {
    const button = random.pick(BUTTONS);
    if (random.share() < 0.6) me.hold(button);
    else me.release(button);
    if (random.share() < 0.25) me.press(random.between(0, 1280), random.between(0, 720));
    const time = random.between(0.1, 1.9);
    me.wait(time);
    const { scene: running } = me.game;
    if (!(running instanceof Play) || me.game.sceneName !== scene) {
      // He has left over the menu or finished the chapter: back in.
      me.game.next = undefined;
      me.game.goTo(scene);
      me.step();
      continue;
    }
    const [x, y] = running.avatar.middle;
    if (!Number.isFinite(x + y) || Math.abs(y) > 20_000)
      return `He fell out of ${running.STANZA} (seed ${seed}).`;
    const canAct =
      running.things.PULSANTEAZIONE.exists || running.DOVESEI !== 0 || running.things.TUTBUTTON.exists;
    idle = canAct ? 0 : idle + time;
    if (idle > PATIENCE) return `Nothing to press in ${running.STANZA} (seed ${seed}).`;
  }
  return undefined;
}

test.each(STARTS)('whoever presses anything gets on in $scene $saved', ({ scene, saved }) => {
  for (const seed of [1, 2]) expect(pressAnything(scene, saved, seed)).toBeUndefined();
});
