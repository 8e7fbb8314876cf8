import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { gapTo, Leap, walkTowards } from '../../framework/foes/moves.ts';
import { Phase } from '../../framework/foes/phase.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import type { Chapter4 } from './memory.ts';

/** Looks of the guard. */
const WALKS = 0;
const LEAPS = 1;
const BREAKS = 2;
const STRIKES = 3;
const CROUCHES = 4;

const SPEED = 160;
const LEAPS_FROM = 350;
const KEEPS_FROM_TRAP = 300;
const REACH = 90;
const TRAP_SAFE = 200;
const LEAP = { height: 180, seconds: 1.2 };

/** He leaps wherever Tolvan stands, and never looks down. */
export class FuriousGuard {
  private readonly phase: Phase<'stares' | 'walks' | 'crouches' | 'leaps' | 'strikes' | 'gasps'>;
  private readonly guard: Thing;
  private leap?: Leap;
  private leaps = 0;
  private isDoomed = false;

  constructor(
    private readonly play: Chapter4,
    x: number,
  ) {
    this.phase = new Phase(play.roomClock, 'stares');
    this.guard = play.things.SKELETON2.create({ x, y: 335, z: 7 });
  }

  private get gap(): number {
    return gapTo(this.guard, this.play.avatar.middle[0]);
  }

  private get trap(): number {
    return this.play.things.TRAP.first!.middle[0];
  }

  rules(): void {
    const { play, phase, guard } = this;
    if (play.SKELETONMORTO === 1) return;
    if (phase.name === 'stares') {
      guard.set({ animation: WALKS, frame: 0, mirrored: this.gap < 0 });
      // Nobody is attacked before he can move.
      if (phase.time >= 1 && play.things.PULSANTESX.exists) phase.begin('walks');
    } else if (phase.name === 'walks') this.walk();
    else if (phase.name === 'crouches') {
      if (phase.time >= 0.6) this.takeOff();
    } else if (phase.name === 'leaps') {
      if (this.leap?.fly(phase.time)) this.land();
    } else if (phase.name === 'strikes') {
      if (phase.time >= 0.4) phase.begin('gasps');
    } else {
      guard.set({ animation: WALKS, frame: 0 });
      if (phase.time >= 1.5) phase.begin('walks');
    }
  }

  private walk(): void {
    const { play, phase, guard } = this;
    guard.animation = WALKS;
    guard.frame = undefined;
    if (play.TRAPANIM === 1) {
      // He fears the trap in Tolvan's arms.
      if (Math.abs(this.gap) < KEEPS_FROM_TRAP) guard.x -= Math.sign(this.gap) * SPEED * STEP;
      guard.mirrored = this.gap < 0;
      return;
    }
    if (!walkTowards(guard, play.avatar.middle[0], SPEED, LEAPS_FROM)) return;
    phase.begin('crouches');
    guard.animation = CROUCHES;
    play.sound.play('0OSSATA.mp3', 6);
    play.sound.play('0SKELGROWL.mp3', 5);
  }

  private takeOff(): void {
    const { play, phase, guard } = this;
    phase.begin('leaps');
    guard.animation = LEAPS;
    const [x] = play.avatar.middle;
    this.isDoomed = play.TRAPANIM === 0 && Math.abs(x - this.trap) < REACH;
    this.leap = new Leap(guard, this.isDoomed ? this.trap : x, LEAP.height, LEAP.seconds);
  }

  private land(): void {
    const { play, phase, guard } = this;
    // Nothing bites him if Tolvan has lifted the trap meanwhile.
    if (this.isDoomed && play.TRAPANIM === 0) {
      this.die();
      return;
    }
    phase.begin('strikes');
    guard.animation = STRIKES;
    const isKeptOff = play.TRAPSPOST === 1 && Math.abs(play.avatar.middle[0] - this.trap) < TRAP_SAFE;
    if (Math.abs(this.gap) < REACH && !isKeptOff) hurtPlayer(play);
    if (++this.leaps === 2) say(play, LINES.guardLeaps);
  }

  private die(): void {
    const { play, guard } = this;
    play.SKELETONMORTO = 1;
    guard.set({ animation: BREAKS, z: 6 });
    play.things.TRAP.set({ animation: 2 });
    play.things.OSSA.create({ x: guard.x + 35, y: guard.y + 65, z: 6 });
    play.sound.play('0SKEL1DEAD.mp3', 5);
    say(play, LINES.guardDead);
    checkpoint(play, 20);
  }
}

/** Bones that have flown apart are gone after a moment. */
export function boneRules(play: Chapter4): void {
  for (const name of ['OSSA', 'CHIAVEFISICA', 'GUANTOFISICO', 'PICCONEFISICO', 'SPADAFISICA'] as const) {
    for (const thing of play.things[name]) if (thing.animationIsOver) play.things[name].delete(thing);
  }
}
