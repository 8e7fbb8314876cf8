// Recordings out of the soundfonts, by their names inside them.
import { readFileSync } from 'node:fs';
import { peak, RATE, Sound } from './signal.ts';

/**
 * The order matters: a name found in both fonts is taken from the first.
 */
const FONTS = ['/usr/share/sounds/sf2/FluidR3_GS.sf2', '/usr/share/sounds/sf2/FluidR3_GM.sf2'];
/** Bytes of one entry in a font's list of recordings. */
const ENTRY = 46;

interface Recording {
  file: Buffer;
  from: number;
  to: number;
  rate: number;
}

/** Where each chunk of a RIFF file lies. Lists hold chunks of their own. */
function findChunks(file: Buffer): Record<string, { start: number; length: number }> {
  const chunks: Record<string, { start: number; length: number }> = {};
  const walk = (from: number, end: number) => {
    let place = from;
    while (place < end) {
      const id = file.toString('latin1', place, place + 4);
      const length = file.readUInt32LE(place + 4);
      chunks[id] = { start: place + 8, length };
      // A list begins with four bytes for its type, so its chunks start at 12 instead of 8.
      if (id === 'LIST') walk(place + 12, place + 8 + length);
      // Chunks are padded to an even length: one with 5 bytes of data takes up 14 with its header.
      place += 8 + length + (length & 1);
    }
  };
  walk(12, file.length);
  return chunks;
}

function readFonts(): Map<string, Recording> {
  const recordings = new Map<string, Recording>();
  for (const path of FONTS) {
    const file = readFileSync(path);
    const { shdr, smpl } = findChunks(file);
    // Stops one entry early, because the list closes with an end mark that is no recording.
    for (let place = shdr.start; place < shdr.start + shdr.length - ENTRY; place += ENTRY) {
      const [name] = file.toString('latin1', place, place + 20).split('\0');
      if (recordings.has(name)) continue;
      // The font counts in 16-bit samples from the start of smpl, hence the factor 2 for bytes.
      recordings.set(name, {
        file,
        from: smpl.start + 2 * file.readUInt32LE(place + 20),
        to: smpl.start + 2 * file.readUInt32LE(place + 24),
        rate: file.readUInt32LE(place + 36),
      });
    }
  }
  return recordings;
}

/**
 * Filled by the first call of `sample` and kept, so the fonts are read and searched only once.
 */
let known: Map<string, Recording> | undefined;

export function sample(name: string): Sound {
  known ??= readFonts();
  const recording = known.get(name);
  if (!recording)
    throw new Error(`There is no recording "${name}". There are: ${[...known.keys()].join(', ')}`);
  const { file, from, to, rate } = recording;
  const values = Float32Array.from(
    { length: (to - from) / 2 },
    (_, i) => file.readInt16LE(from + 2 * i) / 32768,
  );
  // Brings the recording from its own rate to RATE: one at 22050 Hz gets the factor 0.5 when RATE
  // is 44100.
  const { x } = new Sound(values).speed(rate / RATE);
  // Measured after the change of rate, which can alter the peak, so that the result reaches
  // exactly 1.
  const top = peak(x);
  return new Sound(x.map((value) => value / top));
}
