import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import { clamp, type Point } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { Leap, throwBack } from '../../framework/foes/moves.ts';
import { showVainBlow } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { think } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { after } from '../../framework/story/moments.ts';
import { closeIn, placeBefore, shedBones } from './common.ts';
import { type Chapter4, kingIsDead } from './memory.ts';

const HITS = 6;
/** Where the top of his picture is while he stands. */
const FLOOR = 120;
const HOP = { height: 50, seconds: 0.6 };
/** How far his sword reaches, and Tolvan's. */
const REACH = 270;
const STRUCK_WITHIN = 250;
/** From his head to his belt a blow from the air meets him. */
const TALL = [230, 490] as const;

/** Seconds for which he holds his sword up. */
const WARNING = 0.8;
/** Seconds between two attacks: at first, and once he has felt half of the blows. */
const PAUSE = [1.5, 1] as const;

/** He leaps to Tolvan, and comes down before him. */
const LEAP = { gathers: 0.8, height: 170, seconds: 1, lands: 215, stuck: 2.2 };

const LOOKS = {
  strikes: 1,
  staggers: 2,
  struck: 4,
  fallen: 5,
  walks: 7,
  lifts: 8,
  rises: 9,
  gathers: 10,
  leaps: 11,
  stuck: 12,
  dies: 6,
};
/** The last blow throws him back before his throne. */
const THRONE = 1190;

/** The skeleton king: too tall to be struck from the ground. */
export class King extends Foe<Chapter4, keyof typeof LOOKS> {
  private lastStrike = Number.NEGATIVE_INFINITY;
  private leap?: Leap;
  /** He leaps and strikes by turns. */
  private leapsNext = true;

  constructor(play: Chapter4) {
    super(play, 'SKELBOSS', 'rises', LOOKS);
    play.things.SKELBOSS.create({ x: 1040, y: FLOOR, z: 5, animation: LOOKS.rises });
  }

  get isAwake(): boolean {
    return !kingIsDead(this.play);
  }

  rules(): void {
    const { play, phase, figure } = this;
    const { name, time } = phase;
    if (name === 'dies') {
      this.leap?.fly(time);
      return;
    }
    if (name === 'rises' && time >= 1.5) this.begin('walks');
    else if (name === 'walks') this.walk();
    else if (name === 'lifts' && time >= WARNING) {
      if (Math.abs(this.gap) < REACH) this.strike();
      else this.begin('walks');
    } else if (name === 'strikes') this.swing(time);
    else if (name === 'gathers' && time >= LEAP.gathers) this.takeOff();
    else if (name === 'leaps' && this.leap?.fly(time)) this.land();
    else if (name === 'stuck' && time >= LEAP.stuck) this.getUp();
    else if (name === 'staggers') {
      throwBack(play, figure, 260);
      if (time >= 0.5) this.strike();
    } else if (name === 'struck') {
      throwBack(play, figure, 180);
      this.hop(time);
      if (time >= 1.6) this.fallOver();
    } else if (name === 'fallen' && time >= 1.2) this.getUp();
    this.meetBlow();
  }

  /** The blow lifts him off his feet. */
  private hop(time: number): void {
    const share = Math.min(1, time / HOP.seconds);
    this.figure.y = FLOOR - HOP.height * 4 * share * (1 - share);
  }

  private walk(): void {
    const { play, figure } = this;
    closeIn(play, figure, { speed: 150, distance: 235, walks: 7, waits: 0 });
    const pause = PAUSE[play.SKELBOSSHIT < HITS / 2 ? 0 : 1];
    if (play.roomClock.seconds - this.lastStrike < pause) return;
    if (this.leapsNext) this.gather();
    else if (Math.abs(this.gap) < REACH) {
      this.leapsNext = true;
      this.begin('lifts');
    }
  }

  private gather(): void {
    this.leapsNext = false;
    this.begin('gathers');
    this.play.sound.play('0BOSSGODE.mp3');
    this.tell(LINES.kingLeaps);
  }

  private takeOff(): void {
    const { figure, play } = this;
    this.begin('leaps');
    this.leap = new Leap(figure, placeBefore(play, figure, LEAP.lands), LEAP.height, LEAP.seconds);
  }

  /** His sword sticks in the floor, and he has to pull. */
  private land(): void {
    this.play.sound.play('0SKELBOSSFALL.mp3');
    this.begin('stuck');
  }

  private strike(): void {
    this.begin('strikes');
    this.figure.z = 7;
    this.lastStrike = this.play.roomClock.seconds + 0.8;
    this.play.sound.play('0LASERGUN.mp3');
    this.play.sound.play('0BOSSGODE.mp3');
  }

  /** Who is in the air, out of reach, or parries with a sword, is safe. */
  private swing(time: number): void {
    const { play } = this;
    const parries = play.pose === 'sword';
    const isOnGround = play.avatar.body.onFloor && !parries;
    const isMet = time > 0.25 && time < 0.6 && isOnGround && Math.abs(this.gap) < REACH;
    if (isMet && hurtPlayer(play)) play.sound.play('0BOSSGODE.mp3');
    if (time >= 0.8) this.begin('walks');
  }

  private meetBlow(): void {
    const { play, phase, figure } = this;
    const height = clamp(play.avatar.middle[1], ...TALL);
    const place = { within: STRUCK_WITHIN, at: [figure.middle[0], height] satisfies Point };
    const isOpen = ['walks', 'lifts', 'stuck'].includes(phase.name);
    if (!strikes(play, figure, { ...place, isOpen })) return;
    if (play.avatar.body.onFloor) {
      showVainBlow(play, figure);
      this.tell(LINES.tooLow);
    } else if (phase.name === 'walks') {
      showVainBlow(play, figure);
      this.tell(LINES.kingParries);
      this.begin('staggers');
    } else this.takeBlow();
  }

  private takeBlow(): void {
    const { play, figure } = this;
    this.forgetHints();
    shedBones(play, figure);
    play.sound.play('0BOSSSOFFRE.mp3');
    if (!this.losesLastHeart(++play.SKELBOSSHIT, HITS)) {
      this.begin('struck');
      return;
    }
    play.SKELBOSSMORTO = 1;
    this.begin('dies');
    this.leap = new Leap(figure, THRONE, LEAP.height, LEAP.seconds);
    figure.mirrored = false;
    play.sound.play('0BOSSMORTO.mp3');
    after(play, 2, () => think(play, LINES.throneEmpty));
  }

  /** He needs a moment before he lifts his sword again. */
  private getUp(): void {
    this.lastStrike = this.play.roomClock.seconds;
    this.begin('walks');
  }

  private fallOver(): void {
    this.begin('fallen');
    this.play.sound.play('0SKELBOSSFALL.mp3');
    this.play.game.device.vibration = 1000;
  }
}
