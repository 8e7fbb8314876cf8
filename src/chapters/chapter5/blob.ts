import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { slide } from '../../framework/foes/moves.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { forget, think, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter5 } from './memory.ts';

const BLOWS = 3;
const FLOOR = 370;
const SHADOW = 0.8;
const FALL = 0.5;
const CRAWL_SPEED = 110;
const SWELLS = 1.2;
const SWELLS_WITHIN = 400;
const CRAWLS_UP_TO = 350;
const TOUCH = 100;
/** Whoever leaps over it touches it only with his feet lower than this, from the top of its picture. */
const CROWN = 60;
/** As far as the blade is seen to reach into its mouth. */
const STRUCK_WITHIN = 285;
const SPIT_SPEED = 400;
const SPIT_REACH = 140;
const SPIT_FLIES = 1.2;
/** What has faded further than this does no harm. */
const SPIT_HURTS = 100;
/** So long it gapes and gets its breath back; only then it can be hurt. */
const GAPES = 3.4;
/** Frames of a blob that spits: its cheeks fill, and then its mouth stays open. */
const CHEEKS = 4;
const TONGUE = 2;
/** From the edge of its box to where the spit leaves its mouth. */
const MOUTH = { x: 40, y: 58 };
/** Whoever stands under it as it comes down is hurt. */
const LANDS_ON = 120;
/** Two of them do not stand in one another. */
const APART = 200;
const CRAWL = '0BLOBSHIFT.mp3';

interface BlobFacts {
  blob: ThingName;
  spit: ThingName;
  x: number;
  dead: 'BLOBMORTO' | 'BLOB2MORTO';
  puddleChannel: number;
  /** What splashes on the screen at its first, second and third blow. */
  splashes: readonly (readonly [ThingName, x: number, y: number][])[];
}

const BLOBS = {
  first: {
    blob: 'BLOB',
    spit: 'SPUTOBLOB',
    x: 900,
    dead: 'BLOBMORTO',
    puddleChannel: 5,
    splashes: [
      [['SLIMEGUI1', 200, 200]],
      [['SLIMEGUI2', 400, 100]],
      [
        ['SLIMEGUI3', 0, -400],
        ['COLATAVERDE', 0, -1120],
      ],
    ],
  },
  second: {
    blob: 'BLOB2',
    spit: 'SPUTOBLOB2',
    x: 200,
    dead: 'BLOB2MORTO',
    puddleChannel: 6,
    splashes: [
      [['SLIMEGUI4', 400, 100]],
      [['SLIMEGUI5', 600, 0]],
      [
        ['SLIMEGUI6', 0, -400],
        ['COLATAVERDE2', 0, -1120],
      ],
    ],
  },
} satisfies Record<string, BlobFacts>;

/** Each blow costs it slime. */
const SHRINKS = 0.08;

/** A blob of slime. It swells, spits along the floor, gapes, and sinks back. Its pictures face left. */
export class Blob extends Foe<
  Chapter5,
  'looms' | 'falls' | 'lands' | 'waits' | 'crawls' | 'swells' | 'spits' | 'sinks' | 'reels' | 'melts'
> {
  private blows = 0;
  private readonly facts: BlobFacts;

  /** It comes down from the ceiling, or stands there when he comes back. */
  constructor(
    play: Chapter5,
    private readonly which: keyof typeof BLOBS,
    { isDown = false } = {},
  ) {
    super(play, BLOBS[which].blob, isDown ? 'waits' : 'looms', {
      falls: 0,
      lands: 1,
      waits: 2,
      swells: 3,
      crawls: 4,
      sinks: 5,
      reels: 6,
      melts: 7,
    });
    this.facts = BLOBS[which];
    // In the middle of the hall, away from both doors.
    if (isDown) play.things[this.facts.blob].create({ x: BLOBS.first.x, y: FLOOR, z: 4, animation: 2 });
  }

  get isAwake(): boolean {
    return this.play[this.facts.dead] === 0;
  }

  get threatens(): boolean {
    return this.phase.name === 'swells' || this.phase.name === 'spits';
  }

  rules(): void {
    const { play, facts, phase } = this;
    this.spitRules();
    const { name, time } = phase;
    if (name === 'looms') this.loom(time);
    else if (name === 'falls') this.fall(time);
    else if (name === 'melts') {
      if (time >= 1) play.things[facts.blob].delete();
    } else {
      this.live(time);
      const inVain = () => name !== 'reels' && thinkOnce(play, LINES.blobIsTough);
      const blow = { within: STRUCK_WITHIN, isOpen: phase.name === 'spits', inVain };
      if (strikes(play, this.figure, blow)) this.takeBlow();
      else if (this.threatens && this.touches() && hurtPlayer(play)) this.begin('sinks');
    }
  }

  private touches(): boolean {
    const { avatar } = this.play;
    const feet = avatar.y + avatar.height;
    return Math.abs(this.gap) < TOUCH && feet > this.figure.hitBox.y + CROWN;
  }

  /** Its shadow comes first. */
  private loom(time: number): void {
    const { play, facts } = this;
    const shadow =
      play.things.OMBRAC5.first ?? play.things.OMBRAC5.create({ x: facts.x, y: 586, z: 1, width: 240 });
    shadow.opacity = Math.min(1, time / SHADOW) * 255;
    if (time < SHADOW) return;
    this.begin('falls');
    play.things[facts.blob].create({ x: facts.x, y: -260, z: 4 });
  }

  private fall(time: number): void {
    const { play, figure } = this;
    figure.y = Math.min(FLOOR, -260 + (FLOOR + 260) * (time / FALL) ** 2);
    if (figure.y < FLOOR) return;
    play.things.OMBRAC5.delete();
    this.hurtWithin(LANDS_ON);
    this.smackDown('lands');
  }

  private smackDown(next: 'lands' | 'waits'): void {
    this.play.sound.playIfSilent('0BLOBDROP.mp3');
    this.begin(next);
  }

  private stop(): void {
    this.play.sound.stop(CRAWL);
    this.begin('waits');
  }

  private live(time: number): void {
    const { play, phase, figure, gap } = this;
    const { name } = phase;
    const distance = Math.abs(gap);
    if (name === 'waits' || name === 'crawls') figure.mirrored = gap > 0;
    if ((name === 'lands' && time >= 0.4) || (name === 'sinks' && time >= 0.5)) this.smackDown('waits');
    else if (name === 'waits') {
      if (distance > SWELLS_WITHIN) {
        if (!this.isBarred) this.begin('crawls');
      } else if (this.maySwell) this.begin('swells');
    } else if (name === 'crawls') {
      play.sound.playIfSilent(CRAWL, { loop: true });
      slide(play, figure, Math.sign(gap) * CRAWL_SPEED);
      if (distance <= CRAWLS_UP_TO || this.isBarred) this.stop();
    } else if (name === 'swells') {
      figure.frame = Math.min(CHEEKS - 1, Math.floor((time / SWELLS) * CHEEKS));
      // It does not spit at somebody who has just been hit.
      if (time >= SWELLS && play.TOLVANCOLPITO === 0) this.spit();
    } else if (name === 'spits') {
      figure.frame = CHEEKS + (Math.floor(time * 5) % TONGUE);
      if (time >= GAPES) this.begin('sinks');
    } else if (name === 'reels' && time >= 3) this.begin('sinks');
  }

  /** Only one of them at a time, and never while slime runs down the screen. */
  private get maySwell(): boolean {
    const { play } = this;
    return !isSlimed(play) && !play.foes.some((foe) => foe !== this && foe.threatens);
  }

  /** The other one is in its way. */
  private get isBarred(): boolean {
    const { play, facts, figure, gap } = this;
    const [other] = play.things[facts.blob === 'BLOB' ? 'BLOB2' : 'BLOB'];
    const way = other ? (other.middle[0] - figure.middle[0]) * Math.sign(gap) : -1;
    return way > 0 && way < APART;
  }

  private spit(): void {
    const { play, facts, figure } = this;
    this.phase.begin('spits');
    // What is left of it is lower.
    const y = figure.y + figure.height - (figure.height - MOUTH.y) * figure.scale;
    const spit = play.things[facts.spit].create({ y, z: 10, mirrored: figure.mirrored });
    spit.x = figure.mirrored ? figure.x + figure.width - MOUTH.x - spit.width : figure.x + MOUTH.x;
    play.sound.play('0SPITBLOB.mp3');
  }

  /** It flies level, fades, and can be jumped over. */
  private spitRules(): void {
    const { play, facts } = this;
    for (const spit of play.things[facts.spit]) {
      if (spit.animation === 2) {
        if (spit.animationTime >= 0.3) play.things[facts.spit].delete();
        continue;
      }
      spit.x += (spit.mirrored ? 1 : -1) * SPIT_SPEED * STEP;
      if (spit.animationTime >= SPIT_FLIES) spit.opacity -= 10;
      const isNear = awayFrom(play, spit) < SPIT_REACH;
      const hurts = isNear && spit.opacity >= SPIT_HURTS && play.avatar.body.onFloor;
      if (spit.opacity <= 0) play.things[facts.spit].delete();
      else if (hurts && hurtPlayer(play)) {
        spit.set({ x: play.avatar.middle[0] - spit.width / 2, animation: 2, scale: 1.5 });
      }
    }
  }

  private takeBlow(): void {
    const { play, facts, which } = this;
    play.sound.stop(CRAWL);
    play.sound.play('0BLOBDROP.mp3');
    forget(play, LINES.blobIsTough);
    for (const [name, x, y] of facts.splashes[this.blows]) {
      play.things[name].create({ layer: 'GUI', x, y, z: 2, opacity: SLIME });
    }
    const callsOther = ++this.blows === 1 && which === 'first' && play.BLOB2MORTO === 0;
    if (callsOther) play.foes.push(new Blob(play, 'second'));
    this.figure.scale = 1 - SHRINKS * this.blows;
    if (!this.losesLastHeart(this.blows, BLOWS)) {
      this.begin('reels');
      return;
    }
    play[facts.dead] = 1;
    play.sound.playIfSilent('0POZZAVERDE.mp3', { channel: facts.puddleChannel });
    this.begin('melts');
    if (play.BLOBMORTO + play.BLOB2MORTO === 2)
      after(play, SLIME_TIME, () => think(play, LINES.jellyOnJacket));
  }
}

// Slime on the screen

const SLIME = 150;
const SLIME_TIME = 2;
const SPLASHES = ['SLIMEGUI1', 'SLIMEGUI2', 'SLIMEGUI4', 'SLIMEGUI5'] as const;
const SHEETS = ['SLIMEGUI3', 'COLATAVERDE', 'SLIMEGUI6', 'COLATAVERDE2'] as const;
/** The lower sheet goes from above the picture to below it, and the upper one after it. */
const SHEET_SPEED = 1840 / SLIME_TIME;

const isSlimed = (play: Chapter5): boolean =>
  [...SPLASHES, ...SHEETS].some((name) => play.things[name].exists);

/** Splashes slide down and fade; the sheets of the last blow pass down through the picture. */
export function slimeRules(play: Chapter5): void {
  for (const name of SPLASHES) {
    for (const splash of play.things[name]) {
      splash.y += 1;
      splash.opacity = SLIME * (1 - splash.animationTime / SLIME_TIME);
    }
  }
  for (const name of SHEETS) for (const sheet of play.things[name]) sheet.y += SHEET_SPEED * STEP;
  for (const name of [...SPLASHES, ...SHEETS]) {
    if ((play.things[name].first?.animationTime ?? 0) >= SLIME_TIME) play.things[name].delete();
  }
}

export function wipeSlime(play: Chapter5): void {
  for (const name of [...SPLASHES, ...SHEETS]) play.things[name].delete();
}
