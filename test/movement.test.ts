// How Tolvan's body, the view and the sounds around him answer, in the rooms of the game.
import { describe, expect, test } from 'vitest';
import { ROOMS, type RoomName } from '../src/content/rooms.ts';
import type { SoundName } from '../src/content/sounds.ts';
import type { ThingName } from '../src/content/things.ts';
import { takeItem } from '../src/framework/interface/item-bar.ts';
import { LEFT, RIGHT } from '../src/framework/play.ts';
import { WEAR } from '../src/framework/player/pose-table.ts';
import { strikePose } from '../src/framework/player/poses.ts';
import { enterRoom } from '../src/framework/rooms/travel.ts';
import { DOOR_SOUND, LOCKED_SOUND } from '../src/framework/story/answers.ts';
import { type Button, standIn } from './player.ts';

/**
 * Story flags for single rows of the table of sounds further down; AT_LARGE serves two of them.
 */
const EMPTIED = { ANIMARMLOP: 1, CASSAFORTE: 4, PEZZO1: 1, PEZZO2X: 1 };
const AT_LARGE = { SEIEVASO: 1, SKELETONMORTO: 1 };

/** Every step from each of these ledges' ends, into the air on both sides. */
const LEDGES: [y: number, from: number, to: number][] = [
  [-40, 260, 900],
  [220, 1210, 1400],
  [130, 1410, 1595],
  [-150, 1600, 1810],
];

describe('in the back yard', () => {
  // Four ledges, two ends and two speeds make 16 cases; the left end jumps to the left, the right
  // end to the right.
  const jumps = LEDGES.flatMap(([y, from, to]) =>
    (['left', 'right'] as const).flatMap((side) =>
      [false, true].map((runs) => ({ y, x: side === 'left' ? from : to, side, runs })),
    ),
  );

  test.each(jumps)('he stays in the room who jumps at $x, $y to the $side, running $runs', (jump) => {
    const [left, right] = ROOMS.RETRO.bounds;
    // The number of steps between pressing the arrow and pressing jump. Each delay gets a new
    // player, so no leap starts from where the last one ended.
    for (const late of [1, 7, 15, 24]) {
      const me = standIn('CHAPTER1', 'RETRO');
      me.scene.avatar.set({ x: jump.x - 100, y: jump.y });
      me.step(6);
      const buttons: Button[] = jump.runs ? [jump.side, 'run'] : [jump.side];
      for (const button of buttons) me.hold(button);
      me.step(late);
      me.hold('jump');
      for (let step = 0; step < 180; step++) {
        // Taken before the step, to be compared with the scale after it.
        const size = me.scene.avatar.scale;
        me.step();
        const { scale, body, middle } = me.scene.avatar;
        // The margin shrinks with him: 60 px at full size, 30 at a scale of 0.5. The 0.01 allows
        // for rounding.
        expect(middle[0]).toBeGreaterThanOrEqual(left + 60 * scale - 0.01);
        expect(middle[0]).toBeLessThanOrEqual(right - 60 * scale + 0.01);
        // His size may change only in a step that ends on the floor, so a leap must not resize him
        // in mid-air.
        if (scale !== size) expect(body.onFloor).toBe(true);
      }
      me.releaseAll();
      // Staying between the walls is not enough: a fall that finds no floor fails here.
      me.until(() => me.scene.avatar.body.onFloor, 3, 'he lands');
    }
  });
});

test('a fall out of a room ends in the game-over card', () => {
  const me = standIn('CHAPTER1', 'HALL');
  // Sets him straight to that height instead of walking him off an edge, so the test depends on no
  // ledge.
  me.scene.avatar.y = 700;
  me.until(() => me.scene.things.GAMEOVER.exists, 1, 'the card comes');
});

test('from a run he comes to a stand within reach of what he has run to', () => {
  const me = standIn('CHAPTER1', 'HALL', 900);
  const { avatar } = me.scene;
  me.hold('right');
  me.hold('run');
  me.step(40);
  // Measured while the buttons are still down, so the difference below is the way he needs for
  // stopping and not the run before it.
  const [x] = avatar.middle;
  me.releaseAll();
  me.until(() => !avatar.body.isMoving, 0.2, 'he stands');
  expect(avatar.middle[0] - x).toBeLessThan(40);
});

test('who turns at a run brakes in one picture until he stands', () => {
  const me = standIn('CHAPTER1', 'HALL', 900);
  const { avatar } = me.scene;
  me.hold('right');
  me.hold('run');
  me.step(40);
  me.release('right');
  me.hold('left');
  // Lets the new arrow take effect before the first picture is noted.
  me.step();
  const shown = new Set<number>();
  // He still slides to the right although left is held, so a speed above 0 means that he is
  // braking.
  while (avatar.body.speedX > 0) {
    shown.add(avatar.animation);
    me.step();
  }
  // A set keeps each picture once, so a single flicker to another one adds an entry and fails. An
  // empty set fails too, which proves that he did slide.
  expect([...shown]).toEqual([WEAR.plain.brakes]);
  me.step(5);
  expect(avatar.animation).toBe(WEAR.plain.runs);
});

test('who speaks to somebody with the run button down steps back at a walk', () => {
  const me = standIn('CHAPTER1', 'HALL', 'MISS');
  // Goes down before act and is not released, so the step back happens with it held.
  me.hold('run');
  me.hold('act');
  me.step(20);
  expect(me.scene.avatar.animation).toBe(WEAR.plain.walks);
});

test('whoever hears a cry for help does not smile, in a room that is not grave yet', () => {
  const me = standIn('CHAPTER1', 'RETRO', 'RUDO', { progress: 65, story: { RUDOD: 2 } });
  me.act();
  me.wait(1);
  expect(me.scene.avatar.animation).toBe(WEAR.plain.worries);
});

// The arrow is pressed 2 or 8 steps after the blow has begun. The early tap still turns that blow
// to the right; the late one leaves it going left.
test.each([
  { late: 2, strikes: RIGHT },
  { late: 8, strikes: LEFT },
])('a tap on an arrow $late steps late turns that blow, or him for the next', ({ late, strikes }) => {
  const me = standIn('CHAPTER3', 'PISCINE', 'FPSCANNER', { progress: 25, story: { DIALOWL: 0 } });
  me.select('ITEMPDPORCO');
  me.wait(0.2);
  me.hold('act');
  me.step(late);
  me.hold('right');
  me.step(3);
  me.releaseAll();
  // COLPISCI is checked along with the direction, to be sure that the swing is still going on when
  // he is looked at.
  expect([me.scene.COLPISCI, me.scene.DIREZIONE]).toEqual([1, strikes]);
  me.until(() => me.scene.COLPISCI === 0, 2, 'the swing is over');
  // Holds for both rows: the late tap is not lost but turns him once the swing is over.
  expect(me.scene.DIREZIONE).toBe(RIGHT);
});

test('a companion makes room for his hands, on foot', () => {
  const me = standIn('CHAPTER5', 'LIBRERIA', 'ICONAL', { progress: 80 });
  const { avatar, things } = me.scene;
  const [owl] = things.FREDC5;
  // The look of the owl at rest, noted before anything moves it; the loop compares every step with
  // it.
  const stands = owl.animation;
  me.ready();
  // Takes off half its width because x is its left edge: its middle ends up 50 px to the right of
  // his.
  owl.x = avatar.middle[0] + 50 - owl.width / 2;
  me.scene.DIREZIONE = RIGHT;
  me.act();
  // NaN equals nothing, so the loop runs at least once; it ends with the first step that leaves
  // the owl in its place.
  for (let last = Number.NaN; owl.x !== last; ) {
    last = owl.x;
    me.step();
    // Checks both ways: while it moves it must not show the look of standing, and when it has
    // stopped it must.
    expect(owl.animation === stands).toBe(owl.x === last);
  }
  expect(owl.middle[0] - avatar.middle[0]).toBeGreaterThan(150);
});

test('a look up is seen, also while an arrow is held', () => {
  const me = standIn('CHAPTER1', 'HALL', 900);
  me.hold('right');
  me.step(10);
  // The arrow has been down for 10 steps by now. Held on, it must not cut the look short: the pose
  // is there after 20 steps and gone after 30.
  strikePose(me.scene, 'looksUp');
  me.step(20);
  expect(me.scene.pose).toBe('looksUp');
  me.step(10);
  expect(me.scene.pose).toBeUndefined();
});

test('a tap on an arrow turns him, however soon after a look', () => {
  const me = standIn('CHAPTER1', 'HALL', 900);
  strikePose(me.scene, 'looksUp');
  me.step(6);
  // Unlike an arrow that was held all along, a new tap ends the look at once, here after only 6
  // steps.
  me.tapButton('left');
  expect([me.scene.pose, me.scene.DIREZIONE]).toEqual([undefined, LEFT]);
});

test.each(['a', 'Left'])('the key "%s" walks to the left', (key) => {
  const me = standIn('CHAPTER1', 'HALL', 900);
  // Goes through the input of the game and not through hold, so that the names of the keys are
  // tested as well.
  me.game.input.keyDown(key);
  me.step(10);
  expect(me.scene.avatar.body.speedX).toBeLessThan(0);
});

test('an arrow shows that it is held, and a thumb may slip off it', () => {
  const me = standIn('CHAPTER1', 'HALL', 900);
  me.hold('right');
  me.step();
  expect(me.scene.things.PULSANTEDX.first?.animation).toBe(1);
  // The touch moves away but is not lifted, so he has to walk on.
  me.game.input.touchMove(1, 450, 660);
  me.step(10);
  expect(me.scene.avatar.body.isMoving).toBe(true);
});

describe('the view', () => {
  test('stays where it is while he jumps in the yard of the clinic, and follows him up a step', () => {
    const me = standIn('CHAPTER2', 'FUORI', 640);
    const { base } = me.scene.cameras;
    const before = base.y;
    me.jump();
    for (let step = 0; step < 40; step++) {
      me.step();
      // Checked in every step of the jump, since a view that rises and comes back would pass a
      // single check at the end.
      expect(base.y).toBeCloseTo(before);
    }
    me.scene.avatar.y = 10;
    me.wait(1);
    // Y grows downwards, so 230 less means that the view has moved up after him.
    expect(base.y).toBeCloseTo(before - 230);
  });

  test('of the sunken city goes on without a leap when the crystal is taken', () => {
    const me = standIn('CHAPTER6', 'MEDUSACITY', 7200);
    const { SF } = me.scene.cameras;
    const before = SF.x;
    // Sets the flag by hand instead of playing up to the crystal, so only the answer of the camera
    // is tested.
    Object.assign(me.scene, { MIDCORAL: 2 });
    me.step(60);
    expect(Math.abs(SF.x - before)).toBeLessThan(60);
  });
});

describe('what sounds around him', () => {
  test('stops when the room changes it', () => {
    const me = standIn('CHAPTER2', 'BAGNOV');
    // Without this check the last one would also pass if the sound had never started.
    expect(me.sounds).toContain('0CARNVAGCUORE.mp3');
    Object.assign(me.scene, { UCCISACARNVAG: 1 });
    me.step(2);
    expect(me.sounds).not.toContain('0CARNVAGCUORE.mp3');
  });

  // One row for each answer: what it is, where he stands, the story so far, the sound, and an item
  // to use if one is needed.
  test.each<
    [what: string, scene: string, RoomName, at: ThingName, story: object, sound: SoundName, ThingName?]
  >([
    ['a card reader without a card', 'CHAPTER2', 'WORKING', 'LETTORE', {}, '483598__vostane__wrong.mp3'],
    ['an emptied safe', 'CHAPTER2', 'SALAOPERATORIA', 'CASSAFORTE', EMPTIED, '0SOLDI.mp3'],
    ['a gate, forced', 'CHAPTER3', 'PISCINE', 'PORTAPC2', {}, DOOR_SOUND, 'ITEMPDPORCO'],
    ['a cell door that has locked itself', 'CHAPTER4', 'CELLASX', 'PORTACELLAIN', {}, LOCKED_SOUND],
    ['Zuro, left behind', 'CHAPTER4', 'SECURITY1', 'SECURITYROOM', AT_LARGE, '0SADMANCRY.mp3'],
    [
      'a lift out of order',
      'CHAPTER4',
      'SURVEILLANCE',
      'ASCENS',
      AT_LARGE,
      '0ACCESSDENIED.mp3',
      'ITEMTESSERAVIOLA',
    ],
  ])('%s is heard', (_, scene, room, at, story, sound, item) => {
    const me = standIn(scene, room, at, { story });
    me.ready();
    // Some rows may start with the item already in the bar; taking it only if it is missing avoids
    // a second one.
    if (item && !me.scene.items.includes(item)) takeItem(me.scene, item);
    me.step();
    if (item) me.select(item);
    me.act();
    expect(me.sounds).toContain(sound);
  });

  test('the lobby keeps its tune back until the clown has had his march', () => {
    const me = standIn('CHAPTER1', 'HALL', 1200, { story: { INCOGNITO: 1 } });
    // If nothing plays under 0 this gives undefined, which fails both checks: the tune has to be
    // there and be paused, not just be absent.
    const tune = () => me.game.sound.playing.get(0)?.paused;
    expect(tune()).toBe(true);
    me.wait(7);
    expect(tune()).toBe(false);
  });

  test('the cart of the gun hums in every room once he has met it', () => {
    const me = standIn('CHAPTER4', 'SALASERVER');
    const hums = () => me.sounds.includes('0CARRELLO.mp3');
    // The same room is silent at first, so the hum after coming back can only be due to the visit
    // in between.
    expect(hums()).toBe(false);
    enterRoom(me.scene, 'SURVEILLANCE', 300);
    me.step(2);
    enterRoom(me.scene, 'SALASERVER', 300);
    me.step(2);
    expect(hums()).toBe(true);
  });
});

describe('his hands', () => {
  test.each([
    ['looks up at the sign', 'CHAPTER1', 'HALL', 'SCRITTA', 'looksUp'],
    ['reaches out to the aquarium', 'CHAPTER1', 'HALL', 'ACQUARIO', 'acts'],
    ['bends to the basin', 'CHAPTER1', 'RIPOSTIGLIO', 'BACINELLA', 'bends'],
    ['bends to the frog in the drain', 'CHAPTER1', 'RETRO', 'SCOLO', 'bends'],
    ['reaches for a door', 'CHAPTER1', 'RIPOSTIGLIO', 'PORTARETRO', 'acts'],
  ] as const)('%s', (_, scene, room, thing, pose) => {
    const me = standIn(scene, room);
    me.walkTo(thing);
    me.act();
    expect(me.scene.pose).toBe(pose);
  });

  // Starting places on both sides and right in front, since from 0 px his hand would reach past
  // the middle and he has to make up for it.
  test.each([-100, -40, 0, 40, 70])('meet what they work on, from %i px beside it', (beside) => {
    const me = standIn('CHAPTER1', 'SERVIZI');
    const [extinguisher] = me.scene.things.ESTINTORE;
    me.walkTo(extinguisher.middle[0] + beside);
    me.act();
    me.step(24);
    const { middle, mirrored } = me.scene.avatar;
    // His hand is 75 px ahead of his middle on the side he faces: with his middle at 500 it is at
    // 575, or at 425 when mirrored. It has to end up within the width of the extinguisher.
    const hand = middle[0] + (mirrored ? -75 : 75);
    expect(Math.abs(hand - extinguisher.middle[0])).toBeLessThan(extinguisher.width / 2);
  });

  test('stay with a locker among lockers: the next press is for the same one', () => {
    const me = standIn('CHAPTER2', 'OSPEDALE', 640, { story: { INCOGNITO: 0, AVVISO: 1 } });
    me.walkTo('ARMADIETTO4');
    me.act();
    me.wait(1);
    // Looked up a while after the press, when he may have shifted his feet: a neighbouring locker
    // must not have become the one that is named.
    expect(me.scene.named?.thing.name).toBe('ARMADIETTO4');
  });
});

test('who keeps the jump button down under water swims up, and treads water there', () => {
  const me = standIn('CHAPTER6', 'MAREBASSO', 3000);
  const { avatar } = me.scene;
  me.wait(3);
  // His depth after three seconds without a button; a smaller y later on means that he has risen.
  const [, deep] = avatar.middle;
  me.hold('jump');
  me.wait(6);
  expect(avatar.middle[1]).toBeLessThan(deep - 150);
  // Counted only after the climb, with the button still down: in 120 steps at most four strokes
  // are allowed, so holding it must not make him stroke without a pause.
  let strokes = 0;
  for (let step = 0; step < 120; step++) {
    me.step();
    if (avatar.body.hasStroked) strokes++;
  }
  expect(strokes).toBeLessThan(5);
});

test('from the bottom of a pool in the reef he strokes, and water flies up', () => {
  const me = standIn('CHAPTER6', 'SCOGLI', 1750);
  // Gives him time to sink, so that the tap comes from the bottom and not from where he was put.
  me.wait(1);
  me.tapButton('jump');
  expect(me.sounds).toContain('0JUMPUW.mp3');
  expect(me.scene.things.SPLASH.exists).toBe(true);
});
