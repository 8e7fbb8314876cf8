/*
 * Walks through CHAPTER1 until CHAPTER2 follows, in six legs that each pick up the room, the items
 * and the story where the last one left them. The tests after it look at single moments: standIn
 * places him at a saved progress, before() also fills his hands, and story values are set straight
 * on the scene where playing up to them would take too long. The expected texts are taken from the
 * content itself, so a new wording needs no change here.
 */
import { expect, test } from 'vitest';
import { type Chapter1, Drain } from '../src/chapters/chapter1/memory.ts';
import { CHAPTER1 as LINES } from '../src/content/chapter1.ts';
import type { RoomName } from '../src/content/rooms.ts';
import { PORTRAITS, type Portrait } from '../src/content/speakers.ts';
import type { ThingName } from '../src/content/things.ts';
import { takeItem } from '../src/framework/interface/item-bar.ts';
import { enterRoom } from '../src/framework/rooms/travel.ts';
import { LOCKED_SOUND } from '../src/framework/story/answers.ts';
import { type Player, standIn } from './player.ts';
import { testWalk } from './walk.ts';

/**
 * Handed to useItem in the place of a thing's name, for items that he uses on himself.
 */
const ON_MYSELF = 1000;

/** The errand for Duv: from the reception to dry restrooms. */
function repairAndErrand(me: Player<Chapter1>): void {
  me.talkTo('MISS');
  me.use('TICKET');
  me.wait(7);
  me.use('TICKET');
  me.useItem('ITEMTICKET', 'MISS');
  // The ticket has to be in his hands before it can be shown, so this stands for the whole chain:
  // talk, the machine twice with a wait of 7 between, then the counter.
  expect(me.scene.ACCETTAZIONEFATTA).toBe(1);

  me.goThrough('SERVICESAREA', 'SERVIZI');
  me.talkTo('DONNAPULIZIE');
  // Measured from middle to middle, because he could stop on either side of her.
  const gap = me.scene.avatar.middle[0] - me.scene.things.DONNAPULIZIE.first!.middle[0];
  expect(Math.abs(gap), 'he does not stand before the face of the cleaner').toBeGreaterThan(130);
  me.goThrough('PORTASALARISTORO', 'SALARISTORO');
  me.use('DISTROTTO', 2);
  me.ready();
  me.goThrough('PORTASERVIZI3', 'SERVIZI');
  me.goThrough('HALL', 'HALL');
  me.talkTo('MISS');
  // The saved element carries the 25 at which the next leg begins.
  expect(me.store.has('CAPITOLO1', 'CAPITOLISAVE25')).toBe(true);
}

function fetchTea(me: Player<Chapter1>): void {
  me.goThrough('SERVICESAREA', 'SERVIZI');
  me.goThrough('PORTASALARISTORO', 'SALARISTORO');
  // The coffee comes before the tea, and he uses it on himself first. The rows further down set
  // CAFFEPRESO to 2 for the same reason before they ask for tea.
  me.useItem('ITEMCHIAVETTA', 'CAFFE');
  me.ready();
  me.useItem('ITEMCAFFE', ON_MYSELF);
  me.useItem('ITEMCHIAVETTA', 'TE');
  me.ready();
  me.goThrough('PORTASERVIZI3', 'SERVIZI');
  me.goThrough('HALL', 'HALL');
  me.useItem('ITEMTE', 'MISS');
  // The key is given back last, as both drinks were fetched with it.
  me.useItem('ITEMCHIAVETTA', 'MISS');
  me.listen();
  expect(me.scene.BAGNISBLOCCATI).toBe(2);
}

function findKeys(me: Player<Chapter1>): void {
  me.goThrough('SERVICESAREA', 'SERVIZI');
  me.use(1190, 2);
  me.goThrough('PORTABAGNOF', 'BAGNOF');
  // The grate takes two rounds: the bucket and a press, then the soap and another press. The soap
  // is fetched from the other restroom in between.
  me.useItem('ITEMBIDONE', 'GRIGLIAF');
  me.use('GRIGLIAF');
  me.goThrough('PORTASERVIZI2', 'SERVIZI');
  me.goThrough('PORTABAGNOM', 'BAGNOM');
  me.use('SAPONEM', 2);
  me.goThrough('PORTASERVIZI', 'SERVIZI');
  me.goThrough('PORTABAGNOF', 'BAGNOF');
  me.useItem('ITEMSAPONE', 'GRIGLIAF');
  me.use('GRIGLIAF');
  // The whole list is compared, so the bucket and the soap must be used up by now. The next leg
  // starts with this key alone.
  expect(me.scene.items).toEqual(['ITEMCHIAVE']);
  me.goThrough('PORTASERVIZI2', 'SERVIZI');
  me.goThrough('HALL', 'HALL');
}

function findDoctor(me: Player<Chapter1>): void {
  me.goThrough('SERVICESAREA', 'SERVIZI');
  me.useItem('ITEMCHIAVE', 'PORTARIPOSTIGLIO');
  me.arrive('RIPOSTIGLIO');
  me.goThrough('PORTARETRO', 'RETRO');
  me.use('RUDO', 3);
  me.listen();
  me.use('MUCCHIOTERRA');
  // The card is what this leg is for: disguise() opens the laundry with it.
  expect(me.scene.items, 'the card is held out to him wherever he stands').toContain('ITEMTESSERABLU');
  me.goThrough('PORTARIPOSTIGLIO', 'RIPOSTIGLIO');
  me.goThrough('PORTASERVIZI4', 'SERVIZI');
  me.goThrough('HALL', 'HALL');
}

function disguise(me: Player<Chapter1>): void {
  me.goThrough('SERVICESAREA', 'SERVIZI');
  me.useItem('ITEMTESSERABLU', 'PORTALAVAGGIO');
  me.arrive('LAVAGGIO');
  // The first visit to the dryer does not finish the matter. He has to go to the cubicle in BAGNOF
  // and come back before INCOGNITO becomes 1.
  me.use('ASCIUGATRICE', 2);
  me.goThrough('PORTASERVIZI5', 'SERVIZI');
  me.goThrough('PORTABAGNOF', 'BAGNOF');
  me.use('WATER4');
  me.goThrough('PORTASERVIZI2', 'SERVIZI');
  // A press with bare hands, although the card has already opened this door once.
  me.use('PORTALAVAGGIO');
  expect(me.room, 'the reader wants to see the card every time').toBe('SERVIZI');
  me.useItem('ITEMTESSERABLU', 'PORTALAVAGGIO');
  me.arrive('LAVAGGIO');
  me.use('ASCIUGATRICE', 2);
  me.ready();
  expect(me.scene.INCOGNITO).toBe(1);
  me.goThrough('PORTASERVIZI5', 'SERVIZI');
  // INCOGNITO alone does not let him into the hall. Only after CLOWN has become 2, a few presses
  // further on, does the last leg go through this door.
  me.use('HALL');
  expect(me.room).toBe('SERVIZI');
  me.goThrough('PORTABAGNOM', 'BAGNOM');
  me.use('LAVCLOWN', 4);
  me.useItem('ITEMCLOWN', ON_MYSELF);
  expect(me.scene.CLOWN).toBe(2);
  me.goThrough('PORTASERVIZI', 'SERVIZI');
}

function passAsClown(me: Player<Chapter1>): void {
  me.goThrough('HALL', 'HALL');
  // The same press is made twice on purpose: before he has talked to MISS it only brings a line,
  // afterwards it ends the chapter.
  me.use('WORKAREA');
  expect(me.line, 'Duv tells the doctor what comes first').toBe(LINES.doctorAtDesk.en);
  me.talkTo('MISS');
  me.use('WORKAREA');
  me.until(() => me.game.sceneName !== 'CHAPTER1', 10, 'the chapter ends');
}

// Each number is the progress that belongs to the leg. The last two share 75, as passAsClown
// carries on from SERVIZI with CLOWN at 2, which disguise leaves behind.
testWalk<Chapter1>(
  'CHAPTER1',
  [
    { progress: 0, walk: repairAndErrand },
    { progress: 25, walk: fetchTea },
    { progress: 50, walk: findKeys },
    { progress: 65, walk: findDoctor },
    { progress: 75, walk: disguise },
    { progress: 75, walk: passAsClown },
  ],
  'CHAPTER2',
);

/** From the saved place `progress`, with what he carries there, before a thing of another room. */
function before(progress: number, room: RoomName, thing: ThingName, items: readonly ThingName[] = []) {
  const me = standIn<Chapter1>('CHAPTER1', room, thing, { progress });
  // The items are put into his hands directly, without the story that would normally bring them.
  for (const item of items) takeItem(me.scene, item);
  me.wait(0.5);
  return me;
}

test.each<[number, RoomName, ThingName, ThingName, { en: string }]>([
  [25, 'SALARISTORO', 'DISTROTTO', 'ITEMCHIAVETTA', LINES.partsOrdered],
  [50, 'SALARISTORO', 'SEDIE', 'ITEMCHIAVE', LINES.keepKeys],
  [50, 'BAGNOM', 'SCOLO', 'ITEMSAPONE', LINES.wrongDrain],
  [50, 'BAGNOF', 'WATER4', 'ITEMCHIAVE', LINES.keysAtCubicle],
  [65, 'SERVIZI', 'PORTALAVAGGIO', 'ITEMCHIAVE', LINES.noKeyhole],
])('a nearly right idea gets its own answer: %i %s %s %s', (progress, room, thing, item, { en }) => {
  const me = before(progress, room, thing, [item]);
  me.useItem(item, thing);
  expect(me.line).toBe(en);
  // A wrong try must not use up the item, since the right place for it is still to come.
  expect(me.scene.items).toContain(item);
});

test.each<[number, RoomName, ThingName, ThingName, Partial<Chapter1>, { en: string }]>([
  [25, 'SALARISTORO', 'CAFFE', 'ITEMCHIAVETTA', {}, LINES.coffeeForKey],
  [25, 'SALARISTORO', 'TE', 'ITEMCHIAVETTA', { CAFFEPRESO: 2 }, LINES.teaForKey],
  [50, 'BAGNOF', 'ACQUAPART', 'ITEMBIDONE', {}, LINES.bucketForLeak],
  [50, 'BAGNOF', 'GRIGLIAF', 'ITEMSAPONE', { ANIMGRIGLIA: Drain.clear }, LINES.soapForGrate],
  [50, 'SERVIZI', 'PORTARIPOSTIGLIO', 'ITEMCHIAVE', {}, LINES.storeroomTag],
  [65, 'SERVIZI', 'PORTALAVAGGIO', 'ITEMTESSERABLU', {}, LINES.cardInPocket],
])(
  'a bare hand is reminded of what he carries: %i %s %s %s',
  (progress, room, thing, item, story, { en }) => {
    const me = before(progress, room, thing, [item]);
    // The story is changed after he is in place and before the press, so these values override
    // what the saved progress brought along.
    Object.assign(me.scene, story);
    me.use(thing);
    // The reminder may follow another line, so it is waited for instead of being expected at once.
    me.until(() => me.line === en, 4, en);
  },
);

test("the clown's march has the hall to itself, and stays there", () => {
  const story = { INCOGNITO: 1, CLOWN: 2 };
  const me = standIn<Chapter1>('CHAPTER1', 'SERVIZI', 'HALL', { progress: 75, story });
  // The march comes first and the usual music second. Both are checked together, so that the two
  // neither play at once nor fall silent together.
  const heard = () => ['0CLOWNMUSIC.mp3', 'music'].map((place) => me.game.sound.isPlaying(place as never));
  me.goThrough('HALL', 'HALL');
  expect(heard()).toEqual([true, false]);
  me.goThrough('SERVICESAREA', 'SERVIZI');
  expect(heard()).toEqual([false, true]);
});

test('the laundry rattles, and its reader says no', () => {
  const me = before(50, 'SERVIZI', 'PORTALAVAGGIO');
  me.use('PORTALAVAGGIO');
  // Further sounds and another order are allowed; only these two must be among them.
  expect(me.sounds).toEqual(expect.arrayContaining([LOCKED_SOUND, '0ACCESSDENIED.mp3']));
});

test('he wishes Vuzer well before he thinks of her keys', () => {
  const me = before(65, 'SALARISTORO', 'SEDIE');
  me.use('SEDIE');
  me.ready();
  expect(me.line).toBe(LINES.leaveCleaner.en);
  // The order is the point: the good wishes are already checked, and the keys may only come to his
  // mind after them.
  me.until(() => me.line === LINES.keepKeys.en, 4, 'the thought of the keys');
});

test('whoever calls the doctor once more can walk on at once', () => {
  const me = before(75, 'RETRO', 'RUDO');
  me.use('RUDO');
  expect(me.line).toBe(LINES.callZirevu.en);
  // The line is still showing here, and he must be able to move all the same.
  expect(me.scene.hasControl).toBe(true);
});

test('the walls in the yard stop him, and their tops carry him up to the ledge', () => {
  const me = standIn<Chapter1>('CHAPTER1', 'RETRO', 1100, { progress: 65 });
  // y grows downwards, so a smaller number means higher up. The feet are the top of his body plus
  // its height.
  const feet = () => Math.round(me.scene.avatar.y + me.scene.avatar.height);
  me.hold('right');
  me.wait(2);
  // Two seconds of walking to the right leave him on the ground at 630, so the wall holds him
  // instead of lifting him.
  expect(feet()).toBe(630);
  const heights = [1, 2].map(() => {
    me.jump();
    me.wait(2);
    me.releaseAll();
    return feet();
  });
  // The first jump lifts him by 180, from 630 to 450, and the second by 152, to 298.
  expect(heights).toEqual([450, 298]);
  me.hold('left');
  me.hold('jump');
  // The jump to the left is held for 0.9 and then let go, and the second that follows lets him
  // land on the ledge at 280.
  me.wait(0.9);
  me.releaseAll();
  me.wait(1);
  expect(feet()).toBe(280);
});

test('from the highest wall of the yard he does not jump out of the picture', () => {
  const me = standIn<Chapter1>('CHAPTER1', 'RETRO', 1790, { progress: 65 });
  const { avatar, cameras } = me.scene;
  // Setting the height of his feet directly spares the climb; 170 is the top of this wall.
  avatar.set({ y: 170 - avatar.height });
  me.wait(1);
  me.hold('jump');
  const heads = Array.from({ length: 90 }, () => {
    me.step();
    // The camera's y lies in the middle of a picture 720 high, so adding 360 gives the distance of
    // his head from the upper edge. With the camera at 360 and his head at 150 that is 150.
    return avatar.y - cameras.base.y + 360;
  });
  // The highest point of all 90 steps counts, not just the place where he ends up.
  expect(Math.min(...heads)).toBeGreaterThan(100);
});

test.each([
  [1570, 450, 'looksUp'],
  [1790, 170, 'bends'],
])('he looks for the barbed wire where it is: at %i, with his feet at %i', (x, feet, pose) => {
  const me = standIn<Chapter1>('CHAPTER1', 'RETRO', 1100, { progress: 65 });
  const { avatar } = me.scene;
  // x is meant for his middle and y for his feet, while the body is placed by its upper left
  // corner. Half the width and the whole height are taken off for that.
  avatar.set({ x: x - avatar.width / 2, y: feet - avatar.height });
  me.step(6);
  me.act();
  // The line is the same in both places and only the pose differs: from 450 he looks up, from 170
  // he bends.
  expect([me.line, me.scene.pose]).toEqual([LINES.barbedWire.en, pose]);
});

test('Duv looks at him, and her mouth only moves while she speaks', () => {
  const me = standIn<Chapter1>('CHAPTER1', 'HALL', 1560);
  // Counts the different frames she shows within 60 steps. A closed mouth gives 1, a moving one
  // several.
  const mouths = () => {
    const seen = new Set<number>();
    for (let i = 0; i < 60; i++) {
      me.step();
      seen.add(me.scene.things.MISS.first!.frameShown);
    }
    return seen.size;
  };
  me.act();
  expect(mouths()).toBeGreaterThan(2);
  // Her animation at the start, while he stands at 1560, serves as the measure for the two
  // comparisons below.
  const right = me.scene.things.MISS.first!.animation;
  me.act();
  expect(me.line).toBe(LINES.greeting2.en);
  expect(mouths()).toBe(1);
  me.ready();
  me.step();
  expect(me.line).toBe(LINES.greeting5.en);
  expect(me.scene.things.MISS.first!.animation, 'she turns away before her last word').toBe(right);
  // Now he stands at 1180 instead, and she has to show another animation to keep looking at him.
  me.use(1180);
  expect(me.scene.things.MISS.first!.animation).not.toBe(right);
});

test('what comes next is not lost for whoever runs out', () => {
  const me = before(75, 'BAGNOF', 'WATER4');
  // Set before the press, so that the cubicle leads on to the next thought.
  me.scene.ANGELALCES = 1;
  me.use('WATER4');
  // He is moved to the other room straight after the press, before the thought has come. It has to
  // reach him there within the limit of 6.
  enterRoom(me.scene, 'SERVIZI', 'PORTABAGNOF');
  me.until(() => me.line === LINES.vuzerFound.en, 6, 'the thought of the dryer');
});

test('the plant that has told everything gives the idea to the first press in the coat', () => {
  const me = before(75, 'BAGNOM', 'LAVCLOWN');
  // Three presses without the coat let the plant tell everything. The walk needs four presses in
  // the coat for the same item; here the first one must do.
  me.use('LAVCLOWN', 3);
  me.scene.INCOGNITO = 1;
  me.use('LAVCLOWN');
  expect(me.scene.items).toContain('ITEMCLOWN');
});

// One row for each saved progress after the start, and each must bring a line of its own at the
// same place.
test.each([
  [25, LINES.streetDoor],
  [50, LINES.drippingPipe],
  [65, LINES.keysInPocket],
  [75, LINES.noSleepAtHome],
])('what keeps him from going home keeps pace with the story: %i', (progress, { en }) => {
  const me = standIn<Chapter1>('CHAPTER1', 'HALL', 110, { progress });
  me.use(110);
  expect(me.line).toBe(en);
});

test.each<[RoomName, ThingName, Partial<Chapter1>, Portrait[]]>([
  ['RETRO', 'RUDO', {}, ['tolvanWorried', 'zirevu']],
  ['HALL', 'MISS', { INCOGNITO: 1, CLOWN: 2, DIALCLOWN: 1 }, ['duv', 'tolvanAsClown']],
])('whoever has said everything just takes turns with him: %s', (room, thing, story, faces) => {
  const me = standIn<Chapter1>('CHAPTER1', room, thing, { progress: 75, story });
  // Four presses make two full rounds, so a conversation that stopped or repeated a speaker would
  // show.
  const seen = [1, 2, 3, 4].map(() => {
    me.act();
    return me.scene.things.DIALOGODARVELO.first!.animation;
  });
  // The two names are doubled to give the order first, second, first, second, and then turned into
  // the animation numbers of the portraits.
  expect(seen).toEqual([...faces, ...faces].map((face) => PORTRAITS[face]));
});
