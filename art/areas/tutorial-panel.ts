// What explains the controls and the missions in Davi Town.
import type { Area } from '../core/picture.ts';
import { PANEL, PANEL_SPRITES } from '../interface/instructions.ts';

const area: Area = { sprites: PANEL_SPRITES, pictures: PANEL };
export default area;
