// Pictures of sounds for those who cannot listen now: npm run sound:picture -- out.png a.mp3 b.mp3 ...
import { rmSync } from 'node:fs';
import { run } from './render.ts';

const [out, ...files] = process.argv.slice(2),
  parts: string[] = [],
  cols = files.length > 3 ? 3 : 1,
  w = cols > 1 ? 440 : 1300,
  h = cols > 1 ? 129 : 257;
for (const [i, f] of files.entries()) {
  const wav = await run('ffmpeg', ['-v', 'error', '-i', f, '-ac', '1', '-ar', '16000', '-f', 'wav', '-']),
    a = `${out}.${i}a.png`,
    b = `${out}.${i}.png`;
  const sec = wav.length / 32000; // spectrogram without axes, 0 to 8 kHz; below it the envelope; one second = one white tick
  await run(
    'sox',
    [
      '-t',
      'wav',
      '--ignore-length',
      '-',
      '-n',
      'spectrogram',
      '-r',
      '-X',
      String(Math.min(5000, w / sec)),
      '-x',
      String(Math.max(100, w)),
      '-y',
      String(h),
      '-z',
      '80',
      '-o',
      a,
    ],
    wav,
  );
  await run('ffmpeg', [
    '-v',
    'error',
    '-y',
    '-i',
    a,
    '-i',
    f,
    '-filter_complex',
    `[0]scale=${w}:${h},format=rgb24,drawgrid=x=-1:w=${Math.round(w / sec)}:h=0:c=white@0.3[x];[1]aformat=channel_layouts=mono,showwavespic=s=${w}x80:colors=white:scale=sqrt,format=rgb24,pad=${w}:90[y];[x][y]vstack`,
    '-frames:v',
    '1',
    b,
  ]);
  parts.push(b);
  rmSync(a);
  console.log(`row ${Math.floor(i / cols) + 1}, column ${(i % cols) + 1}: ${f}, ${sec.toFixed(2)} s`);
}
const n = parts.length;
await run('ffmpeg', [
  '-v',
  'error',
  '-y',
  ...parts.flatMap((p) => ['-i', p]),
  ...(n > 1
    ? [
        '-filter_complex',
        `xstack=inputs=${n}:fill=black:layout=${parts.map((_, i) => `${(i % cols) * w}_${Math.floor(i / cols) * (h + 90)}`).join('|')}`,
      ]
    : []),
  '-frames:v',
  '1',
  out!,
]);
parts.forEach((p) => rmSync(p));
