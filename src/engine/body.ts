import { STEP } from './clock.ts';
import { approach, type Box, overlap } from './geometry.ts';

/** A jump still counts this long after the foot has left a ledge, and this long before it lands. */
const LATE_JUMP = 0.1;
const EARLY_JUMP = 0.1;
/** Off the ground it speeds up and brakes only so well. */
const AIR_GRIP = 0.5;

/** What stops a body: a wall from all sides, a ledge from above only; a ladder can be climbed. */
export type Solid = 'wall' | 'ledge' | 'ladder';

export interface Obstacle extends Box {
  solid?: Solid;
}

/** What a body moves. */
interface Movable extends Box {
  scale: number;
}

export type BodyKey = 'left' | 'right' | 'up' | 'down' | 'jump';

/**
 * Moves a thing as in a platform game. The rules press keys for it and write its speeds; both work in the next
 * step. Walls stop it, ledges hold it from above, ladders carry it while "up" or "down" is pressed.
 */
export class Body {
  maxSpeed = 280;
  jumpSpeed = 700;
  gravity = 1000;
  /** It never falls faster. */
  fallSpeed = 1000;
  climbSpeed = 100;
  /** Speeding up, and slowing down to a lower `maxSpeed`, px/s in a second. */
  acceleration = 4000;
  /** Coming to a stand, once no key is pressed or that of the other way. */
  braking = 8000;
  /** Each jump press is a stroke, also without ground. */
  swims = false;
  /** Things that let it pass for now. */
  passes: (solid: Obstacle) => boolean = () => false;

  speedX = 0;
  speedY = 0;
  onFloor = false;
  onLadder = false;
  /** From take-off to landing. Walking off a ledge is no jump. */
  isJumping = false;
  /** Seconds since it last stood. */
  airTime = 0;
  /** It took off in the last step. */
  hasJumped = false;
  /** That was a stroke, even if it is out of the water by now. */
  hasStroked = false;
  /** Seconds for which the last jump press still waits for the ground. */
  private jumpWaits = 0;
  private readonly keys = new Set<BodyKey>();
  private push = { x: 0, y: 0 };

  constructor(
    readonly thing: Movable,
    /** The part of the thing's box that meets walls and floors. */
    private readonly inset: Box,
  ) {}

  /** Presses a key for one step. */
  press(key: BodyKey): void {
    this.keys.add(key);
  }

  /** Moves it for one step, on top of its own speed, in px/s. */
  pushBy(x: number, y = 0): void {
    this.push.x += x;
    this.push.y += y;
  }

  get isMoving(): boolean {
    return this.speedX !== 0;
  }

  /** How far it still slides once no key is pressed, px. */
  get slide(): number {
    const seconds = Math.max(0, Math.abs(this.speedX) / this.braking - STEP);
    return this.onFloor ? (this.speedX * seconds) / 2 : 0;
  }

  stop(): void {
    this.speedX = 0;
    this.speedY = 0;
    this.jumpWaits = 0;
    this.keys.clear();
    this.push = { x: 0, y: 0 };
  }

  /** It begins anew in another place, where everything holds it again. */
  settle(): void {
    this.stop();
    this.passes = () => false;
  }

  /** The body in the room. It shrinks with the thing, towards its foot. */
  get box(): Box {
    const { x, y, width, height, scale } = this.thing;
    return {
      x: x + width / 2 + (this.inset.x - width / 2) * scale,
      y: y + height + (this.inset.y - height) * scale,
      width: this.inset.width * scale,
      height: this.inset.height * scale,
    };
  }

  step(solids: readonly Obstacle[]): void {
    this.hasJumped = false;
    this.hasStroked = false;
    this.steer();
    const ladder = solids.find((solid) => solid.solid === 'ladder' && overlap(this.box, solid));
    const climbs = !!ladder && (this.keys.has('up') || this.keys.has('down') || this.onLadder);
    if (climbs && !this.keys.has('jump')) this.climb(ladder);
    else this.jumpAndFall();
    this.moveAcross((this.speedX + this.push.x) * STEP, solids);
    this.moveDown((this.speedY + this.push.y) * STEP, solids);
    this.keys.clear();
    this.push = { x: 0, y: 0 };
  }

  private steer(): void {
    const wanted = Number(this.keys.has('right')) - Number(this.keys.has('left'));
    const goesOn = wanted !== 0 && wanted * this.speedX >= 0;
    const rate = (goesOn ? this.acceleration : this.braking) * (this.onFloor ? 1 : AIR_GRIP);
    this.speedX = approach(this.speedX, wanted * this.maxSpeed, rate * STEP);
  }

  /** Up to the top of the ladder, never over it. */
  private climb(ladder: Box): void {
    this.onLadder = true;
    this.isJumping = false;
    this.speedX = 0;
    const { y, height } = this.box;
    const isAtTop = y + height - this.climbSpeed * STEP <= ladder.y;
    const rises = this.keys.has('up') && !isAtTop;
    this.speedY = (Number(this.keys.has('down')) - Number(rises)) * this.climbSpeed;
  }

  private jumpAndFall(): void {
    const hasJustLeft = !this.isJumping && this.airTime <= LATE_JUMP;
    const canJump = this.swims || this.onFloor || this.onLadder || hasJustLeft;
    this.onLadder = false;
    this.jumpWaits = this.keys.has('jump') ? EARLY_JUMP : this.jumpWaits - STEP;
    if (this.jumpWaits > 0 && canJump) {
      this.jumpWaits = 0;
      this.speedY = -this.jumpSpeed;
      this.isJumping = true;
      this.hasJumped = true;
      this.hasStroked = this.swims;
      this.onFloor = false;
      this.airTime = LATE_JUMP + STEP;
    }
    this.speedY = Math.min(this.fallSpeed, this.speedY + this.gravity * STEP);
  }

  private moveAcross(distance: number, solids: readonly Obstacle[]): void {
    if (!distance) return;
    this.thing.x += distance;
    const box = this.box;
    for (const solid of solids) {
      if (solid.solid !== 'wall' || !overlap(box, solid) || this.passes(solid)) continue;
      const back = distance > 0 ? solid.x - (box.x + box.width) : solid.x + solid.width - box.x;
      // A wall that closed over it from elsewhere must not throw it across the room.
      if (Math.abs(back) > Math.abs(distance) + 8) continue;
      this.thing.x += back;
      box.x += back;
      this.speedX = 0;
    }
  }

  private moveDown(distance: number, solids: readonly Obstacle[]): void {
    const before = this.box;
    const foot = before.y + before.height;
    this.thing.y += distance;
    const box = this.box;
    let landed = false;
    for (const solid of solids) {
      if (solid.solid === 'ladder' || this.passes(solid) || !overlap(box, solid)) continue;
      const comesFromAbove = distance >= 0 && foot <= solid.y + 0.01;
      const isBelowCeiling =
        distance < 0 && solid.solid === 'wall' && before.y >= solid.y + solid.height - 0.01;
      if (this.onLadder && solid.solid === 'ledge') continue;
      if (!comesFromAbove && !isBelowCeiling) continue;
      const back = comesFromAbove ? solid.y - (box.y + box.height) : solid.y + solid.height - box.y;
      this.thing.y += back;
      box.y += back;
      this.speedY = 0;
      landed ||= comesFromAbove;
    }
    this.onFloor = landed;
    if (landed) {
      this.isJumping = false;
      this.airTime = 0;
    } else this.airTime += STEP;
  }
}
