import { putBack } from '../interface/item-bar.ts';
import { hasSaid, nextTurn, talk } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import type { SpokenLine } from './facts.ts';
import { faceWhoAnswers } from './stance.ts';

/** The next-line button comes this long after the first line. */
const PAUSE = 0.5;
/** So long after the last words, in seconds, a press may still be one too many. */
const READS_ON = 3;

interface Options {
  /** After the last line. */
  end?(): void;
  pause?: number;
}

/** He has just heard how this ends, has not moved since, and goes on pressing in his reading rhythm. */
const hasJustHeard = ({ lastHeard, roomClock, hushedUntil }: Play, lines: readonly SpokenLine[]): boolean =>
  lastHeard === lines.at(-1)?.[1] && roomClock.seconds < hushedUntil + READS_ON;

/**
 * Speaks the lines one after the other, each until the next action press. Tolvan stands still meanwhile; the last
 * line gives the buttons back. A single line just stands for its time. Whoever presses once too often hears only how
 * the talk has ended, not everything again.
 */
export function converse(
  play: Play,
  allLines: readonly SpokenLine[],
  { end, pause = PAUSE }: Options = {},
): void {
  const isOld = allLines.every(([, line]) => hasSaid(play, line));
  const lines = isOld && hasJustHeard(play, allLines) ? allLines.slice(-1) : allLines;
  putBack(play);
  faceWhoAnswers(play, lines);
  if (lines.length > 1) {
    // What he had begun to think is old after a new talk, but not after the same one again.
    if (!hasSaid(play, lines[0][1])) play.thoughts = play.thoughts.filter(({ times }) => times === 0);
    play.avatar.body.stop();
    play.timers.restart('dialogo');
  }
  play.conversation = { lines, line: -1, pause, end };
  goOnTalking(play);
}

/**
 * What remains to be said once everything has been said: each press brings one of the lines, and nobody is kept from
 * walking on. Whoever has just heard the last one hears it once more, in case that was a press too many.
 */
export function exchange(play: Play, lines: readonly SpokenLine[]): void {
  const [[, first]] = lines;
  const turn = hasJustHeard(play, lines) ? lines.length - 1 : nextTurn(play, first, lines.length);
  play.lastHeard = undefined;
  converse(play, [lines[turn]]);
  play.answerIsDue = turn < lines.length - 1;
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
  if (conversation.line > 0) play.lastHeard = line;
  conversation.end?.();
}
