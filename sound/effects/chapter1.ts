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

// ---- people
const duv = { size: 1.2, breath: 0.16, rough: 0.08 };
const oldMan = { size: 0.97, breath: 0.9, rough: 1 };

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

export const effects: Record<string, Effect> = {
  // ---- voices
  '0MISS.mp3': {
    lufs: -18,
    loop: 3,
    make: () =>
      voice(
        [
          ['e', 0.17, 245, 275],
          ['i', 0.13, 275, 262],
          ['o', 0.24, 300, 235],
          ['-', 0.1],
          ['a', 0.15, 232, 250],
          ['m', 0.08, 245, 245],
          ['e', 0.15, 262, 285],
          ['a', 0.13, 270, 250],
          ['i', 0.3, 310, 262],
          ['-', 0.18],
          ['o', 0.14, 240, 238],
          ['m', 0.07, 236, 240],
          ['a', 0.2, 265, 248],
          ['e', 0.14, 240, 225],
          ['u', 0.28, 222, 196],
          ['-', 0.3],
        ],
        duv,
      ).room(0.35, 0.14, 4000),
  },
  '0BYE.mp3': {
    lufs: -17,
    make: () =>
      voice(
        [
          ['m', 0.06, 330, 345],
          ['a', 0.24, 352, 340],
          ['-', 0.03],
          ['a', 0.2, 270, 262],
          ['i', 0.24, 262, 255, 0.9],
        ],
        duv,
      )
        .room(0.35, 0.14, 4000)
        .trim(-38),
  },
  '0HEY.mp3': {
    lufs: -14,
    make: () =>
      voice(
        [
          ['e', 0.17, 270, 350],
          ['i', 0.23, 360, 445],
        ],
        { ...duv, breath: 0.25 },
      )
        .drive(2)
        .room(0.45, 0.2, 4000)
        .trim(-36),
  },
  '0STOPANGEL.mp3': {
    lufs: -14,
    make: () =>
      voice(
        [
          ['e', 0.13, 205, 232],
          ['o', 0.32, 228, 150],
        ],
        { size: 1.1, breath: 0.35, rough: 0.5, seed: 4 },
      )
        .drive(2)
        .room(0.6, 0.25, 3500)
        .trim(-36),
  },
  // each "ha" lower, slower and with less conviction; the last is only air
  '0CLOWNLAUGHT.mp3': {
    lufs: -14,
    make: () =>
      voice(
        [
          ['a', 0.1, 300, 330],
          ['-', 0.05],
          ['a', 0.1, 335, 310],
          ['-', 0.05],
          ['a', 0.1, 318, 285],
          ['-', 0.06],
          ['a', 0.11, 280, 250, 0.85],
          ['-', 0.09],
          ['e', 0.12, 240, 215, 0.6],
          ['-', 0.15],
          ['e', 0.13, 200, 175, 0.4],
          ['-', 0.18],
          ['u', 0.2, 160, 120, 0.22],
        ],
        { breath: 0.45, rough: 0.5, seed: 3 },
      )
        .drive(2)
        .room(0.5, 0.2)
        .trim(-42),
  },
  '0DONNAPIANGE.mp3': {
    lufs: -20,
    make: () => {
      const sob = (from: number, k: number) =>
        voice(
          [
            ['u', 0.12, from, from * 1.12],
            ['a', 0.3, from * 1.1, from * 0.72, 0.7],
          ],
          { size: 1.18, breath: 0.7, rough: 0.5, seed: k },
        );
      const sniff = (k: number) => breathe(0.14, 1900, 2600, k).am(38, 0.7).gain(-12);
      return mix(
        sob(390, 1),
        sob(360, 2).gain(-3).delay(0.48),
        sob(330, 3).gain(-6).delay(0.9),
        sniff(4).delay(1.38),
        sniff(5).delay(1.54),
        sob(370, 6).gain(-4).delay(1.82),
      )
        .lp(1700) // the cubicle's door
        .room(0.9, 0.35, 2600)
        .env(0, 1, 2.2, 1, 2.6, 0)
        .trim(-40);
    },
  },
  '0DIALWALK.MP3': {
    lufs: -20,
    make: () =>
      voice(
        [
          ['o', 0.2, 112, 105],
          ['m', 0.09, 104, 102],
          ['e', 0.16, 118, 110],
          ['a', 0.22, 108, 96],
          ['-', 0.16],
          ['u', 0.15, 100, 106],
          ['o', 0.2, 112, 98, 0.9],
          ['m', 0.1, 96, 94],
          ['e', 0.15, 100, 92, 0.8],
          ['o', 0.38, 92, 74, 0.6],
        ],
        oldMan,
      )
        .lp(2600)
        .trim(-38, 0.005, 0.04),
  },
  '242194__holvarine__help-me.wav': {
    lufs: -22,
    make: () =>
      voice(
        [
          ['e', 0.5, 128, 150],
          ['m', 0.25, 140, 95, 0.8],
        ],
        { ...oldMan, seed: 8 },
      )
        .lp(750) // bags of rubbish lie on him
        .room(0.9, 0.5, 1200)
        .env(0, 1, 0.8, 1, 1, 0)
        .trim(-38),
  },

  // ---- doors and locks
  '369619__tastrum__door-open-close-int.wav': {
    lufs: -14,
    make: () => {
      const hinge = sample('doorcreak').cut(0.1, 0.72).speed(1.35).env(0, 0, 0.06, 1, 0.36, 0.7, 0.46, 0);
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
      return mix(
        ...[0, 0.11, 0.26, 0.35, 0.49].map((at, k) => mix(handle.gain(k % 2 ? -5 : 0), spring).delay(at)),
      )
        .room(0.25, 0.2, 3000)
        .trim(-34);
    },
  },
  '12740__mirelk__locked-door2.wav': {
    lufs: -15,
    make: () => {
      const bolt = struck(2300, 0.05, BAR).gain(-8);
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
      const key = (r: () => number) =>
        mix(struck(2100 + 2600 * r(), 0.12 + 0.12 * r(), BAR), tick(6000, 0.008).gain(-6));
      const turn = mix(
        tick(2200, 0.015),
        tick(2900, 0.015).delay(0.06),
        tick(2400, 0.015).delay(0.11),
        latch().gain(4).delay(0.2),
      );
      return mix(scatter(26, 0.75, key), turn.delay(0.8))
        .room(0.3, 0.15)
        .trim(-36);
    },
  },
  '0PORTETOILET.mp3': {
    lufs: -17,
    make: () =>
      mix(
        creak(line(0, 48, 0.2, 95, 0.42, 70), 0.42, 980, 3),
        board().gain(-2).delay(0.46),
        tick(2700, 0.02).delay(0.52),
        tick(1900, 0.02).delay(0.56),
      )
        .room(0.5, 0.22, 3500)
        .trim(-34),
  },
  '0ACCESSDENIED.mp3': {
    lufs: -17,
    make: () => beep(392, 0.16).then(beep(277.18, 0.26), 0.05).lp(3000).trim(-40),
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
      const speed = line(0, 0.2, 0.22, 1, 2.7, 1.02, 2.95, 0.25);
      const fan = tone((t) => 390 * speed(t), 3, 'saw').lp(2600);
      const air = noise(3).bp((t) => 1500 * speed(t), 0.6);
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
    make: () => {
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
      const notes: [number, number][] = [
        [146.83, 0.14],
        [220, 0.14],
        [293.66, 0.14],
        [349.23, 0.14],
        [415.3, 0.28],
        [440, 0.14],
        [587.33, 0.9],
      ];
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
      const pencil = (at: number, sec: number, k: number) =>
        noise(sec, k)
          .bp(4200, 1)
          .am(wander(24, k), 1)
          .env(0, 0, 0.03, 1, sec - 0.03, 1, sec, 0)
          .gain(-3)
          .delay(at);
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
    make: () => {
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
      const pluck = (hz: number) => string.speed(hz / 554.7).decay(0.9, 0.001);
      const scale = [0, 2, 4, 6, 7, 9, 11]; // lydian: an idea, not an answer
      const notes = Array.from(
        { length: 21 },
        (_, k) => 261.63 * 2 ** (Math.floor(k / 7) + scale[k % 7]! / 12),
      );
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
    make: () =>
      mix(
        squelch(0.24, 230, 1),
        squelch(0.18, 340, 4).gain(-3).delay(0.22),
        squelch(0.26, 190, 7).delay(0.4),
        whoosh(0.6, 200, 600).gain(-12),
      ).trim(-34),
  },
};
