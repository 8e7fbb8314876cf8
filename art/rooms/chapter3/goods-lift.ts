// The goods lift: its cabin as data, and what is in it.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { cycle, motion, type Picture, type Piece, states, still, withDetail } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import { CROWBAR } from '../../figure/held.ts';
import { drawOilCan } from '../../items/chapter3.ts';
import { GOODS_LIFT_SET, LIFT_PANE, WALL_FOOT } from './goods-lift-set.ts';
import { DARK_STEEL, NIGHT, ORANGE, STEEL } from './processing-things.ts';

/**
 * Assembles the cabin from placed sprites and draws the control panel, the doors, the hatch and
 * the things on the floor. One function builds the whole cabin, either at rest or at a given point
 * of the journey, and the moving background is that function called frame by frame. The same
 * pattern serves the panel, doors and crowbar: a function of a number gives one frame, and the
 * table at the end turns it into animations. Window openings and floor line come from the set, so
 * that shaft, frames and doorway fit together.
 */
export const GOODS_LIFT_SPRITES = withDetail(1, GOODS_LIFT_SET);
type Pieces = Placement<keyof typeof GOODS_LIFT_SPRITES | 'glow' | 'cone' | 'fade' | 'fadeDown'>[];

// The cabin. Its picture begins 190 px left of the room's zero.

const LEFT = 90;
/**
 * RIGHT less LEFT is 1100, exactly ten ribs of 110. The 90 left over on either side of the 1280 is
 * the width of one shaft sprite.
 */
const RIGHT = 1190;
const WINDOWS = [286, 664];
const WINDOW_TOP = 214;

/**
 * The openings in picture coordinates: 297 and 675 across, 225 down. The shaft and its lamps carry
 * them as their behind value. A lamp's place repeats with every whole step of travelled: at 0 the
 * three stand 140, -80 and 30 below the pane's top, and at 1 they have changed places on the same
 * spots.
 */
const panes = WINDOWS.map((x) => ({
  ...LIFT_PANE,
  x: x + LIFT_PANE.x,
  y: WINDOW_TOP + LIFT_PANE.y,
  rate: 1,
}));

/** Behind the panes it is dark; on the way down the lamps of the shaft fly up. */
const shaftBehind = (travelled?: number): Pieces =>
  panes.flatMap((behind) => [
    { sprite: 'shaft', x: behind.x - 20, y: 0, behind },
    ...(travelled === undefined
      ? []
      : [0, 1, 2].map((i): Pieces[number] => ({
          sprite: 'shaftLight',
          x: behind.x,
          y: behind.y - 40 + (((2 - travelled + i) % 3) * 110 - 40),
          behind,
        }))),
  ]);

const cabin: Pieces = [
  ...Array.from({ length: 10 }, (_, i): Pieces[number] => ({
    sprite: 'liftRibs',
    x: LEFT + i * 110,
    y: 160,
  })),
];

/**
 * Frames belong after the shaft they surround, and the rail after its posts, so that it runs
 * across them. It reaches from 102 to 752, a little beyond the outer posts.
 */
const fittings: Pieces = [
  ...WINDOWS.map((x): Pieces[number] => ({ sprite: 'liftWindow', x, y: WINDOW_TOP })),
  { sprite: 'handDent', x: 480, y: 300 },
  { sprite: 'dent', x: 130, y: 330 },
  { sprite: 'dent', x: 880, y: 214, mirror: true, width: 80, height: 50 },
  ...[120, 360, 600, 720].map((x): Pieces[number] => ({ sprite: 'liftRailPost', x, y: 458 })),
  { sprite: 'liftRail', x: LEFT + 12, y: 452, width: 650 },
  { sprite: 'glow', x: 480, y: 60, width: 660, height: 560, tint: '#efe4ff', opacity: 0.5 },
  { sprite: 'glow', x: 440, y: 560, width: 740, height: 150, tint: '#f4e2e8', opacity: 0.45 },
  { sprite: 'glow', x: 130, y: 230, width: 700, height: 420, tint: '#d0cdff', opacity: 0.35 },
  { sprite: 'fadeDown', x: LEFT, y: 100, width: RIGHT - LEFT, height: 130, opacity: 0.4 },
  { sprite: 'fade', x: LEFT, y: 0, width: 160, height: 720, opacity: 0.4 },
  { sprite: 'fade', x: RIGHT - 130, y: 0, width: 130, height: 720, opacity: 0.36, mirror: true },
  { sprite: 'shaft', x: 0, y: 0 },
  { sprite: 'shaft', x: RIGHT, y: 0, mirror: true },
];

/**
 * The wall has no holes in it, so the shaft is laid over strip and ribs at the panes and the
 * frames follow. Without travelled no lamps appear; 0 does show them, which is why the test is for
 * undefined and not for a falsy value.
 */
const lift = (travelled?: number): Pieces => [
  { sprite: 'liftStrip', x: LEFT, y: 0, width: RIGHT - LEFT, height: 720 },
  ...cabin,
  ...shaftBehind(travelled),
  ...fittings,
];

// The buttons

const BUTTONS = [58, 79, 100, 121, 142];

/**
 * lit is an index into BUTTONS, from 0 at the top to 4 at the bottom. The display shows 1 for the
 * first, 0 for the next three and -1 for the last. With one button lit at a time, the gradient's
 * id occurs once per drawing.
 */
function drawPanel(lit: number, colour: string): string {
  const arrow = lit === 4 ? 'M64 84L84 84L74 98Z' : 'M64 72L84 72L74 86Z';
  return (
    linedBox(2, 2, 96, 156, STEEL, 8) +
    box(4, 4, 17, 152, shadowOf(STEEL, 0.26), { radius: 6 }) +
    box(24, 6, 66, 3, lightOf(STEEL, 0.6), { radius: 1.5 }) +
    box(16, 14, 68, 28, '#1a2238', { radius: 5, line: NIGHT, width: 2.4 }) +
    stroked(
      ['M46 20L54 20L54 36M42 36L62 36', 'M44 20L57 20L57 36L44 36Z', 'M42 28L50 28M60 21L60 36'][
        lit === 4 ? 2 : lit > 0 ? 1 : 0
      ],
      colour,
      3.4,
    ) +
    BUTTONS.map((y, i) =>
      i === lit
        ? `<defs>${glow('lit', [
            [0, colour, 0.8],
            [1, colour, 0],
          ])}</defs>${circle(40, y, 24, 'url(#lit)')}${circle(40, y, 9.4, colour, NIGHT, 2.4)}${ellipse(43, y - 3, 3, 2.4, '#ffffff')}`
        : circle(40, y, 9, '#e6e0f0', NIGHT, 2.4) + circle(40, y, 5, '#b3aed0'),
    ).join('') +
    filled(arrow, colour) +
    circle(74, 136, 4.4, '#c8404a', NIGHT, 2)
  );
}

// The doors, from inside

const DOORWAY = { x: 16, y: 20, width: 118, height: WALL_FOOT - 250 - 20 };

/**
 * The doorway is 304 high and ends at 324, level with the frame. The gradient stops at 0.82 and
 * 0.83 lie so close that they read as an edge between wall and floor.
 */
const DOOR_FRAME =
  `<defs>${gradient('hall', [
    [0, '#3a3478'],
    [0.5, '#8f84e0'],
    [0.82, '#c9bfff'],
    [0.83, '#7d74b4'],
    [1, '#a79fd8'],
  ])}</defs>` +
  filled('M4 324L146 324L152 340L-2 340Z', '#a49cc4') +
  linedBox(2, 4, 146, 320, DARK_STEEL, 6) +
  box(4, 6, 8, 316, shadowOf(DARK_STEEL, 0.35), { radius: 3 }) +
  box(DOORWAY.x, DOORWAY.y, DOORWAY.width, DOORWAY.height, 'url(#hall)', {
    line: outlineOf(DARK_STEEL),
    width: 2.5,
  }) +
  box(40, 60, 16, 210, '#2c2860', { opacity: 0.35 }) +
  box(90, 96, 30, 152, '#a9e64a', { opacity: 0.5, radius: 4 });

const doorLeaves = (opened: number): Piece[] => {
  // The leaves get narrower instead of sliding away: 59 each when closed, 46.5 at a quarter, and 9
  // when fully open, so a strip stays visible at both sides.
  const width = DOORWAY.width / 2 - opened * (DOORWAY.width / 2 - 9);
  const leaf = { sprite: 'hallLiftLeaf', y: DOORWAY.y, width, height: DOORWAY.height };
  return [
    DOOR_FRAME,
    { ...leaf, x: DOORWAY.x },
    { ...leaf, x: DOORWAY.x + DOORWAY.width - width, mirror: true },
  ];
};

// The hatch

const HOLE = 'M4 3L176 3L162 46L18 46Z';
const HATCH = '#a2a4da';

/**
 * The shade is painted over the finished flap, so its path has to keep to the left edge of the
 * flap's own.
 */
const drawFlap = (path: string, shade: string): string =>
  furniture(path, HATCH, 2.2) + filled(shade, shadowOf(HATCH, 0.3));

/** The spout looks out as if it wanted to know who is there. */
function drawHatch(state: 'ajar' | 'open' | 'shut'): string {
  const rim = furniture('M-3 -2L183 -2L166 51L14 51Z', DARK_STEEL, 2) + filled(HOLE, '#0d0f26');
  // Comes last in every state, because it has to cover the edge where the flap meets the rim.
  const hinge = [44, 122].map((x) => linedBox(x, 42, 16, 9, ORANGE, 2)).join('');
  if (state === 'shut')
    return rim + drawFlap(HOLE, 'M4 3L34 3L40 46L18 46Z') + stroked('M80 30L100 30', NIGHT, 5) + hinge;
  // The flap hangs down to 108 although the picture is only 50 high; the margin of 64 makes room
  // for it.
  if (state === 'open')
    return (
      rim +
      filled('M30 3L150 3L140 26L40 26Z', '#23264e') +
      drawFlap('M18 47L162 47L168 108L12 108Z', 'M18 47L48 47L44 108L12 108Z') +
      stroked('M76 94L104 94', NIGHT, 6) +
      hinge
    );
  // What remains is the ajar state. The can is drawn between rim and flaps, so they hide its lower
  // part and leave the spout looking out.
  return (
    rim +
    placed(120, 30, drawOilCan(false), { turn: 62, scale: 0.62 }) +
    drawFlap('M18 46L162 46L158 66L22 70Z', 'M18 46L46 46L46 69L22 70Z') +
    drawFlap('M8 8L96 8L84 46L18 46Z', 'M8 8L30 8L36 46L18 46Z') +
    stroked('M104 2L104 16C104 26 92 26 92 17', NIGHT, 7) +
    stroked('M104 2L104 16C104 26 92 26 92 17', ORANGE, 3.6) +
    hinge
  );
}

/** It has fallen on its side; what little was in it shines. */
const TIPPED_CAN =
  ellipse(38, 64, 42, 6.4, '#2c2450', 0.8) +
  ellipse(42, 63, 34, 4.2, '#7a5a8a', 0.9) +
  ellipse(54, 61.5, 12, 1.6, '#ffd9f0', 0.9) +
  placed(30, 40, drawOilCan(false), { turn: 96, scale: 0.72 });

/** Only the outline of the crowbar, breathing: take me. */
function drawCrowbarGhost(phase: number): string {
  // Swings between 0 and 1: 0.5 at phase 0, 1 at a quarter, 0 at three quarters. It drives the
  // width of the line, its opacity and the blur together.
  const strength = 0.5 + 0.5 * Math.sin(phase * 2 * Math.PI);
  const bar = placed(60 - 22, 45 + 14, CROWBAR, { turn: -120, scale: 0.95 });
  // The filter widens the silhouette, takes the original away from it and colours the ring that is
  // left. The crowbar itself is not merged back in, so it stays invisible. The enlarged filter
  // region keeps the glow from being cut off.
  return (
    `<filter id="ghost" x="-50%" y="-50%" width="200%" height="200%" color-interpolation-filters="sRGB">` +
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${3 + strength * 2}" result="wide"/>` +
    `<feComposite in="wide" in2="SourceAlpha" operator="out" result="line"/>` +
    `<feFlood flood-color="#ffe27a" flood-opacity="${0.6 + strength * 0.4}"/><feComposite in2="line" operator="in" result="lit"/>` +
    `<feGaussianBlur in="lit" stdDeviation="${3 + strength * 3}" result="light"/>` +
    `<feMerge><feMergeNode in="light"/><feMergeNode in="light"/><feMergeNode in="lit"/></feMerge></filter>` +
    `<g filter="url(#ghost)">${bar}</g>`
  );
}

/**
 * The ride multiplies its phase by 3, a whole number of lamp distances, so the loop closes without
 * a jump. The panel's animation 1 runs through the upper four buttons and 4 rests on the lowest in
 * green. The doors start their motion at 0.25, because the closed position is already shown by
 * animation 0.
 */
export const GOODS_LIFT_PICTURES = {
  FONDOASCENSORE: {
    size: [1280, 720],
    animations: { 0: { frames: [lift()] }, 1: cycle(8, 0.64, (phase) => lift(phase * 3)) },
  },
  SCEGLIPIANO: {
    size: [100, 160],
    animations: {
      0: { frames: [drawPanel(0, '#ffd05a')] },
      1: cycle(4, 0.8, (_, i) => drawPanel(i, '#ffd05a')),
      4: { frames: [drawPanel(4, '#9cf25a')] },
    },
    margin: 6,
  },
  PORTAASCENS: {
    size: [150, 380],
    animations: {
      0: { frames: [doorLeaves(0)] },
      1: motion(4, 0.5, (share) => doorLeaves(0.25 + share * 0.75)),
    },
    margin: 6,
  },
  BOTOLA: states(180, 50, [drawHatch('ajar'), drawHatch('open'), drawHatch('shut')], { margin: 64 }),
  OLIATORE: still(70, 70, TIPPED_CAN, { margin: 16 }),
  PDPGHOST: { size: [120, 90], animations: { 0: cycle(4, 1, drawCrowbarGhost) }, margin: 14 },
} satisfies Record<string, Picture>;
