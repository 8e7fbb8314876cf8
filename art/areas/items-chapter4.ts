// What can lie in the item bar in the fourth chapter.
import type { Area } from '../core/picture.ts';
import { CHAPTER4_ITEMS } from '../items/chapter4.ts';

const area: Area = { pictures: CHAPTER4_ITEMS };
export default area;
