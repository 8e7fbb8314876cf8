import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { Phase } from '../../framework/foes/phase.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { say, think, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter2 } from './memory.ts';
import { spillSap, witheredBy } from './wounds.ts';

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
export const FEELER_SAP = [1672, 1745, 1706, 1790, 1650];
/** The room feels it as it sinks down: px, and seconds. */
const FALL = { shake: 5, seconds: 0.7 };
/** Its moan begins while the scream still rings. */
const LAST_BREATH = 1.6;
/** Then the lock beside it springs open. */
const UNLOCKS = 2.6;

/** Looks of the feeler. */
const CURLED = 0;
const REARS = 1;
const WITHERED = 2;
const SWEEPS = 3;
const WINCING = 4;

/** What the slashes have left of it. */
export const bulbLook = ({ BOMBAHIT, UCCISABOMBA }: Chapter2) =>
  UCCISABOMBA === 1 ? { animation: 2, scale: 1 } : { scale: 1 - BOMBAHIT * SHRINKS };
export const feelerLook = ({ BOMBAHIT, UCCISABOMBA }: Chapter2) =>
  UCCISABOMBA === 1 ? { animation: WITHERED, tint: '#ffffff' } : { tint: witheredBy(BOMBAHIT) };

/** The dead plant breathes out once more. */
export const moan = (play: Chapter2): void => play.sound.playIfSilent('0VAG.mp3', 34);

/** The plant at the end of the restrooms: pods from above, a feeler along the floor. */
export class BombPlant {
  private readonly phase: Phase<'waits' | 'rears' | 'sweeps' | 'lies' | 'winces'>;
  /** How far this round has come. */
  private next = 0;
  private pause = FIRST_ATTACK;
  private pods = 0;

  constructor(private readonly play: Chapter2) {
    this.phase = new Phase(play.roomClock, 'waits');
  }

  /** Once armed it is awake whenever he is near. */
  get isAwake(): boolean {
    const { play } = this;
    return play.ATTIVABOSSBOMBA === 1 && play.UCCISABOMBA === 0 && play.avatar.middle[0] > AWAKE_FROM;
  }

  rules(): void {
    const { play, phase } = this;
    const [x] = play.avatar.middle;
    if (play.UCCISABOMBA === 0 && x >= ARMED_FROM) play.ATTIVABOSSBOMBA = 1;
    this.rattle(x >= ARMED_FROM && play.UCCISABOMBA === 0);
    this.dropPods();
    const [feeler] = play.things.CARNVAGPEN;
    if (!feeler || play.UCCISABOMBA === 1) return;
    if (!this.isAwake) {
      if (phase.name !== 'waits') feeler.animation = CURLED;
      this.wait(this.pods === 0 ? FIRST_ATTACK : GOES_ON);
      return;
    }
    thinkOnce(play, LINES.bombFight);
    if (phase.name !== 'lies') this.feelNothing();
    if (phase.name === 'waits') {
      if (phase.time >= this.pause) this.attack(feeler);
    } else if (phase.name === 'rears') {
      if (phase.time >= REAR_TIME) this.begin('sweeps', feeler, SWEEPS);
    } else if (phase.name === 'sweeps') this.sweep();
    else if (phase.name === 'lies') this.lieOnFloor(feeler);
    else if (phase.time >= WINCES) this.curlUp(feeler);
  }

  private begin(what: typeof this.phase.name, feeler: Thing, look: number): void {
    this.phase.begin(what);
    feeler.animation = look;
  }

  private get round() {
    return ROUNDS[this.play.BOMBAHIT];
  }

  private wait(seconds: number): void {
    this.phase.begin('waits');
    this.pause = seconds;
  }

  private curlUp(feeler: Thing): void {
    feeler.animation = CURLED;
    this.wait(CURLS_UP);
  }

  /** Leaves, stem and heart are as tough as the feeler that has curled up. */
  private feelNothing(): void {
    const { play } = this;
    const inVain = () => thinkOnce(play, LINES.bombTooSoon);
    for (const part of [...play.things.CARNVAG, ...play.things.CARNVAGPEN]) {
      strikes(play, part, { within: 0, isOpen: false, inVain });
    }
  }

  private rattle(rattles: boolean): void {
    this.play.things.FRUTTOBOMBA.set({ animation: rattles ? 1 : 0 });
    this.play.sound.loopWhile(rattles, '0SONAGLIBOMBA.mp3', 23);
  }

  private attack(feeler: Thing): void {
    const { play } = this;
    const [x] = play.avatar.middle;
    const pods = this.round.pods[this.next++];
    if (!pods) {
      this.begin('rears', feeler, REARS);
      play.sound.play('0FRUSTAPIANTA.mp3', 3);
      return;
    }
    for (const place of pods === 'pair' ? [x - BESIDE, x + BESIDE] : [x]) this.growPod(place);
    play.sound.play('0BACCELLO.mp3', 24);
    this.wait(this.round.rhythm);
  }

  private growPod(x: number): void {
    const name = PODS[this.pods++ % PODS.length];
    this.play.things[name].create({ x: x - 40, y: 150, z: 6 });
  }

  private dropPods(): void {
    for (const name of PODS) for (const pod of this.play.things[name]) this.dropPod(name, pod);
  }

  private dropPod(name: ThingName, pod: Thing): void {
    const { play } = this;
    if (pod.animation === 0 && pod.animationTime >= SWELLS) pod.animation = 1;
    else if (pod.animation === 1) {
      pod.y += POD_SPEED;
      if (pod.y < POD_FLOOR) return;
      pod.animation = 2;
      if (Math.abs(pod.middle[0] - play.avatar.middle[0]) < BLAST) hurtPlayer(play);
    } else if (pod.animation === 2 && pod.animationIsOver) play.things[name].delete(pod);
  }

  private sweep(): void {
    const { play, phase } = this;
    if (play.avatar.middle[0] > SWEPT_FROM && feetAbove(play) <= JUMPED) hurtPlayer(play);
    if (phase.time >= SWEEP_TIME) phase.begin('lies');
  }

  private lieOnFloor(feeler: Thing): void {
    const { play, phase } = this;
    // It lies before him and behind him.
    if (feetAbove(play) <= JUMPED && strikes(play, feeler, { within: 0, anySide: true })) {
      this.takeSlash(feeler);
    } else if (phase.time >= LIES_TIME) {
      this.next = this.round.pods.length - SHORT_ROUND;
      this.curlUp(feeler);
    }
  }

  private takeSlash(feeler: Thing): void {
    const { play } = this;
    spillSap(play, FEELER_SAP[play.BOMBAHIT]);
    play.BOMBAHIT++;
    play.sound.playIfSilent('0MANOSQUASH.mp3', 7);
    showHearts(play, feeler, SLASHES - play.BOMBAHIT);
    if (play.BOMBAHIT >= SLASHES) this.die(feeler);
    else {
      this.next = 0;
      this.begin('winces', feeler, WINCING);
      feeler.set(feelerLook(play));
      play.things.CARNVAG.set(bulbLook(play));
    }
  }

  private die(feeler: Thing): void {
    const { play } = this;
    play.UCCISABOMBA = 1;
    play.UCCISACARNVAG = 1;
    for (const name of PODS) play.things[name].delete();
    feeler.set(feelerLook(play));
    play.things.CARNVAG.set({ animation: 1 });
    play.sound.play('377216__brevolt__agony-3.wav', 3);
    loseItem(play, 'ITEMBISTURI');
    say(play, LINES.bombDead);
    play.shake = FALL.shake;
    after(play, FALL.seconds, () => (play.shake = 0));
    after(play, LAST_BREATH, () => moan(play));
    after(play, UNLOCKS, () => {
      play.sound.play('0LUCCHETTO.mp3', 5);
      think(play, LINES.bombGuarded);
    });
  }
}
