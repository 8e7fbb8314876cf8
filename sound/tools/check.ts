// Reads scores like a strict teacher: notes that rub against their chord, wide leaps, and the balance by octaves.
// npm run sound:check -- 0TITOLO
import { type Chord, chord, parse, pitches, type Song } from './score.ts';
import { RATE, Sound } from './signal.ts';
import { run } from './tool.ts';

const OCTAVES = [45, 90, 180, 360, 720, 1440, 2880, 5760, 11500];

/** A long note a semitone above a note of the chord sounds wrong, unless it steps down at once. */
function rubs(note: number, next: number | undefined, { root, tones }: Chord): boolean {
  const names = tones.map((tone) => (root + tone) % 12);
  const stepsDown = next !== undefined && [1, 2].includes(note - next);
  return !names.includes(note % 12) && names.includes((note + 11) % 12) && !stepsDown;
}

function readMelodies({ sections, tracks, beats = 4 }: Song): void {
  for (const [sectionName, section] of Object.entries(sections)) {
    const chords = parse(section.chords, sectionName).tokens;
    for (const [name, { kind }] of Object.entries(tracks)) {
      const text = section[name];
      if (kind !== 'melody' || typeof text !== 'string' || !text) continue;
      const notes = parse(text, `${sectionName}.${name}`)
        .tokens.filter(({ s }) => s !== '.')
        .map((token) => ({ ...token, pitch: Math.max(...pitches(token.s)) }));
      for (const [i, { at, len, s, pitch }] of notes.entries()) {
        const beat = ((at % 1) * beats + 1).toFixed(1);
        const where = `${sectionName} ${name} bar ${Math.floor(at) + 1} beat ${beat}: ${s}`;
        const under = chords.findLast((token) => token.at <= at + 1e-6)?.s ?? '';
        if (len >= 0.25 && rubs(pitch, notes[i + 1]?.pitch, chord(under))) {
          console.log(`${where} rubs against ${under}`);
        }
        const leap = i ? pitch - notes[i - 1].pitch : 0;
        if (Math.abs(leap) > 12) console.log(`${where} leaps ${leap} semitones`);
      }
    }
  }
}

async function weighOctaves(file: string): Promise<void> {
  const decode = ['-v', 'error', '-i', file, '-t', '30', '-ac', '1', '-ar', String(RATE), '-f', 'f32le', '-'];
  const bytes = await run('ffmpeg', decode);
  const sound = new Sound(new Float32Array(Uint8Array.from(bytes).buffer));
  const level = ({ x }: Sound) =>
    10 * Math.log10(x.reduce((sum, value) => sum + value * value, 0) / x.length);
  const whole = level(sound);
  const shares = OCTAVES.map((hz) => `${hz} Hz ${(level(sound.bp(hz, 1.4)) - whole).toFixed(0)}`);
  console.log('octaves:', shares.join(', '));
}

for (const name of process.argv.slice(2)) {
  console.log(`== ${name}`);
  readMelodies((await import(`../music/${name}.ts`)).default);
  await weighOctaves(`public/sounds/${name}.mp3`);
}
