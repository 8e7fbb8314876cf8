// The three capsule rooms: their backgrounds as data, and the looks of everything in them.
import { LIGHTS } from '../../core/light-sprites.ts';
import { cycle, type Frame, type Picture, type Piece, states, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { drawCamera } from '../corridor-things.ts';
import { CAPSULE_SET } from './capsule-set.ts';
import {
  drawBrokenCapsule,
  drawBubbles,
  drawCapsuleBack,
  drawCapsuleFront,
  drawCapsulePlate,
  drawCarpet,
  drawRestingOwl,
  drawSunTile,
  orangeTree,
  SLEEPERS,
  SPILLED,
  sleeperAt,
  TREE_SPRITES,
} from './capsule-things.ts';
import { glassBurst } from './glass-burst.ts';
import { capsuleSigns, drawGlassDoor, drawLoophole, FLASK_SIGN } from './lab-doors.ts';
import { WALKING_OWL } from './walking-owl.ts';

/**
 * The keys of this table are the sprite names that the rooms below may place. A key in a later
 * spread replaces the same key in an earlier one.
 */
export const CAPSULE_SPRITES = { ...CAPSULE_SET, ...SLEEPERS, ...TREE_SPRITES, ...LIGHTS };
type Name = keyof typeof CAPSULE_SPRITES;
type Pieces = Placement<Name>[];

const WIDTH = 2200;
const WARM = '#ffe9bc';

/**
 * What differs from room to room. Haze, slabs and dark edges are the same in all three and belong
 * to background().
 */
interface CapsuleRoom {
  /** Left edges of the dark niches. */
  niches: number[];
  /** Middles of the capsules that are lit, with the colour of their light. */
  lit: [x: number, colour: string][];
  /**
   * Tints the wall strip and the niches alike, so that a niche does not stand out from its wall.
   */
  wall: string;
  /**
   * These lie over the niches but under the haze and the capsule light, which soften them.
   */
  details: Pieces;
  /** Over the wall and its light. */
  light?: Pieces;
}

/**
 * Shared by the lit capsules of the first two rooms and by LUCICAP5, so that the glow laid over
 * them matches.
 */
const CAPSULE_LIGHT = '#bff5e2';
/** Empty, broken out of, empty, and not empty at all. */
const NICHES: Name[] = ['niche', 'nicheAbandoned', 'niche', 'nicheForgotten'];

/**
 * The list runs from back to front, so its order matters. Niche kinds go by position and start
 * again after four: the six of the first room end with a plain and an abandoned one. A niche
 * inserted in the middle changes the kind of those after it.
 */
function background({ niches, lit, wall, details, light = [] }: CapsuleRoom): Pieces {
  // Six slabs of 420 from -90 reach 2430, and the four hazes overlap by 240 from -140 to 2340, so
  // neither leaves a gap within 2200. The dark fades come last, to dim the lights at the edges as
  // well.
  return [
    { sprite: 'museumStrip', x: 0, y: 0, width: WIDTH, height: 720, tint: wall },
    ...Array.from({ length: 6 }, (_, i): Pieces[number] => ({ sprite: 'slabs', x: i * 420 - 90, y: 100 })),
    ...niches.map((x, i): Pieces[number] => ({ sprite: NICHES[i % NICHES.length], x, y: 222, tint: wall })),
    ...details,
    // A haze at the height of the player's head, so that he never sinks into the wall.
    ...[60, 620, 1180, 1740].map((x): Pieces[number] => ({
      sprite: 'glow',
      x: x - 200,
      y: 230,
      width: 800,
      height: 430,
      tint: WARM,
      opacity: 0.34,
    })),
    ...lit.flatMap(
      ([x, tint]): Pieces => [
        { sprite: 'glow', x: x - 210, y: 170, width: 420, height: 500, tint, opacity: 0.5 },
        { sprite: 'reflection', x: x - 90, y: 600, width: 180, tint, opacity: 0.6 },
      ],
    ),
    ...light,
    { sprite: 'fadeDown', x: 0, y: 0, width: WIDTH, height: 210, opacity: 0.44 },
    { sprite: 'fade', x: 0, y: 0, width: 170, height: 720, opacity: 0.4 },
    { sprite: 'fade', x: WIDTH - 170, y: 0, width: 170, height: 720, opacity: 0.4, mirror: true },
  ];
}

/** The tree has opened the ceiling, and the day has followed it in. */
const FIRST = background({
  niches: [286, 486, 706, 1140, 1350, 1900],
  lit: [[1020, CAPSULE_LIGHT]],
  wall: '#ffffff',
  details: [{ sprite: 'ceilingHole', x: 1602, y: 0 }],
  light: [
    { sprite: 'cone', x: 1500, y: 30, width: 500, height: 620, tint: '#fff3c4', opacity: 0.75 },
    { sprite: 'glow', x: 1480, y: 570, width: 560, height: 130, tint: '#fff3c4', opacity: 0.6 },
  ],
});

/** Somebody still pays for the electricity, or something. */
const SECOND = background({
  niches: [300, 1010, 1180, 1560, 1750],
  lit: [
    [650, '#b6f59a'],
    [860, CAPSULE_LIGHT],
    [1440, CAPSULE_LIGHT],
  ],
  wall: '#fff6fb',
  details: [
    { sprite: 'cablesA', x: 424, y: 84 },
    { sprite: 'cablesB', x: 960, y: 84 },
    { sprite: 'cablesA', x: 1230, y: 84, mirror: true },
    { sprite: 'cablesB', x: 1700, y: 84, mirror: true },
  ],
});

/**
 * The niche at 1440 is fourth and so becomes the forgotten one. Its glass spans 1476 to 1574, and
 * the finger marks, 80 wide from 1484, lie on it. Move them together, and keep that niche fourth.
 */
const THIRD = background({
  niches: [280, 480, 905, 1440, 1640, 1800],
  lit: [
    [800, '#c4ecff'],
    [1150, '#c4ecff'],
  ],
  wall: '#e4ecff',
  details: [
    { sprite: 'fingerMarks', x: 1484, y: 340 },
    { sprite: 'cablesB', x: 1590, y: 84 },
  ],
});

/**
 * These four are drawn once, when the module loads, and shared by the capsules below.
 */
const FRONT = drawCapsuleFront();
const CRACKED = drawCapsuleFront(true);
const BACK = drawCapsuleBack();
const BROKEN = drawBrokenCapsule();

/** The glass and the one in it, who breathes. */
const breathing = (sleeper: keyof typeof SLEEPERS, back: Piece, front: Piece) =>
  cycle(6, 3, (phase): Frame => [back, sleeperAt(sleeper, phase), front]);

/**
 * State 0 breathes behind the cracked glass; state 1 shows the broken capsule without its sleeper.
 * TECA is built separately, because it uses the uncracked front and has no second state.
 */
const capsuleOf = (sleeper: keyof typeof SLEEPERS): Picture => ({
  size: [180, 400],
  margin: 50,
  animations: { 0: breathing(sleeper, BACK, CRACKED), 1: { frames: [BROKEN] } },
});

const camera = (mirror: boolean): Picture => {
  // The flip sends x to -x, and the shift by 120 brings the drawing back into view: 30 lands on
  // 90. The 120 has to equal the width in `size` below.
  const shown = (lit: boolean) =>
    mirror ? `<g transform="translate(120 0) scale(-1 1)">${drawCamera(lit)}</g>` : drawCamera(lit);
  // The same camera with its light on and off, in turn.
  return { size: [120, 90], animations: { 0: { frames: [shown(true), shown(false)], seconds: 2 } } };
};

/**
 * One picture object under all five VETRI names, so a change here changes them all. The spread
 * comes after `detail`, so a `detail` from glassBurst would win.
 */
const capsuleGlass: Picture = {
  detail: 0.65,
  ...glassBurst({
    size: [260, 380],
    seconds: 0.8,
    frames: 6,
    pieces: 26,
    piece: 54,
    colours: ['#c9f2ea', '#a9dcd2', '#e9fffa'],
  }),
};

/**
 * The type is a plain string record, so the compiler does not notice a misspelt name. In TECAF the
 * sleeper is held at phase 0 and does not breathe. MATTONELLASOLE passes drawSunTile a word for
 * its still states and a phase for the moving one.
 */
export const CAPSULE_PICTURES: Record<string, Picture> = {
  FONDOTECHE1: still(WIDTH, 720, FIRST),
  FONDOTECHE2: still(WIDTH, 720, SECOND),
  FONDOTECHE3: still(WIDTH, 720, THIRD),
  TECHE1SX: still(150, 380, drawLoophole()),
  TECHE2DX: still(150, 380, drawLoophole()),
  TECHE2SX: still(150, 380, drawGlassDoor(capsuleSigns(3))),
  TECHE3SX: still(150, 380, drawGlassDoor(FLASK_SIGN)),
  TECHE3DX: still(150, 380, drawGlassDoor(capsuleSigns(2, 2))),
  LCS1: still(200, 110, drawCapsulePlate(1)),
  LCS2: still(200, 110, drawCapsulePlate(2)),
  LCS3: still(200, 110, drawCapsulePlate(3)),
  TAPPETO: states(360, 70, [drawCarpet(), '']),
  TECA: { size: [180, 400], margin: 50, animations: { 0: breathing('plantMan', BACK, FRONT) } },
  TECA3: capsuleOf('sleeper1'),
  TECA5: capsuleOf('sleeper2'),
  TECA7: capsuleOf('sleeper3'),
  TECA8: capsuleOf('sleeper4'),
  TECAF: states(
    180,
    400,
    [
      [drawCapsuleBack(true), sleeperAt('sleeper5', 0), FRONT],
      [SPILLED, BROKEN],
    ],
    { margin: 70 },
  ),
  BOLLE: { size: [140, 340], detail: 0.6, animations: { 0: cycle(8, 2.4, drawBubbles) } },
  TELECAMERAC5: camera(true),
  TELECAMERAC5B: camera(false),
  BUCO: { size: [220, 470], margin: 170, detail: 1, animations: { 0: cycle(4, 2.4, orangeTree) } },
  OWLC5: {
    size: [130, 150],
    margin: 10,
    animations: { 0: cycle(4, 3.2, (phase, i) => drawRestingOwl(phase, i === 3)) },
  },
  FREDC5: WALKING_OWL,
  MATTONELLASOLE: {
    size: [90, 90],
    margin: 50,
    animations: {
      0: { frames: [drawSunTile('dull')] },
      1: cycle(4, 1.2, drawSunTile),
      2: { frames: [drawSunTile('open')] },
    },
  },
  ...Object.fromEntries(
    ['VETRI', 'VETRI2', 'VETRI3', 'VETRI4', 'VETRI5'].map((name) => [name, capsuleGlass]),
  ),
  LUCICAP5: still(220, 440, [{ sprite: 'glow', x: 0, y: 0, width: 220, height: 440, tint: CAPSULE_LIGHT }]),
};
