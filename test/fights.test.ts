/*
 * Plays short scenes from fights in several chapters and checks what a press, a wound or a line of
 * text does in them. standIn puts him into a room at a given place and progress, with the story
 * changed where a test needs it. Then he acts, walks or waits, and the test reads the scene:
 * FIGHTMODE, the selected item, COLPISCI for a blow under way, and the line on the screen. Many
 * tests hang on short waits, so their lengths are part of what is checked.
 */
import { expect, test } from 'vitest';
import { CHAPTER4 as LINES } from '../src/content/chapter4.ts';
import type { RoomName } from '../src/content/rooms.ts';
import { say, think } from '../src/framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../src/framework/play.ts';
import { hurtPlayer } from '../src/framework/player/energy.ts';
import { strikePose } from '../src/framework/player/poses.ts';
import { converse } from '../src/framework/story/conversation.ts';
import { standIn } from './player.ts';

/** When help is offered to somebody who has been hit twice: the last moment without, the first with it. */
test.each<{ chapter: number; room: RoomName; x: number; before: object; from: object }>([
  { chapter: 2, room: 'BAGNOV', x: 300, before: { FENDENTI: 2 }, from: { FENDENTI: 3 } },
  { chapter: 2, room: 'BAGNOV', x: 1560, before: { UCCISA: 1 }, from: { UCCISA: 1, BOMBAHIT: 1 } },
  { chapter: 3, room: 'PISCINE', x: 400, before: { PLANTHIT: 2 }, from: { PLANTHIT: 3 } },
  { chapter: 3, room: 'PC2', x: 200, before: {}, from: { SLUG1MORTO: 1 } },
  { chapter: 3, room: 'VASCHE', x: 3900, before: { CALAMITAFISICA: 1 }, from: {} },
  { chapter: 4, room: 'SURVEILLANCE', x: 300, before: { STOPCEILING: 1 }, from: {} },
  {
    chapter: 4,
    room: 'SURVEILLANCE',
    x: 300,
    before: { STOPCEILING: 1 },
    from: { STOPCEILING: 1, PALAPRESA: 1 },
  },
  {
    chapter: 5,
    room: 'BOSSFINALE',
    x: 200,
    before: { BOSSFINALECOLPITO: 3 },
    from: { BOSSFINALECOLPITO: 4 },
  },
])('$room offers help with $from, and not yet with $before', ({ chapter, room, x, before, from }) => {
  // The energy is set last, so it overrides the story of the row. Help counts as offered if the
  // can is there or if he has already drunk it, which brings the value from 2 to 0. In the first
  // row FENDENTI 2 must give false and FENDENTI 3 true.
  const offersHelp = (story: object) => {
    const me = standIn(`CHAPTER${chapter}`, room, x, { story: { ...story, ENERGYATOLVAN: 2 } });
    me.step(3);
    return me.scene.things.POWERUP.exists || me.scene.ENERGYATOLVAN === 0;
  };
  expect([offersHelp(before), offersHelp(from)]).toEqual([false, true]);
});

test('who catches his breath at the door keeps his knife drawn, and the plant waits for him', () => {
  const me = standIn('CHAPTER2', 'BAGNOV', 150, { story: { items: ['ITEMSVIZZERO'] } });
  me.select('ITEMSVIZZERO');
  me.step();
  expect(me.scene.FIGHTMODE).toBe(1);
  me.wait(4);
  // After four quiet seconds the fight rests, yet the knife stays selected; coming nearer is
  // enough to wake the fight again.
  expect([me.scene.FIGHTMODE, me.scene.selected]).toEqual([0, 'ITEMSVIZZERO']);
  me.walkTo(260);
  expect(me.scene.FIGHTMODE).toBe(1);
});

test('a bare hand in a fight takes up the weapon and strikes, whatever hangs on the wall', () => {
  const me = standIn('CHAPTER4', 'SALASERVER', 'SERVER1', { progress: 60 });
  // Nothing was selected before: this one press both takes up the weapon and strikes with it.
  me.act();
  expect([me.scene.selected, me.scene.COLPISCI]).toEqual(['ITEMPICCONE', 1]);
  me.tap('ITEMPICCONE');
  expect(me.scene.selected, 'nobody puts it away now').toBe('ITEMPICCONE');
});

test('a tap on the sign of the fight strikes, a thumb at the edge of the arrow beside it does not', () => {
  const me = standIn('CHAPTER4', 'SALASERVER', 900, { progress: 60 });
  // Both taps are at the same height and only 30 apart, on either side of the border between arrow
  // and sign.
  me.press(390, 680);
  expect(me.scene.COLPISCI).toBe(0);
  me.press(420, 680);
  expect(me.scene.COLPISCI).toBe(1);
});

test('there is one can in a fight, however often he is hit', () => {
  const me = standIn('CHAPTER2', 'BAGNOV', 300, { story: { FENDENTI: 3, ENERGYATOLVAN: 2 } });
  const drinks = () => me.scene.ENERGYATOLVAN === 0;
  me.until(drinks, 10, 'the can');
  // He is hurt again as badly as before, so a second can would come now if there were one.
  me.scene.ENERGYATOLVAN = 2;
  me.wait(1);
  expect([drinks(), me.scene.things.POWERUP.exists]).toEqual([false, false]);
});

test('a way out that this fight has shut says so, and does not cost the blow', () => {
  const me = standIn('CHAPTER4', 'SALASERVER', 'PORTAESCISALASERVER', { progress: 60 });
  me.act();
  expect(me.line, 'he has just come in').not.toContain("I'm not leaving");
  // The first press came too soon after he entered to be answered. Now he waits and turns to the
  // door, so that the next one is meant for it.
  me.wait(0.6);
  me.hold('right');
  me.step(2);
  me.releaseAll();
  me.act();
  // The same press does two things: he is still in the room and strikes, and the line tells him
  // why he cannot leave.
  expect([me.room, me.scene.COLPISCI]).toEqual(['SALASERVER', 1]);
  expect(me.line).toContain("I'm not leaving");
});

test.each([
  { room: 'SALAPRETRONO', exit: 'PORTAESCISALAPRETRONO', progress: 70, facing: LEFT },
  // Here he turns to the skeleton as he says it.
  { room: 'SALASERVER', exit: 'PORTAESCISALASERVER', progress: 60, facing: RIGHT },
] as const)('why the way out of $room is shut can be read, also after a double tap', (each) => {
  const me = standIn('CHAPTER4', each.room, each.exit, { progress: each.progress });
  me.wait(1);
  me.scene.DIREZIONE = each.facing;
  me.act();
  // The second press follows at once and must not wipe away what the first has brought up.
  me.act();
  me.wait(1);
  expect(me.line).toContain("I'm not leaving");
});

test('one press too many on the way in does not lead out of a fight; who turns round may leave', () => {
  const me = standIn('CHAPTER3', 'PC2', 'PORTATORNAPC1', { progress: 45 });
  me.act();
  me.act();
  expect(me.room).toBe('PC2');
  me.wait(1);
  // Turning round is what makes the next press count for the door; the two before it left him in
  // the room.
  me.hold('left');
  me.step(2);
  me.releaseAll();
  me.act();
  me.arrive('PISCINE');
});

test('a jump neither breaks off a blow nor hurries the next, and no press meanwhile is lost', () => {
  const me = standIn('CHAPTER4', 'SALASERVER', 900, { progress: 60 });
  const swings = () => me.scene.COLPISCI === 1;
  me.select('ITEMPICCONE');
  me.act();
  me.hold('jump');
  me.step(4);
  expect([swings(), me.scene.avatar.body.onFloor]).toEqual([true, false]);
  // This press falls into the first blow while he is in the air, and has to be kept until that
  // blow is over.
  me.act();
  me.releaseAll();
  me.step(24);
  // At least 28 steps have passed since the first blow began, nearly half a second. A pose younger
  // than 0.3 s shows that the second one is under way.
  expect([swings(), me.scene.timers.read('pose') < 0.3]).toEqual([true, true]);
});

test('a press that waits for the end of a blow strikes then, and opens no door to which he has turned', () => {
  const me = standIn('CHAPTER3', 'PC2', 'PORTATORNAPC1', { progress: 45 });
  me.wait(1);
  me.act();
  me.act();
  // He turns while the second press still waits. It was made in a fight, so it must end as a blow
  // to the left and start no change of room.
  me.tapButton('left');
  me.wait(0.8);
  expect([me.scene.DIREZIONE, me.scene.COLPISCI, !!me.scene.change]).toEqual([LEFT, 1, false]);
});

test('who is seized strikes no more, and may strike anew at once', () => {
  const me = standIn('CHAPTER4', 'SALASERVER', 900, { progress: 60 });
  me.wait(1);
  me.act();
  strikePose(me.scene, 'isHeld');
  expect(me.scene.COLPISCI).toBe(0);
  // No step lies between being seized and this press: the blow broken off must leave nothing
  // behind that blocks a new one.
  me.act();
  expect([me.scene.COLPISCI, me.scene.pose]).toEqual([1, 'pickaxe']);
});

test('what he thinks as he comes into a fight is thought in it', () => {
  const me = standIn('CHAPTER3', 'PC2', 'PORTATORNAPC1', { progress: 45 });
  me.wait(1.5);
  expect([me.scene.FIGHTMODE, me.line]).toEqual([1, expect.stringContaining('As big as sofas')]);
});

test('a thought that a blow has cut short comes again once he rests, an answer does not', () => {
  const me = standIn('CHAPTER3', 'PC2', 'PORTATORNAPC1', { progress: 45 });
  // The queue must be empty first, or a thought about the slugs could come back in place of the
  // one tested below.
  me.until(() => me.line === '' && me.scene.thoughts.length === 0, 9, 'he has thought of the slugs');
  me.select('ITEMPDPORCO');
  // Strikes, checks that the blow has cleared the line, and returns what is shown after 1.5 s of
  // rest.
  const afterBlow = () => {
    me.act();
    expect(me.line).toBe('');
    me.wait(1.5);
    return me.line;
  };
  think(me.scene, { en: 'All rubber.', it: 'Tutto di gomma.' });
  me.step();
  expect(afterBlow()).toBe('All rubber.');
  // say takes the place of think here, and that alone decides that the words do not come back.
  say(me.scene, { en: 'A pallet.', it: 'Un bancale.' });
  expect(afterBlow()).not.toBe('A pallet.');
});

test('a foe lets him read; what it makes him think of comes first in the fight, and never after it', () => {
  const me = standIn('CHAPTER3', 'PISCINE', 'PORTAPC2', { progress: 25, story: { DIALOWL: 0 } });
  me.act();
  me.walkTo('FPSCANNER');
  me.act();
  // No weapon is selected yet, so the fight has not begun and he can read about the scanner.
  me.wait(2.5);
  expect([me.scene.FIGHTMODE, me.line]).toEqual([0, expect.stringContaining('thumb')]);
  me.select('ITEMPDPORCO');
  me.wait(0.5);
  expect([me.scene.FIGHTMODE, me.line]).toEqual([1, expect.stringContaining('Those lips')]);
  // This is the press too many: it comes just before he runs off and must not be carried over to
  // something beside him once the fight is over.
  me.act();
  me.hold('left');
  me.until(() => me.scene.FIGHTMODE === 0, 5, 'he has got away');
  me.releaseAll();
  expect(me.scene.named, 'a press too many does nothing').toBeUndefined();
  me.wait(2);
  expect(me.scene.named).toBeDefined();
  expect([me.scene.FIGHTMODE, me.line]).toEqual([0, '']);
});

test('a blow at whoever lies before a door is no press at the door', () => {
  // With two slugs dead the third is the one left to fight, and it can come to lie before the
  // door.
  const story = { SLUG1MORTO: 1, SLUG2MORTO: 1, SLUG1HIT: 3, SLUG2HIT: 3 };
  const me = standIn('CHAPTER3', 'PC2', 1700, { progress: 45, story });
  me.until(() => me.scene.things.SLUG3.first?.animation === 4, 30, 'the slug lands on its back');
  me.walkTo('PORTAPC3');
  me.act();
  expect([me.scene.selected, me.scene.COLPISCI]).toEqual(['ITEMPDPORCO', 1]);
});

test('nobody is struck while somebody speaks with him, nor as that ends', () => {
  const me = standIn('CHAPTER4', 'SURVEILLANCE', 900, { progress: 40 });
  converse(me.scene, [
    ['zuro', LINES.zuroCalls],
    ['zuro', LINES.calledForOwl],
  ]);
  // Asking is not harmless: hurtPlayer deals the blow if it may, and returns whether it did.
  const isStruck = () => hurtPlayer(me.scene);
  const whileHeSpeaks = isStruck();
  me.listen();
  // The second answer is taken in the very moment the talk ends, when he is still spared. A second
  // later he is not.
  expect([whileHeSpeaks, isStruck()]).toEqual([false, false]);
  me.wait(1);
  expect(isStruck()).toBe(true);
});
