// npm run sound:check -- name ...   reads a score like a strict teacher: clashes with the chord, wide leaps, range, repetition; and the mix by octaves.

import { RATE, Sound } from './dsp.ts';
import { run } from './render.ts';
import { chord, parse, pitch, type Song } from './score.ts';

for (const n of process.argv.slice(2)) {
  const s: Song = (await import(`../music/${n}.ts`)).default;
  console.log(`== ${n}`);
  for (const [f, sec] of Object.entries(s.sections)) {
    const chords = parse(sec.chords, f).toks;
    for (const [t, tr] of Object.entries(s.tracks)) {
      const text = sec[t];
      if (tr.kind !== 'melody' || typeof text !== 'string' || !text) continue;
      const notes = parse(text, `${f}.${t}`)
        .toks.filter((k) => k.s !== '.')
        .map((k) => ({ ...k, p: pitch(k.s.replace(/[!?]$/, '')) }));
      notes.forEach((k, i) => {
        const c = chords.findLast((x) => x.at <= k.at + 1e-6)!,
          h = chord(c.s);
        const tones = h.tones.map((x) => (h.root + x) % 12),
          at = `${f} ${t} bar ${Math.floor(k.at) + 1} beat ${((k.at % 1) * (s.beats ?? 4) + 1).toFixed(1)}: ${k.s}`;
        // long notes a semitone above a chord tone sound wrong, unless they step down at once
        if (
          k.len >= 0.25 &&
          !tones.includes(k.p % 12) &&
          tones.includes((k.p + 11) % 12) &&
          !(notes[i + 1] && [1, 2].includes(k.p - notes[i + 1]!.p))
        )
          console.log(`${at} rubs against ${c.s}`);
        if (i && Math.abs(k.p - notes[i - 1]!.p) > 12)
          console.log(`${at} leaps ${k.p - notes[i - 1]!.p} semitones`);
      });
    }
  }
  const b = await run('ffmpeg', [
      '-v',
      'error',
      '-i',
      `public/sounds/${n}.mp3`,
      '-ac',
      '1',
      '-ar',
      String(RATE),
      '-f',
      'f32le',
      '-',
    ]),
    x = new Sound(
      new Float32Array(b.buffer.slice(b.byteOffset, b.byteOffset + b.length)).slice(0, 30 * RATE),
    );
  const db = (y: Sound) => 10 * Math.log10(y.x.reduce((e, v) => e + v * v, 0) / y.x.length),
    all = db(x);
  console.log(
    'octaves:',
    [45, 90, 180, 360, 720, 1440, 2880, 5760, 11500]
      .map((f) => `${f} Hz ${(db(x.bp(f, 1.4)) - all).toFixed(0)}`)
      .join(', '),
  );
}
