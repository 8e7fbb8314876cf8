import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import { type Chapter3, hasMadeGrapple } from './memory.ts';

const CEILING = 110;
const DROP_SPEED = 600 * STEP;
const DROP_EVERY = 5;
const SWELLS = 0.8;
const SPLITS_AT = 450;
const LANDS_AT = 540;
const BURNS = 2;
/** Looks of a drop. */
const FALLING = 0;
const SPLITTING = 1;
const SWELLING = 2;

/** Middles of the flames; the drop of the same place lights them. */
const FLAMES: Partial<Record<ThingName, number>> = {
  FIAMMATA: 2100,
  FIAMMATA2: 2540,
  FIAMMATA3: 2410,
  FIAMMATA4: 2210,
};

/** Acid falls from a pipe end, and the floor burns where it lands. */
export class Drop {
  private isAway = true;

  constructor(
    private readonly play: Chapter3,
    private readonly name: ThingName,
    private readonly x: number,
    private readonly start: number,
    private readonly lights: readonly ThingName[],
  ) {}

  rules(): void {
    const { play, name, x, start } = this;
    const drop = play.things[name].first;
    const time = (play.roomClock.seconds - start) % DROP_EVERY;
    const isDue = play.roomClock.seconds >= start && time < SWELLS;
    if (!drop) {
      if (isDue && this.isAway) {
        play.things[name].create({
          x: x - (name === 'GOCCIA3' ? 30 : 20),
          y: CEILING,
          z: 7,
          animation: SWELLING,
        });
      }
      this.isAway = !isDue;
      return;
    }
    if (drop.animation === SWELLING) {
      if (drop.animationTime >= SWELLS) drop.animation = FALLING;
      return;
    }
    drop.y += DROP_SPEED;
    if (name === 'GOCCIA3' && drop.y >= SPLITS_AT) drop.animation = SPLITTING;
    const isAtHead = drop.y >= 300 && drop.y <= 350 && name !== 'GOCCIA3';
    if (isAtHead && Math.abs(play.avatar.middle[0] - x) < 60) hurtPlayer(play);
    if (drop.y < LANDS_AT) return;
    play.things[name].delete(drop);
    if (Math.abs(play.avatar.middle[0] - x) < 900) play.sound.play('0SPUTAACIDO.mp3', 7);
    for (const flame of this.lights) {
      play.things[flame].create({
        x: (FLAMES[flame] ?? 0) - 1,
        y: 580,
        z: 7,
        scale: hasMadeGrapple(play) ? 1.5 : 1,
      });
    }
  }
}

/** Flames burn for a while wherever acid has met the floor. They are higher on the way back. */
export function flameRules(play: Chapter3): void {
  for (const [name, x] of Object.entries(FLAMES) as [ThingName, number][]) {
    for (const flame of play.things[name]) {
      const isHigh = hasMadeGrapple(play) && (name === 'FIAMMATA' || name === 'FIAMMATA2');
      const reaches = feetAbove(play) < (isHigh ? 200 : 130);
      if (reaches && Math.abs(play.avatar.middle[0] - x) < 60) hurtPlayer(play);
      if (flame.animationTime >= BURNS) play.things[name].delete(flame);
    }
  }
}

const THIN = 0.8;
const JET = 1.5;
const STEAM_EVERY = 4;
const STEAM_HEARD = 900;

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
    const far = Math.abs(play.avatar.middle[0] - jet.middle[0]);
    if (isJet && !this.wasJet && far < STEAM_HEARD) play.sound.playIfSilent('0GASSTEAM.mp3', 16);
    this.wasJet = isJet;
    if (isJet && far < reach) hurtPlayer(play);
  }
}
