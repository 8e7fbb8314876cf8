// The third chapter: lift, tanks, the slugs' hall and the pools.
import { sample } from '../tools/samples.ts';
import { mix, noise, sweep, tone } from '../tools/signal.ts';
import {
  BAR,
  blend,
  breathe,
  bubbles,
  creak,
  drop,
  type Effect,
  gulp,
  latch,
  line,
  scatter,
  screech,
  squelch,
  struck,
  TIN,
  throat,
  thud,
  tick,
  voice,
  wander,
  whoosh,
} from './common.ts';

/** Flames: a soft roar that flutters, with sparks in it. */
const flames = (sec: number, seed = 1) => {
  // One draught drives both the colour of the roar and the speed of its flutter, so the fire
  // brightens and trembles together. Separate wanders would pull it apart into two noises.
  const draught = wander(19, seed);
  const roar = mix(
    noise(sec, seed).bp((t) => 420 + 160 * draught(t), 0.9),
    noise(sec, seed + 1)
      .bp(1500, 0.7)
      .gain(-7),
  ).am((t) => 11 + 9 * draught(t), 0.3);
  // About 22 sparks a second, rounded up so that `scatter` gets a whole number and even a short
  // flame has some: 0.42 s gives 10, 5.2 s gives 115.
  const sparks = scatter(Math.ceil(sec * 22), sec, (r, k) => tick(1800 + 3200 * r(), 0.012, k + 1), seed);
  return mix(roar, sparks.gain(15));
};

/** A bolt as thick as an arm springs back into its wall. */
const bolt = (hz: number, seed: number) =>
  mix(
    noise(0.09, seed)
      .bp(sweep(900, 2400, 0.09), 2)
      .gain(-8),
    mix(
      struck(hz, 0.45, [1, 1.52, 2.31, 3.4, 4.7]),
      thud(88, 0.22),
      tick(2600, 0.03, seed),
      latch().speed(0.7).gain(-2),
    ).delay(0.08),
  );

/**
 * As in the second chapter, one-shots are trimmed and loops are not. The loops that use `blend`
 * render their bed longer than `loop`, by the stretch that is folded over the seam: 5.2 for 5, 2.2
 * for 2, and 0.72 for 0.6, where `blend` is given 0.12. Change one of these numbers and the others
 * must follow.
 */
export const effects: Record<string, Effect> = {
  '0ENTERWATER.mp3': {
    lufs: -13,
    // Two noises move in opposite ways: the first darkens from 8000 to 900 Hz as the water closes,
    // the second climbs from 1800 to 4200 as spray. The bubbles wait until 0.2, after the impact.
    make: () =>
      mix(
        thud(75, 0.22).gain(-1),
        noise(1.2)
          .lp(sweep(8000, 900, 0.6))
          .decay(0.9, 0.008),
        noise(1.2, 5)
          .bp(sweep(1800, 4200, 0.4), 1)
          .env(0, 0, 0.1, 1, 1.2, 1)
          .decay(1.3)
          .am(27, 0.5)
          .gain(-4),
        bubbles(22, 0.9, 260).gain(-8).delay(0.2),
      )
        .room(0.5, 0.15)
        .trim(-42),
  },
  '0SLUGATTACCA.mp3': {
    lufs: -11,
    overtones: -6,
    // The tremor of the throat quickens with time, from 23 to 41 a second at 0.6 s, while the
    // pitch makes its climb in the first 0.35 s.
    make: () =>
      mix(
        throat(sweep(70, 190, 0.35), 0.6, 'o', 0.8, 0.7)
          .am((t) => 23 + 30 * t, 0.7)
          .env(0, 0, 0.05, 1, 0.4, 0.9, 0.6, 0)
          .drive(4),
        noise(0.5)
          .bp(sweep(900, 4200, 0.3), 3)
          .env(0, 0, 0.22, 1, 0.5, 0)
          .gain(-6),
        bubbles(9, 0.4, 220).gain(-4).delay(0.1),
      ).trim(-40),
  },

  // ---- lift
  '0FLYER.mp3': {
    lufs: -13,
    make: () =>
      screech(line(0, 760, 0.12, 980, 0.45, 1120, 0.68, 1560), 0.7, 3)
        .env(0, 0, 0.05, 0.7, 0.5, 1, 0.62, 0.8, 0.7, 0)
        .room(0.6, 0.2, 4000)
        .trim(-34),
  },
  '0FLYERHIT.mp3': {
    lufs: -12,
    make: () => {
      // Six wing beats that lose height and force: the upper edge drops from 2300 to 1400 Hz and
      // the gain to -7.5. The uneven starts keep it a flutter.
      const feathers = mix(
        ...[0, 0.06, 0.11, 0.18, 0.24, 0.33].map((at, k) =>
          whoosh(0.09, 700, 2300 - 180 * k)
            .gain(-1.5 * k)
            .delay(at),
        ),
      );
      return mix(
        sample('Slap').cut(0, 0.12).lp(2600).gain(-3),
        thud(130, 0.1),
        screech(line(0, 1250, 0.05, 1720, 0.2, 900), 0.2, 7)
          .env(0, 0, 0.01, 1, 0.12, 0.9, 0.2, 0)
          .delay(0.02),
        feathers.gain(1).delay(0.14),
      ).trim(-34);
    },
  },

  // ---- tanks
  '0FUOCHERELLO.mp3': {
    lufs: -22,
    loop: 5,
    make: () => {
      // The times are fixed by hand and uneven, with a few close pairs such as 1.41 and 1.47. The
      // last pop, at 4.44, is over well before the loop ends at 5 s, so none is cut at the seam.
      // Even ones are 5 louder than odd ones.
      const pops = [0.22, 0.31, 0.98, 1.41, 1.47, 2.36, 2.9, 3.02, 3.71, 4.38, 4.44].map((at, k) =>
        mix(tick(1300 + 260 * (k % 4), 0.035, k + 1), struck(640 + 90 * (k % 5), 0.04, [1, 1.7]).gain(-5))
          .gain(k % 2 ? 6 : 11)
          .delay(at),
      );
      // Only the flames are blended; the pops are laid on afterwards, so the overlap can't double
      // or fade them.
      return mix(blend(flames(5.2, 5).lp(5500)).gain(-5), ...pops);
    },
  },
  // steam is widest between 1.5 and 6 kHz; above that it only pricks
  '0GASSTEAM.mp3': {
    lufs: -16,
    make: () => {
      const push = wander(26, 4);
      // The envelope opens hard, sags to 0.6, then pushes again twice before it falls to 0.25 at
      // 1.2 s. There the struck bar marks the valve closing, and the rest of the steam drains away
      // by 1.4.
      const jet = mix(
        noise(1.4, 2).bp(3000, 0.7).lp(6500),
        noise(1.4, 5)
          .bp((t) => 1250 + 260 * push(t), 2)
          .gain(-1),
      ).env(0, 0, 0.012, 1, 0.1, 0.6, 0.35, 0.8, 0.5, 0.65, 1.0, 0.9, 1.2, 0.25, 1.4, 0);
      const drips = mix(drop(1100).delay(1.3), drop(820).gain(-4).delay(1.42));
      return mix(
        tick(900, 0.06),
        thud(140, 0.08),
        jet,
        struck(480, 0.15, BAR).gain(-4).delay(1.2),
        drips.gain(-7),
      )
        .room(0.3, 0.12, 5000)
        .trim(-40);
    },
  },

  // ---- slugs
  '0SLUG.mp3': {
    lufs: -19,
    overtones: -6,
    loop: 2,
    make: () => {
      const weight = wander(5, 8);
      // Both bands lean on the same `weight`, so the low and the wet part of the body shift
      // together.
      const belly = mix(
        noise(2.2, 3).bp((t) => 330 + 130 * weight(t), 2.2),
        noise(2.2, 9)
          .bp((t) => 1100 + 420 * weight(t), 4)
          .am(wander(38, 2), 1)
          .gain(1),
      );
      // it draws itself up, then lets itself slide
      const pulls = [0.1, 0.52, 1.08, 1.6].map((at, k) =>
        squelch(k % 2 ? 0.44 : 0.3, k % 2 ? 150 : 210, k + 2)
          .lp(1500)
          .gain(k % 2 ? 5 : 1)
          .delay(at),
      );
      return mix(blend(belly).gain(-4), ...pulls, bubbles(9, 1.7, 240).gain(-9).delay(0.1));
    },
  },
  '0SLUGFUOCO.mp3': {
    lufs: -12,
    make: () => {
      const breath = mix(
        breathe(0.36, 380, 1250, 3),
        throat(sweep(60, 105, 0.36), 0.36, 'o', 0.7, 0.9)
          .env(0, 0, 0.25, 0.7, 0.36, 0)
          .gain(-8),
      );
      const burst = mix(
        flames(0.62, 4),
        noise(0.62, 7).bp(sweep(2600, 500, 0.55), 0.8),
        thud(85, 0.2).gain(-4),
      ).env(0, 0, 0.025, 1, 0.25, 0.8, 0.62, 0);
      // The breath is exactly 0.36 s long and the fire starts at 0.36, so inhaling turns into
      // blowing without a gap. Change the one and the delay has to change too. The drive lies over
      // both and ties them together.
      return mix(breath.gain(-5), burst.delay(0.36)).drive(1.6).trim(-38);
    },
  },
  '0SLUGMORTA.mp3': {
    lufs: -13,
    make: () => {
      // Flaps per second of the escaping air: 46 at the start, about 14 at 1.35 s. It slows as the
      // pressure goes, and it would cross zero near 1.9 s, so a longer sound needs a flatter
      // slope.
      const lips = (t: number) => 46 - 24 * t;
      const air = mix(
        noise(1.35, 6).bp(sweep(1500, 260, 1.3), 2.5),
        throat(sweep(150, 44, 1.3), 1.35, 'u', 0.8, 0.8),
      )
        .am(lips, 0.85)
        .env(0, 0, 0.04, 1, 0.7, 0.7, 1.35, 0)
        .drive(3);
      return mix(
        thud(80, 0.15).gain(-4),
        air,
        squelch(0.3, 170, 3).gain(-3).delay(0.85),
        bubbles(16, 0.7, 160).gain(-5).delay(0.7),
      ).trim(-38);
    },
  },

  // ---- pools
  '0APRIPORTONE.mp3': {
    lufs: -13,
    overtones: 4,
    make: () => {
      const drag = wander(11, 5);
      // `drag` moves the rumble's colour and tremor, and below it also nudges the teeth, so the
      // gate and its gear labour together.
      const rumble = noise(1.75, 2)
        .bp((t) => 210 + 60 * drag(t), 1)
        .am((t) => 12 + 3 * drag(t), 0.6)
        .env(0, 0, 0.2, 1, 1.6, 0.9, 1.75, 0);
      const rust = mix(
        creak(line(0, 22, 0.5, 58, 1, 34, 1.6, 66), 1.6, 410, 4),
        creak(line(0, 70, 0.8, 130, 1.6, 84), 1.6, 1050, 7).gain(-8),
      ).drive(2);
      // Thirteen teeth, 0.118 s apart, from about 0.2 to 1.62 s. Each third one is louder and has
      // the lowest pitch, 310, which gives the wheel a turn one can hear.
      const teeth = Array.from({ length: 13 }, (_, k) =>
        mix(struck(310 + 40 * (k % 3), 0.13, TIN), tick(1500, 0.02, k + 1))
          .gain(k % 3 ? -4 : 0)
          .delay(0.2 + 0.118 * k + 0.01 * drag(k)),
      );
      // The rust stops at 1.72 and the rumble fades out at 1.85; the heavy stop at 1.8 falls into
      // that fade. The envelope after the room brings the echo down to zero at 2.3.
      return mix(
        latch().speed(0.8),
        rumble.gain(1).delay(0.1),
        rust.gain(6).delay(0.12),
        mix(...teeth).gain(-1),
        mix(thud(64, 0.3), struck(170, 0.35, TIN).gain(-3), tick(900, 0.05))
          .gain(3)
          .delay(1.8),
      )
        .room(0.7, 0.25, 3000)
        .env(0, 1, 2, 0.9, 2.3, 0)
        .trim(-38);
    },
  },
  '0SPUTAFUOCO.mp3': {
    lufs: -12,
    make: () => {
      const spit = mix(
        tick(1400, 0.05),
        tone(sweep(700, 190, 0.09), 0.1, 'tri').decay(0.12),
        noise(0.1)
          .bp(sweep(3200, 900, 0.1), 1.4)
          .decay(0.12),
      );
      const fire = mix(flames(0.42, 8), noise(0.42, 3).hp(3200).gain(-9)).env(0, 0, 0.03, 1, 0.42, 0);
      // The gulp lasts 0.17 s and the spit leaves at 0.18, so swallowing and spitting don't blur.
      // The flame catches 40 ms later, already in flight.
      return mix(
        gulp(120, 0.17),
        squelch(0.15, 280, 5).gain(-5).delay(0.03),
        spit.gain(2).delay(0.18),
        fire.gain(1).delay(0.22),
      )
        .drive(1.5)
        .trim(-36);
    },
  },
  '0SPUTAACIDO.mp3': {
    lufs: -14,
    make: () => {
      // Ninety tiny events in 0.7 s run together into a fizz. Speeding the drops up 3.5 times
      // shortens them and lifts their pitch by as much: a drop of 500 Hz sounds at 1750.
      const fizz = scatter(90, 0.7, (r, k) =>
        mix(
          tick(3600 + 4200 * r(), 0.012, k + 1).gain(8),
          drop(500 + 700 * r())
            .speed(3.5)
            .gain(-7),
        ),
      );
      return mix(
        tick(1900, 0.05),
        noise(0.3)
          .bp(sweep(3400, 700, 0.18), 0.9)
          .decay(0.26),
        thud(150, 0.09).gain(-4),
        fizz.env(0, 1, 0.2, 0.8, 0.75, 0.12).gain(3).delay(0.07),
        noise(0.72, 4).hp(5200).am(wander(90, 3), 0.9).env(0, 0, 0.12, 1, 0.72, 0).gain(-10),
      ).trim(-36);
    },
  },
  '0BOCCAMOAN.mp3': {
    lufs: -12,
    // The voice rises from 118 to 190 Hz and sinks to 96, over 0.8 s in all. The slap is cut to
    // 0.1 s and kept dull, so it only opens the mouth.
    make: () =>
      mix(
        sample('Slap').cut(0, 0.1).lp(1800).gain(-6),
        voice(
          [
            ['m', 0.1, 118, 135],
            ['o', 0.2, 150, 186],
            ['a', 0.26, 190, 160],
            ['u', 0.24, 150, 96, 0.8],
          ],
          { size: 0.66, breath: 0.35, rough: 0.55, seed: 4 },
        ).drive(2.5),
        squelch(0.16, 230, 3).gain(-10).delay(0.06),
      )
        .room(0.4, 0.18, 2600)
        .trim(-34),
  },
  // it takes its time to die, and says goodbye with a kiss
  '0BOCCADEAD.mp3': {
    lufs: -12,
    make: () => {
      // Five vowels, 2.45 s together, falling from a peak of 232 to 66 Hz. The level drops over
      // the last three, so the breath runs out along with the pitch.
      const moan = voice(
        [
          ['o', 0.3, 165, 228],
          ['a', 0.6, 232, 205],
          ['a', 0.5, 200, 150, 0.9],
          ['o', 0.55, 148, 104, 0.8],
          ['u', 0.5, 102, 66, 0.7],
        ],
        { size: 0.66, breath: 0.45, rough: 0.6, seed: 9 },
      );
      const chest = throat(sweep(112, 34, 2.3), 2.4, 'o', 0.7, 0.6)
        .am(23, 0.5)
        .env(0, 0, 0.3, 0.8, 1.6, 0.8, 2.4, 0);
      // First the suction, 0.19 s of rising noise with a quickening flutter, then the smack at
      // 0.18: a short upward tone and a tick on the same instant.
      const kiss = mix(
        noise(0.19, 5)
          .bp(sweep(1300, 3300, 0.19), 5)
          .am((t) => 50 + 190 * t, 0.8)
          .env(0, 0, 0.14, 1, 0.19, 0),
        tone(sweep(620, 1500, 0.05), 0.06)
          .decay(0.08)
          .gain(3)
          .delay(0.18),
        tick(2300, 0.03).gain(3).delay(0.18),
      );
      // The kiss begins at 2.62, after the moan ends at 2.45. That short silence is what sets it
      // apart as a farewell.
      return mix(
        mix(moan.drive(2), chest.gain(-9), bubbles(14, 1.2, 160).gain(-13).delay(1)),
        kiss.delay(2.62),
      )
        .room(0.7, 0.2, 3000)
        .trim(-38);
    },
  },
  '0SBLOCCOPC2.mp3': {
    lufs: -13,
    overtones: 2,
    // Each bolt is lower than the one before, 265, 222, 176, and the last is louder and comes
    // after a longer wait, so it sounds final. `bolt` strikes 0.08 s after it starts, which puts
    // the blows at 0.08, 0.50 and 1.01 s.
    make: () =>
      mix(bolt(265, 1), bolt(222, 2).delay(0.42), bolt(176, 3).gain(2).delay(0.93))
        .room(0.7, 0.25, 2800)
        .env(0, 1, 1.25, 0.9, 1.6, 0)
        .trim(-38),
  },
  '0LASERGUNSHOT.mp3': {
    lufs: -16,
    loop: 0.6,
    make: () => {
      const strength = wander(31, 6);
      // The base near 100 Hz is cut by the high-pass at 700, so only the buzzing harmonics are
      // left. `strength` bends pitch and tremor at once, as one unsteady current.
      const arc = tone((t) => 100 + 14 * strength(t), 0.72, 'saw', [7.3, 2.5])
        .hp(700)
        .am((t) => 95 + 60 * strength(t), 0.8);
      const snaps = [0.03, 0.11, 0.14, 0.27, 0.36, 0.385, 0.51].map((at, k) =>
        mix(
          tick(3400 + 500 * (k % 3), 0.03, k + 1),
          tone(sweep(2600, 500, 0.03), 0.04, 'saw')
            .decay(0.05)
            .gain(-7),
        )
          .gain(k % 3 ? 1 : 6)
          .delay(at),
      );
      // The snaps stay outside the blend, and the last, at 0.51, is over by 0.55, inside the 0.6 s
      // loop. Held fire therefore repeats them whole.
      return mix(blend(arc, 0.12).gain(-10), ...snaps);
    },
  },
};
