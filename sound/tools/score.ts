// The score language. ONE rule: a bar is split evenly among its tokens; [a b] splits a place again;
// "-" holds the note before, "." rests, "|" ends a bar. A part shorter than its section repeats.
import { type MidiEvent, writeMidi } from 'midi-file';
import { random } from './dsp.ts';

export interface Track {
  program: number;
  bank?: number; // soundfont preset
  kind: 'melody' | 'chords' | 'arp' | 'bass' | 'drums';
  db: number; // level against the lead, measured and set by the renderer
  pan?: number; // -1 left .. 1 right
  reverb?: number; // 0..1
  chorus?: number; // 0..1
  center?: number; // MIDI pitch around which chords and arps are voiced; for bass the lowest pitch
  gate?: number; // share of the written length that sounds; 0.5 is staccato
  swell?: boolean; // long notes grow and get vibrato (strings, winds, voices)
  transpose?: number;
  power?: boolean; // chords as root, fifth and octave only: for distorted guitars
  filter?: string; // ffmpeg audio filter for this track alone
}
export type Section = { chords: string } & Record<string, string | Record<string, string> | undefined>;
export interface Song {
  bpm: number;
  beats?: number;
  swing?: number; // swing: place of the off-beat eighth, 0.5 straight .. 0.66 triplets
  loop?: boolean;
  seed?: number;
  lufs?: number;
  master?: string;
  humanise?: number;
  tracks: Record<string, Track>;
  sections: Record<string, Section>;
  form: string; // section names in playing order
  bed?: (sec: number) => [Float32Array, Float32Array];
  bedDb?: number; // ambience under the music, and its measured level
}

export const PC: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const DRUM: Record<string, number> = {
  kick: 36,
  rim: 37,
  snare: 38,
  clap: 39,
  hat: 42,
  pedal: 44,
  open: 46,
  crash: 49,
  ride: 51,
  tamb: 54,
  splash: 55,
  cowbell: 56,
  tom1: 50,
  tom2: 47,
  tom3: 45,
  tom4: 41,
  bongo: 60,
  bongo2: 61,
  conga: 63,
  conga2: 64,
  cabasa: 69,
  shaker: 70,
  guiro: 73,
  claves: 75,
  wood: 76,
  wood2: 77,
  triangle: 81,
  bell: 53,
  taiko: 35,
};
export const QUALITY: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
  maj7: [0, 4, 7, 11],
  m7: [0, 3, 7, 10],
  '6': [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  add9: [0, 4, 7, 14],
  madd9: [0, 3, 7, 14],
  '9': [0, 4, 10, 14],
  m9: [0, 3, 10, 14],
  maj9: [0, 4, 11, 14],
  sus4: [0, 5, 7],
  sus2: [0, 2, 7],
  '7sus4': [0, 5, 7, 10],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
  aug: [0, 4, 8],
  '7b9': [0, 4, 10, 13],
  mmaj7: [0, 3, 7, 11],
  '5': [0, 7],
};

export function pitch(s: string, where = '') {
  const m = /^([a-g])(#|b)?(\d)$/.exec(s);
  if (!m) throw new Error(`${where}not a note: "${s}"`);
  return 12 * (+m[3]! + 1) + PC[m[1]!]! + (m[2] === '#' ? 1 : m[2] === 'b' ? -1 : 0);
}
export interface Chord {
  root: number;
  bass: number;
  tones: number[];
}
export function chord(s: string): Chord {
  const m = /^([A-G])(#|b)?([^/]*)(?:\/([A-G])(#|b)?)?$/.exec(s);
  if (!m || !QUALITY[m[3]!]) throw new Error(`not a chord: "${s}"`);
  const pc = (l: string, a?: string) => (PC[l.toLowerCase()]! + (a === '#' ? 1 : a === 'b' ? 11 : 0)) % 12;
  const root = pc(m[1]!, m[2]);
  return { root, bass: m[4] ? pc(m[4], m[5]) : root, tones: QUALITY[m[3]!]! };
}

/** Tokens of one part with their start and length in bars. */
export interface Tok {
  at: number;
  len: number;
  s: string;
}
export function parse(text: string, where: string, chars = false): { toks: Tok[]; bars: number } {
  const bars = text
      .split('|')
      .map((b) => b.trim())
      .filter(Boolean),
    toks: Tok[] = [];
  bars.forEach((bar, n) => {
    const words = chars ? [...bar.replace(/\s/g, '')] : bar.replace(/[[\]]/g, ' $& ').trim().split(/\s+/);
    let i = 0;
    const group = (): unknown[] => {
      const g: unknown[] = [];
      while (i < words.length) {
        const w = words[i++]!;
        if (w === '[') g.push(group());
        else if (w === ']') break;
        else g.push(w);
      }
      return g;
    };
    const place = (g: unknown[], at: number, len: number) =>
      g.forEach((w, k) => {
        const a = at + (len * k) / g.length,
          l = len / g.length;
        if (Array.isArray(w)) place(w, a, l);
        else if (w === '-') {
          const t = toks[toks.length - 1];
          if (t && t.s !== '.') t.len = a + l - t.at;
        } else toks.push({ at: a, len: l, s: w as string });
      });
    const g = group();
    if (![1, 2, 3, 4, 6, 8, 12, 16, 24, 32].includes(g.length))
      throw new Error(`${where}, bar ${n + 1}: ${g.length} places: "${bar}"`);
    place(g, n, 1);
  });
  return { toks, bars: bars.length };
}

/** The nearest voicing to the one before: common notes stay, others move by a step. */
function voice(c: Chord, before: number[] | undefined, center: number) {
  const pcs = [...new Set(c.tones.map((t) => (c.root + t) % 12))];
  let best: number[] = [],
    cost = Infinity;
  for (let low = center - 12; low <= center + 4; low++) {
    if (!pcs.includes(low % 12)) continue;
    const v = pcs.map((p) => low + ((((p - low) % 12) + 12) % 12)).sort((a, b) => a - b);
    const mean = v.reduce((a, b) => a + b, 0) / v.length;
    const move = before
      ? v.reduce((s, p, i) => s + Math.abs(p - (before[Math.min(i, before.length - 1)] ?? p)), 0)
      : 0;
    const k = move + Math.abs(mean - center) * (before ? 0.7 : 3);
    if (k < cost) {
      cost = k;
      best = v;
    }
  }
  return best;
}

export const PPQ = 960;
/** Length of one pass in seconds, rounded to 1/300 s: a whole number of frames at 44.1 kHz and at 48 kHz. */
export function songTime(s: Song) {
  const bars = s.form
    .trim()
    .split(/\s+/)
    .reduce((n, f) => {
      if (!s.sections[f]) throw new Error(`no section ${f}`);
      return n + parse(s.sections[f]!.chords, `${f}.chords`).bars;
    }, 0);
  const beats = bars * (s.beats ?? 4),
    sec = Math.round(((beats * 60) / s.bpm) * 300) / 300;
  return { bars, sec, beat: sec / beats };
}
export const LEAD = 0.1; // silence before the first beat, so that early notes fit

/** One track as a MIDI file. */
export function compile(s: Song, name: string): Uint8Array {
  const t = s.tracks[name]!,
    beats = s.beats ?? 4,
    { beat, sec } = songTime(s),
    rnd = random((s.seed ?? 1) * 7919 + [...name].reduce((a, c) => a * 31 + c.charCodeAt(0), 7));
  const gauss = () => (rnd() + rnd() + rnd()) * (2 / 3) - 1,
    h = s.humanise ?? 1,
    swing = s.swing ?? 0.5;
  const drums = t.kind === 'drums',
    ch = drums ? 9 : 0,
    ev: { t: number; o: number; e: MidiEvent }[] = [];
  const put = (sec: number, o: number, e: object) =>
    ev.push({
      t: Math.max(0, Math.round(((sec + LEAD) / beat) * PPQ)),
      o,
      e: { deltaTime: 0, channel: ch, ...e } as MidiEvent,
    });
  const cc = (at: number, c: number, v: number) =>
    put(at, 1, { type: 'controller', controllerType: c, value: Math.round(v) });
  const time = (bar: number) => {
    // bars -> seconds, with swing
    const b = bar * beats,
      w = Math.floor(b + 1e-6),
      f = b - w;
    return (w + (f < 0.5 ? f * 2 * swing : swing + (f - 0.5) * 2 * (1 - swing))) * beat;
  };
  const note = (bar: number, len: number, p: number, vel: number, gate = t.gate ?? 0.95) => {
    const a = time(bar) + gauss() * 0.007 * h,
      b = Math.max(a + 0.05, time(bar) + (time(bar + len) - time(bar)) * gate),
      pos = (bar * beats) % beats;
    const strong =
      pos < 0.01 ? 7 : Math.abs(pos - beats / 2) < 0.01 ? 4 : Math.abs(pos - Math.round(pos)) < 0.01 ? 1 : -4;
    put(a, 2, {
      type: 'noteOn',
      noteNumber: p,
      velocity: Math.round(Math.max(12, Math.min(127, vel + strong + gauss() * 7 * h))),
    });
    put(b, 0, { type: 'noteOff', noteNumber: p, velocity: 0 });
    if (t.swell && b - a > 0.7) {
      // breath: a little softer at first, full at the middle, vibrato late
      for (let k = 0; k <= 8; k++) {
        cc(a + ((b - a) * k) / 8, 11, 96 + 31 * Math.sin((Math.PI * (k + 1.5)) / 10));
        cc(a + ((b - a) * k) / 8, 1, k < 3 ? 0 : Math.min(45, (k - 2) * 12));
      }
      cc(b, 1, 0);
      cc(b + 0.005, 11, 118);
    }
  };
  put(-LEAD, 0, { type: 'setTempo', microsecondsPerBeat: beat * 1e6 });
  cc(-LEAD, 0, drums ? 0 : (t.bank ?? 0));
  put(-LEAD, 1, { type: 'programChange', programNumber: t.program });
  cc(-LEAD, 7, 100);
  cc(-LEAD, 11, 118);
  cc(-LEAD, 10, 64 + 63 * (t.pan ?? 0));
  cc(-LEAD, 91, 127 * (t.reverb ?? 0.3));
  cc(-LEAD, 93, 127 * (t.chorus ?? 0));

  // the whole form's chords first: basses look ahead, voicings look back
  const plan: { at: number; len: number; c: Chord; v: number[] }[] = [],
    starts: { f: string; at: number; bars: number }[] = [];
  let at = 0,
    prev: number[] | undefined;
  for (const f of s.form.trim().split(/\s+/)) {
    const { toks, bars } = parse(s.sections[f]!.chords, `${f}.chords`);
    for (const k of toks) {
      const c = chord(k.s);
      prev = voice(c, prev, t.center ?? 62);
      plan.push({ at: at + k.at, len: k.len, c, v: prev });
    }
    starts.push({ f, at, bars });
    at += bars;
  }
  const total = at,
    chordAt = (bar: number) => plan.findLast((p) => p.at <= bar + 1e-6)!;
  for (const { f, at, bars } of starts) {
    const part = s.sections[f]![name];
    if (!part) continue;
    const lines = typeof part === 'string' ? [['', part] as const] : Object.entries(part);
    for (const [key, text] of lines) {
      const { toks, bars: n } = parse(text, `${f}.${name}${key && '.' + key}`, t.kind !== 'melody');
      if (bars % n) throw new Error(`${f}.${name}: ${n} bars do not fill ${bars}`);
      for (let rep = 0; rep < bars; rep += n)
        for (const k of toks) {
          if (k.s === '.') continue;
          const b = at + rep + k.at,
            now = chordAt(b),
            arc = 6 * Math.sin((Math.PI * (((b - at) % 4) + 0.5)) / 4.5); // four-bar phrases breathe
          if (t.kind === 'melody') {
            const loud = k.s.endsWith('!') ? 16 : k.s.endsWith('?') ? -22 : 0;
            for (const q of k.s.replace(/[!?]$/, '').split('+')) {
              const p = pitch(q, `${f}.${name}, bar ${Math.floor(rep + k.at) + 1}: `) + (t.transpose ?? 0);
              note(b, k.len, p, 84 + loud + arc + (p - 72) * 0.4);
            }
          } else if (drums) {
            if (!DRUM[key]) throw new Error(`no drum "${key}"`);
            note(b, 1 / 16, DRUM[key]!, k.s === 'X' ? 112 : k.s === 'x' ? 88 : 54);
          } else if (t.kind === 'chords') {
            const vel = k.s === 'X' ? 100 : k.s === 'x' ? 80 : 56,
              down = (b * 2) % 1 < 0.01;
            const low = (t.center ?? 62) - 9,
              base = low + ((((now.c.root - low) % 12) + 12) % 12),
              v = t.power
                ? [base, base + (now.c.tones.find((x) => x >= 6 && x <= 8) ?? 7), base + 12]
                : now.v;
            v.forEach((p, i) =>
              note(b + ((down ? i : v.length - i) * 0.006) / beats, k.len, p, vel + arc - (i === 0 ? 4 : 0)),
            );
          } else if (t.kind === 'arp') {
            const i = +k.s - 1,
              v = now.v;
            note(b, k.len, v[i % v.length]! + 12 * Math.floor(i / v.length), 74 + arc + i * 2);
          } else {
            const low = t.center ?? 28,
              up = (pc: number) => low + ((((pc - low) % 12) + 12) % 12),
              root = up(now.c.bass),
              next = up(chordAt((b + k.len) % total).c.bass);
            const third = now.c.tones[1]!,
              fifth = now.c.tones.find((x) => x >= 6 && x <= 8) ?? 7,
              base = up(now.c.root);
            const p =
              k.s === '1'
                ? root
                : k.s === '8'
                  ? root + 12
                  : k.s === '3'
                    ? base + third
                    : k.s === '5'
                      ? base + fifth > low + 14
                        ? base + fifth - 12
                        : base + fifth
                      : k.s === '7'
                        ? base + 10
                        : k.s === 'a'
                          ? next > root
                            ? next - 1
                            : next + 1
                          : NaN;
            if (Number.isNaN(p)) throw new Error(`${f}.${name}: bass "${k.s}"`);
            note(b, k.len, p, 92);
          }
        }
    }
  }
  put(sec + 6, 3, { type: 'endOfTrack', meta: true }); // the renderer stops here: leave room for the tail
  ev.sort((a, b) => a.t - b.t || a.o - b.o);
  let last = 0;
  const track = ev.map(({ t, e }) => {
    const d = t - last;
    last = t;
    return { ...e, deltaTime: d } as MidiEvent;
  });
  return Uint8Array.from(
    writeMidi({ header: { format: 0, numTracks: 1, ticksPerBeat: PPQ }, tracks: [track] }),
  );
}
