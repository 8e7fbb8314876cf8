// What the player can use in the refreshment room. Lined, two tones, one accent. Origin: top left.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { cosine, randomFrom, round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawBiter, drawLeaf } from '../../nature/foliage.ts';

/**
 * The drawing functions here return SVG markup as strings. Joining strings sets the paint order:
 * what comes later covers what came before, so the order of the terms in each sum matters.
 * Functions that return several pieces keep the part that stays the same apart from the part that
 * changes with the frame.
 */
const CREAM = '#f4eacb';
const STEEL = '#9fb0b6';

/** Two shells on one beam. The green stains smell of mint. */
export function drawChairs(): string {
  const orange = '#e08a4e';
  // `x` is the left edge of a seat 80 wide, so the calls with 6 and 94 fill 6 to 86 and 94 to 174
  // and leave a gap of 8. The shading follows the outlined shape so that it lies on top of it.
  const shell = (x: number) =>
    furniture(
      `M${x + 4} 60C${x + 4} 48 ${x + 14} 44 ${x + 40} 44C${x + 66} 44 ${x + 76} 48 ${x + 76} 60L${x + 73} 128
      C${x + 73} 134 ${x + 7} 134 ${x + 7} 128Z`,
      orange,
      2,
    ) +
    filled(
      `M${x + 5} 60C${x + 5} 50 ${x + 12} 46 ${x + 24} 45.500C${x + 18} 70 ${x + 20} 110 ${x + 26} 132
      C${x + 12} 132 ${x + 8} 130 ${x + 8} 128Z`,
      shadowOf(orange, 0.3),
    ) +
    box(x + 28, 60, 24, 8, shadowOf(orange, 0.5), { radius: 4 }) +
    furniture(
      `M${x + 2} 134C${x + 2} 128 ${x + 78} 128 ${x + 78} 134L${x + 80} 148C${x + 80} 154 ${x} 154 ${x} 148Z`,
      lightOf(orange, 0.14),
      2,
    ) +
    filled(`M${x + 2} 146L${x + 78} 146C${x + 78} 152 ${x + 2} 152 ${x + 2} 148Z`, shadowOf(orange, 0.3));
  // `x` is the middle of the leg. The foot reaches 16 to either side, and the calls with 34 and
  // 146 stand 56 away from the centre at 90.
  const leg = (x: number) =>
    furniture(`M${x - 4} 160L${x + 4} 160L${x + 5} 190L${x - 5} 190Z`, STEEL) +
    linedBox(x - 16, 187, 32, 6, STEEL, 3);
  // The small drop scales with the puddle: for size 14 at x 120 it sits at 135.4, with radii 4.2
  // and 2.8.
  const stain = (x: number, y: number, size: number) =>
    ellipse(x, y, size, size * 0.4, '#6fae3f', 0.85) +
    ellipse(x + size * 1.1, y + 3, size * 0.3, size * 0.2, '#6fae3f', 0.85);
  // The legs begin at y 160, inside the beam that spans 154 to 163, so the beam has to follow them
  // to hide the joint. Stains come after the shells they lie on.
  return (
    placed(90, 194, contactShadow(86)) +
    leg(34) +
    leg(146) +
    linedBox(8, 154, 164, 9, STEEL, 3) +
    shell(6) +
    shell(94) +
    stain(120, 136, 14) +
    filled(
      'M146 90C152 86 160 92 156 100C154 108 158 118 153 122C149 118 152 108 148 102C142 100 142 94 146 90Z',
      '#6fae3f',
      0.85,
    ) +
    stain(40, 138, 8)
  );
}

/** A television from another century. Sometimes the noise has teeth. */
export function drawTelevision(frame: number): Piece[] {
  const wood = '#8a5c46';
  // Seeding with the frame number gives each frame its own snow, while drawing the same frame
  // again gives the same picture.
  const random = randomFrom(40 + frame);
  // The random numbers are drawn in the order grey, x, y, width; changing that order changes the
  // pattern. A fleck can start at x 100 and be 8 wide, which passes the tube's edge at 104, so the
  // snow relies on the clip path below.
  const snow = Array.from({ length: 190 }, () => {
    const grey = mix('#26333c', '#f2f6f0', random());
    return box(round(22 + random() * 78), round(28 + random() * 58), 3 + random() * 5, 2, grey);
  });
  // The guest is tied to frame 5, so an animation with fewer than six frames would not show it.
  const guest =
    frame === 5 ? `<g opacity="0.5">${placed(58, 90, drawBiter(34, 6, '#12242c', -10, 0.5))}</g>` : '';
  // The bright band jumps instead of gliding: frames 0 to 3 put it at 30, 47, 64 and 31. The
  // remainder keeps its top at 79 or less, so with its height of 10 it stays above the tube's
  // lower edge at 91.
  const band = 30 + ((frame * 17) % 50);
  const set =
    furniture('M60 0L80 0L78 14L62 14Z', '#6f8088') +
    stroked('M52 18L36 -6M84 18L104 -8', '#33444f', 3) +
    linedBox(6, 14, 128, 92, wood, 10) +
    box(8, 16, 20, 88, shadowOf(wood, 0.3), { radius: 8 }) +
    box(8, 92, 124, 12, shadowOf(wood, 0.24), { radius: 5 }) +
    stroked('M34 18L122 18', lightOf(wood, 0.4), 2.5) +
    circle(119, 40, 7, CREAM, '#3f2a2a', 2) +
    stroked('M119 40L122 35', '#3f2a2a', 2) +
    circle(119, 60, 5, CREAM, '#3f2a2a', 2) +
    [76, 82, 88].map((y) => box(112, y, 14, 2.5, '#3f2a2a')).join('');
  // Snow, guest and band lie inside the clipped group; the reflection comes after it and stays
  // still on the glass. The clip path is found by its id, so `tube` must not name anything else in
  // the same SVG document.
  const picture =
    `<clipPath id="tube"><rect x="18" y="25" width="86" height="66" rx="13"/></clipPath>` +
    box(15, 22, 92, 72, '#3f2a2a', { radius: 15 }) +
    `<g clip-path="url(#tube)">${box(18, 25, 86, 66, '#93a4a6')}${snow.join('')}` +
    `${guest}${box(18, band, 86, 10, '#ffffff', { opacity: 0.35 })}</g>` +
    filled('M26 52C26 36 34 30 50 30C38 36 32 44 30 56Z', '#ffffff', 0.4);
  return [set, picture];
}

/** The body that all machines of this maker share: foot, door, shadow side. */
function drawCabinet(colour: string): string {
  // The feet start at y 332 and the body ends at 336, so the body is drawn after them and hides
  // their tops. Callers start with this string and paint their own front over it, within a body
  // that spans 4 to 156 across and 6 to 336 down.
  return (
    placed(80, 344, contactShadow(84)) +
    box(14, 332, 24, 12, '#33444f') +
    box(122, 332, 24, 12, '#33444f') +
    linedBox(4, 6, 152, 330, colour, 8) +
    box(6, 8, 26, 326, shadowOf(colour, 0.32), { radius: 6 }) +
    box(6, 308, 148, 26, shadowOf(colour, 0.3), { radius: 5 }) +
    stroked('M40 11L146 11', lightOf(colour, 0.5), 3)
  );
}

/**
 * Picked with `i % 4` below, so a change in the number of colours needs the same change there.
 */
const SNACK_COLOURS = ['#e2604a', '#f2c53a', '#5f9fc0', '#8fb84f'];

/** Glass gone, coils bent, and whoever did it left something behind. */
export function drawBrokenMachine(): string {
  const blue = '#4f7f9c';
  // `y` is the top of the board. Goods are placed just above it: the shelf at 84 carries a coil at
  // 82 and a snack at 83.
  const shelf = (y: number) =>
    box(18, y, 94, 5, '#c3ced2') + box(18, y + 5, 94, 3, '#1c3038', { opacity: 0.6 });
  // A loop goes 10 to the right and 5 back, so the coil grows by 5 per loop. `bend` adds a larger
  // step each time: with 4 loops and -6 the steps are 0, -3.6, -7.2 and -10.8, and the end rises
  // by 21.6. A positive bend makes it sag. The wide dark stroke under the narrow light one serves
  // as outline.
  const coil = (x: number, y: number, length: number, bend = 0) => {
    const loops = Array.from({ length }, (_, i) => `q5 -13 10 ${bend * i * 0.6}q-3 9 -5 0`).join('');
    return stroked(`M${x} ${y}${loops}`, '#22323a', 5) + stroked(`M${x} ${y}${loops}`, '#c3ced2', 2.4);
  };
  // The packet is drawn upwards from 0,0, so `x` and `y` name the middle of its lower edge, the
  // point that rests on the shelf.
  const snack = (x: number, y: number, i: number, turn = 0) =>
    placed(
      x,
      y,
      furniture('M-8 -22L8 -22L9 0L-9 0Z', SNACK_COLOURS[i % 4], 1.6) + ellipse(0, -11, 5, 5, CREAM),
      { turn },
    );
  // Five closed shards, one in each corner of the window and one at the middle of its lower edge.
  // The same path is used for the fill and for the bright edge, so both stay aligned.
  const splinters = `M18 26L38 26L24 58L18 66ZM112 28L96 30L108 62L112 60ZM18 206L40 208L26 176L18 180ZM112 206L84 208L104 182L112 170
    M66 208L72 190L80 208Z`;
  // Remainder and quotient by 3 turn the index into column and row. Index 4 gives column 1 and row
  // 1, so the red key is the middle one at 132,79.
  const keypad = Array.from({ length: 9 }, (_, i) =>
    box(124 + (i % 3) * 8, 70 + Math.floor(i / 3) * 9, 6, 6, i === 4 ? '#e2604a' : '#dfe7e4', {
      radius: 1.5,
    }),
  );
  // The window is built from back to front: dark recess, shelves, goods, then the splinters over
  // them. The delivery tray comes before its tilted flap, and the last shards lie below the body's
  // edge at 336, on the floor.
  return (
    drawCabinet(blue) +
    box(14, 20, 102, 194, outlineOf(blue), { radius: 4 }) +
    box(16, 22, 98, 190, '#223b45', { radius: 3 }) +
    box(16, 22, 98, 26, '#3f6470') +
    shelf(84) +
    shelf(132) +
    shelf(180) +
    coil(24, 82, 5) +
    snack(94, 83, 0) +
    coil(24, 130, 4, -6) +
    snack(30, 131, 1, -14) +
    coil(58, 178, 4, 5) +
    snack(40, 179, 3) +
    filled(splinters, '#cfeaf0', 0.75) +
    stroked(splinters, '#f4ffff', 1.6) +
    stroked('M112 96L126 88L134 96M18 124L8 118M88 214L92 226', '#cfe6ec', 1.8, 0.8) +
    filled('M70 208C64 216 70 224 66 234C64 244 74 246 74 236C78 226 74 218 82 210Z', '#6fae3f') +
    placed(104, 196, drawLeaf(30, 9, 38, '#6fae3f')) +
    linedBox(122, 28, 26, 26, '#173541', 3) +
    words(135, 46, 'X', { size: 15, colour: '#ff7a6a' }) +
    keypad.join('') +
    box(126, 104, 18, 5, '#14222c', { radius: 2 }) +
    linedBox(124, 118, 22, 30, '#33444f', 3) +
    placed(24, 232, linedBox(0, 0, 88, 36, '#2c4a57', 4) + box(6, 6, 76, 24, '#16272f', { radius: 3 })) +
    placed(30, 240, furniture('M0 0L70 -4L74 18L4 24Z', '#87a3b0', 1.8), { turn: 13 }) +
    [14, 40, 62].map((x, i) => filled(`M${x + 30} ${342 - i}l9 -9l8 8Z`, '#d9f0f4')).join('')
  );
}

interface Drink {
  /**
   * Paints the whole cabinet; the front panel, the labels of the buttons and the rim of the lamp
   * are derived from it.
   */
  colour: string;
  /** Large picture on the front, drawn around 0,0. */
  badge: string;
  /**
   * Used for both the falling stream and the contents of the cup.
   */
  liquid: string;
}

/**
 * One wedge points at the centre and is repeated every 45 degrees, so eight of them close the
 * circle. A different number of wedges needs a different angle.
 */
const LEMON =
  ellipse(0, 0, 34, 34, '#fff6c9') +
  circle(0, 0, 30, '#f2cf3a', '#8a6a1c', 2.5) +
  circle(0, 0, 25, '#fff4b0') +
  Array.from({ length: 8 }, (_, i) =>
    placed(0, 0, filled('M-6 -21C-4 -23 4 -23 6 -21L0 -4Z', '#f6d84f'), { turn: i * 45 }),
  ).join('') +
  placed(24, -26, drawLeaf(24, 8, 46, '#5fa348'));

/**
 * The handle is stroked twice, 7 wide in a dark tone and 3.4 wide in the cup's colour, which
 * leaves an outline of 1.8 on either side.
 */
const CUP =
  ellipse(0, 0, 36, 36, '#f6e6c6') +
  ellipse(0, 22, 28, 5, '#b99a74') +
  furniture('M-22 -8L22 -8L16 18C14 22 -14 22 -16 18Z', '#fffaf0', 2) +
  stroked('M21 -3C34 -5 32 12 18 11', outlineOf('#c9b79a'), 7) +
  stroked('M21 -3C34 -5 32 12 18 11', '#fffaf0', 3.4) +
  ellipse(0, -8, 21, 4.5, '#6d4030') +
  stroked('M-8 -16C-13 -22 -3 -24 -8 -31M6 -16C1 -22 11 -24 6 -31', '#a9805c', 3.4);

/**
 * `satisfies` checks the entries against `Drink` but keeps the exact keys, so `keyof typeof
 * DRINKS` stays limited to `tea` and `coffee`.
 */
export const DRINKS = {
  tea: { colour: '#e8bd3c', badge: LEMON, liquid: '#e2a24e' },
  coffee: { colour: '#8f5a44', badge: CUP, liquid: '#5a3326' },
} satisfies Record<string, Drink>;

/** `filling` runs from 0 to 1 while the machine works; without it the tray is empty. */
export function drawDrinkMachine({ colour, badge, liquid }: Drink, filling?: number): Piece[] {
  // Compared with undefined on purpose of the zero: a filling of 0 is a machine at work with its
  // cup still empty, and a plain truth test would treat it as idle.
  const isBusy = filling !== undefined;
  const choices = [0, 1, 2].map(
    (i) =>
      linedBox(112, 132 + i * 22, 32, 15, CREAM, 4) +
      box(116, 137 + i * 22, 14, 4, shadowOf(colour, 0.3), { radius: 2 }) +
      circle(138, 139.5 + i * 22, 2.6, '#8fa0a6'),
  );
  // Nothing in the body depends on `filling`. The nozzle ends at y 150, which is where the stream
  // below begins.
  const body =
    drawCabinet(colour) +
    linedBox(36, 22, 112, 92, mix(colour, '#fff3cf', 0.34), 8) +
    box(38, 24, 108, 8, '#fff9e0', { radius: 4, opacity: 0.6 }) +
    placed(92, 70, badge, { scale: 1.02 }) +
    choices.join('') +
    linedBox(112, 204, 32, 42, '#33444f', 5) +
    box(120, 212, 16, 12, '#f08a3c', { radius: 3 }) +
    box(126, 214, 4, 8, '#14222c', { radius: 1.5 }) +
    box(118, 232, 20, 4, '#14222c', { radius: 2 }) +
    linedBox(38, 128, 64, 118, '#2c3f48', 8) +
    box(42, 132, 56, 110, '#16272f', { radius: 6 }) +
    furniture('M60 132L80 132L77 150L63 150Z', STEEL, 1.6) +
    box(44, 234, 52, 6, STEEL, { radius: 2 });
  // Height of the liquid's surface; y grows downwards, so a fuller cup has a smaller number. Empty
  // is 226, half full 209 and full 192, just under the rim at 190.
  const level = 226 - 34 * (filling ?? 0);
  // The stream starts a little after the work begins and stops a little before it ends, while the
  // level moves over the whole range.
  const isPouring = isBusy && filling > 0.08 && filling < 0.92;
  // The remainder by 1 makes a wisp climb 26 units and start again, five times during one filling,
  // and the offset of 0.34 keeps the three apart. At a filling of 0.5 they stand at 0.5, 0.84 and
  // 0.18 of their way. The opacity falls from 0.7 as a wisp rises.
  const steam = [-8, 2, 11].map((x, i) => {
    const rise = ((filling ?? 0) * 5 + i * 0.34) % 1;
    return stroked(
      `M${70 + x} ${186 - rise * 26}q-5 -6 0 -12q5 -6 0 -12`,
      '#f4f6ee',
      3,
      round(0.7 * (1 - rise)),
    );
  });
  // The surface widens with the level to follow the slanting walls, from 34 when empty to about 38
  // when full. The stream is shortened to end at the surface. The walls come after the liquid and
  // cover its edges, and steam appears above a filling of 0.4.
  const cup = isBusy
    ? (isPouring ? box(67.5, 150, 5, level - 150, liquid, { radius: 2 }) : '') +
      filled(
        `M${53 + (226 - level) * -0.06} ${level}L${87 + (226 - level) * 0.06} ${level}L85 232L55 232Z`,
        liquid,
      ) +
      stroked('M51 190L55 233L85 233L89 190', '#f6f6ee', 3) +
      filled('M51 190L58 190L61 233L55 233Z', '#ffffff', 0.35) +
      (filling > 0.4 ? steam.join('') : '')
    : '';
  // Green means ready. At work the lamp changes with each tenth: 0.25 gives an even 2 and orange,
  // 0.35 an odd 3 and yellow.
  const lamp = isBusy ? (Math.floor(filling * 10) % 2 ? '#ffe26a' : '#f2a83c') : '#8fd64a';
  // There are three pieces in both states; an idle machine has an empty string in place of the
  // cup.
  return [body, cup, circle(138, 118, 4, lamp, outlineOf(colour), 1.8)];
}

/** It has heard every secret of the company, and all it says is "glug". */
export function drawWaterCooler(phase: number): Piece[] {
  const blue = '#8fd0e4';
  const body =
    placed(50, 244, contactShadow(46)) +
    linedBox(10, 108, 80, 134, '#e9eee8', 7) +
    box(12, 110, 18, 130, '#b3c0c2', { radius: 6 }) +
    box(12, 222, 76, 18, '#b3c0c2', { radius: 5 }) +
    box(26, 138, 50, 40, '#33444f', { radius: 5 }) +
    linedBox(34, 142, 11, 14, '#3f8fd8', 3) +
    linedBox(57, 142, 11, 14, '#d8404a', 3) +
    box(30, 172, 42, 4, STEEL, { radius: 2 }) +
    furniture(
      'M50 2C74 2 82 10 82 22L82 78C82 90 72 92 66 100L34 100C28 92 18 90 18 78L18 22C18 10 26 2 50 2Z',
      blue,
      2,
    ) +
    filled('M20 26C40 30 60 22 80 26L80 78C80 89 71 91 65 98L35 98C29 91 20 89 20 78Z', '#5fb4d2') +
    filled('M20 26C24 27 28 27.5 32 27.500L34 96C28 90 20 88 20 78Z', shadowOf('#5fb4d2', 0.24)) +
    stroked('M21 44L79 44M21 62L79 62', '#4a9cbc', 2.5, 0.6) +
    stroked('M72 14C76 18 76 26 76 40', '#f4ffff', 4, 0.8) +
    linedBox(26, 98, 48, 12, '#c9d6d8', 4);
  // Doubling the phase lets the bubbles finish early: the last one starts at 0.3 and is gone at
  // 1.3, which is phase 0.65. The bottle is still after that and also at phase 0, so a repeat
  // shows no jump.
  const rise = phase * 2;
  // `way` is the share of the climb already done; outside 0 to 1 there is no bubble. At phase 0.25
  // the first one has a `way` of 0.5, stands at y 60 and has grown from 5.6 to 7.6.
  const bubble = (delay: number, x: number, size: number) => {
    const way = rise - delay;
    if (way <= 0 || way >= 1) return '';
    return circle(x + 3 * sine(way * 2), 92 - way * 64, size * (0.7 + 0.5 * way), '#d4f2fa', '#ffffff', 1.8);
  };
  return [body, bubble(0, 50, 8) + bubble(0.18, 42, 4.5) + bubble(0.3, 58, 3.5)];
}

/** Doctor Pudding's Lighthouse: the tower on its side wobbles even as a picture. */
export function drawArcade(phase: number): Piece[] {
  const [purple, side] = ['#6d4f8f', '#4a3568'];
  // Drawn around 0,0 and used three times: skewed on the side wall, small on the sign and as the
  // tower in the game. A change here shows in all three.
  const pudding =
    filled('M-13 40C-12 20 -9 -4 -7 -18L7 -18C9 -4 12 20 13 40Z', '#f2c86a') +
    filled('M-13 40C-12 20 -9 -4 -7 -18L-2 -18C-4 0 -6 20 -6 40Z', '#c98a3c') +
    filled('M-9 -14C-9 -24 9 -24 9 -14C9 -8 6 -4 4 -9C2 -4 -2 -4 -3 -10C-5 -4 -9 -8 -9 -14Z', '#7d3f34') +
    box(-5, -34, 10, 12, '#fff3a8') +
    filled('M-8 -34L8 -34L0 -44Z', '#d8404a') +
    stroked('M-10 14C-4 16 4 16 10 14M-11 26C-4 29 4 29 11 26', '#d8404a', 3.4);
  // The side wall gets its picture before the front is drawn. The dark box from 40,62 is the frame
  // of the screen and leaves a border of 5 around the picture that `screen` adds.
  const cabinet =
    placed(70, 334, contactShadow(76)) +
    furniture('M8 28L34 18L34 332L8 322L8 200L2 190L8 170L14 110Z', side, 2) +
    placed(20, 250, `<g transform="skewY(14) scale(0.82 1.1)">${pudding}</g>`) +
    furniture('M34 14L134 14L134 58L128 64L128 152L136 176L136 200L130 206L130 330L34 330Z', purple, 2.2) +
    linedBox(40, 20, 88, 32, '#f2b632', 4) +
    placed(84, 43, `<g transform="scale(0.44)">${pudding}</g>`) +
    [52, 66, 102, 116].map((x) => box(x, 32, 8, 8, '#fff6d0', { radius: 4 })).join('') +
    box(40, 62, 88, 92, '#1c1630', { radius: 4 }) +
    furniture('M32 178L136 178L138 198L30 198Z', '#8f6fb4', 2) +
    stroked('M56 186L56 172', '#14222c', 5) +
    circle(56, 168, 7, '#d8404a', '#14222c', 2) +
    [84, 100, 116].map((x, i) => ellipse(x, 186, 6, 4, ['#f2b632', '#5fc9bd', '#e2604a'][i])).join('') +
    box(40, 206, 6, 122, shadowOf(purple, 0.35)) +
    linedBox(62, 224, 44, 60, shadowOf(purple, 0.3), 5) +
    box(72, 236, 8, 14, '#f2b632', { radius: 2 }) +
    box(88, 236, 8, 14, '#f2b632', { radius: 2 });
  // The sweep of the light is faked in two dimensions: the sine gives the sideways reach, the
  // cosine the height of the far end, which is 22 + 16 * `turn`. Pointing sideways it is 22 high,
  // and close to -1 it shrinks towards 6, where the beam is left out.
  const turn = cosine(phase);
  const reach = 50 * sine(phase);
  const beam =
    turn > -0.98
      ? filled(`M82 96L${82 + reach} ${88 - 8 * turn}L${82 + reach} ${110 + 8 * turn}Z`, '#fff3a8', 0.75)
      : '';
  // Painted from back to front: sky, stars, beam, tower, sea, player, reflection. The tower hides
  // the root of the beam and the sea hides the tower's foot. The green figure moves from x 54 at
  // phase 0 to 74 at 0.5. The ids `night` and `crt` must stay unique within the SVG document.
  const screen =
    `<defs>${gradient('night', [
      [0, '#2a3f86'],
      [0.7, '#7a5fae'],
      [1, '#e58a7a'],
    ])}</defs><clipPath id="crt"><rect x="45" y="67" width="78" height="82" rx="5"/></clipPath>` +
    `<g clip-path="url(#crt)">${box(45, 67, 78, 82, 'url(#night)')}` +
    [
      [54, 76],
      [110, 74],
      [98, 88],
      [62, 92],
    ]
      .map(([x, y]) => box(x, y, 2.5, 2.5, '#fff4d8'))
      .join('') +
    beam +
    `${placed(82, 122, pudding, { scale: 0.66 })}` +
    `${filled('M45 138C60 132 70 142 84 137C100 132 110 142 123 136L123 149L45 149Z', '#3f8fb4')}` +
    `${box(54 + 40 * phase, 130, 7, 9, '#7fc04a', { radius: 2 })}` +
    `${filled('M45 149L88 67L104 67L61 149Z', '#ffffff', 0.12)}</g>`;
  return [cabinet, screen];
}

const drawOrangeBottle = (): string =>
  furniture('M-7 0L-8 -22C-8 -28 -3 -30 -3 -36L3 -36C3 -30 8 -28 8 -22L7 0Z', '#f08a3c', 1.7) +
  filled('M-6.500 -1L-7.500 -22C-7.500 -27 -3 -29 -3 -34L-1 -34C-2 -26 -3 -14 -2 -1Z', '#b5552c') +
  box(-7.5, -19, 15, 9, '#fff4d8') +
  filled('M-3 -14C-1 -18 3 -18 4 -14C2 -11 -1 -11 -3 -14Z', '#5fa348') +
  box(-4, -40, 8, 5, '#5fa348', { radius: 1.5 });
/**
 * Built once when the module loads and then reused as a string. It stands on 0,0 and rises to -40.
 * The call must stay below the arrow function, which cannot be used before its definition has run.
 */
export const ORANGE_BOTTLE = drawOrangeBottle();

/** The only thing in this room that never runs out. */
export function drawFullBin(): string {
  const grey = '#6f8a86';
  const can = (colour: string) =>
    furniture('M-8 -24L8 -24L8 0L-8 0Z', colour, 1.6) +
    box(-8, -16, 16, 7, '#fff4d8') +
    ellipse(0, -24, 8, 2.6, '#dfe7e4');
  // The rubbish comes first, so the bin and its rim hide the lower ends and the pieces seem to
  // stick out. The last bottle is drawn after the bin because it lies on the floor beside it.
  return (
    placed(60, 152, contactShadow(54)) +
    placed(34, 62, ORANGE_BOTTLE, { turn: -22 }) +
    placed(88, 62, ORANGE_BOTTLE, { turn: 28 }) +
    placed(
      60,
      54,
      furniture('M-22 6C-30 -14 -10 -34 4 -28C22 -34 34 -8 22 8Z', '#e9dfc4', 1.8) +
        stroked('M-6 -22L0 -8L-8 0M12 -20L8 -4', '#b9a98a', 2),
    ) +
    placed(54, 42, ORANGE_BOTTLE, { turn: 8 }) +
    placed(78, 56, can('#5f9fc0'), { turn: -18 }) +
    furniture('M12 58L108 58L98 148C96 152 24 152 22 148Z', grey, 2.2) +
    filled('M13 59L40 59L42 150C30 150 23 149 23 147Z', shadowOf(grey, 0.34)) +
    stroked('M54 74L56 140M74 74L72 140M92 74L87 138', shadowOf(grey, 0.34), 3) +
    furniture('M6 52L114 52L112 64L8 64Z', lightOf(grey, 0.2), 2.2) +
    placed(14, 152, ORANGE_BOTTLE, { turn: -84, scale: 0.9 })
  );
}
