/*
 * Gives the chapter's items their prompt lines and marks three of them, shovel, pickaxe and sword,
 * as weapons; ITEMGUANTO has neither, so its entry stays empty, and the keys are the names that
 * hotspots list under use.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Items } from '../../framework/story/facts.ts';
import type { Chapter4 } from './memory.ts';

export const ITEMS: Items<Chapter4> = {
  ITEMCHIAVEPRIG: { prompt: LINES.promptPrisonKey },
  ITEMGUANTO: {},
  ITEMGUANTI: { prompt: LINES.promptGloves },
  ITEMSCUDO: { prompt: LINES.promptLight },
  ITEMCESOIE: { prompt: LINES.promptShears },
  ITEMPALA: { prompt: LINES.promptShovel, weapon: 'shovel' },
  ITEMTESSERAVIOLA: { prompt: LINES.promptPurpleCard },
  ITEMPICCONE: { prompt: LINES.promptPickaxe, weapon: 'pickaxe' },
  ITEMVERMI: { prompt: LINES.promptWorms },
  ITEMSWORD: { prompt: LINES.promptSword, weapon: 'sword' },
};
