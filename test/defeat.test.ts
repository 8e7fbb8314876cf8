/*
 * Checks what a defeat costs and what it leaves alone. A test begins a play or resumes a saved
 * place, changes the scene, and tries again, with tryAgain or by holding an arrow. Then it looks
 * at the variables of the scene, its items or the state of his figure. One test instead resumes
 * the same place twice, to see that the two share nothing.
 */
import { expect, test } from 'vitest';
import type { Chapter5 } from '../src/chapters/chapter5/memory.ts';
import { takeItem } from '../src/framework/interface/item-bar.ts';
import type { Play } from '../src/framework/play.ts';
import { hurtPlayer, loseGame } from '../src/framework/player/energy.ts';
import { placePlayer } from '../src/framework/rooms/travel.ts';
import { checkpoint } from '../src/framework/story/checkpoints.ts';
import { type Player, play, resume, STARTS } from './player.ts';

/** These follow what shows on the screen just now. */
const PASSING = ['SFUMACAPITELLO', 'SAVEMODE', 'VARCOMMENTO', 'VARDIALOGO'];

/** What the story remembers: its variables have names in capitals. */
const memoryOf = ({ scene }: Player<Play>): Record<string, unknown> => {
  const variables = Object.entries(scene).filter(
    ([name]) => /^[A-Z0-9]+$/.test(name) && !PASSING.includes(name),
  );
  // Names with small letters do not pass the pattern, so his items and his place are added by
  // hand. The items are copied, or the list taken before the defeat could change along with the
  // scene's own.
  return { ...Object.fromEntries(variables), items: [...scene.items], x: scene.avatar.middle[0] };
};

/** Nothing can hurt him in the training. */
const PLACES = STARTS.filter(({ scene }) => scene !== 'TUTORIAL');

function loseAndTryAgain(me: Player<Play>): void {
  loseGame(me.scene);
  me.tryAgain();
}

test.each(PLACES)('a defeat costs nothing but the way from the door in $scene $saved', ({ scene, saved }) => {
  const me = play<Play>(scene, { saved });
  me.ready();
  const before = memoryOf(me);
  loseAndTryAgain(me);
  expect(memoryOf(me)).toEqual(before);
});

test('what was saved in the room is kept; the rest of it begins anew', () => {
  const me = play<Play>('CHAPTER1');
  me.ready();
  takeItem(me.scene, 'ITEMTICKET');
  checkpoint(me.scene, 25);
  me.wait(1);
  takeItem(me.scene, 'ITEMTE');
  loseAndTryAgain(me);
  expect(me.scene.items).toEqual(['ITEMTICKET']);
});

test('a saved place stays as it is, whatever happens after it', () => {
  // Each call resumes the place anew: the next line writes into one scene, the last one reads
  // another.
  const fallenAt = () => resume<Chapter5>('CHAPTER5', 20).scene.fallen;
  fallenAt().TECAMONSTER5 = { x: 100 };
  expect(fallenAt().TECAMONSTER5).not.toEqual({ x: 100 });
});

test('whoever fell through the trapdoor stands on the floor again', () => {
  const me = resume<Play>('CHAPTER4', 90);
  placePlayer(me.scene, 3500);
  me.tryAgain();
  me.wait(2);
  expect(me.scene.gameOverAt).toBeUndefined();
});

test('whoever was struck down is no ghost when he tries again', () => {
  const me = resume<Play>('CHAPTER5', 30);
  // This value grows with each hit; at 3 the next blow strikes him down.
  me.scene.ENERGYATOLVAN = 3;
  hurtPlayer(me.scene);
  me.tryAgain();
  expect(me.scene.avatar.opacity).toBe(255);
});

test('a thumb that stays on the arrow where it has pressed to try again walks on', () => {
  const me = resume<Play>('CHAPTER1', 25);
  loseGame(me.scene);
  me.until(() => me.scene.things.GAMEOVERTESTO.exists, 10, 'the invitation to try again');
  // There is no tryAgain here: one press begins the new try and, still held, makes him walk.
  me.hold('right');
  me.wait(1);
  expect(me.scene.avatar.body.isMoving).toBe(true);
});
