// The building stones that the recipes of all areas share.

import { utter } from '../tools/cords.ts';
import { sample } from '../tools/samples.ts';
import { mix, noise, random, type Sound, sweep, tone } from '../tools/signal.ts';

/**
 * A recipe. `lufs` is the loudness of the loudest tenth of a second: -21 buttons, -17 pick-ups and small
 * things, -14 actions and doors, -11 blows, shots, screams. `loop` is the length in seconds of an endless sound.
 * `overtones`, so loud in dB against the whole, let a telephone's speaker play what is low.
 */
export interface Effect {
  lufs: number;
  loop?: number;
  overtones?: number;
  make: () => Sound;
}

type Curve = (t: number) => number;

// ---- curves

/** Straight lines through the points [time, value, time, value, ...]. */
export const line =
  (...points: number[]): Curve =>
  (t) => {
    let i = 0;
    while (i < points.length - 4 && t >= points[i + 2]!) i += 2;
    const [t0, v0, t1, v1] = points.slice(i, i + 4) as [number, number, number, number];
    return v0 + (v1 - v0) * Math.min(1, Math.max(0, (t - t0) / (t1 - t0)));
  };

/** A value that strays between -1 and 1, `hz` times a second: nothing alive or worn keeps still. */
export function wander(hz: number, seed = 1): Curve {
  const r = random(seed);
  const values = Array.from({ length: 512 }, () => r() * 2 - 1);
  return (t) => {
    const k = Math.floor(t * hz);
    const ease = 0.5 - 0.5 * Math.cos(Math.PI * (t * hz - k));
    return values[k % 512]! * (1 - ease) + values[(k + 1) % 512]! * ease;
  };
}

/** `count` sounds thrown unevenly over `sec`, the later ones softer. */
export function scatter(
  count: number,
  sec: number,
  one: (r: () => number, k: number) => Sound,
  seed = count,
) {
  const r = random(seed);
  const places = Array.from({ length: count }, (_, k) => (sec * (k + 0.8 * r())) / count);
  return mix(
    ...places.map((at, k) =>
      one(r, k)
        .gain(-5 * r() - (4 * k) / count)
        .delay(at),
    ),
  );
}

/**
 * Closes an endless sound that never rests: make it `fade` seconds longer than its `loop`, and its end, which
 * is folded onto its start, blends into it.
 */
export const blend = (s: Sound, fade = 0.2) => s.env(0, 0, fade, 1, s.sec - fade, 1, s.sec, 0);

// ---- struck and plucked things

/** How the overtones of some shapes lie. */
export const BAR = [1, 2.76, 5.4, 8.93];
export const TIN = [1, 1.47, 2.09, 2.56, 3.31, 4.1, 5.2];
export const GLASS = [1, 2.32, 4.25, 6.63];

/** A struck thing that rings: high overtones are softer and die first. */
export const struck = (hz: number, sec: number, overtones = BAR) =>
  mix(
    ...overtones
      .filter((ratio) => hz * ratio < 16000)
      .map((ratio, k) =>
        tone(hz * ratio, sec)
          .decay(sec / (1 + k * 0.6))
          .gain(-3 * k),
      ),
  );
export const bell = (hz: number, sec = 0.8) =>
  mix(
    tone(hz, sec, 'sine', [3.5, 1.2]).decay(sec * 0.9),
    tone(hz * 2, sec)
      .decay(sec * 0.5)
      .gain(-10),
  );
export const marimba = (hz: number, sec = 0.4) =>
  mix(
    tone(hz, sec).decay(sec),
    tone(hz * 3.95, 0.1)
      .decay(0.09)
      .gain(-9),
    tick(2400).gain(-12),
  );
/** Something heavy meets the ground. */
export const thud = (hz: number, sec = 0.2) => tone(sweep(hz * 2.4, hz, 0.06), sec).decay(sec);
/** A dry touch without a note. */
export const tick = (hz: number, sec = 0.02, seed = 1) => noise(sec, seed).bp(hz, 1.4).decay(sec);
export const latch = () =>
  mix(sample('Sticks(L)').speed(0.7).lp(3500), noise(0.02).hp(1500).decay(0.03).gain(-8));

/**
 * Something dry that sticks and slips: a hinge, a stem, leather, bending iron. `hz` is how often it slips,
 * `body` the resonance of what it hangs on.
 */
export const creak = (hz: Curve, sec: number, body: number, seed = 1) => {
  const stray = wander(17, seed);
  const slips = tone((t) => hz(t) * (1 + 0.3 * stray(t)), sec, 'saw').hp(300);
  return mix(slips.bp(body, 6), slips.bp(body * 1.9, 8).gain(-3), slips.bp(body * 3.3, 8).gain(-7)).env(
    0,
    0,
    0.05,
    1,
    sec * 0.7,
    0.8,
    sec,
    0,
  );
};

// ---- air, water and wet things

export const blip = (from: number, to: number, sec: number) =>
  tone(sweep(from, to, sec), sec, 'tri').decay(sec * 1.4);
/** One bubble. */
export const drop = (hz: number) => tone(sweep(hz, hz * 2.6, 0.07), 0.09).decay(0.12);
export const bubbles = (n: number, sec: number, low = 300, r = random(n)) =>
  mix(
    ...Array.from({ length: n }, () =>
      drop(low * 2.5 ** r())
        .gain(-12 * r())
        .delay(sec * r() ** 1.4),
    ),
  );
export const whoosh = (sec: number, low: number, high: number) =>
  noise(sec)
    .bp((t) => low * (high / low) ** Math.sin((Math.PI * t) / sec), 1.6)
    .env(0, 0, sec * 0.45, 1, sec, 0);
/** A wet thing is pressed: a narrow noise that slides up, in small slips. */
export const squelch = (sec: number, low = 260, seed = 1) => {
  const stray = wander(45, seed);
  return noise(sec, seed)
    .bp((t) => low * 3.5 ** (t / sec) * (1 + 0.5 * stray(t)), 5)
    .env(0, 0, sec * 0.15, 1, sec * 0.6, 0.7, sec, 0)
    .drive(3);
};
/** One swallow: the throat closes and opens. */
export const gulp = (hz = 190, sec = 0.14) => {
  const bend = line(0, hz * 1.5, sec * 0.4, hz * 0.7, sec, hz * 2.1);
  return mix(
    tone(bend, sec, 'saw').lp((t) => 4 * bend(t), 2),
    noise(sec).bp((t) => 5 * bend(t), 4),
  ).env(0, 0, sec * 0.15, 1, sec * 0.65, 0.8, sec, 0);
};

// ---- voices

/** Throat of a beast: a rough buzz through a vowel. */
export const throat = (hz: Curve, sec: number, v: 'a' | 'e' | 'i' | 'o' | 'u', size: number, rough = 0.25) =>
  mix(
    tone((t) => hz(t) * (1 + 0.03 * Math.sin(t * 41) + 0.02 * Math.sin(t * 67)), sec, 'saw'),
    noise(sec).gain(20 * Math.log10(rough)),
  ).vowel(v, size);

/** The cry of a barn owl has hardly a note: breath that is pressed through a narrow throat. */
export const screech = (hz: Curve, sec: number, seed: number) => {
  const stray = wander(70, seed);
  const hoarse = (t: number) => hz(t) * (1 + 0.07 * stray(t));
  return mix(
    tone(hoarse, sec, 'saw', [0.5, 1.6]).bp((t) => 1.9 * hz(t), 1.6),
    tone((t) => 1.03 * hoarse(t), sec, 'saw')
      .hp(900)
      .gain(-7),
    noise(sec, seed).bp((t) => 2.4 * hz(t), 2.5),
  ).drive(2);
};

/** Resonances of the mouth, and how loud the sound leaves it; "m" and "n" keep it shut, "h" is breath alone. */
const MOUTH = {
  a: [800, 1250, 2700, 1],
  e: [480, 1900, 2600, 0.8],
  i: [300, 2300, 3000, 0.65],
  o: [480, 880, 2600, 0.85],
  u: [330, 750, 2500, 0.65],
  l: [360, 1250, 2800, 0.4],
  m: [260, 1100, 2300, 0.35],
  n: [270, 1600, 2600, 0.3],
} as const;

/** How a person speaks: `size` above 1 is a smaller head; `breath` and `rough` run from 0 to 1, a whisper has `breath` 5. */
interface Speaker {
  size?: number;
  breath?: number;
  rough?: number;
  seed?: number;
}
type Syllable = [
  sound: keyof typeof MOUTH | 'h' | '-',
  sec: number,
  from?: number,
  to?: number,
  loud?: number,
];

const isSpoken = (syllable?: Syllable) => syllable !== undefined && !'-h'.includes(syllable[0]);

/** A curve without corners: nothing in a throat can jump. */
const soften =
  (curve: Curve, sec: number): Curve =>
  (t) =>
    [-0.5, -0.25, 0, 0.25, 0.5].reduce((sum, share) => sum + curve(t + share * sec), 0) / 5;

/**
 * A human voice without words. Each syllable is a sound (or "-" for a pause), its seconds, the pitch at its
 * start and end, and perhaps its loudness. A phrase slides up to its first note and sinks at its end, and a
 * little breath follows it.
 */
export function voice(
  syllables: Syllable[],
  { size = 1, breath = 0.1, rough = 0.1, seed = 1 }: Speaker = {},
) {
  const pitch: number[] = [];
  const level: number[] = [0, 0];
  const air: number[] = [0, 0];
  const mouth: number[][] = [[], [], []];
  let [t, loudest] = [0, 0];
  for (const [k, syllable] of syllables.entries()) {
    const [sound, sec, from = 200, to = from, loud = 1] = syllable;
    const end = t + sec;
    if (sound === '-') {
      level.push(t + 0.01, 0, end, 0);
      air.push(t + Math.min(0.12, sec * 0.8), 0, end, 0);
    } else if (sound === 'h') {
      level.push(t + 0.01, 0, end - 0.02, 0);
      air.push(t + 0.3 * sec, loud, end, 0.6 * loud);
    } else {
      const [f1, f2, f3, open] = MOUTH[sound];
      const isFirst = !isSpoken(syllables[k - 1]);
      const isLast = !isSpoken(syllables[k + 1]);
      const slide = Math.min(0.05, sec * 0.3);
      loudest = Math.max(loudest, open * loud);
      pitch.push(t, isFirst ? 0.92 * from : from, t + slide, from);
      pitch.push(end - slide, to, end, isLast ? 0.93 * to : to);
      for (const [i, f] of [f1, f2, f3].entries()) {
        mouth[i]!.push(t + 0.3 * sec, f * size, t + 0.75 * sec, f * size);
      }
      level.push(t + slide, open * loud, end - slide, 0.8 * open * loud);
      if (isLast) level.push(end, 0);
      air.push(t + slide, breath * open * loud, end, breath * open * loud);
    }
    t = end;
  }
  const tremble = wander(5, seed + 1);
  const melody = soften(line(...pitch), 0.05);
  return utter({
    sec: t + 0.12,
    hz: (s) => melody(s) * (1 + 0.012 * tremble(s)),
    voice: soften((s) => Math.max(0, 1 - breath / 5) * line(...level, t + 0.02, 0)(s), 0.02),
    air: soften(line(...air, t + 0.1, 0), 0.03),
    mouth: mouth.map((points) => soften(line(...points), 0.05)),
    size,
    rough,
    seed,
  }).gain(20 * Math.log10(loudest) - 9);
}

/**
 * What somebody says behind a door or through a smile: letters become sounds, blanks short pauses. The pitches
 * are spread over the whole phrase, and no two letters last equally long.
 */
export function murmur(letters: string, pitches: number[], seed = 1): Syllable[] {
  const r = random(seed);
  const sounds = [...letters.replaceAll(' ', '-')] as Syllable[0][];
  const lengths = sounds.map((sound, i) => {
    const isVowel = 'aeiou'.includes(sound);
    return (isVowel ? 0.1 : 0.05) * (0.8 + 0.5 * r()) * (i === sounds.length - 1 ? 2 : 1);
  });
  const whole = lengths.reduce((sum, sec) => sum + sec, 0);
  const melody = line(...pitches.flatMap((hz, i) => [(i * whole) / (pitches.length - 1), hz]));
  let t = 0;
  return sounds.map((sound, i) => {
    const from = t;
    t += lengths[i]!;
    return [sound, lengths[i]!, melody(from), melody(t), 0.8 + 0.2 * r()];
  });
}

/** A laugh: each "ha" is a push of breath and then a note. The breath runs out, so they come slower and softer. */
export const laugh = (pitches: number[], vowel: 'a' | 'e' | 'o' | 'u' = 'a', pace = 0.17): Syllable[] =>
  pitches.flatMap((hz, k) => {
    const sec = pace * (1 + 0.4 * (k / pitches.length) ** 2 + 0.08 * Math.sin(5 * k));
    const loud = (1 - 0.7 * (k / pitches.length) ** 1.5) * (0.85 + 0.15 * Math.sin(9 * k + 1));
    return [
      ['h', 0.45 * sec, hz, hz, 0.35 * loud],
      [vowel, 0.55 * sec, 1.07 * hz, 0.9 * hz, loud],
    ] satisfies Syllable[];
  });

/** Breath through an open mouth, in or out. */
export const breathe = (sec: number, from: number, to: number, seed = 1) => {
  const air = noise(sec, seed);
  return mix(air.bp(sweep(from, to, sec), 3), air.bp(sweep(from * 2.3, to * 2.3, sec), 4).gain(-6)).env(
    0,
    0,
    sec * 0.4,
    1,
    sec,
    0,
  );
};

// ---- machines

/** A clean electronic beep. */
export const beep = (hz: number, sec: number, shape: 'tri' | 'square' | 'sine' = 'tri') =>
  tone(hz, sec, shape).env(0, 0, 0.006, 1, sec - 0.012, 1, sec, 0);
