// What stands in the snow: firs, the penguins' house, and the flakes that fall before everything.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  inked,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { round, sine } from '../../core/geometry.ts';
import type { Animation } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const SNOW = '#f5f8fc';
const SNOW_SHADE = '#b4c7e3';

/** One tier of branches: its point at 0,0, its skirt at `height`, the snow lying on it. */
function drawTier(width: number, height: number, green: string): string {
  // All measures below are shares of this half width and of the height, so a tier of any size
  // keeps the same shape.
  const half = width / 2;
  // Places of the tips from -1 at the left end to 1 at the right. They must rise, because the
  // skirt is drawn in one go from left to right.
  const teeth = [-0.72, -0.42, -0.1, 0.24, 0.56, 0.8];
  // Every tooth is a notch, a little to the left and higher up, followed by its tip. With half and
  // height both 100, the second goes to -52, 86 and then to -42, 107. The text holds only line
  // commands and needs a path that has already reached the left corner.
  const skirt = teeth
    .map(
      (x, i) =>
        `L${round(x * half - half * 0.1)} ${round(height * (i % 2 ? 0.86 : 0.9))}L${round(x * half)} ${round(height * (1.02 + (i % 2) * 0.05))}`,
    )
    .join('');
  // Down the left edge, along the teeth and up the right edge, back to the point.
  const branch = `M0 0C${-half * 0.3} ${height * 0.4} ${-half * 0.6} ${height * 0.72} ${-half} ${height * 0.96}${skirt}L${half} ${height * 0.94}C${half * 0.6} ${height * 0.7} ${half * 0.3} ${height * 0.4} 0 0Z`;
  // Begins 4 above the point, so the tip is white as well. Its wavy lower edge ends before the
  // teeth, and at the left it stops at 0.8 of the half width, so green shows on both sides of the
  // snow's edge.
  const load = `M0 -4C${half * 0.34} ${height * 0.34} ${half * 0.62} ${height * 0.66} ${half * 0.98} ${height * 0.88}
    C${half * 0.8} ${height * 0.96} ${half * 0.7} ${height * 0.74} ${half * 0.52} ${height * 0.78}
    C${half * 0.36} ${height * 0.86} ${half * 0.3} ${height * 0.54} ${half * 0.12} ${height * 0.62}
    C${-half * 0.04} ${height * 0.74} ${-half * 0.14} ${height * 0.5} ${-half * 0.28} ${height * 0.64}
    C${-half * 0.42} ${height * 0.8} ${-half * 0.56} ${height * 0.7} ${-half * 0.8} ${height * 0.84}
    C${-half * 0.56} ${height * 0.66} ${-half * 0.3} ${height * 0.36} 0 -4Z`;
  // Follows the left side of `load` backwards with the same points, from the tip to 0.8 and back
  // to 0.28. Whoever changes the one has to change the other, or the shade will stick out of the
  // snow.
  const shade = `M0 -4C${-half * 0.3} ${height * 0.36} ${-half * 0.56} ${height * 0.66} ${-half * 0.8} ${height * 0.84}
    C${-half * 0.56} ${height * 0.7} ${-half * 0.42} ${height * 0.8} ${-half * 0.28} ${height * 0.64}
    C${-half * 0.22} ${height * 0.56} ${-half * 0.12} ${height * 0.3} 0 -4Z`;
  // The dark strip goes onto the green first, then the snow over both, and the snow's own shade
  // last.
  return (
    furniture(branch, green, 2) +
    filled(
      `M0 0C${-half * 0.3} ${height * 0.4} ${-half * 0.6} ${height * 0.72} ${-half} ${height * 0.96}L${-half * 0.42} ${height * 0.9}Z`,
      shadowOf(green, 0.3),
    ) +
    inked(load, SNOW, 1.4, mix(outlineOf(green), SNOW_SHADE, 0.3)) +
    filled(shade, SNOW_SHADE)
  );
}

const [GREEN, BARK] = ['#5d9089', '#8a6656'];

/** Branches from below: where each tier's point is, its width and its height. */
const TIERS: [y: number, width: number, height: number][] = [
  [232, 236, 146],
  [160, 198, 128],
  [92, 156, 112],
  [32, 110, 92],
];

/**
 * Drawn in the coordinates of the full fir and painted last there, to bury the end of the trunk.
 * The young fir shrinks it to 0.64 and shifts it by 46, 150, which brings its middle back to about
 * x 130 and its lower edge to y 419.
 */
const drawFoot = (): string =>
  inked(
    'M62 420C70 402 96 398 112 408C124 400 150 398 160 408C174 402 194 408 200 420Z',
    SNOW,
    1.4,
    '#8ea6c8',
  ) + filled('M62 420C70 402 96 398 112 408C96 406 82 410 78 420Z', SNOW_SHADE);

/**
 * Just the visible stump. Its upper end at y 350 disappears behind the lowest tier, whose skirt
 * hangs to about y 378.
 */
const drawTrunk = (): string =>
  furniture('M116 416L119 350L141 350L146 416C136 412 124 412 116 416Z', BARK, 2) +
  filled('M116 416L119 350L127 350L126 413Z', shadowOf(BARK, 0.4));

/** A snowy fir, 260 x 420. `bow` leans its upper half over, degrees for each tier. */
function drawFir(bow = 0): string {
  // These three are carried from tier to tier, so `TIERS` has to run from the bottom up. The start
  // is the middle of the lowest skirt: x 130, y 232 + 146 = 378.
  let [x, foot, turn] = [130, TIERS[0][0] + TIERS[0][2], 0];
  const tiers = TIERS.map(([y, width, height], i) => {
    // The lean adds up on the way: a bow of 7 gives 7, 14, 21 and 28 degrees, and the fir curves
    // instead of tipping over stiffly.
    turn += bow;
    const tall = foot - y;
    const lean = (turn * Math.PI) / 180;
    // Swings the point of the tier around its foot. With a bow of 7, the lowest point goes from
    // 130, 232 to about 148, 233; with 0 it stays where `TIERS` puts it.
    const top = [x + Math.sin(lean) * tall, foot - Math.cos(lean) * tall];
    // The point is the tier's origin, so it is placed there and turned around it. The small step
    // to the left or right keeps the tiers from standing in one straight line.
    const tier = placed(
      top[0] + (i % 2 ? 3 : -2),
      top[1],
      drawTier(width, height, mix(GREEN, '#7fb0a2', i * 0.12)),
      {
        turn,
      },
    );
    // The topmost tier has no successor, and nothing is left to carry on.
    const next = TIERS[i + 1];
    if (next) {
      // The next tier begins where its skirt lies on this one.
      const share = (next[0] + next[2] - y) / height;
      // Goes back down the leaning axis from the point to where the next skirt lies. For the
      // second tier that is 160 + 128 - 232 = 56 below the first point, a share of about 0.38; in
      // an upright fir its foot comes out at y 288.
      x = top[0] - Math.sin(lean) * height * share;
      foot = top[1] + Math.cos(lean) * height * share;
    }
    return tier;
  });
  // Tiers are joined from the bottom up, so each one lies over the one below. Shadow, trunk and
  // snow at the foot take no part in the bow and hold the fir in its place.
  return placed(130, 414, contactShadow(76)) + drawTrunk() + tiers.join('') + drawFoot();
}

/** Not yet as tall as Tolvan. */
const drawYoungFir = (): string =>
  placed(130, 414, contactShadow(52)) +
  placed(48, 150, drawTrunk(), { scale: 0.64 }) +
  placed(130, 290, drawTier(136, 96, '#76aa98')) +
  placed(132, 236, drawTier(98, 78, '#86b8a4')) +
  placed(46, 150, drawFoot(), { scale: 0.64 });

/** Something has bitten off its top, and did not like it. */
const drawBrokenFir = (): string =>
  placed(130, 414, contactShadow(76)) +
  furniture(
    'M112 416L118 150L126 128L131 146L138 118L144 140L150 130L148 416C138 412 124 412 112 416Z',
    BARK,
    2,
  ) +
  filled('M112 416L118 150L126 128L126 413Z', shadowOf(BARK, 0.4)) +
  filled('M118 152L126 128L131 146L138 118L144 140L150 130L149 156C140 162 128 162 118 152Z', '#e9cfa4') +
  placed(128, TIERS[0][0], drawTier(TIERS[0][1], TIERS[0][2], GREEN)) +
  placed(134, 176, drawTier(150, 104, mix(GREEN, '#7fb0a2', 0.12))) +
  placed(300, 396, drawTier(62, 88, '#76aa98'), { turn: 80 }) +
  drawFoot();

/** Somebody lives in the fir. His eyes open for a moment, now and then. */
export function watchedFir(): Animation {
  // Drawn once and used in all frames, so nothing but the eyes can change between them.
  const fir = drawFir();
  // `open` flattens the eyes in height and shrinks the pupils; `look` moves the pupils sideways. A
  // shift of 2 with a radius of 2.6 stays well within an eye of 6.5.
  const eyes = (open: number, look = 0) =>
    filled('M106 262C114 251 150 251 158 262C152 274 112 274 106 262Z', '#29495a') +
    [119, 144]
      .map(
        (x) => ellipse(x, 262.5, 6.5, 6.5 * open, '#e9f7b0') + circle(x + look, 262.5, 2.6 * open, '#1b2230'),
      )
      .join('');
  // Twenty-two frames with closed eyes against six with eyes: he half opens them, looks left,
  // looks right and half closes them. Spread evenly over nine seconds, that is a glance of not
  // quite two seconds.
  const asleep = Array<string>(22).fill(fir);
  return {
    frames: [
      ...asleep,
      ...[eyes(0.3), eyes(1, -2), eyes(1, -2), eyes(1, 2), eyes(1, 2), eyes(0.3)].map((pair) => [fir, pair]),
    ],
    seconds: 9,
  };
}

/** It bows to whoever passes: five frames, from left to right. */
export const bowingFir = (): Animation => ({ frames: [-7, -3.5, 0, 3.5, 7].map((bow) => drawFir(bow)) });

/**
 * Both are finished drawings without a phase, made while the module loads. The tiers, colours and
 * helpers they use must therefore be defined further up.
 */
export const YOUNG_FIR = drawYoungFir();
export const BROKEN_FIR = drawBrokenFir();

const STEEL = '#8fa2b8';

/** A pylon of the chair lift, 200 x 390. The lift has not run since the company bought the mountain. */
export const drawPylon = (): string =>
  placed(100, 384, contactShadow(60)) +
  furniture('M82 386L92 40L108 40L118 386Z', STEEL, 2.2) +
  filled('M82 386L92 40L97 40L94 386Z', shadowOf(STEEL, 0.3)) +
  stroked('M90 110H110M88 180H112M86 250H114M85 320H115', shadowOf(STEEL, 0.4), 3) +
  furniture('M14 30L186 30L180 48L20 48Z', lightOf(STEEL, 0.12), 2.2) +
  [30, 54, 146, 170].map((x) => circle(x, 26, 8, '#4f6074', outlineOf(STEEL), 2)).join('') +
  inked('M60 28C74 14 90 18 100 14C116 12 130 20 142 28Z', SNOW, 1.4, '#8ea6c8') +
  inked('M60 390C68 370 92 366 104 376C120 366 142 372 148 390Z', SNOW, 1.4, '#8ea6c8');

/** Leaves for hair, and two eyes: a guest who came with the company. */
const drawGuest = (colour: string): string =>
  [-56, -24, 8, 40, 66].map((turn) => placed(0, -12, drawLeaf(26, 9, turn, colour))).join('') +
  inked('M-15 2C-17 -18 17 -18 15 2C14 14 -14 14 -15 2Z', colour, 2) +
  ellipse(-5, -3, 3.4, 4.4, '#f4fbdc') +
  ellipse(7, -3, 3.4, 4.4, '#f4fbdc') +
  circle(-4, -2, 1.8, '#1b2230') +
  circle(8, -2, 1.8, '#1b2230');

/** A chair that hangs from 80,0, 160 x 190: somebody has waited for the way down a little too long. */
export const drawChair = (swing: number): string =>
  placed(
    80,
    4,
    stroked('M0 0L0 62C0 74 -34 70 -36 92L-36 138', outlineOf(STEEL), 9) +
      stroked('M0 0L0 62C0 74 -34 70 -36 92L-36 138', STEEL, 4.6) +
      furniture('M-46 92L-36 92L-36 138L-48 138Z', '#c4584a', 2) +
      inked('M-16 108C-18 98 20 98 20 108L22 138L-18 138Z', '#5f9a84', 2) +
      placed(2, 88, drawGuest('#6fae8c')) +
      furniture('M-18 100C-8 106 14 106 24 100L24 110C14 116 -8 116 -18 110Z', '#f2b632', 1.8) +
      furniture('M-8 110L4 112L2 130L-10 128Z', '#f2b632', 1.8) +
      furniture('M-48 136L44 136L44 148L-48 148Z', '#c4584a', 2) +
      inked('M24 134C30 126 40 130 44 134Z', SNOW, 1.4, '#8ea6c8'),
    { turn: 3 * sine(swing) },
  );

/** A hut with a fire, 380 x 300. Its window shows a guest; its chimney shows what he eats. */
export function drawHut(flicker: number): string {
  // The light of the fire knows two steps only, changing at 0.4, while the same `flicker` moves
  // the smoke smoothly.
  const [wood, light] = ['#a8764c', flicker > 0.4 ? '#ffd27a' : '#ffc860'];
  // Six logs, 23 apart and 21 high, leave a joint of 2 between them; the last ends at y 286. Each
  // brings its two round ends along.
  const logs = [0, 1, 2, 3, 4, 5].map(
    (i) =>
      furniture(
        `M40 ${150 + i * 23}L340 ${150 + i * 23}L340 ${171 + i * 23}L40 ${171 + i * 23}Z`,
        i % 2 ? wood : lightOf(wood, 0.1),
        2,
      ) +
      circle(42, 160 + i * 23, 10, lightOf(wood, 0.4), outlineOf(wood), 2) +
      circle(338, 160 + i * 23, 10, lightOf(wood, 0.4), outlineOf(wood), 2),
  );
  // Painted from the wall inwards: the glow spreads beyond the frame, the pane covers its middle,
  // then come guest and cup, and the bars last. Guest and shoulders share one dark colour, so they
  // read as a single shape with bright eyes.
  const window =
    `<defs>${glow('fire', [
      [0, '#ffd27a', 0.6],
      [1, '#ffd27a', 0],
    ])}</defs>` +
    ellipse(246, 214, 110, 90, 'url(#fire)') +
    furniture('M204 176L290 176L290 250L204 250Z', '#6f4a36', 2.4) +
    filled('M211 183L283 183L283 243L211 243Z', light) +
    // The guest has leaves for hair, and two cups before him.
    filled('M222 243C222 226 254 226 254 243Z', '#5a4a3c') +
    placed(238, 220, drawGuest('#5a4a3c'), { scale: 0.9 }) +
    filled('M262 232L274 232L273 243L263 243Z', '#8a4f3c') +
    stroked('M247 183L247 243M211 212L283 212', '#6f4a36', 4);
  // The chimney comes before the roof, whose snow hides its foot. Each puff is 17 higher, 2 larger
  // and fainter than the one before, from 0.75 down to 0.39. The opacity is written into the
  // finished tag at its first closing mark, so `circle` has to return one self-closed element.
  return (
    placed(190, 292, contactShadow(186)) +
    furniture('M262 96L262 34L296 34L296 110Z', '#8d97a8', 2.2) +
    filled('M262 96L262 34L272 34L272 98Z', shadowOf('#8d97a8', 0.3)) +
    [0, 1, 2]
      .map((i) =>
        circle(284 + i * 14 + 4 * sine(flicker + i * 0.3), 20 - i * 17, 9 + i * 2, '#ffffff').replace(
          '/>',
          ` opacity="${0.75 - i * 0.18}"/>`,
        ),
      )
      .join('') +
    logs.join('') +
    filled('M40 150L90 150L90 288L40 288Z', '#101a33', 0.22) +
    furniture('M96 186L164 186L164 288L96 288Z', '#7a4f36', 2.4) +
    stroked('M112 190L112 286M130 190L130 286M148 190L148 286', shadowOf('#7a4f36', 0.4), 2.4) +
    circle(153, 240, 4, '#f2b632', outlineOf('#f2b632'), 1.8) +
    window +
    inked(
      `M6 162C14 150 60 116 104 84C140 56 168 38 190 38C214 38 246 58 282 84C322 114 366 150 374 162C372 176 356 180 348 168
        C338 178 322 176 314 166C298 176 282 172 272 164C250 174 230 168 214 164C196 174 176 170 160 164C142 174 120 172 104 164
        C88 174 70 172 60 166C46 178 30 176 24 168C14 178 4 172 6 162Z`,
      SNOW,
      1.8,
      '#8ea6c8',
    ) +
    filled(
      'M6 162C14 150 60 116 104 84C140 56 168 38 190 38C150 70 104 118 84 168C74 172 66 170 60 166C46 178 30 176 24 168C14 178 4 172 6 162Z',
      SNOW_SHADE,
    ) +
    inked(
      'M20 296C30 278 66 276 84 288C104 280 120 284 128 296ZM226 296C244 280 280 280 300 288C330 278 358 284 366 296Z',
      SNOW,
      1.6,
      '#8ea6c8',
    )
  );
}

/** The penguins' house: a round door, and a drinks can for a chimney. 340 x 230. */
export function drawIgloo(): string {
  const [ice, shade, line] = ['#e6eff9', '#a9c0df', '#6c88b0'];
  // Height, left end and right end of each course, from the bottom up. The curved lines drawn on
  // the dome repeat these numbers and must be changed along with them.
  const rows = [
    [190, 20, 258],
    [150, 26, 252],
    [110, 42, 236],
    [74, 70, 208],
  ];
  const joints = rows.flatMap(([y, left, right], row) => {
    // The two lower rows are divided into five, the two upper, narrower ones into four.
    const count = 5 - Math.floor(row / 2);
    return Array.from({ length: count }, (_, i) => {
      // Odd rows start later, so that joints do not stand above each other: the first lies at
      // about x 46 in the lowest row and at about x 67 in the next.
      const x = left + ((right - left) * (i + (row % 2 ? 0.9 : 0.55))) / count;
      // A joint closer than 8 to the right end is left out as empty text; this happens to the last
      // one in both odd rows. The others lean away from the middle at x 139 and, 36 lower, nearly
      // reach the course below.
      return x < right - 8 ? `M${round(x)} ${y + 2}L${round(x + (x - 139) * 0.09)} ${y + 38}` : '';
    });
  });
  const smoke = (x: number, y: number, size: number) =>
    circle(x, y, size, '#ffffff').replace('/>', ' opacity="0.7"/>');
  // Painted before the dome, which hides its lower end, so it seems to stick in the ice.
  const can =
    furniture('M158 50L159 8L187 8L188 52Z', '#e98a5c', 2) +
    filled('M158 50L159 8L168 8L168 51Z', shadowOf('#e98a5c', 0.36)) +
    filled('M159 22L187 22L187 36L159 36Z', '#fff0cf') +
    placed(173, 29, filled('M-8 0C-4 -6 4 -6 8 0C4 6 -4 6 -8 0ZM6 0L13 -5L13 5Z', '#4f79a8')) +
    furniture('M156 4L190 4L190 11L156 11Z', '#cfd8de', 1.8);
  // The shade on the dome repeats the first curve of this outline, and that on the tunnel does the
  // same with its own. They have to be changed in pairs.
  const dome = 'M10 224C6 110 60 40 140 38C220 40 272 110 268 224Z';
  const tunnel = 'M196 224C192 150 218 116 258 114C302 114 328 152 326 224Z';
  const mouth = 'M224 224C220 168 236 140 264 140C294 140 308 168 304 224Z';
  // The tunnel is laid over the dome and the dark mouth over the tunnel, then the warm light, and
  // the one who looks out in front of it. The snow comes last, to cover the lower edges.
  return (
    placed(168, 224, contactShadow(164)) +
    smoke(178, -8, 8) +
    smoke(190, -22, 11) +
    smoke(208, -34, 8) +
    can +
    furniture(dome, ice, 2.4) +
    filled('M10 224C6 110 60 40 140 38C84 66 56 130 66 224Z', shade) +
    stroked(
      `M14 190Q140 200 264 190M22 150Q140 160 256 150M42 110Q140 119 236 110M70 76Q140 83 208 76${joints.join('')}`,
      line,
      2,
      0.7,
    ) +
    stroked('M186 54C212 66 230 88 240 110', '#ffffff', 7) +
    furniture(tunnel, ice, 2.4) +
    filled('M196 224C192 150 218 116 258 114C226 128 214 168 218 224Z', shade) +
    stroked(
      'M216 150L232 158M240 120L248 142M284 120L280 142M314 150L299 158M323 190L305 190',
      line,
      2,
      0.7,
    ) +
    furniture(mouth, '#41537c', 2.2) +
    filled('M242 224C240 184 250 164 270 164C290 164 296 190 294 224Z', '#ffd9a0', 0.9) +
    filled('M256 224C256 202 262 190 272 190C282 190 286 206 285 224Z', lightOf('#ffd9a0', 0.6)) +
    // Two eyes at the door's edge: visitors are counted.
    filled('M226 224C226 206 232 196 240 196C248 196 252 208 252 224Z', '#33415f') +
    ellipse(236, 207, 2.4, 3, '#fffdf6') +
    ellipse(244, 207, 2.4, 3, '#fffdf6') +
    inked('M204 230C214 214 236 216 246 222C262 214 300 212 330 230Z', SNOW, 1.6, '#8ea6c8') +
    inked('M0 230C8 214 34 212 50 222C64 216 84 220 92 230Z', SNOW, 1.6, '#8ea6c8')
  );
}

/** A flake with six arms; the bluish rim shows it before white snow. */
export function drawFlake(size: number): string {
  const half = size / 2;
  // Three bars through the middle of the square, 60 degrees apart, make the six arms.
  const arms = [0, 60, 120].map((turn) =>
    placed(half, half, `${stroked(`M0 ${-half * 0.76}L0 ${half * 0.76}`, '#7f9fcb', size * 0.34)}`, { turn }),
  );
  // White cores are narrower and a little shorter, which leaves the rim: at size 20 it is 1.4 wide
  // on each side. They are kept apart from the arms because all of them must be painted after all
  // the rims; otherwise a later rim would cut through the white in the middle.
  const cores = [0, 60, 120].map((turn) =>
    placed(half, half, stroked(`M0 ${-half * 0.72}L0 ${half * 0.72}`, '#ffffff', size * 0.2), { turn }),
  );
  return arms.join('') + cores.join('');
}
