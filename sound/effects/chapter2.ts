// The second chapter: guard, hospital, the plants in the restroom and in the yard.
import { sample } from '../tools/samples.ts';
import { mix, noise, sweep, tone } from '../tools/signal.ts';
import {
  BAR,
  beep,
  bell,
  bubbles,
  creak,
  type Effect,
  GLASS,
  gulp,
  latch,
  line,
  scatter,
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

/** Dry seeds in a husk, shaken `hz` times a second; `body` is the husk's note. One second without a seam. */
const rattle = (hz: number, body: number) => {
  // The wander is seeded with `hz`, so two rattles of different speed also swell differently.
  const swell = wander(9, hz);
  // Every shake is two ticks, the second at 1.9 times the note. `k` and `k + 50` feed them
  // different seeds, so they don't share one grain of noise.
  const seeds = (k: number) => mix(tick(body, 0.018, k), tick(body * 1.9, 0.012, k + 50).gain(-3));
  // One shake per slot of 1/hz second, so `hz` must be a whole number or the last slot won't end
  // on the second. Odd shakes are 2 quieter, like the back stroke of a hand. Loudness reads the
  // wander inside the second, but the timing reads it at whole seconds, far apart, so neighbours
  // shift unevenly. The 0.3 offset keeps the first shake away from the loop point; at 43 a second
  // the last starts near 42.3 / 43 = 0.984 s.
  const shakes = Array.from({ length: hz }, (_, k) =>
    seeds(k + 1)
      .gain(4 * swell(k / hz) - (k % 2) * 2)
      .delay((k + 0.3 + 0.2 * swell(k)) / hz),
  );
  return mix(...shakes);
};

/** Pressed air out of something that lives. */
const hiss = (sec: number, from: number, to: number) =>
  noise(sec, 3)
    .bp(sweep(from, to, sec), 1.2)
    .am(wander(60, 2), 0.4);

/** Jaws without teeth, but with a lot of juice. */
const snap = () =>
  mix(
    sample('Clap(L)').speed(0.6).lp(3200),
    thud(95, 0.16),
    struck(240, 0.08, [1, 1.7, 2.6]).gain(-3),
    squelch(0.12, 300, 3).gain(-7).delay(0.02),
  ).drive(2);

/**
 * Each key is a file name, each value a recipe. `make` is a function, so loading this table
 * renders nothing. One-shots end in `trim`; the looped entries leave it out, because cutting
 * silence off either end would shift the beat of the loop. Where the sound is shorter than `loop`,
 * the rest of the period is a pause.
 */
export const effects: Record<string, Effect> = {
  // ---- machines at the entrance
  'BIBIN.wav': { lufs: -18, make: () => beep(1318.5, 0.09).then(beep(1760, 0.13), 0.05).lp(5000).trim(-40) },
  '0ATTENTION.mp3': {
    lufs: -17,
    make: () => {
      // The second beep is a fifth above the first: 523.25 brings 784.9 with it, 6 quieter.
      const pair = (hz: number, sec: number) => mix(beep(hz, sec), beep(hz * 1.5, sec).gain(-6));
      return pair(523.25, 0.22).then(pair(698.46, 0.3), 0.04).am(31, 0.2).lp(4500).trim(-40);
    },
  },
  '0ERROR.mp3': {
    lufs: -17,
    overtones: -11,
    // The high-pass at 200 sits above the 93 Hz fundamental, so the buzz is carried by the odd
    // harmonics from 279 Hz up. The envelope reaches zero exactly at the tone's 0.58 s, which
    // avoids a click.
    make: () =>
      tone(93, 0.58, 'square').lp(1700).hp(200).am(46, 0.35).env(0, 0, 0.01, 1, 0.5, 1, 0.58, 0).trim(-40),
  },
  '483598__vostane__wrong.mp3': {
    lufs: -15,
    // 185 and 196.5 Hz rub against each other 11.5 times a second, and that beating is the
    // sourness. The square at 370 doubles the lower one an octave up. Drive comes after the
    // envelope, so the fade also eases the distortion.
    make: () =>
      mix(tone(185, 0.68, 'saw'), tone(196.5, 0.68, 'saw'), tone(370, 0.68, 'square').gain(-8))
        .bp(1100, 0.6)
        .env(0, 0, 0.008, 1, 0.6, 0.95, 0.68, 0)
        .drive(3)
        .trim(-40),
  },
  // the bell, then the doors; the lift stands while they move
  '0ELEVATOR.mp3': {
    lufs: -17,
    // The second bell falls a fourth, from 1174.66 to 880. The door noise runs from 0.55 to 1.30
    // s, and the thud at 1.27 lands in its last fade, so the doors seem to stop because they hit.
    // The cut follows the room and therefore limits the echo too.
    make: () =>
      mix(
        bell(1174.66, 1.1),
        bell(880, 1.1).gain(-2).delay(0.22),
        noise(0.75)
          .bp(sweep(1500, 700, 0.75), 1.3)
          .env(0, 0, 0.12, 0.6, 0.65, 0.8, 0.75, 0)
          .gain(-4)
          .delay(0.55),
        mix(thud(95, 0.2), tick(900, 0.05).gain(6)).gain(-3).delay(1.27),
      )
        .room(0.5, 0.15)
        .cut(0, 1.6)
        .trim(-40, 0.001, 0.08),
  },

  // ---- the guard
  '0GUNLOAD.mp3': {
    lufs: -15,
    make: () => {
      // One stroke of the metal; `hz` only tunes the struck bar, while the latch and the tick stay
      // the same.
      const slide = (hz: number) =>
        mix(latch().speed(1.3), struck(hz, 0.09, BAR).gain(-7), tick(3400, 0.02).gain(-3));
      // Back at 0, forward at 0.17, the second stroke higher and louder so it reads as the closing
      // one. The creak from 0.28 to 0.70 follows both.
      return mix(
        slide(1150),
        noise(0.1).bp(2600, 1.5).gain(-14).delay(0.04),
        slide(1500).gain(2).delay(0.17),
        creak(line(0, 45, 0.2, 110, 0.4, 70), 0.42, 620, 6).delay(0.28),
      )
        .room(0.3, 0.18, 4000)
        .trim(-36);
    },
  },
  '266682__fembrow__door-close.mp3': {
    lufs: -11,
    overtones: 2,
    // The envelope stands after the room so that it closes the echo as well: everything is silent
    // at 0.95 s, although the room alone would ring on.
    make: () =>
      mix(
        sample('Door').speed(0.72).lp(2200),
        thud(68, 0.35),
        struck(150, 0.25, [1, 1.6, 2.5, 3.3]).lp(1500).gain(-6),
        latch().gain(1).delay(0.05),
      )
        .drive(1.5)
        .room(1, 0.4, 2200)
        .env(0, 1, 0.5, 0.9, 0.95, 0)
        .trim(-38),
  },

  // ---- hospital
  '0BATTITO.mp3': {
    lufs: -25,
    loop: 1,
    // A tenth of a second of tone in a one-second loop gives 60 beats a minute. The 0.05 delay
    // keeps the attack clear of the loop point.
    make: () => tone(988, 0.1).env(0, 0, 0.012, 1, 0.075, 0.9, 0.1, 0).delay(0.05).room(0.4, 0.15, 2500),
  },
  '0LIBRI.mp3': {
    lufs: -18,
    make: () => {
      // Thirteen spines, each 90 Hz above the one before, from 1500 to 2580. The `k % 3` term
      // delays some by 6 or 12 ms, and odd ones are 3 quieter, so the run doesn't sound like a
      // machine. The last falls at 0.54 s.
      const fingers = mix(
        ...Array.from({ length: 13 }, (_, k) =>
          mix(tick(1500 + 90 * k, 0.018, k + 1), thud(260, 0.03).gain(-9))
            .gain(-3 * (k % 2))
            .delay(0.045 * k + 0.006 * (k % 3)),
        ),
      );
      const pull = noise(0.24, 5)
        .bp(sweep(1300, 3400, 0.24), 1.1)
        .env(0, 0, 0.16, 1, 0.24, 0);
      // The pull starts at 0.6, after the last finger, and ends at 0.84; the thud at 0.83 catches
      // its end.
      return mix(fingers, pull.gain(-3).delay(0.6), thud(140, 0.08).gain(-6).delay(0.83))
        .room(0.2, 0.15, 3500)
        .trim(-34);
    },
  },
  '0LUCCHETTO.mp3': {
    lufs: -17,
    make: () => {
      // Four pins with gaps of 30, 25 and 35 ms, each 300 Hz higher than the last.
      const key = mix(...[0, 0.03, 0.055, 0.09].map((at, k) => tick(3000 + 300 * k, 0.012, k + 1).delay(at)));
      const shackle = mix(
        struck(1750, 0.16, BAR),
        latch().speed(1.5),
        struck(820, 0.1, [1, 1.8]).gain(-6).delay(0.05),
      );
      // Key, turn, then shackle: the tick at 0.25 stands alone between the two so that the three
      // steps stay distinct.
      return mix(key, tick(1700, 0.025).gain(2).delay(0.25), shackle.delay(0.36))
        .room(0.2, 0.15, 4000)
        .trim(-36);
    },
  },
  'SCASSINA.wav': {
    lufs: -12,
    overtones: -2,
    make: () => {
      // Both creaks speed up towards the end, the lower one from 34 to 150, so the strain is
      // highest just before the metal gives.
      const bend = mix(
        creak(line(0, 34, 0.5, 88, 0.62, 150), 0.62, 520, 5),
        creak(line(0, 68, 0.62, 210), 0.62, 1350, 9).gain(-5),
      ).drive(3);
      const give = mix(
        sample('Crash').cut(0, 0.35).decay(0.4).gain(-2),
        struck(290, 0.4, TIN),
        thud(90, 0.2),
        latch(),
      );
      // The bend lasts 0.62 s and the break comes at 0.57. Those 50 ms of overlap matter: with a
      // gap, the two would sound like separate events.
      return mix(bend.gain(-2), give.delay(0.57)).room(0.4, 0.2, 3800).trim(-36);
    },
  },
  '0BOTTIGLIE.mp3': {
    lufs: -16,
    // Each `r()` is a fresh draw, so pitch and ring length vary independently. For draws from 0 to
    // 1 that means 1050 to 2350 Hz and 0.2 to 0.4 s.
    make: () =>
      scatter(17, 0.85, (r) =>
        mix(struck(1050 + 1300 * r(), 0.2 + 0.2 * r(), GLASS), tick(4200, 0.008).gain(-7)),
      )
        .room(0.25, 0.15)
        .trim(-34),
  },
  '0CASSAFORTE.mp3': {
    lufs: -15,
    make: () => {
      // The pitch cycles through 2300, 2500 and 2700 while the seed keeps changing, so no two
      // clicks are quite equal.
      const click = (k: number) =>
        mix(tick(2300 + 200 * (k % 3), 0.012, k + 1), struck(3300, 0.03, BAR).gain(-12));
      // three hurried turns, with a breath between them
      const dial = [0, 0.05, 0.1, 0.15, 0.2, 0.25, 0.38, 0.43, 0.48, 0.53, 0.66, 0.7, 0.74].map((at, k) =>
        click(k).delay(at),
      );
      const bolt = mix(thud(120, 0.14), struck(430, 0.2, BAR).gain(-4), latch().speed(0.8));
      const door = mix(
        creak(line(0, 22, 0.6, 38), 0.6, 310, 8),
        noise(0.6).lp(380).env(0, 0, 0.2, 0.5, 0.6, 0),
      );
      // The bolt waits until 0.98, well after the last click at 0.74. The door moves from 1.2 to
      // 1.8, and the low thud at 1.74 stops it before its noise has gone.
      return mix(...dial, bolt.gain(2).delay(0.98), door.delay(1.2), thud(58, 0.3).gain(-3).delay(1.74))
        .room(0.4, 0.2, 3200)
        .trim(-38);
    },
  },
  '0SOLDI.mp3': {
    lufs: -17,
    make: () => {
      // The exponent 0.85 makes the counting speed up: the first gap is about 37 ms, the last
      // about 20. The divisor has to match the 24 notes for the run to fill its 0.55 s. Pitch
      // climbs 45 Hz a note, and the seeds 1 to 24 and 40 to 63 never meet.
      const notes = mix(
        ...Array.from({ length: 24 }, (_, k) =>
          mix(tick(2100 + 45 * k, 0.018, k + 1), tick(900, 0.014, k + 40).gain(-4)).delay(
            0.55 * (k / 24) ** 0.85,
          ),
        ),
      );
      const coin = (r: () => number) =>
        mix(struck(3300 + 1900 * r(), 0.16, [1, 1.52, 2.44]), tick(5200, 0.008).gain(-5));
      // The coins start at 0.66, when the last note, at about 0.53, has passed.
      return mix(notes.gain(2), scatter(7, 0.42, coin).delay(0.66))
        .room(0.2, 0.12)
        .trim(-34);
    },
  },
  '0SIRINGA.mp3': {
    lufs: -19,
    overtones: -5,
    make: () => {
      const plunger = creak(line(0, 140, 0.4, 260), 0.42, 2100, 4);
      const thick = mix(gulp(165, 0.28), squelch(0.26, 300, 6).gain(-6));
      // The liquid enters at 0.36, while the plunger still creaks until 0.42; the small tick at
      // 0.66 comes after the gulp has ended.
      return mix(plunger.gain(-9), thick.delay(0.36), tick(2600, 0.015).gain(-6).delay(0.66)).trim(-36);
    },
  },

  // ---- blades and plants
  'SVIZZERO.wav': {
    lufs: -15,
    make: () => mix(whoosh(0.2, 900, 6200), struck(4300, 0.4, [1, 1.41]).gain(-13).delay(0.05)).trim(-34),
  },
  '0MANOSQUASH.mp3': {
    lufs: -12,
    // The second squelch starts at 0.24, just before the first ends at 0.25, so the wet part runs
    // on after the blow.
    make: () =>
      mix(
        tick(3000, 0.03),
        sample('Slap').cut(0, 0.15).lp(3500).gain(-2),
        thud(110, 0.14),
        squelch(0.2, 260, 2).delay(0.05),
        squelch(0.16, 420, 6).gain(-5).delay(0.24),
        bubbles(6, 0.2, 240).gain(-8).delay(0.15),
      )
        .drive(1.5)
        .trim(-34),
  },
  // the swelling hiss is the warning, the crack is the blow
  '0FRUSTAPIANTA.mp3': {
    lufs: -11,
    make: () => {
      // The envelope holds back at 0.16 to 0.3 for the first 0.3 s and peaks only at 0.68. That
      // slope is the time a player has to react.
      const warning = mix(
        hiss(0.72, 1400, 5200),
        throat(sweep(80, 190, 0.72), 0.72, 'i', 0.9, 0.6).gain(-10),
      ).env(0, 0, 0.02, 0.16, 0.3, 0.3, 0.68, 1, 0.72, 0);
      const crack = mix(
        noise(0.05).hp(1800).decay(0.06, 0.001).gain(6),
        sample('Slap').speed(1.3).hp(500),
        thud(120, 0.12),
      );
      // The warning is silent at 0.72 and the crack falls at 0.73. The whoosh, from 0.64 to 0.76,
      // bridges that gap so the blow grows out of the hiss.
      return mix(warning.gain(-3), whoosh(0.12, 700, 4200).gain(-5).delay(0.64), crack.delay(0.73))
        .room(0.45, 0.2, 4500)
        .trim(-38);
    },
  },
  // a plant dies: a human scream, bent and slowed, with a hollow stem and sap in it
  '377216__brevolt__agony-3.wav': {
    lufs: -11,
    make: () => {
      // Speed falls from 0.95 to 0.55 in 1.6 s, and pitch sinks with it. `Math.min` holds it
      // there; without the clamp it would reach zero at 3.8 s.
      const cry = sample('Scream')
        .speed((t) => 0.95 - 0.4 * Math.min(1, t / 1.6))
        .env(0, 1, 0.9, 1, 1.5, 0);
      // The same scream at roughly half speed, from 0.5 down to 0.32. It fades at 2.2 s, after the
      // cry has gone at 1.5, so the hollow body is what remains.
      const chest = sample('Scream')
        .speed((t) => 0.5 - 0.18 * Math.min(1, t / 1.6))
        .env(0, 0.6, 0.9, 1, 2.2, 0);
      return mix(
        cry.am(34, 0.45).drive(2),
        chest.gain(-5),
        whoosh(1.2, 180, 900).gain(-8),
        bubbles(14, 1, 150).gain(-9).delay(0.9),
      )
        .env(0, 1, 1.5, 0.9, 2.3, 0)
        .cut(0, 2.3)
        .room(0.8, 0.2, 3000)
        .trim(-40);
    },
  },
  '0SONAGLI.mp3': { lufs: -16, loop: 1, make: () => rattle(43, 5600) },
  '0SONAGLIBOMBA.mp3': { lufs: -14, loop: 1, make: () => rattle(61, 1500) },
  'SPLASH.wav': {
    lufs: -13,
    make: () => {
      // The pitch drifts with the wander and also rises by half its value per second, about 21
      // percent over 0.42 s. The band sits on the third harmonic. Different `hz`, seed and start
      // keep the two flies from merging into one.
      const fly = (hz: number, k: number) =>
        tone((t) => hz * (1 + 0.12 * wander(9, k)(t) + 0.5 * t), 0.42, 'saw')
          .bp(hz * 3, 1.5)
          .env(0, 0, 0.1, 1, 0.42, 0);
      return mix(
        sample('Slap').cut(0, 0.2).lp(2200),
        thud(85, 0.16),
        squelch(0.24, 210, 3).gain(1).delay(0.02),
        bubbles(8, 0.2, 200).gain(-6),
        fly(185, 2).gain(-6).delay(0.18),
        fly(228, 5).gain(-8).delay(0.22),
      ).trim(-38);
    },
  },
  '0BACCELLO.mp3': {
    lufs: -12,
    make: () => {
      const skin = creak(line(0, 16, 0.72, 74), 0.72, 640, 7);
      const fall = mix(
        tone(sweep(1500, 420, 0.48), 0.48),
        noise(0.48)
          .bp(sweep(1500, 420, 0.48), 6)
          .gain(-4),
      ).env(0, 0, 0.06, 0.8, 0.44, 1, 0.48, 0);
      const burst = mix(
        sample('Explosion').speed(1.6).cut(0, 0.6).hp(180).lp(3200).decay(0.7).gain(4),
        thud(80, 0.25).gain(-4),
        squelch(0.3, 260, 4).delay(0.05),
        bubbles(10, 0.35, 190).gain(-8).delay(0.12),
      );
      // Skin until 0.72, fall from 0.70 to 1.18, burst at 1.2: the 20 ms of near silence before
      // the burst make it hit harder. The last envelope also closes the room's echo by 1.95 s.
      return mix(skin.gain(-5), fall.gain(-15).delay(0.7), burst.delay(1.2))
        .room(0.5, 0.2, 2600)
        .env(0, 1, 1.5, 1, 1.95, 0)
        .trim(-38);
    },
  },
  // two breaths: a long one that swells and threatens, a short one that ends in a snort; then it listens
  'GROWLPRIMA.wav': {
    lufs: -18,
    overtones: -6,
    loop: 5.6,
    make: () => {
      const mood = wander(2.2, 4);
      // All times scale with `sec`, so the long and the short breath share one shape. Pitch peaks
      // at 60 percent and ends at 0.8 of its start: for `growl(2.1, 66, 92)` that is 92 at 1.26 s,
      // then 52.8. One `mood` moves both pitch and flutter, which keeps the two throats in one
      // animal; the second follows an octave higher.
      const growl = (sec: number, from: number, top: number) => {
        const hz = line(0, from, sec * 0.6, top, sec, from * 0.8);
        return mix(
          throat((t) => hz(t) + 5 * mood(t), sec, 'o', 0.8, 0.6)
            .am((t) => 24 + 6 * mood(t), 0.85)
            .drive(4),
          throat((t) => 2 * hz(t), sec, 'a', 0.85, 0.8)
            .am((t) => 24 + 6 * mood(t), 0.85)
            .gain(-5),
        ).env(0, 0, sec * 0.25, 0.55, sec * 0.65, 1, sec * 0.9, 0.5, sec, 0);
      };
      const sniff = (sec: number, seed: number) =>
        noise(sec, seed)
          .bp(sweep(900, 1900, sec), 2)
          .env(0, 0, sec * 0.5, 1, sec, 0)
          .gain(-9);
      // The last sniff ends at 5.0 s, which leaves 0.6 s of listening before the loop of 5.6
      // starts again.
      return mix(
        growl(2.1, 66, 92),
        sniff(0.35, 5).delay(2.3),
        growl(1.3, 72, 108).gain(-2).delay(2.8),
        squelch(0.3, 300, 3).gain(-8).delay(4.05),
        sniff(0.4, 6).gain(-3).delay(4.6),
      );
    },
  },
  'CARNATTACK.wav': {
    lufs: -11,
    // Hiss and throat swell until 0.35 to 0.4 s, and the jaws shut at 0.41, as both break off.
    make: () =>
      mix(
        hiss(0.42, 900, 3600).env(0, 0, 0.3, 0.8, 0.4, 1, 0.42, 0).gain(-9),
        throat(sweep(90, 160, 0.4), 0.4, 'a', 0.8, 0.5)
          .env(0, 0, 0.35, 1, 0.4, 0)
          .gain(-9),
        snap().delay(0.41),
      ).trim(-36),
  },
  // foam first, then the plant notices what it is
  '0ESTINTORE.mp3': {
    lufs: -13,
    make: () => {
      const foam = mix(
        noise(1.9).hp(1800).lp(9000),
        noise(1.9, 4).bp(900, 1).am(wander(30, 3), 0.7).gain(-4),
      ).env(0, 0, 0.015, 1, 1.25, 0.8, 1.9, 0);
      // The three vowels last 1.2 s in all and start at 0.5, so the squeal ends at 1.7, still
      // inside the 1.9 s of foam. Each vowel begins near the pitch where the one before stopped,
      // so it stays one cry.
      const squeal = voice(
        [
          ['i', 0.35, 520, 940],
          ['e', 0.45, 960, 760],
          ['u', 0.4, 740, 360, 0.7],
        ],
        { size: 1.5, breath: 0.5, rough: 0.9 },
      )
        .am(27, 0.5)
        .drive(3);
      return mix(
        latch().gain(-6),
        foam.gain(-10),
        squeal.gain(-3).delay(0.5),
        bubbles(16, 1, 320).gain(-7).delay(0.7),
      ).trim(-40);
    },
  },

  // ---- yard
  '0SEARCH.mp3': {
    lufs: -16,
    make: () => {
      const bags = (k: number) => noise(0.3, k).bp(2600, 0.7).am(wander(55, k), 1).env(0, 0, 0.08, 1, 0.3, 0);
      // A can that rolls out: the gaps shrink from 0.12 to 0.07 s and each knock is 2 quieter,
      // down to -12 at the seventh. Even gaps would sound like hammering.
      const can = mix(
        ...[0.5, 0.62, 0.73, 0.83, 0.92, 1, 1.07].map((at, k) =>
          struck(560 + 25 * (k % 3), 0.16, TIN)
            .gain(-2 * k)
            .delay(at),
        ),
      );
      return mix(
        bags(1),
        bags(2).gain(-2).delay(0.24),
        bags(3).gain(-1).delay(0.47),
        thud(130, 0.1).gain(-6).delay(0.2),
        can.gain(-1),
      )
        .room(0.3, 0.15, 3500)
        .trim(-34);
    },
  },
  '0GATTOARR.mp3': {
    lufs: -12,
    make: () => {
      // The vowels add up to 0.68 s, and the spit comes in at 0.62, over the closing `o`.
      const yowl = voice(
        [
          ['m', 0.05, 420, 480],
          ['i', 0.13, 500, 820],
          ['a', 0.3, 860, 780],
          ['o', 0.2, 760, 430, 0.8],
        ],
        { size: 1.55, breath: 0.3, rough: 0.6, seed: 5 },
      ).drive(3);
      const spit = noise(0.2).bp(4200, 0.8).env(0, 0, 0.03, 1, 0.2, 0);
      return mix(yowl, spit.gain(-9).delay(0.62)).room(0.35, 0.15, 4000).trim(-36);
    },
  },
  'PDPORCO.wav': {
    lufs: -15,
    make: () => {
      const gravel = scatter(34, 0.34, (r, k) => tick(1100 + 2600 * r(), 0.025, k + 1));
      // The gravel is scattered over 0.34 s, and the bar is struck at 0.33, as the last stones
      // fall. Its ring of 1.15 s makes up most of the sound.
      return mix(
        gravel.gain(7),
        noise(0.32).bp(1700, 0.9).env(0, 0, 0.2, 0.5, 0.32, 0).gain(-6),
        struck(980, 1.15, BAR).delay(0.33),
      )
        .room(0.3, 0.12)
        .trim(-34);
    },
  },
  '0CANCELLO.mp3': {
    lufs: -14,
    make: () => {
      const bolt = mix(
        noise(0.13)
          .bp(sweep(1700, 2600, 0.13), 2)
          .gain(-5),
        mix(latch(), struck(520, 0.14, BAR).gain(-5)).delay(0.13),
      );
      // The bolt slides for 0.13 s and then knocks; only after that, at 0.28, does the hinge start
      // to creak.
      return mix(
        bolt,
        creak(line(0, 26, 0.35, 62, 0.75, 38), 0.75, 460, 2)
          .drive(2)
          .delay(0.28),
      )
        .room(0.3, 0.12, 2800)
        .trim(-36);
    },
  },
};
