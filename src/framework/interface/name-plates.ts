import type { ThingName } from '../../content/things.ts';
import { type Box, clamp, overlap, VIEW } from '../../engine/geometry.ts';
import { widthOf } from '../../engine/letters.ts';
import type { Play } from '../play.ts';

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

/** Where what is in reach has its top, on the screen. */
function topOfNamed(play: Play): [x: number, y: number] | undefined {
  const { named } = play;
  if (!named) return undefined;
  const { x, y, width } = named.thing.hitBox;
  const top = width < WIDE || !named.at ? y : named.at[1] - FACE.height;
  const camera = play.cameras[named.thing.layer];
  return [(named.at?.[0] ?? x + width / 2) - camera.x + VIEW.width / 2, top - camera.y + VIEW.height / 2];
}

function faceOnScreen({ avatar, cameras: { base } }: Play): Box {
  const x = avatar.x - base.x + VIEW.width / 2 + FACE.x;
  const y = avatar.y - base.y + VIEW.height / 2 + FACE.y + avatar.height * (1 - avatar.scale);
  return { ...FACE, x, y };
}

/** Above the thing, between the bars and the open text box, and never over his face. */
function placeFor(play: Play, width: number, [x, top]: [number, number]): [x: number, y: number] {
  const box = play.things.BARRATESTO.first;
  const highest = box?.visible ? box.y + box.height + 8 : FREE.top;
  const height = HEIGHT + POINT.height;
  const left = clamp(x - width / 2, FREE.left, FREE.right - width);
  const y = clamp(top - height, highest, FREE.bottom - height);
  const face = faceOnScreen(play);
  if (!overlap({ x: left, y, width, height }, face)) return [left, y];
  const above = face.y - height;
  return [left, above < highest ? face.y + face.height : above];
}

function pointAt(play: Play, x: number, y: number, { plate }: Plate): void {
  const setting = { x: x - POINT.width / 2, y: y + HEIGHT - 2, visible: true };
  play.things.PUNTAAUTO.set({ ...setting, animation: plate === USE.plate ? 1 : 0 });
}

/** The name of what is in reach stands at it. With an item in his hand it says what a press would do. */
export function namePlateRules(play: Play): void {
  hide(play, NAME.plate, NAME.words, USE.plate, USE.words, 'BARRAAUTOCOV', 'PUNTAAUTO');
  if (play.FIGHTMODE === 1 || play.change) return;
  const item = play.selected && play.itemFacts[play.selected];
  const prompt = item?.prompt && play.read(item.prompt);
  const place = play.SFUMACAPITELLO === 1 && play.isFree ? topOfNamed(play) : undefined;
  if (place && play.named) {
    const text = [prompt, play.read(play.named.name)].filter(Boolean).join(' ');
    const plate = prompt ? USE : NAME;
    const width = widthFor(text);
    const [x, y] = placeFor(play, width, place);
    show(play, plate, text, x, y);
    pointAt(play, clamp(place[0], x + 24, x + width - 24), y, plate);
  } else if (prompt) {
    const width = widthFor(prompt);
    show(play, USE, prompt, PROMPT.x - width / 2, PROMPT.y);
    const isForHimself = !!item?.useOnSelf && !item.weapon;
    play.things.BARRAAUTOCOV.set({ x: PROMPT.x + width / 2 + 6, y: PROMPT.y, visible: isForHimself });
  }
}
