// The fourth chapter: prison, surveillance, servers, torture chamber, throne room.
import { sample } from '../tools/samples.ts';
import { mix, noise, random, type Sound, sweep, tone } from '../tools/signal.ts';
import {
  BAR,
  beep,
  bell,
  breathe,
  bubbles,
  creak,
  type Effect,
  gulp,
  latch,
  laugh,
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

/** One dry bone against another; 1 is a shin, 2 a finger. */
const bone = (pitch: number) =>
  mix(
    sample('Low Woodblock(L)').speed(pitch).decay(0.11),
    struck(610 * pitch, 0.07, [1, 2.4, 4.1]).gain(-5),
    tick(2300 * pitch, 0.01).gain(2),
  );
/**
 * Leaving out the seed makes the count the seed, so bones(19, 0.7) runs on seed 19. The pitch is
 * drawn as 0.7 + 1.1 * r(): a draw of 0 gives 0.7 and a draw near 1 gives almost 1.8, which keeps
 * the bones between a low knock and something close to a finger.
 */
const bones = (count: number, sec: number, seed = count) =>
  scatter(count, sec, (r) => bone(0.7 + 1.1 * r()), seed);

/** Something round comes to rest: its beats follow ever faster and softer. */
const settle = (count: number, sec: number, beat: (k: number) => Sound, pace = 0.86) =>
  mix(
    ...Array.from({ length: count }, (_, k) =>
      beat(k)
        .gain(-0.8 * k)
        .delay((sec * (1 - pace ** k)) / (1 - pace ** count)),
    ),
  );

/** What sounds in a chest with nothing in it comes back from the ribs. */
const hollow = (s: Sound) => mix(s, s.delay(0.0047).gain(-1), s.delay(0.0101).gain(-5));
/**
 * One throat shared by the three boss cries below. Two of them spread it into a new object to add
 * a seed, so the shared settings stay as they are; a change here alters all three voices at once.
 */
const king = { size: 0.64, breath: 0.4, rough: 0.7 };

/** Iron runs through its hole in the stone; the spikes of both directions must not be mistaken for each other. */
const spikes = (from: number, to: number, ring: number) =>
  mix(
    noise(0.13, 3)
      .bp(sweep(from, to, 0.13), 1.6)
      .env(0, 0, 0.02, 0.7, 0.12, 1, 0.13, 0),
    mix(struck(ring, 0.2, BAR), struck(ring * 1.13, 0.17, BAR).gain(-4), tick(ring * 2, 0.02)).delay(0.11),
  );

/**
 * The table is typed by plain strings, so a misspelt key still compiles. Loading the module
 * synthesises nothing: each sound is built when its make is called. Times are seconds from the
 * start of the part they belong to, and curves such as env and line are read as pairs of time and
 * value.
 */
export const effects: Record<string, Effect> = {
  '0LASERGUN.mp3': {
    lufs: -11,
    // The pitch dives from 3200 to 160 in 0.22 s while the filter closes over nearly the same
    // time, so the shot darkens as it falls. The drive comes after the mix and roughens tone, hiss
    // and thud as one body.
    make: () =>
      mix(
        tone(sweep(3200, 160, 0.22), 0.3, 'saw', [1.5, 2])
          .lp(sweep(9000, 900, 0.25), 1.5)
          .decay(0.32),
        noise(0.03).hp(2500).decay(0.04),
        thud(70, 0.16),
      )
        .drive(2)
        .room(0.4, 0.18)
        .trim(-40),
  },
  // the same bird as in the lift, without strength: it begins its screech twice and breaks off
  '0FLYERMORTOPIANGE.mp3': {
    lufs: -18,
    // The first cry is over at 0.34 and the second starts at 0.5, which leaves a short gap. The
    // second is 0.42 s long, but its envelope is already down to 0.05 at 0.33: that early drop is
    // what makes it break off.
    make: () =>
      mix(
        screech(line(0, 620, 0.2, 820, 0.34, 700), 0.34, 3).env(0, 0, 0.06, 0.7, 0.34, 0),
        screech(line(0, 640, 0.25, 900, 0.42, 560), 0.42, 8)
          .env(0, 0, 0.08, 1, 0.3, 0.6, 0.33, 0.05, 0.42, 0)
          .delay(0.5),
      )
        .lp(3800)
        .room(0.9, 0.35, 2500)
        .trim(-38),
  },

  // ---- cells
  '0RATBAN.mp3': {
    lufs: -20,
    make: () => {
      // The pitch leaps up and sags within one squeak. For 2700 Hz and 0.06 s it starts at 2160,
      // peaks at 3105 after 0.024 s and ends at 2430.
      const squeak = (hz: number, sec: number) =>
        tone(line(0, hz * 0.8, sec * 0.4, hz * 1.15, sec, hz * 0.9), sec, 'tri').env(0, 0, 0.01, 1, sec, 0);
      // Rows are start, pitch and length: a pair of squeaks, then three that climb. They are plain
      // number arrays and not tuples, which is why the values carry a ! further down. Odd rows are
      // 2 softer.
      const squeaks = [
        [0.04, 2700, 0.06],
        [0.13, 3100, 0.05],
        [0.36, 2900, 0.05],
        [0.44, 3300, 0.05],
        [0.51, 3600, 0.07],
      ].map(([at, hz, sec], k) =>
        squeak(hz!, sec!)
          .gain(-2 * (k % 2))
          .delay(at!),
      );
      // Fifteen paws on a 0.05 s grid, pushed late by 0, 7 or 14 ms in turn. They start at 0,
      // 0.057, 0.114, 0.15 and so on, so the gaps run 57, 57, 36 ms: a scurry with a limp instead
      // of a machine's beat.
      const paws = Array.from({ length: 15 }, (_, k) =>
        mix(tick(1500 + 300 * (k % 4), 0.012, k + 1), thud(420, 0.02).gain(-12))
          .gain(k % 2 ? 5 : 8)
          .delay(0.05 * k + 0.007 * (k % 3)),
      );
      return mix(...squeaks, ...paws)
        .room(0.4, 0.15, 4000)
        .trim(-34);
    },
  },
  // it gobbles, listens, chews, and gobbles on
  '0RATBITE.mp3': {
    lufs: -24,
    loop: 5.3,
    // The last bite starts no later than about 4.68, which leaves a quiet stretch before the loop
    // length of 5.3. Keep new bites and squeaks clear of that end, or the pause between two rounds
    // disappears.
    make: () => {
      // One generator feeds all the bites, three draws for each: tick pitch, loudness, then the
      // shift in time. Adding a bite or reordering the meals therefore changes the sound of all
      // the bites that come after it.
      const r = random(7);
      const bite = (k: number) =>
        mix(
          tick(1700 + 700 * r(), 0.022, k + 1).gain(8),
          squelch(0.05, 520, k + 1)
            .gain(-8)
            .delay(0.01),
          struck(1250, 0.025, [1, 1.8]).gain(-8),
        ).gain(-5 * r());
      // The long pauses between the rows are part of the sound. The first meal is over well before
      // 1.5 and the third before 3.3, and the squeaks of joy at 1.12, 3.52 and 3.63 are set by
      // hand into those pauses.
      const meals: [from: number, bites: number, pace: number][] = [
        [0.05, 10, 0.085],
        [1.5, 3, 0.19],
        [2.35, 12, 0.08],
        [4.2, 5, 0.11],
      ];
      // The shift is at most 0.4 of a pace, so bites can't overtake each other. At a pace of 0.085
      // the gap between two starts stays between about 0.051 and 0.119 s.
      const bites = meals.flatMap(([from, count, pace]) =>
        Array.from({ length: count }, (_, k) => bite(k).delay(from + pace * (k + 0.4 * r()))),
      );
      const joy = (hz: number) => tone(line(0, hz, 0.05, hz * 1.24), 0.06, 'tri').env(0, 0, 0.02, 1, 0.06, 0);
      return mix(
        ...bites,
        joy(2500).gain(-9).delay(1.12),
        joy(2250).gain(-11).delay(3.52),
        joy(2850).gain(-9).delay(3.63),
      );
    },
  },
  '0BANANASPLIT.mp3': {
    lufs: -13,
    // All that belongs to the impact is grouped and delayed together by 0.08, just before the 0.1
    // s whoosh runs out, so the swing flows into the hit. Shift the group and not its members, or
    // the impact falls apart.
    make: () =>
      mix(
        whoosh(0.1, 900, 4200).gain(-6),
        mix(
          sample('Slap').cut(0, 0.12).lp(2400),
          squelch(0.2, 280, 5).gain(1),
          thud(120, 0.1).gain(-4),
          mix(struck(2950, 0.7, BAR), tick(5200, 0.015).gain(6)).gain(-7),
          noise(0.09, 4).bp(3600, 2).env(0, 1, 0.09, 0).gain(-8).delay(0.03),
        ).delay(0.08),
      )
        .room(0.5, 0.15, 4500)
        .trim(-40),
  },
  '0CIGOLIO.mp3': {
    lufs: -17,
    make: () => {
      // Both creaks turn at the same moments, 0.42 and 0.55, so they are heard as one stem with a
      // low and a high grain. Change the times in one and the other has to follow.
      const stem = mix(
        creak(line(0, 24, 0.42, 92, 0.55, 40), 0.55, 430, 6),
        creak(line(0, 55, 0.42, 160, 0.55, 90), 0.55, 1250, 3).gain(-6),
      ).drive(2);
      const leaf = mix(
        whoosh(0.3, 260, 1300).gain(-2),
        noise(0.42, 5).bp(3100, 1).am(wander(36, 4), 1).env(0, 0, 0.1, 1, 0.42, 0).gain(-6),
      );
      // The leaf comes in at 0.5, before the stem falls silent at 0.55, and the last creak at 0.68
      // lies under the leaf's tail. These overlaps tie three noises into one movement.
      return mix(
        stem,
        leaf.delay(0.5),
        creak(line(0, 60, 0.25, 26), 0.26, 520, 8)
          .gain(-4)
          .delay(0.68),
      )
        .room(0.5, 0.15, 3500)
        .trim(-36);
    },
  },
  '0POPX.mp3': {
    lufs: -15,
    make: () =>
      mix(
        tone(sweep(330, 1150, 0.035), 0.14).decay(0.2),
        struck(720, 0.16, [1, 1.9]).gain(-5),
        tick(2400, 0.012).gain(6),
      )
        .room(0.3, 0.25)
        .trim(-40),
  },
  '0PORTAXELLA.mp3': {
    lufs: -14,
    make: () => {
      // Two clicks of the key at 0 and 0.07, then the bolt at 0.16, which is metal, thud and latch
      // in one blow.
      const lock = mix(
        tick(2300, 0.02).gain(4),
        tick(2800, 0.02).gain(4).delay(0.07),
        mix(struck(390, 0.25, BAR), thud(120, 0.12), latch().speed(0.8)).delay(0.16),
      );
      const hinges = mix(
        creak(line(0, 34, 0.3, 105, 0.72, 56), 0.72, 760, 5),
        creak(line(0, 70, 0.3, 190, 0.72, 110), 0.72, 1900, 2).gain(-4),
      ).drive(2);
      const bars = mix(struck(235, 0.45, TIN), struck(262, 0.4, TIN).gain(-3), thud(95, 0.15));
      // The hinges run from 0.28 to 1.0 and the bars strike at 0.98, so the door hits while it
      // still creaks. The envelope comes after the room and so fades the echo as well, from 1.15
      // to silence at 1.5.
      return mix(lock, hinges.gain(3).delay(0.28), bars.gain(-3).delay(0.98))
        .room(1, 0.28, 2800)
        .env(0, 1, 1.15, 1, 1.5, 0)
        .trim(-36);
    },
  },
  '0STEPS.mp3': {
    lufs: -17,
    overtones: -9,
    make: () => {
      // Even and odd k are the two feet, told apart by a thud of 130 or 118. The sole's scrape
      // follows the heel by 0.045 s, and the tick changes in threes, so the feet don't simply
      // repeat in pairs.
      const step = (k: number) =>
        mix(
          thud(k % 2 ? 118 : 130, 0.07),
          tick(1500 + 120 * (k % 3), 0.03, k + 1).gain(10),
          noise(0.06, k + 1)
            .bp(3100, 1.5)
            .env(0, 0, 0.03, 1, 0.06, 0)
            .gain(-13)
            .delay(0.045),
        );
      // The gaps wobble between 0.155 and 0.17 s and the steps grow softer towards the end. The
      // list of gains is read by the same index as the list of starts, so both need the same
      // length.
      return mix(
        ...[0, 0.165, 0.325, 0.495, 0.65, 0.815].map((at, k) =>
          step(k).gain([0, -2, -1, -3, -3, -5][k]!).delay(at),
        ),
      )
        .room(0.8, 0.22, 3500)
        .env(0, 1, 0.9, 1, 1.15, 0)
        .trim(-34);
    },
  },
  '0SADMANCRY.mp3': {
    lufs: -21,
    make: () => {
      const man = { size: 0.95, breath: 0.55, rough: 0.3 };
      const sniff = (seed: number) => breathe(0.2, 1400, 2300, seed).am(34, 0.6);
      // A row holds the sound, its seconds, the pitch at its start and end, and a level. The first
      // sob adds up to 0.61 s and the second, from 1.25, to 0.79 s, which leaves room for a sniff
      // at 0.85 and two more after 2.04. Lengthen a syllable and the delays have to move too.
      return mix(
        // his lips are shut, and his chest goes on without him
        voice(
          [
            ['m', 0.14, 168, 196],
            ['h', 0.05, 190, 190, 0.25],
            ['m', 0.12, 190, 176, 0.8],
            ['h', 0.06, 170, 170, 0.2],
            ['m', 0.24, 172, 138, 0.6],
          ],
          man,
        ).gain(5),
        sniff(3).gain(-9).delay(0.85),
        // he holds his breath, and it breaks out all the same
        voice(
          [
            ['m', 0.12, 170, 214, 0.7],
            ['a', 0.2, 226, 192],
            ['h', 0.06, 186, 186, 0.3],
            ['a', 0.12, 184, 168, 0.6],
            ['h', 0.07, 160, 160, 0.25],
            ['u', 0.22, 158, 116, 0.5],
          ],
          { ...man, seed: 6 },
        )
          .gain(1)
          .delay(1.25),
        sniff(7).gain(-8).delay(2.1),
        sniff(8).gain(-11).delay(2.3),
      )
        .room(1, 0.3, 2400)
        .env(0, 1, 2.3, 1, 2.65, 0)
        .trim(-40);
    },
  },
  '0OWLEAT.mp3': {
    lufs: -18,
    make: () => {
      const peck = (k: number) =>
        mix(
          tick(2100 + 200 * k, 0.015, k + 1).gain(6),
          struck(980 + 60 * k, 0.04, [1, 2.2]),
          thud(260, 0.03),
        );
      const click = mix(tick(3500, 0.01).gain(7), struck(1900, 0.035, [1, 1.6]));
      // Three pecks, each brighter than the one before, then the gulp, then two snaps of the beak.
      // The same click serves for both snaps, the second a little faster and so higher; this
      // relies on gain and speed leaving click itself untouched.
      return mix(
        peck(0),
        peck(1).gain(-2).delay(0.11),
        squelch(0.1, 380, 4).gain(-9).delay(0.14),
        peck(2).delay(0.21),
        gulp(310, 0.15).gain(-3).delay(0.35),
        click.gain(-2).delay(0.6),
        click.speed(1.08).gain(-1).delay(0.7),
      )
        .room(0.4, 0.12, 4000)
        .trim(-34);
    },
  },
  '0MATERASSO.mp3': {
    lufs: -18,
    make: () => {
      // Half a sine over the length of the stroke moves the filter: 650 at both ends and 1550 in
      // the middle. As it is scaled by sec, a longer stroke brushes more slowly and still comes
      // back to where it began.
      const cloth = (sec: number, seed: number) =>
        noise(sec, seed)
          .bp((t) => 650 + 900 * Math.sin((Math.PI * t) / sec), 1)
          .env(0, 0, sec * 0.4, 1, sec, 0);
      const straw = scatter(70, 0.62, (r, k) => tick(2600 + 3200 * r(), 0.012, k + 1), 4);
      return mix(
        thud(150, 0.08).gain(-4),
        cloth(0.22, 2),
        cloth(0.18, 5).gain(-3).delay(0.21),
        cloth(0.27, 8).gain(1).delay(0.4),
        straw.gain(7),
      ).trim(-34);
    },
  },
  '0EXDETENUTOLUCE.mp3': {
    lufs: -18,
    make: () => {
      // The current comes up from 0.55 to full in 0.45 s and then holds. Multiplied by 100 it
      // makes the lamp's hum climb from 55 to 100 Hz, and the first glass note enters just as it
      // arrives.
      const power = line(0, 0.55, 0.45, 1, 3, 1);
      const lamp = tone((t) => 100 * power(t), 3, 'saw', [2, 1.2])
        .bp(800, 0.8)
        .env(0, 0, 0.4, 1, 0.8, 0.35, 3, 0);
      // The second tone lies 0.4 percent higher, so the pair beats: about 2.5 times a second at
      // 622.25 Hz and 4.7 times at 1174.66. The notes enter 0.16 s apart, and each trembles a
      // little faster than the one before.
      const glass = (hz: number, k: number) =>
        mix(tone(hz, 2.5), tone(hz * 1.004, 2.5).gain(-3), tone(hz * 2.99, 2.5).gain(-18))
          .am(4.1 + 0.7 * k, 0.35)
          .env(0, 0, 0.5, 1, 1.3, 0.8, 2.5, 0)
          .delay(0.45 + 0.16 * k);
      // Three saws slightly out of tune make one note sound like several players; 110 becomes
      // 109.56, 110 and 110.55. The low-pass takes off their edge so that they stay beneath the
      // glass.
      const string = (hz: number) =>
        mix(...[0.996, 1, 1.005].map((tune) => tone(hz * tune, 2.6, 'saw')))
          .lp(900)
          .env(0, 0, 0.9, 1, 1.5, 0.9, 2.6, 0)
          .delay(0.4);
      return mix(
        tick(1800, 0.02).gain(4),
        lamp.gain(-3),
        ...[622.25, 932.33, 1174.66].map((hz, k) => glass(hz, k).gain(-5 - k)), // over the minor ground
        ...[110, 164.81, 261.63].map((hz) => string(hz).gain(-17)),
      )
        .room(1.4, 0.35, 4500)
        .env(0, 1, 2.5, 1, 3.3, 0)
        .trim(-40);
    },
  },
  '0BONES.mp3': {
    lufs: -16,
    make: () =>
      mix(bones(19, 0.7), noise(0.6, 3).bp(1100, 0.8).env(0, 0, 0.15, 1, 0.6, 0).gain(-17))
        .room(0.5, 0.15, 4000)
        .trim(-34),
  },
  '0PALATROVATRA.mp3': {
    lufs: -16,
    make: () => {
      const pull = mix(
        noise(0.3, 2)
          .bp(sweep(1400, 3900, 0.3), 4)
          .env(0, 0, 0.2, 1, 0.3, 0)
          .gain(2),
        bones(7, 0.28, 5).gain(-4),
      );
      const ring = struck(1174.66, 0.5, TIN);
      // Root, fifth and octave, 0.075 s apart and each a little louder, so the phrase leans on its
      // last note. That note has the pitch of the metal ring, which sounded at 0.28 as the pull
      // ended.
      const accent = [587.33, 880, 1174.66].map((hz, k) =>
        bell(hz, 0.55)
          .gain(-3 + k)
          .delay(0.34 + 0.075 * k),
      );
      return mix(pull, ring.gain(-7).delay(0.28), ...accent)
        .room(0.5, 0.18)
        .trim(-34);
    },
  },
  '0VERMI.mp3': {
    lufs: -21,
    // The factor ((k * 2) % 5) shuffles the pitches without a generator: 300, 560, 820, 430, 690,
    // 300. Neighbours never share a pitch, and the lengths change in threes.
    make: () =>
      mix(
        ...[0, 0.08, 0.19, 0.25, 0.36, 0.43].map((at, k) =>
          squelch(0.1 + 0.03 * (k % 3), 300 + 130 * ((k * 2) % 5), k + 1)
            .gain(-2 * (k % 2))
            .delay(at),
        ),
        bubbles(13, 0.5, 480).gain(-8),
      )
        .lp(2600)
        .trim(-34),
  },

  // ---- skeletons
  '0OSSATA.mp3': {
    lufs: -13,
    make: () => {
      const count = 17;
      // The exponent below 1 crowds the later bones: the first gap is about 0.073 s and the last
      // about 0.024 s. Pitch climbs from 0.75 to 1.95 and gain from -9 to about -0.5, so the
      // rattle rushes towards its end.
      const rattle = Array.from({ length: count }, (_, k) =>
        bone(0.75 + 0.075 * k + 0.1 * (k % 2))
          .gain(-9 + (9 * k) / count)
          .delay(0.56 * (k / count) ** 0.72),
      );
      return mix(...rattle)
        .room(0.3, 0.12, 4500)
        .trim(-32);
    },
  },
  '0SKELGROWL.mp3': {
    lufs: -14,
    overtones: -6,
    make: () => {
      const growl = hollow(throat(line(0, 82, 0.22, 128, 0.6, 74), 0.6, 'e', 0.82, 0.9).am(29, 0.7));
      // The teeth flutter at 29, the same rate as the growl. If one of the two rates is changed
      // alone, jaw and throat no longer shake together.
      const teeth = noise(0.55, 4).bp(3300, 3).am(29, 0.6).env(0, 0, 0.2, 1, 0.55, 0);
      return mix(
        growl.env(0, 0, 0.05, 1, 0.4, 0.9, 0.6, 0).drive(4),
        teeth.gain(-9),
        bones(4, 0.3, 2).gain(-9),
      )
        .room(0.4, 0.15, 3500)
        .trim(-34);
    },
  },
  '0SKEL1DEAD.mp3': {
    lufs: -14,
    make: () => {
      // Both bones of a blow sink with k, from 1.05 to 0.7 and from 1.6 to 0.97, so the heap
      // sounds heavier as it grows. Blows 0, 3 and 6 are at full strength and the others 3 softer.
      const fall = [0, 0.1, 0.17, 0.27, 0.33, 0.45, 0.52, 0.63].map((at, k) =>
        mix(
          bone(1.05 - 0.05 * k),
          bone(1.6 - 0.09 * k)
            .gain(-5)
            .delay(0.03),
          thud(150, 0.05).gain(-6),
        )
          .gain(k % 3 ? -3 : 0)
          .delay(at),
      );
      // With 15 beats in 0.7 s at the default pace, the gaps shrink from about 0.109 to 0.015 s
      // and the last beat is 11.2 softer. The two pitches alternate, as of something rocking from
      // side to side.
      const skull = settle(15, 0.7, (k) =>
        mix(bone(0.62 + 0.02 * (k % 2)), struck(340, 0.06, [1, 1.7]).gain(-4)),
      );
      return mix(...fall, skull.gain(-1).delay(0.78))
        .room(0.6, 0.18, 3500)
        .trim(-36);
    },
  },
  '0CATENATA.mp3': {
    lufs: -13,
    make: () => {
      const turns = 9;
      // Places bunch up as the swing gathers speed: about 0.32 s lie between the first two turns
      // and 0.12 s between the last two.
      const places = Array.from({ length: turns }, (_, k) => 1.5 * (k / turns) ** 0.7);
      // A turn gets shorter, higher and louder with k: from 0.3 to 0.164 s, and from -7 to about
      // -0.8. The late turns last longer than the gap to the next one, so they overlap into one
      // roar, while the first stands alone.
      const round = (k: number) => {
        const sec = 0.3 - 0.017 * k;
        const links = scatter(6, sec * 0.8, (r) => struck(1700 + 1500 * r(), 0.07, BAR), k + 3);
        return mix(whoosh(sec, 190 + 18 * k, 900 + 190 * k).gain(4), links.gain(-9)).gain(
          -7 + (7 * k) / turns,
        );
      };
      return mix(...places.map((at, k) => round(k).delay(at)))
        .room(0.4, 0.12, 4000)
        .trim(-32);
    },
  },

  // ---- throne room
  '0SHIELD.mp3': {
    lufs: -13,
    // The partials are no whole multiples of the base, which makes it ring like a plate and not
    // like a string. The metal could sound for 1 s, but the closing envelope stops it at 0.6.
    make: () =>
      mix(
        tick(3800, 0.012).gain(8),
        struck(318, 1, [1, 1.59, 2.14, 2.65, 3.6, 5.1]),
        struck(2480, 0.6, BAR).gain(-8),
        thud(110, 0.12),
        latch().gain(-4),
      )
        .room(0.5, 0.15, 4000)
        .env(0, 1, 0.3, 0.8, 0.6, 0)
        .trim(-40),
  },
  '0BOSSGODE.mp3': {
    lufs: -12,
    make: () => {
      // The ribs' echoes are added before the drive, so voice and echoes are distorted together.
      // Driven first, the echoes would be laid cleanly over a finished sound.
      const pleased = voice(laugh([118, 134, 124, 106, 82], 'a', 0.2), king);
      return hollow(pleased).drive(3).room(1, 0.25, 2600).env(0, 1, 1, 0.9, 1.25, 0).trim(-36);
    },
  },
  '0BOSSSOFFRE.mp3': {
    lufs: -11,
    make: () => {
      const roar = voice(
        [
          ['o', 0.1, 96, 150],
          ['a', 0.34, 176, 158],
          ['e', 0.16, 150, 172],
          ['o', 0.28, 160, 78, 0.8],
        ],
        { ...king, seed: 5 },
      );
      // A second, lower throat under the roar. It lasts 0.86 s against the 0.88 s of the
      // syllables, so the two die away together.
      const chest = throat(line(0, 60, 0.2, 88, 0.85, 44), 0.86, 'a', 0.7, 0.8).am(31, 0.6);
      return mix(hollow(roar), chest.env(0, 0, 0.08, 1, 0.86, 0).gain(-5), bones(5, 0.3, 8).gain(-9))
        .drive(3)
        .room(0.8, 0.2, 3000)
        .env(0, 1, 0.85, 0.9, 1.1, 0)
        .trim(-34);
    },
  },
  '0SKELBOSSFALL.mp3': {
    lufs: -11,
    make: () =>
      mix(
        thud(62, 0.35).gain(2),
        sample('Crash').cut(0, 0.35).lp(2600).decay(0.4).gain(-4),
        struck(290, 0.4, TIN).gain(-5),
        bones(26, 0.42, 6).gain(2),
        bones(13, 0.8, 4).delay(0.2),
        thud(84, 0.2).gain(-3).delay(0.19),
      )
        .drive(1.5)
        .room(0.9, 0.22, 3200)
        .env(0, 1, 1.05, 0.8, 1.4, 0)
        .trim(-34),
  },
  '0BOSSMORTO.mp3': {
    lufs: -11,
    make: () => {
      const roar = voice(
        [
          ['o', 0.14, 98, 168],
          ['a', 0.6, 196, 172],
          ['a', 0.4, 168, 118, 0.95],
          ['o', 0.35, 114, 74, 0.8],
          ['u', 0.25, 70, 42, 0.6],
        ],
        { ...king, seed: 3 },
      );
      // Its 1.74 s are the sum of the roar's five syllables: 0.14, 0.6, 0.4, 0.35 and 0.25. Change
      // one of those and this length and its envelope have to be changed as well.
      const chest = throat(sweep(88, 30, 1.7), 1.74, 'o', 0.65, 0.9)
        .am(21, 0.6)
        .env(0, 0, 0.2, 1, 1.74, 0);
      // The slower pace of 0.9 lets the crown spin for longer: the gaps shrink from about 0.139 to
      // 0.011 s, and the last beat is 20 softer than the first.
      const crown = settle(
        26,
        1.3,
        (k) => mix(struck(1130 + 34 * (k % 2), 0.3, TIN), tick(3000, 0.01, k + 1).gain(3)),
        0.9,
      );
      // The drive is kept to the roar so that bones and crown stay clear. The collapse at 1.5 cuts
      // into the last syllable, and the crown's last beat falls near 3.34, inside the fade from
      // 3.2 to 3.7.
      return mix(
        mix(hollow(roar), chest.gain(-5)).drive(3).gain(-1),
        mix(bones(30, 0.9, 9), thud(70, 0.3))
          .gain(3)
          .delay(1.5),
        crown.gain(-4).delay(2.05),
      )
        .room(1.1, 0.25, 3400)
        .env(0, 1, 3.2, 1, 3.7, 0)
        .trim(-40);
    },
  },

  // ---- computers
  '0WRONGPASSWORD.mp3': {
    lufs: -18,
    make: () =>
      beep(932.33, 0.13, 'square')
        .then(beep(739.99, 0.13, 'square'), 0.05)
        .then(beep(493.88, 0.24, 'square'), 0.05)
        .lp(3200)
        .trim(-40),
  },
  '0FAN.mp3': {
    lufs: -20,
    make: () => {
      // One curve moves both the air of the blades and the draught, so the two brighten and dull
      // together like a single stream.
      const gust = wander(3, 5);
      const blades = mix(
        tone(87, 2, 'saw').lp(1200),
        noise(2, 3)
          .bp((t) => 620 + 90 * gust(t), 0.8)
          .gain(4),
      ).am(14.5, 0.55);
      const draught = noise(2, 7).bp((t) => 2500 + 700 * gust(t), 5);
      return mix(blades, draught.gain(1)).env(0, 0, 0.25, 1, 1.5, 1, 2, 0).trim(-40);
    },
  },
  '0PCSERVER.mp3': {
    lufs: -21,
    make: () => {
      // The second tone is 1.5 Hz off the saw's own overtone at 240, which gives the hum a slow
      // beat.
      const hum = mix(
        tone(120, 2, 'saw').bp(480, 1),
        tone(241.5, 2, 'tri').gain(-10),
        noise(2).bp(1500, 0.6).gain(-14),
      );
      const seek = (k: number) =>
        mix(
          tick(1700 + 350 * (k % 3), 0.014, k + 1).gain(8),
          struck(860 + 130 * (k % 4), 0.03, [1, 1.7]).gain(-4),
        );
      // The starts are set by hand in bursts with pauses between them, since an even row would
      // sound like a clock. The last one, at 1.64, comes just as the hum begins to fade.
      const busy = [
        0.12, 0.16, 0.19, 0.26, 0.48, 0.52, 0.55, 0.58, 0.61, 0.7, 0.98, 1.01, 1.1, 1.17, 1.2, 1.23, 1.47,
        1.6, 1.64,
      ].map((at, k) => seek(k).delay(at));
      return mix(hum.env(0, 0, 0.15, 1, 1.6, 1, 2, 0).gain(-14), ...busy).trim(-40);
    },
  },

  // ---- torture chamber
  '0SPINEGIU.mp3': {
    lufs: -16,
    overtones: -6,
    // The falling direction: the air sweeps down, the ring is low and the filter takes off the
    // top. The added thud sits at 0.11, the moment at which spikes sets its own impact; move one
    // and the other must follow.
    make: () =>
      mix(spikes(1500, 380, 236), thud(90, 0.14).delay(0.11))
        .lp(2600)
        .room(0.4, 0.15, 2200)
        .env(0, 1, 0.25, 0.8, 0.38, 0)
        .trim(-32),
  },
  '0SPINESU.mp3': {
    lufs: -15,
    // The rising counterpart sweeps up and rings at 1730 instead of 236, with neither thud nor
    // low-pass. This contrast tells the two directions apart by ear.
    make: () => spikes(1300, 5600, 1730).room(0.4, 0.15, 5500).env(0, 1, 0.25, 0.8, 0.38, 0).trim(-32),
  },
};
