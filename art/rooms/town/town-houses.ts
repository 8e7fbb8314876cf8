// The small crooked houses of Davi Town. One builder; a row of numbers makes a new house.
import { lightOf, shadowOf } from '../../core/colour.ts';
import { box, circle, filled, placed, stroked } from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';

/**
 * Builds every house twice from the same numbers: once as a full picture, once as lit windows
 * alone to lay over it. The function panesOf decides where the openings are, and both pictures ask
 * it, so light and glass cannot drift apart. Both also pass through wrap, which gives them the
 * same size, origin and lean. Inside a house y is 0 at the ground and negative upwards, and x is 0
 * at the left end of the wall.
 */
const CREAM = '#f7ead0';
const GLASS = '#8fc4d6';
const LIT = '#ffd98a';

/** Tallest house with its roof; all stand on the lower edge of their picture. */
export const HOUSE_HEIGHT = 214;
/**
 * Room at each side for eaves and lean. The yellow house needs the most on its left: 12 px of
 * eaves plus about 4.6 px of lean at that height.
 */
const MARGIN = 26;

interface House {
  width: number;
  /** Height of the wall below the roof. */
  wall: number;
  /**
   * Base tone of the wall; the shaded side and the shadow under the eaves are derived from it.
   */
  colour: string;
  roof: string;
  /**
   * A pointed roof, as high as 0.38 of the width, with a round window. Without it the roof is flat
   * on top and 40 px high.
   */
  gable?: boolean;
  /**
   * Number of upper windows. The shop sign hangs in the middle, so a shop with an odd number would
   * get a window on top of its sign.
   */
  windows: number;
  shutters?: string;
  door: string;
  /** Degrees by which it leans: nobody here owns a level. */
  lean: number;
  /** A shop front with awning and pictogram instead of the door. */
  shop?: { awning: string; sign: string };
}

/**
 * Signs are drawn around 0, 0, because the shop front places them by their centre.
 */
const LOAF =
  filled('M-17 5C-20 -8 -8 -12 0 -12C10 -12 20 -8 17 5C14 9 -14 9 -17 5Z', '#f6d9a0') +
  stroked('M-8 -8L-4 2M0 -9L4 1M8 -8L12 0', '#b9763a', 2.6);
const ICE_CREAM =
  filled('M-8 0L8 0L0 17Z', '#e9b06a') + circle(0, -5, 9, '#f7a8b8') + circle(4, -12, 3, '#d8404a');

/**
 * The highest point must stay under HOUSE_HEIGHT. For the blue house that is the chimney: 146 of
 * wall, 40 of roof and 18 more make 204 of 214.
 */
const HOUSES = {
  bakery: {
    width: 226,
    wall: 132,
    colour: '#eda98c',
    roof: '#7d5566',
    windows: 2,
    shutters: '#4c8a80',
    door: '#3f9a8c',
    lean: -1.5,
    shop: { awning: '#3f9a8c', sign: LOAF },
  },
  yellowHouse: {
    width: 172,
    wall: 136,
    colour: '#f2cf92',
    roof: '#b5604a',
    gable: true,
    windows: 2,
    shutters: '#4c8a80',
    door: '#c9573f',
    lean: 2,
  },
  lilacHouse: {
    width: 196,
    wall: 144,
    colour: '#d8c0dc',
    roof: '#6d6a94',
    windows: 2,
    shutters: '#f0e2c2',
    door: '#b9503f',
    lean: -2.2,
  },
  iceShop: {
    width: 190,
    wall: 128,
    colour: '#f3dfb2',
    roof: '#a6525a',
    gable: true,
    windows: 2,
    door: '#d8733f',
    lean: 1.4,
    shop: { awning: '#d8733f', sign: ICE_CREAM },
  },
  blueHouse: {
    width: 222,
    wall: 146,
    colour: '#a9c3d6',
    roof: '#6d5a78',
    windows: 3,
    shutters: '#e0a84a',
    door: '#3f7f6a',
    lean: 1.8,
  },
} satisfies Record<string, House>;

type HouseName = keyof typeof HOUSES;

/** Openings that shine at night: upper windows, and the door's pane or the shop window. */
function panesOf({ width, wall, windows, shop }: House): [x: number, y: number, w: number, h: number][] {
  // Each window sits in the middle of its equal share of the wall; 11 is half its width. In the
  // bakery (226 wide, two windows) the left edges are 45.5 and 158.5.
  const upper = Array.from({ length: windows }, (_, i): [number, number, number, number] => [
    (width * (i + 0.5)) / windows - 11,
    -wall + 20,
    22,
    32,
  ]);
  // The upper windows must stay first, since drawHouse cuts them off the front of the list by
  // their number.
  return shop
    ? [...upper, [18, -50, width - 84, 36], [width - 50, -54, 20, 26]]
    : [...upper, [width * 0.62 - 8, -54, 16, 16], [width * 0.24 - 11, -54, 22, 28]];
}

/**
 * Panes under 30 px wide get a bar down the middle; the wide shop window stays whole.
 */
function drawWindow([x, y, w, h]: number[]): string {
  return (
    box(x - 4, y - 4, w + 8, h + 8, CREAM, { radius: 2 }) +
    box(x, y, w, h, GLASS) +
    filled(`M${x} ${y + h * 0.7}L${x + w * 0.6} ${y}L${x + w} ${y}L${x} ${y + h}Z`, '#ffffff', 0.35) +
    (w < 30 ? box(x + w / 2 - 1, y, 2, h, CREAM) : '')
  );
}

const FLOWERS = ['#e8697a', '#6cab56', '#f2b632', '#6cab56', '#e8697a'].map((colour, i) =>
  circle(-14 + i * 7, -3 - (i % 2) * 2, 4.5, colour),
);

/**
 * The flowers come first, so that the box covers their lower edge. Its x is the middle of the box.
 */
const drawFlowerBox = (x: number, y: number): string =>
  placed(x, y, FLOWERS.join('') + box(-19, 0, 38, 7, '#9c5a3e', { radius: 2 }));

/**
 * Here x is the middle of the window. The frame reaches 15 px to each side, so the shutters start
 * right beside it, and their 40 px equal the frame's height.
 */
const drawShutters = (x: number, y: number, colour: string): string =>
  [-23, 15].map((side) => box(x + side, y - 4, 8, 40, colour, { radius: 1.5 })).join('');

function drawRoof({ width, wall, roof, gable }: House): string {
  // The minus signs matter: a smaller y is higher up. A yellow house gives −136 − 65.36 = −201.36.
  const top = -wall - (gable ? width * 0.38 : 40);
  // Always painted before the roof, which then hides the chimney's foot.
  const chimney = (x: number, y: number) =>
    box(x, y, 16, 34, shadowOf(roof, 0.22)) + box(x - 2, y, 20, 5, lightOf(roof, 0.2));
  if (gable) {
    return (
      chimney(width * 0.72, top + 12) +
      filled(`M-12 ${-wall + 4}L${width / 2} ${top}L${width + 12} ${-wall + 4}Z`, roof) +
      filled(
        `M${width + 12} ${-wall + 4}L${width / 2} ${top}L${width / 2} ${top + 12}
          L${width - 12} ${-wall + 4}Z`,
        lightOf(roof, 0.25),
      ) +
      circle(width / 2, -wall - width * 0.12, 10, GLASS, CREAM, 4)
    );
  }
  return (
    chimney(width * 0.7, top - 18) +
    filled(`M-10 ${-wall + 2}L14 ${top}L${width - 14} ${top}L${width + 10} ${-wall + 2}Z`, roof) +
    filled(
      `M${width * 0.5} ${top}L${width - 14} ${top}L${width + 4} ${-wall - 8}L${width * 0.6} ${-wall - 8}Z`,
      lightOf(roof, 0.2),
    ) +
    stroked(
      `M2 ${-wall - 12}L${width - 2} ${-wall - 12}M10 ${-wall - 25}L${width - 8} ${-wall - 25}`,
      shadowOf(roof),
      1.6,
      0.5,
    )
  );
}

function drawShopFront({ width, door }: House, awning: string, sign: string): string {
  // Stripes are about 22 px wide, then fitted exactly. The bakery gets round(226 / 22) = 10
  // stripes of 218 / 10 = 21.8 px.
  const count = Math.round(width / 22);
  const stripe = (width - 8) / count;
  const stripes = Array.from({ length: count }, (_, i) => {
    const x = 4 + i * stripe;
    // Lower edge of one stripe, a small scallop that hangs 5 px at its middle: halfway to the
    // control point at −52.
    const edge = `L${x + stripe} -62Q${x + stripe / 2} -52 ${x} -62Z`;
    return filled(`M${x} -80L${x + stripe} -80${edge}`, i % 2 ? '#fbf1da' : awning);
  });
  return (
    box(12, -56, width - 70, 48, CREAM, { radius: 2 }) +
    box(width - 56, -62, 32, 62, shadowOf(door, 0.2)) +
    stripes.join('') +
    box(4, -83, width - 8, 5, shadowOf(awning, 0.3), { radius: 2 }) +
    placed(
      width / 2,
      -94,
      circle(0, 0, 21, shadowOf(awning, 0.4), CREAM, 3) + placed(0, 1, sign, { scale: 0.86 }),
    )
  );
}

function drawFrontDoor({ width, door }: House): string {
  // Must match the 0.62 in panesOf, which puts the pane into this door.
  const x = width * 0.62;
  return (
    box(x - 20, -70, 40, 70, CREAM, { radius: 3 }) +
    box(x - 15, -65, 30, 65, door, { radius: 2 }) +
    circle(x + 9, -28, 2.2, '#ffe08a') +
    box(x - 24, -4, 48, 5, '#cdbb9d')
  );
}

/**
 * The skew turns about the ground line, so the feet stay in place and only the upper parts shift.
 * A positive lean moves them to the left: 2 degrees at a height of 136 is about 4.7 px.
 */
const wrap = (house: House, content: string): Drawing => ({
  width: house.width + MARGIN * 2,
  height: HOUSE_HEIGHT,
  content: `<g transform="translate(${MARGIN} ${HOUSE_HEIGHT}) skewX(${house.lean})">${content}</g>`,
});

function drawHouse(name: HouseName): Drawing {
  // Read as a plain House, so that optional fields such as shop can be asked of any name.
  const house: House = HOUSES[name];
  const { width, wall, colour, shutters, shop, windows } = house;
  const panes = panesOf(house);
  const upper = panes.slice(0, windows);
  // Flower boxes go under every second window, chosen so that three windows get one in the middle
  // (i = 1) and two get one at the left (i = 0).
  const flowers = upper.filter((_, i) => (i + windows) % 2 === 0);
  return wrap(
    house,
    box(0, -wall, width, wall, colour) +
      box(0, -wall, width * 0.16, wall, shadowOf(colour, 0.14)) +
      filled(`M0 ${-wall}L${width} ${-wall}L${width} ${-wall + 9}L0 ${-wall + 15}Z`, shadowOf(colour, 0.28)) +
      drawRoof(house) +
      (shop ? drawShopFront(house, shop.awning, shop.sign) : drawFrontDoor(house)) +
      (shutters ? upper.map(([x, y]) => drawShutters(x + 11, y, shutters)).join('') : '') +
      panes.map(drawWindow).join('') +
      (shop ? '' : flowers.map(([x, y, , h]) => drawFlowerBox(x + 11, y + h + 4)).join('')),
  );
}

/** Only the lit windows, to lie over the house in the rain. */
function drawHouseLights(name: HouseName): Drawing {
  const house: House = HOUSES[name];
  const panes = panesOf(house).map(
    ([x, y, w, h]) =>
      box(x - 7, y - 6, w + 14, h + 12, LIT, { radius: 7, opacity: 0.16 }) +
      box(x, y, w, h, LIT) +
      box(x, y + h * 0.62, w, h * 0.38, '#f0a860', { opacity: 0.5 }) +
      (w < 30 ? box(x + w / 2 - 1, y, 2, h, '#8f7a62') : ''),
  );
  // Same centre as the round window in drawRoof. The radius of 8 fills the glass up to the inner
  // edge of its ring, which is 4 px wide around a radius of 10.
  const attic = circle(house.width / 2, -house.wall - house.width * 0.12, 8, LIT);
  return wrap(house, panes.join('') + (house.gable ? attic : ''));
}

export const HOUSE_SPRITES = {
  bakery: drawHouse('bakery'),
  yellowHouse: drawHouse('yellowHouse'),
  lilacHouse: drawHouse('lilacHouse'),
  iceShop: drawHouse('iceShop'),
  blueHouse: drawHouse('blueHouse'),
} satisfies Record<HouseName, Drawing>;

/**
 * The type asks for an entry per house, so a new house in HOUSES does not compile until both
 * tables have it.
 */
export const HOUSE_LIGHTS = {
  bakeryLights: drawHouseLights('bakery'),
  yellowHouseLights: drawHouseLights('yellowHouse'),
  lilacHouseLights: drawHouseLights('lilacHouse'),
  iceShopLights: drawHouseLights('iceShop'),
  blueHouseLights: drawHouseLights('blueHouse'),
} satisfies Record<`${HouseName}Lights`, Drawing>;
