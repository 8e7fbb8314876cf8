/*
 * Builds the library, where three icons pressed in the right order raise a wall and bare the
 * window to the last room. SPOSTAMURO tells how far the wall is: 1 while it moves, 2 when it is
 * gone. FINESTRAROTTA does the same for the window, 1 for broken and 2 for covered with the
 * carpet. He has to leave in between, for the carpet lies in the first capsule room. Blackboard,
 * book and timed hints point him to the order of the icons.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { door, examine, withPose } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { after } from '../../framework/story/moments.ts';
import { bringFreedom, commonRules, FREEDOM, followWalker, passage } from './common.ts';
import { type Chapter5, wallIsShut, windowIsCovered, windowIsWhole } from './memory.ts';

// The sacred icons

/** THEY, MOONS, FLOURISH. */
const PROPHECY = ['ICONAP', 'ICONAL', 'ICONAF'] as const;
/**
 * ICONAS is no part of the prophecy but can be pressed like the others, and then takes up one of
 * the three places.
 */
const ICONS = [...PROPHECY, 'ICONAS'] as const;
const LIT = 1;
const RED = 2;
/**
 * Seconds for the whole rise. Both the timer that ends it and the height in the room's rules use
 * this, so they finish together.
 */
const WALL_MOVES = 3;
/** Seconds until he thinks of what might help. */
const HINT = 6;
/** The wall is this high, and goes up out of the picture. */
const WALL_WAY = 640;
const WALL_TOP = 180;

/** It takes a steady hand: nobody presses one in a jump. */
function pressIcon(play: Chapter5, icon: Thing, name: ThingName): void {
  if (!play.avatar.body.onFloor) return;
  // An icon that is lit or red cannot be pressed again, so litIcons never holds a name twice.
  if (icon.animation !== 0) {
    const { iconLit, iconDone, iconRed } = LINES;
    if (icon.animation === RED) say(play, iconRed);
    else say(play, wallIsShut(play) ? iconLit : iconDone);
    return;
  }
  icon.animation = LIT;
  strikePose(play, 'acts');
  play.sound.play('0ICONAGIALLA.mp3');
  // This works whether or not the order is right, and just once, as the tile in the third capsule
  // room never goes back to 0.
  if (name === 'ICONAS' && play.SOLEACCESO === 0) {
    play.SOLEACCESO = 1;
    play.sound.play('0MATTONELLA.mp3');
  }
  // The name is added before the count is tested, so the third press decides. ICONAP, ICONAL,
  // ICONAF opens the wall; ICONAP, ICONAS, ICONAF differs in the second place, and all is
  // forgotten.
  play.litIcons.push(name);
  if (!wallIsShut(play) || play.litIcons.length < PROPHECY.length) say(play, LINES.iconPressed);
  else if (PROPHECY.every((part, place) => play.litIcons[place] === part)) openWall(play);
  else forgetIcons(play);
}

/** What might help comes to his mind by itself in a quiet moment, as long as he has not read the answer. */
function wonder(play: Chapter5): void {
  after(play, HINT, () => {
    if (!wallIsShut(play) || hasSaid(play, LINES.prophecy)) return;
    // While VARCOMMENTO is 1 he waits another six seconds and tests everything again. After a hint
    // no new wait is started here.
    if (play.VARCOMMENTO === 1) wonder(play);
    else say(play, play.LIBROPRESO === 0 ? LINES.iconOrder : LINES.bookWaits);
  });
}

function openWall(play: Chapter5): void {
  play.SPOSTAMURO = 1;
  const [wall] = play.things.BLINDATABOSS;
  wall.startAnimation();
  play.gaze = wall.middle[0];
  play.shake = 4;
  play.sound.play('0MURO.mp3');
  say(play, LINES.iconsSolved);
  // The wall itself is moved in the room's rules; this merely clears up afterwards.
  after(play, WALL_MOVES, () => endWall(play));
}

function endWall(play: Chapter5): void {
  // Leaving the room calls this too, whatever the wall is doing. A moving wall is then finished,
  // but a shut one must stay shut, so only 1 becomes 2.
  if (play.SPOSTAMURO === 1) play.SPOSTAMURO = 2;
  // If he leaves while the wall is shut, it is placed again on the next visit, as its `starts`
  // asks wallIsShut.
  play.things.BLINDATABOSS.delete();
  play.shake = 0;
  after(play, 1, () => (play.gaze = undefined));
}

function forgetIcons(play: Chapter5): void {
  // The presses are forgotten at once, while the icons stay red for 1.5 seconds and refuse to be
  // pressed. All four turn red, pressed or not.
  play.litIcons = [];
  for (const name of ICONS) play.things[name].set({ animation: RED });
  play.sound.play('0ICONAROSSA.mp3');
  say(play, LINES.iconsFailed);
  after(play, 1.5, () => {
    for (const name of ICONS) play.things[name].set({ animation: 0 });
  });
  wonder(play);
}

const icon = (on: (typeof ICONS)[number], name: Line): Hotspot<Chapter5> => ({
  on,
  within: 150,
  name,
  act: (play, thing) => pressIcon(play, thing, on),
});

const layIcon = (name: ThingName, x: number) =>
  at<Chapter5>(name, x, 230, {
    z: 1,
    // Once the wall is open, the three icons of the prophecy are lit on every visit. ICONAS starts
    // dark and can be pressed again.
    starts: (play) => ({ animation: !wallIsShut(play) && name !== 'ICONAS' ? LIT : 0 }),
  });

// Blackboard and book

function readBoard(play: Chapter5): void {
  const { blackboard1, blackboard2, blackboard3, blackboardLater } = LINES;
  // This hangs on the third text, so he must read the board to its end before the bookcase gives
  // him the book.
  const understands = () => (play.hasReadBoard = true);
  if (play.LIBROPRESO === 1) say(play, blackboardLater);
  else say(play, inTurn(play, [blackboard1, withPose('looksUp')], blackboard2, [blackboard3, understands]));
}

function takeBook(play: Chapter5): void {
  // Changes the picture of the book lying there and ends its hotspot. Whichever way he gets the
  // book, there is just one.
  play.LIBROPRESO = 1;
  takeItem(play, 'ITEMLIBRO');
  say(play, LINES.bookTaken);
  wonder(play);
}

/** He lets his eyes wander over the books, and then leafs through one. */
const browse = (first: Line, second: Line) =>
  examine([
    [first, withPose('looksUp')],
    [second, (play) => play.sound.play('0LIBRI.mp3')],
  ]);

const browseBookcase = browse(LINES.bookcase1, LINES.bookcase2);

// The window

function aboutWindow(play: Chapter5): Line {
  // The wall hides the window, so it is asked about first; whole or broken matters only behind it.
  if (wallIsShut(play)) return LINES.vaultDoor;
  if (windowIsWhole(play)) return play.selected === 'ITEMSPADA' ? LINES.swordOnMosaic : LINES.mosaic;
  return play.TAPPRESO === 0 ? inTurn(play, LINES.carpetWhere, LINES.shattered) : LINES.shattered;
}

function breakWindow(play: Chapter5): void {
  // Two other things wait for this: the carpet can now be taken, and the fifth creature's `wakes`
  // test looks for the broken window.
  play.FINESTRAROTTA = 1;
  strikePose(play, 'pickaxe');
  play.things.VETRILIBR.create({ x: 1905, y: 350, z: 6 });
  play.sound.play('0FALLPOT.mp3');
  say(play, LINES.shattered);
  think(play, LINES.carpetWhere);
  checkpoint(play, 70);
}

/** He has taken the carpet for nothing else. */
function coverWindow(play: Chapter5): void {
  play.FINESTRAROTTA = 2;
  loseItem(play, 'ITEMTAPPETO');
  say(play, LINES.carpetLaid);
}

/**
 * With the carpet in his bag a plain press is enough, without selecting it. He cannot have it
 * before the window is broken, so coverWindow makes no test of its own.
 */
function handleWindow(play: Chapter5): void {
  if (carries(play, 'ITEMTAPPETO')) coverWindow(play);
  else say(play, aboutWindow(play));
}

/**
 * The room uses this twice, under conditions that exclude each other: once for the pickaxe, when
 * the wall is gone and the window whole, and once for the other states before it is covered. After
 * that a passage takes its place.
 */
const WINDOW: Hotspot<Chapter5> = {
  on: 'FINESTRABOSS',
  within: 200,
  name: (play) => (wallIsShut(play) ? LINES.nameVault : LINES.nameMosaic),
  isWay: true,
  act: handleWindow,
  use: { ITEMTAPPETO: coverWindow },
};

/** Nothing hides it any more, and it is whole. */
const canBeBroken = (play: Chapter5): boolean => play.SPOSTAMURO === 2 && windowIsWhole(play);

export const LIBRARY: Room<Chapter5> = {
  things: [
    at('FONDOLIBRERIA', 0, 0),
    at('PORTALABINLIB', 75, 250, { z: 1 }),
    layIcon('ICONAF', 260),
    at('LAVAGNA', 395, 280, { z: 2 }),
    at('SGABELLO', 670, 570, { z: 1 }),
    at('LIBROFISICO', 700, 530, { z: 3, look: (play) => ({ animation: play.LIBROPRESO }) }),
    at('LIBRERIA', 810, 230, { z: 2 }),
    layIcon('ICONAS', 1005),
    at('MENSOLA', 1145, 260, { z: 2 }),
    layIcon('ICONAP', 1335),
    at('LIBRERIA2', 1485, 330, { z: 2 }),
    layIcon('ICONAL', 1665),
    at('FINESTRABOSS', 1905, 200, { z: 1, look: (play) => ({ animation: play.FINESTRAROTTA }) }),
    at('BLINDATABOSS', 1885, WALL_TOP, { z: 2, starts: wallIsShut }),
  ],
  hotspots: [
    door('PORTALABINLIB', LINES.nameLab, ['LABORATORI', 'PORTALIBRERIA'], { sound: '0STEPS.mp3' }),
    icon('ICONAF', LINES.nameIconF),
    { on: 'LAVAGNA', name: LINES.nameBlackboard, act: readBoard },
    { on: 'LIBROFISICO', when: (play) => play.LIBROPRESO === 0, name: LINES.nameBook, act: takeBook },
    {
      on: 'LIBRERIA',
      name: LINES.nameBookcase,
      act(play) {
        // The bookcase gives the book to whoever has understood the board, as long as it is not
        // taken and the wall is still shut. Otherwise he just browses.
        const holdsBook = play.hasReadBoard && play.LIBROPRESO === 0 && wallIsShut(play);
        (holdsBook ? takeBook : browseBookcase)(play);
      },
    },
    icon('ICONAS', LINES.nameIconS),
    { on: 'MENSOLA', name: LINES.nameShelves, act: browse(LINES.shelves1, LINES.shelves2) },
    icon('ICONAP', LINES.nameIconP),
    { on: 'LIBRERIA2', name: LINES.nameBookcase, act: browse(LINES.smallBookcase1, LINES.shelves2) },
    icon('ICONAL', LINES.nameIconL),
    { ...WINDOW, when: canBeBroken, use: { ITEMPICCONE: breakWindow } },
    { ...WINDOW, when: (play) => !canBeBroken(play) && !windowIsCovered(play) },
    passage('FINESTRABOSS', LINES.nameMosaic, ['BOSSFINALE', 200], {
      within: 200,
      when: windowIsCovered,
      pose: 'acts',
    }),
    FREEDOM,
  ],
  enter(play) {
    checkpoint(play, 60);
    bringFreedom(play);
  },
  rules(play) {
    commonRules(play);
    followWalker(play);
    // Nothing happens here once the wall is deleted. After 1.5 of 3 seconds a quarter of the way
    // is done, 180 - 640 * 0.25 = 20; at the end it is at -460.
    for (const wall of play.things.BLINDATABOSS) {
      // Slowly at first, until the view is there.
      if (play.SPOSTAMURO === 1) wall.y = WALL_TOP - WALL_WAY * (wall.animationTime / WALL_MOVES) ** 2;
    }
  },
  leave(play) {
    // As long as the wall is shut the icons start dark on the next visit, so old presses must not
    // count towards the next three.
    play.litIcons = [];
    endWall(play);
  },
};
