/*
 * Gives each item its prompt in two tables, between which the scene chooses by POSATE. The second
 * is built from EVIDENCE, so an item missing from that list has no entry while he is held at
 * gunpoint.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Items } from '../../framework/story/facts.ts';
import { EVIDENCE } from './arrest.ts';
import type { Chapter3 } from './memory.ts';

export const ITEMS: Items<Chapter3> = {
  ITEMTESSERAROSSA: { prompt: LINES.promptRedCard },
  ITEMPDPORCO: { prompt: LINES.promptCrowbar, weapon: 'crowbar' },
  ITEMHEROKEY: { prompt: LINES.promptWrench },
  ITEMOIL: { prompt: LINES.promptOilCan },
  ITEMOILFULL: { prompt: LINES.promptAcid },
  ITEMGANCIO: { prompt: LINES.promptHook },
  ITEMCORDA: { prompt: LINES.promptRope },
  ITEMRAMPINO: { prompt: LINES.promptGrapple },
  ITEMCALAMITA: { prompt: LINES.promptMagnet },
  ITEMSSD: { prompt: LINES.promptSsd },
};

/** Under the guard's eyes there is only one thing to do with them. */
export const ITEMS_AT_GUNPOINT: Items<Chapter3> = Object.fromEntries(
  EVIDENCE.map((item) => [
    item,
    {
      prompt: LINES.promptPutDown,
      isWholePrompt: true,
      // Looked up at each call, so an item counts as away as soon as its name is in laidDown.
      isAway: (play: Chapter3) => play.laidDown.includes(item),
    },
  ]),
);
