// What a strict teacher remarks on a score, and the balance of its sound by octaves.
// npm run sound:check -- 0TITOLO
import { RATE, Sound } from './signal.ts';
import { remarksOn } from './teacher.ts';
import { run } from './tool.ts';

const OCTAVES = [45, 90, 180, 360, 720, 1440, 2880, 5760, 11500];

async function weighOctaves(file: string): Promise<void> {
  // The first 30 seconds, mixed to mono, as bare 32-bit floats on standard output.
  const decode = ['-v', 'error', '-i', file, '-t', '30', '-ac', '1', '-ar', String(RATE), '-f', 'f32le', '-'];
  const bytes = await run('ffmpeg', decode);
  // Uint8Array.from copies the bytes into a buffer of their own; a Node Buffer may be a slice of a
  // larger pool, whose .buffer would hold foreign bytes.
  const sound = new Sound(new Float32Array(Uint8Array.from(bytes).buffer));
  const level = ({ x }: Sound) =>
    10 * Math.log10(x.reduce((sum, value) => sum + value * value, 0) / x.length);
  const whole = level(sound);
  // Each band in dB relative to the whole: -6 means about a quarter of the power.
  const shares = OCTAVES.map((hz) => `${hz} Hz ${(level(sound.bp(hz, 1.4)) - whole).toFixed(0)}`);
  console.log('octaves:', shares.join(', '));
}

for (const name of process.argv.slice(2)) {
  console.log(`== ${name}`);
  for (const remark of remarksOn((await import(`../music/${name}.ts`)).default)) console.log(remark);
  // Reads the rendered file, so a changed score must be built again before its balance tells
  // anything.
  await weighOctaves(`public/sounds/${name}.mp3`);
}
