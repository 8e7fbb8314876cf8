// What can lie in the item bar in Davi Town.
import type { Area } from '../core/picture.ts';
import { TOWN_ITEMS } from '../items/town.ts';

const area: Area = { pictures: TOWN_ITEMS };
export default area;
