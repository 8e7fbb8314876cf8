// npm run shot -- SCENE [ROOM] [options]   writes a screenshot of any scene, as a player would see it
//   --out FILE        where to; .cache/shot.png, if it is missing
//   --size 800x360    size of the window
//   --lang it         the language
//   --store CAPITOLO1/CAPITOLISAVE25,...   what has been saved before
//   --set NAME=1,...  variables of the story
//   --x NUMBER        where Tolvan's middle stands in the room
//   --at SECONDS      how long the game has run; the cover has gone after 4.5
//   --press x,y       then a touch there; may be given several times
//   --wait SECONDS    how long the game runs on after each touch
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
    lang: { type: 'string', default: 'en' },
    store: { type: 'string', default: '' },
    set: { type: 'string', default: '' },
    x: { type: 'string' },
    at: { type: 'string', default: '5' },
    press: { type: 'string', multiple: true, default: [] },
    wait: { type: 'string', default: '0.5' },
  },
});
const [scene = 'CARICAMENTO', room] = positionals;
const [width, height] = values.size.split('x').map(Number);
const list = (text: string) => text.split(',').filter(Boolean);

const order = {
  room,
  x: values.x === undefined ? undefined : Number(values.x),
  saved: list(values.store).map((element) => element.split('/')),
  story: Object.fromEntries(
    list(values.set)
      .map((pair) => pair.split('='))
      .map(([name, value]) => [name, Number(value)]),
  ),
  steps: Number(values.at) * 60,
  presses: values.press.map((place) => place.split(',').map(Number)),
  wait: Number(values.wait) * 60,
};

const { page, complaints, close } = await openGame(`?scene=${scene}&lang=${values.lang}&hold`, {
  width,
  height,
});
try {
  const notice = page.locator('#notice:not([hidden])');
  await Promise.race([page.waitForFunction('window.runner'), notice.waitFor()]);
  if (await notice.count()) throw new Error((await notice.textContent()) ?? '');
  await page.evaluate(async (wanted) => {
    const { runner, stand } = window as unknown as { runner: Runner; stand(room?: string, x?: number): void };
    const { game } = runner;
    if (wanted.saved.length) {
      for (const [file, element] of wanted.saved) game.store.write(file, element);
      game.goTo(game.sceneName);
    }
    await runner.playOn(1);
    Object.assign(game.scene ?? {}, wanted.story);
    if (wanted.room || wanted.x !== undefined) stand(wanted.room, wanted.x);
    await runner.playOn(wanted.steps);
    for (const [x, y] of wanted.presses) {
      game.input.touchDown(1, x, y);
      await runner.playOn(3);
      game.input.touchUp(1);
      await runner.playOn(wanted.wait);
    }
  }, order);
  mkdirSync(dirname(values.out), { recursive: true });
  await page.screenshot({ path: values.out });
  console.log(values.out);
} catch (error) {
  complaints.splice(0, Number.POSITIVE_INFINITY, (error as Error).message.split('\n')[0]);
}
await close();
for (const complaint of complaints) console.error(complaint);
process.exitCode = complaints.length ? 1 : 0;
