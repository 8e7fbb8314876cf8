import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import { approach } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { Leap, slide, walkTowards } from '../../framework/foes/moves.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { surviveInTime } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { closeIn, shedBones } from './common.ts';
import type { Chapter4 } from './memory.ts';

/** Looks that do not follow from what he does. */
const WALKS = 0;
const BREAKS = 2;
const WAITS = 5;

const SPEED = 160;
const LEAPS_FROM = 350;
const KEEPS_FROM_TRAP = 300;
const REACH = 90;
const TRAP_SAFE = 200;
/** His feet may come so far below the top of Tolvan's picture before they touch his head. */
const HEADROOM = 40;
const LEAP = { height: 180, seconds: 1.2 };
/** Where the top of his picture is while he stands. */
const FLOOR = 335;
const STEPS_OVER = { within: 130, height: 80, rise: 5 };

/** He leaps wherever Tolvan stands, and never looks down. */
export class FuriousGuard extends Foe<
  Chapter4,
  'stares' | 'walks' | 'crouches' | 'leaps' | 'strikes' | 'gasps'
> {
  private leap?: Leap;
  private leaps = 0;
  private isDoomed = false;

  constructor(play: Chapter4, x: number) {
    super(play, 'SKELETON2', 'stares', { crouches: 4, leaps: 1, strikes: 3, gasps: WAITS });
    play.things.SKELETON2.create({ x, y: FLOOR, z: 7, animation: WAITS });
  }

  private get trap(): number {
    return this.play.things.TRAP.first!.middle[0];
  }

  rules(): void {
    const { play, phase, figure } = this;
    if (play.SKELETONMORTO === 1) return;
    if (phase.name === 'stares') {
      figure.mirrored = this.gap < 0;
      // Nobody is attacked before he can move.
      if (phase.time >= 1 && play.hasControl) this.begin('walks');
    } else if (phase.name === 'walks') this.walk();
    else if (phase.name === 'crouches') {
      if (phase.time >= 0.6) this.takeOff();
    } else if (phase.name === 'leaps') {
      if (this.leap?.fly(phase.time)) this.land();
      else if (!this.isDoomed) this.hurtWithin(REACH);
    } else if (phase.name === 'strikes') {
      if (phase.time >= 0.4) this.begin('gasps');
    } else {
      if (this.stepsOverTrap()) figure.animation = WALKS;
      else closeIn(play, figure, { speed: SPEED, distance: 130, walks: WALKS, waits: WAITS });
      if (phase.time >= 1.5) this.begin('walks');
    }
  }

  private walk(): void {
    const { play, figure } = this;
    figure.animation = WALKS;
    if (play.TRAPANIM === 1) {
      // He fears the trap in Tolvan's arms.
      const isAfraid = Math.abs(this.gap) < KEEPS_FROM_TRAP;
      if (isAfraid) slide(play, figure, -Math.sign(this.gap) * SPEED);
      figure.set({ y: FLOOR, mirrored: this.gap < 0, animation: isAfraid ? WALKS : WAITS });
      return;
    }
    if (this.stepsOverTrap() || !walkTowards(figure, play.avatar.middle[0], SPEED, LEAPS_FROM)) return;
    this.begin('crouches');
    play.sound.play('0OSSATA.mp3');
    play.sound.play('0SKELGROWL.mp3');
  }

  /** On foot he knows where it lies. Only when he leaps he forgets. */
  private stepsOverTrap(): boolean {
    const { play, figure } = this;
    const share = play.TRAPANIM === 0 ? Math.abs(figure.middle[0] - this.trap) / STEPS_OVER.within : 1;
    const height = STEPS_OVER.height * Math.max(0, 1 - share ** 2);
    figure.y = share < 1 ? approach(figure.y, FLOOR - height, STEPS_OVER.rise) : FLOOR;
    if (share >= 1) return false;
    const { x } = figure;
    slide(play, figure, figure.mirrored ? -SPEED : SPEED);
    // Before a wall he turns back, over the trap.
    if (figure.x === x) figure.mirrored = !figure.mirrored;
    return true;
  }

  private takeOff(): void {
    const { play, figure } = this;
    this.begin('leaps');
    const [x] = play.avatar.middle;
    // Seen from him: how far Tolvan is beyond the trap.
    const beyond = (x - this.trap) * Math.sign(this.trap - figure.middle[0]);
    this.isDoomed = play.TRAPANIM === 0 && beyond > -REACH && beyond < TRAP_SAFE;
    this.leap = new Leap(figure, this.isDoomed ? this.trap : x, LEAP.height, LEAP.seconds);
  }

  private land(): void {
    const { play } = this;
    // Nothing bites him if Tolvan has lifted the trap meanwhile.
    if (this.isDoomed && play.TRAPANIM === 0) {
      this.die();
      return;
    }
    this.begin('strikes');
    play.sound.play('0SKELGROWL.mp3');
    this.hurtWithin(REACH);
    if (++this.leaps === 2) this.tell(LINES.guardLeaps);
  }

  /** Whoever he touches is hurt, in the air too, but not beside a trap that has been in Tolvan's hands. */
  protected override hurtWithin(reach: number): boolean {
    const { play, figure } = this;
    const { avatar } = play;
    const isKeptOff = play.TRAPSPOST === 1 && awayFrom(play, this.trap) < TRAP_SAFE;
    const isAbove = figure.y + figure.height < avatar.y + HEADROOM;
    return !isAbove && !isKeptOff && super.hurtWithin(reach);
  }

  private die(): void {
    const { play, figure } = this;
    play.SKELETONMORTO = 1;
    surviveInTime(play);
    figure.set({ animation: BREAKS, z: 6 });
    shedBones(play, figure);
    play.remains.SKELETON2 = { x: figure.x, mirrored: figure.mirrored };
    play.sound.play('0SKEL1DEAD.mp3');
    this.forgetHints();
    say(play, LINES.guardDead);
    checkpoint(play, 20);
  }
}
