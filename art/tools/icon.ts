// npm run icon   draws the icons under which the game stands on a phone's screen, and what the page around it shows
import { writeFile } from 'node:fs/promises';
import { box, circle, filled, gradient, placed } from '../core/drawing.ts';
import { COSTUMES } from '../figure/costumes.ts';
import { drawTolvanHead } from '../figure/head.ts';
import { pose, STANDING } from '../figure/pose.ts';
import { drawGrowth } from '../interface/leaves.ts';
import { drawPhone } from '../shell/signs.ts';
import { draw, save } from './pixels.ts';

const SIZE = 512;
const FOLDER = new URL('../../public/icons/', import.meta.url).pathname;

const { face, hair } = pose({ face: { turn: 1, mouth: 'grin', brow: { tilt: -4, raise: 3 } } }, STANDING);

const LEAVES: [x: number, y: number, turn: number, length: number][] = [
  [40, 500, -38, 260],
  [480, 510, 36, 280],
  [130, 540, -12, 220],
  [400, 550, 14, 230],
  [300, 590, -62, 300],
  [190, 600, 58, 300],
  [250, 600, -20, 190],
  [280, 600, 22, 200],
];

/** Fills the whole square: phones cut the shape that they like. */
const icon =
  `<defs>${gradient('night', [
    [0, '#12313a'],
    [1, '#2f8f63'],
  ])}</defs>` +
  box(0, 0, SIZE, SIZE, 'url(#night)') +
  circle(350, 130, 70, '#d9f5c0') +
  placed(236, 272, drawTolvanHead(face, hair, COSTUMES.work), { scale: 3 }) +
  LEAVES.map(([x, y, turn, length]) =>
    placed(
      x,
      y,
      filled(
        `M0 0C-${length * 0.28} -${length * 0.4} -${length * 0.16} -${length * 0.85} 0 -${length}C${length * 0.16} -${length * 0.85} ${length * 0.28} -${length * 0.4} 0 0Z`,
        '#174c3e',
      ),
      { turn },
    ),
  ).join('');

for (const size of [512, 192, 48])
  await save(`${FOLDER}icon-${size}.png`, draw(SIZE, SIZE, icon, size / SIZE));

/** In the lower left corner of the page, beside the picture. */
const corner = drawGrowth({
  seed: 5,
  count: 9,
  from: [-20, 330],
  to: [90, 420],
  turns: [6, 62],
  lengths: [110, 300],
  colours: ['#132c33', '#15343a', '#183d40'],
});
const view = 'xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"';
await writeFile(`${FOLDER}leaves.svg`, `<svg ${view}>${corner}</svg>\n`);
await save(`${FOLDER}phone.png`, draw(110, 194, placed(55, 97, drawPhone()), 2));
