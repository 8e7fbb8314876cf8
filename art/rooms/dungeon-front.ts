// Dark, soft pieces in front of the rooms deep underground. Tall ones belong to a room's ends, the others hang.
import { blurred, box, circle, ellipse, filled, placed, stroked } from '../core/drawing.ts';
import { type Picture, stillOf } from '../core/picture.ts';
import { drawBone } from '../foes/bones.ts';
import { SET_SPRITES } from './corridor-set.ts';
import { drawLeaf } from './foliage.ts';

const DARK = '#172136';
const LIGHTER = '#2a3852';

const soft = (width: number, height: number, content: string): Picture =>
  stillOf({ width, height, detail: 0.5, content: blurred('soft', 3.2, content) });

/** A birdcage for somebody larger than a bird. */
const drawCage = (): string =>
  stroked('M120 -20L120 26', DARK, 9) +
  filled('M40 90C44 44 82 24 120 24C158 24 196 44 200 90Z', DARK) +
  [46, 83, 120, 157, 194].map((x) => box(x - 5, 84, 10, 106, DARK)).join('') +
  box(34, 184, 172, 16, LIGHTER, { radius: 6 }) +
  placed(150, 190, drawLeaf(60, 13, 168, LIGHTER, { lined: false, rib: false }));

/** Roots that have come through the ceiling and feel their way. */
const drawRoots = (): string =>
  stroked('M-10 -20C60 60 40 120 96 150C130 168 150 150 176 176', DARK, 17) +
  stroked('M70 -20C110 40 190 50 240 20C280 0 300 20 330 -20M150 36C160 80 210 90 222 130', DARK, 12) +
  placed(98, 152, drawLeaf(46, 11, 160, LIGHTER, { lined: false, rib: false })) +
  placed(222, 128, drawLeaf(40, 10, 190, LIGHTER, { lined: false, rib: false }));

/** Somebody sat down here to wait for the end of a shift. */
const drawBones = (): string =>
  filled('M-20 320C-10 230 60 190 120 200C190 212 240 260 260 320Z', DARK) +
  circle(120, 176, 46, DARK) +
  filled('M86 196L150 196L144 232L98 232Z', DARK) +
  ellipse(108, 176, 11, 13, LIGHTER) +
  ellipse(140, 176, 10, 12, LIGHTER) +
  `<g opacity="0.5">${drawBone([190, 200], [270, 150], { half: 9, vine: false }).replace(/#[0-9a-f]{6}/g, LIGHTER)}</g>`;

export const DUNGEON_FRONT = {
  FRONTLEAVES: stillOf(SET_SPRITES.frontLeaves),
  FRONTVINE: stillOf(SET_SPRITES.frontVine),
  FRONTCAGE: soft(240, 210, drawCage()),
  FRONTROOTS: soft(330, 200, drawRoots()),
  FRONTBONES: soft(290, 310, drawBones()),
} satisfies Record<string, Picture>;
