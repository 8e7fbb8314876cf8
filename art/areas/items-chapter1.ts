// What can lie in the item bar in the first chapter.
import type { Area } from '../core/picture.ts';
import { CHAPTER1_ITEMS } from '../items/chapter1.ts';

const area: Area = { pictures: CHAPTER1_ITEMS };
export default area;
