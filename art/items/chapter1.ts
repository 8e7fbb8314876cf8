// What is carried through the entrance hall and the rooms behind it.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, circle, ellipse, filled, inked, placed, stroked, words } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { drawLeaf } from '../nature/foliage.ts';
import { INK, itemPicture } from './item-picture.ts';

/**
 * Draws the things carried in the first chapter as SVG strings around 0,0 and wraps them into
 * pictures, in a table keyed by item name, when the module loads. Parts are joined from back to
 * front, so the order of the additions decides what covers what. Where a bare line needs an
 * outline, one path is stroked twice, wide in ink and then narrower in colour. Helpers held in
 * constants must stand above the table, which calls them while it is being built. Later chapters
 * borrow the access card.
 */
export function drawTicket(): string {
  const paper = 'M-34 -25L34 -25L34 -9C27 -7 27 7 34 9L34 25L-34 25L-34 9C-27 7 -27 -7 -34 -9Z';
  const ticket =
    inked(paper, '#fff3d0', 2.8) +
    filled('M-33 16L33 16L33 24L-33 24Z', '#d9c294') +
    stroked('M-18 -18L-18 12', '#d9c294', 2.4) +
    words(7, 11, '1', { size: 34, colour: '#c8463a' });
  return placed(0, 0, ticket, { turn: -10 });
}

/** The key for the vending machines: a fob with a contact, worth more than money. */
function drawVendingKey(): string {
  const orange = '#f0863a';
  const fob = 'M-15 -12C-15 -24 15 -24 15 -12L11 24C10 34 -10 34 -11 24Z';
  // The ring is two circles on one centre, 9 px of ink under 4 px of metal, which leaves 2.5 px
  // dark on either side. The fob comes after it and hides its lower part.
  const key =
    circle(0, -27, 11, 'none', INK, 9) +
    circle(0, -27, 11, 'none', '#d9e1e4', 4) +
    inked(fob, orange, 2.8) +
    filled('M-15 -12C-15 -20 -8 -21 -3 -21C-7 -10 -7 20 -4 31C-8 31 -11 28 -11 24Z', shadowOf(orange, 0.36)) +
    stroked('M8 -12L6 14', lightOf(orange, 0.6), 3.4, 0.9) +
    box(-6, 12, 12, 13, '#f6d98a', { radius: 3, line: INK, width: 2 }) +
    stroked('M0 13L0 24M-5 18L5 18', '#a8741c', 1.6) +
    circle(0, -5, 4.6, '#fff4d8');
  return placed(2, 2, key, { turn: 24, scale: 1.04 });
}

/**
 * Two strands 11 px apart, the second starting 1 px lower. The small c counts from the start of
 * the strand, so both rise 14 px: steam(-12, -24) runs from y -24 to -38 and from -23 to -37.
 */
const steam = (x: number, y: number): string =>
  stroked(`M${x} ${y}c-5 -5 5 -8 0 -14M${x + 11} ${y + 1}c-5 -5 5 -8 0 -14`, '#fff4d8', 3, 0.75);

/**
 * The middle of the rim is 0,0 and the cup hangs down from it. halfWidth is measured at the rim;
 * drink is the colour seen through the side, top that of the surface inside the rim. height must
 * not be zero, as the slope of the side is divided by it.
 */
interface Cup {
  drink: string;
  top: string;
  halfWidth: number;
  height: number;
}

/** Thin ribbed plastic, as it drops from the machine. */
function drawPlasticCup({ drink, top, halfWidth: w, height: h }: Cup): string {
  const foot = w * 0.72;
  // Half the width at depth y, falling evenly from w at the rim to foot at h. For tea, with w 27
  // and h 52, foot is 19.44, and halfway down, at y 26, this gives 23.22.
  const side = (y: number) => w - ((w - foot) * y) / h;
  // The ribs sit at shares of the height, so they follow the size of the cup, and they end 2 px
  // inside the wall. For coffee the share 0.6 gives y 25.2 and ends about 17.1 to either side.
  const ribs = [0.42, 0.6, 0.78].map(
    (share) => `M${-side(share * h) + 2} ${share * h}Q0 ${share * h + 5} ${side(share * h) - 2} ${share * h}`,
  );
  // The rim has to come last: its ellipses shrink from ink to white to the drink, and cover the
  // flat top edge of the body.
  return (
    inked(`M${-w} 0L${w} 0L${foot} ${h}Q0 ${h + 6} ${-foot} ${h}Z`, '#f1efe4', 2.8) +
    filled(`M${-w + 3} 8L${w - 3} 8L${foot - 1} ${h - 2}Q0 ${h + 4} ${-foot + 1} ${h - 2}Z`, drink, 0.62) +
    filled(`M${-w} 0L${-w * 0.45} 0L${-foot * 0.45} ${h + 3}L${-foot} ${h}Z`, '#31506a', 0.34) +
    stroked(ribs.join(''), '#ffffff', 2, 0.6) +
    ellipse(0, 0, w + 2.6, 8.6, INK) +
    ellipse(0, 0, w, 6.2, '#ffffff') +
    ellipse(0, 0.8, w - 3.4, 4.4, top)
  );
}

/**
 * The rim ends up at y -14, so the light patch and the foot of the stick, at y -13 and -12, lie on
 * the surface. The stick follows the cup, or the rim would hide its lower end.
 */
const drawCoffee = (): string =>
  placed(0, -14, drawPlasticCup({ drink: '#5a3322', top: '#d9a35f', halfWidth: 23, height: 42 })) +
  ellipse(-4, -13, 7, 1.8, '#f0cf96') +
  stroked('M7 -12L20 -36', INK, 6.4) +
  stroked('M7 -12L20 -36', '#fff4d8', 3) +
  steam(-12, -24);

export function drawTea(): string {
  // Drawn round 0,0 and then moved to the right end of the rim. The slanting spokes go 5.7 both
  // ways, which is about 8 px, as long as the upright ones.
  const lemon =
    circle(0, 0, 12.5, '#f2c53a', INK, 2.6) +
    circle(0, 0, 9.4, '#fff3a8') +
    stroked('M0 -8L0 8M-8 0L8 0M-5.700 -5.700L5.700 5.700M-5.700 5.700L5.700 -5.700', '#f2d24a', 2);
  return (
    placed(0, -18, drawPlasticCup({ drink: '#d9812f', top: '#e89a3c', halfWidth: 27, height: 52 })) +
    placed(25, -20, lemon) +
    steam(-14, -27)
  );
}

function drawBucket(): string {
  const red = '#e2483f';
  const handle = 'M-32 -14C-28 -48 28 -48 32 -14';
  // The handle goes first: its ends at y -14 disappear under the rim, which reaches from -19 to
  // -8.
  return (
    stroked(handle, INK, 7) +
    stroked(handle, '#c3ccd0', 3) +
    inked('M-35 -14L35 -14L26 36L-26 36Z', red, 2.8) +
    filled('M-34 -13L-13 -13L-10 35L-25 35Z', '#9c2b3e') +
    inked('M-38 -19L38 -19L37 -8L-37 -8Z', '#f2705c', 2.6) +
    stroked('M10 2L8 24', '#ffb3a0', 4.4, 0.8)
  );
}

function drawSoap(): string {
  const pink = '#f28fa8';
  return (
    inked('M-17 -12L17 -12C25 -4 25 30 19 36L-19 36C-25 30 -25 -4 -17 -12Z', pink, 2.8) +
    filled('M-16 -11L-7 -11C-13 0 -13 28 -9 35L-18 35C-24 29 -24 -4 -16 -11Z', '#b85678') +
    stroked('M17 -2L18 14', '#ffd6e0', 3.6, 0.9) +
    inked('M-7 -24L7 -24L7 -12L-7 -12Z', '#e9e4d4', 2.4) +
    inked('M-10 -35L21 -35L23 -26L12 -25L-10 -25Z', '#e9e4d4', 2.4) +
    ellipse(2, 13, 12, 10.5, '#fff4d8') +
    filled('M2 5C8 12 8 15 8 16C8 23 -4 23 -4 16C-4 15 -4 12 2 5Z', '#5fa8d8')
  );
}

/** Vuzer's keys open everything that is older than ten years. */
function drawKeys(): string {
  // One outline serves all three keys. It starts at y 0 and hangs down to 38, so a turn swings the
  // key round its upper end and the three fan out below the ring.
  const bit = 'M-3.500 0L3.500 0L3.500 34L12 34L12 28L8 28L8 24L12 24L12 18L3.500 18L3.500 38L-3.500 38Z';
  const key = (colour: string) =>
    inked(bit, colour, 2.4) + filled('M-3.500 0L0 0L0 38L-3.500 38Z', shadowOf(colour, 0.4));
  const ribbon = '#ee7fa8';
  return (
    placed(-8, -8, key('#a98a5a'), { turn: 40 }) +
    placed(0, -6, key('#c3ccd0'), { turn: 4 }) +
    placed(6, -8, key('#d9a94e'), { turn: -34 }) +
    circle(0, -18, 15, 'none', INK, 9.6) +
    circle(0, -18, 15, 'none', '#93a3ab', 4.4) +
    inked('M10 -28C18 -42 32 -38 28 -28C26 -23 16 -22 10 -28Z', ribbon, 2.4) +
    inked('M10 -28C-2 -42 -12 -38 -8 -30C-5 -24 4 -23 10 -28Z', ribbon, 2.4) +
    inked('M8 -26L16 -6L21 -11L27 -10L14 -28Z', shadowOf(ribbon, 0.16), 2.4) +
    circle(11, -28, 4.6, lightOf(ribbon, 0.3), INK, 2.2)
  );
}

/** Opens the readers up to its number. */
export function drawAccessCard(colour: string, number: string): string {
  const dark = shadowOf(colour, 0.34);
  // The dark strip repeats the lower corners of the card's outline, so it does not spill past the
  // rounding. The chip is 21 px wide from -29, which puts its upright line at -18.5.
  const card =
    inked(
      'M-36 -25C-36 -28 -34 -29 -32 -29L32 -29C34 -29 36 -28 36 -25L36 25C36 28 34 29 32 29L-32 29C-34 29 -36 28 -36 25Z',
      colour,
      2.8,
    ) +
    filled('M-36 12L36 12L36 25C36 28 34 29 32 29L-32 29C-34 29 -36 28 -36 25Z', dark) +
    box(-29, -20, 21, 17, '#f6d98a', { radius: 3.5 }) +
    stroked('M-29 -12L-8 -12M-18.500 -20L-18.500 -3', '#b98a3a', 1.6) +
    stroked('M-28 4L-6 4', lightOf(colour, 0.6), 3.4) +
    words(15, 7, number, { size: 40, colour: '#ffffff' }) +
    stroked('M-28 20L28 20', lightOf(colour, 0.35), 3);
  return placed(0, 0, card, { turn: -8 });
}

/** Butcher's broom. Its berry is just as big as a clown's nose. */
function drawBerrySprig(): string {
  const leaf = (x: number, y: number, turn: number, length = 27) =>
    placed(x, y, drawLeaf(length, 9, turn, '#3f9c5a', { curl: 0.05 }));
  // The berry follows the stem and hides its end: 4,-8 is about 11.4 from the berry's centre, well
  // within the radius of 19.5.
  return (
    stroked('M-26 36C-14 22 -4 10 4 -8', INK, 7) +
    stroked('M-26 36C-14 22 -4 10 4 -8', '#4f8f48', 3.4) +
    leaf(-20, 28, -62) +
    leaf(-18, 27, 96, 30) +
    leaf(-10, 16, -48) +
    leaf(-8, 14, 82, 31) +
    leaf(-1, 4, -36, 25) +
    circle(13, -15, 19.5, '#e2332f', INK, 2.8) +
    filled('M13 -33.500C-12 -34 -12 3 13 3.500C-1 -6 -1 -24 13 -33.500Z', '#a11d33') +
    ellipse(19, -23, 5.4, 3.8, '#ffd0c0') +
    stroked('M10 -32L13 -36L17 -32', LINE, 2.6)
  );
}

/**
 * Record<string, Picture> takes any key, so the compiler does not notice a misspelt one. The blue
 * card is made again in chapter 2 with the same colour and number; change both, or it will look
 * different there.
 */
export const CHAPTER1_ITEMS: Record<string, Picture> = {
  ITEMTICKET: itemPicture(drawTicket()),
  ITEMCHIAVETTA: itemPicture(drawVendingKey()),
  ITEMCAFFE: itemPicture(drawCoffee()),
  ITEMTE: itemPicture(drawTea()),
  ITEMBIDONE: itemPicture(drawBucket()),
  ITEMSAPONE: itemPicture(drawSoap()),
  ITEMCHIAVE: itemPicture(drawKeys()),
  ITEMTESSERABLU: itemPicture(drawAccessCard('#3f8fd8', '1')),
  ITEMCLOWN: itemPicture(drawBerrySprig()),
};
