// What can lie in the item bar in the fifth chapter.
import type { Area } from '../core/picture.ts';
import { CHAPTER5_ITEMS } from '../items/chapter5.ts';

const area: Area = { pictures: CHAPTER5_ITEMS };
export default area;
