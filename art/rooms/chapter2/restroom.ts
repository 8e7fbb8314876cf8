// The overgrown restroom: its background as data, and the looks of everything in it but the foes.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, motion, type Picture, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { DOOR_SPRITES, doorToCorridor } from '../doors.ts';
import { RESTROOM_SET } from './restroom-set.ts';
import {
  drawChemistCubicle,
  drawGnats,
  drawGreenSoap,
  drawLeafDryer,
  drawMossyUrinals,
  drawPlungerCubicle,
  drawRedCardFlash,
  GNAT,
} from './restroom-things.ts';

/**
 * The undamaged panel hangs nowhere in this room, so it is taken out before the sprites are
 * gathered.
 */
const { tilesSpotless: _, ...set } = RESTROOM_SET;

/**
 * The later spreads win: a light with the same name as a piece of the set would replace it.
 */
export const RESTROOM_SPRITES = {
  ...withDetail(0.9, set),
  ...LIGHTS,
  door: DOOR_SPRITES.door,
  plateWay: DOOR_SPRITES.plateWay,
  gnat: GNAT,
};
/**
 * Ties placements to the names above, so a misspelt sprite fails the type check.
 */
type Pieces = Placement<keyof typeof RESTROOM_SPRITES>[];

/**
 * Eight panels of 320 px. Another width needs another number of entries in PANELS.
 */
const WIDTH = 2560;

/**
 * From left to right, the damage grows towards the far end. `as const` keeps the names exact
 * enough for Pieces.
 */
const PANELS = [
  'tilesClean',
  'tilesRooted',
  'tilesClean',
  'tilesRooted',
  'tilesBroken',
  'tilesRooted',
  'tilesBroken',
  'tilesBroken',
] as const;

/**
 * Used for the painted light and for the flickering lamps alike, so the two match.
 */
const GREEN_LIGHT = '#e6ffc8';
const WARM_LIGHT = '#ffe2a0';

/**
 * Painted in list order: wall, tiles, mirror and growth first, then light and shade over them, and
 * the puddle and lamps after most of the light so they stay bright. Panels 2, 3 and 6 are mirrored
 * so that a repeated drawing does not show at once; without it, 6 and 7 would be twins side by
 * side.
 */
const background: Pieces = [
  { sprite: 'restroomStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...PANELS.map((sprite, i): Pieces[number] => ({
    sprite,
    mirror: [2, 3, 6].includes(i),
    x: i * 320,
    y: 100,
  })),
  { sprite: 'mirror', x: 420, y: 212 },
  { sprite: 'overgrowth', x: WIDTH - 520, y: 96 },
  { sprite: 'cone', x: 250, y: 118, width: 520, height: 480, tint: GREEN_LIGHT, opacity: 0.6 },
  { sprite: 'glow', x: 200, y: 570, width: 620, height: 130, tint: GREEN_LIGHT, opacity: 0.45 },
  { sprite: 'glow', x: 820, y: 240, width: 720, height: 380, tint: '#f0f4cf', opacity: 0.42 },
  { sprite: 'cone', x: 1480, y: 118, width: 440, height: 480, tint: WARM_LIGHT, opacity: 0.55 },
  { sprite: 'glow', x: 1400, y: 570, width: 620, height: 130, tint: WARM_LIGHT, opacity: 0.4 },
  // The far end is dark above; behind the hero and the bulb hangs a haze.
  { sprite: 'fade', x: 1880, y: 0, width: 680, height: 720, opacity: 0.62, mirror: true },
  { sprite: 'glow', x: 1780, y: 240, width: 860, height: 420, tint: '#ffb890', opacity: 0.42 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 230, opacity: 0.5 },
  { sprite: 'puddle', x: 410, y: 612 },
  { sprite: 'tiredLamp', x: 450, y: 100 },
  { sprite: 'tiredLamp', x: 1640, y: 100, tint: '#ffe9c0' },
  { sprite: 'fade', x: 0, y: 0, width: 180, height: 720, opacity: 0.46 },
];

/** What a lamp still gives when it feels like it; the game lets it flicker. */
const flicker = (tint: string): Picture =>
  still(400, 480, [
    { sprite: 'cone', x: -40, y: 16, width: 480, height: 480, tint, opacity: 0.55 },
    { sprite: 'glow', x: 40, y: -50, width: 320, height: 140, tint, opacity: 0.6, blend: 'add' },
  ]);

/**
 * The sizes follow the drawings: a cubicle is 150 wide, like its rail. The gnats come after the
 * ceiling plant and fly in front of it. That plant hangs at y -8 and reaches 104, past its stated
 * height of 100, so it relies on the margin.
 */
export const RESTROOM_PICTURES = {
  FONDOBAGNOV: still(WIDTH, 720, background),
  PORTAWORKING: doorToCorridor('#d6e9ec'),
  ASCIUGAFOGLIE: still(80, 90, drawLeafDryer(), { margin: 4 }),
  SAPONEVERDE: still(80, 90, drawGreenSoap(), { margin: 4 }),
  ORINATOI: still(160, 220, drawMossyUrinals(), { margin: 8 }),
  DOCCE2: states(150, 380, drawPlungerCubicle()),
  DOCCE: states(150, 380, drawChemistCubicle(), { points: { hand: [50, 150] } }),
  PIANTASOFFITTO: {
    size: [900, 100],
    animations: {
      0: cycle(6, 2.4, (phase) => [{ sprite: 'ceilingPlant', x: 0, y: -8 }, ...drawGnats(phase)]),
    },
    margin: 20,
    detail: 1,
  },
  TESSERINAR: { size: [60, 40], animations: { 1: motion(4, 0.5, drawRedCardFlash) }, margin: 40 },
  LUCEBAGNOV0: flicker(GREEN_LIGHT),
  LUCEBAGNOV1: flicker(WARM_LIGHT),
} satisfies Record<string, Picture>;
