/*
 * Plays the built game in a real browser and judges it from outside: by the scene name on the
 * body, the visible notice, the brightness of screenshots and counters planted in the page. One
 * preview server and one browser serve all tests, while each test has a context of its own, kept
 * in a shared variable so that afterEach can close it. What has to be replaced or blocked before
 * the game's scripts run goes into `prepare`, which openPhone awaits before it loads the page.
 */
import { existsSync } from 'node:fs';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import sharp from 'sharp';
import { type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { listenTo, openBrowser } from '../../tools/browser.ts';

/**
 * The view of 1280 x 720 is shown at half its size here, 640 wide, with 80 left over on each side.
 * A place (1130, 652) of the view is therefore tapped at (80 + 565, 326) = (645, 326).
 */
const PHONE = { width: 800, height: 360 };

let server: PreviewServer;
let browser: Browser;
let context: BrowserContext;
let address = '';

beforeAll(async () => {
  // The preview serves what lies in dist and builds nothing itself, so without this check the
  // tests would only run into their time limits.
  if (!existsSync('dist')) throw new Error('The game is not built yet: npm run build');
  // Port 0 lets the system choose a free one, which is why the address is read back from the
  // server afterwards.
  server = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
  address = server.resolvedUrls?.local[0] ?? '';
  browser = await openBrowser();
}, 60_000);

afterEach(() => context?.close());

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** Opens the built game on a phone. `prepare` comes before the page. */
async function openPhone(path = '', prepare: (page: Page) => Promise<unknown> = async () => {}) {
  context = await browser.newContext({ viewport: PHONE, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  // Listening begins before the page loads, so that complaints from its very first scripts are
  // caught too.
  const complaints = listenTo(page);
  await prepare(page);
  await page.goto(address + path);
  return { page, complaints, notice: page.locator('#notice:not([hidden])') };
}

/** The page names the running scene. */
const sceneIs = (page: Page, name: string) => page.locator(`body[data-scene="${name}"]`).waitFor();

/** Writes down what is sent to the loudspeaker. */
function hearSounds(): void {
  const heard: object[] = [];
  // The real method is kept and called at the end, so the sounds still play while they are written
  // down.
  const start = AudioBufferSourceNode.prototype.start;
  AudioBufferSourceNode.prototype.start = function (...when) {
    // The highest sample of the first channel. A source without a buffer counts as 0, and so as
    // silent.
    const loudest = this.buffer?.getChannelData(0).reduce((most, value) => Math.max(most, value), 0) ?? 0;
    const { loop, context } = this;
    heard.push({
      loops: loop,
      isSilent: loudest < 0.05,
      // What is sent while the loudspeaker wakes up begins with it.
      get context() {
        return context.state;
      },
    });
    start.apply(this, when);
  };
  // The tests fetch the list with evaluate, which reads the getter at that moment. An entry made
  // while the context was suspended says "running" once it has woken up.
  Object.assign(window, { heard });
}

/** Shows as few pictures a second as a slow phone: several steps go by between two of them. */
function drawSlowly(): void {
  // A wait of 120 ms leaves about eight pictures a second.
  window.requestAnimationFrame = (draw) => window.setTimeout(() => draw(performance.now()), 120);
}

/** 0 is a black screen. */
async function brightness(page: Page): Promise<number> {
  const { channels } = await sharp(await page.screenshot()).stats();
  // The brightest of the channels counts, so a picture in a single strong colour is not taken for
  // black.
  return Math.max(...channels.map(({ mean }) => mean));
}

/** The brightness of a picture that has faded in, however slow the machine is. */
async function whenShown(page: Page): Promise<number> {
  let last = 0;
  for (;;) {
    const now = await brightness(page);
    // Two looks, 300 ms apart, must nearly agree. With 0, 35, 60 and 60.4 the last one is
    // returned. The first look cannot pass, since it is compared with 0. A screen that stays black
    // keeps the loop going until the test runs out of time.
    if (now > 20 && Math.abs(now - last) < 1) return now;
    last = now;
    await page.waitForTimeout(300);
  }
}

test('touches lead over the title, with music, into the menu', async () => {
  const { page, complaints } = await openPhone('', (page) => page.addInitScript(hearSounds));
  await sceneIs(page, 'CARICAMENTO');
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'Titolo');
  await whenShown(page);
  const music = { loops: true, isSilent: false, context: 'running' };
  // The whole list is compared, so a second sound or a second start of the music would fail here.
  // It is asked for repeatedly because the music has to be loaded and decoded first.
  await expect.poll(() => page.evaluate('heard'), { timeout: 20_000 }).toEqual([music]);
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'MENU');
  expect(complaints).toEqual([]);
});

test('the first click of a new player is heard, however slow the phone and its connection', async () => {
  const { page } = await openPhone('', async (page) => {
    await page.addInitScript(drawSlowly);
    await page.addInitScript(hearSounds);
    // The sound of the click is held back for a second, to put a slow connection on top of the
    // slow pictures.
    await page.route('**/sounds/0MENUCLICK.mp3', async (route) => {
      await new Promise((done) => setTimeout(done, 1000));
      await route.continue();
    });
  });
  await sceneIs(page, 'CARICAMENTO');
  await page.waitForResponse('**/sounds/0MENUCLICK.mp3');
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'Titolo');
  await whenShown(page);
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'MENU');
  await whenShown(page);
  // The leaf that turns the page.
  await page.touchscreen.tap(80 + 1210 / 2, 250 / 2);
  const effect = { loops: false, isSilent: false, context: 'running' };
  // The music loops and is left out, so only the clicks are counted, whether or not the music has
  // already begun.
  const effects = () => page.evaluate('heard.filter(({ loops }) => !loops)');
  // The press on the title, and this one.
  await expect.poll(effects, { timeout: 5000 }).toEqual([effect, effect]);
});

/** Counts what the page asks of the phone. */
function countWishes(): void {
  // Both requests are replaced by ones that succeed at once. The test thus depends on how often
  // the game asks, and not on what the browser would grant.
  const wishes = { fullScreen: 0, light: 0 };
  Element.prototype.requestFullscreen = async () => void wishes.fullScreen++;
  navigator.wakeLock.request = async () => {
    wishes.light++;
    return {} as WakeLockSentinel;
  };
  Object.assign(window, { wishes });
}

test('a press that leads on fills the screen, which stays lit also after the page was hidden', async () => {
  const { page } = await openPhone('', (page) => page.addInitScript(countWishes));
  await sceneIs(page, 'CARICAMENTO');
  await page.touchscreen.tap(400, 180);
  await expect.poll(() => page.evaluate('wishes')).toEqual({ fullScreen: 1, light: 1 });
  // The page is visible all the while; the event alone has to make the game ask for the light
  // again. Full screen stays at one request, since no new press came.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  expect(await page.evaluate('wishes')).toEqual({ fullScreen: 1, light: 2 });
});

test('a phone held upright is asked to turn, and the game waits', async () => {
  const { page } = await openPhone('?scene=Titolo');
  await sceneIs(page, 'Titolo');
  await page.setViewportSize({ width: 360, height: 800 });
  const request = page.getByText('Turn your phone');
  await request.waitFor();
  await page.touchscreen.tap(180, 400);
  await page.setViewportSize(PHONE);
  await request.waitFor({ state: 'hidden' });
  // The touch on the request was none on the title.
  await page.waitForTimeout(2800);
  // A tap on the title leads to MENU, so a scene that is still Titolo after the pause shows that
  // the tap went no further than the request. The brightness below makes sure that it is not
  // fading out either.
  expect(await page.locator('body').getAttribute('data-scene')).toBe('Titolo');
  expect(await brightness(page)).toBeGreaterThan(20);
});

test('the picture comes back after the graphics card has forgotten it', async () => {
  const { page, complaints } = await openPhone('?scene=Titolo');
  await sceneIs(page, 'Titolo');
  const before = await whenShown(page);
  await page.evaluate(async () => {
    // Asking a canvas again for the same kind of context gives back the one that is already in
    // use, so this is the context the game draws with.
    const gl = document.querySelector('canvas')?.getContext('webgl2');
    const card = gl?.getExtension('WEBGL_lose_context');
    card?.loseContext();
    // The loss is reported to the page by an event, and the context can only be restored after
    // that. The pause leaves time for it.
    await new Promise((done) => setTimeout(done, 500));
    card?.restoreContext();
  });
  // The distance counts in both directions: a picture that comes back too bright is as wrong as
  // one that stays dark.
  const gap = async () => Math.abs((await brightness(page)) - before);
  await expect.poll(gap, { timeout: 20_000 }).toBeLessThan(3);
  expect(complaints).toEqual([]);
});

test('a picture that does not arrive is asked for again after a press', async () => {
  const { page, notice } = await openPhone('', (page) =>
    page.route('**/title-0.webp', (route) => route.abort()),
  );
  await notice.getByText("didn't load").waitFor();
  // The block has to go before the tap, or the new attempt would fail like the first.
  await page.unroute('**/title-0.webp');
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'CARICAMENTO');
  // The locator only finds a notice that is not hidden, so 0 means that it has gone from the
  // screen.
  expect(await notice.count()).toBe(0);
});

test('a game that does not arrive says so, and comes after a press', async () => {
  // The built script carries a changing part in its name, which the pattern leaves open.
  const script = /assets\/index-.*\.js/;
  const { page, notice } = await openPhone('', (page) => page.route(script, (route) => route.abort()));
  await notice.getByText("didn't load").waitFor();
  await page.unroute(script);
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'CARICAMENTO');
});

test('music that does not arrive stops nobody', async () => {
  const { page } = await openPhone('', (page) => page.route('**/sounds/*', (route) => route.abort()));
  await sceneIs(page, 'CARICAMENTO');
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'Titolo');
  await whenShown(page);
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'MENU');
});

// The name "constructor" is there because plain objects inherit a property of that name: a lookup
// that did not ask for the object's own names would find something, and take it for a scene.
test.each([
  { what: 'an unknown scene', path: '?scene=NOWHERE', answer: 'CHAPTER1' },
  { what: 'a scene with an odd name', path: '?scene=constructor', answer: 'CHAPTER1' },
  { what: 'an unknown room', path: '?scene=CHAPTER1&room=NOWHERE', answer: 'RIPOSTIGLIO' },
  {
    what: 'a browser that cannot draw',
    prepare: () => {
      HTMLCanvasElement.prototype.getContext = () => null;
    },
    answer: 'WebGL',
  },
])('$what gets a plain answer', async ({ path, prepare, answer }) => {
  // The function is sent to the page as source text and runs there, so it can use nothing from
  // this file. The rows without one change nothing.
  const { notice } = await openPhone(path, async (page) => prepare && page.addInitScript(prepare));
  expect(await notice.textContent()).toContain(answer);
});

test('the game can be left and begun again', async () => {
  const { page, notice } = await openPhone('?scene=MENU');
  await sceneIs(page, 'MENU');
  await whenShown(page);
  // The button in the lower right corner.
  await page.touchscreen.tap(80 + 1130 / 2, 652 / 2);
  await notice.getByText('See you soon').waitFor();
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'CARICAMENTO');
});

test('a click counts, even if the other mouse button goes down before it ends', async () => {
  // A desktop window of exactly the size of the view, so the mouse uses its coordinates unchanged.
  // The context goes into the shared variable for afterEach to close.
  context = await browser.newContext({ viewport: { width: 1280, height: 720 } });
  const page = await context.newPage();
  await page.goto(`${address}?scene=MENU`);
  await sceneIs(page, 'MENU');
  await whenShown(page);
  await page.mouse.move(1130, 652);
  await page.mouse.down();
  // While one button is held, pressing another sends a pointermove instead of a pointerdown, and
  // letting go of the first sends a pointermove too, since one is still down. A game that waited
  // for pointerup alone would miss this click.
  await page.mouse.down({ button: 'right' });
  await page.mouse.up();
  await page.getByText('See you soon').waitFor();
});

test('the installed game starts without a connection', async () => {
  const { page, complaints } = await openPhone();
  // The promise resolves once a service worker is active. Going offline before that would leave
  // nobody to answer the second visit.
  await page.evaluate(() => navigator.serviceWorker.ready);
  await context.setOffline(true);
  await page.goto(`${address}?scene=CHAPTER1`);
  await sceneIs(page, 'CHAPTER1');
  expect(complaints).toEqual([]);
});
