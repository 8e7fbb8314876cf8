// Plays every loop over its seam in a browser, as the game does, and listens for a jump: npm run sound:seam
import { readFileSync } from 'node:fs';
import { openBrowser } from '../../tools/browser.ts';

const table: Record<string, { loop?: [number, number] }> = JSON.parse(
  readFileSync('src/content/sounds.json', 'utf8'),
);

/** Runs in the page: how sharply the wave bends at the seam, and how sharply it bends anywhere near. */
async function listen([data, start, end]: [string, number, number]) {
  const rate = 48000;
  const bytes = Uint8Array.from(atob(data), (letter) => letter.charCodeAt(0));
  const buffer = await new OfflineAudioContext(2, 1, rate).decodeAudioData(bytes.buffer);
  const before = Math.min(0.5, (end - start) / 2);
  const context = new OfflineAudioContext(2, rate * before * 2, rate);
  const source = new AudioBufferSourceNode(context, { buffer, loop: true, loopStart: start, loopEnd: end });
  source.connect(context.destination);
  source.start(0, end - before);
  const wave = (await context.startRendering()).getChannelData(0);
  const bends = [...wave.slice(1, -1)].map((value, i) => Math.abs(wave[i + 2] - 2 * value + wave[i]));
  const seam = Math.round(before * rate) - 1;
  const sharpest = Math.max(...bends.slice(seam - 4, seam + 4));
  const usual = bends.sort((a, b) => a - b)[Math.floor(bends.length * 0.99)];
  return { spare: buffer.duration - end, sharpest, usual };
}

const browser = await openBrowser();
const page = await browser.newPage();
// The tool that runs this file leaves a call of this helper in functions that travel into the page.
await page.evaluate('globalThis.__name = (value) => value');
for (const [name, { loop }] of Object.entries(table)) {
  if (!loop) continue;
  const data = readFileSync(`public/sounds/${name}`).toString('base64');
  const { spare, sharpest, usual } = await page.evaluate(listen, [data, ...loop] as [string, number, number]);
  const isSmooth = spare > 0.05 && sharpest <= 2 * usual + 1e-4;
  console.log(isSmooth ? 'ok ' : 'BAD', name, `seam ${sharpest.toFixed(4)}, usual ${usual.toFixed(4)}`);
  if (!isSmooth) process.exitCode = 1;
}
await browser.close();
