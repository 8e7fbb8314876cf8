// npm run sound:seam   plays every loop over its seam in Chromium and listens for a jump.
import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';

const loops: Record<string, [number, number]> = JSON.parse(readFileSync('sounds/loops.json', 'utf8'));
const browser = await chromium.launch({
  executablePath: execSync('command -v chromium', { encoding: 'utf8' }).trim(),
  args: ['--autoplay-policy=no-user-gesture-required', '--no-sandbox'],
});
const page = await browser.newPage();
await page.evaluate('globalThis.__name = (f) => f'); // tsx leaves this helper in functions that travel into the page
for (const [name, [a, z]] of Object.entries(loops)) {
  const r = await page.evaluate(
    async ([data, a, z]: [string, number, number]) => {
      const rate = 48000,
        bytes = Uint8Array.from(atob(data), (c) => c.charCodeAt(0)),
        buf = await new OfflineAudioContext(2, 1, rate).decodeAudioData(bytes.buffer);
      const before = Math.min(0.5, (z - a) / 2),
        ctx = new OfflineAudioContext(2, rate * before * 2, rate),
        src = ctx.createBufferSource();
      Object.assign(src, { buffer: buf, loop: true, loopStart: a, loopEnd: z });
      src.connect(ctx.destination);
      src.start(0, z - before);
      const d = (await ctx.startRendering()).getChannelData(0),
        at = Math.round(before * rate),
        bend = (i: number) => Math.abs(d[i + 1]! - 2 * d[i]! + d[i - 1]!);
      const near = Array.from({ length: d.length - 2 }, (_, i) => bend(i + 1)),
        seam = Math.max(...near.slice(at - 4, at + 4)),
        limit = near.sort((x, y) => x - y)[Math.floor(near.length * 0.99)]!;
      return { spare: buf.duration - z, seam, limit };
    },
    [readFileSync(`public/sounds/${name}`).toString('base64'), a, z] as [string, number, number],
  );
  const ok = r.spare > 0.05 && r.seam <= r.limit + 1e-4;
  console.log(ok ? 'ok ' : 'BAD', name, `seam ${r.seam.toFixed(4)}, limit ${r.limit.toFixed(4)}`);
  if (!ok) process.exitCode = 1;
}
await browser.close();
