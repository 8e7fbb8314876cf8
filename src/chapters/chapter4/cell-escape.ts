import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { Phase } from '../../framework/foes/phase.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { forget, inTurn, say, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { awayFrom, roomFacts } from '../../framework/rooms/room-facts.ts';
import { LOCKED_SOUND } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { FuriousGuard } from './furious-guard.ts';
import type { Chapter4 } from './memory.ts';

/** One swing of the bunch: upright, toward him, far toward him, back, upright, away. */
const SWING = [1, 2, 3, 2, 1, 4];
/** So many of these are a good moment to pull: from when it comes toward him. */
const COMES = 4;
const SWINGS = 6;
const POSE_TIME = 0.3;

const FLOOR = 560;
const FALL_SPEED = 8;
const ROLL_SPEED = 5;
const ROLLS_TO = 58;
/** Degrees in a second: so it comes to lie flat. */
const SPIN = 200 * STEP;

const MOUSE_HOLE = 960;
const MOUSE_SPEED = 300 * STEP;
const EATS_AT = 110;
/** Looks of the mouse. */
const PEEPS = 0;
const RUNS = 1;
const EATS = 2;

const GUARD_SPEED = 240 * STEP;
const GUARD_TURNS = { left: 40, right: 900 };
/** Looks of the guard; without his key they are 3 higher. */
const STABS = 2;
const KEYLESS = 3;

/** Bananas lure it out. It runs home by itself, also when he has escaped meanwhile. */
export function mouseRules(play: Chapter4): void {
  const mouse = play.things.MICE.first;
  if (!mouse) return;
  const smells = play.things.BANANAFISICA.some(({ y }) => y === FLOOR);
  const goal = smells ? EATS_AT : MOUSE_HOLE;
  mouse.mirrored = smells;
  mouse.x = approach(mouse.x, goal, MOUSE_SPEED);
  if (mouse.x !== goal) {
    mouse.animation = RUNS;
    play.sound.playIfSilent('0RATBAN.mp3');
  } else {
    mouse.animation = smells ? EATS : PEEPS;
    if (smells) play.sound.playIfSilent('0RATBITE.mp3', { loop: true });
  }
}

/** The first cell: a leaf, a bunch of bananas, a mouse, and a guard who minds mice more than prisoners. */
export class CellEscape extends Foe<Chapter4, 'walks' | 'bends'> {
  private readonly bunch = new Phase<'still' | 'swings'>(this.play.roomClock, 'still');
  private goesRight = false;

  constructor(play: Chapter4) {
    super(play, 'SKELETON', 'walks', {});
  }

  rules(): void {
    this.swing();
    this.rollBanana();
    this.patrol();
    this.watchDoor();
  }

  /** He bends over the squashed banana, and has eyes for nothing else. */
  get guardBends(): boolean {
    return this.phase.name === 'bends';
  }

  get keyHangsFree(): boolean {
    return this.guardBends && this.play.CHIAVEPRESA === 0;
  }

  // The leaf and its bunch

  pullLeaf(): void {
    const { play, bunch } = this;
    const looks = [LINES.leaf1, LINES.leaf2, LINES.leaf3, LINES.leaf4];
    if (this.keyHangsFree) say(play, LINES.keyTooFar);
    else if (play.CHIAVEPRESA === 1) say(play, LINES.leafAfterKey);
    else if (play.RICREABANANA === 1) say(play, LINES.mouseBait);
    else if (play.BANANFIRST < looks.length) say(play, looks[play.BANANFIRST++]);
    else {
      strikePose(play, 'acts');
      play.sound.playIfSilent('0CIGOLIO.mp3');
      if (bunch.name === 'still') {
        bunch.begin('swings');
        say(play, LINES.bunchSways);
      } else if (this.swung % SWING.length < COMES) this.dropBanana();
      else say(play, LINES.wrongMoment);
    }
  }

  /** Looks since he set it swinging. It slows down a little with every swing. */
  private get swung(): number {
    const { time } = this.bunch;
    return Math.floor(time / (POSE_TIME + time * 0.005));
  }

  private swing(): void {
    const { play, bunch, swung } = this;
    if (bunch.name === 'still') {
      play.things.CASCOBANANE.set({ animation: 0 });
      return;
    }
    if (swung >= SWING.length * SWINGS) bunch.begin('still');
    else play.things.CASCOBANANE.set({ animation: SWING[swung % SWING.length] });
  }

  private dropBanana(): void {
    const { play } = this;
    play.RICREABANANA = 1;
    play.things.BANANAFISICA.create({ x: 745, y: 430, z: 4 });
    play.sound.playIfSilent('0POPX.mp3');
    say(play, LINES.bananaFalls);
  }

  private rollBanana(): void {
    for (const banana of this.play.things.BANANAFISICA) {
      if (banana.y < FLOOR) banana.y = Math.min(FLOOR, banana.y + FALL_SPEED);
      else if (banana.x > ROLLS_TO) {
        banana.x -= ROLL_SPEED;
        banana.angle -= SPIN;
      }
    }
  }

  // The guard

  private patrol(): void {
    const { play, phase, figure } = this;
    const keyless = play.CHIAVEPRESA === 1 ? KEYLESS : 0;
    if (phase.name === 'bends') {
      figure.animation = STABS + keyless;
      if (keyless && phase.time > 2) this.begin('walks');
      return;
    }
    figure.x += this.goesRight ? GUARD_SPEED : -GUARD_SPEED;
    if (figure.x <= GUARD_TURNS.left) this.goesRight = true;
    if (figure.x >= GUARD_TURNS.right) this.goesRight = false;
    figure.set({ mirrored: !this.goesRight, animation: (this.goesRight ? 0 : 1) + keyless });
    const seesMouse = play.things.MICE.first?.animation === EATS;
    if (seesMouse && Math.abs(figure.middle[0] - 160) < 10) this.strikeMouse();
  }

  /** He misses the mouse and squashes the banana. */
  private strikeMouse(): void {
    const { play } = this;
    this.begin('bends');
    play.RICREABANANA = 0;
    this.figure.set({ animation: STABS, mirrored: true });
    play.things.BANANAFISICA.delete();
    play.sound.play('0BANANASPLIT.mp3');
  }

  takeKey(): void {
    const { play } = this;
    play.CHIAVEPRESA = 1;
    // It hung at his back.
    play.things.CHIAVEFISICA.create({ x: this.figure.x + 120, y: 400, z: 7, animation: 1 });
    strikePose(play, 'bends');
    takeItem(play, 'ITEMCHIAVEPRIG');
    play.sound.play('quorvelle-2847199-long-keychain-jingling-rattle.mp3', { channel: 'hits' });
    this.begin('bends');
    say(play, LINES.keyTaken);
  }

  // The door

  tryDoor(): void {
    const { play } = this;
    if (play.CELLAAPERTA === 1) say(play, inTurn(play, LINES.trapAhead, LINES.trapJump));
    else if (this.keyHangsFree) say(play, LINES.keyTooFar);
    else if (play.CHIAVEPRESA === 1) say(play, LINES.useTheKey);
    else {
      play.sound.play(LOCKED_SOUND, { channel: 'doors' });
      say(play, inTurn(play, LINES.cellLocked, LINES.guardHasKey));
    }
  }

  unlock(): void {
    const { play } = this;
    if (play.CELLAAPERTA === 1) {
      this.tryDoor();
      return;
    }
    play.CELLAAPERTA = 1;
    play.sound.play('0PORTAXELLA.mp3');
    say(play, LINES.doorOpen);
  }

  /** Nobody walks past that trap, but a jump clears it. Outside, the guard has noticed. */
  private watchDoor(): void {
    const { play } = this;
    const { body } = play.avatar;
    if (play.CELLAAPERTA === 0) return;
    const [, threshold] = roomFacts(play).bounds;
    // He has let go of the door, and walked on.
    if (!play.handles && body.box.x + body.box.width >= threshold) thinkOnce(play, LINES.trapJump);
    if (awayFrom(play, 525) >= 140 || !body.isJumping) return;
    forget(play, LINES.trapJump);
    play.SEIEVASO = 1;
    play.avatar.z = 5;
    play.foes = [new FuriousGuard(play, this.figure.x)];
    checkpoint(play, 10);
    say(play, LINES.escaped);
  }
}
