import type { ThingName } from '../../content/things.ts';
import { type Box, clamp, overlap, VIEW } from '../../engine/geometry.ts';
import { widthOf } from '../../engine/letters.ts';
import { cornerOf } from '../../engine/stage.ts';
import { LEFT, type Play } from '../play.ts';
import { isPerson } from '../story/hands.ts';
import { wants } from '../story/reach.ts';

const LETTERS = 28;
const HEIGHT = 44;
/** The small point under a plate, which shows what is meant. */
const POINT = { width: 26, height: 14 };
/** Between the bars of the screen. */
const FREE = { left: 10, right: VIEW.width - 10, top: 108, bottom: 612 };
/** Where the prompt of an item stands while nothing is in reach. */
const PROMPT = { x: VIEW.width / 2, y: 226 };
/** The part of Tolvan's picture that no plate covers. */
const FACE = { x: 40, y: 20, width: 120, height: 110 };
/** Where his face goes when he bends: px ahead and down. */
const BENT = { ahead: 42, down: 92 };
/** Things wider than this are scenery: their plate stands at the place that counts. */
const WIDE = 500;

interface Plate {
  plate: 'BARRAAUTO' | 'BARRAOGGSEL';
  words: 'TESTOAUTO' | 'TESTOOGGSEL';
}
const NAME: Plate = { plate: 'BARRAAUTO', words: 'TESTOAUTO' };
const USE: Plate = { plate: 'BARRAOGGSEL', words: 'TESTOOGGSEL' };

const hide = (play: Play, ...names: ThingName[]): void => {
  for (const name of names) play.things[name].set({ visible: false });
};

const widthFor = (text: string): number => widthOf(text, LETTERS, 600) + 40;

function show(play: Play, { plate, words }: Plate, text: string, x: number, y: number): void {
  play.things[plate].set({ x, y, width: widthFor(text), visible: true });
  play.things[words].set({ x: x + 20, y: y + 12, text, visible: true });
}

/** What the name means, on the screen. */
function boxOfNamed(play: Play): Box | undefined {
  const { named } = play;
  if (!named) return undefined;
  const { x, width, ...box } = named.thing.hitBox;
  const y = named.top ?? box.y;
  const height = box.y + box.height - y;
  const [left, top] = cornerOf(play.cameras[named.thing.layer]);
  if (!named.at) return { x: x - left, y: y - top, width, height };
  // A part of some scenery has no picture of its own.
  const [middle, foot] = named.at;
  if (width > WIDE) return { x: middle - left, y: foot - FACE.height - top, width: 0, height: 0 };
  return { x: middle - left, y: y - top, width: 0, height };
}

function faceOnScreen({ avatar, cameras: { base }, pose, DIREZIONE, INCOGNITO }: Play): Box {
  const [left, top] = cornerOf(base);
  const x = avatar.x - left + FACE.x;
  const y = avatar.y - top + FACE.y + avatar.height * (1 - avatar.scale);
  // In disguise he reaches out instead.
  if (pose !== 'bends' || INCOGNITO === 1) return { ...FACE, x, y };
  return { ...FACE, x: x + (DIREZIONE === LEFT ? -BENT.ahead : BENT.ahead), y: y + BENT.down };
}

interface Place {
  x: number;
  y: number;
  /** It hangs under the thing, and its point shows up. */
  isBelow?: boolean;
}

/** Above the thing, or under what hangs high; between the bars and the open text box, and never over his face. */
function placeFor(play: Play, width: number, thing: Box): Place {
  const box = play.things.BARRATESTO.first;
  const highest = box?.visible ? box.y + box.height + 8 : FREE.top;
  const height = HEIGHT + POINT.height;
  const x = clamp(thing.x + (thing.width - width) / 2, FREE.left, FREE.right - width);
  const face = faceOnScreen(play);
  const isFree = (y: number) =>
    y >= highest && y + height <= FREE.bottom && !overlap({ x, y, width, height }, face);
  const above = thing.y - height;
  if (isFree(above)) return { x, y: above };
  const foot = Math.max(thing.y + thing.height, highest);
  if (above < highest && foot < face.y && isFree(foot)) return { x, y: foot + POINT.height, isBelow: true };
  const overHead = face.y - height;
  const y = [clamp(above, highest, FREE.bottom - height), overHead].find(isFree) ?? face.y + face.height;
  return { x, y };
}

function pointAt(play: Play, x: number, { y, isBelow }: Place, { plate }: Plate): void {
  play.things.PUNTAAUTO.set({
    x: x - POINT.width / 2,
    y: isBelow ? y - POINT.height + 2 : y + HEIGHT - 2,
    angle: isBelow ? 180 : 0,
    animation: plate === USE.plate ? 1 : 0,
    visible: true,
  });
}

/** The name of what is in reach stands at it. With an item in his hand it says what a press would do. */
export function namePlateRules(play: Play): void {
  hide(play, NAME.plate, NAME.words, USE.plate, USE.words, 'BARRAAUTOCOV', 'PUNTAAUTO');
  const inHand = play.itemInUse;
  const item = inHand && play.itemFacts[inHand];
  // In a fight only what lies there to be taken has a name, and not while a press would strike.
  const isFighting = play.FIGHTMODE === 1 && (!play.named?.first || !!item?.weapon);
  if (isFighting || play.change) return;
  const prompt = item?.prompt && play.read(item.prompt);
  const isShown = play.SFUMACAPITELLO === 1 && play.isFree && !item?.isWholePrompt;
  const thing = isShown ? boxOfNamed(play) : undefined;
  const isInView = !!thing && thing.x + thing.width > FREE.left && thing.x < FREE.right;
  if (isInView && play.named) {
    const isForSale = wants(play.named, inHand) && !isPerson(play.named.thing);
    const standsAlone = !!item?.isForGoods && !isForSale;
    const text = [prompt, !standsAlone && play.read(play.named.name)].filter(Boolean).join(' ');
    const plate = prompt ? USE : NAME;
    const width = widthFor(text);
    const at = placeFor(play, width, thing);
    show(play, plate, text, at.x, at.y);
    pointAt(play, clamp(thing.x + thing.width / 2, at.x + 24, at.x + width - 24), at, plate);
  } else if (prompt) {
    // It still needs a thing.
    const text = item?.isWholePrompt ? prompt : `${prompt} …`;
    const width = widthFor(text);
    show(play, USE, text, PROMPT.x - width / 2, PROMPT.y);
    const isForHimself = !!item?.useOnSelf && !item.weapon;
    play.things.BARRAAUTOCOV.set({ x: PROMPT.x + width / 2 + 6, y: PROMPT.y, visible: isForHimself });
  }
}
