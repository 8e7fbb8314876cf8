// The entrance hall of chapter 1: its background as data, and the looks of everything that stands in it.
import { placed } from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { pose } from '../../figure/pose.ts';
import { talkingAtDesk, typing } from '../../figure/staff.ts';
import { drawCamera } from '../corridor-things.ts';
import { GLASS, HALL_SET_SPRITES, PANEL, WALL_FOOT } from './hall-set.ts';
import {
  drawAquarium,
  drawGameScreen,
  drawHalfDryPlant,
  drawLettering,
  drawReception,
  drawServicesWay,
  drawSpilledTea,
  drawStaffWay,
  drawTicket,
  drawTicketMachine,
  drawVendingKey,
} from './hall-things.ts';
import { lampLight } from './lamps.ts';

/**
 * Sprite names are taken from the keys of this table, so a piece that names an unknown sprite does
 * not compile.
 */
export const HALL_SPRITES = HALL_SET_SPRITES;
type Name = keyof typeof HALL_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 2560;

/** The double window stands exactly behind the desk; everything else follows from that. */
const DESK_MIDDLE = 1380;
/**
 * Ten half panels left of the desk: 1380 - 5 * 320 = -220. From there the grooves step by 160, and
 * the filter drops 1220, 1380 and 1540, which would cut through the window. The grooves at 1060
 * and 1700 stay, because they lie exactly one panel width from the middle.
 */
const FIRST_PANEL = DESK_MIDDLE - 5 * PANEL.width;
const panels: Pieces = [
  ...Array.from({ length: 19 }, (_, i) => FIRST_PANEL + i * 160)
    .filter((x) => Math.abs(x - DESK_MIDDLE) >= PANEL.width)
    .map((x): Placement<Name> => ({ sprite: 'groove', x: x - 2, y: PANEL.top })),
  { sprite: 'hallWindow', x: DESK_MIDDLE - PANEL.width, y: PANEL.top },
  { sprite: 'hallWindow', x: DESK_MIDDLE, y: PANEL.top, mirror: true },
  { sprite: 'hallRelief', x: DESK_MIDDLE + PANEL.width, y: PANEL.top },
];

/**
 * The open glass in room units. GLASS.x counts from the left edge of the first window panel, so x
 * becomes 1060 + 56 = 1116. The 528 wide glass then ends at 1644, as far right of the desk's
 * middle as 1116 is left of it.
 */
const glass = { ...GLASS, x: DESK_MIDDLE - PANEL.width + GLASS.x };

/**
 * Three copies, one tile width of 640 apart, cover 436 to 2356, well past the glass on both sides.
 * The gardener comes last, so he stands in front of the plants.
 */
const greenhouse: Pieces = [
  ...[-640, 0, 640].map((shift) => ({
    sprite: 'frostedGreenhouse' as const,
    x: glass.x + shift - 40,
    y: glass.y - 20,
    behind: { ...glass, rate: 0.7 },
  })),
  { sprite: 'gardener', x: glass.x + 190, y: glass.y + 4, mirror: true, behind: { ...glass, rate: 0.9 } },
];

/**
 * The opening between the outer door posts, in room units. It follows from the door at 10, 202: 12
 * in from each side of its 236 gives 22 and 212. Move or resize the door and these numbers must
 * follow.
 */
const street = { x: 22, y: 222, width: 212, height: 340 };

const streetDoor: Pieces = [
  { sprite: 'street', x: -34, y: 226, width: 290, height: 336, behind: { ...street, rate: 0.94 } },
  { sprite: 'streetDoor', x: 10, y: 202 },
];

/**
 * The sprite is 100 wide, so x - 50 puts its middle on the given x. The first two stand 336 either
 * side of the desk's middle and cover the outer edges of the window panels.
 */
const columns: Pieces = [1044, 1716, 2078].map((x) => ({ sprite: 'column', x: x - 50, y: 0 }));

/** Green from the greenhouse, blue from the street, and red where only the staff may go. */
const storyLight: Pieces = [
  { sprite: 'glow', x: glass.x - 170, y: 60, width: 870, height: 620, tint: '#cdeb98', opacity: 0.26 },
  { sprite: 'windowLight', x: glass.x - 36, y: WALL_FOOT + 8, opacity: 0.7 },
  { sprite: 'toothedShadow', x: glass.x - 36, y: WALL_FOOT + 8 },
  { sprite: 'glow', x: -120, y: 420, width: 460, height: 300, tint: '#7f93c4', opacity: 0.5 },
  { sprite: 'glow', x: 2250, y: 400, width: 330, height: 320, tint: '#b9657a', opacity: 0.4 },
];

/** Darker above and at both ends: the eye stays in the middle. */
const shade: Pieces = [
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 200, opacity: 0.5 },
  { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: WIDTH - 200, y: 0, width: 200, height: 720, opacity: 0.45, mirror: true },
];

/**
 * Listed from back to front. The strip fills the whole room and must come first; the greenhouse
 * has to precede the panels, because it is seen through the open glass. Light and shade come last,
 * so they tint everything before them.
 */
const background: Pieces = [
  { sprite: 'hallStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...greenhouse,
  ...panels,
  ...streetDoor,
  ...columns,
  ...lampLight([1, 1, 1, 1]),
  ...storyLight,
  ...shade,
];

const gameScreen: Picture = {
  size: [180, 130],
  animations: { 0: cycle(6, 1.1, drawGameScreen) },
};

/** She types in bursts, blinks, and looks up to see whether somebody comes. */
const atWork = cycle(16, 4, (phase, i) => {
  // The last four of the sixteen frames hold the hands still at typing(0) while she looks up.
  // Before that the typing runs at four times the pace of the cycle, with one blink in frame 6.
  if (i > 11) return drawReception(pose({ face: { look: { x: 1, y: -0.3 } } }, typing(0)));
  return drawReception(pose({ face: { eyes: i === 6 ? 0 : 1 } }, typing(phase * 4)));
});

/** With the first she listens. */
const MOUTHS = ['smile', 'talk', 'o', 'grin', 'talk', 'grin'] as const;

/** She talks with her hands, as far as the desk allows. */
const talking = (looksRight: boolean) =>
  cycle(6, 0.9, (phase, i) => {
    // The forearm is a tenth of a cycle ahead of the upper arm, so the two do not swing as one
    // stiff piece. The upper arm moves between 46 and 58, the forearm between 90 and 118.
    const hand = { upper: 52 + 6 * sine(phase), fore: 104 + 14 * sine(phase + 0.1) };
    // There is one mouth for each of the six frames. A longer cycle needs a longer MOUTHS, or the
    // index runs past its end.
    const body = pose({ face: { mouth: MOUTHS[i] }, nearArm: hand }, talkingAtDesk(phase));
    return drawReception(body, { looksRight });
  });

/**
 * Sizes and points are in each drawing's own units and must be changed together with it. The slot
 * at 32, 72 suits the ticket, whose paper starts 2 in from its left: it then spans 34 to 70, just
 * like the strip that the printing machine pushes out.
 */
export const HALL_PICTURES = {
  FONDOHALL: still(WIDTH, 720, background),
  PIANTAVASO: still(120, 230, drawHalfDryPlant()),
  SCRITTA: still(200, 110, drawLettering()),
  TICKET: {
    size: [120, 300],
    animations: { 0: { frames: [drawTicketMachine()] }, 1: cycle(4, 0.5, drawTicketMachine) },
    points: { slot: [32, 72] },
  },
  BIGLIETTO: still(40, 46, drawTicket()),
  ACQUARIO: { size: [180, 280], animations: { 0: cycle(12, 4.8, drawAquarium) }, margin: 8 },
  MONITORADV1: gameScreen,
  MONITORADV2: gameScreen,
  MISS: {
    size: [300, 330],
    animations: { 0: atWork, 1: talking(false), 2: talking(true) },
    margin: 50,
    detail: 1.5,
  },
  CHIAVETTA: states(50, 25, [drawVendingKey(), '']),
  TEPERTERRA: still(170, 130, drawSpilledTea()),
  CAMERAC1: {
    size: [120, 90],
    animations: { 0: cycle(2, 2, (_, i) => placed(120, 0, drawCamera(i === 0), { mirror: true })) },
  },
  SERVICESAREA: still(200, 480, drawServicesWay()),
  WORKAREA: still(160, 480, drawStaffWay()),
} satisfies Record<string, Picture>;
