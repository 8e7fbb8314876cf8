// Small mono signal kit for the effects. Every method returns a new Sound; times in seconds, levels in dB.
import { readFileSync } from 'node:fs';

export const RATE = 44100;
type Curve = number | ((t: number) => number); // a constant, or a function of time in seconds
const at = (c: Curve, t: number) => (typeof c === 'number' ? c : c(t));
export const amp = (db: number) => 10 ** (db / 20);

/** Repeatable random numbers, so that a render never changes by itself. */
export function random(seed: number) {
  let s = seed >>> 0 || 1;
  return () => {
    s = (s + 0x6d2b79f5) >>> 0;
    let t = Math.imul(s ^ (s >>> 15), 1 | s);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** A curve that moves exponentially from a to b within `sec`: the natural way for pitch and filter sweeps. */
export const sweep = (a: number, b: number, sec: number) => (t: number) =>
  a * (b / a) ** Math.min(1, t / sec);

export class Sound {
  constructor(readonly x: Float32Array) {}
  get sec() {
    return this.x.length / RATE;
  }
  private map(f: (v: number, t: number) => number) {
    return new Sound(this.x.map((v, i) => f(v, i / RATE)));
  }

  gain(db: number) {
    return this.map((v) => v * amp(db));
  }
  /** Envelope as points [time, level 0..1, ...]; straight lines between them. */
  env(...p: number[]) {
    return this.map((v, t) => {
      let i = 0;
      while (i < p.length - 2 && t >= p[i + 2]!) i += 2;
      if (i >= p.length - 2) return v * p[p.length - 1]!;
      const k = Math.max(0, (t - p[i]!) / (p[i + 2]! - p[i]!));
      return v * (p[i + 1]! + (p[i + 3]! - p[i + 1]!) * k);
    });
  }
  /** Struck thing: attack, then exponential fall by 60 dB within `sec`. */
  decay(sec: number, attack = 0.002) {
    return this.map((v, t) => v * Math.min(1, t / attack) * 10 ** ((-3 * t) / sec));
  }
  /** Tremolo, or ring modulation when hz is high. */
  am(hz: Curve, depth = 1) {
    let ph = 0;
    return this.map((v, t) => {
      ph += at(hz, t) / RATE;
      return v * (1 - depth + depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * ph)));
    });
  }
  /** Soft clipping: fatter, louder, rougher. */
  drive(k: number) {
    return this.map((v) => Math.tanh(v * k) / Math.tanh(k));
  }

  private svf(kind: 'lp' | 'hp' | 'bp', f: Curve, q: number) {
    let a = 0,
      b = 0;
    return this.map((v, t) => {
      const g = Math.tan((Math.PI * Math.min(at(f, t), RATE * 0.45)) / RATE),
        k = 1 / q;
      const a1 = 1 / (1 + g * (g + k)),
        v3 = v - b,
        v1 = a1 * a + g * a1 * v3,
        v2 = b + g * v1;
      a = 2 * v1 - a;
      b = 2 * v2 - b;
      return kind === 'lp' ? v2 : kind === 'bp' ? v1 * k : v - k * v1 - v2;
    });
  }
  lp(f: Curve, q = 0.7) {
    return this.svf('lp', f, q);
  }
  hp(f: Curve, q = 0.7) {
    return this.svf('hp', f, q);
  }
  bp(f: Curve, q = 2) {
    return this.svf('bp', f, q);
  }
  /** Three resonances over the dry sound: turns a buzz or a noise into a voice. */
  vowel(v: 'a' | 'e' | 'i' | 'o' | 'u', size = 1) {
    const F = {
      a: [800, 1200, 2800],
      e: [450, 1900, 2600],
      i: [300, 2300, 3000],
      o: [450, 850, 2700],
      u: [320, 700, 2500],
    }[v];
    return mix(...F.map((f, i) => this.bp(f * size, 7).gain(-6 * i)));
  }

  /** Play faster and higher (>1) or slower and lower (<1); a function bends the pitch as it goes. */
  speed(k: Curve) {
    const out: number[] = [];
    for (let p = 0; p < this.x.length - 1; p += at(k, out.length / RATE)) {
      const i = Math.floor(p),
        f = p - i;
      out.push(this.x[i]! * (1 - f) + this.x[i + 1]! * f);
    }
    return new Sound(Float32Array.from(out));
  }
  reverse() {
    return new Sound(this.x.slice().reverse());
  }
  cut(from: number, to = this.sec) {
    return new Sound(this.x.slice(from * RATE, to * RATE));
  }
  pad(sec: number) {
    const y = new Float32Array(this.x.length + Math.round(sec * RATE));
    y.set(this.x);
    return new Sound(y);
  }
  repeat(n: number, every = this.sec) {
    return mix(...Array.from({ length: n }, (_, i) => this.delay(i * every)));
  }
  delay(sec: number) {
    const n = Math.round(sec * RATE),
      y = new Float32Array(n + this.x.length);
    y.set(this.x, n);
    return new Sound(y);
  }
  then(next: Sound, gap = 0) {
    return mix(this, next.delay(this.sec + gap));
  }

  /** Small room to large hall: noise tail that falls by 60 dB within `sec`, as a feedback delay network. */
  room(sec = 0.6, wet = 0.25, tone = 5000) {
    const N = [1129, 1327, 1511, 1753, 1949, 2203, 2411, 2731],
      buf = N.map((n) => new Float32Array(n)),
      lo = N.map(() => 0);
    const y = new Float32Array(this.x.length + Math.round(sec * 0.8 * RATE)),
      c = 1 - Math.exp((-2 * Math.PI * tone) / RATE);
    for (let i = 0; i < y.length; i++) {
      const v = this.x[i] ?? 0,
        o = N.map((n, k) => buf[k]![i % n]!),
        sum = o.reduce((a, b) => a + b, 0) / 4;
      N.forEach((n, k) => {
        lo[k]! += c * ((o[k]! - sum) * 10 ** ((-3 * n) / RATE / sec) - lo[k]!);
        buf[k]![i % n] = v + lo[k]!;
      });
      y[i] = v + wet * (o[0]! - o[1]! + o[2]! - o[3]! + o[4]! - o[5]! + o[6]! - o[7]!) * 0.35;
    }
    return new Sound(y);
  }
  /** Cut silence off both ends (threshold below the peak), then fade both ends so that nothing clicks. */
  trim(db = -50, fadeIn = 0.001, fadeOut = 0.012) {
    const p = peak(this.x) * amp(db);
    let a = 0,
      b = this.x.length;
    while (a < b && Math.abs(this.x[a]!) < p) a++;
    while (b > a && Math.abs(this.x[b - 1]!) < p) b--;
    const y = this.x.slice(a, b),
      n = y.length;
    for (let i = 0; i < n; i++) y[i]! *= Math.min(1, i / (fadeIn * RATE), (n - 1 - i) / (fadeOut * RATE));
    return new Sound(y);
  }
}

export const peak = (x: Float32Array) => x.reduce((m, v) => Math.max(m, Math.abs(v)), 0);
export function mix(...s: Sound[]) {
  const y = new Float32Array(Math.max(...s.map((k) => k.x.length)));
  for (const k of s) k.x.forEach((v, i) => (y[i]! += v));
  return new Sound(y);
}
const make = (sec: number, f: (t: number) => number) =>
  new Sound(Float32Array.from({ length: Math.round(sec * RATE) }, (_, i) => f(i / RATE)));
export function noise(sec: number, seed = 1) {
  const r = random(seed);
  return make(sec, () => r() * 2 - 1);
}
/** Tone with a fixed or moving pitch. `fm` adds metal: [ratio, depth]. */
export function tone(
  hz: Curve,
  sec: number,
  shape: 'sine' | 'saw' | 'square' | 'tri' = 'sine',
  fm: [number, number] = [1, 0],
) {
  let p = 0;
  return make(sec, (t) => {
    p += at(hz, t) / RATE;
    const u = p + (fm[1] * Math.sin(2 * Math.PI * p * fm[0])) / (2 * Math.PI),
      w = u - Math.floor(u);
    return shape === 'sine'
      ? Math.sin(2 * Math.PI * u)
      : shape === 'saw'
        ? 2 * w - 1
        : shape === 'square'
          ? w < 0.5
            ? 1
            : -1
          : 4 * Math.abs(w - 0.5) - 1;
  });
}

/** An endless carpet (rain, wind, river, crowd, motor) out of a short recording: overlapping pieces, closed to a ring of `sec`. */
export function carpet(s: Sound, sec: number, seed = 1, piece = Math.min(1.5, s.sec * 0.7)) {
  const r = random(seed),
    n = Math.round(sec * RATE),
    count = Math.ceil((sec / piece) * 3),
    y = new Float32Array(n),
    len = Math.floor(piece * RATE);
  for (let k = 0; k < count; k++) {
    const to = Math.round((k * n) / count),
      from = Math.floor(r() * (s.x.length - len));
    for (let i = 0; i < len; i++) y[(to + i) % n]! += s.x[from + i]! * Math.sin((Math.PI * i) / len) * 0.8;
  }
  return new Sound(y);
}

// ---- recorded samples out of a soundfont, by their name inside it
export const BANKS = ['/usr/share/sounds/sf2/FluidR3_GS.sf2', '/usr/share/sounds/sf2/FluidR3_GM.sf2'];
const index = new Map<string, { file: Buffer; from: number; to: number; rate: number }>();
function readBanks() {
  for (const path of BANKS) {
    const b = readFileSync(path),
      at: Record<string, [number, number]> = {};
    const walk = (o: number, end: number) => {
      for (let n; o < end; o += 8 + n + (n & 1)) {
        const id = b.toString('latin1', o, o + 4);
        n = b.readUInt32LE(o + 4);
        at[id] = [o + 8, n];
        if (id === 'LIST') walk(o + 12, o + 8 + n);
      }
    };
    walk(12, b.length);
    const [h, len] = at.shdr!,
      [data] = at.smpl!;
    for (let o = h; o < h + len - 46; o += 46) {
      const name = b.toString('latin1', o, o + 20).split('\0')[0]!;
      if (!index.has(name))
        index.set(name, {
          file: b,
          from: data + 2 * b.readUInt32LE(o + 20),
          to: data + 2 * b.readUInt32LE(o + 24),
          rate: b.readUInt32LE(o + 36),
        });
    }
  }
}
export function sampleNames() {
  if (!index.size) readBanks();
  return [...index].map(([n, s]) => `${n} ${((s.to - s.from) / 2 / s.rate).toFixed(2)} s`);
}
export function sample(name: string) {
  if (!index.size) readBanks();
  const s = index.get(name);
  if (!s) throw new Error(`no sample "${name}"`);
  const y = new Float32Array((s.to - s.from) / 2);
  for (let i = 0; i < y.length; i++) y[i] = s.file.readInt16LE(s.from + 2 * i) / 32768;
  const snd = new Sound(y).speed(s.rate / RATE),
    p = peak(snd.x);
  return new Sound(snd.x.map((v) => v / p));
}

// ---- loudness (ITU-R BS.1770 weighting), for mono or stereo
function weighted(x: Float32Array) {
  const run = (b: number[], a: number[], s: Float32Array) => {
    let x1 = 0,
      x2 = 0,
      y1 = 0,
      y2 = 0;
    return s.map((v) => {
      const y = b[0]! * v + b[1]! * x1 + b[2]! * x2 - a[0]! * y1 - a[1]! * y2;
      x2 = x1;
      x1 = v;
      y2 = y1;
      y1 = y;
      return y;
    });
  };
  // coefficients for 44.1 kHz
  const s = run([1.53084123, -2.65097999, 1.16907559], [-1.66363794, 0.71257277], x);
  return run([1, -2, 1], [-1.98916967, 0.98919161], s);
}
/** LUFS. `block` 0.4 s with gating for music; the loudest block alone for effects (`loudest`). */
export function loudness(ch: Float32Array[], block = 0.4, loudest = false) {
  const n = Math.round(block * RATE),
    hop = Math.round(n / 4),
    w = ch.map(weighted),
    p: number[] = [];
  for (let o = 0; o === 0 || o + n <= w[0]!.length; o += hop) {
    let e = 0;
    for (const c of w) for (let i = o; i < Math.min(o + n, c.length); i++) e += c[i]! * c[i]!;
    p.push(e / n);
  }
  const db = (v: number) => -0.691 + 10 * Math.log10(v + 1e-12),
    mean = (v: number[]) => v.reduce((a, b) => a + b, 0) / Math.max(1, v.length);
  if (loudest) return db(Math.max(...p));
  const on = p.filter((v) => db(v) > -70),
    gate = db(mean(on)) - 10;
  return db(mean(on.filter((v) => db(v) > gate)));
}
