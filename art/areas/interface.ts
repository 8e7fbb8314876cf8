// What every playable scene shows over its room.
import type { Area } from '../core/picture.ts';
import { BAR_SPRITES, COMMAND_BAR, ENERGY, ITEM_BAR } from '../interface/bars.ts';
import { BUTTONS } from '../interface/buttons.ts';
import { CARD_SPRITES, CARDS } from '../interface/cards.ts';
import { NOTICE_SPRITES, NOTICES } from '../interface/notices.ts';
import { MOUSE_POINTER } from '../shell/signs.ts';

/**
 * Joins the bars, buttons, notices, cards and mouse pointer into one area. The three bars are
 * named first, so a spread after them that held the same key would replace them.
 */
const area: Area = {
  sprites: { ...BAR_SPRITES, ...NOTICE_SPRITES, ...CARD_SPRITES },
  pictures: {
    BARRAITEMS: ITEM_BAR,
    BARRACOMANDI: COMMAND_BAR,
    ENERGYA: ENERGY,
    ...BUTTONS,
    ...NOTICES,
    ...CARDS,
    ...MOUSE_POINTER,
  },
};
export default area;
