// What one passes on the way down to the sunken quarter: the boat from below, its chain, ledges with a light,
// and soft shapes far out in the water.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { blurred, box, circle, ellipse, filled, furniture, placed, stroked } from '../../core/drawing.ts';
import { type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { curveThrough, ribbon } from '../../core/paths.ts';
import { cycle, type Picture, states, still } from '../../core/picture.ts';
import { every, type Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawCoral, drawKelp } from './deep-sea.ts';

/** One link from the side and one from its edge, 24 px each. */
const drawLinks = (): string =>
  stroked('M12 2L12 22', '#33566a', 13) +
  stroked('M12 2L12 22', '#7f9aa4', 7) +
  stroked('M14 4L14 18', '#b4ccd0', 2) +
  `<ellipse cx="12" cy="36" rx="8" ry="14" fill="none" stroke="#33566a" stroke-width="10"/>` +
  `<ellipse cx="12" cy="36" rx="8" ry="14" fill="none" stroke="#8fa9b0" stroke-width="5"/>`;

/** An anchor that hangs from 0,0 and has been down here before. */
const drawAnchor = (): string => {
  const metal = '#7f9aa4';
  const shape = `M-7 22L7 22L8 116C32 112 50 98 56 74L42 78L66 42L82 80L70 76C64 114 36 140 0 144
    C-36 140 -64 114 -70 76L-82 80L-66 42L-42 78L-56 74C-50 98 -32 112 -8 116Z`;
  return (
    circle(0, 8, 13, 'none', '#33566a', 12) +
    circle(0, 8, 13, 'none', metal, 6) +
    furniture(shape, metal, 2.6) +
    filled('M-7 22L0 22L0 144C-36 140 -64 114 -70 76L-62 76C-54 104 -34 118 -8 122Z', shadowOf(metal, 0.3)) +
    furniture('M-34 34L34 34L34 46L-34 46Z', lightOf(metal, 0.2), 2.4) +
    placed(40, 120, drawCoral(0.3, '#f0907c'), { turn: 40 }) +
    placed(-16, 40, drawKelp(60, 0, '#5fb88a'), { turn: 196, scale: 0.5 })
  );
};

/** The part of the boat that is under water, 380 x 130, seen against the light; the water line is at y 10. */
const drawKeel = (): string => {
  const wet = '#3f6c7c';
  return (
    filled('M176 62L214 62L226 118C210 126 180 126 168 118Z', shadowOf(wet, 0.2)) +
    filled('M44 40L62 40L66 104L40 100Z', shadowOf(wet, 0.1)) +
    filled('M30 10L352 10C340 44 304 68 250 72L120 72C74 70 40 48 30 10Z', wet) +
    filled('M30 10L352 10C350 18 346 24 342 30L42 34C36 26 32 18 30 10Z', lightOf(wet, 0.16)) +
    stroked('M58 48C120 58 270 58 322 44', shadowOf(wet, 0.22), 3) +
    [84, 112, 150, 236, 262, 296].map((x, i) => circle(x, 62 - (i % 3) * 5, 4, '#8fb0ac')).join('') +
    stroked('M8 10Q30 2 60 9T120 9T180 9T240 9T300 9T376 8', '#ffffff', 5, 0.85)
  );
};

/** A shelf of rock that grows out of a wall on the left, 440 x 190; one can look at it from y 60. */
function drawLedge(): string {
  const rock = '#4d7f92';
  const random = randomFrom(9);
  const top = Array.from({ length: 8 }, (_, i): Point => [i * 52, 62 + random() * 12]);
  const outline = `${curveThrough([[-20, 58], ...top, [410, 74], [426, 92]], false, 0.9)}
    C400 122 330 118 280 132C220 150 150 148 100 168C60 182 20 184 -20 190Z`;
  return (
    placed(84, 64, drawKelp(150, 0.2, '#4fae7c')) +
    placed(190, 66, drawCoral(0.95, '#c99ae0')) +
    placed(262, 68, drawCoral(0.6, '#f2b66a')) +
    placed(374, 74, drawCoral(0.5, '#f0907c')) +
    furniture(outline, lightOf(rock, 0.2), 2.6) +
    placed(0, 14, filled(outline, rock)) +
    filled(
      'M-20 150C60 140 120 128 190 122C260 116 330 112 400 106C330 122 260 128 210 142C130 156 60 176 -20 204Z',
      shadowOf(rock, 0.2),
    ) +
    [120, 150, 320].map((x, i) => ellipse(x, 70 + (i % 2) * 4, 9, 6, '#e6d8b4')).join('')
  );
}

/** A pinnacle of the sea bed, 420 x 920, soft and without a line. The depth tints it. */
function drawPinnacle(): string {
  const random = randomFrom(77);
  const side = (direction: number) =>
    Array.from({ length: 9 }, (_, i): Point => {
      const depth = i / 8;
      return [210 + direction * (34 + depth ** 1.5 * 150 + random() * 26), 40 + depth * 880];
    });
  const [left, right] = [side(-1), side(1)];
  const all = curveThrough([...left.toReversed(), [200, 16], ...right], false, 0.8);
  const shade = curveThrough(
    [...left.toReversed(), [200, 16], [216, 300], [190, 620], [230, 920]],
    false,
    0.8,
  );
  const fans = [
    [120, 360, -30],
    [318, 480, 34],
    [236, 40, 6],
  ].map(([x, y, turn]) =>
    placed(x, y, stroked('M0 0L0 -70M0 -20L-30 -60M0 -20L30 -62M0 -40L-14 -82M0 -40L16 -84', '#ffffff', 9), {
      turn,
    }),
  );
  return blurred('soft', 2, fans.join('') + filled(`${all}Z`, '#ffffff') + filled(`${shade}Z`, '#dfe6ec'));
}

/** Something large and friendly, 860 x 300, facing right. There is a light on inside, and a curtain. */
function drawWhale(): string {
  const BACK = '#2b688c';
  const body = `M20 96C60 84 96 104 120 132C240 70 420 34 600 44C740 52 836 96 846 150C850 190 800 214 700 226
    C540 250 300 220 136 164C110 180 70 206 24 204C44 184 56 166 60 150C52 132 38 112 20 96Z`;
  const content =
    filled(body, BACK) +
    filled(
      'M300 204C420 196 640 190 838 172C830 196 780 214 700 226C560 246 420 238 300 204Z',
      mix(BACK, '#8fd0d4', 0.3),
    ) +
    filled('M470 214C450 250 400 290 350 296C370 268 384 236 392 210Z', mix(BACK, '#0f3a54', 0.3)) +
    stroked('M846 152C780 168 720 166 668 156', mix(BACK, '#0f3a54', 0.5), 4) +
    Array.from({ length: 7 }, (_, i) =>
      stroked(`M${400 + i * 44} ${212 - i * 2}q60 -3 110 -10`, BACK, 3, 0.6),
    ).join('');
  const window =
    circle(640, 124, 17, '#e9f0b8') +
    filled('M626 114C632 106 650 106 654 114L650 134C646 122 634 122 630 134Z', '#f2a08a', 0.9) +
    box(638, 107, 4, 34, BACK);
  return blurred('soft', 1.6, content) + window;
}

/** The bell tower of the old quarter, 360 x 1300. Somebody keeps it wound. */
function drawBellTower(): string {
  const stone = '#74a9ae';
  const dark = shadowOf(stone, 0.2);
  const windows = [520, 720, 920, 1120].map((y, i) =>
    box(i % 2 ? 150 : 196, y, 26, 54, i === 2 ? '#e9f0b8' : shadowOf(stone, 0.34), { radius: 12 }),
  );
  return blurred(
    'soft',
    1.6,
    filled('M180 20L188 120L172 120Z', dark) +
      filled('M96 300L180 92L264 300Z', dark) +
      filled('M180 92L264 300L200 300Z', stone) +
      box(92, 296, 176, 1010, stone) +
      box(92, 296, 40, 1010, dark) +
      box(80, 292, 200, 20, lightOf(stone, 0.2)) +
      box(84, 470, 192, 14, lightOf(stone, 0.14)) +
      circle(188, 384, 58, '#e9f0b8') +
      circle(188, 384, 48, '#f6f8da') +
      stroked('M188 384L188 350M188 384L214 398', '#3f6c7c', 7) +
      windows.join(''),
  );
}

/** One turn of what holds on to the tower: the part before it, from its left edge to its right one. */
function drawCoil(y: number, thick: number): string {
  const spine = Array.from(
    { length: 9 },
    (_, i): Point => [78 + i * 25.5, y + 46 - i * 11 + 16 * sine(i / 16)],
  );
  const arm = ribbon(
    spine,
    spine.map((_, i) => thick * (0.9 + 0.1 * sine(i / 16))),
  );
  const suckers = spine
    .slice(1, -1)
    .map(([x, at]) => ellipse(x, at + thick * 0.5, thick * 0.2, thick * 0.16, '#b9a4c8'));
  return filled(arm.outline, '#5f5c94') + filled(arm.band(-0.98, -0.3), '#4c4c84') + suckers.join('');
}

const drawHold = (): string =>
  blurred(
    'soft',
    1.6,
    drawCoil(1150, 34) +
      drawCoil(940, 29) +
      drawCoil(740, 23) +
      drawCoil(560, 17) +
      stroked('M262 512C296 486 312 452 292 430C276 416 258 430 268 446', '#5f5c94', 17),
  );

/** Low banks and rocks far behind the coral, 900 x 150, of one tone. */
function drawShoal(): string {
  const line = curveThrough(
    [
      [-40, 150],
      [60, 118],
      [150, 112],
      [206, 62],
      [268, 50],
      [322, 98],
      [430, 106],
      [520, 76],
      [574, 20],
      [640, 34],
      [690, 88],
      [780, 112],
      [940, 150],
    ],
    false,
    0.9,
  );
  const weed = [92, 118, 388, 414, 470, 730, 752].map((x, i) => {
    const tall = 46 + ((i * 37) % 40);
    return stroked(
      `M${x} 124C${x - 14} ${124 - tall * 0.4} ${x + 14} ${124 - tall * 0.7} ${x + 2} ${124 - tall}`,
      '#ffffff',
      9,
    );
  });
  return weed.join('') + filled(`${line}L940 170L-40 170Z`, '#ffffff');
}

export const WAY_DOWN_SPRITES = {
  links: { width: 24, height: 52, detail: 1, content: drawLinks() },
  anchor: { width: 180, height: 160, detail: 0.8, content: placed(90, 2, drawAnchor()) },
  ledge: { width: 440, height: 350, detail: 0.8, content: placed(0, 150, drawLedge()) },
  pinnacle: { width: 460, height: 980, detail: 0.25, content: placed(20, 80, drawPinnacle()) },
  whale: { width: 870, height: 310, detail: 0.5, content: drawWhale() },
  bellTower: { width: 360, height: 1310, detail: 0.5, content: drawBellTower() },
  hold: { width: 360, height: 1310, detail: 0.5, content: drawHold() },
  shoal: { width: 900, height: 150, detail: 0.35, content: blurred('soft', 2, drawShoal()) },
} satisfies Record<string, Drawing>;

type Piece = Placement<keyof typeof WAY_DOWN_SPRITES | 'lamp0'>;

const CHAIN = 1200;

/** Light on waves, seen from the side: two lines that run against each other. */
const drawWaterLine = (phase: number): string => {
  const wave = (y: number, height: number, late: number) =>
    curveThrough(
      Array.from({ length: 33 }, (_, i): Point => [i * 20, round(y + height * sine(i / 8 + late))]),
      false,
      0.9,
    );
  return (
    filled(`${wave(10, 3, phase)}L640 24L0 24Z`, '#d9fbf2', 0.45) +
    stroked(wave(10, 3, phase), '#ffffff', 3.4, 0.95) +
    stroked(wave(17, 2, -phase), '#ffffff', 2, 0.5)
  );
};

export const WAY_DOWN_PICTURES = {
  CHIGLIA: still(380, 130, drawKeel(), { margin: 10 }),
  CATENANCORA: still(180, CHAIN + 160, [
    ...every(48, CHAIN, (y): Piece => ({ sprite: 'links', x: 78, y })),
    { sprite: 'anchor', x: 0, y: CHAIN },
  ]),
  /** A lamp jelly has settled there. */
  SPORGENZA: {
    size: [440, 190],
    animations: {
      0: cycle(4, 3.2, (_, i): Piece[] => [
        { sprite: `lamp${i}` as 'lamp0', x: 200, y: -200, width: 300, height: 300 },
        { sprite: 'ledge', x: 0, y: -150 },
      ]),
    },
  },
  GUGLIA: still(460, 980, [{ sprite: 'pinnacle', x: 0, y: 0 }]),
  BALENA: still(870, 310, [{ sprite: 'whale', x: 0, y: 0 }]),
  /** 0 in the arm of somebody; 1 once he has let go, because he is wanted elsewhere. */
  CAMPANILE: states(360, 1310, [
    [
      { sprite: 'bellTower', x: 0, y: 0 },
      { sprite: 'hold', x: 0, y: 0 },
    ],
    [{ sprite: 'bellTower', x: 0, y: 0 }],
  ]),
  /** Street lamps that have gone for a swim. */
  LAMPARA: {
    size: [240, 240],
    animations: { 0: cycle(4, 3.2, (_, i): Piece[] => [{ sprite: `lamp${i}` as 'lamp0', x: 0, y: 0 }]) },
  },
  SECCA: still(900, 150, [{ sprite: 'shoal', x: 0, y: 0, tint: '#5fb8c0' }]),
  PELODACQUA: { size: [640, 24], animations: { 0: cycle(6, 2.4, drawWaterLine) }, detail: 0.8 },
} satisfies Record<string, Picture>;
