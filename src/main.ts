import type { RoomName } from './content/rooms.ts';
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
import { Runner } from './platform/run.ts';
import { Screen } from './platform/screen.ts';
import { Speaker } from './platform/speaker.ts';
import { SCENES } from './shell/scenes.ts';

const page = document.getElementById('game') as HTMLElement;
const notice = document.getElementById('notice') as HTMLElement;

/** Says in plain words what has gone wrong. With a way out, the next press takes it. */
function say(words: string, next?: () => void): void {
  notice.textContent = words;
  notice.hidden = false;
  if (!next) return;
  const retry = () => {
    notice.hidden = true;
    next();
  };
  window.addEventListener('pointerup', retry, { once: true });
}

/** For developers: puts Tolvan anywhere in the running chapter. */
function stand(play: Play, room: RoomName | undefined, x = 640): void {
  enterRoom(play, room ?? (play.STANZA as RoomName), x);
}

async function start(): Promise<void> {
  const address = new URLSearchParams(location.search);
  const game = new Game({
    scenes: SCENES as Record<string, SceneClass>,
    sounds,
    store: new Store(browserDisk),
    seed: Date.now(),
  });
  restoreChoices(game, address.get('lang') ?? navigator.language);
  readPreferences(game.device);

  const first = address.get('scene') ?? 'CARICAMENTO';
  if (!game.sceneNames.includes(first)) {
    say(`There is no scene "${first}". There are: ${game.sceneNames.join(', ')}.`);
    return;
  }

  const gallery = new Gallery();
  const [screen] = await Promise.all([Screen.open(page, gallery), loadLetters()]);
  const speaker = new Speaker();
  const trouble = 'Something did not arrive. Check the connection and press to try again.';
  const runner = new Runner(game, screen, gallery, speaker, (retry) => say(trouble, retry));
  listen(game.input, screen, () => speaker.unlock());
  game.goTo(first);
  runner.start();
  if (import.meta.env.DEV) {
    runner.isHeld = address.has('hold');
    Object.assign(window, { runner, gallery, stand });
  }
}

start().catch((error: unknown) => {
  console.error(error);
  say('This browser cannot draw the game: it needs WebGL.');
});
