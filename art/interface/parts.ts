// What the whole interface is made of: its colours, plates that stretch, and round buttons.
import { lightOf, mix, shadowOf } from '../core/colour.ts';
import { box, circle, glow, gradient, placed, stroked } from '../core/drawing.ts';
import { type Frame, type Picture, states } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';

export const CREAM = '#fff4d8';
export const ACTION = '#f2b632';
export const MOVE = '#5fc9bd';
export const NAVY = '#12212b';
/** Raised metal, and the edge that catches the light. */
export const STEEL = '#2b4353';
export const EDGE = '#6f8d9c';
export const YES = '#3f9c5a';
export const NO = '#c8463a';

interface PlateStyle {
  colour?: string;
  edge?: string;
  radius?: number;
  opacity?: number;
}

/** A dark plate with a thin light edge, a little lighter at its top. */
export function drawPlate(width: number, height: number, style: PlateStyle = {}): string {
  const { colour = NAVY, edge = EDGE, radius = 10, opacity = 0.94 } = style;
  const face = gradient('plate', [
    [0, lightOf(colour, 0.12), opacity],
    [0.35, colour, opacity],
    [1, mix(colour, '#081118', 0.25), opacity],
  ]);
  return `<defs>${face}</defs>${box(1, 1, width - 2, height - 2, 'url(#plate)', { radius, line: edge, width: 2 })}`;
}

/** The small drawing from which a plate is stretched. */
export const plateSprite = (height: number, style?: PlateStyle, sign = '', width = 48): Drawing => ({
  width,
  height,
  content: drawPlate(width, height, style) + sign,
});

/** A plate that stretches with its words; each state has its own small sprite. */
export const plate = (
  width: number,
  height: number,
  sprites: string[],
  shape: Pick<Picture, 'corner' | 'sign'>,
): Picture =>
  states(
    width,
    height,
    sprites.map((sprite): Frame => [{ sprite, x: 0, y: 0 }]),
    shape,
  );

/** A round button. Held down it sinks and lights up, so that it shows around a thumb. */
export function drawRoundButton(sign: string, colour: string, radius: number, isHeld = false): string {
  const face = isHeld ? mix(colour, NAVY, 0.42) : '#1d3442';
  const shade = glow('button', [
    [0, lightOf(face, 0.1)],
    [0.7, face],
    [1, mix(face, '#081118', 0.45)],
  ]);
  const light = glow('light', [
    [0.72, colour, 0.75],
    [1, colour, 0],
  ]);
  const shine = radius * 0.74;
  return (
    `<defs>${shade}${light}</defs>` +
    (isHeld ? circle(0, 0, radius + 8, 'url(#light)') : '') +
    circle(0, 0, radius, NAVY) +
    circle(0, 0, radius - 4, 'url(#button)', isHeld ? lightOf(colour, 0.6) : colour, isHeld ? 5 : 3.5) +
    stroked(
      `M${-shine * 0.8} ${-shine * 0.6}A${shine} ${shine} 0 0 1 ${shine * 0.8} ${-shine * 0.6}`,
      '#ffffff',
      3,
      isHeld ? 0.12 : 0.22,
    ) +
    placed(0, isHeld ? 2 : 0, sign, { scale: (radius / 46) * (isHeld ? 0.94 : 1) })
  );
}

/** A tick in a green disc: done, saved. */
export const drawTick = (radius: number): string =>
  circle(0, 0, radius, YES, lightOf(YES, 0.5), radius * 0.12) +
  placed(0, 0, stroked('M-5 0L-1.5 4L5.5 -4', CREAM, 3.2), { scale: radius / 11 });

/** A thick button that looks as if it could be pressed. */
export function drawAnswer(width: number, height: number, colour: string): string {
  const face = gradient('face', [
    [0, lightOf(colour, 0.28)],
    [0.5, colour],
    [1, shadowOf(colour, 0.2)],
  ]);
  return (
    `<defs>${face}</defs>` +
    box(4, 10, width - 8, height - 14, '#081118', { radius: 22 }) +
    box(6, 12, width - 12, height - 18, shadowOf(colour, 0.5), { radius: 20 }) +
    box(6, 8, width - 12, height - 21, 'url(#face)', { radius: 20, line: lightOf(colour, 0.6), width: 2.5 }) +
    stroked(`M26 17L${width - 26} 17`, '#ffffff', 3, 0.3)
  );
}
