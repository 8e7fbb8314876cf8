/*
 * Plays a whole chapter the way a player would, then checks single situations that the straight
 * way through does not meet. The walk functions are listed in story order for testWalk, and a step
 * leans on the room and the items that the story has reached by then. The later tests build their
 * own player, either with resume at a saved place or with standIn at a chosen room and spot, so
 * they do not need the walk. They read the outcome from the scene: its items, its counters, the
 * animation numbers of its things and the line being said.
 */
import { expect, test } from 'vitest';
import type { Chapter6 } from '../src/chapters/chapter6/memory.ts';
import { Octopus } from '../src/chapters/chapter6/octopus.ts';
import { CHAPTER6 as LINES } from '../src/content/chapter6.ts';
import type { ThingName } from '../src/content/things.ts';
import { takeItem } from '../src/framework/interface/item-bar.ts';
import { loseGame } from '../src/framework/player/energy.ts';
import { type Player, resume, standIn } from './player.ts';
import { testWalk } from './walk.ts';

type Me = Player<Chapter6>;

function findRake(me: Me): void {
  const [girl] = me.scene.things.RAGAZZA;
  me.use('RAGAZZA');
  expect(girl.animation, 'she listens').toBe(0);
  me.act();
  expect(girl.animation, 'she talks').toBe(1);
  me.listen();
  // The talk sets this to 1. Tests further down that begin without this talk set it by hand before
  // they go to the changing rooms or the tower.
  expect(me.scene.CERCACREMA).toBe(1);
  me.use('CHANGINGROOM3', 2);
  me.useItem('ITEMBINOCOLO', 'COCONUTTREE');
  me.listen();
  me.use('TORRETTACONTR');
  // An exact match: the binoculars must have left his hands, and the rake is all he carries.
  expect(me.scene.items).toEqual(['ITEMRASTRELLO']);
}

/**
 * When this returns, the find is already in his hands: returnSunscreen can offer ITEMCREMA
 * straight after raking DUNETTE5. That takes a second press, once the player is ready again after
 * the raking.
 */
function rake(me: Me, dune: ThingName): void {
  me.useItem('ITEMRASTRELLO', dune);
  me.ready();
  me.act();
}

function returnSunscreen(me: Me): void {
  rake(me, 'DUNETTE5');
  me.useItem('ITEMCREMA', 'RAGAZZA');
  expect(me.scene.CREMASOLARECONS).toBe(1);
}

function enjoyTown(me: Me): void {
  // Both dunes come first, because the things spent in town have to be gathered on the beach
  // before he goes through PASSERELLA.
  rake(me, 'DUNETTE10');
  rake(me, 'DUNETTE9');
  me.goThrough('PASSERELLA', 'LUNGOMARE');
  me.useItem('ITEMOSTRICA', 'NEGOZIANTE');
  me.useItem('ITEMSOLDI2', 'PISTOLA');
  me.talkTo('MARINAIO');
  me.useItem('ITEMSOLDI', 'CROISSANT');
  // The way back is tried too early on purpose. He must still be in LUNGOMARE afterwards, and the
  // same exit lets him through once the croissant has been used.
  me.use('TORNASPIAGGIA');
  expect(me.scene.STANZA).toBe('LUNGOMARE');
  me.useItem('ITEMCROISSANT', 1700);
  me.goThrough('TORNASPIAGGIA', 'SPIAGGIA');
}

function hearOfReef(me: Me): void {
  expect(me.scene.beachStage).toBe(1);
  me.talkTo('SHOWERS');
}

const enterReef = (me: Me): void => me.goThrough('CANNETTE', 'SCOGLI');

/** Keeps away from a crab, stuns it, and walks past it. */
function passCrab(me: Me, crab: ThingName, direction: 1 | -1): void {
  const { scene } = me;
  const [body] = scene.things[crab];
  // Multiplying by the direction makes the distance positive while the crab is ahead, whichever
  // way he walks. The loop ends once the crab is 220 px behind: going left, with him at 2000 and
  // the crab at 2220, the product is -220 and he is past.
  for (let steps = 0; (body.middle[0] - scene.avatar.middle[0]) * direction > -220; steps++) {
    if (steps > 1500 || scene.gameOverAt !== undefined) throw new Error(`${crab} bars the way.`);
    const gap = (body.middle[0] - scene.avatar.middle[0]) * direction;
    // He stops to shoot only from 150 to 300 px away, and only at a crab that is not stunned
    // already (animation 3). The half second of waiting gives the water time to reach it.
    if (body.animation !== 3 && gap < 300 && gap > 150) {
      me.releaseAll();
      me.act();
      // In the other case the goal is always 100 px ahead of where he is now, so he keeps moving
      // until the loop ends.
      me.wait(0.5);
    } else me.steer(scene.avatar.middle[0] + direction * 100);
  }
  me.releaseAll();
}

/** Over a pool, or over urchins, in one jump from here. */
function jumpTo(me: Me, from: number, beyond: number): void {
  // The start has to be exact, since the six steps of run-up carry him further before he leaves
  // the ground. Those steps and the three with the jump button down come before the wait below,
  // which would end at once if he still stood on the floor.
  me.walkTo(from, { near: 8 });
  const direction = beyond > from ? 'right' : 'left';
  me.hold(direction);
  me.step(6);
  me.hold('jump');
  me.step(3);
  me.release('jump');
  const isThere = () =>
    beyond > from ? me.scene.avatar.middle[0] > beyond : me.scene.avatar.middle[0] < beyond;
  // Past the far mark the keys are let go, so that he does not run on into whatever comes next.
  // The second wait then covers the rest of the fall.
  me.until(() => isThere() || me.scene.avatar.body.onFloor, 4, 'he comes across');
  me.releaseAll();
  me.until(() => me.scene.avatar.body.onFloor, 4, 'he lands');
  // Heights grow downwards, so a smaller number is higher up. A landing at 475 or below means that
  // he is in the water, the same limit by which leaveReef tells that he is out.
  expect(me.scene.avatar.middle[1]).toBeLessThan(475);
}

/**
 * Waiting for the leap (1) before the fall (2) means that he catches a fall from its beginning. If
 * the shark is already falling when this is called, he lets that one go and takes the next.
 */
const whenSharkFalls = (me: Me, shark: 'SHARK' | 'SHARK2'): void => {
  me.until(() => me.scene.things[shark].first?.animation === 1, 8, 'the shark leaps');
  me.until(() => me.scene.things[shark].first?.animation === 2, 2, 'the shark falls');
};

function crossReef(me: Me): void {
  passCrab(me, 'ENEMYGRANCHIOBASE2', 1);
  // He waits a little short of the edge, at 1440, and takes off from 1460 only when the shark is
  // on its way down. The way back mirrors this from the other bank: wait at 2160, jump from 2140
  // to beyond 1490.
  me.walkTo(1440, { near: 8 });
  whenSharkFalls(me, 'SHARK');
  jumpTo(me, 1460, 2110);
  passCrab(me, 'ENEMYGRANCHIOBASE', 1);
  jumpTo(me, 2800, 3240);
  me.walkTo(3440, { near: 8 });
  whenSharkFalls(me, 'SHARK2');
  jumpTo(me, 3460, 4110);
  jumpTo(me, 4220, 4540);
  passCrab(me, 'ENEMYGRANCHIOBASE3', 1);
  // No jump here: he simply keeps right until he is beside the bottle, whose name has to be on
  // show before he takes it.
  me.hold('right');
  me.until(() => me.scene.avatar.middle[0] > 5480, 8, 'he is at the bottle');
  me.releaseAll();
  expect(me.scene.things.TESTOAUTO.first?.text).toBe(LINES.nameMap.en);
  me.act();
  expect(me.scene.items).toContain('ITEMBOTTIGLIA');
}

function leaveReef(me: Me): void {
  const { scene } = me;
  // Both must be fulfilled, high enough and far enough left, before the crab and the jumps of the
  // way back can begin. Each round is one stroke; the button is released every time so that the
  // next press counts as a new one.
  for (let strokes = 0; scene.avatar.middle[1] > 475 || scene.avatar.middle[0] > 5080; strokes++) {
    if (strokes > 60) throw new Error('He does not come out of the water.');
    me.hold('left');
    me.hold('jump');
    me.step(3);
    me.release('jump');
    me.wait(0.7);
  }
  me.releaseAll();
  passCrab(me, 'ENEMYGRANCHIOBASE3', -1);
  jumpTo(me, 4580, 4260);
  me.walkTo(4160, { near: 8 });
  whenSharkFalls(me, 'SHARK2');
  jumpTo(me, 4140, 3490);
  jumpTo(me, 3310, 2960);
  passCrab(me, 'ENEMYGRANCHIOBASE', -1);
  me.walkTo(2160, { near: 8 });
  whenSharkFalls(me, 'SHARK');
  jumpTo(me, 2140, 1490);
  passCrab(me, 'ENEMYGRANCHIOBASE2', -1);
  me.goThrough('BACKFROMSCOGLI', 'SPIAGGIA');
}

function setSail(me: Me): void {
  expect(me.scene.beachStage).toBe(2);
  me.talkTo('MARINAIO');
  me.goThrough('PASSERELLA', 'LUNGOMARE');
  // The map is what gets him the compass, and the compass is what the sailor wants, hence the trip
  // to town between the two talks.
  me.useItem('ITEMBOTTIGLIA', 'BUSSOLE');
  me.goThrough('TORNASPIAGGIA', 'SPIAGGIA');
  me.useItem('ITEMBUSSOLA', 'MARINAIO');
  me.listen();
  me.arrive('MEDUSACITY');
  me.until(() => me.scene.avatar.y > 300, 2, 'he has jumped from the boat');
}

/** Swims with strokes and turns to a place. */
function swimTo(me: Me, x: number, y: number): void {
  const { avatar } = me.scene;
  // Arriving means being within 130 px in a straight line. No key takes him down: he strokes only
  // when more than 20 px below the goal and otherwise sinks. For a goal at 6080 he strokes at 6150
  // but not at 6090.
  for (let steps = 0; Math.hypot(avatar.middle[0] - x, avatar.middle[1] - y) > 130; steps++) {
    if (steps > 3000) throw new Error(`He cannot swim to ${x}, ${y}; he is at ${avatar.middle}.`);
    if (avatar.middle[1] > y + 20) {
      me.hold('jump');
      me.step(2);
      me.release('jump');
    }
    me.steer(x);
  }
  me.releaseAll();
}

/** The dolphin never loses him, and swims before him. */
function expectGuide({ scene }: Me): void {
  const [x, y] = scene.things.DOLPHIN.first!.middle;
  expect(x).toBeGreaterThan(scene.avatar.middle[0]);
  expect(Math.hypot(x - scene.avatar.middle[0], y - scene.avatar.middle[1])).toBeLessThan(600);
}

function findCrystal(me: Me): void {
  // He lets himself sink to the bed before he follows.
  me.until(() => me.scene.avatar.body.onFloor, 20, 'he is on the rock');
  // Place 80 is saved as soon as he stands on the rock, before he follows the dolphin.
  expect(me.store.has('CAPITOLO6', 'CAPITOLISAVE80')).toBe(true);
  for (const [x, y] of [
    [3700, 2700],
    [5700, 2750],
    [6500, 4900],
  ]) {
    swimTo(me, x, y);
    expectGuide(me);
  }
}

/** Keeps about 700 px away, shoots when the arms open, and gives way to the ink. */
function beatOctopus(me: Me): void {
  const { scene } = me;
  swimTo(me, 7360, 6080);
  me.act();
  // The press beside the coral moves this to 2 and begins the fight. The octopus tests below open
  // with the same swim and press.
  expect(scene.MIDCORAL).toBe(2);
  for (let steps = 0; scene.FINE === 0; steps++) {
    if (steps > 20_000) throw new Error('The octopus cannot be beaten.');
    if (scene.gameOverAt !== undefined) throw new Error('The octopus has won.');
    const [x, y] = scene.avatar.middle;
    // Only ink within 350 px to either side matters: at x 7200 a ball at 7500 counts and one at
    // 7600 does not.
    const shot = [...scene.things.MEDUSABALL].find(({ middle }) => Math.abs(middle[0] - x) < 350);
    // Getting back between 7050 and 7350 goes before everything else. In such a round he neither
    // shoots nor dodges.
    if (x > 7350 || x < 7050) {
      me.steer(7200);
      continue;
    }
    me.releaseAll();
    // With 0 he faces left, away from the octopus, so he first takes a small step to the right and
    // shoots in a later round. The remainder by 4 picks the open arms in each group of four
    // pictures: 1, 5 and 9 all match.
    if (scene.DIREZIONE === 0) me.steer(x + 40);
    else if (scene.things.TENTACOLI.some(({ animation }) => animation % 4 === 1)) me.act();
    // Ink level with him or lower makes him rise over it, and higher ink lets him sink below it.
    // At 5800 he rises for a ball at 5900 and sinks for one at 5700. With no ball near he hovers
    // around 5700.
    const rises = shot ? shot.middle[1] >= y : y > 5700;
    if (rises) {
      me.hold('jump');
      me.step(2);
      me.release('jump');
    }
    me.step(8);
  }
}

function watchEnd(me: Me): void {
  // The lines must come in this order, and without a press, since nothing here touches a button.
  for (const line of [LINES.octopusBeaten, LINES.buttons, LINES.shares, LINES.newSentence]) {
    me.until(() => me.line === line.en, 8, line.en);
  }
  me.until(() => me.game.sceneName !== 'CHAPTER6', 12, 'the chapter ends');
}

// Two steps with the same progress lie on the same stretch between saves, and their order matters:
// leaveReef sets out from the water in which crossReef ends.
testWalk<Chapter6>(
  'CHAPTER6',
  [
    { progress: 0, walk: findRake },
    { progress: 10, walk: returnSunscreen },
    { progress: 20, walk: enjoyTown },
    { progress: 30, walk: hearOfReef },
    { progress: 40, walk: enterReef },
    { progress: 50, walk: crossReef },
    { progress: 50, walk: leaveReef },
    { progress: 60, walk: setSail },
    { progress: 60, walk: findCrystal },
    { progress: 80, walk: beatOctopus },
    { progress: 80, walk: watchEnd },
  ],
  'CREDITI',
);

test.each([
  [10, 'ITEMCREMA', 'RAGAZZA'],
  [60, 'ITEMBUSSOLA', 'MARINAIO'],
  [60, 'ITEMBUSSOLA', 'BARCHETTA2'],
] as const)('after saved place %i a plain talk hands over %s at %s', (progress, item, person) => {
  const me = resume<Chapter6>('CHAPTER6', progress);
  // Resuming here passes only the saved place, so the counter from the first talk is set by hand.
  me.scene.CERCACREMA = 1;
  takeItem(me.scene, item);
  me.use(person);
  // Nothing is chosen from the item bar. Pressing through the talk to its end must be enough for
  // the item to go.
  while (me.scene.conversation) {
    me.act();
    me.wait(0.2);
  }
  expect(me.scene.items).not.toContain(item);
});

test.each([
  [0, 'SPIAGGIA', 'ITEMBINOCOLO', 'COCONUTTREE'],
  [20, 'LUNGOMARE', 'ITEMOSTRICA', 'NEGOZIANTE'],
] as const)('after saved place %i, in %s, %s changes hands only when he has chosen it', (...where) => {
  const [progress, room, item, person] = where;
  const me = standIn<Chapter6>('CHAPTER6', room, person, { progress, story: { CERCACREMA: 1 } });
  takeItem(me.scene, item);
  // The opposite of the test above: here a talk leaves the item with him, and only choosing it
  // hands it over.
  me.talkTo(person);
  expect(me.scene.items).toContain(item);
  me.useItem(item, person);
  expect(me.scene.items).not.toContain(item);
});

test('the dealer greets whoever brings him the map, and then sees it', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'LUNGOMARE', 'NEGOZIANTE', { progress: 60 });
  // The map is not put into his hands first; he has it from saved place 60.
  me.useItem('ITEMBOTTIGLIA', 'NEGOZIANTE');
  expect(me.line).toBe(LINES.dealerGreeting.en);
  me.listen();
  expect(me.scene.items).toContain('ITEMBUSSOLA');
});

test.each([
  [20, 'ITEMSOLDI2', 'CROISSANT', LINES.snackWaits],
  [30, 'ITEMRASTRELLO', 'CROISSANT', LINES.notHungry],
  [60, 'ITEMBOTTIGLIA', 'CROISSANT', LINES.notHungry],
  [20, 'ITEMSOLDI', 'BARISTA', LINES.barWelcome],
] as const)('after saved place %i he is told at the bar why %s buys nothing at %s', (...where) => {
  const [progress, item, thing, line] = where;
  const me = standIn<Chapter6>('CHAPTER6', 'LUNGOMARE', thing, { progress });
  takeItem(me.scene, item);
  me.useItem(item, thing);
  expect(me.line).toBe(line.en);
});

test('whoever takes the binoculars at once still hears the door, and the chime whatever else sounds', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'SPIAGGIA', 'CHANGINGROOM3', { story: { CERCACREMA: 1 } });
  // Another sound is already playing, so the chime has to be heard in spite of it.
  me.scene.sound.play('0OMBRELLONE.mp3');
  me.use('CHANGINGROOM3');
  expect(me.sounds).toContain('0GLISSANDO.mp3');
  me.act();
  expect(me.scene.items).toContain('ITEMBINOCOLO');
  expect(me.sounds).toEqual(expect.arrayContaining(['0PORTETOILET.mp3', '0ITEMPICK.mp3']));
});

test('what lies in an open changing room comes before the door behind him', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'SPIAGGIA', 'CHANGINGROOM3', { story: { CERCACREMA: 1 } });
  me.use('CHANGINGROOM3');
  me.use('CHANGINGROOM4');
  // From 140 px to the right of the binoculars both they and the open door are at hand. The door
  // must keep animation 1, which shows that the press did not go to it.
  me.walkTo(me.scene.things.BINOCOLO.first!.middle[0] + 140);
  me.act();
  expect(me.scene.items).toContain('ITEMBINOCOLO');
  expect(me.scene.things.CHANGINGROOM4.first?.animation).toBe(1);
});

test('between hammock and tower he keeps his eyes on the lifeguard', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'SPIAGGIA', 6640, { story: { CERCACREMA: 1 } });
  me.act();
  me.listen();
  me.wait(1);
  expect(me.scene.named?.name).toBe(LINES.nameLifeguard);
  expect(me.scene.DIREZIONE).toBe(0);
});

test('whoever comes back with the map cannot miss the sailor', () => {
  const me = resume<Chapter6>('CHAPTER6', 60);
  me.walkTo('PASSERELLA', { run: true });
  // All lines said so far are searched, not just the current one, so it does not matter whether
  // the line is still showing.
  expect(me.scene.said).toContain(LINES.sailorHere);
});

test('whoever runs from another talk to the sailor does not notice him after they have spoken', () => {
  const me = resume<Chapter6>('CHAPTER6', 60);
  me.use('RAGAZZA');
  me.tapButton('act');
  me.walkTo('MARINAIO', { run: true });
  me.tapButton('act');
  expect(me.line).toBe(LINES.mapFound.en);
  me.listen();
  // The long wait gives a late remark time to come before its absence is checked.
  me.wait(8);
  expect(me.scene.said).not.toContain(LINES.sailorHere);
});

test('whoever holds out the compass right after a talk that ends alike still hears all that is new', () => {
  const me = resume<Chapter6>('CHAPTER6', 60);
  me.talkTo('MARINAIO');
  // He gets the compass only after the first talk, because at this saved place a plain talk would
  // already hand it over.
  takeItem(me.scene, 'ITEMBUSSOLA');
  me.step();
  me.tap('ITEMBUSSOLA');
  me.act();
  expect(me.line).toBe(LINES.allAboard.en);
});

test('whoever has spoken with the sailor on the beach does not wonder where he is', () => {
  const me = resume<Chapter6>('CHAPTER6', 60);
  me.talkTo('MARINAIO');
  me.goThrough('PASSERELLA', 'LUNGOMARE');
  me.walkTo(6300, { run: true });
  me.wait(1);
  expect(me.scene.said).not.toContain(LINES.sailorGone);
});

test('whoever jumps up the empty tower is seen', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'SPIAGGIA', 'TORRETTACONTR', { story: { CERCACREMA: 1 } });
  me.use('TORRETTACONTR');
  expect(me.line).toBe(LINES.towerEmpty.en);
  me.jump();
  // The press comes 15 steps into the jump. From the ground the same tower only brings the line
  // that it is empty.
  me.step(15);
  me.act();
  expect(me.line).toBe(LINES.towerWhistle.en);
  expect(me.sounds).toContain('0FISCHIETTO.mp3');
});

test.each([
  ['CROISSANT', 'BUY CROISSANT'],
  ['NEGOZIANTE', 'BUY'],
  ['TORNASPIAGGIA', 'BUY'],
  ['DISTRMARE', 'BUY'],
] as const)('with coins in his hand it says at %s: %s', (thing, words) => {
  const me = standIn<Chapter6>('CHAPTER6', 'LUNGOMARE', thing, { progress: 20 });
  takeItem(me.scene, 'ITEMSOLDI');
  me.wait(0.5);
  me.select('ITEMSOLDI');
  expect(me.scene.things.TESTOOGGSEL.first?.text).toBe(words);
});

test('whoever has offered too little for the gun can pay more without another step', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'LUNGOMARE', 'PISTOLA', { progress: 20 });
  takeItem(me.scene, 'ITEMSOLDI');
  takeItem(me.scene, 'ITEMSOLDI2');
  // The first offer is made at a spot, not at the gun by name. After it he only changes the coins
  // and presses, without walking, so the gun must still be within reach.
  me.useItem('ITEMSOLDI', 4020);
  me.wait(1);
  me.select('ITEMSOLDI2');
  me.act();
  expect(me.scene.items).toContain('ITEMWATERGUN');
});

test('while he treads water, neither fish nor bubbles rise into the sky', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'MAREBASSO', 1000, { progress: 20 });
  const { BANCHIPESCI, BOLLICINE } = me.scene.things;
  const seen: number[] = [];
  me.hold('jump');
  for (let seconds = 0; seconds < 40; seconds++) {
    me.wait(1);
    // The heights are gathered every second, since one look at the end would miss whatever had
    // risen and gone in between. The smallest value is the highest point reached.
    seen.push(...[...BANCHIPESCI, ...BOLLICINE].map(({ y }) => y));
  }
  expect(Math.min(...seen)).toBeGreaterThan(270);
});

// The nearer distance lies within the 150 to 300 px from which passCrab shoots, the farther one
// well outside it.
test.each([260, 480])('water fired at a crab %i px away stuns it and ends in a splash', (away) => {
  const me = resume<Chapter6>('CHAPTER6', 50);
  const { things } = me.scene;
  const [crab] = things.ENEMYGRANCHIOBASE2;
  me.walkTo(crab.middle[0] - away);
  me.act();
  me.until(() => things.SPLASH.exists, 1.5, 'the water lands');
  expect(crab.animation).toBe(3);
});

test('a press while a shot still flies fires the next', () => {
  const me = resume<Chapter6>('CHAPTER6', 50);
  me.act();
  const [shot] = me.scene.things.WATERBALL;
  // This press comes while the first ball is still in the air. It has to be kept, not lost: one
  // step after that ball is deleted, another must exist.
  me.act();
  me.until(() => shot.isDeleted, 2, 'it lands');
  me.step();
  expect(me.scene.things.WATERBALL.exists).toBe(true);
});

test('he looks at the map that he has taken, as soon as he shoots no more', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'SCOGLI', 'BOTTIGLIA', { progress: 50 });
  me.until(() => me.scene.named?.thing.name === 'BOTTIGLIA', 2, 'he has dived to the bottle');
  me.act();
  me.act();
  me.wait(3);
  expect(me.line).toBe(LINES.mapLook.en);
});

test('nobody is told of a dizzy crab once it is awake', () => {
  const me = resume<Chapter6>('CHAPTER6', 50);
  const [crab] = me.scene.things.ENEMYGRANCHIOBASE2;
  me.walkTo(crab.middle[0] - 480);
  for (let shots = 0; shots < 3; shots++) {
    me.act();
    me.wait(1);
  }
  me.until(() => me.line === LINES.crabDizzy.en, 3, 'he has time to think');
  me.until(() => crab.animation !== 3, 5, 'it wakes');
  // The remark has to vanish together with the stun, not run on until its own time is up.
  expect(me.line).toBe('');
});

test('whoever has come by boat and loses to the octopus begins again above the crystal', () => {
  const me = standIn<Chapter6>('CHAPTER6', 'MEDUSACITY', 300, { progress: 60, story: { SALPA: 1 } });
  expect(me.scene.avatar.animation, 'on board he stands').toBe(0);
  me.until(() => me.scene.MIDCORAL === 1, 40, 'the dolphin comes');
  me.wait(1);
  loseGame(me.scene);
  me.tryAgain();
  // 6500 is also the last place to which findCrystal swims, so he need not make the whole way
  // again.
  expect(me.scene.avatar.middle[0]).toBeCloseTo(6500);
  expect(me.scene.DIREZIONE, 'he looks at the dolphin').toBe(1);
  swimTo(me, 7360, 6080);
  me.act();
  expect(me.scene.MIDCORAL).toBe(2);
});

test('a last blow that lands before the card comes has won', () => {
  const me = resume<Chapter6>('CHAPTER6', 80);
  const { scene } = me;
  swimTo(me, 7360, 6080);
  me.act();
  // With 7 hits already counted, the next one decides the fight, which spares the test the rounds
  // before it.
  Object.assign(scene.foes.find((foe) => foe instanceof Octopus)!, { hits: 7 });
  me.until(() => scene.things.TENTACOLI.some(({ animation }) => animation % 4 === 1), 10, 'the arms open');
  me.act();
  // The game is lost while the last shot is still on its way. The hit must win all the same, and
  // no card may appear.
  loseGame(scene);
  me.until(() => scene.FINE === 1, 15, 'the chapter ends');
  expect(scene.things.GAMEOVER.exists).toBe(false);
});

test('as soon as the dolphin has rammed the octopus he knows what to do', () => {
  const me = resume<Chapter6>('CHAPTER6', 80);
  swimTo(me, 7360, 6080);
  me.act();
  me.until(() => me.line === LINES.armsFence.en, 9, 'it is in the picture');
  me.select('ITEMPIFFERO');
  me.act();
  me.until(() => me.scene.things.POLIPOTESTA.first?.animation === 1, 9, 'the dolphin rams it');
  me.step();
  expect(me.line).toBe(LINES.armsReel.en);
  // The fife is still in his hand from calling the dolphin, so he has to change back to the water
  // gun before he can use the moment.
  me.select('ITEMWATERGUN');
  me.act();
  me.until(() => me.scene.things.CUORE.exists, 3, 'it is hit');
  expect(me.line, 'its arms are closed again').not.toBe(LINES.armsReel.en);
});

test('whoever only looks at the octopus is told of its arms, of the right moment and of the dolphin', () => {
  const me = resume<Chapter6>('CHAPTER6', 80);
  swimTo(me, 7360, 6080);
  me.act();
  for (const line of [LINES.armsFence, LINES.armsGlow, LINES.dolphinReady]) {
    me.until(() => me.line === line.en, 9, line.en);
  }
  me.select('ITEMPIFFERO');
  me.act();
  expect(me.line, 'he has called it').toBe('');
});

test('whoever has tried the closed arms is still told of the right moment, and of the dolphin', () => {
  const me = resume<Chapter6>('CHAPTER6', 80);
  swimTo(me, 7360, 6080);
  me.act();
  me.wait(3);
  // After three seconds this shot meets closed arms. It must not use up the hints that follow.
  me.act();
  me.until(() => me.line === LINES.armsGlow.en, 15, 'the arms open');
  me.until(() => me.line === LINES.dolphinReady.en, 9, 'he thinks of the dolphin');
});

test('the octopus never leaves the picture after a hit, and its arms keep the water off', () => {
  const me = resume<Chapter6>('CHAPTER6', 80);
  const { things, cameras } = me.scene;
  swimTo(me, 7360, 6080);
  me.act();
  me.until(() => things.TENTACOLI.some(({ animation }) => animation % 4 === 1), 12, 'the arms open');
  me.act();
  me.until(() => things.CUORE.exists, 3, 'it is hit');
  for (let steps = 0; steps < 300; steps++) {
    // The second shot is fired 120 steps after the hit, at arms that are shut again, and brings
    // the line checked at the end. The position is checked at every step, because a short trip out
    // of the picture would not show afterwards.
    if (steps === 120) me.act();
    me.step();
    expect(things.POLIPOTESTA.first!.middle[0]).toBeLessThan(cameras.base.x + 640);
  }
  expect(me.scene.said).toContain(LINES.armsShut);
});

test('while the dolphin rests the fife is faint', () => {
  const me = resume<Chapter6>('CHAPTER6', 80);
  swimTo(me, 7360, 6080);
  me.act();
  // A function, so that each check reads the picture anew: 0 before the call, 3 right after it,
  // and 0 again nine seconds later.
  const look = () => me.scene.things.ITEMPIFFERO.first?.animation;
  me.wait(1);
  expect(look()).toBe(0);
  me.select('ITEMPIFFERO');
  me.act();
  expect(look()).toBe(3);
  me.wait(9);
  expect(look()).toBe(0);
});
