import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { Foe } from '../../framework/foes/foe.ts';
import { slide } from '../../framework/foes/moves.ts';
import { showHearts } from '../../framework/foes/signs.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { say, sayOnce } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { feetAbove } from '../../framework/rooms/room-facts.ts';
import type { Chapter3 } from './memory.ts';

/** Looks that all slugs share. */
const CURLED = 0;
const CRAWLS = 1;
const STRUCK = 2;
const REARS = 3;
const SNAPS = 4;
const DEAD = 5;

const HITS = 3;
const WAKES_WITHIN = 250;
const UNCURLS_BEYOND = 200;
const BITES_WITHIN = 160;
const BITE_REACH = 130;
const REAR_TIME = 0.5;
const SNAP_TIME = 0.4;
const BITE_PAUSE = 2;
const STUNNED_TIME = 3;
/** Whoever waits this long beside a curled slug learns what it is waiting for. */
const HINT_AFTER = 0.7;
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
  'curled' | 'crawls' | 'rears' | 'snaps' | 'stunned' | 'glows' | 'hides' | 'crouches' | 'leaps' | 'fallen';

/** What all slugs do: sleep, crawl after him, take three blows. */
abstract class AnySlug extends Foe<Chapter3, Does> {
  constructor(
    play: Chapter3,
    protected readonly slug: Slug,
  ) {
    super(play, slug.name, 'curled', {});
  }

  protected get isJumpedOver(): boolean {
    return feetAbove(this.play) > JUMPED;
  }

  get isDead(): boolean {
    return this.play[this.slug.dead] === 1;
  }

  protected crawl(): void {
    const { play, slug, body } = this;
    body.animation = CRAWLS;
    const speed = slug.speed + 70 * play[slug.hits];
    if (Math.abs(this.gap) > this.slug.nearest) body.x += Math.sign(this.gap) * speed * STEP;
    // The picture faces left.
    body.mirrored = this.gap > 0;
    play.sound.playIfSilent('0SLUG.mp3', slug.channel, { loop: true });
  }

  /** Counts a blow. Tells whether it was the last one. */
  protected takeBlow(): boolean {
    const { play, slug, body } = this;
    play[slug.hits]++;
    play.sound.play('0SLUGATTACCA.mp3', 7);
    body.animation = STRUCK;
    showHearts(play, body, HITS - play[slug.hits]);
    this.phase.begin('stunned');
    if (play[slug.hits] < HITS) return false;
    play[slug.dead] = 1;
    body.animation = DEAD;
    play.sound.play('0SLUGMORTA.mp3', slug.channel);
    return true;
  }
}

/** Rears up, snaps, and curls up after a blow until he steps back. */
class Biter extends AnySlug {
  private hasHinted = false;

  /** Only an awake slug feels anything. */
  protected get isOpen(): boolean {
    return ['crawls', 'rears', 'snaps', 'glows'].includes(this.phase.name);
  }

  rules(): void {
    if (this.isDead) return;
    const { phase } = this;
    const far = Math.abs(this.gap);
    if (phase.name === 'curled') this.lieCurled(far);
    else if (phase.name === 'crawls') this.chase(far);
    else if (phase.name === 'rears') {
      if (phase.time >= REAR_TIME) this.snap();
    } else if (phase.name === 'snaps') {
      if (phase.time >= SNAP_TIME) phase.begin('crawls');
    } else if (phase.name === 'stunned' && phase.time >= STUNNED_TIME) phase.begin('curled');
    this.mindCrowbar();
  }

  protected mindCrowbar(): void {
    if (strikes(this.play, this.body, { isOpen: this.isOpen })) this.takeBlow();
  }

  private lieCurled(far: number): void {
    const { play, body, phase, slug } = this;
    body.animation = CURLED;
    const wakes = play[slug.hits] === 0 ? far <= WAKES_WITHIN : far > UNCURLS_BEYOND;
    if (wakes) phase.begin('crawls');
    else if (play[slug.hits] > 0 && phase.time >= HINT_AFTER && !this.hasHinted) {
      this.hasHinted = true;
      say(play, LINES.slugCurled);
    }
  }

  protected chase(far: number): void {
    if (far > BITES_WITHIN || this.play.timers.read(`${this.slug.name} bites`) < BITE_PAUSE) {
      this.crawl();
      return;
    }
    this.phase.begin('rears');
    this.body.animation = REARS;
    this.play.sound.play('0SLUGATTACCA.mp3', 7);
  }

  private snap(): void {
    this.phase.begin('snaps');
    this.body.animation = SNAPS;
    this.play.timers.restart(`${this.slug.name} bites`);
    if (Math.abs(this.gap) <= BITE_REACH && !this.isJumpedOver) hurtPlayer(this.play);
  }
}

const GLOWS = 6;
const HIDES = 7;
const GLOW_EVERY = 3;
const GLOW_TIME = 0.8;
const FIRE_REACH = 80;
const FIRE_SPAN = [60, 2140] as const;

/** The same with a fire in its belly: it spits, and lies flat while the fire flies. */
class FireSlug extends Biter {
  private direction = 1;
  private hasExplained = false;

  override rules(): void {
    const { phase, play } = this;
    this.fireRules();
    if (this.isDead) return;
    if (phase.name === 'glows') {
      this.body.animation = GLOWS;
      if (phase.time >= GLOW_TIME) this.spit();
      this.mindCrowbar();
    } else if (phase.name === 'hides') this.hide();
    else {
      super.rules();
      const isDue = phase.name === 'crawls' && play.timers.read('fuoco') >= GLOW_EVERY;
      if (isDue && !play.things.FUOCOSLUG2.exists) phase.begin('glows');
    }
  }

  private spit(): void {
    const { play, body, phase } = this;
    phase.begin('hides');
    this.direction = Math.sign(this.gap) || 1;
    const [x] = body.middle;
    play.things.FUOCOSLUG2.create({
      x: x + this.direction * 80 - 45,
      y: 475,
      z: 7,
      mirrored: this.direction > 0,
    });
    play.sound.play('0SLUGFUOCO.mp3', 15);
    play.timers.restart('fuoco');
  }

  private hide(): void {
    const { play, body, phase } = this;
    body.animation = HIDES;
    this.mindCrowbar();
    if (!play.things.FUOCOSLUG2.exists) phase.begin('crawls');
    else if (play.struck.has(body) && !this.hasExplained) {
      this.hasExplained = true;
      say(play, LINES.slugHides);
    }
  }

  private fireRules(): void {
    const { play } = this;
    for (const fire of play.things.FUOCOSLUG2) {
      fire.x += this.direction * (300 + 50 * play.SLUG2HIT) * STEP;
      const [x] = fire.middle;
      const meets = Math.abs(play.avatar.middle[0] - x) < FIRE_REACH && !play.avatar.body?.isJumping;
      if ((meets && hurtPlayer(play)) || x < FIRE_SPAN[0] || x > FIRE_SPAN[1])
        play.things.FUOCOSLUG2.delete(fire);
    }
  }
}

const LEAPS = 3;
const ON_BACK = 4;
const CROUCHES = 6;
const CROUCH_TIME = 0.4;
const LEAP_EVERY = 1.6;
const LEAP_SPEED = 800;
const GRAVITY = 1000;
const LEAP_ALONG = 260;
const BACK_TIME = 2.5;
const LEAP_BITES = 70;
const SLUG_TOP = 479;

/** Leaps at him, and every other time lands on its back. */
class Leaper extends AnySlug {
  private speedY = 0;
  private direction = 1;
  private leaps = 0;

  rules(): void {
    const { play, phase, body } = this;
    if (this.isDead) {
      body.y = Math.min(SLUG_TOP, body.y + 12);
      return;
    }
    if (phase.name === 'curled') {
      if (Math.abs(this.gap) <= WAKES_WITHIN) phase.begin('crawls');
    } else if (phase.name === 'crawls') {
      this.crawl();
      if (phase.time >= LEAP_EVERY) phase.begin('crouches');
    } else if (phase.name === 'crouches') {
      body.animation = CROUCHES;
      if (phase.time >= CROUCH_TIME) this.leap();
    } else if (phase.name === 'leaps') this.fly();
    else if (phase.name === 'fallen') {
      body.animation = ON_BACK;
      if (phase.time >= BACK_TIME) phase.begin('crawls');
    } else this.recover();
    const isOpen = phase.name === 'fallen' || (phase.name === 'leaps' && !play.avatar.body?.onFloor);
    if (strikes(play, body, { anySide: true, isOpen })) this.takeBlow();
    else if (phase.name === 'crawls' && play.struck.has(body)) sayOnce(play, LINES.slugBack);
  }

  private recover(): void {
    const { body, phase } = this;
    body.y = Math.min(SLUG_TOP, body.y + 12);
    if (phase.time >= 1 && body.y === SLUG_TOP) phase.begin('crawls');
  }

  private leap(): void {
    this.phase.begin('leaps');
    this.body.animation = LEAPS;
    this.speedY = -LEAP_SPEED;
    this.direction = Math.sign(this.gap) || 1;
    this.body.mirrored = this.direction > 0;
    this.play.sound.play('0SLUGATTACCA.mp3', 7);
  }

  private fly(): void {
    const { play, body, phase } = this;
    this.speedY += GRAVITY * STEP;
    body.y += this.speedY * STEP;
    slide(play, body, this.direction * LEAP_ALONG);
    const [x, y] = play.avatar.middle;
    const isNear = Math.abs(body.middle[0] - x) < LEAP_BITES && Math.abs(body.middle[1] - y) < 160;
    // A running player is too quick for it, and one who swings is busy winning.
    if (isNear && play.CORRI === 0 && play.COLPISCI === 0) hurtPlayer(play);
    if (body.y < SLUG_TOP) return;
    body.y = SLUG_TOP;
    play.things.SLIME.create({ x: body.x + 35, y: body.y + 65, z: 5 });
    phase.begin(++this.leaps % 2 ? 'fallen' : 'crawls');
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
