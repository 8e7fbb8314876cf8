// npm run bench   measures what a player feels: speed, size, start and memory. Compare figures of one run only.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Gallery } from '../src/platform/gallery.ts';
import type { Runner } from '../src/platform/run.ts';
import { play } from '../test/player.ts';
import { openGame } from './browser.ts';

const rows: [what: string, figure: string, aim: string][] = [];
const STEPS = 36_000;

/** A room with 300 things, as many as the fullest one will have. */
function measureSteps(): void {
  const me = play('CHAPTER1');
  me.wait(5);
  for (let i = 0; i < 260; i++) me.scene.things.PLAFO.create({ x: i * 10, y: 0 });
  const before = performance.now();
  me.step(STEPS);
  const seconds = (performance.now() - before) / 1000;
  rows.push([
    'play without a screen, 300 things',
    `${Math.round(STEPS / 60 / seconds)} x real time`,
    '100 x',
  ]);
}

const sizeOf = (file: string): number =>
  /\.(js|css|html|json)$/.test(file) ? gzipSync(readFileSync(file)).length : statSync(file).size;

const filesIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`);

const megabytes = (bytes: number): string => `${(bytes / 2 ** 20).toFixed(2)} MB`;

function measureSize(): void {
  const files = filesIn('dist');
  const sum = (wanted: RegExp) =>
    files.filter((file) => wanted.test(file)).reduce((total, file) => total + sizeOf(file), 0);
  const program = sum(
    /index\.html|assets\/(index|WebGL|RenderTarget|browserAll|init|Filter|get).*\.js|\.css|\.woff2/,
  );
  rows.push(['before the title shows', megabytes(program + sum(/pictures\/title/)), '1.5 MB']);
  rows.push([
    'the whole shell',
    megabytes(program + sum(/pictures\/(title|menu|story|credits|interface|pause)/)),
    '',
  ]);
  rows.push(['everything', megabytes(sum(/./)), '']);
}

async function measureBrowser(): Promise<void> {
  for (const scene of ['Titolo', 'MENU', 'TUTORIAL', 'CHAPTER1', 'CHAPTER2']) {
    const { page, close } = await openGame(`?scene=${scene}`);
    await page.waitForFunction('document.body.dataset.scene');
    const figures = await page.evaluate(async () => {
      const { runner, gallery } = window as unknown as { runner: Runner; gallery: Gallery };
      const start = Math.round(performance.now());
      runner.isHeld = true;
      runner.advance(400);
      const before = performance.now();
      for (let step = 0; step < 300; step++) runner.game.step();
      const rules = (performance.now() - before) / 5;
      return { start, rules, memory: gallery.megabytes };
    });
    rows.push([`${scene}: rules for a second of play`, `${figures.rules.toFixed(1)} ms`, '60 ms']);
    rows.push([`${scene}: decoded pictures`, `${figures.memory.toFixed(0)} MB`, '128 MB']);
    if (scene === 'Titolo') rows.push(['start to first picture', `${figures.start} ms`, '']);
    await close();
  }
}

measureSteps();
measureSize();
await measureBrowser();
console.table(Object.fromEntries(rows.map(([what, figure, aim]) => [what, { figure, aim }])));
