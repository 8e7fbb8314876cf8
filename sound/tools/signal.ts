// A small kit for mono signals. Times are in seconds, levels in dB; every method returns a new sound.

export const RATE = 44100;

/** A constant, or a function of the time in seconds. */
export type Curve = number | ((t: number) => number);
const at = (curve: Curve, t: number): number => (typeof curve === 'number' ? curve : curve(t));

export const amp = (db: number): number => 10 ** (db / 20);

/** Repeatable random numbers from 0 to 1, so that a sound never changes by itself. */
export function random(seed: number): () => number {
  let state = seed >>> 0 || 1;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Moves exponentially from a to b within `sec`: the natural way for pitches and filters. */
export const sweep = (a: number, b: number, sec: number) => (t: number) =>
  a * (b / a) ** Math.min(1, t / sec);

/** The three strongest resonances of each vowel. */
const VOWELS = {
  a: [800, 1200, 2800],
  e: [450, 1900, 2600],
  i: [300, 2300, 3000],
  o: [450, 850, 2700],
  u: [320, 700, 2500],
};
export type Vowel = keyof typeof VOWELS;

/** Delays of a room in samples; they have no common divisor, so that nothing rings. */
const ECHOES = [1129, 1327, 1511, 1753, 1949, 2203, 2411, 2731];

export class Sound {
  constructor(readonly x: Float32Array) {}

  get sec(): number {
    return this.x.length / RATE;
  }

  private map(change: (value: number, t: number) => number): Sound {
    return new Sound(this.x.map((value, i) => change(value, i / RATE)));
  }

  gain(db: number): Sound {
    return this.map((value) => value * amp(db));
  }

  /** An envelope through the points [time, level 0..1, time, level, ...]. */
  env(...points: number[]): Sound {
    const last = points.length - 2;
    let i = 0;
    return this.map((value, t) => {
      while (i < last && t >= points[i + 2]) i += 2;
      if (i >= last) return value * points[last + 1];
      const [t0, level0, t1, level1] = points.slice(i, i + 4);
      const share = Math.max(0, (t - t0) / (t1 - t0));
      return value * (level0 + (level1 - level0) * share);
    });
  }

  /** A thing that was struck: it falls by 60 dB within `sec`. */
  decay(sec: number, attack = 0.002): Sound {
    return this.map((value, t) => value * Math.min(1, t / attack) * 10 ** ((-3 * t) / sec));
  }

  /** Tremolo, or ring modulation where `hz` is high. */
  am(hz: Curve, depth = 1): Sound {
    let phase = 0;
    return this.map((value, t) => {
      phase += at(hz, t) / RATE;
      return value * (1 - depth + depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * phase)));
    });
  }

  /** Soft clipping: fatter, louder, rougher. */
  drive(k: number): Sound {
    return this.map((value) => Math.tanh(value * k) / Math.tanh(k));
  }

  /**
   * Adds overtones of what is low, this loud against the whole. A telephone's speaker plays nothing below 450 Hz,
   * but where it plays the overtones, the ear hears their ground too.
   */
  overtones(db = 0): Sound {
    const low = this.lp(400);
    const force = new Sound(low.x.map(Math.abs)).lp(40);
    const rough = low.gain(-level(low)).drive(8).hp(700).hp(700).lp(2000);
    // Driven so hard, all is equally loud; they shall swell and fade with their ground.
    const bright = new Sound(rough.x.map((value, i) => value * force.x[i]));
    return mix(this, bright.gain(db + level(this) - level(bright)));
  }

  /** A state variable filter, stable while its frequency moves. */
  private filter(kind: 'low' | 'high' | 'band', hz: Curve, q: number): Sound {
    let [a, b] = [0, 0];
    return this.map((value, t) => {
      const g = Math.tan((Math.PI * Math.min(at(hz, t), RATE * 0.45)) / RATE);
      const k = 1 / q;
      const a1 = 1 / (1 + g * (g + k));
      const band = a1 * a + g * a1 * (value - b);
      const low = b + g * band;
      a = 2 * band - a;
      b = 2 * low - b;
      if (kind === 'low') return low;
      return kind === 'band' ? band * k : value - k * band - low;
    });
  }

  lp(hz: Curve, q = 0.7): Sound {
    return this.filter('low', hz, q);
  }

  hp(hz: Curve, q = 0.7): Sound {
    return this.filter('high', hz, q);
  }

  bp(hz: Curve, q = 2): Sound {
    return this.filter('band', hz, q);
  }

  /** Turns a buzz or a noise into a voice. */
  vowel(vowel: Vowel, size = 1): Sound {
    return mix(...VOWELS[vowel].map((hz, i) => this.bp(hz * size, 7).gain(-6 * i)));
  }

  /** Plays faster and higher (above 1) or slower and lower; a function bends the pitch as it goes. */
  speed(rate: Curve): Sound {
    const out: number[] = [];
    for (let place = 0; place < this.x.length - 1; place += at(rate, out.length / RATE)) {
      const i = Math.floor(place);
      const share = place - i;
      out.push(this.x[i] * (1 - share) + this.x[i + 1] * share);
    }
    return new Sound(Float32Array.from(out));
  }

  reverse(): Sound {
    return new Sound(this.x.slice().reverse());
  }

  cut(from: number, to = this.sec): Sound {
    return new Sound(this.x.slice(from * RATE, to * RATE));
  }

  pad(sec: number): Sound {
    const longer = new Float32Array(this.x.length + Math.round(sec * RATE));
    longer.set(this.x);
    return new Sound(longer);
  }

  delay(sec: number): Sound {
    const start = Math.round(sec * RATE);
    const later = new Float32Array(start + this.x.length);
    later.set(this.x, start);
    return new Sound(later);
  }

  repeat(times: number, every = this.sec): Sound {
    return mix(...Array.from({ length: times }, (_, i) => this.delay(i * every)));
  }

  // biome-ignore lint/suspicious/noThenProperty: a recipe reads in the order in which it is heard; nothing awaits a sound.
  then(next: Sound, gap = 0): Sound {
    return mix(this, next.delay(this.sec + gap));
  }

  /** Small room to large hall: a tail that falls by 60 dB within `sec`, out of echoes that feed each other. */
  room(sec = 0.6, wet = 0.25, tone = 5000): Sound {
    const lines = ECHOES.map((length) => new Float32Array(length));
    const damped = ECHOES.map(() => 0);
    const dampening = 1 - Math.exp((-2 * Math.PI * tone) / RATE);
    const falls = ECHOES.map((length) => 10 ** ((-3 * length) / RATE / sec));
    const out = new Float32Array(this.x.length + Math.round(sec * 0.8 * RATE));
    for (let i = 0; i < out.length; i++) {
      const dry = this.x[i] ?? 0;
      const echoes = lines.map((line, k) => line[i % ECHOES[k]]);
      const sum = echoes.reduce((a, b) => a + b, 0) / 4;
      let heard = 0;
      for (const [k, line] of lines.entries()) {
        damped[k] += dampening * ((echoes[k] - sum) * falls[k] - damped[k]);
        line[i % ECHOES[k]] = dry + damped[k];
        heard += k % 2 ? -echoes[k] : echoes[k];
      }
      out[i] = dry + wet * heard * 0.35;
    }
    return new Sound(out);
  }

  /** Cuts silence off both ends (so far below the peak), then fades both so that nothing clicks. */
  trim(db = -50, fadeIn = 0.001, fadeOut = 0.012): Sound {
    const limit = peak(this.x) * amp(db);
    let start = 0;
    let end = this.x.length;
    while (start < end && Math.abs(this.x[start]) < limit) start++;
    while (end > start && Math.abs(this.x[end - 1]) < limit) end--;
    const last = end - start - 1;
    const fade = (i: number) => Math.min(1, i / (fadeIn * RATE), (last - i) / (fadeOut * RATE));
    return new Sound(this.x.slice(start, end).map((value, i) => value * fade(i)));
  }
}

export const peak = (x: Float32Array): number =>
  x.reduce((most, value) => Math.max(most, Math.abs(value)), 0);

/** The peak in dB. */
const level = ({ x }: Sound): number => 20 * Math.log10(peak(x));

export function mix(...sounds: Sound[]): Sound {
  const sum = new Float32Array(Math.max(...sounds.map(({ x }) => x.length)));
  for (const { x } of sounds) {
    for (let i = 0; i < x.length; i++) sum[i] += x[i];
  }
  return new Sound(sum);
}

const make = (sec: number, value: (t: number) => number): Sound =>
  new Sound(Float32Array.from({ length: Math.round(sec * RATE) }, (_, i) => value(i / RATE)));

export function noise(sec: number, seed = 1): Sound {
  const next = random(seed);
  return make(sec, () => next() * 2 - 1);
}

/** One period of each wave, over 0 to 1. */
const WAVES = {
  sine: (share: number) => Math.sin(2 * Math.PI * share),
  saw: (share: number) => 2 * share - 1,
  square: (share: number) => (share < 0.5 ? 1 : -1),
  tri: (share: number) => 4 * Math.abs(share - 0.5) - 1,
};

/** A tone with a fixed or moving pitch. `fm` adds metal: [ratio, depth]. */
export function tone(hz: Curve, sec: number, wave: keyof typeof WAVES = 'sine', fm = [1, 0]): Sound {
  const [ratio, depth] = fm;
  let phase = 0;
  return make(sec, (t) => {
    phase += at(hz, t) / RATE;
    const bent = phase + (depth * Math.sin(2 * Math.PI * phase * ratio)) / (2 * Math.PI);
    return WAVES[wave](bent - Math.floor(bent));
  });
}

/** An endless carpet (rain, wind, river, crowd, motor) out of a short recording: overlapping pieces on a ring of `sec`. */
export function carpet(sound: Sound, sec: number, seed = 1, piece = Math.min(1.5, sound.sec * 0.7)): Sound {
  const next = random(seed);
  const ring = new Float32Array(Math.round(sec * RATE));
  const count = Math.ceil((sec / piece) * 3);
  const length = Math.floor(piece * RATE);
  for (let k = 0; k < count; k++) {
    const to = Math.round((k * ring.length) / count);
    const from = Math.floor(next() * (sound.x.length - length));
    for (let i = 0; i < length; i++) {
      ring[(to + i) % ring.length] += sound.x[from + i] * Math.sin((Math.PI * i) / length) * 0.8;
    }
  }
  return new Sound(ring);
}
