import { INTERFACE } from '../../content/interface.ts';
import { widthOf } from '../../engine/letters.ts';
import type { Play } from '../play.ts';
import { hasCheckpoint } from '../progress.ts';

/** The training has a button of its own. */
export const RESTARTS = ['RETRY', 'RETRYTUT'] as const;

const LETTERS = 28;
const LEADING = 32;
/** The question lies under its button, over every page of the menu. */
const QUESTION = { layer: 'GUI', y: 104, height: 90, z: 25 } as const;
const RIGHT_EDGE = 1270;
const FADE = 5;
/** More than full: the question stays for 5 s before it begins to fade. */
const OPACITY = 255 + FADE * 300;
/** So it looks once there was time to see it: the second tap of a double one does not answer it. */
const SEEN = OPACITY - FADE * 24;

/** There is a saved place to which he can come back. */
export const hasSaved = ({ checkpoints, game, NUMCAPITOLO }: Play): boolean =>
  checkpoints.some(({ progress }) => hasCheckpoint(game.store, NUMCAPITOLO, progress));

function ask(play: Play): void {
  const text = play.read(hasSaved(play) ? INTERFACE.askBackToSaved : INTERFACE.askFromStart);
  const width = 40 + Math.max(...text.split('\n').map((line) => widthOf(line, LETTERS, 600)));
  const words = {
    text,
    x: width / 2,
    y: 18,
    size: LETTERS,
    weight: 600,
    align: 'center',
    leading: LEADING,
  } as const;
  play.things.BARRARETRY.create({
    ...QUESTION,
    x: RIGHT_EDGE - width,
    width,
    opacity: OPACITY,
    captions: [words],
  });
  play.sound.play('0SOCIAL.mp3', { channel: 'buttons' });
}

/** A first press on the restart button tells what it will do, a second one does it. */
export function restartRules(play: Play): void {
  const { BARRARETRY } = play.things;
  for (const question of BARRARETRY) {
    question.opacity -= FADE;
    if (question.opacity <= 0) BARRARETRY.delete();
  }
  if (!RESTARTS.some((button) => play.pressed(button))) return;
  const question = BARRARETRY.first;
  if (!question) ask(play);
  else if (question.opacity <= SEEN) play.goByPress(play.game.sceneName);
}
