/*
 * Puts him at chosen spots of a room and checks what the action button means there: how presses
 * and pauses carry a talk on or end it, which thing nearby is named, and what an item in his hand
 * changes. `standIn` sets up the scene, the room and the story variables for each case. Where the
 * timing or number of presses matters, the tests press with `tapButton` or `hold` and `release`,
 * because `act` first waits until the words have been read and may press twice.
 */
import { expect, test } from 'vitest';
import { CHAPTER4 as LINES } from '../src/content/chapter4.ts';
import { CHAPTER6 as BEACH } from '../src/content/chapter6.ts';
import { TOO_FAR } from '../src/content/interface.ts';
import type { RoomName } from '../src/content/rooms.ts';
import { LEFT, RIGHT } from '../src/framework/play.ts';
import { travel } from '../src/framework/rooms/travel.ts';
import { standIn } from './player.ts';

test.each([false, true])('the press after a talk only ends it, words gone by themselves: %s', (haveGone) => {
  const me = standIn('CHAPTER1', 'HALL', 1200);
  me.talkTo('MISS');
  const last = me.line;
  expect(last).not.toBe('');
  me.wait(0.6);
  if (haveGone) me.until(() => me.line === '');
  // One bare press. `act` would add a second one after a talk and so hide what the first has done.
  me.hold('act');
  me.step(2);
  me.release('act');
  me.step(2);
  expect([me.line, me.scene.conversation]).toEqual(['', undefined]);
  me.act();
  expect(me.line).not.toBe('');
  expect(me.room).toBe('HALL');
});

test.each([
  { who: 'presses on in his reading rhythm', pause: 1.5, line: LINES.despair2 },
  { who: 'waits a little', pause: 4, line: LINES.despair1 },
  { who: 'takes a step', pause: 1.5, steps: true, line: LINES.despair1 },
])('after a talk whoever $who hears "$line.en"', ({ pause, steps, line }) => {
  const me = standIn('CHAPTER4', 'SECURITY1', 'ZURO', { progress: 20 });
  me.talkTo('ZURO');
  me.wait(1);
  // This press takes the last words away, and the pause under test runs from here to the next
  // press. After 1.5 s that press brings the second line; after 4 s, or after a step, the talk
  // begins again with the first.
  me.tapButton('act');
  me.wait(pause);
  // Heading for x 0 holds the left button for three steps; the `releaseAll` below lifts the thumb
  // again.
  if (steps) me.steer(0);
  me.releaseAll();
  me.tapButton('act');
  expect(me.line).toBe(line.en);
});

test('whoever presses on after a talk still reads where it sends him', () => {
  const me = standIn('CHAPTER1', 'HALL', 1200, { progress: 75, story: { INCOGNITO: 1, CLOWN: 2 } });
  // Each round takes 46 steps, 4 for the tap and 42 of waiting, so he presses about every 0.77 s
  // whether or not he has read the line. The direction must still stand there after the eighth
  // press.
  for (let presses = 0; presses < 8; presses++) {
    me.tapButton('act');
    me.wait(0.7);
  }
  expect(me.line).toContain('the red sign');
});

test('who runs on from a talk means the next press for something else', () => {
  const me = standIn('CHAPTER1', 'HALL', 1200);
  me.talkTo('MISS');
  me.use('TICKET');
  expect(me.scene.named?.thing.name).toBe('TICKET');
});

test('an item stays in his hand where nothing is, and half a step off what wants it is near enough', () => {
  const holdsTicket = (room: RoomName, x: number) => {
    const me = standIn('CHAPTER1', room, x, { story: { items: ['ITEMTICKET'], PROCEDITICKET: 1 } });
    me.select('ITEMTICKET');
    me.act();
    return me;
  };
  const storeroom = holdsTicket('RIPOSTIGLIO', 1600);
  // Any of the lines in TOO_FAR will do, as the test does not fix which one is spoken.
  expect(TOO_FAR.map(({ en }) => en)).toContain(storeroom.line);
  expect(storeroom.scene.selected).toBe('ITEMTICKET');
  // The ticket was his only item, so an empty bar shows that it has been used from this x.
  expect(holdsTicket('HALL', 1010).scene.items).toEqual([]);
});

test('with an item in his hand he means what stands nearest, if that has a word for it', () => {
  const story = { items: ['ITEMRUDO'] };
  // Each x gets a fresh player, so no earlier choice carries over. The names below stand in the
  // same order: 480 gives BIDONENERO, 970 BIDONEPLASTICA.
  const named = [480, 670, 760, 970].map((x) => {
    const me = standIn('CHAPTER2', 'FUORI', x, { progress: 25, story });
    me.scene.DIREZIONE = LEFT;
    me.select('ITEMRUDO');
    me.step();
    return me.scene.named?.thing.name;
  });
  expect(named).toEqual(['BIDONENERO', 'BIDONEORGANICO', 'BIDONECARTA', 'BIDONEPLASTICA']);
});

test('whoever stands in a doorway goes through it with any item, whoever else has a word for that', () => {
  const story = { ESCIGUARDIA: 1, DIALG: 4, GATESPENTO: 1, OCCHIORED: 1 };
  const me = standIn('CHAPTER2', 'WORKING', 2060, { progress: 75, story });
  me.scene.DIREZIONE = LEFT;
  // `select` throws if he does not carry the item, so the saved place must bring it along: the
  // story variables above do not.
  me.select('ITEMTESSERABLU');
  me.act();
  me.until(() => me.room === 'BAGNOV', 3, 'he goes to the restrooms');
});

test('what he has asked is answered by the next press, and the button shows that it reads on', () => {
  const me = standIn('CHAPTER1', 'HALL', 1200, { story: { PROCEDITICKET: 1 } });
  const isSpeech = () => me.scene.things.PULSANTEAZIONE.first?.animation === 2;
  const press = () => {
    me.wait(0.6);
    me.hold('act');
    me.step(2);
    me.release('act');
    me.step(2);
  };
  me.talkTo('MISS');
  expect(me.line).toContain('Where is the poor machine?');
  press();
  expect([me.line, isSpeech()]).toEqual([expect.stringContaining('First you take a ticket'), true]);
  // The answer ends the exchange: one more press empties the box, and the button leaves the speech
  // animation.
  press();
  expect([me.line, isSpeech()]).toEqual(['', false]);
});

test('a while after a talk question and answer take turns', () => {
  const me = standIn('CHAPTER1', 'SERVIZI', 1100);
  me.talkTo('DONNAPULIZIE');
  const answer = me.line;
  me.wait(10);
  const heard = [1, 2, 3, 4, 5].map(() => {
    me.tapButton('act');
    me.wait(0.7);
    return me.line;
  });
  const question = heard[0];
  expect(question).toContain("I won't keep you");
  // The presses go round in threes: question, answer, empty box, and then the question again. The
  // answer is the very line on which the first talk ended.
  expect(heard).toEqual([question, answer, '', question, answer]);
});

test('whoever has come through a door does not go back by a press too many, but handles things at once', () => {
  const pressAt = (place: 'TICKET' | 'SERVICESAREA') => {
    const me = standIn('CHAPTER1', 'SERVIZI');
    // `standIn` clears `hasJustCome` once he is in the room, so the arrival under test needs a
    // journey of its own.
    travel(me.scene, 'HALL', place);
    me.until(() => me.scene.STANZA === 'HALL' && me.scene.isFree, 3, 'the room');
    me.tapButton('act');
    me.wait(0.3);
    // The room alone would not do: 0.3 s after the press a door may be taking him away while
    // STANZA still names the old room. `change` shows that.
    return [me.scene.STANZA, me.line !== '', !!me.scene.change];
  };
  expect(pressAt('TICKET')).toEqual(['HALL', true, false]);
  expect(pressAt('SERVICESAREA')).toEqual(['HALL', false, false]);
});

// Place and direction decide together. In WORKING, facing right, 1225 still means ESTINTORE, while
// 1240, only 15 px further, means OCCHIO. At the doorway 2385 facing right means INNOCENT2, and
// 2345 facing left means PORTAFUORI.
test.each([
  {
    who: 'has passed the notice and faces a door',
    scene: 'CHAPTER1',
    room: 'SERVIZI',
    x: 595,
    facing: RIGHT,
    means: 'PORTABAGNOM',
  },
  {
    who: 'has passed the hand dryer and faces the soap',
    scene: 'CHAPTER1',
    room: 'BAGNOM',
    x: 760,
    facing: RIGHT,
    means: 'SAPONEM',
  },
  {
    who: 'has passed the fire extinguisher and faces the eye',
    scene: 'CHAPTER2',
    room: 'WORKING',
    x: 1240,
    facing: RIGHT,
    means: 'OCCHIO',
  },
  {
    who: 'lets go of the arrow a moment too late at the fire extinguisher',
    scene: 'CHAPTER2',
    room: 'WORKING',
    x: 1225,
    facing: RIGHT,
    means: 'ESTINTORE',
  },
  {
    who: 'stands in the scanner, face to face with a man',
    scene: 'CHAPTER2',
    room: 'WORKING',
    x: 400,
    facing: RIGHT,
    means: 'INNOCENT',
  },
  {
    who: 'stands in a doorway, face to face with a stranger',
    scene: 'CHAPTER2',
    room: 'WORKING',
    x: 2385,
    facing: RIGHT,
    means: 'INNOCENT2',
  },
  {
    who: 'stands in a doorway with a stranger at his back',
    scene: 'CHAPTER2',
    room: 'WORKING',
    x: 2345,
    facing: LEFT,
    means: 'PORTAFUORI',
  },
] as const)('whoever $who means $means', ({ scene, room, x, facing, means }) => {
  const me = standIn(scene, room, x);
  me.scene.DIREZIONE = facing;
  // The scene has to run once with the new direction before `named` is read.
  me.step();
  expect(me.scene.named?.thing.name).toBe(means);
});

test('who has no more to say takes no press from the door before him', () => {
  const me = standIn('CHAPTER2', 'WORKING', 2020, { progress: 75 });
  me.scene.DIREZIONE = RIGHT;
  me.step();
  expect(me.scene.named?.thing.name).toBe('PORTABAGNOV');
});

test('the name beside him does not change while he brakes', () => {
  const me = standIn('CHAPTER1', 'SERVIZI', 300);
  const { body } = me.scene.avatar;
  const changes: string[] = [];
  // Every run starts where the last one ended and lasts one step longer, from 20 to 31 steps, so
  // that he brakes at many different places.
  for (let run = 0; run < 12; run++) {
    me.hold('right');
    me.hold('run');
    me.step(20 + run);
    me.releaseAll();
    const name = () => me.scene.named?.thing.name ?? 'nothing';
    // `releaseAll` has already run two steps, so this is the name early in the braking. It is
    // compared with the one a step after he stands still.
    const first = name();
    while (body.isMoving) me.step();
    me.step();
    if (name() !== first) changes.push(`${first} -> ${name()}`);
  }
  expect(changes).toEqual([]);
});

test('whoever comes out of a door and has his back to somebody can only mean the door', () => {
  const me = standIn('CHAPTER2', 'BAGNOV', 640, { progress: 75 });
  travel(me.scene, 'WORKING', 'PORTABAGNOV');
  me.until(() => me.scene.STANZA === 'WORKING' && me.scene.isFree, 3, 'the corridor');
  // The test does not set the direction: he must face left from the arrival itself.
  expect([me.scene.DIREZIONE, me.scene.named?.thing.name]).toEqual([LEFT, 'PORTABAGNOV']);
});

test('nobody has his back to the door that he opens', () => {
  const me = standIn('CHAPTER3', 'VASCHE', 260, { progress: 35 });
  // He is turned away on purpose, so that LEFT at the end can only come from the press.
  me.scene.DIREZIONE = RIGHT;
  me.act();
  expect([!!me.scene.change, me.scene.DIREZIONE]).toEqual([true, LEFT]);
});

test('whoever has raked one heap rakes the next without picking the rake out again', () => {
  const me = standIn('CHAPTER6', 'SPIAGGIA', 'DUNETTE4', { progress: 10 });
  const prompt = () => me.scene.things.TESTOOGGSEL.first?.text;
  me.act();
  expect([me.line, me.scene.pose], 'first with bare hands').toEqual([BEACH.ditch.en, 'bends']);
  me.useItem('ITEMRASTRELLO', 'DUNETTE4');
  me.walkTo('DUNETTE3');
  expect(prompt()).toContain('RAKE');
  expect(me.scene.things.ITEMRASTRELLO.first?.animation, 'it glows in the bar').toBe(1);
  // No `select` comes before this press: the rake is used on the next heap by itself, and
  // afterwards nothing is selected.
  me.act();
  expect([me.scene.pose, me.scene.selected]).toEqual(['rakes', undefined]);
  me.walkTo('OMBRELLONE3');
  me.act();
  // Away from the heaps a press must not bring the rake back into his hand.
  expect(me.scene.selected).toBeUndefined();
});

test('whoever takes something and walks on leaves no picture of it in the air', () => {
  const me = standIn('CHAPTER2', 'FUORI', 'CANTIERE', { progress: 85, story: { CBUCO: 2 } });
  me.act();
  expect(me.scene.things.PDPORCO.exists).toBe(true);
  me.hold('left');
  // Walking ends the pose, and the picture must be gone as soon as the pose is, with no further
  // step in between.
  me.until(() => !me.scene.pose, 1, 'he walks');
  expect(me.scene.things.PDPORCO.exists).toBe(false);
});

test('a locker that the crowbar has opened is searched with bare hands', () => {
  const me = standIn('CHAPTER2', 'OSPEDALE', 'ARMADIETTO3', { progress: 85 });
  const prompts = () => me.scene.things.TESTOOGGSEL.some(({ visible }) => visible);
  me.useItem('ITEMPDPORCO', 'ARMADIETTO3');
  me.wait(2);
  expect([me.scene.named?.thing.name, prompts()]).toEqual(['ARMADIETTO3', false]);
  me.walkTo('ARMADIETTO4');
  // The next locker has not been opened and still shows the prompt. So it is the opened locker
  // that no longer asks for the crowbar, and not the crowbar that has lost its use.
  expect([me.scene.named?.thing.name, prompts()]).toEqual(['ARMADIETTO4', true]);
});
