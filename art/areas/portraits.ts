// Who speaks: the pictures beside the dialogue box, by the numbers that the lines use.
import { PORTRAITS, type Portrait } from '../../src/content/speakers.ts';
import type { Area } from '../core/picture.ts';
import { drawPortrait } from '../interface/portraits.ts';

const animations = Object.entries(PORTRAITS).map(([name, number]) => [
  number,
  { frames: [drawPortrait(name as Portrait)] },
]);

const area: Area = {
  pictures: { DIALOGODARVELO: { size: [100, 100], animations: Object.fromEntries(animations) } },
};
export default area;
