import type { Line } from '../../content/line.ts';
import { TUTORIAL } from '../../content/tutorial.ts';
import { VIEW } from '../../engine/geometry.ts';
import { DESKTOP } from '../../engine/input.ts';
import { closeBox } from '../../framework/interface/text-boxes.ts';
import type { Play } from '../../framework/play.ts';

interface Page {
  /** Number of the drawing. */
  picture: number;
  line: Line;
}

const pages = (first: number, lines: readonly Line[]): Page[] =>
  lines.map((line, i) => ({ picture: first + i, line }));

const TOUCH_PAGES = pages(0, [
  TUTORIAL.touchHold,
  TUTORIAL.touchMove,
  TUTORIAL.touchRun,
  TUTORIAL.touchJump,
  TUTORIAL.touchAct,
  TUTORIAL.touchSelect,
  TUTORIAL.touchJumpAttack,
]);
const KEY_PAGES = pages(8, [
  TUTORIAL.keyLeft,
  TUTORIAL.keyRight,
  TUTORIAL.keyRun,
  TUTORIAL.keyJump,
  TUTORIAL.keyAct,
  TUTORIAL.keySelect,
  TUTORIAL.keyJumpAttack,
]);

const pagesFor = (play: Play): readonly Page[] => (play.MODOINPUT === DESKTOP ? KEY_PAGES : TOUCH_PAGES);

const PANEL = ['TUTBASE', 'TUTTEXT', 'TUTDISEGNO', 'TUTBUTTON'] as const;
const DEPTH = 6;
/** Under the banner, in the half of the view in which the goal does not stand. */
const REMINDER = { y: 98, scale: 0.6 };
const IN_LEFT_HALF = 225;
const IN_RIGHT_HALF = 655;

export const isPanelOpen = (play: Play): boolean => play.things.TUTBASE.exists;

/** Opens the panel at its first page: how to touch, or which keys to press. */
export function openInstructions(play: Play): void {
  closeInstructions(play);
  closeBox(play);
  const { TUTBASE, TUTTEXT, TUTDISEGNO, TUTBUTTON } = play.things;
  const [first] = pagesFor(play);
  const layer = 'GUI';
  TUTBASE.create({ layer, x: 30, y: 130, width: 1220, height: 460, z: DEPTH, opacity: 200 });
  TUTTEXT.create({ x: 640, y: 152, z: DEPTH + 1, text: play.read(first.line) });
  TUTDISEGNO.create({ layer, x: 430, y: 200, z: DEPTH + 1, animation: first.picture });
  TUTBUTTON.create({ layer, x: 540, y: 490, z: DEPTH + 1 });
}

export function closeInstructions(play: Play): void {
  for (const name of PANEL) play.things[name].delete();
}

/** Shows the drawing of one page again, beside the goal; none, if the number is missing. */
export function remindOf(play: Play, page: number | undefined, goalX: number): void {
  if (isPanelOpen(play)) return;
  const { TUTDISEGNO } = play.things;
  if (page === undefined) TUTDISEGNO.delete();
  else if (!TUTDISEGNO.exists) {
    const x = goalX > VIEW.width / 2 ? IN_LEFT_HALF : IN_RIGHT_HALF;
    TUTDISEGNO.create({ layer: 'GUI', ...REMINDER, x, z: 1, animation: pagesFor(play)[page].picture });
  }
}

/** Turns the pages. Tells when the last one has been read. */
export function turnInstructions(play: Play): boolean {
  if (!play.pressed('TUTBUTTON')) return false;
  const shown = play.things.TUTDISEGNO.first?.animation ?? 0;
  const next = [...TOUCH_PAGES, ...KEY_PAGES].find(({ picture }) => picture === shown + 1);
  play.sound.play('0NO.mp3');
  if (!next) {
    closeInstructions(play);
    return true;
  }
  play.things.TUTDISEGNO.set({ animation: next.picture });
  play.things.TUTTEXT.set({ text: play.read(next.line) });
  return false;
}
