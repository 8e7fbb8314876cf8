// What is carried at the seaside. Most of it lies somewhere in the sand first.
import { placed } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { RAKE, WATER_GUN } from '../figure/held.ts';
import { itemPicture } from './item-picture.ts';
import {
  drawBanknotes,
  drawBinoculars,
  drawBottle,
  drawCoins,
  drawCompass,
  drawCroissant,
  drawFife,
  drawFishAndChips,
  drawOyster,
  drawSunscreen,
} from './seaside-finds.ts';

/**
 * Builds this chapter's item pictures once, at load, by passing drawn markup through
 * `itemPicture`. The fife is made twice, in full and faint, and its table entry joins the two: the
 * full picture gives the base, the faint one the extra states.
 */
const fife = itemPicture(drawFife());
/**
 * Opacity on the group fades the fife as one piece; faded part by part, the layers beneath would
 * show through.
 */
const faintFife = itemPicture(`<g opacity="0.35">${drawFife()}</g>`);

/**
 * In the fife's entry the spread comes before 3 and 4, so the faint versions win should those
 * numbers already exist.
 */
export const CHAPTER6_ITEMS: Record<string, Picture> = {
  ITEMBINOCOLO: itemPicture(placed(0, 0, drawBinoculars(), { turn: -10 })),
  ITEMRASTRELLO: itemPicture(placed(-13, 10, RAKE, { turn: -122, scale: 0.46 })),
  ITEMCREMA: itemPicture(drawSunscreen()),
  ITEMOSTRICA: itemPicture(drawOyster(true, true)),
  ITEMSOLDI: itemPicture(drawCoins()),
  ITEMSOLDI2: itemPicture(drawBanknotes()),
  ITEMCROISSANT: itemPicture(placed(0, 3, drawCroissant(), { turn: -8 })),
  ITEMFISHCHIPS: itemPicture(placed(0, 1, drawFishAndChips(), { turn: 10 })),
  ITEMWATERGUN: itemPicture(placed(-22, 8, WATER_GUN, { turn: -106, scale: 0.62 })),
  ITEMBOTTIGLIA: itemPicture(drawBottle()),
  ITEMBUSSOLA: itemPicture(placed(0, 4, drawCompass(-0.1), { turn: 8 })),
  /** While nobody would hear it: 3 carried, 4 selected. */
  ITEMPIFFERO: {
    ...fife,
    animations: { ...fife.animations, 3: faintFife.animations[0], 4: faintFife.animations[1] },
  },
};
