import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import type { Fighter } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';

const SWIMS = 0;
const CALLS = 1;
/** Down the left side, under the first rock, and down again to the crystal. */
const WAY: readonly Point[] = [
  [3600, 2620],
  [5600, 2620],
  [6200, 5600],
  [7000, 5900],
];
const SPEED = 600 / 60;
const AHEAD = 350;
const TOO_FAR = 800;

/** It comes from the left, then keeps a little ahead on the way down, and waits for him. */
export class Dolphin implements Fighter {
  private goal = 0;
  private hasMet = false;
  private readonly dolphin: Thing;

  /** He may begin near the crystal, with the dolphin beside him. */
  constructor(
    private readonly play: Chapter6,
    { isNearCrystal = false } = {},
  ) {
    const { avatar, things } = play;
    this.dolphin = things.DOLPHIN.create({ x: avatar.x + (isNearCrystal ? 100 : -1400), y: avatar.y, z: 6 });
    if (!isNearCrystal) return;
    this.goal = 2;
    this.hasMet = true;
  }

  private get distance(): number {
    const [x, y] = this.play.avatar.middle;
    return Math.hypot(this.dolphin.middle[0] - x, this.dolphin.middle[1] - y);
  }

  rules(): void {
    const { play, dolphin } = this;
    if (play.MIDCORAL === 2) this.swimTo([dolphin.middle[0] - 1000, dolphin.middle[1] - 200]);
    else if (!this.hasMet) this.meet();
    else if (this.distance < AHEAD) this.lead();
    else if (this.distance > TOO_FAR) this.call();
    else dolphin.animation = SWIMS;
  }

  private meet(): void {
    const { play } = this;
    this.swimTo(play.avatar.middle);
    if (this.distance > AHEAD) return;
    this.hasMet = true;
    play.sound.playIfSilent('0DOLPHIN.mp3', 3);
    say(play, LINES.dolphinMet);
  }

  private lead(): void {
    if (this.swimTo(WAY[this.goal]) && this.goal < WAY.length - 1) this.goal++;
  }

  private call(): void {
    const { play, dolphin } = this;
    dolphin.animation = CALLS;
    dolphin.mirrored = play.avatar.middle[0] < dolphin.middle[0];
    play.sound.playIfSilent('0DOLPHIN.mp3', 18);
  }

  /** Tells whether it is there. */
  private swimTo([x, y]: Point): boolean {
    const { dolphin } = this;
    const [fromX, fromY] = dolphin.middle;
    const way = Math.hypot(x - fromX, y - fromY);
    if (way <= SPEED) return true;
    dolphin.animation = SWIMS;
    dolphin.x += ((x - fromX) / way) * SPEED;
    dolphin.y += ((y - fromY) / way) * SPEED;
    if (Math.abs(x - fromX) > SPEED) dolphin.mirrored = x < fromX;
    return false;
  }
}
