/*
 * Shows one page of the menu at a time and turns presses into a change of page, a question or a
 * new scene. The things are laid once at the start; after each change showPage sets them anew from
 * the page number, the saved progress and the language. While a question or explanation is open,
 * panel is set and takes the presses away from the page. DOVESEI is 0 while the page's buttons may
 * answer, and 1 once a panel opens or PLAY or the credits are chosen. A choice of scene passes
 * through launch and sceneFor to the fade of ShellScene.
 */
import { CHAPTER_TITLES } from '../content/interface.ts';
import { type Line, withNumber } from '../content/line.ts';
import { SYNOPSES, MENU as WORDS } from '../content/menu.ts';
import { MINT, type ThingName } from '../content/things.ts';
import { approach, contains, VIEW } from '../engine/geometry.ts';
import { DESKTOP } from '../engine/input.ts';
import { wrapText } from '../engine/letters.ts';
import type { Words } from '../engine/thing.ts';
import {
  completionPercentage,
  hasAnyCheckpoint,
  hasCheckpoint,
  isFinished,
  isTrained,
  newGameWipe,
} from '../framework/progress.ts';
import { ShellScene } from './shell-scene.ts';

/** An https address, given when the game is built; without it there is no support button. */
const SUPPORT_ADDRESS: string = import.meta.env?.SUPPORT_URL ?? '';

const PAGES = 8;
const FIRST_CHAPTER_PAGE = 2;
/**
 * Page 2 gives chapter 1 and page 7 chapter 6. The training pages 0 and 1 give -1 and 0, so
 * callers must be ready for numbers that are no chapter.
 */
const chapterOf = (page: number): number => page - FIRST_CHAPTER_PAGE + 1;

/** Values of `SCENESEL` beyond the chapters' own numbers. */
const CREDITS = 9;
const TITLE = 10;
const TRAINING = 11;

/** The row at the foot of the menu: picture and caption. */
const FOOT_BUTTONS: [ThingName, Line][] = [
  ['LINGUA', WORDS.language],
  ['NEW', WORDS.newGame],
  ['PERCENTUALE', WORDS.percentage],
  ['CREDITI', WORDS.credits],
  ['BACKTITLE', WORDS.backToTitle],
  ['QUIT', WORDS.quit],
];

/**
 * Serves only the growing under the mouse. A new foot button enters this list by itself, but needs
 * a branch of its own in answerButtons to do anything.
 */
const PAGE_BUTTONS: ThingName[] = [
  'MENUSX',
  'MENUDX',
  'PLAY',
  'UNLOCKALL',
  'SUPPORTWWW',
  ...FOOT_BUTTONS.map(([name]) => name),
];
const ANSWERS: ThingName[] = ['DELETEYES', 'DELETENO'];
/** A button under the mouse grows a little. */
const GROWN = 1.05;

/**
 * closePanel deletes by this list: whatever openPanel creates must be named here too, or it stays
 * on the screen.
 */
const PANEL = ['SUBMENU', 'BARRASUBMENU', 'NEWTEXT', 'HOWTOREACH', 'DELETEYES', 'DELETENO'] as const;
type Panel = 'new game' | 'unlock all' | 'explanation';

/** The main menu: one page for each weather of the training and for each chapter. */
export class Menu extends ShellScene {
  static override readonly areas = ['menu', 'pause'] as const;
  override CURSEMPREACC = 1;
  /** The page on show, from 0. */
  page = 0;
  /** Where the menu leads: 1 to 6 a chapter, 9 credits, 10 title, 11 training. */
  SCENESEL = 0;
  /** 1 once the way to title or credits has been chosen. */
  START = 0;
  /**
   * Undefined while no panel is open. It decides in show who gets the presses, and in answerPanel
   * what a yes means.
   */
  private panel?: Panel;

  protected open(): void {
    this.game.sound.play('0MENU.mp3', { loop: true });
    const { things } = this;
    things.SFONDOMENU.create({ layer: 'GUI' });
    things.PAGINA.create({ layer: 'GUI', x: 136, y: 104, z: 1 });
    things.BBTITOLOPAG.create({ x: 136, y: 50, z: 2 });
    things.BBSINOSSI.create({ x: 680, y: 110, z: 2 });
    things.CAPFIN.create({ layer: 'GUI', x: 536, y: 280, z: 4 });
    things.LUCCHETTO.create({ layer: 'GUI', x: 332, y: 178, z: 4 });
    things.MENUSX.create({ layer: 'GUI', x: 20, y: 190, z: 3 });
    things.MENUDX.create({ layer: 'GUI', x: 1164, y: 190, z: 3 });
    // PLAY and UNLOCKALL share one place; showPage makes exactly one of them visible.
    things.PLAY.create({ layer: 'GUI', x: 860, y: 440, z: 3 });
    things.UNLOCKALL.create({ layer: 'GUI', x: 860, y: 440, z: 3 });
    // showPage matches dots to pages by their place in the group, so there must be one for each
    // page, laid from left to right.
    for (let page = 0; page < PAGES; page++) {
      things.PALLINO.create({ layer: 'GUI', x: 136 + 38 * page, y: 430, z: 2 });
    }
    for (const [i, [name]] of FOOT_BUTTONS.entries()) {
      things[name].create({ layer: 'GUI', x: 60 + 196 * i, y: 604, z: 3 });
    }
    if (SUPPORT_ADDRESS) {
      things.SUPPORTWWW.create({ layer: 'GUI', x: 455, y: 430, z: 3 });
      things.HAND.create({ layer: 'GUI', x: 640, y: 530, z: 6 });
    }
    // The page has to be chosen first, since both selection and showPage read it.
    this.page = this.firstPage();
    this.game.expected = this.sceneFor(this.selection);
    this.showPage();
  }

  protected show(): void {
    // One or the other in a step: the press that closes a panel cannot also reach a page button
    // lying under it.
    if (this.panel) this.answerPanel();
    else if (this.isOpen && this.DOVESEI === 0) this.answerButtons();
    this.easePage();
    this.growUnderMouse();
  }

  private growUnderMouse(): void {
    const { mouse } = this.game.input;
    const alive = this.panel ? ANSWERS : PAGE_BUTTONS;
    // Goes through the buttons of both groups each step, so that one shrinks back when the mouse
    // leaves it or when a panel opens over it.
    for (const name of PAGE_BUTTONS.concat(ANSWERS)) {
      for (const button of this.things[name]) {
        const isMeant = this.MODOINPUT === DESKTOP && alive.includes(name) && contains(button.hitBox, mouse);
        button.scale = isMeant ? GROWN : 1;
      }
    }
  }

  // Pages

  /** The training for those who have never played, else the first chapter that is not finished. */
  private firstPage(): number {
    const { store } = this.game;
    const chapters = [1, 2, 3, 4, 5, 6];
    // Training in either weather is enough to count as no longer new.
    const isNew = !isTrained(store, 0) && !isTrained(store, 1);
    const hasPlayed = chapters.some(
      (chapter) => isFinished(store, chapter) || hasAnyCheckpoint(store, chapter),
    );
    if (isNew && !hasPlayed) return 0;
    // With chapters 1 and 2 finished, next is 3 and the page 4. With all six finished it falls
    // back to chapter 1, page 2.
    const next = chapters.find((chapter) => !isFinished(store, chapter)) ?? 1;
    return next - 1 + FIRST_CHAPTER_PAGE;
  }

  /** What `PLAY` chooses on this page. */
  private get selection(): number {
    // Both training pages give the same number; play tells them apart through PIOGGIATOWN.
    return this.page < FIRST_CHAPTER_PAGE ? TRAINING : chapterOf(this.page);
  }

  private isLocked(page: number): boolean {
    const chapter = chapterOf(page);
    // Chapter 4 opens once 3 is finished, or when SBLOCCATUTTO is set. Chapter 1 and the training
    // pages, with numbers below 2, are not locked.
    return chapter > 1 && this.game.globals.SBLOCCATUTTO === 0 && !isFinished(this.game.store, chapter - 1);
  }

  private isDone(page: number): boolean {
    const { store } = this.game;
    return page < FIRST_CHAPTER_PAGE ? isTrained(store, page) : isFinished(store, chapterOf(page));
  }

  /** The chapter's number stands small over its title. */
  private showTitle(page: number): void {
    // Both training pages land on entry 0. The list of weathers has two entries only, so from page
    // 2 on weather is undefined and the title stands alone.
    const { number, title } = CHAPTER_TITLES[Math.max(0, chapterOf(page))];
    const weather = [WORDS.fairWeather, WORDS.rain][page];
    const text = weather ? `${this.read(title)}: ${this.read(weather)}` : this.read(title);
    const captions: Words[] = [
      { text: this.read(number), x: 0, y: -32, size: 26, weight: 700, colour: MINT },
    ];
    this.things.BBTITOLOPAG.set({ text, captions });
  }

  private showPage(): void {
    const { things, page } = this;
    const isLocked = this.isLocked(page);
    things.PAGINA.set({ animation: page, tint: isLocked ? '#5a6a72' : '#ffffff' });
    this.showTitle(page);
    things.BBSINOSSI.set({ text: this.read(isLocked ? WORDS.locked : SYNOPSES[page]) });
    things.CAPFIN.set({ visible: this.isDone(page) });
    things.LUCCHETTO.set({ visible: isLocked });
    things.UNLOCKALL.set({ visible: isLocked, captions: this.caption(WORDS.unlockAll, 175, 47, 38) });
    // The page is tested first, so that progress is looked up for real chapter numbers only.
    const goesOn = page >= FIRST_CHAPTER_PAGE && hasAnyCheckpoint(this.game.store, chapterOf(page));
    const word = goesOn ? WORDS.continue : WORDS.play;
    things.PLAY.set({ visible: !isLocked, captions: this.caption(word, 142, 47, 38) });
    things.MENUSX.set({ visible: page > 0 });
    things.MENUDX.set({ visible: page < PAGES - 1 });
    for (const [place, dot] of [...things.PALLINO].entries()) dot.animation = place === page ? 1 : 0;
    things.SUPPORTWWW.set({ captions: this.caption(WORDS.support, 220, 35, 34) });
    things.LINGUA.set({ animation: this.game.globals.LINGUAATTIVA });
    for (const [name, line] of FOOT_BUTTONS) things[name].set({ captions: this.footCaption(line) });
  }

  private caption(line: Line, x: number, y: number, size: number): Words[] {
    return [{ text: this.read(line), x, y, size, weight: 600, align: 'center' }];
  }

  private footCaption(line: Line): Words[] {
    const [caption] = this.caption(line, 90, 69, 24);
    // The percentage is put in at drawing time: after a change of CALCOLOPERC the captions are
    // stale until showPage runs.
    return [{ ...caption, text: withNumber(caption.text, this.CALCOLOPERC) }];
  }

  private turnTo(page: number): void {
    // Must be worked out before page is overwritten. The range is not checked here; callers pass a
    // page from 0 to PAGES - 1.
    const fromRight = page > this.page;
    this.page = page;
    this.showPage();
    this.things.PAGINA.set({ x: 136 + (fromRight ? 40 : -40), opacity: 60 });
  }

  /** A new page slides in a little from the side on which it lay. */
  private easePage(): void {
    for (const picture of this.things.PAGINA) {
      picture.x = approach(picture.x, 136, 4);
      // From the 60 that turnTo sets, full opacity is reached in ten steps.
      picture.opacity = Math.min(255, picture.opacity + 20);
    }
  }

  // Buttons

  private answerButtons(): void {
    const { input, sound } = this.game;
    const isRight = this.pressed('MENUDX') || input.isReleased('Right') || input.swipe < 0;
    const isLeft = this.pressed('MENUSX') || input.isReleased('Left') || input.swipe > 0;
    // Right and left in the same step cancel each other, and the press is then offered to the
    // other buttons. The chain lets at most one of them act in a step.
    if (isRight !== isLeft) {
      const page = this.page + (isRight ? 1 : -1);
      // Past either end nothing happens, and no other button is asked in this step.
      if (page < 0 || page >= PAGES) return;
      sound.play('0MENUCLICK.mp3', { channel: 'hands' });
      this.turnTo(page);
    } else if (this.pressed('PLAY') || input.isReleased('Enter')) this.play();
    else if (this.pressed('UNLOCKALL')) this.openPanel('unlock all');
    else if (this.pressed('LINGUA')) this.toggleLanguage();
    else if (this.pressed('NEW')) this.openPanel('new game');
    else if (this.pressed('PERCENTUALE')) this.openPanel('explanation');
    else if (this.pressed('CREDITI')) this.goToCredits();
    else if (this.pressed('BACKTITLE')) this.goToTitle();
    else if (this.pressed('QUIT')) this.game.end();
    else if (this.pressed('SUPPORTWWW')) {
      sound.play('0SOCIAL.mp3');
      this.game.device.link = SUPPORT_ADDRESS;
    }
  }

  private play(): void {
    // Enter comes here on a locked page too, where PLAY is hidden.
    if (this.isLocked(this.page)) return;
    // Keeps answerButtons from running while the picture darkens, so a second press cannot change
    // the choice.
    this.DOVESEI = 1;
    this.game.sound.play('0SCENA.mp3');
    if (this.selection === TRAINING) this.game.globals.PIOGGIATOWN = this.page;
    this.launch(this.selection);
  }

  private goToCredits(): void {
    this.DOVESEI = 1;
    this.START = 1;
    this.game.sound.playIfSilent('0CREDIT.mp3');
    this.launch(CREDITS);
  }

  private goToTitle(): void {
    // Keeps a repeated press from playing the sound and launching again during the fade.
    if (this.START === 1) return;
    this.START = 1;
    this.game.sound.play('0SOCIAL.mp3');
    this.launch(TITLE);
  }

  private launch(selection: number): void {
    this.SCENESEL = selection;
    this.leaveFor(this.sceneFor(selection));
  }

  /** The introduction comes before the first chapter, until its first saved place. */
  private sceneFor(selection: number): string {
    // The special numbers must be sorted out first, or 9 would become CHAPTER9. Of the chapters, 1
    // may give INTRO, while 4 gives CHAPTER4.
    if (selection === CREDITS) return 'CREDITI';
    if (selection === TITLE) return 'Titolo';
    if (selection === TRAINING) return 'TUTORIAL';
    const isBeginning = selection === 1 && !hasCheckpoint(this.game.store, 1, 25);
    return isBeginning ? 'INTRO' : `CHAPTER${selection}`;
  }

  private toggleLanguage(): void {
    const { globals, store, sound } = this.game;
    // Flips between 0 and 1, and relies on the value being one of them.
    globals.LINGUAATTIVA = 1 - globals.LINGUAATTIVA;
    if (globals.LINGUAATTIVA === 1) store.write('LINGUA', 'ITALIANO', 'ITALIANO');
    else {
      // Choosing Italian leaves the ENGLISH entry in place, so that entry alone does not tell the
      // latest choice. ITALIANO does, because it is deleted on the way to English.
      store.write('LINGUA', 'ENGLISH', 'ENGLISH');
      store.delete('LINGUA', 'ITALIANO');
    }
    sound.play('0LINGUA.mp3');
    this.showPage();
  }

  // Panels

  private openPanel(panel: Panel): void {
    this.panel = panel;
    this.DOVESEI = 1;
    this.game.sound.play('0SOCIAL.mp3');
    const { things } = this;
    const isExplanation = panel === 'explanation';
    // Depth 100 lies over everything on the page, whose things reach 6 at most; band, words and
    // answers go above it.
    things.SUBMENU.create({ layer: 'GUI', ...VIEW, z: 100, opacity: 179 });
    const band = isExplanation ? { y: 200, height: 260 } : { y: 300, height: 100 };
    things.BARRASUBMENU.create({ layer: 'GUI', x: 0, z: 101, ...band });
    if (isExplanation) {
      // The first line becomes the heading, drawn as a caption. The empty string put before the
      // other lines keeps its row free.
      const [heading, ...lines] = withNumber(this.read(WORDS.howTo), this.CALCOLOPERC).split('\n');
      const captions: Words[] = [{ text: heading, size: 30, weight: 700, colour: MINT }];
      things.HOWTOREACH.create({ x: 20, y: 226, z: 2400, text: ['', ...lines].join('\n'), captions });
      this.layAnswer('DELETEYES', WORDS.ok, 1080);
      return;
    }
    const question = panel === 'new game' ? WORDS.askNewGame : WORDS.askUnlockAll;
    const text = this.read(question);
    // From x 20, a width of 840 ends at 860, just short of DELETEYES at 880. A question that needs
    // more than one line starts 17 px higher.
    const isLong = wrapText(text, 840, 30).length > 1;
    things.NEWTEXT.create({ x: 20, y: isLong ? 322 : 339, z: 102, text });
    this.layAnswer('DELETEYES', WORDS.yes, 880);
    this.layAnswer('DELETENO', WORDS.no, 1080);
  }

  private layAnswer(name: 'DELETEYES' | 'DELETENO', word: Line, x: number): void {
    const captions = this.caption(word, 90, 35, 42);
    this.things[name].create({ layer: 'GUI', x, y: 300, z: 102, captions });
  }

  private answerPanel(): void {
    const says = (name: ThingName) => this.pressed(name);
    const { input } = this.game;
    const isEscape = input.isReleased('Escape');
    // Escape counts as no. Enter closes the explanation only; a question wants its button, since a
    // yes may wipe the saved game.
    const isRead = this.panel === 'explanation' && input.isReleased('Enter');
    if (says('DELETEYES') || isRead) {
      // The deed comes before closePanel, which forgets which panel it was and then redraws the
      // page with the new progress.
      if (this.panel === 'new game') this.startNewGame();
      if (this.panel === 'unlock all') this.unlockAll();
      this.closePanel();
    } else if (says('DELETENO') || isEscape) this.closePanel();
  }

  private closePanel(): void {
    this.panel = undefined;
    this.DOVESEI = 0;
    for (const name of PANEL) this.things[name].delete();
    this.game.sound.play('0MENUCLICK.mp3');
    this.showPage();
  }

  private startNewGame(): void {
    const { store, globals } = this.game;
    newGameWipe(store);
    // newGameWipe is given the store alone, so the flag in globals has to be reset here.
    globals.SBLOCCATUTTO = 0;
    // Counted after the wipe and before turnTo, which draws the captions that contain it.
    this.CALCOLOPERC = completionPercentage(store);
    this.turnTo(FIRST_CHAPTER_PAGE);
  }

  private unlockAll(): void {
    this.game.store.write('UNLOCKALL', 'ON', 'ON');
    // isLocked reads this global, not the store; closePanel then redraws the page unlocked.
    this.game.globals.SBLOCCATUTTO = 1;
  }
}
