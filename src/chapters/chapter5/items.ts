/*
 * Gives the chapter's items their prompts, and marks sword and pickaxe as weapons. ITEMLIBRO has
 * an empty entry, as Chapter5Scene answers it as soon as it is selected.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { Items } from '../../framework/story/facts.ts';
import type { Chapter5 } from './memory.ts';

export const ITEMS: Items<Chapter5> = {
  ITEMSPADA: { prompt: LINES.promptSword, weapon: 'sword' },
  ITEMPICCONE: { prompt: LINES.promptPickaxe, weapon: 'pickaxe', isNeverRefused: true },
  ITEMPOZROSSA: { prompt: LINES.promptPotion },
  ITEMPOZGIALLA: { prompt: LINES.promptPotion },
  ITEMPOZBLU: { prompt: LINES.promptPotion },
  ITEMPOZARA: { prompt: LINES.promptPotion },
  ITEMPOZVERDE: { prompt: LINES.promptPotion },
  ITEMLIGHTER: { prompt: LINES.promptBurner },
  ITEMPOZMAG: { prompt: LINES.promptGlue },
  ITEMLIBRO: {},
  ITEMTAPPETO: { prompt: LINES.promptCarpet },
};
