import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { slide } from '../../framework/foes/moves.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { say, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { WEAR } from '../../framework/player/pose-table.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import type { Chapter3 } from './memory.ts';

/** Looks that all slugs share. */
const CURLED = 0;
const CRAWLS = 1;
const STRUCK = 2;
const REARS = 3;
const SNAPS = 4;
const DEAD = 5;
const PANTS = 8;

const HITS = 3;
/** By the blows that it has taken it is redder, and faster. */
const BRUISES = ['#ffffff', '#ffd0b4', '#ff9f84', '#ff9f84'];
const FASTER = 70;
const WAKES_WITHIN = 250;
const STUNNED_TIME = 3;
/** Feet this high above the floor are safe. */
const JUMPED = 60;

interface Slug {
  name: 'SLUG' | 'SLUG2' | 'SLUG3';
  hits: 'SLUG1HIT' | 'SLUG2HIT' | 'SLUG3HIT';
  dead: 'SLUG1MORTO' | 'SLUG2MORTO' | 'SLUG3MORTO';
  /** The channel of its sliding. */
  channel: number;
  speed: number;
  /** It crawls up to here, so that its mouth meets him and not its back. */
  nearest: number;
}

type Does =
  | 'curled'
  | 'crawls'
  | 'rears'
  | 'snaps'
  | 'pants'
  | 'stunned'
  | 'glows'
  | 'hides'
  | 'crouches'
  | 'leaps'
  | 'fallen';

/** What all slugs do: sleep, crawl after him, take three blows where they are soft. */
abstract class AnySlug extends Foe<Chapter3, Does> {
  constructor(
    play: Chapter3,
    protected readonly slug: Slug,
  ) {
    super(play, slug.name, 'curled', {});
  }

  /** One step of its life. */
  protected abstract live(): void;

  rules(): void {
    const { play, slug, body } = this;
    if (!this.isDead) this.live();
    body.tint = BRUISES[play[slug.hits]];
    play.sound.loopWhile(body.animation === CRAWLS, '0SLUG.mp3', slug.channel);
  }

  get isDead(): boolean {
    return this.play[this.slug.dead] === 1;
  }

  protected crawl(): void {
    const { play, slug, body } = this;
    body.animation = CRAWLS;
    const speed = slug.speed + FASTER * play[slug.hits];
    if (Math.abs(this.gap) > slug.nearest) body.x += Math.sign(this.gap) * speed * STEP;
    // The picture faces left.
    body.mirrored = this.gap > 0;
  }

  /** Counts a blow; the third is the last one. */
  protected takeBlow(): void {
    const { play, slug, body } = this;
    play[slug.hits]++;
    play.sound.play('0SLUGATTACCA.mp3', 7);
    body.animation = STRUCK;
    play.things.SLIME.create({ x: body.x + 35, y: body.y + 65, z: 5 });
    showHearts(play, body, HITS - play[slug.hits]);
    this.phase.begin('stunned');
    if (play[slug.hits] < HITS) return;
    play[slug.dead] = 1;
    body.animation = DEAD;
    play.sound.play('0SLUGMORTA.mp3', slug.channel);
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

/** Rears up and snaps. Then it lies there stretched out, and can be struck; after a blow it curls up. */
class Biter extends AnySlug {
  private hasHinted = false;

  protected live(): void {
    const { phase } = this;
    if (phase.name === 'curled') this.lieCurled();
    else if (phase.name === 'crawls') this.chase();
    else if (phase.name === 'rears') {
      if (phase.time >= REAR_TIME) this.snap();
    } else if (phase.name === 'snaps') this.lunge();
    else if (phase.name === 'pants') {
      if (phase.time >= PANT_TIME) phase.begin('crawls');
    } else if (phase.name === 'stunned' && phase.time >= STUNNED_TIME) phase.begin('curled');
    this.mindCrowbar();
  }

  private mindCrowbar(): void {
    const { play, body, phase } = this;
    const inVain = () => phase.name === 'crawls' && thinkOnce(play, LINES.slugTough);
    if (strikes(play, body, { isOpen: phase.name === 'pants', inVain })) this.takeBlow();
  }

  private lieCurled(): void {
    const { play, body, phase, slug } = this;
    body.animation = CURLED;
    const far = Math.abs(this.gap);
    const wakes = play[slug.hits] === 0 ? far <= WAKES_WITHIN : far > UNCURLS_BEYOND;
    if (wakes) phase.begin('crawls');
    else if (play[slug.hits] > 0 && phase.time >= HINT_AFTER && !this.hasHinted) {
      this.hasHinted = true;
      say(play, LINES.slugCurled);
    }
  }

  private chase(): void {
    const { play, slug } = this;
    const isReady = play.timers.read(`${slug.name} bites`) >= BITE_PAUSE;
    if (!isReady || Math.abs(this.gap) > BITES_WITHIN) {
      this.crawl();
      return;
    }
    this.phase.begin('rears');
    this.body.animation = REARS;
    play.sound.play('0SLUGATTACCA.mp3', 7);
  }

  private snap(): void {
    this.phase.begin('snaps');
    this.body.animation = SNAPS;
    this.play.timers.restart(`${this.slug.name} bites`);
  }

  private lunge(): void {
    const { play, body, phase } = this;
    slide(play, body, ((body.mirrored ? 1 : -1) * LUNGE) / SNAP_TIME);
    if (phase.time < SNAP_TIME) return;
    if (Math.abs(this.gap) <= BITE_REACH && feetAbove(play) < JUMPED) this.bite();
    this.pant();
  }

  protected pant(): void {
    this.phase.begin('pants');
    this.body.animation = PANTS;
  }

  protected bite(): void {
    hurtPlayer(this.play);
  }
}

const GLOWS = 6;
const HIDES = 7;
const GLOW_EVERY = 3;
const GLOW_TIME = 0.8;
const FIRE_REACH = 80;
const FIRE_SPAN = [60, 2140] as const;

/** The same with a fire in its belly: it spits, lies flat while the fire flies, and then has to breathe. */
class FireSlug extends Biter {
  private direction = 1;
  private hasExplained = false;

  protected override live(): void {
    const { phase, play } = this;
    this.fireRules();
    if (phase.name === 'hides') this.hide();
    super.live();
    const isDue = phase.name === 'crawls' && play.timers.read('fuoco') >= GLOW_EVERY;
    if (isDue) {
      phase.begin('glows');
      this.body.animation = GLOWS;
    } else if (phase.name === 'glows') {
      // It never loses sight of him.
      this.body.mirrored = this.gap > 0;
      if (phase.time >= GLOW_TIME) this.spit();
    }
  }

  /** Whoever swings is busy winning. */
  protected override bite(): void {
    if (this.play.COLPISCI === 0) this.burn();
  }

  private burn(): boolean {
    const hasHurt = hurtPlayer(this.play);
    if (hasHurt) this.play.sound.play('0SLUGATTACCA.mp3', 15);
    return hasHurt;
  }

  private spit(): void {
    const { play, body, phase } = this;
    phase.begin('hides');
    body.animation = HIDES;
    this.direction = body.mirrored ? 1 : -1;
    const fire = play.things.FUOCOSLUG2.create({ z: 7, mirrored: body.mirrored });
    const [x, y] = body.point('mouth');
    fire.set({ x: x - fire.width / 2, y: y - fire.height / 2 });
    play.sound.play('0SLUGFUOCO.mp3', 15);
  }

  private hide(): void {
    const { play, body } = this;
    if (play.struck.has(body) && !this.hasExplained) {
      this.hasExplained = true;
      say(play, LINES.slugHides);
    }
    if (play.things.FUOCOSLUG2.exists) return;
    this.pant();
    play.timers.restart('fuoco');
  }

  private fireRules(): void {
    const { play } = this;
    for (const fire of play.things.FUOCOSLUG2) {
      fire.x += this.direction * (360 + 50 * play.SLUG2HIT) * STEP;
      const [x] = fire.middle;
      const meets = Math.abs(play.avatar.middle[0] - x) < FIRE_REACH && !play.avatar.body?.isJumping;
      if ((meets && this.burn()) || x < FIRE_SPAN[0] || x > FIRE_SPAN[1]) play.things.FUOCOSLUG2.delete(fire);
    }
  }
}

const LEAPS = 3;
const ON_BACK = 4;
const CROUCHES = 6;
const CROUCH_TIME = 0.4;
const LEAP_WITHIN = 250;
const LEAP_EVERY = 2;
const LEAP_SPEED = 800;
const GRAVITY = 1000;
const LEAP_ALONG = 260;
const BACK_TIME = 3;
const LEAP_BITES = 70;
const SLUG_TOP = 479;
const FALLS = 12;

/** Leaps at him, and lands as luck has it: on its feet or on its back. */
class Leaper extends AnySlug {
  private speedY = 0;
  private direction = 1;

  override rules(): void {
    super.rules();
    const { body, phase } = this;
    if (phase.name !== 'leaps') body.y = Math.min(SLUG_TOP, body.y + FALLS);
  }

  protected live(): void {
    const { play, phase, body } = this;
    if (phase.name === 'curled') {
      if (Math.abs(this.gap) <= WAKES_WITHIN) phase.begin('crawls');
    } else if (phase.name === 'crawls') this.chase();
    else if (phase.name === 'crouches') {
      if (phase.time >= CROUCH_TIME) this.leap();
    } else if (phase.name === 'leaps') this.fly();
    else if (phase.name === 'fallen') {
      if (phase.time >= BACK_TIME) phase.begin('crawls');
    } else if (phase.time >= STUNNED_TIME - CROUCH_TIME) this.crouch();
    const isOpen = phase.name === 'fallen' || (phase.name === 'leaps' && !play.avatar.body?.onFloor);
    const inVain = () => phase.name === 'crawls' && thinkOnce(play, LINES.slugBack);
    if (strikes(play, body, { anySide: true, isOpen, inVain })) this.takeBlow();
  }

  private chase(): void {
    this.crawl();
    const isDue = this.play.timers.read('atterrato') >= LEAP_EVERY - CROUCH_TIME;
    if (isDue && Math.abs(this.gap) <= LEAP_WITHIN) this.crouch();
  }

  private crouch(): void {
    this.phase.begin('crouches');
    this.body.animation = CROUCHES;
  }

  private leap(): void {
    this.phase.begin('leaps');
    this.body.animation = LEAPS;
    this.speedY = -LEAP_SPEED;
    this.direction = Math.sign(this.gap) || 1;
    this.body.mirrored = this.direction > 0;
    this.play.timers.restart('atterrato');
    this.play.sound.play('0SLUGATTACCA.mp3', 7);
  }

  private fly(): void {
    const { play, body, phase } = this;
    this.speedY += GRAVITY * STEP;
    body.y += this.speedY * STEP;
    slide(play, body, this.direction * LEAP_ALONG);
    const [x, y] = play.avatar.middle;
    const isNear = Math.abs(body.middle[0] - x) < LEAP_BITES && Math.abs(body.middle[1] - y) < 160;
    if (isNear && !this.isTooQuick) hurtPlayer(play);
    if (body.y < SLUG_TOP) return;
    play.things.SLIME.create({ x: body.x + 35, y: SLUG_TOP + 65, z: 5 });
    const isClumsy = play.game.random.share() < 0.5;
    phase.begin(isClumsy ? 'fallen' : 'crawls');
    if (isClumsy) body.animation = ON_BACK;
  }

  /** It bites nobody who runs, or who swings in the air. */
  private get isTooQuick(): boolean {
    const { avatar, COLPISCI } = this.play;
    return avatar.animation === WEAR.plain.runs || (COLPISCI === 1 && !avatar.body?.onFloor);
  }
}

/** The slugs that are still alive when he comes in. */
export const makeSlugs = (play: Chapter3) =>
  [
    new Biter(play, {
      name: 'SLUG',
      hits: 'SLUG1HIT',
      dead: 'SLUG1MORTO',
      channel: 8,
      speed: 80,
      nearest: 95,
    }),
    new FireSlug(play, {
      name: 'SLUG2',
      hits: 'SLUG2HIT',
      dead: 'SLUG2MORTO',
      channel: 9,
      speed: 60,
      nearest: 95,
    }),
    new Leaper(play, {
      name: 'SLUG3',
      hits: 'SLUG3HIT',
      dead: 'SLUG3MORTO',
      channel: 10,
      speed: 80,
      nearest: 20,
    }),
  ].filter((slug) => !slug.isDead);

/** Splashes of slime are gone after a moment. */
export function slimeRules(play: Chapter3): void {
  play.things.SLIME.deleteFinished();
}

export const SLUG_PLACES: [ThingName, x: number, z: number, dead: Slug['dead']][] = [
  ['SLUG', 680, 3, 'SLUG1MORTO'],
  ['SLUG2', 1280, 3, 'SLUG2MORTO'],
  ['SLUG3', 1680, 4, 'SLUG3MORTO'],
];
