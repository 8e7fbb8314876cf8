// The sixth chapter: the beach, the cliffs and the sea bed.
import { sample } from '../tools/samples.ts';
import { carpet, mix, noise, type Sound, sweep, tone } from '../tools/signal.ts';
import {
  BAR,
  breathe,
  bubbles,
  creak,
  drop,
  type Effect,
  gulp,
  latch,
  line,
  scatter,
  squelch,
  struck,
  throat,
  thud,
  tick,
  voice,
  wander,
} from './common.ts';

/**
 * In `voice` the size multiplies the resonances, so the first one of "a" moves from 800 to 960 Hz.
 * A breath of 0.45 also takes 9% off the voiced part, because that is scaled by 1 - breath / 5.
 */
const girl = { size: 1.2, breath: 0.45, rough: 0.08 };

/** A sniff that pulls up more than air. */
const sniff = (sec: number, seed: number) =>
  mix(breathe(sec, 1700, 3100, seed), squelch(sec, 620, seed).gain(-12)).am(37, 0.5);

/** A toy trumpet: little brass, much tin, and each note is reached from below. */
const toot = (hz: number, sec: number) => {
  // Each note starts 9% flat, so 659 Hz begins near 600, and the error dies with a time constant
  // of 25 ms: after 0.1 s less than 0.2% is left. The sine adds a vibrato of 1.2%, about six times
  // a second.
  const pitch = (t: number) => hz * (1 - 0.09 * Math.exp(-t / 0.025) + 0.012 * Math.sin(t * 38));
  const reed = tone(pitch, sec, 'saw');
  return mix(reed.bp(1250, 1.3), reed.bp(2900, 3).gain(-4), reed.lp(700).gain(-9)).env(
    0,
    0,
    0.015,
    1,
    sec * 0.7,
    0.8,
    sec,
    0,
  );
};

/** The wind finds a hollow reed, and loses it again. */
const reed = (hz: number, sec: number, seed: number) => {
  // One curve bends both the narrow noise and the tone. With a curve each they would drift apart
  // and no longer sound like one pipe. The bend is at most 0.6% either way.
  const gust = wander(7, seed);
  const bent = (t: number) => hz * (1 + 0.006 * gust(t));
  return mix(
    noise(sec, seed).bp(bent, 28).gain(13),
    tone(bent, sec).gain(-9),
    noise(sec, seed + 1)
      .bp(hz * 3, 4)
      .gain(-13),
  ).env(0, 0, sec * 0.4, 1, sec * 0.6, 0.9, sec, 0);
};

/** A claw: two plates of shell that meet. */
const clack = (pitch: number) =>
  mix(
    sample('Castanet')
      .speed(0.8 * pitch)
      .decay(0.09),
    struck(760 * pitch, 0.08, [1, 1.83, 3.1]),
    tick(2700 * pitch, 0.012).gain(8),
  );

/** What is heard with the ears full of sea. */
const under = (s: Sound, top = 1100) =>
  s
    .lp(top)
    .lp(top * 1.6)
    .room(0.8, 0.25, 1400);

/**
 * Each key is the name of a sound file, and its recipe is built when `make` is called, not when
 * this table loads. Inside a recipe times are seconds and gains are decibels, and the gains set
 * the balance between the layers. Many recipes end with an envelope after `room`, so that the echo
 * is faded out along with the sound itself.
 */
export const effects: Record<string, Effect> = {
  // ---- people of the beach
  '0WOW.mp3': {
    lufs: -17,
    // The gasp lasts 0.22 s and the voice enters at 0.2, so breath runs straight into the note. No
    // pause divides the syllables, so only the outer ends get the slides of `voice`: up from 276
    // to 300 Hz, and down from 400 to 372.
    make: () =>
      mix(
        breathe(0.22, 1100, 2300, 3).gain(-2),
        voice(
          [
            ['u', 0.09, 300, 340],
            ['a', 0.24, 380, 510],
            ['a', 0.22, 505, 400, 0.7],
          ],
          girl,
        ).delay(0.2),
      ).trim(-36),
  },
  '0SORRY.mp3': {
    lufs: -19,
    // `breath` has to stand after the spread, or the value in `girl` would win.
    make: () =>
      voice(
        [
          ['m', 0.14, 290, 262],
          ['o', 0.16, 258, 272, 0.8],
          ['o', 0.22, 268, 222, 0.6],
          ['m', 0.18, 220, 200],
        ],
        { ...girl, breath: 0.6 },
      ).trim(-38, 0.005, 0.04),
  },
  '0CAPPELLINOROSSO.mp3': {
    lufs: -20,
    // The hum is 0.38 s of syllables plus the 0.12 s that `voice` adds, so from 0.58 it is over at
    // 1.08, just before the last sniff at 1.12. Longer syllables need a later sniff.
    make: () =>
      mix(
        sniff(0.2, 2),
        sniff(0.13, 5).gain(-3).delay(0.29),
        // lips together, chin up
        voice(
          [
            ['m', 0.16, 330, 300],
            ['m', 0.22, 325, 385],
          ],
          { size: 1.4, breath: 0.35, rough: 0.3, seed: 4 },
        )
          .gain(-1)
          .delay(0.58),
        sniff(0.3, 7).gain(1).delay(1.12),
      ).trim(-36),
  },
  // the tune that children tease with everywhere
  '0PROBLEMCHILD.mp3': {
    lufs: -16,
    make: () => {
      // Each note stops 30 to 50 ms before the next one starts, which leaves room to hear the
      // scoop at the front of every `toot`. The last ends at 1.49, well ahead of the first sniff.
      const tune: [hz: number, at: number, sec: number][] = [
        [659.26, 0, 0.24],
        [554.37, 0.27, 0.24],
        [739.99, 0.54, 0.13],
        [659.26, 0.7, 0.22],
        [554.37, 0.97, 0.52],
      ];
      return mix(
        ...tune.map(([hz, at, sec]) => toot(hz, sec).delay(at)),
        sniff(0.17, 3).gain(-1).delay(1.78),
        sniff(0.3, 6).delay(2.06),
      )
        .room(0.3, 0.12)
        .trim(-38);
    },
  },
  '0FISCHIETTO.mp3': {
    lufs: -15,
    make: () => {
      // The second tone lies 6% above the first, and the two beat roughly 150 times a second,
      // which gives the shrillness. `sec` must be more than 0.042, or the envelope's point at `sec
      // - 0.03` would come before the one at 0.012.
      const blow = (sec: number, seed: number) => {
        const pea = wander(60, seed);
        const hz = (t: number) => 2480 + 110 * pea(t) - 500 * Math.exp(-t / 0.012);
        return mix(
          tone(hz, sec),
          tone((t) => 1.06 * hz(t), sec).gain(-3),
          noise(sec, seed).bp(2700, 3).gain(-8),
        )
          .am(44, 0.6)
          .env(0, 0, 0.012, 1, sec - 0.03, 0.9, sec, 0);
      };
      return mix(blow(0.17, 2), blow(0.31, 5).delay(0.26)).room(0.5, 0.12, 5000).trim(-36);
    },
  },
  '0PARROT.mp3': {
    lufs: -16,
    make: () => {
      const parrot = { size: 1.65, breath: 0.4, rough: 1, seed: 6 };
      const squawk = voice([['a', 0.24, 620, 840]], parrot).am(58, 0.6);
      const remark = voice(
        [
          ['e', 0.09, 430, 500],
          ['o', 0.08, 520, 470],
          ['a', 0.1, 560, 610],
          ['u', 0.2, 560, 350],
        ],
        parrot,
      ).am(47, 0.4);
      // The remark starts at 0.3, when the squawk's syllable is over and only its tail is left.
      // `drive` comes after the mix, so both go through the same distortion.
      return mix(squawk, remark.gain(-1).delay(0.3)).drive(3).room(0.3, 0.1).trim(-36);
    },
  },

  // ---- things of the beach
  '0CANNETTE.mp3': {
    lufs: -20,
    make: () => {
      // The notes start 0.23 s apart and last 0.27, so each overlaps the next a little. `k + 1`
      // here and `k + 7` below give every reed a seed of its own.
      const merry = [440, 554.37, 659.26, 880].map((hz, k) => reed(hz, 0.27, k + 1).delay(0.25 + 0.23 * k));
      // The answer falls, and it tires: the notes grow from 0.4 to 0.76 s, start 0.37 s apart and
      // lose 1.5 dB each time. The last would run to 3.17, but the closing envelope is at zero by
      // 3.1.
      const sad = [783.99, 659.26, 523.25, 440].map((hz, k) =>
        reed(hz, 0.4 + 0.12 * k, k + 7)
          .gain(-1.5 * k)
          .delay(1.3 + 0.37 * k),
      );
      const gust = wander(4, 5);
      const wind = noise(3, 3)
        .bp((t) => 620 + 260 * gust(t), 1)
        .env(0, 0, 0.6, 1, 1.4, 0.5, 2, 0.8, 3, 0);
      // `scatter` draws all the places first and then hands the same generator to this callback.
      // One more `r()` in here would leave the places alone but change the pitch and loudness of
      // the leaves that follow.
      const leaves = scatter(60, 2.7, (r, k) => tick(2600 + 2800 * r(), 0.03, k + 1), 8);
      return mix(...merry, ...sad, wind.gain(-13), leaves.gain(-1))
        .room(0.8, 0.2, 4000)
        .env(0, 1, 2.7, 1, 3.1, 0)
        .trim(-40);
    },
  },
  '0RASTRELLASABBIA.mp3': {
    lufs: -18,
    make: () => {
      // The loudest point comes late, at 70% of the stroke, while the band is still climbing: the
      // rake gathers sand before it is lifted.
      const stroke = (sec: number, seed: number) =>
        mix(
          noise(sec, seed)
            .bp(sweep(1300, 2500, sec), 1)
            .am(wander(75, seed), 0.9),
          noise(sec, seed + 4)
            .bp(520, 1.5)
            .gain(-3),
          scatter(16, sec * 0.9, (r, k) => tick(1700 + 1800 * r(), 0.02, k + 1), seed).gain(4),
        ).env(0, 0, sec * 0.3, 0.5, sec * 0.7, 1, sec * 0.85, 0.35, sec, 0);
      const teeth = mix(struck(930, 0.05, [1, 1.7]), tick(1500, 0.02).gain(5)).gain(-5);
      // The strokes grow longer, 0.38, 0.41 and 0.44 s, and the teeth touch down 20 ms before the
      // sand moves. The pauses between them shrink from 0.12 to 0.07 s.
      return mix(
        ...[0, 0.52, 1.02].map((at, k) => mix(teeth, stroke(0.38 + 0.03 * k, k + 2).delay(0.02)).delay(at)),
      ).trim(-34);
    },
  },
  '0OMBRELLONE.mp3': {
    lufs: -17,
    make: () => {
      // The pitch swings 70 Hz around 330, about 24 times a second, and the swing dies away faster
      // than the sound does.
      const spring = mix(
        tone((t) => 330 + 70 * Math.sin(t * 150) * Math.exp(-t / 0.12), 0.3, 'saw').bp(1500, 2),
        struck(1240, 0.22, BAR).gain(-4),
      ).decay(0.34);
      const flap = (sec: number, seed: number) =>
        mix(noise(sec, seed).bp(620, 0.8), thud(130, sec).gain(-4)).env(0, 0, 0.012, 1, sec, 0);
      return mix(
        latch().speed(1.3),
        spring.gain(-2),
        flap(0.16, 2).gain(5).delay(0.16),
        flap(0.13, 5).delay(0.33),
      ).trim(-34);
    },
  },
  '0SHOWER.mp3': {
    lufs: -20,
    make: () => {
      // A rising slip rate opens the tap and a falling one closes it. The curve ends at 0.22 and
      // `line` holds its last value for the rest of the creak.
      const valve = (from: number, to: number) =>
        mix(
          creak(line(0, from, 0.22, to), 0.24, 1500, 4),
          tick(1700, 0.02).gain(4),
          struck(610, 0.1, BAR).gain(-9),
        );
      // These times are moved by the delay of 0.16 below: the water starts to fail at 4.36, just
      // after the closing valve is heard at 4.3. The drops in `last` are not moved, so a change of
      // length here means new times there too.
      const jets = mix(
        carpet(sample('SeattleRain...(L)'), 4.5, 3).hp(500),
        noise(4.5, 5).bp(3600, 0.6).gain(-9),
        noise(4.5, 8).bp(750, 1).am(wander(40, 3), 0.8).gain(-8),
      ).env(0, 0, 0.12, 0.7, 0.3, 1, 4.2, 1, 4.34, 0.1, 4.5, 0);
      const last = [4.62, 4.72, 4.9].map((at, k) =>
        drop(760 + 130 * k)
          .gain(-9 - 2 * k)
          .delay(at),
      );
      return mix(valve(70, 180).gain(3), jets.delay(0.16), valve(190, 80).gain(5).delay(4.3), ...last)
        .room(0.3, 0.1)
        .trim(-40);
    },
  },

  // two pairs of strokes on the ship's bell, the hull leans into the waves, and somebody goes over board
  '0SALPA.mp3': {
    lufs: -15,
    make: () => {
      const stroke = mix(struck(1180, 1.7, [1, 1.51, 2.02, 2.76, 4.07]), tick(3200, 0.012).gain(3));
      // Every second stroke is 3 dB softer, which makes the four heard as two pairs.
      const strokes = [0, 0.27, 0.95, 1.22].map((at, k) => stroke.gain(k % 2 ? -3 : 0).delay(at));
      const wave = (sec: number, seed: number) =>
        mix(
          noise(sec, seed).bp((t) => 500 + 900 * Math.sin((Math.PI * t) / sec), 0.7),
          noise(sec, seed + 1)
            .hp(2600)
            .am(wander(30, seed), 0.8)
            .gain(-13),
        ).env(0, 0, sec * 0.35, 1, sec * 0.5, 0.8, sec, 0);
      const hull = creak(line(0, 18, 0.5, 46, 0.9, 24), 0.9, 430, 4);
      // The splash at 2.95 falls into the second wave, which lasts from 1.7 to 3.7. The closing
      // envelope fades both, and the echo, between 3.6 and 4.1.
      return mix(
        mix(...strokes).gain(-4),
        wave(1.7, 3).gain(-2).delay(0.5),
        wave(2, 8).delay(1.7),
        hull.gain(-9).delay(1.35),
        mix(
          thud(75, 0.22),
          noise(1)
            .lp(sweep(8000, 900, 0.6))
            .decay(0.9, 0.008),
          bubbles(18, 0.8, 260).gain(-8),
        )
          .gain(2)
          .delay(2.95),
      )
        .room(0.6, 0.15, 4000)
        .env(0, 1, 3.6, 1, 4.1, 0)
        .trim(-40);
    },
  },

  // ---- cliffs
  '0WATERGUN.mp3': {
    lufs: -15,
    make: () => {
      const pump = mix(
        latch().speed(1.5).gain(-4),
        noise(0.09, 2)
          .bp(sweep(700, 1700, 0.09), 3)
          .gain(2),
        tone(sweep(260, 520, 0.08), 0.09, 'tri')
          .decay(0.12)
          .gain(-6),
      );
      // The jet shoots from 2100 to 4300 Hz in 60 ms and then sags to 2300 as the pressure goes.
      const squirt = mix(
        noise(0.38, 4).bp(line(0, 2100, 0.06, 4300, 0.38, 2300), 1.8),
        noise(0.38, 7)
          .bp(line(0, 900, 0.38, 1500), 5)
          .gain(-4),
      )
        .am(61, 0.35)
        .env(0, 0, 0.015, 1, 0.24, 0.8, 0.38, 0);
      return mix(pump, squirt.gain(1).delay(0.1), bubbles(5, 0.1, 620).gain(-11).delay(0.36)).trim(-34);
    },
  },
  '0TENAGLIECRAB.mp3': {
    lufs: -13,
    // The scrape swells until 0.17 and is silent at 0.2, exactly when the plates meet. Move one of
    // these times and the others must follow.
    make: () =>
      mix(
        mix(
          noise(0.2, 3).bp(sweep(1900, 4600, 0.2), 4),
          creak(line(0, 90, 0.2, 260), 0.2, 1700, 5).gain(-2),
        ).env(0, 0, 0.17, 1, 0.2, 0),
        mix(clack(0.72).gain(3), struck(2350, 0.7, BAR).gain(-7), thud(125, 0.1)).delay(0.2),
      )
        .room(0.4, 0.14, 4500)
        .trim(-42),
  },
  '0CRABCLACK.mp3': {
    lufs: -16,
    make: () => mix(clack(1), clack(1.22).delay(0.19)).room(0.35, 0.14, 4500).trim(-36),
  },
  '0CRABHIT.mp3': {
    lufs: -14,
    make: () => {
      // The middle of the pitch sinks from 1250 to about 965 Hz, while the sine swings it 210 Hz
      // either way, some four and a half times in all.
      const dizzy = tone((t) => 1250 - 620 * t + 210 * Math.sin(t * 62), 0.46, 'tri')
        .am(21, 0.3)
        .env(0, 0, 0.03, 1, 0.3, 0.7, 0.46, 0);
      return mix(
        sample('Slap').cut(0, 0.14).lp(3200),
        noise(0.22, 3)
          .bp(sweep(3000, 900, 0.2), 0.9)
          .decay(0.26),
        clack(0.62).gain(1),
        bubbles(6, 0.2, 420).gain(-8).delay(0.06),
        dizzy.gain(-8).delay(0.2),
      ).trim(-36);
    },
  },
  '0SQUALO.mp3': {
    lufs: -13,
    make: () => {
      const boil = mix(bubbles(46, 0.6, 190), noise(0.8, 5).bp(900, 0.8).am(wander(34, 6), 0.9).gain(2));
      // The rush grows for 0.68 s and is cut off in the last 0.12, so it ends at its height
      // instead of fading.
      const rush = mix(
        noise(0.8, 2)
          .bp(sweep(160, 1500, 0.75), 1)
          .gain(5),
        tone(sweep(52, 128, 0.75), 0.8, 'saw')
          .lp(520)
          .gain(-7),
      ).env(0, 0, 0.68, 1, 0.8, 0);
      return mix(boil.env(0, 0.3, 0.5, 1, 0.8, 0.2), rush).trim(-36);
    },
  },

  // ---- sea bed
  '0WAVEGUN2.mp3': {
    lufs: -13,
    make: () =>
      under(
        mix(
          tone(sweep(720, 170, 0.16), 0.34)
            .decay(0.4)
            .drive(4),
          noise(0.3, 3)
            .bp(sweep(1500, 420, 0.25), 1.5)
            .decay(0.3)
            .gain(6),
          bubbles(7, 0.25, 300).gain(-9).delay(0.08),
        ),
        1300,
      )
        .env(0, 1, 0.3, 0.7, 0.48, 0)
        .trim(-34),
  },
  '0POLIPOHIT3.mp3': {
    lufs: -12,
    overtones: -4,
    make: () => {
      // The upper throat runs close to an octave above the lower but not exactly, 268 against 132
      // Hz at the peak, so the two rub against each other.
      const roar = mix(
        throat(line(0, 78, 0.2, 132, 0.6, 104, 1, 52), 1, 'o', 0.7, 0.7),
        throat(line(0, 156, 0.2, 268, 0.6, 206, 1, 100), 1, 'a', 0.72, 0.5).gain(-4),
      )
        .am((t) => 26 - 13 * t, 0.8)
        .env(0, 0, 0.05, 1, 0.6, 0.9, 1, 0)
        .drive(4);
      return mix(under(roar, 1500), bubbles(34, 0.9, 170).gain(-3), thud(75, 0.18))
        .env(0, 1, 0.95, 1, 1.2, 0)
        .trim(-34);
    },
  },
  '0HITPOLIPOARMY.mp3': {
    lufs: -14,
    // Only the blow is muffled. The bubbles start at up to 950 Hz and each climbs to 2.6 times its
    // pitch, so a cut at 800 Hz would swallow much of them.
    make: () =>
      mix(
        under(mix(noise(0.14).decay(0.18).gain(4), thud(105, 0.2), squelch(0.12, 260, 3)), 800),
        bubbles(22, 0.4, 380).gain(-3).delay(0.06),
      )
        .env(0, 1, 0.45, 0.9, 0.65, 0)
        .trim(-34),
  },
  '0BITE.mp3': {
    lufs: -12,
    make: () => {
      // suckers that take hold, one after the other, then the beak
      const suckers = [0, 0.07, 0.12, 0.2, 0.25].map((at, k) =>
        mix(
          tone(sweep(420 + 90 * k, 1050 + 160 * k, 0.035), 0.045).decay(0.06),
          squelch(0.05, 420, k + 1).gain(-5),
        )
          .gain(-2 + k * 0.3)
          .delay(at),
      );
      const crunch = scatter(13, 0.17, (r, k) =>
        mix(tick(1100 + 1700 * r(), 0.025, k + 1).gain(10), struck(420 + 500 * r(), 0.05, [1, 1.7, 2.9])),
      );
      return mix(
        ...suckers,
        mix(crunch.gain(2), thud(100, 0.14), gulp(120, 0.16).gain(-8).delay(0.1)).delay(0.33),
      )
        .lp(3400)
        .room(0.5, 0.12, 2000)
        .trim(-34);
    },
  },
  '0DOLPHIN.mp3': {
    lufs: -17,
    make: () => {
      // The power of 0.7 crowds the clicks together: the first two are 57 ms apart, the last two
      // 16. The last one falls at 0.48, so the row runs into the whistle at 0.5.
      const clicks = Array.from({ length: 22 }, (_, k) =>
        mix(tick(3300 + 45 * k, 0.01, k + 1).gain(9), struck(1850 + 30 * k, 0.02, [1, 1.6]))
          .gain(-2 + k * 0.25)
          .delay(0.5 * (k / 22) ** 0.7),
      );
      const whistle = (bend: (t: number) => number, sec: number) =>
        mix(tone(bend, sec), tone((t) => 2 * bend(t), sec).gain(-17)).env(
          0,
          0,
          0.05,
          1,
          sec * 0.75,
          0.8,
          sec,
          0,
        );
      return mix(
        ...clicks,
        whistle(line(0, 1250, 0.1, 1150, 0.4, 2750), 0.42)
          .gain(-2)
          .delay(0.5),
        whistle(line(0, 1900, 0.2, 3050), 0.22)
          .gain(-6)
          .delay(0.94),
      )
        .room(0.9, 0.3, 3500)
        .env(0, 1, 1.1, 0.9, 1.4, 0)
        .trim(-34);
    },
  },
  // the first notes are the question, and the dolphin's whistle rises like the last one
  '0PIFFERO.mp3': {
    lufs: -17,
    make: () => {
      // The octave is taken from the same `pitch`, so it shares the scoop and the vibrato. The 30
      // ms of noise at the front is the puff that starts the note.
      const note = (hz: number, sec: number, seed: number) => {
        const pitch = (t: number) => hz * (1 + 0.007 * Math.sin(t * 35) - 0.03 * Math.exp(-t / 0.015));
        return mix(
          tone(pitch, sec),
          tone((t) => 2 * pitch(t), sec).gain(-11),
          noise(sec, seed)
            .bp(hz * 1.02, 9)
            .gain(-7),
          noise(0.03, seed).bp(2600, 1).decay(0.04).gain(-9),
        ).env(0, 0, 0.02, 1, sec * 0.7, 0.85, sec, 0);
      };
      const tune = mix(
        note(880, 0.17, 1),
        note(1108.73, 0.17, 2).delay(0.2),
        note(987.77, 0.17, 3).delay(0.4),
        note(1318.51, 0.42, 4).delay(0.6),
      );
      // `under` softens what lies above 1500 Hz, such as the octave of the last note at 2637. The
      // bubbles stay outside it and keep their brightness, hence their low gain.
      return mix(under(tune, 1500), bubbles(8, 0.8, 420).gain(-19))
        .env(0, 1, 0.95, 1, 1.25, 0)
        .trim(-34);
    },
  },
};
