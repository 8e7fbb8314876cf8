// What can lie in the item bar in the third chapter.
import type { Area } from '../core/picture.ts';
import { CHAPTER3_ITEMS } from '../items/chapter3.ts';

const area: Area = { pictures: CHAPTER3_ITEMS };
export default area;
