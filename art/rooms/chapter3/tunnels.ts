// The steam tunnels: what lies far behind them, the tunnel itself as data, and the looks of what stands there.
import { placed } from '../../core/drawing.ts';
import { cycle, type Picture, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawGrateFromBehind } from './center-one-things.ts';
import { WALL_FOOT } from './processing-set.ts';
import { glowAt } from './processing-things.ts';
import { BAY, TUNNELS_SET } from './tunnels-set.ts';
import {
  drawAcidTub,
  drawBurningOil,
  drawGasDuct,
  drawGirder,
  drawLeaks,
  drawSadBarrel,
  drawWarningSign,
  MAGNET_STATES,
} from './tunnels-things.ts';

/**
 * The duct sprite is larger than the picture it appears in, 300 x 230 against 260 x 200, and its
 * drawing is moved in by 20 and 10. CONDOTTOGAS places the sprite at -20, -10 to cancel that, so
 * the two offsets must change together. As the entry follows the spread, it would win over an
 * equal name in the set.
 */
export const TUNNELS_SPRITES = {
  ...withDetail(1, TUNNELS_SET),
  gasDuct: { width: 300, height: 230, content: placed(20, 10, drawGasDuct()) },
};
/**
 * The five names added by hand are not keys of TUNNELS_SPRITES, so they have to be listed for the
 * two piece lists below to use them.
 */
type Pieces = Placement<
  keyof typeof TUNNELS_SPRITES | 'glow' | 'fade' | 'fadeDown' | 'steam' | 'ceilingPipes'
>[];

// Far away

const FAR_WIDTH = 3780;

/**
 * Runs from back to front. Each of the six nearer vats is emitted together with its glow, and the
 * glow comes first so that the light stands behind the vat. For x 2860, i is 4: the glow starts at
 * 2800 and the vat stands at y 268 + 14 = 282, unmirrored. The two walkway halves meet at 1890,
 * the second mirrored so that their ends match there. The last glow overhangs both sides by 200.
 */
const far: Pieces = [
  { sprite: 'haze', x: 0, y: 0, width: FAR_WIDTH, height: 720 },
  ...[250, 1010, 1720, 2490, 3230].map((x, i): Pieces[number] => ({
    sprite: 'farVat',
    x: x + 90,
    y: 300 - (i % 2) * 16,
    width: 300,
    height: 300,
    tint: '#c3d6d0',
    opacity: 0.7,
  })),
  { sprite: 'farPipe', x: 0, y: 214, width: FAR_WIDTH, height: 26, opacity: 0.7 },
  { sprite: 'walkway', x: 0, y: 330, width: FAR_WIDTH / 2, opacity: 0.75 },
  { sprite: 'walkway', x: FAR_WIDTH / 2, y: 330, width: FAR_WIDTH / 2, opacity: 0.75, mirror: true },
  ...[20, 640, 1370, 2090, 2860, 3440].flatMap(
    (x, i): Pieces => [
      { sprite: 'glow', x: x - 60, y: 120, width: 540, height: 380, tint: '#c8f56a', opacity: 0.5 },
      { sprite: 'farVat', x, y: 268 + (i % 3) * 14, mirror: i % 2 === 1 },
    ],
  ),
  { sprite: 'glow', x: -200, y: 420, width: FAR_WIDTH + 400, height: 300, tint: '#dcf2b0', opacity: 0.4 },
];

// The tunnel

const WIDTH = 4400;
/**
 * Rounded up so that a last, partly used bay still covers the right end of the wall.
 */
const BAYS = Math.ceil(WIDTH / BAY);
/** Wall instead of an arch: where something hangs or leans. */
const BLIND = [0, 3, 9, 12, 13];
/**
 * The glow from 2960 to 3840 is centred on the middle vent but written out by hand, so moving the
 * vents does not move it.
 */
const VENTS = [3120, 3400, 3680];
const PIPE_ENDS = [2100, 2310, 2540];
/**
 * The first and last flame share their x with the outer pipe ends, and the middle pipe end at 2310
 * lies halfway between the other two flames.
 */
const FLAMES = [2100, 2210, 2410, 2540];

/**
 * Order matters here: wall, pipes, floor and marks come first, then the glows, steam and fades
 * that tint them. The eleven joints run from 170 to 4170; a twelfth would fall beyond the width of
 * 4400.
 */
const tunnel: Pieces = [
  ...Array.from({ length: BAYS }, (_, i): Pieces[number] => ({
    sprite: BLIND.includes(i) ? 'blindBay' : 'arch',
    x: i * BAY,
    y: 0,
    mirror: i % 2 === 1,
  })),
  { sprite: 'hotPipe', x: 0, y: 132, width: WIDTH, height: 44 },
  { sprite: 'ceilingPipes', x: 0, y: 78, width: WIDTH, height: 60, tint: '#e0cdda' },
  ...Array.from({ length: 11 }, (_, i): Pieces[number] => ({
    sprite: 'pipeJoint',
    x: 170 + i * 400,
    y: 130,
  })),
  { sprite: 'tunnelFloor', x: 0, y: WALL_FOOT, width: WIDTH, height: 146 },
  ...[640, 1240, 2240, 2880, 3520].map((x): Pieces[number] => ({ sprite: 'gauge', x: x - 38, y: 262 })),
  ...VENTS.map((x): Pieces[number] => ({ sprite: 'steamVent', x: x - 65, y: 606 })),
  ...FLAMES.map((x): Pieces[number] => ({ sprite: 'burnt', x: x - 95, y: 606 })),
  ...PIPE_ENDS.map((x): Pieces[number] => ({ sprite: 'pipeEnd', x: x - 32, y: 4 })),
  { sprite: 'glow', x: -160, y: 220, width: 700, height: 460, tint: '#c9bfff', opacity: 0.45 },
  { sprite: 'glow', x: 2440, y: 300, width: 580, height: 380, tint: '#ffd08a', opacity: 0.4 },
  { sprite: 'glow', x: 2960, y: 420, width: 880, height: 260, tint: '#ffb07a', opacity: 0.3 },
  { sprite: 'glow', x: 3620, y: 240, width: 640, height: 460, tint: '#c8f56a', opacity: 0.42 },
  { sprite: 'glow', x: 3980, y: 20, width: 420, height: 420, tint: '#f4ecff', opacity: 0.4 },
  { sprite: 'steam', x: 1120, y: 300 },
  { sprite: 'steam', x: 3240, y: 350, mirror: true },
  { sprite: 'steam', x: 4040, y: 60 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 220, opacity: 0.5 },
  { sprite: 'fade', x: 0, y: 0, width: 110, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 130, y: 0, width: 130, height: 720, opacity: 0.45, mirror: true },
];

/**
 * In CONDOTTOGAS the x and y arrays hold one entry for each of the three frames, so a longer cycle
 * needs longer arrays.
 */
export const TUNNELS_PICTURES = {
  SFVASCHE: still(FAR_WIDTH, 720, far),
  FONDOVASCHE: still(WIDTH, 720, tunnel),
  PORTATDV: still(160, 330, drawGrateFromBehind(), { margin: 70 }),
  BARILE: still(100, 160, drawSadBarrel(), { margin: 8 }),
  CONDOTTOGAS: {
    size: [260, 200],
    animations: {
      0: cycle(3, 0.45, (phase, i) => [
        { sprite: 'gasDuct', x: [-20, -18.5, -21][i], y: [-10, -9, -10.5][i] },
        drawLeaks(phase),
      ]),
    },
    margin: 10,
  },
  CARTELLODROP: still(100, 300, drawWarningSign('drop'), { margin: 6 }),
  CARTELLOFIREBALL: still(100, 300, drawWarningSign('match'), { margin: 6 }),
  CARTELLOSTEAM: still(100, 300, drawWarningSign('steam'), { margin: 6 }),
  OLIOBRUCIA: {
    size: [180, 100],
    animations: {
      0: cycle(4, 0.7, (phase) => [glowAt(90, 50, 330, 210, '#ffc86a', 0.65), drawBurningOil(phase)]),
    },
    margin: 10,
  },
  VASCAACIDO: {
    size: [220, 130],
    animations: {
      0: cycle(4, 1.2, (phase) => [glowAt(116, 44, 380, 230, '#c8f56a', 0.7), drawAcidTub(phase)]),
    },
    margin: 24,
  },
  TRAVE: still(330, 24, drawGirder(330), { margin: 76 }),
  CALAMITAFISICA: states(80, 70, MAGNET_STATES, { margin: 230 }),
} satisfies Record<string, Picture>;
