// The menus of the shell and of the game, buttons and items.
import { sample } from '../tools/samples.ts';
import { mix, noise, sweep, tone } from '../tools/signal.ts';
import { bell, blip, drop, type Effect, marimba, scatter, struck, tick } from './common.ts';

/**
 * Maps the name of an audio file to the recipe for its sound. Building the table synthesises
 * nothing, because the work sits in the make functions and starts when one is called. A recipe
 * layers short sounds with mix, puts the layers into a common room where it has one, and trims
 * last, so that the trim works on the finished sound. The looped entry is the exception: it has no
 * trim, and its timing is laid out to fit the loop length.
 */
export const effects: Record<string, Effect> = {
  '0MENUCLICK.mp3': {
    lufs: -21,
    make: () =>
      mix(
        sample('Metronome Click').lp(6000),
        blip(1500, 900, 0.035).gain(-5),
        struck(640, 0.16, [1, 2.6]).gain(-4),
      ).trim(-36),
  },
  // a seed pod that pops open ...
  '0SOCIAL.mp3': {
    lufs: -21,
    make: () =>
      mix(
        sample('Metronome Click').lp(3500).gain(-4),
        drop(430).delay(0.035),
        tick(3200, 0.03).gain(-10).delay(0.05),
      )
        .room(0.15, 0.15)
        .trim(-40),
  },
  // ... and one that closes
  '0NO.mp3': {
    lufs: -21,
    make: () =>
      mix(
        sample('Metronome Click').speed(0.7).lp(2500).gain(-4),
        tone(sweep(640, 210, 0.1), 0.13)
          .decay(0.17)
          .delay(0.03),
      )
        .room(0.15, 0.15)
        .trim(-40),
  },
  'ITEMSELEZIONATO.wav': {
    lufs: -21,
    make: () => mix(struck(2900, 0.14, [1, 1.52, 2.44, 3.1]), tick(6500, 0.01).gain(-2)).trim(-36),
  },
  '0ITEMPICK.mp3': {
    lufs: -17,
    make: () =>
      mix(drop(420).gain(-6), marimba(783.99, 0.3), marimba(1174.66, 0.4).gain(1).delay(0.09))
        .room(0.25, 0.12)
        .trim(-36),
  },
  // heard for minutes on end: soft, round, and far from an alarm clock
  '0CRITICAL.mp3': {
    lufs: -16,
    overtones: -8,
    loop: 2,
    make: () => {
      const beat = sample('HeartBeat').speed(1.25).drive(6).lp(650);
      const note = tone(660, 0.11).env(0, 0, 0.015, 1, 0.07, 0.8, 0.11, 0).gain(1);
      const pair = mix(beat, beat.gain(-4).delay(0.3));
      // Two pairs one second apart fill the 2 s loop, so the step over the seam is one second too.
      // The notes, at 0.02 and 0.18 s, mark only the first pair.
      return mix(pair, pair.gain(-1).delay(1), note.delay(0.02), note.delay(0.18)).room(0.5, 0.2, 2500);
    },
  },
  '0TOUCH.mp3': {
    lufs: -17,
    // A and E in several octaves (110, 220, 329.63 and 659.26 Hz), with no third to make them
    // major or minor. The fade comes after the room because it has to silence the echo as well,
    // and it reaches zero at 1.7 s, exactly where the cut falls.
    make: () =>
      mix(
        bell(220, 1.8),
        bell(329.63, 1.6).gain(-5),
        bell(659.26, 1.2).gain(-12).delay(0.03),
        tone(110, 1.6).decay(1.9).gain(-4),
      )
        .room(1.6, 0.4, 3500)
        .env(0, 1, 1, 1, 1.7, 0)
        .cut(0, 1.7)
        .trim(-46),
  },
  // up for one language and back for the other
  '0LINGUA.mp3': {
    lufs: -19,
    make: () =>
      mix(marimba(587.33, 0.3), marimba(880, 0.3).delay(0.12), marimba(587.33, 0.35).gain(-2).delay(0.24))
        .room(0.2, 0.12)
        .trim(-34),
  },
  '0SCENA.mp3': {
    lufs: -16,
    make: () => {
      const air = noise(2.1)
        .bp(sweep(260, 3400, 1.7), 1.3)
        .env(0, 0, 0.5, 0.25, 1.5, 1, 2.1, 0);
      const leaves = scatter(90, 1.9, (r, k) => tick(2500 + 4500 * r(), 0.02 + 0.04 * r(), k + 1)).env(
        0,
        0.2,
        1.4,
        1.6,
        2,
        0.2,
      );
      const lift = tone(sweep(98, 392, 1.7), 2.1, 'tri')
        .env(0, 0, 1.4, 0.3, 2.1, 0)
        .gain(-6);
      // The fade starts at 1.7 s, when both sweeps arrive. It stands before the room, so the echo
      // may outlast it.
      return mix(air, leaves.gain(-2), lift).env(0, 1, 1.7, 1, 2.1, 0).room(0.6, 0.2).trim(-42);
    },
  },
};
