// Ambience under the music: sounds in time with it, or a carpet without any time.
import { mix, type Sound, tone } from './signal.ts';

export type Stereo = [left: Float32Array, right: Float32Array];

/** `sec` seconds with a sound at each `x` of a pattern that is spread evenly over them. */
export function inTime(sec: number, pattern: string, make: (nth: number) => Sound): Sound {
  const places = [...pattern.replace(/[\s|]/g, '')];
  const hits = places.flatMap((sign, i) => (sign === 'x' ? [(i * sec) / places.length] : []));
  return mix(...hits.map((at, nth) => make(nth).delay(at)));
}

/** The same sound on both sides, a moment later on the right: wide, but never hollow. */
export function spread(sound: Sound, later = 0.011): Stereo {
  return [sound.x, sound.delay(later).x];
}

/** A machine that never stops: the pitch moves by a hair, so that whole waves fit into the loop. */
export const hum = (hz: number, sec: number): Sound => tone(Math.round(hz * sec) / sec, sec);
