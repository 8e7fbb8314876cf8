/*
 * Plays the training from its instructions to the way home, and looks at what happens when he
 * strays from the plan. readInstructions has to come first where missions are played, and train
 * then takes them in order, since later ones need the items and the place that earlier ones leave
 * him with. Progress is read from two values: NUMMISSIONE, the number of the current mission, and
 * the animation of MISSIONEBASE, which turns from 0 to 1 when a mission is fulfilled.
 */
import { expect, test } from 'vitest';
import type { Tutorial } from '../src/chapters/tutorial/memory.ts';
import { beginMission } from '../src/chapters/tutorial/missions.ts';
import { type Player, play } from './player.ts';

function readInstructions(me: Player<Tutorial>): void {
  me.until(() => me.scene.things.TUTBUTTON.exists);
  expect(me.scene.things.CAPITOLO1.exists, 'the first page can be read').toBe(false);
  me.wait(15);
  for (let page = 0; page < 7; page++) me.tap('TUTBUTTON');
  me.ready();
  me.wait(2);
  expect(me.scene.things.CAPITELLO.exists, 'the title can be read, too').toBe(true);
}

function train(me: Player<Tutorial>): void {
  // Waits for a number above the mission, not for the next one exactly, so it also passes if the
  // count has already moved on.
  const isDone = (mission: number) =>
    me.until(() => me.scene.NUMMISSIONE > mission, 5, `mission ${mission} is over`);
  me.walkTo('CESTINO');
  isDone(1);
  me.hold('run');
  me.hold('left');
  // The keys stay down until the mission itself says that he has run far enough.
  me.until(() => me.scene.things.MISSIONEBASE.first?.animation === 1, 10, 'he has run to the tree');
  me.releaseAll();
  isDone(2);
  me.walkTo('LAMPIONCINO');
  me.jump();
  me.wait(1);
  expect(me.sounds, 'the jingle is heard to its end').toContain('0MISSIONCOMPLETED.mp3');
  isDone(3);
  me.use('BIRRA');
  me.wait(1.5);
  me.use('RAMO');
  isDone(4);
  expect(me.scene.things.BIRRA.exists, 'what he has taken floats away').toBe(false);
  me.useItem('ITEMRIFIUTO', 'CESTINO');
  isDone(5);
  me.walkTo('PALLONE');
  me.jump();
  // He acts 0.3 seconds into the jump, while he is still in the air. From the ground the same act
  // only gets him a hint.
  me.wait(0.3);
  me.act();
  expect(me.line, 'with bare hands a jump does not help').toContain('Too high for my hands');
  me.wait(1);
  me.select('ITEMOMBRELLO');
  me.act();
  expect(me.line, 'from the ground he hears that he is right').toContain('With a jump');
  // The refused try leaves the umbrella in his hand, so the jump that follows needs no new
  // selection.
  expect(me.scene.selected).toBe('ITEMOMBRELLO');
  me.jump();
  me.wait(0.3);
  me.act();
  me.until(() => me.scene.isComplete, 2, 'the ball is hit');
  me.until(() => me.scene.things.PALLONE.first?.animation === 2, 5, 'it has come to rest');
  expect(me.scene.named?.thing.name, 'it lies out of his reach').not.toBe('PALLONE');
}

test.each([
  { weather: 0, saved: 'CAPITOLISAVE100', reward: 'FARFALLA' },
  { weather: 1, saved: 'CAPITOLISAVE200', reward: 'ARCOBALENO' },
] as const)(
  'the training in weather $weather, and the way back to the menu',
  ({ weather, saved, reward }) => {
    const me = play<Tutorial>('TUTORIAL', { weather });
    readInstructions(me);
    train(me);
    expect(me.store.has('CAPITOLO0', saved)).toBe(true);
    expect(me.scene.things[reward].exists).toBe(true);
    me.walkTo('CESTINO', { run: true });
    me.until(() => me.scene.FINE === 1, 6, 'he is at home');
    // Once FINE is 1 these buttons must neither bring the instructions back nor hold up the way to
    // the menu.
    for (const button of ['RETRYTUT', 'RETRYTUT', 'COMMANDTUT'] as const) me.tap(button);
    expect(me.scene.things.TUTBASE.exists).toBe(false);
    me.until(() => me.game.sceneName === 'MENU', 10);
  },
);

test('after a look at the menu he reads on from the same page', () => {
  const me = play<Tutorial>('TUTORIAL');
  me.until(() => me.scene.things.TUTBUTTON.exists);
  me.tap('TUTBUTTON');
  me.tap('OPZIONI');
  me.tap('NO');
  me.wait(1);
  // One tap has led to picture 1, and opening and refusing the options must not set it back.
  expect(me.scene.things.TUTDISEGNO.first?.animation).toBe(1);
});

test('the button that shows the instructions again also takes them away', () => {
  const me = play<Tutorial>('TUTORIAL');
  readInstructions(me);
  for (const isOpen of [true, false]) {
    me.tap('COMMANDTUT');
    expect(me.scene.things.TUTBASE.exists).toBe(isOpen);
  }
});

test('who has run to the bin is shown how to walk', () => {
  const me = play<Tutorial>('TUTORIAL');
  readInstructions(me);
  me.hold('run');
  me.hold('right');
  me.wait(4);
  me.releaseAll();
  me.wait(1);
  expect(me.scene.things.MISSIONEBASE.first?.animation, 'the mission is still open').toBe(0);
  expect(me.scene.things.TUTDISEGNO.first?.animation).toBe(1);
  // A short walk without the run key is enough, in either direction: here he walks away from the
  // bin.
  me.hold('left');
  me.wait(0.3);
  me.releaseAll();
  expect(me.scene.things.MISSIONEBASE.first?.animation).toBe(1);
  expect(me.scene.things.TUTDISEGNO.exists).toBe(false);
});

test('what he has in his hand stays there until its mission begins, and keeps him from nothing', () => {
  const me = play<Tutorial>('TUTORIAL');
  readInstructions(me);
  // Jumps over the first three missions, so that he can pick things up at once.
  beginMission(me.scene, 4);
  me.use('BIRRA');
  // The bin belongs to mission 5. During mission 4 he gets an answer in words and keeps the item.
  me.useItem('ITEMRIFIUTO', 'CESTINO');
  expect(me.line).not.toBe('');
  me.walkTo('RAMO');
  me.act();
  // The branch gives him a second item although his hand is full, and the first one stays
  // selected.
  expect([me.scene.items, me.scene.selected]).toEqual([['ITEMRIFIUTO', 'ITEMOMBRELLO'], 'ITEMRIFIUTO']);
  me.until(() => me.scene.NUMMISSIONE === 5);
  me.walkTo('CESTINO');
  // No selection is needed: the item has been in his hand since mission 4.
  me.act();
  expect(me.scene.items).toEqual(['ITEMOMBRELLO']);
});
