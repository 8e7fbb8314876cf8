import type { ThingName } from '../../content/things.ts';
import { STEP, STEPS_A_SECOND } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom, feetAbove } from '../../framework/rooms/room-facts.ts';
import { type Chapter3, hasMadeGrapple } from './memory.ts';

/** From so far away drops and steam are heard, px. */
const HEARD = 900;

const CEILING = 110;
const DROP_SPEED = 600 * STEP;
/** Steps from one drop to the next. */
const DROP_EVERY = 5 * STEPS_A_SECOND;
const SWELLS = 0.8;
const SPLITS_AT = 450;
const LANDS_AT = 540;
const BURNS = 2;
const REACH = 60;
/** Looks of a drop. */
const FALLING = 0;
const SPLITTING = 1;
const SWELLING = 2;

/** Acid swells at the end of a pipe and falls, and the floor burns where it lands. */
export class Drop {
  constructor(
    private readonly play: Chapter3,
    private readonly name: ThingName,
    private readonly x: number,
    private readonly start: number,
    /** The flames that it lights, by the middles of their places. A big drop splits and lights two. */
    private readonly lights: readonly (readonly [flame: ThingName, x: number])[],
  ) {}

  private get splits(): boolean {
    return this.lights.length > 1;
  }

  /** On the way back the small drops light higher flames. */
  private get burnsHigh(): boolean {
    return !this.splits && hasMadeGrapple(this.play);
  }

  rules(): void {
    const { play, name, x, start } = this;
    const time = play.roomClock.steps - Math.round(start * STEPS_A_SECOND);
    if (time >= 0 && time % DROP_EVERY === 0) {
      const drop = play.things[name].create({ y: CEILING, z: 7, animation: SWELLING });
      drop.x = x - drop.width / 2;
    }
    for (const drop of play.things[name]) {
      if (drop.animation !== SWELLING) this.fall(drop);
      else if (drop.animationTime >= SWELLS) drop.animation = FALLING;
    }
    this.burn();
  }

  private fall(drop: Thing): void {
    const { play, x, splits } = this;
    drop.y += DROP_SPEED;
    if (splits && drop.y >= SPLITS_AT) drop.animation = SPLITTING;
    if (!splits && drop.y >= 300 && drop.y <= 350 && awayFrom(play, x) < REACH) hurtPlayer(play);
    if (drop.y < LANDS_AT) return;
    play.things[this.name].delete(drop);
    if (awayFrom(play, x) < HEARD) play.sound.play('0SPUTAACIDO.mp3');
    // Its foot stays on the floor.
    const size = this.burnsHigh ? { y: 560, scale: 1.5 } : { y: 580 };
    for (const [flame, place] of this.lights) play.things[flame].create({ x: place - 1, z: 7, ...size });
  }

  /** Flames burn for a while. */
  private burn(): void {
    const { play, lights } = this;
    const height = this.burnsHigh ? 200 : 130;
    for (const [name, x] of lights) {
      for (const flame of play.things[name]) {
        if (feetAbove(play) < height && awayFrom(play, x) < REACH) hurtPlayer(play);
        if (flame.animationTime >= BURNS) play.things[name].delete(flame);
      }
    }
  }
}

const THIN = 0.8;
const JET = 1.5;
const STEAM_EVERY = 4;

/** A vent in the floor: a thin thread of steam, then the jet, then a pause. */
export class SteamJet {
  private wasJet = false;

  constructor(
    private readonly play: Chapter3,
    private readonly name: ThingName,
    private readonly start: number,
    private readonly reach: number,
    /** Looks of the thin steam and of the jet. */
    private readonly looks: readonly [thin: number, jet: number],
  ) {}

  rules(): void {
    const { play, name, start, reach, looks } = this;
    const [jet] = play.things[name];
    const time = (play.roomClock.seconds + STEAM_EVERY - start) % STEAM_EVERY;
    const isJet = time >= THIN && time < THIN + JET;
    jet.set({ visible: time < THIN + JET, animation: looks[isJet ? 1 : 0] });
    const far = awayFrom(play, jet);
    if (isJet && !this.wasJet && far < HEARD) play.sound.playIfSilent('0GASSTEAM.mp3');
    this.wasJet = isJet;
    if (isJet && far < reach) hurtPlayer(play);
  }
}
