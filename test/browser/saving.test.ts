/*
 * Checks that progress outlives the page, the browser and a rival page, and that the game owns up
 * when it cannot save. The tests reach into the running game through window.runner, by functions
 * that are sent to the page and know only the arguments handed over with them. Where the
 * announcement matters, takeCoin lets the game run and returns the text of the notice; where only
 * the stored result matters, finish and has speak to the store directly.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Play } from '../../src/framework/play.ts';
import type { Runner } from '../../src/platform/run.ts';
import { openBrowser, openBrowserWith, serveGame } from '../../tools/browser.ts';

let server: Awaited<ReturnType<typeof serveGame>>;
let browser: Browser;

beforeAll(async () => {
  server = await serveGame();
  browser = await openBrowser();
}, 60_000);

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** A scene that is there at once. */
const LIGHT = 'CARICAMENTO';

const play = async (page: Page, scene = 'CHAPTER1'): Promise<Page> => {
  await page.goto(`${server.address}?scene=${scene}&lang=en&hold`);
  await isReady(page);
  return page;
};

// Pages in the background draw nothing, so nobody waits for their pictures.
const isReady = (page: Page) =>
  page.waitForFunction('window.runner?.game.scene', undefined, { polling: 100 });

/** Finishes a chapter, and waits until that is safe. */
const finish = (page: Page, chapter: number) =>
  page.evaluate(async (file) => {
    // The function runs inside the page, where the types of this file mean nothing, so window has
    // to be told that it has a runner.
    const { store } = (window as unknown as { runner: Runner }).runner.game;
    store.write(file, 'CAPITOLI');
    // Writing returns before the data is secured, so the store is asked every 10 ms. Only the time
    // limit of the test ends this if it stays unsafe.
    while (!store.isSafe) await new Promise((next) => setTimeout(next, 10));
  }, `CAPITOLO${chapter}`);

const has = (page: Page, ...element: [file: string, element: string]) =>
  page.evaluate((wanted) => {
    const { runner } = window as unknown as { runner: Runner };
    return runner.game.store.has(...wanted);
  }, element);

/** Lays the chapter's coin at his feet, lets him take it, and tells what the notice says then. */
const takeCoin = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const { runner } = window as unknown as { runner: Runner };
    runner.advance(1);
    const { things, avatar } = runner.game.scene as unknown as Play;
    things.DKCOIN.create({ x: avatar.middle[0], y: avatar.middle[1] });
    // Gives up after 30 seconds with an empty text, which fits none of the expected notices.
    for (const start = performance.now(); performance.now() < start + 30_000; ) {
      runner.advance(1);
      const notice = things.TXTSAVE.first;
      if (notice?.visible) return notice.text;
      // The pause hands the page back to the browser between steps. Without it the loop would hold
      // the thread, and no answer from the storage could come in.
      await new Promise((next) => setTimeout(next, 10));
    }
    return '';
  });

/** Kills the browser at once, as a phone does that runs out of power. */
async function kill(context: BrowserContext): Promise<void> {
  const tools = await context.browser()?.newBrowserCDPSession();
  const processes = (await tools?.send('SystemInfo.getProcessInfo'))?.processInfo ?? [];
  // The listener is set before the first signal, since the context may close while the signals are
  // still being sent.
  const isGone = new Promise((gone) => context.once('close', gone));
  // SIGKILL cannot be caught, so no process gets the chance to write down what it still holds in
  // memory.
  for (const { id } of processes) process.kill(id, 'SIGKILL');
  await isGone;
}

test('what is announced as saved is there after the browser was killed', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tolvan-'));
  // The profile lies in a folder of its own, and the second browser opens the same one. Only what
  // reached the disk can be found there.
  const before = await openBrowserWith(folder);
  expect(await takeCoin(await play(await before.newPage()))).toBe('PROGRESS SAVED');
  await kill(before);
  const after = await openBrowserWith(folder);
  expect(await has(await play(await after.newPage(), LIGHT), 'CAPITOLO1', 'DKCOIN')).toBe(true);
  await after.close();
  rmSync(folder, { recursive: true });
  // Two browsers one after the other, the first with cold pages.
}, 180_000);

test('two open pages never undo each other', async () => {
  // Both pages belong to one context and therefore share their storage, like two tabs of one
  // player.
  const context = await browser.newContext();
  const [one, other] = [
    await play(await context.newPage(), LIGHT),
    await play(await context.newPage(), LIGHT),
  ];
  await finish(one, 1);
  // The other page was not loaded again, so it must hear of the change while it runs. Only then
  // does it save something itself, which must not wipe out the first chapter.
  await expect.poll(() => has(other, 'CAPITOLO1', 'CAPITOLI')).toBe(true);
  await finish(other, 2);
  // After loading anew, the answers come from the storage and no longer from what the page
  // remembered.
  await other.reload();
  await isReady(other);
  expect(await has(other, 'CAPITOLO1', 'CAPITOLI')).toBe(true);
  expect(await has(other, 'CAPITOLO2', 'CAPITOLI')).toBe(true);
  await context.close();
});

test('a full store announces nothing as saved, and says so', async () => {
  const page = await browser.newPage();
  const tools = await page.context().newCDPSession(page);
  await play(page);
  // The limit of one byte comes after the page has started, so it is the saving of the coin that
  // fails and not the start.
  await tools.send('Storage.overrideQuotaForOrigin', {
    origin: new URL(server.address).origin,
    quotaSize: 1,
  });
  expect(await takeCoin(page)).toContain('stopped saving');
  await page.close();
});

test('saves of earlier versions of the game are taken over', async () => {
  const page = await browser.newPage();
  // The old saves are laid down before the game's scripts run. The second is cut off in the
  // middle, and must not keep the first from being taken over.
  await page.addInitScript(() => {
    localStorage.setItem('tolvan/CAPITOLO1', '{"CAPITOLI":1,"DKCOIN":1}');
    localStorage.setItem('tolvan/CAPITOLO2', '{"CAPITOLISA');
  });
  await play(page, LIGHT);
  expect([await has(page, 'CAPITOLO1', 'CAPITOLI'), await has(page, 'CAPITOLO1', 'DKCOIN')]).toEqual([
    true,
    true,
  ]);
  await page.close();
});

test.each([
  { what: 'denies its storage', open: () => Promise.reject(new Error()) },
  { what: 'never answers', open: () => new EventTarget() },
])('the game starts in a browser that $what', async ({ open }) => {
  const page = await browser.newPage();
  // Each function is pasted in as source text, so it may only use what the page has itself. The
  // first gives a rejected promise, the second an object on which neither success nor error is
  // ever reported.
  await page.addInitScript(`IDBFactory.prototype.open = ${open}`);
  await play(page);
  expect(await takeCoin(page)).toContain('stopped saving');
  await page.close();
});
