/*
 * Plays scenes through the simulated player and checks what the menu, the restart button, the
 * conversation sign and leaving the full screen do to a running game. The tests tap or touch, let
 * game time pass with `wait`, 60 steps a second, and then read the things and variables of the
 * scene. A restart shows as a new scene object.
 */
import { expect, test } from 'vitest';
import type { Play } from '../src/framework/play.ts';
import { loseGame } from '../src/framework/player/energy.ts';
import { play, standIn } from './player.ts';

const start = (scene = 'CHAPTER1', saved: string[] = []) => {
  const me = play<Play>(scene, { saved });
  me.ready();
  return me;
};

/** What the restart button asks. */
const questionOf = ({ things }: Play) => things.BARRARETRY.first?.captions[0].text.replace('\n', ' ');

test.each([
  { from: 'play', before: [], saved: [], words: 'restart the chapter' },
  { from: 'play', before: [], saved: ['CAPITOLO1/CAPITOLISAVE25'], words: 'go back to your last save' },
  { from: 'the open menu', before: ['OPZIONI'], saved: [], words: 'restart the chapter' },
  { from: 'a page of the menu', before: ['OPZIONI', 'COMANDI'], saved: [], words: 'restart the chapter' },
] as const)('the restart asks first, from $from: $words', ({ before, saved, words }) => {
  // The table is `as const`, so its lists are readonly and must be copied for a parameter that
  // takes a plain array.
  const me = start('CHAPTER1', [...saved]);
  // `me.scene` gives whatever scene runs at the moment. The first one is kept here to tell later
  // whether it has been replaced.
  const { scene } = me;
  for (const button of before) me.tap(button);
  me.tap('RETRY');
  expect(questionOf(scene)).toContain(words);
  me.wait(8);
  expect(questionOf(scene), 'it goes by itself').toBeUndefined();
  // A tap lasts 4 steps, so the second lands about 0.07 s after the first and must not count as
  // the answer. After 0.4 s more a tap does.
  for (let taps = 0; taps < 2; taps++) me.tap('RETRY');
  expect(me.scene, 'a double tap only asks').toBe(scene);
  me.wait(0.4);
  me.tap('RETRY');
  expect(me.scene).not.toBe(scene);
  expect(me.game.device.wantsFullScreen).toBe(true);
});

test('a training that was finished before still begins anew', () => {
  const me = play<Play>('TUTORIAL', { saved: ['CAPITOLO0/CAPITOLISAVE100'] });
  me.tap('RETRYTUT');
  expect(questionOf(me.scene)).toContain('restart the chapter');
});

test('the game-over card waits until the menu is closed', () => {
  const me = start();
  loseGame(me.scene);
  me.tap('OPZIONI');
  // Three times as long as the wait after the menu closes, so a card that is merely slow cannot
  // pass for one that is held back.
  me.wait(3);
  expect(me.scene.things.GAMEOVER.exists).toBe(false);
  me.tap('NO');
  me.wait(1);
  expect(me.scene.things.GAMEOVER.exists).toBe(true);
});

test('a thumb that rests on "back to game" does not make him walk', () => {
  const me = start();
  const [x] = me.scene.avatar.middle;
  me.tap('OPZIONI');
  // The finger is never lifted, unlike with `tap`: it closes the menu and then goes on lying there
  // for the whole second.
  me.game.input.touchDown(1, 140, 470);
  me.wait(1);
  expect([me.scene.isHalted, me.scene.avatar.middle[0]]).toEqual([false, x]);
});

test('in immersive mode the way to the menu can still be seen', () => {
  const me = start();
  for (const button of ['OPZIONI', 'OPTIONS', 'FLAG', 'OK', 'NO'] as const) me.tap(button);
  me.wait(1);
  const opacity = (name: 'OPZIONI' | 'RETRY' | 'PULSANTESX') => me.scene.things[name].first?.opacity;
  expect([opacity('OPZIONI'), opacity('RETRY'), opacity('PULSANTESX')]).toEqual([100, 100, 0]);
});

test('with a mouse a sign tells how a conversation goes on', () => {
  const me = standIn('CHAPTER1', 'HALL', 'MISS');
  const sign = () => me.scene.things.PULSANTEAZIONE.first?.opacity;
  const rightClick = () => {
    me.game.input.mouseUp('right', 640, 300);
    me.wait(1);
  };
  me.game.input.mouseUp('left', 640, 300);
  me.wait(1);
  expect(sign()).toBe(0);
  rightClick();
  expect(sign()).toBe(255);
  // The conversation ends while its last line is still in the box, so one more click is needed
  // below. The limit of 20 stops a talk that would never end.
  for (let line = 0; me.scene.conversation && line < 20; line++) rightClick();
  expect(sign(), 'the last line still stands').toBe(255);
  rightClick();
  expect([me.line, sign()]).toEqual(['', 0]);
});

test('who leaves the full screen finds the game waiting, and who has paused it stays in the menu', () => {
  const me = start();
  // The second round leaves the full screen with the menu already open, which must not close it
  // again.
  for (const _ of [1, 2]) {
    me.game.input.stepOut();
    me.wait(1);
    expect([me.scene.DOVESEI, me.scene.isHalted]).toEqual([1, true]);
  }
});
