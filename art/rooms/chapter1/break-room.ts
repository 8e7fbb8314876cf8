// The refreshment room: its background as data, and the looks of everything that stands in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, motion, type Picture, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET } from '../corridor-set.ts';
import { doorToCorridor } from '../doors.ts';
import { BLINDS_GLASS, BREAK_PANEL, BREAK_ROOM_SET } from './break-room-set.ts';
import {
  DRINKS,
  drawArcade,
  drawBrokenMachine,
  drawChairs,
  drawDrinkMachine,
  drawFullBin,
  drawTelevision,
  drawWaterCooler,
} from './break-room-things.ts';
import { flickering, lampLight } from './lamps.ts';
import { drawSickOnChair } from './vuzer.ts';

const { greenhouse } = CORRIDOR_SET;

/**
 * Where two sets share a key, the later one wins. The type of sprite names is taken from this
 * object, so a placement with an unknown name does not compile.
 */
export const BREAK_ROOM_SPRITES = { ...BREAK_ROOM_SET, ...LIGHTS, greenhouse };
type Name = keyof typeof BREAK_ROOM_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 1920;

const FIRST_PANEL = 186;
/**
 * Turns a panel number into a position. Numbers may be negative: -1 is one panel width to the left
 * of `FIRST_PANEL`.
 */
const onPanel = (sprite: Name, number: number): Pieces[number] => ({
  sprite,
  x: FIRST_PANEL + number * BREAK_PANEL.width,
  y: BREAK_PANEL.top,
});

/**
 * The glass is measured from its panel's left edge, and the blinds hang on panel 0, so adding
 * `FIRST_PANEL` is enough. Moving the blinds to another panel means changing this as well.
 */
const glass = { ...BLINDS_GLASS, x: FIRST_PANEL + BLINDS_GLASS.x };

/**
 * Listed from back to front: walls, greenhouse, panels, then light and dark edges. The two
 * greenhouse copies stand 640 apart, and both carry the glass area in `behind`. The blinds follow
 * them and so hang in front of the view.
 */
const background: Pieces = [
  { sprite: 'breakStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...[-1, 0, 1, 2, 3, 4, 5].map((number) => onPanel('wallpaper', number)),
  ...[-640, 0].map((shift) => ({
    sprite: 'greenhouse' as const,
    x: glass.x + shift + 200,
    y: glass.y - 20,
    behind: { ...glass, rate: 0.7 },
  })),
  onPanel('blinds', 0),
  onPanel('posters', 1),
  onPanel('award', 3),
  onPanel('posters', 4),
  ...lampLight([0.9, 1, 0.9]),
  { sprite: 'glow', x: glass.x - 120, y: 90, width: 460, height: 400, tint: '#cdeb98', opacity: 0.3 },
  { sprite: 'blindsLight', x: glass.x - 40, y: 584 },
  { sprite: 'glow', x: 1380, y: 250, width: 340, height: 400, tint: '#c98fd0', opacity: 0.34 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 200, opacity: 0.5 },
  { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, opacity: 0.5 },
  { sprite: 'fade', x: WIDTH - 240, y: 0, width: 240, height: 720, opacity: 0.6, mirror: true },
];

/** They lead away from the machine, left and right foot, each a little fainter. */
const footprints: Pieces = Array.from({ length: 7 }, (_, i) => ({
  sprite: 'footprint' as const,
  x: -34 - i * 58,
  y: 322 + (i % 2) * 20,
  mirror: true,
  opacity: 1 - i * 0.07,
}));

/**
 * Animation 0 passes no filling, which draws the idle machine. Animation 1 hands its share on as
 * the filling, so the cup, stream, steam and lamp all follow it.
 */
const drinkMachine = (drink: keyof typeof DRINKS): Picture => ({
  size: [160, 350],
  animations: {
    0: { frames: [drawDrinkMachine(DRINKS[drink])] },
    1: motion(12, 3, (share) => drawDrinkMachine(DRINKS[drink], share)),
  },
});

/**
 * `TV` ignores the phase and uses the frame index, since its snow is seeded by whole numbers; the
 * cooler and the arcade machine take the phase directly. In `SEDIE` the second animation repeats
 * the same chairs and adds the sitter as a piece of its own. The footprints of `DISTROTTO` have
 * negative x values, from -34 to -382, and so lie to the left of the machine; its `hand` point
 * falls inside the delivery tray.
 */
export const BREAK_ROOM_PICTURES = {
  FONDORISTORO: still(WIDTH, 720, background),
  PORTASERVIZI3: doorToCorridor('#ffeed2'),
  SEDIE: {
    size: [180, 200],
    animations: {
      0: { frames: [drawChairs()] },
      1: cycle(6, 3, (phase) => [drawChairs(), drawSickOnChair(phase)]),
    },
    margin: 80,
    detail: 1.5,
  },
  TV: { size: [140, 110], animations: { 0: cycle(8, 1.2, (_, i) => drawTelevision(i)) } },
  DISTROTTO: still(160, 350, [...footprints, drawBrokenMachine()], { points: { hand: [76, 250] } }),
  TE: drinkMachine('tea'),
  CAFFE: drinkMachine('coffee'),
  EROGATORE: { size: [100, 250], animations: { 0: cycle(16, 3.6, drawWaterCooler) } },
  CABINATO: { size: [140, 340], animations: { 0: cycle(8, 2, drawArcade) } },
  SPAZZATURA: still(120, 160, drawFullBin(), { margin: 16 }),
  LUCICAP1: flickering(['#d58ae0', '#8ab4f0', '#ffd98a', '#d58ae0', '#8ae0d0', '#f0a0b0'], 150, 1.6),
  LUCITV: flickering(['#dfeef4', '#c3d6e0', '#f4f8f4', '#b4c8d4', '#e6eef0', '#cfdfe8'], 150, 0.7),
} satisfies Record<string, Picture>;
