import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Line } from '../../content/line.ts';
import { clamp, distance } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { Leap, slide, throwBack, walkTowards } from '../../framework/foes/moves.ts';
import { showVainBlow } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { think } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { after } from '../../framework/story/moments.ts';
import { closeIn, placeBefore, shedBones } from './common.ts';
import type { Chapter4 } from './memory.ts';

/** From the top of its picture, px. */
const RIBS = 200;
const SHOULDERS = 120;
const SHIELD = 170;
/** So fast a blow throws it back, px/s. */
const RECOIL = 300;

/** What skeletons share: blows to count, and a heap of bones at the end. */
abstract class Skeleton<Does extends string> extends Foe<Chapter4, Does> {
  /** Where the story remembers its end. */
  protected abstract readonly dead: 'SKELETON3MORTO' | 'SKELETON4MORTO' | 'SKELETON5MORTO' | 'SKELETON6MORTO';
  /** How many blows it stands. */
  protected abstract readonly blows: number;
  /** The look of its end. */
  protected readonly breaks: number = 3;
  protected hits = 0;
  /** The attack under way has met him. Only who strikes at nothing loses his balance. */
  protected hasMet = false;
  /** Whoever has his feet above this is out of its reach. */
  protected readonly reachesUpTo: number = RIBS;

  get isAwake(): boolean {
    return this.play[this.dead] === 0;
  }

  /** A blow has counted. If it was the last, a heap of bones is left; else this comes next. */
  protected feels(next: Does): void {
    const { play, figure, name } = this;
    this.forgetHints();
    shedBones(play, figure);
    if (!this.losesLastHeart(++this.hits, this.blows)) {
      play.sound.play('0SKELGROWL.mp3');
      this.begin(next);
      return;
    }
    play[this.dead] = 1;
    play.remains[name] = { x: figure.x, mirrored: figure.mirrored };
    play.sound.play('0SKEL1DEAD.mp3');
    figure.startAnimation(this.breaks);
  }

  /** A blow has come to nothing, and he says why. */
  protected shrugsOff(why: Line): void {
    showVainBlow(this.play, this.figure);
    this.tell(why);
  }

  protected override hurtWithin(reach: number): boolean {
    const { avatar } = this.play;
    const isMet = avatar.y + avatar.height > this.figure.y + this.reachesUpTo && super.hurtWithin(reach);
    this.hasMet ||= isMet;
    return isMet;
  }
}

/** As far as his arm reaches when he throws himself behind it. */
const LASH_REACH = 160;
/** Seconds into the blow after which his arms hang. */
const LASHED = 0.55;
/** He follows nobody into a corner: there he waits so far away that no blow reaches him. */
const BEAT = [430, 2130] as const;
const WAITS_AT = 320;

/** SKELETON4: walks up to him, draws his arm back, and lashes out. If he meets nothing, he stumbles. */
export class Lasher extends Skeleton<'rises' | 'walks' | 'draws' | 'lashes' | 'stumbles' | 'reels'> {
  protected readonly dead = 'SKELETON4MORTO';
  protected readonly blows = 3;
  protected override readonly reachesUpTo = SHOULDERS;

  constructor(play: Chapter4) {
    super(play, 'SKELETON4', 'rises', { rises: 6, walks: 0, draws: 2, lashes: 4, stumbles: 5, reels: 1 });
  }

  rules(): void {
    const { play, phase, figure } = this;
    if (!this.isAwake) return;
    const { name, time } = phase;
    if (name === 'rises' && time >= 1) this.begin('walks');
    else if (name === 'walks') {
      const [x] = play.avatar.middle;
      const isCornered = clamp(x, ...BEAT) !== x;
      closeIn(play, figure, { speed: 120, distance: isCornered ? WAITS_AT : 135, walks: 0, waits: 7 });
      if (Math.abs(this.gap) < LASH_REACH) this.begin('draws');
    } else if (name === 'draws' && time >= 0.8) this.lash();
    else if (name === 'lashes') {
      if (time > 0.2 && time < LASHED) this.hurtWithin(LASH_REACH);
      if (time >= 0.9) this.begin(this.hasMet ? 'walks' : 'stumbles');
    } else if (name === 'stumbles' && time >= 1.6) this.begin('walks');
    else if (name === 'reels') {
      if (time < 0.5) throwBack(play, figure, RECOIL);
      if (time >= 1.1) this.lash();
    }
    if (name === 'rises' || name === 'reels' || !strikes(play, figure)) return;
    const hasMissed = name === 'lashes' && time >= LASHED && !this.hasMet;
    if (hasMissed || name === 'stumbles') this.feels('reels');
    else this.shrugsOff(LINES.lasherParries);
  }

  private lash(): void {
    this.hasMet = false;
    this.begin('lashes');
  }
}

/** SKELETON6: crouches and leaps at him, then stands for a while. */
export class Leaper extends Skeleton<
  'rises' | 'waits' | 'walks' | 'crouches' | 'leaps' | 'stands' | 'slides'
> {
  protected readonly dead = 'SKELETON6MORTO';
  protected readonly blows = 3;
  private leap?: Leap;

  constructor(play: Chapter4) {
    super(play, 'SKELETON6', 'rises', {
      rises: 6,
      waits: 7,
      walks: 0,
      crouches: 1,
      leaps: 4,
      stands: 7,
      slides: 2,
    });
  }

  rules(): void {
    const { play, phase, figure } = this;
    if (!this.isAwake) return;
    const { name, time } = phase;
    if (name === 'rises' && time >= 1) this.begin('waits');
    else if (name === 'waits') {
      figure.mirrored = this.gap < 0;
      if (play.SKELETON4MORTO === 1) this.begin('walks');
    } else if (name === 'walks') {
      if (walkTowards(figure, play.avatar.middle[0], 140, 300)) this.crouch();
    } else if (name === 'crouches' && time >= 0.6) {
      this.begin('leaps');
      this.leap = new Leap(figure, placeBefore(play, figure, 80), 150, 1);
    } else if (name === 'leaps') {
      const isMet = !this.isShovelSwung && this.hurtWithin(100);
      if (isMet) play.sound.playIfSilent('0SKELGROWL.mp3');
      if (this.leap?.fly(time)) this.begin('stands');
    } else if (name === 'stands') {
      closeIn(play, figure, { speed: 90, distance: 150, walks: 0, waits: 7 });
      if (time >= 4) this.begin('walks');
    } else if (name === 'slides') {
      throwBack(play, figure, RECOIL);
      if (time >= 1) this.crouch();
    }
    if (name === 'slides' || !strikes(play, figure)) return;
    const isUp = name === 'waits' || name === 'stands' || name === 'walks';
    if (isUp && this.isShovelSwung) this.feels('slides');
    else this.shrugsOff(LINES.leaperFlies);
  }

  /** While it is up there, one can run through below. */
  protected override hurtWithin(reach: number): boolean {
    return distance(this.figure.middle, this.play.avatar.middle) < reach && super.hurtWithin(reach);
  }

  /** It minds only the shovel. */
  private get isShovelSwung(): boolean {
    return this.play.pose === 'shovel';
  }

  private crouch(): void {
    this.begin('crouches');
    this.play.sound.play('0OSSATA.mp3');
  }
}

const KICKS_WITHIN = 100;
/** Seconds for which the ball circles over his head, and then flies. */
const CIRCLES = 1;
const OUT = 0.7;
/** How far it flies, px. */
const THROW = 252;
/** How often he throws before he is out of breath: the angrier, the more often. */
const THROWS = [1, 2, 2];
/** After so many blows he has his breath again. */
const BLOWS_A_REST = 2;

/** SKELETON3, his back to the wall: a ball on a chain, hauled in after every throw. */
export class ChainSwinger extends Skeleton<'stands' | 'whirls' | 'hauls' | 'breathes' | 'kicks' | 'reels'> {
  protected readonly dead = 'SKELETON3MORTO';
  protected readonly blows = 5;
  protected override readonly breaks = 2;
  private rests = 0;
  private throws = 0;
  /** Blows that he has taken since he lost his breath. */
  private blowsAtRest = 0;

  constructor(play: Chapter4) {
    super(play, 'SKELETON3', 'stands', { stands: 0, whirls: 1, hauls: 3, breathes: 5, kicks: 6, reels: 4 });
  }

  rules(): void {
    const { play, phase, figure } = this;
    if (!this.isAwake) return;
    const { name, time } = phase;
    this.ballRules();
    if (name === 'stands' && time >= 1) this.whirl();
    else if (name === 'whirls' && time >= CIRCLES + OUT) this.haul();
    else if (name === 'hauls' && time >= 0.6) this.finishThrow();
    else if (name === 'breathes' && time >= 2.4) this.begin('stands');
    else if (name === 'reels' && time >= 0.7)
      this.begin(this.blowsAtRest < BLOWS_A_REST ? 'breathes' : 'stands');
    else if (name === 'kicks' && time >= 1) {
      this.begin('stands');
      play.sound.play('0SKELGROWL.mp3');
    }
    const hasFreeFoot = name === 'stands' || name === 'whirls';
    if (hasFreeFoot && play.avatar.body.onFloor && Math.abs(this.gap) < KICKS_WITHIN) this.kick();
    // A blow still on its way as he doubles over must not strike sparks from somebody out of breath.
    const isAlmostSpent = name === 'hauls' && time > 0.4;
    if (name === 'reels' || isAlmostSpent || !strikes(play, figure)) return;
    if (name === 'breathes') this.takeBlow();
    else this.shrugsOff(LINES.chainWhirls);
  }

  private whirl(): void {
    this.begin('whirls');
    this.play.sound.playIfSilent('0CATENATA.mp3');
  }

  /** The ball flies out along the floor for the last part of the whirl. */
  private ballRules(): void {
    const { play, phase, figure } = this;
    const { PALLASPINE, CATENA } = play.things;
    const out = phase.name === 'whirls' ? phase.time - CIRCLES : -1;
    if (out < 0 && phase.name !== 'hauls') return;
    const chain = CATENA.first ?? CATENA.create({ x: figure.x + 140, y: 410, z: 5 });
    const ball = PALLASPINE.first ?? PALLASPINE.create({ x: figure.x + 120, y: 410, z: 5 });
    const share = phase.name === 'hauls' ? Math.max(0, 1 - phase.time / 0.6) : Math.min(1, out / OUT);
    ball.set({ x: figure.x + 120 + THROW * share, animation: phase.name === 'hauls' ? 1 : 0 });
    chain.animation = phase.name === 'hauls' ? 1 : 0;
    const { avatar } = play;
    const isLow = avatar.y + avatar.height > ball.y + 40;
    if (awayFrom(play, ball) < 80 && isLow) hurtPlayer(play);
  }

  private dropChain(): void {
    this.play.things.PALLASPINE.delete();
    this.play.things.CATENA.delete();
    this.play.sound.stop('0CATENATA.mp3');
  }

  private haul(): void {
    this.begin('hauls');
    this.play.sound.stop('0CATENATA.mp3');
  }

  /** Once more, or he has to get his breath. */
  private finishThrow(): void {
    this.dropChain();
    if (++this.throws < (THROWS[this.rests] ?? THROWS.at(-1)!)) {
      this.whirl();
      return;
    }
    this.throws = 0;
    this.rests++;
    this.blowsAtRest = 0;
    this.begin('breathes');
  }

  private kick(): void {
    this.dropChain();
    this.begin('kicks');
    this.hurtWithin(KICKS_WITHIN + 20);
  }

  private takeBlow(): void {
    const { play } = this;
    this.blowsAtRest++;
    this.feels('reels');
    if (this.isAwake) return;
    after(play, 1.2, () => {
      play.sound.play('0SBLOCCOPC2.mp3');
      think(play, LINES.crownDoorFree);
    });
  }
}

const PANTS = 1.6;

/** SKELETON5: charges behind his shield. If he meets nothing, he sets it down and pants. */
export class ShieldBearer extends Skeleton<'walks' | 'lifts' | 'charges' | 'pants' | 'reels'> {
  protected readonly dead = 'SKELETON5MORTO';
  protected readonly blows = 4;
  protected override readonly reachesUpTo = SHIELD;

  constructor(play: Chapter4) {
    super(play, 'SKELETON5', 'walks', { walks: 0, lifts: 4, pants: 1, reels: 2 });
  }

  rules(): void {
    const { play, phase, figure } = this;
    if (!this.isAwake) return;
    const { name, time } = phase;
    if (!play.hasControl && name === 'walks') {
      // Nobody is attacked before he can move.
      figure.animation = 5;
      return;
    }
    if (name === 'walks') {
      closeIn(play, figure, { speed: 130, distance: 180, walks: 0, waits: 5 });
      if (Math.abs(this.gap) < 300 && time >= 1.8) this.lift();
    } else if (name === 'lifts') {
      figure.mirrored = this.gap < 0;
      if (time >= 0.7) this.phase.begin('charges');
    } else if (name === 'charges') {
      slide(play, figure, figure.mirrored ? -300 : 300);
      this.hurtWithin(80);
      if (time >= 0.8) this.begin(this.hasMet ? 'walks' : 'pants');
    } else if (name === 'pants' && time >= PANTS) this.begin('walks');
    else if (name === 'reels') {
      throwBack(play, figure, RECOIL);
      if (time >= 0.8) this.begin('walks');
    }
    if (name === 'reels' || !strikes(play, figure)) return;
    if (name === 'pants') this.feels('reels');
    else {
      play.sound.playIfSilent('0SHIELD.mp3');
      this.shrugsOff(LINES.shieldUp);
    }
  }

  private lift(): void {
    this.hasMet = false;
    this.begin('lifts');
    this.play.sound.playIfSilent('0SHIELD.mp3');
  }
}
