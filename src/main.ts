/*
 * Starts the game in the browser and ties its rules to screen, sound, input and storage. The store
 * is opened and the language settled first, since even the notices about failures are read in that
 * language. `start` then opens the screen, connects the runner and enters the first scene before
 * the runner begins. The query of the address can change scene, room and language on the way. An
 * error thrown in `start` ends up as words on the page.
 */
import type { Line } from './content/line.ts';
import type { RoomName } from './content/rooms.ts';
import { SHELL } from './content/shell.ts';
import sounds from './content/sounds.json' with { type: 'json' };
import { Game, type SceneClass } from './engine/game.ts';
import { Play } from './framework/play.ts';
import { restoreChoices } from './framework/progress.ts';
import { enterRoom } from './framework/rooms/travel.ts';
import { listen } from './platform/controls.ts';
import { fillScreen, keepOffline, leave, readPreferences } from './platform/device.ts';
import { openStore } from './platform/disk.ts';
import { Gallery } from './platform/gallery.ts';
import { loadLetters } from './platform/lettering.ts';
import { Notices } from './platform/notices.ts';
import { Runner } from './platform/run.ts';
import { Screen } from './platform/screen.ts';
import { Speaker } from './platform/speaker.ts';
import { SCENES } from './shell/scenes.ts';

/** Everything is kept for play without a connection, but only once nothing has been loaded for so long. */
const KEEP_AFTER = 10_000;
/** The second press of a double one on the way out begins nothing anew. */
const FAREWELL_AFTER = 500;

// The address may name a scene, a room in it and a language: ?scene=CHAPTER1&room=HALL&lang=it
const address = new URLSearchParams(location.search);
/**
 * A copy, so that adding the playground leaves `SCENES` itself as it was.
 */
const scenes: Record<string, SceneClass> = { ...SCENES };
if (import.meta.env.DEV) scenes.PLAYGROUND = (await import('./playground/playground.ts')).Playground;
const game = new Game({ scenes, sounds, store: await openStore(), seed: Date.now() });
restoreChoices(game, navigator.language);
// Comes after the restored choices, so the address has the last word. Any value but "it" gives
// English.
if (address.has('lang')) game.globals.LINGUAATTIVA = address.get('lang') === 'it' ? 1 : 0;
if (address.has('trailer')) game.globals.TRAILERMODE = 1;
readPreferences(game.device);
document.documentElement.lang = game.globals.LINGUAATTIVA === 1 ? 'it' : 'en';

/**
 * Looks up the language at each call, so later notices follow a change made during play.
 */
const read = (line: Line): string => (game.globals.LINGUAATTIVA === 1 ? line.it : line.en);
const notices = new Notices(read);

let keeping = 0;
/**
 * Each finished load starts the wait anew: with loads ending at 0 and 6 seconds, the worker is
 * registered at 16.
 */
function keepLater(): void {
  clearTimeout(keeping);
  if (import.meta.env.PROD) keeping = window.setTimeout(keepOffline, KEEP_AFTER);
}

/** Puts Tolvan anywhere in the running chapter. */
function stand(room = '', x = 640): void {
  const { scene } = game;
  if (!(scene instanceof Play)) throw new Error(`${game.sceneName} has no rooms.`);
  const names = Object.keys(scene.rooms);
  if (room && !names.includes(room)) {
    throw new Error(`${game.sceneName} has no room "${room}". It has: ${names.join(', ')}.`);
  }
  enterRoom(scene, (room || scene.STANZA) as RoomName, x);
  // Who asks for a room wants to see it, not the card over it.
  scene.SFUMACAPITELLO = 1;
}

async function start(scene: string): Promise<void> {
  const gallery = new Gallery();
  // Not awaited: the files come in while screen and letters get ready. A later `load` on the same
  // gallery takes up these downloads instead of asking twice.
  void gallery.fetchAhead(game.classOf(scene).areas);
  const page = document.getElementById('game') as HTMLElement;
  const canDraw = Screen.open(page, gallery).catch(() => {
    throw new Error(read(SHELL.noGraphics));
  });
  const [screen] = await Promise.all([canDraw, loadLetters()]);
  const speaker = new Speaker();
  const runner = new Runner(game, screen, gallery, speaker, {
    loading(share) {
      // Compared with undefined because a share of 0 still means loading; no share at all means
      // that it is over.
      if (share !== undefined) notices.showLoading(SHELL.loading, share);
      else {
        notices.hideLoading();
        keepLater();
      }
    },
    trouble: (retry) => notices.say(read(SHELL.loadingFailed), retry),
    ended() {
      leave();
      // The bare path drops the query, so playing again begins at the default scene, not at the
      // one the address named. This is seen only where the browser refuses to close the page.
      const playAgain = () => location.assign(location.pathname);
      setTimeout(() => notices.say(read(SHELL.farewell), playAgain), FAREWELL_AFTER);
    },
  });
  listen(game.input, screen, () => speaker.unlock());
  screen.watchCard((isLost) => runner.hold('lost picture', isLost));
  const waitForTurn = (isUpright: boolean) => runner.hold('upright phone', isUpright);
  // Reports the present position at once, so a phone already held upright puts the runner on hold
  // before the first scene is entered.
  notices.watchOrientation(SHELL.turnPhone, waitForTurn, fillScreen);

  game.goTo(scene);
  // Awaited because `stand` needs a scene that is already there.
  await runner.enterNext();
  const room = address.get('room');
  if (room) {
    // The first step lays the scene.
    game.step();
    stand(room);
  }
  if (import.meta.env.DEV) {
    if (address.has('hold')) runner.hold('tool');
    Object.assign(window, { runner, gallery, stand });
  }
  runner.start();
  void speaker.prepare();
}

try {
  await start(address.get('scene') ?? 'CARICAMENTO');
} catch (error) {
  // The console gets the whole error, the player just its message. With no next step given, the
  // notice stays.
  console.error(error);
  notices.say((error as Error).message);
}
