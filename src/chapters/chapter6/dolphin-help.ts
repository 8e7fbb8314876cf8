import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { STEP } from '../../engine/clock.ts';
import { approach, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { forget, interruptThoughts, say } from '../../framework/interface/text-boxes.ts';
import { ARENA, type Ink } from './ink.ts';
import type { Chapter6 } from './memory.ts';

const SPEED = 700 * STEP;
const RESTS = 9;
/** Its head looks into the picture. */
const WAITS_AT = 6560;
const FOLLOW_SPEED = 140 * STEP;
/** Its nose meets the arms so far before the middle of the head. */
const RAMS_AT = 200;
/** Then it climbs over the head, px in a step. */
const CLIMBS = 5;

interface Rammed {
  readonly centre: Point;
  readonly isAwake: boolean;
  reel(): void;
}

/** The fife calls the dolphin: it bursts the ink on its way, and rams the octopus. */
export class DolphinHelp {
  private cameAt = Number.NEGATIVE_INFINITY;
  private hasRammed = false;

  constructor(
    private readonly play: Chapter6,
    private readonly octopus: Rammed,
    private readonly ink: Ink,
  ) {}

  /** It would come. */
  get hasRested(): boolean {
    return this.play.roomClock.seconds - this.cameAt >= RESTS;
  }

  /** It looks into the picture, until the fife is heard. */
  get waits(): boolean {
    return this.play.things.DOLPHIN.some(({ x }) => x === WAITS_AT);
  }

  call(): void {
    const { play } = this;
    play.sound.play('0PIFFERO.mp3');
    if (!this.hasRested) {
      say(play, LINES.dolphinResting);
      return;
    }
    interruptThoughts(play);
    forget(play, LINES.dolphinReady);
    this.cameAt = play.roomClock.seconds;
    this.hasRammed = false;
    play.CHIAMAILDELFINO = 1;
    play.things.DOLPHIN.delete();
    play.things.DOLPHIN.create({ x: ARENA.left - 300, y: play.avatar.y + 80, z: 10 });
    play.sound.playIfSilent('0DOLPHIN.mp3');
  }

  rules(): void {
    const { play } = this;
    if (play.CHIAMAILDELFINO === 0) this.wait();
    else for (const dolphin of play.things.DOLPHIN) this.charge(dolphin);
  }

  /** Once it has rested it comes back, and calls. */
  private wait(): void {
    const { play } = this;
    const { DOLPHIN } = play.things;
    if (this.hasRested && !DOLPHIN.exists) {
      DOLPHIN.create({ x: WAITS_AT, y: play.avatar.y, z: 4, animation: 1 });
      play.sound.playIfSilent('0DOLPHIN.mp3');
    }
    // The one that led him here is still swimming away.
    for (const dolphin of DOLPHIN) {
      if (dolphin.x === WAITS_AT) dolphin.y = approach(dolphin.y, play.avatar.y, FOLLOW_SPEED);
    }
  }

  private charge(dolphin: Thing): void {
    const { play, octopus } = this;
    // It rams what he can see: until the octopus has come, it waits.
    if (octopus.centre[0] > ARENA.right && !this.hasRammed && octopus.isAwake) return;
    dolphin.x += SPEED;
    this.ink.burst(dolphin.middle, 150);
    if (this.hasRammed) dolphin.set({ y: dolphin.y - CLIMBS, angle: approach(dolphin.angle, -25, 2) });
    else if (dolphin.middle[0] >= octopus.centre[0] - RAMS_AT) {
      this.hasRammed = true;
      octopus.reel();
    }
    if (dolphin.x < ARENA.right + 300) return;
    play.things.DOLPHIN.delete(dolphin);
    play.CHIAMAILDELFINO = 0;
  }
}
