import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Line } from '../../content/line.ts';
import { STEP } from '../../engine/clock.ts';
import { approach, clamp, distance, type Point } from '../../engine/geometry.ts';
import { cornerOf } from '../../engine/stage.ts';
import type { Thing } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { hasSaid, say, sayOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter6 } from './memory.ts';
import { leaveBubbles } from './under-water.ts';

const HITS = 8;
/** The water in which they fight. */
export const ARENA = { left: 6600, right: 8000, top: 5100, bottom: 6250 };
/** Where the back of its head rests: so all of it is in the picture. */
const HOME = 7920;
const HALF_HEAD = 120;
const FOLLOW_SPEED = 140 * STEP;
/** Its eyes are this far below the top of his picture. */
const BELOW = 200;
/** From the middle of its head to the corners of both pictures. */
const HEAD_CORNER = [152, 205] as const;
const ARMS_CORNER = [420, 105] as const;
const ARMS = ['ARM1', 'ARM2', 'ARM3', 'ARM4', 'ARM5', 'ARM6', 'ARM7', 'ARM8'];

/** Looks of its arms. */
const FENCE = 0;
const SPREAD = 1;
const COIL = 2;
const LIMP = 3;

const WARNING = 0.8;
const OPEN = 1;
const FLEES = 2;
const COILS_WITHIN = 300;
const BITES_WITHIN = 260;
const BITE_PAUSE = 2;
const SINKS_AFTER = 1.5;
const SLOW = 3;
const FENCE_REACH = 240;
/** As far as its head reaches. */
const STRUCK_WITHIN = 110;
const SWAY = 1.5;
const DOLPHIN_SPEED = 700 * STEP;
const DOLPHIN_RESTS = 9;
const HELD_OPEN = 3;
/** Its head looks into the picture. */
const WAITS_AT = 6560;
/** The treasure, and how fast it sinks through the water. */
const BUTTONS = 26;
const BUTTONS_SINK = 90;

/** A ball of ink on its way: straight on, swaying up and down. */
interface Shot {
  thing: Thing;
  speed: Point;
  from: Point;
  since: number;
}

/** The treasure of Tidalville has eight arms. They open while it shoots. */
export class Octopus extends Foe<Chapter6, 'drifts' | 'aims' | 'is open' | 'coils' | 'flees' | 'returns'> {
  private hits = 0;
  private back: Point = [ARENA.right + 300, 5800];
  private shots: Shot[] = [];
  private nextShot: number;
  private nextBite = 0;
  private slowUntil = 0;
  private openUntil = 0;
  private dolphinCameAt = Number.NEGATIVE_INFINITY;

  constructor(play: Chapter6) {
    super(play, 'POLIPOTESTA', 'returns', {});
    play.things.POLIPOTESTA.create({ z: 7, scale: 0.8 });
    play.things.TENTACOLI.create({ z: 8 });
    for (const [i, y] of [5400, 5500, 5600, 5700].entries()) {
      play.things.SEASTAR.create({ x: 6800, y, z: 4, angle: 20 * i });
    }
    this.nextShot = play.roomClock.seconds + 5;
    play.things.OMBRA.create({ layer: 'PP', z: 9, opacity: 0 });
    this.place();
  }

  get isAwake(): boolean {
    return this.hits < HITS;
  }

  private get now(): number {
    return this.play.roomClock.seconds;
  }

  /** The middle of its head. */
  private get centre(): Point {
    return [this.back[0] - HALF_HEAD, this.back[1]];
  }

  private get arms(): Thing {
    return this.play.things.TENTACOLI.first!;
  }

  private get isOpen(): boolean {
    const { name } = this.phase;
    return name === 'aims' || name === 'is open' || this.now < this.openUntil;
  }

  rules(): void {
    if (this.isAwake) this.fight();
    else this.sinkAway();
    this.place();
    this.darken();
  }

  /** Something large comes between him and the light. Then his eyes get used to it. */
  private darken(): void {
    const { things, cameras } = this.play;
    const isComing = this.hits === 0 && this.back[0] > ARENA.right;
    const depth = isComing ? 255 : this.isAwake ? 40 : 0;
    const [x, y] = cornerOf(cameras.PP);
    for (const shadow of things.OMBRA) {
      shadow.set({ x, y, opacity: approach(shadow.opacity, depth, 3) });
    }
  }

  private place(): void {
    const [x, y] = this.centre;
    this.body.set({ x: x - HEAD_CORNER[0], y: y - HEAD_CORNER[1] });
    this.arms.set({ x: x - ARMS_CORNER[0], y: y - ARMS_CORNER[1] });
    if (!this.isAwake) return;
    this.body.animation = this.phase.name === 'flees' ? 1 : 0;
    this.arms.animation = this.phase.name === 'coils' ? COIL : this.isOpen ? SPREAD : FENCE;
  }

  private fight(): void {
    const { play, phase, now } = this;
    const { name, time } = phase;
    this.move();
    if (name === 'drifts') this.chooseAttack();
    else if (name === 'aims' && time >= WARNING) this.shoot();
    else if (name === 'is open' && time >= OPEN) this.begin('drifts');
    else if (name === 'coils' && time >= WARNING) this.bite();
    else if (name === 'flees' && time >= FLEES) this.begin('returns');
    else if (name === 'returns' && this.back[0] <= HOME) this.arrive();
    if (now < this.slowUntil && play.avatar.body) play.avatar.body.maxSpeed /= 2;
    this.shotRules();
    this.waveRules();
    this.dolphinRules();
    this.sting();
  }

  private move(): void {
    const { play, phase } = this;
    const [x, y] = this.back;
    const goal = clamp(play.avatar.y + BELOW, ARENA.top + 150, ARENA.bottom - 160);
    const wasOutside = x > ARENA.right;
    const nextX = phase.name === 'flees' ? x + 4 : approach(x, HOME, 2.5);
    this.back = [nextX, approach(y, goal, FOLLOW_SPEED)];
    // From outside the picture it does not shoot.
    if (wasOutside && nextX <= ARENA.right) this.nextShot = this.now + WARNING + OPEN;
  }

  /** One sees at once what is in the way. */
  private arrive(): void {
    this.begin('drifts');
    this.thinkOnce(LINES.armsFence);
  }

  /** When nothing else is being said. */
  private thinkOnce(line: Line): void {
    if (!hasSaid(this.play, line)) this.play.nextThought ??= line;
  }

  private chooseAttack(): void {
    const away = distance(this.centre, this.play.avatar.middle);
    if (this.now >= this.nextShot - WARNING) this.begin('aims');
    else if (away < COILS_WITHIN && this.now >= this.nextBite) this.begin('coils');
  }

  private bite(): void {
    const { play } = this;
    this.begin('drifts');
    this.nextBite = this.now + BITE_PAUSE;
    if (distance(this.centre, play.avatar.middle) > BITES_WITHIN) return;
    play.sound.play('0BITE.mp3', 2);
    if (hurtPlayer(play)) this.slowUntil = this.now + SLOW;
  }

  /** The more it has been hit, the faster and wilder its shots are. */
  private shoot(): void {
    const { play, hits } = this;
    this.begin('is open');
    play.sound.play('0HITPOLIPOARMY.mp3', 2);
    this.nextShot = this.now + 4.6 - 0.3 * hits;
    const from: Point = [this.centre[0] - 100, this.centre[1]];
    const [x, y] = play.avatar.middle;
    const way = distance(from, [x, y]);
    const speed = 280 + 20 * hits;
    this.shots.push({
      thing: play.things.MEDUSABALL.create({ z: 9, x: from[0] - 30, y: from[1] - 30 }),
      speed: [((x - from[0]) / way) * speed, ((y - from[1]) / way) * speed],
      from,
      since: this.now,
    });
  }

  private burst(thing: Thing): void {
    this.shots = this.shots.filter((shot) => shot.thing !== thing);
    thing.startAnimation(1);
    this.splutter(thing);
  }

  private splutter(thing: Thing): void {
    leaveBubbles(this.play, 'BOLLICINE2', thing.middle, 40, 8);
    this.play.sound.play('0HITPOLIPOARMY.mp3', 2);
  }

  private shotRules(): void {
    const { play } = this;
    for (const { thing, speed, from, since } of this.shots) {
      const time = this.now - since;
      const sway = 10 * this.hits * Math.sin((2 * Math.PI * time) / SWAY);
      thing.x = from[0] + speed[0] * time - 30;
      thing.y = from[1] + speed[1] * time + sway - 30;
      const [x, y] = thing.middle;
      if (distance([x, y], play.avatar.middle) < 80 && hurtPlayer(play)) this.burst(thing);
      else if (x < ARENA.left || y < ARENA.top || y > ARENA.bottom) {
        this.shots = this.shots.filter((shot) => shot.thing !== thing);
        play.things.MEDUSABALL.delete(thing);
      }
    }
    for (const thing of play.things.MEDUSABALL) {
      if (thing.animation === 1 && thing.animationTime >= 0.35) play.things.MEDUSABALL.delete(thing);
    }
  }

  /** A wave bursts a shot, breaks on the fence of arms, or hits the head. */
  private waveRules(): void {
    const { play } = this;
    for (const wave of play.things.WAVEGUN2) {
      const met = this.shots.find(({ thing }) => distance(thing.middle, wave.middle) < 80);
      const away = distance(this.centre, wave.middle);
      if (met) this.burst(met.thing);
      else if (this.isOpen && away < STRUCK_WITHIN) this.takeHit();
      else if (this.isOpen || this.phase.name === 'flees' || away > FENCE_REACH) continue;
      else this.resist(wave);
      play.things.WAVEGUN2.delete(wave);
    }
  }

  /** Its arms are a fence. The first time he learns what would help. */
  private resist(wave: Thing): void {
    const { play } = this;
    this.splutter(wave);
    sayOnce(play, LINES.armsShut);
  }

  private takeHit(): void {
    const { play } = this;
    play.sound.play('0POLIPOHIT3.mp3', 3);
    this.openUntil = 0;
    this.begin('flees');
    this.hits++;
    showHearts(play, this.body, HITS - this.hits);
    if (this.isAwake) return;
    this.body.startAnimation(2);
    this.arms.startAnimation(LIMP);
    for (const name of ['MEDUSABALL', 'SEASTAR', 'WAVEGUN2'] as const) play.things[name].delete();
    this.shots = [];
    play.CHIAMAILDELFINO = 0;
    say(play, LINES.octopusBeaten);
    this.spillButtons();
    after(play, 4, () => say(play, LINES.buttons));
    after(play, 8, () => say(play, LINES.shares));
    after(play, 12, () => endChapter(play));
  }

  /** What it has kept beneath it all these years. */
  private spillButtons(): void {
    const { play } = this;
    const { random } = play.game;
    const [x, y] = this.centre;
    for (let i = 0; i < BUTTONS; i++) {
      const place = { x: x - random.between(0, 900), y: y - random.between(150, 900), z: 9 };
      play.things.BOTTONE.create({ ...place, scale: random.between(0.7, 1.3) });
    }
  }

  /** Slowly at first: this is worth a look. */
  private sinkAway(): void {
    for (const button of this.play.things.BOTTONE) {
      button.y = Math.min(
        button.y + BUTTONS_SINK * button.scale * STEP,
        ARENA.bottom - 70 + 50 * (button.scale - 0.7),
      );
    }
    const speed = 5 * Math.min(1, this.phase.time / SINKS_AFTER);
    this.back = [this.back[0] + speed, this.back[1] + speed / 3];
  }

  private sting(): void {
    const { play } = this;
    const { middle } = play.avatar;
    const meetsHead = distance(this.centre, middle) < 100;
    const meetsArm = ARMS.some((arm) => distance(this.arms.point(arm), middle) < 60);
    const meetsStar = [...play.things.SEASTAR].some((star) => distance(star.middle, middle) < 100);
    if (meetsHead || meetsArm || meetsStar) hurtPlayer(play);
  }

  private get hasDolphinRested(): boolean {
    return this.now - this.dolphinCameAt >= DOLPHIN_RESTS;
  }

  /** Once it has rested it calls, and waits at the edge of the picture until the fife is heard. */
  private dolphinWaits(): void {
    const { play } = this;
    if (!this.hasDolphinRested) return;
    if (!play.things.DOLPHIN.exists) {
      play.things.DOLPHIN.create({ x: WAITS_AT, y: play.avatar.y, z: 4, animation: 1 });
      play.sound.playIfSilent('0DOLPHIN.mp3', 18);
    }
    if (hasSaid(play, LINES.armsFence)) this.thinkOnce(LINES.dolphinReady);
    // The one that led him here is still swimming away.
    for (const dolphin of play.things.DOLPHIN) {
      if (dolphin.x === WAITS_AT) dolphin.y = approach(dolphin.y, play.avatar.y, FOLLOW_SPEED);
    }
  }

  /** The fife calls the dolphin, if it has rested. */
  callDolphin(): void {
    const { play } = this;
    play.sound.play('0PIFFERO.mp3', 7);
    if (!this.hasDolphinRested) {
      say(play, LINES.dolphinResting);
      return;
    }
    this.dolphinCameAt = this.now;
    this.openUntil = this.now + HELD_OPEN;
    play.CHIAMAILDELFINO = 1;
    play.things.DOLPHIN.delete();
    play.things.DOLPHIN.create({ x: ARENA.left - 300, y: play.avatar.y + 80, z: 10 });
    play.sound.playIfSilent('0DOLPHIN.mp3', 18);
  }

  private dolphinRules(): void {
    const { play } = this;
    if (play.CHIAMAILDELFINO === 0) {
      this.dolphinWaits();
      return;
    }
    for (const dolphin of play.things.DOLPHIN) {
      dolphin.x += DOLPHIN_SPEED;
      for (const { thing } of this.shots) if (distance(thing.middle, dolphin.middle) < 150) this.burst(thing);
      if (dolphin.x < ARENA.right + 300) continue;
      play.things.DOLPHIN.delete();
      play.CHIAMAILDELFINO = 0;
    }
  }
}

export function playFife(play: Chapter6): void {
  const octopus = play.foes.find((foe) => foe instanceof Octopus);
  octopus?.callDolphin();
}
