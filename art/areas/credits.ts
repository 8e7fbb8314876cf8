// The heading of the credits: a vine between two leaves, before and after its light goes on.
import { lightOf, shadowOf } from '../core/colour.ts';
import { circle, placed, stroked } from '../core/drawing.ts';
import { type Area, states } from '../core/picture.ts';
import { drawLeaf } from '../nature/foliage.ts';

/**
 * Draws the heading twice, unlit and lit, and offers the two as the states of one picture, unlit
 * first. The shapes are the same in both, so only colours change when the light goes on.
 */
function drawHeading(isLit: boolean): string {
  const green = isLit ? '#7fd05a' : '#3f6a58';
  const vine = 'M40 52C90 20 130 78 200 46C270 14 310 72 360 40';
  const tendril = (x: number, y: number, side: number) =>
    stroked(
      `M${x} ${y}c${8 * side} -16 ${26 * side} -14 ${22 * side} 0c-${side * 4} 8 ${-side * 12} 4 ${-side * 10} -3`,
      green,
      3,
    );
  const buds = [120, 200, 280].map((x, i) =>
    circle(x, [50, 46, 40][i], 7, isLit ? '#ff9fc8' : '#6a5a74', shadowOf(green, 0.6), 2),
  );
  // The vine is stroked three times along one path, widest first: 11 dark under 6 green leaves a
  // rim of 2.5 on each side, and the thin light line must come last to stay visible.
  return (
    stroked(vine, shadowOf(green, 0.7), 11) +
    stroked(vine, green, 6) +
    stroked(vine, lightOf(green, 0.5), 1.8, 0.8) +
    tendril(86, 38, 1) +
    tendril(318, 52, -1) +
    placed(44, 50, drawLeaf(46, 17, -96, green) + drawLeaf(34, 13, -40, green)) +
    placed(356, 42, drawLeaf(46, 17, 96, green) + drawLeaf(34, 13, 40, green)) +
    buds.join('')
  );
}

const area: Area = {
  pictures: { CREDITI: states(400, 90, [drawHeading(false), drawHeading(true)], { margin: 8 }) },
};
export default area;
