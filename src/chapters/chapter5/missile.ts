import type { ThingName } from '../../content/things.ts';
import { distance } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import type { Fighter } from '../../framework/story/facts.ts';
import type { Chapter5 } from './memory.ts';

const CEILING = 60;
const SHADOW_LEVEL = 586;

interface Kind {
  thing: ThingName;
  /** Seconds until it lets go. */
  hangs: number;
  /** Px it has fallen after so many seconds. */
  fall(seconds: number): number;
  /** So near, middle to middle, it hurts, until it has come down this far. */
  reach: number;
  until: number;
  /** Where it breaks on the floor. */
  floor: number;
}

const KINDS = {
  tube: {
    thing: 'PROVETTABOSS',
    hangs: 0.8,
    fall: (seconds) => 500 * seconds ** 2,
    reach: 150,
    until: 350,
    floor: 450,
  },
  seed: { thing: 'SEED', hangs: 0, fall: (seconds) => 300 * seconds, reach: 100, until: 570, floor: 570 },
} satisfies Record<string, Kind>;

/** Something that falls from the ceiling. Its shadow shows where, and grows darker. */
export class Missile implements Fighter {
  private readonly kind: Kind;
  private readonly thing: Thing;
  private readonly shadow: Thing;
  /** The second of the room in which it lets go. */
  private readonly letsGo: number;

  /** `x` is where its middle falls. */
  constructor(
    private readonly play: Chapter5,
    kind: keyof typeof KINDS,
    x: number,
  ) {
    const { things, sound } = play;
    this.kind = KINDS[kind];
    // In front of him and the Architect, but not of the Architect's hearts.
    this.thing = things[this.kind.thing].create({ y: CEILING, z: 6 });
    this.thing.x = x - this.thing.width / 2;
    const { reach } = this.kind;
    this.shadow = things.OMBRAC5.create({ x: x - reach, width: reach * 2, y: SHADOW_LEVEL, z: 1 });
    this.letsGo = play.roomClock.seconds + this.kind.hangs;
    if (kind === 'tube') sound.play('0PROVETTATREMA.mp3');
  }

  rules(): void {
    const { play, thing, kind, shadow } = this;
    if (thing.isDeleted) return;
    const falls = play.roomClock.seconds - this.letsGo;
    if (falls > 0) {
      thing.y = CEILING + kind.fall(falls);
      if (kind === KINDS.tube) thing.animation = 1;
    }
    shadow.opacity = 110 + (145 * (thing.y - CEILING)) / (kind.floor - CEILING);
    const isNear = distance(thing.middle, play.avatar.middle) <= kind.reach;
    const hits = falls > 0 && isNear && thing.y < kind.until && hurtPlayer(play);
    if (hits || thing.y >= kind.floor) this.burst(hits);
  }

  private burst(hits: boolean): void {
    const { play, thing, kind, shadow } = this;
    const { things, sound, avatar } = play;
    if (kind === KINDS.tube) {
      things.VETRINI.create({ x: thing.middle[0] - 50, y: thing.y + 100, z: 6 });
      sound.playIfSilent('0FALLPOT.mp3');
    } else if (hits) {
      things.EXPLOSION1.create({ x: avatar.x + 30, y: avatar.y + 90, z: 6 });
      sound.play('0EXPLOSION.mp3');
    }
    things[kind.thing].delete(thing);
    things.OMBRAC5.delete(shadow);
    play.foes = play.foes.filter((foe) => foe !== this);
  }
}
