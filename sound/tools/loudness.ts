// How loud people hear a sound, in LUFS (ITU-R BS.1770).
import { RATE } from './signal.ts';

type Coefficients = readonly number[];

function filter(x: Float32Array, [b0, b1, b2]: Coefficients, [a1, a2]: Coefficients): Float32Array {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return x.map((value) => {
    const y = b0 * value + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x1, x2, y1, y2] = [value, x1, y, y1];
    return y;
  });
}

/** What the head and the ear make of a sound; the numbers are for 44.1 kHz. */
function weigh(x: Float32Array): Float32Array {
  const head = filter(x, [1.53084123, -2.65097999, 1.16907559], [-1.66363794, 0.71257277]);
  return filter(head, [1, -2, 1], [-1.98916967, 0.98919161]);
}

const level = (energy: number): number => -0.691 + 10 * Math.log10(energy + 1e-12);
const mean = (values: number[]): number => values.reduce((a, b) => a + b, 0) / Math.max(1, values.length);

/** Of the whole sound, its pauses left out. With `loudest`, of its loudest block alone: the measure for effects. */
export function loudness(channels: readonly Float32Array[], block = 0.4, loudest = false): number {
  const weighed = channels.map(weigh);
  const length = Math.round(block * RATE);
  const blocks: number[] = [];
  for (let from = 0; from === 0 || from + length <= weighed[0].length; from += Math.round(length / 4)) {
    let energy = 0;
    for (const x of weighed) {
      const end = Math.min(from + length, x.length);
      for (let i = from; i < end; i++) energy += x[i] * x[i];
    }
    blocks.push(energy / length);
  }
  if (loudest) return level(Math.max(...blocks));
  const heard = blocks.filter((energy) => level(energy) > -70);
  const gate = level(mean(heard)) - 10;
  return level(mean(heard.filter((energy) => level(energy) > gate)));
}
