import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { say, think } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom, feetAbove } from '../../framework/rooms/room-facts.ts';
import { at } from '../../framework/story/facts.ts';
import { after } from '../../framework/story/moments.ts';
import { bombPlantIsDead, type Chapter2 } from './memory.ts';
import { driedSap, spillSap, witheredBy } from './wounds.ts';

const ARMED_FROM = 1700;
const AWAKE_FROM = 1500;
/**
 * Its rounds, one for each slash that it stands: pods above the place where he stands, or one on each side of him,
 * and seconds between them. Each round ends with a lash along the floor, after which it lies there.
 */
const ROUNDS: { pods: ('one' | 'pair')[]; rhythm: number }[] = [
  { pods: ['one', 'one', 'one'], rhythm: 1.8 },
  { pods: ['pair', 'one'], rhythm: 1.8 },
  { pods: ['one', 'one', 'pair', 'one', 'one'], rhythm: 1.6 },
  { pods: ['one', 'pair', 'one'], rhythm: 1.5 },
  { pods: ['pair', 'one', 'one', 'pair', 'one', 'one'], rhythm: 1.4 },
];
const SLASHES = ROUNDS.length;
/** Whoever has missed the moment waits for so many pods only. */
const SHORT_ROUND = 2;

/** Seconds until it begins, and until it goes on with somebody who has been away. */
const FIRST_ATTACK = 2;
const GOES_ON = 1;
const SWELLS = 0.7;
const POD_SPEED = 800 * STEP;
const POD_FLOOR = 540;
const BLAST = 90;
/** Between him and each pod of a pair: whoever stands still is safe. */
const BESIDE = 150;
const PODS = ['BOMBAFALL1', 'BOMBAFALL2', 'BOMBAFALL3'] as const satisfies ThingName[];

const REAR_TIME = 0.8;
const SWEEP_TIME = 0.3;
const LIES_TIME = 2;
const CURLS_UP = 0.4;
const WINCES = 0.7;
const SWEPT_FROM = 1650;
const JUMPED = 60;
/** At each slash it loses some of its air. */
const SHRINKS = 0.035;
/** Where its sap drips. */
const SAP = [1672, 1745, 1706, 1790, 1650];
/** The room feels it as it sinks down: px, and seconds. */
const FALL = { shake: 5, seconds: 0.7 };
/** Its moan begins while the scream still rings. */
const LAST_BREATH = 1.6;
/** Then the lock beside it springs open. */
const UNLOCKS = 2.6;

/** What the feeler does, and how that looks. On the floor it lies as it has landed. */
const LOOKS = { waits: 0, rears: 1, 'is dead': 2, sweeps: 3, winces: 4 };

/** The bulb without its air. */
const HUSK = 2;

/** He has come so close that the fuse above him burns. */
const isClose = (play: Chapter2): boolean => !bombPlantIsDead(play) && play.avatar.middle[0] >= ARMED_FROM;

export const bombPlantThings = [
  at<Chapter2>('FRUTTOBOMBA', 1610, 170, { z: 4 }),
  at<Chapter2>('CARNVAG', 2080, 230, {
    z: 3,
    starts: (play) => ({ animation: bombPlantIsDead(play) ? HUSK : 0 }),
    look: (play) => ({ scale: bombPlantIsDead(play) ? 1 : 1 - play.BOMBAHIT * SHRINKS }),
  }),
  at<Chapter2>('OSTACOLO', 2080, -500, { width: 360, height: 1130 }),
  at<Chapter2>('CARNVAGPEN', 1700, 470, {
    z: 4,
    look: (play) => ({ tint: witheredBy(bombPlantIsDead(play) ? 0 : play.BOMBAHIT) }),
  }),
  ...driedSap(SAP, (play) => play.BOMBAHIT),
];

/** The dead plant breathes out once more. */
export const moan = (play: Chapter2): void => play.sound.playIfSilent('0VAG.mp3');

/** The plant at the end of the restrooms: pods from above, a feeler along the floor. */
export class BombPlant extends Foe<Chapter2, keyof typeof LOOKS | 'lies'> {
  /** How far this round has come. */
  private next = 0;
  private pause = FIRST_ATTACK;
  private pods = 0;

  constructor(play: Chapter2) {
    super(play, 'CARNVAGPEN', bombPlantIsDead(play) ? 'is dead' : 'waits', LOOKS);
  }

  /** Once armed it is awake whenever he is near. */
  get isAwake(): boolean {
    const { play } = this;
    return play.ATTIVABOSSBOMBA === 1 && !bombPlantIsDead(play) && play.avatar.middle[0] > AWAKE_FROM;
  }

  rules(): void {
    const { play } = this;
    if (isClose(play)) play.ATTIVABOSSBOMBA = 1;
    // The fruit above him is only a warning: it burns out as the first pod hangs.
    const burns = isClose(play) && this.pods === 0;
    play.things.FRUTTOBOMBA.set({ animation: burns ? 1 : 0 });
    play.sound.loopWhile(burns, '0SONAGLIBOMBA.mp3');
    for (const name of PODS) for (const pod of play.things[name]) this.dropPod(name, pod);
    if (this.isAwake) this.fight();
    else if (!bombPlantIsDead(play)) this.wait(this.pods === 0 ? FIRST_ATTACK : GOES_ON);
  }

  private fight(): void {
    const { phase } = this;
    this.tell(LINES.bombFight);
    if (phase.name !== 'lies') this.feelNothing();
    if (phase.name === 'waits' && phase.time >= this.pause) this.attack();
    else if (phase.name === 'rears' && phase.time >= REAR_TIME) this.begin('sweeps');
    else if (phase.name === 'sweeps') this.sweep();
    else if (phase.name === 'lies') this.lieOnFloor();
    else if (phase.name === 'winces' && phase.time >= WINCES) this.wait(CURLS_UP);
  }

  private get round() {
    return ROUNDS[this.play.BOMBAHIT];
  }

  private wait(seconds: number): void {
    if (this.phase.name !== 'waits') this.begin('waits');
    this.phase.begin('waits');
    this.pause = seconds;
  }

  /** Leaves, stem and heart are as tough as the feeler that has curled up. */
  private feelNothing(): void {
    const { play } = this;
    const inVain = () => this.tell(LINES.bombTooSoon);
    for (const part of [...play.things.CARNVAG, this.figure]) {
      strikes(play, part, { within: 0, isOpen: false, inVain });
    }
  }

  private attack(): void {
    const { play } = this;
    const [x] = play.avatar.middle;
    const pods = this.round.pods[this.next++];
    if (!pods) {
      this.begin('rears');
      play.sound.play('0FRUSTAPIANTA.mp3');
      return;
    }
    for (const place of pods === 'pair' ? [x - BESIDE, x + BESIDE] : [x]) {
      play.things[PODS[this.pods++ % PODS.length]].create({ x: place - 40, y: 150, z: 6 });
    }
    play.sound.play('0BACCELLO.mp3');
    this.wait(this.round.rhythm);
  }

  private dropPod(name: ThingName, pod: Thing): void {
    const { play } = this;
    if (pod.animation === 0 && pod.animationTime >= SWELLS) pod.animation = 1;
    else if (pod.animation === 1) {
      pod.y += POD_SPEED;
      if (pod.y < POD_FLOOR) return;
      pod.animation = 2;
      if (awayFrom(play, pod) < BLAST) hurtPlayer(play);
    } else if (pod.animation === 2 && pod.animationIsOver) play.things[name].delete(pod);
  }

  private sweep(): void {
    const { play, phase } = this;
    if (play.avatar.middle[0] > SWEPT_FROM && feetAbove(play) <= JUMPED) hurtPlayer(play);
    if (phase.time >= SWEEP_TIME) this.begin('lies');
  }

  private lieOnFloor(): void {
    const { play, phase, figure } = this;
    // It lies before him and behind him.
    if (feetAbove(play) <= JUMPED && strikes(play, figure, { within: 0, anySide: true })) this.takeSlash();
    else if (phase.time >= LIES_TIME) {
      this.next = this.round.pods.length - SHORT_ROUND;
      this.wait(CURLS_UP);
    }
  }

  private takeSlash(): void {
    const { play } = this;
    spillSap(play, SAP[play.BOMBAHIT]);
    play.BOMBAHIT++;
    this.forgetHints();
    play.sound.playIfSilent('0MANOSQUASH.mp3');
    this.next = 0;
    if (this.losesLastHeart(play.BOMBAHIT, SLASHES)) this.die();
    else this.begin('winces');
  }

  private die(): void {
    const { play } = this;
    play.UCCISABOMBA = 1;
    play.UCCISACARNVAG = 1;
    this.begin('is dead');
    for (const name of PODS) play.things[name].delete();
    play.things.CARNVAG.set({ animation: 1 });
    play.sound.play('377216__brevolt__agony-3.wav');
    loseItem(play, 'ITEMBISTURI');
    say(play, LINES.bombDead);
    play.shake = FALL.shake;
    after(play, FALL.seconds, () => (play.shake = 0));
    after(play, LAST_BREATH, () => moan(play));
    after(play, UNLOCKS, () => {
      play.sound.play('0LUCCHETTO.mp3', { channel: 'hands' });
      if (play.ANIMDOCCE === 0) think(play, LINES.bombGuarded);
    });
  }
}
