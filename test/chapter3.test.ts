/*
 * Plays the third chapter from the owl in the lift to the arrest, and then checks single
 * situations. The walking functions run in the order given to testWalk, and each starts from the
 * room and items left by the one before. The fights do not follow a fixed timetable: they loop,
 * read the animation and position of the enemy, and answer with steer, faceTowards and a press,
 * until a field of the scene reports the defeat. The later tests begin with standIn in a chosen
 * room or with resume at a given progress.
 */
import { expect, test } from 'vitest';
import type { Chapter3 } from '../src/chapters/chapter3/memory.ts';
import { CHAPTER3 as LINES } from '../src/content/chapter3.ts';
import type { ThingName } from '../src/content/things.ts';
import { enterRoom, placePlayer } from '../src/framework/rooms/travel.ts';
import { type Player, resume, standIn } from './player.ts';
import { testWalk } from './walk.ts';

type Me = Player<Chapter3>;

function beatOwl(me: Me): void {
  me.use('SCEGLIPIANO');
  me.until(() => me.scene.things.FLYER.exists, 5, 'the owl comes');
  // He stands before the panel, and presses as anybody would.
  me.act();
  // Nothing was selected by hand, so the press itself must have put the crowbar in his hand.
  expect(me.scene.selected).toBe('ITEMPDPORCO');
  const owl = () => me.scene.things.FLYER.first!;
  while (me.scene.FLYERMORTO === 0) {
    // Both conditions are needed: the owl must be diving, and be less than 190 away, or the blow
    // meets only air.
    me.until(
      () => owl().animation === 2 && Math.abs(owl().middle[0] - me.scene.avatar.middle[0]) < 190,
      20,
      'it dives',
    );
    // It may come from either side, so he turns before each blow.
    faceTowards(me, owl().middle[0]);
    me.act();
    me.wait(0.9);
  }
  // SCEGLIPIANO is the name of the panel and also a field of the scene; 4 means here that the lift
  // has stopped.
  me.until(() => me.scene.SCEGLIPIANO === 4, 10, 'the lift stands');
}

/** The owl speaks as soon as he comes near. */
function leaveLift(me: Me): void {
  // Walks towards 620 from whichever side he is on: from 500 to the right, from 700 to the left.
  me.hold(me.scene.avatar.middle[0] < 620 ? 'right' : 'left');
  me.until(() => !!me.scene.conversation, 5, 'the owl speaks');
  me.releaseAll();
  me.listen();
  me.use('SCEGLIPIANO');
  me.goThrough('PORTAASCENS', 'PISCINE');
}

/**
 * One step with the key down turns him and barely moves him. If x is exactly his own place, he
 * turns right.
 */
function faceTowards(me: Me, x: number): void {
  const button = x < me.scene.avatar.middle[0] ? 'left' : 'right';
  me.hold(button);
  me.step(1);
  me.release(button);
}

/** Moves towards a place for a few steps, without waiting for anything. */
function steer(me: Me, goal: number, { run = false } = {}): void {
  const gap = goal - me.scene.avatar.middle[0];
  // Within 12 of the goal he lets go. Without this margin he would swing to and fro, since one
  // call moves him for several steps.
  if (Math.abs(gap) < 12) {
    me.releaseAll();
    return;
  }
  const [button, other] = gap < 0 ? (['left', 'right'] as const) : (['right', 'left'] as const);
  // The opposite key goes up first, so the two directions are not held together.
  me.release(other);
  me.hold(button);
  if (run) me.hold('run');
  else me.release('run');
  me.step(3);
}

const PUDDLES = ['SPUTO', 'SPUTO2', 'SPUTO3', 'SPUTO4', 'SPUTO5', 'SPUTO6'] as const;

/**
 * Keeps his distance while the head is up, steps back from the place at which it spits, and strikes when it hangs
 * down. Puddles are walked around.
 */
function beatMouthPlant(me: Me): void {
  const { things } = me.scene;
  // Candidate places from 850 to 1480, 18 apart.
  const places = Array.from({ length: 36 }, (_, i) => 850 + i * 18);
  let aimedAt = 0;
  me.walkTo(1250);
  for (let steps = 0; me.scene.PLANTMORTO === 0; steps++) {
    if (steps > 4000) throw new Error('The plant cannot be beaten.');
    const mouth = things.MOUTH.first!;
    const ball = things.PALLAACIDA.first;
    const [x] = me.scene.avatar.middle;
    // Follows him until a ball is in the air and then stands still, so it keeps the place at which
    // the plant has aimed.
    if (!ball) aimedAt = x;
    // From animation 2 on a puddle is no longer treated as dangerous.
    const puddles = PUDDLES.flatMap((name) => [...things[name]]).filter(({ animation }) => animation < 2);
    // A place must be more than 95 from each puddle and, while a ball flies, more than 270 to the
    // left of where it was aimed. Aimed at 1280, that leaves the places from 850 to 994. Without
    // puddles the first part is true by itself.
    const isSafe = (place: number) =>
      puddles.every(({ middle }) => Math.abs(middle[0] - place) > 95) && (!ball || place < aimedAt - 270);
    // He comes close, to 1430, only while the head hangs down and no ball is flying; otherwise
    // 1280 is far enough.
    const goal = mouth.animation === 2 && !ball ? 1430 : 1280;
    // The safe place nearest to the goal wins, and 1000 stands in when none is left. Sorting does
    // not disturb places, because filter makes a new array.
    const [best = 1000] = places.filter(isSafe).sort((a, b) => Math.abs(a - goal) - Math.abs(b - goal));
    steer(me, best, { run: Math.abs(best - x) > 100 });
    // He keeps moving in every round, but strikes only when the head hangs within 190.
    if (mouth.animation !== 2 || Math.abs(mouth.middle[0] - x) > 190) continue;
    if (me.scene.selected !== 'ITEMPDPORCO') me.select('ITEMPDPORCO');
    faceTowards(me, mouth.middle[0]);
    me.act();
  }
  me.releaseAll();
}

function meetZuro(me: Me): void {
  me.use('PORTAVASCHE');
  me.useItem('ITEMPDPORCO', 'PORTAVASCHE');
  me.ready();
  me.wait(1);
  me.goThrough('PORTAVASCHE', 'VASCHE');
  me.talkTo('SADMAN');
  // He must be offered the wrench before the second talk, as that is the one that takes it.
  me.until(() => me.scene.named?.name.en === 'WRENCH', 2, 'he holds out his wrench');
  me.talkTo('SADMAN');
  expect(me.scene.items).toContain('ITEMHEROKEY');
}

/**
 * Starts and ends in VASCHE, because the next walk sets out from there into the tunnels.
 */
function fetchOilCan(me: Me): void {
  me.goThrough('PORTATDV', 'PISCINE');
  me.useItem('ITEMHEROKEY', 'FPSCANNER');
  me.ready();
  me.use('FPSCANNER');
  me.useItem('ITEMTESSERAROSSA', 'PORTATORNAASC');
  me.wait(1);
  me.goThrough('PORTATORNAASC', 'ASCENSORE');
  me.use('OLIATORE');
  expect(me.scene.items).toContain('ITEMOIL');
  me.use('SCEGLIPIANO');
  me.goThrough('PORTAASCENS', 'PISCINE');
  me.goThrough('PORTAVASCHE', 'VASCHE');
}

/** A running jump over the fires while the two high ones pause. */
function jumpOverFires(me: Me, direction: 'left' | 'right'): void {
  const isRight = direction === 'right';
  // Builds a condition for until: whether he is past x in the direction of this run.
  const passes = (x: number) => () =>
    isRight ? me.scene.avatar.middle[0] > x : me.scene.avatar.middle[0] < x;
  const burns = () => me.scene.things.FIAMMATA.exists;
  me.walkTo(isRight ? 1650 : 2990, { run: true });
  // Seeing the fire burn first makes sure that he catches the beginning of a pause, and not the
  // rest of one.
  me.until(burns, 10, 'the fire burns');
  me.until(() => !burns(), 10, 'the fire pauses');
  me.hold('run');
  me.hold(direction);
  // Both directions have a run of 240 before the jump, from 1650 to 1890 or from 2990 to 2750, and
  // 870 to cross with the jump key held.
  me.until(passes(isRight ? 1890 : 2750), 5, 'he has taken a run');
  me.hold('jump');
  me.until(passes(isRight ? 2760 : 1880), 5, 'he is beyond the fires');
  me.releaseAll();
  me.ready();
}

/** Waits at each jet until it pauses, and runs. */
function passSteam(me: Me, direction: 'left' | 'right'): void {
  // Where one jet ends the next begins, so the place reached is also the place to wait for the
  // next one.
  const jets: [ThingName, before: number, beyond: number][] = [
    ['LAVAUP', 3000, 3260],
    ['LAVAUP2', 3260, 3540],
    ['LAVAUP3', 3540, 3800],
  ];
  // reverse changes the array itself, which has no effect on later calls because it is built anew
  // in each.
  for (const [name, before, beyond] of direction === 'right' ? jets : jets.reverse()) {
    // To the left the ends change places: the first run is then from 3800 to 3540, past LAVAUP3.
    const [from, to] = direction === 'right' ? [before, beyond] : [beyond, before];
    const steams = () => me.scene.things[name].first!.visible;
    me.walkTo(from, { run: true });
    me.until(steams, 10, 'the steam comes');
    me.until(() => !steams(), 10, 'the steam pauses');
    me.walkTo(to, { run: true });
  }
}

function crossTunnels(me: Me): void {
  jumpOverFires(me, 'right');
  passSteam(me, 'right');
}

/**
 * The obstacles come in the opposite order on the way back, the steam first and then the fires.
 */
function returnThroughTunnels(me: Me): void {
  passSteam(me, 'left');
  jumpOverFires(me, 'left');
  me.goThrough('PORTATDV', 'PISCINE');
}

/**
 * The can is filled at the acid and emptied on the scanner. PC2SBLOCCATA must be 1 before the door
 * to PC2 is used.
 */
function shortCircuit(me: Me): void {
  crossTunnels(me);
  me.useItem('ITEMOIL', 'VASCAACIDO');
  expect(me.scene.items).toContain('ITEMOILFULL');
  returnThroughTunnels(me);
  me.useItem('ITEMOILFULL', 'FPSCANNER');
  expect(me.scene.PC2SBLOCCATA).toBe(1);
  me.goThrough('PORTAPC2', 'PC2');
}

/** Steps back from a bite and strikes when the slug is out of breath, jumps over fire and runs from a leap. */
function beatSlugs(me: Me): void {
  const { scene } = me;
  // One press too many at the gate takes up the crowbar, and does not lead him out again.
  me.act();
  expect([scene.STANZA, scene.selected]).toEqual(['PC2', 'ITEMPDPORCO']);
  // Pairs each slug with its own fields for defeat and hits, so that one loop can fight all three
  // in turn.
  for (const { name, dead, hits } of [
    { name: 'SLUG', dead: 'SLUG1MORTO', hits: 'SLUG1HIT' },
    { name: 'SLUG2', dead: 'SLUG2MORTO', hits: 'SLUG2HIT' },
    { name: 'SLUG3', dead: 'SLUG3MORTO', hits: 'SLUG3HIT' },
  ] as const) {
    const slug = scene.things[name].first!;
    for (let steps = 0; scene[dead] === 0; steps++) {
      if (steps > 6000) throw new Error(`${name} cannot be beaten.`);
      const [x] = scene.avatar.middle;
      const gap = slug.middle[0] - x;
      // Fire and can are looked up in every round, since they come and go, while the slug stays
      // the same object.
      const fire = scene.things.FUOCOSLUG2.first;
      // The can is worth the way only after more than one blow; before that it counts as absent.
      const can = scene.ENERGYATOLVAN > 1 ? scene.things.POWERUP.first : undefined;
      const warns = [3, 6].includes(slug.animation);
      // For the first two slugs, less than 150 is too near even without a warning. The third has
      // its own rule further down.
      const isInItsWay = name !== 'SLUG3' && (warns || Math.abs(gap) < 150);
      // The order of the branches is their urgency: fire nearby comes before striking, striking
      // before healing, and healing before keeping his distance.
      if (fire && Math.abs(fire.middle[0] - x) < 190) {
        me.releaseAll();
        me.jump();
        me.wait(0.8);
      } else if ([4, 8].includes(slug.animation) && Math.abs(gap) < 190) {
        me.releaseAll();
        faceTowards(me, slug.middle[0]);
        me.act();
        me.wait(0.3);
      } else if (can) steer(me, can.middle[0], { run: true });
      else if (slug.animation === 0 && scene[hits] > 0) steer(me, slug.middle[0] - 240);
      else if (isInItsWay) steer(me, slug.middle[0] - Math.sign(gap) * 280);
      else if (name === 'SLUG3' && slug.animation !== 4) {
        // Stays on his side of the slug, at 230 or, when it warns, at 400. With the slug at 1000
        // and him at 1300 the goal is 1230, or 1400.
        const away = slug.middle[0] - Math.sign(gap) * (warns ? 400 : 230);
        const isInRoom = away > 100 && away < 2100;
        // If that place lies outside the room, he goes to the same distance on the other side.
        // With the slug at 2000 and him at 2050, 2230 is too far right, so the goal becomes 1770.
        steer(me, isInRoom ? away : 2 * slug.middle[0] - away, { run: warns });
      } else if (Math.abs(gap) > 185) steer(me, slug.middle[0] - Math.sign(gap) * 180);
      else me.step(2);
    }
    me.releaseAll();
  }
  me.goThrough('PORTAPC3', 'PC3');
}

function makeGrapple(me: Me): void {
  me.use('PC3DX', 5);
  expect(me.scene.items).toContain('ITEMGANCIO');
  me.goThrough('SCALETTA1', 'UNDERWATERSX');
  // He sinks after entering, and the rope can be reached only from the ground.
  me.until(() => me.scene.avatar.body.onFloor, 20, 'he stands on the ground of the tank');
  me.use('CORDA');
  expect(me.scene.items).toContain('ITEMRAMPINO');
}

function fishForSsd(me: Me): void {
  // The walk can also start elsewhere than in the tank, and then there is nothing to swim out of.
  if (me.room === 'UNDERWATERSX') swimUp(me);
  me.goThrough('PORTATORNAPC2', 'PC2');
  me.goThrough('PORTATORNAPC1', 'PISCINE');
  me.goThrough('PORTAVASCHE', 'VASCHE');
  crossTunnels(me);
  // The grapple is used on the shelf first; the magnet is then picked up with a second use, once
  // it has had time to come down.
  me.useItem('ITEMRAMPINO', 'CALAMITAFISICA');
  me.wait(1.5);
  me.use('CALAMITAFISICA');
  returnThroughTunnels(me);
  me.goThrough('PORTAPC2', 'PC2');
  me.goThrough('PORTAPC3', 'PC3');
  me.useItem('ITEMCALAMITA', 'GRIGLIAPC3');
  me.ready();
  expect(me.scene.items).toContain('ITEMSSD');
  me.goThrough('PORTATORNAPC2', 'PC2');
  me.goThrough('PORTATORNAPC1', 'PISCINE');
  // This save is what getArrested, at progress 75, builds on.
  expect(me.store.has('CAPITOLO3', 'CAPITOLISAVE75')).toBe(true);
}

function swimUp(me: Me): void {
  me.walkTo(640);
  me.until(
    () => {
      // The condition does the swimming itself: each check is one stroke and a short wait, until
      // he is above 420. Smaller values are higher up.
      me.jump();
      me.wait(0.3);
      return me.scene.avatar.middle[1] < 420;
    },
    60,
    'he is at the ladder',
  );
  me.act();
  me.arrive('PC3');
}

function getArrested(me: Me): void {
  me.useItem('ITEMTESSERAROSSA', 'PORTATORNAASC');
  me.until(() => me.scene.things.GUARDIA.exists, 5, 'the guard is there');
  me.ready();
  me.walkTo('PORTAPC2');
  me.until(() => me.scene.POSATE === 1, 15, 'the next order comes');
  // A copy, because laying an item down takes it out of the list; looping over the list itself
  // would skip items.
  for (const item of [...me.scene.items]) {
    me.select(item);
    me.act();
    me.wait(1.5);
  }
  expect(me.scene.items).toEqual([]);
  me.walkTo('FPSCANNER');
  // Each order must have been given before it is obeyed, so both walks wait for the field that
  // marks it.
  me.until(() => me.scene.ARRESTO === 4, 12, 'the last order comes');
  me.walkTo(240);
  me.until(() => me.game.sceneName !== 'CHAPTER3', 12, 'the chapter ends');
}

// The progress values rise along the list, and walks that share one follow each other without a
// new save between them.
testWalk<Chapter3>(
  'CHAPTER3',
  [
    { progress: 0, walk: beatOwl },
    { progress: 25, walk: leaveLift },
    { progress: 25, walk: beatMouthPlant },
    { progress: 25, walk: meetZuro },
    { progress: 35, walk: fetchOilCan },
    { progress: 35, walk: shortCircuit },
    { progress: 45, walk: beatSlugs },
    { progress: 55, walk: makeGrapple },
    { progress: 65, walk: fishForSsd },
    { progress: 75, walk: getArrested },
  ],
  'CHAPTER4',
);

test('once the owl is beaten and the lift stands, its music begins anew', () => {
  const me = standIn<Chapter3>('CHAPTER3', 'ASCENSORE');
  // Searches what is playing now, so each call may return another object for the same file.
  const music = () => [...me.game.sound.playing.values()].find(({ file }) => file === '0ASCENSORE.mp3');
  const before = music();
  beatOwl(me);
  me.step();
  expect(music()).toBeDefined();
  // Compares identity and not content: the same file must be playing, but as a new entry.
  expect(music()).not.toBe(before);
});

test('back in the lift he does not tell of the shut hatch twice in a row', () => {
  const me = standIn<Chapter3>('CHAPTER3', 'ASCENSORE', 'BOTOLA', { progress: 35 });
  // He speaks without a press here. The use that follows must bring the other line, and not this
  // one again.
  me.until(() => me.line === LINES.skylightShut.en, 2, 'he sees that somebody has been here');
  me.use('BOTOLA');
  expect(me.line).toBe(LINES.noHiding.en);
});

test('whoever keeps anything in his pocket is warned before the guard comes for it', () => {
  const me: Me = resume('CHAPTER3', 75);
  me.useItem('ITEMTESSERAROSSA', 'PORTATORNAASC');
  me.until(() => me.scene.things.GUARDIA.exists, 5, 'the guard is there');
  me.walkTo('PORTAPC2');
  // He has understood, and need not hear it to the end.
  me.act();
  // The red card he has just used is not among these three, so something is left in his pocket.
  for (const item of ['ITEMSSD', 'ITEMPDPORCO', 'ITEMHEROKEY'] as const) {
    me.select(item);
    me.act();
    me.wait(1.5);
  }
  expect(me.line).toContain('pocket');
  // The warning alone changes nothing: if he goes on waiting, he is shot.
  me.wait(12);
  expect(me.scene.MORTO).toBe(1);
});

test('at gunpoint a step the wrong way brings a shout, and nobody gets past the guard or away', () => {
  const me: Me = resume('CHAPTER3', 75);
  me.useItem('ITEMTESSERAROSSA', 'PORTATORNAASC');
  me.until(() => me.scene.things.GUARDIA.exists, 5, 'the guard is there');
  me.ready();
  me.hold('left');
  me.wait(0.1);
  expect(me.line).toBe('Hey!');
  me.wait(3);
  // Left is still held since the shout, so this is the answer to not giving in.
  expect(me.line).toContain('These are the orders');
  const [guard] = me.scene.things.GUARDIA.first!.middle;
  // Even then he remains more than 100 to the right of the guard.
  expect(me.scene.avatar.middle[0]).toBeGreaterThan(guard + 100);
  me.releaseAll();
  // The same in the other direction, at a run: he has to be stopped before 1100.
  me.hold('right');
  me.hold('run');
  me.wait(3);
  expect(me.line).toContain('Stop there');
  expect(me.scene.avatar.middle[0]).toBeLessThan(1100);
});

test('with the SSD in hand the next press is for Zuro, and he does not arrive a second time', () => {
  const me: Me = resume('CHAPTER3', 65);
  // Sets the find as a fact, which spares the test the whole way through the tunnels.
  Object.assign(me.scene, { TROVATOSSD: 1 });
  enterRoom(me.scene, 'PC2', 'PORTATORNAPC1');
  me.goThrough('PORTATORNAPC1', 'PISCINE');
  const farness = () => Math.abs(me.scene.things.SADMAN.first!.middle[0] - me.scene.avatar.middle[0]);
  // Being far away at first proves that Zuro really walks up to him, and is not already there.
  expect(farness()).toBeGreaterThan(600);
  me.until(() => farness() < 200, 10, 'he has come');
  me.act();
  // Room and line are compared together, so a press that led through the door would show as well.
  expect([me.room, me.line]).toEqual(['PISCINE', expect.stringContaining('You really found it?')]);
  me.walkTo(700);
  me.goThrough('PORTAPC2', 'PC2');
  me.goThrough('PORTATORNAPC1', 'PISCINE');
  // No waiting this time: on the second visit he must already stand near.
  expect(farness()).toBeLessThan(200);
});

test('the fire of the red slug leaves its mouth, also if he has leapt over it meanwhile', () => {
  // With the other two beaten, only the red slug is left to act.
  const story = { SLUG1MORTO: 1, SLUG3MORTO: 1 };
  const me = standIn<Chapter3>('CHAPTER3', 'PC2', 1200, { progress: 45, story });
  const { SLUG2, FUOCOSLUG2 } = me.scene.things;
  const GLOWS = 6;
  me.until(() => SLUG2.first?.animation === GLOWS, 20, 'its belly glows');
  // Puts him on the other side after the glow has begun, as if he had leapt over it just before it
  // spits.
  placePlayer(me.scene, SLUG2.first!.middle[0] + 200);
  me.until(() => FUOCOSLUG2.exists, 2, 'it spits');
  // Its picture faces left.
  expect(SLUG2.first!.mirrored).toBe(true);
  // The fire must start on the right of the slug's middle, where the player now is.
  expect(FUOCOSLUG2.first!.middle[0]).toBeGreaterThan(SLUG2.first!.middle[0] + 50);
});

test('a blow that counts takes back the hint for the one that came to nothing', () => {
  const me = standIn<Chapter3>('CHAPTER3', 'PC2', 560, { progress: 45 });
  const slug = me.scene.things.SLUG.first!;
  const PANTS = 8;
  me.until(() => Math.abs(slug.middle[0] - me.scene.avatar.middle[0]) < 190, 5, 'it comes');
  // This blow comes before the slug pants, so it must not count, and it is the one that earns the
  // hint.
  me.strike(slug, 'ITEMPDPORCO');
  expect(me.scene.SLUG1HIT).toBe(0);
  me.until(() => slug.animation === PANTS, 10, 'it pants');
  me.strike(slug, 'ITEMPDPORCO');
  me.until(() => me.scene.SLUG1HIT === 1, 1, 'the blow counts');
  // Looks 50 times, 0.1 apart, because a hint still waiting its turn would come only after a
  // while.
  for (let i = 0; i < 50; i++) {
    expect(me.line).not.toContain('rubber');
    me.wait(0.1);
  }
});

test('whoever lays things down before he is told hears the next order at once', () => {
  const me: Me = resume('CHAPTER3', 75);
  me.useItem('ITEMTESSERAROSSA', 'PORTATORNAASC');
  me.until(() => me.scene.things.GUARDIA.exists, 5, 'the guard is there');
  // Laying down the crowbar before the order makes that order superfluous, so the following one
  // must come instead.
  me.useItem('ITEMPDPORCO', 'PORTAPC2');
  me.wait(0.5);
  expect(me.line).toContain('put whatever objects you have');
  // He has heard it, tries the gate, and hears it again.
  me.act();
  me.act();
  expect(me.line).toBe('Hey!');
  me.wait(0.5);
  me.act();
  expect(me.line).toContain('put whatever objects you have');
  me.select('ITEMPDPORCO');
  // The label of a selected item must offer what is asked of him now.
  expect(me.scene.things.TESTOOGGSEL.first?.text).toBe('PUT IT ON THE GROUND');
});

// The field tells how far the magnet has come, and the answer depends on it. The first row differs
// from the second only in that the grapple has not been taken.
test.each([
  { CALAMITAFISICA: 0, answer: "an arm's length too short", story: { RAMPINOPRESO: 0 } },
  { CALAMITAFISICA: 0, answer: 'just what it needs' },
  { CALAMITAFISICA: 2, answer: 'One magnet, packed' },
  { CALAMITAFISICA: 1, answer: 'very hot gas' },
])('the crowbar at the high shelf: $answer', ({ CALAMITAFISICA, answer, story }) => {
  // A row without a story adds nothing, since spreading undefined is allowed.
  const me = standIn<Chapter3>('CHAPTER3', 'VASCHE', 'CALAMITAFISICA', {
    progress: 65,
    story: { CALAMITAFISICA, ...story },
  });
  me.useItem('ITEMPDPORCO', 'CALAMITAFISICA');
  expect(me.line).toContain(answer);
});

test('whoever comes to the mouth plant is warned before its first shot', () => {
  const me = standIn<Chapter3>('CHAPTER3', 'PISCINE', 300, { progress: 25 });
  me.hold('right');
  me.until(() => me.scene.things.PALLAACIDA.exists, 20, 'it spits');
  // Asks what has been said so far and not for the present line, which may have moved on by the
  // time of the shot.
  expect(me.scene.said).toContain(LINES.plantWakes);
});
