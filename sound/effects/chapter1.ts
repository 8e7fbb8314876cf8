// The first chapter: reception, restrooms, storeroom, laundry, refreshment room, yard.
import { sample } from '../tools/samples.ts';
import { carpet, mix, noise, sweep, tone } from '../tools/signal.ts';
import {
  BAR,
  beep,
  bell,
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
  murmur,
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

// ---- people
const duv = { size: 1.17, breath: 0.14, rough: 0.04 };
/**
 * Shared by two effects below, which add their own seed; a change here is heard in both.
 */
const oldMan = { size: 0.97, breath: 0.8, rough: 0.5 };

// ---- machines
/** A paper cup falls into its holder. */
const cup = () =>
  mix(
    struck(520, 0.09, [1, 1.7, 2.9]),
    tick(1900, 0.03).gain(-3),
    struck(430, 0.08, [1, 1.7]).gain(-6).delay(0.07),
  );
/** Water into a cup: the note rises as the cup fills. */
const pour = (sec: number, width: number) => {
  // The same water goes through two filters that rise together, one from 1500 to 3300 and one from
  // 420 to 980. The fade needs its times in order, so sec must be more than 0.27.
  const water = carpet(sample('River'), sec, 4);
  return mix(
    water.hp(900).bp(line(0, 1500, sec, 3300), width),
    water.bp(line(0, 420, sec, 980), 5).gain(-2),
  ).env(0, 0, 0.12, 1, sec - 0.15, 1, sec, 0);
};
/** Mains hum of a small pump or relay. */
const hum = (hz: number, sec: number) =>
  tone(hz, sec, 'saw', [2, 0.8])
    .lp(1100)
    .env(0, 0, 0.06, 1, sec - 0.08, 0.9, sec, 0);
const relay = () => mix(tick(2600, 0.012), thud(210, 0.05).gain(-4), tick(1500, 0.02).gain(-5).delay(0.018));

/** Thin board in its frame. */
const board = () => mix(struck(185, 0.1, [1, 1.6, 2.7, 3.4]), tick(900, 0.04).gain(-2)).lp(2800);

/**
 * The keys are file names and must match to the letter, case and ending included. Each make is a
 * function, so nothing is computed until it is called.
 */
export const effects: Record<string, Effect> = {
  // ---- voices
  // she tells, asks, listens, and is amused; long enough that nobody notices when she says it again
  '0MISS.mp3': {
    lufs: -18,
    loop: 6,
    make: () => {
      // One seed goes to both the murmur and the voice, so a phrase is changed as a whole by
      // changing one number.
      const says = (letters: string, pitches: number[], seed: number) =>
        voice(murmur(letters, pitches, seed), { ...duv, seed });
      const inhale = breathe(0.2, 1500, 2300, 3).gain(-20);
      const agrees = voice(
        [
          ['m', 0.1, 262, 250],
          ['m', 0.18, 246, 292],
        ],
        duv,
      );
      // The breaths last 0.2 and end just where the next phrase begins: 1.68 + 0.2 = 1.88 and 3.42
      // + 0.2 = 3.62. Move a phrase and its breath together. The murmur of assent ends at 3.3,
      // before the second breath.
      return mix(
        says('alome nuila oneli', [236, 262, 300, 240, 216], 3),
        inhale.delay(1.68),
        says('e nola umi', [228, 240, 222, 330], 5).delay(1.88),
        agrees.delay(3.02),
        inhale.gain(-2).delay(3.42),
        says('alaune milo ne', [250, 296, 258, 206], 8).delay(3.62),
        voice(laugh([310, 290, 262], 'e', 0.15), { ...duv, breath: 0.4, seed: 5 })
          .gain(-5)
          .delay(5.2),
      ).room(0.35, 0.14, 4000);
    },
  },
  // called across a room: the second note a small third lower
  '0BYE.mp3': {
    lufs: -17,
    // The same three sounds twice, for 0.3 and then 0.44 seconds, so the second call is drawn out
    // as well as lower.
    make: () =>
      voice(
        [
          ['m', 0.06, 335, 350],
          ['a', 0.15, 356, 350],
          ['i', 0.09, 350, 342],
          ['m', 0.06, 300, 292],
          ['a', 0.16, 297, 294],
          ['i', 0.22, 294, 280, 0.8],
        ],
        duv,
      )
        .room(0.35, 0.14, 4000)
        .trim(-38),
  },
  '0HEY.mp3': {
    lufs: -14,
    // The pitch climbs through both vowels, from 285 to 350 and on from 365 to 455, and ends at
    // its highest.
    make: () =>
      voice(
        [
          ['h', 0.06, 280, 280, 0.5],
          ['e', 0.15, 285, 350],
          ['i', 0.22, 365, 455],
        ],
        { ...duv, breath: 0.2 },
      )
        .drive(1.8)
        .room(0.45, 0.2, 4000)
        .trim(-36),
  },
  // two notes with a stop in the throat between them
  '0STOPANGEL.mp3': {
    lufs: -14,
    // The stop has a length but no pitch. After it the voice falls from 236 to 158.
    make: () =>
      voice(
        [
          ['e', 0.12, 232, 246],
          ['-', 0.05],
          ['o', 0.3, 236, 158],
        ],
        { size: 1.1, breath: 0.3, rough: 0.3, seed: 4 },
      )
        .drive(1.8)
        .room(0.6, 0.25, 3500)
        .trim(-36),
  },
  // each "ha" lower, slower and with less conviction; then he needs air
  '0CLOWNLAUGHT.mp3': {
    lufs: -14,
    // The second note goes up to 342 before the fall to 184 begins. Only the laugh is driven; the
    // breath joins afterwards and so stays clear of the distortion.
    make: () =>
      mix(
        voice(laugh([300, 342, 318, 270, 226, 184]), { size: 1.1, breath: 0.35, rough: 0.2, seed: 3 }).drive(
          1.8,
        ),
        breathe(0.3, 900, 1900, 4).gain(-13).delay(1.3),
      )
        .room(0.5, 0.2)
        .trim(-42),
  },
  // air comes in by jerks, and goes out as a thin note that breaks
  '0DONNAPIANGE.mp3': {
    lufs: -20,
    make: () => {
      const woman = { size: 1.18, breath: 0.5, rough: 0.25 };
      // The number k makes each breath a little different, so that the jerks do not sound like
      // copies.
      const jerk = (k: number) => breathe(0.12, 1300, 2200, k).gain(-8);
      // The first wail lasts 0.96 and ends at 1.34, before the next jerks at 1.5. These grow
      // louder one by one and lead into the second wail, which ends at 2.42, already within the
      // closing fade.
      return mix(
        jerk(1),
        jerk(2).gain(2).delay(0.19),
        voice(
          [
            ['u', 0.16, 372, 428],
            ['a', 0.3, 430, 372],
            ['h', 0.06, 350, 350, 0.3],
            ['a', 0.16, 366, 330, 0.7],
            ['h', 0.08, 320, 320, 0.25],
            ['u', 0.2, 322, 268, 0.5],
          ],
          { ...woman, seed: 3 },
        ).delay(0.38),
        jerk(4).delay(1.5),
        jerk(5).gain(1).delay(1.64),
        jerk(6).gain(3).delay(1.8),
        voice(
          [
            ['m', 0.1, 330, 352, 0.7],
            ['u', 0.34, 356, 262, 0.6],
          ],
          { ...woman, seed: 7 },
        ).delay(1.98),
      )
        .lp(1900) // the cubicle's door
        .room(0.9, 0.35, 2600)
        .env(0, 1, 2.3, 1, 2.7, 0)
        .trim(-40);
    },
  },
  '0DIALWALK.MP3': {
    lufs: -20,
    // The breath at 0.95 stands between the two phrases; the second starts at 1.2, is a little
    // quieter and sinks to 78.
    make: () =>
      mix(
        voice(murmur('ona meulo', [112, 124, 104], 4), oldMan),
        breathe(0.2, 900, 1500, 2).gain(-15).delay(0.95),
        voice(murmur('ue nomo', [104, 112, 78], 9), { ...oldMan, seed: 6 })
          .gain(-2)
          .delay(1.2),
      )
        .lp(2800)
        .trim(-38, 0.005, 0.04),
  },
  '242194__holvarine__help-me.wav': {
    lufs: -21,
    overtones: -1,
    // The sounds last 0.91 together, but the fade begins at 0.8, so the closing "m", which starts
    // at 0.66, dies away before its end. The filter comes before the room, so the echo is muffled
    // too.
    make: () =>
      voice(
        [
          ['h', 0.1, 130, 130, 0.4],
          ['e', 0.42, 128, 154],
          ['l', 0.14, 150, 138, 0.9],
          ['m', 0.25, 134, 96, 0.8],
        ],
        { ...oldMan, seed: 8 },
      )
        .lp(900) // bags of rubbish lie on him
        .room(0.9, 0.5, 1200)
        .env(0, 1, 0.8, 1, 1, 0)
        .trim(-38),
  },

  // ---- doors and locks
  '369619__tastrum__door-open-close-int.wav': {
    lufs: -14,
    make: () => {
      // The piece cut out is 0.62 long and played 1.35 times as fast, which leaves 0.46: the end
      // of the fade. Change the cut or the speed and the fade has to follow.
      const hinge = sample('doorcreak').cut(0.1, 0.72).speed(1.35).env(0, 0, 0.06, 1, 0.36, 0.7, 0.46, 0);
      // The order of a real door: latch, hinge from 0.07 to 0.53, the door itself at 0.56, and the
      // latch again just after it.
      return mix(
        latch(),
        hinge.gain(-9).delay(0.07),
        sample('Door').lp(2600).delay(0.56),
        latch().gain(-8).delay(0.61),
      )
        .room(0.35, 0.2, 3000)
        .env(0, 1, 0.8, 1, 1.05, 0)
        .trim(-36);
    },
  },
  '391724__quennic__vk-circuitbox-locked01.wav': {
    lufs: -15,
    make: () => {
      const handle = mix(latch(), struck(1350, 0.07, BAR).gain(-12));
      const spring = struck(610, 0.3, [1, 1.9, 3.1]).gain(-16);
      // Every second pull is weaker, and the gaps are uneven, so it sounds like a hand and not a
      // machine. The gain touches the handle alone; the spring rings equally each time.
      return mix(
        ...[0, 0.11, 0.26, 0.35, 0.49].map((at, k) => mix(handle.gain(k % 2 ? -5 : 0), spring).delay(at)),
      )
        .room(0.25, 0.2, 3000)
        .trim(-34);
    },
  },
  '12740__mirelk__locked-door2.wav': {
    lufs: -15,
    overtones: 1,
    make: () => {
      const bolt = struck(2300, 0.05, BAR).gain(-8);
      // Six blows in two groups of three: k % 3 gives 0, -2, -4 and then 0, -2, -4 again, with the
      // longest gap, 0.13, between the groups.
      return mix(
        ...[0, 0.08, 0.17, 0.3, 0.38, 0.46].map((at, k) =>
          mix(board(), bolt.delay(0.012))
            .gain(-(k % 3) * 2)
            .delay(at),
        ),
      )
        .room(0.5, 0.25, 3500)
        .trim(-32);
    },
  },
  'quorvelle-2847199-long-keychain-jingling-rattle.mp3': {
    lufs: -17,
    make: () => {
      // Each r() is a new draw, so pitch and length vary independently. A draw of 0.5 for both
      // gives a key at 3400 that lasts 0.18.
      const key = (r: () => number) =>
        mix(struck(2100 + 2600 * r(), 0.12 + 0.12 * r(), BAR), tick(6000, 0.008).gain(-6));
      const turn = mix(
        tick(2200, 0.015),
        tick(2900, 0.015).delay(0.06),
        tick(2400, 0.015).delay(0.11),
        latch().gain(4).delay(0.2),
      );
      // The key turns at 0.8, after the jingling of 0.75; its bolt falls 0.2 later, at 1.
      return mix(scatter(26, 0.75, key), turn.delay(0.8))
        .room(0.3, 0.15)
        .trim(-36);
    },
  },
  '0PORTETOILET.mp3': {
    lufs: -17,
    overtones: -6,
    // The creak and its pitch line both end at 0.42 and must be changed together. The door strikes
    // at 0.46, and two light ticks follow as the latch settles.
    make: () =>
      mix(
        creak(line(0, 48, 0.2, 95, 0.42, 70), 0.42, 980, 3),
        mix(board().gain(-4), struck(720, 0.08, [1, 1.7, 2.4]), tick(1100, 0.04).gain(6))
          .gain(-2)
          .delay(0.46),
        tick(2700, 0.02).delay(0.52),
        tick(1900, 0.02).delay(0.56),
      )
        .room(0.5, 0.22, 3500)
        .trim(-34),
  },
  '0ACCESSDENIED.mp3': {
    lufs: -17,
    // The second note is longer and a tritone lower: 783.99 / 554.37 is the square root of 2.
    make: () => beep(783.99, 0.16).then(beep(554.37, 0.26), 0.05).lp(3000).trim(-40),
  },

  // ---- restrooms
  'TOILETFLUSH.wav': {
    lufs: -15,
    make: () => {
      const rush = carpet(sample('River'), 3, 2);
      const drain = mix(
        noise(0.7, 3)
          .bp((t) => 300 + 180 * wander(14, 5)(t), 5)
          .am(19, 0.8),
        bubbles(12, 0.6, 140).gain(-5),
      ).env(0, 0, 0.2, 1, 0.7, 0);
      // The handle sounds alone at first; the water sets in from 0.1 and is full at 0.45. The
      // drain runs from 1.9 to 2.6, where the last fade begins. The cut takes off what the room
      // adds after 3 seconds.
      return mix(
        latch().gain(-8),
        rush.bp(line(0, 500, 0.5, 1700, 2.2, 700), 0.8).env(0, 0, 0.1, 0, 0.45, 1, 1.3, 0.8, 2.5, 0),
        noise(2.4).lp(500).env(0, 0, 0.12, 0, 0.5, 0.5, 2.2, 0),
        drain.gain(-1).delay(1.9),
      )
        .room(0.9, 0.3, 4200)
        .env(0, 1, 2.6, 1, 3, 0)
        .cut(0, 3)
        .trim(-42);
    },
  },
  // the motor leaps to full speed and stops as if somebody had pulled the plug
  '0ASCIUGAMANI.mp3': {
    lufs: -15,
    make: () => {
      // One curve drives both tones and the air, so they rise and fall as a single motor: the fan
      // starts at 390 * 0.2 = 78, reaches 390 at 0.22 and drops to 97.5 at 2.95.
      const speed = line(0, 0.2, 0.22, 1, 2.7, 1.02, 2.95, 0.25);
      const fan = tone((t) => 390 * speed(t), 3, 'saw').lp(2600);
      const air = noise(3).bp((t) => 1500 * speed(t), 0.6);
      // The opening level of 0.6 lets the relay be heard; the dip to 0.2 right after it separates
      // the click from the motor.
      return mix(
        relay(),
        air,
        fan.gain(-13),
        tone((t) => 130 * speed(t), 3, 'saw')
          .lp(700)
          .gain(-8),
      )
        .env(0, 0.6, 0.03, 0.2, 0.2, 1, 2.72, 1, 2.86, 0.12, 3, 0)
        .room(0.5, 0.15, 4000)
        .trim(-40);
    },
  },
  '0PLANTBEVE.mp3': {
    lufs: -16,
    overtones: -9,
    make: () => {
      // The gulps come faster, with gaps from 0.26 down to 0.17, and rise from 165 to 210, as if
      // something were filling up.
      const gulps = [0, 0.26, 0.5, 0.71, 0.9, 1.07].map((at, k) =>
        mix(gulp(165 + 9 * k), squelch(0.09, 330, k + 1).gain(-13)).delay(at),
      );
      const sigh = mix(
        throat(line(0, 170, 0.6, 88), 0.6, 'a', 0.8, 0.9).gain(-3),
        breathe(0.6, 1100, 600),
      ).env(0, 0, 0.1, 1, 0.6, 0);
      return mix(...gulps, sigh.gain(-3).delay(1.32))
        .room(0.4, 0.2, 3000)
        .trim(-38);
    },
  },

  // ---- reception, corridor, yard, storeroom
  '0ACQUARIO.mp3': {
    lufs: -18,
    make: () =>
      mix(
        bubbles(30, 1.3, 330),
        noise(1.4).bp(520, 2).am(wander(22, 2), 0.8).env(0, 0, 0.2, 0.2, 1.1, 0.2, 1.4, 0),
      ).trim(-36),
  },
  '0FIREBELL.mp3': {
    lufs: -19,
    make: () => {
      const dome = mix(struck(1180, 0.75, [1, 1.51, 2.32, 3.1, 4.2]), tick(3000, 0.01).gain(-8));
      // Eleven strokes 0.043 apart, about 23 a second. Each rings for 0.75, so they run together;
      // every second one is softer, like a hammer going to and fro.
      return mix(...Array.from({ length: 11 }, (_, k) => dome.gain(k % 2 ? -2 : 0).delay(k * 0.043)))
        .room(0.4, 0.15)
        .trim(-34);
    },
  },
  '0FROG.mp3': {
    lufs: -15,
    make: () => {
      const croak = throat(line(0, 92, 0.12, 128, 0.3, 105), 0.3, 'a', 0.9, 0.3)
        .am(47, 0.9)
        .env(0, 0, 0.02, 0.7, 0.2, 1, 0.3, 0)
        .drive(3);
      // Two echoes, each later, weaker and duller than the one before, put the frog in a pipe.
      const pipe = mix(croak, croak.lp(1500).gain(-9).delay(0.085), croak.lp(1000).gain(-14).delay(0.17));
      return pipe.room(0.7, 0.35, 1800).env(0, 1, 0.45, 0.9, 0.75, 0).trim(-44);
    },
  },
  '0SCAFFALI.mp3': {
    lufs: -17,
    make: () => {
      const bottles = mix(
        ...[0, 0.13, 0.2].map((at, k) =>
          struck([1480, 1790, 1310][k]!, 0.3, GLASS)
            .gain(-2 * k)
            .delay(at),
        ),
      );
      const legs = scatter(34, 0.55, (r, k) => tick(1700 + 1600 * r(), 0.012, k + 1));
      return mix(bottles, legs.gain(11).delay(0.4)).room(0.25, 0.2, 3500).trim(-34);
    },
  },

  // ---- refreshment room
  '0CABINATO.mp3': {
    lufs: -17,
    make: () => {
      const coin = mix(
        struck(3100, 0.2, BAR),
        struck(2700, 0.25, BAR).delay(0.12),
        thud(240, 0.08).delay(0.3),
        tick(1700, 0.03).delay(0.3),
      );
      // Frequency and length in seconds. Only the last note is longer than 0.5 and therefore
      // trembles, by 1.2 percent nearly six times a second.
      const notes: [number, number][] = [
        [146.83, 0.14],
        [220, 0.14],
        [293.66, 0.14],
        [349.23, 0.14],
        [415.3, 0.28],
        [440, 0.14],
        [587.33, 0.9],
      ];
      // The start of the next note, after the coin has landed at 0.3. The loop below moves it on,
      // so the notes must be handled in order: they start at 0.62, 0.76, 0.9, 1.04, 1.18, 1.46 and
      // 1.6, and the last ends at 2.5.
      let at = 0.62;
      const fanfare = notes.map(([hz, sec]) => {
        const note = mix(
          tone((t) => hz * (1 + (sec > 0.5 ? 0.012 * Math.sin(t * 36) : 0)), sec, 'square'),
          tone(hz * 1.5, sec, 'square').gain(-9),
          tone(hz / 2, sec, 'tri').gain(-2),
        )
          .env(0, 0, 0.003, 1, sec * 0.7, 0.6, sec, 0)
          .delay(at);
        at += sec;
        return note;
      });
      return mix(
        coin.gain(-2),
        mix(...fanfare)
          .lp(5500)
          .gain(-9),
      )
        .room(0.3, 0.12)
        .trim(-40);
    },
  },
  '0AGGIUSTA.mp3': {
    lufs: -18,
    make: () => {
      const driver = (at: number, k: number) =>
        mix(
          creak(line(0, 120, 0.15, 210, 0.34, 150), 0.34, 1900, k),
          scatter(7, 0.28, () => tick(3600, 0.008)).gain(-5),
        ).delay(at);
      const plate = mix(struck(380, 0.35, TIN), tick(2000, 0.03));
      const screw = struck(3900, 0.08, BAR);
      // The fades take 0.03 at either end, so a stroke must last longer than 0.06; the shortest
      // here has 0.12.
      const pencil = (at: number, sec: number, k: number) =>
        noise(sec, k)
          .bp(4200, 1)
          .am(wander(24, k), 1)
          .env(0, 0, 0.03, 1, sec - 0.03, 1, sec, 0)
          .gain(-3)
          .delay(at);
      // Three turns of the screwdriver, the plate coming off, a screw that bounces, and notes
      // taken in pencil. The bounces come closer, 0.13, 0.07 and 0.04 apart, and each is weaker by
      // 3.
      return mix(
        driver(0, 1),
        driver(0.46, 2),
        driver(0.9, 3),
        mix(plate, plate.gain(-7).delay(0.1), plate.speed(1.2).gain(-10).delay(0.17)).gain(-3).delay(1.42),
        ...[1.9, 2.03, 2.1, 2.14].map((at, k) => screw.gain(-3 * k).delay(at)),
        pencil(2.5, 0.3, 4),
        pencil(2.86, 0.16, 5),
        pencil(3.08, 0.4, 6),
        pencil(3.6, 0.12, 7),
        tick(2500, 0.02).delay(3.84),
      )
        .room(0.3, 0.15, 3500)
        .trim(-40);
    },
  },
  'CAFFE.mp3': {
    lufs: -17,
    overtones: -1,
    // The water runs from 0.95 to 2.2, and the drops begin at 2.3. Each drop is higher and quieter
    // than the last: 900, 990, 1080 at -5, -7, -9. A longer pour has to push them back.
    make: () =>
      mix(
        cup(),
        hum(55, 1).gain(-3).delay(0.3),
        hum(110, 1).am(27, 0.4).gain(-9).delay(0.3),
        pour(1.25, 4).gain(-2).delay(0.95),
        ...[2.3, 2.5, 2.78].map((at, k) =>
          mix(drop(900 + 90 * k), tick(2600, 0.01).gain(-8))
            .gain(-5 - 2 * k)
            .delay(at),
        ),
      )
        .room(0.2, 0.12, 3500)
        .trim(-40),
  },
  '0VENDING.mp3': {
    lufs: -17,
    make: () => {
      const steam = noise(1.5, 3).hp(4200).env(0, 0, 0.1, 1, 1.2, 0.5, 1.5, 0);
      // The relays mark the steps of the machine. The cup falls at 0.68, before the water at 1.08,
      // which ends at 2.68; the last relay switches off at 2.82.
      return mix(
        relay(),
        relay().gain(-3).delay(0.14),
        relay().delay(0.41),
        cup().delay(0.68),
        relay().gain(-2).delay(0.98),
        mix(pour(1.6, 0.9), steam.gain(-17)).gain(-1).delay(1.08),
        relay().delay(2.82),
      )
        .room(0.2, 0.12, 3500)
        .trim(-40);
    },
  },
  '131874__pondrel__drinking-coffe.wav': {
    lufs: -18,
    overtones: -3,
    make: () => {
      // Filter and flutter both rise during the sip, the flutter from 34 to about 47 a second, as
      // the cup is drawn empty.
      const sip = noise(0.42, 2)
        .bp(line(0, 1300, 0.42, 3400), 2.5)
        .am((t) => 34 + 30 * t, 0.75)
        .env(0, 0, 0.12, 0.5, 0.36, 1, 0.42, 0);
      const content = mix(
        breathe(0.55, 1150, 750),
        voice([['a', 0.5, 150, 105, 0.6]], { breath: 1, rough: 0.4 }).gain(-10),
      );
      return mix(sip, gulp(150).gain(-3).delay(0.55), content.gain(-1).delay(0.86)).trim(-38, 0.005, 0.05);
    },
  },

  // ---- laundry
  '0GLISSANDO.mp3': {
    lufs: -17,
    make: () => {
      const string = sample('Harp C#5(L)');
      // Speed changes the pitch, and 554.7 is taken as the pitch of the sample: a note of 261.63
      // is played at 0.47 of its speed.
      const pluck = (hz: number) => string.speed(hz / 554.7).decay(0.9, 0.001);
      const scale = [0, 2, 4, 6, 7, 9, 11]; // lydian: an idea, not an answer
      // Three octaves of seven notes. For k = 8 the octave is 1 and the step 2, so the note is
      // 261.63 * 2 ** (14 / 12) = 587.3. The last is about 1975, and the bell at 2093 completes
      // the scale.
      const notes = Array.from(
        { length: 21 },
        (_, k) => 261.63 * 2 ** (Math.floor(k / 7) + scale[k % 7]! / 12),
      );
      // The power of 0.9 brings the notes slowly closer, from 0.058 apart to 0.04, while the gain
      // rises from -7 to 0. The bell at 0.9 falls where a note with k = 21 would be.
      return mix(
        ...notes.map((hz, k) =>
          pluck(hz)
            .gain(-7 + k * 0.35)
            .delay(0.9 * (k / 21) ** 0.9),
        ),
        bell(2093, 0.5).gain(-14).delay(0.9),
      )
        .room(0.7, 0.25)
        .trim(-34);
    },
  },
  '0SPINNINGMACHINE.mp3': {
    lufs: -16,
    make: () => {
      // Shared by tone, noise and throb, so the drum slows as one. The 90 added to the noise
      // filter keeps it from sinking too low as the speed drops.
      const speed = sweep(1, 0.12, 1.35);
      const drum = mix(
        tone((t) => 165 * speed(t), 1.4, 'saw').lp(900),
        noise(1.4)
          .bp((t) => 900 * speed(t) + 90, 1)
          .gain(2),
      ).am((t) => 13 * speed(t), 0.6);
      return mix(
        drum.env(0, 0, 0.05, 1, 1.1, 0.6, 1.4, 0),
        thud(90, 0.15).gain(-4).delay(1.34),
        bell(1760, 0.8).gain(-5).delay(1.5),
      )
        .room(0.4, 0.15)
        .trim(-36);
    },
  },
  '0RAGS.mp3': {
    lufs: -16,
    // The wet slaps follow each other almost without a gap: the second starts at 0.22, just before
    // the first ends at 0.24, and the third at 0.4, where the second stops.
    make: () =>
      mix(
        squelch(0.24, 230, 1),
        squelch(0.18, 340, 4).gain(-3).delay(0.22),
        squelch(0.26, 190, 7).delay(0.4),
        whoosh(0.6, 200, 600).gain(-12),
      ).trim(-34),
  },
};
