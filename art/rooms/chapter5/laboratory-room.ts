// The laboratory: its background as data, in two halves, and the looks of everything in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawFloorStem } from '../../foes/devil-hands.ts';
import { drawBurner, drawFlask, drawGlueFlask, POTIONS } from '../../items/glassware.ts';
import { glassBurst } from './glass-burst.ts';
import { drawLabDoor, drawWoodenDoor } from './lab-doors.ts';
import {
  drawDesk,
  drawDisplayStand,
  drawFridge,
  drawHolder,
  drawMixer,
  drawOpenFridge,
  drawShowcase,
  MICROSCOPE,
  MIXES,
  SCREENS,
  SWIRL_SPRITES,
} from './laboratory.ts';
import { LABORATORY_SET } from './laboratory-set.ts';

/**
 * Composes the laboratory as two backgrounds of equal width that join into one wall, and gives the
 * looks of its doors, machines and flasks. Both halves are lists of placements painted in order,
 * built from shared pieces such as the wall, the haze and the lamps. Whatever crosses the seam is
 * listed in both halves, at positions one half's width apart, and is limited to its own side. The
 * picture table then wraps these lists and the drawings from other modules as still images, states
 * or cycles.
 */
export const LABORATORY_SPRITES = { ...LABORATORY_SET, ...LIGHTS, ...SWIRL_SPRITES };
type Pieces = Placement<keyof typeof LABORATORY_SPRITES>[];

/**
 * Width of one half, and the step between their coordinates: x in the left half is x - 1100 in the
 * right.
 */
const HALF = 1100;
/**
 * The strip's rail is at 396 and its shadow line ends 8 px lower, at 404, where the tiles begin.
 * The number is not derived from the rail, so both have to be moved together.
 */
const TILES_TOP = 404;
/**
 * One tint for haze, lamps and the separate cone of light, so that they look like the same source.
 */
const LAMPLIGHT = '#ffe6b4';

/** The halves meet in the middle of a tile and of a glow: each keeps to its own side. */
const OWN_HALF = { x: 0, y: 0, width: HALF, height: 720, rate: 1 };

const wall: Pieces = [{ sprite: 'labStrip', x: 0, y: 0, width: HALF, height: 720 }];
/**
 * x is the middle of the glow, 340 being half of its width.
 */
const haze = (x: number, opacity: number): Pieces[number] => ({
  sprite: 'glow',
  x: x - 340,
  y: 230,
  width: 680,
  height: 420,
  tint: LAMPLIGHT,
  opacity,
});
/**
 * Used unchanged by both halves. It spans the full width and has no middle at the seam, so it
 * needs no cropping.
 */
const shade: Pieces[number] = { sprite: 'fadeDown', x: 0, y: 0, width: HALF, height: 200, opacity: 0.4 };
/** Tubes under the ceiling, with their light on the floor. The cones between them hang in front of everybody. */
const lamps = (...places: number[]): Pieces =>
  places.flatMap(
    (x): Pieces => [
      { sprite: 'tubeLamp', x: x - 58, y: 92, behind: OWN_HALF },
      {
        sprite: 'glow',
        x: x - 230,
        y: 582,
        width: 460,
        height: 110,
        tint: LAMPLIGHT,
        opacity: 0.36,
        behind: OWN_HALF,
      },
    ],
  );

/**
 * Three things cross the seam and have a twin in the right half: tiles at 1056 and -44, haze at
 * 1100 and 0, a lamp at 1120 and 20. Each pair differs by 1100 and has to keep the same sprite and
 * opacity, or the join shows. The glass cases come before the haze, so its light lies over them.
 */
const left: Pieces = [
  ...wall,
  { sprite: 'tiles', x: 0, y: TILES_TOP },
  { sprite: 'tiles', x: 528, y: TILES_TOP },
  { sprite: 'tiles', x: 1056, y: TILES_TOP, behind: OWN_HALF },
  { sprite: 'glassCase', x: 470, y: 212 },
  { sprite: 'glassCaseEye', x: 770, y: 212 },
  haze(420, 0.4),
  { ...haze(HALF, 0.34), behind: OWN_HALF },
  shade,
  ...lamps(420, 1120),
  { sprite: 'fade', x: 0, y: 0, width: 170, height: 720, opacity: 0.42 },
];

/** The further to the right, the less of it is still a laboratory. */
const right: Pieces = [
  ...wall,
  { sprite: 'tiles', x: -44, y: TILES_TOP, behind: OWN_HALF },
  { sprite: 'tilesLoose', x: 484, y: TILES_TOP },
  { sprite: 'tilesWild', x: 1012, y: TILES_TOP },
  { sprite: 'tilesWild', x: 660, y: TILES_TOP, width: 440 },
  { sprite: 'elements', x: 446, y: 222 },
  { sprite: 'wallRoots', x: 640, y: 0 },
  { ...haze(0, 0.34), behind: OWN_HALF },
  haze(600, 0.42),
  { sprite: 'glow', x: 600, y: 330, width: 460, height: 340, tint: '#d6f29a', opacity: 0.4 },
  shade,
  ...lamps(20, 620),
  { sprite: 'fade', x: HALF - 150, y: 0, width: 150, height: 720, opacity: 0.42, mirror: true },
];

/**
 * The second state is empty: the flask keeps its place and size but nothing is seen.
 */
const flask = (content: string): Picture => states(30, 60, [content, ''], { margin: 4 });

/**
 * Animation numbers are part of the contract with whoever selects them. The mixer stands still at
 * 0, and MIXES[0] becomes animation 1, so a mix inserted in the middle renumbers those after it.
 * The showcase has 0 and 3 with nothing between, and the burner's 1 is an empty frame. The desk
 * ignores the phase and draws by frame index. Both fridge states carry the same glow and stem
 * behind the fridge, and the glow begins 90 px to the left of the box, which calls for a wide
 * margin.
 */
export const LABORATORY_PICTURES: Record<string, Picture> = {
  LABORATORYSX: still(HALF, 720, left),
  LABORATORYDX: still(HALF, 720, right),
  PORTATORNAHALL: still(150, 380, drawLabDoor(false)),
  PORTALIBRERIA: still(150, 380, drawWoodenDoor('book')),
  ESPOSLAB: still(160, 330, drawDisplayStand(), { margin: 20 }),
  POZIONEA: still(120, 170, drawHolder(true), { margin: 56 }),
  POZIONEB: still(120, 170, drawHolder(false), { margin: 56 }),
  MISCELATORE: {
    size: [160, 300],
    margin: 16,
    animations: {
      0: { frames: [drawMixer()] },
      ...Object.fromEntries(
        MIXES.map((colours, i) => [i + 1, cycle(6, 1, (phase) => drawMixer(phase, colours))]),
      ),
    },
  },
  VETRINALAB: {
    size: [160, 350],
    margin: 10,
    animations: { 0: { frames: [drawShowcase(true)] }, 3: { frames: [drawShowcase(false)] } },
  },
  LIGHTERFISICO: {
    size: [40, 50],
    margin: 20,
    animations: { 0: { frames: [drawBurner()] }, 1: { frames: [''] }, 2: cycle(3, 0.3, drawBurner) },
  },
  TELO: states(180, 150, SCREENS, { margin: 10 }),
  PCLAB: { size: [160, 200], margin: 10, animations: { 0: cycle(2, 2, (_, i) => drawDesk(i)) } },
  MICROSCOPIO: still(60, 60, MICROSCOPE, { margin: 6 }),
  FRIGO: states(
    140,
    320,
    [drawFridge(), drawOpenFridge()].map((fridge) => [
      { sprite: 'glow', x: -90, y: -70, width: 320, height: 360, tint: '#a4e4f4', opacity: 0.7 },
      drawFloorStem(),
      fridge,
    ]),
    { margin: 270 },
  ),
  POZIONEROSSA: flask(drawFlask(15, 58, POTIONS.red)),
  POZIONEGIALLA: flask(drawFlask(15, 58, POTIONS.yellow)),
  POZIONEBLU: flask(drawFlask(15, 58, POTIONS.blue)),
  POZIONEARA: flask(drawFlask(15, 58, POTIONS.orange)),
  POZIONEVERDE: flask(drawFlask(15, 58, POTIONS.green)),
  POZIONEMAG: flask(drawGlueFlask(15, 58)),
  VETRINI: glassBurst({
    size: [100, 80],
    seconds: 0.4,
    frames: 5,
    pieces: 12,
    piece: 26,
    colours: ['#dff2f0', '#ff9ac0', '#c9e6ea'],
  }),
  LUCEC5: still(240, 480, [
    { sprite: 'cone', x: 0, y: 0, width: 240, height: 480, tint: LAMPLIGHT, opacity: 0.46 },
  ]),
};
