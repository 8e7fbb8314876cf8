import { INTERFACE } from '../../content/interface.ts';
import { VIEW } from '../../engine/geometry.ts';
import type { Play } from '../play.ts';
import { restore } from '../rooms/snapshot.ts';
import { travel } from '../rooms/travel.ts';

const CARD = 26;
const FADE_STEP = 17;
const SECONDS = 2;

/** He stands at the door by which he came in again, with all that he had and knew there. */
function tryAgain(play: Play): void {
  const { STANZA, snapshot } = play;
  if (!STANZA || !snapshot) return;
  play.game.device.wantsFullScreen = true;
  play.things.GAMEOVER.delete();
  play.things.GAMEOVERTESTO.delete();
  restore(play, snapshot.values);
  play.ENERGYATOLVAN = 0;
  // The last hit may have left him half faded.
  play.avatar.opacity = 255;
  play.sound.stopAll();
  play.change = undefined;
  travel(play, STANZA, snapshot.x, { facing: snapshot.facing, isDark: true });
}

/** The card halts the room; then a press begins the room anew. */
export function gameOverRules(play: Play): void {
  if (play.gameOverAt === undefined || play.clock.seconds < play.gameOverAt) return;
  const { GAMEOVER, GAMEOVERTESTO } = play.things;
  if (!GAMEOVER.exists) {
    // An open menu is read to its end first.
    if (play.isHalted) return;
    play.isHalted = true;
    play.gameOverAt = play.clock.seconds;
    play.sound.stopAll();
    play.sound.play('0GAMEOVER.mp3');
    const words = { text: play.read(INTERFACE.gameOver), x: 640, y: 266, size: 96, weight: 700 as const };
    const captions = [{ ...words, align: 'center' as const }];
    GAMEOVER.create({ layer: 'GUI', ...VIEW, z: CARD, opacity: 0, captions });
  }
  for (const card of GAMEOVER) card.opacity = Math.min(255, card.opacity + FADE_STEP);
  if (play.clock.seconds < play.gameOverAt + SECONDS) return;
  if (!GAMEOVERTESTO.exists) {
    GAMEOVERTESTO.create({ x: 640, y: 549, z: CARD, text: play.read(INTERFACE.tryAgain) });
  } else if (play.game.input.pressAnywhere()) tryAgain(play);
}
