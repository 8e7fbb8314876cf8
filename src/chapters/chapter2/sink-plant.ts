import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { Phase } from '../../framework/foes/phase.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes, weaponOf } from '../../framework/foes/swing.ts';
import { carries, loseItem, putBack } from '../../framework/interface/item-bar.ts';
import { say, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import type { Chapter2 } from './memory.ts';
import { spillSap, witheredBy } from './wounds.ts';

/** Looks of the plant. */
const SWAYS = 0;
const REARS = 1;
const LASHES = 2;
const WINCING = 3;
const COLLAPSES = 5;
const AGONY = 6;
const GRIPS = 7;
const CUT_OFF = 9;

/** Seconds until it rears, after so many slashes. */
const SWAY_TIMES = [1.4, 1.2, 0.6, 1, 0.3];
const SLASHES = SWAY_TIMES.length;
const REAR_TIME = 0.7;
/** The lash hurts at this moment; from then on the hand lies on the floor. */
const LASH_HITS = 0.2;
/** From here on it is out of breath, and soft. */
const SOFT = 0.45;
const RESTED = 1.8;
const WINCES = 0.6;
/** So near the blow reaches him, and his blade the hand that has slid back. */
const REACH_FROM = 200;
/** Where it lies; who tries from farther away means something else. */
const HAND: { at: Point; within: number } = { at: [450, 590], within: 340 };
/** Feet this high above the floor are safe; from above this height his blade does not reach the floor. */
const JUMPED = 90;
const STOOPS = 20;

/** Where he fights it: up to here, and not at the door after a while without a slash. */
const FIGHT_UP_TO = 850;
const DOOR = 230;
const PATIENCE = 3;

/** In its agony it seizes whoever comes too near from behind. */
const GRIP_AT = 810;
const GRIP_TIME = 1.2;
const PULL = 800;
const THROWN_TO = 600;
const HURL = 900;
const CUT_REACH = 250;
/** Where its sap drips at each slash. */
export const SAP = [390, 452, 420, 484, 436];
/** On the mirror, once it is cut off. */
export const SPLASH = { x: 650, y: 250, z: 2 };

export const sinkPlantIsAlive = (play: Chapter2): boolean => play.UCCISA === 0;
const isInAgony = (play: Chapter2): boolean => play.UCCISA === 1 && play.ANIMNEMICO1 !== CUT_OFF;

const holdsBlade = (play: Chapter2): boolean => weaponOf(play, play.selected) === 'blade';

/** Fights the plant in the sink: with the knife while it is alive, with the scalpel while it dies. */
export class SinkPlant {
  private readonly phase: Phase<'sways' | 'rears' | 'lashes' | 'winces'>;
  private hasSpoken = false;

  constructor(private readonly play: Chapter2) {
    this.phase = new Phase(play.roomClock, 'sways');
    play.timers.restart('fendente');
  }

  /** Whether it is a fight now. */
  get isAwake(): boolean {
    const { play } = this;
    const [x] = play.avatar.middle;
    if (play.ANIMNEMICO1 === CUT_OFF || !holdsBlade(play) || x > FIGHT_UP_TO) {
      return play.TOLSOFFOCA === 1 && carries(play, 'ITEMBISTURI');
    }
    if (x > DOOR || play.COLPISCI === 1) play.timers.restart('fendente');
    return x > DOOR || play.timers.read('fendente') < PATIENCE;
  }

  get standsAt(): number | undefined {
    return this.play.things.NEMICO1.first?.middle[0];
  }

  rules(): void {
    if (sinkPlantIsAlive(this.play)) this.fight();
    else if (isInAgony(this.play)) this.die();
  }

  private fight(): void {
    const { play, phase } = this;
    const plant = play.things.NEMICO1.first;
    if (!plant) return;
    if (!this.isAwake) {
      phase.begin('sways');
      plant.animation = SWAYS;
      return;
    }
    if (!this.hasSpoken) {
      this.hasSpoken = true;
      say(play, LINES.fight0);
    }
    if (phase.name !== 'lashes') {
      strikes(play, plant, { within: 0, isOpen: false, inVain: () => thinkOnce(play, LINES.fightTooSoon) });
    }
    if (phase.name === 'sways') {
      plant.animation = SWAYS;
      if (phase.time >= SWAY_TIMES[play.FENDENTI]) this.rear();
    } else if (phase.name === 'rears') {
      if (phase.time >= REAR_TIME) this.lash();
    } else if (phase.name === 'lashes') this.lieStretched(plant);
    else if (phase.time >= WINCES) phase.begin('sways');
  }

  private rear(): void {
    this.phase.begin('rears');
    this.play.things.NEMICO1.set({ animation: REARS });
    this.play.sound.play('0FRUSTAPIANTA.mp3', 3);
  }

  private lash(): void {
    this.phase.begin('lashes');
    this.play.things.NEMICO1.set({ animation: LASHES });
  }

  private lieStretched(plant: Thing): void {
    const { play, phase } = this;
    const isNear = play.avatar.middle[0] >= REACH_FROM;
    const height = feetAbove(play);
    const isOpen = phase.time >= SOFT && height <= STOOPS;
    // Only a hand that has met the floor must rest.
    if (phase.passes(LASH_HITS) && isNear && height <= JUMPED && hurtPlayer(play)) phase.begin('winces');
    else if (phase.time > LASH_HITS && strikes(play, plant, { ...HAND, isOpen })) {
      if (isNear) this.takeSlash(plant);
      else say(play, LINES.fightTooFar);
    } else if (phase.time >= RESTED) phase.begin('sways');
  }

  private takeSlash(plant: Thing): void {
    const { play } = this;
    spillSap(play, SAP[play.FENDENTI]);
    play.FENDENTI++;
    play.sound.playIfSilent('0MANOSQUASH.mp3', 7);
    showHearts(play, plant, SLASHES - play.FENDENTI);
    this.phase.begin('winces');
    plant.set({ animation: WINCING, tint: witheredBy(play.FENDENTI) });
    if (play.FENDENTI === 1) say(play, LINES.fight1);
    if (play.FENDENTI === 4) say(play, LINES.fight2);
    if (play.FENDENTI >= SLASHES) this.collapse();
  }

  private collapse(): void {
    const { play } = this;
    play.UCCISA = 1;
    play.ANIMNEMICO1 = AGONY;
    play.things.NEMICO1.set({ animation: COLLAPSES });
    play.things.MANOV.create({ x: 475, y: 330, z: 4 });
    play.sound.play('377216__brevolt__agony-3.wav', 3);
    loseItem(play, 'ITEMSVIZZERO');
    say(play, LINES.fight3);
  }

  /** It twitches in the sink, and is stronger than it looks. */
  private die(): void {
    const { play } = this;
    const plant = play.things.NEMICO1.first;
    if (!plant) return;
    if (play.TOLSOFFOCA === 1) plant.animation = GRIPS;
    else if (plant.animation !== COLLAPSES || plant.animationIsOver) plant.animation = AGONY;
    if (strikes(play, plant, { within: CUT_REACH, anySide: true })) this.cutOff();
    else if (play.TOLSOFFOCA === 1) this.hold();
    else if (play.avatar.middle[0] >= GRIP_AT && play.avatar.middle[0] < GRIP_AT + 60) this.seize();
  }

  private seize(): void {
    const { play } = this;
    play.TOLSOFFOCA = 1;
    play.TOLVANCOLPITO = 1;
    play.timers.restart('colpito');
    play.timers.restart('soffoca');
    play.sound.play('0HITTOLVAN.mp3', 4);
    play.avatar.body?.stop();
    strikePose(play, 'isHeld');
  }

  private hold(): void {
    const { play } = this;
    const [x] = play.avatar.middle;
    const goal = play.things.NEMICO1.first!.x + 370;
    if (play.timers.read('soffoca') < GRIP_TIME) {
      if (Math.abs(goal - x) > 15) play.avatar.body?.pushBy(goal > x ? PULL : -PULL);
      return;
    }
    // It hurls him back over the sink.
    play.DIREZIONE = RIGHT;
    if (play.pose !== 'isHurt') strikePose(play, 'isHurt');
    if (x > THROWN_TO) {
      play.avatar.body?.pushBy(-HURL);
      return;
    }
    play.TOLSOFFOCA = 0;
    say(play, LINES.plantAlive);
  }

  private cutOff(): void {
    const { play } = this;
    play.ANIMNEMICO1 = CUT_OFF;
    play.things.NEMICO1.set({ animation: CUT_OFF });
    play.things.COLPITACLORO.create({ ...SPLASH, animation: 1 });
    play.TOLSOFFOCA = 0;
    putBack(play);
    play.sound.play('377216__brevolt__agony-3.wav', 3);
    say(play, LINES.plantCut);
  }
}

/** The severed hand falls into the room and lies there. */
export function severedHandRules(play: Chapter2): void {
  const hand = play.things.MANOV.first;
  if (!hand || hand.animation === 1) return;
  hand.y = Math.min(580, hand.y + 7);
  if (hand.y === 580) hand.animation = 2;
}
