// The menu that is opened during play, with all its pages. The main menu shares its panels and answers.
import type { Area } from '../core/picture.ts';
import { CONTROLS_PAGE, CONTROLS_SPRITES } from '../interface/controls-page.ts';
import { MENU, MENU_SPRITES } from '../interface/menu.ts';

const area: Area = {
  sprites: { ...MENU_SPRITES, ...CONTROLS_SPRITES },
  pictures: { ...MENU, ISTRUZIONI: CONTROLS_PAGE },
};
export default area;
