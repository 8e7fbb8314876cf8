// What the player can use in the laundry. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { randomFrom, sine, type Transform } from '../../core/geometry.ts';
import { warp } from '../../core/paths.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * The steel of the rack, the porthole rims, both latches and the open door. Its outlines and
 * shadows are computed from it with outlineOf and shadowOf, so a new value shifts those tones too,
 * while the pale highlight in drawRing is a fixed colour.
 */
const STEEL = '#a3b4ba';
/**
 * Shared by the coat at rest, the sleeve that hangs out and the tumbling coat, so it stays the
 * same garment when the dryer changes state.
 */
const COAT = '#f3f1e8';
const COAT_SHADOW = '#b9c3cf';
/**
 * Fills the glass in drawRing and the disc under the tumbling coat. The darkDisc sprite in
 * laundry.ts repeats this value by hand, so change both together.
 */
const DRUM = '#22384f';

/** The company's colours, still dripping. The stain on them would not go out. */
export function drawDryingRack(): string {
  const yellow = '#f0c23e';
  // An upside-down V, drawn twice: 9 wide in the outline colour, then 5 wide in steel, which
  // leaves a 2 wide edge on either side. With x = 26 and lean = 18 the feet stand at 8 and 44.
  const leg = (x: number, lean: number) =>
    stroked(`M${x} 24L${x - lean} 284M${x} 24L${x + lean} 284`, outlineOf(STEEL), 9) +
    stroked(`M${x} 24L${x - lean} 284M${x} 24L${x + lean} 284`, STEEL, 5);
  const cloth = `M26 26L194 26C198 70 190 110 196 158C198 190 192 214 196 236C180 244 164 232 146 240
    C124 248 104 234 84 242C62 248 44 236 24 240C30 214 22 190 26 158C30 110 22 70 26 26Z`;
  // Kept apart from the cloth because it has to be painted after the lettering and the leaves; its
  // 0.7 lets them show through.
  const stain = filled(
    'M150 190C146 176 160 168 166 176C178 172 184 186 176 194C180 206 166 210 160 202C152 206 146 200 150 190Z',
    '#7fae3a',
    0.7,
  );
  // Later strings cover earlier ones. The cloth hides the upper part of the legs, and the pegs
  // come after it because they grip both the bar at y 22 and the hem at y 26. A peg's colour is
  // found by (x - 60) / 50, giving 0, 1 and 2 for 60, 110 and 160; a peg at any other spacing
  // would miss the list.
  return (
    placed(110, 292, contactShadow(104)) +
    leg(26, 18) +
    leg(194, 18) +
    stroked('M14 22L206 22', outlineOf(STEEL), 10) +
    stroked('M14 22L206 22', STEEL, 6) +
    furniture(cloth, yellow, 2.2) +
    filled(
      'M27 27L56 27C52 80 60 130 54 180C52 210 58 226 54 238C44 238 34 236 25 239C31 214 23 190 27 158C31 110 23 70 27 27Z',
      shadowOf(yellow, 0.26),
    ) +
    stroked(
      'M92 30C88 70 96 110 90 150M140 30C144 66 136 100 142 132M166 34C162 60 168 90 164 116',
      shadowOf(yellow, 0.2),
      3,
    ) +
    words(114, 122, 'ZIDAVEZ', { size: 33, spacing: 1, colour: '#27685c' }) +
    placed(
      158,
      94,
      drawLeaf(20, 6, 40, '#3f9c5a', { lined: false }) + drawLeaf(15, 5, -30, '#5fb068', { lined: false }),
    ) +
    box(60, 132, 108, 3, '#27685c') +
    stain +
    [60, 110, 160]
      .map((x) => linedBox(x - 5, 12, 10, 22, ['#d8604a', '#5f9fc0', '#7fb85a'][(x - 60) / 50], 3))
      .join('') +
    [70, 150].map((x) => filled(`M${x} 246q5 7 0 11q-5 -4 0 -11Z`, '#bfe2ea')).join('')
  );
}

/** The porthole's middle in the picture of a dryer. */
const PORTHOLE = { x: 90, y: 150 };

/**
 * Drawn around 0, 0, so the caller places it. The radius is that of the glass; the steel reaches 9
 * further, so 60 gives a rim out to 69. The two arcs model light and shade on the rim, and the
 * glass comes last to cover whatever of them strays inwards.
 */
const drawRing = (radius: number): string =>
  circle(0, 0, radius + 9, STEEL, outlineOf(STEEL), 2.5) +
  stroked(
    `M${-radius * 0.5} ${radius + 1}A${radius + 4} ${radius + 4} 0 0 1 ${-radius - 3} ${-radius * 0.4}`,
    shadowOf(STEEL, 0.36),
    6,
  ) +
  stroked(
    `M${radius * 0.2} ${-radius - 4}A${radius + 4} ${radius + 4} 0 0 1 ${radius + 3} ${-radius * 0.3}`,
    '#f4fafa',
    3.4,
  ) +
  circle(0, 0, radius, DRUM, '#0f1c2c', 2);

/**
 * Each coordinate is a share of the radius, so one shape fits the 58 glass of the tumbling coat
 * and the 60 glass of the others. Put it after the contents, since it is a reflection on the glass
 * in front of them.
 */
const glare = (radius: number): string =>
  filled(
    `M${-radius * 0.7} ${radius * 0.3}C${-radius * 0.8} ${-radius * 0.5} ${-radius * 0.2} ${-radius * 0.85} ${radius * 0.2} ${-radius * 0.8}
    C${-radius * 0.3} ${-radius * 0.6} ${-radius * 0.5} ${-radius * 0.1} ${-radius * 0.5} ${radius * 0.3}Z`,
    '#ffffff',
    0.3,
  );

/** A white coat that lies at the bottom of the drum. */
const RESTING_COAT =
  filled('M-44 30C-40 8 -24 16 -14 6C-2 -6 14 4 22 12C34 8 44 18 44 30C30 52 -30 52 -44 30Z', COAT) +
  filled('M-44 30C-40 12 -28 16 -20 12C-26 22 -24 36 -14 46C-30 44 -40 38 -44 30Z', COAT_SHADOW) +
  stroked('M-8 10C-2 20 0 30 -4 42M14 10C14 22 20 30 16 40', COAT_SHADOW, 3) +
  circle(8, 24, 3, '#8fa0ae');

/**
 * The dryer's enamel. Its shaded side, foot and grille are darker steps of the same value, and so
 * is the crack in the dead dryer.
 */
const WHITE = '#e9efee';
const TEAL = '#3f9a9c';

/** A dryer big enough for a whole shift of doctors: everything that never changes on it. */
export const drawDryerBody = (): string =>
  placed(90, 322, contactShadow(92)) +
  [26, 134].map((x) => box(x, 312, 22, 11, '#33444f')).join('') +
  linedBox(5, 4, 170, 310, WHITE, 14) +
  box(7, 6, 28, 306, shadowOf(WHITE, 0.2), { radius: 11 }) +
  box(7, 268, 166, 44, shadowOf(WHITE, 0.14), { radius: 9 }) +
  stroked('M44 9L150 9', '#ffffff', 3.4) +
  linedBox(18, 20, 144, 44, TEAL, 7) +
  box(20, 22, 140, 7, lightOf(TEAL, 0.4), { radius: 4, opacity: 0.6 }) +
  linedBox(30, 30, 46, 24, '#173541', 4) +
  circle(104, 42, 11, '#f4f1e6', outlineOf(TEAL), 2) +
  placed(PORTHOLE.x, PORTHOLE.y, drawRing(60)) +
  linedBox(42, 240, 96, 18, shadowOf(WHITE, 0.18), 5) +
  [52, 64, 76, 88, 100, 112].map((x) => box(x, 246, 7, 6, shadowOf(WHITE, 0.5), { radius: 2 })).join('');

/**
 * The parts of the panel that change. drawDryerBody leaves the dial without a hand and the lamp
 * out, and this lays them on top. The hand points up from 0, 0 so that it turns about its lower
 * end; 104, 42 has to match the dial's circle in the body.
 */
const drawControls = (lamp: string, dial: number): string =>
  placed(104, 42, box(-1.5, -10, 3, 9, '#33444f'), { turn: dial }) +
  circle(142, 42, 6, lamp, outlineOf(TEAL), 2);

/**
 * Straddles the edge of the rim, which ends at x 159 (90 + 69), and sits level with the porthole's
 * middle. It belongs to a shut door, so the open and empty states leave it out.
 */
const LATCH = linedBox(154, 138, 10, 26, STEEL, 3);

/**
 * Both lookups in drawDryerState, the lamp and the inside, need an entry for each of these, and
 * laundry.ts lists them again in the same order.
 */
type DryerState = 'running' | 'done' | 'open' | 'empty';

/** What its story does to a dryer, to be laid over its body. */
export function drawDryerState(state: DryerState): string {
  const lamp = { running: '#f2a83c', done: '#8fe85a', open: '#8fe85a', empty: '#5f7a74' }[state];
  // Four bars that climb to the right but share one foot: top and height change by the same 3, so
  // 46 + 4 and 37 + 13 both end at y 50, inside the little display.
  const bars = [0, 1, 2, 3].map((i) => box(36 + i * 9, 46 - i * 3, 6, 4 + i * 3, '#9ff0b2'));
  // The holes sit at 44, midway between the discs of 38 and 50, and are spread by turning one hole
  // in steps of 60 degrees.
  const drum =
    circle(0, 0, 50, '#3f566c') +
    circle(0, 0, 38, '#2c4158') +
    [0, 1, 2, 3, 4, 5].map((i) => placed(0, 0, circle(0, -44, 3, '#1c2c40'), { turn: i * 60 })).join('');
  // Reaches down to 72, past the rim's 69. Nothing clips it, and that is what makes it hang out of
  // the drum.
  const sleeve =
    filled('M-22 40C-20 52 -24 64 -16 72L4 70C8 60 2 50 6 40Z', COAT) +
    filled('M-22 40C-20 52 -24 64 -16 72L-9 71C-14 62 -12 50 -12 40Z', COAT_SHADOW);
  // The door seen nearly edge on, hence the narrow ellipses. It reaches x 193 in a picture 180
  // wide, so the picture needs its margin in laundry.ts.
  const openDoor = placed(
    176,
    150,
    ellipse(0, 0, 17, 68, outlineOf(STEEL)) +
      ellipse(0, 0, 14.5, 65.5, STEEL) +
      ellipse(2, 0, 9, 55, '#7fa6b4') +
      ellipse(3, -14, 4, 26, '#d9eef2', 0.8),
  );
  // Painted over the dark glass of the body. While running there is just the glare, because the
  // tumbling coat is a picture of its own. The open and empty drums have no glare, as the glass
  // has swung away with the door.
  const inside = {
    running: glare(60),
    done: RESTING_COAT + glare(60),
    open: drum + RESTING_COAT + sleeve,
    empty: drum,
  }[state];
  // The faint wide ellipse is the lamp's halo and has to lie under the lamp. Door or latch comes
  // last, since both overlap the rim.
  return (
    bars.join('') +
    ellipse(142, 42, 10, 10, lamp, 0.35) +
    drawControls(lamp, 40) +
    placed(PORTHOLE.x, PORTHOLE.y, inside) +
    (state === 'open' || state === 'empty' ? openDoor : LATCH)
  );
}

/** The same dryer, given up: a crack, a note, a drop. */
export const drawDeadDryer = (): string =>
  drawControls('#3f4f58', 160) +
  placed(PORTHOLE.x, PORTHOLE.y, glare(60)) +
  LATCH +
  stroked('M120 90L128 108L120 118L132 134', shadowOf(WHITE, 0.6), 2.4) +
  ellipse(116, 322, 34, 5, '#8fc0d0', 0.85) +
  filled('M116 296C121 304 122 308 116 311C110 308 111 304 116 296Z', '#bfe2ea') +
  placed(
    58,
    288,
    furniture('M-20 -9L20 -11L21 9L-19 11Z', '#f2e3b4', 1.6) +
      stroked('M-12 -5L12 5M12 -6L-12 6', '#c8453c', 3.4),
  );

/** The coat goes round: up with the drum, over the top, and down again. The porthole's middle is 60, 60. */
export function drawTurningCoat(phase: number): string {
  // Twice the pace of the turn. The sleeves use it with opposite signs: at 1 the left cuff drops
  // by 9 while the right one rises by 9.
  const flutter = sine(phase * 2);
  // Bends the cloth instead of shifting it: the push sideways depends on the height and the push
  // up or down on the position across, at most 5 and 4 units.
  const tumbled: Transform = (x, y) => [x + 5 * sine(y / 90 + phase), y + 4 * sine(x / 110 - phase)];
  const piece = (path: string, colour: string) => filled(warp(path, tumbled), colour);
  // The sleeves come first so that the body covers their roots. Buttons are circles, not paths, so
  // they pass their middles through tumbled directly; without that they would slide off the
  // bending cloth.
  const coat =
    piece(`M-17 -26L-46 ${-14 + 9 * flutter}L-42 ${1 + 9 * flutter}L-16 -6Z`, COAT_SHADOW) +
    piece(`M17 -26L44 ${-20 - 9 * flutter}L46 ${-5 - 9 * flutter}L16 -6Z`, COAT) +
    piece('M-18 -27L-7 -31L7 -31L18 -27L27 36C10 43 -10 43 -27 36Z', COAT) +
    piece('M-18 -27L-9 -30C-14 0 -14 20 -10 41C-18 40 -24 38 -27 36Z', COAT_SHADOW) +
    piece('M-9 -31L1 -8L10 -31Z', '#3f9a8c') +
    stroked(warp('M1 -8L3 41', tumbled), COAT_SHADOW, 2.6) +
    piece('M9 4L20 4L21 15L10 15Z', '#d3dce2') +
    [2, 14, 26].map((y) => circle(...tumbled(-3, y), 1.9, '#7f92a0')).join('');
  // Three ribs close to the edge of the drum. They turn by the same phase * 360 as the coat, so
  // drum and coat go round together.
  const ribs = [0, 120, 240].map((turn) =>
    placed(0, 0, box(-4, -58, 8, 15, '#3f5a76', { radius: 3 }), { turn: turn + phase * 360 }),
  );
  // The coat's middle circles 9 units from the centre, which carries its corners beyond the glass,
  // so the clip of 57 cuts them off inside the disc of 58. The glare stays outside the clipped
  // group and does not turn. The clip in drawWash has another radius and therefore needs another
  // id.
  return placed(
    60,
    60,
    `<clipPath id="glass"><circle cx="0" cy="0" r="57"/></clipPath>` +
      circle(0, 0, 58, DRUM) +
      `<g clip-path="url(#glass)">${ribs.join('')}` +
      `${placed(9 * sine(phase), 9 * sine(phase - 0.25), coat, { turn: phase * 360 })}</g>` +
      glare(58),
  );
}

/** The glass of a washing machine, in its picture. */
export const WASH = { x: 38, y: 94, size: 120 };

/**
 * Everything but the wash itself. The ring's middle is WASH plus 60, half of WASH.size, so a
 * different size needs these two sums changed as well. The glass here is 62 while drawWash fills
 * 59, which leaves a thin dark edge around the water.
 */
export function drawWashingMachine(): string {
  const blue = '#4f8fa0';
  return (
    placed(98, 292, contactShadow(102)) +
    [22, 152].map((x) => box(x, 284, 24, 9, '#33444f')).join('') +
    linedBox(5, 6, 186, 280, '#eef2ef', 10) +
    box(7, 8, 30, 276, '#b7c3c6', { radius: 8 }) +
    box(7, 250, 182, 34, '#cfd8d8', { radius: 7 }) +
    linedBox(16, 16, 164, 40, blue, 6) +
    linedBox(24, 24, 52, 24, '#f4f1e6', 4) +
    stroked('M32 36L66 36', '#8fa0a6', 3) +
    circle(104, 36, 11, '#f4f1e6', outlineOf(blue), 2) +
    placed(104, 36, box(-1.5, -10, 3, 9, '#33444f'), { turn: 50 }) +
    [134, 148, 162]
      .map((x, i) => circle(x, 36, 4.4, ['#8fe85a', '#f2c53a', '#f4f1e6'][i], outlineOf(blue), 1.6))
      .join('') +
    placed(WASH.x + 60, WASH.y + 60, drawRing(62)) +
    linedBox(164, 142, 10, 26, STEEL, 3) +
    linedBox(132, 252, 40, 22, '#cfd8d8', 4)
  );
}

/** Clothes, water and foam behind the glass. In the foam something blows bubbles. */
export function drawWash(phase: number): string {
  // A fresh generator with the same seed for each frame, so the foam keeps its sizes and places
  // and just bobs. Taking an extra number anywhere would reshuffle the bubbles after it.
  const random = randomFrom(5);
  // One shape in four colours, a quarter turn apart. At phase 0.5 the first stands at 180 degrees
  // and the second at 270.
  const clothes = ['#e2604a', '#f2c53a', '#5f9fc0', '#f4f1e6'].map((colour, i) =>
    placed(0, 0, filled('M-12 -44C2 -54 18 -44 16 -30C10 -16 -8 -18 -14 -28Z', colour), {
      turn: i * 90 + phase * 360,
    }),
  );
  // Thirteen puffs from -54 to 54, overlapping along the waterline. The delay of 0.19 from one to
  // the next sends a wave through them, and every third is slightly bluer.
  const foam = Array.from({ length: 13 }, (_, i) => {
    const [x, r] = [-54 + i * 9, 8 + random() * 8];
    return circle(x, 12 + 4 * sine(phase + i * 0.19) + random() * 5, r, i % 3 ? '#f6fbfb' : '#d9ebf0');
  });
  // Water lies over the clothes and lets them show through; foam covers its upper edge at y 10.
  // The single bubble rises from 4 to -40 while it grows from 4 to 8, so at phase 0.5 it is at -18
  // with radius 6, and it starts again below with the next loop.
  return placed(
    60,
    60,
    `<clipPath id="door"><circle cx="0" cy="0" r="59"/></clipPath><g clip-path="url(#door)">` +
      `${clothes.join('')}${box(-62, 10, 124, 60, '#7fbfd0', { opacity: 0.72 })}${foam.join('')}` +
      `${circle(-6, 4 - phase * 44, 4 + phase * 4, 'none', '#f4ffff', 2)}</g>${glare(60)}`,
  );
}

/** It has found a way out. */
export const drawRunawayFoam = (): string =>
  ellipse(300, 290, 40, 6, '#f6fbfb') +
  [270, 286, 302, 320, 334]
    .map((x, i) => circle(x, 285 - (i % 2) * 5, 8 + (i % 3), '#f6fbfb', '#b9d3da', 1.4))
    .join('');

/** A doctor's coat on a hanger, for the rail under the ceiling. No line. `roots` come out of its sleeves. */
export function drawHangingCoat(roots: boolean): string {
  // An empty string for an ordinary coat. Otherwise the vines begin at y 128, just inside the
  // cuffs that end at 130, and are painted before the coat so that the sleeves hide where they
  // start.
  const vines = roots
    ? stroked('M12 128C8 146 18 156 12 176M88 128C94 146 84 154 90 172', '#6f9f6a', 5) +
      [
        [13, 150, -60],
        [15, 166, 60],
        [90, 148, 64],
        [88, 162, -62],
      ]
        .map(([x, y, turn]) => placed(x, y, drawLeaf(20, 6, turn, '#7fae74', { lined: false, rib: false })))
        .join('') +
      placed(12, 176, drawLeaf(22, 7, 176, '#6f9f6a', { lined: false, rib: false }))
    : '';
  // With no outline, the form comes from tones: the pale shape first, then a darker left half over
  // it, then collar, seam, pocket and buttons.
  return (
    vines +
    stroked('M50 4C58 4 58 14 50 16L50 24', '#8fa0a6', 3) +
    filled(
      'M50 22C70 26 88 36 92 48L98 128L82 130L78 74L80 176L20 176L22 74L18 130L2 128L8 48C12 36 30 26 50 22Z',
      '#e6ecec',
    ) +
    filled('M50 22C30 26 12 36 8 48L2 128L18 130L22 74L20 176L36 176C34 130 34 70 44 30Z', '#c3cfd6') +
    filled('M42 24L50 62L58 24Z', '#b3cfc4') +
    stroked('M50 62L50 174', '#b9c5cc', 2) +
    box(58, 84, 14, 14, '#d3dcde') +
    [82, 108, 134].map((y) => circle(54, y, 1.8, '#a9b8c0')).join('')
  );
}
