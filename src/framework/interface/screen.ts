import { CHAPTER_TITLES, INTERFACE } from '../../content/interface.ts';
import type { ThingName } from '../../content/things.ts';
import { approach, VIEW } from '../../engine/geometry.ts';
import { widthOf } from '../../engine/letters.ts';
import type { Setting } from '../../engine/thing.ts';
import { NO_ENERGY, type Play } from '../play.ts';
import { isBoxOpen } from './text-boxes.ts';

const BARS = 3;
const COVER = 20;
/** Opacity of the plates: the room shines through. */
const GLASS = 200;
/** Between the arrows and his energy, where the sign hides no foe. */
const FIGHT = { x: 358, y: 655 };
/** Opacity that the start cover loses each step. */
const COVER_STEP = 1;
const COVER_STEP_QUICK = 5;
const CARD_SECONDS = 10;
const CARD_SECONDS_AT_LEAST = 5;
const CARD_SECONDS_QUICK = 2.5;
/** So fast the energy bar, which has swollen as he got help, comes back to its size. */
const SHRINKS = 0.012;
/** What is said about saving, with which look of the plate, and how long. */
const SAVED = { line: INTERFACE.saved, look: 0, seconds: 2.5 };
const NOT_SAVED = { line: INTERFACE.notSaved, look: 1, seconds: 8 };

/** Everything that every playable scene shows from its first step. */
const SCREEN: [ThingName, Setting][] = [
  ['BARRAITEMS', { x: 0, y: 0, z: BARS }],
  ['BARRACOMANDI', { x: 0, y: 620, z: BARS }],
  ['OPZIONI', { x: 1160, y: 0, z: 4 }],
  ['RETRY', { x: 1020, y: 0, z: 4 }],
  ['ENERGYA', { x: 540, y: 620, z: 4, visible: false }],
  ['BARRAAUTO', { z: 1, opacity: GLASS, visible: false }],
  ['BARRAAUTOCOV', { z: 1, visible: false }],
  ['TESTOAUTO', { z: 1, visible: false }],
  ['BARRAOGGSEL', { z: 1, opacity: GLASS, animation: 1, visible: false }],
  ['TESTOOGGSEL', { z: 1, visible: false }],
  ['PUNTAAUTO', { z: 1, opacity: GLASS, visible: false }],
  ['BARRATXTSAVE', { x: 10, y: 550, height: 44, z: 1, opacity: GLASS, visible: false }],
  ['TXTSAVE', { x: 50, y: 562, z: 1, visible: false }],
  ['BARRATESTO', { z: 2, visible: false }],
  ['DIALOGODARVELO', { x: 0, y: 120, z: 2, visible: false }],
  ['TESTO', { z: 2, visible: false }],
];

/** Words in a plate that begins with a sign. */
const signWidth = (text: string): number => widthOf(text, 28, 600) + 60;

/** Who begins anew has read it all, and in the training he can already walk. */
const isQuick = (play: Play): boolean => play.game.isRestart || play.isTraining;

export function startScreen(play: Play): void {
  for (const [name, setting] of SCREEN) play.things[name].create({ layer: 'GUI', ...setting });
  play.things.CAPITOLO1.create({ layer: 'GUI', ...VIEW, z: COVER });
}

/** Number and title of the chapter, in the player's language. */
export function showTitleCard(play: Play): void {
  const { number, title } = CHAPTER_TITLES[play.NUMCAPITOLO];
  play.things.CAPITELLO.create({ layer: 'GUI', x: 0, y: 420, z: 0, opacity: 200 });
  play.things.BBCAPITELLOC.create({ x: 400, y: 450, z: 1, text: play.read(number) });
  play.things.BBCAPITELLOT.create({ x: 400, y: 520, z: 1, text: play.read(title) });
  play.timers.restart('capitello');
  play.SFUMACAPITELLO = 0;
}

function fadeTitleCard(play: Play): void {
  const seconds = play.timers.read('capitello');
  // Whoever walks or looks around has read it, and wants to see the room.
  const isBusy = play.avatar.body.isMoving || isBoxOpen(play);
  const atLeast = isQuick(play) ? CARD_SECONDS_QUICK : CARD_SECONDS_AT_LEAST;
  const hasSetOff = isBusy && seconds >= atLeast;
  if (seconds < CARD_SECONDS && !hasSetOff && play.SFUMACAPITELLO === 0) return;
  play.SFUMACAPITELLO = 1;
  fadeAway(play, 'CAPITELLO', 10);
  fadeAway(play, 'BBCAPITELLOC', 10);
  fadeAway(play, 'BBCAPITELLOT', 10);
}

function fadeAway(play: Play, name: ThingName, step: number): void {
  for (const thing of play.things[name]) {
    thing.opacity = Math.max(0, thing.opacity - step);
    if (thing.opacity === 0) play.things[name].delete(thing);
  }
}

function liftCover(play: Play): void {
  const { CAPITOLO1 } = play.things;
  if (!CAPITOLO1.exists) return;
  fadeAway(play, 'CAPITOLO1', isQuick(play) ? COVER_STEP_QUICK : COVER_STEP);
}

function showEnergy(play: Play): void {
  const { ENERGYA } = play.things;
  if (play.hasControl) ENERGYA.set({ visible: true });
  ENERGYA.set({ animation: Math.min(play.ENERGYATOLVAN, NO_ENERGY) });
  for (const bar of ENERGYA) bar.scale = approach(bar.scale, 1, SHRINKS);
}

/**
 * A save is announced once it is safe; that nothing is kept any more, only once. Notices wait while a change of
 * rooms darkens the screen, or the menu covers it; their time starts after it.
 */
function showSaveNotice(play: Play): void {
  const { TXTSAVE, BARRATXTSAVE } = play.things;
  const { store } = play.game;
  const isNews = store.refused ? !store.isRefusalTold : play.SAVEMODE === 1 && store.isSafe;
  const { line, look, seconds } = store.refused ? NOT_SAVED : SAVED;
  const text = play.read(line);
  const isShown = TXTSAVE.some((words) => words.visible && words.text === text);
  if (isNews && !play.change && !isShown) {
    TXTSAVE.set({ text, visible: true });
    BARRATXTSAVE.set({ width: signWidth(text), animation: look, visible: true });
    play.timers.restart('save');
  }
  if (!TXTSAVE.first?.visible || play.timers.read('save') < seconds) return;
  play.SAVEMODE = 0;
  store.isRefusalTold ||= store.refused;
  TXTSAVE.set({ visible: false });
  BARRATXTSAVE.set({ visible: false });
}

function showFightBanner(play: Play): void {
  const { BARRAFIGHTMODE, TESTOFIGHTMODE } = play.things;
  const isShown = play.FIGHTMODE === 1 && !play.change;
  if (!isShown) {
    BARRAFIGHTMODE.delete();
    TESTOFIGHTMODE.delete();
  } else if (!BARRAFIGHTMODE.exists) {
    const text = play.read(INTERFACE.fight);
    BARRAFIGHTMODE.create({
      layer: 'GUI',
      ...FIGHT,
      width: signWidth(text),
      height: 44,
      z: 4,
      opacity: GLASS,
    });
    TESTOFIGHTMODE.create({ x: FIGHT.x + 40, y: FIGHT.y + 12, z: 5, text });
  }
}

export function screenRules(play: Play): void {
  liftCover(play);
  fadeTitleCard(play);
  showEnergy(play);
  showSaveNotice(play);
  showFightBanner(play);
}
