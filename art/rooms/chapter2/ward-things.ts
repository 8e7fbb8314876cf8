// What the player meets in the ward. Beds are seen from the foot end, 150 x 230. Origin: top left.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { SIGNS } from './clinic-doors.ts';

/**
 * WHITE, BLUE and METAL must stay above BREATHS: that constant builds whole beds while the module
 * loads, and drawBed reads all three.
 */
const WHITE = '#f4f1e6';
const BLUE = '#3f8fa8';
const METAL = '#a9bcc2';

// The beds

interface Bedding {
  /**
   * Base colour only. The shaded left side is derived from it in drawBed, so one value recolours
   * both.
   */
  blanket?: string;
  /**
   * Markup laid over the plate on the foot board, a box of 34 x 24 with its corner at 58,152.
   * Nothing clips it, so it has to fit by itself.
   */
  chart?: string;
  /** How far the chest lifts the blanket. */
  breath?: number;
}

const CHART = stroked('M63 159L86 159M63 165L80 165M63 171L84 171', '#8fa5b0', 2);

/** Headboard, `sleeper`, blanket, `above`, foot board with its chart. */
function drawBed(sleeper: string, above = '', bedding: Bedding = {}): string {
  const { blanket = '#9fd0d2', chart = CHART, breath = 0 } = bedding;
  const wheel = (x: number) => circle(x, 222, 6, '#4a5a68', '#22303c', 2);
  const leg = (x: number) => linedBox(x - 4, 186, 8, 34, METAL, 2);
  const drawer = (x: number) =>
    linedBox(x, 184, 53, 28, lightOf(METAL, 0.4), 4) + stroked(`M${x + 17} 202L${x + 36} 202`, '#3d4e5a', 4);
  // Height of the two inner control points of the blanket's upper edge, not of the edge itself.
  // The curve covers three quarters of the way from its ends at 84 to the control points: breath 0
  // gives 78 and a crest at 79.5, breath 6 gives 72 and a crest at 75.
  const top = 78 - breath;
  // Later strings cover earlier ones, so this order is the depth of the bed. `sleeper` lies on the
  // pillow but under the blanket, `above` lies on the blanket but behind the foot board, and the
  // foot board hides the upper edge of the drawers. The turned-down sheet subtracts the same
  // breath as the blanket, so both edges rise together.
  return (
    placed(75, 225, contactShadow(76)) +
    leg(22) +
    leg(128) +
    linedBox(14, 10, 122, 92, METAL, 16) +
    linedBox(22, 18, 106, 80, lightOf(WHITE, 0.2), 10) +
    box(24, 20, 26, 76, shadowOf(WHITE, 0.16), { radius: 9 }) +
    furniture('M34 56C40 46 110 46 116 56L122 88L28 88Z', '#fffdf2', 2) +
    filled('M34 56C38 50 44 49 50 48L46 88L28 88Z', shadowOf(WHITE, 0.2)) +
    sleeper +
    furniture(`M30 84C50 ${top} 100 ${top} 120 84L142 160C100 168 50 168 8 160Z`, blanket, 2) +
    filled('M30 84C36 82 44 81 50 80L38 164C26 163 16 162 8 160Z', shadowOf(blanket, 0.3)) +
    furniture(
      `M30 84C50 ${top} 100 ${top} 120 84L123 96C100 ${90 - breath} 50 ${90 - breath} 27 96Z`,
      '#fffdf2',
      1.8,
    ) +
    above +
    drawer(21) +
    drawer(76) +
    linedBox(4, 146, 142, 46, WHITE, 8) +
    box(6, 148, 36, 42, shadowOf(WHITE, 0.2), { radius: 7 }) +
    box(12, 180, 126, 4, BLUE, { radius: 2 }) +
    linedBox(58, 152, 34, 24, '#fffdf2', 2) +
    chart +
    wheel(22) +
    wheel(128)
  );
}

/** Somebody has combed his hair. */
function drawPatientHead(pallor: number): string {
  // The breathing patient passes 0 and the dead one 0.8. The shadow is taken from the mixed skin,
  // so face and shading change together.
  const skin = mix('#bfd3a6', '#b9bcc0', pallor);
  const shade = shadowOf(skin, 0.3);
  // The open mouth is centred on 72,78, the very point where the stem in drawGuest begins. Move
  // one and the other has to follow.
  return (
    inked('M48 60C48 38 58 32 71 32C84 32 94 38 94 60C94 78 85 90 71 90C57 90 48 78 48 60Z', skin, 2.4) +
    filled('M48 60C48 38 58 32 68 32C57 44 55 70 66 89.5C55 87 48 76 48 60Z', shade) +
    inked('M47 54C45 34 58 24 72 25C88 25 97 36 95 54C90 43 80 40 69 41C58 42 51 46 47 54Z', '#7d6a58', 2.2) +
    stroked('M62 30C60 34 57 38 55 44M70 29C72 33 80 37 88 40', '#5a4a40', 2) +
    stroked('M55 61Q60 66 66 61M77 61Q82 66 88 61', '#38443a', 2.8) +
    stroked('M54 53L64 52M78 52L88 53', '#6d5c4e', 2.6) +
    stroked('M71 64L69 70L73 70', shade, 2.2) +
    ellipse(72, 78, 6, 4.5, '#3a2a36')
  );
}

/** What grows out of his mouth. It trembles with his breath; `folded` it has nothing left to wait for. */
function drawGuest(phase: number, folded = false): string {
  // Sideways shift of the tip, at most 3 either way. Parts lower on the stem take 0.4 or 0.5 of
  // it, so the plant bends instead of sliding: with sway 3 the flower moves by 3 and the lowest
  // leaf not at all.
  const sway = folded ? 0 : sine(phase) * 3;
  const [green, light] = folded ? ['#7f8a62', '#929a70'] : ['#4f9a55', '#7fbc55'];
  const top = folded ? 26 : 10;
  const stem = `M72 78C80 84 104 78 106 56C108 40 ${96 + sway * 0.5} ${top + 20} ${100 + sway} ${top}`;
  const open = folded ? 0.25 : 1 + 0.07 * sine(phase + 0.2);
  // Alive, a leaf's angle is scaled by `open`, so 64 degrees swings up to about 68.5. Folded, the
  // angle gathers around 180 instead: 64 becomes 160.8 and -58 becomes 197.4.
  const leaf = (x: number, y: number, length: number, turn: number, colour: string) =>
    placed(x, y, drawLeaf(length, folded ? 6 : 9, folded ? 180 - turn * 0.3 : turn * open, colour));
  // Each petal is an ellipse set off from the centre and then turned around it. Alive, steps of 72
  // degrees close the full ring. Folded, they shrink to about 10 degrees, from 160 to 200, which
  // leaves a narrow fan hanging down.
  const petals = [0, 72, 144, 216, 288].map((turn) =>
    placed(
      100 + sway,
      top - 2,
      ellipse(0, folded ? -4 : -7, folded ? 3 : 4.6, 6, folded ? '#b99aa4' : '#f3b4c4'),
      {
        turn: folded ? 160 + turn * 0.14 : turn,
      },
    ),
  );
  // The stem is stroked twice on one path, and the wider dark stroke shows as an outline of about
  // 2 on each side. The flower's centre comes last, to cover the inner ends of the petals.
  return (
    stroked(stem, '#1b2230', 8.5) +
    stroked(stem, folded ? '#87905f' : '#5fa348', 4.6) +
    leaf(106, 54, 32, 64, green) +
    leaf(101 + sway * 0.4, 34, 28, -58, light) +
    leaf(99 + sway * 0.5, 28, 30, 54, light) +
    petals.join('') +
    circle(100 + sway, top - 2, folded ? 2.6 : 4, folded ? '#a89468' : '#f7e08a', '#7a3a52', 1.6)
  );
}

const ZERO = words(75, 172, '0', { size: 22, colour: BLUE });
/**
 * Only three chest heights occur, so the beds are built once here and picked by index in
 * drawPatient.
 */
const BREATHS = [0, 3, 6].map((breath) => drawBed(drawPatientHead(0), '', { chart: ZERO, breath }));

/**
 * Six frames rise and sink through the three beds: 0, 3, 6, 6, 3, 0. `index` has to stay within 0
 * to 5, which the cycle of six in ward.ts respects. The guest is a second piece on top, since it
 * changes with `phase` while the bed repeats.
 */
export const drawPatient = (phase: number, index: number): Piece[] => [
  BREATHS[[0, 1, 2, 2, 1, 0][index]],
  drawGuest(phase),
];

export const drawDeadPatient = (): Piece[] => [
  drawBed(drawPatientHead(0.8), '', { chart: ZERO }),
  drawGuest(0, true),
];

/** Tucked in up to the rim, with a thermometer in the earth. */
export function drawPotBed(): string {
  // Leaves first, so that the pot hides where they all start, at 75,56. The foot of the pot
  // reaches 92 and disappears under the blanket, whose edge crests at 79.5.
  const pot =
    [-58, -26, 6, 34, 62]
      .map((angle, i) => placed(75, 56, drawLeaf(34, 9, angle, i % 2 ? '#4f9a55' : '#7fbc55')))
      .join('') +
    furniture('M54 54L96 54L92 92L58 92Z', '#c8744e', 2) +
    filled('M54 54L66 54L66 92L58 92Z', '#8a4a44') +
    furniture('M50 48L100 48L99 58L51 58Z', '#dd8a5c', 2) +
    stroked('M88 48L98 26', '#22303c', 5) +
    stroked('M88 48L98 26', '#fffdf2', 2.4) +
    circle(98, 25, 3, '#d9564a');
  return drawBed(pot, '', { blanket: '#f0c9a8' });
}

/** A sheet over something that was a patient, or a hedge. */
export function drawCoveredBed(): string {
  const sheet = `M10 158C2 138 12 122 6 106C-2 88 14 78 18 66C16 48 34 46 40 34C48 18 64 28 74 16
    C88 4 104 16 108 28C126 26 130 44 130 56C146 64 140 82 142 94
    C152 110 140 124 142 138C144 146 142 152 140 158
    C100 168 50 168 10 158Z`;
  // Its left contour repeats the first curves of `sheet`, up to 74,16, and then returns inside the
  // shape. Change the outline in both, or the shadow leaves the cloth.
  const shade = `M10 158C2 138 12 122 6 106C-2 88 14 78 18 66C16 48 34 46 40 34C48 18 64 28 74 16
    C58 36 62 52 46 66C30 82 44 104 34 122C28 140 36 152 38 164C26 163 18 161 10 158Z`;
  // Drawn before the sheet, so only the ends that reach past its outline can be seen.
  const tips =
    placed(10, 92, drawLeaf(26, 8, -74, '#5fa348')) +
    placed(120, 74, drawLeaf(30, 9, 66, '#4f9a55') + drawLeaf(26, 8, 100, '#6fae4a')) +
    placed(106, 30, drawLeaf(28, 8, 34, '#6fae4a') + drawLeaf(24, 8, 0, '#4f9a55'));
  const folds = stroked(
    `M92 34C104 40 108 50 104 62M72 50C84 54 92 66 88 82M112 84C122 92 122 106 114 116M64 96
    C76 102 80 118 74 134M100 128C106 136 106 146 102 154`,
    '#a9b9c4',
    2.4,
  );
  // There is no sleeper; the heap goes in as `above`. That puts it over the blanket, while the
  // foot board still covers its lower edge.
  return drawBed('', tips + furniture(sheet, '#fbf8ec', 2) + filled(shade, '#c3ced6') + folds);
}

/** Made for the next one. Its monitor has nothing to say. */
export const drawEmptyBed = (): string =>
  drawBed(
    stroked('M128 20L110 20', '#5f747e', 5) +
      linedBox(84, 8, 44, 34, '#dfe7e4', 5) +
      box(89, 13, 34, 22, '#23414a', { radius: 2 }) +
      stroked('M93 24L119 24', '#7f95a0', 2.4),
  );

// The drip

/** Its bag holds nothing that eases pain. `fill` 1 is full; drops fall while there is something to fall. */
export function drawDrip(fill: number, phase = 0): string[] {
  const purple = '#9d6bd0';
  // Surface of the liquid: 46 when full, 92 when empty, 55.2 before rounding for a fill of 0.8. At
  // 0 a tinted rest remains in the tip of the bag, which reaches down to 100.
  const level = round(46 + (1 - fill) * 46);
  // The liquid is a plain wavy block, cut to shape by the clip. The clip path equals the bag
  // outline drawn below, so both have to be edited together.
  const liquid =
    `<clipPath id="bag"><path d="M4 22L36 22C40 50 40 76 34 92L24 100L16 100L6 92C0 76 0 50 4 22Z"/></clipPath>` +
    `<g clip-path="url(#bag)">` +
    filled(`M0 ${level}C12 ${level - 4} 28 ${level + 4} 40 ${level - 1}L40 102L0 102Z`, purple) +
    filled(`M0 ${level}C4 ${level - 1} 8 ${level - 2} 12 ${level - 2}L13 102L0 102Z`, '#6f459c') +
    '</g>';
  // The drop falls from 112 to at most 130 as `phase` goes to 1, inside the chamber that spans 104
  // to 136. The threshold 0.1 also switches the colour of the tube and the lamp, so all three
  // agree about an empty bag.
  const drop = fill > 0.1 ? ellipse(20, round(112 + phase * 18), 3, 4.4, purple) : '';
  // The stand does not depend on `phase`; the drop is a piece of its own. The tube runs to x =
  // -18, outside the box, which is why the picture in ward.ts needs its margin.
  return [
    placed(35, 344, contactShadow(32)) +
      stroked('M35 340L10 346M35 340L60 346M35 336L35 12', '#3d4e5a', 8) +
      stroked('M35 340L10 346M35 340L60 346M35 336L35 12', '#c3d0d4', 4) +
      stroked('M14 20C14 8 56 8 56 20', '#3d4e5a', 7) +
      stroked('M14 20C14 8 56 8 56 20', '#c3d0d4', 3.4) +
      stroked('M20 134C20 160 4 174 10 214C14 240 -6 250 -18 248', fill > 0.1 ? '#6d4f92' : '#a9b3bb', 3.4) +
      furniture('M4 22L36 22C40 50 40 76 34 92L24 100L16 100L6 92C0 76 0 50 4 22Z', '#e9e2f4', 2) +
      liquid +
      box(14, 28, 14, 12, '#fffdf2', { radius: 2 }) +
      stroked('M18 31L24 37M24 31L18 37', '#d9564a', 2.2) +
      furniture('M13 104L27 104L25 136L15 136Z', '#e6f0f2', 1.8) +
      linedBox(26, 160, 18, 26, '#dfe7e4', 4) +
      circle(35, 170, 4, fill > 0.1 ? '#8fd64a' : '#d9564a'),
    drop,
  ];
}

// The heart monitor

/** In its dark glass: the room, and two eyes that watch it. */
function drawMonitorBody(): string {
  const eye = (x: number) =>
    ellipse(x, 58, 8.5, 6.2, '#e6fff0', 0.62) +
    circle(x + 2, 58, 3.6, '#123a40') +
    circle(x + 3.4, 56.5, 1.3, '#ffffff');
  // The reflections are clipped to the same rounded rectangle as the screen, because the slanting
  // streak of light would otherwise run over the case.
  return (
    furniture('M42 92L58 92L58 126L42 126Z', METAL) +
    linedBox(30, 118, 40, 10, METAL, 3) +
    linedBox(2, 10, 96, 86, '#dfe7e4', 10) +
    box(4, 12, 16, 82, '#a9b8bb', { radius: 8 }) +
    box(12, 19, 76, 60, '#14363f', { radius: 5, line: '#22303c', width: 2 }) +
    `<clipPath id="s"><rect x="12" y="19" width="76" height="60" rx="5"/></clipPath>` +
    `<g clip-path="url(#s)">` +
    filled('M26 80C26 62 28 36 50 34C72 36 74 62 74 80Z', '#7fb0b0', 0.3) +
    filled('M26 52C28 32 40 27 50 27C62 27 72 34 74 52C66 40 34 40 26 52Z', '#cfe0e4', 0.3) +
    eye(39) +
    eye(60) +
    filled('M12 70L40 19L56 19L24 79L12 79Z', '#ffffff', 0.1) +
    `</g>` +
    box(18, 85, 30, 4, '#7f95a0', { radius: 2 })
  );
}
/**
 * Built once and shared by the frames of all three beats.
 */
const MONITOR = drawMonitorBody();

type Beat = 'beats' | 'misses' | 'flat';

/** One beat runs through the screen; before the doctor looks down one fails to come. */
export function drawHeartMonitor(phase: number, beat: Beat): Piece[] {
  const colour = { beats: '#8ff27a', misses: '#ffb13a', flat: '#ff6a5a' }[beat];
  // Left end of the wave. At phase 0.5 it is 45, with the peak at 56 and the end at 63. Up to a
  // phase of about 0.9 the end stays left of 88, where the line closes.
  const at = 14 + phase * 62;
  const wave = `L${at} 46L${at + 3} 37L${at + 7} 56L${at + 11} 26L${at + 15} 50L${at + 18} 46`;
  // A missed beat and a stopped heart show the same flat line; colour and alarm tell them apart.
  const line = beat === 'beats' ? `M12 46${wave}L88 46` : 'M12 46L88 46';
  const pulse = beat === 'beats' ? (phase < 0.35 ? 1.25 : 0.9) : 0.9;
  const heart = 'M0 6C-9 -1 -7 -8 -3 -8C-1 -8 0 -6 0 -5C0 -6 1 -8 3 -8C7 -8 9 -1 0 6Z';
  const glass = `<clipPath id="g"><rect x="13" y="20" width="74" height="58" rx="4"/></clipPath>`;
  // The flash covers the screen during the first half of the cycle. It comes before the trace in
  // the string, so the line stays readable on it.
  const alarm =
    beat === 'misses' && phase < 0.5 ? box(12, 19, 76, 60, colour, { radius: 5, opacity: 0.35 }) : '';
  return [
    MONITOR,
    `${alarm}${glass}<g clip-path="url(#g)">${stroked(line, colour, 7, 0.25)}${stroked(line, colour, 2.8)}</g>` +
      placed(82, 87, filled(heart, beat === 'beats' ? '#d9564a' : colour), { scale: pulse * 0.8 }),
  ];
}

// On the wall

/** It works. Its second hand has two moments. */
export function drawWardClock(tick: number): string {
  // Twelve marks, 30 degrees apart. Where `i % 3` is 0, at the quarters, the mark is 9 long
  // instead of 5.
  const marks = Array.from({ length: 12 }, (_, i) =>
    placed(0, 0, box(-1.5, -34, 3, i % 3 ? 5 : 9, '#3d5360'), { turn: i * 30 }),
  );
  // A hand starts upright and reaches 5 past the centre, so it turns about a point inside itself.
  const hand = (angle: number, length: number, width: number, colour = '#22303c') =>
    placed(0, 0, box(-width / 2, -length, width, length + 5, colour, { radius: width / 2 }), { turn: angle });
  // The hour hand at 236 degrees and the minute hand at 290 agree on a little before ten to eight.
  // A tick of 0 or 1 puts the second hand at 40 or 52 degrees.
  return placed(
    45,
    45,
    circle(0, 0, 41, BLUE, outlineOf(BLUE), 2.5) +
      circle(0, 0, 34, '#fffdf2') +
      filled('M-34 0A34 34 0 0 0 19 28A37 37 0 0 1 -34 0Z', '#d3dcd2') +
      marks.join('') +
      hand(236, 19, 5) +
      hand(290, 27, 3.5) +
      hand(40 + tick * 12, 29, 2, '#d9564a') +
      circle(0, 0, 3.5, '#d9564a'),
  );
}

/** The way out, for whoever can still run. */
export const drawExitSign = (): string =>
  stroked('M30 -6L30 4M70 -6L70 4', '#4f6f7a', 4) +
  linedBox(2, 3, 96, 44, '#3f9a6a', 6) +
  box(5, 6, 90, 4, '#a9ecc4', { radius: 2 }) +
  placed(34, 26, SIGNS.run, { scale: 0.74 }) +
  filled('M66 12L78 12L78 25L88 25L72 41L56 25L66 25Z', '#fffdf2');
