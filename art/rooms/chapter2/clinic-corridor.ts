// The clinic's security corridor: its background as data, and the looks of everything in it.
import { placed } from '../../core/drawing.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, motion, type Picture, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET, PANEL, WALL_FOOT } from '../corridor-set.ts';
import { drawExtinguisher } from '../corridor-things.ts';
import { DOOR_SPRITES, doorWith } from '../doors.ts';
import { CEILING_PLANT } from './ceiling-plant.ts';
import { CLINIC_DOORS, swingDoorWith } from './clinic-doors.ts';
import { type Lamp, lampBodies, lampShine } from './clinic-lamps.ts';
import { CLINIC_SET, QUARANTINE_PANE } from './clinic-set.ts';
import {
  drawBoard,
  drawCardReader,
  drawDisplay,
  drawDoorTendril,
  drawEmergencyExit,
  drawEvacuationMap,
  drawHolder,
  drawJobAd,
  drawLaserGate,
  drawLiftCabin,
  drawLiftLeaf,
  drawMissingAd,
  drawScanLine,
  drawScanner,
  LIFT_LEAF,
} from './clinic-things.ts';

/**
 * Just these five are taken over, so the other corridor sprites do not become valid names here.
 */
const { plainPanel, vent, pillar, greenhouse, onlooker } = CORRIDOR_SET;

/**
 * Later keys win over earlier ones of the same name. The leaf of the elevator takes its size from
 * LIFT_LEAF, the same measure that lift() narrows further down, so sprite and placement agree.
 */
export const CLINIC_SPRITES = {
  ...withDetail(0.9, CLINIC_SET),
  ...CLINIC_DOORS,
  plainPanel,
  vent,
  pillar,
  greenhouse,
  onlooker,
  ...LIGHTS,
  door: DOOR_SPRITES.door,
  plateMan: DOOR_SPRITES.plateMan,
  liftLeaf: { ...LIFT_LEAF, content: drawLiftLeaf() },
};
type Name = keyof typeof CLINIC_SPRITES;
/**
 * A list of placements that may name only sprites from the table above.
 */
type Pieces = Placement<Name>[];

/**
 * The strip, the cable tray and the fades stretch with this, but the nine wall panels do not: a
 * longer corridor needs more of them.
 */
const WIDTH = 2840;

/**
 * Read twice by the background, once for the light and once for the lamps themselves, so a lamp
 * moved here takes its light along.
 */
const LAMPS: Lamp[] = [
  [440, 0.7],
  [860, 1],
  [1470, 0.75],
  [1860, 0.5],
  [2240, 1],
  [2680, 0.9],
];
const LAMPLIGHT = '#efffd8';

/**
 * The window, the view through it and its light on the floor all hang on this corner.
 */
const WINDOW = { x: 1092, y: 186 };
/**
 * QUARANTINE_PANE is measured from the window's own corner; here it is moved into the corridor.
 * The spread must come first, or its x and y would undo the sums.
 */
const pane = { ...QUARANTINE_PANE, x: WINDOW.x + QUARANTINE_PANE.x, y: WINDOW.y + QUARANTINE_PANE.y };

/**
 * Greenhouse and onlooker are larger than the opening or reach past it, so both are cut to the
 * pane. Their rates differ, 0.7 against 0.97, which sets the plants apart from the one at the
 * glass. The window frame goes over both.
 */
const quarantine: Pieces = [
  { sprite: 'greenhouse', x: pane.x - 200, y: pane.y - 40, tint: '#9fd0d8', behind: { ...pane, rate: 0.7 } },
  { sprite: 'onlooker', x: pane.x + 6, y: pane.y - 28, behind: { ...pane, rate: 0.97 } },
  { sprite: 'quarantine', ...WINDOW },
];

/** Cream from the entrance, green around the eye, red where the gate is. */
const storyLight: Pieces = [
  { sprite: 'glow', x: -260, y: 200, width: 620, height: 480, tint: '#ffeebc', opacity: 0.5 },
  { sprite: 'glow', x: 1160, y: 150, width: 620, height: 500, tint: '#d6f59a', opacity: 0.42 },
  { sprite: 'floorLight', x: WINDOW.x - 60, y: WALL_FOOT + 6, tint: '#dcf7a8', opacity: 0.6 },
  { sprite: 'glow', x: 1850, y: 130, width: 300, height: 460, tint: '#ffb09a', opacity: 0.4 },
  { sprite: 'glow', x: 2500, y: 260, width: 420, height: 420, tint: '#ffeebc', opacity: 0.4 },
];

/**
 * The order makes the light: walls and fittings, then the shine, then the fade from the ceiling,
 * and only then the lamps, which would otherwise be dimmed by it. The fades at both ends are last
 * and darken everything there. Every second panel is mirrored against the repeat. The pillars are
 * listed by their middle, hence the 32 taken off: 612 stands at 580.
 */
const background: Pieces = [
  { sprite: 'clinicStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 9 }, (_, i): Pieces[number] => ({
    sprite: 'plainPanel',
    x: i * PANEL.width,
    y: PANEL.top,
    mirror: i % 2 === 1,
    tint: '#e8fff6',
  })),
  { sprite: 'vent', x: 1796, y: PANEL.top },
  { sprite: 'raisedName', x: 22, y: 300, width: 240, height: 65 },
  ...quarantine,
  ...[612, 908, 1978, 2556].map((x): Pieces[number] => ({ sprite: 'pillar', x: x - 32, y: 0 })),
  { sprite: 'wallHatch', x: 1848, y: 378 },
  { sprite: 'beacon', x: 1986, y: 188 },
  { sprite: 'socketA', x: 166, y: 420 },
  { sprite: 'socketB', x: 832, y: 420 },
  { sprite: 'socketB', x: 1196, y: 420, mirror: true },
  { sprite: 'socketA', x: 1846, y: 420 },
  { sprite: 'socketB', x: 2742, y: 420 },
  { sprite: 'tray', x: 0, y: 104, width: WIDTH, height: 34 },
  ...lampShine(LAMPS, LAMPLIGHT),
  ...storyLight,
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 200, opacity: 0.42 },
  ...lampBodies(LAMPS, { sprite: 'cagedLamp', width: 130, tint: LAMPLIGHT }),
  { sprite: 'fade', x: 0, y: 0, width: 120, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 120, y: 0, width: 120, height: 720, opacity: 0.4, mirror: true },
];

const SCANNER = drawScanner();
/**
 * Neither this nor the scanner changes between frames, so each is drawn once.
 */
const LIFT = drawLiftCabin();

/** The two leaves of the elevator, from shut to a hand's breadth. */
const lift = (opening: number): (string | Pieces[number])[] => {
  // An opening of 0 leaves the full width and 1 leaves 7. The leaves get narrower instead of
  // sliding out of the frame.
  const width = LIFT_LEAF.width - opening * (LIFT_LEAF.width - 7);
  const leaf = { sprite: 'liftLeaf' as const, y: 34, width, height: LIFT_LEAF.height };
  // The left leaf keeps its left edge at 32 and the right one its right edge at 146, so the gap
  // grows from the middle. Fully open they cover 32 to 39 and 139 to 146. The cabin comes first
  // and shows between them.
  return [LIFT, { ...leaf, x: 32 }, { ...leaf, x: 146 - width }];
};

/**
 * For the entries made with states(), the place in the list is the look's number: MONITORADV1
 * counts from off to gateOff, and ESTINTORE has the full holder before the empty one. Reordering
 * such a list changes what a number shows. The scanner lies under its moving line in each frame.
 * LETTORE blinks between dark and red in animation 1 and holds one colour in 0 and 2. PORTALAB
 * rests on lift(0), the shut doors its motion opens.
 */
export const CLINIC_PICTURES = {
  FONDOWORKING: still(WIDTH, 720, background),
  ...CEILING_PLANT,
  SCAN: {
    size: [120, 420],
    animations: {
      0: { frames: [SCANNER] },
      1: cycle(6, 0.9, (phase) => [SCANNER, drawScanLine(phase + 0.1)]),
    },
    margin: 10,
  },
  MONITORADV1: states(
    100,
    90,
    (['off', 'ready', 'attention', 'error', 'gateOff'] as const).map((shown) => drawDisplay(shown)),
    { margin: 8 },
  ),
  PORTAOSPEDALE: swingDoorWith('signHospital'),
  PIANOEVACUAZIONE: still(100, 80, drawEvacuationMap()),
  ESTINTORE: states(60, 150, [drawHolder() + placed(1, -2, drawExtinguisher()), drawHolder()]),
  BACHECA: still(160, 260, drawBoard()),
  ANNUNCIO: states(50, 70, [drawJobAd(), drawMissingAd()]),
  LETTORE: {
    size: [60, 90],
    animations: {
      0: { frames: [drawCardReader('red')] },
      1: { frames: [drawCardReader('dark'), drawCardReader('red')], seconds: 1 },
      2: { frames: [drawCardReader('green')] },
    },
  },
  SCOSSA: {
    size: [20, 320],
    animations: { 0: { frames: [drawLaserGate()] }, 1: cycle(4, 0.4, drawLaserGate) },
    margin: 24,
    // He keeps his fingers out of the beams.
    points: { hand: [-30, 150] },
    detail: 1,
  },
  PORTABAGNOV: still(150, 380, [...doorWith('plateMan', '#d3dde0'), drawDoorTendril()]),
  PORTAFUORI: still(150, 380, drawEmergencyExit()),
  PORTALAB: {
    size: [160, 380],
    animations: { 0: { frames: [lift(0)] }, 1: motion(5, 0.8, lift) },
    points: { slot: [16, 180] },
  },
} satisfies Record<string, Picture>;
