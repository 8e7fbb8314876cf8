import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import { STEP } from '../../engine/clock.ts';
import { clamp, distance, type Point } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { after } from '../../framework/story/moments.ts';
import { type Chapter3, owlIsBeaten } from './memory.ts';

/** What it does, and how it looks. It rises as it has dived. */
const LOOKS = { circles: 0, dodges: 0, hovers: 1, dives: 2, reels: 3, drifts: 4, sinks: 4, lies: 5 };

const HITS = 6;
/** So many feathers each blow costs it, and so many a second it loses from then on. */
const FEATHERS = [0, 2, 3, 4, 5, 6, 10];
/** From these blows on it is faster, and help is offered. */
export const OWL_ANGRY_FROM = 3;
/** Heights of its middle: under the ceiling, and where a dive is deepest. */
const HIGH = 235;
const LOW = 470;
/** While words stand at the top it flies this much lower, px. */
const UNDER_WORDS = 18;
const SPAN = [110, 810] as const;
const CIRCLE_SPEED = 250;
const DRIFT_SPEED = 100;
const SINK_SPEED = 200;
const HOVER_TIME = 0.7;
const REEL_TIME = 1;
const REACH = 90;
/** It takes aim from aside, so that he sees where it will come down, px. */
const ASIDE = 230;
/** It is off before a blow lands; only in a dive it cannot swerve. */
const DODGE = { time: 0.5, speed: 620 };
const CORNER = 80;
/** Seconds for which it circles, and how fast it dives, px/s, by the blows that it has taken. */
const PACE = [
  [3.4, 420],
  [3.4, 420],
  [2.8, 440],
  [2.8, 480],
  [1, 460],
  [2.4, 500],
] as const;
/** It does not dive into a swung crowbar: so long it waits, and so often it gives up. */
const WAITS = 1.5;
const PATIENCE = 1;
/** What draws it once it is beaten, and how near it comes, px. */
const PANEL: Point = [620, 430];
const AT_PANEL = 60;
/** Below the panel, where it comes to rest. */
const RESTS: Point = [620, 550];

/** An owl that a plant steers. It circles, screeches, and dives through the place where he stood. */
export class Owl extends Foe<Chapter3, keyof typeof LOOKS | 'rises'> {
  private side = 1;
  private from = 0;
  private to = 0;
  /** The second of the room from which on it looks for him. */
  private aimsAt = 0;
  /** The second of the room at which the next feather falls. */
  private moultsAt = 0;
  /** Dives in a row that it has thought better of. */
  private refusals = 0;

  constructor(play: Chapter3) {
    super(play, 'FLYER', 'circles', LOOKS);
    play.things.FLYER.create({ x: 380, y: 130, z: 6 });
    this.flyOn();
    play.sound.play('0FLYER.mp3');
    say(play, LINES.owlAttacks);
  }

  get isAwake(): boolean {
    return !owlIsBeaten(this.play);
  }

  private get pace(): (typeof PACE)[number] {
    return PACE[this.play.ENEMYHIT];
  }

  rules(): void {
    const { play, phase, figure } = this;
    this.shedFeathers();
    if (phase.name === 'circles') this.circle();
    else if (phase.name === 'dodges') this.dodge();
    else if (phase.name === 'hovers') this.hover();
    else if (phase.name === 'dives') this.dive();
    else if (phase.name === 'rises') this.rise();
    else if (phase.name === 'reels') this.reel();
    else this.comeDown();
    const isDiving = phase.name === 'dives' || phase.name === 'rises';
    if (!this.isAwake || phase.name === 'reels') return;
    if (strikes(play, figure)) {
      if (isDiving) this.takeBlow();
      else this.startDodging();
    } else if (isDiving && distance(figure.middle, play.avatar.middle) < REACH) hurtPlayer(play);
  }

  /** Moves its middle towards a place. Tells whether it is there. */
  private fly([x, y]: Point, speed: number): boolean {
    const { figure } = this;
    const [nowX, nowY] = figure.middle;
    const left = distance(figure.middle, [x, y]);
    const step = Math.min(left, speed * STEP);
    if (left > 0) {
      figure.x += ((x - nowX) / left) * step;
      figure.y += ((y - nowY) / left) * step;
    }
    if (Math.abs(x - nowX) > 1) figure.mirrored = x < nowX;
    return left <= speed * STEP;
  }

  /** Round and round, until it is time for the next dive. */
  private flyOn(): void {
    this.begin('circles');
    this.aimsAt = this.play.roomClock.seconds + this.pace[0];
  }

  private circle(): void {
    const height = HIGH + this.play.VARCOMMENTO * UNDER_WORDS;
    if (this.fly([this.side > 0 ? SPAN[1] : SPAN[0], height], CIRCLE_SPEED)) this.side = -this.side;
    const isAside = Math.abs(this.gap) > ASIDE;
    if (isAside && this.play.roomClock.seconds >= this.aimsAt) this.takeAim();
  }

  private takeAim(): void {
    this.begin('hovers');
    this.play.sound.play('0FLYER.mp3');
    [this.to] = this.play.avatar.middle;
    [this.from] = this.figure.middle;
    this.figure.mirrored = this.to < this.from;
  }

  private hover(): void {
    const { time } = this.phase;
    const isWary = this.play.COLPISCI === 1 && this.refusals < PATIENCE;
    if (time < HOVER_TIME || (isWary && time < WAITS)) return;
    this.refusals = isWary ? this.refusals + 1 : 0;
    if (isWary) this.flyOn();
    else this.begin('dives');
  }

  private dive(): void {
    if (this.fly([this.to, LOW], this.pace[1])) this.begin('rises');
  }

  /** Away from him, or over his head. */
  private startDodging(): void {
    this.tell(LINES.owlDodges);
    const [x] = this.figure.middle;
    const away = this.gap > 0 ? -1 : 1;
    const isCornered = x < SPAN[0] + CORNER || x > SPAN[1] - CORNER;
    this.side = isCornered ? -away : away;
    this.begin('dodges');
  }

  private dodge(): void {
    this.fly([this.side > 0 ? SPAN[1] : SPAN[0], HIGH - 40], DODGE.speed);
    if (this.phase.time >= DODGE.time) this.begin('circles');
  }

  /** Up again on the other side. */
  private rise(): void {
    const beyond = clamp(2 * this.to - this.from, SPAN[0], SPAN[1]);
    if (!this.fly([beyond, HIGH], this.pace[1])) return;
    this.side = beyond > 460 ? -1 : 1;
    this.flyOn();
  }

  private reel(): void {
    this.fly([this.figure.middle[0], HIGH], 450);
    if (this.phase.time >= REEL_TIME) this.flyOn();
  }

  private takeBlow(): void {
    const { play } = this;
    play.ENEMYHIT++;
    this.forgetHints();
    play.sound.play('0FLYERHIT.mp3');
    for (let i = 0; i < FEATHERS[play.ENEMYHIT]; i++) this.loseFeather();
    this.begin('reels');
    if (!this.losesLastHeart(play.ENEMYHIT, HITS)) return;
    play.FLYERMORTO = 1;
    this.begin('drifts');
  }

  /** The plant in it gives way: it drifts to the panel and sinks to the floor. */
  private comeDown(): void {
    const { play, phase, figure } = this;
    if (phase.name === 'drifts') {
      this.fly(PANEL, DRIFT_SPEED);
      if (distance(figure.middle, PANEL) <= AT_PANEL) this.begin('sinks');
    }
    if (phase.name !== 'sinks' || !this.fly(RESTS, SINK_SPEED)) return;
    this.begin('lies');
    play.DIALOWL = 1;
    checkpoint(play, 25);
    after(play, 1, () => {
      play.DISCESA = 0;
      play.SCEGLIPIANO = 4;
      play.sound.play('0FIREBELL.mp3');
      // The music of the lift begins anew.
      play.tracks = {};
    });
  }

  /** Each blow costs it feathers, and from then on it loses more of them all the time. */
  private shedFeathers(): void {
    const { play, phase } = this;
    const isDue = play.roomClock.seconds >= this.moultsAt && phase.name !== 'lies';
    if (isDue && play.ENEMYHIT > 0) {
      this.loseFeather();
      this.moultsAt = play.roomClock.seconds + 1 / FEATHERS[play.ENEMYHIT];
    }
    for (const feather of play.things.PENNE) {
      const { animationTime: time } = feather;
      feather.y += 80 * STEP;
      feather.x += Math.sin(time * 5 + feather.serial);
      feather.opacity = 255 * (1 - time / 2);
      if (time >= 2) play.things.PENNE.delete(feather);
    }
  }

  private loseFeather(): void {
    const { play, figure } = this;
    const { random } = play.game;
    const [x, y] = figure.middle;
    play.things.PENNE.create({
      x: x + random.between(-70, 50),
      y: y + random.between(-30, 40),
      z: 7,
      scale: 1.7,
    });
  }
}
