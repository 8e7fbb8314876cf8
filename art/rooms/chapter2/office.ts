// The doctor's office: its background as data, and the looks of everything in it.
import { LIGHTS } from '../../core/light-sprites.ts';
import { type Picture, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CORRIDOR_SET, WALL_FOOT } from '../corridor-set.ts';
import { looksOfLocker, looksOfOwnLocker } from '../lockers.ts';
import { doubleDoorWith, swingDoorWith } from './clinic-doors.ts';
import { type Lamp, lampBodies, lampShine } from './clinic-lamps.ts';
import { OFFICE_SET } from './office-set.ts';
import { drawArchive, drawBookcase, drawDesk, drawFolderBox, LOCKERS } from './office-things.ts';

/**
 * Only the pillar is taken from the corridor, so the rest of its set doesn't become available to
 * this room.
 */
const { pillar } = CORRIDOR_SET;

/**
 * Later spreads win over earlier ones, so a name in LIGHTS would replace the same name from the
 * office set. withDetail touches the office set alone.
 */
export const OFFICE_SPRITES = { ...withDetail(0.9, OFFICE_SET), ...LIGHTS, pillar };
/**
 * Sprite names are checked against the keys above, with 'floorLight' admitted by name in addition.
 */
type Pieces = Placement<keyof typeof OFFICE_SPRITES | 'floorLight'>[];

/**
 * Exactly eight wall panels of 320; another width needs another number of panels.
 */
const WIDTH = 2560;

/**
 * One list feeds both lampShine and lampBodies, which keeps every lamp together with its light.
 */
const LAMPS: Lamp[] = [
  [330, 0.8],
  [775, 0.9],
  [1260, 1],
  [1760, 1],
  [2320, 0.9],
];
const LAMPLIGHT = '#fffde6';

/**
 * The list runs from back to front. The lamp bodies follow the dark fade at the ceiling so that it
 * doesn't dim them, and the side fades come last to darken everything at the edges. Windows and
 * their glows belong together: the first window is centred at 1602 + 160 = 1762, its glow at 1440
 * + 320 = 1760. Move one and the other has to follow.
 */
const background: Pieces = [
  { sprite: 'officeStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 8 }, (_, i): Pieces[number] => ({ sprite: 'officePanels', x: i * 320, y: 118 })),
  { sprite: 'eyeChart', x: 492, y: 214 },
  { sprite: 'growthChart', x: 902, y: 236 },
  { sprite: 'coats', x: 36, y: 284 },
  ...[460, 1538].map((x): Pieces[number] => ({ sprite: 'pillar', x: x - 32, y: 0, tint: '#eef6ff' })),
  ...lampShine(LAMPS, LAMPLIGHT),
  { sprite: 'frosted', x: 1602, y: 176 },
  { sprite: 'frosted', x: 2272, y: 176, width: 250, mirror: true },
  { sprite: 'glow', x: 1440, y: 90, width: 640, height: 500, tint: '#f0ffc4', opacity: 0.3 },
  { sprite: 'glow', x: 2100, y: 90, width: 600, height: 500, tint: '#f0ffc4', opacity: 0.28 },
  { sprite: 'floorLight', x: 1560, y: WALL_FOOT + 6, tint: '#eaf7b4', opacity: 0.75 },
  { sprite: 'floorLight', x: 2200, y: WALL_FOOT + 6, tint: '#eaf7b4', opacity: 0.7 },
  { sprite: 'pollen', x: 1560, y: 210, opacity: 0.75 },
  { sprite: 'pollen', x: 2230, y: 240, opacity: 0.7, mirror: true },
  { sprite: 'pollen', x: 1060, y: 140, height: 150, opacity: 0.5 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 190, opacity: 0.32 },
  ...lampBodies(LAMPS, { sprite: 'panelLamp', width: 200, y: 100, tint: LAMPLIGHT }),
  { sprite: 'fade', x: 0, y: 0, width: 170, height: 720, opacity: 0.42 },
  { sprite: 'fade', x: WIDTH - 120, y: 0, width: 120, height: 720, opacity: 0.35, mirror: true },
];

/**
 * Object.fromEntries forgets the exact keys, so the cast restores them. It holds because the
 * entries come straight from LOCKERS.
 */
const lockers = Object.fromEntries(
  Object.entries(LOCKERS).map(([name, locker]) => {
    // The name is a plain string here: if the key in LOCKERS were renamed, this comparison would
    // quietly stop matching and the locker would get the ordinary looks.
    const looks = name === 'ARMADIETTO2' ? looksOfOwnLocker(locker) : looksOfLocker(locker);
    return [name, states(110, 350, looks, { margin: 14 })];
  }),
) as Record<keyof typeof LOCKERS, Picture>;

/**
 * A still has one look, states has a list of them whose order matters. The box's second look is an
 * empty string, so nothing of it is drawn then.
 */
export const OFFICE_PICTURES = {
  FONDOOSPEDALE: still(WIDTH, 720, background),
  PORTACORSIE: doubleDoorWith('headerBed'),
  SALAOPERATORIA: doubleDoorWith('headerScalpel'),
  ...lockers,
  LIBRERIA: still(100, 300, drawBookcase(), { margin: 34 }),
  RUDOSINGOLO: states(100, 120, [drawFolderBox(), ''], { margin: 14 }),
  BANCONE: still(140, 200, drawDesk(), { margin: 8 }),
  ARCHIVIO: still(160, 400, drawArchive(), { margin: 10 }),
  PORTASERVIZI: swingDoorWith('signWay', true),
} satisfies Record<string, Picture>;
