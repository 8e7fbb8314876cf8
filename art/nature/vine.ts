// The thorny vines of which dangerous plants are made.
import { lightOf, MONSTER_LINE, shadowOf } from '../core/colour.ts';
import { filled, inked, stroked } from '../core/drawing.ts';
import { lerp, type Point, round } from '../core/geometry.ts';
import { ribbon } from '../core/paths.ts';

/**
 * Turns a spine of points into SVG markup for a tapering vine. Radii are interpolated along the
 * spine, and the ribbon built from both supplies the outline, the normals and the bands. Thorns
 * and rings look up spine, radii and normals with the same index, so these lists must stay in
 * step. The parts are joined from back to front: the body covers the roots of the thorns, and
 * shadow, light and rings lie on the body.
 */
interface VineStyle {
  /** Radius at the root and at the tip. */
  radii: [root: number, tip: number];
  colour: string;
  thorns: number;
  thornColour?: string;
  line?: number;
}

/** A vine along a spine. Thorns stand on its sides in turn, rings show its weight. */
export function drawVine(spine: Point[], style: VineStyle): string {
  const { colour, thorns, thornColour = '#e8c987', line = 3 } = style;
  const last = spine.length - 1;
  const radii = spine.map((_, i) => lerp(style.radii[0], style.radii[1], i / last));
  const body = ribbon(spine, radii);

  const thorn = (index: number): string => {
    // The half step centres a thorn in its share of the spine and keeps both end points free. With
    // 5 thorns and last = 10, they stand at points 1, 3, 5, 7 and 9.
    const i = 1 + Math.floor(((index + 0.5) / thorns) * (last - 1));
    const side = index % 2 ? 1 : -1;
    const [x, y] = spine[i];
    const [nx, ny] = body.normals[i];
    const tip = radii[i] * 1.55 + 10;
    const at = (out: number, along: number) =>
      `${round(x + nx * out * side - ny * along)} ${round(y + ny * out * side + nx * along)}`;
    const path = `M${at(radii[i] * 0.8, -8)}L${at(tip, 7)}L${at(radii[i] * 0.8, 8)}Z`;
    return inked(path, thornColour, line * 0.8, MONSTER_LINE);
  };

  const ring = (i: number): string => {
    const [x, y] = spine[i];
    const [nx, ny] = body.normals[i];
    const across = radii[i] * 0.75;
    const path = `M${round(x + nx * across)} ${round(y + ny * across)}
      Q${round(x + ny * 6)} ${round(y - nx * 6)} ${round(x - nx * across)} ${round(y - ny * across)}`;
    return stroked(path, shadowOf(colour, 0.5), 2, 0.6);
  };

  // As y grows downwards, a positive sum means that the normals mostly point up or right. The
  // shadow then takes the negative offsets and the light the positive ones.
  const facesLight = body.normals.reduce((sum, [nx, ny]) => sum + nx * 0.5 - ny, 0) > 0;
  const dark = facesLight ? -1 : 1;
  return (
    Array.from({ length: thorns }, (_, i) => thorn(i)).join('') +
    inked(body.outline, colour, line, MONSTER_LINE) +
    filled(body.band(dark * 0.98, dark * 0.2), shadowOf(colour, 0.42)) +
    filled(body.band(-dark * 0.55, -dark * 0.8, 1, last), lightOf(colour, 0.35), 0.8) +
    spine.map((_, i) => (i > 1 && i < last && i % 2 === 0 ? ring(i) : '')).join('')
  );
}
