import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import { STEP } from '../../engine/clock.ts';
import { distance } from '../../engine/geometry.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { say, sayOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter5 } from './memory.ts';

const FLASKS = 3;
const SEES = 400;
const WALK_SPEED = 160;
/** Where his own plant hangs. */
const PLANT = 1500;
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

/** He throws three flasks, walks off to gloat, and is eaten by his own plant. */
export class Scientist extends Foe<Chapter5, 'waits' | 'raises' | 'watches' | 'leaves' | 'is taken'> {
  private thrown = 0;

  constructor(play: Chapter5) {
    super(play, 'MADSCI', 'waits', { waits: 0, raises: 1, watches: 0, leaves: 2, 'is taken': 0 });
  }

  get isAwake(): boolean {
    return this.play.GIRAINLABADESSO === 0 && (this.thrown > 0 || this.phase.name !== 'waits');
  }

  rules(): void {
    const { play, phase } = this;
    if (play.GIRAINLABADESSO === 1) return;
    const { name, time } = phase;
    this.flaskRules();
    this.mindSword();
    if (name === 'waits') this.wait();
    else if (name === 'raises' && time >= 0.8) this.throw();
    else if (name === 'watches') {
      // The next flask comes a little after the last one has burst.
      if (play.things.POZMADSCI.exists) phase.begin('watches');
      else if (time >= 0.6) this.begin(this.thrown < FLASKS ? 'waits' : 'leaves');
    } else if (name === 'leaves') this.leave();
    else if (name === 'is taken') this.rise(time);
  }

  /** He is no foe for a sword, and says so with a laugh. */
  private mindSword(): void {
    const { play } = this;
    strikes(play, this.body, { isOpen: false });
    if (play.struck.has(this.body)) sayOnce(play, LINES.swordOnScientist);
  }

  private wait(): void {
    this.body.mirrored = this.gap > 0;
    if (Math.abs(this.gap) <= SEES) this.begin('raises');
  }

  private throw(): void {
    this.thrown++;
    const { x, width, mirrored } = this.body;
    const flask = this.play.things.POZMADSCI.create({ x, y: 370, z: 4, mirrored });
    if (mirrored) flask.x += width - flask.width;
    this.begin('watches');
  }

  private flaskRules(): void {
    const { play } = this;
    for (const flask of play.things.POZMADSCI) {
      flask.x += (flask.mirrored ? FLASK_SPEED : -FLASK_SPEED) * STEP;
      flask.y = Math.min(FLASK_LEVEL, flask.y + (FLASK_LEVEL - 370) / 18);
      const hits = distance(flask.middle, play.avatar.middle) < FLASK_REACH && hurtPlayer(play);
      if (!hits && flask.x > WALLS[0] && flask.x < WALLS[1]) continue;
      play.things.VETRINI.create({ x: flask.x, y: flask.y, z: 6 });
      play.sound.playIfSilent('0FALLPOT.mp3', 78);
      play.things.POZMADSCI.delete();
    }
  }

  private leave(): void {
    const { play, body } = this;
    const [here] = play.avatar.middle;
    play.gaze = Math.max(here, Math.min(LOOKOUT, here + KEEPS_HIM));
    body.mirrored = true;
    body.x += WALK_SPEED * STEP;
    if (body.middle[0] < PLANT + 95) return;
    this.begin('is taken');
    play.things.DEVILSHAND.set({ animation: 2, z: 5 });
    play.sound.play('0MANOCHIUDE.mp3', 7);
  }

  /** Once the fingers have closed, up they go, and he with them. */
  private rise(time: number): void {
    const { play, body } = this;
    const wayFrom = (start: number) => RISES_BY * (Math.max(0, time - start) / (GONE - start)) ** 2;
    body.y = 220 - wayFrom(LIFTS);
    play.things.DEVILSHAND.set({ y: 100 - wayFrom(CLOSES) });
    if (time >= GONE) this.vanish();
  }

  private vanish(): void {
    const { play } = this;
    play.things.MADSCI.delete();
    play.things.DEVILSHAND.set({ animation: 1, y: 100, z: 3 });
    play.GIRAINLABADESSO = 1;
    after(play, 1, () => (play.gaze = undefined));
    checkpoint(play, 40);
    say(play, LINES.scientistGone);
  }
}
