import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { Phase } from '../../framework/foes/phase.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import type { Chapter3 } from './memory.ts';

/** Looks of the lips, and of the plant that carries them. */
const RESTS = 0;
const RISES = 1;
const HANGS = 2;
const STRUCK = 3;
const WHOLE = 0;
const PALE = 1;
const TORN = 2;
const DEAD = 3;

const HITS = 6;
/** How often it spits in one breath, by the blows that it has taken. */
const SHOTS = [1, 1, 2, 2, 1, 3];
/** From these blows on its spit wells up from the floor, and help is offered. */
export const PLANT_ANGRY_FROM = 3;
const AWAKE_WITHIN = 450;
/** Farther away the fight is over. */
const FIGHT_WITHIN = 750;
/** From the reader one can look at it in peace until the first shot; not from here. */
const UNDER_ITS_NOSE = 330;
const AWAKE_TIME = 2;
/** So long it hangs at first, and so much less after each blow, s. */
const HANG_TIME = 4.4;
const SOONER = 0.2;
const STRUCK_TIME = 1;
const PLEASED_TIME = 0.5;
const PALE_TIME = 0.3;
const RISEN = 250;
const HANGING = 420;
/** From here down a crowbar reaches it from the floor. */
const LOW = 390;
const HEAD_SPEED = 10;

/** Each blow costs it a petal. They lie so far from its middle, px. */
const PETALS = [-190, 96, -92, 170, -236, 40];
const PETAL_FLOOR = 608;
const PETAL_FALLS = 5;

const BALL_FLOOR = 570;
const BALL_TIME = 3;
const BALL_REACH = 70;

/** Puddles by the middles of their places, and how high above the floor feet are safe. */
const PUDDLES: [ThingName, number][] = [
  ['SPUTO', 1190],
  ['SPUTO2', 1310],
  ['SPUTO3', 1430],
  ['SPUTO4', 1670],
  ['SPUTO5', 1790],
  ['SPUTO6', 1910],
];
const PUDDLE_EVERY = 4;
const BUBBLES_TIME = 1;
const LIVE_TIME = 3;
const SPENT_TIME = 0.6;
const PUDDLE_SAFE = 60;

/** Red lips on a stem: they spit where he stands until they are out of breath, and then they hang down. */
export class MouthPlant {
  private readonly phase: Phase<'rests' | 'awake' | 'pleased' | 'hangs' | 'struck'>;
  /** It has begun with its first shot, with a crowbar raised before it, or right before its lips. */
  isAwake = false;
  /** Shots for which its breath still lasts. */
  private breath = 0;
  private hasSpat = false;
  /** After a blow it clenches its teeth until it is out of breath. */
  private isWary = false;
  private aim = { x: 0, y: 0 };

  constructor(private readonly play: Chapter3) {
    this.phase = new Phase(play.roomClock, 'rests');
    play.timers.restart('sputo');
    for (let i = 0; i < play.PLANTHIT; i++) this.losePetal(i, PETAL_FLOOR);
  }

  private get distance(): number {
    return Math.abs(this.play.things.LIPSPLANT.first!.middle[0] - this.play.avatar.middle[0]);
  }

  rules(): void {
    const { play, phase } = this;
    litterRules(play);
    const mouth = play.things.MOUTH.first;
    if (play.PLANTMORTO === 1 || !mouth) return;
    const isUp = phase.name !== 'rests';
    if (this.distance > FIGHT_WITHIN) this.isAwake = false;
    else if (isUp && (play.selected === 'ITEMPDPORCO' || this.distance < UNDER_ITS_NOSE)) this.isAwake = true;
    mouth.mirrored = play.avatar.middle[0] < mouth.middle[0];
    this.act(mouth);
    const isRaised = phase.name === 'awake' || phase.name === 'pleased';
    mouth.y = approach(mouth.y, isRaised ? RISEN : HANGING, HEAD_SPEED);
    this.showWounds();
    this.ballRules();
    this.puddleRules();
    this.mindCrowbar(mouth);
  }

  /** A head that is up can only be reached with a jump, and only as long as it does not expect it. */
  private mindCrowbar(mouth: Thing): void {
    const { play, phase } = this;
    if (phase.name === 'struck') return;
    const hangs = phase.name === 'hangs' && mouth.y > LOW;
    const isOpen = hangs || (!play.avatar.body?.onFloor && !this.isWary);
    const inVain = () =>
      thinkOnce(play, play.avatar.body?.onFloor ? LINES.plantTooHigh : LINES.plantClenched);
    if (strikes(play, mouth, { within: 220, isOpen, inVain })) this.takeBlow(mouth);
  }

  private act(mouth: Thing): void {
    const { phase } = this;
    if (phase.name === 'rests') {
      mouth.animation = RESTS;
      if (this.distance <= AWAKE_WITHIN) this.breatheIn();
    } else if (phase.name === 'awake') {
      mouth.animation = RISES;
      const shotAfter = 1.8 - 0.2 * this.play.PLANTHIT;
      if (!this.hasSpat && phase.time >= shotAfter) this.spit(mouth);
      if (phase.time >= AWAKE_TIME) this.goOn();
    } else if (phase.name === 'pleased') {
      mouth.animation = RESTS;
      if (phase.time >= PLEASED_TIME) this.goOn();
    } else {
      const hangs = phase.name === 'hangs';
      mouth.animation = hangs ? HANGS : STRUCK;
      if (phase.time < (hangs ? HANG_TIME - SOONER * this.play.PLANTHIT : STRUCK_TIME)) return;
      if (this.distance <= AWAKE_WITHIN) this.breatheIn();
      else phase.begin('rests');
    }
  }

  private breatheIn(): void {
    this.breath = SHOTS[this.play.PLANTHIT];
    this.wake();
  }

  private wake(): void {
    this.hasSpat = false;
    this.phase.begin('awake');
    this.play.things.MOUTH.first?.startAnimation(RISES);
    thinkOnce(this.play, LINES.plantWakes);
  }

  private goOn(): void {
    if (this.breath > 0) {
      this.wake();
      return;
    }
    this.isWary = false;
    this.phase.begin('hangs');
  }

  private spit(mouth: Thing): void {
    const { play } = this;
    this.hasSpat = true;
    this.breath--;
    this.isAwake = true;
    const { PALLAACIDA } = play.things;
    PALLAACIDA.delete();
    const [x, y] = mouth.middle;
    PALLAACIDA.create({ x: x - 30, y: y - 30, z: 7 });
    // It lands where he stands now.
    const [goalX] = play.avatar.middle;
    const far = Math.hypot(goalX - x, BALL_FLOOR - y);
    const speed = (300 + 30 * play.PLANTHIT) * STEP;
    this.aim = { x: ((goalX - x) / far) * speed, y: ((BALL_FLOOR - y) / far) * speed };
    play.sound.play('0SPUTAFUOCO.mp3', 6);
  }

  private ballRules(): void {
    const { play, aim } = this;
    const { PALLAACIDA } = play.things;
    for (const ball of PALLAACIDA) {
      ball.x += aim.x;
      ball.y += aim.y;
      if (ball.animationTime >= BALL_TIME) ball.opacity = Math.max(0, ball.opacity - 20);
      const [x, y] = ball.middle;
      const [playerX, playerY] = play.avatar.middle;
      const meets = Math.hypot(playerX - x, (playerY - y) / 1.6) < BALL_REACH;
      if (meets && hurtPlayer(play)) {
        if (this.phase.name === 'awake') this.phase.begin('pleased');
        PALLAACIDA.delete(ball);
      } else if (y >= BALL_FLOOR || ball.opacity === 0) {
        if (y >= BALL_FLOOR) play.things.SLIME.create({ x: x - 60, y: PETAL_FLOOR - 60, z: 5 });
        PALLAACIDA.delete(ball);
      }
    }
  }

  /** From the third blow on its spit wells up from the floor, nearest to him. */
  private puddleRules(): void {
    const { play } = this;
    const player = play.avatar.middle[0];
    const live = PUDDLES.filter(([name]) => play.things[name].exists);
    for (const [name, x] of live) this.boil(name, x);
    const isDue = play.PLANTHIT >= PLANT_ANGRY_FROM && play.timers.read('sputo') >= PUDDLE_EVERY;
    if (!isDue || live.length > play.PLANTHIT - PLANT_ANGRY_FROM || !this.isAwake) return;
    const free = PUDDLES.filter((puddle) => !live.includes(puddle));
    const [[name, x]] = free.sort((a, b) => Math.abs(a[1] - player) - Math.abs(b[1] - player));
    play.things[name].create({ x: x - 60, y: 470, z: 4 });
    play.sound.play('0SPUTAACIDO.mp3', 7);
    play.timers.restart('sputo');
  }

  private boil(name: ThingName, x: number): void {
    const { play } = this;
    const { avatar } = play;
    const [puddle] = play.things[name];
    if (puddle.animation === 0 && puddle.animationTime >= BUBBLES_TIME) puddle.animation = 1;
    else if (puddle.animation === 1) {
      const isLow = feetAbove(play) < PUDDLE_SAFE;
      const hasHurt = isLow && Math.abs(avatar.middle[0] - x) < 60 && hurtPlayer(play);
      if (hasHurt || puddle.animationTime >= LIVE_TIME) puddle.animation = 2;
    } else if (puddle.animation === 2 && puddle.animationTime >= SPENT_TIME) {
      play.things[name].delete();
    }
  }

  private showWounds(): void {
    const { play, phase } = this;
    const isPale = phase.name === 'struck' && phase.time < PALE_TIME;
    const look = play.PLANTHIT > PLANT_ANGRY_FROM ? TORN : WHOLE;
    play.things.LIPSPLANT.set({ animation: isPale ? PALE : look });
  }

  private losePetal(nth: number, y: number): void {
    const x = this.play.things.LIPSPLANT.first!.middle[0] + PETALS[nth] - 30;
    this.play.things.PETALO.create({ x, y, z: 3, mirrored: nth % 2 === 0 });
  }

  private takeBlow(mouth: Thing): void {
    const { play } = this;
    this.losePetal(play.PLANTHIT, mouth.y);
    play.PLANTHIT++;
    this.isWary = true;
    this.phase.begin('struck');
    mouth.animation = STRUCK;
    showHearts(play, play.things.LIPSPLANT.first!, HITS - play.PLANTHIT);
    play.sound.play('0BOCCAMOAN.mp3', 12);
    if (play.PLANTHIT >= HITS) this.die();
  }

  private die(): void {
    const { play } = this;
    play.PLANTMORTO = 1;
    this.isAwake = false;
    for (const name of ['MOUTH', 'PALLAACIDA', ...PUDDLES.map(([puddle]) => puddle)] as const) {
      play.things[name].delete();
    }
    play.things.LIPSPLANT.set({ animation: DEAD });
    play.sound.play('0BOCCADEAD.mp3', 12);
  }
}

/** Petals fall to the floor and stay there; splashes are gone after a moment. */
function litterRules({ things }: Chapter3): void {
  for (const petal of things.PETALO) {
    petal.y = approach(petal.y, PETAL_FLOOR, PETAL_FALLS);
    petal.angle = petal.y < PETAL_FLOOR ? petal.y * 2 : 0;
  }
  things.SLIME.deleteFinished();
}
