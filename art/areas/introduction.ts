// The pictures that tell how it begins.
import { type Area, still } from '../core/picture.ts';
import { drawArrival } from '../story/arrival.ts';
import { FRAME_PICTURES, FRAME_SPRITES } from '../story/frame.ts';
import { drawTelephoneCall, drawWorkshop } from '../story/introduction.ts';

/**
 * Turns the three drawings of the introduction into still pages of 1280 by 720, and adds the frame
 * pictures and sprites that the ending uses too.
 */
const page = (content: string) => still(1280, 720, content, { detail: 1.5 });

const area: Area = {
  sprites: FRAME_SPRITES,
  pictures: {
    INTRO1: page(drawWorkshop()),
    INTRO2: page(drawTelephoneCall()),
    INTRO3: page(drawArrival()),
    ...FRAME_PICTURES,
  },
};
export default area;
