// The two restrooms: their backgrounds as data, and the looks of everything that stands in them.
import { placed } from '../../core/drawing.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Picture, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { THING_SPRITES } from '../corridor-things.ts';
import { doorToCorridor } from '../doors.ts';
import {
  drawClosedCubicle,
  drawHaze,
  drawOpenCubicle,
  drawPlungerInStone,
  drawRaisedSeat,
  drawToiletPlant,
  drawUnspeakable,
  IN_CUBICLE,
  LADIES_CUBICLE,
  MENS_CUBICLE,
  WORK_SHOES,
} from './cubicles.ts';
import { lampLight } from './lamps.ts';
import {
  drawBucketWater,
  drawDrip,
  drawFloorDrain,
  drawLeakingPipe,
  drawRunningPuddle,
  drawSplash,
} from './running-water.ts';
import {
  drawBeam,
  drawBurstTiles,
  drawCageLamp,
  drawDampStain,
  drawDeadCubicle,
  drawGlassShelf,
  drawLadiesMirror,
  drawMensMirror,
  drawPartition,
  drawReflection,
  drawVanity,
  drawWashroomPanel,
  drawWashroomStrip,
  LADIES,
  MEN,
  MENS_GLASS,
  PANEL_TOP,
} from './washroom-set.ts';
import {
  drawBareSink,
  drawCrackedSink,
  drawEmptyDispensers,
  drawHandDryer,
  drawHandsSignAndDrain,
  drawSinkPlant,
  drawSoapBottle,
  drawSoapDispenser,
  drawUrinals,
} from './washroom-things.ts';

/**
 * Drawn once, when the module loads, and reused by name in both rooms. The names glow and fadeDown
 * come from LIGHTS; a key added below the spread with the same name would replace the shared one.
 */
export const WASHROOM_SPRITES = {
  ...LIGHTS,
  mensStrip: drawWashroomStrip(MEN),
  mensPanel: drawWashroomPanel(MEN, 12, 0.2),
  mensMirror: drawMensMirror(),
  reflection: drawReflection(),
  glassShelf: drawGlassShelf(),
  burstTiles: drawBurstTiles(),
  ladiesStrip: drawWashroomStrip(LADIES),
  ladiesPanel: drawWashroomPanel(LADIES, 23, 0.26),
  ladiesMirror: drawLadiesMirror(),
  vanity: drawVanity(),
  cageLamp: drawCageLamp(),
  dampStain: drawDampStain(),
  partition: drawPartition(),
  beam: drawBeam(),
  deadCubicle: drawDeadCubicle(),
};
/**
 * Taken from the object itself, so a misspelt sprite name in a room is a type error.
 */
type Name = keyof typeof WASHROOM_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 2200;

/**
 * Panels start every 320, and seven steps make 2240, enough for the width of 2200 where six would
 * stop at 1920. Every second panel is mirrored, so at each seam a panel's edge meets its own
 * mirror image.
 */
const wallOf = (strip: Name, panel: Name): Pieces => [
  { sprite: strip, x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 7 }, (_, i) => ({ sprite: panel, x: i * 320, y: PANEL_TOP, mirror: i % 2 === 1 })),
];

const CUBICLE_TOP = 238;

/** Walls on both sides of each cubicle and a beam above them all. */
const cubicleRow = (doors: number[], tint: string): Pieces => {
  // Doors are left edges, in ascending order and at least one: an empty list would turn both
  // values into NaN. For 1355, 1535 and 1715 this gives 1340 and 1850.
  const [first, last] = [doors[0] - 15, doors[doors.length - 1] + 135];
  // With those doors the partitions stand at 1340, 1505, 1685 and 1865: one before the first door
  // and one at the right edge of each, which is 150 wide like the cubicle pictures. The beam runs
  // from 1340 to 1880, and the shadow on the floor goes 40 further on both sides.
  return [
    {
      sprite: 'glow',
      x: first - 40,
      y: 560,
      width: last - first + 110,
      height: 90,
      tint: '#22323a',
      opacity: 0.4,
    },
    ...[first, ...doors.map((x) => x + 150)].map(
      (x): Placement<Name> => ({ sprite: 'partition', x, y: CUBICLE_TOP, tint }),
    ),
    { sprite: 'beam', x: first, y: CUBICLE_TOP - 8, width: last - first + 30, height: 26, tint },
  ];
};

/**
 * The one place to move the mirror: its sprite, the reflection and the glass area all take their
 * position from here.
 */
const mirror = { x: 974, y: 190 };
/**
 * MENS_GLASS is measured from the mirror's corner, while the room needs room coordinates. x and y
 * come after the spread because they have to replace the relative ones.
 */
const mirrorGlass = { ...MENS_GLASS, x: mirror.x + MENS_GLASS.x, y: mirror.y + MENS_GLASS.y };

const mensRoom: Pieces = [
  ...wallOf('mensStrip', 'mensPanel'),
  { sprite: 'reflection', x: mirror.x - 10, y: mirror.y + 4, behind: { ...mirrorGlass, rate: 0.84 } },
  { sprite: 'mensMirror', ...mirror },
  { sprite: 'burstTiles', x: 706, y: 398, width: 262, height: 225 },
  { sprite: 'glassShelf', x: 828, y: 356 },
  { sprite: 'dampStain', x: 1900, y: 96, width: 200, height: 200, opacity: 0.5 },
  ...lampLight([1, 1, 0.9, 0.5], '#f2f8e4'),
  { sprite: 'glow', x: 900, y: 220, width: 420, height: 420, tint: '#d6f0b4', opacity: 0.24 },
  ...cubicleRow([1355, 1535, 1715], '#b9cdd8'),
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 210, opacity: 0.5 },
];

/**
 * The dead cubicles repeat the first and last door positions, 1445 and 1805, by hand, so they must
 * change together with the row. The middle one at 1625 gets no such sprite here.
 */
const ladiesRoom: Pieces = [
  ...wallOf('ladiesStrip', 'ladiesPanel'),
  { sprite: 'ladiesMirror', x: 480, y: 180 },
  { sprite: 'vanity', x: 480, y: 428 },
  { sprite: 'dampStain', x: 1196, y: 130, width: 230, height: 330 },
  { sprite: 'dampStain', x: 930, y: 130, width: 150, height: 170, mirror: true, opacity: 0.7 },
  { sprite: 'dampStain', x: 1470, y: 110, width: 170, height: 130, opacity: 0.6 },
  { sprite: 'cageLamp', x: 1755, y: 96 },
  ...lampLight([1, 0.9, 0.7, 0.3], '#fff0d8'),
  { sprite: 'glow', x: 1040, y: 420, width: 440, height: 260, tint: '#b9dfe6', opacity: 0.36 },
  ...cubicleRow([1445, 1625, 1805], '#e0c0bc'),
  { sprite: 'deadCubicle', x: 1445, y: 250, tint: '#f7bdb8' },
  { sprite: 'deadCubicle', x: 1805, y: 250, tint: '#efb2b0' },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 210, opacity: 0.5 },
];

const GREEN_BOLT = '#7fb85a';
const RED_BOLT = '#d8453f';

/**
 * The closed drawing comes first and the open one second, both 150 by 380, so the door opens
 * without shifting. Suits only contents that stand still; WATER3 is written out because its open
 * state moves.
 */
const cubicle = (inside: string): Picture =>
  states(150, 380, [drawClosedCubicle(MENS_CUBICLE, GREEN_BOLT), drawOpenCubicle(MENS_CUBICLE, inside)]);

const handDryer = still(80, 90, drawHandDryer());

/**
 * Keys are the names by which the pictures are looked up, and satisfies checks every entry while
 * keeping those exact names in the type. Numbers under animations are states: LAVCLOWN has the
 * moving plant as 0 and the bare sink as 1, in one size so the basin stays put. LAVROTTO is only
 * 230 high because its drawing is lifted by 66, which puts the foot at 226. In WATER3 the cubicle
 * is the same in each open frame and only the haze over it follows the phase.
 */
const MENS_PICTURES = {
  FONDOBAGNOM: still(WIDTH, 720, mensRoom),
  PORTASERVIZI: doorToCorridor('#dcebf2'),
  ORINATOI: still(160, 220, drawUrinals()),
  ASCIUGAMANI: handDryer,
  SAPONEM: states(80, 80, [drawSoapDispenser(0.95), drawSoapDispenser(0.45)]),
  BOTTIGLIETTA: states(40, 50, [drawSoapBottle(false), drawSoapBottle(true)]),
  LAVCLOWN: {
    size: [140, 300],
    animations: { 0: cycle(6, 1.7, drawSinkPlant), 1: { frames: [drawBareSink()] } },
    margin: 16,
  },
  LAVROTTO: still(140, 230, drawCrackedSink()),
  WATER: cubicle(drawToiletPlant()),
  WATER2: cubicle(drawPlungerInStone()),
  WATER3: {
    size: [150, 380],
    animations: {
      0: { frames: [drawClosedCubicle(MENS_CUBICLE, GREEN_BOLT)] },
      1: cycle(6, 1.5, (phase) => [
        drawOpenCubicle(MENS_CUBICLE, drawUnspeakable()),
        placed(...IN_CUBICLE, drawHaze(phase)),
      ]),
    },
  },
  TAVOLETTA: still(160, 230, drawRaisedSeat()),
} satisfies Record<string, Picture>;

/** Something that happens around one point, such as water where it lands. */
const around = (frames: Picture['animations'], reach: number): Picture => ({
  size: [2, 2],
  animations: frames,
  margin: reach,
});

/**
 * This is also the height of the falling water's picture, which has to hold the longer of the two
 * falls.
 */
const FALL = 440;
/**
 * The bucket stops the water 62 earlier than the floor does.
 */
const FALL_INTO_BUCKET = 378;

/**
 * ACQUAPART falls the full 440 in state 0 and 378 in state 1. The two splashes, 22 and 60, are
 * drawn around a point of 2 by 2, so their margins of 40 and 80 must stay larger than the splash.
 * BIDONE reuses the shared bucket and redraws only the water. GRIGLIAF numbers its states 0, 1, 3
 * and 4, which is why they are written as keys and not as a list. WATER4 stays shut in both
 * states; the second adds the shoes.
 */
const LADIES_PICTURES = {
  FONDOBAGNOF: still(WIDTH, 720, ladiesRoom),
  PORTASERVIZI2: doorToCorridor('#f2e2e8'),
  SAPONEVUOTO: still(200, 80, drawEmptyDispensers()),
  TUBO: still(800, 50, drawLeakingPipe(), { margin: 14 }),
  ACQUAPART: {
    size: [2, FALL],
    animations: {
      0: cycle(4, 0.16, (phase) => drawDrip(phase, FALL)),
      1: cycle(4, 0.16, (phase) => drawDrip(phase, FALL_INTO_BUCKET)),
    },
    margin: 8,
  },
  ACQUAPART2: around({ 0: cycle(6, 0.5, (phase) => drawSplash(phase, 22)) }, 40),
  ACQUAPART3: around({ 0: cycle(6, 0.6, (phase) => drawSplash(phase, 60)) }, 80),
  POZZA: { size: [260, 100], animations: { 0: cycle(6, 0.9, drawRunningPuddle) }, margin: 110, detail: 1 },
  BIDONE: {
    size: [110, 130],
    animations: { 0: cycle(6, 0.7, (phase) => [THING_SPRITES.bucket.content, drawBucketWater(phase)]) },
  },
  GRIGLIAF: {
    size: [160, 40],
    animations: {
      0: cycle(6, 1, (phase) => drawFloorDrain('overflowing', phase)),
      1: cycle(8, 2, (phase) => drawFloorDrain('clear', phase)),
      3: { frames: [drawFloorDrain('open')] },
      4: { frames: [drawFloorDrain('empty')] },
    },
    margin: 90,
  },
  WATER4: states(150, 380, [
    drawClosedCubicle(LADIES_CUBICLE, RED_BOLT),
    drawClosedCubicle(LADIES_CUBICLE, RED_BOLT, WORK_SHOES),
  ]),
} satisfies Record<string, Picture>;

/**
 * The two sets share no key. Keep it so: with a repeated name the ladies' picture would silently
 * replace the men's.
 */
export const WASHROOM_PICTURES = { ...MENS_PICTURES, ...LADIES_PICTURES };

/** The sign and its drain hang in the men's room; the yard has its own. */
export const HANDS_SIGN = drawHandsSignAndDrain();
