import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Line } from '../../content/line.ts';
import { STEP } from '../../engine/clock.ts';
import { approach, clamp, distance, type Point } from '../../engine/geometry.ts';
import { cornerOf } from '../../engine/stage.ts';
import type { Thing } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { showSpark } from '../../framework/foes/signs.ts';
import { closeBox, hasSaid, isRead, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { DolphinHelp } from './dolphin-help.ts';
import { ARENA, Ink } from './ink.ts';
import type { Chapter6 } from './memory.ts';
import { Arms, COIL, FENCE, SPREAD } from './octopus-arms.ts';
import { leaveBubbles } from './under-water.ts';

const HITS = 8;
/** Where the middle of its head rests, and from where on all of it is in the picture. */
const HOME = 7800;
const IN_PICTURE = ARENA.right - 120;
const FOLLOW_SPEED = 140 * STEP;
/** Its eyes are this far below the top of his picture. */
const BELOW = 200;
/** From the middle of its head to the corner of its picture. */
const HEAD_CORNER = [152, 205] as const;

const WARNING = 0.8;
/** Its arms stay open this long after it has spat. */
const OPEN = 1.6;
const SPITS_EVERY = 0.6;
/** Whoever strikes its closed arms is answered through them, so often before they open again, and not at once. */
const ANSWERS = 2;
const ANSWERS_EVERY = 1.2;
/** After an answer they stay closed so long. */
const SULKS = 4.4;
/** So long it keeps away after a hit, and there: half of it still shows. */
const FLEES = 3.2;
const HIDES_AT = ARENA.right - 40;
const COILS_WITHIN = 300;
const BITES_WITHIN = 260;
/** Seconds between two bites, and how much less with each hit it has taken. */
const BITE_PAUSE = [2, 0.2] as const;
const SLOW = 3;
const FENCE_REACH = 240;
/** As far as its head reaches. */
const STRUCK_WITHIN = 110;

/** The dolphin throws it back by so many px, and for so many seconds it does not know what to do. */
const RAMMED_BACK = 60;
const REELS = 3;

/** The crystal flies to it, over this share of the way in a step, and stays before its face. */
const SNATCHES = 0.02;
const HOLDS_AT = [-180, 30] as const;

const SINKS_AFTER = 1.5;
/** The treasure, and how fast it sinks through the water. */
const BUTTONS = 26;
const TREASURE_SINKS = 90;
const SIZES = [0.7, 1.3] as const;
/** How deep the sand is on which they come to lie, and how high they look there. */
const SAND = 90;
const LIES = 14;

/** No two rounds are alike, so that one has to look. */
interface Round {
  /** How long it keeps its arms closed when it is back, s. */
  hides: number;
  /** How often it spits before it closes them again. */
  spits: number;
  /** It comes back from above or from below, px, and opens before it is level with him. */
  from: number;
}
/** By the hits it has taken. */
const ROUNDS: readonly Round[] = [
  { hides: 3, spits: 1, from: 0 },
  { hides: 0.8, spits: 1, from: 0 },
  { hides: 0, spits: 2, from: -210 },
  { hides: 1.6, spits: 1, from: 210 },
  { hides: 0, spits: 1, from: -210 },
  { hides: 2, spits: 2, from: 0 },
  { hides: 0, spits: 3, from: -210 },
  { hides: 0.4, spits: 2, from: -210 },
];

/** True only while its arms are open, and only while they are closed. */
const NOW = [LINES.armsGlow, LINES.armsReel];
const BEFORE: readonly Line[] = [LINES.armsFence, LINES.armsShut];

type Does = 'drifts' | 'aims' | 'is open' | 'coils' | 'reels' | 'flees' | 'returns';

/** The treasure of Tidalville has eight arms. They open while it spits, and when the dolphin has rammed it. */
export class Octopus extends Foe<Chapter6, Does> {
  private hits = 0;
  /** The middle of its head. */
  centre: Point = [ARENA.right + 180, 5800];
  private readonly arms: Arms;
  private readonly ink: Ink;
  private readonly crystal: Thing;
  readonly dolphin: DolphinHelp;
  private spits = 0;
  private answers = 0;
  private answersFrom = 0;
  private nextShot = 0;
  private nextBite = 0;
  private slowUntil = 0;

  /** The crystal has just been taken from this place. */
  constructor(play: Chapter6, { x, y }: Thing) {
    super(play, 'POLIPOTESTA', 'returns', {});
    this.crystal = play.things.DIAMANTE.create({ x, y, z: 7.5, animation: 2 });
    play.things.POLIPOTESTA.create({ z: 7, scale: 0.8 });
    this.arms = new Arms(play);
    this.ink = new Ink(play);
    this.dolphin = new DolphinHelp(play, this, this.ink);
    for (const [i, y] of [5400, 5500, 5600, 5700].entries()) {
      play.things.SEASTAR.create({ x: 6800, y, z: 4, angle: 20 * i });
    }
    play.things.OMBRA.create({ layer: 'PP', z: 9, opacity: 0 });
    this.place();
  }

  get isAwake(): boolean {
    return this.hits < HITS;
  }

  private get round(): Round {
    return ROUNDS[this.hits];
  }

  private get now(): number {
    return this.play.roomClock.seconds;
  }

  private get isInPicture(): boolean {
    return this.centre[0] <= IN_PICTURE;
  }

  private get isOpen(): boolean {
    const { name } = this.phase;
    return name === 'aims' || name === 'is open' || name === 'reels';
  }

  rules(): void {
    if (this.isAwake) this.fight();
    else this.sinkAway();
    this.dolphin.rules();
    this.place();
    this.darken();
  }

  /** Something large comes between him and the light. Then his eyes get used to it. */
  private darken(): void {
    const { things, cameras } = this.play;
    const isComing = this.hits === 0 && !this.isInPicture;
    const depth = isComing ? 255 : this.isAwake ? 40 : 0;
    const [x, y] = cornerOf(cameras.PP);
    for (const shadow of things.OMBRA) {
      shadow.set({ x, y, opacity: approach(shadow.opacity, depth, 3) });
    }
  }

  private place(): void {
    const [x, y] = this.centre;
    this.figure.set({ x: x - HEAD_CORNER[0], y: y - HEAD_CORNER[1] });
    this.arms.place([x, y]);
    if (!this.isAwake) return;
    const { name } = this.phase;
    this.figure.animation = name === 'flees' || name === 'reels' ? 1 : 0;
    this.arms.show(name === 'coils' ? COIL : this.isOpen ? SPREAD : FENCE);
  }

  private fight(): void {
    const { play, phase, now } = this;
    const { name, time } = phase;
    this.move();
    this.holdCrystal();
    // He keeps his eyes on it, unless he swims away.
    if (this.isInPicture) play.DIREZIONE = RIGHT;
    if (name === 'drifts') this.chooseAttack();
    else if (name === 'aims' && time >= WARNING) this.open();
    else if (name === 'is open') this.spitOn(time);
    else if (name === 'coils' && time >= WARNING) this.bite();
    else if (name === 'reels' && time >= REELS) this.calmDown();
    else if (name === 'flees' && time >= FLEES) this.begin('returns');
    else if (name === 'returns' && this.centre[0] <= HOME) this.begin('drifts');
    if (now < this.slowUntil) play.avatar.body.maxSpeed /= 2;
    this.hint();
    this.ink.rules();
    this.sting();
    this.waveRules();
  }

  private move(): void {
    const { play, phase } = this;
    const [x, y] = this.centre;
    const flees = phase.name === 'flees';
    const isAway = flees || phase.name === 'returns';
    const level = play.avatar.y + BELOW + (isAway ? this.round.from : 0);
    const goal = clamp(level, ARENA.top + 150, ARENA.bottom - 160);
    const wasOutside = !this.isInPicture;
    const nextX = flees ? approach(x, HIDES_AT, 4) : approach(x, HOME, 2.5);
    this.centre = [nextX, approach(y, goal, FOLLOW_SPEED)];
    // From outside the picture it does not shoot.
    if (wasOutside && this.isInPicture) this.nextShot = this.now + WARNING + 1 + this.round.hides;
  }

  /** What he has just found belongs to somebody. */
  private holdCrystal(): void {
    const { crystal, centre } = this;
    crystal.x += (centre[0] + HOLDS_AT[0] - crystal.x) * SNATCHES;
    crystal.y += (centre[1] + HOLDS_AT[1] - crystal.y) * SNATCHES;
  }

  /** He has seen what is in the way, and later who could help. What he knows already needs no words. */
  private hint(): void {
    const { play, hits } = this;
    if (play.VARCOMMENTO === 1) return;
    const knowsArms = hits > 0 || hasSaid(play, LINES.armsGlow);
    if (!knowsArms && !this.isOpen && this.isInPicture) this.tell(LINES.armsFence);
    if (knowsArms && this.dolphin.waits) this.tell(LINES.dolphinReady);
  }

  private chooseAttack(): void {
    const away = distance(this.centre, this.play.avatar.middle);
    if (this.now >= this.nextShot - WARNING) this.aim();
    else if (away < COILS_WITHIN && this.now >= this.nextBite) this.begin('coils');
  }

  private aim(): void {
    const { play, hits } = this;
    this.begin('aims');
    this.answers = 0;
    if (play.line && BEFORE.includes(play.line) && isRead(play)) this.takeBack(play.line);
    // Later it would not be true any more.
    if (hits === 0 && play.isFree && play.VARCOMMENTO === 0) this.tell(LINES.armsGlow);
  }

  private open(): void {
    this.begin('is open');
    this.spits = 0;
    this.spitOn(0);
  }

  /** Towards the end nobody can be sure how often it spits before it closes its arms. */
  private spitOn(time: number): void {
    if (this.spits < this.round.spits && time >= this.spits * SPITS_EVERY) {
      this.spits++;
      this.spit();
    }
    if (time >= OPEN + (this.spits - 1) * SPITS_EVERY) this.close();
  }

  private close(): void {
    this.begin('drifts');
    this.takeBack(...NOW);
  }

  private spit(): void {
    this.nextShot = this.now + 4.6 - 0.3 * this.hits;
    this.ink.spit([this.centre[0] - 100, this.centre[1]], this.hits);
  }

  private bite(): void {
    const { play } = this;
    this.begin('drifts');
    this.nextBite = this.now + BITE_PAUSE[0] - BITE_PAUSE[1] * this.hits;
    if (distance(this.centre, play.avatar.middle) > BITES_WITHIN) return;
    play.sound.play('0BITE.mp3');
    if (hurtPlayer(play)) this.slowUntil = this.now + SLOW;
  }

  private calmDown(): void {
    this.close();
    this.nextShot = Math.max(this.nextShot, this.now + WARNING + 1);
  }

  /** A wave bursts ink, breaks on the fence of arms, or hits the head. */
  private waveRules(): void {
    const { WAVEGUN2 } = this.play.things;
    for (const wave of WAVEGUN2) {
      const away = distance(this.centre, wave.middle);
      if (this.ink.burst(wave.middle, 80)) WAVEGUN2.delete(wave);
      else if (this.isOpen && away < STRUCK_WITHIN) {
        this.takeHit();
        return;
      } else if (!this.isOpen && away <= FENCE_REACH) {
        this.resist(wave);
        WAVEGUN2.delete(wave);
      }
    }
  }

  /** Its arms are a fence, and it spits through the gaps. The first time he learns what would help. */
  private resist({ middle }: Thing): void {
    const { play, now } = this;
    showSpark(play, middle);
    leaveBubbles(play, 'BOLLICINE2', middle, 40, 8);
    this.tell(LINES.armsShut);
    // At first he may try out what helps.
    const isPatient = this.hits === 0 || this.answers === ANSWERS || now < this.answersFrom;
    if (isPatient || this.phase.name !== 'drifts') return;
    this.answers++;
    this.answersFrom = now + ANSWERS_EVERY;
    this.spit();
    this.nextShot = now + WARNING + SULKS;
  }

  private takeHit(): void {
    const { play } = this;
    play.sound.play('0POLIPOHIT3.mp3');
    play.things.WAVEGUN2.delete();
    this.begin('flees');
    this.arms.loseOne();
    this.takeBack(...NOW, LINES.oneArmLess);
    if (this.losesLastHeart(++this.hits, HITS)) this.lose();
    else if (this.hits === 1) this.tell(LINES.oneArmLess);
    else if (this.hits === HITS - 1) this.tell(LINES.lastArm);
  }

  private lose(): void {
    const { play } = this;
    this.figure.startAnimation(2);
    this.ink.clear();
    play.things.SEASTAR.delete();
    this.spillButtons();
    strikePose(play, 'cheers');
    endChapter(play);
    play.lastWords = [
      LINES.octopusBeaten,
      LINES.buttons,
      () => travel(play, 'MEDUSACITY', 400, { facing: LEFT }),
      LINES.shares,
      () => {
        play.sound.play('0PARROT.mp3');
        talk(play, 'parrot', LINES.newSentence);
      },
    ];
  }

  /** What it has kept beneath it all these years. */
  private spillButtons(): void {
    const { play } = this;
    const { random } = play.game;
    const [x, y] = this.centre;
    for (let i = 0; i < BUTTONS; i++) {
      const place = { x: x - random.between(0, 900), y: y - random.between(150, 900), z: 9 };
      play.things.BOTTONE.create({ ...place, scale: random.between(...SIZES) });
    }
  }

  /** Slowly at first: this is worth a look. */
  private sinkAway(): void {
    this.crystal.y = Math.min(this.crystal.y + TREASURE_SINKS * STEP, ARENA.bottom - this.crystal.height);
    for (const button of this.play.things.BOTTONE) {
      // The larger, the nearer.
      const bed = ARENA.bottom + SAND * (button.scale - SIZES[0]);
      if (button.y < bed) button.y += TREASURE_SINKS * button.scale * STEP;
      else button.set({ frame: 0, height: LIES });
    }
    const speed = 5 * Math.min(1, this.phase.time / SINKS_AFTER);
    this.centre = [this.centre[0] + speed, this.centre[1] + speed / 3];
  }

  private sting(): void {
    const { play } = this;
    const { middle } = play.avatar;
    const meetsHead = distance(this.centre, middle) < 100;
    const meetsStar = [...play.things.SEASTAR].some((star) => distance(star.middle, middle) < 100);
    if (meetsHead || meetsStar || this.arms.sting(middle)) hurtPlayer(play);
  }

  /** The dolphin has rammed it: for a while it does not know what its arms are for. */
  reel(): void {
    const { play } = this;
    if (!this.isAwake) return;
    this.begin('reels');
    this.centre[0] += RAMMED_BACK;
    play.sound.play('0BITE.mp3');
    leaveBubbles(play, 'BOLLICINE2', this.centre, 120, 14);
    // Later it would not be true any more.
    closeBox(play);
    this.tell(LINES.armsReel);
  }
}

const dolphinOf = ({ foes }: Chapter6): DolphinHelp | undefined =>
  foes.find((foe) => foe instanceof Octopus)?.dolphin;

export const playFife = (play: Chapter6): void => dolphinOf(play)?.call();

export const isFifeHeard = (play: Chapter6): boolean => dolphinOf(play)?.hasRested !== false;
