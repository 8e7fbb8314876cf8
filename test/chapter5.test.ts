import { expect, test } from 'vitest';
import type { Chapter5 } from '../src/chapters/chapter5/memory.ts';
import { Missile } from '../src/chapters/chapter5/missile.ts';
import type { ThingName } from '../src/content/things.ts';
import { RIGHT } from '../src/framework/play.ts';
import { enterRoom } from '../src/framework/rooms/travel.ts';
import { type Player, resume, standIn } from './player.ts';
import { testWalk } from './walk.ts';

type Me = Player<Chapter5>;

/** Looks of a monster, and the frame from which on a blob gapes. */
const SPRINGS = 0;
const FALLS = 4;
/**
 * Equal to FALLS but not interchangeable with it: this one is compared with the frame of a blob in
 * look 3, while FALLS is the look of a monster.
 */
const GAPES = 4;

/**
 * Names of flags in the scene, where 0 means that the monster still lives. The union lets
 * scene[dead] be checked by the compiler.
 */
type Death =
  'TECAMONST1MORTO' | 'TECAMONST2MORTO' | 'TECAMONST3MORTO' | 'TECAMONST4MORTO' | 'TECAMONST5MORTO';

/** Hops over those whose eyes glow, and strikes the others. */
function beatMonsters(me: Me, monsters: readonly (readonly [ThingName, Death])[]): void {
  const { scene } = me;
  // The loop below takes the first thing of each name for granted, so all the monsters on the list
  // must have come out before it starts.
  me.until(() => monsters.every(([name]) => scene.things[name].exists), 5, 'they are out');
  for (let steps = 0; monsters.some(([, dead]) => scene[dead] === 0); steps++) {
    if (steps > 6000) throw new Error(`${monsters} cannot be beaten.`);
    if (scene.gameOverAt !== undefined) throw new Error(`${monsters} have won.`);
    const [here] = scene.avatar.middle;
    // The living are sorted by distance without regard to side: gaps of -180 and 90 put the one at
    // 90 first. The loop goes on only while one of them lives, so the list has a first entry.
    const living = monsters
      .filter(([, dead]) => scene[dead] === 0)
      .map(([name]) => ({ foe: scene.things[name].first!, gap: scene.things[name].first!.middle[0] - here }))
      .sort((a, b) => Math.abs(a.gap) - Math.abs(b.gap));
    // One living monster about to leap is enough to make him jump, even if it is not the nearest.
    // Before frame 2 a crouching monster is merely waited for when it is the nearest, since a blow
    // at its red eyes has no effect.
    const leaps = living.some(({ foe: { animation, frame = 0 } }) => animation === SPRINGS && frame >= 2);
    const [{ foe, gap }] = living;
    if (leaps) {
      me.releaseAll();
      me.jump();
      me.wait(1);
    } else if (foe.animation === SPRINGS) me.step(2);
    else if (Math.abs(gap) < 195) {
      // Struck from less than 195. From farther away he goes to 150 from the monster on his own
      // side, so from 300 he heads for 550 when it stands at 700.
      me.strike(foe, 'ITEMSPADA');
      me.wait(0.4);
    } else me.steer(foe.middle[0] - Math.sign(gap) * 150);
  }
  me.releaseAll();
}

function leaveTree(me: Me): void {
  me.wait(0.1);
  me.walkTo(1500);
  expect(me.store.has('CAPITOLO5', 'CAPITOLISAVE10')).toBe(true);
  me.goThrough('TECHE1SX', 'TECHE2');
}

function crossCapsules(me: Me): void {
  me.walkTo(1700);
  beatMonsters(me, [['TECAMONSTER', 'TECAMONST1MORTO']]);
  // The flag of the dead monster is set before the scene has dealt with what follows, so one step
  // passes before the mode of fighting is checked.
  me.step();
  expect([me.scene.FIGHTMODE, me.scene.selected], 'the next one waits').toEqual([1, 'ITEMSPADA']);
  me.walkTo(1120);
  beatMonsters(me, [['TECAMONSTER2', 'TECAMONST2MORTO']]);
  me.goThrough('TECHE2SX', 'TECHE3');
  me.walkTo(1540);
  // These two are out together and must be fought in one call. With one call for each, the other
  // would go unwatched while he is busy.
  beatMonsters(me, [
    ['TECAMONSTER3', 'TECAMONST3MORTO'],
    ['TECAMONSTER4', 'TECAMONST4MORTO'],
  ]);
  me.goThrough('TECHE3SX', 'LABHALL');
}

/** Jumps over its spit, and strikes while it gapes. */
function beatBlob(me: Me, blob: ThingName, spit: ThingName, isDead: () => boolean): void {
  const { scene } = me;
  // A blob that does not exist yet counts as look 0, the same as one that has not come down, so
  // the wait covers both cases.
  me.until(() => (scene.things[blob].first?.animation ?? 0) > 0, 5, 'the blob is down');
  for (let steps = 0; !isDead(); steps++) {
    if (steps > 6000) throw new Error(`${blob} cannot be beaten.`);
    if (scene.gameOverAt !== undefined) throw new Error(`${blob} has won.`);
    const body = scene.things[blob].first!;
    const [here] = scene.avatar.middle;
    const gap = body.middle[0] - here;
    // Spit counts on both sides of him within 260, whichever way it flies. Jumping goes before
    // striking, so a gaping blob is left alone while a ball is near.
    const flying = [...scene.things[spit]].some((ball) => Math.abs(ball.middle[0] - here) < 260);
    // Closed, the blob is kept at 350, and gaping it is approached to 150, which is inside the 235
    // for a blow. With the blob at 1000 and him to its left, he thus stands at 650 and then at
    // 850.
    const gapes = body.animation === 3 && (body.frame ?? 0) >= GAPES;
    if (flying) {
      me.releaseAll();
      me.jump();
      me.wait(1);
    } else if (gapes && Math.abs(gap) < 235) {
      me.strike(body, 'ITEMPICCONE');
      me.step(10);
    } else me.steer(body.middle[0] - Math.sign(gap) * (gapes ? 150 : 350));
  }
  me.releaseAll();
}

function meetBlobs(me: Me): void {
  // The first use of this door lets the blobs loose instead of leading through. The same door
  // takes him to LABORATORI once both are dead.
  me.use('PORTALABSIN');
  expect(me.scene.BLOBFATTO).toBe(1);
  beatBlob(me, 'BLOB', 'SPUTOBLOB', () => me.scene.BLOBMORTO === 1);
  beatBlob(me, 'BLOB2', 'SPUTOBLOB2', () => me.scene.BLOB2MORTO === 1);
  me.goThrough('PORTALABSIN', 'LABORATORI');
}

/** Stands where he can be seen, and jumps over three flasks. */
function outlastFlasks(me: Me): void {
  const { scene } = me;
  // A copy of the number as it is now. Reading it from the scene at the end would compare the
  // value with itself.
  const { ENERGYATOLVAN: before } = scene;
  const [man] = scene.things.MADSCI;
  me.walkTo(930);
  // The scientist moving to 1400 or beyond ends the exchange, so the loop watches his place and
  // not the number of flasks thrown.
  for (let steps = 0; man.middle[0] < 1400; steps++) {
    if (steps > 2000) throw new Error('The scientist does not go.');
    const [here] = scene.avatar.middle;
    const comes = [...scene.things.POZMADSCI].some((flask) => flask.middle[0] - here < 260);
    if (comes) {
      me.jump();
      me.wait(1);
    } else me.step(2);
  }
  // One flask that hits fails the walk, so the timing of the jumps is tested along with the way
  // through.
  expect(scene.ENERGYATOLVAN).toBe(before);
}

/**
 * Kept apart from outlastFlasks so that a test can stop before the end and give the scientist a
 * push himself.
 */
function outlastScientist(me: Me): void {
  outlastFlasks(me);
  me.until(() => me.scene.GIRAINLABADESSO === 1, 10, 'his plant takes him');
}

/**
 * Three mixes in a row: red with yellow, yellow with blue, and then the two blends with each
 * other. The sides matter in the last one, since with the green blend at POZIONEA nothing useful
 * results. The order of the calls cannot be changed freely, because the later mixes use up what
 * the earlier ones produced.
 */
function mixGlue(me: Me): void {
  me.use('ESPOSLAB');
  me.use('VETRINALAB');
  me.use('FRIGO', 2);
  me.useItem('ITEMPOZROSSA', 'POZIONEA');
  me.useItem('ITEMPOZGIALLA', 'POZIONEB');
  me.use('MISCELATORE');
  me.use('VETRINALAB');
  me.useItem('ITEMPOZGIALLA', 'POZIONEA');
  me.useItem('ITEMPOZBLU', 'POZIONEB');
  me.use('MISCELATORE');
  me.use('POZIONEB');
  me.use('VETRINALAB');
  me.useItem('ITEMPOZARA', 'POZIONEA');
  // The lighter is used on the blend that already stands in the holder, so it has to come after
  // ITEMPOZARA is set there and before the mixer is started.
  me.useItem('ITEMLIGHTER', 'POZIONEA');
  me.useItem('ITEMPOZVERDE', 'POZIONEB');
  me.use('MISCELATORE');
  me.use('POZIONEB');
  me.useItem('ITEMPOZMAG', 'FRIGO');
  // Potions and lighter must all be used up. What remains are the two tools that later walks still
  // need for the window and the fights.
  expect(me.scene.items).toEqual(['ITEMSPADA', 'ITEMPICCONE']);
}

/**
 * Works once the glue holds the hand at the door. Before that, the door is answered with a remark
 * about the hand and he stays in the laboratory.
 */
const enterLibrary = (me: Me): void => me.goThrough('PORTALIBRERIA', 'LIBRERIA');

/**
 * The first three icons do not open the wall. After a pause the order ICONAP, ICONAL, ICONAF does,
 * which also shows that a failed attempt does not spoil the next one.
 */
function readProphecy(me: Me): void {
  me.use('ICONAS');
  me.use('ICONAP');
  me.use('ICONAL');
  me.wait(2);
  for (const icon of ['ICONAP', 'ICONAL', 'ICONAF'] as const) me.use(icon);
  me.until(() => me.scene.SPOSTAMURO === 2, 5, 'the wall is gone');
}

function breakWindow(me: Me): void {
  me.useItem('ITEMPICCONE', 'FINESTRABOSS');
  expect(me.scene.FINESTRAROTTA).toBe(1);
}

/**
 * The way back through the rooms he came by. The window must be broken before, as breakWindow
 * does, and the last monster has to be beaten in TECHE2 before he takes the carpet in TECHE1.
 */
function fetchCarpet(me: Me): void {
  me.goThrough('PORTALABINLIB', 'LABORATORI');
  me.goThrough('PORTATORNAHALL', 'LABHALL');
  me.goThrough('PORTALABEX', 'TECHE3');
  // The tile can be used while SOLEACCESO is 1, so the coin is collected and checked in that case
  // alone, and the walk does not fail without it.
  if (me.scene.SOLEACCESO === 1) {
    me.use('MATTONELLASOLE');
    me.wait(1);
    expect(me.store.has('CAPITOLO5', 'DKCOIN')).toBe(true);
  }
  me.goThrough('TECHE3DX', 'TECHE2');
  me.walkTo(480);
  beatMonsters(me, [['TECAMONSTER5', 'TECAMONST5MORTO']]);
  me.goThrough('TECHE2DX', 'TECHE1');
  me.use('TAPPETO');
  expect(me.scene.items).toContain('ITEMTAPPETO');
}

/**
 * The optional callback runs when he stands at 1920 and before the carpet is laid, so a test can
 * change the scene at that very point of an otherwise ordinary walk.
 */
function goBackToWindow(me: Me, atWindow?: () => void): void {
  me.goThrough('TECHE1SX', 'TECHE2');
  me.goThrough('TECHE2SX', 'TECHE3');
  me.goThrough('TECHE3SX', 'LABHALL');
  me.goThrough('PORTALABSIN', 'LABORATORI');
  me.goThrough('PORTALIBRERIA', 'LIBRERIA');
  expect(me.scene.things.FREDC5.exists).toBe(true);
  me.walkTo(1920);
  atWindow?.();
  me.useItem('ITEMTAPPETO', 1920);
  me.use('FINESTRABOSS');
  me.arrive('BOSSFINALE');
}

/** Waits outside the shadows, jumps over the vomit, and strikes the open eye. */
function beatArchitect(me: Me): void {
  const { scene } = me;
  for (let steps = 0; scene.BOSSFINALEMORTO === 0; steps++) {
    if (steps > 12000) throw new Error('The Architect cannot be beaten.');
    if (scene.gameOverAt !== undefined) throw new Error('The Architect has won.');
    const [here] = scene.avatar.middle;
    // The danger zone reaches 90 beyond the shadow on either side: a shadow at 600 that is 100
    // wide makes him move when he is between 510 and 790. He leaves to the left if the shadow
    // begins beyond 500, and to the right otherwise, which keeps him away from the left end.
    const shadow = [...scene.things.OMBRAC5].find(({ x, width }) => here > x - 90 && here < x + width + 90);
    // The range is wider to the right: with him at 700, vomit between 600 and 980 makes him jump.
    // A wave is dealt with before a shadow, and both before the eye.
    const wave = [...scene.things.BOSSVOMIT].find(({ middle: [x] }) => x > here - 100 && x - here < 280);
    if (wave) {
      me.releaseAll();
      me.jump();
      me.wait(0.9);
    } else if (shadow) me.steer(shadow.x > 500 ? shadow.x - 80 : shadow.x + shadow.width + 80);
    else if (scene.things.OCCHIO.first?.animation !== 1) me.steer(700);
    else if (here < 950) me.steer(1000);
    else {
      // Reached with the eye open and him at 950 or beyond. While it is shut he waits at 700, and
      // when it opens he comes forward to 1000.
      me.strike(scene.things.OCCHIO.first, 'ITEMSPADA');
      me.step(5);
    }
  }
  me.releaseAll();
}

function watchEnd(me: Me): void {
  // No button is pressed here, since the chapter has to end by itself after the victory.
  me.until(() => me.game.sceneName !== 'CHAPTER5', 25, 'the chapter ends');
}

// The first two walks both carry 10, because leaveTree itself reaches that saved place at once.
// readProphecy and breakWindow share 60, and the wall has to be gone before the window is struck.
testWalk<Chapter5>(
  'CHAPTER5',
  [
    { progress: 10, walk: leaveTree },
    { progress: 10, walk: crossCapsules },
    { progress: 20, walk: meetBlobs },
    { progress: 30, walk: outlastScientist },
    { progress: 40, walk: mixGlue },
    { progress: 50, walk: enterLibrary },
    { progress: 60, walk: readProphecy },
    { progress: 60, walk: breakWindow },
    { progress: 70, walk: fetchCarpet },
    { progress: 80, walk: goBackToWindow },
    { progress: 90, walk: beatArchitect },
    { progress: 100, walk: watchEnd },
  ],
  'FINALE',
);

/** Someone who goes on from a saved place. */
const from = (progress: number): Me => resume('CHAPTER5', progress);

/** Before a monster that has just broken out. */
function meetMonster(): Me {
  const me = from(10);
  me.goThrough('TECHE1SX', 'TECHE2');
  me.walkTo(1700);
  me.until(() => me.scene.things.TECAMONSTER.exists, 5, 'it is out');
  return me;
}

test('a monster with red eyes feels no blow; out of breath it stands two in a row', () => {
  const me = meetMonster();
  const [monster] = me.scene.things.TECAMONSTER;
  const gap = () => Math.abs(monster.middle[0] - me.scene.avatar.middle[0]);
  // The crouch is awaited so that the first blow meets red eyes. The look must stay the same after
  // it, and a remark must explain why nothing happened.
  me.until(() => monster.animation === SPRINGS, 10, 'it crouches');
  me.strike(monster, 'ITEMSPADA');
  me.wait(0.5);
  expect([monster.animation, me.line]).toEqual([SPRINGS, expect.stringContaining('Red eyes')]);
  me.until(() => monster.frame === 2, 2, 'it is about to leap');
  me.jump();
  me.until(() => monster.animation !== SPRINGS, 3, 'it has leapt');
  me.until(() => me.scene.avatar.body.onFloor, 2, 'he has landed');
  // The three blows fall one after another, and after each one the hearts in look 0 are counted.
  // He walks closer only from beyond 190, so the pauses between the blows stay short.
  const hearts = [1, 2, 3].map(() => {
    const [here] = me.scene.avatar.middle;
    if (gap() > 190) me.walkTo(monster.middle[0] - Math.sign(monster.middle[0] - here) * 150);
    me.strike(monster, 'ITEMSPADA');
    me.wait(0.5);
    return [...me.scene.things.CUORE].filter(({ animation }) => animation === 0).length;
  });
  expect([monster.animation, ...hearts]).toEqual([FALLS, 3, 2, 2]);
});

test('who jumps over a leap with his back to the wall comes down unhurt', () => {
  const me = meetMonster();
  const [monster] = me.scene.things.TECAMONSTER;
  const { ENERGYATOLVAN: before } = me.scene;
  me.walkTo(2080);
  me.until(() => monster.animation === SPRINGS && monster.frame === 2, 10, 'it is about to leap');
  me.jump();
  me.wait(2);
  expect(me.scene.ENERGYATOLVAN).toBe(before);
});

test('who has broken out of a capsule is still out when he comes back', () => {
  const me = meetMonster();
  // Entering directly skips the doors, so the monster is left alive and the fight is broken off
  // halfway.
  enterRoom(me.scene, 'TECHE1', 300);
  me.wait(0.5);
  enterRoom(me.scene, 'TECHE2', 1960);
  me.step(2);
  const { TECA3, TECA5, TECAMONSTER } = me.scene.things;
  // The two capsules must differ: look 1 for the one that was broken and 0 for the one still
  // whole. A room built afresh with no memory of the story would show them alike.
  expect([TECA3.first?.animation, TECA5.first?.animation]).toEqual([1, 0]);
  expect([TECAMONSTER.exists, me.scene.FIGHTMODE]).toEqual([true, 1]);
});

test('a dead monster lies where it fell', () => {
  const me = meetMonster();
  beatMonsters(me, [['TECAMONSTER', 'TECAMONST1MORTO']]);
  // Both values are taken out before he leaves, so the comparison does not depend on the thing
  // that stood in the room then.
  const { x, mirrored } = me.scene.things.TECAMONSTER.first!;
  me.goThrough('TECHE2DX', 'TECHE1');
  me.goThrough('TECHE1SX', 'TECHE2');
  expect(me.scene.things.TECAMONSTER.first).toMatchObject({ x, mirrored });
});

test('blobs spit towards him, from their mouths', () => {
  const me = from(20);
  me.use('PORTALABSIN');
  me.walkTo(1450);
  const { BLOB, SPUTOBLOB } = me.scene.things;
  me.until(() => SPUTOBLOB.exists, 15, 'it spits');
  expect(SPUTOBLOB.first?.middle[0]).toBeGreaterThan(BLOB.first!.middle[0]);
});

test('a leap that clears a blob hurts nobody', () => {
  const me = standIn<Chapter5>('CHAPTER5', 'LABHALL', 500, { progress: 20, story: { BLOBFATTO: 1 } });
  const [blob] = me.scene.things.BLOB;
  me.until(() => blob.animation === 3, 10, 'it swells');
  me.hold('run');
  me.hold('right');
  me.tapButton('jump');
  me.until(() => me.scene.avatar.middle[0] > blob.middle[0] + 100, 2, 'he is across');
  expect(me.scene.ENERGYATOLVAN).toBe(0);
});

test('the scientist laughs at a blow, but before his plant it is a push too many', () => {
  const me = from(30);
  const [man] = me.scene.things.MADSCI;
  outlastFlasks(me);
  me.walkTo(1280);
  // At this point outlastScientist would just wait. Here the blow has to bring the end within 2,
  // against the 10 allowed there.
  me.until(() => man.animation === 0, 3, 'he stands before his plant');
  me.strike(man, 'ITEMSPADA');
  me.until(() => me.scene.GIRAINLABADESSO === 1, 2, 'his plant takes him');
});

test('Tolvan greets the scientist before the fight, and speaks of the end as it comes, whatever he has read', () => {
  const me = from(30);
  me.use('MISCELATORE');
  me.hold('right');
  me.until(() => me.line.startsWith('Good evening'), 2, 'he greets him');
  me.releaseAll();
  expect(me.scene.FIGHTMODE).toBe(0);
  me.until(() => me.scene.GIRAINLABADESSO === 1, 40, 'his plant takes him');
  expect(me.line).toContain('His own plant! It');
});

test('the scientist throws nothing while it can be read what he is afraid of', () => {
  const me = from(30);
  const [man] = me.scene.things.MADSCI;
  me.walkTo(1000);
  me.until(() => man.animation === 1, 5, 'he raises a flask');
  me.strike(man, 'ITEMSPADA');
  me.until(() => me.line.includes('In that coat'), 3, 'he laughs');
  const flasks = me.scene.things.POZMADSCI;
  // A flask thrown before the blow may still be flying, so the count starts once the air is empty.
  me.until(() => !flasks.exists, 3, 'no flask is in the air');
  // Looked at after each single step, because a flask that came and went between two longer waits
  // would go unnoticed.
  for (let steps = 0; steps < 120; steps++) {
    me.step();
    expect(flasks.exists).toBe(false);
  }
});

test.each([
  { door: 'PORTATORNAHALL', why: 'locked itself behind me' },
  { door: 'PORTALIBRERIA', why: 'that hand has hold of it' },
] as const)('while the scientist is there, $door says why it does not open', ({ door, why }) => {
  const me = standIn('CHAPTER5', 'LABORATORI', door, { progress: 30 });
  me.act();
  expect(me.line).toContain(why);
});

test.each(['POZIONEA', 'POZIONEB'] as const)('both holders set, a press at %s is for the mixer', (holder) => {
  const me = from(40);
  // The ingredients are put straight into his pockets, which spares the test the search of the
  // cupboards.
  me.scene.items.push('ITEMPOZROSSA', 'ITEMPOZGIALLA');
  me.useItem('ITEMPOZROSSA', 'POZIONEA');
  me.useItem('ITEMPOZGIALLA', 'POZIONEB');
  me.use(holder);
  expect(me.scene.products).toEqual(['ITEMPOZARA']);
});

test('a mix that fails is heard, and gives everything back', () => {
  const me = from(40);
  me.use('ESPOSLAB');
  me.use('FRIGO', 2);
  me.useItem('ITEMPOZROSSA', 'POZIONEA');
  me.useItem('ITEMPOZBLU', 'POZIONEB');
  // Red and blue make no blend. Both have to come back, in whatever order, or he could be left
  // without ingredients he still needs.
  me.use('MISCELATORE');
  expect(me.sounds).toContain('0WRONGPOT.mp3');
  expect(me.scene.items).toEqual(expect.arrayContaining(['ITEMPOZROSSA', 'ITEMPOZBLU']));
});

test('the right blends on the wrong sides: he finds out what is wrong', () => {
  const me = from(40);
  me.scene.items.push('ITEMPOZARA', 'ITEMPOZVERDE');
  me.useItem('ITEMPOZVERDE', 'POZIONEA');
  me.useItem('ITEMPOZARA', 'POZIONEB');
  me.use('MISCELATORE');
  expect(me.line).toContain("it didn't result in anything useful");
  me.until(() => me.line.includes('The green one goes on the right'), 8, 'he looks at the screen again');
});

test.each(['ITEMSPADA', 'ITEMPICCONE', 'ITEMLIGHTER'] as const)(
  'with %s in hand he takes what the mixer has made',
  (item) => {
    const me = from(40);
    me.scene.items.push('ITEMLIGHTER');
    // Stands for a mixer that has finished its work. The empty line below shows that the thing in
    // his hand got no remark of its own before the potion was taken.
    me.scene.products = ['ITEMPOZMAG'];
    me.useItem(item, 'POZIONEB');
    expect(me.scene.items).toContain('ITEMPOZMAG');
    expect(me.line).toBe('');
  },
);

test.each([1610, 1700, 1800, 1900, 2000])('the glue holds the hand, used at x %i', (x) => {
  const me = from(40);
  me.scene.items.push('ITEMPOZMAG');
  me.useItem('ITEMPOZMAG', x);
  expect(me.scene.MANOINCOLLATA).toBe(1);
});

test('nothing that he thinks by himself comes between him and the prophecy', () => {
  const me = from(60);
  me.use('LIBROFISICO');
  for (const icon of ['ICONAS', 'ICONAP', 'ICONAL'] as const) me.use(icon);
  me.tap('ITEMLIBRO');
  // At 7 the prophecy must still be showing, and 5 later nothing may follow it, so a thought that
  // waited in the queue would be caught by the second check.
  me.wait(7);
  expect(me.line).toContain('In the time of the end');
  me.wait(5);
  expect(me.line).toBe('');
});

test.each(['ITEMSPADA', 'ITEMPICCONE', 'ITEMTAPPETO'] as const)(
  'with %s in hand he lays the carpet',
  (item) => {
    const me = from(80);
    enterRoom(me.scene, 'LIBRERIA', 1900);
    me.useItem(item, 'FINESTRABOSS');
    expect(me.scene.things.FINESTRABOSS.first?.animation).toBe(2);
    expect(me.scene.items).not.toContain('ITEMTAPPETO');
  },
);

test('the hand that holds the door snatches again and again at whoever stands there', () => {
  const me = from(40);
  me.walkTo('PORTALIBRERIA');
  me.wait(0.5);
  // Measured after he has come to the door, so the exact difference of 1 counts what happens after
  // the press.
  const { ENERGYATOLVAN: before } = me.scene;
  me.act();
  expect(me.line).toContain('that hand has hold of it');
  me.wait(1.6);
  expect(me.scene.ENERGYATOLVAN).toBe(before + 1);
  expect(me.room).toBe('LABORATORI');
});

test('who looks at the hand turns to it, and stays out of its grasp', () => {
  const me = standIn<Chapter5>('CHAPTER5', 'LABORATORI', 1660, { progress: 40 });
  me.act();
  me.wait(2);
  expect([me.scene.DIREZIONE, me.scene.ENERGYATOLVAN]).toEqual([RIGHT, 0]);
});

test('what he has mixed is not lost when the hand at the door beats him', () => {
  const me = from(40);
  me.scene.items.push('ITEMPOZROSSA', 'ITEMPOZGIALLA');
  me.useItem('ITEMPOZROSSA', 'POZIONEA');
  me.useItem('ITEMPOZGIALLA', 'POZIONEB');
  me.use('MISCELATORE');
  me.walkTo('PORTALIBRERIA');
  me.until(() => me.scene.gameOverAt !== undefined, 20, 'the hand beats him');
  me.tryAgain();
  // The blend was still in the mixer and not in his pockets when he lost, so the products
  // themselves have to survive the new attempt.
  expect(me.scene.products).toEqual(['ITEMPOZARA']);
});

test('nothing falls any more once the Architect is dead', () => {
  const me = from(90);
  beatArchitect(me);
  me.wait(0.5);
  const { PROVETTABOSS, SEED, OMBRAC5, BOSSVOMIT } = me.scene.things;
  expect([PROVETTABOSS, SEED, OMBRAC5, BOSSVOMIT].some(({ exists }) => exists)).toBe(false);
});

test('once the Architect is dead no press covers the last words', () => {
  const me = from(100);
  me.wait(2.5);
  me.select('ITEMSPADA');
  me.act();
  expect(me.line).toContain("It's over");
});

test('nobody is told of the open eye once it is shut', () => {
  const me = standIn<Chapter5>('CHAPTER5', 'BOSSFINALE', 1000, { progress: 90 });
  const [eye] = me.scene.things.OCCHIO;
  me.until(() => me.line.startsWith('The eye!'), 10, 'he sees it');
  me.strike(eye, 'ITEMSPADA');
  me.until(() => eye.animation !== 1, 1, 'it feels the blow');
  me.wait(3);
  // The shut eye is checked together with the line: had it opened again in the meantime, a new
  // remark about it would be no mistake.
  expect([eye.animation === 1, me.line]).toEqual([false, '']);
});

test('an Architect looks out again, wherever Tolvan stands', () => {
  const me = standIn<Chapter5>('CHAPTER5', 'BOSSFINALE', 900, {
    progress: 90,
    story: { BOSSFINALECOLPITO: 2 },
  });
  me.until(() => me.scene.things.OCCHIO.first?.animation === 1, 7, 'he looks out');
});

// The places 240 and 560 lie 160 to either side of the tube, and there he must go unhurt.
test.each([
  { x: 400, hurts: 1 },
  { x: 240, hurts: 0 },
  { x: 560, hurts: 0 },
])('a tube that falls at 400 costs $hurts energy at $x', ({ x, hurts }) => {
  const me = standIn<Chapter5>('CHAPTER5', 'BOSSFINALE', x, { progress: 90 });
  me.scene.foes.push(new Missile(me.scene, 'tube', 400));
  me.jump();
  me.wait(3);
  expect(me.scene.ENERGYATOLVAN).toBe(hurts);
});

test('Freedom never stands in the way of what he is asked to do', () => {
  const me = from(80);
  const { scene } = me;
  goBackToWindow(me, () => {
    const [owl] = scene.things.FREDC5;
    // Puts the middle of the owl exactly on his: an owl 60 wide goes to 1890 when he stands at
    // 1920.
    owl.x = scene.avatar.middle[0] - owl.width / 2;
  });
  expect(me.room).toBe('BOSSFINALE');
});

test('the view shows the way that opens far from him, until he walks on', () => {
  const me = from(60);
  for (const icon of ['ICONAP', 'ICONAL'] as const) me.use(icon);
  me.walkTo(450);
  // He presses before he has come to a stand.
  me.hold('left');
  me.wait(0.4);
  me.release('left');
  me.tapButton('act');
  const { cameras, things, avatar } = me.scene;
  // A place counts as seen when it is less than 640 from the middle of the view, so with the view
  // at 1000 a thing at 1600 is in sight and one at 1700 is not.
  const sees = (x: number) => Math.abs(x - cameras.base.x) < 640;
  me.wait(1.5);
  expect(sees(things.BLINDATABOSS.first!.middle[0])).toBe(true);
  me.walkTo(500);
  me.wait(1);
  expect(sees(avatar.middle[0])).toBe(true);
});

test.each(['PORTAASCC5', 'SIGNELOUT', 'POZZAC5', 'LHX'] as const)(
  'with the pickaxe in hand he looks at %s as with a bare one',
  (thing) => {
    const answer = (press: (me: Me) => void) => {
      const me = standIn<Chapter5>('CHAPTER5', 'LABHALL', thing, { progress: 30 });
      press(me);
      return me.line;
    };
    expect(answer((me) => me.useItem('ITEMPICCONE', thing))).toBe(answer((me) => me.use(thing)));
  },
);

test('a pickaxe in his hand does not keep him from the icon beside the vault', () => {
  const me = standIn<Chapter5>('CHAPTER5', 'LIBRERIA', 'ICONAL', { progress: 60 });
  me.scene.DIREZIONE = RIGHT;
  me.select('ITEMPICCONE');
  me.act();
  expect(me.scene.litIcons).toEqual(['ICONAL']);
});

test('the second blob does not come again', () => {
  const me = from(20);
  const { scene } = me;
  me.use('PORTALABSIN');
  // Marked as dead while the first blob is still alive, so that the end of the first is the moment
  // at which a second could wrongly appear.
  scene.BLOB2MORTO = 1;
  beatBlob(me, 'BLOB', 'SPUTOBLOB', () => scene.BLOBMORTO === 1);
  expect(scene.things.BLOB2.exists).toBe(false);
});

test.each([
  { from: 'LABHALL', x: 1600, to: 'LABORATORI' },
  { from: 'TECHE2', x: 1920, to: 'TECHE1' },
  { from: 'LABORATORI', x: 1930, to: 'LIBRERIA' },
] as const)('a door opens as soon as he touches it: from $from to $to', ({ from: room, x, to }) => {
  const me = standIn('CHAPTER5', room, x, { progress: 50 });
  me.scene.DIREZIONE = RIGHT;
  me.wait(0.5);
  me.act();
  me.arrive(to);
});

test('the little sun in the wall has a name only while it shines', () => {
  const names = [0, 1, 2].map((SOLEACCESO) => {
    const me = standIn('CHAPTER5', 'TECHE3', 'MATTONELLASOLE', { progress: 20, story: { SOLEACCESO } });
    me.wait(0.5);
    return me.scene.named?.name.en;
  });
  expect(names).toEqual([undefined, 'SUN TILE', undefined]);
});

test('who has run away from the last monster has Freedom with him, but no new saved place', () => {
  const me = from(70);
  // Jumps past TECHE2 without a fight, so the carpet is taken while the last monster still lives.
  // That must not count as the saved place 80.
  enterRoom(me.scene, 'TECHE1', 300);
  me.wait(0.5);
  me.use('TAPPETO');
  expect(me.store.has('CAPITOLO5', 'CAPITOLISAVE80')).toBe(false);
  me.goThrough('TECHE1SX', 'TECHE2');
  expect(me.scene.things.FREDC5.exists).toBe(true);
});
