// Starts the game in a real browser, for screenshots, measurements and tests.
import { execFileSync } from 'node:child_process';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { createServer } from 'vite';

const DRAWS_WITHOUT_CARD = [
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--disable-background-networking',
];

const findChromium = (): string =>
  execFileSync(
    'sh',
    ['-c', 'command -v chromium || command -v chromium-browser || command -v google-chrome'],
    {
      encoding: 'utf8',
    },
  ).trim();

const options = () => ({ executablePath: findChromium(), args: DRAWS_WITHOUT_CARD });

export const openBrowser = (): Promise<Browser> => chromium.launch(options());

/** A browser that remembers in this folder what pages have kept. */
export const openBrowserWith = (folder: string): Promise<BrowserContext> =>
  chromium.launchPersistentContext(folder, options());

export interface GamePage {
  page: Page;
  /** What the page has complained about. */
  complaints: string[];
  close(): Promise<void>;
}

interface Window {
  width?: number;
  height?: number;
  /** A phone: it is touched and has no mouse. */
  isPhone?: boolean;
}

/** Starts the development server. */
export async function serveGame(): Promise<{ address: string; close(): Promise<void> }> {
  // Files that change meanwhile must not load the page anew.
  const still = { hmr: false, watch: null };
  const server = await createServer({ logLevel: 'error', server: { port: 0, host: '127.0.0.1', ...still } });
  await server.listen();
  return { address: server.resolvedUrls?.local[0] ?? '', close: () => server.close() };
}

/** Opens an address of the development server. */
export async function openGame(
  address: string,
  { width = 1280, height = 720, isPhone = false }: Window = {},
): Promise<GamePage> {
  const server = await serveGame();
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width, height }, hasTouch: isPhone, isMobile: isPhone });
  const complaints = listenTo(page);
  await page.goto(`${server.address}${address}`);
  const close = async () => {
    await browser.close();
    await server.close();
  };
  return { page, complaints, close };
}

/** Collects the errors of a page. */
export function listenTo(page: Page): string[] {
  const complaints: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(message.text());
  });
  page.on('pageerror', (error) => complaints.push(error.stack ?? error.message));
  return complaints;
}
