import type { ThingName } from '../../content/things.ts';
import { hideButtons, restoreButtons, showNextLineButton } from '../interface/buttons.ts';
import { putBack } from '../interface/item-bar.ts';
import { talk } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import type { SpokenLine } from './facts.ts';
import { placeBeside, stepBack } from './stance.ts';

/** The next-line button comes this long after the first line. */
const PAUSE = 0.5;

interface Options {
  /** After the last line. */
  end?(): void;
  pause?: number;
  /** He steps back from this person, so that both are seen. */
  beside?: ThingName;
}

/**
 * Speaks the lines one after the other, each until the next action press. Tolvan stands still meanwhile; the last
 * line gives the buttons back. A single line just stands for its time.
 */
export function converse(
  play: Play,
  lines: readonly SpokenLine[],
  { end, pause = PAUSE, beside }: Options = {},
): void {
  putBack(play);
  if (lines.length > 1) {
    hideButtons(play);
    play.avatar.body?.stop();
    play.timers.restart('dialogo');
  }
  const partner = beside && play.things[beside].first;
  play.conversation = { lines, line: -1, pause, end };
  if (partner) play.conversation.stance = { partner, place: placeBeside(play, partner) };
  goOnTalking(play);
}

/** Says the next line. */
export function goOnTalking(play: Play): void {
  const { conversation } = play;
  if (!conversation) return;
  const isLast = ++conversation.line === conversation.lines.length - 1;
  const [speaker, line, happens] = conversation.lines[conversation.line];
  talk(play, speaker, line, { staysUntilPress: !isLast });
  happens?.();
  if (!isLast || play.conversation !== conversation) return;
  play.conversation = undefined;
  if (conversation.lines.length > 1) restoreButtons(play);
  conversation.end?.();
}

/** Takes him to his place, and brings the next-line button after the pause. */
export function conversationRules(play: Play): void {
  const { conversation } = play;
  if (conversation?.stance) stepBack(play, conversation.stance);
  if (!conversation || play.things.PULSANTEAZIONE.exists) return;
  if (play.timers.read('dialogo') >= conversation.pause) showNextLineButton(play);
}
