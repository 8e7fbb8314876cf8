import { expect, test } from 'vitest';
import type { Chapter4 } from '../src/chapters/chapter4/memory.ts';
import { CHAPTER4 as LINES } from '../src/content/chapter4.ts';
import type { ThingName } from '../src/content/things.ts';
import { LEFT } from '../src/framework/play.ts';
import { enterRoom, placePlayer } from '../src/framework/rooms/travel.ts';
import { DOOR_SOUND, LOCKED_SOUND } from '../src/framework/story/answers.ts';
import { type Player, resume, standIn } from './player.ts';
import { testWalk } from './walk.ts';

type Me = Player<Chapter4>;

/**
 * A look is the animation number of the first thing of that name. Without such a thing the result
 * is undefined, which equals no number, so a wait can poll it before the thing has appeared.
 */
const lookOf = (me: Me, name: ThingName) => me.scene.things[name].first?.animation;

/** A leaf, a bunch of bananas, a mouse and a short-sighted guard. */
function escapeFromCell(me: Me): void {
  me.walkTo(350);
  for (let pull = 0; pull < 5; pull++) me.act();
  // Look 3 is a moment at which the pull counts. During look 4 the same press is answered with
  // wrongMoment, as the first test after the walk shows, so pressing without this wait would
  // depend on luck.
  me.until(() => lookOf(me, 'CASCOBANANE') === 3, 5, 'the bunch hangs toward him');
  me.act();
  expect(me.scene.RICREABANANA).toBe(1);
  me.until(() => lookOf(me, 'SKELETON') === 2, 40, 'the guard strikes');
  me.walkTo(200);
  me.act();
  // The exact list also proves that nothing else has got into his pockets on the way to the key.
  expect(me.scene.items).toEqual(['ITEMCHIAVEPRIG']);
  // The owl lies right here, but its name would cover the key that flies up.
  expect(me.scene.named?.thing.name).not.toBe('OWL');
  me.useItem('ITEMCHIAVEPRIG', 500);
  me.until(() => me.line === '', 10, 'he has read what lies before the door');
  me.jump();
  expect(me.scene.SEIEVASO).toBe(1);
}

/** Stands right behind the trap and lets him leap. */
function trapGuard(me: Me): void {
  // The walk before this one stops as soon as SEIEVASO is 1, which happens in the middle of the
  // jump, so he may still be in the air here.
  me.until(() => me.scene.avatar.body.onFloor, 3, 'he has landed');
  // SKELETONMORTO is read again before each round, and walking to the trap anew puts him back in
  // place if he has been moved. Tries 0 to 60 are allowed, so the error comes after 61 rounds of
  // waiting.
  for (let tries = 0; me.scene.SKELETONMORTO === 0; tries++) {
    if (tries > 60) throw new Error('The guard does not die.');
    me.walkTo('TRAP');
    me.wait(0.5);
  }
}

/**
 * Begins and ends in SECURITY1, with the cell of ZURO in between. The key opens the door from both
 * sides, but under two names: PORTACELLADX outside and PORTACELLA2DX inside.
 */
function freeZuro(me: Me): void {
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLADX');
  me.arrive('CELLADX');
  me.talkTo('ZURO');
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLA2DX');
  me.arrive('SECURITY1');
}

/**
 * The fourth search of MATERASSO2 yields ITEMGUANTO, and the seventh of POZZAPRIG turns it into
 * the pair ITEMGUANTI. The single glove must be gone by then, which the exact list of items
 * checks.
 */
function fetchGloves(me: Me): void {
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLA');
  me.arrive('CELLASX');
  me.use('MATERASSO2', 4);
  me.use('POZZAPRIG', 7);
  expect(me.scene.items).toEqual(['ITEMCHIAVEPRIG', 'ITEMGUANTI']);
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLAIN');
  me.arrive('SECURITY1');
}

/** Reads the gun's lamp: runs from it while it is about to shoot, and searches the kit in between. */
function fetchLamp(me: Me): void {
  me.goThrough('SECURITYROOM', 'SURVEILLANCE');
  const { scene } = me;
  // Both things are looked up once and then followed through the whole loop, so they must already
  // stand in the room when he enters it.
  const gun = scene.things.CEILINGUN.first!;
  const kit = scene.things.EMERGENCY.first!;
  me.hold('run');
  for (let steps = 0; !scene.items.includes('ITEMSCUDO'); steps++) {
    if (steps > 2000) throw new Error('The gun never lets him search the kit.');
    // Frames above 3 announce the shot, and the beam itself counts as danger for as long as it
    // exists. A gun without a frame counts as frame 0, that is, as quiet.
    const isAbout = (gun.frame ?? 0) > 3 || scene.things.LASERBEAN.exists;
    const here = scene.avatar.middle[0];
    // He flees to the end of the room on his own side of the gun, so that he does not cross below
    // it. With the gun at 1200, for example, he runs to 150 from 1000 and to 2300 from 1300.
    if (isAbout) me.steer(here < gun.middle[0] ? 150 : 2300);
    else if (Math.abs(here - kit.middle[0]) > 60) me.steer(kit.middle[0]);
    else {
      // A held direction would break off the search, since a step ends what he does with his hands
      // while the cannon hunts him. All buttons are therefore let go before the press, and running
      // is taken up again afterwards for the next flight.
      me.releaseAll();
      me.act();
      me.hold('run');
    }
  }
  me.releaseAll();
  me.goThrough('TORNASECURITY1', 'SECURITY1');
}

function fetchShears(me: Me): void {
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLADX');
  me.arrive('CELLADX');
  // The lamp has to be put down before the gloves are of use. He stays in CELLADX at the end, and
  // cutWire begins by letting him out of there.
  me.useItem('ITEMSCUDO', 'EXDETENUTO');
  me.useItem('ITEMGUANTI', 'EXDETENUTO');
  expect(me.store.has('CAPITOLO4', 'CAPITOLISAVE30')).toBe(true);
}

function cutWire(me: Me): void {
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLA2DX');
  me.arrive('SECURITY1');
  me.goThrough('SECURITYROOM', 'SURVEILLANCE');
  me.useItem('ITEMCESOIE', 1710);
  expect(me.scene.STOPCEILING).toBe(1);
  me.goThrough('TORNASECURITY1', 'SECURITY1');
}

function fetchShovelAndCard(me: Me): void {
  me.talkTo('ZURO');
  me.use('PALAFISICA', 2);
  expect(me.scene.items).toContain('ITEMPALA');
  // The second talk follows the taking of the shovel and comes before the card is picked up. Once
  // the place with progress 40 is saved, another talk brings no second card, which a test below
  // relies on.
  me.talkTo('ZURO');
  me.use('TESSERINAV');
  expect(me.store.has('CAPITOLO4', 'CAPITOLISAVE40')).toBe(true);
}

/**
 * The numbers in both lists are looks of the foe. A look in neither list makes him hold the
 * distance waitsAt, and a look in both would count as dangerous while the foe is near, because
 * that case is tried first.
 */
interface Fight {
  foe: ThingName;
  /** Looks in which it can be struck. */
  open: readonly number[];
  /**
   * A function and not a value, because the flag changes while the fight goes on and must be read
   * again before each pass.
   */
  isOver: () => boolean;
  weapon: ThingName;
  /** Looks from which one keeps away. */
  dangerous: readonly number[];
  /** So near one waits for what he will do. */
  waitsAt: number;
}

/** Keeps away while it threatens, and strikes when it is open. */
function fight(me: Me, { foe, open, isOver, weapon, dangerous, waitsAt }: Fight): void {
  const { scene } = me;
  for (let steps = 0; !isOver(); steps++) {
    if (steps > 6000) throw new Error(`${foe} cannot be beaten.`);
    // Tells a lost fight from one that merely drags on, and stops at once instead of using up the
    // remaining passes.
    if (scene.gameOverAt !== undefined) throw new Error(`${foe} has won.`);
    const body = scene.things[foe].first!;
    const gap = body.middle[0] - scene.avatar.middle[0];
    // The retreat lies 200 beyond him, seen from the foe. With him at 600 and the foe at 800 he
    // backs off to 400. With him at 300 and the foe at 500 it would be 100, which is below 150, so
    // he counts as cornered and runs to 900, past the foe.
    const away = scene.avatar.middle[0] - Math.sign(gap) * 200;
    const isCornered = away < 150;
    if (dangerous.includes(body.animation) && Math.abs(gap) < 330) {
      if (isCornered) me.hold('run');
      me.steer(isCornered ? 900 : away);
      me.release('run');
    } else if (!open.includes(body.animation)) me.steer(body.middle[0] - Math.sign(gap) * waitsAt);
    else if (Math.abs(gap) > 170) me.steer(body.middle[0] - Math.sign(gap) * 150);
    else {
      me.strike(body, weapon);
      // Lets the blow take its course before looks and distances are judged again. The cap counts
      // passes of the loop, so these 20 steps cost just one of them.
      me.step(20);
    }
  }
  me.releaseAll();
}

function beatTwoSkeletons(me: Me): void {
  me.goThrough('SECURITYROOM', 'SURVEILLANCE');
  const { scene } = me;
  fight(me, {
    foe: 'SKELETON4',
    open: [5],
    dangerous: [2, 4, 1],
    waitsAt: 120,
    isOver: () => scene.SKELETON4MORTO === 1,
    weapon: 'ITEMPALA',
  });
  // The distance of 330 is chosen to fit the limit in fight: a dangerous look makes him retreat
  // when the gap is below 330, so at this distance he stands just outside it. The first skeleton
  // is awaited much closer, at 120.
  fight(me, {
    foe: 'SKELETON6',
    open: [0],
    dangerous: [1, 4],
    waitsAt: 330,
    isOver: () => scene.SKELETON6MORTO === 1,
    weapon: 'ITEMPALA',
  });
  me.wait(0.1);
  expect(me.store.has('CAPITOLO4', 'CAPITOLISAVE50')).toBe(true);
}

/**
 * The order matters: the pickaxe comes from the beaten miner, and the talk with ZURO sets
 * ADESSOPUOIPICCONARE before BANANO is struck. Without the visit to the owl the server door
 * answers with owlFirst, so the worms have to be delivered before the card is tried there.
 */
function feedOwl(me: Me): void {
  me.use('SKELETON6');
  expect(me.scene.items).toContain('ITEMPICCONE');
  me.goThrough('TORNASECURITY1', 'SECURITY1');
  me.talkTo('ZURO');
  me.useItem('ITEMPICCONE', 'BANANO');
  me.wait(1);
  // The useItem above was the first stroke, so these three make four in all.
  for (let stroke = 0; stroke < 3; stroke++) {
    me.act();
    me.wait(1);
  }
  me.use('VERMIFISICI');
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLA');
  me.arrive('CELLASX');
  me.useItem('ITEMVERMI', 'OWL');
  me.listen();
  me.use('PORTACELLAIN', 2);
  expect(me.line).toBe(LINES.keyToLeave.en);
  me.useItem('ITEMCHIAVEPRIG', 'PORTACELLAIN');
  me.arrive('SECURITY1');
  me.goThrough('SECURITYROOM', 'SURVEILLANCE');
  me.useItem('ITEMTESSERAVIOLA', 'PORTASALASERVER');
  me.arrive('SALASERVER');
}

/** Waits out of the ball's reach until the swinger is out of breath. */
function beatChainSwinger(me: Me): void {
  const { scene } = me;
  for (let tries = 0; scene.SKELETON3MORTO === 0; tries++) {
    if (tries > 40) throw new Error('The chain swinger cannot be beaten.');
    me.walkTo(640);
    // Look 5 is the rest between his throws. From 640 it is 300 to the place of the blow, which is
    // why he runs there, and the next round takes him back out of reach.
    me.until(() => lookOf(me, 'SKELETON3') === 5, 10, 'he is out of breath');
    if (scene.selected !== 'ITEMPALA') me.select('ITEMPALA');
    me.walkTo(340, { run: true });
    me.act();
    me.wait(0.3);
  }
  me.until(() => me.line === LINES.crownDoorFree.en, 3, 'he hears that the next door takes the card');
  // As long as the fight lasts, this door is answered with notLeaving and he stays in the room, so
  // the walk through it has to follow the victory.
  me.goThrough('PORTAESCISALASERVER', 'SURVEILLANCE');
  me.useItem('ITEMTESSERAVIOLA', 'PORTASALAPRETRONO');
  me.arrive('SALAPRETRONO');
}

/** Keeps away from the walls, jumps over the charge and strikes while he pants. */
function beatShieldBearer(me: Me): void {
  const { scene } = me;
  const knight = () => scene.things.SKELETON5.first!;
  for (let steps = 0; scene.SKELETON5MORTO === 0; steps++) {
    if (steps > 4000) throw new Error('The shield bearer cannot be beaten.');
    // The sign tells the side: below 0 the knight stands to the left. In looks other than the
    // charge and the panting he keeps 280 away on the side of the middle at 960, so a knight at
    // 700 sends him to 980 and one at 1300 to 1020.
    const gap = knight().middle[0] - scene.avatar.middle[0];
    // Look 4 is the charge. The jump must fall between 0.65 and 0.8 of its time, and he holds the
    // direction of the knight so that he flies across him and not along with the charge.
    if (knight().animation === 4 && knight().animationTime > 0.65 && knight().animationTime < 0.8) {
      me.hold(gap < 0 ? 'left' : 'right');
      me.jump();
      me.wait(0.8);
      me.releaseAll();
    } else if (knight().animation === 1 && Math.abs(gap) > 170)
      me.steer(knight().middle[0] - Math.sign(gap) * 140);
    else if (knight().animation === 1) {
      me.strike(knight(), 'ITEMPALA');
      me.step(10);
    } else me.steer(knight().middle[0] + (knight().middle[0] < 960 ? 280 : -280));
  }
  me.releaseAll();
}

/** Waits for the lifted sword, then strikes in the air. */
function beatKing(me: Me): void {
  const { scene } = me;
  me.use('SCUDOBELLEZZA');
  me.select('ITEMSWORD');
  for (let steps = 0; scene.SKELBOSSMORTO === 0; steps++) {
    if (steps > 6000) throw new Error('The king cannot be beaten.');
    if (scene.gameOverAt !== undefined) throw new Error('The king has won.');
    const king = scene.things.SKELBOSS.first!;
    const gap = king.middle[0] - scene.avatar.middle[0];
    // Otherwise he steers to 190 from the king, which is already inside these 215, so he needs no
    // more walking when the sword goes up.
    if (king.animation === 8 && Math.abs(gap) < 215) {
      me.releaseAll();
      const button = gap < 0 ? 'left' : 'right';
      // One step in the direction of the king is enough to face him, and letting go right after it
      // keeps him from walking on into the blow.
      me.hold(button);
      me.step(1);
      me.release(button);
      // The second condition ends the wait if the king drops the look early, so a change of look
      // does not leave him waiting for a time that no longer comes.
      me.until(() => king.animationTime > 0.5 || king.animation !== 8, 2);
      me.jump();
      // These steps lift him off the floor before he strikes. From the ground the blow is in vain,
      // as the test about the leaping king shows.
      me.step(4);
      me.act();
      me.wait(0.8);
    } else me.steer(king.middle[0] - Math.sign(gap) * 190);
  }
  me.releaseAll();
  me.until(() => me.line === LINES.throneEmpty.en, 5, 'he has hopes');
  me.goThrough('PORTASALATORTURE', 'SALATORTURE');
}

/** Zuro is slower. */
function takeLeave(me: Me): void {
  // RAMO is used twice at the end of the chapter: this first time opens the farewell, and the
  // second, in crossDungeon, leads out of the chapter.
  me.use('RAMO');
  me.until(() => !!me.scene.conversation, 15, 'Zuro is there');
  me.listen();
}

function crossDungeon(me: Me): void {
  // The second number is where he waits and the third where he runs to. Some places serve twice:
  // 1790 lies beyond the second spikes and before the third, so he has to stop within 6 of it.
  const spikes: [ThingName, before: number, beyond: number][] = [
    ['SPINEMOBILI1', 770, 1060],
    ['SPINEMOBILI2', 1430, 1790],
    ['SPINEMOBILI3', 1790, 2110],
    ['SPINEMOBILI4', 2540, 2890],
    ['SPINEMOBILI5', 2890, 3270],
  ];
  for (const [name, before, beyond] of spikes) {
    me.walkTo(before, { near: 6 });
    // He first sees the spikes rise and then sink, so that he starts at the beginning of the time
    // when they are down. If he waited for look 0 alone, he might set off just before they rise
    // again.
    me.until(() => lookOf(me, name) === 1, 3, 'the spikes rise');
    me.until(() => lookOf(me, name) === 0, 3, 'the spikes sink');
    me.walkTo(beyond, { run: true, near: 6 });
  }
  me.hold('run');
  me.hold('right');
  me.until(() => me.scene.avatar.middle[0] > 3380, 3, 'he has taken a run');
  // Jump is pressed while run and right are still held, so the speed gained between about 3270 and
  // 3380 carries him over, and it stays down until he has passed 3750.
  me.hold('jump');
  me.until(() => me.scene.avatar.middle[0] > 3750, 3, 'he is beyond the trapdoor');
  me.releaseAll();
  takeLeave(me);
  me.use('RAMO');
  me.until(() => me.game.sceneName !== 'CHAPTER4', 12, 'the chapter ends');
}

// The progress is that of the saved place in force when a walk begins, so several walks may share
// one. fetchShears, for instance, starts at 20 and expects the mark for 30, and cutWire after it
// is listed with 30.
testWalk<Chapter4>(
  'CHAPTER4',
  [
    { progress: 0, walk: escapeFromCell },
    { progress: 10, walk: trapGuard },
    { progress: 20, walk: freeZuro },
    { progress: 20, walk: fetchGloves },
    { progress: 20, walk: fetchLamp },
    { progress: 20, walk: fetchShears },
    { progress: 30, walk: cutWire },
    { progress: 30, walk: fetchShovelAndCard },
    { progress: 40, walk: beatTwoSkeletons },
    { progress: 50, walk: feedOwl },
    { progress: 60, walk: beatChainSwinger },
    { progress: 70, walk: beatShieldBearer },
    { progress: 80, walk: beatKing },
    { progress: 90, walk: crossDungeon },
  ],
  'CHAPTER5',
);

/** Someone who goes on from a saved place. */
const from = (progress: number): Me => resume('CHAPTER4', progress);

test('the leaf may be pulled from the moment when the bunch comes toward him', () => {
  // With BANANFIRST at 4 a single press sets the bunch swinging, where the walk from the beginning
  // needs five.
  const me = standIn<Chapter4>('CHAPTER4', 'SECURITY1', 350, { story: { BANANFIRST: 4 } });
  me.act();
  me.until(() => lookOf(me, 'CASCOBANANE') === 4, 5, 'the bunch hangs away from him');
  me.act();
  expect(me.line).toBe(LINES.wrongMoment.en);
  me.until(() => lookOf(me, 'CASCOBANANE') === 1, 5, 'it comes back');
  me.act();
  expect(me.line).toBe(LINES.bananaFalls.en);
});

test('whoever walks at the trap thinks of jumping, and is free as soon as he does', () => {
  const story = { CHIAVEPRESA: 1, items: ['ITEMCHIAVEPRIG'] };
  const me = standIn<Chapter4>('CHAPTER4', 'SECURITY1', 500, { story });
  me.useItem('ITEMCHIAVEPRIG', 500);
  me.until(() => me.line === '', 10, 'he has read what lies before the door');
  me.hold('right');
  me.until(() => me.line === LINES.trapJump.en, 2, 'the trap gives him an idea');
  me.releaseAll();
  me.jump();
  expect(me.line).toBe(LINES.escaped.en);
  me.until(() => me.line === '', 10, 'he has cheered');
  // The remark about jumping must not be left over in the queue, or he would still ponder the trap
  // after he has cleared it.
  expect(me.scene.thoughts).toEqual([]);
});

test('a run-up to the open door may begin anywhere in the cell', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SECURITY1', 250, { story: { CELLAAPERTA: 1 } });
  me.hold('right');
  me.jump();
  me.until(() => me.scene.SEIEVASO === 1, 1, 'he flies over the trap');
});

test('a trap that is lifted while the guard leaps at it does not catch him, and can be put down again', () => {
  const me = from(10);
  const { scene } = me;
  me.walkTo('TRAP');
  // The press has to fall into the leap itself. Lifted earlier, the trap would not show whether a
  // guard already in the air is spared.
  me.until(() => lookOf(me, 'SKELETON2') === 1, 20, 'the guard leaps');
  me.act();
  me.wait(3);
  expect([scene.SKELETONMORTO, scene.TRAPANIM]).toEqual([0, 1]);
  // He can run with it, but not jump.
  expect([scene.things.PULSANTECORRI.exists, scene.things.PULSANTESALTA.exists]).toEqual([true, false]);
  me.act();
  expect(scene.TRAPANIM).toBe(0);
  trapGuard(me);
});

test('Zuro does not find the card twice', () => {
  const me = from(40);
  me.talkTo('ZURO');
  expect(me.scene.things.TESSERINAV.exists).toBe(false);
});

test('whoever has run waits for Zuro at the branch, and Zuro stays there', () => {
  const me = from(90);
  const { scene } = me;
  placePlayer(scene, 4100);
  takeLeave(me);
  expect(scene.gameOverAt).toBeUndefined();
  expect(scene.avatar.middle[0]).toBeGreaterThan(3700);
  placePlayer(scene, 'PORTAESCITORTURE');
  me.wait(0.5);
  me.act();
  me.arrive('SALAPRETRONO');
  expect(scene.things.ZURO.exists).toBe(false);
  me.goThrough('PORTASALATORTURE', 'SALATORTURE');
  expect(scene.things.ZURO.exists).toBe(true);
  // ZURO was met in SECURITY1 earlier in the story, so this makes sure that he is not put back
  // there after moving on.
  enterRoom(scene, 'SECURITY1', 'SECURITYROOM');
  expect(scene.things.ZURO.exists).toBe(false);
});

test('a trap that lies at the wall does not keep the guard in the air above it', () => {
  const me = from(10);
  me.scene.things.TRAP.set({ x: 110 });
  placePlayer(me.scene, 270);
  for (const leap of ['first', 'second']) {
    me.until(() => lookOf(me, 'SKELETON2') === 1, 10, `his ${leap} leap`);
    me.until(() => lookOf(me, 'SKELETON2') !== 1, 2, 'he has landed');
  }
});

test('the guard stays in the room, however far Tolvan drives him with the trap', () => {
  const me = from(10);
  const { scene } = me;
  me.walkTo('TRAP');
  me.act();
  me.until(() => scene.TRAPANIM === 1, 3, 'he carries the trap');
  const [guard] = scene.things.SKELETON2;
  // The side is fixed before the chase. He then keeps 150 from the guard on his own side: with him
  // at 600 and the guard at 900 he steers to 750, and the goal moves on as the guard gives way.
  const side = Math.sign(guard.middle[0] - scene.avatar.middle[0]);
  for (let steps = 0; steps < 300; steps++) me.steer(guard.middle[0] - side * 150);
  me.releaseAll();
  expect(guard.x).toBeGreaterThanOrEqual(100);
  expect(guard.x + guard.width).toBeLessThanOrEqual(2150);
  me.act();
  trapGuard(me);
});

test('Zuro tells of the owl as soon as both skeletons are dead, and then does not call again', () => {
  const me = from(50);
  me.useItem('ITEMTESSERAVIOLA', 'PORTASALASERVER');
  expect(me.line).toBe(LINES.zuroCalls.en);
  me.listen();
  me.goThrough('TORNASECURITY1', 'SECURITY1');
  me.talkTo('ZURO');
  expect(me.scene.ADESSOPUOIPICCONARE).toBe(1);
  me.goThrough('SECURITYROOM', 'SURVEILLANCE');
  me.useItem('ITEMTESSERAVIOLA', 'PORTASALASERVER');
  expect(me.line).toBe(LINES.owlFirst.en);
});

test('a swing beside a server is answered while its skeleton lives', () => {
  const me = from(60);
  me.walkTo('SERVER2');
  me.select('ITEMPALA');
  me.act();
  expect([me.scene.COLPISCI, me.line]).toEqual([1, LINES.atTheBack.en]);
});

test('the king leaps to whoever waits for him, hurts nobody with it, and can be struck while his sword sticks', () => {
  const me = from(80);
  const { scene } = me;
  me.use('SCUDOBELLEZZA');
  me.select('ITEMSWORD');
  const king = scene.things.SKELBOSS.first!;
  // The height before the leap is the measure for the landing. ENERGYATOLVAN counts harm upwards,
  // so 0 below means unhurt.
  const floor = king.y;
  me.until(() => king.animation === 12, 10, 'he has leapt');
  expect([king.y, scene.ENERGYATOLVAN]).toEqual([floor, 0]);
  expect(Math.abs(king.middle[0] - scene.avatar.middle[0])).toBeGreaterThan(150);
  me.act();
  expect(me.line).toBe('');
  me.until(() => scene.COLPISCI === 0, 2, 'he has struck in vain');
  me.jump();
  me.step(4);
  me.act();
  me.wait(0.3);
  expect(scene.SKELBOSSHIT).toBe(1);
  // What he was told before has come true.
  me.until(() => king.animation === 7, 5, 'the king stands again');
  expect([me.line, scene.thoughts]).toEqual(['', []]);
});

test('the doormat gives him no more to think about once he is past it', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SALATORTURE', 3300, { progress: 90 });
  me.until(() => me.line === LINES.doormat.en, 2, 'he wonders');
  placePlayer(me.scene, 3820);
  me.act();
  expect(me.line).toBe(LINES.orangeTree.en);
  me.until(() => me.line !== LINES.orangeTree.en, 10, 'the remark is over');
  expect(me.line).toBe('');
});

test('the miner leaps over whoever runs through below him', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SURVEILLANCE', 900, { progress: 40 });
  const { scene } = me;
  scene.SKELETON4MORTO = 1;
  me.until(() => lookOf(me, 'SKELETON6') === 4, 20, 'he leaps');
  me.wait(0.3);
  me.hold('run');
  me.hold('right');
  me.until(() => lookOf(me, 'SKELETON6') !== 4, 2, 'he has landed');
  expect(scene.ENERGYATOLVAN).toBe(0);
});

test('beaten skeletons lie where they fell when he comes back', () => {
  const me = from(40);
  const places = () =>
    (['SKELETON4', 'SKELETON6'] as const).map((name) => {
      const { x, mirrored } = me.scene.things[name].first!;
      return [x, mirrored];
    });
  beatTwoSkeletons(me);
  // The bodies need a moment to come to rest, otherwise places would record a position from the
  // middle of the fall.
  me.wait(1);
  const fallen = places();
  me.goThrough('TORNASECURITY1', 'SECURITY1');
  expect(me.line).toBe(LINES.zuroCalls.en);
  me.act();
  expect(me.line, 'whoever is called can listen at once').toBe(LINES.starving1.en);
  me.listen();
  me.walkTo(1350);
  me.goThrough('SECURITYROOM', 'SURVEILLANCE');
  expect(places()).toEqual(fallen);
});

test('whoever cannot reach into the brambles is led back to his own cell', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'CELLADX', 'EXDETENUTO', {
    progress: 20,
    story: { LUCEPOSATA: 1 },
  });
  me.use('EXDETENUTO', 2);
  me.until(() => me.line === LINES.needGloves.en, 10, 'he thinks of gloves');
});

test('at the wall beside a cell door he still has it in reach', () => {
  for (const room of ['CELLASX', 'CELLADX'] as const) {
    const me = standIn<Chapter4>('CHAPTER4', room, 1300, { progress: 20 });
    expect(me.scene.named?.thing.name).toMatch(/^PORTACELLA/);
  }
});

test('while the cannon hunts him, a step ends what he does with his hands', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SURVEILLANCE', 'EMERGENCY', { progress: 20 });
  me.act();
  const [before] = me.scene.avatar.middle;
  me.hold('left');
  me.wait(0.3);
  expect(me.scene.avatar.middle[0]).toBeLessThan(before - 20);
});

test('the furious guard hurts whoever he touches in his leap', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SECURITY1', 1500, { progress: 10 });
  const { scene } = me;
  const guard = scene.things.SKELETON2.first!;
  me.until(() => guard.animation === 1, 20, 'the guard leaps');
  const side = Math.sign(guard.middle[0] - scene.avatar.middle[0]);
  me.hold('run');
  me.hold(side < 0 ? 'left' : 'right');
  me.until(() => scene.ENERGYATOLVAN > 0, 1.1, 'they meet in the air');
  expect(guard.y).toBeLessThan(335);
});

test('either glove may come first, and each takes all its looks', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'CELLASX', 'MATERASSO2', { progress: 20 });
  me.use('MATERASSO2', 4);
  expect(me.scene.items).toContain('ITEMGUANTO');
  me.use('POZZAPRIG');
  expect(me.line).toBe(LINES.hole1.en);
  me.use('POZZAPRIG', 6);
  expect([me.line, me.scene.items.at(-1)]).toEqual([LINES.holeGlove.en, 'ITEMGUANTI']);
});

test('Zuro comes down again, wherever Tolvan stops among the spikes', () => {
  const me = from(90);
  const { scene } = me;
  // The first four stops lie within the stretches of spikes that crossDungeon runs through, 960
  // between 770 and 1060 for example. The fifth is just past the last spikes, and the sixth lies
  // on the stretch he jumps across.
  for (const x of [960, 1720, 2080, 2860, 3280, 3700]) {
    placePlayer(scene, x);
    me.wait(4);
    expect(scene.things.ZURO.first!.y).toBe(330);
  }
});

test('the owl sits up once it has eaten, and stays until he leaves', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'CELLASX', 'OWL', {
    progress: 50,
    story: { items: ['ITEMVERMI'] },
  });
  me.useItem('ITEMVERMI', 'OWL');
  me.listen();
  expect(lookOf(me, 'OWL')).toBe(1);
  me.until(() => me.line === '', 10, 'he has said it');
  me.use('OWL');
  expect(me.line).toBe(LINES.owlNamed.en);
});

test('a reader that refuses the card is heard, and so is the lock', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SURVEILLANCE', 'ASCENS', {
    progress: 50,
    story: { PICCONEPRESO: 1 },
  });
  me.useItem('ITEMTESSERAVIOLA', 'ASCENS');
  expect(me.line).toBe(LINES.liftCard.en);
  expect(me.sounds).toEqual(expect.arrayContaining([LOCKED_SOUND, '0ACCESSDENIED.mp3']));
});

test('whoever tries to leave a fight tells the skeleton that he stays', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SALASERVER', 1720, { progress: 60 });
  me.walkTo('PORTAESCISALASERVER');
  me.act();
  expect([me.line, me.scene.VARDIALOGO, me.room]).toEqual([LINES.notLeaving.en, 1, 'SALASERVER']);
  expect(me.scene.DIREZIONE).toBe(LEFT);
  expect(me.sounds).toContain(DOOR_SOUND);
});

test('he does not hope for a card that the door with the crown has just refused', () => {
  const me = standIn<Chapter4>('CHAPTER4', 'SURVEILLANCE', 'PORTASALAPRETRONO', { progress: 50 });
  me.act();
  expect(me.line).toBe(LINES.cardInPocket.en);
  me.select('ITEMTESSERAVIOLA');
  me.act();
  expect(me.line).toBe(LINES.cardScreams.en);
  // Lets the refusal fade first, so that the last check sees the answer to the new press and not a
  // line that is still showing.
  me.wait(10);
  me.act();
  expect(me.line).toBe(LINES.cardScreams.en);
});

test('a blow that comes down just as the convict doubles over is felt', () => {
  const me = from(60);
  const { things } = me.scene;
  me.select('ITEMPALA');
  // After the first rest he throws twice.
  for (const look of [5, 3, 1, 3]) me.until(() => lookOf(me, 'SKELETON3') === look, 10, `his look ${look}`);
  me.wait(0.4);
  placePlayer(me.scene, 420, LEFT);
  me.tapButton('act');
  me.wait(0.4);
  expect([things.CUORE.exists, things.SCINTILLA.exists]).toEqual([true, false]);
});
