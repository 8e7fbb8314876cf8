// How a throat makes a sound: pulses of the vocal cords and the breath between them, shaped by throat and mouth.
import { peak, RATE, random, Sound } from './signal.ts';

export interface Utterance {
  sec: number;
  hz: (t: number) => number;
  /** How hard the cords swing, 0 to 1. A harder voice is brighter, not only louder. */
  voice: (t: number) => number;
  /** Breath that rushes through, 0 to 1. */
  air: (t: number) => number;
  /** The first three resonances; those above belong to the head and keep still. */
  mouth: ((t: number) => number)[];
  /** Above 1 is a smaller head. */
  size: number;
  /** 0 is a clean voice; at 1 every second pulse nearly fails. */
  rough: number;
  seed: number;
}

/** Samples between two looks at the curves: 1.5 ms. */
const STEP = 64;
const HEAD = [3600, 4600, 5700, 6800, 7900, 9100];
/** How widely each resonance spreads, in Hz; flesh is soft. */
const WIDTHS = [85, 110, 160, 260, 340, 450, 560, 680, 800];
/** How much the ear in front of the mouth hears of the high end. */
const PRESENCE = 2.5;
/** Share of each swing during which the cords stand open. */
const OPEN = 0.62;

export function utter({ sec, hz, voice, air, mouth, size, rough, seed }: Utterance): Sound {
  const next = random(seed);
  const out = new Float32Array(Math.round(sec * RATE));
  const tract = WIDTHS.map(() => ({ a: 0, b: 0, c: 0, y1: 0, y2: 0 }));
  let [pitch, loud, breath, softness] = [0, 0, 0, 0];
  let [phase, stray, strength, isWeak, dull, last] = [0, 1, 1, false, 0, 0];

  const look = (t: number) => {
    [pitch, loud, breath] = [hz(t), voice(t), air(t)];
    softness = Math.exp((-2 * Math.PI * (1500 + 9000 * loud)) / RATE);
    for (const [i, resonance] of tract.entries()) {
      // For a high note the mouth opens, so that the first resonance stays above it.
      const wanted = mouth[i]?.(t) ?? HEAD[i - 3] * size;
      const center = i ? wanted : Math.max(wanted, 1.04 * pitch);
      const fall = Math.exp((-Math.PI * WIDTHS[i] * (1 + Math.min(1, breath))) / RATE);
      resonance.c = -fall * fall;
      resonance.b = 2 * fall * Math.cos((2 * Math.PI * center) / RATE);
      resonance.a = 1 - resonance.b - resonance.c;
    }
  };

  for (let i = 0; i < out.length; i++) {
    if (i % STEP === 0) look(i / RATE);
    phase += (pitch * stray) / RATE;
    if (phase >= 1) {
      // No two swings of the cords are alike.
      phase -= 1;
      isWeak = !isWeak;
      stray = 1 + (next() - 0.5) * (0.012 + 0.09 * rough);
      strength = 1 - (isWeak ? 0.7 * rough : 0) - 0.1 * next();
    }
    const place = phase / OPEN;
    const pulse = place < 1 ? (2 * place - 3 * place * place) * strength * loud : 0;
    dull = pulse + (dull - pulse) * softness;
    const rush = (next() - 0.5) * breath * (place < 1 ? 1 : 0.4);
    let value = dull + rush;
    for (const resonance of tract) {
      const { a, b, c, y1, y2 } = resonance;
      resonance.y2 = y1;
      resonance.y1 = value = a * value + b * y1 + c * y2;
    }
    out[i] = value + PRESENCE * (value - last);
    last = value;
  }
  const top = peak(out) || 1;
  return new Sound(out.map((value) => value / top));
}
