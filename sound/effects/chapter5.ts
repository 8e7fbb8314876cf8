// The fifth chapter: capsules, laboratories, library, blobs and the last battle.
import { sample } from '../tools/samples.ts';
import { mix, noise, type Sound, sweep, tone } from '../tools/signal.ts';
import {
  BAR,
  bell,
  blend,
  breathe,
  bubbles,
  creak,
  drop,
  type Effect,
  GLASS,
  gulp,
  latch,
  laugh,
  line,
  scatter,
  squelch,
  struck,
  throat,
  thud,
  tick,
  voice,
  wander,
  whoosh,
} from './common.ts';

/** Shards that rain down; `low` is the note of the biggest. */
const shards = (count: number, sec: number, low: number) =>
  scatter(count, sec, (r, k) =>
    mix(
      struck(low * 3 ** r(), 0.05 + 0.13 * r() ** 2, GLASS),
      tick(3800 + 2600 * r(), 0.016, k + 1).gain(10),
    ),
  );

/** Stone drags over stone: a rough low noise with grains that catch. */
const grind = (sec: number, seed = 1) => {
  // One slow curve steers both noise bands and the rate of the flutter, so the stone seems to lean
  // and ease as a single mass. The bands use neighbouring seeds so that they aren't the same noise
  // twice.
  const weight = wander(13, seed);
  const drag = mix(
    noise(sec, seed).bp((t) => 260 + 90 * weight(t), 1.2),
    noise(sec, seed + 1)
      .bp((t) => 880 + 300 * weight(t), 1.4)
      .gain(-5),
  ).am((t) => 23 + 9 * weight(t), 0.6);
  // The count follows the length, about 28 grains a second, rounded up: 4 for the 0.14 s of a
  // small stone and 65 for the 2.3 s of a wall. Short scrapes and long ones thus have the same
  // texture.
  const grains = scatter(Math.ceil(sec * 28), sec, (r, k) => tick(700 + 1500 * r(), 0.03, k + 1), seed);
  return mix(drag.gain(5), grains.gain(16));
};

/** The Great Architect never speaks with one voice: the same cry, out of several throats of unlike size. */
const several = (cry: (size: number, seed: number) => Sound) =>
  mix(cry(0.55, 2), cry(0.78, 5).gain(-3).delay(0.025), cry(1.15, 8).gain(-7).delay(0.06));

/** An icon on the wall: current through an old lamp, with a note in it. */
const lamp = (hz: (t: number) => number, sec: number) =>
  mix(
    tone(hz, sec, 'saw').lp(2400),
    tone((t) => 1.5 * hz(t), sec, 'square')
      .lp(2600)
      .gain(-8),
  )
    .am(100, 0.45)
    .env(0, 0, 0.012, 1, sec * 0.6, 0.7, sec, 0);

/**
 * No entry uses the result of another, so a recipe can be changed by itself. The helpers above are
 * different: shards, grind and lamp serve two entries each and several serves three, so a change
 * there has to be heard in all of them.
 */
export const effects: Record<string, Effect> = {
  // ---- capsules
  '0TECAVETRO2.mp3': {
    lufs: -12,
    // The first rain draws its notes from 1150 up to three times that, the second from 1900
    // upwards and softer. The big pieces thus fall first, and the small ones trickle on from 0.4
    // to about 1.15, where the fade has already begun.
    make: () =>
      mix(
        noise(0.3).hp(1400).decay(0.32).gain(7),
        thud(105, 0.16),
        struck(690, 0.3, GLASS).gain(-2),
        struck(940, 0.25, GLASS).gain(-5),
        shards(46, 0.45, 1150).gain(1).delay(0.03),
        shards(30, 0.75, 1900).gain(-5).delay(0.4),
      )
        .drive(1.3)
        .room(0.5, 0.15)
        .env(0, 1, 1.1, 0.8, 1.35, 0)
        .trim(-36),
  },
  '0MONSTER2.mp3': {
    lufs: -13,
    overtones: -4,
    make: () => {
      // The second throat runs about an octave above the first and turns at the same moments, so
      // they fuse into one. The flutter quickens with time, from 19 to 36.6 at 0.8 s, which makes
      // the growl tighten as it rises.
      const growl = mix(
        throat(line(0, 54, 0.4, 82, 0.8, 148), 0.8, 'o', 0.75, 0.7),
        throat(line(0, 108, 0.4, 166, 0.8, 300), 0.8, 'e', 0.8, 0.6).gain(-6),
      ).am((t) => 19 + 22 * t, 0.75);
      return mix(
        growl.env(0, 0, 0.08, 0.4, 0.68, 1, 0.8, 0).drive(4),
        bubbles(15, 0.7, 190).gain(-5),
        squelch(0.3, 200, 4).gain(-7).delay(0.12),
      ).trim(-36);
    },
  },
  '0TECAHIT.mp3': {
    lufs: -12,
    make: () => {
      const leaves = scatter(11, 0.13, (r, k) => tick(1100 + 1900 * r(), 0.022, k + 1), 6);
      const grunt = voice(
        [
          ['u', 0.08, 130, 168],
          ['o', 0.15, 160, 96, 0.8],
        ],
        { size: 0.8, breath: 0.4, rough: 0.8 },
      );
      // First the swing, at 0.05 the contact, and at 0.14 the answer of the one who was hit. The
      // grunt has to stay behind the contact, or the pain would come before its cause.
      return mix(
        whoosh(0.07, 900, 3800).gain(-7),
        mix(leaves.gain(11), thud(135, 0.1), squelch(0.15, 330, 3)).delay(0.05),
        grunt.drive(2.5).gain(-1).delay(0.14),
      ).trim(-34);
    },
  },

  '0BLOBDROP.mp3': {
    lufs: -13,
    // The slap and thud are the landing. The tone that bends upwards from 0.05 is the body
    // springing back, and the bubbles wait until 0.2, when the wet part is well under way.
    make: () =>
      mix(
        sample('Slap').speed(0.75).cut(0, 0.18).lp(3200),
        thud(110, 0.14).gain(-6),
        tone(sweep(330, 900, 0.12), 0.14)
          .decay(0.2)
          .gain(-3)
          .delay(0.05),
        squelch(0.26, 420, 6).gain(2).delay(0.08),
        bubbles(6, 0.2, 480).gain(-7).delay(0.2),
      ).trim(-36),
  },
  // brighter than a slug: the stone is heard through the slime, and it sticks
  '0BLOBSHIFT.mp3': {
    lufs: -22,
    loop: 2,
    // The drag is made 2.2 s long for a loop of 2 and goes through blend. The smacks and the
    // squelch stay outside it, so they have to end before the loop does: the last smack starts at
    // 1.78 and lasts 0.06 s.
    make: () => {
      const weight = wander(7, 12);
      const drag = mix(
        noise(2.2, 5).bp((t) => 1500 + 600 * weight(t), 1.6),
        noise(2.2, 8).bp((t) => 480 + 180 * weight(t), 3),
      ).am((t) => 33 + 12 * weight(t), 0.7);
      // Uneven starts and two alternating strengths keep the loop from ticking. The pitch begins
      // at 260, 290 or 320 and always jumps to 760, the small pluck of something that comes
      // unstuck.
      const smacks = [0.16, 0.49, 0.71, 1.2, 1.42, 1.78].map((at, k) =>
        mix(tone(sweep(260 + 30 * (k % 3), 760, 0.05), 0.06).decay(0.08), tick(1700, 0.02, k + 1).gain(5))
          .gain(k % 2 ? -5 : -1)
          .delay(at),
      );
      return mix(blend(drag), ...smacks, squelch(0.5, 230, 4).gain(-2).delay(0.85));
    },
  },
  '0SPITBLOB.mp3': {
    lufs: -14,
    // The lips part first, and the spit leaves at 0.075, just before their 0.09 s are over. The
    // drop's own delay counts from there, so it is heard at 0.165.
    make: () =>
      mix(
        squelch(0.09, 420, 3).gain(-3),
        mix(
          tone(sweep(900, 260, 0.05), 0.07).decay(0.1),
          tick(2300, 0.02).gain(7),
          noise(0.16)
            .bp(sweep(4200, 1300, 0.16), 1.5)
            .decay(0.2),
          drop(520).gain(-8).delay(0.09),
        ).delay(0.075),
      ).trim(-34),
  },
  '0POZZAVERDE.mp3': {
    lufs: -12,
    make: () => {
      const drain = wander(15, 7);
      // Everything slows and sinks as it drains: without the wander the noise centre goes from
      // 1250 down to 610 in 0.8 s, and the gurgle from 21 to 11.4 beats a second. The formulas use
      // the part's own time, so they start afresh wherever it is placed.
      const away = mix(
        noise(0.8, 3).bp((t) => 1250 - 800 * t + 200 * drain(t), 4),
        throat(sweep(240, 92, 0.8), 0.8, 'o', 0.9, 0.8).gain(-4),
      )
        .am((t) => 21 - 12 * t, 0.85)
        .env(0, 0, 0.15, 1, 0.8, 0);
      // The splash comes first and the drain sets in at 0.34, while the splash is still dying. The
      // bubbles run from 0.25 to 1.1 and bridge the two.
      return mix(
        thud(100, 0.15).gain(-6),
        noise(0.35)
          .bp(sweep(2600, 600, 0.3), 0.9)
          .decay(0.4)
          .gain(2),
        squelch(0.3, 450, 2).gain(2),
        away.gain(6).delay(0.34),
        bubbles(24, 0.85, 430).gain(-2).delay(0.25),
      ).trim(-38);
    },
  },

  // ---- laboratories
  '0FALLPOT.mp3': {
    lufs: -14,
    // The same rain of glass as for the big capsule, with fewer and higher pieces: the notes start
    // at 2100 and reach three times that, so the vessel sounds small.
    make: () =>
      mix(
        noise(0.12).hp(2600).decay(0.14).gain(3),
        struck(1480, 0.12, GLASS),
        struck(1910, 0.1, GLASS).gain(-3),
        shards(24, 0.45, 2100).gain(-2).delay(0.02),
      )
        .room(0.4, 0.14)
        .env(0, 1, 0.5, 0.8, 0.7, 0)
        .trim(-36),
  },
  // he is still pleased with himself when it closes
  '0MANOCHIUDE.mp3': {
    lufs: -12,
    overtones: 2,
    make: () => {
      // The rustle swells until 0.42 and is gone at 0.5, exactly where the hand shuts. The closing
      // leaves thus lead into the clap instead of running on beneath it.
      const leaves = mix(
        whoosh(0.5, 300, 3200),
        noise(0.5, 4).bp(2900, 0.8).am(wander(48, 3), 1).env(0, 0, 0.42, 1, 0.5, 0),
        creak(line(0, 40, 0.45, 130), 0.46, 520, 5).gain(-4),
      );
      const triumph = voice(laugh([270, 300, 335], 'a', 0.14), { size: 1.05, breath: 0.3, rough: 0.2 }).drive(
        2,
      );
      const shut = mix(sample('Clap(L)').speed(0.55).lp(2200), thud(85, 0.2), squelch(0.14, 220, 3).gain(-4));
      // The laugh starts at 0.1, before the hand shuts at 0.5. After the clap there is a pause,
      // then the gulp from 0.86 to 1.1, and the bubbles at 1.08 catch its end.
      return mix(
        leaves.gain(1),
        triumph.gain(-1).delay(0.1),
        shut.gain(2).delay(0.5),
        gulp(105, 0.24).gain(2).delay(0.86),
        bubbles(4, 0.1, 190).gain(-9).delay(1.08),
      )
        .room(0.4, 0.12, 3200)
        .trim(-36);
    },
  },
  // in and out, in and out: a chest full of leaves
  '0FIATONE.mp3': {
    lufs: -18,
    // Each cycle takes 0.5 s: in for 0.2 s with the filter rising, then out from 0.23 to 0.47 with
    // it falling and 3 louder. That leaves 0.03 s before the next breath. The seeds run from 1 to
    // 3 and from 4 to 6, so no two breaths share their noise.
    make: () =>
      mix(
        ...[0, 1, 2].flatMap((k) => [
          breathe(0.2, 700, 1500, k + 1).delay(k * 0.5),
          breathe(0.24, 1300, 560, k + 4)
            .gain(3)
            .delay(k * 0.5 + 0.23),
          scatter(7, 0.16, (r, seed) => tick(1100 + 1900 * r(), 0.02, seed + 1), k + 2)
            .gain(2)
            .delay(k * 0.5 + 0.25),
        ]),
      )
        .room(0.2, 0.1, 3500)
        .trim(-40),
  },
  // climbs until it nearly tips over, and finds that even funnier
  '0RISATAPAZZA.mp3': {
    lufs: -15,
    // The list is the melody: five steps up from 236 to 396, a stumble down to 330, one more try
    // at 384, and a last note at 300 that doesn't get back up.
    make: () =>
      voice(laugh([236, 268, 304, 348, 396, 330, 384, 300], 'a', 0.13), {
        size: 1.05,
        breath: 0.3,
        rough: 0.25,
        seed: 6,
      })
        .drive(1.8)
        .room(0.4, 0.14, 3200)
        .trim(-38),
  },
  '0MANOTESA.mp3': {
    lufs: -14,
    make: () => {
      const stem = mix(
        creak(line(0, 20, 0.68, 128), 0.68, 480, 7),
        creak(line(0, 44, 0.68, 250), 0.68, 1400, 3).gain(-5),
      ).drive(2);
      // The joints crack at uneven gaps while the stem stretches for 0.68 s. Each is higher and a
      // little louder than the last, the gain going from -3 to -0.2, so the tension is felt to
      // grow.
      const knuckles = [0.2, 0.33, 0.39, 0.52, 0.6].map((at, k) =>
        mix(
          tick(2100 + 280 * k, 0.012, k + 1).gain(9),
          sample('Clave(L)')
            .speed(0.55 + 0.07 * k)
            .decay(0.05),
        )
          .gain(-3 + k * 0.7)
          .delay(at),
      );
      return mix(stem, ...knuckles)
        .room(0.3, 0.12, 4000)
        .trim(-34);
    },
  },
  '0RIGHTPOT.mp3': {
    lufs: -16,
    // The brew rises until about 0.5, and the first bell at 0.52 answers it. The three bells form
    // a major triad, 0.1 s apart and each slightly louder, so it ends as a success.
    make: () =>
      mix(
        bubbles(26, 0.55, 340).gain(2),
        tone(sweep(240, 700, 0.5), 0.5, 'tri')
          .env(0, 0, 0.4, 1, 0.5, 0)
          .gain(-14),
        ...[1046.5, 1318.51, 1567.98].map((hz, k) =>
          bell(hz, 0.65)
            .gain(-3 + k)
            .delay(0.52 + 0.1 * k),
        ),
      )
        .room(0.5, 0.18)
        .env(0, 1, 1, 0.9, 1.3, 0)
        .trim(-36),
  },
  '0WRONGPOT.mp3': {
    lufs: -15,
    make: () => {
      const fizz = scatter(60, 0.6, (r, k) =>
        mix(
          tick(3200 + 3600 * r(), 0.012, k + 1).gain(8),
          drop(620 + 500 * r())
            .speed(1.6)
            .gain(-6),
        ),
      );
      const pop = mix(
        tone(sweep(760, 260, 0.08), 0.16).decay(0.2),
        noise(0.1).bp(1100, 0.9).decay(0.12).gain(3),
        squelch(0.14, 420, 3).gain(-2).delay(0.04),
      );
      // The fizz swells from 0.4 to full at 0.5 s and has dropped to 0.3 by 0.66; the pop falls
      // into that drop at 0.62. Without the drop the fizz would cover it.
      return mix(
        fizz.env(0, 0.4, 0.5, 1, 0.66, 0.3).gain(3),
        bubbles(12, 0.5, 480).gain(-4),
        pop.gain(1).delay(0.62),
      )
        .room(0.3, 0.12, 3500)
        .trim(-36);
    },
  },
  '0REVELATION.mp3': {
    lufs: -17,
    make: () => {
      const chord = [587.33, 739.99, 880, 1108.73, 1318.51, 1760]; // major with seventh and ninth
      // Each bell is doubled by a tone 0.3 percent higher, so it shimmers: the lowest beats about
      // 1.8 times a second and the highest about 5.3 times. The notes enter 0.028 s apart, a strum
      // of 0.14 s in all, and the final envelope cuts the long bells off at 1.1.
      return mix(
        ...chord.map((hz, k) =>
          mix(
            bell(hz, 2.2),
            tone(hz * 1.003, 1.4)
              .am(11 + k, 0.8)
              .decay(2, 0.05)
              .gain(-5),
          )
            .gain(-1.2 * k)
            .delay(0.028 * k),
        ),
        sample('Bell Tree').cut(0, 0.9).hp(1500).decay(0.9).gain(-9),
      )
        .room(0.8, 0.25)
        .env(0, 1, 0.8, 0.8, 1.1, 0)
        .trim(-38);
    },
  },
  '0GLUED.mp3': {
    lufs: -15,
    make: () => {
      const threads = mix(
        creak(line(0, 30, 0.4, 95), 0.42, 760, 4),
        noise(0.42, 6)
          .bp(sweep(600, 2300, 0.42), 6)
          .gain(4),
      ).env(0, 0, 0.3, 1, 0.42, 0);
      // The foot sinks in, the threads pull from 0.3 to 0.72, and the snap comes at 0.71, just
      // before they end. If the threads are made longer, the snap has to move with them.
      return mix(
        squelch(0.34, 150, 3).gain(2),
        tone(sweep(210, 130, 0.3), 0.3, 'tri')
          .am(26, 0.9)
          .env(0, 0, 0.1, 1, 0.3, 0)
          .gain(-7),
        threads.delay(0.3),
        mix(thud(190, 0.08), tick(1500, 0.02).gain(6)).gain(-1).delay(0.71),
      ).trim(-34);
    },
  },

  // ---- library
  '0PROJECT.mp3': {
    lufs: -17,
    make: () => {
      // The same click is used twice, the second time slower and therefore lower, so that one
      // slide drops and the next one locks. This relies on gain and speed giving a new sound each
      // time.
      const slide = mix(tick(2400, 0.02).gain(8), latch().speed(1.15), struck(560, 0.09, BAR).gain(-4));
      const fan = mix(tone(196, 0.62, 'saw').lp(1300), noise(0.62).bp(1200, 0.7).gain(2)).am(31, 0.25);
      return mix(
        slide.gain(-4),
        noise(0.08)
          .bp(sweep(1500, 2800, 0.08), 3)
          .gain(-8)
          .delay(0.04),
        slide.speed(0.85).delay(0.13),
        fan.env(0, 0, 0.1, 1, 0.35, 0.8, 0.62, 0).gain(-15).delay(0.1),
      )
        .room(0.3, 0.12, 4000)
        .trim(-38);
    },
  },
  // three phrases: they come, a thousand moons, it blossoms
  '0PROPHECY.mp3': {
    lufs: -20,
    make: () => {
      const choir = sample('Ohh Voices C 5(L)');
      // The notes are semitones away from the sample, since 2 ** (step / 12) is the speed: -3
      // gives about 0.84 and 4 about 1.26. The envelope follows the speed, so its times are real
      // seconds for all notes. The length must exceed 1.2 s, or sec - 0.7 would come before the
      // point at 0.5.
      const chord = (notes: number[], sec: number) =>
        mix(
          ...notes.map((step, k) =>
            choir
              .speed(2 ** (step / 12))
              .env(0, 0, 0.5, 1, sec - 0.7, 0.8, sec, 0)
              .gain(-2 * k)
              .delay(0.05 * k),
          ),
        );
      // Taken from voice itself, so the phrases below are checked against what voice accepts and
      // this type follows when that changes.
      type Syllables = Parameters<typeof voice>[0];
      // Three throats of different size say the same words 0.07 s apart, with a great deal of
      // breath and the low end filtered away, so words remain but hardly a voice. The hisses are
      // added once, at times counted from the start of the phrase.
      const whisper = (syllables: Syllables, sibilants: number[]) =>
        mix(
          ...[0.95, 1.08, 1.22].map((size, k) =>
            voice(syllables, { size, breath: 5, rough: 1, seed: 3 * k + 1 })
              .hp(380)
              .gain(11 - 2 * k)
              .delay(0.07 * k),
          ),
          ...sibilants.map((at, k) =>
            noise(0.13, k + 1)
              .bp(5200 + 500 * (k % 2), 2)
              .env(0, 0, 0.06, 1, 0.13, 0)
              .gain(-8)
              .delay(at),
          ),
        );
      // The hiss times are set by hand against the syllables. Here the two vowels end at 0.36 and
      // the rest lasts until 0.46, so the hiss at 0.42 starts within the rest. Change a syllable's
      // length and the times after it must be moved too.
      const come = whisper(
        [
          ['e', 0.16, 118],
          ['i', 0.2, 124],
          ['-', 0.1],
          ['a', 0.2, 130],
          ['o', 0.34, 118, 110, 0.8],
        ],
        [0.3, 0.42, 0.98],
      );
      const moons = whisper(
        [
          ['o', 0.2, 118],
          ['a', 0.18, 122],
          ['e', 0.16, 118],
          ['-', 0.09],
          ['u', 0.46, 112, 104],
        ],
        [0.12, 0.58, 1.02],
      );
      const bloom = whisper(
        [
          ['i', 0.15, 124],
          ['o', 0.18, 130],
          ['i', 0.18, 138],
          ['-', 0.07],
          ['a', 0.7, 142, 116],
        ],
        [0.02, 0.5, 1.2],
      );
      // Each phrase enters 0.35 s after its chord, at 0, 1.85 and 3.7. A chord of three notes ends
      // at 1.85, being 1.75 s long with its last note 0.1 s late, so the next one joins without a
      // gap. Step 4 is held through all three chords.
      return mix(
        come.delay(0.35),
        moons.delay(2.2),
        bloom.gain(1).delay(4.05),
        chord([-3, 0, 4], 1.75).gain(-3),
        chord([-5, -1, 4], 1.75).gain(-3).delay(1.85),
        chord([-8, -1, 4, 8], 2.1).gain(-1).delay(3.7),
      )
        .room(1.4, 0.25, 4500)
        .env(0, 1, 5.4, 1, 6.2, 0)
        .trim(-42);
    },
  },
  '0ICONAGIALLA.mp3': {
    lufs: -18,
    make: () =>
      mix(tick(2600, 0.015).gain(4), lamp(line(0, 415, 0.05, 440), 0.48))
        .room(0.4, 0.15, 4000)
        .trim(-38),
  },
  '0ICONAROSSA.mp3': {
    lufs: -17,
    overtones: -3,
    // The counterpart to the yellow icon: that one rises from 415 to 440 and stays there, while
    // this one sags from 175 to 82, is driven, and lasts longer. Direction and depth tell good
    // from bad.
    make: () =>
      mix(tick(1300, 0.02).gain(4), lamp(line(0, 175, 0.15, 165, 0.68, 82), 0.68).drive(2))
        .room(0.4, 0.15, 3000)
        .trim(-38),
  },
  '0MATTONELLA.mp3': {
    lufs: -18,
    // Press, scrape, and rest in place: the scrape lasts from 0.07 to 0.21 and the second thud at
    // 0.2 meets its end. The room is large and loud, but the envelope silences it at 0.85.
    make: () =>
      mix(
        mix(
          sample('Low Woodblock(L)').speed(0.7).gain(3),
          thud(190, 0.08).gain(-4),
          tick(1300, 0.03).gain(12),
        ),
        grind(0.14, 3).env(0, 0, 0.05, 1, 0.14, 0).gain(-9).delay(0.07),
        mix(thud(160, 0.1).gain(-4), tick(900, 0.03).gain(12)).gain(-3).delay(0.2),
      )
        .lp(2400)
        .room(1.7, 0.8, 2200)
        .env(0, 1, 0.4, 0.9, 0.85, 0)
        .trim(-36),
  },
  '0MURO.mp3': {
    lufs: -14,
    overtones: 6,
    make: () => {
      const dust = scatter(80, 1.9, (r, k) => tick(2200 + 3800 * r(), 0.016, k + 1), 9);
      // The wall moves from 0.12 to 2.42, and the closing blow at 2.36 falls on its last moment,
      // louder than the starting one. The rumble climbs from 58 to almost 79 Hz meanwhile. The
      // dust starts at 1 and still trickles after the blow, until the fade.
      return mix(
        mix(thud(75, 0.3), tick(700, 0.06).gain(9)),
        grind(2.3, 5).env(0, 0, 0.2, 0.9, 2, 1, 2.3, 0).delay(0.12),
        tone((t) => 58 + 9 * t, 2.3, 'saw')
          .lp(420)
          .am(19, 0.5)
          .env(0, 0, 0.3, 1, 2.1, 1, 2.3, 0)
          .gain(-13)
          .delay(0.12),
        mix(thud(66, 0.35), tick(800, 0.08).gain(9)).gain(4).delay(2.36),
        dust.gain(4).delay(1),
      )
        .room(1.2, 0.25, 2800)
        .env(0, 1, 2.7, 1, 3.1, 0)
        .trim(-38);
    },
  },

  // ---- the last battle
  '0BOOSVOMIT.mp3': {
    lufs: -11,
    make: () => {
      const retch = several((size, seed) =>
        voice(
          [
            ['u', 0.14, 70, 112, 0.6],
            ['o', 0.2, 118, 92],
            ['e', 0.3, 104, 168],
          ],
          { size, breath: 0.6, rough: 1, seed },
        ),
      );
      // Shared by the colour and the flutter of the gush, so its surges are heard in both. The
      // colour also sinks by 650 a second, which lets the stream run dull towards its end.
      const flow = wander(21, 4);
      const gush = mix(
        noise(0.95, 3).bp((t) => 1250 - 650 * t + 320 * flow(t), 1),
        noise(0.95, 6).lp(420).gain(3),
      )
        .am((t) => 17 + 8 * flow(t), 0.6)
        .env(0, 0, 0.03, 1, 0.5, 0.8, 0.95, 0);
      // The retch adds up to 0.64 s, and the gush breaks in at 0.58 before it is over. The retch
      // is driven twice, by itself and again with everything else, so it stays the roughest part
      // of the mix.
      return mix(
        retch.drive(3).gain(-1),
        gush.gain(5).delay(0.58),
        throat(sweep(150, 60, 0.8), 0.8, 'a', 0.6, 0.9)
          .am(27, 0.8)
          .env(0, 1, 0.8, 0)
          .gain(-3)
          .delay(0.56),
        ...[0.72, 0.9, 1.13].map((at, k) => squelch(0.24, 160 + 50 * k, k + 2).delay(at)),
        bubbles(18, 0.7, 170).gain(-5).delay(0.75),
      )
        .drive(1.5)
        .room(0.5, 0.15, 3000)
        .env(0, 1, 1.45, 1, 1.7, 0)
        .trim(-36);
    },
  },
  '0PROVETTATREMA.mp3': {
    lufs: -15,
    make: () => {
      const count = 24;
      // The clinks speed up and grow: gaps shrink from about 0.064 to 0.025 s, and the gain rises
      // by 8 across the row. Odd ones are 3 softer, so it goes to and fro: -8, then about -10.7,
      // and at the end about -0.7 and -3.3.
      const shiver = Array.from({ length: count }, (_, k) =>
        mix(
          struck(2350 + 60 * (k % 3), 0.09, GLASS),
          tick(4300, 0.008, k + 1).gain(5),
          struck(1120, 0.05, BAR).gain(-7),
        )
          .gain(-8 + (8 * k) / count - 3 * (k % 2))
          .delay(0.76 * (k / count) ** 0.78),
      );
      return mix(...shiver)
        .room(0.4, 0.14)
        .trim(-34);
    },
  },
  '0EXPLOSION.mp3': {
    lufs: -12,
    make: () => {
      const seeds = scatter(16, 0.36, (r, k) =>
        mix(tick(2600 + 2600 * r(), 0.014, k + 1).gain(9), struck(1500 + 1300 * r(), 0.03, [1, 1.7])),
      );
      // Played at 1.9 times the speed, the blast becomes small and quick. The high-pass leaves the
      // bottom to the thud, and the seeds scatter from 0.08, after the crack.
      return mix(
        noise(0.04).hp(900).decay(0.05).gain(3),
        sample('Explosion').speed(1.9).cut(0, 0.3).hp(200).decay(0.3).gain(2),
        thud(105, 0.12),
        seeds.gain(-4).delay(0.08),
      )
        .drive(1.5)
        .trim(-34);
    },
  },
  '0BOSSHIT.mp3': {
    lufs: -11,
    make: () => {
      // The pitch is tied to the size of the throat with a fixed part added, which keeps the three
      // closer together: the peak of 215 * size + 60 gives about 178, 228 and 307. With size alone
      // they would lie more than an octave apart.
      const cry = several((size, seed) =>
        voice(
          [
            ['a', 0.12, 130 * size + 60, 210 * size + 60],
            ['a', 0.36, 215 * size + 60, 180 * size + 60],
            ['o', 0.4, 170 * size + 60, 70 * size + 40, 0.8],
          ],
          { size, breath: 0.4, rough: 0.9, seed },
        ),
      );
      // The playback speed itself glides from 0.62 to 0.4, so the scream sinks and drags at the
      // same time instead of just being lower.
      const scream = sample('Scream')
        .speed(sweep(0.62, 0.4, 0.9))
        .env(0, 1, 0.6, 0.8, 0.95, 0);
      return mix(thud(70, 0.2), cry.drive(3), scream.am(29, 0.5).gain(-7).delay(0.02))
        .room(1, 0.22, 3200)
        .env(0, 1, 0.9, 0.9, 1.2, 0)
        .trim(-34);
    },
  },
  '0BOSSFINALEDEAD.mp3': {
    lufs: -11,
    make: () => {
      // The five syllables last 3.1 s, and the last throat starts 0.06 s late. All pitches follow
      // the size, and at the end, 50 * size + 24, they sink to about 51 for the smallest and 81
      // for the largest.
      const roar = several((size, seed) =>
        voice(
          [
            ['o', 0.2, 90 * size + 40, 190 * size + 60],
            ['a', 0.9, 205 * size + 60, 190 * size + 50],
            ['a', 0.7, 188 * size + 50, 140 * size + 40, 0.95],
            ['o', 0.7, 136 * size + 40, 90 * size + 30, 0.8],
            ['u', 0.6, 88 * size + 30, 50 * size + 24, 0.5],
          ],
          { size, breath: 0.45, rough: 0.9, seed },
        ),
      );
      const scream = sample('Scream')
        .speed(sweep(0.5, 0.26, 2.4))
        .env(0, 0.3, 0.3, 1, 1.4, 0.6, 2.6, 0);
      // and what is left is one old man's breath
      const sigh = mix(
        noise(1.9, 4).bp(sweep(1150, 480, 1.8), 2),
        noise(1.9, 9)
          .bp(sweep(2600, 1300, 1.8), 3)
          .gain(-7),
        voice(
          [
            ['a', 0.6, 138, 124, 0.8],
            ['o', 0.9, 122, 88, 0.5],
          ],
          { breath: 1, rough: 0.3 },
        ).gain(-3),
      ).env(0, 0, 0.4, 1, 1, 0.6, 1.9, 0);
      // The sigh starts at 2.85 but needs 0.4 s to swell, so it comes out just as the roar has
      // ended near 3.16. It stays outside the drive, which keeps it soft. The closing fade begins
      // at 4.6, shortly before the sigh is over at 4.75, and takes the echo with it.
      return mix(roar.drive(3), scream.am(23, 0.5).gain(-8), sigh.gain(-4).delay(2.85))
        .room(1.6, 0.28, 3400)
        .env(0, 1, 4.6, 1, 5.3, 0)
        .trim(-42);
    },
  },
};
