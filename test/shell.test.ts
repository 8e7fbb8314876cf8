/*
 * Plays the scenes around the chapters as a user would: loading screen, title, menu, story pages
 * and credits, together with the notices about saving. What has been saved before is given as
 * "file/element" strings, and the tests look into the store or at the scene that follows. Where a
 * disk is involved, its work ends only with disk.settle(), and the scene needs some steps after
 * that to show the outcome.
 */
import { expect, test } from 'vitest';
import type { Play } from '../src/framework/play.ts';
import type { Progress } from '../src/framework/progress.ts';
import { checkpoint } from '../src/framework/story/checkpoints.ts';
import type { Menu } from '../src/shell/menu.ts';
import { TestDisk } from './disk.ts';
import { play, resume } from './player.ts';

const openMenu = (saved: string[] = []) => {
  const me = play<Menu>('MENU', { saved });
  me.wait(1);
  return me;
};

test('from the loading screen over the title into the menu', () => {
  const me = play('CARICAMENTO');
  me.press(640, 360);
  expect(me.game.sceneName).toBe('Titolo');
  me.wait(1);
  expect(me.sounds).toContain('0TITOLO.mp3');
  me.press(640, 360);
  me.until(() => me.game.sceneName === 'MENU', 4, 'the menu opens');
});

test.each([{ isFull: false }, { isFull: true }])(
  'a browser that refuses to save says so before the game begins: $isFull',
  async ({ isFull }) => {
    const disk = new TestDisk();
    disk.isFull = isFull;
    const me = play('CARICAMENTO', { disk: disk.page() });
    await disk.settle();
    me.step();
    // The same line checks both cases: the warning must be there with a full disk and must be
    // missing with a working one.
    const words = [...me.scene.things.CARICAMENTO].map(({ text }) => text).join();
    expect(words.includes('does not let the game save')).toBe(isFull);
  },
);

test('a save is announced once it is safe; a store that is lost in play is told of once', async () => {
  const disk = new TestDisk();
  const me = play<Play>('CHAPTER1', { disk: disk.page() });
  me.ready();
  // The words may stand in the scene unseen, so a hidden notice counts as none.
  const notice = () => {
    const [words] = me.scene.things.TXTSAVE;
    return words.visible ? words.text : '';
  };
  // Expects silence between the checkpoint and the end of the disk's work, so a notice that comes
  // too early fails here. An older notice must have gone before the next call.
  const reach = async (progress: Progress) => {
    checkpoint(me.scene, progress);
    me.step(5);
    expect(notice()).toBe('');
    await disk.settle();
    me.step(5);
  };
  await reach(25);
  expect(notice()).toBe('PROGRESS SAVED');
  me.until(() => !notice());
  // From here on saving fails. The checkpoint at 50 tells of it, and the one at 65 has to stay
  // silent.
  disk.isFull = true;
  await reach(50);
  expect(notice()).toContain('stopped saving');
  me.until(() => !notice());
  await reach(65);
  expect(notice()).toBe('');
});

// CAPITOLISAVE25 marks a chapter as begun and keeps the menu on its page, while CAPITOLI marks it
// as finished and moves the menu one page on, here from 2 to 3.
test.each([
  { saved: [], page: 0, leads: 'TUTORIAL', what: 'a new player begins with the training' },
  {
    saved: ['CAPITOLO0/CAPITOLISAVE100'],
    page: 2,
    leads: 'INTRO',
    what: 'the story begins with its introduction',
  },
  { saved: ['CAPITOLO1/CAPITOLISAVE25'], page: 2, leads: 'CHAPTER1', what: 'a begun chapter goes on' },
  { saved: ['CAPITOLO1/CAPITOLI'], page: 3, leads: 'CHAPTER2', what: 'a finished chapter opens the next' },
])('$what', ({ saved, page, leads }) => {
  const me = openMenu(saved);
  expect(me.scene.page).toBe(page);
  me.tap('PLAY');
  me.until(() => me.game.sceneName === leads, 4, `${leads} starts`);
});

test('a double tap on the way out of a chapter does not start it again', () => {
  const me = resume('CHAPTER1', 25);
  me.tap('OPZIONI');
  // The place is read once, before the first tap, so that both taps land on the same spot even if
  // the button has gone by then.
  const { x, y } = me.scene.things.YES.first?.hitBox ?? { x: 0, y: 0 };
  for (let taps = 0; taps < 2; taps++) {
    me.press(x + 60, y + 50);
    me.wait(0.15);
  }
  // Leaves a chapter that the second tap might have started enough time to show itself.
  me.wait(4);
  expect(me.game.sceneName).toBe('MENU');
});

test('a finger pushes the pages aside, and not beyond the last one', () => {
  const me = openMenu();
  const push = (from: number, to: number) => {
    me.game.input.touchDown(1, from, 250);
    me.step(3);
    me.game.input.touchMove(1, to, 260);
    me.game.input.touchUp(1);
    me.step(2);
    return me.scene.page;
  };
  // Each push goes on from the page that the one before has left: 0 to 1, 1 to 2, back to 1. The
  // last moves only 30 px, which is too short to turn a page.
  expect([push(600, 400), push(600, 400), push(400, 600), push(400, 430)]).toEqual([1, 2, 1, 1]);
  expect([push(400, 600), push(400, 600)]).toEqual([0, 0]);
  expect(push(1210, 1000), 'a push that begins on an arrow turns one page').toBe(1);
});

test('a locked page opens only after a question', () => {
  const me = openMenu();
  for (let page = 0; page < 4; page++) me.tap('MENUDX');
  expect(me.scene.things.PLAY.first?.visible).toBe(false);
  me.tap('UNLOCKALL');
  // DELETENO and DELETEYES answer this question as well as the one about a new game.
  me.tap('DELETENO');
  expect(me.scene.things.PLAY.first?.visible).toBe(false);
  me.tap('UNLOCKALL');
  me.tap('DELETEYES');
  expect(me.scene.things.PLAY.first?.visible).toBe(true);
  expect(me.store.has('UNLOCKALL', 'ON')).toBe(true);
});

test('a new game asks first, then deletes the chapters and nothing else', () => {
  const kept = ['CAPITOLO0/CAPITOLISAVE100', 'LINGUA/ENGLISH', 'IMMERSIVE/ON'];
  const lost = ['CAPITOLO1/CAPITOLI', 'CAPITOLO1/DKCOIN', 'CAPITOLO2/CAPITOLISAVE25', 'UNLOCKALL/ON'];
  const me = openMenu([...kept, ...lost]);
  const has = (element: string) => me.store.has(...(element.split('/') as [string, string]));
  // All seven entries together make 20 percent. The three that are kept make 2, which is what
  // remains after the deletion below.
  expect(me.scene.CALCOLOPERC).toBe(20);
  me.tap('NEW');
  // The finger that opened the question cannot answer it.
  expect(has('CAPITOLO1/CAPITOLI')).toBe(true);
  me.tap('DELETENO');
  expect(has('CAPITOLO1/CAPITOLI')).toBe(true);
  me.tap('NEW');
  me.tap('DELETEYES');
  // Filtering instead of a yes or no lets a failure name the entries that were left over.
  expect(lost.filter(has)).toEqual([]);
  expect(kept.filter(has)).toEqual(kept);
  expect(me.scene.CALCOLOPERC).toBe(2);
});

test('Enter closes the way to 100 %, and starts nothing', () => {
  const me = openMenu();
  me.tap('PERCENTUALE');
  me.key('Enter');
  expect(me.scene.things.HOWTOREACH.exists).toBe(false);
  // A scene started by Enter would have replaced the menu by then.
  me.wait(4);
  expect(me.game.sceneName).toBe('MENU');
});

test('the language changes at once and is remembered', () => {
  const me = openMenu();
  const heading = () => me.scene.things.BBTITOLOPAG.first?.text;
  expect(heading()).toContain('FIRST STEPS');
  me.tap('LINGUA');
  expect(heading()).toContain('I PRIMI PASSI');
  expect(me.store.has('LINGUA', 'ITALIANO')).toBe(true);
  me.tap('LINGUA');
  // English has no mark of its own here: going back to it takes the Italian one away.
  expect(me.store.has('LINGUA', 'ITALIANO')).toBe(false);
});

test.each([
  { scene: 'INTRO', pages: 3, next: 'CHAPTER1' },
  { scene: 'FINALE', pages: 7, next: 'CREDITI' },
])('$scene turns its pages by itself, and can be skipped', ({ scene, next }) => {
  // The reader touches nothing, so only the scene itself can bring him to the next one.
  const reader = play(scene);
  reader.until(() => reader.game.sceneName === next, 180, 'the last page is over');
  const hasty = play(scene);
  hasty.wait(1);
  hasty.tap('SALTA');
  hasty.until(() => hasty.game.sceneName === next, 4, 'the story is skipped');
});

test('the credits lead back to the menu', () => {
  const me = play('CREDITI');
  me.until(() => me.game.sceneName === 'MENU', 90, 'the roll has ended');
});
