// npm run bench   measures what a player feels: speed, size, start and memory. Compare figures of one run only.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { preview } from 'vite';
import type { Gallery } from '../src/platform/gallery.ts';
import type { Runner } from '../src/platform/run.ts';
import { SCENES } from '../src/shell/scenes.ts';
import { play } from '../test/player.ts';
import { openBrowser, openGame } from './browser.ts';

const MEGABYTE = 2 ** 20;
const SHELL_SCENES = ['CARICAMENTO', 'Titolo', 'MENU', 'INTRO', 'FINALE', 'CREDITI'] as const;
const rows: Record<string, { figure: string; aim: string }> = {};
const tell = (what: string, figure: string, aim = '') => {
  rows[what] = { figure, aim };
};

/** The hall with 300 things, as many as the fullest room will have. */
function measureRules(): void {
  const [things, minutes] = [300, 10];
  const me = play('CHAPTER1');
  me.wait(5);
  const { PLAFO } = me.scene.things;
  for (let i = me.scene.everything.size; i < things; i++) PLAFO.create({ x: i * 10 });
  const before = performance.now();
  me.wait(minutes * 60);
  const seconds = (performance.now() - before) / 1000;
  tell(
    `play without a screen, ${things} things`,
    `${Math.round((minutes * 60) / seconds)} x real time`,
    '100 x',
  );
}

/** What a static host sends for it. */
const sizeOf = (file: string): number =>
  /\.(js|css|html|json)$/.test(file) ? gzipSync(readFileSync(file)).length : statSync(file).size;

/** Starts the built game like a new player, who has nothing of it yet. */
async function measureStart(): Promise<void> {
  const server = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
  const browser = await openBrowser();
  const page = await browser.newPage();
  let bytes = 0;
  page.on('requestfinished', (request) => {
    const { pathname } = new URL(request.url());
    // The first picture waits for no music.
    if (!pathname.startsWith('/sounds/'))
      bytes += sizeOf(`dist${pathname === '/' ? '/index.html' : decodeURIComponent(pathname)}`);
  });
  await page.goto(server.resolvedUrls?.local[0] ?? '');
  await page.locator('body[data-scene="CARICAMENTO"]').waitFor();
  const start = await page.evaluate(() => performance.now());
  // The title shows what the loading screen has brought. The menu arrives behind it.
  tell('start to first picture', `${Math.round(start)} ms`);
  tell('sent before the title shows', `${(bytes / MEGABYTE).toFixed(2)} MB`, '1.5 MB');
  await browser.close();
  await server.close();

  const names = readdirSync('dist', { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => `${parentPath}/${name}`);
  const sum = (files: string[]) => files.reduce((total, file) => total + sizeOf(file), 0);
  const shell = new Set(
    SHELL_SCENES.flatMap((scene) => SCENES[scene].areas).filter((area) => area !== 'title'),
  );
  const rest = names.filter((file) => shell.has(file.match(/pictures\/(.+?)(-\d+)?\.\w+$/)?.[1] as never));
  tell('the whole shell, without music', `${((bytes + sum(rest)) / MEGABYTE).toFixed(2)} MB`);
  tell('everything, kept for play without a connection', `${(sum(names) / MEGABYTE).toFixed(2)} MB`);
}

/** What a second of the scene costs while its player stands and looks: steps and pictures, without the card's work. */
async function measureScene(scene: string): Promise<void> {
  const { page, close } = await openGame(`?scene=${scene}&hold`, { width: 320, height: 180 });
  await page.waitForFunction('window.runner');
  const { script, memory } = await page.evaluate(async () => {
    const { runner, gallery } = window as unknown as { runner: Runner; gallery: Gallery };
    await runner.playOn(300);
    const [runs, pictures] = [60, 10];
    const spent: number[] = [];
    for (let run = 0; run < runs; run++) {
      const before = performance.now();
      for (let picture = 0; picture < pictures; picture++) runner.advance(1);
      spent.push(performance.now() - before);
      // The graphics card gets some of the time that it has in play.
      await new Promise(requestAnimationFrame);
    }
    // Whatever else runs on the machine has disturbed the best runs least.
    const best = spent.sort((a, b) => a - b)[runs / 5];
    return { script: (best / pictures) * 60, memory: gallery.megabytes };
  });
  tell(`${scene}: script for a second of play`, `${script.toFixed(1)} ms`, '25 ms');
  tell(`${scene}: decoded pictures`, `${memory.toFixed(0)} MB`, '128 MB');
  await close();
}

measureRules();
for (const scene of Object.keys(SCENES)) await measureScene(scene);
// The server of the built game comes last: after it this process counts as production.
await measureStart();
console.table(rows);
