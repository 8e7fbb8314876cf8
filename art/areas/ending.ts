// The pictures that tell what becomes of everybody.
import { type Area, still } from '../core/picture.ts';
import { drawArchive, drawMorningHall, drawSummer } from '../story/ending-morning.ts';
import { drawBackYard, drawClosingEye, drawOrangeTree, drawShoe } from '../story/ending-night.ts';
import { FRAME_PICTURES, FRAME_SPRITES } from '../story/frame.ts';

/**
 * Turns each drawing of the ending into a still page of 1280 by 544 with a detail of 1.5, and
 * lists the pages by number beside the frame around them. The frame is shared with the
 * introduction, whose pages are 720 high.
 */
const page = (content: string) => still(1280, 544, content, { detail: 1.5 });

const area: Area = {
  sprites: FRAME_SPRITES,
  pictures: {
    FINTESTO1: page(drawClosingEye()),
    FINTESTO2: page(drawOrangeTree()),
    FINTESTO3: page(drawShoe()),
    FINTESTO4: page(drawBackYard()),
    FINTESTO5: page(drawMorningHall()),
    FINTESTO6: page(drawArchive()),
    FINTESTO7: page(drawSummer()),
    ...FRAME_PICTURES,
  },
};
export default area;
