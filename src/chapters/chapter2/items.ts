import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import { say, writeWrongItemLine } from '../../framework/interface/text-boxes.ts';
import type { Items } from '../../framework/story/facts.ts';
import type { Chapter2 } from './memory.ts';

/** Outside a fight a blade stays in his pocket, most of all under the cameras of the corridor. */
function showBlade(play: Chapter2): void {
  if (play.STANZA === 'WORKING') say(play, LINES.knifeCameras);
  else writeWrongItemLine(play);
}

/** Looks of the sheet, by the halves that he has. */
const LEFT_HALF = 0;
const WHOLE_SHEET = 3;
const RIGHT_HALF = 5;

function sheetLook({ PEZZO1, PEZZO2X }: Chapter2): number {
  if (PEZZO2X === 0) return LEFT_HALF;
  return PEZZO1 === 0 ? RIGHT_HALF : WHOLE_SHEET;
}

export const ITEMS: Items<Chapter2> = {
  ITEMTESSERABLU: { prompt: LINES.promptBlueCard },
  ITEMFOGLI: { prompt: LINES.promptJobAd },
  ITEMESTINTORE: { prompt: LINES.promptFireExtinguisher },
  ITEMSVIZZERO: { prompt: LINES.promptKnife, weapon: 'blade', useOnSelf: showBlade },
  ITEMMANOV: { prompt: LINES.promptHand },
  ITEMRUDO: { prompt: LINES.promptFoldersBox },
  ITEMSIRINGA: { prompt: LINES.promptEmptySyringe },
  ITEMVELENO: { prompt: LINES.promptPoison },
  ITEMPDPORCO: { prompt: LINES.promptCrowbar, isForMany: true },
  ITEMPSW: { prompt: LINES.promptCombination, look: sheetLook },
  ITEMBISTURI: { prompt: LINES.promptScalpel, weapon: 'blade', useOnSelf: showBlade },
  ITEMTESSERAROSSA: { prompt: LINES.promptRedCard },
};
