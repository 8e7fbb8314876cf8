import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import { STEP, STEPS_A_SECOND } from '../../engine/clock.ts';
import { clamp, distance } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { forget, hasSaid, think, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { fileOf } from '../../framework/progress.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { after } from '../../framework/story/moments.ts';
import { architectIsDead, type Chapter5 } from './memory.ts';
import { Missile } from './missile.ts';
import { dimmed, reddened } from './tints.ts';

const BLOWS = 10;
const EYE_REACH = 285;

/** Seconds for which he looks out after the pain: enough, too few for any sword, or none, for he opens his mouth. */
const LOOKS = 3;
const BLINKS = 0.4;
const HURRIES = 0;

interface Round {
  /** Seconds for which he looks out after the pain, with a tube before his eye. */
  looks: number;
  /** Seconds for which he keeps it shut then. */
  rests: number;
  waves: number;
  /** What falls while he is in pain, one after the other, and at which x, or on Tolvan. */
  falls?: readonly ['tube' | 'seed', ...places: (number | 'Tolvan')[]];
}

/** What he does after so many blows, until the next one is found. */
const ROUNDS: readonly Round[] = [
  { looks: HURRIES, rests: 4, waves: 1 },
  { looks: LOOKS, rests: 4, waves: 1 },
  { looks: BLINKS, rests: 1, waves: 1 },
  { looks: BLINKS, rests: 2.5, waves: 2 },
  { looks: LOOKS, rests: 3, waves: 1, falls: ['tube', 860, 540, 220] },
  { looks: BLINKS, rests: 1, waves: 2, falls: ['tube', 220, 540, 860] },
  { looks: HURRIES, rests: 2, waves: 1, falls: ['tube', 'Tolvan', 'Tolvan'] },
  { looks: LOOKS, rests: 2, waves: 2, falls: ['seed', 'Tolvan', 'Tolvan', 'Tolvan'] },
  { looks: BLINKS, rests: 1, waves: 3, falls: ['seed', 860, 600, 340] },
  { looks: LOOKS, rests: 2, waves: 3, falls: ['seed', 'Tolvan', 220, 860] },
];
const FIRST_REST = 6;
/** Seconds from the first wave until he shuts his eye, and from one wave to the next. */
const GAPES = 4;
const NEXT_WAVE = 1.1;
/** Seconds after a blow in which the first thing falls, and from one to the next. */
const FIRST_FALL = 0.8;
const NEXT_FALL = 1;

/** From this blow on the whole cavern trembles. */
const SHAKES_FROM = 7;

type Does = 'rests' | 'opens' | 'vomits' | 'suffers' | 'recovers' | 'dies';

/** Looks of his eye: shut, open, in pain. */
const OPEN = 1;
const EYES: Record<Does, number> = {
  rests: 0,
  opens: OPEN,
  vomits: OPEN,
  suffers: 2,
  recovers: OPEN,
  dies: 0,
};

const WAVE_SPEED = 500;
const WAVE_REACH = 140;
/** It pours out of the mouth for so long before it rolls. */
const POURS = 0.35;
const MOUTH = 1040;
const VOMIT_FLOOR = 490;

/** Seconds after the last blow: the light goes, then he sinks into the ground. */
const DARKENS = { from: 2, until: 11 };
const SINKS = { from: 5, until: 11.5, depth: 560 };

const FACES = ['BOSSFACES', 'BOSSFACES2', 'BOSSFACES3'] as const;
/** Seconds from place to place. They glide, because large shapes that flash are too much for some eyes. */
const FACES_GLIDE = 0.4;
const DRIFTS = ['x', 'y', 'scale', 'opacity', 'angle'] as const;

/** The tube after each recovery falls just before the eye. */
const BEFORE_EYE = 1080;

/** The Great Architect, grown into the wall. Only its open eye can be hurt. */
export class Architect extends Foe<Chapter5, Does> {
  private readonly goals = new Map<Thing, Record<(typeof DRIFTS)[number], number>>();

  constructor(play: Chapter5) {
    super(play, 'BOSS', architectIsDead(play) ? 'dies' : 'rests', { rests: 0, vomits: 1, suffers: 0 });
    if (architectIsDead(play)) this.die();
  }

  get isAwake(): boolean {
    return !architectIsDead(this.play);
  }

  get eye(): number {
    return EYES[this.phase.name];
  }

  /** His mouth is open, and smokes. */
  get gapes(): boolean {
    return this.phase.name === 'opens' || this.phase.name === 'vomits';
  }

  rules(): void {
    const { play, phase } = this;
    if (architectIsDead(play)) {
      this.fade();
      return;
    }
    const { name, time } = phase;
    const { looks, rests } = this.round;
    if (name === 'rests' && time >= rests) this.open();
    else if (name === 'opens' && time >= 1) this.vomit();
    else if (name === 'vomits' && time >= GAPES) this.begin('rests');
    else if (name === 'suffers' && time >= 4) this.recover();
    else if (name === 'recovers' && time >= looks) {
      if (looks === HURRIES) this.open();
      else this.begin('rests');
    }
    const [eye] = play.things.OCCHIO;
    if (strikes(play, eye, { within: EYE_REACH, isOpen: this.eye === OPEN })) this.takeBlow(eye);
    if (phase.name === 'dies') return;
    // What he has thought of the eye is of no use once it is shut.
    if (this.eye !== OPEN) forget(play, LINES.eyeOpen);
    this.waveRules();
    this.fallRules();
    play.shake = play.BOSSFINALECOLPITO >= SHAKES_FROM ? 2 : 0;
    if (phase.name === 'suffers') this.facesRules();
  }

  private get round(): Round {
    const round = ROUNDS[this.play.BOSSFINALECOLPITO];
    return hasSaid(this.play, LINES.eyeOpen) ? round : { ...round, rests: FIRST_REST };
  }

  private open(): void {
    this.begin('opens');
    thinkOnce(this.play, LINES.eyeOpen);
  }

  private vomit(): void {
    this.begin('vomits');
    this.pour();
  }

  private pour(): void {
    this.play.things.BOSSVOMIT.create({ x: MOUTH, z: 2 });
    this.play.sound.play('0BOOSVOMIT.mp3');
  }

  private waveRules(): void {
    const { play, phase } = this;
    for (let wave = 1; wave < this.round.waves; wave++) {
      if (phase.name === 'vomits' && phase.passes(wave * NEXT_WAVE)) this.pour();
    }
    for (const wave of play.things.BOSSVOMIT) {
      const poured = Math.min(1, wave.animationTime / POURS);
      wave.set({ scale: 0.2 + 0.8 * poured, y: VOMIT_FLOOR - 60 * (1 - poured) });
      if (poured < 1) continue;
      wave.x -= WAVE_SPEED * STEP;
      const isNear = distance(wave.middle, play.avatar.middle) <= WAVE_REACH;
      if (isNear && play.avatar.body.onFloor) hurtPlayer(play);
      if (wave.x < -wave.width) play.things.BOSSVOMIT.delete(wave);
    }
  }

  private takeBlow(eye: Thing): void {
    const { play } = this;
    play.sound.playIfSilent('0BOSSHIT.mp3');
    if (this.losesLastHeart(++play.BOSSFINALECOLPITO, BLOWS, eye)) {
      this.fall();
      return;
    }
    this.begin('suffers');
    for (const face of FACES) this.goals.set(play.things[face].create({ opacity: 0 }), this.somewhere());
  }

  private recover(): void {
    this.begin('recovers');
    this.hideFaces();
    this.drop('tube', BEFORE_EYE);
  }

  // Faces in its skin

  private somewhere() {
    const { random } = this.play.game;
    return {
      x: random.between(100, 1000),
      y: random.between(100, 300),
      scale: random.between(0.3, 2),
      opacity: random.between(40, 200),
      angle: random.between(-40, 40),
    };
  }

  private facesRules(): void {
    const hasArrived = Math.floor((this.phase.time * STEPS_A_SECOND) % (FACES_GLIDE * STEPS_A_SECOND)) === 0;
    for (const [face, goal] of this.goals) {
      for (const part of DRIFTS) face[part] += (goal[part] - face[part]) / 10;
      if (hasArrived) this.goals.set(face, this.somewhere());
    }
  }

  private hideFaces(): void {
    for (const face of FACES) this.play.things[face].delete();
    this.goals.clear();
  }

  private drop(what: 'tube' | 'seed', x: number): void {
    this.play.foes.push(new Missile(this.play, what, x));
  }

  /** While he can't be hurt he keeps Tolvan busy. */
  private fallRules(): void {
    const { phase, play } = this;
    const [what, ...places] = this.round.falls ?? ['tube'];
    for (const [i, place] of places.entries()) {
      if (phase.name !== 'suffers' || !phase.passes(FIRST_FALL + i * NEXT_FALL)) continue;
      this.drop(what, place === 'Tolvan' ? play.avatar.middle[0] : place);
    }
  }

  // Its end

  private fall(): void {
    const { play } = this;
    play.BOSSFINALEMORTO = 1;
    play.game.store.write(fileOf(play.NUMCAPITOLO), 'CAPITOLI');
    checkpoint(play, 100);
    loseItem(play, 'ITEMPICCONE');
    play.sound.play('0BOSSFINALEDEAD.mp3');
    for (const name of ['BOSSVOMIT', 'PROVETTABOSS', 'SEED', 'OMBRAC5'] as const) play.things[name].delete();
    play.foes = [this];
    this.die();
  }

  private die(): void {
    const { play } = this;
    this.begin('dies');
    this.hideFaces();
    after(play, 2, () => think(play, LINES.bossDead));
    after(play, 13, () => {
      strikePose(play, 'looksUp');
      endChapter(play);
    });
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
    things.VENA.set({ opacity: 255 * (1 - sunk) });
    things.BOSS.set({ tint: dimmed(0.5 * dark), y: 100 + SINKS.depth * sunk ** 2 });
    things.OCCHIOEXPL.set({ tint: reddened(1, 1 - 0.5 * dark), y: 230 + SINKS.depth * sunk ** 2 });
    this.play.shake = sunk > 0 && sunk < 1 ? 3 : 0;
  }
}
