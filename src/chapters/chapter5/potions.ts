// Flasks, burner and mixer. A flask is either in the item bar or on a holder, and nothing is ever lost.
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { forget, say, think } from '../../framework/interface/text-boxes.ts';
import { at, type Hotspot, type Placement } from '../../framework/story/facts.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter5, Flask, Side } from './memory.ts';

/** Each item of the bar, and the flask that stands for it in the room. */
const FLASKS: Record<Flask, ThingName> = {
  ITEMPOZROSSA: 'POZIONEROSSA',
  ITEMPOZGIALLA: 'POZIONEGIALLA',
  ITEMPOZBLU: 'POZIONEBLU',
  ITEMPOZARA: 'POZIONEARA',
  ITEMPOZVERDE: 'POZIONEVERDE',
  ITEMPOZMAG: 'POZIONEMAG',
};

const PRIMARY: readonly Flask[] = ['ITEMPOZROSSA', 'ITEMPOZGIALLA', 'ITEMPOZBLU'];
const RED_AND_YELLOW = 'ITEMPOZARA';
const YELLOW_AND_BLUE = 'ITEMPOZVERDE';
/** What the mixer takes. */
const INGREDIENTS: readonly Flask[] = [...PRIMARY, RED_AND_YELLOW, YELLOW_AND_BLUE];

/** The mixer's looks while its drum turns, by what comes of it. */
const MIXES: Partial<Record<Flask, number>> = { ITEMPOZARA: 1, ITEMPOZVERDE: 2, ITEMPOZMAG: 3 };
const MIXES_IN_VAIN = 4;
const SHELF = 400;
const PLACES: Record<Side, { flask: number; burner: { x: number; y: number } }> = {
  left: { flask: 545, burner: { x: 540, y: 470 } },
  right: { flask: 850, burner: { x: 845, y: 470 } },
};
/** Beside a flask on the right holder. */
const PRODUCT_PLACES: Partial<Record<Flask, number>> = {
  ITEMPOZARA: 890,
  ITEMPOZVERDE: 920,
  ITEMPOZMAG: 890,
};

const RIGHT_LINES: Partial<Record<Flask, Line>> = {
  ITEMPOZROSSA: LINES.rightRed,
  ITEMPOZGIALLA: LINES.rightYellow,
  ITEMPOZBLU: LINES.rightBlue,
  ITEMPOZARA: LINES.rightOrange,
};

export const hasBothBlends = (play: Chapter5): boolean => play.POZARACREATA + play.POZVERDECREATA === 2;

export const isOnHolder = ({ holders }: Chapter5, flask: Flask): boolean =>
  Object.values(holders).includes(flask);

/** The x at which a flask stands on a holder, or beside the right one; nothing, if it is elsewhere. */
function standsAt({ holders, products, things }: Chapter5, flask: Flask): number | undefined {
  if (holders.left === flask) return PLACES.left.flask;
  if (holders.right === flask) return PLACES.right.flask;
  // What is being mixed is still in the drum.
  const isInDrum = things.MISCELATORE.first?.animation === MIXES[flask];
  return products.includes(flask) && !isInDrum ? PRODUCT_PLACES[flask] : undefined;
}

/** Flasks and burner, wherever they stand in the room. */
export const POTIONS: readonly Placement<Chapter5>[] = [
  ...(Object.keys(FLASKS) as Flask[]).map((flask) =>
    at<Chapter5>(FLASKS[flask], 0, SHELF, {
      z: 3,
      when: (play) => standsAt(play, flask) !== undefined,
      look: (play) => ({ x: standsAt(play, flask) }),
    }),
  ),
  at('LIGHTERFISICO', 1060, 480, {
    z: 3,
    when: (play) => play.LIGHTERPRESO === 0 || !!play.burnerUnder,
    look: ({ burnerUnder }) => (burnerUnder ? { ...PLACES[burnerUnder].burner, animation: 2 } : {}),
  }),
];

/** Back into the bar with a holder's flask and burner. */
function clearHolder(play: Chapter5, side: Side): void {
  const flask = play.holders[side];
  if (flask) takeItem(play, flask);
  play.holders[side] = undefined;
  if (play.burnerUnder !== side) return;
  play.burnerUnder = undefined;
  takeItem(play, 'ITEMLIGHTER');
}

function put(play: Chapter5, side: Side, flask: Flask): void {
  if (play.holders[side]) {
    say(play, side === 'left' ? LINES.leftFull : LINES.rightFull);
    return;
  }
  say(play, side === 'left' ? LINES.leftPlaced : (RIGHT_LINES[flask] ?? LINES.rightPlaced));
  play.holders[side] = flask;
  loseItem(play, flask);
  noticeSolution(play);
}

function heat(play: Chapter5, side: Side): void {
  if (!play.holders[side]) {
    say(play, side === 'left' ? LINES.burnerTooSoonLeft : LINES.burnerTooSoonRight);
    return;
  }
  play.burnerUnder = side;
  loseItem(play, 'ITEMLIGHTER');
  say(play, side === 'left' ? LINES.burnerLeft : LINES.burnerRight);
  noticeSolution(play);
}

const isGlue = ({ holders }: Chapter5): boolean =>
  holders.left === RED_AND_YELLOW && holders.right === YELLOW_AND_BLUE;

/** All that is missing is the flame under the orange one. */
const needsHeat = (play: Chapter5): boolean => isGlue(play) && play.burnerUnder !== 'left';

/** Both holders are set: a bare hand beside them is for the mixer, which gives back what it cannot use. */
export const isForMixer = (play: Chapter5): boolean =>
  !!play.holders.left && !!play.holders.right && !play.selected && !needsHeat(play);

function noticeSolution(play: Chapter5): void {
  if (isGlue(play) && play.burnerUnder === 'left') play.sound.playIfSilent('0REVELATION.mp3');
}

function takeBack(play: Chapter5, side: Side): void {
  clearHolder(play, side);
  say(play, LINES.takeBack);
}

const isGlueReady = ({ products }: Chapter5): boolean => products[0] === 'ITEMPOZMAG';

function takeProducts(play: Chapter5): void {
  const wasGlue = isGlueReady(play);
  for (const product of play.products) takeItem(play, product);
  play.products = [];
  if (wasGlue) return;
  // The colours have done their work.
  for (const side of ['left', 'right'] as const) clearHolder(play, side);
  for (const colour of PRIMARY) loseItem(play, colour);
  say(play, LINES.blendsTaken);
}

/** The glue, or both blends together, stand beside the right holder. He takes them whatever he has in his hand. */
export const PRODUCTS: Hotspot<Chapter5> = {
  on: 'POZIONEB',
  at: [900, 470],
  first: true,
  when: (play) => isGlueReady(play) || play.products.length === 2,
  name: (play) => (isGlueReady(play) ? LINES.nameGlue : LINES.namePotions),
  act: takeProducts,
};

export function pressLeftHolder(play: Chapter5): void {
  const { left, right } = play.holders;
  if (left) takeBack(play, 'left');
  else say(play, right ? LINES.leftSeesRight : LINES.leftEmpty);
}

export function pressRightHolder(play: Chapter5): void {
  if (play.holders.right) takeBack(play, 'right');
  else say(play, play.products.length ? LINES.otherBlendFirst : LINES.rightEmpty);
}

/** What a holder does with each item. */
export const holderUses = (side: Side): Hotspot<Chapter5>['use'] => ({
  ...Object.fromEntries(INGREDIENTS.map((flask) => [flask, (play: Chapter5) => put(play, side, flask)])),
  ITEMLIGHTER: (play) => heat(play, side),
});

export const rightHolderName = (play: Chapter5): Line =>
  play.burnerUnder === 'right' ? LINES.nameHolderBurner : LINES.nameRightHolder;

// The mixer

/** What stands on the left and on the right, what comes of it, what he says, and what as long as a blend is missing. */
const RECIPES: readonly (readonly [left: Flask, right: Flask, gives: Flask, line: Line, first?: Line])[] = [
  ['ITEMPOZROSSA', 'ITEMPOZGIALLA', RED_AND_YELLOW, LINES.mixOrange, LINES.mixOrangeFirst],
  ['ITEMPOZGIALLA', 'ITEMPOZROSSA', RED_AND_YELLOW, LINES.mixOrange],
  ['ITEMPOZGIALLA', 'ITEMPOZBLU', YELLOW_AND_BLUE, LINES.mixGreen],
  ['ITEMPOZBLU', 'ITEMPOZGIALLA', YELLOW_AND_BLUE, LINES.mixGreen, LINES.mixGreenFirst],
  [RED_AND_YELLOW, YELLOW_AND_BLUE, 'ITEMPOZMAG', LINES.mixGlue],
];

function fail(play: Chapter5): void {
  const isOtherWay = play.holders.left === YELLOW_AND_BLUE && play.holders.right === RED_AND_YELLOW;
  for (const side of ['left', 'right'] as const) clearHolder(play, side);
  // In the place of the sound with which the flasks come back.
  play.sound.play('0WRONGPOT.mp3');
  say(play, LINES.mixFailed);
  // He takes another look at the screen.
  if (isOtherWay) think(play, LINES.mixOtherWay);
}

export function mix(play: Chapter5): void {
  const { left, right } = play.holders;
  if (!left || !right) {
    say(play, LINES.mixNeedsTwo);
    if (play.products.length && !hasBothBlends(play)) think(play, LINES.otherBlendFirst);
    return;
  }
  if (needsHeat(play)) {
    say(play, play.burnerUnder ? LINES.mixWrongFlame : LINES.mixNeedsHeat);
    return;
  }
  const recipe = RECIPES.find((row) => row[0] === left && row[1] === right);
  play.things.MISCELATORE.set({ animation: (recipe && MIXES[recipe[2]]) ?? MIXES_IN_VAIN });
  after(play, 1, () => play.things.MISCELATORE.set({ animation: 0 }));
  if (!recipe) {
    fail(play);
    return;
  }
  const [, , product, line, first = line] = recipe;
  if (product === RED_AND_YELLOW) play.POZARACREATA = 1;
  if (product === YELLOW_AND_BLUE) play.POZVERDECREATA = 1;
  play.holders = {};
  play.burnerUnder = undefined;
  play.products.push(product);
  // The hand at the door must not cost him what he has mixed.
  play.hasProgressed = true;
  play.sound.play('0ITEMPICK.mp3', { channel: 'doors' });
  play.sound.playIfSilent('0RIGHTPOT.mp3');
  forget(play, LINES.otherBlendFirst);
  say(play, hasBothBlends(play) ? line : first);
}
