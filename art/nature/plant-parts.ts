// What dangerous plants are made of: thorny vines and saw-edged leaves.
import { lightOf, MONSTER_LINE, shadowOf } from '../core/colour.ts';
import { filled, inked, stroked } from '../core/drawing.ts';
import { lerp, type Point, rotation, round, type Transform } from '../core/geometry.ts';
import { ribbon, warp } from '../core/paths.ts';

/**
 * Draws two plant parts as markup: a vine that follows a spine of points, and a leaf with toothed
 * edges. The vine's width runs evenly from root to tip, and its thorns, rings and shading are all
 * placed by the normals of the ribbon built from it. The leaf is first laid out straight, then
 * every path of it goes through the same bend and turn, so outline, shade and midrib stay
 * together.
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
  // The spine needs at least two points; with one, `last` is 0 and the division gives no number.
  const radii = spine.map((_, i) => lerp(style.radii[0], style.radii[1], i / last));
  const body = ribbon(spine, radii);

  const thorn = (index: number): string => {
    // Spreads the thorns evenly, keeping off the root: with 9 points and 4 thorns they stand at 1,
    // 3, 5 and 7.
    const i = 1 + Math.floor(((index + 0.5) / thorns) * (last - 1));
    const side = index % 2 ? 1 : -1;
    const [x, y] = spine[i];
    const [nx, ny] = body.normals[i];
    const tip = radii[i] * 1.55 + 10;
    // `out` goes along the normal and `along` at a right angle to it, following the vine. The
    // thorn's foot sits at 0.8 of the radius, inside the body, which is drawn later and hides it.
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

  // Adds up how far the normals point up and a little to the right, where the light comes from. A
  // positive sum means their side is lit, so the shadow goes to the other one. It is decided once
  // for the whole vine.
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

/** A leaf with teeth on both edges, from its stalk at 0,0; angle 0 grows upward. */
export function drawSawLeaf(length: number, width: number, angle: number, colour: string): string {
  const turn = rotation(angle);
  // The bend grows with the square of the height: a leaf of length 100 moves sideways 5.5 at half
  // height and 22 at the tip. It comes before the turn, so the leaf curves the same way at any
  // angle.
  const place: Transform = (x, y) => turn(x + length * 0.22 * (y / length) ** 2, y);
  const edge = (side: number) =>
    [1, 2, 3, 4, 5, 6].map((step): [inner: string, tip: string] => {
      const share = step / 7;
      const half = Math.sin(Math.PI * Math.min(1, share * 0.86 + 0.1)) * width * side;
      // Each tooth is a notch at 0.74 of the half width, then a point at 1.16, slightly nearer the
      // tip of the leaf.
      return [`L${half * 0.74} ${-length * (share - 0.05)}`, `L${half * 1.16} ${-length * share}`];
    });
  const right = edge(1).map(([inner, tip]) => inner + tip);
  // The outline climbs the right edge and comes down the left, so here both the teeth and the two
  // points of each are reversed; otherwise the path would cross itself.
  const left = edge(-1)
    .map(([inner, tip]) => tip + inner)
    .reverse();
  const shade = `M0 0L${-width * 0.5} ${-length * 0.2}L${-width * 0.72} ${-length * 0.5}
    L${-width * 0.4} ${-length * 0.8}L0 ${-length}Z`;
  return (
    inked(warp(`M0 0${right.join('')}L0 ${-length}${left.join('')}Z`, place), colour, 3, MONSTER_LINE) +
    filled(warp(shade, place), shadowOf(colour, 0.36)) +
    stroked(warp(`M0 0L0 ${-length * 0.45}L0 ${-length * 0.88}`, place), lightOf(colour, 0.4), 2.4)
  );
}
