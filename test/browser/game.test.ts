import type { Browser, Page } from 'playwright-core';
import { type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../tools/browser.ts';

let server: PreviewServer;
let browser: Browser;
let address = '';

beforeAll(async () => {
  server = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
  address = server.resolvedUrls?.local[0] ?? '';
  browser = await openBrowser();
}, 60_000);

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

async function openPhone(path = ''): Promise<{ page: Page; complaints: string[] }> {
  const context = await browser.newContext({
    viewport: { width: 800, height: 360 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const complaints: string[] = [];
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
  page.on('pageerror', (error) => complaints.push(error.message));
  await page.goto(address + path);
  return { page, complaints };
}

/** The page names the running scene. */
const sceneIs = (page: Page, name: string) =>
  page.waitForFunction((wanted) => document.body.dataset.scene === wanted, name, { timeout: 45_000 });

test('the built game starts, and touches lead over the title into the menu', async () => {
  const { page, complaints } = await openPhone();
  await sceneIs(page, 'CARICAMENTO');
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'Titolo');
  await page.waitForTimeout(2000);
  await page.touchscreen.tap(400, 180);
  await sceneIs(page, 'MENU');
  expect(complaints).toEqual([]);
});

test('an unknown scene is answered with the names of those that exist', async () => {
  const { page } = await openPhone('?scene=NOWHERE');
  const notice = page.locator('#notice');
  await notice.waitFor();
  expect(await notice.textContent()).toContain('CHAPTER1');
});
