import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Thing } from '../../engine/thing.ts';
import { Phase } from '../../framework/foes/phase.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { sayOnce } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter2 } from './memory.ts';

const ARMED_FROM = 1700;
const AWAKE_FROM = 1500;
const SLASHES = 5;

const FIRST_POD = 2;
const POD_TIME = 1.8;
const ANGRY_POD_TIME = 1.5;
const SWELLS = 0.7;
const POD_SPEED = 800 * STEP;
const POD_FLOOR = 540;
const BLAST = 90;
const PODS: ThingName[] = ['BOMBAFALL1', 'BOMBAFALL2', 'BOMBAFALL3'];

const REAR_TIME = 0.8;
const SWEEP_TIME = 0.3;
const LIES_TIME = 2;
const SWEPT_FROM = 1650;
const JUMPED = 60;
/** Its moan begins while the scream still rings. */
const LAST_BREATH = 1.6;

/** Looks of the feeler. */
const CURLED = 0;
const REARS = 1;
const WITHERED = 2;
const SWEEPS = 3;

/** The dead plant breathes out once more. */
export const moan = (play: Chapter2): void => play.sound.playIfSilent('0VAG.mp3', 34);

/** The plant at the end of the restrooms: three pods from above, then its feeler along the floor. */
export class BombPlant {
  private readonly phase: Phase<'waits' | 'pods' | 'rears' | 'sweeps'>;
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
    if (!this.isAwake) {
      phase.begin('waits');
      return;
    }
    sayOnce(play, LINES.bombFight);
    if (!this.isOpen) this.feelNothing();
    if (phase.name === 'waits') {
      if (phase.time >= FIRST_POD) this.beginPods();
    } else if (phase.name === 'pods') this.growPods();
    else if (phase.name === 'rears') {
      if (phase.time >= REAR_TIME) this.sweep();
    } else this.lieOnFloor();
  }

  /** Its feeler lies on the floor. */
  private get isOpen(): boolean {
    return this.phase.name === 'sweeps' && this.phase.time >= SWEEP_TIME;
  }

  /** Leaves, stem and heart are as tough as the feeler that has curled up. */
  private feelNothing(): void {
    const { CARNVAG, CARNVAGPEN } = this.play.things;
    for (const part of [...CARNVAG, ...CARNVAGPEN]) strikes(this.play, part, { within: 0, isOpen: false });
  }

  private rattle(rattles: boolean): void {
    this.play.things.FRUTTOBOMBA.set({ animation: rattles ? 1 : 0 });
    this.play.sound.loopWhile(rattles, '0SONAGLIBOMBA.mp3', 23);
  }

  private beginPods(): void {
    this.pods = 0;
    this.phase.begin('pods');
    this.play.things.CARNVAGPEN.set({ animation: CURLED });
  }

  /** Each pod grows above the place where he stands: whoever keeps walking is safe. */
  private growPods(): void {
    const { play, phase } = this;
    const rhythm = play.BOMBAHIT >= 3 ? ANGRY_POD_TIME : POD_TIME;
    if (this.pods < PODS.length && phase.time >= this.pods * rhythm) {
      const name = PODS[this.pods++];
      play.things[name].create({ x: play.avatar.middle[0] - 40, y: 150, z: 6 });
      play.sound.play('0BACCELLO.mp3', 24);
    }
    if (phase.time < PODS.length * rhythm) return;
    phase.begin('rears');
    play.things.CARNVAGPEN.set({ animation: REARS });
    play.sound.play('0FRUSTAPIANTA.mp3', 3);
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
    const { play } = this;
    this.phase.begin('sweeps');
    play.things.CARNVAGPEN.set({ animation: SWEEPS });
  }

  /** It sweeps once, then lies there for a moment: the opening. */
  private lieOnFloor(): void {
    const { play, phase } = this;
    const [x] = play.avatar.middle;
    const isHigh = feetAbove(play) > JUMPED;
    if (!this.isOpen) {
      if (x > SWEPT_FROM && !isHigh) hurtPlayer(play);
      return;
    }
    const feeler = play.things.CARNVAGPEN.first;
    // Wherever it is awake, the blade reaches the tip.
    if (feeler && play.DIREZIONE === RIGHT && strikes(play, feeler, { within: 500 })) this.takeSlash();
    else if (phase.time >= SWEEP_TIME + LIES_TIME) this.beginPods();
  }

  private takeSlash(): void {
    const { play } = this;
    play.BOMBAHIT++;
    play.sound.playIfSilent('0MANOSQUASH.mp3', 7);
    showHearts(play, play.things.CARNVAGPEN.first!, SLASHES - play.BOMBAHIT);
    if (play.BOMBAHIT < SLASHES) {
      this.beginPods();
      return;
    }
    play.UCCISABOMBA = 1;
    play.UCCISACARNVAG = 1;
    for (const name of PODS) play.things[name].delete();
    play.things.CARNVAGPEN.set({ animation: WITHERED });
    play.things.CARNVAG.set({ animation: 1 });
    play.sound.play('377216__brevolt__agony-3.wav', 3);
    after(play, LAST_BREATH, () => moan(play));
  }
}
