import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { distance, overlap } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import type { Chapter6 } from './memory.ts';
import { isHitByBall } from './water-gun.ts';

// Crabs

const BITE = 3;
const STUN = 3;
const CLAW_RISES = 0.2;
/** It pinches what is on its own height: so far below his middle. */
const LEGS = 60;
/** Whoever comes up out of the water startles it: he has this long to get away. */
const STARTLES = 1.8;

interface CrabFacts {
  crab: ThingName;
  claw: ThingName;
  /** How near he must be to be pinched. */
  reach: number;
  /** It walks between these places instead of sitting in a nest. */
  walks?: readonly [from: number, to: number];
}

const NOTICES = 320;
const WALK_SPEED = 80;

/** Snaps at whoever comes near. A ball of water stuns it for a while. */
export class Crab extends Foe<Chapter6, 'waits' | 'is alert' | 'bites' | 'is stunned'> {
  private side = 1;
  private snapsFrom = 0;

  constructor(
    play: Chapter6,
    private readonly facts: CrabFacts,
  ) {
    super(play, facts.crab, 'waits', { waits: 0, 'is alert': 1, bites: 2, 'is stunned': 3 });
  }

  rules(): void {
    const { play, phase, facts, figure } = this;
    const { name, time } = phase;
    const isAway = play.FIGHTMODE === 0;
    const [x, y] = play.avatar.middle;
    const gap = distance(figure.middle, [x, y + LEGS]);
    const now = play.roomClock.seconds;
    if (y > figure.middle[1]) this.snapsFrom = now + STARTLES;
    if (isHitByBall(play, figure) && name !== 'is stunned') this.stun();
    else if (name === 'is stunned') {
      if (time >= STUN) this.wake();
    } else if (name === 'bites') this.bite(gap, time);
    else if (gap < facts.reach && !isAway && now >= this.snapsFrom) this.snap();
    else if (facts.walks) this.walk(facts.walks);
    else this.watch(Math.abs(this.gap) < NOTICES && !isAway);
  }

  private stun(): void {
    this.letGo();
    this.begin('is stunned');
    this.play.sound.play('0CRABHIT.mp3');
    thinkOnce(this.play, LINES.crabDizzy);
  }

  private wake(): void {
    this.begin('waits');
    this.takeBack(LINES.crabDizzy);
  }

  private snap(): void {
    const { play, facts, figure } = this;
    this.begin('bites');
    play.things[facts.claw].create({ x: figure.x, y: figure.y, z: 20, scale: figure.scale });
    play.sound.play('0TENAGLIECRAB.mp3');
  }

  private bite(gap: number, time: number): void {
    if (time >= CLAW_RISES && gap < this.facts.reach) hurtPlayer(this.play);
    if (time < BITE) return;
    this.letGo();
    this.begin('waits');
  }

  private letGo(): void {
    this.play.things[this.facts.claw].delete();
  }

  private watch(sees: boolean): void {
    const { phase, play } = this;
    if (sees === (phase.name === 'is alert')) return;
    this.begin(sees ? 'is alert' : 'waits');
    if (sees) play.sound.playIfSilent('0CRABCLACK.mp3');
  }

  private walk([from, to]: readonly [number, number]): void {
    const { figure } = this;
    const [x] = figure.middle;
    if (x <= from) this.side = 1;
    if (x >= to) this.side = -1;
    figure.x += this.side * WALK_SPEED * STEP;
    figure.animation = this.side > 0 ? 1 : 0;
  }
}

// Sharks

const SPRAY = 0.8;
const RISE = 0.9;
const REST = 1.6;
const LOW = 950;
const HIGH = 330;
const SEES = 700;
/** Running feet it hears from as far as they come in these seconds. */
const HEARS = 1.4;
/** In its picture. */
const JAWS = { x: 25, y: 10, width: 110, height: 110 };

/** Leaps out of the middle of its pool. Who jumps while it falls comes across. */
export class Shark extends Foe<Chapter6, 'rests' | 'sprays' | 'leaps' | 'falls'> {
  constructor(play: Chapter6, name: 'SHARK' | 'SHARK2') {
    super(play, name, 'rests', { rests: 0, leaps: 1, falls: 2 });
  }

  rules(): void {
    const { play, phase, figure } = this;
    const { name, time } = phase;
    if (name === 'rests' && time >= REST && this.hears()) this.spray();
    else if (name === 'sprays' && time >= SPRAY) {
      play.things.SPRUZZO.delete();
      this.begin('leaps');
    } else if (name === 'leaps' || name === 'falls') {
      const quarter = (Math.PI / 2) * Math.min(1, time / RISE);
      figure.y = LOW - (LOW - HIGH) * (name === 'leaps' ? Math.sin(quarter) : Math.cos(quarter));
      if (name === 'leaps') this.snap();
      if (time >= RISE) this.begin(name === 'leaps' ? 'falls' : 'rests');
    }
  }

  private hears(): boolean {
    const speed = Math.abs(this.play.avatar.body.speedX);
    return Math.abs(this.gap) < Math.max(SEES, speed * HEARS);
  }

  /** What its jaws touch they bite, on the way up only. */
  private snap(): void {
    const { play, figure } = this;
    const jaws = { ...JAWS, x: figure.x + JAWS.x, y: figure.y + JAWS.y };
    if (overlap(jaws, play.avatar.body.box)) hurtPlayer(play);
  }

  private spray(): void {
    const { play, figure } = this;
    this.begin('sprays');
    play.things.SPRUZZO.create({ x: figure.middle[0] - 80, y: 480, z: 9 });
    play.sound.play('0SQUALO.mp3');
  }
}

/** Sea urchins only sit there. */
export function urchinRules(play: Chapter6): void {
  for (const urchin of play.things.RICCI)
    if (distance(urchin.middle, play.avatar.middle) < 120) hurtPlayer(play);
}
