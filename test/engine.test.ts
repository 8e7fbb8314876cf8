/*
 * Tries the parts of the engine without any chapter: bodies, animation, rules, input, sound and
 * the store. The tests of bodies and rules open a small yard in a real game and move it on step by
 * step, pressing keys on the body before a step so that the step can heed them. Input and sound
 * are driven by hand in the same way, with their own steps. The store writes to a disk in memory,
 * which has to settle before its answer can be seen.
 */
import { describe, expect, test } from 'vitest';
import { Body } from '../src/engine/body.ts';
import { Game } from '../src/engine/game.ts';
import { Input } from '../src/engine/input.ts';
import { Scene } from '../src/engine/scene.ts';
import { Channels } from '../src/engine/sound.ts';
import { Store } from '../src/engine/store.ts';
import { TestDisk } from './disk.ts';

/** A scene with a floor at 600, a ledge at 400 and a wall at the right. */
class Yard extends Scene<'HERO' | 'SOLID'> {
  static readonly areas = [];
  /**
   * The steps of the clock at which the rule of the sunshine held; the test of once reads them.
   */
  readonly held: number[] = [];
  isSunny = true;

  /**
   * The numbers decide what the tests expect. He is 100 high, so he stands at y 500 on the floor
   * and at y 300 on the ledge. He is 50 wide, so the wall at 400 stops him at x 350.
   */
  constructor(game: Game) {
    super(game, { names: ['HERO', 'SOLID'], factsOf: () => undefined, settingOf: () => undefined });
    const hero = this.things.HERO.create({ x: 0, y: 500, width: 50, height: 100 });
    hero.body = new Body(hero, { x: 0, y: 0, width: 50, height: 100 });
    this.things.SOLID.create({ x: -500, y: 600, width: 2000, height: 100, solid: 'wall' });
    this.things.SOLID.create({ x: 0, y: 400, width: 200, height: 20, solid: 'ledge' });
    this.things.SOLID.create({ x: 400, y: 0, width: 50, height: 600, solid: 'wall' });
  }

  rules(): void {
    // While it is not sunny, once is not even asked, and that is what breaks the run of the rule.
    if (this.isSunny && this.once('sunshine')) this.held.push(this.clock.steps);
  }
}

function openYard() {
  const game = new Game({ scenes: { Yard }, sounds: {} });
  game.goTo('Yard');
  game.enter();
  const yard = game.scene as Yard;
  const hero = yard.things.HERO.first!;
  const run = (steps: number, each: () => void = () => {}) => {
    for (let i = 0; i < steps; i++) {
      each();
      game.step();
    }
  };
  // These five steps count on the clock, so a test that reads its steps must add them.
  run(5);
  return { game, yard, hero, body: hero.body!, run };
}

describe('a body', () => {
  test('speeds up, is stopped by a wall and brakes', () => {
    const { hero, body, run } = openYard();
    run(30, () => body.press('right'));
    expect(body.speedX).toBe(280);
    run(120, () => body.press('right'));
    expect(hero.x).toBeCloseTo(350);
    expect(body.speedX).toBe(0);
  });

  test('stands as soon when it turns round as when no key is pressed', () => {
    const stops = (['none', 'left'] as const).map((key) => {
      const { hero, body, run } = openYard();
      run(20, () => body.press('right'));
      // For 'none' nothing is pressed and he just rolls out. For 'left' the key is let go as soon
      // as he no longer moves right, so that he does not set off the other way.
      while (body.speedX > 0) run(1, () => key === 'left' && body.press(key));
      return hero.x;
    });
    // A precision of -1 allows a difference of less than 5, half of ten.
    expect(stops[1]).toBeCloseTo(stops[0], -1);
  });

  test('jumps through a ledge from below and lands on it', () => {
    const { hero, body, run } = openYard();
    run(1, () => body.press('jump'));
    expect(body.isJumping).toBe(true);
    run(100);
    expect(hero.y).toBeCloseTo(300);
    expect(body.isJumping).toBe(false);
  });

  test('may jump just after it has left a ledge, but not later and not twice', () => {
    // Steps that pass in the air before the jump is pressed: at 60 a second, 3 are 0.05 s and 15
    // are 0.25 s.
    for (const [steps, jumps] of [
      [3, true],
      [15, false],
    ] as const) {
      const { hero, body, run } = openYard();
      // The ledge ends at 200, so from here he is soon over its edge.
      hero.set({ x: 190, y: 300 });
      run(2);
      while (body.onFloor) run(1, () => body.press('right'));
      run(steps);
      run(1, () => body.press('jump'));
      expect(body.hasJumped).toBe(jumps);
      run(2);
      run(1, () => body.press('jump'));
      // This holds for both rows: the early jump must not be followed by a second one in the air,
      // and the late one is still refused.
      expect(body.hasJumped).toBe(false);
    }
  });

  test('climbs to the top of a ladder and no higher, and jumps from there', () => {
    const { yard, hero, body, run } = openYard();
    // It reaches from the floor up to 400. With his feet at its top he is at y 300, which is
    // checked below with a little play.
    yard.things.SOLID.create({ x: 250, y: 400, width: 50, height: 200, solid: 'ladder' });
    hero.x = 250;
    run(150, () => body.press('up'));
    expect(body.onLadder).toBe(true);
    expect(Math.abs(hero.y - 300)).toBeLessThan(4);
    run(1, () => body.press('jump'));
    expect(body.hasJumped).toBe(true);
  });

  test('jumps as it lands if it was told just before, and not much earlier', () => {
    for (const [early, jumps] of [
      [4, true],
      [12, false],
    ] as const) {
      const { hero, body, run } = openYard();
      // At x 300 he falls between the ledge and the wall, straight down to the floor.
      hero.set({ x: 300, y: 100 });
      // Foretells from his present speed whether he will have reached the floor, y 500, within so
      // many steps. At 600 a second, 4 steps are 40, so the press comes from y 460 on.
      const landsAt = () => hero.y + body.speedY * (early / 60) >= 500;
      run(1);
      while (!landsAt()) run(1);
      run(1, () => body.press('jump'));
      let jumped = false;
      for (let i = 0; i < early + 5; i++) {
        run(1);
        // The flag goes out again after a jump, so each step must be looked at; the five steps
        // beyond the landing leave room for it.
        jumped ||= body.hasJumped;
      }
      expect(jumped).toBe(jumps);
    }
  });

  test('strokes at any depth where it swims', () => {
    const { hero, body, run } = openYard();
    body.swims = true;
    hero.y = 0;
    run(20);
    run(1, () => body.press('jump'));
    expect(body.speedY).toBeLessThan(0);
  });
});

test('a frame shows that is chosen together with an animation, whichever is written first', () => {
  const { hero } = openYard();
  // The frame is written first here, so an animation that set the frame back as it is written
  // would lose the 7.
  expect(hero.set({ frame: 7, animation: 3 }).frame).toBe(7);
});

test('a rule marked once holds again only after it has failed for a step', () => {
  const { yard, run } = openYard();
  run(10);
  yard.isSunny = false;
  run(1);
  yard.isSunny = true;
  run(10);
  // An open menu does not break the run: nobody asks then.
  yard.isHalted = true;
  yard.isSunny = false;
  run(10);
  yard.isHalted = false;
  yard.isSunny = true;
  run(10);
  // Five steps from openYard, ten in the sun and one without make 16, so the rule holds anew at
  // step 17. The halted steps without sun add no third entry.
  expect(yard.held).toEqual([1, 17]);
});

describe('input', () => {
  const button = { x: 0, y: 0, width: 100, height: 100 };

  test('no tap is too short, and one press works one button', () => {
    const input = new Input();
    input.touchDown(1, 50, 50);
    // Down and up both come before the step begins, and the touch must still last for that one
    // step.
    input.touchUp(1);
    input.startStep();
    expect(input.touches(button)).toBe(true);
    expect(input.press(button)).toBe(true);
    expect(input.press(button)).toBe(false);
    input.endStep();
    input.startStep();
    expect(input.touches(button)).toBe(false);
    expect(input.press(button)).toBe(false);
  });

  test('whoever lets go is heard in the next step', () => {
    const input = new Input();
    input.touchDown(1, 50, 50);
    input.keyDown('d');
    input.startStep();
    // This step has already seen the finger and the key, so nothing need keep them alive once they
    // are let go.
    input.endStep();
    input.touchUp(1);
    input.keyUp('d');
    input.startStep();
    expect(input.touches(button) || input.isHeld('d')).toBe(false);
  });

  test('a finger that slides on holds a button, but presses nothing', () => {
    const input = new Input();
    // This is outside the button, which ends at 100; the finger gets there only by sliding.
    input.touchDown(1, 300, 50);
    input.startStep();
    input.endStep();
    input.touchMove(1, 50, 50);
    input.startStep();
    expect(input.touches(button)).toBe(true);
    expect(input.press(button)).toBe(false);
  });

  test('nothing stays held when the page is left', () => {
    const input = new Input();
    input.touchDown(1, 50, 50);
    input.keyDown('d');
    input.letGo();
    // No step begins in between: letGo works at once.
    expect(input.touches(button) || input.isHeld('d')).toBe(false);
  });
});

describe('sound', () => {
  test('a channel is silent once the file is over, also when nothing can be heard', () => {
    const channels = new Channels({ chime: { seconds: 0.5 }, song: { seconds: 0.5, loop: [0, 0.5] } });
    channels.play('chime', { channel: 1 });
    channels.play('song', { channel: 0, loop: true });
    // Half a second is 30 steps, so the 31st is past the end of the chime, while the song has gone
    // round.
    for (let step = 0; step < 31; step++) channels.step();
    expect([channels.isPlaying(0), channels.isPlaying(1)]).toEqual([true, false]);
  });

  test('a sound is repeated as long as its cause lasts, and ends with it alone', () => {
    const channels = new Channels({ fire: { seconds: 1, channel: 5 }, key: { seconds: 1, channel: 5 } });
    const files = () => [...channels.playing.values()].map(({ file }) => file);
    channels.loopWhile(true, 'fire');
    // That is 1.5 s for a file of one second, after a single call: the sound must go round by
    // itself.
    for (let step = 0; step < 90; step++) channels.step();
    expect(files()).toEqual(['fire']);
    channels.loopWhile(false, 'fire');
    expect(files()).toEqual([]);
    channels.play('key');
    // The key rings on the same channel 5, so stopping whatever plays there would be wrong; the
    // file has to match.
    channels.loopWhile(false, 'fire');
    expect(files(), 'what is found there rings on').toEqual(['key']);
  });

  test('while the room stands still only music goes on, and a sound is heard to its end afterwards', () => {
    const channels = new Channels({ scream: { seconds: 0.5 } });
    channels.play('song', { channel: 1, loop: true });
    channels.play('scream', { channel: 3 });
    channels.halt(true);
    // A whole second passes, twice the length of the scream. It is still heard afterwards because
    // its time stands still meanwhile.
    for (let step = 0; step < 60; step++) channels.step();
    expect([channels.isPlaying(1), channels.isPlaying(3)]).toEqual([true, false]);
    channels.halt(false);
    expect(channels.isPlaying(3)).toBe(true);
  });

  test('a change of scene ends loops, and lets short sounds ring out', () => {
    const channels = new Channels({ a: { seconds: 9 } });
    // Only channel 0 loops. Channel 5 holds a short sound too, but ends because it is not among
    // those that may ring out.
    for (const channel of [0, 1, 2, 5]) channels.play('a', { channel, loop: channel === 0 });
    channels.stopAll({ ringOut: [1, 2] });
    expect([...channels.playing.keys()]).toEqual([1, 2]);
  });
});

describe('the store', () => {
  test('keeps what two open pages write, and what the next run finds', async () => {
    const disk = new TestDisk();
    const [one, other] = [new Store(disk.page()), new Store(disk.page())];
    await Promise.all([one.open(), other.open()]);
    one.write('CAPITOLO1', 'CAPITOLI');
    one.write('CAPITOLO1', 'CAPITOLISAVE25');
    // The other page hears of a write through the disk, so the test has to wait before it asks
    // there.
    await disk.settle();
    expect(other.has('CAPITOLO1', 'CAPITOLI'), 'the other page hears of it').toBe(true);
    other.write('CAPITOLO1', 'DKCOIN');
    other.delete('CAPITOLO1', 'CAPITOLISAVE25');
    await disk.settle();
    expect([...disk.kept.keys()]).toEqual(['CAPITOLO1/CAPITOLI', 'CAPITOLO1/DKCOIN']);
    // A fresh store on a new page knows nothing but what the disk has kept.
    const next = new Store(disk.page());
    await next.open();
    expect(next.has('CAPITOLO1', 'CAPITOLI')).toBe(true);
    expect(next.has('CAPITOLO1', 'CAPITOLISAVE25')).toBe(false);
  });

  test('clears one file and no other', () => {
    const store = new Store();
    store.write('CAPITOLO1', 'CAPITOLI');
    // This name begins with the other one, so clearing by the bare beginning of the key would take
    // both.
    store.write('CAPITOLO10', 'CAPITOLI');
    store.clear('CAPITOLO1');
    expect([store.has('CAPITOLO1', 'CAPITOLI'), store.has('CAPITOLO10', 'CAPITOLI')]).toEqual([false, true]);
  });

  test('plays on while the disk refuses, and catches up when it no longer does', async () => {
    const disk = new TestDisk();
    const store = new Store(disk.page());
    disk.isFull = true;
    store.write('CAPITOLO1', 'CAPITOLI');
    await disk.settle();
    expect([store.has('CAPITOLO1', 'CAPITOLI'), store.isSafe, store.refused]).toEqual([true, false, true]);
    disk.isFull = false;
    store.write('CAPITOLO2', 'CAPITOLI');
    await disk.settle();
    // Two entries, though the second write named just one: the refused one has gone along with it.
    expect([disk.kept.size, store.isSafe, store.refused]).toEqual([2, true, false]);
  });
});
