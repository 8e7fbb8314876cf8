// Steel doors of the security area: a reader, a pictogram, and a leaf that slides into the wall.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  glow,
  gradient,
  linedBox,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';

const STEEL = '#8b97ab';

interface SteelDoor {
  width: number;
  /** What is painted or scratched on the leaf, around 0,0. */
  sign: string;
  /** Light of the room behind it, seen when it is open. */
  beyond?: Stops;
  isOpen?: boolean;
  /** Still shut, but its reader is green. */
  takesCard?: boolean;
  /** Where the card reader hangs. */
  reader?: 'left' | 'right';
  tint?: string;
  /** Lies over the leaf, in the box of the door. */
  details?: string;
}

/** At hand height; red refuses, green lets in. */
function drawReader(isGreen: boolean): string {
  const light = isGreen ? '#8fe65a' : '#ff5a45';
  return (
    `<defs>${glow('r', [
      [0, light, 0.8],
      [1, light, 0],
    ])}</defs>` +
    linedBox(-13, -24, 26, 48, '#33405a', 4) +
    box(-8, -18, 16, 13, light, { radius: 2 }) +
    box(-9, 4, 18, 4, '#14202f') +
    box(-9, 12, 18, 4, '#14202f') +
    ellipse(0, -12, 26, 24, 'url(#r)')
  );
}

/** 380 high, its foot on the floor. */
export function drawSteelDoor(door: SteelDoor): Drawing {
  const { width, sign, isOpen = false, takesCard = false, reader, tint = STEEL, details = '' } = door;
  const beyond: Stops = door.beyond ?? [
    [0, '#2b3a58'],
    [1, '#7fa9c0'],
  ];
  const [left, inner] = [18, width - 36];
  const readerX = reader === 'left' ? 12 : width - 12;
  const shown = isOpen ? 24 : inner;
  const leaf =
    box(left, 20, shown, 360, tint) +
    box(left, 20, Math.min(shown, inner * 0.2), 360, shadowOf(tint, 0.26)) +
    (isOpen
      ? box(left + shown - 4, 20, 4, 360, outlineOf(tint))
      : box(left + inner - 8, 24, 4, 350, lightOf(tint, 0.5)) +
        [64, 330].map((y) => box(left + 8, y, inner - 16, 5, shadowOf(tint, 0.3))).join('') +
        [40, 356]
          .flatMap((y) => [left + 12, left + inner - 12].map((x) => circle(x, y, 3, lightOf(tint, 0.4))))
          .join('') +
        placed(width / 2, 150, sign) +
        box(left + 10, 288, inner - 20, 26, '#f2c53a', { radius: 2 }) +
        Array.from({ length: Math.floor((inner - 20) / 26) }, (_, i) =>
          filled(
            `M${left + 12 + i * 26} 314L${left + 24 + i * 26} 288L${left + 35 + i * 26} 288L${left + 23 + i * 26} 314Z`,
            '#33405a',
          ),
        ).join(''));
  return {
    width,
    height: 410,
    content:
      `<defs>${gradient('beyond', beyond)}${gradient('spill', [
        [0, beyond[beyond.length - 1][1], isOpen ? 0.55 : 0],
        [1, beyond[beyond.length - 1][1], 0],
      ])}</defs>` +
      linedBox(0, 0, width, 380, '#66718a', 5) +
      box(6, 5, width - 12, 6, '#8d99b0') +
      box(left, 20, inner, 360, 'url(#beyond)') +
      (isOpen
        ? filled(`M${left} 380L${left + 30} 322L${width - 44} 322L${width - 18} 380Z`, '#4a5f7a', 0.6)
        : '') +
      leaf +
      details +
      (reader ? placed(readerX, 196, drawReader(isOpen || takesCard)) : '') +
      filled(`M${left} 380L${width - 18} 380L${width} 410L0 410Z`, 'url(#spill)'),
  };
}

const PALE = '#f0ead6';

export const SERVER_SIGN =
  box(-26, -34, 52, 68, '#33405a', { radius: 5 }) +
  [-26, -8, 10]
    .map((y) => box(-19, y, 38, 13, PALE, { radius: 2 }) + circle(12, y + 6.5, 3, '#3f9a6a'))
    .join('');

/** Scratched with something pointed, by somebody in a good mood. */
export const CROWN_SIGN = stroked(
  'M-34 22L-40 -20L-20 2L-6 -32L6 0L22 -30L28 4L42 -18L34 24ZM-32 32L34 33M-28 20L30 22',
  PALE,
  4,
);

export const WAY_OUT_SIGN =
  box(-30, -28, 60, 56, '#3f7a6a', { radius: 5 }) + stroked('M-16 0L16 0M4 -13L17 0L4 13', PALE, 7);
