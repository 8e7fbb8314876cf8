// The old library: its background as data, and the looks of everything in it.
import { placed } from '../../core/drawing.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { type Picture, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawSacredBook } from '../../items/sacred-book.ts';
import { glassBurst } from './glass-burst.ts';
import { drawWoodenDoor } from './lab-doors.ts';
import { LIBRARY_SET } from './old-library-set.ts';
import {
  drawBlackboard,
  drawLargeBookcase,
  drawMirror,
  drawSmallBookcase,
  drawStool,
  drawVaultDoor,
  drawWallShelves,
  drawWindow,
  type Icon,
} from './old-library-things.ts';

/**
 * LIGHTS is spread last, so its entry wins wherever both sets use the same name. Pieces takes its
 * sprite names from these keys, which means a background entry can name only what is merged here.
 */
export const LIBRARY_SPRITES = { ...LIBRARY_SET, ...LIGHTS };
type Pieces = Placement<keyof typeof LIBRARY_SPRITES>[];

const WIDTH = 2200;
const LAMPLIGHT = '#ffdf9c';
/**
 * Centres of the beams: the beam sprite starts 75 to the left of each. The first four also carry a
 * lamp, the fifth at 1790 gets no light. The big glow is 660 wide and starts at x - 330, so for
 * 240 it covers -90 to 570 and for 602 it covers 272 to 932: neighbours overlap and leave no dark
 * gap.
 */
const BEAMS = [240, 602, 994, 1460, 1790];

const background: Pieces = [
  { sprite: 'libraryStrip', x: 0, y: 0, width: WIDTH, height: 720 },
  ...Array.from({ length: 6 }, (_, i): Pieces[number] => ({ sprite: 'arches', x: i * 320 + 20, y: 100 })),
  { sprite: 'portrait', x: 664, y: 214 },
  ...BEAMS.map((x): Pieces[number] => ({ sprite: 'beam', x: x - 75, y: 90 })),
  { sprite: 'vault', x: 1800, y: 0 },
  { sprite: 'altar', x: 1890, y: 190 },
  ...BEAMS.slice(0, 4).flatMap(
    (x): Pieces => [
      { sprite: 'glow', x: x - 330, y: 170, width: 660, height: 500, tint: LAMPLIGHT, opacity: 0.46 },
      { sprite: 'glow', x: x - 220, y: 580, width: 440, height: 110, tint: LAMPLIGHT, opacity: 0.3 },
    ],
  ),
  { sprite: 'glow', x: 1740, y: 250, width: 540, height: 430, tint: '#ffe0b0', opacity: 0.26 },
  { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 230, opacity: 0.5 },
  ...BEAMS.slice(0, 4).flatMap(
    (x): Pieces => [
      { sprite: 'sconce', x: x - 30, y: 216 },
      {
        sprite: 'glow',
        x: x - 70,
        y: 206,
        width: 140,
        height: 110,
        tint: LAMPLIGHT,
        opacity: 0.6,
        blend: 'add',
      },
    ],
  ),
  { sprite: 'fade', x: 0, y: 0, width: 170, height: 720, opacity: 0.42 },
  { sprite: 'fade', x: WIDTH - 110, y: 0, width: 110, height: 720, opacity: 0.4, mirror: true },
];

/**
 * The order unlit, lit, red decides which look belongs to which state, and all the mirrors share
 * it. Put a new look at the end, or the existing states change their meaning.
 */
const mirror = (icon: Icon): Picture =>
  states(110, 110, [drawMirror(icon, 'unlit'), drawMirror(icon, 'lit'), drawMirror(icon, 'red')], {
    margin: 32,
  });

/**
 * The key type is plain string, so a misspelt name still compiles wherever a picture is looked up.
 * In VETRILIBR the burst is spread after detail, so a detail that came with it would replace the
 * 0.7.
 */
export const LIBRARY_PICTURES: Record<string, Picture> = {
  FONDOLIBRERIA: still(WIDTH, 720, background),
  PORTALABINLIB: still(150, 380, drawWoodenDoor('flask')),
  ICONAF: mirror('flower'),
  ICONAL: mirror('moon'),
  ICONAS: mirror('sun'),
  ICONAP: mirror('visitors'),
  LAVAGNA: still(170, 350, drawBlackboard(), { margin: 8 }),
  SGABELLO: still(120, 60, drawStool(), { margin: 10 }),
  LIBROFISICO: states(60, 40, [placed(30, 20, drawSacredBook(), { scale: 0.54 }), ''], { margin: 4 }),
  LIBRERIA: still(170, 400, drawLargeBookcase(), { margin: 30 }),
  LIBRERIA2: still(140, 300, drawSmallBookcase(), { margin: 30 }),
  MENSOLA: still(160, 370, drawWallShelves(), { margin: 8 }),
  FINESTRABOSS: states(200, 400, [drawWindow('whole'), drawWindow('broken'), drawWindow('covered')], {
    margin: 30,
  }),
  BLINDATABOSS: still(240, 450, drawVaultDoor(), { margin: 4 }),
  VETRILIBR: {
    detail: 0.7,
    ...glassBurst({
      size: [200, 260],
      seconds: 0.6,
      frames: 6,
      pieces: 24,
      piece: 40,
      colours: ['#7fbf5a', '#e0568a', '#5f7fb8', '#fff0cf', '#2f7f70'],
      line: '#3a2a48',
    }),
  },
};
