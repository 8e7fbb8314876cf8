import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { at } from '../../framework/story/facts.ts';
import type { Chapter2 } from './memory.ts';

/** Looks of a fruit, and of one that falls. */
const HANGS = 0;
const RATTLES = 1;
const TORN_OFF = 2;
const BURSTS = 1;
const BROKEN = 2;

const RATTLES_AT = 440;
/** Faster by this much each second, px/s. */
const GRAVITY = 900;
const FLOOR = 570;

/** `nth` tells their pictures apart. */
const fruit = (
  nth: '' | '2' | '3' | '4' | '5' | '6' | '7' | '8',
  x: number,
  { measuredAt = x, fallsAt = 280 } = {},
) => ({ name: `FRUTTO${nth}`, shot: `PROIETTILE${nth}`, x, measuredAt, fallsAt }) as const;

/** The last four rattle together, late, and fall together. */
const TOGETHER = { measuredAt: 1490, fallsAt: 50 };

const FRUITS = [
  fruit('', 1010),
  fruit('6', 1130),
  fruit('2', 1250),
  fruit('3', 1310),
  fruit('4', 1370, TOGETHER),
  fruit('5', 1430, TOGETHER),
  fruit('7', 1490, TOGETHER),
  fruit('8', 1715, TOGETHER),
];

export const hangingFruits = FRUITS.map(({ name, x }) =>
  at<Chapter2>(name, x, 170, {
    z: 4,
    starts: (play) => ({ animation: play.fallen.has(name) ? TORN_OFF : HANGS }),
  }),
);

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
  play.sound.loopWhile(rattles, '0SONAGLI.mp3');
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
  const [, y] = falling.middle;
  const meetsHead = awayFrom(play, falling) < 60 && y >= play.avatar.y + 20 && y < play.avatar.y + 130;
  if (meetsHead && falling.animation !== BROKEN) {
    // A fruit on the head never takes the last strength. Its pieces fall on.
    hurtPlayer(play, { sparesLastStep: true });
    falling.continueAs(BROKEN);
  } else if (falling.y >= FLOOR) falling.animation = BURSTS;
  else return;
  play.sound.play('SPLASH.wav');
}
