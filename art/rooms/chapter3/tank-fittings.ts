// What hangs on the far wall of the great tanks: a porthole, an old pipe, a painted sign. No lines.
import { box, circle, ellipse, filled, gradient, placed, stroked } from '../../core/drawing.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/** Round and thick. The shelves of the next hall stand behind it, and among the bottles something looks in. */
const drawPorthole = (): Drawing => {
  // Here x is the middle and y the bottom. The body is 18 px wide up to 60 percent of the height,
  // the shoulders close in until 75 percent, and the neck is 8 px wide. A bottle 46 high on 112
  // has its shoulders between 84.4 and 77.5 and its top at 66.
  const bottle = (x: number, y: number, tall: number) =>
    filled(
      `M${x - 9} ${y}L${x - 9} ${y - tall * 0.6}L${x - 4} ${y - tall * 0.75}L${x - 4} ${y - tall}L${x + 4} ${y - tall}
      L${x + 4} ${y - tall * 0.75}L${x + 9} ${y - tall * 0.6}L${x + 9} ${y}Z`,
      '#6f9a8a',
    );
  // One place every 28 px, starting at 46; a height of 0 leaves the place empty. The two zeros on
  // the lower shelf clear the places at 102 and 130, where the dark shape with the eyes stands
  // between 102 and 148. Fill them and bottles would crowd behind it.
  const shelf = (y: number, heights: number[]) =>
    heights.map((tall, i) => (tall ? bottle(46 + i * 28, y, tall) : '')).join('') +
    box(20, y, 240, 8, '#54607e') +
    box(20, y + 8, 240, 5, '#1f2a48', { opacity: 0.5 });
  // The shadow gets its opacity by changing the finished tag of the circle, which works only while
  // that tag ends in a slash and a bracket; otherwise the shadow would turn solid. Everything from
  // the hall to the slanted shine is inside one clipped group of radius 96, which leaves 6 px of
  // the dark ring of 102 visible. A new thing behind the glass belongs before the closing of that
  // group.
  return {
    width: 280,
    height: 280,
    detail: 0.8,
    content:
      `<defs>${gradient('hall', [
        [0, '#2c3a5c'],
        [0.6, '#4f6484'],
        [1, '#7f98ac'],
      ])}</defs>` +
      circle(144, 146, 134, '#10283a').replace('/>', ' opacity="0.25"/>') +
      circle(140, 140, 132, '#7d88a6') +
      filled('M140 8A132 132 0 0 0 140 272A146 146 0 0 1 140 8Z', '#566080') +
      stroked('M152 14A126 126 0 0 1 262 112', '#dfe8f6', 5, 0.8) +
      Array.from({ length: 12 }, (_, i) => {
        // Twelve bolts, 30 degrees apart. The added 0.26 is about half a step, 15 degrees, so that
        // none sits exactly at the side, the top or the bottom.
        const angle = (i / 12) * 2 * Math.PI + 0.26;
        // A radius of 118 lies in the middle of the metal, between the dark ring at 102 and the
        // outer edge at 132. The first bolt comes to about 254, 170.
        const [x, y] = [140 + Math.cos(angle) * 118, 140 + Math.sin(angle) * 118];
        return circle(x, y, 7, '#47506e') + circle(x + 1, y - 1.5, 4.5, '#c3cee4');
      }).join('') +
      circle(140, 140, 102, '#3a4466') +
      `<clipPath id="glass"><circle cx="140" cy="140" r="96"/></clipPath><g clip-path="url(#glass)">` +
      box(40, 40, 200, 200, 'url(#hall)') +
      shelf(112, [46, 38, 50, 0, 42, 48, 36]) +
      shelf(186, [40, 50, 0, 0, 46, 38, 48]) +
      filled('M106 186C102 158 112 140 126 140C140 140 148 158 144 186Z', '#22304c') +
      circle(119, 160, 5.5, '#f2ffd0') +
      circle(133, 160, 5.5, '#f2ffd0') +
      circle(120, 161, 2.4, '#22304c') +
      circle(134, 161, 2.4, '#22304c') +
      filled('M60 240L150 30L190 30L100 240Z', '#e6f8ff', 0.16) +
      '</g>' +
      stroked('M66 176A82 82 0 0 0 120 220', '#e6f8ff', 4, 0.5),
  };
};

/**
 * A plain colour for the two stains on the pipe, unlike the RUST of the processing things, which
 * is a finished drawing.
 */
const RUST = '#a9755a';

/** As wide as his head, 320 high; pieces fit on each other. */
const drawOldPipe = (): Drawing => ({
  width: 116,
  height: 320,
  detail: 0.8,
  content:
    `<defs>${gradient(
      'pipe',
      [
        [0, '#3f4a6a'],
        [0.3, '#6f7c9c'],
        [0.76, '#c3cee0'],
        [1, '#8a96b2'],
      ],
      'right',
    )}</defs>` +
    box(0, 0, 24, 320, '#10283a', { opacity: 0.18 }) +
    box(16, 0, 84, 320, 'url(#pipe)') +
    filled('M16 60C40 66 44 96 34 128C30 150 46 170 40 214C36 236 24 240 16 244Z', RUST, 0.6) +
    filled('M100 150C82 158 80 190 90 204C94 226 84 240 100 262Z', RUST, 0.45) +
    ellipse(56, 118, 11, 15, '#26324e') +
    stroked('M46 110A12 16 0 0 1 64 108', '#d9a486', 3) +
    box(6, 0, 104, 30, 'url(#pipe)', { radius: 4 }) +
    box(6, 0, 104, 5, '#eef4fc', { radius: 2, opacity: 0.8 }) +
    box(6, 26, 104, 6, '#26324e', { opacity: 0.6 }) +
    [22, 46, 70, 94].map((x) => circle(x, 15, 4.6, '#47506e')).join(''),
});

/** Where it breaks off, it has begun to grow. */
const drawPipeEnd = (): Drawing => ({
  width: 150,
  height: 150,
  detail: 0.8,
  content:
    ellipse(74, 14, 42, 12, '#1f2a46') +
    filled('M32 0L116 0L116 20L104 40L94 24L80 46L66 26L52 36L44 20L32 26Z', '#7d6a70') +
    filled('M32 0L52 0L52 36L44 20L32 26Z', '#4f4a5e') +
    [
      [50, 20, 168, 92],
      [74, 26, 184, 112],
      [96, 20, 198, 84],
      [64, 24, 150, 62],
      [88, 24, 216, 60],
    ]
      .map(([x, y, turn, length]) => placed(x, y, drawLeaf(length, 11, turn, '#5f9f58', { lined: false })))
      .join(''),
});

/** Painted on the plates, when there were still people who had to be told what is in there. */
const painted = (content: string): Drawing => ({
  width: 210,
  height: 250,
  detail: 0.7,
  content:
    `<g opacity="0.62">${stroked('M105 12A93 93 0 1 1 104.900 12', '#fffbe6', 10)}${content}</g>` +
    [40, 84, 128, 166]
      .map((x, i) =>
        stroked(`M${x} ${176 + (i % 2) * 18}L${x + 2} ${226 + (i % 3) * 10}`, '#fffbe6', 5, 0.28),
      )
      .join(''),
});
/**
 * Only the inside of a sign; painted adds the ring and the drips and makes it paler. It has to
 * stay within the ring, which has its middle at 105, 105 and a radius of 93. The ring's path ends
 * at 104.900 instead of 105 because an arc that ends exactly where it starts is not drawn at all.
 */
const leafSign =
  filled('M105 172C56 150 52 84 105 42C158 84 154 150 105 172Z', '#fffbe6') +
  stroked('M105 178L105 76M105 128L128 106M105 148L82 126', '#7fae4e', 6);
/**
 * Uses the same 210 x 250 space as the leaf. The round part is half a circle of radius 43 from 148
 * to 62, so those three numbers have to change together.
 */
const dropSign =
  filled('M105 40C134 82 148 102 148 128A43 43 0 0 1 62 128C62 102 76 82 105 40Z', '#fffbe6') +
  stroked('M80 130A26 26 0 0 0 104 154', '#7fb4dc', 7);

/** The surface as a diver sees it: a bright window over his head, and rings in it. */
const drawDaylight = (): Drawing => {
  // Written out by hand because it needs an outline without a filling. All rings share the middle
  // 360, 44, and the smaller they are, the stronger they get, which draws the eye to the centre.
  const ring = (rx: number, ry: number, opacity: number) =>
    `<ellipse cx="360" cy="44" rx="${rx}" ry="${ry}" fill="none" stroke="#ffffff" stroke-width="5" opacity="${opacity}"/>`;
  return {
    width: 720,
    height: 92,
    detail: 0.6,
    content:
      ellipse(360, 42, 352, 38, '#ffffff', 0.42) +
      ellipse(360, 38, 262, 26, '#ffffff', 0.6) +
      ring(310, 33, 0.7) +
      ring(200, 20, 0.8) +
      ring(110, 11, 0.9),
  };
};

/** On a chain, still lit. Somebody wanted to repair it where nobody would look. */
const drawDrownedMachine = (): Drawing => ({
  width: 250,
  height: 470,
  detail: 0.6,
  content:
    stroked('M125 16L125 84M46 128L125 84L208 148', '#4a5f88', 8) +
    // The hook in the wall.
    box(91, 0, 68, 24, '#8fabd6', { radius: 5 }) +
    box(91, 19, 68, 5, '#3f5684', { radius: 2 }) +
    circle(102, 11, 4, '#3f5684') +
    circle(148, 11, 4, '#3f5684') +
    placed(
      125,
      280,
      box(-86, -150, 172, 300, '#5f7cae', { radius: 10 }) +
        box(-86, -150, 36, 300, '#45608f', { radius: 10 }) +
        box(-66, -128, 96, 190, '#c9ecf2', { radius: 5 }) +
        [-74, -22, 30].map((y) => box(-66, y, 96, 7, '#5f7cae')).join('') +
        [-50, -22, 8]
          .flatMap((x, i) =>
            [-74, -22].map((y) => box(x, y - 32 + i * 3, 15, 32 - i * 3, '#e0a070', { radius: 4 })),
          )
          .join('') +
        box(44, -112, 28, 46, '#2f4670', { radius: 4 }) +
        circle(58, -40, 6, '#f2ffd0') +
        box(-60, 88, 108, 34, '#2f4670', { radius: 5 }) +
        placed(-8, 116, drawLeaf(74, 14, 34, '#6fa88a', { lined: false })) +
        placed(-24, 116, drawLeaf(60, 12, -40, '#6fa88a', { lined: false })),
      { turn: 7 },
    ),
});

/**
 * The pipe and its broken end do not line up by their corners: the pipe's body spans 16 to 100 in
 * its box, the stump 32 to 116, so the end has to be placed 16 px further left. On the drowned
 * machine the chain ends at two heights, 128 and 148, because the machine hangs turned by 7;
 * change the turn and the chain has to follow.
 */
export const TANK_FITTINGS = {
  drownedMachine: drawDrownedMachine(),
  porthole: drawPorthole(),
  oldPipe: drawOldPipe(),
  pipeEnd: drawPipeEnd(),
  leafSign: painted(leafSign),
  dropSign: painted(dropSign),
  daylight: drawDaylight(),
};
