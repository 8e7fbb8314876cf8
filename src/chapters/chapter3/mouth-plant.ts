import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { closeBox, hasSaid, isRead } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom, feetAbove } from '../../framework/rooms/room-facts.ts';
import { type Chapter3, plantLives } from './memory.ts';

/** What the lips do, and how it looks. */
const LOOKS = { rests: 0, takesAim: 1, isPleased: 0, hangs: 2, isStruck: 3 };
/** Looks of the plant that carries them. */
const WHOLE = 0;
const PALE = 1;
const TORN = 2;
const DEAD = 3;

const CROWBAR = 'ITEMPDPORCO';
const HITS = 6;
/** How often it spits in one breath, by the blows that it has taken. */
const SHOTS = [1, 1, 1, 2, 1, 2];
/** From these blows on its spit wells up from the floor, and help is offered. */
export const PLANT_ANGRY_FROM = 3;
const AWAKE_WITHIN = 450;
/** Farther away it is out of sight, and the fight is over. */
const FIGHT_WITHIN = 650;
/** From the reader one can look at it in peace until the first shot; not from here. */
const UNDER_ITS_NOSE = 330;
const AIM_TIME = 2;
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
/** He is taller than he is wide. */
const BALL_REACH = { x: 55, y: 120 };

/** Puddles by the middles of their places. */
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
/** It is seen to have risen before it hurts, s. */
const RISES_TIME = 0.2;
const LIVE_TIME = 3;
const SPENT_TIME = 0.6;
/** From its middle to his, and from the floor to his feet. */
const PUDDLE_REACH = { x: 50, y: 60 };

/** Red lips on a stem: they spit where he stands until they are out of breath, and then they hang down. */
export class MouthPlant extends Foe<Chapter3, keyof typeof LOOKS> {
  /** It has begun with its first shot, with a crowbar raised before it, or right before its lips. */
  isAwake = false;
  /** Shots for which its breath still lasts. */
  private breath = 0;
  /** After a blow it clenches its teeth until it is out of breath. */
  private isWary = false;
  private aim = { x: 0, y: 0 };

  constructor(play: Chapter3) {
    super(play, 'MOUTH', 'rests', LOOKS);
    play.timers.restart('sputo');
    for (let i = 0; i < play.PLANTHIT; i++) this.losePetal(i, PETAL_FLOOR);
  }

  rules(): void {
    const { play, phase, figure } = this;
    litterRules(play);
    if (!plantLives(play)) return;
    const distance = Math.abs(this.gap);
    // Once it is awake a press strikes, and can no longer ask what it is. He wonders when it is out of breath.
    if (phase.name === 'hangs' && !hasSaid(play, LINES.plantAlive)) this.tell(LINES.plantAlive);
    if (distance > FIGHT_WITHIN) this.calmDown();
    else if (phase.name !== 'rests' && this.isProvoked) this.isAwake = true;
    figure.mirrored = this.gap < 0;
    this.act();
    const isRaised = phase.name === 'takesAim' || phase.name === 'isPleased';
    figure.y = approach(figure.y, isRaised ? RISEN : HANGING, HEAD_SPEED);
    this.showWounds();
    this.ballRules();
    this.puddleRules();
    this.mindCrowbar();
  }

  /** A head that is up can only be reached with a jump, and only as long as it does not expect it. */
  private mindCrowbar(): void {
    const { play, phase, figure } = this;
    if (phase.name === 'isStruck') return;
    const onFloor = play.avatar.body.onFloor;
    const isOpen = (phase.name === 'hangs' && figure.y > LOW) || (!onFloor && !this.isWary);
    const inVain = () => this.tell(onFloor ? LINES.plantTooHigh : LINES.plantClenched);
    if (strikes(play, figure, { within: 220, isOpen, inVain })) this.takeBlow();
  }

  private get isProvoked(): boolean {
    return this.play.selected === CROWBAR || Math.abs(this.gap) < UNDER_ITS_NOSE;
  }

  /** Whoever has left the fight is out of danger. */
  private calmDown(): void {
    this.isAwake = false;
    if (this.phase.name !== 'rests') this.begin('rests');
  }

  private act(): void {
    const { phase, play } = this;
    const lasts = {
      rests: 0,
      takesAim: AIM_TIME,
      isPleased: PLEASED_TIME,
      hangs: HANG_TIME - SOONER * play.PLANTHIT,
      isStruck: STRUCK_TIME,
    }[phase.name];
    if (phase.name === 'takesAim' && phase.passes(1.8 - 0.2 * play.PLANTHIT)) this.spit();
    if (phase.time < lasts) return;
    if (phase.name === 'takesAim' || phase.name === 'isPleased') {
      this.isWary &&= this.breath > 0;
      this.begin(this.breath > 0 ? 'takesAim' : 'hangs');
    } else if (Math.abs(this.gap) <= AWAKE_WITHIN) {
      if (phase.name === 'rests' && !this.notices()) return;
      this.breath = SHOTS[play.PLANTHIT];
      this.begin('takesAim');
    } else if (phase.name !== 'rests') this.begin('rests');
  }

  /** It lets him read, unless he provokes it. */
  private notices(): boolean {
    const { play } = this;
    if (!this.isProvoked && !isRead(play)) return false;
    // Whoever has taken up his crowbar has read enough.
    if (play.selected === CROWBAR) closeBox(play);
    if (!hasSaid(play, LINES.plantWakes)) this.tell(LINES.plantWakes);
    return true;
  }

  private spit(): void {
    const { play, figure } = this;
    this.breath--;
    this.isAwake = true;
    const { PALLAACIDA } = play.things;
    PALLAACIDA.delete();
    const [x, y] = figure.middle;
    PALLAACIDA.create({ x: x - 30, y: y - 30, z: 7 });
    // It lands where he stands now.
    const [goalX] = play.avatar.middle;
    const far = Math.hypot(goalX - x, BALL_FLOOR - y);
    const speed = (300 + 30 * play.PLANTHIT) * STEP;
    this.aim = { x: ((goalX - x) / far) * speed, y: ((BALL_FLOOR - y) / far) * speed };
    play.sound.play('0SPUTAFUOCO.mp3');
  }

  private ballRules(): void {
    const { play, aim } = this;
    const { PALLAACIDA } = play.things;
    for (const ball of PALLAACIDA) {
      ball.x += aim.x;
      ball.y += aim.y;
      if (!this.isAwake || ball.animationTime >= BALL_TIME) ball.opacity = Math.max(0, ball.opacity - 20);
      const [x, y] = ball.middle;
      const [playerX, playerY] = play.avatar.middle;
      const meets = Math.hypot((playerX - x) / BALL_REACH.x, (playerY - y) / BALL_REACH.y) < 1;
      if (this.isAwake && meets && hurtPlayer(play)) {
        if (this.phase.name === 'takesAim') this.begin('isPleased');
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
    const live = PUDDLES.filter(([name]) => play.things[name].exists);
    for (const [name, x] of live) this.boil(name, x);
    const isDue = play.PLANTHIT >= PLANT_ANGRY_FROM && play.timers.read('sputo') >= PUDDLE_EVERY;
    if (!isDue || live.length > play.PLANTHIT - PLANT_ANGRY_FROM || !this.isAwake) return;
    const free = PUDDLES.filter((puddle) => !live.includes(puddle));
    const [[name, x]] = free.sort((a, b) => awayFrom(play, a[1]) - awayFrom(play, b[1]));
    // Before his feet, or they would hide it.
    play.things[name].create({ x: x - 60, y: 470, z: 6 });
    play.sound.play('0SPUTAACIDO.mp3');
    play.timers.restart('sputo');
  }

  private boil(name: ThingName, x: number): void {
    const { play } = this;
    const [puddle] = play.things[name];
    if (!this.isAwake && puddle.animation < 2) puddle.animation = 2;
    else if (puddle.animation === 0 && puddle.animationTime >= BUBBLES_TIME) puddle.animation = 1;
    else if (puddle.animation === 1) {
      const meets = feetAbove(play) < PUDDLE_REACH.y && awayFrom(play, x) < PUDDLE_REACH.x;
      const hasHurt = meets && puddle.animationTime >= RISES_TIME && hurtPlayer(play);
      if (hasHurt || puddle.animationTime >= LIVE_TIME) puddle.animation = 2;
    } else if (puddle.animation === 2 && puddle.animationTime >= SPENT_TIME) {
      play.things[name].delete();
    }
  }

  private showWounds(): void {
    const { play, phase } = this;
    const isPale = phase.name === 'isStruck' && phase.time < PALE_TIME;
    const look = play.PLANTHIT > PLANT_ANGRY_FROM ? TORN : WHOLE;
    play.things.LIPSPLANT.set({ animation: isPale ? PALE : look });
  }

  private losePetal(nth: number, y: number): void {
    const x = this.play.things.LIPSPLANT.first!.middle[0] + PETALS[nth] - 30;
    this.play.things.PETALO.create({ x, y, z: 3, mirrored: nth % 2 === 0 });
  }

  private takeBlow(): void {
    const { play } = this;
    this.losePetal(play.PLANTHIT, this.figure.y);
    play.PLANTHIT++;
    this.forgetHints();
    this.isWary = true;
    this.begin('isStruck');
    play.sound.play('0BOCCAMOAN.mp3');
    if (this.losesLastHeart(play.PLANTHIT, HITS, play.things.LIPSPLANT.first)) this.die();
  }

  private die(): void {
    const { play } = this;
    play.PLANTMORTO = 1;
    this.isAwake = false;
    for (const name of ['MOUTH', 'PALLAACIDA', ...PUDDLES.map(([puddle]) => puddle)] as const) {
      play.things[name].delete();
    }
    play.things.LIPSPLANT.set({ animation: DEAD });
    play.sound.play('0BOCCADEAD.mp3');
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
