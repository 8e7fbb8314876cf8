import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import { STEP } from '../../engine/clock.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { slide } from '../../framework/foes/moves.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { WEAR } from '../../framework/player/pose-table.ts';
import { awayFrom, feetAbove } from '../../framework/rooms/room-facts.ts';
import { at } from '../../framework/story/facts.ts';
import type { Chapter3 } from './memory.ts';

const HITS = 3;
/** By the blows that it has taken it is redder, and faster. */
const BRUISES = ['#ffffff', '#ffd0b4', '#ff9f84', '#ff9f84'];
const FASTER = 70;
const WAKES_WITHIN = 250;
const FLINCH_TIME = 3;
/** Feet this high above the floor are safe. */
const JUMPED = 60;

interface Slug {
  name: 'SLUG' | 'SLUG2' | 'SLUG3';
  hits: 'SLUG1HIT' | 'SLUG2HIT' | 'SLUG3HIT';
  dead: 'SLUG1MORTO' | 'SLUG2MORTO' | 'SLUG3MORTO';
  /** Where it sleeps. */
  x: number;
  /** The channel of its sliding. */
  channel: number;
  speed: number;
}

/** What they do, and how it looks. */
const ALL_DO = { curled: 0, crawls: 1, flinches: 2, dies: 5 };
const BITERS_DO = { ...ALL_DO, rears: 3, snaps: 4, pants: 8, glows: 6, hides: 7 };
const LEAPERS_DO = { ...ALL_DO, leaps: 3, lands: 4, crouches: 6 };
type Does = keyof typeof BITERS_DO | keyof typeof LEAPERS_DO;

/** Sleeps, crawls after him, and takes three blows where it is soft. */
abstract class AnySlug extends Foe<Chapter3, Does> {
  /** It crawls up to here, so that its mouth meets him and not its back. */
  protected abstract readonly nearest: number;

  constructor(
    play: Chapter3,
    protected readonly slug: Slug,
    looks: Partial<Record<Does, number>>,
  ) {
    super(play, slug.name, 'curled', looks);
  }

  /** One that has been struck only hides when it curls up; and from one that is farther away he can still flee. */
  get isAwake(): boolean {
    const { play, phase, slug } = this;
    const sleeps = phase.name === 'curled' && play[slug.hits] === 0;
    return phase.name !== 'dies' && !sleeps && Math.abs(this.gap) <= WAKES_WITHIN;
  }

  /** One step of its life. */
  protected abstract live(): void;

  rules(): void {
    const { play, slug, figure, phase } = this;
    if (phase.name !== 'dies') this.live();
    figure.tint = BRUISES[play[slug.hits]];
    play.sound.loopWhile(phase.name === 'crawls', '0SLUG.mp3', slug.channel);
  }

  protected crawl(): void {
    const { play, slug, figure } = this;
    const speed = slug.speed + FASTER * play[slug.hits];
    if (Math.abs(this.gap) > this.nearest) figure.x += Math.sign(this.gap) * speed * STEP;
    this.face();
  }

  /** The picture faces left. */
  protected face(): void {
    this.figure.mirrored = this.gap > 0;
  }

  /** Which way it faces: -1 left, 1 right. */
  protected get ahead(): number {
    return this.figure.mirrored ? 1 : -1;
  }

  /** Counts a blow; the third is the last one. */
  protected takeBlow(): void {
    const { play, slug, figure } = this;
    play[slug.hits]++;
    this.forgetHints();
    play.sound.play('0SLUGATTACCA.mp3');
    play.things.SLIME.create({ x: figure.x + 35, y: figure.y + 65, z: 5 });
    this.begin('flinches');
    if (!this.losesLastHeart(play[slug.hits], HITS)) return;
    play[slug.dead] = 1;
    this.begin('dies');
    play.sound.play('0SLUGMORTA.mp3', { channel: slug.channel });
  }
}

const UNCURLS_BEYOND = 200;
const BITES_WITHIN = 165;
const REAR_TIME = 0.6;
/** It shoots forward so far, for so long; then its mouth reaches so far. */
const LUNGE = 60;
const SNAP_TIME = 0.15;
const BITE_REACH = 130;
const BITE_PAUSE = 2;
const PANT_TIME = 1.3;
/** Whoever waits this long beside a curled slug learns what it is waiting for. */
const HINT_AFTER = 0.7;

/** Why a blow has come to nothing. */
const IN_VAIN: { [What in Does]?: Line } = { crawls: LINES.slugTough, hides: LINES.slugHides };

/** Rears up and snaps. Then it lies there stretched out, and can be struck; after a blow it curls up. */
class Biter extends AnySlug {
  protected readonly nearest = 95;

  constructor(play: Chapter3, slug: Slug) {
    super(play, slug, BITERS_DO);
  }

  protected live(): void {
    const { play, figure, phase } = this;
    if (phase.name === 'curled') this.lieCurled();
    else if (phase.name === 'crawls') this.chase();
    else if (phase.name === 'rears' && phase.time >= REAR_TIME) this.snap();
    else if (phase.name === 'snaps') this.lunge();
    else if (phase.name === 'pants' && phase.time >= PANT_TIME) this.begin('crawls');
    else if (phase.name === 'flinches' && phase.time >= FLINCH_TIME) this.begin('curled');
    const why = IN_VAIN[phase.name];
    const inVain = () => why && this.tell(why);
    if (strikes(play, figure, { isOpen: phase.name === 'pants', inVain })) this.takeBlow();
  }

  private lieCurled(): void {
    const { play, phase, slug } = this;
    const isNew = play[slug.hits] === 0;
    const far = Math.abs(this.gap);
    if (isNew ? far <= WAKES_WITHIN : far > UNCURLS_BEYOND) this.begin('crawls');
    else if (!isNew && phase.time >= HINT_AFTER) this.tell(LINES.slugCurled);
  }

  private chase(): void {
    const { play, slug } = this;
    const isReady = play.timers.read(`${slug.name} bites`) >= BITE_PAUSE;
    if (!isReady || Math.abs(this.gap) > BITES_WITHIN) {
      this.crawl();
      return;
    }
    this.begin('rears');
    play.sound.play('0SLUGATTACCA.mp3');
  }

  private snap(): void {
    this.begin('snaps');
    this.play.timers.restart(`${this.slug.name} bites`);
  }

  private lunge(): void {
    const { play, figure, phase } = this;
    slide(play, figure, (this.ahead * LUNGE) / SNAP_TIME);
    if (phase.time < SNAP_TIME) return;
    if (Math.abs(this.gap) <= BITE_REACH && feetAbove(play) < JUMPED) this.bite();
    this.begin('pants');
  }

  protected bite(): void {
    hurtPlayer(this.play);
  }
}

const GLOW_EVERY = 3;
const GLOW_TIME = 0.8;
const FIRE_REACH = 80;
const FIRE_SPAN = [60, 2140] as const;

/** The same with a fire in its belly: it spits, lies flat while the fire flies, and then has to breathe. */
class FireSlug extends Biter {
  private direction = 1;

  protected override live(): void {
    const { phase, play } = this;
    this.fireRules();
    if (phase.name === 'hides') this.hide();
    super.live();
    if (phase.name === 'crawls' && play.timers.read('fuoco') >= GLOW_EVERY) this.begin('glows');
    else if (phase.name === 'glows') {
      // It never loses sight of him.
      this.face();
      if (phase.time >= GLOW_TIME) this.spit();
    }
  }

  /** Whoever swings is busy winning. */
  protected override bite(): void {
    if (this.play.COLPISCI === 0) this.burn();
  }

  private burn(): boolean {
    const hasHurt = hurtPlayer(this.play);
    if (hasHurt) this.play.sound.play('0SLUGATTACCA.mp3', { channel: 15 });
    return hasHurt;
  }

  private spit(): void {
    const { play, figure } = this;
    this.begin('hides');
    this.direction = this.ahead;
    const fire = play.things.FUOCOSLUG2.create({ z: 7, mirrored: figure.mirrored });
    const [x, y] = figure.point('mouth');
    fire.set({ x: x - fire.width / 2, y: y - fire.height / 2 });
    play.sound.play('0SLUGFUOCO.mp3');
  }

  private hide(): void {
    const { play } = this;
    if (play.things.FUOCOSLUG2.exists) return;
    this.begin('pants');
    play.timers.restart('fuoco');
  }

  private fireRules(): void {
    const { play } = this;
    for (const fire of play.things.FUOCOSLUG2) {
      fire.x += this.direction * (360 + 50 * play.SLUG2HIT) * STEP;
      const [x] = fire.middle;
      const meets = awayFrom(play, fire) < FIRE_REACH && !play.avatar.body.isJumping;
      if ((meets && this.burn()) || x < FIRE_SPAN[0] || x > FIRE_SPAN[1]) play.things.FUOCOSLUG2.delete(fire);
    }
  }
}

const CROUCH_TIME = 0.4;
const LEAP_WITHIN = 250;
const LEAP_EVERY = 2;
const LEAP_SPEED = 800;
const GRAVITY = 1000;
/** It cannot steer in the air. So it comes down where both of them can be seen, and not behind him. */
const LEAP_ALONG = 260;
const BACK_TIME = 3;
const LEAP_BITES = 70;
const SLUG_TOP = 479;
const FALLS = 12;

/** Leaps at him, and lands as luck has it: on its feet or on its back. */
class Leaper extends AnySlug {
  protected readonly nearest = 20;
  private speedY = 0;

  constructor(play: Chapter3, slug: Slug) {
    super(play, slug, LEAPERS_DO);
  }

  override rules(): void {
    super.rules();
    const { figure, phase } = this;
    if (phase.name !== 'leaps') figure.y = Math.min(SLUG_TOP, figure.y + FALLS);
  }

  protected live(): void {
    const { play, phase, figure } = this;
    if (phase.name === 'curled' && Math.abs(this.gap) <= WAKES_WITHIN) this.begin('crawls');
    else if (phase.name === 'crawls') this.chase();
    else if (phase.name === 'crouches' && phase.time >= CROUCH_TIME) this.leap();
    else if (phase.name === 'leaps') this.fly();
    else if (phase.name === 'lands' && phase.time >= BACK_TIME) this.begin('crawls');
    else if (phase.name === 'flinches' && phase.time >= FLINCH_TIME - CROUCH_TIME) this.begin('crouches');
    const isOpen = phase.name === 'lands' || (phase.name === 'leaps' && !play.avatar.body.onFloor);
    const inVain = () => phase.name === 'crawls' && this.tell(LINES.slugBack);
    if (strikes(play, figure, { anySide: true, isOpen, inVain })) this.takeBlow();
  }

  private chase(): void {
    this.crawl();
    const isDue = this.play.timers.read('atterrato') >= LEAP_EVERY - CROUCH_TIME;
    if (isDue && Math.abs(this.gap) <= LEAP_WITHIN) this.begin('crouches');
  }

  private leap(): void {
    this.begin('leaps');
    this.speedY = -LEAP_SPEED;
    this.face();
    this.play.timers.restart('atterrato');
    this.play.sound.play('0SLUGATTACCA.mp3');
  }

  private fly(): void {
    const { play, figure } = this;
    this.speedY += GRAVITY * STEP;
    figure.y += this.speedY * STEP;
    slide(play, figure, this.ahead * LEAP_ALONG);
    const [x, y] = play.avatar.middle;
    const isNear = Math.abs(figure.middle[0] - x) < LEAP_BITES && Math.abs(figure.middle[1] - y) < 160;
    if (isNear && !this.isTooQuick && hurtPlayer(play)) play.sound.play('0SLUGATTACCA.mp3');
    if (figure.y < SLUG_TOP) return;
    play.things.SLIME.create({ x: figure.x + 35, y: SLUG_TOP + 65, z: 5 });
    this.begin(play.game.random.share() < 0.5 ? 'lands' : 'crawls');
  }

  /** It bites nobody who runs, or who swings in the air. */
  private get isTooQuick(): boolean {
    const { avatar, COLPISCI } = this.play;
    return avatar.animation === WEAR.plain.runs || (COLPISCI === 1 && !avatar.body.onFloor);
  }
}

const SLUGS: readonly (Slug & { kind: new (play: Chapter3, slug: Slug) => AnySlug })[] = [
  { kind: Biter, name: 'SLUG', hits: 'SLUG1HIT', dead: 'SLUG1MORTO', x: 680, channel: 8, speed: 80 },
  { kind: FireSlug, name: 'SLUG2', hits: 'SLUG2HIT', dead: 'SLUG2MORTO', x: 1280, channel: 9, speed: 60 },
  { kind: Leaper, name: 'SLUG3', hits: 'SLUG3HIT', dead: 'SLUG3MORTO', x: 1680, channel: 10, speed: 80 },
];

/** Each slug that is still alive when he comes in, where it sleeps. */
export const SLUG_PLACES = SLUGS.map(({ name, x, dead }) =>
  at<Chapter3>(name, x, SLUG_TOP, { z: 3, starts: (play) => play[dead] === 0 }),
);

export const makeSlugs = (play: Chapter3): AnySlug[] =>
  SLUGS.filter(({ dead }) => play[dead] === 0).map((slug) => new slug.kind(play, slug));
