import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { distance } from '../../engine/geometry.ts';
import type { Setting } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { gapTo, slide, throwBack } from '../../framework/foes/moves.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { forget, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer, surviveInTime } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import type { Chapter5 } from './memory.ts';

const BLOWS = 4;
const WALK_SPEED = 140;
const LEAP_SPEED = 560;
const LEAPS_FROM = 280;
/** Who has to wait keeps this far away, where the other one does not land in it. */
const WAITS_AT = 450;
const TOUCH = 80;
const BURST = 0.8;
const WARNING = 0.8;
const LEAP = 0.8;
const BREATH = 1.6;
/** A blow throws it back for so long, this fast; a second one in a row throws it twice as far. */
const STAGGER = 0.25;
const STAGGER_SPEED = 480;
/** It parries so many blows in a row; then it is out of breath. */
const PARRIES = 12;

/** Looks. */
const SPRINGS = 0;
const WALKS = 1;
const DEAD = 2;
const REELS = 3;
const FALLS = 4;

export interface MonsterFacts {
  monster: ThingName;
  capsule: ThingName;
  /** The creature as it bursts out, and the glass that flies. */
  burst: ThingName;
  shards: ThingName;
  /** The capsule breaks when he is this near to it, or to another place along the room. */
  within: number;
  mark?: number;
  wakes?(play: Chapter5): boolean;
  dead: 'TECAMONST1MORTO' | 'TECAMONST2MORTO' | 'TECAMONST3MORTO' | 'TECAMONST4MORTO' | 'TECAMONST5MORTO';
  /** Channels of its growl and of its cry. */
  growls: number;
  cries: number;
  reels: number;
  /** Its roots pull it back to him while it reels. */
  isPulled?: boolean;
}

/** Pictures of these monsters face left. */
const facing = (isRight: boolean): Setting => ({ mirrored: isRight });

/** With each blow it withers a little. */
const WITHERED = ['#ffffff', '#f7ebcb', '#ecd7a0', '#dcc07c'];

/**
 * A plant person from a capsule: it walks up to him, growls, leaps along the floor, and pants. While its eyes glow it
 * is as hard as wood; once it is out of breath it can be struck twice.
 */
export class CapsuleMonster extends Foe<
  Chapter5,
  'sleeps' | 'bursts' | 'walks' | 'crouches' | 'leaps' | 'pants' | 'reels' | 'tumbles'
> {
  private blows = 0;
  private parries = 0;
  private hitsWall = false;

  constructor(
    play: Chapter5,
    private readonly facts: MonsterFacts,
  ) {
    super(play, facts.monster, 'sleeps', {
      walks: WALKS,
      crouches: SPRINGS,
      leaps: SPRINGS,
      pants: WALKS,
      reels: REELS,
      tumbles: FALLS,
    });
    if (play[facts.dead] === 1)
      this.place({ z: 3, animation: DEAD, frame: 4, ...play.fallen[facts.monster] });
    else if (play.brokenCapsules.includes(facts.capsule)) {
      this.place({ z: 4 });
      this.begin('walks');
    }
  }

  get isAwake(): boolean {
    return this.phase.name !== 'sleeps' && this.play[this.facts.dead] === 0;
  }

  /** The other one lets it finish, and catch its breath. */
  get threatens(): boolean {
    return this.isAwake && ['crouches', 'leaps', 'pants'].includes(this.phase.name);
  }

  rules(): void {
    const { play, facts, phase } = this;
    if (play[facts.dead] === 1) return;
    if (phase.name === 'sleeps') this.sleep();
    else if (phase.name === 'bursts') this.burst();
    else {
      this.fight();
      const blow = { isOpen: !this.isHard && phase.name !== 'tumbles', inVain: () => this.parry() };
      if (strikes(play, this.figure, blow)) this.takeBlow();
      else if (!this.isHarmless && play.COLPISCI === 0) this.touch();
    }
  }

  private get isReeling(): boolean {
    return this.phase.name === 'reels' || this.phase.name === 'tumbles';
  }

  /** Where the wall has stopped its leap, whoever jumped over it comes down on it. */
  private get isHarmless(): boolean {
    return this.isReeling || (this.hitsWall && ['leaps', 'pants'].includes(this.phase.name));
  }

  /** Its eyes glow. */
  private get isHard(): boolean {
    return this.phase.name === 'crouches' || this.phase.name === 'leaps';
  }

  private sleep(): void {
    const { play, facts } = this;
    const [capsule] = play.things[facts.capsule];
    if (awayFrom(play, facts.mark ?? capsule) > facts.within || facts.wakes?.(play) === false) return;
    play.brokenCapsules.push(facts.capsule);
    const side = facing(gapTo(capsule, play.avatar.middle[0]) > 0);
    play.things[facts.burst].create({ x: capsule.x, y: 300, z: 4, ...side });
    play.things[facts.shards].create({ x: capsule.x - 40, y: 250, z: 4 });
    play.sound.play('0TECAVETRO2.mp3');
    play.game.device.vibration = 500;
    this.begin('bursts');
  }

  /** It was out before he came: before its capsule, or where it fell. */
  private place(setting: Setting): void {
    const { play, facts } = this;
    const [capsule] = play.things[facts.capsule];
    play.things[facts.monster].create({ x: capsule.x - 20, y: 300, ...setting });
  }

  private burst(): void {
    const { play, facts, phase } = this;
    if (phase.time < BURST) return;
    const [creature] = play.things[facts.burst];
    const { x, y, mirrored } = creature;
    play.things[facts.monster].create({ x, y, z: 4, mirrored });
    play.things[facts.burst].delete();
    play.things[facts.shards].delete();
    this.begin('walks');
  }

  private fight(): void {
    const { play, phase, figure, facts } = this;
    const { name, time } = phase;
    // It breathes with its whole body; out of breath, as fast as it is heard.
    const [depth, pace] = name === 'pants' ? [0.05, 4] : [0.015, 1.2];
    figure.scale = 1 + depth * Math.sin(time * pace * Math.PI);
    figure.angle = 0;
    // What it has aimed at, it leaps at.
    if (!this.isHard) figure.set(facing(this.gap > 0));
    if (name === 'walks') this.walk();
    else if (name === 'crouches') {
      figure.frame = time < 0.25 ? 0 : time < 0.5 ? 1 : 2;
      if (time >= WARNING) this.begin('leaps');
    } else if (name === 'leaps') {
      figure.frame = 3 + Math.floor((time / LEAP) * 3);
      const { x } = figure;
      slide(play, figure, figure.mirrored ? LEAP_SPEED : -LEAP_SPEED);
      this.hitsWall = figure.x === x;
      if (time >= LEAP) this.pant();
    } else if (name === 'pants') {
      figure.frame = 0;
      if (time >= BREATH) this.comeOn();
    } else if (this.isReeling) {
      if (time < STAGGER) throwBack(play, figure, name === 'tumbles' ? 2 * STAGGER_SPEED : STAGGER_SPEED);
      else if (facts.isPulled) this.pull(time);
      if (time >= facts.reels) this.comeOn();
    }
  }

  /** Whom it is near finds it crouching at once: no blind blow meets it in between. */
  private comeOn(): void {
    this.begin('walks');
    this.walk();
  }

  private walk(): void {
    const { play, figure, gap } = this;
    const distance = Math.abs(gap);
    const mustWait = play.foes.some((foe) => foe !== this && foe.threatens);
    if (!mustWait && distance <= LEAPS_FROM) {
      this.crouch();
      return;
    }
    const tooFar = mustWait ? distance - WAITS_AT : distance;
    const stands = Math.abs(tooFar) < WALK_SPEED * STEP;
    figure.frame = stands ? 0 : undefined;
    if (!stands) slide(play, figure, Math.sign(gap) * Math.sign(tooFar) * WALK_SPEED);
  }

  private crouch(): void {
    const { play, facts, figure } = this;
    figure.set(facing(this.gap > 0));
    play.sound.playIfSilent('0MONSTER2.mp3', { channel: facts.growls });
    this.begin('crouches');
  }

  /** The blow glances off its thorns, and it crouches anew. */
  private parry(): void {
    if (!this.isHard) return;
    thinkOnce(this.play, LINES.monsterIsHard);
    if (++this.parries > PARRIES) this.pant();
    else this.crouch();
  }

  private pant(): void {
    this.begin('pants');
    this.play.sound.play('0FIATONE.mp3', { channel: this.facts.growls });
  }

  private pull(time: number): void {
    const { play, figure, facts } = this;
    if (Math.abs(this.gap) > TOUCH) slide(play, figure, Math.sign(this.gap) * 150);
    // It shivers before it comes to.
    if (time > facts.reels - 0.6) figure.angle = Math.sin(time * 45) * 4;
  }

  private touch(): void {
    if (distance(this.figure.middle, this.play.avatar.middle) < TOUCH) hurtPlayer(this.play);
  }

  private takeBlow(): void {
    const { play, facts, figure } = this;
    play.sound.stop(facts.growls);
    play.sound.playIfSilent('0TECAHIT.mp3', { channel: facts.cries });
    const isSecond = this.phase.name === 'reels';
    this.parries = 0;
    forget(play, LINES.monsterIsHard);
    if (!this.losesLastHeart(++this.blows, BLOWS)) {
      figure.tint = WITHERED[this.blows];
      this.begin(isSecond ? 'tumbles' : 'reels');
      return;
    }
    play[facts.dead] = 1;
    surviveInTime(play);
    figure.startAnimation(DEAD);
    figure.set({ ...facing(this.gap > 0), angle: 0 });
    play.fallen[facts.monster] = { x: figure.x, mirrored: figure.mirrored };
  }
}
