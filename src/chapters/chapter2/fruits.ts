import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import type { Chapter2 } from './memory.ts';

/** Looks of a fruit, and of one that falls. */
const HANGS = 0;
const RATTLES = 1;
const TORN_OFF = 2;
const BURSTS = 1;

const RATTLES_AT = 330;
const FALLS_AT = 170;
/** The last four rattle together, late, and fall together. */
const TOGETHER_FALL_AT = 50;
/** Faster by this much each second, px/s. */
const GRAVITY = 700;
const FLOOR = 570;
const RATTLE = 7;

interface Fruit {
  name: ThingName;
  shot: ThingName;
  /** The place that counts for the whole group. */
  measuredAt: number;
  fallsAt: number;
}

const single = (number: string, x: number): Fruit => ({
  name: `FRUTTO${number}` as ThingName,
  shot: `PROIETTILE${number}` as ThingName,
  measuredAt: x,
  fallsAt: FALLS_AT,
});
const together = (number: string): Fruit => ({ ...single(number, 1490), fallsAt: TOGETHER_FALL_AT });

const FRUITS: Fruit[] = [
  single('', 1010),
  single('6', 1130),
  single('2', 1250),
  single('3', 1310),
  together('4'),
  together('5'),
  together('7'),
  together('8'),
];

/** Rotten fruits fall on whoever walks below them at an even pace. Each falls once. */
export function fruitRules(play: Chapter2): void {
  let rattles = false;
  for (const { name, shot, measuredAt, fallsAt } of FRUITS) {
    const fruit = play.things[name].first;
    if (fruit && fruit.animation !== TORN_OFF) {
      const short = measuredAt - play.avatar.x;
      if (short <= fallsAt) tearOff(play, fruit, shot);
      else fruit.animation = short <= RATTLES_AT ? RATTLES : HANGS;
      rattles ||= fruit.animation === RATTLES;
    }
    for (const falling of play.things[shot]) fall(play, falling, shot);
  }
  if (rattles) play.sound.playIfSilent('0SONAGLI.mp3', RATTLE, { loop: true });
  else play.sound.stopLoops([RATTLE]);
}

function tearOff(play: Chapter2, fruit: Thing, shot: ThingName): void {
  fruit.animation = TORN_OFF;
  play.fallen.add(fruit.name);
  play.things[shot].create({ x: fruit.x, y: fruit.y, z: 6 });
}

function fall(play: Chapter2, falling: Thing, shot: ThingName): void {
  if (falling.animation === BURSTS) {
    if (falling.animationIsOver) play.things[shot].delete(falling);
    return;
  }
  falling.y += GRAVITY * falling.animationTime * STEP;
  const [x, y] = falling.middle;
  const [player] = play.avatar.middle;
  const meetsHead = Math.abs(x - player) < 70 && y >= play.avatar.y + 20 && y < play.avatar.y + 200;
  // A fruit on the head never takes the last strength.
  if (meetsHead) hurtPlayer(play, { sparesLastStep: true });
  if (!meetsHead && falling.y < FLOOR) return;
  falling.animation = BURSTS;
  play.sound.play('SPLASH.wav', 2);
}
