import type { Line } from '../../content/line.ts';
import { PORTRAITS, type Portrait, type Speaker } from '../../content/speakers.ts';
import { wrapText } from '../../engine/letters.ts';
import type { Play } from '../play.ts';
import type { Clothes } from '../player/pose-table.ts';
import { clothesOf } from '../player/poses.ts';

const LETTERS = 28;
const LEADING = 30;
/**
 * Tolvan's comment: a bar that slides down from under the item bar. What he speaks of often hangs behind it, so it
 * can be seen through.
 */
const COMMENT = { x: 0, y: 100, width: 1280, height: 50, wrap: 1250, slide: 40, opacity: 165 };
const SLIDE_STEPS = 20;
/** A spoken line beside the portrait; three lines fit. */
const TALK = { x: 100, y: 120, width: 1150, height: 100, wrap: 1100, lines: 3 };
const TOLVAN: Record<Clothes, Portrait> = {
  plain: 'tolvan',
  coat: 'tolvanInCoat',
  clown: 'tolvanAsClown',
  trunks: 'tolvanInTrunks',
  winter: 'tolvan',
};
const WORRIED: Record<Clothes, Portrait> = {
  plain: 'tolvanWorried',
  coat: 'tolvanWorriedInCoat',
  clown: 'tolvanWorriedAsClown',
  trunks: 'tolvanWorriedInTrunks',
  winter: 'tolvanWorried',
};
/** A box closes after 2 s and a little for each letter. */
const SECONDS = 2;
const SECONDS_A_LETTER = 0.05;
/** No thought takes away a line sooner: even "..." is seen, and the laugh with it heard. */
const SEEN = 1.6;

/** Seconds after a blow or a shot in which he thinks of nothing else. */
const RESTS = 1.1;

/** Seconds after a spoken line in which a press means that it has been read, and nothing else. */
const HUSH = 0.5;
const THOUGHT_HUSH = 1;

export const secondsToRead = (play: Play, line: Line): number => SECONDS_A_LETTER * play.read(line).length;

/** Somebody's words are on screen. */
export const isBoxOpen = (play: Play): boolean => play.VARCOMMENTO === 1 || play.VARDIALOGO === 1;

/** Whoever speaks now takes away nothing that is still being read. */
export const isRead = (play: Play): boolean =>
  !isBoxOpen(play) || !play.line || play.timers.read('dialoghi') >= secondsToRead(play, play.line);

/** Writes a line, in place of any other, and tells how many lines of the box it fills. */
function write(play: Play, line: Line, wrap: number): number {
  const text = play.read(line);
  const lettering = { size: LETTERS, weight: 500 as const, leading: LEADING, wrap };
  play.things.TESTO.set({ text, lettering, visible: true });
  play.said.add(line);
  play.line = line;
  play.boxCloses = SECONDS + SECONDS_A_LETTER * text.length;
  play.timers.restart('dialoghi');
  return wrapText(text, wrap, LETTERS).length;
}

/** Shows what Tolvan answers to a press. It takes the place of any other line. */
export function say(play: Play, line: Line): void {
  const { x, width, opacity } = COMMENT;
  const height = COMMENT.height + LEADING * (write(play, line, COMMENT.wrap) - 1);
  const y = COMMENT.y - COMMENT.slide;
  play.things.BARRATESTO.set({ x, y, width, height, opacity, visible: true });
  play.things.TESTO.set({ x: 20, y: y + 16 });
  play.things.DIALOGODARVELO.set({ visible: false });
  play.VARCOMMENTO = 1;
  play.VARDIALOGO = 0;
}

/** This person's line is on screen: his mouth moves. */
export const isSpeaking = (play: Play, speaker: Speaker): boolean =>
  play.things.DIALOGODARVELO.some(({ visible, animation }) => visible && animation === PORTRAITS[speaker]);

/** He has thought this line, or somebody has spoken it, since the chapter was entered. */
export const hasSaid = (play: Play, line: Line): boolean => play.said.has(line);

/** He thinks of it by himself: at once, or as soon as the line on screen has been read, even in another room. */
export function think(play: Play, line: Line, { isWarning = false } = {}): void {
  if (play.thoughts.some((thought) => thought.line === line)) return;
  play.thoughts.push({ line, from: 0, times: 0, isWarning });
}

/** A hint that nobody needs twice. */
export function thinkOnce(play: Play, line: Line): void {
  if (!hasSaid(play, line)) think(play, line);
}

/** It is no longer true, or no longer of use: he does not think of it again. */
export function forget(play: Play, line: Line): void {
  play.thoughts = play.thoughts.filter((thought) => thought.line !== line);
}

/** Somebody speaks, with the portrait. */
export function talk(play: Play, speaker: Speaker, line: Line, { staysUntilPress = false } = {}): void {
  const lines = write(play, line, TALK.wrap);
  const { x, y, width } = TALK;
  const height = TALK.height + LEADING * Math.max(0, lines - TALK.lines);
  play.things.BARRATESTO.set({ x, y, width, height, opacity: 255, visible: true });
  // The words stand in the middle of the box, beside the face.
  play.things.TESTO.set({ x: x + 30, y: y + (height - lines * LEADING) / 2 + 3 });
  // Nobody smiles with his hands up.
  const isWorried = line.isGrave || play.pose === 'handsUp' || play.pose === 'surrenders';
  const portrait = speaker === 'tolvan' ? (isWorried ? WORRIED : TOLVAN)[clothesOf(play)] : speaker;
  play.things.DIALOGODARVELO.set({ animation: PORTRAITS[portrait], visible: true });
  play.VARDIALOGO = 1;
  play.VARCOMMENTO = 0;
  play.answerIsDue = false;
  if (speaker !== 'tolvan') play.speaker = speaker;
  play.hushedUntil = play.roomClock.seconds + HUSH;
  if (staysUntilPress) play.boxCloses = Number.POSITIVE_INFINITY;
}

/** A line that takes turns with others, and what happens when it is its turn. */
export type Turn<P> = Line | readonly [line: Line, happens: (play: P) => unknown];

/** Which of so many lines comes next, from 0. They are known by the first of them. */
export function nextTurn(play: Play, first: Line, lines: number): number {
  const count = play.turns.get(first) ?? 0;
  play.turns.set(first, count + 1);
  return count % lines;
}

/**
 * Gives the lines one after the other, from press to press, and then from the start:
 * `say(play, inTurn(play, LINES.looksHeavy, [LINES.takenAnyway, takeBox]))`
 */
export function inTurn<P extends Play>(play: P, ...lines: readonly Turn<P>[]): Line {
  const turns = lines.map((turn) => ('en' in turn ? ([turn] as const) : turn));
  const [[first]] = turns;
  const [line, happens] = turns[nextTurn(play, first, turns.length)];
  happens?.(play);
  return line;
}

/** Closes whatever box is open. */
export function closeBox(play: Play): void {
  for (const name of ['TESTO', 'BARRATESTO', 'DIALOGODARVELO'] as const) {
    play.things[name].set({ visible: false });
  }
  play.VARCOMMENTO = 0;
  play.VARDIALOGO = 0;
}

function slideCommentBox(play: Play): void {
  const { TESTO, BARRATESTO } = play.things;
  const bar = BARRATESTO.first;
  if (play.VARCOMMENTO !== 1 || !bar || bar.y >= COMMENT.y) return;
  const step = COMMENT.slide / SLIDE_STEPS;
  bar.y += step;
  for (const text of TESTO) text.y += step;
}

/** Nothing wants the item. */
export const writeWrongItemLine = (play: Play): void => say(play, play.game.random.pick(play.refusals));

const WORDS = [
  'PUNTAAUTO',
  'TESTO',
  'BARRATESTO',
  'DIALOGODARVELO',
  'TESTOAUTO',
  'BARRAAUTO',
  'TESTOOGGSEL',
  'BARRAOGGSEL',
  'TESTOFIGHTMODE',
  'BARRAFIGHTMODE',
] as const;

/** Keeps all words off the screen while a trailer is recorded. */
export function trailerRules(play: Play): void {
  if (play.game.globals.TRAILERMODE !== 1) return;
  for (const name of WORDS) play.things[name].set({ visible: false });
}

/**
 * He strikes or shoots, and has no time for words. What he was thinking comes again once he has rested his arms, if it
 * has not been read; what he has answered does not.
 */
export function interruptThoughts(play: Play): void {
  for (const thought of play.thoughts) thought.from = play.roomClock.seconds + RESTS;
  closeBox(play);
}

export function textBoxRules(play: Play): void {
  slideCommentBox(play);
  const shown = isBoxOpen(play) ? play.line : undefined;
  if (shown && play.timers.read('dialoghi') >= play.boxCloses) {
    // Whoever wanted to end the talk just now does not begin it anew.
    if (play.canEndTalk) play.hushedUntil = play.roomClock.seconds + HUSH;
    closeBox(play);
  }
  if (play.thoughts.length) thoughtRules(play, shown);
}

/** Each thought comes as soon as nobody speaks, and once more if it was taken away before it could be read. */
function thoughtRules(play: Play, shown?: Line): void {
  const isFight = play.FIGHTMODE === 1;
  for (const thought of play.thoughts) {
    const isNew = thought.isOfFight === undefined && play.isFree;
    if (isNew || thought.isWarning || thought.line === shown) thought.isOfFight ||= isFight;
  }
  play.thoughts = play.thoughts.filter(({ line, isOfFight, times }) => {
    const isOver = line === shown ? isRead(play) : times === 2;
    return !isOver && (isFight || !isOfFight);
  });
  // What he has just noticed comes first.
  const next = play.thoughts.findLast(({ isOfFight }) => isOfFight === isFight);
  const isSeen = !isBoxOpen(play) || play.timers.read('dialoghi') >= SEEN;
  if (!next || !isSeen || !isRead(play) || !play.isFree || play.roomClock.seconds < next.from) return;
  next.times++;
  say(play, next.line);
  // Whoever still presses on after a talk reads this first.
  if (play.stance) play.hushedUntil = play.roomClock.seconds + THOUGHT_HUSH;
}
