// The player's body, and the things that sound in a room beside its music.
import { sample } from '../tools/samples.ts';
import { carpet, mix, noise, sweep, tone } from '../tools/signal.ts';
import {
  bell,
  blend,
  breathe,
  bubbles,
  creak,
  type Effect,
  line,
  squelch,
  struck,
  throat,
  thud,
  tick,
  voice,
  wander,
  whoosh,
} from './common.ts';

/** One call of a gull: it breaks upward, hangs, and falls. */
const gull = (hz: number, sec: number, seed: number) => {
  const stray = wander(40, seed);
  // The times scale with sec, so short and long calls share one shape. For 1080 Hz and 0.42 s the
  // pitch starts near 778 Hz, peaks near 1166 at 0.076 s, is back at 1080 by 0.21 s and ends near
  // 713.
  const bend = line(0, 0.72, sec * 0.18, 1.08, sec * 0.5, 1, sec, 0.66);
  const cry = tone((t) => hz * bend(t) * (1 + 0.03 * stray(t)), sec, 'saw', [0.5, 0.6]);
  // The two bands stay put while the pitch moves through them, at 1350 and 2808 Hz for a call of
  // 1080. The attack is a fixed 0.03 s, so sec must stay above 0.05 or the envelope's points fall
  // out of order.
  return mix(cry.bp(hz * 1.25, 3), cry.bp(hz * 2.6, 4).gain(-2)).env(0, 0, 0.03, 1, sec * 0.6, 0.7, sec, 0);
};
/** Several calls that get shorter, from one bird. */
const gullCalls = (hz: number, lengths: number[], seed: number) => {
  let at = 0;
  // The callback changes at, so it depends on map going through the lengths in order. Lengths of
  // 0.42, 0.3 and 0.26 start at 0, 0.49 and 0.86 s.
  const calls = lengths.map((sec, k) => {
    // Must read at before the next line moves it on. A flock's calls use the seeds from seed to
    // seed + k, so keep the seeds of two flocks further apart than their number of calls.
    const call = gull(hz * (1 - 0.015 * k), sec, seed + k).delay(at);
    at += sec + 0.07;
    return call;
  });
  return mix(...calls);
};

/** A heart that is more pump than muscle. Its blow has a body between 300 and 900 Hz, for telephones. */
const wetBeat = (force: number, seed: number) => {
  const push = (hz: number) =>
    mix(
      thud(hz, 0.3).drive(8).gain(-9),
      noise(0.18, seed)
        .bp(sweep(950, 300, 0.12), 1.4)
        .decay(0.2)
        .gain(7),
      tone(sweep(420, 170, 0.07), 0.16)
        .decay(0.17)
        .gain(-4),
    );
  // The second squelch comes 0.31 s in, just behind the second push at 0.3. It takes seed + 1, so
  // beats that are mixed together need seeds at least two apart to differ throughout.
  const valve = mix(squelch(0.16, 420, seed), squelch(0.22, 360, seed + 1).delay(0.31)).gain(-3);
  // Force 1 leaves the level alone, and less force lowers it in proportion: 0.7 gives -2.7 and
  // 0.35 gives -5.85.
  return mix(push(74), push(62).gain(-3).delay(0.3), valve).gain(-9 * (1 - force));
};

/**
 * Entries with a loop leave out the trim that ends the others: their events are placed by the
 * clock of the loop, and a shifted start or end would upset the step over the seam.
 */
export const effects: Record<string, Effect> = {
  '0JUMP.mp3': {
    lufs: -17,
    make: () =>
      mix(
        tone(sweep(320, 900, 0.16), 0.2, 'tri').env(0, 0, 0.008, 1, 0.1, 0.7, 0.2, 0),
        whoosh(0.24, 500, 2600).gain(-7),
        breathe(0.22, 1100, 800).gain(-5).delay(0.1),
      ).trim(-34),
  },
  '0JUMPUW2.mp3': {
    lufs: -19,
    make: () =>
      mix(whoosh(0.42, 140, 620), thud(70, 0.2).gain(-8), bubbles(9, 0.34, 260).gain(-9).delay(0.1))
        .lp(1400)
        .trim(-36),
  },
  '0JUMPUW.mp3': {
    lufs: -21,
    make: () =>
      mix(
        thud(90, 0.16).gain(-4),
        noise(0.55)
          .bp(sweep(3800, 900, 0.4), 0.9)
          .decay(0.75, 0.03),
        whoosh(0.3, 300, 1500).gain(-5),
        bubbles(10, 0.4, 420).gain(-7).delay(0.12),
      ).trim(-36),
  },
  // starts again and again while he runs, so it begins and ends in the quiet between two breaths
  '0AGITATO.mp3': {
    lufs: -29,
    make: () => {
      // The gaps between the breaths differ slightly (0.37, 0.38, 0.36 s) to avoid a machine's
      // pulse. A breath out lasts 0.19 s, and the matching one in back starts just as it ends or
      // 0.01 s later, so move the two lists together.
      const out = [0.02, 0.39, 0.77, 1.13].map((at, k) =>
        mix(
          breathe(0.19, 1250, 820, k + 1),
          voice([['a', 0.14, 150, 125]], { breath: 0.9, rough: 0.5 }).gain(-19),
        ).delay(at),
      );
      const back = [0.22, 0.59, 0.96, 1.32].map((at, k) =>
        breathe(0.15, 1500, 2100, k + 9)
          .gain(-7)
          .delay(at),
      );
      return mix(...out, ...back)
        .env(0, 0.6, 0.3, 1, 1.1, 1, 1.5, 0.5)
        .trim(-40, 0.02, 0.04);
    },
  },
  // a blade on something that does not feel it: short, dry, and with nothing of a hit in it
  '0COLPOVANO.mp3': {
    lufs: -15,
    make: () =>
      mix(
        tick(2300, 0.05, 4),
        struck(930, 0.22).gain(-3),
        struck(1470, 0.16).gain(-8).delay(0.006),
        thud(190, 0.08).gain(-6),
      ).trim(-38),
  },
  '0HITTOLVAN.mp3': {
    lufs: -11,
    make: () =>
      mix(
        sample('Punch').cut(0, 0.3).speed(1.05),
        thud(58, 0.18).gain(-2),
        voice(
          [
            ['a', 0.1, 232, 290],
            ['a', 0.18, 284, 168, 0.7],
          ],
          { rough: 0.25, breath: 0.25 },
        )
          .drive(3)
          .gain(1)
          .delay(0.03),
      )
        .drive(1.4)
        .trim(-38),
  },
  // a thick bar through the air: lower and slower than a blade
  '0SPRANGATA.mp3': {
    lufs: -15,
    make: () =>
      mix(
        whoosh(0.32, 240, 2100),
        whoosh(0.26, 130, 520).gain(-1),
        struck(1150, 0.5).gain(-15).delay(0.1),
      ).trim(-36),
  },
  '0POWERUP2.mp3': {
    lufs: -16,
    // An E minor chord climbs from 659.3 to 1568 Hz, one bell per 0.075 s and a little louder at
    // each step, from -6 to -2. The last bell enters at 0.3 s, where the tone below reaches its
    // peak.
    make: () =>
      mix(
        ...[659.3, 784, 987.8, 1318.5, 1568].map((hz, k) =>
          bell(hz, 1.3)
            .gain(-6 + k)
            .delay(k * 0.075),
        ),
        tone(sweep(220, 880, 0.4), 0.5, 'tri').env(0, 0, 0.3, 0.25, 0.5, 0),
      )
        .room(0.6, 0.22)
        .trim(-36),
  },
  '0CARNVAGCUORE.mp3': {
    lufs: -15,
    overtones: -6,
    loop: 2.4,
    // Two beats 1.2 s apart in a loop of 2.4 s, so the pulse stays even across the seam.
    make: () => mix(wetBeat(1, 3), wetBeat(0.95, 7).delay(1.2)).room(0.5, 0.15, 1800),
  },
  '0CARNVAGCUORE2.mp3': {
    lufs: -17,
    overtones: -3,
    loop: 4,
    // Uneven on purpose: the gaps are 1.35 and 1.67 s, and 0.98 s from the last beat over the seam
    // to the first.
    make: () =>
      mix(wetBeat(0.7, 3), wetBeat(0.35, 5).delay(1.35), wetBeat(0.5, 9).delay(3.02)).room(0.5, 0.15, 1800),
  },
  '0VAG.mp3': {
    lufs: -13,
    overtones: -4,
    // The second throat runs about an octave above the first, 124 over 62 Hz at the start and 212
    // over 105 at 0.5 s. The closing envelope follows the room, so it fades the echo too.
    make: () =>
      mix(
        throat(line(0, 62, 0.5, 105, 1.2, 90, 1.9, 48), 1.9, 'o', 0.75, 0.5)
          .am(line(0, 17, 1.9, 9), 0.5)
          .env(0, 0, 0.35, 1, 1.2, 0.8, 1.9, 0)
          .drive(3),
        throat(line(0, 124, 0.5, 212, 1.9, 90), 1.9, 'a', 0.85, 0.4)
          .env(0, 0, 0.7, 0.7, 1.9, 0)
          .gain(-7),
        creak(line(0, 14, 0.9, 42), 0.9, 420, 4).gain(-4),
        squelch(0.35, 180, 2).gain(-9).delay(0.5),
        squelch(0.3, 240, 5).gain(-11).delay(0.95),
        bubbles(12, 0.9, 170).gain(-10).delay(0.9),
      )
        .room(0.9, 0.25, 2500)
        .env(0, 1, 1.6, 1, 2.1, 0)
        .trim(-40),
  },
  '0CORTOCIRCUITO.mp3': {
    lufs: -18,
    loop: 3,
    make: () => {
      const weak = wander(13, 6);
      // The same wander drives the filter and the flutter, so the buzz grows dull and slow
      // together. The tone is 0.2 s longer than the loop, as is the motor of the cart below;
      // change length and loop together.
      const buzz = tone(100, 3.2, 'square')
        .hp(250)
        .lp((t) => 2600 + 1500 * weak(t))
        .am((t) => 21 + 12 * weak(t), 0.6);
      const spark = (k: number) =>
        mix(tick(5200, 0.05, k), noise(0.12, k).hp(3000).am(wander(150, k), 1).decay(0.14).gain(-6));
      // Clusters with pauses between them. Every third spark, at 0.21, 1.12 and 1.8 s, is the
      // louder one.
      const bursts = [0.21, 0.29, 0.34, 1.12, 1.61, 1.66, 1.8, 2.55].map((at, k) =>
        spark(k + 1)
          .gain(k % 3 ? 3 : 8)
          .delay(at),
      );
      return mix(blend(buzz).gain(-9), ...bursts);
    },
  },
  '0CARRELLO.mp3': {
    lufs: -22,
    loop: 4,
    make: () => {
      const load = wander(3, 3);
      const motor = tone((t) => 118 + 5 * load(t), 4.2, 'saw')
        .lp(1500)
        .hp(150)
        .am(23, 0.35);
      const wheels = carpet(sample('Noise').bp(700, 1.2), 4, 5);
      const joint = mix(struck(740, 0.16, [1, 1.47, 2.6, 4.1]), thud(150, 0.1));
      // Three double knocks, 0.15 s within a pair and the second knock softer. The pairs lie 1.34
      // and 1.32 s apart, and 1.34 s again from 3.06 over the seam of the 4 s loop to 0.4, so the
      // speed seems steady.
      const joints = [0.4, 0.55, 1.74, 1.89, 3.06, 3.21].map((at, k) => joint.gain(k % 2 ? -5 : 0).delay(at));
      return mix(blend(motor).gain(-11), wheels.gain(-12), ...joints.map((j) => j.gain(-3)));
    },
  },
  '0GABBIANO.mp3': {
    lufs: -20,
    loop: 25,
    // The first and fourth groups are the near birds. The others are 12 to 15 lower, dulled by a
    // low-pass and given more room, which sets them far off. The last call ends by 22.2 s, well
    // inside the loop.
    make: () =>
      mix(
        gullCalls(1080, [0.42, 0.3, 0.26, 0.24, 0.2], 1).delay(1.2),
        gullCalls(1210, [0.5, 0.34], 8).gain(-12).lp(2600).room(1, 0.4).delay(6.1),
        gullCalls(960, [0.3, 0.24, 0.22], 14).gain(-15).lp(2200).room(1.4, 0.5).delay(11.4),
        gullCalls(1130, [0.55, 0.22, 0.2, 0.2, 0.18, 0.17, 0.16], 20).gain(-3).delay(15.3),
        gullCalls(1250, [0.36], 30).gain(-14).lp(2400).room(1.2, 0.5).delay(21.8),
      ).room(0.8, 0.15, 3500),
  },
};
