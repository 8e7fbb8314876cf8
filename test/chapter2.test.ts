/*
 * Plays the second chapter as a player would, with presses and walks, and then checks single
 * situations. The first part is a chain of walking functions handed to testWalk; each relies on
 * the room and the items that the one before leaves behind, so their order matters. The tests
 * after it need no chain: each builds its own player with standIn, sets room, place, progress and
 * story, acts, and compares the spoken line, the room or the scene's fields with what is expected.
 * Waiting is done by until on the scene's state wherever the moment of an event matters.
 */
import { expect, test } from 'vitest';
import { type Chapter2, sinkPlantIsCut } from '../src/chapters/chapter2/memory.ts';
import { CHAPTER2 as LINES } from '../src/content/chapter2.ts';
import type { ThingName } from '../src/content/things.ts';
import { hasSaid } from '../src/framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../src/framework/play.ts';
import { loseGame } from '../src/framework/player/energy.ts';
import { WEAR } from '../src/framework/player/pose-table.ts';
import { type Player, standIn } from './player.ts';
import { testWalk } from './walk.ts';

type Me = Player<Chapter2>;

/**
 * Starts at the guard and ends in WORKING with him gone, which is where blindTheEye picks up.
 */
function passTheGuard(me: Me): void {
  me.talkTo('GUARDIA');
  me.goThrough('PORTAOSPEDALE', 'OSPEDALE');
  me.talkTo('DOTTORESSA');
  expect(me.scene.INCOGNITO).toBe(0);
  // The way back to WORKING is taken only once the guard has left this room.
  me.until(() => !me.scene.things.GUARDIA.exists, 3, 'the guard goes back to his post');
  me.goThrough('PORTASERVIZI', 'WORKING');
  // A number in place of a name is a horizontal position, here a spot without a named thing.
  me.use(1290);
  me.use('ESTINTORE');
  // The guard's question does not open with the press itself, so listen must wait until a
  // conversation exists.
  me.until(() => !!me.scene.conversation, 5, 'the guard asks');
  me.listen();
  me.until(() => !me.scene.things.GUARDIA.exists, 15, 'the guard has left');
}

/**
 * Gathers what the sink plant's room demands: ITEMSVIZZERO from the second locker, and the gate
 * switched off by the card. GATESPENTO must be 1 before he walks on to PORTABAGNOV.
 */
function blindTheEye(me: Me): void {
  me.use('ESTINTORE', 3);
  me.useItem('ITEMESTINTORE', 1290);
  me.ready();
  me.use('BACHECA');
  me.goThrough('PORTAOSPEDALE', 'OSPEDALE');
  me.talkTo('DOTTORESSA');
  // The wrong locker is tried first, so that its refusal is heard before the right one yields the
  // item.
  me.use('ARMADIETTO5', 2);
  expect(me.line, 'his key fits one of the row').toBe(LINES.keyDoesNotFit.en);
  me.use('ARMADIETTO2', 5);
  expect(me.scene.items).toContain('ITEMSVIZZERO');
  me.goThrough('PORTASERVIZI', 'WORKING');
  // The gate is checked only after the third use of the card; what the first two bring about is
  // left open here.
  for (let tries = 0; tries < 3; tries++) me.useItem('ITEMTESSERABLU', 'LETTORE');
  expect(me.scene.GATESPENTO).toBe(1);
  me.goThrough('PORTABAGNOV', 'BAGNOV');
}

/** Stands at the door while the plant lashes, then slashes the hand on the floor. */
function beatSinkPlant(me: Me): void {
  me.walkTo(420);
  me.select('ITEMSVIZZERO');
  me.act();
  me.until(() => me.scene.things.SCINTILLA.exists, 1, 'a blow at the swaying plant strikes a spark');
  // A function and not a constant, so that each check looks the plant up anew; while there is
  // none, the optional chaining yields undefined and the conditions simply stay false.
  const plant = () => me.scene.things.NEMICO1.first;
  while (me.scene.UCCISA === 0) {
    // Each round is one blow. Coming to 260 lures the plant, stepping back to 180 takes him out
    // from under its hand, and he returns past 240 only after the hand has lain there for more
    // than 0.5.
    me.walkTo(260);
    me.until(() => plant()?.animation === 1, 10, 'the plant rears');
    me.walkTo(180);
    me.until(
      () => plant()?.animation === 2 && plant()!.animationTime > 0.5,
      5,
      'its hand rests on the floor',
    );
    // The key is held by hand here, so that the approach ends as soon as his middle is past 240
    // and the press follows at once.
    me.hold('right');
    me.until(() => me.scene.avatar.middle[0] > 240, 2, 'he is near enough');
    me.release('right');
    me.act();
    // Gives the blow time to count before the loop reads UCCISA again.
    me.wait(0.5);
  }
  // ENERGYATOLVAN rises with the blows he takes, so 0 proves that these tactics cost him nothing.
  expect(me.scene.ENERGYATOLVAN).toBe(0);
  me.wait(1);
  me.use('MANOV');
  expect(me.scene.items).toContain('ITEMMANOV');
}

/**
 * The folders are shown to the guard before they go into the bin outside. The walk then returns to
 * the doctor, since the talk with her is what the saved progress 75 is checked after.
 */
function throwFoldersAway(me: Me): void {
  me.goThrough('PORTAWORKING', 'WORKING');
  me.goThrough('PORTAOSPEDALE', 'OSPEDALE');
  me.goThrough('PORTACORSIE', 'CORSIE');
  me.talkTo('DOTTORESSA');
  me.goThrough('PORTAOSPEDALE2', 'OSPEDALE');
  me.use('RUDOSINGOLO');
  me.goThrough('PORTASERVIZI', 'WORKING');
  me.useItem('ITEMRUDO', 'GUARDIA');
  me.until(() => !!me.scene.conversation, 5, 'the guard asks');
  me.listen();
  me.goThrough('PORTAFUORI', 'FUORI');
  me.useItem('ITEMRUDO', 'BIDONECARTA');
  toWards(me);
  me.talkTo('DOTTORESSA');
  expect(me.store.has('CAPITOLO2', 'CAPITOLISAVE75')).toBe(true);
}

/**
 * Leads from FUORI to CORSIE. It works from FUORI only, as each door is looked for in the room he
 * is in.
 */
function toWards(me: Me): void {
  me.goThrough('PORTAWORKING2', 'WORKING');
  me.goThrough('PORTAOSPEDALE', 'OSPEDALE');
  me.goThrough('PORTACORSIE', 'CORSIE');
}

/**
 * The same way in the other direction, from CORSIE to FUORI.
 */
function toYard(me: Me): void {
  me.goThrough('PORTAOSPEDALE2', 'OSPEDALE');
  me.goThrough('PORTASERVIZI', 'WORKING');
  me.goThrough('PORTAFUORI', 'FUORI');
}

/**
 * Begins in CORSIE and ends in FUORI: the syringe draws ITEMVELENO from the drip, that clears the
 * ladder, and the ladder leads to CANTIERE.
 */
function fetchCrowbar(me: Me): void {
  toYard(me);
  me.use('BIDONENERO', 2);
  toWards(me);
  me.walkTo('FLEBO');
  me.select('ITEMSIRINGA');
  // Waiting for 0 before 2 catches the start of her writing. If he waited for 2 alone, he might
  // press at its very end, when she is about to look up.
  me.until(() => me.scene.things.DOTTORESSA.first?.animation === 0, 10, 'she watches');
  me.until(() => me.scene.things.DOTTORESSA.first?.animation === 2, 10, 'she writes');
  me.act();
  expect(me.scene.items).toContain('ITEMVELENO');
  toYard(me);
  me.useItem('ITEMVELENO', 1000);
  // The climb at 1120 has to wait for PUOISALIRE.
  me.until(() => me.scene.PUOISALIRE === 1, 3, 'the ladder is free');
  me.use(1120);
  me.ready();
  me.wait(2);
  // Without a second argument toBeCloseTo allows a difference below 0.005, so this is practically
  // an exact height.
  expect(me.scene.avatar.y, 'he stands on the ledge beside the ladder').toBeCloseTo(-220);
  me.use('CANTIERE', 3);
  expect(me.store.has('CAPITOLO2', 'CAPITOLISAVE85')).toBe(true);
}

/**
 * Each locker is first forced with the crowbar, then given time to open, and only then searched.
 * The walk ends in BAGNOV, where fetchRedCard begins.
 */
function fetchScalpel(me: Me): void {
  me.goThrough('PORTAWORKING2', 'WORKING');
  me.goThrough('PORTAOSPEDALE', 'OSPEDALE');
  me.useItem('ITEMPDPORCO', 'ARMADIETTO3');
  me.wait(1);
  me.use('ARMADIETTO3', 2);
  me.useItem('ITEMPDPORCO', 'ARMADIETTO5');
  me.wait(1);
  me.use('ARMADIETTO5');
  me.goThrough('SALAOPERATORIA', 'SALAOPERATORIA');
  me.useItem('ITEMPDPORCO', 'ARMADIETTOOP');
  me.wait(1);
  me.use('ARMADIETTOOP', 2);
  me.use('LETTINOOP');
  me.use('CASSAFORTE', 4);
  expect(me.scene.items).toContain('ITEMBISTURI');
  me.goThrough('PORTASERVIZIOP', 'OSPEDALE');
  me.goThrough('PORTASERVIZI', 'WORKING');
  me.goThrough('PORTABAGNOV', 'BAGNOV');
}

function fetchRedCard(me: Me): void {
  me.walkTo(420);
  me.select('ITEMBISTURI');
  me.act();
  me.wait(1);
  // The first plant has to be cut before he runs past it to the far end of the room.
  expect(me.scene.ANIMNEMICO1).toBe(9);
  me.walkTo(1560, { run: true });
  beatBombPlant(me);
  me.ready();
  me.use('DOCCE', 4);
  expect(me.scene.items).toContain('ITEMTESSERAROSSA');
  me.goThrough('PORTAWORKING', 'WORKING');
  me.useItem('ITEMTESSERAROSSA', 'PORTALAB');
  // The scene itself changes here and not just the room, so the scene's name is watched.
  me.until(() => me.game.sceneName !== 'CHAPTER2', 10, 'the chapter ends');
}

/** Steps aside from each pod, jumps over the feeler, and slashes it once it lies there. */
function beatBombPlant(me: Me): void {
  me.walkTo(1760);
  me.select('ITEMBISTURI');
  const { BOMBAFALL1, BOMBAFALL2, BOMBAFALL3 } = me.scene.things;
  // The counter stops a fight that never ends. It counts rounds of the loop, which differ in
  // length, and not time.
  for (let steps = 0; me.scene.UCCISABOMBA === 0; steps++) {
    if (steps > 5000) throw new Error('The bomb plant does not give in.');
    const feeler = me.scene.things.CARNVAGPEN.first!;
    // The feeler comes first: while it can be struck or is about to lash out, the pods are
    // ignored.
    if (feeler.animation === 3 && feeler.animationTime > 0.35) {
      me.strike(feeler, 'ITEMBISTURI');
      me.wait(0.5);
    } else if (feeler.animation === 1) {
      // Any direction still held from steer would carry him sideways during the jump.
      me.releaseAll();
      // A jump at the start of the warning would be over too early, so he waits until it has
      // lasted more than 0.5.
      me.until(() => feeler.animationTime > 0.5, 1, 'it is about to lash out');
      me.jump();
      me.wait(1);
    } else {
      const [x] = me.scene.avatar.middle;
      const pods = [...BOMBAFALL1, ...BOMBAFALL2, ...BOMBAFALL3].map((pod) => pod.middle[0]);
      // A pod counts as a threat when it is less than 130 to either side of him.
      const above = pods.find((pod) => Math.abs(pod - x) < 130);
      // With a pod at 1800 and him at 1760 the goal is 1600; with a pod at 1700 it is 1900. The
      // side changes at 1750, which keeps him near the middle of the fight. Without a pod the goal
      // is his own place, so he stays.
      me.steer(above ? above + (above > 1750 ? -200 : 200) : x);
    }
  }
  expect(hasSaid(me.scene, LINES.bombTooSoon), 'each blow came in time, and nobody says otherwise').toBe(
    false,
  );
}

// Entries share a progress where no new one is reached in between. The 75 and 85 match the saves
// that throwFoldersAway and fetchCrowbar check at their ends.
testWalk<Chapter2>(
  'CHAPTER2',
  [
    { progress: 0, walk: passTheGuard },
    { progress: 25, walk: blindTheEye },
    { progress: 25, walk: beatSinkPlant },
    { progress: 25, walk: throwFoldersAway },
    { progress: 75, walk: fetchCrowbar },
    { progress: 85, walk: fetchScalpel },
    { progress: 85, walk: fetchRedCard },
  ],
  'CHAPTER3',
);

test('whoever has greeted the guard stands between him and the door, not behind him', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'WORKING', 'GUARDIA');
  me.talkTo('GUARDIA');
  const [x] = me.scene.avatar.middle;
  // From left to right the order must be door, player, guard.
  expect(x).toBeGreaterThan(me.scene.things.PORTAOSPEDALE.first!.middle[0]);
  expect(x).toBeLessThan(me.scene.things.GUARDIA.first!.middle[0]);
  // So short a step turns him to the door and hardly moves him, which makes the next press mean
  // the door.
  me.hold('left');
  me.wait(0.1);
  me.releaseAll();
  me.act();
  me.arrive('OSPEDALE');
});

test('whoever greets the guard from the door is sent in, and the next press is for the door', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'WORKING', 690);
  // Three presses with three meanings: the first brings the guard's remark, the second the
  // greeting, and the third, after the talk, opens the door.
  me.act();
  expect(me.line).toBe(LINES.guardSlamClown.en);
  me.act();
  expect(me.line).toBe(LINES.greetGuard1.en);
  me.listen();
  me.act();
  me.arrive('OSPEDALE');
});

test.each<{ who: string; x: number; progress: number; item?: ThingName; room: string }>([
  { who: 'holds a card that the guard knows', x: 2160, progress: 75, item: 'ITEMTESSERABLU', room: 'BAGNOV' },
  { who: 'carries the folders to the restrooms', x: 2160, progress: 75, item: 'ITEMRUDO', room: 'BAGNOV' },
])('a door is for him who stands in it, also if he $who', ({ x, progress, item, room }) => {
  // He owns both items in either case; the rows differ only in what he holds. The same place must
  // therefore lead to the same room.
  const story = { OCCHIORED: 1, items: ['ITEMTESSERABLU', 'ITEMRUDO'], DIALRUDO: 0 };
  const me = standIn<Chapter2>('CHAPTER2', 'WORKING', x, { progress, story });
  me.wait(0.5);
  if (item) me.select(item);
  me.act();
  me.arrive(room);
});

// Owning the folders is enough: the guard must ask at the exit with empty hands, with the folders
// in hand, and when they are shown to him.
test.each<{ at: ThingName; item?: ThingName }>([
  { at: 'PORTAFUORI' },
  { at: 'PORTAFUORI', item: 'ITEMRUDO' },
  { at: 'GUARDIA', item: 'ITEMRUDO' },
])('whoever leaves with the folders must explain them: $at $item', ({ at, item }) => {
  const story = { items: ['ITEMRUDO'], DIALRUDO: 0 };
  const me = standIn<Chapter2>('CHAPTER2', 'WORKING', at, { progress: 75, story });
  me.wait(0.5);
  if (item) me.select(item);
  me.act();
  expect(me.line).toBe(LINES.guardPapers.en);
  me.wait(1);
  expect(me.scene.avatar.animation, 'he does not smile at a gun').toBe(WEAR.plain.worries);
  me.listen();
  // Where the guard lets him go, the next press is for the exit.
  me.act();
  me.arrive('FUORI');
});

test.each([
  { who: 'the doctor', what: 'her desk', room: 'OSPEDALE', x: 1850, facing: RIGHT, line: LINES.meeting1 },
  { who: 'the guard', what: 'the map', room: 'WORKING', x: 1030, facing: LEFT, line: LINES.greetGuard1 },
] as const)('whoever faces $who means nobody else, and not $what', ({ room, x, facing, line }) => {
  const me = standIn<Chapter2>('CHAPTER2', room, x);
  // Set directly, because turning by key would also move him away from x.
  me.scene.DIREZIONE = facing;
  me.act();
  expect(me.line).toBe(line.en);
});

test('whoever calls the guard in vain does not hide him, and is heard again', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'WORKING', 2230, { progress: 75 });
  // The third line equals the first, which proves that the calls start over and do not end in
  // silence.
  for (const line of [LINES.callGuard, LINES.guardSilent, LINES.callGuard]) {
    me.press(1180, 660);
    me.wait(0.6);
    expect(me.line).toBe(line.en);
  }
  // The difference is signed: the guard must stand to the right of him by more than 80, and not
  // merely apart.
  expect(me.scene.things.GUARDIA.first!.middle[0] - me.scene.avatar.middle[0]).toBeGreaterThan(80);
});

test('whoever is introduced to patient zero sees him and his drip', () => {
  const story = { items: ['ITEMMANOV'], LIBRIBUTTATI: 0 };
  const me = standIn<Chapter2>('CHAPTER2', 'CORSIE', 500, { progress: 75, story });
  me.walkTo('DOTTORESSA');
  me.act();
  me.until(() => me.line === LINES.hand1.en, 2, 'he shows the hand');
  me.wait(1);
  me.act();
  me.wait(2);
  expect(me.line).toBe(LINES.hand2.en);
  const { LETTO2, FLEBO, DOTTORESSA } = me.scene.things;
  for (const thing of [...DOTTORESSA, ...LETTO2, ...FLEBO]) {
    // His box must begin beyond the right edge of each thing. One at 600 with a width of 100 asks
    // for more than 700.
    expect(me.scene.avatar.body.box.x, thing.name).toBeGreaterThan(thing.x + thing.width);
  }
});

test('whoever mourns for her patient hears nothing of folders', () => {
  // The patient's death is set as a fact of the story, so the very first press must already meet
  // her silence.
  const story = { VELENOPRESO: 1, PAZIENTEMORTO: 1 };
  const me = standIn<Chapter2>('CHAPTER2', 'CORSIE', 500, { progress: 75, story });
  me.walkTo('DOTTORESSA');
  me.act();
  expect(me.line).toBe(LINES.doctorSilent.en);
});

test('whoever has spoken of the clock still stands at the bed', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'CORSIE', 1040, { progress: 75 });
  // The return to the first line shows that talking of the clock has not moved him or changed what
  // a press means.
  for (const line of [LINES.bed1Look, LINES.bed1Clock, LINES.bed1Look]) {
    me.act();
    expect(me.line).toBe(line.en);
  }
});

test('the plant that he has cut off stays cut after a defeat', () => {
  const story = { items: ['ITEMBISTURI'] };
  const me = standIn<Chapter2>('CHAPTER2', 'BAGNOV', 420, { progress: 85, story });
  me.select('ITEMBISTURI');
  me.act();
  me.until(() => sinkPlantIsCut(me.scene), 1, 'he cuts it off');
  me.wait(1);
  // Defeat and retry bring back an earlier state, and the cut must be part of it. The scene is
  // read again afterwards, not kept from before.
  loseGame(me.scene);
  me.tryAgain();
  expect(sinkPlantIsCut(me.scene)).toBe(true);
});

test('at the last bin he finishes looking before he searches it', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'FUORI', 'BIDONEPLASTICA', {
    progress: 75,
    story: { LIBRIBUTTATI: 0 },
  });
  const { plastic1, plastic2, binReminder, plasticSearch } = LINES;
  // The index of each row is the value given to LIBRIBUTTATI. The same player goes through all
  // rows, so his place in the alternation carries over: row 1 ends on the reminder, and row 2 must
  // therefore open with plastic2 before the search begins.
  const expected = [
    [plastic1, plastic2, plastic1, plastic2],
    [binReminder, plastic2, binReminder],
    [plastic2, plasticSearch, plasticSearch],
  ];
  for (const [stage, lines] of expected.entries()) {
    me.scene.LIBRIBUTTATI = stage;
    for (const line of lines) {
      me.act();
      expect(me.line).toBe(line.en);
    }
  }
});

test('whoever is caught at the drip, on the side of the bed, tries again at the drip', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'CORSIE', 440, {
    progress: 75,
    story: { items: ['ITEMSIRINGA'] },
  });
  const doctor = () => me.scene.things.DOTTORESSA.first?.animation;
  // Waits until she does something else and then for the wanted animation, so that he acts at its
  // beginning. There is no walking in it: the second draw works only if the retry has left him at
  // the drip.
  const draw = (when: number) => {
    me.until(() => doctor() !== when, 10, 'she does something else');
    me.until(() => doctor() === when, 10, 'the moment has come');
    me.select('ITEMSIRINGA');
    me.act();
  };
  draw(0);
  expect(me.line).toBe(LINES.dripCaught1.en);
  me.until(() => me.line === LINES.dripHint.en, 15, 'he sees how to do it');
  draw(2);
  // The whole list is compared, so the syringe must be gone as well.
  expect(me.scene.items).toEqual(['ITEMVELENO']);
});

test.each([
  ['the laser gate', 'WORKING', 25, [1830, 1880, 1920], { OCCHIORED: 1 }],
  ['the pitcher plant', 'FUORI', 75, [1000, 1040, 1055], {}],
] as const)('whoever only looks at %s is not pushed into it', (_, room, progress, places, story) => {
  for (const x of places) {
    // A new player for each place, so that damage from one start cannot hide in the next.
    const me = standIn<Chapter2>('CHAPTER2', room, x, { progress, story });
    me.scene.DIREZIONE = RIGHT;
    me.act();
    // A push would come after the press, so the damage is read only after some time.
    me.wait(3);
    expect(me.scene.ENERGYATOLVAN, `from ${x}`).toBe(0);
  }
});

test('whoever has run deep into the laser gate is thrown out of it, and struck once', () => {
  const me = standIn<Chapter2>('CHAPTER2', 'WORKING', 2040, { progress: 25, story: { OCCHIORED: 1 } });
  me.wait(5);
  // Exactly 1: with 0 the gate would have spared him, and with more he would have remained inside
  // and been struck again.
  expect(me.scene.ENERGYATOLVAN).toBe(1);
});
