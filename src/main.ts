import type { Line } from './content/line.ts';
import type { RoomName } from './content/rooms.ts';
import { SHELL } from './content/shell.ts';
import sounds from './content/sounds.json' with { type: 'json' };
import { Game, type SceneClass } from './engine/game.ts';
import { Store } from './engine/store.ts';
import type { Play } from './framework/play.ts';
import { restoreChoices } from './framework/progress.ts';
import { enterRoom } from './framework/rooms/travel.ts';
import { listen } from './platform/controls.ts';
import { readPreferences } from './platform/device.ts';
import { browserDisk } from './platform/disk.ts';
import { Gallery } from './platform/gallery.ts';
import { loadLetters } from './platform/lettering.ts';
import { Notices } from './platform/notices.ts';
import { Runner } from './platform/run.ts';
import { Screen } from './platform/screen.ts';
import { Speaker } from './platform/speaker.ts';
import { SCENES } from './shell/scenes.ts';

/** Everything is kept for play without a connection, but only once the title stands. */
const KEEP_AFTER = 6000;

const address = new URLSearchParams(location.search);
const game = new Game({
  scenes: SCENES as Record<string, SceneClass>,
  sounds,
  store: new Store(browserDisk),
  seed: Date.now(),
});
restoreChoices(game, address.get('lang') ?? navigator.language);
readPreferences(game.device);
if (address.has('trailer')) game.globals.TRAILERMODE = 1;

const read = (line: Line): string => (game.globals.LINGUAATTIVA === 1 ? line.it : line.en);
const notices = new Notices(read);

/** For developers: puts Tolvan anywhere in the running chapter. */
function stand(play: Play, room: RoomName | undefined, x = 640): void {
  enterRoom(play, room ?? (play.STANZA as RoomName), x);
}

async function start(first: string): Promise<void> {
  const gallery = new Gallery();
  const page = document.getElementById('game') as HTMLElement;
  const [screen] = await Promise.all([Screen.open(page, gallery), loadLetters()]);
  const speaker = new Speaker();
  const runner = new Runner(game, screen, gallery, speaker, {
    loading: (share) =>
      share === undefined ? notices.hideLoading() : notices.showLoading(SHELL.loading, share),
    trouble: (retry) => notices.say(read(SHELL.loadingFailed), retry),
  });
  listen(game.input, screen, () => speaker.unlock());
  notices.watchOrientation(SHELL.turnPhone, (isUpright) => (runner.isHeld = isUpright));
  game.goTo(first);
  runner.start();

  if (import.meta.env.DEV) {
    runner.isHeld ||= address.has('hold');
    Object.assign(window, { runner, gallery, stand });
  } else setTimeout(() => navigator.serviceWorker?.register('./sw.js'), KEEP_AFTER);
}

const first = address.get('scene') ?? 'CARICAMENTO';
if (!game.sceneNames.includes(first)) {
  notices.say(`There is no scene "${first}". There are: ${game.sceneNames.join(', ')}.`);
} else {
  start(first).catch((error: unknown) => {
    console.error(error);
    notices.say(read(SHELL.noGraphics));
  });
}
