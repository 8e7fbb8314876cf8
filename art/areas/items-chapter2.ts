// What can lie in the item bar in the second chapter.
import type { Area } from '../core/picture.ts';
import { CHAPTER2_ITEMS } from '../items/chapter2.ts';

const area: Area = { pictures: CHAPTER2_ITEMS };
export default area;
