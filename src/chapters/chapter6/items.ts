/*
 * Maps the chapter's items to their prompts and to what using one on himself sets off. The table
 * keeps no state: its functions are handed the running chapter and pass the work on to the snack,
 * water gun and octopus code. Only the fife's look depends on how things stand in play.
 */
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { examine } from '../../framework/story/answers.ts';
import type { Items } from '../../framework/story/facts.ts';
import { eat } from './boardwalk.ts';
import type { Chapter6 } from './memory.ts';
import { isFifeHeard, playFife } from './octopus.ts';
import { fireWaterGun } from './water-gun.ts';

/** The look of the fife while the dolphin rests. */
const FAINT_FIFE = 3;

export const ITEMS: Items<Chapter6> = {
  ITEMBINOCOLO: { prompt: LINES.promptBinoculars, useOnSelf: examine(LINES.lighthouse) },
  ITEMRASTRELLO: { prompt: LINES.promptRake, isForMany: true },
  ITEMCREMA: { prompt: LINES.promptSunscreen },
  ITEMOSTRICA: { prompt: LINES.promptPearl },
  ITEMSOLDI: { prompt: LINES.promptMoney, isForGoods: true },
  ITEMSOLDI2: { prompt: LINES.promptMoney, isForGoods: true },
  ITEMCROISSANT: {
    prompt: LINES.promptEat,
    isWholePrompt: true,
    // Both snacks share eat, so each entry passes its own name.
    useOnSelf: (play) => eat(play, 'ITEMCROISSANT'),
  },
  ITEMFISHCHIPS: {
    prompt: LINES.promptEat,
    isWholePrompt: true,
    useOnSelf: (play) => eat(play, 'ITEMFISHCHIPS'),
  },
  ITEMWATERGUN: { useOnSelf: fireWaterGun },
  ITEMBOTTIGLIA: { prompt: LINES.promptMap, useOnSelf: examine(LINES.mapLook) },
  ITEMBUSSOLA: { prompt: LINES.promptCompass },
  ITEMPIFFERO: {
    prompt: LINES.promptFife,
    isWholePrompt: true,
    useOnSelf: playFife,
    // With no octopus among the foes there is no dolphin to ask, and undefined !== false counts as
    // heard, so the look is 0. It is 3 only while hasRested is false.
    look: (play) => (isFifeHeard(play) ? 0 : FAINT_FIFE),
  },
};
