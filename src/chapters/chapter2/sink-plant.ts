import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Point } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes, weaponOf } from '../../framework/foes/swing.ts';
import { carries, loseItem, putBack } from '../../framework/interface/item-bar.ts';
import { forget, say, think } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import { at } from '../../framework/story/facts.ts';
import { type Chapter2, sinkPlantIsCut, sinkPlantLives } from './memory.ts';
import { driedSap, spillSap, witheredBy } from './wounds.ts';

/** What it does, and how that looks. */
const LOOKS = {
  sways: 0,
  rears: 1,
  lashes: 2,
  winces: 3,
  collapses: 5,
  twitches: 6,
  grips: 7,
  'is cut': 9,
};

/** Seconds until it rears, after so many slashes. */
const SWAY_TIMES = [1.4, 1.2, 0.6, 1, 0.3];
const SLASHES = SWAY_TIMES.length;
const REAR_TIME = 0.95;
/** From here on it hisses, so that the crack is heard as the hand comes down. */
const HISSES = 0.25;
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
const JUMPED = 150;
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
const SAP = [390, 452, 420, 484, 436];
/** On the mirror, once it is cut off; and the last frame of it. */
const SPLASH = { x: 650, y: 250, z: 2 };
const DRIED = 4;

export const sinkPlantThings = [
  at<Chapter2>('NEMICO1', 440, 250, {
    z: 3,
    look: (play) => ({ tint: witheredBy(sinkPlantIsCut(play) ? 0 : play.FENDENTI) }),
  }),
  ...driedSap(SAP, (play) => play.FENDENTI),
  at<Chapter2>('OSTACOLO', 500, -500, { width: 240, height: 1130, when: sinkPlantLives }),
  at<Chapter2>('MANOV', 475, 580, {
    z: 4,
    starts: (play) => !sinkPlantLives(play) && { animation: play.MANOPRESA === 1 ? 1 : 2 },
  }),
  at<Chapter2>('COLPITACLORO', SPLASH.x, SPLASH.y, {
    z: SPLASH.z,
    starts: (play) => sinkPlantIsCut(play) && { animation: 1, frame: DRIED },
  }),
];

/** What he thinks of it once the knife has beaten it, also after it has thrown him back. */
export function lookAtSink(play: Chapter2): void {
  if (sinkPlantIsCut(play)) say(play, LINES.plantDead);
  else say(play, carries(play, 'ITEMBISTURI') ? LINES.scalpelHint : LINES.plantAlive);
}

const holdsBlade = (play: Chapter2): boolean => weaponOf(play, play.selected) === 'blade';

/** The plant in the sink: the knife cuts off its hand, and later the scalpel the rest. */
export class SinkPlant extends Foe<Chapter2, keyof typeof LOOKS> {
  /** The second of the room since which he stands at the door without a slash. */
  private restsSince = this.play.roomClock.seconds;

  constructor(play: Chapter2) {
    super(
      play,
      'NEMICO1',
      sinkPlantLives(play) ? 'sways' : sinkPlantIsCut(play) ? 'is cut' : 'twitches',
      LOOKS,
    );
  }

  /** It fights whoever has drawn a blade; at the door it leaves him alone after a while. */
  get isAwake(): boolean {
    const { play } = this;
    const [x] = play.avatar.middle;
    const now = play.roomClock.seconds;
    if (this.phase.name === 'grips') return carries(play, 'ITEMBISTURI');
    if (sinkPlantIsCut(play) || !holdsBlade(play) || x > FIGHT_UP_TO) return false;
    if (x > DOOR || play.COLPISCI === 1) this.restsSince = now;
    return now - this.restsSince < PATIENCE;
  }

  rules(): void {
    if (sinkPlantLives(this.play)) this.fight();
    else if (!sinkPlantIsCut(this.play)) this.die();
  }

  private fight(): void {
    const { play, phase, figure } = this;
    if (!this.isAwake) {
      if (phase.name !== 'sways') this.begin('sways');
      phase.begin('sways');
      return;
    }
    if (play.FENDENTI === 0) this.tell(LINES.fight0);
    if (phase.name === 'lashes') {
      this.lieStretched();
      return;
    }
    strikes(play, figure, { within: 0, isOpen: false, inVain: () => this.tell(LINES.fightTooSoon) });
    if (phase.name === 'sways' && phase.time >= SWAY_TIMES[play.FENDENTI]) this.begin('rears');
    else if (phase.name === 'rears' && phase.passes(HISSES)) play.sound.play('0FRUSTAPIANTA.mp3');
    else if (phase.name === 'rears' && phase.time >= REAR_TIME) this.begin('lashes');
    else if (phase.name === 'winces' && phase.time >= WINCES) this.begin('sways');
  }

  private lieStretched(): void {
    const { play, phase, figure } = this;
    const isNear = play.avatar.middle[0] >= REACH_FROM;
    const height = feetAbove(play);
    const isOpen = phase.time >= SOFT && height <= STOOPS;
    // Only a hand that has met the floor must rest.
    if (phase.passes(LASH_HITS) && isNear && height <= JUMPED && hurtPlayer(play)) phase.begin('winces');
    else if (phase.time > LASH_HITS && strikes(play, figure, { ...HAND, isOpen })) {
      if (isNear) this.takeSlash();
      else think(play, LINES.fightTooFar);
    } else if (phase.time >= RESTED) this.begin('sways');
  }

  private takeSlash(): void {
    const { play } = this;
    spillSap(play, SAP[play.FENDENTI]);
    play.FENDENTI++;
    play.sound.playIfSilent('0MANOSQUASH.mp3');
    this.begin('winces');
    this.forgetHints();
    forget(play, LINES.fightTooFar);
    if (play.FENDENTI === 1) think(play, LINES.fight1);
    if (play.FENDENTI === 4) think(play, LINES.fight2);
    if (this.losesLastHeart(play.FENDENTI, SLASHES)) this.collapse();
  }

  private collapse(): void {
    const { play } = this;
    play.UCCISA = 1;
    play.ANIMNEMICO1 = LOOKS.twitches;
    this.begin('collapses');
    play.things.MANOV.create({ x: 475, y: 330, z: 4 });
    play.sound.play('377216__brevolt__agony-3.wav');
    loseItem(play, 'ITEMSVIZZERO');
    say(play, LINES.fight3);
  }

  /** It twitches in the sink, and is stronger than it looks. */
  private die(): void {
    const { play, phase, figure } = this;
    const [x] = play.avatar.middle;
    if (strikes(play, figure, { within: CUT_REACH, anySide: true })) this.cutOff();
    else if (phase.name === 'grips') this.hold();
    else if (phase.name === 'collapses' && figure.animationIsOver) this.begin('twitches');
    else if (x >= GRIP_AT && x < GRIP_AT + 60) this.seize();
  }

  private seize(): void {
    const { play } = this;
    this.begin('grips');
    play.TOLSOFFOCA = 1;
    play.TOLVANCOLPITO = 1;
    play.timers.restart('colpito');
    play.sound.play('0HITTOLVAN.mp3');
    play.avatar.body.stop();
    strikePose(play, 'isHeld');
  }

  private letGo(): void {
    this.play.TOLSOFFOCA = 0;
    this.begin('twitches');
  }

  private hold(): void {
    const { play, phase } = this;
    const { avatar } = play;
    const [x] = avatar.middle;
    const goal = this.figure.x + 370;
    if (phase.time < GRIP_TIME) {
      if (Math.abs(goal - x) > 15) avatar.body.pushBy(goal > x ? PULL : -PULL);
      return;
    }
    // It hurls him back over the sink.
    play.DIREZIONE = RIGHT;
    if (play.pose !== 'isHurt') strikePose(play, 'isHurt');
    if (x > THROWN_TO) avatar.body.pushBy(-HURL);
    else {
      this.letGo();
      lookAtSink(play);
    }
  }

  private cutOff(): void {
    const { play } = this;
    this.letGo();
    this.begin('is cut');
    play.ANIMNEMICO1 = LOOKS['is cut'];
    // It stays cut, also after a defeat.
    play.hasProgressed = true;
    play.things.COLPITACLORO.create({ ...SPLASH, animation: 1 });
    putBack(play);
    play.sound.play('377216__brevolt__agony-3.wav');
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
