import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import { STEP } from '../../engine/clock.ts';
import { distance } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { isRead, say } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer, surviveInTime } from '../../framework/player/energy.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { after } from '../../framework/story/moments.ts';
import { type Chapter5, scientistIsGone } from './memory.ts';

const FLASKS = 3;
const SEES = 400;
/** He enjoys the visit before he raises the first flask, and each flask that hits, and each blow on his coat. */
const GREETS = 1.8;
const GLOATS = 2.8;
const PAUSE = 0.6;
/** So long his arm stays out after a throw. */
const THROWS = 0.3;
/** A flask that has passed him by this far is no reason to wait. */
const PASSED = 200;
const WALK_SPEED = 160;
const STUMBLE_SPEED = 520;
/** The middle of his plant. He stops a step before it, and after a while takes that step by himself. */
const PLANT = 1595;
const A_STEP = 150;
const TEASES = 5;
const HINT = 1.5;
/** So low his plant reaches for him meanwhile, px. */
const REACHES = 46;
/** The plant closes its fingers, lifting him a little, and pulls him up out of the picture. */
const LIFTS = 0.62;
const CLOSES = 0.8;
const GONE = 1.25;
const RISES_BY = 560;
/** Seen from here, it is in the picture; he stays in it too. */
const LOOKOUT = 1140;
const KEEPS_HIM = 560;
const FLASK_SPEED = 600;
const FLASK_REACH = 80;
/** It sinks this low, and bursts on the wall. */
const FLASK_LEVEL = 440;
const WALLS = [75, 2060] as const;

/** He throws three flasks, backs off to his own plant to gloat, and is eaten by it: a push helps. */
export class Scientist extends Foe<
  Chapter5,
  'waits' | 'greets' | 'raises' | 'throws' | 'watches' | 'leaves' | 'teases' | 'stumbles' | 'is taken'
> {
  private thrown = 0;
  private isAmused = false;

  constructor(play: Chapter5) {
    super(play, 'MADSCI', 'waits', {
      waits: 0,
      greets: 0,
      raises: 1,
      throws: 3,
      watches: 0,
      leaves: 2,
      teases: 0,
      stumbles: 2,
      'is taken': 0,
    });
  }

  get isAwake(): boolean {
    return !scientistIsGone(this.play) && !['waits', 'greets'].includes(this.phase.name);
  }

  rules(): void {
    const { play, phase } = this;
    if (scientistIsGone(play)) return;
    const { name, time } = phase;
    this.flaskRules();
    this.mindSword();
    if (name === 'waits' && Math.abs(this.gap) <= SEES) this.greet();
    else if (name === 'greets' && time >= GREETS) this.raise();
    else if (name === 'raises' && this.waitsForReader) this.begin('watches');
    else if (name === 'raises' && time >= 0.8) this.throw();
    else if (name === 'throws' && time >= THROWS) this.begin('watches');
    else if (name === 'watches') this.watch();
    else if (name === 'leaves') this.leave();
    else if (name === 'teases') this.tease(time);
    else if (name === 'stumbles') this.stumble();
    else if (name === 'is taken') this.rise(time);
  }

  private greet(): void {
    this.begin('greets');
    this.laugh();
    this.figure.mirrored = this.gap > 0;
    say(this.play, LINES.scientistGreets);
  }

  private laugh(): void {
    this.isAmused = true;
    this.play.sound.playIfSilent('0RISATAPAZZA.mp3');
  }

  private raise(): void {
    this.figure.mirrored = this.gap > 0;
    this.begin('raises');
  }

  /** He is no foe for a sword, and says so with a laugh. Only with his back to his plant a push does it. */
  private mindSword(): void {
    const { play, phase } = this;
    if (phase.name === 'stumbles' || phase.name === 'is taken') return;
    const inVain = () => {
      this.laugh();
      this.tell(LINES.swordOnScientist);
    };
    if (!strikes(play, this.figure, { isOpen: phase.name === 'teases', inVain })) return;
    surviveInTime(play);
    this.begin('stumbles');
  }

  /** What is to be known about his coat: he laughs until it has been read. */
  private get waitsForReader(): boolean {
    return this.play.line === LINES.swordOnScientist && !isRead(this.play);
  }

  /** The next flask comes a little after the last one is over. */
  private watch(): void {
    const { play, phase } = this;
    this.figure.mirrored = this.gap > 0;
    if (this.waitsForReader) return;
    if (play.things.POZMADSCI.some((flask) => !this.hasPassed(flask))) phase.begin('watches');
    else if (phase.time < (this.isAmused ? GLOATS : PAUSE)) return;
    else if (this.thrown < FLASKS) this.raise();
    else this.begin('leaves');
  }

  private hasPassed(flask: Thing): boolean {
    const gap = flask.middle[0] - this.play.avatar.middle[0];
    return (flask.mirrored ? gap : -gap) > PASSED;
  }

  private throw(): void {
    this.thrown++;
    this.isAmused = false;
    const { x, width, mirrored } = this.figure;
    const flask = this.play.things.POZMADSCI.create({ x, y: 370, z: 4, mirrored });
    if (mirrored) flask.x += width - flask.width;
    this.begin('throws');
  }

  private flaskRules(): void {
    const { play } = this;
    for (const flask of play.things.POZMADSCI) {
      flask.x += (flask.mirrored ? FLASK_SPEED : -FLASK_SPEED) * STEP;
      flask.y = Math.min(FLASK_LEVEL, flask.y + (FLASK_LEVEL - 370) / 18);
      const isNear = distance(flask.middle, play.avatar.middle) < FLASK_REACH;
      const hits = isNear && play.avatar.body.onFloor && hurtPlayer(play);
      if (hits) {
        this.laugh();
        play.game.device.vibration = 500;
      }
      if (!hits && flask.x > WALLS[0] && flask.x < WALLS[1]) continue;
      play.things.VETRINI.create({ x: flask.x, y: flask.y, z: 6 });
      play.sound.playIfSilent('0FALLPOT.mp3');
      play.things.POZMADSCI.delete(flask);
    }
  }

  /** He and his plant are both in the picture. */
  private lookAtPlant(): void {
    const [here] = this.play.avatar.middle;
    this.play.gaze = Math.max(here, Math.min(LOOKOUT, here + KEEPS_HIM));
  }

  private leave(): void {
    const { figure } = this;
    this.lookAtPlant();
    figure.mirrored = true;
    figure.x += WALK_SPEED * STEP;
    if (figure.middle[0] < PLANT - A_STEP) return;
    this.begin('teases');
    figure.mirrored = this.gap > 0;
    this.laugh();
    this.play.sound.play('0MANOTESA.mp3');
  }

  /** He laughs at Tolvan, and behind him his plant stretches. */
  private tease(time: number): void {
    const { play } = this;
    this.lookAtPlant();
    play.things.DEVILSHAND.set({ y: 100 + REACHES * Math.min(1, time) + 4 * Math.sin(time * 6) });
    if (this.phase.passes(HINT)) this.tell(LINES.scientistAtPlant);
    if (time >= TEASES) this.begin('stumbles');
  }

  /** His end is to be seen, however far Tolvan has run. */
  private stumble(): void {
    const { play, figure } = this;
    play.gaze = Math.max(play.avatar.middle[0], LOOKOUT);
    figure.x += STUMBLE_SPEED * STEP;
    if (figure.middle[0] >= PLANT) this.endUpInPlant();
  }

  private endUpInPlant(): void {
    const { play } = this;
    this.begin('is taken');
    this.forgetHints();
    play.things.DEVILSHAND.set({ animation: 2, y: 100, z: 5 });
    play.sound.play('0MANOCHIUDE.mp3');
  }

  /** Once the fingers have closed, up they go, and he with them. */
  private rise(time: number): void {
    const { play, figure } = this;
    const wayFrom = (start: number) => RISES_BY * (Math.max(0, time - start) / (GONE - start)) ** 2;
    figure.y = 220 - wayFrom(LIFTS);
    play.things.DEVILSHAND.set({ y: 100 - wayFrom(CLOSES) });
    if (time >= GONE) this.vanish();
  }

  private vanish(): void {
    const { play } = this;
    play.things.DEVILSHAND.set({ animation: 1, y: 100, z: 3 });
    play.GIRAINLABADESSO = 1;
    checkpoint(play, 40);
    say(play, LINES.scientistGone);
    after(play, 1, () => (play.gaze = undefined));
  }
}
