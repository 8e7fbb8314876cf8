import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP, STEPS_A_SECOND } from '../../engine/clock.ts';
import { clamp } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, sayOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { fileOf } from '../../framework/progress.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter5 } from './memory.ts';

const BLOWS = 10;
/** From these blows on, test tubes and seeds come by themselves. */
const TUBES_FROM = 4;
const SEEDS_FROM = 7;
const EYE_REACH = 285;

/** How he paces himself, from so many blows on: seconds of rest, and of a wave's open eye. */
const PACES = [
  { from: 0, rests: 4, gapes: 4 },
  { from: TUBES_FROM, rests: 3, gapes: 3.5 },
  { from: SEEDS_FROM, rests: 2, gapes: 3 },
] as const;
const FIRST_REST = 6;
/** After these blows he does not wait until he has recovered, but sends the next wave at once. */
const HURRIES_AFTER: readonly number[] = [2, 5, 7, 8];
const HURRY = 1.2;
const RECOVERS = 3;

const SHUT = 0;
const OPEN = 1;
const IN_PAIN = 2;

const VOMIT_SPEED = 500;
const VOMIT_REACH = 140;
/** It pours out of the mouth for so long before it rolls. */
const POURS = 0.35;
const MOUTH = 1040;
const VOMIT_FLOOR = 490;

/** Seconds after the last blow: the light goes, then he sinks into the ground. */
const DARKENS = { from: 2, until: 11 };
const SINKS = { from: 5, until: 11.5, depth: 560 };

const FACES = ['BOSSFACES', 'BOSSFACES2', 'BOSSFACES3'] as const;
const FACES_GLIDE = 0.4;

/** A tint that leaves so much of red, green and blue, from 0 to 1. */
const tintOf = (...shares: readonly [red: number, green: number, blue: number]): string =>
  `#${shares
    .map((share) =>
      Math.round(255 * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** White light that has lost this share of itself, the blue last. */
const dimmed = (share: number): string => tintOf(1 - share, 1 - share, 1 - 0.8 * share);
const reddened = (share: number, light = 1): string =>
  tintOf(light, light * (1 - 0.5 * share), light * (1 - 0.4 * share));
const DRY = tintOf(0.62, 0.5, 0.34);

/** What falls from the ceiling, and hurts whoever stands in its shadow. */
interface Missile {
  thing: ThingName;
  width: number;
  hangs: number;
  /** Px it has fallen after so many seconds. */
  fall(seconds: number): number;
  reach: number;
  /** Where it breaks on the floor, and between which heights it meets him. */
  floor: number;
  hurts: readonly [from: number, to: number];
}

interface Falling {
  kind: Missile;
  thing: Thing;
  shadow: Thing;
  since: number;
}

const TUBE: Missile = {
  thing: 'PROVETTABOSS',
  width: 60,
  hangs: 0.8,
  fall: (seconds) => 500 * seconds ** 2,
  reach: 150,
  floor: 450,
  hurts: [130, 350],
};
const SEED: Missile = {
  thing: 'SEED',
  width: 60,
  hangs: 0,
  fall: (seconds) => 300 * seconds,
  reach: 100,
  floor: 570,
  hurts: [250, 570],
};
const CEILING = 60;
const SHADOW_LEVEL = 586;
/** Between two tubes of its own accord, and from a tube to its seed. */
const TUBE_EVERY = 6;
const SEED_AFTER = 3;
/** The tube after each recovery falls just before the eye. */
const BEFORE_EYE = 1050;

/** The Great Architect, grown into the wall. Only its open eye can be hurt. */
export class Architect extends Foe<Chapter5, 'rests' | 'opens' | 'vomits' | 'suffers' | 'recovers' | 'dies'> {
  private lastTube = 0;
  private seedIsDue = false;
  private missiles: Falling[] = [];
  private readonly goals = new Map<Thing, { x: number; y: number; scale: number; opacity: number }>();

  constructor(play: Chapter5) {
    super(play, 'BOSS', play.BOSSFINALEMORTO === 1 ? 'dies' : 'rests', { rests: 0, vomits: 1, suffers: 0 });
    if (play.BOSSFINALEMORTO === 1) this.die();
    else this.showWounds();
  }

  get isAwake(): boolean {
    return this.play.BOSSFINALEMORTO === 0;
  }

  private get eye(): Thing {
    return this.play.things.OCCHIO.first!;
  }

  rules(): void {
    const { play, phase } = this;
    if (play.BOSSFINALEMORTO === 1) {
      this.fade();
      return;
    }
    const { name, time } = phase;
    const { rests, gapes } = this.pace;
    if (name === 'rests' && time >= rests) this.open();
    else if (name === 'opens' && time >= 1) this.vomit();
    else if (name === 'vomits' && time >= gapes) this.rest();
    else if (name === 'suffers' && time >= 4) this.recover();
    else if (name === 'recovers' && time >= HURRY && HURRIES_AFTER.includes(play.BOSSFINALECOLPITO))
      this.open();
    else if (name === 'recovers' && time >= RECOVERS) this.rest();
    if (strikes(play, this.eye, { within: EYE_REACH, isOpen: this.eye.animation === OPEN })) this.takeBlow();
    if (phase.name === 'dies') return;
    this.vomitRules();
    this.showerRules();
    this.missileRules();
    play.shake = play.BOSSFINALECOLPITO >= SEEDS_FROM ? 2 : 0;
    if (phase.name === 'suffers') this.facesRules();
  }

  private get pace(): { rests: number; gapes: number } {
    const { play } = this;
    const isFirst = play.BOSSFINALECOLPITO === 0 && !hasSaid(play, LINES.eyeOpen);
    const pace = PACES.findLast(({ from }) => play.BOSSFINALECOLPITO >= from)!;
    return isFirst ? { ...pace, rests: FIRST_REST } : pace;
  }

  private rest(): void {
    this.begin('rests');
    this.eye.animation = SHUT;
    this.shutMouth();
  }

  private shutMouth(): void {
    this.play.things.BOSSBOCCA.delete();
    this.play.things.FUMOC5.delete();
  }

  private open(): void {
    const { play } = this;
    this.begin('opens');
    this.eye.animation = OPEN;
    play.things.BOSSBOCCA.create({ x: 1000, y: 100, z: 1 });
    play.things.FUMOC5.create({ x: 1080, y: 430, z: 4 });
    sayOnce(play, LINES.eyeOpen);
  }

  private vomit(): void {
    this.begin('vomits');
    this.play.things.BOSSVOMIT.create({ x: MOUTH, z: 2 });
    this.play.sound.play('0BOOSVOMIT.mp3', 2);
  }

  private vomitRules(): void {
    const { play } = this;
    for (const wave of play.things.BOSSVOMIT) {
      const poured = Math.min(1, wave.animationTime / POURS);
      wave.set({ scale: 0.2 + 0.8 * poured, y: VOMIT_FLOOR - 60 * (1 - poured) });
      if (poured < 1) continue;
      wave.x -= VOMIT_SPEED * STEP;
      const isNear = Math.abs(wave.middle[0] - play.avatar.middle[0]) < VOMIT_REACH;
      if (isNear && play.avatar.body?.onFloor) hurtPlayer(play);
      if (wave.x < -wave.width) play.things.BOSSVOMIT.delete(wave);
    }
  }

  private takeBlow(): void {
    const { play } = this;
    play.BOSSFINALECOLPITO++;
    showHearts(play, this.eye, BLOWS - play.BOSSFINALECOLPITO);
    if (play.BOSSFINALECOLPITO >= BLOWS) {
      this.fall();
      return;
    }
    this.showWounds();
    play.sound.playIfSilent('0BOSSHIT.mp3', 3);
    this.begin('suffers');
    this.eye.animation = IN_PAIN;
    this.shutMouth();
    for (const face of FACES) this.goals.set(play.things[face].create({ opacity: 0 }), this.somewhere());
  }

  /** Every second blow dries up one of the veins that feed him, and his eye swells. */
  private showWounds(): void {
    const { things, BOSSFINALECOLPITO: blows } = this.play;
    const veins = [...things.VENA].reverse().slice(0, blows / 2);
    for (const vein of veins) vein.set({ tint: DRY, frame: 0 });
    this.eye.tint = reddened(blows / BLOWS);
  }

  private recover(): void {
    this.begin('recovers');
    this.eye.animation = OPEN;
    this.hideFaces();
    this.drop(TUBE, BEFORE_EYE);
  }

  // Faces in its skin

  private somewhere() {
    const { random } = this.play.game;
    return {
      x: random.between(100, 1000),
      y: random.between(100, 300),
      scale: random.between(0.3, 2),
      opacity: random.between(40, 200),
    };
  }

  private facesRules(): void {
    const hasArrived = Math.floor((this.phase.time * STEPS_A_SECOND) % (FACES_GLIDE * STEPS_A_SECOND)) === 0;
    for (const [face, goal] of this.goals) {
      for (const part of ['x', 'y', 'scale', 'opacity'] as const)
        face[part] += (goal[part] - face[part]) / 10;
      if (hasArrived) this.goals.set(face, this.somewhere());
    }
  }

  private hideFaces(): void {
    for (const face of FACES) this.play.things[face].delete();
    this.goals.clear();
  }

  // Test tubes and seeds

  private drop(kind: Missile, x = this.play.avatar.middle[0] - kind.width / 2): void {
    const { play, missiles } = this;
    const thing = play.things[kind.thing].create({ layer: 'GUI', x, y: CEILING, z: 1 });
    const shadow = { x: x + kind.width / 2 - kind.reach, width: kind.reach * 2, y: SHADOW_LEVEL, z: 1 };
    missiles.push({ kind, thing, shadow: play.things.OMBRAC5.create(shadow), since: play.roomClock.seconds });
    if (kind === TUBE) play.sound.play('0PROVETTATREMA.mp3', 79);
  }

  /** Later in the fight tubes and seeds also come over him, but never while he has to jump. */
  private showerRules(): void {
    const { play } = this;
    const now = play.roomClock.seconds;
    if (play.BOSSFINALECOLPITO < TUBES_FROM || play.things.BOSSVOMIT.exists) return;
    if (now - this.lastTube >= TUBE_EVERY && !play.things.PROVETTABOSS.exists) {
      this.lastTube = now;
      this.seedIsDue = play.BOSSFINALECOLPITO >= SEEDS_FROM;
      this.drop(TUBE);
    } else if (this.seedIsDue && now - this.lastTube >= SEED_AFTER) {
      this.seedIsDue = false;
      this.drop(SEED);
    }
  }

  private missileRules(): void {
    const { play } = this;
    this.missiles = this.missiles.filter(({ kind, thing, shadow, since }) => {
      const seconds = Math.max(0, play.roomClock.seconds - since - kind.hangs);
      thing.y = CEILING + kind.fall(seconds);
      if (kind === TUBE && seconds > 0) thing.animation = 1;
      shadow.opacity = 110 + (145 * (thing.y - CEILING)) / (kind.floor - CEILING);
      const isAtHisHeight = thing.y > kind.hurts[0] && thing.y < kind.hurts[1];
      const isNear = Math.abs(thing.middle[0] - play.avatar.middle[0]) < kind.reach;
      const hits = isAtHisHeight && isNear && hurtPlayer(play);
      if (!hits && thing.y < kind.floor) return true;
      this.burst(kind, thing, hits);
      play.things.OMBRAC5.delete(shadow);
      return false;
    });
  }

  private burst(kind: Missile, thing: Thing, hits: boolean): void {
    const { play } = this;
    play.things[kind.thing].delete(thing);
    if (kind === TUBE) {
      const [x] = (hits ? play.avatar : thing).middle;
      play.things.VETRINI.create({ x: x - 50, y: thing.y + 100, z: 6 });
      play.sound.playIfSilent('0FALLPOT.mp3', 78);
    } else if (hits) {
      play.things.EXPLOSION1.create({ layer: 'GUI', x: play.avatar.x + 30, y: play.avatar.y + 90, z: 1 });
      play.sound.play('0EXPLOSION.mp3', 5);
    }
  }

  // Its end

  private fall(): void {
    const { play } = this;
    play.BOSSFINALEMORTO = 1;
    play.game.store.write(fileOf(play.NUMCAPITOLO), 'CAPITOLI');
    checkpoint(play, 100);
    loseItem(play, 'ITEMPICCONE');
    play.sound.play('0BOSSFINALEDEAD.mp3', 5);
    for (const name of ['BOSSVOMIT', 'PROVETTABOSS', 'SEED', 'OMBRAC5'] as const) play.things[name].delete();
    this.missiles = [];
    this.die();
  }

  private die(): void {
    const { play } = this;
    this.begin('dies');
    this.shutMouth();
    this.hideFaces();
    play.things.OCCHIO.delete();
    play.things.OCCHIOEXPL.create({ x: 1046, y: 230, z: 3 });
    after(play, 2, () => say(play, LINES.bossDead));
    after(play, 13, () => endChapter(play));
  }

  /** The lights go out, and he goes back into the ground. */
  private fade(): void {
    const { things } = this.play;
    const { time } = this.phase;
    const passed = ({ from, until }: { from: number; until: number }) =>
      clamp((time - from) / (until - from), 0, 1);
    const dark = passed(DARKENS);
    const sunk = passed(SINKS);
    things.BOSSUNDERGROUND.set({ tint: dimmed(0.8 * dark) });
    things.VENA.set({ tint: DRY, frame: 0, opacity: 255 * (1 - sunk) });
    things.BOSS.set({ tint: dimmed(0.5 * dark), y: 100 + SINKS.depth * sunk ** 2 });
    things.OCCHIOEXPL.set({ tint: reddened(1, 1 - 0.5 * dark), y: 230 + SINKS.depth * sunk ** 2 });
    this.play.shake = sunk > 0 && sunk < 1 ? 3 : 0;
  }
}
