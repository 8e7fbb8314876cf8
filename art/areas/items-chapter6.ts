// What can lie in the item bar in the sixth chapter.
import type { Area } from '../core/picture.ts';
import { CHAPTER6_ITEMS } from '../items/chapter6.ts';

const area: Area = { pictures: CHAPTER6_ITEMS };
export default area;
