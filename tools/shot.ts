// npm run shot -- SCENE [ROOM] [options]   writes a screenshot of any scene, as a player would see it
//   --out FILE        where to; .cache/shot.png, if it is missing
//   --size 800x360    size of the window
//   --at SECONDS      how long the game has run; the cover has gone after 4.5
//   --x NUMBER        where Tolvan's middle stands in the room
//   --press x,y       a touch there, and half a second more; may be given several times
//   --set NAME=1,...  variables of the story
//   --saved CAPITOLO1/CAPITOLISAVE25,...   what has been saved before
//   --lang it         the language
//   --wait SECONDS    time after the last press
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import type { Runner } from '../src/platform/run.ts';
import { openGame } from './browser.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', default: '.cache/shot.png' },
    size: { type: 'string', default: '1280x720' },
    at: { type: 'string', default: '5' },
    x: { type: 'string' },
    press: { type: 'string', multiple: true, default: [] },
    set: { type: 'string', default: '' },
    saved: { type: 'string', default: '' },
    lang: { type: 'string', default: 'en' },
    wait: { type: 'string', default: '0.5' },
  },
});
const [scene = 'MENU', room] = positionals;
const [width, height] = values.size.split('x').map(Number);

const { page, complaints, close } = await openGame(`?scene=${scene}&lang=${values.lang}&hold`, width, height);
await page.waitForFunction('window.runner?.game.scene', null, { timeout: 60_000 }).catch(() => {});

const order = {
  room,
  x: values.x === undefined ? undefined : Number(values.x),
  steps: Number(values.at) * 60,
  wait: Number(values.wait) * 60,
  saved: values.saved.split(',').filter(Boolean),
  story: Object.fromEntries(
    values.set
      .split(',')
      .filter(Boolean)
      .map((pair) => [pair.split('=')[0], Number(pair.split('=')[1])]),
  ),
  presses: values.press.map((place) => place.split(',').map(Number)),
};
const trouble = await page.evaluate(async (wanted) => {
  const { runner, stand } = window as unknown as { runner: Runner; stand: (...args: unknown[]) => void };
  const { game } = runner;
  if (!game.scene) return 'The scene has not started.';
  if (wanted.saved.length) {
    for (const element of wanted.saved) game.store.write(...(element.split('/') as [string, string]));
    game.goTo(game.sceneName);
    while (game.next || runner.isBusy) {
      runner.advance(1);
      await new Promise((done) => setTimeout(done, 20));
    }
  }
  runner.advance(1);
  Object.assign(game.scene, wanted.story);
  if (wanted.room || wanted.x !== undefined) stand(game.scene, wanted.room, wanted.x);
  runner.advance(wanted.steps);
  for (const [x, y] of wanted.presses) {
    game.input.touchDown(1, x, y);
    runner.advance(3);
    game.input.touchUp(1);
    runner.advance(wanted.wait);
  }
  runner.advance(1);
  return '';
}, order);
mkdirSync(dirname(values.out), { recursive: true });
await page.screenshot({ path: values.out });
await close();
for (const line of trouble ? [trouble, ...complaints] : complaints) console.error(line);
console.log(values.out);
