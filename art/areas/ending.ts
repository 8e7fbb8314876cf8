// The pictures that tell what becomes of everybody.
import { type Area, still } from '../core/picture.ts';
import {
  drawArchive,
  drawBackYard,
  drawClosingEye,
  drawMorningHall,
  drawOrangeTree,
  drawShoe,
  drawSummer,
} from '../story/ending.ts';
import { FRAME_PICTURES, FRAME_SPRITES } from '../story/frame.ts';

const page = (content: string) => still(1280, 520, content, { detail: 1 });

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
