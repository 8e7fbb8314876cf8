// Somebody who is in a fight for the first time. He sees the picture late, aims moderately, and knows only what the
// game shows.

import { expect, test } from 'vitest';
import { Random } from '../src/engine/random.ts';
import { LEFT, NO_ENERGY, type Play } from '../src/framework/play.ts';
import { hurtPlayer } from '../src/framework/player/energy.ts';
import type { Button, Player } from './player.ts';

/** What he wants to do now. */
export interface Intent {
  /** Where his middle should be. */
  to?: number;
  runs?: boolean;
  jumps?: boolean;
  strikes?: boolean;
}

/** What people do in a fight that they don't know yet. */
const HABITS = ['heeds the signs', 'walks up and presses', 'stands and presses', 'hops and presses'] as const;
type Habit = (typeof HABITS)[number];

export interface Fight<S extends Play = Play> {
  name: string;
  /**
   * About how many seconds each habit takes, defeats included; or it loses three times, or gives up. Whoever can only
   * win by luck needs any time, but more than who heeds the signs.
   */
  takes: Record<Habit, number | 'loses' | 'needs luck'>;
  /** He has just come in. */
  begin(): Player<S>;
  /** What everybody does until the fight begins again after a defeat. */
  goesBack?(scene: S): Intent | undefined;
  /** The x of what he takes for the foe. */
  foe(scene: S): number;
  /** What the signs tell somebody who heeds them. */
  signs(scene: S): Intent;
  isWon(scene: S): boolean;
}

/** A place near a foe, on the side on which he stands. */
export function beside(scene: Play, foe: number, distance = 130): number {
  return foe + (scene.avatar.middle[0] < foe ? -distance : distance);
}

function intentOf(habit: Habit, fight: Fight, scene: Play): Intent {
  const wayBack = fight.goesBack?.(scene);
  if (wayBack) return wayBack;
  if (habit === 'heeds the signs') return fight.signs(scene);
  if (habit === 'stands and presses') return { strikes: true };
  return { to: beside(scene, fight.foe(scene)), strikes: true, jumps: habit === 'hops and presses' };
}

/** Steps until he has seen something and his thumb moves. */
const REACTS_AFTER = 18;
/** Px by which he misjudges a place, and within which he is content. */
const MISJUDGES = 35;
const CONTENT = 15;
/** Steps for which a press lasts, and between two presses of one thumb. */
const PRESS = 3;
const PRESSES_EVERY = [16, 28] as const;
const TRIES = 3;
const PATIENCE = 240;

class Newcomer {
  private readonly random: Random;
  private readonly seen: { intent: Intent; foe: number }[] = [];
  /** Steps until a thumb that has pressed lifts, and until it presses again. */
  private readonly lifts = new Map<Button, number>();
  private readonly rests = new Map<Button, number>();
  private goal = 0;
  private error = 0;

  constructor(
    private readonly me: Player<Play>,
    chance: number,
  ) {
    this.random = new Random(chance);
  }

  /** Steps until he has won; none, if he has lost too often or has had enough. Something may befall him on the way. */
  fight(fight: Fight, habit: Habit, befalls?: (step: number) => void): number | 'loses' {
    const { me } = this;
    let defeats = 0;
    for (let steps = 0; steps < PATIENCE * 60; steps++) {
      const { scene } = me;
      if (fight.isWon(scene)) return steps;
      if (scene.things.GAMEOVERTESTO.exists) {
        if (++defeats === TRIES) break;
        me.releaseAll();
        me.press(640, 400);
      }
      this.seen.push({ intent: intentOf(habit, fight, scene), foe: fight.foe(scene) });
      if (this.seen.length > REACTS_AFTER) this.act(scene, this.seen.shift()!);
      this.liftThumbs();
      befalls?.(steps);
      me.step();
    }
    return 'loses';
  }

  private act(scene: Play, { intent, foe }: { intent: Intent; foe: number }): void {
    const [x] = scene.avatar.middle;
    const walks = intent.to !== undefined && this.walk(x, intent.to, intent.runs);
    if (!walks) this.stand();
    if (intent.jumps) this.tap('jump');
    if (!intent.strikes) return;
    const looksAway = scene.DIREZIONE === LEFT ? foe > x : foe < x;
    if (looksAway && !walks) this.tap(foe < x ? 'left' : 'right');
    this.tap('act');
  }

  /** Tells whether he has still to go. */
  private walk(x: number, to: number, runs = false): boolean {
    if (Math.abs(to - this.goal) > 2 * MISJUDGES) {
      this.goal = to;
      this.error = this.random.between(-MISJUDGES, MISJUDGES);
    }
    const gap = this.goal + this.error - x;
    if (Math.abs(gap) <= CONTENT) return false;
    this.me.release(gap < 0 ? 'right' : 'left');
    this.me.hold(gap < 0 ? 'left' : 'right');
    if (runs) this.me.hold('run');
    else this.me.release('run');
    return true;
  }

  private stand(): void {
    for (const button of ['left', 'right', 'run'] as const) {
      if (!this.lifts.has(button)) this.me.release(button);
    }
  }

  private tap(button: Button): void {
    if (this.rests.has(button)) return;
    this.me.hold(button);
    this.lifts.set(button, PRESS);
    this.rests.set(button, this.random.whole(...PRESSES_EVERY));
  }

  private liftThumbs(): void {
    for (const [button, steps] of this.lifts) {
      if (steps > 0) this.lifts.set(button, steps - 1);
      else {
        this.me.release(button);
        this.lifts.delete(button);
      }
    }
    for (const [button, steps] of this.rests) {
      if (steps > 0) this.rests.set(button, steps - 1);
      else this.rests.delete(button);
    }
  }
}

/** With fewer people a few lucky ones decide. */
const CHANCES = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** What happens to most of several people of this habit. */
function measure(fight: Fight, habit: Habit): number | 'loses' {
  const results = CHANCES.map((chance) => new Newcomer(fight.begin(), chance).fight(fight, habit));
  const steps = results.map((result) => (result === 'loses' ? Number.POSITIVE_INFINITY : result));
  const middle = steps.sort((a, b) => a - b)[(CHANCES.length - 1) / 2];
  return Number.isFinite(middle) ? Math.round(middle / 60) : 'loses';
}

function isAbout(now: number | 'loses', planned: Fight['takes'][Habit]): boolean {
  if (now === planned || planned === 'needs luck') return true;
  return now !== 'loses' && planned !== 'loses' && Math.max(now / planned, planned / now) < 1.4;
}

/** He takes his last hit in the very step in which his last blow lands. Tells how it goes on. */
function fallAsHeWins(fight: Fight): string {
  const won = new Newcomer(fight.begin(), 1).fight(fight, 'heeds the signs');
  const me = fight.begin();
  new Newcomer(me, 1).fight(fight, 'heeds the signs', (step) => {
    if (step !== Number(won) - 1) return;
    Object.assign(me.scene, { ENERGYATOLVAN: NO_ENERGY - 1, TOLVANCOLPITO: 0 });
    hurtPlayer(me.scene);
  });
  me.releaseAll();
  me.wait(3);
  return me.scene.things.GAMEOVER.exists ? 'has lost' : 'has won';
}

/** Plays fights as people do who don't know them. Whoever heeds the signs must win, and nobody sooner. */
export function testFights(fights: readonly Fight[]): void {
  test.each(fights)('$name rewards whoever heeds the signs', (fight) => {
    const { takes } = fight;
    const now = Object.fromEntries(HABITS.map((habit) => [habit, measure(fight, habit)])) as Record<
      Habit,
      number | 'loses'
    >;
    const surprises = HABITS.filter((habit) => !isAbout(now[habit], takes[habit]));
    expect(surprises.length === 0 ? takes : now).toEqual(takes);
    const [reader, ...others] = HABITS.map((habit) => (now[habit] === 'loses' ? 999 : now[habit]));
    expect(reader).toBeLessThan(999);
    expect(reader).toBeLessThanOrEqual(Math.min(...others));
  });

  test.each(fights)('$name is won, even if he falls with the last blow', (fight) => {
    expect(fallAsHeWins(fight)).toBe('has won');
  });
}
