/*
 * Runs the pause menu as a small state machine on `play.DOVESEI`: playing, main page, or one page
 * laid over it. Pages are plain lists of things with their settings, so one pair of functions can
 * lay and clear them all. `menuRules` first settles whether the room may move again and lets the
 * restart button act, then hands the step to the main page, to the inner page, or to the check
 * that opens the menu. An inner page leads back to the main page, which alone leads back to play.
 */
import { CHAPTER_TITLES, CONTROL_CARDS, INTERFACE } from '../../content/interface.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { VIEW } from '../../engine/geometry.ts';
import { DESKTOP } from '../../engine/input.ts';
import type { Setting, Words } from '../../engine/thing.ts';
import type { Play } from '../play.ts';
import { buttonRules } from './buttons.ts';
import { hasSaved, RESTARTS, restartRules } from './restart.ts';

/** The page of the game that tells how it is done, the same for every scene and language. */
const WALKTHROUGH_ADDRESS = 'walkthrough.html';
/** Play goes on this long after the menu has closed. */
const RETURN_SECONDS = 0.3;
/** The notice of a save makes way for the menu, and comes again after it. */
const SAVE_NOTICE = ['TXTSAVE', 'BARRATXTSAVE'] as const;

/** Values of `DOVESEI`. */
const PLAYING = 0;
const MAIN_PAGE = 1;
const INNER_PAGE = 2;
const OPTIONS_PAGE = 3;

/**
 * Each setting needs a `z`, since `clear` finds a thing again by its name and depth.
 */
type Laid = [ThingName, Setting];

const click = (play: Play): void => play.sound.play('0SOCIAL.mp3', { channel: 'buttons' });

function lay(play: Play, page: readonly Laid[]): void {
  for (const [name, setting] of page) play.things[name].create({ layer: 'GUI', ...setting });
}

/** Takes away what a page has laid, and nothing else. */
function clear(play: Play, page: readonly Laid[]): void {
  for (const [name, { z }] of page) {
    // The depth tells pages apart that share a name: `SUBMENU` lies at 21 for the main page and at
    // 22 for the options, so closing the options leaves the main page's backdrop standing.
    for (const thing of play.things[name]) if (thing.z === z) play.things[name].delete(thing);
  }
}

/** The word under the sign of a menu button. */
const buttonWord = (play: Play, line: Line): Words[] => [
  { text: play.read(line), x: 120, y: 66, size: 28, weight: 600, align: 'center' },
];

/** A word in the middle of an answer button. */
const answerWord = (play: Play, line: Line, width: number): Words[] => [
  { text: play.read(line), x: width / 2, y: 35, size: 42, weight: 600, align: 'center' },
];

function mainPage(play: Play): Laid[] {
  const { number, title } = CHAPTER_TITLES[play.NUMCAPITOLO];
  const heading = `${play.read(number)}: ${play.read(title)}`;
  // Leaving is worded differently when there is no checkpoint to come back to; training shows no
  // such words.
  const leaving = play.isTraining
    ? ''
    : play.read(hasSaved(play) ? INTERFACE.leaving : INTERFACE.leavingUnsaved);
  const buttons: [ThingName, Line][] = [
    ['NO', INTERFACE.backToGame],
    ['COMANDI', INTERFACE.controls],
    ['OPTIONS', INTERFACE.options],
    ['WALKTHROUGH', INTERFACE.walkthrough],
    ['YES', INTERFACE.mainMenu],
  ];
  return [
    ['SUBMENU', { ...VIEW, z: 21, opacity: 179 }],
    ['MENU', { x: 340, y: 110, z: 21 }],
    ['MENUTEXT', { x: 640, y: 145, z: 21, text: play.read(INTERFACE.pause) }],
    ['BARRASUBMENU', { x: 0, y: 300, z: 21 }],
    ['SUBMENUTXT', { x: 20, y: 315, z: 21, text: heading }],
    ['SUBMENUTXT2', { x: 20, y: 360, z: 21, text: leaving }],
    ...buttons.map(([name, word], i): Laid => {
      // Buttons stand 250 px apart: the first at x 20, the fifth at 20 + 250 * 4 = 1020.
      return [name, { x: 20 + 250 * i, y: 420, z: 21, captions: buttonWord(play, word) }];
    }),
  ];
}

function optionsPage(play: Play): Laid[] {
  const captions: Words[] = [
    { text: play.read(INTERFACE.options), x: 640, y: 145, size: 56, weight: 600, align: 'center' },
    { text: play.read(INTERFACE.immersive), x: 780, y: 356, size: 40, weight: 600, align: 'right' },
    { text: play.read(INTERFACE.immersiveExplained), x: 640, y: 450, size: 28, align: 'center' },
  ];
  // Depths 22 to 24 put this page over the main one at 21, yet under the restart buttons at 25.
  return [
    ['SUBMENU', { ...VIEW, z: 22 }],
    ['IMMERSIVEMODE', { x: 0, y: 0, z: 23, animation: play.MODOINPUT === DESKTOP ? 1 : 0, captions }],
    ['FLAG', { x: 800, y: 335, z: 24, animation: play.game.globals.MODOIMMERSIVO }],
    ['OK', { x: 360, y: 530, z: 23, captions: answerWord(play, INTERFACE.ok, 560) }],
  ];
}

function controlsPage(play: Play): Laid[] {
  const isDesktop = play.MODOINPUT === DESKTOP;
  const captions: Words[] = [
    { text: play.read(INTERFACE.controls), x: 30, y: 40, size: 48, weight: 700 },
    ...CONTROL_CARDS.flatMap(({ word, touch, desktop }, i): Words[] => {
      // Three cards to a row: card 4 falls in column 1 of row 1, so x is 30 + 415 + 20 = 465 and y
      // is 110 + 240 = 350.
      const x = 30 + 415 * (i % 3) + 20;
      const y = 110 + 240 * Math.floor(i / 3);
      return [
        { text: play.read(word), x, y: y + 122, size: 34, weight: 600 },
        { text: play.read(isDesktop ? desktop : touch), x, y: y + 164, size: 26, wrap: 350, leading: 28 },
      ];
    }),
  ];
  return [
    ['SUBMENU', { ...VIEW, z: 22 }],
    ['ISTRUZIONI', { x: 0, y: 0, z: 23, animation: isDesktop ? 2 : 0, captions }],
    ['OK', { x: 360, y: 610, z: 100, captions: answerWord(play, INTERFACE.ok, 560) }],
  ];
}

function walkthroughPage(play: Play): Laid[] {
  const question = { text: play.read(INTERFACE.askWalkthrough), x: 0, y: 30, size: 32 };
  return [
    ['SUBMENU2', { ...VIEW, z: 22, opacity: 130 }],
    ['BARRASUBMENU', { x: 0, y: 300, z: 22 }],
    ['WALKTHROUGHSTRIPE', { x: 20, y: 310, z: 23, captions: [question] }],
    ['DELETEYES', { x: 880, y: 300, z: 23, captions: answerWord(play, INTERFACE.yes, 180) }],
    ['DELETENO', { x: 1080, y: 300, z: 23, captions: answerWord(play, INTERFACE.no, 180) }],
  ];
}

function openMainPage(play: Play): void {
  play.DOVESEI = MAIN_PAGE;
  play.isHalted = true;
  play.sound.halt(true);
  lay(play, mainPage(play));
  // A restart can be asked for from every page.
  for (const name of RESTARTS) play.things[name].set({ z: 25 });
  // Hidden, not deleted, and `SAVEMODE` is left as it is, so `showSaveNotice` can put the same
  // things up again with a fresh timer.
  for (const name of SAVE_NOTICE) play.things[name].set({ visible: false });
  click(play);
}

function closeMainPage(play: Play): void {
  // The page is built anew just for its names and depths; its words may differ from those laid
  // without harm.
  clear(play, mainPage(play));
  for (const name of RESTARTS) play.things[name].set({ z: 4 });
  play.sound.play('0NO.mp3');
  // A question left open would stay over the room, and the next press on restart would count as
  // its answer.
  play.things.BARRARETRY.delete();
  play.DOVESEI = PLAYING;
  // The room stays halted for now; `menuRules` frees it. Closed at 12 s, play goes on at 12.3 s,
  // which needs `play.clock` to run on during the halt.
  play.resumesAt = play.clock.seconds + RETURN_SECONDS;
}

function openPage(play: Play, page: readonly Laid[], number: number): void {
  play.DOVESEI = number;
  // Kept so that `closePage` can clear whichever page is open without knowing which it is.
  play.menuPage = page;
  lay(play, page);
  click(play);
}

function closePage(play: Play): void {
  clear(play, play.menuPage);
  play.menuPage = [];
  play.DOVESEI = MAIN_PAGE;
  click(play);
}

function toggleImmersiveMode(play: Play): void {
  const { globals, store } = play.game;
  // Flips between 0 and 1, and relies on the value being one of these.
  globals.MODOIMMERSIVO = 1 - globals.MODOIMMERSIVO;
  // Off is stored as the absence of the entry, not as a value of its own.
  if (globals.MODOIMMERSIVO === 1) store.write('IMMERSIVE', 'ON', 'ON');
  else store.delete('IMMERSIVE', 'ON');
  play.things.FLAG.set({ animation: globals.MODOIMMERSIVO });
  buttonRules(play);
}

function answerMainPage(play: Play): void {
  if (play.pressed('NO') || play.game.input.isReleased('Escape')) closeMainPage(play);
  else if (play.pressed('COMANDI')) openPage(play, controlsPage(play), INNER_PAGE);
  else if (play.pressed('OPTIONS')) openPage(play, optionsPage(play), OPTIONS_PAGE);
  else if (play.pressed('WALKTHROUGH')) openPage(play, walkthroughPage(play), INNER_PAGE);
  else if (play.pressed('YES')) play.goByPress('MENU');
}

/**
 * Serves all the inner pages at once, as a button that was not laid cannot be pressed. Escape goes
 * back one page here, not to the game.
 */
function answerInnerPage(play: Play): void {
  if (play.pressed('DELETEYES')) {
    play.game.device.link = WALKTHROUGH_ADDRESS;
    closePage(play);
  } else if (play.pressed('FLAG')) toggleImmersiveMode(play);
  else if (play.pressed('OK') || play.pressed('DELETENO') || play.game.input.isReleased('Escape'))
    closePage(play);
}

/** The menu and the restart cannot be pressed unseen, nor repeat a chapter that is over. */
const isCovered = (play: Play): boolean => !!play.change || play.FINE === 1 || play.things.GAMEOVER.exists;

const wantsMenu = (play: Play): boolean =>
  play.pressed('OPZIONI') || play.game.input.isReleased('Escape') || play.game.input.isReleased('Pause');

/** Runs the menu. While it is open the room stands still. */
export function menuRules(play: Play): void {
  // Comes before everything else, so a pending return to play also waits until the cover is gone.
  if (isCovered(play)) {
    play.things.BARRARETRY.delete();
    return;
  }
  if (play.resumesAt !== undefined && play.clock.seconds >= play.resumesAt) {
    play.resumesAt = undefined;
    play.isHalted = false;
    play.sound.halt(false);
  }
  // Stands outside the branches below, so a restart works in the room as well as on each page.
  restartRules(play);
  // One branch a step: the Escape that closes the menu cannot open it again, and `isHalted` blocks
  // reopening until play has resumed.
  if (play.DOVESEI === MAIN_PAGE) answerMainPage(play);
  else if (play.DOVESEI !== PLAYING) answerInnerPage(play);
  else if (!play.isHalted && wantsMenu(play)) openMainPage(play);
}
