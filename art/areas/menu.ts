// The main menu. Its panels and their answers are those of the menu in play.
import { type Area, states } from '../core/picture.ts';
import { CHAPTER_PAGES, PAGE } from '../shell/chapter-pages.ts';
import { MENU_THINGS, MENU_THINGS_SPRITES } from '../shell/menu-things.ts';
import { COVER_SPRITES, COVERS, MOUSE_POINTER } from '../shell/signs.ts';

const area: Area = {
  sprites: { ...MENU_THINGS_SPRITES, ...COVER_SPRITES },
  pictures: {
    ...MENU_THINGS,
    // Its frame ends the picture.
    PAGINA: states(PAGE.width, PAGE.height, CHAPTER_PAGES, { margin: 0 }),
    ...COVERS,
    ...MOUSE_POINTER,
  },
};
export default area;
