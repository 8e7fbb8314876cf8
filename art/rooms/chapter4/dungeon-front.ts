// Dark, soft pieces in front of the rooms deep underground. Tall ones belong to a room's ends, the others hang.
import { box, ellipse, filled, placed, stroked } from '../../core/drawing.ts';
import type { Point } from '../../core/geometry.ts';
import type { Picture } from '../../core/picture.ts';
import { drawBone } from '../../foes/bones.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { FRONT_GREENERY, frontPiece } from '../front.ts';

const DARK = '#172136';
const LIGHTER = '#2a3852';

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

const nearBone = (from: Point, to: Point): string =>
  drawBone(from, to, { half: 10, vine: false }).replace(/#[0-9a-f]{6}/g, DARK);

/** What remains of a long shift. */
const drawBones = (): string =>
  filled('M14 320C16 268 60 238 126 240C196 242 262 268 276 320Z', DARK) +
  nearBone([50, 262], [26, 182]) +
  nearBone([196, 262], [258, 196]) +
  nearBone([60, 250], [180, 214]) +
  filled('M66 196C52 140 84 104 126 104C168 104 196 138 186 186L170 198L168 226L92 226L90 206Z', DARK) +
  ellipse(108, 168, 15, 18, LIGHTER) +
  ellipse(150, 168, 14, 17, LIGHTER) +
  filled('M124 196L130 182L137 196Z', LIGHTER);

export const DUNGEON_FRONT = {
  ...FRONT_GREENERY,
  FRONTCAGE: frontPiece(240, 210, drawCage()),
  FRONTROOTS: frontPiece(330, 200, drawRoots()),
  FRONTBONES: frontPiece(290, 310, drawBones()),
} satisfies Record<string, Picture>;
