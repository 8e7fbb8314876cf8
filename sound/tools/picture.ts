// Sounds to look at: for each a spectrogram (0 to 8 kHz, a line every second) above its envelope.
// npm run sound:picture -- out.png public/sounds/0JUMP.mp3 ...
import sharp from 'sharp';
import { run } from './tool.ts';

const RATE = 16000;
const ENVELOPE = 80;
const GAP = 10;

const [out, ...files] = process.argv.slice(2);
const columns = files.length > 3 ? 3 : 1;
const [width, height] = columns > 1 ? [440, 129] : [1300, 257];

async function draw(file: string): Promise<Buffer> {
  const wave = await run('ffmpeg', [
    '-v',
    'error',
    '-i',
    file,
    '-ac',
    '1',
    '-ar',
    String(RATE),
    '-f',
    'wav',
    '-',
  ]);
  // The samples are 16-bit mono, so 32000 bytes make one second. The short WAV header is counted
  // too, which shifts the result by only a few milliseconds.
  const seconds = wave.length / 2 / RATE;
  // X is in pixels per second: a sound of 2 s in a width of 1300 gets 650. Sounds too short to
  // fill the width within 5000 are stretched by the resize below.
  const size = `-r -X ${Math.min(5000, width / seconds)} -x ${width} -y ${height} -z 80 -o -`;
  // ffmpeg writes to a pipe and cannot go back to enter the length in the WAV header, so sox has
  // to read until the data ends.
  const spectrum = await run(
    'sox',
    ['-t', 'wav', '--ignore-length', '-', '-n', 'spectrogram', ...size.split(' ')],
    wave,
  );
  const wide = await sharp(spectrum).resize(width, height, { fit: 'fill' }).png().toBuffer();
  const shape = `aformat=channel_layouts=mono,showwavespic=s=${width}x${ENVELOPE}:colors=white:scale=sqrt`;
  const envelope = await run('ffmpeg', [
    ...['-v', 'error', '-i', file, '-filter_complex', shape],
    ...['-frames:v', '1', '-f', 'image2pipe', '-c:v', 'png', '-'],
  ]);
  // One x for each full second: 2.5 s in a width of 1300 gives lines at 520 and 1040. This fits
  // only because the spectrogram was brought to exactly this width.
  const lines = Array.from({ length: Math.floor(seconds) }, (_, i) => ((i + 1) * width) / seconds);
  const grid = `<svg width="${width}" height="${height}"><path stroke="#fff" stroke-opacity=".3" d="${lines
    .map((x) => `M${x} 0V${height}`)
    .join('')}"/></svg>`;
  return sharp({ create: { width, height: height + ENVELOPE + GAP, channels: 3, background: '#000' } })
    .composite([
      { input: wide, left: 0, top: 0 },
      { input: Buffer.from(grid), left: 0, top: 0 },
      { input: envelope, left: 0, top: height },
    ])
    .png()
    .toBuffer();
}

/**
 * Promise.all keeps the order of the files, so picture i belongs to files[i] below.
 */
const pictures = await Promise.all(files.map(draw));
const places = pictures.map((input, i) => {
  const [row, column] = [Math.floor(i / columns), i % columns];
  console.log(`row ${row + 1}, column ${column + 1}: ${files[i]}`);
  return { input, left: column * width, top: row * (height + ENVELOPE + GAP) };
});
const rows = Math.ceil(files.length / columns);
await sharp({
  create: {
    width: columns * width,
    height: rows * (height + ENVELOPE + GAP),
    channels: 3,
    background: '#000',
  },
})
  .composite(places)
  .toFile(out);
